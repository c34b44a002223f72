#include "../Stage/Scene.h"

// Rows of cards that run to the edges of their page.
class tst_Carousel : public QObject
{
    Q_OBJECT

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
        QMetaObject::invokeMethod(scene.root(), "show", Q_ARG(QVariant, card));
        const QString name = QStringLiteral("card%1").arg(card);
        const auto place = [&] { return scene.find(name)->mapToScene({}).x(); };
        QTRY_COMPARE(place(), 60.0);
        scene.window()->resize(1200, 300);
        QTRY_COMPARE(scene.root()->width(), 1200.0);
        QTRY_COMPARE(place(), 120.0);
        scene.window()->resize(400, 300);
        QTRY_COMPARE(place(), 40.0);
    }
};

QTEST_MAIN(tst_Carousel)
#include "tst_Carousel.moc"
