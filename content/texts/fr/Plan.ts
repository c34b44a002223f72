<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="fr">
    <context>
        <name />
        <message id="Doesn't eat %@">
            <translation>Sans %1</translation>
        </message>
        <message id="Doesn't eat %@ &amp; %@">
            <translation>Sans %1 ni %2</translation>
        </message>
        <message id="Doesn't eat %@, %@ &amp; %lld more" numerus="yes">
            <translation>
                <numerusform>Sans %1, %2 et %n autre aliment</numerusform>
                <numerusform>Sans %1, %2 et %n autres aliments</numerusform>
            </translation>
        </message>
        <message id="onboarding.diet.balanced">
            <translation>Équilibré</translation>
        </message>
        <message id="onboarding.diet.flexitarian">
            <translation>Flexitarien</translation>
        </message>
        <message id="onboarding.diet.pescatarian">
            <translation>Pescétarien</translation>
        </message>
        <message id="onboarding.diet.vegan">
            <translation>Végétalien</translation>
        </message>
        <message id="onboarding.diet.vegetarian">
            <translation>Végétarien</translation>
        </message>
        <message id="onboarding.idealWeight.goalDescription.average">
            <translation>En dehors de la plage habituelle pour votre taille. Comme étape, ou sur avis médical, cela peut convenir.</translation>
        </message>
        <message id="onboarding.idealWeight.goalDescription.firstStep">
            <translation>Un bon premier pas. Chaque kilo en moins soulage votre cœur et vos articulations, et vous pourrez continuer ensuite.</translation>
        </message>
        <message id="onboarding.idealWeight.goalDescription.forAdults">
            <translation>Ces plages valent pour les adultes. Votre corps grandit encore : demandez l’avis d’un médecin avant de changer de poids.</translation>
        </message>
        <message id="onboarding.idealWeight.goalDescription.healthy">
            <translation>Un poids sain pour votre taille.</translation>
        </message>
        <message id="onboarding.idealWeight.goalDescription.tooLight">
            <translation>Ce poids est trop bas pour votre taille. Ne visez pas plus bas et parlez-en à un médecin.</translation>
        </message>
        <message id="onboarding.idealWeight.goalDescription.unsafe">
            <translation>Pour votre taille, ce poids peut nuire à votre santé. Parlez-en à un médecin avant de le viser.</translation>
        </message>
        <message id="onboarding.idealWeight.goalDescription.unsafeNow">
            <translation>Pour votre taille, ce poids peut nuire à votre santé. Consultez un médecin.</translation>
        </message>
        <message id="onboarding.idealWeight.goalDescription.withDoctor">
            <translation>Dès 65 ans, perdre du poids, c’est aussi perdre du muscle et de l’os. Parlez-en à un médecin avant de commencer.</translation>
        </message>
        <message id="onboarding.idealWeight.goalTitle.doctor">
            <translation>Parlez-en d’abord à un médecin</translation>
        </message>
        <message id="onboarding.idealWeight.goalTitle.gain">
            <translation>Prendre %1 %2</translation>
        </message>
        <message id="onboarding.idealWeight.goalTitle.loss">
            <translation>Perdre %1 %2</translation>
        </message>
        <message id="onboarding.idealWeight.goalTitle.maintain">
            <translation>Garder votre poids</translation>
        </message>
        <message id="onboarding.idealWeight.goalTitle.unsafe">
            <translation>Choisissez plutôt un autre poids</translation>
        </message>
        <message id="onboarding.idealWeight.learnMore">
            <translation>Qu’est-ce qu’un poids sain ?</translation>
        </message>
        <message id="onboarding.idealWeight.pill.average">
            <translation>Avec prudence</translation>
        </message>
        <message id="onboarding.idealWeight.pill.firstStep">
            <translation>Première étape</translation>
        </message>
        <message id="onboarding.idealWeight.pill.forAdults">
            <translation>Avis médical</translation>
        </message>
        <message id="onboarding.idealWeight.pill.recommended">
            <translation>Sain</translation>
        </message>
        <message id="onboarding.idealWeight.pill.unsafe">
            <translation>Déconseillé</translation>
        </message>
        <message id="onboarding.idealWeight.subtitle">
            <translation>Glissez, faites défiler ou saisissez. Vous pourrez le changer à tout moment.</translation>
        </message>
        <message id="onboarding.idealWeight.title">
            <translation>Quel poids aimeriez‑vous atteindre ?</translation>
        </message>
        <message id="onboarding.notes.foods.body">
            <translation>Plus de %1 aliments ont un nom français. La plupart des valeurs viennent de la table du ministère américain de l’Agriculture.</translation>
        </message>
        <message id="onboarding.notes.foods.title">
            <translation>Des chiffres vérifiables</translation>
        </message>
        <message id="onboarding.notes.label">
            <translation>Bon à savoir</translation>
        </message>
        <message id="onboarding.notes.records.body">
            <translation>Nomivo l’enregistre dans un dossier de cet ordinateur. Aucune inscription n’est nécessaire.</translation>
        </message>
        <message id="onboarding.notes.records.title">
            <translation>Votre journal est à vous</translation>
        </message>
        <message id="onboarding.notes.weight.body">
            <translation>Le poids peut varier de 1 à 2 % en une journée, surtout à cause de l’eau. C’est la tendance sur plusieurs semaines qui compte.</translation>
        </message>
        <message id="onboarding.notes.weight.title">
            <translation>Un seul jour ne dit pas grand-chose</translation>
        </message>
        <message id="onboarding.plan.activityLevel.active">
            <translation>souvent en mouvement</translation>
        </message>
        <message id="onboarding.plan.activityLevel.moderate">
            <translation>un peu de mouvement</translation>
        </message>
        <message id="onboarding.plan.activityLevel.sedentary">
            <translation>surtout en position assise</translation>
        </message>
        <message id="onboarding.plan.activityLevel.veryActive">
            <translation>en mouvement toute la journée</translation>
        </message>
        <message id="onboarding.plan.activitySummary">
            <translation>%1, %2</translation>
        </message>
        <message id="onboarding.plan.balanceFooter">
            <translation>Ces chiffres sont des estimations pour des adultes en bonne santé et ne remplacent pas un avis médical. En cas de maladie, de grossesse ou de trouble alimentaire, parlez-en d’abord à votre médecin. En cas de maladie du cœur ou des reins, demandez à votre médecin combien d’eau et de protéines il vous faut.</translation>
        </message>
        <message id="onboarding.plan.balanceMacros">
            <translation>Des protéines à chaque repas</translation>
        </message>
        <message id="onboarding.plan.changePace">
            <translation>Choisir un autre rythme</translation>
        </message>
        <message id="onboarding.plan.changeWeight">
            <translation>Choisir un autre poids</translation>
        </message>
        <message id="onboarding.plan.confirm">
            <translation>C’est parti</translation>
        </message>
        <message id="onboarding.plan.dailyHydration">
            <translation>Eau par jour</translation>
        </message>
        <message id="onboarding.plan.dailyNutritionTitle">
            <translation>Votre journée</translation>
        </message>
        <message id="onboarding.plan.flOz">
            <translation>fl oz</translation>
        </message>
        <message id="onboarding.plan.followCalorie">
            <translation>Restez près de votre objectif sur la semaine</translation>
        </message>
        <message id="onboarding.plan.grams">
            <translation>%1 g</translation>
        </message>
        <message id="onboarding.plan.header.byDate">
            <translation>d’ici au %1</translation>
        </message>
        <message id="onboarding.plan.header.byMonth">
            <translation>d’ici à %1</translation>
        </message>
        <message id="onboarding.plan.header.keep">
            <translation>Vous pouvez garder **%1**</translation>
        </message>
        <message id="onboarding.plan.header.reach">
            <translation>Vous pouvez atteindre **%1**</translation>
        </message>
        <message id="onboarding.plan.header.ready">
            <translation>%1, votre plan est prêt</translation>
        </message>
        <message id="onboarding.plan.header.readyForYou">
            <translation>Votre plan est prêt</translation>
        </message>
        <message id="onboarding.plan.helpBuildMuscle">
            <translation>Prendre du muscle</translation>
        </message>
        <message id="onboarding.plan.helpGainWeight">
            <translation>Prendre du poids</translation>
        </message>
        <message id="onboarding.plan.helpLoseWeight">
            <translation>Perdre du poids</translation>
        </message>
        <message id="onboarding.plan.helpMaintain">
            <translation>Garder votre poids</translation>
        </message>
        <message id="onboarding.plan.howToReach">
            <translation>Quatre habitudes pour y arriver</translation>
        </message>
        <message id="onboarding.plan.howYouProgress">
            <translation>Votre progression</translation>
        </message>
        <message id="onboarding.plan.keepOld">
            <translation>Garder mon ancien plan</translation>
        </message>
        <message id="onboarding.plan.lovedByUsers">
            <translation>Ce qu’en disent les utilisateurs</translation>
        </message>
        <message id="onboarding.plan.mealsPlanning">
            <translation>Vos repas</translation>
        </message>
        <message id="onboarding.plan.mealsPlanning.balancedDiet">
            <translation>Protéines, glucides et lipides en équilibre</translation>
        </message>
        <message id="onboarding.plan.mealsPlanning.cook">
            <translation>Des recettes adaptées à votre façon de cuisiner</translation>
        </message>
        <message id="onboarding.plan.mealsPlanning.eatEverything">
            <translation>Vous mangez de tout</translation>
        </message>
        <message id="onboarding.plan.mealsPlanning.getYourPlan">
            <translation>Un objectif pour la journée, réparti sur vos repas</translation>
        </message>
        <message id="onboarding.plan.ml">
            <translation>mL</translation>
        </message>
        <message id="onboarding.plan.noWorkouts">
            <translation>pas de sport</translation>
        </message>
        <message id="onboarding.plan.percent">
            <translation>%1 %</translation>
        </message>
        <message id="onboarding.plan.progress.gainMuscle.healthy">
            <translation>Vous mangez ce que demande votre entraînement.</translation>
        </message>
        <message id="onboarding.plan.progress.gainMuscle.paced">
            <translation>Le muscle vient lentement, et il reste.</translation>
        </message>
        <message id="onboarding.plan.progress.gainWeight.healthy">
            <translation>Vous gagnez en force, pas seulement en poids.</translation>
        </message>
        <message id="onboarding.plan.progress.gainWeight.paced">
            <translation>Un petit surplus chaque jour suffit.</translation>
        </message>
        <message id="onboarding.plan.progress.loseWeight.healthy">
            <translation>Les protéines et le sport aident à préserver vos muscles.</translation>
        </message>
        <message id="onboarding.plan.progress.loseWeight.paced">
            <translation>C’est un rythme que vous pouvez tenir.</translation>
        </message>
        <message id="onboarding.plan.progress.maintainWeight.healthy">
            <translation>Vous restez là où vous vous sentez bien.</translation>
        </message>
        <message id="onboarding.plan.progress.maintainWeight.paced">
            <translation>De petites variations sont normales.</translation>
        </message>
        <message id="onboarding.plan.progress.undecided.healthy">
            <translation>Vous apprenez à connaître votre alimentation.</translation>
        </message>
        <message id="onboarding.plan.progress.undecided.paced">
            <translation>Vous pouvez choisir un autre objectif à tout moment.</translation>
        </message>
        <message id="onboarding.plan.stayHydrated">
            <translation>Buvez avant d’avoir soif</translation>
        </message>
        <message id="onboarding.plan.tailored">
            <translation>Fait pour vous</translation>
        </message>
        <message id="onboarding.plan.tailoredGoal">
            <translation>Manger comme vous le souhaitez</translation>
        </message>
        <message id="onboarding.plan.today">
            <translation>Aujourd’hui</translation>
        </message>
        <message id="onboarding.plan.trackFood">
            <translation>Notez ce que vous mangez, même à peu près</translation>
        </message>
        <message id="onboarding.plan.weeklyChange">
            <translation>%1 %2 par semaine</translation>
        </message>
        <message id="onboarding.processing.task1">
            <translation>Lecture de vos réponses</translation>
        </message>
        <message id="onboarding.processing.task2">
            <translation>Calcul de vos besoins</translation>
        </message>
        <message id="onboarding.processing.task3">
            <translation>Équilibrage de vos nutriments</translation>
        </message>
        <message id="onboarding.processing.task4">
            <translation>Préparation de votre plan</translation>
        </message>
        <message id="Preparing your plan…">
            <translation>Nous préparons votre plan…</translation>
        </message>
        <message id="targetWeight.caution.belowHealthy">
            <translation>Poids actuel trop bas</translation>
        </message>
        <message id="targetWeight.caution.endsEarly">
            <translation>Votre plan s’arrête à %1</translation>
        </message>
        <message id="targetWeight.caution.growing">
            <translation>Vous grandissez encore</translation>
        </message>
        <message id="targetWeight.caution.grown">
            <translation>Un nouveau plan s’impose</translation>
        </message>
        <message id="targetWeight.caution.notSafe">
            <translation>Objectif déconseillé</translation>
        </message>
        <message id="targetWeight.caution.notSafeNow">
            <translation>Poids à risque</translation>
        </message>
        <message id="targetWeight.caution.tooLight">
            <translation>Objectif trop bas</translation>
        </message>
        <message id="targetWeight.explanation.endsEarly">
            <translation>Votre poids visé est trop bas pour votre taille : votre plan s’arrête donc à %1. Parlez-en à un médecin.</translation>
        </message>
        <message id="targetWeight.explanation.growing">
            <translation>Vous grandissez encore : votre plan maintient donc votre poids. Demandez l’avis d’un médecin avant d’en changer.</translation>
        </message>
        <message id="targetWeight.explanation.grown">
            <translation>Ce plan date d’avant vos 18 ans : il maintient donc votre poids. Vous pouvez en faire un nouveau dans les réglages.</translation>
        </message>
        <message id="targetWeight.explanation.notSafe">
            <translation>Viser %1 peut nuire à votre santé : votre plan maintient donc votre poids. Parlez-en d’abord à un médecin.</translation>
        </message>
        <message id="targetWeight.explanation.tooLight">
            <translation>Votre poids visé est trop bas pour votre taille. Ne visez pas plus bas et parlez-en à un médecin.</translation>
        </message>
        <message id="targetWeight.tooLight">
            <translation>Votre poids est trop bas pour votre taille. Consultez un médecin sans tarder et mangez un peu plus chaque jour : votre plan le prévoit.</translation>
        </message>
        <message id="targetWeight.tooLight.growing">
            <translation>Vous grandissez encore et vous avez perdu du poids. Consultez un médecin sans tarder et mangez un peu plus chaque jour : votre plan le prévoit.</translation>
        </message>
    </context>
</TS>
