<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="fr">
    <context>
        <name />
        <message id="Add food">
            <translation>Ajouter un aliment</translation>
        </message>
        <message id="Added to Favorites">
            <translation>Ajouté aux favoris</translation>
        </message>
        <message id="Barcode">
            <translation>Code-barres</translation>
        </message>
        <message id="common_action_update">
            <translation>Renommer</translation>
        </message>
        <message id="Delete">
            <translation>Supprimer</translation>
        </message>
        <message id="Describe meal">
            <translation>Décrire un repas</translation>
        </message>
        <message id="Deselect">
            <translation>Désélectionner</translation>
        </message>
        <message id="Detailed nutritional information">
            <translation>Valeurs nutritionnelles</translation>
        </message>
        <message id="Discard">
            <translation>Abandonner</translation>
        </message>
        <message id="Discard food?">
            <translation>Abandonner la saisie ?</translation>
        </message>
        <message id="discard.changes">
            <translation>Abandonner les modifications ?</translation>
        </message>
        <message id="discard.changes.text">
            <translation>La quantité ne changera pas.</translation>
        </message>
        <message id="discard.description">
            <translation>Abandonner la description ?</translation>
        </message>
        <message id="discard.description.text">
            <translation>Ce que vous avez écrit sera perdu.</translation>
        </message>
        <message id="discard.foods" numerus="yes">
            <translation>
                <numerusform>L’aliment choisi sera perdu.</numerusform>
                <numerusform>Les %n aliments choisis seront perdus.</numerusform>
            </translation>
        </message>
        <message id="details_add_food">
            <translation>Ajouter au journal</translation>
        </message>
        <message id="details_add_meal">
            <translation>Ajouter ce repas</translation>
        </message>
        <message id="Edit food">
            <translation>Modifier l’aliment</translation>
        </message>
        <message id="favorite_meal_edit_title_placeholder">
            <translation>Nom du repas</translation>
        </message>
        <message id="favorite_meal_popup_button_add">
            <translation>Ajouter aux favoris</translation>
        </message>
        <message id="favorite_meal_popup_subtitle">
            <translation>Nouveau repas favori</translation>
        </message>
        <message id="favorite_remove">
            <translation>Retirer des favoris</translation>
        </message>
        <message id="Favorites">
            <translation>Favoris</translation>
        </message>
        <message id="food_load_failed">
            <translation>Cet aliment n’a pas pu être chargé.</translation>
        </message>
        <message id="Log to journal">
            <translation>Ajouter au journal</translation>
        </message>
        <message id="Mark foods as favorite to find them here">
            <translation>Ajoutez des aliments à vos favoris pour les retrouver ici</translation>
        </message>
        <message id="meal_action_change_meal_type">
            <translation>Changer de repas</translation>
        </message>
        <message id="meal_action_more">
            <translation>Plus d’actions pour %1</translation>
        </message>
        <message id="meal_options">
            <translation>Plus d’actions</translation>
        </message>
        <message id="meal_action_remove">
            <translation>Retirer</translation>
        </message>
        <message id="meal_action_set_quantity">
            <translation>Modifier la quantité</translation>
        </message>
        <message id="meal_addFood">
            <translation>Ajouter un aliment</translation>
        </message>
        <message id="meal_favorite_saved">
            <translation>Ajouté aux favoris</translation>
        </message>
        <message id="meal_recap_empty">
            <translation>Rien dans ce repas pour l’instant. Ajoutez un aliment avec le bouton +.</translation>
        </message>
        <message id="meal_section_ingredients">
            <translation>Ingrédients</translation>
        </message>
        <message id="meal_section_foods">
            <translation>Aliments</translation>
        </message>
        <message id="No favorites yet">
            <translation>Pas encore de favoris</translation>
        </message>
        <message id="No nutrition data">
            <translation>Aucune donnée nutritionnelle pour cet aliment.</translation>
        </message>
        <message id="No recent foods yet">
            <translation>Pas encore d’aliments récents</translation>
        </message>
        <message id="quantity_confirm">
            <translation>Confirmer la quantité</translation>
        </message>
        <message id="quantity_decimal">
            <translation>Virgule</translation>
        </message>
        <message id="quantity_delete">
            <translation>Effacer le dernier caractère</translation>
        </message>
        <message id="quantity_doubt">
            <translation>Cela fait %1. Si c’est exact, confirmez une seconde fois.</translation>
        </message>
        <message id="quantity_impossible">
            <translation>Cela fait %1 : personne ne peut en manger autant.</translation>
        </message>
        <message id="quantity_fraction">
            <translation>Barre de fraction</translation>
        </message>
        <message id="quantity_less">
            <translation>Moins</translation>
        </message>
        <message id="quantity_more">
            <translation>Plus</translation>
        </message>
        <message id="quantity_servings">
            <translation>Portions</translation>
        </message>
        <message id="quantity_title">
            <translation>Quantité</translation>
        </message>
        <message id="review_empty">
            <translation>Rien à vérifier pour l’instant. Ajoutez un aliment avec le bouton +.</translation>
        </message>
        <message id="Save as favorite">
            <translation>Ajouter aux favoris</translation>
        </message>
        <message id="Save changes">
            <translation>Enregistrer</translation>
        </message>
        <message id="Scan meal">
            <translation>Photographier un repas</translation>
        </message>
        <message id="Search">
            <translation>Recherche</translation>
        </message>
        <message id="Search food">
            <translation>Chercher un aliment</translation>
        </message>
        <message id="Search food &amp; beverage">
            <translation>Un aliment, une boisson</translation>
        </message>
        <message id="Search results">
            <translation>Résultats</translation>
        </message>
        <message id="search_failed_message">
            <translation>Votre saisie est conservée. Vérifiez votre connexion et réessayez.</translation>
        </message>
        <message id="search_failed_title">
            <translation>La recherche est indisponible pour le moment</translation>
        </message>
        <message id="search_no_results_message">
            <translation>Essayez un autre mot, ou un mot plus simple.</translation>
        </message>
        <message id="search_no_results_title">
            <translation>Aucun résultat</translation>
        </message>
        <message id="search_recently_added_header">
            <translation>Ajoutés récemment</translation>
        </message>
        <message id="Select">
            <translation>Sélectionner</translation>
        </message>
        <message id="Serving">
            <translation>Portion</translation>
        </message>
        <message id="Type an ingredient or a dish">
            <translation>Saisissez un ingrédient ou un plat</translation>
        </message>
        <message id="Your food">
            <translation>Vos aliments</translation>
        </message>
        <message id="What do you eat?">
            <translation>Qu’avez‑vous mangé ?</translation>
        </message>
        <message id="Continue">
            <translation>Continuer</translation>
        </message>
        <message id="ex. Roasted chicken, 1 avocado, 100g of sweet potato, half of a banana">
            <translation>Ex. : poulet rôti, 1 avocat, 100 g de patate douce, une demi-banane</translation>
        </message>
        <message id="Analyzing the meal">
            <translation>Analyse du repas</translation>
        </message>
        <message id="Retry">
            <translation>Réessayer</translation>
        </message>
        <message id="analysisError.notFood.title">
            <translation>Aucun aliment sur cette photo</translation>
        </message>
        <message id="analysisError.notFood.subtitle">
            <translation>Rien n’y ressemble à un aliment. Prenez-en une autre, ou dites ce que vous avez mangé.</translation>
        </message>
        <message id="analysisError.retakePhoto">
            <translation>Prendre une autre photo</translation>
        </message>
        <message id="analysisError.hardToGuess.title">
            <translation>Cette photo est difficile à lire</translation>
        </message>
        <message id="analysisError.hardToGuess.subtitle">
            <translation>Réessayez d’en haut, d’un peu plus près et avec plus de lumière.</translation>
        </message>
        <message id="analysisError.noFoodInText.title">
            <translation>Aucun aliment trouvé dans votre texte</translation>
        </message>
        <message id="analysisError.noFoodInText.subtitle">
            <translation>Nommez ce que vous avez mangé, par exemple « 2 œufs et du pain ».</translation>
        </message>
        <message id="analysisError.rewriteDescription">
            <translation>Modifier le texte</translation>
        </message>
        <message id="analysisError.failed.title">
            <translation>Pas de réponse cette fois</translation>
        </message>
        <message id="analysisError.failed.subtitle">
            <translation>Rien n’est perdu. Réessayez dans un instant.</translation>
        </message>
        <message id="meal">
            <translation>Repas</translation>
        </message>
        <message id="barcode">
            <translation>Code-barres</translation>
        </message>
        <message id="Capture a photo of your ingredients or a meal">
            <translation>Photographiez vos ingrédients ou un repas</translation>
        </message>
        <message id="Scan a barcode or a label">
            <translation>Scannez un code-barres ou une étiquette</translation>
        </message>
        <message id="Camera access needed">
            <translation>Accès à la caméra requis</translation>
        </message>
        <message id="Allow camera access to take photos and scan barcodes">
            <translation>La caméra ne s’ouvre pas. Un autre programme l’utilise peut-être.</translation>
        </message>
        <message id="camera_missing_title">
            <translation>Aucune caméra trouvée</translation>
        </message>
        <message id="camera_missing_photo">
            <translation>Choisissez une photo de votre repas, ou déposez-la ici.</translation>
        </message>
        <message id="camera_missing_barcode">
            <translation>Choisissez une photo du code-barres, ou déposez-la ici.</translation>
        </message>
        <message id="camera_choose_picture">
            <translation>Choisir une image</translation>
        </message>
        <message id="camera_take_photo">
            <translation>Prendre une photo</translation>
        </message>
        <message id="camera_light">
            <translation>Lumière</translation>
        </message>
        <message id="pictures_filter">
            <translation>Images</translation>
        </message>
        <message id="picture_unreadable">
            <translation>Cette image ne s’ouvre pas. Enregistrez-la en JPEG ou essayez-en une autre.</translation>
        </message>
        <message id="photo_service_title">
            <translation>La reconnaissance des photos n’est pas configurée</translation>
        </message>
        <message id="photo_service_message">
            <translation>La reconnaissance des photos passe par un service en ligne, qui n’est pas configuré. Aucune photo n’est envoyée. Décrivez plutôt votre repas en quelques mots.</translation>
        </message>
        <message id="barcode_nomatches_title">
            <translation>Ce produit n’est pas encore connu</translation>
        </message>
        <message id="barcode_nomatches_subtitle">
            <translation>Le code-barres a été lu, mais il n’est pas dans notre liste.</translation>
        </message>
        <message id="barcode_nomatches_take_photo">
            <translation>Prendre une photo à la place</translation>
        </message>
        <message id="barcode_nomatches_close">
            <translation>En scanner un autre</translation>
        </message>
        <message id="barcode_failed_title">
            <translation>La recherche est indisponible pour le moment</translation>
        </message>
        <message id="barcode_failed_subtitle">
            <translation>Le code-barres a été lu, mais le produit n’a pas pu être recherché.</translation>
        </message>
        <message id="barcode_picture_nothing">
            <translation>Aucun code-barres sur cette image. Essayez-en une plus nette, prise de face.</translation>
        </message>
        <message id="common_action_settings">
            <translation>Réglages</translation>
        </message>
        <message id="favorite_meal_popup_title">
            <translation>Garder ce repas ?</translation>
        </message>
        <message id="favorite_meal_popup_description">
            <translation>Ajoutez-le aux favoris : la prochaine fois, tout s’ajoutera d’un coup.</translation>
        </message>
        <message id="barcode.scan.error.title">
            <translation>Impossible de scanner</translation>
        </message>
        <message id="barcode.scan.error.device">
            <translation>Aucune caméra n’a été trouvée.</translation>
        </message>
        <message id="barcode.scan.error.settings">
            <translation>La caméra ne s’ouvre pas. Choisissez-en une autre dans les réglages.</translation>
        </message>
    </context>
</TS>
