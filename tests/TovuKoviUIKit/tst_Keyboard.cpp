/*
 * Checks that a window can be used with the keyboard alone: where Tab begins and goes next, what
 * typing does, and which keys scroll. Each test builds a new window with a rail button on the left
 * and its own page beside it, then installs the focus handling on that window. Key presses follow,
 * and the name of the focused item tells where they led. The rail button comes first in the order,
 * which explains why many tests press Tab twice to reach the page.
 */
#include "../Stage/Scene.h"

#include "TovuKoviUIKit/Controls/WindowFocus.h"

#include <QTest>

// A window beside a rail, for somebody who has no mouse.
class KeyboardTest : public QObject
{
    Q_OBJECT

    std::unique_ptr<Scene> m_scene;

    // The page text goes in beside the rail and may hold several objects. Its strings use single
    // quotes, which QML accepts and C++ need not escape.
    void show(const QByteArray &page)
    {
        m_scene = std::make_unique<Scene>(
            "Item {\n AppButton { objectName: 'rail'; width: 80 }\n" + page + "\n}", QSize(400, 400));
        WindowFocus::installOn(m_scene->window());
    }
    // Empty when nothing has the focus, and also when the focused item has no object name.
    QString focus() const
    {
        const QQuickItem *item = m_scene->window()->activeFocusItem();
        return item ? item->objectName() : QString();
    }
    // Needs an item called "page" that can scroll.
    qreal scrolled() const { return m_scene->find("page")->property("contentY").toReal(); }

private Q_SLOTS:
    void beginsOnThePage()
    {
        // The page asks for the focus, so the first Tab passes over both the rail and the button
        // in the bar and lands in the text field.
        show("NavPage { x: 100; width: 300; height: 400; focus: true\n"
             "trailing: IconButton { objectName: 'add'; symbol: 'plus' }\n"
             "TextField { objectName: 'name'; text: 'Ada' } }");
        // What it is for comes first. What is typed there takes the place of what stood there.
        m_scene->press(Qt::Key_Tab);
        m_scene->type("Eve");
        // "AdaEve" would mean that the old text was not selected on arrival.
        QCOMPARE(m_scene->text("name"), "Eve");
        m_scene->press(Qt::Key_Backtab);
        QCOMPARE(focus(), "add");
        QVERIFY(m_scene->find("add")->property("visualFocus").toBool());
    }

    void returnTurnsAWelcomePage()
    {
        show("WelcomePage { objectName: 'page'; width: 400; height: 400; onContinued: heading = 'next' }");
        // No Tab comes first: Return has to work without anything being focused by hand.
        m_scene->press(Qt::Key_Return);
        QCOMPARE(m_scene->find("page")->property("heading"), "next");
    }

    void lettersGoIntoTheSearch()
    {
        show("SearchField { x: 100; width: 200 }");
        m_scene->press(Qt::Key_Tab, 2);
        m_scene->type("a");
        m_scene->press(Qt::Key_Tab);
        QCOMPARE(focus(), "clear");
        m_scene->type("b");
        // The letter typed on the clear button is added to the field's text, and the focus goes
        // back there with it.
        QCOMPARE(m_scene->text("searchField"), "ab");
        QCOMPARE(focus(), "searchField"); // Return would clear it otherwise.
    }

    void readsListsDownwards()
    {
        // Without a cache buffer the rows out of view do not exist yet. Tab has to bring the next
        // one into being before it can focus it, and Backtab likewise on the way up.
        show("ListView { objectName: 'page'; x: 100; width: 300; height: 400; model: 40; cacheBuffer: 0\n"
             "header: AppButton { objectName: 'head'; width: 200 }\n"
             "delegate: AppButton { required property int index; objectName: 'row' + index; width: 200 } }");
        m_scene->press(Qt::Key_Tab, 2);
        QCOMPARE(focus(), "head");
        for (int i = 0; i < 30; ++i) {
            m_scene->press(Qt::Key_Tab);
            QCOMPARE(focus(), QStringLiteral("row%1").arg(i));
        }
        // The focus is on row 29 after the first loop, so the way back begins at 28.
        for (int i = 28; i >= 0; --i) {
            m_scene->press(Qt::Key_Backtab);
            QCOMPARE(focus(), QStringLiteral("row%1").arg(i));
        }
    }

    void goesOnWhereARowWas()
    {
        show("Column { id: rows; x: 100; property int gone: -1\n"
             "Repeater { model: 4; Loader { required property int index; active: index !== rows.gone\n"
             "sourceComponent: AppButton { objectName: 'row' + index; width: 200; onClicked: rows.gone = "
             "index } } } }");
        // The three stops are the rail, row 0 and row 1.
        m_scene->press(Qt::Key_Tab, 3);
        QCOMPARE(focus(), "row1");
        m_scene->press(Qt::Key_Space);
        // The next Tab has to wait until the focused row is gone, as that is the case under test:
        // the focus goes on to its neighbour and does not start over.
        QTRY_VERIFY(!m_scene->sees("row1"));
        m_scene->press(Qt::Key_Tab);
        QCOMPARE(focus(), "row2");
    }

    // A question that was answered, and then another window comes to the front.
    void staysInTheSheetWhileTheWindowIsBehind()
    {
        show("Item { id: sheet; objectName: 'sheet' }\n"
             "AppButton { objectName: 'cancel'; x: 100; width: 80\n"
             "onClicked: { visible = false; sheet.forceActiveFocus() } }");
        QVERIFY(QTest::qWaitForWindowActive(m_scene->window()));
        m_scene->press(Qt::Key_Tab, 2);
        QCOMPARE(focus(), "cancel");
        m_scene->press(Qt::Key_Space);
        // The button hides itself and hands the focus to the sheet, which is not a Tab stop. This
        // is the state that has to survive the change of windows.
        QCOMPARE(focus(), "sheet");
        QWindow other;
        other.show();
        other.requestActivate();
        QVERIFY(QTest::qWaitForWindowActive(&other));
        QTest::qWait(150); // as long as a lost keyboard is given to find its way
        m_scene->window()->requestActivate();
        QVERIFY(QTest::qWaitForWindowActive(m_scene->window()));
        QCOMPARE(focus(), "sheet");
    }

    void scrollsWhereNothingElseWantsTheKeys()
    {
        show("Flickable { objectName: 'page'; x: 100; width: 300; height: 400; contentHeight: 2000\n"
             "KeyboardHints.coveredBelow: 100\n"
             "AppButton { objectName: 'low'; y: 700; width: 200; height: 50 } }");
        m_scene->press(Qt::Key_PageDown);
        QCOMPARE(scrolled(), 360.);
        m_scene->press(Qt::Key_End);
        // The end is the content height less the page height: 2000 - 400.
        QCOMPARE(scrolled(), 1600.);
        m_scene->press(Qt::Key_Home);
        QCOMPARE(scrolled(), 0.);
        // Not under the bar at the foot of the page
        m_scene->press(Qt::Key_Tab, 2);
        QCOMPARE(focus(), "low");
        // The button ends at 750 and the bar covers the lowest 100 of the 400 visible pixels, so
        // the page has to scroll by at least 450.
        QVERIFY(scrolled() >= 700 + 50 + 100 - 400);
    }
};

QTEST_MAIN(KeyboardTest)
#include "tst_Keyboard.moc"
