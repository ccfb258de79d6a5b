"""The landscapes round a course, each as a model and a picture that tells its shaders how far every spot lies from road and water."""
import math
import random

import numpy as np
from PIL import Image
from scipy.ndimage import distance_transform_edt, gaussian_filter
from shapely.geometry import Point, Polygon
from shapely.ops import unary_union

import clay
import banks
import things as island
from clay import ball, box, melt, rod, sheet, slab, star, tube, unit
from course import CONTENT, Course
from land import crowd, scattered
from riders import rider
from tree import Part
from turf import mask

SPAN, SIZE, FINER = 440.0, 1024, 2      # units across the picture; its pixels, and how many more are drawn
REACH, ROADSIDE = 12.0, 4.2             # the distance from a coast, and from the road's edge, that full colour stands for
WATER = 0.3
CELL, CELLS = 4.0, 10                   # of the ground; a piece of it has so many cells to a side
NEAR = 20                               # least sides of a round thing with radius 1 beside the course
CHEERS = ["bear", "bunny", "cat", "chick", "frog", "pig", "panda", "mouse"]


def distances(shape):
    """Units to the edge of a shape: positive inside."""
    inside = mask(shape, SIZE * FINER, SPAN)
    away = (distance_transform_edt(inside) - distance_transform_edt(~inside)) * SPAN / SIZE / FINER
    return gaussian_filter(away, 2).reshape(SIZE, FINER, SIZE, FINER).mean((1, 3))


def from_line(ring, half):
    """The same for a lane round a line, exactly: its edges are seen from near by."""
    z, x = np.meshgrid((0.5 - (np.arange(SIZE) + 0.5) / SIZE) * SPAN, ((np.arange(SIZE) + 0.5) / SIZE - 0.5) * SPAN, indexing="ij")
    nearest = np.full((SIZE, SIZE), 1e9)
    points = np.array(ring.coords)
    for (ax, az), (bx, bz) in zip(points, points[1:]):
        wx, wz = bx - ax, bz - az
        part = np.clip(((x - ax) * wx + (z - az) * wz) / max(wx * wx + wz * wz, 1e-9), 0, 1)
        np.minimum(nearest, np.hypot(x - ax - part * wx, z - az - part * wz), out=nearest)
    return half - nearest


def look_up(grid, x, z):
    """The value of a picture at places of the world, between its pixels."""
    u = np.clip((x / SPAN + 0.5) * SIZE - 0.5, 0, SIZE - 1.001)
    v = np.clip((0.5 - z / SPAN) * SIZE - 0.5, 0, SIZE - 1.001)
    i, j = u.astype(int), v.astype(int)
    a, b = u - i, v - j
    return (grid[j, i] * (1 - a) + grid[j, i + 1] * a) * (1 - b) + (grid[j + 1, i] * (1 - a) + grid[j + 1, i + 1] * a) * b


class Landscape:
    """`water`: the course is a bay, otherwise a road over land."""

    def __init__(self, name, water, seed):
        self.name, self.water, self.rng = name, water, random.Random(seed)
        self.course = Course(name)
        self.lane = self.course.ring.buffer(self.course.width / 2)
        coves = [Point(*self.course.at(self.rng.uniform(0, self.course.ring.length), side * (self.course.width / 2 + 3))[:2]).buffer(self.rng.uniform(5, 12)) for side in (-1, 1) for _ in range(26)]
        self.bay = unary_union([self.course.ring.buffer(self.course.width / 2 + 5), *coves]).buffer(4).buffer(-7).buffer(3) if water else Polygon()
        whole = Polygon(self.course.ring).buffer(self.course.width / 2 + 62, 32)
        a = np.linspace(0, math.tau, 200, endpoint=False)
        middle = whole.centroid
        coast = Polygon([(middle.x + (x - middle.x) * (1 + 0.05 * math.sin(5 * t)), middle.y + (z - middle.y) * (1 + 0.05 * math.sin(5 * t)))
                         for t, (x, z) in zip(a, (whole.exterior.interpolate(t / math.tau, normalized=True).coords[0] for t in a))]).buffer(0)
        self.land = coast - self.bay
        self.to_road, self.to_land = from_line(self.course.ring, self.course.width / 2), distances(self.land)
        self.standing, self.taken = [], []

    def height(self, x, z):
        """Beaches slope into the water; hills rise behind them."""
        inland, road = look_up(self.to_land, x, z), -look_up(self.to_road, x, z)
        beach = np.where(inland < 0, np.maximum(inland * 0.2, -1.4), np.minimum(inland * 0.12, 0.6))
        hills = 2.6 + 2.2 * np.sin(x * 0.045 + 1.3) * np.sin(z * 0.052) + 1.6 * np.sin(x * 0.021 - z * 0.027 + 2)
        rise = np.clip((np.minimum(inland, road - 4) - 6) / 26, 0, 1)
        level = WATER + beach if self.water else np.where(road < 5, 0.07, np.where(inland < 0, WATER - 0.6 + beach, 0.07 + np.minimum(0.3, (road - 5) * 0.1)))
        return level + hills * rise * rise * (3 - 2 * rise) * 1.5

    def ground(self):
        """In pieces, so that what is out of sight isn't drawn."""
        steps = int(SPAN / CELL / CELLS)
        for row in range(steps):
            for column in range(steps):
                x = -SPAN / 2 + (column * CELLS + np.arange(-1, CELLS + 2)) * CELL
                z = -SPAN / 2 + (row * CELLS + np.arange(-1, CELLS + 2)) * CELL
                xs, zs = np.meshgrid(x, z)
                high = self.height(xs, zs)
                if high[1:-1, 1:-1].max() < (WATER - 0.3 if self.water else -0.3):
                    continue
                slope = np.stack([-(high[1:-1, 2:] - high[1:-1, :-2]), np.full((CELLS + 1, CELLS + 1), 2 * CELL), -(high[2:, 1:-1] - high[:-2, 1:-1])], -1)
                yield Part("Ground", None if clay.far else sheet(np.stack([xs, high, zs], -1)[1:-1, 1:-1], unit(slope), "#FFFFFF"))

    def on_ground(self, name, kinds, places, shade=1.4, size=1.0, vary=False):
        parts = list(crowd(name, kinds, places, self.standing, shade, size, self.rng if vary else None))
        for part in parts:
            part.at = (part.at[0], float(self.height(np.array(part.at[0]), np.array(part.at[2]))) - 0.05, part.at[2])
        return parts

    def facing(self, along, aside):
        """A place beside the way, looking at it."""
        x, z, turn = self.course.at(along, aside)
        return x, z, turn + (90 if aside > 0 else -90)

    def paint(self):
        if clay.far:
            return
        shade = np.zeros((SIZE, SIZE))
        z, x = np.meshgrid((0.5 - (np.arange(SIZE) + 0.5) / SIZE) * SPAN, ((np.arange(SIZE) + 0.5) / SIZE - 0.5) * SPAN, indexing="ij")
        for cx, cz, radius in self.standing:
            i, j, reach = int((cx / SPAN + 0.5) * SIZE), int((0.5 - cz / SPAN) * SIZE), int(radius * 2.4 * SIZE / SPAN) + 1
            near = slice(max(0, j - reach), j + reach), slice(max(0, i - reach), i + reach)
            shade[near] = np.maximum(shade[near], np.clip(1.25 - np.hypot(x[near] - cx, z[near] - cz) / radius, 0, 1))
        edge = lambda away, reach: np.clip(away / reach / 2 + 0.5, 0, 1)  # noqa: E731
        channels = [edge(self.to_road, ROADSIDE), edge(self.to_land, REACH), 1 - shade * 0.9]
        target = CONTENT / "pictures" / "karts" / f"{self.name}.png"
        Image.fromarray(np.round(np.stack(channels, -1) * 255).astype(np.uint8)).save(target, optimize=True)


def edging(course, kinds, apart):
    """Things in a row along both borders."""
    count = 2 * round(course.ring.length / apart / 2)
    for side in (-1, 1):
        for i in range(count):
            x, z, turn = course.at(i * course.ring.length / count, side * (course.width / 2 + 0.5))
            yield Part("Edge", kinds[i % len(kinds)], at=(x, 0, z), turn=(0, round(turn, 1), 0))


def near(make, *what):
    """As `make` answers it, but round: the race leads right past it."""
    clay.fine = NEAR
    made = make(*what)
    clay.fine = 0
    return made


def arch(width, colours):
    """Over the start: a fat rainbow of rubber with a star on top."""
    half, steps = width / 2 + 1.6, 1 if clay.far else 4
    a = np.linspace(0, math.pi, 16 * steps + 1)
    bow = [tube(colours[i % len(colours)], [(half * math.cos(t), 0.3 + 6.6 * math.sin(t) ** 0.8, 0) for t in a[i * steps:(i + 1) * steps + 1]], 0.62, 8 if clay.far else 14) for i in range(16)]
    feet = [ball("#FFFFFF", 1.1, (s * half, 0.3, 0), squash=(1, 0.6, 1), sides=12, rows=6) for s in (-1, 1)]
    return melt([*bow, *feet, slab("yellow", star(1.25, 0.52), 0.6, (0, 7.4, 0))])


def stand(shirts):
    """Three rows of toys that cheer."""
    steps = [box(["#6FA8F5", "#FFD9E6", "#F7A94B"][i], (7.4, 0.7 + 0.7 * i, 1.3), (0, 0.35 + 0.35 * i, i * 1.3)) for i in range(3)]
    crowd_ = [rider(CHEERS[(i * 5 + k * 3 + shirts) % 8], i + k + shirts, (i + k) % 3 != 0).placed(((k - 2) * 1.4 + 0.3 * (i % 2), 0.72 + 0.7 * i, i * 1.3), (0, 0, 0), 1.1) for i in range(3) for k in range(5)]
    return melt([*steps, *crowd_])


def buoys(*colours):
    return [ball(colour, 0.46, (0, WATER + 0.2, 0), sides=13, rows=7) for colour in colours]


def lanterns(land):
    """Swim along both borders at night."""
    kinds, count = [banks.lantern(colour) for colour in ("#FFE7A0", "#FFC9A8", "#FFD3E4")], 2 * round(land.course.ring.length / 44)
    return [Part("Lantern", kinds[i % 3], at=(x, 0, z)) for i in range(count) for x, z, _ in [land.course.at((i + 0.5) * land.course.ring.length / count, (1 if i % 2 else -1) * (land.course.width / 2 + 1.3))]]


def sail_boats():
    return [Part(f"Boat {i}", island.sail_boat(*colours)) for i, colours in enumerate((("red", "#FFE08A"), ("blue", "#FFC9D8"), ("green", "#FFFFFF")))]


def kerbs():
    return [box(colour, (0.9, 0.34, 2.02), (0, 0.14, 0), soft=0.08) for colour in ("red", "white")]


ARCHES = {"bay": ("red", "white", "blue", "white"), "polder": ("orange", "white", "green", "white"), "ice": ("sky", "white", "violet", "white"), "meadow": ("violet", "white", "yellow", "white"), "farm": ("red", "white", "green", "white"), "snow": ("blue", "white", "pink", "white")}


def festival(land):
    """Flags over the water and bunches of balloons, on the days when there is one."""
    course, parts = land.course, []
    half = course.width / 2 + 2.2
    flags = melt([island.bunting([((-half, 0), (half, 0))], 7.6), *[rod("white", (s * half, -1, 0), (s * half, 7.8, 0), 0.14, sides=6) + ball("yellow", 0.3, (s * half, 7.9, 0), sides=8, rows=5) for s in (-1, 1)]])
    count = round(course.ring.length / 42)
    for i in range(1, count):
        x, z, turn = course.at(i * course.ring.length / count)
        parts.append(Part("Festival", flags, at=(x, 0, z), turn=(0, turn, 0)))
    return parts + land.on_ground("Festival", [island.balloons()], spots(land, 14, course.width / 2 + (9 if land.water else 6), 12), 0, 1.3)


def common(land, free, trees=(), low=(), beds=()):
    """What stands round all courses."""
    course = land.course
    edge = course.width / 2
    rng = land.rng
    parts = [Part("Arch", arch(course.width, ARCHES[land.name]), at=(*np.insert(course.at(0)[:2], 1, 0),), turn=(0, course.at(0)[2], 0))]
    trees = trees or [near(island.round_tree, "#5CCB74"), near(island.fir), near(island.apple_tree), near(island.round_tree, "#7BD67F")]
    low = low or [island.hedge()]
    beds = beds or [island.flowers(c, i) for i, c in enumerate(("pink", "yellow", "white", "#FF9A5A"))]
    parts += land.on_ground("Tree", trees, scattered(free.buffer(-5), 130, 7, rng, land.taken), 1.9, 1.15, True)
    parts += land.on_ground("Hedge", low, scattered(free.buffer(-2), 46, 4, rng, land.taken), 1.3, 1, True)
    parts += land.on_ground("Flowers", beds, scattered(free.buffer(-1), 70, 3, rng, land.taken), 0.9, 1.1, True)
    parts += festival(land)
    parts += [Part("Cloud", island.cloud()), Part("Gull", island.gull()), Part("Air balloon", island.air_balloon())]
    for kind, angle, distance, size in ((0, 20, 420, 2.2), (1, 75, 460, 2.4), (2, 140, 400, 1.7), (1, 200, 450, 2.2), (0, 262, 430, 2.2), (2, 320, 440, 2)):
        a = math.radians(angle)
        parts.append(Part("Far island", island.far_island(kind), at=(distance * math.sin(a), -0.4, distance * math.cos(a)), turn=(0, angle, 0), size=size))
    return parts


def spots(land, count, aside, start=0.0):
    """Evenly along both sides, where no other thing stands yet."""
    length = land.course.ring.length
    found = []
    for i in range(count):
        x, z, turn = land.facing(start + i * length / count, aside * (1 if i % 2 else -1))
        if all(math.dist((x, z), p) > 7 for p in land.taken) and land.lane.distance(Point(x, z)) > abs(aside) - land.course.width / 2 - 1.5 and land.land.buffer(-2).contains(Point(x, z)):
            land.taken.append((x, z))
            found.append((x, z, turn))
    return found


def water(name, seed, shirts):
    """A land round a course on the water, with its ground and those who cheer at the start."""
    land = Landscape(name, True, seed)
    edge = land.course.width / 2
    for along in (-20, 14, 34):  # nothing stands in front of those who cheer
        land.taken += [land.course.at(along, side * (edge + d))[:2] for side in (-1, 1) for d in (8, 14)]
    crowds = land.on_ground("Stand", [stand(shirts), stand(shirts + 3)], [land.facing(a, side * (edge + 11.5)) for a, side in ((16, 1), (16, -1), (-18, 1))], 3.4)
    return land, edge, [*land.ground(), *crowds]


def on_water(land, *colours):
    """What swims there; `colours` are those of the buoys."""
    return [*sail_boats(), *lanterns(land), *edging(land.course, near(buoys, *colours), 3.0)]


def bay():
    land, edge, parts = water("bay", 7, 0)
    sand = land.land.buffer(-1.5) - land.land.buffer(-6)
    grass = land.land.buffer(-7)
    parts += land.on_ground("Cottage", [island.cottage(*c) for c in (("cream", "#F2686B", "blue"), ("#FFE3EC", "#6FA8F5", "orange"), ("#E3F4FF", "#F7A94B", "pink"))], spots(land, 17, edge + 19, 60), 3.6, 1.25)
    parts += land.on_ground("Stall", [island.stall("red", "sweets"), island.stall("blue", "ice")], spots(land, 7, edge + 13, 75), 2.6, 1.1)
    parts += land.on_ground("Balloons", [island.balloons()], spots(land, 5, edge + 12, 105), 1, 1.2)
    parts += land.on_ground("Sunshade", [island.sunshade(c) for c in ("red", "blue", "orange")], scattered(sand, 18, 16, land.rng, land.taken), 2.2)
    parts += land.on_ground("Castle", [island.sand_castle()], scattered(sand, 9, 14, land.rng, land.taken), 2.0)
    parts += land.on_ground("Palm", [near(island.palm)], scattered(sand, 60, 9, land.rng, land.taken), 1.2, 1.2, True)
    shallow = (land.bay.buffer(-1.5) - land.lane.buffer(2.2))
    parts += land.on_ground("Rock", [island.rock("#AEBCC8", 1), island.rock("#C4CFD8", 2)], scattered(shallow, 26, 12, land.rng, land.taken), 0, 1.1, True)
    x, z = Polygon(land.course.ring).centroid.coords[0]
    parts += land.on_ground("Lighthouse", [island.lighthouse()], [(x + 8, z - 6, 0)], 4, 1.5)
    parts += common(land, grass)
    parts += on_water(land, "red", "white")
    land.paint()
    return parts


def polder():
    """Canals through flat land: mills, tulips and narrow houses."""
    land, edge, parts = water("polder", 23, 1)
    course = land.course
    for along in (118, 300, 468):
        x, z, turn = course.at(along)
        land.taken += [course.at(along, side * (edge + d))[:2] for side in (-1, 1) for d in (4, 8)]
        parts.append(Part("Bridge", banks.bridge(course.width), at=(x, 0, z), turn=(0, turn, 0)))
    mills = land.on_ground("Mill", [banks.mill()], spots(land, 9, edge + 17, 40), 3.6, 1.35)
    sails = banks.sails()
    for mill in mills:
        mill.below.append(Part("Sails", sails, at=(0, 7.7, -2.3), turn=(0, 0, land.rng.uniform(0, 90))))
    parts += mills
    houses = [banks.canal_house(*c) for c in (("#E8735A", "blue"), ("#FFD98A", "green"), ("#9CC7F0", "red"), ("#FFFFFF", "orange"), ("#F2A5B8", "violet"))]
    parts += land.on_ground("House", houses, spots(land, 30, edge + 12, 52), 3.2, 1.15)
    parts += land.on_ground("Stall", [island.stall("orange", "sweets"), island.stall("green", "ice")], spots(land, 7, edge + 11, 75), 2.6, 1.1)
    grass = land.land.buffer(-4)
    parts += land.on_ground("Tulips", [banks.tulips(c) for c in ("red", "yellow", "pink", "violet", "orange", "white")], scattered(grass, 120, 7, land.rng, land.taken), 1.6, 1.2)
    parts += land.on_ground("Cattle", [banks.cow(), banks.sheep(), banks.sheep()], scattered(grass, 34, 6, land.rng, land.taken), 1.1, 1.3)
    parts += common(land, grass, trees=[near(banks.poplar), near(banks.poplar), near(island.round_tree, "#7BD67F")])
    parts += on_water(land, "orange", "white")
    land.paint()
    return parts


def ice():
    """A frozen sea: bergs in the water, igloos and penguins beside it."""
    land, edge, parts = water("ice", 31, 2)
    course = land.course
    parts += land.on_ground("Igloo", [banks.igloo()], spots(land, 13, edge + 13, 44), 3.2, 1.2)
    parts += land.on_ground("Cottage", [banks.snowy_cottage(*c) for c in (("#E8735A", "blue"), ("#9CC7F0", "red"), ("#FFD98A", "green"))], spots(land, 13, edge + 19, 64), 3.6, 1.25)
    parts += land.on_ground("Stall", [island.stall("blue", "sweets"), island.stall("red", "sweets")], spots(land, 5, edge + 12, 75), 2.6, 1.1)
    shore = land.land.buffer(-1.5) - land.land.buffer(-8)
    parts += land.on_ground("Penguin", [banks.penguin(c) for c in ("red", "yellow", "green")], scattered(shore, 60, 4.5, land.rng, land.taken), 0.8, 1.5, True)
    parts += land.on_ground("Snowman", [banks.snowman()], scattered(land.land.buffer(-4), 26, 9, land.rng, land.taken), 1.2, 1.1, True)
    shallow = land.bay.buffer(-1.0) - land.lane.buffer(2.6)
    parts += land.on_ground("Berg", [banks.iceberg(i) for i in range(3)], scattered(shallow, 26, 12, land.rng, land.taken), 0, 0.8, True)
    parts += land.on_ground("Far berg", [banks.iceberg(i) for i in range(3)], [(x * 1.7, z * 1.7, 40 * i) for i, (x, z, _) in enumerate(course.at(a) for a in range(0, 600, 42))], 0, 4.5, True)
    x, z = Polygon(course.ring).centroid.coords[0]
    parts += land.on_ground("Lighthouse", [island.lighthouse()], [(x + 8, z - 6, 0)], 4, 1.5)
    parts += common(land, land.land.buffer(-7), trees=[near(banks.snowy_fir)], low=[ball(banks.SNOW, 1.0, (0, 0.1, 0), squash=(1.5, 0.8, 1.1), sides=10, rows=6)], beds=[banks.iceberg(1).placed(size=0.25)])
    parts += on_water(land, "blue", "white")
    land.paint()
    return parts


def inland(name, seed, shirts):
    """A land round a road, with its ground and those who cheer at the start."""
    land = Landscape(name, False, seed)
    edge = land.course.width / 2
    for along in (-20, 14, 34):
        land.taken += [land.course.at(along, side * (edge + d))[:2] for side in (-1, 1) for d in (6, 11)]
    parts = list(land.ground())
    parts += land.on_ground("Stand", [stand(shirts), stand(shirts + 3)], [land.facing(a, side * (edge + 7)) for a, side in ((16, 1), (16, -1), (-18, 1), (-18, -1))], 3.4)
    return land, edge, parts


def beside_road(land, **growth):
    """What all roads have."""
    parts = common(land, land.land.buffer(-8) - land.lane.buffer(5), **growth)
    parts += edging(land.course, kerbs(), 2.0)
    land.paint()
    return parts


def meadow():
    land, edge, parts = inland("meadow", 11, 0)
    parts += land.on_ground("Cottage", [island.cottage(*c) for c in (("cream", "#F2686B", "blue"), ("#FFE3EC", "#6FA8F5", "orange"), ("#E3F4FF", "#F7A94B", "pink"))], spots(land, 21, edge + 13, 60), 3.6, 1.3)
    parts += land.on_ground("Stall", [island.stall("red", "sweets"), island.stall("blue", "ice")], spots(land, 9, edge + 7, 75), 2.6, 1.1)
    parts += land.on_ground("Balloons", [island.balloons()], spots(land, 7, edge + 6, 105), 1, 1.2)
    return parts + beside_road(land)


def farm():
    """Golden fields with mills, tulips and cattle."""
    land, edge, parts = inland("farm", 17, 1)
    mills, sails = land.on_ground("Mill", [banks.mill()], spots(land, 11, edge + 15, 40), 3.6, 1.35), banks.sails()
    for mill in mills:
        mill.below.append(Part("Sails", sails, at=(0, 7.7, -2.3), turn=(0, 0, land.rng.uniform(0, 90))))
    parts += mills
    parts += land.on_ground("Cottage", [island.cottage(*c) for c in (("cream", "#E8735A", "green"), ("#FFD98A", "#B9743A", "red"))], spots(land, 13, edge + 13, 60), 3.6, 1.3)
    grass = land.land.buffer(-8) - land.lane.buffer(4)
    parts += land.on_ground("Tulips", [banks.tulips(c) for c in ("red", "yellow", "pink", "violet", "orange", "white")], scattered(grass, 90, 7, land.rng, land.taken), 1.6, 1.2)
    parts += land.on_ground("Cattle", [banks.cow(), banks.sheep(), banks.sheep()], scattered(grass, 40, 6, land.rng, land.taken), 1.1, 1.3)
    return parts + beside_road(land, trees=[near(banks.poplar), near(island.apple_tree), near(island.round_tree, "#F2A63C"), near(island.round_tree, "#E8803C")])


def snow():
    """Igloos, penguins and snowmen among white firs."""
    land, edge, parts = inland("snow", 29, 2)
    parts += land.on_ground("Igloo", [banks.igloo()], spots(land, 11, edge + 11, 44), 3.2, 1.2)
    parts += land.on_ground("Cottage", [banks.snowy_cottage(*c) for c in (("#E8735A", "blue"), ("#9CC7F0", "red"), ("#FFD98A", "green"))], spots(land, 15, edge + 13, 60), 3.6, 1.25)
    white = land.land.buffer(-8) - land.lane.buffer(4)
    parts += land.on_ground("Penguin", [banks.penguin(c) for c in ("red", "yellow", "green")], scattered(white, 50, 5, land.rng, land.taken), 0.8, 1.5, True)
    parts += land.on_ground("Snowman", [banks.snowman()], scattered(white, 26, 9, land.rng, land.taken), 1.2, 1.1, True)
    return parts + beside_road(land, trees=[near(banks.snowy_fir)], low=[ball(banks.SNOW, 1.0, (0, 0.1, 0), squash=(1.5, 0.8, 1.1), sides=10, rows=6)], beds=[banks.iceberg(1).placed(size=0.25)])
