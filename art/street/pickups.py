"""What lies on the runner's street. Each stands on y = 0 around the upright axis, about a metre high, and looks towards the viewer."""
from shapely.affinity import rotate, translate
from shapely.geometry import LineString, Point, Polygon, box as rectangle

from solid import *

GOLD, DEEP_GOLD, LIGHT_GOLD = "#FFC21A", "#F39A10", "#FFE07A"


def soft(shape, radius, steps=3):
    shape = Polygon(shape) if isinstance(shape, (list, tuple)) else shape
    return shape.buffer(-radius, steps).buffer(2 * radius, steps).buffer(-radius, steps)


def star(radius, inner=0.55, rays=5, corner=0.08):
    ring = [(math.sin(math.pi * i / rays) * r, math.cos(math.pi * i / rays) * r) for i in range(2 * rays) for r in [radius * (inner if i % 2 else 1)]]
    return soft(ring, corner * radius, 2)


def heart(size):
    left = Point(-0.25 * size, 0.12 * size).buffer(0.29 * size, 5)
    right = Point(0.25 * size, 0.12 * size).buffer(0.29 * size, 5)
    tip = Polygon([(-0.49 * size, 0.0), (0.49 * size, 0.0), (0, -0.55 * size)])
    return soft(left.union(right).union(tip).buffer(0.02), 0.05 * size, 2)


def badge(colour, shape, depth, z, y=0.0, x=0.0):
    """A shape on the front and on the back of something thick."""
    return [slab(colour, shape, depth, (x, y, s * z), (0, 90 + 90 * s, 0), bevel=depth * 0.3, back=False) for s in (-1, 1)]


def coin(sides=20):
    """Few triangles: they come in crowds."""
    disc = lathe(GOLD, [(0, -0.07, LIGHT_GOLD), (0.30, -0.07, LIGHT_GOLD), (0.42, -0.09, GOLD), (0.47, 0, DEEP_GOLD), (0.42, 0.09, GOLD), (0.30, 0.07, LIGHT_GOLD), (0, 0.07, LIGHT_GOLD)],
                 (0, 0.55, 0), (90, 0, 0), sides=sides, crease=60)
    faces = []
    for side in (-1, 1):
        ring = [(math.sin(math.pi * i / 5) * (0.11 if i % 2 else 0.235), math.cos(math.pi * i / 5) * (0.11 if i % 2 else 0.235)) for i in range(10)]
        points = [(0, 0.55, side * 0.11)] + [(x, y + 0.55, side * 0.085) for x, y in ring]
        faces.append(outwards(Solid(points, [(0, 0, side)] * 11, [(0, i + 1, (i + 1) % 10 + 1) for i in range(10)], DEEP_GOLD)))
    return whole(disc, *faces)


def shield():
    """A star in a ring of blue."""
    ring = Point(0, 0).buffer(0.62, 8)
    return whole(slab("blue", ring, 0.26, (0, 0.7, 0), bevel=0.1), slab("sky", Point(0, 0).buffer(0.5, 8), 0.3, (0, 0.7, 0), bevel=0.04),
                 slab("yellow", star(0.42), 0.46, (0, 0.7, 0), bevel=0.035))


def magnet():
    bow = [(math.cos(a) * 0.36, 0.62 - math.sin(a) * 0.36, 0) for a in (math.pi * i / 10 for i in range(11))]
    left, right = bow[-1], bow[0]
    bow = [(right[0], right[1] + 0.22, 0), *bow, (left[0], left[1] + 0.22, 0)]
    tips = []
    for x, y, _ in (left, right):
        tips += [rod("white", [(x, y + 0.2, 0), (x, y + 0.44, 0)], 0.31, 8)]
    return whole(rod("red", bow, 0.30, 8), *tips).turn(0, 0, -14).at(-0.1, 0.05, 0)


def rocket():
    """Its nose points up: it takes the player into the sky."""
    body = lathe("cream", [(0, 0.1), (0.20, 0.12), (0.34, 0.45), (0.33, 0.80), (0.22, 1.10, "cream"), (0.22, 1.10, "red"), (0.1, 1.32, "red"), (0, 1.38, "red")], sides=12, crease=60)
    fins = [slab("red", soft([(0.2, 0.05), (0.56, 0.0), (0.56, 0.25), (0.26, 0.62)], 0.03, 2), 0.12, turn=(0, 120 * i + 30, 0), bevel=0.04) for i in range(3)]
    window = [ball("blue", (0.3, 0.3, 0.1), (0, 0.78, s * 0.30), sides=8) for s in (-1, 1)]
    flame = lathe("orange", [(0, -0.22, "yellow"), (0.12, 0.0), (0.14, 0.12), (0, 0.13)], sides=8).coat(GLOW)
    return whole(body, *fins, *window, flame).turn(0, 0, -18).at(-0.12, 0.28, 0)


def life():
    return whole(slab("red", heart(1.2), 0.44, (0, 0.68, 0), bevel=0.16), ball("rose", (0.22, 0.14, 0.1), (-0.28, 0.92, -0.2), (0, 0, 35), 8), ball("rose", (0.22, 0.14, 0.1), (-0.28, 0.92, 0.2), (0, 0, 35), 8))


def coil(colour, width, height, rounds, thick, at=(0, 0, 0), steps=8):
    points = [(math.cos(math.tau * i / steps) * width / 2, 0.05 + height * i / (rounds * steps), math.sin(math.tau * i / steps) * width / 2) for i in range(rounds * steps + 1)]
    return rod(colour, points, thick, 5, at)


def sneaker(colour, x, high=0.42):
    """A shoe on a spring, from the side."""
    sole = slab("white", soft(rectangle(-0.27, 0, 0.36, 0.13), 0.05, 2), 0.34, (x, high, 0), (0, 90, 0), 0.04)
    upper = slab(colour, soft([(-0.25, 0.08), (0.34, 0.08), (0.32, 0.24), (0.06, 0.34), (-0.02, 0.56), (-0.26, 0.56)], 0.06, 2), 0.30, (x, high, 0), (0, 90, 0), 0.08)
    return whole(sole, upper, coil("grey", 0.26, high, 3, 0.07, (x, 0, 0)), box("yellow", (0.33, 0.06, 0.18), (x, high + 0.36, -0.05), (24, 0, 0)))


def springs():
    return whole(sneaker("pink", -0.25), sneaker("pink", 0.25, 0.62))


def gift():
    box_ = box("violet", (0.9, 0.7, 0.9), (0, 0.38, 0), bevel=0.08)
    lid = box("violet", (1.0, 0.24, 1.0), (0, 0.80, 0), bevel=0.07)
    bands = [box("yellow", (0.22, 0.96, 1.03), (0, 0.46, 0), bevel=0.03), box("yellow", (1.03, 0.96, 0.22), (0, 0.46, 0), bevel=0.03)]
    loops = [rod("yellow", [(s * 0.22 * (1 - math.cos(a)), 1.0 + 0.06 * (1 - math.cos(a)) + 0.13 * math.sin(a), 0) for a in (math.tau * i / 9 for i in range(10))], 0.14, 6) for s in (-1, 1)]
    return whole(box_, lid, *bands, *loops, ball("orange", 0.22, (0, 0.98, 0), sides=8))


def robot():
    head = box("sky", (0.78, 0.58, 0.56), (0, 1.02, 0), bevel=0.12)
    body = box("blue", (0.62, 0.46, 0.46), (0, 0.44, 0), bevel=0.1)
    face = [slab("cream", soft(rectangle(-0.29, -0.18, 0.29, 0.2), 0.08, 2), 0.06, (0, 1.02, -0.28), back=False, bevel=0.02)]
    for s in (-1, 1):
        face += [ball("ink", (0.13, 0.17, 0.06), (s * 0.14, 1.06, -0.32), sides=8).coat(GLOSS), ball("cheek", (0.09, 0.06, 0.04), (s * 0.22, 0.92, -0.32), sides=6)]
    face.append(rod("ink", [(-0.06, 0.94, -0.33), (0, 0.915, -0.33), (0.06, 0.94, -0.33)], 0.03, 4))
    limbs = [rod("grey", [(s * 0.3, 0.55, 0), (s * 0.5, 0.45, 0), (s * 0.52, 0.3, -0.08)], 0.13, 6) for s in (-1, 1)] + [post("orange", 0.24, 0.24, (s * 0.17, 0, 0)) for s in (-1, 1)]
    return whole(head, body, *face, *limbs, slab("yellow", star(0.13), 0.06, (0, 0.46, -0.24), back=False, bevel=0.02), rod("grey", [(0, 1.3, 0), (0, 1.46, 0)], 0.06, 5), ball("red", 0.17, (0, 1.5, 0), sides=8),
                 *(post("orange", 0.2, 0.1, (s * 0.38, 1.02, 0), (0, 0, -90 * s)) for s in (-1, 1)))


def potion():
    flask = lathe("green", [(0, 0), (0.3, 0.02), (0.46, 0.26), (0.44, 0.52), (0.2, 0.80), (0.15, 0.84, "mint"), (0.15, 1.02, "mint"), (0.2, 1.06, "mint"), (0, 1.06, "mint")], sides=12, crease=70).coat(GLOSS)
    cork = post("wood", 0.25, 0.2, (0, 1.04, 0), top=0.3)
    return whole(flask, cork, *badge("pink", heart(0.42), 0.1, 0.42, 0.4), *(ball("white", s, (x, y, -0.45), sides=6) for x, y, s in ((0.24, 0.62, 0.08), (-0.25, 0.2, 0.07))))


def thief():
    """A raccoon with a sack: no villain, only cheeky. Its arm can reach out by itself."""
    body = ball("grey", (0.95, 1.0, 0.8), (0, 0.6, 0), sides=12)
    shirt = [rod("ink", [(math.sin(math.tau * i / 12) * w, y, -math.cos(math.tau * i / 12) * w * 0.84) for i in range(12)], 0.1, 4, closed=True) for w, y in ((0.45, 0.42), (0.47, 0.62), (0.43, 0.82))]
    head = ball("grey", (1.05, 0.82, 0.8), (0, 1.36, 0), sides=12)
    mask = ball("ink", (0.94, 0.32, 0.5), (0, 1.4, -0.2), sides=12)
    face = [ball("white", (0.24, 0.28, 0.1), (s * 0.21, 1.42, -0.42), sides=8) for s in (-1, 1)] + [ball("#1E1414", (0.14, 0.18, 0.08), (s * 0.19, 1.41, -0.47), sides=8).coat(GLOSS) for s in (-1, 1)]
    muzzle = [ball("cream", (0.42, 0.26, 0.3), (0, 1.2, -0.36), sides=10), ball("ink", (0.13, 0.1, 0.1), (0, 1.26, -0.52), sides=6).coat(GLOSS)]
    ears = [ball("grey", (0.3, 0.32, 0.16), (s * 0.36, 1.72, 0), (0, 0, -s * 20), 8) for s in (-1, 1)] + [ball("ink", (0.17, 0.18, 0.1), (s * 0.36, 1.73, -0.06), (0, 0, -s * 20), 6) for s in (-1, 1)]
    legs = [ball("ink", (0.3, 0.2, 0.42), (s * 0.24, 0.1, -0.08), sides=8) for s in (-1, 1)]
    sack = [ball("wood", (0.8, 0.86, 0.7), (0.62, 0.86, 0.38), sides=10), rod("brown", [(0.4, 1.22, 0.2), (0.5, 1.3, 0.24)], 0.2, 6), slab(GOLD, Point(0, 0).buffer(0.2, 5), 0.06, (0.62, 0.9, 0.0), bevel=0.02)]
    tail = rod("grey", [(0, 0.4, 0.3), (-0.3, 0.4, 0.62, 0.3), (-0.62, 0.62, 0.7, 0.34), (-0.78, 0.95, 0.66, 0.1)], 0.24, 7)
    arm = rod("grey", [(-0.38, 0.85, -0.05), (-0.6, 0.8, -0.22), (-0.62, 1.0, -0.42, 0.2)], 0.18, 6)
    return {"thief": whole(body, *shirt, head, mask, *face, *muzzle, *ears, *legs, *sack, tail), "thief_arm": (arm, (-0.38, 0.85, -0.05), "thief")}


def make():
    things = {"coin": coin(), "shield": shield(), "magnet": magnet(), "rocket": rocket(), "life": life(), "springs": springs(), "gift": gift(), "robot": robot(), "potion": potion()}
    # One shoe for each foot; its sole bears the foot at the origin.
    things["shoe"] = sneaker("pink", 0, 0.42).at(0, -0.42, 0)
    write("models/runner/pickups.glb", things | thief())
