// import-steps FILE.csv: puts daily steps into the health store, as a phone's step counter would. Each line
// holds a day and its steps, "2026-01-31,8042"; a first line with names is passed over. A second import of a
// day replaces the first. A running application notices by itself.
#include "system/Health/LocalHealthStore.h"
#include "system/Time/Clock.h"
#include "system/Time/LocalTime.h"

#include <QCoreApplication>
#include <QFile>
#include <QTextStream>

int main(int argc, char **argv)
{
    QCoreApplication application(argc, argv);
    QCoreApplication::setApplicationName(QStringLiteral("nomivo"));
    QTextStream errors(stderr);
    QFile file(application.arguments().value(1));
    if (argc != 2 || !file.open(QIODevice::ReadOnly | QIODevice::Text)) {
        errors << "import-steps FILE.csv, with a day and its steps on each line: 2026-01-31,8042\n";
        return 2;
    }

    std::vector<HealthSample> samples;
    for (int line = 1; !file.atEnd(); ++line) {
        const QList<QByteArray> fields = file.readLine().trimmed().split(',');
        const QString day = QString::fromUtf8(fields.first());
        const QDate date = QDate::fromString(day, Qt::ISODate);
        bool isNumber = false;
        const int steps = fields.value(1).trimmed().toInt(&isNumber);
        if (fields.size() == 2 && date.isValid() && isNumber && steps >= 0) {
            samples.push_back({HealthDataKind::stepCount,
                               LocalTime::startOf(date),
                               LocalTime::startOf(date.addDays(1)),
                               double(steps),
                               {},
                               day,
                               {},
                               {}});
        } else if (line > 1 && !day.isEmpty()) {
            errors << "Line " << line << " is no day with its steps; nothing was imported.\n";
            return 1;
        }
    }

    LocalHealthStore store(QStringLiteral("import-steps"));
    const HealthAccess access{{HealthDataKind::stepCount}, {}};
    store.requestAccess(access);
    store.answer(access);
    if (!store.save(samples)) {
        errors << "The health store took none of it.\n";
        return 1;
    }
    QTextStream(stdout) << samples.size() << " days imported.\n";
    return 0;
}
