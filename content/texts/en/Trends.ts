<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en">
    <context>
        <name />
        <message id="Pellixscore.burned">
            <translation>Burned</translation>
        </message>
        <message id="Pellixscore.eaten">
            <translation>Eaten</translation>
        </message>
        <message id="Trends.add.accessibilityLabel">
            <translation>Add a weigh-in</translation>
        </message>
        <message id="Trends.add.activity">
            <translation>Add an activity</translation>
        </message>
        <message id="Trends.add.water">
            <translation>Add water</translation>
        </message>
        <message id="Trends.balance.balanced">
            <translation>Balanced</translation>
        </message>
        <message id="Trends.balance.gain">
            <translation>Surplus</translation>
        </message>
        <message id="Trends.balance.hint">
            <translation>Log your meals to see here how what you eat compares with what you burn.</translation>
        </message>
        <message id="Trends.balance.loss">
            <translation>Deficit</translation>
        </message>
        <message id="Trends.balance.trends.average">
            <translation>Daily average</translation>
        </message>
        <message id="Trends.balance.trends.days" numerus="yes">
            <translation>
                <numerusform>%n day</numerusform>
                <numerusform>%n days</numerusform>
            </translation>
        </message>
        <message id="Trends.balance.trends.period">
            <translation>Last</translation>
        </message>
        <message id="Trends.balance.trends.title">
            <translation>Over time</translation>
        </message>
        <message id="Trends.balance.trends.today">
            <translation>Today doesn’t count yet</translation>
        </message>
        <message id="Trends.balance.trends.verdict">
            <translation>Result</translation>
        </message>
        <message id="Trends.balance.why.body">
            <translation>The balance is what you ate minus what your body used. On days with less on record, your usual needs count. A single day says little: meals, water and movement come and go. Over a few weeks it shows where your weight is heading.</translation>
        </message>
        <message id="Trends.balance.why.gain">
            <translation>You want to gain, so your plan is a small surplus.</translation>
        </message>
        <message id="Trends.balance.why.gain.pace">
            <translation>Steady and modest works best; a very large one mostly adds fat.</translation>
        </message>
        <message id="Trends.balance.why.lose">
            <translation>You want to lose, so your plan is a small deficit. A larger one isn’t better: it costs strength and good mood, and it is hard to keep up.</translation>
        </message>
        <message id="Trends.balance.why.maintain">
            <translation>You want to stay at your weight, so the two should be about even over the weeks. Single days above or below are nothing to make up for.</translation>
        </message>
        <message id="Trends.balance.why.noDeadline">
            <translation>Your target weight has no deadline yet, so no daily balance is planned. While the two are about even, your weight stays as it is. To choose how fast you want to get there, make a new plan in the settings.</translation>
        </message>
        <message id="Trends.balance.why.title">
            <translation>What it means</translation>
        </message>
        <message id="Trends.card.accessibilityHint">
            <translation>Shows the details</translation>
        </message>
        <message id="Trends.empty.calorieBalance">
            <translation>Log two full days</translation>
        </message>
        <message id="Trends.empty.expenditure">
            <translation>Add an activity</translation>
        </message>
        <message id="Trends.empty.nutrition">
            <translation>Log a meal to begin</translation>
        </message>
        <message id="Trends.empty.steps">
            <translation>Bring in your steps</translation>
        </message>
        <message id="Trends.empty.water">
            <translation>Log a glass of water</translation>
        </message>
        <message id="Trends.expenditure.allDay">
            <translation>All day</translation>
        </message>
        <message id="Trends.expenditure.bmr">
            <translation>At rest</translation>
        </message>
        <message id="Trends.expenditure.hint">
            <translation>What your body burns at rest is counted already. Your workouts and steps will be here, too.</translation>
        </message>
        <message id="Trends.expenditure.steps" numerus="yes">
            <translation>
                <numerusform>%1 step</numerusform>
                <numerusform>%1 steps</numerusform>
            </translation>
        </message>
        <message id="Trends.expenditure.trendLegend">
            <translation>Average over 7 days</translation>
        </message>
        <message id="Trends.filter.all">
            <translation>All</translation>
        </message>
        <message id="Trends.frequency.oneYear">
            <translation>1Y</translation>
        </message>
        <message id="Trends.frequency.oneYear.accessibilityLabel">
            <translation>1 year</translation>
        </message>
        <message id="Trends.frequency.sevenDays">
            <translation>7D</translation>
        </message>
        <message id="Trends.frequency.sevenDays.accessibilityLabel">
            <translation>7 days</translation>
        </message>
        <message id="Trends.frequency.sixMonths">
            <translation>6M</translation>
        </message>
        <message id="Trends.frequency.sixMonths.accessibilityLabel">
            <translation>6 months</translation>
        </message>
        <message id="Trends.frequency.thirtyDays">
            <translation>30D</translation>
        </message>
        <message id="Trends.frequency.thirtyDays.accessibilityLabel">
            <translation>30 days</translation>
        </message>
        <message id="Trends.goal">
            <translation>Goal: %1</translation>
        </message>
        <message id="Trends.health.access.button">
            <translation>Allow access</translation>
        </message>
        <message id="Trends.health.access.message">
            <translation>Allow Nomivo to read your steps to see them here.</translation>
        </message>
        <message id="Trends.health.access.title">
            <translation>Steps are not shared</translation>
        </message>
        <message id="Trends.journal.empty">
            <translation>What you log on these days will appear here.</translation>
        </message>
        <message id="Trends.journal.title">
            <translation>Journal</translation>
        </message>
        <message id="Trends.macro.carbs">
            <translation>Carbs</translation>
        </message>
        <message id="Trends.macro.fat">
            <translation>Fat</translation>
        </message>
        <message id="Trends.macro.protein">
            <translation>Protein</translation>
        </message>
        <message id="Trends.metric.calorieBalance">
            <translation>Energy balance</translation>
        </message>
        <message id="Trends.metric.expenditure">
            <translation>Rest and activity</translation>
        </message>
        <message id="Trends.metric.nutrition">
            <translation>Nutrition</translation>
        </message>
        <message id="Trends.metric.steps">
            <translation>Steps</translation>
        </message>
        <message id="Trends.metric.water">
            <translation>Water</translation>
        </message>
        <message id="Trends.metric.weight">
            <translation>Weight</translation>
        </message>
        <message id="Trends.noData">
            <translation>No data</translation>
        </message>
        <message id="Trends.nutrition.empty">
            <translation>What you eat each day will appear here.</translation>
        </message>
        <message id="Trends.pager.next">
            <translation>Next period</translation>
        </message>
        <message id="Trends.pager.previous">
            <translation>Previous period</translation>
        </message>
        <message id="Trends.section.title">
            <translation>Trends</translation>
        </message>
        <message id="Trends.status.good">
            <translation>Within goal</translation>
        </message>
        <message id="Trends.status.higherThanGoal">
            <translation>Above goal</translation>
        </message>
        <message id="Trends.status.lowerThanGoal">
            <translation>Below goal</translation>
        </message>
        <message id="Trends.status.untilYesterday">
            <translation>%1 up to yesterday</translation>
        </message>
        <message id="Trends.status.usualNeeds">
            <translation>%1 against your usual needs</translation>
        </message>
        <message id="Trends.steps.hint">
            <translation>Your steps will be here, day by day.</translation>
        </message>
        <message id="Trends.steps.import">
            <translation>Import steps</translation>
        </message>
        <message id="Trends.steps.imported" numerus="yes">
            <translation>
                <numerusform>%n day of steps imported</numerusform>
                <numerusform>%n days of steps imported</numerusform>
            </translation>
        </message>
        <message id="Trends.steps.notImported">
            <translation>Nothing was imported. %1</translation>
        </message>
        <message id="Trends.steps.problem.column">
            <translation>It isn’t clear which column has your steps. Name it “Steps”.</translation>
        </message>
        <message id="Trends.steps.problem.dates">
            <translation>The dates can be read in two ways. Write them as 2026-01-31.</translation>
        </message>
        <message id="Trends.steps.problem.days">
            <translation>It isn’t clear which column has the days. Name it “Date”.</translation>
        </message>
        <message id="Trends.steps.problem.file">
            <translation>This file can’t be read.</translation>
        </message>
        <message id="Trends.steps.problem.future">
            <translation>The day on line %1 is in the future.</translation>
        </message>
        <message id="Trends.steps.problem.line">
            <translation>Line %1 needs a date and its steps, written like the other lines, such as 2026-01-31,8042.</translation>
        </message>
        <message id="Trends.steps.problem.lines">
            <translation>This table has more than 100,000 lines. Export one with a line for each day.</translation>
        </message>
        <message id="Trends.steps.problem.long">
            <translation>Line %1 seems to be about more than a day. Export a table with one line for each day.</translation>
        </message>
        <message id="Trends.steps.problem.nothing">
            <translation>No line has a date and its steps, such as 2026-01-31,8042.</translation>
        </message>
        <message id="Trends.steps.problem.otherColumn">
            <translation>It isn’t clear what the column “%1” says. Each line needs a single day, in a column named “Date”.</translation>
        </message>
        <message id="Trends.steps.problem.repeated">
            <translation>Line %1 is for the same time as another one. Export a table with one line for each day.</translation>
        </message>
        <message id="Trends.steps.problem.time">
            <translation>The time on line %1 can’t be read. Write it as 09:00.</translation>
        </message>
        <message id="Trends.steps.problem.tooMany">
            <translation>Line %1 has more steps than anyone can take in a day.</translation>
        </message>
        <message id="Trends.steps.problem.uneven">
            <translation>Line %1 doesn’t fit its columns. Write numbers without commas, such as 8042.</translation>
        </message>
        <message id="Trends.steps.source">
            <translation>Export your steps from your phone or watch as a table with a day and its steps on each line, and import that file.</translation>
        </message>
        <message id="Trends.targetReached.done">
            <translation>Great!</translation>
        </message>
        <message id="Trends.targetReached.less">
            <translation>From now on, your plan keeps this weight. That takes %1 a day, %2 less than until now.</translation>
        </message>
        <message id="Trends.targetReached.more">
            <translation>From now on, your plan keeps this weight. That gives you %1 a day, %2 more than until now.</translation>
        </message>
        <message id="Trends.targetReached.ownEnergy">
            <translation>Your own target of %1 a day still holds. To keep this weight, you need about %2.</translation>
        </message>
        <message id="Trends.targetReached.same">
            <translation>From now on, your plan keeps this weight, with %1 a day.</translation>
        </message>
        <message id="Trends.targetReached.title">
            <translation>You’ve reached %1!</translation>
        </message>
        <message id="Trends.tooLight.title">
            <translation>About your weight</translation>
        </message>
        <message id="Trends.water.empty">
            <translation>The water you drink each day will appear here.</translation>
        </message>
        <message id="Trends.weekAverage">
            <translation>Average per day</translation>
        </message>
        <message id="Trends.weekAverage.ofMeal">
            <translation>Average on days with this meal</translation>
        </message>
        <message id="Trends.weekAverage.untilYesterday">
            <translation>Average per day, up to yesterday</translation>
        </message>
        <message id="Trends.weekAverage.withToday">
            <translation>Average per day, today included</translation>
        </message>
        <message id="Trends.weight.empty">
            <translation>Your weight over time will appear here.</translation>
        </message>
        <message id="Trends.weight.firstWeighIn">
            <translation>Your line begins with the next weigh-in</translation>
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
        <message id="Trends.weight.latest">
            <translation>Latest weigh-in</translation>
        </message>
        <message id="Trends.weight.noneOnDay">
            <translation>No weigh-in</translation>
        </message>
        <message id="Trends.weight.noWeighIn.period">
            <translation>No weigh-in in this period</translation>
        </message>
        <message id="Trends.weight.noWeighIn.week">
            <translation>No weigh-in on these days</translation>
        </message>
        <message id="Trends.weight.toGoal">
            <translation>%1 to go</translation>
        </message>
    </context>
</TS>
