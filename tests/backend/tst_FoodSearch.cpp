#include "backend/Foods/FoodSearch.h"

#include <QTest>

// What people type for the foods of every day, and what they expect to see first.
class tst_FoodSearch : public QObject
{
    Q_OBJECT

    const FoodTable m_table{QStringLiteral(":/foods")};
    const FoodSearch m_search{m_table, QStringLiteral(":/foods/words.tsv")};

    QStringList names(const QString &text, size_t most)
    {
        QStringList result;
        for (const size_t food : m_search.find(text, most))
            result.append(m_table.foods()[food].name);
        return result;
    }

private Q_SLOTS:
    void first_data()
    {
        QTest::addColumn<QString>("name");
        const struct
        {
            const char *typed, *name;
        } expected[] = {
            {"milk", "Whole milk"},
            {"apple", "Apple, with skin"},
            {"apples", "Apple, with skin"},
            {"egg", "Egg"},
            {"eggs", "Egg"},
            {"bread", "White bread"},
            {"toast", "White bread, toasted"},
            {"rice", "White rice, cooked"},
            {"chicken", "Chicken, roasted"},
            {"chicken breast", "Chicken breast, grilled"},
            {"coffee", "Coffee, black"},
            {"cofee", "Coffee, black"},
            {"banana", "Banana"},
            {"bannana", "Banana"},
            {"tea", "Black tea"},
            {"water", "Water"},
            {"beer", "Beer"},
            {"wine", "Red wine"},
            {"cola", "Cola"},
            {"orange juice", "Orange juice, freshly squeezed"},
            {"cheese", "Cheddar cheese"},
            {"yogurt", "Yogurt, plain, whole milk"},
            {"yoghurt", "Yogurt, plain, whole milk"},
            {"butter", "Butter, salted"},
            {"pasta", "Pasta, cooked"},
            {"spaghetti", "Pasta, cooked"},
            {"oatmeal", "Oatmeal, cooked with water"},
            {"cereal", "Cheerios"},
            {"potato", "Potatoes, boiled"},
            {"baked potato", "Baked potato, with skin"},
            {"tomato", "Tomato"},
            {"carrot", "Carrot"},
            {"onion", "Onion"},
            {"lettuce", "Lettuce, green leaf"},
            {"cucumber", "Cucumber"},
            {"broccoli", "Broccoli, cooked"},
            {"brocolli", "Broccoli, cooked"},
            {"spinach", "Spinach, raw"},
            {"avocado", "Avocado"},
            {"beans", "Green beans, cooked"},
            {"lentils", "Lentils, cooked"},
            {"orange", "Orange"},
            {"strawberry", "Strawberries"},
            {"strawberies", "Strawberries"},
            {"grapes", "Grapes"},
            {"almonds", "Almonds"},
            {"nuts", "Almonds"},
            {"peanut butter", "Peanut butter"},
            {"honey", "Honey"},
            {"jam", "Jam"},
            {"sugar", "Sugar"},
            {"olive oil", "Olive oil"},
            {"ketchup", "Ketchup"},
            {"beef", "Ground beef, cooked"},
            {"steak", "Sirloin steak, broiled"},
            {"pork", "Pork, cooked"},
            {"bacon", "Bacon, fried"},
            {"ham", "Ham, sliced"},
            {"lamb", "Leg of lamb, roasted"},
            {"fish", "Salmon, cooked"},
            {"salmon", "Salmon, cooked"},
            {"tuna", "Tuna in water, canned"},
            {"prawns", "Shrimp, cooked"},
            {"pizza", "Cheese pizza"},
            {"burger", "Cheeseburger"},
            {"fries", "French fries"},
            {"hotdog", "Hot dog"},
            {"sandwich", "Chicken sandwich"},
            {"soup", "Tomato soup"},
            {"chocolate", "Milk chocolate"},
            {"choc", "Milk chocolate"},
            {"cookie", "Chocolate chip cookies"},
            {"ice cream", "Vanilla ice cream"},
            {"croissant", "Croissant"},
            {"chips", "Potato chips"},
            {"courgette", "Zucchini, cooked"},
            {"lait", "Whole milk"},
            {"pomme", "Apple, with skin"},
            {"pomme de terre", "Potatoes, boiled"},
            {"œuf", "Egg"},
            {"crème fraîche", "Heavy cream"},
            {"JUS D'ORANGE", "Orange juice, freshly squeezed"},
            {"mcdonalds fries", "French fries, McDonald's"},
        };
        for (const auto &[typed, name] : expected)
            QTest::newRow(typed) << QString::fromUtf8(name);
    }
    void first()
    {
        QFETCH(const QString, name);
        QCOMPARE(names(QString::fromUtf8(QTest::currentDataTag()), 1).value(0), name);
    }

    void wholeWordsBeforeParts()
    {
        const QStringList ham = names(QStringLiteral("ham"), 50);
        QCOMPARE(ham.filter(QStringLiteral("Hamburger")), QStringList());
        const QStringList pea = names(QStringLiteral("pea"), 20);
        QCOMPARE(pea.filter(QStringLiteral("Peanut")) + pea.filter(QStringLiteral("Peach")), QStringList());
    }

    void everyWordCounts()
    {
        const QStringList found = names(QStringLiteral("grilled breast chicken"), 50);
        QVERIFY(!found.isEmpty());
        for (const QString &name : found)
            QVERIFY2(name.contains(QStringLiteral("hicken")) && name.contains(QStringLiteral("rilled")),
                     qPrintable(name));
        // Nothing has them all: what has most of them is better than nothing.
        QVERIFY(!names(QStringLiteral("grilled chicken breast from grandmother"), 5).isEmpty());
    }

    void nothingToFind()
    {
        for (const char *text : {"", "  ", "qqqqqq", "!?"})
            QVERIFY2(names(QString::fromLatin1(text), 5).isEmpty(), text);
        QVERIFY(names(QString(5000, QLatin1Char('a')), 5).isEmpty());
    }
};

QTEST_APPLESS_MAIN(tst_FoodSearch)
#include "tst_FoodSearch.moc"
