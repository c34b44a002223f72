#pragma once

#include "ExperimentClient.h"

#include <QFileSystemWatcher>

// Decides by a file, the same for every user: {"weekly-recap": {"value": "on", "payload": …}, …}.
// A change in the file counts at once; while it can't be read, what it said before does.
class FileExperimentClient : public ExperimentClient
{
    Q_OBJECT
public:
    // What the file says nothing of is as in the other one, which ships.
    explicit FileExperimentClient(const QString &path, const QString &shipped = {});

    QFuture<Result> fetch(const TovuExperimentsUserConfiguration &user) override;
    void exposure(const QString &) override {}

private:
    void read();

    QString m_path;
    QString m_problem; // which was reported
    ExperimentVariants m_shipped;
    ExperimentVariants m_own;
    QFileSystemWatcher m_watcher;
};
