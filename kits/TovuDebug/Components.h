#pragma once

#include <QString>
#include <QUuid>
#include <QVariant>
#include <functional>
#include <memory>
#include <optional>
#include <variant>
#include <vector>

// What a module's page of the debug menu is made of. A component only describes its row: what to show and
// what to call. Its id is the row's identity.

class TovuDebugComponentBuilder;

// How a row learns of values: the menu calls the binding each time it shows the row, and the module keeps the
// callback and calls it with the present value and every later one, from any thread.
template<class Value>
using TovuDebugValueCallback = std::function<void(const Value &)>;
template<class Value>
using TovuDebugBinding = std::function<void(TovuDebugValueCallback<Value>)>;
// Called with what the user chose. The row itself stays as it is until the module delivers a value.
template<class Value>
using TovuDebugSetter = std::function<void(const Value &)>;

// A button.
struct TovuDebugActionComponent
{
    QUuid id;
    QString title;
    std::function<void()> callback;
};

// A value that never changes: a truth value, a number or a text. An invalid one stands for "no value".
struct TovuDebugStaticPrimitiveComponent
{
    QUuid id;
    QString title;
    QVariant value;
};

// A value that the module keeps up to date.
struct TovuDebugBindedPrimitiveComponent
{
    QUuid id;
    QString title;
    TovuDebugBinding<QVariant> binding;
    QVariant initialValue;
};

// A switch (bool) or an editable text (QString).
template<class Value>
struct TovuDebugTwoWayBindedPrimitiveComponent
{
    QUuid id;
    QString title;
    TovuDebugBinding<Value> binding;
    TovuDebugSetter<Value> setter;
    std::optional<Value> initialValue;
};

// A number that changes in steps within its bounds (qint64 or double).
template<class Number>
struct TovuDebugTwoWayBindedNumberComponent
{
    QUuid id;
    QString title;
    TovuDebugBinding<Number> binding;
    TovuDebugSetter<Number> setter;
    Number min;
    Number max;
    Number increment;
    Number initialValue;
};

// Choices and what is chosen of them. What is selected need not be among the values.
template<class Value>
struct TovuDebugBindedSingleSelect
{
    std::optional<Value> selected;
    std::vector<Value> values;
};
template<class Value>
struct TovuDebugBindedRequiredSingleSelect
{
    Value selected;
    std::vector<Value> values;
};
template<class Value>
struct TovuDebugBindedMultiSelect
{
    std::vector<Value> selected;
    std::vector<Value> values;
};

// A choice as the menu sees it, whatever type the module chooses from.
struct TovuDebugChoice
{
    QString text;
    QVariant value;
    bool operator==(const TovuDebugChoice &other) const { return value == other.value; }
};

struct TovuDebugBindedSingleSelectComponent
{
    using Select = TovuDebugBindedSingleSelect<TovuDebugChoice>;
    QUuid id;
    QString title;
    TovuDebugBinding<Select> binding;
    TovuDebugSetter<std::optional<TovuDebugChoice>> setter;
    Select initialValue;
};

struct TovuDebugBindedRequiredSingleSelectComponent
{
    using Select = TovuDebugBindedRequiredSingleSelect<TovuDebugChoice>;
    QUuid id;
    QString title;
    TovuDebugBinding<Select> binding;
    TovuDebugSetter<TovuDebugChoice> setter;
    Select initialValue;
};

struct TovuDebugBindedMultiSelectComponent
{
    using Select = TovuDebugBindedMultiSelect<TovuDebugChoice>;
    QUuid id;
    QString title;
    TovuDebugBinding<Select> binding;
    TovuDebugSetter<std::vector<TovuDebugChoice>> setter;
    Select initialValue;
};

// A row that opens a page of the builder's components.
struct TovuDebugNestedComponent
{
    QUuid id;
    QString title;
    std::shared_ptr<TovuDebugComponentBuilder> componentsBuilder;
};

// A titled group that lists the builder's components in place.
struct TovuDebugSectionComponent
{
    QUuid id;
    QString title;
    std::shared_ptr<TovuDebugComponentBuilder> componentsBuilder;
};

struct TovuDebugSpacingComponent
{
    QUuid id;
};

using TovuDebugComponentDescriptor =
    std::variant<TovuDebugActionComponent, TovuDebugStaticPrimitiveComponent,
                 TovuDebugBindedPrimitiveComponent, TovuDebugTwoWayBindedPrimitiveComponent<bool>,
                 TovuDebugTwoWayBindedPrimitiveComponent<QString>,
                 TovuDebugTwoWayBindedNumberComponent<qint64>, TovuDebugTwoWayBindedNumberComponent<double>,
                 TovuDebugBindedSingleSelectComponent, TovuDebugBindedRequiredSingleSelectComponent,
                 TovuDebugBindedMultiSelectComponent, TovuDebugNestedComponent, TovuDebugSectionComponent,
                 TovuDebugSpacingComponent>;
