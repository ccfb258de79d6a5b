"""Sweets and moons with faces, the rocket, saucers with animals in them, and the far planets.

Everything stands upright and looks at the viewer; the game lays it on its back, for it is seen from above. What has a colour of its own in
each game (the dough, the icing) is white here, and its face is a thing apart.
"""
import math

import numpy as np

from clay import ball, bent as through, faces, heart, lathe, linear, melt, patch, ring, rod, sheet, slab, star, unit
from props import smile
from riders import KINDS, NECK, ears, look

CHOCOLATE = "#5A3426"
FACING = (-90, 0, 0)  # lays a lathe's axis towards the viewer


def disc(colour, radius, thick, sides=35, at=(0, 0, 0), soft=0.45):
    """A round biscuit that faces the viewer."""
    edge = thick * soft
    half = thick / 2
    outline = [(0, -half), (radius - edge, -half), (radius - edge * 0.3, -half + edge * 0.3), (radius, 0), (radius - edge * 0.3, half - edge * 0.3), (radius - edge, half), (0, half)]
    return lathe(colour, outline, sides, turn=FACING).placed(at)


def on_ball(make, radius, spots):
    """Flat spots on the front of a ball: (x, y, size)."""
    parts = []
    for x, y, size in spots:
        z = math.sqrt(max(0.02, radius ** 2 - x * x - y * y))
        parts.append(make(size).placed((x, y, -z - 0.012), (math.degrees(math.asin(y / radius)), -math.degrees(math.asin(x / radius)), 0)))
    return melt(parts)


def rounded(outline, part=0.4, steps=6):
    """The same outline with a soft curve in place of each corner; it takes so much of both edges."""
    corners, t = np.asarray(outline, float)[:, None], np.linspace(0, 1, steps)[:, None]
    start, end = (corners + (np.roll(corners, way, 0) - corners) * part for way in (1, -1))
    return (start * (1 - t) ** 2 + corners * 2 * t * (1 - t) + end * t ** 2).reshape(-1, 2)


def curved(*points):
    """A soft line through a few points, for a lathe."""
    return through(np.pad(np.array(points, float), ((0, 0), (0, 1))), 3)[:, :2]


def cookie():
    chips = [(0.52, 0.36, 0.13), (-0.56, 0.3, 0.11), (0.05, 0.62, 0.12), (-0.36, -0.56, 0.13), (0.44, -0.5, 0.11), (0.72, -0.1, 0.09), (-0.74, -0.14, 0.1), (-0.26, 0.66, 0.08)]
    return melt([disc("white", 0.88, 0.5, 44), *(ball(CHOCOLATE, size, (x, y, -0.22), squash=(1, 0.9, 0.7), sides=18, rows=7) for x, y, size in chips)])


def cheese():
    holes = [(-0.5, 0.42, 0.3), (0.56, 0.3, 0.22), (0.12, 0.66, 0.2), (-0.5, -0.5, 0.24), (0.5, -0.48, 0.26), (-0.72, -0.02, 0.16)]
    return melt([ball("white", 0.86, squash=(1, 1, 0.8), sides=48, rows=20),
                 on_ball(lambda size: patch("#D9B8A0", size, size, sides=16), 0.86, holes).placed(size=(1, 1, 0.8))])


def doughnut():
    """The icing is white and takes the colour."""
    dough = ring("#E0A263", 0.55, 0.33, turn=FACING, sides=35, round=14)
    icing = ring("white", 0.55, 0.325, (0, 0, -0.045), FACING, 40, 14)
    sweets = ["#FFC21A", "#2F80ED", "#F4F5F7", "#3DBB5E", "#7B4DDB"]
    sprinkles = []
    for i in range(13):
        angle, reach = i * 2.4, 0.4 + 0.3 * ((i * 0.618) % 1)
        x, y = math.cos(angle) * reach, math.sin(angle) * reach
        if abs(x) > 0.3 and -0.1 < y < 0.3:
            continue  # the eyes are there
        z = math.sqrt(max(0.0, 0.325 ** 2 - (reach - 0.55) ** 2)) + 0.045
        sprinkles.append(rod(sweets[i % 5], (x - 0.06 * math.cos(i), y - 0.06 * math.sin(i), -z - 0.015), (x + 0.06 * math.cos(i), y + 0.06 * math.sin(i), -z - 0.015), 0.035, sides=6))
    return melt([dough, icing, *sprinkles])


def planet():
    """Stripes of sugar, and a ring."""
    stripes = ["white", "#E4DCF2", "white", "#D8CCEE", "white", "#E4DCF2"]
    angles = np.linspace(-np.pi / 2, np.pi / 2, 21)
    bands = [lathe(stripes[i // 4 % 6], [(0.7 * math.cos(a), 0.7 * math.sin(a)), (0.7 * math.cos(b), 0.7 * math.sin(b))], 32)
             for i, (a, b) in enumerate(zip(angles[:-1], angles[1:]))]
    body = melt(bands)
    body.normals = unit(body.points)
    hoop = lathe("#F4F5F7", [(0.86, -0.03), (1.12, -0.03), (1.12, 0.03), (0.86, 0.03), (0.86, -0.03)], 56)
    return melt([body, hoop.placed(turn=(-24, 0, 16))])


def hill():
    """The top of a huge biscuit, to stand on."""
    spots = [(64, 2.6, 0.15), (79, 2.34, 0.17), (100, 2.5, 0.13), (116, 2.56, 0.18), (90, 1.7, 0.2), (58, 1.9, 0.18), (124, 1.8, 0.2)]  # degrees, reach, size
    chips = [ball(CHOCOLATE, size, (math.cos(math.radians(a)) * reach, math.sin(math.radians(a)) * reach, -0.62), squash=(1, 0.85, 0.7), sides=20, rows=11)
             for a, reach, size in spots]
    return melt([disc("#F2BC7A", 2.95, 1.4, 56, soft=0.5), *chips])


def eyes_and_mouth(size, lift=0.0, apart=0.3, mouth="smile"):
    """A face that lies flat on a front at z = 0."""
    parts = []
    for side in (-1, 1):
        parts += [patch("white", 0.34 * size, 0.42 * size, (side * apart * size, 0.12 * size + lift, 0), sides=21),
                  patch("#2A1A1E", 0.22 * size, 0.3 * size, (side * (apart - 0.02) * size, 0.11 * size + lift, -0.012), sides=18),
                  patch("white", 0.085 * size, 0.1 * size, (side * (apart - 0.02) * size + 0.045 * size, 0.19 * size + lift, -0.024), sides=10),
                  patch("cheek", 0.2 * size, 0.13 * size, (side * (apart + 0.24) * size, -0.14 * size + lift, 0), sides=14)]
    if mouth == "smile":
        parts += [patch("mouth", 0.34 * size, 0.36 * size, (0, -0.1 * size + lift, 0), sides=18, start=180, end=360),
                  patch("tongue", 0.18 * size, 0.1 * size, (0, -0.22 * size + lift, -0.012), sides=14)]
    elif mouth == "oh":
        parts.append(patch("mouth", 0.16 * size, 0.2 * size, (0, -0.2 * size + lift, 0), sides=14))
    return melt(parts)


def dot_eyes(size, mouth=True):
    """For crumbs."""
    parts = [patch("#2A1A1E", 0.13 * size, 0.18 * size, (side * 0.17 * size, 0.04 * size, 0), sides=14) for side in (-1, 1)]
    parts += [patch("white", 0.05 * size, 0.06 * size, (side * 0.17 * size + 0.03 * size, 0.08 * size, -0.01), sides=9) for side in (-1, 1)]
    return melt(parts + [patch("mouth", 0.12 * size, 0.13 * size, (0, -0.08 * size, 0), sides=10, start=180, end=360)] * mouth)


def sector(colour, radius, degrees, thick):
    """A piece of a round thing; its middle is the middle of the piece."""
    angles = np.radians(np.linspace(90 - degrees / 2, 90 + degrees / 2, 7))
    outline = np.concatenate([[[0, 0]], np.stack([np.cos(angles), np.sin(angles)], 1) * radius])
    return slab(colour, rounded(outline - [0, radius * 0.55], 0.3, 4), thick, soft=0.3)


def crumbs():
    """What the four break into; each has a face, too."""
    chips = [ball(CHOCOLATE, 0.08, (x, y, -0.17), squash=(1, 1, 0.6), sides=10, rows=4) for x, y in ((0.3, 0.22), (-0.28, 0.24), (0.02, -0.26))]
    wedge = slab("white", rounded([(-0.54, -0.32), (0.54, -0.32), (0.45, 0.13), (-0.32, 0.36)], 0.25), 0.42, soft=0.25)
    holes = [patch("#D9B8A0", size, size, (x, y, -0.222), sides=14) for x, y, size in ((-0.36, -0.16, 0.14), (0.38, -0.18, 0.16), (-0.2, 0.22, 0.1))]
    half = np.radians(np.linspace(-10, 190, 19))
    out = np.stack([np.cos(half), np.sin(half), 0 * half], 1)
    curve = out * 0.36 - [0, 0.16, 0]
    ends = [ball("white", 0.2, curve[i], sides=16, rows=8) for i in (0, -1)]
    sprinkles = [rod(colour, (x, y, -0.2), (x + 0.08, y + 0.05, -0.2), 0.03, sides=6) for colour, x, y in (("blue", -0.3, 0.1), ("yellow", 0.24, 0.12), ("violet", -0.06, 0.3))]
    return {
        "cookie_crumb": melt([sector("white", 0.78, 118, 0.36), *chips]),
        "cheese_crumb": melt([wedge, *holes]),
        "doughnut_crumb": melt([bent("white", curve, out, 0.2 + 0 * half), *ends, *sprinkles]),
        "planet_crumb": melt([ball("white", 0.4, sides=21, rows=10), on_ball(lambda size: patch("#CFC3E6", size, size, sides=12), 0.4, [(-0.2, 0.22, 0.13), (0.24, 0.16, 0.1), (0.16, -0.26, 0.1)])]),
    }


def bent(colour, spine, out, thick):
    """A round bar along points; `out` leads away from the inside of its bend."""
    around = np.linspace(0, 2 * math.pi, 19)
    normals = out[:, None] * np.cos(around)[None, :, None] + np.array([0, 0, 1.0]) * np.sin(around)[None, :, None]
    return sheet(spine[:, None] + normals * thick[:, None, None], normals, colour)


def rocket():
    """Its nose points up. The baby looks out of a porthole that the game puts on its front."""
    hull = curved((0.3, -0.8), (0.44, -0.66), (0.57, -0.25), (0.57, 0.12), (0.48, 0.42), (0.36, 0.64))
    body = lathe("white", [(0, -0.8), *hull], 44)
    nose = lathe("red", curved((0.37, 0.62), (0.35, 0.68), (0.25, 0.86), (0.12, 1.0), (0, 1.04)), 44)
    tip = ball("yellow", 0.13, (0, 1.08, 0), sides=22, rows=10)
    belt = lathe("blue", hull[(hull[:, 1] > -0.6) & (hull[:, 1] < -0.36)] * [1.035, 1], 44)
    jet = lathe("grey", [(0, -0.94), *curved((0.22, -0.97), (0.31, -0.97), (0.33, -0.92), (0.25, -0.74))], 32)
    fin = rounded([(0.3, -0.1), (0.62, -0.34), (0.88, -0.84), (0.72, -1.02), (0.32, -0.76)])
    fins = [slab("orange", fin * [side, 1], 0.26, (0, 0, 0.06), soft=0.6) for side in (-1, 1)]
    rivets = [ball("yellow", 0.055, (side * 0.38, -0.48, -0.36), sides=16, rows=8) for side in (-1, 1)]
    return melt([body, nose, tip, belt, jet, *fins, *rivets])


def saucer(kind, colour, rim, lamp):
    """From above: a plate with lamps round an animal."""
    plate = lathe(colour, [(0.52, -0.22), (0.6, -0.22), (0.9, -0.14), (0.95, -0.04), (0.8, 0.06), (0.5, 0.12), (0, 0.1)], 44, turn=FACING)
    cushion = ring(rim, 0.5, 0.11, (0, 0, -0.16), FACING, 36, 10)
    lamps = [ball(lamp if i % 2 else "white", 0.075, (math.sin(a) * 0.76, math.cos(a) * 0.76, -0.17), sides=10, rows=4) for i, a in enumerate(np.arange(8) * math.pi / 4)]
    head = melt([ball(KINDS[kind], 0.36, (0, NECK, 0), squash=(1.04, 0.97, 1), sides=24, rows=12), *ears(kind, KINDS[kind]), *look(kind)])
    return melt([plate, cushion, *lamps, head.placed((0, -NECK * 1.12 - 0.02, -0.2), size=1.12)])


def bolt():
    outline = [(0.1, 0.56), (-0.34, -0.06), (-0.06, -0.06), (-0.14, -0.56), (0.34, 0.12), (0.06, 0.12)]
    return melt([disc("orange", 0.58, 0.26, 36), disc("#FFB45A", 0.47, 0.06, 32, (0, 0, -0.125)), slab("white", rounded(np.array(outline) * 0.74, 0.2), 0.14, (0, 0, -0.2), soft=0.2)])


def target():
    """Where the rocket flies to."""
    arrows = [slab("yellow", [(-0.15, 0.62), (0.15, 0.62), (0, 0.4)], 0.1).placed(turn=(0, 0, 90 * i)) for i in range(4)]
    return melt([ring("white", 0.5, 0.05, turn=FACING, sides=46, round=9), *arrows])


def comet():
    tail = [ball(colour, size, (0, y, 0.1), sides=14, rows=6) for colour, size, y in (("#FFD98A", 0.34, 0.42), ("#FFB7C9", 0.26, 0.86), ("#C9B6FF", 0.18, 1.24), ("#A9D8FF", 0.11, 1.55))]
    return melt([slab("yellow", rounded(star(0.66, 0.6)), 0.32), eyes_and_mouth(0.5).placed((0, -0.02, -0.17)), *tail])


def stars(seed, count, width, depth):
    """Many small ones in a flat field; some have four rays."""
    dice = np.random.default_rng(seed)
    colours = ["#FFF6E3", "#FFE59A", "#BFE3FF", "#FFD0E0"]
    parts = []
    for i in range(count):
        at = (*(dice.uniform(-0.5, 0.5, 2) * [width, depth]), 0)
        size = dice.uniform(0.08, 0.18)
        if i % 4 == 0:
            parts.append(rays(colours[i // 4 % 4], size * 2.6, at, dice.uniform(0, 20)))
        else:
            parts.append(patch(colours[i % 4], size, size, at, sides=10))
    return melt(parts)


def galaxy():
    """Sugar pearls and stars in three arms that wind round each other."""
    dice = np.random.default_rng(4)
    colours = ["#FFF1C9", "#FFC4DC", "#D9B8FF", "#A9D8FF"]
    parts = []
    for i in range(240):
        way = (i // 3 + dice.uniform(0, 1)) / 80
        angle = math.radians(i % 3 * 120 + way * 250) + dice.normal(0, 0.16)
        reach = 0.06 + 0.94 * way
        at = (math.cos(angle) * reach, math.sin(angle) * reach, 0)
        size = dice.uniform(0.018, 0.05) * (1.3 - 0.7 * way)
        colour = colours[min(3, int(way * 4 + dice.uniform(-0.4, 0.4)))]
        parts.append(rays(colour, size * 2.4, at, dice.uniform(0, 45)) if i % 9 == 0 else patch(colour, size, size, at, sides=10))
    return melt(parts)


def rays(colour, size, at, turn):
    angles = np.arange(8) * np.pi / 4
    reach = np.where(np.arange(8) % 2 == 0, 0.5, 0.16) * size
    edge = np.stack([np.cos(angles) * reach, np.sin(angles) * reach, 0 * reach], 1)
    fan = np.stack([0 * edge, edge, np.roll(edge, -1, 0)], 1)
    return faces(fan, np.broadcast_to([0, 0.0, -1], fan.shape), linear(colour)).placed(at, (0, 0, turn))


def all_toys():
    return {
        "cookie": cookie(), "cheese": cheese(), "doughnut": doughnut(), "planet": planet(),
        "cookie_face": eyes_and_mouth(0.92).placed((0, 0, -0.262)),
        "cheese_face": smile(0.82, 0.86).placed(size=(1, 1, 0.8)),
        "doughnut_face": melt([patch("white", 0.3, 0.36, (side * 0.5, 0.12, -0.385), sides=12) for side in (-1, 1)]
                              + [patch("#2A1A1E", 0.19, 0.25, (side * 0.48, 0.11, -0.4), sides=10) for side in (-1, 1)]
                              + [patch("white", 0.08, 0.09, (side * 0.48 + 0.04, 0.17, -0.415), sides=6) for side in (-1, 1)]),
        "planet_face": smile(0.74, 0.7),
        **crumbs(),
        "crumb_face": dot_eyes(1.0),
        "rocket": rocket(), "target": target(),
        "frog": saucer("frog", "violet", "lilac", "yellow"), "cat": saucer("cat", "pink", "rose", "yellow"), "mouse": saucer("mouse", "mint", "white", "orange"),
        "star": melt([slab("yellow", rounded(star(0.66, 0.6)), 0.3), eyes_and_mouth(0.5).placed((0, -0.02, -0.16))]),
        "heart": melt([slab("pink", heart(0.56, 32), 0.34), eyes_and_mouth(0.46).placed((0, 0.04, -0.18))]),
        "bolt": bolt(),
        "hill": hill(), "comet": comet(),
        "galaxy": galaxy(), "stars_near": stars(3, 100, 56, 36), "stars_far": stars(8, 150, 90, 60),
    }
