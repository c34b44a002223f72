<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="fr">
    <context>
        <name />
        <message id="settings_goal_calories_footnote">
            <translation>Pour votre objectif, nous conseillons %1 par jour. Moins de %2 par jour n’est pas sain.</translation>
        </message>
        <message id="settings_macro_balance_decrease">
            <translation>Moins : %1</translation>
        </message>
        <message id="settings_macro_balance_increase">
            <translation>Plus : %1</translation>
        </message>
    </context>
</TS>
