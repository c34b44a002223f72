#include "../TovuKoviUIKit/Scene.h"
#include "Kitchen.h"

#include "Base/TovuServices.h"

// One food on its way through a day, on the screens that a person uses: logged, changed, moved, liked,
// removed and logged again. After each step home, the diary and the day's totals say the same.
class tst_DayOfAFood : public QObject
{
    Q_OBJECT

private Q_SLOTS:
    void isTheSameEverywhere()
    {
        QTemporaryDir home;
        qputenv("NOMIVO_HOME", home.path().toUtf8());
        UserLocale::set(QLocale(QStringLiteral("en_US")));
        Texts::install();
        Clock::shared().set(QDateTime(QDate(2026, 3, 28), QTime(12, 30)), true);
        const auto services = TovuServices::make();
        QVERIFY(services);
        Scene main("import Nomivo.Base\nTabCoordinatorView { }", {393, 2400});
        m_scene = &main;

        openMeal(QStringLiteral("Lunch"));
        main.type(QStringLiteral("banana"));
        QTRY_VERIFY(main.labelled(QStringLiteral("Search results")));
        tap("Select");
        tap("Confirm the quantity");
        tap("Add (1)");
        QTRY_COMPARE(eaten(MealType::lunch), 105.0);
        QVERIFY(homeShows(105));

        more("Set quantity");
        tap("More");
        QTRY_COMPARE(main.labelled(QStringLiteral("Save changes")) != nullptr, true);
        tap("Save changes");
        QTRY_COMPARE(eaten(MealType::lunch), 210.0);
        QVERIFY(homeShows(210));

        more("Save as favorite");
        QCOMPARE(TrackedFoodManager::shared().favoriteMealsCount(), 1);

        more("Move to another meal", "Dinner");
        QTRY_COMPARE(eaten(MealType::dinner), 210.0);
        QCOMPARE(eaten(MealType::lunch), 0.0);
        QVERIFY(homeShows(210));

        more("Remove");
        QTRY_COMPARE(eaten(MealType::dinner), 0.0);
        QVERIFY(!homeShows(210));

        openMeal(QStringLiteral("Lunch"));
        tap("Favorites");
        tap("Select");
        tap("Add (1)");
        QTRY_COMPARE(eaten(MealType::lunch), 210.0);
        QVERIFY(homeShows(210));
    }

private:
    // What the meal's total says; -1 when the diary says something else.
    static double eaten(MealType meal)
    {
        const QDate today = Clock::today();
        double sum = 0;
        const auto foods = TrackedFoodManager::shared().foods(today, meal).value();
        for (const RMTrackedFood &food : foods)
            sum += food.totalCalories();
        const auto total = Meal::fetch(meal, today).value();
        const double stored = total ? total->calories : 0;
        return qFuzzyCompare(1 + sum, 1 + stored) ? std::round(sum) : -1;
    }

    bool homeShows(int calories)
    {
        const QString text = QStringLiteral("%1 Cal").arg(calories);
        return QTest::qWaitFor([&] { return m_scene->labelled(text) != nullptr; }, 3000);
    }

    // The first of several in a list; in a menu, what lies in front.
    void tap(const char *text, bool front = false)
    {
        const QString label = QString::fromUtf8(text);
        const auto item = [&] { return front ? m_scene->labelled(label) : shown(m_scene->window(), label); };
        QVERIFY2(QTest::qWaitFor([&] { return item() != nullptr; }), text);
        QTest::qWait(500); // sheets come to rest
        m_scene->click(Scene::middle(item()));
        QTest::qWait(300);
    }

    void openMeal(const QString &meal)
    {
        QVERIFY(QTest::qWaitFor([&] { return shown(m_scene->window(), meal) != nullptr; }));
        QTest::qWait(500);
        QQuickItem *add = shown(shown(m_scene->window(), meal), QStringLiteral("Add food"));
        QVERIFY(add);
        m_scene->click(Scene::middle(add));
        QTest::qWait(700);
    }

    // The menu of the food on home.
    void more(const char *entry, const char *next = nullptr)
    {
        tap("More about Banana");
        tap(entry);
        if (next)
            tap(next, true);
        QTest::qWait(500);
    }

    Scene *m_scene = nullptr;
};

QTEST_MAIN(tst_DayOfAFood)
#include "tst_DayOfAFood.moc"
