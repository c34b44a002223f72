/*
 * Checks the stories twice: once as data, where each text must be translated in English and
 * French, and once in a StorySheet, where Return turns the pages until the sheet closes. The names
 * come from OnboardingStories::names(), so a new story is tested without a change here, provided
 * it has five pages. The other tests call the rating of a target weight and the personal plan
 * directly, without a scene.
 */
#include "../Stage/Scene.h"
#include "../Stage/Stage.h"

#include "DesignSystem/Capture/StillPicture.h"
#include "Onboarding/Plan/IdealWeightModel.h"
#include "Onboarding/Plan/PersonalPlan.h"
#include "Onboarding/Stories/OnboardingStories.h"
#include "TovuUtils/Texts.h"

#include <QDir>

// The stories beside the questionnaire, and what its last pages compute. NOMIVO_TEST_SHOTS names a folder for
// pictures of each story's pages.
class TestStories : public QObject
{
    Q_OBJECT

private Q_SLOTS:
    void haveAllTheirTexts()
    {
        Stage stage;
        for (const char *language : {"en", "fr"}) {
            Texts::install(QString::fromLatin1(language));
            for (const QString &name : OnboardingStories::names()) {
                const OnboardingStory story = OnboardingStories::story(name);
                QCOMPARE(story.pages.size(), 5);
                QStringList texts{story.title};
                for (const OnboardingStoryPage &page : story.pages) {
                    texts += {page.kicker, page.title, page.body, page.callout, page.bodyFooter};
                    for (const auto &bullet : page.bullets)
                        texts += {bullet.tag, bullet.title, bullet.subtitle};
                }
                // A text that still begins with this prefix is a key that found no translation. A
                // field left empty passes.
                for (const QString &text : texts)
                    QVERIFY2(!text.startsWith(QLatin1String("onboarding.")), qPrintable(text));
            }
        }
    }

    void turnTheirPagesAndEnd()
    {
        Stage stage;
        Scene scene(R"(import Nomivo.Onboarding
            Item {
                property int closings: 0
                property string story
                onStoryChanged: sheet.show(story)
                StorySheet { id: sheet; objectName: "sheet"; onClosed: ++parent.closings }
            })",
                    {393, 852});
        const QString folder = qEnvironmentVariable("NOMIVO_TEST_SHOTS");
        int told = 0;
        for (const QString &name : OnboardingStories::names()) {
            scene.root()->setProperty("story", name);
            QTRY_COMPARE(scene.object<QObject>(QStringLiteral("sheet"))->property("phase").toInt(), 2);
            for (int page = 1; page <= 5; ++page) {
                if (!folder.isEmpty()) {
                    StillPicture camera;
                    QImage picture;
                    camera.take(scene.window(), [&](const QImage &taken) { picture = taken; });
                    // The callback writes the picture into a local of this turn, so the loop has
                    // to wait here before it saves or goes on.
                    QTRY_VERIFY_WITH_TIMEOUT(!picture.isNull(), 20000);
                    QDir().mkpath(folder);
                    picture.save(QStringLiteral("%1/story-%2-%3.png").arg(folder, name).arg(page));
                }
                // Four presses turn the pages and the fifth closes the sheet, which is why the
                // story must have exactly five.
                scene.press(Qt::Key_Return);
            }
            ++told;
            QTRY_COMPARE(scene.root()->property("closings").toInt(), told);
            scene.root()->setProperty("story", QString());
        }
    }

    void rateTheIdealWeight_data()
    {
        QTest::addColumn<double>("kilograms");
        QTest::addColumn<double>("centimeters");
        QTest::addColumn<int>("safety");
        QTest::newRow("healthy") << 57.5 << 175.0 << int(TargetWeight::Healthy);
        QTest::newRow("light") << 53.0 << 175.0 << int(TargetWeight::Average);
        QTest::newRow("just light") << 49.0 << 175.0 << int(TargetWeight::Average);
        // In kilograms by squared metres, 49.0 / 3.0625 is exactly 16 and still Average, while
        // 48.9 gives 15.97 and is Unsafe.
        QTest::newRow("too light") << 48.9 << 175.0 << int(TargetWeight::Unsafe);
        QTest::newRow("heavy") << 76.6 << 175.0 << int(TargetWeight::Average);
        // 122.5 / 3.0625 is exactly 40, and at this end the limit itself already counts as Unsafe.
        QTest::newRow("too heavy") << 122.5 << 175.0 << int(TargetWeight::Unsafe);
        // Without a height there is nothing to divide by, so even 300 kg brings no warning.
        QTest::newRow("unknown height") << 300.0 << 0.0 << int(TargetWeight::Healthy);
    }
    void rateTheIdealWeight()
    {
        QFETCH(double, kilograms);
        QFETCH(double, centimeters);
        QFETCH(int, safety);
        QCOMPARE(int(TargetWeight::safety(kilograms, centimeters)), safety);
    }

    void planTellsTheAnswers()
    {
        Stage stage;
        QCOMPARE(PersonalPlan::waterLiters(20), 1);
        // 0.03 litres for each of 70 kg make 2.1. The same rate would give 0.6 for 20 kg, where
        // one litre is expected instead.
        QCOMPARE(PersonalPlan::waterLiters(70), 2.1);

        OnboardingDraft draft;
        draft.setAnswer(OnboardingGoalItem::gainMuscle);
        // Dinner comes first here, yet the plan has to begin with breakfast.
        draft.meals = {MealType::dinner, MealType::breakfast};
        // Two allergies and two dislikes make four exclusions, of which the text leaves two to its
        // closing "2 others".
        draft.allergies = {{SettingsAllergyType::fish, SettingsAllergyType::milk},
                           {SettingsAversionType::beef, SettingsAversionType::tomatoes}};
        const PersonalPlan plan = PersonalPlan::of(draft);
        QCOMPARE(plan.meals.size(), 2);
        QCOMPARE(plan.meals.constFirst().title, QStringLiteral("Breakfast"));
        QVERIFY2(plan.exclusions.endsWith(QStringLiteral("2 others")), qPrintable(plan.exclusions));
        QCOMPARE(plan.details[2].title, QStringLiteral("+0.0\u00A0lbs a week"));
    }
};

QTEST_MAIN(TestStories)
#include "tst_Stories.moc"
