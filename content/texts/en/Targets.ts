<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en">
    <context>
        <name />
        <message id="settings_goal_calories_footnote">
            <translation>We recommend %1 a day for your goal. Less than %2 a day is not healthy.</translation>
        </message>
        <message id="settings_macro_balance_decrease">
            <translation>Less: %1</translation>
        </message>
        <message id="settings_macro_balance_increase">
            <translation>More: %1</translation>
        </message>
    </context>
</TS>
