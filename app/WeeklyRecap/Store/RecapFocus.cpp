/*
 * Builds home's rows from the record and changes what is done or reminded of. A row's number is
 * its place, the shared key of the record's focus, focusDone and FocusReminders. Changes go to the
 * record or the notification center, and focusChanged then has the rows read anew.
 */
#include "FocusReminders.h"
#include "RecapStore.h"

#include "WeeklyRecap/Sound/Feel.h"

using namespace WeeklyRecap;

// What the user took into the week, as home shows it.

QList<FocusRow> RecapStore::focus() const
{
    QList<FocusRow> rows;
    if (!m_run.record.added)
        return rows;
    // For a week from October 5, the evening must come before October 19: on the 18th this holds
    // until 20:00.
    const bool canRemind = FocusReminders::nextEvening().date() < m_input.weekStart.addDays(14);
    for (const FocusItem &item : m_run.record.focus) {
        const int place = int(rows.size());
        rows.append({item.title, m_run.record.focusDone.contains(place),
                     keeps() && FocusReminders::isSet(place), canRemind});
    }
    return rows;
}

void RecapStore::toggleDone(int place)
{
    QSet<int> &done = m_run.record.focusDone;
    // Marking as done also takes the reminder away; unmarking doesn't bring it back.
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
    // The answer about permission may come after this store was deleted.
    const QPointer<RecapStore> self = this;
    FocusReminders::set(place, m_run.record.focus.at(place).title, [self](bool isSet) {
        if (!self)
            return;
        Q_EMIT self->focusChanged();
        Q_EMIT self->told(isSet ? qtTrId("recap.focusCard.reminderOn")
                                : qtTrId("recap.focusCard.reminderRefused"));
    });
}
