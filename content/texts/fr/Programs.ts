<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="fr">
    <context>
        <name />
        <message id="Common.readMore">
            <translation>Lire la suite</translation>
        </message>
        <message id="planning_changePlan">
            <translation>Changer</translation>
        </message>
        <message id="planning_mealPlan">
            <translation>Votre programme</translation>
        </message>
        <message id="planning_selectPlan">
            <translation>Choisir un programme</translation>
        </message>
        <message id="planning_today">
            <translation>Aujourd’hui</translation>
        </message>
        <message id="Program.day.aboveGoal">
            <translation>%1 proposées · votre objectif : %2</translation>
        </message>
        <message id="Program.presentation">
            <translation>À propos du programme</translation>
        </message>
        <message id="Program.presentation.currentProgram">
            <translation>Vous suivez ce programme</translation>
        </message>
        <message id="Program.presentation.description.bikini">
            <translation>Des plats pleins de légumes et de fruits, sans beurre, noix de coco, saucisses ni alcool.</translation>
        </message>
        <message id="Program.presentation.description.cardio">
            <translation>Du poisson, des légumes, des noix et de bonnes huiles, avec peu de graisses saturées. Pour manger moins salé, n’ajoutez pas le sel des recettes.</translation>
        </message>
        <message id="Program.presentation.description.detox">
            <translation>Des repas à base d’ingrédients frais, sans alcool, café, lardons ni saucisses.</translation>
        </message>
        <message id="Program.presentation.description.exams">
            <translation>Des repas réguliers qui tiennent au corps pendant les révisions.</translation>
        </message>
        <message id="Program.presentation.description.family">
            <translation>Des plats simples qui plaisent aussi aux enfants.</translation>
        </message>
        <message id="Program.presentation.description.fertility">
            <translation>Des repas variés avec légumes, légumineuses et céréales complètes pour les couples qui souhaitent un enfant.</translation>
        </message>
        <message id="Program.presentation.description.pregnancy">
            <translation>Ce n’est pas le moment de perdre du poids. Si c’est votre objectif, refaites votre plan dans les réglages. Des repas sans poisson cru, viande crue ou saignante, fromage à pâte molle au lait cru ni alcool. Demandez conseil à votre médecin.</translation>
        </message>
        <message id="Program.presentation.description.senior">
            <translation>Des repas savoureux avec assez de protéines et de calcium pour les muscles et les os.</translation>
        </message>
        <message id="Program.presentation.description.smoker">
            <translation>Trois repas rassasiants par jour, sans alcool ni café, pendant l’arrêt du tabac.</translation>
        </message>
        <message id="Program.presentation.description.sport">
            <translation>Des repas sans beurre, saucisses ni alcool, pour qui s’entraîne plusieurs fois par semaine.</translation>
        </message>
        <message id="Program.presentation.description.standard">
            <translation>Des repas variés pour tous les jours, sans rien exclure. Idéal pour commencer.</translation>
        </message>
        <message id="Program.presentation.description.transit">
            <translation>Des repas faciles à digérer, avec les fibres des légumes, des fruits et des céréales complètes.</translation>
        </message>
        <message id="Program.presentation.description.wedding">
            <translation>Des repas simples et légers pour les semaines chargées avant une fête.</translation>
        </message>
        <message id="Program.presentation.description.winter">
            <translation>Des soupes, des plats mijotés et des légumes de saison, pour se réchauffer.</translation>
        </message>
        <message id="Program.presentation.included.groceries">
            <translation>Les courses de chaque repas</translation>
        </message>
        <message id="Program.presentation.included.groceries.subtitle">
            <translation>Tous les ingrédients en une liste, pour autant de convives que vous voulez.</translation>
        </message>
        <message id="Program.presentation.included.plan">
            <translation>Trois repas par jour, toute la semaine</translation>
        </message>
        <message id="Program.presentation.included.plan.subtitle">
            <translation>Prévus selon votre régime, vos allergies et ce programme.</translation>
        </message>
        <message id="Program.presentation.included.recipes">
            <translation>Des recettes pas à pas</translation>
        </message>
        <message id="Program.presentation.included.recipes.subtitle">
            <translation>Chacune avec son énergie et ses nutriments, prête à ajouter au journal.</translation>
        </message>
        <message id="Program.presentation.inludedInPlan">
            <translation>Ce que vous obtenez</translation>
        </message>
        <message id="Program.presentation.startProgram">
            <translation>Commencer ce programme</translation>
        </message>
        <message id="Program.presentation.tailorMealsPreview">
            <translation>Un avant-goût de vos recettes</translation>
        </message>
        <message id="program_name_bikini">
            <translation>Été</translation>
        </message>
        <message id="program_name_cardio">
            <translation>Cœur</translation>
        </message>
        <message id="program_name_detox">
            <translation>Retour à l’essentiel</translation>
        </message>
        <message id="program_name_exams">
            <translation>Examens</translation>
        </message>
        <message id="program_name_family">
            <translation>Famille</translation>
        </message>
        <message id="program_name_fertility">
            <translation>Désir d’enfant</translation>
        </message>
        <message id="program_name_pregnancy">
            <translation>Grossesse</translation>
        </message>
        <message id="program_name_senior">
            <translation>Senior</translation>
        </message>
        <message id="program_name_sport">
            <translation>Sport</translation>
        </message>
        <message id="program_name_standard">
            <translation>Équilibre</translation>
        </message>
        <message id="program_name_stopSmoking">
            <translation>Arrêt du tabac</translation>
        </message>
        <message id="program_name_transit">
            <translation>Transit</translation>
        </message>
        <message id="program_name_wedding">
            <translation>Mariage</translation>
        </message>
        <message id="program_name_winter">
            <translation>Hiver</translation>
        </message>
        <message id="program_subtitle_bikini">
            <translation>Léger et frais</translation>
        </message>
        <message id="program_subtitle_cardio">
            <translation>Du bien pour le cœur</translation>
        </message>
        <message id="program_subtitle_detox">
            <translation>Frais et simple</translation>
        </message>
        <message id="program_subtitle_exams">
            <translation>De l’énergie stable pour les longues journées</translation>
        </message>
        <message id="program_subtitle_family">
            <translation>Un repas pour tous</translation>
        </message>
        <message id="program_subtitle_fertility">
            <translation>Une alimentation variée à deux</translation>
        </message>
        <message id="program_subtitle_pregnancy">
            <translation>Bien manger, sans chercher à maigrir</translation>
        </message>
        <message id="program_subtitle_senior">
            <translation>En forme à tout âge</translation>
        </message>
        <message id="program_subtitle_sport">
            <translation>De l’énergie pour l’entraînement</translation>
        </message>
        <message id="program_subtitle_standard">
            <translation>Un peu de tout</translation>
        </message>
        <message id="program_subtitle_stopSmoking">
            <translation>De bons repas pendant l’arrêt</translation>
        </message>
        <message id="program_subtitle_transit">
            <translation>Doux pour le ventre</translation>
        </message>
        <message id="program_subtitle_wedding">
            <translation>Se sentir bien le jour J</translation>
        </message>
        <message id="program_subtitle_winter">
            <translation>Chaud et réconfortant</translation>
        </message>
        <message id="program_tabbar_item_title">
            <translation>Menus de la semaine</translation>
        </message>
    </context>
</TS>
