#include "GoalLooks.h"

#include "TovuKoviUIKit/Kit/ValueLooks.h"

namespace {

QString ringColor(GoalType goal)
{
    switch (goal) {
    case GoalType::water:
        return QStringLiteral("blue");
    case GoalType::steps:
        return QStringLiteral("steps");
    case GoalType::health:
        return QStringLiteral("pink");
    case GoalType::caloriesBurned:
    case GoalType::weight:
        return QStringLiteral("orange2");
    case GoalType::mealsTracked:
        return QStringLiteral("green");
    case GoalType::mindfulness:
        return QStringLiteral("turquoise");
    }
    return {};
}

} // namespace

GoalLook GoalLooks::look(int goal)
{
    const auto type = GoalType(goal);
    const KoviKit::GoalColors colors = KoviKit::goalColors(type);
    return {KoviKit::localizedTitle(type), KoviKit::symbol(type), ringColor(type), colors.background,
            colors.image};
}
