<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en">
    <context>
        <name />
        <message id="Almonds">
            <translation>Almonds</translation>
        </message>
        <message id="Apple">
            <translation>Apple</translation>
        </message>
        <message id="Banana">
            <translation>Banana</translation>
        </message>
        <message id="Basmati rice">
            <translation>Basmati rice</translation>
        </message>
        <message id="Beef stir-fry">
            <translation>Beef stir-fry</translation>
        </message>
        <message id="Berries">
            <translation>Berries</translation>
        </message>
        <message id="Cheese omelette">
            <translation>Cheese omelette</translation>
        </message>
        <message id="Chicken &amp; creamy rice">
            <translation>Chicken &amp; creamy rice</translation>
        </message>
        <message id="Chicken salad">
            <translation>Chicken salad</translation>
        </message>
        <message id="Cottage cheese">
            <translation>Cottage cheese</translation>
        </message>
        <message id="Granola">
            <translation>Granola</translation>
        </message>
        <message id="Greek yogurt">
            <translation>Greek yogurt</translation>
        </message>
        <message id="Green salad">
            <translation>Green salad</translation>
        </message>
        <message id="Grilled tofu">
            <translation>Grilled tofu</translation>
        </message>
        <message id="Mustard pasta">
            <translation>Mustard pasta</translation>
        </message>
        <message id="Oatmeal">
            <translation>Oatmeal</translation>
        </message>
        <message id="Orange">
            <translation>Orange</translation>
        </message>
        <message id="Pasta bolognese">
            <translation>Pasta bolognese</translation>
        </message>
        <message id="Protein bar">
            <translation>Protein bar</translation>
        </message>
        <message id="Quinoa &amp; avocado bowl">
            <translation>Quinoa &amp; avocado bowl</translation>
        </message>
        <message id="Rice bowl">
            <translation>Rice bowl</translation>
        </message>
        <message id="Roasted salmon">
            <translation>Roasted salmon</translation>
        </message>
        <message id="Salmon &amp; greens">
            <translation>Salmon &amp; greens</translation>
        </message>
        <message id="Scrambled eggs">
            <translation>Scrambled eggs</translation>
        </message>
        <message id="Steamed vegetables">
            <translation>Steamed vegetables</translation>
        </message>
        <message id="Vegetable soup">
            <translation>Vegetable soup</translation>
        </message>
        <message id="Whole grain toast">
            <translation>Whole grain toast</translation>
        </message>
        <message id="Wholemeal bread">
            <translation>Whole-wheat bread</translation>
        </message>
        <message id="Late Fridays and light breakfasts">
            <translation>Late Fridays and light breakfasts</translation>
        </message>
        <message id="Your Friday pattern">
            <translation>Your Friday pattern</translation>
        </message>
        <message id="Friday was your only day above range, and it followed the same pattern as your two highest days last month: **a late lunch, then dinner after 9 pm**. Your five best days all started with a breakfast of 20 g of protein or more.">
            <translation>Friday was your only day above range, and it followed the same pattern as your two highest days last month: **a late lunch, then dinner after 9 pm**. Your five best days all started with a breakfast of 20 g of protein or more.</translation>
        </message>
        <message id="Fri dinner logged at 9:40 pm">
            <translation>Fri dinner logged at 9:40 pm</translation>
        </message>
        <message id="3 of 3 high days: dinner after 9 pm">
            <translation>3 of 3 high days: dinner after 9 pm</translation>
        </message>
        <message id="Best days: breakfast ≥ 20 g protein">
            <translation>Best days: breakfast ≥ 20 g protein</translation>
        </message>
        <message id="Plan Friday dinner before 8 pm">
            <translation>Plan Friday dinner before 8 pm</translation>
        </message>
        <message id="3 foods behind 26% of your calories">
            <translation>3 foods behind 26% of your calories</translation>
        </message>
        <message id="Oat latte">
            <translation>Oat latte</translation>
        </message>
        <message id="Pesto pasta">
            <translation>Pesto pasta</translation>
        </message>
        <message id="Your top protein source, logged 4 times">
            <translation>Your top protein source, logged 4 times</translation>
        </message>
        <message id="2 swaps worth 800 kcal a week">
            <translation>2 swaps worth 800 kcal a week</translation>
        </message>
        <message id="Flat white, semi-skimmed">
            <translation>Flat white with 2% milk</translation>
        </message>
        <message id="−560 kcal a week · +6 g protein a day">
            <translation>−560 kcal a week · +6 g protein a day</translation>
        </message>
        <message id="Granola, 45 g">
            <translation>Granola, 45 g</translation>
        </message>
        <message id="Oats with walnuts">
            <translation>Oats with walnuts</translation>
        </message>
        <message id="−250 kcal a week · more fibre">
            <translation>−250 kcal a week · more fiber</translation>
        </message>
        <message id="A plan built around your canteen days">
            <translation>A plan built around your cafeteria days</translation>
        </message>
        <message id="Mon → Fri · Breakfast">
            <translation>Mon → Fri · Breakfast</translation>
        </message>
        <message id="Banana oat pancakes">
            <translation>Banana oat pancakes</translation>
        </message>
        <message id="28 g protein · batch-cook on Sunday">
            <translation>28 g protein · batch-cook on Sunday</translation>
        </message>
        <message id="Tue &amp; Thu · Canteen">
            <translation>Tue &amp; Thu · Cafeteria</translation>
        </message>
        <message id="Grilled protein + vegetables">
            <translation>Grilled protein + vegetables</translation>
        </message>
        <message id="What to pick at your canteen">
            <translation>What to pick at your cafeteria</translation>
        </message>
        <message id="Fri · Dinner before 8 pm">
            <translation>Fri · Dinner before 8 pm</translation>
        </message>
        <message id="Salmon &amp; roasted tomatoes">
            <translation>Salmon &amp; roasted tomatoes</translation>
        </message>
        <message id="520 kcal · 20 min">
            <translation>520 kcal · 20 min</translation>
        </message>
        <message id="From recipes you saved · no mushrooms · 20-min weeknights">
            <translation>From recipes you saved · no mushrooms · 20-min weeknights</translation>
        </message>
    </context>
</TS>
