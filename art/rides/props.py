"""What many rides have: platforms, chains of lamps, stands, bowls to sit in, and the places of the baby and its camera."""
import math

import numpy as np

from clay import Clay, ball, bulb, lathe, melt, rod, slab, star, unit
from riders import KINDS, rider
from tree import Part

GLOW = ["#FFE08A", "#FF9BB8", "#9BE8FF", "#FFF6E3"]
BABY = 0.62     # how large the baby sits among the passengers


def circle(count, radius, height=0.0, start=0.0):
    """Points on a circle, the first one in front; `start` is in degrees."""
    angles = np.radians(start) + np.arange(count) * 2 * math.pi / count
    return np.stack([np.sin(angles) * radius, np.full(count, height), -np.cos(angles) * radius], 1)


def line(count, start, end):
    return np.linspace(start, end, count)


def lamps(points, colours=None, radius=0.11):
    """Their lights run along the chain."""
    colours = colours or GLOW
    return melt([bulb(colours[i % len(colours)], point, radius, i) for i, point in enumerate(points)])


def deck(radius, colour, skirt, height=0.35, sides=24, bulbs=0):
    """A round platform."""
    made = lathe(skirt, [(radius, 0), (radius, height - 0.08)], sides) + lathe(colour, [(radius, height - 0.08), (radius - 0.08, height), (0, height)], sides)
    return made + lamps(circle(bulbs, radius, height * 0.5), radius=0.09) if bulbs else made


def stand(colour, foot, top, radius=0.22, thin=0.15):
    """Two legs of a ride, from (x, y, z) and its mirror to one point."""
    return melt([rod(colour, (side * foot[0], foot[1], foot[2]), top, radius, thin, 6, False) for side in (-1, 1)])


def bowl(colour, radius=0.62, rim="cream", depth=0.5, sides=10):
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
    """Where a camera stands, and what it looks at."""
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


def flag(colour, at, height=0.9):
    top = (at[0], at[1] + height, at[2])
    return rod("cream", at, top, 0.035, sides=4, caps=False) + ball("yellow", 0.07, top, sides=5, rows=3) \
        + slab(colour, [(0, 0), (0.55, -0.17), (0, -0.34)], 0.04, (top[0], top[1] - 0.05, top[2]))
