/*
 * Collects the rows of a menu page as plain descriptors, through calls that can be chained. The
 * add methods all end in add(), which gives the row an id and appends it. Choices go through
 * addSelect() first: it turns the module's own type into TovuDebugChoice on the way to the menu
 * and back when the user picks, so the menu need not know that type. A module supplies its page
 * through TovuDebugDebuggableModuleDescriptor. Adding a row calls no binding and no setter; they
 * wait until the row is shown or used.
 */
#pragma once

#include "Components.h"

#include <QObject>
#include <QPointer>
#include <type_traits>

// Lets plain texts serve as choices, worded as they are. toChoice() calls description() on each
// value, so a module's own type needs its own overload in that type's namespace, where
// argument-dependent lookup finds it.
inline QString description(const QString &text)
{
    return text;
}

// Writes a page or a group of the debug menu, row by row:
//
//     auto page = TovuDebugComponentBuilder::make("TovuApp");
//     page->addStaticPrimitive("Version", "1.0").addAction("Reset", [] { … });
//
// Builders are shared: rows added later appear wherever the builder is shown.
class TovuDebugComponentBuilder
{
public:
    explicit TovuDebugComponentBuilder(QString title) : m_title(std::move(title)) {}
    // Keep the returned pointer before chaining. The add methods return a plain reference, so a
    // chain that starts on the temporary result ends with a reference to a destroyed builder.
    static std::shared_ptr<TovuDebugComponentBuilder> make(const QString &title)
    {
        return std::make_shared<TovuDebugComponentBuilder>(title);
    }

    const QString &title() const { return m_title; }
    // Adding a row can move the vector's storage, so don't add to a builder while walking its
    // components.
    const std::vector<TovuDebugComponentDescriptor> &components() const { return m_components; }

    TovuDebugComponentBuilder &addAction(const QString &title, std::function<void()> callback)
    {
        return add<TovuDebugActionComponent>(title, std::move(callback));
    }
    TovuDebugComponentBuilder &addStaticPrimitive(const QString &title, const QVariant &value)
    {
        return add<TovuDebugStaticPrimitiveComponent>(title, value);
    }
    TovuDebugComponentBuilder &addBindedPrimitive(const QString &title, const QVariant &initialValue,
                                                  TovuDebugBinding<QVariant> binding)
    {
        // add() fills the component by position, so the binding comes before the initial value
        // here, the reverse of this method's own parameters.
        return add<TovuDebugBindedPrimitiveComponent>(title, std::move(binding), initialValue);
    }
    // Shows what `read` answers, anew at each signal of the sender.
    template<class Sender, class Signal, class Read>
    TovuDebugComponentBuilder &addBindedPrimitive(const QString &title, Sender *sender, Signal changed,
                                                  Read read)
    {
        // The binding may run long after this call. If the sender is gone by then, nothing is
        // delivered and a new row keeps its empty initial value. Otherwise the present value goes
        // out first, and the connection serves the later ones. The sender is also the connection's
        // context, so those later reads run in its thread and end with it.
        return addBindedPrimitive(title, {}, [sender = QPointer(sender), changed, read](auto callback) {
            if (!sender)
                return;
            callback(read());
            QObject::connect(sender, changed, sender, [read, callback] { callback(read()); });
        });
    }
    // Value is deduced from initialValue alone; type_identity_t keeps the other parameters out of
    // it, so lambdas can be passed for them. The argument must already be an optional:
    // std::optional(true) makes a switch, while a bare true does not compile. Only bool and
    // QString have a place in the descriptor variant.
    template<class Value>
    TovuDebugComponentBuilder &addTwoWayBindedPrimitive(const QString &title,
                                                        std::optional<Value> initialValue,
                                                        std::type_identity_t<TovuDebugBinding<Value>> binding,
                                                        std::type_identity_t<TovuDebugSetter<Value>> setter)
    {
        return add<TovuDebugTwoWayBindedPrimitiveComponent<Value>>(
            title, std::move(binding), std::move(setter), std::move(initialValue));
    }
    // Number also comes from initialValue alone and must be exactly qint64 or double. A bare 5 is
    // an int and does not compile, qint64(5) does; the bounds and the increment then convert to
    // that type.
    template<class Number>
    TovuDebugComponentBuilder &addTwoWayBindedNumber(const QString &title, Number initialValue,
                                                     std::type_identity_t<TovuDebugBinding<Number>> binding,
                                                     std::type_identity_t<TovuDebugSetter<Number>> setter,
                                                     std::type_identity_t<Number> min,
                                                     std::type_identity_t<Number> max,
                                                     std::type_identity_t<Number> increment)
    {
        return add<TovuDebugTwoWayBindedNumberComponent<Number>>(title, std::move(binding), std::move(setter),
                                                                 min, max, increment, initialValue);
    }

    // The three kinds of choice take any type that has a description() and can be kept in a QVariant.
    template<class Value>
    TovuDebugComponentBuilder &
    addBindedSingleSelect(const QString &title,
                          std::type_identity_t<TovuDebugBinding<TovuDebugBindedSingleSelect<Value>>> binding,
                          std::type_identity_t<TovuDebugSetter<std::optional<Value>>> setter,
                          const std::optional<Value> &selected, const std::vector<Value> &values)
    {
        return addSelect<TovuDebugBindedSingleSelectComponent, TovuDebugBindedSingleSelect<Value>>(
            title, std::move(binding), std::move(setter), {selected, values});
    }
    template<class Value>
    TovuDebugComponentBuilder &addBindedRequiredSingleSelect(
        const QString &title,
        std::type_identity_t<TovuDebugBinding<TovuDebugBindedRequiredSingleSelect<Value>>> binding,
        std::type_identity_t<TovuDebugSetter<Value>> setter, const Value &selected,
        const std::vector<Value> &values)
    {
        return addSelect<TovuDebugBindedRequiredSingleSelectComponent,
                         TovuDebugBindedRequiredSingleSelect<Value>>(title, std::move(binding),
                                                                     std::move(setter), {selected, values});
    }
    template<class Value>
    TovuDebugComponentBuilder &
    addBindedMultiSelect(const QString &title,
                         std::type_identity_t<TovuDebugBinding<TovuDebugBindedMultiSelect<Value>>> binding,
                         std::type_identity_t<TovuDebugSetter<std::vector<Value>>> setter,
                         const std::vector<Value> &selected, const std::vector<Value> &values)
    {
        return addSelect<TovuDebugBindedMultiSelectComponent, TovuDebugBindedMultiSelect<Value>>(
            title, std::move(binding), std::move(setter), {selected, values});
    }

    TovuDebugComponentBuilder &addNested(const std::shared_ptr<TovuDebugComponentBuilder> &child)
    {
        // The child must not be null. The row shares it, and its page is built only when opened.
        return add<TovuDebugNestedComponent>(child->title(), child);
    }
    TovuDebugComponentBuilder &addSection(const std::shared_ptr<TovuDebugComponentBuilder> &child)
    {
        // A page unfolds sections by recursion, so a section must not contain itself, not even
        // through other sections.
        return add<TovuDebugSectionComponent>(child->title(), child);
    }
    TovuDebugComponentBuilder &addSpacing() { return add<TovuDebugSpacingComponent>(); }

private:
    friend class TovuDebugDebuggableModuleDescriptor;

    // Fields must come in the order in which Component declares them after its id. Neighbours of
    // the same type, such as min, max and increment, would compile in a wrong order too.
    template<class Component, class... Fields>
    TovuDebugComponentBuilder &add(Fields &&...fields)
    {
        m_components.push_back(Component{QUuid::createUuid(), std::forward<Fields>(fields)...});
        return *this;
    }

    // Between the module's own type and the menu's choices.
    template<class Value>
    static TovuDebugChoice toChoice(const Value &value)
    {
        // The text is only for show; the value in the QVariant is what finds its way back to the
        // module.
        return {description(value), QVariant::fromValue(value)};
    }
    template<class Value>
    static std::optional<TovuDebugChoice> toChoice(const std::optional<Value> &value)
    {
        return value ? std::optional(toChoice(*value)) : std::nullopt;
    }
    template<class Value>
    static std::vector<TovuDebugChoice> toChoice(const std::vector<Value> &values)
    {
        std::vector<TovuDebugChoice> choices;
        for (const Value &value : values)
            choices.push_back(toChoice(value));
        return choices;
    }
    // The QVariant must hold the type asked for or convert to it, or else a default value comes
    // out.
    static void fromChoice(const TovuDebugChoice &choice, auto &value)
    {
        value = choice.value.value<std::remove_reference_t<decltype(value)>>();
    }
    // An empty choice leaves the target as it was, so the caller passes an empty one. emplace()
    // needs a Value that can be default-constructed.
    template<class Value>
    static void fromChoice(const std::optional<TovuDebugChoice> &choice, std::optional<Value> &value)
    {
        if (choice)
            fromChoice(*choice, value.emplace());
    }
    template<class Value>
    static void fromChoice(const std::vector<TovuDebugChoice> &choices, std::vector<Value> &values)
    {
        for (const TovuDebugChoice &choice : choices)
            fromChoice(choice, values.emplace_back());
    }

    // Wraps the module's binding and setter so that the menu sees only TovuDebugChoice. With the
    // texts "a" and "b" and "b" selected, the menu gets {"b", "b"} as the selection and both as
    // values. When the user picks "a", the setter wrapper unpacks that choice to the QString "a"
    // and calls the module with it.
    template<class Component, class Select, class Selected>
    TovuDebugComponentBuilder &addSelect(const QString &title, TovuDebugBinding<Select> binding,
                                         TovuDebugSetter<Selected> setter, const Select &initialValue)
    {
        const auto erased = [](const Select &select) {
            return typename Component::Select{toChoice(select.selected), toChoice(select.values)};
        };
        return add<Component>(
            title,
            [binding = std::move(binding), erased](auto callback) {
                // The module gets a callback for its own type and may keep it, so the menu's
                // callback is copied into it.
                binding([callback, erased](const Select &select) { callback(erased(select)); });
            },
            [setter = std::move(setter)](const auto &chosen) {
                // Starts empty, as the fromChoice() overloads for optionals and vectors only add
                // to what is there.
                Selected selected{};
                fromChoice(chosen, selected);
                setter(selected);
            },
            erased(initialValue));
    }

    QString m_title;
    std::vector<TovuDebugComponentDescriptor> m_components;
};

// A part of the application that has a page in the debug menu.
class TovuDebugDebuggableModuleDescriptor
{
public:
    virtual ~TovuDebugDebuggableModuleDescriptor() = default;

    // Must not return null: titledBuilder() reads the title and the components from it at once.
    virtual std::shared_ptr<TovuDebugComponentBuilder> debugComponentsBuilder() = 0;
    virtual QString moduleEmoji() const = 0;

    // The page as the menu lists it: the emoji before its title, and its rows as they are now.
    std::shared_ptr<TovuDebugComponentBuilder> titledBuilder();
};
