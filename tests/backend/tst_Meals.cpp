/*
 * Feeds sentences to one MealReader, built from the embedded tables under ":/foods", and compares
 * the foods, weights, energy and names that come out with what is expected. Some expectations
 * stand in tabbed files under "tests/backend", opened by relative path, so the tests must run from
 * the folder that holds "tests". A slot ending in "_data" adds rows, and Qt Test then runs the
 * slot of the same name once per row. The last tests check the tables themselves.
 */
#include "backend/Foods/FoodDatabase.h"
#include "system/Storage/TabbedFile.h"

#include <QFile>
#include <QRegularExpression>
#include <QTest>

// What is understood of what people write about their meals.
class tst_Meals : public QObject
{
    Q_OBJECT

    const FoodTable m_table{QStringLiteral(":/foods")};
    // Members are initialised in the order of their declaration: the search takes the table, and
    // the reader takes both, so this order must stay.
    const FoodSearch m_search{m_table, QStringLiteral(":/foods")};
    const MealReader m_reader{m_table, m_search, QStringLiteral(":/foods")};

    // Joins what was read into one text that can be compared with a cell of a table, such as "Egg
    // 100; Butter 10". Grams are rounded to whole numbers, and "-" stands for a sentence in which
    // no food was found.
    QString understood(const QString &sentence) const
    {
        QStringList foods;
        for (const MealItem &item : m_reader.read(sentence))
            foods.append(item.food->name + QLatin1Char(' ') + QString::number(std::round(item.grams)));
        return foods.isEmpty() ? QStringLiteral("-") : foods.join(QStringLiteral("; "));
    }

    // Nutrients are held per 100 g, so 60 g of a food with 250 kcal add 250 * 60 / 100 = 150. A
    // sentence without foods gives 0.
    double energyOf(const QString &sentence, const QLocale &user) const
    {
        double energy = 0;
        for (const MealItem &item : m_reader.read(sentence, user))
            energy += double(item.food->nutrients[FoodTable::Calories]) * item.grams / 100;
        return energy;
    }

    static QString shown(const MealJoints::Row &row)
    {
        return row.name + QStringLiteral(": ") + row.facts.join(QStringLiteral(", "));
    }

private Q_SLOTS:
    void sentences_data()
    {
        QTest::addColumn<QString>("sentence");
        QTest::addColumn<QString>("foods");
        QFile file(QStringLiteral("tests/backend/meals.tsv"));
        QVERIFY(file.open(QIODevice::ReadOnly));
        for (const QString &line : QString::fromUtf8(file.readAll()).split(QLatin1Char('\n'))) {
            const QStringList fields = line.split(QLatin1Char('\t'));
            // Only lines of exactly three fields become tests, which also passes over the empty
            // piece after a last line break. The first two fields make the tag, the second is the
            // sentence and the third the expected foods.
            if (fields.size() == 3)
                QTest::newRow(qPrintable(fields[0] + QLatin1Char(' ') + fields[1])) << fields[1] << fields[2];
        }
    }
    void sentences()
    {
        QFETCH(const QString, sentence);
        QTEST(understood(sentence), "foods");
    }

    // Whatever foods are found for it, a meal has about the energy that it has.
    void energies_data()
    {
        QTest::addColumn<QStringList>("row");
        for (const QStringList &row : readTabbedFile(QStringLiteral("tests/backend/energies.tsv")))
            QTest::newRow(qPrintable(row[0] + QLatin1Char(' ') + row[1])) << row;
    }
    void energies()
    {
        QFETCH(const QStringList, row);
        const double energy = energyOf(row[1], QLocale(row[0]));
        const QString found =
            QString::number(std::round(energy)) + QStringLiteral(" kcal: ") + understood(row[1]);
        // The bounds are widened by 1 kcal and are then themselves excluded: for 200 to 300, an
        // energy of 199.5 passes and 301 fails.
        QVERIFY2(energy > row[2].toDouble() - 1 && energy < row[3].toDouble() + 1, qPrintable(found));
    }

    // Two sandwiches are twice one, whatever one is.
    void relations_data()
    {
        QTest::addColumn<QStringList>("row");
        QTest::addColumn<QString>("foods");
        QString foods;
        for (const QStringList &row : readTabbedFile(QStringLiteral("tests/backend/relations.tsv"))) {
            // A "foods" row is no test itself: its list holds for the rows below it until the next
            // such row, so the order of the file matters.
            if (row[1] == QLatin1String("foods"))
                foods = row[2];
            else
                QTest::newRow(qPrintable(row[0] + QLatin1Char(' ') + row[1])) << row << foods;
        }
    }
    void relations()
    {
        QFETCH(const QStringList, row);
        QFETCH(const QString, foods);
        QStringList broken;
        // An entry can carry its plural after a slash: from "egg/eggs", "{}" becomes "egg" and
        // "{s}" becomes "eggs".
        for (const QString &food : foods.split(QStringLiteral("; "))) {
            const QString several = food.section(QLatin1Char('/'), 1);
            const auto energy = [&](QString sentence) {
                sentence.replace(QLatin1String("{}"), food.section(QLatin1Char('/'), 0, 0));
                return energyOf(sentence.replace(QLatin1String("{s}"), several), QLocale(row[0]));
            };
            // Without a plural the sentence can't be formed, so the relation isn't tried for this
            // food.
            if (several.isEmpty() && row[1].contains(QLatin1String("{s}")))
                continue;
            double others = 0;
            // The right side may be a sum: "an egg + a banana" is read as two sentences whose
            // energies are added.
            for (const QString &other : row[2].split(QStringLiteral(" + ")))
                others += energy(other);
            // The two sides may differ by a tenth, or by 5 kcal where that is more: 400 allows 40,
            // 30 allows 5. A right side of 0 fails outright, or a food that is unknown on both
            // sides would pass as equal.
            const double own = energy(row[1]);
            // Of several dishes people have a little less each.
            if (others <= 0 || std::abs(own - others) > std::max(5., 0.1 * others))
                broken.append(QStringLiteral("%1: %2, not %3").arg(food).arg(own).arg(others));
        }
        QVERIFY2(broken.isEmpty(), qPrintable(broken.join(QLatin1Char('\n'))));
    }

    void wordsOfBothLanguages()
    {
        // Only the first food is compared, so "chips with salad" is judged by its chips.
        const auto first = [this](const char *sentence, const char *user) {
            return m_reader.read(QString::fromLatin1(sentence), QLocale(QString::fromLatin1(user)))
                .front()
                .food->name;
        };
        QCOMPARE(first("2 biscuits", "fr-FR"), QStringLiteral("Butter cookies"));
        QCOMPARE(first("2 biscuits", "en-US"), QStringLiteral("Biscuit, homemade (savory)"));
        QCOMPARE(first("2 biscuits", "en-CA"), QStringLiteral("Biscuit, homemade (savory)"));
        QCOMPARE(first("2 biscuits", "en-GB"), QStringLiteral("Digestive biscuit"));
        QCOMPARE(first("2 biscuits", "en-IN"), QStringLiteral("Digestive biscuit"));
        QCOMPARE(first("chips with salad", "en-US"), QStringLiteral("Potato chips"));
        QCOMPARE(first("chips with salad", "en-AU"), QStringLiteral("Potato chips"));
        QCOMPARE(first("chips with salad", "en-GB"), QStringLiteral("French fries"));
        QCOMPARE(first("fish and chips", "en-GB"), QStringLiteral("Fish and chips"));
    }

    // What somebody said stands in the name, so that what is missing can be seen.
    void names_data()
    {
        // The tag of a row is the sentence itself, and names() reads it back with
        // currentDataTag(). No user is passed there, so the French "non compté" has to follow from
        // the sentence.
        QTest::addColumn<QString>("name");
        QTest::newRow("two eggs and a slice of toast with butter") << "Two eggs, slice of toast with butter";
        QTest::newRow("half of a banana, 100g of sweet potato") << "Half of a banana, 100g of sweet potato";
        QTest::newRow("1 cup of rice and a flying saucer") << "1 cup of rice (not counted: flying saucer)";
        QTest::newRow("an apple, 3 quorbles") << "Apple (not counted: quorbles)";
        QTest::newRow("riz au zorbec") << "Riz (non compté : zorbec)";
        QTest::newRow("an apple and my gran's florbles") << "Apple (not counted: florbles)";
        QTest::newRow("toast from a petrol station") << "Toast";
        QTest::newRow("shared a pizza with my sister") << "Shared a pizza";
        QTest::newRow("deux œufs durs et un thé") << "Deux œufs durs, thé";
        QTest::newRow("1,5 banane et du lait") << "1,5 banane, lait";
        // A bare weight of rice is taken as cooked, and the name says so; "uncooked" in the
        // sentence leaves nothing to add.
        QTest::newRow("60 g rice") << "60 g rice (cooked)";
        QTest::newRow("riz 80 g") << "Riz 80 g (poids cuit)";
        QTest::newRow("60 g uncooked rice") << "60 g uncooked rice";
        QTest::newRow("sandwich with turkey, lettuce and tomato, an apple")
            << "Sandwich with turkey, lettuce and tomato, apple";
        QTest::newRow("<b>\"egg\"</b>") << "Egg";
        QTest::newRow("100000 eggs") << "Eggs";
    }
    void names()
    {
        const auto meal = m_reader.meal(QString::fromUtf8(QTest::currentDataTag()));
        QVERIFY(meal);
        QTEST(meal->name, "name");
    }

    // One portion that holds everything, also when the foods disagree about what they know.
    void figures()
    {
        const auto meal = m_reader.meal(QStringLiteral("100 g of rice and 100 g of roast chicken"));
        QVERIFY(meal);
        const auto rice = m_reader.meal(QStringLiteral("100 g of rice"));
        const auto chicken = m_reader.meal(QStringLiteral("100 g of roast chicken"));
        QCOMPARE(meal->servings.size(), 1u);
        QCOMPARE(meal->servings.front().grams, 200.);
        // Nutrients are per 100 g and the meal weighs 200 g, so twice its value must equal the sum
        // of both parts: 130 and 170 kcal give 150 per 100 g.
        for (const auto nutrient : {FoodTable::Calories, FoodTable::Protein, FoodTable::Iron})
            QCOMPARE(meal->nutrients[nutrient] * 2, rice->nutrients[nutrient] + chicken->nutrients[nutrient]);
        // Reading the same sentence again must give the same id, and another meal a different one.
        QCOMPARE(meal->id, m_reader.meal(QStringLiteral("100 g of rice and 100 g of roast chicken"))->id);
        QVERIFY(meal->id != rice->id);
    }

    // The dish that gives most of the energy, not its bread.
    void face()
    {
        QCOMPARE(m_reader.meal(QStringLiteral("an apple and a sandwich with avocado"))->kind,
                 QStringLiteral("Sandwiches"));
    }

    void strangeTexts()
    {
        // No meal may come out of these: nothing or only punctuation, a division by zero, numbers
        // without a food, joining words alone, a food that was given away again, a null character,
        // and one word of 2000 letters.
        for (const QString &text :
             {QString(), QStringLiteral(" \n,;. "), QStringLiteral("1/0"), QStringLiteral("1 1 1 1 1"),
              QStringLiteral("with with and of"), QStringLiteral("fries, gave away the fries"),
              QString(QChar(0)), QString(2000, QLatin1Char('x'))})
            QVERIFY2(!m_reader.meal(text), qPrintable(text));
        // However much is said, the answer comes.
        QVERIFY(m_reader.meal(QStringLiteral("lettuce and tomato with radishes ").repeated(80)));
    }

    // Each row of "joints.tsv" decides the sentence that stands beside it.
    void joints_data()
    {
        QTest::addColumn<QString>("row");
        const MealJoints joints(QStringLiteral(":/foods/joints.tsv"));
        for (const MealJoints::Row &row : joints.rows()) {
            if (!row.facts.isEmpty())
                QTest::newRow(qPrintable(row.example)) << shown(row);
        }
    }
    void joints()
    {
        const MealSentence sentence(m_reader.knowledge(), QString::fromUtf8(QTest::currentDataTag()),
                                    QLocale::c());
        // A sentence can be decided by several rows; the test asks only that the expected one is
        // among them, and a failure lists those that did decide.
        QStringList deciding;
        for (const MealPlates::Decision &decision : sentence.plates.decisions())
            deciding.append(shown(decision.row));
        QFETCH(const QString, row);
        QVERIFY2(deciding.contains(row), qPrintable(deciding.join(QLatin1Char('\n'))));
    }

    // A mistyped row would never count, and a long one is no spelling.
    void spellings()
    {
        for (const QStringList &row : readTabbedFile(QStringLiteral(":/foods/spellings.tsv")))
            QVERIFY2(QRegularExpression(row[0]).isValid() && row[0].size() < 70, qPrintable(row[0]));
    }

    // The tables name foods and kinds that exist.
    void tables()
    {
        QSet<QString> names;
        QSet<QString> kinds;
        for (const FoodTable::Food &food : m_table.foods()) {
            names.insert(food.name);
            kinds.insert(food.kind);
        }
        // Looks up one column of a table, counted from 0, in the known names; lines starting with
        // "#" are passed over. A failing QVERIFY leaves only this lambda, so the fillings below
        // are checked all the same.
        const auto check = [](const char *path, int column, const QSet<QString> &known) {
            QFile file(QString::fromLatin1(path));
            QVERIFY(file.open(QFile::ReadOnly));
            for (const QString &line :
                 QString::fromUtf8(file.readAll()).split(QLatin1Char('\n'), Qt::SkipEmptyParts)) {
                if (line.startsWith(QLatin1Char('#')))
                    continue;
                const QString field = line.section(QLatin1Char('\t'), column, column);
                QVERIFY2(known.contains(field), qPrintable(field));
            }
        };
        check(":/foods/pieces.tsv", 1, names + kinds);

        QFile fillings(QStringLiteral(":/foods/fillings.tsv"));
        QVERIFY(fillings.open(QFile::ReadOnly));
        QSet<QString> known = names + kinds;
        for (const QString &line : QString::fromUtf8(fillings.readAll()).split(QLatin1Char('\n'))) {
            if (line.startsWith(QLatin1Char('#')))
                continue;
            QStringList fields = line.split(QLatin1Char('\t'));
            // A line starting with "=" defines a name of its own, which is known from here on, so
            // lines that use it must come later in the file.
            if (line.startsWith(QLatin1Char('=')))
                known.insert(fields.takeFirst());
            else if (fields.size() > 1) {
                // Takes counts off before the lookup: "2 Egg; 30 Butter" becomes "Egg; Butter". A
                // number before a small letter stays, as part of the name. These must be foods; a
                // kind or a defined name isn't enough.
                fields[1].remove(QRegularExpression(QStringLiteral("\\b\\d+ (?=\\p{Lu})")));
                for (const QString &food : fields[1].split(QStringLiteral("; "), Qt::SkipEmptyParts))
                    QVERIFY2(names.contains(food), qPrintable(food));
            }
            // The remaining fields may also hold kinds or defined names. An empty line has no
            // values and passes.
            for (const QString &field : std::as_const(fields)) {
                for (const QString &value : field.split(QStringLiteral("; "), Qt::SkipEmptyParts))
                    QVERIFY2(known.contains(value), qPrintable(value));
            }
        }
    }
};

QTEST_GUILESS_MAIN(tst_Meals)
#include "tst_Meals.moc"
