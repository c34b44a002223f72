#pragma once

#include <QObject>
#include <optional>

class TrackingService;

// Reports by itself when the application is installed, launched, opened and left.
class AppLifecycleEventsEmitter : public QObject
{
    Q_OBJECT
public:
    // `sessions`: how often the application was started, this time included. Lives with the service.
    AppLifecycleEventsEmitter(TrackingService &service, std::optional<int> sessions);

private:
    void reportLaunch();

    TrackingService &m_service;
    std::optional<int> m_sessions;
};
