"""A clearing in the toy forest: three lanes lead from three doors in a hedge to the viewer, who stands at -z. The baby's place is at z 0."""
import random

import solid
from parts import *

LANES = (-2.8, 0.0, 2.8)
HEDGE = 11.6  # the animals come out two metres before it
EYES = [(x, y, z) for x in (-1, 1) for y in (1.6, 7.2) for z in (-13.5, -6.4)]  # where the cameras of both pages stand, and tremble
DEPTH = 0.7  # of the woods beside the lanes


def ground(colour, x, z, wide, deep, top=0.0):
    """Plain ground without sides."""
    return outwards(Solid([(x - wide / 2, top, z - deep / 2), (x + wide / 2, top, z - deep / 2), (x + wide / 2, top, z + deep / 2), (x - wide / 2, top, z + deep / 2)], [(0, 1, 0)] * 4, [(0, 1, 2), (0, 2, 3)], colour))


def patch(colour, x, z, wide, deep, top=0.012, corners=9, turn=0.0):
    """Paint on the ground: an oval."""
    points = [(x + math.cos(math.tau * i / corners + turn) * wide / 2, top, z + math.sin(math.tau * i / corners + turn) * deep / 2) for i in range(corners)]
    return outwards(Solid(points, [(0, 1, 0)] * corners, [(0, i, i + 1) for i in range(1, corners - 1)], colour))


def lane(x, seed):
    """A sandy path with big stepping stones."""
    dice = random.Random(seed)
    border = [(x + s * (0.92 + 0.07 * math.sin(z * 1.7 + s + seed)), z) for s, zs in ((-1, range(-6, 13)), (1, range(12, -7, -1))) for z in zs]
    parts = [painted("#E9BE86", Polygon(border).buffer(0.1, 2), raised=0.01), painted("#F8DDAE", border, raised=0.02)]
    for i in range(8):
        z = -3.2 + 1.72 * i
        wide, deep = dice.uniform(1.0, 1.3), dice.uniform(0.86, 1.04)
        at = x + dice.uniform(-0.12, 0.12)
        edge = 20 if z < 6 else 10
        parts += [patch("#E8C48D", at + 0.04, z - 0.06, wide + 0.1, deep + 0.1, 0.026, edge, dice.random()), patch(dice.choice(("#FDEFD3", "#FBE6C2", "#FFF3DD")), at, z, wide, deep, 0.034, edge, dice.random())]
    return parts


PETALS = ("white", "rose", "#FFE08A", "lilac", "pink")


def bloom(x, z, colour, size=1.0):
    """Round petals on the grass."""
    return [*(patch(colour, x + 0.11 * size * math.cos(math.tau * i / 5 + x), z + 0.11 * size * math.sin(math.tau * i / 5 + x), 0.17 * size, 0.17 * size, 0.05, 9 if z < 5 else 5) for i in range(5)), patch("yellow", x, z, 0.14 * size, 0.14 * size, 0.06, 5)]


def grass():
    dice = random.Random(5)
    parts = [ground("#8FD67A", 0, 14, 70, 50, -0.02)]
    for i in range(70):
        x, z = dice.uniform(-17, 17), dice.uniform(-5, 24)
        parts.append(patch(("#9BDD83", "#84CC72", "#A6E38F")[i % 3], x, z, dice.uniform(1.2, 2.8), dice.uniform(0.7, 1.4), -0.01 + 0.0003 * i, 9))
    for lane_x in LANES:
        parts += lane(lane_x, lane_x)
    for i in range(14):
        for x in (-1.4, 1.4):
            parts += bloom(x + 0.1 * math.sin(i * 4 + x), -2 + 0.92 * i, PETALS[(i * 3 + (x > 0)) % 5], 0.9)
    for i in range(60):
        x = dice.choice((-1, 1)) * dice.uniform(4.3, 12)
        parts += bloom(x, dice.uniform(-3, 10), PETALS[i % 5], dice.uniform(0.9, 1.5))
    return parts


def tuft(x, z, size=1.0, colour="#5EC068"):
    return [lathe(colour, [(0.07 * size, 0), (0.05 * size, 0.2 * size), (0, 0.42 * size)], (x + dx * size, 0, z), (0, 0, lean), 5) for dx, lean in ((-0.1, 16), (0, -3), (0.11, -20))]


def shade(x, z, wide):
    """The ground is darker below things, on machines that draw no shadows too."""
    return nothing() if solid.rough() else whole(*(patch(mix("#8FD67A", "#3F8F5A", part), x + 0.1 * wide, z + 0.06 * wide, wide * size, wide * size * 0.8, 0.012 + 0.004 * i, 12) for i, (part, size) in enumerate(((0.2, 1.15), (0.38, 0.85)))))


def mushroom(x, z, size=1.0, cap="red"):
    dots = [ball("white", (0.15 * size, 0.07 * size, 0.15 * size), (x + math.sin(a) * r * size, (0.79 - r * r * 0.95) * size, z - math.cos(a) * r * size), (math.cos(a) * -r * 90, 0, -math.sin(a) * r * 90), 6) for a, r in ((0, 0.05), (0.5, 0.3), (1.8, 0.28), (-0.9, 0.3), (2.9, 0.3), (-2.0, 0.3))]
    return [shade(x, z, 0.85 * size), post("cream", 0.3 * size, 0.5 * size, (x, 0, z), top=0.22 * size, sides=8), lathe(cap, [(0.1 * size, 0.42 * size), (0.43 * size, 0.42 * size), (0.42 * size, 0.55 * size), (0.25 * size, 0.74 * size), (0, 0.8 * size)], (x, 0, z), sides=12, crease=70), *dots]


def round_at(z):
    """Sides of a tree top: its edge against the sky shows every corner near by."""
    return 24 if z < 13 else 18 if z < HEDGE else 14


def pine(x, z, size=1.0, leaf="#3FA85F"):
    """Three soft skirts on a trunk."""
    parts = [shade(x, z, 2.1 * size), post("brown", 0.42 * size, 0.9 * size, (x, 0, z), top=0.34 * size, sides=7)]
    for i, (r, y, h) in enumerate(((1.15, 0.6, 1.35), (0.92, 1.5, 1.25), (0.66, 2.3, 1.25))):
        parts.append(lathe(mix(leaf, "white", 0.07 * i), [(0.12 * size, 0), ((r - 0.1) * size, -0.04 * size), (r * size, 0.1 * size), (r * 0.5 * size, h * 0.6 * size), (0.08 * size, h * size), (0, h * size)], (x, y * size, z), sides=round_at(z), crease=60).shaded(0.86, 1.05))
    return parts


def round_tree(x, z, size=1.0, leaf="#5CC66A", fruit=None):
    s = size
    crown = lump(leaf, [(px * s, y * s, pz * s, w * s) for px, y, pz, w in ((0, 3.2, 0, 2.5), (-0.85, 2.55, -0.1, 1.75), (0.85, 2.65, -0.2, 1.8))], sides=round_at(z))
    dots = [dome(fruit, 0.3 * s, (px * s, y * s, pz * s)) for px, y, pz in ((-0.9, 2.9, -0.85), (0.3, 3.7, -1.0), (1.0, 2.6, -1.05), (-0.3, 2.6, -1.05))] if fruit else []
    return [shade(x, z, 2.6 * s), whole(post("brown", 0.55 * s, 2.2 * s, top=0.36 * s, sides=7), crown, dots).at(x, 0, z)]


def bush(x, z, size=1.0, leaf="#5CC66A", berries=None):
    s = size
    dots = [dome(berries, 0.15 * s, (px * s, y * s, pz * s), sides=10, rows=2) for px, y, pz in ((-0.4, 0.72, -0.4), (0.1, 0.86, -0.42), (0.5, 0.6, -0.42), (-0.1, 0.5, -0.55))] if berries else []
    return [shade(x, z, 2.0 * s), whole(lump(leaf, [(0, 0.4 * s, 0, 1.15 * s), (0.55 * s, 0.3 * s, 0.05, 0.85 * s), (-0.55 * s, 0.3 * s, 0, 0.9 * s)], sides=16), dots).at(x, 0, z)]


def stump(x, z, size=1.0):
    return [shade(x, z, 1.25 * size), post("#A86B3F", 1.0 * size, 0.6 * size, (x, 0, z), top=0.86 * size, sides=10), patch("#F0CB95", x, z, 0.78 * size, 0.78 * size, 0.604 * size, 10), patch("#D9A566", x, z, 0.46 * size, 0.46 * size, 0.61 * size, 9), patch("#F0CB95", x, z, 0.3 * size, 0.3 * size, 0.616 * size, 8)]


def log(x, z, turn=0, size=1.0):
    return [whole(rod("#A86B3F", [(-0.9, 0.3, 0), (0.9, 0.3, 0)], 0.6, 9), *(ball("#F0CB95", (0.06, 0.5, 0.5), (s * 0.91, 0.3, 0), sides=9) for s in SIDES), ball("#7BD06E", (0.7, 0.16, 0.4), (-0.2, 0.58, 0), sides=8)).scale(size).turn(0, turn, 0).at(x, 0, z)]


def hut(x, z, turn=0, size=1.0):
    """Somebody lives in the large mushroom."""
    wall = lathe("cream", [(1.3, 0), (1.36, 0.3), (1.15, 1.6), (1.0, 2.0)], sides=16)
    roof = lathe("pink", [(0.9, 1.85), (2.1, 1.75), (2.2, 2.0), (1.7, 2.9), (0.8, 3.5), (0, 3.65)], sides=16, crease=70)
    dots = [ball("white", (0.5, 0.22, 0.5), (math.sin(a) * r, y, -math.cos(a) * r), (-math.cos(a) * 38, 0, -math.sin(a) * 38), 8) for a, r, y in ((0.1, 1.72, 2.8), (1.1, 1.72, 2.8), (-0.9, 1.72, 2.8), (0.6, 0.95, 3.38), (-0.5, 0.95, 3.38))]
    entry = [flat("#8A5430", arch(0.86, 1.4), 0.16, (0, 0, -1.22)), flat("#C98A4B", arch(0.66, 1.24), 0.1, (0, 0, -1.36)), ball("yellow", 0.12, (0.2, 0.6, -1.5), sides=6)]
    panes = [whole(ball("brown", (0.5, 0.5, 0.1), (s * 0.72, 1.35, -0.95), (0, -s * 36, 0), 10), ball("#FFE9A8", (0.38, 0.38, 0.14), (s * 0.73, 1.35, -0.97), (0, -s * 36, 0), 10).coat(GLOW)) for s in SIDES]
    return [whole(wall, roof, dots, entry, panes).scale(size).turn(0, turn, 0).at(x, 0, z)]


def gate(x):
    """A round door in the hedge, with the animals' stones round it."""
    rim = [ball(("#FFE9C9", "#F3D3A3")[i % 2], 0.5, (math.cos(a) * 1.12, 0.95 + math.sin(a) * 1.12, -0.8), sides=12) for i, a in enumerate(math.pi * (k / 8) for k in range(9))] + [ball("#F3D3A3", 0.5, (s * 1.12, 0.42, -0.8), sides=12) for s in SIDES]
    return [whole(flat("#4E6B4A", arch(2.1, 2.05, 6), 0.1, (0, 0, -0.75)), flat("#3C5440", arch(1.7, 1.8, 6), 0.06, (0, 0, -0.85)), *rim).scale(1.18).at(x, 0, HEDGE)]


def hedge():
    dice = random.Random(2)
    parts = [g for x in LANES for g in gate(x)]
    parts.append(box("#58BD66", (34, 2.9, 1.5), (0, 1.3, HEDGE), bevel=0.4).shaded(0.82, 1.02))
    for i in range(36):
        x = -16.6 + 0.95 * i
        parts.append(ball(("#5CC66A", "#6FD07A", "#4FBF63")[i % 3], dice.uniform(1.3, 1.7), (x, 2.75 + 0.2 * math.sin(i * 1.3), HEDGE - 0.1), sides=14).shaded(0.9, 1.05))
        if all(abs(x - lane_x) > 1.75 for lane_x in LANES):
            parts.append(ball(("#6FD07A", "#5CC66A")[i % 2], dice.uniform(1.1, 1.4), (x, 0.7 + 0.7 * (i % 2), HEDGE - 0.6), sides=14).shaded(0.86, 1.04))
            parts.append(dome(PETALS[i % 5], 0.26, (x + 0.2, 1.5 + 0.5 * (i % 2), HEDGE - 1.26), sides=10, rows=2))
    return parts


def seen_from(far, build):
    """Round things get as many sides as their distance deserves."""
    near, solid.BIG = solid.BIG, far
    made = build()
    solid.BIG = near
    return made


def as_near(z, build):
    """Near by every edge shows."""
    return seen_from(0.95 if z < 15 else 2.0, build)


def woods(side):
    """The trees and what stands below them; `side` -1 is the left half."""
    dice = random.Random(11 + side)
    parts = []
    for i, (x, z, size) in enumerate(((5.6, 13.4, 1.0), (8.6, 14.2, 1.2), (6.6, 9.4, 0.95), (10.2, 10.6, 1.2), (13.2, 13.2, 1.3), (7.6, 5.9, 0.95), (11.6, 7.2, 1.2), (15, 9.4, 1.35), (10.6, 3.6, 1.05), (14.6, 5, 1.3))):
        x, z = x + 0.4 + 0.5 * side, z * DEPTH
        if (i + (side > 0)) % 2:
            parts.append(as_near(z, lambda: pine(side * x, z, size * 1.15, ("#3FA85F", "#4DB870", "#37996B")[i % 3])))
        else:
            parts.append(as_near(z, lambda: round_tree(side * x, z, size, ("#5CC66A", "#7BD06E", "#4FBF7C")[i % 3], ("red", None, "orange")[i % 3])))
    for i, (x, z, size) in enumerate(((4.5, 14.3, 0.9), (4.6, 10.9, 0.8), (5.0, 7.4, 0.9), (5.1, 4.0, 0.85), (8.5, 7.9, 1.0), (7.8, 1.8, 1.0), (12.4, 2.4, 1.2), (11.9, 9.6, 1.1))):
        x, z = x + 0.4, z * DEPTH
        parts.append(as_near(z, lambda: bush(side * x, z, size, ("#6FD07A", "#5CC66A", "#58BD8A")[i % 3], ("pink", None, "blue")[i % 3])))
    for i, (x, z, size) in enumerate(((4.2, 12.6, 0.8), (4.4, 9.2, 0.95), (7.8, 6.2, 1.2), (4.5, 5.8, 0.8), (4.9, 1.6, 1.0), (5.5, 1.0, 0.65), (6.3, 7.3, 0.9), (9.1, 5.2, 1.1))):
        x, z = x + 0.4, z * DEPTH
        parts.append(mushroom(side * x, z, size * 1.25, ("red", "orange", "violet", "pink")[(i + (side > 0)) % 4]))
    for _ in range(16):
        parts.append(tuft(side * dice.uniform(4.2, 10), dice.uniform(-1, 10), dice.uniform(0.9, 1.4), dice.choice(("#5EC068", "#4FB45F"))))
    parts.append(log(side * 6.6, 3.4, side * 30, 0.95) if side > 0 else stump(side * 6.4, 3.4, 1.1))
    return [part for group in parts for part in group]


def backdrop():
    """Hills and tree tops beyond the hedge."""
    parts = []
    for i in range(-4, 5):
        parts.append(ball(("#8FD87A", "#7FCF73", "#9BDD83")[i % 3], (17, 11 + 3 * (i % 2), 9), (8.4 * i + 2, 0, HEDGE + 16 + 3 * (i % 2)), sides=16).shaded(0.88, 1.04))
    for i in range(-9, 10):
        x = 2.35 * i
        parts += pine(x, HEDGE + 3.5 + (i % 2) * 1.6, 1.35 + 0.2 * (i % 3), ("#4DB870", "#58BD8A", "#3FA85F")[i % 3]) if i % 2 else round_tree(x, HEDGE + 3.2, 1.25, ("#7BD06E", "#5CC66A")[i % 4 // 2])
    return parts


def cloud():
    return lump("white", [(0, 0, 0, 3.0), (1.7, -0.2, 0.2, 2.2), (-1.7, -0.25, 0, 2.3), (0.7, 0.6, 0.2, 2.0), (3.0, -0.5, 0, 1.4), (-2.9, -0.5, 0.1, 1.3)], low=0.92, sides=12)


def bird(colour="blue"):
    return {"bird": whole(ball(colour, (0.5, 0.46, 0.66), (0, 0, 0), sides=9), ball("cream", (0.34, 0.3, 0.4), (0, -0.1, 0.1), sides=7), lathe("orange", [(0.08, 0), (0, 0.18)], (0, 0.02, 0.3), (90, 0, 0), 6),
                          *(ball("#1E1414", 0.08, (s * 0.15, 0.08, 0.26), sides=6) for s in SIDES), slab(colour, soft([(-0.1, -0.2), (0.1, -0.2), (0.18, 0.2), (-0.18, 0.2)], 0.03, 1), 0.07).turn(90, 0, 0).at(0, 0.04, -0.42)),
            "wing_left": (ball(mix(colour, "white", 0.25), (0.6, 0.08, 0.34), (-0.42, 0.06, 0), sides=8), (-0.16, 0.06, 0), "bird"),
            "wing_right": (ball(mix(colour, "white", 0.25), (0.6, 0.08, 0.34), (0.42, 0.06, 0), sides=8), (0.16, 0.06, 0), "bird")}


def owl():
    """Sits on the stump, nods and turns its head."""
    body = whole(ball("violet", (0.9, 1.0, 0.8), (0, 0.5, 0), sides=12), dome("lilac", (0.56, 0.66, 0.2), (0, 0.42, -0.34), sides=18), *(ball("#5F39B8", (0.24, 0.66, 0.46), (s * 0.44, 0.5, 0.02), (0, 0, s * 10), 8) for s in SIDES), *(ball("orange", (0.2, 0.1, 0.24), (s * 0.18, 0.04, -0.3), sides=6) for s in SIDES))
    head = whole(ball("violet", (1.0, 0.8, 0.84), (0, 1.2, 0), sides=14), *(lathe("violet", [(0.14, 0), (0, 0.36)], (s * 0.34, 1.46, 0), (0, 0, -s * 26), 6) for s in SIDES), *(dome("cream", (0.46, 0.46, 0.14), (s * 0.22, 1.24, -0.36), sides=18) for s in SIDES),
                 *(eye(s * 0.21, 1.25, -0.43, 0.3) for s in SIDES), ball("orange", (0.14, 0.2, 0.16), (0, 1.09, -0.46), sides=7))
    return {"owl": body, "owl_head": (head, (0, 0.9, 0), "owl")}


def land(places):
    # What lies on top comes first: the card then skips what it covers.
    high = strips("woods", woods(-1) + woods(1), places, 5) | strips("hedge", seen_from(4, hedge), places, 12)
    high |= strips("backdrop", seen_from(9, backdrop), places, 14) | {"hut": whole(seen_from(2.4, lambda: hut(-8.6, 7.9, -26, 0.9)))}
    return high if solid.rough() else {name: seen(part, *EYES) for name, part in high.items()} | {"grass": whole(*reversed(grass()))}


def make():
    places = {}
    write_both("models/forest/land.glb", lambda: land(places))
    write("models/forest/life.glb", bird() | owl() | {"cloud": cloud()})
