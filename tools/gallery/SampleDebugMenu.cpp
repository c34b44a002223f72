/*
 * Builds a debug menu page of two sections whose rows work on values kept in memory. Each value
 * that can change lives in a shared Kept: binding() registers a row with it, and the row's setter
 * calls set(), which tells the registered rows. The lambdas hold the shared pointers, so the
 * values outlive the function that makes them.
 */
#include "SampleDebugMenu.h"

namespace {

// Keeps a value and tells it to all rows that show it.
template<class Value>
struct Kept
{
    Value value;
    std::vector<TovuDebugValueCallback<Value>> rows = {};

    // The value is stored first, so a callback that looks at it finds the new one. The row that
    // made the change is told as well. A callback mustn't register another row from here, since
    // push_back could invalidate the loop.
    void set(const Value &now)
    {
        value = now;
        for (const auto &row : rows)
            row(value);
    }
};

template<class Value>
TovuDebugBinding<Value> binding(const std::shared_ptr<Kept<Value>> &kept)
{
    // A new row is called at once with the present value, so it needn't wait for the first change.
    // It stays registered as long as the Kept lives.
    return [kept](const TovuDebugValueCallback<Value> &row) {
        kept->rows.push_back(row);
        row(kept->value);
    };
}

} // namespace

std::shared_ptr<TovuDebugComponentBuilder> sampleDebugMenu()
{
    using Builder = TovuDebugComponentBuilder;
    const std::vector<QString> days{QStringLiteral("Monday"), QStringLiteral("Tuesday"),
                                    QStringLiteral("Wednesday")};

    const auto values = Builder::make(QStringLiteral("Values"));
    const auto flag = std::make_shared<Kept<bool>>(Kept<bool>{true});
    const auto ratio = std::make_shared<Kept<double>>(Kept<double>{2.5});
    const auto name = std::make_shared<Kept<QString>>(Kept<QString>{QStringLiteral("Power Bowl")});
    values->addStaticPrimitive(QStringLiteral("A text"), QStringLiteral("Real user"))
        .addStaticPrimitive(QStringLiteral("A number"), 2.5)
        .addStaticPrimitive(QStringLiteral("Nothing"), {})
        .addStaticPrimitive(QStringLiteral("A fixed switch"), true)
        .addTwoWayBindedPrimitive<bool>(QStringLiteral("A switch"), flag->value, binding(flag),
                                        [flag](bool on) { flag->set(on); })
        .addTwoWayBindedPrimitive<QString>(QStringLiteral("A text to change"), name->value, binding(name),
                                           [name](const QString &text) { name->set(text); })
        .addTwoWayBindedNumber<double>(
            QStringLiteral("Steps of a half"), ratio->value, binding(ratio),
            [ratio](double value) { ratio->set(value); }, 0, 10, 0.5)
        .addSpacing()
        .addAction(QStringLiteral("An action"), [] {});

    const auto choices = Builder::make(QStringLiteral("Choices"));
    using Single = TovuDebugBindedSingleSelect<QString>;
    using Multi = TovuDebugBindedMultiSelect<QString>;
    const auto one = std::make_shared<Kept<Single>>(Kept<Single>{{days[1], days}});
    // Wednesday is chosen before Monday here, so the order of the choice differs from the order of
    // the options.
    const auto many = std::make_shared<Kept<Multi>>(Kept<Multi>{{{days[2], days[0]}, days}});
    // A selection holds the options beside what is chosen, so the setter has to put `days` in
    // again each time. An empty optional means that no day is chosen.
    choices->addBindedSingleSelect<QString>(
        QStringLiteral("One, or none"), binding(one),
        [one, days](const std::optional<QString> &day) { one->set({day, days}); }, one->value.selected, days);
    choices->addBindedMultiSelect<QString>(
        QStringLiteral("Any number"), binding(many),
        [many, days](const std::vector<QString> &chosen) { many->set({chosen, days}); }, many->value.selected,
        days);

    auto page = Builder::make(QStringLiteral("Debug menu"));
    page->addSection(values).addSection(choices);
    return page;
}
