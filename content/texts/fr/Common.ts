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
        <message id="common_action_save">
            <translation>Enregistrer</translation>
        </message>
        <message id="common_validate">
            <translation>Confirmer</translation>
        </message>
        <message id="common_write_failed">
            <translation>L’enregistrement a échoué. Réessayez.</translation>
        </message>
        <message id="energy.eaten">
            <translation>Énergie consommée</translation>
        </message>
        <message id="energy.left">
            <translation>Énergie restante</translation>
        </message>
        <message id="energy.over">
            <translation>Énergie en trop</translation>
        </message>
        <message id="energy.target">
            <translation>Objectif d’énergie</translation>
        </message>
        <message id="energy.title">
            <translation>Énergie</translation>
        </message>
        <message id="energy.toBurn">
            <translation>Énergie à dépenser</translation>
        </message>
        <message id="Loading">
            <translation>Chargement</translation>
        </message>
        <message id="Log Weight">
            <translation>Enregistrer le poids</translation>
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
        <message id="Skip">
            <translation>Passer</translation>
        </message>
        <message id="time_picker_hour">
            <translation>Heure</translation>
        </message>
        <message id="time_picker_minute">
            <translation>Minute</translation>
        </message>
        <message id="Try again">
            <translation>Réessayer</translation>
        </message>
        <message id="weeks">
            <translation>semaines</translation>
        </message>
        <message id="text_menu_copy">
            <translation>Copier</translation>
        </message>
        <message id="text_menu_cut">
            <translation>Couper</translation>
        </message>
        <message id="text_menu_paste">
            <translation>Coller</translation>
        </message>
        <message id="text_menu_select_all">
            <translation>Tout sélectionner</translation>
        </message>
    </context>
</TS>
