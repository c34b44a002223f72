/*
 * Gives each authorization status a fixed English text that does not depend on the user's
 * language.
 */
#include "Tracker.h"

QString rawText(TrackingAuthorizationStatus status)
{
    switch (status) {
    case TrackingAuthorizationStatus::notDetermined:
        return QStringLiteral("not determined");
    case TrackingAuthorizationStatus::restricted:
        return QStringLiteral("restricted");
    case TrackingAuthorizationStatus::denied:
        return QStringLiteral("denied");
    case TrackingAuthorizationStatus::authorized:
        return QStringLiteral("authorized");
    }
    // Reached only when a number outside the four named values was cast to the enum.
    return QStringLiteral("unknown");
}
