/*
 * Lists the drafts and carries out what the review decides about them. reload() is the one place
 * that fills the rows, the days and the totals, all from the same read, so they belong together.
 * Changes to one draft go through finish(), which reloads after a successful write. Logging or
 * discarding everything leaves the rows alone, and so loggedText() can still be asked after
 * saveMeal().
 */
#include "AddFoodResultViewModel.h"

#include "AddFood/LoggedText.h"
#include "Analytics/Event.h"
#include "TovuKoviKit/Units/MeasurementPreferences.h"
#include "TovuUtils/Dates.h"
#include "system/Time/LocalTime.h"

#include <algorithm>

AddFoodResultViewModel::AddFoodResultViewModel(QObject *parent)
    : QObject(parent), m_manager(DraftedFoodManager::shared())
{
    connect(&MeasurementPreferences::shared(), &MeasurementPreferences::changed, this,
            &AddFoodResultViewModel::reload);
    // The drafts are the same after midnight, but dayText() compares them with today and may no
    // longer be empty.
    connect(&Clock::shared(), &Clock::dayChanged, this, &AddFoodResultViewModel::changed);
    reload();
}

void AddFoodResultViewModel::appear()
{
    reload();
    // The drafts are read at every appearance, but the event is sent once in the life of this
    // object.
    if (!std::exchange(m_isReported, true))
        track(Event::ShowAddMealView{.origin = analyticsOrigin(m_origin).value_or(AnalyticsOrigin::none)});
}

void AddFoodResultViewModel::reload()
{
    // What can't be read now stays as it was.
    const auto drafts = m_manager.drafts();
    if (!drafts)
        return;
    QList<FoodRow> rows;
    // Cleared only after the read has succeeded, so the days never part from the rows on screen.
    m_days.clear();
    for (const DraftedFood &draft : *drafts) {
        rows.append({draft.id, draft});
        m_days.insert(LocalTime::of(draft.createdDate).date());
    }
    m_rows.setRows(rows);
    m_totals = FoodNutritionSummary(::totals(*drafts));
    Q_EMIT changed();
}

QString AddFoodResultViewModel::dayText() const
{
    // Empty only when today is the sole day. With drafts of yesterday and today both are named,
    // the earlier one first, as the set is ordered.
    if (m_days == std::set{Clock::today()})
        return {};
    QStringList days;
    for (const QDate &day : m_days)
        days.append(Dates::weekdayDayMonthText(day));
    return days.join(QStringLiteral(" • "));
}

bool AddFoodResultViewModel::setMealType(const QString &id, int mealType)
{
    return finish(m_manager.setMealType(::mealType(mealType), id));
}

bool AddFoodResultViewModel::remove(const QString &id)
{
    return finish(m_manager.remove(id));
}

bool AddFoodResultViewModel::finish(const DatabaseResult<> &written)
{
    if (written)
        reload();
    return written.has_value();
}

bool AddFoodResultViewModel::saveMeal()
{
    const int count = m_rows.count();
    if (!m_manager.trackAll())
        return false;
    // An empty review can be saved, too, but isn't counted as logging food.
    if (count > 0) {
        track(Event::LogFood{.origin = analyticsOrigin(m_origin).value_or(AnalyticsOrigin::none),
                             .method = m_method,
                             .nbItemsInMeal = count});
    }
    return true;
}

QString AddFoodResultViewModel::loggedText() const
{
    const QList<FoodRow> rows = m_rows.rows();
    const int meal = rows.value(0).mealType;
    // Without drafts there are no days, so the general text is used and the default row's meal
    // type is never shown. Past this check there is exactly one day to take from the set.
    if (m_days.size() != 1 ||
        std::any_of(rows.begin(), rows.end(), [&](const FoodRow &row) { return row.mealType != meal; }))
        return qtTrId("food_logged_spoken");
    return ::loggedText(::mealType(meal), *m_days.begin());
}

bool AddFoodResultViewModel::discardAll()
{
    return m_manager.deleteAll().has_value();
}
