"""Fruit, as it lies on a plate: whole where it is small, cut where it is large."""
import math

from canvas import TURN, darker, lighter, piece


def ring(count, radius, start=0.0):
    return [(math.cos((start + i / count) * TURN) * radius, math.sin((start + i / count) * TURN) * radius)
            for i in range(count)]


def drupelets(c, color):
    c.disc(0, 0, 0.9, darker(color, 0.25))
    for x, y in ring(9, 0.68) + ring(5, 0.3, 0.05):
        c.disc(x, y, 0.29, color)
        c.disc(x - 0.07, y - 0.09, 0.11, lighter(color, 0.35))


@piece(0.11)
def raspberry(c):
    drupelets(c, "#d93a63")


@piece(0.12)
def blackberry(c):
    drupelets(c, "#4d3566")


@piece(0.085)
def blueberry(c):
    c.disc(0, 0, 1, "#43559c")
    c.disc(-0.12, -0.14, 0.78, "#5b70b8")
    c.blob([(x, y) for a, b in zip(ring(5, 0.36), ring(5, 0.16, 0.1)) for x, y in (a, b)], "#2f3b74")


@piece(0.07)
def cranberry(c):
    c.wobble(0, 0, 0.9, "#b3203d")
    c.disc(-0.2, -0.25, 0.3, "#d4566b")


@piece(0.16)
def strawberry(c):
    outline = [(0, 0.98), (-0.62, 0.3), (-0.72, -0.35), (-0.3, -0.68), (0, -0.58), (0.3, -0.68), (0.72, -0.35), (0.62, 0.3)]
    c.blob(outline, "#e23d4a")
    c.blob([(x * 0.78, y * 0.78 + 0.02) for x, y in outline], "#f0686b")
    c.blob([(0, 0.5), (-0.26, 0), (0, -0.36), (0.26, 0)], "#ffe3d8")
    for x, y in ((-0.42, -0.1), (0.42, -0.1), (-0.32, 0.34), (0.32, 0.34)):
        c.oval(x, y, 0.04, 0.08, "#ffd98a")


@piece(0.17)
def whole_strawberry(c):
    c.blob([(0, 0.98), (-0.62, 0.3), (-0.72, -0.35), (-0.3, -0.62), (0.3, -0.62), (0.72, -0.35), (0.62, 0.3)], "#e23d4a")
    c.blob([(-0.1, 0.7), (-0.5, 0.2), (-0.56, -0.3), (-0.2, -0.5), (-0.2, 0.1)], "#ee6066")
    for x, y in ((-0.3, -0.2), (0.12, -0.16), (0.46, -0.1), (-0.14, 0.18), (0.3, 0.24), (0.02, 0.56)):
        c.oval(x, y, 0.045, 0.08, "#ffd98a")
    for turn in (-0.14, -0.07, 0, 0.07, 0.14):
        with c.at(0, -0.62, 1, turn + 0.5):
            c.oval(0, 0.2, 0.12, 0.3, "#4f9d4a")


@piece(0.15)
def banana(c):
    c.disc(0, 0, 0.98, "#f1d07a")
    c.disc(0, 0, 0.86, "#fbeabb")
    c.disc(0, 0, 0.42, "#f6dc97")
    for x, y in ring(3, 0.2):
        c.oval(x, y, 0.06, 0.1, "#8d6b3a", math.atan2(y, x) / TURN + 0.25)


def citrus(rind, flesh, pith="#fff3dc"):
    def draw(c):
        c.disc(0, 0, 1, rind)
        c.disc(0, 0, 0.88, pith)
        for i in range(9):
            c.pie(math.cos((i + 0.5) / 9 * TURN) * 0.07, math.sin((i + 0.5) / 9 * TURN) * 0.07, 0.72, (i + 0.08) / 9,
                  (i + 0.92) / 9, flesh if i % 2 else lighter(flesh, 0.14))
        c.disc(0, 0, 0.1, pith)
    return draw


piece(0.24, "orange")(citrus("#f08a24", "#f9a83f"))
piece(0.19, "clementine")(citrus("#ee7a1c", "#f79a35"))
piece(0.18, "lemon")(citrus("#f3c62c", "#fbe06a"))
piece(0.16, "lime")(citrus("#7fae3a", "#bcd86a", "#f2f5d8"))
piece(0.24, "grapefruit")(citrus("#f2a05a", "#ec6a5e"))


def segment(color):
    def draw(c):
        c.blob([(-0.95, 0.05), (-0.5, -0.4), (0, -0.52), (0.5, -0.4), (0.95, 0.05), (0.4, 0.3), (0, 0.36), (-0.4, 0.3)], color)
        c.blob([(-0.7, -0.05), (0, -0.38), (0.7, -0.05), (0, 0.02)], lighter(color, 0.28))
    return draw


piece(0.15, "orange segment")(segment("#f6962c"))
piece(0.15, "grapefruit segment")(segment("#ea6a5e"))
piece(0.14, "lemon wedge")(segment("#f6d140"))
piece(0.15, "lime wedge")(segment("#9cc64e"))


@piece(0.17)
def kiwi(c):
    c.disc(0, 0, 1, "#9a7a45")
    c.disc(0, 0, 0.92, "#8cc152")
    c.disc(0, 0, 0.62, "#a8d46a")
    c.oval(0, 0, 0.26, 0.2, "#eef3cf")
    for x, y in ring(14, 0.42):
        c.oval(x, y, 0.035, 0.075, "#33301f", math.atan2(y, x) / TURN + 0.25)


def cube(color, light=0.35):
    def draw(c):
        c.box(0, 0.06, 1.5, 1.4, 0.3, darker(color))
        c.box(0, -0.08, 1.5, 1.24, 0.28, color)
        c.box(-0.1, -0.2, 0.95, 0.6, 0.2, lighter(color, light))
    return draw


piece(0.11, "mango")(cube("#f7a928"))
piece(0.12, "watermelon cube")(cube("#e8505b"))
piece(0.11, "pineapple")(cube("#f5cb45"))
piece(0.1, "melon cube")(cube("#f6a55c"))


@piece(0.34)
def pineapple_ring(c):
    c.blob([p for a, b in zip(ring(14, 1), ring(14, 0.9, 1 / 28)) for p in (a, b)], "#e3a92c")
    c.disc(0, 0, 0.86, "#f8d45a")
    for i in range(14):
        x, y = math.cos(i / 14 * TURN), math.sin(i / 14 * TURN)
        c.line([(x * 0.42, y * 0.42), (x * 0.74, y * 0.74)], 0.05, "#eab73a")
    c.disc(0, 0, 0.28, "#e3a92c")


@piece(0.3)
def watermelon(c):
    c.poly([(0, -0.8), (-0.88, 0.66), (0.88, 0.66)], "#3f8f4b", 0.2)
    c.poly([(0, -0.78), (-0.76, 0.44), (0.76, 0.44)], "#f5f1d2", 0.16)
    c.poly([(0, -0.76), (-0.68, 0.32), (0.68, 0.32)], "#ea4f5c", 0.14)
    for x, y in ((0, -0.3), (-0.24, 0.02), (0.24, 0.02), (-0.42, 0.24), (0, 0.22), (0.42, 0.24)):
        c.oval(x, y, 0.045, 0.08, "#41251f")


@piece(0.34)
def melon(c):
    c.blob([(-0.98, -0.12), (-0.5, 0.42), (0, 0.58), (0.5, 0.42), (0.98, -0.12), (0.5, 0.1), (0, 0.18), (-0.5, 0.1)], "#b6c27a")
    c.blob([(-0.98, -0.14), (-0.5, 0.32), (0, 0.46), (0.5, 0.32), (0.98, -0.14), (0.5, 0.02), (0, 0.08), (-0.5, 0.02)], "#f7a55a")
    c.blob([(-0.8, -0.08), (0, 0.26), (0.8, -0.08), (0, 0.08)], "#fbc286")


@piece(0.055)
def pomegranate(c):
    c.blob([(0, -0.95), (-0.7, 0.1), (-0.45, 0.8), (0.45, 0.8), (0.7, 0.1)], "#c42449")
    c.oval(-0.15, 0.2, 0.2, 0.34, "#ec6d86")


@piece(0.2)
def apple(c):
    c.blob([(-0.95, -0.1), (-0.55, -0.62), (0.05, -0.74), (0.6, -0.56), (0.95, -0.1), (0.45, 0.2), (0, 0.28), (-0.45, 0.2)], "#d8433f")
    c.blob([(-0.88, -0.06), (-0.5, -0.5), (0.05, -0.6), (0.54, -0.46), (0.88, -0.06), (0.4, 0.26), (0, 0.34), (-0.4, 0.26)], "#fdf1cf")
    c.oval(0.0, 0.1, 0.05, 0.1, "#7a4a28", 0.2)


@piece(0.4)
def whole_apple(c):
    c.blob([(0, -0.7), (-0.5, -0.86), (-0.95, -0.35), (-0.85, 0.4), (-0.4, 0.92), (0, 0.82), (0.4, 0.92), (0.85, 0.4), (0.95, -0.35), (0.5, -0.86)], "#d94a42")
    c.blob([(-0.45, -0.68), (-0.78, -0.28), (-0.7, 0.3), (-0.42, 0.1), (-0.36, -0.36)], "#ee7c69")
    c.line([(0, -0.62), (0.06, -0.98)], 0.1, "#6d4426")
    c.blob([(0.08, -0.82), (0.34, -1.06), (0.62, -0.98), (0.36, -0.76)], "#5aa24d")


@piece(0.4)
def baked_apple(c):
    """From the side: soft and split, with nuts where its core was and syrup at its foot."""
    c.oval(0, 0.84, 0.98, 0.2, "#d9933c")
    body = [(0, -0.5), (-0.5, -0.62), (-0.92, -0.16), (-0.82, 0.5), (-0.4, 0.88), (0, 0.84), (0.4, 0.88), (0.82, 0.5), (0.92, -0.16), (0.5, -0.62)]
    c.blob(body, "#b5462b")
    c.blob([(x * 0.92 - 0.04, y * 0.93 - 0.02) for x, y in body], "#d4643a")
    c.blob([(-0.46, -0.4), (-0.76, -0.1), (-0.68, 0.36), (-0.54, 0.1)], "#eb9a63")
    c.line([(0.34, -0.3), (0.5, 0.1), (0.4, 0.44)], 0.07, "#f3cf8e")
    c.oval(0, -0.52, 0.46, 0.16, "#6b3c22")
    for x, y in ((-0.26, -0.58), (0.02, -0.66), (0.27, -0.57), (-0.1, -0.5), (0.14, -0.5)):
        c.wobble(x, y, 0.16, "#b98651", 7, 0.14)
        c.disc(x - 0.04, y - 0.05, 0.06, "#dcb684")
    c.blob([(-0.4, -0.44), (-0.2, -0.4), (-0.22, -0.1), (-0.3, 0.06), (-0.38, -0.1)], "#e9a13e")


PEAR = [(0, -0.98), (-0.3, -0.72), (-0.36, -0.2), (-0.72, 0.24), (-0.62, 0.8), (0, 0.98), (0.62, 0.8), (0.72, 0.24), (0.36, -0.2), (0.3, -0.72)]


@piece(0.3)
def pear(c):
    c.blob(PEAR, "#b8c45a")
    c.blob([(x * 0.86, y * 0.88) for x, y in PEAR], "#fbf3d0")
    c.blob([(0, 0.04), (-0.22, 0.4), (0, 0.68), (0.22, 0.4)], "#efdfa5")
    c.oval(-0.07, 0.4, 0.05, 0.1, "#6b4423")
    c.oval(0.07, 0.4, 0.05, 0.1, "#6b4423")
    c.line([(0, -0.9), (0.05, -1.1)], 0.08, "#7a5530")


@piece(0.4)
def whole_pear(c):
    c.blob(PEAR, "#c3c652")
    c.blob([(-0.1, -0.7), (-0.24, -0.1), (-0.54, 0.3), (-0.44, 0.7), (-0.2, 0.3), (-0.1, -0.2)], "#dedd84")
    c.line([(0, -0.9), (0.08, -1.16)], 0.1, "#7a5530")


@piece(0.19)
def peach(c):
    c.blob([(-0.95, -0.1), (-0.5, -0.56), (0, -0.7), (0.5, -0.56), (0.95, -0.1), (0.4, 0.34), (0, 0.46), (-0.4, 0.34)], "#ea7a4a")
    c.blob([(-0.86, -0.04), (-0.44, -0.42), (0, -0.52), (0.44, -0.42), (0.86, -0.04), (0.36, 0.34), (0, 0.44), (-0.36, 0.34)], "#fbbd62")
    c.blob([(-0.4, 0.26), (0, 0.08), (0.4, 0.26), (0, 0.44)], "#d95f4a")


def stone_half(skin, flesh, stone):
    def draw(c):
        c.disc(0, 0, 1, skin)
        c.disc(0, 0, 0.86, flesh)
        c.disc(-0.08, -0.12, 0.62, lighter(flesh, 0.18))
        c.oval(0, 0, 0.26, 0.36, stone)
    return draw


piece(0.18, "plum")(stone_half("#6b3460", "#e8a04a", "#a3562e"))
piece(0.17, "apricot")(stone_half("#ee8a30", "#f9b552", "#b9672c"))


@piece(0.17)
def cherry(c):
    c.line([(0.1, -0.3), (0.3, -0.8), (0.75, -1.1)], 0.09, "#5f8a3d")
    c.disc(0, 0.2, 0.78, "#a81c38")
    c.disc(-0.22, -0.02, 0.22, "#d9637a")


@piece(0.12)
def grape(c):
    c.disc(0, 0, 0.96, "#7d3a66")
    c.disc(-0.14, -0.16, 0.64, "#9b5685")
    c.disc(-0.3, -0.34, 0.17, "#d3a0c2")


@piece(0.2)
def fig(c):
    c.blob([(0, -1), (-0.34, -0.5), (-0.86, 0.1), (-0.6, 0.78), (0, 0.95), (0.6, 0.78), (0.86, 0.1), (0.34, -0.5)], "#63365f")
    c.blob([(0, -0.7), (-0.28, -0.36), (-0.7, 0.14), (-0.5, 0.66), (0, 0.8), (0.5, 0.66), (0.7, 0.14), (0.28, -0.36)], "#f7e3c8")
    c.oval(0, 0.24, 0.46, 0.42, "#d4506a")
    for x, y in ring(7, 0.26):
        c.disc(x, y + 0.24, 0.05, "#f8d79a")


@piece(0.18, "passion fruit")
def passion_fruit(c):
    c.disc(0, 0, 1, "#5d2f56")
    c.disc(0, 0, 0.84, "#f4e6d2")
    c.wobble(0, 0, 0.7, "#f2b22e")
    for x, y in ring(8, 0.44) + ring(3, 0.16):
        c.oval(x, y, 0.08, 0.11, "#3a3324", math.atan2(y, x) / TURN + 0.25)


@piece(0.5)
def papaya(c):
    outline = [(0, -1), (-0.4, -0.66), (-0.56, 0), (-0.5, 0.62), (0, 0.96), (0.5, 0.62), (0.56, 0), (0.4, -0.66)]
    c.blob(outline, "#e0a63a")
    c.blob([(x * 0.86, y * 0.9) for x, y in outline], "#f5814a")
    c.blob([(0, -0.5), (-0.2, -0.1), (-0.2, 0.4), (0, 0.62), (0.2, 0.4), (0.2, -0.1)], "#d9603a")


@piece(0.11)
def date(c):
    c.oval(0, 0, 0.98, 0.56, "#6b3c22")
    c.oval(-0.15, -0.14, 0.6, 0.2, "#965b36")


@piece(0.07)
def raisin(c):
    c.oval(0, 0, 0.95, 0.7, "#4a2c33")
    c.line([(-0.5, -0.05), (0, -0.2), (0.5, 0)], 0.14, "#7a5058")


@piece(0.11)
def prune(c):
    c.wobble(0, 0, 0.92, "#3e2432")
    c.line([(-0.5, -0.1), (0, -0.35), (0.45, -0.1)], 0.14, "#6d4a5c")


@piece(0.13, "dried apricot")
def dried_apricot(c):
    c.wobble(0, 0, 0.95, "#e0872c")
    c.blob([(-0.5, -0.1), (0, -0.4), (0.5, -0.1), (0, 0.1)], "#f2a64e")


@piece(0.12)
def rhubarb(c):
    c.box(0, 0, 1.9, 0.62, 0.12, "#cf4a5c")
    c.box(0, -0.12, 1.8, 0.16, 0.08, "#ee8e8f")
    c.box(0.8, 0, 0.3, 0.56, 0.1, "#b9cf82")


@piece(0.09, "coconut flake")
def coconut_flake(c):
    c.line([(-0.8, 0.15), (0, -0.2), (0.8, 0.15)], 0.3, "#fffaf0")
