/*
 * Listens to what assistive technology would be told, by role and by words, on the whole of home
 * and on small scenes. Ears reads the names and states in a window and the notifications sent out,
 * while Keyboard and Stage act without a mouse where that matters. News arrives after the action,
 * so it is waited for. The cases cover names, states, announcements and where the focus goes.
 */
#include "tests/Stage/Ears.h"
#include "tests/Stage/Keyboard.h"
#include "tests/Stage/Scene.h"
#include "tests/Stage/Stage.h"

#include <QTest>

// What a screen reader says of home and of the controls that stand for something.
class TestSpoken : public QObject
{
    Q_OBJECT

private Q_SLOTS:
    void homeSaysWhatItHolds()
    {
        Stage stage;
        QVERIFY(stage.diary().add(Stage::food("Soup", 300)));
        stage.open();
        QTRY_VERIFY(Ears::hears(stage.window(), QAccessible::Heading, "Lunch, 300"));
        // The words stop at the comma, so the figure after it is left open, as with the water
        // below.
        QTRY_VERIFY(Ears::hears(stage.window(), QAccessible::Button, "Calories left, "));
        stage.click("water/add");
        QTRY_VERIFY(Ears::hears(stage.window(), QAccessible::Notification, "Water, "));
    }

    void aReachedGoalIsNoOrder()
    {
        const Scene scene(R"(Item {
            ToastHost { anchors.fill: parent }
            Component.onCompleted: ToastQueue.show("qrc:/qt/qml/TovuKoviUIKit/Goals/GoalCelebrationView.qml",
                                                   { goals: [1], achievedCount: 1, totalGoalsCount: 4 }, ToastStyle.Dimming, 0)
        })",
                          {393, 400});
        // Makes sure the scene has something to say before any news is waited for.
        QVERIFY(!Ears::listen(scene.window()).isEmpty());
        for (const char *news : {"Goal reached, Step goal", "Goals reached: 2 of 4"})
            QTRY_VERIFY(Ears::hears(scene.window(), QAccessible::Notification, news));
    }

    void theNextFoodFollowsARemovedOne()
    {
        Stage stage({.moves = true});
        for (const char *name : {"Soup", "Bread", "Apple"})
            QVERIFY(stage.diary().add(Stage::food(name, 100)));
        stage.open();
        QVERIFY(!Ears::listen(stage.window()).isEmpty());
        // Returns an empty text while nothing has the focus, so it can be asked at any time, also
        // in the middle of a removal.
        const auto focused = [&] {
            const QQuickItem *item = stage.window()->activeFocusItem();
            return item ? item->property("text").toString() : QString();
        };
        while (!focused().contains("Bread"))
            stage.press(Qt::Key_Tab);
        // Bread goes first and the focus passes to Apple, the row after it. Apple is the last row,
        // so its removal leads back to Soup. With no food left, the focus lands on the button that
        // adds one.
        for (const char *next : {"Apple", "Soup", "Add food"}) {
            stage.press(Qt::Key_Return);
            stage.awaitReady("remove");
            stage.press(Qt::Key_Up); // from the first entry to the last
            stage.press(Qt::Key_Return);
            QTRY_VERIFY(Ears::hears(stage.window(), QAccessible::Notification, "Removed from lunch"));
            // On failure the message tells what had the focus instead.
            QTRY_VERIFY2(focused().contains(next), qPrintable(focused()));
        }
    }

    void anAmountIsSetByEar()
    {
        Stage stage;
        QVERIFY(stage.diary().add(Stage::food("Soup", 300)));
        stage.open();
        QVERIFY(!Ears::listen(stage.window()).isEmpty());
        // Waits for a notification and returns whether it came, so each QVERIFY fails at the step
        // that was silent.
        const auto says = [&](const char *news) {
            return QTest::qWaitFor(
                [&] { return Ears::hears(stage.window(), QAccessible::Notification, news); });
        };
        Keyboard::press(stage, "foodRow/more");
        Keyboard::press(stage, "setQuantity");
        Keyboard::press(stage, "more");
        // One step up adds a whole serving: 100 g with 300 Cal become 600 Cal.
        QVERIFY(says("600 Cal"));
        Keyboard::press(stage, "less");
        QVERIFY(says("300 Cal"));
        stage.press(Qt::Key_Space); // at its end it says so again, and keeps the keyboard
        QCOMPARE(stage.window()->activeFocusItem()->objectName(), "less");
        // A figure on the page is the amount.
        stage.press(Qt::Key_4);
        stage.await("quantityEditor");
        // This Return confirms the figure in the editor, and the one after awaitEnd saves the
        // page. Sent too early, the second would still go to the editor.
        stage.press(Qt::Key_Return);
        stage.awaitEnd("quantityEditor");
        stage.press(Qt::Key_Return);
        // The 4 are grams and not servings: 300 Cal for 100 g make 12 Cal for 4 g.
        QVERIFY(says("4 g, 12 Cal"));
    }

    void textsAreHeardOnce()
    {
        const Scene scene(R"(Item {
            NavPage {
                title: "Lunch"
                Column {
                    AppText { text: "Soup" }
                    AppText { text: "<b>Two</b> eggs"; textFormat: Text.StyledText }
                    AppButton { text: "Add food" }
                    Row {
                        Spoken.text: "Protein 20 g"
                        AppText { text: "20 g" }
                        AppText { text: "Protein" }
                    }
                }
            }
        })",
                          {393, 400});
        QTRY_VERIFY(Ears::hears(scene.window(), QAccessible::Grouping, "Lunch"));
        QStringList heard;
        for (const Ears::Heard &one : Ears::listen(scene.window())) {
            // The title is heard as a grouping and was checked above, so it is left out here.
            // Paragraphs and buttons are where a text could be heard twice, once for the control
            // and once for the text inside it.
            if (one.role == QAccessible::Paragraph || one.role == QAccessible::Button)
                heard.append(one.name);
        }
        // The markup of "Two" is not read out, and the words given to the row replace its two
        // texts, so "20 g" and "Protein" don't turn up alone.
        QCOMPARE(heard, QStringList({"Soup", "Two eggs", "Add food", "Protein 20 g"}));
    }

    void controlsSayHowTheyStand()
    {
        const Scene scene(R"(Column {
            AppSwitch { text: "Tray"; on: true }
            Segments { options: ["Day", "Week"]; currentIndex: 1; name: "Range" }
            IconButton { symbol: "heart"; text: "Favourite"; checkable: true; Spoken.checked: true }
        })",
                          {393, 400});
        // Finds a control by role and exact name. One that isn't there yet gives a state with no
        // flag set, so the waiting checks below keep trying until it appears.
        const auto state = [&](QAccessible::Role role, const QString &name) -> QAccessible::State {
            for (const Ears::Heard &one : Ears::listen(scene.window())) {
                if (one.role == role && one.name == name)
                    return one.state;
            }
            return {};
        };
        QTRY_VERIFY(state(QAccessible::CheckBox, "Tray").checked);
        // An icon button that can be checked is announced as a check box, like the switch.
        QTRY_VERIFY(state(QAccessible::CheckBox, "Favourite").checked);
        // Segments are heard as page tabs, and index 1 is the second option, "Week".
        QTRY_VERIFY(state(QAccessible::PageTab, "Week").selected);
        QVERIFY(!state(QAccessible::PageTab, "Day").selected);
    }

    void daysAndFoodsSayWhatTheyAre_data()
    {
        QTest::addColumn<QStringList>("heard");
        QTest::addColumn<QString>("shownDay");
        // The name of the row is also the locale the Stage is built with, so it can't be reworded.
        // The first text is the food, the last the day once it is chosen.
        QTest::newRow("en_GB") << QStringList{"Soup, 100 g, 300 kcal, More options",
                                              "Monday, 15 June 2026, selected"}
                               << "15 Jun"; // some versions of ICU have a comma before it
        QTest::newRow("fr_FR") << QStringList{"Soup, 100 g, 300 kcal, Plus d’actions",
                                              "lundi 15 juin 2026, sélectionné"}
                               << "Lundi 15 juin";
    }
    void daysAndFoodsSayWhatTheyAre()
    {
        QFETCH(QStringList, heard);
        QFETCH(QString, shownDay);
        Stage stage({.locale = QString::fromLatin1(QTest::currentDataTag())});
        QVERIFY(stage.diary().add(Stage::food("Soup", 300)));
        stage.open();
        const auto hears = [&](QAccessible::Role role, const QString &words) {
            return Ears::hears(stage.window(), role, words);
        };
        QTRY_VERIFY(hears(QAccessible::Button, heard.first()));
        // The day text ends in "selected", so it must be missing while today is chosen and be
        // heard after the 15th was pressed.
        QVERIFY(!hears(QAccessible::Button, heard.last()));
        Keyboard::press(stage, "2026-06-15");
        // The change of day is announced in the form the title shows, which in French begins with
        // a capital, unlike the name of the button.
        QTRY_VERIFY(hears(QAccessible::Notification, shownDay));
        QTRY_VERIFY(hears(QAccessible::Button, heard.last()));
    }
};

QTEST_MAIN(TestSpoken)
#include "tst_Spoken.moc"
