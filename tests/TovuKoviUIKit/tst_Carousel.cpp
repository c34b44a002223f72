/*
 * Checks where a horizontal row of cards comes to rest after being dragged, flung, turned by
 * wheel, resized or sent to a card. Position is read from the scene coordinates of a card found by
 * its object name. Because the row animates, most checks poll until it has settled. A counter
 * property in the snippet tells whether a gesture was mistaken for a click.
 */
#include "../Stage/Scene.h"

// Rows of cards that run to the edges of their page.
class tst_Carousel : public QObject
{
    Q_OBJECT

    static constexpr char row[] = R"(
        CarouselCell {
            id: root
            property int clicked: -1
            itemWidth: 235.8
            model: 7
            delegate: PlainButton {
                required property int index
                objectName: "card" + index
                width: 235.8
                height: 200
                onClicked: root.clicked = index
            }
        })";
    // Stays at -1 until a card is clicked, which is how the tests see that a gesture did not press
    // one.
    static int clicked(const Scene &scene) { return scene.root()->property("clicked").toInt(); }
    // A card counts as first when its left edge is within half a pixel of the 16 pixel margin. A
    // card that does not exist yet gives false, so this can be polled.
    static bool standsFirst(const Scene &scene, int card)
    {
        const QQuickItem *item = scene.find(QStringLiteral("card%1").arg(card));
        return item && std::abs(item->mapToScene({}).x() - 16) < 0.5;
    }

private Q_SLOTS:
    void staysAtItsCardInAnotherWindow_data()
    {
        QTest::addColumn<int>("card");
        QTest::newRow("first") << 0;
        QTest::newRow("third") << 2;
    }
    void staysAtItsCardInAnotherWindow()
    {
        QFETCH(int, card);
        const Scene scene(R"(
            CarouselCell {
                objectName: "row"
                margin: width / 10
                itemWidth: 200
                model: 20
                delegate: Rectangle { objectName: "card" + index; width: 200; height: 200 }
            })",
                          {600, 300});
        // A function written in QML takes its untyped arguments as QVariant, so the call has to
        // pass one.
        QMetaObject::invokeMethod(scene.root(), "show", Q_ARG(QVariant, card));
        const QString name = QStringLiteral("card%1").arg(card);
        const auto place = [&] { return scene.find(name)->mapToScene({}).x(); };
        // The margin is a tenth of the width, so the same card has to stand at 60, then 120, then
        // 40 as the window goes from 600 to 1200 to 400.
        QTRY_COMPARE(place(), 60.0);
        scene.window()->resize(1200, 300);
        QTRY_COMPARE(scene.root()->width(), 1200.0);
        QTRY_COMPARE(place(), 120.0);
        scene.window()->resize(400, 300);
        QTRY_COMPARE(place(), 40.0);
    }

    void aCardRestsAtTheMargin_data()
    {
        QTest::addColumn<int>("by");
        QTest::addColumn<bool>("rests");
        QTest::addColumn<int>("card");
        // Half a card is 117.9 pixels. A resting drag of 60 falls back and one of 130 moves on,
        // but 60 with speed left reaches the next card. Pulling past the beginning returns to card
        // 0.
        QTest::newRow("a little") << -60 << true << 0;
        QTest::newRow("half a card") << -130 << true << 1;
        QTest::newRow("a short fling") << -60 << false << 1;
        QTest::newRow("beyond the beginning") << 90 << true << 0;
    }
    void aCardRestsAtTheMargin()
    {
        QFETCH(int, by);
        QFETCH(bool, rests);
        QFETCH(int, card);
        Scene scene(row, {393, 300});
        scene.drag({300, 100}, {by, 0}, rests);
        // Both conditions are needed, as a moving row can pass the right place on its way.
        QTRY_VERIFY(standsFirst(scene, card) && !scene.root()->property("moving").toBool());
        QVERIFY(standsFirst(scene, card));
        QCOMPARE(clicked(scene), -1);
    }

    void theMouseTurnsIt()
    {
        Scene scene(row, {393, 300});
        // A plain vertical turn leaves the row where it is; with Shift two notches move it two
        // cards.
        scene.turnWheel({200, 100}, -1);
        QVERIFY(standsFirst(scene, 0));
        scene.turnWheel({200, 100}, -2, Qt::ShiftModifier);
        QTRY_VERIFY(standsFirst(scene, 2));
        // The button at the edge stays while the pointer is on it.
        QTest::mouseMove(scene.window(), {355, 100});
        QTest::qWait(300);
        scene.click(QPoint(357, 100));
        QTRY_VERIFY(standsFirst(scene, 3));
        // The click on the edge button turned the row and did not go through to a card.
        QCOMPARE(clicked(scene), -1);
    }

    void itStaysAtItsEnd()
    {
        Scene scene(row, {393, 300});
        QMetaObject::invokeMethod(scene.root(), "show", Q_ARG(QVariant, 6));
        const auto isAtEnd = [&] {
            const QQuickItem *last = scene.find(QStringLiteral("card6"));
            // At the end it is the right edge that counts: 393 - 16 = 377. The last card then
            // begins near 141, so standsFirst() would not hold for it.
            return last && std::abs(last->mapToScene({235.8, 0}).x() - (393 - 16)) < 2;
        };
        QTRY_VERIFY(isAtEnd());
        // One drag pulls beyond the end and the other back by less than half a card; both have to
        // return.
        for (const int by : {-130, 60}) {
            scene.drag({200, 100}, {by, 0}, true);
            QTRY_VERIFY(!scene.root()->property("moving").toBool());
            QTRY_VERIFY(isAtEnd());
        }
    }
};

QTEST_MAIN(tst_Carousel)
#include "tst_Carousel.moc"
