<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="fr">
    <context>
        <name />
        <message id="meal_portion">
            <translation>portion</translation>
        </message>
        <message id="nutritionalInformation_addedSugars">
            <translation>Sucres ajoutés</translation>
        </message>
        <message id="nutritionalInformation_calcium">
            <translation>Calcium</translation>
        </message>
        <message id="nutritionalInformation_calories">
            <translation>Énergie</translation>
        </message>
        <message id="nutritionalInformation_carbs">
            <translation>Glucides</translation>
        </message>
        <message id="nutritionalInformation_cholesterol">
            <translation>Cholestérol</translation>
        </message>
        <message id="nutritionalInformation_fat">
            <translation>Lipides</translation>
        </message>
        <message id="nutritionalInformation_fiber">
            <translation>Fibres</translation>
        </message>
        <message id="nutritionalInformation_iron">
            <translation>Fer</translation>
        </message>
        <message id="nutritionalInformation_monounsaturatedFat">
            <translation>Acides gras monoinsaturés</translation>
        </message>
        <message id="nutritionalInformation_polyunsaturatedFat">
            <translation>Acides gras polyinsaturés</translation>
        </message>
        <message id="nutritionalInformation_potassium">
            <translation>Potassium</translation>
        </message>
        <message id="nutritionalInformation_proteins">
            <translation>Protéines</translation>
        </message>
        <message id="nutritionalInformation_saturatedFat">
            <translation>Acides gras saturés</translation>
        </message>
        <message id="nutritionalInformation_sodium">
            <translation>Sodium</translation>
        </message>
        <message id="nutritionalInformation_sugar">
            <translation>Sucres</translation>
        </message>
        <message id="nutritionalInformation_transFat">
            <translation>Acides gras trans</translation>
        </message>
        <message id="nutritionalInformation_vitamin_a">
            <translation>Vitamine A</translation>
        </message>
        <message id="nutritionalInformation_vitamin_c">
            <translation>Vitamine C</translation>
        </message>
        <message id="nutritionalInformation_vitamin_d">
            <translation>Vitamine D</translation>
        </message>
        <message id="nutritionalInformation_vitamins">
            <translation>Vitamines</translation>
        </message>
    </context>
</TS>
