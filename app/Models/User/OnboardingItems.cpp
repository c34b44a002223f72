/*
 * Holds the questionnaire's answers in tables and makes the cards that show them. A table is found
 * by its enum type through onboardingQuestion(), and an answer by its enumerator's number, which
 * is its row. Titles and subtitles are looked up by ids joined from the names in the table, while
 * marks are sorted into emoji and symbols by their first character.
 */
#include "OnboardingItems.h"

#include "TovuUtils/Enums.h"

#include <QCoreApplication>

namespace {

// qtTrId returns the id itself when it has no text for it. That is taken as "no text", so optional
// subtitles come out empty instead of showing an id.
QString textIfAny(const QByteArray &id)
{
    const QString text = qtTrId(id.constData());
    return text == QLatin1StringView(id) ? QString() : text;
}

} // namespace

// For the question "goal", "title" gives "onboarding.goal.title"; item() passes an answer's name,
// or "loseWeight.subtitle", in the same way.
QString OnboardingQuestion::text(const char *what) const
{
    return textIfAny(QByteArray("onboarding.") + name + '.' + what);
}

// The answer is a row of the table and must lie within it; it is not checked here.
OnboardingChoiceItem OnboardingQuestion::item(int answer) const
{
    const OnboardingAnswer &shown = answers[answer];
    const QString mark = QString::fromUtf8(shown.mark);
    // Names of symbols and pictures begin with an ASCII letter, as "figure.walk" does, and emoji
    // lie far above 128. An empty mark counts as an emoji, which leaves both fields empty.
    const bool isSymbol = !mark.isEmpty() && mark.front().unicode() < 128;

    OnboardingChoiceItem item{.title = text(shown.name),
                              .subtitle = text((QByteArray(shown.name) + ".subtitle").constData())};
    (isSymbol ? item.symbolName : item.emoji) = mark;
    // Answers with this mark differ only in how many bars are lit: of four answers the first gets
    // 0.25, the second 0.5 and the last 1.
    if (mark == QLatin1StringView("cellularbars"))
        item.symbolVariableValue = double(answer + 1) / double(answers.size());
    return item;
}

QList<OnboardingChoiceItem> OnboardingQuestion::items() const
{
    QList<OnboardingChoiceItem> items;
    for (int answer = 0; answer < answers.size(); ++answer)
        items.append(item(answer));
    return items;
}

// Defines onboardingQuestion() for one enum. Rows must stand in the order of the enumerators,
// since they are reached by number; the assertion catches a missing or surplus row, but not two
// that are swapped. The question is built at the first call and lives until the program ends, so
// the reference may be kept. The rows are variadic because their commas would otherwise split them
// into separate macro arguments.
#define QUESTION(Item, name, ...)                                                                            \
    template<>                                                                                               \
    const OnboardingQuestion &onboardingQuestion<Item>()                                                     \
    {                                                                                                        \
        static constexpr OnboardingAnswer answers[] = {__VA_ARGS__};                                         \
        static_assert(std::size(answers) == caseCount<Item>());                                              \
        static const OnboardingQuestion question{name, {std::begin(answers), std::end(answers)}};            \
        return question;                                                                                     \
    }

// clang-format off
QUESTION(OnboardingGoalItem, "goal",
    {"loseWeight", "", "lose weight"},
    {"maintainWeight", "", "maintain weight"},
    {"gainWeight", "", "gain weight"},
    {"gainMuscle", "", "gain muscle"},
    {"undecided", "", "undecided"})
QUESTION(OnboardingOtherGoalsItem, "otherGoals",
    {"fitness", "💪", "fitness", "Improve my fitness abilities"},
    {"wellBeing", "❤️", "well_being", "Improve my general well-being"},
    {"energy", "🔋", "energy", "Boost my energy"},
    {"sleep", "🌙", "sleep", "Improve my sleep"},
    {"stress", "🧘", "stress", "Reduce stress"},
    {"foodRelationship", "💕", "food_relationship", "Develop a healthy relationship with food"},
    {"gutHealth", "🥦", "gut_health", "Improve my gut health"},
    {"nutrition", "📒", "nutrition", "Learn more about nutrition"})
QUESTION(OnboardingMealsItem, "meals",
    {"breakfast", "🍳", "breakfast"},
    {"lunch", "🥘", "lunch"},
    {"dinner", "🥗", "diner"},
    {"snack", "🥞", "snack"})
QUESTION(OnboardingRemindersItem, "reminders",
    {"morning", "☀️", "morning"},
    {"beforeMeal", "🍽️", "before meal"},
    {"afterDiner", "🌙", "after dinner"})
QUESTION(OnboardingGenderItem, "gender",
    {"male", "Settings/Gender/male-ico", "male"},
    {"female", "Settings/Gender/female-ico", "female"},
    {"nonBinary", "Settings/Gender/non-binary-ico", "non binary"})
QUESTION(OnboardingDietItem, "diet",
    {"balanced", "🍗", "regular"},
    {"flexitarian", "🍤", "flexitarian"},
    {"pescatarian", "🐟", "pescatarian"},
    {"vegetarian", "🥚", "vegetarian"},
    {"vegan", "🥦", "vegan"})
QUESTION(OnboardingActivityLevelItem, "activityLevel",
    {"sedentary", "figure.seated.side", "sedentary"},
    {"moderate", "figure.walk", "moderate"},
    {"active", "figure.run", "active"},
    {"veryActive", "figure.strengthtraining.traditional", "veryActive"})
QUESTION(OnboardingExerciseFrequencyItem, "exerciseFrequency",
    {"zero", "cellularbars", "zero"},
    {"oneToTwo", "cellularbars", "oneToTwo"},
    {"threeToFive", "cellularbars", "threeToFive"},
    {"sixPlus", "cellularbars", "sixPlus"})
// clang-format on
