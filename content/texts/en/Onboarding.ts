<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en">
    <context>
        <name />
        <message id="onboarding.activityLevel.active">
            <translation>Active</translation>
        </message>
        <message id="onboarding.activityLevel.active.subtitle">
            <translation>I’m on my feet most of the day, or work out three to five times a week</translation>
        </message>
        <message id="onboarding.activityLevel.moderate">
            <translation>Moderately active</translation>
        </message>
        <message id="onboarding.activityLevel.moderate.subtitle">
            <translation>I walk now and then, or work out once or twice a week</translation>
        </message>
        <message id="onboarding.activityLevel.sedentary">
            <translation>Sedentary</translation>
        </message>
        <message id="onboarding.activityLevel.sedentary.subtitle">
            <translation>I sit most of the time</translation>
        </message>
        <message id="onboarding.activityLevel.subtitle">
            <translation>On a typical day, including your workouts.</translation>
        </message>
        <message id="onboarding.activityLevel.title">
            <translation>How active are you?</translation>
        </message>
        <message id="onboarding.activityLevel.veryActive">
            <translation>Very active</translation>
        </message>
        <message id="onboarding.activityLevel.veryActive.subtitle">
            <translation>I do physical work all day, or work out nearly every day</translation>
        </message>
        <message id="onboarding.age.title">
            <translation>How old are you?</translation>
        </message>
        <message id="onboarding.allergies.eatEverything">
            <translation>I eat everything</translation>
        </message>
        <message id="onboarding.allergies.title">
            <translation>Is there anything you don’t eat?</translation>
        </message>
        <message id="onboarding.appleHealth.maybeLater">
            <translation>Maybe later</translation>
        </message>
        <message id="onboarding.appleHealth.subtitle">
            <translation>Your steps, workouts and weight then count toward your day. You choose what Nomivo can see.</translation>
        </message>
        <message id="onboarding.appleHealth.sync">
            <translation>Connect</translation>
        </message>
        <message id="onboarding.appleHealth.title">
            <translation>Bring your health data together</translation>
        </message>
        <message id="onboarding.appleHealth.unavailable">
            <translation>There is no health data here yet. You can connect it later.</translation>
        </message>
        <message id="onboarding.caloriesTracking.firstTime">
            <translation>I’m trying it for the first time</translation>
        </message>
        <message id="onboarding.caloriesTracking.stopped">
            <translation>I’ve tried but I stopped</translation>
        </message>
        <message id="onboarding.caloriesTracking.title">
            <translation>Have you counted calories before?</translation>
        </message>
        <message id="onboarding.caloriesTracking.tracking">
            <translation>I track my calories</translation>
        </message>
        <message id="onboarding.changeHabits.cookHome">
            <translation>Cook more often at home</translation>
        </message>
        <message id="onboarding.changeHabits.empty">
            <translation>None for now</translation>
        </message>
        <message id="onboarding.changeHabits.impulsiveSnacks">
            <translation>Stop impulsive snacking</translation>
        </message>
        <message id="onboarding.changeHabits.junkFood">
            <translation>Eat less junk food</translation>
        </message>
        <message id="onboarding.changeHabits.salt">
            <translation>Eat less salt</translation>
        </message>
        <message id="onboarding.changeHabits.stressEating">
            <translation>Stop eating because of stress</translation>
        </message>
        <message id="onboarding.changeHabits.sugar">
            <translation>Eat less sugar</translation>
        </message>
        <message id="onboarding.changeHabits.title">
            <translation>Which habits would you like to change?</translation>
        </message>
        <message id="onboarding.changeHabits.vegetables">
            <translation>Eat more vegetables</translation>
        </message>
        <message id="onboarding.changeHabitsInfos.title">
            <translation>One small change at a time is plenty</translation>
        </message>
        <message id="onboarding.common.chosen">
            <translation>Chosen: %1</translation>
        </message>
        <message id="onboarding.common.continue">
            <translation>Continue</translation>
        </message>
        <message id="onboarding.common.less">
            <translation>Less</translation>
        </message>
        <message id="onboarding.common.more">
            <translation>More</translation>
        </message>
        <message id="onboarding.common.step">
            <translation>Step %1 of %2</translation>
        </message>
        <message id="onboarding.cooking.cookMeals">
            <translation>I cook my meals</translation>
        </message>
        <message id="onboarding.cooking.eatOutside">
            <translation>I eat out</translation>
        </message>
        <message id="onboarding.cooking.orderFood">
            <translation>I order my food</translation>
        </message>
        <message id="onboarding.cooking.readyMade">
            <translation>I eat ready-made meals</translation>
        </message>
        <message id="onboarding.cooking.title">
            <translation>How do you usually eat?</translation>
        </message>
        <message id="onboarding.cookingInfos.subtitle">
            <translation>Recipes in Nomivo come with their nutrients worked out, for as many portions as you need.</translation>
        </message>
        <message id="onboarding.cookingInfos.title">
            <translation>At home, you decide what’s on the plate</translation>
        </message>
        <message id="onboarding.diet.title">
            <translation>How would you describe your diet?</translation>
        </message>
        <message id="onboarding.exerciseFrequency.oneToTwo">
            <translation>1–2 sessions a week</translation>
        </message>
        <message id="onboarding.exerciseFrequency.sixPlus">
            <translation>6 or more sessions a week</translation>
        </message>
        <message id="onboarding.exerciseFrequency.subtitle">
            <translation>In a typical week.</translation>
        </message>
        <message id="onboarding.exerciseFrequency.threeToFive">
            <translation>3–5 sessions a week</translation>
        </message>
        <message id="onboarding.exerciseFrequency.title">
            <translation>How often do you work out?</translation>
        </message>
        <message id="onboarding.exerciseFrequency.zero">
            <translation>None</translation>
        </message>
        <message id="onboarding.food.affects">
            <translation>What you eat affects your</translation>
        </message>
        <message id="onboarding.food.energyLevels">
            <translation>Energy levels</translation>
        </message>
        <message id="onboarding.food.immuneSystem">
            <translation>Immune system</translation>
        </message>
        <message id="onboarding.food.longTermHealth">
            <translation>Long-term health</translation>
        </message>
        <message id="onboarding.food.moodFocus">
            <translation>Mood and focus</translation>
        </message>
        <message id="onboarding.food.sleepQuality">
            <translation>Sleep quality</translation>
        </message>
        <message id="onboarding.food.title">
            <translation>Food does more than fill you up</translation>
        </message>
        <message id="onboarding.food.weight">
            <translation>Weight</translation>
        </message>
        <message id="onboarding.gender.female">
            <translation>Female</translation>
        </message>
        <message id="onboarding.gender.male">
            <translation>Male</translation>
        </message>
        <message id="onboarding.gender.nonBinary">
            <translation>Non-binary</translation>
        </message>
        <message id="onboarding.gender.subtitle">
            <translation>It affects how much energy your body uses.</translation>
        </message>
        <message id="onboarding.gender.title">
            <translation>What is your gender?</translation>
        </message>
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
            <translation>Maintain weight</translation>
        </message>
        <message id="onboarding.goal.title">
            <translation>What is your main goal?</translation>
        </message>
        <message id="onboarding.goal.undecided">
            <translation>I haven’t decided yet</translation>
        </message>
        <message id="onboarding.habits.gainMuscle.title">
            <translation>Muscle grows with training, protein and rest</translation>
        </message>
        <message id="onboarding.habits.gainWeight.title">
            <translation>Regular meals help you gain, step by step</translation>
        </message>
        <message id="onboarding.habits.loseWeight.title">
            <translation>Weight comes off with habits you can keep</translation>
        </message>
        <message id="onboarding.habits.maintainWeight.title">
            <translation>Steady habits keep your weight steady</translation>
        </message>
        <message id="onboarding.height.title">
            <translation>How tall are you?</translation>
        </message>
        <message id="onboarding.intro.getStarted">
            <translation>Get started</translation>
        </message>
        <message id="onboarding.intro.proteinBoost">
            <translation>Plenty of protein</translation>
        </message>
        <message id="onboarding.intro.subtitle">
            <translation>A few questions, then a plan that fits your life.</translation>
        </message>
        <message id="onboarding.intro.title">
            <translation>Eat well,
**your own way**</translation>
        </message>
        <message id="onboarding.macronutrients.expert">
            <translation>Of course, I know a lot about them</translation>
        </message>
        <message id="onboarding.macronutrients.never">
            <translation>Never heard of them</translation>
        </message>
        <message id="onboarding.macronutrients.some">
            <translation>Yes, just a bit</translation>
        </message>
        <message id="onboarding.macronutrients.title">
            <translation>Have you heard of macronutrients?</translation>
        </message>
        <message id="onboarding.macronutrientsInfos.carbs">
            <translation>Carbs</translation>
        </message>
        <message id="onboarding.macronutrientsInfos.fat">
            <translation>Fat</translation>
        </message>
        <message id="onboarding.macronutrientsInfos.proteins">
            <translation>Protein</translation>
        </message>
        <message id="onboarding.macronutrientsInfos.subtitle">
            <translation>Your plan says how much of each suits your goal. The bars on your home page show where you stand.</translation>
        </message>
        <message id="onboarding.macronutrientsInfos.title">
            <translation>Three nutrients give you energy</translation>
        </message>
        <message id="onboarding.meals.confirm">
            <translation>Confirm</translation>
        </message>
        <message id="onboarding.meals.title">
            <translation>When do you usually eat?</translation>
        </message>
        <message id="onboarding.name.placeholder">
            <translation>First name</translation>
        </message>
        <message id="onboarding.name.title">
            <translation>What should we call you?</translation>
        </message>
        <message id="onboarding.nomivoInfos.broccoli">
            <translation>Broccoli</translation>
        </message>
        <message id="onboarding.nomivoInfos.bulgur">
            <translation>Bulgur</translation>
        </message>
        <message id="onboarding.nomivoInfos.chicken">
            <translation>Chicken</translation>
        </message>
        <message id="onboarding.nomivoInfos.cook">
            <translation>Cook</translation>
        </message>
        <message id="onboarding.nomivoInfos.lettuce">
            <translation>Lettuce</translation>
        </message>
        <message id="onboarding.nomivoInfos.scan">
            <translation>Scan</translation>
        </message>
        <message id="onboarding.nomivoInfos.title">
            <translation>One place for everything you eat</translation>
        </message>
        <message id="onboarding.nomivoInfos.track">
            <translation>Track</translation>
        </message>
        <message id="onboarding.obstacles.busyPlanning">
            <translation>Busy schedule</translation>
        </message>
        <message id="onboarding.obstacles.consistency">
            <translation>Lack of consistency</translation>
        </message>
        <message id="onboarding.obstacles.cookingInspiration">
            <translation>Lack of cooking ideas</translation>
        </message>
        <message id="onboarding.obstacles.eatingHabits">
            <translation>Unhealthy eating habits</translation>
        </message>
        <message id="onboarding.obstacles.empty">
            <translation>Nothing in particular</translation>
        </message>
        <message id="onboarding.obstacles.motivation">
            <translation>Lack of motivation</translation>
        </message>
        <message id="onboarding.obstacles.title">
            <translation>What gets in your way?</translation>
        </message>
        <message id="onboarding.otherGoals.empty">
            <translation>Nothing else</translation>
        </message>
        <message id="onboarding.otherGoals.energy">
            <translation>Boost my energy</translation>
        </message>
        <message id="onboarding.otherGoals.fitness">
            <translation>Get fitter</translation>
        </message>
        <message id="onboarding.otherGoals.foodRelationship">
            <translation>Develop a healthy relationship with food</translation>
        </message>
        <message id="onboarding.otherGoals.gutHealth">
            <translation>Improve my gut health</translation>
        </message>
        <message id="onboarding.otherGoals.nutrition">
            <translation>Learn more about nutrition</translation>
        </message>
        <message id="onboarding.otherGoals.sleep">
            <translation>Improve my sleep</translation>
        </message>
        <message id="onboarding.otherGoals.stress">
            <translation>Reduce stress</translation>
        </message>
        <message id="onboarding.otherGoals.title">
            <translation>What else would do you good?</translation>
        </message>
        <message id="onboarding.otherGoals.wellBeing">
            <translation>Improve my general well-being</translation>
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
        <message id="onboarding.profileInputs.subtitle">
            <translation>We use it to work out your daily energy.</translation>
        </message>
        <message id="onboarding.reminders.afterDiner">
            <translation>After dinner</translation>
        </message>
        <message id="onboarding.reminders.beforeMeal">
            <translation>Before each meal</translation>
        </message>
        <message id="onboarding.reminders.morning">
            <translation>In the morning</translation>
        </message>
        <message id="onboarding.reminders.setUpLater">
            <translation>Set up later</translation>
        </message>
        <message id="onboarding.reminders.subtitle">
            <translation>A short note at the right moment. You can change it later in the settings, under “Meals per day”.</translation>
        </message>
        <message id="onboarding.reminders.title">
            <translation>Would a reminder help?</translation>
        </message>
        <message id="onboarding.reminders.turnOn">
            <translation>Turn on reminders</translation>
        </message>
        <message id="onboarding.smartWatch.no">
            <translation>No</translation>
        </message>
        <message id="onboarding.smartWatch.title">
            <translation>Do you wear a smartwatch?</translation>
        </message>
        <message id="onboarding.smartWatch.yes">
            <translation>Yes</translation>
        </message>
        <message id="onboarding.smartWatchModel.amazfit">
            <translation>Amazfit</translation>
        </message>
        <message id="onboarding.smartWatchModel.appleWatch">
            <translation>Apple Watch</translation>
        </message>
        <message id="onboarding.smartWatchModel.fitbit">
            <translation>Fitbit</translation>
        </message>
        <message id="onboarding.smartWatchModel.garmin">
            <translation>Garmin</translation>
        </message>
        <message id="onboarding.smartWatchModel.googlePixelWatch">
            <translation>Google Pixel Watch</translation>
        </message>
        <message id="onboarding.smartWatchModel.huawei">
            <translation>Huawei</translation>
        </message>
        <message id="onboarding.smartWatchModel.other">
            <translation>Other</translation>
        </message>
        <message id="onboarding.smartWatchModel.samsungWatch">
            <translation>Samsung Watch</translation>
        </message>
        <message id="onboarding.smartWatchModel.title">
            <translation>Which one do you wear?</translation>
        </message>
        <message id="onboarding.smartWatchModel.whoop">
            <translation>WHOOP</translation>
        </message>
        <message id="onboarding.water.dontKnow">
            <translation>I don’t know</translation>
        </message>
        <message id="onboarding.water.enough">
            <translation>Yes, I drink enough</translation>
        </message>
        <message id="onboarding.water.struggle">
            <translation>No, I struggle to drink water</translation>
        </message>
        <message id="onboarding.water.subtitle">
            <translation>Six to eight glasses a day are a good guide for most adults.</translation>
        </message>
        <message id="onboarding.water.title">
            <translation>Do you drink enough water?</translation>
        </message>
        <message id="onboarding.waterInfos.subtitle">
            <translation>Your body loses water all day long. Log a glass with one click, and we keep count.</translation>
        </message>
        <message id="onboarding.waterInfos.title">
            <translation>A glass of water now and then keeps you going</translation>
        </message>
        <message id="onboarding.weight.subtitle">
            <translation>A rough figure is fine.</translation>
        </message>
        <message id="onboarding.weight.title">
            <translation>How much do you weigh?</translation>
        </message>
    </context>
</TS>
