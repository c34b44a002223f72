#pragma once

#include <QObject>
#include <QQmlEngine>

struct MealTypeEntry
{
    Q_GADGET
    QML_VALUE_TYPE(mealTypeEntry)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(QString name MEMBER name)
public:
    QString id; // the same in every language
    QString name;
};

// The meals of a day. The number of a meal is its place.
class MealTypes : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    Q_PROPERTY(QList<MealTypeEntry> all READ all CONSTANT)

public:
    using QObject::QObject;

    static QList<MealTypeEntry> all();
};
