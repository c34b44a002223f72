#include "GoalLooks.h"

#include "TovuKoviUIKit/Kit/ValueLooks.h"

GoalLook GoalLooks::look(int goal)
{
    const auto type = GoalType(goal);
    const KoviKit::GoalColors colors = KoviKit::goalColors(type);
    return {KoviKit::localizedTitle(type), KoviKit::symbol(type), colors.ring, colors.background,
            colors.image};
}

QList<int> GoalLooks::all()
{
    QList<int> goals;
    for (const GoalType type : allCases<GoalType>())
        goals.append(int(type));
    return goals;
}
