#include "OnboardingItems.h"

#include "TovuUtils/Enums.h"

#include <QCoreApplication>

OnboardingChoiceItem OnboardingQuestion::item(int answer, const QString &caseName) const
{
    // The one answer whose text has another name than the case that the records keep.
    const bool isBalanced = caseName == QLatin1StringView("regular");
    const QByteArray key =
        QByteArray("onboarding.") + name + '.' + (isBalanced ? QByteArray("balanced") : caseName.toLatin1());
    const QString mark = QString::fromUtf8(answers[size_t(answer)].mark);
    const bool isSymbol = !mark.isEmpty() && mark.front().unicode() < 128;

    OnboardingChoiceItem item{.title = qtTrId(key.constData())};
    if (hasSubtitles)
        item.subtitle = qtTrId((key + ".subtitle").constData());
    (isSymbol ? item.symbolName : item.emoji) = mark;
    if (mark == QLatin1StringView("cellularbars"))
        item.symbolVariableValue = double(answer + 1) / double(answers.size());
    return item;
}

#define QUESTION(Item, name, ...)                                                                            \
    template<>                                                                                               \
    const OnboardingQuestion &onboardingQuestion<Item>()                                                     \
    {                                                                                                        \
        static constexpr OnboardingAnswer answers[] = {__VA_ARGS__};                                         \
        static_assert(std::size(answers) == caseCount<Item>());                                              \
        constexpr bool hasSubtitles = std::is_same_v<Item, OnboardingActivityLevelItem>;                     \
        static constexpr OnboardingQuestion question{name, answers, hasSubtitles};                           \
        return question;                                                                                     \
    }

// clang-format off
QUESTION(OnboardingGoalItem, "goal",
    {"", "lose weight"}, {"", "maintain weight"}, {"", "gain weight"}, {"", "gain muscle"}, {"", "undecided"})
QUESTION(OnboardingOtherGoalsItem, "otherGoals",
    {"💪", "fitness", "Improve my fitness abilities"},
    {"❤️", "well_being", "Improve my general well-being"},
    {"🔋", "energy", "Boost my energy"},
    {"🌙", "sleep", "Improve my sleep"},
    {"🧘", "stress", "Reduce stress"},
    {"💕", "food_relationship", "Develop a healthy relationship with food"},
    {"🥦", "gut_health", "Improve my gut health"},
    {"📒", "nutrition", "Learn more about nutrition"})
QUESTION(OnboardingCaloriesTrackingItem, "caloriesTracking",
    {"🚀", "first_time"}, {"🤷", "tried_but_stopped"}, {"🧮", "track_calories"})
QUESTION(OnboardingObstaclesItem, "obstacles",
    {"🥱", "motivation"}, {"🍏", "eating habits"}, {"🫣", "consistency"}, {"⏱️", "busy planning"},
    {"🍗", "cooking inspiration"})
QUESTION(OnboardingMealsItem, "meals",
    {"🍳", "breakfast"}, {"🥘", "lunch"}, {"🥗", "diner"}, {"🥞", "snack"})
QUESTION(OnboardingRemindersItem, "reminders",
    {"☀️", "morning"}, {"🍽️", "before meal"}, {"🌙", "after dinner"})
QUESTION(OnboardingCookingItem, "cooking",
    {"🥘", "cook my meals"}, {"🥫", "ready made meals"}, {"🛍️", "order food"}, {"🍕", "eat outside"})
QUESTION(OnboardingWaterItem, "water",
    {"👍", "drink enough"}, {"👎", "struggle to drink"}, {"🤷", "dont know"})
QUESTION(OnboardingMacronutrientsItem, "macronutrients",
    {"😎", "know_a_lot"}, {"😄", "just_a_bit"}, {"😵‍💫", "never_heard"})
QUESTION(OnboardingChangeHabitsItem, "changeHabits",
    {"🍰", "sugar"}, {"🍔", "junk food"}, {"🍫", "impulsive snacks"}, {"🥦", "vegetables"},
    {"😣", "stress eating"}, {"🥘", "cook home"}, {"🧂", "salt"})
QUESTION(OnboardingGenderItem, "gender",
    {"Settings/Gender/male-ico", "male"}, {"Settings/Gender/female-ico", "female"},
    {"Settings/Gender/non-binary-ico", "non binary"})
QUESTION(OnboardingDietItem, "diet",
    {"🍗", "regular"}, {"🍤", "flexitarian"}, {"🐟", "pescatarian"}, {"🥚", "vegetarian"}, {"🥦", "vegan"})
QUESTION(OnboardingActivityLevelItem, "activityLevel",
    {"figure.seated.side", "sedentary"}, {"figure.walk", "moderate"}, {"figure.run", "active"},
    {"figure.strengthtraining.traditional", "veryActive"})
QUESTION(OnboardingExerciseFrequencyItem, "exerciseFrequency",
    {"cellularbars", "zero"}, {"cellularbars", "oneToTwo"}, {"cellularbars", "threeToFive"},
    {"cellularbars", "sixPlus"})
QUESTION(OnboardingSmartWatchItem, "smartWatch", {"👍", "yes"}, {"👎", "no"})
QUESTION(OnboardingSmartWatchModelItem, "smartWatchModel",
    {"", "apple watch", "Apple Watch"}, {"", "whoop", "WHOOP"}, {"", "samsung watch", "Samsung Watch"},
    {"", "garmin", "Garmin"}, {"", "huawei", "Huawei"}, {"", "amazfit", "Amazfit"}, {"", "fitbit", "Fitbit"},
    {"", "google pixel watch", "Google Pixel Watch"}, {"", "other", "Other"})
// clang-format on
