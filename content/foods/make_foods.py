#!/usr/bin/env python3
"""Makes the food table of the application from the public table in source/.

make_foods.py OUTPUT COUNTS writes one food a line, tab-separated:
  id, name, maker, kind, French names (parted by semicolons, the first is the food's name), other words to find it by,
  rank (how everyday it is, up to 9; below 0 for what few people have), the grams of a millilitre (of drinks only),
  servings ("medium=182;small=149", the usual one first), what the usual one is made of (ids and grams, of dishes
  only), then the nutrients of 100 g in the source's order.
COUNTS says how many of them have a name in which language.
What people call a food, and which ones they mean first, is said in everyday.tsv; the rest follows from rules.
"""

import csv
import re
import sys
import unicodedata
from collections import Counter, defaultdict
from dataclasses import dataclass, field

from dishes import NUTRIENTS, dishes, source_rows
from french import French
from names import HERE, Name, Namer, distinct, parts, rows
from portions import implausible, portions

# Where the name tells no kind, the group of the source does. The number is a usual portion in grams.
GROUPS = {
    "American Indian/Alaska Native Foods": ("Beef", 100),
    "Baby Foods": ("Purée", 100),
    "Baked Products": ("Bread", 50),
    "Beef Products": ("Beef", 100),
    "Beverages": ("Beverages", 240),
    "Breakfast Cereals": ("Cereal", 40),
    "Cereal Grains and Pasta": ("Oats", 50),
    "Dairy and Egg Products": ("Cheese", 30),
    "Fast Foods": ("Sandwiches", 150),
    "Fats and Oils": ("Vegetable Oil", 14),
    "Finfish and Shellfish Products": ("Fish", 100),
    "Fruits and Fruit Juices": ("Fruit", 100),
    "Lamb, Veal, and Game Products": ("Lamb", 100),
    "Legumes and Legume Products": ("Beans", 100),
    "Meals, Entrees, and Side Dishes": ("Stews", 250),
    "Nut and Seed Products": ("Nuts", 30),
    "Pork Products": ("Pork", 100),
    "Poultry Products": ("Chicken", 100),
    "Restaurant Foods": ("Stews", 250),
    "Sausages and Luncheon Meats": ("Sausages", 50),
    "Snacks": ("Snacks", 30),
    "Soups, Sauces, and Gravies": ("Soups", 100),
    "Spices and Herbs": ("Seasoning", 2),
    "Sweets": ("Candies", 30),
    "Vegetables and Vegetable Products": ("Vegetables", 100),
}

# Foods of these groups stand behind the others.
RARE = {"Baby Foods": -5, "American Indian/Alaska Native Foods": -3}
CEREALS = {"Cereal", "Granola", "Muesli", "Oatmeal", "Grits", "Oats"}


def folded(text):
    """Words without accents, capitals and plural."""
    plain = "".join(c for c in unicodedata.normalize("NFD", text.lower()) if not unicodedata.combining(c))
    return [singular(word) for word in re.findall(r"[^\s,.()/]+", plain.replace("œ", "oe"))]


def singular(word):
    if word.endswith("ies") and len(word) > 4 and word[:-1] not in ("cookie", "brownie", "smoothie", "veggie"):
        return word[:-3] + "y"
    if word.endswith(("oes", "shes", "ches", "xes")):
        return word[:-2]
    return word[:-1] if word.endswith("s") and not word.endswith(("ss", "us")) and len(word) > 3 else word


class Kinds:
    """What kind of food a name speaks of, and what people usually have of it."""

    def __init__(self):
        self.wordings = {}
        for kind, portion, wordings in rows("kinds.tsv"):
            for wording in wordings.split(", "):
                self.wordings[tuple(folded(wording))] = (kind, portion)

    def of(self, name):
        """The last words of a wording count most: "chocolate cake with frosting" is a cake."""
        for part in parts(name):
            if re.match("(with|without|no) ", part):
                continue
            # "Pasta with tomato sauce" is pasta, but "chicken with rice soup" is a soup.
            if not re.search("(soup|chowder|sandwich|pizza)$", part.lower()):
                part = re.split(r" (?:with|in|on|made|from|without|for) ", part)[0]
            words = folded(part)
            for end in range(len(words), 0, -1):
                for start in range(max(0, end - 4), end):
                    kind = self.wordings.get(tuple(words[start:end]))
                    if kind:
                        return kind
        return None


def table(name):
    with open(HERE / "source" / name, encoding="utf-8", newline="") as file:
        yield from csv.DictReader(file, delimiter="\t", quoting=csv.QUOTE_NONE)


def kind_of(food, name, kinds):
    """The kind, and what people usually have of it, as kinds.tsv writes that."""
    usual_kind, usual_portion = GROUPS[food["group"]]
    kind, portion = kinds.of(name) or kinds.of(food["name"]) or (usual_kind, "")
    if food["group"] == "Breakfast Cereals" and kind not in CEREALS:  # "Berry Kix" holds no berry
        kind, portion = usual_kind, ""
    return kind, portion or str(usual_portion)


@dataclass
class Row:
    """A line of the result."""

    id: str
    name: str
    brand: str
    kind: str
    french: list
    also: str
    rank: int
    density: float  # 0 for what isn't drunk
    servings: list  # (text, grams)
    nutrients: list  # as texts
    ingredients: list = field(default_factory=list)  # (id, grams)

    def text(self):
        french = ";".join(self.french).replace("'", "’").replace(" %", "\N{NO-BREAK SPACE}%")
        return "\t".join((self.id, self.name, self.brand, self.kind, french, self.also, str(self.rank),
                          f"{self.density:.3f}" if self.density else "",
                          ";".join(f"{text}={grams:g}" for text, grams in self.servings),
                          ";".join(f"{key}={grams:g}" for key, grams in self.ingredients), *self.nutrients))


def impossible(row):
    """What can't be true of its nutrients, in words; none when all is well."""
    of = {nutrient: float(text or 0) for nutrient, text in zip(NUTRIENTS, row.nutrients, strict=True)}
    for part in ("fiber", "sugar"):
        if of[part] > of["carbohydrate"]:
            return f"{of[part]:g} g of {part}, but only {of['carbohydrate']:g} g of carbohydrate, which it is part of"
    grams = of["protein"] + of["carbohydrate"] + of["fat"]
    return f"{grams:g} g of nutrients in 100 g" if grams > 101 else None  # figures are rounded


def number(value):
    return "" if value is None else f"{value:.4g}"


def main(output, counts):
    measures = defaultdict(list)
    for row in table("servings.tsv"):
        measures[row["food_id"]].append((float(row["amount"]), row["description"], float(row["grams"])))
    everyday = {row[0]: row[1:] + [""] * (5 - len(row)) for row in rows("everyday.tsv")}
    foods = {row["id"]: row for row in source_rows()}
    unknown = everyday.keys() - foods.keys()
    if unknown:
        sys.exit(f"everyday.tsv speaks of foods that the source doesn't have: {sorted(unknown)}")

    namer, kinds = Namer(), Kinds()
    names, brands = {}, {}
    for key, food in foods.items():
        names[key] = namer.name(food["group"], food["name"])
        brands[key] = names[key].brand
        if key in everyday:
            names[key] = Name(everyday[key][1], also=names[key].also)
    texts, clashes = distinct(names)
    if clashes:
        sys.exit("Foods with one name; everyday.tsv can tell them apart:\n" + "\n".join(
            f"  {key}\t{texts[key]}\t{foods[key]['name']}" for keys in clashes for key in keys))

    made, problems = [], []
    for key, food in foods.items():
        rank, _, french, wanted = everyday.get(key, (RARE.get(food["group"], 0), "", "", ""))
        kind, portion = kind_of(food, texts[key], kinds)
        energy = float(food["calories"])
        density, usual = portions(food["group"], texts[key], kind, portion, measures[key], wanted, energy)
        if problem := implausible(food["group"], usual[0], energy):
            problems.append(f"{key} {texts[key]}: {problem}; everyday.tsv can name a serving")
        made.append(Row(key, texts[key], brands[key], kind, french.split(", ") if french else [], names[key].also,
                        int(rank), density, [(serving.text, serving.grams) for serving in usual],
                        [food[nutrient] for nutrient in NUTRIENTS]))
    for dish in dishes(texts, problems):
        made.append(Row(dish.id, dish.name, "", dish.kind, dish.french, dish.also, dish.rank, float(dish.is_drink),
                        dish.servings, [number(dish.nutrients[nutrient]) for nutrient in NUTRIENTS],
                        dish.ingredients))

    problems += [f"{row.id} {row.name}: {problem}" for row in made if (problem := impossible(row))]

    # The rest in French, as far as the words for it are known. The names that were given by hand come first.
    translator = French()
    taken = {called.lower() for row in made for called in row.french}
    for row in made:
        called = None if row.french or row.id not in names else translator.name(names[row.id], row.name)
        if called and called.lower() not in taken:
            row.french = [called]
            taken.add(called.lower())

    french = Counter(row.french[0].lower() for row in made if row.french)
    problems += [f"two foods with one French name: {name}" for name, count in french.items() if count > 1]
    if problems:
        sys.exit("\n".join(problems))
    with open(output, "w", encoding="utf-8", newline="\n") as file:
        for row in made:
            print(row.text(), file=file)
    with open(counts, "w", encoding="utf-8", newline="\n") as file:
        print(f"en\t{len(made)}\nfr\t{sum(bool(row.french) for row in made)}", file=file)


if __name__ == "__main__":
    main(*sys.argv[1:])
