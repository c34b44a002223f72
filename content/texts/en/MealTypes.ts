<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en">
    <context>
        <name />
        <message id="meal.add.action.breakfast">
            <translation>Add to breakfast</translation>
        </message>
        <message id="meal.add.action.dinner">
            <translation>Add to dinner</translation>
        </message>
        <message id="meal.add.action.lunch">
            <translation>Add to lunch</translation>
        </message>
        <message id="meal.add.action.snack">
            <translation>Add to snacks</translation>
        </message>
        <message id="meal.breakfast">
            <translation>Breakfast</translation>
        </message>
        <message id="meal.dinner">
            <translation>Dinner</translation>
        </message>
        <message id="meal.lunch">
            <translation>Lunch</translation>
        </message>
        <message id="meal.snack">
            <translation>Snacks</translation>
        </message>
        <message id="meal_logged.breakfast">
            <translation>Added to breakfast</translation>
        </message>
        <message id="meal_logged.dinner">
            <translation>Added to dinner</translation>
        </message>
        <message id="meal_logged.lunch">
            <translation>Added to lunch</translation>
        </message>
        <message id="meal_logged.snack">
            <translation>Added to snacks</translation>
        </message>
        <message id="meal_moved.breakfast">
            <translation>Moved to breakfast</translation>
        </message>
        <message id="meal_moved.dinner">
            <translation>Moved to dinner</translation>
        </message>
        <message id="meal_moved.lunch">
            <translation>Moved to lunch</translation>
        </message>
        <message id="meal_moved.snack">
            <translation>Moved to snacks</translation>
        </message>
        <message id="meal_removed.breakfast">
            <translation>Removed from breakfast</translation>
        </message>
        <message id="meal_removed.dinner">
            <translation>Removed from dinner</translation>
        </message>
        <message id="meal_removed.lunch">
            <translation>Removed from lunch</translation>
        </message>
        <message id="meal_removed.snack">
            <translation>Removed from snacks</translation>
        </message>
        <message id="notification_breakfast_meal_body">
            <translation>Log it while it is still on the table.</translation>
        </message>
        <message id="notification_breakfast_meal_title">
            <translation>What’s for breakfast?</translation>
        </message>
        <message id="notification_dinner_meal_body">
            <translation>Log your dinner and see how your day went.</translation>
        </message>
        <message id="notification_dinner_meal_title">
            <translation>Dinner time</translation>
        </message>
        <message id="notification_lunch_meal_body">
            <translation>Log it now and you’ll know what is left for tonight.</translation>
        </message>
        <message id="notification_lunch_meal_title">
            <translation>Enjoy your lunch</translation>
        </message>
        <message id="onboarding.meals.breakfast">
            <translation>Breakfast</translation>
        </message>
        <message id="onboarding.meals.dinner">
            <translation>Dinner</translation>
        </message>
        <message id="onboarding.meals.lunch">
            <translation>Lunch</translation>
        </message>
        <message id="onboarding.meals.snack">
            <translation>Snack</translation>
        </message>
    </context>
</TS>
