/*
 * Bounds and parses the table before the store is touched, then hands over all days in one call,
 * so a bad line leaves earlier imports as they were.
 */
#include "StepsImport.h"

#include "LocalHealthStore.h"

#include "system/Time/LocalTime.h"

#include <QFile>

tl::expected<int, StepsProblem> importSteps(const QString &path, LocalHealthStore &store, const QLocale &user)
{
    constexpr qint64 largest = 40'000'000; // has more lines than are read
    QFile file(path);
    if (!file.open(QIODevice::ReadOnly))
        return tl::unexpected(StepsProblem{StepsProblem::NoFile});
    if (file.size() > largest)
        return tl::unexpected(StepsProblem{StepsProblem::TooLong});
    // The read is bounded too, as the file may have grown since its size was asked.
    const auto days = readStepsTable(file.read(largest), user);
    if (!days)
        return tl::unexpected(days.error());

    // 8042 steps on 2026-01-31 last until the start of 2026-02-01, not for a fixed 24 hours, as
    // clocks may change.
    std::vector<HealthSample> samples;
    for (const auto &[date, steps] : *days)
        samples.push_back({HealthDataKind::stepCount,
                           LocalTime::startOf(date),
                           LocalTime::startOf(date.addDays(1)),
                           double(steps),
                           {},
                           date.toString(Qt::ISODate),
                           {},
                           {}});
    // Under another source name, the days of earlier imports would stay beside the new ones.
    if (!store.bringIn(QStringLiteral("import-steps"), samples))
        return tl::unexpected(StepsProblem{StepsProblem::NotStored});
    return int(samples.size());
}
