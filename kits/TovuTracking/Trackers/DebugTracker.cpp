/*
 * Makes one line of text from each report and gives it to output(), which keeps it in a limited
 * history and passes it to the logger. The helpers above the methods write JSON values and
 * parameters in readable form.
 */
#include "DebugTracker.h"

#include <QJsonArray>
#include <QJsonDocument>

namespace {

// Counted in lines: the 501st pushes out the first.
constexpr qsizetype longestHistory = 500;

// Calls itself for the elements of an array, so nested arrays are written out too. An object
// becomes compact JSON at once, whatever it holds.
QString valueText(const QJsonValue &value)
{
    if (value.isString())
        return value.toString();
    if (value.isObject())
        return QString::fromUtf8(QJsonDocument(value.toObject()).toJson(QJsonDocument::Compact));
    // Numbers and booleans take their usual text, and null becomes an empty one.
    if (!value.isArray())
        return value.toVariant().toString();
    QStringList elements;
    // Quotes show where a text ends: ["a, b"] stays one element and does not look like two.
    // Outside an array a text has no quotes.
    for (const QJsonValue &element : value.toArray())
        elements.append(element.isString() ? u'"' + element.toString() + u'"' : valueText(element));
    return u'[' + elements.join(QStringLiteral(", ")) + u']';
}

// " key=value&key=value", or nothing at all.
QString parametersText(const std::optional<QJsonObject> &parameters)
{
    // {"a": 1, "b": [2]} gives " a=1&b=[2]". An empty object still gives the space, unlike absent
    // parameters.
    if (!parameters)
        return {};
    QStringList pairs;
    for (auto entry = parameters->begin(); entry != parameters->end(); ++entry)
        pairs.append(entry.key() + u'=' + valueText(entry.value()));
    return u' ' + pairs.join(u'&');
}

} // namespace

void DebugTracker::output(const QString &line)
{
    m_history.append(line);
    if (m_history.size() > longestHistory)
        m_history.removeFirst();
    // The history is filled by now, so it works without a logger.
    if (!m_logger)
        return;
    // With no types the loop does not run, and the logger gets nothing.
    for (qsizetype i = 0; i < m_debugTypes.size(); ++i)
        m_logger->log(TovuLog::info(line, TovuLog::Access::Private)); // it may hold ids and typed names
}

void DebugTracker::setUserIdentifier(const std::optional<QString> &identifier)
{
    output(QStringLiteral("🥷 Set UserID ") + identifier.value_or(QStringLiteral("nil")));
}

void DebugTracker::track(const QString &eventName, const std::optional<QJsonObject> &parameters)
{
    // The parameters are added after arg() has run, so a "%1" in their text stays as it is.
    output(QStringLiteral("➡️ TRACK Analytics Event '%1'").arg(eventName) + parametersText(parameters));
}

void DebugTracker::trackConversion(const QString &eventName)
{
    output(QStringLiteral("➡️ TRACK Conversion Event '%1'").arg(eventName));
}

void DebugTracker::trackAdRevenue(const TovuTrackingAdRevenueEvent &event,
                                  const std::optional<QJsonObject> &parameters)
{
    // The revenue is rounded to six significant digits for reading: 0.0123456789 is written as
    // 0.0123457.
    output(QStringLiteral("➡️ TRACK AdRevenue(%1, %2 %3)")
               .arg(event.monetizationNetwork, QString::number(event.eventRevenue), event.currencyCode) +
           parametersText(parameters));
}

void DebugTracker::attAuthorizationStatusDidChange(TrackingAuthorizationStatus status)
{
    output(QStringLiteral("➡️ TRACK AT Authorization changed to '%1'").arg(rawText(status)));
}

void DebugTracker::refreshATTAuthorizationStatus(TrackingAuthorizationStatus status)
{
    output(QStringLiteral("🔄 Refresh AT Authorization status to '%1'").arg(rawText(status)));
}

void DebugTracker::didReceiveConversionData(const QJsonObject &data)
{
    output(QStringLiteral("🎯 TRACK Conversion Data: ") + valueText(data));
}

void DebugTracker::didFailConversionData(const QString &problem)
{
    output(QStringLiteral("🎯 TRACK Conversion error: ") + problem);
}

void DebugTracker::setUserProperty(const QString &name, const QJsonValue &value)
{
    // Both texts go into one arg() call. With two calls, a "%2" within the name would be replaced
    // by the value.
    output(QStringLiteral("✅ Set property '%1' = '%2'").arg(name, valueText(value)));
}

void DebugTracker::appendUserProperty(const QString &name, const QJsonValue &value)
{
    output(QStringLiteral("✅ Append to property '%1' += '%2'").arg(name, valueText(value)));
}

void DebugTracker::removeUserProperty(const QString &name)
{
    output(QStringLiteral("❌ Remove property named '%1'").arg(name));
}
