<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="fr">
    <context>
        <name />
        <message id="calendar.next">
            <translation>Suivant</translation>
        </message>
        <message id="calendar.previous">
            <translation>Précédent</translation>
        </message>
    </context>
</TS>
