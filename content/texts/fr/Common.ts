<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="fr">
    <context>
        <name />
        <message id="Add">
            <translation>Ajouter</translation>
        </message>
        <message id="Cancel">
            <translation>Annuler</translation>
        </message>
        <message id="common_action_back">
            <translation>Retour</translation>
        </message>
        <message id="common_action_clear">
            <translation>Effacer</translation>
        </message>
        <message id="common_action_close">
            <translation>Fermer</translation>
        </message>
        <message id="common_write_failed">
            <translation>L’enregistrement a échoué. Réessayez.</translation>
        </message>
        <message id="Loading">
            <translation>Chargement</translation>
        </message>
        <message id="OK">
            <translation>OK</translation>
        </message>
        <message id="sheet_make_larger">
            <translation>Agrandir</translation>
        </message>
        <message id="sheet_make_smaller">
            <translation>Réduire</translation>
        </message>
        <message id="Try again">
            <translation>Réessayer</translation>
        </message>
    </context>
</TS>
