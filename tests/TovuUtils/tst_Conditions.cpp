/*
 * Checks typed query conditions against an in-memory database with four dishes. Conditions name
 * members of Dish, which the Table specialization maps to columns. Each row of finds_data() pairs
 * a condition with the names it should find, and finds() runs the query and joins the names with
 * spaces. The order of the names is compared too.
 */
#include "TovuUtils/Conditions.h"
#include "TovuUtils/Lists.h"

#include <QTest>

enum class Course { Starter, Main, Dessert };

struct Dish
{
    QString name;
    Course course = Course::Main;
    std::optional<QString> recipe;
    double calories = 0;
};

// Ties each member to its column. "order" is a reserved word in SQL, so this column also shows
// that names are quoted in statements.
template<>
struct Table<Dish>
{
    static constexpr const char *name = "dish";
    static constexpr auto columns =
        std::tuple(Column("name", &Dish::name), Column("order", &Dish::course),
                   Column("recipe", &Dish::recipe), Column("calories", &Dish::calories));
};

class TestConditions : public QObject
{
    Q_OBJECT

    std::unique_ptr<Database> m_database;

private Q_SLOTS:
    void initTestCase()
    {
        auto database = Database::openInMemory("conditions");
        QVERIFY(database);
        m_database = std::move(*database);
        QVERIFY(Records::createTable<Dish>(*m_database));
        // Unsorted results are expected in this order of insertion. The apple has no recipe, which
        // serves the cases about absent values.
        for (const Dish &dish :
             {Dish{"soup", Course::Starter, "7", 120}, Dish{"stew", Course::Main, "8", 640},
              Dish{"apple", Course::Dessert, std::nullopt, 52}, Dish{"cake", Course::Dessert, "9", 410}})
            QVERIFY(Records::insert(*m_database, dish));
    }

    void finds_data()
    {
        QTest::addColumn<Where>("condition");
        QTest::addColumn<QString>("found");
        const auto dessert = equals(&Dish::course, Course::Dessert);
        const auto withoutRecipe = equals(&Dish::recipe, std::nullopt);
        QTest::newRow("equals") << Where(dessert) << "apple cake";
        QTest::newRow("absent") << Where(withoutRecipe) << "apple";
        QTest::newRow("differs from absent")
            << Where(differs(&Dish::recipe, std::nullopt)) << "soup stew cake";
        // The apple is found although its recipe is absent. A plain SQL comparison with NULL would
        // leave it out.
        QTest::newRow("differs from a value") << Where(differs(&Dish::recipe, "7")) << "stew apple cake";
        QTest::newRow("less") << Where(lessThan(&Dish::calories, 120)) << "apple";
        QTest::newRow("at most") << Where(atMost(&Dish::calories, 120)) << "soup apple";
        QTest::newRow("and") << Where(dessert && greaterThan(&Dish::calories, 100)) << "cake";
        QTest::newRow("or") << Where(equals(&Dish::name, "stew") || withoutRecipe) << "stew apple";
        // The same holds under a negation: NOT applied to a NULL comparison is still NULL in SQL,
        // yet the apple is expected.
        QTest::newRow("not") << Where(!lessThan(&Dish::recipe, "8")) << "stew apple cake";
        // If && took only its nearest neighbour, the result would be "apple cake", since the apple
        // is a dessert.
        QTest::newRow("and binds the or")
            << Where((dessert || withoutRecipe) && atLeast(&Dish::calories, 410)) << "cake";
        // false sorts downwards, so 410 comes before 52.
        QTest::newRow("sorted") << sorted(dessert, &Dish::calories, false) << "cake apple";
        // The text is compared as a value and matches no name, so nothing is found.
        QTest::newRow("a quote is a letter") << Where(equals(&Dish::name, "' OR 1=1 --")) << "";
    }
    void finds()
    {
        QFETCH(Where, condition);
        const auto dishes = Records::select<Dish>(*m_database, condition);
        // The message is read only on failure, as a successful result holds no error. The check
        // must come before the result is dereferenced.
        QVERIFY2(dishes, dishes ? "" : qPrintable(dishes.error().message));
        QStringList names;
        for (const Dish &dish : *dishes)
            names.append(dish.name);
        QTEST(names.join(' '), "found");
    }

    void uniquedKeepsTheFirst()
    {
        QCOMPARE(Lists::uniqued(QList<int>{3, 1, 3, 2, 1}), (QList<int>{3, 1, 2}));
    }
};

QTEST_GUILESS_MAIN(TestConditions)
#include "tst_Conditions.moc"
