<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="fr">
    <context>
        <name />
        <message id="common_chart_goal">
            <translation>Objectif</translation>
        </message>
        <message id="Trends.add.accessibilityLabel">
            <translation>Ajouter une pesée</translation>
        </message>
        <message id="Trends.balance.trends.days" numerus="yes">
            <translation>
                <numerusform>%n jour</numerusform>
                <numerusform>%n jours</numerusform>
            </translation>
        </message>
        <message id="Trends.card.accessibilityHint">
            <translation>Affiche les détails</translation>
        </message>
        <message id="Trends.expenditure.steps" numerus="yes">
            <translation>
                <numerusform>%n pas</numerusform>
                <numerusform>%n pas</numerusform>
            </translation>
        </message>
        <message id="Trends.goal">
            <translation>Objectif : %1</translation>
        </message>
        <message id="Trends.weight.firstWeighInOn">
            <translation>Première pesée le %1</translation>
        </message>
        <message id="Trends.weight.goalMaintain">
            <translation>Objectif : rester à %1</translation>
        </message>
        <message id="Trends.weight.goalReached">
            <translation>Objectif atteint</translation>
        </message>
        <message id="Trends.weight.inRange">
            <translation>Dans votre zone</translation>
        </message>
        <message id="Trends.weight.toGoal">
            <translation>Encore %1</translation>
        </message>
    </context>
</TS>
