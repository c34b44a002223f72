#pragma once

#include "system/Application/Shared.h"

#include <QDateTime>
#include <QObject>
#include <QSet>
#include <QStringList>
#include <tl/expected.hpp>
#include <vector>

enum class HealthDataKind {
    dateOfBirth,
    biologicalSex,
    bodyMassIndex,
    height,
    bodyMass,     // grams
    activeEnergy, // kilocalories
    dietaryWater, // litres
    stepCount,
    walkingDistance, // metres
    heartRate,
    workout // kilocalories
};

inline size_t qHash(HealthDataKind kind, size_t seed = 0)
{
    return ::qHash(int(kind), seed);
}

// Why there is no answer. An answer without samples is none of these.
enum class HealthError { Unavailable, NotAsked, Denied, Failed };

template<class T = void>
using HealthResult = tl::expected<T, HealthError>;

// Kinds to be written and kinds to be read.
struct HealthAccess
{
    QSet<HealthDataKind> share;
    QSet<HealthDataKind> read;

    bool operator==(const HealthAccess &) const = default;
};

struct HealthSample
{
    HealthDataKind kind = HealthDataKind::stepCount;
    QDateTime start;
    QDateTime end;
    double value = 0;
    QString source; // the program that wrote it; the store fills it in
    // A later sample of the same program with this name replaces the earlier one.
    std::optional<QString> identifier;
    // Of a workout.
    std::optional<QString> activity;
    std::optional<double> distance; // metres

    bool operator==(const HealthSample &) const = default;
};

// What a device knows about the health of its user, from all programs. Each program asks the user before it
// reads or writes.
class HealthStore : public QObject, public Shared<HealthStore>
{
    Q_OBJECT
public:
    enum class SharingStatus { notDetermined, sharingDenied, sharingAuthorized };
    enum class Interval { TenMinutes, Day };
    struct Sum
    {
        QDateTime start;
        double value = 0;

        bool operator==(const Sum &) const = default;
    };

    // `program` names the one that asks and writes.
    explicit HealthStore(const QString &program, QObject *parent = nullptr)
        : QObject(parent), m_program(program)
    {
    }

    const QString &program() const { return m_program; }

    virtual bool isAvailable() const = 0;
    // Whether this program may write the kind. One that it only asked to read counts as denied.
    virtual SharingStatus sharingStatus(HealthDataKind kind) const = 0;
    // Whether the user has decided about all of it.
    virtual bool isDecided(const HealthAccess &access) const = 0;
    // Asks the user about what is not decided yet. accessDecided() follows, at once when nothing is left to
    // ask.
    virtual void requestAccess(const HealthAccess &access) = 0;

    // Sums of the samples that begin from `from` on and before `to`, for each interval. They start with the
    // first interval that has any; later ones without are 0.
    virtual HealthResult<std::vector<Sum>> sums(HealthDataKind kind, const QDateTime &from,
                                                const QDateTime &to, Interval interval,
                                                const QStringList &withoutSources = {}) const = 0;
    // The samples that begin in this time, the newest first.
    virtual HealthResult<std::vector<HealthSample>> samples(HealthDataKind kind, const QDateTime &from,
                                                            const QDateTime &to,
                                                            const QStringList &withoutSources = {}) const = 0;
    // All or none.
    virtual HealthResult<> save(const std::vector<HealthSample> &samples) = 0;

Q_SIGNALS:
    void accessDecided();
    // Another program wrote samples of these days.
    void daysChanged(const QList<QDate> &days);

private:
    const QString m_program;
};
