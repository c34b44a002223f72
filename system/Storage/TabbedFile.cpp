/*
 * Loads a whole UTF-8 table into memory and cuts it at newlines and tabs, passing over empty
 * lines.
 */
#include "TabbedFile.h"

#include <QFile>
#include <QLoggingCategory>

Q_LOGGING_CATEGORY(tabbedFileLog, "nomivo.storage")

QList<QStringList> readTabbedFile(const QString &path)
{
    QFile file(path);
    if (!file.open(QIODevice::ReadOnly)) {
        qCWarning(tabbedFileLog) << "can't read" << path << file.errorString();
        return {};
    }
    QList<QStringList> rows;
    const QString text = QString::fromUtf8(file.readAll());
    for (const QString &line : text.split(QLatin1Char('\n'), Qt::SkipEmptyParts)) {
        // Empty fields stay, so that positions match the columns: "a", two tabs and "c" give three
        // fields.
        if (!line.startsWith(QLatin1Char('#')))
            rows.append(line.split(QLatin1Char('\t')));
    }
    return rows;
}
