#include "../TovuKoviUIKit/Scene.h"
#include "Kitchen.h"

#include "Base/TovuServices.h"

// From the main screen to a food in the diary, every click counted.
class tst_FromHome : public QObject
{
    Q_OBJECT

private Q_SLOTS:
    void clicksToLogAFood_data()
    {
        QTest::addColumn<QStringList>("clicks"); // what is typed stands in quotes
        QTest::addColumn<QDate>("day");
        QTest::addColumn<QString>("food");
        const QDate today(2026, 3, 28);
        QTest::newRow("from the plus button")
            << QStringList{"Add food", "'banana'",      "Select", "Confirm the quantity",
                           "Add (1)",  "Log to journal"}
            << today << "Banana";
        QTest::newRow("from a meal of yesterday")
            << QStringList{"Lunch", "'banana'", "Select", "Confirm the quantity", "Add (1)"}
            << today.addDays(-1) << "Banana";
        QTest::newRow("eaten lately") << QStringList{"Lunch", "Select", "Add (1)"} << today << "Rye bread";
    }
    void clicksToLogAFood()
    {
        QFETCH(QStringList, clicks);
        QFETCH(QDate, day);
        QFETCH(QString, food);
        QTemporaryDir home;
        qputenv("NOMIVO_HOME", home.path().toUtf8());
        UserLocale::set(QLocale(QStringLiteral("en_US")));
        Texts::install();
        Clock::shared().set(QDateTime(QDate(2026, 3, 28), QTime(12, 30)), true);
        const auto services = TovuServices::make();
        QVERIFY(services);
        RMTrackedFood bread;
        bread.name = QStringLiteral("Rye bread");
        bread.foodId = QStringLiteral("12");
        bread.date = QDate(2026, 3, 20).startOfDay();
        QVERIFY(TrackedFoodManager::shared().add(bread));
        HealthKitManager::shared().setSelectedDate(day);

        Scene scene("import Nomivo.Base\nTabCoordinatorView { }", {393, 2000});
        for (const QString &text : clicks) {
            if (text.startsWith(u'\'')) {
                scene.type(text.sliced(1).chopped(1));
                QTRY_VERIFY(shown(scene.window(), QStringLiteral("Search results")));
                continue;
            }
            QQuickItem *item = nullptr;
            QTRY_VERIFY2((item = shown(scene.window(), text)), qPrintable(text));
            // Of a card it is the button in it.
            if (text == clicks.constFirst() && text != QStringLiteral("Add food"))
                item = shown(item, QStringLiteral("Add food"));
            scene.click(Scene::middle(item));
            QTest::qWait(700);
        }
        QTRY_VERIFY(!shown(scene.window(), QStringLiteral("Search food & beverage")));
        const auto lunch = TrackedFoodManager::shared().foods(day, MealType::lunch).value();
        QCOMPARE(lunch.size(), 1u);
        QCOMPARE(lunch.front().name, food);
    }
};

QTEST_MAIN(tst_FromHome)
#include "tst_FromHome.moc"
