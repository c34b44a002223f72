/*
 * Drives the questionnaire with keys and clicks in a window of 393 by 852, then checks which page
 * was reached and what was written to the records. A test calls open() with the pages it needs,
 * which builds a Stage for the records, a Flow over them and a Scene that shows the flow. After a
 * step that changes the page, isAt() waits for flow and keyboard to arrive together, so that the
 * next key doesn't fall on the page before. Answers are read back from the Stage or from
 * HealthKitPerson, seldom from the flow's own draft.
 */
#include "../Stage/Scene.h"
#include "../Stage/Ways.h"

#include "DesignSystem/Capture/QmlWarnings.h"
#include "Onboarding/Flow/OnboardingCoordinatorViewModel.h"
#include "TovuKoviKit/Health/HealthKitPerson.h"
#include "TovuKoviKit/Records/DataPersistenceManager.h"
#include "TovuKoviKit/Units/MeasurementPreferences.h"
#include "TovuKoviUIKit/Controls/WindowFocus.h"
#include "TovuUtils/Format.h"
#include "system/Notifications/NotificationCenter.h"

using Flow = OnboardingCoordinatorViewModel;

// The questionnaire as a person goes through it, over real records.
class TestWalk : public QObject
{
    Q_OBJECT

    std::unique_ptr<Stage> m_stage;
    // The scene's root holds a plain pointer to this flow. Members are destroyed from the last to
    // the first, so the scene goes before the flow, and the flow before the stage.
    std::unique_ptr<Flow> m_flow;
    std::unique_ptr<Scene> m_scene;

    // Starts afresh with the given pages in the given order; an empty list stands for the whole
    // questionnaire.
    void open(const QList<Flow::Page> &pages = {})
    {
        // The old scene has to go before the old flow, or its root would point to a flow that is
        // gone.
        m_scene.reset();
        m_flow.reset();
        m_stage = std::make_unique<Stage>();
        m_flow = std::make_unique<Flow>(Flow::Onboarding, pages);
        m_scene = std::make_unique<Scene>(Ways::questionnaire, QSize(393, 852));
        m_scene->root()->setProperty("flow", QVariant::fromValue(m_flow.get()));
    }
    // Waits for the page, and until the keyboard stands on it.
    bool isAt(Flow::Page page) const
    {
        // Climbs from the focused item to the nearest ancestor that has a "visibleHeight", which
        // is taken for the page; property() gives a null variant where there is none. Gives false
        // when the time for waiting is over.
        return QTest::qWaitFor([&] {
            const QQuickItem *focused = m_scene->window()->activeFocusItem();
            while (focused && focused->property("visibleHeight").isNull())
                focused = focused->parentItem();
            // The flow alone is not enough: it may already name the new page while the keyboard is
            // still on the old one.
            return m_flow->currentPage() == page && focused && focused->property("page") == int(page);
        });
    }

private Q_SLOTS:
    void initTestCase() { QmlWarnings::watch(); }

    void goesTheWholeWayByKeyboard()
    {
        // WeightTarget stands last in the list, but this walk expects to be finished right after
        // ActivityLevel.
        open({Flow::Intro, Flow::Name, Flow::Goal, Flow::OtherGoals, Flow::Food, Flow::Meals, Flow::Cooking,
              Flow::Allergies, Flow::Gender, Flow::Age, Flow::Height, Flow::Weight, Flow::ActivityLevel,
              Flow::WeightTarget});
        bool isFinished = false;
        // The callback has to return a bool, and the assignment both notes the end and yields
        // true.
        m_flow->onFinish = [&] { return isFinished = true; };
        Scene &scene = *m_scene;
        const auto enter = [&] { scene.press(Qt::Key_Return); };

        QVERIFY(isAt(Flow::Intro));
        enter();
        QVERIFY(isAt(Flow::Name));
        enter(); // nothing is written yet
        // The spaces around the name have to be gone in the record, which is compared with "Ada"
        // below.
        scene.type(QStringLiteral(" Ada "));
        enter();
        QVERIFY(isAt(Flow::Goal));
        scene.press(Qt::Key_Down, 3); // gain muscle
        enter();
        QVERIFY(isAt(Flow::OtherGoals));
        // Escape and Alt+Left are two ways back, and both are tried here, one page each.
        scene.press(Qt::Key_Escape);
        QVERIFY(isAt(Flow::Goal));
        scene.press(Qt::Key_Left, 1, Qt::AltModifier);
        QVERIFY(isAt(Flow::Name));
        // Going back twice must not lose the goal from the draft.
        QCOMPARE(m_flow->draft().answer<OnboardingGoalItem>(), OnboardingGoalItem::gainMuscle);
        enter(); // it still says Ada
        QVERIFY(isAt(Flow::Goal));
        scene.press(Qt::Key_Space); // the first, in place of what was chosen before
        enter();
        QVERIFY(isAt(Flow::OtherGoals));
        // Ticks the first and the third goal. This page takes several answers, so the second Space
        // adds to the first.
        scene.press(Qt::Key_Space);
        scene.press(Qt::Key_Down, 2);
        scene.press(Qt::Key_Space);
        enter();
        QVERIFY(isAt(Flow::Food));
        enter();
        QVERIFY(isAt(Flow::Meals));
        scene.press(Qt::Key_Space); // breakfast
        enter();
        QVERIFY(isAt(Flow::Cooking));
        scene.press(Qt::Key_Space);
        enter();
        QVERIFY(isAt(Flow::Allergies));
        enter(); // the button says that somebody eats everything
        QVERIFY(isAt(Flow::Gender));
        // On a page with a single answer the arrow chooses as it moves, so one Return is enough to
        // go on.
        scene.press(Qt::Key_Down);
        enter();
        QVERIFY(isAt(Flow::Age));
        scene.press(Qt::Key_Right, 5);
        enter();
        QVERIFY(isAt(Flow::Height));
        scene.press(Qt::Key_Up, 3); // inches
        enter();
        QVERIFY(isAt(Flow::Weight));
        // Remembered to show that the refused number below never reaches the records.
        const double before = HealthKitPerson::shared().userAttributes().effectiveWeight();
        scene.type(QStringLiteral("1505"));
        scene.click(Scene::middle(scene.find("continue"))); // which is none that can be chosen
        QVERIFY(scene.sees("limits"));
        QCOMPARE(m_flow->currentPage(), Flow::Weight);
        QCOMPARE(HealthKitPerson::shared().userAttributes().effectiveWeight(), before);
        scene.type(QStringLiteral("150.5"));
        enter(); // the end of typing
        enter();
        QVERIFY(isAt(Flow::ActivityLevel));
        scene.press(Qt::Key_Space);
        enter();
        QTRY_VERIFY(isFinished);

        // Read back from the records, not from the draft, so that an answer which was shown but
        // not saved is found out.
        const RMUserSettings settings = m_stage->user().userSettings();
        const UserAttributes body = m_stage->records().fetchUserAttributes().value().value();
        QCOMPARE(settings.firstName, QStringLiteral("Ada"));
        QCOMPARE(settings.otherGoals, QStringList({"Improve my fitness abilities", "Boost my energy"}));
        QCOMPARE(settings.breakfastReminderTime, QTime(7, 30));
        QVERIFY(settings.allergyCodes().isEmpty());
        QCOMPARE(body.gender, QStringLiteral("female"));
        // Five steps to the right on the age page lead to 35, which is stored as a birth date in
        // 1991.
        QCOMPARE(body.birthDate->date().year(), 2026 - 35);
        // 164 / 2.54 is 64.57 inches. Three steps up from there end at 67, not at the 68 that
        // rounding to 65 before the first step would give.
        QCOMPARE(std::round(*body.height / 2.54), 67.0); // from 164 cm, which is between two inches
        // The weight was typed in pounds and is kept in kilograms: 150.5 × 0.45359237 is 68.266,
        // so 68.27.
        QCOMPARE(std::round(*body.weight * 100) / 100, 68.27);
        QCOMPARE(body.activity, QStringLiteral("sedentary"));
    }

    void planIsWhatHomeShows_data()
    {
        QTest::addColumn<bool>("isMetric");
        // Serves twice: as the number of presses of Down on the goal page, and as the number
        // expected in the settings.
        QTest::addColumn<int>("goal");
        QTest::addColumn<QString>("weight");
        QTest::addColumn<QString>("target");
        QTest::addColumn<double>("targetKg");
        QTest::newRow("loses weight") << true << 0 << "80"
                                      << "72" << 72.0;
        // 160 pounds × 0.45359237 are 72.575 kg, which the test rounds to 72.57.
        QTest::newRow("gains muscle, in pounds") << false << 3 << "150"
                                                 << "160" << 72.57;
    }
    // Every page, each with its first answer but for these.
    void planIsWhatHomeShows()
    {
        QFETCH(bool, isMetric);
        QFETCH(int, goal);
        QFETCH(QString, weight);
        QFETCH(QString, target);
        open();
        using Units = MeasurementPreferences;
        // Set before the weight pages come, since the numbers typed there are meant in this unit.
        Units::setWeightUnit(isMetric ? Units::WeightUnit::Kilograms : Units::WeightUnit::Pounds);
        bool isFinished = false;
        m_flow->onFinish = [&] { return isFinished = true; };
        while (m_flow->currentPage() != Flow::Plan) {
            const Flow::Page page = m_flow->currentPage();
            // A page may go on by itself before the keyboard stands on it. If that has led to the
            // plan, the wait may fail without harm.
            QVERIFY(isAt(page) || m_flow->currentPage() == Flow::Plan);
            if (page == Flow::Name)
                m_scene->type(QStringLiteral("Ada"));
            if (page == Flow::Goal)
                m_scene->press(Qt::Key_Down, goal);
            if (page == Flow::AppleHealth)
                m_scene->click("later");
            // A typed number needs a Return of its own to end the typing, before the ones that
            // lead on.
            if (page == Flow::Weight || page == Flow::IdealWeight) {
                m_scene->type(page == Flow::Weight ? weight : target);
                m_scene->press(Qt::Key_Return);
            }
            // Up to three presses: the first may only show where the keyboard is, the second
            // choose the answer and the third go on. The loop stops as soon as the page changes,
            // so that no press is left over for the next one.
            for (int i = 0; i < 3 && m_flow->currentPage() == page; ++i)
                m_scene->press(Qt::Key_Return);
            // The name of the page is the message, since a failure in this loop would not tell
            // otherwise where the walk got stuck.
            QTRY_VERIFY2(m_flow->currentPage() != page, QMetaEnum::fromType<Flow::Page>().valueToKey(page));
        }
        const QString calories = Format::integerText(m_stage->health().dailyCalorieTarget());
        QTRY_VERIFY(m_scene->reads(calories));
        // Below, the comma expression presses Return again with each try of QTRY_VERIFY, because a
        // press that comes too early is not taken.
        QVERIFY(isAt(Flow::Plan));
        // Not before it could be read.
        QTRY_VERIFY((m_scene->press(Qt::Key_Return), isFinished));

        const UserAttributes body = m_stage->records().fetchUserAttributes().value().value();
        QTEST(std::round(*body.targetWeight * 100) / 100, "targetKg");
        QCOMPARE(m_stage->user().userSettings().goal, goal);
        // A second scene over the same records: home has to read the same calories as the plan
        // did, though it knows nothing of the flow.
        const Scene home("import Nomivo.Home\nHomeCoordinatorView { }", QSize(393, 852));
        QVERIFY(home.reads(calories));
    }

    void aMealHasItsTime()
    {
        open({Flow::Meals, Flow::Food});
        QVERIFY(isAt(Flow::Meals));
        m_scene->press(Qt::Key_Tab); // to lunch
        m_scene->press(Qt::Key_Space);
        m_scene->click("detail");
        m_scene->await("confirmTime");
        // The keys below turn the hours only if the time picker has taken the keyboard, so wait
        // for that and not just for its button.
        QTRY_VERIFY(m_scene->window()->activeFocusItem()->inherits("QQuickTumbler"));
        if (const QString folder = qEnvironmentVariable("NOMIVO_TEST_SHOTS"); !folder.isEmpty())
            m_scene->window()->grabWindow().save(folder + QStringLiteral("/time.png"));
        m_scene->press(Qt::Key_Down); // an hour later
        // Counted in minutes from midnight: lunch starts at 12:00, so an hour later is 780.
        QTRY_COMPARE(m_scene->find("time")->property("minutes").toInt(), 13 * 60);
        // Four digits set hours and minutes at once, 13 × 60 + 45 = 825.
        m_scene->type(QStringLiteral("1345"));
        QTRY_COMPARE(m_scene->find("time")->property("minutes").toInt(), 13 * 60 + 45);
        // The first Return confirms the time and closes the picker, the one after awaitEnd()
        // leaves the page. Without the wait both could go to the picker.
        m_scene->press(Qt::Key_Return);
        m_scene->awaitEnd("confirmTime");
        m_scene->press(Qt::Key_Return);
        QVERIFY(isAt(Flow::Food));
        QCOMPARE(m_stage->user().userSettings().lunchReminderTime, QTime(13, 45));
    }

    void goingBackKeepsWhatWasChosen()
    {
        open({Flow::Food, Flow::Meals, Flow::Cooking});
        QVERIFY(isAt(Flow::Food));
        m_scene->press(Qt::Key_Return);
        QVERIFY(isAt(Flow::Meals));
        m_scene->click("meal1");
        // Leaves by Escape, without having gone on from this page: the tick has to survive even
        // so.
        m_scene->press(Qt::Key_Escape);
        QVERIFY(isAt(Flow::Food));
        m_scene->press(Qt::Key_Return);
        QVERIFY(isAt(Flow::Meals));
        QVERIFY(m_scene->find("meal1")->property("isSelected").toBool());
        m_scene->press(Qt::Key_Return);
        QVERIFY(isAt(Flow::Cooking));
        // Lunch was ticked but given no time, so going on stores noon.
        QCOMPARE(m_stage->user().userSettings().lunchReminderTime, QTime(12, 0));
        // The same once more for a page with a single answer.
        m_scene->click("answer1");
        m_scene->press(Qt::Key_Escape);
        QVERIFY(isAt(Flow::Meals));
        m_scene->press(Qt::Key_Return);
        QVERIFY(isAt(Flow::Cooking));
        QVERIFY(m_scene->find("answer1")->property("isSelected").toBool());
    }

    void enterKeepsWhatWasChosen()
    {
        open({Flow::Food, Flow::Goal, Flow::Water});
        QVERIFY(isAt(Flow::Food));
        m_scene->press(Qt::Key_Return);
        QVERIFY(isAt(Flow::Goal));
        // Chosen and confirmed by mouse, so the keyboard was never moved to this answer. Return
        // after coming back must keep it and not take the one where the keyboard happens to stand.
        m_scene->click("answer2");
        m_scene->click("continue");
        QVERIFY(isAt(Flow::Water));
        m_scene->click("back");
        QVERIFY(isAt(Flow::Goal));
        m_scene->press(Qt::Key_Return);
        QVERIFY(isAt(Flow::Water));
        QCOMPARE(m_stage->user().userSettings().goalType(), SettingsGoalType::gainWeight);
    }

    void aDislikeThatIsTakenBackHidesNoOther()
    {
        open({Flow::Allergies, Flow::Food});
        // Written behind the page's back, after open() has already shown it. Taking the flow away
        // and giving it again makes the page read the records anew.
        QVERIFY(m_stage->user().setAllergies({}, {SettingsAversionType::offal}));
        m_scene->root()->setProperty("flow", QVariant::fromValue<Flow *>(nullptr));
        m_scene->root()->setProperty("flow", QVariant::fromValue(m_flow.get()));
        QVERIFY(isAt(Flow::Allergies));
        // Foods are numbered with the allergies first. With N allergies, "foodN" is therefore the
        // first dislike, which here is the stored one.
        const QString dislike = QStringLiteral("food%1").arg(allCases<SettingsAllergyType>().size());
        QVERIFY(m_scene->find(dislike)->property("isSelected").toBool());
        m_scene->click(dislike);
        QVERIFY(!m_scene->find(dislike)->property("isSelected").toBool());
        // Taken back, it must still stand in the list, or a place would be lost and those after it
        // would move.
        QVERIFY(m_scene->sees(dislike));
    }

    void whoTurnsRemindersOnIsNotAskedAgain()
    {
        open({Flow::Reminders, Flow::Food});
        QVERIFY(isAt(Flow::Reminders));
        m_scene->click("answer0");
        m_scene->press(Qt::Key_Return);
        QVERIFY(isAt(Flow::Food));
        // Choosing the answer already settles the permission, so going on must not leave a
        // question open.
        QVERIFY(!NotificationCenter::shared().isAsking());
        QCOMPARE(NotificationCenter::shared().authorizationStatus(),
                 NotificationCenter::AuthorizationStatus::authorized);
    }

    void hasteSkipsNothing()
    {
        open({Flow::Food, Flow::NomivoInfos, Flow::Weight, Flow::Height});
        QVERIFY(isAt(Flow::Food));
        // The second click comes while the page is changing. If it counted, it would go on from
        // NomivoInfos, which needs no answer.
        m_scene->doubleClick("continue");
        QVERIFY(isAt(Flow::NomivoInfos));
        // Compared again after the wait in isAt(), in case the page was reached but left at once.
        QCOMPARE(m_flow->currentPage(), Flow::NomivoInfos);
        m_scene->pressTwice(Qt::Key_Return);
        QVERIFY(isAt(Flow::Weight));
        QCOMPARE(m_flow->currentPage(), Flow::Weight);
    }

    void returnTakesTheAnswerThatHasTheKeyboard()
    {
        open({Flow::Gender, Flow::Age});
        QVERIFY(isAt(Flow::Gender));
        m_scene->press(Qt::Key_Space);
        // Tab, unlike the arrows, moves the keyboard without choosing: the first answer stays
        // chosen until Return takes the second.
        m_scene->press(Qt::Key_Tab);
        m_scene->press(Qt::Key_Return);
        // Return has changed the answer and so does not also go on. The next one finds nothing to
        // change and does.
        QCOMPARE(m_flow->currentPage(), Flow::Gender);
        m_scene->press(Qt::Key_Return);
        QVERIFY(isAt(Flow::Age));
        m_scene->press(Qt::Key_Escape);
        QVERIFY(isAt(Flow::Gender));
        QVERIFY(m_scene->find("answer1")->property("isSelected").toBool());
    }

    void returnAnswersForNobody()
    {
        open({Flow::Food, Flow::Gender, Flow::Age});
        QVERIFY(isAt(Flow::Food));
        m_scene->press(Qt::Key_Return);
        QVERIFY(isAt(Flow::Gender));
        QQuickItem *first = m_scene->find("answer0");
        // The keyboard is on the first answer, but nothing shows it yet, so a Return here can't be
        // meant for that answer.
        QVERIFY(first->hasActiveFocus() && !first->property("visualFocus").toBool());
        m_scene->press(Qt::Key_Return);
        QVERIFY(!first->property("isSelected").toBool());
        QVERIFY(first->property("visualFocus").toBool()); // from now on Return means it
        m_scene->press(Qt::Key_Return);
        QVERIFY(first->property("isSelected").toBool());
        // Choosing and going on are separate presses, so the page still stands after the second
        // one.
        QCOMPARE(m_flow->currentPage(), Flow::Gender);
    }

    void returnPutsNothingBack()
    {
        open({Flow::Meals, Flow::Allergies, Flow::Food});
        const auto isChosen = [this](const char *answer) {
            return m_scene->find(answer)->property("isSelected").toBool();
        };
        QVERIFY(isAt(Flow::Meals));
        m_scene->press(Qt::Key_Return, 2); // the first shows where the keyboard is
        QVERIFY(isChosen("meal0"));
        m_scene->press(Qt::Key_Space);
        // The keyboard is still on breakfast, which Space has just cleared. This Return must
        // neither tick it again nor go on, as no meal is chosen.
        m_scene->press(Qt::Key_Return);
        QVERIFY(!isChosen("meal0"));
        m_scene->press(Qt::Key_Tab);
        m_scene->press(Qt::Key_Return);
        QVERIFY(isChosen("meal1"));
        m_scene->press(Qt::Key_Return);
        QVERIFY(isAt(Flow::Allergies));
        const int allergies = int(allCases<SettingsAllergyType>().size());
        // The allergies are food0 to food(N-1), so N tabs from the first lead past the last of
        // them.
        m_scene->press(Qt::Key_Tab, allergies); // to "More", which leads to the first new one
        m_scene->press(Qt::Key_Return);
        QCOMPARE(m_scene->window()->activeFocusItem()->objectName(), QStringLiteral("food%1").arg(allergies));
    }

    // Nobody has brought the keyboard to the peanuts, also where it can be seen there.
    void returnGoesOnWhereNothingHasToBeChosen()
    {
        open({Flow::Allergies, Flow::Water});
        QVERIFY(isAt(Flow::Allergies));
        // Tab as the reason for the focus makes visualFocus true, as if somebody had come by
        // keyboard, though no key was pressed.
        QVERIFY(m_scene->find("food0")->setProperty("focusReason", Qt::TabFocusReason));
        QVERIFY(m_scene->find("food0")->property("visualFocus").toBool());
        // On the meals page this would tick the first answer. Here an empty choice is allowed, so
        // Return goes on.
        m_scene->press(Qt::Key_Return);
        QVERIFY(isAt(Flow::Water));
        m_scene->press(Qt::Key_Escape);
        QVERIFY(isAt(Flow::Allergies));
        QVERIFY(!m_scene->find("food0")->property("isSelected").toBool());
    }

    void nothingIsAnAnswerThatStays()
    {
        open({Flow::Food, Flow::Allergies, Flow::Water});
        m_scene->press(Qt::Key_Return);
        QVERIFY(isAt(Flow::Allergies));
        // This time a key has led to the food, so Return ticks it, unlike on a page nobody has
        // moved on.
        m_scene->press(Qt::Key_Tab);
        m_scene->press(Qt::Key_Return);
        QVERIFY(m_scene->find("food1")->property("isSelected").toBool());
        m_scene->press(Qt::Key_Space);
        // With the tick removed again, having nothing is the answer, and Return goes on instead of
        // ticking food1 once more.
        m_scene->press(Qt::Key_Return);
        QVERIFY(isAt(Flow::Water));
        m_scene->press(Qt::Key_Escape);
        QVERIFY(isAt(Flow::Allergies));
        m_scene->press(Qt::Key_Return);
        QVERIFY(isAt(Flow::Water));
        // Also when the page was made anew meanwhile
        m_scene->press(Qt::Key_Escape);
        QVERIFY(isAt(Flow::Allergies));
        // Two pages back, so that the allergies are built anew and can't rely on what the former
        // page remembered.
        m_scene->press(Qt::Key_Escape);
        QVERIFY(isAt(Flow::Food));
        m_scene->press(Qt::Key_Return);
        QVERIFY(isAt(Flow::Allergies));
        m_scene->press(Qt::Key_Return);
        QVERIFY(isAt(Flow::Water));
        QVERIFY(m_stage->user().userSettings().allergyCodes().isEmpty());
    }

    void arrowsLeadFromFoodToFood()
    {
        open({Flow::Allergies, Flow::Water});
        QVERIFY(isAt(Flow::Allergies));
        const auto focused = [this] { return m_scene->window()->activeFocusItem(); };
        m_scene->press(Qt::Key_Right);
        QCOMPARE(focused()->objectName(), "food1");
        // More presses than there are rows: the keyboard has to stop at the last one.
        for (int row = 0; row < 10; ++row)
            m_scene->press(Qt::Key_Down);
        // Compares the height and not the name, since the keyboard may end in either column of
        // that row.
        QCOMPARE(focused()->y(), m_scene->find("more")->y());
    }

    void aNumberThatIsNoneIsAskedForAgain()
    {
        open({Flow::Food, Flow::Height});
        MeasurementPreferences::setHeightUnit(MeasurementPreferences::HeightUnit::FeetInches);
        m_scene->press(Qt::Key_Return);
        QVERIFY(isAt(Flow::Height));
        // 999 is out of range in centimetres and in inches alike, so both turns of the loop begin
        // with a refused number.
        for (const char *unit : {"segment[0]", "segment[1]"}) {
            m_scene->type(QStringLiteral("999"));
            QVERIFY(m_scene->sees("limits"));
            // Slowly, as a hand does
            const QPoint place = Scene::middle(m_scene->find(unit));
            // Press and release are sent apart, with time for events between them: if the refused
            // number moved the page or the keyboard meanwhile, the click would miss the unit.
            QTest::mousePress(m_scene->window(), Qt::LeftButton, {}, place);
            QTest::qWait(20);
            QTest::mouseRelease(m_scene->window(), Qt::LeftButton, {}, place);
            QTRY_VERIFY(m_scene->find(unit)->property("chosen").toBool());
            // The limits follow the unit at once: centimetres after the first segment, none after
            // the second. Comparing with a QByteArray compares the letters, not the pointers.
            QCOMPARE(m_scene->text("limits").contains(QStringLiteral("cm")),
                     unit == QByteArray("segment[0]"));
        }
        // The number is still refused, so neither press may leave the page.
        m_scene->press(Qt::Key_Return, 2);
        QCOMPARE(m_flow->currentPage(), Flow::Height);
    }

    void aTargetThatIsNoneLeadsNowhere()
    {
        open({Flow::Food, Flow::IdealWeight, Flow::Water});
        m_scene->press(Qt::Key_Return);
        QVERIFY(isAt(Flow::IdealWeight));
        m_scene->type(QStringLiteral("725"));
        // Neither repeated Returns nor the button may get past a target outside the limits.
        m_scene->press(Qt::Key_Return, 3);
        m_scene->click(Scene::middle(m_scene->find("continue")));
        QVERIFY(m_scene->sees("limits"));
        QVERIFY(isAt(Flow::IdealWeight));
        m_scene->type(QStringLiteral("72.5"));
        m_scene->press(Qt::Key_Return);
        QVERIFY(isAt(Flow::Water));
        QCOMPARE(HealthKitPerson::shared().userAttributes().targetWeight, 72.5);
    }

    void unitsDontChangeTheValue()
    {
        open({Flow::Weight, Flow::Height, Flow::Food});
        MeasurementPreferences::setWeightUnit(MeasurementPreferences::WeightUnit::Pounds);
        QVERIFY(m_stage->user().setWeight(81.3, Clock::now()));
        m_scene->root()->setProperty("flow", QVariant::fromValue<Flow *>(nullptr));
        m_scene->root()->setProperty("flow", QVariant::fromValue(m_flow.get()));
        QVERIFY(isAt(Flow::Weight));
        // 81.3 kg are 179.235 pounds. If a rounded 179.2 were read back on a switch, 81.28 kg
        // would remain; the tolerance of 1e-9 below finds that out.
        for (const char *unit : {"segment[0]", "segment[1]", "segment[0]", "segment[1]"})
            m_scene->click(unit);
        m_scene->press(Qt::Key_Return); // goes on from there, too
        QVERIFY(isAt(Flow::Height));
        QVERIFY(std::abs(HealthKitPerson::shared().userAttributes().effectiveWeight() - 81.3) < 1e-9);
    }

    void asksAboutAWeightThatHardlyAnybodyHas()
    {
        open({Flow::Weight, Flow::Food});
        QVERIFY(m_stage->user().setHeight(170));
        QVERIFY(isAt(Flow::Weight));
        m_scene->click("segment[0]"); // kilograms
        m_scene->type(QStringLiteral("154"));
        m_scene->press(Qt::Key_Return);
        // The question repeats the number with a no-break space before the unit, so a plain space
        // would not match.
        QTRY_VERIFY(m_scene->text("doubt").contains(QStringLiteral("154\u00a0kg")));
        QCOMPARE(m_flow->currentPage(), Flow::Weight);
        // Typing another number has to take the question away, or it would stand beside a weight
        // it doesn't mean.
        m_scene->type(QStringLiteral("87"));
        QTRY_VERIFY(!m_scene->sees("doubt"));
        m_scene->click("continue");
        QVERIFY(isAt(Flow::Food));
        // A first weight can be corrected without being held against itself.
        m_scene->press(Qt::Key_Escape);
        QVERIFY(isAt(Flow::Weight));
        // Ten kilograms less than the 87 just saved, and still no question: both are the same
        // first weight.
        m_scene->type(QStringLiteral("77"));
        m_scene->press(Qt::Key_Return);
        QVERIFY(isAt(Flow::Food));
        QCOMPARE(HealthKitPerson::shared().userAttributes().weight, 77.0);
    }

    void saysWhatCouldNotBeKept()
    {
        open({Flow::Goal, Flow::Food});
        QVERIFY(isAt(Flow::Goal));
        // SQLite refuses to write on this connection from here on, while reading still works.
        QVERIFY(m_stage->data().personal().execute("PRAGMA query_only = ON"));
        m_scene->press(Qt::Key_Space);
        m_scene->press(Qt::Key_Return);
        QTRY_VERIFY(m_scene->reads(qtTrId("common_write_failed")));
        QCOMPARE(m_flow->currentPage(), Flow::Goal);
        QVERIFY(m_stage->data().personal().execute("PRAGMA query_only = OFF"));
        // The answer is still chosen, so a single Return is enough to try again.
        m_scene->press(Qt::Key_Return);
        QVERIFY(isAt(Flow::Food));
    }

    // Qt Test calls this after the last test, wherever it stands in the class, so the warnings of
    // the test below count as well.
    void cleanupTestCase()
    {
        QCOMPARE(QmlWarnings::count(), 0);
        m_scene.reset();
        m_flow.reset();
        m_stage.reset();
    }

    void aClickBesideTheNameLeavesTheKeyboardThere()
    {
        open({Flow::Name, Flow::Goal});
        // open() doesn't do this for the window, and it is the behaviour with it that is tested.
        WindowFocus::installOn(m_scene->window());
        QVERIFY(isAt(Flow::Name));
        // A place in the middle of the width, away from the name. The letters typed next must
        // still arrive in the field.
        m_scene->click(QPoint(196, 200));
        m_scene->type(QStringLiteral("Ada"));
        m_scene->press(Qt::Key_Return);
        QVERIFY(isAt(Flow::Goal));
    }
};

QTEST_MAIN(TestWalk)
#include "tst_Walk.moc"
