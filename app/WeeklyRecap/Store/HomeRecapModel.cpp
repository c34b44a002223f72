#include "HomeRecapModel.h"

#include "FocusReminders.h"

#include "Analytics/FeatureAvailability.h"
#include "Managers/UserManager.h"
#include "Models/MockMode.h"
#include "WeeklyRecap/Live/LiveDataSource.h"
#include "WeeklyRecap/Week/Schedule.h"
#include "system/Application/AppLifecycle.h"
#include "system/Storage/Settings.h"
#include "system/Time/Clock.h"

#include <algorithm>
#include <functional>
#include <set>

using namespace WeeklyRecap;

namespace {

const QTime releaseTime(6, 0);
const QString featureSeenKey = QStringLiteral("weeklyRecap.featureSeen");

// Its pages may still be leaving the screen.
void retire(std::unique_ptr<RecapStore> &store)
{
    if (store)
        store.release()->deleteLater();
}

} // namespace

HomeRecapModel::HomeRecapModel(QObject *parent) : QObject(parent)
{
    if (!WeeklyRecapAvailability::exists()) // a page alone, without the application around it
        return;
    ArchiveRecord::owner = MockMode::owner();
    connect(&m_reloader, &TrendReloader::reload, this, &HomeRecapModel::load);
    connect(&Clock::shared(), &Clock::dayChanged, this, &HomeRecapModel::load);
    m_release.setSingleShot(true);
    connect(&m_release, &QTimer::timeout, this, [this] {
        if (Clock::now().time() < releaseTime)
            waitForRelease();
        else
            load();
    });
    connect(&WeeklyRecapAvailability::shared(), &FeatureAvailability::changed, this, [this] {
        Q_EMIT availableChanged();
        load();
    });
    connect(&UserManager::shared(), &UserManager::userChanged, this, [this] {
        load(); // the week begins with the day of joining
        Q_EMIT storeChanged();
    });
    // The window may be closed in the middle of a recap.
    connect(&AppLifecycle::shared(), &AppLifecycle::didEnterBackground, this, [this] {
        if (m_store && m_store->isShown())
            m_store->saveProgress();
    });
    load();
}

bool HomeRecapModel::isAvailable() const
{
    return WeeklyRecapAvailability::exists() && WeeklyRecapAvailability::shared().isAvailable();
}

void HomeRecapModel::load()
{
    // A recap on screen is told to its end; once it has left, this is called again.
    if (!isAvailable() || (m_store && m_store->isOnScreen()))
        return;
    const Schedule schedule;
    const QDate weekStart = schedule.recapWeekStart();
    const int days = loggedDays(schedule.currentWeekStart(), schedule.now.date());
    waitForRelease();

    if (m_store && m_store->input().weekStart == weekStart) {
        m_store->update(liveInput(weekStart), days);
        loadEarlier(); // what was logged long ago may have changed, too
        return;
    }
    const bool isNew = m_store != nullptr;
    auto store =
        std::make_unique<RecapStore>(liveInput(weekStart), schedule.region, RecapStore::Keeping::everything);
    store->update(store->input(), days);
    connect(store.get(), &RecapStore::closed, this, &HomeRecapModel::load);
    std::swap(m_store, store);
    if (m_store->focus().isEmpty())
        FocusReminders::removeAll(); // of last week's
    WeeklyRecapAvailability::shared().trackExposure();
    Q_EMIT storeChanged();
    retire(store);
    loadEarlier();
    if (isNew && m_store->hasRecapToOpen())
        Q_EMIT released();
}

// At six in the morning, if that is still to come today; midnight has its own signal.
void HomeRecapModel::waitForRelease()
{
    const QDateTime now = Clock::now();
    constexpr qint64 longest = 600'000; // timers stand still while the computer sleeps
    if (now.time() < releaseTime)
        m_release.start(int(std::min<qint64>(now.time().msecsTo(releaseTime) + 1, longest)));
    else
        m_release.stop();
}

bool HomeRecapModel::isFeatureNew() const
{
    // Who has yet to answer the questionnaire sees nothing else.
    return m_store && m_store->hasRecapToOpen() && !MockMode::isActive() &&
           UserManager::shared().user().registrationDate &&
           !Settings::shared().value(featureSeenKey).toBool();
}

void HomeRecapModel::markFeatureSeen()
{
    Settings::shared().set(featureSeenKey, true);
    Q_EMIT storeChanged();
}

RecapStore *HomeRecapModel::openEarlier(const QDate &weekStart)
{
    retire(m_earlier);
    m_earlier = std::make_unique<RecapStore>(liveInput(weekStart), Schedule().region,
                                             RecapStore::Keeping::everything);
    // What a function returns without a parent is QML's to delete, unless it is told whose it is.
    QQmlEngine::setObjectOwnership(m_earlier.get(), QQmlEngine::CppOwnership);
    m_earlier->openRecap(true);
    if (m_earlier->isShown()) {
        ArchiveRecord record = ArchiveRecord::load(weekStart).value_or(ArchiveRecord());
        record.status = RecapStatus::completed;
        (void)record.save(weekStart); // else it stays marked as new
    }
    loadEarlier();
    return m_earlier.get();
}

RowsModel *HomeRecapModel::earlier()
{
    if (!std::exchange(m_listsEarlier, true))
        loadEarlier();
    return &m_earlierWeeks;
}

void HomeRecapModel::loadEarlier()
{
    if (m_listsEarlier)
        m_earlierWeeks.setRows(earlierWeeks());
}

QList<EarlierRecap> HomeRecapModel::earlierWeeks() const
{
    if (!m_store)
        return {};
    const QDate thisWeek = m_store->input().weekStart;
    const std::optional<QDateTime> registered = UserManager::shared().user().registrationDate;
    const QDate joined = registered ? registered->date() : QDate();
    std::set<QDate, std::greater<>> weeks;
    for (const QDate &day : loggedDaysBefore(thisWeek)) {
        if (!joined.isValid() || day >= joined)
            weeks.insert(thisWeek.addDays(-7 * ((day.daysTo(thisWeek) + 6) / 7)));
    }
    QList<EarlierRecap> list;
    for (const QDate &week : weeks) {
        const auto record = ArchiveRecord::load(week);
        const bool isViewed = record && record->status == RecapStatus::completed;
        const qint64 before = joined.isValid() ? week.daysTo(joined) : 0;
        const std::optional<int> joinedIndex = before > 0 ? std::optional(int(before)) : std::nullopt;
        list.append({week, WeekCalendar{Schedule().region, week, joinedIndex}.datedLabel(),
                     !isViewed && week == thisWeek.addDays(-7), isViewed});
    }
    return list;
}
