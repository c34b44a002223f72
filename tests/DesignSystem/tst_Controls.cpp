/*
 * Loads small pieces of QML into a real window, drives them with simulated mouse and key events,
 * and reads properties and signal counts back. A test hands its scene to show(), which needs the
 * view that init() has made, and then works on the item it gets back. That item belongs to the
 * view, so it and the children found in it are good only until cleanup() drops the view. The
 * haptics player and the settings are reached through static functions and do not go away with the
 * view.
 */
#include "DesignSystem/Colors/ColorTable.h"
#include "system/Device/Haptics.h"
#include "system/Storage/Settings.h"

#include <QQmlComponent>
#include <QQmlContext>
#include <QQmlEngine>
#include <QQmlProperty>
#include <QQuickItem>
#include <QQuickView>
#include <QSignalSpy>
#include <QTest>
#include <cmath>

// Buttons and switches under mouse and keys.
class tst_Controls : public QObject
{
    Q_OBJECT
private Q_SLOTS:
    // Qt Test calls init() before and cleanup() after each test function, so no window, engine or
    // item passes from one test to the next.
    void init();
    void cleanup() { m_view.reset(); }

    void buttonAnswersMouseAndKeys();
    void buttonInsideAButtonKeepsItsPress();
    void ownerKeepsTheState();
    void segmentsFollowArrows();
    void rollingNumberKeepsItsPlaces();
    void noWordStandsAloneOnTheLastLine();
    void skeletonReachesWhatComesLater();
    void coloursFollowTheSettings();

private:
    QQuickItem *show(const QByteArray &qml);
    // Scene coordinates equal window coordinates here, which is what QTest's mouse functions take.
    // An item 80 by 40 placed at 10, 10 gives 50, 30.
    QPoint middle(const QQuickItem *item) const
    {
        return item->mapToScene({item->width() / 2, item->height() / 2}).toPoint();
    }

    std::unique_ptr<QQuickView> m_view;
};

void tst_Controls::init()
{
    // A new view brings a new engine that knows nothing of earlier import paths, so the path is
    // added each time.
    m_view = std::make_unique<QQuickView>();
    m_view->engine()->addImportPath(QStringLiteral("qrc:/qt/qml"));
}

QQuickItem *tst_Controls::show(const QByteArray &qml)
{
    QQmlComponent component(m_view->engine());
    component.setData("import QtQuick\nimport DesignSystem\n" + qml, QUrl());
    auto *item = qobject_cast<QQuickItem *>(component.create());
    // QVERIFY returns without a value and does not fit a function that returns a pointer, so a
    // scene that cannot be made ends the whole run with the QML error.
    if (!item)
        qFatal("%s", qUtf8Printable(component.errorString()));
    // The component is gone when this function returns, but the item lives on because the view
    // takes it over.
    m_view->setContent(QUrl(), nullptr, item);
    m_view->resize(400, 400);
    m_view->show();
    m_view->requestActivate();
    // Keys go to the item with active focus, and Qt Quick needs an active window for that. Without
    // this wait the key tests would depend on timing.
    if (!QTest::qWaitForWindowActive(m_view.get()))
        qFatal("The window does not become active.");
    return item;
}

void tst_Controls::buttonAnswersMouseAndKeys()
{
    int taps = 0;
    Haptics::setPlayer([&taps](Haptics::Feedback) { ++taps; });
    QQuickItem *button = show("AppButton { width: 200; text: \"Log\" }");
    QSignalSpy clicks(button, SIGNAL(clicked()));

    QTest::mouseClick(m_view.get(), Qt::LeftButton, {}, middle(button));
    QCOMPARE(clicks.size(), 1);
    QCOMPARE(taps, 1);
    button->forceActiveFocus(Qt::TabFocusReason);
    QTest::keyClick(m_view.get(), Qt::Key_Space);
    QTest::keyClick(m_view.get(), Qt::Key_Return);
    QTest::keyClick(m_view.get(), Qt::Key_Enter);
    // One click by mouse and one for each of the three keys make four.
    QCOMPARE(clicks.size(), 4);

    taps = 0;
    // A disabled button must neither click nor tap, so the clicks stay at 4 and the taps, just set
    // back, at 0.
    button->setEnabled(false);
    QTest::mouseClick(m_view.get(), Qt::LeftButton, {}, middle(button));
    QCOMPARE(clicks.size(), 4);
    QCOMPARE(taps, 0);
    // The player writes to the local taps by reference, so it is replaced before that variable
    // goes out of scope.
    Haptics::setPlayer({});
}

void tst_Controls::buttonInsideAButtonKeepsItsPress()
{
    QQuickItem *card = show("PressScale { Rectangle { width: 200; height: 100\n"
                            "IconButton { objectName: \"add\"; symbol: \"plus\" } } }");
    auto *add = card->findChild<QQuickItem *>(QStringLiteral("add"));
    QSignalSpy cardClicks(card, SIGNAL(clicked()));
    QSignalSpy addClicks(add, SIGNAL(clicked()));
    QTest::mousePress(m_view.get(), Qt::LeftButton, {}, middle(add));
    // Looked at while the mouse is still held, because after the release a card that had wrongly
    // been pressed would be up again.
    QVERIFY(!card->property("down").toBool());
    QTest::mouseRelease(m_view.get(), Qt::LeftButton, {}, middle(add));
    QCOMPARE(addClicks.size(), 1);
    QCOMPARE(cardClicks.size(), 0);
    // This point lies in the 200 by 100 rectangle but away from the icon button, and shows that
    // the card itself still answers.
    QTest::mouseClick(m_view.get(), Qt::LeftButton, {}, {150, 80});
    QCOMPARE(cardClicks.size(), 1);
}

void tst_Controls::ownerKeepsTheState()
{
    // A click only asks; what the control shows stays bound to its owner.
    QQuickItem *item = show("Item { property bool wanted: true; property bool asked\n"
                            "AppSwitch { objectName: \"switch\"; on: parent.wanted; onFlipped: value => "
                            "parent.asked = value } }");
    auto *toggle = item->findChild<QQuickItem *>(QStringLiteral("switch"));
    // Starts at true so that a false afterwards can only come from onFlipped, which passes the
    // wanted new state, the opposite of on.
    item->setProperty("asked", true);
    QTest::mouseClick(m_view.get(), Qt::LeftButton, {}, middle(toggle));
    QCOMPARE(item->property("asked").toBool(), false);
    QCOMPARE(toggle->property("on").toBool(), true);
    // Shows that the binding has survived the click. Had the switch assigned its own on, the
    // binding would be broken and this change would not arrive.
    item->setProperty("wanted", false);
    QCOMPARE(toggle->property("on").toBool(), false);
}

void tst_Controls::segmentsFollowArrows()
{
    QQuickItem *toggle =
        show("UnitToggle { property int calls: 0; metricLabel: \"cm\"; imperialLabel: \"ft\"\n"
             "onToggled: metric => { ++calls; isMetric = metric } }");
    const QPoint first(30, int(toggle->height() / 2));
    // Clicking the segment that is already chosen is no change and must not call the owner.
    QTest::mouseClick(m_view.get(), Qt::LeftButton, {}, first);
    QCOMPARE(toggle->property("calls").toInt(), 0);
    QTest::keyClick(m_view.get(), Qt::Key_Tab);
    QTest::keyClick(m_view.get(), Qt::Key_Right);
    QCOMPARE(toggle->property("isMetric").toBool(), false);
    // The choice is already at the right end, so a second step neither wraps around nor calls
    // again, and calls stays at 1.
    QTest::keyClick(m_view.get(), Qt::Key_Right);
    QCOMPARE(toggle->property("calls").toInt(), 1);
    QTest::keyClick(m_view.get(), Qt::Key_Left);
    QCOMPARE(toggle->property("isMetric").toBool(), true);
}

void tst_Controls::rollingNumberKeepsItsPlaces()
{
    QQuickItem *number = show("RollingNumber { text: \"999\" }");
    const qreal narrow = number->implicitWidth();
    QVERIFY(narrow > 0);
    number->setProperty("text", QStringLiteral("1000"));
    // Each digit takes the same width: if three places are 30 wide, four are 40. The comparison is
    // repeated for a while, since the width may need time to get there.
    QTRY_COMPARE(number->implicitWidth(), narrow * 4 / 3);
    number->setProperty("text", QString());
    QTRY_COMPARE(number->implicitWidth(), 0.0);
}

void tst_Controls::noWordStandsAloneOnTheLastLine()
{
    // Beside it, the same text as it would break by itself, and the two words that stay together.
    QQuickItem *item =
        show("Item { id: all; property real last; property real pair: words.advanceWidth\n"
             "property int lines: title.lineCount; property int usual: plain.lineCount\n"
             "AppText { id: title; width: all.width; wrapMode: Text.Wrap; style: \"title2\"\n"
             "text: \"Your weekly recap is here!\"; onLineLaidOut: line => all.last = line.implicitWidth }\n"
             "property bool breaksWords: tile.lineCount > 2 || tile.spareWidth > 0\n"
             "AppText { id: tile; width: 78; wrapMode: Text.Wrap; style: \"subheadline2\"; text: \"Pumpkin "
             "seeds\" }\n"
             "Text { id: plain; width: all.width; wrapMode: Text.Wrap; font: title.font; text: title.text }\n"
             "TextMetrics { id: words; font: title.font; text: \"is here!\" } }");
    for (int width = 400; width >= 180; --width) {
        // onLineLaidOut runs for each line in turn and overwrites last, so after the new layout it
        // holds the width of the bottom line.
        item->setWidth(width);
        // Keeping the words together must not cost a line compared with the plain text of the same
        // font and width.
        QCOMPARE(item->property("lines"), item->property("usual"));
        // A bottom line at least as wide as "is here!" holds more than one word; the 2 pixels
        // allow for rounding. The message names the width that failed.
        QVERIFY2(item->property("last").toReal() > item->property("pair").toReal() - 2,
                 qPrintable(QString::number(width)));
    }
    QVERIFY(!item->property("breaksWords").toBool());
    // Narrower still, no line is added.
    for (int width = 180; width >= 40; width -= 3) {
        // At these widths the two words may no longer fit side by side, so only the number of
        // lines is compared.
        item->setWidth(width);
        QCOMPARE(item->property("lines"), item->property("usual"));
    }
}

void tst_Controls::skeletonReachesWhatComesLater()
{
    QQuickItem *item =
        show("Item { property alias late: loader.active; Skeleton.active: true\n"
             "Loader { id: loader; active: false; sourceComponent: Item { AppText { text: \"Late\" } } } }");
    // The text is created only now, after Skeleton.active was set on the outer item, so the
    // skeleton has to reach items that did not exist then.
    item->setProperty("late", true);
    // Goes from the loader to the Item it made and on to the AppText in that.
    const auto *text = item->childItems().constFirst()->childItems().constFirst()->childItems().constFirst();
    QCOMPARE(text->childItems().size(), 1);
    // An attached property is found only with the context that knows the name Skeleton;
    // setProperty() would merely add a dynamic property of that name.
    QVERIFY(QQmlProperty::write(item, QStringLiteral("Skeleton.active"), false, qmlContext(item)));
    QCOMPARE(text->childItems().size(), 0);
}

void tst_Controls::coloursFollowTheSettings()
{
    Settings::useMemory();
    // Set before the scene is made, so that the first comparison does not depend on any other
    // choice of appearance.
    Settings::shared().set(QStringLiteral("appearance"), QStringLiteral("light"));
    QQuickItem *item = show("Rectangle { color: Theme.text.primary\n"
                            "AppText { text: \"Read\"; scalable: true } }");
    const auto *text = item->childItems().constFirst();
    const qreal usual = text->height();
    QCOMPARE(item->property("color").value<QColor>(), ColorTable::named(u"Text/primary", false));
    Settings::shared().set(QStringLiteral("appearance"), QStringLiteral("dark"));
    QCOMPARE(item->property("color").value<QColor>(), ColorTable::named(u"Text/primary", true));
    Settings::shared().set(QStringLiteral("textScale"), 1.5);
    // Leaves room for rounded line heights: a text 20 high has to exceed 28, where exactly 1.5
    // times would be 30.
    QVERIFY(text->height() > usual * 1.4);
    // A damaged setting must not make every text vanish.
    Settings::shared().set(QStringLiteral("textScale"), QStringLiteral("nan"));
    // The text "nan" converts to a number that is not a number, for which every ordering
    // comparison is false, so a simple check of limits can let it through.
    QCOMPARE(text->height(), usual);
}

QTEST_MAIN(tst_Controls)
#include "tst_Controls.moc"
