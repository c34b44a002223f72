/*
 * Checks the rules of the advent calendar without clicking through windows: how a collection
 * becomes numbered days, which foods unlock today, what is kept over a restart and when the
 * calendar is available. Tests that need the store first create a Stage with its date, load the
 * calendar from the local service, and then add foods or move the clock. Store, clock and settings
 * are shared instances, so these steps act on the same objects the app uses.
 */
#include "tests/Stage/Stage.h"

#include "AdventCalendar/Store/AdventCalendarStore.h"
#include "Managers/TrackedFoodManager.h"
#include "system/Storage/Settings.h"
#include "system/Time/Clock.h"

#include <QTest>

namespace {

using Days = std::set<int>;

// The year counts too: it is part of the key under which unlocked days are kept, as in 202612.
StageSetting december(int day, int hour = 12)
{
    return {.now = QDateTime(QDate(2026, 12, day), QTime(hour, 0))};
}

AdventCalendarStore &store()
{
    return AdventCalendarStore::shared();
}

// The calendar of the local service.
bool load()
{
    // The answer comes later, hence the wait of up to 15 seconds. If a calendar is already there,
    // this returns true at once and does not prove that a new one came.
    store().refresh();
    return QTest::qWaitFor([] { return store().calendar().has_value(); }, 15'000);
}

void moveClock(const QDate &day, const QTime &time = {0, 0, 1})
{
    // Setting the time is followed by check(), so that the change of day is taken up before the
    // caller looks at the store.
    Clock::shared().set(QDateTime(day, time), true);
    Clock::shared().check();
}

int unlocks(const Stage &stage)
{
    // The filter looks for the text inside each event, so parameters written after the name don't
    // matter.
    return int(stage.events().filter(QStringLiteral("advent calendar day unlocked")).size());
}

} // namespace

// What unlocks a day, and when there is a calendar at all.
class tst_Store : public QObject
{
    Q_OBJECT

private Q_SLOTS:
    // The days are counted with both ends, and there are no more of them than recipes: 1 to 24
    // December with 30 recipes gives 24, with 20 recipes 20. Without an end the recipes alone
    // decide. A calendar of 0 days differs from none at all, which a missing or unreadable
    // beginning gives.
    void daysOfACollection_data()
    {
        QTest::addColumn<QString>("from");
        QTest::addColumn<QString>("until");
        QTest::addColumn<int>("recipes");
        QTest::addColumn<int>("days"); // -1: no calendar
        QTest::newRow("24 days") << "2026-12-01"
                                 << "2026-12-24" << 30 << 24;
        QTest::newRow("25 days") << "2026-12-01"
                                 << "2026-12-25" << 25 << 25;
        QTest::newRow("31 days") << "2026-12-01"
                                 << "2026-12-31" << 31 << 31;
        QTest::newRow("fewer recipes than days") << "2026-12-01"
                                                 << "2026-12-24" << 20 << 20;
        QTest::newRow("open end") << "2026-12-01"
                                  << "" << 24 << 24;
        QTest::newRow("ends before it begins") << "2026-12-05"
                                               << "2026-12-01" << 24 << 0;
        QTest::newRow("no recipes") << "2026-12-01"
                                    << "2026-12-24" << 0 << 0;
        QTest::newRow("no beginning") << ""
                                      << "2026-12-24" << 24 << -1;
        QTest::newRow("an unreadable beginning") << "December"
                                                 << "2026-12-24" << 24 << -1;
    }
    void daysOfACollection()
    {
        QFETCH(QString, from);
        QFETCH(QString, until);
        QFETCH(int, recipes);
        QFETCH(int, days);
        PublicAPICollection collection;
        collection.featured = PublicAPICollectionFeaturing{};
        // An empty text in the table stands for a date that is not set, which is not the same as a
        // date set to an empty text.
        if (!from.isEmpty())
            collection.featured->from = from;
        if (!until.isEmpty())
            collection.featured->until = until;
        for (int i = 0; i < recipes; ++i) {
            PublicAPIRecipeSummary recipe;
            // Day n gets the recipe 700 + n - 1, so day 24 has 723. That is what dayOfRecipe is
            // checked against below.
            recipe.id = 700 + i;
            collection.recipes.append(recipe);
        }
        const auto calendar = AdventCalendar::from(collection);
        QCOMPARE(calendar ? calendar->numberOfDays() : -1, days);
        // Without days not even the first date has a number, and the checks below would have no
        // last day to ask for.
        if (days < 1) {
            QVERIFY(!calendar || !calendar->day(calendar->firstDay));
            return;
        }
        const QDate last = calendar->date(days);
        QCOMPARE(calendar->day(calendar->firstDay), 1);
        QCOMPARE(calendar->day(last), days);
        // The days next to both ends are outside.
        QVERIFY(!calendar->day(calendar->firstDay.addDays(-1)) && !calendar->day(last.addDays(1)));
        // Days count from 1. In the row with 30 recipes and 24 days a 25th recipe exists, and
        // still day 25 must have none.
        QVERIFY(calendar->recipe(days) && !calendar->recipe(0) && !calendar->recipe(days + 1));
        QCOMPARE(calendar->dayOfRecipe(700 + days - 1), days);
    }

    void aFoodOfTodayUnlocksToday()
    {
        Stage stage(december(10));
        QVERIFY(load());
        QVERIFY(store().isAvailable());
        QCOMPARE(store().currentDay(), 10);

        // A food entered today for yesterday unlocks neither day.
        QVERIFY(stage.diary().add(Stage::food("Soup", 150, MealType::dinner, QDate(2026, 12, 9))));
        QCOMPARE(store().unlockedDays(), Days{});
        QVERIFY(stage.diary().add(Stage::food("Soup", 150)));
        QVERIFY(stage.diary().add(Stage::food("Bread", 100)));
        QCOMPARE(store().unlockedDays(), Days{10});
        // The second food of the same day changes nothing and sends no second event.
        QCOMPARE(unlocks(stage), 1);
        QCOMPARE(store().state(9), AdventDayState::missed);
        QCOMPARE(store().state(11), AdventDayState::upcoming);

        // The window stays open at midnight. What is saved on its own page counts, too.
        moveClock({2026, 12, 11});
        QCOMPARE(store().currentDay(), 11);
        QCOMPARE(store().state(11), AdventDayState::today);
        QVERIFY(stage.diary().save(Stage::food("Toast", 100, MealType::breakfast)));
        QCOMPARE(store().unlockedDays(), (Days{10, 11}));

        // The unlocked days must come back from storage. The calendar is loaded again first, since
        // the recipes are looked up in it.
        stage.restart();
        QVERIFY(load());
        QCOMPARE(store().unlockedDays(), (Days{10, 11}));
        QCOMPARE(store().unlockedRecipes().size(), 2);
        QVERIFY(store().isRecipeUnlocked(store().calendar()->recipe(10)->id));
    }

    // A made-up person doesn't open the presents of the user.
    void aProfileHasPresentsOfItsOwn()
    {
        StageSetting setting = december(10);
        setting.profile = QStringLiteral("S1");
        Stage stage(setting);
        QVERIFY(load());
        store().unlockToday();
        const QStringList keys = Settings::shared().keys().filter(QStringLiteral("adventCalendar."));
        // The filter takes in the keys of any profile, so this also shows that nothing was written
        // under the user's own key.
        QCOMPARE(keys, QStringList{QStringLiteral("adventCalendar.S1.202612.unlockedDays")});
    }

    void thereIsOneInDecemberAlone()
    {
        Stage stage({.now = QDateTime(QDate(2026, 11, 30), QTime(23, 0))});
        // An hour before December the seasonal refresh fetches nothing, while the plain one in
        // load() does. So a calendar can be there without being available, and foods unlock
        // nothing.
        store().refreshInSeason();
        QVERIFY(!store().calendar());
        QVERIFY(load());
        QVERIFY(!store().isAvailable());
        QVERIFY(stage.diary().add(Stage::food("Soup", 150)));
        QCOMPARE(store().unlockedDays(), Days{});

        moveClock({2026, 12, 1});
        QVERIFY(store().isAvailable());
        QCOMPARE(store().currentDay(), 1);
        // The 24th still belongs to the calendar and the 25th no longer does. Days can then still
        // be asked for, but a food unlocks none.
        moveClock({2026, 12, 24});
        QVERIFY(store().isAvailable());
        moveClock({2026, 12, 25});
        QVERIFY(!store().isAvailable());
        QCOMPARE(store().state(24), AdventDayState::missed);
        QVERIFY(stage.diary().add(Stage::food("Roast", 400)));
        QCOMPARE(store().unlockedDays(), Days{});
        moveClock({2027, 6, 10});
        QVERIFY(!store().isAvailable());
    }

    // Outside of December testers simulate a day; nobody else can.
    void aSimulatedDay()
    {
        const QString key = QStringLiteral("DebugPreferences.adventCalendarSimulatedDay");
        Stage stage;
        QVERIFY(load());
        Settings::shared().set(key, 10);
        // The simulated day alone has no effect; it takes the tester's receipt as well.
        QVERIFY(!store().isAvailable());
        qputenv("NOMIVO_STORE_RECEIPT", "sandboxReceipt");
        // Runs also when a check fails, so that no later test is taken for a tester's.
        const auto production = qScopeGuard([] { qunsetenv("NOMIVO_STORE_RECEIPT"); });
        // The environment has changed without the store being told, so it is asked to load anew.
        store().reload();
        QTRY_VERIFY(store().isAvailable());
        QCOMPARE(store().currentDay(), 10);
        Settings::shared().set(key, 99);
        // A day past the end is cut to the last one: 99 becomes 24.
        QCOMPARE(store().currentDay(), 24);
        Settings::shared().set(QStringLiteral("DebugPreferences.adventCalendarSimulatedOver"), true);
        QVERIFY(!store().isAvailable());
    }
};

QTEST_MAIN(tst_Store)
#include "tst_Store.moc"
