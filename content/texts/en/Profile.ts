<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en">
    <context>
        <name />
        <message id="meals.nbItems" numerus="yes">
            <translation>
                <numerusform>%n item</numerusform>
                <numerusform>%n items</numerusform>
            </translation>
        </message>
        <message id="profile.bundle.lessThanLastWeek">
            <translation>less than the week before</translation>
        </message>
        <message id="profile.bundle.meditation">
            <translation>Meditations</translation>
        </message>
        <message id="profile.bundle.mindfulMinutes">
            <translation>Mindful minutes</translation>
        </message>
        <message id="profile.bundle.moreThanLastWeek">
            <translation>more than the week before</translation>
        </message>
        <message id="profile.bundle.noWorkout">
            <translation>none this week</translation>
        </message>
        <message id="profile.bundle.pellix.calories">
            <translation>Eaten per day</translation>
        </message>
        <message id="profile.bundle.pellix.meals">
            <translation>Meals logged</translation>
        </message>
        <message id="profile.bundle.sameAsLastWeek">
            <translation>same as the week before</translation>
        </message>
        <message id="profile.bundle.workouts">
            <translation>Workouts</translation>
        </message>
        <message id="profile.bundle.workoutTime">
            <translation>Workout time</translation>
        </message>
        <message id="profile.caloriesBalance.summary">
            <translation>Day by day</translation>
        </message>
        <message id="profile.dailyGoals.currentStreak">
            <translation>Current streak</translation>
        </message>
        <message id="profile.dailyGoals.days" numerus="yes">
            <translation>
                <numerusform>day</numerusform>
                <numerusform>days</numerusform>
            </translation>
        </message>
        <message id="profile.dailyGoals.longestStreak">
            <translation>Longest streak</translation>
        </message>
        <message id="Profile.habits.completed.caption" numerus="yes">
            <translation>
                <numerusform>complete day in the month</numerusform>
                <numerusform>complete days in the month</numerusform>
            </translation>
        </message>
        <message id="Profile.habits.nextMonth">
            <translation>Next month</translation>
        </message>
        <message id="Profile.habits.previousMonth">
            <translation>Previous month</translation>
        </message>
        <message id="Profile.habits.streak.caption" numerus="yes">
            <translation>
                <numerusform>day in a row</numerusform>
                <numerusform>days in a row</numerusform>
            </translation>
        </message>
        <message id="Profile.habits.title">
            <translation>Habits</translation>
        </message>
        <message id="profile.header.subtitle">
            <translation>Age, height, weight and goal</translation>
        </message>
        <message id="profile.header.title">
            <translation>About you</translation>
        </message>
        <message id="profile.steps.description">
            <translation>%1 steps a day on average</translation>
        </message>
        <message id="profile.title">
            <translation>Your week at a glance</translation>
        </message>
        <message id="profile.water.description">
            <translation>%1 a day on average</translation>
        </message>
        <message id="profile.weeklyRecap">
            <translation>Last seven days</translation>
        </message>
        <message id="profile.weight.goal">
            <translation>Goal: %1</translation>
        </message>
        <message id="profile.weight.start">
            <translation>Start: %1</translation>
        </message>
        <message id="Profile.weight.today">
            <translation>Today</translation>
        </message>
        <message id="profileSettings_gender">
            <translation>Gender</translation>
        </message>
        <message id="profileSettings_goal">
            <translation>Goal</translation>
        </message>
        <message id="profileSettings_height">
            <translation>Height</translation>
        </message>
        <message id="profileSettings_targetWeight">
            <translation>Target weight</translation>
        </message>
        <message id="Settings.attributes.age.title">
            <translation>Age</translation>
        </message>
        <message id="settings_activity_level">
            <translation>Activity</translation>
        </message>
        <message id="settings_age_years_old">
            <translation>years old</translation>
        </message>
        <message id="settings_profile_footnote">
            <translation>We use it to work out your daily energy.</translation>
        </message>
        <message id="settings_select_activity_level">
            <translation>Your activity</translation>
        </message>
        <message id="settings_select_age">
            <translation>Your age</translation>
        </message>
        <message id="settings_select_gender">
            <translation>Your gender</translation>
        </message>
        <message id="settings_select_height">
            <translation>Your height</translation>
        </message>
        <message id="settings_select_trainings">
            <translation>Your workouts</translation>
        </message>
        <message id="settings_trainings">
            <translation>Workouts</translation>
        </message>
        <message id="settings_units_hint">
            <translation>The unit can be changed in the settings, under “Units”.</translation>
        </message>
        <message id="Update Weight">
            <translation>Log your weight</translation>
        </message>
    </context>
</TS>
