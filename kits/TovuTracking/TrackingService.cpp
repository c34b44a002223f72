/*
 * Passes reports on to the trackers through tell(), one after another in list order. Event
 * parameters are merged first if the caller adds some, then limited in depth once, so that all
 * trackers get the same object. The user identifier stays in the configuration for trackers that
 * join later. Conversion data changes to this object's thread before the list of trackers is read.
 */
#include "TrackingService.h"

namespace {

constexpr int deepest = 2;

// Parameters may hold parameters, three levels in all. What lies deeper is taken for a loop and sent empty.
QJsonObject limited(QJsonObject parameters, bool &cut, int depth = 0)
{
    for (auto entry = parameters.begin(); entry != parameters.end(); ++entry) {
        // Arrays are no objects here and pass unchanged, whatever they hold.
        if (!entry.value().isObject())
            continue;
        cut = cut || depth == deepest;
        // The outermost object has depth 0. In {"a":{"b":{"c":{"d":1}}}} the value of "c" is met
        // at depth 2, so {"a":{"b":{"c":{}}}} is sent and cut becomes true.
        entry.value() = depth == deepest ? QJsonObject() : limited(entry.value().toObject(), cut, depth + 1);
    }
    return parameters;
}

} // namespace

TrackingService::TrackingService(TrackingConfiguration configuration, Trackers trackers,
                                 std::shared_ptr<TovuLoggerDescriptor> logger)
    : m_configuration(std::move(configuration)), m_trackers(std::move(trackers)), m_logger(std::move(logger))
{
    // Tells the trackers given at construction; addTracker() does the same for later ones.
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
        // Own {"a":1} and associated {"a":2,"b":3} give {"a":1,"b":3} with useNestedParameter and
        // {"a":2,"b":3} with useAssociatedParameter.
        if (strategy == ConflictResolution::useAssociatedParameter || !own.contains(entry.key()))
            own.insert(entry.key(), entry.value());
    }
    return own;
}

void TrackingService::send(const char *eventName, const std::optional<QJsonObject> &parameters)
{
    const QString name = QString::fromUtf8(eventName);
    if (!parameters) {
        tell(&TovuTrackerBaseDescriptor::track, name, std::nullopt);
        return;
    }
    bool cut = false;
    const QJsonObject sent = limited(*parameters, cut);
    if (cut && m_logger) {
        m_logger->log(
            TovuError(QStringLiteral("The parameters of \"%1\" appear to be recursive. They were cut at "
                                     "depth %2.")
                          .arg(name)
                          .arg(deepest + 1)));
    }
    tell(&TovuTrackerBaseDescriptor::track, name, sent);
}

void TrackingService::didReceiveConversionData(const QJsonObject &data)
{
    // Runs at once on this object's thread and is queued from any other. The lambda holds its own
    // copy of the data, since a queued call outlives the caller's reference.
    QMetaObject::invokeMethod(
        this, [this, data] { tell(&TovuTrackerBaseDescriptor::didReceiveConversionData, data); });
}

void TrackingService::didFailConversionData(const QString &problem)
{
    QMetaObject::invokeMethod(
        this, [this, problem] { tell(&TovuTrackerBaseDescriptor::didFailConversionData, problem); });
}
