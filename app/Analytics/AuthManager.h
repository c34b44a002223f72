#pragma once

#include "TovuTracking/Trackers/EventSink.h"

#include <QString>

class AppService;

// Gives this installation an account without a name at the cloud service, and notes there who uses it.
// Without an address for the service this is only recorded.
class AuthManager
{
public:
    AuthManager(const AppService &app, std::unique_ptr<EventSink> service);

    // Once a launch.
    void signInAnonymously();

private:
    const AppService &m_app;
    std::unique_ptr<EventSink> m_service;
};
