#pragma once

#include "TovuDebug/Components.h"

#include <QObject>
#include <QQmlEngine>

class DebugPage;

// One row of the debug menu. It shows what its module delivers and hands out what the tester wants; it never
// changes by itself.
class DebugRow : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    QML_UNCREATABLE("A page makes its rows.")
    Q_PROPERTY(Kind kind READ kind NOTIFY changed)
    Q_PROPERTY(QString title READ title CONSTANT)
    // As the row writes it: "No value" where there is none.
    Q_PROPERTY(QString text READ text NOTIFY changed)
    Q_PROPERTY(QVariant value READ value NOTIFY changed)
    Q_PROPERTY(bool isEditable READ isEditable CONSTANT)
    // Of a number: whether it can jump to a bound.
    Q_PROPERTY(bool isBelowMax READ isBelowMax NOTIFY changed)
    Q_PROPERTY(bool isAboveMin READ isAboveMin NOTIFY changed)
    // Of a choice.
    Q_PROPERTY(QStringList choices READ choices NOTIFY changed)
    Q_PROPERTY(QList<int> chosen READ chosen NOTIFY changed)
    Q_PROPERTY(bool hasSelection READ hasSelection NOTIFY changed)
    Q_PROPERTY(bool isClearable READ isClearable CONSTANT)
    Q_PROPERTY(bool takesMany READ takesMany CONSTANT)

public:
    enum Kind { Action, Value, Switch, Text, Number, Choice, Page, Spacing };
    Q_ENUM(Kind)

    explicit DebugRow(const TovuDebugComponentDescriptor &component, QObject *parent = nullptr);

    // A truth value is a switch, once there is one.
    Kind kind() const { return m_kind == Value && m_value.typeId() == QMetaType::Bool ? Switch : m_kind; }
    const QString &title() const { return m_title; }
    QString text() const;
    const QVariant &value() const { return m_value; }
    bool isEditable() const { return bool(m_set); }
    bool isBelowMax() const;
    bool isAboveMin() const;
    QStringList choices() const;
    QList<int> chosen() const;
    bool hasSelection() const { return !m_selected.empty(); }
    bool isClearable() const { return m_isClearable; }
    bool takesMany() const { return m_takesMany; }

    // Each time the row comes on screen: from now on it follows its module.
    Q_INVOKABLE void shown();
    Q_INVOKABLE void run();
    Q_INVOKABLE void set(const QVariant &value);
    Q_INVOKABLE void step(bool up);
    Q_INVOKABLE void jump(bool toMax);
    // A tap on a choice; of many, it is taken or left.
    Q_INVOKABLE void choose(int index);
    Q_INVOKABLE void chooseAll();
    Q_INVOKABLE void clear();
    // What a row of the kind Page opens, made afresh.
    Q_INVOKABLE DebugPage *page() const;

Q_SIGNALS:
    void changed();

private:
    template<class Delivered, class Apply>
    TovuDebugValueCallback<Delivered> callback(Apply apply);
    template<class Component>
    void follow(const Component &component);
    template<class T>
    void take(const std::optional<T> &value);
    template<class Select>
    void takeSelect(const Select &select);
    template<class T>
    void takeNumber(const TovuDebugTwoWayBindedNumberComponent<T> &component);

    Kind m_kind = Spacing;
    QString m_title;
    QVariant m_value;
    std::function<void()> m_run;
    std::function<void()> m_bind;
    std::function<void(const QVariant &)> m_set;

    // Of a number, in its own type.
    QVariant m_min;
    QVariant m_max;
    std::function<QVariant(bool up)> m_next;

    std::vector<TovuDebugChoice> m_choices;
    std::vector<TovuDebugChoice> m_selected;
    std::function<void(const std::vector<TovuDebugChoice> &)> m_select;
    bool m_isClearable = false;
    bool m_takesMany = false;

    std::shared_ptr<TovuDebugComponentBuilder> m_page;
};
