/*
 * Adds two rows for a feature to a debug page: a choice that overrides its flag, and a light for
 * the flag itself. Both follow the feature's changed signal.
 */
#include "FlagRows.h"

Q_DECLARE_METATYPE(WeeklyRecapFlagOverride)

QString light(bool isOn)
{
    return isOn ? QStringLiteral("🟢") : QStringLiteral("🔴");
}

void addFlagRows(TovuDebugComponentBuilder &page, FeatureAvailability &feature)
{
    // Static, so the callbacks below can use the list without capturing it, long after this
    // function has returned.
    static const std::vector values{WeeklyRecapFlagOverride::none, WeeklyRecapFlagOverride::forceOn,
                                    WeeklyRecapFlagOverride::forceOff};
    page.addBindedRequiredSingleSelect<WeeklyRecapFlagOverride>(
        QStringLiteral("Override"),
        [feature = QPointer(&feature)](auto callback) {
            if (!feature)
                return;
            const auto deliver = [feature, callback] { callback({feature->flagOverride(), values}); };
            deliver();
            // The callback gets the current choice at once and again after each change. The
            // feature is also the context, so the connection ends with it.
            QObject::connect(feature, &FeatureAvailability::changed, feature, deliver);
        },
        [feature = QPointer(&feature)](WeeklyRecapFlagOverride value) {
            if (feature)
                feature->setFlagOverride(value);
        },
        feature.flagOverride(), values);
    page.addBindedPrimitive(QStringLiteral("Remote flag"), &feature, &FeatureAvailability::changed,
                            [&feature] { return light(feature.isFlagOn()); });
}
