/*
 * Works out the weekly change, the pace and the arrival from a goal and a number of weeks, and
 * turns them into texts and a tone. The goal has to be set before begin(), which judges its
 * proposal by the flow that follows from it. The weights are fixed at construction, while the plan
 * is built again from m_weeks wherever it is needed, so nothing has to be refreshed when the weeks
 * change. Worries about the target itself, which m_ideal knows, come before those about the pace.
 */
#include "TimeToGoal.h"

#include "TovuKoviKit/Health/HealthKitPerson.h"
#include "TovuKoviKit/Units/MeasurementPreferences.h"
#include "TovuKoviKit/Units/Units.h"
#include "TovuUtils/Dates.h"
#include "TovuUtils/Format.h"
#include "system/Time/Clock.h"

#include <climits>
#include <cmath>

// m_ideal is declared before the two weights in the class and so is built first; moved below them,
// it would be read before it exists.
TimeToGoal::TimeToGoal(QObject *parent)
    : QObject(parent), m_weight(m_ideal.currentWeight()), m_end(m_ideal.end())
{
}

void TimeToGoal::begin()
{
    // Weeks that were chosen or proposed before stay, so a second call changes nothing.
    if (m_weeks >= leastWeeks)
        return;
    const int stored = UserManager::shared().userSettings().timeToGoal;
    // Anything below two weeks counts as not stored. If eight weeks are too fast, the loop tries
    // nine, ten and so on up to 52, and it stops early where the plan has no arrival.
    m_weeks = stored >= leastWeeks ? stored : 8;
    // What is proposed can be kept, unless nothing can.
    while (m_weeks < mostWeeks && bucket() == PaceBucket::aggressive && WeightPlan::in(m_weeks).days())
        ++m_weeks;
    Q_EMIT changed();
}

PaceFlow TimeToGoal::flow() const
{
    return Pace::flow(m_goal < 0 ? std::nullopt : std::optional(OnboardingGoalItem(m_goal)));
}

double TimeToGoal::perWeek() const
{
    // begin() may not have run yet, and zero weeks must not divide. From 80 to 76 kg in 8 weeks
    // this gives 0.5.
    return std::abs(m_end - m_weight) / std::max(m_weeks, 1);
}

PaceBucket TimeToGoal::bucket() const
{
    const WeightPlan plan = WeightPlan::in(m_weeks);
    const bool hasWay = flow() != PaceFlow::maintain && m_end != m_weight;
    // What the plan refuses is too fast, however gently it goes instead.
    const bool isRefused = hasWay && plan.days().value_or(INT_MAX) > 7 * m_weeks;
    // Eight weeks allow 56 days: a plan that takes 60 is refused, and one without an arrival
    // counts as INT_MAX days and is refused as well. With no way to go there is nothing to refuse,
    // and the plan's own bucket stands.
    return isRefused ? PaceBucket::aggressive : plan.bucket(flow());
}

bool TimeToGoal::isHarmful() const
{
    // Asks the plan alone, without the check for lateness in bucket(). Aggressive there but not
    // here means that the plan takes longer than asked or never arrives, which tone() shows as a
    // warning and not as critical.
    return WeightPlan::in(m_weeks).bucket(flow()) == PaceBucket::aggressive;
}

QString TimeToGoal::title() const
{
    if (flow() == PaceFlow::muscle)
        return qtTrId("onboarding.weightTarget.title.muscle");
    return m_end == m_weight  ? qtTrId("onboarding.weightTarget.title.keep")
           : m_end < m_weight ? qtTrId("onboarding.weightTarget.title.lose")
                              : qtTrId("onboarding.weightTarget.title.gain");
}

QString TimeToGoal::subtitle() const
{
    return qtTrId("onboarding.weightTarget.subtitle")
        .arg(MeasurementPreferences::symbol(MeasurementPreferences::weightUnit()));
}

QString TimeToGoal::weeklyChange() const
{
    const bool isMetric = MeasurementPreferences::usesMetricWeight();
    const QString unit = MeasurementPreferences::symbol(MeasurementPreferences::weightUnit());
    // The figures are compared below as printed text, so the same formatter has to serve the
    // comparisons and the output. It takes kilograms without a sign; a loss gets its minus here, a
    // gain its plus, and a kept weight neither.
    const auto number = [&](double kilograms) {
        const double change = isMetric ? kilograms : Units::kilogramsToPounds(kilograms);
        const bool isKept = m_end == m_weight;
        return Format::number(m_end < m_weight ? -change : change,
                              {.maximumFractionDigits = 1,
                               .sign = isKept ? NumberStyle::Sign::Never : NumberStyle::Sign::ExceptZero,
                               .rounding = NumberStyle::Rounding::HalfAwayFromZero});
    };
    if (m_ideal.needsWarning())
        return qtTrId("onboarding.idealWeight.goalTitle.maintain");
    // As fast as the promised day is reached; without one, as fast as was asked for.
    const double kept = std::abs(WeightPlan::in(m_weeks).weeklyChange());
    // A plan that moves 0.04 kg a week would print as 0, so the pace that was asked for is shown
    // with a text of its own.
    if (kept > 0 && number(kept) == number(0) && number(perWeek()) != number(0))
        return qtTrId("onboarding.weightTarget.perWeek.slowly").arg(number(perWeek()), unit);
    // If 0.52 was asked for and 0.48 is kept, both print as 0.5, and a second figure would say
    // nothing new.
    if (bucket() == PaceBucket::aggressive && kept > 0 && number(kept) != number(perWeek()))
        return qtTrId("onboarding.weightTarget.perWeek.tooFast").arg(number(perWeek()), number(kept), unit);
    return qtTrId("onboarding.weightTarget.perWeek").arg(number(kept > 0 ? kept : perWeek()), unit);
}

QString TimeToGoal::bucketTitle() const
{
    // No pace is recommended towards a weight that isn't.
    if (m_ideal.needsCare())
        return m_ideal.pill();
    return qtTrId((QByteArray("onboarding.weightTarget.pill.") + rawText(bucket()).toLatin1()).constData());
}

IdealWeightModel::Tone TimeToGoal::tone() const
{
    return m_ideal.needsCare()                  ? m_ideal.tone()
           : isHarmful()                        ? IdealWeightModel::Critical
           : bucket() == PaceBucket::aggressive ? IdealWeightModel::Warning
                                                : IdealWeightModel::Good;
}

QString TimeToGoal::headline() const
{
    // This is narrower than the needsCare() in tone() and advice(): a verdict of WithDoctor or
    // TooLight alone does not withhold the day.
    if (m_ideal.needsWarning())
        return m_ideal.warning();
    if (isHarmful())
        return qtTrId("onboarding.weightTarget.reach.aggressive");
    if (flow() == PaceFlow::maintain)
        return qtTrId("onboarding.idealWeight.goalTitle.maintain");
    const WeightPlan plan = WeightPlan::in(m_weeks);
    if (!plan.day())
        return qtTrId("onboarding.weightTarget.reach.never");
    const bool isMetric = MeasurementPreferences::usesMetricWeight();
    return qtTrId("onboarding.weightTarget.reach")
        .arg(Format::decimalText(isMetric ? m_end : Units::kilogramsToPounds(m_end), 1),
             MeasurementPreferences::symbol(MeasurementPreferences::weightUnit()), byDayText(plan));
}

QString TimeToGoal::advice() const
{
    if (m_ideal.needsCare())
        return m_ideal.advice();
    // Here the plan goes more gently than asked, so the text is about arriving later or not at
    // all, not about a fast pace.
    if (bucket() == PaceBucket::aggressive && !isHarmful())
        return WeightPlan::in(m_weeks).days() ? qtTrId("onboarding.weightTarget.reachBody.later")
                                              : qtTrId("onboarding.weightTarget.reachBody.never");
    return advice(flow(), bucket());
}

QString TimeToGoal::advice(PaceFlow flow, PaceBucket bucket)
{
    const QString key =
        QStringLiteral("onboarding.weightTarget.reachBody.") + rawText(flow) + u'.' + rawText(bucket);
    return qtTrId(key.toLatin1().constData());
}

QString TimeToGoal::dayText(const WeightPlan &plan)
{
    const std::optional<QDate> day = plan.day();
    if (!day)
        return {};
    if (!plan.isDayKnown())
        return Dates::text(*day, QStringLiteral("yMMMM"));
    const bool isThisYear = day->year() == Clock::today().year();
    return Dates::text(*day, isThisYear ? QStringLiteral("MMMMd") : QStringLiteral("yMMMMd"));
}

QString TimeToGoal::byDayText(const WeightPlan &plan)
{
    const QString day = dayText(plan);
    // Without a day the sentence would have a gap, so there is none.
    if (day.isEmpty())
        return {};
    return (plan.isDayKnown() ? qtTrId("onboarding.plan.header.byDate")
                              : qtTrId("onboarding.plan.header.byMonth"))
        .arg(day);
}

QString TimeToGoal::story() const
{
    QString name = rawText(flow());
    // Joined in camel case, so that "lose" becomes "paceLose". front() needs a character, so no
    // flow may have an empty raw text.
    name.front() = name.front().toUpper();
    return QStringLiteral("pace") + name;
}
