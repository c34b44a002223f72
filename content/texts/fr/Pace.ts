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
            <translation>Vous atteignez %1 %2 d’ici le %3</translation>
        </message>
        <message id="onboarding.weightTarget.reach.aggressive">
            <translation>C’est plus rapide que ce qui est bon pour vous</translation>
        </message>
        <message id="onboarding.weightTarget.reachBody.gain.aggressive">
            <translation>Ce serait surtout de la graisse. Prenez plus de semaines, ou parlez-en d’abord à un médecin.</translation>
        </message>
        <message id="onboarding.weightTarget.reachBody.gain.ambitious">
            <translation>Vous mangerez nettement plus qu’aujourd’hui. Répartissez sur la journée.</translation>
        </message>
        <message id="onboarding.weightTarget.reachBody.gain.gentle">
            <translation>Un peu plus dans l’assiette suffit.</translation>
        </message>
        <message id="onboarding.weightTarget.reachBody.gain.recommended">
            <translation>Assez lent pour que tout ne soit pas de la graisse.</translation>
        </message>
        <message id="onboarding.weightTarget.reachBody.lose.aggressive">
            <translation>À cette vitesse, on perd aussi du muscle et le poids revient plus facilement. Prenez plus de semaines, ou parlez-en d’abord à un médecin.</translation>
        </message>
        <message id="onboarding.weightTarget.reachBody.lose.ambitious">
            <translation>Faisable, mais les portions plus petites se sentiront. Mangez assez de protéines.</translation>
        </message>
        <message id="onboarding.weightTarget.reachBody.lose.gentle">
            <translation>Facile à tenir. Vos repas changent à peine.</translation>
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
            <translation>Le muscle ne pousse pas si vite : le reste serait de la graisse. Prenez plus de semaines.</translation>
        </message>
        <message id="onboarding.weightTarget.reachBody.muscle.ambitious">
            <translation>Possible pour qui débute et s’entraîne dur. Une partie sera de la graisse.</translation>
        </message>
        <message id="onboarding.weightTarget.reachBody.muscle.gentle">
            <translation>Sec et patient. Idéal si vous vous entraînez depuis des années.</translation>
        </message>
        <message id="onboarding.weightTarget.reachBody.muscle.recommended">
            <translation>À peu près la vitesse à laquelle le muscle se construit avec un entraînement régulier.</translation>
        </message>
        <message id="onboarding.weightTarget.subtitle">
            <translation>Choisissez les semaines. Le rythme en %1 par semaine en découle.</translation>
        </message>
        <message id="onboarding.weightTarget.title.gain">
            <translation>À quel rythme voulez-vous le prendre ?</translation>
        </message>
        <message id="onboarding.weightTarget.title.keep">
            <translation>Combien de temps votre plan doit-il durer ?</translation>
        </message>
        <message id="onboarding.weightTarget.title.lose">
            <translation>À quel rythme voulez-vous le perdre ?</translation>
        </message>
        <message id="onboarding.weightTarget.title.muscle">
            <translation>Combien de temps vous donnez-vous ?</translation>
        </message>
    </context>
</TS>
