<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en">
    <context>
        <name />
        <message id="no_deadline">
            <translation>No deadline</translation>
        </message>
        <message id="Settings.allergies.type.celery">
            <translation>Celery</translation>
        </message>
        <message id="Settings.allergies.type.egg">
            <translation>Eggs</translation>
        </message>
        <message id="Settings.allergies.type.fish">
            <translation>Fish</translation>
        </message>
        <message id="Settings.allergies.type.gluten">
            <translation>Gluten</translation>
        </message>
        <message id="Settings.allergies.type.lactose">
            <translation>Lactose</translation>
        </message>
        <message id="Settings.allergies.type.latex">
            <translation>Latex</translation>
        </message>
        <message id="Settings.allergies.type.lupinus">
            <translation>Lupin</translation>
        </message>
        <message id="Settings.allergies.type.milk">
            <translation>Cow’s milk</translation>
        </message>
        <message id="Settings.allergies.type.molluscs">
            <translation>Shellfish (mussels, squid)</translation>
        </message>
        <message id="Settings.allergies.type.mustard">
            <translation>Mustard</translation>
        </message>
        <message id="Settings.allergies.type.nuts">
            <translation>Nuts</translation>
        </message>
        <message id="Settings.allergies.type.peanut">
            <translation>Peanuts</translation>
        </message>
        <message id="Settings.allergies.type.sesame">
            <translation>Sesame</translation>
        </message>
        <message id="Settings.allergies.type.shellfish">
            <translation>Shellfish (shrimp, crab)</translation>
        </message>
        <message id="Settings.allergies.type.soja">
            <translation>Soy</translation>
        </message>
        <message id="Settings.allergies.type.sulphites">
            <translation>Sulfites</translation>
        </message>
        <message id="Settings.aversions.type.alcohol">
            <translation>Alcohol</translation>
        </message>
        <message id="Settings.aversions.type.beef">
            <translation>Beef</translation>
        </message>
        <message id="Settings.aversions.type.cabbage">
            <translation>Cabbage</translation>
        </message>
        <message id="Settings.aversions.type.cheese">
            <translation>Cheese</translation>
        </message>
        <message id="Settings.aversions.type.exoticFruits">
            <translation>Exotic fruits</translation>
        </message>
        <message id="Settings.aversions.type.lamb">
            <translation>Lamb</translation>
        </message>
        <message id="Settings.aversions.type.legumes">
            <translation>Legumes</translation>
        </message>
        <message id="Settings.aversions.type.mushrooms">
            <translation>Mushrooms</translation>
        </message>
        <message id="Settings.aversions.type.offal">
            <translation>Offal</translation>
        </message>
        <message id="Settings.aversions.type.pasta">
            <translation>Pasta</translation>
        </message>
        <message id="Settings.aversions.type.pepper">
            <translation>Bell peppers</translation>
        </message>
        <message id="Settings.aversions.type.pork">
            <translation>Pork</translation>
        </message>
        <message id="Settings.aversions.type.poultry">
            <translation>Poultry</translation>
        </message>
        <message id="Settings.aversions.type.seafood">
            <translation>Seafood</translation>
        </message>
        <message id="Settings.aversions.type.tomatoes">
            <translation>Tomatoes</translation>
        </message>
        <message id="Settings.aversions.type.zucchini">
            <translation>Zucchini</translation>
        </message>
        <message id="settings.notifications.disabled.subtitle">
            <translation>Turn them on so that your reminders reach you.</translation>
        </message>
        <message id="settings.notifications.disabled.title">
            <translation>Notifications are off</translation>
        </message>
        <message id="settings_allergies_exclusions">
            <translation>Allergies and dislikes</translation>
        </message>
        <message id="settings_app_version">
            <translation>Version</translation>
        </message>
        <message id="settings_appearance">
            <translation>Appearance</translation>
        </message>
        <message id="settings_appearance_automatic">
            <translation>Auto</translation>
        </message>
        <message id="settings_appearance_dark">
            <translation>Dark</translation>
        </message>
        <message id="settings_appearance_light">
            <translation>Light</translation>
        </message>
        <message id="settings_camera">
            <translation>Camera</translation>
        </message>
        <message id="settings_contact_support">
            <translation>Contact us</translation>
        </message>
        <message id="settings_diet">
            <translation>Diet</translation>
        </message>
        <message id="settings_due_date">
            <translation>Goal reached by</translation>
        </message>
        <message id="settings_due_date_never">
            <translation>Not with %1 a day</translation>
        </message>
        <message id="settings_due_date_reached">
            <translation>Already reached</translation>
        </message>
        <message id="settings_feedback">
            <translation>Give feedback</translation>
        </message>
        <message id="settings_gender_female">
            <translation>Female</translation>
        </message>
        <message id="settings_gender_male">
            <translation>Male</translation>
        </message>
        <message id="settings_gender_non_binary">
            <translation>Non-binary</translation>
        </message>
        <message id="settings_goal_burned_calories">
            <translation>Calories to burn</translation>
        </message>
        <message id="settings_goal_calorie_goal_title">
            <translation>Calorie goal</translation>
        </message>
        <message id="settings_goal_steps">
            <translation>Steps</translation>
        </message>
        <message id="settings_healthKit">
            <translation>Health data</translation>
        </message>
        <message id="settings_healthKit_footnote">
            <translation>Nomivo neither reads nor adds what is switched off.</translation>
        </message>
        <message id="settings_help_center">
            <translation>Help center</translation>
        </message>
        <message id="settings_meals_per_day">
            <translation>Meals per day</translation>
        </message>
        <message id="settings_meals_subtitle">
            <translation>Times and reminders</translation>
        </message>
        <message id="settings_measurement_units">
            <translation>Units</translation>
        </message>
        <message id="settings_navigation_title">
            <translation>Settings</translation>
        </message>
        <message id="settings_notifications">
            <translation>Notifications</translation>
        </message>
        <message id="settings_notifications_denied_message">
            <translation>Your meal times are saved. Turn on notifications to be reminded.</translation>
        </message>
        <message id="settings_notifications_not_now">
            <translation>Not now</translation>
        </message>
        <message id="settings_notifications_subtitle">
            <translation>Meal reminders and goals reached</translation>
        </message>
        <message id="settings_notifications_turn_on">
            <translation>Turn on</translation>
        </message>
        <message id="settings_permissions">
            <translation>Permissions</translation>
        </message>
        <message id="settings_privacyPolicy">
            <translation>Privacy policy</translation>
        </message>
        <message id="settings_profile_subtitle">
            <translation>Age, height, activity</translation>
        </message>
        <message id="settings_rate_app_store">
            <translation>Rate Nomivo</translation>
        </message>
        <message id="settings_recalculate_plan">
            <translation>Make a new plan</translation>
        </message>
        <message id="settings_recalculate_plan_profile_title">
            <translation>Are these details still right?</translation>
        </message>
        <message id="settings_recalculate_plan_restore_failed">
            <translation>Your old plan couldn’t be restored. We’ll try again the next time Nomivo starts.</translation>
        </message>
        <message id="settings_reduced_motion">
            <translation>Less motion</translation>
        </message>
        <message id="settings_reminders">
            <translation>Reminders</translation>
        </message>
        <message id="settings_section_application">
            <translation>Application</translation>
        </message>
        <message id="settings_section_eating_preferences">
            <translation>What you eat</translation>
        </message>
        <message id="settings_section_goals">
            <translation>Daily goals</translation>
        </message>
        <message id="settings_section_goals_subtitle">
            <translation>Recommended for your plan. Set your own if you like.</translation>
        </message>
        <message id="settings_section_other">
            <translation>About</translation>
        </message>
        <message id="settings_section_plan">
            <translation>Your plan</translation>
        </message>
        <message id="settings_section_support">
            <translation>Support</translation>
        </message>
        <message id="settings_select_diet">
            <translation>Your diet</translation>
        </message>
        <message id="settings_select_exclusions">
            <translation>What you don’t eat</translation>
        </message>
        <message id="settings_select_meals">
            <translation>Your meals</translation>
        </message>
        <message id="settings_stay_in_tray">
            <translation>Stay in the tray</translation>
        </message>
        <message id="settings_stay_in_tray_subtitle">
            <translation>You get reminders even when the window is closed.</translation>
        </message>
        <message id="settings_targetWeight_current">
            <translation>Current weight</translation>
        </message>
        <message id="settings_termsOfUse">
            <translation>Terms of use</translation>
        </message>
        <message id="settings_text_large">
            <translation>Large</translation>
        </message>
        <message id="settings_text_largest">
            <translation>Huge</translation>
        </message>
        <message id="settings_text_normal">
            <translation>Normal</translation>
        </message>
        <message id="settings_text_size">
            <translation>Text size</translation>
        </message>
        <message id="settings_text_small">
            <translation>Small</translation>
        </message>
        <message id="settings_this_device">
            <translation>This device</translation>
        </message>
        <message id="settings_this_device_subtitle">
            <translation>Text size, light or dark</translation>
        </message>
        <message id="settings_unit_body_weight">
            <translation>Weight</translation>
        </message>
        <message id="settings_unit_body_weight_title">
            <translation>Unit of weight</translation>
        </message>
        <message id="settings_unit_centimeters">
            <translation>Centimeters</translation>
        </message>
        <message id="settings_unit_energy">
            <translation>Energy</translation>
        </message>
        <message id="settings_unit_energy_title">
            <translation>Unit of energy</translation>
        </message>
        <message id="settings_unit_feet">
            <translation>Feet and inches</translation>
        </message>
        <message id="settings_unit_fluid_ounces">
            <translation>Fluid ounces</translation>
        </message>
        <message id="settings_unit_height">
            <translation>Height</translation>
        </message>
        <message id="settings_unit_height_title">
            <translation>Unit of height</translation>
        </message>
        <message id="settings_unit_kilocalories">
            <translation>Kilocalories</translation>
        </message>
        <message id="settings_unit_kilograms">
            <translation>Kilograms</translation>
        </message>
        <message id="settings_unit_kilojoules">
            <translation>Kilojoules</translation>
        </message>
        <message id="settings_unit_kilometers">
            <translation>Kilometers</translation>
        </message>
        <message id="settings_unit_length">
            <translation>Distance</translation>
        </message>
        <message id="settings_unit_length_title">
            <translation>Unit of distance</translation>
        </message>
        <message id="settings_unit_liquid_title">
            <translation>Unit of liquids</translation>
        </message>
        <message id="settings_unit_liquids">
            <translation>Liquids</translation>
        </message>
        <message id="settings_unit_miles">
            <translation>Miles</translation>
        </message>
        <message id="settings_unit_milliliters">
            <translation>Milliliters</translation>
        </message>
        <message id="settings_unit_pounds">
            <translation>Pounds</translation>
        </message>
        <message id="settings_units_footnote">
            <translation>Your records stay as they are, only their units change.</translation>
        </message>
        <message id="settings_widgets">
            <translation>Widgets</translation>
        </message>
        <message id="support.help.backup">
            <translation>How do I back up my records?</translation>
        </message>
        <message id="support.help.backup.answer">
            <translation>Quit Nomivo, from its tray icon too, and copy the folder %1. To restore your records, put the copy back in its place.</translation>
        </message>
        <message id="support.help.change">
            <translation>How do I change what I logged?</translation>
        </message>
        <message id="support.help.change.answer">
            <translation>Click the meal on its day, then the food. You can change the amount, or remove it. For an earlier day, click that day at the top first.</translation>
        </message>
        <message id="support.help.keys">
            <translation>What are the keyboard shortcuts?</translation>
        </message>
        <message id="support.help.keys.answer">
            <translation>Ctrl+N adds food, Ctrl+F searches, Ctrl+1, 2, and 3 lead to home, the recipes, and your profile, Ctrl+comma opens the settings, and Ctrl+Q quits.</translation>
        </message>
        <message id="support.help.log">
            <translation>How do I log a meal?</translation>
        </message>
        <message id="support.help.log.answer">
            <translation>Click +, then search for a food, scan its barcode or describe the meal in your own words. What you ate last is listed first next time.</translation>
        </message>
        <message id="support.help.recap">
            <translation>When do I get my weekly recap?</translation>
        </message>
        <message id="support.help.recap.answer">
            <translation>On the first morning of the new week, if you logged at least one meal on three days.</translation>
        </message>
        <message id="support.help.reminders">
            <translation>Why don’t I get any reminders?</translation>
        </message>
        <message id="support.help.reminders.answer">
            <translation>Turn on “%1”, and choose your reminders under “%2”. %3</translation>
        </message>
        <message id="support.help.reminders.tray">
            <translation>With “%1” they arrive even when the window is closed.</translation>
        </message>
        <message id="support.help.steps">
            <translation>Where do my steps come from?</translation>
        </message>
        <message id="support.help.steps.answer">
            <translation>From your phone or watch: save its steps as a table with a day and a number on each line, such as 2026-01-31,8042. Then import that file on the page “%1”, which opens from your profile.</translation>
        </message>
        <message id="support.help.target">
            <translation>What if my plan doesn’t suit me?</translation>
        </message>
        <message id="support.help.target.answer">
            <translation>Change single targets under “%1”. “%2” asks a few questions and works all of them out again.</translation>
        </message>
        <message id="support.privacy.delete">
            <translation>Delete everything</translation>
        </message>
        <message id="support.privacy.delete.answer">
            <translation>Quit Nomivo and delete that folder. Your records are then gone from this computer for good.</translation>
        </message>
        <message id="support.privacy.health">
            <translation>Health data</translation>
        </message>
        <message id="support.privacy.health.answer">
            <translation>Nomivo reads what other programs recorded, such as steps and workouts, only where you allow it. You can change that under “%1”.</translation>
        </message>
        <message id="support.privacy.leaves">
            <translation>What leaves this computer</translation>
        </message>
        <message id="support.privacy.leaves.meals">
            <translation>%1 gets the photos and descriptions of meals that you want recognized.</translation>
        </message>
        <message id="support.privacy.leaves.nothing">
            <translation>Nothing. Foods, recipes and advice come with Nomivo, which works without a network.</translation>
        </message>
        <message id="support.privacy.leaves.quiz">
            <translation>If you answered a questionnaire on the web, %1 learns that you use Nomivo.</translation>
        </message>
        <message id="support.privacy.leaves.searches">
            <translation>The foods and recipes that you look for are sent to %1. This can include your diet and allergies.</translation>
        </message>
        <message id="support.privacy.leaves.use">
            <translation>How you use Nomivo is reported to %1. This can include what you tell it about yourself, such as your first name, age, weight, goals and diet.</translation>
        </message>
        <message id="support.privacy.records">
            <translation>Your records are yours</translation>
        </message>
        <message id="support.privacy.records.answer">
            <translation>What you log, your weight and your settings are saved on this computer, in %1. You don’t need to sign up.</translation>
        </message>
        <message id="water.title">
            <translation>Water</translation>
        </message>
    </context>
</TS>
