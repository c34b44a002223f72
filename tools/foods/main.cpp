// What the search finds for a text, and how it is read as a meal.
//   foods [--french] TEXT…
// Of a table of sentences with their language and the least and most energy that is right: those that lie
// outside.
//   foods --judge FILE.tsv
#include "backend/Foods/FoodDatabase.h"
#include "system/Storage/TabbedFile.h"

#include <QCoreApplication>
#include <QTextStream>

namespace {

double energy(const FoodTable::Food &food, double grams)
{
    // Nutrients are given per 100 g: a food with 52 kcal comes to 78 at 150 g.
    return double(food.nutrients[FoodTable::Calories]) * grams / 100;
}

void show(QTextStream &out, const FoodTable::Food &food, double grams, const QString &portion)
{
    out << "  " << food.id.leftJustified(20) << food.name << ", " << portion << ", "
        << qRound(energy(food, grams)) << " kcal\n";
}

// What the words were taken for, and for each food the row of "joints.tsv" that decided, with all that held.
void explain(QTextStream &out, const MealReader &reader, const QString &text, const QLocale &user)
{
    const MealSentence sentence(reader.knowledge(), text, user);
    // The decisions stand in the order of the parts that have a portion. The iterator therefore
    // moves on only at such a part; moving it at the others would pair foods with the wrong facts
    // and run past the end.
    auto decision = sentence.plates.decisions().begin();
    for (const MealReading::Part &part : sentence.reading.parts()) {
        out << "  " << sentence.said(part.begin, part.end).leftJustified(20) << ' ';
        if (part.portion) {
            // This refers into the sentence's plates, so `sentence` has to outlive the loop.
            const auto &[facts, row] = *decision;
            out << part.portion->food->name;
            if (!facts.isEmpty())
                out << ": " << facts.join(QStringLiteral(", ")) << " → " << row.name << " ("
                    << (row.facts.isEmpty() ? QStringLiteral("no row") : row.facts.join(QStringLiteral(", ")))
                    << ')';
            ++decision;
        } else {
            // The order of the cases matters: an unknown part is called that even if it has an
            // amount, and the word's own name is shown only when neither holds. A word without a
            // name counts as talk.
            const QString word = sentence.reading.said(part.begin).name;
            out << (part.isUnknown ? QStringLiteral("(unknown)")
                    : part.amount
                        ? QStringLiteral("(amount of what stands before)")
                        : QStringLiteral("(%1)").arg(word.isEmpty() ? QStringLiteral("talk") : word));
        }
        out << '\n';
    }
}

void showMeal(QTextStream &out, FoodDatabase &database, const QString &text, const QLocale &user)
{
    for (const MealItem &item : database.meals().read(text, user))
        show(out, *item.food, item.grams, QStringLiteral("%1 g").arg(qRound(item.grams)));
    if (const auto meal = database.meals().meal(text, user))
        out << "  called “" << meal->name << "”\n";
}

void look(QTextStream &out, FoodDatabase &database, const QString &text, bool french)
{
    out << text << "\n found:\n";
    // The search gives places in the table's foods, not the foods themselves.
    for (const size_t place : database.search().find(text, 5, french)) {
        const FoodTable::Food &food = database.table().foods()[place];
        // The first serving is taken as the usual one, so a food that is found must have at least
        // one.
        const FoodTable::Serving &usual = food.servings.front();
        show(out, food, usual.grams, QStringLiteral("%1 of %2 g").arg(usual.text).arg(usual.grams));
    }
    const QLocale user(french ? QLocale::French : QLocale::English);
    out << " read as a meal:\n";
    explain(out, database.meals(), text, user);
    out << " which makes:\n";
    showMeal(out, database, text, user);
}

// Reads each sentence as a meal, adds up the energy of its items and compares the sum with the
// bounds in the row. The columns are language, sentence, least and most. The first two have to be
// there, as they are indexed directly, while a missing bound becomes 0 through value().
void judge(QTextStream &out, FoodDatabase &database, const QString &file)
{
    int all = 0;
    int right = 0;
    int far = 0;
    for (const QStringList &row : readTabbedFile(file)) {
        const QLocale user(row[0]);
        double sum = 0;
        for (const MealItem &item : database.meals().read(row[1], user))
            sum += energy(*item.food, item.grams);
        const double least = row.value(2).toDouble();
        const double most = row.value(3).toDouble();
        // Half a kilocalorie is allowed on both sides for rounding: bounds of 100 and 150 accept
        // 99.5 to 150.5.
        const bool isRight = sum >= least - 0.5 && sum <= most + 0.5;
        // With bounds of 100 and 150, a sum is far off below 50 or above 150 * 1.5 + 5 = 230. The
        // added 5 matters for tiny meals: where most is 0, a sum of 4 is wrong but not far off.
        const bool isFar = sum < least / 2 || sum > most * 1.5 + 5;
        ++all;
        right += isRight;
        far += isFar;
        if (!isRight) {
            out << (isFar ? "!! " : "") << row[1] << ": " << qRound(sum) << " kcal, not " << least << " to "
                << most << '\n';
            showMeal(out, database, row[1], user);
        }
    }
    out << right << " of " << all << " are right, " << far << " far off\n";
}

} // namespace

int main(int argc, char **argv)
{
    const QCoreApplication application(argc, argv);
    QStringList texts = QCoreApplication::arguments().mid(1);
    // removeAll() tells how many it took out, so the options may stand anywhere, and what remains
    // in the list is only texts or files.
    const bool judges = texts.removeAll(QStringLiteral("--judge")) > 0;
    const bool french = texts.removeAll(QStringLiteral("--french")) > 0;
    QTextStream out(stdout);
    if (texts.isEmpty()) {
        out << "foods [--french] \"2 eggs and toast\" …\nfoods --judge sentences.tsv\n";
        return 2;
    }
    FoodDatabase database(QStringLiteral(":/foods"));
    for (const QString &text : std::as_const(texts))
        judges ? judge(out, database, text) : look(out, database, text, french);
    return 0;
}
