#include "RecalculatePlanSnapshot.h"

#include "Analytics/UserProperty.h"
#include "TovuKoviKit/Health/HealthKitManager.h"
#include "TovuKoviKit/Health/HealthKitPerson.h"
#include "system/Storage/Settings.h"

#include <QJsonArray>
#include <QJsonDocument>
#include <QJsonObject>

namespace {

const QString key = QStringLiteral("recalculatePlan.snapshot");

// Every value with its name, to be written and to be read alike.
template<class Snapshot, class Visit>
void visit(Snapshot &snapshot, const Visit &take)
{
    take("gender", snapshot.person.gender);
    take("height", snapshot.person.height);
    take("targetWeight", snapshot.person.targetWeight);
    take("activity", snapshot.person.activity);
    take("exerciseFrequency", snapshot.settings.exerciseFrequency);
    take("calorieTarget", snapshot.settings.calorieTarget);
    take("caloriesBurnedGoal", snapshot.settings.caloriesBurnedGoal);
    take("stepsGoal", snapshot.settings.stepsGoal);
    take("waterGoal", snapshot.settings.waterGoalLiters);
    take("proteinPercent", snapshot.settings.proteinPercent);
    take("carbsPercent", snapshot.settings.carbsPercent);
    take("fatPercent", snapshot.settings.fatPercent);
}

// Puts back what is stored in the kit's own units, and reports it.
template<class Value, class Reported>
bool restoreBody(std::optional<Value> UserAttributes::*field, const UserAttributes &before,
                 TovuUserProperty property, const Reported &reported)
{
    if (!(before.*field) || before.*field == HealthKitPerson::shared().userAttributes().*field)
        return true;
    const bool isStored =
        HealthKitPerson::shared()
            .updateUserAttributes([&](UserAttributes &person) { person.*field = before.*field; })
            .has_value();
    if (isStored)
        setUserProperty(property, reported);
    return isStored;
}

} // namespace

RecalculatePlanSnapshot RecalculatePlanSnapshot::capture()
{
    return {HealthKitPerson::shared().userAttributes(), UserManager::shared().userSettings()};
}

void RecalculatePlanSnapshot::keep() const
{
    QJsonObject json{{QStringLiteral("goal"), settings.goal},
                     {QStringLiteral("timeToGoal"), settings.timeToGoal},
                     {QStringLiteral("otherGoals"), QJsonArray::fromStringList(settings.otherGoals)}};
    if (person.birthDate)
        json[QStringLiteral("birthDate")] = person.birthDate->toUTC().toString(Qt::ISODateWithMs);
    visit(*this, [&json](const char *name, const auto &value) {
        if (value)
            json[QLatin1StringView(name)] = *value;
    });
    Settings::shared().set(key, QString::fromUtf8(QJsonDocument(json).toJson(QJsonDocument::Compact)));
}

std::optional<RecalculatePlanSnapshot> RecalculatePlanSnapshot::kept()
{
    const QJsonObject json =
        QJsonDocument::fromJson(Settings::shared().value(key).toString().toUtf8()).object();
    if (json.isEmpty())
        return {};
    RecalculatePlanSnapshot snapshot;
    snapshot.settings.goal = json[QStringLiteral("goal")].toInt();
    snapshot.settings.timeToGoal = json[QStringLiteral("timeToGoal")].toInt(-1);
    for (const QJsonValue &goal : json[QStringLiteral("otherGoals")].toArray())
        snapshot.settings.otherGoals.append(goal.toString());
    const QDateTime birthDate =
        QDateTime::fromString(json[QStringLiteral("birthDate")].toString(), Qt::ISODateWithMs);
    if (birthDate.isValid())
        snapshot.person.birthDate = birthDate.toLocalTime();
    visit(snapshot, [&json]<class Value>(const char *name, std::optional<Value> &value) {
        const QJsonValue stored = json[QLatin1StringView(name)];
        if (!stored.isUndefined())
            value = stored.toVariant().value<Value>();
    });
    return snapshot;
}

void RecalculatePlanSnapshot::forget()
{
    Settings::shared().remove(key);
}

bool RecalculatePlanSnapshot::restore() const
{
    UserManager &user = UserManager::shared();
    const UserAttributes now = HealthKitPerson::shared().userAttributes();
    const RMUserSettings stored = user.userSettings();
    bool isDone = true;
    const auto note = [&isDone](const DatabaseResult<> &result) { isDone = isDone && result.has_value(); };

    if (person.userGender() && person.gender != now.gender)
        note(user.setGender(*person.userGender()));
    if (person.activity != now.activity)
        note(user.setActivityLevel(person.userActivity()));
    isDone = restoreBody(&UserAttributes::height, person, UserProperty::height, person.height.value_or(0)) &&
             isDone;
    isDone = restoreBody(&UserAttributes::targetWeight, person, UserProperty::targetWeight,
                         person.targetWeight.value_or(0)) &&
             isDone;
    isDone = restoreBody(&UserAttributes::birthDate, person, UserProperty::birthdate,
                         person.birthDate.value_or(QDateTime()).date().year()) &&
             isDone;
    if (settings.goalType() != stored.goalType())
        note(user.setGoal(settings.goalType()));
    if (settings.timeToGoal != stored.timeToGoal)
        note(user.setTimeToGoal(settings.timeToGoal));
    note(user.updateSettings([this](RMUserSettings &record) {
        if (settings.exerciseFrequency)
            record.exerciseFrequency = settings.exerciseFrequency;
        record.otherGoals = settings.otherGoals;
        record.targetOverrides() = settings.targetOverrides();
    }));
    if (isDone)
        forget();
    HealthKitManager::shared().refreshAll();
    return isDone;
}
