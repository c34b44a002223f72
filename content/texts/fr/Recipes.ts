<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="fr">
    <context>
        <name />
        <message id="Meals.instructions.and">
            <translation>et</translation>
        </message>
        <message id="Meals.instructions.articles.elided">
            <translation>l’</translation>
        </message>
        <message id="Meals.instructions.articles.elided.of">
            <translation>d’</translation>
        </message>
        <message id="Meals.instructions.articles.elidedPlural">
            <translation>les </translation>
        </message>
        <message id="Meals.instructions.articles.elidedPlural.of">
            <translation>d’</translation>
        </message>
        <message id="Meals.instructions.articles.feminine">
            <translation>la </translation>
        </message>
        <message id="Meals.instructions.articles.feminine.of">
            <translation>de </translation>
        </message>
        <message id="Meals.instructions.articles.masculine">
            <translation>le </translation>
        </message>
        <message id="Meals.instructions.articles.masculine.of">
            <translation>de </translation>
        </message>
        <message id="Meals.instructions.articles.plural">
            <translation>les </translation>
        </message>
        <message id="Meals.instructions.articles.plural.of">
            <translation>de </translation>
        </message>
        <message id="Meals.instructions.cook.during">
            <translation>pendant %1</translation>
        </message>
    </context>
</TS>
