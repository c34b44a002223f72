#include "tests/Stage/Access.h"
#include "tests/Stage/Ways.h"

// Every page of the questionnaire and every story is there for everybody.
class TestEveryPage : public QObject
{
    Q_OBJECT

private Q_SLOTS:
    void questionnaire()
    {
        Stage stage({.isFirstStart = true});
        Ways::questions(stage, {393, 852}, [&stage](const QString &page) { verifyAccess(stage, page); });
    }

    void stories()
    {
        Stage stage;
        Ways::stories(stage, {393, 852}, [&stage](const QString &name) { verifyAccess(stage, name); });
    }
};

QTEST_MAIN(TestEveryPage)
#include "tst_EveryPage.moc"
