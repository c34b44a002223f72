<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en">
    <context>
        <name />
        <message id="Doesn't eat %@">
            <translation>Doesn’t eat %1</translation>
        </message>
        <message id="Doesn't eat %@ &amp; %@">
            <translation>Doesn’t eat %1 &amp; %2</translation>
        </message>
        <message id="onboarding.diet.balanced">
            <translation>Balanced</translation>
        </message>
        <message id="onboarding.diet.flexitarian">
            <translation>Flexitarian</translation>
        </message>
        <message id="onboarding.diet.pescatarian">
            <translation>Pescatarian</translation>
        </message>
        <message id="onboarding.diet.vegan">
            <translation>Vegan</translation>
        </message>
        <message id="onboarding.diet.vegetarian">
            <translation>Vegetarian</translation>
        </message>
        <message id="onboarding.idealWeight.goalTitle.gain">
            <translation>Gain %1 %2</translation>
        </message>
        <message id="onboarding.idealWeight.goalTitle.loss">
            <translation>Lose %1 %2</translation>
        </message>
        <message id="onboarding.plan.activitySummary">
            <translation>%1, %2</translation>
        </message>
        <message id="onboarding.plan.header.byDate">
            <translation>by %1</translation>
        </message>
        <message id="onboarding.plan.header.ready">
            <translation>%1, your plan is ready</translation>
        </message>
        <message id="onboarding.plan.weeklyChange">
            <translation>%1 %2 a week</translation>
        </message>
        <message id="Preparing your plan…">
            <translation>Preparing your plan…</translation>
        </message>
    </context>
</TS>
