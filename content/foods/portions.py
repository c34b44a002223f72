"""Chooses the servings of a food: what people usually have of it first, then a few other measures."""

import math
import re

from servings import Serving, fluid_density, servings

MEAT = {"Beef Products", "Finfish and Shellfish Products", "Lamb, Veal, and Game Products", "Pork Products",
        "Poultry Products"}
# How far a measure is from being the one that people think in.
UNUSUAL = {"medium": -0.3, "small": 0.4, "large": 0.3, "extra": 0.9, "jumbo": 0.9, "mini": 0.9, "cup": 0.3,
           "package": 0.6, "serving": 0.2}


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
        return apart + UNUSUAL.get(size, 0)

    best = min(found, key=distance, default=None)
    if named or best is None or (distance(best) > 0.75 and not sold):
        best = Serving(named or "serving", round(portion, 2))
        found = [serving for serving in found
                 if serving.text != best.text and not (named and 0.9 < serving.grams / best.grams < 1.1)]
    # One weight needs one word only.
    return [best] + [other for other in found if abs(other.grams / best.grams - 1) > 0.02][:3]


def portions(group, name, kind, portion, rows, wanted):
    """The grams of a millilitre (0 for what isn't drunk) and the servings.

    portion: what people usually have, as kinds.tsv writes it ("150", "glass 240"); rows: the measures of the source.
    """
    measure, _, amount = portion.rpartition(" ")
    grams, density = float(amount), 0
    if measure:  # a drink, or what one is made of
        thick = re.search("powder|dry|dried|mix|^Instant|concentrate", name) and "made with" not in name
        density = round(fluid_density(rows) or (0 if thick else 1.03), 3)
        measure, grams = (measure, grams * density) if density else ("", 25)
    if grams > 60 and re.search(r"\b(dry|uncooked|dried|powder)\b", name):
        grams = 50  # it grows in water
    elif grams <= 50 and group == "Cereal Grains and Pasta" and "cooked" in name:
        grams = 150
    found = servings(rows, "piece" if kind in ("Hamburgers", "Cheeseburgers", "Hot Dogs") else "sandwich")
    if group in MEAT:
        found = [serving for serving in found if serving.text not in ("cup", "tbsp", "package")]
    if group == "Breakfast Cereals" and any(serving.text == "packet" for serving in found):
        wanted = wanted or "packet"
    return density, usual_first(found, grams, measure, wanted, group == "Fast Foods")
