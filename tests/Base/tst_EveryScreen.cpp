#include "tests/Stage/Ears.h"
#include "tests/Stage/Stage.h"
#include "tests/Stage/Ways.h"

#include <QTest>

// Opens every screen there is and listens to each as somebody does who doesn't see it.
class TestEveryScreen : public QObject
{
    Q_OBJECT

    static void verifySpoken(const Stage &stage, const QString &screen)
    {
        QStringList complaints;
        // Controls say how they stand a moment after somebody listens.
        const bool isClear = QTest::qWaitFor([&] { return (complaints = Ears::complaints(stage.window())).isEmpty(); }, 1500);
        QVERIFY2(isClear, qPrintable(screen + QStringLiteral(":\n") + complaints.join(u'\n')));
    }

private Q_SLOTS:
    void speaks_data() { Ways::all(); }
    void speaks()
    {
        QFETCH(QString, way);
        Stage stage({.profile = "S1"});
        stage.open();
        Ways::walk(stage, way, [&stage](const QString &step) { verifySpoken(stage, step); });
    }

    void theQuestionnaireSpeaks()
    {
        Stage stage({.isFirstStart = true});
        Ways::questions(stage, {393, 852}, [&stage](const QString &page) { verifySpoken(stage, page); });
    }

    void theStoriesSpeak()
    {
        Stage stage;
        Ways::stories(stage, {393, 852}, [&stage](const QString &name) { verifySpoken(stage, name); });
    }
};

QTEST_MAIN(TestEveryScreen)
#include "tst_EveryScreen.moc"
