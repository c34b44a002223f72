<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en">
    <context>
        <name />
        <message id="collectAll" numerus="yes">
            <translation>
                <numerusform>Collect %n gift</numerusform>
                <numerusform>Collect all %n gifts</numerusform>
            </translation>
        </message>
        <message id="daysBadge" numerus="yes">
            <translation>
                <numerusform>%n day</numerusform>
                <numerusform>%n days</numerusform>
            </translation>
        </message>
        <message id="endsIn" numerus="yes">
            <translation>
                <numerusform>Ends in %n day</numerusform>
                <numerusform>Ends in %n days</numerusform>
            </translation>
        </message>
        <message id="unlockIn" numerus="yes">
            <translation>
                <numerusform>Opens in %n day</numerusform>
                <numerusform>Opens in %n days</numerusform>
            </translation>
        </message>
    </context>
</TS>
