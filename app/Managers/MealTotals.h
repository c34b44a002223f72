#pragma once

#include "TovuKoviKit/Records/DayRecords.h"

#include <QStringList>
#include <map>

// A meal of a day in which foods were added, changed or removed.
struct TrackedFoodChange
{
    QDate date;
    MealType mealType = MealType::breakfast;

    std::strong_ordering operator<=>(const TrackedFoodChange &) const = default;
};

// Keeps what the meals of the diary add up to in the daily records. The two lie in two files, and the program
// can end between their commits, or the daily records can be lost: the diary is right.
class MealTotals
{
public:
    explicit MealTotals(Database &diary) : m_diary(diary) {}

    // At the start: adds up again what may have been left behind.
    void repair();

    // Within a write to both files: stores the totals of these meals, each with the moment of a food.
    DatabaseResult<> settle(const std::map<TrackedFoodChange, QDateTime> &changes);
    // How that write ended for the daily records.
    void setSettled(bool settled) { m_isSettled = settled; }

    // The meals of a day that has other bounds now, as after a flight.
    DatabaseResult<> settle(const QDate &day);

private:
    DatabaseResult<QStringList> unsettled() const;
    DatabaseResult<> settle(const QStringList &meals);
    DatabaseResult<> settle(const QDateTime &moment, MealType meal);
    DatabaseResult<bool> areComplete() const;
    DatabaseResult<> addUpAll();

    Database &m_diary;
    bool m_isSettled = true; // the totals of all earlier writes are stored
};
