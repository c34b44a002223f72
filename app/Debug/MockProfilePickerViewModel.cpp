/*
 * Lists the mock profiles for a picker and stores the one chosen, which takes effect at the next
 * start through MockMode::activateStoredProfile().
 */
#include "MockProfilePickerViewModel.h"

#include "Debug/MockProfiles/Activation.h"
#include "system/Storage/Settings.h"

#include <QCoreApplication>
#include <QVariantMap>

QVariantList MockProfilePickerViewModel::profiles()
{
    QVariantList rows;
    for (const auto &profile : WeeklyRecap::MockProfile::all()) {
        rows.append(QVariantMap{{QStringLiteral("profileId"), profile.id},
                                {QStringLiteral("title"), profile.id + QStringLiteral(" · ") + profile.name},
                                {QStringLiteral("subtitle"), profile.summary}});
    }
    return rows;
}

bool MockProfilePickerViewModel::quitFor(const QString &profileId)
{
    // This stays the user's file even while a mock profile is active, and the next start looks for
    // the choice there.
    Settings &file = Settings::file();
    const bool isStored =
        profileId.isEmpty() ? file.remove(MockMode::choiceKey) : file.set(MockMode::choiceKey, profileId);
    // The choice is stored before the program is asked to end, so a failed write leaves it
    // running.
    if (isStored)
        QCoreApplication::quit();
    return isStored;
}
