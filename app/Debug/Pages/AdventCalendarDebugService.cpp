/*
 * Builds the debug page of the advent calendar and carries out its actions. Changes to the
 * simulation are written to DebugPreferences first, then announced with simulationChanged, so that
 * the bound rows read the new value, and at last the shared store is reloaded. The actions under
 * Progress go straight to the store and leave the preferences alone.
 */
#include "FlagRows.h"
#include "Modules.h"

#include "AdventCalendar/Store/AdventCalendarStore.h"
#include "Models/DebugPreferences.h"

// Keeps the day between 0 and the calendar's length, or 31 while no calendar is loaded. With 24
// days, 30 becomes 24 and -1 becomes 0. The action that goes back to today's date passes 0.
void AdventCalendarDebugService::setSimulatedDay(int day)
{
    auto &store = AdventCalendarStore::shared();
    const int limit = store.calendar() ? store.calendar()->numberOfDays() : 31;
    DebugPreferences::setAdventCalendarSimulatedDay(std::clamp(day, 0, limit));
    Q_EMIT simulationChanged();
    store.reload();
}

// Steps from the simulated day, or from the store's current day if none is simulated, or from 0 if
// there is neither. On the 5th without a simulation, one step forward gives 6. Steps past either
// end are caught by setSimulatedDay.
void AdventCalendarDebugService::shiftSimulatedDay(int by)
{
    const auto today = AdventCalendarStore::shared().currentDay();
    setSimulatedDay(DebugPreferences::adventCalendarSimulatedDay().value_or(today.value_or(0)) + by);
}

void AdventCalendarDebugService::showDailyGift()
{
    auto &store = AdventCalendarStore::shared();
    // Without a current day there is no gift to show, so neither the step is set nor the event
    // tracked.
    if (const auto day = store.currentDay()) {
        store.setStep(AdventCalendarStore::Step{AdventCalendarStore::Step::dailyGift, *day});
        track(Event::AdventCalendarStepViewed{.step = QStringLiteral("daily gift")});
    }
}

std::shared_ptr<TovuDebugComponentBuilder> AdventCalendarDebugService::debugComponentsBuilder()
{
    using Builder = TovuDebugComponentBuilder;
    const auto flag = Builder::make(QStringLiteral("Feature flag · advent-calendar"));
    addFlagRows(*flag, AdventCalendarAvailability::shared());

    const auto calendar = Builder::make(QStringLiteral("Calendar"));
    // Read anew at each call, so the field's callback gets the stored text and not the one from
    // when the page was built.
    const auto standIn = [] {
        return DebugPreferences::adventCalendarStandInCollection().value_or(QString());
    };
    calendar->addTwoWayBindedPrimitive<QString>(
        QStringLiteral(
            "Stand-in collection id or name, while nothing is published for advent-calendar (empty: "
            "Power Bowl)"),
        standIn(), [standIn](auto callback) { callback(standIn()); },
        [](const QString &text) {
            // Trimmed, so that spaces or a line break pasted along with an id don't become part of
            // it.
            DebugPreferences::setAdventCalendarStandInCollection(text.trimmed());
            AdventCalendarStore::shared().reload();
        });
    calendar->addBindedPrimitive(QStringLiteral("Simulated day"), this,
                                 &AdventCalendarDebugService::simulationChanged, [] {
                                     const auto day = DebugPreferences::adventCalendarSimulatedDay();
                                     return day ? QString::number(*day) : QStringLiteral("today's date");
                                 });
    // These actions use this service when they are tapped, so it has to live as long as the page.
    calendar->addAction(QStringLiteral("Next day"), [this] { shiftSimulatedDay(1); })
        .addAction(QStringLiteral("Previous day"), [this] { shiftSimulatedDay(-1); })
        .addAction(QStringLiteral("Back to today's date"), [this] { setSimulatedDay(0); });
    calendar->addBindedPrimitive(
        QStringLiteral("Calendar is over"), this, &AdventCalendarDebugService::simulationChanged, [] {
            return DebugPreferences::adventCalendarSimulatedOver() ? QStringLiteral("YES")
                                                                   : QStringLiteral("NO");
        });
    // Independent of the simulated day: going back to today's date doesn't switch this off. It
    // shares simulationChanged with the day, so both rows are read again whenever one of the two
    // changes.
    calendar->addAction(
        QStringLiteral("Toggle calendar is over (no banner, only the unlocked recipes in Recipes)"), [this] {
            DebugPreferences::setAdventCalendarSimulatedOver(
                !DebugPreferences::adventCalendarSimulatedOver());
            Q_EMIT simulationChanged();
            AdventCalendarStore::shared().reload();
        });

    const auto progress = Builder::make(QStringLiteral("Progress"));
    progress->addAction(QStringLiteral("Unlock today"), [] { AdventCalendarStore::shared().unlockToday(); })
        .addAction(QStringLiteral("Show the daily gift"), showDailyGift)
        .addAction(QStringLiteral("Reset the welcome and the unlocked days"),
                   [] { AdventCalendarStore::shared().resetProgress(); });

    auto page = Builder::make(QStringLiteral("Advent calendar"));
    page->addSection(flag).addSection(calendar).addSection(progress);
    return page;
}
