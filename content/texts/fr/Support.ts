<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="fr">
    <context>
        <name />
        <message id="support.link.unavailable.message">
            <translation>Aucun programme de cet ordinateur n’ouvre %1.</translation>
        </message>
        <message id="support.link.unavailable.title">
            <translation>Ce lien ne s’ouvre pas</translation>
        </message>
        <message id="support.mail.unavailable.message">
            <translation>Vous pouvez nous écrire à %1.</translation>
        </message>
        <message id="support.mail.unavailable.title">
            <translation>Aucun programme de courrier</translation>
        </message>
    </context>
</TS>
