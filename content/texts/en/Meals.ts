<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en">
    <context>
        <name />
        <message id="Add food">
            <translation>Add food</translation>
        </message>
        <message id="Barcode">
            <translation>Barcode</translation>
        </message>
        <message id="Describe meal">
            <translation>Describe meal</translation>
        </message>
        <message id="meal_addFood">
            <translation>Add food</translation>
        </message>
        <message id="Scan meal">
            <translation>Scan meal</translation>
        </message>
        <message id="Search food">
            <translation>Search food</translation>
        </message>
    </context>
</TS>
