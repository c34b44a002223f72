/*
 * Checks pictures by what can be loaded and by the pixels they produce. Names from a list have to
 * lead to a symbol or a readable image file, a rendered scene shows fitting, filling and tinting,
 * and program pictures have to give a dark ground that keeps the hue of their bright one.
 */
#include "../Stage/Scene.h"
#include "DesignSystem/Symbols/Symbols.h"
#include "TovuKoviUIKit/Kit/Picture.h"

#include <QDir>
#include <QFile>
#include <QImageReader>

class tst_Pictures : public QObject
{
    Q_OBJECT
private Q_SLOTS:
    void everyNameIsAPictureOrASymbol()
    {
        QSet<QString> symbols;
        for (const Symbols::Symbol &symbol : Symbols::all())
            symbols.insert(QLatin1String(symbol.name));
        // The path is relative, so the test has to run in the directory that holds content.
        QFile list(QStringLiteral("content/pictures/names.txt"));
        QVERIFY(list.open(QIODevice::ReadOnly));
        for (const QString &line : QString::fromUtf8(list.readAll()).split(u'\n', Qt::SkipEmptyParts)) {
            if (line.startsWith(u'#') || symbols.contains(line))
                continue;
            const QString file = Picture::file(line);
            QVERIFY2(!file.isEmpty(), qPrintable(line));
            // Reading the image also catches a file that exists but can't be decoded.
            QVERIFY2(!QImageReader(file).read().isNull(), qPrintable(line));
        }
    }

    void fitsFillsAndTints()
    {
        Scene scene(R"(
            Rectangle {
                color: "white"
                Picture { name: "Home/glass-full"; width: 100; height: 100 }
                Picture { name: "Home/glass-full"; width: 100; height: 100; x: 100; tint: "red"; fills: true }
            })",
                    {200, 100});
        const QImage picture = scene.window()->grabWindow();
        const auto at = [&picture](int x, int y) {
            // The grabbed image may have more pixels than the scene has units. At a ratio of 2 it
            // is 400 wide, and x = 60 becomes 120.
            return picture.pixelColor(x * picture.width() / 200, y * picture.height() / 100);
        };
        QCOMPARE(at(3, 50), QColor(Qt::white));
        // Untinted, the glass is more blue than red here. The red tint has to push blue below 150
        // at the same place in the second picture.
        QVERIFY(at(60, 60).blue() > at(60, 60).red());
        QCOMPARE(at(103, 50).red(), 255);
        QVERIFY(at(160, 60).blue() < 150);
    }

    void showsEachProgramOnADarkGroundOfItsHue()
    {
        for (const QString &name : QDir(QStringLiteral(":/pictures/Programs")).entryList()) {
            Picture picture;
            // Names carry no file extension, so everything from the first dot on is cut off.
            picture.setName(QStringLiteral("Programs/") + name.section(u'.', 0, 0));
            const QColor bright = picture.ground();
            picture.setProperty("darkGround", true);
            const QColor dark = picture.ground();
            QVERIFY2(std::abs(dark.lightnessF() - 0.2) < 0.01, qPrintable(name));
            // Hue runs from 0 to 1, so 0.02 is about 7 degrees of the colour circle.
            QVERIFY2(std::abs(dark.hslHueF() - bright.hslHueF()) < 0.02, qPrintable(name));
        }
    }
};

QTEST_MAIN(tst_Pictures)
#include "tst_Pictures.moc"
