/*
 * Checks the texts and the identity of rows in the food lists, and how names are shortened. Small
 * builders make foods, servings and meals with round numbers, so the expected calories can be
 * worked out by hand. Identity is tested with two FoodListModel objects, one serving as the
 * selection that the other reads for its rows. Language and number format are set once, before the
 * tests run.
 */
#include "TovuUtils/Texts.h"

#include "AddFood/Search/Characters.h"
#include "AddFood/Search/FoodListModel.h"

#include <QTest>

namespace {

Food food(const std::optional<QString> &id, const QString &name, const QList<FoodServing> &servings = {})
{
    Food result;
    result.id = id;
    result.name = name;
    result.servings = servings;
    return result;
}

FoodServing portion(const char *description, double amount, double calories, bool isDefault = false)
{
    FoodServing result;
    result.measurementDescription = QString::fromLatin1(description);
    result.servingUnit = ServingUnit::gram;
    result.servingAmount = amount;
    result.calories = calories;
    result.isDefault = isDefault;
    return result;
}

// Each food adds 100 x 1.5 = 150 kcal, so a meal of three has 450.
RMFavoriteMeal meal(const QString &name, const QStringList &foods)
{
    RMFavoriteMeal result;
    result.name = name;
    for (const QString &text : foods) {
        RMFavoriteFood part;
        part.name = text;
        part.calories = 100;
        part.servingMultiplier = 1.5;
        result.favoriteFoods.append(part);
    }
    return result;
}

// Name and missing id are the same for each number, so only recipeId can make the row ids differ.
QString recipe(int number)
{
    Food result;
    result.recipeId = number;
    result.name = QStringLiteral("Soup");
    return AnySearchFoodListItem(result).rowId();
}

} // namespace

// What the rows of the food lists say, and which of them are the same.
class tst_Rows : public QObject
{
    Q_OBJECT

private Q_SLOTS:
    // Numbers follow the French locale and words the English texts. The mix shows that the two are
    // independent: "1,5" beside "and 3 more".
    void initTestCase()
    {
        UserLocale::set(QLocale(QStringLiteral("fr_FR")));
        Texts::install(QStringLiteral("en"));
    }

    void subtitles()
    {
        // The default serving is second on purpose: the first case must show its 100 g and not the
        // 30 g slice.
        const QList<FoodServing> servings{portion("slice", 30, 80), portion("g", 100, 250, true)};
        Food branded = food({}, QStringLiteral("Bread"));
        branded.brandName = QStringLiteral("Miller");
        const auto names = [](int count) { return QStringList({"A", "B", "C", "D", "E"}).first(count); };
        // A chosen serving is multiplied out, 2 x 30 = 60 g and 2 x 80 = 160 kcal, and a brand
        // takes the place of the serving. A meal of one food shows its amount, three foods are all
        // named, and five are cut to two names and a count.
        const QList<std::pair<AnySearchFoodListItem, QString>> cases{
            {food({}, {}, servings), QStringLiteral("100 g • 250 kcal")},
            {{food({}, {}, servings), servings.first(), 2}, QStringLiteral("2 slices (60 g) • 160 kcal")},
            {branded, QStringLiteral("Miller")},
            {food({}, {}), QString()},
            {meal({}, {}), QStringLiteral("0 kcal")},
            {meal({}, names(1)), QStringLiteral("1,5 • 150 kcal")},
            {meal({}, names(3)), QStringLiteral("A, B, C • 450 kcal")},
            {meal({}, names(5)), QStringLiteral("A, B and 3 more • 750 kcal")},
        };
        for (const auto &[item, text] : cases) {
            // The texts may hold no-break spaces, wide or narrow, which look like plain ones but
            // don't compare equal.
            QString spaced = item.subtitle();
            QCOMPARE(spaced.replace(QChar(0xa0), u' ').replace(QChar(0x202f), u' '), text);
        }
        QCOMPARE(AnySearchFoodListItem(meal({}, names(1))).name(), QStringLiteral("A"));
    }

    void rowsWithoutAnIdStayApart()
    {
        QVERIFY(recipe(1) != recipe(2));
        FoodListModel selection(nullptr);
        selection.toggle(food({}, QStringLiteral("Apple")));
        selection.toggle(food({}, QStringLiteral("Pear")));
        selection.toggle(food(QStringLiteral("7"), QStringLiteral("Plum")));
        QCOMPARE(selection.count(), 3);
        // Another amount of the same food takes its place.
        const FoodServing slice = portion("slice", 30, 80);
        // Matched by name, as there is no id; the amount plays no part, so the count stays at 3.
        selection.addOrReplace({food({}, QStringLiteral("Apple")), slice, 3});
        QCOMPARE(selection.count(), 3);

        FoodListModel list(nullptr, &selection);
        list.setItems({food({}, QStringLiteral("Apple")), food({}, QStringLiteral("Fig"), {slice})});
        // Fig has no id, so its name serves as the key that the preview is matched with.
        list.setPreview(SearchFoodRowPreview{QStringLiteral("Fig"), QStringLiteral("5 slices")});
        const auto row = [&list](int index) {
            return list.data(list.index(index), Qt::UserRole).value<SearchFoodRow>();
        };
        QVERIFY(row(0).isSelected && row(0).subtitle.startsWith(QStringLiteral("3 slice")));
        QVERIFY(!row(1).isSelected);
        QCOMPARE(row(1).subtitle, QStringLiteral("5 slices"));
        // A plain Apple takes out the one chosen with 3 slices, again because amounts don't count.
        // The row shows it at once, as it asks the selection on each read.
        selection.toggle(food({}, QStringLiteral("Apple")));
        QVERIFY(!row(0).isSelected);
    }

    void countsWhatTheReaderSees()
    {
        // Four emoji held together by joiners, 11 UTF-16 units in all, which a reader sees as one
        // picture.
        const QString family = QString::fromUtf8("👨‍👩‍👧‍👦");
        QCOMPARE(Characters::count(family), 1);
        // Five code units but three letters, since each accent is a combining mark of its own.
        QCOMPARE(Characters::count(QStringLiteral("e\u0301te\u0301")), 3);
        QCOMPARE(Characters::count({}), 0);
        const QString twenty(20, u'x');
        QCOMPARE(Characters::shortened(twenty, 20), twenty);
        QCOMPARE(Characters::shortened(twenty + u'y', 20), twenty + QStringLiteral("…"));
        // The twentieth character is the space after "characters"; it is dropped so that the
        // ellipsis follows the word directly.
        QCOMPARE(Characters::shortened(QStringLiteral("Nineteen characters and more"), 20),
                 QStringLiteral("Nineteen characters…"));
        // Cutting by code units would tear a family apart; here two whole ones remain.
        QCOMPARE(Characters::shortened(family.repeated(3), 2), family.repeated(2) + QStringLiteral("…"));
    }
};

QTEST_MAIN(tst_Rows)
#include "tst_Rows.moc"
