/*
 * Builds small QML scenes from source text, changes a property or sends keys, and checks the
 * opacities and positions that follow. Two helpers collect the items named "row", so the state of
 * a stack can be compared as one list. The tests of stacks ask for full movement and wait with the
 * QTRY macros until an animation has got where it should. Each test makes its own scene, so none
 * depends on another.
 */
#include "../Stage/Scene.h"

#include <QSignalSpy>

// The staged stack, the two columns and what keeps the keyboard's focus in view.
class tst_Stacks : public QObject
{
    Q_OBJECT

    static QList<qreal> opacities(const Scene &scene)
    {
        QList<qreal> all;
        for (const QQuickItem *row : rows(scene.root()))
            all.append(row->opacity());
        return all;
    }
    // Goes down the visual tree in the order of childItems() and doesn't look inside a row it has
    // found, so first and last in the list are first and last in the stack.
    static QList<QQuickItem *> rows(const QQuickItem *item)
    {
        QList<QQuickItem *> found;
        for (QQuickItem *child : item->childItems())
            found += child->objectName() == u"row" ? QList{child} : rows(child);
        return found;
    }

private Q_SLOTS:
    void rowsComeOneAfterAnother()
    {
        Scene scene(R"(
            StagedStack {
                appearing: false
                Item { objectName: "row"; width: 100; height: 20 }
                Repeater { model: 2; Item { objectName: "row"; width: 100; height: 20 } }
            })",
                    {393, 600}, Scene::Movement::Full);
        QSignalSpy completed(scene.root(), SIGNAL(completed(bool)));
        QCOMPARE(opacities(scene), QList<qreal>(3, 0));
        QList<qreal> onTheWay;
        const QQuickItem *first = rows(scene.root()).constFirst();
        // Takes one snapshot, at the first change that brings the first row above 0.1; a fixed
        // waiting time would depend on the machine's speed.
        connect(first, &QQuickItem::opacityChanged, this, [&] {
            if (onTheWay.isEmpty() && first->opacity() > 0.1)
                onTheWay = opacities(scene);
        });
        scene.root()->setProperty("appearing", true);
        QTRY_VERIFY(!onTheWay.isEmpty());
        // Rows fading in together would be equal here.
        QVERIFY(onTheWay.last() < onTheWay.first());
        QTRY_COMPARE(opacities(scene), QList<qreal>(3, 1));
        QTRY_COMPARE(completed.count(), 1);
    }

    void quickTogglingEndsVisible()
    {
        Scene scene(R"(
            StagedStack { Repeater { model: 4; Item { objectName: "row"; width: 100; height: 20 } } })",
                    {393, 600}, Scene::Movement::Full);
        QTRY_COMPARE(opacities(scene), QList<qreal>(4, 1));
        QSignalSpy completed(scene.root(), SIGNAL(completed(bool)));
        for (int i = 1; i <= 10; ++i) {
            // Odd rounds hide and even ones show, so the tenth leaves the stack appearing. Events
            // are processed in between, or the changes would collapse into the last one.
            scene.root()->setProperty("appearing", i % 2 == 0);
            QCoreApplication::processEvents();
        }
        QTRY_COMPARE(completed.count(), 1);
        // Compared without waiting: once completed is sent, the rows must be fully visible.
        QCOMPARE(opacities(scene), QList<qreal>(4, 1));
        scene.root()->setProperty("appearing", false);
        QTRY_COMPARE(opacities(scene), QList<qreal>(4, 0));
    }

    void aStackInARowFollowsTheOuterOne()
    {
        Scene scene(R"(
            StagedStack {
                appearing: false
                Item { width: 100; height: 20 }
                StagedStack { objectName: "inner"; Item { objectName: "row"; width: 100; height: 20 } }
            })",
                    {393, 600}, Scene::Movement::Full);
        QCOMPARE(opacities(scene).first(), 0.0);
        // The scene sets no delay: it has to come from the outer stack, where the inner one is the
        // second row.
        QCOMPARE(scene.object<QQuickItem>(QStringLiteral("inner"))->property("delay").toDouble(), 0.1);
        scene.root()->setProperty("appearing", true);
        QTRY_COMPARE(opacities(scene).first(), 1.0);
    }

    void theShorterColumnStaysInView()
    {
        Scene scene(R"(
            AdaptiveColumns {
                primary: Rectangle { objectName: "short"; height: 300 }
                secondary: Rectangle { objectName: "long"; height: 2000 }
            })",
                    {1000, 600});
        const auto *first = scene.find(QStringLiteral("short"));
        const auto *second = scene.find(QStringLiteral("long"));
        const auto scroll = [&scene](qreal y) { scene.root()->setProperty("contentY", y); };
        QTRY_COMPARE(first->width(), 500.0);
        QCOMPARE(second->mapToScene({}).x(), 500.0);
        scroll(700);
        QCOMPARE(first->mapToScene({}).y(), 0.0);
        QCOMPARE(second->mapToScene({}).y(), -700.0);
        // The furthest position: 2000 of content less 600 of window.
        scroll(1400);
        QCOMPARE(first->mapToScene({}).y(), 0.0);
        // Taller than the window, it sticks by its foot.
        scene.root()->findChild<QQuickItem *>(QStringLiteral("short"))->setHeight(900);
        // The window ends at 600, so the top of the column is now at -300.
        QCOMPARE(first->mapToScene({0, 900}).y(), 600.0);

        // Beside limited columns the page still scrolls.
        scene.root()->setProperty("columnsLimit", 800);
        // (1000 - 800) / 2 leaves 100 at each side, and the second column starts 400 further on.
        QCOMPARE(first->mapToScene({}).x(), 100.0);
        QCOMPARE(second->mapToScene({}).x(), 500.0);
        QCOMPARE(scene.root()->width(), 1000.0);

        scene.window()->resize(600, 900);
        scroll(0);
        // In the narrow window the second column comes below the first, which is 900 high since
        // the change above. Its width is 600 less 20 at each side.
        QTRY_COMPARE(second->mapToScene({}).y(), 900.0);
        QCOMPARE(first->width(), 560.0);
        QCOMPARE(first->mapToScene({}).x(), 20.0);
    }

    void theKeyboardPushesThePageUp()
    {
        Scene scene("Item { KeyboardSpace { objectName: 'space'; keyboard: Qt.rect(0, 400, 393, 300) } }");
        // Less than the keyboard's own height of 300: in a window 600 high, only 200 lie below its
        // top at 400.
        QTRY_COMPARE(scene.object<QQuickItem>(QStringLiteral("space"))->implicitHeight(), 200.0);
        scene.object<QQuickItem>(QStringLiteral("space"))->setProperty("keyboard", QRectF());
        QTRY_COMPARE(scene.object<QQuickItem>(QStringLiteral("space"))->implicitHeight(), 0.0);
    }

    void tabScrollsToTheFocus()
    {
        Scene scene(R"(
            AdaptiveColumns {
                primary: Column { Repeater { model: 20; Button { text: index; height: 60 } } }
                secondary: EditableNumberLabel { text: "5" }
            })",
                    {393, 500});
        // The first Tab reaches button 0, so fifteen reach 14. That one spans 840 to 900 in its
        // column, below a window of 500 until the page scrolls.
        for (int i = 0; i < 15; ++i)
            scene.press(Qt::Key_Tab);
        const QQuickItem *focused = scene.window()->activeFocusItem();
        QCOMPARE(focused->property("text").toString(), QStringLiteral("14"));
        QTRY_VERIFY(focused->mapToScene({0, focused->height()}).y() <= 500);
        QVERIFY(focused->mapToScene({}).y() > 0);
    }
};

QTEST_MAIN(tst_Stacks)
#include "tst_Stacks.moc"
