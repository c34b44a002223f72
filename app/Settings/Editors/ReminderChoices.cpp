/*
 * Works on a copy of the user's reminders, taken when the object is made, and only save() writes
 * it back. The morning and after-dinner reminders are optional times, where having none means off,
 * while the one before meals is a plain flag. Both ways of changing the copy emit changed(), upon
 * which the list is built anew.
 */
#include "ReminderChoices.h"

#include "Managers/UserManager.h"
#include "TovuUtils/Dates.h"

#include <algorithm>

namespace {

QTime usualTime(OnboardingRemindersItem reminder)
{
    return QTime(reminder == OnboardingRemindersItem::morning ? 8 : 21, 0);
}

} // namespace

ReminderChoices::ReminderChoices(QObject *parent)
    : QObject(parent), m_reminders(UserManager::shared().reminders())
{
}

int ReminderChoices::count()
{
    return int(allCases<OnboardingRemindersItem>().size());
}

// Everything but morning leads to the after-dinner time, so toggle() deals with beforeMeal before
// it comes here.
std::optional<QTime> *ReminderChoices::time(OnboardingRemindersItem reminder)
{
    return reminder == OnboardingRemindersItem::morning ? &m_reminders.morning : &m_reminders.afterDinner;
}

QList<MealTimeChoice> ReminderChoices::reminders() const
{
    QList<MealTimeChoice> all;
    for (const OnboardingRemindersItem reminder : allCases<OnboardingRemindersItem>()) {
        const bool isAtMeals = reminder == OnboardingRemindersItem::beforeMeal;
        const std::optional<QTime> &chosen =
            reminder == OnboardingRemindersItem::morning ? m_reminders.morning : m_reminders.afterDinner;
        // A reminder that is off still shows a time, the one it would get when turned on.
        const QTime time = chosen.value_or(usualTime(reminder));
        all.append({.item = choiceItem(reminder),
                    .isChosen = isAtMeals ? m_reminders.beforeMeals : chosen.has_value(),
                    .hasTime = !isAtMeals,
                    .timeText = Dates::shortTimeText(time),
                    .minutes = time.hour() * 60 + time.minute()});
    }
    return all;
}

// Turning a reminder off drops its time, so a morning reminder at 7:15 comes back at 8:00.
void ReminderChoices::toggle(int reminder)
{
    const auto item = OnboardingRemindersItem(reminder);
    if (item == OnboardingRemindersItem::beforeMeal)
        m_reminders.beforeMeals = !m_reminders.beforeMeals;
    else
        *time(item) = *time(item) ? std::nullopt : std::optional(usualTime(item));
    Q_EMIT changed();
}

// Minutes count from midnight, from 0 to 1439: 1290 is 21:30. This also turns the reminder on,
// since having a time is what makes it chosen.
void ReminderChoices::setTime(int reminder, int minutes)
{
    *time(OnboardingRemindersItem(reminder)) = QTime(minutes / 60, minutes % 60);
    Q_EMIT changed();
}

bool ReminderChoices::save() const
{
    return UserManager::shared().setReminders(m_reminders).has_value();
}

bool ReminderChoices::hasAny(const MealTimes &meals) const
{
    const QList<MealType> chosen = meals.times.keys();
    // The flag alone isn't enough: at least one of the meals must be of a type whose time is kept.
    return m_reminders.morning || m_reminders.afterDinner ||
           (m_reminders.beforeMeals && std::ranges::any_of(chosen, &RMUserSettings::keepsTimeOf));
}
