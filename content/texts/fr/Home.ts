<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="fr">
    <context>
        <name />
        <message id="Add water">
            <translation>Ajouter de l’eau</translation>
        </message>
        <message id="button_back_to_today">
            <translation>Revenir à aujourd’hui</translation>
        </message>
        <message id="Common.distance">
            <translation>Distance</translation>
        </message>
        <message id="Common.length">
            <translation>Durée</translation>
        </message>
        <message id="Common.session">
            <translation>Séance</translation>
        </message>
        <message id="common_steps">
            <translation>Pas</translation>
        </message>
        <message id="food_logged_spoken">
            <translation>Aliment ajouté au journal</translation>
        </message>
        <message id="food_picked_spoken" numerus="yes">
            <translation>
                <numerusform>%n aliment choisi</numerusform>
                <numerusform>%n aliments choisis</numerusform>
            </translation>
        </message>
        <message id="food_removed_spoken">
            <translation>Aliment retiré</translation>
        </message>
        <message id="Goal">
            <translation>Objectif</translation>
        </message>
        <message id="health.kind.activeEnergy">
            <translation>Énergie dépensée</translation>
        </message>
        <message id="health.kind.biologicalSex">
            <translation>Sexe</translation>
        </message>
        <message id="health.kind.bodyMass">
            <translation>Poids</translation>
        </message>
        <message id="health.kind.bodyMassIndex">
            <translation>Indice de masse corporelle</translation>
        </message>
        <message id="health.kind.dateOfBirth">
            <translation>Date de naissance</translation>
        </message>
        <message id="health.kind.dietaryWater">
            <translation>Eau</translation>
        </message>
        <message id="health.kind.heartRate">
            <translation>Fréquence cardiaque</translation>
        </message>
        <message id="health.kind.height">
            <translation>Taille</translation>
        </message>
        <message id="health.kind.stepCount">
            <translation>Pas</translation>
        </message>
        <message id="health.kind.walkingDistance">
            <translation>Distance de marche</translation>
        </message>
        <message id="health.kind.workout">
            <translation>Séances de sport</translation>
        </message>
        <message id="health.question.allow">
            <translation>Autoriser</translation>
        </message>
        <message id="health.question.deny">
            <translation>Refuser</translation>
        </message>
        <message id="health.question.text">
            <translation>Nomivo souhaite accéder aux données de santé de cet appareil. C’est vous qui choisissez lesquelles.</translation>
        </message>
        <message id="health.question.title">
            <translation>Partager vos données de santé ?</translation>
        </message>
        <message id="health.use.add">
            <translation>Ajouter</translation>
        </message>
        <message id="health.use.both">
            <translation>Lire et ajouter</translation>
        </message>
        <message id="health.use.read">
            <translation>Lire</translation>
        </message>
        <message id="Home.activities.add">
            <translation>Ajouter une activité</translation>
        </message>
        <message id="Home.activities.none">
            <translation>Pas encore de séance de sport</translation>
        </message>
        <message id="Home.activities.section.title">
            <translation>Activité</translation>
        </message>
        <message id="Home.activity.trainings">
            <translation>Séances de sport</translation>
        </message>
        <message id="Home.calendar.open">
            <translation>Ouvrir le calendrier</translation>
        </message>
        <message id="Home.healthConnect.subtitle">
            <translation>Importez ensuite, depuis un fichier, les pas comptés par votre téléphone ou votre montre.</translation>
        </message>
        <message id="Home.healthConnect.title">
            <translation>Connecter vos données de santé</translation>
        </message>
        <message id="Home.meals.empty">
            <translation>Rien pour l’instant</translation>
        </message>
        <message id="Home.meals.section.title">
            <translation>Repas</translation>
        </message>
        <message id="Home.meals.unreadable">
            <translation>Illisible pour le moment</translation>
        </message>
        <message id="Home.navigation.title">
            <translation>Aujourd’hui</translation>
        </message>
        <message id="Home.steps.notShared">
            <translation>À connecter</translation>
        </message>
        <message id="Log Water">
            <translation>Ajouter de l’eau</translation>
        </message>
        <message id="Pellixscore.carbs">
            <translation>Glucides</translation>
        </message>
        <message id="Pellixscore.fat">
            <translation>Lipides</translation>
        </message>
        <message id="Pellixscore.protein">
            <translation>Protéines</translation>
        </message>
        <message id="pellixScore_calories">
            <translation>Calories</translation>
        </message>
        <message id="pellixscore_kcal_eaten">
            <translation>Calories consommées</translation>
        </message>
        <message id="pellixscore_kcal_extra">
            <translation>Calories en trop</translation>
        </message>
        <message id="pellixscore_kcal_left">
            <translation>Calories restantes</translation>
        </message>
        <message id="Remove water">
            <translation>Retirer de l’eau</translation>
        </message>
        <message id="search_results_spoken" numerus="yes">
            <translation>
                <numerusform>%n résultat</numerusform>
                <numerusform>%n résultats</numerusform>
            </translation>
        </message>
        <message id="water.add_glass">
            <translation>Ajouter un verre d’eau</translation>
        </message>
        <message id="water.amount">
            <translation>Quantité d’eau</translation>
        </message>
        <message id="water.glasses" numerus="yes">
            <translation>
                <numerusform>%1 verre</numerusform>
                <numerusform>%1 verres</numerusform>
            </translation>
        </message>
        <message id="water.remove_from_journal">
            <translation>Retirer du journal</translation>
        </message>
        <message id="water_logged_spoken">
            <translation>%1 d’eau ajoutés au journal</translation>
        </message>
        <message id="weight_doubt">
            <translation>Cela fait %1. Si c’est exact, confirmez une seconde fois.</translation>
        </message>
        <message id="weight_doubt_since">
            <translation>%1 ? La dernière fois, c’était %2. Si c’est exact, confirmez une seconde fois.</translation>
        </message>
        <message id="weight_logged_spoken">
            <translation>Poids enregistré</translation>
        </message>
    </context>
</TS>
