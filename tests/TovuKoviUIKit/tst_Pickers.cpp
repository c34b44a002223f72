/*
 * Exercises the ruler and strip pickers through a real scene, with wheel, keys, drags, clicks,
 * typing and pasting. A SelectorConfig gives a RulerScroller its range, unit and starting value;
 * input then changes value() at once, while position(), counted in steps from the start of the
 * range, glides after it. Tests therefore compare values directly but wait for positions. Typed
 * text has a state of its own: isReady() is false while it is unfinished or refused, and the
 * limits appear only after a refusal.
 */
#include "../Stage/Scene.h"

#include "TovuKoviUIKit/Pickers/RulerScroller.h"
#include "TovuKoviUIKit/Pickers/Selectors.h"

#include <QClipboard>
#include <QSignalSpy>
#include <functional>

namespace {

using Hand = std::function<void(Scene &, RulerScroller *)>;

// Offsets count from the middle of the ruler, where the indicator is: positive x lies to the right
// and positive y below.
QPoint beside(const RulerScroller *ruler, QPoint offset)
{
    return Scene::middle(ruler) + offset;
}

} // namespace
// Makes the function type usable as a test data column. The macro has to stand at global scope,
// outside the namespace.
Q_DECLARE_METATYPE(Hand)

class tst_Pickers : public QObject
{
    Q_OBJECT

    static Scene *ruler(const SelectorConfig &config)
    {
        // The caller owns the scene, and the tests put it into a unique_ptr. The config is set
        // only after the QML has loaded.
        auto *scene = new Scene("Item { RulerPicker { width: parent.width; height: 300 } }", {393, 600},
                                Scene::Movement::Full);
        scene->object<RulerScroller>()->setConfig(config);
        return scene;
    }

private Q_SLOTS:
    // Each row is another way to the same 70.4, so setsAWeight needs just one set of checks. The
    // starting values differ so that the way itself has to do the work.
    void setsAWeight_data()
    {
        QTest::addColumn<Hand>("hand");
        QTest::addColumn<double>("from");
        // Four turns of one step each: 70.0 + 4 × 0.1.
        QTest::newRow("wheel") << Hand([](Scene &scene, RulerScroller *ruler) {
            QTest::mouseMove(ruler->window(), beside(ruler, {20, 0})); // the wheel counts once it has moved
            scene.turnWheel(Scene::middle(ruler), 4);
        }) << 70.0;
        // Five steps up to 70.5 and one down again. On this horizontal ruler Down means less.
        QTest::newRow("arrows") << Hand([](Scene &scene, RulerScroller *ruler) {
            ruler->forceActiveFocus();
            scene.press(Qt::Key_Right, 5);
            scene.press(Qt::Key_Down);
        }) << 70.0;
        // Page keys move by whole units and keep the fraction: 68.4 + 3 - 1 = 70.4.
        QTest::newRow("whole units") << Hand([](Scene &scene, RulerScroller *ruler) {
            ruler->forceActiveFocus();
            scene.press(Qt::Key_PageUp, 3);
            scene.press(Qt::Key_PageDown);
        }) << 68.4;
        // Dragging to the left brings greater values under the indicator. Here 30 pixels make four
        // steps.
        QTest::newRow("drag") << Hand([](Scene &scene, RulerScroller *ruler) {
            scene.drag(beside(ruler, {60, 0}), {-30, 0});
        }) << 70.0;
        QTest::newRow("typed, with a stray letter") << Hand([](Scene &scene, RulerScroller *ruler) {
            ruler->forceActiveFocus();
            scene.type(QStringLiteral("7a0.4"));
            scene.press(Qt::Key_Return);
        }) << 82.3;
        // Ctrl+1 must not count as a typed 1, or the entry would become 170.4, which is also
        // within the range.
        QTest::newRow("after a shortcut") << Hand([](Scene &scene, RulerScroller *ruler) {
            ruler->forceActiveFocus();
            scene.press(Qt::Key_1, 1, Qt::ControlModifier);
            scene.type(QStringLiteral("70.4"));
            scene.press(Qt::Key_Return);
        }) << 82.3;
        QTest::newRow("pasted") << Hand([](Scene &scene, RulerScroller *ruler) {
            ruler->forceActiveFocus();
            QGuiApplication::clipboard()->setText(QStringLiteral("70.4 kg"));
            scene.press(Qt::Key_V, 1, Qt::ControlModifier);
            scene.press(Qt::Key_Return);
        }) << 82.3;
        // The number stands 70 pixels above the middle. A click on it starts typing, and the click
        // in the corner takes the place of Return.
        QTest::newRow("click on the value, comma") << Hand([](Scene &scene, RulerScroller *ruler) {
            scene.click(beside(ruler, {0, -70}));
            scene.type(QStringLiteral("70,4"));
            scene.click(QPoint(5, 590));
        }) << 150.0;
    }
    void setsAWeight()
    {
        QFETCH(Hand, hand);
        QFETCH(double, from);
        const std::unique_ptr<Scene> scene(ruler(Selectors::weight(true, from)));
        auto *ruler = scene->object<RulerScroller>();
        QSignalSpy selected(ruler, &RulerScroller::valueSelected);
        hand(*scene, ruler);
        QCOMPARE(ruler->value(), 70.4);
        // Input may report values on its way, so only the last one has to be 70.4. At least one
        // signal must have come, as last() needs a non-empty list.
        QCOMPARE(selected.last().first().toDouble(), 70.4);
        // The range starts at 30 kg in steps of 0.1, so 70.4 lies (70.4 - 30) / 0.1 = 404 steps
        // in.
        QTRY_COMPARE(ruler->position(), 404.0);
        QCOMPARE(ruler->valueText(), QStringLiteral("70.4"));
    }

    // 72.35 lies between two ticks. Neither a click near the indicator nor a resize may round it
    // or report a selection.
    void openingEditsNothing()
    {
        const std::unique_ptr<Scene> scene(ruler(Selectors::weight(true, 72.35)));
        auto *ruler = scene->object<RulerScroller>();
        QSignalSpy selected(ruler, &RulerScroller::valueSelected);
        scene->click(beside(ruler, {3, 0}));
        scene->window()->resize(800, 500);
        QTRY_COMPARE(scene->root()->width(), 800);
        QCOMPARE(selected.count(), 0);
        QCOMPARE(ruler->value(), 72.35);
        // From between two ticks the next one comes first.
        scene->press(Qt::Key_Right);
        // The next tick is 72.4; adding a whole step would have given 72.45.
        QCOMPARE(ruler->value(), 72.4);
    }

    // The ruler starts below the visible part and moves under a resting pointer as the page
    // scrolls. It may take the wheel only after the pointer itself has moved.
    void aPageThatScrollsKeepsTheWheel()
    {
        Scene scene(R"(
Flickable {
    contentHeight: 2000
    RulerPicker { y: 400; width: parent.width; height: 300 }
})",
                    {393, 400});
        auto *ruler = scene.object<RulerScroller>();
        ruler->setConfig(Selectors::weight(true, 70));
        const auto scrolled = [&] { return scene.root()->property("contentY").toReal(); };
        const QPoint place(200, 200);
        const auto turn = [&] {
            const qreal before = scrolled();
            scene.turnWheel(place, -1);
            // Waits until the page has moved and come to rest, so that the next turn starts from a
            // settled contentY.
            return QTest::qWaitFor(
                [&] { return scrolled() > before && !scene.root()->property("moving").toBool(); });
        };
        // The ruler begins at 400 and the pointer is at 200, so the page has to scroll about 200
        // pixels. A turn that scrolls nothing fails the test and so ends the loop.
        while (!ruler->contains(ruler->mapFromScene(place)))
            QVERIFY(turn());
        QVERIFY(turn());
        QCOMPARE(ruler->value(), 70.0);
        // Ten pixels of movement are enough to hand the wheel to the ruler, which goes up one
        // step.
        scene.turnWheel(place + QPoint(10, 0), 1);
        QCOMPARE(ruler->value(), 70.1);
    }

    // A click picks the next whole number on its side and doesn't round to the nearest: from 70.4
    // the right leads to 71 and the left to 70. Nine pixels from the middle still count as the
    // indicator, and 300 is the end of the range.
    void clicksGoToWholeValues_data()
    {
        QTest::addColumn<double>("from");
        QTest::addColumn<QPoint>("click");
        QTest::addColumn<double>("to");
        QTest::newRow("right of 70") << 70.0 << QPoint(40, 0) << 71.0;
        QTest::newRow("left of 70") << 70.0 << QPoint(-40, 0) << 69.0;
        QTest::newRow("right of 70.4") << 70.4 << QPoint(40, 0) << 71.0;
        QTest::newRow("left of 70.4") << 70.4 << QPoint(-40, 0) << 70.0;
        QTest::newRow("on the indicator") << 70.4 << QPoint(9, 0) << 70.4;
        QTest::newRow("at the end") << 300.0 << QPoint(40, 0) << 300.0;
    }
    void clicksGoToWholeValues()
    {
        QFETCH(double, from);
        QFETCH(QPoint, click);
        QFETCH(double, to);
        const std::unique_ptr<Scene> scene(ruler(Selectors::weight(true, from)));
        auto *ruler = scene->object<RulerScroller>();
        scene->click(beside(ruler, click));
        QCOMPARE(ruler->value(), to);
    }

    void aFlingRunsOnAndEndsOnAStep()
    {
        const std::unique_ptr<Scene> scene(ruler(Selectors::weight(true, 70)));
        auto *ruler = scene->object<RulerScroller>();
        scene->drag(beside(ruler, {100, 0}), {-160, 0}, false);
        const double released = ruler->value();
        // More than a whole kilogram has to follow after the release, which the drag alone can't
        // explain.
        QTRY_VERIFY(ruler->value() > released + 1);
        QTRY_COMPARE_WITH_TIMEOUT(ruler->position(), std::round(ruler->position()), 3000);
        // Once at rest, the value has to be the one that belongs to the step under the indicator.
        QTRY_COMPARE(ruler->value(), ruler->config().valueAt(int(ruler->position())));
    }

    // 226 kg are about 498.2 lb, less than 2 lb from the end, so this fling would run past it. It
    // has to stop at the last step, 500 lb.
    void staysInsideItsRange()
    {
        const std::unique_ptr<Scene> scene(ruler(Selectors::weight(false, 226)));
        auto *ruler = scene->object<RulerScroller>();
        scene->drag(beside(ruler, {150, 0}), {-300, 0}, false);
        QTRY_COMPARE_WITH_TIMEOUT(ruler->position(), 4500.0, 3000);
        QCOMPARE(ruler->value(), 500.0);
    }

    // What somebody types is this number or none: the one from before comes back.
    void neverTakesANumberAsAnotherOne_data()
    {
        QTest::addColumn<SelectorConfig>("config");
        QTest::addColumn<QString>("typed");
        QTest::addColumn<QString>("shown");
        QTest::addColumn<QString>("limits");
        const auto row = [](const SelectorConfig &config, const char *typed, const char *shown,
                            const char *limits = "") {
            QTest::newRow(typed) << config << typed << QString::fromUtf8(shown) << QString::fromUtf8(limits);
        };
        const SelectorConfig weight = Selectors::weight(true, 80.3);
        // 725 is above 300 and 7,25 is below 30. Neither may be bent into 72.5.
        row(weight, "725", "80.3", "30 – 300 kg");
        row(weight, "7,25", "80.3", "30 – 300 kg");
        row(weight, "72.54", "72.5");
        row(weight, "72 kg", "72");
        // 160 lb × 0.4536 is 72.57 kg, shown as 72.6. A typed unit is converted to the one the
        // ruler uses.
        row(weight, "160 lb", "72.6");
        row(weight, "160,5livres", "72.8");
        row(weight, "12 st 4", "78");
        row(weight, "12 stone 4 pounds", "78");
        // A stone has 14 pounds, so 13 is the most that can follow it. The same row with 4 gives
        // 172 lb, or 78 kg.
        row(weight, "12 st 14", "80.3", "30 – 300 kg");
        row(weight, "900 lbs", "80.3", "30 – 300 kg");
        const SelectorConfig pounds = Selectors::weight(false, 80.3);
        row(pounds, "100 kg", "220.5");
        row(pounds, "500lbs", "500");
        row(pounds, "12st4", "172");
        const SelectorConfig height = Selectors::height(true, 178);
        row(height, "1680", "178", "100 – 250 cm");
        // A small number with a decimal separator is read as metres: 1,65 gives 165 cm. In the
        // same way 1m6 is 1.6 m and not 1.06 m.
        row(height, "1,65", "165");
        row(height, "1m6", "160");
        row(height, "172cm", "172");
        row(height, "2 m", "200");
        row(height, "168.4", "168");
        // A foot has 12 inches, so 13 is refused and not carried over to 6'1.
        row(height, "5'13", "178", "100 – 250 cm");
        // Even a ruler in feet takes 1.65 as metres: 165 / 2.54 is about 65 inches, or 5'5".
        row(Selectors::height(false, 178), "1.65", "5'5\"");
        row(Selectors::height(false, 178), "165 cm", "5'5\"");
        row(Selectors::wholeNumbers(QStringLiteral("years old"), 42, 10, 99), "421", "42", "10 – 99");
    }
    void neverTakesANumberAsAnotherOne()
    {
        QFETCH(SelectorConfig, config);
        QFETCH(QString, typed);
        const std::unique_ptr<Scene> scene(ruler(config));
        auto *ruler = scene->object<RulerScroller>();
        ruler->forceActiveFocus();
        // The first character goes in alone because a 7 on its way to 72 is still below the least
        // weight, and the limits must not appear yet.
        scene->type(typed.left(1));
        QVERIFY(!ruler->isReady());
        QVERIFY(!scene->sees("limits")); // it will grow
        scene->type(typed.mid(1));
        scene->press(Qt::Key_Return);
        QTEST(ruler->valueText(), "shown");
        QTEST(scene->sees("limits") ? scene->text("limits").trimmed() : QString(), "limits");
        // What was refused stands there until the value from before is there again.
        const bool isRefused = scene->sees("limits");
        // More Returns don't turn a refused entry into an accepted one. It stays visible in place
        // of valueText().
        scene->press(Qt::Key_Return, 2);
        QCOMPARE(ruler->isReady(), !isRefused);
        QCOMPARE(scene->reads(ruler->valueText()), !isRefused);
        // A new digit starts a new entry, and deleting it leaves none, so the value from before
        // shows again without its limits.
        scene->type(QStringLiteral("9"));
        scene->press(Qt::Key_Backspace);
        QVERIFY(ruler->isReady());
        QVERIFY(scene->reads(ruler->valueText()));
        QVERIFY(!scene->sees("limits"));
        // The shown text has to be valid input itself, including forms such as 5'5".
        scene->type(ruler->valueText());
        scene->press(Qt::Key_Return);
        QTEST(ruler->valueText(), "shown");
        QVERIFY(ruler->isReady());
    }

    // After 803 has been refused, each of these actions starts from 80.3, the last accepted value:
    // an arrow gives 80.4 and a click on the right 81.
    void aRefusalEndsWithAChoice_data()
    {
        QTest::addColumn<Hand>("hand");
        QTest::addColumn<double>("value");
        QTest::newRow("an arrow") << Hand([](Scene &scene, RulerScroller *) { scene.press(Qt::Key_Right); })
                                  << 80.4;
        QTest::newRow("Escape") << Hand([](Scene &scene, RulerScroller *) { scene.press(Qt::Key_Escape); })
                                << 80.3;
        QTest::newRow("a click beside")
            << Hand([](Scene &scene, RulerScroller *ruler) { scene.click(beside(ruler, {40, 0})); }) << 81.0;
        QTest::newRow("a click on the indicator")
            << Hand([](Scene &scene, RulerScroller *ruler) { scene.click(beside(ruler, {0, 0})); }) << 80.3;
    }
    void aRefusalEndsWithAChoice()
    {
        QFETCH(Hand, hand);
        const std::unique_ptr<Scene> scene(ruler(Selectors::weight(true, 80.3)));
        auto *ruler = scene->object<RulerScroller>();
        ruler->forceActiveFocus();
        scene->type(QStringLiteral("803"));
        scene->press(Qt::Key_Return);
        QVERIFY(!ruler->isReady());
        hand(*scene, ruler);
        QVERIFY(ruler->isReady());
        QVERIFY(scene->reads(ruler->valueText()));
        QVERIFY(!scene->sees("limits"));
        QTEST(ruler->value(), "value");
    }

    void allIsReplaced()
    {
        const std::unique_ptr<Scene> scene(ruler(Selectors::weight(true, 80.3)));
        auto *ruler = scene->object<RulerScroller>();
        ruler->forceActiveFocus();
        scene->type(QStringLiteral("172"));
        scene->press(Qt::Key_A, 1, Qt::ControlModifier);
        scene->type(QStringLiteral("71"));
        // The typed number already counts here, before Return.
        QCOMPARE(ruler->valueText(), QStringLiteral("71"));
        // 160 lb, shown as 72.6 kg, don't become 160 kg.
        scene->press(Qt::Key_A, 1, Qt::ControlModifier);
        scene->type(QStringLiteral("160 lb"));
        // 160 kg would be within the range, so what is left of the entry must not be taken for it.
        // The starting value returns.
        scene->press(Qt::Key_Backspace);
        QCOMPARE(ruler->valueText(), QStringLiteral("80.3"));
    }

    void anotherUnitStartsAgainAndTheSameOneKeepsTheSelection()
    {
        const std::unique_ptr<Scene> scene(ruler(Selectors::weight(true, 80)));
        auto *ruler = scene->object<RulerScroller>();
        ruler->stepBy(3);
        // The new config says 80 again, but with the unit unchanged the 80.3 already chosen stays.
        // The third argument sets the current weight: (75 - 30) / 0.1 = step 450.
        ruler->setConfig(Selectors::weight(true, 80, 75));
        QCOMPARE(ruler->value(), 80.3);
        QCOMPARE(ruler->currentStep(), 450.0);
        ruler->setConfig(Selectors::weight(false, 80));
        // A change of unit drops the choice: 80 kg are 176.4 lb, whereas 80.3 kg would be about
        // 177.
        QCOMPARE(ruler->valueText(), QStringLiteral("176.4"));
    }

    void heightsStandUpright()
    {
        // 175.26 cm are exactly 69 inches, or 5'9".
        const std::unique_ptr<Scene> scene(ruler(Selectors::height(false, 175.26)));
        auto *ruler = scene->object<RulerScroller>();
        QCOMPARE(ruler->valueText(), QStringLiteral("5'9\""));
        // On the upright ruler greater heights are above, and a click goes to the next whole foot.
        scene->click(beside(ruler, {-180, -40}));
        QCOMPARE(ruler->valueText(), QStringLiteral("6'0\""));
        // Pulling the ruler up by 20 pixels brings lower heights to the indicator, here two inches
        // fewer.
        scene->drag(beside(ruler, {-180, 0}), {0, -20});
        QCOMPARE(ruler->valueText(), QStringLiteral("5'10\""));
        using Height = std::pair<const char *, const char *>;
        for (const auto &[typed, shown] :
             {Height("5.11", "5'11\""), Height("5'9", "5'9\""), Height("5'10\"", "5'10\""),
              Height("6 2", "6'2\""), Height("5ft8", "5'8\""), Height("5 ft 7 in", "5'7\""),
              Height("5 foot 8", "5'8\"")}) {
            scene->type(QString::fromLatin1(typed));
            scene->press(Qt::Key_Return);
            QCOMPARE(ruler->valueText(), QString::fromLatin1(shown));
        }

        ruler->setConfig(Selectors::height(true, 175));
        scene->type(QStringLiteral("182"));
        // value() counts metric heights in tens of centimetres, while the text shows centimetres:
        // 18.2 and 182.
        QCOMPARE(ruler->value(), 18.2);
        QCOMPARE(ruler->valueText(), QStringLiteral("182"));
        scene->press(Qt::Key_Return);
        scene->type(QStringLiteral("5'9"));
        QCOMPARE(ruler->valueText(), QStringLiteral("175"));
    }

    void sharesItsPlaceWithAPageThatScrolls()
    {
        Scene scene(R"(
            Flickable {
                contentHeight: 2000
                RulerPicker { width: parent.width; height: 400 }
            })");
        auto *ruler = scene.object<RulerScroller>();
        const auto scrolled = [&scene] { return scene.root()->property("contentY").toReal(); };
        ruler->setConfig(Selectors::weight(true, 70));
        // The main direction of a drag decides who gets it. Mostly vertical on a horizontal ruler,
        // it scrolls the page and leaves the weight alone.
        scene.drag(beside(ruler, {60, 0}), {4, -80});
        QCOMPARE(ruler->value(), 70.0);
        QVERIFY(scrolled() > 20);
        scene.root()->setProperty("contentY", 0);
        scene.drag(beside(ruler, {60, 0}), {-40, 6});
        QCOMPARE(ruler->value(), 70.5);
        ruler->setConfig(Selectors::height(true, 170));
        // The height ruler is upright, so now the vertical drag belongs to it: 48 pixels add 4 cm,
        // and the page stays where it is.
        scene.drag(beside(ruler, {-150, 0}), {2, 48});
        QCOMPARE(ruler->value(), 17.4);
        QCOMPARE(scrolled(), 0.0);
    }

    // The value equals the lower limit here, so the strip has to show its very first number.
    void aStripBeginsWithItsLeastNumber()
    {
        const Scene scene(
            "StripPicker { Component.onCompleted: config = Selectors.wholeNumbers('weeks', 2, 2, 52) }");
        QVERIFY(scene.reads("2"));
    }

    void aNumberOfTheStripIsClicked()
    {
        Scene scene("Item { StripPicker { width: parent.width; config: Selectors.wholeNumbers('years old', "
                    "34, 10, 99) } }");
        auto *strip = scene.object<RulerScroller>();
        // The numbers are 75 pixels apart, so 150 to the right is two further: 34 becomes 36.
        scene.click(beside(strip, {150, 0}));
        QCOMPARE(strip->value(), 36.0);
        // Positions count from the least number: 36 - 10 = 26. The strip has to arrive before the
        // drag starts from there.
        QTRY_COMPARE(strip->position(), 26.0);
        scene.drag(beside(strip, {0, 0}), {75, 0});
        QCOMPARE(strip->value(), 35.0);
        // On whole numbers a page is ten: 35 becomes 45.
        scene.press(Qt::Key_PageUp);
        QCOMPARE(strip->value(), 45.0);
        scene.type(QStringLiteral("52"));
        QCOMPARE(strip->value(), 52.0);
    }
};

QTEST_MAIN(tst_Pickers)
#include "tst_Pickers.moc"
