<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="fr">
    <context>
        <name />
        <message id="onboarding.weightTarget.cta">
            <translation>Choisir ce rythme</translation>
        </message>
        <message id="onboarding.weightTarget.learnMore">
            <translation>En savoir plus sur le rythme</translation>
        </message>
        <message id="onboarding.weightTarget.perWeek">
            <translation>%1 %2 par semaine</translation>
        </message>
        <message id="onboarding.weightTarget.perWeek.slowly">
            <translation>Cela ferait %1 %2 par semaine. Votre plan va bien plus lentement.</translation>
        </message>
        <message id="onboarding.weightTarget.perWeek.tooFast">
            <translation>Cela ferait %1 %3 par semaine. Votre plan s’en tient à %2 %3.</translation>
        </message>
        <message id="onboarding.weightTarget.pill.aggressive">
            <translation>Trop rapide</translation>
        </message>
        <message id="onboarding.weightTarget.pill.ambitious">
            <translation>Ambitieux</translation>
        </message>
        <message id="onboarding.weightTarget.pill.gentle">
            <translation>Doux</translation>
        </message>
        <message id="onboarding.weightTarget.pill.recommended">
            <translation>Conseillé</translation>
        </message>
        <message id="onboarding.weightTarget.reach">
            <translation>Vous atteindrez %1 %2 %3</translation>
        </message>
        <message id="onboarding.weightTarget.reach.aggressive">
            <translation>C’est trop rapide pour votre santé</translation>
        </message>
        <message id="onboarding.weightTarget.reach.never">
            <translation>Manger moins n’y suffira pas</translation>
        </message>
        <message id="onboarding.weightTarget.reachBody.gain.aggressive">
            <translation>Ce serait surtout de la graisse. Accordez-vous plus de temps, ou parlez-en d’abord à un médecin.</translation>
        </message>
        <message id="onboarding.weightTarget.reachBody.gain.ambitious">
            <translation>Vous mangerez nettement plus qu’aujourd’hui. Répartissez les repas sur la journée.</translation>
        </message>
        <message id="onboarding.weightTarget.reachBody.gain.gentle">
            <translation>Un peu plus dans l’assiette suffit.</translation>
        </message>
        <message id="onboarding.weightTarget.reachBody.gain.recommended">
            <translation>Assez lent pour que tout ne soit pas de la graisse.</translation>
        </message>
        <message id="onboarding.weightTarget.reachBody.later">
            <translation>Plus vite, vous mangeriez moins que ce dont votre corps a besoin au repos. Votre plan ne descend jamais aussi bas.</translation>
        </message>
        <message id="onboarding.weightTarget.reachBody.lose.aggressive">
            <translation>À cette vitesse, on perd aussi du muscle et le poids revient plus facilement. Accordez-vous plus de temps, ou parlez-en d’abord à un médecin.</translation>
        </message>
        <message id="onboarding.weightTarget.reachBody.lose.ambitious">
            <translation>Faisable, mais vous sentirez la différence dans l’assiette. Mangez assez de protéines.</translation>
        </message>
        <message id="onboarding.weightTarget.reachBody.lose.gentle">
            <translation>Facile à tenir, avec des portions plus petites.</translation>
        </message>
        <message id="onboarding.weightTarget.reachBody.lose.recommended">
            <translation>Un rythme régulier que la plupart des gens peuvent tenir.</translation>
        </message>
        <message id="onboarding.weightTarget.reachBody.maintain.aggressive">
            <translation>Votre poids change un peu en chemin.</translation>
        </message>
        <message id="onboarding.weightTarget.reachBody.maintain.ambitious">
            <translation>Votre poids change un peu en chemin.</translation>
        </message>
        <message id="onboarding.weightTarget.reachBody.maintain.gentle">
            <translation>Votre poids reste à peu près le même.</translation>
        </message>
        <message id="onboarding.weightTarget.reachBody.maintain.recommended">
            <translation>Votre poids reste à peu près le même. De petites variations sont normales.</translation>
        </message>
        <message id="onboarding.weightTarget.reachBody.muscle.aggressive">
            <translation>Le muscle ne se construit pas si vite : le reste serait de la graisse. Accordez-vous plus de temps.</translation>
        </message>
        <message id="onboarding.weightTarget.reachBody.muscle.ambitious">
            <translation>Possible pour qui débute et s’entraîne dur. Une partie sera de la graisse.</translation>
        </message>
        <message id="onboarding.weightTarget.reachBody.muscle.gentle">
            <translation>Lentement, et presque sans graisse. Idéal si vous vous entraînez depuis des années.</translation>
        </message>
        <message id="onboarding.weightTarget.reachBody.muscle.recommended">
            <translation>À peu près la vitesse à laquelle le muscle se construit avec un entraînement régulier.</translation>
        </message>
        <message id="onboarding.weightTarget.reachBody.never">
            <translation>Votre corps a déjà besoin de peu d’énergie, et manger moins ne serait pas sain. Bougez davantage, et le poids suivra.</translation>
        </message>
        <message id="onboarding.weightTarget.subtitle">
            <translation>Choisissez le nombre de semaines : le rythme en %1 par semaine s’adapte.</translation>
        </message>
        <message id="onboarding.weightTarget.title.gain">
            <translation>À quel rythme voulez‑vous prendre du poids ?</translation>
        </message>
        <message id="onboarding.weightTarget.title.keep">
            <translation>Combien de temps votre plan doit‑il durer ?</translation>
        </message>
        <message id="onboarding.weightTarget.title.lose">
            <translation>À quel rythme voulez‑vous perdre du poids ?</translation>
        </message>
        <message id="onboarding.weightTarget.title.muscle">
            <translation>Combien de temps voulez‑vous prendre ?</translation>
        </message>
    </context>
</TS>
