/*
 * Holds together tables that refer to each other by plain text: tokens to colours, symbols to
 * glyphs and styles to typefaces, and also checks how text is read as a colour. The compiler
 * cannot see a misspelt name, so it shows up here. Tests that measure text call registerFonts()
 * first, because Qt quietly takes another font when a family is unknown.
 */
#include "DesignSystem/Colors/ColorTable.h"
#include "DesignSystem/Colors/Theme.h"
#include "DesignSystem/Symbols/Symbols.h"
#include "DesignSystem/Texts/Typography.h"

#include <QFontInfo>
#include <QFontMetricsF>
#include <QSet>
#include <QTest>
#include <QTextLayout>

// Names are written in many places; this holds them together.
class tst_Names : public QObject
{
    Q_OBJECT
private Q_SLOTS:
    void everyTokenHasItsColour()
    {
        QSet<QString> names;
        // Both lists fill one set, so a name may not occur twice in a list nor once in each.
        for (const auto &list : {ColorTable::colors(), ColorTable::kitColors()}) {
            for (const ColorTable::NamedColor &color : list) {
                QVERIFY2(!names.contains(QLatin1String(color.name)), color.name);
                names.insert(QLatin1String(color.name));
            }
        }
        for (const ColorTable::Token &token : ColorTable::tokens())
            QVERIFY2(names.contains(QLatin1String(token.color)), token.token);
    }

    void everySymbolIsOnePicture()
    {
        Typography::registerFonts();
        QFont font(Symbols::family());
        font.setPixelSize(24);
        for (const Symbols::Symbol &symbol : Symbols::all()) {
            QTextLayout layout(QLatin1String(symbol.glyph), font);
            layout.beginLayout();
            const QTextLine line = layout.createLine();
            layout.endLayout();
            // A symbol is as wide as the font is high, 24 here. Text that the font does not join
            // into one picture takes the widths of its separate characters.
            QVERIFY2(qAbs(line.naturalTextWidth() - 24) < 1, symbol.name);
        }
    }

    void noLineEndsInABullet()
    {
        Typography::registerFonts();
        const QFont font = Typography::font(QStringLiteral("body"));
        const QString text = QStringLiteral("2 cups • 468 g • 160 kcal");
        const qreal width = QFontMetricsF(font).horizontalAdvance(text);
        QCOMPARE(Typography::bulletLines(text, font, width + 2), text);
        // Two pixels too few turn only the last bullet into a line break, and its spaces go with
        // it; with no width at all, every bullet breaks.
        QCOMPARE(Typography::bulletLines(text, font, width - 2), QStringLiteral("2 cups • 468 g\n160 kcal"));
        QCOMPARE(Typography::bulletLines(text, font, 0), QStringLiteral("2 cups\n468 g\n160 kcal"));
    }

    void everyStyleHasItsTypeface()
    {
        Typography::registerFonts();
        for (const Typography::Style &style : Typography::styles()) {
            // QFontInfo tells which font was really found, while QFont would only repeat what was
            // asked for.
            const QFontInfo info(Typography::font(QLatin1String(style.name)));
            QCOMPARE(info.family(), QStringLiteral("Nomivo Sans"));
            QCOMPARE(info.pixelSize(), int(style.size));
        }
    }

    void coloursFromText_data()
    {
        QTest::addColumn<QString>("text");
        QTest::addColumn<QColor>("color");
        QTest::newRow("short") << "#FFF" << QColor(255, 255, 255);
        QTest::newRow("spaces around") << "  fff\n" << QColor(255, 255, 255);
        QTest::newRow("long") << "#FF5817" << QColor(255, 88, 23);
        QTest::newRow("opacity comes first") << "#80FF0000" << QColor(255, 0, 0, 128);
        // With its prefix the text has eight characters and is read as opacity and colour. Nothing
        // is left for the opacity, so the white is fully transparent.
        QTest::newRow("prefix counts") << "0xFFFFFF" << QColor(255, 255, 255, 0);
        QTest::newRow("no digits") << "GG0000" << QColor(0, 0, 0);
        // A length that fits no form gives this nearly invisible colour, as empty text does.
        QTest::newRow("odd length") << "ABCDE" << QColor(1, 1, 0, 1);
        QTest::newRow("empty") << "" << QColor(1, 1, 0, 1);
    }
    void coloursFromText()
    {
        QFETCH(QString, text);
        QFETCH(QColor, color);
        QCOMPARE(Theme::hex(text), color);
    }
};

QTEST_MAIN(tst_Names)
#include "tst_Names.moc"
