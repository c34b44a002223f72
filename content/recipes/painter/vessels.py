"""What food stands in, seen from above; glasses and jars from the side.

A vessel is drawn around the middle of a picture of 100 × 100 and answers the room that it leaves: a radius, and the
path that cuts off what would lie outside.
"""
from canvas import TURN, darker, lighter

SHADOW_DOWN = 2.4
COLORS = {
    "white": "#fbf7ee", "cream": "#f1e3c8", "blue": "#6c93b0", "night": "#31434f", "green": "#7fa586", "forest": "#3f6b57",
    "clay": "#cf7a52", "rose": "#dd9a97", "yellow": "#eebb53", "wood": "#c79a63", "grey": "#c9c8c0", "lilac": "#a99bc4"}


def circle(c, radius, x=50, y=50):
    def path():
        c.context.new_path()
        c.context.arc(x, y, radius, 0, TURN)
    return path


def shadow(c, radius, x=50, y=50):
    c.disc(x, y + SHADOW_DOWN, radius, "#2a2418", 0.16)


def plate(c, color):
    shadow(c, 42)
    c.disc(50, 50, 42, darker(color, 0.1))
    c.disc(50, 49.4, 41.4, color)
    c.disc(50, 50, 32.5, darker(color, 0.1))
    c.disc(50, 50.7, 32, lighter(color, 0.35))
    return 30, circle(c, 41)


def hollow(c, color, outer, inner):
    """A round wall around what it holds."""
    shadow(c, outer)
    c.disc(50, 50, outer, darker(color, 0.1))
    c.disc(50, 49.5, outer - 0.5, lighter(color, 0.2))
    c.disc(50, 50, inner, darker(color, 0.27))
    return inner - 1.4, circle(c, inner - 1, 50, 50.8)


def bowl(c, color):
    return hollow(c, color, 40, 36.6)


def small_bowl(c, color):
    return hollow(c, color, 36, 31.6)


def pan(c, color):
    with c.at(50, 50, 1, -0.12):
        c.box(50, SHADOW_DOWN, 32, 8, 4, "#2a2418", 0.16)
        c.box(50, 0, 32, 7.4, 3.7, "#2d3136")
        c.box(50, -1.6, 28, 1.6, 0.8, "#555c63")
    shadow(c, 39)
    c.disc(50, 50, 39, "#2d3136")
    c.disc(50, 49.6, 38.2, "#4a5158")
    c.disc(50, 50, 35.6, "#24282c")
    return 34, circle(c, 34.8, 50, 50.6)


def mug(c, color):
    with c.at(50, 50, 1, 0.1):
        for y, shade in ((SHADOW_DOWN, None), (0, darker(color, 0.1))):
            if shade:
                c.arc(36, y, 7.5, 0, 1, 4.6, shade)
            else:
                c.arc(36, y, 7.5, 0, 1, 4.6, "#2a2418", 0.16)
    return hollow(c, color, 33, 29.2)


def board(c, color):
    color = COLORS["wood"]
    c.box(50, 50 + SHADOW_DOWN, 82, 68, 9, "#2a2418", 0.16)
    c.box(50, 50, 82, 68, 9, darker(color, 0.2))
    c.box(50, 49.2, 82, 67, 9, color)
    for y, shade in ((24, 0.14), (37, 0.08), (50, 0.14), (63, 0.08), (76, 0.14)):
        c.line([(14, y), (34, y + 1.6), (60, y - 1.2), (86, y + 0.6)], 0.7, lighter(color, shade * 2))
    c.disc(83.5, 50, 2.6, darker(color, 0.35))
    return 31, lambda: c.box_path(50, 49.2, 82, 67, 9)


def dish(c, color):
    """For the oven, with two handles."""
    c.box(50, 50 + SHADOW_DOWN, 92, 26, 8, "#2a2418", 0.16)
    c.box(50, 50 + SHADOW_DOWN, 80, 66, 12, "#2a2418", 0.16)
    c.box(50, 50, 92, 26, 8, darker(color, 0.1))
    c.box(50, 50, 80, 66, 12, darker(color, 0.1))
    c.box(50, 49.5, 79, 65, 11.6, lighter(color, 0.2))
    c.box(50, 50, 73, 59, 9, darker(color, 0.26))
    return 38, lambda: c.box_path(50, 50.5, 71.6, 57.4, 8.4)


def tray(c, color):
    """A baking sheet with paper."""
    c.box(50, 50 + SHADOW_DOWN, 88, 74, 6, "#2a2418", 0.16)
    c.box(50, 50, 88, 74, 6, "#6d757b")
    c.box(50, 49.5, 86, 72, 5, "#939ca2")
    c.box(50, 50, 80, 66, 2, "#f3e5cb")
    return 35, lambda: c.box_path(50, 50, 80, 66, 2)


VESSELS = {"plate": plate, "bowl": bowl, "small bowl": small_bowl, "pan": pan, "mug": mug, "board": board, "dish": dish,
           "tray": tray}


def glass(c, layers, is_jar=False):
    """From the side: layers from below, each a colour with its share of the height."""
    left, right, top, bottom = (30, 70, 22, 84) if is_jar else (33, 67, 18, 86)
    slope = 0 if is_jar else 4.5

    def inside(margin):
        def path():
            c.context.new_path()
            for i, (x, y) in enumerate(((left + margin, top), (right - margin, top), (right - margin - slope, bottom - margin),
                                        (left + margin + slope, bottom - margin))):
                (c.context.line_to if i else c.context.move_to)(x, y)
            c.context.close_path()
        return path
    c.oval(51, bottom + 0.6, (right - left) * 0.62, 3.2, "#2a2418", alpha=0.16)
    outer = [(left, top), (right, top), (right - slope, bottom), (left + slope, bottom)]
    c.poly(outer, "#ffffff", 3.4, 1)
    with c.within(inside(0)):
        c.box(50, 50, 100, 100, 0, "#e9f0ee")
        room, level = bottom - 1.5 - (top + 7), bottom - 1.5
        total = sum(share for _, share in layers)
        for i, (color, share) in enumerate(layers):
            height = room * share / total
            c.box(50, level - height / 2, 100, height + 0.3, 0, color)
            c.oval(50, level - height, (right - left) / 2, 1.7, lighter(color, 0.3) if i == len(layers) - 1 else color)
            level -= height
        c.box(left + 6, 52, 2.6, 56, 1.3, "#ffffff", 0.42)
    return level
