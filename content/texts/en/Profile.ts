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
        <message id="Profile.habits.streak.caption" numerus="yes">
            <translation>
                <numerusform>day in a row</numerusform>
                <numerusform>days in a row</numerusform>
            </translation>
        </message>
        <message id="settings_age_years_old">
            <translation>years old</translation>
        </message>
        <message id="settings_profile_footnote">
            <translation>We work out your daily energy with it.</translation>
        </message>
        <message id="settings_units_hint">
            <translation>The unit can be changed in the settings, under Units.</translation>
        </message>
    </context>
</TS>
