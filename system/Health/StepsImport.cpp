#include "StepsImport.h"

#include "LocalHealthStore.h"

#include "system/Time/Clock.h"
#include "system/Time/LocalTime.h"

#include <QFile>

tl::expected<int, QString> importSteps(const QString &path, LocalHealthStore &store)
{
    QFile file(path);
    if (!file.open(QIODevice::ReadOnly | QIODevice::Text))
        return tl::unexpected(file.errorString());

    constexpr int mostSteps = 500'000;              // nobody walks farther in a day
    const QDate latest = Clock::today().addDays(1); // where the phone is it may be tomorrow
    std::vector<HealthSample> samples;
    for (int line = 1; !file.atEnd(); ++line) {
        const QList<QByteArray> fields = file.readLine().trimmed().split(',');
        const QString day = QString::fromUtf8(fields.first());
        const QDate date = QDate::fromString(day, Qt::ISODate);
        bool isNumber = false;
        const int steps = fields.value(1).trimmed().toInt(&isNumber);
        const bool isPossible =
            date.isValid() && date <= latest && isNumber && steps >= 0 && steps <= mostSteps;
        if (fields.size() == 2 && isPossible) {
            samples.push_back({HealthDataKind::stepCount,
                               LocalTime::startOf(date),
                               LocalTime::startOf(date.addDays(1)),
                               double(steps),
                               {},
                               day,
                               {},
                               {}});
        } else if (line > 1 && !day.isEmpty()) {
            return tl::unexpected(
                QStringLiteral("Line %1 is no day with its steps; nothing was imported.").arg(line));
        }
    }
    if (samples.empty())
        return tl::unexpected(QStringLiteral("No line holds a day and its steps."));

    if (!store.bringIn(QStringLiteral("import-steps"), samples))
        return tl::unexpected(QStringLiteral("The health store took none of it."));
    return int(samples.size());
}
