#pragma once

#include <QString>

// Testers can run the application on a made-up person instead of the user's own data. Settled before
// anything is opened, and the same until the program ends.
namespace MockMode {

inline QString activeProfileID; // empty: the user's own data

inline bool isActive()
{
    return !activeProfileID.isEmpty();
}

// Stands in the keys of what is kept for each person.
inline QString owner()
{
    return isActive() ? activeProfileID : QStringLiteral("user");
}

} // namespace MockMode
