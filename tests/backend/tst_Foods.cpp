/*
 * Checks the shipped food table as data: that foods have what is needed to show them, that
 * servings have names in English and French, and that chosen foods and dishes have plausible
 * figures. The table is loaded once and only read by the tests. Most of them walk through all
 * foods or look some up by id, and one follows the barcode list back into the table. Messages of
 * failed checks mostly name the food, serving or line concerned, since one loop covers thousands.
 */
#include "Models/Foods/FoodVisual.h"
#include "TovuUtils/Texts.h"
#include "backend/Foods/FoodJson.h"

#include <QFile>
#include <QSet>
#include <QTest>

// The foods that ship with the application.
class tst_Foods : public QObject
{
    Q_OBJECT

    const FoodTable m_table{QStringLiteral(":/foods")};

private Q_SLOTS:
    void everyFoodCanBeShown()
    {
        QVERIFY(m_table.foods().size() > 9100);
        QSet<QString> names;
        for (const FoodTable::Food &food : m_table.foods()) {
            const QByteArray where = (food.id + QLatin1Char(' ') + food.name).toUtf8();
            // Names are compared in lower case, so two foods that differ only in capitals count as
            // duplicates.
            QVERIFY2(!food.name.isEmpty() && !names.contains(food.name.toLower()), where.constData());
            names.insert(food.name.toLower());
            QVERIFY2(FoodVisual::lookup(QStringList{food.kind}), where.constData());
            // Zero calories pass, only NaN fails.
            QVERIFY2(!std::isnan(food.nutrients[FoodTable::Calories]), where.constData());
            QVERIFY2(!food.servings.empty(), where.constData());
            QVERIFY2(food.servings.front().grams >= 0.2 && food.servings.front().grams <= 1000,
                     where.constData());
            // The set starts with the plain units, so a serving called g, ml or oz fails just like
            // a text that one food uses twice.
            QSet<QString> texts{QStringLiteral("g"), QStringLiteral("ml"), QStringLiteral("oz")};
            for (const FoodTable::Serving &serving : food.servings) {
                QVERIFY2(!texts.contains(serving.text), where.constData());
                texts.insert(serving.text);
            }
        }
    }

    void everyServingIsNamedInBothLanguages()
    {
        for (const char *language : {"en", "fr"}) {
            // The lookups below depend on the language installed here, so it has to be in place
            // before the foods are gone through.
            QCOMPARE(Texts::install(QString::fromLatin1(language)), QString::fromLatin1(language));
            for (const FoodTable::Food &food : m_table.foods()) {
                QStringList names;
                for (const FoodTable::Serving &serving : food.servings) {
                    const QByteArray key = "portion." + serving.text.toUtf8();
                    // qtTrId gives back the key itself when it finds no translation, so a name
                    // equal to its key means that this language lacks the serving. The 1 asks for
                    // the singular.
                    names.append(qtTrId(key.constData(), 1));
                    QVERIFY2(names.constLast() != QString::fromUtf8(key), key.constData());
                }
                // removeDuplicates returns how many names it took out. Two servings with different
                // texts can still get the same name in one language, and people couldn't tell them
                // apart.
                QVERIFY2(names.removeDuplicates() == 0, qPrintable(food.name + u' ' + names.join(u' ')));
            }
        }
    }

    void everydayFoodsHaveAFrenchName()
    {
        // A food whose rank is zero or less passes without a French name.
        for (const FoodTable::Food &food : m_table.foods())
            QVERIFY2(food.rank <= 0 || !food.frenchNames.isEmpty(), qPrintable(food.name));
    }

    void dishesHaveTheFiguresOfTheirParts()
    {
        const FoodTable::Food *latte = m_table.food(QStringLiteral("latte"));
        const FoodTable::Food *milk = m_table.food(QStringLiteral("01077"));
        const FoodTable::Food *espresso = m_table.food(QStringLiteral("14210"));
        QVERIFY(latte && milk && espresso);
        // A latte is eight parts of milk and two of espresso, compared to one decimal. With 60 for
        // milk and 10 for espresso, 480 + 20 gives 500, so the latte would need 50.0.
        for (const auto nutrient : {FoodTable::Calories, FoodTable::Protein, FoodTable::Calcium})
            QCOMPARE(qRound(latte->nutrients[nutrient] * 10),
                     qRound(milk->nutrients[nutrient] * 8 + espresso->nutrients[nutrient] * 2));
    }

    // Recipes of dishes don't list the cook's salt. Who has to eat little of it is shown what a plate really
    // has.
    void dishesAreSalted()
    {
        // The limits are included, so the same number twice, as in 300 and 300, asks for exactly
        // that much.
        const std::tuple<const char *, double, double> expected[] = {
            {"rice-beans", 300, 300},      {"salad-tomato", 200, 200}, {"pizza-margherita", 500, 500},
            {"croque-monsieur", 500, 800}, // more by its parts
            {"cherry-tomatoes", 0, 20},    {"apple-peanut", 0, 100},   {"big-mac-meal", 100, 200}};
        for (const auto &[id, least, most] : expected) {
            const double sodium = m_table.food(QLatin1String(id))->nutrients[FoodTable::Sodium];
            QVERIFY2(sodium >= least && sodium <= most,
                     qPrintable(QStringLiteral("%1 %2").arg(id).arg(sodium)));
        }
    }

    void aPieceIsWhatPeopleMean()
    {
        const std::tuple<const char *, const char *, double> expected[] = {
            {"09148", "piece", 69}, {"01130", "piece", 145}, {"19120", "bar", 44}, {"18255", "doughnut", 54}};
        for (const auto &[id, text, grams] : expected) {
            // Only the first serving is looked at, so the order of a food's servings matters.
            const FoodTable::Serving usual = m_table.food(QLatin1String(id))->servings.front();
            QCOMPARE(usual.text, QLatin1String(text));
            QCOMPARE(usual.grams, grams);
        }
    }

    // A cup is an American measure: as a French portion it stands only for what people have so much of.
    void aCupIsAPortionOfRiceButNotOfOil()
    {
        const auto hasPortion = [this](const char *id) {
            JsonText json;
            writeFood(json, *m_table.food(QLatin1String(id)), true);
            const QByteArray text = json.take();
            // Both have to hold: no JSON string is just "cup", and a description is exactly
            // "serving".
            return !text.contains("\"cup\"") && text.contains("description\":\"serving\"");
        };
        QVERIFY(hasPortion("20045"));
        for (const char *id : {"04053", "01145"})
            QVERIFY2(!hasPortion(id), id);
    }

    void barcodesAreValid()
    {
        QFile file(QStringLiteral(":/foods/barcodes.tsv"));
        QVERIFY(file.open(QIODevice::ReadOnly));
        int codes = 0;
        for (const QByteArray &line : file.readAll().split('\n')) {
            if (line.isEmpty() || line.startsWith('#'))
                continue;
            // Shorter codes get zeros in front, which add nothing to the sum below. A longer code
            // isn't cut and fails the check of its size.
            const QByteArray code = line.left(line.indexOf('\t')).rightJustified(13, '0');
            int sum = 0;
            // Digits count once and three times in turn, and the sum has to be a multiple of ten.
            // 90162602 becomes 0000090162602: 27 + 0 + 3 + 6 + 6 + 6 + 0 + 2 = 50.
            for (int i = 0; i < 13; ++i)
                sum += (code[i] - '0') * (i % 2 ? 3 : 1);
            QVERIFY2(code.size() == 13 && sum % 10 == 0, line.constData());
            QVERIFY2(m_table.foodByBarcode(QString::fromLatin1(code)), line.constData());
            ++codes;
        }
        QVERIFY(codes >= 36);
        // A code of eight digits, and one of twelve as it is printed.
        QCOMPARE(m_table.foodByBarcode(QStringLiteral("90162602"))->name,
                 QStringLiteral("Red Bull energy drink"));
        QCOMPARE(m_table.foodByBarcode(QStringLiteral("049000006346"))->name, QStringLiteral("Cola"));
        QVERIFY(!m_table.foodByBarcode(QString()));
    }
};

// Translators are installed in an application object, so the test needs one, though no windows.
QTEST_GUILESS_MAIN(tst_Foods)
#include "tst_Foods.moc"
