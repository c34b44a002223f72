#include "NamedMeal.h"

#include "TovuUtils/PlainWords.h"

#include <QRegularExpression>
#include <set>

namespace {

// In English and French, without accents. "Breakfast" alone may be a burrito, and "dinner" a roll.
const std::pair<MealType, const char *> waysToSay[] = {
    {MealType::breakfast, "(for|at) (my )?breakfast|(au|pour le|pour mon) (petit|ptit) dej(euner)?"},
    {MealType::lunch, "(for|at) (my )?lunch|(au|pour le|pour mon) dejeuner|(a|ce|pour) midi"},
    {MealType::dinner, "(for|at) (my )?(dinner|supper)|(au|pour le|pour mon) (diner|souper)"},
    {MealType::snack,
     "(for|as) (a|my) snack|(au|pour le|pour mon) gouter|(en|comme) (en cas|encas|collation)"},
};
// What was left of yesterday's dinner is eaten today. But "for lunch yesterday's pizza" is a lunch.
constexpr auto notYesterday = "(?! (d )?(yesterday|last night|hier)\\b(?! s\\b))";

} // namespace

std::optional<MealType> namedMeal(const QString &description)
{
    const QString text = plainWords(description).join(u' ');
    std::set<MealType> meals;
    for (const auto &[meal, ways] : waysToSay) {
        if (text.contains(
                QRegularExpression(QStringLiteral("\\b(%1)\\b%2")
                                       .arg(QLatin1StringView(ways), QLatin1StringView(notYesterday)))))
            meals.insert(meal);
    }
    return meals.size() == 1 ? std::optional(*meals.begin()) : std::nullopt;
}
