#include "../Stage/Stage.h"

#include "TovuKoviKit/Health/HealthKitAccess.h"

// Whoever wants to share health data needs no mouse for it.
class TestHealthQuestion : public QObject
{
    Q_OBJECT

private Q_SLOTS:
    void isAnsweredWithReturn()
    {
        Stage stage;
        stage.open();
        QVERIFY(stage.reads("Not shared")); // the steps
        HealthKitAccess::shared().requestAuthorization();
        QTRY_VERIFY(stage.reads("Share your health data?"));
        QTRY_VERIFY(stage.window()->activeFocusItem()->inherits("QQuickAbstractButton"));
        stage.press(Qt::Key_Return);
        QTRY_VERIFY(!stage.reads("Share your health data?"));
        QCOMPARE(HealthKitAccess::shared().permissionStatus(), HealthKitAccess::AccessStatus::granted);
        QTRY_VERIFY(!stage.reads("Not shared"));
    }
};

QTEST_MAIN(TestHealthQuestion)
#include "tst_HealthQuestion.moc"
