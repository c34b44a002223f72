#include "RecipeTimes.h"

#include "TovuUtils/Format.h"

namespace {
constexpr int minute = 60;
constexpr int hour = 60 * minute;
} // namespace

QString RecipeTimes::text(int seconds)
{
    const int minutes = seconds / minute;
    if (seconds < hour)
        return seconds == minute ? QStringLiteral("1 min") : Format::shortDurationText(seconds);
    const QString hours = QStringLiteral("%1 h").arg(minutes / 60);
    return minutes % 60 == 0 ? hours : hours + QStringLiteral("\u00a0%1 min").arg(minutes % 60);
}

QString RecipeTimes::wholeText(int working, int waiting)
{
    if (working + waiting <= 0)
        return {};
    if (waiting < hour || working <= 0)
        return text(working + waiting);
    // In whole hours: nobody looks at the clock for the rest, and a card is narrow.
    return QStringLiteral("%1 + %2 h").arg(text(working)).arg((waiting + hour / 2) / hour);
}
