#include "Activation.h"

#include "MockHealthSource.h"
#include "Models/MockMode.h"

#include "TovuKoviKit/Health/HealthKitManager.h"
#include "TovuUtils/ApplicationEnvironment.h"
#include "TovuUtils/Texts.h"
#include "system/Storage/AppPaths.h"
#include "system/Storage/Settings.h"
#include "system/Time/Clock.h"

std::shared_ptr<const MockProfileWorld> MockMode::activate(const WeeklyRecap::MockProfile &profile)
{
    activeProfileID = profile.id;
    Settings::file(); // stays the user's: the choice is kept there
    Settings::useMemory();
    AppPaths::useTemporarySupport();
    const auto world = std::make_shared<const MockProfileWorld>(profile, Clock::now());
    HealthKitManager::mockDataSource = std::make_shared<const MockHealthSource>(world);
    return world;
}

std::shared_ptr<const MockProfileWorld> MockMode::activateStoredProfile()
{
    Settings &settings = Settings::file();
    if (ApplicationEnvironment::current() == ApplicationEnvironment::Production ||
        !settings.contains(choiceKey))
        return {};
    Texts::install(); // their records are written in the user's language
    const auto *profile = WeeklyRecap::MockProfile::find(settings.value(choiceKey).toString());
    if (!profile) {
        settings.remove(choiceKey);
        return {};
    }
    // Records begin anew with each start; units, progress and what testers force stay with the profile.
    Settings::useFileOf(profile->id);
    return activate(*profile);
}
