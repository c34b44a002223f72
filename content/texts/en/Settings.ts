<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en">
    <context>
        <name />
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
            <translation>Molluscs</translation>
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
            <translation>Shellfish</translation>
        </message>
        <message id="Settings.allergies.type.soja">
            <translation>Soy</translation>
        </message>
        <message id="Settings.allergies.type.sulphites">
            <translation>Sulphites</translation>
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
            <translation>Calorie target</translation>
        </message>
        <message id="settings_goal_steps">
            <translation>Steps</translation>
        </message>
        <message id="settings_targetWeight_current">
            <translation>Current weight</translation>
        </message>
        <message id="water.title">
            <translation>Water</translation>
        </message>
    </context>
</TS>
