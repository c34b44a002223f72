<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="fr">
    <context>
        <name />
        <message id="Settings.allergies.type.celery">
            <translation>Céleri</translation>
        </message>
        <message id="Settings.allergies.type.egg">
            <translation>Œufs</translation>
        </message>
        <message id="Settings.allergies.type.fish">
            <translation>Poisson</translation>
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
            <translation>Lait de vache</translation>
        </message>
        <message id="Settings.allergies.type.molluscs">
            <translation>Mollusques</translation>
        </message>
        <message id="Settings.allergies.type.mustard">
            <translation>Moutarde</translation>
        </message>
        <message id="Settings.allergies.type.nuts">
            <translation>Fruits à coque</translation>
        </message>
        <message id="Settings.allergies.type.peanut">
            <translation>Arachides</translation>
        </message>
        <message id="Settings.allergies.type.sesame">
            <translation>Sésame</translation>
        </message>
        <message id="Settings.allergies.type.shellfish">
            <translation>Crustacés</translation>
        </message>
        <message id="Settings.allergies.type.soja">
            <translation>Soja</translation>
        </message>
        <message id="Settings.allergies.type.sulphites">
            <translation>Sulfites</translation>
        </message>
        <message id="Settings.aversions.type.alcohol">
            <translation>Alcool</translation>
        </message>
        <message id="Settings.aversions.type.beef">
            <translation>Bœuf</translation>
        </message>
        <message id="Settings.aversions.type.cabbage">
            <translation>Chou</translation>
        </message>
        <message id="Settings.aversions.type.cheese">
            <translation>Fromage</translation>
        </message>
        <message id="Settings.aversions.type.exoticFruits">
            <translation>Fruits exotiques</translation>
        </message>
        <message id="Settings.aversions.type.lamb">
            <translation>Agneau</translation>
        </message>
        <message id="Settings.aversions.type.legumes">
            <translation>Légumineuses</translation>
        </message>
        <message id="Settings.aversions.type.mushrooms">
            <translation>Champignons</translation>
        </message>
        <message id="Settings.aversions.type.offal">
            <translation>Abats</translation>
        </message>
        <message id="Settings.aversions.type.pasta">
            <translation>Pâtes</translation>
        </message>
        <message id="Settings.aversions.type.pepper">
            <translation>Poivrons</translation>
        </message>
        <message id="Settings.aversions.type.pork">
            <translation>Porc</translation>
        </message>
        <message id="Settings.aversions.type.poultry">
            <translation>Volaille</translation>
        </message>
        <message id="Settings.aversions.type.seafood">
            <translation>Fruits de mer</translation>
        </message>
        <message id="Settings.aversions.type.tomatoes">
            <translation>Tomates</translation>
        </message>
        <message id="Settings.aversions.type.zucchini">
            <translation>Courgettes</translation>
        </message>
        <message id="settings_gender_female">
            <translation>Femme</translation>
        </message>
        <message id="settings_gender_male">
            <translation>Homme</translation>
        </message>
        <message id="settings_gender_non_binary">
            <translation>Non binaire</translation>
        </message>
        <message id="settings_goal_burned_calories">
            <translation>Calories à brûler</translation>
        </message>
        <message id="settings_goal_calorie_goal_title">
            <translation>Objectif de calories</translation>
        </message>
        <message id="settings_goal_steps">
            <translation>Pas</translation>
        </message>
        <message id="settings_targetWeight_current">
            <translation>Poids actuel</translation>
        </message>
        <message id="water.title">
            <translation>Eau</translation>
        </message>
    </context>
</TS>
