"""Vegetables and mushrooms, cut as a cook cuts them, and legumes."""
import math

from canvas import TURN, darker, lighter, piece
from fruit import cube, ring


@piece(0.2)
def tomato(c):
    c.disc(0, 0, 1, "#d93a33")
    c.disc(0, 0, 0.87, "#ee6352")
    for i in range(5):
        with c.at(0, 0, 1, i / 5):
            c.blob([(0.24, 0), (0.42, -0.24), (0.72, -0.2), (0.78, 0), (0.72, 0.2), (0.42, 0.24)], "#f7a07a")
            c.oval(0.5, 0.06, 0.07, 0.045, "#fde3a8")
            c.oval(0.62, -0.08, 0.07, 0.045, "#fde3a8")


@piece(0.12, "cherry tomato")
def cherry_tomato(c):
    c.disc(0, 0, 1, "#d5342f")
    c.disc(0, 0, 0.83, "#ef6a56")
    for side in (-1, 1):
        c.oval(side * 0.36, 0, 0.25, 0.5, "#f9ab83")
        for y in (-0.22, 0, 0.22):
            c.disc(side * 0.36, y, 0.065, "#fde9b4")


@piece(0.34)
def whole_tomato(c):
    c.wobble(0, 0.04, 0.95, "#dc3d35", 8, 0.03)
    c.oval(-0.34, -0.2, 0.3, 0.42, "#ef7562", 0.1)
    for i in range(5):
        with c.at(0.05, -0.36, 1, i / 5):
            c.oval(0, -0.24, 0.1, 0.28, "#4f9447")


def slice_of(rind, flesh, heart=None, seeds=None):
    def draw(c):
        c.disc(0, 0, 1, rind)
        c.disc(0, 0, 0.86, flesh)
        if heart:
            c.disc(0, 0, 0.54, heart)
        if seeds:
            for x, y in ring(9, 0.36):
                c.oval(x, y, 0.1, 0.05, seeds, math.atan2(y, x) / TURN)
    return draw


piece(0.14, "cucumber")(slice_of("#4f9147", "#d7ecb0", "#e9f5cc", "#c0dc8c"))
piece(0.16, "zucchini")(slice_of("#3f7f3c", "#e3edb4", "#eff4cc", "#cfdc95"))
piece(0.12, "carrot")(slice_of("#e8781f", "#f6973d", "#fbb05e"))
piece(0.12, "radish")(slice_of("#d83a6e", "#fdf6f0", "#f7e9e6"))
piece(0.16, "beet")(slice_of("#7b1d46", "#9d2a58", "#b64370"))
piece(0.13, "parsnip")(slice_of("#e3c88c", "#f6e8bd", "#efdba0"))
piece(0.26, "eggplant")(slice_of("#52305f", "#ead9a8", "#f2e5bd", "#c9ac6b"))
piece(0.12, "leek")(slice_of("#7db06a", "#d3e5ae", "#eef5d4", "#a9cb85"))
piece(0.1, "green onion")(slice_of("#5fa04c", "#a9d07f", "#e9f4cf"))
piece(0.075, "olive")(slice_of("#3b2f3d", "#574560", "#2c222e"))
piece(0.08, "green olive")(slice_of("#8a9a3c", "#a9b655", "#d5503c"))
piece(0.07, "chili")(slice_of("#cc2b26", "#ef6a4c", "#fbe3b5"))
piece(0.1, "pickle")(slice_of("#6c8d3a", "#a9bd62", "#c2d183", "#8ca24d"))
piece(0.15, "turnip")(slice_of("#b97ba5", "#fbf5ee", "#f2e8e0"))


def onion_ring(color, inner):
    def draw(c):
        for radius, shade in ((0.88, color), (0.6, inner), (0.34, color)):
            c.arc(0, 0, radius, 0, 1, 0.15, shade)
    return draw


piece(0.16, "red onion")(onion_ring("#a63a77", "#d99ac0"))
piece(0.16, "onion")(onion_ring("#e6d49a", "#f8efcf"))


def wedge(skin, flesh):
    def draw(c):
        c.blob([(-1, -0.05), (-0.4, -0.44), (0.4, -0.44), (1, -0.05), (0.4, 0.36), (-0.4, 0.36)], skin)
        c.blob([(-0.88, -0.04), (-0.36, -0.3), (0.36, -0.3), (0.88, -0.04), (0.3, 0.24), (-0.3, 0.24)], flesh)
        c.line([(-0.5, -0.14), (0, -0.2), (0.5, -0.14)], 0.09, lighter(flesh))
    return draw


piece(0.22, "potato wedge")(wedge("#c98f3f", "#f3cb68"))
piece(0.22, "sweet potato wedge")(wedge("#b9542c", "#f08a3c"))
piece(0.22, "squash wedge")(wedge("#d0761f", "#f6a53a"))
piece(0.2, "beet wedge")(wedge("#6f1a40", "#a83262"))
piece(0.2, "carrot wedge")(wedge("#d9661a", "#f58f37"))
piece(0.21, "parsnip wedge")(wedge("#cfa55a", "#f3dea0"))
piece(0.2, "roast onion")(wedge("#8d2f63", "#c777a3"))
piece(0.11, "potato")(cube("#f2d27c"))
piece(0.11, "sweet potato")(cube("#ef8a3e"))
piece(0.11, "squash")(cube("#f4a236"))


def stick(color):
    def draw(c):
        c.box(0, 0.05, 1.95, 0.42, 0.12, darker(color))
        c.box(0, -0.03, 1.95, 0.32, 0.12, color)
        c.box(-0.1, -0.1, 1.5, 0.09, 0.05, lighter(color))
    return draw


piece(0.19, "carrot stick")(stick("#f28a2e"))
piece(0.19, "cucumber stick")(stick("#a9d184"))
piece(0.19, "celery stick")(stick("#b4d67c"))
piece(0.2, "zucchini stick")(stick("#8fbf5e"))
piece(0.18, "celeriac stick")(stick("#f3e3bb"))


def pepper(color):
    def draw(c):
        c.line([(-0.85, 0.3), (-0.3, -0.22), (0.4, -0.2), (0.88, 0.26)], 0.42, darker(color, 0.1))
        c.line([(-0.8, 0.2), (-0.28, -0.26), (0.38, -0.26), (0.82, 0.18)], 0.24, color)
        c.line([(-0.5, -0.1), (0, -0.33), (0.3, -0.32)], 0.08, lighter(color, 0.45))
    return draw


piece(0.17, "red pepper")(pepper("#e2453a"))
piece(0.17, "yellow pepper")(pepper("#f6c02c"))
piece(0.17, "green pepper")(pepper("#5da646"))
piece(0.15, "cabbage")(pepper("#cfe3a0"))
piece(0.15, "red cabbage")(pepper("#8d4a8f"))
piece(0.15, "sauerkraut")(pepper("#ecdfa6"))
piece(0.15, "fennel")(pepper("#dcebbd"))


def floret(crown, bumps, stem):
    def draw(c):
        c.poly([(-0.2, 0.1), (0.2, 0.1), (0.3, 0.82), (-0.3, 0.82)], stem, 0.16)
        for x, y, r in ((-0.55, 0.02, 0.42), (0.55, 0.02, 0.42), (-0.28, -0.42, 0.44), (0.3, -0.42, 0.44), (0, -0.02, 0.5)):
            c.disc(x, y, r, crown)
        for x, y, r in ((-0.6, -0.08, 0.22), (-0.32, -0.52, 0.24), (0.26, -0.54, 0.24), (0.52, -0.1, 0.22), (-0.04, -0.14, 0.3)):
            c.disc(x, y, r, bumps)
    return draw


piece(0.19, "broccoli")(floret("#3d8a40", "#5fac52", "#a9cf7d"))
piece(0.2, "cauliflower")(floret("#efdfb4", "#fdf6dc", "#cfdca0"))
piece(0.2, "roast cauliflower")(floret("#d9a24c", "#f3cd83", "#dcc890"))


def leaf(color, vein, width=0.5):
    def draw(c):
        c.blob([(0, -1), (-width * 0.8, -0.5), (-width, 0.1), (-width * 0.5, 0.62), (0, 0.82), (width * 0.5, 0.62),
                (width, 0.1), (width * 0.8, -0.5)], color)
        c.blob([(0, -0.96), (0.02, 0), (0, 0.8), (width * 0.5, 0.62), (width, 0.1), (width * 0.8, -0.5)], lighter(color, 0.16))
        c.line([(0, -0.7), (0, 1)], 0.08, vein)
        for y in (-0.35, 0.05, 0.4):
            c.line([(0, y + 0.12), (-width * 0.55, y - 0.06)], 0.045, vein)
            c.line([(0, y + 0.12), (width * 0.55, y - 0.06)], 0.045, vein)
    return draw


piece(0.24, "spinach")(leaf("#3f8f45", "#a3cf7f", 0.58))
piece(0.2, "baby leaf")(leaf("#6bab4a", "#cfe6a0", 0.5))
piece(0.28, "endive")(leaf("#eef0b8", "#fdfce8", 0.42))
piece(0.27, "bok choy")(leaf("#4f9a4d", "#f1f7e0", 0.5))


def ruffled(color, light, vein):
    def draw(c):
        edge = [(math.cos(i / 18 * TURN) * r * 0.82, math.sin(i / 18 * TURN) * r) for i in range(18)
                for r in [1 if i % 2 else 0.84]]
        c.blob(edge, color)
        c.blob([(x * 0.72, y * 0.74 + 0.06) for x, y in edge], light)
        c.line([(0, -0.5), (0.03, 0.1), (0, 0.9)], 0.11, vein)
        c.line([(0.02, 0.2), (0.32, -0.16)], 0.06, vein)
        c.line([(0.02, 0.3), (-0.32, -0.04)], 0.06, vein)
    return draw


piece(0.32, "lettuce")(ruffled("#6fb04a", "#a3d06c", "#e5f2bd"))
piece(0.29, "kale")(ruffled("#2f6f45", "#4c8f58", "#b5d3a0"))
piece(0.3, "chard")(ruffled("#3b8447", "#5ba457", "#e0466a"))


@piece(0.24)
def arugula(c):
    c.blob([(0, -1), (-0.24, -0.7), (-0.16, -0.48), (-0.44, -0.3), (-0.2, -0.08), (-0.36, 0.16), (-0.1, 0.3), (0, 0.9),
            (0.1, 0.3), (0.36, 0.16), (0.2, -0.08), (0.44, -0.3), (0.16, -0.48), (0.24, -0.7)], "#4d9547")
    c.line([(0, -0.7), (0, 1)], 0.06, "#a8d07e")


@piece(0.065)
def pea(c):
    c.disc(0, 0, 0.95, "#63a640")
    c.disc(-0.2, -0.22, 0.5, "#8cc95c")


@piece(0.085)
def edamame(c):
    c.oval(0, 0, 0.98, 0.66, "#86b84a")
    c.oval(-0.12, -0.14, 0.66, 0.34, "#b0d877")


@piece(0.065)
def corn(c):
    c.blob([(0, -0.9), (-0.8, -0.3), (-0.65, 0.75), (0.65, 0.75), (0.8, -0.3)], "#f2b92a")
    c.oval(-0.1, 0.02, 0.4, 0.42, "#fbd968")


@piece(0.26, "green bean")
def green_bean(c):
    c.line([(-0.92, 0.16), (-0.3, -0.12), (0.4, -0.1), (0.92, 0.14)], 0.2, "#4d9145")
    c.line([(-0.7, 0.04), (-0.2, -0.15), (0.4, -0.14)], 0.07, "#8cc06b")


@piece(0.42)
def asparagus(c):
    c.box(0.12, 0, 1.7, 0.17, 0.08, "#7cb254")
    c.blob([(-0.98, 0), (-0.74, -0.15), (-0.4, -0.11), (-0.4, 0.11), (-0.74, 0.15)], "#4a8a4a")
    for x in (-0.1, 0.25, 0.6):
        c.poly([(x, -0.05), (x + 0.12, 0), (x, 0.05)], "#4f8f4a", 0.03)


@piece(0.22, "snow pea")
def snow_pea(c):
    c.blob([(-1, 0), (-0.5, -0.3), (0.4, -0.3), (1, -0.05), (0.4, 0.24), (-0.5, 0.24)], "#6bb04a")
    for x in (-0.45, -0.1, 0.25, 0.58):
        c.disc(x, -0.03, 0.14, "#93cf6c")


@piece(0.2)
def mushroom(c):
    c.blob([(-0.92, 0.02), (-0.74, -0.5), (0, -0.8), (0.74, -0.5), (0.92, 0.02), (0.4, 0.2), (-0.4, 0.2)], "#b98a5c")
    c.blob([(-0.8, 0), (-0.62, -0.4), (0, -0.64), (0.62, -0.4), (0.8, 0), (0.3, 0.1), (0, 0.02), (-0.3, 0.1)], "#f6e6cb")
    c.blob([(-0.22, 0.02), (-0.26, 0.76), (0, 0.86), (0.26, 0.76), (0.22, 0.02)], "#f0dabb")
    c.line([(-0.6, 0.02), (-0.3, 0.13), (0.3, 0.13), (0.6, 0.02)], 0.08, "#8d6342")


@piece(0.22)
def shiitake(c):
    c.wobble(0, 0, 0.95, "#6d4a33", 9, 0.04)
    c.disc(-0.04, -0.06, 0.74, "#8c6344")
    for turn in (0, 0.25):
        with c.at(0, 0, 1, turn):
            c.line([(-0.4, 0), (0.4, 0)], 0.13, "#e2c49c")


@piece(0.28)
def avocado(c):
    c.blob([(-1, 0.16), (-0.6, -0.34), (0, -0.52), (0.6, -0.34), (1, 0.16), (0.5, 0.12), (0, 0.02), (-0.5, 0.12)], "#4c7a38")
    c.blob([(-0.92, 0.12), (-0.56, -0.22), (0, -0.38), (0.56, -0.22), (0.92, 0.12), (0.46, 0.16), (0, 0.08), (-0.46, 0.16)], "#b3cf65")
    c.blob([(-0.7, 0.08), (0, -0.16), (0.7, 0.08), (0, 0.08)], "#e5e99a")


@piece(0.42)
def avocado_half(c):
    outline = [(0, -0.98), (-0.36, -0.74), (-0.56, -0.14), (-0.74, 0.36), (-0.5, 0.86), (0, 0.98), (0.5, 0.86), (0.74, 0.36), (0.56, -0.14), (0.36, -0.74)]
    c.blob(outline, "#40632f")
    c.blob([(x * 0.9, y * 0.92) for x, y in outline], "#a3c65a")
    c.blob([(x * 0.76, y * 0.8) for x, y in outline], "#e3e896")
    c.disc(0, 0.32, 0.36, "#7a4d2b")
    c.disc(-0.1, 0.2, 0.13, "#a97a50")


@piece(0.24)
def artichoke(c):
    """Half a heart: leaves around the pale bottom."""
    c.box(0, 0.8, 0.34, 0.4, 0.1, "#b9c987")
    for x, turn, color in ((-0.5, -0.07, "#6f8f45"), (0.5, 0.07, "#6f8f45"), (-0.26, -0.035, "#8fae5c"), (0.26, 0.035, "#8fae5c"), (0, 0, "#a9c272")):
        with c.at(x, 0.5, 1, turn):
            c.blob([(0, -1.44), (-0.3, -0.7), (-0.3, 0.1), (0, 0.3), (0.3, 0.1), (0.3, -0.7)], color)
    c.blob([(-0.6, 0.2), (0, -0.1), (0.6, 0.2), (0.36, 0.7), (0, 0.8), (-0.36, 0.7)], "#e9e6b4")
    c.oval(0, 0.3, 0.3, 0.14, "#cfc984")


def bean(color):
    def draw(c):
        c.blob([(-0.9, 0.1), (-0.62, -0.5), (0, -0.42), (0.62, -0.5), (0.9, 0.1), (0.5, 0.6), (-0.5, 0.6)], color)
        c.line([(-0.5, -0.12), (0, 0.06), (0.4, -0.1)], 0.17, lighter(color, 0.4))
    return draw


piece(0.085, "kidney bean")(bean("#8e2f33"))
piece(0.08, "black bean")(bean("#3b2f3a"))
piece(0.09, "white bean")(bean("#f3e6c6"))


@piece(0.08)
def chickpea(c):
    c.wobble(0, 0, 0.95, "#d9a957", 8, 0.05)
    c.disc(-0.16, -0.16, 0.55, "#efca82")
    c.disc(0.5, 0.32, 0.14, "#b9843a")


@piece(0.13, "bean sprout")
def bean_sprout(c):
    c.line([(-0.8, 0.3), (-0.2, -0.1), (0.4, 0.12), (0.8, -0.2)], 0.2, "#fbf6e0")
    c.oval(0.84, -0.24, 0.2, 0.14, "#e4d27e", -0.1)


def stuffed(skin, light, height):
    def draw(c):
        c.oval(0, 0, 0.98, height, darker(skin, 0.12))
        c.oval(0, -0.03, 0.95, height - 0.03, skin)
        c.oval(0, -0.02, 0.83, height - 0.12, light)
        for x, y in c.spread(0.76, 0.17):
            c.disc(x, y * (height - 0.1) - 0.02, 0.075, c.random.choice(["#efdcae", "#d8ae6a", "#3b2f3a", "#f2b92a", "#8d5038"]))
    return draw


piece(0.74, "stuffed zucchini")(stuffed("#4f8f43", "#cfa86a", 0.28))
piece(0.46, "stuffed pepper")(stuffed("#dd453a", "#e4cc94", 0.74))
