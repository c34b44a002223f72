"""An ingredient as it stands in the kitchen, from the last column of ingredients.tsv.

    one NAME            a single piece, large
    some NAME [n]       a few of them
    bowl NAME           a bowl of a filling, or of small pieces
    bottle, carton, jar, can, bag, pot, block, heap, glass + COLOUR [COLOUR of the label or lid]
"""
from canvas import PIECES, Canvas, darker, lighter
from pantry import FILLINGS
from scene import SceneError


def bottle(c, color, cap="#4f5a52"):
    c.box(50, 62, 30, 56, 9, darker(color, 0.12))
    c.box(50, 61, 29, 55, 9, color)
    c.box(50, 28, 11, 26, 3, color)
    c.box(50, 16, 13, 9, 2, cap)
    c.box(50, 64, 29, 25, 0, "#fbf3e2")
    c.disc(50, 64, 7.5, color)
    c.box(39.5, 60, 2.8, 42, 1.4, "#ffffff", 0.4)


def carton(c, color, label="#fbf6ea"):
    c.poly([(32, 30), (68, 30), (60, 16), (40, 16)], lighter(color, 0.25), 2)
    c.box(50, 13, 22, 6, 1, darker(color, 0.1))
    c.box(50, 60, 38, 62, 2, color)
    c.box(62, 60, 14, 62, 2, darker(color, 0.1))
    c.box(45, 60, 24, 26, 4, label)
    c.blob([(45, 51), (39.5, 61), (45, 67), (50.5, 61)], color)


def jar(c, color, lid="#d9a94e"):
    c.box(50, 59, 50, 56, 10, "#dfe7e6")
    c.box(50, 62, 45, 47, 8, color)
    c.box(50, 30, 46, 11, 3, lid)
    c.box(50, 27.5, 46, 3, 1.5, lighter(lid))
    c.box(50, 64, 45, 21, 0, "#fbf3e2")
    c.disc(50, 64, 6.5, color)
    c.box(31.5, 59, 2.8, 40, 1.4, "#ffffff", 0.5)


def can(c, color, label="#fbf3e2"):
    c.oval(50, 80, 25, 6, "#9aa3a5")
    c.box(50, 53, 50, 54, 0, "#b9c1c2")
    c.box(50, 54, 50, 40, 0, color)
    c.disc(50, 54, 12, label)
    c.disc(50, 54, 7, color)
    c.oval(50, 26, 25, 6, "#d5dbdb")
    c.oval(50, 26, 20.5, 4.4, "#b9c1c2")
    c.box(29, 54, 2.8, 40, 0, "#ffffff", 0.35)


def bag(c, color, label="#c98a4b"):
    c.blob([(28, 26), (26, 55), (29, 86), (50, 89), (71, 86), (74, 55), (72, 26), (50, 28)], color)
    c.box(50, 21, 45, 11, 2, darker(color, 0.12))
    c.line([(29, 27), (50, 29), (71, 27)], 1.2, darker(color, 0.2))
    c.box(50, 58, 28, 24, 4, label)
    c.line([(50, 67), (50, 50)], 1.6, "#fff6e2")
    for y in (53, 58, 63):
        c.oval(46, y, 3, 1.5, "#fff6e2", 0.1)
        c.oval(54, y, 3, 1.5, "#fff6e2", -0.1)


def pot(c, color, label="#6c93b0"):
    c.poly([(27, 34), (73, 34), (66, 82), (34, 82)], "#f4efe4", 4)
    c.poly([(29.5, 48), (70.5, 48), (67.5, 68), (32.5, 68)], label, 1)
    c.oval(50, 33, 25, 8, "#e5dccb")
    c.oval(50, 33, 22, 6.2, color)
    c.arc(50, 33, 8, 0.55, 0.95, 1.6, lighter(color, 0.4))


def block(c, color, label="#f8f0da"):
    c.poly([(20, 46), (66, 46), (80, 36), (36, 36)], lighter(color, 0.4), 2)
    c.poly([(66, 46), (80, 36), (80, 60), (66, 71)], darker(color, 0.12), 2)
    c.poly([(20, 46), (66, 46), (66, 71), (20, 71)], color, 2)
    c.line([(33, 48), (33, 69)], 1, darker(color, 0.12))


def heap(c, color, label=None):
    """A powder on a small plate."""
    c.oval(50, 66, 37, 13, "#dfe4df")
    c.oval(50, 64.5, 35, 11.4, "#f7f6ef")
    c.blob([(20, 64), (36, 46), (50, 34), (64, 46), (80, 64), (66, 69), (50, 71), (34, 69)], color)
    c.blob([(28, 60), (40, 46), (50, 37), (50, 52), (42, 62)], lighter(color, 0.28))


def tumbler(c, color, label=None):
    c.poly([(32, 22), (68, 22), (64, 82), (36, 82)], "#dfe9e8", 3)
    c.poly([(34.5, 35), (65.5, 35), (62, 79), (38, 79)], color, 2)
    c.oval(50, 34, 16, 2.6, lighter(color, 0.35))
    c.box(39.5, 56, 2.8, 40, 1.4, "#ffffff", 0.45)


CONTAINERS = {"bottle": bottle, "carton": carton, "jar": jar, "can": can, "bag": bag, "pot": pot, "block": block, "heap": heap,
              "glass": tumbler}
PLACES = {1: [(50, 50)], 2: [(34, 42), (66, 60)], 3: [(50, 30), (30, 64), (70, 66)], 4: [(32, 34), (68, 32), (32, 68), (68, 68)],
          5: [(30, 32), (70, 30), (50, 51), (30, 71), (70, 71)]}


def draw(pixels, look, number=0):
    c = Canvas(pixels, seed=number)
    kind, _, rest = look.partition(" ")
    if kind in CONTAINERS:
        CONTAINERS[kind](c, *rest.split(" "))
    elif kind == "bowl":
        c.disc(50, 51.5, 43, "#2a2418", 0.12)
        c.disc(50, 50, 43, "#d9b48c")
        c.disc(50, 49.5, 42, "#f0d5b2")
        c.disc(50, 50, 37, "#b98f63")

        def edge():
            c.context.new_path()
            c.context.arc(50, 50.6, 36.4, 0, 6.29)
        with c.within(edge):
            if rest in FILLINGS:
                with c.at(50, 50):
                    FILLINGS[rest](c, 37)
            elif rest in PIECES:
                size = max(PIECES[rest][0] * 70, 5)
                for x, y in c.spread(37, size * 1.15):
                    c.lay(rest, 50 + x, 50 + y, size, c.random.random())
            else:
                raise SceneError(f"nobody can draw a bowl of {rest!r}")
    elif kind in ("one", "some"):
        name, _, count = rest.rpartition(" ")
        if not count.isdigit():
            name, count = rest, "3" if kind == "some" else "1"
        if name not in PIECES:
            raise SceneError(f"nobody can draw {name!r}")
        places = PLACES[int(count)]
        size = {1: 42, 2: 30, 3: 24, 4: 19, 5: 16}[int(count)]
        for i, (x, y) in enumerate(places):
            c.lay(name, x, y, size, 0 if len(places) == 1 else (0.02, -0.05, 0.06, -0.02, 0.04)[i], 0.12)
    else:
        raise SceneError(f"{look!r} is not understood")
    return c
