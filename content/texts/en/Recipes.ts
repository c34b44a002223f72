<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en">
    <context>
        <name />
        <message id="Meals.instructions.and">
            <translation>and</translation>
        </message>
        <message id="Meals.instructions.articles.elided">
            <translation>the </translation>
        </message>
        <message id="Meals.instructions.articles.elided.of">
            <translation>of </translation>
        </message>
        <message id="Meals.instructions.articles.elidedPlural">
            <translation>the </translation>
        </message>
        <message id="Meals.instructions.articles.elidedPlural.of">
            <translation>of </translation>
        </message>
        <message id="Meals.instructions.articles.feminine">
            <translation>the </translation>
        </message>
        <message id="Meals.instructions.articles.feminine.of">
            <translation>of </translation>
        </message>
        <message id="Meals.instructions.articles.masculine">
            <translation>the </translation>
        </message>
        <message id="Meals.instructions.articles.masculine.of">
            <translation>of </translation>
        </message>
        <message id="Meals.instructions.articles.plural">
            <translation>the </translation>
        </message>
        <message id="Meals.instructions.articles.plural.of">
            <translation>of </translation>
        </message>
        <message id="Meals.instructions.cook.during">
            <translation>for %1</translation>
        </message>
    </context>
</TS>
