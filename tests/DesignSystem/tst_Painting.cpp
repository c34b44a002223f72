/*
 * Draws items from QML in a window and looks at single pixels of the grabbed picture, and checks
 * the geometry behind rings and outlines by numbers alone. The table of places names points that
 * must be dark and points that must stay white, and one test function runs through all its rows.
 * Points are given in the item's own coordinates and turned into picture pixels when they are
 * read. The pixel tests wait until the window is exposed, since there is nothing to grab before.
 */
#include "DesignSystem/Painting/Outline.h"
#include "DesignSystem/Painting/SegmentRing.h"

#include <QQmlComponent>
#include <QQmlEngine>
#include <QQuickItem>
#include <QQuickView>
#include <QTest>

// Looks at pixels: each item is drawn 100 by 100 in black on white.
class tst_Painting : public QObject
{
    Q_OBJECT
private Q_SLOTS:
    void itemsCoverTheirPlaces_data();
    void itemsCoverTheirPlaces();
    void scaledBoxesHaveNoSeams();
    void segmentsLeaveTheirGaps();
    void outlinesAreCutByLength();
};

void tst_Painting::itemsCoverTheirPlaces_data()
{
    // Qt Test calls this function first and then runs itemsCoverTheirPlaces() once for each row,
    // which fetches the columns by these names.
    QTest::addColumn<QByteArray>("item");
    QTest::addColumn<QList<QPoint>>("black");
    QTest::addColumn<QList<QPoint>>("white");

    const QPoint top(50, 5), right(94, 50), bottom(50, 94), left(5, 50), middle(50, 50);
    // 81, 18 lies halfway along the quarter, about 44.6 from the centre. 46, 5 is just before the
    // start, where a round end with its radius of 5 would reach, so flatEnds matters here.
    QTest::newRow("a quarter of a ring runs clockwise from the top")
        << QByteArray("Ring { lineWidth: 10; to: 0.25; flatEnds: true }") << QList<QPoint>{{81, 18}, {52, 5}}
        << QList<QPoint>{left, bottom, middle, {46, 5}};
    QTest::newRow("an empty ring has no dot")
        << QByteArray("Ring { lineWidth: 10 }") << QList<QPoint>{} << QList<QPoint>{top, right};
    // Even a thousandth of the way must show, while the row above demands that nothing at all
    // shows nothing.
    QTest::newRow("a ring just begun has one") << QByteArray("Ring { lineWidth: 10; to: 0.001 }")
                                               << QList<QPoint>{top} << QList<QPoint>{right, left};
    QTest::newRow("more than a whole ring is a whole one")
        << QByteArray("Ring { lineWidth: 10; to: 1.4 }") << QList<QPoint>{top, right, bottom, left}
        << QList<QPoint>{middle};
    QTest::newRow("a goal ring without goals") << QByteArray("SegmentRing { lineWidth: 8; achieved: 3 }")
                                               << QList<QPoint>{} << QList<QPoint>{top, right, bottom, left};
    // The corner's circle has its centre at 40, 40. From there 8, 8 is about 45 away, beyond the
    // radius of 40, so it stays white.
    QTest::newRow("each corner has its own radius")
        << QByteArray("RoundedBox { color: \"black\"; radius: 0; topLeftRadius: 40 }")
        << QList<QPoint>{{97, 2}, {97, 97}, {2, 97}, middle} << QList<QPoint>{{2, 2}, {8, 8}};
    QTest::newRow("a border lies inside")
        << QByteArray("RoundedBox { color: \"white\"; borderColor: \"black\"; borderWidth: 6 }")
        << QList<QPoint>{{2, 50}, {50, 97}} << QList<QPoint>{{10, 50}, middle};
    // The points agree with a line that begins at 5: dashes from 5 to 25 and 45 to 65, spaces from
    // 25 to 45 and 65 to 85. Qt's own pens count dashes in line widths, by which 20 would be 200
    // long.
    QTest::newRow("dashes are measured in points")
        << QByteArray("PathStroke { lineWidth: 10; dash: 20; space: 20; flatEnds: true }")
        << QList<QPoint>{{10, 50}, {22, 50}, {50, 50}} << QList<QPoint>{{35, 50}, {74, 50}};
    QTest::newRow("an emoji stands in the middle") << QByteArray("Emoji { text: \"🎩\"; size: 100 }")
                                                   << QList<QPoint>{middle} << QList<QPoint>{top, bottom};
    // The band follows the points whose x and y add up to 100, such as 75, 25. 98, 2 is on that
    // line too and is white only because the radius cuts the corner off.
    QTest::newRow("a band of light lies across the way from corner to corner")
        << QByteArray("LightBand { color: \"black\"; radius: 30; at: 0.5 }")
        << QList<QPoint>{middle, {75, 25}} << QList<QPoint>{{2, 2}, {15, 15}, {85, 85}, {98, 2}};
    QTest::newRow("a box changes its colour from top to foot")
        << QByteArray("ShadedBox { radius: 30; color: \"black\"; endColor: \"transparent\" }")
        << QList<QPoint>{top} << QList<QPoint>{{2, 2}, {50, 98}};
    QTest::newRow("a mask cuts the corners off")
        << QByteArray("Masked { upperRadius: 40; lowerRadius: 0; Rectangle { anchors.fill: parent; color: "
                      "\"black\" } }")
        << QList<QPoint>{middle, top, {2, 97}, {97, 97}} << QList<QPoint>{{2, 2}, {97, 2}, {8, 8}};
    QTest::newRow("a mask lets both sides vanish")
        << QByteArray("Masked { fade: 40; Rectangle { anchors.fill: parent; color: \"black\" } }")
        << QList<QPoint>{middle, top, bottom} << QList<QPoint>{{0, 50}, {99, 50}};
    // What is shown ends at 60, so 50 is still black while 70 and 94 are hidden.
    QTest::newRow("a mask hides what lies below")
        << QByteArray("Masked { upperRadius: 10; shownHeight: 60; Rectangle { anchors.fill: parent; color: "
                      "\"black\" } }")
        << QList<QPoint>{middle} << QList<QPoint>{{50, 70}, bottom};
}

void tst_Painting::itemsCoverTheirPlaces()
{
    QFETCH(QByteArray, item);
    QFETCH(QList<QPoint>, black);
    QFETCH(QList<QPoint>, white);

    QQuickView view;
    view.engine()->addImportPath(QStringLiteral("qrc:/qt/qml"));
    QQmlComponent component(view.engine());
    component.setData("import QtQuick\nimport DesignSystem\nItem { width: 100; height: 100\n" + item + " }",
                      QUrl());
    auto *root = qobject_cast<QQuickItem *>(component.create());
    QVERIFY2(root, qPrintable(component.errorString()));
    QQuickItem *painted = root->childItems().constFirst();
    painted->setWidth(100);
    // An item that brings a height of its own keeps it; only one without gets the full 100.
    if (painted->height() <= 0)
        painted->setHeight(100);
    view.setContent(QUrl(), nullptr, root);
    view.show();
    QVERIFY(QTest::qWaitForWindowExposed(&view));
    // Items without such a property give an invalid value and are grabbed without this wait.
    if (painted->property("status").isValid())
        QTRY_COMPARE(painted->property("status").toInt(), 1); // a picture that is ready

    const QImage picture = view.grabWindow();
    const auto at = [&picture](const QPoint &point) {
        // The picture counts device pixels: with a ratio of 2, the point 50, 5 is read at 100, 10.
        return qGray(picture.pixel(point * int(picture.devicePixelRatio())));
    };
    // The limits lie well inside 0 and 255 to allow for softened edges. A half-covered grey pixel
    // passes neither as black nor as white.
    for (const QPoint &point : std::as_const(black))
        QVERIFY2(at(point) < 60, qPrintable(QStringLiteral("%1, %2 is empty").arg(point.x()).arg(point.y())));
    for (const QPoint &point : std::as_const(white))
        QVERIFY2(at(point) > 240,
                 qPrintable(QStringLiteral("%1, %2 is drawn").arg(point.x()).arg(point.y())));
}

void tst_Painting::scaledBoxesHaveNoSeams()
{
    QQuickView view;
    view.engine()->addImportPath(QStringLiteral("qrc:/qt/qml"));
    QQmlComponent component(view.engine());
    component.setData("import QtQuick\nimport DesignSystem\nItem { width: 300; height: 200\n"
                      "RoundedBox { x: 10; y: 10; width: 280; height: 180; radius: 16; color: \"black\" } }",
                      QUrl());
    auto *root = qobject_cast<QQuickItem *>(component.create());
    QVERIFY2(root, qPrintable(component.errorString()));
    view.setContent(QUrl(), nullptr, root);
    view.show();
    QVERIFY(QTest::qWaitForWindowExposed(&view));
    // The box shrinks around its centre at 150, 100. At 0.9 it still reaches from 24 to 276 across
    // and from 19 to 181 down, so the pixels looked at stay inside it at every scale.
    for (int thousandths = 900; thousandths <= 1000; ++thousandths) {
        root->childItems().constFirst()->setScale(thousandths / 1000.0);
        const QImage picture = view.grabWindow();
        for (int x = 30; x < 270; ++x)
            QVERIFY2(qGray(picture.pixel(x, 100)) < 60,
                     qPrintable(QStringLiteral("%1 at %2").arg(x).arg(thousandths)));
        // The row above crosses upright seams, this column the level ones. Odd scales put inner
        // edges between two pixels, where a light line could shine through.
        for (int y = 30; y < 170; ++y)
            QVERIFY2(qGray(picture.pixel(150, y)) < 60,
                     qPrintable(QStringLiteral("%1 below at %2").arg(y).arg(thousandths)));
    }
}

void tst_Painting::segmentsLeaveTheirGaps()
{
    // Four goals: the first piece runs from -78.2 to -11.8 degrees, counted from the right.
    const auto [from, to] = SegmentRing::segment(0, 4);
    // segment() counts in parts of a turn from the top, so 90 degrees are taken off to count from
    // the right: 0.0328 of a turn is 11.8 degrees, which becomes -78.2.
    QVERIFY(qAbs(from * 360 - 90 + 78.2) < 0.01);
    QVERIFY(qAbs(to * 360 - 90 + 11.8) < 0.01);
}

void tst_Painting::outlinesAreCutByLength()
{
    const Outline square(Outline::softSquare({10, 10, 50, 50}));
    // The rectangle is 50 wide and starts at 10, so 35 is the middle of its upper edge, where the
    // outline begins.
    QCOMPARE(square.points().constFirst(), QPointF(35, 10));
    const QPolygonF half = square.part(0, 0.5);
    // Half the way round ends opposite the start, close to 35, 60. The small tolerance is for an
    // outline made of points.
    QVERIFY(qAbs(half.constLast().x() - 35) < 1);
    QVERIFY(half.constLast().y() > 59);

    // One value a day apart on the same height stays a flat line.
    const Outline flat(Outline::smooth({{0, 5}, {10, 5}, {20, 5}}));
    // A curve that swung above or below the points would be longer than the straight 20.
    QVERIFY(qAbs(flat.length() - 20) < 0.01);
}

QTEST_MAIN(tst_Painting)
#include "tst_Painting.moc"
