#pragma once

#include <QMetaEnum>
#include <QString>
#include <QTime>
#include <optional>
#include <vector>

// The kit's small values. Each case is stored as the text of its name (meal types also as their number), so a
// case must never be renamed or moved.
namespace KoviKit {
Q_NAMESPACE

enum class MealType { breakfast, lunch, dinner, snack };
Q_ENUM_NS(MealType)

enum class UserActivity { sedentary, moderate, active, veryActive };
Q_ENUM_NS(UserActivity)

enum class UserFoodDiet { regular, flexitarian, pescatarian, vegetarian, vegan };
Q_ENUM_NS(UserFoodDiet)

enum class UserGender { male, female, nonBinary };
Q_ENUM_NS(UserGender)

enum class GoalType { water, steps, caloriesBurned, mealsTracked, weight, health, mindfulness };
Q_ENUM_NS(GoalType)

// The maker's apps that share these records.
enum class KoviApp { fitness, nutrition, running, yoga, mental };
Q_ENUM_NS(KoviApp)

// clang-format off
enum class WorkoutActivityType {
    running, cycling, walking, swimming, tennis, hiking, soccer, americanFootball, basketball, baseball,
    other, archery, australianFootball, badminton, bowling, boxing, climbing, cricket, crossTraining, curling,
    dance, elliptical, equestrianSports, fencing, fishing, functionalStrengthTraining, golf, gymnastics, handball, hockey,
    hunting, lacrosse, martialArts, mindAndBody, paddleSports, play, preparationAndRecovery, racquetball, rowing, rugby,
    sailing, skatingSports, snowSports, softball, squash, stairClimbing, surfingSports, tableTennis, trackAndField,
    traditionalStrengthTraining,
    volleyball, waterFitness, waterPolo, waterSports, wrestling, yoga, barre, coreTraining, crossCountrySkiing, downhillSkiing,
    flexibility, highIntensityIntervalTraining, jumpRope, kickboxing, pilates, snowboarding, stairs, stepTraining,
    wheelchairWalkPace, wheelchairRunPace,
    taiChi, mixedCardio, handCycling, discSports, fitnessGaming, tinyVolley
};
// clang-format on
Q_ENUM_NS(WorkoutActivityType)

} // namespace KoviKit

using KoviKit::GoalType;
using KoviKit::KoviApp;
using KoviKit::MealType;
using KoviKit::UserActivity;
using KoviKit::UserFoodDiet;
using KoviKit::UserGender;
using KoviKit::WorkoutActivityType;

// The text that is stored for a case.
template<class Enum>
QString rawText(Enum value)
{
    return QString::fromLatin1(QMetaEnum::fromType<Enum>().valueToKey(int(value)));
}

// The case whose stored text is exactly this one.
template<class Enum>
std::optional<Enum> fromRawText(const QString &text)
{
    const QMetaEnum cases = QMetaEnum::fromType<Enum>();
    for (int i = 0; i < cases.keyCount(); ++i) {
        if (text == QLatin1StringView(cases.key(i)))
            return Enum(cases.value(i));
    }
    return {};
}

// Every case, in the order of its declaration.
template<class Enum>
std::vector<Enum> allCases()
{
    const QMetaEnum cases = QMetaEnum::fromType<Enum>();
    std::vector<Enum> values;
    for (int i = 0; i < cases.keyCount(); ++i)
        values.push_back(Enum(cases.value(i)));
    return values;
}

// Lunch for whatever is no meal type.
MealType mealType(int number);
MealType mealType(const QString &text);

// When people have a meal. Its text is "meal.<name of the case>", its picture "Onboarding/meal-<name of the
// case>".
struct MealHours
{
    QTime usual;
    // What is eaten from this hour on belongs to it, until the next meal begins. Snacks have no such hour.
    std::optional<int> from = {};
};
MealHours mealHours(MealType meal);

// The meals as they follow each other in a day.
std::vector<MealType> mealsByTime();
// The meal that a food eaten now most likely belongs to.
MealType mealAt(const QTime &time);

// From the number that the former personal database kept.
std::optional<UserFoodDiet> userFoodDietFromFormerNumber(int number);

// Energy of an activity in metabolic equivalents (MET).
double metabolicEquivalent(WorkoutActivityType type);

// Who recorded a workout: an app of the family, or the health store when `app` is absent.
struct WorkoutOrigin
{
    std::optional<KoviApp> app;

    static WorkoutOrigin koviApp(KoviApp app) { return {app}; }
    static WorkoutOrigin healthKit() { return {}; }
    QString text() const { return app ? rawText(*app) : QStringLiteral("healthKit"); }
};
