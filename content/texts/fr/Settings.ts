<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="fr">
    <context>
        <name />
        <message id="no_deadline">
            <translation>Sans échéance</translation>
        </message>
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
        <message id="settings.notifications.disabled.subtitle">
            <translation>Activez-les pour recevoir vos rappels.</translation>
        </message>
        <message id="settings.notifications.disabled.title">
            <translation>Les notifications sont désactivées</translation>
        </message>
        <message id="settings_allergies_exclusions">
            <translation>Allergies et aversions</translation>
        </message>
        <message id="settings_app_version">
            <translation>Version</translation>
        </message>
        <message id="settings_appearance">
            <translation>Apparence</translation>
        </message>
        <message id="settings_appearance_automatic">
            <translation>Auto</translation>
        </message>
        <message id="settings_appearance_dark">
            <translation>Sombre</translation>
        </message>
        <message id="settings_appearance_light">
            <translation>Clair</translation>
        </message>
        <message id="settings_camera">
            <translation>Caméra</translation>
        </message>
        <message id="settings_contact_support">
            <translation>Nous contacter</translation>
        </message>
        <message id="settings_diet">
            <translation>Régime</translation>
        </message>
        <message id="settings_due_date">
            <translation>Échéance</translation>
        </message>
        <message id="settings_due_date_never">
            <translation>Aucune à %1 par jour</translation>
        </message>
        <message id="settings_due_date_reached">
            <translation>Objectif atteint</translation>
        </message>
        <message id="settings_feedback">
            <translation>Donner votre avis</translation>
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
            <translation>Calories à dépenser</translation>
        </message>
        <message id="settings_goal_calorie_goal_title">
            <translation>Objectif de calories</translation>
        </message>
        <message id="settings_goal_steps">
            <translation>Pas</translation>
        </message>
        <message id="settings_healthKit">
            <translation>Données de santé</translation>
        </message>
        <message id="settings_healthKit_footnote">
            <translation>Nomivo ne lit ni n’ajoute rien de ce qui est désactivé.</translation>
        </message>
        <message id="settings_help_center">
            <translation>Centre d’aide</translation>
        </message>
        <message id="settings_meals_per_day">
            <translation>Repas par jour</translation>
        </message>
        <message id="settings_meals_subtitle">
            <translation>Heures et rappels</translation>
        </message>
        <message id="settings_measurement_units">
            <translation>Unités</translation>
        </message>
        <message id="settings_navigation_title">
            <translation>Réglages</translation>
        </message>
        <message id="settings_notifications">
            <translation>Notifications</translation>
        </message>
        <message id="settings_notifications_denied_message">
            <translation>Vos horaires de repas sont enregistrés. Activez les notifications pour recevoir les rappels.</translation>
        </message>
        <message id="settings_notifications_not_now">
            <translation>Pas maintenant</translation>
        </message>
        <message id="settings_notifications_subtitle">
            <translation>Rappels de repas et objectifs atteints</translation>
        </message>
        <message id="settings_notifications_turn_on">
            <translation>Activer</translation>
        </message>
        <message id="settings_permissions">
            <translation>Autorisations</translation>
        </message>
        <message id="settings_privacyPolicy">
            <translation>Politique de confidentialité</translation>
        </message>
        <message id="settings_profile_subtitle">
            <translation>Âge, taille, activité</translation>
        </message>
        <message id="settings_rate_app_store">
            <translation>Évaluer Nomivo</translation>
        </message>
        <message id="settings_recalculate_plan">
            <translation>Refaire mon plan</translation>
        </message>
        <message id="settings_recalculate_plan_profile_title">
            <translation>Ces informations sont‑elles toujours exactes ?</translation>
        </message>
        <message id="settings_recalculate_plan_restore_failed">
            <translation>Votre ancien plan n’a pas encore pu être rétabli. Nouvel essai au prochain démarrage.</translation>
        </message>
        <message id="settings_reduced_motion">
            <translation>Moins d’animations</translation>
        </message>
        <message id="settings_reminders">
            <translation>Rappels</translation>
        </message>
        <message id="settings_section_application">
            <translation>Application</translation>
        </message>
        <message id="settings_section_eating_preferences">
            <translation>Ce que vous mangez</translation>
        </message>
        <message id="settings_section_goals">
            <translation>Objectifs du jour</translation>
        </message>
        <message id="settings_section_goals_subtitle">
            <translation>Conseillés pour votre plan. Vous pouvez fixer les vôtres.</translation>
        </message>
        <message id="settings_section_other">
            <translation>À propos</translation>
        </message>
        <message id="settings_section_plan">
            <translation>Votre plan</translation>
        </message>
        <message id="settings_section_support">
            <translation>Assistance</translation>
        </message>
        <message id="settings_select_diet">
            <translation>Votre régime</translation>
        </message>
        <message id="settings_select_exclusions">
            <translation>Ce que vous ne mangez pas</translation>
        </message>
        <message id="settings_select_meals">
            <translation>Vos repas</translation>
        </message>
        <message id="settings_stay_in_tray">
            <translation>Rester dans la zone de notification</translation>
        </message>
        <message id="settings_stay_in_tray_subtitle">
            <translation>Vous recevez les rappels même quand la fenêtre est fermée.</translation>
        </message>
        <message id="settings_targetWeight_current">
            <translation>Poids actuel</translation>
        </message>
        <message id="settings_termsOfUse">
            <translation>Conditions d’utilisation</translation>
        </message>
        <message id="settings_text_large">
            <translation>Grande</translation>
        </message>
        <message id="settings_text_largest">
            <translation>Maxi</translation>
        </message>
        <message id="settings_text_normal">
            <translation>Normale</translation>
        </message>
        <message id="settings_text_size">
            <translation>Taille du texte</translation>
        </message>
        <message id="settings_text_small">
            <translation>Petite</translation>
        </message>
        <message id="settings_this_device">
            <translation>Cet appareil</translation>
        </message>
        <message id="settings_this_device_subtitle">
            <translation>Taille du texte, clair ou sombre</translation>
        </message>
        <message id="settings_unit_body_weight">
            <translation>Poids</translation>
        </message>
        <message id="settings_unit_body_weight_title">
            <translation>Unité de poids</translation>
        </message>
        <message id="settings_unit_centimeters">
            <translation>Centimètres</translation>
        </message>
        <message id="settings_unit_energy">
            <translation>Énergie</translation>
        </message>
        <message id="settings_unit_energy_title">
            <translation>Unité d’énergie</translation>
        </message>
        <message id="settings_unit_feet">
            <translation>Pieds et pouces</translation>
        </message>
        <message id="settings_unit_fluid_ounces">
            <translation>Onces liquides</translation>
        </message>
        <message id="settings_unit_height">
            <translation>Taille</translation>
        </message>
        <message id="settings_unit_height_title">
            <translation>Unité de taille</translation>
        </message>
        <message id="settings_unit_kilocalories">
            <translation>Kilocalories</translation>
        </message>
        <message id="settings_unit_kilograms">
            <translation>Kilogrammes</translation>
        </message>
        <message id="settings_unit_kilojoules">
            <translation>Kilojoules</translation>
        </message>
        <message id="settings_unit_kilometers">
            <translation>Kilomètres</translation>
        </message>
        <message id="settings_unit_length">
            <translation>Distance</translation>
        </message>
        <message id="settings_unit_length_title">
            <translation>Unité de distance</translation>
        </message>
        <message id="settings_unit_liquid_title">
            <translation>Unité des liquides</translation>
        </message>
        <message id="settings_unit_liquids">
            <translation>Liquides</translation>
        </message>
        <message id="settings_unit_miles">
            <translation>Miles</translation>
        </message>
        <message id="settings_unit_milliliters">
            <translation>Millilitres</translation>
        </message>
        <message id="settings_unit_pounds">
            <translation>Livres</translation>
        </message>
        <message id="settings_units_footnote">
            <translation>Vos données restent telles quelles, seules leurs unités changent.</translation>
        </message>
        <message id="settings_widgets">
            <translation>Widgets</translation>
        </message>
        <message id="support.help.backup">
            <translation>Comment sauvegarder mes données ?</translation>
        </message>
        <message id="support.help.backup.answer">
            <translation>Quittez complètement Nomivo, y compris depuis son icône dans la zone de notification, puis copiez le dossier %1. Pour restaurer vos données, remettez la copie à sa place.</translation>
        </message>
        <message id="support.help.change">
            <translation>Comment modifier ce que j’ai noté ?</translation>
        </message>
        <message id="support.help.change.answer">
            <translation>Cliquez sur le repas, puis sur l’aliment. Vous pouvez changer la quantité ou le supprimer. Pour un autre jour, cliquez d’abord sur ce jour en haut de la page.</translation>
        </message>
        <message id="support.help.keys">
            <translation>Quels sont les raccourcis clavier ?</translation>
        </message>
        <message id="support.help.keys.answer">
            <translation>Ctrl+N ajoute un aliment, Ctrl+F lance une recherche, Ctrl+1, 2 et 3 mènent à l’accueil, aux recettes et au profil, Ctrl+virgule ouvre les réglages et Ctrl+Q quitte Nomivo.</translation>
        </message>
        <message id="support.help.log">
            <translation>Comment noter un repas ?</translation>
        </message>
        <message id="support.help.log.answer">
            <translation>Cliquez sur +, puis cherchez un aliment, scannez son code-barres ou décrivez le repas avec vos mots. La fois suivante, vos derniers aliments apparaissent en premier.</translation>
        </message>
        <message id="support.help.recap">
            <translation>Quand vient mon bilan de la semaine ?</translation>
        </message>
        <message id="support.help.recap.answer">
            <translation>Le premier matin de la nouvelle semaine, si vous avez noté au moins un repas trois jours sur sept.</translation>
        </message>
        <message id="support.help.reminders">
            <translation>Pourquoi n’ai-je pas de rappels ?</translation>
        </message>
        <message id="support.help.reminders.answer">
            <translation>Activez « %1 » et choisissez vos rappels sous « %2 ». %3</translation>
        </message>
        <message id="support.help.reminders.tray">
            <translation>Avec « %1 », ils arrivent même quand la fenêtre est fermée.</translation>
        </message>
        <message id="support.help.steps">
            <translation>D’où viennent mes pas ?</translation>
        </message>
        <message id="support.help.steps.answer">
            <translation>De votre téléphone ou de votre montre : enregistrez ses pas dans un tableau avec un jour et un nombre par ligne, par exemple 2026-01-31,8042. Importez ensuite ce fichier sur la page « %1 », qui s’ouvre depuis votre profil.</translation>
        </message>
        <message id="support.help.target">
            <translation>Et si mon plan ne me convient pas ?</translation>
        </message>
        <message id="support.help.target.answer">
            <translation>Changez un objectif à la fois sous « %1 ». « %2 » pose quelques questions et recalcule tout.</translation>
        </message>
        <message id="support.privacy.delete">
            <translation>Tout supprimer</translation>
        </message>
        <message id="support.privacy.delete.answer">
            <translation>Quittez Nomivo et supprimez ce dossier. Vos données sont alors définitivement effacées de cet ordinateur.</translation>
        </message>
        <message id="support.privacy.health">
            <translation>Données de santé</translation>
        </message>
        <message id="support.privacy.health.answer">
            <translation>Nomivo ne lit ce que d’autres programmes ont enregistré, comme vos pas et vos séances de sport, que si vous l’autorisez. Vous pouvez changer cela sous « %1 ».</translation>
        </message>
        <message id="support.privacy.leaves">
            <translation>Ce qui quitte cet ordinateur</translation>
        </message>
        <message id="support.privacy.leaves.meals">
            <translation>%1 reçoit les photos et les descriptions des repas à reconnaître.</translation>
        </message>
        <message id="support.privacy.leaves.nothing">
            <translation>Rien. Les aliments, les recettes et les conseils sont fournis avec Nomivo, qui fonctionne sans réseau.</translation>
        </message>
        <message id="support.privacy.leaves.quiz">
            <translation>Si vous avez répondu à un questionnaire sur le web, %1 apprend que vous utilisez Nomivo.</translation>
        </message>
        <message id="support.privacy.leaves.searches">
            <translation>Vos recherches d’aliments et de recettes sont envoyées à %1. Cela peut inclure votre régime et vos allergies.</translation>
        </message>
        <message id="support.privacy.leaves.use">
            <translation>Votre utilisation de Nomivo est communiquée à %1. Cela peut inclure des informations sur vous, comme votre prénom, votre âge, votre poids, vos objectifs et votre régime.</translation>
        </message>
        <message id="support.privacy.records">
            <translation>Vos données sont à vous</translation>
        </message>
        <message id="support.privacy.records.answer">
            <translation>Vos repas, votre poids et vos réglages sont enregistrés sur cet ordinateur, dans %1. Aucune inscription n’est nécessaire.</translation>
        </message>
        <message id="water.title">
            <translation>Eau</translation>
        </message>
    </context>
</TS>
