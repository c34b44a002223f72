<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en">
    <context>
        <name />
        <message id="AdventCalendar.availableTomorrow">
            <translation>Opens tomorrow</translation>
        </message>
        <message id="AdventCalendar.collectAll" numerus="yes">
            <translation>
                <numerusform>Collect %n gift</numerusform>
                <numerusform>Collect all %n gifts</numerusform>
            </translation>
        </message>
        <message id="AdventCalendar.collectionTitle">
            <translation>Your collection</translation>
        </message>
        <message id="AdventCalendar.dailyGiftRevealSubtitle">
            <translation>A little treat for your kitchen.</translation>
        </message>
        <message id="AdventCalendar.dailyMissionDone">
            <translation>Today’s gift is yours</translation>
        </message>
        <message id="AdventCalendar.dailyMissionTitle">
            <translation>Today’s mission</translation>
        </message>
        <message id="AdventCalendar.dailyMissionTodo">
            <translation>Log a meal to unwrap today’s gift</translation>
        </message>
        <message id="AdventCalendar.daysBadge" numerus="yes">
            <translation>
                <numerusform>%n day</numerusform>
                <numerusform>%n days</numerusform>
            </translation>
        </message>
        <message id="AdventCalendar.done">
            <translation>Done</translation>
        </message>
        <message id="AdventCalendar.endsIn" numerus="yes">
            <translation>
                <numerusform>Ends in %n day</numerusform>
                <numerusform>Ends in %n days</numerusform>
            </translation>
        </message>
        <message id="AdventCalendar.homeBannerSubtitle">
            <translation>Log a meal to unwrap today’s gift</translation>
        </message>
        <message id="AdventCalendar.homeBannerSubtitleUnlocked">
            <translation>Today’s gift is unwrapped</translation>
        </message>
        <message id="AdventCalendar.letsGo">
            <translation>Let’s go</translation>
        </message>
        <message id="AdventCalendar.logMeal">
            <translation>Log a meal</translation>
        </message>
        <message id="AdventCalendar.logToUnlock">
            <translation>Log a meal to unwrap it</translation>
        </message>
        <message id="AdventCalendar.missed">
            <translation>Stayed closed</translation>
        </message>
        <message id="AdventCalendar.openRecipe">
            <translation>See the recipe</translation>
        </message>
        <message id="AdventCalendar.overText">
            <translation>Your recipes stay yours, here and in Recipes.</translation>
        </message>
        <message id="AdventCalendar.overTitle">
            <translation>That was Advent</translation>
        </message>
        <message id="AdventCalendar.recipesSubtitle">
            <translation>A recipe for each day</translation>
        </message>
        <message id="AdventCalendar.tapToOpen">
            <translation>Click to open</translation>
        </message>
        <message id="AdventCalendar.title">
            <translation>Advent calendar</translation>
        </message>
        <message id="AdventCalendar.unlockIn" numerus="yes">
            <translation>
                <numerusform>Opens in %n day</numerusform>
                <numerusform>Opens in %n days</numerusform>
            </translation>
        </message>
        <message id="AdventCalendar.viewCalendar">
            <translation>All days</translation>
        </message>
        <message id="AdventCalendar.welcomeSubtitle">
            <translation>Log a meal each day and unwrap a recipe.</translation>
        </message>
    </context>
</TS>
