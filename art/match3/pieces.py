"""Fruit and gems, each about one unit wide. A maker returns the body, its other parts, and the face's place as (x, z, size)."""
import math

import bpy

from toybox import *
from toybox.shapes import _place

LEAF = "#3FB553"
COLOUR_NAMES = ("red", "green", "blue", "yellow", "purple", "orange")


def leaf(at, lean, size=0.16, colour=LEAF):
    return ball(colour, size, at, (0, lean, 0), squash=(1.15, 0.5, 0.5), detail=24)


def strawberry():
    body = blob("#F0303F", [(-0.13, 0, 0.07, 0.3), (0.13, 0, 0.07, 0.3), (0, 0, -0.12, 0.27), (0, 0, -0.32, 0.13)], fine=0.03)
    spots = ((-0.35, 0.16), (0.35, 0.16), (-0.18, -0.25), (0.18, -0.25), (0, -0.36), (0, 0.22))
    seeds = [stick(ball("#FFE9A0", 0.024, (x, 0, z), squash=(0.8, 0.4, 1.25), detail=12), body) for x, z in spots]
    leaves = [leaf((x, y, z), lean)
              for x, y, z, lean in ((-0.18, -0.12, 0.35, -12), (0.18, -0.12, 0.35, 12), (-0.08, -0.02, 0.42, 40), (0.08, -0.02, 0.42, -40))]
    return body, seeds + leaves, (0, 0.05, 0.62)


def pear():
    body = blob("#5CC93B", [(-0.06, 0, -0.17, 0.3), (0.06, 0, -0.17, 0.3), (0, 0, 0.05, 0.2), (0, 0, 0.22, 0.16)], fine=0.03)
    return body, [tube("brown", [(0, 0, 0.36), (-0.04, 0, 0.47)], 0.03), leaf((0.16, -0.04, 0.43), -18, 0.13, "#23953F")], (0, -0.08, 0.6)


def blueberry():
    body = ball("#2A7BF0", 0.43, (0, 0, -0.05), squash=(1.06, 0.9, 0.94), detail=48)
    crown = [ball("#1B50B8", 0.1, (x, -0.1, z), (0, lean, 0), squash=(0.62, 0.6, 1.1), detail=16)
             for x, z, lean in ((-0.13, 0.35, -45), (0, 0.39, 0), (0.13, 0.35, 45))]
    return body, crown, (0, 0.0, 0.66)


def banana():
    bend = [(0.62 * math.cos(a) - 0.3, 0, 0.62 * math.sin(a) + 0.3, r) for a, r in
            ((math.radians(d), r) for d, r in ((6, 0.06), (-6, 0.13), (-20, 0.19), (-35, 0.23), (-50, 0.235), (-65, 0.2), (-80, 0.14), (-94, 0.07)))]
    body = blob("#FFD21F", [(x - 0.06, y, z + 0.02, r) for x, y, z, r in bend], fine=0.025)
    tips = [tube("brown", [(0.26, 0, 0.42), (0.23, 0, 0.48)], 0.045), ball("brown", 0.045, (-0.47, 0, -0.29))]
    return body, tips, (0.08, -0.05, 0.52)


def grapes():
    body = ball("#9443DE", 0.3, (0, -0.12, 0), squash=(1.08, 0.8, 0.95), detail=48)
    around = ((-0.3, 0.2), (0.3, 0.2), (-0.11, 0.26), (0.11, 0.26), (-0.31, -0.04), (0.31, -0.04), (-0.17, -0.22), (0.17, -0.22), (0, -0.35))
    berries = [ball("#8436D0", 0.15, (x, 0.02, z)) for x, z in around]
    return body, berries + [tube("brown", [(0, 0, 0.34), (0.03, 0, 0.48)], 0.03), leaf((-0.16, -0.08, 0.43), 14, 0.13)], (0, 0.05, 0.54)


def orange():
    body = ball("#FF8410", 0.43, (0, 0, -0.05), squash=(1.02, 0.9, 0.98), detail=48)
    return body, [ball("#23953F", 0.05, (0, -0.05, 0.38)), leaf((0.17, -0.08, 0.41), -16)], (0, 0.0, 0.66)


def cut(colour, corners, table=0.68, middle=(0, 0)):
    """A cut stone with this outline: a flat table for the face, and facets that are lighter towards the upper left."""
    count, (mx, mz) = len(corners), middle
    rim = [(x, 0, z) for x, z in corners]
    top = [(mx + (x - mx) * table, -0.2, mz + (z - mz) * table) for x, z in corners]
    faces = [tuple(range(count, 2 * count))]
    points = rim + top + [(mx, 0.25, mz)]
    for i in range(count):
        j = (i + 1) % count
        faces += [(i, j, count + j, count + i), (j, i, 2 * count)]
    mesh = bpy.data.meshes.new("gem")
    mesh.from_pydata(points, [], faces)
    stone = _place(mesh, "gem", vinyl(colour, 0.3), smooth=False)
    for polygon in list(mesh.polygons)[1::2]:
        away = polygon.center
        light = (-0.6 * (away.x - mx) + 0.8 * (away.z - mz)) / math.hypot(away.x - mx, away.z - mz)
        shade = mix(colour, "white", 0.34 * light ** 2) if light > 0 else mix(colour, "#1A0A40", -0.42 * light)
        mesh.materials.append(vinyl(tuple(round(c, 3) for c in shade), 0.2))
        polygon.material_index = len(mesh.materials) - 1
    edge = stone.modifiers.new("bevel", "BEVEL")
    edge.width, edge.segments = 0.018, 3
    x, z = max(corners, key=lambda corner: corner[1] - 0.7 * corner[0])
    glint = plate(glow("white", 1.2), star_outline(0.1, 0.3, 4, 0.03), 0.02, at=(mx + (x - mx) * 0.76, -0.25, mz + (z - mz) * 0.76))
    return stone, [glint]


def corners_on_circle(count, radius, first=90, inner=1.0):
    angles = [math.radians(first + 360 * i / count) for i in range(count)]
    return [((radius * inner if i % 2 else radius) * math.cos(a), (radius * inner if i % 2 else radius) * math.sin(a)) for i, a in enumerate(angles)]


def mirrored(right):
    """A whole outline from its right half, which is listed from the bottom up."""
    return right + [(-x, z) for x, z in reversed(right) if x != 0]


def ruby():
    return *cut("#F5294B", mirrored([(0, -0.46), (0.4, -0.08), (0.48, 0.18), (0.36, 0.39), (0.16, 0.41), (0, 0.29)]), 0.72), (0, 0.07, 0.54)


def emerald():
    return *cut("#1CC45C", mirrored([(0.25, -0.43), (0.39, -0.28), (0.39, 0.28), (0.25, 0.43)]), 0.72), (0, 0.05, 0.52)


def sapphire():
    return *cut("#1E9BFF", mirrored([(0, -0.46), (0.5, 0.12), (0.29, 0.4)]), 0.72, (0, 0.05)), (0, 0.13, 0.5)


def topaz():
    return *cut("#FFD018", [(x, z - 0.03) for x, z in corners_on_circle(10, 0.53, inner=0.64)], 0.74), (0, 0.02, 0.46)


def amethyst():
    return *cut("#B04CF5", mirrored([(0.18, -0.45), (0.38, -0.3), (0.41, -0.04), (0.24, 0.24), (0, 0.5)]), 0.72, (0, -0.08)), (0, -0.04, 0.5)


def amber():
    return *cut("#FF7A12", corners_on_circle(6, 0.48, 0), 0.72), (0, 0.05, 0.54)


FRUIT = (strawberry, pear, blueberry, banana, grapes, orange)
GEMS = (ruby, emerald, sapphire, topaz, amethyst, amber)


def piece(make, mood="smile", **place):
    """A whole piece; without a mood it has no face."""
    body, parts, (x, z, size) = make()
    return group(body, *parts, *(face(body, (x, z), size, mood) if mood else ()), **place)
