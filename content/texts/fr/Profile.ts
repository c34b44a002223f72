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
    </context>
</TS>
