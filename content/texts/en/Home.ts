<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en">
    <context>
        <name />
        <message id="Add water">
            <translation>Add water</translation>
        </message>
        <message id="button_back_to_today">
            <translation>Back to today</translation>
        </message>
        <message id="Common.distance">
            <translation>Distance</translation>
        </message>
        <message id="Common.length">
            <translation>Duration</translation>
        </message>
        <message id="Common.session">
            <translation>Session</translation>
        </message>
        <message id="common_steps">
            <translation>Steps</translation>
        </message>
        <message id="food_logged_spoken">
            <translation>Food logged</translation>
        </message>
        <message id="food_picked_spoken" numerus="yes">
            <translation>
                <numerusform>%n food picked</numerusform>
                <numerusform>%n foods picked</numerusform>
            </translation>
        </message>
        <message id="food_removed_spoken">
            <translation>Food removed</translation>
        </message>
        <message id="Goal">
            <translation>Goal</translation>
        </message>
        <message id="health.kind.activeEnergy">
            <translation>Energy burned</translation>
        </message>
        <message id="health.kind.biologicalSex">
            <translation>Sex</translation>
        </message>
        <message id="health.kind.bodyMass">
            <translation>Weight</translation>
        </message>
        <message id="health.kind.bodyMassIndex">
            <translation>Body mass index</translation>
        </message>
        <message id="health.kind.dateOfBirth">
            <translation>Date of birth</translation>
        </message>
        <message id="health.kind.dietaryWater">
            <translation>Water</translation>
        </message>
        <message id="health.kind.heartRate">
            <translation>Heart rate</translation>
        </message>
        <message id="health.kind.height">
            <translation>Height</translation>
        </message>
        <message id="health.kind.stepCount">
            <translation>Steps</translation>
        </message>
        <message id="health.kind.walkingDistance">
            <translation>Walking distance</translation>
        </message>
        <message id="health.kind.workout">
            <translation>Workouts</translation>
        </message>
        <message id="health.question.allow">
            <translation>Allow</translation>
        </message>
        <message id="health.question.deny">
            <translation>Don’t allow</translation>
        </message>
        <message id="health.question.text">
            <translation>Nomivo would like to use the health data on this device. You choose what it can see.</translation>
        </message>
        <message id="health.question.title">
            <translation>Share your health data?</translation>
        </message>
        <message id="health.use.add">
            <translation>Add</translation>
        </message>
        <message id="health.use.both">
            <translation>Read and add</translation>
        </message>
        <message id="health.use.read">
            <translation>Read</translation>
        </message>
        <message id="Home.activities.add">
            <translation>Add an activity</translation>
        </message>
        <message id="Home.activities.none">
            <translation>No workouts yet</translation>
        </message>
        <message id="Home.activities.section.title">
            <translation>Activity</translation>
        </message>
        <message id="Home.activity.trainings">
            <translation>Workouts</translation>
        </message>
        <message id="Home.calendar.open">
            <translation>Open the calendar</translation>
        </message>
        <message id="Home.healthConnect.subtitle">
            <translation>Then import the steps your phone or watch counted, from a file.</translation>
        </message>
        <message id="Home.healthConnect.title">
            <translation>Connect your health data</translation>
        </message>
        <message id="Home.meals.empty">
            <translation>Nothing logged yet</translation>
        </message>
        <message id="Home.meals.section.title">
            <translation>Meals</translation>
        </message>
        <message id="Home.meals.unreadable">
            <translation>Can’t be read at the moment</translation>
        </message>
        <message id="Home.navigation.title">
            <translation>Today</translation>
        </message>
        <message id="Home.steps.notShared">
            <translation>Not shared</translation>
        </message>
        <message id="Log Water">
            <translation>Add water</translation>
        </message>
        <message id="Pellixscore.carbs">
            <translation>Carbs</translation>
        </message>
        <message id="Pellixscore.fat">
            <translation>Fat</translation>
        </message>
        <message id="Pellixscore.protein">
            <translation>Protein</translation>
        </message>
        <message id="pellixScore_calories">
            <translation>Calories</translation>
        </message>
        <message id="pellixscore_kcal_eaten">
            <translation>Calories eaten</translation>
        </message>
        <message id="pellixscore_kcal_extra">
            <translation>Calories over</translation>
        </message>
        <message id="pellixscore_kcal_left">
            <translation>Calories left</translation>
        </message>
        <message id="Remove water">
            <translation>Remove water</translation>
        </message>
        <message id="search_results_spoken" numerus="yes">
            <translation>
                <numerusform>%n result</numerusform>
                <numerusform>%n results</numerusform>
            </translation>
        </message>
        <message id="water.add_glass">
            <translation>Add a glass of water</translation>
        </message>
        <message id="water.amount">
            <translation>Amount of water</translation>
        </message>
        <message id="water.glasses" numerus="yes">
            <translation>
                <numerusform>%1 glass</numerusform>
                <numerusform>%1 glasses</numerusform>
            </translation>
        </message>
        <message id="water.remove_from_journal">
            <translation>Remove from journal</translation>
        </message>
        <message id="water_logged_spoken">
            <translation>%1 of water logged</translation>
        </message>
        <message id="weight_doubt">
            <translation>That’s %1. Confirm again if it’s right.</translation>
        </message>
        <message id="weight_doubt_since">
            <translation>%1? Last time it was %2. Confirm again if it’s right.</translation>
        </message>
        <message id="weight_logged_spoken">
            <translation>Weight logged</translation>
        </message>
    </context>
</TS>
