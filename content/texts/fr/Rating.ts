<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="fr">
    <context>
        <name />
        <message id="Do you like this app?">
            <translation>Nomivo vous plaît-il ?</translation>
        </message>
        <message id="No">
            <translation>Non</translation>
        </message>
        <message id="Yes">
            <translation>Oui</translation>
        </message>
        <message id="rate.done">
            <translation>Terminé</translation>
        </message>
        <message id="rate.notNow">
            <translation>Pas maintenant</translation>
        </message>
        <message id="rate.review">
            <translation>Écrire un avis</translation>
        </message>
        <message id="rate.review.text">
            <translation>Quelques mots de votre part aident les autres à choisir.</translation>
        </message>
        <message id="rate.stars" numerus="yes">
            <translation>
                <numerusform>%n étoile</numerusform>
                <numerusform>%n étoiles</numerusform>
            </translation>
        </message>
        <message id="rate.text">
            <translation>De « pas pour moi » à « j’adore ».</translation>
        </message>
        <message id="rate.thanks">
            <translation>Merci !</translation>
        </message>
        <message id="rate.title">
            <translation>Combien d’étoiles ?</translation>
        </message>
    </context>
</TS>
