"""Flat shapes on a cairo surface, and the register of everything that can lie on a plate.

A piece is drawn around the origin within a circle of radius 1; whoever lays the table says how large it is.
"""
import math
import random
from contextlib import contextmanager

import cairo

TURN = 2 * math.pi
SHADOW = "#2a2418"
PIECES = {}


def piece(size, *names):
    """Registers a drawing: its usual size as a share of the plate's radius, and the names it goes by."""
    def register(draw):
        for name in names or [draw.__name__.replace("_", " ")]:
            PIECES[name] = (size, draw)
        return draw
    return register


def rgb(color):
    return [int(color[i:i + 2], 16) / 255 for i in (1, 3, 5)]


def mixed(color, other, share):
    return "#" + "".join(f"{round(255 * (a * (1 - share) + b * share)):02x}" for a, b in zip(rgb(color), rgb(other)))


def darker(color, share=0.14):
    return mixed(color, "#3a2410", share)


def lighter(color, share=0.3):
    return mixed(color, "#fffdf4", share)


class Canvas:
    def __init__(self, pixels, width=100, seed=0):
        self.surface = cairo.ImageSurface(cairo.FORMAT_ARGB32, pixels, pixels)
        self.context = cairo.Context(self.surface)
        self.context.scale(pixels / width, pixels / width)
        self.context.set_line_cap(cairo.LINE_CAP_ROUND)
        self.context.set_line_join(cairo.LINE_JOIN_ROUND)
        self.random = random.Random(seed)

    # --- Places

    @contextmanager
    def at(self, x, y, scale=1.0, turn=0.0):
        self.context.save()
        self.context.translate(x, y)
        self.context.rotate(turn * TURN)
        if isinstance(scale, tuple):
            self.context.scale(*scale)
        else:
            self.context.scale(scale, scale)
        yield self
        self.context.restore()

    @contextmanager
    def within(self, outline):
        """Only what lies inside the outline is seen; outline() lays the path."""
        self.context.save()
        outline()
        self.context.clip()
        yield self
        self.context.restore()

    def lay(self, name, x, y, size, turn=0.0, shadow=0.16):
        """A piece of this radius, with the shadow that it throws on what lies below."""
        draw = PIECES[name][1]
        context = self.context
        context.save()
        context.translate(x, y)
        context.rectangle(-size * 1.7, -size * 1.7, size * 3.4, size * 3.4)
        context.clip()
        context.push_group()
        with self.at(0, 0, size, turn):
            draw(self)
        group = context.pop_group()
        if shadow:
            context.save()
            context.translate(0, min(size * 0.16, 1.3))
            context.set_source_rgba(*rgb(SHADOW), shadow)
            context.mask(group)
            context.restore()
        context.set_source(group)
        context.paint()
        context.restore()

    # --- Shapes

    def paint(self, color, alpha=1.0):
        self.context.set_source_rgba(*rgb(color), alpha)
        self.context.fill()

    def disc(self, x, y, radius, color, alpha=1.0):
        self.context.new_path()
        self.context.arc(x, y, radius, 0, TURN)
        self.paint(color, alpha)

    def oval(self, x, y, rx, ry, color, turn=0.0, alpha=1.0):
        with self.at(x, y, (1, 1), turn):
            self.context.scale(rx, ry)
            self.disc(0, 0, 1, color, alpha)

    def curve(self, points, closed=True):
        """A smooth path through all the points."""
        count = len(points)

        def point(i):
            return points[i % count] if closed else points[min(max(i, 0), count - 1)]
        self.context.new_path()
        self.context.move_to(*points[0])
        for i in range(count if closed else count - 1):
            before, start, end, after = (point(i + k) for k in (-1, 0, 1, 2))
            self.context.curve_to(start[0] + (end[0] - before[0]) / 6, start[1] + (end[1] - before[1]) / 6,
                                  end[0] - (after[0] - start[0]) / 6, end[1] - (after[1] - start[1]) / 6, *end)
        if closed:
            self.context.close_path()

    def blob(self, points, color, alpha=1.0):
        self.curve(points)
        self.paint(color, alpha)

    def wobble(self, x, y, radius, color, corners=9, unrest=0.08, alpha=1.0):
        """Nearly a disc, as nature makes them."""
        start = self.random.random()
        self.blob([(x + math.cos((start + i / corners) * TURN) * r, y + math.sin((start + i / corners) * TURN) * r)
                   for i in range(corners) for r in [radius * (1 + self.random.uniform(-unrest, unrest))]], color, alpha)

    def box(self, x, y, width, height, radius, color, alpha=1.0):
        """A rectangle with round corners around its centre."""
        self.box_path(x, y, width, height, radius)
        self.paint(color, alpha)

    def box_path(self, x, y, width, height, radius):
        radius = min(radius, width / 2, height / 2)
        context = self.context
        context.new_path()
        for cx, cy, quarter in ((1, -1, 3), (1, 1, 0), (-1, 1, 1), (-1, -1, 2)):
            context.arc(x + cx * (width / 2 - radius), y + cy * (height / 2 - radius), radius, quarter * TURN / 4,
                        (quarter + 1) * TURN / 4)
        context.close_path()

    def poly(self, points, color, round_by=0.12, alpha=1.0):
        """Straight edges, softened corners."""
        self.context.new_path()
        self.context.move_to(*points[0])
        for point in points[1:]:
            self.context.line_to(*point)
        self.context.close_path()
        # Overlapping strokes of one colour would show when it is translucent.
        self.context.set_source_rgba(*rgb(color), alpha)
        self.context.set_line_width(round_by)
        self.context.stroke_preserve()
        self.context.fill()

    def line(self, points, width, color, alpha=1.0):
        self.curve(points, closed=False)
        self.context.set_source_rgba(*rgb(color), alpha)
        self.context.set_line_width(width)
        self.context.stroke()

    def arc(self, x, y, radius, start, end, width, color, alpha=1.0):
        self.context.new_path()
        self.context.arc(x, y, radius, start * TURN, end * TURN)
        self.context.set_source_rgba(*rgb(color), alpha)
        self.context.set_line_width(width)
        self.context.stroke()

    def pie(self, x, y, radius, start, end, color, alpha=1.0):
        self.context.new_path()
        self.context.move_to(x, y)
        self.context.arc(x, y, radius, start * TURN, end * TURN)
        self.context.close_path()
        self.paint(color, alpha)

    # --- Points

    def spread(self, radius, distance, most=999, tries=30):
        """Points in a disc that keep their distance, in random order, as evenly as food falls."""
        found = []
        for _ in range(most * tries if most < 999 else 2500):
            angle, r = self.random.random() * TURN, radius * math.sqrt(self.random.random())
            point = (math.cos(angle) * r, math.sin(angle) * r)
            if all((point[0] - x) ** 2 + (point[1] - y) ** 2 >= distance ** 2 for x, y in found):
                found.append(point)
                if len(found) >= most:
                    break
        return found
