// foods [--french] TEXT…: what the search finds for each text, and how it is read as a meal.
#include "backend/Foods/FoodDatabase.h"

#include <QCoreApplication>
#include <QTextStream>

int main(int argc, char **argv)
{
    const QCoreApplication application(argc, argv);
    QStringList texts = QCoreApplication::arguments().mid(1);
    const bool french = texts.removeAll(QStringLiteral("--french")) > 0;
    QTextStream out(stdout);
    if (texts.isEmpty()) {
        out << "foods [--french] \"2 eggs and toast\" …\n";
        return 2;
    }
    const auto line = [&out](const FoodTable::Food &food, double grams, const QString &portion) {
        out << "  " << food.id.leftJustified(20) << food.name << ", " << portion << ", "
            << qRound(double(food.nutrients[FoodTable::Calories]) * grams / 100) << " kcal\n";
    };
    FoodDatabase database(QStringLiteral(":/foods"));
    for (const QString &text : std::as_const(texts)) {
        out << text << "\n found:\n";
        for (const size_t place : database.search().find(text, 5, french)) {
            const FoodTable::Food &food = database.table().foods()[place];
            const FoodTable::Serving &usual = food.servings.front();
            line(food, usual.grams, QStringLiteral("%1 of %2 g").arg(usual.text).arg(usual.grams));
        }
        out << " read as a meal:\n";
        const QLocale user(french ? QLocale::French : QLocale::English);
        for (const MealItem &item : database.meals().read(text, user))
            line(*item.food, item.grams, QStringLiteral("%1 g").arg(qRound(item.grams)));
        if (const auto meal = database.meals().meal(text, user))
            out << "  called “" << meal->name << "”\n";
    }
    return 0;
}
