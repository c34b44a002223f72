/*
 * Puts a handler in front of the one Qt had, which counts warnings and worse whose category or
 * text points at QML and then hands each message on. The counter is atomic, as messages may come
 * from several threads.
 */
#include "QmlWarnings.h"

#include <QLatin1String>
#include <QString>
#include <atomic>

namespace {

std::atomic<int> warnings = 0;
QtMessageHandler previousHandler = nullptr;

void countWarnings(QtMsgType type, const QMessageLogContext &context, const QString &text)
{
    const QLatin1String category(context.category ? context.category : "");
    const bool fromQml =
        category.startsWith(QLatin1String("qml")) || category.startsWith(QLatin1String("js")) ||
        category.startsWith(QLatin1String("qt.qml")) || category.startsWith(QLatin1String("qt.quick")) ||
        text.contains(QLatin1String(".qml:")) || text.startsWith(QLatin1String("There is no "));
    if (type != QtDebugMsg && type != QtInfoMsg && fromQml)
        ++warnings;
    previousHandler(type, context, text);
}

} // namespace

namespace QmlWarnings {

void watch()
{
    // A second install would return countWarnings itself as the previous handler, and it would
    // then call itself without end.
    if (!previousHandler)
        previousHandler = qInstallMessageHandler(countWarnings);
}

int count()
{
    return warnings;
}

} // namespace QmlWarnings
