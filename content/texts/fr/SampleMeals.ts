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
            <translation>Cottage cheese</translation>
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
        <message id="Mustard pasta">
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
        <message id="Late Fridays and light breakfasts">
            <translation>Des vendredis tardifs et des petits-déjeuners légers</translation>
        </message>
        <message id="Your Friday pattern">
            <translation>Vos vendredis</translation>
        </message>
        <message id="Friday was your only day above range, and it followed the same pattern as your two highest days last month: **a late lunch, then dinner after 9 pm**. Your five best days all started with a breakfast of 20 g of protein or more.">
            <translation>Vendredi a été votre seul jour au-dessus de la zone, et il ressemblait à vos deux jours les plus élevés du mois dernier : **un déjeuner tardif, puis un dîner après 21 h**. Vos cinq meilleurs jours ont tous commencé par un petit-déjeuner d’au moins 20 g de protéines.</translation>
        </message>
        <message id="Fri dinner logged at 9:40 pm">
            <translation>Dîner de vendredi noté à 21 h 40</translation>
        </message>
        <message id="3 of 3 high days: dinner after 9 pm">
            <translation>3 jours élevés sur 3 : dîner après 21 h</translation>
        </message>
        <message id="Best days: breakfast ≥ 20 g protein">
            <translation>Meilleurs jours : au moins 20 g de protéines au petit-déjeuner</translation>
        </message>
        <message id="Plan Friday dinner before 8 pm">
            <translation>Prévoyez le dîner de vendredi avant 20 h</translation>
        </message>
        <message id="3 foods behind 26% of your calories">
            <translation>3 aliments font 26 % de vos calories</translation>
        </message>
        <message id="Oat latte">
            <translation>Latte à l’avoine</translation>
        </message>
        <message id="Pesto pasta">
            <translation>Pâtes au pesto</translation>
        </message>
        <message id="Your top protein source, logged 4 times">
            <translation>Votre première source de protéines, au menu 4 fois</translation>
        </message>
        <message id="2 swaps worth 800 kcal a week">
            <translation>2 remplacements, 800 kcal de moins par semaine</translation>
        </message>
        <message id="Flat white, semi-skimmed">
            <translation>Flat white au lait demi-écrémé</translation>
        </message>
        <message id="−560 kcal a week · +6 g protein a day">
            <translation>−560 kcal par semaine · +6 g de protéines par jour</translation>
        </message>
        <message id="Granola, 45 g">
            <translation>Granola, 45 g</translation>
        </message>
        <message id="Oats with walnuts">
            <translation>Flocons d’avoine aux noix</translation>
        </message>
        <message id="−250 kcal a week · more fibre">
            <translation>−250 kcal par semaine · plus de fibres</translation>
        </message>
        <message id="A plan built around your canteen days">
            <translation>Un plan autour de vos jours de cantine</translation>
        </message>
        <message id="Mon → Fri · Breakfast">
            <translation>Lun. → ven. · Petit-déjeuner</translation>
        </message>
        <message id="Banana oat pancakes">
            <translation>Pancakes banane et avoine</translation>
        </message>
        <message id="28 g protein · batch-cook on Sunday">
            <translation>28 g de protéines · à préparer dimanche</translation>
        </message>
        <message id="Tue &amp; Thu · Canteen">
            <translation>Mar. et jeu. · Cantine</translation>
        </message>
        <message id="Grilled protein + vegetables">
            <translation>Une grillade et des légumes</translation>
        </message>
        <message id="What to pick at your canteen">
            <translation>Que choisir à la cantine</translation>
        </message>
        <message id="Fri · Dinner before 8 pm">
            <translation>Ven. · Dîner avant 20 h</translation>
        </message>
        <message id="Salmon &amp; roasted tomatoes">
            <translation>Saumon et tomates rôties</translation>
        </message>
        <message id="520 kcal · 20 min">
            <translation>520 kcal · 20 min</translation>
        </message>
        <message id="From recipes you saved · no mushrooms · 20-min weeknights">
            <translation>Parmi vos recettes favorites · sans champignons · 20 min les soirs de semaine</translation>
        </message>
    </context>
</TS>
