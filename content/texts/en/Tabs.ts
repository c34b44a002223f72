<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en">
    <context>
        <name />
        <message id="home_tabbar_item_title">
            <translation>Home</translation>
        </message>
        <message id="profile_tabbar_item_title">
            <translation>Profile</translation>
        </message>
        <message id="recipes_tabbar_item_title">
            <translation>Recipes</translation>
        </message>
    </context>
</TS>
