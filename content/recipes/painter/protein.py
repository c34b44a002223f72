"""Meat, fish, eggs, cheese and tofu."""
import math

from canvas import TURN, darker, lighter, piece
from fruit import cube, ring

piece(0.13, "tofu")(cube("#f6e7c4", 0.5))
piece(0.13, "golden tofu")(cube("#eebc66", 0.4))
piece(0.13, "smoked tofu")(cube("#c98d4f"))
piece(0.12, "salmon cube")(cube("#f58a66"))
piece(0.085, "feta")(cube("#fffaf0", 0.6))


@piece(0.22)
def tempeh(c):
    c.box(0, 0.05, 1.9, 1.1, 0.2, "#a9783f")
    c.box(0, -0.05, 1.9, 1.0, 0.2, "#d7a860")
    for x, y in c.spread(0.75, 0.36, 12):
        c.oval(x, y * 0.5 - 0.05, 0.15, 0.1, "#f0d193")


FILLET = [(-0.98, 0.1), (-0.62, -0.36), (0.1, -0.46), (0.8, -0.34), (0.99, 0.06), (0.7, 0.38), (0, 0.44), (-0.66, 0.36)]


def fillet(color, streak):
    def draw(c):
        c.blob([(x, y + 0.07) for x, y in FILLET], darker(color, 0.16))
        c.blob(FILLET, color)
        for x in (-0.56, -0.22, 0.12, 0.46, 0.76):
            c.line([(x - 0.1, 0.26), (x + 0.06, 0), (x - 0.06, -0.28)], 0.07, streak)
    return draw


piece(0.5, "salmon")(fillet("#f27c58", "#fab598"))
piece(0.5, "cod")(fillet("#f4ead6", "#fffdf6"))
piece(0.48, "haddock")(fillet("#efc56a", "#f9e0a0"))
piece(0.48, "breaded fish")(fillet("#dc9a3e", "#f0bd6a"))


def whole_fish(back, belly, stripe=None):
    def draw(c):
        c.poly([(0.66, 0), (0.98, -0.26), (0.92, 0), (0.98, 0.26)], darker(back, 0.1), 0.06)
        c.blob([(-0.98, 0.02), (-0.6, -0.26), (0, -0.32), (0.5, -0.14), (0.76, 0), (0.5, 0.14), (0, 0.28), (-0.6, 0.24)], back)
        c.blob([(-0.96, 0.05), (-0.4, 0), (0.3, 0.02), (0.74, 0.02), (0.4, 0.16), (0, 0.28), (-0.6, 0.24)], belly)
        if stripe:
            for x in (-0.34, -0.12, 0.1, 0.32):
                c.line([(x, -0.26), (x + 0.06, -0.08)], 0.06, stripe)
        c.arc(-0.5, 0.02, 0.24, -0.16, 0.14, 0.04, darker(back, 0.2))
        c.disc(-0.76, -0.05, 0.06, "#fffdf4")
        c.disc(-0.76, -0.05, 0.035, "#2a2a2a")
    return draw


piece(0.62, "trout")(whole_fish("#8c9a86", "#f0c4a8"))
piece(0.62, "mackerel")(whole_fish("#4f7f92", "#e3edf0", "#2f5566"))
piece(0.4, "sardine")(whole_fish("#6d8ea0", "#dfe9ee"))


@piece(0.26)
def herring(c):
    c.blob([(-0.95, 0), (-0.4, -0.36), (0.4, -0.36), (0.95, 0), (0.4, 0.34), (-0.4, 0.34)], "#7f98a8")
    c.blob([(-0.9, 0.04), (-0.3, -0.08), (0.4, -0.08), (0.9, 0.04), (0.4, 0.34), (-0.4, 0.34)], "#e9d9d5")


@piece(0.3, "smoked salmon")
def smoked_salmon(c):
    c.blob([(-0.95, 0.2), (-0.7, -0.3), (-0.2, -0.12), (0.15, -0.55), (0.6, -0.25), (0.95, -0.1), (0.75, 0.42), (0.2, 0.3), (-0.35, 0.58)], "#f0805c")
    c.line([(-0.72, 0.1), (-0.3, 0.18), (0.1, -0.2), (0.6, 0.1)], 0.07, "#fab394")
    c.line([(-0.4, 0.4), (0.05, 0.12), (0.35, -0.2)], 0.06, "#fab394")


@piece(0.2)
def shrimp(c):
    c.arc(0, 0.05, 0.62, 0.42, 1.02, 0.42, "#f08a66")
    c.arc(0, 0.05, 0.66, 0.46, 1.0, 0.2, "#f9b494")
    for turn in (0.52, 0.64, 0.76, 0.88):
        x, y = math.cos(turn * TURN), math.sin(turn * TURN)
        c.line([(x * 0.46, y * 0.46 + 0.05), (x * 0.8, y * 0.8 + 0.05)], 0.05, "#e2694a")
    c.poly([(0.5, 0.16), (0.84, 0.2), (0.98, 0.5), (0.62, 0.44)], "#e2694a", 0.1)


@piece(0.2)
def mussel(c):
    shell = [(0, -0.98), (-0.44, -0.4), (-0.56, 0.3), (-0.2, 0.9), (0.2, 0.9), (0.56, 0.3), (0.44, -0.4)]
    c.blob(shell, "#2e3442")
    c.blob([(x * 0.8, y * 0.84) for x, y in shell], "#8d97ad")
    c.blob([(0, -0.4), (-0.26, 0), (-0.3, 0.5), (0, 0.68), (0.3, 0.5), (0.26, 0)], "#f2a04a")
    c.blob([(0, -0.2), (-0.1, 0.1), (0, 0.4), (0.1, 0.1)], "#f8c588")


@piece(0.2)
def scallop(c):
    c.disc(0, 0, 0.95, "#dca55a")
    c.disc(0, -0.04, 0.82, "#f0c987")
    c.disc(0, -0.06, 0.62, "#fbecd0")


@piece(0.18)
def squid(c):
    c.arc(0, 0, 0.68, 0, 1, 0.42, "#e9cfc0")
    c.arc(0, -0.03, 0.7, 0, 1, 0.2, "#fbf0e8")


@piece(0.3, "sliced chicken")
def sliced_chicken(c):
    for x in (-0.66, -0.33, 0, 0.33, 0.66):
        c.blob([(x - 0.17, -0.42), (x + 0.14, -0.48), (x + 0.24, 0), (x + 0.14, 0.48), (x - 0.17, 0.42), (x - 0.08, 0)], "#c98443")
        c.blob([(x - 0.12, -0.34), (x + 0.08, -0.4), (x + 0.16, 0), (x + 0.08, 0.4), (x - 0.12, 0.34), (x - 0.04, 0)], "#f7dcae")


@piece(0.13, "chicken")
def chicken(c):
    c.wobble(0, 0.04, 0.95, "#c4803d", 8, 0.1)
    c.wobble(-0.04, -0.08, 0.76, "#e9b36c", 8, 0.1)
    c.oval(-0.2, -0.26, 0.3, 0.15, "#f8d9a4", 0.05)


@piece(0.46)
def drumstick(c):
    c.line([(0.3, 0.3), (0.82, 0.78)], 0.2, "#fbf0d8")
    c.disc(0.78, 0.9, 0.13, "#fbf0d8")
    c.disc(0.92, 0.74, 0.13, "#fbf0d8")
    c.blob([(0.44, 0.46), (0, 0.46), (-0.62, 0.32), (-0.92, -0.26), (-0.6, -0.8), (0, -0.78), (0.42, -0.4), (0.5, 0.1)], "#b8692e")
    c.blob([(0.3, 0.26), (-0.04, 0.28), (-0.54, 0.14), (-0.76, -0.3), (-0.5, -0.66), (0, -0.62), (0.3, -0.3)], "#d98d48")
    c.line([(-0.56, -0.26), (-0.4, -0.48), (-0.12, -0.52)], 0.1, "#f1bd7f")


def sliced_meat(crust, inside):
    def draw(c):
        for x in (-0.68, -0.34, 0, 0.34, 0.68):
            c.box(x, 0, 0.3, 1.0 - abs(x) * 0.3, 0.14, crust)
            c.box(x, 0, 0.2, 0.78 - abs(x) * 0.3, 0.1, inside)
    return draw


piece(0.42, "steak")(sliced_meat("#7a4029", "#d9726a"))
piece(0.42, "duck")(sliced_meat("#a8622f", "#c96a62"))
piece(0.4, "pork")(sliced_meat("#b97a48", "#f0cdb0"))


def chunk(color):
    def draw(c):
        c.wobble(0, 0.05, 0.95, darker(color, 0.22), 7, 0.12)
        c.wobble(0, -0.07, 0.8, color, 7, 0.1)
        c.line([(-0.4, -0.26), (0, -0.36), (0.34, -0.24)], 0.12, lighter(color, 0.3))
    return draw


piece(0.13, "beef")(chunk("#8a4a33"))
piece(0.13, "lamb")(chunk("#9c5a42"))
piece(0.13, "meatball")(chunk("#a5683f"))
piece(0.13, "falafel")(chunk("#a8793a"))
piece(0.06, "ground beef")(chunk("#8d5038"))


@piece(0.12)
def sausage(c):
    c.disc(0, 0, 0.96, "#a4502f")
    c.disc(0, 0, 0.78, "#d68a66")
    for x, y in ring(6, 0.44):
        c.disc(x, y, 0.1, "#f3c9a9")


@piece(0.12)
def chorizo(c):
    c.disc(0, 0, 0.96, "#8f2a1c")
    c.disc(0, 0, 0.82, "#c4472d")
    for x, y in ring(6, 0.46) + [(0, 0)]:
        c.disc(x, y, 0.12, "#f1a988")


def drape(color, fat):
    def draw(c):
        c.blob([(-0.95, 0.1), (-0.7, -0.42), (-0.25, -0.2), (0.1, -0.6), (0.5, -0.24), (0.95, -0.3), (0.8, 0.3), (0.3, 0.24), (0, 0.6), (-0.45, 0.3)], fat)
        c.blob([(-0.82, 0.04), (-0.6, -0.28), (-0.22, -0.06), (0.12, -0.44), (0.46, -0.12), (0.8, -0.16), (0.68, 0.18), (0.26, 0.12), (0, 0.44), (-0.4, 0.18)], color)
        c.line([(-0.5, 0), (-0.1, 0.14), (0.2, -0.16)], 0.06, lighter(color, 0.35))
    return draw


piece(0.3, "cured ham")(drape("#b9433f", "#f4cdbf"))
piece(0.3, "ham")(drape("#f0a3a0", "#fad7cf"))


@piece(0.13)
def bacon(c):
    c.box(0, 0, 1.9, 0.8, 0.24, "#a64430")
    c.line([(-0.8, -0.1), (-0.2, 0.08), (0.3, -0.1), (0.82, 0.06)], 0.22, "#f4c6a4")


# --- Eggs and cheese

@piece(0.22)
def egg(c):
    c.oval(0, 0, 0.78, 0.98, "#fffaf0")
    c.oval(0, 0.08, 0.72, 0.86, "#fffdf8")
    c.disc(0, 0.14, 0.42, "#f3a928")
    c.disc(-0.08, 0.06, 0.24, "#fbc858")


@piece(0.36, "fried egg")
def fried_egg(c):
    c.wobble(0, 0, 0.95, "#fffaf0", 9, 0.12)
    c.disc(0.04, 0, 0.4, "#f2a021")
    c.disc(-0.06, -0.1, 0.2, "#fbcb62")


@piece(0.3, "whole egg")
def whole_egg(c):
    c.blob([(0, -0.98), (-0.52, -0.5), (-0.74, 0.2), (-0.46, 0.82), (0, 0.96), (0.46, 0.82), (0.74, 0.2), (0.52, -0.5)], "#e3b083")
    c.blob([(0, -0.84), (-0.42, -0.42), (-0.6, 0.2), (-0.34, 0.66), (0.06, 0.72), (0.36, 0.5), (0.4, -0.1), (0.28, -0.56)], "#ecc096")
    c.oval(-0.2, -0.22, 0.13, 0.26, "#f8dcc0", 0.05)


@piece(0.22)
def mozzarella(c):
    c.wobble(0, 0, 0.95, "#ece2cd", 9, 0.03)
    c.wobble(-0.02, -0.05, 0.86, "#fffcf5", 9, 0.03)


@piece(0.2, "goat cheese")
def goat_cheese(c):
    c.disc(0, 0, 0.96, "#e0c48e")
    c.disc(0, -0.03, 0.82, "#fffaec")
    c.arc(0, -0.03, 0.5, 0.5, 0.9, 0.07, "#efe3c4")


@piece(0.15)
def parmesan(c):
    c.blob([(-0.95, 0.1), (-0.3, -0.42), (0.6, -0.36), (0.95, 0.05), (0.2, 0.12), (-0.4, 0.42)], "#f5dc92")
    c.line([(-0.5, 0.06), (0.1, -0.16), (0.6, -0.12)], 0.07, "#fcefc4")


@piece(0.26)
def halloumi(c):
    c.box(0, 0.05, 1.9, 1.1, 0.2, "#d9b46c")
    c.box(0, -0.04, 1.9, 1.0, 0.2, "#f9e6b6")
    for x in (-0.55, -0.1, 0.35, 0.8):
        c.line([(x - 0.2, 0.34), (x + 0.06, -0.42)], 0.12, "#c08a45")


@piece(0.11, "blue cheese")
def blue_cheese(c):
    c.poly([(-0.8, -0.5), (0.1, -0.86), (0.84, -0.3), (0.62, 0.62), (-0.46, 0.8)], "#f8f0d8", 0.2)
    c.line([(-0.62, -0.2), (-0.24, -0.34), (-0.04, 0), (0.36, -0.1)], 0.15, "#7f9cab")
    c.line([(-0.36, 0.46), (0, 0.34), (0.2, 0.56)], 0.17, "#8fa9b5")


@piece(0.18)
def cheese(c):
    c.poly([(-0.8, 0.5), (0.8, 0.5), (0.8, -0.1), (-0.3, -0.6)], "#f0b73e", 0.16)
    c.poly([(-0.78, 0.5), (0.78, 0.5), (0.78, 0.02), (-0.78, 0.02)], "#f9d46e", 0.12)
    c.disc(-0.3, 0.26, 0.13, "#eab23c")
    c.disc(0.35, 0.3, 0.17, "#eab23c")
