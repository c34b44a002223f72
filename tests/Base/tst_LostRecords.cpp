/*
 * Checks what the application makes of records that don't fit together: a meal's total that
 * contradicts the diary, and a person whose file is gone. Each test notes or changes a value,
 * restarts the stage and compares.
 */
#include "../Stage/Stage.h"

#include "TovuKoviKit/Health/HealthKitPerson.h"
#include "TovuKoviKit/Records/DataPersistenceManager.h"
#include "system/Storage/ReadingErrors.h"

// One of the two files is gone, as after an incomplete backup.
class TestLostRecords : public QObject
{
    Q_OBJECT

private Q_SLOTS:
    // One of the two files may be an older one than the other.
    void totalsFollowTheDiary()
    {
        Stage stage;
        QVERIFY(stage.diary().add(Stage::food("Soup", 347)));
        // Fetches the meal anew with each call, so the last comparison sees what is stored after
        // the restart and not the changed copy.
        const auto lunch = [] { return Meal::fetch(MealType::lunch, Clock::today()).value().value(); };
        Meal total = lunch();
        // The diary has a single lunch of 347, so 501 can't be right; the restart has to bring
        // back 347.
        total.calories = 501;
        QVERIFY(total.update());
        stage.restart();
        QCOMPARE(lunch().calories, 347.0);
    }

    void nobodyGetsThePlanOfSomebodyElse()
    {
        Stage stage;
        QVERIFY(stage.user().setBirthDate(34));
        QVERIFY(stage.user().setHeight(160));
        QVERIFY(stage.user().setWeight(52, Clock::now()));
        stage.open();
        const int target = stage.health().dailyCalorieTarget();
        const QString home = stage.text("calories");
        // A restart with both files in place comes first, to show that it alone neither changes
        // the target nor reports an error.
        stage.restart();
        QCOMPARE(stage.health().dailyCalorieTarget(), target);
        QVERIFY(!ReadingErrors::shared().any());

        QVERIFY(QFile::remove(stage.records().dbPath()));
        stage.restart();
        QVERIFY(ReadingErrors::shared().any());
        // The target has to be 0 rather than one worked out for a made-up person, and the text
        // then shows no slash.
        QCOMPARE(stage.health().dailyCalorieTarget(), 0);
        QVERIFY2(!stage.text("calories").contains(u'/'), qPrintable(stage.text("calories")));

        QVERIFY(stage.user().setBirthDate(34));
        QVERIFY(stage.user().setHeight(160));
        QVERIFY(stage.user().setWeight(52, Clock::now()));
        // The same three answers have to lead to the same text as before; it may follow a little
        // later, hence the polling.
        QTRY_COMPARE(stage.text("calories"), home);
    }
};

QTEST_MAIN(TestLostRecords)
#include "tst_LostRecords.moc"
