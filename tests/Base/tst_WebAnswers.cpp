#include "../Stage/Stage.h"

#include "Services/WebFunnel/PendingHandoff.h"
#include "TovuKoviKit/Health/HealthKitPerson.h"

// Somebody who answered the questions on the web opens the link that came with them.
class TestWebAnswers : public QObject
{
    Q_OBJECT

private Q_SLOTS:
    void init() { qputenv("NOMIVO_STORE_RECEIPT", "sandboxReceipt"); }
    void cleanup() { qunsetenv("NOMIVO_STORE_RECEIPT"); }

    // Any page on the web can link to the made-up people of Nomivo's own service.
    void madeUpPeopleAreForTesters()
    {
        qunsetenv("NOMIVO_STORE_RECEIPT");
        Stage stage({.isFirstStart = true});
        stage.open({393, 852}, QStringLiteral("nomivo://home?appUserId=demo"));
        QTRY_VERIFY(stage.reads("Get started"));
        QVERIFY(!stage.reads("Preparing your plan…"));
        QVERIFY(!PendingHandoff::load());
    }

    void fillInTheProfile()
    {
        Stage stage({.isFirstStart = true});
        stage.open({393, 852}, QStringLiteral("nomivo://home?appUserId=demo"));
        QTRY_VERIFY(stage.user().user().registrationDate.has_value());
        QVERIFY(HealthKitPerson::shared().userAttributes().weight.value_or(0) > 30);
    }

    // They pass by the same warnings as those that are given here.
    void thoseThatHarmAreAskedAgain()
    {
        Stage stage({.isFirstStart = true});
        stage.open({393, 852}, QStringLiteral("nomivo://home?appUserId=child"));
        QTRY_VERIFY(stage.reads(qtTrId("onboarding.idealWeight.title")));
        QVERIFY(stage.reads(qtTrId("onboarding.idealWeight.goalDescription.forAdults")));
        QVERIFY(!stage.user().user().registrationDate.has_value());
        stage.click("continue");
        QTRY_VERIFY(stage.reads(qtTrId("onboarding.plan.confirm")));
        stage.click("continue");
        QTRY_VERIFY(stage.user().user().registrationDate.has_value());
        const UserAttributes &body = HealthKitPerson::shared().userAttributes();
        QCOMPARE(body.targetWeight, body.weight);
    }

    // What nobody here knows by its name has to be said again; the rest counts, and isn't asked a second
    // time.
    void anUnknownAllergyIsAskedFor()
    {
        Stage stage({.isFirstStart = true});
        stage.open({393, 852}, QStringLiteral("nomivo://home?appUserId=allergic"));
        QTRY_VERIFY(stage.reads(qtTrId("onboarding.allergies.title")));
        using enum SettingsAllergyType;
        const auto stored = [&] {
            QList<SettingsAllergyType> codes = stage.user().userSettings().allergyCodes();
            std::sort(codes.begin(), codes.end());
            return codes;
        };
        QCOMPARE(stored(), (QList{peanut, shellfish, molluscs, nuts, egg, soja}));
        QVERIFY(!stage.user().user().registrationDate.has_value());
        stage.click("food" + QString::number(int(latex)));
        stage.click("continue");
        QTRY_VERIFY(stage.reads(qtTrId("onboarding.idealWeight.title")));
        // Another start begins there again, and forgets nothing.
        stage.restart();
        QTRY_VERIFY(stage.reads(qtTrId("onboarding.allergies.title")));
        QCOMPARE(stored(), (QList{peanut, shellfish, latex, molluscs, nuts, egg, soja}));
    }

    void unknownOnesAreAskedHere()
    {
        Stage stage({.isFirstStart = true});
        stage.open({393, 852}, QStringLiteral("nomivo://home?appUserId=nobody"));
        QTRY_VERIFY(stage.reads("Get started"));
        QTRY_VERIFY(!stage.reads("Preparing your plan…"));
        QVERIFY(!stage.user().user().registrationDate.has_value());
    }
};

QTEST_MAIN(TestWebAnswers)
#include "tst_WebAnswers.moc"
