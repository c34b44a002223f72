/*
 * Names the properties under which facts about the user reach the tracking service, each a
 * compile-time constant that callers such as KitTracking pass instead of a bare text.
 */
#pragma once

#include "TovuTracking/TrackingService.h"

// What is told about the user: setUserProperty(UserProperty::gender, "female").
namespace UserProperty {

inline constexpr TovuUserProperty gender{"gender"};
inline constexpr TovuUserProperty mainGoal{"main goal"};
inline constexpr TovuUserProperty foodDiet{"food diet"};
inline constexpr TovuUserProperty activityLevel{"activity level"};
inline constexpr TovuUserProperty measurementSystem{"measurement system"};
inline constexpr TovuUserProperty notificationAuthorization{"notif auth"};
inline constexpr TovuUserProperty timeToGoal{"time to goal"}; // weeks
inline constexpr TovuUserProperty weight{"weight"};
inline constexpr TovuUserProperty targetWeight{"target weight"};
inline constexpr TovuUserProperty height{"height"};
inline constexpr TovuUserProperty birthdate{"birthdate"}; // the year
inline constexpr TovuUserProperty age{"age"};
// The text in braces, not the constant's name, identifies a property: renaming favoriteMealsCount
// changes nothing outside the code, but changing "nb of favorite meals" makes it another property.
inline constexpr TovuUserProperty favoriteMealsCount{"nb of favorite meals"};
inline constexpr TovuUserProperty favoriteRecipesCount{"nb favorite recipes"};
inline constexpr TovuUserProperty savedMealsCount{"nb of meals saved"};
inline constexpr TovuUserProperty dailyTargetCalories{"daily target kcal"};
inline constexpr TovuUserProperty healthAccess{"apple health kit status"};
inline constexpr TovuUserProperty burrowlyUserId{"burrowly user id"};

} // namespace UserProperty
