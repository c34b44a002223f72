/*
 * Turns the snapshot of one day into short texts and cards that show the figures beside the
 * formulas behind them. The day's own figures are read from m_day; the burned calories come from
 * m_burned, which is Loading until fetch has run, so title, eaten and remaining do not wait for
 * it. The cards are built anew on each call of cards(), and a finished fetch is announced by
 * burnedChanged.
 */
#include "DailyActivityDebugViewModel.h"

#include "Models/User/Pace.h"
#include "TovuKoviKit/Health/CalorieConstants.h"
#include "TovuKoviKit/Health/DailyFacts.h"
#include "TovuUtils/Dates.h"
#include "TovuUtils/Format.h"

namespace {

QString fixed3(double value)
{
    return QString::number(value, 'f', 3);
}

// Cuts toward zero instead of rounding, as the int conversions in the snapshot do: 1999.9 becomes
// 1999 and −0.5 becomes 0.
QString whole(double value)
{
    return QString::number(qint64(value));
}

QString kcal(double value)
{
    return whole(value) + QStringLiteral(" kcal");
}

QString grams(int value)
{
    return QStringLiteral("%1 g").arg(value);
}

// Zero gets a plus too; QString::number writes the minus of a negative value itself.
QString withSign(int value)
{
    return (value >= 0 ? QStringLiteral("+") : QString()) + QString::number(value);
}

QString dateText(const QDate &day)
{
    return Dates::text(day, QStringLiteral("yMMMd"));
}

QString goalText(SettingsGoalType goal)
{
    // Without a default, compilers can warn about a goal that is added later; loseWeight and any
    // unlisted value get the last text.
    switch (goal) {
    case SettingsGoalType::stayInShape:
        return QStringLiteral("stay in shape");
    case SettingsGoalType::gainWeight:
        return QStringLiteral("weight gain");
    case SettingsGoalType::gainMuscle:
        return QStringLiteral("muscle gain");
    case SettingsGoalType::loseWeight:
        break;
    }
    return QStringLiteral("weight loss");
}

} // namespace

DailyActivityDebugViewModel::DailyActivityDebugViewModel(QObject *parent) : QObject(parent) {}

// Reads the burned calories for the snapshot's day, not for the day selected by now. The signal is
// sent after a failure too, so that the ellipsis can give way to the dash.
void DailyActivityDebugViewModel::fetch()
{
    m_burned.fetch(m_day.selectedDate);
    Q_EMIT burnedChanged();
}

QString DailyActivityDebugViewModel::title() const
{
    return QStringLiteral("Snapshot for ") + dateText(m_day.selectedDate);
}

QString DailyActivityDebugViewModel::eaten() const
{
    return kcal(m_day.eaten.calories);
}

// A dash stands for a failed fetch, an ellipsis for one still to come; no number appears until
// both steps and workouts are known.
QString DailyActivityDebugViewModel::burned() const
{
    if (const auto *ready = std::get_if<DailyActivityBurnedFetcher::Ready>(&m_burned.state()))
        return kcal(ready->total);
    return std::holds_alternative<DailyActivityBurnedFetcher::Failed>(m_burned.state()) ? QStringLiteral("—")
                                                                                        : QStringLiteral("…");
}

// Burned calories are left out of this, and eating past the target gives a negative number: 2000
// and 2300 show -300 kcal.
QString DailyActivityDebugViewModel::remaining() const
{
    return kcal(m_day.shownTarget - m_day.eaten.calories);
}

QList<DebugCard> DailyActivityDebugViewModel::cards() const
{
    return {attributesCard(), formulaCard(), burnedCard(), eatenCard(), needsCard(), totalsCard()};
}

DebugCard DailyActivityDebugViewModel::attributesCard() const
{
    const DailyCalorieCalculation &body = m_day.calorie;
    // The percentages are whole numbers; dividing by 100.0 keeps the fraction, so 45 is shown as
    // 0.450. This is the recommended split, even if the user has set another.
    const MacroSplit split = m_day.split;
    DebugCard card{QStringLiteral("User attributes"), {}};
    card.row(QStringLiteral("Gender"), QStringLiteral("%1 (Mifflin constant %2)")
                                           .arg(rawText(body.gender), fixed3(mifflinConstant(body.gender))))
        .row(QStringLiteral("Age"), QStringLiteral("%1 y").arg(body.age))
        .row(QStringLiteral("Height"), fixed3(body.heightCm) + QStringLiteral(" cm"))
        .row(QStringLiteral("Weight"), fixed3(body.weightKg) + QStringLiteral(" kg"))
        .row(QStringLiteral("Activity"),
             QStringLiteral("%1 (coefficient %2)")
                 .arg(rawText(body.activity), fixed3(activityCoefficient(body.activity))))
        .row(QStringLiteral("Goal"), goalText(m_day.goal))
        .row(QStringLiteral("Start weight"), fixed3(m_day.startWeightKg) + QStringLiteral(" kg"))
        .row(QStringLiteral("End of the plan"), fixed3(m_day.endWeightKg) + QStringLiteral(" kg"))
        .row(QStringLiteral("Weeks to goal"), m_day.weeksToGoal < 2
                                                  ? QStringLiteral("not set")
                                                  : QStringLiteral("%1 weeks").arg(m_day.weeksToGoal))
        .row(QStringLiteral("Calorie delta"), withSign(body.calorieDelta) + QStringLiteral(" kcal/day"))
        .row(QStringLiteral("Carbs factor"), fixed3(split.carbs / 100.0))
        .row(QStringLiteral("Protein factor"), fixed3(split.protein / 100.0))
        .row(QStringLiteral("Fat factor"), fixed3(split.fat / 100.0));
    return card;
}

// Follows the calculation from BMR through needs, uncapped target and floor to the target. The
// lines beneath only spell out the formulas: the values come from DailyCalorieCalculation and are
// not worked out again here. Kilocalories are cut to whole numbers, so a sum done by hand from the
// figures on the card may be off by one.
DebugCard DailyActivityDebugViewModel::formulaCard() const
{
    const DailyCalorieCalculation &body = m_day.calorie;
    const QString delta = withSign(body.calorieDelta);
    DebugCard card{QStringLiteral("Calories needs (formula)"), {}};
    // With 70 kg, 175 cm, 30 years and +5 the formula comes to 700 + 1093.75 − 150 + 5 = 1648.75.
    card.row(QStringLiteral("BMR (Mifflin-St Jeor)"), fixed3(body.bmr()))
        .text(DebugLineKind::Aside, QStringLiteral("10×%1 + 6.25×%2 − 5×%3 + %4")
                                        .arg(fixed3(body.weightKg), fixed3(body.heightCm),
                                             QString::number(body.age), fixed3(mifflinConstant(body.gender))))
        .text(DebugLineKind::Aside,
              QStringLiteral("BMR = kcal burned at complete rest. Sex constant: +5 male / −161 "
                             "female / −78 non-binary."))
        .divider()
        .row(QStringLiteral("needs (maintenance)"), kcal(body.needs()), true)
        .text(DebugLineKind::Note, QStringLiteral("needs = BMR × activity.activityCoefficient (%1)")
                                       .arg(fixed3(activityCoefficient(body.activity))))
        .row(QStringLiteral("uncapped target"), kcal(body.uncapped()))
        .text(DebugLineKind::Note, QStringLiteral("uncapped = needs + goal-delta (%1 kcal)").arg(delta));
    // For a plan from 70 kg to 66 kg in 8 weeks the written formula gives −4 / 8 × 1100 = −550
    // kcal a day. A delta of 0 needs no such line.
    if (body.calorieDelta != 0)
        card.text(DebugLineKind::Aside, QStringLiteral("delta = (%1 − %2) kg / %3 wks × 7700 / 7")
                                            .arg(fixed3(m_day.endWeightKg), fixed3(m_day.startWeightKg),
                                                 QString::number(m_day.weeksToGoal)));
    const double fastest = Pace::fastestGain(m_day.startWeightKg);
    // Tells why a gain's delta can be smaller than the formula above makes it. The whole gain is
    // compared with the whole allowance, so nothing is divided by the weeks: 6 kg in 12 weeks at
    // 0.25 kg a week is over the 3 kg allowed.
    if (body.calorieDelta > 0 && m_day.endWeightKg - m_day.startWeightKg > fastest * m_day.weeksToGoal)
        card.text(DebugLineKind::Aside,
                  QStringLiteral("limited to a gain of %1 kg a week").arg(fixed3(fastest)));
    // By the rules written here, a BMR of 1400 and an uncapped target of 1100 give a floor and a
    // target of 1400, which is 300 above what the plan asks for.
    card.row(QStringLiteral("floor"), kcal(body.floor()))
        .text(DebugLineKind::Note, QStringLiteral("floor = max(BMR, 1200)"))
        .row(QStringLiteral("least own target"), kcal(body.least()))
        .divider()
        .row(QStringLiteral("target"), kcal(m_day.target()), true)
        .text(DebugLineKind::Note, QStringLiteral("target = max(uncapped, floor)"));
    if (body.shortfall() > 0)
        card.row(QStringLiteral("shortfall (burn extra)"), kcal(body.shortfall()) + QStringLiteral("/day"),
                 true)
            .text(DebugLineKind::Warning,
                  QStringLiteral("Floor bit — burn this much through activity to still reach "
                                 "the goal weight in time."));
    return card;
}

DebugCard DailyActivityDebugViewModel::burnedCard() const
{
    DebugCard card{QStringLiteral("Burned (HealthKit)"), {}};
    // The variant holds one state at a time, so only one of the three blocks adds to the card; the
    // closing note follows in each case.
    if (std::holds_alternative<DailyActivityBurnedFetcher::Loading>(m_burned.state()))
        card.text(DebugLineKind::Note, QStringLiteral("Fetching steps + workouts…"));
    if (std::holds_alternative<DailyActivityBurnedFetcher::Failed>(m_burned.state()))
        card.row(QStringLiteral("Error"), QStringLiteral("HealthKit query failed"));
    if (const auto *ready = std::get_if<DailyActivityBurnedFetcher::Ready>(&m_burned.state())) {
        card.row(QStringLiteral("Steps"), QStringLiteral("%1 (× %2 kcal = %3 kcal)")
                                              .arg(ready->steps)
                                              .arg(DailyFacts::kilocaloriesInAStep)
                                              .arg(ready->stepsCalories));
        for (const auto &workout : ready->workouts)
            card.row(QStringLiteral("Workout"), QStringLiteral("%1 · %2 min · %3 kcal")
                                                    .arg(workout.activityType)
                                                    .arg(workout.durationMinutes)
                                                    .arg(workout.calories));
        if (ready->workouts.empty())
            card.row(QStringLiteral("Workouts"), QStringLiteral("none"));
        else
            card.row(QStringLiteral("Workouts total"), kcal(ready->workoutsCalories));
        card.divider().row(QStringLiteral("burned"), kcal(ready->total), true);
    }
    return card.text(
        DebugLineKind::Note,
        QStringLiteral("burned = stepsCount × %1 + Σ workout.calories").arg(DailyFacts::kilocaloriesInAStep));
}

DebugCard DailyActivityDebugViewModel::eatenCard() const
{
    DebugCard card{QStringLiteral("Eaten (RMTrackedFood)"), {}};
    // Goes through all foods once per meal, so the rows follow mealsByTime() and, within a meal,
    // the order in which the snapshot holds the foods.
    for (const MealType meal : mealsByTime()) {
        bool isFirst = true;
        for (const RMTrackedFood &food : m_day.trackedFoods) {
            if (food.mealType != meal)
                continue;
            // True for the first food of a meal alone; a meal without foods gets no heading.
            if (std::exchange(isFirst, false))
                card.text(DebugLineKind::Heading, Format::capitalizingFirstLetter(rawText(meal)));
            // Each food's figures are cut to whole numbers singly, the totals below only after
            // adding, so the rows may add up to less than the total.
            const QString figures =
                QStringLiteral("× %1 → %2 kcal · %3g C · %4g P · %5g F")
                    .arg(fixed3(food.servingMultiplier), whole(food.totalCalories()),
                         whole(food.totals().carbs), whole(food.totals().protein), whole(food.totals().fat));
            card.lines.append(DebugLine{DebugLineKind::Food,
                                        food.name.isEmpty() ? QStringLiteral("(unnamed)") : food.name,
                                        figures,
                                        false,
                                        {}});
        }
    }
    if (m_day.trackedFoods.empty())
        card.row(QStringLiteral("Tracked foods"), QStringLiteral("none for ") + dateText(m_day.selectedDate));
    return card.divider()
        .row(QStringLiteral("eaten"), kcal(m_day.eaten.calories), true)
        .row(QStringLiteral("carbs"), grams(m_day.eaten.carbs))
        .row(QStringLiteral("protein"), grams(m_day.eaten.protein))
        .row(QStringLiteral("fat"), grams(m_day.eaten.fat))
        .text(DebugLineKind::Note,
              QStringLiteral("Σ food.{calories, carbs, protein, fat} × servingMultiplier"));
}

DebugCard DailyActivityDebugViewModel::needsCard() const
{
    const MacroSplit split = m_day.split;
    const auto needs = m_day.needs();
    // Spells out the division for a result that the snapshot has already worked out. At a target
    // of 2000, 30 percent of fat reads Int(2000 × 0.300 / 9), which is 66 g.
    const auto formula = [&](int percent, int perGram, int result) {
        return QStringLiteral("Int(%1 × %2 / %3) = %4 g")
            .arg(QString::number(m_day.target()), fixed3(percent / 100.0), QString::number(perGram),
                 QString::number(result));
    };
    // Target and split are the calculated ones here; among the cards, what the user set in their
    // place shows up in totalsCard.
    DebugCard card{QStringLiteral("Macro needs"), {}};
    return card.row(QStringLiteral("carbs"), formula(split.carbs, 4, needs.carbs))
        .row(QStringLiteral("protein"), formula(split.protein, 4, needs.protein))
        .row(QStringLiteral("fat"), formula(split.fat, 9, needs.fat))
        .text(DebugLineKind::Note,
              QStringLiteral("Derived from the goal-adjusted target, not maintenance. 4 / 4 / 9 are "
                             "the standard kcal-per-gram for carbs / protein / fat."));
}

DebugCard DailyActivityDebugViewModel::totalsCard() const
{
    // These are the needs that home shows: a target or split of the user's own replaces the
    // calculated one, so the grams can differ from needsCard.
    const auto needs = m_day.shownNeeds();
    const auto share = [](int eaten, int needed) { return QStringLiteral("%1/%2 g").arg(eaten).arg(needed); };
    DebugCard card{QStringLiteral("Card totals (what you see on Home)"), {}};
    card.row(QStringLiteral("Carbs"), share(m_day.eaten.carbs, needs.carbs))
        .row(QStringLiteral("Protein"), share(m_day.eaten.protein, needs.protein))
        .row(QStringLiteral("Fat"), share(m_day.eaten.fat, needs.fat))
        .row(QStringLiteral("Calories left"), whole(m_day.shownTarget - m_day.eaten.calories), true);
    // Lists only what the user has set, for instance 1800 kcal · 40 / 30 / 30 % C / P / F; with
    // neither of them the row is left out.
    QStringList overrides;
    if (m_day.calorieTargetOverride)
        overrides += kcal(*m_day.calorieTargetOverride);
    if (const auto &split = m_day.macroSplitOverride)
        overrides +=
            QStringLiteral("%1 / %2 / %3 % C / P / F").arg(split->carbs).arg(split->protein).arg(split->fat);
    if (!overrides.isEmpty())
        card.row(QStringLiteral("Set by the user"), overrides.join(QStringLiteral(" · ")));
    return card;
}
