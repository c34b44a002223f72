/*
 * Keeps a copy of the profile as JSON in the personal database and puts it back when a new plan is
 * given up. capture reads the profile into memory, keep stores it and kept reads it again; restore
 * writes back through putBack and then lets forget drop the table. A missing table therefore means
 * that there is nothing to put back. The optional values go through one visitor in both
 * directions, so that writing and reading agree on their names.
 */
#include "RecalculatePlanSnapshot.h"

#include "TovuKoviKit/Health/HealthKitManager.h"
#include "TovuKoviKit/Health/HealthKitPerson.h"
#include "TovuKoviKit/Records/DataPersistenceManager.h"

#include <QJsonArray>
#include <QJsonDocument>
#include <QJsonObject>

// The snapshot in the personal database. Its table is there only while a new plan is being made.
struct PlanBefore
{
    int id = 0;
    QString profile; // JSON
};

template<>
struct Table<PlanBefore>
{
    static constexpr const char *name = "PlanBefore";
    static constexpr auto columns = together(Column("id", &PlanBefore::id, ColumnKind::PrimaryKey),
                                             Column("profile", &PlanBefore::profile));
};

namespace {

Database &database()
{
    return DataManager::shared().personal();
}

// Every value with its name, to be written and to be read alike.
template<class Snapshot, class Visit>
void visit(Snapshot &snapshot, const Visit &take)
{
    // These names are the keys in the stored JSON: after a rename, a snapshot written earlier
    // would lose that value. The snapshot is const when it is written and not when it is read,
    // which is why its type is a template parameter.
    take("gender", snapshot.person.gender);
    take("height", snapshot.person.height);
    take("targetWeight", snapshot.person.targetWeight);
    take("startWeight", snapshot.person.startWeight);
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

} // namespace

RecalculatePlanSnapshot RecalculatePlanSnapshot::capture()
{
    return {HealthKitPerson::shared().userAttributes(), UserManager::shared().userSettings()};
}

DatabaseResult<> RecalculatePlanSnapshot::keep() const
{
    // These three are written in any case, so a stored snapshot is never an empty object, which
    // kept takes for none.
    QJsonObject json{{QStringLiteral("goal"), settings.goal},
                     {QStringLiteral("timeToGoal"), settings.timeToGoal},
                     {QStringLiteral("otherGoals"), QJsonArray::fromStringList(settings.otherGoals)}};
    const auto keepMoment = [&json](const char *name, const std::optional<QDateTime> &moment) {
        // Stored in UTC and turned back into local time by kept: midnight of 1 May at two hours
        // ahead of UTC is written as 22:00 on 30 April.
        if (moment)
            json[QLatin1StringView(name)] = moment->toUTC().toString(Qt::ISODateWithMs);
    };
    keepMoment("birthDate", person.birthDate);
    keepMoment("startDate", person.startDate);
    visit(*this, [&json](const char *name, const auto &value) {
        // A missing value gets no key, so it comes back as missing and not as zero.
        if (value)
            json[QLatin1StringView(name)] = *value;
    });
    const PlanBefore record{.profile = QString::fromUtf8(QJsonDocument(json).toJson(QJsonDocument::Compact))};
    return database().write([&] {
        // The row is written only if the table could be made; otherwise that error is the result.
        return Records::createTable<PlanBefore>(database()).and_then([&] {
            return Records::upsert(database(), record);
        });
    });
}

std::optional<RecalculatePlanSnapshot> RecalculatePlanSnapshot::kept()
{
    // Asked first because reading from a table that does not exist is an error in SQLite. A failed
    // count is treated as no snapshot.
    const auto tables = database().number("SELECT count(*) FROM sqlite_master WHERE name = 'PlanBefore'");
    if (!tables || tables->value_or(0) == 0)
        return {};
    // A failed read, a missing row and unreadable JSON all end in an empty object, and so in no
    // snapshot.
    const auto record = Records::first<PlanBefore>(database()).value_or(std::nullopt);
    const QJsonObject json = QJsonDocument::fromJson(record.value_or(PlanBefore()).profile.toUtf8()).object();
    if (json.isEmpty())
        return {};
    RecalculatePlanSnapshot snapshot;
    snapshot.settings.goal = json[QStringLiteral("goal")].toInt();
    // A missing number becomes -1 here, but 0 for the goal above.
    snapshot.settings.timeToGoal = json[QStringLiteral("timeToGoal")].toInt(-1);
    for (const QJsonValue &goal : json[QStringLiteral("otherGoals")].toArray())
        snapshot.settings.otherGoals.append(goal.toString());
    const auto moment = [&json](const char *name) {
        const QDateTime kept =
            QDateTime::fromString(json[QLatin1StringView(name)].toString(), Qt::ISODateWithMs);
        // A missing key gives an invalid date, which becomes an empty optional.
        return kept.isValid() ? std::optional(kept.toLocalTime()) : std::nullopt;
    };
    snapshot.person.birthDate = moment("birthDate");
    snapshot.person.startDate = moment("startDate");
    visit(snapshot, [&json]<class Value>(const char *name, std::optional<Value> &value) {
        const QJsonValue stored = json[QLatin1StringView(name)];
        // An undefined value is a key that keep left out. The others go through a variant, which
        // converts the JSON number to the type of the field.
        if (!stored.isUndefined())
            value = stored.toVariant().value<Value>();
    });
    return snapshot;
}

DatabaseResult<> RecalculatePlanSnapshot::forget()
{
    return Records::dropTable<PlanBefore>(database());
}

bool RecalculatePlanSnapshot::restore() const
{
    // The body lies in the other file. That one is written first: should the program end in between, the
    // snapshot is still there.
    const DatabaseResult<> isDone = database().write([this] {
        // The outer write is for the database with the snapshot, the inner one for the profile.
        // forget runs only after the inner one has succeeded, and an error of either is handed to
        // the outer.
        return DataPersistenceManager::shared().write([this] { return putBack(); }).and_then([] {
            return forget();
        });
    });
    // Also done after a failure, which only the result tells.
    HealthKitManager::shared().refreshAll();
    return isDone.has_value();
}

DatabaseResult<> RecalculatePlanSnapshot::putBack() const
{
    UserManager &user = UserManager::shared();
    // Both are copies from before the first write, so whatever a setter changes on the way does
    // not alter the comparisons that follow.
    const UserAttributes now = HealthKitPerson::shared().userAttributes();
    const RMUserSettings stored = user.userSettings();
    DatabaseResult<> result;
    // The first error stays, and the writes after it are skipped. The optionals are dereferenced
    // inside the lambdas, which run only when the condition has found a value.
    const auto restore = [&result](bool isChanged, const auto &write) {
        if (result && isChanged)
            result = write();
    };
    restore(person.userGender() && person.gender != now.gender,
            [&] { return user.setGender(*person.userGender()); });
    restore(person.activity != now.activity, [&] { return user.setActivityLevel(person.userActivity()); });
    restore(person.height && person.height != now.height, [&] { return user.setHeight(*person.height); });
    restore(person.targetWeight && person.targetWeight != now.targetWeight,
            [&] { return user.setTargetWeight(*person.targetWeight); });
    restore(person.birthDate && person.birthDate != now.birthDate,
            [&] { return user.setBirthDate(*person.birthDate); });
    restore(settings.goalType() != stored.goalType(), [&] { return user.setGoal(settings.goalType()); });
    restore(settings.timeToGoal != stored.timeToGoal,
            [&] { return user.setTimeToGoal(settings.timeToGoal); });
    // Follows the setters, so the start from the snapshot remains even if one of them has moved
    // it. An empty start is put back as well.
    restore(true, [this] { // the old way began where it did, not here
        return HealthKitPerson::shared().updateUserAttributes([this](UserAttributes &body) {
            body.startWeight = person.startWeight;
            body.startDate = person.startDate;
        });
    });
    // Comes last so that the targets of the snapshot replace whatever the steps above left there.
    // Only the exercise frequency is kept as it is now when the snapshot has none.
    restore(true, [&] {
        return user.updateSettings([this](RMUserSettings &record) {
            if (settings.exerciseFrequency)
                record.exerciseFrequency = settings.exerciseFrequency;
            record.otherGoals = settings.otherGoals;
            record.targetOverrides() = settings.targetOverrides();
        });
    });
    return result;
}
