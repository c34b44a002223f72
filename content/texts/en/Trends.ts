<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en">
    <context>
        <name />
        <message id="common_chart_goal">
            <translation>Goal</translation>
        </message>
        <message id="Trends.add.accessibilityLabel">
            <translation>Add a weigh-in</translation>
        </message>
        <message id="Trends.balance.trends.days" numerus="yes">
            <translation>
                <numerusform>%n day</numerusform>
                <numerusform>%n days</numerusform>
            </translation>
        </message>
        <message id="Trends.card.accessibilityHint">
            <translation>Shows the details</translation>
        </message>
        <message id="Trends.expenditure.steps" numerus="yes">
            <translation>
                <numerusform>%n step</numerusform>
                <numerusform>%n steps</numerusform>
            </translation>
        </message>
        <message id="Trends.goal">
            <translation>Goal: %1</translation>
        </message>
        <message id="Trends.weight.firstWeighInOn">
            <translation>First weigh-in on %1</translation>
        </message>
        <message id="Trends.weight.goalMaintain">
            <translation>Goal: stay at %1</translation>
        </message>
        <message id="Trends.weight.goalReached">
            <translation>Goal reached</translation>
        </message>
        <message id="Trends.weight.inRange">
            <translation>In your range</translation>
        </message>
        <message id="Trends.weight.toGoal">
            <translation>%1 to go</translation>
        </message>
    </context>
</TS>
