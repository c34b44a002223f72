/*
 * Turns a component of any kind into one row with common fields and stored calls. The constructor
 * visits the component, and follow() fills in what its kind needs; a function left empty means the
 * row lacks that ability. Values come in when shown() runs m_bind: callback() takes them to the
 * application's thread, stores them and emits changed(). What the tester does goes out through
 * m_set or m_select and leaves the row's fields alone until the module delivers again.
 */
#include "DebugRow.h"

#include "DebugPage.h"

#include <QCoreApplication>
#include <QLocale>
#include <QPointer>
#include <algorithm>

namespace {

// The asList() overloads bring the three forms of a selection to one list, so the rest of the row
// needs no cases for them.
std::vector<TovuDebugChoice> asList(const std::optional<TovuDebugChoice> &choice)
{
    return choice ? std::vector{*choice} : std::vector<TovuDebugChoice>();
}
std::vector<TovuDebugChoice> asList(const TovuDebugChoice &choice)
{
    return {choice};
}
const std::vector<TovuDebugChoice> &asList(const std::vector<TovuDebugChoice> &choices)
{
    return choices;
}

// One step on, but never beyond the bound.
template<class Number>
Number next(Number value, Number step, Number bound, bool up)
{
    Number sum;
    if constexpr (std::is_integral_v<Number>) {
        // An integer sum that leaves its type's range is past the bound too, so the bound is the
        // answer.
        if (up ? __builtin_add_overflow(value, step, &sum) : __builtin_sub_overflow(value, step, &sum))
            return bound;
    } else {
        sum = up ? value + step : value - step;
    }
    // With a bound of 10, a step of 5 up from 9 gives 14 and so 10; from 3 it gives 8. A step of 5
    // down from 3 with a bound of 0 gives -2 and so 0.
    return (up ? sum < bound : sum >= bound) ? sum : bound;
}

} // namespace

DebugRow::DebugRow(const TovuDebugComponentDescriptor &component, QObject *parent) : QObject(parent)
{
    std::visit([this](const auto &row) { follow(row); }, component);
}

// Modules call back from any thread, and still do when the row is gone.
template<class Delivered, class Apply>
TovuDebugValueCallback<Delivered> DebugRow::callback(Apply apply)
{
    // The value is copied, since the module's reference may not last until the queued call runs.
    // The row is looked up only inside that call, because it can be deleted while the call waits.
    // Queuing also holds when the module answers at once, so shown() returns before the value is
    // applied.
    return [row = QPointer(this), apply](const Delivered &value) {
        QMetaObject::invokeMethod(
            qApp,
            [row, apply, value] {
                if (!row)
                    return;
                apply(*row, value);
                Q_EMIT row->changed();
            },
            Qt::QueuedConnection);
    };
}

template<class T>
void DebugRow::take(const std::optional<T> &value)
{
    // No value becomes an invalid QVariant, which text() and kind() rely on.
    m_value = value ? QVariant::fromValue(*value) : QVariant();
}

template<class Select>
void DebugRow::takeSelect(const Select &select)
{
    // Choices and selection are replaced together, so the places from chosen() fit the list from
    // choices().
    m_choices = select.values;
    m_selected = asList(select.selected);
}

template<class T>
void DebugRow::takeNumber(const TovuDebugTwoWayBindedNumberComponent<T> &component)
{
    m_kind = Number;
    m_title = component.title;
    m_value = QVariant::fromValue(component.initialValue);
    m_min = QVariant::fromValue(component.min);
    m_max = QVariant::fromValue(component.max);
    // Reads m_value at the time of the step, so it counts from the last delivered value and not
    // from the initial one.
    m_next = [this, component](bool up) {
        return QVariant::fromValue(
            next(m_value.value<T>(), component.increment, up ? component.max : component.min, up));
    };
    // QML may pass another numeric type, so the value is converted to the row's own before the
    // setter sees it.
    m_set = [setter = component.setter](const QVariant &value) { setter(value.value<T>()); };
    // Only stored here; the module is not asked for values until shown().
    m_bind = [this, binding = component.binding] {
        binding(callback<T>([](DebugRow &row, const T &value) { row.m_value = QVariant::fromValue(value); }));
    };
}

template<class Component>
void DebugRow::follow(const Component &component)
{
    // Spacing has no title.
    if constexpr (requires { component.title; })
        m_title = component.title;

    if constexpr (std::is_same_v<Component, TovuDebugActionComponent>) {
        m_kind = Action;
        m_run = component.callback;
    } else if constexpr (std::is_same_v<Component, TovuDebugStaticPrimitiveComponent>) {
        m_kind = Value;
        m_value = component.value;
    } else if constexpr (std::is_same_v<Component, TovuDebugBindedPrimitiveComponent>) {
        m_kind = Value;
        m_value = component.initialValue;
        m_bind = [this, binding = component.binding] {
            binding(callback<QVariant>([](DebugRow &row, const QVariant &value) { row.m_value = value; }));
        };
    } else if constexpr (requires { component.increment; }) {
        // Numbers and choices have setters as well, so their branches must stand before the last
        // one, which expects an optional initial value.
        takeNumber(component);
    } else if constexpr (requires { component.componentsBuilder; }) {
        m_kind = Page;
        m_page = component.componentsBuilder;
    } else if constexpr (requires { typename Component::Select; }) {
        using Select = typename Component::Select;
        m_kind = Choice;
        m_takesMany = std::is_same_v<Component, TovuDebugBindedMultiSelectComponent>;
        m_isClearable = !std::is_same_v<Component, TovuDebugBindedRequiredSingleSelectComponent>;
        takeSelect(component.initialValue);
        m_bind = [this, binding = component.binding] {
            binding(callback<Select>([](DebugRow &row, const Select &select) { row.takeSelect(select); }));
        };
        // An empty list means "nothing chosen": many choices pass it on as it is, an optional
        // single one sends nullopt, and a required one sends nothing. A single choice takes only
        // the first of the list.
        m_select = [setter = component.setter](const std::vector<TovuDebugChoice> &choices) {
            if constexpr (std::is_same_v<Component, TovuDebugBindedMultiSelectComponent>)
                setter(choices);
            else if (!choices.empty())
                setter(choices.front());
            else if constexpr (std::is_same_v<Component, TovuDebugBindedSingleSelectComponent>)
                setter(std::nullopt);
        };
    } else if constexpr (requires { component.setter; }) {
        using T = typename decltype(component.initialValue)::value_type;
        // Only bool and QString get here. A bool row counts as Value because kind() reports Switch
        // once m_value holds a bool.
        m_kind = std::is_same_v<T, bool> ? Value : Text;
        take(component.initialValue);
        m_set = [setter = component.setter](const QVariant &value) { setter(value.value<T>()); };
        m_bind = [this, binding = component.binding] {
            binding(callback<T>([](DebugRow &row, const T &value) { row.take(std::optional(value)); }));
        };
    }
}

QString DebugRow::text() const
{
    if (m_kind == Choice) {
        QStringList texts;
        for (const TovuDebugChoice &choice : m_selected)
            texts += choice.text;
        // Without choices the first text wins, even if something is selected.
        return m_choices.empty() ? QStringLiteral("No values to select from")
               : texts.isEmpty() ? QStringLiteral("No selection")
                                 : texts.join(QStringLiteral(", "));
    }
    if (!m_value.isValid())
        return m_kind == Text ? QString() : QStringLiteral("No value");
    if (m_kind == Number && m_value.typeId() == QMetaType::Double)
        return QLocale().toString(m_value.toDouble(), 'g', QLocale::FloatingPointShortest);
    if (m_kind == Number)
        return QLocale().toString(m_value.toLongLong());
    // Numbers in read-only rows are written without the locale and with six decimals: 0.5 becomes
    // "0.500000", where an adjustable number shows the shortest form.
    return m_value.typeId() == QMetaType::Double ? QString::number(m_value.toDouble(), 'f', 6)
                                                 : m_value.toString();
}

bool DebugRow::isBelowMax() const
{
    // Both sides hold the number's own type. An unordered result, as with NaN, counts as not
    // below.
    return QVariant::compare(m_value, m_max) == QPartialOrdering::Less;
}

bool DebugRow::isAboveMin() const
{
    return QVariant::compare(m_value, m_min) == QPartialOrdering::Greater;
}

QStringList DebugRow::choices() const
{
    QStringList texts;
    for (const TovuDebugChoice &choice : m_choices)
        texts += choice.text;
    return texts;
}

QList<int> DebugRow::chosen() const
{
    QList<int> places;
    for (size_t i = 0; i < m_choices.size(); ++i) {
        // Choices match by value and not by text. With a, b and c to choose from and c and a
        // selected, the places are 0 and 2; a selected value that is not among the choices has no
        // place.
        if (std::ranges::count(m_selected, m_choices[i]))
            places += int(i);
    }
    return places;
}

void DebugRow::shown()
{
    // Rows without a binding, such as actions and pages, have nothing to follow.
    if (m_bind)
        m_bind();
}

void DebugRow::run()
{
    if (m_run)
        m_run();
}

void DebugRow::set(const QVariant &value)
{
    if (m_set)
        m_set(value);
}

void DebugRow::step(bool up)
{
    // At 5 with an increment of 1 this sends 6, and the row still shows 5 until the module
    // delivers.
    if (m_next)
        set(m_next(up));
}

// For number rows only, as the other kinds have no bounds.
void DebugRow::jump(bool toMax)
{
    set(toMax ? m_max : m_min);
}

void DebugRow::choose(int index)
{
    // The index is a place in choices(); at() throws if it is out of range.
    const TovuDebugChoice choice = m_choices.at(size_t(index));
    std::vector<TovuDebugChoice> selected;
    if (m_takesMany)
        selected = m_selected;
    // With a and c selected of many, a tap on a leaves c, and a tap on b gives a, c, b. A single
    // choice starts from an empty list, so a tap sends the tapped one even if it is already
    // selected.
    if (std::erase(selected, choice) == 0)
        selected.push_back(choice);
    m_select(selected);
}

void DebugRow::chooseAll()
{
    // Meant for rows that take many. Selected values that are not among the choices drop out here,
    // while choose() keeps them.
    m_select(m_choices);
}

void DebugRow::clear()
{
    // Like choose(), only for the kind Choice, since no other row sets m_select.
    m_select({});
}

DebugPage *DebugRow::page() const
{
    // Null unless the row is of the kind Page. The builder is read now, so rows added since the
    // last opening are there.
    auto *page = m_page ? new DebugPage(m_page) : nullptr;
    QJSEngine::setObjectOwnership(page, QJSEngine::JavaScriptOwnership);
    return page;
}
