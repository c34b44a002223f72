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
        <message id="Log to journal">
            <translation>Log to journal</translation>
        </message>
        <message id="meal_action_change_meal_type">
            <translation>Move to another meal</translation>
        </message>
        <message id="meal_action_more">
            <translation>More about %1</translation>
        </message>
        <message id="meal_action_remove">
            <translation>Remove</translation>
        </message>
        <message id="meal_action_set_quantity">
            <translation>Set quantity</translation>
        </message>
        <message id="meal_addFood">
            <translation>Add food</translation>
        </message>
        <message id="meal_favorite_saved">
            <translation>Saved as favorite</translation>
        </message>
        <message id="Save as favorite">
            <translation>Save as favorite</translation>
        </message>
        <message id="Scan meal">
            <translation>Scan meal</translation>
        </message>
        <message id="Search food">
            <translation>Search food</translation>
        </message>
    </context>
</TS>
