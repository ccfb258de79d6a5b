"""Equipment to exercise with, what the short shows need, and toys to knock about. The baby is 2.6 high and looks towards -z."""
import math

import numpy as np

from clay import ball, box, heart, lathe, melt, patch, ring, rod, slab, star, tube
from riders import rider
from things import shaded
from tree import Part


def eyes(x, y, z, size=0.13, apart=0.2):
    """Two round eyes and cheeks on a front."""
    parts = []
    for side in (-1, 1):
        parts += [patch("#2A1A1E", size, size * 1.25, (x + side * apart, y, z), sides=9), patch("white", size * 0.4, size * 0.42, (x + side * apart + size * 0.14, y + size * 0.25, z - 0.008), sides=6),
                  patch("cheek", size * 1.2, size * 0.8, (x + side * apart * 1.75, y - size * 1.25, z + 0.004), sides=8)]
    return melt(parts + [patch("mouth", size * 1.3, size * 1.2, (x, y - size * 1.0, z), sides=8, start=180, end=360)])


def fence(width, depth, colours):
    """Low round posts around a place."""
    posts = []
    for (x0, z0), (x1, z1) in (((-1, -1), (1, -1)), ((1, -1), (1, 1)), ((1, 1), (-1, 1)), ((-1, 1), (-1, -1))):
        length = width if z0 == z1 else depth
        count = int(length / 0.62)
        for i in range(count):
            t = i / count
            x, z = (x0 + (x1 - x0) * t) * width / 2, (z0 + (z1 - z0) * t) * depth / 2
            posts.append(lathe(colours[len(posts) % len(colours)], [(0.24, 0), (0.24, 0.5), (0.14, 0.66), (0, 0.7)], 6, (x, 0, z)))
    return melt(posts)


def mat():
    """The floor of the playground: soft tiles."""
    tiles = [box(["#9BD0F5", "#FFD3E0", "#FFE9A8", "#BFEBC8"][(i + j * 3) % 4], (2.2, 0.12, 2.2), (-4.4 + i * 2.2, 0.06, -3.3 + j * 2.2), soft=0.04) for i in range(5) for j in range(4)]
    return melt(tiles) + fence(11.6, 9.4, ["pink", "yellow", "blue", "green"])


def pit():
    sand = lathe("#F7DCA0", [(5.6, 0.0), (5.2, 0.1), (0, 0.1)], 24).placed(size=(1.0, 1, 0.82))
    return sand + fence(11.6, 9.4, ["orange", "violet", "yellow", "mint"])


# ---- eight exercises

def dumbbell():
    """Lies along x."""
    return rod("#6A7385", (-0.2, 0, 0), (0.2, 0, 0), 0.05, sides=6, caps=False) + melt([ball("pink", 0.17, (s * 0.27, 0, 0), squash=(0.85, 1, 1), sides=9, rows=6) for s in (-1, 1)])


def rope():
    """Hangs from hand to hand and turns about the line between them."""
    t = np.linspace(0, 1, 25)
    line = np.stack([-0.86 * np.cos(np.pi * t) * (1 + 0.22 * np.sin(np.pi * t)), -1.34 * np.sin(np.pi * t) ** 0.75, 0 * t], 1)
    handles = [rod("yellow", (s * 0.72, 0, 0), (s * 0.92, -0.04, 0), 0.07, sides=6) for s in (-1, 1)]
    return tube("red", line, 0.045, 5) + melt(handles)


def hoop():
    return melt([ring(["violet", "yellow"][i % 2], 1.0, 0.075, sides=24, round=6) for i in (0,)]) + melt([ball("yellow", 0.11, (math.sin(a), 0, math.cos(a)), sides=6, rows=4) for a in np.arange(8) * math.tau / 8])


def trampoline():
    legs = [rod("#5A78C8", (1.35 * math.sin(a), 0, 1.35 * math.cos(a)), (1.45 * math.sin(a), 0.5, 1.45 * math.cos(a)), 0.09, sides=5) for a in np.arange(6) * math.tau / 6]
    return melt([ring("orange", 1.5, 0.17, (0, 0.52, 0), sides=24, round=6), *legs])


def bouncy_cloth():
    return lathe(["#3C63B8", "#4A78D0"], [(1.38, 0), (0, 0.02)], 16)


def barbell():
    weights = [lathe(c, [(0, -0.09), (r, -0.09), (r, 0.09), (0, 0.09)], 14, (s * x, 0, 0), (0, 0, 90)) for s in (-1, 1) for c, r, x in (("red", 0.46, 1.05), ("yellow", 0.33, 1.26))]
    return rod("#C9D2DE", (-1.45, 0, 0), (1.45, 0, 0), 0.055, sides=7) + melt(weights)


def treadmill():
    side = [box("violet", (0.22, 0.3, 3.0), (s * 0.82, 0.16, 0)) for s in (-1, 1)]
    posts = [rod("white", (s * 0.86, 0.2, -1.2), (s * 0.8, 1.25, -1.5), 0.08, sides=6) for s in (-1, 1)]
    return melt([box("#3A4258", (1.5, 0.16, 2.8), (0, 0.1, 0), soft=0.03), *side, *posts, box("yellow", (1.9, 0.36, 0.2), (0, 1.2, -1.5), (-25, 0, 0)), ball("pink", 0.12, (0.6, 1.24, -1.36), sides=7, rows=4), ball("green", 0.12, (0.3, 1.24, -1.36), sides=7, rows=4)])


def belt():
    """Stripes that run backwards; they repeat after 0.5."""
    return melt([box("#8C9AC0", (1.3, 0.02, 0.14), (0, 0.19, -1.2 + i * 0.5), soft=0) for i in range(5)])


def hopper():
    """A bouncing ball with ears to hold on to; its middle is 0.62 above its foot."""
    ears = [tube("orange", [(s * 0.2, 1.15, -0.18), (s * 0.3, 1.5, -0.24), (s * 0.42, 1.62, -0.26)], 0.085, 6) for s in (-1, 1)]
    return melt([ball("orange", 0.66, (0, 0.62, 0), squash=(1.06, 0.95, 1.06), sides=16, rows=9), *ears, eyes(0, 0.74, -0.7, 0.15, 0.2)])


def wobbler():
    """A clown that never stays down."""
    return melt([ball("blue", 0.72, (0, 0.62, 0), squash=(1, 0.88, 1), sides=14, rows=8), ball("skin", 0.46, (0, 1.5, 0), sides=12, rows=7), eyes(0, 1.56, -0.46, 0.12, 0.16), ball("red", 0.11, (0, 1.46, -0.46), sides=7, rows=4),
                 lathe("yellow", [(0.44, 1.72), (0.2, 2.25), (0, 2.55)], 10), ball("red", 0.13, (0, 2.55, 0), sides=7, rows=4), *[ball("orange", 0.2, (s * 0.45, 1.6, 0), sides=7, rows=4) for s in (-1, 1)],
                 *[ball("yellow", 0.1, (0, 0.42 + i * 0.32, -0.68 + abs(i - 0.7) * 0.03), sides=6, rows=3) for i in range(2)], lathe("white", [(0.5, 1.08), (0.62, 1.16), (0.3, 1.24)], 12)])


# ---- four little shows

def rocket():
    fins = [slab("red", [(0, 0.1), (0.8, -0.3), (0.75, 0.35), (0, 1.3)], 0.2, turn=(0, t, 0)).placed(np.array([np.cos(np.radians(t)), 0, -np.sin(np.radians(t))]) * 0.85 + [0, 0.4, 0]) for t in (0, 90, 180, 270)]
    hull = lathe("white", [(0.6, 0.25), (0.98, 0.9), (1.08, 1.7), (1.04, 1.95)], 18) + lathe("#DDE3EE", [(1.04, 1.95), (0.9, 1.9), (0.8, 0.9), (0, 0.85)], 18)
    return melt([hull, lathe("orange", [(0.3, 0), (0.62, 0.26)], 12), *fins, ring("yellow", 1.06, 0.1, (0, 1.95, 0), sides=20, round=5), slab("yellow", star(0.42), 0.14, (0, 1.25, -1.04))])


def present():
    return melt([box("pink", (2.0, 1.7, 2.0), (0, 0.85, 0), soft=0.12), box("yellow", (0.4, 1.72, 2.04), (0, 0.86, 0), soft=0.05), box("yellow", (2.04, 1.72, 0.4), (0, 0.86, 0), soft=0.05)])


def lid():
    bows = [ring("yellow", 0.32, 0.1, (s * 0.36, 0.52, 0), (90, 0, s * 25), 14, 5) for s in (-1, 1)]
    return melt([box("#FF77A6", (2.24, 0.4, 2.24), (0, 0.2, 0), soft=0.1), box("yellow", (0.42, 0.42, 2.28), (0, 0.2, 0), soft=0.05), box("yellow", (2.28, 0.42, 0.42), (0, 0.2, 0), soft=0.05), ball("orange", 0.2, (0, 0.5, 0), sides=8, rows=5), *bows])


def drum():
    sticks = [rod("wood", (s * 0.25, 0.98, -0.2), (s * 0.6, 1.18, 0.35), 0.04, sides=5) for s in (-1, 1)]
    return melt([lathe(["red", "#FF6A72"], [(0, 0.08), (0.62, 0.08), (0.62, 0.86)], 16), ring("yellow", 0.63, 0.07, (0, 0.1, 0), sides=18, round=5), ring("yellow", 0.63, 0.07, (0, 0.86, 0), sides=18, round=5), lathe("white", [(0.62, 0.88), (0, 0.9)], 16), *sticks])


def standing(kind, shirt, cheers=True):
    """A passenger on its own feet."""
    from riders import KINDS
    feet = [ball(KINDS[kind], 0.15, (s * 0.15, 0.12, -0.06), squash=(0.9, 0.8, 1.35), sides=7, rows=4) for s in (-1, 1)]
    return rider(kind, shirt, cheers).placed((0, 0.2, 0)) + melt(feet)


def whale():
    tail = [ball("#4A9BE8", 0.45, (s * 0.42, 1.15, 2.25), (0, s * 25, s * 18), (1.2, 0.28, 0.75), 9, 5) for s in (-1, 1)]
    body = shaded(ball("#4A9BE8", 1.5, (0, 0.55, 0), squash=(0.92, 0.72, 1.22), sides=18, rows=10), 0.85)
    return melt([body, ball("#EAF6FF", 1.4, (0, 0.34, -0.12), squash=(0.9, 0.62, 1.2), sides=16, rows=8), tube("#4A9BE8", [(0, 0.8, 1.3), (0, 0.85, 1.8), (0, 1.1, 2.2)], 0.4, 9), *tail,
                 *[ball("#4A9BE8", 0.42, (s * 1.4, 0.35, -0.1), (0, 0, s * -20), (1.3, 0.3, 0.8), 9, 5) for s in (-1, 1)], eyes(0, 0.86, -1.62, 0.2, 0.42)])


def puddle():
    return lathe("#FFFFFF", [(3.9, 0.13), (3.6, 0.2), (0, 0.2)], 26) + lathe("#7FD3F2", [(3.55, 0.21), (0, 0.21)], 26)


# ---- a dozen toys; each lies around its own middle

def cube(colour, sign, size=1.1):
    signs = [slab("white", sign, 0.1, tuple(np.array([-math.sin(math.radians(a)), 0, -math.cos(math.radians(a))]) * size / 2), (0, a, 0)) for a in (0, 90, 180, 270)]
    tops = [slab("white", sign, 0.1, (0, s * size / 2, 0), (s * 90, 0, 0)) for s in (-1, 1)]
    return melt([box(colour, (size,) * 3, soft=0.13), *signs, *tops])


def toy_ball():
    return lathe(["red", "white", "blue", "white", "yellow", "white"], [(0.01, -0.62), (0.33, -0.53), (0.54, -0.31), (0.62, 0), (0.54, 0.31), (0.33, 0.53), (0.01, 0.62)], 18)


def duck():
    return melt([ball("yellow", 0.5, (0, -0.12, 0.05), squash=(0.92, 0.8, 1.2), sides=13, rows=8), ball("yellow", 0.36, (0, 0.38, -0.28), sides=12, rows=7), ball("orange", 0.14, (0, 0.32, -0.66), squash=(1.3, 0.5, 1.1), sides=8, rows=4),
                 eyes(0, 0.46, -0.64, 0.09, 0.14), *[ball("#FFD95A", 0.27, (s * 0.42, -0.08, 0.1), (15, 0, s * 12), (0.4, 0.7, 1.2), 8, 5) for s in (-1, 1)], lathe("yellow", [(0.17, 0), (0, 0.4)], 6, (0, 0.05, 0.5), (50, 0, 0))])


def toy_car():
    wheels = [lathe("#3A4258", [(0, -0.1), (0.24, -0.1), (0.24, 0.1), (0, 0.1)], 12, (s * 0.44, -0.3, z), (0, 0, 90)) + lathe("white", [(0.12, -0.11), (0, -0.12)][::-1], 8, (s * 0.44, -0.3, z), (0, 0, 90)) for s in (-1, 1) for z in (-0.4, 0.42)]
    return melt([box("red", (0.88, 0.42, 1.6), (0, -0.12, 0)), box("#FF6A72", (0.76, 0.42, 0.8), (0, 0.24, 0.08)), box("#9BDCF7", (0.62, 0.26, 0.84), (0, 0.26, 0.06), soft=0.03), *wheels, *[ball("yellow", 0.1, (s * 0.28, -0.08, -0.8), sides=7, rows=4) for s in (-1, 1)]])


def rings():
    return melt([lathe("cream", [(0, -0.6), (0.5, -0.6), (0.5, -0.5), (0.1, -0.48), (0.09, 0.5)], 14), ball("red", 0.19, (0, 0.52, 0), sides=9, rows=5),
                 *[ring(c, r, 0.135, (0, -0.36 + i * 0.25, 0), sides=16, round=6) for i, (c, r) in enumerate((("violet", 0.4), ("blue", 0.34), ("green", 0.28), ("yellow", 0.22)))]])


def toy_rocket():
    fins = [slab("orange", [(0, 0), (0.34, -0.14), (0.3, 0.16), (0, 0.5)], 0.1, turn=(0, t, 0)).placed(np.array([np.cos(np.radians(t)), 0, -np.sin(np.radians(t))]) * 0.26 + [0, -0.55, 0]) for t in (0, 90, 180, 270)]
    return melt([lathe("blue", [(0.2, -0.62), (0.34, -0.3), (0.34, 0.15)], 12), lathe("white", [(0.34, 0.15), (0.2, 0.5), (0, 0.72)], 12), *fins, ball("yellow", 0.14, (0, 0, -0.3), squash=(1, 1, 0.4), sides=9, rows=4)])


def train():
    wheels = [lathe("red", [(0, -0.07), (0.2, -0.07), (0.2, 0.07), (0, 0.07)], 10, (s * 0.4, -0.36, z), (0, 0, 90)) for s in (-1, 1) for z in (-0.45, 0, 0.45)]
    return melt([box("green", (0.7, 0.2, 1.5), (0, -0.25, 0)), lathe("#4CD07A", [(0, -0.45), (0.32, -0.45), (0.32, 0.4)], 12, (0, 0.1, -0.25), (90, 0, 0)), box("green", (0.76, 0.8, 0.55), (0, 0.22, 0.45)), box("yellow", (0.9, 0.12, 0.7), (0, 0.66, 0.45)),
                 lathe("yellow", [(0.08, 0.3), (0.08, 0.55), (0.16, 0.68), (0, 0.68)], 8, (0, 0, -0.42)), eyes(0, 0.18, -0.71, 0.08, 0.12), *wheels])


def doll(kind, shirt):
    return standing(kind, shirt).placed((0, -0.66, 0), size=1.05)


TOYS = [lambda: cube("yellow", star(0.36)), lambda: cube("blue", heart(0.3)), lambda: cube("pink", star(0.36, 0.8, 4)), toy_ball, duck, toy_car, rings, toy_rocket, train,
        lambda: doll("bear", "blue"), lambda: doll("bunny", "yellow"), lambda: drum().placed((0, -0.48, 0))]


def playground():
    single = {"Dumbbell": dumbbell, "Rope": rope, "Hoop": hoop, "Trampoline": trampoline, "Cloth": bouncy_cloth, "Barbell": barbell, "Treadmill": treadmill, "Belt": belt,
              "Hopper": hopper, "Wobbler": wobbler, "Rocket": rocket, "Present": present, "Lid": lid, "Drum": drum, "Whale": whale, "Puddle": puddle,
              "Frog": lambda: standing("frog", "red"), "Panda": lambda: standing("panda", "pink"), "Cat": lambda: standing("cat", "green")}
    parts = [Part(name, make()) for name, make in single.items()]
    return parts + [Part(f"Toy {i}", make()) for i, make in enumerate(TOYS)]
