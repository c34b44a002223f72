/*
 * Lets the user type a new value for one daily target and stores it as an override. setTarget
 * comes first: it loads the current, recommended and least values and fills the input. After that
 * propose filters each typed text, canSave judges it and save writes it. Loaded values are kept in
 * stored units while the input is in the user's display units, so comparisons go through shown().
 */
#include "DailyTargetEditorViewModel.h"

#include "Analytics/Event.h"
#include "Managers/WeightPlan.h"
#include "TovuKoviKit/Health/DailyFacts.h"
#include "TovuKoviKit/Health/HealthKitPerson.h"
#include "TovuKoviKit/Units/MeasurementPreferences.h"
#include "TovuKoviKit/Units/Units.h"
#include "TovuKoviUIKit/Controls/NumberInput.h"

#include <algorithm>
#include <cmath>

// Gives current, recommended and minimum, in this order and in stored units. The macro editor
// takes its calories from here too.
DailyTargetValues DailyTargetEditorViewModel::values(DailyTarget target)
{
    const HealthKitPerson &person = HealthKitPerson::shared();
    const DailyTargetOverrides own = UserManager::shared().userSettings().targetOverrides();
    switch (target) {
    case DailyTarget::calories: {
        // No recommendation can be given here, so the user's own target or 0 stands alone; the
        // recommended 0 also leaves the footnote empty.
        if (person.isLost())
            return {double(own.calorieTarget.value_or(0)), 0, 0};
        const DailyCalorieCalculation calculation = person.dailyCalorieCalculation();
        // Both limits are cut to whole numbers, so 2150.7 counts as 2150 and a typed 2150 can
        // match it.
        const double recommended = std::floor(calculation.target());
        const double minimum = std::floor(calculation.least());
        // An own target below the minimum is raised to it: 1100 with a minimum of 1200 gives 1200.
        // The stored override itself isn't touched.
        return {own.calorieTarget ? std::max(minimum, double(*own.calorieTarget)) : recommended, recommended,
                minimum};
    }
    case DailyTarget::burnedCalories: {
        const double recommended = person.recommendedCaloriesBurnedGoal().value_or(0);
        return {own.caloriesBurnedGoal ? *own.caloriesBurnedGoal : recommended, recommended, 1};
    }
    case DailyTarget::steps:
        return {double(own.stepsGoal.value_or(DailyFacts::recommendedSteps)), DailyFacts::recommendedSteps,
                1};
    case DailyTarget::water:
        break;
    }
    // Water has a minimum of 0, but canSave still asks for more than 0.
    const double recommended = person.recommendedWaterGoalLiters();
    return {own.waterGoalLiters.value_or(recommended), recommended, 0};
}

void DailyTargetEditorViewModel::setTarget(const QString &target)
{
    // An unknown name falls back to calories.
    m_target = fromRawText<DailyTarget>(target).value_or(DailyTarget::calories);
    m_values = values(m_target);
    m_input = NumberInput::compactDescription(shown(m_values.current));
    // Both signals are needed: title, unit and footnote listen to the first, the input and what
    // can be saved to the second.
    Q_EMIT targetChanged();
    Q_EMIT inputChanged();
}

QString DailyTargetEditorViewModel::footnote() const
{
    if (m_target == DailyTarget::calories) {
        if (m_values.recommended <= 0)
            return {};
        const QString recommended = Units::energyMeasurementText(m_values.recommended);
        const QString least = Units::energyMeasurementText(m_values.minimum);
        // Compares the texts and not the numbers, so two values that read the same in the user's
        // unit get the shorter footnote instead of the same figure twice.
        const QString energy = recommended == least
                                   ? qtTrId("settings_goal_calories_footnote_least").arg(least)
                                   : qtTrId("settings_goal_calories_footnote").arg(recommended, least);
        const WeightPlan plan = WeightPlan::stored();
        const QString caution = plan.explanation();
        // The plan's own explanation goes first; the text about harm stands in where there is
        // none.
        const QString reason = caution.isEmpty() && plan.energy.wouldLessHarm
                                   ? qtTrId("settings_goal_calories_footnote_harm")
                                   : caution;
        return reason.isEmpty() ? energy : energy + u'\n' + reason;
    }
    return m_target == DailyTarget::burnedCalories ? qtTrId("settings_goal_burned_calories_footnote")
                                                   : QString();
}

bool DailyTargetEditorViewModel::typesDecimals() const
{
    return m_target == DailyTarget::water && !MeasurementPreferences::usesMetricVolume();
}

QString DailyTargetEditorViewModel::text() const
{
    return NumberInput::formattedNumberInput(m_input);
}

bool DailyTargetEditorViewModel::isEmpty() const
{
    return NumberInput::value(m_input).value_or(0) <= 0;
}

bool DailyTargetEditorViewModel::canSave() const
{
    const double typed = NumberInput::value(m_input).value_or(0);
    // A text that is no number counts as 0 and can't be saved, nor can the value that is already
    // in force.
    return typed > 0 && typed >= shown(m_values.minimum) && typed != shown(m_values.current);
}

void DailyTargetEditorViewModel::propose(const QString &proposed)
{
    // Before anything is typed, a digit behind the old number starts a new one: 2000 turned into
    // 20005 becomes 5. After that m_isTyped is set, and 50 is taken as it stands.
    const bool isNewNumber = !m_isTyped && proposed.size() > m_input.size() && proposed.startsWith(m_input);
    QString input = isNewNumber ? proposed.mid(m_input.size()) : proposed;
    if (m_target == DailyTarget::water && input.contains(u' ')) // a unit, whatever the user's own is
        input = NumberInput::compactDescription(
            shown(NumberInput::value(input, NumberInput::Quantity::Volume, 1).value_or(0)));
    // The first character that isn't a digit is taken for the decimal separator.
    const auto separator =
        std::find_if(input.begin(), input.end(), [](QChar letter) { return !letter.isDigit(); });
    const bool hasDecimals = separator != input.end();
    const auto value = NumberInput::value(input);
    // An empty text passes, so that the field can be cleared, and so does a lone separator where
    // decimals are allowed. One decimal fits: 67.6 has two characters from the separator on, 67.65
    // has three and is refused. A refused text leaves the old input in place.
    if (!input.isEmpty() &&
        ((!value && input.size() > 1) || (hasDecimals && !typesDecimals()) ||
         (hasDecimals && input.end() - separator > 2) || value.value_or(0) > shown(maximumValue(m_target))))
        return;
    if (input == m_input)
        return;
    m_input = input;
    m_isTyped = true;
    Q_EMIT inputChanged();
}

bool DailyTargetEditorViewModel::save()
{
    // After a success, further calls return true without storing again. A failed attempt leaves
    // m_isSaved false and may be repeated.
    if (m_isSaved || !canSave())
        return m_isSaved;
    // canSave has made sure that the input holds a number.
    const double typed = *NumberInput::value(m_input);
    const bool isRecommended = typed == shown(m_values.recommended);
    // The recommendation is stored as no override at all, so the target keeps following it when it
    // changes later.
    m_isSaved = UserManager::shared()
                    .setTargetOverride(m_target, isRecommended ? std::nullopt
                                                               : std::optional(storedValue(m_target, typed)))
                    .has_value();
    if (m_isSaved) {
        const QString kind =
            m_target == DailyTarget::burnedCalories ? QStringLiteral("burned calories") : rawText(m_target);
        track(Event::ChangeDailyTarget{
            .kind = kind, .value = isRecommended ? QStringLiteral("recommended") : QStringLiteral("custom")});
    }
    return m_isSaved;
}
