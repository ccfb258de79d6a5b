"""A road through all seasons, seen from above, and the toy cars on it. x leads along the road, z across it; the viewer stands at -z."""
import random

import solid
from lands import beach_ball, bed, bucket, flower, gift, gourd, hive, igloo, lounger, oblong, palm, parasol, pine, pond, round_tree, sand_castle, scarecrow, snow_friend, straw_roll
from normal import bench, blocks_tower, chalk_sun, clock_tower, fence, hopscotch, ice_parlour, slide, swing, town_house, toy_shop
from parts import *
from rooms import both
from shapes import cheeks, cockpit, eyes, hoop, lying, star_shape

NEAR, FAR = -1.75, 5.15      # edges of the road
LANES = (-0.8, 0.8, 2.6, 4.2)
MIDDLE = 1.7                 # cars come towards the player beyond it
WIDE, FRONT, BACK = 20, -10, 27
EYES = [(x, y, -12.3) for x in (-60, 60) for y in (17, 22)]  # the camera flies along the road


def patch(colour, left, near, right, far, y=0.0):
    return outwards(Solid([(left, y, near), (right, y, near), (right, y, far), (left, y, far)], [(0, 1, 0)] * 4, [(0, 1, 2), (0, 2, 3)], colour))


def blot(colour, x, z, wide, deep, y=0.02, corners=20):
    edge = [(x + math.cos(math.tau * i / corners) * wide / 2, y, z + math.sin(math.tau * i / corners) * deep / 2) for i in range(corners)]
    return outwards(Solid(edge, [(0, 1, 0)] * corners, [(0, i, i + 1) for i in range(1, corners - 1)], colour))


def road(kerb, *drawn, asphalt="#A9AFCC", lane="#B1B7D2", line="white"):
    """`drawn` is what children have chalked on it."""
    x = WIDE / 2
    parts = [patch(asphalt, -x, NEAR, x, FAR, 0.0), *(patch(lane, -x, z - 0.5, x, z + 0.5, 0.004) for z in LANES)]
    parts += [patch("#FFD23F", -x, MIDDLE + s * 0.1 - 0.045, x, MIDDLE + s * 0.1 + 0.045, 0.01) for s in SIDES]
    parts += [patch(line, -x + 2 * i + 0.45, z - 0.05, -x + 2 * i + 1.55, z + 0.05, 0.01) for i in range(10) for z in (0.0, 3.4)]
    for z in (NEAR - 0.14, FAR + 0.14):
        parts += [box(kerb[i % 2], (1.98, 0.2, 0.3), (-x + 2 * i + 1, 0.04, z), bevel=0.07) for i in range(10)]
    return whole(*parts, *drawn)


def chalk(thing, x, z, size):
    """Flat, so it is laid down without the thickness of paint; small and pale, so that nobody takes it for a prize."""
    thing = thing.scale(0.75 * size, 1, 0.75 * size).at(x, 0, z)
    thing.colours = thing.colours + (rgb("#B1B7D2") - thing.colours) * 0.6
    thing.points[:, 1] = 0.012 + (thing.points[:, 1] - thing.points[:, 1].min()) * 0.5
    return thing


def heart():
    points = [(16 * math.sin(t) ** 3 / 17, (13 * math.cos(t) - 5 * math.cos(2 * t) - 2 * math.cos(3 * t) - math.cos(4 * t)) / 17) for t in (math.tau * i / 24 for i in range(24))]
    return whole(painted("#FF9EBB", points), painted("#FFD0DE", [(x * 0.7, z * 0.7) for x, z in points], raised=0.03))


def rainbow():
    return whole(*(painted(c, [*((r * math.cos(a), r * math.sin(a)) for a in np.linspace(0, math.pi, 14)), *(((r - 0.22) * math.cos(a), (r - 0.22) * math.sin(a)) for a in np.linspace(math.pi, 0, 14))]) for c, r in (("#FF8F9E", 1.4), ("#FFD07A", 1.18), ("#9FE3A8", 0.96), ("#9CCBFF", 0.74))))


def snowflake():
    return whole(*(painted("white", soft(rectangle(-0.06, 0, 0.06, 1.1), 0.03, 1), turn=60 * i) for i in range(6)), *(painted("white", [(-0.05, 0.6), (0.05, 0.6), (0.3, 0.95), (0.2, 0.98)], turn=60 * i) for i in range(6)))


def land(colour, blots, seed):
    """Both sides of the road, with spots so that they are seen to pass."""
    chance, x = random.Random(seed), WIDE / 2
    parts = [patch(colour, -x, FRONT, x, NEAR, -0.02), patch(colour, -x, FAR, x, BACK, -0.02)]
    for i in range(46):
        z = chance.uniform(FRONT, NEAR - 1) if i % 3 == 0 else chance.uniform(FAR + 0.8, 20)
        parts.append(blot(blots[i % len(blots)], chance.uniform(-x + 1, x - 1), z, chance.uniform(0.5, 1.7), chance.uniform(0.4, 1.0), -0.012))
    return whole(*parts)


def put(thing, x, z, size=0.5, turn=0):
    return thing.scale(size).turn(0, turn, 0).at(x, 0, z)


def row(make, places, size=0.5):
    return [put(make(i), x, z, size, 37 * i) for i, (x, z) in enumerate(places)]


def border(colour, second):
    """Where the next season begins."""
    return [ball(colour if i % 2 else second, (1.0, 0.86, 1.05), (-WIDE / 2, 0.22, z), sides=22) for i, z in enumerate([*np.arange(FRONT + 0.6, NEAR - 0.7, 0.86), *np.arange(FAR + 0.9, 20, 0.9)])]


def little_tree(leaf, size=1.0, fruit=None):
    dots = [dome(fruit, 0.2, p, sides=10) for p in ((-0.5, 1.75, -0.55), (0.4, 2.0, -0.55), (0.1, 1.5, -0.85), (0.75, 1.6, -0.3))] if fruit else []
    return whole(post("brown", 0.3, 1.0, sides=6), ball(leaf, (1.7, 1.6, 1.7), (0, 1.7, 0), sides=18), ball(mix(leaf, "white", 0.14), (1.0, 0.9, 1.0), (-0.2, 2.2, -0.2), sides=14), *dots).scale(size)


def spring():
    leaves = ("#FFB3CF", "#7ED07E", "#FFC9DD", "#6CC56E")
    far = [(-8.6, 8.6), (-5.4, 7.0), (1.0, 8.8), (8.2, 7.4), (4.6, 10.6), (-2.4, 11.2), (-7.2, 13), (8.4, 13.6), (1.4, 15)]
    return [land("#A9E08E", ("#9AD77F", "#B8E89F"), 1), road(("white", "#FFB8CF"), chalk(heart(), 3.4, 0.8, 0.62), chalk(hopscotch(), -6, 3.4, 0.42)), border("#6CC56E", "#FFB3CF"), *row(lambda i: little_tree(leaves[i % 4], 1.5), far, 1),
            put(pond((0, 0, 0)), -1.8, 7.5, 0.85), put(bed((0, 0, 0), 3.4, 1.5, 2), 5.0, 6.9, 0.75), put(bed((0, 0, 0), 3.4, 1.5, 4), -6.8, -3.3, 0.6), put(hive((0, 0)), 8.9, 10.2, 0.6), put(bench(), 2.5, 6.3, 0.5, 180),
            *(flower(("white", "#FFE3EF", "#CDB8F5", "yellow")[i % 4], (x, 0.05, z), 0.42) for i, (x, z) in enumerate(((-8.8, -2.9), (-3.6, -2.7), (-2.2, -3.5), (0.4, -2.8), (2.0, -3.6), (4.4, -2.8), (6.2, -3.5), (8.4, -2.9), (-4.4, 6.2), (0.9, 6.4), (7.8, 5.9), (-0.2, 9.4), (6.6, 8.8)))),
            *row(lambda i: little_tree(leaves[i % 4], 1.1), ((3.6, -5.2), (-4.6, -5.4), (8.8, -5.6), (-7.8, -8.2), (0.2, -7.8), (6.0, -8.6)), 1),
            put(bench(), -3.4, -7.4, 0.5)]


def summer():
    sea = [patch("#5CC4EA", -WIDE / 2, 9.6, WIDE / 2, BACK, 0.0), *(blot("white", -9 + 3 * i, 9.6 + 0.2 * (-1) ** i, 3.8, 0.7, 0.01) for i in range(7)), *(blot("#8AD9F2", x, z, 1.8, 0.24, 0.012) for x, z in ((-7, 11.2), (-2, 12.4), (3, 11), (7.6, 12.8), (0.4, 14.5), (-5.4, 15), (5.6, 15.6)))]
    boats = [put(whole(slab(c, soft([(-0.95, 0.42), (0.95, 0.42), (0.6, -0.1), (-0.6, -0.1)], 0.1), 0.7, bevel=0.12), rod("wood", [(0, 0.3, 0), (0, 2.0, 0)], 0.09, 5), slab("white", soft([(0.1, 0.62), (0.82, 0.62), (0.1, 1.9)], 0.05, 2), 0.08, bevel=0.03)), x, z, 1.0) for c, x, z in (("red", -4.5, 12.8), ("yellow", 4.8, 13.4))]
    return [land("#F6DDA6", ("#F0D394", "#FAE6BC"), 2), road(("white", "#7CC9E6"), chalk(chalk_sun(), -3.4, 3.4, 0.34), chalk(rainbow(), 5.2, -0.9, 0.6)), *sea, *boats, border("#F0CE8A", "#F8E2B4"), put(parasol("#F2548B", "white", (0, 0, 0)), -6.6, 7.4, 0.62), put(parasol("#2F80ED", "white", (0, 0, 0)), 2.4, 7.6, 0.62), put(lounger("#F2548B", (0, 0, 0)), -4.8, 7.4, 0.6, 20), put(lounger("#2F80ED", (0, 0, 0)), 4.2, 7.5, 0.6, -16),
            put(palm((0, 0, 0), 4.2, 1), -9.0, 7.8, 0.72), put(palm((0, 0, 0), 4.6, 2), 7.6, 7.2, 0.72), put(palm((0, 0, 0), 4.4, 3), -1.2, 8.2, 0.66), put(sand_castle((0, 0, 0)), 0.4, 6.6, 0.62), put(beach_ball((0, 0)), -2.8, 6.5, 0.6), put(bucket((0, 0, 0)), 1.6, 6.2, 0.5),
            put(beach_ball((0, 0)), 5.2, -3.2, 0.6), put(sand_castle((0, 0, 0)), -6.4, -3.5, 0.56), put(palm((0, 0, 0), 3.6, 5), 8.6, -5.2, 0.5), put(palm((0, 0, 0), 3.8, 6), -5.0, -8.0, 0.6), put(parasol("#FFC21A", "white", (0, 0, 0)), 0.8, -7.2, 0.6), put(lounger("#FF8C1A", (0, 0, 0)), 2.6, -7.0, 0.6, -14),
            put(parasol("#3DBB5E", "white", (0, 0, 0)), -8.6, -6.2, 0.55), put(bucket((0, 0, 0)), -2.2, -6.0, 0.55), *(lying(c, Polygon(star_shape(0.3, 0.14)).buffer(0.04), 0.1, 0, 0.03).at(x, 0, z) for c, x, z in (("orange", -2.4, -2.9), ("pink", 1.6, -3.3), ("orange", 8.4, 6.1), ("violet", -8.4, -2.8)))]


def autumn():
    gold, red, amber = ("#F5A623", "#E8871E"), ("#E2572B", "#F07A3A"), ("#F2C14E", "#E9A23B")
    far = ((-8.4, 8.2), (-3.4, 9.6), (3.0, 8.4), (8.0, 9.0), (-6.2, 12.6), (5.4, 12.4), (0, 14.2), (9, 14))
    field = [*(patch("#D9B45E", -5.6, 6.4 + 0.5 * i, -0.4, 6.66 + 0.5 * i, 0.0) for i in range(4))]
    return [land("#D8D27A", ("#CDC46A", "#E2DC8E"), 3), road(("white", "#F5A05A"), *(blot(c, x, z, 0.5, 0.32, 0.012, 7) for c, x, z in (("#F2A03D", -8, -1.2), ("#E8693A", -7.2, 4.6), ("#F2C14E", -2.2, 0.9), ("#E8693A", 0.6, 2.4), ("#F2A03D", 2.8, -0.7), ("#F2C14E", 6.6, 4.2), ("#E8693A", 8.2, 0.4), ("#F2A03D", 4.8, 3.2), ("#F2C14E", -4.6, 2.2)))), *field, border("#E8871E", "#E2572B"), *row(lambda i: round_tree((gold, red, amber)[i % 3], (0, 0, 0), 1, i), far, 0.66), put(scarecrow((0, 0, 0)), -2.9, 6.9, 0.66),
            put(straw_roll((0, 0), 30), 1.4, 6.9, 0.62), put(straw_roll((0, 0), 80), 2.8, 6.3, 0.56), put(straw_roll((0, 0), 10), 6.2, 6.6, 0.62), *(put(gourd((0, 0, 0)), x, z, s, 40 * x) for x, z, s in ((-7.4, 6.2, 0.66), (-6.7, 6.5, 0.5), (4.6, 6.1, 0.7), (-4.4, -3.0, 0.66), (-3.6, -3.3, 0.5), (6.4, -3.2, 0.7), (7.2, -2.9, 0.5))),
            put(round_tree(red, (0, 0, 0), 1, 9), 1.8, -5.4, 0.5), put(round_tree(gold, (0, 0, 0), 1, 8), -8.2, -5.4, 0.5), put(round_tree(amber, (0, 0, 0), 1, 7), -3.0, -8.2, 0.6), put(round_tree(red, (0, 0, 0), 1, 6), 6.4, -7.8, 0.6), put(straw_roll((0, 0), 40), 3.4, -6.4, 0.6), put(straw_roll((0, 0), 70), -5.6, -6.2, 0.56),
            put(gourd((0, 0, 0)), 0.6, -7.6, 0.7), put(fence(), -0.6, -3.4, 0.62), put(fence(), 2.5, -3.4, 0.62)]


def winter():
    far = ((-8.6, 8.0), (-5.6, 9.8), (4.4, 9.4), (8.2, 7.8), (-1.2, 11.6), (-8, 13.6), (6.6, 13.4), (2.2, 14.6))
    lake = [blot("#BFE6F7", 0.4, 8.0, 5.6, 2.4, 0.0, 32), blot("#D6F1FB", 0.1, 8.1, 3.8, 1.4, 0.01, 28)]
    return [land("#EFF8FF", ("#E0F0FB", "#FFFFFF"), 4), road(("white", "#8FC7F2"), chalk(snowflake(), -4.2, 0.0, 0.7), chalk(snowflake(), 5.4, 3.4, 0.7)), *lake, border("white", "#E3F2FC"), *row(lambda i: pine((0, 0, 0), 1), far, 0.62), put(snow_friend((0, 0, 0)), -4.4, 7.0, 0.7), put(snow_friend((0, 0, 0), "blue"), 5.2, 6.9, 0.6), put(igloo((0, 0, 0)), -7.0, 6.9, 0.56, 20),
            put(gift("red", "yellow", (0, 0, 0)), 7.0, 6.3, 0.8, 20), put(gift("violet", "white", (0, 0, 0)), 7.8, 6.6, 0.6, -20), put(pine((0, 0, 0), 1), -6.6, -4.4, 0.42), put(pine((0, 0, 0), 1), 3.6, -4.8, 0.42), *row(lambda i: pine((0, 0, 0), 1), ((-8.4, -8.0), (-0.8, -8.2), (7.2, -7.8)), 0.56), put(snow_friend((0, 0, 0), "green"), -4.2, -6.8, 0.6), put(gift("yellow", "red", (0, 0, 0)), 3.2, -7.2, 0.7, 30),
            put(gift("green", "red", (0, 0, 0)), -2.4, -3.0, 0.7, 14), put(gift("blue", "white", (0, 0, 0)), 7.6, -3.1, 0.7, -24),
            *(ball("white", (1.7, 0.5, 0.9), (x, 0, z), sides=10) for x, z in ((-9, -3.2), (0.6, -3.4), (5.4, -2.9), (-1.6, 6.1), (2.8, 6.0), (9, 5.9)))]


def street_lamp():
    """Two globes under little hats, on one bent arm: from above it is known by them."""
    arm = rod("blue", [(math.cos(a), 3.6 + 0.9 * math.sin(a), 0) for a in np.linspace(-math.pi, 0, 13)], 0.2, 8)
    globes = [[ball("#FFD84A", 1.2, (s, 4.2, 0), sides=20), post("blue", 0.56, 0.2, (s, 3.56, 0), sides=12), lathe("blue", [(0.36, 0), (0.3, 0.12), (0, 0.3)], (s, 4.7, 0), sides=16)] for s in SIDES]
    return whole(post("blue", 0.95, 0.4, sides=16), rod("blue", [(0, 0.3, 0), (0, 3.6, 0)], 0.28, 10), ball("blue", 0.5, (0, 3.7, 0), sides=14), arm, *globes)


def town():
    """The toy town, where all the cars come from."""
    houses = ((lambda: town_house("#FFDD7A", "green", "white", "green", 1, 5.4), -8.0), (toy_shop, -4.2), (lambda: town_house("#8CC8F2", "red", "cream", "red", 1), -0.2), (ice_parlour, 3.6), (lambda: town_house("#C9B2F5", "pink", "cream", "violet", 1, 5.2), 7.4))
    walk = [patch("#FBE3C4", -WIDE / 2, FAR, WIDE / 2, 7.6, -0.005), patch("#FBE3C4", -WIDE / 2, -3.3, WIDE / 2, NEAR, -0.005), *(patch(("#F8DAB5", "#FFE9CB")[(i + k) % 2], -10 + i * 1.0 + 0.05, z, -10 + i + 0.95, z + 0.9, 0.0) for i in range(20) for k, z in enumerate((5.6, 6.6, -3.0)))]
    return [land("#A9E08E", ("#9AD77F", "#B8E89F"), 5), road(("white", "#F5858D"), *(patch("white", -0.9, z, 0.9, z + 0.42, 0.014) for z in np.arange(-1.55, 4.8, 0.86))), *walk, border("#5CC66A", "#7BD06E"), *(put(build(), x, 7.7, 0.46) for build, x in houses), *(put(street_lamp(), x, 5.9) for x in (-6.1, 1.7, 9.2)),
            *row(lambda i: little_tree(("#5CC66A", "#7BD06E", "#4FBF7C")[i % 3], 1.3, "red" if i % 2 else None), ((-9.4, 12.4), (-4.4, 13), (1.4, 12.6), (6.0, 13.2)), 1), *row(lambda i: little_tree(("#5CC66A", "#7BD06E")[i % 2], 0.8), ((-7.4, -4.2), (-2.6, -4.4), (2.2, -4.2), (7.0, -4.4), (-5.0, -6.6), (4.6, -6.8), (-8.6, -8.4), (0.0, -8.6), (8.4, -8.4)), 1),
            put(bench(), 2.2, -7.2, 0.5), 
            put(bench(), -0.2, -2.8, 0.5), put(blocks_tower(), 9.0, 12.0, 0.4), put(clock_tower(), -7.0, 13.6, 0.46)]


SEASONS = {"spring": spring, "summer": summer, "autumn": autumn, "winter": winter, "town": town}


# The cars are about two units long, look towards -z and stand on y 0.

def tyres(length=1.3, wide=0.94, radius=0.2, hub="white"):
    one = lathe("#4A4458", [(0, -0.08), (radius * 0.9, -0.08), (radius, 0), (radius * 0.9, 0.08), (radius * 0.55, 0.09, hub), (0, 0.1, hub)], sides=14)
    return [one.copy().turn(0, 0, -90 * s).at(s * wide / 2, radius, z * length / 2) for s in SIDES for z in SIDES]


def shell(colour, length=2.0, wide=1.04, high=0.42, corner=0.36):
    return lying(colour, oblong(wide, length, corner), high, 0.16, 0.15)


def cabin(colour, glass="#BDE9FA", length=1.0, wide=0.86, y=0.54, high=0.34, z=0.12):
    return whole(lying(glass, oblong(wide, length, 0.26), high, y, 0.1), lying(colour, oblong(wide * 0.9, length * 0.76, 0.22), 0.09, y + high - 0.03, 0.04).at(0, 0, z * 0.4)).at(0, 0, z)


def lamps(z=-0.98, y=0.4, apart=0.32):
    """Two eyes that look ahead and up."""
    return [*eyes(apart, y + 0.1, z + 0.06, 0.26, 40), rod("ink", [(apart * 0.5 * t, y - 0.06 - 0.05 * (1 - t * t), z + 0.0) for t in (-1, -0.4, 0.4, 1)], 0.05, 4)]


def basic(colour, roof=None):
    return whole(shell(colour), cabin(roof or colour), *tyres(), *lamps())


def taxi():
    checks = [box("ink" if i % 2 else "white", (0.12, 0.03, 0.12), (-0.3 + 0.12 * i, 0.95, 0.1 + 0.12 * k), bevel=0.01) for k in range(2) for i in range(k, 6, 2)]
    return whole(basic("yellow"), box("white", (0.4, 0.16, 0.18), (0, 0.98, -0.14), bevel=0.05), *checks)


def patched(solid, colour, chosen):
    """Other faces in another colour, with a sharp edge between them."""
    one, other = solid.copy(), solid.copy()
    one.faces, one.coats = solid.faces[~chosen], solid.coats[~chosen]
    other.faces, other.coats = solid.faces[chosen], solid.coats[chosen]
    other.colours[:] = rgb(colour)
    return whole(one, other)


def strawberry():
    on_top = lambda x, z: (x, 0.46 + 0.47 * math.sqrt(1 - (x / 0.54) ** 2 - z * z), z)
    seeds = [ball("#FFE38A", (0.09, 0.06, 0.13), on_top(0.4 * math.sin(a) * r, 0.7 * math.cos(a) * r), sides=6) for r, n in ((0.3, 3), (0.72, 7), (1.04, 10)) for a in (math.tau * (i + r) / n for i in range(n))]
    leaves = [ball("green", (0.2, 0.08, 0.46), (0.2 * math.sin(a), 0.84, 0.62 + 0.16 * math.cos(a)), (0, math.degrees(a), 0), 6) for a in (math.tau * i / 5 for i in range(5))]
    return whole(ball("#F0454F", (1.08, 0.94, 2.0), (0, 0.46, 0), sides=16), *seeds, *leaves, *tyres(), *lamps(-0.9, 0.42, 0.27))


def melon():
    body = ball("#3DBB5E", (1.1, 2.0, 0.96), sides=20).turn(-90, 0, 0).at(0, 0.46, 0)
    middle = body.points[body.faces].mean(1)
    body = patched(body, "#9BE88C", np.floor(np.arctan2(middle[:, 1] - 0.46, middle[:, 0]) / math.tau * 20 + 100).astype(int) % 2 == 0)
    return whole(body, cabin("#FF6B7A", length=0.8, wide=0.7, y=0.74, high=0.24, z=0.1), *tyres(hub="pink"), *lamps(-0.9, 0.42, 0.27))


def cheese():
    wedge = slab("#FFCB3D", soft([(-1.0, 0.18), (1.0, 0.18), (1.0, 0.98), (0.84, 0.98), (-1.0, 0.52)], 0.08), 1.04, bevel=0.1).turn(0, -90, 0)
    holes = [ball("#F2A91E", (w, 0.08, w), (x, 0.72 + 0.25 * z, z), (-14, 0, 0), 9) for x, z, w in ((-0.24, 0.1, 0.26), (0.22, 0.42, 0.3), (0.16, -0.26, 0.2), (-0.2, 0.66, 0.2))]
    mouse = whole(ball("#B8C4CE", (0.34, 0.3, 0.36), (0, 1.08, 0.62), sides=10), *(ball("rose", 0.16, (s * 0.15, 1.24, 0.66), sides=7) for s in SIDES), ball("pink", 0.07, (0, 1.1, 0.43), sides=5))
    return whole(wedge, *holes, mouse, *tyres(hub="red"), *lamps(-1.0, 0.36, 0.3))


def ice_van():
    cone = whole(lathe("wood", [(0.03, 0), (0.22, 0.42)], (0, 0, 0), sides=9), ball("rose", 0.5, (0, 0.5, 0), sides=10), ball("white", 0.36, (0, 0.76, 0), sides=9), ball("red", 0.13, (0, 0.96, 0), sides=6)).turn(-62, 0, 0).at(0, 1.06, 0.75)
    stripes = [box("white" if i % 2 else "pink", (1.14, 0.06, 0.2), (0, 0.98, -0.18 + 0.2 * i), bevel=0.02) for i in range(5)]
    return whole(shell("pink", 2.1, 1.06, 0.4), lying("#FF9EC0", oblong(1.02, 1.4, 0.26), 0.44, 0.54, 0.1).at(0, 0, 0.3), box("#BDE9FA", (0.86, 0.36, 0.1), (0, 0.72, -0.46), (-24, 0, 0), 0.04), *stripes, cone, *tyres(1.36), *lamps(-1.02))


def bus():
    return whole(lying("#FF8C1A", oblong(1.1, 2.6, 0.34), 0.78, 0.16, 0.16), lying("white", oblong(0.9, 2.2, 0.26), 0.08, 0.92, 0.03), *(box("#BDE9FA", (1.13, 0.26, 0.4), (0, 0.68, -0.7 + 0.52 * i), bevel=0.05) for i in range(4)), box("#BDE9FA", (0.86, 0.3, 0.08), (0, 0.7, -1.27), (-10, 0, 0), 0.04),
                 *(slab(c, Polygon(star_shape(0.2, 0.1)).buffer(0.02), 0.06, bevel=0.02).turn(90, 0, 0).at(0, 1.03, z) for c, z in (("pink", -0.6), ("blue", 0), ("green", 0.6))), *tyres(1.7), *lamps(-1.28, 0.36))


def frog():
    knobs = [whole(ball("#5CC66A", 0.42, (s * 0.3, 0.82, -0.5), sides=10), ball("white", (0.3, 0.3, 0.14), (s * 0.3, 0.92, -0.64), (40, 0, 0), 9), ball("#1E1414", (0.18, 0.2, 0.09), (s * 0.3, 0.95, -0.7), (40, 0, 0), 7).coat(GLOSS)) for s in SIDES]
    return whole(ball("#5CC66A", (1.12, 0.9, 2.0), (0, 0.42, 0), sides=16), *knobs, rod("#2F8F4A", [(0.36 * t, 0.56 - 0.06 * (1 - t * t), -0.88 + 0.1 * t * t) for t in (-1, -0.5, 0, 0.5, 1)], 0.06, 5), *(ball("#8BE08F", (0.34, 0.1, 0.3), (x, 0.84 - abs(z) * 0.12, z), sides=7) for x, z in ((0.12, 0.3), (-0.24, 0.1), (0.2, -0.1), (-0.1, 0.62))), *tyres(hub="yellow"))


def cow():
    spots = [ball("#5A4A55", (w, 0.07, w * 1.2), (x, y, z), sides=9) for x, y, z, w in ((-0.14, 0.95, 0.36, 0.36), (0.2, 0.95, 0.0, 0.28), (0.28, 0.58, 0.84, 0.3), (-0.26, 0.58, -0.66, 0.34), (0.24, 0.58, -0.56, 0.2))]
    spots += [ball("#5A4A55", (0.06, 0.26, 0.4), (s * 0.52, 0.38, z), sides=9) for s, z in ((-1, 0.1), (1, -0.2), (1, 0.3))]
    ears = [ball("white", (0.34, 0.12, 0.2), (s * 0.52, 0.86, -0.24), (0, 0, -s * 20), 7) for s in SIDES] + [rod("wood", [(s * 0.2, 0.9, -0.26), (s * 0.3, 1.12, -0.28)], 0.1, 5) for s in SIDES]
    return whole(basic("white", "white"), *spots, *ears, ball("rose", (0.6, 0.3, 0.24), (0, 0.36, -1.0), sides=9))


def police(van=False):
    body = whole(shell("white", 2.2 if van else 2.0, 1.06), shell("#2F5FC4", 0.9, 1.09, 0.43, 0.1).at(0, 0, 0.1), cabin("white", length=1.5 if van else 1.0, high=0.44 if van else 0.34, z=0.3 if van else 0.12))
    top = 1.02 if van else 0.92
    badge = slab("yellow", Polygon(star_shape(0.2, 0.1)).buffer(0.02), 0.05, bevel=0.02).turn(90, 0, 0).at(0, top + 0.02, 0.44)
    return whole(body, box("#43506B", (0.7, 0.08, 0.18), (0, top, 0.0), bevel=0.03), badge, *tyres(1.36), *lamps(-1.08 if van else -0.98))


def siren(side, top, shines=False):
    """One lamp on the roof."""
    colour = ("#FF5A6C" if side < 0 else "#4F9BFF") if shines else ("#B0606C" if side < 0 else "#6580B0")
    return ball(colour, (0.3, 0.24, 0.24), (side * 0.19, top + 0.12, 0.0), sides=9)


def roadster():
    """The baby's own car, open at the top."""
    seat = whole(lying("#8A4B2A", oblong(0.7, 0.9, 0.24), 0.12, 0.52, 0.03).at(0, 0, 0.22), box("#FFE3B8", (0.72, 0.4, 0.2), (0, 0.74, 0.72), (-12, 0, 0), 0.08))
    wheel = rod("ink", [(0.17 * math.cos(a), 0.17 * math.sin(a), 0) for a in (math.tau * i / 12 for i in range(12))], 0.05, 5, closed=True).turn(50, 0, 0).at(0, 0.82, -0.2)
    pane = box("#CFF1FF", (0.86, 0.3, 0.05), (0, 0.74, -0.42), (-28, 0, 0), 0.02)
    stripe = lying("white", oblong(0.3, 0.56, 0.1), 0.03, 0.575, 0.01).at(0, 0, -0.66)
    return whole(lying("red", oblong(1.12, 2.2, 0.44), 0.44, 0.16, 0.18), seat, wheel, pane, stripe, box("yellow", (0.96, 0.08, 0.28), (0, 0.86, 1.02), bevel=0.03), *(rod("yellow", [(s * 0.34, 0.55, 1.0), (s * 0.34, 0.84, 1.02)], 0.07, 4) for s in SIDES), *tyres(1.44, 1.04, 0.23, "yellow"), *lamps(-1.08))


CARS = {"taxi": taxi, "strawberry": strawberry, "melon": melon, "cheese": cheese, "ice": ice_van, "bus": bus, "frog": frog, "cow": cow}


def seasons():
    made = {}
    for name, build in SEASONS.items():
        ground, way, *things = build()
        made[name] = whole(*things) if solid.rough() else seen(whole(*things), *EYES), (0, 0, 0), None
        if not solid.rough():
            made[name + " ground"] = whole(ground, way), (0, 0, 0), name
    return made


def make():
    solid.BIG, solid.BIG_SIDES = 1.5, 17
    both("models/endless/road.glb", lambda: rounder(seasons, big=1.5, sides=24))
    cars = {name: build().shaded(0.84, 1, 0.8) for name, build in CARS.items()}
    for name, van, top in (("police car", False, 0.92), ("police van", True, 1.02)):
        cars[name] = police(van).shaded(0.84, 1, 0.8)
        for side, colour in ((-1, "red"), (1, "blue")):
            cars[f"{name} {colour}"] = siren(side, top)
            cars[f"{name} {colour} light"] = siren(side, top, shines=True).scale(1.02).coat(GLOW)
    write("models/endless/cars.glb", cars | {"roadster": roadster().shaded(0.84, 1, 0.8)})
