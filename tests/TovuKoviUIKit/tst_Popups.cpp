/*
 * Opens menus and a question card in a scene and answers them by keyboard and mouse. The menu
 * writes the text of the chosen row to the root's chosen property, and the card adds its answers
 * to a list, so a test can tell a choice from a mere closing. Popups open and close over time:
 * tests wait for opened before they send input and for the end of closing before they look at
 * focus or open again.
 */
#include "../Stage/Scene.h"

#include "TovuKoviUIKit/Controls/WindowFocus.h"

#include <QSignalSpy>

// Menus and questions, as people use them.
class tst_Popups : public QObject
{
    Q_OBJECT

    static constexpr const char *menu = R"(
        Item {
            id: root
            property string chosen
            Button { id: button; objectName: "button"; x: 300; y: 20; text: "More"; onClicked: menu.openAt(button) }
            AppMenu {
                id: menu
                objectName: "menu"
                AppMenuItem { text: "Edit"; onTriggered: root.chosen = text }
                AppMenu {
                    title: "Move to"
                    AppMenuItem { text: "Lunch"; ticked: true; onTriggered: root.chosen = text }
                    AppMenuItem { text: "Dinner"; onTriggered: root.chosen = text }
                }
                AppMenuItem { text: "Delete"; destructive: true; onTriggered: root.chosen = text }
            }
        })";

    // The popup itself is no item and has no place in the scene, so its geometry is reached
    // through its content.
    static QQuickItem *content(const QObject *popup)
    {
        return popup->property("contentItem").value<QQuickItem *>();
    }
    static QRectF place(const QObject *popup)
    {
        // The parent of the content is the whole box with its padding, and that is what has to fit
        // into the window.
        const QQuickItem *box = content(popup)->parentItem();
        return box->mapRectToScene(box->boundingRect());
    }

private Q_SLOTS:
    // Opened by keyboard, the menu already has its first row selected, so Return alone picks Edit
    // and two Downs reach Delete.
    void aMenuByKeyboard_data()
    {
        QTest::addColumn<QList<int>>("keys");
        QTest::addColumn<QString>("chosen");
        QTest::newRow("first") << QList<int>{Qt::Key_Return} << "Edit";
        QTest::newRow("last") << QList<int>{Qt::Key_Down, Qt::Key_Down, Qt::Key_Return} << "Delete";
        // Up from the first row wraps round to the last.
        QTest::newRow("last, backwards") << QList<int>{Qt::Key_Up, Qt::Key_Return} << "Delete";
        QTest::newRow("End") << QList<int>{Qt::Key_End, Qt::Key_Return} << "Delete";
        QTest::newRow("Home") << QList<int>{Qt::Key_End, Qt::Key_Home, Qt::Key_Return} << "Edit";
        // Down selects "Move to", Right opens it on Lunch, and the next Down reaches Dinner.
        QTest::newRow("submenu") << QList<int>{Qt::Key_Down, Qt::Key_Right, Qt::Key_Down, Qt::Key_Return}
                                 << "Dinner";
        QTest::newRow("none") << QList<int>{Qt::Key_Down, Qt::Key_Escape} << "";
    }
    void aMenuByKeyboard()
    {
        QFETCH(QList<int>, keys);
        Scene scene(menu, {393, 800});
        auto *opened = scene.object<QObject>(QStringLiteral("menu"));
        // The button gets focus the way Tab would give it, so Space opens the menu as it does for
        // somebody at the keyboard.
        scene.find(QStringLiteral("button"))->forceActiveFocus(Qt::TabFocusReason);
        scene.press(Qt::Key_Space);
        QTRY_VERIFY(opened->property("opened").toBool());
        for (const int key : keys)
            scene.press(Qt::Key(key));
        QTRY_VERIFY(!opened->property("visible").toBool());
        QTEST(scene.root()->property("chosen").toString(), "chosen");
        // Closing has to return the focus to the button, or the next key would go nowhere useful.
        QTRY_VERIFY(scene.find(QStringLiteral("button"))->hasActiveFocus());
    }

    // Opened by mouse, the menu has no row selected yet. The first Down therefore lands on Edit,
    // where it would already pass on to "Move to" after opening by keyboard, and Up lands on
    // Delete.
    void aMenuOpenedByMouseTakesKeys_data()
    {
        QTest::addColumn<int>("key");
        QTest::addColumn<QString>("chosen");
        QTest::newRow("down") << int(Qt::Key_Down) << "Edit";
        QTest::newRow("up") << int(Qt::Key_Up) << "Delete";
        QTest::newRow("Return") << int(Qt::Key_Return) << "Edit";
    }
    void aMenuOpenedByMouseTakesKeys()
    {
        QFETCH(int, key);
        Scene scene(menu, {393, 800});
        WindowFocus::installOn(scene.window());
        auto *opened = scene.object<QObject>(QStringLiteral("menu"));
        // Also when it was the keyboard that led to its button.
        scene.find(QStringLiteral("button"))->forceActiveFocus(Qt::TabFocusReason);
        scene.click(Scene::middle(scene.find(QStringLiteral("button"))));
        QTRY_VERIFY(opened->property("opened").toBool());
        scene.press(Qt::Key(key));
        // Confirms the row the first key led to. In the row for Return it is the second one, and
        // the choice must still be Edit.
        scene.press(Qt::Key_Return);
        QTRY_VERIFY(!opened->property("visible").toBool());
        QTEST(scene.root()->property("chosen").toString(), "chosen");
    }

    void aSubmenuByMouse_data()
    {
        QTest::addColumn<QSize>("window");
        // A window of 393 has no room for two menus side by side, so the submenu takes the place
        // of the first. At 900 it opens beside it.
        QTest::newRow("in its place") << QSize(393, 800);
        QTest::newRow("beside it") << QSize(900, 600);
    }
    void aSubmenuByMouse()
    {
        QFETCH(QSize, window);
        Scene scene(menu, window);
        auto *opened = scene.object<QObject>(QStringLiteral("menu"));
        scene.click(Scene::middle(scene.find(QStringLiteral("button"))));
        QTRY_VERIFY(opened->property("opened").toBool());
        const auto row = [](const QObject *owner, int index) {
            QQuickItem *item = nullptr;
            // itemAt belongs to the QML type and is called by name. The cast is needed because
            // invokeMethod takes a non-const object.
            QMetaObject::invokeMethod(const_cast<QObject *>(owner), "itemAt",
                                      Q_RETURN_ARG(QQuickItem *, item), Q_ARG(int, index));
            return item;
        };
        auto *submenu = row(opened, 1)->property("subMenu").value<QObject *>();
        // The pointer rests on the row before it is pressed, as with a real mouse, so hovering and
        // clicking together must still leave the submenu open.
        QTest::mouseMove(scene.window(), Scene::middle(row(opened, 1)));
        scene.click(Scene::middle(row(opened, 1)));
        QTRY_VERIFY(submenu->property("opened").toBool());
        scene.click(Scene::middle(row(submenu, 1)));
        QCOMPARE(scene.root()->property("chosen").toString(), QStringLiteral("Dinner"));
        // A choice in the submenu closes both menus.
        QTRY_VERIFY(!submenu->property("visible").toBool() && !opened->property("visible").toBool());
    }

    void aMenuStaysInTheWindow()
    {
        // The button is moved close to the corners in turn, so the menu has to open above or below
        // it and shift sideways as needed.
        for (const QPoint corner : {QPoint(0, 0), QPoint(300, 20), QPoint(0, 750), QPoint(300, 750)}) {
            Scene scene(menu, {393, 800});
            auto *opened = scene.object<QObject>(QStringLiteral("menu"));
            auto *button = scene.find(QStringLiteral("button"));
            button->setPosition(corner);
            // The second round finds a menu that has been placed and closed before, and it must
            // not end up elsewhere. The label names the round in a failure.
            for (const char *time : {"first", "second"}) {
                scene.click(Scene::middle(button));
                QTRY_VERIFY(opened->property("opened").toBool());
                const QRectF now = place(opened);
                QVERIFY2(QRectF(0, 0, 393, 800).contains(now), time);
                // The menu must not cover the button that opened it.
                QVERIFY2(!now.intersects(button->mapRectToScene(button->boundingRect())), time);
                // A click outside closes the menu and does nothing else.
                scene.click(QPoint(200, 400));
                QTRY_VERIFY(!opened->property("visible").toBool());
            }
        }
    }

    void oneAnswerAQuestion()
    {
        Scene scene(R"(
            Item {
                id: root
                property var answers: []
                PopupCard {
                    objectName: "card"
                    title: "Delete this activity?"
                    confirmButton: "Delete"
                    dismissButton: "Keep"
                    onConfirmed: root.answers.push("confirm")
                    onDismissed: root.answers.push("dismiss")
                }
            })",
                    {393, 800});
        auto *card = scene.object<QObject>(QStringLiteral("card"));
        // The signal is named by a string because the card is only known as a QObject here.
        QSignalSpy closed(card, SIGNAL(closed()));
        const auto open = [&] {
            QMetaObject::invokeMethod(card, "open");
            QTRY_VERIFY(card->property("opened").toBool());
        };
        const auto answers = [&scene] { return scene.root()->property("answers").toList().size(); };
        open();
        // Two buttons fit next to each other. The third one set at the end changes that.
        QVERIFY(card->property("sideBySide").toBool());
        // The second Return arrives while the card is closing and must not answer again.
        scene.press(Qt::Key_Return, 2);
        QCOMPARE(answers(), 1);
        QTRY_COMPARE(closed.size(), 1);

        open();
        // A click outside closes the card, as Escape does below, but neither counts as confirm or
        // dismiss: the list still holds the one answer from before.
        scene.click(QPoint(200, 30));
        QTRY_COMPARE(closed.size(), 2);
        open();
        scene.press(Qt::Key_Escape);
        QTRY_COMPARE(closed.size(), 3);
        QCOMPARE(answers(), 1);

        card->setProperty("cancelButton", "Later");
        QVERIFY(!card->property("sideBySide").toBool());
    }
};

QTEST_MAIN(tst_Popups)
#include "tst_Popups.moc"
