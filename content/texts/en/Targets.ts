<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en">
    <context>
        <name />
        <message id="settings_goal_burned_calories_footnote">
            <translation>Energy that you burn by moving, on top of what your body needs at rest.</translation>
        </message>
        <message id="settings_goal_calories">
            <translation>Calories</translation>
        </message>
        <message id="settings_goal_calories_footnote">
            <translation>We recommend %1 a day for your goal. Less than %2 a day is not healthy.</translation>
        </message>
        <message id="settings_goal_calories_footnote_harm">
            <translation>At your weight, eating less can harm your health.</translation>
        </message>
        <message id="settings_goal_calories_footnote_least">
            <translation>We recommend %1 a day, and no less.</translation>
        </message>
        <message id="settings_goal_macros">
            <translation>Protein, carbs, fat</translation>
        </message>
        <message id="settings_macro_balance_decrease">
            <translation>Less: %1</translation>
        </message>
        <message id="settings_macro_balance_error">
            <translation>The three shares have to add up to 100%.</translation>
        </message>
        <message id="settings_macro_balance_footnote_gain_muscle">
            <translation>Protein builds muscle, carbs fuel your workouts.</translation>
        </message>
        <message id="settings_macro_balance_footnote_gain_weight">
            <translation>More carbs make it easier to eat enough.</translation>
        </message>
        <message id="settings_macro_balance_footnote_lose_weight">
            <translation>More protein keeps you full while you lose weight.</translation>
        </message>
        <message id="settings_macro_balance_footnote_maintain_weight">
            <translation>An even balance suits a steady weight.</translation>
        </message>
        <message id="settings_macro_balance_increase">
            <translation>More: %1</translation>
        </message>
        <message id="settings_macro_balance_reinitialize">
            <translation>Use recommended</translation>
        </message>
        <message id="settings_macro_balance_title">
            <translation>Macro balance</translation>
        </message>
        <message id="settings_macros_value">
            <translation>%1 · %2 · %3 g</translation>
        </message>
        <message id="settings_target_update">
            <translation>Save</translation>
        </message>
    </context>
</TS>
