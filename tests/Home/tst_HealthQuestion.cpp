#include "../Stage/Stage.h"

#include "TovuKoviKit/Health/HealthKitAccess.h"
#include "Trends/Details/DailyAmountViewModels.h"

#include <QAccessible>

// Whoever wants to share health data needs no mouse for it, and sees what comes of it.
class TestHealthQuestion : public QObject
{
    Q_OBJECT

private Q_SLOTS:
    void isAnsweredWithReturn()
    {
        Stage stage;
        stage.open();
        QVERIFY(stage.reads("Not shared")); // the steps
        const QDate yesterday = Stage::today.addDays(-1);
        const auto goals = [&](const QDate &day) {
            return QAccessible::queryAccessibleInterface(stage.find(day.toString(Qt::ISODate)))
                ->text(QAccessible::Description);
        };
        QCOMPARE(goals(yesterday), "Goals reached: 0 of 3");
        stage.click("connectHealth");
        QTRY_VERIFY(stage.reads("Share your health data?"));
        QTRY_VERIFY(stage.window()->activeFocusItem()->inherits("QQuickAbstractButton"));
        stage.press(Qt::Key_Return);
        QTRY_VERIFY(!stage.reads("Share your health data?"));
        QCOMPARE(HealthKitAccess::shared().permissionStatus(), HealthKitAccess::AccessStatus::granted);
        QTRY_VERIFY(!stage.reads("Not shared"));

        // Steps come from a file: the page where one is chosen opens, and every screen knows them at once.
        stage.await("import");
        const QTemporaryDir folder;
        QFile steps(folder.filePath("steps.csv"));
        QVERIFY(steps.open(QFile::WriteOnly) &&
                steps.write(yesterday.toString(Qt::ISODate).toLatin1() + ",9042\n") > 0);
        steps.close();
        QCOMPARE(StepsDetailViewModel::importFrom(QUrl::fromLocalFile(steps.fileName())),
                 "1 day of steps imported");
        QTRY_VERIFY(stage.reads("9,042"));
        stage.click("close");
        QTRY_COMPARE(goals(yesterday), "Goals reached: 1 of 4");
        QTRY_COMPARE(goals(yesterday.addDays(-1)), "Goals reached: 0 of 3");
        QTRY_COMPARE(goals(Stage::today), "Goals reached: 1 of 5");
    }
};

QTEST_MAIN(TestHealthQuestion)
#include "tst_HealthQuestion.moc"
