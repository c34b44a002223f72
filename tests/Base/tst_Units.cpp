#include "tests/Stage/Looks.h"
#include "tests/Stage/Stage.h"
#include "tests/Stage/Ways.h"

#include "TovuKoviKit/Units/MeasurementPreferences.h"

#include <QRegularExpression>
#include <QTest>

// No screen shows a unit that the user didn't choose.
class TestUnits : public QObject
{
    Q_OBJECT

    using Units = MeasurementPreferences;

    static void verifyUnits(const QString &way, const QString &locale, Units::EnergyUnit energy,
                            const char *foreign)
    {
        if (way.startsWith(u"@tester"))
            QSKIP("Testers see the units in which the program computes.");
        QStringList found;
        const QRegularExpression pattern(QString::fromUtf8(foreign));
        Ways::Surroundings around(way);
        around.setting.locale = locale;
        Stage stage(around.setting);
        Units::setEnergyUnit(energy);
        stage.open(around.size);
        int recapPages = 0;
        Ways::walk(stage, way, [&](const QString &step) {
            recapPages += step == u"nextPage";
            if (recapPages > 7 && stage.sees("closeRecap"))
                return; // the report of a made-up person, which is written in kilocalories
            const QStringList texts = Looks::texts(stage.window());
            // A choice between two units names both.
            const auto isChoice = [&texts](const QString &text) {
                for (const auto &[one, other] :
                     {std::pair("kg", "lbs"), {"cm", "ft"}, {"g", "oz"}, {"Kilocalories", "Kilojoules"}}) {
                    if ((text == one || text == other) && texts.contains(one) && texts.contains(other))
                        return true;
                }
                // Less than half a fluid ounce can only be measured in these.
                static const QRegularExpression little(QStringLiteral("^(\\d|1[0-4])\\smL$"));
                return little.match(text).hasMatch();
            };
            for (const QString &text : texts) {
                if (pattern.match(text).hasMatch() && !isChoice(text))
                    found.append(step + QStringLiteral(": ") + text);
            }
        });
        found.removeDuplicates();
        QVERIFY2(found.isEmpty(), qPrintable(found.join(u'\n')));
    }

private Q_SLOTS:
    void kilojoulesAndPounds_data() { Ways::all(); }
    void kilojoulesAndPounds()
    {
        QFETCH(QString, way);
        verifyUnits(way, "en_US", Units::EnergyUnit::Kilojoules, "\\b(k?[Cc]al|kg|m[Ll]|km|cm)\\b|[Cc]alori");
    }

    void kilocaloriesAndKilograms_data() { Ways::all(); }
    void kilocaloriesAndKilograms() // "mi" after a figure alone: a "Banh mi" is no distance
    {
        QFETCH(QString, way);
        verifyUnits(way, "en_CA", Units::EnergyUnit::Kilocalories,
                    "\\b(kJ|lbs?|oz|miles?|ft)\\b|\\d\\W?mi\\b");
    }
};

QTEST_MAIN(TestUnits)
#include "tst_Units.moc"
