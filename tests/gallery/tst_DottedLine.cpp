/*
 * Draws a black line in a real window and checks single pixels to see where its dots and gaps lie.
 */
#include "tools/gallery/exhibits/DottedLine.h"

#include <QQuickView>
#include <QTest>

class tst_DottedLine : public QObject
{
    Q_OBJECT

private Q_SLOTS:
    void dotsBeginADotAndAHalfFromTheEdge()
    {
        QQuickView view;
        DottedLine line(view.contentItem());
        line.setSize({100, 10});
        line.setProperty("color", QColor(Qt::black));
        view.resize(100, 10);
        view.show();
        QVERIFY(QTest::qWaitForWindowExposed(&view));
        const QImage picture = view.grabWindow();
        // The picture is in device pixels, so the point is scaled. A gray below 60 of 255 counts
        // as drawn.
        for (const auto &[x, isDrawn] :
             {std::pair(2, false), {10, true}, {25, false}, {40, true}, {97, false}})
            QCOMPARE(qGray(picture.pixel(QPoint(x, 5) * int(picture.devicePixelRatio()))) < 60, isDrawn);
    }
};

QTEST_MAIN(tst_DottedLine)
#include "tst_DottedLine.moc"
