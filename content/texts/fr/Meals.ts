<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="fr">
    <context>
        <name />
        <message id="Add food">
            <translation>Ajouter un aliment</translation>
        </message>
        <message id="Barcode">
            <translation>Code-barres</translation>
        </message>
        <message id="Describe meal">
            <translation>Décrire un repas</translation>
        </message>
        <message id="Log to journal">
            <translation>Noter dans le journal</translation>
        </message>
        <message id="meal_action_change_meal_type">
            <translation>Changer de repas</translation>
        </message>
        <message id="meal_action_more">
            <translation>Plus d’actions pour %1</translation>
        </message>
        <message id="meal_action_remove">
            <translation>Retirer</translation>
        </message>
        <message id="meal_action_set_quantity">
            <translation>Modifier la quantité</translation>
        </message>
        <message id="meal_addFood">
            <translation>Ajouter un aliment</translation>
        </message>
        <message id="meal_favorite_saved">
            <translation>Ajouté aux favoris</translation>
        </message>
        <message id="Save as favorite">
            <translation>Ajouter aux favoris</translation>
        </message>
        <message id="Scan meal">
            <translation>Photographier un repas</translation>
        </message>
        <message id="Search food">
            <translation>Chercher un aliment</translation>
        </message>
    </context>
</TS>
