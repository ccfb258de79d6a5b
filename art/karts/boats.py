"""Bath toys to race in: thick rubber rings with a figure at the bow and a paddle wheel on either side. They look away from the viewer, as
they are seen in play; the water reaches up to y = 0.3."""
import math

import numpy as np

import clay
from clay import ball, box, faces, lathe, linear, melt, slab, star, tube
from riders import KINDS, rider
from tree import Part

RIM, THICK, FLOOR = 0.62, 0.3, 0.36  # the ring's middle and its radius, and where the riders' feet stand
DARK = "#2A1A1E"


def outline(count=44, length=1.75, width=0.95):
    """A round stern and a pointed bow."""
    a = np.arange(count) * math.tau / count
    x, z = np.sin(a), np.cos(a)
    ahead = np.clip(z, 0, 1)
    return np.stack([x * width * (1 - 0.35 * ahead ** 2), np.full(count, RIM) + 0.22 * ahead ** 3, z * length + 0.25 * ahead ** 3], 1)


def boat(colour, deck, stripe):
    """The ring, its floor, and a soft back to lean on."""
    edge = outline()
    floor = edge * [0.9, 0, 0.93] + [0, FLOOR, 0]
    fan = faces(np.stack([np.broadcast_to([0, FLOOR, 0], floor.shape), floor, np.roll(floor, -1, 0)], 1), np.broadcast_to([0, 1.0, 0], (len(edge), 3, 3)), linear(deck))
    belt = tube(stripe, edge * [1.02, 1, 1.02] + [0, -0.13, 0], THICK * 0.87, 8, closed=True)
    top = tube(colour, edge + [0, 0.03, 0], THICK, 8, closed=True)
    hull = lathe(colour, [(0.2, -0.25), (0.75, -0.05), (0.92, 0.35)], 14).placed(size=(1, 1, 1.8))
    back = box(stripe, (1.05, 0.75, 0.3), (0, 0.98, -0.95), (-12, 0, 0))
    return melt([hull, fan, belt, top, back])


def eyes(x, y, z, size, colour="white"):
    parts = []
    for side in (-1, 1):
        parts += [ball(colour, size, (side * x, y, z), sides=9, rows=6), ball(DARK, size * 0.62, (side * x * 1.02, y + size * 0.1, z + size * 0.55), sides=8, rows=5),
                  ball("white", size * 0.2, (side * x * 1.02 + size * 0.2, y + size * 0.42, z + size * 1.05), sides=5, rows=3)]
    return melt(parts)


def tug():
    """The baby's own: nothing hides its face."""
    return melt([boat("red", "cream", "cream"), slab("yellow", star(0.34), 0.14, (0, 1.02, -1.16), (-12, 0, 0)), slab("yellow", star(0.4), 0.2, (0, 0.84, 2.26), (16, 0, 0))])


def duck():
    beak = ball("orange", 0.2, (0, 1.2, 2.18), squash=(1.2, 0.5, 1.3), sides=9, rows=5)
    tail = lathe("yellow", [(0.26, 0), (0.2, 0.3), (0, 0.55)], 8, (0, 0.85, -1.75), (-55, 0, 0))
    return melt([boat("yellow", "cream", "orange"), ball("yellow", 0.48, (0, 1.3, 1.72), sides=12, rows=7), beak, eyes(0.24, 1.45, 2.0, 0.1), tail])


def whale():
    spout = [ball("#BFEFFF", r, (x, y, 1.5), sides=7, rows=4) for x, y, r in ((0, 1.42, 0.1), (-0.16, 1.62, 0.12), (0.16, 1.62, 0.12), (-0.3, 1.55, 0.09), (0.3, 1.55, 0.09))]
    fluke = [ball("#2F80ED", 0.34, (s * 0.32, 1.0, -2.05), (0, s * 30, s * 24), (1.3, 0.35, 0.7), 9, 5) for s in (-1, 1)]
    return melt([boat("#2F80ED", "#D8F0FF", "#FFFFFF"), ball("#2F80ED", 0.62, (0, 0.95, 1.65), squash=(1.15, 0.8, 1), sides=13, rows=7), eyes(0.42, 1.12, 2.0, 0.11), *spout, *fluke])


def frog():
    head = ball("green", 0.6, (0, 0.95, 1.62), squash=(1.25, 0.68, 0.95), sides=13, rows=7)
    return melt([boat("green", "#FFF3B0", "#A6E88A"), head, *[ball("green", 0.26, (s * 0.36, 1.32, 1.65), sides=9, rows=6) for s in (-1, 1)], eyes(0.36, 1.36, 1.8, 0.17),
                 *[ball("cheek", 0.11, (s * 0.56, 0.9, 2.02), squash=(1, 0.7, 0.5), sides=7, rows=4) for s in (-1, 1)]])


def swan():
    neck = tube("#FFFFFF", [(0, 0.75, 1.55), (0, 1.1, 1.95), (0, 1.5, 1.95), (0, 1.82, 1.72), (0, 1.95, 1.75)], 0.17, 8)
    head = ball("#FFFFFF", 0.29, (0, 1.98, 1.85), squash=(0.9, 0.9, 1.1), sides=10, rows=6)
    wings = [ball("#FFFFFF", 0.5, (s * 0.98, 0.92, -0.1), (0, 0, s * 14), (0.35, 0.75, 1.5), 10, 6) for s in (-1, 1)]
    return melt([boat("pink", "#FFE3EC", "#FFFFFF"), neck, head, lathe("orange", [(0.11, 0), (0, 0.34)], 7, (0, 1.95, 2.1), (90, 0, 0)), eyes(0.18, 2.05, 1.98, 0.07), *wings])


def octopus():
    arms = [tube("violet", [(s * 0.9, 0.75, z), (s * 1.25, 0.62, z), (s * 1.4, 0.8, z + 0.1), (s * 1.32, 1.0, z + 0.12)], 0.13, 6) for s in (-1, 1) for z in (0.1, 0.75)]
    return melt([boat("violet", "#EBDDFF", "#FFC21A"), ball("violet", 0.6, (0, 1.25, 1.55), squash=(0.95, 1.1, 0.95), sides=13, rows=8), eyes(0.26, 1.25, 2.02, 0.15), *arms,
                 *[ball("#CDB8F5", 0.1, (x, y, z), sides=6, rows=3) for x, y, z in ((0.2, 1.78, 1.75), (-0.12, 1.88, 1.5), (0.32, 1.72, 1.4))]])


def paddles():
    """Rolls about x."""
    blades = melt([box("cream", (0.34, 0.34, 0.09), (0, 0.42, 0)).placed(turn=(i * 60, 0, 0)) for i in range(6)])
    hub = lathe("orange", [(0, -0.21), (0.3, -0.2), (0.34, -0.12), (0.34, 0.12), (0.3, 0.2), (0, 0.21)], 12, turn=(0, 0, 90))
    return blades + hub + melt([ball("yellow", 0.12, (s * 0.21, 0, 0), squash=(0.6, 1, 1), sides=7, rows=4) for s in (-1, 1)])


BOATS = (tug, duck, whale, frog, swan, octopus)


def fleet():
    clay.fine = 32  # one's own boat is right before the viewer, and others push past it
    parts = [Part(f"boat{i}", make()) for i, make in enumerate(BOATS)]
    parts.append(Part("paddles", paddles()))
    parts += [Part(f"driver_{kind}", clay.closely(rider, kind, shirt, False).placed(turn=(0, 180, 0), size=1.5))
              for kind, shirt in zip(KINDS, ("red", "blue", "violet", "blue", "orange", "mint", "red", "yellow"))]
    clay.fine = 0
    return parts
