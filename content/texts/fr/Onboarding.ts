<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="fr">
    <context>
        <name />
        <message id="onboarding.activityLevel.active">
            <translation>Activité soutenue</translation>
        </message>
        <message id="onboarding.activityLevel.active.subtitle">
            <translation>Debout presque toute la journée, ou trois à cinq séances de sport par semaine</translation>
        </message>
        <message id="onboarding.activityLevel.moderate">
            <translation>Activité modérée</translation>
        </message>
        <message id="onboarding.activityLevel.moderate.subtitle">
            <translation>Un peu de marche, ou une à deux séances de sport par semaine</translation>
        </message>
        <message id="onboarding.activityLevel.sedentary">
            <translation>Sédentaire</translation>
        </message>
        <message id="onboarding.activityLevel.sedentary.subtitle">
            <translation>En position assise la plupart du temps</translation>
        </message>
        <message id="onboarding.activityLevel.subtitle">
            <translation>Au cours d’une journée normale, sport compris.</translation>
        </message>
        <message id="onboarding.activityLevel.title">
            <translation>Bougez‑vous beaucoup ?</translation>
        </message>
        <message id="onboarding.activityLevel.veryActive">
            <translation>Activité intense</translation>
        </message>
        <message id="onboarding.activityLevel.veryActive.subtitle">
            <translation>Un travail physique toute la journée, ou du sport presque tous les jours</translation>
        </message>
        <message id="onboarding.age.title">
            <translation>Quel âge avez‑vous ?</translation>
        </message>
        <message id="onboarding.allergies.eatEverything">
            <translation>Je mange de tout</translation>
        </message>
        <message id="onboarding.allergies.title">
            <translation>Y a-t‑il des aliments que vous ne mangez pas ?</translation>
        </message>
        <message id="onboarding.appleHealth.maybeLater">
            <translation>Peut-être plus tard</translation>
        </message>
        <message id="onboarding.appleHealth.subtitle">
            <translation>Vos pas, vos séances et votre poids compteront dans votre journée. C’est vous qui choisissez ce que Nomivo peut voir.</translation>
        </message>
        <message id="onboarding.appleHealth.sync">
            <translation>Connecter</translation>
        </message>
        <message id="onboarding.appleHealth.title">
            <translation>Réunissez vos données de santé</translation>
        </message>
        <message id="onboarding.appleHealth.unavailable">
            <translation>Il n’y a pas encore de données de santé ici. Vous pourrez les connecter plus tard.</translation>
        </message>
        <message id="onboarding.caloriesTracking.firstTime">
            <translation>J’essaie pour la première fois</translation>
        </message>
        <message id="onboarding.caloriesTracking.stopped">
            <translation>J’ai essayé, puis arrêté</translation>
        </message>
        <message id="onboarding.caloriesTracking.title">
            <translation>Avez‑vous déjà compté vos calories ?</translation>
        </message>
        <message id="onboarding.caloriesTracking.tracking">
            <translation>Je compte mes calories</translation>
        </message>
        <message id="onboarding.changeHabits.cookHome">
            <translation>Cuisiner plus souvent à la maison</translation>
        </message>
        <message id="onboarding.changeHabits.empty">
            <translation>Aucune pour l’instant</translation>
        </message>
        <message id="onboarding.changeHabits.impulsiveSnacks">
            <translation>Arrêter les grignotages impulsifs</translation>
        </message>
        <message id="onboarding.changeHabits.junkFood">
            <translation>Manger moins de malbouffe</translation>
        </message>
        <message id="onboarding.changeHabits.salt">
            <translation>Manger moins salé</translation>
        </message>
        <message id="onboarding.changeHabits.stressEating">
            <translation>Arrêter de manger à cause du stress</translation>
        </message>
        <message id="onboarding.changeHabits.sugar">
            <translation>Manger moins de sucre</translation>
        </message>
        <message id="onboarding.changeHabits.title">
            <translation>Quelles habitudes aimeriez‑vous changer ?</translation>
        </message>
        <message id="onboarding.changeHabits.vegetables">
            <translation>Manger plus de légumes</translation>
        </message>
        <message id="onboarding.changeHabitsInfos.title">
            <translation>Un petit changement à la fois, c’est déjà beaucoup</translation>
        </message>
        <message id="onboarding.common.chosen">
            <translation>Choix : %1</translation>
        </message>
        <message id="onboarding.common.continue">
            <translation>Continuer</translation>
        </message>
        <message id="onboarding.common.less">
            <translation>Voir moins</translation>
        </message>
        <message id="onboarding.common.more">
            <translation>Voir plus</translation>
        </message>
        <message id="onboarding.common.step">
            <translation>Étape %1 sur %2</translation>
        </message>
        <message id="onboarding.cooking.cookMeals">
            <translation>Je cuisine mes repas</translation>
        </message>
        <message id="onboarding.cooking.eatOutside">
            <translation>Je mange à l’extérieur</translation>
        </message>
        <message id="onboarding.cooking.orderFood">
            <translation>Je me fais livrer</translation>
        </message>
        <message id="onboarding.cooking.readyMade">
            <translation>Je mange des plats préparés</translation>
        </message>
        <message id="onboarding.cooking.title">
            <translation>Comment mangez‑vous d’habitude ?</translation>
        </message>
        <message id="onboarding.cookingInfos.subtitle">
            <translation>Dans Nomivo, chaque recette indique ses apports, pour autant de portions que vous voulez.</translation>
        </message>
        <message id="onboarding.cookingInfos.title">
            <translation>Chez vous, c’est vous qui composez l’assiette</translation>
        </message>
        <message id="onboarding.diet.title">
            <translation>Quel est votre régime alimentaire ?</translation>
        </message>
        <message id="onboarding.exerciseFrequency.oneToTwo">
            <translation>1 à 2 séances par semaine</translation>
        </message>
        <message id="onboarding.exerciseFrequency.sixPlus">
            <translation>6 séances par semaine ou plus</translation>
        </message>
        <message id="onboarding.exerciseFrequency.subtitle">
            <translation>Au cours d’une semaine normale.</translation>
        </message>
        <message id="onboarding.exerciseFrequency.threeToFive">
            <translation>3 à 5 séances par semaine</translation>
        </message>
        <message id="onboarding.exerciseFrequency.title">
            <translation>À quelle fréquence faites‑vous du sport ?</translation>
        </message>
        <message id="onboarding.exerciseFrequency.zero">
            <translation>Aucune séance</translation>
        </message>
        <message id="onboarding.food.affects">
            <translation>Ce que vous mangez joue sur</translation>
        </message>
        <message id="onboarding.food.energyLevels">
            <translation>Votre énergie</translation>
        </message>
        <message id="onboarding.food.immuneSystem">
            <translation>Vos défenses immunitaires</translation>
        </message>
        <message id="onboarding.food.longTermHealth">
            <translation>Votre santé à long terme</translation>
        </message>
        <message id="onboarding.food.moodFocus">
            <translation>Votre humeur et votre attention</translation>
        </message>
        <message id="onboarding.food.sleepQuality">
            <translation>La qualité de votre sommeil</translation>
        </message>
        <message id="onboarding.food.title">
            <translation>Manger fait bien plus que remplir l’estomac</translation>
        </message>
        <message id="onboarding.food.weight">
            <translation>Votre poids</translation>
        </message>
        <message id="onboarding.gender.female">
            <translation>Femme</translation>
        </message>
        <message id="onboarding.gender.male">
            <translation>Homme</translation>
        </message>
        <message id="onboarding.gender.nonBinary">
            <translation>Non binaire</translation>
        </message>
        <message id="onboarding.gender.subtitle">
            <translation>Il entre dans le calcul de l’énergie que votre corps dépense.</translation>
        </message>
        <message id="onboarding.gender.title">
            <translation>Quel est votre genre ?</translation>
        </message>
        <message id="onboarding.goal.gainMuscle">
            <translation>Prendre du muscle</translation>
        </message>
        <message id="onboarding.goal.gainWeight">
            <translation>Prendre du poids</translation>
        </message>
        <message id="onboarding.goal.loseWeight">
            <translation>Perdre du poids</translation>
        </message>
        <message id="onboarding.goal.maintainWeight">
            <translation>Maintenir mon poids</translation>
        </message>
        <message id="onboarding.goal.title">
            <translation>Quel est votre objectif principal ?</translation>
        </message>
        <message id="onboarding.goal.undecided">
            <translation>Je n’ai pas encore décidé</translation>
        </message>
        <message id="onboarding.habits.gainMuscle.title">
            <translation>Le muscle vient de l’entraînement, des protéines et du repos</translation>
        </message>
        <message id="onboarding.habits.gainWeight.title">
            <translation>Des repas réguliers aident à prendre du poids, pas à pas</translation>
        </message>
        <message id="onboarding.habits.loseWeight.title">
            <translation>On perd du poids avec des habitudes qui durent</translation>
        </message>
        <message id="onboarding.habits.maintainWeight.title">
            <translation>Des habitudes régulières gardent un poids stable</translation>
        </message>
        <message id="onboarding.height.title">
            <translation>Combien mesurez‑vous ?</translation>
        </message>
        <message id="onboarding.intro.getStarted">
            <translation>C’est parti</translation>
        </message>
        <message id="onboarding.intro.proteinBoost">
            <translation>Riche en protéines</translation>
        </message>
        <message id="onboarding.intro.subtitle">
            <translation>Quelques questions, puis un plan qui vous ressemble.</translation>
        </message>
        <message id="onboarding.intro.title">
            <translation>Bien manger,
**à votre façon**</translation>
        </message>
        <message id="onboarding.macronutrients.expert">
            <translation>Bien sûr, je m’y connais</translation>
        </message>
        <message id="onboarding.macronutrients.never">
            <translation>Jamais entendu parler</translation>
        </message>
        <message id="onboarding.macronutrients.some">
            <translation>Oui, un peu</translation>
        </message>
        <message id="onboarding.macronutrients.title">
            <translation>Avez‑vous entendu parler des macronutriments ?</translation>
        </message>
        <message id="onboarding.macronutrientsInfos.carbs">
            <translation>Glucides</translation>
        </message>
        <message id="onboarding.macronutrientsInfos.fat">
            <translation>Lipides</translation>
        </message>
        <message id="onboarding.macronutrientsInfos.proteins">
            <translation>Protéines</translation>
        </message>
        <message id="onboarding.macronutrientsInfos.subtitle">
            <translation>Votre plan indique la part de chacun selon votre objectif. Les barres de l’accueil montrent où vous en êtes.</translation>
        </message>
        <message id="onboarding.macronutrientsInfos.title">
            <translation>Trois nutriments vous donnent de l’énergie</translation>
        </message>
        <message id="onboarding.meals.confirm">
            <translation>Confirmer</translation>
        </message>
        <message id="onboarding.meals.title">
            <translation>Quand mangez‑vous d’habitude ?</translation>
        </message>
        <message id="onboarding.name.placeholder">
            <translation>Prénom</translation>
        </message>
        <message id="onboarding.name.title">
            <translation>Quel est votre prénom ?</translation>
        </message>
        <message id="onboarding.nomivoInfos.broccoli">
            <translation>Brocoli</translation>
        </message>
        <message id="onboarding.nomivoInfos.bulgur">
            <translation>Boulgour</translation>
        </message>
        <message id="onboarding.nomivoInfos.chicken">
            <translation>Poulet</translation>
        </message>
        <message id="onboarding.nomivoInfos.cook">
            <translation>Cuisiner</translation>
        </message>
        <message id="onboarding.nomivoInfos.lettuce">
            <translation>Laitue</translation>
        </message>
        <message id="onboarding.nomivoInfos.scan">
            <translation>Scanner</translation>
        </message>
        <message id="onboarding.nomivoInfos.title">
            <translation>Tout ce que vous mangez, au même endroit</translation>
        </message>
        <message id="onboarding.nomivoInfos.track">
            <translation>Suivre</translation>
        </message>
        <message id="onboarding.obstacles.busyPlanning">
            <translation>Un emploi du temps chargé</translation>
        </message>
        <message id="onboarding.obstacles.consistency">
            <translation>Le manque de régularité</translation>
        </message>
        <message id="onboarding.obstacles.cookingInspiration">
            <translation>Le manque d’idées en cuisine</translation>
        </message>
        <message id="onboarding.obstacles.eatingHabits">
            <translation>De mauvaises habitudes alimentaires</translation>
        </message>
        <message id="onboarding.obstacles.empty">
            <translation>Rien de particulier</translation>
        </message>
        <message id="onboarding.obstacles.motivation">
            <translation>Le manque de motivation</translation>
        </message>
        <message id="onboarding.obstacles.title">
            <translation>Qu’est-ce qui vous freine ?</translation>
        </message>
        <message id="onboarding.otherGoals.empty">
            <translation>Rien d’autre</translation>
        </message>
        <message id="onboarding.otherGoals.energy">
            <translation>Avoir plus d’énergie</translation>
        </message>
        <message id="onboarding.otherGoals.fitness">
            <translation>Améliorer ma forme physique</translation>
        </message>
        <message id="onboarding.otherGoals.foodRelationship">
            <translation>Avoir une relation sereine avec la nourriture</translation>
        </message>
        <message id="onboarding.otherGoals.gutHealth">
            <translation>Améliorer ma digestion</translation>
        </message>
        <message id="onboarding.otherGoals.nutrition">
            <translation>En savoir plus sur la nutrition</translation>
        </message>
        <message id="onboarding.otherGoals.sleep">
            <translation>Mieux dormir</translation>
        </message>
        <message id="onboarding.otherGoals.stress">
            <translation>Réduire mon stress</translation>
        </message>
        <message id="onboarding.otherGoals.title">
            <translation>Qu’est-ce qui vous ferait aussi du bien ?</translation>
        </message>
        <message id="onboarding.otherGoals.wellBeing">
            <translation>Améliorer mon bien-être général</translation>
        </message>
        <message id="onboarding.plan.macros.carbs">
            <translation>Glucides</translation>
        </message>
        <message id="onboarding.plan.macros.fat">
            <translation>Lipides</translation>
        </message>
        <message id="onboarding.plan.macros.proteins">
            <translation>Protéines</translation>
        </message>
        <message id="onboarding.profileInputs.subtitle">
            <translation>Cela sert à calculer votre énergie quotidienne.</translation>
        </message>
        <message id="onboarding.reminders.afterDiner">
            <translation>Après le dîner</translation>
        </message>
        <message id="onboarding.reminders.beforeMeal">
            <translation>Avant chaque repas</translation>
        </message>
        <message id="onboarding.reminders.morning">
            <translation>Le matin</translation>
        </message>
        <message id="onboarding.reminders.setUpLater">
            <translation>Plus tard</translation>
        </message>
        <message id="onboarding.reminders.subtitle">
            <translation>Un petit mot au bon moment. Vous pourrez changer d’avis dans les réglages, sous « Repas par jour ».</translation>
        </message>
        <message id="onboarding.reminders.title">
            <translation>Un rappel vous aiderait‑il ?</translation>
        </message>
        <message id="onboarding.reminders.turnOn">
            <translation>Activer les rappels</translation>
        </message>
        <message id="onboarding.smartWatch.no">
            <translation>Non</translation>
        </message>
        <message id="onboarding.smartWatch.title">
            <translation>Portez‑vous une montre connectée ?</translation>
        </message>
        <message id="onboarding.smartWatch.yes">
            <translation>Oui</translation>
        </message>
        <message id="onboarding.smartWatchModel.amazfit">
            <translation>Amazfit</translation>
        </message>
        <message id="onboarding.smartWatchModel.appleWatch">
            <translation>Apple Watch</translation>
        </message>
        <message id="onboarding.smartWatchModel.fitbit">
            <translation>Fitbit</translation>
        </message>
        <message id="onboarding.smartWatchModel.garmin">
            <translation>Garmin</translation>
        </message>
        <message id="onboarding.smartWatchModel.googlePixelWatch">
            <translation>Google Pixel Watch</translation>
        </message>
        <message id="onboarding.smartWatchModel.huawei">
            <translation>Huawei</translation>
        </message>
        <message id="onboarding.smartWatchModel.other">
            <translation>Une autre</translation>
        </message>
        <message id="onboarding.smartWatchModel.samsungWatch">
            <translation>Samsung Watch</translation>
        </message>
        <message id="onboarding.smartWatchModel.title">
            <translation>Laquelle portez‑vous ?</translation>
        </message>
        <message id="onboarding.smartWatchModel.whoop">
            <translation>WHOOP</translation>
        </message>
        <message id="onboarding.water.dontKnow">
            <translation>Je ne sais pas</translation>
        </message>
        <message id="onboarding.water.enough">
            <translation>Oui, je bois assez</translation>
        </message>
        <message id="onboarding.water.struggle">
            <translation>Non, j’ai du mal à boire de l’eau</translation>
        </message>
        <message id="onboarding.water.subtitle">
            <translation>Six à huit verres par jour sont un bon repère pour la plupart des adultes.</translation>
        </message>
        <message id="onboarding.water.title">
            <translation>Buvez‑vous assez d’eau ?</translation>
        </message>
        <message id="onboarding.waterInfos.subtitle">
            <translation>Le corps perd de l’eau toute la journée. Ajoutez un verre en un clic, nous tenons le compte.</translation>
        </message>
        <message id="onboarding.waterInfos.title">
            <translation>Un peu d’eau, tout au long de la journée</translation>
        </message>
        <message id="onboarding.weight.subtitle">
            <translation>Une valeur approximative suffit.</translation>
        </message>
        <message id="onboarding.weight.title">
            <translation>Combien pesez‑vous ?</translation>
        </message>
    </context>
</TS>
