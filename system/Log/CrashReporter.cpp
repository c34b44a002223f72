/*
 * Appends each report to a file as one line of JSON, with the user and the latest breadcrumbs.
 * setUser() and leaveBreadcrumb() change only memory, which notify() then reads; one mutex guards
 * all three.
 */
#include "CrashReporter.h"

#include <QDateTime>
#include <QFile>
#include <QJsonDocument>

namespace {

constexpr int keptBreadcrumbs = 25;
constexpr qint64 largestFile = 1'000'000;

QString now()
{
    return QDateTime::currentDateTimeUtc().toString(Qt::ISODateWithMs);
}

} // namespace

CrashReporter::CrashReporter(const QString &path) : m_path(path)
{
    // A missing file has size 0. The size is checked only here, so within one run the file can
    // grow past the limit.
    if (QFile(m_path).size() > largestFile)
        QFile::remove(m_path);
}

void CrashReporter::setUser(const QString &identifier)
{
    const std::lock_guard lock(m_mutex);
    m_user = identifier;
}

void CrashReporter::leaveBreadcrumb(const QString &text, const QString &type, const QJsonObject &metadata)
{
    const std::lock_guard lock(m_mutex);
    m_breadcrumbs.append(
        QJsonObject{{"time", now()}, {"text", text}, {"type", type}, {"metadata", metadata}});
    // The 26th breadcrumb pushes out the oldest.
    if (m_breadcrumbs.size() > keptBreadcrumbs)
        m_breadcrumbs.removeFirst();
}

bool CrashReporter::notify(const CrashReport &report)
{
    const std::lock_guard lock(m_mutex);
    const QJsonObject line{{"time", now()},
                           {"user", m_user},
                           {"name", report.name},
                           {"reason", report.reason},
                           {"groupingHash", report.groupingHash},
                           {"metadata", report.metadata},
                           {"breadcrumbs", m_breadcrumbs}};
    QFile file(m_path);
    const QByteArray bytes = QJsonDocument(line).toJson(QJsonDocument::Compact) + '\n';
    // The permissions are narrowed before the first byte is written. The flush brings out write
    // errors that the buffer would hide until later.
    return file.open(QIODevice::Append) && file.setPermissions(QFile::ReadOwner | QFile::WriteOwner) &&
           file.write(bytes) == bytes.size() && file.flush();
}
