/*
 * Plays click paths through the running app and then reads the diary, so a row passes only when
 * the food was stored, whatever the screen shows. Each data row holds a path, the day to select
 * and the food expected at lunch. The test function opens a fresh Stage, replays the path step by
 * step and waits for the entry. A second test starts from a keyboard shortcut and also checks the
 * texts that name day and meal.
 */
#include "tests/Stage/Stage.h"

#include <QTest>

// From the main screen to a food in the diary, every click counted.
class tst_FromHome : public QObject
{
    Q_OBJECT

private Q_SLOTS:
    void clicksToLogAFood_data()
    {
        QTest::addColumn<QStringList>("clicks"); // what is typed stands in quotes
        QTest::addColumn<QDate>("day");
        QTest::addColumn<QString>("food");
        QTest::newRow("from the plus button") << QStringList{"plus",
                                                             "searchFood",
                                                             "'banana'",
                                                             "searchResults/select",
                                                             "confirmQuantity",
                                                             "addSelected",
                                                             "logToJournal"}
                                              << Stage::today << "Banana";
        // Paths that start at a meal end without logToJournal, while those from the plus button
        // need it as a last click.
        QTest::newRow("from a meal of yesterday")
            << QStringList{"lunch/addFood",        "searchFood",      "'banana'",
                           "searchResults/select", "confirmQuantity", "addSelected"}
            << Stage::today.addDays(-1) << "Banana";
        QTest::newRow("in words") << QStringList{"plus", "describeFood", "'a banana'", "continue",
                                                 "logToJournal"}
                                  << Stage::today << "Banana";
        QTest::newRow("in words, to a meal of yesterday")
            << QStringList{"lunch/addFood", "describeFood", "'a banana'", "continue"}
            << Stage::today.addDays(-1) << "Banana";
        QTest::newRow("eaten lately")
            << QStringList{"lunch/addFood", "searchFood", "recentFoods/select", "addSelected"} << Stage::today
            << "Rye bread";
    }
    void clicksToLogAFood()
    {
        QFETCH(QStringList, clicks);
        QFETCH(QDate, day);
        Stage stage;
        // This gives recentFoods its Rye bread. Eight days back is neither of the days tested, so
        // lunch still starts empty and the count of 1 below holds.
        QVERIFY(stage.diary().add(Stage::food("Rye bread", 80, MealType::lunch, Stage::today.addDays(-8))));
        stage.open();
        stage.health().setSelectedDate(day);
        for (const QString &name : clicks) {
            if (name.startsWith(u'\'')) {
                // The click before may have opened either the search or the description, so
                // whichever field appears first will do.
                stage.awaitThat([&] { return stage.sees("searchField") || stage.sees("description"); });
                stage.type(name.sliced(1).chopped(1));
            } else {
                stage.click(name);
            }
        }
        // A lambda, because QTRY_COMPARE evaluates its expression again and again and needs a
        // fresh read of the diary each time.
        const auto lunch = [&] { return stage.diary().foods(day, MealType::lunch).value(); };
        QTRY_COMPARE(lunch().size(), 1u);
        QTEST(lunch().front().name, "food");
    }

    // The search says where the food goes, and the note where it went, though nobody chose a meal.
    void searchNamesDayAndMeal()
    {
        const QDate day = Stage::today.addDays(-1);
        Stage stage;
        stage.open();
        stage.health().setSelectedDate(day);
        stage.press(Qt::Key_F, 1, Qt::ControlModifier);
        stage.await("searchField");
        QVERIFY(stage.reads("Lunch, Tue, Jun 16"));
        stage.type("banana");
        for (const char *name : {"searchResults/select", "confirmQuantity", "addSelected", "logToJournal"})
            stage.click(name);
        // The note may appear late, so it is retried; once it is there, the diary is read just
        // once.
        QTRY_VERIFY(stage.reads("Added to lunch · Jun 16"));
        QCOMPARE(stage.diary().foods(day, MealType::lunch)->size(), 1u);
    }
};

QTEST_MAIN(tst_FromHome)
#include "tst_FromHome.moc"
