/*
 * Asks a recipe book, built from embedded data, for recipes, collections and calendars. Searches
 * go through find() with a Filter, and an empty one serves as the measure of how much there is.
 * The allergen test also follows the ids into whole recipes and collections. Some answers are JSON
 * texts, which object() parses. Dates are passed in, so these questions don't ask for the day of
 * the run.
 */
#include "backend/Recipes/RecipeBook.h"

#include <QJsonDocument>
#include <QTest>

namespace {

// Text that isn't a JSON object gives an empty object, so a wrong answer shows as empty names or a
// size of 0.
QJsonObject object(const QByteArray &text)
{
    return QJsonDocument::fromJson(text).object();
}

} // namespace

// What the recipe service finds, without any network.
class TestRecipes : public QObject
{
    Q_OBJECT

    const RecipeBook m_book{QStringLiteral(":/recipes")};

    // Keeps the order of find(), since the tests look at the first hit, and takes the first name
    // that each summary holds.
    QStringList names(const RecipeBook::Filter &filter) const
    {
        QStringList names;
        for (const RecipeBook::Recipe *recipe : m_book.find(filter))
            names.append(
                object(recipe->summary)[QLatin1String("names")][0][QLatin1String("name")].toString());
        return names;
    }

private Q_SLOTS:
    void wordsAreFound_data()
    {
        QTest::addColumn<QString>("text");
        QTest::addColumn<QString>("first");
        QTest::addColumn<bool>("isAlone");
        QTest::newRow("a name") << QStringLiteral("shakshuka") << QStringLiteral("Shakshuka") << true;
        QTest::newRow("its beginning") << QStringLiteral("shak") << QStringLiteral("Shakshuka") << true;
        QTest::newRow("French, without accents")
            << QStringLiteral("crepes au miel") << QStringLiteral("Crêpes with honey and lemon") << true;
        // The names first, then what only holds it.
        QTest::newRow("an ingredient")
            << QStringLiteral("Papaya") << QStringLiteral("Papaya with lime and coconut") << true;
        QTest::newRow("two words") << QStringLiteral("chicken quinoa")
                                   << QStringLiteral("Lemon chicken with quinoa and peas") << true;
        // Nothing may be found here: the search doesn't give away what the calendar holds back.
        QTest::newRow("a present of the advent calendar") << QStringLiteral("yule log") << QString() << true;
        QTest::newRow("a slip") << QStringLiteral("shaksuka") << QStringLiteral("Shakshuka") << true;
        QTest::newRow("nothing") << QStringLiteral("xyz") << QString() << true;
        QTest::newRow("many") << QStringLiteral("soup") << QStringLiteral("Pumpkin soup with roasted seeds")
                              << false;
    }

    void wordsAreFound()
    {
        QFETCH(QString, text);
        QFETCH(QString, first);
        QFETCH(bool, isAlone);
        const QStringList found = names({.text = text});
        // value(0) gives an empty text when nothing was found, which matches the rows without a
        // first hit. Such a result also counts as alone, since it has at most one entry.
        QCOMPARE(found.value(0), first);
        QCOMPARE(found.size() <= 1, isAlone);
    }

    void filtersLeaveOut()
    {
        using Recipe = RecipeBook::Recipe;
        // A filter must leave something and take something away: one that is ignored returns as
        // many recipes as the empty filter and fails, even if the condition holds for them.
        const auto all = [this](const RecipeBook::Filter &filter,
                                const std::function<bool(const Recipe &)> &holds) {
            const auto found = m_book.find(filter);
            return !found.empty() && found.size() < m_book.find({}).size() &&
                   std::all_of(
                       found.begin(), found.end(), [&](const Recipe *recipe) { return holds(*recipe); });
        };
        QVERIFY(
            all({.families = {0, 4}}, [](const Recipe &one) { return one.family == 0 || one.family == 4; }));
        QVERIFY(all({.diets = {3}}, [](const Recipe &one) { return one.diets.contains(3); }));
        // A range excludes its lower end and includes its upper: 15 minutes are out, 30 are in.
        // Below, -1 as the lower end therefore lets in 0 calories, and two ranges mean either one.
        QVERIFY(all({.minutes = {{15, 30}}},
                    [](const Recipe &one) { return one.minutes > 15 && one.minutes <= 30; }));
        QVERIFY(all({.calories = {{-1, 200}, {500, 800}}},
                    [](const Recipe &one) { return one.calories <= 200 || one.calories > 500; }));
        QVERIFY(all({.withoutIngredients = {118}}, [](const Recipe &one) {
            return std::find(one.ingredients.begin(), one.ingredients.end(), 118) == one.ingredients.end();
        }));
    }

    // A vegan who can't have nuts is offered nothing with nuts, milk, eggs, meat or fish.
    void noAllergenComesThrough()
    {
        const RecipeBook::Filter filter{.diets = {3}, .withoutAllergens = {"nuts", "peanuts"}};
        const QStringList forbidden{"almond", "walnut", "hazelnut",       "cashew", "pistachio", "pecan",
                                    "peanut", "pesto",  "milk chocolate", "yogurt", "cheese",    "butter",
                                    "cream",  "egg",    "chicken",        "beef",   "pork",      "salmon",
                                    "tuna",   "shrimp", "honey",          "ham",    "feta"};
        // Forbidden words are looked for inside a name, so "eggplant" would be caught by "egg" and
        // "butternut squash" by "butter". These exceptions must match the whole name in small
        // letters.
        const QStringList allowed{"soy yogurt", "eggplant", "butternut squash", "peanut-free"};
        int seen = 0;
        const auto check = [&](int id) {
            const QJsonObject recipe = m_book.whole(id);
            for (const QJsonValue &line : recipe[QLatin1String("ingredients")].toArray()) {
                const QString name =
                    line[QLatin1String("ingredient")][QLatin1String("names")][0][QLatin1String("name")]
                        .toString()
                        .toLower();
                for (const QString &word : forbidden)
                    QVERIFY2(allowed.contains(name) || !name.contains(word),
                             qPrintable(QString::number(id) + name));
            }
            ++seen;
        };
        for (const RecipeBook::Recipe *recipe : m_book.find(filter))
            check(recipe->id);
        const QJsonObject collections = object(m_book.collections(filter, QDate(2026, 7, 1)));
        QVERIFY(collections[QLatin1String("items")].toArray().size() >= 6);
        for (const QJsonValue &collection : collections[QLatin1String("items")].toArray()) {
            for (const QJsonValue &recipe : collection[QLatin1String("recipes")].toArray())
                check(recipe[QLatin1String("id")].toInt());
        }
        // A recipe counts again when a collection holds it too. The minimum shows that there were
        // recipes to look at, as the check would pass over an empty list.
        QVERIFY(seen > 80);
    }

    void eachDecemberHasItsCalendar()
    {
        // Asked on 5 December, the calendar starts on the 1st and has 24 items; on 1 January 2027
        // another id must come.
        const QJsonObject calendar = object(m_book.adventCalendar(QDate(2026, 12, 5), 100));
        QCOMPARE(calendar[QLatin1String("items")].toArray().size(), 24);
        QCOMPARE(calendar[QLatin1String("featured")][QLatin1String("from")].toString(),
                 QStringLiteral("2026-12-01"));
        QVERIFY(calendar[QLatin1String("id")] !=
                object(m_book.adventCalendar(QDate(2027, 1, 1), 100))[QLatin1String("id")]);
    }
};

QTEST_GUILESS_MAIN(TestRecipes)

#include "tst_Recipes.moc"
