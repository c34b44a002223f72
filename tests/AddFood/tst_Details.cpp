/*
 * Opens single views from a piece of QML and works them with keys, clicks and drags, without the
 * screens that normally lead there. Views that edit an entry need its row id, so the food is put
 * into the diary first. What a gesture did is read from the diary, or from a counter on the root
 * item that the QML handlers raise and count() reads back.
 */
#include "tests/Stage/Stage.h"

#include <QTest>

// What hands do in the screens around a meal.
class tst_Details : public QObject
{
    Q_OBJECT

    // In a large sheet.
    static void show(Stage &stage, const QString &content)
    {
        // The content takes the place of %1 inside the sheet, and its handlers reach the counter
        // as root.count. The sheet opens itself as soon as it is complete.
        const auto page = QStringLiteral("import Nomivo.AddFood\nItem { id: root; property int count: 0\n"
                                         "Sheet { kind: Sheet.Large; Component.onCompleted: open()\n%1\n} }");
        stage.show(page.arg(content).toUtf8());
    }
    static int count(const Stage &stage) { return stage.root()->property("count").toInt(); }

private Q_SLOTS:
    // The first key replaces the 150: "2.5", one step back and "7" leave 2.7. Return then confirms
    // nothing, because there is no serving.
    void aQuantityIsTypedOnTheKeyboard()
    {
        Stage stage;
        show(stage, QStringLiteral(R"(QuantityEditor {
            servings: []; serving: undefined; quantity: 150
            onConfirm: root.count++
        })"));
        stage.await("quantityEditor");
        stage.type("2.5");
        stage.press(Qt::Key_Backspace);
        stage.type("7");
        QVERIFY(stage.reads("2.7"));
        // Nothing is chosen that it could be a quantity of.
        stage.press(Qt::Key_Return);
        QCOMPARE(count(stage), 0);
    }

    void savingActsOnceAndStaysWhenItFails_data()
    {
        QTest::addColumn<bool>("works");
        QTest::newRow("stored") << true;
        QTest::newRow("refused") << false;
    }
    // A double click and Return make three attempts. When the handler returns true, the first one
    // closes the view and the other two must not count; when it returns false, all three do, and a
    // further click makes four.
    void savingActsOnceAndStaysWhenItFails()
    {
        QFETCH(bool, works);
        Stage stage;
        const qint64 entry = stage.diary().add(Stage::food("Apple", 52))->rowId;
        show(stage, QStringLiteral(R"(EditTrackedFoodView {
            trackedFoodId: %1
            addHandler: () => { root.count++; return %2 }
        })")
                        .arg(entry)
                        .arg(works ? QStringLiteral("true") : QStringLiteral("false")));
        stage.doubleClick("foodDetails/addFood");
        stage.press(Qt::Key_Return);
        if (works) {
            stage.awaitEnd("foodDetails");
            QCOMPARE(count(stage), 1);
        } else {
            // It can be tried again and again.
            QCOMPARE(count(stage), 3);
            stage.click("foodDetails/addFood");
            QCOMPARE(count(stage), 4);
        }
    }

    // The question depends on the amount, not on whether a button was touched. The second Escape
    // only closes the question; after one step up and one down the amount is the old one, and
    // Escape leaves at once.
    void aChangedAmountIsNotThrownAwayUnasked()
    {
        Stage stage;
        const qint64 entry = stage.diary().add(Stage::food("Apple", 52))->rowId;
        show(stage, QStringLiteral("EditTrackedFoodView { trackedFoodId: %1 }").arg(entry));
        stage.click("foodDetails/more");
        stage.press(Qt::Key_Escape);
        QVERIFY(stage.reads("Discard changes?"));
        stage.press(Qt::Key_Escape);
        stage.click("foodDetails/less"); // as it was
        stage.press(Qt::Key_Escape);
        stage.awaitEnd("foodDetails");
    }

    void afterTheAmountReturnGoesOn_data()
    {
        QTest::addColumn<bool>("typed");
        QTest::newRow("typed") << true;
        QTest::newRow("one more") << false;
    }
    // Both ways double the 52 calories of the entry to 104: typing 200, or one step up. Return
    // then saves without another click.
    void afterTheAmountReturnGoesOn()
    {
        QFETCH(bool, typed);
        Stage stage;
        const qint64 entry = stage.diary().add(Stage::food("Apple", 52))->rowId;
        show(stage, QStringLiteral("EditTrackedFoodView { trackedFoodId: %1 }").arg(entry));
        if (typed) {
            stage.click("foodDetails/quantity");
            stage.await("quantityEditor");
            stage.type("200");
            stage.press(Qt::Key_Return);
            // The next Return is meant for the details, so the editor must have closed before it
            // is pressed.
            stage.awaitEnd("quantityEditor");
        } else {
            stage.click("foodDetails/more");
        }
        stage.press(Qt::Key_Return);
        stage.awaitEnd("foodDetails");
        QCOMPARE(stage.diary().entry(entry).value()->totalCalories(), 104);
    }

    void aRowIsDrawnAway()
    {
        Stage stage;
        for (const char *name : {"Apple", "Bread", "Cheese"})
            QVERIFY(stage.diary().add(Stage::food(name, 52)));
        // The month counts from 0, so this is 17 June 2026, the day of the entries that were just
        // added.
        show(stage, QStringLiteral("MealRecapView { meal: 1; day: new Date(2026, 5, 17) }"));
        const auto foods = [&stage] { return stage.diary().foods(Stage::today)->size(); };
        const QPoint row = Stage::middle(stage.await("foodRow[1]"));
        stage.drag(row, {-25, 0}); // not far enough to mean it
        // This is far enough to uncover the delete button, which still has to be clicked. A drag
        // of 320 removes the row without it, as the last step shows.
        stage.drag(row, {-120, 0});
        stage.click("delete");
        QTRY_COMPARE(foods(), 2U);
        QTRY_COMPARE(stage.count("foodRow"), 2);
        // Starts 140 to the right of the middle, which leaves room for the long way to the left.
        stage.drag(Stage::middle(stage.find("foodRow[1]")) + QPoint(140, 0), {-320, 0});
        QTRY_COMPARE(foods(), 1U);
    }
};

QTEST_MAIN(tst_Details)
#include "tst_Details.moc"
