/*
 * Drives a NavStack from two sides: C++ code appends to and removes from its NavigationPath, and
 * back gestures on screen shorten that same path. The QML in the screens constant chooses a page
 * by the type of the value, and the tests read back the current title, the stack's depth and the
 * path's count. Titles are compared right after a change, while the transition may still run, so
 * simulated input first waits until the stack is no longer busy.
 */
#include "../Stage/Scene.h"

#include "TovuKoviUIKit/Navigation/NavigationPath.h"

#include <QSignalSpy>

struct Recipe
{
    // The gadget's property is what lets the QML page read value.name from a plain C++ struct.
    Q_GADGET
    Q_PROPERTY(QString name MEMBER name)
public:
    QString name;
};

// Screens follow the values of a path, and "back" on screen changes the path.
class tst_Navigation : public QObject
{
    Q_OBJECT

    static constexpr const char *screens = R"(
        NavStack {
            id: stack
            property alias values: stack.path
            path: NavigationPath { objectName: "path" }
            initialItem: NavPage { title: "Recipes" }
            destinations: [
                NavDestination {
                    type: "Recipe"
                    NavPage { required property var value; title: value.name }
                },
                NavDestination {
                    type: "int"
                    NavPage { required property int value; title: value + " portions"; KeyboardHints.canGoBack: false }
                }
            ]
            Component { id: plain; NavPage { title: "Plain" } }
            function pushPlain() { push(plain) }
        })";

    static QString title(const Scene &scene)
    {
        // The root is the NavStack itself, so the title comes from its current page and not from
        // the path.
        return scene.root()->property("currentItem").value<QQuickItem *>()->property("title").toString();
    }
    static bool settled(const Scene &scene)
    {
        return QTest::qWaitFor([&scene] { return !scene.root()->property("busy").toBool(); });
    }

private Q_SLOTS:
    void screensFollowThePath()
    {
        Scene scene(screens);
        auto *path = scene.root()->property("values").value<NavigationPath *>();
        path->append(Recipe{QStringLiteral("Soup")});
        QCOMPARE(title(scene), QStringLiteral("Soup"));
        // An equal value is a new screen.
        path->append(Recipe{QStringLiteral("Soup")});
        // The depth counts the initial page too: Recipes and two soups make 3, though the path
        // holds two values.
        QCOMPARE(scene.root()->property("depth").toInt(), 3);
        path->append(4);
        QCOMPARE(title(scene), QStringLiteral("4 portions"));
        QVERIFY(settled(scene));
        // This drops 4 and the second Soup, so the first Soup is the one left on top.
        path->removeLast(2);
        QCOMPARE(title(scene), QStringLiteral("Soup"));
        path->clear();
        QCOMPARE(title(scene), QStringLiteral("Recipes"));
        QVERIFY(settled(scene));
        QCOMPARE(scene.root()->property("depth").toInt(), 1);
    }

    void backChangesThePath_data()
    {
        QTest::addColumn<QString>("way");
        QTest::newRow("button in the bar") << "button";
        QTest::newRow("Alt+Left") << "keys";
        QTest::newRow("mouse") << "mouse";
    }
    void backChangesThePath()
    {
        QFETCH(QString, way);
        Scene scene(screens);
        auto *path = scene.root()->property("values").value<NavigationPath *>();
        const auto back = [&] {
            // A way back is tried only once the previous transition has ended.
            QVERIFY(settled(scene));
            if (way == QLatin1String("button"))
                scene.click(QPoint(30, 26));
            else if (way == QLatin1String("keys"))
                scene.press(Qt::Key_Left, 1, Qt::AltModifier);
            else
                QTest::mouseClick(scene.window(), Qt::BackButton, {}, {200, 300});
        };
        path->append(Recipe{QStringLiteral("Soup")});
        // A screen without a value above it goes alone.
        QMetaObject::invokeMethod(scene.root(), "pushPlain");
        back();
        QCOMPARE(title(scene), QStringLiteral("Soup"));
        QCOMPARE(path->count(), 1);
        back();
        QCOMPARE(title(scene), QStringLiteral("Recipes"));
        QCOMPARE(path->count(), 0);
        // The path is already empty here, and the initial page has to stay.
        back();
        QCOMPARE(title(scene), QStringLiteral("Recipes"));

        // Int pages set canGoBack to false, so none of the three ways may leave "2 portions".
        path->append(2);
        back();
        QCOMPARE(title(scene), QStringLiteral("2 portions"));
    }
};

QTEST_MAIN(tst_Navigation)
#include "tst_Navigation.moc"
