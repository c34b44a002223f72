/*
 * Tests how an amount is typed, turned into a multiplier and carried from one serving to another.
 * QuantityInput is fed single keys and judged by its text and parsed value; FoodServing and
 * FoodDescriptor are checked by plain calculation. QuantityEditorViewModel joins the two, and
 * signal spies count what it reports. A spy is attached before start(), so signals sent too early
 * would be seen.
 */
#include "AddFood/Details/QuantityEditContext.h"
#include "AddFood/Details/QuantityEditorViewModel.h"
#include "Models/Diary/FoodDescriptor.h"

#include <QSignalSpy>
#include <QTest>

namespace {

// The unit is gram unless given, even for a serving named "ml" or "cup", so name and unit can
// disagree on purpose.
FoodServing serving(const char *name, double amount, std::optional<ServingUnit> unit = ServingUnit::gram)
{
    FoodServing serving;
    serving.measurementDescription = QString::fromLatin1(name);
    serving.servingAmount = amount;
    serving.servingUnit = unit;
    return serving;
}

} // namespace

class tst_Quantity : public QObject
{
    Q_OBJECT
private Q_SLOTS:
    void keypad_data()
    {
        QTest::addColumn<double>("initial");
        QTest::addColumn<QString>("keys"); // "<" deletes, "a" selects all
        QTest::addColumn<QString>("text");
        QTest::addColumn<double>("value"); // 0: none

        // The row's name is made of the initial amount and the keys, so a failure shows what was
        // typed.
        const auto row = [](double initial, const char *keys, const char *text, double value) {
            QTest::addRow("%g %s", initial, keys) << initial << QString::fromUtf8(keys) << text << value;
        };
        row(150, "", "150", 150);
        row(0.5, "", "0,5", 0.5);
        // An initial amount is shown with at most two decimals and without trailing zeros, and the
        // value is that of the text: 28.35, no longer 28.349523125.
        row(28.349523125, "", "28,35", 28.35);
        row(1.004, "", "1", 1);
        row(100.001, "", "100", 100);
        // The first key replaces the initial amount, but deleting, as in the row with one "<",
        // takes off just its last digit.
        row(150, "2", "2", 2);
        row(150, "2,5", "2,5", 2.5);
        // A separator typed over the initial amount gets a 0 in front. After the field was emptied
        // by hand, as in "<<<,/", it is refused.
        row(150, ",5", "0,5", 0.5);
        row(150, "/", "0/", 0);
        row(150, "<", "15", 15);
        row(150, "<<<<", "", 0);
        row(150, "<<<,/", "", 0);
        row(1, "0", "0", 0);
        row(1, "005", "5", 5);
        row(1, "0,0", "0,0", 0);
        // Seven characters are the limit, and the comma counts: in "123456,7" it is the seventh,
        // so the last 7 is dropped.
        row(1, "12345678", "1234567", 1234567);
        row(1, "123456,7", "123456,", 123456);
        row(1, "1,5/,", "1,5", 1.5);
        row(1, "3/4,/", "3/4", 0.75);
        // Neither a division by zero nor a fraction of 0 gives a value, though the text stays as
        // typed.
        row(1, "1/0", "1/0", 0);
        row(1, "0/5", "0/5", 0);
        row(1, "1/", "1/", 0);
        row(3, "1 1/2", "1 1/2", 1.5);
        row(3, "1 / 2", "1/2", 0.5);
        // A fraction sign is spelled out, with a space after a whole number: 1½ becomes "1 1/2",
        // that is 1.5.
        row(3, "1½", "1 1/2", 1.5);
        row(3, "¾", "3/4", 0.75);
        // A space may stand before a fraction, at the end or between thousands. "1 2" is none of
        // these and has no value, whereas "1 250,5" is 1250.5.
        row(3, "1 2", "1 2", 0);
        row(3, "200 ", "200 ", 200);
        row(3, "1 250,5", "1 250,5", 1250.5);
        // After selecting all, a digit replaces the text and a deletion empties it, unlike a
        // deletion in the untouched initial amount.
        row(3, "172a71", "71", 71);
        row(3, "172a<", "", 0);
    }
    void keypad()
    {
        QFETCH(double, initial);
        QFETCH(QString, keys);
        QuantityInput input(initial);
        // Order matters for the last two: appendFraction() is tried first, and a key it turns down
        // goes on to appendSeparator(). A sign such as ½ is no digit for isDigit(), so it gets
        // that far.
        for (const QChar key : keys) {
            if (key.isDigit())
                input.appendDigit(key.digitValue());
            else if (key == QLatin1Char('<'))
                input.deleteLast();
            else if (key == QLatin1Char('a'))
                input.isSelected = true;
            else if (!input.appendFraction(key))
                input.appendSeparator(key);
        }
        QTEST(input.text, "text");
        QTEST(input.parsedValue().value_or(0), "value");
    }

    // What is shown for a multiplier gives that multiplier again, and no amount ever makes it endless.
    void quantityAndMultiplier()
    {
        // For "g" and "ml" the quantity is an amount, so 150 of 100 g is 1.5; for other names it
        // counts servings, so 2 cups are 2. The name decides, exactly as written: "G" counts
        // servings. With an amount of 0, quantity and multiplier are the same.
        const std::initializer_list<std::tuple<FoodServing, double, double>> cases = {
            {serving("g", 100), 150, 1.5}, {serving("ml", 250), 250, 1}, {serving("cup", 240), 2, 2},
            {serving("G", 100), 50, 50},   {serving("g", 0), 150, 150},  {FoodServing(), 3, 3},
        };
        for (const auto &[serving, quantity, multiplier] : cases) {
            QCOMPARE(serving.multiplier(quantity), multiplier);
            QCOMPARE(serving.quantity(multiplier), quantity);
        }
    }

    void ouncesInOtherServings()
    {
        FoodDescriptor food;
        food.measurementDescription = QStringLiteral("oz");
        food.servingAmount = 1;
        food.servingMultiplier = 56.7;
        // With an amount of 1, the 56.7 is taken as grams: 56.7 / 28.35 = 2 ounces, hence two
        // servings, 200 g or 2 cups. A serving in oz keeps the 56.7.
        QCOMPARE(food.initialQuantity(serving("g", 100)), 200);
        QCOMPARE(food.initialQuantity(serving("cup", 240)), 2);
        QCOMPARE(food.initialQuantity(serving("oz", 1)), 56.7);
        food.servingAmount = 28.35;
        // With the ounce's weight as amount, the multiplier is used as it is: 56.7 x 100 = 5670.
        QCOMPARE(food.initialQuantity(serving("g", 100)), 5670);
    }

    void changingTheServing()
    {
        const QuantityEditContext context(
            {},
            {serving("g", 1), serving("cup", 240), serving("slice", 0), serving("ml", 100, ServingUnit::ml)},
            serving("g", 1), 150);
        QuantityEditorViewModel editor;
        QSignalSpy changes(&editor, &QuantityEditorViewModel::quantityChanged);
        editor.start(context.servings, context.serving, context.quantity);
        QCOMPARE(editor.unitText(), QStringLiteral("g"));
        QVERIFY(changes.isEmpty());

        // Expects exactly one signal for each choice, with the serving first and the quantity
        // last. takeFirst() empties the spy again for the next call.
        const auto choose = [&](int index, const char *text, double quantity) {
            editor.selectServing(index);
            QCOMPARE(editor.text(), QString::fromLatin1(text));
            QVERIFY(editor.isPristine());
            QCOMPARE(changes.size(), 1);
            QCOMPARE(changes.constFirst().first().value<FoodServing>(),
                     context.servings.at(index).value<FoodServing>());
            QCOMPARE(changes.takeFirst().last().toDouble(), quantity);
        };
        // 150 / 240 = 0.625, shown as 0.63. From then on the rounded number counts: 0.63 x 240 =
        // 151.2, so going back to grams gives 151 and not 150.
        choose(1, "0.63", 0.63);
        QCOMPARE(editor.unitText(), QStringLiteral("cup · 151 g"));
        choose(0, "151", 151);
        choose(2, "1", 1);     // nobody knows what a slice weighs
        choose(3, "100", 100); // nor how much room it takes

        // The same value typed in another way is no change.
        editor.appendDigit(1);
        editor.appendSeparator(QStringLiteral(","));
        editor.appendDigit(5);
        // Three keys but two signals: "1" and "1," are both 1, and only the 5 makes it 1.5.
        QCOMPARE(changes.size(), 2);
        QCOMPARE(changes.constLast().last().toDouble(), 1.5);
    }

    void aUnitIsTyped()
    {
        const QuantityEditContext context({},
                                          {serving("serving", 150), serving("glass", 30), serving("g", 100)},
                                          serving("serving", 150), 1);
        QuantityEditorViewModel editor;
        QSignalSpy confirmed(&editor, &QuantityEditorViewModel::confirmed);
        editor.start(context.servings, context.serving, context.quantity);
        for (const int digit : {2, 0, 0})
            editor.appendDigit(digit);
        // So much is asked about, once.
        editor.confirm();
        QVERIFY(!editor.question().isEmpty());
        QVERIFY(confirmed.isEmpty());
        QVERIFY(!editor.appendLetter(QStringLiteral("x")));
        // An exact name wins over an earlier one that merely begins with the letter: "g" picks
        // grams though "glass" stands before it. The next letter makes "gl", which fits only the
        // glass. The number typed stays.
        QVERIFY(editor.appendLetter(QStringLiteral("g")));
        QCOMPARE(editor.text(), QStringLiteral("200"));
        QCOMPARE(editor.chosenName(), QStringLiteral("g"));
        QVERIFY(editor.question().isEmpty());
        QVERIFY(editor.appendLetter(QStringLiteral("l")));
        QCOMPARE(editor.chosenName(), QStringLiteral("glass"));
        editor.confirm();
        editor.confirm();
        QCOMPARE(confirmed.size(), 1);
    }

    void withoutServingThereIsNothingToConfirm()
    {
        QuantityEditorViewModel editor;
        QSignalSpy confirmed(&editor, &QuantityEditorViewModel::confirmed);
        editor.start({}, {}, 2);
        editor.appendDigit(5);
        // A number alone isn't enough: with an empty list of servings confirm() stays silent.
        editor.confirm();
        QVERIFY(!editor.canConfirm());
        QVERIFY(confirmed.isEmpty());
    }
};

QTEST_MAIN(tst_Quantity)
#include "tst_Quantity.moc"
