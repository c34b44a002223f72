/*
 * Holds the calendar, the days unlocked in it and the step on screen. refresh() takes a cached
 * collection first and a fetched one after it; both ways end in apply(), which rebuilds the
 * calendar and emits changed(). Food logged for today unlocks the current day and leaves a pending
 * gift, which becomes a step when there is room for it. Outside production another collection may
 * stand in for the event's. Settings keys carry the calendar's id, so m_calendar must be set
 * before they are used.
 */
#include "AdventCalendarStore.h"

#include "SuitablePresents.h"

#include "Analytics/FeatureAvailability.h"
#include "Managers/MealsService.h"
#include "Managers/TrackedFoodManager.h"
#include "Models/DebugPreferences.h"
#include "Models/MockMode.h"
#include "TovuKoviUIKit/Sheets/SheetStack.h"
#include "TovuUtils/ApplicationEnvironment.h"
#include "system/Storage/Settings.h"
#include "system/Time/Clock.h"
#include "system/Time/LocalTime.h"

#include <QGuiApplication>
#include <QJsonArray>
#include <QJsonDocument>

using namespace std::chrono_literals;
using namespace DebugPreferences;

namespace {

const QString eventName = QStringLiteral("advent-calendar");
constexpr qint64 freshFor = 900; // seconds
constexpr int mostLooks = 240;   // for room for a gift: two minutes

bool isProduction()
{
    return ApplicationEnvironment::current() == ApplicationEnvironment::Production;
}

bool isDecember()
{
    return Clock::today().month() == 12;
}

// Sheets, questions and menus
bool isAnythingOpen()
{
    const QWindowList windows = QGuiApplication::topLevelWindows();
    return std::any_of(windows.begin(), windows.end(), [](QWindow *window) {
        auto *scene = qobject_cast<QQuickWindow *>(window);
        return scene && SheetStack::isCovered(scene);
    });
}

QString rawText(AdventCalendarStore::Step::Kind kind)
{
    switch (kind) {
    case AdventCalendarStore::Step::welcome:
        return QStringLiteral("welcome");
    case AdventCalendarStore::Step::calendar:
        return QStringLiteral("calendar");
    case AdventCalendarStore::Step::dailyGift:
        break;
    }
    return QStringLiteral("daily gift");
}

QString rawText(AdventRecipeSource source)
{
    switch (source) {
    case AdventRecipeSource::dailyGift:
        return QStringLiteral("daily gift");
    case AdventRecipeSource::calendar:
        return QStringLiteral("calendar");
    case AdventRecipeSource::recipesTab:
        break;
    }
    return QStringLiteral("recipes tab");
}

// The settings file gives lists of numbers back as texts, so they are kept as one text.
std::set<int> readDays(const QVariant &stored)
{
    std::set<int> days;
    const QJsonArray array = QJsonDocument::fromJson(stored.toString().toUtf8()).array();
    for (const QJsonValue &day : array) {
        // toInt() gives 0 for anything that isn't a whole number, so one bad entry drops the whole
        // list: [1,2] is read as two days, [1,0] as none.
        if (day.toInt() < 1)
            return {};
        days.insert(day.toInt());
    }
    return days;
}

} // namespace

AdventCalendarStore::AdventCalendarStore(TovuLoggerDescriptor &logger) : m_logger(logger)
{
    m_giftTimer.setInterval(500ms);
    // Runs only while a gift waits: foodLogged() and finish() start it, and showing the gift or
    // looking too often stops it.
    connect(&m_giftTimer, &QTimer::timeout, this, &AdventCalendarStore::lookForRoom);
    connect(&TrackedFoodManager::shared(), &TrackedFoodManager::trackedFoodAdded, this,
            &AdventCalendarStore::foodLogged);
    connect(&AdventCalendarAvailability::shared(), &FeatureAvailability::changed, this,
            &AdventCalendarStore::changed);
    // Recipes may have to be exchanged differently now. apply() begins again from the stored
    // collection, not from the recipes already exchanged.
    connect(&MealsService::shared(), &MealsService::changed, this, [this] {
        if (m_eventCollection || m_standInCollection)
            apply();
    });
    // The current day follows from the clock, so listeners must ask again even when nothing is
    // fetched.
    connect(&Clock::shared(), &Clock::dayChanged, this, [this] {
        Q_EMIT changed();
        refreshInSeason();
    });
}

// --- The calendar

std::optional<int> AdventCalendarStore::currentDay() const
{
    // A simulated end wins over a simulated day.
    if (!m_calendar || adventCalendarSimulatedOver())
        return std::nullopt;
    if (const auto simulated = adventCalendarSimulatedDay()) {
        // A simulated day 30 in a calendar of 24 becomes 24; 0 or less means no current day.
        const int day = std::min(*simulated, m_calendar->numberOfDays());
        return day < 1 ? std::nullopt : std::optional(day);
    }
    return m_calendar->day(Clock::today());
}

bool AdventCalendarStore::isAvailable() const
{
    if (!AdventCalendarAvailability::shared().isAvailable() || !currentDay())
        return false;
    // A simulated day makes the calendar available in any month, but the feature itself must be
    // available and a calendar loaded in either case.
    return adventCalendarSimulatedDay() ||
           (isDecember() && m_calendar->collection.isFeatured(Clock::today()));
}

AdventDayState AdventCalendarStore::state(int day) const
{
    return m_calendar ? m_calendar->state(day, currentDay(), m_unlockedDays) : AdventDayState::upcoming;
}

QList<PublicAPIRecipeSummary> AdventCalendarStore::unlockedRecipes() const
{
    QList<PublicAPIRecipeSummary> recipes;
    // The set is sorted, so the recipes come in the order of their days. Days for which the
    // calendar has no recipe are left out.
    for (const int day : m_unlockedDays) {
        if (const auto *recipe = m_calendar ? m_calendar->recipe(day) : nullptr)
            recipes.append(*recipe);
    }
    return recipes;
}

bool AdventCalendarStore::isRecipeUnlocked(int id) const
{
    const auto day = m_calendar ? m_calendar->dayOfRecipe(id) : std::nullopt;
    return day && m_unlockedDays.contains(*day);
}

void AdventCalendarStore::refreshInSeason()
{
    if (isDecember() || adventCalendarSimulatedDay())
        refresh();
}

void AdventCalendarStore::refresh()
{
    auto &service = RecipeCollectionsService::shared();
    const PublicAPIRecipeFilters filters = UserManager::shared().recipeFilters();
    // Only fills the gap until the network answers; a calendar already there is not replaced from
    // the cache.
    if (!m_calendar) {
        m_eventCollection = service.cachedCollection(eventName, filters.market);
        const auto others =
            m_eventCollection || isProduction() ? std::nullopt : service.cachedCollections(filters);
        if (others)
            loadStandInCollection(others->collections);
        else
            apply();
    }
    // Without an earlier fetch the age is set to the limit, so fetching goes ahead. A negative
    // age, after the clock was set back, counts as stale too.
    const qint64 age = m_fetchedAt ? m_fetchedAt->secsTo(Clock::now()) : freshFor;
    if ((age >= 0 && age < freshFor) || m_fetch.isRunning())
        return;
    m_fetch = service.fetchCollection(eventName, filters.market)
                  .then(this, [this](const NetworkResult<std::optional<PublicAPICollection>> &event) {
                      // An answer without a collection is still a success and goes to follow().
                      // After a failure m_fetchedAt stays as it was, so a later refresh() can try
                      // again.
                      if (event)
                          follow(*event);
                      else
                          m_logger.log(
                              TovuLog::error(QStringLiteral("Advent calendar: collection failed to load: ") +
                                                 event.error().message,
                                             TovuLog::Access::Private));
                  });
}

void AdventCalendarStore::follow(std::optional<PublicAPICollection> event)
{
    m_eventCollection = std::move(event);
    if (m_eventCollection || isProduction()) {
        m_fetchedAt = Clock::now();
        return apply();
    }
    RecipeCollectionsService::shared()
        .fetchCollections(UserManager::shared().recipeFilters())
        .then(this, [this](const NetworkResult<RecipeCollectionsSnapshot> &others) {
            // Leaves m_fetchedAt alone, so the next refresh() isn't held back for the time a good
            // answer stays fresh.
            if (!others)
                return;
            m_fetchedAt = Clock::now();
            loadStandInCollection(others->collections);
        });
}

void AdventCalendarStore::reload()
{
    m_eventCollection.reset();
    m_standInCollection.reset();
    m_fetchedAt.reset();
    // With both collections gone this clears the calendar, which makes refresh() look into the
    // cache again.
    apply();
    refresh();
}

void AdventCalendarStore::loadStandInCollection(const QList<PublicAPICollection> &collections)
{
    if (isProduction())
        return;
    const QString chosen = adventCalendarStandInCollection().value_or(QString());
    // The wanted collection can be given by its id or by any of its names, in upper or lower case.
    const QString wanted = (chosen.isEmpty() ? QStringLiteral("Power Bowl") : chosen).toLower();
    m_standInCollection.reset();
    for (const PublicAPICollection &one : collections) {
        const bool isWanted =
            QString::number(one.id) == wanted ||
            std::any_of(one.names.begin(), one.names.end(),
                        [&](const RMLocalizedString &name) { return name.name.toLower() == wanted; });
        if (isWanted) {
            m_standInCollection = one;
            break;
        }
    }
    apply();
}

void AdventCalendarStore::apply()
{
    const auto idOf = [](const auto &calendar) {
        return calendar ? std::optional(calendar->collection.id) : std::nullopt;
    };
    // Kept before the calendar is replaced, to tell below whether it is another one.
    const std::optional<int> before = idOf(m_calendar);
    const auto &source = m_eventCollection ? m_eventCollection : m_standInCollection;
    m_calendar = source ? AdventCalendar::from(*source) : std::nullopt;
    if (source && !m_calendar && !isProduction()) {
        // A collection without a season begins when a tester first sees it, or so that today is the simulated
        // day.
        m_calendar = AdventCalendar{*source, Clock::today()};
        // key() reads the id from m_calendar, so this has to follow the assignment above.
        const QString firstDay = key("standInFirstDay");
        // Simulating day 5 on the 10th puts the first day on the 6th, and from the 6th to the 10th
        // is day 5.
        if (const auto day = adventCalendarSimulatedDay())
            m_calendar->firstDay = Clock::today().addDays(1 - *day);
        else if (const QDate kept = Settings::shared().value(firstDay).toDate(); kept.isValid())
            m_calendar->firstDay = kept;
        else
            Settings::shared().set(firstDay, Clock::today().toString(Qt::ISODate));
    }
    // Works on the calendar's own copy of the recipes and leaves the source collection as it came.
    // If the exchange fails, there is no calendar.
    if (m_calendar && !exchangeUnsuitable(m_calendar->collection.recipes))
        m_calendar.reset();
    // Unlocked days belong to one calendar. With the same id, those in memory are current, as each
    // change to them is written at once.
    if (idOf(m_calendar) != before)
        m_unlockedDays = readDays(Settings::shared().value(key("unlockedDays")));
    if (isAvailable())
        AdventCalendarAvailability::shared().trackExposure();
    Q_EMIT changed();
}

// --- Unlocked days

QString AdventCalendarStore::key(const char *name) const
{
    // A made-up person has presents of their own.
    const QString owner = MockMode::isActive() ? MockMode::activeProfileID + u'.' : QString();
    // Collection 7 keeps its days under "adventCalendar.7.unlockedDays"; with an active mock
    // profile, the profile's id and a dot come before the 7. Without a calendar the id is 0.
    return QStringLiteral("adventCalendar.%1%2.%3")
        .arg(owner, QString::number(m_calendar ? m_calendar->collection.id : 0), QLatin1String(name));
}

// Writes days 1, 2 and 5 as "[1,2,5]", the form that readDays() takes.
void AdventCalendarStore::keepUnlockedDays()
{
    QJsonArray days;
    for (const int day : m_unlockedDays)
        days.append(day);
    Settings::shared().set(key("unlockedDays"),
                           QString::fromUtf8(QJsonDocument(days).toJson(QJsonDocument::Compact)));
}

void AdventCalendarStore::foodLogged(const QDateTime &moment)
{
    // Food logged for another date unlocks nothing. isAvailable() also ensures that there are a
    // calendar and a current day, both of which are used below without a further check.
    if (LocalTime::of(moment).date() != Clock::today() || !isAvailable())
        return;
    const int day = *currentDay();
    const auto *recipe = m_calendar->recipe(day);
    // Only the first food of the day brings a gift.
    if (m_unlockedDays.contains(day) || !recipe)
        return;
    // Inserted before tracking, so the number reported includes today.
    m_unlockedDays.insert(day);
    keepUnlockedDays();
    track(Event::AdventCalendarDayUnlocked{
        .day = day, .recipeId = recipe->id, .unlockedDays = int(m_unlockedDays.size())});
    // The gift isn't shown right here, since a sheet may still be open; lookForRoom() waits for a
    // free moment.
    m_pendingDailyGift = day;
    m_looks = 0;
    m_giftTimer.start();
    Q_EMIT changed();
}

// Unlocks without food, and brings no gift and no tracking, unlike foodLogged().
void AdventCalendarStore::unlockToday()
{
    const auto day = currentDay();
    if (!day)
        return;
    m_unlockedDays.insert(*day);
    keepUnlockedDays();
    Q_EMIT changed();
}

void AdventCalendarStore::resetProgress()
{
    for (const char *name : {"welcomeSeen", "unlockedDays", "standInFirstDay"})
        Settings::shared().remove(key(name));
    m_unlockedDays.clear();
    Q_EMIT changed();
}

// --- What is on screen

void AdventCalendarStore::setStep(const std::optional<Step> &step)
{
    // Listeners hear of real changes only. show() tracks a view all the same.
    if (m_step == step)
        return;
    m_step = step;
    Q_EMIT stepChanged();
}

void AdventCalendarStore::show(const Step &step)
{
    setStep(step);
    track(Event::AdventCalendarStepViewed{.step = rawText(step.kind)});
}

void AdventCalendarStore::open(Event::AdventCalendarSource from)
{
    if (!m_calendar)
        return;
    track(Event::AdventCalendarOpened{.source = from, .day = currentDay().value_or(0)});
    m_openedFrom = from;
    // The welcome returns at each opening until advance() has led past it; closing it doesn't mark
    // it as seen.
    show({Settings::shared().value(key("welcomeSeen")).toBool() ? Step::calendar : Step::welcome});
}

void AdventCalendarStore::advance()
{
    if (!m_step)
        return;
    // Only the welcome has a step after it; from the calendar or a gift, advancing closes.
    if (m_step->kind != Step::welcome)
        return setStep({});
    Settings::shared().set(key("welcomeSeen"), true);
    show({Step::calendar});
}

void AdventCalendarStore::finish()
{
    m_openedFrom.reset();
    if (!m_pendingDailyGift)
        return;
    // A gift that found no room while the calendar was open gets the full number of looks again.
    m_looks = 0;
    m_giftTimer.start();
}

void AdventCalendarStore::presentPendingDailyGift()
{
    // Shows the gift without waiting for the timer, but only over the calendar itself, not over
    // the welcome or another gift.
    if (!m_pendingDailyGift || m_step != Step{Step::calendar})
        return;
    m_giftTimer.stop();
    // The exchange empties the pending gift as it is read, so it can't be shown twice.
    show({Step::dailyGift, *std::exchange(m_pendingDailyGift, {})});
}

void AdventCalendarStore::lookForRoom()
{
    if (m_pendingDailyGift && !m_step && !isAnythingOpen()) {
        m_giftTimer.stop();
        show({Step::dailyGift, *std::exchange(m_pendingDailyGift, {})});
    } else if (++m_looks == mostLooks) {
        // Only the looking ends. The gift stays pending, and finish() or presentPendingDailyGift()
        // can still bring it up.
        m_giftTimer.stop();
    }
}

void AdventCalendarStore::recordRecipeOpened(int id, AdventRecipeSource from) const
{
    // A recipe that isn't in the calendar is recorded with day 0.
    const auto day = m_calendar ? m_calendar->dayOfRecipe(id) : std::nullopt;
    track(Event::AdventCalendarRecipeOpened{.source = rawText(from), .day = day.value_or(0), .recipeId = id});
}

// The future gives an empty text both for a recipe without descriptions and after a failure, which
// is logged; callers can't tell the two apart.
QFuture<QString> AdventCalendarStore::description(int recipeId)
{
    return RecipeCollectionsService::shared().fetchRecipe(recipeId).then(
        this, [this, recipeId](const NetworkResult<PublicAPIRecipe> &recipe) {
            if (recipe)
                return RMLocalizedString::preferredName(
                    recipe->descriptions.value_or(QList<RMLocalizedString>()));
            m_logger.log(TovuLog::error(QStringLiteral("Advent calendar: recipe %1 failed to load: %2")
                                            .arg(QString::number(recipeId), recipe.error().message),
                                        TovuLog::Access::Private));
            return QString();
        });
}
