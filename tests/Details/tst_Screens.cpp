/*
 * Drives sheets with keys and mouse: a quantity is typed, an entry saved, a food swiped out of a
 * meal. Each case sets up a HomeStage for the data, then open() wraps a piece of QML in a large
 * sheet and waits until it rests. The outcome is read from the count on the root item, from the
 * phase of the sheet or from the diary. The stage is declared before the scene, so the scene is
 * destroyed first and its views don't outlive the managers.
 */
#include "../Home/HomeStage.h"
#include "../TovuKoviUIKit/Scene.h"

#include "Managers/DraftedFoodManager.h"
#include "TovuKoviUIKit/Sheets/SheetPresenter.h"

#include <QSignalSpy>

// What hands do in the screens around a meal.
class tst_Screens : public QObject
{
    Q_OBJECT
private:
    // A large sheet with this content, once it has come to rest.
    static std::unique_ptr<Scene> open(const QString &content)
    {
        auto scene = std::make_unique<Scene>(
            QStringLiteral(
                "import Nomivo.AddFood\nItem { id: root; property int count: 0; property real quantity: 0\n"
                "Sheet { kind: Sheet.Large; Component.onCompleted: open()\n%1\n} }")
                .arg(content)
                .toUtf8(),
            QSize(393, 852));
        // The cases click at fixed points of the 393 x 852 window, so the sheet must have stopped
        // moving. qFatal ends the run, as QVERIFY can't leave a function that returns a value.
        auto *sheet = scene->find<SheetPresenter>();
        if (!QTest::qWaitFor([sheet] { return sheet->phase() == SheetPresenter::Open; }))
            qFatal("The sheet doesn't open.");
        return scene;
    }
    static bool isOpen(const Scene &scene)
    {
        return scene.find<SheetPresenter>()->phase() == SheetPresenter::Open;
    }
    static int count(const Scene &scene) { return scene.root()->property("count").toInt(); }

private Q_SLOTS:
    void aQuantityIsTypedOnTheKeyboard()
    {
        HomeStage stage;
        const auto scene = open(QStringLiteral(R"(QuantityEditor {
            servings: []; serving: undefined; quantity: 150
            onConfirm: root.count++
        })"));
        scene->type(QStringLiteral("2.5"));
        scene->press(Qt::Key_Backspace);
        scene->type(QStringLiteral("7"));
        const auto *editor = scene->find<SheetPresenter>()->panel();
        const auto texts = editor->findChildren<QQuickItem *>();
        QVERIFY(std::any_of(texts.begin(), texts.end(), [](const QQuickItem *item) {
            return item->property("text").toString() == QStringLiteral("2,7");
        }));
        // Nothing is chosen that it could be a quantity of.
        scene->press(Qt::Key_Return);
        // The handler of onConfirm raises count, so 0 means that Return didn't confirm without a
        // serving.
        QCOMPARE(count(*scene), 0);
    }

    void savingActsOnceAndStaysWhenItFails_data()
    {
        QTest::addColumn<bool>("works");
        QTest::newRow("stored") << true;
        QTest::newRow("refused") << false;
    }
    void savingActsOnceAndStaysWhenItFails()
    {
        QFETCH(bool, works);
        HomeStage stage;
        const qint64 entry = stage.diary.add(stage.food(QStringLiteral("Apple"), 52))->rowId;
        const auto scene = open(QStringLiteral(R"(EditTrackedFoodView {
            trackedFoodId: %1
            addHandler: () => { root.count++; return %2 }
        })")
                                    .arg(entry)
                                    .arg(works ? QStringLiteral("true") : QStringLiteral("false")));
        const QPoint button(200, 810);
        // The double click asks to save twice, and Return once more. When the handler returns
        // true, the first call has to shut out the others and count stays 1. When it returns
        // false, a further try must get through, so count passes 1.
        QTest::mouseDClick(scene->window(), Qt::LeftButton, {}, button);
        scene->press(Qt::Key_Return);
        if (works) {
            QCOMPARE(count(*scene), 1);
            QTRY_VERIFY(!isOpen(*scene));
        } else {
            QVERIFY(count(*scene) > 1);
            // A sheet that had wrongly begun to close would have left the Open phase by then.
            QTest::qWait(600);
            QVERIFY(isOpen(*scene));
        }
    }

    void aRowIsDrawnAway()
    {
        HomeStage stage;
        for (const char *name : {"Apple", "Bread", "Cheese"})
            QVERIFY(stage.diary.add(stage.food(QString::fromLatin1(name), 52)));
        // Months count from 0 in a JavaScript Date, so 5 is June and the day is HomeStage::today.
        // Meal 1 is lunch, where food() puts an entry by default.
        const auto scene = open(QStringLiteral("MealRecapView { meal: 1; day: new Date(2026, 5, 17) }"));
        const auto foods = [&stage] { return stage.diary.foods(HomeStage::today)->size(); };
        const QPoint row(250, 290);
        scene->drag(row, {-25, 0}); // not far enough to mean it
        scene->drag(row, {-120, 0});
        QTest::qWait(400);
        QCOMPARE(foods(), 3U);
        scene->click({340, 290}); // "Delete"
        QTRY_COMPARE(foods(), 2U);
        QTest::qWait(600);
        // From x 345 to 25 the row crosses nearly the whole window, which removes it without a
        // click on the button. The pause before lets the next row take the place at y 290.
        scene->drag({345, 290}, {-320, 0});
        QTRY_COMPARE(foods(), 1U);
    }
};

QTEST_MAIN(tst_Screens)
#include "tst_Screens.moc"
