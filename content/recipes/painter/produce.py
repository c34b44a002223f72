"""Vegetables and fruit as they come from the market, for the shopping list."""
import math

from canvas import TURN, darker, lighter, piece
from fruit import ring


def root(color, light, leaves="#5f9e48"):
    """Carrots and their like."""
    def draw(c):
        for turn in (-0.09, 0, 0.09):
            with c.at(0, -0.5, 1, turn):
                c.oval(0, -0.3, 0.1, 0.3, leaves)
        c.blob([(0, 1), (-0.22, 0.3), (-0.36, -0.3), (-0.24, -0.56), (0, -0.6), (0.24, -0.56), (0.36, -0.3), (0.22, 0.3)], color)
        c.blob([(-0.04, 0.7), (-0.18, 0.2), (-0.25, -0.28), (-0.12, -0.44), (-0.08, 0)], light)
        for y, width in ((-0.22, 0.13), (0.05, 0.11), (0.36, 0.08)):
            c.line([(0.26 - y * 0.15 - width, y), (0.26 - y * 0.15, y)], 0.05, darker(color, 0.16))
    return draw


piece(0.5, "whole carrot")(root("#f08a30", "#f9b169"))
piece(0.5, "whole parsnip")(root("#ecd39c", "#f8ebc8"))


def bulb(color, light, top="#8fae5a"):
    """Beets, onions, turnips: round with a tip."""
    def draw(c):
        c.line([(-0.1, -0.6), (-0.16, -0.98)], 0.14, top)
        c.line([(0.08, -0.6), (0.2, -0.95)], 0.12, lighter(top, 0.2))
        c.blob([(0, -0.74), (-0.52, -0.48), (-0.8, 0.08), (-0.52, 0.6), (0, 0.95), (0.52, 0.6), (0.8, 0.08), (0.52, -0.48)], color)
        c.blob([(-0.14, -0.5), (-0.5, -0.1), (-0.5, 0.36), (-0.2, 0.58), (-0.3, 0)], light)
    return draw


piece(0.5, "whole onion")(bulb("#dc9a45", "#efc07c", "#c98a3c"))
piece(0.5, "whole red onion")(bulb("#96396a", "#b96591", "#7d2c55"))
piece(0.5, "shallot")(bulb("#bf7358", "#d99a80", "#a35f46"))
piece(0.5, "whole beet")(bulb("#7f1f49", "#a54670", "#5f9e48"))
piece(0.5, "whole turnip")(bulb("#efe4e2", "#fdf8f4", "#6faa52"))
piece(0.5, "celeriac")(bulb("#d9c79a", "#ece0bd", "#6faa52"))


@piece(0.5)
def garlic(c):
    c.line([(0, -0.5), (0.05, -0.98)], 0.2, "#e9dfcc")
    c.blob([(0, -0.66), (-0.4, -0.3), (-0.82, 0.2), (-0.56, 0.76), (0, 0.86), (0.56, 0.76), (0.82, 0.2), (0.4, -0.3)], "#f0e6d8")
    c.blob([(0, -0.6), (-0.26, 0), (-0.2, 0.7), (0.2, 0.7), (0.26, 0)], "#fffaf2")
    for side in (-1, 1):
        c.line([(0, -0.5), (side * 0.3, 0), (side * 0.24, 0.7)], 0.05, "#cdb5bd")


@piece(0.5)
def ginger(c):
    c.line([(-0.75, 0.2), (-0.1, 0.1), (0.7, 0.3)], 0.56, "#d3a565")
    c.line([(-0.2, 0.0), (-0.34, -0.6)], 0.42, "#d3a565")
    c.line([(0.3, 0.1), (0.5, -0.46)], 0.38, "#d3a565")
    c.line([(-0.7, 0.1), (-0.1, 0), (0.5, 0.12)], 0.16, "#eaca97")
    c.disc(0.54, -0.56, 0.15, "#f6e0a6")
    c.disc(-0.36, -0.7, 0.16, "#f6e0a6")


@piece(0.5, "whole potato")
def whole_potato(c):
    c.blob([(-0.95, 0.1), (-0.66, -0.5), (0, -0.62), (0.7, -0.46), (0.95, 0.06), (0.6, 0.58), (-0.1, 0.62), (-0.7, 0.54)], "#d2a25a")
    c.blob([(-0.74, -0.02), (-0.46, -0.4), (0.1, -0.46), (0.5, -0.3), (0, -0.2)], "#e6c184")
    for x, y in ((-0.3, 0.1), (0.3, -0.05), (0.05, 0.36), (0.6, 0.2), (-0.55, 0.28)):
        c.oval(x, y, 0.07, 0.045, "#a97a38")


@piece(0.5, "whole sweet potato")
def whole_sweet_potato(c):
    c.blob([(-0.98, 0.24), (-0.5, -0.4), (0.2, -0.52), (0.98, -0.3), (0.6, 0.34), (-0.1, 0.56), (-0.66, 0.5)], "#b65a38")
    c.line([(-0.6, 0), (0, -0.3), (0.5, -0.3)], 0.15, "#d68a63")


def long_fruit(color, light, end):
    def draw(c):
        c.line([(-0.72, 0.4), (0, 0.1), (0.66, -0.4)], 0.5, color)
        c.line([(-0.66, 0.26), (0, -0.02), (0.54, -0.44)], 0.11, light)
        c.line([(0.72, -0.46), (0.88, -0.6)], 0.24, end)
    return draw


piece(0.5, "whole zucchini")(long_fruit("#3f8540", "#83b96c", "#a9c77a"))
piece(0.5, "whole cucumber")(long_fruit("#4f9a4c", "#96cc80", "#3f7f3e"))


@piece(0.5, "whole eggplant")
def whole_eggplant(c):
    c.blob([(0.5, -0.72), (0.1, -0.5), (-0.5, -0.1), (-0.86, 0.4), (-0.5, 0.86), (0.1, 0.76), (0.6, 0.2), (0.78, -0.42)], "#4f2c5e")
    c.line([(0.16, -0.36), (-0.3, 0), (-0.56, 0.4)], 0.12, "#8a6199")
    c.blob([(0.44, -0.92), (0.14, -0.56), (0.4, -0.5), (0.52, -0.24), (0.72, -0.42), (0.94, -0.4), (0.78, -0.74)], "#5f9e48")


def whole_pepper(color):
    def draw(c):
        c.blob([(0, -0.56), (-0.5, -0.7), (-0.84, -0.3), (-0.66, 0.4), (-0.34, 0.9), (0, 0.76), (0.34, 0.9), (0.66, 0.4), (0.84, -0.3), (0.5, -0.7)], color)
        c.line([(-0.5, -0.36), (-0.46, 0.2), (-0.32, 0.56)], 0.15, lighter(color, 0.4))
        c.line([(0.1, -0.4), (0.14, 0.2), (0.08, 0.6)], 0.06, darker(color, 0.14))
        c.line([(0, -0.56), (0.1, -0.96)], 0.17, "#4f9147")
    return draw


piece(0.5, "whole red pepper")(whole_pepper("#df4339"))
piece(0.5, "whole yellow pepper")(whole_pepper("#f5bd2a"))
piece(0.5, "whole green pepper")(whole_pepper("#5ba344"))


@piece(0.5, "whole chili")
def whole_chili(c):
    c.blob([(0.5, -0.6), (0.1, -0.3), (-0.3, 0.2), (-0.9, 0.7), (-0.1, 0.62), (0.5, 0.14), (0.76, -0.4)], "#d6332c")
    c.line([(0.3, -0.26), (0, 0.14), (-0.4, 0.48)], 0.08, "#f38a78")
    c.line([(0.6, -0.52), (0.74, -0.94)], 0.14, "#4f9147")


@piece(0.5, "whole leek")
def whole_leek(c):
    for x, turn in ((-0.14, -0.05), (0.14, 0.05), (0, 0)):
        with c.at(x, -0.2, 1, turn):
            c.blob([(-0.14, 0.2), (-0.2, -0.5), (0, -0.8), (0.2, -0.5), (0.14, 0.2)], "#4f9147" if x else "#7cb862")
    c.box(0, 0.4, 0.36, 1.0, 0.16, "#f3f2d8")
    c.box(-0.07, 0.4, 0.08, 0.9, 0.04, "#d3e2a9")


@piece(0.5, "green onions")
def green_onions(c):
    for x, turn in ((-0.34, -0.04), (0.34, 0.04), (0, 0)):
        with c.at(x, 0, 1, turn):
            c.line([(0, 0.5), (0, -0.9)], 0.12, "#5da34c")
            c.box(0, 0.5, 0.16, 0.6, 0.08, "#f6f5e2")
            c.disc(0, 0.78, 0.13, "#fdfcf2")


def head(color, light, vein):
    """Cabbages and lettuces."""
    def draw(c):
        c.wobble(0, 0, 0.95, color, 10, 0.05)
        c.wobble(-0.06, -0.04, 0.74, light, 9, 0.06)
        c.wobble(0.08, 0.06, 0.46, lighter(light, 0.3), 8, 0.07)
        for turn in (0.08, 0.3, 0.55, 0.8):
            with c.at(0, 0, 1, turn):
                c.line([(0.1, 0), (0.5, -0.06), (0.8, 0.05)], 0.05, vein)
    return draw


piece(0.5, "cabbage head")(head("#8fbe62", "#b9d98a", "#e4f2c2"))
piece(0.5, "red cabbage head")(head("#6f3372", "#94559a", "#d9b3da"))
piece(0.5, "lettuce head")(head("#5fa544", "#93cb66", "#dcefb4"))


@piece(0.5)
def pumpkin(c):
    for x, width, color in ((-0.52, 0.42, "#e07a1f"), (0.52, 0.42, "#e07a1f"), (-0.26, 0.44, "#ee8f2e"), (0.26, 0.44, "#ee8f2e"), (0, 0.36, "#f8a648")):
        c.oval(x, 0.12, width, 0.72, color)
    c.line([(0, -0.5), (0.12, -0.92)], 0.18, "#6f8f45")


@piece(0.5, "butternut")
def butternut(c):
    c.blob([(0, -0.9), (-0.36, -0.74), (-0.36, -0.1), (-0.66, 0.34), (-0.5, 0.84), (0, 0.97), (0.5, 0.84), (0.66, 0.34), (0.36, -0.1), (0.36, -0.74)], "#e9b56c")
    c.line([(-0.16, -0.6), (-0.18, 0), (-0.4, 0.5)], 0.15, "#f7d5a0")
    c.line([(0, -0.86), (0.06, -1)], 0.2, "#a98a52")


@piece(0.5, "whole fennel")
def whole_fennel(c):
    for x, turn in ((-0.3, -0.07), (0.3, 0.07), (0, 0)):
        with c.at(x, -0.1, 1, turn):
            c.line([(0, 0), (0, -0.72)], 0.2, "#a9cf82")
    c.blob([(0, -0.3), (-0.5, -0.16), (-0.78, 0.36), (-0.4, 0.84), (0, 0.9), (0.4, 0.84), (0.78, 0.36), (0.5, -0.16)], "#e3eec8")
    for side in (-1, 1):
        c.line([(side * 0.16, -0.14), (side * 0.42, 0.3), (side * 0.2, 0.76)], 0.06, "#b9d394")


@piece(0.5, "whole orange")
def whole_orange(c):
    c.disc(0, 0, 0.94, "#ee8a25")
    c.disc(-0.12, -0.14, 0.7, "#f79f40")
    c.blob([(0.06, -0.78), (0.36, -1.0), (0.7, -0.86), (0.4, -0.66)], "#5f9e48")


def whole_citrus(color):
    def draw(c):
        c.blob([(-0.98, 0), (-0.72, -0.34), (0, -0.64), (0.72, -0.34), (0.98, 0), (0.72, 0.34), (0, 0.64), (-0.72, 0.34)], color)
        c.blob([(-0.66, -0.1), (-0.3, -0.4), (0.2, -0.46), (0, -0.2)], lighter(color, 0.4))
    return draw


piece(0.5, "whole lemon")(whole_citrus("#f5cb38"))
piece(0.5, "whole lime")(whole_citrus("#86b544"))


@piece(0.5, "whole banana")
def whole_banana(c):
    for turn, color in ((0.05, "#e9b92f"), (-0.03, "#f8d250")):
        with c.at(-0.1, -0.5, 1, turn):
            c.arc(0.1, -0.2, 0.95, 0.06, 0.42, 0.36, color)
    c.arc(0, -0.7, 1.03, 0.1, 0.36, 0.08, "#fde68e")
    c.disc(0.9, -0.3, 0.13, "#7a5a2c")


@piece(0.5, "whole pineapple")
def whole_pineapple(c):
    for turn in (-0.1, -0.05, 0.05, 0.1, 0):
        with c.at(0, -0.3, 1, turn):
            c.blob([(-0.1, 0), (-0.08, -0.4), (0, -0.7), (0.08, -0.4), (0.1, 0)], "#4f9a4c")
    c.oval(0, 0.36, 0.5, 0.62, "#e9ac33")
    for i in range(-2, 3):
        c.line([(-0.42, 0.36 + i * 0.2), (0.42, 0.6 + i * 0.2)], 0.035, "#c78628")
        c.line([(0.42, 0.36 + i * 0.2), (-0.42, 0.6 + i * 0.2)], 0.035, "#c78628")


@piece(0.5, "whole mango")
def whole_mango(c):
    c.blob([(0.3, -0.8), (-0.4, -0.66), (-0.86, 0.04), (-0.6, 0.7), (0.1, 0.84), (0.8, 0.4), (0.86, -0.3)], "#f2a12e")
    c.blob([(0.3, -0.8), (-0.4, -0.66), (-0.7, -0.1), (0, -0.24), (0.5, -0.4)], "#e2664a")
    c.line([(-0.5, 0.3), (-0.2, 0.56)], 0.12, "#fbc66a")


@piece(0.5, "whole melon")
def whole_melon(c):
    c.disc(0, 0, 0.95, "#cbbf82")
    for x in (-0.6, -0.2, 0.2, 0.6):
        c.line([(x * 0.5, -0.88), (x * 1.3, 0), (x * 0.5, 0.88)], 0.06, "#8fa25e")
    c.line([(0, -0.9), (0.1, -1.1)], 0.14, "#7d8a4a")


@piece(0.5, "whole watermelon")
def whole_watermelon(c):
    c.oval(0, 0, 0.98, 0.82, "#4b974f")
    for y in (-0.46, -0.16, 0.16, 0.46):
        c.line([(-0.86, y * 0.6), (-0.3, y * 1.2), (0.3, y * 1.05), (0.86, y * 0.6)], 0.09, "#2f6f3d")


@piece(0.5, "whole pomegranate")
def whole_pomegranate(c):
    c.disc(0, 0.1, 0.84, "#c73350")
    c.disc(-0.16, -0.02, 0.56, "#de5d74")
    c.poly([(-0.2, -0.66), (-0.26, -0.98), (-0.07, -0.84), (0, -1.02), (0.07, -0.84), (0.26, -0.98), (0.2, -0.66)], "#b02640", 0.06)


@piece(0.5, "corn cob")
def corn_cob(c):
    for side in (-1, 1):
        c.blob([(side * 0.04, 0.95), (side * 0.6, 0.5), (side * 0.5, -0.2), (side * 0.3, 0.1), (0, 0.5)], "#6faa4a")
    c.oval(0, -0.14, 0.35, 0.8, "#f0b428")
    for row in range(9):
        for column in (-0.2, 0, 0.2):
            c.disc(column, -0.76 + row * 0.15, 0.075, "#fbd968")


@piece(0.5, "peach whole")
def whole_peach(c):
    c.disc(0, 0.08, 0.88, "#f29a55")
    c.disc(-0.2, -0.04, 0.6, "#f7b877")
    c.arc(0.5, 0.08, 0.6, 0.36, 0.62, 0.06, "#d96f45")
    c.blob([(0.04, -0.76), (0.36, -1.0), (0.74, -0.86), (0.4, -0.6)], "#5f9e48")
