<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="fr">
    <context>
        <name />
        <message id="%@, and %lld items" numerus="yes">
            <translation>
                <numerusform>%1 et %n autre</numerusform>
                <numerusform>%1 et %n autres</numerusform>
            </translation>
        </message>
        <message id="%lld boosters" numerus="yes">
            <translation>
                <numerusform>%n allié</numerusform>
                <numerusform>%n alliés</numerusform>
            </translation>
        </message>
        <message id="Add (%lld)" numerus="yes">
            <translation>
                <numerusform>Ajouter (%n)</numerusform>
                <numerusform>Ajouter (%n)</numerusform>
            </translation>
        </message>
        <message id="filters.showRecipes" numerus="yes">
            <translation>
                <numerusform>Voir %n recette</numerusform>
                <numerusform>Voir %n recettes</numerusform>
            </translation>
        </message>
        <message id="meal_ingredients_serving" numerus="yes">
            <translation>
                <numerusform>%n portion</numerusform>
                <numerusform>%n portions</numerusform>
            </translation>
        </message>
        <message id="meal_serving" numerus="yes">
            <translation>
                <numerusform>%n portion</numerusform>
                <numerusform>%n portions</numerusform>
            </translation>
        </message>
        <message id="Meals.boosters.description" numerus="yes">
            <translation>
                <numerusform>%n allié santé</numerusform>
                <numerusform>%n alliés santé</numerusform>
            </translation>
        </message>
    </context>
</TS>
