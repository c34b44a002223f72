"""Reads the recipe book of this folder and refuses what a cook would not sign.

A recipe in one of the .txt files:

    301 Chickpea curry | Curry de pois chiches       its id, for ever, and its names
    prep 10                                          minutes until something cooks; another kind may stand before it,
                                                     ", serves 6" behind it: nobody bakes a cake for one
    chickpeas 150, coconut milk 80, salt 1           one portion, in grams or millilitres
    > A bowl full of light. | Un bol de lumière.     a description, if it has one
    bowl …                                           the picture: see painter/
    = Cook {spaghetti}, 9 min | Cuire {}             a step that runs beside the others
    - Add {chickpeas} and simmer, 8 min | Ajouter {} et laisser mijoter
    - Chill, rest 1 h 30 min | Réserver au frais

Names in braces become "the chickpeas", "les pois chiches". Times stand at the end of the English wording.
"""
import re
import sys
from dataclasses import dataclass, field
from pathlib import Path

HERE = Path(__file__).parent
sys.path.insert(0, str(HERE.parent))

from compose import Dish, DishError, FoodRows  # noqa: E402

FAMILIES = ["main", "dessert", "starter", "breakfast", "drink", "other", "side", "aperitif"]
# File by file: the family of its recipes, and whether meal plans may propose them.
BOOKS = {"breakfasts": "breakfast", "starters": "starter", "mains": "main", "desserts": "dessert", "snacks": "other",
         "advent": "dessert"}
MEALS = {"breakfast": [0], "starter": [1, 2], "main": [1, 2], "dessert": [1, 2], "side": [1, 2], "drink": [0, 3]}
# Kinds that compose.py knows by another name, and soups, which are starters.
PLAUSIBLE = {"other": "snack", "aperitif": "snack"}
ALLERGENS = ("peanut celery shellfish gluten lactose milk latex lupinus molluscs mustard nuts egg fish sesame soja "
             "sulphites").split()
# What somebody with an allergy leaves out, traces included.
TRACES = {allergen: {allergen, allergen + "?"} for allergen in ALLERGENS}


class BookError(ValueError):
    """Something in the book that has to be mended, with its place."""


def lines(name):
    text = (HERE / name).read_text(encoding="utf-8")
    return [(number, line) for number, line in enumerate(text.split("\n"), 1) if not line.startswith("#")]


@dataclass
class Ingredient:
    id: int
    english: str  # in steps; the shopping list may say more
    french: str
    listed: tuple  # English, French
    grammar: str
    food: str
    density: float | None  # grams of a millilitre; none where it is weighed
    tags: set
    picture: str

    @property
    def eaten(self):
        """The grams that are eaten of a gram, or of a millilitre."""
        return 0.3 if "shell" in self.tags else self.density or 1

    @property
    def is_plural(self):
        return "p" in self.grammar

    @property
    def article(self):
        """The code of its article in French; see the texts "Meals.instructions.articles"."""
        elided = re.match("[aeiouhéèêâîôœ]", self.french.lower()) and "h" not in self.grammar
        if self.is_plural:
            return "elidedPlural" if elided else "plural"
        return "elided" if elided else "masculine" if "m" in self.grammar else "feminine"


@dataclass
class Step:
    english: tuple  # before and after the ingredients
    french: tuple
    ingredients: list
    cook: int = 0  # minutes
    wait: int = 0
    beside: bool = False


@dataclass
class Recipe:
    id: int
    english: str
    french: str
    book: str
    kind: str  # a family, or "soup"
    prep: int
    amounts: dict  # of a portion, by the ingredient's name
    servings: int = 1  # for which it is best made
    description: tuple | None = None
    picture: str = ""
    steps: list = field(default_factory=list)

    @property
    def family(self):
        return "starter" if self.kind == "soup" else self.kind

    @property
    def cook(self):
        one_by_one = sum(step.cook for step in self.steps if not step.beside)
        return max([one_by_one] + [step.cook for step in self.steps if step.beside])

    @property
    def wait(self):
        return sum(step.wait for step in self.steps)

    @property
    def meals(self):
        return [] if self.book == "advent" else MEALS.get(self.family, [3])


def read_ingredients():
    found = {}
    for number, line in lines("ingredients.tsv"):
        if line:
            key, english, french, grammar, food, density, tags, picture = line.split("\t")
            listed = tuple(re.sub("[()]", "", name) for name in (english, french))
            english, french = (re.sub(r" ?\([^()]+\) ?", "", name) for name in (english, french))
            found[english] = Ingredient(int(key), english, french, listed, grammar, food, float(density or 0) or None,
                                        set(tags.split()), picture)
    return found


def read_programs():
    return {name: set(tags.split()) for name, tags in (line.split("\t") for _, line in lines("programs.tsv") if line)}


def split_wording(text):
    before, braces, after = re.fullmatch(r"([^{}]*)(?:(\{[^{}]*\})([^{}]*))?", text).groups()
    return (before.strip(), (after or "").strip()), braces and braces[1:-1]


def read_step(line):
    english, french = (part.strip() for part in line[1:].split(" | "))
    step = Step(("", ""), ("", ""), [], beside=line[0] == "=")
    if time := re.search(r",( rest)?(?: (\d+) h)?(?: (\d+) min)?$", english):
        english = english[:time.start()]
        hours, minutes = int(time[2] or 0), int(time[3] or 0)
        if minutes >= 60:
            raise BookError(f"{minutes} min are told in hours")
        setattr(step, "wait" if time[1] else "cook", 60 * hours + minutes)
    step.english, names = split_wording(english)
    step.french, slot = split_wording(french)
    if (names is None) != (slot is None):
        raise BookError("the ingredients stand in one language only")
    step.ingredients = names.split(", ") if names else []
    return step


def read_recipe(block, book):
    head = re.fullmatch(r"(\d+) (.+) \| (.+)", block[0])
    kind = re.fullmatch(r"(?:(\w+) )?prep (\d+)(?:, serves (\d))?", block[1])
    if not head or not kind:
        raise BookError("a recipe begins with its id, its names and its preparation time")
    amounts = {}
    for part in block[2].split(", "):
        name, _, amount = part.rpartition(" ")
        if name in amounts:
            raise BookError(f"{name} stands twice")
        amounts[name] = int(amount)
    recipe = Recipe(int(head[1]), head[2], head[3], book, kind[1] or BOOKS[book], int(kind[2]), amounts,
                    servings=int(kind[3] or 1))
    for line in block[3:]:
        if line[0] in "-=":
            recipe.steps.append(read_step(line))
        elif line[0] == ">":
            recipe.description = tuple(part.strip() for part in line[1:].split(" | "))
        else:
            recipe.picture = line
    return recipe


def singular(word):
    return re.sub(r"(?<=[a-z]{2})(?:(?<=o)es|s)$", "", word)


def words(text):
    return [singular(word) for word in re.findall(r"[a-zà-ÿ’-]+", text.lower())]


# What makes food out of a vegetable: a knife, a grater, a fork.
CUTTING = re.compile(r"\b(chop|slice|slices|dice|cut|halve|quarter|grate|shred|mash|peel|crush|core|break|scoop|blend|"
                     r"wedges|cubes|strips|tear|crumble)\b", re.I)
GRAMS_OF_AN_EGG = 55

# Taken from the tap or the mill, and words that are no ingredient in a step.
ALWAYS_THERE = {"water", "salt", "pepper", "ice", "bean", "black", "red", "green", "white", "brown", "fresh", "dry",
                "dried", "sheet", "cake", "corn", "thick", "light", "cream", "nut", "milk", "bread", "very", "whole",
                "seed", "juice", "steak", "sparkling", "cherry", "ground", "breast", "smoked", "rice",
                "butter", "diced", "puff", "pie", "rolled", "crushed", "fruit", "sauce", "baking", "paper", "fish", "broth",
                "pasta", "vegetable", "yolk", "dough", "cooked", "nutmeg"}


class Checker:
    def __init__(self, ingredients):
        self.ingredients = ingredients
        self.foods = FoodRows()
        # "walnut" speaks of walnuts alone; "oil" of all oils.
        self.speaking = {}
        for name in ingredients:
            for word in words(name):
                if word not in ALWAYS_THERE:
                    self.speaking.setdefault(word, set()).add(name)

    def dish(self, recipe):
        parts = []
        for name, amount in recipe.amounts.items():
            ingredient = self.ingredients[name]
            parts.append((ingredient.food, amount * ingredient.eaten))
        return Dish(self.foods, parts)

    @staticmethod
    def speaks_of(step, name):
        return name in step.ingredients or bool(set(words(name)) & set(words(" ".join(step.english))))

    @staticmethod
    def flaws(step):
        """Of the wording alone."""
        found = []
        for text in (" ".join(step.english), " ".join(step.french)):
            # Ovens with °F are set in steps of 25.
            if re.search(r"°C(?! \(\d(00|25|50|75) °F\))", text):
                found.append(f"a temperature that not every oven has: {text}")
            if re.search(r"\d min\b", text):
                found.append(f"a time within the wording: {text}")
        return found

    def problems(self, recipe):
        unknown = [name for name in recipe.amounts if name not in self.ingredients]
        if unknown:
            return [f"ingredients.tsv has no {name!r}" for name in unknown]
        found = self.dish(recipe).problems(PLAUSIBLE.get(recipe.kind, recipe.kind))
        if not recipe.steps:
            found.append("nobody says how it is made")
        told = set()
        for step in recipe.steps:
            told.update(step.ingredients)
            found += [f"a step names {name}, which is not in the list" for name in step.ingredients
                      if name not in recipe.amounts]
            if re.search(r"\b(the|other)$", step.english[0]) or re.search(r"\b(de|à|du|des)$", step.french[0]):
                found.append(f"an article follows the word before the braces: {step.english[0]}, {step.french[0]}")
            for word in words(" ".join(step.english)):
                meant = self.speaking.get(word, set())
                told.update(meant)
                if meant and not meant & recipe.amounts.keys():
                    found.append(f"a step speaks of {word!r}, which is not in the list")
            found += self.flaws(step)
        for name in recipe.amounts:
            if "cut" in self.ingredients[name].tags and not any(
                    CUTTING.search(" ".join(step.english)) and self.speaks_of(step, name) for step in recipe.steps):
                found.append(f"no step cuts the {name}")
            if "egg" in words(name):
                eggs = recipe.amounts[name] * recipe.servings / GRAMS_OF_AN_EGG
                if round(eggs) == 0 or abs(eggs - round(eggs)) > 0.1 * eggs:
                    found.append(f"nobody can take {eggs:.2f} eggs for {recipe.servings}")
        spoken = {word for step in recipe.steps for word in words(" ".join(step.english))}
        found += [f"no step says what happens to the {name}" for name in recipe.amounts
                  if name not in told and not spoken & set(words(name))]
        return found


def read_book():
    """All ingredients by their names, and all recipes by their ids."""
    ingredients = read_ingredients()
    checker = Checker(ingredients)
    recipes, problems = {}, []
    for book in BOOKS:
        block, start = [], 0
        for number, line in lines(book + ".txt") + [(0, "")]:
            if line:
                start = start if block else number
                block.append(line)
                continue
            if not block:
                continue
            try:
                recipe = read_recipe(block, book)
                found = checker.problems(recipe)
                if recipe.id in recipes:
                    found.append("another recipe has this id")
                recipes[recipe.id] = recipe
            except (BookError, DishError, ValueError) as error:
                found = [str(error)]
            problems += [f"{book}.txt:{start}: {block[0].split(' | ')[0]}: {problem}" for problem in found]
            block = []
    if problems:
        raise BookError("\n".join(problems))
    return ingredients, recipes, checker
