<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en">
    <context>
        <name />
        <message id="notifications_goals_remaining" numerus="yes">
            <translation>
                <numerusform> %n goal left today.</numerusform>
                <numerusform> %n goals left today.</numerusform>
            </translation>
        </message>
    </context>
</TS>
