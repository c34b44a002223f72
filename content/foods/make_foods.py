#!/usr/bin/env python3
"""Makes the food table of the application from the public table in source/.

make_foods.py OUTPUT writes one food a line, tab-separated:
  id, name, maker, kind, French names (parted by semicolons, the first is the food's name), other words to find it by,
  rank (how everyday it is, up to 9; below 0 for what few people have), the grams of a millilitre (of drinks only),
  servings ("medium=182;small=149", the usual one first), then the nutrients of 100 g in the source's order.
What people call a food, and which ones they mean first, is said in everyday.tsv; the rest follows from rules.
"""

import csv
import math
import re
import sys
import unicodedata
from collections import defaultdict

from names import HERE, Name, Namer, distinct, parts, rows
from servings import Serving, fluid_density, servings

NUTRIENTS = ("calories protein carbohydrate fat saturated_fat polyunsaturated_fat monounsaturated_fat trans_fat "
             "cholesterol sodium potassium fiber sugar vitamin_d vitamin_a vitamin_c calcium iron").split()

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
MEAT = {"Beef Products", "Finfish and Shellfish Products", "Lamb, Veal, and Game Products", "Pork Products",
        "Poultry Products"}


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


def usual_first(found, portion, named, wanted, sold=False):
    """The serving that people mean when they say nothing, before the others.

    portion: what they usually have, in grams; named: how they call that, if it has a name of its own;
    wanted: the serving that everyday.tsv asks for; sold: people have it as it is sold.
    """
    found = [serving for serving in found if serving.grams >= 0.2]
    if "=" in wanted:
        named, grams = wanted.split("=")
        portion = float(grams)
    for serving in found:
        if serving.text == wanted:
            return [serving] + [other for other in found if other != serving][:3]

    def distance(serving):
        apart = abs(math.log(serving.grams / portion))
        size = serving.text.split()[0]
        return apart + {"medium": -0.3, "small": 0.4, "large": 0.3, "extra": 0.9, "jumbo": 0.9, "mini": 0.9, "cup": 0.3,
                        "package": 0.6, "serving": 0.2}.get(size, 0)
    best = min(found, key=distance, default=None)
    if named or best is None or (distance(best) > 0.75 and not sold):
        best = Serving(named or "serving", round(portion, 2))
        found = [serving for serving in found
                 if serving.text != best.text and not (named and 0.9 < serving.grams / best.grams < 1.1)]
    # One weight needs one word only.
    return [best] + [other for other in found if abs(other.grams / best.grams - 1) > 0.02][:3]


def table(name):
    with open(HERE / "source" / name, encoding="utf-8", newline="") as file:
        yield from csv.DictReader(file, delimiter="\t", quoting=csv.QUOTE_NONE)


def main(output):
    measures = defaultdict(list)
    for row in table("servings.tsv"):
        measures[row["food_id"]].append((float(row["amount"]), row["description"], float(row["grams"])))
    everyday = {row[0]: row[1:] + [""] * (5 - len(row)) for row in rows("everyday.tsv")}
    foods = {row["id"]: row for row in table("foods.tsv")}
    french = [row[2].split(", ")[0].lower() for row in everyday.values() if row[2]]
    twice = {name for name in french if french.count(name) > 1}
    if twice:
        sys.exit(f"everyday.tsv has two foods with one French name: {sorted(twice)}")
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

    with open(output, "w", encoding="utf-8", newline="\n") as file:
        for key, food in foods.items():
            rank, _, french, wanted = everyday.get(key, (RARE.get(food["group"], 0), "", "", ""))
            kind = GROUPS[food["group"]]
            said = kinds.of(texts[key]) or kinds.of(food["name"]) or kind
            if food["group"] != "Breakfast Cereals" or said[0] in CEREALS:  # "Berry Kix" holds no berry
                kind = said
            kind, usual = kind
            measure, _, amount = str(usual or GROUPS[food["group"]][1]).rpartition(" ")
            portion, density = float(amount), 0
            if measure:  # a drink, or what one is made of
                thick = re.search("powder|dry|dried|mix|^Instant|concentrate", texts[key]) and "made with" not in texts[key]
                density = round(fluid_density(measures[key]) or (0 if thick else 1.03), 3)
                measure, portion = (measure, portion * density) if density else ("", 25)
            if portion > 60 and re.search(r"\b(dry|uncooked|dried|powder)\b", texts[key]):
                portion = 50  # it grows in water
            elif portion <= 50 and food["group"] == "Cereal Grains and Pasta" and "cooked" in texts[key]:
                portion = 150
            found = servings(measures[key], "piece" if kind in ("Hamburgers", "Cheeseburgers", "Hot Dogs") else "sandwich")
            if food["group"] in MEAT:
                found = [serving for serving in found if serving.text not in ("cup", "tbsp", "package")]
            if food["group"] == "Breakfast Cereals" and any(serving.text == "packet" for serving in found):
                wanted = wanted or "packet"
            usual = usual_first(found, portion, measure, wanted, food["group"] == "Fast Foods")
            print(key, texts[key], brands[key], kind, french.replace(", ", ";"), names[key].also, rank,
                  f"{density:.3f}" if density else "",
                  ";".join(f"{serving.text}={serving.grams:g}" for serving in usual),
                  *(food[nutrient] for nutrient in NUTRIENTS), sep="\t", file=file)


if __name__ == "__main__":
    main(sys.argv[1])
