#pragma once

#include "EventValue.h"
#include "Trackers/Tracker.h"

#include "TovuLogger/TovuLogger.h"
#include "system/Application/Shared.h"

#include <QObject>
#include <memory>
#include <vector>

struct TrackingConfiguration
{
    std::optional<QString> userIdentifier;
    QString appStoreIdentifier;
    bool shouldTrackUserIdentifier = true;
};

// The name of something that is known about the user, of its own type so that it can't be taken for a value.
struct TovuUserProperty
{
    const char *name;
    constexpr explicit TovuUserProperty(const char *text) : name(text) {}
};

// An event is a struct with a fixed eventName. When it has parameters(), they are sent with it.
template<class T>
concept TovuAnalyticsEvent = requires { T::eventName; };

// Which value counts when an event and what is sent along with it name the same parameter.
enum class TovuAnalyticsTrackingParametersConflictResolutionStrategy {
    useNestedParameter,
    useAssociatedParameter
};

// Where the application reports what happens. Every tracker hears it, in the order in which they were added.
class TrackingService : public QObject, public Shared<TrackingService>
{
    Q_OBJECT
public:
    using Trackers = std::vector<std::unique_ptr<TovuTrackerBaseDescriptor>>;
    using ConflictResolution = TovuAnalyticsTrackingParametersConflictResolutionStrategy;

    explicit TrackingService(TrackingConfiguration configuration = {}, Trackers trackers = {},
                             std::shared_ptr<TovuLoggerDescriptor> logger = {});
    ~TrackingService() override;

    template<TovuAnalyticsEvent Event>
    void track(const Event &event)
    {
        if constexpr (requires { event.parameters(); })
            send(Event::eventName, event.parameters());
        else
            send(Event::eventName, std::nullopt);
    }

    // An event together with the parameters of something else.
    template<TovuAnalyticsEvent Event, class Parameters>
    void track(const Event &event, const Parameters &associated,
               ConflictResolution strategy = ConflictResolution::useNestedParameter)
    {
        if constexpr (requires { event.parameters(); })
            send(Event::eventName, merged(event.parameters(), associated.parameters(), strategy));
        else
            send(Event::eventName, associated.parameters());
    }

    // For the few events that also count as a conversion; report the event itself first.
    template<TovuAnalyticsEvent Event>
        requires(Event::isConversion)
    void trackConversion(const Event &)
    {
        tell(&TovuTrackerBaseDescriptor::trackConversion, QString::fromUtf8(Event::eventName));
    }

    void trackAdRevenue(const TovuTrackingAdRevenueEvent &event,
                        const std::optional<QJsonObject> &parameters = {})
    {
        tell(&TovuTrackerBaseDescriptor::trackAdRevenue, event, parameters);
    }
    void trackAdDisplayed() { tell(&TovuTrackerBaseDescriptor::trackAdDisplayed); }

    // An absent value changes nothing.
    template<class T>
    void setUserProperty(TovuUserProperty property, const T &value)
    {
        if (const QJsonValue plain = eventValue(value); !plain.isUndefined())
            tell(&TovuTrackerBaseDescriptor::setUserProperty, property.name, plain);
    }
    template<class T>
    void appendUserProperty(TovuUserProperty property, const T &value)
    {
        if (const QJsonValue plain = eventValue(value); !plain.isUndefined())
            tell(&TovuTrackerBaseDescriptor::appendUserProperty, property.name, plain);
    }
    template<class Number>
        requires std::is_arithmetic_v<Number>
    void incrementUserProperty(TovuUserProperty property, Number by)
    {
        QJsonValue number = eventValue(by);
        if constexpr (std::is_integral_v<Number>) {
            if (!std::in_range<qint64>(by)) // the clients add numbers that have a sign
                number = std::numeric_limits<qint64>::max();
        }
        tell(&TovuTrackerBaseDescriptor::incrementUserProperty, property.name, number);
    }
    void removeUserProperty(TovuUserProperty property)
    {
        tell(&TovuTrackerBaseDescriptor::removeUserProperty, property.name);
    }

    void setUserIdentifier(const std::optional<QString> &identifier);
    QString appStoreIdentifier() const { return m_configuration.appStoreIdentifier; }

    void attAuthorizationStatusDidChange(TrackingAuthorizationStatus status)
    {
        tell(&TovuTrackerBaseDescriptor::attAuthorizationStatusDidChange, status);
    }
    void refreshATTAuthorizationStatus(TrackingAuthorizationStatus status)
    {
        tell(&TovuTrackerBaseDescriptor::refreshATTAuthorizationStatus, status);
    }

    // The attribution client's answer; it may come on any thread.
    void didReceiveConversionData(const QJsonObject &data);
    void didFailConversionData(const QString &problem);

    void addTracker(std::unique_ptr<TovuTrackerBaseDescriptor> tracker);
    // The first one of this type.
    template<class Tracker>
    Tracker *tracker() const
    {
        for (const auto &tracker : m_trackers) {
            if (auto *found = dynamic_cast<Tracker *>(tracker.get()))
                return found;
        }
        return nullptr;
    }

private:
    template<class... Parameters, class... Arguments>
    void tell(void (TovuTrackerBaseDescriptor::*operation)(Parameters...), const Arguments &...arguments)
    {
        for (const auto &tracker : m_trackers)
            (tracker.get()->*operation)(arguments...);
    }
    static QJsonObject merged(QJsonObject own, const QJsonObject &associated, ConflictResolution strategy);
    void send(const char *eventName, const std::optional<QJsonObject> &parameters);

    TrackingConfiguration m_configuration;
    Trackers m_trackers;
    std::shared_ptr<TovuLoggerDescriptor> m_logger;
};

// For screens and managers, one line each: track(Event::OpenCalendar{}). Without a tracking service, as in
// most tests, nothing happens.
template<TovuAnalyticsEvent Event>
void track(const Event &event)
{
    if (TrackingService::exists())
        TrackingService::shared().track(event);
}

template<TovuAnalyticsEvent Event>
void trackConversion(const Event &event)
{
    if (TrackingService::exists())
        TrackingService::shared().trackConversion(event);
}

template<class T>
void setUserProperty(TovuUserProperty property, const T &value)
{
    if (TrackingService::exists())
        TrackingService::shared().setUserProperty(property, value);
}

template<class Number>
void incrementUserProperty(TovuUserProperty property, Number by)
{
    if (TrackingService::exists())
        TrackingService::shared().incrementUserProperty(property, by);
}

inline void removeUserProperty(TovuUserProperty property)
{
    if (TrackingService::exists())
        TrackingService::shared().removeUserProperty(property);
}
