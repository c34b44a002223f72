/*
 * Checks how measurements are turned into text for a region and for a unit the user has chosen. A
 * test sets the region through UserLocale, may store a choice in the preferences, and compares the
 * resulting strings. Region and settings are state shared by the whole process, so cleanup() puts
 * both back after each test and each data row. The settings are switched to memory before the
 * first test.
 */
#include "TovuKoviKit/Units/MeasurementPreferences.h"
#include "TovuKoviKit/Units/Units.h"
#include "TovuUtils/UserLocale.h"

#include "system/Storage/Settings.h"

#include <QSignalSpy>
#include <QTest>

using Preferences = MeasurementPreferences;

class TestUnits : public QObject
{
    Q_OBJECT

private Q_SLOTS:
    void initTestCase() { Settings::useMemory(); }
    void cleanup()
    {
        // A choice left here would override the region in later rows, since a stored unit wins
        // over the locale.
        for (const QString &key : Settings::shared().keys())
            Settings::shared().remove(key);
        UserLocale::reset();
    }

    void regionsHaveTheirUnits_data()
    {
        // The five symbols are joined into one string, so a single comparison covers weight,
        // height, volume, distance and energy, in that order. British rows mix systems: kilograms
        // but miles. "C" names no country and gets metric units with kcal.
        QTest::addColumn<QString>("locale");
        QTest::addColumn<QString>("units");
        QTest::newRow("American") << "en_US"
                                  << "lbs, ft in, fl oz, mi, kcal";
        QTest::newRow("British") << "en_GB"
                                 << "kg, cm, mL, mi, kcal";
        QTest::newRow("German") << "de_DE"
                                << "kg, cm, mL, km, kcal";
        QTest::newRow("Australian") << "en_AU"
                                    << "kg, cm, mL, km, kJ";
        QTest::newRow("none") << "C"
                              << "kg, cm, mL, km, kcal";
    }
    void regionsHaveTheirUnits()
    {
        QFETCH(QString, locale);
        UserLocale::set(QLocale(locale));
        const QStringList units{
            Preferences::symbol(Preferences::weightUnit()), Preferences::symbol(Preferences::heightUnit()),
            Preferences::symbol(Preferences::volumeUnit()), Preferences::symbol(Preferences::distanceUnit()),
            Preferences::symbol(Preferences::energyUnit())};
        QTEST(units.join(", "), "units");
    }

    void aChoiceWinsOverTheRegion()
    {
        UserLocale::set(QLocale("en_US"));
        QSignalSpy changed(&Preferences::shared(), &Preferences::changed);
        QVERIFY(Preferences::setWeightUnit(Preferences::WeightUnit::Kilograms));
        // Choosing the same unit again still succeeds and still announces a change, which is why
        // two signals are expected.
        QVERIFY(Preferences::setWeightUnit(Preferences::WeightUnit::Kilograms));
        QCOMPARE(changed.size(), 2);
        QVERIFY(Preferences::usesMetricWeight());
        // A choice covers its own quantity: height keeps following the American region.
        QVERIFY(!Preferences::usesMetricHeight());
        QCOMPARE(Settings::shared().value("measurementPreferences.weight"), "kilograms");

        // The region has to be a metric one here. In the United States a rejected "Pounds" and an
        // accepted one would both give pounds, and the fallback could not be told apart.
        UserLocale::set(QLocale("de_DE"));
        Settings::shared().set("measurementPreferences.weight", "Pounds"); // not a stored form
        QVERIFY(Preferences::usesMetricWeight());
    }

    void texts_data()
    {
        QTest::addColumn<QString>("metric");   // in France
        QTest::addColumn<QString>("imperial"); // in the United States
        // The text is held as a function because the locale is not set yet while rows are built.
        // texts() calls it twice, once per region.
        QTest::addColumn<std::function<QString()>>("text");
        const auto row = [](const char *name, const char *metric, const char *imperial,
                            std::function<QString()> text) {
            QTest::newRow(name) << QString::fromUtf8(metric) << QString::fromUtf8(imperial)
                                << std::move(text);
        };
        row("no weight", "0 g", "0 oz", [] { return Units::weightText(0); });
        // Weights go in as kilograms: 0.0005 kg is 0.5 g, written as 500 mg, while its 0.018 oz
        // rounds to zero.
        row("milligrams", "500 mg", "0 oz", [] { return Units::weightText(0.0005); });
        row("grams", "500 g", "17.6 oz", [] { return Units::weightText(0.5); });
        row("kilograms", "80 kg", "176.4 lbs", [] { return Units::weightText(80); });
        row("always metric", "72,4 kg", "72.4 kg", [] { return Units::weightText(72.4, true, true); });
        // Without a unit the number stays in kilograms or pounds, because "500" for grams would be
        // ambiguous: 0.5 kg gives 0,5 and 1.1.
        row("weight without unit", "0,5", "1.1", [] { return Units::weightText(0.5, false); });
        row("volume", "250 mL", "8.5 fl oz", [] { return Units::volumeText(0.25); });
        row("goal by weight", "2\u00a0585 mL", "87.4 fl oz", [] { return Units::volumeText(2.58547); });
        row("distance", "1,23 km", "0.77 mi", [] { return Units::distanceText(1234); });
        row("distance without unit", "1,23", "0.77", [] { return Units::distanceText(1234, false); });
        // 180 cm is 70.87 inches, which is 5 feet and 10.87 inches, rounded to 5'11".
        row("height", "180 cm", "5'11\"", [] { return Units::heightText(180); });
        row("height, whole feet", "152 cm", "5'0\"", [] { return Units::heightText(152.4); });
        row("energy", "1\u00a0234\u00a0kcal", "1,234 Cal", [] { return Units::energyText(1234); });
        row("energy without unit", "1\u00a0234", "1,234", [] { return Units::energyText(1234, false); });
        row("thousands", "10K\u00a0kcal", "10K\u00a0Cal", [] { return Units::energyText(10'000); });
        row("a million", "1\u00a0000K\u00a0kcal", "1,000K\u00a0Cal",
            [] { return Units::energyText(1'000'000); });
        // Exactly 2.5 million goes to the even neighbour 2, while 2.6 million becomes 3.
        row("millions, half to even", "2M", "2M", [] { return Units::energyText(2'500'000, false); });
        row("millions", "3M\u00a0kcal", "3M\u00a0Cal", [] { return Units::energyText(2'600'000); });
        row("energy in full", "12\u00a0345\u00a0kcal", "12,345 Cal",
            [] { return Units::energyMeasurementText(12'345); });
        row("energy unit", "kcal", "Cal", [] { return Preferences::energyUnitSymbol(); });
    }
    void texts()
    {
        QFETCH(std::function<QString()>, text);
        UserLocale::set(QLocale("fr_FR"));
        QTEST(text(), "metric");
        UserLocale::set(QLocale("en_US"));
        QTEST(text(), "imperial");
    }

    void kilojoules()
    {
        UserLocale::set(QLocale("en_US"));
        Preferences::setEnergyUnit(Preferences::EnergyUnit::Kilojoules);
        // 3000 kcal times 4.184 is 12,552 kJ, shortened to 13K. The measurement text below writes
        // the same amount in full.
        QCOMPARE(Units::energyText(3000), "13K\u00a0kJ");
        QCOMPARE(Units::energyText(100), "418 kJ");
        QCOMPARE(Units::energyText(100, false), "418");
        QCOMPARE(Units::energyMeasurementText(3000, false), "12,552");
        QCOMPARE(Preferences::energyUnitSymbol(), "kJ");
    }

    void durations_data()
    {
        QTest::addColumn<double>("seconds");
        QTest::addColumn<QString>("text");
        QTest::newRow("negative") << -5.0 << "0:00";
        QTest::newRow("seconds") << 59.0 << "0:59";
        QTest::newRow("under an hour") << 3599.4 << "59:59";
        // Rounding comes before the choice of format: 3599.6 s becomes 3600 and moves to hours,
        // where 3599.4 stays at 59:59. From an hour on the seconds are dropped, so 7265 s reads
        // 2h01.
        QTest::newRow("rounded to an hour") << 3599.6 << "1h00";
        QTest::newRow("hours") << 7265.0 << "2h01";
    }
    void durations()
    {
        QFETCH(double, seconds);
        QTEST(Units::durationText(seconds), "text");
    }
};

QTEST_GUILESS_MAIN(TestUnits)
#include "tst_Units.moc"
