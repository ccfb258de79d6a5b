"""The hungry animals, in parts that swing by themselves, and what they eat. They look at the viewer and stand on y = 0."""
from parts import *

BIB = {"bunny": "orange", "cat": "blue", "monkey": "yellow"}


def paws(fur, light, x, y, reach=0.5):
    """An arm that hangs from the shoulder."""
    s = 1 if x > 0 else -1
    return whole(rod(fur, [(x, y, -0.02), (x + s * 0.16, y - 0.2, -0.14), (x + s * 0.14, y - 0.28, -reach * 0.75)], 0.21, 7), ball(light, 0.27, (x + s * 0.13, y - 0.28, -reach * 0.8), sides=8))


def foot(fur, light, x):
    return whole(ball(fur, (0.36, 0.3, 0.42), (x, 0.26, 0), sides=8), ball(light, (0.36, 0.22, 0.5), (x, 0.11, -0.1), sides=9))


def bib(colour):
    """A napkin round the neck."""
    cloth = slab(colour, soft([(-0.36, 0.12), (0.36, 0.12), (0.3, -0.3), (0, -0.42), (-0.3, -0.3)], 0.09), 0.1, bevel=0.04).turn(-14, 0, 0).at(0, 0.78, -0.47)
    knot = rod(colour, [(math.sin(a) * 0.4, 0.93, -math.cos(a) * 0.36) for a in (math.tau * i / 12 for i in range(12))], 0.13, 5, closed=True)
    return whole(cloth, knot)


def trunk(fur, light, colour):
    return [ball(fur, (0.98, 1.0, 0.88), (0, 0.6, 0), sides=14), dome(light, (0.62, 0.66, 0.3), (0, 0.5, -0.34), sides=18), bib(colour)]


def look(y, z, apart=0.25, size=0.29, mouth=True):
    """Big eyes, cheeks, and a mouth that waits for the next bite."""
    parts = [eye(s * apart, y, z, size, -0.06 * size * s) for s in SIDES] + [dome("cheek", (0.17, 0.11, 0.06), (s * (apart + 0.17), y - 0.2, z + 0.04), (0, -s * 28, 0), 12, 2) for s in SIDES]
    return parts + ([dome("#B23A4C", (0.22, 0.16, 0.08), (0, y - 0.31, z - 0.05), sides=12, rows=2), dome("#FF8FA0", (0.12, 0.06, 0.06), (0, y - 0.35, z - 0.08), sides=10, rows=2)] if mouth else [])


def bunny_head():
    fur, light = "#FFF3F0", "rose"
    ears = [whole(ball(fur, (0.3, 0.95, 0.2), (s * 0.24, 2.42, 0.04), (0, 0, -s * 12), 10), dome(light, (0.16, 0.68, 0.12), (s * 0.245, 2.42, -0.04), (0, 0, -s * 12), 14)) for s in SIDES]
    muzzle = [dome(fur, (0.3, 0.22, 0.2), (s * 0.11, 1.37, -0.49), sides=14) for s in SIDES]
    return whole(ball(fur, (1.2, 1.04, 1.02), (0, 1.5, 0), sides=16), ears, muzzle, dome("pink", (0.14, 0.1, 0.1), (0, 1.46, -0.59)), look(1.62, -0.45, mouth=False),
                 box("white", (0.15, 0.15, 0.05), (0, 1.22, -0.53), bevel=0.03), dome("#B23A4C", (0.2, 0.12, 0.08), (0, 1.27, -0.49)))


def cat_head():
    fur, light = "#8E97B8", "cream"
    ears = [whole(lathe(fur, [(0.25, 0), (0.18, 0.24), (0, 0.46)], (s * 0.37, 1.84, 0), (0, 0, -s * 20), 9), lathe("rose", [(0.13, 0), (0.1, 0.14), (0, 0.3)], (s * 0.37, 1.87, -0.12), (0, 0, -s * 20), 7)) for s in SIDES]
    stripes = [ball("#6C7596", (0.09, 0.3, 0.1), (x, 1.94 - abs(x) * 0.25, -0.28), (-48, 0, 0), 7) for x in (-0.16, 0, 0.16)]
    whiskers = [rod("white", [(s * 0.34, 1.34 + d, -0.42), (s * 0.74, 1.34 + 2.4 * d, -0.3)], 0.03, 4) for s in SIDES for d in (-0.03, 0.03)]
    muzzle = [dome(light, (0.34, 0.25, 0.22), (s * 0.12, 1.35, -0.46), sides=14) for s in SIDES]
    return whole(ball(fur, (1.24, 1.02, 1.0), (0, 1.5, 0), sides=16), ears, stripes, whiskers, muzzle, dome("pink", (0.14, 0.1, 0.1), (0, 1.45, -0.58)), look(1.62, -0.44, mouth=False),
                 dome("#B23A4C", (0.2, 0.16, 0.1), (0, 1.22, -0.46)))


def monkey_head():
    fur, light = "#9A6238", "peach"
    ears = [whole(ball(fur, (0.4, 0.42, 0.18), (s * 0.62, 1.52, 0.04), sides=9), dome(light, (0.24, 0.26, 0.12), (s * 0.62, 1.52, -0.05), sides=14)) for s in SIDES]
    mask = [dome(light, (0.5, 0.56, 0.2), (s * 0.21, 1.62, -0.42), sides=18) for s in SIDES] + [dome(light, (0.8, 0.46, 0.36), (0, 1.3, -0.38), sides=18)]
    tuft = [ball(fur, (0.12, 0.26, 0.12), (x, 2.05 - abs(x) * 0.4, -0.05), (0, 0, -x * 150), 6) for x in (-0.11, 0, 0.11)]
    return whole(ball(fur, (1.16, 1.06, 1.0), (0, 1.5, 0), sides=16), ears, mask, tuft, look(1.65, -0.5, 0.21, 0.27, mouth=False), *(ball("#8A5430", (0.06, 0.05, 0.04), (s * 0.06, 1.41, -0.565), sides=5) for s in SIDES),
                 dome("#B23A4C", (0.3, 0.16, 0.08), (0, 1.24, -0.54), sides=14, rows=2), dome("#FF8FA0", (0.16, 0.06, 0.05), (0, 1.2, -0.575), sides=10, rows=2))


def tail(kind):
    if kind == "bunny":
        return ball("white", 0.34, (0, 0.5, 0.46), sides=8)
    colour = "#8E97B8" if kind == "cat" else "#9A6238"
    return rod(colour, [(0, 0.4, 0.38), (0.16, 0.36, 0.7), (0.34, 0.66, 0.8), (0.3, 1.0, 0.74)] + ([(0.14, 1.02, 0.72)] if kind == "monkey" else []), 0.13, 6)


LOOKS = {"bunny": ("#FFF3F0", "white", bunny_head), "cat": ("#8E97B8", "cream", cat_head), "monkey": ("#9A6238", "peach", monkey_head)}


def animal(kind):
    fur, light, head = LOOKS[kind]
    made = {kind: whole(trunk(fur, light, BIB[kind]), tail(kind)), f"{kind}_head": (head(), (0, 1.05, 0), kind)}
    for s, side in ((-1, "left"), (1, "right")):
        made[f"{kind}_arm_{side}"] = (paws(fur, light, s * 0.4, 0.86), (s * 0.4, 0.86, 0), kind)
        made[f"{kind}_foot_{side}"] = (foot(fur, light, s * 0.24), (s * 0.24, 0.36, 0), kind)
    return made


def crown():
    """For the king of his kind; it sits on the head's joint."""
    points = [lathe("yellow", [(0.1, 0), (0.11, 0.12), (0, 0.3)], (math.sin(a) * 0.3, 0.14, -math.cos(a) * 0.3), sides=6) for a in (math.tau * i / 6 for i in range(6))]
    gems = [ball(c, 0.12, (math.sin(a) * 0.35, 0.1, -math.cos(a) * 0.35), sides=6) for c, a in zip(("red", "blue", "green", "pink", "violet", "sky"), (math.tau * (i + 0.5) / 6 for i in range(6)))]
    return whole(lathe("yellow", [(0.32, 0), (0.36, 0.05), (0.35, 0.2), (0.3, 0.22), (0.29, 0.02)], sides=16), points, gems)


def party_hat(colour="pink"):
    """For a big eater."""
    dots = [ball("white", 0.1, (math.sin(a) * r, y, -math.cos(a) * r), sides=5) for a, y, r in ((0.2, 0.16, 0.27), (1.5, 0.3, 0.21), (2.9, 0.14, 0.28), (4.2, 0.28, 0.22), (5.3, 0.14, 0.28), (0.3, 0.44, 0.13))]
    return whole(lathe(colour, [(0.33, 0), (0.3, 0.04), (0.03, 0.68)], sides=14), dots, ball("yellow", 0.2, (0, 0.7, 0), sides=8))


# What is thrown: each about half a metre long, with its middle at the origin.

def carrot():
    root = lathe("#FF7A1A", [(0, -0.42), (0.05, -0.4), (0.12, -0.14), (0.19, 0.16), (0.17, 0.27), (0, 0.32)], sides=12, crease=80)
    rings = [rod("#E5620C", [(math.sin(a) * r, y, -math.cos(a) * r) for a in (-0.9, -0.3, 0.3, 0.9)], 0.025, 4) for r, y in ((0.175, 0.08), (0.13, -0.12), (0.085, -0.28))]
    return whole(root, rings, *(ball("green", (0.1, 0.36, 0.1), (x, 0.44 - abs(x) * 0.4, z), (z * 150, 0, -x * 190), 7) for x, z in ((-0.11, 0), (0.11, 0), (0, 0.08), (0, -0.08))))


def fish():
    body = ball("#3D93F5", (0.7, 0.42, 0.3), (-0.06, 0, 0), sides=12)
    tail_fin = slab("#1F6FD6", soft([(0.22, 0), (0.5, 0.24), (0.42, 0), (0.5, -0.24)], 0.03, 2), 0.1, bevel=0.03)
    fins = slab("#1F6FD6", soft([(-0.2, 0.14), (0.1, 0.34), (0.12, 0.12)], 0.03, 2), 0.08, bevel=0.03)
    eyes = [whole(ball("white", (0.13, 0.14, 0.06), (-0.24, 0.05, s * 0.115), sides=8), ball("#1E1414", (0.075, 0.085, 0.05), (-0.25, 0.05, s * 0.14), sides=7)) for s in SIDES]
    return whole(body, tail_fin, fins, eyes, *(ball("#BFE0FF", (0.1, 0.2, 0.03), (0.0, -0.02, s * 0.142), sides=6) for s in SIDES))


def banana():
    line = [(-0.36, 0.2, 0, 0.07), (-0.32, 0.1, 0, 0.13), (-0.2, -0.06, 0, 0.21), (0, -0.13, 0, 0.24), (0.2, -0.06, 0, 0.21), (0.33, 0.1, 0, 0.13), (0.37, 0.18, 0, 0.09)]
    return whole(rod("#FFD23A", line, 0.2, 8), rod("#8A5430", [(0.365, 0.16, 0), (0.41, 0.29, 0)], 0.08, 6), ball("#8A5430", 0.09, (-0.365, 0.21, 0), sides=6))


FOOD = {"carrot": carrot, "fish": fish, "banana": banana}


def splat(colour, light):
    """Sticks to whom it was not meant for; flat, it looks at the viewer."""
    shape = disc(0.26, corners=6)
    for a, r, size in ((0.3, 0.28, 0.1), (1.3, 0.33, 0.07), (2.2, 0.27, 0.11), (3.2, 0.34, 0.08), (4.1, 0.28, 0.1), (5.2, 0.32, 0.09)):
        shape = shape.union(disc(size, r * math.cos(a), r * math.sin(a), 4)).union(LineString([(0, 0), (r * math.cos(a), r * math.sin(a))]).buffer(size * 0.6, 2))
    return whole(slab(colour, shape, 0.09, bevel=0.04), ball(light, (0.2, 0.16, 0.08), (-0.06, 0.07, -0.05), sides=8))


def heart(colour="pink", size=0.3):
    points = []
    for i in range(24):
        a = math.tau * i / 24
        points.append((size * math.sin(a) ** 3, size * (13 * math.cos(a) - 5 * math.cos(2 * a) - 2 * math.cos(3 * a) - math.cos(4 * a) + 2) / 16))
    return slab(colour, soft(points, 0.02, 2), 0.14, bevel=0.05)


def star_piece(colour="yellow", size=0.26):
    points = [((size if i % 2 == 0 else size * 0.52) * math.sin(math.pi * i / 5), (size if i % 2 == 0 else size * 0.52) * math.cos(math.pi * i / 5)) for i in range(10)]
    return slab(colour, soft(points, 0.03, 2), 0.13, bevel=0.045)


def make():
    write_both("models/forest/animals.glb", lambda: {name: part for kind in LOOKS for name, part in animal(kind).items()})
    write("models/forest/things.glb", {name: build() for name, build in FOOD.items()} | {
        "crown": crown(), "party_hat": party_hat(), "splat_carrot": splat("#FF8F3A", "#FFC08A"), "splat_fish": splat("#5AA6F8", "#BFE0FF"), "splat_banana": splat("#FFD95A", "#FFF0B0"),
        "heart": heart(), "star": star_piece(), "crumb": ball("#E8B878", 0.16, sides=6)})
