<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="fr">
    <context>
        <name />
        <message id="activity.add.title">
            <translation>Ajouter une activité</translation>
        </message>
        <message id="activity.alias.americanFootball">
            <translation>foot américain</translation>
        </message>
        <message id="activity.alias.basketball">
            <translation>basket</translation>
        </message>
        <message id="activity.alias.bowling">
            <translation>quilles, pétanque, boules</translation>
        </message>
        <message id="activity.alias.boxing">
            <translation>boxer, sac de frappe, boxe anglaise</translation>
        </message>
        <message id="activity.alias.climbing">
            <translation>grimper, bloc, varappe, alpinisme</translation>
        </message>
        <message id="activity.alias.coreTraining">
            <translation>abdos, abdominaux, planche</translation>
        </message>
        <message id="activity.alias.crossCountrySkiing">
            <translation>ski nordique</translation>
        </message>
        <message id="activity.alias.crossTraining">
            <translation>crossfit, entraînement croisé</translation>
        </message>
        <message id="activity.alias.cycling">
            <translation>bicyclette, cyclisme, vtt, vélo d’appartement, spinning, cycliste, vélo électrique</translation>
        </message>
        <message id="activity.alias.dance">
            <translation>danser, zumba, ballet, salsa, hip-hop, danse classique</translation>
        </message>
        <message id="activity.alias.discSports">
            <translation>frisbee</translation>
        </message>
        <message id="activity.alias.downhillSkiing">
            <translation>ski, ski de piste</translation>
        </message>
        <message id="activity.alias.elliptical">
            <translation>elliptique, crosstrainer</translation>
        </message>
        <message id="activity.alias.equestrianSports">
            <translation>cheval, poney, équestre</translation>
        </message>
        <message id="activity.alias.fitnessGaming">
            <translation>console, réalité virtuelle</translation>
        </message>
        <message id="activity.alias.flexibility">
            <translation>stretching, souplesse, étirer, mobilité</translation>
        </message>
        <message id="activity.alias.functionalStrengthTraining">
            <translation>pompes, tractions, squats, kettlebell, poids du corps, callisthénie</translation>
        </message>
        <message id="activity.alias.golf">
            <translation>minigolf, practice</translation>
        </message>
        <message id="activity.alias.gymnastics">
            <translation>gym, trampoline, gym au sol</translation>
        </message>
        <message id="activity.alias.highIntensityIntervalTraining">
            <translation>hiit, fractionné, tabata, circuit training</translation>
        </message>
        <message id="activity.alias.hiking">
            <translation>rando, trek, trekking, randonner, raquettes</translation>
        </message>
        <message id="activity.alias.hockey">
            <translation>hockey sur glace, hockey sur gazon</translation>
        </message>
        <message id="activity.alias.jumpRope">
            <translation>sauter à la corde</translation>
        </message>
        <message id="activity.alias.kickboxing">
            <translation>boxe thaï, muay-thaï, boxe française, savate</translation>
        </message>
        <message id="activity.alias.martialArts">
            <translation>karaté, judo, taekwondo, jiu-jitsu, aïkido, mma, autodéfense</translation>
        </message>
        <message id="activity.alias.mindAndBody">
            <translation>méditation, respiration, qi gong, sophrologie</translation>
        </message>
        <message id="activity.alias.mixedCardio">
            <translation>aérobic, cardio, cours collectif, fitness</translation>
        </message>
        <message id="activity.alias.other">
            <translation>jardinage, jardiner, ménage, bricolage, tonte, déménagement, déneigement, nettoyage, aspirateur, tondre la pelouse, trottinette</translation>
        </message>
        <message id="activity.alias.paddleSports">
            <translation>pagaie, kayak, stand-up paddle, rafting</translation>
        </message>
        <message id="activity.alias.play">
            <translation>jouer avec les enfants, aire de jeux, jouer dehors</translation>
        </message>
        <message id="activity.alias.preparationAndRecovery">
            <translation>récup, retour au calme, kiné</translation>
        </message>
        <message id="activity.alias.rowing">
            <translation>rameur, ramer</translation>
        </message>
        <message id="activity.alias.running">
            <translation>footing, jogging, courir, tapis de course, marathon, trail, sprint</translation>
        </message>
        <message id="activity.alias.sailing">
            <translation>bateau, voilier</translation>
        </message>
        <message id="activity.alias.skatingSports">
            <translation>patin à glace, roller, rollers, skateboard, patiner</translation>
        </message>
        <message id="activity.alias.snowSports">
            <translation>luge, raquettes, ski</translation>
        </message>
        <message id="activity.alias.soccer">
            <translation>foot, futsal, soccer</translation>
        </message>
        <message id="activity.alias.stairClimbing">
            <translation>stepper, escalier</translation>
        </message>
        <message id="activity.alias.stairs">
            <translation>monter les escaliers, marches</translation>
        </message>
        <message id="activity.alias.stepTraining">
            <translation>stepper, step aérobic</translation>
        </message>
        <message id="activity.alias.surfingSports">
            <translation>surfer, planche à voile, kitesurf, windsurf</translation>
        </message>
        <message id="activity.alias.swimming">
            <translation>nager, piscine, crawl, brasse</translation>
        </message>
        <message id="activity.alias.tableTennis">
            <translation>ping-pong, ping pong</translation>
        </message>
        <message id="activity.alias.taiChi">
            <translation>qi gong, taï-chi, tai chi</translation>
        </message>
        <message id="activity.alias.tennis">
            <translation>padel, pickleball</translation>
        </message>
        <message id="activity.alias.trackAndField">
            <translation>saut en longueur, saut en hauteur, javelot, lancer du poids</translation>
        </message>
        <message id="activity.alias.traditionalStrengthTraining">
            <translation>muscu, poids, haltères, haltérophilie, salle de sport, salle de muscu, fonte</translation>
        </message>
        <message id="activity.alias.volleyball">
            <translation>volley, beach-volley</translation>
        </message>
        <message id="activity.alias.walking">
            <translation>marcher, balade, promenade, marche nordique, tapis de marche, tapis de course, promener le chien, poussette, courses</translation>
        </message>
        <message id="activity.alias.waterFitness">
            <translation>aquabike, aquafitness, gym aquatique</translation>
        </message>
        <message id="activity.alias.waterSports">
            <translation>plongée, ski nautique, snorkeling</translation>
        </message>
        <message id="activity.alias.wheelchairRunPace">
            <translation>handisport</translation>
        </message>
        <message id="activity.alias.wheelchairWalkPace">
            <translation>handisport</translation>
        </message>
        <message id="activity.alias.yoga">
            <translation>vinyasa, hatha</translation>
        </message>
        <message id="activity.delete.button">
            <translation>Supprimer l’activité</translation>
        </message>
        <message id="activity.delete.confirm">
            <translation>Supprimer</translation>
        </message>
        <message id="activity.delete.content">
            <translation>Elle ne comptera plus pour cette journée.</translation>
        </message>
        <message id="activity.delete.failed">
            <translation>L’activité n’a pas pu être supprimée. Réessayez.</translation>
        </message>
        <message id="activity.delete.title">
            <translation>Supprimer cette activité ?</translation>
        </message>
        <message id="activity.duration.tooLong">
            <translation>Une activité peut durer 24 heures au plus.</translation>
        </message>
        <message id="activity.duration.unit">
            <translation>min</translation>
        </message>
        <message id="activity.name.americanFootball">
            <translation>Football américain</translation>
        </message>
        <message id="activity.name.archery">
            <translation>Tir à l’arc</translation>
        </message>
        <message id="activity.name.australianFootball">
            <translation>Football australien</translation>
        </message>
        <message id="activity.name.badminton">
            <translation>Badminton</translation>
        </message>
        <message id="activity.name.barre">
            <translation>Barre (fitness)</translation>
        </message>
        <message id="activity.name.baseball">
            <translation>Baseball</translation>
        </message>
        <message id="activity.name.basketball">
            <translation>Basket-ball</translation>
        </message>
        <message id="activity.name.bowling">
            <translation>Bowling</translation>
        </message>
        <message id="activity.name.boxing">
            <translation>Boxe</translation>
        </message>
        <message id="activity.name.climbing">
            <translation>Escalade</translation>
        </message>
        <message id="activity.name.coreTraining">
            <translation>Gainage</translation>
        </message>
        <message id="activity.name.cricket">
            <translation>Cricket</translation>
        </message>
        <message id="activity.name.crossCountrySkiing">
            <translation>Ski de fond</translation>
        </message>
        <message id="activity.name.crossTraining">
            <translation>Cross-training</translation>
        </message>
        <message id="activity.name.curling">
            <translation>Curling</translation>
        </message>
        <message id="activity.name.cycling">
            <translation>Vélo</translation>
        </message>
        <message id="activity.name.dance">
            <translation>Danse</translation>
        </message>
        <message id="activity.name.discSports">
            <translation>Ultimate, disc-golf</translation>
        </message>
        <message id="activity.name.downhillSkiing">
            <translation>Ski alpin</translation>
        </message>
        <message id="activity.name.elliptical">
            <translation>Vélo elliptique</translation>
        </message>
        <message id="activity.name.equestrianSports">
            <translation>Équitation</translation>
        </message>
        <message id="activity.name.fencing">
            <translation>Escrime</translation>
        </message>
        <message id="activity.name.fishing">
            <translation>Pêche</translation>
        </message>
        <message id="activity.name.fitnessGaming">
            <translation>Jeux vidéo actifs</translation>
        </message>
        <message id="activity.name.flexibility">
            <translation>Étirements</translation>
        </message>
        <message id="activity.name.functionalStrengthTraining">
            <translation>Renforcement fonctionnel</translation>
        </message>
        <message id="activity.name.golf">
            <translation>Golf</translation>
        </message>
        <message id="activity.name.gymnastics">
            <translation>Gymnastique</translation>
        </message>
        <message id="activity.name.handball">
            <translation>Handball</translation>
        </message>
        <message id="activity.name.handCycling">
            <translation>Handbike</translation>
        </message>
        <message id="activity.name.highIntensityIntervalTraining">
            <translation>Entraînement fractionné</translation>
        </message>
        <message id="activity.name.hiking">
            <translation>Randonnée</translation>
        </message>
        <message id="activity.name.hockey">
            <translation>Hockey</translation>
        </message>
        <message id="activity.name.hunting">
            <translation>Chasse</translation>
        </message>
        <message id="activity.name.jumpRope">
            <translation>Corde à sauter</translation>
        </message>
        <message id="activity.name.kickboxing">
            <translation>Kickboxing</translation>
        </message>
        <message id="activity.name.lacrosse">
            <translation>Lacrosse</translation>
        </message>
        <message id="activity.name.martialArts">
            <translation>Arts martiaux</translation>
        </message>
        <message id="activity.name.mindAndBody">
            <translation>Corps et esprit</translation>
        </message>
        <message id="activity.name.mixedCardio">
            <translation>Cardio varié</translation>
        </message>
        <message id="activity.name.other">
            <translation>Autre activité</translation>
        </message>
        <message id="activity.name.paddleSports">
            <translation>Canoë, kayak, paddle</translation>
        </message>
        <message id="activity.name.pilates">
            <translation>Pilates</translation>
        </message>
        <message id="activity.name.play">
            <translation>Jeux actifs</translation>
        </message>
        <message id="activity.name.preparationAndRecovery">
            <translation>Échauffement et récupération</translation>
        </message>
        <message id="activity.name.racquetball">
            <translation>Racquetball</translation>
        </message>
        <message id="activity.name.rowing">
            <translation>Aviron</translation>
        </message>
        <message id="activity.name.rugby">
            <translation>Rugby</translation>
        </message>
        <message id="activity.name.running">
            <translation>Course à pied</translation>
        </message>
        <message id="activity.name.sailing">
            <translation>Voile</translation>
        </message>
        <message id="activity.name.skatingSports">
            <translation>Patinage</translation>
        </message>
        <message id="activity.name.snowboarding">
            <translation>Snowboard</translation>
        </message>
        <message id="activity.name.snowSports">
            <translation>Sports de neige</translation>
        </message>
        <message id="activity.name.soccer">
            <translation>Football</translation>
        </message>
        <message id="activity.name.softball">
            <translation>Softball</translation>
        </message>
        <message id="activity.name.squash">
            <translation>Squash</translation>
        </message>
        <message id="activity.name.stairClimbing">
            <translation>Montée d’escaliers</translation>
        </message>
        <message id="activity.name.stairs">
            <translation>Escaliers</translation>
        </message>
        <message id="activity.name.stepTraining">
            <translation>Step</translation>
        </message>
        <message id="activity.name.surfingSports">
            <translation>Surf</translation>
        </message>
        <message id="activity.name.swimming">
            <translation>Natation</translation>
        </message>
        <message id="activity.name.tableTennis">
            <translation>Tennis de table</translation>
        </message>
        <message id="activity.name.taiChi">
            <translation>Tai-chi</translation>
        </message>
        <message id="activity.name.tennis">
            <translation>Tennis</translation>
        </message>
        <message id="activity.name.tinyVolley">
            <translation>Mini-volley</translation>
        </message>
        <message id="activity.name.trackAndField">
            <translation>Athlétisme</translation>
        </message>
        <message id="activity.name.traditionalStrengthTraining">
            <translation>Musculation</translation>
        </message>
        <message id="activity.name.volleyball">
            <translation>Volley-ball</translation>
        </message>
        <message id="activity.name.walking">
            <translation>Marche</translation>
        </message>
        <message id="activity.name.waterFitness">
            <translation>Aquagym</translation>
        </message>
        <message id="activity.name.waterPolo">
            <translation>Water-polo</translation>
        </message>
        <message id="activity.name.waterSports">
            <translation>Sports nautiques</translation>
        </message>
        <message id="activity.name.wheelchairRunPace">
            <translation>Fauteuil roulant, allure de course</translation>
        </message>
        <message id="activity.name.wheelchairWalkPace">
            <translation>Fauteuil roulant, allure de marche</translation>
        </message>
        <message id="activity.name.wrestling">
            <translation>Lutte</translation>
        </message>
        <message id="activity.name.yoga">
            <translation>Yoga</translation>
        </message>
        <message id="activity.popular">
            <translation>Populaires</translation>
        </message>
        <message id="activity.save.failed">
            <translation>L’activité n’a pas pu être enregistrée. Réessayez.</translation>
        </message>
        <message id="activity.search">
            <translation>Rechercher une activité</translation>
        </message>
        <message id="activity.search.nothing">
            <translation>Aucune activité trouvée.</translation>
        </message>
        <message id="common.action.add">
            <translation>Ajouter</translation>
        </message>
        <message id="common.action.edit">
            <translation>Modifier</translation>
        </message>
        <message id="common.action.save">
            <translation>Enregistrer</translation>
        </message>
        <message id="common.cancel">
            <translation>Annuler</translation>
        </message>
        <message id="common.continue">
            <translation>Continuer</translation>
        </message>
        <message id="common.date">
            <translation>Date</translation>
        </message>
        <message id="common.distance">
            <translation>Distance</translation>
        </message>
        <message id="common.done">
            <translation>Terminé</translation>
        </message>
        <message id="common.duration">
            <translation>Durée</translation>
        </message>
        <message id="common.goal">
            <translation>Objectif</translation>
        </message>
        <message id="common.next">
            <translation>Suivant</translation>
        </message>
        <message id="common.skip">
            <translation>Passer</translation>
        </message>
        <message id="common.today">
            <translation>Aujourd’hui</translation>
        </message>
        <message id="daily.goal.caloriesBurned">
            <translation>Calories dépensées</translation>
        </message>
        <message id="daily.goal.caloriesBurned.energy">
            <translation>Énergie dépensée</translation>
        </message>
        <message id="daily.goal.complete">
            <translation>Objectif atteint</translation>
        </message>
        <message id="daily.goal.health">
            <translation>Données de santé connectées</translation>
        </message>
        <message id="daily.goal.mealsTracked">
            <translation>Repas notés</translation>
        </message>
        <message id="daily.goal.mindfulness">
            <translation>Moment de calme</translation>
        </message>
        <message id="daily.goal.steps">
            <translation>Objectif de pas</translation>
        </message>
        <message id="daily.goal.water">
            <translation>Eau</translation>
        </message>
        <message id="daily.goal.weight">
            <translation>Pesée</translation>
        </message>
        <message id="daily.goals">
            <translation>Objectifs du jour</translation>
        </message>
        <message id="goals.welcome.open">
            <translation>Les objectifs, en bref</translation>
        </message>
        <message id="goals.welcome.step1.subtitle">
            <translation>Chaque jour apporte quelques objectifs à votre mesure. Atteignez-les un à un et voyez l’anneau se refermer.</translation>
        </message>
        <message id="goals.welcome.step1.title">
            <translation>De petits objectifs, chaque jour</translation>
        </message>
        <message id="goals.welcome.step2.calories.subtitle">
            <translation>Dépensez %1 en bougeant.</translation>
        </message>
        <message id="goals.welcome.step2.calories.title">
            <translation>Activité</translation>
        </message>
        <message id="goals.welcome.step2.meals.subtitle">
            <translation>Notez trois repas.</translation>
        </message>
        <message id="goals.welcome.step2.meals.title">
            <translation>Repas</translation>
        </message>
        <message id="goals.welcome.step2.steps.subtitle">
            <translation>Faites %1 pas.</translation>
        </message>
        <message id="goals.welcome.step2.steps.title">
            <translation>Pas</translation>
        </message>
        <message id="goals.welcome.step2.title">
            <translation>Vos objectifs de chaque jour</translation>
        </message>
        <message id="goals.welcome.step2.water.subtitle">
            <translation>Buvez %1 au fil de la journée.</translation>
        </message>
        <message id="goals.welcome.step2.water.title">
            <translation>Eau</translation>
        </message>
        <message id="goals.welcome.step2.weight.subtitle">
            <translation>Pesez-vous une fois par semaine.</translation>
        </message>
        <message id="goals.welcome.step2.weight.title">
            <translation>Poids</translation>
        </message>
        <message id="goals.welcome.step3.completion.subtitle">
            <translation>Quand tous les objectifs sont atteints, la journée est pleine dans votre calendrier.</translation>
        </message>
        <message id="goals.welcome.step3.completion.title">
            <translation>Tout est atteint</translation>
        </message>
        <message id="goals.welcome.step3.goals.subtitle">
            <translation>Chaque segment de l’anneau est un objectif. Il s’allume dès que l’objectif est atteint.</translation>
        </message>
        <message id="goals.welcome.step3.goals.title">
            <translation>Objectifs</translation>
        </message>
        <message id="goals.welcome.step3.title">
            <translation>Comment votre journée se remplit</translation>
        </message>
        <message id="KoviBundle.widget.caloriesTracker">
            <translation>Énergie dépensée</translation>
        </message>
        <message id="KoviBundle.widget.caloriesTracker.description">
            <translation>Ce que vous avez dépensé aujourd’hui, en un coup d’œil.</translation>
        </message>
        <message id="KoviBundle.widget.dailyGoals">
            <translation>Objectifs du jour</translation>
        </message>
        <message id="KoviBundle.widget.dailyGoals.description">
            <translation>Les objectifs que vous avez atteints aujourd’hui.</translation>
        </message>
        <message id="KoviBundle.widget.enableHealth">
            <translation>Connecter les données de santé</translation>
        </message>
        <message id="KoviBundle.widget.popup.action">
            <translation>Ajouter les widgets</translation>
        </message>
        <message id="KoviBundle.widget.popup.subtitle">
            <translation>Gardez un œil sur vos pas, votre eau et vos objectifs sans ouvrir l’application.</translation>
        </message>
        <message id="KoviBundle.widget.popup.title">
            <translation>Votre journée sur le bureau</translation>
        </message>
        <message id="KoviBundle.widget.stepsTracker">
            <translation>Pas</translation>
        </message>
        <message id="KoviBundle.widget.stepsTracker.description">
            <translation>Vos pas du jour, en route vers votre objectif.</translation>
        </message>
        <message id="KoviBundle.widget.waterTracker">
            <translation>Eau</translation>
        </message>
        <message id="KoviBundle.widget.waterTracker.description">
            <translation>Ce que vous avez bu aujourd’hui.</translation>
        </message>
        <message id="profile.caloriesBalance.empty">
            <translation>Aucun repas noté cette semaine.</translation>
        </message>
        <message id="profile.caloriesBalance.everyday">
            <translation>Repos et mouvements du quotidien</translation>
        </message>
        <message id="profile.caloriesBalance.expenditure">
            <translation>Dépensé</translation>
        </message>
        <message id="profile.caloriesBalance.intake">
            <translation>Mangé</translation>
        </message>
        <message id="profile.caloriesBalance.intake.fullDays">
            <translation>Mangé les jours complets</translation>
        </message>
        <message id="profile.caloriesBalance.untilYesterday.balanced">
            <translation>Jusqu’à hier, vous avez mangé à peu près autant que vous avez dépensé.</translation>
        </message>
        <message id="profile.caloriesBalance.untilYesterday.deficit">
            <translation>Jusqu’à hier, vous avez dépensé plus que vous n’avez mangé.</translation>
        </message>
        <message id="profile.caloriesBalance.untilYesterday.surplus">
            <translation>Jusqu’à hier, vous avez mangé plus que vous n’avez dépensé.</translation>
        </message>
        <message id="profile.caloriesBalance.v0.balanced">
            <translation>Vous avez mangé à peu près autant que vous avez dépensé cette semaine.</translation>
        </message>
        <message id="profile.caloriesBalance.v0.deficit">
            <translation>Vous avez dépensé plus que vous n’avez mangé cette semaine.</translation>
        </message>
        <message id="profile.caloriesBalance.v0.surplus">
            <translation>Vous avez mangé plus que vous n’avez dépensé cette semaine.</translation>
        </message>
        <message id="settings.age.subtitle">
            <translation>L’énergie dont votre corps a besoin change avec les années.</translation>
        </message>
        <message id="settings.age.title">
            <translation>Quel âge avez‑vous ?</translation>
        </message>
        <message id="settings.gender.subtitle">
            <translation>Il influe sur l’énergie que votre corps dépense au repos.</translation>
        </message>
        <message id="settings.gender.title">
            <translation>Quel est votre genre ?</translation>
        </message>
        <message id="settings.height.subtitle">
            <translation>Un corps plus grand dépense plus d’énergie, même au repos.</translation>
        </message>
        <message id="settings.height.title">
            <translation>Quelle est votre taille ?</translation>
        </message>
        <message id="settings.weight.subtitle">
            <translation>Votre énergie et votre eau du jour en dépendent.</translation>
        </message>
        <message id="settings.weight.title">
            <translation>Combien pesez‑vous ?</translation>
        </message>
        <message id="steps.title">
            <translation>Pas</translation>
        </message>
        <message id="userGender.female">
            <translation>Femme</translation>
        </message>
        <message id="userGender.male">
            <translation>Homme</translation>
        </message>
        <message id="userGender.nonBinary">
            <translation>Non binaire</translation>
        </message>
    </context>
</TS>
