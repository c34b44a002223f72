/*
 * Plays a person who changes settings by click and key, then compares three places: the row in the
 * settings, the card on home and the stored records. Each test starts with open(), which builds a
 * new stage and ends on the settings page, where the small helpers expect to be. They wait until a
 * sheet is gone before they return, so calls can follow one another. Rows and cards follow a
 * change with some delay, hence the QTRY checks.
 */
#include "../Stage/Stage.h"

#include "Base/DeepLinkManager.h"
#include "DesignSystem/Capture/QmlWarnings.h"
#include "Onboarding/Recalculation/RecalculatePlanSnapshot.h"
#include "TovuKoviKit/Health/HealthKitAccess.h"
#include "TovuKoviKit/Health/HealthKitPerson.h"
#include "system/Storage/AppPaths.h"
#include "system/Storage/Settings.h"

// The settings as a person uses them: what they change is on home at once, and in the records.
class TestSettings : public QObject
{
    Q_OBJECT

    std::unique_ptr<Stage> m_stage;

    void open(QSize size = {393, 852})
    {
        // The old stage has to end before the new one is built; an assignment alone would build
        // the new one while the old still lives.
        m_stage.reset();
        m_stage = std::make_unique<Stage>();
        m_stage->open(size);
        m_stage->click("profileTab");
        m_stage->click("settings");
    }
    // Goes to home, reads one card and comes back to the settings, so that a test can go on with
    // the next row. Waiting for "lunch" makes sure that home is there before its card is read.
    QString onHome(const char *card)
    {
        m_stage->click("homeTab");
        m_stage->await("lunch");
        const QString text = m_stage->text(card);
        m_stage->click("profileTab");
        m_stage->await("closeSettings");
        return text;
    }
    // Picks one answer in the sheet of a row and confirms it. It returns once the answer has
    // vanished, that is, with the sheet closed.
    void choose(const char *row, const char *answer)
    {
        m_stage->click(row);
        m_stage->click(answer);
        m_stage->click("continue");
        m_stage->awaitEnd(answer);
    }
    // Takes the number in the unit the person has chosen, as the field does. It suits only numbers
    // that are accepted: after a refusal the sheet stays, and the wait for its end fails.
    void type(const char *row, const QString &number)
    {
        m_stage->click(row);
        m_stage->await("number");
        m_stage->type(number);
        m_stage->click("continue");
        m_stage->awaitEnd("continue");
    }
    // Read from the user at each call, so a comparison sees what is stored now and not an older
    // copy.
    RMUserSettings settings() const { return m_stage->user().userSettings(); }
    static UserAttributes person() { return HealthKitPerson::shared().userAttributes(); }

private Q_SLOTS:
    void initTestCase() { QmlWarnings::watch(); }
    void cleanup()
    {
        // The stage is taken down before the count, so that warnings from closing the window are
        // included.
        m_stage.reset();
        QCOMPARE(QmlWarnings::count(), 0);
    }

    void eachTarget()
    {
        open();
        const QString recommended = m_stage->text("calories");
        type("calories", QStringLiteral("2345"));
        QCOMPARE(settings().calorieTarget, 2345);
        QTRY_COMPARE(m_stage->text("calories"), "Calories 2,345 Cal");
        QVERIFY(onHome("calories").contains("/2,345 Cal"));
        // Keeps only the digits, so "Calories 2,345 Cal" would become 2345. Typing the recommended
        // number again removes the person's own target instead of storing an equal one.
        type("calories", QString(recommended).remove(QRegularExpression("[^0-9]")));
        QCOMPARE(settings().calorieTarget, std::nullopt);
        QTRY_COMPARE(m_stage->text("calories"), recommended);

        // What is typed after a refusal is a new number.
        m_stage->click("calories");
        m_stage->await("number");
        // 50 is refused and the sheet stays open. If the next digits were added to it, the field
        // would hold 502300 and not 2300.
        m_stage->type("50");
        m_stage->press(Qt::Key_Return);
        m_stage->type("2300");
        m_stage->press(Qt::Key_Return);
        m_stage->awaitEnd("continue");
        QCOMPARE(settings().calorieTarget, 2300);

        type("burnedCalories", QStringLiteral("640"));
        QCOMPARE(settings().caloriesBurnedGoal, 640);
        QVERIFY(onHome("activity").contains("/640 Cal"));
        type("steps", QStringLiteral("12000"));
        QCOMPARE(settings().stepsGoal, 12000);
        QTRY_COMPARE(m_stage->text("steps"), "Steps 12,000");
        type("water", QStringLiteral("101.4"));
        // Stored in litres: 101.4 fl oz are about 2.9987 l, times 100 is 299.87, rounded 300.
        // Comparing the rounded number leaves room for the conversion.
        QCOMPARE(std::round(*settings().waterGoalLiters * 100), 300);
        QVERIFY(onHome("water").contains("/101.4 fl oz"));

        m_stage->click("macros");
        // What the second share loses the first one gains, so the sum stays at 100: 36 + 39 + 25.
        m_stage->click("less1");
        m_stage->click("more0");
        m_stage->press(Qt::Key_Return); // saves, and doesn't step again
        m_stage->awaitEnd("continue");
        QCOMPARE(settings().macroSplitOverride(), (MacroSplit{36, 39, 25}));
    }

    void eachUnit()
    {
        open();
        // Written straight to the records, so that there is a weight and a height to show in the
        // new units.
        QVERIFY(m_stage->user().setHeight(168));
        QVERIFY(m_stage->user().setTargetWeight(68));
        m_stage->click("measurementUnits");
        choose("energyUnit", "answer1");
        choose("weightUnit", "answer0");
        choose("volumeUnit", "answer0");
        choose("distanceUnit", "answer0");
        choose("heightUnit", "answer0");
        QTRY_COMPARE(m_stage->text("energyUnit"), "Energy Kilojoules");
        m_stage->press(Qt::Key_Escape);
        m_stage->await("profileDetails");
        QVERIFY(m_stage->text("calories").endsWith(" kJ"));
        QVERIFY(m_stage->text("water").endsWith(" mL"));
        QVERIFY(m_stage->reads("68.0 kg"));
        QVERIFY(onHome("calories").contains(" kJ"));
        QVERIFY(onHome("water").contains(" mL"));
        type("calories", QStringLiteral("8000"));
        // The target is kept in calories whatever unit is shown: 8000 kJ / 4.184 = 1912.05, stored
        // as 1912.
        QCOMPARE(settings().calorieTarget, 1912);
        m_stage->click("profileDetails");
        QTRY_VERIFY(m_stage->text("height").endsWith(" cm"));
    }

    void whatOneEats()
    {
        open();
        choose("diet", "answer4");
        QTRY_COMPARE(m_stage->text("diet"), "Diet Vegan");
        m_stage->click("allergies");
        m_stage->click("food3");
        m_stage->click("food0");
        m_stage->click("food20");
        m_stage->click("continue");
        // The row counts both kinds together: two allergies and one aversion make 3, though they
        // are stored in separate lists.
        QTRY_COMPARE(m_stage->text("allergies"), "Allergies and dislikes 3");
        QCOMPARE(settings().allergyCodes(),
                 (QList{SettingsAllergyType::peanut, SettingsAllergyType::gluten}));
        QCOMPARE(settings().aversionCodes().size(), 1);

        m_stage->click("meals");
        m_stage->click("reminder2"); // after dinner
        m_stage->click("continue");
        m_stage->awaitEnd("reminder2");
        QCOMPARE(m_stage->user().reminders(), (Reminders{{}, true, QTime(21, 0)}));

        for (const bool hasSnacks : {true, false}) { // chosen, it is still so when the sheet opens again
            m_stage->click("popupDismiss");          // there are no notifications here
            m_stage->click("meals");
            // The same click switches snacks on in the first round and off in the second. That
            // works only if the sheet opens with what was stored; if it opened with the old state,
            // the second round would store true again.
            m_stage->click("meal2");
            m_stage->click("continue");
            QTRY_COMPARE(settings().hasSnacks, hasSnacks);
        }
    }

    void largerTextIsThereAtOnce()
    {
        open();
        m_stage->click("thisDevice");
        // The control grows with its own text, so its height tells whether the new size has
        // arrived without a restart.
        const qreal before = m_stage->await("textSize")->height();
        m_stage->click("textSize/segment[3]");
        QTRY_VERIFY(m_stage->find("textSize")->height() > before);
    }

    void aNewPlanIsOnHome_data()
    {
        QTest::addColumn<QSize>("size");
        for (const QSize size : {QSize(393, 852), QSize(360, 640), QSize(820, 1180), QSize(1024, 700),
                                 QSize(1280, 860), QSize(1920, 1080)})
            QTest::addRow("%d x %d", size.width(), size.height()) << size;
    }
    void aNewPlanIsOnHome()
    {
        QFETCH(QSize, size);
        open(size);
        // A target of the person's own, so that the end can show that the new plan replaces it.
        QVERIFY(m_stage->user().setTargetOverride(DailyTarget::calories, 2400));
        m_stage->click("recalculatePlan");
        m_stage->await("gender");
        m_stage->click("continue");
        m_stage->click("answer3"); // gain muscle
        // Gives the place of an item in the window once it is ready, so that items of different
        // pages can be compared.
        const auto place = [&](const char *name) {
            const QQuickItem *item = m_stage->awaitReady(name);
            return item->mapRectToScene(item->boundingRect());
        };
        QRectF wayOn;
        for (int page = 0; page < 4; ++page) { // goal, other goals, ideal weight, time
            // Each page has its own text here. Waiting for it to change keeps the next click from
            // hitting the page that is just leaving.
            const QString before = m_stage->text("page");
            wayOn = place("continue");
            m_stage->click("continue");
            QVERIFY(m_stage->awaitThat([&] { return m_stage->text("page") != before; }));
        }
        m_stage->await("planCalories");
        const QString planned = m_stage->text("planCalories");
        // wayOn still holds the place of the button on the last of the four pages. A hasty second
        // click there must not hit "later".
        QVERIFY(!place("later").intersects(wayOn)); // whoever clicks on doesn't throw it away
        m_stage->click("continue");
        m_stage->await("recalculatePlan");
        QCOMPARE(settings().goalType(), SettingsGoalType::gainMuscle);
        QCOMPARE(settings().calorieTarget, std::nullopt);
        // Home must show the very number the plan promised, as the part after the slash.
        QVERIFY2(onHome("calories").contains(u'/' + planned), qPrintable(planned));
    }

    // However a new plan is left before its end, everything is as it was.
    void anUnfinishedPlanLeavesNoTrace_data()
    {
        QTest::addColumn<QString>("way");
        // Each row leaves the plan in another way, and all of them must come to the same end.
        for (const char *way : {"button", "Escape", "refusal", "link", "window", "quit"})
            QTest::newRow(way) << way;
    }
    void anUnfinishedPlanLeavesNoTrace()
    {
        QFETCH(QString, way);
        open();
        // Target, height, weight and activity get known values first, because the unfinished plan
        // has to give all of them back.
        QVERIFY(m_stage->user().setTargetOverride(DailyTarget::calories, 2400));
        QVERIFY(m_stage->user().setHeight(168));
        QVERIFY(m_stage->user().setTargetWeight(68));
        QVERIFY(m_stage->user().setActivityLevel(UserActivity::moderate));
        // Two copies are taken, since the plan changes the stored settings as well as the
        // attributes of the person.
        const RMUserSettings settingsBefore = settings();
        const UserAttributes before = person();

        m_stage->click("recalculatePlan");
        m_stage->await("back");
        choose("activity", "answer2");
        QCOMPARE(person().userActivity(), UserActivity::active);
        QVERIFY(m_stage->user().setHeight(186));
        m_stage->click("continue");
        m_stage->click("answer3");
        m_stage->click("continue");
        // The new goal is already in the records while the plan is still open. Leaving it must
        // therefore bring the old values back; just not saving wouldn't be enough.
        QTRY_COMPARE(settings().goalType(), SettingsGoalType::gainMuscle);

        if (way == u"button") {
            for (int page = 0; page < 3; ++page) // other goals, goal, review
                m_stage->click("back");
            m_stage->awaitEnd("back");
        } else if (way == u"Escape") {
            // Three presses, one for each page, like the three clicks on "back" above.
            m_stage->press(Qt::Key_Escape, 3);
            m_stage->awaitEnd("back");
        } else if (way == u"refusal") {
            // Goes on to the finished plan and turns it down there, so even a complete proposal
            // changes nothing until it is accepted.
            for (int question = 0; question < 3; ++question) { // other goals, ideal weight, time
                const QString page = m_stage->text("page");
                m_stage->click("continue");
                QVERIFY(m_stage->awaitThat([&] { return m_stage->text("page") != page; }));
            }
            m_stage->await("planCalories");
            m_stage->click("later");
            m_stage->awaitEnd("planCalories");
        } else if (way == u"link") {
            DeepLinkManager::shared().open(QUrl("nomivo://home"));
            m_stage->await("lunch");
        } else if (way == u"window") {
            m_stage->window()->close();
        } else {
            // After a restart only what was stored can bring the old values back.
            m_stage->restart();
        }
        QTRY_COMPARE(settings(), settingsBefore);
        QCOMPARE(person(), before);
        QCOMPARE(m_stage->health().dailyCalorieTarget(), 2400);
        // The snapshot must be gone as well, once the old values are back.
        QVERIFY(!RecalculatePlanSnapshot::kept());
    }

    void aFailedWriteKeepsTheEditorOpen()
    {
        open();
        m_stage->click("steps");
        m_stage->type("9000");
        // Makes SQLite refuse to write on this connection while reading still works, so the save
        // fails and the page can go on showing its data.
        QVERIFY(m_stage->data().personal().execute("PRAGMA query_only = ON"));
        m_stage->click("continue");
        QTRY_VERIFY(m_stage->reads(qtTrId("common_write_failed")));
        QVERIFY(m_stage->sees("number"));
        QVERIFY(m_stage->data().personal().execute("PRAGMA query_only = OFF"));
        // Confirms without typing again: the 9000 must have survived the failed attempt.
        m_stage->click("continue");
        m_stage->awaitEnd("number");
        QTRY_COMPARE(m_stage->text("steps"), "Steps 9,000");
    }

    void aPageStaysOpenWhenTheWindowChangesItsWidth()
    {
        open();
        m_stage->click("measurementUnits");
        m_stage->await("energyUnit");
        m_stage->window()->resize(1200, 800);
        // Categories exist only in a wide window, so this waits until the new layout is there. The
        // open page has to move into it, and only choosing another category closes it.
        m_stage->await("category3");
        QVERIFY(m_stage->sees("energyUnit"));
        m_stage->click("category1");
        m_stage->awaitEnd("energyUnit");
        QVERIFY(m_stage->sees("macros"));
    }

    void healthDataIsAskedForAndCanBeChanged()
    {
        using Status = HealthKitAccess::AccessStatus;
        const auto status = [] { return HealthKitAccess::shared().permissionStatus(); };
        open();
        m_stage->click("health/switch");
        QTRY_VERIFY(m_stage->reads(qtTrId("health.question.title")));
        m_stage->press(Qt::Key_Return);
        QTRY_COMPARE(status(), Status::granted);
        m_stage->click("health/switch");
        // The switch at the top takes back everything at once. A single kind allowed again is
        // enough for the status to be granted, while body mass stays denied.
        m_stage->click("allowHealth/switch");
        QTRY_COMPARE(status(), Status::denied);
        m_stage->click(QStringLiteral("allowHealth%1/switch").arg(int(HealthDataKind::workout)));
        QTRY_COMPARE(status(), Status::granted);
        QCOMPARE(HealthStore::shared().sharingStatus(HealthDataKind::bodyMass),
                 HealthStore::SharingStatus::sharingDenied);
    }

    // Help and privacy are there without an address, too; and only the browser and the mail program get one.
    void supportOpensWhatTheInstallationNames()
    {
        open();
        // Without an address these rows aren't shown, whereas help and privacy open a page of the
        // application itself, which names the folder of its data.
        for (const char *row : {"contactSupport", "feedback", "termsOfUse"})
            QVERIFY2(!m_stage->sees(row), row);
        for (const char *row : {"helpCenter", "privacyPolicy"}) {
            m_stage->click(row);
            QTRY_VERIFY(m_stage->text("supportPage").contains(AppPaths::applicationSupport()));
            m_stage->click("supportPage/close");
            m_stage->awaitEnd("supportPage");
        }
        Settings::shared().set("NOMIVO_HELP_URL", "file:///etc/passwd");
        Settings::shared().set("NOMIVO_TERMS_URL", "https://terms.example/");
        // The scheme is in capitals on purpose: the log below shows it in small letters. As the
        // address already has a subject, the body is added with & and not with a question mark.
        Settings::shared().set("NOMIVO_SUPPORT_URL", "MAILTO:help@nomivo.example?subject=Hello");
        Settings::shared().set("NOMIVO_FEEDBACK_URL", "https://survey.example/");
        QVERIFY(m_stage->diary().add(Stage::food("Soup", 150)));
        // Closed and opened again so that the page shows the rows for the addresses just set.
        m_stage->click("closeSettings");
        m_stage->click("settings");

        // Whether a desktop has a program for an address it finds out by trying.
        const QTemporaryDir desktop(QCoreApplication::applicationDirPath() +
                                    "/desktop"); // where programs may run
        QFile opener(desktop.filePath("xdg-open"));
        QVERIFY(opener.open(QFile::WriteOnly) &&
                opener.write(
                    "#!/bin/sh\necho \"$1\" >>\"$0.log\"\n[ \"$1\" = https://survey.example/ ] || exit 3\n") >
                    0);
        opener.setPermissions(QFile::ReadOwner | QFile::WriteOwner | QFile::ExeOwner);
        // Closing writes the script out, which has to happen before anything runs it.
        opener.close();
        const QByteArray path = qgetenv("PATH");
        // The folder goes in front of the old path, so that this opener is found before one the
        // system may have.
        qputenv("PATH", QFile::encodeName(desktop.path()) + ':' + path);
        m_stage->click("feedback");
        // Once the survey has been opened, its row disappears and the records remember it.
        m_stage->awaitEnd("feedback");
        QVERIFY(m_stage->user().user().hasSeenFeedback);
        m_stage->click("contactSupport");
        // The mail program couldn't be started, so the person is told the plain address, without
        // subject or body.
        QTRY_VERIFY(m_stage->reads("You can write to us at help@nomivo.example."));
        m_stage->press(Qt::Key_Return);
        m_stage->click("termsOfUse");
        QTRY_VERIFY(m_stage->reads("No program on this computer opens https://terms.example/."));
        qputenv("PATH", path);
        QFile log(opener.fileName() + ".log");
        QVERIFY(log.open(QFile::ReadOnly));
        // The order shows that each address was handed over as it was clicked. Only the start is
        // compared, because the text of the mail after "body=" isn't fixed here.
        QVERIFY(log.readAll().startsWith(
            "https://survey.example/\nmailto:help@nomivo.example?subject=Hello&body="));
    }
};

QTEST_MAIN(TestSettings)
#include "tst_Settings.moc"
