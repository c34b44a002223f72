/*
 * Works out which days a span of time covers, and the dates and labels along its axis. A range is
 * counted from a given day by a number of spans, negative ones going back, and includes both its
 * first and last day. The two short spans are fixed numbers of days, while the longer ones follow
 * the calendar and vary in length.
 */
#include "TrendRange.h"

#include "TovuUtils/Dates.h"

namespace {

QDate moved(const QDate &day, TrendFrequency frequency, int spans)
{
    switch (frequency) {
    case TrendFrequency::sevenDays:
        return day.addDays(7 * spans);
    case TrendFrequency::thirtyDays:
        return day.addDays(30 * spans);
    case TrendFrequency::sixMonths:
        return day.addMonths(6 * spans);
    case TrendFrequency::oneYear:
        break;
    }
    return day.addYears(spans);
}

} // namespace

QString title(TrendFrequency frequency)
{
    switch (frequency) {
    case TrendFrequency::sevenDays:
        return qtTrId("Trends.frequency.sevenDays");
    case TrendFrequency::thirtyDays:
        return qtTrId("Trends.frequency.thirtyDays");
    case TrendFrequency::sixMonths:
        return qtTrId("Trends.frequency.sixMonths");
    case TrendFrequency::oneYear:
        break;
    }
    return qtTrId("Trends.frequency.oneYear");
}

QString accessibilityLabel(TrendFrequency frequency)
{
    switch (frequency) {
    case TrendFrequency::sevenDays:
        return qtTrId("Trends.frequency.sevenDays.accessibilityLabel");
    case TrendFrequency::thirtyDays:
        return qtTrId("Trends.frequency.thirtyDays.accessibilityLabel");
    case TrendFrequency::sixMonths:
        return qtTrId("Trends.frequency.sixMonths.accessibilityLabel");
    case TrendFrequency::oneYear:
        break;
    }
    return qtTrId("Trends.frequency.oneYear.accessibilityLabel");
}

QString reportedName(TrendFrequency frequency)
{
    // In the order of the enum, and left untranslated so that a name is the same in every
    // language.
    static constexpr const char *names[] = {"7 days", "30 days", "6 months", "1 year"};
    return QLatin1StringView(names[int(frequency)]);
}

TrendRange::TrendRange(TrendFrequency span, int spansBack, const QDate &day)
    : frequency(span), offset(spansBack), today(day), last(moved(day, span, spansBack))
{
    // The day is added before going back, which matters at the end of a month: with last on 28
    // February, half a year begins on 1 September, not on 29 August. A week up to 15 June begins
    // on 9 June.
    first = moved(last.addDays(1), frequency, -1);
}

QList<QDate> TrendRange::axisDates() const
{
    QList<QDate> dates;
    // Thirty days get five dates: 0, 7, 14, 21 and 28 days after the first.
    if (frequency == TrendFrequency::sevenDays || frequency == TrendFrequency::thirtyDays) {
        for (QDate day = first; day <= last;
             day = day.addDays(frequency == TrendFrequency::sevenDays ? 1 : 7))
            dates.append(day);
        return dates;
    }
    const QDate month = Dates::startOfMonth(first);
    // A range from 16 December starts at 1 January, as 1 December lies before it; one that begins
    // on the first of a month keeps that day.
    for (QDate day = month < first ? month.addMonths(1) : month; day <= last; day = day.addMonths(1))
        dates.append(day);
    return dates;
}

QString TrendRange::axisLabel(const QDate &day) const
{
    static constexpr const char *fields[] = {"EEEEE", "MMMd", "MMM", "MMMMM"};
    return Dates::text(day, QLatin1StringView(fields[int(frequency)]));
}
