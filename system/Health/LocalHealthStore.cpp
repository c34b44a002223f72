/*
 * Keeps health samples and the user's consents, by program, in one SQLite file. requestAccess()
 * raises a question, and answer() settles it through decide(), which stores a consent for each
 * kind; read() and save() check these, bringIn() doesn't. Both ways of writing meet in write(),
 * where a sample replaces earlier ones of its source and name. New rows get the highest rowid, so
 * m_lastSample tells lookForChanges() what is new, whether write() calls it or the watcher on the
 * database's log.
 */
#include "LocalHealthStore.h"

#include "system/Storage/AppPaths.h"
#include "system/Storage/ReadingErrors.h"
#include "system/Storage/Record.h"
#include "system/Time/LocalTime.h"

#include <algorithm>

// The conditions further down name these columns in their SQL, so a column renamed here has to be
// renamed there.
template<>
struct Table<HealthSample>
{
    static constexpr const char *name = "samples";
    static constexpr auto columns = together(
        Column("kind", &HealthSample::kind), Column("start", &HealthSample::start, ColumnKind::Indexed),
        Column("end", &HealthSample::end), Column("value", &HealthSample::value),
        Column("source", &HealthSample::source),
        Column("identifier", &HealthSample::identifier, ColumnKind::Indexed),
        Column("activity", &HealthSample::activity), Column("distance", &HealthSample::distance));
};

namespace {

// What the user decided for a program; absent: not asked.
struct Consent
{
    QString program;
    HealthDataKind kind = HealthDataKind::stepCount;
    // Empty on its own when the user was asked only about the other one.
    std::optional<bool> share;
    std::optional<bool> read;
};

} // namespace

template<>
struct Table<Consent>
{
    static constexpr const char *name = "consents";
    static constexpr auto columns =
        together(Column("program", &Consent::program), Column("kind", &Consent::kind),
                 Column("share", &Consent::share), Column("read", &Consent::read));
};

namespace {

// The kind is compared by its number in the enum, so another order of HealthDataKind would give
// stored rows another meaning.
Where consentOf(const QString &program, HealthDataKind kind)
{
    return where("program = ? AND kind = ?", program, int(kind));
}

// No database, a failed query and a missing row all come out as not asked.
std::optional<Consent> consent(Database *database, const QString &program, HealthDataKind kind)
{
    if (!database)
        return {};
    return Records::first<Consent>(*database, consentOf(program, kind)).value_or(std::nullopt);
}

// A day ends where the next date starts, not after 24 hours, as a change of the clocks makes days
// of 23 or 25.
QDateTime next(const QDateTime &start, HealthStore::Interval interval)
{
    return interval == HealthStore::Interval::Day ? LocalTime::startOf(start.date().addDays(1))
                                                  : LocalTime::of(start.addSecs(600));
}

// Spreads the sample over the intervals it lasts through.
void add(const HealthSample &sample, std::vector<HealthStore::Sum> &sums, HealthStore::Interval interval)
{
    // A sample of 200 from 10:05 to 10:25 lasts 20 minutes: with intervals of ten minutes, 50 go
    // to 10:00, 100 to 10:10 and 50 to 10:20. What lasts beyond the last interval is left out.
    const double length = double(sample.start.msecsTo(sample.end));
    // Finds the first interval that starts after the sample does; the one before it is where the
    // sample begins. This needs the sums in rising order.
    const auto after =
        std::upper_bound(sums.begin(), sums.end(), sample.start,
                         [](const QDateTime &start, const auto &sum) { return start < sum.start; });
    if (after == sums.begin())
        return;
    for (auto sum = after - 1; sum != sums.end(); ++sum) {
        // Without a length there is nothing to divide by, so the interval in which it begins gets
        // the whole value.
        if (length <= 0) {
            sum->value += sample.value;
            return;
        }
        if (sum->start >= sample.end)
            return;
        const QDateTime from = std::max(sum->start, sample.start);
        const QDateTime to = std::min(next(sum->start, interval), sample.end);
        sum->value += sample.value * double(from.msecsTo(to)) / length;
    }
}

} // namespace

LocalHealthStore::LocalHealthStore(const QString &program, QObject *parent) : HealthStore(program, parent)
{
    const QString path =
        AppPaths::applicationSupport(QStringLiteral("Health")) + QStringLiteral("/health.sqlite");
    auto opened = Database::open(path);
    if (!opened) {
        // The store then lives on without a database: reading and writing answer Unavailable, and
        // requestAccess() does nothing.
        ReadingErrors::shared().report(opened.error());
        return;
    }
    m_database = std::move(*opened);
    (void)m_database->makeTables([this] {
        return Records::createTable<HealthSample>(*m_database).and_then([this] {
            return Records::createTable<Consent>(*m_database);
        });
    });
    // Set before the watcher, so that samples from before this start aren't reported as new.
    m_lastSample = lastSample();
    // SQLite's write-ahead log, which changes when another process writes. The watcher takes only
    // a path that exists, so the tables are made first.
    m_watcher.addPath(path + QStringLiteral("-wal"));
    connect(&m_watcher, &QFileSystemWatcher::fileChanged, this, &LocalHealthStore::lookForChanges);
}

LocalHealthStore::~LocalHealthStore() = default;

HealthStore::SharingStatus LocalHealthStore::sharingStatus(HealthDataKind kind) const
{
    const auto decided = consent(m_database.get(), program(), kind);
    if (!decided)
        return SharingStatus::notDetermined;
    return decided->share.value_or(false) ? SharingStatus::sharingAuthorized : SharingStatus::sharingDenied;
}

bool LocalHealthStore::isDecided(const HealthAccess &access) const
{
    const auto decided = [&](std::optional<bool> Consent::*what) {
        return [this, what](HealthDataKind kind) {
            const auto known = consent(m_database.get(), program(), kind);
            // Tests whether there is a decision, not which one: a stored no counts as decided,
            // too.
            return known && (*known).*what;
        };
    };
    return std::all_of(access.share.begin(), access.share.end(), decided(&Consent::share)) &&
           std::all_of(access.read.begin(), access.read.end(), decided(&Consent::read));
}

void LocalHealthStore::requestAccess(const HealthAccess &access)
{
    if (!m_database)
        return;
    if (isDecided(access)) {
        Q_EMIT accessDecided();
    } else if (m_question != access) {
        // Another question takes the place of one that is still open; the same one again isn't
        // announced twice.
        m_question = access;
        Q_EMIT questionChanged();
    }
}

// What the user has allowed so far out of `of`; refused and undecided kinds are both left out.
HealthAccess LocalHealthStore::allowed(const HealthAccess &of) const
{
    HealthAccess allowed;
    for (const HealthDataKind kind : of.share | of.read) {
        const auto decided = consent(m_database.get(), program(), kind).value_or(Consent());
        if (of.share.contains(kind) && decided.share.value_or(false))
            allowed.share.insert(kind);
        if (of.read.contains(kind) && decided.read.value_or(false))
            allowed.read.insert(kind);
    }
    return allowed;
}

// Whatever is in `about` but not in `allowed` is stored as a no. Asked to read stepCount and
// heartRate and allowed only stepCount, the program gets read = false for heartRate.
HealthResult<> LocalHealthStore::decide(const HealthAccess &about, const HealthAccess &allowed)
{
    if (!m_database)
        return tl::unexpected(HealthError::Unavailable);
    const auto stored = m_database->write([&]() -> DatabaseResult<> {
        DatabaseResult<> result;
        for (const HealthDataKind kind : about.share | about.read) {
            // Starts from the stored decision, so that a question about reading alone keeps an
            // earlier answer about sharing.
            Consent decided =
                consent(m_database.get(), program(), kind).value_or(Consent{program(), kind, {}, {}});
            if (about.share.contains(kind))
                decided.share = allowed.share.contains(kind);
            if (about.read.contains(kind))
                decided.read = allowed.read.contains(kind);
            // Removing the old row first leaves one row for a program and kind.
            result = Records::remove<Consent>(*m_database, consentOf(program(), kind)).and_then([&] {
                return Records::insert(*m_database, decided).map([](qint64) {});
            });
            if (!result)
                break;
        }
        return result;
    });
    if (!stored) {
        qWarning("The decision about health data can't be stored: %s",
                 qUtf8Printable(stored.error().message));
        return tl::unexpected(HealthError::Failed);
    }
    Q_EMIT accessDecided();
    return {};
}

void LocalHealthStore::answer(HealthAccess allowed)
{
    if (!m_question)
        return;
    // Cleared before any signal goes out, so that a slot can already raise the next question.
    // decide() emits accessDecided() itself when it succeeds, so listeners get it once either way.
    const HealthAccess asked = *std::exchange(m_question, std::nullopt);
    // Whoever waits for the answer goes on, also when it could not be kept.
    if (!decide(asked, allowed))
        Q_EMIT accessDecided();
    Q_EMIT questionChanged();
}

// Stores nothing and doesn't emit accessDecided(): the kinds stay undecided, and a later request
// raises the question again.
void LocalHealthStore::dismissQuestion()
{
    if (std::exchange(m_question, std::nullopt))
        Q_EMIT questionChanged();
}

// Checks the consent for `kind` only, so the condition has to be limited to the same kind, as
// samples() does. A refusal is an error, so an empty list means that nothing matched.
HealthResult<std::vector<HealthSample>> LocalHealthStore::read(HealthDataKind kind,
                                                               const Where &condition) const
{
    if (!m_database)
        return tl::unexpected(HealthError::Unavailable);
    const auto decided = consent(m_database.get(), program(), kind);
    if (!decided || !decided->read)
        return tl::unexpected(HealthError::NotAsked);
    if (!*decided->read)
        return tl::unexpected(HealthError::Denied);
    auto samples = Records::select<HealthSample>(*m_database, condition);
    if (!samples)
        return tl::unexpected(HealthError::Failed);
    return std::move(*samples);
}

HealthResult<std::vector<HealthSample>> LocalHealthStore::samples(HealthDataKind kind, const QDateTime &from,
                                                                  const QDateTime &to,
                                                                  const QStringList &withoutSources) const
{
    Where condition = where("kind = ? AND start >= ? AND start < ?", int(kind), from, to);
    for (const QString &source : withoutSources)
        condition = std::move(condition) && where("source <> ?", source);
    // Comes after the last condition is joined, as nothing can be added with AND behind it. sums()
    // relies on this order.
    condition.sql += " ORDER BY start DESC";
    return read(kind, condition);
}

HealthResult<std::vector<HealthStore::Sum>> LocalHealthStore::sums(HealthDataKind kind, const QDateTime &from,
                                                                   const QDateTime &to, Interval interval,
                                                                   const QStringList &withoutSources) const
{
    return samples(kind, from, to, withoutSources).map([&](const std::vector<HealthSample> &found) {
        std::vector<Sum> sums;
        if (found.empty())
            return sums;
        // The newest come first, so the last one is the earliest.
        const QDateTime first = found.back().start;
        // Days start at their own beginning, ten minutes are counted from `from`. With `from` at
        // 8:00 and the first sample at 8:47, 2820 s / 600 * 600 = 2400 s, so the first interval
        // starts at 8:40.
        QDateTime start = interval == Interval::Day
                              ? LocalTime::startOf(first.date())
                              : LocalTime::of(from.addSecs(from.secsTo(first) / 600 * 600));
        for (; start < to; start = next(start, interval))
            sums.push_back({start, 0});
        for (const HealthSample &sample : found)
            add(sample, sums, interval);
        return sums;
    });
}

HealthResult<> LocalHealthStore::save(const std::vector<HealthSample> &samples)
{
    if (!m_database)
        return tl::unexpected(HealthError::Unavailable);
    // Checked before anything is written: one kind that isn't allowed refuses them all.
    for (const HealthSample &sample : samples) {
        const SharingStatus status = sharingStatus(sample.kind);
        if (status != SharingStatus::sharingAuthorized)
            return tl::unexpected(status == SharingStatus::notDetermined ? HealthError::NotAsked
                                                                         : HealthError::Denied);
    }
    return write(program(), samples,
                 [](const QString &identifier) { return where("identifier = ?", identifier); });
}

// Writes in the name of another source and asks for no consent.
HealthResult<> LocalHealthStore::bringIn(const QString &source, const std::vector<HealthSample> &days)
{
    // "2026-12-28" becomes "2026?12?28*", where ? stands for any one character and * for any rest,
    // so it matches both forms below.
    return write(source, days, [](QString date) {
        // Former versions named a day as the table did: "2026/12/28", "2026-12-28 00:00:00".
        return where("identifier GLOB ?", date.replace(u'-', u'?') + u'*');
    });
}

HealthResult<> LocalHealthStore::write(const QString &source, const std::vector<HealthSample> &samples,
                                       const std::function<Where(const QString &identifier)> &earlier)
{
    if (!m_database)
        return tl::unexpected(HealthError::Unavailable);
    const auto stored = m_database->write([&]() -> DatabaseResult<> {
        for (HealthSample sample : samples) {
            // Overrides whatever source the caller filled in.
            sample.source = source;
            // First the new one, so that it gets an id of its own and others notice the change.
            const auto added = Records::insert(*m_database, sample);
            if (!added)
                return tl::unexpected(added.error());
            // A sample without a name replaces nothing and stays beside the others.
            if (!sample.identifier)
                continue;
            // The new row has the same source and name, so it must be excepted by its rowid.
            const auto removed = Records::remove<HealthSample>(
                *m_database,
                where("source = ? AND rowid <> ?", source, *added) && earlier(*sample.identifier));
            if (!removed)
                return removed;
        }
        return {};
    });
    if (!stored) {
        qWarning("Health data can't be stored: %s", qUtf8Printable(stored.error().message));
        return tl::unexpected(HealthError::Failed);
    }
    // Only samples of other sources are reported, so the program's own need no look.
    if (source != program())
        lookForChanges();
    return {};
}

qint64 LocalHealthStore::lastSample() const
{
    // Both a failed query and an empty table, whose max() is null, give 0.
    return qint64(m_database->number("SELECT max(rowid) FROM samples").value_or(0).value_or(0));
}

// Needs an open database, which write() checks and the constructor ensures before it connects the
// watcher.
void LocalHealthStore::lookForChanges()
{
    const auto foreign = Records::select<HealthSample>(
        *m_database, where("rowid > ? AND source <> ?", m_lastSample, program()));
    // Moves past the program's own samples, too, so that they aren't searched again.
    m_lastSample = lastSample();
    QList<QDate> days;
    // A failed query counts as no news. Each day is named once, and a sample that lasts past
    // midnight counts only for the day on which it begins.
    for (const HealthSample &sample : foreign.value_or(std::vector<HealthSample>())) {
        if (!days.contains(sample.start.date()))
            days.append(sample.start.date());
    }
    if (!days.isEmpty())
        Q_EMIT daysChanged(days);
}
