"""What stands by the canals of the flat land and round the frozen sea, and what hangs in the sky. As on the island: on y = 0, looking towards -z."""
import math

import numpy as np

from clay import ball, box, lathe, melt, patch, ring, rod, sheet, slab, star, tube
from riders import rider
from things import cottage, fir, shaded

DARK = "#2A1A1E"
SNOW, ICE = "#F6FBFF", "#BFE6F7"
GLASS = "#9BDCF7"  # windows are lit at night by this colour


# The flat land

def mill():
    """Without its sails, which turn."""
    tower = lathe("#E8735A", [(2.3, 0), (1.95, 2.6)], 8) + lathe("#FFF6E3", [(1.95, 2.6), (1.25, 7.2)], 8)
    walk = lathe("#A0683C", [(1.9, 2.5), (2.9, 2.6), (2.9, 2.8), (1.8, 2.8)], 8)
    return melt([tower, walk, lathe("#5A78C8", [(1.5, 7.1), (1.3, 8.0), (0, 8.8)], 10), box("#2F80ED", (0.9, 1.7, 0.2), (0, 0.85, -2.1), (8, 0, 0)), rod("#A0683C", (0, 7.7, -0.9), (0, 7.7, -2.2), 0.2),
                 *[box(GLASS, (0.7, 0.8, 0.1), (0, y, -z), (8, 0, 0), soft=0.02) for y, z in ((4.2, 1.66), (5.9, 1.4))]])


def sails():
    """Turn about z."""
    parts = [ball("yellow", 0.36, sides=8, rows=5)]
    for i in range(4):
        arm = rod("#A0683C", (0, 0, 0), (0, 4.4, 0), 0.11, sides=5) + box(["red", "white"][i % 2], (1.1, 3.3, 0.09), (0.6, 2.6, 0), soft=0.02)
        parts.append(arm.placed(turn=(0, 0, 90 * i)))
    return melt(parts)


def tulips(colour):
    """A bed in rows."""
    rows = [ball(colour, 0.24, (x * 0.62, 0.52, z * 0.62), squash=(0.85, 1.2, 0.85), sides=5, rows=3) for x in range(-2, 3) for z in range(-5, 6)]
    return melt([box("#3FA65C", (3.4, 0.7, 7.2), (0, 0, 0), soft=0.2), *rows])


def canal_house(wall, door):
    """Tall and narrow, with steps to its gable."""
    steps = [box(wall, (3.4 - i * 0.85, 0.75, 3.4), (0, 6.0 + i * 0.7, 0), soft=0.06) for i in range(4)]
    edges = [box("white", (3.6 - i * 0.85, 0.16, 3.5), (0, 6.42 + i * 0.7, 0), soft=0.04) for i in range(4)]
    panes = [box("white", (0.85, 1.2, 0.12), (x, y, z), soft=0.02) + box(GLASS, (0.64, 1.0, 0.12), (x, y, z * 1.015), soft=0.01) for x in (-0.95, 0, 0.95) for y in (2.7, 4.6) for z in (-1.72, 1.72)]
    return melt([box(wall, (3.4, 6.0, 3.4), (0, 3, 0), soft=0.08), *steps, *edges, *panes, box(door, (0.95, 1.7, 0.14), (0, 0.85, -1.72), soft=0.06), box("white", (3.7, 0.2, 3.7), (0, 0.1, 0), soft=0.05)])


def poplar():
    return rod("#A0683C", (0, 0, 0), (0, 1.6, 0), 0.3, sides=6, caps=False) + shaded(ball("#58BF6B", 1.15, (0, 4.4, 0), squash=(1, 2.9, 1), sides=10, rows=8), 0.6)


def sheep():
    wool = [ball("white", r, at, sides=8, rows=5) for r, at in ((0.55, (0, 0.85, 0)), (0.48, (0, 0.9, 0.5)), (0.45, (0.25, 0.8, 0.2)), (0.45, (-0.25, 0.8, 0.2)), (0.26, (0, 1.28, -0.55)))]
    legs = [rod(DARK, (x, 0, z), (x, 0.8, z), 0.09, sides=5, caps=False) for x in (-0.28, 0.28) for z in (-0.2, 0.6)]
    return melt([*wool, *legs, ball("#4A3A40", 0.3, (0, 1.1, -0.72), squash=(0.85, 1, 1), sides=8, rows=5), *[ball("white", 0.07, (s * 0.13, 1.18, -0.98), sides=5, rows=3) for s in (-1, 1)]])


def cow():
    legs = [rod("white", (x, 0, z), (x, 1.2, z), 0.15, sides=6, caps=False) for x in (-0.4, 0.4) for z in (-0.6, 0.8)]
    spots = [ball("#4A3A40", r, at, squash=(0.5, 1, 1), sides=7, rows=4) for r, at in ((0.4, (0.52, 1.4, 0.5)), (0.34, (-0.54, 1.3, -0.1)), (0.3, (0.5, 1.15, -0.4)))]
    head = [ball("white", 0.42, (0, 1.85, -1.15), sides=9, rows=6), ball("pink", 0.3, (0, 1.66, -1.45), squash=(1.2, 0.8, 0.8), sides=8, rows=5),
            *[ball(DARK, 0.07, (s * 0.17, 1.98, -1.5), sides=5, rows=3) for s in (-1, 1)], *[ball("#4A3A40", 0.17, (s * 0.46, 2.02, -1.1), squash=(1.3, 0.6, 0.6), sides=6, rows=4) for s in (-1, 1)]]
    return melt([ball("white", 0.75, (0, 1.3, 0.1), squash=(0.85, 0.85, 1.4), sides=11, rows=7), *legs, *spots, *head])


def bridge(width):
    """High enough to drive below; toys look down from it."""
    half, high = width / 2 + 3.4, 7.4
    a = np.linspace(-1, 1, 15)
    way = [(half * t, high - 2.2 * t * t, 0) for t in a]
    planks = [box(["#D9A066", "#E8B878"][i % 2], (math.dist(p, q) + 0.05, 0.36, 3.0), tuple(np.mean([p, q], 0)), (0, 0, math.degrees(math.atan2(q[1] - p[1], q[0] - p[0]))), soft=0.04) for i, (p, q) in enumerate(zip(way, way[1:]))]
    rails = [tube("white", [(x, y + 1.0, z) for x, y, _ in way], 0.1, 5) for z in (-1.4, 1.4)]
    posts = [rod("white", (x, y, z), (x, y + 1.0, z), 0.07, sides=4, caps=False) for x, y, _ in way[::2] for z in (-1.4, 1.4)]
    feet = [box("#E8735A", (1.7, 5.6, 3.3), (s * (half + 0.3), 2.2, 0), soft=0.2) for s in (-1, 1)]
    guests = [rider(kind, i, True).placed((x, high + 0.2 - 2.2 * (x / half) ** 2, 0), (0, 180 * (i % 2), 0), 1.3) for i, (kind, x) in enumerate((("pig", -3.2), ("frog", 0.2), ("cat", 3.4)))]
    return melt([*planks, *rails, *posts, *feet, *guests])


# The frozen sea

def snowy_fir():
    caps = [lathe(SNOW, [(0, y + 0.14), (r * 0.9, y + 0.1), (r * 0.72, y + 0.62), (0.12, y + 2.1), (0, y + 2.15)], 10) for r, y in ((1.75, 1.1), (1.38, 2.3), (0.95, 3.5))]
    return fir() + melt(caps)


def snowman():
    buttons = [ball(DARK, 0.08, (0, y, -z), sides=5, rows=3) for y, z in ((1.3, 0.66), (1.7, 0.66))]
    eyes = [ball(DARK, 0.08, (s * 0.19, 2.52, -0.46), sides=6, rows=4) for s in (-1, 1)]
    arms = [rod("#A0683C", (s * 0.6, 1.6, 0), (s * 1.35, 2.1, -0.1), 0.06, sides=4) for s in (-1, 1)]
    return melt([ball(SNOW, 0.95, (0, 0.6, 0), sides=12, rows=7), ball(SNOW, 0.7, (0, 1.55, 0), sides=11, rows=7), ball(SNOW, 0.52, (0, 2.42, 0), sides=11, rows=7), lathe("orange", [(0.1, 0), (0, 0.5)], 6, (0, 2.4, -0.48), (-90, 0, 0)),
                 ring("red", 0.48, 0.14, (0, 2.02, 0), sides=12, round=5), lathe("blue", [(0.62, 2.78), (0.62, 2.86), (0.4, 2.88), (0.38, 3.35), (0, 3.38)], 12), *buttons, *eyes, *arms])


def igloo():
    rows = [lathe([ICE, SNOW][i % 2], [(2.4 * math.cos(i * 0.3), 2.3 * math.sin(i * 0.3)), (2.4 * math.cos((i + 1) * 0.3), 2.3 * math.sin((i + 1) * 0.3))], 14) for i in range(5)]
    return melt([*rows, lathe(SNOW, [(0.3, 2.28), (0, 2.32)], 10), ball(SNOW, 1.1, (0, 0.2, -2.3), squash=(1, 1.25, 1), sides=12, rows=7), ball("#4A6FA8", 0.78, (0, 0.15, -2.85), squash=(1, 1.3, 0.75), sides=11, rows=6)])


def penguin(scarf):
    eyes = [ball(DARK, 0.06, (s * 0.13, 1.42, -0.32), sides=5, rows=3) for s in (-1, 1)]
    wings = [ball("#3A4A78", 0.34, (s * 0.48, 0.82, 0), (0, 0, s * 26), (0.35, 1.2, 0.7), 7, 5) for s in (-1, 1)]
    return melt([ball("#3A4A78", 0.52, (0, 0.68, 0), squash=(0.95, 1.25, 0.9), sides=10, rows=7), ball("white", 0.42, (0, 0.62, -0.16), squash=(0.9, 1.2, 0.8), sides=9, rows=6), ball("#3A4A78", 0.37, (0, 1.38, 0), sides=9, rows=6),
                 ball("white", 0.28, (0, 1.34, -0.14), squash=(1.05, 0.85, 0.8), sides=8, rows=5), lathe("orange", [(0.1, 0), (0, 0.24)], 6, (0, 1.32, -0.34), (-90, 0, 0)), ring(scarf, 0.34, 0.09, (0, 1.1, 0), sides=10, round=4),
                 *[ball("orange", 0.17, (s * 0.2, 0.05, -0.2), squash=(1, 0.4, 1.4), sides=6, rows=3) for s in (-1, 1)], *eyes, *wings])


def iceberg(seed):
    """Two or three blunt peaks."""
    a = seed * 1.7
    peaks = [(0, 0, 2.2, 3.6), (1.7 * math.sin(a), 1.7 * math.cos(a), 1.6, 2.4), (-1.5 * math.sin(a + 0.8), 1.4 * math.cos(a + 0.8), 1.3, 1.7)]
    return melt([shaded(lathe("#E2F4FD", [(r * 1.15, -0.9), (r, 0.4), (r * 0.72, h * 0.7), (r * 0.3, h), (0, h * 1.02)], 7, (x, 0, z), (0, seed * 40 + h * 50, 0)), 0.72) for x, z, r, h in peaks])


def snowy_cottage(wall, door):
    return cottage(wall, SNOW, door)


# The sky and the night

def lantern(colour):
    """Swims at the border and shines."""
    return melt([ring("#8A5A38", 0.5, 0.16, (0, 0.3, 0), sides=12, round=5), ball(colour, 0.62, (0, 1.05, 0), squash=(1, 1.1, 1), sides=12, rows=8), lathe("red", [(0.3, 1.66), (0.3, 1.8), (0, 1.82)], 10), lathe("red", [(0.34, 0.36), (0.3, 0.48)], 10)])


def moon():
    """A soft horn, thick in its middle."""
    turn, round = np.linspace(0.7, math.tau - 0.7, 29), np.linspace(0, math.tau, 13)
    line = np.stack([np.cos(turn), np.sin(turn), turn * 0], 1)
    out = line[:, None] * np.cos(round)[None, :, None] + np.array([0, 0, 1]) * np.sin(round)[None, :, None]
    thick = 0.3 * np.sin((turn - 0.7) / (math.tau - 1.4) * math.pi)
    return sheet(line[:, None] * 0.72 + out * thick[:, None, None], out, "#FFF0B8")


def rainbow():
    a = np.linspace(0, math.pi, 25)
    return melt([tube(colour, [((1 - 0.055 * i) * math.cos(t), (1 - 0.055 * i) * math.sin(t), 0) for t in a], 0.03, 5) for i, colour in enumerate(("#F4736B", "#FFA64D", "#FFD84D", "#6CCB75", "#5AA9F5", "#9B7BE8"))])
