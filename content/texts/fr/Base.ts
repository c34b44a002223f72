<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="fr">
    <context>
        <name />
        <message id="common_action_quit">
            <translation>Quitter</translation>
        </message>
        <message id="storage_problem_message">
            <translation>Rien n’a été modifié. Gardez une copie de ce fichier avant tout autre essai.</translation>
        </message>
        <message id="storage_problem_records">
            <translation>Eau, poids et activités illisibles. Le fichier a été laissé tel quel.</translation>
        </message>
        <message id="storage_problem_title">
            <translation>Vos données ne peuvent pas être ouvertes</translation>
        </message>
        <message id="tab_profile_coming">
            <translation>Votre profil et vos tendances arrivent bientôt.</translation>
        </message>
        <message id="tab_recipes_coming">
            <translation>Les recettes arrivent bientôt.</translation>
        </message>
        <message id="tray.open">
            <translation>Ouvrir Nomivo</translation>
        </message>
    </context>
</TS>
