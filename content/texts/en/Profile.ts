<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en">
    <context>
        <name />
        <message id="Profile.habits.completed.caption" numerus="yes">
            <translation>
                <numerusform>complete day this month</numerusform>
                <numerusform>complete days this month</numerusform>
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
        <message id="Profile.weight.empty">
            <translation>Your weigh-ins will be here.</translation>
        </message>
        <message id="Profile.weight.title">
            <translation>Weight</translation>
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
            <translation>We work out your daily energy with it.</translation>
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
            <translation>The unit can be changed in the settings, under Units.</translation>
        </message>
        <message id="Update Weight">
            <translation>Log your weight</translation>
        </message>
    </context>
</TS>
