/*
 * Takes the meals out of the schedule's first day, and an empty list if there is no day.
 */
#include "TodaysMeals.h"

#include "Managers/MealsService.h"
#include "TovuKoviKit/Units/MeasurementPreferences.h"

// Nothing is loaded here: the list stays empty until load is called or a signal arrives.
TodaysMeals::TodaysMeals(QObject *parent) : QObject(parent)
{
    connect(&MealsService::shared(), &MealsService::changed, this, &TodaysMeals::load);
    connect(&MeasurementPreferences::shared(), &MeasurementPreferences::changed, this, &TodaysMeals::load);
}

void TodaysMeals::load()
{
    const auto &days = MealsService::shared().mealsSchedule();
    m_meals = days.empty() ? QList<PlannedMeal>()
                           : PlannedDay(days.front(), DataManager::shared().recipes(), 0).meals;
    Q_EMIT changed();
}
