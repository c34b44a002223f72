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
        <message id="Mustard pastas">
            <translation>Mustard pastas</translation>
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
            <translation>Wholemeal bread</translation>
        </message>
    </context>
</TS>
