/*
 * Lets the plates of the meals page fall, be thrown and come to rest, without drawing them. The
 * scene has no clock of its own: play() advances it in frames of a sixtieth of a second, so the
 * tests don't depend on real time. A scene needs its size before plates can be dropped, and after
 * that each test plays long enough for them to lie still before it checks their places.
 */
#include "WeeklyRecap/Meals/MealsScene.h"

#include <QLineF>
#include <QTest>
#include <algorithm>

class PlatesTest : public QObject
{
    Q_OBJECT

    static constexpr double frame = 1.0 / 60;
    static void play(MealsScene &scene, double seconds)
    {
        for (int i = 0; i < seconds * 60; ++i)
            scene.advance(frame);
    }
    static bool areInside(const MealsScene &scene, const QSizeF &size)
    {
        // A plate's position has to keep 20 points from each edge, so 393 by 852 leaves 20 to 373
        // across and 20 to 832 down.
        const QRectF room = QRectF({}, size).adjusted(20, 20, -20, -20);
        const QVector<MealsScene::Plate> &plates = scene.plates();
        return std::all_of(plates.begin(), plates.end(), [&](const MealsScene::Plate &plate) {
            return plate.isThere && room.contains(plate.at);
        });
    }

private Q_SLOTS:
    void fallOnceAndStay()
    {
        int knocks = 0;
        int first = 0;
        MealsScene scene(1);
        scene.onKnock = [&](const MealsScene::Knock &knock) {
            // Adds one for a strength from 1 to 12; others are passed over.
            knocks += knock.strength >= 1 && knock.strength <= 12;
        };
        scene.onFirstPlate = [&] { ++first; };
        scene.drop(22); // nowhere to fall yet
        QVERIFY(scene.plates().isEmpty());
        scene.setSize({393, 852});
        scene.drop(22);
        play(scene, 0.1);
        QVERIFY(!scene.plates().first().isThere);
        play(scene, 0.4);
        // It falls, it doesn't float.
        QVERIFY2(scene.plates().first().at.y() > 200,
                 qPrintable(QString::number(scene.plates().first().at.y())));
        play(scene, 12);
        QVERIFY(scene.isAtRest());
        QVERIFY(areInside(scene, {393, 852}));
        QCOMPARE(first, 1);
        QVERIFY(knocks > 10);
        // The texts above them stay readable.
        for (const MealsScene::Plate &plate : scene.plates())
            QVERIFY(plate.at.y() > 150);

        // Who wants no motion sees them where they come to lie.
        MealsScene still(1);
        still.setSize({393, 852});
        still.drop(22);
        still.settle();
        QVERIFY(still.isAtRest());
        QVERIFY(areInside(still, {393, 852}));

        // A copy, since the scene goes on. A second drop must leave the plates where they lie and
        // not let them fall again.
        const QVector<MealsScene::Plate> before = scene.plates();
        scene.drop(22);
        play(scene, 1);
        QCOMPARE(scene.plates().first().at, before.first().at);

        // A smaller page wakes plates at rest, as some now lie outside it.
        scene.setSize({360, 640});
        play(scene, 5);
        QVERIFY(areInside(scene, {360, 640}));
    }

    void areThrown()
    {
        MealsScene scene(2);
        scene.setSize({800, 800});
        scene.drop(1);
        play(scene, 5);
        const QPointF at = scene.plates().first().at;
        QVERIFY(!scene.grab(at + QPointF(60, 0)));
        QVERIFY(scene.grab(at + QPointF(10, -10)));

        // It rests in the hand, and keeps its place under the finger.
        scene.follow({400, 300});
        play(scene, 2);
        // Grabbed 10 to the right of and 10 above its position, the plate hangs at 390, 310 when
        // the finger is at 400, 300.
        QVERIFY(QLineF(scene.plates().first().at, QPointF(390, 310)).length() < 8);

        scene.follow({700, 200});
        // 300 across and 100 up in one frame would be about 19,000 points a second, so the result
        // shows that the speed is limited. Up is negative.
        scene.advance(frame);
        scene.release();
        const QPointF speed = scene.speed(0);
        const double length = std::hypot(speed.x(), speed.y());
        QVERIFY2(length > 1000 && length < 2201, qPrintable(QString::number(length)));
        QVERIFY(speed.x() > 0 && speed.y() < 0);
        play(scene, 10);
        QVERIFY(areInside(scene, {800, 800}));
    }

    void manyOnASmallPageAreSmaller()
    {
        MealsScene scene(3);
        scene.setSize({360, 640});
        scene.drop(28);
        // Known right after the drop, before anything has moved.
        QVERIFY(scene.plateScale() < 0.9);
        play(scene, 12);
        QVERIFY(areInside(scene, {360, 640}));
    }
};

QTEST_GUILESS_MAIN(PlatesTest)
#include "tst_Plates.moc"
