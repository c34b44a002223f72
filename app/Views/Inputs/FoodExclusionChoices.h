#pragma once

#include "Models/User/EatingHabits.h"

#include <QQmlEngine>

// A food that somebody may have to avoid, or may not like.
struct FoodExclusionChoice
{
    Q_GADGET
    QML_VALUE_TYPE(foodExclusionChoice)
    Q_PROPERTY(QString title MEMBER title)
    Q_PROPERTY(QString image MEMBER image)

public:
    QString title;
    QString image;

    bool operator==(const FoodExclusionChoice &) const = default;
};

// What can be left out of somebody's food: all allergies, then all aversions; and what is.
class FoodExclusionChoices : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QList<FoodExclusionChoice> choices READ choices CONSTANT)
    Q_PROPERTY(int allergyCount READ allergyCount CONSTANT)
    Q_PROPERTY(FoodExclusions exclusions READ exclusions WRITE setExclusions NOTIFY exclusionsChanged)
    Q_PROPERTY(QList<int> chosen READ chosen NOTIFY exclusionsChanged) // places in `choices`
    Q_PROPERTY(bool hasAversions READ hasAversions NOTIFY exclusionsChanged)

public:
    using QObject::QObject;

    static QList<FoodExclusionChoice> choices();
    static int allergyCount();

    const FoodExclusions &exclusions() const { return m_exclusions; }
    void setExclusions(const FoodExclusions &exclusions);
    QList<int> chosen() const;
    bool hasAversions() const { return !m_exclusions.aversions.isEmpty(); }
    Q_INVOKABLE void toggle(int choice);

    // Those of the user's settings
    Q_INVOKABLE static FoodExclusions stored();

Q_SIGNALS:
    void exclusionsChanged();

private:
    FoodExclusions m_exclusions;
};
