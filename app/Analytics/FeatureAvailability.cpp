/*
 * Combines an experiment flag with an override from the settings into one answer, and emits
 * changed() when either input gets a new value. The signal may come without a new answer: if the
 * flag flips under forceOn, isAvailable() stays true. The subclasses only supply the flag's name
 * and the settings key.
 */
#include "FeatureAvailability.h"

#include "TovuUtils/ApplicationEnvironment.h"
#include "system/Storage/Settings.h"

// These words are stored in the settings and compared by the constructor, so changing one would
// lose overrides that are already saved.
QString rawText(WeeklyRecapFlagOverride value)
{
    switch (value) {
    case WeeklyRecapFlagOverride::forceOn:
        return QStringLiteral("forceOn");
    case WeeklyRecapFlagOverride::forceOff:
        return QStringLiteral("forceOff");
    case WeeklyRecapFlagOverride::none:
        break;
    }
    return QStringLiteral("none");
}

QString description(WeeklyRecapFlagOverride value)
{
    switch (value) {
    case WeeklyRecapFlagOverride::forceOn:
        return QStringLiteral("🟢 Force On");
    case WeeklyRecapFlagOverride::forceOff:
        return QStringLiteral("🔴 Force Off");
    case WeeklyRecapFlagOverride::none:
        break;
    }
    return QStringLiteral("🚫 No Override");
}

FeatureAvailability::FeatureAvailability(ExperimentsService &experiments, const TovuExperimentsFlag &flag,
                                         const QString &overrideKey)
    : m_experiments(experiments), m_flag(flag), m_overrideKey(overrideKey),
      m_flagOn(experiments.isFlagOn(flag))
{
    if (ApplicationEnvironment::current() != ApplicationEnvironment::Production) {
        const QString stored = Settings::shared().value(overrideKey).toString();
        // The value none isn't tried, because it, a missing setting and an unknown word all leave
        // the override at its default.
        for (const auto value : {WeeklyRecapFlagOverride::forceOn, WeeklyRecapFlagOverride::forceOff}) {
            if (stored == rawText(value))
                m_override = value;
        }
    }
    // The exchange stores the new value before the signal goes out, so slots already read the new
    // state, and a repeated value emits nothing.
    experiments.followFlag(flag, this, [this](bool on) {
        if (std::exchange(m_flagOn, on) != on)
            Q_EMIT changed();
    });
}

bool FeatureAvailability::isAvailable() const
{
    return m_override == WeeklyRecapFlagOverride::none ? m_flagOn
                                                       : m_override == WeeklyRecapFlagOverride::forceOn;
}

void FeatureAvailability::setFlagOverride(WeeklyRecapFlagOverride value)
{
    // Saved before the signal, so a slot that looks into the settings finds the new override
    // there.
    Settings::shared().set(m_overrideKey, rawText(value));
    if (std::exchange(m_override, value) != value)
        Q_EMIT changed();
}

void FeatureAvailability::trackExposure()
{
    // The exchange sets the mark and returns the old one, which lets the first call through and
    // stops later ones.
    if (!std::exchange(m_exposureTracked, true))
        m_experiments.trackFlagExposure(m_flag);
}

AdventCalendarAvailability::AdventCalendarAvailability(ExperimentsService &experiments)
    : FeatureAvailability(experiments, {"advent-calendar"},
                          QStringLiteral("DebugPreferences.adventCalendarFlagOverride"))
{
}

WeeklyRecapAvailability::WeeklyRecapAvailability(ExperimentsService &experiments)
    : FeatureAvailability(experiments, {"weekly-recap"},
                          QStringLiteral("DebugPreferences.weeklyRecapFlagOverride"))
{
}
