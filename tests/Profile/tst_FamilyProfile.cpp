/*
 * Compares the family's profile with the trends page: the same records must give the same figures
 * on both, whichever layout leads there. The main test reads the cards of the trends first, then
 * goes through the settings to the family's cards and looks for those figures in their texts. The
 * other tests take the parts behind it, such as the comparison of two weeks, the list of
 * activities and the page that turns from week to week, with records they make themselves or a
 * named profile.
 */
#include "tests/Stage/Looks.h"
#include "tests/Stage/Stage.h"

#include "DesignSystem/Capture/QmlWarnings.h"
#include "DesignSystem/Layout/WindowPosture.h"
#include "Profile/Family/ActivitySummary.h"
#include "Profile/Family/BundleProfileViewModel.h"
#include "TovuKoviKit/Health/HealthKitWriter.h"
#include "system/Storage/Settings.h"
#include "system/Time/LocalTime.h"

#include <QRegularExpression>
#include <QTest>

// The family's profile, from its row in the settings to the week behind it. NOMIVO_TEST_SHOTS names a folder
// for pictures.
class TestFamilyProfile : public QObject
{
    Q_OBJECT

    // The first number of a card; none where nothing was recorded.
    static QString figure(const QString &card)
    {
        // Takes "1,780" out of "Eaten 1,780 Cal". A sign before the number is left out, and
        // without any digit the result is empty.
        static const QRegularExpression number(QStringLiteral("[0-9][0-9,.]*"));
        return number.match(card).captured();
    }

private Q_SLOTS:
    void initTestCase() { QmlWarnings::watch(); }
    // Runs after each row of data as well, so a warning shows up with the row that brought it.
    void cleanup() { QCOMPARE(QmlWarnings::count(), 0); }

    void showsTheFiguresOfTheTrends_data()
    {
        QTest::addColumn<QString>("profile");
        QTest::addColumn<QSize>("size");
        QTest::addColumn<bool>("isDark");
        // Has no records. The checks below that need a balance or a weight let an empty profile
        // pass.
        QTest::newRow("new") << QString() << QSize(393, 852) << false;
        QTest::newRow("S1") << QStringLiteral("S1") << QSize(393, 852) << false;
        QTest::newRow("S12") << QStringLiteral("S12") << QSize(393, 852) << false;
        // These rows are for the pictures and only run when a folder is named.
        if (qEnvironmentVariableIsSet("NOMIVO_TEST_SHOTS"))
            QTest::newRow("tenYears") << QStringLiteral("tenYears") << QSize(360, 640) << true;
        if (qEnvironmentVariableIsSet("NOMIVO_TEST_SHOTS"))
            QTest::newRow("wide") << QStringLiteral("S1") << QSize(1280, 860) << true;
    }
    void showsTheFiguresOfTheTrends()
    {
        QFETCH(QString, profile);
        QFETCH(QSize, size);
        QFETCH(bool, isDark);
        Stage stage({.profile = profile});
        // Set before the window opens, so that its first page is already drawn in this appearance.
        Settings::shared().set(QStringLiteral("appearance"),
                               isDark ? QStringLiteral("dark") : QStringLiteral("light"));
        const QString row = QString::fromLatin1(QTest::currentDataTag());
        stage.open(size, QStringLiteral("nomivo:/profile"));
        // These texts have to be read now, as the clicks below leave the trends page.
        const QString weighed = stage.text(QStringLiteral("weightCard"));
        const QString eaten = figure(stage.text(QStringLiteral("nutritionCard")));
        const QString trend = stage.text(QStringLiteral("calorieBalanceCard"));
        const QString verdict =
            QRegularExpression(QStringLiteral("Deficit|Balanced|Surplus")).match(trend).captured();
        const QString steps = figure(stage.text(QStringLiteral("stepsCard")));
        const QString water = figure(stage.text(QStringLiteral("waterCard")));
        stage.click(QStringLiteral("settings"));
        // A wide window shows the settings by category, so the family's row has to be brought up
        // first.
        if (WindowPosture::isWide(size))
            stage.click(QStringLiteral("category5"));
        stage.click(QStringLiteral("familyProfile"));
        stage.await(QStringLiteral("familyCards"));
        Looks::draw(stage.window(), row + QStringLiteral("-cards"));
        if (!WindowPosture::isWide(size)) {
            // High enough to bring the cards below the edge into one picture. The size is set back
            // afterwards, so that the checks and clicks below meet the usual window.
            stage.window()->resize(size.width(), 2200);
            Looks::draw(stage.window(), row + QStringLiteral("-cards-all"));
            stage.window()->resize(size);
        }
        const QString balance = stage.text(QStringLiteral("caloriesBalance"));
        // The two pages put the same verdict into different words, and this leads from one to the
        // other.
        static const QHash<QString, QString> sentences{
            {QStringLiteral("Deficit"), QStringLiteral("you burned more than you ate")},
            {QStringLiteral("Balanced"), QStringLiteral("you ate about as much as you burned")}};
        QVERIFY2(balance.contains(sentences.value(verdict)), qPrintable(trend + u' ' + balance));
        // "Energy balance −210 Cal" is what "Eaten on full days 1,780 Cal Burned 1,989 Cal" leaves.
        const auto number = [](const QString &text, const QString &pattern) {
            // "−210" is written with a true minus sign and "1,780" with a comma; both are put into
            // the form toInt() is sure to read. No match gives 0.
            const QString found = QRegularExpression(pattern).match(text).captured(1);
            return QString(found).remove(u',').replace(QChar(0x2212), u'-').toInt();
        };
        const int left =
            number(balance, "Eaten on full days ([\\d,]+)") - number(balance, "Burned ([\\d,]+)");
        // The numbers have to agree exactly, so both pages must round in the same way.
        QVERIFY(profile.isEmpty() || left == number(trend, "balance (\\S+)"));
        // And "Steps 234 Cal Rest and everyday movement 1,755 Cal" below it are all that was burned.
        int burned = number(balance, "Burned ([\\d,]+)");
        // The search begins at the "Cal" that ends the total, or the total would be taken for one
        // of its own parts. With the figures above, 1,989 - 234 - 1,755 leaves 0.
        static const QRegularExpression part(QStringLiteral("[a-z] ([\\d,]+) Cal"));
        for (const auto &found :
             part.globalMatch(balance, balance.indexOf(u"Cal", balance.indexOf(u"Burned"))))
            burned -= found.captured(1).remove(u',').toInt();
        QCOMPARE(burned, 0);
        QVERIFY(stage.text(QStringLiteral("highlight0")).contains(eaten));
        QVERIFY(profile.isEmpty() || weighed.contains(stage.text(QStringLiteral("currentWeight"))));
        QVERIFY(stage.text(QStringLiteral("steps")).contains(steps));
        QVERIFY(stage.text(QStringLiteral("water")).contains(water));
        stage.click(QStringLiteral("caloriesBalance"));
        stage.await(QStringLiteral("weekBalance"));
        Looks::draw(stage.window(), row + QStringLiteral("-balance"));
    }

    // Today has hardly begun: only what is over is compared.
    void aMorningIsNoLessThanADay()
    {
        Stage stage;
        // Today has only its porridge. The six days before have 400 + 1,700 = 2,100 calories each,
        // and the seven before those 400 + 1,600 = 2,000.
        for (int back = 0; back < 14; ++back) {
            const QDate day = Stage::today.addDays(-back);
            QVERIFY(stage.diary().add(Stage::food("Porridge", 400, MealType::breakfast, day)));
            if (back > 0)
                QVERIFY(
                    stage.diary().add(Stage::food("Stew", back < 7 ? 1700 : 1600, MealType::dinner, day)));
        }
        const QList<BundleHighlight> eaten =
            BundleHighlight::of(KoviApp::nutrition, Stage::today.addDays(-6));
        // 2,100 against 2,000 is 5% more. With today among them the average would be 13,000 / 7,
        // about 1,857, and the week would look like less.
        QCOMPARE(eaten[0].tendency + u' ' + eaten[0].change, "5% more than the week before");
        // Two foods on each of six days and one this morning. The value counts today, but the
        // comparison sees two a day in both weeks.
        QCOMPARE(eaten[1].value, "13");
        QCOMPARE(eaten[1].change, "same as the week before");
    }

    void aSmallChangeIsInTheUnitOfTheWeight()
    {
        Stage stage;
        // One weighing falls into the last seven days and one into the seven before.
        for (const auto &[back, kilograms] : {std::pair(9, 72.8), std::pair(2, 72.1)})
            QVERIFY(HealthKitWriter::shared().saveWeight(
                kilograms, LocalTime::at(Stage::today.addDays(-back), QTime(8, 0))));
        // 0.7 kg are 1.54 pounds. The difference is converted and then rounded to one decimal.
        QCOMPARE(BundleProfileViewModel().weight().tendency, "1.5 lbs");
    }

    void anAppStaysUnderThePointer()
    {
        Stage stage({.profile = QStringLiteral("S1")});
        stage.open({393, 852}, QStringLiteral("nomivo:/profile"));
        stage.click(QStringLiteral("settings"));
        stage.click(QStringLiteral("familyProfile"));
        QQuickItem *page = stage.await(QStringLiteral("familyCards"));
        // Scrolls to the very end, where a page that gets shorter can't keep its position by
        // itself.
        page->setProperty("contentY", page->property("contentHeight").toReal() - page->height());
        stage.awaitFrame();
        // The place in the window, not in the page: it is what a pointer resting there would see
        // move.
        const QPointF place = stage.find(QStringLiteral("app0"))->mapToScene({});
        stage.click(QStringLiteral("app0")); // whose cards have less to say
        stage.awaitFrame();
        QCOMPARE(stage.find(QStringLiteral("app0"))->mapToScene({}), place);
    }

    void leadsToOtherWeeks()
    {
        Stage stage({.profile = QStringLiteral("S1")});
        stage.show("import Nomivo.Profile\nCaloriesBalancePage { }");
        stage.await(QStringLiteral("weekBalance"));
        QVERIFY(stage.reads(QStringLiteral("Jun 14–20")));
        const QString thisWeek = stage.text(QStringLiteral("summaries"));
        // Another day of the same week, so the week must stay as it is.
        stage.click(QStringLiteral("2026-06-15"));
        QVERIFY(stage.reads(QStringLiteral("Jun 14–20")));
        // One week back. The change may take a moment, hence the checks that try again.
        stage.press(Qt::Key_PageUp);
        QTRY_VERIFY(stage.reads(QStringLiteral("Jun 7–13")));
        QTRY_VERIFY(stage.text(QStringLiteral("summaries")) != thisWeek);
        // No further than a year ago
        stage.press(Qt::Key_PageUp, 60);
        QTRY_VERIFY(stage.reads(QStringLiteral("Jun 15–21")));
        QTRY_VERIFY(stage.sees(QStringLiteral("2025-06-16")));
        Looks::draw(stage.window(), QStringLiteral("first-week"));
    }

    void comparesTwoWeeks_data()
    {
        QTest::addColumn<double>("now");
        QTest::addColumn<double>("before");
        QTest::addColumn<QString>("tendency");
        QTest::addColumn<bool>("saysMore");
        // When either week is zero there is nothing to compare, and neither words nor an arrow
        // appear.
        QTest::newRow("nothing before") << 3.0 << 0.0 << QString() << false;
        QTest::newRow("nothing at all") << 0.0 << 0.0 << QString() << false;
        QTest::newRow("nothing now") << 0.0 << 3.0 << QString() << false;
        // 96% less still gets its words, but no percentage.
        QTest::newRow("a trace") << 0.04 << 1.0 << QString() << true;
        QTest::newRow("less") << 0.7 << 1.0 << QStringLiteral("30%") << true;
        QTest::newRow("the same") << 2.0 << 2.0 << QString() << true;
        // Half a percent is too little for a number, so only the words remain.
        QTest::newRow("hardly more") << 2.01 << 2.0 << QString() << true;
        // 4.99 against 1 is 399% more and is still told as a number; from 400%, in the next row,
        // it is not.
        QTest::newRow("more") << 4.99 << 1.0 << QStringLiteral("399%") << true;
        QTest::newRow("far more") << 5.0 << 1.0 << QString() << true;
    }
    void comparesTwoWeeks()
    {
        QFETCH(double, now);
        QFETCH(double, before);
        Stage stage;
        const BundleHighlight highlight = BundleHighlight::compared(now, before);
        QTEST(highlight.tendency, "tendency");
        // One column decides over words and arrow, so the two can't come apart unnoticed.
        QTEST(!highlight.change.isEmpty(), "saysMore");
        QTEST(!highlight.tendencySymbol.isEmpty(), "saysMore"); // no arrow without words
    }

    void listsADayOnce()
    {
        Stage stage;
        // The day counts from today, so -1 is yesterday.
        const auto at = [](int day, int hour) {
            return LocalTime::at(Stage::today.addDays(day), QTime(hour, 0));
        };
        // A meal with nothing in it must not get a row: two meals and two workouts make three
        // rows.
        Meal emptied(at(-1, 8), MealType::breakfast);
        Meal lunch(at(-1, 12), MealType::lunch);
        lunch.calories = 500;
        lunch.items = 2;
        // At the same time as lunch and on the same day, so it has to follow without a day title
        // of its own.
        const Workout run(WorkoutActivityType::running, WorkoutOrigin::koviApp(KoviApp::running), at(-1, 12));
        const Workout swim(WorkoutActivityType::swimming, WorkoutOrigin::koviApp(KoviApp::fitness), at(0, 7));
        // The workouts are handed over with the later one first. The rows come out by time: lunch
        // and run of yesterday, then the swim of today.
        const QList<ActivitySummary> rows = ActivitySummary::of({emptied, lunch}, {swim, run});
        QCOMPARE(rows.size(), 3);
        QVERIFY(rows[0].subtitle.endsWith(QStringLiteral("2 items")));
        QVERIFY(!rows[0].dayTitle.isEmpty() && rows[1].dayTitle.isEmpty() && !rows[2].dayTitle.isEmpty());
        // The run carries the icon of its app, while the swim, which comes from the fitness app,
        // has none.
        QVERIFY(!rows[1].koviAppIcon.isEmpty() && rows[2].koviAppIcon.isEmpty());
    }
};

QTEST_MAIN(TestFamilyProfile)
#include "tst_FamilyProfile.moc"
