#pragma once

#include "TovuExperiments/ExperimentsService.h"

#include <QObject>

// A tester's say over a feature's flag.
enum class WeeklyRecapFlagOverride { none, forceOn, forceOff };
QString rawText(WeeklyRecapFlagOverride value);
QString description(WeeklyRecapFlagOverride value);

// Whether a feature is offered: by its flag, unless a tester decided otherwise. Follows both while running.
class FeatureAvailability : public QObject
{
    Q_OBJECT
    Q_PROPERTY(bool available READ isAvailable NOTIFY changed)
public:
    bool isAvailable() const;

    // The flag as the experiments service reports it.
    bool isFlagOn() const { return m_flagOn; }

    // Kept for the next start. In production every start begins without one.
    WeeklyRecapFlagOverride flagOverride() const { return m_override; }
    void setFlagOverride(WeeklyRecapFlagOverride value);

    // The user saw the feature, or its place. Reported once a run.
    void trackExposure();

Q_SIGNALS:
    void changed(); // of the flag or the override

protected:
    FeatureAvailability(ExperimentsService &experiments, const TovuExperimentsFlag &flag,
                        const QString &overrideKey);

private:
    ExperimentsService &m_experiments;
    TovuExperimentsFlag m_flag;
    QString m_overrideKey;
    WeeklyRecapFlagOverride m_override = WeeklyRecapFlagOverride::none;
    bool m_flagOn = false;
    bool m_exposureTracked = false;
};

class AdventCalendarAvailability : public FeatureAvailability, public Shared<AdventCalendarAvailability>
{
public:
    explicit AdventCalendarAvailability(ExperimentsService &experiments);
};

class WeeklyRecapAvailability : public FeatureAvailability, public Shared<WeeklyRecapAvailability>
{
public:
    explicit WeeklyRecapAvailability(ExperimentsService &experiments);
};
