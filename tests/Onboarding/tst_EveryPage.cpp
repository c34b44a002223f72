#include "tests/Stage/Access.h"
#include "tests/Stage/Ways.h"

// Every page of the questionnaire and every story is there for everybody, down to its end.
class TestEveryPage : public QObject
{
    Q_OBJECT

    static auto look(Stage &stage)
    {
        return [&stage](const QString &page) {
            stage.scrollThrough();
            verifyAccess(stage, page);
        };
    }

private Q_SLOTS:
    void questionnaire_data()
    {
        QTest::addColumn<QSize>("size");
        QTest::newRow("phone") << QSize(393, 852);
        QTest::newRow("small") << QSize(360, 480); // most that scrolls does so only here
        QTest::newRow("low") << QSize(683, 320);   // a laptop's desktop at 200 %
    }
    void questionnaire()
    {
        QFETCH(QSize, size);
        Stage stage({.isFirstStart = true});
        Ways::questions(stage, size, look(stage));
    }

    void stories_data() { questionnaire_data(); }
    void stories()
    {
        QFETCH(QSize, size);
        Stage stage;
        Ways::stories(stage, size, look(stage));
    }
};

QTEST_MAIN(TestEveryPage)
#include "tst_EveryPage.moc"
