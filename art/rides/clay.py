"""Soft shapes with few triangles for crowds of moving toys.

x is right, y up, z away from the viewer, as in the game; toys look towards -z. Lengths are the game's, turns are degrees (z first, then x,
then y). Colours lie in the corners, so that a part of many colours is drawn at once. Every function answers a `Clay`; they are added with +.
"""
import math
import sys
from pathlib import Path

import numpy as np

sys.path.append(str(Path(__file__).resolve().parent.parent / "toybox"))
from palette import linear  # noqa: E402

VINYL = -1      # what is no lamp
CREASE = 0.55   # cosine of the angle from which on an edge stays sharp
MOST = 56       # sides
WIDE = 0.7      # a ball gets no more sides than one of this radius
ROUND = 12      # least sides of eyes and noses, where things are fine
FEW = 12        # points of a rope that is bent softly
THIN = 0.06     # a rope below this radius has open ends

far = False     # set while the coarse model is made that is seen from a distance
fine = 0        # set by makers of what children sit in and walk past: least sides of a round thing with radius 1


def sided(sides, radius, least=4):
    """How many sides a round thing gets now."""
    if far:
        return min(sides, max(least, round(sides * 0.55)))
    return max(sides, min(MOST, round(fine * radius ** 0.7)))


def closely(make, *what):
    """As `make` answers it, but rounder: for what is right before the baby's camera."""
    global fine
    before, fine = fine, fine * 1.9
    made = make(*what)
    fine = before
    return made


class Clay:
    """Points with normals, colours and lamp numbers, and the triangles between them."""

    def __init__(self, points, normals, colours, lamps, triangles):
        self.points, self.normals, self.colours, self.lamps = points, normals, colours, lamps
        self.triangles = triangles

    def __add__(self, other):
        return melt([self, other])

    def placed(self, at=(0, 0, 0), turn=(0, 0, 0), size=1.0):
        size = np.broadcast_to(np.asarray(size, float), 3)
        matrix = turned(turn)
        normals = self.normals / np.where(size == 0, 1, size)
        normals = unit(normals) @ matrix.T
        triangles = self.triangles if np.prod(size) > 0 else self.triangles[:, ::-1]
        return Clay((self.points * size) @ matrix.T + at, normals, self.colours, self.lamps, triangles)


def melt(parts):
    parts = [part for part in parts if part is not None]
    starts = np.cumsum([0] + [len(part.points) for part in parts])
    return Clay(*(np.concatenate([getattr(part, kind) for part in parts]) for kind in ("points", "normals", "colours", "lamps")),
                np.concatenate([part.triangles + start for part, start in zip(parts, starts)]))


def unit(v):
    return v / np.maximum(np.linalg.norm(v, axis=-1, keepdims=True), 1e-9)


def turned(degrees):
    """The matrix of a turn: about z first, then x, then y."""
    (sx, sy, sz), (cx, cy, cz) = np.sin(np.radians(degrees)), np.cos(np.radians(degrees))
    about_x = np.array([[1, 0, 0], [0, cx, -sx], [0, sx, cx]])
    about_y = np.array([[cy, 0, sy], [0, 1, 0], [-sy, 0, cy]])
    about_z = np.array([[cz, -sz, 0], [sz, cz, 0], [0, 0, 1]])
    return about_y @ about_x @ about_z


def faces(corners, normals, colour, lamp=VINYL, towards=None):
    """Triangles or squares with corners of their own: (n, 3 or 4, 3). They turn themselves towards their normals, or to where they are told."""
    corners, normals = np.asarray(corners, float), np.asarray(normals, float)
    n, sides = corners.shape[:2]
    colour = np.asarray(colour, float)
    colours = np.broadcast_to(colour if colour.ndim > 1 else colour[None], (n, 3))
    numbers = np.arange(n * sides).reshape(n, sides)
    triangles = np.concatenate([numbers[:, [0, i, i + 1]] for i in range(1, sides - 1)])
    points = corners.reshape(-1, 3)
    a, b, c = (points[triangles[:, i]] for i in range(3))
    across = np.cross(b - a, c - a)
    real = np.linalg.norm(across, axis=1) > 1e-9
    # Clockwise as seen from outside, in a world whose z points away: the same as a right-handed normal.
    ahead = normals.reshape(-1, 3)[triangles].sum(1) if towards is None else np.tile(towards, (sides - 2, 1))
    wrong = (across * ahead).sum(1) < 0
    triangles[wrong] = triangles[wrong][:, ::-1]
    return Clay(points, unit(normals.reshape(-1, 3)), np.repeat(colours, sides, 0), np.full(len(points), lamp), triangles[real])


def sheet(points, normals, colour, lamp=VINYL):
    """A grid of points (rows, columns, 3). Of several colours each column takes one in turn."""
    def squares(grid):
        return np.stack([grid[:-1, :-1], grid[:-1, 1:], grid[1:, 1:], grid[1:, :-1]], 2).reshape(-1, 4, 3)
    columns, rows = points.shape[1] - 1, points.shape[0] - 1
    colours = linear(colour) if not isinstance(colour, list) else np.tile([linear(colour[i % len(colour)]) for i in range(columns)], (rows, 1))
    return faces(squares(points), squares(normals), colours, lamp)


def box(colour, size, at=(0, 0, 0), turn=(0, 0, 0), soft=None):
    """A block whose light flows round its edges; they take a fifth of its smallest side unless told."""
    half = np.asarray(size, float) / 2
    bevel = 0 if far else min(half) * 0.4 if soft is None else min(soft, min(half))
    corner = {}
    for axis in range(3):
        for side in (-1, 1):
            for u in (-1, 1):
                for v in (-1, 1):
                    signs = np.zeros(3)
                    signs[axis], signs[(axis + 1) % 3], signs[(axis + 2) % 3] = side, u, v
                    point = signs * (half - bevel)
                    point[axis] = side * half[axis]
                    normal = np.zeros(3)
                    normal[axis] = side
                    corner[axis, tuple(signs)] = point, normal
    squares, corners = [], []
    for axis in range(3):
        b, c = (axis + 1) % 3, (axis + 2) % 3
        for side in (-1, 1):
            def key(of, x, y, z):
                signs = [0, 0, 0]
                signs[axis], signs[b], signs[c] = x, y, z
                return corner[of, tuple(map(float, signs))]
            squares.append([key(axis, side, *uv) for uv in ((-1, -1), (1, -1), (1, 1), (-1, 1))])
            for other in (-1, 1) if bevel > 0 else ():
                squares.append([key(axis, side, other, -1), key(axis, side, other, 1), key(b, side, other, 1), key(b, side, other, -1)])
    for signs in np.array(np.meshgrid(*[(-1, 1)] * 3)).T.reshape(-1, 3):
        corners.append([corner[axis, tuple(map(float, signs))] for axis in range(3)])
    squares, corners = np.array(squares), np.array(corners)
    made = faces(squares[:, :, 0], squares[:, :, 1], linear(colour))
    if bevel > 0:
        made += faces(corners[:, :, 0], corners[:, :, 1], linear(colour))
    return made.placed(at, turn)


def lathe(colour, profile, sides=12, at=(0, 0, 0), turn=(0, 0, 0), lamp=VINYL):
    """An outline (radius, height) from bottom to top, turned about the upright axis. Several colours make stripes."""
    line = np.asarray(profile, float)
    low, high = line[:-1, 0], line[1:, 0]
    if low[0] == high[-1] == 0 and ((low ** 2 + low * high + high ** 2) * np.diff(line[:, 1])).sum() < 0:
        raise ValueError(f"This profile runs from the top down, which turns the shape inside out: {line.tolist()}")
    widest = np.abs(line[:, 0]).max()
    if isinstance(colour, list):
        split = 1 if far else round(sided(sides, widest) / sides)
        colour, sides = [c for c in colour for _ in range(split)], sides * split
    else:
        sides = sided(sides, widest)
    along = unit(np.diff(line, axis=0))
    out = np.stack([along[:, 1], -along[:, 0]], 1)
    angles = np.linspace(0, 2 * np.pi, sides + 1)
    around = np.stack([np.sin(angles), np.zeros(sides + 1), -np.cos(angles)], 1)
    parts = []
    for i in range(len(out)):
        ends = []
        for end, neighbour in ((i, i - 1), (i + 1, i + 1)):
            soft = 0 <= neighbour < len(out) and out[i] @ out[neighbour] > CREASE
            ends.append(out[i] + out[neighbour] if soft else out[i])
        points = np.stack([around * line[k][0] + [0, line[k][1], 0] for k in (i, i + 1)])
        normals = np.stack([around * end[0] + [0, end[1], 0] for end in ends])
        parts.append(sheet(points, normals, colour, lamp))
    return melt(parts).placed(at, turn)


def ball(colour, radius, at=(0, 0, 0), turn=(0, 0, 0), squash=(1, 1, 1), sides=10, rows=5, lamp=VINYL):
    """A ball, or an egg when `squash` scales its sides."""
    wide = min(radius * max(squash), WIDE)
    angles = np.linspace(-np.pi / 2, np.pi / 2, sided(rows, wide * 0.45, 2) + 1)
    made = lathe(colour, np.stack([np.cos(angles), np.sin(angles)], 1) * wide, sides, lamp=lamp)
    made.normals = unit(made.points)
    return made.placed(size=np.multiply(squash, radius / wide)).placed(at, turn)


def rod(colour, start, end, radius, thin=None, sides=6, caps=True):
    """A round bar from one point to another; `thin` is its radius at the end."""
    start, end = np.asarray(start, float), np.asarray(end, float)
    thin = radius if thin is None else thin
    length = np.linalg.norm(end - start)
    edge = min(radius, thin) * 0.5
    profile = [(radius, 0), (thin, length)]
    if caps and far:
        profile = [(0, 0), *profile, (0, length)]
    elif caps:
        profile = [(0, 0), (radius - edge, 0), (radius, edge), (thin, length - edge), (thin - edge, length), (0, length)]
    made = lathe(colour, profile, sides)
    up = (end - start) / length
    side = unit(np.cross(up, [0, 0, 1] if abs(up[2]) < 0.9 else [1, 0, 0]))
    matrix = np.stack([side, up, np.cross(side, up)], 1)
    return Clay(made.points @ matrix.T + start, made.normals @ matrix.T, made.colours, made.lamps, made.triangles)


def ring(colour, radius, thick, at=(0, 0, 0), turn=(0, 0, 0), sides=24, round=5):
    """A ring that lies flat."""
    angles = np.linspace(0, 2 * np.pi, (3 if far else sided(round, thick)) + 1)
    line = np.stack([radius + np.cos(angles) * thick, np.sin(angles) * thick], 1)
    made = lathe(colour, line, sides)
    middles = unit(made.points * [1, 0, 1]) * radius
    made.normals = unit(made.points - middles)
    return made.placed(at, turn)


def tube(colour, points, radius, sides=5, closed=False):
    """A rope through many points."""
    points = np.asarray(points, float)
    if far and len(points) > 50:
        points = np.concatenate([points[:-1:3], points[-1:]])
    if fine and not far and 2 < len(points) < FEW and not closed:
        points = bent(points)
    if closed:
        points = np.concatenate([points, points[:1]])
    along = np.gradient(points, axis=0)
    if closed:
        along[0] = along[-1] = points[1] - points[-2]
    along = unit(along)
    aside = unit(np.cross([0, 1, 0.001], along))
    for i in range(1, len(aside)):  # a rope that passes the vertical would wring itself
        aside[i] = aside[i] * (1 if aside[i] @ aside[i - 1] > 0 else -1) if closed else unit(aside[i - 1] - along[i] * (aside[i - 1] @ along[i]))
    above = np.cross(along, aside)
    angles = np.linspace(0, 2 * np.pi, (3 if far else sided(sides, radius)) + 1)
    normals = np.stack([aside * np.cos(a) + above * np.sin(a) for a in angles], 1)
    rounds = points[:, None] + normals * radius
    made = sheet(rounds, normals, colour)
    if closed or far or radius < THIN:
        return made
    ends = [np.stack([np.broadcast_to(end[0], end[1:-2].shape), end[1:-2], end[2:-1]], 1) for end in (rounds[0], rounds[-1])]
    return melt([made, *(faces(end, np.broadcast_to(way, end.shape), linear(colour)) for end, way in zip(ends, (-along[0], along[-1])))])


def bent(points, steps=4):
    """More points on a soft curve through the same ones."""
    p = np.concatenate([[2 * points[0] - points[1]], points, [2 * points[-1] - points[-2]]])
    t = (np.arange(steps) / steps)[:, None, None]
    a, b, c, d = p[:-3], p[1:-2], p[2:-1], p[3:]
    curve = 0.5 * (2 * b + (c - a) * t + (2 * a - 5 * b + 4 * c - d) * t ** 2 + (3 * b - a - 3 * c + d) * t ** 3)
    return np.concatenate([curve.transpose(1, 0, 2).reshape(-1, 3), points[-1:]])


def slab(colour, outline, depth, at=(0, 0, 0), turn=(0, 0, 0), soft=0.35):
    """A thick cut-out that faces the viewer. One spot must see every point of the outline (x, y)."""
    edge = np.asarray(outline, float)
    middle = sees_all(edge)
    inner = middle + (edge - middle) * (1 - soft * depth / np.maximum(np.linalg.norm(edge - middle, axis=1, keepdims=True), depth))
    before, after = np.roll(edge, 1, 0), np.roll(edge, -1, 0)
    out, own = (unit(np.stack([along[:, 1], -along[:, 0]], 1)) for along in (after - before, after - edge))
    if (out * (edge - middle)).sum() < 0:
        out, own = -out, -own
    flat = lambda xy, z: np.concatenate([xy, np.full((len(xy), 1), z)], 1)  # noqa: E731
    parts = []
    for side in (-1, 1):
        front, belt, normal = flat(inner, side * depth / 2), flat(edge, 0), np.tile([0, 0, side], (len(edge), 1))
        fan = np.stack([np.broadcast_to([*middle, side * depth / 2], front.shape), front, np.roll(front, -1, 0)], 1)
        parts.append(faces(fan, np.repeat(normal[:, None], 3, 1), linear(colour)))
        outward = flat(out, 0)
        strip = np.stack([front, np.roll(front, -1, 0), np.roll(belt, -1, 0), belt], 1)
        parts.append(faces(strip, np.stack([normal, normal, np.roll(outward, -1, 0), outward], 1), linear(colour), towards=flat(own, 0)))
    return melt(parts).placed(at, turn)


def sees_all(edge):
    """The middle of an outline, or the spot that sees it best."""
    way = unit(np.roll(edge, -1, 0) - edge)
    inwards = np.stack([-way[:, 1], way[:, 0]], 1) * np.sign(np.cross(edge, np.roll(edge, -1, 0)).sum())
    low, high = edge.min(0), edge.max(0)
    spots = np.concatenate([[edge.mean(0)], np.stack(np.meshgrid(*np.linspace(low, high, 41).T), -1).reshape(-1, 2)])
    room = ((spots[:, None] - edge) * inwards).sum(-1).min(1)
    if room.max() <= 0:
        raise ValueError(f"No spot sees all of this outline; make it of two: {edge.round(3).tolist()}")
    return spots[0 if room[0] > 0 else room.argmax()]


def patch(colour, width, height, at=(0, 0, 0), turn=(0, 0, 0), sides=8, start=0.0, end=360.0):
    """A flat oval, or a part of one, that faces the viewer: eyes, cheeks, mouths."""
    sides = sided(sides, max(width, height) / 2)
    angles = np.radians(np.linspace(start, end, sides + 1)[:sides if end - start >= 360 else None])
    points = np.stack([np.cos(angles) * width / 2, np.sin(angles) * height / 2, np.zeros(len(angles))], 1)
    fan = np.stack([np.stack([points[0], points[i], points[i + 1]]) for i in range(1, len(points) - 1)])
    return faces(fan, np.broadcast_to([0, 0.0, -1], fan.shape), linear(colour)).placed(at, turn)


def dome(colour, width, height, depth, at=(0, 0, 0), turn=(0, 0, 0), sides=8):
    """Half an egg that faces the viewer, as a nose or an eye; flat from afar."""
    if far:
        return patch(colour, width, height, at, turn, sides)
    angles = np.linspace(0, np.pi / 2, 4)
    made = lathe(colour, np.stack([np.cos(angles), np.sin(angles)], 1) * max(width, height) / 2, max(sides, ROUND if fine else 0))
    made = Clay(unit(made.points), unit(made.points), made.colours, made.lamps, made.triangles)
    return made.placed(turn=(-90, 0, 0)).placed(size=(width / 2, height / 2, depth)).placed(at, turn)


def bulb(colour, at, radius=0.13, lamp=0):
    """A lamp of a chain: neighbours with other numbers (0 to 7) shine at other moments."""
    return ball(colour, radius, at, sides=10 if fine and not far else 6, rows=5 if fine else 3, lamp=lamp % 8)


def star(radius=0.5, inner=0.5, rays=5):
    angles = np.radians(90) + np.arange(rays * 2) * np.pi / rays
    reach = np.where(np.arange(rays * 2) % 2 == 0, radius, radius * inner)
    return np.stack([np.cos(angles) * reach, np.sin(angles) * reach], 1)


def heart(radius=0.5, steps=14):
    a = np.linspace(0, 2 * np.pi, steps, endpoint=False)
    return np.stack([np.sin(a) ** 3, (13 * np.cos(a) - 5 * np.cos(2 * a) - 2 * np.cos(3 * a) - np.cos(4 * a) + 2) / 16], 1) * radius


def around(count, make, start=0.0):
    """Things on a circle: `make(number, angle)` answers one, which is turned about the upright axis by its angle."""
    return melt([make(i, start + i * 360 / count).placed(turn=(0, start + i * 360 / count, 0)) for i in range(count)])
