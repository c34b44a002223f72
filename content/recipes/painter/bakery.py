"""Breads, pasta that keeps its shape, and what comes out of an oven."""
import math

from canvas import PIECES, TURN, darker, lighter, piece
from fruit import ring


def loaf_slice(crust, crumb, holes):
    def draw(c):
        outline = [(-0.72, 0.78), (-0.8, 0.1), (-0.98, -0.3), (-0.6, -0.72), (0, -0.82), (0.6, -0.72), (0.98, -0.3), (0.8, 0.1), (0.72, 0.78), (0, 0.86)]
        c.blob(outline, crust)
        c.blob([(x * 0.87, y * 0.87) for x, y in outline], crumb)
        for x, y in c.spread(0.6, 0.3, 11):
            c.oval(x, y, 0.075, 0.05, holes, c.random.random())
    return draw


piece(0.66, "toast")(loaf_slice("#b97935", "#f0cd90", "#dfb272"))
piece(0.66, "dark toast")(loaf_slice("#7d4f2c", "#c0905c", "#a17444"))
piece(0.66, "whole-wheat toast")(loaf_slice("#9c6630", "#dcb071", "#c49253"))


@piece(0.2, "baguette slice")
def baguette_slice(c):
    c.oval(0, 0, 0.98, 0.78, "#bb7a34")
    c.oval(0, 0, 0.82, 0.62, "#f6dfae")
    for x, y in ((-0.3, -0.1), (0.2, 0.15), (0.35, -0.2), (-0.1, 0.3)):
        c.oval(x, y, 0.1, 0.07, "#e3c184")


@piece(0.26, "toast finger")
def toast_finger(c):
    c.box(0, 0, 1.95, 0.62, 0.14, "#b97935")
    c.box(0, 0, 1.75, 0.44, 0.1, "#f0cd90")


@piece(0.5)
def pita(c):
    c.wobble(0, 0, 0.95, "#cf9a55", 10, 0.03)
    c.wobble(0, -0.03, 0.87, "#f0d09a", 10, 0.03)
    for x, y in c.spread(0.66, 0.36, 9):
        c.oval(x, y, 0.11, 0.07, "#c98f4b", c.random.random())


def taco(*filling):
    """A folded tortilla, seen from above, with what looks out of it."""
    def draw(c):
        c.blob([(-0.98, 0.06), (-0.7, -0.44), (0, -0.62), (0.7, -0.44), (0.98, 0.06), (0.5, 0.06), (0, 0.0), (-0.5, 0.06)], "#d99c3f")
        for i in range(9):
            name = filling[i % len(filling)]
            c.lay(name, -0.72 + i * 0.18, -0.1 - 0.16 * math.sin(i / 8 * math.pi), PIECES[name][0] * 1.6, c.random.random())
        c.blob([(-0.98, 0.14), (-0.5, 0.08), (0, 0.04), (0.5, 0.08), (0.98, 0.14), (0.66, 0.56), (0, 0.72), (-0.66, 0.56)], "#f2c66c")
        for x, y in ((-0.5, 0.3), (-0.1, 0.42), (0.35, 0.3), (0.1, 0.6)):
            c.oval(x, y, 0.08, 0.05, "#d99c3f")
    return draw


piece(0.5, "bean taco")(taco("black bean", "corn", "cilantro", "cherry tomato"))
piece(0.5, "fish taco")(taco("golden tofu", "red cabbage", "cabbage", "cilantro"))


@piece(0.42)
def wrap(c):
    c.box(0, 0, 1.95, 1.0, 0.42, "#dcb177")
    c.box(-0.08, -0.05, 1.7, 0.8, 0.36, "#f5dcae")
    c.oval(0.86, 0, 0.2, 0.44, "#7fb04f")
    c.oval(0.88, 0.08, 0.13, 0.2, "#ef7d43")
    for x, y in ((-0.5, -0.2), (-0.1, 0.15), (0.3, -0.15)):
        c.oval(x, y, 0.11, 0.07, "#d39a58")


@piece(0.36)
def triangle(c):
    c.poly([(-0.85, 0.66), (0.85, 0.66), (0, -0.8)], "#cf9443", 0.2)
    c.poly([(-0.72, 0.54), (0.72, 0.54), (0, -0.66)], "#f4cf8a", 0.16)
    for x, y in ((0, -0.2), (-0.25, 0.3), (0.28, 0.28)):
        c.oval(x, y, 0.12, 0.08, "#c88a40")
    c.line([(-0.74, 0.72), (0, 0.78), (0.74, 0.72)], 0.1, "#e0593c")


@piece(0.09, "tortilla chip")
def tortilla_chip(c):
    c.poly([(-0.8, 0.6), (0.85, 0.5), (0, -0.8)], "#eab14a", 0.2)
    c.poly([(-0.5, 0.4), (0.45, 0.36), (0, -0.4)], "#f7cf7c", 0.1)


@piece(0.6)
def pancake(c):
    c.wobble(0, 0.07, 0.95, "#b9772f", 12, 0.02)
    c.wobble(0, 0, 0.93, "#edc27a", 12, 0.02)
    c.wobble(0, -0.02, 0.8, "#d99745", 12, 0.03)
    c.wobble(-0.05, -0.05, 0.66, "#e2a655", 12, 0.03)


@piece(0.6, "buckwheat pancake")
def buckwheat_pancake(c):
    c.wobble(0, 0.07, 0.95, "#6d4a30", 12, 0.02)
    c.wobble(0, 0, 0.93, "#b28a62", 12, 0.02)
    c.wobble(0, -0.02, 0.8, "#8f6743", 12, 0.03)


@piece(0.6)
def waffle(c):
    c.disc(0, 0.05, 0.96, "#a9692a")
    c.disc(0, 0, 0.95, "#dc9e4c")
    for x in (-0.6, -0.2, 0.2, 0.6):
        for y in (-0.6, -0.2, 0.2, 0.6):
            if x * x + y * y < 0.66:
                c.box(x, y, 0.3, 0.3, 0.06, "#b9772f")
                c.box(x + 0.02, y + 0.03, 0.24, 0.24, 0.05, "#efbd74")


def folded(color):
    """A thin crêpe folded into a quarter."""
    def draw(c):
        c.pie(-0.7, 0.7, 1.62, 0.75, 1.0, darker(color, 0.25))
        c.pie(-0.7, 0.7, 1.54, 0.75, 1.0, color)
        c.pie(-0.7, 0.7, 1.2, 0.765, 0.99, lighter(color, 0.25))
        for x, y in ((-0.3, 0.1), (0.2, 0.3), (0, -0.35), (0.5, 0.05)):
            c.oval(x, y, 0.12, 0.08, darker(color, 0.2), c.random.random())
    return draw


piece(0.46, "crepe")(folded("#f1cb82"))
piece(0.56, "buckwheat crepe")(folded("#a98158"))


@piece(0.6)
def omelet(c):
    c.blob([(-0.98, 0.16), (-0.7, -0.38), (0, -0.58), (0.7, -0.38), (0.98, 0.16), (0.4, 0.38), (-0.4, 0.38)], "#dd9a23")
    c.blob([(-0.92, 0.06), (-0.66, -0.36), (0, -0.54), (0.66, -0.36), (0.92, 0.06), (0.4, 0.24), (-0.4, 0.24)], "#f7c948")
    c.line([(-0.5, -0.12), (0, -0.3), (0.46, -0.16)], 0.08, "#fbdf8a")


def round_cake(color, top):
    def draw(c):
        c.disc(0, 0, 0.97, darker(color, 0.25))
        c.disc(0, -0.03, 0.9, color)
        c.disc(0, -0.05, 0.74, top)
        c.arc(0, -0.05, 0.56, 0.52, 0.72, 0.07, lighter(top, 0.4))
    return draw


piece(0.24, "cookie")(round_cake("#c8924a", "#e6bb77"))
piece(0.24, "chocolate pot")(round_cake("#efe3d0", "#6d4029"))
piece(0.2, "energy ball")(round_cake("#5b3826", "#7d5238"))
piece(0.24, "patty")(round_cake("#9a6c2f", "#c8994d"))


def muffin(*bits):
    """From the side, risen over its pleated paper."""
    def draw(c):
        paper = [(-0.62, 0.08), (0.62, 0.08), (0.44, 0.84), (-0.44, 0.84)]
        c.poly(paper, "#d9674a", 0.1)
        for x in (-0.42, -0.14, 0.14, 0.42):
            c.line([(x, 0.1), (x * 0.74, 0.84)], 0.08, "#ef9478")
        c.blob([(-0.84, 0.04), (-0.74, -0.34), (-0.36, -0.66), (0.04, -0.74), (0.44, -0.62), (0.76, -0.3), (0.84, 0.04), (0.4, 0.2), (0, 0.14), (-0.4, 0.2)], "#c98a3f")
        c.blob([(-0.72, -0.06), (-0.62, -0.34), (-0.3, -0.58), (0.04, -0.64), (0.38, -0.54), (0.64, -0.28), (0.7, -0.06), (0.3, 0.04), (-0.3, 0.04)], "#ecbf72")
        for i, (x, y) in enumerate(c.spread(0.5, 0.21, 13) if bits else ()):
            c.disc(x * 1.1, y * 0.56 - 0.27, 0.055 if len(bits) == 1 else 0.085, bits[i % len(bits)])
    return draw


piece(0.3, "muffin")(muffin("#4a4048"))
piece(0.3, "filled muffin")(muffin("#6aa34a", "#fffaf0"))


@piece(0.2)
def snowball(c):
    """Rolled in coconut."""
    c.wobble(0, 0, 0.9, "#e4ddcd", 13, 0.06)
    c.wobble(-0.05, -0.07, 0.78, "#fbf7ec", 13, 0.06)
    for x, y in c.spread(0.92, 0.2):
        turn = c.random.random() * TURN
        c.line([(x, y), (x + math.cos(turn) * 0.14, y + math.sin(turn) * 0.14)], 0.05, c.random.choice(["#ffffff", "#ffffff", "#d9d0bb"]))


@piece(0.25, "jam cookie")
def jam_cookie(c):
    round_cake("#d29a52", "#efca8b")(c)
    c.disc(0, -0.05, 0.4, "#c2264a")
    c.disc(-0.1, -0.16, 0.12, "#ee8098")


@piece(0.3)
def star(c):
    outline = [p for a, b in zip(ring(5, 0.95, -0.25), ring(5, 0.48, -0.15)) for p in (a, b)]
    c.poly([(x, y + 0.08) for x, y in outline], "#8a5026", 0.22)
    c.poly(outline, "#b97a41", 0.2)
    c.poly([(x * 0.76, y * 0.76) for x, y in outline], "#fff8ea", 0.05)
    c.poly([(x * 0.64, y * 0.64) for x, y in outline], "#b97a41", 0.05)
    for x, y in ring(5, 0.38, -0.25):
        c.disc(x, y, 0.06, "#fff8ea")


@piece(0.24)
def crescent(c):
    c.arc(0, 0.2, 0.6, 0.47, 1.03, 0.42, "#e3c185")
    c.arc(0, 0.16, 0.62, 0.5, 1.0, 0.26, "#fbf1da")


@piece(0.3, "cinnamon roll")
def cinnamon_roll(c):
    c.disc(0, 0.04, 0.97, "#b9742f")
    c.disc(0, 0, 0.94, "#ebbd76")
    points = [(math.cos(i / 9 * TURN) * i * 0.028, math.sin(i / 9 * TURN) * i * 0.028) for i in range(27)]
    c.line(points, 0.13, "#96552a")
    c.line([(-0.5, -0.6), (-0.1, -0.2), (0.5, -0.3)], 0.12, "#fffaf0")


@piece(0.42)
def gingerbread_man(c):
    for color, grow in (("#a8642e", 0.06), ("#e0a55c", 0.0)):
        c.disc(0, -0.6, 0.3 + grow, color)
        c.line([(-0.62, -0.14), (0, -0.08), (0.62, -0.14)], 0.3 + grow * 2, color)
        c.line([(0, -0.1), (-0.14, 0.4), (-0.34, 0.8)], 0.34 + grow * 2, color)
        c.line([(0, -0.1), (0.14, 0.4), (0.34, 0.8)], 0.34 + grow * 2, color)
    for x, y, r in ((-0.1, -0.65, 0.05), (0.1, -0.65, 0.05), (0, -0.05, 0.06), (0, 0.2, 0.06)):
        c.disc(x, y, r, "#4a2c33")
    c.arc(0, -0.6, 0.13, 0.08, 0.42, 0.04, "#4a2c33")


@piece(0.3)
def madeleine(c):
    c.blob([(0, -0.95), (-0.42, -0.5), (-0.6, 0.16), (-0.36, 0.8), (0, 0.92), (0.36, 0.8), (0.6, 0.16), (0.42, -0.5)], "#c88a3c")
    for x in (-0.3, -0.1, 0.1, 0.3):
        c.line([(x * 0.4, -0.7), (x * 1.1, 0), (x * 0.9, 0.66)], 0.11, "#f0c57c")


@piece(0.5, "fir tree")
def fir_tree(c):
    c.box(0, 0.82, 0.12, 0.4, 0.04, "#c9a06a")
    for i, width in enumerate((0.2, 0.32, 0.44, 0.55)):
        y = -0.66 + i * 0.36
        c.line([(-width, y + 0.1), (0, y - 0.06), (width, y + 0.1)], 0.3, "#b9772f")
        c.line([(-width, y + 0.05), (0, y - 0.1), (width, y + 0.05)], 0.19, "#f6d391")
        c.line([(-width * 0.8, y + 0.05), (0, y - 0.08), (width * 0.8, y + 0.05)], 0.09, "#4f9440")


def cake_slice(layers, top):
    """A wedge of cake from the side, its layers from below."""
    def draw(c):
        height = 1.1 / len(layers)
        for i, color in enumerate(layers):
            y = 0.62 - i * height
            c.box(0, y - height / 2, 1.86, height + 0.03, 0.06, color)
        c.poly([(-0.9, -0.48), (0.9, -0.48), (0.5, -0.8), (-0.9, -0.7)], top, 0.1)
    return draw


piece(0.56, "carrot cake")(cake_slice(["#c78442", "#d39350", "#fff6e4", "#c78442"], "#fffaf0"))
piece(0.56, "lemon cake")(cake_slice(["#eec26a", "#f5d386", "#eec26a"], "#dca04a"))
piece(0.56, "tiramisu")(cake_slice(["#d9b27a", "#fbf1dc", "#b98350", "#fbf1dc"], "#6d452e"))

@piece(0.6)
def lasagna(c):
    """Sheets that sag over what lies between them, under cheese that runs down."""
    c.box(0, 0.04, 1.84, 1.1, 0.1, "#d5482f")
    for i, filling in enumerate(("#d5482f", "#5f8f43", "#fbf1dc", "#d5482f", "#5f8f43")):
        y = 0.5 - i * 0.2
        c.line([(-0.84, y), (-0.4, y + 0.04), (0, y - 0.02), (0.4, y + 0.04), (0.84, y)], 0.17, filling)
        c.line([(-0.88, y - 0.1), (-0.44, y - 0.05), (0, y - 0.12), (0.44, y - 0.05), (0.88, y - 0.1)], 0.075, "#f6d791")
    c.blob([(-0.96, -0.42), (-0.6, -0.74), (0.1, -0.78), (0.7, -0.7), (0.97, -0.42), (0.92, -0.06), (0.78, -0.3), (0.5, -0.32), (0.36, 0.06),
            (0.2, -0.3), (-0.2, -0.34), (-0.4, -0.16), (-0.56, -0.34), (-0.8, -0.3), (-0.9, 0.02)], "#f3c25e")
    for x, y in ((-0.5, -0.56), (0, -0.62), (0.45, -0.52), (-0.2, -0.46), (0.7, -0.46)):
        c.oval(x, y, 0.13, 0.06, "#d98f36")


piece(0.52, "flan")(cake_slice(["#dfae58", "#f9dd94", "#f9dd94"], "#b9702c"))


@piece(0.7, "yule log")
def yule_log(c):
    c.box(0.06, 0.06, 1.84, 0.96, 0.4, "#4a2a1b")
    c.box(0.06, 0, 1.84, 0.94, 0.4, "#75462d")
    for y in (-0.28, -0.04, 0.2):
        c.line([(-0.4, y), (0.2, y - 0.05), (0.8, y + 0.02)], 0.05, "#9a6747")
    c.oval(-0.7, 0, 0.3, 0.46, "#c28d5c")
    c.arc(-0.7, 0, 0.17, 0.1, 0.9, 0.07, "#6b3f28")


def tart(pastry, filling):
    def draw(c):
        edge = [p for a, b in zip(ring(18, 1), ring(18, 0.93, 1 / 36)) for p in (a, b)]
        c.blob(edge, darker(pastry, 0.2))
        c.disc(0, 0, 0.9, pastry)
        c.disc(0, 0, 0.8, filling)
    return draw


piece(0.9, "tart")(tart("#dda653", "#f4d389"))
piece(0.9, "quiche")(tart("#dda653", "#f6cf6c"))
piece(0.86, "puff tart")(tart("#e2a84f", "#f8e2a8"))


@piece(0.12)
def penne(c):
    c.box(0, 0.05, 1.9, 0.74, 0.16, "#d99f43")
    c.box(0, -0.04, 1.9, 0.6, 0.14, "#f5cf78")
    c.box(-0.1, -0.16, 1.5, 0.14, 0.07, "#fce6ae")
    c.oval(0.86, 0, 0.13, 0.26, "#c9893a")


@piece(0.1, "brown penne")
def brown_penne(c):
    c.box(0, 0.05, 1.9, 0.74, 0.16, "#93622f")
    c.box(0, -0.04, 1.9, 0.6, 0.14, "#c08d52")
    c.box(-0.1, -0.16, 1.5, 0.14, 0.07, "#dcb27c")


@piece(0.4, "summer roll")
def summer_roll(c):
    c.box(0, 0.04, 1.95, 0.78, 0.34, "#d9d3bf")
    c.box(0, 0, 1.95, 0.72, 0.34, "#f7f3e6")
    c.line([(-0.66, 0.12), (0, 0.16), (0.6, 0.1)], 0.14, "#f4a05c", 0.75)
    c.line([(-0.6, -0.1), (0, -0.14), (0.62, -0.08)], 0.14, "#8fc36a", 0.8)
    c.oval(-0.2, 0, 0.2, 0.12, "#4f9d5a", 0.05, 0.8)
    c.oval(0.34, 0.02, 0.2, 0.12, "#4f9d5a", -0.04, 0.8)


@piece(0.38, "rice cake")
def rice_cake(c):
    c.disc(0, 0.04, 0.96, "#d5bf92")
    c.disc(0, 0, 0.94, "#f3e5c4")
    for x, y in c.spread(0.8, 0.22):
        c.disc(x, y, 0.085, "#fffaf0")


@piece(0.3, "chocolate piece")
def chocolate_piece(c):
    c.poly([(-0.8, 0.5), (-0.6, -0.56), (0.5, -0.7), (0.86, 0.3), (0.1, 0.72)], "#4f2d1d", 0.14)
    c.poly([(-0.66, 0.36), (-0.5, -0.46), (0.44, -0.58), (0.7, 0.2), (0.06, 0.54)], "#6d412b", 0.1)
    for x, y, color in ((-0.3, -0.1, "#a3c264"), (0.2, -0.3, "#c9294d"), (0.2, 0.2, "#a3c264"), (-0.16, 0.28, "#efd9a8")):
        c.oval(x, y, 0.13, 0.08, color, c.random.random())


def scoop(color):
    def draw(c):
        c.wobble(0, 0, 0.95, darker(color, 0.12), 9, 0.05)
        c.wobble(-0.08, -0.1, 0.72, lighter(color, 0.12), 9, 0.05)
        c.arc(-0.1, -0.1, 0.44, 0.5, 0.78, 0.12, lighter(color, 0.5))
    return draw


piece(0.24, "mango scoop")(scoop("#f9a436"))
piece(0.24, "banana scoop")(scoop("#f3d98f"))
piece(0.24, "cocoa scoop")(scoop("#94613c"))
