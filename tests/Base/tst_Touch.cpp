/*
 * Plays fingers on a virtual touch screen against the application's window and checks when a tap
 * may press something. A way in the notation of Ways leads to a page, which is then flicked, or
 * sent sliding by a tap, and touched again while it moves; that must open nothing. stopAndPress
 * does this for flicked pages and then taps once more at rest, so that a thing which can't be
 * pressed at all doesn't pass. The last three tests ask the reverse: neither the wheel nor a
 * second finger may keep a press from counting.
 */
#include "tests/Stage/Reach.h"
#include "tests/Stage/Ways.h"

#include "Onboarding/Flow/OnboardingCoordinatorViewModel.h"

#include "system/Storage/Settings.h"

#include <QGuiApplication>
#include <QPointingDevice>
#include <QStyleHints>
#include <QTest>

using Flow = OnboardingCoordinatorViewModel;

// The application in the hands of somebody who has a touch screen.
class tst_Touch : public QObject
{
    Q_OBJECT
private:
    const std::unique_ptr<QPointingDevice> m_screen{QTest::createTouchDevice()};

    void tap(const Stage &stage, QPoint point)
    {
        QTest::touchEvent(stage.window(), m_screen.get()).press(0, point);
        QTest::touchEvent(stage.window(), m_screen.get()).release(0, point);
    }
    // Lets go while it still moves.
    void flick(const Stage &stage, QPoint from, QPoint by)
    {
        QTest::touchEvent(stage.window(), m_screen.get()).press(0, from);
        constexpr int moves = 6;
        for (int i = 1; i <= moves; ++i) {
            QTest::qWait(10);
            // Six steps, 10 ms apart: for (0, -60) the finger is at -10, then at -20 and so on to
            // -60.
            QTest::touchEvent(stage.window(), m_screen.get()).move(0, from + by * i / moves);
        }
        QTest::qWait(10); // else it would be thrown at ten times that speed
        QTest::touchEvent(stage.window(), m_screen.get()).release(0, from + by);
    }
    // Of the things with this name, the one that a finger finds at this moment.
    static QQuickItem *inReach(const Stage &stage, const QString &name)
    {
        const QRect window(QPoint(), stage.window()->size());
        // Goes from the last to the first and takes the one whose middle lies in the window and
        // accepts a press there. Null means that none does at this moment, so callers ask again.
        for (int i = stage.count(name) - 1; i >= 0; --i) {
            QQuickItem *item = stage.find(QStringLiteral("%1[%2]").arg(name).arg(i));
            const QPoint middle = Hands::middle(item);
            if (window.contains(middle) && Reach::takesPress(item, middle))
                return item;
        }
        return nullptr;
    }
    static bool isMoving(const QQuickItem *item)
    {
        // The movement may be that of a page around the thing, so the question goes up through the
        // parents. A property that an item lacks reads as false, and the null above the topmost
        // item ends the climb.
        return item && (item->property("moving").toBool() || item->property("glides").toBool() ||
                        isMoving(item->parentItem()));
    }
    // Flicks there and back until a thing moves by, taps it while it moves, and then again where it has come
    // to rest.
    void stopAndPress(Stage &stage, const QString &thing, QPoint way, const std::function<bool()> &isPressed)
    {
        stage.window()->setPosition(200, 100);
        stage.awaitReady(thing);
        QQuickItem *item = nullptr;
        // Looks anew and keeps the find in item, since a flick may have carried the former one out
        // of reach.
        const auto sees = [&] { return (item = inReach(stage, thing)) != nullptr; };
        const bool isStopped = stage.awaitThat([&] {
            if (!sees())
                return false;
            flick(stage, Hands::middle(item), way);
            // Turned round for the next try, so that repeated flicks don't all push the page
            // against the same end.
            way = -way;
            if (!sees() || !isMoving(item))
                return false;
            tap(stage, Hands::middle(item));
            return true;
        });
        QVERIFY(isStopped);
        // Asked at once and again when the thing is ready, as what a press opens may come late.
        QVERIFY(!isPressed());
        stage.awaitReady(thing);
        QVERIFY(!isPressed());
        // The same tap at rest has to work, else the checks above would prove nothing.
        QVERIFY(stage.awaitThat([&] { return sees() && !isMoving(item); }));
        tap(stage, Hands::middle(item));
        QVERIFY(stage.awaitThat(isPressed));
    }

private Q_SLOTS:
    void initTestCase()
    {
        // A tap here isn't the second half of one that came before: no hand is as fast.
        QGuiApplication::styleHints()->setMouseDoubleClickInterval(0);
    }

    // Each row names the way to a page, the thing to tap on it, what a press on that thing would
    // open, and the flick that sets the page moving.
    void aTapThatStopsAPagePressesNothing_data()
    {
        QTest::addColumn<QString>("way");
        QTest::addColumn<QString>("thing");
        QTest::addColumn<QString>("opened");
        QTest::addColumn<QPoint>("flick");

        const QPoint up(0, -60);
        QTest::newRow("search") << "plus searchFood ?searchField 'banana' ?searchResults/foodRow"
                                << "searchResults/foodRow"
                                << "foodDetails" << up;
        QTest::newRow("review")
            << "plus describeFood ?description "
               "'two_eggs,_toast,_an_apple,_milk,_rice,_a_banana,_yogurt' continue ?review"
            << "draft/quantity"
            << "quantityEditor" << up;
        // Five workouts are added, numbered from 0, so the last one to look for is workout[4].
        QTest::newRow("activities")
            << "@nobody " + QStringLiteral("activity/add running ?duration '30' add ").repeated(5) +
                   "activity ?workout[4]"
            << "workout"
            << "edit" << up;
        QTest::newRow("recipes") << "recipesTab ?recipeCard"
                                 << "recipeCard"
                                 << "recipe" << up;
        QTest::newRow("row of recipes") << "recipesTab ?recipeCard"
                                        << "recipeCard"
                                        << "recipe" << QPoint(-60, 0);
        QTest::newRow("trends") << "profileTab ?weightCard"
                                << "nutritionCard"
                                << "journal" << up;
    }
    void aTapThatStopsAPagePressesNothing()
    {
        QFETCH(QString, way);
        QFETCH(QString, thing);
        QFETCH(QString, opened);
        QFETCH(QPoint, flick);
        const Ways::Surroundings surroundings(way);
        Stage stage(surroundings.setting);
        stage.open({393, 560});
        Ways::walk(stage, way, [](const QString &) {});
        Settings::shared().set(QStringLiteral("reducedMotion"), false); // which rows of cards glide with
        stopAndPress(stage, thing, flick, [&] { return stage.sees(opened); });
    }
    // Pages that were sent on their way by a tap.
    void norWhileAPageSlidesBy_data()
    {
        QTest::addColumn<QString>("way");
        QTest::addColumn<QString>("sender");
        QTest::addColumn<QString>("thing");
        QTest::addColumn<QString>("opened");
        QTest::newRow("search") << "plus searchFood ?searchField 'banana' ?searchResults/foodRow"
                                << "searchTabs/segment[1]"
                                << "searchResults/foodRow"
                                << "foodDetails";
        QTest::newRow("meal plan") << "recipesTab openMealPlan ?plannedMeal"
                                   << "weekdays/tab[2]"
                                   << "plannedMeal"
                                   << "recipe";
    }
    void norWhileAPageSlidesBy()
    {
        QFETCH(QString, way);
        QFETCH(QString, sender);
        QFETCH(QString, thing);
        QFETCH(QString, opened);
        Stage stage({.profile = QStringLiteral("S1")});
        stage.open();
        Ways::walk(stage, way, [](const QString &) {});
        Settings::shared().set(QStringLiteral("reducedMotion"), false);
        // Where the thing lies at rest. A different place later shows that the page is sliding,
        // without asking isMoving.
        const QPointF rest = stage.awaitReady(thing)->mapToScene({});
        tap(stage, Hands::middle(stage.awaitReady(sender)));
        QQuickItem *item = nullptr;
        QVERIFY(
            stage.awaitThat([&] { return (item = inReach(stage, thing)) && item->mapToScene({}) != rest; }));
        tap(stage, Hands::middle(item));
        // Looks only when the sender is ready again, so that something that opens a little late is
        // noticed too.
        stage.awaitReady(sender);
        QVERIFY(!stage.sees(opened));
    }
    void norDoesItAnswerAQuestion()
    {
        Stage stage({.isFirstStart = true});
        stage.show(Ways::questionnaire, {393, 480});
        Flow flow(Flow::Onboarding, {Flow::Intro, Flow::Obstacles, Flow::Plan});
        flow.goToNextPage(Flow::Intro);
        stage.root()->setProperty("flow", QVariant::fromValue(&flow));
        // Here a press selects an answer and opens no page, so the answer's own property tells.
        stopAndPress(stage, QStringLiteral("answer2"), {0, -60},
                     [&] { return stage.find(QStringLiteral("answer2"))->property("isSelected").toBool(); });
        // flow is declared after stage and so destroyed before it; the page has to let go of the
        // pointer first.
        stage.root()->setProperty("flow", QVariant::fromValue<Flow *>(nullptr));
    }
    void aClickPressesWhileTheWheelStillMovesThePage()
    {
        Stage stage({.profile = QStringLiteral("S1")});
        stage.open({393, 560});
        const QString row = QStringLiteral("searchResults/foodRow");
        Ways::walk(stage, "plus searchFood ?searchField 'banana' ?" + row, [](const QString &) {});
        const QPoint point = Hands::middle(stage.awaitReady(row));
        stage.turnWheel(point, -3);
        QQuickItem *under = nullptr;
        // Waits for a row that is still moving, else the click would show nothing special. Unlike
        // a flick, the wheel leaves no page for a finger to stop, so this click has to open the
        // row.
        QVERIFY(stage.awaitThat([&] { return (under = inReach(stage, row)) && isMoving(under); }));
        stage.click(Hands::middle(under));
        stage.await("foodDetails");
    }
    void aFingerOnAPageDoesNotKeepItFromGoing()
    {
        Stage stage({.profile = QStringLiteral("S1")});
        stage.open();
        Ways::walk(stage, "plus searchFood ?searchField 'banana' ?searchResults/foodRow",
                   [](const QString &) {});
        const QPoint tab = Hands::middle(stage.awaitReady("searchTabs/segment[1]"));
        const QPoint row = Hands::middle(stage.awaitReady("searchResults/select"));
        // A sequence sends its event when it is destroyed, at the end of the statement, so each
        // line below is one event. The second one moves finger 0 and sets down finger 1 together.
        const auto touch = [&] { return QTest::touchEvent(stage.window(), m_screen.get()); };
        touch().press(0, tab);
        touch().move(0, tab).press(1, row);
        // The finger on the tab goes up while the other still rests on the row, and the tap on the
        // tab has to count all the same.
        touch().release(0, tab).move(1, row);
        touch().release(1, row);
        QVERIFY(stage.awaitThat([&] { return !stage.sees("searchResults"); }));
    }
    // The second thumb is down before the first one is up.
    void bothThumbsType()
    {
        Stage stage({.profile = QStringLiteral("S1")});
        stage.open();
        Ways::walk(stage, "plus searchFood ?searchField 'banana' searchResults/select ?quantityEditor",
                   [](const QString &) {});
        const QPoint first = Hands::middle(stage.awaitReady("digit3"));
        const QPoint second = Hands::middle(stage.awaitReady("digit7"));
        const auto touch = [&] { return QTest::touchEvent(stage.window(), m_screen.get()); };
        touch().press(0, first);
        touch().move(0, first).press(1, second);
        touch().release(0, first).move(1, second);
        touch().release(1, second);
        QTRY_COMPARE(stage.text("amount"), "37");
        // And where it is the first to go up again.
        touch().press(0, first);
        touch().move(0, first).press(1, second);
        touch().move(0, first).release(1, second);
        touch().release(0, first);
        // Digits count in the order in which they go down. Were it the order of going up, this
        // round would add 73 and give 3773; the first round can't tell the two apart.
        QTRY_COMPARE(stage.text("amount"), "3737");
    }
};

QTEST_MAIN(tst_Touch)
#include "tst_Touch.moc"
