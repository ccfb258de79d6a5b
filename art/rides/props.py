"""What many rides have: platforms, chains of lamps, stands, bowls to sit in, and the places of the baby and its camera."""
import math

import numpy as np

from clay import Clay, ball, box, bulb, faces, lathe, linear, melt, patch, rod, sheet, slab, star, unit
from riders import KINDS, rider
from tree import Part

GLOW = ["#FFD24A", "#FF7FA8", "#6FDCFF", "#FFF0C8"]
BABY = 0.62     # how large the baby sits among the passengers


def circle(count, radius, height=0.0, start=0.0):
    """Points on a circle, the first one in front; `start` is in degrees."""
    angles = np.radians(start) + np.arange(count) * 2 * math.pi / count
    return np.stack([np.sin(angles) * radius, np.full(count, height), -np.cos(angles) * radius], 1)


def line(count, start, end):
    return np.linspace(start, end, count)


def lamps(points, colours=None, radius=0.13):
    """Their lights run along the chain."""
    colours = colours or GLOW
    return melt([bulb(colours[i % len(colours)], point, radius, i) for i, point in enumerate(points)])


def deck(radius, colours, skirt, height=0.35, sides=32, bulbs=0):
    """A round platform. `colours`: one, or rings from outside in as {part of the radius: colour or stripes}."""
    rings = list((colours if isinstance(colours, dict) else {1: colours}).items())
    parts = [lathe(skirt, [(radius, 0), (radius, height - 0.08)], sides)]
    for (part, colour), (end, _) in zip(rings, rings[1:] + [(0, None)]):
        start = [(radius, height - 0.08), (radius - 0.08, height)] if part == 1 else [(radius * part, height)]
        parts.append(lathe(colour, [*start, (radius * end, height)], sides))
    return melt(parts) + lamps(circle(bulbs, radius, height * 0.5), radius=0.11) if bulbs else melt(parts)


def tiles(colours, columns, rows, width, depth, height):
    """A flat pattern of squares in turn; None leaves one out."""
    xs, zs = np.linspace(-width / 2, width / 2, columns + 1), np.linspace(-depth / 2, depth / 2, rows + 1)
    parts = []
    for number, colour in enumerate(colours):
        if colour is None:
            continue
        squares = [[(xs[i], height, zs[k]), (xs[i + 1], height, zs[k]), (xs[i + 1], height, zs[k + 1]), (xs[i], height, zs[k + 1])]
                   for i in range(columns) for k in range(rows) if (i + k) % len(colours) == number]
        parts.append(faces(squares, np.broadcast_to([0, 1.0, 0], (len(squares), 4, 3)), linear(colour)))
    return melt(parts)


def booth(colour, at, cashier=0):
    """Where tickets are sold."""
    sells = rider(kind(cashier), cashier + 2, cashier % 2 == 0).placed((0, 0.62, 0.1), size=0.92)
    posts = [rod("cream", (x, 0.9, z), (x, 2.2, z), 0.05, sides=4, caps=False) for x in (-0.52, 0.52) for z in (-0.36, 0.36)]
    return melt([box(colour, (1.2, 1.0, 0.9), (0, 0.45, 0)), box("cream", (1.3, 0.13, 1.0), (0, 0.98, 0)), bright_star("cream", 0.3, (0, 0.47, -0.46), depth=0.1),
                 canopy([colour, "cream"], 0.92, 0.55, 12, 0.2).placed((0, 2.25, 0)), ball("yellow", 0.13, (0, 2.85, 0), sides=6, rows=4), *posts, sells]).placed(at)


def smile(size=1.0, ball_radius=None):
    """Eyes, cheeks and an open mouth, flat or on a ball around (0, 0, 0); it looks towards the viewer."""
    def lie(colour, x, y, width, height, above, **how):
        x, y, width, height = x * size, y * size, width * size, height * size
        if ball_radius is None:
            return patch(colour, width, height, (x, y, -above), **how)
        z = math.sqrt(max(0.01, ball_radius ** 2 - x * x - y * y))
        return patch(colour, width, height, (x, y, -z - above - 0.02), (math.degrees(math.asin(y / ball_radius)), -math.degrees(math.asin(x / ball_radius)), 0), **how)

    parts = []
    for side in (-1, 1):
        parts += [lie("white", side * 0.32, 0.16, 0.36, 0.45, 0, sides=12), lie("#2A1A1E", side * 0.29, 0.14, 0.23, 0.31, 0.02, sides=10),
                  lie("white", side * 0.29 + 0.05, 0.22, 0.09, 0.1, 0.04, sides=6), lie("cheek", side * 0.58, -0.13, 0.22, 0.15, 0, sides=8)]
    return melt([*parts, lie("mouth", 0, -0.12, 0.44, 0.46, 0.01, sides=10, start=180, end=360), lie("tongue", 0, -0.28, 0.2, 0.12, 0.03, sides=8)])


def stand(colour, foot, top, radius=0.22, thin=0.15):
    """Two legs of a ride, from (x, y, z) and its mirror to one point."""
    return melt([rod(colour, (side * foot[0], foot[1], foot[2]), top, radius, thin, 6, False) for side in (-1, 1)])


def bowl(colour, radius=0.62, rim="cream", depth=0.5, sides=18):
    """A tub to sit in; its inner floor is at height 0."""
    return lathe(colour, [(0, -0.12), (radius * 0.7, -0.08), (radius, depth - 0.1)], sides) \
        + lathe(rim, [(radius, depth - 0.1), (radius * 1.03, depth), (radius * 0.9, depth)], sides) \
        + lathe(colour, [(radius * 0.9, depth), (radius * 0.7, 0), (0, 0)], sides)


def canopy(colours, radius, height, sides=16, valance=0.3):
    """A tent's roof with a hanging edge."""
    return lathe(colours, [(radius, -valance), (radius * 1.02, 0)], sides) + lathe(colours, [(radius * 1.02, 0), (radius * 0.45, height * 0.55), (0, height)], sides)


def bright_star(colour, radius, at, turn=(0, 0, 0), depth=0.25):
    return slab(colour, star(radius, 0.52), depth, at, turn)


def seat(at=(0, 0, 0), turn=(0, 0, 0), kind="bear", shirt="blue"):
    """Where the baby may sit, and the toy that keeps its place warm."""
    guest = Part("Guest", rider(kind, shirt), size=round(1 / BABY, 4))
    return Part("Seat", None, guest, at=at, turn=turn, size=BABY)


def view(at, to):
    """Where a camera stands, and what it looks at. Beside a ride's parts, at its top, it keeps this place from the seat and stays level."""
    way = unit(np.subtract(to, at))
    return Part("View", at=at, turn=(-math.degrees(math.asin(way[1])), math.degrees(math.atan2(way[0], way[2])), 0))


def kind(number):
    return list(KINDS)[number % len(KINDS)]


def softened(clay, crease=0.3):
    """The same shape with its light flowing over all but sharp edges."""
    corners = clay.points[clay.triangles]
    across = np.cross(corners[:, 1] - corners[:, 0], corners[:, 2] - corners[:, 0])
    flat = unit(across)
    places, number = np.unique(np.round(clay.points[clay.triangles.reshape(-1)], 3), axis=0, return_inverse=True)
    number = number.reshape(-1, 3)
    normals = np.zeros((len(clay.triangles), 3, 3))
    around = [[] for _ in places]
    for triangle, three in enumerate(number):
        for place in three:
            around[place].append(triangle)
    for triangle, three in enumerate(number):
        for corner, place in enumerate(three):
            near = np.array(around[place])
            normals[triangle, corner] = across[near][flat[near] @ flat[triangle] > crease].sum(0)
    order = clay.triangles.reshape(-1)
    return Clay(clay.points[order], unit(normals.reshape(-1, 3)), clay.colours[order], clay.lamps[order], np.arange(len(order)).reshape(-1, 3))


def leaf(colour, at, way, length=2.6, drop=1.5):
    """A long bent leaf with a ridge, seen from above and below."""
    t = np.linspace(0, 1, 6)
    wide, out, high = 0.55 * np.sin(np.pi * np.minimum(1, 0.12 + t * 0.88)) ** 0.7, length * (t - 0.12 * t * t), 0.95 * np.sin(t * 2.3) - drop * t * t
    lines = [np.stack([side * wide, high + sink, -out], 1) for side, sink in ((-1, -0.2), (0, 0), (1, -0.2), (0, -0.14), (-1, -0.2))]
    points = np.stack(lines, 1)
    normals = np.broadcast_to(unit(np.array([(-0.4, 1, 0), (0, 1, 0), (0.4, 1, 0), (0, -1, 0), (-0.4, -0.2, 0)], float)), points.shape)
    return sheet(points, normals, colour).placed(at, (0, way, 0))


def flag(colour, at, height=0.9):
    top = (at[0], at[1] + height, at[2])
    return rod("cream", at, top, 0.035, sides=4, caps=False) + ball("yellow", 0.07, top, sides=5, rows=3) \
        + slab(colour, [(0, 0), (0.55, -0.17), (0, -0.34)], 0.04, (top[0], top[1] - 0.05, top[2]))
