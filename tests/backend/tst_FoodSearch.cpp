/*
 * Runs searches against the shipped foods and checks which food comes first, which ones stay out
 * and when the result is empty. The table is loaded once and the search is built on it. find()
 * gives positions in the table's list of foods, and names() turns them into names, in the same
 * order, for the tests to compare.
 */
#include "backend/Foods/FoodSearch.h"

#include <QFile>
#include <QTest>

// What people type for the foods of every day, and what they expect to see first.
class tst_FoodSearch : public QObject
{
    Q_OBJECT

    const FoodTable m_table{QStringLiteral(":/foods")};
    // Members are constructed in the order of their declaration, so m_table has to stay above
    // m_search, which is built from it.
    const FoodSearch m_search{m_table, QStringLiteral(":/foods")};

    QStringList names(const QString &text, size_t most, bool french = false)
    {
        QStringList result;
        for (const size_t food : m_search.find(text, most, french))
            result.append(m_table.foods()[food].name);
        return result;
    }

private Q_SLOTS:
    void first_data()
    {
        QTest::addColumn<bool>("french");
        QTest::addColumn<QString>("typed");
        QTest::addColumn<QString>("name");
        // The path is relative: the test has to be started in the directory that holds tests.
        QFile file(QStringLiteral("tests/backend/searches.tsv"));
        QVERIFY(file.open(QIODevice::ReadOnly));
        for (const QString &line : QString::fromUtf8(file.readAll()).split(QLatin1Char('\n'))) {
            const QStringList fields = line.split(QLatin1Char('\t'));
            // Lines without exactly three fields, such as an empty last one, add no row.
            if (fields.size() == 3)
                QTest::newRow(qPrintable(fields[0] + QLatin1Char(' ') + fields[1]))
                    << (fields[0] == QLatin1String("fr")) << fields[1] << fields[2];
        }
    }
    void first()
    {
        QFETCH(const bool, french);
        QFETCH(const QString, typed);
        QFETCH(const QString, name);
        // Without a result the value is "-", so a row that names "-" expects nothing to be found.
        QCOMPARE(names(typed, 1, french).value(0, QStringLiteral("-")), name);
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
        // The first letters are left out so that Chicken and chicken both pass.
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
