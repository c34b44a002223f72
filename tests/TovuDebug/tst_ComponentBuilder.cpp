/*
 * Builds debug pages in code and uses their rows as a menu would: it takes a row out of the list,
 * binds a callback to it and calls its setter. Rows are variants of component types, so a test
 * names the type it expects at a position. Typed values of a module go in, texts and opaque values
 * come out, and a setter leads back to the module's own type.
 */
#include "TovuDebug/ComponentBuilder.h"

#include <QSet>
#include <QTest>

namespace {

enum class Size { small, large };
// The builder's templates find this function through the type of its argument, and the text of
// each choice comes from it.
QString description(Size size)
{
    return size == Size::small ? QStringLiteral("Small") : QStringLiteral("Large");
}

class Module : public TovuDebugDebuggableModuleDescriptor
{
public:
    std::shared_ptr<TovuDebugComponentBuilder> debugComponentsBuilder() override { return page; }
    QString moduleEmoji() const override { return QStringLiteral("📱"); }

    // One page, handed out by pointer at each call, so that a test can go on changing it after the
    // module has been asked.
    std::shared_ptr<TovuDebugComponentBuilder> page = TovuDebugComponentBuilder::make("Page");
};

} // namespace

class tst_ComponentBuilder : public QObject
{
    Q_OBJECT
private Q_SLOTS:
    void rowsKeepTheirOrderAndHaveIdsOfTheirOwn()
    {
        TovuDebugComponentBuilder page("Page");
        page.addStaticPrimitive("Same", {}).addStaticPrimitive("Same", {}).addSpacing().addSpacing();
        page.addAction("Last", [] {});

        QSet<QUuid> ids;
        for (const auto &component : page.components())
            ids.insert(std::visit([](const auto &row) { return row.id; }, component));
        // Two values, two spacings and an action make five: rows with the same title or none at
        // all still differ by id.
        QCOMPARE(ids.size(), 5);
        QCOMPARE(std::get<TovuDebugActionComponent>(page.components().back()).title, "Last");
        QVERIFY(!std::get<TovuDebugStaticPrimitiveComponent>(page.components().front()).value.isValid());
    }

    void childrenAreSharedAndModulesAreCopied()
    {
        Module module;
        auto child = TovuDebugComponentBuilder::make("Child");
        module.page->addSection(child).addNested(child);
        // Takes the rows as they are now and puts the emoji before the title, without touching the
        // module's own page.
        const auto listed = module.titledBuilder();
        QCOMPARE(listed->title(), "📱 Page");

        module.page->addSpacing();
        child->addSpacing();
        // The spacing added to the module's page afterwards is missing from the copy. The one
        // added to the child is there, because both pages point to the same child.
        QCOMPARE(listed->components().size(), 2u);
        const auto &section = std::get<TovuDebugSectionComponent>(listed->components().front());
        QCOMPARE(section.title, "Child");
        QCOMPARE(section.componentsBuilder->components().size(), 1u);
    }

    // The menu knows texts and opaque values; the module gets its own type back.
    void choices()
    {
        using Select = TovuDebugBindedRequiredSingleSelect<Size>;
        // Callbacks that the row has bound. The setter below calls them, as a module does when its
        // value changes.
        std::vector<TovuDebugValueCallback<Select>> rows;
        const std::vector sizes{Size::small, Size::large};
        Size chosen = Size::small;
        std::vector<Size> several;

        TovuDebugComponentBuilder page("Page");
        // The first function takes a callback to keep, the second receives the user's choice. What
        // is passed as chosen is the value shown until a callback brings another.
        page.addBindedRequiredSingleSelect(
                "Size", [&](auto callback) { rows.push_back(callback); },
                [&](Size size) {
                    chosen = size;
                    for (const auto &row : rows)
                        row({size, sizes});
                },
                chosen, sizes)
            .addBindedMultiSelect(
                "Sizes", [](auto) {}, [&](const std::vector<Size> &all) { several = all; }, {}, sizes);

        const auto &row = std::get<TovuDebugBindedRequiredSingleSelectComponent>(page.components()[0]);
        QCOMPARE(row.initialValue.selected.text, "Small");
        QString shown;
        row.binding([&](const auto &select) { shown = select.selected.text; });
        // The opaque value for large goes through the setter, becomes a Size again, and comes back
        // to the row as the text "Large" by way of the stored callback.
        row.setter(row.initialValue.values[1]);
        QCOMPARE(chosen, Size::large);
        QCOMPARE(shown, "Large");

        const auto &list = std::get<TovuDebugBindedMultiSelectComponent>(page.components()[1]);
        // All opaque values at once: they have to arrive as sizes in the order of the list.
        list.setter(list.initialValue.values);
        QCOMPARE(several, sizes);
    }

    void aValueFollowsItsSource()
    {
        auto source = std::make_unique<QObject>();
        TovuDebugComponentBuilder page("Page");
        page.addBindedPrimitive("Name", source.get(), &QObject::objectNameChanged,
                                [object = source.get()] { return object->objectName(); });

        const auto &row = std::get<TovuDebugBindedPrimitiveComponent>(page.components()[0]);
        QVariant shown;
        const auto show = [&](const QVariant &value) { shown = value; };
        source->setObjectName("first");
        // Binding tells the present value at once, and after that each signal of the source brings
        // the new one.
        row.binding(show);
        QCOMPARE(shown, "first");
        source->setObjectName("second");
        QCOMPARE(shown, "second");

        // The getter holds a plain pointer to the source, so it must not be called any more.
        // Binding then does nothing, and the old text stays.
        source.reset();
        row.binding(show); // the module is gone, its page may still be open
        QCOMPARE(shown, "second");
    }
};

QTEST_GUILESS_MAIN(tst_ComponentBuilder)
#include "tst_ComponentBuilder.moc"
