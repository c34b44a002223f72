/*
 * Rebuilds the program's card and the planned days as a whole whenever the schedule, the units or
 * the calorie figures change. The lists of day names are derived from the rows on demand, so they
 * match the days in number and order.
 */
#include "ProgramViewModel.h"

#include "Managers/MealsService.h"
#include "TovuKoviKit/Health/HealthKitManager.h"
#include "TovuKoviKit/Units/MeasurementPreferences.h"

ProgramViewModel::ProgramViewModel(QObject *parent) : QObject(parent)
{
    connect(&MealsService::shared(), &MealsService::changed, this, &ProgramViewModel::load);
    connect(&MeasurementPreferences::shared(), &MeasurementPreferences::changed, this,
            &ProgramViewModel::load);
    connect(&HealthKitManager::shared(), &HealthKitManager::calorieFiguresChanged, this,
            &ProgramViewModel::load);
    load();
}

void ProgramViewModel::load()
{
    // A stored code that is no known program falls back to the standard one.
    m_program = ProgramCard(
        foodProgram(UserManager::shared().userSettings().foodProgram).value_or(FoodProgram::standard));
    const int goal = HealthKitManager::shared().dailyCalorieTarget();
    QList<PlannedDay> days;
    for (const RMMealSchedule &day : MealsService::shared().mealsSchedule())
        days.append(PlannedDay(day, DataManager::shared().recipes(), goal));
    m_days.setRows(days);
    // Comes after setRows, since weekdays and spokenDays read the rows when they are asked again.
    Q_EMIT changed();
}

QStringList ProgramViewModel::weekdays() const
{
    QStringList weekdays;
    for (const PlannedDay &day : m_days.rows())
        weekdays.append(day.weekday);
    return weekdays;
}

QStringList ProgramViewModel::spokenDays() const
{
    QStringList titles;
    for (const PlannedDay &day : m_days.rows())
        titles.append(day.title);
    return titles;
}
