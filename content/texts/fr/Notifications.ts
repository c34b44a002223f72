<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="fr">
    <context>
        <name />
        <message id="notifications_goals_remaining" numerus="yes">
            <translation>
                <numerusform> Plus que %n objectif aujourd’hui.</numerusform>
                <numerusform> Plus que %n objectifs aujourd’hui.</numerusform>
            </translation>
        </message>
    </context>
</TS>
