"""A forest that is rolled up: grass all around, and everything grows towards the middle. Three pieces, which follow each other in any order."""
import math

import numpy as np

import clay
from clay import ball, box, faces, lathe, linear, melt, patch, ring, rod, slab, star, unit
from tree import Part

RADIUS, LENGTH, SIDES = 11.5, 14.0, 28
GREENS = ["#BFEBAA", "#CBF0B4", "#B6E6AC", "#D6F3BE"]
DARK = "#2A1A1E"


def grass(seed):
    """Soft stripes of two greens, wavy along the way."""
    dice = np.random.default_rng(seed)
    rows = 4
    angles = np.linspace(0, 2 * np.pi, SIDES + 1)
    z = np.linspace(0, LENGTH, rows + 1)
    squares, normals, colours = [], [], []
    at = lambda i, k: np.array([math.sin(angles[i]) * RADIUS, -math.cos(angles[i]) * RADIUS, z[k]])  # noqa: E731
    inward = lambda i: np.array([-math.sin(angles[i]), math.cos(angles[i]), 0])  # noqa: E731
    for i in range(SIDES):
        for k in range(rows):
            squares.append([at(i, k), at(i + 1, k), at(i + 1, k + 1), at(i, k + 1)])
            normals.append([inward(i), inward(i + 1), inward(i + 1), inward(i)])
            colours.append(linear(GREENS[(i + k % 2 * 2 + dice.integers(2) * 2 * (i % 7 == 0)) % 4]))
    return faces(squares, normals, np.array(colours))


def tree(crown, high=3.4):
    return melt([lathe("#A9754A", [(0.42, 0), (0.26, 0.5), (0.22, high * 0.6)], 8), ball(crown, 1.15, (0, high * 0.75, 0), squash=(1, 0.92, 1), sides=12, rows=7),
                 ball(crown, 0.8, (0.7, high * 0.6, -0.2), sides=10, rows=6), ball(crown, 0.75, (-0.65, high * 0.66, 0.2), sides=10, rows=6),
                 *(ball("#FF6F7E", 0.14, (x, y * high, -1.02), sides=6, rows=4) for x, y in ((0.3, 0.85), (-0.35, 0.72), (0.1, 0.6)))])


def pine():
    return melt([lathe("#A9754A", [(0.3, 0), (0.22, 0.8)], 7), *(lathe(colour, [(0, y - 0.06), (wide, y), (wide * 0.82, y + 0.16), (0, y + high)], 11)
                                                                  for colour, wide, y, high in (("#5DBE8A", 1.1, 0.6, 1.5), ("#6CCB97", 0.88, 1.4, 1.35), ("#7DD8A6", 0.64, 2.15, 1.3)))])


def toadstool(cap="#FF6B6B", size=1.0):
    dots = [ball("white", 0.13, (0.76 * math.sin(a) * r, 1.22 + 0.36 * (1 - r), -0.76 * math.cos(a) * r), squash=(1, 0.6, 1), sides=7, rows=4) for a, r in ((0, 0.78), (1.2, 0.74), (-1.3, 0.8), (2.6, 0.72), (0.5, 0.3), (-2.2, 0.7))]
    stem = lathe("#FFF3DC", [(0.34, 0), (0.28, 0.5), (0.3, 1.0)], 10)
    hat = lathe(cap, [(0.3, 0.92), (0.86, 0.98), (0.84, 1.18), (0.6, 1.46), (0.25, 1.6), (0, 1.63)], 14)
    return melt([stem, hat, *dots]).placed(size=size)


def house():
    """Somebody lives in this one."""
    door = melt([box("#B9744A", (0.5, 0.8, 0.1), (0, 0.42, -0.66)), ball("yellow", 0.05, (0.15, 0.4, -0.74), sides=6, rows=3)])
    windows = [melt([patch("#FFE59A", 0.36, 0.36, (x, 1.15, -0.62), sides=10), ring("#B9744A", 0.2, 0.045, (x, 1.15, -0.6), (-90, 0, 0), 12, 4)]) for x in (-0.28, 0.28)]
    return melt([toadstool("#FF9F5A", 1.9), door, *windows, lathe("#E07B5A", [(0.14, 0), (0.14, 0.6)], 7, (0.75, 2.5, 0.1))])


def bush(colour, berry):
    return melt([ball(colour, 0.62, (0, 0.34, 0), sides=11, rows=6), ball(colour, 0.46, (0.5, 0.26, -0.1), sides=10, rows=5), ball(colour, 0.44, (-0.5, 0.25, 0), sides=10, rows=5),
                 *(ball(berry, 0.09, (x, y, z), sides=6, rows=3) for x, y, z in ((0.1, 0.6, -0.52), (-0.3, 0.42, -0.48), (0.48, 0.42, -0.5), (-0.6, 0.5, -0.32)))])


def flower(colour, high=1.5):
    petals = [ball(colour, 0.26, (math.sin(a) * 0.36, high + math.cos(a) * 0.36, -0.02), squash=(1, 1, 0.4), sides=8, rows=4) for a in np.arange(6) * math.pi / 3]
    return melt([rod("#5DBE6A", (0, 0, 0), (0, high, 0.04), 0.06, sides=5), *petals, ball("yellow", 0.24, (0, high, -0.08), squash=(1, 1, 0.6), sides=9, rows=5),
                 slab("#6CCB78", [(0, 0.3), (0.5, 0.62), (0.3, 0.75), (0, 0.5)], 0.06)])


def acorn():
    return melt([lathe("#E6A964", [(0, 0), (0.1, 0.02), (0.46, 0.4), (0.5, 0.8)], 12), lathe("#9A6238", [(0.56, 0.74), (0.58, 0.9), (0.4, 1.14), (0.1, 1.22), (0.08, 1.4)], 12)])


def stone():
    return melt([ball("#C9CDDD", 0.6, (0, 0.3, 0), squash=(1.2, 0.8, 1), sides=10, rows=6), ball("#D7DAE6", 0.36, (0.7, 0.16, -0.2), squash=(1.1, 0.75, 1), sides=8, rows=5)])


def stretch(seed):
    """One piece of the way: large things and small ones, evenly spread around."""
    dice = np.random.default_rng(seed)
    large = [tree("#77CF86"), pine(), tree("#FFC3D6", 3.0), house(), pine(), tree("#9ADF7C", 3.8), toadstool(size=1.7)]
    small = [toadstool(), bush("#74C97F", "#FF6F7E"), flower("#FF9CC0"), acorn(), flower("#FFFFFF", 1.2), bush("#8BD67F", "#FFC21A"), stone(), flower("#C9A6FF", 1.7), toadstool("#FFB14A", 0.8), flower("#FFD24A", 1.1)]
    dice.shuffle(large)
    dice.shuffle(small)
    parts = [grass(seed)]

    def plant(thing, degrees, z, size):
        grown = thing.placed(turn=(0, dice.uniform(-30, 30), 0), size=size).placed((0, -RADIUS + 0.02, 0))
        return grown.placed((0, 0, z), (0, 0, degrees))

    count = 6
    for i, thing in enumerate(large[:count]):
        parts.append(plant(thing, (i + dice.uniform(-0.25, 0.25)) * 360 / count, LENGTH * ((i * 0.382 + 0.1) % 1), dice.uniform(1.0, 1.3)))
    for i, thing in enumerate(small * 2):
        parts.append(plant(thing, (i + 0.5 + dice.uniform(-0.3, 0.3)) * 360 / 20, LENGTH * ((i * 0.618 + 0.3) % 1), dice.uniform(0.8, 1.2)))
    return melt(parts)


def slat():
    """White, for the game to colour; 2.5 wide and 3.6 long, its top at 0.25."""
    return melt([box("white", (2.5, 0.5, 3.6), soft=0.2), box("#F1EAF4", (1.9, 0.06, 3.0), (0, 0.235, 0), soft=0.03),
                 *(ball("#D8CBE6", 0.09, (x, 0.25, z), squash=(1, 0.5, 1), sides=8, rows=4) for x in (-1.06, 1.06) for z in (-1.6, 1.6))])


def butterfly():
    """Its wings are parts of their own."""
    wing = lambda side: melt([slab(colour, np.array(shape) * [side, 1], 0.05) for colour, shape in (  # noqa: E731
        ("#FF8FB8", [(0.02, 0.0), (0.5, 0.42), (0.62, 0.2), (0.4, -0.04)]), ("#FFC3D8", [(0.02, -0.02), (0.42, -0.08), (0.4, -0.34), (0.14, -0.3)]))])
    body = melt([ball("#7B4DDB", 0.07, squash=(1, 3.2, 1), sides=7, rows=5), ball("#7B4DDB", 0.1, (0, 0.26, 0), sides=8, rows=5)])
    return Part("butterfly", body, Part("WingL", wing(-1)), Part("WingR", wing(1)))


def parts():
    near = [Part(f"forest_{i}", stretch(i + 3)) for i in range(3)]
    clay.far = True
    far = [Part(f"forest_{i}_far", stretch(i + 3)) for i in range(3)]
    clay.far = False
    return [*near, *far, Part("slat", slat()), butterfly()]
