/*
 * Hands records of an older storage, given as maps under their class names, to
 * DataMigration::migrate() and reads back what was written. The first test checks that a stopped
 * run leaves no meals, that a repeated one adds nothing, and that unusable values don't spoil the
 * rest. The second looks at a change made when the database is opened: settings of user version 29
 * get molluscs beside shellfish if the language is English.
 */
#include "tests/Stage/HealthStage.h"

#include "Managers/Migration/DataMigration.h"
#include "Managers/UserManager.h"
#include "TovuUtils/UserLocale.h"
#include "system/Storage/AppPaths.h"
#include "system/Storage/Settings.h"

#include <QTest>

class tst_DataMigration : public QObject
{
    Q_OBJECT
private:
    static QDateTime noon(int day) { return {QDate(2024, 5, day), QTime(12, 0)}; }
    static QVariantMap food(int day, int meal, double calories)
    {
        return {{"date", noon(day)}, {"mealType", meal}, {"calories", calories}};
    }

    // Some entries are unusable: a weight of 0, water without a volume, a workout called chess,
    // calories that are no number, a date that is a word. The run has to succeed in spite of them.
    const OldObjects m_objects{
        {"RMUserAttributes",
         {{{"birthDate", noon(1).addYears(-30)},
           {"height", 172.0},
           {"weight", 0.0},
           {"gender", 1},
           {"timeToGoal", 9}}}},
        {"RMUser", {{{"createdDate", noon(2)}}}},
        {"RMUserSettings", {{{"activity", 2}, {"diet", 4}}}},
        {"RMWater", {{{"date", noon(3)}, {"volume", 0.5}}, {{"date", noon(4)}}}},
        {"RMWeight", {{{"date", noon(3)}, {"weight", 80.5}}}},
        {"RMWorkout",
         {{{"date", noon(3)},
           {"type", "tennis"},
           {"duration", 1800.0},
           {"calories", 210.9},
           {"distance", 0.0}},
          {{"date", noon(3)}, {"type", "chess"}, {"duration", 1800.0}, {"calories", 1.0}, {"distance", 0.0}},
          {{"date", noon(3)},
           {"type", "golf"},
           {"duration", 1.0},
           {"calories", std::nan("")},
           {"distance", 0.0}}}},
        {"RMTrackedFood", {food(3, 0, 100), food(3, 0, 150.5), food(2, 7, 300), {{"date", "yesterday"}}}}};

private Q_SLOTS:
    void oldRecordsAreMovedOnce()
    {
        Settings::useMemory();
        HealthStage stage(noon(20), {}, false);
        const auto data = DataManager::open().value();
        UserManager user(*data, stage.health);

        // Stopped near its end, it leaves nothing behind.
        const auto file =
            Database::open(AppPaths::applicationSupport() + "/TovuKoviKit/db-kovi.sqlite").value();
        // ABORT undoes just the statement that failed, so migrate() itself has to take back the
        // meals it wrote before.
        QVERIFY(file->execute(
            "CREATE TRIGGER stop BEFORE INSERT ON appUsage BEGIN SELECT raise(ABORT, 'stop'); END"));
        QVERIFY(!DataMigration::migrate(m_objects, stage.records, user));
        QCOMPARE(stage.records.count<Meal>(), 0);
        QVERIFY(file->execute("DROP TRIGGER stop"));

        // The second pass gets the same objects and must add nothing: breakfast stays at 100 +
        // 150.5 = 250.5 with 2 items, not 501 with 4.
        for (int i = 0; i < 2; ++i) {
            QVERIFY(DataMigration::migrate(m_objects, stage.records, user));
            const Meal breakfast = **Meal::fetch(MealType::breakfast, noon(3).date());
            QCOMPARE(breakfast.calories, 250.5);
            QCOMPARE(breakfast.items, 2);
            QCOMPARE((*Meal::fetch(MealType::lunch, noon(2).date()))->calories, 300.0);
            QCOMPARE(stage.records.count<Water>(), 1);
            QCOMPARE(stage.records.count<Workout>(), 1);
        }
        const Workout tennis = stage.records.firstRow<Workout>(where("TRUE"))->value();
        // Cut off, not rounded: 210.9 becomes 210.
        QCOMPARE(tennis.calories, 210);
        // A distance of 0.0 is stored as none at all.
        QVERIFY(!tennis.distance && !tennis.isEditable);
        const UserAttributes person = **stage.records.fetchUserAttributes();
        // One person is put together from three old records: the date from RMUser, the gender from
        // RMUserAttributes, activity and diet from RMUserSettings.
        QCOMPARE(person.creationDate, noon(2));
        QCOMPARE(person.gender, "female");
        QCOMPARE(person.activity, "active");
        QCOMPARE(person.foodDiet, "pescatarian");
        QVERIFY(person.weight != 0.0);
        // This value changes its place, from the old attributes to the new settings.
        QCOMPARE(user.userSettings().timeToGoal, 9);
        QCOMPARE(AppUsage::firstUseDate()->value(), noon(2));
    }

    // English called one kind by the name of both.
    void whoLeftOutShellfishLeavesOutMolluscsToo_data()
    {
        QTest::addColumn<QString>("language");
        QTest::addColumn<QStringList>("before");
        QTest::addColumn<QStringList>("after");
        const auto row = [](const char *language, const QStringList &before, const QStringList &after) {
            QTest::addRow("%s, %s", language, qPrintable(before.join(u' '))) << language << before << after;
        };
        // The new entry stands right behind shellfish, and the order of the others stays.
        row("en", {"nuts", "shellfish", "egg"}, {"nuts", "shellfish", "molluscs", "egg"});
        row("en", {"molluscs", "shellfish"}, {"molluscs", "shellfish"});
        row("en", {"fish"}, {"fish"});
        row("fr", {"shellfish"}, {"shellfish"});
    }
    void whoLeftOutShellfishLeavesOutMolluscsToo()
    {
        QFETCH(const QString, language);
        QFETCH(const QStringList, before);
        QFETCH(const QStringList, after);
        // Set before the first open, because the outcome depends on the language at that time.
        UserLocale::setTextLanguage(language);
        // A failed QCOMPARE returns early, and the guard resets the language even then.
        const auto restore = qScopeGuard([] { UserLocale::setTextLanguage({}); });
        AppPaths::useTemporarySupport();
        // Opens the database anew at each call, which is when an older version is brought up to
        // date.
        const auto allergies = [] {
            return Records::first<RMUserSettings>(DataManager::open().value()->personal()).value()->allergies;
        };
        const auto store = [](const QStringList &chosen, std::optional<int> version = {}) {
            const auto data = DataManager::open().value();
            RMUserSettings settings;
            settings.allergies = chosen;
            QVERIFY(Records::put(data->personal(), settings));
            QVERIFY(!version || data->personal().setUserVersion(*version));
        };
        store(before, 29);
        QCOMPARE(allergies(), after);
        // Stored without setting the version back, so shellfish alone now stays as chosen.
        store(before); // they choose again
        QCOMPARE(allergies(), before);
    }
};

QTEST_GUILESS_MAIN(tst_DataMigration)
#include "tst_DataMigration.moc"
