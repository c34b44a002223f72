/*
 * Holds a draft of how the day's energy is split between protein, carbs and fat, and stores it
 * when the three add up to 100 percent. Goal, recommendation, saved split and calories are read
 * once at construction; after that change and reset alter just the draft and announce it. save
 * writes the draft as an override, or clears the override when it equals the recommendation.
 */
#include "MacroBalanceEditorViewModel.h"

#include "DailyTargetEditorViewModel.h"

#include "Analytics/Event.h"
#include "Managers/UserManager.h"

#include <algorithm>

// Members are set in the order of their declaration, which matters here: the recommendation needs
// the goal, and the draft starts as a copy of the current split.
MacroBalanceEditorViewModel::MacroBalanceEditorViewModel(QObject *parent)
    : QObject(parent), m_goal(UserManager::shared().goalOfShares()),
      m_recommended(MacroSplit::recommended(m_goal)), m_current(UserManager::shared().macroSplit()),
      m_calories(int(DailyTargetEditorViewModel::values(DailyTarget::calories).current)), m_split(m_current)
{
}

QList<MacroShare> MacroBalanceEditorViewModel::shares() const
{
    QList<MacroShare> shares;
    for (const auto macro : {MacroSplit::Macro::protein, MacroSplit::Macro::carbs, MacroSplit::Macro::fat}) {
        const int percent = m_split.percent(macro);
        // The fraction is taken of the actual total: with 50, 30 and 40 the first is 50 / 120,
        // about 0.42. The lower limit of 1 avoids a division by zero when all three are 0.
        shares.append({MacroSplit::title(macro),
                       qtTrId("onboarding.plan.grams").arg(m_split.grams(macro, m_calories)),
                       qtTrId("onboarding.plan.percent").arg(percent), percent,
                       double(percent) / std::max(1, total())});
    }
    return shares;
}

QString MacroBalanceEditorViewModel::totalText() const
{
    return qtTrId("onboarding.plan.percent").arg(total());
}

QString MacroBalanceEditorViewModel::footnote() const
{
    // While the total isn't 100 the error takes the place of the footnote for the goal.
    if (!isWhole())
        return qtTrId("settings_macro_balance_error");
    switch (m_goal) {
    case SettingsGoalType::stayInShape:
        return qtTrId("settings_macro_balance_footnote_maintain_weight");
    case SettingsGoalType::gainWeight:
        return qtTrId("settings_macro_balance_footnote_gain_weight");
    case SettingsGoalType::gainMuscle:
        return qtTrId("settings_macro_balance_footnote_gain_muscle");
    case SettingsGoalType::loseWeight:
        break;
    }
    return qtTrId("settings_macro_balance_footnote_lose_weight");
}

void MacroBalanceEditorViewModel::change(int macro, int by)
{
    // The order has to match that of shares(), whose position the view passes as macro.
    static constexpr int MacroSplit::*fields[] = {&MacroSplit::protein, &MacroSplit::carbs, &MacroSplit::fat};
    // An index outside the range falls on the nearest end, so 5 changes fat.
    int &percent = m_split.*fields[std::clamp(macro, 0, 2)];
    // The other two stay as they are: 30, 40 and 30 with 5 more protein make 105, and saving waits
    // until the user evens it out.
    percent = std::clamp(percent + by, 0, 100);
    Q_EMIT splitChanged();
}

void MacroBalanceEditorViewModel::reset()
{
    m_split = m_recommended;
    Q_EMIT splitChanged();
}

bool MacroBalanceEditorViewModel::save()
{
    // Once stored, a repeated call returns true without writing again; after a failure it can be
    // tried once more.
    if (m_isSaved || !canSave())
        return m_isSaved;
    m_isSaved = UserManager::shared()
                    .setMacroOverrides(isRecommended() ? std::nullopt : std::optional(m_split))
                    .has_value();
    if (m_isSaved) {
        track(Event::ChangeDailyTarget{.kind = QStringLiteral("macros"),
                                       .value = isRecommended() ? QStringLiteral("recommended")
                                                                : QStringLiteral("custom")});
    }
    return m_isSaved;
}
