/*
 * Checks numbers, units, durations and joined lists as the user reads them. Formatting follows the
 * process-wide user locale unless a style names its own, so tests set the locale first and
 * cleanup() resets it. Tables cover plain numbers and durations; styles() covers the options for
 * sign, rounding, grouping and digits.
 */
#include "TovuUtils/Format.h"
#include "TovuUtils/UserLocale.h"

#include <QTest>

class TestFormat : public QObject
{
    Q_OBJECT

private Q_SLOTS:
    void cleanup() { UserLocale::reset(); }

    void numbers_data()
    {
        QTest::addColumn<QString>("locale");
        QTest::addColumn<double>("value");
        QTest::addColumn<int>("digits");
        QTest::addColumn<QString>("text");
        QTest::newRow("American") << "en_US" << 1234567.891 << 2 << "1,234,567.89";
        // The thousands are separated by a no-break space, so the number cannot wrap.
        QTest::newRow("French") << "fr_FR" << 1234.5 << 1 << QString::fromUtf8("1\u00a0234,5");
        QTest::newRow("German") << "de_DE" << 1234.5 << 1 << "1.234,5";
        QTest::newRow("no region") << "C" << 1234.5 << 1 << "1,234.5";
        // A tie goes to the even neighbour: 2.5 becomes 2. 0.125 is exact in binary, so it is a
        // true tie as well and becomes 0.12.
        QTest::newRow("half to even") << "en_US" << 2.5 << 0 << "2";
        QTest::newRow("half to even, fraction") << "en_US" << 0.125 << 2 << "0.12";
        QTest::newRow("no trailing zeros") << "en_US" << 72.0 << 2 << "72";
        // -0.2 rounds to zero and must lose its sign with it.
        QTest::newRow("no negative zero") << "en_US" << -0.2 << 0 << "0";
        QTest::newRow("negative") << "en_US" << -3.0 << 0 << "-3";
        // Values that are not finite show as "0" instead of "nan" or "inf".
        QTest::newRow("no number") << "en_US" << qQNaN() << 0 << "0";
        QTest::newRow("infinite") << "en_US" << qInf() << 0 << "0";
    }
    void numbers()
    {
        QFETCH(QString, locale);
        QFETCH(double, value);
        QFETCH(int, digits);
        UserLocale::set(QLocale(locale));
        QTEST(Format::decimalText(value, digits), "text");
    }

    void styles()
    {
        UserLocale::set(QLocale(QLocale::French, QLocale::France));
        using Sign = NumberStyle::Sign;
        // The style's own locale wins over the French one set above.
        QCOMPARE(Format::number(2950.4, {.locale = "en_US"}), "2,950");
        QCOMPARE(Format::number(2950, {.grouping = false}), "2950");
        QCOMPARE(Format::number(2, {.minimumFractionDigits = 1, .maximumFractionDigits = 1}), "2,0");
        // Rounds to 3, where the default rounding would give 2.
        QCOMPARE(Format::number(
                     2.5, {.sign = Sign::ExceptZero, .rounding = NumberStyle::Rounding::HalfAwayFromZero}),
                 "+3");
        // The sign is decided after rounding: 0.1 becomes 0, which takes no plus.
        QCOMPARE(Format::number(0.1, {.sign = Sign::ExceptZero}), "0");
        // The minus here is the character U+2212, not the hyphen that numbers() expects.
        QCOMPARE(Format::number(-3, {.sign = Sign::Always}), QStringLiteral("−3"));
        QCOMPARE(Format::number(2.9, {.rounding = NumberStyle::Rounding::Down}), "2");
        UserLocale::set(QLocale(QLocale::English, QLocale::UnitedStates));
        QCOMPARE(Format::ordinalText(1) + Format::ordinalText(22), "1st22nd");
        QCOMPARE(Format::pluralNumber(1), 1);
        // 0.5 counts as 2, so that a fraction takes the plural and not the singular.
        QCOMPARE(Format::pluralNumber(0.5), 2);
        QCOMPARE(Format::percentText(0.456), "46%");
        QCOMPARE(Format::kilocaloriesText(1234.4), "1,234 Cal");
        QCOMPARE(Format::kilojoulesText(1234.4), "1,234 kJ");
    }

    void durations_data()
    {
        QTest::addColumn<double>("seconds");
        QTest::addColumn<QString>("text");
        QTest::newRow("negative") << -3.0 << "-3 s";
        QTest::newRow("seconds") << 59.4 << "59 s";
        // Seconds are rounded before they are split, so 59.5 becomes 60 and reads "1 min 0 s", not
        // "60 s".
        QTest::newRow("rounded up") << 59.5 << "1 min 0 s";
        QTest::newRow("under two minutes") << 119.0 << "1 min 59 s";
        // From the rows, 119 seconds still show their seconds, while 150 give minutes alone.
        QTest::newRow("minutes") << 150.0 << "2 min";
    }
    void durations()
    {
        QFETCH(double, seconds);
        QTEST(Format::shortDurationText(seconds), "text");
    }

    void textsAndLists()
    {
        QCOMPARE(Format::capitalizingFirstLetter(""), "");
        // The accented letter is raised too, and the capital in "Nice" stays as it was.
        QCOMPARE(Format::capitalizingFirstLetter(QString::fromUtf8("\u00e9t\u00e9 Nice")),
                 QString::fromUtf8("\u00c9t\u00e9 Nice"));
        // The last separator stands only between the final two items, so one item or none needs no
        // separator.
        QCOMPARE(Format::joined({}, ", ", " and "), "");
        QCOMPARE(Format::joined({"a"}, ", ", " and "), "a");
        QCOMPARE(Format::joined({"a", "b"}, ", ", " and "), "a and b");
        QCOMPARE(Format::joined({"a", "b", "c"}, ", ", " and "), "a, b and c");
    }
};

QTEST_GUILESS_MAIN(TestFormat)
#include "tst_Format.moc"
