<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en">
    <context>
        <name />
        <message id="calendar.goals_reached">
            <translation>Goals reached: %1 of %2</translation>
        </message>
        <message id="calendar.month">
            <translation>Month calendar</translation>
        </message>
        <message id="calendar.next">
            <translation>Next</translation>
        </message>
        <message id="calendar.previous">
            <translation>Previous</translation>
        </message>
        <message id="calendar.selected">
            <translation>%1, selected</translation>
        </message>
        <message id="calendar.week">
            <translation>Week</translation>
        </message>
    </context>
</TS>
