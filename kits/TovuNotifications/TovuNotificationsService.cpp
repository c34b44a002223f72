/*
 * Lets a caller set the mock's state by hand and announces it when it differs from the one before.
 */
#include "TovuNotificationsService.h"

void TovuNotificationsServiceMock::setRegistrationState(RegistrationState state)
{
    if (std::exchange(m_state, state) != state)
        Q_EMIT registrationStateChanged();
}

std::shared_ptr<TovuDebugComponentBuilder> TovuNotificationsServiceMock::debugComponentsBuilder()
{
    return TovuDebugComponentBuilder::make(QStringLiteral("TovuNotifications (Mock)"));
}
