/*
 * Checks that a card and the add button inside it can be pressed separately, by mouse and by
 * keyboard, and that cards side by side get the same height. Small QML scenes are built from text;
 * the first gathers the clicks in a string, in the order they happen.
 */
#include "../Stage/Scene.h"

// A card is a button around other buttons.
class tst_HomeCard : public QObject
{
    Q_OBJECT
private Q_SLOTS:
    void aPressGoesToOneButton()
    {
        Scene scene(R"(import Nomivo.Home
            import Nomivo.Views
            Item {
                id: root
                property string pressed
                HomeCard {
                    objectName: "card"
                    width: 300
                    clickable: true
                    text: "Water"
                    onClicked: root.pressed += "card "
                    HomeCardHeader { objectName: "header"; width: parent.width; title: "Water"; onAddClicked: root.pressed += "add " }
                }
            })");
        auto *card = scene.find(QStringLiteral("card"));
        const auto *header = scene.find(QStringLiteral("header"));
        // The middle of the button is taken as 16 px in from the right and top of the header. It
        // is mapped to the scene because the header doesn't start at the corner of the window.
        const QPoint add = header->mapToScene({header->width() - 16, 16}).toPoint();
        // Press and release are sent apart, so that the scale can be read while the button is
        // held. The card must keep its size under the add button and shrink when pressed itself.
        QTest::mousePress(scene.window(), Qt::LeftButton, {}, add);
        QCOMPARE(card->scale(), 1);
        QTest::mouseRelease(scene.window(), Qt::LeftButton, {}, add);
        QTest::mousePress(scene.window(), Qt::LeftButton, {}, {30, 30});
        QTRY_VERIFY(card->scale() < 0.96);
        QTest::mouseRelease(scene.window(), Qt::LeftButton, {}, {30, 30});
        // The keyboard reaches both.
        card->forceActiveFocus(Qt::TabFocusReason);
        scene.press(Qt::Key_Return);
        scene.press(Qt::Key_Tab);
        scene.press(Qt::Key_Space);
        // The first two words come from the mouse, the others from Return on the card and Space on
        // the button that Tab reached.
        QCOMPARE(scene.root()->property("pressed").toString(), QStringLiteral("add card card add "));
    }

    void cardsOfARowAreEquallyTall()
    {
        Scene scene(R"(import Nomivo.Home
            import Nomivo.Views
            Row {
                id: row
                readonly property real tallest: Math.max(low.implicitHeight, high.implicitHeight)
                HomeCard { id: low; objectName: "low"; width: 100; height: row.tallest; Item { width: 10; height: 20 } }
                HomeCard { id: high; objectName: "high"; width: 100; height: row.tallest; Item { width: 10; height: 90 } }
            })");
        // The taller content is 90 px and a card adds 16 above and below, so both are 122. The
        // implicit height must follow the content and not the height given, or the binding to
        // tallest would go round in a circle.
        QCOMPARE(scene.find(QStringLiteral("high"))->height(), 90 + 2 * 16);
        QCOMPARE(scene.find(QStringLiteral("low"))->height(), 90 + 2 * 16);
    }
};

QTEST_MAIN(tst_HomeCard)
#include "tst_HomeCard.moc"
