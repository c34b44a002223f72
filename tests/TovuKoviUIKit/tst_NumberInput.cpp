/*
 * Checks number entry at two levels: an EditableNumberLabel driven by simulated keys, clicks and
 * the clipboard, and the static NumberInput functions that turn raw input into display text and
 * copied text into raw input. The label only proposes a new input; the page's handler decides
 * whether to store it, and the label shows what the page holds. Raw input is compared with a dot
 * as its decimal separator, while display text follows UserLocale, which tests that depend on it
 * set first.
 */
#include "../Stage/Scene.h"

#include "TovuKoviUIKit/Controls/KeyInputField.h"
#include "TovuKoviUIKit/Controls/NumberInput.h"
#include "TovuUtils/UserLocale.h"

#include <QClipboard>
#include <QGuiApplication>
#include <QSignalSpy>

class tst_NumberInput : public QObject
{
    Q_OBJECT

    // The owner of a label keeps at most four characters.
    static constexpr const char *content = R"(
        Item {
            id: page
            property string input: "12"
            property int begun: 0
            EditableNumberLabel {
                objectName: "label"
                x: 100; y: 100
                text: page.input || "0"
                input: page.input
                keyboardType: KeyInputField.DecimalPad
                onProposed: input => { if (input.length <= 4) page.input = input }
                onBeginEditing: ++page.begun
            }
            Button { objectName: "button"; x: 100; y: 300; text: "Save" }
        })";

private Q_SLOTS:
    // Runs after each test function and each data row, so a locale set in one doesn't reach the
    // next.
    void cleanup() { UserLocale::reset(); }

    // One editing session runs through the whole test, and each step starts from the input the one
    // before left.
    void typing()
    {
        Scene scene(content);
        const auto input = [&scene] { return scene.root()->property("input").toString(); };
        auto *label = scene.find(QStringLiteral("label"));
        QVERIFY(!label->property("isEditing").toBool());
        scene.click(Scene::middle(label));
        QVERIFY(label->property("isEditing").toBool());
        // From "12" the x and e are dropped, the dot is taken, the comma is dropped as a second
        // separator and 5 is added: "12.5".
        scene.type(QStringLiteral("x.e,5"));
        QCOMPARE(input(), QStringLiteral("12.5"));
        // "12.56" would have five characters, so the page declines the proposal and the input
        // stays.
        scene.type(QStringLiteral("6"));
        QCOMPARE(input(), QStringLiteral("12.5"));
        // Seven presses for four characters: those on an empty input must do no harm.
        scene.press(Qt::Key_Backspace, 7);
        QCOMPARE(input(), QString());
        // The blank between the digits is a thousands separator and the unit falls away, which
        // leaves four characters, just within the page's limit.
        QGuiApplication::clipboard()->setText(QStringLiteral(" 1 250 kcal"));
        scene.press(Qt::Key_V, 1, Qt::ControlModifier);
        QCOMPARE(input(), QStringLiteral("1250"));
        scene.press(Qt::Key_A, 1, Qt::ControlModifier);
        scene.type(QStringLiteral("7"));
        QCOMPARE(input(), QStringLiteral("7"));
        scene.press(Qt::Key_A, 1, Qt::ControlModifier);
        // Only the first key replaces the selection. The 1 then follows the 7.
        scene.type(QStringLiteral("71"));
        QCOMPARE(input(), QStringLiteral("71"));
        scene.press(Qt::Key_A, 1, Qt::ControlModifier);
        scene.press(Qt::Key_Backspace);
        QCOMPARE(input(), QString());
        // A click on a label already being edited must not begin again, so begun is still 1 after
        // all these steps.
        scene.click(Scene::middle(label));
        QCOMPARE(scene.root()->property("begun").toInt(), 1);
    }

    void editingEnds_data()
    {
        QTest::addColumn<Qt::Key>("key");
        QTest::newRow("Enter") << Qt::Key_Return;
        QTest::newRow("Escape") << Qt::Key_Escape;
        QTest::newRow("Tab") << Qt::Key_Tab;
        // Key_unknown stands for no key at all: editingEnds clicks the button for this row.
        QTest::newRow("a click elsewhere") << Qt::Key_unknown;
    }
    void editingEnds()
    {
        QFETCH(Qt::Key, key);
        Scene scene(content);
        auto *label = scene.find(QStringLiteral("label"));
        QSignalSpy clicked(scene.find(QStringLiteral("button")), SIGNAL(clicked()));
        scene.click(Scene::middle(label));
        scene.type(QStringLiteral("3"));
        if (key != Qt::Key_unknown)
            scene.press(key);
        else
            scene.click(Scene::middle(scene.find(QStringLiteral("button"))));
        QVERIFY(!label->property("isEditing").toBool());
        // The 3 went behind "12" and stays however editing ended, even after Escape.
        QCOMPARE(scene.root()->property("input").toString(), QStringLiteral("123"));
        // The click that ends editing also reaches the button, while a key that ends it must not
        // trigger the button.
        QCOMPARE(clicked.count(), key == Qt::Key_unknown ? 1 : 0);
    }

    // Losing the active window is not the same as losing focus within it: editing goes on, and the
    // next key adds to the input without a second begin.
    void anotherWindowInFrontEndsNothing()
    {
        Scene scene(content);
        auto *label = scene.find(QStringLiteral("label"));
        scene.click(Scene::middle(label));
        QWindow other;
        other.resize(100, 100);
        other.show();
        other.requestActivate();
        QVERIFY(QTest::qWaitForWindowActive(&other));
        QVERIFY(label->property("isEditing").toBool());
        scene.window()->requestActivate();
        QVERIFY(QTest::qWaitForWindowActive(scene.window()));
        scene.type(QStringLiteral("7"));
        QCOMPARE(scene.root()->property("input").toString(), QStringLiteral("127"));
        QCOMPARE(scene.root()->property("begun").toInt(), 1);
    }

    void amountsAsInput()
    {
        QCOMPARE(NumberInput::compactDescription(250), QStringLiteral("250"));
        // Negative zero must not bring its sign into the input.
        QCOMPARE(NumberInput::compactDescription(-0.0), QStringLiteral("0"));
        QCOMPARE(NumberInput::compactDescription(0.25), QStringLiteral("0.25"));
        QCOMPARE(NumberInput::compactDescription(1234567), QStringLiteral("1234567"));
    }

    // The rows show what a half-finished input looks like. A separator at the end stays visible so
    // that typing can go on, and input without a usable number becomes "0".
    void inputAsText_data()
    {
        QTest::addColumn<QString>("input");
        QTest::addColumn<QString>("text");
        QTest::newRow("nothing") << ""
                                 << "0";
        QTest::newRow("thousands") << "1234"
                                   << "1,234";
        QTest::newRow("decimals") << "1234.50"
                                  << "1,234.50";
        QTest::newRow("separator at the end") << "1234,"
                                              << "1,234.";
        QTest::newRow("separator first") << ",5"
                                         << "0.5";
        QTest::newRow("only the first separator counts") << "12.3.4"
                                                         << "12.3.4";
        QTest::newRow("negative") << "-1200"
                                  << "-1,200";
        QTest::newRow("plus") << "+7"
                              << "7";
        QTest::newRow("letters") << "abc"
                                 << "0";
        // Twenty nines are more than a 64-bit integer can hold.
        QTest::newRow("too large") << QString(20, u'9') << "0";
    }
    void inputAsText()
    {
        QFETCH(QString, input);
        // A fixed locale gives the comma for thousands and the dot for decimals, whatever the
        // machine is set to.
        UserLocale::set(QLocale(QStringLiteral("en_US")));
        QTEST(NumberInput::formattedNumberInput(input), "text");
    }

    // The same sign can group or divide depending on the locale: "1,234" is 1234 in English, but
    // "8,525" is 8.525 in German.
    void copiedNumbers_data()
    {
        QTest::addColumn<QString>("locale");
        QTest::addColumn<QString>("copied");
        QTest::addColumn<QString>("input");
        QTest::newRow("with unit") << "en_US"
                                   << "70.4 kg"
                                   << "70.4";
        QTest::newRow("English thousands") << "en_US"
                                           << "about 1,234"
                                           << "1234";
        QTest::newRow("English both") << "en_US"
                                      << "1,234.5"
                                      << "1234.5";
        QTest::newRow("German both") << "de_DE"
                                     << "1.234,5"
                                     << "1234.5";
        QTest::newRow("German decimals") << "de_DE"
                                         << "8,525"
                                         << "8.525";
        // A comma that occurs twice can only group digits, even where the locale uses it for
        // decimals.
        QTest::newRow("two groups") << "de_DE"
                                    << "1,234,567"
                                    << "1234567";
        // French groups digits with a narrow no-break space, and the next row uses the ordinary
        // no-break space. Neither may end the number.
        QTest::newRow("French thousands") << "fr_FR"
                                          << "1\u202f250,5 kcal"
                                          << "1250.5";
        QTest::newRow("a wide blank") << "fr_FR"
                                      << "1\u00a0250"
                                      << "1250";
        QTest::newRow("no number") << "en_US"
                                   << "kcal"
                                   << "";
    }
    void copiedNumbers()
    {
        QFETCH(QString, locale);
        QFETCH(QString, copied);
        UserLocale::set(QLocale(locale));
        QTEST(NumberInput::pasted(copied, true), "input");
    }

    // With a quantity the result keeps the unit, in one spelling: lbs becomes lb and ml becomes
    // mL. The first measurement in the text wins, so "160 lbs / 72.6 kg" gives 160 lb.
    void copiedWithTheirUnit()
    {
        using enum NumberInput::Quantity;
        UserLocale::set(QLocale(QStringLiteral("fr_FR")));
        const auto pasted = [](const char *copied, NumberInput::Quantity quantity) {
            return NumberInput::pasted(QString::fromUtf8(copied), quantity);
        };
        QCOMPARE(pasted("Poids : 72,5 kg (160 lb)", Weight), QStringLiteral("72.5 kg"));
        QCOMPARE(pasted("160 lbs / 72.6 kg", Weight), QStringLiteral("160 lb"));
        QCOMPARE(pasted("12 st. 4 lb", Weight), QStringLiteral("12 st 4"));
        // The kg belongs to 73, so 72.5 is returned without a unit and doesn't borrow it.
        QCOMPARE(pasted("72.5 today, 73 kg before", Weight), QStringLiteral("72.5"));
        QCOMPARE(pasted("1\u202f500 ml", Volume), QStringLiteral("1500 mL"));
    }

    // Feet and inches come back as 5'8 and centimetres as a bare 172, again from whichever stands
    // first. Straight and typographic marks count alike.
    void copiedHeights()
    {
        for (const char *copied : {"5 ft 8 in (173 cm)", "5’8”", "5'8\" / 172 cm"})
            QCOMPARE(NumberInput::pastedHeight(QString::fromUtf8(copied)), QStringLiteral("5'8"));
        for (const char *copied : {"172 cm (5'8\")", "Taille : 172 cm"})
            QCOMPARE(NumberInput::pastedHeight(QString::fromUtf8(copied)), QStringLiteral("172"));
    }

    void germanNumbers()
    {
        UserLocale::set(QLocale(QStringLiteral("de_DE")));
        // The input has a dot even under a German locale. Only the text shown swaps the signs.
        QCOMPARE(NumberInput::formattedNumberInput(QStringLiteral("1234.5")), QStringLiteral("1.234,5"));
    }
};

QTEST_MAIN(tst_NumberInput)
#include "tst_NumberInput.moc"
