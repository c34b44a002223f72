<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="fr">
    <context>
        <name />
        <message id="Pellixscore.burned">
            <translation>Dépensé</translation>
        </message>
        <message id="Pellixscore.eaten">
            <translation>Mangé</translation>
        </message>
        <message id="Trends.add.accessibilityLabel">
            <translation>Ajouter une pesée</translation>
        </message>
        <message id="Trends.add.activity">
            <translation>Ajouter une activité</translation>
        </message>
        <message id="Trends.add.water">
            <translation>Ajouter de l’eau</translation>
        </message>
        <message id="Trends.balance.balanced">
            <translation>Équilibré</translation>
        </message>
        <message id="Trends.balance.gain">
            <translation>Excédent</translation>
        </message>
        <message id="Trends.balance.hint">
            <translation>Notez vos repas pour comparer ici ce que vous mangez à ce que vous dépensez.</translation>
        </message>
        <message id="Trends.balance.loss">
            <translation>Déficit</translation>
        </message>
        <message id="Trends.balance.trends.average">
            <translation>Moyenne par jour</translation>
        </message>
        <message id="Trends.balance.trends.days" numerus="yes">
            <translation>
                <numerusform>%n jour</numerusform>
                <numerusform>%n jours</numerusform>
            </translation>
        </message>
        <message id="Trends.balance.trends.period">
            <translation>Période</translation>
        </message>
        <message id="Trends.balance.trends.title">
            <translation>Sur la durée</translation>
        </message>
        <message id="Trends.balance.trends.today">
            <translation>Aujourd’hui ne compte pas encore</translation>
        </message>
        <message id="Trends.balance.trends.verdict">
            <translation>Résultat</translation>
        </message>
        <message id="Trends.balance.why.body">
            <translation>Le bilan, c’est ce que vous avez mangé moins ce que votre corps a dépensé. Les jours où moins d’activité est enregistrée, ce sont vos besoins habituels qui comptent. Une seule journée ne dit pas grand-chose : les repas, l’eau et l’activité varient. Sur quelques semaines, il montre où va votre poids.</translation>
        </message>
        <message id="Trends.balance.why.gain">
            <translation>Vous voulez prendre du poids : votre plan prévoit un léger excédent.</translation>
        </message>
        <message id="Trends.balance.why.gain.pace">
            <translation>Régulier et modéré, il fait mieux qu’un gros excédent, qui apporte surtout de la graisse.</translation>
        </message>
        <message id="Trends.balance.why.lose">
            <translation>Vous voulez perdre du poids : votre plan prévoit un léger déficit. Un déficit plus grand ne vaut pas mieux : on y perd en force et en bonne humeur, et il est difficile à tenir.</translation>
        </message>
        <message id="Trends.balance.why.maintain">
            <translation>Vous voulez garder votre poids : les deux devraient à peu près s’équilibrer au fil des semaines. Un jour au-dessus ou en dessous n’a pas besoin d’être rattrapé.</translation>
        </message>
        <message id="Trends.balance.why.noDeadline">
            <translation>Votre poids visé n’a pas encore d’échéance : aucun bilan quotidien n’est donc prévu. Tant que les deux s’équilibrent à peu près, votre poids ne change pas. Pour choisir votre rythme, refaites votre plan dans les réglages.</translation>
        </message>
        <message id="Trends.balance.why.title">
            <translation>Ce que cela veut dire</translation>
        </message>
        <message id="Trends.card.accessibilityHint">
            <translation>Affiche les détails</translation>
        </message>
        <message id="Trends.empty.calorieBalance">
            <translation>Notez deux journées complètes</translation>
        </message>
        <message id="Trends.empty.expenditure">
            <translation>Ajoutez une activité</translation>
        </message>
        <message id="Trends.empty.nutrition">
            <translation>Notez un repas</translation>
        </message>
        <message id="Trends.empty.steps">
            <translation>Importez vos pas</translation>
        </message>
        <message id="Trends.empty.water">
            <translation>Ajoutez un verre d’eau</translation>
        </message>
        <message id="Trends.expenditure.allDay">
            <translation>Toute la journée</translation>
        </message>
        <message id="Trends.expenditure.bmr">
            <translation>Au repos</translation>
        </message>
        <message id="Trends.expenditure.hint">
            <translation>Ce que votre corps dépense au repos est déjà compté. Vos séances de sport et vos pas seront ici aussi.</translation>
        </message>
        <message id="Trends.expenditure.steps" numerus="yes">
            <translation>
                <numerusform>%1 pas</numerusform>
                <numerusform>%1 pas</numerusform>
            </translation>
        </message>
        <message id="Trends.expenditure.trendLegend">
            <translation>Moyenne sur 7 jours</translation>
        </message>
        <message id="Trends.filter.all">
            <translation>Tout</translation>
        </message>
        <message id="Trends.frequency.oneYear">
            <translation>1 an</translation>
        </message>
        <message id="Trends.frequency.oneYear.accessibilityLabel">
            <translation>1 an</translation>
        </message>
        <message id="Trends.frequency.sevenDays">
            <translation>7 j</translation>
        </message>
        <message id="Trends.frequency.sevenDays.accessibilityLabel">
            <translation>7 jours</translation>
        </message>
        <message id="Trends.frequency.sixMonths">
            <translation>6 mois</translation>
        </message>
        <message id="Trends.frequency.sixMonths.accessibilityLabel">
            <translation>6 mois</translation>
        </message>
        <message id="Trends.frequency.thirtyDays">
            <translation>30 j</translation>
        </message>
        <message id="Trends.frequency.thirtyDays.accessibilityLabel">
            <translation>30 jours</translation>
        </message>
        <message id="Trends.goal">
            <translation>Objectif : %1</translation>
        </message>
        <message id="Trends.health.access.button">
            <translation>Autoriser l’accès</translation>
        </message>
        <message id="Trends.health.access.message">
            <translation>Autorisez Nomivo à lire vos pas pour les voir ici.</translation>
        </message>
        <message id="Trends.health.access.title">
            <translation>Connectez vos pas</translation>
        </message>
        <message id="Trends.journal.empty">
            <translation>Ce que vous noterez pour ces jours s’affichera ici.</translation>
        </message>
        <message id="Trends.journal.title">
            <translation>Journal</translation>
        </message>
        <message id="Trends.macro.carbs">
            <translation>Glucides</translation>
        </message>
        <message id="Trends.macro.fat">
            <translation>Lipides</translation>
        </message>
        <message id="Trends.macro.protein">
            <translation>Protéines</translation>
        </message>
        <message id="Trends.metric.calorieBalance">
            <translation>Bilan énergétique</translation>
        </message>
        <message id="Trends.metric.expenditure">
            <translation>Repos et activité</translation>
        </message>
        <message id="Trends.metric.nutrition">
            <translation>Nutrition</translation>
        </message>
        <message id="Trends.metric.steps">
            <translation>Pas</translation>
        </message>
        <message id="Trends.metric.water">
            <translation>Eau</translation>
        </message>
        <message id="Trends.metric.weight">
            <translation>Poids</translation>
        </message>
        <message id="Trends.noData">
            <translation>Aucune donnée</translation>
        </message>
        <message id="Trends.nutrition.empty">
            <translation>Ce que vous mangez chaque jour s’affichera ici.</translation>
        </message>
        <message id="Trends.pager.next">
            <translation>Période suivante</translation>
        </message>
        <message id="Trends.pager.previous">
            <translation>Période précédente</translation>
        </message>
        <message id="Trends.section.title">
            <translation>Tendances</translation>
        </message>
        <message id="Trends.status.good">
            <translation>Dans l’objectif</translation>
        </message>
        <message id="Trends.status.higherThanGoal">
            <translation>Au-dessus</translation>
        </message>
        <message id="Trends.status.lowerThanGoal">
            <translation>En dessous</translation>
        </message>
        <message id="Trends.status.untilYesterday">
            <translation>%1 jusqu’à hier</translation>
        </message>
        <message id="Trends.status.usualNeeds">
            <translation>%1 selon vos besoins habituels</translation>
        </message>
        <message id="Trends.steps.hint">
            <translation>Vos pas seront ici, jour par jour.</translation>
        </message>
        <message id="Trends.steps.import">
            <translation>Importer des pas</translation>
        </message>
        <message id="Trends.steps.imported" numerus="yes">
            <translation>
                <numerusform>%n jour de pas importé</numerusform>
                <numerusform>%n jours de pas importés</numerusform>
            </translation>
        </message>
        <message id="Trends.steps.notImported">
            <translation>Rien n’a été importé. %1</translation>
        </message>
        <message id="Trends.steps.problem.column">
            <translation>On ne sait pas quelle colonne contient vos pas. Nommez-la « Pas ».</translation>
        </message>
        <message id="Trends.steps.problem.dates">
            <translation>Les dates peuvent se lire de deux façons. Écrivez-les ainsi : 2026-01-31.</translation>
        </message>
        <message id="Trends.steps.problem.days">
            <translation>On ne sait pas quelle colonne contient les jours. Nommez-la « Date ».</translation>
        </message>
        <message id="Trends.steps.problem.file">
            <translation>Ce fichier est illisible.</translation>
        </message>
        <message id="Trends.steps.problem.future">
            <translation>Le jour de la ligne %1 est dans le futur.</translation>
        </message>
        <message id="Trends.steps.problem.line">
            <translation>La ligne %1 doit avoir une date et ses pas, écrits comme sur les autres lignes, par exemple 2026-01-31,8042.</translation>
        </message>
        <message id="Trends.steps.problem.lines">
            <translation>Ce tableau a plus de 100 000 lignes. Exportez-en un avec une ligne par jour.</translation>
        </message>
        <message id="Trends.steps.problem.long">
            <translation>La ligne %1 semble concerner plus d’un jour. Exportez un tableau avec une ligne par jour.</translation>
        </message>
        <message id="Trends.steps.problem.nothing">
            <translation>Aucune ligne n’a une date et ses pas, comme 2026-01-31,8042.</translation>
        </message>
        <message id="Trends.steps.problem.otherColumn">
            <translation>On ne sait pas ce que dit la colonne « %1 ». Chaque ligne doit avoir un seul jour, dans une colonne nommée « Date ».</translation>
        </message>
        <message id="Trends.steps.problem.repeated">
            <translation>La ligne %1 concerne le même moment qu’une autre. Exportez un tableau avec une ligne par jour.</translation>
        </message>
        <message id="Trends.steps.problem.time">
            <translation>L’heure de la ligne %1 est illisible. Écrivez-la ainsi : 09:00.</translation>
        </message>
        <message id="Trends.steps.problem.tooMany">
            <translation>La ligne %1 a plus de pas qu’on ne peut en faire en un jour.</translation>
        </message>
        <message id="Trends.steps.problem.uneven">
            <translation>La ligne %1 ne correspond pas à ses colonnes. Écrivez les nombres sans virgule, comme 8042.</translation>
        </message>
        <message id="Trends.steps.source">
            <translation>Exportez vos pas de votre téléphone ou de votre montre dans un tableau avec un jour et ses pas par ligne, puis importez ce fichier.</translation>
        </message>
        <message id="Trends.targetReached.done">
            <translation>Super !</translation>
        </message>
        <message id="Trends.targetReached.less">
            <translation>Désormais, votre plan maintient ce poids. Il vous faut %1 par jour, soit %2 de moins que jusqu’ici.</translation>
        </message>
        <message id="Trends.targetReached.more">
            <translation>Désormais, votre plan maintient ce poids. Vous avez %1 par jour, soit %2 de plus que jusqu’ici.</translation>
        </message>
        <message id="Trends.targetReached.ownEnergy">
            <translation>Votre propre objectif de %1 par jour reste en place. Pour maintenir ce poids, il vous faut environ %2.</translation>
        </message>
        <message id="Trends.targetReached.same">
            <translation>Désormais, votre plan maintient ce poids, avec %1 par jour.</translation>
        </message>
        <message id="Trends.targetReached.title">
            <translation>Vous avez atteint %1 !</translation>
        </message>
        <message id="Trends.tooLight.title">
            <translation>À propos de votre poids</translation>
        </message>
        <message id="Trends.water.empty">
            <translation>L’eau que vous buvez chaque jour s’affichera ici.</translation>
        </message>
        <message id="Trends.weekAverage">
            <translation>Moyenne par jour</translation>
        </message>
        <message id="Trends.weekAverage.ofMeal">
            <translation>Moyenne des jours avec ce repas</translation>
        </message>
        <message id="Trends.weekAverage.untilYesterday">
            <translation>Moyenne par jour, jusqu’à hier</translation>
        </message>
        <message id="Trends.weekAverage.withToday">
            <translation>Moyenne par jour, aujourd’hui compris</translation>
        </message>
        <message id="Trends.weight.empty">
            <translation>Votre poids au fil du temps s’affichera ici.</translation>
        </message>
        <message id="Trends.weight.firstWeighIn">
            <translation>Votre courbe commence avec la prochaine pesée</translation>
        </message>
        <message id="Trends.weight.firstWeighInOn">
            <translation>Première pesée le %1</translation>
        </message>
        <message id="Trends.weight.goalMaintain">
            <translation>Objectif : garder %1</translation>
        </message>
        <message id="Trends.weight.goalReached">
            <translation>Objectif atteint</translation>
        </message>
        <message id="Trends.weight.inRange">
            <translation>Dans votre zone</translation>
        </message>
        <message id="Trends.weight.latest">
            <translation>Dernière pesée</translation>
        </message>
        <message id="Trends.weight.noneOnDay">
            <translation>Pas de pesée</translation>
        </message>
        <message id="Trends.weight.noWeighIn.period">
            <translation>Aucune pesée sur cette période</translation>
        </message>
        <message id="Trends.weight.noWeighIn.week">
            <translation>Aucune pesée ces jours-là</translation>
        </message>
        <message id="Trends.weight.toGoal">
            <translation>Encore %1</translation>
        </message>
    </context>
</TS>
