#pragma once

#include "system/Application/Shared.h"

#include <QJsonArray>
#include <QJsonObject>
#include <QString>
#include <mutex>

// A failure that the program survived.
struct CrashReport
{
    QString name;
    QString reason = {};
    QString groupingHash = {}; // reports with the same one belong together; empty groups by name
    QJsonObject metadata = {};
};

// Keeps reports as lines of JSON in a file that only its owner reads, each with what happened before it.
// From any thread.
class CrashReporter : public Shared<CrashReporter>
{
public:
    explicit CrashReporter(const QString &path);

    void setUser(const QString &identifier);
    void leaveBreadcrumb(const QString &text, const QString &type = QStringLiteral("log"),
                         const QJsonObject &metadata = {});
    // False when the file could not be written.
    bool notify(const CrashReport &report);

private:
    std::mutex m_mutex;
    QString m_path;
    QString m_user;
    QJsonArray m_breadcrumbs; // the latest ones
};
