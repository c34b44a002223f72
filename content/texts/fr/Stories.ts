<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="fr">
    <context>
        <name />
        <message id="onboarding.common.back">
            <translation>Retour</translation>
        </message>
        <message id="onboarding.common.gotIt">
            <translation>Compris</translation>
        </message>
        <message id="onboarding.common.next">
            <translation>Suivant</translation>
        </message>
        <message id="onboarding.idealWeightStory.bmi.body">
            <translation>Il compare votre poids à votre taille. Il ne distingue pas le muscle de la graisse et ne convient ni aux enfants, ni aux femmes enceintes, ni aux personnes très musclées. C’est un premier indice.</translation>
        </message>
        <message id="onboarding.idealWeightStory.bmi.extremelyObese">
            <translation>Obésité sévère</translation>
        </message>
        <message id="onboarding.idealWeightStory.bmi.healthy">
            <translation>Normal</translation>
        </message>
        <message id="onboarding.idealWeightStory.bmi.kicker">
            <translation>Indice de masse corporelle</translation>
        </message>
        <message id="onboarding.idealWeightStory.bmi.label">
            <translation>IMC des adultes</translation>
        </message>
        <message id="onboarding.idealWeightStory.bmi.obese">
            <translation>Obésité</translation>
        </message>
        <message id="onboarding.idealWeightStory.bmi.overweight">
            <translation>Surpoids</translation>
        </message>
        <message id="onboarding.idealWeightStory.bmi.title">
            <translation>Un repère simple : l’IMC</translation>
        </message>
        <message id="onboarding.idealWeightStory.bmi.underweight">
            <translation>Maigreur</translation>
        </message>
        <message id="onboarding.idealWeightStory.healthyWeight.body">
            <translation>Aucun chiffre ne convient à toutes les personnes de votre taille. Il existe une plage dans laquelle la plupart des corps se portent bien. À l’intérieur, votre énergie, votre force et votre bien-être en disent plus que la balance.</translation>
        </message>
        <message id="onboarding.idealWeightStory.healthyWeight.kicker">
            <translation>Une plage, pas un chiffre</translation>
        </message>
        <message id="onboarding.idealWeightStory.healthyWeight.title">
            <translation>Un poids sain est un poids qui vous va</translation>
        </message>
        <message id="onboarding.idealWeightStory.rightGoal.body">
            <translation>Pensez à un poids auquel vous vous sentiez bien, ou à une première étape : en cas de surpoids, perdre 5 % a déjà des effets mesurables sur la santé. Vous pourrez changer d’objectif à tout moment.</translation>
        </message>
        <message id="onboarding.idealWeightStory.rightGoal.kicker">
            <translation>Votre objectif</translation>
        </message>
        <message id="onboarding.idealWeightStory.rightGoal.title">
            <translation>Choisissez un poids que vous pourrez garder</translation>
        </message>
        <message id="onboarding.idealWeightStory.title">
            <translation>Votre poids idéal</translation>
        </message>
        <message id="onboarding.idealWeightStory.tooLow.body">
            <translation>En dessous d’un IMC de 18,5, le corps peut manquer de l’essentiel. Si c’est votre cas, ou si vous maigrissez sans le vouloir, consultez un médecin. Effets possibles :</translation>
        </message>
        <message id="onboarding.idealWeightStory.tooLow.bone">
            <translation>Des os plus fragiles</translation>
        </message>
        <message id="onboarding.idealWeightStory.tooLow.hormones">
            <translation>Des hormones et des règles perturbées</translation>
        </message>
        <message id="onboarding.idealWeightStory.tooLow.immune">
            <translation>Moins de défenses contre les infections</translation>
        </message>
        <message id="onboarding.idealWeightStory.tooLow.kicker">
            <translation>Attention</translation>
        </message>
        <message id="onboarding.idealWeightStory.tooLow.muscle">
            <translation>Une perte de muscle et de force</translation>
        </message>
        <message id="onboarding.idealWeightStory.tooLow.title">
            <translation>Trop léger n’est pas sain non plus</translation>
        </message>
        <message id="onboarding.idealWeightStory.whyItMatters.heart.body">
            <translation>La tension et le cholestérol restent plus faciles à maîtriser.</translation>
        </message>
        <message id="onboarding.idealWeightStory.whyItMatters.heart.title">
            <translation>Cœur</translation>
        </message>
        <message id="onboarding.idealWeightStory.whyItMatters.hormones.body">
            <translation>L’insuline, qui régule votre glycémie, agit mieux.</translation>
        </message>
        <message id="onboarding.idealWeightStory.whyItMatters.hormones.title">
            <translation>Hormones</translation>
        </message>
        <message id="onboarding.idealWeightStory.whyItMatters.joints.body">
            <translation>Genoux et hanches portent moins à chaque pas.</translation>
        </message>
        <message id="onboarding.idealWeightStory.whyItMatters.joints.title">
            <translation>Articulations</translation>
        </message>
        <message id="onboarding.idealWeightStory.whyItMatters.kicker">
            <translation>Pourquoi c’est important</translation>
        </message>
        <message id="onboarding.idealWeightStory.whyItMatters.sleep.body">
            <translation>La respiration est plus facile la nuit, et le réveil plus reposé.</translation>
        </message>
        <message id="onboarding.idealWeightStory.whyItMatters.sleep.title">
            <translation>Sommeil</translation>
        </message>
        <message id="onboarding.idealWeightStory.whyItMatters.title">
            <translation>Tout votre corps sent la différence</translation>
        </message>
        <message id="onboarding.paceGain.intro.body">
            <translation>Un peu plus que vos besoins, jour après jour, devient force et réserves. Beaucoup plus devient surtout de la graisse. Si vous avez maigri sans le vouloir, consultez d’abord un médecin.</translation>
        </message>
        <message id="onboarding.paceGain.intro.kicker">
            <translation>Pourquoi le rythme compte</translation>
        </message>
        <message id="onboarding.paceGain.intro.title">
            <translation>Laissez à votre corps le temps de construire</translation>
        </message>
        <message id="onboarding.paceGain.protein.body">
            <translation>Sans protéines ni exercice, manger plus donne de la graisse plutôt que du muscle. Répartissez les protéines sur vos repas.</translation>
        </message>
        <message id="onboarding.paceGain.protein.kicker">
            <translation>Protéines</translation>
        </message>
        <message id="onboarding.paceGain.protein.sources">
            <translation>Œufs, yaourt, poisson, volaille, tofu, haricots et lentilles en sont de bonnes sources. En cas de maladie des reins, demandez d’abord à votre médecin.</translation>
        </message>
        <message id="onboarding.paceGain.protein.target">
            <translation>**1,2 à 1,6 g par kilo de poids** et par jour : une bonne quantité quand on fait du sport.</translation>
        </message>
        <message id="onboarding.paceGain.protein.title">
            <translation>Le matériau des muscles</translation>
        </message>
        <message id="onboarding.paceGain.rightPace.body">
            <translation>Pour une personne de 60 kg, cela fait environ 200 g par semaine. Pesez-vous une fois par semaine, et ajoutez un en-cas si rien ne bouge.</translation>
        </message>
        <message id="onboarding.paceGain.rightPace.kicker">
            <translation>Le bon rythme</translation>
        </message>
        <message id="onboarding.paceGain.rightPace.title">
            <translation>Environ 0,3 % de votre poids par semaine</translation>
        </message>
        <message id="onboarding.paceGain.surplus.body">
            <translation>300 à 500 kcal (1 250 à 2 100 kJ) de plus que votre dépense suffisent. Voici de quoi y arriver facilement :</translation>
        </message>
        <message id="onboarding.paceGain.surplus.carbs.body">
            <translation>Avoine, riz, pâtes et pain donnent l’énergie de bouger.</translation>
        </message>
        <message id="onboarding.paceGain.surplus.carbs.title">
            <translation>Glucides nourrissants</translation>
        </message>
        <message id="onboarding.paceGain.surplus.fats.body">
            <translation>Noix, huile d’olive et avocat : beaucoup d’énergie en une petite portion.</translation>
        </message>
        <message id="onboarding.paceGain.surplus.fats.title">
            <translation>Bonnes graisses</translation>
        </message>
        <message id="onboarding.paceGain.surplus.kicker">
            <translation>À manger plus souvent</translation>
        </message>
        <message id="onboarding.paceGain.surplus.processed.body">
            <translation>Elles remplissent sans apporter grand-chose d’autre.</translation>
        </message>
        <message id="onboarding.paceGain.surplus.processed.title">
            <translation>Moins de sucreries</translation>
        </message>
        <message id="onboarding.paceGain.surplus.title">
            <translation>Un petit surplus de bons aliments</translation>
        </message>
        <message id="onboarding.paceGain.surplus.whole.body">
            <translation>Œufs, poisson, légumineuses, pommes de terre, céréales complètes.</translation>
        </message>
        <message id="onboarding.paceGain.surplus.whole.title">
            <translation>Aliments bruts</translation>
        </message>
        <message id="onboarding.paceGain.title">
            <translation>Prendre du poids au bon rythme</translation>
        </message>
        <message id="onboarding.paceGain.tooFast.body">
            <translation>Le muscle se construit lentement, quoi que l’on mange. Si votre poids monte vite sans raison, consultez un médecin. Un grand surplus peut entraîner :</translation>
        </message>
        <message id="onboarding.paceGain.tooFast.digestive">
            <translation>Une digestion lourde</translation>
        </message>
        <message id="onboarding.paceGain.tooFast.fat">
            <translation>Plus de graisse autour du ventre</translation>
        </message>
        <message id="onboarding.paceGain.tooFast.hormonal">
            <translation>Une faim et une satiété plus difficiles à sentir</translation>
        </message>
        <message id="onboarding.paceGain.tooFast.insulin">
            <translation>Une glycémie plus difficile à réguler</translation>
        </message>
        <message id="onboarding.paceGain.tooFast.kicker">
            <translation>Attention</translation>
        </message>
        <message id="onboarding.paceGain.tooFast.title">
            <translation>Trop vite, c’est surtout de la graisse</translation>
        </message>
        <message id="onboarding.paceLose.hormones.cortisol.body">
            <translation>Des règles strictes sont une forme de stress.</translation>
        </message>
        <message id="onboarding.paceLose.hormones.cortisol.title">
            <translation>Le cortisol peut monter</translation>
        </message>
        <message id="onboarding.paceLose.hormones.footer">
            <translation>Rien de tout cela n’est un manque de volonté. Un rythme plus doux laisse plus de place à la vie normale.</translation>
        </message>
        <message id="onboarding.paceLose.hormones.ghrelin.body">
            <translation>Elle donne faim.</translation>
        </message>
        <message id="onboarding.paceLose.hormones.ghrelin.title">
            <translation>La ghréline monte</translation>
        </message>
        <message id="onboarding.paceLose.hormones.kicker">
            <translation>Vos hormones</translation>
        </message>
        <message id="onboarding.paceLose.hormones.leptin.body">
            <translation>Elle signale que vous avez assez mangé.</translation>
        </message>
        <message id="onboarding.paceLose.hormones.leptin.title">
            <translation>La leptine baisse</translation>
        </message>
        <message id="onboarding.paceLose.hormones.title">
            <translation>Pourquoi les régimes stricts sont si durs</translation>
        </message>
        <message id="onboarding.paceLose.muscleLoss.body">
            <translation>Quand on mange beaucoup trop peu, le corps puise aussi dans les muscles. Un rythme modéré, assez de protéines et un peu de renforcement les préservent.</translation>
        </message>
        <message id="onboarding.paceLose.muscleLoss.kicker">
            <translation>Vos muscles</translation>
        </message>
        <message id="onboarding.paceLose.muscleLoss.title">
            <translation>Perdre de la graisse, pas du muscle</translation>
        </message>
        <message id="onboarding.paceLose.rebound.body">
            <translation>Quand un régime strict s’arrête, les anciennes habitudes reviennent, et souvent le poids avec elles. Des changements assez petits pour durer valent mieux que des changements rapides.</translation>
        </message>
        <message id="onboarding.paceLose.rebound.kicker">
            <translation>L’effet yo-yo</translation>
        </message>
        <message id="onboarding.paceLose.rebound.studies">
            <translation>**Les études au long cours concordent :** beaucoup reprennent une partie du poids perdu en quelques années. Ceux qui ne le reprennent pas restent souvent actifs et se pèsent régulièrement.</translation>
        </message>
        <message id="onboarding.paceLose.rebound.title">
            <translation>Ce qui est perdu doit le rester</translation>
        </message>
        <message id="onboarding.paceLose.sweetSpot.body">
            <translation>Pour une personne de 80 kg, cela fait 400 à 600 g par semaine. Certaines semaines, il ne se passe rien ; d’autres, plus que prévu : regardez le mois, pas le jour.</translation>
        </message>
        <message id="onboarding.paceLose.sweetSpot.kicker">
            <translation>Le bon rythme</translation>
        </message>
        <message id="onboarding.paceLose.sweetSpot.title">
            <translation>0,5 % de votre poids par semaine, ou un peu plus</translation>
        </message>
        <message id="onboarding.paceLose.title">
            <translation>Perdre du poids au bon rythme</translation>
        </message>
        <message id="onboarding.paceLose.whyItMatters.body">
            <translation>Chaque kilo en moins demande moins de nourriture ou plus de mouvement. Plus cela doit aller vite, plus l’écart est grand chaque jour, et plus il est difficile de bien manger, de bien dormir et de tenir.</translation>
        </message>
        <message id="onboarding.paceLose.whyItMatters.kicker">
            <translation>Pourquoi le rythme compte</translation>
        </message>
        <message id="onboarding.paceLose.whyItMatters.title">
            <translation>Plus lentement, on tient mieux</translation>
        </message>
        <message id="onboarding.paceMaintain.adaptation.biology.body">
            <translation>Un corps plus léger demande un peu moins d’énergie.</translation>
        </message>
        <message id="onboarding.paceMaintain.adaptation.biology.title">
            <translation>Des besoins plus faibles</translation>
        </message>
        <message id="onboarding.paceMaintain.adaptation.body">
            <translation>Si vous venez de perdre du poids, certaines choses changent pour un temps :</translation>
        </message>
        <message id="onboarding.paceMaintain.adaptation.hunger.body">
            <translation>Légumes, légumineuses et protéines rassasient plus longtemps.</translation>
        </message>
        <message id="onboarding.paceMaintain.adaptation.hunger.title">
            <translation>Plus de faim</translation>
        </message>
        <message id="onboarding.paceMaintain.adaptation.kicker">
            <translation>Votre corps</translation>
        </message>
        <message id="onboarding.paceMaintain.adaptation.neat.body">
            <translation>Sans s’en rendre compte, on bouge moins. Les pas compensent.</translation>
        </message>
        <message id="onboarding.paceMaintain.adaptation.neat.title">
            <translation>Moins de mouvement</translation>
        </message>
        <message id="onboarding.paceMaintain.adaptation.title">
            <translation>Après une perte de poids, le corps s’adapte</translation>
        </message>
        <message id="onboarding.paceMaintain.habit.body">
            <translation>Un grand dîner n’y change rien. Ceci, oui :</translation>
        </message>
        <message id="onboarding.paceMaintain.habit.checkin.body">
            <translation>À la même heure, de préférence le matin.</translation>
        </message>
        <message id="onboarding.paceMaintain.habit.checkin.title">
            <translation>Un coup d’œil à la balance chaque semaine</translation>
        </message>
        <message id="onboarding.paceMaintain.habit.flexible.body">
            <translation>Aucun aliment n’est interdit. L’équilibre se fait sur la semaine.</translation>
        </message>
        <message id="onboarding.paceMaintain.habit.flexible.title">
            <translation>De la place pour le plaisir</translation>
        </message>
        <message id="onboarding.paceMaintain.habit.kicker">
            <translation>Vos habitudes</translation>
        </message>
        <message id="onboarding.paceMaintain.habit.timing.body">
            <translation>Quand on mange à heures régulières, on grignote moins.</translation>
        </message>
        <message id="onboarding.paceMaintain.habit.timing.title">
            <translation>Des repas réguliers</translation>
        </message>
        <message id="onboarding.paceMaintain.habit.title">
            <translation>Ce qui compte, c’est le quotidien</translation>
        </message>
        <message id="onboarding.paceMaintain.intro.body">
            <translation>La plupart des adultes prennent un peu de poids chaque année sans le remarquer. Pour rester là où vous vous sentez bien, de petites habitudes régulières suffisent.</translation>
        </message>
        <message id="onboarding.paceMaintain.intro.kicker">
            <translation>Pourquoi cela demande de l’attention</translation>
        </message>
        <message id="onboarding.paceMaintain.intro.title">
            <translation>Se maintenir est aussi une réussite</translation>
        </message>
        <message id="onboarding.paceMaintain.muscle.activity">
            <translation>Du mouvement chaque jour</translation>
        </message>
        <message id="onboarding.paceMaintain.muscle.body">
            <translation>Il dépense de l’énergie même au repos et vous garde en forme avec les années. Ce qui l’entretient :</translation>
        </message>
        <message id="onboarding.paceMaintain.muscle.kicker">
            <translation>Vos muscles</translation>
        </message>
        <message id="onboarding.paceMaintain.muscle.protein">
            <translation>Des protéines à chaque repas</translation>
        </message>
        <message id="onboarding.paceMaintain.muscle.title">
            <translation>Le muscle aide à garder un poids stable</translation>
        </message>
        <message id="onboarding.paceMaintain.muscle.training">
            <translation>Du renforcement deux fois par semaine</translation>
        </message>
        <message id="onboarding.paceMaintain.success.body">
            <translation>Le poids varie d’un kilo ou deux avec le sel, l’eau et le sommeil. Il n’y a quelque chose à changer que s’il sort de cette marge plusieurs semaines.</translation>
        </message>
        <message id="onboarding.paceMaintain.success.footer">
            <translation>Vous savez déjà faire. Nomivo garde un œil dessus avec vous.</translation>
        </message>
        <message id="onboarding.paceMaintain.success.kicker">
            <translation>Votre objectif</translation>
        </message>
        <message id="onboarding.paceMaintain.success.title">
            <translation>Deux kilos de marge, c’est stable</translation>
        </message>
        <message id="onboarding.paceMaintain.title">
            <translation>Garder votre poids</translation>
        </message>
        <message id="onboarding.paceMuscle.intro.body">
            <translation>L’entraînement donne le signal, les protéines le matériau, et le repos fait le travail. Aucun des trois ne s’accélère, mais chacun se travaille au quotidien.</translation>
        </message>
        <message id="onboarding.paceMuscle.intro.kicker">
            <translation>Pourquoi le rythme compte</translation>
        </message>
        <message id="onboarding.paceMuscle.intro.title">
            <translation>Le muscle prend son temps</translation>
        </message>
        <message id="onboarding.paceMuscle.protein.body">
            <translation>Vos muscles se reconstruisent sans cesse. Avec assez de protéines, ils sortent un peu plus forts de l’entraînement. Trois ou quatre portions par jour conviennent bien.</translation>
        </message>
        <message id="onboarding.paceMuscle.protein.kicker">
            <translation>Protéines</translation>
        </message>
        <message id="onboarding.paceMuscle.protein.sources">
            <translation>Œufs, yaourt, poisson, volaille, tofu, haricots et lentilles en sont de bonnes sources. En cas de maladie des reins, demandez d’abord à votre médecin.</translation>
        </message>
        <message id="onboarding.paceMuscle.protein.target">
            <translation>**Environ 1,6 g par kilo de poids** et par jour. Au-delà, le bénéfice est minime.</translation>
        </message>
        <message id="onboarding.paceMuscle.protein.title">
            <translation>Le matériau des muscles</translation>
        </message>
        <message id="onboarding.paceMuscle.surplus.aggressive.body">
            <translation>Le muscle ne se construit pas plus vite : seule la graisse augmente.</translation>
        </message>
        <message id="onboarding.paceMuscle.surplus.aggressive.tag">
            <translation>Trop</translation>
        </message>
        <message id="onboarding.paceMuscle.surplus.aggressive.title">
            <translation>Plus de 500 kcal (2 100 kJ)</translation>
        </message>
        <message id="onboarding.paceMuscle.surplus.body">
            <translation>Le muscle se construit mieux avec un peu d’énergie en réserve. Tout est dans la quantité.</translation>
        </message>
        <message id="onboarding.paceMuscle.surplus.kicker">
            <translation>Énergie</translation>
        </message>
        <message id="onboarding.paceMuscle.surplus.lean.body">
            <translation>Assez pour construire, avec peu de graisse en plus.</translation>
        </message>
        <message id="onboarding.paceMuscle.surplus.lean.tag">
            <translation>Conseillé</translation>
        </message>
        <message id="onboarding.paceMuscle.surplus.lean.title">
            <translation>200 à 300 kcal de plus (840 à 1 250 kJ)</translation>
        </message>
        <message id="onboarding.paceMuscle.surplus.title">
            <translation>Un peu plus que votre dépense</translation>
        </message>
        <message id="onboarding.paceMuscle.timeline.body">
            <translation>Vous soulèverez plus lourd après quelques semaines. Dans le miroir, comptez deux à trois mois. Les débutants progressent le plus vite ; ensuite cela ralentit pour tout le monde.</translation>
        </message>
        <message id="onboarding.paceMuscle.timeline.kicker">
            <translation>À quoi s’attendre</translation>
        </message>
        <message id="onboarding.paceMuscle.timeline.studies">
            <translation>**Des études sur des débutants** montrent que la force augmente dès les premières semaines, avant que le muscle grossisse à vue d’œil : les nerfs apprennent d’abord.</translation>
        </message>
        <message id="onboarding.paceMuscle.timeline.title">
            <translation>D’abord plus fort, puis plus musclé</translation>
        </message>
        <message id="onboarding.paceMuscle.title">
            <translation>Prendre du muscle</translation>
        </message>
        <message id="onboarding.paceMuscle.training.body">
            <translation>Deux ou trois séances de musculation par semaine sont un bon début. Vous débutez ou avez un souci de santé ? Demandez d’abord à un médecin ou à un coach.</translation>
        </message>
        <message id="onboarding.paceMuscle.training.consistency.body">
            <translation>Des séances courtes et régulières valent mieux qu’une longue de temps en temps.</translation>
        </message>
        <message id="onboarding.paceMuscle.training.consistency.title">
            <translation>Semaine après semaine</translation>
        </message>
        <message id="onboarding.paceMuscle.training.kicker">
            <translation>Entraînement</translation>
        </message>
        <message id="onboarding.paceMuscle.training.overload.body">
            <translation>Une répétition de plus, ou un peu plus lourd.</translation>
        </message>
        <message id="onboarding.paceMuscle.training.overload.title">
            <translation>Un peu plus à chaque fois</translation>
        </message>
        <message id="onboarding.paceMuscle.training.recovery.body">
            <translation>Laissez environ deux jours aux mêmes muscles, et dormez bien.</translation>
        </message>
        <message id="onboarding.paceMuscle.training.recovery.title">
            <translation>Du repos entre les séances</translation>
        </message>
        <message id="onboarding.paceMuscle.training.title">
            <translation>Le signal de la croissance musculaire</translation>
        </message>
    </context>
</TS>
