#include "../TovuKoviUIKit/Scene.h"
#include "Kitchen.h"

// Favourite meals: naming one, and finding it again.
class tst_FavoriteMeals : public QObject
{
    Q_OBJECT

private Q_SLOTS:
    void aNameOrNothing_data()
    {
        QTest::addColumn<QString>("typed");
        QTest::addColumn<int>("last");
        QTest::addColumn<QString>("heard");
        QTest::newRow("confirmed") << "  Sunday brunch " << int(Qt::Key_Return) << "confirmed Sunday brunch";
        QTest::newRow("the name it came with") << QString() << int(Qt::Key_Return) << "confirmed Lunch";
        QTest::newRow("closed") << "Brunch" << 0 << "cancelled";
        QTest::newRow("only spaces") << "   " << int(Qt::Key_Return) << QString();
    }
    void aNameOrNothing()
    {
        QFETCH(QString, typed);
        QFETCH(int, last);
        Kitchen kitchen;
        Scene scene(R"(import Nomivo
            Item {
                property string heard
                AddFavoriteMealView {
                    objectName: "sheet"
                    initialName: "Lunch"
                    onConfirmed: name => parent.heard += "confirmed " + name
                    onCancelled: parent.heard += "cancelled"
                }
            })");
        auto *sheet = scene.find<QObject>(QStringLiteral("sheet"));
        // Each time it opens, it asks anew.
        for (int time = 0; time < 2; ++time) {
            scene.root()->setProperty("heard", QString());
            QVERIFY(QMetaObject::invokeMethod(sheet, "open"));
            QTRY_COMPARE(sheet->property("phase").toInt(), 2);
            scene.type(typed);
            scene.press(Qt::Key_Escape);
            if (last != 0) {
                scene.press(Qt::Key(last), 2);
            } else {
                scene.click(Scene::middle(shown(scene.window(), QStringLiteral("Close"))));
            }
            QFETCH(QString, heard);
            if (heard.isEmpty()) {
                QTest::qWait(300);
                QVERIFY(shown(scene.window(), QStringLiteral("New favorite meal")));
                return;
            }
            QTRY_COMPARE(sheet->property("phase").toInt(), 0);
            QTEST(scene.root()->property("heard").toString(), "heard");
        }
    }
};

QTEST_MAIN(tst_FavoriteMeals)
#include "tst_FavoriteMeals.moc"
