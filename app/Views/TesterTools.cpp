/*
 * Opens the testers' debug menu by a signal, which is held back in production even if somebody
 * calls for it.
 */
#include "TesterTools.h"

#include "Models/MockMode.h"
#include "TovuUtils/ApplicationEnvironment.h"

bool TesterTools::areAvailable()
{
    return ApplicationEnvironment::current() != ApplicationEnvironment::Production;
}

QString TesterTools::mockProfile()
{
    return MockMode::activeProfileID;
}

void TesterTools::presentDebugMenu()
{
    if (areAvailable())
        Q_EMIT debugMenuRequested();
}
