/*
 * Runs the services on a copy of a settings file and records what the application reads for each
 * of its keys. initTestCase() calls read() twice, first with the file's values and then with its
 * keys removed. Both lists have the same order, so one index finds the same choice in each. A row
 * passes when the first list has the kept value and the second has another one. Environment, file,
 * clock, user and diary have to be ready before the first read().
 */
#include "tests/Stage/Stage.h"

#include "AdventCalendar/Store/AdventCalendarStore.h"
#include "Base/TovuServices.h"
#include "Base/WindowPlace.h"
#include "DesignSystem/Colors/Theme.h"
#include "DesignSystem/Motion/Motion.h"
#include "Models/DebugPreferences.h"
#include "Onboarding/Flow/FirstAnswers.h"
#include "Services/WebFunnel/PendingHandoff.h"
#include "TovuKoviKit/Units/MeasurementPreferences.h"
#include "TovuRate/RatePresenter.h"
#include "TovuUtils/Texts.h"
#include "TovuUtils/UserLocale.h"
#include "Views/DesktopWidgets.h"
#include "Views/StayInTray.h"
#include "WeeklyRecap/Debug/RecapDebugModel.h"
#include "WeeklyRecap/Sound/Feel.h"
#include "WeeklyRecap/Store/HomeRecapModel.h"
#include "WeeklyRecap/Week/ArchiveRecord.h"
#include "system/Camera/CameraSource.h"
#include "system/Storage/IniFile.h"
#include "system/Storage/Settings.h"

#include <QTest>
#include <QWindow>

// Starts with the settings that somebody made with an earlier version, and asks each part of the application
// for what it keeps there. Whoever gives a key or its values another name has to read the former ones, too:
// else people lose what they chose. A new choice joins the file and the list.
class tst_KeptSettings : public QObject
{
    Q_OBJECT

    struct Choice
    {
        const char *key;
        // What the application should answer, in the type of its getter. This need not be the text
        // in the file: for "weeklyRecap.featureSeen" it is the answer to whether the feature is
        // new.
        QVariant kept;
        QVariant read;
    };
    // Relative, so the test has to run in the project's top folder.
    const QString m_file = QStringLiteral("tests/Base/kept-settings.ini");
    QTemporaryDir m_home;
    // Declared after the folder, so that it is destroyed before the folder is removed.
    std::unique_ptr<TovuServices> m_services;
    QList<Choice> m_choices;
    QList<Choice> m_without; // the same when nothing is kept

    // One Value for both makes the compiler refuse a pair of different types, which as two
    // QVariants would only show up when the test runs.
    template<class Value>
    static Choice choice(const char *key, const Value &kept, const Value &read)
    {
        return {key, QVariant::fromValue(kept), QVariant::fromValue(read)};
    }

    // Called once with the keys and once without, so it has to cope with both: optional results
    // fall back to a value that differs from the kept one, such as 0 for the simulated day 10.
    static QList<Choice> read()
    {
        using Units = MeasurementPreferences;
        const Theme theme;
        QWindow window;
        WindowPlace::keep(&window);
        // Taken between the two calls: keep() has already given the window its size, and show()
        // may maximise it, which can change the size.
        const QSize size = window.size();
        WindowPlace::show(&window);
        DesktopWidgets widgets;
        // Without any widget the index is invalid and the QVariant empty; value<DesktopWidget>()
        // then gives a default one, which differs from the kept one.
        const QVariant widget = widgets.widgets()->index(0, 0).data(Qt::UserRole);
        // The date is the one in the key "weeklyRecap.archive.user.2026-06-01". Without a record
        // the weight becomes 0 instead of 71.5.
        const auto week = WeeklyRecap::ArchiveRecord::load(QDate(2026, 6, 1));
        const RecapDebugModel recap;
        auto &advent = AdventCalendarStore::shared();
        const auto handoff = PendingHandoff::load();
        advent.refresh();
        // The calendar arrives some time after refresh(). QVERIFY can't be used to check it, as it
        // returns without a value and this function has to return a list.
        if (!QTest::qWaitFor([&] { return advent.calendar().has_value(); }, 15'000))
            qFatal("There is no advent calendar.");
        // Needs the calendar that was waited for, and comes before the list, which uses step()
        // without asking whether there is one.
        advent.open(Event::AdventCalendarSource::homeBanner);

        return {
            choice("appearance", QStringLiteral("dark"), theme.appearance()),
            choice("textScale", 1.3, theme.textScale()),
            choice("reducedMotion", true, Motion::isLessWanted()),
            choice("recapSoundOn", false, WeeklyRecap::Feel::shared().isSoundOn()),
            choice("tray.stay", true, StayInTray::isWanted()),
            choice("desktop.widgets", DesktopWidget{"water", 1, {1420, 60}}, widget.value<DesktopWidget>()),
            choice("window.size", QSize(700, 500), size),
            choice("window.maximized", true, window.windowStates().testFlag(Qt::WindowMaximized)),
            choice("camera", QStringLiteral("/dev/video2"), CameraSource::chosen()),
            choice("reminders.meals", false, UserManager::shared().reminders().beforeMeals),
            choice("notifications.authorization", NotificationCenter::AuthorizationStatus::denied,
                   NotificationCenter::shared().authorizationStatus()),
            choice("measurementPreferences.weight", Units::WeightUnit::Kilograms, Units::weightUnit()),
            choice("measurementPreferences.height", Units::HeightUnit::Centimeters, Units::heightUnit()),
            choice("measurementPreferences.volume", Units::VolumeUnit::Milliliters, Units::volumeUnit()),
            choice("measurementPreferences.distance", Units::DistanceUnit::Kilometers, Units::distanceUnit()),
            choice("measurementPreferences.energy", Units::EnergyUnit::Kilojoules, Units::energyUnit()),
            choice("onboarding.answers", QList<int>{0, 3}, FirstAnswers::of(QStringLiteral("Food"))),
            choice("webFunnel.pendingHandoff", QStringLiteral("zoe-17"),
                   handoff.value_or(PendingHandoff()).payload),
            choice("TovuRateStars", 4, RatePresenter::stars()),
            choice("weeklyRecap.featureSeen", false, HomeRecapModel().isFeatureNew()),
            choice("weeklyRecap.archive.user.2026-06-01", 71.5,
                   week.value_or(WeeklyRecap::ArchiveRecord()).weightLogged.value_or(0)),
            choice("adventCalendar.202612.unlockedDays", QList<int>{1, 2, 5},
                   QList<int>(advent.unlockedDays().begin(), advent.unlockedDays().end())),
            choice("adventCalendar.202612.welcomeSeen", int(AdventCalendarStore::Step::calendar),
                   int(advent.step()->kind)),

            // What testers force.
            choice("DebugPreferences.trendPeriod", int(TrendPeriod::calendarWeek),
                   int(DebugPreferences::trendPeriod())),
            choice("DebugPreferences.adventCalendarSimulatedDay", 10,
                   DebugPreferences::adventCalendarSimulatedDay().value_or(0)),
            choice("DebugPreferences.adventCalendarSimulatedOver", true,
                   DebugPreferences::adventCalendarSimulatedOver()),
            choice("DebugPreferences.adventCalendarStandInCollection", QStringLiteral("Power Bowl"),
                   DebugPreferences::adventCalendarStandInCollection().value_or(QString())),
            choice("DebugPreferences.adventCalendarFlagOverride", int(WeeklyRecapFlagOverride::forceOff),
                   int(AdventCalendarAvailability::shared().flagOverride())),
            choice("DebugPreferences.weeklyRecapFlagOverride", int(WeeklyRecapFlagOverride::forceOn),
                   int(WeeklyRecapAvailability::shared().flagOverride())),
            choice("debug.weeklyRecap.profile", QStringLiteral("S5"), recap.profile()),
            choice("debug.weeklyRecap.region", true, recap.isUnitedStates()),
            choice("debug.weeklyRecap.nav", true, recap.isStory()),
            choice("debug.weeklyRecap.live", true, recap.isLive()),
        };
    }

private Q_SLOTS:
    void initTestCase()
    {
        // The folder and the receipt have to be set before the services are made, or these would
        // start with other settings.
        qputenv("NOMIVO_HOME", m_home.path().toUtf8());
        // What testers force counts only in a test build, so with a production receipt the
        // override rows would fail.
        qputenv("NOMIVO_STORE_RECEIPT", "sandboxReceipt");
        // QFile::copy() makes no folders.
        QVERIFY(QDir(m_home.path()).mkdir("data"));
        QVERIFY(QFile::copy(m_file, m_home.filePath("data/settings.ini")));
        // The kept units are metric. In a metric locale the answers without the keys could be the
        // same, and those rows would prove nothing.
        UserLocale::set(QLocale("en_US"));
        Texts::install("en");
        // All dates below count from this fixed noon: the registration lies 30 days back, and the
        // seven lunches lie 3 to 9 days back, one each day.
        Clock::shared().set(QDateTime(Stage::today, QTime(12, 0)), true);
        m_services = TovuServices::make().value();
        // Somebody with a recap.
        QVERIFY(UserManager::shared().updateUser(
            [](RMUser &user) { user.registrationDate = Clock::now().addDays(-30); }));
        for (int day = 3; day <= 9; ++day)
            QVERIFY(TrackedFoodManager::shared().add(
                Stage::food("Soup", 500, MealType::lunch, Stage::today.addDays(-day))));
        m_choices = read();

        // The services end before the keys are removed and are made anew afterwards, so that the
        // second read() doesn't get values which the first ones still hold. The user and the diary
        // stay in the folder.
        m_services.reset();
        // The keys come from the original file, so whatever else the application has stored
        // meanwhile is left alone.
        for (const QString &key : IniFile::read(m_file).keys())
            QVERIFY(Settings::shared().remove(key));
        m_services = TovuServices::make().value();
        m_without = read();
    }
    void cleanupTestCase() { m_services.reset(); }

    void eachIsStillRead_data()
    {
        // A row holds only the index, since the values are of many types. initTestCase() has
        // filled the lists by the time the rows are made.
        QTest::addColumn<int>("place");
        for (int i = 0; i < m_choices.size(); ++i)
            QTest::newRow(m_choices[i].key) << i;
    }
    void eachIsStillRead()
    {
        QFETCH(const int, place);
        QCOMPARE(m_choices[place].read, m_choices[place].kept);
        // Tells a value that was really read from a default: a text scale of 1.3 proves nothing if
        // it is 1.3 without the key, too.
        QVERIFY2(m_without[place].read != m_without[place].kept, "It is the same when nothing is kept.");
    }

    void noneIsLeftOut()
    {
        QStringList keys;
        for (const Choice &choice : m_choices)
            keys.append(QString::fromLatin1(choice.key));
        // The list in read() is grouped by subject, while the file's keys are compared in sorted
        // order. A key that is missing on either side or listed twice makes the two differ.
        keys.sort();
        QCOMPARE(keys, IniFile::read(m_file).keys());
    }
};

QTEST_MAIN(tst_KeptSettings)
#include "tst_KeptSettings.moc"
