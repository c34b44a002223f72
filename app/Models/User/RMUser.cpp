/*
 * Gives a new user the locale's region, or US when that is empty.
 */
#include "RMUser.h"

#include "TovuUtils/UserLocale.h"

QString RMUser::defaultRegion()
{
    const QString region = UserLocale::region();
    return region.isEmpty() ? QStringLiteral("US") : region;
}
