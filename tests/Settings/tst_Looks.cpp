/*
 * Walks through profile and settings with real clicks, draws a picture at each stop and gathers
 * what doesn't fit. Stage supplies the application with its window and the waiting for items,
 * Looks draws and finds the cut texts. The walk is one long path: each step relies on the one
 * before having closed its sheet or page. Faults are collected and reported together at the end,
 * so one run shows them all.
 */
#include "../Stage/Looks.h"
#include "../Stage/Stage.h"

#include "DesignSystem/Capture/QmlWarnings.h"
#include "DesignSystem/Layout/WindowPosture.h"
#include "system/Storage/Settings.h"

// Every page and sheet of profile and settings, in windows of six kinds. No text is cut, and what is chosen
// can be confirmed without scrolling.
class TestLooks : public QObject
{
    Q_OBJECT

private Q_SLOTS:
    // Has to come before the first stage, so that warnings from loading the pages count as well.
    void initTestCase() { QmlWarnings::watch(); }

    void showWholeTexts_data()
    {
        QTest::addColumn<QSize>("size");
        QTest::addColumn<QString>("appearance");
        QTest::addColumn<double>("textScale");
        QTest::addColumn<QString>("locale");
        QTest::newRow("phone") << QSize(393, 852) << "light" << 1.0 << "en_US";
        QTest::newRow("small") << QSize(360, 640) << "dark" << 1.6 << "fr_FR";
        QTest::newRow("wide") << QSize(1280, 800) << "light" << 1.0 << "en_US";
        QTest::newRow("half") << QSize(960, 1040) << "dark" << 1.0 << "fr_FR";
        QTest::newRow("low") << QSize(683, 320) << "light" << 1.6 << "fr_FR";
        QTest::newRow("wide-largest") << QSize(1000, 700) << "dark" << 1.6 << "fr_FR";
    }
    void showWholeTexts()
    {
        QFETCH(QSize, size);
        QFETCH(QString, appearance);
        QFETCH(double, textScale);
        QFETCH(QString, locale);
        // The name of the row leads the name of each picture, as in "phone-profile", so the six
        // windows don't overwrite each other's.
        const QString look = QString::fromUtf8(QTest::currentDataTag()) + u'-';
        const bool isWide = WindowPosture::isWide(size);

        Stage stage({.profile = "S1", .locale = locale});
        // Set before the window opens, because rows such as contactSupport and termsOfUse are
        // shown only when there is an address for them.
        for (const char *address :
             {"NOMIVO_HELP_URL", "NOMIVO_FEEDBACK_URL", "NOMIVO_PRIVACY_URL", "NOMIVO_TERMS_URL"})
            Settings::shared().set(QLatin1StringView(address), "https://nomivo.example/");
        Settings::shared().set("NOMIVO_SUPPORT_URL", "mailto:help@nomivo.example");
        Settings::shared().set("appearance", appearance);
        Settings::shared().set("textScale", textScale);
        stage.open(size);

        QStringList cut;
        const auto see = [&](const QString &name) {
            Looks::draw(stage.window(), look + name);
            for (const QString &text : Looks::cutTexts(stage.window()))
                cut.append(name + QStringLiteral(": ") + text);
        };
        // Opens one sheet after the other from its row. Waiting for "close" to appear, and later
        // to vanish, keeps the next click from landing on a sheet that is still there.
        const auto sheets = [&](const QStringList &rows) {
            for (const QString &row : rows) {
                stage.click(row);
                stage.await("close");
                // Only the part before a slash names the picture: "health/switch" would give
                // "health".
                see(row.section(u'/', 0, 0));
                // That sheet scrolls as a whole.
                const QQuickItem *button = row == u"macros" ? nullptr : stage.find("continue");
                const QRectF window(QPointF(), stage.window()->size());
                // The button must lie wholly inside the window; one that is half cut off counts as
                // out of sight. Sheets without such a button are passed over.
                if (button && !window.contains(button->mapRectToScene(button->boundingRect())))
                    cut.append(row + QStringLiteral(": its button is out of sight"));
                stage.click("close");
                stage.awaitEnd("close");
            }
        };
        // Only a wide window has categories to choose from. In a narrow one this does nothing, and
        // the walk goes on in the same list.
        const auto category = [&](int number) {
            if (isWide)
                stage.click(QStringLiteral("category%1").arg(number));
        };
        // In a wide window the page stands open among the others.
        const auto page = [&](const QString &row, const std::function<void()> &visit) {
            if (!isWide)
                stage.click(row);
            visit();
            // Waiting for the row makes sure that the list is back before the next step clicks in
            // it.
            if (!isWide) {
                stage.press(Qt::Key_Escape);
                stage.await(row);
            }
        };

        stage.click("profileTab");
        stage.await("addWeight");
        see("profile");
        sheets({"addWeight"});
        stage.click("settings");
        stage.await("closeSettings");
        see("plan");
        page("profileDetails", [&] {
            stage.await("gender");
            see("details");
            sheets({"gender", "age", "height", "activity", "trainings"});
        });
        category(1);
        see("goals");
        sheets({"calories", "macros", "burnedCalories", "steps", "water"});
        category(2);
        see("eating");
        sheets({"diet", "meals", "allergies"});
        category(3);
        see("application");
        page("thisDevice", [&] {
            stage.await("textSize");
            see("device");
        });
        page("measurementUnits", [&] {
            stage.await("energyUnit");
            see("units");
            sheets({"energyUnit", "weightUnit", "volumeUnit", "distanceUnit", "heightUnit"});
        });
        category(4);
        stage.await("contactSupport");
        see("support");
        stage.click("rateApp");
        see("rate");
        stage.press(Qt::Key_Escape);
        category(5);
        stage.await("termsOfUse");
        see("about");
        category(0);
        // Stays at the end of the walk, because the new plan takes the place of the settings and
        // the walk doesn't return from it.
        stage.click("recalculatePlan");
        stage.await("continue");
        see("new-plan");
        // The message lists one fault per line, each with the view it was found in.
        QVERIFY2(cut.isEmpty(), qPrintable(cut.join(u'\n')));
        QCOMPARE(QmlWarnings::count(), 0);
    }

    // A made-up person has no health data of their own to share.
    void permissions_data() { showWholeTexts_data(); }
    // Uses the same six windows, but a stage without a profile.
    void permissions()
    {
        QFETCH(QSize, size);
        QFETCH(QString, appearance);
        QFETCH(double, textScale);
        QFETCH(QString, locale);
        const QString look = QString::fromUtf8(QTest::currentDataTag()) + u'-';
        Stage stage({.locale = locale});
        Settings::shared().set("appearance", appearance);
        Settings::shared().set("textScale", textScale);
        stage.open(size);
        stage.click("profileTab");
        stage.click("settings");
        if (WindowPosture::isWide(size))
            stage.click("category3");
        // The same switch leads to two places. The first click brings the question, which Return
        // accepts; once that is granted, the second click opens the list of single permissions.
        // The question must be gone before the second click.
        stage.click("health/switch");
        stage.await("allow");
        Looks::draw(stage.window(), look + "health-question");
        stage.press(Qt::Key_Return);
        stage.awaitEnd("allow");
        stage.click("health/switch");
        stage.await("allowHealth");
        Looks::draw(stage.window(), look + "permissions");
        QCOMPARE(Looks::cutTexts(stage.window()), QStringList());
    }
};

QTEST_MAIN(TestLooks)
#include "tst_Looks.moc"
