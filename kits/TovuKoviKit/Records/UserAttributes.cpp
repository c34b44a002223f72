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
