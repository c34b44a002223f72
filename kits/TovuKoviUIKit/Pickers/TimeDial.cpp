/*
 * Keeps a time as minutes from midnight, from which the places on the wheels are derived; their
 * setters add a difference, so the other wheels stay put. Typed digits gather in m_typed, which
 * both wheels share, so endTyping() belongs between them when a figure is unfinished.
 */
#include "TimeDial.h"

#include "TovuUtils/UserLocale.h"

#include <algorithm>

TimeDial::TimeDial(QObject *parent) : QObject(parent)
{
    const QLocale locale = UserLocale::current();
    if (locale.timeFormat(QLocale::ShortFormat).contains(QLatin1Char('a'), Qt::CaseInsensitive))
        m_halves = {locale.amText(), locale.pmText()};
}

void TimeDial::setMinutes(int minutes)
{
    // The last minute is 1439, 23:59.
    minutes = std::clamp(minutes, 0, 24 * 60 - 1);
    if (minutes == m_minutes)
        return;
    m_minutes = minutes;
    Q_EMIT minutesChanged();
}

QStringList TimeDial::hourTexts() const
{
    QStringList texts;
    for (int hour = 0; hour < hoursOnWheel(); ++hour)
        texts.append(m_halves.isEmpty() ? QStringLiteral("%1").arg(hour, 2, 10, QLatin1Char('0'))
                                        : QString::number(hour == 0 ? 12 : hour));
    return texts;
}

QStringList TimeDial::minuteTexts() const
{
    QStringList texts;
    for (int minute = 0; minute < 60; ++minute)
        texts.append(QStringLiteral("%1").arg(minute, 2, 10, QLatin1Char('0')));
    return texts;
}

int TimeDial::typed(int digit, int last)
{
    // With a last of 23, 2 then 3 gives 23 and completes it. 2 then 5 would be 25, so 5 begins
    // anew and is complete at once, since 50 can't fit either.
    const int figure = m_typed.value_or(0) * 10 + digit;
    const bool fits = figure <= last;
    if (m_typed && fits)
        m_typed.reset();
    else if (digit * 10 <= last)
        m_typed = digit;
    else
        m_typed.reset();
    return fits ? figure : digit;
}

bool TimeDial::typeHour(int digit)
{
    const int hour = typed(digit, m_halves.isEmpty() ? 23 : 12);
    // On a dial of twelve hours a 0 only begins a figure, and 12 stands first.
    if (hour > 0 || m_halves.isEmpty())
        setHour(hour % hoursOnWheel());
    return !m_typed;
}

bool TimeDial::typeMinute(int digit)
{
    setMinute(typed(digit, 59));
    return !m_typed;
}
