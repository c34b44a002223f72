<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="fr">
    <context>
        <name />
        <message id="recap.all.link">
            <translation>Tous les bilans</translation>
        </message>
        <message id="recap.all.new">
            <translation>Nouveau</translation>
        </message>
        <message id="recap.all.starter">
            <translation>Premier bilan</translation>
        </message>
        <message id="recap.all.title">
            <translation>Bilans de la semaine</translation>
        </message>
        <message id="recap.all.viewed">
            <translation>Vu</translation>
        </message>
        <message id="recap.all.weekly">
            <translation>Bilan de la semaine</translation>
        </message>
        <message id="recap.banner.first">
            <translation>Votre premier bilan est prêt</translation>
        </message>
        <message id="recap.banner.now">
            <translation>maintenant</translation>
        </message>
        <message id="recap.banner.ready">
            <translation>Votre semaine est prête. Regardez comment elle s’est passée.</translation>
        </message>
        <message id="recap.burned.activeDays">
            <translation>Activité, les jours actifs</translation>
        </message>
        <message id="recap.burned.almostEveryDay">
            <translation>Du mouvement presque tous les jours, et surtout **%1** (%2).</translation>
        </message>
        <message id="recap.burned.average">
            <translation>Activité, en moyenne</translation>
        </message>
        <message id="recap.burned.mostAndLeast">
            <translation>**%1** a été votre jour le plus actif (%2) et **%3** le plus calme (%4). Une petite marche les jours calmes équilibre la semaine.</translation>
        </message>
        <message id="recap.burned.recommended">
            <translation>Recommandation générale : %1 par jour</translation>
        </message>
        <message id="recap.burned.steadier">
            <translation>Les jours actifs, vous étiez dans votre zone **%1 fois sur %2**, contre %3 sur %4 les jours plus calmes. Bouger semble vous aider à manger plus régulièrement.</translation>
        </message>
        <message id="recap.burned.workout">
            <translation>%1 ×%2 · %3</translation>
        </message>
        <message id="recap.burned.workouts" numerus="yes">
            <translation>
                <numerusform>%n séance cette semaine</numerusform>
                <numerusform>%n séances cette semaine</numerusform>
            </translation>
        </message>
        <message id="recap.calories.average">
            <translation>Votre moyenne sur les jours complets</translation>
        </message>
        <message id="recap.calories.closer">
            <translation>Votre moyenne est plus proche de votre objectif que la semaine dernière : **%1 d’écart en moins**. Ce que vous avez changé fonctionne.</translation>
        </message>
        <message id="recap.calories.eatEnough">
            <translation>Ce que vous avez noté ne couvre pas vos besoins. Les priorités de la semaine vous aideront à manger assez.</translation>
        </message>
        <message id="recap.calories.everything">
            <translation>Oui, c’est tout</translation>
        </message>
        <message id="recap.calories.lightDays">
            <translation>Vous étiez sous votre zone **%1**. S’il manque un repas, notez-le pour garder une image fidèle. Sinon, un en-cas ces jours-là aide.</translation>
        </message>
        <message id="recap.calories.lowIntake">
            <translation>Ce que vous avez noté est bien en dessous des besoins habituels. Souvent, c’est qu’il manque des repas.</translation>
        </message>
        <message id="recap.calories.missing">
            <translation>Il manque des repas</translation>
        </message>
        <message id="recap.calories.none" numerus="yes">
            <translation>
                <numerusform>Sur %1 jours avec au moins 2 repas, vous étiez **%n jour** dans votre zone. Notez chaque repas pour garder une image fidèle.</numerusform>
                <numerusform>Sur %1 jours avec au moins 2 repas, vous étiez **%n jours** dans votre zone. Notez chaque repas pour garder une image fidèle.</numerusform>
            </translation>
        </message>
        <message id="recap.calories.notCounted" numerus="yes">
            <translation>
                <numerusform>%n jour avec un seul repas, non compté</numerusform>
                <numerusform>%n jours avec un seul repas, non comptés</numerusform>
            </translation>
        </message>
        <message id="recap.calories.noWorries">
            <translation>Pas de souci</translation>
        </message>
        <message id="recap.calories.noWorries.body">
            <translation>Noter chaque repas aide Nomivo à mieux vous conseiller. Ces chiffres reposent sur ce que vous avez noté.</translation>
        </message>
        <message id="recap.calories.oneHeavyDay">
            <translation>**%1** a été votre seul jour au-dessus de la zone (%2). Une journée plus copieuse n’efface pas une bonne semaine.</translation>
        </message>
        <message id="recap.calories.overDays">
            <translation>L’essentiel du surplus vient de **%1** : environ **%2** de trop en tout. Préparez ces deux jours à l’avance, c’est là que se gagnera la semaine prochaine.</translation>
        </message>
        <message id="recap.calories.partial">
            <translation>1 seul repas, non compté</translation>
        </message>
        <message id="recap.calories.question">
            <translation>Avez-vous noté tout ce que vous avez mangé ?</translation>
        </message>
        <message id="recap.calories.range" numerus="yes">
            <translation>
                <numerusform>%n jour sur %1 à ±10 % de votre objectif</numerusform>
                <numerusform>%n jours sur %1 à ±10 % de votre objectif</numerusform>
            </translation>
        </message>
        <message id="recap.calories.steady">
            <translation>Une semaine très régulière : vos journées ne diffèrent que de **%1**. C’est cette régularité qui fait durer les résultats.</translation>
        </message>
        <message id="recap.calories.thanks">
            <translation>Merci de nous l’avoir dit</translation>
        </message>
        <message id="recap.calories.thanks.body">
            <translation>Manger trop peu fatigue et freine vos progrès. La semaine prochaine, nous vous aiderons à manger assez.</translation>
        </message>
        <message id="recap.calories.weekendGap">
            <translation>Vos week-ends dépassent vos jours de semaine d’environ **%1**. Prévoir un repas du week-end à l’avance suffit souvent à combler l’écart.</translation>
        </message>
        <message id="recap.card.awaits">
            <translation>Votre bilan de la semaine vous attend !</translation>
        </message>
        <message id="recap.card.continue">
            <translation>Continuer</translation>
        </message>
        <message id="recap.card.discover">
            <translation>Découvrir</translation>
        </message>
        <message id="recap.card.here">
            <translation>Votre bilan de la semaine est là !</translation>
        </message>
        <message id="recap.close">
            <translation>Fermer le bilan</translation>
        </message>
        <message id="recap.day.absent">
            <translation>Avant votre premier jour</translation>
        </message>
        <message id="recap.day.complete">
            <translation>Journée complète</translation>
        </message>
        <message id="recap.day.empty">
            <translation>Rien de noté</translation>
        </message>
        <message id="recap.day.partial">
            <translation>1 repas noté</translation>
        </message>
        <message id="recap.days.all">
            <translation>les sept jours</translation>
        </message>
        <message id="recap.days.and">
            <translation> et </translation>
        </message>
        <message id="recap.explainer.gotIt">
            <translation>Compris</translation>
        </message>
        <message id="recap.explainer.inside">
            <translation>Que contiennent-ils ?</translation>
        </message>
        <message id="recap.explainer.log" numerus="yes">
            <translation>
                <numerusform>Notez des repas pendant %n jour</numerusform>
                <numerusform>Notez des repas pendant %n jours</numerusform>
            </translation>
        </message>
        <message id="recap.explainer.rule">
            <translation>Notez un repas au moins 3 jours par semaine pour recevoir vos conseils.</translation>
        </message>
        <message id="recap.explainer.spoken">
            <translation>%1 jours notés sur %2 cette semaine</translation>
        </message>
        <message id="recap.explainer.title">
            <translation>Bilans de la semaine</translation>
        </message>
        <message id="recap.explainer.unlocked">
            <translation>Obtenu pour cette semaine</translation>
        </message>
        <message id="recap.feature.detail">
            <translation>Notez vos repas chaque semaine et recevez vos conseils.</translation>
        </message>
        <message id="recap.feature.title">
            <translation>Vue d’ensemble et conseils
avec les **bilans de la semaine**</translation>
        </message>
        <message id="recap.focus.addProtein">
            <translation>Ajoutez %1 g de protéines au petit-déjeuner</translation>
        </message>
        <message id="recap.focus.addProtein.closer">
            <translation>Cela vous rapproche de votre objectif de %1.</translation>
        </message>
        <message id="recap.focus.addProtein.detail">
            <translation>Cela vous amène à votre objectif de %1.</translation>
        </message>
        <message id="recap.focus.breakfastProtein">
            <translation>Des protéines au petit-déjeuner</translation>
        </message>
        <message id="recap.focus.breakfastProtein.muscle">
            <translation>Elles aident à garder du muscle pendant que vous perdez du poids.</translation>
        </message>
        <message id="recap.focus.breakfastProtein.target">
            <translation>Visez environ 25 g.</translation>
        </message>
        <message id="recap.focus.connectHealth">
            <translation>Connectez vos données de santé</translation>
        </message>
        <message id="recap.focus.connectHealth.detail">
            <translation>Importez ensuite les pas comptés par votre téléphone ou votre montre.</translation>
        </message>
        <message id="recap.focus.dailyWalks">
            <translation>Continuez vos marches quotidiennes</translation>
        </message>
        <message id="recap.focus.dailyWalks.detail">
            <translation>Plus de 10 000 pas en moyenne. Cette habitude soutient tout le reste.</translation>
        </message>
        <message id="recap.focus.dinnerPhoto">
            <translation>Notez un dîner en photo</translation>
        </message>
        <message id="recap.focus.dinnerPhoto.detail">
            <translation>Photographiez-le, nous trouvons les calories.</translation>
        </message>
        <message id="recap.focus.eatingPhoto">
            <translation>Prenez une photo avant de manger</translation>
        </message>
        <message id="recap.focus.eatingPhoto.detail">
            <translation>Ajouter un repas en photo prend environ 5 secondes.</translation>
        </message>
        <message id="recap.focus.keepLogging">
            <translation>Continuez à noter chaque repas</translation>
        </message>
        <message id="recap.focus.keepLogging.detail">
            <translation>Cela montre ce qui vous aide.</translation>
        </message>
        <message id="recap.focus.lightDays">
            <translation>Un en-cas les jours légers</translation>
        </message>
        <message id="recap.focus.lightDays.detail">
            <translation>%1 ont été sous la zone. Visez un en-cas d’environ %2.</translation>
        </message>
        <message id="recap.focus.logBreakfast">
            <translation>Notez le petit-déjeuner chaque jour</translation>
        </message>
        <message id="recap.focus.logBreakfast.detail">
            <translation>Avec une photo, cela prend 30 secondes.</translation>
        </message>
        <message id="recap.focus.logBreakfast.words">
            <translation>Cela prend 30 secondes.</translation>
        </message>
        <message id="recap.focus.logDinner">
            <translation>Notez votre dîner chaque jour</translation>
        </message>
        <message id="recap.focus.logDinner.detail">
            <translation>Il semble manquer des repas. Un rappel à 20 h peut aider.</translation>
        </message>
        <message id="recap.focus.logOneMeal">
            <translation>Notez un repas par jour</translation>
        </message>
        <message id="recap.focus.logOneMeal.detail">
            <translation>Un peu chaque jour vaut mieux que parfait.</translation>
        </message>
        <message id="recap.focus.logSnacks">
            <translation>Notez aussi en-cas et boissons</translation>
        </message>
        <message id="recap.focus.logSnacks.detail">
            <translation>Ils ajoutent souvent %1 ou plus à une journée.</translation>
        </message>
        <message id="recap.focus.planDay">
            <translation>Prévoyez le dîner de %1</translation>
        </message>
        <message id="recap.focus.planDay.heavy">
            <translation>C’était votre seul jour au-dessus de la zone. Choisir le menu dès le matin aide à y rester.</translation>
        </message>
        <message id="recap.focus.planDay.highest">
            <translation>C’était votre jour le plus élevé. Décider dès le matin aide à rester dans la zone.</translation>
        </message>
        <message id="recap.focus.reminder">
            <translation>Activez un rappel quotidien</translation>
        </message>
        <message id="recap.focus.reminder.detail">
            <translation>Il se choisit dans les réglages, sous « Repas par jour ».</translation>
        </message>
        <message id="recap.focus.repeatProtein">
            <translation>Refaites votre meilleur jour en protéines</translation>
        </message>
        <message id="recap.focus.repeatProtein.detail">
            <translation>%1 a été le meilleur. Reprenez ses repas deux autres jours.</translation>
        </message>
        <message id="recap.focus.routine">
            <translation>Gardez votre routine</translation>
        </message>
        <message id="recap.focus.routine.detail">
            <translation>Elle vous a permis de rester dans la zone la plupart du temps. Surveillez %1, votre jour le plus léger.</translation>
        </message>
        <message id="recap.focus.snack">
            <translation>Ajoutez un en-cas l’après-midi</translation>
        </message>
        <message id="recap.focus.snack.detail">
            <translation>Visez environ %1.</translation>
        </message>
        <message id="recap.focus.steadyMeals">
            <translation>Gardez trois repas par jour</translation>
        </message>
        <message id="recap.focus.steadyMeals.detail">
            <translation>Des repas réguliers rendent la perte durable.</translation>
        </message>
        <message id="recap.focus.threeMeals">
            <translation>Mangez trois repas par jour</translation>
        </message>
        <message id="recap.focus.threeMeals.detail">
            <translation>Des repas réguliers gardent votre énergie stable.</translation>
        </message>
        <message id="recap.focus.vegetables">
            <translation>Ajoutez des légumes au dîner</translation>
        </message>
        <message id="recap.focus.vegetables.detail">
            <translation>Une demi-assiette de légumes rend le dîner rassasiant et léger.</translation>
        </message>
        <message id="recap.focus.walk">
            <translation>Marchez %1 min après le déjeuner</translation>
        </message>
        <message id="recap.focus.walk.detail">
            <translation>Une façon simple de bouger un peu plus.</translation>
        </message>
        <message id="recap.focus.walk.gap">
            <translation>De quoi approcher des 10 000 pas, à commencer par les jours calmes comme %1.</translation>
        </message>
        <message id="recap.focus.weekendDinner">
            <translation>Prévoyez un dîner du week-end</translation>
        </message>
        <message id="recap.focus.weekendDinner.detail">
            <translation>Vos week-ends dépassent d’environ %1. Décider du dîner le matin aide à rester dans la zone.</translation>
        </message>
        <message id="recap.focus.weighIn">
            <translation>Pesez-vous une fois par semaine</translation>
        </message>
        <message id="recap.focus.weighIn.detail">
            <translation>D’un jour à l’autre, c’est surtout de l’eau.</translation>
        </message>
        <message id="recap.focusCard.count">
            <translation>%1 sur %2</translation>
        </message>
        <message id="recap.focusCard.remind">
            <translation>Me le rappeler à 20 h</translation>
        </message>
        <message id="recap.focusCard.reminderOff">
            <translation>Rappel désactivé</translation>
        </message>
        <message id="recap.focusCard.reminderOn">
            <translation>Rappel programmé à 20 h</translation>
        </message>
        <message id="recap.focusCard.reminderRefused">
            <translation>Les notifications sont désactivées. Autorisez-les dans les réglages pour recevoir des rappels.</translation>
        </message>
        <message id="recap.focusCard.title">
            <translation>Priorités de la semaine</translation>
        </message>
        <message id="recap.grams">
            <translation>%1 g</translation>
        </message>
        <message id="recap.headline.arrived">
            <translation>Désormais, votre plan maintient ce poids</translation>
        </message>
        <message id="recap.headline.closer">
            <translation>Vous êtes plus près de votre objectif que la semaine dernière.</translation>
        </message>
        <message id="recap.headline.consistent">
            <translation>Un peu plus de régularité</translation>
        </message>
        <message id="recap.headline.great">
            <translation>Gardez ce rythme</translation>
        </message>
        <message id="recap.headline.incomplete">
            <translation>Il semble manquer des repas</translation>
        </message>
        <message id="recap.headline.lightDays">
            <translation>Quelques jours légers : pensez à noter chaque repas.</translation>
        </message>
        <message id="recap.headline.mixed">
            <translation>De la marge pour la semaine prochaine</translation>
        </message>
        <message id="recap.headline.oneHeavyDay">
            <translation>Un %1 plus copieux dans une semaine régulière.</translation>
        </message>
        <message id="recap.headline.overDays">
            <translation>L’essentiel du surplus vient de %1.</translation>
        </message>
        <message id="recap.headline.rapid">
            <translation>Gardez des repas réguliers</translation>
        </message>
        <message id="recap.headline.safety">
            <translation>D’abord des repas réguliers</translation>
        </message>
        <message id="recap.headline.steady">
            <translation>Une semaine stable et régulière.</translation>
        </message>
        <message id="recap.headline.tough">
            <translation>Une nouvelle semaine commence aujourd’hui</translation>
        </message>
        <message id="recap.headline.weekendGap">
            <translation>C’est le week-end que se gagnera la semaine prochaine.</translation>
        </message>
        <message id="recap.inside.focus">
            <translation>Vos priorités pour la suite</translation>
        </message>
        <message id="recap.inside.focus.detail">
            <translation>Choisissez de petits objectifs qui mènent au grand</translation>
        </message>
        <message id="recap.inside.kovi">
            <translation>L’avis de Nomivo</translation>
        </message>
        <message id="recap.inside.kovi.detail">
            <translation>Ce qui a compté cette semaine, et ce qui peut changer !</translation>
        </message>
        <message id="recap.inside.numbers">
            <translation>Votre semaine en chiffres</translation>
        </message>
        <message id="recap.inside.numbers.detail">
            <translation>Énergie, macros, activité et poids.</translation>
        </message>
        <message id="recap.intro.closing">
            <translation>Votre semaine en chiffres, pour mieux préparer la suivante !</translation>
        </message>
        <message id="recap.intro.firstDays" numerus="yes">
            <translation>
                <numerusform>Votre premier jour</numerusform>
                <numerusform>Vos %n premiers jours</numerusform>
            </translation>
        </message>
        <message id="recap.intro.title">
            <translation>Bilan de la semaine</translation>
        </message>
        <message id="recap.kovi.bestFood">
            <translation>Meilleur choix de la semaine : %1</translation>
        </message>
        <message id="recap.kovi.foods">
            <translation>D’où vient votre énergie</translation>
        </message>
        <message id="recap.kovi.habits">
            <translation>Habitudes</translation>
        </message>
        <message id="recap.kovi.plan">
            <translation>Menus</translation>
        </message>
        <message id="recap.kovi.swaps">
            <translation>Remplacements</translation>
        </message>
        <message id="recap.kovi.times" numerus="yes">
            <translation>
                <numerusform>%n fois</numerusform>
                <numerusform>%n fois</numerusform>
            </translation>
        </message>
        <message id="recap.lastWeek">
            <translation>Semaine dernière : %1</translation>
        </message>
        <message id="recap.meals.days" numerus="yes">
            <translation>
                <numerusform>en %n jour</numerusform>
                <numerusform>en %n jours</numerusform>
            </translation>
        </message>
        <message id="recap.meals.drag">
            <translation>Attrapez les assiettes</translation>
        </message>
        <message id="recap.meals.emptyDays">
            <translation>Rien n’a été noté %1.</translation>
        </message>
        <message id="recap.meals.emptyReminder">
            <translation>Un rappel à l’heure du dîner aide.</translation>
        </message>
        <message id="recap.meals.emptyWeekend">
            <translation>Le week-end, on oublie facilement.</translation>
        </message>
        <message id="recap.meals.everyDay">
            <translation>Vous avez noté vos repas chaque jour. C’est ce qui rend la suite de ce bilan fidèle.</translation>
        </message>
        <message id="recap.meals.lead">
            <translation>Vous avez noté</translation>
        </message>
        <message id="recap.meals.oneMealDay">
            <translation>%1 n’a qu’un repas noté et n’entre donc pas dans vos moyennes.</translation>
        </message>
        <message id="recap.meals.oneMealDays">
            <translation>%1 n’ont qu’un repas noté et n’entrent donc pas dans vos moyennes.</translation>
        </message>
        <message id="recap.meals.sinceJoined">
            <translation>Vous avez noté vos repas chaque jour depuis votre arrivée. C’est ce qui rend ce bilan fidèle.</translation>
        </message>
        <message id="recap.meals.word" numerus="yes">
            <translation>
                <numerusform>repas</numerusform>
                <numerusform>repas</numerusform>
            </translation>
        </message>
        <message id="recap.next.spoken">
            <translation>Suivant. Page %1 sur %2</translation>
        </message>
        <message id="recap.nutrition.above">
            <translation>Vous dépassez votre objectif de %1 de protéines (%2). C’est bon pour la satiété ; gardez juste un peu de place pour les glucides les jours actifs.</translation>
        </message>
        <message id="recap.nutrition.average">
            <translation>Protéines en moyenne</translation>
        </message>
        <message id="recap.nutrition.carbs">
            <translation>Les glucides prennent plus de place que prévu (%1 au lieu de %2). Remplacer un féculent par des légumes rééquilibre la journée.</translation>
        </message>
        <message id="recap.nutrition.close">
            <translation>Vos macros sont restées proches de vos objectifs toute la semaine.</translation>
        </message>
        <message id="recap.nutrition.closeDay">
            <translation>**%1** est un bon modèle à reprendre.</translation>
        </message>
        <message id="recap.nutrition.fat">
            <translation>Les lipides dépassent votre objectif (%1 au lieu de %2). Des sauces plus légères et moins d’huile à la cuisson sont les changements les plus simples.</translation>
        </message>
        <message id="recap.nutrition.improved">
            <translation>Votre part de protéines est passée de **%1 à %2** depuis la semaine dernière. Ce que vous avez changé à table fonctionne. Continuez.</translation>
        </message>
        <message id="recap.nutrition.lever">
            <translation>Les protéines sont votre meilleur levier : environ **%1 g de plus par jour** et vous atteignez votre objectif de %2.</translation>
        </message>
        <message id="recap.nutrition.leverDay">
            <translation>**%1**, vous y étiez déjà.</translation>
        </message>
        <message id="recap.nutrition.low">
            <translation>Les protéines font **%1** de ce que vous avez noté (objectif : %2). En prévoir à chaque repas est le plus simple pour y arriver.</translation>
        </message>
        <message id="recap.nutrition.spoken">
            <translation>%1 : %2, objectif %3</translation>
        </message>
        <message id="recap.nutrition.target">
            <translation>Votre objectif : %1</translation>
        </message>
        <message id="recap.nutrition.veryLow">
            <translation>Peu de protéines cette semaine. En ajouter à chaque repas rassasie plus longtemps et protège les muscles.</translation>
        </message>
        <message id="recap.offline.body">
            <translation>Connectez-vous à internet pour voir votre bilan. Il est enregistré et vous attend.</translation>
        </message>
        <message id="recap.offline.loading">
            <translation>Chargement</translation>
        </message>
        <message id="recap.offline.retry">
            <translation>Réessayer</translation>
        </message>
        <message id="recap.offline.title">
            <translation>Vous êtes hors ligne</translation>
        </message>
        <message id="recap.preview.calories">
            <translation>Énergie</translation>
        </message>
        <message id="recap.preview.detail">
            <translation>Énergie, protéines, activité et poids, avec des priorités pour la semaine suivante.</translation>
        </message>
        <message id="recap.preview.example">
            <translation>EXEMPLE</translation>
        </message>
        <message id="recap.preview.kovi">
            <translation>L’avis de Nomivo</translation>
        </message>
        <message id="recap.preview.locked">
            <translation>Gardez vos dîners et ajoutez une pause active mardi.</translation>
        </message>
        <message id="recap.preview.title">
            <translation>Votre bilan complet contient</translation>
        </message>
        <message id="recap.preview.unlock">
            <translation>Notez vos repas 3 jours cette semaine pour obtenir votre bilan complet</translation>
        </message>
        <message id="recap.preview.weight">
            <translation>Évolution du poids</translation>
        </message>
        <message id="recap.progress.fresh">
            <translation>Nouvelle semaine, nouveau départ !</translation>
        </message>
        <message id="recap.progress.fresh.detail">
            <translation>Notez vos repas au moins 3 jours par semaine pour recevoir vos conseils.</translation>
        </message>
        <message id="recap.progress.hint">
            <translation>Explique le bilan de la semaine</translation>
        </message>
        <message id="recap.progress.unlocked">
            <translation>Votre prochain bilan arrive !</translation>
        </message>
        <message id="recap.progress.unlocked.detail">
            <translation>Continuez à noter vos repas pour le rendre plus précis. Il sera prêt %1.</translation>
        </message>
        <message id="recap.reco.add">
            <translation>Ajouter : %1</translation>
        </message>
        <message id="recap.reco.plan" numerus="yes">
            <translation>
                <numerusform>Suivre vos menus : %n repas</numerusform>
                <numerusform>Suivre vos menus : %n repas</numerusform>
            </translation>
        </message>
        <message id="recap.reco.swap">
            <translation>Remplacer : %1 → %2</translation>
        </message>
        <message id="recap.report.average">
            <translation>Vos jours notés sont à %1 en moyenne</translation>
        </message>
        <message id="recap.report.bestFood" numerus="yes">
            <translation>
                <numerusform>Riche en protéines, au menu une fois</numerusform>
                <numerusform>Riche en protéines, au menu %n fois</numerusform>
            </translation>
        </message>
        <message id="recap.report.complete" numerus="yes">
            <translation>
                <numerusform>%n jour complet sur %1</numerusform>
                <numerusform>%n jours complets sur %1</numerusform>
            </translation>
        </message>
        <message id="recap.report.foods" numerus="yes">
            <translation>
                <numerusform>%n aliment fait %1 de votre énergie</numerusform>
                <numerusform>%n aliments font %1 de votre énergie</numerusform>
            </translation>
        </message>
        <message id="recap.report.plan">
            <translation>Vos menus de la semaine</translation>
        </message>
        <message id="recap.report.plan.note">
            <translation>D’après vos menus de la semaine</translation>
        </message>
        <message id="recap.report.saved">
            <translation>Vos recettes favorites</translation>
        </message>
        <message id="recap.report.saved.note">
            <translation>Parmi vos recettes favorites</translation>
        </message>
        <message id="recap.section.title">
            <translation>Bilan de la semaine</translation>
        </message>
        <message id="recap.sound.mute">
            <translation>Couper le son</translation>
        </message>
        <message id="recap.sound.on">
            <translation>Activer le son</translation>
        </message>
        <message id="recap.start">
            <translation>COMMENCER</translation>
        </message>
        <message id="recap.start.spoken">
            <translation>Commencer le bilan</translation>
        </message>
        <message id="recap.starter.average">
            <translation>%1 en moyenne</translation>
        </message>
        <message id="recap.starter.note" numerus="yes">
            <translation>
                <numerusform>%n jour noté sur 7.
Notez vos repas 3 jours pour obtenir le bilan complet.</numerusform>
                <numerusform>%n jours notés sur 7.
Notez vos repas 3 jours pour obtenir le bilan complet.</numerusform>
            </translation>
        </message>
        <message id="recap.steps.always">
            <translation>Plus de 10 000 pas chaque jour. Cette habitude soutient tout le reste.</translation>
        </message>
        <message id="recap.steps.average">
            <translation>Nombre moyen de pas</translation>
        </message>
        <message id="recap.steps.below">
            <translation>Environ **%1 pas** par jour vous séparent des 10 000, soit à peu près **%2 min de marche**. Commencez par %3 (%4), c’est le plus facile.</translation>
        </message>
        <message id="recap.steps.justBelow">
            <translation>**Moins de 100 pas** par jour vous séparent des 10 000, soit à peu près **%1 min de marche**. Commencez par %2 (%3), c’est le plus facile.</translation>
        </message>
        <message id="recap.steps.over">
            <translation>Plus de 10 000 pas en moyenne. Votre jour le plus calme : **%1** (%2).</translation>
        </message>
        <message id="recap.steps.recommended">
            <translation>Recommandation générale : %1 pas par jour</translation>
        </message>
        <message id="recap.summary.add">
            <translation>Ajouter à ma semaine</translation>
        </message>
        <message id="recap.summary.added">
            <translation>Ajouté à votre semaine</translation>
        </message>
        <message id="recap.summary.arrived">
            <translation>Vous avez atteint votre objectif !</translation>
        </message>
        <message id="recap.summary.focus">
            <translation>Vos priorités pour la semaine</translation>
        </message>
        <message id="recap.summary.fromKovi">
            <translation>De la part de Nomivo</translation>
        </message>
        <message id="recap.summary.fromKovi.detail">
            <translation>D’après vos aliments et vos menus</translation>
        </message>
        <message id="recap.summary.great">
            <translation>Vous êtes sur la bonne voie !</translation>
        </message>
        <message id="recap.summary.incomplete">
            <translation>Complétons le tableau</translation>
        </message>
        <message id="recap.summary.lastFocus" numerus="yes">
            <translation>
                <numerusform>%n priorité sur %1 tenue la semaine dernière</numerusform>
                <numerusform>%n priorités sur %1 tenues la semaine dernière</numerusform>
            </translation>
        </message>
        <message id="recap.summary.mixed">
            <translation>Une bonne semaine</translation>
        </message>
        <message id="recap.summary.planAdded">
            <translation>Le plan de Nomivo est dans vos priorités de la semaine</translation>
        </message>
        <message id="recap.summary.rapid">
            <translation>Une baisse rapide cette semaine</translation>
        </message>
        <message id="recap.summary.safety">
            <translation>Veillons à ce que vous mangiez assez</translation>
        </message>
        <message id="recap.summary.selectFirst">
            <translation>Choisissez d’abord au moins un élément</translation>
        </message>
        <message id="recap.summary.smallSteps">
            <translation>De petits pas pour la semaine</translation>
        </message>
        <message id="recap.summary.tough">
            <translation>Une semaine plus dure</translation>
        </message>
        <message id="recap.tile.days">
            <translation>jours notés</translation>
        </message>
        <message id="recap.tile.energy">
            <translation>%1/jour complet</translation>
        </message>
        <message id="recap.tile.meals" numerus="yes">
            <translation>
                <numerusform>repas noté</numerusform>
                <numerusform>repas notés</numerusform>
            </translation>
        </message>
        <message id="recap.tip.everyMeal">
            <translation>Chaque repas compte</translation>
        </message>
        <message id="recap.tip.everyMeal.detail">
            <translation>Vos jours notés sont à %1 en moyenne, sous votre objectif. Trois repas réguliers et un en-cas gardent votre énergie stable.</translation>
        </message>
        <message id="recap.tip.gaps">
            <translation>Comblez les trous du journal</translation>
        </message>
        <message id="recap.tip.gaps.detail" numerus="yes">
            <translation>
                <numerusform>%n jour sur %1 est complet. Il manque des repas %2 : un rappel à leur heure aide.</numerusform>
                <numerusform>%n jours sur %1 sont complets. Il manque des repas %2 : un rappel à leur heure aide.</numerusform>
            </translation>
        </message>
        <message id="recap.tip.heavyDay">
            <translation>Un %1 comme les autres jours</translation>
        </message>
        <message id="recap.tip.heavyDay.detail">
            <translation>Vos autres jours ont suivi une routine régulière. Décider du dîner de %1 avant de quitter le travail est l’habitude à essayer.</translation>
        </message>
        <message id="recap.tip.keepLogging">
            <translation>Continuez à noter vos repas</translation>
        </message>
        <message id="recap.tip.keepLogging.detail" numerus="yes">
            <translation>
                <numerusform>%n jour complet sur %1 dans la zone. Chaque repas noté montre ce qui vous aide.</numerusform>
                <numerusform>%n jours complets sur %1 dans la zone. Chaque repas noté montre ce qui vous aide.</numerusform>
            </translation>
        </message>
        <message id="recap.tip.lightDays">
            <translation>Gardez une heure pour l’en-cas</translation>
        </message>
        <message id="recap.tip.lightDays.detail">
            <translation>%1 ont été légers. Un en-cas régulier l’après-midi garde votre énergie stable.</translation>
        </message>
        <message id="recap.tip.logEveryMeal">
            <translation>Notez chaque repas, en‑cas compris</translation>
        </message>
        <message id="recap.tip.logEveryMeal.detail">
            <translation>D’après vos repas notés, votre moyenne est de %1. Avec des journées complètes, les conseils de la semaine prochaine vous iront mieux.</translation>
        </message>
        <message id="recap.tip.overDays">
            <translation>Prenez de l’avance sur %1</translation>
        </message>
        <message id="recap.tip.overDays.detail">
            <translation>L’essentiel du surplus vient de ces jours-là. Préparer le déjeuner la veille aide à rester dans la zone.</translation>
        </message>
        <message id="recap.tip.rhythm">
            <translation>Gardez un rythme régulier</translation>
        </message>
        <message id="recap.tip.rhythm.detail">
            <translation>Vous perdez plus de 1 % de votre poids par semaine. Manger à heures régulières, sans sauter de repas, rend la perte durable.</translation>
        </message>
        <message id="recap.tip.weekends">
            <translation>Donnez une routine à vos week-ends</translation>
        </message>
        <message id="recap.tip.weekends.detail">
            <translation>Vos jours de semaine suivent un rythme, vos week-ends non. Garder la même heure de petit-déjeuner samedi et dimanche est le repère le plus simple.</translation>
        </message>
        <message id="recap.tip.working">
            <translation>Votre routine fonctionne</translation>
        </message>
        <message id="recap.tip.working.detail" numerus="yes">
            <translation>
                <numerusform>%n jour complet sur %1 dans la zone. Même petit-déjeuner, mêmes horaires : gardez ces habitudes.</numerusform>
                <numerusform>%n jours complets sur %1 dans la zone. Même petit-déjeuner, mêmes horaires : gardez ces habitudes.</numerusform>
            </translation>
        </message>
        <message id="recap.tips.body">
            <translation>Notez vos repas au moins 3 jours la semaine prochaine pour obtenir votre bilan complet : énergie, nutrition, activité et plan de Nomivo.</translation>
        </message>
        <message id="recap.tips.start">
            <translation>Pour commencer facilement</translation>
        </message>
        <message id="recap.tips.title">
            <translation>Prenons l’habitude</translation>
        </message>
        <message id="recap.topMeal.above">
            <translation>**%1 de ses calories viennent des protéines**, plus que les %2 de votre semaine. Le refaire deux fois la semaine prochaine relèverait facilement votre moyenne.</translation>
        </message>
        <message id="recap.topMeal.above.energy">
            <translation>**%1 de son énergie vient des protéines**, plus que les %2 de votre semaine. Le refaire deux fois la semaine prochaine relèverait facilement votre moyenne.</translation>
        </message>
        <message id="recap.topMeal.light">
            <translation>Glucides, protéines et lipides équilibrés pour %1 : une valeur sûre les jours où vous voulez manger léger.</translation>
        </message>
        <message id="recap.topMeal.low">
            <translation>%1 de ses calories viennent des protéines. Une bonne base pour des repas plus complets.</translation>
        </message>
        <message id="recap.topMeal.low.energy">
            <translation>%1 de son énergie vient des protéines. Une bonne base pour des repas plus complets.</translation>
        </message>
        <message id="recap.topMeal.main">
            <translation>Glucides, protéines et lipides équilibrés dans une assiette : une valeur sûre à refaire la semaine prochaine.</translation>
        </message>
        <message id="recap.topMeal.title">
            <translation>Votre repas le plus équilibré</translation>
        </message>
        <message id="recap.weight.butDown">
            <translation>%1, mais **%2 de moins en 4 semaines**.</translation>
        </message>
        <message id="recap.weight.butUp">
            <translation>%1, mais **%2 de plus en 4 semaines**.</translation>
        </message>
        <message id="recap.weight.down">
            <translation>**%1** de moins cette semaine, environ %2 % de votre poids : %3.</translation>
        </message>
        <message id="recap.weight.downLately" numerus="yes">
            <translation>
                <numerusform>%1 de moins cette semaine</numerusform>
                <numerusform>%1 de moins en %n semaines</numerusform>
            </translation>
        </message>
        <message id="recap.weight.downOver" numerus="yes">
            <translation>
                <numerusform>**%1** de moins en %n semaine, environ %2 % de votre poids par semaine : %3.</numerusform>
                <numerusform>**%1** de moins en %n semaines, environ %2 % de votre poids par semaine : %3.</numerusform>
            </translation>
        </message>
        <message id="recap.weight.drift">
            <translation>Une petite dérive ces derniers temps (%1).</translation>
        </message>
        <message id="recap.weight.drift.lever">
            <translation>Vos jours dans la zone sont le levier pour y remédier.</translation>
        </message>
        <message id="recap.weight.fast">
            <translation>C’est une baisse rapide. Une partie peut être de l’eau, mais si cela continue, parlez-en à un médecin.</translation>
        </message>
        <message id="recap.weight.holding">
            <translation>À **%1** près, vous êtes au poids que vous voulez garder. C’est exactement le but.</translation>
        </message>
        <message id="recap.weight.holdingExactly">
            <translation>Exactement le poids que vous voulez garder. C’est bien le but.</translation>
        </message>
        <message id="recap.weight.maintenance">
            <translation>Désormais, votre plan maintient ce poids.</translation>
        </message>
        <message id="recap.weight.paceFast">
            <translation>un rythme rapide, gardez des repas réguliers</translation>
        </message>
        <message id="recap.weight.paceLasts">
            <translation>un rythme qui dure</translation>
        </message>
        <message id="recap.weight.paceRegular">
            <translation>gardez des repas réguliers</translation>
        </message>
        <message id="recap.weight.reached">
            <translation>Vous avez atteint votre objectif de %1.</translation>
        </message>
        <message id="recap.weight.stable" numerus="yes">
            <translation>
                <numerusform>Stable cette semaine</numerusform>
                <numerusform>Stable depuis %n semaines</numerusform>
            </translation>
        </message>
        <message id="recap.weight.toGo">
            <translation>Encore **%1** jusqu’à votre objectif de %2.</translation>
        </message>
        <message id="recap.weight.trendExplained">
            <translation>D’une semaine à l’autre, le poids varie surtout avec l’eau et l’heure de la pesée. C’est la tendance qui compte.</translation>
        </message>
        <message id="recap.weight.trendMatters">
            <translation>Votre tendance compte plus qu’une seule pesée.</translation>
        </message>
        <message id="recap.weight.up">
            <translation>**%1** de plus cette semaine, environ %2 % de votre poids : %3.</translation>
        </message>
        <message id="recap.weight.upLately" numerus="yes">
            <translation>
                <numerusform>%1 de plus cette semaine</numerusform>
                <numerusform>%1 de plus en %n semaines</numerusform>
            </translation>
        </message>
        <message id="recap.weight.upOver" numerus="yes">
            <translation>
                <numerusform>**%1** de plus en %n semaine, environ %2 % de votre poids par semaine : %3.</numerusform>
                <numerusform>**%1** de plus en %n semaines, environ %2 % de votre poids par semaine : %3.</numerusform>
            </translation>
        </message>
        <message id="recap.weightLog.confirm">
            <translation>Oui, c’est ça</translation>
        </message>
        <message id="recap.weightLog.edit">
            <translation>Modifier</translation>
        </message>
        <message id="recap.weightLog.heading">
            <translation>Votre poids</translation>
        </message>
        <message id="recap.weightLog.last">
            <translation>Dernière pesée : %1</translation>
        </message>
        <message id="recap.weightLog.less">
            <translation>C’est %1 de moins que la dernière fois. Est-ce exact ?</translation>
        </message>
        <message id="recap.weightLog.log">
            <translation>Enregistrer</translation>
        </message>
        <message id="recap.weightLog.logged">
            <translation>Poids enregistré · %1</translation>
        </message>
        <message id="recap.weightLog.more">
            <translation>C’est %1 de plus que la dernière fois. Est-ce exact ?</translation>
        </message>
        <message id="recap.weightLog.skip">
            <translation>Passer</translation>
        </message>
        <message id="recap.weightLog.title">
            <translation>Enregistrez votre poids</translation>
        </message>
        <message id="recap.weightLog.why">
            <translation>Votre poids du moment nous aide à mieux vous accompagner vers vos objectifs</translation>
        </message>
        <message id="recap.weightTrend.first">
            <translation>Première pesée enregistrée</translation>
        </message>
        <message id="recap.weightTrend.next">
            <translation>Votre tendance commence la semaine prochaine.</translation>
        </message>
        <message id="recap.weightTrend.spoken">
            <translation>Évolution du poids ces dernières semaines</translation>
        </message>
    </context>
</TS>
