/*
 * Checks how JSON answers about foods become foods, servings, search results and errors, and how
 * names or stored words lead to an emoji and a colour. Small helpers wrap a fragment into a whole
 * JSON object and decode it. read() and readServing() unwrap the result at once and suit input
 * that must decode; tests that expect a refusal call decode() and look at its result.
 */
#include "Models/Foods/FoodAnswers.h"

#include <QTest>

namespace {

// JSON with ' in place of ".
template<class T>
tl::expected<T, JsonError> decode(QByteArray json)
{
    // replace() changes the array in place, which is why json is taken by value. An apostrophe
    // inside a text would turn into a quote as well and break the JSON.
    return Json::decode<T>(json.replace('\'', '"'));
}

// The fragment follows a finished member, so it has to start with a comma unless it is empty.
// readServing() puts its fragment first and needs none.
QByteArray food(const QByteArray &fields)
{
    return "{'food_id': '1', 'food_name': 'Oat bar', 'food_type': 'Generic'" + fields + "}";
}

Food read(const QByteArray &fields)
{
    return decode<Food>(food(fields)).value();
}

FoodServing readServing(const QByteArray &fields)
{
    return decode<FoodServing>("{" + fields + "}").value();
}

} // namespace

class TestFood : public QObject
{
    Q_OBJECT

private Q_SLOTS:
    void amountsAreNumbersOrUnknown_data()
    {
        QTest::addColumn<QByteArray>("json");
        QTest::addColumn<double>("calories");
        const auto row = [](const char *json, double calories) {
            QTest::newRow(json) << QByteArray(json) << calories;
        };
        row("\"52\"", 52);
        row("\"+1.5e2\"", 150);
        row("52", 52);
        // A bad text is refused as a whole and no leading part of it is used: "5,2" doesn't become
        // 5, and 1e999 is too large for a double.
        for (const char *unknown : {"\" 52\"", "\"52 \"", "\"\"", "\"5,2\"", "\"+-5\"", "\"nan\"", "\"inf\"",
                                    "\"1e999\"", "\"-1\"", "-1", "null"})
            row(unknown, 0);
    }

    void amountsAreNumbersOrUnknown()
    {
        QFETCH(QByteArray, json);
        QFETCH(double, calories);
        const FoodServing serving = readServing("\"calories\": " + json + ", \"vitamin_c\": " + json);
        QCOMPARE(serving.calories, calories);
        // An expected 0 doubles as the mark for unreadable input: calories fall to 0 while the
        // optional vitamin has to stay empty. A row with a genuine 0 wouldn't fit this table.
        QCOMPARE(serving.vitaminC, calories == 0 ? std::nullopt : std::optional(calories));
    }

    // The metric amount comes first, then the number of units, then 1. An unreadable amount counts
    // as absent, so 'nan' with 2 units gives 2. A unit named in the description goes before the
    // metric one.
    void theServingAmountFallsBack()
    {
        QCOMPARE(readServing("'metric_serving_amount': '30', 'number_of_units': '2'").servingAmount, 30.0);
        QCOMPARE(readServing("'metric_serving_amount': 'nan', 'number_of_units': '2'").servingAmount, 2.0);
        QCOMPARE(readServing("").servingAmount, 1.0);
        QCOMPARE(readServing("'measurement_description': 'ml', 'metric_serving_unit': 'g'").servingUnit,
                 ServingUnit::ml);
        QVERIFY(!readServing("'metric_serving_unit': 'oz'").servingUnit);
    }

    void acceptsBothSpellingsOfTheKeys()
    {
        const auto analysed = decode<Food>("{'foodId': '7', 'foodName': 'Tea', 'foodType': 'Brand', "
                                           "'servings': {'serving': {'isDefault': '1', 'addedSugar': '0'}}}");
        QVERIFY(analysed);
        QCOMPARE(analysed->id, QStringLiteral("7"));
        QVERIFY(analysed->servings.at(0).isDefault);
        QCOMPARE(analysed->servings.at(0).addedSugar, 0.0);
    }

    // A bare string or object counts as a list of one. The picture of type '0' is dropped despite
    // its https address, and the serving marked as default wins over the first, hence 2 calories.
    void oneEntryMayStandWithoutItsList()
    {
        const Food one =
            read(", 'food_sub_categories': {'food_sub_category': 'Snacks'}, 'food_images': {'food_image': "
                 "{'image_url': 'https://a.b/c.png', 'image_type': '0'}}, 'servings': {'serving': "
                 "[{'calories': '1'}, {'calories': '2', 'is_default': '1'}]}");
        QCOMPARE(one.subCategories, QStringList{QStringLiteral("Snacks")});
        QVERIFY(one.images.isEmpty());
        QCOMPARE(one.defaultServing()->calories, 2.0);
        QVERIFY(!read("").defaultServing());
    }

    void aSearchKeepsWhatCanBeRead()
    {
        const auto search = [](const QByteArray &results) {
            return decode<FoodsSearchResponse>("{'foods_search': {" + results + "}}");
        };
        QCOMPARE(search("")->foods.size(), 0);
        QCOMPARE(search("'results': {'food': " + food("") + "}")->foods.size(), 1);
        // This has to precede the decoding that logs the warning, and Qt Test fails the function
        // if the warning doesn't come. The empty object is skipped and the readable food after it
        // stays.
        QTest::ignoreMessage(QtWarningMsg, "A food of the search can't be read: foodId: Missing");
        QCOMPARE(search("'results': {'food': [{}, " + food("") + "]}")->foods.size(), 1);
        QVERIFY(!decode<FoodsSearchResponse>("{'error': {'code': 2, 'message': 'no'}}"));
    }

    void onlyARefusedTokenIsAnErrorOfItsOwn()
    {
        QVERIFY(decode<ErrorResponse>("{'error': {'code': 13, 'message': 'expired'}}"));
        QVERIFY(!decode<ErrorResponse>("{'error': {'code': 2, 'message': 'other'}}"));
    }

    void picturesComeFromTheWebAlone()
    {
        QCOMPARE(webAddress(QStringLiteral("https://a.b/c.png")).toString(),
                 QStringLiteral("https://a.b/c.png"));
        for (const char *other : {"", "file:///etc/passwd", "https://", "javascript:alert(1)", "c.png"})
            QVERIFY2(webAddress(QString::fromLatin1(other)).isEmpty(), other);
    }

    void findsTheFaceOfAFood_data()
    {
        QTest::addColumn<QString>("name");
        QTest::addColumn<QString>("key");
        QTest::addColumn<QString>("emoji");
        const auto row = [](const char *name, const char *key, const char *emoji) {
            QTest::newRow(name) << QString::fromUtf8(name) << QString::fromUtf8(key)
                                << QString::fromUtf8(emoji);
        };
        // Case and accents are folded, the ligature becomes oe and the apostrophe a blank. Abricot
        // still reaches the plural key, and the salad matches on its first three words, without
        // the last.
        row("Abricot", "abricots", "🍑");
        row("Salade de poulet rôti", "salade de poulet", "🥗");
        row("ŒUFS brouillés!", "oeufs brouilles", "🍳");
        row("Jus d'orange", "jus d orange", "🍊");
        row("りんご 100%", "", "");
        row("?!", "", "");
        row("", "", "");
    }

    void findsTheFaceOfAFood()
    {
        QFETCH(QString, name);
        QFETCH(QString, key);
        QFETCH(QString, emoji);
        const auto match = FoodVisual::lookup(name);
        QCOMPARE(match ? match->key : QString(), key);
        QCOMPARE(match ? match->visual.emoji : QString(), emoji);
    }

    void everyFaceHasAColour()
    {
        QCOMPARE(FoodVisual(FoodCategory::fruit, QStringLiteral("🍑")).colorHex(), QStringLiteral("#F76B15"));
        QCOMPARE(FoodVisual(FoodCategory::sweets, QStringLiteral("?")).colorHex(), QStringLiteral("#E93D82"));
        for (const FoodCategory category : allCases<FoodCategory>())
            QVERIFY(!FoodVisual(category).colorHex().isEmpty());
        // A stored word counts only as it stands in the table.
        const std::optional fruit = QStringLiteral("fruit");
        // stored() doesn't fold its words as lookup() does: Abricots isn't found and falls back to
        // the emoji of the fruit category. Without a category, or with one written Fruit, there is
        // no visual.
        QCOMPARE(FoodVisual::stored(fruit, QStringLiteral("abricots"))->emoji, QStringLiteral("🍑"));
        QCOMPARE(FoodVisual::stored(fruit, QStringLiteral("Abricots"))->emoji, QStringLiteral("🍎"));
        QVERIFY(!FoodVisual::stored({}, QStringLiteral("Abricots")));
        QVERIFY(!FoodVisual::stored(QStringLiteral("Fruit"), {}));
    }
};

QTEST_GUILESS_MAIN(TestFood)

#include "tst_Food.moc"
