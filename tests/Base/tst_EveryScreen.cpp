#include "tests/Stage/Access.h"
#include "tests/Stage/Ways.h"

// Opens every screen there is with the keyboard alone, and listens to each as somebody does who doesn't see
// it.
class TestEveryScreen : public QObject
{
    Q_OBJECT

private Q_SLOTS:
    void isThereForEverybody_data() { Ways::all(); }
    void isThereForEverybody()
    {
        QFETCH(QString, way);
        const Ways::Surroundings around(way);
        Stage stage(around.setting);
        stage.open(around.size);
        Ways::walk(
            stage, way, [&stage](const QString &step) { verifyAccess(stage, step); }, Ways::By::Keyboard);
    }
};

QTEST_MAIN(TestEveryScreen)
#include "tst_EveryScreen.moc"
