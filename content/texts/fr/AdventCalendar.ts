<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="fr">
    <context>
        <name />
        <message id="AdventCalendar.availableTomorrow">
            <translation>S’ouvre demain</translation>
        </message>
        <message id="AdventCalendar.collectAll" numerus="yes">
            <translation>
                <numerusform>Ouvrez %n cadeau</numerusform>
                <numerusform>Ouvrez les %n cadeaux</numerusform>
            </translation>
        </message>
        <message id="AdventCalendar.collectionTitle">
            <translation>Votre collection</translation>
        </message>
        <message id="AdventCalendar.dailyGiftRevealSubtitle">
            <translation>Une petite douceur pour votre cuisine.</translation>
        </message>
        <message id="AdventCalendar.dailyMissionDone">
            <translation>Le cadeau du jour est à vous</translation>
        </message>
        <message id="AdventCalendar.dailyMissionTitle">
            <translation>Mission du jour</translation>
        </message>
        <message id="AdventCalendar.dailyMissionTodo">
            <translation>Notez un repas pour déballer le cadeau du jour</translation>
        </message>
        <message id="AdventCalendar.daysBadge" numerus="yes">
            <translation>
                <numerusform>%n jour</numerusform>
                <numerusform>%n jours</numerusform>
            </translation>
        </message>
        <message id="AdventCalendar.done">
            <translation>Terminé</translation>
        </message>
        <message id="AdventCalendar.endsIn" numerus="yes">
            <translation>
                <numerusform>Se termine dans %n jour</numerusform>
                <numerusform>Se termine dans %n jours</numerusform>
            </translation>
        </message>
        <message id="AdventCalendar.homeBannerSubtitle">
            <translation>Notez un repas pour déballer le cadeau du jour</translation>
        </message>
        <message id="AdventCalendar.homeBannerSubtitleUnlocked">
            <translation>Le cadeau du jour est déballé</translation>
        </message>
        <message id="AdventCalendar.letsGo">
            <translation>C’est parti</translation>
        </message>
        <message id="AdventCalendar.logMeal">
            <translation>Ajouter un repas</translation>
        </message>
        <message id="AdventCalendar.logToUnlock">
            <translation>Notez un repas pour le déballer</translation>
        </message>
        <message id="AdventCalendar.missed">
            <translation>Resté fermé</translation>
        </message>
        <message id="AdventCalendar.openRecipe">
            <translation>Voir la recette</translation>
        </message>
        <message id="AdventCalendar.overText">
            <translation>Vos recettes restent à vous, ici et dans Recettes.</translation>
        </message>
        <message id="AdventCalendar.overTitle">
            <translation>L’Avent est fini</translation>
        </message>
        <message id="AdventCalendar.recipesSubtitle">
            <translation>Une recette pour chaque jour</translation>
        </message>
        <message id="AdventCalendar.tapToOpen">
            <translation>Cliquez pour ouvrir</translation>
        </message>
        <message id="AdventCalendar.title">
            <translation>Calendrier de l’Avent</translation>
        </message>
        <message id="AdventCalendar.unlockIn" numerus="yes">
            <translation>
                <numerusform>S’ouvre dans %n jour</numerusform>
                <numerusform>S’ouvre dans %n jours</numerusform>
            </translation>
        </message>
        <message id="AdventCalendar.viewCalendar">
            <translation>Voir le calendrier</translation>
        </message>
        <message id="AdventCalendar.welcomeSubtitle">
            <translation>Notez un repas chaque jour et déballez une recette.</translation>
        </message>
    </context>
</TS>
