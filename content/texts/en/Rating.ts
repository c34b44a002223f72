<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en">
    <context>
        <name />
        <message id="Do you like this app?">
            <translation>Do you like Nomivo?</translation>
        </message>
        <message id="No">
            <translation>No</translation>
        </message>
        <message id="Yes">
            <translation>Yes</translation>
        </message>
        <message id="rate.done">
            <translation>Done</translation>
        </message>
        <message id="rate.notNow">
            <translation>Not now</translation>
        </message>
        <message id="rate.review">
            <translation>Write a review</translation>
        </message>
        <message id="rate.review.text">
            <translation>A few words from you help others choose.</translation>
        </message>
        <message id="rate.stars" numerus="yes">
            <translation>
                <numerusform>%n star</numerusform>
                <numerusform>%n stars</numerusform>
            </translation>
        </message>
        <message id="rate.text">
            <translation>From “not for me” to “I love it”.</translation>
        </message>
        <message id="rate.thanks">
            <translation>Thank you!</translation>
        </message>
        <message id="rate.title">
            <translation>How many stars?</translation>
        </message>
    </context>
</TS>
