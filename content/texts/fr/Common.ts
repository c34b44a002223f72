<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="fr">
    <context>
        <name />
        <message id="OK">
            <translation>OK</translation>
        </message>
        <message id="Try again">
            <translation>Réessayer</translation>
        </message>
    </context>
</TS>
