/*
 * Drives a real week strip with mouse, finger, keyboard and wheel inside a page that scrolls up
 * and down. Each test loads its own scene and reads the result from three places: the pager's
 * visible week, the strip's remaining shift, and the text in which the page collects the clicked
 * days. The strip moves with animations, so most tests wait for the week or for rest before they
 * look. The clock stands on 10 June 2026 with Monday first, so the strip starts on the week of the
 * 8th.
 */
#include "tests/Stage/CalendarRest.h"
#include "tests/Stage/Scene.h"

#include "TovuCalendarUI/Pager/CalendarPager.h"
#include "TovuUtils/UserLocale.h"
#include "system/Time/Clock.h"

#include <QSignalSpy>

// A week strip at the top of a page that scrolls, as it stands on screen.
class tst_Turning : public QObject
{
    Q_OBJECT

    struct Strip : Scene
    {
        // The outer Flickable competes with the strip for the same gestures. Each click adds the
        // day's number and a blank, so the text also shows a click too many and the order of
        // clicks.
        Strip()
            : Scene(R"(
                import TovuCalendarUI
                Flickable {
                    id: page
                    property string clicked
                    contentHeight: 2000
                    CalendarWeekView {
                        objectName: "strip"
                        width: 393
                        height: 62
                        dayDelegate: WeekDayView { onClicked: page.clicked += day.number + " " }
                    }
                })",
                    {393, 600}, Movement::Full)
        {
        }
        QQuickItem *strip() const { return find(QStringLiteral("strip")); }
        CalendarPager *pager() const { return strip()->property("pager").value<CalendarPager *>(); }
        // The shift is a real number that an animation leaves near zero, so less than half a pixel
        // counts as rest.
        bool rests() const { return qAbs(strip()->property("shift").toReal()) < 0.5; }
    };

private Q_SLOTS:
    // Controls read this from the environment, so it has to be set before the first scene is
    // loaded.
    void initTestCase() { qputenv("QT_QUICK_CONTROLS_HOVER_ENABLED", "1"); }

    void init()
    {
        UserLocale::set(QLocale(QLocale::French, QLocale::France));
        Clock::shared().set(QDateTime(QDate(2026, 6, 10), QTime(9, 0)));
    }

    void aSwipeTurnsOnePage_data()
    {
        QTest::addColumn<int>("way");
        QTest::addColumn<bool>("rest");
        QTest::addColumn<QDate>("week");
        // The strip is 393 wide, so half a page is about 197: -280 turns it even without speed,
        // while -100 in the last row falls back. A flick turns at -70, and one of -380 still turns
        // a single page.
        QTest::newRow("slowly over half the page") << -280 << true << QDate(2026, 6, 15);
        QTest::newRow("a flick") << -70 << false << QDate(2026, 6, 15);
        QTest::newRow("a long flick") << -380 << false << QDate(2026, 6, 15);
        QTest::newRow("back") << 280 << true << QDate(2026, 6, 1);
        QTest::newRow("not far enough") << -100 << true << QDate(2026, 6, 8);
    }
    void aSwipeTurnsOnePage()
    {
        QFETCH(int, way);
        QFETCH(bool, rest);
        QFETCH(QDate, week);
        Strip scene;
        QSignalSpy settled(scene.pager(), &CalendarPager::settled);
        // Has to be read before the drag, while the strip still shows the week it started with.
        const bool turns = week != scene.pager()->visibleDate();
        // Starts near the edge away from which it goes, so that the longest way stays inside: 385
        // - 380 = 5.
        scene.drag({way < 0 ? 385 : 8, 30}, {way, 0}, rest);
        QTRY_COMPARE(scene.pager()->visibleDate(), week);
        QTRY_VERIFY(scene.rests());
        QTRY_COMPARE(settled.count(), turns ? 1 : 0);
        // Where no signal is expected, the check above passes at once. Looking again after the
        // rest finds one that comes late, or a second one.
        awaitCalendarRest();
        QCOMPARE(settled.count(), turns ? 1 : 0);
        QCOMPARE(scene.root()->property("clicked").toString(), QString());
    }

    void aFingerTurnsAndTaps()
    {
        Strip scene;
        const std::unique_ptr<QPointingDevice> screen(QTest::createTouchDevice());
        const auto touch = [&](QPoint from, int way) {
            QTest::touchEvent(scene.window(), screen.get()).press(0, from);
            // Eight moves 12 ms apart give the swipe a speed; for -120 each is 15 pixels. A way of
            // 0 sends no moves, which makes it a tap.
            for (int i = 1; i <= 8 && way != 0; ++i) {
                QTest::qWait(12);
                QTest::touchEvent(scene.window(), screen.get()).move(0, from + QPoint(way * i / 8, 0));
            }
            QTest::touchEvent(scene.window(), screen.get()).release(0, from + QPoint(way, 0));
        };
        touch({300, 30}, -120);
        QTRY_COMPARE(scene.pager()->visibleDate(), QDate(2026, 6, 15));
        QTRY_VERIFY(scene.rests());
        QCOMPARE(scene.root()->property("clicked").toString(), QString());
        // A day is about 56 pixels wide (393 / 7), so x = 40 hits the first one, now Monday the
        // 15th.
        touch({40, 30}, 0);
        QCOMPARE(scene.root()->property("clicked").toString(), QStringLiteral("15 "));
    }

    void quickSwipesAddUp()
    {
        Strip scene;
        QSignalSpy settled(scene.pager(), &CalendarPager::settled);
        // Each swipe starts without waiting for the last to come to rest: three weeks on from 8
        // June is the 29th, told once.
        for (int i = 0; i < 3; ++i)
            scene.drag({300, 30}, {-90, 0}, false);
        QTRY_COMPARE(scene.pager()->visibleDate(), QDate(2026, 6, 29));
        QTRY_COMPARE(settled.count(), 1);
        QVERIFY(scene.rests());
    }

    void aClickFindsItsDay()
    {
        Strip scene;
        scene.click(QPoint(40, 30));
        QCOMPARE(scene.root()->property("clicked").toString(), QStringLiteral("8 "));
        // Seven days to the right of the clicked 8th is the 15th on the next page, where the space
        // key then clicks it.
        scene.press(Qt::Key_Right, 7);
        QTRY_VERIFY(scene.rests());
        scene.press(Qt::Key_Space);
        QCOMPARE(scene.root()->property("clicked").toString(), QStringLiteral("8 15 "));
        scene.press(Qt::Key_PageUp);
        QTRY_COMPARE(scene.pager()->visibleDate(), QDate(2026, 6, 8));
    }

    void buttonsAppearUnderTheMouse()
    {
        Strip scene;
        QVERIFY(!scene.sees(QStringLiteral("nextPage")));
        QTest::mouseMove(scene.window(), {200, 300}); // from where it wasn't before
        QTest::mouseMove(scene.window(), {42, 32});
        const QQuickItem *day = scene.find(QStringLiteral("2026-06-08"));
        // Hovering arrives with a delay, and the button isn't there until the mouse is over the
        // strip.
        QTRY_VERIFY(day->property("hovered").toBool());
        scene.click(QStringLiteral("nextPage"));
        QTRY_COMPARE(scene.pager()->visibleDate(), QDate(2026, 6, 15));
    }

    void theWheelScrollsThePageAround()
    {
        Strip scene;
        // The pointer is over the strip, but a vertical wheel belongs to the page around it and
        // must not turn the week.
        scene.turnWheel({200, 30}, -2);
        QTRY_VERIFY(scene.root()->property("contentY").toReal() > 0);
        QCOMPARE(scene.pager()->visibleDate(), QDate(2026, 6, 8));
    }

    void anotherWidthKeepsTheWeek()
    {
        Strip scene;
        scene.pager()->show(QDate(2027, 1, 1));
        scene.strip()->setWidth(700);
        // 1 January 2027 is a Friday, so its week starts on 28 December. No wait here: the new
        // width must not leave the strip between two pages.
        QCOMPARE(scene.pager()->visibleDate(), QDate(2026, 12, 28));
        QVERIFY(scene.rests());
    }
};

QTEST_MAIN(tst_Turning)
#include "tst_Turning.moc"
