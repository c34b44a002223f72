#include "../Home/HomeStage.h"
#include "../TovuKoviUIKit/Scene.h"

#include "Calendar/Habits/ProfileHabitsViewModel.h"
#include "DesignSystem/Capture/QmlWarnings.h"
#include "DesignSystem/Capture/StillPicture.h"
#include "Managers/Notifications/NotificationManager.h"
#include "Onboarding/Recalculation/RecalculatePlanFlow.h"
#include "TovuKoviKit/Units/MeasurementPreferences.h"

#include <QDir>

// The settings as a person uses them, over real records. NOMIVO_PICTURES names a folder for pictures.
class TestSettings : public QObject
{
    Q_OBJECT

    std::unique_ptr<HomeStage> m_stage;
    std::unique_ptr<NotificationCenter> m_center;
    std::unique_ptr<NotificationManager> m_notifications;
    std::unique_ptr<Scene> m_scene;

    void open(QSize size = {393, 852}, const QByteArray &screen = "SettingsScreen", bool isDark = false,
              double textScale = 1, const QString &language = QStringLiteral("en"))
    {
        m_scene.reset();
        m_notifications.reset();
        m_center.reset();
        m_stage.reset();
        m_stage = std::make_unique<HomeStage>(true);
        HealthKitPerson::shared().dailyTargetOverrides = [this] {
            return m_stage->user.userSettings().targetOverrides();
        };
        if (language == QLatin1StringView("fr"))
            UserLocale::set(QLocale(QLocale::French, QLocale::France));
        Texts::install(language);
        m_center = std::make_unique<NotificationCenter>();
        m_notifications = std::make_unique<NotificationManager>(*m_center, m_stage->user);
        const QByteArray look = "Theme.appearance = " + QByteArray(isDark ? "'dark'" : "'light'") +
                                "; Theme.textScale = " + QByteArray::number(textScale);
        m_scene = std::make_unique<Scene>("import Nomivo.Settings\nimport Nomivo.Profile\nItem {\n" + screen +
                                              " { anchors.fill: parent; focus: true }\nToastHost { }\n"
                                              "Component.onCompleted: { Motion.reduced = true; " +
                                              look + " }\n}",
                                          size);
    }

    QQuickItem *find(const QString &name) const
    {
        QQuickItem *found = nullptr;
        const auto look = [&](const auto &self, QQuickItem *item) -> void {
            if (!item->isVisible() || item->opacity() == 0)
                return;
            if (item->objectName() == name)
                found = item;
            for (QQuickItem *child : item->childItems())
                self(self, child);
        };
        look(look, m_scene->window()->contentItem());
        return found;
    }
    // As with the keyboard, so that the page scrolls to it.
    bool press(const char *name)
    {
        const QString wanted = QLatin1StringView(name);
        if (!QTest::qWaitFor([&] { return find(wanted) && find(wanted)->isEnabled(); }))
            return false;
        find(wanted)->forceActiveFocus(Qt::TabFocusReason);
        m_scene->press(Qt::Key_Space);
        return true;
    }
    QString shown(const char *row) const
    {
        const QQuickItem *item = find(QLatin1StringView(row));
        return item ? item->property("value").toString() : QStringLiteral("not there");
    }
    bool choose(const char *row, const char *answer)
    {
        return press(row) && press(answer) && press("continue") &&
               QTest::qWaitFor([&] { return !find(QStringLiteral("continue")); });
    }
    bool type(const char *row, const QString &number)
    {
        if (!press(row) || !QTest::qWaitFor([&] { return find(QStringLiteral("number")); }))
            return false;
        m_scene->type(number);
        m_scene->press(Qt::Key_Return);
        return QTest::qWaitFor([&] { return !find(QStringLiteral("number")); });
    }
    void draw(const QString &name) const
    {
        const QString folder = qEnvironmentVariable("NOMIVO_PICTURES");
        if (folder.isEmpty())
            return;
        StillPicture camera;
        QImage picture;
        camera.take(m_scene->window(), [&](const QImage &taken) { picture = taken; });
        QTRY_VERIFY_WITH_TIMEOUT(!picture.isNull(), 20000);
        QDir().mkpath(folder);
        picture.save(folder + QLatin1Char('/') + name + QStringLiteral(".png"));
    }

private Q_SLOTS:
    void initTestCase() { QmlWarnings::watch(); }
    void cleanup() { QCOMPARE(QmlWarnings::count(), 0); }

    void ownTargetsAreStoredAndTheRecommendationClearsThem()
    {
        open();
        const QString recommended = shown("calories");
        const auto settings = [this] { return m_stage->user.userSettings(); };
        QVERIFY(type("calories", QStringLiteral("2345")));
        QCOMPARE(settings().calorieTargetOverride, 2345);
        QCOMPARE(m_stage->health.dailyCalorieTarget(), 2345);
        QCOMPARE(shown("calories"), QStringLiteral("2,345 Cal"));
        QString digits = recommended;
        digits.remove(QLatin1Char(',')).remove(QStringLiteral(" Cal"));
        QVERIFY(type("calories", digits));
        QCOMPARE(settings().calorieTargetOverride, std::nullopt);

        QVERIFY(type("steps", QStringLiteral("12000")));
        QCOMPARE(settings().stepsGoalOverride, 12000);
        QVERIFY(type("burnedCalories", QStringLiteral("640")));
        QCOMPARE(settings().caloriesBurnedGoalOverride, 640);
        MeasurementPreferences::setVolumeUnit(MeasurementPreferences::VolumeUnit::Milliliters);
        QVERIFY(type("water", QStringLiteral("2500")));
        QCOMPARE(settings().waterGoalOverride, 2.5);
        QCOMPARE(m_stage->health.dailyWaterGoal(), 2.5);
    }

    void unitsAndAnswersAreShownAtOnce()
    {
        open();
        QVERIFY(press("measurementUnits"));
        QVERIFY(choose("energyUnit", "answer1"));
        QVERIFY(MeasurementPreferences::usesKilojoules());
        QTRY_COMPARE(shown("energyUnit"), QStringLiteral("Kilojoules"));
        QVERIFY(choose("heightUnit", "answer0"));
        QVERIFY(MeasurementPreferences::usesMetricHeight());
        m_scene->press(Qt::Key_Escape);
        QVERIFY(choose("diet", "answer4"));
        QTRY_COMPARE(shown("diet"), QStringLiteral("Vegan"));
        QVERIFY(press("allergies"));
        QVERIFY(press("food3"));
        QVERIFY(press("continue"));
        QTRY_COMPARE(shown("allergies"), QStringLiteral("1"));
        QCOMPARE(m_stage->user.userSettings().allergyCodes(), QList{SettingsAllergyType::gluten});
    }

    void aPageStaysOpenWhenTheWindowChangesItsWidth()
    {
        open();
        QVERIFY(press("measurementUnits"));
        QTRY_VERIFY(find(QStringLiteral("energyUnit")));
        m_scene->window()->resize(1200, 800);
        QTRY_VERIFY(find(QStringLiteral("category3")));
        QVERIFY(find(QStringLiteral("energyUnit")));
        QVERIFY(press("category1"));
        QTRY_VERIFY(!find(QStringLiteral("energyUnit")));
        QVERIFY(find(QStringLiteral("macros")));
    }

    void looks_data()
    {
        QTest::addColumn<QSize>("size");
        QTest::addColumn<bool>("isDark");
        QTest::addColumn<double>("textScale");
        QTest::addColumn<QString>("language");
        QTest::newRow("phone") << QSize(393, 852) << false << 1.0 << "en";
        QTest::newRow("small") << QSize(360, 640) << true << 1.6 << "fr";
        QTest::newRow("wide") << QSize(1280, 800) << false << 1.0 << "en";
    }
    void looks()
    {
        QFETCH(QSize, size);
        QFETCH(bool, isDark);
        QFETCH(double, textScale);
        QFETCH(QString, language);
        const QString look = QLatin1StringView(QTest::currentDataTag());
        const auto draw = [&](const char *name) { this->draw(look + QLatin1Char('-') + QLatin1StringView(name)); };
        open(size, "ProfileCoordinatorView", isDark, textScale, language);
        draw("0-profile");
        QVERIFY(press("addWeight"));
        draw("1-weight");
        m_scene->press(Qt::Key_Escape);
        QVERIFY(press("settings"));
        draw("2-settings");
        const bool isWide = size.width() > size.height();
        const auto sheets = [&](const char *category, const QList<const char *> &rows) {
            if (isWide)
                press(category);
            for (const char *row : rows) {
                QVERIFY2(press(row), row);
                draw(row);
                m_scene->press(Qt::Key_Escape, row == QLatin1StringView("calories") ? 2 : 1);
                QTRY_VERIFY(!find(QStringLiteral("continue")));
            }
        };
        sheets("category1", {"calories", "macros"});
        sheets("category2", {"diet", "meals", "allergies"});
        if (isWide)
            press("category0");
        QVERIFY(press("profileDetails"));
        draw("3-details");
        sheets("category0", {"age", "height"});
        m_scene->press(Qt::Key_Escape);
        if (isWide)
            press("category3");
        QVERIFY(press("thisDevice"));
        draw("4-device");
        m_scene->press(Qt::Key_Escape);
        if (isWide)
            press("category0");
        QVERIFY(press("recalculatePlan"));
        QTRY_VERIFY(find(QStringLiteral("age")));
        draw("5-review");
    }

    void aNewPlanThatIsNotFinishedLeavesNoTrace()
    {
        open();
        UserManager &user = m_stage->user;
        QVERIFY(user.setTargetOverride(DailyTarget::calories, 2400));
        QVERIFY(user.setHeight(5.5));
        QVERIFY(user.setTargetWeight(150));
        QVERIFY(user.setActivityLevel(UserActivity::moderate));
        const RMUserSettings settings = user.userSettings();
        const UserAttributes person = HealthKitPerson::shared().userAttributes();
        const auto change = [&] {
            QVERIFY(user.setHeight(6.1));
            QVERIFY(user.setTargetWeight(190));
            QVERIFY(user.setGoal(SettingsGoalType::gainMuscle));
            QVERIFY(user.setTimeToGoal(20));
            QVERIFY(user.clearTargetOverrides());
        };
        // Left by its button
        {
            RecalculatePlanFlow flow;
            change();
            flow.questionnaire()->cancel();
            QCOMPARE(user.userSettings(), settings);
            QCOMPARE(HealthKitPerson::shared().userAttributes(), person);
            QVERIFY(!RecalculatePlanSnapshot::kept());
        }
        // The program was killed: only what is stored can help.
        RecalculatePlanSnapshot::capture().keep();
        change();
        QVERIFY(RecalculatePlanSnapshot::kept()->restore());
        QCOMPARE(user.userSettings(), settings);
        QCOMPARE(HealthKitPerson::shared().userAttributes(), person);
        QCOMPARE(m_stage->health.dailyCalorieTarget(), 2400);
        // Finished: the new plan holds.
        RecalculatePlanFlow flow;
        change();
        QVERIFY(flow.questionnaire()->onFinish());
        QCOMPARE(user.userSettings().goalType(), SettingsGoalType::gainMuscle);
        QCOMPARE(user.userSettings().calorieTargetOverride, std::nullopt);
        QVERIFY(!RecalculatePlanSnapshot::kept());
    }

    void aStreakIsNotEndedByToday()
    {
        open();
        const QDate today = HomeStage::today;
        const auto &goals = m_stage->goals;
        QCOMPARE(ProfileHabitsViewModel::countStreak(goals, today, {}), 0);
        // All goals of the four days before today, whatever they are.
        for (int back = 1; back <= 4; ++back) {
            const QDate day = today.addDays(-back);
            for (const GoalType type : goals.goalTypes(day)) {
                Goal goal = m_stage->goals.goal(type, day, true);
                goal.achievement = 1;
                QVERIFY(goal.update());
            }
        }
        QCOMPARE(ProfileHabitsViewModel::countStreak(goals, today, {}), 4);
        QCOMPARE(ProfileHabitsViewModel::countStreak(goals, today, today.addDays(-2)), 2);
    }
};

QTEST_MAIN(TestSettings)
#include "tst_Settings.moc"
