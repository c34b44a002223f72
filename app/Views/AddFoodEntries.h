#pragma once

#include "AddFoodMethod.h"

#include <QObject>
#include <QQmlEngine>

struct AddFoodEntry
{
    Q_GADGET
    QML_VALUE_TYPE(addFoodEntry)
    Q_PROPERTY(QString title MEMBER title)
    Q_PROPERTY(QString symbol MEMBER symbol)
    Q_PROPERTY(AddFoodMethod::Method method MEMBER method)
public:
    QString title;
    QString symbol;
    AddFoodMethod::Method method;
};

// What the add-food menus list, and what they report. An origin is the text of an AnalyticsOrigin.
class AddFoodEntries : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    Q_PROPERTY(QList<AddFoodEntry> all READ all CONSTANT)

public:
    using QObject::QObject;

    static QList<AddFoodEntry> all();
    // A method as events name it
    Q_INVOKABLE static QString reportedName(AddFoodMethod::Method method);
    Q_INVOKABLE static void reportOpening(const QString &origin);
    Q_INVOKABLE static void reportChoice(const QString &origin, AddFoodMethod::Method method);
};
