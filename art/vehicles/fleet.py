"""The vehicles of four seasons, two or three cells long. The animals are those that have to get out."""
from shapes import *

NAVY, STRAW, BARK, LEAF = "#3B4A78", "#F2C14E", "#9A6238", "#4FA84A"


# The animals: content in every season, and told by their outline alone.

def duck():
    body = ball("yellow", (1.74, 1.3, 3.0), (0, 0.42, 0.28), sides=14)
    wings = [ball("#FFB000", (0.34, 0.6, 1.3), (s * 0.8, 0.56, 0.5), (0, s * 8, s * 14), 8) for s in (-1, 1)]
    head = ball("yellow", (1.2, 1.14, 1.14), (0, 1.02, -1.22), sides=14)
    beak = whole(ball("orange", (0.7, 0.2, 0.62), (0, 0.98, -1.82), (-8, 0, 0), 10), ball("#E8690C", (0.54, 0.14, 0.46), (0, 0.88, -1.76), sides=8))
    return whole(body, *wings, ball("yellow", (0.6, 0.5, 0.8), (0, 0.82, 1.62), (-35, 0, 0), 8), head, beak, *eyes(0.29, 1.36, -1.6, 0.36),
                 *cheeks(0.47, 1.08, -1.62), *cockpit("orange", 0.98, 1.2, z=0.3))


def ladybird():
    shell = ball("red", (1.78, 1.36, 2.8), (0, 0.46, 0.36), sides=16)
    seam = rod("ink", [(0, 0.46 + 0.69 * math.cos(a), 0.36 + 1.41 * math.sin(a)) for a in np.linspace(0.5, 1.5, 6)], 0.09, 5)
    spots = [ball("ink", (0.42, 0.12, 0.42), (s * 0.56, 0.46 + y, z), (0, 0, -s * 42), 8) for s in (-1, 1) for y, z in ((0.47, -0.36), (0.47, 1.05))]
    head = ball("ink", (1.2, 0.96, 0.96), (0, 0.62, -1.22), sides=12)
    feelers = [whole(rod("ink", [(s * 0.2, 0.95, -1.4), (s * 0.36, 1.3, -1.62), (s * 0.5, 1.36, -1.8)], 0.08, 5), ball("red", 0.2, (s * 0.5, 1.36, -1.82), sides=6)) for s in (-1, 1)]
    return whole(shell, seam, *spots, head, *feelers, *eyes(0.28, 0.95, -1.52, 0.4), *cheeks(0.47, 0.64, -1.56), *wheels((0.7, -0.9), 0.32, "red", 0.72), *cockpit("ink", 1.04, 1.2, z=0.3))


def penguin():
    back = ball(NAVY, (1.66, 1.2, 2.9), (0, 0.52, 0.3), sides=14)
    belly = ball("white", (1.78, 0.9, 2.96), (0, 0.34, 0.24), sides=14)
    flippers = [ball(NAVY, (0.34, 0.14, 1.2), (s * 0.86, 0.5, 0.5), (0, s * 22, s * 12), 8) for s in (-1, 1)]
    head = ball(NAVY, (1.22, 1.1, 1.12), (0, 0.96, -1.2), sides=14)
    face = [ball("white", (0.56, 0.7, 0.3), (s * 0.25, 1.08, -1.6), (40, -s * 14, 0), 10) for s in (-1, 1)]
    feet = [ball("orange", (0.42, 0.16, 0.5), (s * 0.34, 0.3, 1.76), (0, s * 14, 0), 8) for s in (-1, 1)]
    scarf = hoop("red", 1.0, 0.94, 0.28, 0.72, -0.82)
    return whole(back, belly, *flippers, head, *face, ball("orange", (0.34, 0.22, 0.52), (0, 1.0, -1.84), (14, 0, 0), 8), *feet, scarf,
                 *eyes(0.25, 1.24, -1.66, 0.3), *cheeks(0.46, 0.98, -1.62), *cockpit("red", 1.06, 1.2, z=0.3))


def bunny():
    fur = "#FFF4F2"
    body = ball(fur, (1.74, 1.3, 2.9), (0, 0.42, 0.28), sides=14)
    head = ball(fur, (1.3, 1.12, 1.14), (0, 0.98, -1.16), sides=14)
    ears = [whole(ball(fur, (0.42, 0.3, 1.36), sides=10), ball("pink", (0.22, 0.14, 0.98), (0, 0.12, 0), sides=8)).turn(-24, s * 38, 0).at(s * 0.66, 1.6, -0.72) for s in (-1, 1)]
    nose = whole(ball("pink", (0.22, 0.16, 0.16), (0, 1.12, -1.72), sides=8), rod("ink", [(-0.15, 1.0, -1.7), (0, 0.93, -1.74), (0.15, 1.0, -1.7)], 0.05, 5))
    paws = [ball(fur, (0.44, 0.34, 0.6), (s * 0.62, 0.2, -0.98), sides=8) for s in (-1, 1)]
    return whole(body, head, *ears, nose, *paws, ball("pink", 0.62, (0, 0.72, 1.64), sides=10), *eyes(0.28, 1.28, -1.5, 0.34), *cheeks(0.47, 1.02, -1.56), *cockpit("pink", 0.98, 1.2, z=0.3))


# Summer: on the water.

def scooter(colour, stripe="white"):
    hull = lying("white", prow(1.56, 3.6), 0.4, 0)
    deck = lying(colour, prow(1.32, 3.3, 1.2), 0.42, 0.26)
    nose = ball(colour, (1.06, 0.7, 1.3), (0, 0.72, -1.0), (12, 0, 0), 12)
    bar = whole(rod("ink", [(-0.58, 1.08, -0.74), (0, 1.14, -0.86), (0.58, 1.08, -0.74)], 0.13, 6), *(ball(stripe, 0.22, (s * 0.6, 1.08, -0.72), sides=6) for s in (-1, 1)))
    back = ball(stripe, (0.9, 0.62, 0.5), (0, 0.78, 1.0), sides=10)
    return whole(hull, deck, nose, bar, back, ball(stripe, (0.4, 0.2, 0.9), (0, 0.98, -1.12), (14, 0, 0), 8), *cockpit(stripe, 0.72, 1.1, colour))


def swim_ring(*colours):
    tube = striped(hoop("white", 1.16, 3.08, 0.6, 0.34, count=32, sides=10), colours, 12)
    floor = lying("#BDE9FA", oblong(1.3, 2.9, 0.6), 0.2, 0.1)
    return whole(tube, floor, *cockpit(colours[0], 0.56, 1.1, "#7CC9E6"))


def bathtub(colour="mint"):
    tub = lying(colour, oblong(1.72, 3.6, 0.8), 0.78, 0, 0.24)
    rim = hoop("white", 1.5, 3.36, 0.22, 0.8, count=28)
    foam = [ball("white", size, (x, 0.82, z), sides=8) for x, z, size in ((-0.4, 1.15, 0.5), (0.36, 1.2, 0.44), (0, 1.42, 0.5), (-0.46, -1.0, 0.42), (0.46, -1.02, 0.48), (0.02, -1.08, 0.4), (0.1, 0.98, 0.34))]
    tap = rod("yellow", [(0, 0.8, -1.6), (0, 1.24, -1.6), (0, 1.3, -1.34), (0, 1.16, -1.22)], 0.16, 6)
    return whole(tub, rim, lying("#9FE0F5", oblong(1.4, 3.2, 0.7), 0.1, 0.74, 0.03), *foam, tap, ball("yellow", 0.24, (-0.3, 0.92, -1.6), sides=6), ball("yellow", 0.24, (0.3, 0.92, -1.6), sides=6), *cockpit("white", 0.84, 1.1, "#7CC9E6"))


def mattress(first, second="white"):
    rolls = [rod(first if i % 2 else second, [(x, 0.3, -2.62, 0.2), (x, 0.3, -2.5, 0.38), (x, 0.3, 2.5, 0.38), (x, 0.3, 2.62, 0.2)], 0.38, 8) for i, x in enumerate((-0.68, -0.34, 0, 0.34, 0.68))]
    pillow = ball(first, (1.66, 0.56, 0.9), (0, 0.56, 2.2), sides=12)
    drink = whole(post("orange", 0.3, 0.44, (0.42, 0.5, -1.4), top=0.4), rod("white", [(0.42, 0.9, -1.4), (0.56, 1.3, -1.5)], 0.07, 5), ball("yellow", (0.3, 0.3, 0.1), (0.26, 0.98, -1.4), sides=8))
    return whole(*rolls, pillow, drink, ball(second, (0.5, 0.24, 0.5), (-0.4, 0.54, -1.7), sides=8), *cockpit(first, 0.58, 1.12, "#7CC9E6"))


def speedboat(colour, stripe="white"):
    hull = lying(stripe, prow(1.7, 5.6, 2.2), 0.56, 0, 0.2)
    deck = lying(colour, prow(1.5, 5.2, 2.0), 0.46, 0.4, 0.18)
    pane = [box("#BDE9FA", (1.16, 0.5, 0.08), (0, 1.06, -0.92), (28, 0, 0), 0.03), *(box("#BDE9FA", (0.08, 0.44, 0.8), (s * 0.62, 1.02, -0.5), (0, s * 10, 0), 0.03) for s in (-1, 1))]
    motor = whole(box(NAVY, (0.7, 0.7, 0.5), (0, 0.9, 2.6), bevel=0.16), ball("red", 0.26, (0, 1.28, 2.6), sides=8))
    seats = box("#FFE3B8", (1.1, 0.36, 0.5), (0, 0.98, 1.4), bevel=0.14)
    return whole(hull, deck, *pane, motor, seats, lying(stripe, soft([(-0.14, -2.3), (0.14, -2.3), (0.3, -1.2), (-0.3, -1.2)], 0.06), 0.06, 0.84, 0.02), *cockpit(stripe, 0.88, 1.12))


def raft():
    logs = [rod("wood" if i % 2 else "#D9A05F", [(x, 0.3, -2.74 + 0.1 * (i % 2)), (x, 0.3, 2.74 - 0.1 * (i % 3))], 0.42, 8) for i, x in enumerate((-0.68, -0.34, 0, 0.34, 0.68))]
    ropes = [box("cream", (1.8, 0.12, 0.16), (0, 0.5, z), bevel=0.05) for z in (-2.0, 1.6)]
    barrel = whole(post("#B9743A", 0.62, 0.8, (-0.34, 0.45, -1.55), sides=10), hoop("yellow", 0.62, 0.62, 0.09, 0.7, -1.55).at(-0.34), hoop("yellow", 0.62, 0.62, 0.09, 1.04, -1.55).at(-0.34))
    fruit = [ball(c, 0.36, (0.4 + x, 0.7, -1.6 + z), sides=8) for c, x, z in (("orange", 0, 0), ("green", 0.16, 0.34), ("orange", -0.2, 0.3))]
    flag = whole(rod("wood", [(0.5, 0.4, 2.1), (0.5, 2.0, 2.1)], 0.12, 6), slab("red", [(0, 0), (-0.95, 0.26), (0, 0.54)], 0.08, (0.5, 1.42, 2.1), bevel=0.03))
    crate = box("#D9A05F", (0.8, 0.56, 0.7), (-0.3, 0.76, 1.9), bevel=0.08)
    return whole(*logs, *ropes, barrel, *fruit, flag, crate, *cockpit("cream", 0.6, 1.12, BARK))


# Autumn: on the farm.

def tractor(colour, hub="yellow"):
    body = whole(box(colour, (0.94, 0.7, 1.6), (0, 0.82, -0.9), bevel=0.2), box(colour, (1.1, 0.56, 1.7), (0, 0.68, 0.6), bevel=0.18))
    big = [w for w in wheels((-0.85,), 0.68, hub, 0.7)]
    guard = [ball(colour, (0.42, 0.4, 1.2), (s * 0.66, 1.2, 0.85), sides=10) for s in (-1, 1)]
    pipe = rod("ink", [(0.28, 1.1, -1.2), (0.28, 1.66, -1.2)], 0.15, 6)
    lamps = [ball("#FFF3C4", 0.26, (s * 0.3, 0.98, -1.7), sides=8) for s in (-1, 1)]
    grill = box("cream", (0.6, 0.3, 0.08), (0, 0.66, -1.7), bevel=0.04)
    return whole(body, *big, *wheels((1.15,), 0.42, hub, 0.58), *guard, pipe, *lamps, grill, *cockpit(hub, 1.02, 1.06))


def pumpkin():
    ribs = [ball("orange" if i % 2 else "#F27C0C", (0.72, 1.24, 2.9), (0.5 * math.cos(math.pi * i / 4), 0.74, 0), (0, 0, 0), 10) for i in range(5)]
    stem = rod(LEAF, [(0, 1.1, -1.2, 0.36), (0.04, 1.4, -1.42, 0.24), (0.2, 1.5, -1.62, 0.2)], 0.2, 6)
    leaves = [ball(LEAF, (0.66, 0.1, 0.42), (s * 0.4, 1.22, -1.02), (0, s * 30, -s * 24), 8) for s in (-1, 1)]
    return whole(*ribs, stem, *leaves, *wheels((0.95, -0.95), 0.4, "yellow", 0.74), *cockpit("#C95A00", 1.24, 1.14))


def barrow(colour="blue"):
    tub = lying(colour, soft([(-0.82, -1.3), (0.82, -1.3), (0.66, 1.3), (-0.66, 1.3)], 0.24, 4), 0.6, 0.34, 0.2)
    heap = [ball(c, size, (x, 0.96, z), (0, 40 * i, 0), 8) for i, (c, x, z, size) in enumerate((("orange", -0.42, -0.96, 0.5), ("red", 0.4, -0.98, 0.46), ("yellow", 0, -1.1, 0.5), ("red", -0.4, 0.96, 0.44), ("orange", 0.36, 1.0, 0.48), ("yellow", 0, 1.12, 0.4)))]
    handles = [rod("wood", [(s * 0.5, 0.6, 0.6), (s * 0.62, 0.66, 1.84)], 0.17, 6) for s in (-1, 1)]
    wheel = lathe("ink", [(0, -0.16), (0.3, -0.16), (0.42, 0), (0.3, 0.16), (0, 0.16)], sides=14).turn(0, 0, 90).at(0, 0.42, -1.44)
    return whole(tub, *heap, *handles, wheel, *cockpit("wood", 0.98, 1.1, BARK))


def hay_cart(colour="wood"):
    bed = whole(box(colour, (1.6, 0.3, 5.4), (0, 0.66, 0), bevel=0.1), *(box("#C98B4C", (0.12, 0.36, 5.3), (s * 0.8, 0.92, 0), bevel=0.05) for s in (-1, 1)))
    rolls = []
    for z in (-1.75, 1.75):
        bale = lathe(STRAW, [(0, -0.7), (0.54, -0.7), (0.64, -0.56), (0.64, 0.56), (0.54, 0.7), (0, 0.7)], sides=14).turn(0, 0, 90).at(0, 1.36, z)
        swirl = [hoop("#D99F28", 0.7, 0.7, 0.08, 0.72).turn(0, 0, 90).at(0, 1.36, z), hoop("#D99F28", 0.7, 0.7, 0.08, -0.72).turn(0, 0, 90).at(0, 1.36, z)]
        rolls += [bale, *swirl]
    return whole(bed, *rolls, *wheels((1.9, 0.0, -1.9), 0.44, "red", 0.74), *cockpit("red", 0.9, 1.08, BARK))


def log_truck(colour="blue"):
    cab = whole(box(colour, (1.6, 1.06, 1.3), (0, 0.9, -1.95), bevel=0.26), box("#BDE9FA", (1.2, 0.4, 0.1), (0, 1.2, -2.6), (-14, 0, 0), 0.04), box("cream", (1.3, 0.14, 0.9), (0, 1.46, -1.9), bevel=0.06))
    lamps = [ball("#FFF3C4", 0.26, (s * 0.5, 0.66, -2.62), sides=8) for s in (-1, 1)]
    bed = box("ink", (1.3, 0.24, 3.9), (0, 0.56, 0.8), bevel=0.08)
    logs = [lathe("#A8703E", [(0, -0.95, "#F0CFA0"), (0.26, -0.95, "#F0CFA0"), (0.3, -0.9), (0.3, 0.9), (0.26, 0.95, "#F0CFA0"), (0, 0.95, "#F0CFA0")], sides=10, crease=20).turn(90, 0, 0).at(x, y, 1.75)
            for x, y in ((-0.5, 0.98), (0, 0.98), (0.5, 0.98), (-0.25, 1.42), (0.25, 1.42))]
    return whole(cab, *lamps, bed, *logs, *wheels((1.85, -0.9, -2.0), 0.42, "cream", 0.7), *cockpit(colour, 0.86, 1.1))


def fruit_cart(colour="#8E6BD8"):
    bed = box(colour, (1.66, 0.44, 5.4), (0, 0.68, 0), bevel=0.16)
    boxes = []
    for z, fruit in ((-1.86, "red"), (1.86, "#9BC53D")):
        boxes.append(box("wood", (1.36, 0.44, 1.3), (0, 1.06, z), bevel=0.06))
        boxes += [ball(fruit, 0.42, ((i % 3 - 1) * 0.42, 1.36, z + (i // 3 - 1) * 0.4), sides=8) for i in range(9)]
    return whole(bed, *boxes, *wheels((1.9, -1.9), 0.44, "yellow", 0.76), *cockpit("yellow", 0.96, 1.1))


# Winter: on the ice.

def sledge(colour):
    runners = [rod("wood", [(s * 0.6, 0.5, -1.78, 0.12), (s * 0.6, 0.2, -1.72), (s * 0.6, 0.08, -1.3), (s * 0.6, 0.08, 1.7)], 0.17, 6) for s in (-1, 1)]
    slats = [box("#E8B878", (0.3, 0.14, 3.3), (x, 0.48, 0.06), bevel=0.05) for x in (-0.6, -0.2, 0.2, 0.6)]
    legs = [box("wood", (1.4, 0.34, 0.14), (0, 0.28, z), bevel=0.05) for z in (-0.9, 1.0)]
    blanket = box(colour, (1.54, 0.16, 1.7), (0, 0.56, 0.1), bevel=0.06)
    string = rod("red", [(-0.5, 0.5, -1.7), (0, 0.62, -1.86), (0.5, 0.5, -1.7)], 0.07, 5)
    return whole(*runners, *slats, *legs, blanket, string, ball(colour, (1.3, 0.5, 0.5), (0, 0.72, 1.3), sides=10), *cockpit("white", 0.68, 1.1, colour))


def snowmobile(colour):
    body = lying(colour, prow(1.2, 2.9, 1.2), 0.56, 0.34, 0.2)
    cowl = ball(colour, (1.16, 0.76, 1.3), (0, 0.84, -0.9), (10, 0, 0), 12)
    track = box("ink", (0.8, 0.42, 2.2), (0, 0.24, 0.6), bevel=0.18)
    skis = [rod("cream", [(s * 0.62, 0.4, -1.8), (s * 0.62, 0.08, -1.55), (s * 0.62, 0.06, -0.3)], 0.22, 6) for s in (-1, 1)]
    pane = box("#DDF4FF", (0.9, 0.46, 0.08), (0, 1.24, -0.86), (30, 0, 0), 0.03)
    lamps = [ball("#FFF3C4", 0.26, (s * 0.3, 0.94, -1.44), sides=8) for s in (-1, 1)]
    return whole(body, cowl, track, *skis, pane, *lamps, box("ink", (0.86, 0.34, 0.7), (0, 0.96, 1.1), bevel=0.14), *cockpit("cream", 0.88, 1.04))


def present(colour, ribbon):
    chest = box(colour, (1.6, 0.8, 3.2), (0, 0.62, 0), bevel=0.12)
    bands = [box(ribbon, (0.3, 0.84, 3.24), (0, 0.64, 0), bevel=0.05), *(box(ribbon, (1.66, 0.84, 0.3), (0, 0.64, z), bevel=0.05) for z in (-1.1, 1.1))]
    bows = [ball(ribbon, (0.62, 0.3, 0.42), (s * 0.36, 1.16, -1.1), (0, s * 16, s * 22), 8) for s in (-1, 1)] + [ball(ribbon, 0.3, (0, 1.12, -1.1), sides=6)]
    runners = [rod("white", [(s * 0.62, 0.4, -1.82, 0.12), (s * 0.62, 0.1, -1.5), (s * 0.62, 0.1, 1.7)], 0.2, 6) for s in (-1, 1)]
    return whole(chest, *bands, *bows, *runners, *cockpit(ribbon, 1.02, 1.1))


def bobsleigh(colour, stripe="white"):
    shell = whole(ball(colour, (1.64, 1.0, 5.5), (0, 0.5, 0), sides=16), ball(stripe, (0.34, 1.04, 5.4), (0, 0.5, 0), sides=12))
    fins = [box(stripe, (0.1, 0.5, 0.7), (s * 0.56, 0.86, 2.2), (0, s * 6, s * 16), 0.04) for s in (-1, 1)]
    blades = [rod("#B8C4CE", [(s * 0.6, 0.3, z - 0.7), (s * 0.62, 0.06, z - 0.4), (s * 0.62, 0.06, z + 0.6)], 0.14, 6) for s in (-1, 1) for z in (-1.4, 1.4)]
    hatch = whole(hoop(stripe, 0.9, 0.9, 0.2, 0.86, 1.45), ball("ink", (0.7, 0.2, 0.7), (0, 0.82, 1.45), sides=10))
    return whole(shell, *fins, *blades, hatch, *cockpit(stripe, 1.02, 1.12))


def sleigh(colour="red"):
    shell = whole(lying(colour, prow(1.62, 5.0, 1.4), 0.66, 0.3, 0.24), ball(colour, (1.6, 1.2, 0.7), (0, 1.04, 2.1), sides=12))
    trim = rod("yellow", [(x * 0.8, 1.0, z) for x, z in ((-1, 1.9), (-1, -0.9), (-0.7, -2.0), (0, -2.44), (0.7, -2.0), (1, -0.9), (1, 1.9))], 0.16, 6)
    runners = [rod("yellow", [(s * 0.64, 0.9, -2.76, 0.12), (s * 0.64, 0.4, -2.86), (s * 0.64, 0.1, -2.4), (s * 0.64, 0.1, 2.4)], 0.18, 6) for s in (-1, 1)]
    gifts = [box("green", (0.7, 0.6, 0.7), (-0.34, 1.2, 1.3), (0, 14, 0), 0.08), box("violet", (0.6, 0.8, 0.6), (0.4, 1.24, 1.34), (0, -12, 0), 0.08), box("blue", (0.8, 0.5, 0.6), (0.02, 1.14, -1.5), (0, 20, 0), 0.08),
             box("yellow", (0.14, 0.64, 0.74), (-0.34, 1.2, 1.3), (0, 14, 0), 0.03), box("yellow", (0.14, 0.84, 0.64), (0.4, 1.24, 1.34), (0, -12, 0), 0.03), box("white", (0.14, 0.54, 0.64), (0.02, 1.14, -1.5), (0, 20, 0), 0.03)]
    return whole(shell, trim, *runners, *gifts, *cockpit("yellow", 0.98, 1.12))


def plough(colour="orange"):
    cab = whole(box(colour, (1.56, 1.0, 1.4), (0, 0.9, -1.5), bevel=0.24), box("#BDE9FA", (1.16, 0.42, 0.1), (0, 1.16, -2.2), (-14, 0, 0), 0.04))
    blade = box(NAVY, (1.84, 0.8, 0.2), (0, 0.5, -2.66), (-16, 0, 0), 0.08)
    beacon = ball("yellow", (0.34, 0.4, 0.34), (0, 1.56, -1.4), sides=8)
    bed = whole(box(colour, (1.5, 0.6, 3.3), (0, 0.74, 1.0), bevel=0.14), *(ball("white", (0.9, 0.7, 0.9), (x, 1.12, z), sides=8) for x, z in ((-0.26, 1.5), (0.28, 1.8), (0, 2.1))))
    return whole(cab, blade, beacon, bed, *wheels((1.5, -1.6), 0.44, "cream", 0.72), *cockpit("cream", 1.04, 1.1))


# Spring: in the garden.

def buggy(colour, trim="cream"):
    body = lying(colour, oblong(1.66, 3.5, 0.7), 0.62, 0.26, 0.26)
    bonnet = ball(colour, (1.4, 0.66, 1.3), (0, 0.84, -1.0), sides=12)
    pane = box("#BDE9FA", (1.16, 0.44, 0.08), (0, 1.16, -0.72), (26, 0, 0), 0.03)
    lamps = [whole(ball("white", 0.34, (s * 0.48, 0.94, -1.54), sides=8), ball("#FFF3C4", 0.24, (s * 0.48, 0.98, -1.66), sides=8)) for s in (-1, 1)]
    roof = ball(trim, (1.4, 0.5, 0.7), (0, 0.98, 1.12), sides=10)
    return whole(body, bonnet, pane, *lamps, roof, rod(trim, [(-0.6, 0.42, -1.74), (0.6, 0.42, -1.74)], 0.17, 6), *wheels((1.0, -1.0), 0.42, trim, 0.72), *cockpit(trim, 0.92, 1.08))


def basket(colour="#E0A86A", flowers=("pink", "violet", "white")):
    weave = [hoop("#C98B4C" if i % 2 else colour, 1.36, 3.1, 0.3, 0.4 + 0.22 * i, count=26) for i in range(4)]
    floor = lying(colour, oblong(1.4, 3.1, 0.65), 0.6, 0.3, 0.06)
    posies = [flower(flowers[i % len(flowers)], (x, 1.08, z), 0.52) for i, (x, z) in enumerate(((-0.36, -1.06), (0.36, -1.1), (0, -1.36), (-0.38, 1.1), (0.34, 1.06), (0, 1.36)))]
    leaves = [ball("green", (0.56, 0.12, 0.36), (x, 0.96, z), (0, 50 * x, 0), 6) for x, z in ((-0.1, -0.92), (0.2, -1.3), (-0.2, 1.2), (0.16, 0.92))]
    return whole(floor, *weave, *posies, *leaves, *wheels((1.0, -1.0), 0.36, "pink", 0.74), *cockpit(colour, 1.04, 1.1, BARK))


def skate(colour, wing="white"):
    sole = lying(wing, soft([(-0.6, -1.7), (0.6, -1.7), (0.76, -0.8), (0.62, 0.2), (0.7, 1.6), (-0.7, 1.6), (-0.62, 0.2), (-0.76, -0.8)], 0.4, 5), 0.24, 0.42, 0.1)
    boot = whole(ball(colour, (1.4, 0.9, 1.7), (0, 0.78, -0.9), sides=12), ball(colour, (1.36, 1.1, 1.4), (0, 0.84, 0.9), sides=12))
    laces = [rod(wing, [(-0.3, 1.2 - 0.08 * i, -0.96 - 0.24 * i), (0.3, 1.2 - 0.08 * i, -0.96 - 0.24 * i)], 0.1, 5) for i in range(3)]
    wings = [whole(*(ball(wing, (0.14, 0.26, 0.8 - 0.16 * i), (s * 0.74, 0.96 + 0.18 * i, 1.1 + 0.06 * i), (-14, -s * 16, 0), 6) for i in range(3))) for s in (-1, 1)]
    return whole(sole, boot, *laces, *wings, *wheels((1.0, -1.0), 0.34, "yellow", 0.5), *cockpit(wing, 1.08, 1.1))


def flower_bus(colour="#37B7A5"):
    body = lying(colour, oblong(1.7, 5.6, 0.6), 0.9, 0.3, 0.26)
    band = lying("cream", oblong(1.74, 5.64, 0.6), 0.2, 0.62, 0.05)
    tubs = []
    for z in (-1.8, 1.8):
        tubs.append(box("#A8703E", (1.3, 0.3, 1.2), (0, 1.26, z), bevel=0.08))
        tubs += [flower(c, (x, 1.52, z + dz), 0.5) for c, x, dz in (("red", -0.38, -0.3), ("white", 0.0, 0.3), ("#FF9EC0", 0.38, -0.28), ("yellow", -0.4, 0.34), ("violet", 0.4, 0.32))]
    lamps = [ball("#FFF3C4", 0.3, (s * 0.5, 0.74, -2.8), sides=8) for s in (-1, 1)]
    return whole(body, band, *tubs, *lamps, *wheels((1.8, -1.8), 0.44, "cream", 0.74), *cockpit("cream", 1.24, 1.1))


def garden_train(colour="blue"):
    boiler = whole(lathe(colour, [(0, -1.0), (0.56, -1.0), (0.64, -0.9), (0.64, 0.9), (0.56, 1.0), (0, 1.0)], sides=14).turn(90, 0, 0).at(0, 1.0, -1.7), hoop("yellow", 1.3, 1.3, 0.12, 0).turn(90, 0, 0).at(0, 1.0, -2.4))
    funnel = post("red", 0.4, 0.6, (0, 1.5, -2.2), top=0.66, sides=10)
    base = lying("red", oblong(1.6, 5.6, 0.4), 0.34, 0.34, 0.12)
    wagon = whole(box("#37B7A5", (1.5, 0.6, 1.5), (0, 0.94, 1.9), bevel=0.14), *(ball("green", (0.7, 0.6, 0.7), (x, 1.34, z), sides=8) for x, z in ((-0.34, 1.6), (0.34, 1.7), (0, 2.2))), flower("pink", (-0.3, 1.66, 1.9), 0.4), flower("white", (0.34, 1.66, 2.0), 0.4))
    return whole(boiler, funnel, base, wagon, ball("yellow", (0.3, 0.36, 0.3), (0, 1.66, -1.4), sides=8), *wheels((1.9, 0.0, -1.9), 0.42, "yellow", 0.72), *cockpit("yellow", 0.82, 1.12))


def watering_can(colour="#8CC63F"):
    tank = whole(ball(colour, (1.66, 1.3, 2.9), (0, 0.9, 1.2), sides=14), hoop("cream", 1.1, 1.1, 0.16, 1.36, 1.7), ball("#5DBCE0", (0.96, 0.2, 0.96), (0, 1.34, 1.7), sides=10))
    spout = rod(colour, [(0, 0.6, -0.4, 0.5), (0, 0.8, -1.5, 0.42), (0, 1.16, -2.2, 0.36)], 0.4, 8)
    rose = post("yellow", 0.5, 0.34, (0, 1.1, -2.2), (-62, 0, 0), top=0.86, sides=12)
    base = lying("cream", oblong(1.5, 5.4, 0.5), 0.26, 0.36, 0.1)
    return whole(tank, spout, rose, base, *wheels((1.7, -1.7), 0.42, colour, 0.7), *cockpit("yellow", 0.86, 1.12))


FLEETS = {
    "summer": {
        "main duck": duck,
        "two scooter blue": lambda: scooter("blue"), "two scooter pink": lambda: scooter("pink"), "two ring": lambda: swim_ring("red", "white"),
        "two ring green": lambda: swim_ring("green", "cream"), "two bathtub": bathtub,
        "three mattress": lambda: mattress("pink"), "three mattress violet": lambda: mattress("violet"), "three speedboat": lambda: speedboat("#F4604C"), "three raft": raft,
    },
    "autumn": {
        "main ladybird": ladybird,
        "two tractor green": lambda: tractor("green"), "two tractor blue": lambda: tractor("#4C8FE8", "cream"), "two pumpkin": pumpkin, "two barrow": barrow,
        "three hay": hay_cart, "three logs": log_truck, "three fruit": fruit_cart,
    },
    "winter": {
        "main penguin": penguin,
        "two sledge": lambda: sledge("green"), "two sledge violet": lambda: sledge("violet"), "two snowmobile": lambda: snowmobile("#F2548B"), "two snowmobile blue": lambda: snowmobile("blue"),
        "two present": lambda: present("#37B7A5", "yellow"),
        "three bobsleigh": lambda: bobsleigh("blue"), "three bobsleigh green": lambda: bobsleigh("green", "yellow"), "three sleigh": sleigh, "three plough": plough,
    },
    "spring": {
        "main bunny": bunny,
        "two buggy blue": lambda: buggy("#4C8FE8"), "two buggy yellow": lambda: buggy("yellow", "white"), "two basket": basket, "two skate": lambda: skate("violet"), "two skate mint": lambda: skate("#37B7A5"),
        "three bus": flower_bus, "three train": garden_train, "three can": watering_can,
    },
}


def make():
    for season, fleet in FLEETS.items():
        write(f"models/vehicles/{season}.glb", {name: build().shaded(0.84, 1, 0.8) for name, build in fleet.items()})
