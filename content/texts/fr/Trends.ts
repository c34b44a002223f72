<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="fr">
    <context>
        <name />
        <message id="Trends.balance.trends.days" numerus="yes">
            <translation>
                <numerusform>%n jour</numerusform>
                <numerusform>%n jours</numerusform>
            </translation>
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
        <message id="Trends.weight.toGoal">
            <translation>Encore %1</translation>
        </message>
    </context>
</TS>
