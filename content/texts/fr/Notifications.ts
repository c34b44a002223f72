<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="fr">
    <context>
        <name />
        <message id="notification_afterDinner_body">
            <translation>Ajoutez ce qui manque, et votre journée est complète.</translation>
        </message>
        <message id="notification_afterDinner_title">
            <translation>Comment s’est passée la journée ?</translation>
        </message>
        <message id="notification_morning_body">
            <translation>Jetez un œil à votre plan du jour.</translation>
        </message>
        <message id="notification_morning_title">
            <translation>Une nouvelle journée</translation>
        </message>
        <message id="notification_welcome_0_body">
            <translation>Un seul repas suffit pour voir votre journée prendre forme.</translation>
        </message>
        <message id="notification_welcome_0_title">
            <translation>Commencez par votre prochain repas</translation>
        </message>
        <message id="notification_welcome_1_body">
            <translation>Cherchez, choisissez la quantité, c’est noté. Essayez avec votre assiette.</translation>
        </message>
        <message id="notification_welcome_1_title">
            <translation>Le déjeuner en dix secondes</translation>
        </message>
        <message id="notification_welcome_2_body">
            <translation>Ajoutez-le à vos favoris : la prochaine fois, il sera noté d’un geste.</translation>
        </message>
        <message id="notification_welcome_2_title">
            <translation>Le même petit-déjeuner ?</translation>
        </message>
        <message id="notification_welcome_3_body">
            <translation>Nomivo compte vos verres et vous montre où vous en êtes aujourd’hui.</translation>
        </message>
        <message id="notification_welcome_3_title">
            <translation>Un verre d’eau ?</translation>
        </message>
        <message id="notification_welcome_4_body">
            <translation>Un chiffre par semaine suffit pour voir où vous allez.</translation>
        </message>
        <message id="notification_welcome_4_title">
            <translation>Une pesée par semaine</translation>
        </message>
        <message id="notification_welcome_5_body">
            <translation>Ouvrez le calendrier et voyez quels jours vos objectifs ont été atteints.</translation>
        </message>
        <message id="notification_welcome_5_title">
            <translation>Bientôt une semaine</translation>
        </message>
        <message id="notifications_goals_all_subtitle_1">
            <translation>Tout ce que vous aviez prévu aujourd’hui est fait.</translation>
        </message>
        <message id="notifications_goals_all_subtitle_2">
            <translation>Vous avez atteint chacun de vos objectifs du jour.</translation>
        </message>
        <message id="notifications_goals_all_subtitle_3">
            <translation>Tous les objectifs du jour sont atteints. Profitez-en.</translation>
        </message>
        <message id="notifications_goals_all_title_1">
            <translation>Tous vos objectifs sont atteints !</translation>
        </message>
        <message id="notifications_goals_all_title_2">
            <translation>Une journée bien remplie</translation>
        </message>
        <message id="notifications_goals_all_title_3">
            <translation>Bravo !</translation>
        </message>
        <message id="notifications_goals_calories_subtitle_1">
            <translation>Vous avez dépensé l’énergie prévue aujourd’hui.</translation>
        </message>
        <message id="notifications_goals_calories_subtitle_2">
            <translation>L’objectif d’énergie dépensée du jour est atteint.</translation>
        </message>
        <message id="notifications_goals_calories_title_1">
            <translation>Objectif d’activité atteint</translation>
        </message>
        <message id="notifications_goals_calories_title_2">
            <translation>Vous avez bien bougé</translation>
        </message>
        <message id="notifications_goals_health_subtitle_1">
            <translation>Vos pas et vos séances compteront alors pour vos objectifs.</translation>
        </message>
        <message id="notifications_goals_health_subtitle_2">
            <translation>Connectez vos données de santé pour l’atteindre.</translation>
        </message>
        <message id="notifications_goals_health_title_1">
            <translation>Connectez vos données de santé</translation>
        </message>
        <message id="notifications_goals_health_title_2">
            <translation>Votre premier objectif vous attend</translation>
        </message>
        <message id="notifications_goals_remaining" numerus="yes">
            <translation>
                <numerusform> Plus que %n objectif aujourd’hui.</numerusform>
                <numerusform> Plus que %n objectifs aujourd’hui.</numerusform>
            </translation>
        </message>
        <message id="notifications_goals_steps_subtitle_1">
            <translation>Vous avez fait tous les pas prévus aujourd’hui.</translation>
        </message>
        <message id="notifications_goals_steps_subtitle_2">
            <translation>Objectif de pas atteint pour aujourd’hui.</translation>
        </message>
        <message id="notifications_goals_steps_subtitle_3">
            <translation>Et voilà : votre objectif de pas est atteint.</translation>
        </message>
        <message id="notifications_goals_steps_title_1">
            <translation>Objectif de pas atteint</translation>
        </message>
        <message id="notifications_goals_steps_title_2">
            <translation>Belle marche</translation>
        </message>
        <message id="notifications_goals_steps_title_3">
            <translation>Pas à pas</translation>
        </message>
        <message id="notifications_goals_stepsAndCalories_subtitle_1">
            <translation>Vous avez atteint ces deux objectifs aujourd’hui.</translation>
        </message>
        <message id="notifications_goals_stepsAndCalories_subtitle_2">
            <translation>Vos objectifs de pas et d’énergie dépensée sont atteints.</translation>
        </message>
        <message id="notifications_goals_stepsAndCalories_title_1">
            <translation>Pas et activité : c’est fait</translation>
        </message>
        <message id="notifications_goals_stepsAndCalories_title_2">
            <translation>Que d’énergie !</translation>
        </message>
        <message id="notifications_goals_streak_1_subtitle">
            <translation>Une belle journée. Aujourd’hui peut être la deuxième.</translation>
        </message>
        <message id="notifications_goals_streak_1_title">
            <translation>Tous vos objectifs atteints hier</translation>
        </message>
        <message id="notifications_goals_streak_2_subtitle">
            <translation>Vous avez atteint tous vos objectifs deux jours d’affilée.</translation>
        </message>
        <message id="notifications_goals_streak_2_title">
            <translation>Deux jours de suite</translation>
        </message>
        <message id="notifications_goals_streak_3_subtitle">
            <translation>Tous vos objectifs, trois jours d’affilée. Continuez !</translation>
        </message>
        <message id="notifications_goals_streak_3_title">
            <translation>Trois jours de suite</translation>
        </message>
        <message id="notifications_goals_streak_4_subtitle">
            <translation>Au moins quatre jours d’affilée avec tous vos objectifs atteints.</translation>
        </message>
        <message id="notifications_goals_streak_4_title">
            <translation>Belle série !</translation>
        </message>
        <message id="notifications_goals_streak_7_subtitle">
            <translation>Tous vos objectifs atteints depuis une semaine ou plus. C’est devenu une habitude.</translation>
        </message>
        <message id="notifications_goals_streak_7_title">
            <translation>Sept jours et plus</translation>
        </message>
        <message id="notifications_permission_message">
            <translation>Un petit mot à l’heure des repas que vous choisissez, et quand un objectif est atteint. %1 Vous pourrez les désactiver à tout moment.</translation>
        </message>
        <message id="notifications_permission_no">
            <translation>Non merci</translation>
        </message>
        <message id="notifications_permission_title">
            <translation>Voulez-vous des rappels ?</translation>
        </message>
        <message id="notifications_permission_yes">
            <translation>Oui, volontiers</translation>
        </message>
        <message id="reminders.arrive">
            <translation>Les rappels arrivent tant que Nomivo est ouvert.</translation>
        </message>
        <message id="reminders.arriveInTray">
            <translation>Les rappels arrivent tant que Nomivo est ouvert, même sans fenêtre si vous le choisissez dans les réglages.</translation>
        </message>
    </context>
</TS>
