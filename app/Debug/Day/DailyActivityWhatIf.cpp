/*
 * Turns a set of inputs, first copied from the user's profile and then changed through the
 * properties, into texts and three cards. production() and exploratory() both go through
 * calculation(), which packs the current inputs into a DailyCalorieCalculation, while pace() works
 * from the two weights and isMaintaining() alone. Nothing is cached: a getter computes anew from
 * the members when it is called, so cards that are read after the same change agree with each
 * other.
 */
#include "DailyActivityWhatIf.h"

#include "Managers/WeightPlan.h"
#include "TovuKoviKit/Health/CalorieConstants.h"
#include "TovuKoviKit/Health/HealthKitPerson.h"

#include <cmath>

namespace {

// Indexed by m_exerciseFrequency, which therefore has to stay within 0 to 4. The dash and the ×
// are not ASCII, so exploratory() has to read the entries as UTF-8.
constexpr const char *exerciseLabels[] = {"None", "1–2×", "3–4×", "5–6×", "Daily"};

QString number(double value, int decimals, const char *unit)
{
    return QString::number(value, 'f', decimals) + QString::fromUtf8(unit);
}

QString energy(int value, const char *unit = " kcal")
{
    return QString::number(value) + QString::fromLatin1(unit);
}

QString signedEnergy(int value)
{
    // A negative number brings its own minus, so a sign is added from zero upwards: -440 becomes
    // "-440 kcal/d" and 0 becomes "+0 kcal/d".
    return (value >= 0 ? QStringLiteral("+") : QString()) + energy(value, " kcal/d");
}

} // namespace

DailyActivityWhatIf::DailyActivityWhatIf(QObject *parent) : QObject(parent)
{
    const DailyCalorieCalculation person = HealthKitPerson::shared().dailyCalorieCalculation();
    const RMUserSettings settings = UserManager::shared().userSettings();
    m_weightKg = person.weightKg;
    m_heightCm = person.heightCm;
    m_ageYears = person.age;
    // The enums are held as plain ints for the properties; calculation() and goalType() cast them
    // back.
    m_gender = int(person.gender);
    m_lifestyle = int(person.activity);
    m_goal = int(settings.goalType());
    const UserAttributes &body = HealthKitPerson::shared().userAttributes();
    // Without a recorded start weight, the plan starts from effectiveWeight().
    m_startWeightKg = body.startWeight.value_or(body.effectiveWeight());
    m_targetWeightKg = body.effectiveTargetWeight();
    // Remembers which target was reached, not merely that one was, because the target can be
    // changed on screen afterwards.
    if (WeightPlan::stored().progress.isReached)
        m_reachedKg = m_targetWeightKg;
    // A stored time below 2 weeks gives way to 8 weeks.
    m_weeksToGoal = settings.timeToGoal >= 2 ? settings.timeToGoal : 8;
}

DailyCalorieCalculation DailyActivityWhatIf::calculation() const
{
    // Holds just the two weights of the plan, so that weightGoalType() judges the made-up plan and
    // not the user's own.
    UserAttributes body;
    body.startWeight = m_startWeightKg;
    body.targetWeight = m_targetWeightKg;
    const TargetWeight target{weightGoalType(goalType(), body),
                              m_targetWeightKg,
                              {m_heightCm, m_ageYears, m_startWeightKg, m_ageYears}};
    // The plan is played through in two steps, first at the start weight and then at the present
    // one. The second step takes the result of the first as its previous state, so their order
    // matters.
    WeightProgress before = target.next({}, m_startWeightKg);
    // An empty m_reachedKg equals no target. If 70 kg was reached, moving the target to 68 drops
    // the mark, and moving it back to 70 restores it.
    before.isReached = before.isReached || m_reachedKg == m_targetWeightKg;
    const WeightProgress progress = target.next(before, m_weightKg);
    return {UserGender(m_gender),
            m_weightKg,
            m_heightCm,
            m_ageYears,
            UserActivity(m_lifestyle),
            target.dailyAdjustment(progress, m_weeksToGoal),
            progress.wouldLessHarm};
}

QString DailyActivityWhatIf::weightText() const
{
    return number(m_weightKg, 1, " kg");
}

QString DailyActivityWhatIf::heightText() const
{
    return number(m_heightCm, 0, " cm");
}

QString DailyActivityWhatIf::ageText() const
{
    return number(m_ageYears, 0, " y");
}

QString DailyActivityWhatIf::startWeightText() const
{
    return number(m_startWeightKg, 1, " kg");
}

QString DailyActivityWhatIf::targetWeightText() const
{
    return number(m_targetWeightKg, 1, " kg");
}

QString DailyActivityWhatIf::weeksText() const
{
    return number(m_weeksToGoal, 0, " wks");
}

QString DailyActivityWhatIf::lifestyleText() const
{
    // The value of the UserActivity is the index, so the texts have to keep the order of that enum
    // and m_lifestyle has to stay within 0 to 3.
    static constexpr const char *texts[] = {"Desk job, little movement", "Some walking, light job",
                                            "On feet often, active job", "Physical job, heavy movement"};
    return QStringLiteral("%1 (× %2)")
        .arg(QString::fromLatin1(texts[m_lifestyle]),
             number(activityCoefficient(UserActivity(m_lifestyle)), 3, ""));
}

QString DailyActivityWhatIf::exerciseText() const
{
    return QLatin1Char('+') + energy(exerciseCalories(), " kcal/day");
}

QString DailyActivityWhatIf::wayText() const
{
    // From 80 kg to a target of 76.5 kg this reads "Lose 3.5 kg to reach target"; the verb carries
    // the direction, so the number goes without a sign.
    return QStringLiteral("%1 %2 kg to reach target")
        .arg(m_targetWeightKg < m_weightKg ? QStringLiteral("Lose") : QStringLiteral("Gain"),
             number(std::abs(m_targetWeightKg - m_weightKg), 1, ""));
}

DebugCard DailyActivityWhatIf::pace() const
{
    static constexpr std::pair<const char *, double> paces[] = {
        {"Slow", 0.0025}, {"Recommended", 0.005}, {"Ambitious", 0.0075}};
    DebugCard card;
    for (const auto &[title, fraction] : paces) {
        const double weekly = m_weightKg * fraction;
        // For 80 kg at 0.005 the weekly change is 0.4 kg, and 0.4 * 7700 / 7 gives 440 kcal a day.
        int change = isMaintaining() ? 0 : int(std::lround(weekly * 7700 / 7));
        // The amount is worked out as positive and takes its sign from the direction of the
        // target. When maintaining it is 0 and stays 0.
        if (m_targetWeightKg < m_weightKg)
            change = -change;
        // A weight of 0 would lead to a division by zero, so a dash stands in. From 80 kg to 76 kg
        // at 0.4 kg a week takes 10 weeks; a tiny distance still counts as 1 week.
        const QString weeks =
            weekly > 0
                ? QString::number(std::max(1L, std::lround(std::abs(m_targetWeightKg - m_weightKg) / weekly)))
                : QStringLiteral("—");
        card.row(QString::fromLatin1(title), signedEnergy(change), true,
                 change < 0 ? QStringLiteral("red") : QStringLiteral("green"))
            .text(DebugLineKind::Note, QStringLiteral("%1% of body weight / week · ~%2 weeks at this pace")
                                           .arg(number(fraction * 100, 2, ""), weeks));
    }
    return card;
}

DebugCard DailyActivityWhatIf::production() const
{
    const DailyCalorieCalculation day = calculation();
    // The fraction is cut off once, here, so that the grams below are shares of the very number
    // shown as the target.
    const int target = int(day.target());
    const MacroSplit split = MacroSplit::recommended(goalType());
    DebugCard card{QStringLiteral("Production target"), {}};
    card.row(QStringLiteral("BMR"), energy(int(day.bmr())), true)
        .row(QStringLiteral("× activity (%1)").arg(number(activityCoefficient(day.activity), 3, "")),
             energy(int(day.needs()), " kcal (TDEE)"))
        .row(QStringLiteral("+ goal delta"), signedEnergy(day.calorieDelta))
        .divider()
        .row(QStringLiteral("Target"), energy(target), true)
        .text(DebugLineKind::Note, QStringLiteral("Floored at max(BMR, 1200)."));
    // A shortfall below 1 would be cut to 0 kcal by int(), so both the row and its warning are
    // left out.
    if (day.shortfall() >= 1)
        card.row(QStringLiteral("Shortfall (burn extra)"), energy(int(day.shortfall()), " kcal/d"), true)
            .text(DebugLineKind::Warning,
                  QStringLiteral("Floor bit — burn this much through activity to still reach "
                                 "the goal weight in time."));
    card.divider();
    for (const auto &[title, macro] : {std::pair(QStringLiteral("Carbs"), MacroSplit::Macro::carbs),
                                       std::pair(QStringLiteral("Protein"), MacroSplit::Macro::protein),
                                       std::pair(QStringLiteral("Fat"), MacroSplit::Macro::fat)})
        card.row(title, QStringLiteral("%1 g  (×%2)")
                            .arg(split.grams(macro, target))
                            .arg(number(split.percent(macro) / 100.0, 2, "")));
    return card.text(DebugLineKind::Aside,
                     QStringLiteral("This is exactly what `HealthKitManager.dailyCalorieTarget` "
                                    "would emit for these inputs today."));
}

DebugCard DailyActivityWhatIf::exploratory() const
{
    const DailyCalorieCalculation day = calculation();
    const int needs = int(day.needs());
    // Adds up without a lower limit, unlike the target on the production card. Needs of 2000, an
    // exercise step of 2 (200 kcal) and a delta of -500 give 1700.
    const int target = needs + exerciseCalories() + day.calorieDelta;
    DebugCard card{QStringLiteral("Exploratory: with EAT"), {}};
    return card.row(QStringLiteral("TDEE"), energy(needs))
        .row(QStringLiteral("+ EAT (%1)").arg(QString::fromUtf8(exerciseLabels[m_exerciseFrequency])),
             QLatin1Char('+') + energy(exerciseCalories(), " kcal/d"))
        .row(QStringLiteral("= TDEE w/ EAT"), energy(needs + exerciseCalories()))
        .row(QStringLiteral("+ goal delta"), signedEnergy(day.calorieDelta))
        .divider()
        .row(QStringLiteral("Exploratory target"), energy(target), true)
        .row(QStringLiteral("Δ vs production"), signedEnergy(target - int(day.target())))
        .text(DebugLineKind::Aside,
              QStringLiteral(
                  "If we added the exercise-frequency add-on to the calculation, this is what the user "
                  "would see. Built for comparison only."));
}
