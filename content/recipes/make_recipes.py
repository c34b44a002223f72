#!/usr/bin/env python3
"""Makes what the application and its service read from the recipe book.

make_recipes.py FOLDER writes into it
  recipes.json                        ingredients, recipes and collections in the words of the recipe service
  nomivo_initial_content_db.realm     the recipes that the application has without any service (see RecipeCatalogue)
Energy and nutrients are computed from the food table.
"""
import json
import re
import sqlite3
import sys
from pathlib import Path

from book import FAMILIES, TRACES, BookError, read_book, read_programs
from promises import read_collections

FORMAT_VERSION = 3  # of the catalogue

# Nutrients of the food table, as records call them; the table counts vitamin C in milligrams, records in micrograms.
NUTRIENTS = {
    "calories": "calories", "carbohydrate": "carbohydrate", "protein": "protein", "fat": "fat", "calcium": "calcium",
    "cholesterol": "cholesterol", "fiber": "fiber", "iron": "iron", "potassium": "potassium", "sodium": "sodium",
    "sugar": "sugar", "monounsaturatedFat": "monounsaturated_fat", "polyunsaturatedFat": "polyunsaturated_fat",
    "saturatedFat": "saturated_fat", "vitaminA": "vitamin_a", "vitaminC": "vitamin_c", "vitaminD": "vitamin_d"}
UNITS = {"vitaminC": 1000}

# What an ingredient is rich in: 30 % of what a person needs in a day, in 100 g. A pinch of it doesn't count.
BOOSTERS = [
    (1, "fiber", 6, "Fiber", "Fibres"), (2, "protein", 15, "Protein", "Protéines"),
    (3, "vitaminC", 24_000, "Vitamin C", "Vitamine C"), (4, "vitaminA", 240, "Vitamin A", "Vitamine A"),
    (5, "vitaminD", 1.5, "Vitamin D", "Vitamine D"), (6, "calcium", 240, "Calcium", "Calcium"),
    (7, "iron", 4.2, "Iron", "Fer"), (8, "potassium", 600, "Potassium", "Potassium")]
LEAST_EATEN = 20

# Diets in the numbers of the service, with what they leave out.
MEAT, FISH, ANIMAL = {"meat"}, {"fish", "shellfish", "molluscs"}, {"milk", "egg", "animal"}
DIETS = {0: set(), 1: set(), 2: MEAT | FISH, 3: MEAT | FISH | ANIMAL, 4: MEAT}


def capital(text):
    return text[:1].upper() + text[1:]


def names(english, french):
    """In both languages. No line ends before French punctuation, nor between a figure and its unit."""
    return [{"locale": locale, "name": re.sub(r"(?<=\d) (?=°|%)| (?=[:;!?»])|(?<=«) ", "\u00a0", name)}
            for locale, name in (("en", english), ("fr", french))]


def codes(numbers):
    return "|" + "".join(f"{number}|" for number in numbers)


def ingredient_record(ingredient, foods, eaten):
    food, factor = foods[ingredient.food], ingredient.eaten
    nutrients = {key: round((food[source] or 0) * factor * UNITS.get(key, 1), 3) for key, source in NUTRIENTS.items()}
    boosters = [{"id": key, "names": names(english, french)} for key, nutrient, least, english, french in BOOSTERS
                if nutrients[nutrient] >= least and eaten >= LEAST_EATEN]
    # Steps call what is measured by its plural name, which is the short one: "canned chickpeas", "the chickpeas".
    in_steps = names(capital(ingredient.english), capital(ingredient.french))
    # How the ingredient is counted: 0 in millilitres, 2 in grams, 5 in eggs.
    portioning = 0 if ingredient.density else 5 if "egg" in ingredient.tags and "egg" in ingredient.english else 2
    return {"id": ingredient.id, "names": names(*map(capital, ingredient.listed)), "pluralNames": in_steps,
            "portioning": portioning,
            "instructionArticleFrenchSingular": ingredient.article,
            "instructionArticleFrenchPlural": ingredient.article, "foodBoosters": boosters, **nutrients,
            "season": 0, "peakSeason": 0}


class Wordings:
    """Actions have ids; one wording is one action."""

    def __init__(self):
        self.ids = {}

    def action(self, english, french):
        if not english and not french:
            return None
        return {"id": self.ids.setdefault((english, french), len(self.ids) + 1), "text": names(english, french)}


def step_record(step, ingredients, wordings):
    record = {"article": 2 if step.ingredients else 0, "cookTime": step.cook, "waitTime": step.wait,
              "ingredients": [{"id": ingredients[name].id} for name in step.ingredients]}
    for key, place in (("action", 0), ("additionalAction", 1)):
        if action := wordings.action(step.english[place], step.french[place]):
            record[key] = action
    return record


def recipe_record(recipe, ingredients, checker, wordings):
    tags = set().union(*(ingredients[name].tags for name in recipe.amounts))
    diets = sorted(diet for diet, left_out in DIETS.items() if not tags & left_out)
    record = {
        "id": recipe.id, "names": names(recipe.english, recipe.french), "family": FAMILIES.index(recipe.family),
        "mealTypes": recipe.meals, "flatMealTypes": codes(recipe.meals), "diets": diets, "flatDiets": codes(diets),
        "calories": round(checker.dish(recipe).per_serving()["calories"]), "prepTime": recipe.prep,
        "cookTime": recipe.cook, "waitTime": recipe.wait, "prepAndCookTime": recipe.prep + recipe.cook, "servings": recipe.servings,
        "ingredients": [{"weightOrVolume": amount, "ingredient": ingredients[name].id}
                        for name, amount in recipe.amounts.items()],
        "instructions": [step_record(step, ingredients, wordings) for step in recipe.steps],
        "allergens": sorted(allergen for allergen, traces in TRACES.items() if tags & traces)}
    if recipe.description:
        record["descriptions"] = names(*recipe.description)
    return record


def write_catalogue(path, ingredients, recipes, exclusions):
    """The tables that RecipeCatalogue reads. Times are seconds there."""
    def text(value):
        return json.dumps(value, ensure_ascii=False, separators=(",", ":"))

    def stored(value):
        return text(value) if isinstance(value, (list, dict)) else value

    def in_seconds(step):
        return {**step, "cookTime": step["cookTime"] * 60, "waitTime": step["waitTime"] * 60,
                "ingredients": [one["id"] for one in step["ingredients"]]}

    def table(name, rows):
        columns = ", ".join(f'"{column}"' + (" PRIMARY KEY" if column in ("id", "reason") else "") for column in rows[0])
        database.execute(f"CREATE TABLE {name} ({columns})")
        database.executemany(f"INSERT INTO {name} VALUES ({', '.join('?' * len(rows[0]))})",
                             [[stored(value) for value in row.values()] for row in rows])

    path.unlink(missing_ok=True)
    database = sqlite3.connect(path)
    # What no table of foods speaks of is unknown.
    table("RMIngredient", [{**one, "addedSugar": None, "transFat": None} for one in ingredients])
    table("RMRecipe", [{
        **{key: one[key] for key in ("id", "calories", "names", "ingredients", "flatDiets", "flatMealTypes", "family", "servings")},
        **{key: one[key] * 60 for key in ("prepAndCookTime", "prepTime", "cookTime", "waitTime")},
        "instructions": [in_seconds(step) for step in one["instructions"]]} for one in recipes])
    table("Exclusion", exclusions)
    database.execute(f"PRAGMA user_version = {FORMAT_VERSION}")
    database.commit()
    database.execute("VACUUM")
    database.close()


def main(folder):
    ingredients, recipes, checker = read_book()
    eaten = {name: max((one.amounts.get(name, 0) for one in recipes.values()), default=0) for name in ingredients}
    ingredient_records = [ingredient_record(one, checker.foods, eaten[one.english]) for one in ingredients.values()]
    wordings = Wordings()
    recipe_records = [recipe_record(one, ingredients, checker, wordings)
                      for one in sorted(recipes.values(), key=lambda one: one.id)]
    reasons = {**TRACES, **read_programs()}
    exclusions = [{"reason": reason, "ingredientIds": [one.id for one in ingredients.values() if one.tags & tags]}
                  for reason, tags in reasons.items()]

    write_catalogue(folder / "nomivo_initial_content_db.realm", ingredient_records, recipe_records, exclusions)
    book = {"ingredients": ingredient_records, "recipes": recipe_records, "collections": read_collections(recipes, ingredients, checker),
            "advent": [one.id for one in recipes.values() if one.book == "advent"]}
    (folder / "recipes.json").write_text(json.dumps(book, ensure_ascii=False, separators=(",", ":")), encoding="utf-8")


if __name__ == "__main__":
    try:
        main(Path(sys.argv[1]))
    except BookError as error:
        sys.exit(str(error))
