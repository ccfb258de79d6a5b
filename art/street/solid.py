"""Light toys for a crowded street, built from points: each has one coat of paint by corner, so that a whole street is drawn at once.

x is right, y is up, z leads away from the viewer; sizes are whole sizes in metres. A box has 44 triangles, most houses below 2,000.
"""
import json
import math
import struct
import sys
from pathlib import Path

import numpy as np
from shapely.geometry import Polygon
from shapely.geometry.polygon import orient

sys.path.insert(0, str(Path(__file__).parents[1] / "baby"))
sys.path.append(str(Path(__file__).parents[1] / "toybox"))
from gltf import File  # noqa: E402
from smaller import smaller  # noqa: E402

CONTENT = Path(__file__).parents[2] / "content"

COLOURS = {
    "sky": "#9FD4E8", "floor": "#D8F6FA", "cream": "#FFF6E3", "ink": "#4A2C2A", "blue": "#2F80ED", "pink": "#F2548B", "green": "#3DBB5E",
    "orange": "#FF8C1A", "yellow": "#FFC21A", "violet": "#7B4DDB", "white": "#F4F5F7", "red": "#EE3D4A", "brown": "#8A5430", "wood": "#E8B878",
    "skin": "#FFCFA8", "cheek": "#FF8E9A", "grey": "#B8C4CE", "mint": "#A6E8C8", "peach": "#FFC9A3", "lilac": "#CDB8F5", "rose": "#FFB8CF",
}

# The file's world has z towards the viewer, and its triangles run the other way round.
AWAY = (1, 1, -1)

# Set while the rough forms are made that stand for things far away and throw their shadows: plain blocks, few sides, nothing small.
ROUGH = False
SMALL = 0.7

# What is wider than this is seen to be round near by.
BIG, BIG_SIDES = 0.95, 14

# Wider edges of a box are bent, where it fills a good part of the picture.
WIDE_EDGE = math.inf


def rough():
    return ROUGH


def rounder(make, *given, big=0.4, sides=14):
    """As `make` answers it, but what is wider than `big` has so many sides: for what stands near the viewer."""
    global BIG, BIG_SIDES
    before = BIG, BIG_SIDES
    BIG, BIG_SIDES = big, sides
    made = make(*given)
    BIG, BIG_SIDES = before
    return made


def is_small(*size):
    return ROUGH and max(abs(s) for s in size) < SMALL


# What a corner's coat is like, and the roughness of that material.
VINYL, GLOSS, GLOW = range(3)
COATS = ({"name": "Vinyl", "pbrMetallicRoughness": {"metallicFactor": 0, "roughnessFactor": 0.55}},
         {"name": "Gloss", "pbrMetallicRoughness": {"metallicFactor": 0, "roughnessFactor": 0.1}},
         {"name": "Glow", "emissiveFactor": [1, 1, 1], "pbrMetallicRoughness": {"metallicFactor": 0, "roughnessFactor": 1}})


def rgb(colour):
    """A name, "#RRGGBB" or numbers as linear light."""
    if not isinstance(colour, str):
        return np.array(colour, float)
    digits = COLOURS.get(colour, colour).lstrip("#")
    srgb = np.array([int(digits[i:i + 2], 16) / 255 for i in (0, 2, 4)])
    return np.where(srgb <= 0.04045, srgb / 12.92, ((srgb + 0.055) / 1.055) ** 2.4)


def mix(a, b, part):
    """Between two colours: 0 is a, 1 is b."""
    return rgb(a) + (rgb(b) - rgb(a)) * part


def turning(x=0, y=0, z=0):
    """Degrees about the axes, z first, then x, then y."""
    a, b, c = (math.radians(d) for d in (x, y, z))
    rx = np.array([[1, 0, 0], [0, math.cos(a), -math.sin(a)], [0, math.sin(a), math.cos(a)]])
    ry = np.array([[math.cos(b), 0, math.sin(b)], [0, 1, 0], [-math.sin(b), 0, math.cos(b)]])
    rz = np.array([[math.cos(c), -math.sin(c), 0], [math.sin(c), math.cos(c), 0], [0, 0, 1]])
    return ry @ rx @ rz


class Solid:
    """Points with their normals and colours, and triangles that run clockwise as seen from outside."""

    def __init__(self, points, normals, faces, colour="white", coat=VINYL):
        self.points = np.asarray(points, float).reshape(-1, 3)
        normals = np.asarray(normals, float).reshape(-1, 3)
        self.normals = normals / np.maximum(np.linalg.norm(normals, axis=1, keepdims=True), 1e-9)
        self.faces = np.asarray(faces, int).reshape(-1, 3)
        self.colours = np.broadcast_to(rgb(colour), self.points.shape).copy()
        self.coats = np.full(len(self.faces), coat)

    def at(self, x=0.0, y=0.0, z=0.0):
        self.points = self.points + (x, y, z)
        return self

    def turn(self, x=0, y=0, z=0):
        turned = turning(x, y, z)
        self.points, self.normals = self.points @ turned.T, self.normals @ turned.T
        return self

    def scale(self, x, y=None, z=None):
        size = np.array([x, x if y is None else y, x if z is None else z], float)
        self.points, self.normals = self.points * size, self.normals / size
        self.normals /= np.linalg.norm(self.normals, axis=1, keepdims=True)
        if size.prod() < 0:
            self.faces = self.faces[:, ::-1]
        return self

    def coat(self, coat):
        self.coats[:] = coat
        return self

    def shaded(self, low=0.82, high=1.0, reach=None):
        """Darker at the foot, as paint that catches less light there."""
        if not len(self.points):
            return self
        bottom, top = self.points[:, 1].min(), self.points[:, 1].max()
        part = np.clip((self.points[:, 1] - bottom) / (reach or max(top - bottom, 1e-6)), 0, 1)
        self.colours = self.colours * (low + (high - low) * part)[:, None]
        return self

    def copy(self):
        twin = Solid(self.points.copy(), self.normals.copy(), self.faces.copy())
        twin.colours, twin.coats = self.colours.copy(), self.coats.copy()
        return twin

    def __add__(self, other):
        return whole(self, other)


def nothing():
    return Solid(np.zeros((0, 3)), np.zeros((0, 3)), np.zeros((0, 3)))


def whole(*parts):
    """Many parts as one; lists of parts may be among them."""
    flat = []
    for part in parts:
        flat += [part] if isinstance(part, Solid) else [whole(*part)] if part else []
    if not flat:
        return nothing()
    starts = np.cumsum([0, *(len(p.points) for p in flat[:-1])])
    made = Solid(np.concatenate([p.points for p in flat]), np.concatenate([p.normals for p in flat]),
                 np.concatenate([p.faces + start for p, start in zip(flat, starts)]))
    made.colours, made.coats = np.concatenate([p.colours for p in flat]), np.concatenate([p.coats for p in flat])
    return made


def box(colour, size, at=(0, 0, 0), turn=(0, 0, 0), bevel=None):
    """A block on its middle. Its edges are one row of triangles whose light runs over from side to side, so that they look round."""
    half = np.array(size, float) / 2
    if is_small(*size):
        return nothing()
    if ROUGH:
        return block(colour, half).turn(*turn).at(*at)
    edge = min(min(half) / 3 if bevel is None else bevel, min(half) * 0.98)
    if edge > WIDE_EDGE:
        return cushion(colour, half, edge).turn(*turn).at(*at)
    points, normals, faces = [], [], []
    where = {}
    for axis in range(3):
        across, up = (axis + 1) % 3, (axis + 2) % 3
        for side in (-1, 1):
            for i in (-1, 1):
                for j in (-1, 1):
                    p = np.zeros(3)
                    p[axis], p[across], p[up] = side * half[axis], i * (half[across] - edge), j * (half[up] - edge)
                    key = [0, 0, 0]
                    key[axis], key[across], key[up] = side, i, j
                    where[axis, tuple(key)] = len(points)
                    points.append(p)
                    normal = np.zeros(3)
                    normal[axis] = side
                    normals.append(normal)
    signs = [(x, y, z) for x in (-1, 1) for y in (-1, 1) for z in (-1, 1)]
    for axis in range(3):
        across, up = (axis + 1) % 3, (axis + 2) % 3
        for side in (-1, 1):
            ring = []
            for i, j in ((-1, -1), (1, -1), (1, 1), (-1, 1)):
                key = [0, 0, 0]
                key[axis], key[across], key[up] = side, i, j
                ring.append(where[axis, tuple(key)])
            faces += [(ring[0], ring[1], ring[2]), (ring[0], ring[2], ring[3])]
        for i in (-1, 1):
            for j in (-1, 1):
                ends = []
                for along in (-1, 1):
                    key = [0, 0, 0]
                    key[axis], key[across], key[up] = along, i, j
                    ends.append(tuple(key))
                a, b = (where[across, e] for e in ends)
                c, d = (where[up, e] for e in ends)
                faces += [(a, b, d), (a, d, c)]
    faces += [tuple(where[axis, s] for axis in range(3)) for s in signs]
    return outwards(Solid(points, normals, faces, colour)).turn(*turn).at(*at)


def cushion(colour, half, edge, steps=2):
    """A block with round edges."""
    bend, inner, sides = np.tan(np.linspace(0, math.pi / 4, steps + 1)) * edge, half - edge, []
    for axis in range(3):
        across, up = (axis + 1) % 3, (axis + 2) % 3
        lines = [np.concatenate([-inner[k] - bend[::-1], inner[k] + bend]) for k in (across, up)]
        for side in (-1, 1):
            cube = np.empty((len(lines[0]), len(lines[1]), 3))
            cube[..., across], cube[..., up] = np.meshgrid(*lines, indexing="ij")
            cube[..., axis] = side * half[axis]
            core = cube.clip(-inner, inner)
            normals = (cube - core) / np.linalg.norm(cube - core, axis=-1, keepdims=True)
            corners = np.arange(cube.size // 3).reshape(cube.shape[:2])
            a, b, c, d = (corners[x, y].ravel() for x, y in ((np.s_[:-1], np.s_[:-1]), (np.s_[1:], np.s_[:-1]), (np.s_[1:], np.s_[1:]), (np.s_[:-1], np.s_[1:])))
            sides.append(Solid(core + normals * edge, normals, np.concatenate([np.stack([a, b, c], 1), np.stack([a, c, d], 1)]), colour))
    return outwards(whole(*sides))


def block(colour, half):
    """Six plain sides."""
    points, normals, faces = [], [], []
    for axis in range(3):
        for side in (-1, 1):
            for i, j in ((-1, -1), (1, -1), (1, 1), (-1, 1)):
                p, n = np.zeros(3), np.zeros(3)
                p[axis], p[(axis + 1) % 3], p[(axis + 2) % 3] = side * half[axis], i * half[(axis + 1) % 3], j * half[(axis + 2) % 3]
                n[axis] = side
                points.append(p)
                normals.append(n)
            first = len(points) - 4
            faces += [(first, first + 1, first + 2), (first, first + 2, first + 3)]
    return outwards(Solid(points, normals, faces, colour))


def outwards(solid):
    """Turns every triangle so that it runs clockwise as its corners' light tells."""
    a, b, c = (solid.points[solid.faces[:, i]] for i in range(3))
    ahead = np.einsum("ij,ij->i", np.cross(b - a, c - a), solid.normals[solid.faces].sum(1))
    # In a left-handed world the cross product of clockwise corners points outwards.
    solid.faces[ahead < 0] = solid.faces[ahead < 0][:, ::-1]
    return solid


def seen(solid, *eyes):
    """Without the triangles that turn their backs to all who stay at these places, or anywhere between them."""
    a, b, c = (solid.points[solid.faces[:, i]] for i in range(3))
    out = np.cross(b - a, c - a)
    shown = np.max([((eye - a) * out).sum(1) for eye in np.array(eyes, float)], axis=0) > 0
    solid.faces, solid.coats = solid.faces[shown], solid.coats[shown]
    return solid


def dome(colour, size, at=(0, 0, 0), turn=(0, 0, 0), sides=12, rows=3):
    """The half of an egg that looks at the viewer, for what lies on something else: rounder than a `ball` of as many triangles."""
    size = (size,) * 3 if isinstance(size, (int, float)) else size
    if is_small(*size):
        return nothing()
    line = [(math.cos(math.pi / 2 * i / rows) / 2, math.sin(math.pi / 2 * i / rows) / 2) for i in range(rows + 1)]
    made = lathe(colour, [*line[:-1], (0, 0.5)], sides=sides, crease=180).turn(-90, 0, 0)
    made.normals = made.points / np.linalg.norm(made.points, axis=1, keepdims=True)
    return made.scale(*size).turn(*turn).at(*at)


def lathe(colour, profile, at=(0, 0, 0), turn=(0, 0, 0), sides=12, crease=50):
    """Turns a line of (radius, height[, colour]) points, from the bottom up, about the upright axis. Bends above `crease` degrees stay edges."""
    widest, height = max(p[0] for p in profile) * 2, profile[-1][1] - profile[0][1]
    if sum((a[0] ** 2 + a[0] * b[0] + b[0] ** 2) * (b[1] - a[1]) for a, b in zip(profile, profile[1:])) < 0:
        raise ValueError(f"This profile runs from the top down, which turns the shape inside out: {profile}")
    if is_small(widest, height):
        return nothing()
    sides = max(5, sides // 2) if ROUGH else max(sides, BIG_SIDES) if widest > BIG else sides
    line = [(p[0], p[1]) for p in profile]
    paints = [rgb(p[2]) if len(p) > 2 else rgb(colour) for p in profile]
    ways = [np.array((b[1] - a[1], a[0] - b[0]), float) for a, b in zip(line, line[1:])]
    ways = [w / max(np.linalg.norm(w), 1e-9) for w in ways]
    rows, strips = [], []
    for i, (start, end) in enumerate(zip(line, line[1:])):
        strip = []
        for k, p in ((i, start), (i + 1, end)):
            other = ways[i - 1] if k == i and i else ways[i + 1] if k > i and i + 1 < len(ways) else ways[i]
            smooth = np.dot(other, ways[i]) > math.cos(math.radians(crease))
            normal = ways[i] + other if smooth else ways[i]
            paint = paints[i + 1] if len(profile[i + 1]) > 2 else paints[k]
            rows.append((p, normal, paint))
            strip.append(len(rows) - 1)
        strips.append(strip)
    points, normals, colours, faces = [], [], [], []
    for s in range(sides + 1):
        sin, cos = math.sin(math.tau * s / sides), math.cos(math.tau * s / sides)
        for (r, h), n, paint in rows:
            points.append((r * sin, h, -r * cos))
            normals.append((n[0] * sin, n[1], -n[0] * cos))
            colours.append(paint)
    for s in range(sides):
        for low, high in strips:
            a, b = s * len(rows), (s + 1) * len(rows)
            if rows[low][0][0] > 1e-6:
                faces.append((a + low, a + high, b + low))
            if rows[high][0][0] > 1e-6:
                faces.append((a + high, b + high, b + low))
    made = Solid(points, normals, faces)
    made.colours = np.array(colours)
    return outwards(made).turn(*turn).at(*at)


def ball(colour, size, at=(0, 0, 0), turn=(0, 0, 0), sides=10):
    """A ball or an egg; `size` is its width, or (width, height, depth)."""
    size = (size,) * 3 if isinstance(size, (int, float)) else size
    if is_small(*size):
        return nothing()
    sides = min(sides, 7) if ROUGH else max(sides, BIG_SIDES if max(size) > BIG else 10 if max(size) > BIG / 2 else 7)
    rings = max(3, sides // 2)
    profile = [(math.sin(math.pi * i / rings) / 2, -math.cos(math.pi * i / rings) / 2) for i in range(rings + 1)]
    made = lathe(colour, profile, sides=sides, crease=180)
    made.normals = made.points.copy() * 2
    made.normals /= np.linalg.norm(made.normals, axis=1, keepdims=True)
    return made.scale(*size).turn(*turn).at(*at)


def post(colour, width, height, at=(0, 0, 0), turn=(0, 0, 0), top=None, sides=8, edge=None):
    """Stands on `at`: a column, a cup, a cone with round rims."""
    low, high = width / 2, (width if top is None else top) / 2
    edge = min(width, height) * 0.12 if edge is None else edge
    profile = [(0, 0), (max(low - edge, 0), 0), (low, edge), (high, height - edge), (max(high - edge, 0), height), (0, height)]
    return lathe(colour, profile, at, turn, sides, crease=70)


def rod(colour, points, width, sides=6, at=(0, 0, 0), turn=(0, 0, 0), closed=False):
    """A rope through points; a point may carry its own width as a fourth number."""
    if ROUGH:
        if width < 0.14 or is_small(*np.ptp([p[:3] for p in points], axis=0)):
            return nothing()
        sides = 3
        if len(points) > 5:  # a ring keeps more of its points, or it would have corners
            points = points[::2] if closed else [*points[::3], *([] if (len(points) - 1) % 3 == 0 else points[-1:])]
    line = np.array([p[:3] for p in points], float)
    widths = np.array([p[3] if len(p) > 3 else width for p in points], float)
    after, before = (np.roll(line, -1, 0), np.roll(line, 1, 0)) if closed else (np.vstack([line[1:], line[-1:]]), np.vstack([line[:1], line[:-1]]))
    ways = after - before
    ways /= np.maximum(np.linalg.norm(ways, axis=1, keepdims=True), 1e-9)
    made, normals, faces = [], [], []
    side = np.cross(ways[0], (0, 0, 1) if abs(ways[0][2]) < 0.9 else (0, 1, 0))
    for p, way, wide in zip(line, ways, widths):
        side = side - way * side.dot(way)
        side /= np.linalg.norm(side)
        up = np.cross(way, side)
        for s in range(sides):
            out = side * math.cos(math.tau * s / sides) + up * math.sin(math.tau * s / sides)
            made.append(p + out * wide / 2)
            normals.append(out)
    for i in range(len(line) if closed else len(line) - 1):
        for s in range(sides):
            a, b = i * sides + s, i * sides + (s + 1) % sides
            c, d = (a + sides) % len(made), (b + sides) % len(made)
            faces += [(a, b, d), (a, d, c)]
    if not closed:
        for end, way in ((0, -ways[0]), (len(line) - 1, ways[-1])):
            first = len(made)
            made += [made[end * sides + s] for s in range(sides)]
            normals += [way] * sides
            faces += [(first, first + s, first + s + 1) for s in range(1, sides - 1)]
    return outwards(Solid(made, normals, faces, colour)).turn(*turn).at(*at)


def slab(colour, shape, depth, at=(0, 0, 0), turn=(0, 0, 0), bevel=0.06, back=True, bend=40):
    """An outline of (x, y) points as a thick, soft-edged board that shows its face to the viewer. `back` False leaves out what nobody sees."""
    shape = Polygon(shape) if isinstance(shape, (list, tuple)) else shape
    if is_small(shape.bounds[2] - shape.bounds[0], shape.bounds[3] - shape.bounds[1], depth):
        return nothing()
    if ROUGH:
        return plain(colour, orient(shape.simplify(0.12)), depth, back).turn(*turn).at(*at)
    shape = orient(shape.simplify(0.004))
    bevel = min(bevel, depth * 0.49)
    rim = np.array(shape.exterior.coords)[:-1]
    after, before = np.roll(rim, -1, 0) - rim, rim - np.roll(rim, 1, 0)
    after, before = (w / np.linalg.norm(w, axis=1, keepdims=True) for w in (after, before))
    out_after, out_before = (np.stack([w[:, 1], -w[:, 0]], 1) for w in (after, before))
    middle = out_after + out_before
    middle /= np.maximum((middle * out_after).sum(1), 0.35)[:, None]
    inner, beside = face_of(shape, rim, rim - middle * bevel, bevel)
    points, normals, faces = [], [], []

    def add(xy, z, normal):
        points.append((*xy, z))
        normals.append(normal)
        return len(points) - 1

    count, soft = len(rim), math.cos(math.radians(bend))
    ends = ((-1, -depth / 2), (1, depth / 2)) if back else ((-1, -depth / 2),)
    caps = {side: [add(xy, z, (0, 0, side)) for xy in inner] for side, z in ends}
    for side, _ in ends:
        corners = caps[side]
        faces += [tuple(corners[i] for i in triangle) for triangle in cover(inner)]
    for i in range(count):
        j = (i + 1) % count
        own = out_after[i]
        first = own + out_before[i] if own.dot(out_before[i]) > soft else own
        last = own + out_after[j] if own.dot(out_after[j]) > soft else own
        front, back_z = -depth / 2 + bevel, depth / 2 - (bevel if back else 0)
        a, b = add(rim[i], front, (*first, 0)), add(rim[j], front, (*last, 0))
        c, d = add(rim[i], back_z, (*first, 0)), add(rim[j], back_z, (*last, 0))
        faces += [(a, b, d), (a, d, c)]
        way = [k % len(inner) for k in range(beside[i], beside[i + 1] + 1)]
        for side, here, there in ((-1, a, b), (1, c, d))[:len(ends)]:
            faces += [(caps[side][k], caps[side][n], here) for k, n in zip(way, way[1:])] + [(caps[side][way[-1]], there, here)]
    return outwards(Solid(points, normals, faces, colour)).turn(*turn).at(*at)


def face_of(shape, rim, inner, bevel):
    """The outline of a face within soft edges, and which of its points lies beside each point of the rim; the last is the first again."""
    if (((np.roll(inner, -1, 0) - inner) * (np.roll(rim, -1, 0) - rim)).sum(1) > 0).all() and Polygon(inner).is_valid:
        return inner, range(len(rim) + 1)
    # A tip is rounder than the bevel is wide: fewer points are left.
    face = shape.buffer(-bevel, join_style=2)
    while face.geom_type != "Polygon" or face.is_empty:
        bevel *= 0.8
        face = shape.buffer(-bevel, join_style=2)
    inner = np.array(orient(face).exterior.coords)[:-1]
    inner = np.roll(inner, -np.argmin(np.linalg.norm(inner - rim[0], axis=1)), 0)
    # Once round both, never backwards, by the shortest steps.
    away = np.linalg.norm(rim[:, None] - np.vstack([inner, inner[:1]]), axis=2)
    away[0, 1:] = np.inf
    for i in range(1, len(rim)):
        away[i] += np.minimum.accumulate(away[i - 1])
    beside = [int(np.argmin(away[-1])), len(inner)]
    for row in away[-2::-1]:
        beside.insert(0, int(np.argmin(row[:beside[0] + 1])))
    return inner, beside


def plain(colour, shape, depth, back):
    """A board with hard edges; without a back it is only its face."""
    rim = np.array(shape.exterior.coords)[:-1]
    count, faces = len(rim), cover(rim)
    points, normals, triangles = [], [], []
    for side in (-1, 1) if back else (-1,):
        first = len(points)
        points += [(x, y, side * depth / 2) for x, y in rim]
        normals += [(0, 0, side)] * count
        triangles += [tuple(first + i for i in face) for face in faces]
    if back:
        for i in range(count):
            a, b = rim[i], rim[(i + 1) % count]
            first = len(points)
            points += [(*a, -depth / 2), (*b, -depth / 2), (*b, depth / 2), (*a, depth / 2)]
            normals += [(b[1] - a[1], a[0] - b[0], 0)] * 4
            triangles += [(first, first + 1, first + 2), (first, first + 2, first + 3)]
    return outwards(Solid(points, normals, triangles, colour))


def cover(rim):
    """Triangles that fill an outline: ears are cut off until nothing is left."""
    left, made = list(range(len(rim))), []

    def cross(a, b, c):
        return (b[0] - a[0]) * (c[1] - a[1]) - (b[1] - a[1]) * (c[0] - a[0])

    while len(left) > 3:
        for k in range(len(left)):
            i, j, n = left[k - 1], left[k], left[(k + 1) % len(left)]
            a, b, c = rim[i], rim[j], rim[n]
            if cross(a, b, c) <= 1e-12:
                continue
            if any(min(cross(a, b, rim[p]), cross(b, c, rim[p]), cross(c, a, rim[p])) > 1e-9 for p in left if p not in (i, j, n)):
                continue
            made.append((i, j, n))
            left.pop(k)
            break
        else:
            left.pop(0)
    return made + [tuple(left)]


def sheet(colour, height, wide, deep, steps=8, thick=0.0):
    """A surface over a rectangle: `height` answers y for x and z from -1 to 1. With a thickness it has an underside and a rim."""
    steps = max(3, steps // 2) if ROUGH else steps
    line = np.linspace(-1, 1, steps + 1)
    grid = np.array([[(x * wide / 2, height(x, z), z * deep / 2) for x in line] for z in line])
    over_x, over_z = np.gradient(grid, axis=1), np.gradient(grid, axis=0)
    normals = np.cross(over_z, over_x)
    n = steps + 1
    quads = [(i * n + j, (i + 1) * n + j, (i + 1) * n + j + 1, i * n + j + 1) for i in range(steps) for j in range(steps)]
    faces = [t for a, b, c, d in quads for t in ((a, b, c), (a, c, d))]
    parts = [outwards(Solid(grid, normals, faces, colour))]
    if thick:
        below = grid - (0, thick, 0)
        parts.append(outwards(Solid(below, -normals, faces, colour)))
        rim = [(0, j) for j in range(n)] + [(i, steps) for i in range(1, n)] + [(steps, j) for j in range(steps - 1, -1, -1)] + [(i, 0) for i in range(steps - 1, 0, -1)]
        ring = np.array([grid[i, j] for i, j in rim])
        out = ring * (1, 0, 1)
        k = len(ring)
        walls = [t for i in range(k) for t in ((i, (i + 1) % k, k + (i + 1) % k), (i, k + (i + 1) % k, k + i))]
        parts.append(outwards(Solid(np.vstack([ring, ring - (0, thick, 0)]), np.vstack([out, out]), walls, colour)))
    return whole(*parts)


def write(path, things):
    """Solids by their names to a model below content/. A part that moves by itself is (solid, its hinge, the name of what it hangs on or None)."""
    out, nodes, meshes, hinges, total = File(), [], [], {}, 0
    for name, thing in things.items():
        solid, hinge, above = thing if isinstance(thing, tuple) else (thing, (0, 0, 0), None)
        hinges[name] = np.array(hinge, float)
        parts = []
        for coat in range(len(COATS)):
            faces = solid.faces[solid.coats == coat]
            if not len(faces):
                continue
            used, corners = np.unique(faces, return_inverse=True)
            rows = np.concatenate([solid.points[used] - hinge, solid.normals[used], solid.colours[used]], 1).round(4)
            rows, same = np.unique(rows, axis=0, return_inverse=True)
            corners = same.reshape(-1)[corners.reshape(-1)].reshape(-1, 3)
            colours = np.concatenate([np.clip(rows[:, 6:], 0, 1), np.ones((len(rows), 1))], 1)
            total += len(faces)
            parts.append({"material": coat, "indices": out.add(corners[:, ::-1].reshape(-1), "SCALAR", "u2", 34963), "attributes": {
                "POSITION": out.add(rows[:, :3] * AWAY, "VEC3", target=34962, bounds=True),
                "NORMAL": out.add(rows[:, 3:6] * AWAY, "VEC3", target=34962),
                "COLOR_0": out.add(np.round(colours * 65535), "VEC4", "u2", 34962)}})
        place = hinges[name] - (hinges[above] if above else 0)
        nodes.append({"name": name} | ({"mesh": len(meshes)} if parts else {}) | {"translation": (place * AWAY).round(4).tolist()})
        if parts:
            meshes.append({"name": name, "primitives": parts})
        if above:
            nodes[list(things).index(above)].setdefault("children", []).append(len(nodes) - 1)
    tops = [i for i, thing in enumerate(things.values()) if not isinstance(thing, tuple) or not thing[2]]
    _save(CONTENT / path, out, {"asset": {"version": "2.0", "generator": "art/street"}, "scene": 0, "scenes": [{"nodes": tops}],
                                "nodes": nodes, "meshes": meshes, "materials": COATS})
    print("made", path, len(things), "things,", total, "triangles", flush=True)


def write_both(path, make):
    """The things, and their rough forms in a file beside them."""
    global ROUGH
    write(path, make())
    ROUGH = True
    write(path.replace(".glb", "_far.glb"), make())
    ROUGH = False


def _save(path, out, document):
    document |= {"accessors": out.accessors, "bufferViews": out.views, "buffers": [{"byteLength": len(out.data)}]}
    text = json.dumps(document, separators=(",", ":")).encode()
    text += b" " * (-len(text) % 4)
    out.data += b"\0" * (-len(out.data) % 4)
    path.parent.mkdir(parents=True, exist_ok=True)
    path.write_bytes(smaller(struct.pack("<4sII", b"glTF", 2, 28 + len(text) + len(out.data)) + struct.pack("<I4s", len(text), b"JSON") + text
                             + struct.pack("<I4s", len(out.data), b"BIN\0") + bytes(out.data)))
