<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en">
    <context>
        <name />
        <message id="common_action_quit">
            <translation>Quit</translation>
        </message>
        <message id="files_above">
            <translation>Folder above</translation>
        </message>
        <message id="files_none">
            <translation>Nothing to choose here</translation>
        </message>
        <message id="start_no_answer_message">
            <translation>It may just be busy: wait a moment and try again. If that doesn’t help, restart the computer. What you logged is safe.</translation>
        </message>
        <message id="start_no_answer_title">
            <translation>Nomivo is already open but doesn’t answer</translation>
        </message>
        <message id="storage_newer_message">
            <translation>Update Nomivo to open them. Nothing was changed.</translation>
        </message>
        <message id="storage_newer_title">
            <translation>Your records are from a newer version of Nomivo</translation>
        </message>
        <message id="storage_problem_message">
            <translation>Nothing was changed. Keep a copy of this file before you try anything else.</translation>
        </message>
        <message id="storage_problem_title">
            <translation>Your records couldn’t be opened</translation>
        </message>
        <message id="tray.open">
            <translation>Open Nomivo</translation>
        </message>
        <message id="unreadable_records">
            <translation>Some of your records can’t be read. What is missing here was not deleted.</translation>
        </message>
        <message id="unreadable_records_details">
            <translation>The file is damaged, or the disk is failing. Nomivo leaves it as it is. Quit Nomivo and keep a copy of this folder before you try anything else:
%1</translation>
        </message>
        <message id="unreadable_records_title">
            <translation>Some records couldn’t be read</translation>
        </message>
        <message id="widget_behind">
            <translation>Your widgets are on the desktop, behind this window.</translation>
        </message>
        <message id="widget_remove">
            <translation>Remove from the desktop</translation>
        </message>
        <message id="widget_reshape">
            <translation>Change shape</translation>
        </message>
    </context>
</TS>
