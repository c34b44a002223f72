<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="fr">
    <context>
        <name />
        <message id="calendar.goals_reached">
            <translation>Objectifs atteints : %1 sur %2</translation>
        </message>
        <message id="calendar.month">
            <translation>Calendrier du mois</translation>
        </message>
        <message id="calendar.next">
            <translation>Suivant</translation>
        </message>
        <message id="calendar.previous">
            <translation>Précédent</translation>
        </message>
        <message id="calendar.selected">
            <translation>%1, sélectionné</translation>
        </message>
        <message id="calendar.week">
            <translation>Semaine</translation>
        </message>
    </context>
</TS>
