<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en">
    <context>
        <name />
        <message id="Doesn't eat %@">
            <translation>No %1</translation>
        </message>
        <message id="Doesn't eat %@ &amp; %@">
            <translation>No %1 or %2</translation>
        </message>
        <message id="Doesn't eat %@, %@ &amp; %lld more" numerus="yes">
            <translation>
                <numerusform>No %1, %2 or %n other</numerusform>
                <numerusform>No %1, %2 or %n others</numerusform>
            </translation>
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
        <message id="onboarding.idealWeight.goalDescription.average">
            <translation>Outside the usual range for your height. As a step on the way, or with a doctor’s advice, it can be right.</translation>
        </message>
        <message id="onboarding.idealWeight.goalDescription.firstStep">
            <translation>A good first step. Every bit less is easier on your heart and joints, and you can go on from there.</translation>
        </message>
        <message id="onboarding.idealWeight.goalDescription.forAdults">
            <translation>These ranges are for adults. Your body is still growing: please have a doctor look at your weight before you change it.</translation>
        </message>
        <message id="onboarding.idealWeight.goalDescription.healthy">
            <translation>A healthy weight for your height.</translation>
        </message>
        <message id="onboarding.idealWeight.goalDescription.tooLight">
            <translation>This is below the healthy range for your height. Please don’t aim lower, and talk to a doctor.</translation>
        </message>
        <message id="onboarding.idealWeight.goalDescription.unsafe">
            <translation>For your height this weight can harm your health. Please talk to a doctor before you aim for it.</translation>
        </message>
        <message id="onboarding.idealWeight.goalDescription.unsafeNow">
            <translation>For your height this weight can harm your health. Please see a doctor.</translation>
        </message>
        <message id="onboarding.idealWeight.goalDescription.withDoctor">
            <translation>From the age of 65, losing weight also means losing muscle and bone. Please talk to a doctor before you begin.</translation>
        </message>
        <message id="onboarding.idealWeight.goalTitle.doctor">
            <translation>Please talk to a doctor first</translation>
        </message>
        <message id="onboarding.idealWeight.goalTitle.gain">
            <translation>Gain %1 %2</translation>
        </message>
        <message id="onboarding.idealWeight.goalTitle.loss">
            <translation>Lose %1 %2</translation>
        </message>
        <message id="onboarding.idealWeight.goalTitle.maintain">
            <translation>Keep your weight</translation>
        </message>
        <message id="onboarding.idealWeight.goalTitle.unsafe">
            <translation>Please choose another weight</translation>
        </message>
        <message id="onboarding.idealWeight.learnMore">
            <translation>What is a healthy weight?</translation>
        </message>
        <message id="onboarding.idealWeight.pill.average">
            <translation>With care</translation>
        </message>
        <message id="onboarding.idealWeight.pill.firstStep">
            <translation>A first step</translation>
        </message>
        <message id="onboarding.idealWeight.pill.forAdults">
            <translation>Ask a doctor</translation>
        </message>
        <message id="onboarding.idealWeight.pill.recommended">
            <translation>Healthy</translation>
        </message>
        <message id="onboarding.idealWeight.pill.unsafe">
            <translation>Not safe</translation>
        </message>
        <message id="onboarding.idealWeight.subtitle">
            <translation>Swipe, scroll or type. You can change it at any time.</translation>
        </message>
        <message id="onboarding.idealWeight.title">
            <translation>What weight would you like to reach?</translation>
        </message>
        <message id="onboarding.notes.foods.body">
            <translation>More than %1 foods are built in. Most of their figures come from the food table of the U.S. Department of Agriculture.</translation>
        </message>
        <message id="onboarding.notes.foods.title">
            <translation>Figures you can check</translation>
        </message>
        <message id="onboarding.notes.label">
            <translation>Good to know</translation>
        </message>
        <message id="onboarding.notes.records.body">
            <translation>Nomivo saves it in a folder on this computer. You don’t need to sign up.</translation>
        </message>
        <message id="onboarding.notes.records.title">
            <translation>Your diary is yours</translation>
        </message>
        <message id="onboarding.notes.weight.body">
            <translation>Weight can change by 1 to 2% within a day, mostly with water. The trend over weeks is what counts.</translation>
        </message>
        <message id="onboarding.notes.weight.title">
            <translation>One day doesn’t tell you much</translation>
        </message>
        <message id="onboarding.plan.activityLevel.active">
            <translation>often on the move</translation>
        </message>
        <message id="onboarding.plan.activityLevel.moderate">
            <translation>some movement</translation>
        </message>
        <message id="onboarding.plan.activityLevel.sedentary">
            <translation>mostly sitting</translation>
        </message>
        <message id="onboarding.plan.activityLevel.veryActive">
            <translation>on the move all day</translation>
        </message>
        <message id="onboarding.plan.activitySummary">
            <translation>%1, %2</translation>
        </message>
        <message id="onboarding.plan.balanceFooter">
            <translation>These figures are estimates for healthy adults, not medical advice. If you are ill or pregnant, or have an eating disorder, talk to your doctor first. With heart or kidney disease, ask your doctor how much water and protein are right for you.</translation>
        </message>
        <message id="onboarding.plan.balanceMacros">
            <translation>Have protein at every meal</translation>
        </message>
        <message id="onboarding.plan.changePace">
            <translation>Choose another pace</translation>
        </message>
        <message id="onboarding.plan.changeWeight">
            <translation>Choose another weight</translation>
        </message>
        <message id="onboarding.plan.confirm">
            <translation>Let’s start</translation>
        </message>
        <message id="onboarding.plan.dailyHydration">
            <translation>Water per day</translation>
        </message>
        <message id="onboarding.plan.dailyNutritionTitle">
            <translation>Your day</translation>
        </message>
        <message id="onboarding.plan.flOz">
            <translation>fl oz</translation>
        </message>
        <message id="onboarding.plan.followCalorie">
            <translation>Stay near your goal over the week</translation>
        </message>
        <message id="onboarding.plan.grams">
            <translation>%1 g</translation>
        </message>
        <message id="onboarding.plan.header.byDate">
            <translation>by %1</translation>
        </message>
        <message id="onboarding.plan.header.byMonth">
            <translation>by %1</translation>
        </message>
        <message id="onboarding.plan.header.keep">
            <translation>You can keep **%1**</translation>
        </message>
        <message id="onboarding.plan.header.reach">
            <translation>You can reach **%1**</translation>
        </message>
        <message id="onboarding.plan.header.ready">
            <translation>%1, your plan is ready</translation>
        </message>
        <message id="onboarding.plan.header.readyForYou">
            <translation>Your plan is ready</translation>
        </message>
        <message id="onboarding.plan.helpBuildMuscle">
            <translation>Building muscle</translation>
        </message>
        <message id="onboarding.plan.helpGainWeight">
            <translation>Gaining weight</translation>
        </message>
        <message id="onboarding.plan.helpLoseWeight">
            <translation>Losing weight</translation>
        </message>
        <message id="onboarding.plan.helpMaintain">
            <translation>Keeping your weight</translation>
        </message>
        <message id="onboarding.plan.howToReach">
            <translation>Four habits to get you there</translation>
        </message>
        <message id="onboarding.plan.howYouProgress">
            <translation>How you’ll get there</translation>
        </message>
        <message id="onboarding.plan.keepOld">
            <translation>Keep my old plan</translation>
        </message>
        <message id="onboarding.plan.lovedByUsers">
            <translation>What users say</translation>
        </message>
        <message id="onboarding.plan.mealsPlanning">
            <translation>Your meals</translation>
        </message>
        <message id="onboarding.plan.mealsPlanning.balancedDiet">
            <translation>Protein, carbs and fat in balance</translation>
        </message>
        <message id="onboarding.plan.mealsPlanning.cook">
            <translation>Recipes that fit the way you cook</translation>
        </message>
        <message id="onboarding.plan.mealsPlanning.eatEverything">
            <translation>You eat everything</translation>
        </message>
        <message id="onboarding.plan.mealsPlanning.getYourPlan">
            <translation>A goal for the day, spread over your meals</translation>
        </message>
        <message id="onboarding.plan.ml">
            <translation>mL</translation>
        </message>
        <message id="onboarding.plan.noWorkouts">
            <translation>no workouts</translation>
        </message>
        <message id="onboarding.plan.percent">
            <translation>%1%</translation>
        </message>
        <message id="onboarding.plan.progress.gainMuscle.healthy">
            <translation>You eat what your training needs.</translation>
        </message>
        <message id="onboarding.plan.progress.gainMuscle.paced">
            <translation>Muscle comes slowly, and stays.</translation>
        </message>
        <message id="onboarding.plan.progress.gainWeight.healthy">
            <translation>You gain strength, not only weight.</translation>
        </message>
        <message id="onboarding.plan.progress.gainWeight.paced">
            <translation>A small surplus each day is enough.</translation>
        </message>
        <message id="onboarding.plan.progress.loseWeight.healthy">
            <translation>Protein and exercise help protect your muscle.</translation>
        </message>
        <message id="onboarding.plan.progress.loseWeight.paced">
            <translation>It’s a pace you can keep up.</translation>
        </message>
        <message id="onboarding.plan.progress.maintainWeight.healthy">
            <translation>You stay where you feel good.</translation>
        </message>
        <message id="onboarding.plan.progress.maintainWeight.paced">
            <translation>Small ups and downs are part of it.</translation>
        </message>
        <message id="onboarding.plan.progress.undecided.healthy">
            <translation>You get to know how you eat.</translation>
        </message>
        <message id="onboarding.plan.progress.undecided.paced">
            <translation>You can choose another goal at any time.</translation>
        </message>
        <message id="onboarding.plan.stayHydrated">
            <translation>Drink before you are thirsty</translation>
        </message>
        <message id="onboarding.plan.tailored">
            <translation>Made for you</translation>
        </message>
        <message id="onboarding.plan.tailoredGoal">
            <translation>Eating the way you want to</translation>
        </message>
        <message id="onboarding.plan.today">
            <translation>Today</translation>
        </message>
        <message id="onboarding.plan.trackFood">
            <translation>Log what you eat, even roughly</translation>
        </message>
        <message id="onboarding.plan.weeklyChange">
            <translation>%1 %2 a week</translation>
        </message>
        <message id="onboarding.processing.task1">
            <translation>Reading your answers</translation>
        </message>
        <message id="onboarding.processing.task2">
            <translation>Working out what your body needs</translation>
        </message>
        <message id="onboarding.processing.task3">
            <translation>Balancing your nutrients</translation>
        </message>
        <message id="onboarding.processing.task4">
            <translation>Putting your plan together</translation>
        </message>
        <message id="Preparing your plan…">
            <translation>Preparing your plan…</translation>
        </message>
        <message id="targetWeight.caution.belowHealthy">
            <translation>You’re below a healthy weight</translation>
        </message>
        <message id="targetWeight.caution.endsEarly">
            <translation>Your plan ends at %1</translation>
        </message>
        <message id="targetWeight.caution.growing">
            <translation>You’re still growing</translation>
        </message>
        <message id="targetWeight.caution.grown">
            <translation>Time for a new plan</translation>
        </message>
        <message id="targetWeight.caution.notSafe">
            <translation>This goal isn’t safe</translation>
        </message>
        <message id="targetWeight.caution.notSafeNow">
            <translation>Not a healthy weight</translation>
        </message>
        <message id="targetWeight.caution.tooLight">
            <translation>Goal below the healthy range</translation>
        </message>
        <message id="targetWeight.explanation.endsEarly">
            <translation>Your target is below the healthy range for your height, so your plan ends at %1. Please talk to a doctor.</translation>
        </message>
        <message id="targetWeight.explanation.growing">
            <translation>You’re still growing, so your plan keeps your weight. Please ask a doctor before you change it.</translation>
        </message>
        <message id="targetWeight.explanation.grown">
            <translation>This plan is from before you turned 18, so it keeps your weight. You can make a new one in the settings.</translation>
        </message>
        <message id="targetWeight.explanation.notSafe">
            <translation>Aiming for %1 can harm your health, so your plan keeps your weight. Please talk to a doctor first.</translation>
        </message>
        <message id="targetWeight.explanation.tooLight">
            <translation>Your target is below the healthy range for your height. Please don’t aim lower, and talk to a doctor.</translation>
        </message>
        <message id="targetWeight.tooLight">
            <translation>Your weight is below the healthy range for your height. Please see a doctor soon, and eat a little more each day. Your plan allows for it.</translation>
        </message>
        <message id="targetWeight.tooLight.growing">
            <translation>You’re still growing, and your weight went down. Please see a doctor soon, and eat a little more each day. Your plan allows for it.</translation>
        </message>
    </context>
</TS>
