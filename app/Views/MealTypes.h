#pragma once

#include <QObject>
#include <QQmlEngine>

struct MealTypeEntry
{
    Q_GADGET
    QML_VALUE_TYPE(mealTypeEntry)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(QString movedText MEMBER movedText)
    Q_PROPERTY(QString removedText MEMBER removedText)
public:
    QString id; // the same in every language
    QString name;
    QString movedText; // "Moved to lunch": in French each meal has its own
    QString removedText;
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
