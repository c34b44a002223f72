<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en">
    <context>
        <name />
        <message id="meal_portion">
            <translation>serving</translation>
        </message>
        <message id="nutritionalInformation_addedSugars">
            <translation>Added sugars</translation>
        </message>
        <message id="nutritionalInformation_calcium">
            <translation>Calcium</translation>
        </message>
        <message id="nutritionalInformation_calories">
            <translation>Energy</translation>
        </message>
        <message id="nutritionalInformation_carbs">
            <translation>Carbohydrates</translation>
        </message>
        <message id="nutritionalInformation_cholesterol">
            <translation>Cholesterol</translation>
        </message>
        <message id="nutritionalInformation_fat">
            <translation>Fat</translation>
        </message>
        <message id="nutritionalInformation_fiber">
            <translation>Fiber</translation>
        </message>
        <message id="nutritionalInformation_iron">
            <translation>Iron</translation>
        </message>
        <message id="nutritionalInformation_monounsaturatedFat">
            <translation>Monounsaturated fat</translation>
        </message>
        <message id="nutritionalInformation_polyunsaturatedFat">
            <translation>Polyunsaturated fat</translation>
        </message>
        <message id="nutritionalInformation_potassium">
            <translation>Potassium</translation>
        </message>
        <message id="nutritionalInformation_proteins">
            <translation>Protein</translation>
        </message>
        <message id="nutritionalInformation_saturatedFat">
            <translation>Saturated fat</translation>
        </message>
        <message id="nutritionalInformation_sodium">
            <translation>Sodium</translation>
        </message>
        <message id="nutritionalInformation_sugar">
            <translation>Sugars</translation>
        </message>
        <message id="nutritionalInformation_transFat">
            <translation>Trans fat</translation>
        </message>
        <message id="nutritionalInformation_vitamin_a">
            <translation>Vitamin A</translation>
        </message>
        <message id="nutritionalInformation_vitamin_c">
            <translation>Vitamin C</translation>
        </message>
        <message id="nutritionalInformation_vitamin_d">
            <translation>Vitamin D</translation>
        </message>
        <message id="nutritionalInformation_vitamins">
            <translation>Vitamins</translation>
        </message>
    </context>
</TS>
