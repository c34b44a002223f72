<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="fr">
    <context>
        <name />
        <message id="meal.add.action.breakfast">
            <translation>Ajouter au petit-déjeuner</translation>
        </message>
        <message id="meal.add.action.dinner">
            <translation>Ajouter au dîner</translation>
        </message>
        <message id="meal.add.action.lunch">
            <translation>Ajouter au déjeuner</translation>
        </message>
        <message id="meal.add.action.snack">
            <translation>Ajouter aux en-cas</translation>
        </message>
        <message id="meal.breakfast">
            <translation>Petit-déjeuner</translation>
        </message>
        <message id="meal.dinner">
            <translation>Dîner</translation>
        </message>
        <message id="meal.lunch">
            <translation>Déjeuner</translation>
        </message>
        <message id="meal.snack">
            <translation>En-cas</translation>
        </message>
        <message id="meal_logged.breakfast">
            <translation>Ajouté au petit-déjeuner</translation>
        </message>
        <message id="meal_logged.dinner">
            <translation>Ajouté au dîner</translation>
        </message>
        <message id="meal_logged.lunch">
            <translation>Ajouté au déjeuner</translation>
        </message>
        <message id="meal_logged.snack">
            <translation>Ajouté aux en-cas</translation>
        </message>
        <message id="meal_moved.breakfast">
            <translation>Déplacé au petit-déjeuner</translation>
        </message>
        <message id="meal_moved.dinner">
            <translation>Déplacé au dîner</translation>
        </message>
        <message id="meal_moved.lunch">
            <translation>Déplacé au déjeuner</translation>
        </message>
        <message id="meal_moved.snack">
            <translation>Déplacé aux en-cas</translation>
        </message>
        <message id="meal_removed.breakfast">
            <translation>Retiré du petit-déjeuner</translation>
        </message>
        <message id="meal_removed.dinner">
            <translation>Retiré du dîner</translation>
        </message>
        <message id="meal_removed.lunch">
            <translation>Retiré du déjeuner</translation>
        </message>
        <message id="meal_removed.snack">
            <translation>Retiré des en-cas</translation>
        </message>
        <message id="notification_breakfast_meal_body">
            <translation>Notez votre petit-déjeuner tant qu’il est sur la table.</translation>
        </message>
        <message id="notification_breakfast_meal_title">
            <translation>Que mangez‑vous ce matin ?</translation>
        </message>
        <message id="notification_dinner_meal_body">
            <translation>Notez votre repas et voyez le bilan de votre journée.</translation>
        </message>
        <message id="notification_dinner_meal_title">
            <translation>C’est l’heure du dîner</translation>
        </message>
        <message id="notification_lunch_meal_body">
            <translation>Notez votre déjeuner et vous saurez ce qu’il reste pour ce soir.</translation>
        </message>
        <message id="notification_lunch_meal_title">
            <translation>Bon appétit !</translation>
        </message>
        <message id="onboarding.meals.breakfast">
            <translation>Petit-déjeuner</translation>
        </message>
        <message id="onboarding.meals.dinner">
            <translation>Dîner</translation>
        </message>
        <message id="onboarding.meals.lunch">
            <translation>Déjeuner</translation>
        </message>
        <message id="onboarding.meals.snack">
            <translation>En-cas</translation>
        </message>
    </context>
</TS>
