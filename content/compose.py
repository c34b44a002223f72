#!/usr/bin/env python3
"""Computes a dish from its ingredients: rows of the food table, each with its grams.

    foods = FoodRows()
    dish = Dish(foods, [("20121", 180), ("11549", 120)], servings=1)
    dish.per_serving()["calories"], dish.per_100g()["protein"]
    dish.problems("main")   # what can't be true of a main dish, in words

To look something up by hand:
    compose.py find tomato sauce       rows with these words, with the energy of 100 g
    compose.py 20121=180 11549=120     the figures of a dish
"""

import csv
import sys
from pathlib import Path

SOURCE = Path(__file__).parent / "foods" / "source" / "foods.tsv"
NUTRIENTS = ("calories protein carbohydrate fat saturated_fat polyunsaturated_fat monounsaturated_fat trans_fat "
             "cholesterol sodium potassium fiber sugar vitamin_d vitamin_a vitamin_c calcium iron").split()

# What a serving of each kind can have: least and most energy (kcal), least and most weight (g).
PLAUSIBLE = {
    "breakfast": (100, 900, 60, 700),
    "starter": (15, 550, 50, 500),
    "soup": (20, 650, 150, 700),
    "salad": (15, 900, 50, 600),
    "main": (180, 1300, 120, 900),
    "pizza": (180, 1300, 120, 900),
    "side": (20, 600, 30, 400),
    "sandwich": (120, 1000, 60, 500),
    "snack": (20, 600, 10, 350),
    "dessert": (30, 800, 20, 400),
    "drink": (0, 650, 20, 700),
    "sauce": (2, 400, 5, 200),
    "unsalted": (20, 1300, 100, 900),
}
# A nutrient that the rows of more than this share of the weight don't know stays unknown.
MOST_UNKNOWN = 0.1


class DishError(ValueError):
    """Ingredients of which no dish can be made."""


def source_rows(path=SOURCE):
    """The rows of the public table, in texts. It measures sugars and reckons carbohydrates, so that milk had more of
    the part than of the whole."""
    with open(path, encoding="utf-8", newline="") as file:
        for row in csv.DictReader(file, delimiter="\t", quoting=csv.QUOTE_NONE):
            if float(row["sugar"] or 0) > float(row["carbohydrate"] or 0):
                row["sugar"] = row["carbohydrate"]
            yield row


class FoodRows:
    """The public food table: {"01001": {"name": "Butter, salted", "calories": 717.0, "iron": 0.02, …}}.

    Nutrients are those of 100 g; None where the table doesn't know one.
    """

    def __init__(self, path=SOURCE):
        self.rows = {}
        for row in source_rows(path):
            row.update({key: float(row[key]) if row[key] else None for key in NUTRIENTS})
            self.rows[row["id"]] = row

    def __getitem__(self, key):
        if key not in self.rows:
            raise DishError(f"the food table has no row {key!r}")
        return self.rows[key]


class Dish:
    """The sums of some ingredients.

    ingredients: pairs of a row's id and the grams of it that are eaten.
    servings: how many people, cups or pieces it makes.
    weight: of what is served, where cooking changes it: dry pasta drinks water, a stew loses some.
    """

    def __init__(self, foods, ingredients, servings=1, weight=None):
        ingredients = list(ingredients)
        wrong = [f"{grams} g of {key}" for key, grams in ingredients if not 0 < grams < 100_000]
        if wrong or not ingredients or servings <= 0:
            raise DishError(", ".join(wrong) or ("no servings" if ingredients else "no ingredients"))
        raw = sum(grams for _, grams in ingredients)
        self.weight = weight or raw
        self.servings = servings
        if not 0.3 <= self.weight / raw <= 3:
            raise DishError(f"{raw:g} g of ingredients can't become {self.weight:g} g")
        self.nutrients = {}
        for nutrient in NUTRIENTS:
            known = [(foods[key][nutrient], grams) for key, grams in ingredients if foods[key][nutrient] is not None]
            unknown = 1 - sum(grams for _, grams in known) / raw
            self.nutrients[nutrient] = (
                sum(value * grams for value, grams in known) / 100 if unknown <= MOST_UNKNOWN else None)

    def _times(self, factor):
        return {key: None if value is None else value * factor for key, value in self.nutrients.items()}

    def per_serving(self):
        return self._times(1 / self.servings)

    def per_100g(self):
        return self._times(100 / self.weight)

    @property
    def serving_weight(self):
        return self.weight / self.servings

    def problems(self, kind):
        """What is not plausible for a dish of this kind (a key of PLAUSIBLE)."""
        least, most, lightest, heaviest = PLAUSIBLE[kind]
        energy, grams = self.per_serving()["calories"], self.serving_weight
        found = []
        if not least <= energy <= most:
            found.append(f"{energy:.0f} kcal per serving, where a {kind} has {least} to {most}")
        if not lightest <= grams <= heaviest:
            found.append(f"{grams:.0f} g per serving, where a {kind} has {lightest} to {heaviest}")
        if self.per_100g()["calories"] > 902:  # more than pure fat
            found.append(f"{self.per_100g()['calories']:.0f} kcal in 100 g")
        return found


def main(arguments):
    foods = FoodRows()
    if arguments[:1] == ["find"]:
        for key, row in foods.rows.items():
            if all(word.lower() in f"{row['name']} {row['group']}".lower() for word in arguments[1:]):
                print(f"{key}  {row['calories']:4.0f} kcal  {row['name']}")
        return
    if not arguments or not all("=" in argument for argument in arguments):
        sys.exit(__doc__)
    try:
        dish = Dish(foods, [(key, float(grams)) for key, _, grams in (text.partition("=") for text in arguments)])
    except ValueError as error:
        sys.exit(str(error))
    for key, _, grams in (text.partition("=") for text in arguments):
        print(f"{float(grams):6g} g  {foods[key]['name']}")
    print(f"{dish.weight:6g} g  in all")
    for nutrient, value in dish.nutrients.items():
        print(f"{nutrient:22}" + ("unknown" if value is None else f"{value:8.1f}"
                                  f"{dish.per_100g()[nutrient]:8.1f} in 100 g"))


if __name__ == "__main__":
    main(sys.argv[1:])
