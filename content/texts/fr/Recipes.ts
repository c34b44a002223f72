<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="fr">
    <context>
        <name />
        <message id="dailyPick">
            <translation>Recette du jour</translation>
        </message>
        <message id="dish_contains">
            <translation>Contient : %1</translation>
        </message>
        <message id="dish_not_while_pregnant">
            <translation>À éviter pendant la grossesse</translation>
        </message>
        <message id="favorites_empty_subtitle">
            <translation>Cliquez sur le cœur d’une recette pour la retrouver ici.</translation>
        </message>
        <message id="favorites_empty_title">
            <translation>Pas encore de favoris</translation>
        </message>
        <message id="filters.clearAll">
            <translation>Tout effacer</translation>
        </message>
        <message id="filters.showAllRecipes">
            <translation>Voir toutes les recettes</translation>
        </message>
        <message id="filters.title">
            <translation>Filtres</translation>
        </message>
        <message id="Meal.type.breakfast">
            <translation>Petit-déjeuner</translation>
        </message>
        <message id="Meal.type.lunch">
            <translation>Déjeuner</translation>
        </message>
        <message id="meal_filter_calories_800">
            <translation>%1 et plus</translation>
        </message>
        <message id="meal_filter_calories_range">
            <translation>%1–%2</translation>
        </message>
        <message id="meal_filter_category">
            <translation>Type de plat</translation>
        </message>
        <message id="meal_filter_diet">
            <translation>Régime</translation>
        </message>
        <message id="meal_filter_energy">
            <translation>Énergie</translation>
        </message>
        <message id="meal_filter_preparationTime">
            <translation>Temps</translation>
        </message>
        <message id="meal_filter_time_15">
            <translation>Jusqu’à 15 min</translation>
        </message>
        <message id="meal_filter_time_15_30">
            <translation>15–30 min</translation>
        </message>
        <message id="meal_filter_time_30_45">
            <translation>30–45 min</translation>
        </message>
        <message id="meal_filter_time_45">
            <translation>Plus de 45 min</translation>
        </message>
        <message id="meal_filters">
            <translation>Filtres</translation>
        </message>
        <message id="meal_section_recipes">
            <translation>Les plats</translation>
        </message>
        <message id="Meals.boosters.title">
            <translation>Alliés santé</translation>
        </message>
        <message id="Meals.instructions">
            <translation>Préparation</translation>
        </message>
        <message id="Meals.instructions.and">
            <translation>et</translation>
        </message>
        <message id="Meals.instructions.articles.elided">
            <translation>l’</translation>
        </message>
        <message id="Meals.instructions.articles.elided.of">
            <translation>d’</translation>
        </message>
        <message id="Meals.instructions.articles.elidedPlural">
            <translation>les </translation>
        </message>
        <message id="Meals.instructions.articles.elidedPlural.of">
            <translation>d’</translation>
        </message>
        <message id="Meals.instructions.articles.feminine">
            <translation>la </translation>
        </message>
        <message id="Meals.instructions.articles.feminine.of">
            <translation>de </translation>
        </message>
        <message id="Meals.instructions.articles.masculine">
            <translation>le </translation>
        </message>
        <message id="Meals.instructions.articles.masculine.of">
            <translation>de </translation>
        </message>
        <message id="Meals.instructions.articles.plural">
            <translation>les </translation>
        </message>
        <message id="Meals.instructions.articles.plural.of">
            <translation>de </translation>
        </message>
        <message id="Meals.instructions.cook.during">
            <translation>pendant %1</translation>
        </message>
        <message id="Meals.instructions.overnight">
            <translation>toute la nuit (%1)</translation>
        </message>
        <message id="nutritional_information">
            <translation>Valeurs nutritionnelles</translation>
        </message>
        <message id="portions_less">
            <translation>Moins de portions</translation>
        </message>
        <message id="portions_more">
            <translation>Plus de portions</translation>
        </message>
        <message id="Recipe.family.dessert">
            <translation>Dessert</translation>
        </message>
        <message id="Recipe.family.dish">
            <translation>Plat principal</translation>
        </message>
        <message id="Recipe.family.starter">
            <translation>Entrée</translation>
        </message>
        <message id="recipe_cook_time">
            <translation>%1 de cuisson</translation>
        </message>
        <message id="recipe_prep_time">
            <translation>%1 de prép.</translation>
        </message>
        <message id="recipe_wait_time">
            <translation>%1 d’attente</translation>
        </message>
        <message id="recipes.title">
            <translation>Recettes</translation>
        </message>
        <message id="recipes_failed_text">
            <translation>Vérifiez votre connexion et réessayez.</translation>
        </message>
        <message id="recipes_failed_title">
            <translation>Impossible de charger les recettes</translation>
        </message>
        <message id="recipes_nothing_found">
            <translation>Aucune recette trouvée</translation>
        </message>
        <message id="recipes_nothing_found_avoided">
            <translation>Les recettes qui contiennent ce que vous évitez sont masquées.</translation>
        </message>
        <message id="recipes_nothing_found_text">
            <translation>Essayez un autre mot ou moins de filtres.</translation>
        </message>
        <message id="recipes_refresh">
            <translation>Actualiser</translation>
        </message>
        <message id="recipes_search_failed">
            <translation>La recherche n’a pas abouti</translation>
        </message>
        <message id="recipes_section_favorites">
            <translation>Recettes favorites</translation>
        </message>
        <message id="search.placeholder">
            <translation>Une recette, un ingrédient</translation>
        </message>
        <message id="Something went wrong">
            <translation>Une erreur est survenue</translation>
        </message>
        <message id="track_meal">
            <translation>Ajouter au journal</translation>
        </message>
        <message id="track_this_meal">
            <translation>Ajouter au journal</translation>
        </message>
        <message id="track_this_recipe">
            <translation>Ajouter au journal</translation>
        </message>
    </context>
</TS>
