"""Lays a table from one line of the recipe book.

    bowl blue: fill oats; group raspberry 9 ne; group almond 7 w; sprinkle chia
    glass #f4a93c 3 #fbf4e6 1: one lime
A vessel (see vessels.py) with its colour, then from below to above:
    fill NAME             all of it, with one of pantry.FILLINGS
    heap NAME [where] [n] a mound of a filling, n hundredths of the vessel wide
    mix A, B, C [n]       n pieces, spread evenly
    group A, B [n] [where]    close together
    fan A [n] [where]     a row of overlapping slices
    ring A [n]            along the edge
    one A [where] [n]     a single one, n per cent of its usual size
    grid A n              side by side
    rows A n, columns A n    long pieces below each other, tall ones beside each other
    stack A [n]           on top of each other
    sprinkle NAME [n]     of pantry.SPRINKLES
    drizzle COLOUR, swirl COLOUR, pool COLOUR [n]    of SAUCES
Where: the points of the compass (n, ne, …), c for the middle.
"""
import math

from canvas import PIECES, TURN, Canvas, darker, lighter
from pantry import FILLINGS, sprinkle
from vessels import COLORS, VESSELS, glass

PLATE = 47  # what a piece's usual size is a share of
TABLES = ["#f2cfa6", "#b9d3c2", "#e9a184", "#a9c8d6", "#f3cc72", "#3f6b5c", "#e3b4b4", "#cbbfe0", "#d9814f", "#35536b", "#c3cf9a",
          "#8c4a55", "#efe3cc"]
SAUCES = {"honey": "#e9a431", "chocolate": "#553120", "tahini": "#f0dbb0", "yogurt": "#fffaf0", "cream": "#fff6e6", "balsamic": "#4b2a2b",
          "tomato": "#d94631", "oil": "#d8b93b", "green": "#7aa845", "red": "#c7402a", "berry": "#b5315c", "dressing": "#e6c65a"}
ROOMS = {"board": (74, 58), "dish": (70, 55), "tray": (76, 62)}  # of vessels with corners
WHERE = {"c": (0, 0), "n": (0, -1), "s": (0, 1), "e": (1, 0), "w": (-1, 0), "ne": (0.74, -0.74), "nw": (-0.74, -0.74),
         "se": (0.74, 0.74), "sw": (-0.74, 0.74)}


class SceneError(ValueError):
    pass


def arguments(text):
    """ "cherry tomato, feta 12 ne" → the names, 12, "ne"."""
    words = text.split(" ")
    number = place = None
    while len(words) > 1:
        if words[-1] in WHERE and place is None:
            place = words.pop()
        elif words[-1].isdigit() and number is None:
            number = int(words.pop())
        else:
            break
    return [name.strip() for name in " ".join(words).split(",")], number, place


class Scene:
    def __init__(self, pixels, line, number=0):
        self.c = Canvas(pixels, seed=number)
        self.number = number
        vessel, _, layers = line.partition(":")
        self.vessel = vessel.strip()
        self.layers = [layer.strip() for layer in layers.split(";") if layer.strip()]

    # --- The table

    def table(self, beside=()):
        c = self.c
        color = TABLES[self.number * 5 % len(TABLES)]
        c.box(50, 50, 101, 101, 0, color)
        if self.vessel.split(" ")[0] in ("glass", "jar"):
            c.box(50, 90, 101, 30, 0, darker(color, 0.12))
            c.disc(50, 50, 40, lighter(color, 0.26))
            return
        pattern = self.number * 7 % 4
        if pattern == 0:  # a napkin
            with c.at(50, 50, 1, 0.04 + self.number % 3 * 0.03):
                cloth = lighter(color, 0.45)
                c.box(4, 5, 96, 96, 2, "#2a2418", 0.08)
                c.box(4, 3, 96, 96, 2, cloth)
                c.box(4, 3, 88, 88, 1, lighter(color, 0.3))
                c.box(4, 3, 84, 84, 1, cloth)
        elif pattern == 1:  # planks
            for x in (20, 45, 70, 95):
                c.box(x, 50, 0.8, 101, 0, darker(color, 0.12))
        elif pattern == 2:  # light from the side
            c.poly([(-5, 40), (70, -5), (110, -5), (-5, 84)], lighter(color, 0.2), 0)
        corners = [(9, 10), (91, 91), (92, 9), (8, 92)]
        start = self.number % 4
        for i, name in enumerate(beside[:2]):
            x, y = corners[(start + (0, 1)[i] + (start % 2)) % 4]
            size = max(PIECES[name][0] * PLATE, 4.2)
            c.lay(name, x, y, min(size, 9.5), c.random.random())
            if size < 6:
                c.lay(name, x + (7 if x < 50 else -7), y + c.random.uniform(-2, 2), size, c.random.random())

    # --- Food

    def lay(self, name, x, y, scale=1.0, turn=None):
        if name not in PIECES:
            raise SceneError(f"nobody can draw {name!r}")
        turn = self.c.random.random() if turn is None else turn
        self.c.lay(name, x, y, PIECES[name][0] * PLATE * scale, turn)

    def filling(self, name):
        if name not in FILLINGS:
            raise SceneError(f"nothing is filled with {name!r}")
        return FILLINGS[name]

    def middle(self, place, share=0.5):
        dx, dy = WHERE[place or "c"]
        return 50 + dx * self.room * share, 50.4 + dy * self.room * share

    def fill(self, names, number, place):
        with self.c.at(50, 50.6):
            self.filling(names[0])(self.c, self.room * (1.3 if self.vessel.startswith(("dish", "tray")) else 1.03))
        if not self.vessel.startswith(("plate", "board", "tray")):  # the wall's shadow on what it holds
            if not self.vessel.startswith("dish"):
                self.c.arc(50, 50 + 1.6, self.room + 1.8, 0.52, 0.98, 3.4, "#2a2418", 0.12)

    def heap(self, names, number, place):
        c, (x, y) = self.c, self.middle(place, 0.42)
        radius = self.room * (number or 62) / 100
        outline = [(x + math.cos(i / 11 * TURN) * r, y + math.sin(i / 11 * TURN) * r) for i in range(11)
                   for r in [radius * c.random.uniform(0.92, 1.07)]]
        c.blob([(px, py + 1.2) for px, py in outline], "#2a2418", 0.16)
        with c.within(lambda: c.curve(outline)), c.at(x, y):
            self.filling(names[0])(c, radius * 1.05)

    def scatter(self, names, number, x, y, radius):
        c = self.c
        names = list(names)
        usual = sum(PIECES[name][0] for name in names if name in PIECES) / len(names) * PLATE
        number = number or max(3, int(2.2 * (radius / max(usual, 1)) ** 2))
        distance = radius * 1.5 / math.sqrt(number)
        points = c.spread(radius, distance, number)
        while len(points) < number:  # too many for their distance: they lie on each other
            distance *= 0.8
            points += c.spread(radius, distance, number - len(points))
        for i, (px, py) in enumerate(points):
            self.lay(names[i % len(names)], x + px, y + py, c.random.uniform(0.92, 1.08))

    def mix(self, names, number, place):
        self.scatter(names, number, 50, 50, self.room * 0.88)

    def group(self, names, number, place):
        x, y = self.middle(place, 0.58)
        usual = max(PIECES[name][0] for name in names if name in PIECES) * PLATE if names[0] in PIECES else 1
        number = number or 5
        self.scatter(names, number, x, y, min(self.room * 0.42, usual * 0.95 * math.sqrt(number)) if number > 1 else 0.1)

    def fan(self, names, number, place):
        x, y = self.middle(place, 0.5)
        number = number or 5
        size = PIECES.get(names[0], (0.1,))[0] * PLATE
        step = size * 0.95
        for i in range(number):
            along = i - (number - 1) / 2
            self.lay(names[i % len(names)], x + along * step, y + along * along * step * 0.07, 1, along * 0.035)

    def ring(self, names, number, place):
        number = number or 12
        for i in range(number):
            angle = (i / number + 0.02) * TURN
            self.lay(names[i % len(names)], 50 + math.cos(angle) * self.room * 0.8, 50 + math.sin(angle) * self.room * 0.8, 1,
                     i / number + 0.25)

    def one(self, names, number, place):
        x, y = self.middle(place, 0.5)
        self.lay(names[0], x, y, (number or 100) / 100, 0 if place in (None, "c") else self.c.random.uniform(-0.08, 0.08))

    def place(self, name, x, y, radius):
        self.c.lay(name, x, y, radius, self.c.random.uniform(-0.02, 0.02))

    def grid(self, names, number, place):
        """Side by side, as large as there is room: in rows where the vessel has corners, else in a ring."""
        if name := next((name for name in names if name not in PIECES), None):
            raise SceneError(f"nobody can draw {name!r}")
        if kind := next((kind for kind in ROOMS if self.vessel.startswith(kind)), None):
            width, height = ROOMS[kind]
            rows = 1 if number < 4 else 2
            columns = -(-number // rows)
            radius = min(width / columns, height / rows) / 2
            for i in range(number):
                self.place(names[i % len(names)], 50 + (i % columns - (columns - 1) / 2) * width / columns,
                           50 + (i // columns - (rows - 1) / 2) * height / rows, radius * 0.97)
            return
        around = number - 1 if number > 5 else number
        sine = math.sin(math.pi / around) if around > 1 else 0
        radius = self.room * 1.04 * (1 / 3 if number > 5 else sine / (1 + sine) if sine else 1)
        for i in range(around):
            angle = (i / around - 0.25) * TURN
            reach = self.room * 1.04 - radius if around > 1 else 0
            self.place(names[i % len(names)], 50 + math.cos(angle) * reach, 50 + math.sin(angle) * reach, radius * 0.97)
        if number > around:
            self.place(names[-1], 50, 50, radius * 0.97)

    def rows(self, names, number, place):
        """Long pieces, one below the other."""
        height = self.room * 1.5 / number
        for i in range(number):
            self.lay(names[i % len(names)], 50, 50 + (i - (number - 1) / 2) * height, 1.08, self.c.random.uniform(-0.01, 0.01))

    def columns(self, names, number, place):
        """Tall pieces, side by side."""
        width = (ROOMS[self.vessel][0] if self.vessel in ROOMS else self.room * 1.7) / number
        for i in range(number):
            self.place(names[i % len(names)], 50 + (i - (number - 1) / 2) * width, 50, min(self.room * 0.86, width * 0.78))

    def stack(self, names, number, place):
        number = number or 3
        for i in range(number):
            self.lay(names[0], 50 + self.c.random.uniform(-1.6, 1.6), 50 + (number / 2 - i) * 2.3, 1 - i * 0.015)

    def sprinkle(self, names, number, place):
        with self.c.at(50, 50):
            sprinkle(self.c, names[0], self.room * 0.8, number or 40)

    def drizzle(self, names, number, place):
        """Drops and short threads, as they fall from a spoon."""
        c, color, r = self.c, SAUCES[names[0]], self.room * 0.72
        for x, y in c.spread(r, r * 0.3, 15):
            size = c.random.uniform(0.5, 1.15)
            if size > 0.85:
                c.line([(50 + x - size * 2, 50 + y + size), (50 + x, 50 + y - size * 0.2), (50 + x + size * 2, 50 + y - size)], size, color)
            else:
                c.disc(50 + x, 50 + y, size, color)

    def pool(self, names, number, place):
        """Syrup that runs over the edge of what it was poured on."""
        c, color = self.c, SAUCES[names[0]]
        r = self.room * (number or 46) / 100
        start = c.random.random()
        outline = []
        for i in range(16):
            reach = r * ((1.24 if i % 4 == 0 else 0.96) if i % 2 == 0 else 0.84)
            outline.append((50 + math.cos((start + i / 16) * TURN) * reach, 49 + math.sin((start + i / 16) * TURN) * reach))
        c.blob([(x, y + 0.7) for x, y in outline], "#2a2418", 0.14)
        c.blob(outline, color)
        c.arc(50, 49, r * 0.66, 0.55, 0.74, r * 0.09, lighter(color, 0.5))

    def swirl(self, names, number, place):
        points = [(50 + math.cos(i / 10 * TURN) * i * self.room * 0.02, 50 + math.sin(i / 10 * TURN) * i * self.room * 0.02) for i in range(32)]
        self.c.line(points, self.room * 0.075, SAUCES[names[0]])

    VERBS = {"fill": fill, "heap": heap, "mix": mix, "group": group, "fan": fan, "ring": ring, "one": one, "grid": grid, "rows": rows, "columns": columns, "stack": stack,
             "sprinkle": sprinkle, "drizzle": drizzle, "pool": pool, "swirl": swirl}

    def draw(self):
        first, _, rest = self.vessel.partition(" ")
        if first in ("glass", "jar"):
            self.draw_glass(first, rest.split(" "))
            return self.c
        name, color = self.vessel, "white"
        if name not in VESSELS:
            name, _, color = self.vessel.rpartition(" ")
        if name not in VESSELS or color not in COLORS:
            raise SceneError(f"there is no {self.vessel!r}")
        self.room, edge = VESSELS[name](self.c, COLORS[color])
        # Large pieces may lie over the edge of what is flat.
        with self.c.within(edge):
            self.do([layer for layer in self.layers if layer.startswith(("fill", "heap", "swirl"))])
        rest = [layer for layer in self.layers if not layer.startswith(("fill", "heap", "swirl"))]
        if name in ("plate", "board", "tray"):
            self.do(rest)
        else:
            with self.c.within(edge):
                self.do(rest)
        return self.c

    def do(self, layers):
        for layer in layers:
            verb, _, rest = layer.partition(" ")
            if verb not in self.VERBS:
                raise SceneError(f"{verb!r} is not understood")
            self.VERBS[verb](self, *arguments(rest))

    def draw_glass(self, kind, words):
        layers = list(zip(words[::2], (float(share) for share in words[1::2])))
        level = glass(self.c, layers, kind == "jar")
        for layer in self.layers:
            verb, _, rest = layer.partition(" ")
            names, number, place = arguments(rest)
            if verb == "straw":
                self.c.line([(56, level + 14), (63, 8)], 2.4, SAUCES.get(names[0], "#e2574c"))
            elif verb == "rim":
                self.lay(names[0], 66, 20, 1.25, 0.1)
            elif verb == "float":
                for i in range(number or 3):
                    spread = (number or 3) - 1
                    self.lay(names[i % len(names)], 50 + (i - spread / 2) * min(8, 26 / max(spread, 1)), level - 1 + (i % 2) * 1.6, 1.1)
            elif verb == "inside":
                for i in range(number or 4):
                    self.lay(names[i % len(names)], 50 + self.c.random.uniform(-10, 10), self.c.random.uniform(level + 8, 78), 1)
            else:
                raise SceneError(f"{verb!r} is not understood in a glass")
