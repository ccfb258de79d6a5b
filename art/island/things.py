"""What stands around on the island. Every function answers a `Clay` that stands on the ground at the middle and looks towards -z."""
import math
import random

import numpy as np

from clay import Clay, ball, box, lathe, melt, patch, ring, rod, slab, star, tube, unit
from props import flag
from riders import rider


def shaded(clay, dark=0.62, low=None, high=None):
    """Deeper colours towards the ground, as under leaves."""
    y = clay.points[:, 1]
    low, high = y.min() if low is None else low, y.max() if high is None else high
    part = np.clip((y - low) / (high - low), 0, 1)[:, None]
    factor = dark + (1 - dark) * part
    return Clay(clay.points, clay.normals, clay.colours * factor ** np.array([1.15, 0.9, 1.0]), clay.lamps, clay.triangles)


def ground(span=5):
    """Flat land, a beach that runs into the sea."""
    import plan
    count = 120
    a = np.arange(count + 1) * math.tau / count
    shore = plan.SHORE + 1.6 * np.sin(3 * a + 0.3) + 0.96 * np.sin(5 * a + 1.3)
    rings = [(np.full(count + 1, r), 0.0) for r in (0.01, 20, 40, 50)] + [(shore - 5.5, -0.02), (shore - 3.4, -0.12), (shore - 1.6, -0.28), (shore, -0.47), (shore + 5, -1.6)]
    points = np.stack([np.stack([r * np.sin(a), np.full(count + 1, y), r * np.cos(a)], 1) for r, y in rings])
    normals = np.tile([0.0, 1, 0], points.shape[:2] + (1,))
    normals[5:, :, 0], normals[5:, :, 2] = np.sin(a) * 0.12, np.cos(a) * 0.12
    from clay import sheet
    return sheet(points, unit(normals), "#FFFFFF")


def round_tree(leaves):
    crown = [ball(leaves, r, (x, y, z), squash=(1, 0.95, 1), sides=11, rows=6) for x, y, z, r in
             ((0, 4.1, 0, 1.75), (-1.15, 3.3, 0.25, 1.15), (1.1, 3.2, -0.2, 1.2), (0.15, 5.2, 0.4, 1.1))]
    return rod("#A0683C", (0, 0, 0), (0, 2.9, 0), 0.42, 0.3, 7, False) + shaded(melt(crown), 0.6)


def apple_tree():
    rng = random.Random(3)
    fruit = []
    for i in range(9):
        a, h = i * 2.4, rng.uniform(2.9, 5.0)
        r = 1.85 - abs(h - 4.0) * 0.35
        fruit.append(ball("red", 0.21, (r * math.sin(a), h, r * math.cos(a)), sides=6, rows=4))
    return round_tree("#62CE7A") + melt(fruit)


def fir():
    return rod("#8A5A38", (0, 0, 0), (0, 1.3, 0), 0.36, sides=6, caps=False) + melt([shaded(lathe("#3EB774", [(0, y), (r, y - 0.12), (r * 0.94, y + 0.25), (0.1, y + 2.0), (0, y + 2.03)], 10), 0.66)
                                                                                   for r, y in ((1.75, 1.1), (1.38, 2.3), (0.95, 3.5))])


def leaf(colour, way, length, drop, wide=0.75):
    """A long bent leaf with a ridge."""
    t = np.linspace(0, 1, 6)
    width = wide * np.sin(np.pi * np.minimum(1, 0.12 + t * 0.88)) ** 0.7
    out, high = length * (t - 0.18 * t * t), 0.85 * np.sin(t * 2.2) - drop * t * t
    line = np.stack([np.zeros(6), high, out], 1)
    points = np.stack([line + np.stack([s * width, -abs(s) * 0.28 * width, 0 * t], 1) for s in (-1, 0, 1)], 1)
    normals = np.stack([np.stack([np.full(6, s * 0.35), np.ones(6), t * 0.8], 1) for s in (-1, 0, 1)], 1)
    from clay import sheet
    top = sheet(points, unit(normals), colour)
    under = sheet(points[:, ::-1], unit(-normals[:, ::-1]), colour)
    return (top + under).placed(turn=(0, way, 0))


def palm():
    way = [(0, -0.2, 0), (0.1, 1.4, 0), (0.38, 3.0, 0), (0.8, 4.5, 0), (1.1, 5.6, 0)]
    trunk = [lathe(["#C98F55", "#B57C45"][i % 2], [(0.37 - i * 0.04, -0.14), (0.46 - i * 0.045, 1.6), (0.2, 1.72)], 7, a, (0, 0, -math.degrees(math.atan2(b[0] - a[0], b[1] - a[1]))))
             for i, (a, b) in enumerate(zip(way, way[1:]))]
    leaves = [leaf(["#3DBB5E", "#5ED27A"][i % 2], i * 51.4, 3.4, 2.0).placed((1.1, 5.55, 0)) for i in range(7)]
    return melt(trunk + leaves + [ball("#8A5430", 0.3, (1.1 + x, 5.25, z), sides=7, rows=4) for x, z in ((0.3, -0.25), (-0.25, -0.2), (0.05, 0.32))])


def cottage(wall, roof, door):
    gable = slab(roof, [(-2.5, 2.6), (-2.2, 2.45), (0, 4.3), (2.2, 2.45), (2.5, 2.6), (0, 5.0)], 4.1, soft=0.02)
    end = [slab(wall, [(-2.0, 2.4), (2.0, 2.4), (0, 4.2)], 3.3, soft=0.02)]
    window = melt([box("white", (1.15, 1.15, 0.14)), box("#9BDCF7", (0.85, 0.85, 0.1), (0, 0, -0.08), soft=0.02), box("white", (0.09, 0.9, 0.08), (0, 0, -0.13), soft=0),
                   box(door, (1.3, 0.3, 0.4), (0, -0.7, -0.19)), *[ball(["pink", "yellow", "white"][i], 0.17, (-0.4 + i * 0.4, -0.46, -0.24), sides=6, rows=3) for i in range(3)]])
    windows = [window.placed(at, (0, turn, 0)) for at, turn in
               (((-1.05, 1.8, -1.66), 0), ((1.05, 1.8, -1.66), 0), ((-1.05, 1.8, 1.66), 180), ((1.05, 1.8, 1.66), 180), ((2.06, 1.6, 0), -90), ((-2.06, 1.6, 0), 90))]
    attic = patch("#9BDCF7", 0.8, 0.8, (0, 3.3, -1.67), sides=12)
    return melt([box(wall, (4.0, 3.0, 3.2), (0, 1.45, 0), soft=0.15), *end, gable, box(door, (0.95, 1.9, 0.16), (0, 0.95, -1.66), soft=0.06), ball("yellow", 0.09, (0.3, 0.95, -1.77), sides=6, rows=3),
                 *windows, box("#E86B5C", (0.6, 1.3, 0.6), (1.2, 4.2, 0.5)), attic, attic.placed(turn=(0, 180, 0)), lathe("#CFC4B8", [(0.8, 0), (0.75, 0.12), (0, 0.14)], 10, (0, 0, -2.1))])


def stall(colour, sweets):
    """A stand with a striped roof; the seller looks over its counter."""
    roof = [slab([colour, "white"][i % 2], [(-0.3, 0), (0.3, 0), (0.3, 0.12), (-0.3, 0.12)], 2.9, (-1.5 + i * 0.6, 3.05, 0), (14, 0, 0), soft=0.01) for i in range(6)]
    hem = [patch([colour, "white"][i % 2], 0.62, 0.75, (-1.5 + i * 0.6, y, z), (0, turn, 0), sides=8, start=180, end=360) for i in range(6) for y, z in ((2.78, -1.42), (3.42, 1.42)) for turn in (0, 180)]
    posts = [rod("white", (x, 0, z), (x, 3.0 + z * 0.25, z), 0.08, sides=5, caps=False) for x in (-1.65, 1.65) for z in (-1.2, 1.2)]
    goods = []
    for i in range(5):
        x = -1.2 + i * 0.6
        if sweets == "ice":
            goods += [lathe("#E8B060", [(0, 1.5), (0.16, 1.95)], 7, (x, 0, -0.85)), ball(["pink", "mint", "cream", "#A86A48", "yellow"][i], 0.2, (x, 2.02, -0.85), sides=7, rows=4)]
        else:
            goods += [rod("white", (x, 1.45, -0.85), (x, 1.9, -0.85), 0.03, sides=4), ball(["red", "yellow", "blue", "green", "violet"][i], 0.2, (x, 2.0, -0.85), squash=(1, 1, 0.6), sides=8, rows=4)]
    return melt([box(colour, (3.4, 1.3, 2.2), (0, 0.65, 0)), box("cream", (3.7, 0.16, 2.5), (0, 1.4, 0)), slab("white", star(0.42), 0.1, (0, 0.7, -1.13)),
                 rider("pig" if sweets == "ice" else "chick", "white", False).placed((0, 1.45, 0.4), size=1.15), *posts, *roof, *hem, *goods])


def balloons():
    """A bear with a bunch of balloons."""
    parts = [rider("bear", "violet").placed((0, 0.25, 0), size=1.5), *[ball("brown", 0.24, (x, 0.18, -0.2), squash=(1, 0.8, 1.4), sides=7, rows=4) for x in (-0.25, 0.25)]]
    for i, colour in enumerate(("red", "yellow", "blue", "green", "pink", "orange", "violet")):
        a = i * 0.9
        at = (0.62 + 0.62 * math.sin(a) * (i > 0), 4.3 + (0.55 if i == 0 else 0.3 * math.cos(a * 2)), 0.62 * math.cos(a) * (i > 0))
        parts += [rod("white", (0.62, 1.4, -0.15), (at[0], at[1] - 0.55, at[2]), 0.015, sides=3, caps=False), ball(colour, 0.48, at, squash=(1, 1.18, 1), sides=20, rows=12)]
    return melt(parts)


def lamp(high=3.4):
    """`high` is its post."""
    return melt([lathe("#5A78C8", [(0.3, 0), (0.22, 0.3), (0.1, 0.45), (0.09, high - 0.1), (0.2, high)], 8), ball("#FFF3C4", 0.42, (0, high + 0.35, 0), sides=20, rows=10),
                 lathe("#5A78C8", [(0.34, high + 0.65), (0.08, high + 0.9), (0, high + 0.95)], 16)])


def bench(colour, guests):
    seat = [box(colour, (2.5, 0.16, 0.8), (0, 0.72, 0)), box(colour, (2.5, 0.55, 0.14), (0, 1.25, 0.42), (8, 0, 0)), *[box("cream", (0.18, 0.7, 0.7), (s * 1.0, 0.35, 0)) for s in (-1, 1)]]
    return melt(seat + [rider(kind, i, cheers).placed((x, 0.78, 0), size=1.05) for i, (kind, x, cheers) in enumerate(guests)])


def sunshade(colour):
    roof = lathe([colour, "white"], [(2.1, 3.05), (2.0, 3.3), (1.1, 3.85), (0, 4.05)], 12) + lathe([colour, "white"], [(0, 4.0), (2.1, 3.05)][::-1], 12).placed()
    towel = [box(colour, (1.3, 0.07, 2.7), (2.1, 0.03, -0.3), (0, 12, 0), soft=0.02), box("white", (1.31, 0.075, 0.5), (2.1, 0.032, -0.3), (0, 12, 0), soft=0.02)]
    return melt([rod("wood", (0, 0, 0), (0, 3.9, 0), 0.09, sides=6, caps=False), roof, ball(colour, 0.16, (0, 4.12, 0), sides=6, rows=4), *towel])


def sand_castle():
    sand, light = "#EFC27A", "#F5D08F"
    parts = [box(sand, (2.5, 0.9, 1.4), (0, 0.4, 0.2))]
    for x, z, r, h in ((0, 0, 0.75, 2.2), (-1.2, -0.1, 0.5, 1.4), (1.2, -0.1, 0.5, 1.4), (-0.65, -1.0, 0.45, 1.0), (0.65, -1.0, 0.45, 1.0)):
        parts += [lathe(sand, [(r, 0), (r * 0.86, h)], 10, (x, 0, z)), lathe(light, [(r * 1.02, h - 0.05), (0.02, h + r * 1.25)], 10, (x, 0, z))]
    bucket = lathe("red", [(0, 0), (0.32, 0), (0.42, 0.62)], 10, (2.0, 0, -0.9)) + lathe("cream", [(0.42, 0.62), (0.45, 0.72), (0.38, 0.72), (0.3, 0.2), (0, 0.2)], 10, (2.0, 0, -0.9))
    return melt(parts) + flag("pink", (0, 3.0, 0), 0.8) + bucket


def flowers(colour, seed):
    """A round bed full of big blossoms."""
    rng = random.Random(seed)
    parts = [shaded(ball("#4FC76C", 0.95, (0, 0, 0), squash=(1.15, 0.5, 0.9), sides=11, rows=4), 0.7)]
    for i in range(8):
        a, r = i * 2.4, 0.32 * math.sqrt(i)
        x, z = r * math.sin(a) * 1.1, r * math.cos(a) * 0.9
        y = 0.47 * math.sqrt(max(0, 1 - (x / 1.09) ** 2 - (z / 0.85) ** 2)) + rng.uniform(0.06, 0.12)
        petals = ball(colour, 0.25, squash=(1, 0.55, 1), sides=7, rows=3)
        middle = ball("yellow" if colour != "yellow" else "orange", 0.11, (0, 0.13, 0), sides=5, rows=2)
        parts.append((petals + middle).placed((x, y, z), (z * 45, 0, -x * 45)))
    return melt(parts)


def rock(colour, seed):
    rng = random.Random(seed)
    return shaded(melt([ball(colour, rng.uniform(0.6, 1.1), (rng.uniform(-0.8, 0.8), 0.1, rng.uniform(-0.5, 0.5)), squash=(1, 0.75, 0.9), sides=8, rows=5) for _ in range(3)]), 0.7)


def hedge():
    return shaded(melt([ball("#55C56E", 0.62, (x, 0.35, 0.12 * (-1) ** i), squash=(1, 0.85, 0.85), sides=18, rows=10) for i, x in enumerate((-1.1, -0.36, 0.38, 1.1))]), 0.65)


def sail_boat(hull, sail):
    body = slab(hull, [(-2.2, 0.85), (-1.8, -0.35), (1.5, -0.35), (2.5, 0.95), (0, 0.8)], 1.7, soft=0.2)
    return melt([body, box("cream", (3.4, 0.16, 1.1), (0, 0.86, 0)), rod("wood", (0.1, 0.6, 0), (0.1, 5.8, 0), 0.1, 0.07, 6, False),
                 slab(sail, [(0.35, 1.5), (0.35, 5.5), (1.2, 3.9), (2.5, 1.6)], 0.1), slab("white", [(-0.15, 1.6), (-0.15, 4.9), (-1.0, 3.2), (-1.7, 1.7)], 0.1),
                 slab("pink", [(0.1, 5.75), (0.9, 5.5), (0.1, 5.25)], 0.05), rider("panda", "red").placed((-1.2, 0.85, 0), (0, 90, 0))])


def lighthouse():
    stones = [ball("#AEBCC8", r, (x, 0, z), squash=(1, 0.55, 1), sides=11, rows=6) for x, z, r in ((0, 0, 3.6), (2.6, 1, 2.2), (-2.4, -1, 2.4))]
    stripes = [lathe("red" if i % 2 == 0 else "white", [(2.0 - i * 0.2, 0.9 + i * 2.1), (1.8 - i * 0.2, 3.0 + i * 2.1)], 16) for i in range(5)]
    return melt([shaded(melt(stones), 0.7), *stripes, lathe("#5A78C8", [(1.0, 11.4), (1.55, 11.5), (1.55, 11.8), (0, 11.8)], 16), lathe("#FFF0A8", [(0.85, 11.8), (0.85, 13.2)], 12),
                 lathe("red", [(0, 13.1), (1.35, 13.2), (0.1, 14.6)], 14), ball("yellow", 0.2, (0, 14.7, 0), sides=6, rows=4), *[patch("#6A88D8", 0.6, 0.8, (0, y, -z), sides=10) for y, z in ((4.2, 1.72), (8.4, 1.32))]])


def far_island(kind):
    """Seen from afar only."""
    hills = [ball(c, r, (x, -0.4, z), squash=(1, h, 1), sides=30, rows=14) for x, z, r, h, c in
             ((0, 0, 15, 0.62, "#7FCB8E"), (14, 3, 10, 0.5, "#8FD69A"), (-13, 2, 11, 0.42, "#74C489"))]
    beach = lathe("#F6DFAE", [(30, -0.5), (24, 0.5), (0, 0.6)], 40)
    top = []
    if kind == 0:
        wall = "#EBD9F2"
        for x, r, h in ((0, 2.2, 15), (-4, 1.7, 11), (4, 1.7, 11.5)):
            top += [lathe(wall, [(r, 4), (r * 0.9, h)], 10, (x, 0, -4)), lathe(["#F08BB0", "#8FB4F5"][r < 2], [(r * 1.15, h), (0.05, h + r * 2.2)], 10, (x, 0, -4))]
        top.append(box(wall, (9, 6, 3), (0, 6.5, -4)))
    elif kind == 1:
        top += [lathe(["#B98F78", "#C9A084"], [(8, 3), (3.2, 14), (2.2, 13.2), (0, 12.6)], 24, (4, 0, 2)), *[ball("white", r, (4 + x, y, 2), sides=26, rows=14) for x, y, r in ((0, 16, 1.6), (1.6, 18, 2.1), (3.6, 20.5, 2.6))]]
    else:
        top += [palm().placed((x, y, -8), (0, a, 0), 1.7) for x, y, a in ((-10, 1.5, 0), (-2, 6, 140), (9, 4, 60))]
    return melt([shaded(melt(hills), 0.75), beach, *top])


def air_balloon():
    hot = lathe(["red", "yellow", "blue", "white"], [(0.9, 0), (2.2, 1.6), (3.0, 3.6), (2.7, 5.6), (1.5, 6.9), (0, 7.3)], 16)
    ropes = [rod("cream", (x, -1.6, z), (x * 1.2, 0.1, z * 1.2), 0.04, sides=3, caps=False) for x in (-0.7, 0.7) for z in (-0.7, 0.7)]
    return melt([hot, *ropes, box("wood", (1.6, 1.1, 1.6), (0, -2.1, 0)), box("#C48A50", (1.75, 0.2, 1.75), (0, -1.6, 0)), rider("bunny", "pink").placed((0, -1.7, 0), size=1.1)])


def gull():
    wings = [slab("white", [(0, -0.1), (s * 0.9, 0.25), (s * 1.7, 0.1), (s * 0.9, 0.06)], 0.35, turn=(0, 0, 0), soft=0.2) for s in (-1, 1)]
    return melt([ball("white", 0.26, (0, 0, 0), squash=(0.9, 0.85, 2.0), sides=7, rows=4), ball("white", 0.2, (0, 0.12, -0.52), sides=6, rows=4), lathe("orange", [(0.07, 0), (0, 0.2)], 5, (0, 0.1, -0.7), (-90, 0, 0)), *wings])


def cloud():
    return shaded(melt([ball("#FFFFFF", r, (x, y, z), squash=(1, 0.75, 0.8), sides=22, rows=12) for x, y, z, r in
                        ((0, 0.4, 0, 2.6), (-2.6, -0.1, 0, 1.8), (2.5, 0, 0.3, 2.0), (1.1, 1.3, -0.5, 1.7), (4.2, -0.5, 0, 1.1))]), 0.93)


def pier():
    boards = [box(["#D9A066", "#E8B878"][i % 2], (5.0, 0.25, 1.3), (0, -0.11, -58.2 - i * 1.36)) for i in range(11)]
    posts = [lathe("#A8703C", [(0.28, -2.2), (0.28, 1.2), (0.2, 1.35), (0, 1.35)], 7, (s * 2.6, 0, -59 - i * 4.4)) for i in range(4) for s in (-1, 1)]
    ropes = [tube("cream", [(s * 2.6, 1.0 - 0.45 * math.sin(math.pi * k / 5), -59 - (i + k / 5) * 4.4) for k in range(6)], 0.06, 4) for i in range(3) for s in (-1, 1)]
    return melt(boards + posts + ropes)


def fountain():
    wall = lathe("#C9D9F7", [(3.1, 0), (3.15, 0.85), (3.0, 1.0), (2.7, 1.0), (2.6, 0.5)], 24)
    return melt([wall, lathe("#5CC8EE", [(2.62, 0.66), (0, 0.66)], 24), lathe("#DCE7FB", [(0.6, 0.5), (0.38, 1.0), (0.34, 1.9), (1.4, 2.2), (1.5, 2.45), (1.3, 2.42)], 16), lathe("#5CC8EE", [(1.32, 2.4), (0, 2.4)], 16),
                 ball("#F9C6D6", 0.36, (0, 2.7, 0), sides=10, rows=6),
                 *[ball(["yellow", "pink", "mint"][i % 3], 0.14, (2.92 * math.sin(i * math.tau / 12), 1.04, 2.92 * math.cos(i * math.tau / 12)), sides=6, rows=3) for i in range(12)]])


def talking_stage():
    """A little round stage with a microphone as large as the baby."""
    return melt([lathe(["pink", "white"], [(2.15, 0), (2.15, 0.32)], 20), lathe("#FFD9E6", [(2.15, 0.32), (2.05, 0.4), (0, 0.4)], 20),
                 *[ball("#FFE08A", 0.12, (2.1 * math.sin(i * math.tau / 14), 0.38, 2.1 * math.cos(i * math.tau / 14)), sides=6, rows=3) for i in range(14)]])


def microphone():
    return melt([lathe("#6A7385", [(0.55, 0), (0.5, 0.14), (0.12, 0.22), (0.1, 1.7)], 10), lathe("violet", [(0.3, 1.7), (0.42, 2.6), (0.3, 2.7)], 12), ball("#C9D2DE", 0.58, (0, 3.0, 0), sides=12, rows=7), ring("yellow", 0.5, 0.09, (0, 2.7, 0), sides=14, round=5)])


def map_board():
    """The same map on both sides."""
    marks = [ball(c, 0.13, (x, y, -0.2), squash=(1, 1, 0.5), sides=7, rows=4) for c, x, y in (("red", -0.35, 2.75), ("yellow", 0.38, 2.6), ("pink", 0.05, 2.05), ("violet", -0.4, 2.2))]
    sheet = melt([box("#7FD3F2", (2.95, 1.95, 0.1), (0, 2.42, -0.08), soft=0.02), patch("#F8DDA4", 1.75, 1.7, (0, 2.42, -0.14), sides=14), patch("#8FDC86", 1.5, 1.45, (0, 2.42, -0.15), sides=14), *marks])
    return melt([box("wood", (0.28, 3.9, 0.28), (-1.7, 1.95, 0)), box("wood", (0.28, 3.9, 0.28), (1.7, 1.95, 0)), box("red", (4.2, 0.3, 1.0), (0, 3.95, 0)),
                 box("cream", (3.3, 2.3, 0.16), (0, 2.42, 0)), sheet, sheet.placed(turn=(0, 180, 0))])


def bunting(points, height):
    """Little flags on a line between two lamps."""
    colours = ["pink", "yellow", "blue", "green", "orange", "violet"]
    parts = []
    for (x0, z0), (x1, z1) in points:
        way = np.linspace(0, 1, 12)
        line = np.stack([x0 + (x1 - x0) * way, height - 1.1 * np.sin(np.pi * way) * 0.8, z0 + (z1 - z0) * way], 1)
        parts.append(tube("white", line, 0.035, 3))
        turn = math.degrees(math.atan2(-(z1 - z0), x1 - x0))
        parts += [slab(colours[i % 6], [(-0.26, 0), (0.26, 0), (0, -0.62)], 0.05, tuple(line[i]), (0, turn, 0), soft=0.1) for i in range(1, 11)]
    return melt(parts)
