/*
 * Turns the state of the shared AdventCalendarStore into values and rows for the screens. Changes
 * in the store or in the measurement preferences lead to update(), which builds the progress and
 * every day anew and then emits changed(). Steps have a signal of their own, passed on from the
 * store. Opening a recipe and fetching its description go back through the store.
 */
#include "Advent.h"

#include "Models/Recipes/RecipeTimes.h"
#include "TovuKoviKit/Units/MeasurementPreferences.h"
#include "TovuKoviKit/Units/Units.h"
#include "TovuUtils/Dates.h"
#include "TovuUtils/Format.h"
#include "TovuUtils/UserLocale.h"

#include <algorithm>

namespace {

// When a day opens, or why it doesn't.
QString caption(const AdventDay &day, std::optional<int> today)
{
    // The order matters: today and missed days have texts of their own, so only days yet to come
    // reach the count below.
    if (day.isUnlocked)
        return {};
    if (day.isToday)
        return qtTrId("AdventCalendar.logToUnlock");
    if (day.isMissed)
        return qtTrId("AdventCalendar.missed");
    // Without a current day there is nothing to count from.
    if (!today)
        return {};
    // On day 10, day 11 opens tomorrow and day 12 opens in 12 - 10 = 2 days.
    return day.id == *today + 1 ? qtTrId("AdventCalendar.availableTomorrow")
                                : qtTrId("AdventCalendar.unlockIn", day.id - *today);
}

} // namespace

Advent::Advent(QObject *parent) : QObject(parent), m_store(AdventCalendarStore::shared())
{
    connect(&m_store, &AdventCalendarStore::changed, this, &Advent::update);
    connect(&m_store, &AdventCalendarStore::stepChanged, this, &Advent::stepChanged);
    connect(&MeasurementPreferences::shared(), &MeasurementPreferences::changed, this, &Advent::update);
    // Fills the rows at once, as the store may already have a calendar and would not signal it
    // again.
    update();
}

Advent::Step Advent::step() const
{
    if (!m_store.step())
        return None;
    switch (m_store.step()->kind) {
    case AdventCalendarStore::Step::welcome:
        return Welcome;
    case AdventCalendarStore::Step::dailyGift:
        return DailyGift;
    case AdventCalendarStore::Step::calendar:
        break;
    }
    return Calendar;
}

// Works for a number without a recipe too: the recipe's fields then stay empty.
AdventDay Advent::day(int number) const
{
    AdventDay day;
    day.id = number;
    const AdventDayState state = m_store.state(number);
    day.isUnlocked = state == AdventDayState::unlocked;
    day.isToday = state == AdventDayState::today;
    day.isMissed = state == AdventDayState::missed;
    // French doors bear plain figures.
    const QString ordinal =
        UserLocale::language() == QLatin1String("fr") ? QString::number(number) : Format::ordinalText(number);
    // Splits "10th" into "10" and "th". An ordinal that doesn't begin with a figure goes into
    // number as a whole and leaves the suffix empty.
    const auto end =
        std::find_if_not(ordinal.begin(), ordinal.end(), [](QChar sign) { return sign.isNumber(); });
    const auto digits = end == ordinal.begin() ? ordinal.size() : end - ordinal.begin();
    day.number = ordinal.left(digits);
    day.suffix = ordinal.mid(digits);
    day.caption = caption(day, m_store.currentDay());
    day.spoken = ordinal;

    const auto &calendar = m_store.calendar();
    if (calendar)
        day.date = Dates::text(calendar->date(number), QStringLiteral("dMMMM"));
    // Locked days get their recipe's name and pictures as well, so whoever shows them has to look
    // at isUnlocked.
    if (const auto *recipe = calendar ? calendar->recipe(number) : nullptr) {
        day.name = RMLocalizedString::preferredName(recipe->names);
        day.energy = Units::energyText(recipe->calories);
        day.duration = RecipeTimes::wholeText(60 * recipe->prepAndCookTime, 60 * recipe->waitTime);
        day.picture = QUrl(recipe->imageName.value_or(QString()));
        day.plate = recipe->plateImageName ? QUrl(*recipe->plateImageName) : day.picture;
    }
    // The spoken text names the recipe only once the day is unlocked; until then it tells the
    // caption, if there is one.
    const QString more = day.isUnlocked ? day.name : day.caption;
    if (!more.isEmpty())
        day.spoken += QStringLiteral(", ") + more;
    return day;
}

void Advent::update()
{
    const auto &calendar = m_store.calendar();
    AdventProgress progress;
    progress.days = calendar ? calendar->numberOfDays() : 0;
    progress.today = m_store.currentDay().value_or(0);
    progress.isTodayUnlocked = progress.today && m_store.unlockedDays().contains(progress.today);
    progress.unlocked = int(m_store.unlockedDays().size());
    if (progress.today) {
        // Today counts as left: on day 10 of 24 that is 24 - 10 + 1 = 15.
        const int left = progress.days - progress.today + 1;
        progress.endsIn = qtTrId("AdventCalendar.endsIn", left);
        progress.daysLeft = qtTrId("AdventCalendar.daysBadge", left);
    }
    progress.collectAll = qtTrId("AdventCalendar.collectAll", progress.days);
    m_progress = progress;

    QList<AdventDay> days;
    for (int number = 1; number <= progress.days; ++number)
        days.append(day(number));
    // Progress and rows are both in place before changed() is emitted, so listeners see them
    // agree.
    m_days.setRows(days);
    Q_EMIT changed();
}

bool Advent::showRecipe(int day, Source source, RecipesCoordinatorViewModel *coordinator) const
{
    const auto *recipe = m_store.calendar() ? m_store.calendar()->recipe(day) : nullptr;
    // Checks the state here as well, so a locked day's recipe is neither opened nor recorded.
    if (!recipe || m_store.state(day) != AdventDayState::unlocked || !coordinator)
        return false;
    m_store.recordRecipeOpened(recipe->id, source == FromGift       ? AdventRecipeSource::dailyGift
                                           : source == FromCalendar ? AdventRecipeSource::calendar
                                                                    : AdventRecipeSource::recipesTab);
    coordinator->showRecipe(recipe->id, QStringLiteral("advent calendar"));
    return true;
}

// A day without a recipe gets no answer. If loading fails, described() comes with an empty text,
// as that is what the store gives.
void Advent::describe(int day)
{
    if (const auto *recipe = m_store.calendar() ? m_store.calendar()->recipe(day) : nullptr) {
        m_store.description(recipe->id).then(this, [this, day](const QString &text) {
            Q_EMIT described(day, text);
        });
    }
}
