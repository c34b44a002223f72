#include "Flow.h"

// Favourite meals: naming one, and finding it again.
class tst_FavoriteMeals : public QObject
{
    Q_OBJECT

private Q_SLOTS:
    void aNameOrNothing_data()
    {
        QTest::addColumn<QString>("typed");
        QTest::addColumn<int>("last");
        QTest::addColumn<QString>("heard");
        QTest::newRow("confirmed") << "  Sunday brunch " << int(Qt::Key_Return) << "confirmed Sunday brunch";
        QTest::newRow("the name it came with") << QString() << int(Qt::Key_Return) << "confirmed Lunch";
        QTest::newRow("closed") << "Brunch" << 0 << "cancelled";
        QTest::newRow("only spaces") << "   " << int(Qt::Key_Return) << QString();
    }
    void aNameOrNothing()
    {
        QFETCH(QString, typed);
        QFETCH(int, last);
        Kitchen kitchen;
        Scene scene(R"(import Nomivo.AddFood
            Item {
                property string heard
                property bool isFull: false
                AddFavoriteMealView {
                    objectName: "sheet"
                    initialName: "Lunch"
                    store: name => {
                        if (!parent.isFull)
                            parent.heard += "confirmed " + name
                        return !parent.isFull
                    }
                    onCancelled: parent.heard += "cancelled"
                }
            })");
        auto *sheet = scene.find<QObject>(QStringLiteral("sheet"));
        // Each time it opens, it asks anew.
        for (int time = 0; time < 2; ++time) {
            scene.root()->setProperty("heard", QString());
            QVERIFY(QMetaObject::invokeMethod(sheet, "open"));
            QTRY_COMPARE(sheet->property("phase").toInt(), 2);
            scene.type(typed);
            scene.press(Qt::Key_Escape);
            if (last != 0) {
                // It stays until the name is stored.
                scene.root()->setProperty("isFull", true);
                scene.press(Qt::Key(last));
                QCOMPARE(sheet->property("phase").toInt(), 2);
                scene.root()->setProperty("isFull", false);
                scene.press(Qt::Key(last), 2);
            } else {
                scene.click(Scene::middle(shown(scene.window(), QStringLiteral("Close"))));
            }
            QFETCH(QString, heard);
            if (heard.isEmpty()) {
                QTest::qWait(300);
                QVERIFY(shown(scene.window(), QStringLiteral("New favorite meal")));
                return;
            }
            QTRY_COMPARE(sheet->property("phase").toInt(), 0);
            QTEST(scene.root()->property("heard").toString(), "heard");
        }
    }

    void openedRenamedLoggedAndRemoved()
    {
        Flow flow;
        RMFavoriteMeal meal;
        meal.name = QStringLiteral("Brunch");
        for (const char *name : {"Banana", "Greek yogurt"}) {
            RMFavoriteFood food;
            food.name = QString::fromLatin1(name);
            food.foodId = food.name;
            food.calories = 100;
            food.measurementDescription = QStringLiteral("piece");
            food.servingMultiplier = 1.5;
            meal.favoriteFoods.append(food);
        }
        QVERIFY(flow.diary.upsert(meal));
        flow.open("StraightToMeal; mealType: 1; day: new Date(2026, 2, 28)");
        flow.click("Favorites");
        flow.click("Brunch");
        QTRY_VERIFY(flow.show("Ingredients"));
        flow.click("More about Brunch");
        flow.click("Rename");
        QTRY_VERIFY(flow.show("Save changes"));
        flow.scene->type(QStringLiteral("Sunday"));
        flow.scene->press(Qt::Key_Return);
        QTRY_VERIFY(flow.show("More about Sunday"));
        QTRY_VERIFY(!flow.show("Save changes"));
        QCOMPARE(flow.diary.allFavoriteMeals().first().name, QStringLiteral("Sunday"));

        flow.click("Add food");
        QTRY_VERIFY(!flow.show("Ingredients"));
        flow.click("Add (1)");
        QTRY_COMPARE(flow.closings(), 1);
        const auto lunch = flow.lunch();
        QCOMPARE(lunch.size(), 2);
        QCOMPARE(lunch.last().totalCalories(), 150);

        flow.open("StraightToMeal; mealType: 1; day: new Date(2026, 2, 28)");
        flow.click("Favorites");
        flow.click("Sunday");
        QTRY_VERIFY(flow.show("Ingredients"));
        flow.click("More about Sunday");
        flow.click("Remove");
        QTRY_VERIFY(flow.show("No favorites yet"));
        QVERIFY(flow.diary.allFavoriteMeals().isEmpty());
    }
};

QTEST_MAIN(tst_FavoriteMeals)
#include "tst_FavoriteMeals.moc"
