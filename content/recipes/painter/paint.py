#!/usr/bin/python3
"""Paints the pictures of the recipe book: each recipe's table, and each ingredient.

paint.py FOLDER                 writes recipes/ID.jpg, plates/ID.png (the dish alone, for gifts) and ingredients/ID.png;
                                what is there and has not changed stays
paint.py --sheet FILE.png 300 399      shows these recipes at a glance
"""
import hashlib
import io
import sys
from concurrent.futures import ProcessPoolExecutor
from pathlib import Path

sys.path.insert(0, str(Path(__file__).parents[1]))

from PIL import Image  # noqa: E402

import bakery, dishes, herbs, produce, protein  # noqa: E401, E402, F401 (they register their pieces)
import grocery  # noqa: E402
from book import BookError, read_book  # noqa: E402
from scene import Scene, SceneError  # noqa: E402

RECIPE, PLATE, INGREDIENT = 512, 400, 160  # pixels
QUALITY = 80

# What lies on the table beside a dish that holds it.
PROPS = {
    "lemon juice": "lemon", "lime juice": "lime", "oranges": "orange", "orange juice": "orange", "tomatoes": "whole tomato",
    "cherry tomatoes": "cherry tomato", "crushed tomatoes": "whole tomato", "eggs": "whole egg", "strawberries": "whole strawberry",
    "apples": "whole apple", "pears": "whole pear", "avocado": "avocado half", "basil": "basil", "mint": "mint", "parsley": "parsley",
    "cilantro": "cilantro", "dill": "dill", "rosemary": "rosemary", "thyme": "thyme", "raspberries": "raspberry",
    "blueberries": "blueberry", "blackberries": "blackberry", "cherries": "cherry", "figs": "fig", "kiwis": "kiwi", "walnuts": "walnut",
    "almonds": "almond", "hazelnuts": "hazelnut", "pecans": "pecan", "pistachios": "pistachio", "cashew nuts": "cashew",
    "mushrooms": "mushroom", "shiitake mushrooms": "shiitake", "red onions": "red onion", "radishes": "radish", "cucumber": "cucumber",
    "chili pepper": "chili", "clementines": "clementine", "passion fruit": "passion fruit", "plums": "plum", "apricots": "apricot",
    "dates": "date", "grapes": "grape", "chestnuts": "chestnut", "spinach": "baby leaf", "arugula": "arugula", "kale": "kale",
    "zucchini": "zucchini", "broccoli": "broccoli", "dark chocolate": "chocolate piece", "carrots": "carrot"}


def beside(recipe):
    return [PROPS[name] for name in recipe.amounts if name in PROPS]


def image(canvas):
    surface = canvas.surface
    surface.flush()
    size = (surface.get_width(), surface.get_height())
    return Image.frombuffer("RGBa", size, bytes(surface.get_data()), "raw", "BGRa", surface.get_stride(), 1).convert("RGBA")


def jpeg(canvas):
    file = io.BytesIO()
    image(canvas).convert("RGB").save(file, "JPEG", quality=QUALITY, optimize=True, subsampling=2)
    return file.getvalue()


def png(canvas, colors):
    """What lies on nothing: the application says on which ground it is seen."""
    file = io.BytesIO()
    image(canvas).quantize(colors, Image.Quantize.FASTOCTREE).save(file, "PNG", optimize=True)
    return file.getvalue()


def paint_recipe(pixels, line, number, props):
    scene = Scene(pixels, line, number)
    scene.table(props)
    return scene.draw()


def paint(job):
    kind, number, line, props = job
    try:
        if kind == "recipes":
            return jpeg(paint_recipe(RECIPE, line, number, props))
        if kind == "ingredients":
            return png(grocery.draw(INGREDIENT, line, number), 96)
        return png(Scene(PLATE, line, number).draw(), 160)
    except SceneError as error:
        return f"The picture of {kind} {number}: {error}"


def jobs(ingredients, recipes):
    for one in recipes.values():
        yield "recipes", one.id, one.picture, beside(one)
        if one.book == "advent":
            yield "plates", one.id, one.picture, []
    for one in ingredients.values():
        yield "ingredients", one.id, one.picture, []


def paint_all(folder, work):
    """A picture's file is as old as its description and the painter's code."""
    code = hashlib.sha1(b"".join(path.read_bytes() for path in sorted(Path(__file__).parent.glob("*.py"))))
    known = folder / "painted.txt"
    before = set(known.read_text().split("\n")) if known.exists() else set()
    names, todo = {}, []
    for job in work:
        mark = code.copy()
        mark.update(repr(job).encode())
        path = folder / job[0] / f"{job[1]}.{'jpg' if job[0] == 'recipes' else 'png'}"
        names[path] = f"{path.relative_to(folder)} {mark.hexdigest()}"
        if names[path] not in before or not path.exists():
            todo.append((path, job))
    with ProcessPoolExecutor() as painters:
        for (path, _), result in zip(todo, painters.map(paint, [job for _, job in todo], chunksize=4)):
            if isinstance(result, str):
                raise SceneError(result)
            path.parent.mkdir(parents=True, exist_ok=True)
            path.write_bytes(result)
    for path in set(folder.glob("*/*.*")) - names.keys():
        path.unlink()
    known.write_text("\n".join(names.values()))


def sheet(file, recipes):
    side, columns = 240, 8
    page = Image.new("RGB", (columns * side, -(-len(recipes) // columns) * side))
    for i, one in enumerate(recipes):
        picture = image(paint_recipe(side, one.picture, one.id, beside(one)))
        page.paste(picture.convert("RGB"), (i % columns * side, i // columns * side))
    page.save(file)


def main(arguments):
    ingredients, recipes, _ = read_book()
    if arguments[0] == "--sheet":
        first, last = (int(text) for text in arguments[2:] or (0, 999))
        sheet(arguments[1], [one for key, one in sorted(recipes.items()) if first <= key <= last])
    else:
        paint_all(Path(arguments[0]), jobs(ingredients, recipes))


if __name__ == "__main__":
    try:
        main(sys.argv[1:])
    except (BookError, SceneError) as error:
        sys.exit(str(error))
