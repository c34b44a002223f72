<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="fr">
    <context>
        <name />
        <message id="Almonds">
            <translation>Amandes</translation>
        </message>
        <message id="Apple">
            <translation>Pomme</translation>
        </message>
        <message id="Banana">
            <translation>Banane</translation>
        </message>
        <message id="Basmati rice">
            <translation>Riz basmati</translation>
        </message>
        <message id="Beef stir-fry">
            <translation>Sauté de bœuf</translation>
        </message>
        <message id="Berries">
            <translation>Fruits rouges</translation>
        </message>
        <message id="Cheese omelette">
            <translation>Omelette au fromage</translation>
        </message>
        <message id="Chicken &amp; creamy rice">
            <translation>Poulet et riz crémeux</translation>
        </message>
        <message id="Chicken salad">
            <translation>Salade de poulet</translation>
        </message>
        <message id="Cottage cheese">
            <translation>Fromage blanc</translation>
        </message>
        <message id="Granola">
            <translation>Granola</translation>
        </message>
        <message id="Greek yogurt">
            <translation>Yaourt grec</translation>
        </message>
        <message id="Green salad">
            <translation>Salade verte</translation>
        </message>
        <message id="Grilled tofu">
            <translation>Tofu grillé</translation>
        </message>
        <message id="Mustard pastas">
            <translation>Pâtes à la moutarde</translation>
        </message>
        <message id="Oatmeal">
            <translation>Porridge</translation>
        </message>
        <message id="Orange">
            <translation>Orange</translation>
        </message>
        <message id="Pasta bolognese">
            <translation>Pâtes à la bolognaise</translation>
        </message>
        <message id="Protein bar">
            <translation>Barre protéinée</translation>
        </message>
        <message id="Quinoa &amp; avocado bowl">
            <translation>Bol quinoa et avocat</translation>
        </message>
        <message id="Rice bowl">
            <translation>Bol de riz</translation>
        </message>
        <message id="Roasted salmon">
            <translation>Saumon rôti</translation>
        </message>
        <message id="Salmon &amp; greens">
            <translation>Saumon et légumes verts</translation>
        </message>
        <message id="Scrambled eggs">
            <translation>Œufs brouillés</translation>
        </message>
        <message id="Steamed vegetables">
            <translation>Légumes vapeur</translation>
        </message>
        <message id="Vegetable soup">
            <translation>Soupe de légumes</translation>
        </message>
        <message id="Whole grain toast">
            <translation>Pain complet grillé</translation>
        </message>
        <message id="Wholemeal bread">
            <translation>Pain complet</translation>
        </message>
    </context>
</TS>
