"""Everyday foods that the source doesn't have: those of labels.tsv, and the dishes of dishes.tsv, composed of all foods."""

import sys
from dataclasses import dataclass, field
from pathlib import Path

from names import rows

sys.path.insert(0, str(Path(__file__).parents[1]))
from compose import NUTRIENTS, PLAUSIBLE, Dish, DishError, FoodRows, source_rows  # noqa: E402,F401


def even(grams):
    """An amount as people would say it: 248 g are 250 g."""
    step = 10 if grams >= 100 else 5 if grams >= 20 else 1
    return max(1, round(grams / step)) * step


@dataclass(frozen=True)
class EverydayDish:
    id: str
    rank: int
    name: str
    also: str  # other words by which people look for it
    french: list
    kind: str
    is_drink: bool
    servings: list  # (text, grams)
    nutrients: dict  # of 100 g
    ingredients: list = field(default_factory=list)  # (id, grams)


LABEL = ("calories", "protein", "carbohydrate", "sugar", "fat", "saturated_fat", "fiber", "sodium")
SODIUM = 393  # mg in a gram of salt
# The recipes of dishes.tsv don't list the salt that a cook adds. So a dish has at least this much sodium, in mg per 100 g.
LEAST_SODIUM = dict.fromkeys(("main", "soup", "starter", "sandwich", "sauce", "snack"), 300) | {
    "side": 200, "salad": 200, "pizza": 500}
SWEET = 5  # grams of sugar in 100 g of a snack that nobody salts


def labelled():
    """The foods of labels.tsv. What no label states stays unknown."""
    for key, rank, called, french, kind, servings, *figures in rows("labels.tsv"):
        name, *also = called.split(", ")
        nutrients = dict.fromkeys(NUTRIENTS) | dict(zip(LABEL, map(float, figures), strict=True))
        nutrients["sodium"] *= SODIUM
        energy = sum(nutrients[part] * kcal for part, kcal in
                     (("protein", 4), ("carbohydrate", 4), ("fat", 9), ("fiber", 2)))
        if abs(energy - nutrients["calories"]) > max(6, 0.03 * energy):
            raise DishError(f"labels.tsv, {key}: {nutrients['calories']:g} kcal, but the rest has {energy:.0f}")
        nutrients["carbohydrate"] += nutrients["fiber"]  # packs state them apart, the source one as part of the other
        yield EverydayDish(key, int(rank), name, ", ".join(also), french.split(", "), kind, servings.endswith(" ml"),
                           [(text, float(amount.removesuffix(" ml"))) for text, _, amount in (
                               serving.partition("=") for serving in servings.split(", "))], nutrients)


def salted(dish, sort):
    """Its nutrients in 100 g, with the cook's salt."""
    of = dish.per_100g()
    if sort in LEAST_SODIUM and not (sort == "snack" and (of["sugar"] or 0) >= SWEET):
        of["sodium"] = max(of["sodium"] or 0, LEAST_SODIUM[sort])
    return of


def dishes(names, problems):
    """The foods of labels.tsv and the dishes of dishes.tsv. names: {id: name} of the others.

    What is wrong with one is added to problems.
    """
    foods = FoodRows()
    ids = {name: key for key, name in names.items()}
    for food in labelled():
        if food.id in foods.rows or food.name in ids:
            problems.append(f"labels.tsv, {food.id}: stands there twice")
        ids[food.name] = food.id
        foods.rows[food.id] = food.nutrients
        yield food
    for key, rank, called, french, kind, sort, servings, ingredients in rows("dishes.tsv"):
        name, *also = called.split(", ")
        try:
            if sort not in PLAUSIBLE:
                raise DishError(f"no sort {sort!r}")
            if key in foods.rows or name in ids:
                raise DishError("stands there twice")
            made_of = []
            for ingredient in ingredients.split("; "):
                grams, _, food = ingredient.partition(" ")
                if food not in ids:
                    raise DishError(f"no food {food!r}")
                made_of.append((ids[food], float(grams)))
            dish = Dish(foods, made_of)
        except ValueError as error:
            problems.append(f"dishes.tsv, {key}: {error}")
            continue
        problems += [f"dishes.tsv, {key}: {problem}" for problem in dish.problems(sort)]
        ids[name] = key
        foods.rows[key] = salted(dish, sort)
        usual, *others = servings.split(", ")
        yield EverydayDish(
            key, int(rank), name, ", ".join(also), french.split(", "), kind, sort == "drink",
            [(usual, even(dish.weight))] + [(text, float(grams)) for text, _, grams in (
                other.partition("=") for other in others)],
            foods.rows[key], made_of)
