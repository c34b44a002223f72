#pragma once

#include "HealthStore.h"

#include "system/Storage/Database.h"

#include <QFileSystemWatcher>

// The health store of a computer that has none of its own: a file that all programs of the user share.
// `program` names the one that asks.
class LocalHealthStore : public HealthStore
{
    Q_OBJECT
public:
    explicit LocalHealthStore(const QString &program, QObject *parent = nullptr);
    ~LocalHealthStore() override;

    bool isAvailable() const override { return m_database != nullptr; }
    SharingStatus sharingStatus(HealthDataKind kind) const override;
    bool isDecided(const HealthAccess &access) const override;
    void requestAccess(const HealthAccess &access) override;

    HealthResult<std::vector<Sum>> sums(HealthDataKind kind, const QDateTime &from, const QDateTime &to,
                                        Interval interval, const QStringList &withoutSources) const override;
    HealthResult<std::vector<HealthSample>> samples(HealthDataKind kind, const QDateTime &from,
                                                    const QDateTime &to,
                                                    const QStringList &withoutSources) const override;
    HealthResult<> save(const std::vector<HealthSample> &samples) override;
    // What the user brings in from another device, in the name of that source: whole days, each with its date
    // as identifier. They replace all that the source had there. All or none.
    HealthResult<> bringIn(const QString &source, const std::vector<HealthSample> &days);

    // What the user allows of that now.
    HealthAccess allowed(const HealthAccess &of) const;
    // The user decides anew, without being asked: what is allowed of `about`, everything else is denied.
    HealthResult<> decide(const HealthAccess &about, const HealthAccess &allowed);

    // The question that the interface has to show; none when there is nothing to ask.
    const std::optional<HealthAccess> &question() const { return m_question; }
    // The user's answer, as in decide().
    void answer(HealthAccess allowed); // by value: it may be the question itself
    // The user answered neither yes nor no and may be asked again.
    void dismissQuestion();

Q_SIGNALS:
    void questionChanged();

private:
    HealthResult<std::vector<HealthSample>> read(HealthDataKind kind, const Where &condition) const;
    // Each replaces the earlier ones of the source that the condition names.
    HealthResult<> write(const QString &source, const std::vector<HealthSample> &samples,
                         const std::function<Where(const QString &identifier)> &earlier);
    qint64 lastSample() const;
    void lookForChanges();

    std::unique_ptr<Database> m_database;
    std::optional<HealthAccess> m_question;
    QFileSystemWatcher m_watcher;
    qint64 m_lastSample = 0; // row id
};
