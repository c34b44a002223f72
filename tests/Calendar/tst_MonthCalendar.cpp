/*
 * Opens the month calendar in a small QML scene and picks a day by wheel and click or by keys
 * alone. Either way the health object must take the day and the popover must close.
 */
#include "tests/Stage/Stage.h"

#include <QTest>

// The month calendar beside its button: what is chosen there is the selected day, and closes it.
class tst_MonthCalendar : public QObject
{
    Q_OBJECT

private Q_SLOTS:
    void choosesTheSelectedDay_data()
    {
        QTest::addColumn<bool>("keyboard");
        QTest::addColumn<QDate>("day");
        QTest::newRow("a click two months back") << false << QDate(2026, 4, 1);
        // From 10 June, Page Down leads to 10 July, Up to 3 July and Left to 2 July, which Return
        // then chooses.
        QTest::newRow("keys") << true << QDate(2026, 7, 2);
    }
    void choosesTheSelectedDay()
    {
        QFETCH(bool, keyboard);
        QFETCH(QDate, day);
        Stage stage({.now = QDateTime(QDate(2026, 6, 10), QTime(9, 0)), .locale = "fr_FR"});
        // C++ reaches only the root item, so the root passes on the opening call and the
        // calendar's visibility.
        stage.show(R"(
            import Nomivo.Calendar
            Item {
                function show() { calendar.openAt(button) }
                readonly property bool isOpen: calendar.visible
                Item { id: button; x: 340; y: 10; width: 37; height: 37 }
                CalendarPopoverView { id: calendar }
            })");
        QMetaObject::invokeMethod(stage.root(), "show");
        // Day cells are found by their ISO date; input has to wait until the current one is there.
        stage.await(QStringLiteral("2026-06-10"));
        if (keyboard) {
            stage.press(Qt::Key_PageDown);
            stage.press(Qt::Key_Up); // from 10 July
            stage.press(Qt::Key_Left);
            stage.press(Qt::Key_Return);
        } else {
            stage.turnWheel({200, 400}, 1);
            stage.turnWheel({200, 400}, 1);
            stage.click(day.toString(Qt::ISODate));
        }
        QTRY_COMPARE(stage.health().selectedDate(), day);
        QTRY_VERIFY(!stage.root()->property("isOpen").toBool());
    }
};

QTEST_MAIN(tst_MonthCalendar)
#include "tst_MonthCalendar.moc"
