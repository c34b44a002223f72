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
