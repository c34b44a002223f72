/*
 * Builds the debug menu's pages for the profile, onboarding, goals, weekly recap and trends. Each
 * builder makes sections, fills them with rows and actions, and returns them joined in one page.
 * Static rows keep the text they got when the page was built, bound rows are read again on a
 * signal, and actions run when tapped. Screens and alerts are reached through the functions in
 * m_host, while data is read from and written to shared objects.
 */
#include "Modules.h"

#include "FlagRows.h"

#include "Managers/UserManager.h"
#include "Models/DebugPreferences.h"
#include "Models/MockMode.h"
#include "TovuKoviKit/Health/HealthKitManager.h"
#include "TovuKoviKit/Health/HealthKitPerson.h"
#include "TovuKoviKit/Records/DataPersistenceManager.h"
#include "TovuKoviKit/Units/Units.h"
#include "TovuKoviUIKit/Popups/ToastQueue.h"
#include "TovuUtils/Dates.h"
#include "WeeklyRecap/Week/ArchiveRecord.h"
#include "WeeklyRecap/Week/MockProfile.h"
#include "WeeklyRecap/Week/Schedule.h"
#include "system/Storage/Settings.h"

#include <QClipboard>
#include <QGuiApplication>
#include <QMetaEnum>

namespace {

using Builder = TovuDebugComponentBuilder;

QString orDash(const QString &text)
{
    return text.isEmpty() ? QStringLiteral("—") : text;
}

} // namespace

// Falls back to the texts for a real user both when mock mode is off and when the active id
// belongs to no known profile. The section's title and rows are fixed at building, so they show
// the profile that was active then.
std::shared_ptr<Builder> ProfileDebugService::mockProfileSection() const
{
    const auto *profile =
        MockMode::isActive() ? WeeklyRecap::MockProfile::find(MockMode::activeProfileID) : nullptr;
    auto section = Builder::make(profile ? QStringLiteral("Mock profile · ") + profile->id
                                         : QStringLiteral("Mock profile"));
    section->addStaticPrimitive(QStringLiteral("Running on"),
                                profile ? profile->id + QStringLiteral(" · ") + profile->name
                                        : QStringLiteral("Real user"));
    if (profile)
        section->addStaticPrimitive(QStringLiteral("Scenario"), profile->summary);
    // Takes a copy of the function instead of this, so the action doesn't depend on the service
    // still being there.
    section->addAction(QStringLiteral("Choose a profile…"),
                       [show = m_host.show] { show(QStringLiteral("mockProfiles")); });
    return section;
}

std::shared_ptr<Builder> ProfileDebugService::debugComponentsBuilder()
{
    const UserAttributes &person = HealthKitPerson::shared().userAttributes();
    // Writes a value with the given function, or a dash if there is none, so a missing height
    // can't be mistaken for 0.
    const auto text = [](const std::optional<double> &value, auto write) {
        return value ? write(*value) : QStringLiteral("—");
    };
    const auto weight = [](double kilograms) { return Units::weightText(kilograms); };

    const auto attributes = Builder::make(QStringLiteral("User attributes"));
    // The creation date is converted to UTC because the pattern ends in a literal +0000, which
    // would be wrong for local time.
    attributes
        ->addStaticPrimitive(QStringLiteral("Creation"), person.creationDate.toUTC().toString(
                                                             QStringLiteral("yyyy-MM-dd HH:mm:ss '+0000'")))
        .addStaticPrimitive(QStringLiteral("Name"), orDash(person.name.value_or(QString())))
        .addStaticPrimitive(QStringLiteral("Birthdate"), person.birthDate
                                                             ? Dates::longDateText(person.birthDate->date())
                                                             : QStringLiteral("—"))
        .addStaticPrimitive(QStringLiteral("Gender"),
                            person.userGender() ? rawText(*person.userGender()) : QStringLiteral("—"))
        .addStaticPrimitive(QStringLiteral("Height"), text(person.height, Units::heightText))
        .addStaticPrimitive(QStringLiteral("Weight"), text(person.weight, weight))
        .addStaticPrimitive(QStringLiteral("Target Weight"), text(person.targetWeight, weight));

    const auto activity = Builder::make(QStringLiteral("Daily activity"));
    activity->addAction(QStringLiteral("Show daily activity breakdown"),
                        [show = m_host.show] { show(QStringLiteral("dailyActivity")); });

    const auto data = Builder::make(QStringLiteral("Data"));
    data->addAction(QStringLiteral("Clear water, weight, workouts & body attributes"), [] {
        // Refreshes only after the reset has succeeded, so that the figures held in memory are
        // read again from the emptied records. After a failure they stay as they are.
        if (DataPersistenceManager::shared().resetDatabase())
            HealthKitManager::shared().refreshAll();
    });

    auto page = Builder::make(QStringLiteral("Profile"));
    page->addSection(mockProfileSection()).addSection(attributes).addSection(activity).addSection(data);
    return page;
}

// Clears only the registration date and leaves the user's other fields alone. The update's result
// decides which alert appears, so a failed write is never reported as a reset. Nothing restarts
// here: the message asks the tester to relaunch.
void OnboardingDebugService::resetOnboarding() const
{
    const bool isReset =
        UserManager::shared().updateUser([](RMUser &user) { user.registrationDate.reset(); }).has_value();
    if (isReset)
        m_host.alert(QStringLiteral("Onboarding reset"),
                     QStringLiteral("`registrationDate` cleared. Kill and relaunch the app to re-trigger the "
                                    "onboarding flow."));
    else
        m_host.alert(QStringLiteral("Onboarding not reset"),
                     QStringLiteral("`registrationDate` could not be cleared: the write failed."));
}

std::shared_ptr<Builder> OnboardingDebugService::debugComponentsBuilder()
{
    const auto actions = Builder::make(QStringLiteral(" "));
    // The actions reach m_host through this, so the service has to outlive the page that it built.
    actions->addAction(QStringLiteral("Reset onboarding"), [this] { resetOnboarding(); })
        .addAction(QStringLiteral("Show the start page"),
                   [this] { m_host.show(QStringLiteral("onboardingStart")); })
        .addAction(QStringLiteral("Replay Burrowly answers (visitor id in pasteboard)"), [this] {
            // The clipboard is read at the tap, not when the page is built, so the id can be
            // copied while the page is open. If it holds no text, or only spaces, nothing happens.
            const QString visitor = QGuiApplication::clipboard()->text().trimmed();
            if (!visitor.isEmpty())
                m_host.replayWebAnswers(visitor);
        });
    auto page = Builder::make(QStringLiteral("Onboarding"));
    page->addSection(actions);
    return page;
}

std::shared_ptr<Builder> GoalsDebugService::debugComponentsBuilder()
{
    // Shows the celebration for the given goals without touching any record. The achieved count is
    // always 0 and the total is the length of the list, so a single goal is shown with 0 and 1,
    // and five goals with 0 and 5.
    const auto celebrate = [](const QList<int> &goals) {
        ToastQueue::shared().show(
            {.content = QUrl(QStringLiteral("qrc:/qt/qml/TovuKoviUIKit/Goals/GoalCelebrationView.qml")),
             .properties = {{QStringLiteral("goals"), QVariant::fromValue(goals)},
                            {QStringLiteral("achievedCount"), 0},
                            {QStringLiteral("totalGoalsCount"), int(goals.size())}},
             .style = ToastStyle::Dimming});
    };
    const auto all = Builder::make(QStringLiteral("All goals"));
    const auto single = Builder::make(QStringLiteral("Trigger single goal"));
    QList<int> types;
    // The goals come from the enum's meta-object, so a new GoalType key gets its own action
    // without a change here.
    const auto names = QMetaEnum::fromType<GoalType>();
    for (int i = 0; i < names.keyCount(); ++i) {
        types.append(names.value(i));
        // Captures the enum's value rather than the index, since the two need not be equal.
        single->addAction(QStringLiteral("Complete: ") + QString::fromLatin1(names.key(i)),
                          [celebrate, type = names.value(i)] { celebrate({type}); });
    }
    // Has to come after the loop: the action copies the list as it is at this point, and before
    // the loop it would celebrate nothing.
    all->addAction(QStringLiteral("Complete all goals"), [celebrate, types] { celebrate(types); });

    auto page = Builder::make(QStringLiteral("Goal Completion"));
    page->addSection(all).addSection(single);
    return page;
}

// Combines the rows shared by all flags with a light of its own for the recap. The remote light
// shows isFlagOn and this one isAvailable, so a tester can see where the two differ. Both are read
// again when the feature changes.
std::shared_ptr<Builder> WeeklyRecapDebugService::debugComponentsBuilder()
{
    auto &feature = WeeklyRecapAvailability::shared();
    const auto flag = Builder::make(QStringLiteral("Feature flag · weekly-recap"));
    addFlagRows(*flag, feature);
    flag->addBindedPrimitive(QStringLiteral("Recap cards"), &feature, &FeatureAvailability::changed,
                             [&feature] { return light(feature.isAvailable()); });

    const auto progress = Builder::make(QStringLiteral("Progress"));
    // Works out the week at the tap, so a page left open into the next week clears the progress of
    // the week that is recapped by then. Only that week's key is removed; the records of other
    // weeks stay.
    progress->addAction(QStringLiteral("Reset this week's recap progress"), [] {
        const QDate week = WeeklyRecap::Schedule().recapWeekStart();
        Settings::shared().remove(WeeklyRecap::ArchiveRecord::key(week));
    });

    const auto profiles = Builder::make(QStringLiteral("Mock profiles"));
    profiles->addAction(QStringLiteral("Open weekly recap launcher"),
                        [show = m_host.show] { show(QStringLiteral("recapDebug")); });

    auto page = Builder::make(QStringLiteral("Weekly recap"));
    page->addSection(flag).addSection(progress).addSection(profiles);
    return page;
}

std::shared_ptr<Builder> TrendsDebugService::debugComponentsBuilder()
{
    const auto period = Builder::make(QStringLiteral(" "));
    // Reads the preference itself and keeps no copy, so the row is right after each periodChanged.
    period->addBindedPrimitive(QStringLiteral("Trend period"), this, &TrendsDebugService::periodChanged, [] {
        return DebugPreferences::trendPeriod() == TrendPeriod::calendarWeek ? QStringLiteral("Calendar week")
                                                                            : QStringLiteral("Last 7 days");
    });
    period->addAction(QStringLiteral("Toggle trend period"), [this] {
        // Whatever isn't the calendar week switches to it, so repeated taps go back and forth
        // between the two periods.
        DebugPreferences::setTrendPeriod(DebugPreferences::trendPeriod() == TrendPeriod::calendarWeek
                                             ? TrendPeriod::lastSevenDays
                                             : TrendPeriod::calendarWeek);
        // Must follow the write, as the row reads the preference again on this signal.
        Q_EMIT periodChanged();
    });
    auto page = Builder::make(QStringLiteral("Trends"));
    page->addSection(period);
    return page;
}
