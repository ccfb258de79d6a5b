"""What lies on the courses: obstacles, which stand on y = 0 and look at the viewer, and the round signs of the pickups."""
import math

import numpy as np

from banks import moon, penguin, rainbow
from clay import ball, bent, box, lathe, melt, ring, rod, slab, star, tube
from props import smile
from tree import Part

DARK = "#2A1A1E"


def bomb():
    """Full of confetti; it swims in a ring."""
    fuse = tube("cream", [(0, 1.75, 0), (0.04, 1.95, 0), (0.2, 2.08, 0)], 0.07, 5)
    return melt([ball("#5B4BA8", 0.82, (0, 0.98, 0), sides=14, rows=8), lathe("#8C7BE0", [(0.24, 1.7), (0.24, 1.86), (0, 1.86)], 10), fuse,
                 lathe("orange", [(0, 0), (0.12, 0.1), (0.07, 0.22), (0, 0.4)], 6, (0.22, 2.05, 0)), smile(0.62, 0.82).placed((0, 0.98, 0)),
                 ring("orange", 0.86, 0.24, (0, 0.5, 0), sides=16, round=6)])


def barrel():
    """Rolls in front of nobody: it swims upright, with stripes."""
    body = lathe("red", [(0, 0.05), (0.6, 0.05), (0.72, 0.45), (0.74, 0.8)], 14) + lathe("white", [(0.74, 0.8), (0.74, 1.15)], 14) + lathe("red", [(0.74, 1.15), (0.72, 1.5), (0.6, 1.9), (0, 1.92)], 14)
    return body + slab("yellow", star(0.3), 0.12, (0, 0.97, -0.74))


def big_duck():
    return melt([ball("yellow", 0.95, (0, 0.7, 0.15), squash=(1, 0.8, 1.15), sides=14, rows=8), ball("yellow", 0.62, (0, 1.75, -0.35), sides=13, rows=8),
                 ball("orange", 0.26, (0, 1.62, -0.98), squash=(1.3, 0.5, 1), sides=9, rows=5), lathe("yellow", [(0.3, 0), (0, 0.6)], 8, (0, 0.95, 1.0), (55, 0, 0)),
                 *[ball(DARK, 0.1, (s * 0.27, 1.88, -0.86), sides=7, rows=4) for s in (-1, 1)], *[ball("white", 0.04, (s * 0.27 + 0.03, 1.93, -0.95), sides=5, rows=3) for s in (-1, 1)],
                 *[ball("#FFB300", 0.5, (s * 0.85, 0.85, 0.2), (0, 0, s * 12), (0.3, 0.65, 1.1), 9, 5) for s in (-1, 1)]])


def swan():
    neck = tube("white", bent(np.array([(0, 0.8, -0.5), (0, 1.3, -0.95), (0, 1.9, -0.75), (0, 2.2, -0.85)])), 0.2, 8)
    return melt([ball("white", 0.9, (0, 0.62, 0.15), squash=(0.95, 0.75, 1.2), sides=14, rows=8), neck, ball("white", 0.34, (0, 2.25, -0.95), sides=11, rows=7), lathe("orange", [(0.15, 0), (0, 0.4)], 8, (0, 2.2, -1.22), (-90, 0, 0)),
                 lathe("white", [(0.34, 0), (0, 0.7)], 8, (0, 0.8, 0.95), (50, 0, 0)), *[ball(DARK, 0.07, (s * 0.17, 2.34, -1.22), sides=6, rows=4) for s in (-1, 1)],
                 *[ball("#EAF3FA", 0.55, (s * 0.76, 0.85, 0.25), (0, 0, s * 14), (0.35, 0.75, 1.25), 9, 6) for s in (-1, 1)]])


def tub():
    """Tulips that swim in half a barrel."""
    heads = [(0, 0)] + [(0.42 * math.sin(a), 0.42 * math.cos(a)) for a in np.arange(6) * math.tau / 6]
    flowers = [ball(["red", "yellow", "pink", "orange"][i % 4], 0.25, (x * 1.15, 1.85 + 0.25 * (i == 0), z * 1.15), squash=(0.9, 1.25, 0.9), sides=7, rows=5) + rod("green", (x * 0.7, 1.0, z * 0.7), (x * 1.1, 1.7, z * 1.1), 0.05, sides=4, caps=False) for i, (x, z) in enumerate(heads)]
    return melt([lathe("#C98A52", [(0, 0.05), (0.68, 0.05), (0.84, 0.9), (0.84, 1.1), (0.7, 1.1)], 14), lathe("#6E4A2E", [(0.72, 1.02), (0, 1.06)], 14), *[lathe("#FFD24D", [(r - 0.12, y), (r, y), (r, y + 0.14), (r - 0.12, y + 0.14)], 14) for r, y in ((0.8, 0.4), (0.88, 0.85))], *flowers])


def seal():
    """Balances a ball."""
    return melt([ball("#7C93B0", 0.85, (0, 0.5, 0.25), squash=(0.95, 0.72, 1.3), sides=14, rows=8), ball("#7C93B0", 0.55, (0, 1.25, -0.35), squash=(0.95, 1.2, 0.95), sides=12, rows=8), ball("#D9E6F0", 0.27, (0, 1.35, -0.82), squash=(1.3, 0.85, 0.8), sides=9, rows=6),
                 ball(DARK, 0.09, (0, 1.47, -1.05), sides=6, rows=4), *[ball(DARK, 0.1, (s * 0.24, 1.6, -0.76), sides=7, rows=5) for s in (-1, 1)], *[ball("white", 0.04, (s * 0.24 + 0.03, 1.65, -0.85), sides=5, rows=3) for s in (-1, 1)],
                 *[ball("#647A98", 0.36, (s * 0.85, 0.35, -0.2), (0, s * 30, s * 20), (1.3, 0.3, 0.7), 8, 5) for s in (-1, 1)], beach_ball().placed((0, 1.95, -0.5), size=0.42)])


def floe():
    """A penguin on a piece of ice."""
    return lathe("#E6F6FE", [(0.7, -0.2), (1.0, 0.1), (0.98, 0.45), (0.85, 0.55), (0, 0.57)], 9) + penguin("red").placed((0, 0.55, 0), size=1.15)


def beach_ball():
    return lathe(["pink", "white", "blue", "white", "yellow", "white"], [(math.sin(a) * 0.95, 0.95 - math.cos(a) * 0.95) for a in np.linspace(0, math.pi, 9)], 12)


def jelly():
    """Wobbles: whoever bumps into it does, too."""
    arms = [tube("#FF9CC0", [(0.5 * math.sin(a), 0.75, 0.5 * math.cos(a)), (0.62 * math.sin(a + 0.3), 0.4, 0.62 * math.cos(a + 0.3)), (0.5 * math.sin(a), 0.05, 0.5 * math.cos(a))], 0.1, 5) for a in np.arange(6) * math.tau / 6]
    dome = lathe("pink", [(0.86, 0.7), (0.98, 0.9), (0.9, 1.35), (0.6, 1.75), (0, 1.92)], 16) + lathe("#FFB8D2", [(0, 0.78), (0.86, 0.7)], 16)
    return melt([dome, *arms, smile(0.7, 0.95).placed((0, 1.1, 0))])


def sign(colour, side):
    """An arrow on a float."""
    arrow = [(side * x, y) for x, y in ((-0.62, -0.22), (0.1, -0.22), (0.1, -0.5), (0.7, 0), (0.1, 0.5), (0.1, 0.22), (-0.62, 0.22))]
    return melt([lathe("orange", [(0, 0.02), (0.6, 0.05), (0.62, 0.3), (0.4, 0.42), (0, 0.44)], 14), rod("white", (0, 0.3, 0), (0, 1.2, 0), 0.1, sides=7, caps=False),
                 box(colour, (1.9, 1.35, 0.2), (0, 1.75, 0)), slab("white", arrow, 0.12, (0, 1.75, -0.13))])


def token(colour, rim, shape):
    """A round sign, the same on both sides."""
    disc = lathe(rim, [(1.08, 0), (1.08, 0.08), (0.98, 0.16), (0.84, 0.16), (0.8, 0.1)], 22, turn=(-90, 0, 0)) + lathe(colour, [(0.82, 0.1), (0, 0.1)], 22, turn=(-90, 0, 0))
    front = disc + shape
    return front + front.placed(turn=(0, 180, 0))


def chevrons():
    halves = [[(0, 0.1), (s * 0.5, -0.28), (s * 0.5, 0.0), (0, 0.4)] for s in (-1, 1)]
    return melt([slab("white", half, 0.16, (0, y, -0.2)) for y in (-0.22, 0.24) for half in halves])


def spring():
    a = np.linspace(0, 3 * math.tau, 25)
    coil = tube("white", np.stack([0.34 * np.sin(a), -0.58 + 0.75 * a / a[-1], -0.2 - 0.1 * np.cos(a)], 1), 0.08, 4)
    return coil + slab("yellow", [(-0.42, 0.2), (0.42, 0.2), (0, 0.68)], 0.18, (0, 0, -0.22))


def drop():
    a = np.linspace(0, math.tau, 18, endpoint=False)
    shape = np.stack([0.42 * np.sin(a) * np.sin(a / 2), -0.08 - 0.5 * np.cos(a - math.pi)], 1)
    return slab("#3A2A5E", shape * [1, 1.05], 0.18, (0, 0.02, -0.2)) + ball("white", 0.09, (-0.14, -0.22, -0.32), squash=(1, 1.5, 0.5), sides=6, rows=3)


def whirl():
    a = np.linspace(0.6, 2.4 * math.tau, 28)
    return tube("white", np.stack([0.043 * a * np.cos(a), 0.043 * a * np.sin(a), np.full(28, -0.2)], 1), 0.085, 4)


def cup(colour, shine):
    """On a round stand, which swims as well: it comes to rest beside whoever has won it."""
    a = np.linspace(0, math.pi / 2, 7)
    bowl = [(0.14 + 0.72 * math.sin(t), 2.0 - 1.0 * math.cos(t)) for t in a]
    handles = [tube(colour, bent(np.array([(s * 0.8, 2.1, 0), (s * 1.28, 2.05, 0), (s * 1.2, 1.5, 0), (s * 0.6, 1.3, 0)])), 0.1, 6) for s in (-1, 1)]
    return melt([lathe("red", [(1.12, -0.3), (1.12, 0.34), (1.04, 0.44), (0, 0.44)], 20), lathe("white", [(0.74, 0.42), (0.66, 0.62), (0, 0.64)], 16), lathe(colour, [(0.3, 0.6), (0.16, 0.78), (0.16, 0.98), *bowl, (0.9, 2.3), (0.76, 2.3), (0.7, 1.9), (0, 1.35)], 20),
                 *handles, *[slab(shine, star(0.4), 0.16, (0, 1.72, -0.84)).placed(turn=(0, t, 0)) for t in (0, 180)]])


def banner(width):
    """The finish: black and white squares under the arch."""
    squares = []
    columns, size = 16, 0.8
    for i in range(columns):
        for k in range(2):
            squares.append(box(["#4A2C2A", "#FFFFFF"][(i + k) % 2], (size, size, 0.16), ((i - (columns - 1) / 2) * size, 4.9 - k * size, 0), soft=0.02))
    return melt([*squares, rod("red", (-columns * size / 2, 5.35, 0), (columns * size / 2, 5.35, 0), 0.12, sides=6)])


def pieces():
    return [Part("bomb", bomb()), Part("barrel", barrel()), Part("duck", big_duck()), Part("jelly", jelly()), Part("ball", beach_ball()), Part("sign_left", sign("blue", -1)), Part("sign_right", sign("blue", 1)),
            Part("boost", token("green", "yellow", chevrons())), Part("jump", token("blue", "white", spring())),
            Part("oil", token("violet", "#CDB8F5", drop())), Part("slow", token("red", "#FFD0D4", whirl())),
            Part("cup_1", cup("yellow", "pink")), Part("cup_2", cup("#C9DCE8", "blue")), Part("cup_3", cup("#E8A46A", "green")),
            Part("swan", swan()), Part("tub", tub()), Part("seal", seal()), Part("floe", floe()),
            Part("star", slab("#FFF0B8", star(), 0.2)), Part("moon", moon()), Part("rainbow", rainbow()), Part("banner", banner(19))]
