<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="fr">
    <context>
        <name />
        <message id="common_action_quit">
            <translation>Quitter</translation>
        </message>
        <message id="files_above">
            <translation>Dossier parent</translation>
        </message>
        <message id="files_none">
            <translation>Rien à choisir ici</translation>
        </message>
        <message id="start_no_answer_message">
            <translation>Il est peut-être simplement occupé : patientez un instant, puis réessayez. Si cela ne suffit pas, redémarrez l’ordinateur. Ce que vous avez noté est en sécurité.</translation>
        </message>
        <message id="start_no_answer_title">
            <translation>Nomivo est déjà ouvert mais ne répond pas</translation>
        </message>
        <message id="storage_newer_message">
            <translation>Mettez Nomivo à jour pour les ouvrir. Rien n’a été modifié.</translation>
        </message>
        <message id="storage_newer_title">
            <translation>Vos données viennent d’une version plus récente de Nomivo</translation>
        </message>
        <message id="storage_problem_message">
            <translation>Rien n’a été modifié. Gardez une copie de ce fichier avant tout autre essai.</translation>
        </message>
        <message id="storage_problem_title">
            <translation>Impossible d’ouvrir vos données</translation>
        </message>
        <message id="tray.open">
            <translation>Ouvrir Nomivo</translation>
        </message>
        <message id="unreadable_records">
            <translation>Certaines de vos données sont illisibles. Ce qui manque ici n’a pas été supprimé.</translation>
        </message>
        <message id="unreadable_records_details">
            <translation>Le fichier est endommagé, ou le disque est défaillant. Nomivo le laisse tel quel. Quittez Nomivo et gardez une copie de ce dossier avant tout autre essai :
%1</translation>
        </message>
        <message id="unreadable_records_title">
            <translation>Des données sont illisibles</translation>
        </message>
        <message id="widget_behind">
            <translation>Vos widgets sont sur le bureau, derrière cette fenêtre.</translation>
        </message>
        <message id="widget_remove">
            <translation>Retirer du bureau</translation>
        </message>
        <message id="widget_reshape">
            <translation>Changer de forme</translation>
        </message>
    </context>
</TS>
