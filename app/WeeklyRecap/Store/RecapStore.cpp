/*
 * Holds the state of one recap and moves it from opening through its pages to its end. The record
 * in m_run is what is stored, and the rest of the run lives only in memory; context() and
 * choices() are computed from both at each call, so a change needs a signal but no refresh. Page
 * turns end in moveTo, which notes the page and starts the timer that saves. Leaving takes two
 * steps: close() saves and hides, and hasLeft() follows when the pages are gone from the screen.
 */
#include "RecapStore.h"

#include "WeeklyRecap/Meals/MealsScene.h"

#include <algorithm>

using namespace WeeklyRecap;

namespace {

// A set has no fixed order; sorted, the same picks give the same list.
QList<int> sorted(const QSet<int> &places)
{
    QList<int> list = places.values();
    std::sort(list.begin(), list.end());
    return list;
}

} // namespace

RecapStore::RecapStore(const Input &input, Region region, Keeping keeping, QObject *parent)
    : QObject(parent), m_input(input), m_region(region), m_keeping(keeping)
{
    // A session may end without a word to its programs.
    m_rest.setSingleShot(true);
    // Each page turn starts the wait again, so quick paging saves once, 700 milliseconds after the
    // last turn.
    m_rest.setInterval(700);
    connect(&m_rest, &QTimer::timeout, this, [this] {
        if (m_isChanged)
            saveProgress();
    });
    restoreProgress();
}

RecapStore::~RecapStore() = default;

void RecapStore::update(const Input &input, int weekLoggedDays)
{
    // Must come before the input is replaced and the run cleared: it saves under the old week, and
    // restoreProgress reads the record back. Picks, weight draft and played pages are not in the
    // record and start anew.
    if (m_isChanged)
        saveProgress();
    m_input = input;
    m_run = {};
    restoreProgress();
    // Only once all of it is as it should be: home would show another card in between.
    Q_EMIT contextChanged();
    Q_EMIT choicesChanged();
    Q_EMIT focusChanged();
    setWeekLoggedDays(weekLoggedDays);
}

void RecapStore::setWeekLoggedDays(int days)
{
    if (days == m_weekLoggedDays)
        return;
    m_weekLoggedDays = days;
    Q_EMIT weekLoggedDaysChanged();
}

void RecapStore::setOptions(const Options &options)
{
    m_options = options;
    Q_EMIT contextChanged();
}

RecapContext RecapStore::context() const
{
    // Records of earlier versions don't know the day; it came soon after the week.
    const QDate weekEnd = m_input.weekStart.addDays(7);
    // For a week from October 5, weekEnd is the 12th, and a weight logged on the 14th gives a
    // weighedAfter of 2. Without a day it is 0.
    return {.input = m_input,
            .region = m_region,
            .starter = m_options.starter,
            .nav = m_nav,
            .answer = m_run.record.answer,
            .weightLogged = m_run.record.weightLogged,
            .weighedAfter = int(weekEnd.daysTo(m_run.record.weightLoggedOn.value_or(weekEnd))),
            .showWeightInRecap = m_options.showsWeight};
}

RecapChoices RecapStore::choices() const
{
    const ArchiveRecord &record = m_run.record;
    // Filled by position, so the order must match the fields of RecapChoices.
    return {record.answer.has_value(),
            record.answer == IntakeAnswer::everything,
            m_run.asksAboutWeight,
            m_run.weightDraft > 0,
            selectedFocus(),
            selectedRecos(),
            record.added,
            m_run.isReplay};
}

QList<int> RecapStore::selectedFocus() const
{
    return sorted(m_run.selected);
}

QList<int> RecapStore::selectedRecos() const
{
    return sorted(m_run.selectedKovi);
}

bool RecapStore::hasRecap() const
{
    return context().computation().type != RecapType::none;
}

bool RecapStore::hasRecapToOpen() const
{
    return !isCompleted() && hasRecap();
}

QString RecapStore::nextReleaseDay() const
{
    return context().dayName(0);
}

bool RecapStore::isStarter() const
{
    return context().computation().type == RecapType::starter;
}

ScreenKind RecapStore::currentScreen() const
{
    // value() gives a default page for an index outside the list, where at() would not be allowed.
    const RecapPage page = m_pages.rows().value(index());
    return fromRawText<ScreenKind>(page.id).value_or(ScreenKind::intro);
}

void RecapStore::setStory(bool story)
{
    if (story == isStory())
        return;
    m_nav = story ? RecapNav::story : RecapNav::swipe;
    m_run = {};
    Q_EMIT contextChanged();
    Q_EMIT choicesChanged();
}

QList<RecapPage> RecapStore::pageList(bool replay) const
{
    const RecapContext recap = context();
    // This page stands in for all the others, but only for a full recap that isn't a replay, and
    // until resolveOffline was called.
    if (m_options.isOffline && !m_isOfflineResolved && !replay && recap.computation().type == RecapType::full)
        return {RecapPage(ScreenKind::offline)};
    QList<RecapPage> pages;
    for (ScreenKind kind : recap.screens(replay))
        pages.append(RecapPage(kind));
    return pages;
}

void RecapStore::resolveOffline()
{
    // Set first, or pageList would return the offline page again.
    m_isOfflineResolved = true;
    m_pages.setRows(pageList(false));
    moveTo(0);
}

// The page named by the caller wins, then the start for a replay or an untouched recap, then the
// stored page, and last the stored index. Without pages it returns before anything changes, so
// isShown() tells the caller whether it opened.
void RecapStore::openRecap(bool replay, const QString &page)
{
    const QList<RecapPage> pages = pageList(replay);
    if (pages.isEmpty())
        return;
    m_run.isReplay = replay;
    m_pages.setRows(pages);

    ArchiveRecord &record = m_run.record;
    // Other records may have brought other pages since then.
    const qsizetype lastPage = record.page ? pages.indexOf(RecapPage(*record.page)) : -1;
    // The name counts for more than the number: a page stored at 4 that now lies at 5 is opened at
    // 5.
    if (lastPage >= 0)
        record.index = int(lastPage);
    const bool fromStart = replay || record.status == RecapStatus::ready;
    // A recap that goes on keeps its scene and its played pages.
    if (fromStart || !m_meals) {
        m_run.played.clear();
        m_meals = std::make_shared<MealsScene>();
    }
    if (fromStart || record.index < 0 || record.index >= pages.size())
        record.index = 0;
    const auto wanted = std::ranges::find(pages, page, &RecapPage::id);
    if (wanted != pages.end())
        record.index = int(wanted - pages.begin());
    if (!replay && record.status == RecapStatus::ready) {
        record.status = RecapStatus::inProgress;
        changed();
    }
    m_isShown = m_isOnScreen = true;
    Q_EMIT isShownChanged();
    Q_EMIT contextChanged();
    Q_EMIT choicesChanged();
    moveTo(record.index);
}

void RecapStore::close()
{
    if (!m_isShown)
        return;
    // Saved before the signal, while a failure here doesn't keep the recap open.
    saveProgress();
    m_isShown = false;
    Q_EMIT isShownChanged();
}

void RecapStore::hasLeft()
{
    // Cleared before closed is sent: HomeRecapModel loads on that signal and returns at once while
    // the store is on screen.
    m_isOnScreen = false;
    if (m_run.isReplay) { // which changed nothing
        // Paging through a replay moved the index in memory; the stored record takes its place
        // again.
        m_run = {};
        restoreProgress();
    }
    Q_EMIT closed();
}

void RecapStore::restoreProgress()
{
    m_isChanged = false;
    if (!keeps())
        return;
    // Without a stored record the run stays as it is, so callers clear it beforehand.
    if (const auto record = ArchiveRecord::load(m_input.weekStart))
        m_run.record = *record;
}

// True also when there is nothing to keep, as in a replay. After a failure m_isChanged stays set,
// so the timer or the next update tries again.
bool RecapStore::saveProgress()
{
    if (m_run.isReplay || !keeps())
        return true;
    if (!m_run.record.save(m_input.weekStart))
        return false;
    m_isChanged = false;
    return true;
}

void RecapStore::moveTo(int index)
{
    // The index comes first, because currentScreen() reads it. The range is up to the callers.
    m_run.record.index = index;
    m_run.record.page = currentScreen();
    changed();
    m_rest.start();
    // Reaching the summary completes the recap, even if the user does nothing there; this is saved
    // without waiting for the timer.
    if (currentScreen() == ScreenKind::summary && !m_run.isReplay && !isCompleted()) {
        m_run.record.status = RecapStatus::completed;
        saveProgress();
        Q_EMIT contextChanged();
    }
    Q_EMIT indexChanged();
}

void RecapStore::next()
{
    // Before the step, while the current page is still the one with the question.
    settleIntake();
    goBy(1);
}

void RecapStore::goBy(int step)
{
    const QList<RecapPage> pages = m_pages.rows();
    int target = index() + step;
    // The trend page is passed over when the weigh-in was skipped and fewer than two weights are
    // known. With it at 4, a step from 3 leads to 5, and a step back from 5 to 3. If no page is
    // left in that direction, the user stays.
    const auto isIdle = [&](int page) {
        return pages.at(page) == RecapPage(ScreenKind::weightTrend) && m_run.record.weightSkipped &&
               m_input.weight.history.size() < 2;
    };
    while (target >= 0 && target < pages.size() && isIdle(target))
        target += step;
    if (target >= 0 && target < pages.size())
        moveTo(target);
}

void RecapStore::goTo(int target)
{
    if (target < 0 || target >= m_pages.count() || target == index())
        return;
    // Going back leaves the question open.
    if (target > index())
        settleIntake();
    moveTo(target);
}

// Going on without an answer is one, too.
void RecapStore::settleIntake()
{
    // An answer already given is never overwritten.
    if (currentScreen() != ScreenKind::calories || m_run.record.answer || !context().asksAboutIntake())
        return;
    m_run.record.answer = IntakeAnswer::noAnswer;
    Q_EMIT contextChanged();
    Q_EMIT choicesChanged();
}

void RecapStore::finish()
{
    if (!m_run.isReplay) {
        m_run.record.status = RecapStatus::completed;
        changed();
    }
    // close() does the saving, so the status has to be set before it.
    close();
}
