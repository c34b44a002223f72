#pragma once

#include "MockProfileWorld.h"

namespace MockMode {

// Where the choice of a profile is kept, in the user's file. Without it the user's own data is opened.
inline constexpr QLatin1StringView choiceKey("MockMode.activeProfileID");

// The first step of a start, before a setting is read or a store opened: from here on nothing that is kept
// outlives the program, and health data comes from the profile. Answers the life that MockProfileSeeder
// writes into the stores once they are open.
std::shared_ptr<const MockProfileWorld> activate(const WeeklyRecap::MockProfile &profile);
// The same for the stored choice, with settings that are kept for this profile. None, and nothing changed,
// when there is none or testers have no say here.
std::shared_ptr<const MockProfileWorld> activateStoredProfile();

} // namespace MockMode
