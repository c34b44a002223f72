#pragma once

#include "Models/User/EatingHabits.h"

#include <QQmlEngine>

// A meal as the editor of the meals shows it.
struct MealTimeChoice
{
    Q_GADGET
    QML_VALUE_TYPE(mealTimeChoice)
    Q_PROPERTY(int mealType MEMBER mealType)
    Q_PROPERTY(OnboardingChoiceItem item MEMBER item)
    Q_PROPERTY(bool isChosen MEMBER isChosen)
    Q_PROPERTY(bool hasTime MEMBER hasTime) // that is kept
    Q_PROPERTY(QString timeText MEMBER timeText)
    Q_PROPERTY(int minutes MEMBER minutes)

public:
    int mealType = 0;
    OnboardingChoiceItem item;
    bool isChosen = false;
    bool hasTime = true;
    QString timeText;
    int minutes = 0; // from midnight; the usual time while it is not chosen

    bool operator==(const MealTimeChoice &) const = default;
};

// The meals that somebody can have, and when they have which.
class MealTimeChoices : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(int count READ count CONSTANT)
    Q_PROPERTY(MealTimes times READ times WRITE setTimes NOTIFY timesChanged)
    Q_PROPERTY(bool isEmpty READ isEmpty NOTIFY timesChanged)
    Q_PROPERTY(QList<MealTimeChoice> meals READ meals NOTIFY timesChanged)

public:
    using QObject::QObject;

    static int count();
    const MealTimes &times() const { return m_times; }
    void setTimes(const MealTimes &times);
    bool isEmpty() const { return m_times.times.isEmpty(); }
    QList<MealTimeChoice> meals() const;

    // A meal that is chosen again has its usual time.
    Q_INVOKABLE void toggle(int mealType);
    Q_INVOKABLE void setTime(int mealType, int minutes);

Q_SIGNALS:
    void timesChanged();

private:
    MealTimes m_times;
};
