"""What the names of collections promise, and whether a recipe keeps it."""
import re

from book import BookError, lines, read_programs

SEA = {"fish", "shellfish", "molluscs"}
ANIMAL = {"meat", "milk", "egg", "animal"} | SEA


def keeps(promise, recipe, tags, nutrients):
    """Whether a recipe is what a collection says. tags: of all its ingredients; nutrients: of a portion."""
    if most := re.fullmatch(r"at most (\d+) min", promise):
        return recipe.prep + recipe.cook + recipe.wait <= int(most[1])
    if most := re.fullmatch(r"at most (\d+) g of sugar", promise):
        return nutrients["sugar"] is not None and nutrients["sugar"] <= int(most[1])
    return {
        "breakfast": recipe.kind == "breakfast",
        "soup": recipe.kind == "soup" or "soup" in recipe.english,
        "snack": recipe.kind in ("aperitif", "side", "drink", "other"),
        "vegan": not tags & ANIMAL,
        "from the sea": bool(tags & SEA),
        "for children": not tags & read_programs()["family"],
    }[promise]


def read_collections(recipes, ingredients, checker):
    """In the words of the recipe service."""
    collections = []
    for block in "\n".join(line for _, line in lines("collections.txt")).strip().split("\n\n"):
        head, *rest = block.split("\n")
        key, english, french, days = re.fullmatch(r"(\d+) ([^|]+) \| ([^|]+?)(?: \| (.*))?", head).groups()
        promise = rest.pop(0)[2:] if rest[0][0] == "!" else None
        ids = [int(text) for text in " ".join(rest).split()]
        wrong = [one for one in ids if one not in recipes or recipes[one].book == "advent" or ids.count(one) > 1]
        if promise and not wrong:
            for one in ids:
                tags = set().union(*(ingredients[name].tags for name in recipes[one].amounts))
                if not keeps(promise, recipes[one], tags, checker.dish(recipes[one]).per_serving()):
                    wrong.append(one)
        if wrong:
            raise BookError(f"collections.txt: {english} can't have {wrong}")
        featured = dict(zip(("from", "until"), (days or "01-01 12-31").split(" ")))
        collections.append({"id": int(key), "names": [{"locale": "en", "name": english}, {"locale": "fr", "name": french}],
                            "recipes": ids, "featured": featured})
    return collections
