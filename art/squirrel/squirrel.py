"""The squirrel, 1.6 high without its tail. It looks at the viewer; its limbs hang on joints that the game moves."""
import math

import numpy as np
from scipy.interpolate import CubicSpline

from clay import ball, lathe, linear, melt, ring, sheet, unit
from tree import Part

COAT, LIGHT, CREAM, DARK, SCARF = "#E2703A", "#F59A58", "#FFEBD2", "#2A1A1E", "#2F9E5B"
HEAD = np.array([0.53, 0.47, 0.48])


def on_head(colour, x, y, wide, high, thick=0.05, above=0.0, sides=18):
    """A soft spot on the front of the head, turned as the head is round there."""
    z = math.sqrt(max(0.02, 1 - (x / HEAD[0]) ** 2 - (y / HEAD[1]) ** 2)) * HEAD[2]
    out = unit(np.array([x, y, -z]) / HEAD ** 2)
    at = np.array([x, y, -z]) + out * above
    return ball(colour, 1, at, (math.degrees(math.asin(out[1])), math.degrees(math.atan2(-out[0], -out[2])) * -1, 0), (wide / 2, high / 2, thick), sides, sides // 2)


def ear(side):
    """With a tuft, as squirrels have."""
    outer = ball(COAT, 0.17, (0, 0.13, 0), squash=(1, 1.35, 0.8), sides=18, rows=12)
    inner = ball("#FFB59A", 0.11, (0, 0.13, -0.09), squash=(0.85, 1.3, 0.6), sides=18, rows=10)
    tuft = melt([ball("#B9522A", 0.06, (x, 0.37, 0), (0, 0, -lean), (0.62, 1.9, 0.62), 10, 7) for x, lean in ((-0.035, -18), (0.035, 18), (0, 0))])
    return melt([outer, inner, tuft]).placed((side * 0.3, 0.31, 0.02), (0, 0, -side * 20))


def head():
    parts = [ball(COAT, 1, squash=HEAD, sides=28, rows=16), ball(CREAM, 0.2, (0, -0.15, -0.36), squash=(1.45, 0.92, 0.8), sides=20, rows=11),
             ball(CREAM, 0.2, (-0.29, -0.17, -0.2), squash=(1, 0.85, 1), sides=18, rows=10), ball(CREAM, 0.2, (0.29, -0.17, -0.2), squash=(1, 0.85, 1), sides=18, rows=10),
             ball(DARK, 0.062, (0, -0.07, -0.52), squash=(1.25, 0.9, 0.8), sides=14, rows=8)]
    for side in (-1, 1):
        parts += [ear(side), on_head("white", side * 0.2, 0.08, 0.23, 0.29, 0.05), on_head(DARK, side * 0.19, 0.075, 0.165, 0.225, 0.05, 0.02), on_head("white", side * 0.19 + 0.035, 0.125, 0.06, 0.075, 0.03, 0.055, 10),
                  on_head("white", side * 0.19 - 0.03, 0.03, 0.03, 0.035, 0.03, 0.055, 8), on_head("cheek", side * 0.385, -0.07, 0.13, 0.09, 0.03, 0.02, 12)]
    mouth = ball("mouth", 0.085, (0, -0.2, -0.485), squash=(1.05, 0.8, 0.6), sides=14, rows=8)
    teeth = melt([ball("white", 0.034, (side * 0.03, -0.19, -0.528), squash=(0.95, 1.25, 0.6), sides=9, rows=6) for side in (-1, 1)])
    return melt([*parts, mouth, teeth])


def tail():
    """A large plume. It rises behind the back, leans to one side so that the head is seen, and curls at its pale tip."""
    keys = np.array([(0, 0, 0, 0.07), (0, -0.03, 0.2, 0.15), (0.05, 0.08, 0.44, 0.25), (0.14, 0.36, 0.58, 0.33), (0.25, 0.68, 0.58, 0.36), (0.38, 0.98, 0.6, 0.33),
                     (0.52, 1.16, 0.74, 0.27), (0.63, 1.14, 0.94, 0.2), (0.66, 0.98, 1.04, 0.11), (0.65, 0.9, 1.04, 0.01)], float)
    at = np.linspace(0, len(keys) - 1, 49)
    smooth = CubicSpline(np.arange(len(keys)), keys)(at)
    points, thick = smooth[:, :3], np.maximum(smooth[:, 3], 0.004)
    along = unit(np.gradient(points, axis=0))
    aside = unit([1.0, 0, 0] - along * along[:, :1])
    above = np.cross(along, aside)
    angles = np.linspace(0, 2 * np.pi, 25)
    out = np.stack([aside * math.cos(a) * 1.12 + above * math.sin(a) * 0.92 for a in angles], 1)
    skin = points[:, None] + out * thick[:, None, None]
    normals = unit(np.cross(np.gradient(skin, axis=0), np.gradient(skin, axis=1)))
    normals *= np.sign((normals * out).sum(-1, keepdims=True))
    normals[:, -1] = normals[:, 0] = unit(normals[:, 0] + normals[:, -1])
    made = sheet(skin, normals, COAT)
    rows, columns = len(points) - 1, len(angles) - 1
    way = (np.repeat(np.arange(rows), columns)[:, None] + [0, 0, 1, 1]).reshape(-1) / rows  # how far along the tail each corner lies
    made.colours = np.stack([np.interp(way, (0.35, 0.62, 0.72, 0.84), channel) for channel in zip(*map(linear, (COAT, LIGHT, "#FFD0A0", CREAM)))], 1)
    return made


def paw(colour, length, thick):
    return melt([ball(colour, thick, (0, -length / 2, 0), squash=(1, length / thick / 1.6, 1), sides=16, rows=10), ball(CREAM, thick * 1.05, (0, -length, -0.03), squash=(1, 0.88, 1.15), sides=14, rows=8)])


def foot():
    return melt([paw(COAT, 0.22, 0.135), ball(CREAM, 0.14, (0, -0.24, -0.08), squash=(0.95, 0.55, 1.35), sides=16, rows=8)])


def parts():
    scarf = [ring(SCARF, 0.25, 0.09, (0, 0.62, 0), sides=28, round=10), ball(SCARF, 0.1, (0.2, 0.56, -0.25), sides=12, rows=7), ball(SCARF, 0.11, (0.25, 0.4, -0.32), (0, 0, 16), (0.85, 1.7, 0.5), 12, 8)]
    torso = melt([ball(COAT, 0.37, (0, 0.3, 0), squash=(1, 1.1, 0.92), sides=26, rows=14), ball(CREAM, 0.27, (0, 0.26, -0.17), squash=(0.95, 1.1, 0.8), sides=26, rows=14), *scarf])
    arms = [Part(f"Arm{name}", paw(COAT, 0.28, 0.095), at=(side * 0.32, 0.5, -0.04)) for side, name in ((-1, "L"), (1, "R"))]
    legs = [Part(f"Leg{name}", foot(), at=(side * 0.19, 0.28, 0)) for side, name in ((-1, "L"), (1, "R"))]
    body = Part("Body", torso, Part("Head", head(), at=(0, 1.0, -0.03)), Part("Tail", tail().placed(size=0.86), at=(0, 0.16, 0.26)), *arms, at=(0, 0.12, 0))
    return [body, *legs]
