<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="fr">
    <context>
        <name />
        <message id="collectAll" numerus="yes">
            <translation>
                <numerusform>Ouvrez %n cadeau</numerusform>
                <numerusform>Ouvrez les %n cadeaux</numerusform>
            </translation>
        </message>
        <message id="daysBadge" numerus="yes">
            <translation>
                <numerusform>%n jour</numerusform>
                <numerusform>%n jours</numerusform>
            </translation>
        </message>
        <message id="endsIn" numerus="yes">
            <translation>
                <numerusform>Se termine dans %n jour</numerusform>
                <numerusform>Se termine dans %n jours</numerusform>
            </translation>
        </message>
        <message id="unlockIn" numerus="yes">
            <translation>
                <numerusform>S’ouvre dans %n jour</numerusform>
                <numerusform>S’ouvre dans %n jours</numerusform>
            </translation>
        </message>
    </context>
</TS>
