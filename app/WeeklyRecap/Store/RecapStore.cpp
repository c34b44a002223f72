#include "RecapStore.h"

#include "FocusReminders.h"

#include "TovuKoviKit/Health/HealthKitWriter.h"
#include "WeeklyRecap/Meals/MealsScene.h"
#include "WeeklyRecap/Sound/Feel.h"

#include <algorithm>
#include <cmath>

using namespace WeeklyRecap;

namespace {

constexpr double leastWeight = 30; // kilograms, as wherever a weight is edited
constexpr double mostWeight = 300;
constexpr int farInTenths = 30; // from the last weight: the user is asked whether it is right

QList<int> sorted(const QSet<int> &places)
{
    QList<int> list = places.values();
    std::sort(list.begin(), list.end());
    return list;
}

void confirm()
{
    Feel::answer({Sound::success});
}

} // namespace

RecapStore::RecapStore(const Input &input, Region region, Keeping keeping, QObject *parent)
    : QObject(parent), m_input(input), m_region(region), m_keeping(keeping)
{
    restoreProgress();
}

RecapStore::~RecapStore() = default;

void RecapStore::update(const Input &input, int weekLoggedDays)
{
    if (m_isChanged)
        saveProgress();
    m_input = input;
    m_run = {};
    restoreProgress();
    // Only once all of it is as it should be: home would show another card in between.
    Q_EMIT contextChanged();
    Q_EMIT choicesChanged();
    Q_EMIT focusChanged();
    if (weekLoggedDays != m_weekLoggedDays) {
        m_weekLoggedDays = weekLoggedDays;
        Q_EMIT weekLoggedDaysChanged();
    }
}

RecapContext RecapStore::context() const
{
    return {.input = m_input,
            .region = m_region,
            .nav = m_nav,
            .answer = m_run.record.answer,
            .weightLogged = m_run.record.weightLogged};
}

RecapChoices RecapStore::choices() const
{
    const ArchiveRecord &record = m_run.record;
    return {record.answer.has_value(),
            record.answer == IntakeAnswer::everything,
            m_run.asksAboutWeight,
            m_run.weightDraft > 0,
            sorted(m_run.selected),
            sorted(m_run.selectedKovi),
            record.added,
            m_run.isReplay};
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

void RecapStore::openRecap(bool replay)
{
    QList<RecapPage> pages;
    for (ScreenKind kind : context().screens(replay))
        pages.append(RecapPage(kind));
    if (pages.isEmpty())
        return;
    m_run.isReplay = replay;
    m_pages.setRows(pages);

    ArchiveRecord &record = m_run.record;
    const bool fromStart = replay || record.status == RecapStatus::ready;
    if (fromStart || !m_meals) {
        m_run.played.clear();
        m_meals = std::make_shared<MealsScene>();
    }
    if (fromStart || record.index < 0 || record.index >= pages.size())
        record.index = 0;
    if (!replay && record.status == RecapStatus::ready) {
        record.status = RecapStatus::inProgress;
        changed();
    }
    m_isShown = true;
    Q_EMIT isShownChanged();
    Q_EMIT contextChanged();
    Q_EMIT choicesChanged();
    moveTo(record.index);
}

void RecapStore::close()
{
    if (!m_isShown)
        return;
    saveProgress();
    m_isShown = false;
    Q_EMIT isShownChanged();
}

void RecapStore::hasLeft()
{
    if (m_run.isReplay) { // which changed nothing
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
    if (const auto record = ArchiveRecord::load(m_input.weekStart))
        m_run.record = *record;
}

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
    m_run.record.index = index;
    changed();
    if (currentScreen() == ScreenKind::summary && !m_run.isReplay && !isCompleted()) {
        m_run.record.status = RecapStatus::completed;
        saveProgress();
        Q_EMIT contextChanged();
    }
    Q_EMIT indexChanged();
}

void RecapStore::next()
{
    settleIntake();
    goBy(1);
}

void RecapStore::goBy(int step)
{
    const QList<RecapPage> pages = m_pages.rows();
    int target = index() + step;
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
    if (target > index())
        settleIntake();
    moveTo(target);
}

// Going on without an answer is one, too.
void RecapStore::settleIntake()
{
    if (currentScreen() != ScreenKind::calories || m_run.record.answer || !context().computation().low)
        return;
    m_run.record.answer = IntakeAnswer::noAnswer;
    Q_EMIT contextChanged();
    Q_EMIT choicesChanged();
}

void RecapStore::answerIntake(bool everything)
{
    const RecapContext before = context();
    m_run.record.answer = everything ? IntakeAnswer::everything : IntakeAnswer::missing;
    changed();
    dropForeignPicks(before);
    Feel::answer({Sound::pop, 5});
    Q_EMIT contextChanged();
    Q_EMIT choicesChanged();
}

// A pick is a place in a list: it would mean something else in another one.
void RecapStore::dropForeignPicks(const RecapContext &before)
{
    const RecapContext now = context();
    if (now.nextFocus() != before.nextFocus())
        m_run.selected.clear();
    const auto items = [](const RecapContext &recap) {
        QList<FocusItem> list;
        for (const KoviReco &reco : recap.koviRecos())
            list.append(reco.item);
        return list;
    };
    if (items(now) != items(before))
        m_run.selectedKovi.clear();
}

void RecapStore::draftWeight(double kilograms)
{
    m_run.weightDraft = kilograms;
    m_run.asksAboutWeight = false;
    Q_EMIT choicesChanged();
}

void RecapStore::editWeight()
{
    m_run.asksAboutWeight = false;
    Q_EMIT choicesChanged();
}

bool RecapStore::submitWeight()
{
    const RecapContext recap = context();
    const bool inKilograms = recap.weightUnit == MeasurementPreferences::WeightUnit::Kilograms;
    // What was chosen in pounds would come back as something else.
    const double weight = inKilograms ? std::round(m_run.weightDraft * 10) / 10 : m_run.weightDraft;
    if (weight < leastWeight || weight > mostWeight)
        return true;
    const std::optional<double> last = recap.lastWeight();
    const auto tenths = [](double kilograms) { return std::lround(kilograms * 10); };
    if (last && std::abs(tenths(weight) - tenths(*last)) >= farInTenths && !m_run.asksAboutWeight) {
        m_run.asksAboutWeight = true;
        Q_EMIT choicesChanged();
        return true;
    }
    m_run.asksAboutWeight = false;
    return recordWeight(weight);
}

bool RecapStore::recordWeight(double kilograms)
{
    if (keeps() && !HealthKitWriter::shared().saveWeight(kilograms))
        return false;
    const RecapContext before = context();
    m_run.record.weightLogged = kilograms;
    m_run.record.weightSkipped = false;
    changed();
    dropForeignPicks(before);
    saveProgress();
    confirm();
    insertWeightTrend();
    Q_EMIT contextChanged();
    Q_EMIT choicesChanged();
    Q_EMIT told(qtTrId("recap.weightLog.logged").arg(weightText(kilograms, before.weightUnit)));
    goBy(1);
    return true;
}

// The page is there once there is something to compare.
void RecapStore::insertWeightTrend()
{
    const RecapPage trend(ScreenKind::weightTrend);
    QList<RecapPage> pages = m_pages.rows();
    const qsizetype weighIn = pages.indexOf(RecapPage(ScreenKind::weightLog));
    if (isStory() || pages.contains(trend) || weighIn < 0 ||
        !context().computation().show.value(ScreenKind::weightTrend).on)
        return;
    pages.insert(weighIn + 1, trend);
    m_pages.setRows(pages);
}

void RecapStore::skipWeighIn()
{
    m_run.record.weightLogged.reset();
    m_run.record.weightSkipped = true;
    Q_EMIT contextChanged();
    goBy(1);
}

void RecapStore::toggleFocus(int place)
{
    if (m_run.isReplay || m_run.record.added)
        return;
    if (m_run.selected.remove(place)) {
        Feel::shared().play({Sound::tick, 2});
    } else {
        m_run.selected.insert(place);
        Feel::shared().play({Sound::ding, int(m_run.selected.size()) + 4});
    }
    Feel::tap({Sound::click});
    Q_EMIT choicesChanged();
}

void RecapStore::toggleReco(int place)
{
    if (m_run.isReplay || m_run.record.added)
        return;
    if (m_run.selectedKovi.remove(place)) {
        Feel::shared().play({Sound::tick, 2});
    } else {
        m_run.selectedKovi.insert(place);
        Feel::shared().play({Sound::ding, int(m_run.selectedKovi.size()) + 6});
    }
    Feel::tap({Sound::click});
    Q_EMIT choicesChanged();
}

bool RecapStore::addToWeek()
{
    const RecapContext recap = context();
    const QList<FocusItem> offered =
        recap.computation().type == RecapType::starter ? recap.starterTips() : recap.nextFocus();
    const QList<KoviReco> recos = recap.koviRecos();
    QList<FocusItem> items;
    bool hasPlan = false;
    for (int place : sorted(m_run.selected)) {
        if (place < offered.size())
            items.append(offered.at(place));
    }
    for (int place : sorted(m_run.selectedKovi)) {
        if (place < recos.size()) {
            items.append(recos.at(place).item);
            hasPlan = hasPlan || recos.at(place).kind == AIKind::plan;
        }
    }

    const Run before = m_run;
    m_run.record.focus = items;
    m_run.record.focusDone.clear();
    m_run.record.added = true;
    m_run.record.status = RecapStatus::completed;
    changed();
    if (!saveProgress()) {
        m_run = before;
        return false;
    }
    if (keeps())
        FocusReminders::removeAll();
    confirm();
    Q_EMIT focusChanged();
    Q_EMIT choicesChanged();
    close();
    if (hasPlan)
        Q_EMIT told(qtTrId("recap.summary.planAdded"));
    return true;
}

void RecapStore::finish()
{
    if (!m_run.isReplay) {
        m_run.record.status = RecapStatus::completed;
        changed();
    }
    close();
}

QList<FocusRow> RecapStore::focus() const
{
    QList<FocusRow> rows;
    if (!m_run.record.added)
        return rows;
    for (const FocusItem &item : m_run.record.focus) {
        const int place = int(rows.size());
        rows.append({item.title, m_run.record.focusDone.contains(place), keeps() && FocusReminders::isSet(place)});
    }
    return rows;
}

void RecapStore::toggleDone(int place)
{
    QSet<int> &done = m_run.record.focusDone;
    if (!done.remove(place)) {
        done.insert(place);
        if (keeps())
            FocusReminders::remove(place);
        Feel::shared().play({Sound::ding, int(done.size()) + 5});
        Feel::tap({Sound::success});
    }
    changed();
    saveProgress();
    Q_EMIT focusChanged();
}

void RecapStore::toggleReminder(int place)
{
    if (!keeps() || place >= m_run.record.focus.size())
        return;
    if (FocusReminders::isSet(place)) {
        FocusReminders::remove(place);
        Q_EMIT focusChanged();
        Q_EMIT told(qtTrId("recap.focusCard.reminderOff"));
        return;
    }
    const QPointer<RecapStore> self = this;
    FocusReminders::set(place, m_run.record.focus.at(place).title, [self](bool isSet) {
        if (!self)
            return;
        Q_EMIT self->focusChanged();
        Q_EMIT self->told(isSet ? qtTrId("recap.focusCard.reminderOn")
                                : qtTrId("recap.focusCard.reminderRefused"));
    });
}
