/*
 * Opens a month calendar in a sheet, with date and locale fixed, then turns the page, picks a day
 * and finally closes the reopened sheet by a click beside it. Phases and heights are compared with
 * QTRY_COMPARE, which waits, as they needn't be reached at once.
 */
#include "tests/Stage/HealthStage.h"
#include "tests/Stage/Scene.h"

#include "TovuKoviKit/Goals/GoalsManager.h"
#include "TovuKoviUIKit/Sheets/SheetPresenter.h"
#include "TovuUtils/UserLocale.h"

// The kit's calendar hangs from the upper edge, as high as its month; a chosen day is selected and closes it.
class tst_KoviCalendar : public QObject
{
    Q_OBJECT

private Q_SLOTS:
    void followsItsMonthAndChoosesADay()
    {
        UserLocale::set(QLocale(QStringLiteral("fr_FR")));
        HealthStage stage(QDateTime(QDate(2026, 6, 10), QTime(9, 0)));
        const GoalsManager goals(stage.records, stage.health);
        stage.health.setSelectedDate(QDate(2026, 7, 14));

        Scene scene("import Exhibits\nItem { Sheet { kind: Sheet.Top; KoviCalendarView {} } }", {393, 852});
        auto *sheet = scene.object<SheetPresenter>();
        sheet->open();
        scene.await(QStringLiteral("2026-07-14"));
        QTRY_COMPARE(sheet->phase(), SheetPresenter::Open);
        const auto place = [&] { return sheet->panel()->mapRectToScene(sheet->panel()->boundingRect()); };
        // July 2026 covers five weeks of 61 each, so the height is 305 + 62 + 136 = 503; August,
        // with six, makes it 564.
        QCOMPARE(place(), QRectF(0, 0, 393, 5 * 61 + 62 + 136));
        scene.press(Qt::Key_PageDown); // August 2026 has six weeks
        QTRY_COMPARE(place().height(), 6 * 61 + 62 + 136);
        scene.click(QStringLiteral("2026-08-31"));
        QTRY_COMPARE(sheet->phase(), SheetPresenter::Closed);
        QCOMPARE(stage.health.selectedDate(), QDate(2026, 8, 31));

        sheet->open();
        QTRY_COMPARE(sheet->phase(), SheetPresenter::Open);
        // This point lies below the sheet, which is at most 564 high here, so the click closes it
        // without choosing a day.
        scene.click(QPoint(200, 800));
        QTRY_COMPARE(sheet->phase(), SheetPresenter::Closed);
    }
};

QTEST_MAIN(tst_KoviCalendar)
#include "tst_KoviCalendar.moc"
