#include "TimeToGoal.h"

#include "TovuKoviKit/Health/HealthKitPerson.h"
#include "TovuKoviKit/Units/MeasurementPreferences.h"
#include "TovuKoviKit/Units/Units.h"
#include "TovuUtils/Dates.h"
#include "TovuUtils/Format.h"
#include "system/Time/Clock.h"

#include <cmath>

TimeToGoal::TimeToGoal(QObject *parent)
    : QObject(parent), m_weight(HealthKitPerson::shared().userAttributes().effectiveWeight()),
      m_target(HealthKitPerson::shared().userAttributes().effectiveTargetWeight()),
      m_isMetric(MeasurementPreferences::usesMetricWeight())
{
}

PaceFlow TimeToGoal::flow() const
{
    return Pace::flow(m_goal < 0 ? std::nullopt : std::optional(OnboardingGoalItem(m_goal)));
}

double TimeToGoal::perWeek() const
{
    return std::abs(m_target - m_weight) / std::max(m_weeks, 1);
}

PaceBucket TimeToGoal::bucket() const
{
    return Pace::bucket(flow(), perWeek(), m_weight);
}

QString TimeToGoal::title() const
{
    if (flow() == PaceFlow::muscle)
        return qtTrId("onboarding.weightTarget.title.muscle");
    return m_target == m_weight  ? qtTrId("onboarding.weightTarget.title.keep")
           : m_target < m_weight ? qtTrId("onboarding.weightTarget.title.lose")
                                 : qtTrId("onboarding.weightTarget.title.gain");
}

QString TimeToGoal::subtitle() const
{
    return qtTrId("onboarding.weightTarget.subtitle")
        .arg(MeasurementPreferences::symbol(MeasurementPreferences::weightUnit()));
}

QString TimeToGoal::weeklyChange() const
{
    const double change = m_isMetric ? perWeek() : Units::kilogramsToPounds(perWeek());
    const QString number = Format::number(
        change, {.maximumFractionDigits = 1, .rounding = NumberStyle::Rounding::HalfAwayFromZero});
    const QString sign = m_target == m_weight  ? QString()
                         : m_target < m_weight ? QStringLiteral("-")
                                               : QStringLiteral("+");
    return qtTrId("onboarding.weightTarget.perWeek")
        .arg(sign + number, MeasurementPreferences::symbol(MeasurementPreferences::weightUnit()));
}

QString TimeToGoal::bucketTitle() const
{
    return qtTrId((QByteArray("onboarding.weightTarget.pill.") + rawText(bucket()).toLatin1()).constData());
}

QString TimeToGoal::headline() const
{
    if (bucket() == PaceBucket::aggressive)
        return qtTrId("onboarding.weightTarget.reach.aggressive");
    const double target = m_isMetric ? m_target : Units::kilogramsToPounds(m_target);
    const QDate day = Clock::today().addDays(7 * m_weeks);
    return qtTrId("onboarding.weightTarget.reach")
        .arg(Format::integerText(target),
             MeasurementPreferences::symbol(MeasurementPreferences::weightUnit()),
             Dates::text(day, QStringLiteral("MMMMd")));
}

QString TimeToGoal::advice() const
{
    const QString key = QStringLiteral("onboarding.weightTarget.reachBody.") + rawText(flow()) +
                        QLatin1Char('.') + rawText(bucket());
    return qtTrId(key.toLatin1().constData());
}

QString TimeToGoal::story() const
{
    QString name = rawText(flow());
    name.front() = name.front().toUpper();
    return QStringLiteral("pace") + name;
}
