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
        <message id="meal_addFood">
            <translation>Ajouter un aliment</translation>
        </message>
        <message id="Scan meal">
            <translation>Photographier un repas</translation>
        </message>
        <message id="Search food">
            <translation>Chercher un aliment</translation>
        </message>
    </context>
</TS>
