"""The landscape as one model. Empty parts tell where attractions stand; their size is that of their place."""
import math
import random

from shapely.geometry import Point, box as square
from shapely.ops import unary_union

import plan
import things
from clay import closely
from plan import spot
from playground import mat, pit
from tree import Part


def crowd(name, kinds, places, standing, shade=1.4, size=1.0, rng=None):
    """Several of a kind; equal ones share their mesh."""
    for i, (x, z, turn) in enumerate(places):
        big = round(size * (rng.uniform(0.85, 1.2) if rng else 1), 3)
        if shade:
            standing.append((x, z, shade * big))
        yield Part(name, kinds[i % len(kinds)], at=(x, 0, z), turn=(0, turn, 0), size=big)


def scattered(free, count, apart, rng, taken):
    """Random places in an outline, some way apart from each other."""
    left, low, right, high = free.bounds
    found = []
    for _ in range(9000):
        if len(found) == count:
            break
        x, z = rng.uniform(left, right), rng.uniform(low, high)
        if free.contains(Point(x, z)) and all(math.dist((x, z), p) > apart for p in taken):
            found.append((x, z, rng.uniform(0, 360)))
            taken.append((x, z))
    return found


def at(place, x=0.0, y=0.0, z=0.0):
    """A point beside a place given by angle and distance."""
    middle = spot(*place[:2])
    return middle[0] + x, y, middle[1] + z


def land():
    rng = random.Random(5)
    standing, taken = [], []
    grass, sand = plan.coast(plan.GRASS, 0.6), plan.coast(plan.SHORE - 4.5) - plan.coast(plan.GRASS + 1.5, 0.6)
    free = grass.buffer(-1.6) - plan.paths().buffer(1.4) - Point(plan.START).buffer(6) - square(-7, -60, 7, -28)
    sand = sand - square(-5, -72, 5, -48)
    behind = [plan.footprint(name) for name in plan.PLACES]

    cottages = [(*spot(a, 47.5), a) for a in (151, 161, 171, 189, 199)]
    taken += [(x, z) for x, z, _ in cottages]
    free = free - unary_union([Point(x, z).buffer(4.5) for x, z, _ in cottages]) - unary_union(behind).buffer(1.5)
    stalls = [(*spot(a, r), t) for a, r, t in ((168, 36.6, 168), (192, 36.6, 192), (45, 36.4, 45), (315.5, 37.2, 315.5))]
    free = free - unary_union([Point(x, z).buffer(3.4) for x, z, _ in stalls])

    parts = [Part("Ground", things.ground()), Part("Pier", things.pier()), Part("Fountain", things.fountain())]
    standing.append((0, 0, 4.4))
    parts += crowd("Cottage", [things.cottage(*c) for c in (("cream", "#F2686B", "blue"), ("#FFE3EC", "#6FA8F5", "orange"), ("#E3F4FF", "#F7A94B", "pink"))], cottages, standing, 3.6)
    parts += crowd("Stall", [things.stall("red", "sweets"), things.stall("blue", "ice")], stalls, standing, 2.6)
    parts += crowd("Balloons", [things.balloons()], [(-6.3, -16.4, 20)], standing, 1.0)
    outer = free - Point(0, 0).buffer(35) - unary_union(behind).buffer(3.4)
    parts += crowd("Tree", [things.round_tree("#5CCB74"), things.fir(), things.apple_tree(), things.round_tree("#7BD67F")], scattered(outer, 30, 4.4, rng, taken), standing, 1.9, 0.95, rng)
    parts += crowd("Hedge", [things.hedge()], scattered(free, 22, 3.2, rng, taken), standing, 1.3, 1, rng)
    parts += crowd("Flowers", [things.flowers(c, i) for i, c in enumerate(("pink", "yellow", "white", "#FF9A5A"))], scattered(free, 40, 2.3, rng, taken), standing, 0.9, 1, rng)
    lamps = [(*spot(a, plan.PROMENADE + plan.WAY / 2 + 0.6), 0) for a in (17, 47, 71, 93, 115, 138, 160, 200, 225, 247.5, 270.5, 293.5, 316.5, 344)]
    parts += crowd("Lamp", [things.lamp(6.6)], lamps, standing, 0.6)
    strings = [(lamps[i][:2], lamps[(i + 1) % len(lamps)][:2]) for i in range(len(lamps)) if i != 6]  # not across the way to the beach
    parts += crowd("Lamp", [things.lamp()], [(side * 3.9, z, 0) for side in (-1, 1) for z in (-19.5, -13)], standing, 0.6)
    parts.append(Part("Bunting", things.bunting(strings, 7.15)))  # above the camera that follows the baby
    guests = [[("bear", -0.55, False), ("bunny", 0.55, True)], [("cat", 0.3, True)], [("frog", -0.5, True), ("mouse", 0.5, False)]]
    parts += crowd("Bench", [things.bench(c, g) for c, g in zip(("#6FA8F5", "#F7A94B", "#F48FB0"), guests)], [(*spot(a, 9.3), a) for a in (27, 78, 129, 231, 282, 333)], standing, 1.5)
    palms = scattered(sand, 20, 9, rng, taken)
    parts += crowd("Palm", [things.palm()], palms, standing, 1.2, 1.05, rng)
    parts += crowd("Sunshade", [things.sunshade(c) for c in ("red", "blue", "orange")], [(*spot(a, 55.6), a + 180) for a in (166, 193, 204, 118, 243, 90, 272)], standing, 2.2)
    parts += crowd("Castle", [things.sand_castle()], [(*spot(a, 56), a) for a in (173, 250, 70)], standing, 2.0)
    parts += crowd("Rock", [things.rock("#AEBCC8", 1), things.rock("#C4CFD8", 2)], [(*spot(a, r), a) for a, r in ((40, 64), (75, 67), (140, 65), (215, 66), (300, 65), (335, 68), (20, 69), (262, 68))], [], 1, 1.4)

    parts.append(Part("Lighthouse", things.lighthouse(), at=(-62, -1, 66), size=1.15))
    parts += [Part("Far island", things.far_island(kind), at=at((a, d), 0, -0.6), turn=(0, a, 0), size=size)
              for kind, a, d, size in ((0, 17, 270, 1.5), (1, 333, 300, 1.7), (2, 74, 230, 1.1), (1, 200, 280, 1.5), (0, 255, 260, 1.4), (2, 140, 240, 1.2))]
    parts += [Part(f"Boat {i}", things.sail_boat(*colours)) for i, colours in enumerate((("red", "#FFE08A"), ("blue", "#FFC9D8"), ("green", "#FFFFFF")))]
    parts += [Part("Cloud", things.cloud()), Part("Gull", things.gull()), Part("Air balloon", things.air_balloon())]
    parts += [Part("Stage", things.talking_stage(), at=at(plan.PLACES["Talk"])), Part("Microphone", things.microphone(), at=at(plan.PLACES["Talk"], -1.3, 0.4, 0.5)),
              Part("Board", things.map_board(), at=at(plan.PLACES["Map"]), turn=(0, -14, 0))]

    for name, floor in ("Gym", mat), ("Toys", pit):
        parts.append(Part(name + " floor", closely(floor), at=at(plan.PLACES[name]), turn=(0, plan.PLACES[name][0] - 180, 0)))
    for name, (angle, distance, width, depth, height) in plan.PLACES.items():
        x, z = spot(angle, distance)
        place = Part(name, at=(x, 0, z), turn=(0, angle if distance > plan.PROMENADE else angle - 180, 0))
        place.size = (width, height, depth)
        parts.append(place)
    return parts, standing
