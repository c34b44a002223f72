<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="fr">
    <context>
        <name />
        <message id="onboarding.goal.gainMuscle">
            <translation>Prendre du muscle</translation>
        </message>
        <message id="onboarding.goal.gainWeight">
            <translation>Prendre du poids</translation>
        </message>
        <message id="onboarding.goal.loseWeight">
            <translation>Perdre du poids</translation>
        </message>
        <message id="onboarding.goal.maintainWeight">
            <translation>Maintenir mon poids</translation>
        </message>
        <message id="onboarding.plan.macros.carbs">
            <translation>Glucides</translation>
        </message>
        <message id="onboarding.plan.macros.fat">
            <translation>Lipides</translation>
        </message>
        <message id="onboarding.plan.macros.proteins">
            <translation>Protéines</translation>
        </message>
    </context>
</TS>
