<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en">
    <context>
        <name />
        <message id="onboarding.goal.gainMuscle">
            <translation>Gain muscle</translation>
        </message>
        <message id="onboarding.goal.gainWeight">
            <translation>Gain weight</translation>
        </message>
        <message id="onboarding.goal.loseWeight">
            <translation>Lose weight</translation>
        </message>
        <message id="onboarding.goal.maintainWeight">
            <translation>Maintain my weight</translation>
        </message>
        <message id="onboarding.plan.macros.carbs">
            <translation>Carbs</translation>
        </message>
        <message id="onboarding.plan.macros.fat">
            <translation>Fat</translation>
        </message>
        <message id="onboarding.plan.macros.proteins">
            <translation>Protein</translation>
        </message>
    </context>
</TS>
