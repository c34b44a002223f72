/*
 * Sends log entries to a crash reporter in two ways, each with its own threshold: as a report, as
 * a breadcrumb, or as both. The logger asks logLevel() first and then calls log(), which compares
 * the entry with each threshold by itself. The reporter is held by reference and has to outlive
 * this object.
 */
#include "CrashLogDestination.h"

#include "LogLevels.h"

#include "system/Log/CrashReporter.h"

#include <algorithm>

namespace {

QJsonObject placeOf(const TovuLoggerMetadata &metadata)
{
    const QString module = metadata.moduleBundleIdentifier;
    // The module's key is there even without a module, with null as its value.
    return {{"currentThread", metadata.place.currentThread},
            {"fileName", metadata.place.fileName},
            {"functionName", metadata.place.functionName},
            {"lineNumber", metadata.place.lineNumber},
            {"mainBundleIdentifier", metadata.mainBundleIdentifier},
            {"moduleBundleIdentifier", module.isEmpty() ? QJsonValue() : QJsonValue(module)}};
}

QString groupingHash(const QString &name, const TovuLoggerMetadata &metadata)
{
    // Reports with the same text from the same function share a group. The line number is left
    // out, so that moving code within its file doesn't split one.
    QString owner = '[' + metadata.mainBundleIdentifier + ']';
    if (!metadata.moduleBundleIdentifier.isEmpty())
        owner += " [" + metadata.moduleBundleIdentifier + ']';
    return owner + '-' + metadata.place.fileName + '-' + metadata.place.functionName + '-' + name;
}

} // namespace

CrashLogDestination::CrashLogDestination(TovuLoggerLogLevel breadcrumbLogLevel,
                                         TovuLoggerLogLevel errorNotificationLogLevel,
                                         CrashReporter &reporter)
    : m_breadcrumbLogLevel(breadcrumbLogLevel), m_errorNotificationLogLevel(errorNotificationLogLevel),
      m_reporter(reporter)
{
}

TovuLoggerLogLevel CrashLogDestination::logLevel() const
{
    // The lower threshold lets through all that either way needs: with breadcrumbs from Info and
    // reports from Error, this is Info.
    return std::min(m_breadcrumbLogLevel, m_errorNotificationLogLevel);
}

void CrashLogDestination::log(const TovuLog &entry, const TovuLoggerMetadata &metadata)
{
    const bool isPrivate = entry.access == TovuLog::Access::Private;
    // Replaced before anything is built from it, so the private text reaches neither the report,
    // its grouping hash nor the breadcrumb.
    const QString message = isPrivate ? QStringLiteral("[PRIVATE] REDACTED") : entry.message;
    // Not an either-or: with the thresholds above, an Error entry is reported and then leaves a
    // breadcrumb as well, while a Notice only leaves the breadcrumb.
    if (entry.logLevel >= m_errorNotificationLogLevel)
        m_reporter.notify({.name = message,
                           .groupingHash = groupingHash(message, metadata),
                           .metadata = placeOf(metadata)});
    if (entry.logLevel < m_breadcrumbLogLevel)
        return;

    const QString text =
        QStringLiteral("%1 %2 - [%3] - %4")
            .arg(metadata.modulePrefix, LogLevels::emoji(entry.logLevel), metadata.logPrefix, message);
    QJsonObject details = placeOf(metadata);
    details.insert("message", text);
    details.insert("logLevel", LogLevels::name(entry.logLevel));
    m_reporter.leaveBreadcrumb(text, entry.logLevel < TovuLoggerLogLevel::Error ? "log" : "error", details);
}

void CrashLogDestination::log(const TovuError &error, const TovuLoggerMetadata &metadata)
{
    // No threshold is compared here, and no breadcrumb is left. The place lies one level deeper
    // than for a message, under "LoggerMetadata".
    m_reporter.notify({.name = error.description, .metadata = {{"LoggerMetadata", placeOf(metadata)}}});
}
