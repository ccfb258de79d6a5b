"""The squirrel, 1.5 high without its tail. It looks at the viewer; its limbs hang on joints that the game moves."""
import math

import numpy as np
from scipy.interpolate import CubicSpline

from clay import ball, lathe, melt, patch, sheet, unit
from tree import Part

COAT, CREAM, DARK = "#D9743A", "#FFE8CC", "#2A1A1E"
HEAD = 0.42


def spot(colour, x, y, width, height, above=0.012, sides=9):
    """On the front of the head."""
    z = math.sqrt(max(0.02, HEAD * HEAD - x * x - y * y))
    return patch(colour, width, height, (x, y, -z - above), (math.degrees(math.asin(y / HEAD)), -math.degrees(math.asin(x / HEAD)), 0), sides)


def head():
    parts = [ball(COAT, HEAD, squash=(1.08, 0.95, 1), sides=18, rows=10), ball(CREAM, 0.19, (0, -0.12, -0.3), squash=(1.25, 0.85, 0.8), sides=12, rows=7),
             ball(DARK, 0.055, (0, -0.05, -0.46), squash=(1.2, 0.85, 0.8), sides=8, rows=5)]
    for side in (-1, 1):
        parts += [lathe(COAT, [(0.13, 0), (0.115, 0.12), (0.05, 0.27), (0, 0.31)], 9, (side * 0.27, 0.27, 0), (0, 0, -side * 16)),
                  lathe("cheek", [(0.07, 0.02), (0.03, 0.17), (0, 0.2)], 6, (side * 0.275, 0.29, -0.075), (0, 0, -side * 16)),
                  spot("white", side * 0.17, 0.07, 0.17, 0.22), spot(DARK, side * 0.165, 0.065, 0.13, 0.18, 0.022), spot("white", side * 0.165 + 0.025, 0.11, 0.05, 0.06, 0.032, 6),
                  spot("cheek", side * 0.31, -0.08, 0.12, 0.08, 0.02), ]
    teeth = patch("white", 0.07, 0.06, (0, -0.2, -0.452), sides=4)
    mouth = patch("mouth", 0.15, 0.15, (0, -0.155, -0.449), sides=8, start=180, end=360)
    return melt([*parts, mouth, teeth])


def tail():
    """Rises behind the back, leans to one side so that the head is seen, and curls at its pale tip."""
    keys = np.array([(0, 0, 0, 0.08), (0, -0.02, 0.2, 0.14), (0.03, 0.1, 0.42, 0.2), (0.09, 0.34, 0.54, 0.25), (0.17, 0.6, 0.53, 0.26), (0.27, 0.82, 0.56, 0.23),
                     (0.38, 0.94, 0.7, 0.18), (0.45, 0.9, 0.86, 0.12), (0.46, 0.78, 0.92, 0.03)], float)
    at = np.linspace(0, len(keys) - 1, 25)
    smooth = CubicSpline(np.arange(len(keys)), keys)(at)
    points, thick = smooth[:, :3], smooth[:, 3]
    along = unit(np.gradient(points, axis=0))
    aside = unit([1.0, 0, 0] - along * along[:, :1])
    above = np.cross(along, aside)
    angles = np.linspace(0, 2 * np.pi, 13)
    normals = np.stack([aside * math.cos(a) + above * math.sin(a) for a in angles], 1)
    skin = points[:, None] + normals * thick[:, None, None]
    return melt([sheet(skin[a:b], normals[a:b], colour) for a, b, colour in ((0, 14, COAT), (13, 19, "#F0A05E"), (18, 25, "#FFE0B8"))])


def paw(colour, length, thick):
    return melt([ball(colour, thick, (0, -length / 2, 0), squash=(1, length / thick / 1.7, 1), sides=9, rows=6), ball(CREAM, thick * 0.95, (0, -length, -0.03), squash=(1, 0.85, 1.15), sides=8, rows=5)])


def parts():
    torso = melt([ball(COAT, 0.36, (0, 0.3, 0), squash=(0.98, 1.15, 0.9), sides=16, rows=9), ball(CREAM, 0.28, (0, 0.27, -0.13), squash=(0.9, 1.12, 0.85), sides=14, rows=8),
                  ball("#3DBB5E", 0.3, (0, 0.62, 0), squash=(1, 0.24, 0.95), sides=14, rows=5), ball("#3DBB5E", 0.1, (0.2, 0.5, -0.27), (0, 0, 18), (0.7, 1.5, 0.5), 7, 4)])
    arms = [Part(f"Arm{name}", paw(COAT, 0.3, 0.085), at=(side * 0.31, 0.5, -0.04)) for side, name in ((-1, "L"), (1, "R"))]
    legs = [Part(f"Leg{name}", paw(COAT, 0.24, 0.125), at=(side * 0.18, 0.28, 0)) for side, name in ((-1, "L"), (1, "R"))]
    body = Part("Body", torso, Part("Head", head(), at=(0, 0.96, -0.03)), Part("Tail", tail(), at=(0, 0.16, 0.26)), *arms, at=(0, 0.12, 0))
    return [body, *legs]
