<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en">
    <context>
        <name />
        <message id="recap.all.link">
            <translation>All recaps</translation>
        </message>
        <message id="recap.all.new">
            <translation>New</translation>
        </message>
        <message id="recap.all.starter">
            <translation>Starter recap</translation>
        </message>
        <message id="recap.all.title">
            <translation>Weekly recaps</translation>
        </message>
        <message id="recap.all.viewed">
            <translation>Viewed</translation>
        </message>
        <message id="recap.all.weekly">
            <translation>Weekly recap</translation>
        </message>
        <message id="recap.banner.first">
            <translation>Your first recap is ready</translation>
        </message>
        <message id="recap.banner.now">
            <translation>now</translation>
        </message>
        <message id="recap.banner.ready">
            <translation>Your week is ready. See how it went.</translation>
        </message>
        <message id="recap.burned.activeDays">
            <translation>Activity, on active days</translation>
        </message>
        <message id="recap.burned.almostEveryDay">
            <translation>Active almost every day. **%1** was your biggest day (%2).</translation>
        </message>
        <message id="recap.burned.average">
            <translation>Activity, on average</translation>
        </message>
        <message id="recap.burned.mostAndLeast">
            <translation>**%1** was your most active day (%2) and **%3** the quietest (%4). A short walk on quiet days evens out the week.</translation>
        </message>
        <message id="recap.burned.recommended">
            <translation>General recommendation: %1 a day</translation>
        </message>
        <message id="recap.burned.steadier">
            <translation>On active days you stayed in range **%1 of %2** times, vs %3 of %4 on quieter days. Moving seems to help you eat steadier.</translation>
        </message>
        <message id="recap.burned.workout">
            <translation>%1 ×%2 · %3</translation>
        </message>
        <message id="recap.burned.workouts" numerus="yes">
            <translation>
                <numerusform>%n workout this week</numerusform>
                <numerusform>%n workouts this week</numerusform>
            </translation>
        </message>
        <message id="recap.calories.average">
            <translation>Your average on fully logged days</translation>
        </message>
        <message id="recap.calories.closer">
            <translation>You averaged **%1 closer** to your goal than last week. Whatever you changed is working.</translation>
        </message>
        <message id="recap.calories.eatEnough">
            <translation>What you logged is less than your body needs. Next week’s focus helps you eat enough.</translation>
        </message>
        <message id="recap.calories.everything">
            <translation>Yes, that’s everything</translation>
        </message>
        <message id="recap.calories.lightDays">
            <translation>You logged under your range on **%1**. If a meal went unlogged, logging it keeps the picture accurate. If not, a snack on those days helps.</translation>
        </message>
        <message id="recap.calories.lowIntake">
            <translation>Your logged intake is much lower than usual needs. That often means some meals weren’t logged.</translation>
        </message>
        <message id="recap.calories.missing">
            <translation>Some meals are missing</translation>
        </message>
        <message id="recap.calories.none" numerus="yes">
            <translation>
                <numerusform>You stayed in range on **%n of %1 days** with 2+ meals. Logging every meal keeps this picture accurate.</numerusform>
                <numerusform>You stayed in range on **%n of %1 days** with 2+ meals. Logging every meal keeps this picture accurate.</numerusform>
            </translation>
        </message>
        <message id="recap.calories.notCounted" numerus="yes">
            <translation>
                <numerusform>%n day with 1 meal not counted</numerusform>
                <numerusform>%n days with 1 meal not counted</numerusform>
            </translation>
        </message>
        <message id="recap.calories.noWorries">
            <translation>No worries</translation>
        </message>
        <message id="recap.calories.noWorries.body">
            <translation>Logging every meal helps Nomivo give you better advice. These numbers are based on what you logged.</translation>
        </message>
        <message id="recap.calories.oneHeavyDay">
            <translation>**%1** was your only day above range (%2). One heavier day doesn’t undo a solid week.</translation>
        </message>
        <message id="recap.calories.overDays">
            <translation>Most of the extra came from **%1**: together about **%2** above your range. Planning those two days ahead is where next week is won.</translation>
        </message>
        <message id="recap.calories.partial">
            <translation>1 meal only, not counted</translation>
        </message>
        <message id="recap.calories.question">
            <translation>Did you log everything you ate?</translation>
        </message>
        <message id="recap.calories.range" numerus="yes">
            <translation>
                <numerusform>%n of %1 days within ±10% of your goal</numerusform>
                <numerusform>%n of %1 days within ±10% of your goal</numerusform>
            </translation>
        </message>
        <message id="recap.calories.steady">
            <translation>A very steady week: your days stayed within **%1** of each other. Regular days like these are what make results last.</translation>
        </message>
        <message id="recap.calories.thanks">
            <translation>Thanks for telling us</translation>
        </message>
        <message id="recap.calories.thanks.body">
            <translation>Eating too little can leave you tired and slow your progress. We’ll help you eat enough next week.</translation>
        </message>
        <message id="recap.calories.weekendGap">
            <translation>Your weekends run about **%1 higher** than your weekdays. Planning one weekend meal ahead usually closes the gap.</translation>
        </message>
        <message id="recap.card.awaits">
            <translation>Your Weekly recap awaits you!</translation>
        </message>
        <message id="recap.card.continue">
            <translation>Continue</translation>
        </message>
        <message id="recap.card.discover">
            <translation>Discover</translation>
        </message>
        <message id="recap.card.here">
            <translation>Your Weekly recap is here!</translation>
        </message>
        <message id="recap.close">
            <translation>Close recap</translation>
        </message>
        <message id="recap.day.absent">
            <translation>Before your first day</translation>
        </message>
        <message id="recap.day.complete">
            <translation>Complete day</translation>
        </message>
        <message id="recap.day.empty">
            <translation>Nothing logged</translation>
        </message>
        <message id="recap.day.partial">
            <translation>1 meal logged</translation>
        </message>
        <message id="recap.days.all">
            <translation>all seven days</translation>
        </message>
        <message id="recap.days.and">
            <translation> and </translation>
        </message>
        <message id="recap.explainer.gotIt">
            <translation>Got it</translation>
        </message>
        <message id="recap.explainer.inside">
            <translation>What’s inside?</translation>
        </message>
        <message id="recap.explainer.log" numerus="yes">
            <translation>
                <numerusform>Log meals for %n day</numerusform>
                <numerusform>Log meals for %n days</numerusform>
            </translation>
        </message>
        <message id="recap.explainer.rule">
            <translation>Log one meal at least 3 days a week to get your advice.</translation>
        </message>
        <message id="recap.explainer.spoken">
            <translation>%1 of %2 days logged this week</translation>
        </message>
        <message id="recap.explainer.title">
            <translation>Weekly recaps</translation>
        </message>
        <message id="recap.explainer.unlocked">
            <translation>Unlocked for this week</translation>
        </message>
        <message id="recap.feature.detail">
            <translation>Log meals every week and get your advice.</translation>
        </message>
        <message id="recap.feature.title">
            <translation>Get overviews and tips
with **Weekly recaps**</translation>
        </message>
        <message id="recap.focus.addProtein">
            <translation>Add %1 g of protein at breakfast</translation>
        </message>
        <message id="recap.focus.addProtein.closer">
            <translation>That brings you closer to your %1 target.</translation>
        </message>
        <message id="recap.focus.addProtein.detail">
            <translation>That gets you to your %1 target.</translation>
        </message>
        <message id="recap.focus.breakfastProtein">
            <translation>Add protein at breakfast</translation>
        </message>
        <message id="recap.focus.breakfastProtein.muscle">
            <translation>Protein helps keep muscle while you lose weight.</translation>
        </message>
        <message id="recap.focus.breakfastProtein.target">
            <translation>Aim for about 25 g.</translation>
        </message>
        <message id="recap.focus.connectHealth">
            <translation>Connect your health data</translation>
        </message>
        <message id="recap.focus.connectHealth.detail">
            <translation>Then import the steps your phone or watch counted.</translation>
        </message>
        <message id="recap.focus.dailyWalks">
            <translation>Keep your daily walks</translation>
        </message>
        <message id="recap.focus.dailyWalks.detail">
            <translation>You averaged over 10k. That habit supports everything else.</translation>
        </message>
        <message id="recap.focus.dinnerPhoto">
            <translation>Log one dinner with a photo</translation>
        </message>
        <message id="recap.focus.dinnerPhoto.detail">
            <translation>Snap it, we’ll find the calories.</translation>
        </message>
        <message id="recap.focus.eatingPhoto">
            <translation>Snap a photo before you eat</translation>
        </message>
        <message id="recap.focus.eatingPhoto.detail">
            <translation>Photo logging takes about 5 seconds.</translation>
        </message>
        <message id="recap.focus.keepLogging">
            <translation>Keep logging every meal</translation>
        </message>
        <message id="recap.focus.keepLogging.detail">
            <translation>It shows what helps you.</translation>
        </message>
        <message id="recap.focus.lightDays">
            <translation>Add a snack on light days</translation>
        </message>
        <message id="recap.focus.lightDays.detail">
            <translation>%1 came in under range. Aim for a snack of about %2.</translation>
        </message>
        <message id="recap.focus.logBreakfast">
            <translation>Log breakfast every day</translation>
        </message>
        <message id="recap.focus.logBreakfast.detail">
            <translation>It takes 30 seconds with a photo.</translation>
        </message>
        <message id="recap.focus.logBreakfast.words">
            <translation>It takes 30 seconds.</translation>
        </message>
        <message id="recap.focus.logDinner">
            <translation>Log your dinner every day</translation>
        </message>
        <message id="recap.focus.logDinner.detail">
            <translation>Some meals seem to be missing. A reminder at 8 pm can help.</translation>
        </message>
        <message id="recap.focus.logOneMeal">
            <translation>Log one meal a day</translation>
        </message>
        <message id="recap.focus.logOneMeal.detail">
            <translation>Small and steady beats perfect.</translation>
        </message>
        <message id="recap.focus.logSnacks">
            <translation>Log snacks and drinks too</translation>
        </message>
        <message id="recap.focus.logSnacks.detail">
            <translation>They often add %1 or more to a day.</translation>
        </message>
        <message id="recap.focus.planDay">
            <translation>Plan %1 dinner ahead</translation>
        </message>
        <message id="recap.focus.planDay.heavy">
            <translation>It was your only day above range. Deciding in the morning keeps it on track.</translation>
        </message>
        <message id="recap.focus.planDay.highest">
            <translation>It was your highest day. Deciding in the morning keeps it on track.</translation>
        </message>
        <message id="recap.focus.reminder">
            <translation>Turn on a daily reminder</translation>
        </message>
        <message id="recap.focus.reminder.detail">
            <translation>You’ll find it in the settings, under “Meals per day”.</translation>
        </message>
        <message id="recap.focus.repeatProtein">
            <translation>Repeat your best protein day</translation>
        </message>
        <message id="recap.focus.repeatProtein.detail">
            <translation>%1 was your best. Copy its meals on two more days.</translation>
        </message>
        <message id="recap.focus.routine">
            <translation>Keep your current routine</translation>
        </message>
        <message id="recap.focus.routine.detail">
            <translation>It kept you in range most days. Keep an eye on %1, your lightest day.</translation>
        </message>
        <message id="recap.focus.snack">
            <translation>Add an afternoon snack</translation>
        </message>
        <message id="recap.focus.snack.detail">
            <translation>Aim for about %1.</translation>
        </message>
        <message id="recap.focus.steadyMeals">
            <translation>Keep three meals a day</translation>
        </message>
        <message id="recap.focus.steadyMeals.detail">
            <translation>Steady meals help the loss stay sustainable.</translation>
        </message>
        <message id="recap.focus.threeMeals">
            <translation>Eat three meals a day</translation>
        </message>
        <message id="recap.focus.threeMeals.detail">
            <translation>Regular meals keep your energy steady.</translation>
        </message>
        <message id="recap.focus.vegetables">
            <translation>Add vegetables to dinner</translation>
        </message>
        <message id="recap.focus.vegetables.detail">
            <translation>Half a plate of vegetables keeps dinner filling and light.</translation>
        </message>
        <message id="recap.focus.walk">
            <translation>Walk %1 min after lunch</translation>
        </message>
        <message id="recap.focus.walk.detail">
            <translation>An easy way to move a bit more.</translation>
        </message>
        <message id="recap.focus.walk.gap">
            <translation>That closes most of the gap to 10k, starting with quiet days like %1.</translation>
        </message>
        <message id="recap.focus.weekendDinner">
            <translation>Plan one weekend dinner</translation>
        </message>
        <message id="recap.focus.weekendDinner.detail">
            <translation>Weekends ran about %1 higher. Deciding dinner in the morning keeps it in range.</translation>
        </message>
        <message id="recap.focus.weighIn">
            <translation>Weigh in once a week</translation>
        </message>
        <message id="recap.focus.weighIn.detail">
            <translation>Daily ups and downs are mostly water.</translation>
        </message>
        <message id="recap.focusCard.count">
            <translation>%1 of %2</translation>
        </message>
        <message id="recap.focusCard.remind">
            <translation>Remind me at 8 pm</translation>
        </message>
        <message id="recap.focusCard.reminderOff">
            <translation>Reminder off</translation>
        </message>
        <message id="recap.focusCard.reminderOn">
            <translation>Reminder set for 8 pm</translation>
        </message>
        <message id="recap.focusCard.reminderRefused">
            <translation>Notifications are off. Allow them in the settings to be reminded.</translation>
        </message>
        <message id="recap.focusCard.title">
            <translation>This week’s focus</translation>
        </message>
        <message id="recap.grams">
            <translation>%1 g</translation>
        </message>
        <message id="recap.headline.arrived">
            <translation>From now on, your plan keeps this weight</translation>
        </message>
        <message id="recap.headline.closer">
            <translation>You’re closer to your goal than last week.</translation>
        </message>
        <message id="recap.headline.consistent">
            <translation>Try to be more consistent</translation>
        </message>
        <message id="recap.headline.great">
            <translation>Keep the rhythm going</translation>
        </message>
        <message id="recap.headline.incomplete">
            <translation>Some meals seem to be missing</translation>
        </message>
        <message id="recap.headline.lightDays">
            <translation>A few light days: make sure every meal gets logged.</translation>
        </message>
        <message id="recap.headline.mixed">
            <translation>Room to grow next week</translation>
        </message>
        <message id="recap.headline.oneHeavyDay">
            <translation>One heavier %1 in an otherwise steady week.</translation>
        </message>
        <message id="recap.headline.overDays">
            <translation>Most of the extra came from %1.</translation>
        </message>
        <message id="recap.headline.rapid">
            <translation>Keep your meals regular</translation>
        </message>
        <message id="recap.headline.safety">
            <translation>Regular meals come first</translation>
        </message>
        <message id="recap.headline.steady">
            <translation>A steady, regular week.</translation>
        </message>
        <message id="recap.headline.tough">
            <translation>A fresh week starts today</translation>
        </message>
        <message id="recap.headline.weekendGap">
            <translation>Weekends are where next week’s win is.</translation>
        </message>
        <message id="recap.inside.focus">
            <translation>Your focus for next week</translation>
        </message>
        <message id="recap.inside.focus.detail">
            <translation>Pick small goals and follow them to reach your main goal</translation>
        </message>
        <message id="recap.inside.kovi">
            <translation>Nomivo’s take</translation>
        </message>
        <message id="recap.inside.kovi.detail">
            <translation>What drove your week, and what to change!</translation>
        </message>
        <message id="recap.inside.numbers">
            <translation>Your week in numbers</translation>
        </message>
        <message id="recap.inside.numbers.detail">
            <translation>Energy, macros, activity and weight.</translation>
        </message>
        <message id="recap.intro.closing">
            <translation>Your week in numbers, to help you plan the next one!</translation>
        </message>
        <message id="recap.intro.firstDays" numerus="yes">
            <translation>
                <numerusform>Your first day</numerusform>
                <numerusform>Your first %n days</numerusform>
            </translation>
        </message>
        <message id="recap.intro.title">
            <translation>Weekly recap</translation>
        </message>
        <message id="recap.kovi.bestFood">
            <translation>Best pick this week: %1</translation>
        </message>
        <message id="recap.kovi.foods">
            <translation>Where your energy comes from</translation>
        </message>
        <message id="recap.kovi.habits">
            <translation>Habits</translation>
        </message>
        <message id="recap.kovi.plan">
            <translation>Meals</translation>
        </message>
        <message id="recap.kovi.swaps">
            <translation>Swap food</translation>
        </message>
        <message id="recap.kovi.times" numerus="yes">
            <translation>
                <numerusform>Logged ×%n</numerusform>
                <numerusform>Logged ×%n</numerusform>
            </translation>
        </message>
        <message id="recap.lastWeek">
            <translation>Last week: %1</translation>
        </message>
        <message id="recap.meals.days" numerus="yes">
            <translation>
                <numerusform>across %n day</numerusform>
                <numerusform>across %n days</numerusform>
            </translation>
        </message>
        <message id="recap.meals.drag">
            <translation>Drag the plates</translation>
        </message>
        <message id="recap.meals.emptyDays">
            <translation>Nothing logged on %1.</translation>
        </message>
        <message id="recap.meals.emptyReminder">
            <translation>A reminder at dinner time helps.</translation>
        </message>
        <message id="recap.meals.emptyWeekend">
            <translation>Weekends are the easiest days to skip.</translation>
        </message>
        <message id="recap.meals.everyDay">
            <translation>You logged every day. That’s what makes the rest of this recap accurate.</translation>
        </message>
        <message id="recap.meals.lead">
            <translation>You’ve logged</translation>
        </message>
        <message id="recap.meals.oneMealDay">
            <translation>%1 had just one meal logged, so it doesn’t count toward your averages.</translation>
        </message>
        <message id="recap.meals.oneMealDays">
            <translation>%1 had just one meal logged, so they don’t count toward your averages.</translation>
        </message>
        <message id="recap.meals.sinceJoined">
            <translation>You logged every day since you joined. That’s what makes this recap accurate.</translation>
        </message>
        <message id="recap.meals.word" numerus="yes">
            <translation>
                <numerusform>meal</numerusform>
                <numerusform>meals</numerusform>
            </translation>
        </message>
        <message id="recap.next.spoken">
            <translation>Next. Screen %1 of %2</translation>
        </message>
        <message id="recap.nutrition.above">
            <translation>Protein is above your %1 target (%2). That’s fine for fullness; just keep some room for carbs on active days.</translation>
        </message>
        <message id="recap.nutrition.average">
            <translation>Protein average</translation>
        </message>
        <message id="recap.nutrition.carbs">
            <translation>Carbs take more room than planned (%1 vs %2). Swapping a starchy side for vegetables rebalances the day.</translation>
        </message>
        <message id="recap.nutrition.close">
            <translation>Your macros stayed close to your targets all week.</translation>
        </message>
        <message id="recap.nutrition.closeDay">
            <translation>**%1** is a good template to repeat.</translation>
        </message>
        <message id="recap.nutrition.fat">
            <translation>Fat runs above your target (%1 vs %2). Lighter dressings and cooking with less oil are the easiest swaps.</translation>
        </message>
        <message id="recap.nutrition.improved">
            <translation>Protein share went from **%1 to %2** since last week. Whatever you changed at meals is working. Keep it.</translation>
        </message>
        <message id="recap.nutrition.lever">
            <translation>Protein is your biggest lever: about **%1 g more a day** reaches your %2 target.</translation>
        </message>
        <message id="recap.nutrition.leverDay">
            <translation>**%1** already got there.</translation>
        </message>
        <message id="recap.nutrition.low">
            <translation>Protein made up **%1** of what you logged (target %2). A protein source at each meal is the easiest way to get there.</translation>
        </message>
        <message id="recap.nutrition.spoken">
            <translation>%1 %2, target %3</translation>
        </message>
        <message id="recap.nutrition.target">
            <translation>Your target %1</translation>
        </message>
        <message id="recap.nutrition.veryLow">
            <translation>Protein is low this week. Adding a protein source to each meal keeps you full longer and protects muscle.</translation>
        </message>
        <message id="recap.offline.body">
            <translation>Connect to the internet to see your recap. It’s saved and waiting for you.</translation>
        </message>
        <message id="recap.offline.loading">
            <translation>Loading</translation>
        </message>
        <message id="recap.offline.retry">
            <translation>Try again</translation>
        </message>
        <message id="recap.offline.title">
            <translation>You’re offline</translation>
        </message>
        <message id="recap.preview.calories">
            <translation>Energy</translation>
        </message>
        <message id="recap.preview.detail">
            <translation>See your energy, protein, activity and weight, plus a focus plan for next week.</translation>
        </message>
        <message id="recap.preview.example">
            <translation>EXAMPLE</translation>
        </message>
        <message id="recap.preview.kovi">
            <translation>Nomivo’s take</translation>
        </message>
        <message id="recap.preview.locked">
            <translation>Keep dinners as they are and add one active break on Tuesday.</translation>
        </message>
        <message id="recap.preview.title">
            <translation>Your full recap includes</translation>
        </message>
        <message id="recap.preview.unlock">
            <translation>Log 3 days this week to get your full recap</translation>
        </message>
        <message id="recap.preview.weight">
            <translation>Weight trend</translation>
        </message>
        <message id="recap.progress.fresh">
            <translation>New week, fresh start!</translation>
        </message>
        <message id="recap.progress.fresh.detail">
            <translation>Log meals at least 3 days a week to get your advice.</translation>
        </message>
        <message id="recap.progress.hint">
            <translation>Shows how the weekly recap works</translation>
        </message>
        <message id="recap.progress.unlocked">
            <translation>Your next recap is on its way!</translation>
        </message>
        <message id="recap.progress.unlocked.detail">
            <translation>Keep logging to make it more accurate. Ready %1.</translation>
        </message>
        <message id="recap.reco.add">
            <translation>Add: %1</translation>
        </message>
        <message id="recap.reco.plan" numerus="yes">
            <translation>
                <numerusform>Follow your plan: %n meal</numerusform>
                <numerusform>Follow your plan: %n meals</numerusform>
            </translation>
        </message>
        <message id="recap.reco.swap">
            <translation>Swap %1 → %2</translation>
        </message>
        <message id="recap.report.average">
            <translation>Your logged days averaged %1</translation>
        </message>
        <message id="recap.report.bestFood" numerus="yes">
            <translation>
                <numerusform>Rich in protein, logged once</numerusform>
                <numerusform>Rich in protein, logged %n times</numerusform>
            </translation>
        </message>
        <message id="recap.report.complete" numerus="yes">
            <translation>
                <numerusform>%n of %1 days was fully logged</numerusform>
                <numerusform>%n of %1 days were fully logged</numerusform>
            </translation>
        </message>
        <message id="recap.report.foods" numerus="yes">
            <translation>
                <numerusform>%n food behind %1 of your energy</numerusform>
                <numerusform>%n foods behind %1 of your energy</numerusform>
            </translation>
        </message>
        <message id="recap.report.plan">
            <translation>Your meal plan</translation>
        </message>
        <message id="recap.report.plan.note">
            <translation>From your meal plan</translation>
        </message>
        <message id="recap.report.saved">
            <translation>Meals you saved</translation>
        </message>
        <message id="recap.report.saved.note">
            <translation>From recipes you saved</translation>
        </message>
        <message id="recap.section.title">
            <translation>Weekly Recap</translation>
        </message>
        <message id="recap.sound.mute">
            <translation>Mute sounds</translation>
        </message>
        <message id="recap.sound.on">
            <translation>Turn sounds on</translation>
        </message>
        <message id="recap.start">
            <translation>START</translation>
        </message>
        <message id="recap.start.spoken">
            <translation>Start the recap</translation>
        </message>
        <message id="recap.starter.average">
            <translation>%1 on average</translation>
        </message>
        <message id="recap.starter.note" numerus="yes">
            <translation>
                <numerusform>%n of 7 days logged.
Log 3 days to unlock the full one.</numerusform>
                <numerusform>%n of 7 days logged.
Log 3 days to unlock the full one.</numerusform>
            </translation>
        </message>
        <message id="recap.steps.always">
            <translation>Over 10k steps every day. That habit supports everything else.</translation>
        </message>
        <message id="recap.steps.average">
            <translation>Average steps</translation>
        </message>
        <message id="recap.steps.below">
            <translation>About **%1 steps** a day separate you from 10k, roughly a **%2-min walk**. %3 (%4) is the easiest day to start with.</translation>
        </message>
        <message id="recap.steps.justBelow">
            <translation>**Fewer than 100 steps** a day separate you from 10k, roughly a **%1-min walk**. %2 (%3) is the easiest day to start with.</translation>
        </message>
        <message id="recap.steps.over">
            <translation>You averaged over 10k. **%1** (%2) was your quietest day.</translation>
        </message>
        <message id="recap.steps.recommended">
            <translation>General recommendation: %1 steps a day</translation>
        </message>
        <message id="recap.summary.add">
            <translation>Add to my week</translation>
        </message>
        <message id="recap.summary.added">
            <translation>Added to your week</translation>
        </message>
        <message id="recap.summary.arrived">
            <translation>You’ve reached your goal!</translation>
        </message>
        <message id="recap.summary.focus">
            <translation>Your focus for next week</translation>
        </message>
        <message id="recap.summary.fromKovi">
            <translation>From Nomivo</translation>
        </message>
        <message id="recap.summary.fromKovi.detail">
            <translation>Personal picks from your own foods and plan</translation>
        </message>
        <message id="recap.summary.great">
            <translation>You’re on the right track!</translation>
        </message>
        <message id="recap.summary.incomplete">
            <translation>Let’s get the full picture</translation>
        </message>
        <message id="recap.summary.lastFocus" numerus="yes">
            <translation>
                <numerusform>%n of %1 focus items done last week</numerusform>
                <numerusform>%n of %1 focus items done last week</numerusform>
            </translation>
        </message>
        <message id="recap.summary.mixed">
            <translation>Solid week</translation>
        </message>
        <message id="recap.summary.planAdded">
            <translation>Nomivo’s plan was added to this week’s focus</translation>
        </message>
        <message id="recap.summary.rapid">
            <translation>Your weight dropped fast this week</translation>
        </message>
        <message id="recap.summary.safety">
            <translation>Let’s make sure you eat enough</translation>
        </message>
        <message id="recap.summary.selectFirst">
            <translation>Select at least one item first</translation>
        </message>
        <message id="recap.summary.smallSteps">
            <translation>Small steps for next week</translation>
        </message>
        <message id="recap.summary.tough">
            <translation>A tougher week</translation>
        </message>
        <message id="recap.tile.days">
            <translation>days logged</translation>
        </message>
        <message id="recap.tile.energy">
            <translation>%1 per full day</translation>
        </message>
        <message id="recap.tile.meals" numerus="yes">
            <translation>
                <numerusform>meal logged</numerusform>
                <numerusform>meals logged</numerusform>
            </translation>
        </message>
        <message id="recap.tip.everyMeal">
            <translation>Make every meal count</translation>
        </message>
        <message id="recap.tip.everyMeal.detail">
            <translation>Your logged days averaged %1, under your goal. Three regular meals and a snack keep your energy steady.</translation>
        </message>
        <message id="recap.tip.gaps">
            <translation>Close your logging gaps</translation>
        </message>
        <message id="recap.tip.gaps.detail" numerus="yes">
            <translation>
                <numerusform>%n of %1 days was fully logged. A reminder at mealtimes helps fill the gaps on %2.</numerusform>
                <numerusform>%n of %1 days were fully logged. A reminder at mealtimes helps fill the gaps on %2.</numerusform>
            </translation>
        </message>
        <message id="recap.tip.heavyDay">
            <translation>Keep %1 like the rest</translation>
        </message>
        <message id="recap.tip.heavyDay.detail">
            <translation>Your other days followed a steady routine. Having %1’s dinner decided before you leave work is the habit to try.</translation>
        </message>
        <message id="recap.tip.keepLogging">
            <translation>Keep logging</translation>
        </message>
        <message id="recap.tip.keepLogging.detail" numerus="yes">
            <translation>
                <numerusform>%n of %1 complete days in range. Every meal you log shows what helps you.</numerusform>
                <numerusform>%n of %1 complete days in range. Every meal you log shows what helps you.</numerusform>
            </translation>
        </message>
        <message id="recap.tip.lightDays">
            <translation>Keep a snack time</translation>
        </message>
        <message id="recap.tip.lightDays.detail">
            <translation>%1 came in light. A regular afternoon snack keeps your energy steady.</translation>
        </message>
        <message id="recap.tip.logEveryMeal">
            <translation>Log every meal, snacks included</translation>
        </message>
        <message id="recap.tip.logEveryMeal.detail">
            <translation>Your logged average was %1. Complete days make next week’s advice fit you.</translation>
        </message>
        <message id="recap.tip.overDays">
            <translation>Get ahead of %1</translation>
        </message>
        <message id="recap.tip.overDays.detail">
            <translation>These days carried most of the extra. Preparing lunch the night before makes them easier to keep in range.</translation>
        </message>
        <message id="recap.tip.rhythm">
            <translation>Keep a steady rhythm</translation>
        </message>
        <message id="recap.tip.rhythm.detail">
            <translation>You’re losing weight faster than 1% a week. Eating at regular times, without skipping meals, keeps it sustainable.</translation>
        </message>
        <message id="recap.tip.weekends">
            <translation>Give your weekends a routine</translation>
        </message>
        <message id="recap.tip.weekends.detail">
            <translation>Your weekdays follow a rhythm, your weekends don’t. Keeping the same breakfast time on Saturday and Sunday is the easiest anchor.</translation>
        </message>
        <message id="recap.tip.working">
            <translation>Your routine is working</translation>
        </message>
        <message id="recap.tip.working.detail" numerus="yes">
            <translation>
                <numerusform>%n of %1 complete days in range. Same breakfast, same meal times: keep the habits that got you here.</numerusform>
                <numerusform>%n of %1 complete days in range. Same breakfast, same meal times: keep the habits that got you here.</numerusform>
            </translation>
        </message>
        <message id="recap.tips.body">
            <translation>Log at least 3 days next week to unlock your full recap: energy, nutrition, activity and Nomivo’s plan.</translation>
        </message>
        <message id="recap.tips.start">
            <translation>Easy ways to start</translation>
        </message>
        <message id="recap.tips.title">
            <translation>Let’s build the habit</translation>
        </message>
        <message id="recap.topMeal.above">
            <translation>It gets **%1 of its calories from protein**, above your week’s %2. Having it twice next week is an easy way to lift your average.</translation>
        </message>
        <message id="recap.topMeal.above.energy">
            <translation>It gets **%1 of its energy from protein**, above your week’s %2. Having it twice next week is an easy way to lift your average.</translation>
        </message>
        <message id="recap.topMeal.light">
            <translation>Balanced carbs, protein and fat at %1: a reliable pick for the days you want to stay light.</translation>
        </message>
        <message id="recap.topMeal.low">
            <translation>It gets %1 of its calories from protein. A good base to build fuller meals around.</translation>
        </message>
        <message id="recap.topMeal.low.energy">
            <translation>It gets %1 of its energy from protein. A good base to build fuller meals around.</translation>
        </message>
        <message id="recap.topMeal.main">
            <translation>Balanced carbs, protein and fat in one plate: a reliable main meal to repeat next week.</translation>
        </message>
        <message id="recap.topMeal.title">
            <translation>Your most balanced meal</translation>
        </message>
        <message id="recap.weight.butDown">
            <translation>%1, but **down %2 over 4 weeks**.</translation>
        </message>
        <message id="recap.weight.butUp">
            <translation>%1, but **up %2 over 4 weeks**.</translation>
        </message>
        <message id="recap.weight.down">
            <translation>Down **%1** this week, about %2% of your weight: %3.</translation>
        </message>
        <message id="recap.weight.downLately" numerus="yes">
            <translation>
                <numerusform>Down %1 this week</numerusform>
                <numerusform>Down %1 over %n weeks</numerusform>
            </translation>
        </message>
        <message id="recap.weight.downOver" numerus="yes">
            <translation>
                <numerusform>Down **%1** over %n week, about %2% of your weight a week: %3.</numerusform>
                <numerusform>Down **%1** over %n weeks, about %2% of your weight a week: %3.</numerusform>
            </translation>
        </message>
        <message id="recap.weight.drift">
            <translation>A bit of drift lately (%1).</translation>
        </message>
        <message id="recap.weight.drift.lever">
            <translation>Your range days are the lever to bring it back.</translation>
        </message>
        <message id="recap.weight.fast">
            <translation>That’s a fast drop. Some of it may be water, but if it goes on, please see a doctor.</translation>
        </message>
        <message id="recap.weight.holding">
            <translation>Within **%1** of the weight you want to keep. That’s maintenance done right.</translation>
        </message>
        <message id="recap.weight.holdingExactly">
            <translation>Exactly the weight you want to keep. That’s maintenance done right.</translation>
        </message>
        <message id="recap.weight.maintenance">
            <translation>From now on, your plan keeps this weight.</translation>
        </message>
        <message id="recap.weight.paceFast">
            <translation>a fast pace, so keep meals regular</translation>
        </message>
        <message id="recap.weight.paceLasts">
            <translation>a pace that lasts</translation>
        </message>
        <message id="recap.weight.paceRegular">
            <translation>keep your meals regular</translation>
        </message>
        <message id="recap.weight.reached">
            <translation>You’ve reached your %1 goal.</translation>
        </message>
        <message id="recap.weight.stable" numerus="yes">
            <translation>
                <numerusform>Stable this week</numerusform>
                <numerusform>Stable over %n weeks</numerusform>
            </translation>
        </message>
        <message id="recap.weight.toGo">
            <translation>**%1** to your %2 goal.</translation>
        </message>
        <message id="recap.weight.trendExplained">
            <translation>Week-to-week moves are mostly water and timing. The trend is what counts.</translation>
        </message>
        <message id="recap.weight.trendMatters">
            <translation>Your weekly trend matters more than any single weigh-in.</translation>
        </message>
        <message id="recap.weight.up">
            <translation>Up **%1** this week, about %2% of your weight: %3.</translation>
        </message>
        <message id="recap.weight.upLately" numerus="yes">
            <translation>
                <numerusform>Up %1 this week</numerusform>
                <numerusform>Up %1 over %n weeks</numerusform>
            </translation>
        </message>
        <message id="recap.weight.upOver" numerus="yes">
            <translation>
                <numerusform>Up **%1** over %n week, about %2% of your weight a week: %3.</numerusform>
                <numerusform>Up **%1** over %n weeks, about %2% of your weight a week: %3.</numerusform>
            </translation>
        </message>
        <message id="recap.weightLog.confirm">
            <translation>Yes, log it</translation>
        </message>
        <message id="recap.weightLog.edit">
            <translation>Edit</translation>
        </message>
        <message id="recap.weightLog.heading">
            <translation>Your weight</translation>
        </message>
        <message id="recap.weightLog.last">
            <translation>Last weight logged: %1</translation>
        </message>
        <message id="recap.weightLog.less">
            <translation>That’s %1 less than last time. Is that right?</translation>
        </message>
        <message id="recap.weightLog.log">
            <translation>Log</translation>
        </message>
        <message id="recap.weightLog.logged">
            <translation>Weight logged · %1</translation>
        </message>
        <message id="recap.weightLog.more">
            <translation>That’s %1 more than last time. Is that right?</translation>
        </message>
        <message id="recap.weightLog.skip">
            <translation>Skip</translation>
        </message>
        <message id="recap.weightLog.title">
            <translation>Log your weight</translation>
        </message>
        <message id="recap.weightLog.why">
            <translation>Your current weight helps us give you the right advice</translation>
        </message>
        <message id="recap.weightTrend.first">
            <translation>First weigh-in logged</translation>
        </message>
        <message id="recap.weightTrend.next">
            <translation>Your trend starts next week.</translation>
        </message>
        <message id="recap.weightTrend.spoken">
            <translation>Weight trend over the last weeks</translation>
        </message>
    </context>
</TS>
