<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en">
    <context>
        <name />
        <message id="common_action_quit">
            <translation>Quit</translation>
        </message>
        <message id="storage_problem_message">
            <translation>Nothing was changed. Keep a copy of this file before you try anything else.</translation>
        </message>
        <message id="storage_problem_records">
            <translation>Water, weight and workouts can’t be read. Their file was left as it is.</translation>
        </message>
        <message id="storage_problem_title">
            <translation>Your records can’t be opened</translation>
        </message>
        <message id="tab_profile_coming">
            <translation>Your profile and trends will be here soon.</translation>
        </message>
        <message id="tab_recipes_coming">
            <translation>Recipes will be here soon.</translation>
        </message>
        <message id="tray.open">
            <translation>Open Nomivo</translation>
        </message>
    </context>
</TS>
