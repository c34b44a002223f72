#include "../TovuKoviUIKit/Scene.h"
#include "Kitchen.h"

#include "Base/TovuServices.h"

// From the main screen to a food in the diary, with every click counted.
class tst_FromHome : public QObject
{
    Q_OBJECT

private Q_SLOTS:
    void plusButton()
    {
        QTemporaryDir home;
        qputenv("NOMIVO_HOME", home.path().toUtf8());
        UserLocale::set(QLocale(QStringLiteral("en_US")));
        Texts::install();
        Clock::shared().set(QDateTime(QDate(2026, 3, 28), QTime(12, 30)), true);
        const auto services = TovuServices::make();
        QVERIFY(services);
        Scene scene("import Nomivo\nTabCoordinatorView { }", {393, 852});
        int clicks = 0;
        const auto click = [&](const char *text) {
            QQuickItem *item = nullptr;
            QTRY_VERIFY2((item = shown(scene.window(), QString::fromUtf8(text))), text);
            scene.click(Scene::middle(item));
            ++clicks;
        };
        click("Add food");
        QTRY_VERIFY(shown(scene.window(), QStringLiteral("No recent foods yet")));
        QTest::qWait(600);
        scene.type(QStringLiteral("banana"));
        click("Select");
        click("Add (1)");
        QTRY_VERIFY(shown(scene.window(), QStringLiteral("Which meal is it?")));
        QTest::qWait(600);
        click("Lunch");
        QTRY_VERIFY(!shown(scene.window(), QStringLiteral("Search food & beverage")));
        const auto lunch = TrackedFoodManager::shared().foods(Clock::today(), MealType::lunch).value();
        QCOMPARE(lunch.size(), 1u);
        QVERIFY(clicks <= 4);
    }
};

QTEST_MAIN(tst_FromHome)
#include "tst_FromHome.moc"
