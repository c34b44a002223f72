<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="fr">
    <context>
        <name />
        <message id="home_tabbar_item_title">
            <translation>Accueil</translation>
        </message>
        <message id="profile_tabbar_item_title">
            <translation>Profil</translation>
        </message>
        <message id="recipes_tabbar_item_title">
            <translation>Recettes</translation>
        </message>
    </context>
</TS>
