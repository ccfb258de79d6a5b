"""Where the vehicles stand, in four seasons: the frame of the board with its way out on the right, and the surroundings.

The board's middle is the origin, it reaches from -6 to 6, and z leads away from the viewer. The surroundings go round with the player,
the frame does not: so a strip straight out of the middle of each side stays free for the way out.
"""
import random

from shapes import *

EXIT = 1.0  # z of the row that leads out
HALF, EDGE = 6.0, 0.42


def frame(make):
    """Calls make(from, to) for every piece of the frame; points are (x, z)."""
    r = HALF + EDGE
    pieces = [((-r, r), (r, r)), ((-r, -r), (-r, r)), ((r, -r), (-r, -r)), ((r, EXIT + 1.12), (r, r)), ((r, -r), (r, EXIT - 1.12))]
    return whole(*(make(a, b) for a, b in pieces))


def lane(colour, arrow, length=4.6):
    """The way out: a strip of ground with arrows."""
    strip = lying(colour, oblong(length, 2.1, 0.5), 0.12, -0.04, 0.04).at(HALF + length / 2 - 0.1, 0, EXIT)
    tip = lambda x: lying(arrow, soft([(x - 0.5, -0.62), (x - 0.1, -0.62), (x + 0.5, 0), (x - 0.1, 0.62), (x - 0.5, 0.62), (x + 0.06, 0)], 0.07), 0.1, 0.06, 0.03).at(0, 0, EXIT)
    return whole(strip, *(tip(HALF + 0.9 + 1.15 * i) for i in range(3)))


def along(a, b, step):
    """Points between two others, evenly."""
    count = max(1, round(math.dist(a, b) / step))
    return [(a[0] + (b[0] - a[0]) * i / count, a[1] + (b[1] - a[1]) * i / count) for i in range(count + 1)]


def bar(colour, a, b, width, high, y=0.0, bevel=0.16):
    size = (abs(b[0] - a[0]) + width, high, abs(b[1] - a[1]) + width)
    return box(colour, size, ((a[0] + b[0]) / 2, y + high / 2, (a[1] + b[1]) / 2), bevel=bevel)


def scatter(count, make, near=7.6, far=22, seed=1):
    """Small things all around, but not on the board or on a way out."""
    chance, made = random.Random(seed), []
    while len(made) < count:
        x, z = chance.uniform(-far, far), chance.uniform(-near - 5, far)
        if max(abs(x), abs(z)) < near or min(abs(x), abs(z)) < 1.9:
            continue
        made.append(make(chance).turn(0, chance.uniform(0, 360), 0).at(x, 0, z))
    return made


# Summer: a swimming pool on the beach.

def pool_frame():
    edge = frame(lambda a, b: whole(bar("white", a, b, 0.78, 0.42), bar("#48B7E8", a, b, 0.34, 0.47)))
    return whole(edge, lane("#FFF6E3", "#48B7E8"))


def parasol(first, second, at, size=3.6, lean=9):
    top = lathe(first, [(0, 0.3), (size / 2, 0), (size * 0.42, 0.36), (size * 0.2, 0.82), (0, 0.98)], sides=16, crease=80)
    top = striped(top, (first, second), 8)
    return whole(top.at(0, 2.5, 0), ball(first, 0.28, (0, 3.5, 0), sides=6), rod("white", [(0, 0, 0), (0, 2.6, 0)], 0.14, 6)).turn(lean, 0, -lean).at(*at)


def palm(at, high=4.2, seed=0):
    chance = random.Random(seed)
    bend = chance.uniform(-0.9, 0.9)
    trunk = [rod("#B98552", [(bend * (i / 5) ** 2, high * i / 5, 0, 0.56 - 0.05 * i) for i in range(6)], 0.5, 8)]
    crown = []
    for i in range(7):
        a = math.tau * i / 7 + seed
        line = [(bend + r * math.cos(a), high + 0.34 - 0.2 * (r - 0.6) ** 2, r * math.sin(a)) for r in (0, 0.8, 1.6, 2.3)]
        crown.append(rod("#3FB56B" if i % 2 else "#57C77C", [(*p, w) for p, w in zip(line, (0.3, 0.66, 0.54, 0.08))], 0.5, 6).scale(1, 1, 1))
    nuts = [ball("#8A5430", 0.42, (bend + x, high + 0.06, z), sides=8) for x, z in ((0.26, 0.1), (-0.2, 0.22), (0.02, -0.28))]
    return whole(*trunk, *crown, *nuts).at(*at)


def lounger(colour, at, turn=0):
    frame_ = box("white", (1.24, 0.2, 2.6), (0, 0.4, 0), bevel=0.08)
    cloth = [box(colour if i % 2 else "white", (1.04, 0.14, 0.38), (0, 0.54, -1.1 + 0.38 * i), bevel=0.05) for i in range(6)]
    return whole(frame_, *cloth, ball("white", (0.86, 0.26, 0.4), (0, 0.7, 1.02), sides=8), *(box("white", (0.12, 0.4, 0.12), (x, 0.2, z), bevel=0.03) for x in (-0.5, 0.5) for z in (-1, 1))).turn(0, turn, 0).at(*at)


def beach_ball(at, size=1.1):
    return striped(ball("white", size, sides=18), ("red", "white", "#2F80ED", "white", "yellow", "white"), 6).turn(24, 0, 30).at(at[0], size / 2, at[1])


def sand_castle(at):
    sand = "#EBC67C"
    towers = [whole(post(sand, 0.8, high, (x, 0, z), sides=10, top=0.7), post(sand, 0.86, 0.2, (x, high, z), sides=10)) for x, z, high in ((-0.7, -0.4, 0.9), (0.7, -0.4, 0.9), (0, 0.5, 1.4))]
    flag = whole(rod("wood", [(0, 1.5, 0.5), (0, 2.3, 0.5)], 0.08, 5), slab("red", [(0, 0), (0.6, 0.2), (0, 0.4)], 0.07, (0, 1.86, 0.5), bevel=0.02))
    return whole(*towers, bar(sand, (-0.7, -0.4), (0.7, -0.4), 0.4, 0.6, bevel=0.1), flag).at(*at)


def shell(chance):
    return chance.choice((lambda: lying("orange", Polygon(star_shape(0.42, 0.2)).buffer(0.05), 0.14, 0, 0.05), lambda: ball("rose", (0.5, 0.2, 0.4), (0, 0.08, 0), sides=8), lambda: ball("#F3D79B", (0.9, 0.12, 0.7), (0, 0.02, 0), sides=8)))()


def bucket(at):
    return whole(post("red", 0.6, 0.7, top=0.86, sides=12), post("#EBC67C", 0.74, 0.1, (0, 0.62, 0), sides=12), rod("yellow", [(0.5, 0.08, 0.3), (1.2, 0.12, 0.5), (1.5, 0.1, 0.58, 0.4)], 0.14, 6)).at(*at)


def beach_towel(colour, at, turn):
    return whole(lying(colour, oblong(1.5, 2.8, 0.2), 0.1, 0, 0.03), lying("white", oblong(1.5, 0.4, 0.08), 0.12, 0, 0.03, 80)).turn(0, turn, 0).at(at[0], 0, at[1])


def ripple(chance):
    """The wind has drawn lines in the sand."""
    lines = [(0.55 * k, chance.uniform(0.7, 1.2), chance.uniform(-0.3, 0.3)) for k in range(3)]
    return whole(*(rod("#EACD98", [(side + long * (i / 2 - 1), -0.06, z + 0.14 * math.sin(1.6 * i), 0.02 if i in (0, 4) else 0.26) for i in range(5)], 0.26, 5) for z, long, side in lines))


def pool_around():
    towels = [beach_towel("#FF8FB0", (-9.7, -4.4), 14), beach_towel("#7B4DDB", (10.4, 6.4), -20)]
    return whole(parasol("#F2548B", "white", (-10.6, 0, 5.4)), parasol("#2F80ED", "white", (10.9, 0, -5.0), 3.4), parasol("yellow", "white", (-13.6, 0, 13.4), 3.8), lounger("#F2548B", (-7.6, 0, 8.6), 30), lounger("#2F80ED", (9.0, 0, -7.9), 160),
                 palm((-12.2, 0, 9.6), 4.4, 1), palm((12.6, 0, 9.2), 4.8, 2), palm((-14.4, 0, -5.6), 4.0, 3), palm((7.2, 0, 14.5), 4.6, 4), palm((-10.4, 0, 19), 4.4, 5), palm((15.5, 0, 17.5), 4.4, 6), beach_ball((8.9, 8.6)), beach_ball((-8.9, -7.6), 0.9), sand_castle((-10.4, 0, -8.2)), bucket((9.2, 0, -3.0)), *towels, *scatter(34, shell, seed=4),
                 *scatter(26, ripple, seed=9), sand_castle((-5.4, 0, -8.5)), bucket((-3.4, 0, -8.3)), beach_towel("#37B7A5", (4.6, -8.3), 84))


# Autumn: a yard among golden trees.

def yard_frame():
    def piece(a, b):
        posts = [post("#A8703E", 0.4, 0.86, (x, 0, z), sides=8) for x, z in along(a, b, 1.7)]
        return whole(*posts, bar("#D9A05F", a, b, 0.22, 0.2, 0.22, 0.07), bar("#D9A05F", a, b, 0.22, 0.2, 0.54, 0.07))
    return whole(frame(piece), lane("#E8C48A", "#C95A00"))


def round_tree(colours, at, size=1.0, seed=0):
    chance = random.Random(seed)
    trunk = rod("#8A5430", [(0, 0, 0, 0.7), (0.05, 1.4, 0, 0.5), (0, 2.2, 0, 0.4)], 0.5, 8)
    leaves = [ball(colours[i % len(colours)], chance.uniform(1.7, 2.2), (1.05 * math.cos(a) * r, 2.7 + up, 1.05 * math.sin(a) * r), sides=10)
              for i, (a, r, up) in enumerate([(math.tau * k / 5, 1, chance.uniform(-0.2, 0.2)) for k in range(5)] + [(0, 0, 0.9)])]
    return whole(trunk, *leaves).scale(size).at(*at)


def gourd(at, size=1.0):
    return whole(*(ball("orange" if i % 2 else "#F27C0C", (0.6, 0.86, 1.1), (0, 0.4, 0), (0, 36 * i, 0), 8) for i in range(5)), rod("green", [(0, 0.76, 0), (0.06, 1.02, 0.05)], 0.14, 5)).scale(size).at(*at)


def mushroom(chance):
    return whole(post("cream", 0.24, 0.36, sides=7), ball("red", (0.62, 0.42, 0.62), (0, 0.42, 0), sides=10), *(ball("white", 0.12, (0.18 * math.cos(a), 0.58, 0.18 * math.sin(a)), sides=5) for a in (0, 2.1, 4.2)))


def leaf(chance):
    return ball(chance.choice(("orange", "red", "yellow", "#C95A00")), (0.56, 0.07, 0.32), (0, 0.05, 0), sides=6)


def straw_roll(at, turn=0):
    return whole(lathe("#F2C14E", [(0, -0.7), (0.8, -0.7), (0.92, -0.56), (0.92, 0.56), (0.8, 0.7), (0, 0.7)], sides=14), hoop("#D99F28", 1.1, 1.1, 0.1, 0.72), hoop("#D99F28", 0.5, 0.5, 0.1, 0.72)).turn(90, turn, 0).at(at[0], 0.92, at[1])


def scarecrow(at):
    return whole(rod("wood", [(0, 0, 0), (0, 2.6, 0)], 0.2, 6), rod("wood", [(-1.2, 1.9, 0), (1.2, 1.9, 0)], 0.17, 6), ball("blue", (1.3, 1.4, 0.8), (0, 1.6, 0), sides=10), *(ball("blue", (0.9, 0.5, 0.5), (s * 0.8, 1.9, 0), sides=8) for s in (-1, 1)),
                 ball("#F0CFA0", 1.0, (0, 2.8, 0), sides=12), post("#D9A05F", 1.5, 0.14, (0, 3.1, 0.05), sides=12), post("#D9A05F", 0.8, 0.56, (0, 3.2, 0.05), top=0.3, sides=10), *eyes(0.2, 2.92, -0.42, 0.2, 10), *cheeks(0.34, 2.72, -0.4, 0.15, 10),
                 *(ball("#F2C14E", (0.4, 0.2, 0.2), (s * 1.34, 1.9, 0), sides=6) for s in (-1, 1))).at(*at)


def yard_around():
    gold, red, amber = ("#F5A623", "#E8871E"), ("#E2572B", "#F07A3A"), ("#F2C14E", "#E9A23B")
    trees = [round_tree(c, (x, 0, z), size, i) for i, (c, x, z, size) in enumerate(((gold, -12.6, 8.8, 1.15), (red, 12.8, 8.4, 1.1), (amber, -9.4, 12.8, 1.0), (amber, 13.8, -5.2, 1.0), (red, -14.4, -3.6, 1.05), (gold, 8.2, 14.2, 1.2), (red, -5.8, 18.4, 1.1), (gold, 15.6, 16, 1.2), (amber, -16, 16, 1.2)))]
    return whole(*trees, scarecrow((-8.0, 0, 6.7)), straw_roll((10.4, 4.4), 30), straw_roll((-10.8, 4.4), 80), straw_roll((9.4, -8.4), 10), gourd((9.0, 0, -3.3)), gourd((10.1, 0, -2.9), 0.8), gourd((-9.2, 0, -7.6), 1.2), gourd((-10.6, 0, -7.0), 0.8), gourd((9.0, 0, -5.0), 0.9),
                 gourd((-5.2, 0, -8.3), 1.2), gourd((-3.9, 0, -8.5), 0.8), gourd((4.4, 0, -8.2)), gourd((5.5, 0, -8.4), 0.7),
                 *scatter(12, mushroom, seed=3), *scatter(80, leaf, 7.2, seed=8))


def ambulance():
    body = whole(box("white", (1.9, 1.5, 2.6), (0, 1.2, 0.7), bevel=0.24), box("white", (1.8, 1.0, 1.5), (0, 0.94, -1.1), bevel=0.26), box("#BDE9FA", (1.4, 0.5, 0.1), (0, 1.3, -1.62), (-24, 0, 0), 0.04), box("red", (1.96, 0.24, 2.5), (0, 0.86, 0.7), bevel=0.06))
    cross = whole(box("red", (0.34, 0.1, 1.0), (0, 1.97, 1.0), bevel=0.03), box("red", (1.0, 0.1, 0.34), (0, 1.97, 1.0), bevel=0.03))
    lamps = [ball("#FFF3C4", 0.32, (s * 0.56, 0.8, -1.86), sides=8) for s in (-1, 1)]
    return whole(body, cross, *lamps, box("cream", (1.2, 0.1, 0.5), (0, 1.98, -0.2), bevel=0.04), *wheels((1.1, -1.2), 0.42, "cream", 0.86))


# Winter: an ice rink in the snow.

def rink_frame():
    def piece(a, b):
        heaps = [ball("white", (0.95, 0.8, 0.95), (x, 0.2, z), sides=10) for x, z in along(a, b, 0.74)]
        canes = [whole(striped(post("white", 0.26, 0.9, sides=8), ("red", "white"), 2), ball("red", 0.32, (0, 0.95, 0), sides=8)).at(x, 0.1, z) for x, z in along(a, b, 2.9)]
        return whole(*heaps, *canes)
    return whole(frame(piece), lane("#D5EBF8", "#2F80ED"))


def pine(at, size=1.0):
    tiers = [whole(lathe("#2F9E78", [(1.3 - 0.34 * i, 0), (1.2 - 0.34 * i, 0.16), (0.2, 1.36), (0, 1.4)], (0, 0.7 + 0.86 * i, 0), sides=12, crease=60), lathe("white", [(1.0 - 0.3 * i, 0.44), (0.9 - 0.3 * i, 0.58), (0.18, 1.42), (0, 1.5)], (0, 0.7 + 0.86 * i, 0), sides=12, crease=60)) for i in range(3)]
    return whole(post("#8A5430", 0.5, 0.9, sides=8), *tiers, lying("yellow", Polygon(star_shape(0.42, 0.2)).buffer(0.04), 0.16, 0, 0.05).turn(-60, 0, 0).at(0, 4.1, 0)).scale(size).at(*at)


def snow_friend(at, scarf="red", size=1.0):
    return whole(ball("white", 1.9, (0, 0.78, 0), sides=14), ball("white", 1.4, (0, 2.02, 0), sides=14), hoop(scarf, 1.04, 1.0, 0.3, 1.46), ball(scarf, (0.3, 0.8, 0.2), (0.44, 1.1, -0.72), (10, 0, 12), 8), post("orange", 0.2, 0.6, (0, 2.04, -0.66), (-84, 0, 0), top=0.05, sides=7),
                 *eyes(0.25, 2.26, -0.56, 0.24, 14), *cheeks(0.44, 2.0, -0.56, 0.18, 8), post("ink", 1.2, 0.14, (0, 2.56, 0.1), (-8, 0, 0), sides=12), post("ink", 0.8, 0.6, (0, 2.62, 0.1), (-8, 0, 0), sides=12),
                 *(rod("#8A5430", [(s * 0.7, 1.2, 0), (s * 1.4, 1.7, -0.1)], 0.1, 5) for s in (-1, 1))).scale(size).at(*at)


def igloo(at, turn=0):
    dome = lathe("#EAF6FF", [(1.9, 0), (1.86, 0.5), (1.5, 1.2), (0.8, 1.74), (0, 1.9)], sides=16, crease=80)
    lines = [hoop("#BCDDF2", 2 * r, 2 * r, 0.09, y) for r, y in ((1.86, 0.55), (1.5, 1.22))]
    door = whole(rod("#EAF6FF", [(-0.62, 0, -2.1), (-0.5, 0.7, -2.1), (0, 1.0, -2.1), (0.5, 0.7, -2.1), (0.62, 0, -2.1)], 0.5, 8), ball("#4C6A92", (1.0, 1.4, 0.5), (0, 0.2, -1.9), sides=10))
    return whole(dome, *lines, door).turn(0, turn, 0).at(*at)


def gift(colour, ribbon, at, size=0.9, turn=0):
    return whole(box(colour, (size, size * 0.8, size), (0, size * 0.4, 0), bevel=0.08), box(ribbon, (size * 0.2, size * 0.84, size * 1.04), (0, size * 0.41, 0), bevel=0.03), box(ribbon, (size * 1.04, size * 0.84, size * 0.2), (0, size * 0.41, 0), bevel=0.03),
                 *(ball(ribbon, (size * 0.4, size * 0.2, size * 0.26), (s * size * 0.2, size * 0.88, 0), (0, 0, s * 22), 6) for s in (-1, 1))).turn(0, turn, 0).at(*at)


def heap(chance):
    return ball("white", (chance.uniform(0.8, 2.2), 0.36, chance.uniform(0.8, 1.8)), (0, 0, 0), sides=10)


def rink_around():
    trees = [pine((x, 0, z), size) for x, z, size in ((-12.4, 8.6, 1.15), (-10.2, 11.8, 0.95), (12.8, 8.8, 1.1), (10.4, 12.4, 1.2), (-14.6, -3.8, 1.05), (14.0, -4.6, 1.0), (-6.6, 17, 1.2), (7.4, 18, 1.1), (16, 16, 1.3), (-16.5, 15.5, 1.3))]
    return whole(*trees, snow_friend((-8.0, 0, 6.5)), snow_friend((-10.6, 0, -2.6), "blue", 0.72), snow_friend((-9.2, 0, -3.6), "yellow", 0.5), igloo((12.4, 0, 6.6), 30), gift("red", "yellow", (-9.2, 0, -7.6), 1.1, 20), gift("violet", "white", (-10.5, 0, -7.0), 0.8, -14), gift("green", "red", (-9.9, 0, -8.9), 0.7, 40),
                 gift("blue", "white", (8.7, 0, -4.6), 0.9, 24), gift("red", "yellow", (5.4, 0, -8.4), 1.0, 16), gift("green", "white", (4.1, 0, -8.5), 0.8, -20), gift("violet", "yellow", (-5.2, 0, -8.4), 1.0, -12), *scatter(44, heap, seed=5))


# Spring: a garden.

def garden_frame():
    def piece(a, b):
        pickets = [slab("white", [(-0.17, 0), (0.17, 0), (0.17, 0.6), (0, 0.82), (-0.17, 0.6)], 0.14, (x, 0, z), (0, 0 if a[1] == b[1] else 90, 0), 0.04) for x, z in along(a, b, 0.62)]
        return whole(*pickets, bar("#F4EEE2", a, b, 0.1, 0.16, 0.24, 0.04))
    return whole(frame(piece), lane("#F3DDB2", "#3DBB5E"))


def tulip(chance):
    colour = chance.choice(("red", "yellow", "pink", "violet", "white"))
    return whole(rod("green", [(0, 0, 0), (0, 0.56, 0)], 0.09, 5), ball(colour, (0.36, 0.46, 0.36), (0, 0.72, 0), sides=7), ball("green", (0.12, 0.5, 0.24), (0.12, 0.26, 0), (0, 0, -20), 6))


def daisy(chance):
    return flower(chance.choice(("white", "#FFE3EF", "#CDB8F5")), (0, 0.08, 0), chance.uniform(0.34, 0.54))


def bed(at, wide, deep, seed):
    chance = random.Random(seed)
    rim = lying("#A8703E", oblong(wide, deep, 0.3), 0.24, 0, 0.08)
    plants = [tulip(chance).at(x, 0.2, z) for x in np.arange(-wide / 2 + 0.4, wide / 2 - 0.2, 0.62) for z in np.arange(-deep / 2 + 0.4, deep / 2 - 0.2, 0.62)]
    return whole(rim, lying("#7A4A2B", oblong(wide - 0.3, deep - 0.3, 0.2), 0.28, 0, 0.04), *plants).at(*at)


def hive(at):
    return whole(lathe("#F2C14E", [(0, 0), (0.8, 0), (0.94, 0.36), (0.86, 0.4), (0.92, 0.76), (0.76, 0.8), (0.76, 1.14), (0.5, 1.2), (0.46, 1.46), (0, 1.6)], sides=14, crease=30), ball("#5A3B4A", 0.42, (0, 0.5, -0.82), sides=8)).at(at[0], 0.5, at[1]) + post("wood", 1.4, 0.5, (at[0], 0, at[1]), sides=10)


def pond(at):
    stones = [ball(chance_colour, (0.8, 0.46, 0.7), (2.2 * math.cos(a), 0.1, 1.5 * math.sin(a)), (0, 50 * i, 0), 7) for i, (a, chance_colour) in enumerate((math.tau * k / 14, ("#C9CFD6", "#B8C4CE", "#DADFE4")[k % 3]) for k in range(14))]
    lilies = [whole(post("#3FB56B", 0.7, 0.06, (x, 0.12, z), sides=10), flower("pink", (x, 0.24, z), 0.4)) for x, z in ((-0.9, 0.3), (0.7, -0.4))]
    return whole(lying("#6CC8EE", oblong(4.2, 2.8, 1.3), 0.14, 0, 0.04), *stones, *lilies).at(*at)


def garden_around():
    pinks, whites = ("#FFB3CF", "#FF9EC0"), ("#FFFFFF", "#FFE3EF")
    trees = [round_tree(c, (x, 0, z), size, i + 20) for i, (c, x, z, size) in enumerate(((pinks, -12.4, 8.8, 1.15), (whites, 12.8, 8.6, 1.1), (pinks, 9.4, 13.2, 1.0), (("#6CC56E", "#4FA84A"), -14.2, -4.0, 1.0), (pinks, 14.0, -4.8, 0.95), (whites, -8.4, 13.8, 1.15), (("#6CC56E", "#57B85C"), -5.6, 18.6, 1.1), (("#6CC56E", "#4FA84A"), 15.8, 16.4, 1.3), (pinks, -16.2, 16, 1.25)))]
    return whole(*trees, bed((-7.8, 0, 8.8), 2.8, 1.8, 1), bed((9.2, 0, -8.6), 3.6, 1.6, 2), bed((-9.4, 0, -8.4), 3.4, 1.6, 3), hive((11.4, 4.2)), hive((12.6, 5.2)), pond((10.6, 0, 9.0)), bed((-4.6, 0, -8.2), 3.0, 1.2, 4), bed((4.6, 0, -8.2), 3.0, 1.2, 5), bed((-10.3, 0, -3.2), 2.2, 2.6, 6), *scatter(70, daisy, 7.2, seed=6))


# Behind the board, always: a little stage for the magic box.

def stage():
    """Its middle is where the surprise dances. It stands near the camera: everything is round."""
    floor = whole(lathe("#7B4DDB", [(0, 0), (2.62, 0), (2.74, 0.05), (2.78, 0.14), (2.76, 0.3), (2.7, 0.38), (2.6, 0.42), (0, 0.42)], sides=96, crease=40), hoop("yellow", 5.3, 5.3, 0.17, 0.43, sides=14, count=96),
                  *(ball("#FFF3C4", 0.2, (2.8 * math.sin(a), 0.2, -2.8 * math.cos(a)), sides=18).coat(GLOW) for a in np.linspace(-1.5, 1.5, 17)),
                  lying("#A489F0", Polygon(star_shape(2.0, 1.06)).buffer(0.16, 12), 0.06, 0.39, 0.03))
    count = 41
    back = []
    for i in range(count):
        a = math.radians(-104 + 208 * i / (count - 1))
        x, z = math.sin(a), math.cos(a)
        back.append(rod(("#F2548B", "#E94781")[i % 2], [(5.2 * x, 0, 3.6 * z, 0.66), (5.15 * x, 3.5, 3.55 * z, 0.6), (5.2 * x, 8.4, 3.6 * z, 0.56)], 0.6, 18))
    lamps = []
    for a, y, size in ((-0.98, 4.9, 0.42), (-0.5, 3.5, 0.3), (-0.42, 5.6, 0.34), (0.46, 5.3, 0.42), (0.6, 3.4, 0.3), (1.0, 4.6, 0.36), (-1.3, 2.9, 0.32), (1.28, 2.8, 0.34)):
        for part, ahead, colour, coat in ((1, 0, "#FFB92E", VINYL), (0.74, 0.06, "#FFE78F", GLOW)):
            outline = Polygon(star_shape(size * part, size * part * 0.5)).buffer(size * 0.16, 10)
            lamps.append(slab(colour, outline, 0.16, (4.62 * math.sin(a) - ahead * math.sin(0.8 * a), y, 3.05 * math.cos(a) - ahead * math.cos(0.8 * a)), (0, math.degrees(a) * 0.8, 0), 0.05).coat(coat))
    return whole(floor, *back, *lamps)


def box_base():
    return whole(box("blue", (2.3, 1.7, 2.3), (0, 0.85, 0), bevel=0.16), *(box("yellow", (0.34, 1.74, 2.34) if i else (2.34, 1.74, 0.34), (0, 0.87, 0), bevel=0.05) for i in (0, 1)), *(slab("white", Polygon(star_shape(0.3, 0.14)).buffer(0.03), 0.1, (s * 0.68, 0.9, -1.16), bevel=0.03) for s in (-1, 1)))


def box_top():
    return whole(box("#4C9BF5", (2.6, 0.5, 2.6), (0, 1.9, 0), bevel=0.14), *(box("yellow", (0.36, 0.54, 2.64) if i else (2.64, 0.54, 0.36), (0, 1.9, 0), bevel=0.05) for i in (0, 1)),
                 *(ball("yellow", (0.95, 0.5, 0.56), (s * 0.52, 2.36, 0), (0, 0, s * 22), 10) for s in (-1, 1)), ball("orange", 0.42, (0, 2.3, 0), sides=8))


PLACES = {
    "summer": {"frame": pool_frame, "around": pool_around},
    "autumn": {"frame": yard_frame, "around": yard_around, "ambulance": ambulance},
    "winter": {"frame": rink_frame, "around": rink_around, "snowball": lambda: ball("white", 1.3, (0, 0, 0), sides=14)},
    "spring": {"frame": garden_frame, "around": garden_around},
}


def make():
    for season, things in PLACES.items():
        write(f"models/vehicles/place_{season}.glb", {name: build() for name, build in things.items()})
    write("models/vehicles/stage.glb", {"stage": stage(), "base": box_base(), "top": box_top()})
