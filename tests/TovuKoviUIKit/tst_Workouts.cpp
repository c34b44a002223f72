/*
 * Tests the view models behind the workout screens without any QML. AddActivityViewModel lists and
 * filters the kinds, and EditActivityViewModel turns typed texts into a stored Workout, changes it
 * or deletes it. Results are read from the database through stored(), and from a Tracker that
 * takes the place of the analytics delegate. Locale, clock, time zone and the person's weight are
 * fixed, because the expected texts, dates and calories depend on them. The stage, the tracker and
 * the German locale are set anew before each test.
 */
#include "TovuKoviKit/Units/MeasurementPreferences.h"
#include "TovuKoviUIKit/Activity/AddActivityViewModel.h"
#include "TovuKoviUIKit/Activity/EditActivityViewModel.h"
#include "TovuKoviUIKit/Kit/TrackingManager.h"
#include "TovuUtils/UserLocale.h"
#include "system/Storage/Settings.h"
#include "tests/Stage/HealthStage.h"

#include <QSignalSpy>
#include <QTest>
#include <QTranslator>

using enum WorkoutActivityType;

namespace {

// The stage's clock starts on this day at 18:30, and the tests count their days from it.
const QDate today(2026, 6, 10);

// Notes one entry for each event, an invalid one if it has no activity type, so the list also
// shows how many events there were.
struct Tracker : TovuKoviUIKitTrackingDelegate
{
    QVariantList activities;
    void track(TovuKoviUIKitEvent, const QVariantMap &properties) override
    {
        activities.append(properties.value(QStringLiteral("activity type")));
    }
    void setUserProperty(const QVariant &, TovuKoviUIKitUserProperty) override {}
    void unsetUserProperty(TovuKoviUIKitUserProperty) override {}
};

} // namespace

// Workouts from the choice of their kind to the database, and what happens when that one refuses.
class tst_Workouts : public QObject
{
    Q_OBJECT

    std::vector<Workout> stored() const { return m_stage->records.rows<Workout>({}, true).value(); }

    // A database that keeps nothing any more, as on a full disk.
    void refuseChanges(bool refuse) const
    {
        // A second connection to the same file, so the one under test notices nothing until its
        // own statement fails. The triggers stay in the database until they are dropped: a call
        // with true has to be followed by one with false before the next true, as creating a
        // trigger that exists is an error.
        const auto other = Database::open(m_stage->records.dbPath()).value();
        for (const char *change : {"INSERT", "UPDATE", "DELETE"}) {
            const std::string name = std::string("refuse_") + change;
            QVERIFY(other->execute(refuse ? "CREATE TRIGGER " + name + " BEFORE " + change +
                                                " ON workouts BEGIN SELECT RAISE(ABORT, 'full'); END"
                                          : "DROP TRIGGER " + name));
        }
    }

private Q_SLOTS:
    void initTestCase()
    {
        Settings::useMemory();
        QVERIFY(m_texts.load(QStringLiteral(":/texts/nomivo_en.qm")));
        QCoreApplication::installTranslator(&m_texts);
    }

    void init()
    {
        // Set each time, as kindsInFrench leaves the French locale behind. German writes 5,25 with
        // a comma.
        UserLocale::set(QLocale(QStringLiteral("de_DE")));
        const QDateTime evening(today, QTime(18, 30));
        UserAttributes person;
        person.creationDate = evening;
        person.weight = 80;
        m_stage = std::make_unique<HealthStage>(evening, person, false);
        m_tracker = std::make_unique<Tracker>();
        // The manager gets a bare pointer, which cleanup() takes back before the next init()
        // replaces the tracker.
        TrackingManager::shared().setDelegate(m_tracker.get());
    }

    void aRunOfHalfAnHour()
    {
        // The day chosen here reaches the editor through the list's day property.
        m_stage->health.setSelectedDate(today.addDays(-1));
        const AddActivityViewModel kinds;
        EditActivityViewModel editor;
        editor.setActivityType(kinds.data(kinds.index(0), AddActivityViewModel::TypeRole).toString());
        editor.setDay(kinds.property("day").toDate());
        // Kind and day alone are not enough; the duration is missing.
        QVERIFY(!editor.canSave());
        editor.setDuration(QStringLiteral("30"));
        editor.setDistance(QStringLiteral("5,25"));
        QVERIFY(editor.saveWorkout());
        QVERIFY(!editor.saveWorkout()); // a double click

        const std::vector<Workout> workouts = stored();
        QCOMPARE(workouts.size(), size_t(1));
        const Workout &run = workouts.front();
        // The day is the chosen one, yesterday, and the time is what the clock shows now.
        QCOMPARE(run.date, QDateTime(today.addDays(-1), QTime(18, 30)));
        QCOMPARE(run.duration, 1800.0);
        // 5,25 kilometres, stored in metres.
        QCOMPARE(run.distance, std::optional(5250.0));
        QCOMPARE(run.calories, 378);
        QCOMPARE(run.origin, QStringLiteral("fitness"));
        // One event, though saveWorkout() was called twice.
        QCOMPARE(m_tracker->activities, QVariantList{QStringLiteral("running")});
        QCOMPARE(m_stage->health.dailyWorkouts().size(), size_t(1));
    }

    void kindsInFrench()
    {
        // Leaves the application when it is destroyed at the end of the test, so the English texts
        // are back for the others.
        QTranslator french;
        QVERIFY(french.load(QStringLiteral(":/texts/nomivo_fr.qm")));
        QCoreApplication::installTranslator(&french);
        UserLocale::set(QLocale(QStringLiteral("fr_FR")));
        AddActivityViewModel kinds;
        QStringList sections;
        for (int i = 0; i < kinds.rowCount(); ++i)
            sections.append(kinds.data(kinds.index(i), AddActivityViewModel::SectionRole).toString());
        // Removes only repeats that are neighbours. If É had a place of its own apart from E, or E
        // came up twice, the count below would show it.
        sections.erase(std::unique(sections.begin(), sections.end()), sections.end());
        QCOMPARE(sections.count(QStringLiteral("E")), 1);
        // The first heading is skipped, since the list opens with a group that stands before the
        // letters.
        QVERIFY(std::is_sorted(sections.begin() + 1, sections.end()));
        // Neither the accent nor the capital of Équitation has to be typed.
        kinds.filterActivities(QStringLiteral("equita"));
        QCOMPARE(kinds.rowCount(), 1);
        QCOMPARE(kinds.data(kinds.index(0), AddActivityViewModel::NameRole).toString(), "Équitation");
        kinds.filterActivities(QStringLiteral("foot")); // not "footing"
        QCOMPARE(kinds.data(kinds.index(0), AddActivityViewModel::NameRole).toString(), "Football");
    }

    void kindsAreFoundByWhatPeopleCallThem()
    {
        AddActivityViewModel kinds;
        // Joins the names in the order of the list, so the comparisons below check the ranking as
        // well as the matches.
        const auto found = [&](const char *words) {
            kinds.filterActivities(QString::fromUtf8(words));
            QStringList names;
            for (int i = 0; i < kinds.rowCount(); ++i)
                names.append(kinds.data(kinds.index(i), AddActivityViewModel::NameRole).toString());
            return names.join(u'|');
        };
        const std::pair<const char *, const char *> expected[] = {
            {"Jogging", "Running"},
            {"bike", "Cycling"},
            {"weights", "Weight training"},
            {"dancing", "Dance"},
            {"gardening", "Other activity"},
            {"treadmill", "Running|Walking"},
            {"football", "American football|Soccer|Australian football"}};
        for (const auto &[words, names] : expected)
            QCOMPARE(found(words), QString::fromUtf8(names));
    }

    void theButtonFollowsTheField_data()
    {
        QTest::addColumn<QString>("minutes");
        QTest::addColumn<double>("seconds"); // 0: can't be added
        // Some of these, such as "1e3", "inf" and "0x10", are numbers to common parsers and still
        // no minutes. "1441" is one more than a day has.
        for (const char *refused : {"", "0", "-5", "abc", "1,5.5", "1e3", "inf", "nan", "1441", "0x10", "."})
            QTest::newRow(refused) << QString::fromLatin1(refused) << 0.0;
        // Point and comma both work, although the locale is German: 1.5 * 60 gives 90 seconds.
        QTest::newRow("1.5") << QStringLiteral("1.5") << 90.0;
        QTest::newRow("1,5") << QStringLiteral("1,5") << 90.0;
        QTest::newRow("a whole day") << QStringLiteral("1440") << 86400.0;
    }
    void theButtonFollowsTheField()
    {
        QFETCH(QString, minutes);
        QFETCH(double, seconds);
        EditActivityViewModel editor;
        // Starts from a duration that can be saved, so a refused text has to turn the button off
        // again.
        editor.setDuration(QStringLiteral("30"));
        QVERIFY(editor.canSave());
        editor.setDuration(minutes);
        QCOMPARE(editor.canSave(), seconds > 0);
        QCOMPARE(editor.problem().isEmpty(), minutes != u"1441"); // which looks like any other duration
        // Saving has to refuse by itself too, whatever the button shows.
        QCOMPARE(editor.saveWorkout(), seconds > 0);
        QCOMPARE(stored().size(), size_t(seconds > 0));
        if (seconds > 0)
            QCOMPARE(stored().front().duration, seconds);
    }

    void lookingAtAWorkoutLeavesItAlone()
    {
        QVERIFY(MeasurementPreferences::setDistanceUnit(MeasurementPreferences::DistanceUnit::Miles));
        Workout workout(walking, WorkoutOrigin::koviApp(KoviApp::fitness), QDateTime(today, QTime(7, 15)));
        // 60,030 seconds are 1000.5 minutes, shown without a separator for the thousands. The 5000
        // metres are 3.107 miles, shown as 3,11; read back from that text they would become about
        // 5005, so saving has to leave a field nobody touched as it was.
        workout.duration = 60'030;
        workout.distance = 5000;
        const int id = int(workout.save().value());

        EditActivityViewModel shown;
        shown.setWorkoutId(id);
        // Nothing can be saved before editing mode is on.
        QVERIFY(!shown.canSave());
        QCOMPARE(shown.duration(), QStringLiteral("1000,5"));
        QCOMPARE(shown.distance(), QStringLiteral("3,11"));
        EditActivityViewModel editor;
        editor.setWorkoutId(id);
        editor.setEditingMode(true);
        editor.setDay(today.addDays(-3));
        // Refused, so the day set just before stays.
        editor.setDay(today.addDays(1)); // not yet
        QVERIFY(editor.saveWorkout());
        // Saved over the old row, not beside it.
        QCOMPARE(stored().size(), size_t(1));
        QCOMPARE(stored().front().duration, 60'030.0);
        QCOMPARE(stored().front().distance, std::optional(5000.0));
        // Moving the workout to another day keeps its own time, not that of the clock.
        QCOMPARE(stored().front().date, QDateTime(today.addDays(-3), QTime(7, 15)));
        // A model opened earlier follows the change made by another.
        QCOMPARE(shown.day(), today.addDays(-3));

        EditActivityViewModel another;
        another.setWorkoutId(id);
        another.setEditingMode(true);
        // An emptied field, unlike an untouched one, removes the distance.
        another.setDistance({});
        QVERIFY(another.saveWorkout());
        QCOMPARE(stored().front().distance, std::nullopt);
        // init() doesn't reset the unit, so the test puts it back for those that follow.
        QVERIFY(MeasurementPreferences::setDistanceUnit(MeasurementPreferences::DistanceUnit::Kilometers));
    }

    void whatIsNotStoredStaysOpenAndSaysSo()
    {
        Workout workout(hiking, WorkoutOrigin::koviApp(KoviApp::fitness), QDateTime(today, QTime(7, 15)));
        workout.duration = 600;
        EditActivityViewModel shown;
        shown.setWorkoutId(int(workout.save().value()));
        EditActivityViewModel fresh;
        fresh.setDuration(QStringLiteral("20"));

        refuseChanges(true);
        QVERIFY(!fresh.saveWorkout());
        QVERIFY(!shown.deleteWorkout());
        QVERIFY(!fresh.problem().isEmpty());
        QVERIFY(!shown.problem().isEmpty());
        QVERIFY(shown.exists());
        // Only what was stored may be tracked.
        QVERIFY(m_tracker->activities.isEmpty());
        QCOMPARE(stored().size(), size_t(1));

        refuseChanges(false);
        // The same two models try again: a failure must not leave them unusable.
        QVERIFY(fresh.saveWorkout());
        QVERIFY(shown.deleteWorkout());
        QVERIFY(!shown.exists());
        QCOMPARE(stored().size(), size_t(1));
        // The hike is gone, and what remains is the new workout, whose kind was never set.
        QCOMPARE(stored().front().workoutActivityType(), other);
    }

    void theWorkoutStaysOnItsDay()
    {
        // Clocks go forward on that Sunday: half past eleven is less than 23:30 hours after midnight.
        const QDate shortDay(2026, 3, 29);
        Clock::shared().set(QDateTime(shortDay.addDays(1), QTime(23, 30)));
        EditActivityViewModel editor;
        editor.setDay(shortDay.addDays(2)); // nothing was done tomorrow
        QCOMPARE(editor.day(), shortDay.addDays(1));
        editor.setDay(shortDay);
        editor.setDuration(QStringLiteral("5"));
        QVERIFY(editor.saveWorkout());
        // Counted as 23 and a half hours from midnight, the time would come out as 00:30 on the
        // next day.
        QCOMPARE(stored().front().date, QDateTime(shortDay, QTime(23, 30)));
    }

    void kindsAreFoundByTheirNames()
    {
        AddActivityViewModel kinds;
        const auto text = [&kinds](int row, int role) {
            return kinds.data(kinds.index(row), role).toString();
        };
        QCOMPARE(kinds.rowCount(), 86);
        QCOMPARE(text(9, AddActivityViewModel::NameRole), QStringLiteral("Baseball"));
        // Row 9 closes the opening group and the letters begin with the next row.
        QVERIFY(kinds.data(kinds.index(9), AddActivityViewModel::EndsSectionRole).toBool());
        QCOMPARE(text(10, AddActivityViewModel::SectionRole), QStringLiteral("A"));

        kinds.filterActivities(QStringLiteral("runn"));
        QCOMPARE(text(0, AddActivityViewModel::NameRole), QStringLiteral("Running"));
        // A filtered list has no headings.
        QCOMPARE(text(0, AddActivityViewModel::SectionRole), QString());
        // Taken as a plain character; as a wildcard it would match every kind.
        kinds.filterActivities(QStringLiteral("%"));
        QVERIFY(kinds.isEmpty());
        kinds.filterActivities({});
        QCOMPARE(kinds.rowCount(), 86);
    }

    void cleanup()
    {
        TrackingManager::shared().setDelegate(nullptr);
        m_stage.reset();
    }

private:
    QTranslator m_texts;
    std::unique_ptr<HealthStage> m_stage;
    std::unique_ptr<Tracker> m_tracker;
};

// Written out instead of QTEST_MAIN because the time zone has to be set before anything asks for
// the local time. theWorkoutStaysOnItsDay needs a zone whose clocks change on 29 March 2026.
int main(int argc, char **argv)
{
    qputenv("TZ", "Europe/Paris");
    QGuiApplication application(argc, argv);
    tst_Workouts test;
    return QTest::qExec(&test, argc, argv);
}

#include "tst_Workouts.moc"
