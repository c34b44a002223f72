<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en">
    <context>
        <name />
        <message id="dailyPick">
            <translation>Recipe of the day</translation>
        </message>
        <message id="dish_contains">
            <translation>Contains %1</translation>
        </message>
        <message id="dish_not_while_pregnant">
            <translation>Avoid during pregnancy</translation>
        </message>
        <message id="favorites_empty_subtitle">
            <translation>Click the heart on a recipe, and you’ll find it here.</translation>
        </message>
        <message id="favorites_empty_title">
            <translation>No favorites yet</translation>
        </message>
        <message id="filters.clearAll">
            <translation>Clear all</translation>
        </message>
        <message id="filters.showAllRecipes">
            <translation>Show all recipes</translation>
        </message>
        <message id="filters.title">
            <translation>Filters</translation>
        </message>
        <message id="Meal.type.breakfast">
            <translation>Breakfast</translation>
        </message>
        <message id="Meal.type.lunch">
            <translation>Lunch</translation>
        </message>
        <message id="meal_filter_calories_800">
            <translation>%1+</translation>
        </message>
        <message id="meal_filter_calories_range">
            <translation>%1–%2</translation>
        </message>
        <message id="meal_filter_category">
            <translation>Course</translation>
        </message>
        <message id="meal_filter_diet">
            <translation>Diet</translation>
        </message>
        <message id="meal_filter_energy">
            <translation>Energy</translation>
        </message>
        <message id="meal_filter_preparationTime">
            <translation>Time</translation>
        </message>
        <message id="meal_filter_time_15">
            <translation>Up to 15 min</translation>
        </message>
        <message id="meal_filter_time_15_30">
            <translation>15–30 min</translation>
        </message>
        <message id="meal_filter_time_30_45">
            <translation>30–45 min</translation>
        </message>
        <message id="meal_filter_time_45">
            <translation>Over 45 min</translation>
        </message>
        <message id="meal_filters">
            <translation>Filters</translation>
        </message>
        <message id="meal_section_recipes">
            <translation>Dishes</translation>
        </message>
        <message id="Meals.boosters.title">
            <translation>Food boosters</translation>
        </message>
        <message id="Meals.instructions">
            <translation>Steps</translation>
        </message>
        <message id="Meals.instructions.and">
            <translation>and</translation>
        </message>
        <message id="Meals.instructions.articles.elided">
            <translation>the </translation>
        </message>
        <message id="Meals.instructions.articles.elided.of">
            <translation>of </translation>
        </message>
        <message id="Meals.instructions.articles.elidedPlural">
            <translation>the </translation>
        </message>
        <message id="Meals.instructions.articles.elidedPlural.of">
            <translation>of </translation>
        </message>
        <message id="Meals.instructions.articles.feminine">
            <translation>the </translation>
        </message>
        <message id="Meals.instructions.articles.feminine.of">
            <translation>of </translation>
        </message>
        <message id="Meals.instructions.articles.masculine">
            <translation>the </translation>
        </message>
        <message id="Meals.instructions.articles.masculine.of">
            <translation>of </translation>
        </message>
        <message id="Meals.instructions.articles.plural">
            <translation>the </translation>
        </message>
        <message id="Meals.instructions.articles.plural.of">
            <translation>of </translation>
        </message>
        <message id="Meals.instructions.cook.during">
            <translation>for %1</translation>
        </message>
        <message id="Meals.instructions.overnight">
            <translation>overnight (%1)</translation>
        </message>
        <message id="nutritional_information">
            <translation>Nutrition</translation>
        </message>
        <message id="portions_less">
            <translation>Fewer servings</translation>
        </message>
        <message id="portions_more">
            <translation>More servings</translation>
        </message>
        <message id="Recipe.family.dessert">
            <translation>Dessert</translation>
        </message>
        <message id="Recipe.family.dish">
            <translation>Main</translation>
        </message>
        <message id="Recipe.family.starter">
            <translation>Starter</translation>
        </message>
        <message id="recipe_cook_time">
            <translation>%1 cooking</translation>
        </message>
        <message id="recipe_prep_time">
            <translation>%1 prep</translation>
        </message>
        <message id="recipe_wait_time">
            <translation>%1 waiting</translation>
        </message>
        <message id="recipes.title">
            <translation>Recipes</translation>
        </message>
        <message id="recipes_failed_text">
            <translation>Check your connection and try again.</translation>
        </message>
        <message id="recipes_failed_title">
            <translation>Recipes couldn’t be loaded</translation>
        </message>
        <message id="recipes_nothing_found">
            <translation>No recipes found</translation>
        </message>
        <message id="recipes_nothing_found_avoided">
            <translation>Recipes with foods you avoid are left out.</translation>
        </message>
        <message id="recipes_nothing_found_text">
            <translation>Try another word, or fewer filters.</translation>
        </message>
        <message id="recipes_refresh">
            <translation>Refresh</translation>
        </message>
        <message id="recipes_search_failed">
            <translation>The search didn’t work</translation>
        </message>
        <message id="recipes_section_favorites">
            <translation>Favorite recipes</translation>
        </message>
        <message id="search.placeholder">
            <translation>Recipe or ingredient</translation>
        </message>
        <message id="Something went wrong">
            <translation>Something went wrong</translation>
        </message>
        <message id="track_meal">
            <translation>Add to journal</translation>
        </message>
        <message id="track_this_meal">
            <translation>Add to journal</translation>
        </message>
        <message id="track_this_recipe">
            <translation>Add to journal</translation>
        </message>
    </context>
</TS>
