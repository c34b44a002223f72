/*
 * Answers questions about days by reading the user's own records and the health store and adding
 * the two up per day. Most readings of sums go through sumPerDay(), which gives one slot for each
 * day from the first to the last, so an index is the distance in days from the first. The methods
 * that join both sources treat an unreadable store as having nothing, while the DatabaseResult
 * ones pass on a failure of the own records. Apart from reading, announce() spreads news of
 * changes: at once through daysChanged, and gathered per day through dataChanged.
 */
#include "HealthKitHistory.h"

#include "DailyFacts.h"

#include "TovuKoviKit/Records/DataPersistenceManager.h"
#include "system/Storage/Settings.h"
#include "system/Time/Clock.h"
#include "system/Time/LocalTime.h"

#include <algorithm>
#include <chrono>
#include <numeric>

namespace {

// Days after today have no figures yet.
QDate lastDay(const QDate &last)
{
    return std::min(last, Clock::today());
}

template<class Values>
auto series(const QDate &first, const Values &values)
{
    // The position in the values is the only thing that tells the day, so the values must start at
    // `first` and have no gaps.
    DaySeries<typename Values::value_type> days;
    days.reserve(values.size());
    for (size_t i = 0; i < values.size(); ++i)
        days.push_back({first.addDays(qint64(i)), values[i]});
    return days;
}

// Adds the value of each record to its day.
template<class Record, class Value, class Total>
void addPerDay(const std::vector<Record> &records, Value Record::*value, const QDate &first,
               std::vector<Total> &totals)
{
    for (const Record &record : records) {
        // The distance is negative for a record before the first day; such records and those past
        // the end are skipped, as they would index outside the totals.
        const qint64 day = first.daysTo(record.date.date());
        if (day >= 0 && day < qint64(totals.size()))
            totals[size_t(day)] += Total(record.*value);
    }
}

Workout workoutOf(const HealthSample &sample)
{
    // A missing or unknown activity text becomes `other`, so the workout still appears and counts.
    Workout workout(fromRawText<WorkoutActivityType>(sample.activity.value_or(QString()))
                        .value_or(WorkoutActivityType::other),
                    WorkoutOrigin::healthKit(), sample.start, {}, false);
    // Milliseconds to seconds, the unit that a workout's duration is kept in: a sample of half an
    // hour gives 1800.
    workout.duration = double(sample.start.msecsTo(sample.end)) / 1000;
    // Clamped before it becomes a whole number, so a negative energy counts as 0 and a huge one
    // stays convertible.
    workout.calories = qint64(std::clamp(sample.value, 0.0, 1e9));
    workout.setDistance(sample.distance);
    return workout;
}

} // namespace

HealthKitHistory::HealthKitHistory(DataPersistenceManager &records, HealthStore &store)
    : m_records(records), m_store(store),
      m_familySources{store.program(),
                      Settings::shared().configured(QStringLiteral("NOMIVO_FITNESS_APP"),
                                                    QStringLiteral("com.ostra.nomivo.fitness"))}
{
    m_quiet.setSingleShot(true);
    m_quiet.setInterval(std::chrono::milliseconds(100));
    connect(&m_quiet, &QTimer::timeout, this, [this] {
        // The list is emptied before the first signal. A slot that calls announce() again thus
        // fills a new list and doesn't alter the one being walked through.
        for (const QDate &day : std::exchange(m_changedDays, {}))
            Q_EMIT dataChanged(day);
    });
}

void HealthKitHistory::announce(const QList<QDate> &days)
{
    // A day announced several times during the wait is kept once, so it gives a single
    // dataChanged.
    for (const QDate &day : days) {
        if (!m_changedDays.contains(day))
            m_changedDays.append(day);
    }
    // Starting a running timer begins its 100 ms anew, so a burst of changes is held back until
    // the last of them.
    m_quiet.start();
    Q_EMIT daysChanged(days);
}

HealthResult<std::vector<double>> HealthKitHistory::sumPerDay(HealthDataKind kind, const QDate &first,
                                                              const QDate &last,
                                                              const QStringList &withoutSources) const
{
    // The range ends at the start of the day after `last`, so that the whole last day is covered.
    // Local day starts are used because a day can have 23 or 25 hours.
    return m_store
        .sums(kind, LocalTime::startOf(first), LocalTime::startOf(last.addDays(1)),
              HealthStore::Interval::Day, withoutSources)
        .map([&](const std::vector<HealthStore::Sum> &sums) {
            // Both ends count: the 3rd to the 5th gives three slots. A `last` before `first` gives
            // none, and a day without a sum stays 0.
            std::vector<double> totals(size_t(std::max<qint64>(0, first.daysTo(last) + 1)));
            for (const HealthStore::Sum &sum : sums) {
                const qint64 day = first.daysTo(sum.start.date());
                if (day >= 0 && day < qint64(totals.size()))
                    totals[size_t(day)] += sum.value;
            }
            return totals;
        });
}

int HealthKitHistory::stepsCount(const QDate &day) const
{
    const auto steps = sumPerDay(HealthDataKind::stepCount, day, day);
    // A range of one day has exactly one slot, so front() exists whenever the read succeeded. A
    // failed read counts as 0 steps.
    return steps ? int(steps->front()) : 0;
}

HealthKitDataResult<std::vector<StepSegment>> HealthKitHistory::dailySteps(const QDate &day) const
{
    using Result = HealthKitDataResult<std::vector<StepSegment>>;
    // For today the range stops at the present moment instead of running to midnight.
    const QDateTime end = std::min(Clock::now(), LocalTime::startOf(day.addDays(1)));
    const auto sums = m_store.sums(HealthDataKind::stepCount, LocalTime::startOf(day), end,
                                   HealthStore::Interval::TenMinutes);
    // Only a refusal is told apart; any other error is reported as notDetermined.
    if (!sums)
        return {sums.error() == HealthError::Denied ? Result::State::denied : Result::State::notDetermined,
                {}};
    Result result{sums->empty() ? Result::State::empty : Result::State::data, {}};
    for (const HealthStore::Sum &sum : *sums)
        result.data.push_back({sum.start, sum.value});
    return result;
}

DatabaseResult<double> HealthKitHistory::water(const QDate &day) const
{
    // The family's sources are left out of the store's sum, since their water is already among the
    // own records and would count twice. Without access the own records stand alone.
    return m_records.rows<Water>(day, day).map([&](const std::vector<Water> &own) {
        const auto others = sumPerDay(HealthDataKind::dietaryWater, day, day, m_familySources);
        return std::accumulate(own.begin(), own.end(), others ? others->front() : 0.0,
                               [](double sum, const Water &water) { return sum + water.volume; });
    });
}

DatabaseResult<std::vector<Workout>> HealthKitHistory::workouts(const QDate &first, const QDate &last) const
{
    return m_records.rows<Workout>(first, last).map([&](const std::vector<Workout> &own) {
        // Only this program's copies are left out here, whereas water() leaves out the whole
        // family's.
        const auto others = m_store.samples(HealthDataKind::workout, LocalTime::startOf(first),
                                            LocalTime::startOf(last.addDays(1)), {m_store.program()});
        std::vector<Workout> all;
        for (const HealthSample &sample : others.value_or(std::vector<HealthSample>()))
            all.push_back(workoutOf(sample));
        all.insert(all.end(), own.begin(), own.end());
        return all;
    });
}

DatabaseResult<int> HealthKitHistory::caloriesBurned(const QDate &day) const
{
    return workouts(day, day).map([&](const std::vector<Workout> &done) {
        // The sum starts with the energy of the steps and adds the workouts: 300 from steps with
        // workouts of 200 and 150 gives 650.
        return std::accumulate(done.begin(), done.end(), DailyFacts::energyOfSteps(stepsCount(day)),
                               [](int sum, const Workout &workout) { return sum + int(workout.calories); });
    });
}

HealthKitDataResult<DaySeries<>> HealthKitHistory::stepsPerDay(const QDate &first, const QDate &last) const
{
    using State = HealthKitDataResult<DaySeries<>>::State;
    const auto steps = sumPerDay(HealthDataKind::stepCount, first, lastDay(last));
    if (!steps)
        return {steps.error() == HealthError::Denied ? State::denied : State::notDetermined, {}};
    // Days without steps are zeros and not gaps, so emptiness has to be found by value. The series
    // is filled in even when the state is empty.
    const bool any = std::any_of(steps->begin(), steps->end(), [](double value) { return value > 0; });
    return {any ? State::data : State::empty, series(first, *steps)};
}

DaySeries<> HealthKitHistory::distancePerDay(const QDate &first, const QDate &last) const
{
    const auto metres = sumPerDay(HealthDataKind::walkingDistance, first, lastDay(last));
    return metres ? series(first, *metres) : DaySeries<>();
}

DaySeries<> HealthKitHistory::waterPerDay(const QDate &first, const QDate &last) const
{
    const QDate end = lastDay(last);
    // Prepared with zeros so that the own records have slots to be added to when the store can't
    // be read. The store's totals span the same days and have the same size.
    std::vector<double> litres(size_t(std::max<qint64>(0, first.daysTo(end) + 1)));
    if (const auto others = sumPerDay(HealthDataKind::dietaryWater, first, end, m_familySources))
        litres = *others;
    addPerDay(m_records.rows<Water>(first, end).value_or(std::vector<Water>()), &Water::volume, first,
              litres);
    return series(first, litres);
}

DaySeries<> HealthKitHistory::weightPerDay(const QDate &first, const QDate &last) const
{
    const QDate end = lastDay(last);
    // An empty optional marks a day without a weigh-in, which a 0 couldn't tell from a value.
    std::vector<std::optional<double>> kilograms(size_t(std::max<qint64>(0, first.daysTo(end) + 1)));
    const auto put = [&](const QDateTime &moment, double weight) {
        const qint64 day = first.daysTo(moment.date());
        if (day >= 0 && day < qint64(kilograms.size()))
            kilograms[size_t(day)] = weight;
    };
    // The latest of a day counts, the user's own entries before all others.
    auto others = m_store.samples(HealthDataKind::bodyMass, LocalTime::startOf(first),
                                  LocalTime::startOf(end.addDays(1)), {m_store.program()});
    if (others) {
        // Each put() overwrites the one before it, so of a day's samples the one nearest the front
        // of the list remains. The own entries follow afterwards for the same reason. The division
        // turns grams into kilograms.
        for (auto sample = others->rbegin(); sample != others->rend(); ++sample)
            put(sample->start, sample->value / 1000);
    }
    for (const Weight &own : m_records.rows<Weight>(first, end).value_or(std::vector<Weight>()))
        put(own.date, own.weight);

    DaySeries<> days;
    // The days come out in ascending order; HealthKitManager::syncLatestWeight() relies on this
    // when it takes the last one as the newest.
    for (size_t i = 0; i < kilograms.size(); ++i) {
        if (kilograms[i])
            days.push_back({first.addDays(qint64(i)), *kilograms[i]});
    }
    return days;
}

DaySeries<int> HealthKitHistory::caloriesBurnedPerDay(const QDate &first, const QDate &last) const
{
    const QDate end = lastDay(last);
    std::vector<int> burned(size_t(std::max<qint64>(0, first.daysTo(end) + 1)));
    // Fits because both vectors span `first` to `end`. If the steps can't be read the zeros stay
    // and the workouts are still added.
    if (const auto steps = sumPerDay(HealthDataKind::stepCount, first, end))
        std::transform(steps->begin(), steps->end(), burned.begin(), DailyFacts::energyOfSteps);
    addPerDay(workouts(first, end).value_or(std::vector<Workout>()), &Workout::calories, first, burned);
    return series(first, burned);
}
