"""Herbs: the last thing that a cook puts on."""
from canvas import darker, lighter, piece
from vegetables import leaf

piece(0.14, "basil")(leaf("#4f9d45", "#9bd07a", 0.62))


@piece(0.17)
def mint(c):
    for x, turn in ((-0.42, -0.14), (0.42, 0.14), (0, 0)):
        with c.at(x, 0.1 if x else -0.2, 0.62, turn):
            leaf("#3f9a5b", "#a0d6a4", 0.52)(c)


def sprig(color, spread=0.36, leaves=4, size=0.2):
    """A stem with leaves to both sides."""
    def draw(c):
        c.line([(0, 0.95), (0.04, 0), (0, -0.8)], 0.06, darker(color, 0.2))
        for i in range(leaves):
            y = 0.6 - i * 1.3 / leaves
            for side in (-1, 1):
                c.oval(side * spread * (1 - i * 0.13), y - 0.14, size, size * 0.46, lighter(color, 0.14) if side > 0 else color,
                       -0.08 * side)
        c.oval(0, -0.86, size * 0.5, size, color)
    return draw


piece(0.18, "thyme")(sprig("#6d9a5a", 0.2, 6, 0.13))


@piece(0.22)
def rosemary(c):
    """Needles that point to the tip."""
    c.line([(0, 1.0), (0.04, 0.2), (0, -0.7)], 0.07, "#8a6a44")
    for i in range(8):
        y = 0.78 - i * 0.2
        reach = 0.4 - i * 0.022
        for side in (-1, 1):
            c.line([(0.02, y), (side * reach * 0.6, y - 0.16), (side * reach, y - 0.38)], 0.085, "#3f7a55" if side < 0 else "#6ea47a")
    c.line([(0, -0.66), (0, -0.98)], 0.085, "#6ea47a")


def bunch(color, light):
    """Parsley and its like: three lobes on a stem."""
    def draw(c):
        c.line([(0, 0.95), (0, 0)], 0.08, darker(color, 0.1))
        for x, y in ((-0.5, -0.05), (0.5, -0.05), (0, -0.5)):
            for dx, dy in ((-0.22, 0.05), (0.22, 0.05), (0, -0.24), (0, 0.1)):
                c.disc(x + dx, y + dy, 0.24, color)
            c.disc(x - 0.05, y - 0.06, 0.18, light)
    return draw


piece(0.13, "parsley")(bunch("#3f8f3f", "#6bb356"))
piece(0.13, "cilantro")(bunch("#4fa046", "#86c766"))


@piece(0.2)
def dill(c):
    c.line([(0, 0.95), (0.05, 0.1), (0, -0.8)], 0.06, "#5c9a4f")
    for i, y in enumerate((0.45, 0.1, -0.25, -0.55)):
        width = 0.62 - i * 0.11
        for side in (-1, 1):
            c.line([(0.02, y), (side * width, y - 0.34)], 0.05, "#5c9a4f")
            c.line([(side * width * 0.5, y - 0.17), (side * width * 0.6, y - 0.42)], 0.04, "#7cb866")
            c.line([(side * width * 0.75, y - 0.25), (side * width * 1.02, y - 0.2)], 0.04, "#7cb866")


@piece(0.055)
def chive(c):
    c.box(0, 0, 1.9, 0.7, 0.3, "#4c9440")
    c.box(-0.2, -0.12, 1.1, 0.2, 0.1, "#8cc46a")
