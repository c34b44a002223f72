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
        <message id="common_action_save">
            <translation>Save</translation>
        </message>
        <message id="common_validate">
            <translation>Confirm</translation>
        </message>
        <message id="common_write_failed">
            <translation>This couldn’t be saved. Please try again.</translation>
        </message>
        <message id="energy.eaten">
            <translation>Energy eaten</translation>
        </message>
        <message id="energy.left">
            <translation>Energy left</translation>
        </message>
        <message id="energy.over">
            <translation>Energy over</translation>
        </message>
        <message id="energy.target">
            <translation>Energy goal</translation>
        </message>
        <message id="energy.title">
            <translation>Energy</translation>
        </message>
        <message id="energy.toBurn">
            <translation>Energy to burn</translation>
        </message>
        <message id="Loading">
            <translation>Loading</translation>
        </message>
        <message id="Log Weight">
            <translation>Log Weight</translation>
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
        <message id="Skip">
            <translation>Skip</translation>
        </message>
        <message id="time_picker_hour">
            <translation>Hour</translation>
        </message>
        <message id="time_picker_minute">
            <translation>Minute</translation>
        </message>
        <message id="Try again">
            <translation>Try again</translation>
        </message>
        <message id="weeks">
            <translation>weeks</translation>
        </message>
        <message id="text_menu_copy">
            <translation>Copy</translation>
        </message>
        <message id="text_menu_cut">
            <translation>Cut</translation>
        </message>
        <message id="text_menu_paste">
            <translation>Paste</translation>
        </message>
        <message id="text_menu_select_all">
            <translation>Select all</translation>
        </message>
    </context>
</TS>
