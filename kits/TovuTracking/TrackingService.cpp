#include "TrackingService.h"

namespace {

// Parameters may hold parameters, three levels in all. What lies deeper is taken for a loop and sent empty.
QJsonObject limited(QJsonObject parameters, int depth = 0)
{
    constexpr int deepest = 2;
    for (auto entry = parameters.begin(); entry != parameters.end(); ++entry) {
        if (entry.value().isObject())
            entry.value() = depth < deepest ? limited(entry.value().toObject(), depth + 1) : QJsonObject();
    }
    return parameters;
}

} // namespace

TrackingService::TrackingService(TrackingConfiguration configuration, Trackers trackers)
    : m_configuration(std::move(configuration)), m_trackers(std::move(trackers))
{
    setUserIdentifier(m_configuration.userIdentifier);
}

TrackingService::~TrackingService() = default;

void TrackingService::setUserIdentifier(const std::optional<QString> &identifier)
{
    m_configuration.userIdentifier = identifier;
    if (m_configuration.shouldTrackUserIdentifier)
        tell(&TovuTrackerBaseDescriptor::setUserIdentifier, identifier);
}

void TrackingService::addTracker(std::unique_ptr<TovuTrackerBaseDescriptor> tracker)
{
    if (m_configuration.shouldTrackUserIdentifier)
        tracker->setUserIdentifier(m_configuration.userIdentifier);
    m_trackers.push_back(std::move(tracker));
}

QJsonObject TrackingService::merged(QJsonObject own, const QJsonObject &associated,
                                    ConflictResolution strategy)
{
    for (auto entry = associated.begin(); entry != associated.end(); ++entry) {
        if (strategy == ConflictResolution::useAssociatedParameter || !own.contains(entry.key()))
            own.insert(entry.key(), entry.value());
    }
    return own;
}

void TrackingService::send(const char *eventName, const std::optional<QJsonObject> &parameters)
{
    tell(&TovuTrackerBaseDescriptor::track, QString::fromUtf8(eventName),
         parameters ? std::optional(limited(*parameters)) : std::nullopt);
}

void TrackingService::didReceiveConversionData(const QJsonObject &data)
{
    QMetaObject::invokeMethod(
        this, [this, data] { tell(&TovuTrackerBaseDescriptor::didReceiveConversionData, data); });
}

void TrackingService::didFailConversionData(const QString &problem)
{
    QMetaObject::invokeMethod(
        this, [this, problem] { tell(&TovuTrackerBaseDescriptor::didFailConversionData, problem); });
}
