/*
 * Turns a figure and its goal into a line of text, a symbol and a tone. Most metrics are held
 * directly against their goal, while a calorie balance first gets a verdict and then a separate
 * tone: the words say what happened, the tone whether that suits the plan. A weight goal takes two
 * steps, as the constructor settles its kind and distance and trendStatus() puts them into words.
 */
#include "TrendStatus.h"

#include "Models/User/Pace.h"
#include "TovuKoviKit/Health/DailyFacts.h"
#include "TovuKoviKit/Units/Units.h"

#include <cmath>

namespace {

const QString up = QStringLiteral("arrow.up.circle.fill");
const QString down = QStringLiteral("arrow.down.circle.fill");
const QString done = QStringLiteral("checkmark.circle.fill");
const QString careful = QStringLiteral("exclamationmark.triangle.fill");

} // namespace

TrendStatus TrendStatus::untilYesterday() const
{
    // An empty text means that there is no line, so it must not be wrapped in a sentence, which
    // would make it one.
    return {text.isEmpty() ? text : qtTrId("Trends.status.untilYesterday").arg(text), symbol, tone};
}

TrendStatus TrendStatus::againstUsualNeeds() const
{
    return {text.isEmpty() ? text : qtTrId("Trends.status.usualNeeds").arg(text), symbol, tone};
}

TrendStatus status(TrendMetric metric, double value, const TrendGoals &goals)
{
    if (metric == TrendMetric::calorieBalance)
        return balanceStatus(value, goals.balance);
    const std::optional<double> aim = goal(metric, goals);
    if (!aim)
        return {};
    // How far off is still right on it.
    const double tolerance = metric == TrendMetric::nutrition     ? DailyFacts::nearTarget
                             : metric == TrendMetric::expenditure ? 0.1
                                                                  : 0;
    // The distance counts as a share of the goal. For an expenditure goal of 2000, 1850 is 0.075
    // off and good, while 1800 is exactly 0.1 off and goes on to the checks below.
    if (std::abs(value - *aim) / *aim < tolerance)
        return {qtTrId("Trends.status.good"), done, TrendStatus::Good};
    if (value < *aim)
        return {qtTrId("Trends.status.lowerThanGoal"), down, TrendStatus::Warning};
    if (metric != TrendMetric::nutrition)
        return {qtTrId("Trends.status.higherThanGoal"), up, TrendStatus::Good};
    if (!goals.judgesExcess)
        return {};
    return {qtTrId("Trends.status.higherThanGoal"), up, TrendStatus::Warning};
}

BalanceVerdict balanceVerdict(double kilocalories)
{
    // Rounded first, so that a fraction of a kilocalorie can't tip the verdict. A balance of
    // exactly aboutEven, either way, is still balanced.
    const double whole = std::round(kilocalories);
    return whole > DailyFacts::aboutEven    ? BalanceVerdict::gain
           : whole < -DailyFacts::aboutEven ? BalanceVerdict::loss
                                            : BalanceVerdict::balanced;
}

QString title(BalanceVerdict verdict)
{
    switch (verdict) {
    case BalanceVerdict::gain:
        return qtTrId("Trends.balance.gain");
    case BalanceVerdict::loss:
        return qtTrId("Trends.balance.loss");
    case BalanceVerdict::balanced:
        break;
    }
    return qtTrId("Trends.balance.balanced");
}

TrendStatus::Tone balanceTone(double kilocalories, std::optional<double> goal)
{
    if (!goal)
        return TrendStatus::Neutral;
    const double whole = std::round(kilocalories);
    const BalanceVerdict verdict = balanceVerdict(kilocalories);
    if (*goal == 0) {
        if (verdict == BalanceVerdict::balanced)
            return TrendStatus::Good;
        return std::abs(whole) <= 150 ? TrendStatus::Neutral : TrendStatus::Warning;
    }
    const BalanceVerdict wanted = *goal < 0 ? BalanceVerdict::loss : BalanceVerdict::gain;
    // This has to come before the comparison with the wanted verdict: balanced is never the wanted
    // one, so it would end as a warning.
    if (verdict == BalanceVerdict::balanced)
        return TrendStatus::Neutral;
    if (verdict != wanted)
        return TrendStatus::Warning;
    // 100 less than planned is as good, and so is up to 500 more.
    const double more = (whole - *goal) * (*goal < 0 ? -1 : 1);
    // With a goal of -500, a balance of -450 gives more = -50 and is good. At -350 it is -150, and
    // at -1100 it is 600: both are neutral.
    return more >= -100 && more <= 500 ? TrendStatus::Good : TrendStatus::Neutral;
}

TrendStatus balanceStatus(double kilocalories, std::optional<double> goal)
{
    const BalanceVerdict verdict = balanceVerdict(kilocalories);
    const QString symbol = verdict == BalanceVerdict::gain   ? up
                           : verdict == BalanceVerdict::loss ? down
                                                             : QStringLiteral("equal.circle.fill");
    return {title(verdict), symbol, balanceTone(kilocalories, goal)};
}

WeightGoalStatus::WeightGoalStatus(const TargetWeight &target, double currentKg,
                                   const WeightProgress &progress)
    : caution(target.caution(progress))
{
    const double difference =
        Pace::difference(Units::shownBodyWeight(currentKg), Units::shownBodyWeight(target.kilograms));
    remainingKg = std::abs(difference);
    isAbove = difference > 0;
    // A caution outranks a target that is reached. When neither applies, kind keeps its initial
    // toGoal.
    if (!caution.isEmpty())
        kind = Kind::needsCare;
    else if (progress.isReached)
        kind = target.goal == WeightGoalType::maintain ? Kind::inRange : Kind::goalReached;
}

TrendStatus WeightGoalStatus::trendStatus() const
{
    switch (kind) {
    case Kind::goalReached:
        return {qtTrId("Trends.weight.goalReached"), done, TrendStatus::Good};
    case Kind::inRange:
        return {qtTrId("Trends.weight.inRange"), done, TrendStatus::Good};
    case Kind::needsCare:
        return {caution, careful, TrendStatus::Warning};
    case Kind::toGoal:
        break;
    }
    // The arrow shows the way that is left to go, not the side on which the weight stands.
    return {qtTrId("Trends.weight.toGoal").arg(numberWithUnitText(TrendMetric::weight, remainingKg)),
            isAbove ? down : up, TrendStatus::Neutral};
}
