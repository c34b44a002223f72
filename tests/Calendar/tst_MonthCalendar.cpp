#include "../HealthStage.h"
#include "../Stage/Scene.h"
#include "TovuCalendarUI/Days/CalendarDay.h"
#include "TovuKoviKit/Goals/GoalsManager.h"
#include "TovuUtils/UserLocale.h"

#include <QTranslator>

// The month calendar beside its button: what is chosen there is the selected day, and closes it.
class tst_MonthCalendar : public QObject
{
    Q_OBJECT

private Q_SLOTS:
    void initTestCase()
    {
        QVERIFY(m_texts.load(QStringLiteral(":/texts/nomivo_en.qm")));
        QCoreApplication::installTranslator(&m_texts);
    }

    void choosesTheSelectedDay_data()
    {
        QTest::addColumn<bool>("keyboard");
        QTest::addColumn<QDate>("day");
        QTest::newRow("a click two months back") << false << QDate(2026, 4, 1);
        QTest::newRow("keys") << true << QDate(2026, 7, 2);
    }
    void choosesTheSelectedDay()
    {
        QFETCH(bool, keyboard);
        QFETCH(QDate, day);
        UserLocale::set(QLocale(QStringLiteral("fr_FR")));
        HealthStage stage(QDateTime(QDate(2026, 6, 10), QTime(9, 0)));
        const GoalsManager goals(stage.records, stage.health);

        Scene scene(R"(
            import Nomivo.Calendar
            Item {
                function show() { calendar.openAt(button) }
                readonly property bool isOpen: calendar.visible
                Item { id: button; x: 340; y: 10; width: 37; height: 37 }
                CalendarPopoverView { id: calendar }
            })",
                    {393, 852});
        QMetaObject::invokeMethod(scene.root(), "show");
        scene.await(QStringLiteral("2026-06-10"));
        if (keyboard) {
            scene.press(Qt::Key_PageDown);
            scene.press(Qt::Key_Up); // from 10 July
            scene.press(Qt::Key_Left);
            scene.press(Qt::Key_Return);
        } else {
            scene.turnWheel({200, 400}, 1);
            scene.turnWheel({200, 400}, 1);
            scene.click(day.toString(Qt::ISODate));
        }
        QTRY_COMPARE(stage.health.selectedDate(), day);
        QTRY_VERIFY(!scene.root()->property("isOpen").toBool());
    }

private:
    QTranslator m_texts;
};

QTEST_MAIN(tst_MonthCalendar)
#include "tst_MonthCalendar.moc"
