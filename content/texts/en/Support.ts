<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en">
    <context>
        <name />
        <message id="support.link.unavailable.message">
            <translation>No program on this computer opens %1.</translation>
        </message>
        <message id="support.link.unavailable.title">
            <translation>This link can’t be opened</translation>
        </message>
        <message id="support.mail.unavailable.message">
            <translation>You can write to us at %1.</translation>
        </message>
        <message id="support.mail.unavailable.title">
            <translation>No mail program found</translation>
        </message>
    </context>
</TS>
