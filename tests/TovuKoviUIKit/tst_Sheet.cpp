/*
 * Drives a sheet through a real window with simulated keys, mouse, wheel and touch, and checks its
 * phases, signals, place on screen and keyboard focus. Each test builds its own Scene from QML
 * text, opens a sheet through the helpers at the top or by input, acts on it, and then reads the
 * result. Checks without waiting pin down what has to hold at once, while the QTRY ones allow for
 * animation and deferred work. A sheet's panel and content have to exist before the helpers can
 * look inside, so opening comes first.
 */
#include "../Stage/Reach.h"
#include "../Stage/Scene.h"

#include "TovuKoviUIKit/Controls/WindowFocus.h"
#include "TovuKoviUIKit/Sheets/SheetStack.h"

#include <QSignalSpy>

namespace {

// A screen with a button and a sheet whose content is a list below a button.
const QByteArray screen = R"(
Item {
    id: root
    property var value
    property int filled: 0
    Button { objectName: "opener"; text: "Open"; onClicked: sheet.open() }
    Sheet {
        id: sheet
        objectName: "sheet"
        item: root.value
        kind: Sheet.Fixed
        sheetHeight: 400
        showCloseButton: true
        Column {
            Component.onCompleted: ++root.filled
            Button { objectName: "done"; width: 120; height: 40; text: "Done"; onClicked: sheet.close() }
            Button { objectName: "dismiss"; width: 120; height: 40; text: "Dismiss"; onClicked: SheetStack.dismiss() }
            Text { objectName: "shown"; text: sheet.presentedItem ? sheet.presentedItem.name : "" }
            ListView {
                objectName: "list"
                width: 393
                height: 280
                model: 40
                delegate: Text { required property int index; height: 40; text: index }
            }
        }
    }
})";

// For tests that drag a sheet or have to catch it in the middle of closing. Scenes that leave this
// argument out take Scene's default, which the tests without motion rely on.
constexpr auto moving = Scene::Movement::Full;

} // namespace

// Qt Test runs the private slots one after another and calls a slot ending in _data first to fill
// the table for its namesake. The static helpers stand outside the slots section, so they aren't
// run as tests. No sheet or scene is kept in a member, so no test depends on what an earlier one
// left behind.
class tst_Sheet : public QObject
{
    Q_OBJECT

    static SheetPresenter *open(const Scene &scene, const QString &name = QStringLiteral("sheet"))
    {
        // The name is the objectName in the QML text, and the scene has to outlive the returned
        // pointer, which nobody here owns.
        auto *sheet = scene.object<SheetPresenter>(name);
        sheet->open();
        return waitOpen(sheet);
    }
    static SheetPresenter *waitOpen(SheetPresenter *sheet)
    {
        // A failed QVERIFY merely leaves the function it stands in, so the caller would go on with
        // a sheet that isn't open. Ending the whole run lets callers use the result without
        // checking it.
        if (!QTest::qWaitFor([sheet] { return sheet->phase() == SheetPresenter::Open; }, 3000))
            qFatal("The sheet doesn't open.");
        return sheet;
    }
    static QQuickItem *inside(const SheetPresenter *sheet, const QString &name)
    {
        // The search goes down through all descendants of the panel. Null means either that there
        // is no panel or that the content has no such item; most callers use the result directly
        // and so need an open sheet, while closesOnceInEveryWay takes null as proof that the
        // content is gone.
        return sheet->panel() ? sheet->panel()->findChild<QQuickItem *>(name) : nullptr;
    }
    static QRectF place(const SheetPresenter *sheet)
    {
        // Mapping to the scene takes in the panel's current position, so during a drag or an
        // animation this gives where the panel is at that moment. It needs a panel, and so a sheet
        // that has been opened.
        return sheet->panel()->mapRectToScene(sheet->panel()->boundingRect());
    }

private Q_SLOTS:
    void closesOnceInEveryWay_data()
    {
        QTest::addColumn<QString>("way");
        // These texts are matched again in the test below, where the last branch takes whatever
        // has no branch of its own, at present "from inside".
        for (const char *way :
             {"Escape", "click outside", "drag", "flick", "button", "round button", "from inside"})
            QTest::newRow(way) << QString::fromLatin1(way);
    }
    void closesOnceInEveryWay()
    {
        QFETCH(QString, way);
        Scene scene(screen, {393, 800}, moving);
        auto *opener = scene.find(QStringLiteral("opener"));
        // The opener gets the focus first and is then pressed by key, so that there is a definite
        // place for the focus to return to after closing.
        opener->forceActiveFocus(Qt::TabFocusReason);
        scene.press(Qt::Key_Space);
        SheetPresenter *sheet = waitOpen(scene.object<SheetPresenter>(QStringLiteral("sheet")));
        QVERIFY(!opener->hasActiveFocus());
        // The spies start after the opening, so they count just what the closing emits.
        QSignalSpy closed(sheet, &SheetPresenter::closed);
        QSignalSpy dismissed(sheet, &SheetPresenter::dismissed);

        // The sheet is 400 high in a window of 800, so its top edge lies at 400 and this point 20
        // below it, to the right of the buttons, which are 120 wide.
        const QPoint grip(300, 420);
        if (way == QLatin1String("Escape"))
            scene.press(Qt::Key_Escape);
        else if (way == QLatin1String("click outside"))
            scene.click(QPoint(200, 100));
        else if (way == QLatin1String("drag"))
            scene.drag(grip, {0, 260});
        else if (way == QLatin1String("flick"))
            scene.drag(grip, {0, 190}, false);
        else if (way == QLatin1String("button"))
            scene.click(Scene::middle(inside(sheet, QStringLiteral("done"))));
        else if (way == QLatin1String("round button"))
            scene.click(QPoint(393 - 20 - 18, 800 - 400 + 16 + 18));
        else
            scene.click(Scene::middle(inside(sheet, QStringLiteral("dismiss"))));

        // Checked without waiting: the phase changes together with the input, while closed() comes
        // only at the end of the movement. Without motion there might be no such moment to
        // observe.
        QCOMPARE(sheet->phase(), SheetPresenter::Closing);
        QCOMPARE(closed.size(), 0);
        // The keyboard is back where it was at once; what is pressed again in haste counts for nothing.
        QTRY_VERIFY(opener->hasActiveFocus());
        // The content still exists while the sheet moves out, so the button can be found and hit.
        // If this click counted, one of the signals below could come twice.
        scene.click(Scene::middle(inside(sheet, QStringLiteral("done"))));
        QTRY_COMPARE(sheet->phase(), SheetPresenter::Closed);
        // Gives signals or deletions that are still queued a chance to arrive, so that a second
        // one would show up in the counts.
        QCoreApplication::processEvents();
        QCOMPARE(closed.size(), 1);
        QCOMPARE(dismissed.size(), 1);
        // The content is built for each opening and is gone after closing, which is why the QML
        // text can count openings in "filled".
        QVERIFY(!inside(sheet, QStringLiteral("done")));
    }

    void worksWithoutMotion()
    {
        Scene scene(screen, {393, 800});
        auto *opener = scene.find(QStringLiteral("opener"));
        opener->forceActiveFocus();
        auto *sheet = scene.object<SheetPresenter>(QStringLiteral("sheet"));
        // Both signals write into one list, because two separate spies would give the counts but
        // not which signal came first.
        QStringList order;
        connect(sheet, &SheetPresenter::dismissed, this, [&order] { order += QStringLiteral("dismissed"); });
        connect(sheet, &SheetPresenter::closed, this, [&order] { order += QStringLiteral("closed"); });
        // Nobody calls open() here: a value bound to the sheet's item is enough to open it.
        scene.root()->setProperty("value", QVariantMap{{"id", 1}, {"name", "Apple"}});
        QTRY_COMPARE(sheet->phase(), SheetPresenter::Open);
        scene.root()->setProperty("value", QVariantMap{{"id", 2}, {"name", "Pear"}});
        // Waiting for the second content comes first. Right after the change the phase might still
        // be the Open of the first sheet, and the next check would then pass too early.
        QTRY_COMPARE(scene.root()->property("filled").toInt(), 2);
        QTRY_COMPARE(sheet->phase(), SheetPresenter::Open);
        QVERIFY(!opener->hasActiveFocus());
        scene.press(Qt::Key_Escape);
        // The first "closed" belongs to Apple, which made way for Pear without being dismissed.
        // Escape then gives "dismissed" followed by "closed" for Pear, so the order within one
        // closing is checked too.
        QTRY_COMPARE(order, QStringList({QStringLiteral("closed"), QStringLiteral("dismissed"),
                                         QStringLiteral("closed")}));
        QVERIFY(opener->hasActiveFocus());
    }

    void aDoubleClickIsOneClick_data()
    {
        QTest::addColumn<bool>("moves");
        QTest::newRow("with motion") << true;
        QTest::newRow("without") << false;
    }
    void aDoubleClickIsOneClick()
    {
        QFETCH(bool, moves);
        Scene scene(R"(
Item {
    id: root
    property int pressed: 0
    Button { objectName: "opener"; width: 393; height: 100; onClicked: sheet.open() }
    Button { y: 600; width: 393; height: 200; onClicked: ++root.pressed }
    Sheet {
        id: sheet
        objectName: "sheet"
        kind: Sheet.Fixed
        sheetHeight: 400
        Item { Button { objectName: "done"; y: 200; width: 393; height: 180; onClicked: sheet.close() } }
    }
})",
                    {393, 800}, moves ? moving : Scene::Movement::Reduced);
        auto *sheet = scene.object<SheetPresenter>(QStringLiteral("sheet"));
        // The opener lies above the sheet, which begins at 400. If the second click were taken as
        // one outside the sheet, it would close what the first one has just opened.
        scene.doubleClick(QStringLiteral("opener"));
        waitOpen(sheet);
        // This button lies over the one that starts at 600 behind the sheet. A second click that
        // got through after the first had closed the sheet would raise "pressed" to 1.
        scene.doubleClick(QStringLiteral("done"));
        QTRY_COMPARE(sheet->phase(), SheetPresenter::Closed);
        QCOMPARE(scene.root()->property("pressed").toInt(), 0);
    }

    void onlyTheFirstButtonOfTheMouseClosesIt()
    {
        Scene scene(screen, {393, 800});
        SheetPresenter *sheet = open(scene);
        for (const Qt::MouseButton button : {Qt::RightButton, Qt::MiddleButton}) {
            // One point near the top edge of the sheet, one in its list and one outside it, each
            // tried with both buttons, so six clicks in all have to leave the sheet open.
            for (const QPoint place : {QPoint(300, 420), QPoint(300, 600), QPoint(200, 100)})
                QTest::mouseClick(scene.window(), button, {}, place);
        }
        QCOMPARE(sheet->phase(), SheetPresenter::Open);
        // The same outside point with the left button does close it, which shows that the clicks
        // above failed because of their button and not because of their place.
        scene.click(QPoint(200, 100));
        QTRY_COMPARE(sheet->phase(), SheetPresenter::Closed);
    }

    void staysAfterAShortDrag()
    {
        Scene scene(screen, {393, 800}, moving);
        SheetPresenter *sheet = open(scene);
        const QRectF before = place(sheet);
        QTest::mousePress(scene.window(), Qt::LeftButton, {}, {300, 420});
        // Fourteen steps of 10 take the pointer from 420 to 560, with a pause at each so that the
        // movement has a realistic speed.
        for (int y = 430; y <= 560; y += 10)
            QTest::mouseMove(scene.window(), {300, y}, 10);
        // The pointer has gone 140, but the sheet need not have followed all of it, since a drag
        // begins only after the pointer has moved some way. Hence the margin of 40.
        QVERIFY(place(sheet).top() > before.top() + 100);
        // The pointer rests for 200 ms before it lets go. Without the pause the speed of the last
        // steps could count as a flick and close the sheet.
        QTest::mouseRelease(scene.window(), Qt::LeftButton, {}, {300, 560}, 200);
        QTRY_COMPARE(place(sheet), before);
        QCOMPARE(sheet->phase(), SheetPresenter::Open);
    }

    void aScrolledListKeepsItsDrag()
    {
        Scene scene(screen, {393, 800}, moving);
        SheetPresenter *sheet = open(scene);
        QQuickItem *list = inside(sheet, QStringLiteral("list"));
        const QPoint middle = Scene::middle(list);
        scene.drag(middle, {0, -120});
        // The list has to be away from its start and at rest before the next drag; otherwise its
        // own movement would blur which of the two, list or sheet, takes the gesture.
        QTRY_VERIFY(list->property("contentY").toReal() > 50);
        QTRY_VERIFY(!list->property("moving").toBool());
        const QRectF before = place(sheet);
        scene.drag(middle, {0, 60});
        // The drag goes downwards, as one that closes a sheet does, but the scrolled list has room
        // to go back and takes it, so the sheet may not shift at all.
        QCOMPARE(place(sheet), before);
        // At its start the list has nothing left to scroll in that direction. The next drag begins
        // on the list too, yet it has to move the sheet and leave contentY at 0.
        list->setProperty("contentY", 0);
        scene.drag({middle.x(), 520}, {0, 250});
        QCOMPARE(sheet->phase(), SheetPresenter::Closing);
        QCOMPARE(list->property("contentY").toReal(), 0);
    }

    void aTouchPullsItToo()
    {
        Scene scene(screen, {393, 800}, moving);
        SheetPresenter *sheet = open(scene);
        // The test owns the device. Being declared after the scene, it is destroyed before it.
        const std::unique_ptr<QPointingDevice> finger(QTest::createTouchDevice());
        const QPoint start = Scene::middle(inside(sheet, QStringLiteral("list")));
        QTest::touchEvent(scene.window(), finger.get()).press(0, start);
        for (int i = 1; i <= 10; ++i) {
            QTest::qWait(10);
            // Each touchEvent() is a temporary that sends its event when the statement ends, so
            // every step arrives separately. Ten steps of 23 make 230, where the finger is then
            // lifted.
            QTest::touchEvent(scene.window(), finger.get()).move(0, start + QPoint(0, 23 * i));
        }
        QTest::touchEvent(scene.window(), finger.get()).release(0, start + QPoint(0, 230));
        QCOMPARE(sheet->phase(), SheetPresenter::Closing);
    }

    void onlyItsOwnButtonsCloseAFixedQuestion()
    {
        Scene scene(screen, {393, 800}, moving);
        SheetPresenter *sheet = open(scene);
        // From here on Escape, a click outside and even a drag of 300, longer than the 260 that
        // closes the sheet elsewhere, must have no effect.
        sheet->setProperty("isDismissable", false);
        scene.press(Qt::Key_Escape);
        scene.click(QPoint(200, 100));
        scene.drag({300, 420}, {0, 300});
        QCOMPARE(sheet->phase(), SheetPresenter::Open);

        // The round button alone asks the handler.
        QQmlEngine *engine = scene.window()->engine();
        const QPoint round(393 - 20 - 18, 800 - 400 + 16 + 18);
        // The handler is a JavaScript function whose result decides: false keeps the sheet open,
        // true lets it close, although isDismissable is still false in both cases.
        sheet->setProperty("closeHandler",
                           QVariant::fromValue(engine->evaluate(QStringLiteral("(() => false)"))));
        scene.click(round);
        QCOMPARE(sheet->phase(), SheetPresenter::Open);
        sheet->setProperty("closeHandler",
                           QVariant::fromValue(engine->evaluate(QStringLiteral("(() => true)"))));
        scene.click(round);
        QCOMPARE(sheet->phase(), SheetPresenter::Closing);
    }

    void followsAnOptionalValue()
    {
        Scene scene(screen, {393, 800}, moving);
        auto *sheet = scene.object<SheetPresenter>(QStringLiteral("sheet"));
        QSignalSpy closed(sheet, &SheetPresenter::closed);
        QSignalSpy dismissed(sheet, &SheetPresenter::dismissed);
        const auto show = [&scene](const QVariant &value) { scene.root()->setProperty("value", value); };
        const auto food = [](int id, const char *name) { return QVariantMap{{"id", id}, {"name", name}}; };
        const auto shown = [sheet] {
            // Reads the text without a check for null, so it may be called only while the content
            // exists, which includes the time of closing.
            return inside(sheet, QStringLiteral("shown"))->property("text").toString();
        };
        const auto filled = [&scene] { return scene.root()->property("filled").toInt(); };

        show(food(1, "Apple"));
        waitOpen(sheet);
        QCOMPARE(shown(), QStringLiteral("Apple"));
        // The same food, changed: the sheet stays.
        show(food(1, "Green apple"));
        // The id is what tells one value from another: it is 1 both times, so the new name reaches
        // the existing content and "filled" stays at 1.
        QCOMPARE(sheet->phase(), SheetPresenter::Open);
        QCOMPARE(shown(), QStringLiteral("Green apple"));
        QCOMPARE(filled(), 1);
        // Another one: the old sheet goes first, with what it showed.
        show(food(2, "Pear"));
        QCOMPARE(sheet->phase(), SheetPresenter::Closing);
        // The text is bound to presentedItem and not to root.value, which is already Pear. The
        // sheet moving out therefore keeps its old text until the new content is built.
        QCOMPARE(shown(), QStringLiteral("Green apple"));
        QTRY_COMPARE(closed.size(), 1);
        waitOpen(sheet);
        QCOMPARE(shown(), QStringLiteral("Pear"));
        QCOMPARE(filled(), 2);
        // Giving way to another value emits closed() but not dismissed(). The same holds below,
        // where the value is taken away: dismissed() is for closing by the user.
        QCOMPARE(dismissed.size(), 0);
        // An empty QVariant arrives in QML as undefined, and that closes the sheet without a call
        // to close().
        show({});
        QTRY_COMPARE(closed.size(), 2);
        QCOMPARE(dismissed.size(), 0);
    }

    void theInnermostGoesFirst()
    {
        Scene scene(R"(
            Item {
                Sheet {
                    objectName: "outer"
                    kind: Sheet.Large
                    Item {
                        TextField { objectName: "field"; focus: true }
                        Sheet { objectName: "inner"; kind: Sheet.Fixed; sheetHeight: 200; Button { text: "Inner" } }
                    }
                }
            })",
                    {393, 800}, moving);
        SheetPresenter *outer = open(scene, QStringLiteral("outer"));
        QQuickItem *field = inside(outer, QStringLiteral("field"));
        field->forceActiveFocus();
        // The inner sheet is part of the outer one's content, so it can be looked up only once
        // that is open.
        auto *inner = outer->panel()->findChild<SheetPresenter *>(QStringLiteral("inner"));
        inner->open();
        waitOpen(inner);
        // Tab stays in the innermost sheet.
        scene.press(Qt::Key_Tab, 3);
        QVERIFY(inner->panel()->isAncestorOf(scene.window()->activeFocusItem()));
        scene.press(Qt::Key_Escape);
        // One Escape closes one sheet. The outer one is checked at once, before the inner has
        // finished, and afterwards the focus is back in the field it was taken from.
        QCOMPARE(outer->phase(), SheetPresenter::Open);
        QTRY_COMPARE(inner->phase(), SheetPresenter::Closed);
        QVERIFY(field->hasActiveFocus());

        // Closing the outer one takes the inner one along; both say so.
        inner->open();
        waitOpen(inner);
        QStringList order;
        connect(inner, &SheetPresenter::closed, this, [&order] { order += QStringLiteral("inner"); });
        connect(outer, &SheetPresenter::closed, this, [&order] { order += QStringLiteral("outer"); });
        outer->close();
        QTRY_COMPARE(order, QStringList({QStringLiteral("inner"), QStringLiteral("outer")}));
        QCOMPARE(SheetStack::of(scene.window())->count(), 0);
    }

    void hasTheHeightOfItsKind_data()
    {
        QTest::addColumn<QByteArray>("sheet");
        QTest::addColumn<QSize>("window");
        QTest::addColumn<QRectF>("expected");
        // The expected rectangles follow from the window. A sheet at the bottom has its top at
        // window height less sheet height, as in 800 - 300 = 500, and never above 10, so a wish
        // for 900 gives 790.
        const QSize phone(400, 800);
        const auto fitted = [](int height) {
            return "Item { implicitHeight: " + QByteArray::number(height) + " }";
        };
        QTest::newRow("fixed") << QByteArray("kind: Sheet.Fixed; sheetHeight: 300; Item {}") << phone
                               << QRectF(0, 500, 400, 300);
        QTest::newRow("never to the top")
            << QByteArray("kind: Sheet.Fixed; sheetHeight: 900; Item {}") << phone << QRectF(0, 10, 400, 790);
        // A floating sheet keeps 9 free on three sides: 400 - 2 * 9 = 382 wide, with its lower
        // edge at 641 + 150 = 791. The centred one has the same width and (800 - 200) / 2 = 300
        // above it.
        QTest::newRow("floating") << QByteArray("kind: Sheet.Floating; sheetHeight: 150; Item {}") << phone
                                  << QRectF(9, 641, 382, 150);
        QTest::newRow("centred") << QByteArray("kind: Sheet.CenterFloating; sheetHeight: 200; Item {}")
                                 << phone << QRectF(9, 300, 382, 200);
        QTest::newRow("fitted") << fitted(300) << phone << QRectF(0, 500, 400, 300);
        // The bar adds 64 to the content's 300, which gives 364 and a top at 436.
        QTest::newRow("fitted with a bar") << QByteArray("NavPage { title: \"Water\"; " + fitted(300) + "}")
                                           << phone << QRectF(0, 436, 400, 364);
        QTest::newRow("medium") << QByteArray("kind: Sheet.Medium; Item {}") << phone
                                << QRectF(0, 400, 400, 400);
        // Half of 500 would be 250, but in a window this low the sheet takes everything below 10
        // instead.
        QTest::newRow("medium, small window")
            << QByteArray("kind: Sheet.Medium; Item {}") << QSize(400, 500) << QRectF(0, 10, 400, 490);
        QTest::newRow("large") << QByteArray("kind: Sheet.Large; Item {}") << phone
                               << QRectF(0, 10, 400, 790);
        const QByteArray page = "kind: Sheet.Page; ";
        QTest::newRow("page") << page + fitted(300) << phone << QRectF(0, 10, 400, 790);
        // In a wide window the page is 540 wide and centred: (1200 - 540) / 2 = 330 and (800 -
        // 300) / 2 = 250. Without a height of its own it keeps 32 free above and below, so 800 -
        // 64 = 736.
        QTest::newRow("page in a wide window")
            << page + fitted(300) << QSize(1200, 800) << QRectF(330, 250, 540, 300);
        QTest::newRow("page of no height of its own")
            << page + "Item {}" << QSize(1200, 800) << QRectF(330, 32, 540, 736);
        QTest::newRow("wide window") << fitted(300) << QSize(1200, 800) << QRectF(330, 250, 540, 300);
        QTest::newRow("spread") << QByteArray("kind: Sheet.Spread; Item {}") << phone
                                << QRectF(0, 10, 400, 790);
        QTest::newRow("spread in a wide window")
            << QByteArray("kind: Sheet.Spread; Item {}") << QSize(1200, 800) << QRectF(60, 32, 1080, 736);
        const QByteArray columns = "kind: Sheet.Spread; AdaptiveColumns { primary: Item { height: 500 } }";
        QTest::newRow("spread, no higher than its columns")
            << columns << QSize(1200, 800) << QRectF(60, 150, 1080, 500);
        // The columns want 500 but the margins of 32 leave 436. In the lowest window they would
        // leave just 296, so the margin shrinks to 10 and the sheet gets 340.
        QTest::newRow("spread, low window") << columns << QSize(1200, 500) << QRectF(60, 32, 1080, 436);
        QTest::newRow("spread, lowest window") << columns << QSize(1200, 360) << QRectF(60, 10, 1080, 340);
    }
    void hasTheHeightOfItsKind()
    {
        QFETCH(QByteArray, sheet);
        QFETCH(QSize, window);
        Scene scene("Item { Sheet { objectName: \"sheet\"; " + sheet + "} }", window, moving);
        // The place is final here because open() returns only in the phase Open; measured earlier,
        // the panel could still be on its way.
        QTEST(place(open(scene)), "expected");
    }

    void growsWithItsContentAndByHand()
    {
        Scene scene(R"(
            Item {
                id: root
                property real wish: 200
                Sheet { objectName: "fitted"; Item { implicitHeight: root.wish } }
                Sheet { objectName: "medium"; kind: Sheet.Medium; Item {} }
            })",
                    {400, 800}, moving);
        SheetPresenter *fitted = open(scene, QStringLiteral("fitted"));
        scene.root()->setProperty("wish", 350);
        // The sheet stays at the bottom and grows upwards: 800 - 350 = 450.
        QTRY_COMPARE(place(fitted).top(), 450);
        fitted->close();
        QTRY_COMPARE(fitted->phase(), SheetPresenter::Closed);

        SheetPresenter *medium = open(scene, QStringLiteral("medium"));
        // Starts 100 below the top edge at 400. Dragging a medium sheet upwards makes it as high
        // as a large one, with its top at 10.
        scene.drag({100, 500}, {0, -300});
        QTRY_COMPARE(place(medium).top(), 10);
        // At 330 this is further than the drag that closes a fixed sheet, but an enlarged sheet
        // first falls back to its medium height, 800 / 2 = 400, and stays open.
        scene.drag({100, 300}, {0, 330});
        QTRY_COMPARE(place(medium).top(), 400);
        QCOMPARE(medium->phase(), SheetPresenter::Open);
    }

    void leavesTheScreenInUseWhenItDoesNotBlock()
    {
        Scene scene(R"(
            Item {
                id: root
                property int clicks: 0
                Button { text: "Behind"; width: 393; height: 100; onClicked: ++root.clicks }
                Sheet { objectName: "sheet"; kind: Sheet.Fixed; sheetHeight: 200; isBlocking: false; Item {} }
            })",
                    {393, 800}, moving);
        SheetPresenter *sheet = open(scene);
        QCOMPARE(place(sheet), QRectF(0, 600, 393, 200));
        // Outside the sheet, which starts at 600, and on the button behind it. For a blocking
        // sheet such a click closes; here it has to reach the button and leave the sheet open.
        scene.click(QPoint(200, 50));
        QCOMPARE(scene.root()->property("clicks").toInt(), 1);
        QCOMPARE(sheet->phase(), SheetPresenter::Open);
        scene.drag({200, 620}, {0, 150});
        QCOMPARE(sheet->phase(), SheetPresenter::Closing);
    }

    void theKeyboardBelongsToItsContent()
    {
        Scene scene(R"(
            NavStack {
                id: below
                initialItem: NavPage {
                    Sheet {
                        objectName: "sheet"
                        NavStack {
                            objectName: "inner"
                            initialItem: NavPage { titleView: SearchField { objectName: "search"; focus: true } }
                            function more() { push(page) }
                        }
                    }
                }
                Component { id: page; NavPage { title: "Page" } }
                function more() { push(page) }
            })",
                    {393, 800}, moving);
        auto *outerStack = scene.root();
        // Two steps forward and one back leave two pages in the outer stack, so a "Back" that got
        // behind the sheet would have somewhere to go and would show as a depth of 1.
        QMetaObject::invokeMethod(outerStack, "more");
        QMetaObject::invokeMethod(outerStack, "back");
        QTRY_VERIFY(!outerStack->property("busy").toBool());
        QMetaObject::invokeMethod(outerStack, "more");
        SheetPresenter *sheet = open(scene);
        QQuickItem *search = inside(sheet, QStringLiteral("search"));
        // Nothing is clicked before typing: the field with "focus: true" has to receive the keys
        // just because the sheet opened.
        scene.type(QStringLiteral("apple"));
        QCOMPARE(search->property("text").toString(), QStringLiteral("apple"));

        // "Back" goes back inside, never behind the sheet.
        QQuickItem *innerStack = inside(sheet, QStringLiteral("inner"));
        QMetaObject::invokeMethod(innerStack, "more");
        QTRY_VERIFY(!innerStack->property("busy").toBool());
        // The first press takes the inner stack from depth 2 to 1. The second finds nothing left
        // to go back to inside, and that is the one that could slip through to the outer stack.
        scene.press(Qt::Key_Left, 2, Qt::AltModifier);
        QCOMPARE(innerStack->property("depth").toInt(), 1);
        QCOMPARE(outerStack->property("depth").toInt(), 2);
        QVERIFY(search->hasActiveFocus());

        // Escape goes to the search field first, which clears its text. Only with the field empty
        // does the next press reach the sheet.
        scene.press(Qt::Key_Escape);
        QVERIFY(search->property("text").toString().isEmpty());
        QCOMPARE(sheet->phase(), SheetPresenter::Open);
        scene.press(Qt::Key_Escape);
        QCOMPARE(sheet->phase(), SheetPresenter::Closing);
    }

    void contentHigherThanTheWindowScrolls()
    {
        Scene scene(R"(
            Item {
                id: root
                property bool done: false
                Sheet {
                    objectName: "sheet"
                    Item {
                        implicitHeight: 700
                        Button { y: 650; width: 200; height: 40; text: "Done"; onClicked: root.done = true }
                    }
                }
            })",
                    {400, 400}, moving);
        SheetPresenter *sheet = open(scene);
        // At most 390 of the 700 can be seen, so the content has to move by 310 or more, further
        // than one drag of 300. Neither drag may move the sheet away.
        scene.drag({200, 380}, {0, -300});
        scene.drag({200, 380}, {0, -300});
        // A press on a Flickable that is still moving stops it instead of clicking, so the click
        // has to wait.
        QTRY_VERIFY(!Reach::page(scene.window())->property("moving").toBool());
        // Scrolled to its end, the content's lower edge lies at 400, and the middle of the button,
        // 670 down the content, at 400 - 700 + 670 = 370.
        scene.click(QPoint(100, 370));
        QVERIFY(scene.root()->property("done").toBool());
        QCOMPARE(sheet->phase(), SheetPresenter::Open);
    }

    void aButtonBelowAnotherSheetIsNotLit()
    {
        Scene scene(R"(
            Item {
                Sheet {
                    objectName: "lower"
                    kind: Sheet.Large
                    Item {
                        Button {
                            objectName: "more"
                            width: 120; height: 40
                            hoverEnabled: true
                            onClicked: upper.open()
                        }
                    }
                }
                Sheet { id: upper; objectName: "upper"; kind: Sheet.Fixed; sheetHeight: 300; Item {} }
            })",
                    {393, 800}, moving);
        const auto *more = inside(open(scene, QStringLiteral("lower")), QStringLiteral("more"));
        WindowFocus::installOn(scene.window()); // as in the application, after the overlay is there
        const QPoint place = Scene::middle(more);
        QTest::mouseMove(scene.window(), place);
        QTRY_VERIFY(more->property("hovered").toBool());
        scene.click(place);
        waitOpen(scene.object<SheetPresenter>(QStringLiteral("upper")));
        // This point is on the upper sheet, which starts at 500. The button below has to learn
        // that the pointer has left, even though another sheet now takes the mouse.
        QTest::mouseMove(scene.window(), {200, 700});
        QTRY_VERIFY(!more->property("hovered").toBool());
    }

    void opensAgainWhileItCloses()
    {
        Scene scene(screen, {393, 800}, moving);
        SheetPresenter *sheet = open(scene);
        QSignalSpy closed(sheet, &SheetPresenter::closed);
        sheet->close();
        // Opening during the closing doesn't turn the movement round: the sheet closes completely,
        // with its signal, and then opens with new content, hence a "filled" of 2.
        sheet->open();
        QTRY_COMPARE(closed.size(), 1);
        waitOpen(sheet);
        QCOMPARE(scene.root()->property("filled").toInt(), 2);
    }

    void theWheelTurnsWhatLiesOnTop()
    {
        Scene scene(R"(
Item {
    Sheet {
        objectName: "outer"; kind: Sheet.Large
        Item {
            Flickable { objectName: "below"; anchors.fill: parent; contentHeight: 3000 }
            Sheet {
                objectName: "inner"; kind: Sheet.Large
                Flickable { objectName: "above"; contentHeight: 3000 }
            }
        }
    }
})",
                    {393, 800});
        auto *outer = scene.object<SheetPresenter>(QStringLiteral("outer"));
        outer->open();
        waitOpen(outer);
        auto *inner = outer->panel()->findChild<SheetPresenter *>(QStringLiteral("inner"));
        // With only the outer sheet open the wheel scrolls its own content. After the inner one
        // opens, the same point belongs to that sheet's content.
        scene.turnWheel({200, 400}, -2);
        QTRY_VERIFY(scene.find(QStringLiteral("below"))->property("contentY").toReal() > 0);
        inner->open();
        waitOpen(inner);
        scene.turnWheel({200, 400}, -2);
        QTRY_VERIFY(scene.find(QStringLiteral("above"))->property("contentY").toReal() > 0);
    }

    void twoMakeNoCross()
    {
        Scene scene(R"(
Item {
    Sheet { objectName: "narrow"; kind: Sheet.Page }
    Sheet { objectName: "wide"; kind: Sheet.Spread; AdaptiveColumns { primary: Item { height: 500 } } }
    Sheet { objectName: "upper"; kind: Sheet.Page; Item { implicitHeight: 300 } }
    Sheet { objectName: "high"; kind: Sheet.Page }
})",
                    {1400, 900});
        // Near the corner the page lies beside the sheets while the window is wide, so this pixel
        // shows how much the background is darkened.
        const auto page = [&scene] { return scene.window()->grabWindow().pixelColor(5, 5); };
        const QColor light = page();
        SheetPresenter *narrow = open(scene, QStringLiteral("narrow"));
        const QColor darkened = page();
        QVERIFY(darkened != light);
        SheetPresenter *wide = open(scene, QStringLiteral("wide"));
        SheetPresenter *upper = open(scene, QStringLiteral("upper"));
        // The narrow sheet is 540 wide and higher than the 500 of the wide one, so it would stick
        // out above and below it like a cross and is hidden. The upper one, 540 by 300, fits
        // within the wide one, which therefore stays visible.
        QTRY_COMPARE(narrow->panel()->opacity(), 0);
        QCOMPARE(wide->panel()->opacity(), 1);
        scene.window()->resize(600, 900); // where each fills the width
        QTRY_COMPARE(narrow->panel()->opacity(), 1);
        scene.window()->resize(1400, 900);
        QTRY_COMPARE(narrow->panel()->opacity(), 0);
        upper->close();
        QTRY_COMPARE(upper->phase(), SheetPresenter::Closed);
        // Closing the upper sheet changes nothing here, since the wide one still lies over the
        // narrow one.
        QCOMPARE(narrow->panel()->opacity(), 0);
        QCOMPARE(page(), darkened); // not twice, for a single sheet that is seen
        SheetPresenter *high = open(scene, QStringLiteral("high"));
        // With no height of its own this page is higher than the 500 of the wide sheet and sticks
        // out again, so now the wide one is hidden until it closes.
        QTRY_COMPARE(wide->panel()->opacity(), 0);
        high->close();
        QTRY_COMPARE(wide->panel()->opacity(), 1);
        wide->close();
        QTRY_COMPARE(narrow->panel()->opacity(), 1);
    }

    // It covers everything, and a drag still gets rid of it.
    void fillsTheWindow()
    {
        Scene scene(R"(
Item {
    Button { objectName: "origin"; x: 40; y: 700; width: 100; height: 40 }
    Sheet { objectName: "sheet"; kind: Sheet.Full; Item { objectName: "inside" } }
})",
                    {393, 800});
        auto *sheet = scene.object<SheetPresenter>(QStringLiteral("sheet"));
        // The origin is a button in the lower part of the window; the open sheet must fill the
        // window regardless of it.
        sheet->setProperty("origin", QVariant::fromValue(scene.find(QStringLiteral("origin"))));
        QVERIFY(!SheetStack::isCovered(scene.window()));
        open(scene);
        QCOMPARE(place(sheet), QRectF(0, 0, 393, 800));
        QVERIFY(SheetStack::isCovered(scene.window()));
        QSignalSpy closed(sheet, &SheetPresenter::closed);
        scene.drag({200, 100}, {0, 500});
        QTRY_COMPARE(closed.count(), 1);
        // Covered follows the sheet: false before opening, true while it fills the window, and
        // false again once it has gone.
        QTRY_VERIFY(!SheetStack::isCovered(scene.window()));
    }
};

// Supplies main() with an application object and runs the tests. Because the class with Q_OBJECT
// stands in a .cpp file, its generated moc code has to be included after it.
QTEST_MAIN(tst_Sheet)
#include "tst_Sheet.moc"
