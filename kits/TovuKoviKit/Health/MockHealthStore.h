/*
 * Lets code that reads through HealthStore run on made-up figures, with access counted as decided
 * from the start.
 */
#pragma once

#include "HealthMocks.h"

#include "system/Health/HealthStore.h"

// A health store whose steps, energy and distance come from a debug tool. It keeps nothing.
class MockHealthStore : public HealthStore
{
    Q_OBJECT
public:
    MockHealthStore(const HealthDataMocking &source, const QString &program, QObject *parent = nullptr);

    bool isAvailable() const override { return true; }
    SharingStatus sharingStatus(HealthDataKind kind) const override;
    bool isDecided(const HealthAccess &) const override { return true; }
    // There is nobody to ask, so the signal goes out during this call; listeners must be connected
    // beforehand.
    void requestAccess(const HealthAccess &) override { Q_EMIT accessDecided(); }
    HealthResult<std::vector<Sum>> sums(HealthDataKind kind, const QDateTime &from, const QDateTime &to,
                                        Interval interval, const QStringList &withoutSources) const override;
    HealthResult<std::vector<HealthSample>> samples(HealthDataKind, const QDateTime &, const QDateTime &,
                                                    const QStringList &) const override
    {
        return {};
    }
    // Answers success but drops the samples, so they never show up in sums().
    HealthResult<> save(const std::vector<HealthSample> &) override { return {}; }

private:
    // Not owned: the source must outlive this store.
    const HealthDataMocking &m_source;
};
