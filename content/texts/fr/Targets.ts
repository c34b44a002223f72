<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="fr">
    <context>
        <name />
        <message id="settings_goal_burned_calories_footnote">
            <translation>L’énergie que vous dépensez en bougeant, en plus de ce qu’il faut à votre corps au repos.</translation>
        </message>
        <message id="settings_goal_calories">
            <translation>Calories</translation>
        </message>
        <message id="settings_goal_calories_footnote">
            <translation>Pour votre objectif, nous conseillons %1 par jour. Moins de %2 par jour n’est pas sain.</translation>
        </message>
        <message id="settings_goal_calories_footnote_harm">
            <translation>À votre poids, manger moins peut nuire à votre santé.</translation>
        </message>
        <message id="settings_goal_calories_footnote_least">
            <translation>Nous conseillons %1 par jour, et pas moins.</translation>
        </message>
        <message id="settings_goal_macros">
            <translation>Protéines, glucides, lipides</translation>
        </message>
        <message id="settings_macro_balance_decrease">
            <translation>Moins : %1</translation>
        </message>
        <message id="settings_macro_balance_error">
            <translation>Le total des trois doit faire 100 %.</translation>
        </message>
        <message id="settings_macro_balance_footnote_gain_muscle">
            <translation>Les protéines font le muscle, les glucides nourrissent l’effort.</translation>
        </message>
        <message id="settings_macro_balance_footnote_gain_weight">
            <translation>Avec plus de glucides, il est plus facile de manger assez.</translation>
        </message>
        <message id="settings_macro_balance_footnote_lose_weight">
            <translation>Les protéines calment la faim pendant la perte de poids.</translation>
        </message>
        <message id="settings_macro_balance_footnote_maintain_weight">
            <translation>Un bon équilibre convient à un poids stable.</translation>
        </message>
        <message id="settings_macro_balance_increase">
            <translation>Plus : %1</translation>
        </message>
        <message id="settings_macro_balance_reinitialize">
            <translation>Valeurs conseillées</translation>
        </message>
        <message id="settings_macro_balance_title">
            <translation>Répartition des macros</translation>
        </message>
        <message id="settings_macros_value">
            <translation>%1 · %2 · %3 g</translation>
        </message>
        <message id="settings_target_update">
            <translation>Enregistrer</translation>
        </message>
    </context>
</TS>
