<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="fr">
    <context>
        <name />
        <message id="Profile.habits.completed.caption" numerus="yes">
            <translation>
                <numerusform>jour complet ce mois-ci</numerusform>
                <numerusform>jours complets ce mois-ci</numerusform>
            </translation>
        </message>
        <message id="Profile.habits.streak.caption" numerus="yes">
            <translation>
                <numerusform>jour d’affilée</numerusform>
                <numerusform>jours d’affilée</numerusform>
            </translation>
        </message>
        <message id="settings_age_years_old">
            <translation>ans</translation>
        </message>
        <message id="settings_profile_footnote">
            <translation>Cela sert à calculer votre énergie quotidienne.</translation>
        </message>
        <message id="settings_units_hint">
            <translation>L’unité se change dans les réglages, sous Unités.</translation>
        </message>
    </context>
</TS>
