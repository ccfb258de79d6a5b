"""Light parts for pieces: rough for the game, where a hundred lie in a heap, smooth for pictures."""
import math
import sys

import bpy
from mathutils import Vector
from shapely.affinity import scale, translate

from toybox import *
from toybox.little import oval

EDGES = sys.modules["toybox.outline"]
ROUGH, SMOOTH = 4, 8
SIDES = (-1, 1)


def fine(few, many):
    return few if EDGES.STEPS == ROUGH else many


def egg(colour, x, z, wide, high, deep=None, lean=0, y=0.0, detail=10):
    """A ball with three radii; `lean` tips it to the right."""
    return ball(colour, 1, (x, y, z), (0, lean, 0), (wide, deep or min(wide, high), high), fine(detail, 48))


def rod(colour, start, end, radius, tip=None, y=0.0):
    """From one (x, z) to another, with round ends."""
    tip = tip or radius
    length = math.dist(start, end)
    steps = fine(2, 6)
    angles = [math.pi / 2 * i / steps for i in range(steps + 1)]
    profile = [(radius * math.sin(a), -radius * math.cos(a)) for a in angles] + [(tip * math.cos(a), length + tip * math.sin(a)) for a in angles]
    lean = math.degrees(math.atan2(end[0] - start[0], end[1] - start[1]))
    return round_part(colour, profile, (start[0], y, start[1]), lean, detail=8)


def round_part(colour, profile, at=(0, 0, 0), lean=0, deep=1.0, detail=20):
    """A turned part without any crease; `deep` flattens it from the front."""
    part = lathe(colour, profile, at, (0, lean, 0), fine(detail, 64))
    part.data.use_auto_smooth = False
    for vertex in part.data.vertices:
        vertex.co.y *= deep
    return part


def rounded(points):
    """A line of points with its corners cut, twice or more."""
    for _ in range(fine(1, 3)):
        cut = [((1 - t) * a[0] + t * b[0], (1 - t) * a[1] + t * b[1]) for a, b in zip(points, points[1:]) for t in (0.25, 0.75)]
        points = [points[0], *cut, points[-1]]
    return points


def flat(colour, shape, depth=0.46, bevel=0.2, y=0.0):
    return plate(colour, outline(shape).simplify(fine(0.01, 0.001)), depth, bevel, (0, y, 0))


def fitted(shape, width, height):
    """An outline, moved and scaled about its middle to a width and height."""
    left, low, right, high = shape.bounds
    shape = translate(shape, -(left + right) / 2, -(low + high) / 2)
    return scale(shape, width / (right - left), height / (high - low), origin=(0, 0))


def spot(colour, body, x, z, wide, high):
    return stick(oval(colour, x, z, wide, high, 0.014, fine(12, 40)), body, -0.002)


def whole(first, *others):
    """One object with its own middle at the origin: the game reads only its form."""
    bpy.context.view_layer.update()
    if others:
        join(first, *others)
    first.data.transform(first.matrix_world)
    first.matrix_world.identity()
    return first


def twin(body):
    other = body.copy()
    other.data = body.data.copy()
    bpy.context.scene.collection.objects.link(other)
    bpy.context.view_layer.update()
    return other


def dotted(body, colour, x, z, size):
    """The same body with dots around its face."""
    dots = []
    for i in range(22):
        a, r = i * 2.4, 0.26 + 0.04 * (i % 4)
        dx, dz = r * math.cos(a), r * 0.95 * math.sin(a)
        on_face = ((dx - x) / (0.56 * size)) ** 2 + ((dz - z + 0.1 * size) / (0.45 * size)) ** 2 < 1
        inside = all(body.ray_cast((dx + ox, -5, dz + oz), (0, 1, 0))[0] for ox in (-0.04, 0.04) for oz in (-0.04, 0.04))
        if inside and not on_face:
            dots.append(stick(oval(colour, dx, dz, 0.034, 0.034, 0.02, 7), body, -0.002))
    return whole(twin(body), *dots)


def with_bow(body, colour, x, z, lean=0):
    """The same body with a bow at a place."""
    hit, where, *_ = body.ray_cast(Vector((x, -5, z)), (0, 1, 0))
    y = (where.y if hit else -0.1) - 0.04
    dx, dz = math.cos(math.radians(lean)), -math.sin(math.radians(lean))
    loops = [rod(colour, (x, z), (x + s * 0.11 * dx, z + s * 0.11 * dz), 0.02, 0.072, y) for s in SIDES]
    return whole(twin(body), *loops, egg(colour, x, z, 0.045, 0.045, y=y - 0.04, detail=8))


def toy(theme, kind, mood="smile", at=(0, 0, 0), size=1.0, lean=0):
    body, (x, z, width) = getattr(theme, kind)()
    return group(body, *face(body, (x, z), width, mood), at=at, scale=size, turn=(0, lean, 0))


def standing(theme):
    """Makes a game's own pieces for the pages around it: on their feet, and about as high as `size`."""
    def figure(at, size, kind, mood="smile", lean=0):
        return group(toy(theme, kind, mood, (0, 0, 0.48), 1.15), at=at, scale=size, turn=(0, lean, 0))
    return figure
