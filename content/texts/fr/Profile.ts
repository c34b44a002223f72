<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="fr">
    <context>
        <name />
        <message id="meals.nbItems" numerus="yes">
            <translation>
                <numerusform>%n aliment</numerusform>
                <numerusform>%n aliments</numerusform>
            </translation>
        </message>
        <message id="profile.bundle.lessThanLastWeek">
            <translation>de moins que la semaine précédente</translation>
        </message>
        <message id="profile.bundle.meditation">
            <translation>Méditations</translation>
        </message>
        <message id="profile.bundle.mindfulMinutes">
            <translation>Minutes de méditation</translation>
        </message>
        <message id="profile.bundle.moreThanLastWeek">
            <translation>de plus que la semaine précédente</translation>
        </message>
        <message id="profile.bundle.noWorkout">
            <translation>rien cette semaine</translation>
        </message>
        <message id="profile.bundle.pellix.calories">
            <translation>Mangé par jour</translation>
        </message>
        <message id="profile.bundle.pellix.meals">
            <translation>Repas notés</translation>
        </message>
        <message id="profile.bundle.sameAsLastWeek">
            <translation>comme la semaine précédente</translation>
        </message>
        <message id="profile.bundle.workouts">
            <translation>Séances de sport</translation>
        </message>
        <message id="profile.bundle.workoutTime">
            <translation>Temps de sport</translation>
        </message>
        <message id="profile.caloriesBalance.summary">
            <translation>Jour après jour</translation>
        </message>
        <message id="profile.dailyGoals.currentStreak">
            <translation>Série en cours</translation>
        </message>
        <message id="profile.dailyGoals.days" numerus="yes">
            <translation>
                <numerusform>jour</numerusform>
                <numerusform>jours</numerusform>
            </translation>
        </message>
        <message id="profile.dailyGoals.longestStreak">
            <translation>Plus longue série</translation>
        </message>
        <message id="Profile.habits.completed.caption" numerus="yes">
            <translation>
                <numerusform>jour complet dans le mois</numerusform>
                <numerusform>jours complets dans le mois</numerusform>
            </translation>
        </message>
        <message id="Profile.habits.nextMonth">
            <translation>Mois suivant</translation>
        </message>
        <message id="Profile.habits.previousMonth">
            <translation>Mois précédent</translation>
        </message>
        <message id="Profile.habits.streak.caption" numerus="yes">
            <translation>
                <numerusform>jour d’affilée</numerusform>
                <numerusform>jours d’affilée</numerusform>
            </translation>
        </message>
        <message id="Profile.habits.title">
            <translation>Habitudes</translation>
        </message>
        <message id="profile.header.subtitle">
            <translation>Âge, taille, poids et objectif</translation>
        </message>
        <message id="profile.header.title">
            <translation>À propos de vous</translation>
        </message>
        <message id="profile.steps.description">
            <translation>%1 pas par jour en moyenne</translation>
        </message>
        <message id="profile.title">
            <translation>Votre semaine en bref</translation>
        </message>
        <message id="profile.water.description">
            <translation>%1 par jour en moyenne</translation>
        </message>
        <message id="profile.weeklyRecap">
            <translation>Les sept derniers jours</translation>
        </message>
        <message id="profile.weight.goal">
            <translation>Objectif : %1</translation>
        </message>
        <message id="profile.weight.start">
            <translation>Départ : %1</translation>
        </message>
        <message id="Profile.weight.today">
            <translation>Aujourd’hui</translation>
        </message>
        <message id="profileSettings_gender">
            <translation>Genre</translation>
        </message>
        <message id="profileSettings_goal">
            <translation>Objectif</translation>
        </message>
        <message id="profileSettings_height">
            <translation>Taille</translation>
        </message>
        <message id="profileSettings_targetWeight">
            <translation>Poids visé</translation>
        </message>
        <message id="Settings.attributes.age.title">
            <translation>Âge</translation>
        </message>
        <message id="settings_activity_level">
            <translation>Activité</translation>
        </message>
        <message id="settings_age_years_old">
            <translation>ans</translation>
        </message>
        <message id="settings_profile_footnote">
            <translation>Cela sert à calculer votre énergie quotidienne.</translation>
        </message>
        <message id="settings_select_activity_level">
            <translation>Votre activité</translation>
        </message>
        <message id="settings_select_age">
            <translation>Votre âge</translation>
        </message>
        <message id="settings_select_gender">
            <translation>Votre genre</translation>
        </message>
        <message id="settings_select_height">
            <translation>Votre taille</translation>
        </message>
        <message id="settings_select_trainings">
            <translation>Vos séances de sport</translation>
        </message>
        <message id="settings_trainings">
            <translation>Séances de sport</translation>
        </message>
        <message id="settings_units_hint">
            <translation>L’unité se change dans les réglages, sous « Unités ».</translation>
        </message>
        <message id="Update Weight">
            <translation>Ajouter une pesée</translation>
        </message>
    </context>
</TS>
