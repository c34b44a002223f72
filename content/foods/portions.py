"""Chooses the servings of a food: what people usually have of it first, then a few other measures."""

import math
import re

from servings import SIZES, Serving, fluid_density, servings

MEAT = {"Beef Products", "Finfish and Shellfish Products", "Lamb, Veal, and Game Products", "Pork Products",
        "Poultry Products"}
SERVED = {"Fast Foods", "Restaurant Foods"}  # one has it as it comes
MEALS = "Meals, Entrees, and Side Dishes"
GROWING = {"Cereal Grains and Pasta", "Legumes and Legume Products"}  # in water
BREADS = {"Baguettes", "Bread"}  # whose largest slice nobody calls one
# What one of them is, whatever the source says.
SOLD_BY = {"Yogurt": Serving("container", 125), "Pickles": Serving("piece", 30)}
# Where kinds.tsv names the measure with one of these, people have so much of it, whatever the source offers.
PLATED = {"serving", "bowl", "slice", "piece"}
SPIRITS = {"Alcohol", "Vodka", "Rum", "Cocktails"}
# Nobody has more than this at once.
HEAVIEST, HEAVIEST_PIZZA = 550, 900
MOST_ENERGY = 700
LARGE = {"large", "extra large", "jumbo"}
# How far a measure is from being the one that people think in.
UNUSUAL = {"medium": -0.3, "small": 0.4, "large": 0.3, "extra": 0.9, "jumbo": 0.9, "mini": 0.9, "cup": 0.3,
           "package": 0.6, "serving": 0.2}


def usual_first(found, portion, named, wanted, sold=False):
    """The serving that people mean when they say nothing, before the others.

    portion: what they usually have, in grams; named: how they call that, if it has a name of its own;
    wanted: the serving that everyday.tsv asks for, and others that it knows ("serving=45, slice=5"); sold: people have it as it is sold.
    """
    wanted, *others = wanted.split(", ")
    others = [Serving(text, float(grams)) for text, _, grams in (other.partition("=") for other in others)]
    said = {serving.text for serving in others}
    found = others + [
        serving for serving in found if serving.text not in said and
        0.2 <= serving.grams <= (HEAVIEST_PIZZA if serving.text == "pizza" else HEAVIEST)]
    if "=" in wanted:
        named, grams = wanted.split("=")
        portion = float(grams)
    for serving in found:
        if serving.text == wanted:
            return [serving] + [other for other in found if other != serving][:3]

    def distance(serving):
        apart = abs(math.log(serving.grams / portion))
        size = serving.text.split()[0]
        return apart + UNUSUAL.get(size, 0)

    best = min(found, key=distance, default=None)
    if named or best is None or (distance(best) > 0.75 and not sold):
        best = Serving(named or "serving", round(portion, 2))
        found = [serving for serving in found
                 if serving.text != best.text
                 and not (named and named not in PLATED and 0.9 < serving.grams / best.grams < 1.1)
                 and not (named and serving.text in LARGE and serving.grams < best.grams)]
    # One weight needs one word only.
    rest = [other for other in found if abs(other.grams / best.grams - 1) > 0.02]
    return [best] + rest[:max(3, len(others))]


def portions(group, name, kind, portion, rows, wanted, energy):
    """The grams of a millilitre (0 for what isn't drunk) and the servings.

    portion: what people usually have, as kinds.tsv writes it ("150", "serving 100", "glass 240"); rows: the measures
    of the source; energy: of 100 g.
    """
    measure, _, amount = portion.rpartition(" ")
    grams, density, named = float(amount), 0, ""
    if measure in PLATED:
        measure, named = "", measure
    is_made = re.search("(made|prepared|reconstituted) with", name)
    if measure:  # a drink, or what one is made of
        thick = not is_made and (re.search("powder|dry|dried|mix|^Instant|concentrate", name)
                                 or energy > 200 and kind not in SPIRITS)
        density = round(fluid_density(rows) or (0 if thick else 1.03), 3)
        measure, grams = (measure, grams * density) if density else ("", 25)
    is_dry = re.search(r"\b(dry|uncooked|dried|powder)\b", name, re.IGNORECASE) or energy > 250 and (
        group == MEALS and "mix" in name or group in GROWING and re.search(r"\braw\b", name))
    if grams > 60 and is_dry and not is_made:
        grams, named = 50, ""
    elif group not in SERVED and not density and grams * energy / 100 > (800 if group == MEALS else 520):
        grams, named = 15 if energy > 700 else 50, ""  # the name speaks of something moist, but this is dry, or fat
    elif grams <= 50 and group == "Cereal Grains and Pasta" and re.search(r"\bcooked\b", name):
        grams = 150
    found = servings(rows, "piece" if kind in ("Hamburgers", "Cheeseburgers", "Hot Dogs") else "sandwich")
    if density:
        found = [serving for serving in found if serving.text not in SIZES]  # a "small" one of which restaurant?
    else:
        found = [Serving("tin" if serving.text == "can" else serving.text, serving.grams) for serving in found]
    if kind in SOLD_BY and not density:
        one = SOLD_BY[kind]
        found = [serving for serving in found if serving.text not in (one.text, "spear")] + [one]
    if any(serving.text == "piece" for serving in found):
        found = [serving for serving in found if serving.text != "medium"]  # which is a piece, too
    if kind in BREADS:
        found = [serving for serving in found if serving.text != "slice" or serving.grams < 100]
    if group in MEAT:
        found = [serving for serving in found if serving.text not in ("cup", "tbsp", "package")]
    if group == "Breakfast Cereals" and any(serving.text == "packet" for serving in found):
        wanted = wanted or "packet"
    return density, usual_first(found, grams, measure or named, wanted, group == "Fast Foods")


def implausible(group, usual, energy):
    """What can't be right about the serving that is offered first, in words; none when all is well."""
    if usual.grams > HEAVIEST_PIZZA:
        return f"{usual.text} weighs {usual.grams:g} g"
    if group not in SERVED and usual.grams * energy / 100 > MOST_ENERGY:
        return f"{usual.text} of {usual.grams:g} g has {usual.grams * energy / 100:.0f} kcal"
    return None
