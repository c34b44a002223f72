/*
 * Draws pages of the questionnaire under three looks and fails where a text is cut or QML warns,
 * then checks that the plan needs no scrolling in wide windows. A scene stays open while flows
 * come and go through the "flow" property of its root item. A flow therefore has to be filled and
 * moved to its page before it is handed over, and taken away before it is destroyed.
 */
#include "../Stage/Looks.h"
#include "../Stage/Scene.h"
#include "../Stage/Stage.h"
#include "../Stage/Ways.h"

#include "DesignSystem/Capture/QmlWarnings.h"
#include "Onboarding/Flow/OnboardingCoordinatorViewModel.h"

using Flow = OnboardingCoordinatorViewModel;

// Every page of the questionnaire in windows of three kinds, drawn into the folder that NOMIVO_TEST_SHOTS
// names. NOMIVO_TEST_PAGES=Food,Plan draws these alone.
class TestPages : public QObject
{
    Q_OBJECT

    struct Look
    {
        const char *name;
        QSize size;
        const char *locale;
        bool isDark;
    };

    // Keeps the enum's keys whose QML file exists in the resources. An unset variable leaves the
    // list of wanted keys empty and so selects them all; names must match the keys exactly, case
    // included.
    static QList<Flow::Page> pages()
    {
        const QStringList wanted =
            qEnvironmentVariable("NOMIVO_TEST_PAGES").split(QLatin1Char(','), Qt::SkipEmptyParts);
        const QMetaEnum all = QMetaEnum::fromType<Flow::Page>();
        QList<Flow::Page> pages;
        for (int i = 0; i < all.keyCount(); ++i) {
            const auto page = Flow::Page(all.value(i));
            const QString file = QStringLiteral(":/qt/qml/Nomivo/Onboarding/Pages/") + Flow::screen(page);
            if (QFile::exists(file + QStringLiteral(".qml")) &&
                (wanted.isEmpty() || wanted.contains(QLatin1StringView(all.key(i)))))
                pages.append(page);
        }
        return pages;
    }

private Q_SLOTS:
    void showWholeTexts_data()
    {
        QTest::addColumn<int>("look");
        for (size_t i = 0; i < std::size(looks); ++i)
            QTest::newRow(looks[i].name) << int(i);
    }
    void showWholeTexts()
    {
        QFETCH(int, look);
        const Look &seen = looks[look];
        // The count runs on across rows, so only what is added from here on counts against this
        // look.
        const int warnings = QmlWarnings::count();
        const Stage stage({.locale = QString::fromLatin1(seen.locale)});

        Scene scene(Ways::questionnaire, seen.size);
        scene.root()->setProperty("appearance", seen.isDark ? "dark" : "light");
        QStringList cut;
        for (const Flow::Page page : pages()) {
            Flow flow(Flow::Onboarding, {Flow::Intro, page, Flow::Plan});
            QVERIFY(flow.fillWithTestAnswers());
            // With answer 0 the way includes SmartWatchModel; with 1 it would be left out.
            QVERIFY(flow.answer(Flow::SmartWatch, {0}));
            if (page != Flow::Intro)
                flow.goToNextPage(Flow::Intro);
            scene.root()->setProperty("flow", QVariant::fromValue(&flow));
            const QString name = QLatin1StringView(QMetaEnum::fromType<Flow::Page>().valueToKey(page));
            // A page of value 7 in the phone look becomes "phone-07-" and its key; the padding
            // keeps the drawings in the enum's order.
            Looks::draw(scene.window(), QStringLiteral("%1-%2-%3")
                                            .arg(QLatin1StringView(seen.name))
                                            .arg(page, 2, 10, QLatin1Char('0'))
                                            .arg(name));
            scene.awaitFrame();
            for (const QString &text : Looks::cutTexts(scene.window()))
                cut.append(name + QStringLiteral(": ") + text);
            // The flow ends with this turn of the loop but the scene doesn't, so the pages let go
            // of it first.
            scene.root()->setProperty("flow", QVariant::fromValue<Flow *>(nullptr));
        }
        QVERIFY2(cut.isEmpty(), qPrintable(cut.join(QLatin1Char('\n'))));
        QCOMPARE(QmlWarnings::count(), warnings);
    }
    void planIsSeenAtOnceInAWideWindow()
    {
        const Stage stage;
        for (const QSize size : {QSize(1400, 900), QSize(960, 1040)}) {
            Scene scene(Ways::questionnaire, size);
            Flow flow(Flow::Onboarding, {Flow::Intro, Flow::Plan});
            QVERIFY(flow.fillWithTestAnswers());
            flow.goToNextPage(Flow::Intro);
            scene.root()->setProperty("flow", QVariant::fromValue(&flow));
            // Climbs from the calories to the nearest item that has a "scrolls" property. Finding
            // none counts as scrolling, so a renamed item can't let the test pass.
            const auto scrolls = [&scene] {
                const QQuickItem *item = scene.await("planCalories");
                while (item && !item->property("scrolls").isValid())
                    item = item->parentItem();
                return !item || item->property("scrolls").toBool();
            };
            QTRY_VERIFY2(!scrolls(), qPrintable(QString::number(size.width())));
            scene.root()->setProperty("flow", QVariant::fromValue<Flow *>(nullptr));
        }
    }
    void initTestCase() { QmlWarnings::watch(); }

private:
    static constexpr Look looks[] = {{"phone", {393, 852}, "en_US", false},
                                     {"small", {360, 600}, "fr_FR", true},
                                     {"wide", {1280, 800}, "en_US", false}};
};

QTEST_MAIN(TestPages)
#include "tst_Pages.moc"
