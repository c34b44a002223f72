#pragma once

#include <QObject>
#include <QQmlEngine>
#include <QVariant>

// The values of the screens above a navigation stack's first one. Who changes the path moves the
// screens, and "back" on screen changes the path.
class NavigationPath : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(int count READ count NOTIFY countChanged)

public:
    using QObject::QObject;

    int count() const { return int(m_values.size()); }
    bool isEmpty() const { return m_values.isEmpty(); }
    const QList<QVariant> &values() const { return m_values; }
    Q_INVOKABLE QVariant value(int index) const { return m_values.value(index); }
    // The name of the value's type, by which a stack chooses the screen.
    Q_INVOKABLE QString typeName(int index) const;

    // Also an equal value is pushed again.
    template<class Value>
    void append(const Value &value)
    {
        append(QVariant::fromValue(value));
    }
    Q_INVOKABLE void append(const QVariant &value);
    Q_INVOKABLE void removeLast(int count = 1);
    Q_INVOKABLE void clear() { removeLast(count()); }

Q_SIGNALS:
    void pushed(int index);
    void popped(int count); // how many are left
    void countChanged();

private:
    QList<QVariant> m_values;
};
