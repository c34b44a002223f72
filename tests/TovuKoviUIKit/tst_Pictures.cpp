#include "Scene.h"

class tst_Pictures : public QObject
{
    Q_OBJECT
private Q_SLOTS:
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
            return picture.pixelColor(x * picture.width() / 200, y * picture.height() / 100);
        };
        QCOMPARE(at(3, 50), QColor(Qt::white));
        QVERIFY(at(60, 60).blue() > at(60, 60).red());
        QCOMPARE(at(103, 50).red(), 255);
        QVERIFY(at(160, 60).blue() < 150);
    }
};

QTEST_MAIN(tst_Pictures)
#include "tst_Pictures.moc"
