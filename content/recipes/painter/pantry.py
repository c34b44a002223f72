"""Nuts and seeds, and what fills a vessel: grains, noodles, soups and creams."""
import math

from canvas import TURN, darker, lighter, mixed, piece
from fruit import ring


def nut(color, light, width=0.6):
    def draw(c):
        c.blob([(0, -0.98), (-width, 0.1), (-width * 0.8, 0.66), (0, 0.92), (width * 0.8, 0.66), (width, 0.1)], color)
        c.blob([(-0.05, -0.7), (-width * 0.62, 0.1), (-width * 0.4, 0.56), (0, 0.3)], light)
    return draw


piece(0.095, "almond")(nut("#a86a36", "#cf9558"))
piece(0.08, "hazelnut")(nut("#b0713a", "#dba668", 0.8))
piece(0.07, "pistachio")(nut("#8aa552", "#c3d48a", 0.56))
piece(0.06, "pine nut")(nut("#eed9a2", "#faeecb", 0.46))
piece(0.07, "pumpkin seed")(nut("#6f8f45", "#a5bf72", 0.54))
piece(0.055, "sunflower seed")(nut("#b9ae93", "#e2dac3", 0.5))
piece(0.075, "peanut")(nut("#d2a05c", "#ecc78d", 0.62))


@piece(0.12)
def walnut(c):
    for x, y, r in ((-0.44, -0.3, 0.46), (0.44, -0.3, 0.46), (-0.42, 0.36, 0.44), (0.42, 0.36, 0.44)):
        c.disc(x, y, r, "#b0824e")
    for x, y in ((-0.44, -0.3), (0.44, -0.3), (-0.42, 0.36), (0.42, 0.36)):
        c.arc(x, y, 0.2, 0.1, 0.75, 0.13, "#d9b07a")
    c.line([(0, -0.62), (0, 0.64)], 0.1, "#8d6236")


@piece(0.12)
def pecan(c):
    c.oval(0, 0, 0.98, 0.58, "#8b5530")
    c.line([(-0.8, 0), (0.8, 0)], 0.1, "#6a3d20")
    for y in (-0.28, 0.28):
        c.line([(-0.55, y), (0, y * 1.2), (0.55, y)], 0.11, "#b47b4a")


@piece(0.1)
def cashew(c):
    c.arc(0, 0.2, 0.56, 0.48, 1.02, 0.5, "#e2c288")
    c.arc(0, 0.16, 0.6, 0.54, 0.9, 0.16, "#f6e3ba")


@piece(0.15)
def chestnut(c):
    c.blob([(0, -0.95), (-0.7, -0.42), (-0.92, 0.3), (-0.4, 0.8), (0.4, 0.8), (0.92, 0.3), (0.7, -0.42)], "#7d4526")
    c.blob([(-0.1, -0.62), (-0.54, -0.26), (-0.64, 0.24), (-0.36, 0.1)], "#a86a41")
    c.blob([(-0.56, 0.62), (0, 0.42), (0.56, 0.62), (0, 0.84)], "#dcb98c")


@piece(0.1)
def popcorn(c):
    for x, y, r in ((-0.4, -0.2, 0.5), (0.4, -0.3, 0.48), (0.1, 0.4, 0.5)):
        c.disc(x, y, r, "#fff6dc")
    c.disc(-0.46, -0.3, 0.2, "#ffffff")
    c.disc(0.02, 0.02, 0.26, "#f4cf73")


# Sprinkled by the dozen: colour, length and thickness of a grain in hundredths of the plate.
SPRINKLES = {
    "sesame": ("#f8ecc9", 2.2, 1.4), "poppy": ("#3e3a44", 1.3, 1.3), "chia": ("#5a5048", 1.5, 1.3),
    "flax": ("#9a6233", 2.4, 1.5), "cinnamon": ("#a8652f", 1.1, 1.1), "paprika": ("#c9431f", 1.2, 1.2),
    "cocoa": ("#5f3a26", 1.2, 1.2), "sugar": ("#ffffff", 1.2, 1.2), "curcuma": ("#e0a021", 1.1, 1.1),
    "pepper": ("#453c34", 1.1, 1.1), "coconut": ("#fffdf6", 4.5, 1.3), "herbs": ("#4b9440", 2.6, 1.8),
    "nori": ("#27463a", 5, 1.5), "crumbs": ("#d7a255", 2.6, 2.2), "onion": ("#a9487d", 3, 1.6)}


def sprinkle(c, name, radius, count):
    color, length, width = SPRINKLES[name]
    for x, y in c.spread(radius, radius * 0.05, count):
        turn = c.random.random() * TURN
        dx, dy = math.cos(turn) * length * 0.2, math.sin(turn) * length * 0.2
        c.line([(x - dx, y - dy), (x + dx, y + dy)], width * 0.5, color)


# --- What fills a vessel. Each is drawn in a disc of the given radius around the origin; what goes beyond is cut off.

def grains(base, colors, length, width, distance):
    def fill(c, radius):
        c.disc(0, 0, radius * 1.1, base)
        for x, y in c.spread(radius * 1.05, distance, tries=30):
            turn = c.random.random() * TURN
            dx, dy = math.cos(turn) * length / 2, math.sin(turn) * length / 2
            c.line([(x - dx, y - dy), (x + dx, y + dy)], width, c.random.choice(colors))
    return fill


def strands(base, colors, width):
    """Noodles: nests of curls."""
    def fill(c, radius):
        c.disc(0, 0, radius * 1.1, base)
        for x, y in [(0, 0)] + c.spread(radius * 0.8, radius * 0.5, 9):
            start = c.random.random()
            for i in range(7):
                c.arc(x, y, radius * (0.1 + 0.075 * i), start + i * 0.11, start + i * 0.11 + 0.62, width, colors[i % len(colors)])
    return fill


def liquid(color):
    """Soup or sauce, with a calm reflection."""
    def fill(c, radius):
        c.disc(0, 0, radius * 1.1, color)
        c.arc(0, 0, radius * 0.8, 0.52, 0.74, radius * 0.07, lighter(color, 0.4))
        c.arc(0, 0, radius * 0.8, 0.77, 0.79, radius * 0.07, lighter(color, 0.4))
    return fill


def cream(color):
    """Stirred thick: yogurt, porridge, mash."""
    def fill(c, radius):
        c.disc(0, 0, radius * 1.1, color)
        for share, start in ((0.78, 0.1), (0.56, 0.55), (0.34, 0.95)):
            c.arc(0, 0, radius * share, start, start + 0.62, radius * 0.11, lighter(color, 0.42))
            c.arc(0, radius * 0.05, radius * (share - 0.1), start + 0.1, start + 0.5, radius * 0.045, darker(color, 0.09))
    return fill


def forked(color):
    """Mash, drawn with a fork and browned."""
    def fill(c, radius):
        c.disc(0, 0, radius * 1.4, color)
        for i in range(-8, 9):
            y = i * radius * 0.15
            points = [(x * radius * 0.2, y + radius * 0.035 * (1 if x % 2 else -1)) for x in range(-7, 8)]
            c.line(points, radius * 0.06, darker(color, 0.2) if i % 2 else lighter(color, 0.4))
    return fill


def crust(color):
    """Baked on top: gratins and crumbles."""
    def fill(c, radius):
        c.disc(0, 0, radius * 1.1, color)
        for x, y in c.spread(radius, radius * 0.17):
            c.wobble(x, y, radius * c.random.uniform(0.07, 0.13), c.random.choice(
                [lighter(color, 0.3), lighter(color, 0.5), darker(color, 0.18)]), 7, 0.2)
    return fill


FILLINGS = {
    "rice": grains("#f1e8d3", ["#fffdf6", "#fbf5e6", "#e5d9bd"], 3, 1.5, 2.2),
    "brown rice": grains("#c9a36c", ["#e0bf8a", "#d2ab73", "#b58b54"], 3, 1.5, 2.2),
    "saffron rice": grains("#e3a52c", ["#f6c652", "#eeb53a", "#cf8f1f"], 3, 1.6, 2.2),
    "quinoa": grains("#e2cd9c", ["#f4e6c0", "#efdcae", "#c9ab70"], 0.5, 1.9, 2.1),
    "couscous": grains("#e8c070", ["#f6dba0", "#f0cd86", "#d6a750"], 0.3, 1.6, 1.8),
    "bulgur": grains("#cfa05a", ["#e4bf80", "#d9ae6c", "#b58544"], 0.9, 1.8, 2.1),
    "millet": grains("#edc95c", ["#f9e08c", "#f3d472", "#d9b040"], 0.2, 1.9, 2.1),
    "barley": grains("#dcc596", ["#f2e3c0", "#e9d5a9", "#c4a873"], 1.2, 2.4, 2.8),
    "lentils": grains("#6f7a4a", ["#8f9a62", "#a3a872", "#5a6340"], 0.3, 2.6, 2.9),
    "tartare": grains("#d9603f", ["#f58a66", "#f9a583", "#ee7754"], 0.9, 3.2, 3.3),
    "oats": grains("#e6d3ac", ["#f6e9cb", "#eedcb8", "#d0b684"], 1.6, 2.6, 3.1),
    "granola": grains("#b98448", ["#dcab6b", "#cf9a58", "#96642f"], 1.4, 2.8, 3.0),
    "lentil dal": grains("#e6a02f", ["#f3bb55", "#eead40", "#cf861f"], 0.4, 2.4, 2.9),
    "spaghetti": strands("#e5b14e", ["#f7d57e", "#f0c566", "#fbe09a"], 1.7),
    "soba": strands("#9c7a62", ["#c4a389", "#b39077", "#d2b59c"], 1.7),
    "noodles": strands("#eac069", ["#fae09c", "#f4d283", "#fde9b4"], 1.9),
    "rice noodles": strands("#e7dfcf", ["#fffdf7", "#f7f1e4", "#fffaf0"], 1.7),
    "yogurt": cream("#f7efe0"), "porridge": cream("#e9d5b0"), "berry yogurt": cream("#e7a3b8"), "mash": cream("#f5d98e"),
    "polenta": cream("#f4c95c"), "hummus": cream("#e8cb95"), "bean cream": cream("#efe0c0"), "green smoothie": cream("#9cc46a"),
    "banana ice": cream("#a9764e"), "chocolate": cream("#6d4029"), "guacamole": cream("#a5c45c"), "eggplant dip": cream("#cbb083"),
    "parsnip cream": cream("#f6e9c8"), "mango": cream("#f7ac33"), "berries": cream("#a63462"), "risotto": cream("#f0dfb6"),
    "herb yogurt": cream("#eef0dc"), "cucumber soup": liquid("#d5e6b4"),
    "pumpkin soup": liquid("#f0942f"), "tomato soup": liquid("#e2573a"), "lentil soup": liquid("#e79a38"), "broth": liquid("#dfb264"),
    "cauliflower soup": liquid("#f3e6c4"), "corn soup": liquid("#f6cd55"), "pea soup": liquid("#a3b45a"), "miso": liquid("#cf9a5a"),
    "tomato sauce": liquid("#d54a33"), "curry": liquid("#e8a638"), "wine sauce": liquid("#7d3228"), "peanut sauce": liquid("#d68d47"),
    "pho": liquid("#c98f50"), "parsnip soup": liquid("#f2ddb0"), "milk": liquid("#fbf4e6"), "golden milk": liquid("#f3bf4a"),
    "cocoa": liquid("#8a5434"), "syrup": liquid("#edb45c"), "white sauce": liquid("#f6ebd2"), "compote": liquid("#d9566a"),
    "browned mash": forked("#efc46c"), "gratin": crust("#e3aa4c"), "crumble": crust("#cf9c5a"), "pie crust": crust("#dca257"),
}
