"""What a cook puts together before it comes to the table: on a skewer, in a parcel, in a roll, in a cup."""
import math

from canvas import PIECES, darker, lighter, piece
from pantry import FILLINGS
from protein import drape


def skewer(*pieces):
    """A stick, and what it goes through: names with their sizes."""
    def draw(c):
        c.line([(-1.28, 0), (1.16, 0)], 0.055, "#9c6a38")
        step = 1.72 / (len(pieces) - 1)
        for i, (name, size) in enumerate(pieces):
            c.lay(name, -0.86 + i * step, 0, size, 0.02 if i % 2 else -0.02, 0.2)
    return draw


SHRIMP, ORANGE, LIME, TOFU, PINEAPPLE, ZUCCHINI = (
    ("shrimp", 0.3), ("orange", 0.22), ("lime", 0.22), ("golden tofu", 0.19), ("pineapple", 0.18), ("zucchini", 0.19))
piece(0.62, "shrimp skewer")(skewer(SHRIMP, ORANGE, SHRIMP, LIME, SHRIMP))
piece(0.62, "tofu skewer")(skewer(TOFU, PINEAPPLE, ZUCCHINI, TOFU, PINEAPPLE, ZUCCHINI, TOFU))


@piece(0.5, "fruit parcel")
def fruit_parcel(c):
    """A sheet of baking paper, its corners pulled apart above the fruit."""
    paper = "#fffaf0"
    corners = [(math.cos((i + 0.5) / 4 * math.tau) * 1.34, math.sin((i + 0.5) / 4 * math.tau) * 1.34) for i in range(4)]
    for i, (x, y) in enumerate(corners):
        after = corners[(i + 1) % 4]
        side = ((x + after[0]) * 0.43, (y + after[1]) * 0.43)
        c.poly([(0, 0), (x, y), side], paper if i % 2 else darker(paper, 0.05), 0.06)
        c.poly([(0, 0), side, after], darker(paper, 0.13) if i % 2 else darker(paper, 0.18), 0.06)
    c.wobble(0, 0, 0.68, darker(paper, 0.3), 8, 0.05)
    c.wobble(0, 0.03, 0.62, "#f2b25c", 8, 0.05)
    for x, y, turn in ((-0.24, -0.24, 0.02), (0.2, -0.14, 0.1), (-0.2, 0.12, -0.04), (0.22, 0.24, 0.04)):
        c.lay("peach", x, y, 0.38, turn, 0.2)
    for x, y in ((0.44, 0.04), (-0.44, -0.02), (-0.04, 0.44), (0.02, 0), (0.2, -0.42)):
        c.lay("raspberry", x, y, 0.16, 0, 0.2)


@piece(0.62, "egg cup")
def egg_cup(c):
    """From the side, its top taken off, with a strip of toast in the yolk."""
    c.blob([(-0.42, -0.26), (-0.56, 0.1), (-0.5, 0.5), (0, 0.7), (0.5, 0.5), (0.56, 0.1), (0.42, -0.26), (0, -0.2)], "#f1e4cf")
    c.blob([(-0.36, -0.1), (-0.47, 0.12), (-0.42, 0.3), (-0.3, 0.1), (-0.28, -0.06)], "#fffaf0")
    c.oval(0, -0.27, 0.44, 0.16, "#dccbb0")
    c.oval(0, -0.265, 0.41, 0.14, "#fffdf8")
    c.oval(0, -0.26, 0.31, 0.1, "#f3a928")
    with c.at(0.1, -0.6, 1, 0.05):
        c.box(0, 0, 0.26, 0.8, 0.06, "#b97935")
        c.box(0, 0, 0.15, 0.7, 0.04, "#f0cd90")
    c.oval(-0.01, -0.2, 0.2, 0.06, "#f3a928")
    c.blob([(0.16, -0.23), (0.32, -0.19), (0.34, 0.08), (0.27, 0.16), (0.2, 0.02)], "#f3a928")
    cup = "#5f93b3"
    c.poly([(-0.6, 0.3), (0.6, 0.3), (0.4, 0.64), (0.12, 0.74), (0.16, 0.92), (-0.16, 0.92), (-0.12, 0.74), (-0.4, 0.64)], cup, 0.08)
    c.box(0, 0.95, 0.74, 0.12, 0.06, darker(cup, 0.16))
    c.box(0, 0.31, 1.3, 0.1, 0.05, lighter(cup, 0.35))
    c.line([(-0.42, 0.44), (-0.32, 0.58)], 0.07, lighter(cup, 0.35))


@piece(0.34, "hummus pot")
def hummus_pot(c):
    c.disc(0, 0, 1, "#5f8f9c")
    c.disc(0, -0.03, 0.94, "#8fb7bf")
    with c.within(lambda: c.context.arc(0, 0, 0.82, 0, math.tau)):
        FILLINGS["hummus"](c, 0.82)
    for x, y in ((-0.16, -0.1), (0.14, -0.14), (0, 0.14)):
        c.lay("chickpea", x, y, 0.17, c.random.random(), 0.2)
    for x, y in c.spread(0.66, 0.16, 16):
        c.disc(x, y, 0.03, "#c9431f")


@piece(0.62)
def enchilada(c):
    """A filled roll: both its ends look out of the sauce and the cheese."""
    tortilla = "#f0c06a"
    c.box(0, 0.03, 2.0, 0.5, 0.22, darker(tortilla, 0.3))
    c.box(0, 0, 2.0, 0.46, 0.21, tortilla)
    for side in (-1, 1):
        c.oval(side * 0.92, 0, 0.1, 0.18, darker(tortilla, 0.3))
        c.oval(side * 0.93, 0, 0.065, 0.13, "#8e2f33")
        c.disc(side * 0.93, -0.05, 0.05, "#4b9440")
    c.line([(-0.72, -0.14), (0, -0.17), (0.72, -0.14)], 0.05, lighter(tortilla, 0.5))
    c.blob([(-0.6, -0.24), (-0.3, -0.28), (0, -0.24), (0.3, -0.28), (0.6, -0.24), (0.66, 0), (0.56, 0.25), (0.3, 0.28), (0, 0.24),
            (-0.3, 0.28), (-0.56, 0.25), (-0.66, 0)], "#cf4029")
    for x, y in c.spread(0.5, 0.17, 9):
        c.oval(x, y * 0.38, 0.11, 0.045, "#fbe0a0", c.random.uniform(-0.1, 0.1))


@piece(0.38, "topped rice cake")
def topped_rice_cake(c):
    """Puffed grains, nut butter, and slices of pear."""
    c.wobble(0, 0.05, 0.98, "#c9ae7a", 14, 0.03)
    c.wobble(0, 0, 0.96, "#ead7ae", 14, 0.03)
    for x, y in c.spread(0.9, 0.17):
        c.oval(x, y, 0.1, 0.07, c.random.choice(["#fffaf0", "#f8ecd2", "#dcc494"]), c.random.random())
    c.wobble(0, 0.02, 0.62, "#b67a40", 9, 0.09)
    c.wobble(-0.03, -0.03, 0.54, "#cf985a", 9, 0.09)
    for i in (-1, 0, 1):
        c.lay("pear", i * 0.26, 0, 0.46, i * 0.05, 0.2)


@piece(0.74, "cauliflower steak")
def cauliflower_steak(c):
    """A slice through the middle of the head: the stem branches into browned florets."""
    edge, crown, stem = "#b9772f", "#eebf6f", "#f8ecc8"
    florets = [(-0.66, 0.14, 0.25), (-0.62, -0.2, 0.27), (-0.36, -0.48, 0.28), (0, -0.58, 0.29), (0.36, -0.48, 0.28), (0.62, -0.2, 0.27),
               (0.66, 0.14, 0.25)]
    for x, y, r in florets:
        c.disc(x, y + 0.04, r, edge)
    for x, y, r in florets:
        c.disc(x, y, r * 0.86, crown)
    c.blob([(-0.56, -0.1), (-0.3, -0.36), (0, -0.4), (0.3, -0.36), (0.56, -0.1), (0.5, 0.2), (0, 0.4), (-0.5, 0.2)], crown)
    for x, y, _ in florets:
        c.line([(x * 0.86, y * 0.8), (x * 0.4, y * 0.3 + 0.12), (0, 0.44)], 0.13, stem)
    c.poly([(-0.2, 0.2), (0.2, 0.2), (0.17, 0.76), (-0.17, 0.76)], stem, 0.12)
    c.line([(-0.17, 0.8), (0.17, 0.8)], 0.06, edge)
    for x, y, r in florets:
        c.arc(x, y, r * 0.5, 0.55, 0.85, 0.05, lighter(crown, 0.5))


@piece(0.6, "melon with ham")
def melon_with_ham(c):
    """A slice on its rind, with ham around its middle."""
    c.blob([(-1, -0.3), (-0.6, 0.12), (0, 0.3), (0.6, 0.12), (1, -0.3), (0.66, 0.26), (0, 0.5), (-0.66, 0.26)], "#9cb867")
    c.blob([(-1, -0.32), (-0.5, -0.2), (0, -0.16), (0.5, -0.2), (1, -0.32), (0.62, 0.16), (0, 0.38), (-0.62, 0.16)], "#f79a4b")
    c.blob([(-0.86, -0.24), (0, -0.08), (0.86, -0.24), (0, 0.06)], "#fbbd80")
    with c.at(0, 0.1, (0.5, 0.74), 0.02):
        drape("#b9433f", "#f4cdbf")(c)


@piece(0.66, "poached leek")
def poached_leek(c):
    """Cut lengthwise and poached: white at the root, green at the top."""
    c.box(0, 0.02, 2.0, 0.38, 0.14, "#5f9350")
    c.box(-0.24, 0, 1.5, 0.36, 0.14, "#a9cf86")
    c.box(-0.5, 0, 0.98, 0.35, 0.15, "#eff3d6")
    for y in (-0.09, 0, 0.09):
        c.line([(-0.86, y * 0.7), (0, y), (0.92, y * 1.3)], 0.025, "#7db06a", 0.8)


@piece(0.28, "poached pear")
def poached_pear(c):
    """Peeled, shining with syrup, with its stem."""
    outline = [(0, -0.82), (-0.22, -0.66), (-0.3, -0.22), (-0.62, 0.2), (-0.58, 0.72), (0, 0.92), (0.58, 0.72), (0.62, 0.2), (0.3, -0.22), (0.22, -0.66)]
    c.line([(0, -0.76), (0.1, -1.08)], 0.09, "#6d4426")
    c.blob(outline, "#d79b45")
    c.blob([(x * 0.9 - 0.03, y * 0.93 - 0.02) for x, y in outline], "#f4cf7e")
    c.line([(-0.13, -0.5), (-0.17, -0.1), (-0.38, 0.26), (-0.37, 0.5)], 0.1, "#fdeebf")


@piece(0.5, "cottage pie")
def cottage_pie(c):
    """What a spoon left open in the mash: meat and carrots."""
    c.wobble(0, 0, 0.92, "#d9a347", 11, 0.07)
    c.wobble(0, 0.05, 0.78, "#6b3826", 11, 0.07)
    for i, (x, y) in enumerate(c.spread(0.62, 0.26, 14)):
        name = ("ground beef", "ground beef", "carrot", "ground beef", "pea")[i % 5]
        c.lay(name, x, y + 0.05, PIECES[name][0] * (1.3 if name == "carrot" else 2.1), c.random.random(), 0.2)


@piece(0.7)
def galette(c):
    """A thin buckwheat pancake, its four sides folded over what it holds."""
    crepe = "#a57c52"
    c.box(0, 0.06, 1.7, 1.7, 0.2, darker(crepe, 0.35))
    c.box(0, 0, 1.7, 1.66, 0.2, "#f3d58a")
    for x, y in c.spread(0.5, 0.3, 5):
        c.lay("mushroom", x, y, 0.3, c.random.random(), 0.2)
    for turn in (0, 2, 1, 3):
        with c.at(0, 0, 1, turn / 4):
            flap = [(-0.84, -0.8), (-0.5, -0.5), (0, -0.36), (0.5, -0.5), (0.84, -0.8), (0, -0.84)]
            c.blob([(x, y + 0.05) for x, y in flap], darker(crepe, 0.3))
            c.blob(flap, lighter(crepe, 0.2 if turn % 2 else 0.1))
            for x, y in ((-0.4, -0.68), (0.04, -0.54), (0.38, -0.7)):
                c.oval(x, y, 0.08, 0.045, darker(crepe, 0.2), c.random.uniform(-0.1, 0.1))
