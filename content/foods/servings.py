"""Turns the household measures of the source into a few servings that people know: "slice, thin" is a "thin slice"."""

import re
from dataclasses import dataclass

MILLILITRES = 29.5735  # in a fluid ounce
SPOONS = {"tbsp": "tbsp", "tablespoon": "tbsp", "tsp": "tsp", "teaspoon": "tsp"}
SIZES = ("extra large", "extra small", "small", "medium", "large", "jumbo", "mini", "thin", "thick")
# In this order: what stands first is the better word where a measure has several.
THINGS = """
    cup sandwich burger cheeseburger hamburger taco burrito enchilada quesadilla tamale pizza slice wedge
    fillet filet steak chop cutlet patty medallion breast thigh drumstick wing leg link sausage
    frankfurter meatball strip rib nugget egg cookie cracker biscuit brownie muffin bagel bun roll
    croissant doughnut donut waffle pancake tortilla pita pastry pie cake tart breadstick crisp wafer
    pretzel chip bar piece square stick cube packet sachet scoop pouch bag box can bottle jar container
    carton glass jigger shot cone sundae shake order stalk spear sprig leaf clove floweret ear pod root
    head bulb pepper potato tomato onion carrot radish beet mushroom leek shallot pickle olive date fig
    apricot plum prune cherry grape berry strawberry nectarine fruit kernel nut half artichoke cucumber
    shrimp oyster clam mussel scallop crab lobster crayfish fish sardine anchovy pat block cake bowl item
    each serving package
""".split()
PLURALS = {"leaves": "leaf", "halves": "half", "patties": "patty", "cherries": "cherry", "berries": "berry",
           "strawberries": "strawberry", "pastries": "pastry", "anchovies": "anchovy", "radishes": "radish",
           "potatoes": "potato", "tomatoes": "tomato", "sandwiches": "sandwich", "boxes": "box", "glasses": "glass",
           "pattie": "patty", "bscuit": "biscuit"}
# Measures of a kitchen or a laboratory, not of a plate.
SKIP = re.compile(r"yield|refuse|raw meat|recipe|\bNFS\b|cubic|^roast\b|^unit\b|^rack\b|giblets|with shell|unthawed|"
                  r"^(quart|liter|pint|gallon|lb|oz|ml|fl oz|dash|bunch)\b|"
                  r"^(whole )?(chicken|turkey|duck|goose|bird|hen)\b|"
                  r"amount to make|^cake, 2-layer|from 1 lb|^head, large", re.IGNORECASE)
SAME = {"item": "piece", "each": "piece", "fish": "piece", "fruit": "piece", "square": "piece", "filet": "fillet", "cheeseburger": "burger", "hamburger": "burger",
        "donut": "doughnut", "sachet": "packet", "frankfurter": "sausage", "cutlet": "chop", "crisp": "chip",
        "chip": "piece", "nugget": "piece", "medallion": "piece", "kernel": "piece", "wafer": "piece", "cone": "piece",
        "block": "piece", "carton": "container", "jigger": "shot", "link": "sausage", "order": "large serving"}
# Sizes tell these apart, and don't matter for those parts of a food. Anything else that has a size is the food
# itself: "medium potato" is a "medium" one.
SIZED = {"slice", "serving"}
PARTS = {"leaf", "spear", "stalk", "head", "sprig", "wedge", "piece", "package", "stick", "cracker"}
WORDS = re.compile(r"[a-z]+")


@dataclass(frozen=True)
class Serving:
    text: str
    grams: float


# Less than people mean by the word: these count only where there is nothing else.
TINY = re.compile(r"miniature|\bhole\b|(fun|snack) size|bar bite size|doughnut (stick|, long)", re.IGNORECASE)


def singular(word):
    if word in PLURALS:
        return PLURALS[word]
    return word[:-1] if word.endswith("s") and word[:-1] in THINGS else word


def measure(description):
    """The word for one of these, or none when nobody would count in it."""
    if SKIP.search(description):
        return None
    text = re.sub(r"\([^()]*\)", " ", description.lower())
    if text.startswith("serving"):
        return " ".join([size for size in ("small", "large") if size in text] + ["serving"])
    words = [singular(word) for word in WORDS.findall(text)]
    for word in words:
        if word in SPOONS:
            return SPOONS[word]
    if "cup" in words:
        return "cup"
    size = next((size for size in SIZES if re.search(rf"\b{size}\b", text)), "")
    thing = next((thing for thing in THINGS if thing in words), "")
    thing = SAME.get(thing, thing)
    if size and thing in SIZED:
        return thing if size == "medium" else f"{size} {thing}"
    return thing if thing in PARTS else size or thing or None


def fluid_density(rows):
    """Grams in a millilitre of a drink; none for what isn't poured."""
    for amount, description, grams in rows:
        ounces = re.match(r"(?:.* )?\(?([\d.]+) fl oz", description)
        if description.startswith("fl oz"):
            volume = amount
        elif ounces:
            volume = amount * float(ounces[1])
        elif description == "cup":
            volume = amount * 8
        else:
            continue
        density = grams / volume / MILLILITRES
        if 0.85 < density < 1.4:
            return density
    return None


def servings(rows, sandwich="sandwich"):
    """Each text once. rows: (amount, description, grams) in the order of the source.

    sandwich: the word for what the source calls one, which it does for a hamburger too.
    """
    found, halves = {}, {}
    for amount, description, grams in sorted(rows, key=lambda row: bool(TINY.search(row[1]))):
        text = measure(description)
        if not text or amount <= 0 or grams <= 0:
            continue
        if description.startswith("inch"):  # "6 inch sub"
            text, amount = "sandwich", 1
        text = sandwich if text == "sandwich" else text
        if text in ("serving", "package") or amount < 1:
            found.setdefault(text if amount >= 1 else "serving", round(grams, 2))
            if text == "cup":
                halves.setdefault(text, round(grams / amount, 2))
            continue
        if amount > 1 and text not in ("cup", "tbsp", "tsp"):
            found.setdefault("serving", round(grams, 2))  # "3 cookies" is how they are eaten
        found.setdefault(text, round(grams / amount, 2))
    # "Half a cup" is how it is served, but some have a whole one.
    return [Serving(text, grams) for text, grams in (halves | found).items()]
