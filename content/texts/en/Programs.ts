<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en">
    <context>
        <name />
        <message id="Common.readMore">
            <translation>Read more</translation>
        </message>
        <message id="planning_changePlan">
            <translation>Change</translation>
        </message>
        <message id="planning_mealPlan">
            <translation>Your program</translation>
        </message>
        <message id="planning_selectPlan">
            <translation>Choose a program</translation>
        </message>
        <message id="planning_today">
            <translation>Today</translation>
        </message>
        <message id="Program.day.aboveGoal">
            <translation>%1 to choose from · your goal is %2</translation>
        </message>
        <message id="Program.presentation">
            <translation>About this program</translation>
        </message>
        <message id="Program.presentation.currentProgram">
            <translation>You’re on this program</translation>
        </message>
        <message id="Program.presentation.description.bikini">
            <translation>Dishes full of vegetables and fruit, without butter, coconut, sausages or alcohol.</translation>
        </message>
        <message id="Program.presentation.description.cardio">
            <translation>Fish, vegetables, nuts and good oils, with little saturated fat. If you need less salt, leave out what the recipes add.</translation>
        </message>
        <message id="Program.presentation.description.detox">
            <translation>Meals made from fresh ingredients, without alcohol, coffee, bacon or sausages.</translation>
        </message>
        <message id="Program.presentation.description.exams">
            <translation>Regular meals that keep you going while you study.</translation>
        </message>
        <message id="Program.presentation.description.family">
            <translation>Simple dishes that children like too.</translation>
        </message>
        <message id="Program.presentation.description.fertility">
            <translation>Varied meals with vegetables, legumes and whole grains for couples trying for a baby.</translation>
        </message>
        <message id="Program.presentation.description.pregnancy">
            <translation>This isn’t the time to lose weight. If that is your goal, make a new plan in the settings. Meals without raw fish, raw or rare meat, soft raw-milk cheese or alcohol. Ask your doctor about what you need.</translation>
        </message>
        <message id="Program.presentation.description.senior">
            <translation>Tasty meals with enough protein and calcium for muscles and bones.</translation>
        </message>
        <message id="Program.presentation.description.smoker">
            <translation>Three filling meals a day, without alcohol or coffee, while you quit smoking.</translation>
        </message>
        <message id="Program.presentation.description.sport">
            <translation>Meals without butter, sausages or alcohol, for people who train several times a week.</translation>
        </message>
        <message id="Program.presentation.description.standard">
            <translation>Varied everyday meals, with nothing left out. A good place to start.</translation>
        </message>
        <message id="Program.presentation.description.transit">
            <translation>Meals with fiber from vegetables, fruit and whole grains that are easy to digest.</translation>
        </message>
        <message id="Program.presentation.description.wedding">
            <translation>Simple, light meals for the busy weeks before a celebration.</translation>
        </message>
        <message id="Program.presentation.description.winter">
            <translation>Soups, stews and vegetables of the cold season, to stay warm.</translation>
        </message>
        <message id="Program.presentation.included.groceries">
            <translation>What to buy for each meal</translation>
        </message>
        <message id="Program.presentation.included.groceries.subtitle">
            <translation>All ingredients in one list, for as many people as you cook for.</translation>
        </message>
        <message id="Program.presentation.included.plan">
            <translation>Three meals a day, for a week</translation>
        </message>
        <message id="Program.presentation.included.plan.subtitle">
            <translation>Planned around your diet, your allergies and this program.</translation>
        </message>
        <message id="Program.presentation.included.recipes">
            <translation>Recipes, step by step</translation>
        </message>
        <message id="Program.presentation.included.recipes.subtitle">
            <translation>Each with its energy and nutrients, ready to log.</translation>
        </message>
        <message id="Program.presentation.inludedInPlan">
            <translation>What you get</translation>
        </message>
        <message id="Program.presentation.startProgram">
            <translation>Start this program</translation>
        </message>
        <message id="Program.presentation.tailorMealsPreview">
            <translation>A taste of your recipes</translation>
        </message>
        <message id="program_name_bikini">
            <translation>Summer</translation>
        </message>
        <message id="program_name_cardio">
            <translation>Heart</translation>
        </message>
        <message id="program_name_detox">
            <translation>Back to basics</translation>
        </message>
        <message id="program_name_exams">
            <translation>Exams</translation>
        </message>
        <message id="program_name_family">
            <translation>Family</translation>
        </message>
        <message id="program_name_fertility">
            <translation>Trying for a baby</translation>
        </message>
        <message id="program_name_pregnancy">
            <translation>Pregnancy</translation>
        </message>
        <message id="program_name_senior">
            <translation>Senior</translation>
        </message>
        <message id="program_name_sport">
            <translation>Sport</translation>
        </message>
        <message id="program_name_standard">
            <translation>Balanced</translation>
        </message>
        <message id="program_name_stopSmoking">
            <translation>Quit smoking</translation>
        </message>
        <message id="program_name_transit">
            <translation>Digestion</translation>
        </message>
        <message id="program_name_wedding">
            <translation>Wedding</translation>
        </message>
        <message id="program_name_winter">
            <translation>Winter</translation>
        </message>
        <message id="program_subtitle_bikini">
            <translation>Light and fresh</translation>
        </message>
        <message id="program_subtitle_cardio">
            <translation>Kind to your heart</translation>
        </message>
        <message id="program_subtitle_detox">
            <translation>Fresh and simple</translation>
        </message>
        <message id="program_subtitle_exams">
            <translation>Steady energy for long days</translation>
        </message>
        <message id="program_subtitle_family">
            <translation>One meal for everyone</translation>
        </message>
        <message id="program_subtitle_fertility">
            <translation>A varied diet for two</translation>
        </message>
        <message id="program_subtitle_pregnancy">
            <translation>Eat well, don’t try to lose weight</translation>
        </message>
        <message id="program_subtitle_senior">
            <translation>Strong at any age</translation>
        </message>
        <message id="program_subtitle_sport">
            <translation>Fuel for training days</translation>
        </message>
        <message id="program_subtitle_standard">
            <translation>A bit of everything</translation>
        </message>
        <message id="program_subtitle_stopSmoking">
            <translation>Good meals while you quit</translation>
        </message>
        <message id="program_subtitle_transit">
            <translation>Gentle on your stomach</translation>
        </message>
        <message id="program_subtitle_wedding">
            <translation>Feel good on the big day</translation>
        </message>
        <message id="program_subtitle_winter">
            <translation>Warm and filling</translation>
        </message>
        <message id="program_tabbar_item_title">
            <translation>Meal plan</translation>
        </message>
    </context>
</TS>
