/*
 * Decodes JSON text into nested structs and checks both the values and the wording of failures.
 * Json::decode fills a Recipe through its readJson overload, whose list of steps is read one by
 * one through the overload for Step; an error carries the path taken so far, with list positions
 * counted from zero.
 */
#include "TovuUtils/Json.h"

#include <QTest>

namespace {

struct Step
{
    QString text;
    int seconds = 0;
    std::optional<double> weight;
};

void readJson(const JsonNode &node, Step &step)
{
    step.text = node.required<QString>("text");
    step.seconds = node.required<int>("seconds");
    step.weight = node.optional<double>("weight");
}

struct Recipe
{
    QList<Step> steps;
};

void readJson(const JsonNode &node, Recipe &recipe)
{
    recipe.steps = node.required<QList<Step>>("steps");
}

} // namespace

class TestJson : public QObject
{
    Q_OBJECT

private Q_SLOTS:
    void reads()
    {
        // 5.0 passes as the int 5 because nothing follows the point. The optional weight "heavy"
        // has the wrong type and comes back empty instead of failing the recipe, and the unknown
        // key "new" is ignored.
        const auto recipe = Json::decode<Recipe>(
            R"({"steps": [{"text": "a", "seconds": 5.0, "weight": "heavy", "new": 1}, {"text": "b", "seconds": 7, "weight": 2}]})");
        QVERIFY(recipe);
        QCOMPARE(recipe->steps.size(), 2);
        QCOMPARE(recipe->steps[0].seconds, 5);
        QVERIFY(!recipe->steps[0].weight);
        QCOMPARE(recipe->steps[1].weight, 2.0);
    }

    void saysWhereItFails_data()
    {
        QTest::addColumn<QByteArray>("text");
        QTest::addColumn<QString>("error");
        QTest::newRow("fraction") << QByteArray(R"({"steps": [{"text": "a", "seconds": 5.5}]})")
                                  << "steps.0.seconds: Not a whole number";
        QTest::newRow("missing") << QByteArray(R"({"steps": [{"text": "a", "seconds": 1}, {"seconds": 1}]})")
                                 << "steps.1.text: Missing";
        QTest::newRow("null") << QByteArray(R"({"steps": null})") << "steps: Not a JSON array";
        QTest::newRow("list") << QByteArray("[]") << "Not a JSON object";
    }
    void saysWhereItFails()
    {
        QFETCH(QByteArray, text);
        const auto recipe = Json::decode<Recipe>(text);
        QVERIFY(!recipe);
        QTEST(recipe.error().text(), "error");
        // Without its last bracket or brace, each row's text is malformed as well.
        QVERIFY(!Json::decode<Recipe>(text.chopped(1)));
    }
};

QTEST_GUILESS_MAIN(TestJson)
#include "tst_Json.moc"
