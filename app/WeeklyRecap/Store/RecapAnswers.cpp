/*
 * Turns the user's answers, picks and weigh-in into changes of m_run.record. Where an answer can
 * change what the pages offer, the context is taken before and compared afterwards, so that picks
 * from a list that is now different are dropped. Signals follow once the record is complete, and
 * moving on to another page comes after them. Weigh-in and addToWeek save at once, while the
 * intake answer is only marked as changed and goes out with the next save.
 */
#include "FocusReminders.h"
#include "RecapStore.h"

#include "TovuKoviKit/Health/HealthKitWriter.h"
#include "WeeklyRecap/Sound/Feel.h"
#include "system/Time/Clock.h"

#include <algorithm>
#include <cmath>

using namespace WeeklyRecap;

// What the user decides on the pages: about low intake, the weight, and what to take into the week.
namespace {

constexpr double leastWeight = 30; // kilograms, as wherever a weight is edited
constexpr double mostWeight = 300;
constexpr int farInTenths = 30; // from the last weight: the user is asked whether it is right

} // namespace

void RecapStore::answerIntake(bool everything)
{
    // Taken before the answer is stored, because context() is built from the record.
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
    // Both kinds of picks are judged apart: those whose list stayed the same survive.
    if (now.words().focus != before.words().focus)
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
    // A new value withdraws the question, so another weight far from the last one is asked about
    // again.
    m_run.asksAboutWeight = false;
    Q_EMIT choicesChanged();
}

void RecapStore::editWeight()
{
    m_run.asksAboutWeight = false;
    Q_EMIT choicesChanged();
}

// The draft passes through the range check and, if it is far off, one question before it is
// recorded. True doesn't mean that it was logged: it also comes back for a weight out of range and
// while the question is open. Only a failed write gives false.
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
    // Whole tenths are compared, so that fractions can't tip the limit: from 70.0, 73.0 is 30 away
    // and asks, 72.9 is 29 and passes. On the second submit asksAboutWeight is already set, and
    // the weight goes through.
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
    // Comes first, so a failed write leaves the record and the input as they were.
    if (keeps() && !HealthKitWriter::shared().saveWeight(kilograms, Clock::now()))
        return false;
    const RecapContext before = context();
    m_run.record.weightLogged = kilograms;
    m_run.record.weightLoggedOn = Clock::today();
    m_input.weight.stored = kilograms;
    // The day must be in the record by now, since context() derives weighedAfter from it.
    m_input.weight.after = {context().weighedAfter, kilograms};
    m_run.record.weightSkipped = false;
    changed();
    dropForeignPicks(before);
    saveProgress();
    Feel::answer({Sound::success});
    // Before goBy, so that the step forward lands on the new page.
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
    // Behind the weigh-in, so an index at the weigh-in or before it still means the same page.
    pages.insert(weighIn + 1, trend);
    m_pages.setRows(pages);
}

void RecapStore::skipWeighIn()
{
    m_run.record.weightLogged.reset();
    // Set before goBy, which reads it to pass over the trend page.
    m_run.record.weightSkipped = true;
    Q_EMIT contextChanged();
    goBy(1);
}

void RecapStore::toggleFocus(int place)
{
    if (m_run.isReplay || m_run.record.added)
        return;
    // remove tells whether the place was picked, so one call both checks and clears it.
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
    const Words words = recap.words();
    const QList<FocusItem> &offered =
        recap.computation().type == RecapType::starter ? words.tips : words.focus;
    const QList<KoviReco> recos = recap.koviRecos();
    QList<FocusItem> items;
    bool hasPlan = false;
    // Focus picks come first, then recos, each in ascending order: focus 2 and 0 with reco 1
    // become places 0, 1 and 2 of the new list. Those new places are what focusDone and the
    // reminders refer to. Places beyond the end of a list are left out.
    for (int place : selectedFocus()) {
        if (place < offered.size())
            items.append(offered.at(place));
    }
    for (int place : selectedRecos()) {
        if (place < recos.size()) {
            items.append(recos.at(place).item);
            hasPlan = hasPlan || recos.at(place).kind == AIKind::plan;
        }
    }

    // The whole run is copied, so that a failed save can bring everything back, the picks
    // included.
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
    // Reminders go by place, and the places now belong to other items.
    if (keeps())
        FocusReminders::removeAll();
    Feel::answer({Sound::success});
    Q_EMIT focusChanged();
    Q_EMIT choicesChanged();
    close();
    if (hasPlan)
        Q_EMIT told(qtTrId("recap.summary.planAdded"));
    return true;
}
