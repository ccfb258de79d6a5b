"""The ground of a forest that is rolled up, the burrow in which every run begins, and the track. What is white there gets its colour in the game."""
import math

import numpy as np

import clay
from clay import ball, faces, lathe, linear, melt, sheet, slab, unit
from tree import Part

RADIUS, LENGTH, SIDES = 11.5, 14.0, 56
BURROW = 3.8
BOW = 0.09


def tuft(size=1.0):
    """Three blades of grass, a little darker than the ground."""
    return melt([lathe("#D6DCD0", [(0.1, 0), (0.07, 0.22), (0, 0.46)], 4, (x, 0, z), (lean, 0, side)) for x, z, lean, side in ((0, 0, -8, 4), (0.13, 0.05, 10, -26), (-0.13, 0.03, 6, 28))]).placed(size=size)


def on_ground(thing, radius, degrees, z):
    return thing.placed((0, -radius, 0)).placed((0, 0, z), (0, 0, degrees))


def turf(radius, start, end, rows, patches):
    """Grass all around with soft lighter and darker patches, which go on from one piece to the next."""
    angles, z = np.linspace(0, math.tau, SIDES + 1), np.linspace(start, end, rows + 1)
    around = np.stack([np.sin(angles), -np.cos(angles), np.zeros(SIDES + 1)], 1)
    points = around[None] * radius + z[:, None, None] * [0, 0, 1]
    made = sheet(points, np.broadcast_to(-around, points.shape), "#FFFFFF")
    angle, along = np.arctan2(made.points[:, 0], -made.points[:, 1]), made.points[:, 2] * math.tau / LENGTH
    wave = sum(np.sin(a * angle + k * along + p) for a, k, p in patches) / len(patches)
    shade = 0.8 + 0.2 * np.clip(wave * 1.6 + 0.5, 0, 1)
    made.colours = np.stack([shade, 0.3 + 0.7 * shade, shade], 1)
    return made


def ground():
    dice = np.random.default_rng(4)
    tufts = [on_ground(tuft(dice.uniform(1.1, 2)), RADIUS, (i + dice.uniform(0, 0.8)) * 360 / 30, LENGTH * (i * 0.618 % 1)) for i in range(30)]
    return melt([turf(RADIUS, 0, LENGTH, 12, [(3, 1, 0), (5, -2, 1), (8, 1, 2.5), (4, 3, 4)]), *tufts])


def burrow():
    """From inside: grass on which one can hop about in all directions. It ends with a wreath."""
    rim = np.linspace(0, math.tau, 41)
    around = np.stack([np.sin(rim), -np.cos(rim), np.zeros(41)], 1)
    bend = np.radians(np.linspace(0, 100, 5))
    points = np.stack([around * (BURROW + 0.5 * (1 - math.cos(b))) + [0, 0, 9 + 0.5 * math.sin(b)] for b in bend])
    normals = np.stack([-around * math.cos(b) + [0, 0, math.sin(b)] for b in bend])
    dice = np.random.default_rng(9)
    tufts = [on_ground(tuft(dice.uniform(0.5, 0.8)), BURROW, (i + dice.uniform(0.1, 0.9)) * 360 / 30, -11.5 + 20 * (i * 0.618 % 1)) for i in range(90)]
    return melt([turf(BURROW, -12, 9, 18, [(3, 1, 0), (4, -2, 1), (7, 2, 2.5)]), sheet(points, normals, "#FFFFFF"), *tufts])


def wreath():
    """Leaves around the way out of the burrow."""
    return melt([ball("#5DBE6A" if i % 2 else "#7FD67C", 0.34, (math.sin(a) * (BURROW + 0.14), -math.cos(a) * (BURROW + 0.14), 9.3), (0, 0, math.degrees(a)), (1.15, 0.7, 1), 10, 5) for i, a in enumerate(np.arange(48) * math.tau / 48)])


def slab_of(colour, wide, long, corner, layers):
    """A plate with round corners; `layers` are (how far in, height) from below to the top, which is closed."""
    turn = np.radians(np.arange(0, 360, 30 if clay.far else 11.25) + 5.625)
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
    body = slab_of("#DCC9DE", 2.5, 7.8, 0.75, [(0.3, -0.27), (0.08, -0.22), (0, -0.06), (0, 0.06), (0.05, 0.17), (0.14, 0.23), (0.3, 0.25)])
    inside = slab_of("#FFFFFF", 1.96, 7.2, 0.58, [(0, 0.24), (0.03, 0.265)])
    paw = [ball("#D3B2D2", 0.26, (0, 0.255, -0.12), squash=(1.2, 0.14, 0.95), sides=18, rows=4), *(ball("#D3B2D2", 0.12, (x, 0.255, z), squash=(0.9, 0.25, 1.2), sides=10, rows=4) for x, z in ((-0.33, 0.16), (-0.12, 0.32), (0.12, 0.32), (0.33, 0.16)))]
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
    return [Part("ground", ground()), Part("burrow", burrow()), Part("wreath", wreath()), Part("slat", slat()), Part("slat_far", far), butterfly()]
