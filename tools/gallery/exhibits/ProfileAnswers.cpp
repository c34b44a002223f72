/*
 * Lists the genders as options and stores the one that was picked. The raw text in an option's
 * "value" is what saveGender expects back. An answer goes to the person's attributes first and to
 * the tracking properties after that.
 */
#include "ProfileAnswers.h"

#include "TovuKoviUIKit/Kit/TrackingManager.h"
#include "TovuKoviUIKit/Kit/ValueLooks.h"

#include "TovuKoviKit/Health/HealthKitPerson.h"

QVariantList ProfileAnswers::genders()
{
    QVariantList options;
    for (const UserGender gender : {UserGender::male, UserGender::female, UserGender::nonBinary}) {
        options.append(QVariantMap{{QStringLiteral("value"), rawText(gender)},
                                   {QStringLiteral("title"), KoviKit::localizedName(gender)},
                                   {QStringLiteral("picto"), KoviKit::icon(gender)},
                                   {QStringLiteral("isPreselected"), KoviKit::isSelected(gender)}});
    }
    return options;
}

bool ProfileAnswers::saveGender(const QString &gender)
{
    const auto saved = HealthKitPerson::shared().updateUserAttributes([&](UserAttributes &person) {
        person.gender = gender.isEmpty() ? std::nullopt : std::optional(gender);
    });
    // Tracking follows only what was stored, so after a failed write its property still agrees
    // with the old answer.
    if (!saved)
        return false;
    if (gender.isEmpty())
        TrackingManager::shared().unsetUserProperty(TovuKoviUIKitUserProperty::gender);
    else
        TrackingManager::shared().setUserProperty(gender, TovuKoviUIKitUserProperty::gender);
    return true;
}
