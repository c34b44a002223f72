<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en">
    <context>
        <name />
        <message id="Add">
            <translation>Add</translation>
        </message>
        <message id="Cancel">
            <translation>Cancel</translation>
        </message>
        <message id="common_action_back">
            <translation>Back</translation>
        </message>
        <message id="common_action_clear">
            <translation>Clear</translation>
        </message>
        <message id="common_action_close">
            <translation>Close</translation>
        </message>
        <message id="common_write_failed">
            <translation>This couldn’t be saved. Please try again.</translation>
        </message>
        <message id="Loading">
            <translation>Loading</translation>
        </message>
        <message id="OK">
            <translation>OK</translation>
        </message>
        <message id="sheet_make_larger">
            <translation>Make larger</translation>
        </message>
        <message id="sheet_make_smaller">
            <translation>Make smaller</translation>
        </message>
        <message id="Try again">
            <translation>Try again</translation>
        </message>
    </context>
</TS>
