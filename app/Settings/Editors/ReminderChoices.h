#pragma once

#include "Models/User/EatingHabits.h"
#include "Views/Inputs/MealTimeChoices.h"

// The reminders that somebody can have, while they are changed.
class ReminderChoices : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QList<MealTimeChoice> reminders READ reminders NOTIFY changed)
    Q_PROPERTY(int count READ count CONSTANT)

public:
    explicit ReminderChoices(QObject *parent = nullptr);

    static int count();
    QList<MealTimeChoice> reminders() const;
    Q_INVOKABLE void toggle(int reminder);
    Q_INVOKABLE void setTime(int reminder, int minutes);

    // False when they could not be stored.
    Q_INVOKABLE bool save() const;
    // Whether any will come, with these meals.
    Q_INVOKABLE bool hasAny(const MealTimes &meals) const;

Q_SIGNALS:
    void changed();

private:
    std::optional<QTime> *time(OnboardingRemindersItem reminder);

    Reminders m_reminders;
};
