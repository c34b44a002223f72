<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en">
    <context>
        <name />
        <message id="%@, and %lld items" numerus="yes">
            <translation>
                <numerusform>%1 and %n more</numerusform>
                <numerusform>%1 and %n more</numerusform>
            </translation>
        </message>
        <message id="%lld boosters" numerus="yes">
            <translation>
                <numerusform>%n booster</numerusform>
                <numerusform>%n boosters</numerusform>
            </translation>
        </message>
        <message id="Add (%lld)" numerus="yes">
            <translation>
                <numerusform>Add (%n)</numerusform>
                <numerusform>Add (%n)</numerusform>
            </translation>
        </message>
        <message id="filters.showRecipes" numerus="yes">
            <translation>
                <numerusform>Show %n recipe</numerusform>
                <numerusform>Show %n recipes</numerusform>
            </translation>
        </message>
        <message id="meal_ingredients_serving" numerus="yes">
            <translation>
                <numerusform>%n serving</numerusform>
                <numerusform>%n servings</numerusform>
            </translation>
        </message>
        <message id="meal_serving" numerus="yes">
            <translation>
                <numerusform>%n serving</numerusform>
                <numerusform>%n servings</numerusform>
            </translation>
        </message>
        <message id="Meals.boosters.description" numerus="yes">
            <translation>
                <numerusform>%n food booster</numerusform>
                <numerusform>%n food boosters</numerusform>
            </translation>
        </message>
    </context>
</TS>
