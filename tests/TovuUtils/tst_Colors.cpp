/*
 * Checks reading a pixel by logical position and changing brightness with channels held between 0
 * and 255.
 */
#include "TovuUtils/Colors.h"

#include <QTest>

class tst_Colors : public QObject
{
    Q_OBJECT

private Q_SLOTS:
    void aPointIsFoundWhateverThePixels()
    {
        QImage image(6, 2, QImage::Format_RGB888); // its lines are longer than their pixels
        image.fill(Qt::red);
        image.setPixelColor(4, 1, Qt::blue);
        image.setDevicePixelRatio(2);
        // With a pixel ratio of 2 the point becomes pixel (4, 1). x = 3 would be pixel 6, just
        // past the width.
        QCOMPARE(Colors::pixelColor(image, {2, 0.5}), QColor(Qt::blue));
        QCOMPARE(Colors::pixelColor(image, {0, 0}), QColor(Qt::red));
        QVERIFY(!Colors::pixelColor(image, {3, 0}));
        QVERIFY(!Colors::pixelColor(image, {-0.1, 0}));
    }

    void brightnessEndsAtBlackAndWhite()
    {
        // 30 percent of 255 is 76.5, so 255 becomes 179 and 20 stops at 0.
        QCOMPARE(Colors::darker(QColor(20, 255, 0), 30).rgb(), qRgb(0, 179, 0));
        // lighter() ignores the sign of the amount.
        QCOMPARE(Colors::lighter(QColor(250, 0, 0), -30).rgb(), qRgb(255, 77, 77));
    }
};

QTEST_MAIN(tst_Colors)
#include "tst_Colors.moc"
