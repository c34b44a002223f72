#include "UserAttributes.h"

namespace {

template<class Enum>
std::optional<Enum> read(const std::optional<QString> &text)
{
    return text ? fromRawText<Enum>(*text) : std::nullopt;
}

double byGender(std::optional<UserGender> gender, double male, double female, double other)
{
    return gender == UserGender::male ? male : gender == UserGender::female ? female : other;
}

} // namespace

double UserAttributes::effectiveWeight() const
{
    return weight ? *weight : byGender(userGender(), 90, 77, 80);
}

double UserAttributes::effectiveTargetWeight() const
{
    return targetWeight ? *targetWeight : effectiveWeight();
}

double UserAttributes::effectiveHeight() const
{
    return height ? *height : byGender(userGender(), 178, 164, 170);
}

bool UserAttributes::aimsLower() const
{
    if (!targetWeight)
        return false;
    // Without a start, a target that was reached may lie a little below, too.
    return *targetWeight < (startWeight ? *startWeight : effectiveWeight() - 1);
}

void UserAttributes::beginWay(const QDateTime &moment)
{
    startWeight = effectiveWeight();
    startDate = moment;
}

void UserAttributes::weigh(double kilograms, const QDate &day, bool isLatest)
{
    if (startDate && startDate->date() == day)
        startWeight = kilograms;
    if (!isLatest)
        return; // an entry for an old day doesn't change what the person weighs now
    if (targetWeight && !startWeight)
        startWeight = effectiveWeight(); // up to now the way began wherever the weight was
    weight = kilograms;
}

std::optional<UserGender> UserAttributes::userGender() const
{
    return read<UserGender>(gender);
}

UserActivity UserAttributes::userActivity() const
{
    return read<UserActivity>(activity).value_or(UserActivity::sedentary);
}

std::optional<UserFoodDiet> UserAttributes::userFoodDiet() const
{
    return read<UserFoodDiet>(foodDiet);
}
