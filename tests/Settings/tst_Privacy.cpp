/*
 * Sets one service address at a time and reads the privacy text again: it must name the host and
 * what that service learns. Without an address the text has to start with "Nothing."
 */
#include "../Stage/Stage.h"

#include "Settings/Support/SupportTopic.h"

#include <QTest>

// The page on privacy names whoever learns something, whichever service a distributor sets.
class TestPrivacy : public QObject
{
    Q_OBJECT

private Q_SLOTS:
    void namesEachService_data()
    {
        QTest::addColumn<QString>("tells"); // besides the host
        // The name of the setting is both the name of the row and the environment variable that
        // the test sets.
        const auto row = [](const char *setting, const char *tells) { QTest::newRow(setting) << tells; };
        row("NOMIVO_ANALYSIS_URL", "photos");
        row("NOMIVO_FOOD_DATABASE_URL", "foods");
        row("NOMIVO_FOOD_TOKEN_URL", "foods");
        row("NOMIVO_RECIPES_URL", "diet and allergies");
        row("NOMIVO_PICTURES", "recipes");
        row("NOMIVO_WEB_QUIZ_URL", "questionnaire");
        row("NOMIVO_PUSH_URL", "goals and diet");
        row("NOMIVO_SIGN_IN_URL", "How you use Nomivo");
        row("NOMIVO_ANALYTICS_URL", "first name, age, weight");
        row("NOMIVO_APP_ANALYTICS_URL", "How you use Nomivo");
        row("NOMIVO_ATTRIBUTION_URL", "How you use Nomivo");
    }
    void namesEachService()
    {
        QFETCH(QString, tells);
        const Stage stage;
        // Asks for the text anew at each call, because it depends on the variables set at that
        // moment.
        const auto whatLeaves = [] { return SupportTopic::privacy().at(1).text; };
        QVERIFY(whatLeaves().startsWith("Nothing."));
        qputenv(QTest::currentDataTag(), "https://service.invalid/api");
        const QString told = whatLeaves();
        // Comes before the check, because a failed QVERIFY2 returns at once and would leave the
        // variable set for the next row.
        qunsetenv(QTest::currentDataTag());
        QVERIFY2(told.contains("service.invalid") && told.contains(tells), qPrintable(told));
    }
};

QTEST_MAIN(TestPrivacy)
#include "tst_Privacy.moc"
