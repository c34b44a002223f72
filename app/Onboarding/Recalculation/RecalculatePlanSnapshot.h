#pragma once

#include "Managers/UserManager.h"
#include "TovuKoviKit/Records/UserAttributes.h"

// What making a new plan can change of a profile. It is kept beside the answers for as long as that goes on:
// a start that finds one puts the profile back.
struct RecalculatePlanSnapshot
{
    UserAttributes person;
    RMUserSettings settings;

    static RecalculatePlanSnapshot capture();

    DatabaseResult<> keep() const;
    static std::optional<RecalculatePlanSnapshot> kept();
    static DatabaseResult<> forget(); // from here on the new plan holds

    // Answers that were missing before stay as they are now, except for the activity. False when something
    // could not be stored; the snapshot is then still kept.
    bool restore() const;

private:
    DatabaseResult<> putBack() const;
};
