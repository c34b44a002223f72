/*
 * Checks the text of an eaten amount in metric units, in imperial units and in French. One serving
 * passes through a chain: a draft is made from it, a logged food from the draft and a favourite
 * from the logged food, and the four have to read alike. Units and locale are global state, so the
 * test sets them before reading and goes through them in a fixed order.
 */
#include "Models/Diary/RMFavoriteMeal.h"

#include "TovuKoviKit/Units/MeasurementPreferences.h"
#include "TovuUtils/Texts.h"
#include "system/Storage/Settings.h"

#include <QTest>

class tst_FoodAmount : public QObject
{
    Q_OBJECT

    static void setUnits(bool imperial)
    {
        // The casts turn false into value 0 and true into value 1 of both enumerations, so the
        // tests rely on the metric unit being 0 in each.
        MeasurementPreferences::setWeightUnit(MeasurementPreferences::WeightUnit(imperial));
        MeasurementPreferences::setVolumeUnit(MeasurementPreferences::VolumeUnit(imperial));
    }

private Q_SLOTS:
    void initTestCase() { Settings::useMemory(); }

    void readsInTheUsersUnitsAndLanguage_data()
    {
        QTest::addColumn<QString>("serving");
        QTest::addColumn<double>("amount");
        QTest::addColumn<bool>("isDrink");
        QTest::addColumn<double>("count");
        QTest::addColumn<QString>("metric");
        QTest::addColumn<QString>("imperial");
        QTest::addColumn<QString>("french");
        const auto row = [](const char *serving, double amount, bool isDrink, double count,
                            const char *metric, const char *imperial, const char *french) {
            QTest::addRow("%g %s of %g", count, serving, amount)
                << QString::fromUtf8(serving) << amount << isDrink << count << QString::fromUtf8(metric)
                << QString::fromUtf8(imperial) << QString::fromUtf8(french);
        };
        row("g", 100, false, 1.5, "150 g", "5.3 oz", "150 g");
        row("ml", 100, true, 2.5, "250 mL", "8.5 fl oz", "250 mL");
        row("ml", 1, true, 100, "100 mL", "3.4 fl oz", "100 mL");
        // Small amounts keep a decimal and larger ones lose it in metric: 12.5 mL stays, while 8 ×
        // 29.57 = 236.6 reads 237 mL. Fluid ounces keep theirs, as in 12.7.
        row("oz", 29.5735295625, true, 8, "237 mL", "8 fl oz", "237 mL");
        row("ml", 1, true, 12.5, "12.5 mL", "0.4 fl oz", "12,5 mL");
        row("oz", 29.5735295625, true, 3.3, "98 mL", "3.3 fl oz", "98 mL");
        row("oz", 29.5735295625, true, 12.7, "376 mL", "12.7 fl oz", "376 mL");
        row("glass", 240, true, 2, "2 glasses (480 mL)", "2 glasses (16 fl oz)", "2 verres (480 mL)");
        // A glass of 240 mL counts as 8 fl oz here, so 1.5 glasses read 12 although 360 / 29.57 is
        // 12.17. French keeps the singular at 1.5.
        row("glass", 240, true, 1.5, "1.5 glasses (360 mL)", "1.5 glasses (12 fl oz)", "1,5 verre (360 mL)");
        row("tbsp", 4.5, false, 1, "1 tbsp (4.5 g)", "1 tbsp (0.2 oz)", "1 c. à soupe (4,5 g)");
        row("slice", 30, false, 1, "1 slice (30 g)", "1 slice (1.1 oz)", "1 tranche (30 g)");
        row("leaf", 5, false, 3, "3 leaves (15 g)", "3 leaves (0.5 oz)", "3 feuilles (15 g)");
        // An amount of 1 says nothing about weight, so no grams follow in brackets. The next row
        // has a description without translation or plural, which is shown as it came.
        row("sandwich", 1, false, 2, "2 sandwiches", "2 sandwiches", "2 sandwichs");
        row("dollop, heaped", 20, false, 2, "2 dollop, heaped (40 g)", "2 dollop, heaped (1.4 oz)",
            "2 dollop, heaped (40 g)");
        row("", 0, false, 1.5, "1.5", "1.5", "1,5");
    }

    // The same text whether it is found, drafted, logged or a favourite.
    void readsInTheUsersUnitsAndLanguage()
    {
        QFETCH(const QString, serving);
        QFETCH(const double, amount);
        QFETCH(const bool, isDrink);
        QFETCH(const double, count);
        FoodServing one;
        one.measurementDescription = serving;
        one.servingAmount = amount;
        one.servingUnit = isDrink ? ServingUnit::ml : ServingUnit::gram;
        Food food;
        food.servings = {one};
        RMDraftedFood drafted(food, one, count);
        const RMTrackedFood logged(drafted, Clock::now());
        // A failing QTEST leaves just this lambda, so the remaining units and languages are still
        // tried. The foods were built before the locale was set, so their text has to be made when
        // it is asked for.
        const auto readsAs = [&](const char *column) {
            QTEST(one.amount(count).text(), column);
            QTEST(drafted.amount().text(), column);
            QTEST(logged.amount().text(), column);
            QTEST(RMFavoriteFood(logged).amount().text(), column);
        };
        UserLocale::set(QLocale(QStringLiteral("en_GB")));
        Texts::install();
        setUnits(false);
        readsAs("metric");
        setUnits(true);
        readsAs("imperial");
        setUnits(false);
        UserLocale::set(QLocale(QStringLiteral("fr_FR")));
        Texts::install();
        readsAs("french");
    }
};

QTEST_GUILESS_MAIN(tst_FoodAmount)
#include "tst_FoodAmount.moc"
