<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="fr">
    <context>
        <name />
        <message id="Doesn't eat %@">
            <translation>Ne mange pas : %1</translation>
        </message>
        <message id="Doesn't eat %@ &amp; %@">
            <translation>Ne mange pas : %1 &amp; %2</translation>
        </message>
        <message id="onboarding.diet.balanced">
            <translation>Équilibré</translation>
        </message>
        <message id="onboarding.diet.flexitarian">
            <translation>Flexitarien</translation>
        </message>
        <message id="onboarding.diet.pescatarian">
            <translation>Pescétarien</translation>
        </message>
        <message id="onboarding.diet.vegan">
            <translation>Végétalien</translation>
        </message>
        <message id="onboarding.diet.vegetarian">
            <translation>Végétarien</translation>
        </message>
        <message id="onboarding.idealWeight.goalTitle.gain">
            <translation>Prendre %1 %2</translation>
        </message>
        <message id="onboarding.idealWeight.goalTitle.loss">
            <translation>Perdre %1 %2</translation>
        </message>
        <message id="onboarding.plan.activitySummary">
            <translation>%1, %2</translation>
        </message>
        <message id="onboarding.plan.header.byDate">
            <translation>d’ici le %1</translation>
        </message>
        <message id="onboarding.plan.header.ready">
            <translation>%1, votre programme est prêt</translation>
        </message>
        <message id="onboarding.plan.weeklyChange">
            <translation>%1 %2 par semaine</translation>
        </message>
        <message id="Preparing your plan…">
            <translation>Nous préparons votre programme…</translation>
        </message>
    </context>
</TS>
