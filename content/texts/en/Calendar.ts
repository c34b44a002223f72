<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en">
    <context>
        <name />
        <message id="calendar.next">
            <translation>Next</translation>
        </message>
        <message id="calendar.previous">
            <translation>Previous</translation>
        </message>
    </context>
</TS>
