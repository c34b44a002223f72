#pragma once

#include "ExperimentClient.h"

#include <QFileSystemWatcher>

// Decides by a file, the same for every user: {"weekly-recap": {"value": "on", "payload": …}, …}.
// A change in the file counts at once.
class FileExperimentClient : public ExperimentClient
{
    Q_OBJECT
public:
    explicit FileExperimentClient(const QString &path);

    QFuture<Result> fetch(const TovuExperimentsUserConfiguration &user) override;
    void exposure(const QString &) override {}

private:
    void read();

    QString m_path;
    QByteArray m_content;
    QFileSystemWatcher m_watcher;
};
