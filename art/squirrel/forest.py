"""The water in a land that is rolled up, and the track. What is white there gets its colour in the game."""
import math

import numpy as np

import clay
from clay import ball, faces, linear, melt, sheet, slab, unit
from tree import Part

RADIUS, LENGTH, SIDES = 11.5, 14.0, 56
BOW = 0.05
RIM = "#7C3459"  # of the slats: darker than water and isles


def on_ground(thing, radius, degrees, z):
    return thing.placed((0, -radius, 0)).placed((0, 0, z), (0, 0, degrees))


def rolled(colour, radius, start, end, sides, rows):
    """A floor all around."""
    angles, z = np.linspace(0, math.tau, sides + 1), np.linspace(start, end, rows + 1)
    around = np.stack([np.sin(angles), -np.cos(angles), np.zeros(sides + 1)], 1)
    points = around[None] * radius + z[:, None, None] * [0, 0, 1]
    return sheet(points, np.broadcast_to(-around, points.shape), colour)


def ripple(wide):
    """The crest of a little wave: it is thin at both ends."""
    x = np.linspace(-1, 1, 9)
    across = np.stack([x * wide, 0.04 + 0 * x, 0.22 * wide * (1 - x * x)], 1)
    thick = 0.085 * wide * np.sqrt(1.02 - x * x)
    edges = np.stack([across + [0, 0, 1] * thick[:, None] * side for side in (-1, 1)])
    return sheet(edges, np.broadcast_to([0, 1.0, 0], edges.shape), "white")


def water():
    """Soft darker and lighter patches, which go on from one piece to the next, and ripples."""
    made = rolled("white", RADIUS, 0, LENGTH, SIDES, 12)
    angle, along = np.arctan2(made.points[:, 0], -made.points[:, 1]), made.points[:, 2] * math.tau / LENGTH
    wave = sum(np.sin(a * angle + k * along + p) for a, k, p in ((3, 1, 0), (5, -2, 1), (8, 1, 2.5), (4, 3, 4))) / 4
    shade = 0.56 + 0.2 * np.clip(wave * 1.6 + 0.5, 0, 1)
    made.colours = np.stack([shade, 0.12 + 0.88 * shade, 0.3 + 0.7 * shade], 1)
    dice = np.random.default_rng(4)
    ripples = [on_ground(ripple(dice.uniform(0.5, 1)), RADIUS, (i + dice.uniform(0, 0.8)) * 360 / 44, LENGTH * (i * 0.618 % 1)) for i in range(44)]
    return melt([made, *ripples])


def slab_of(colour, wide, long, corner, layers):
    """A plate with round corners; `layers` are (how far in, height) from below to the top, which is closed."""
    step = 22.5 if clay.far else 7.5
    turn = np.radians(np.arange(0, 360, step) + step / 2)
    out = np.stack([np.cos(turn), np.zeros(len(turn)), np.sin(turn)], 1)
    corners = np.sign(out) * [wide / 2 - corner, 0, long / 2 - corner]
    rings = np.stack([corners + out * (corner - inset) + [0, height, 0] for inset, height in layers])
    rings, out = np.concatenate([rings, rings[:, :1]], 1), np.concatenate([out, out[:1]])
    steps = unit(np.gradient(np.array(layers), axis=0))
    normals = np.stack([unit(out * step[1] + [0, step[0], 0]) for step in steps])
    top = rings[-1]
    middle = top.mean(0)
    cap = np.stack([np.broadcast_to(middle, top[1:].shape), top[:-1], top[1:]], 1)
    return melt([sheet(rings, normals, colour), faces(cap, np.broadcast_to([0, 1.0, 0], cap.shape), linear(colour))])


def slat():
    """A soft plank, 2.5 wide and 7.8 long, its top at 0.25. Its ends bow down a little, so that two that follow each other lie well together."""
    body = slab_of(RIM, 2.5, 7.8, 0.75, [(0.3, -0.27), (0.08, -0.22), (0, -0.06), (0, 0.06), (0.05, 0.17), (0.14, 0.23), (0.3, 0.25)])
    inside = slab_of("#FFFFFF", 1.96, 7.2, 0.58, [(0, 0.24), (0.03, 0.265)])
    paw = [ball("#D3B2D2", 0.26, (0, 0.255, -0.12), squash=(1.2, 0.14, 0.95), sides=30, rows=4), *(ball("#D3B2D2", 0.12, (x, 0.255, z), squash=(0.9, 0.25, 1.2), sides=18, rows=4) for x, z in ((-0.33, 0.16), (-0.12, 0.32), (0.12, 0.32), (0.33, 0.16)))]
    if clay.far:
        paw = []
    made = melt([body, inside, *(toe.placed((0, 0, z)) for toe in paw for z in (-2.2, 2.2))])
    made.points[:, 1] -= BOW * np.maximum(0, np.abs(made.points[:, 2]) - 2.45) ** 2
    return made


def butterfly():
    """Its wings are parts of their own."""
    wing = lambda side: melt([slab(colour, np.array(shape) * [side, 1], 0.05) for colour, shape in (  # noqa: E731
        ("#FF8FB8", [(0.02, 0.0), (0.2, 0.34), (0.44, 0.46), (0.6, 0.36), (0.58, 0.14), (0.4, -0.02)]), ("#FFC3D8", [(0.02, -0.02), (0.4, -0.06), (0.5, -0.2), (0.4, -0.36), (0.22, -0.36), (0.1, -0.24)]))])
    body = melt([ball("#7B4DDB", 0.07, squash=(1, 3.2, 1), sides=9, rows=6), ball("#7B4DDB", 0.1, (0, 0.26, 0), sides=9, rows=6)])
    return Part("butterfly", body, Part("WingL", wing(-1)), Part("WingR", wing(1)))


def parts():
    clay.far = True
    far = slat()
    clay.far = False
    return [Part("water", water()), Part("slat", slat()), Part("slat_far", far), butterfly()]
