"""Larger things that make a place. Each stands on its `at` and is about one unit high at size 1."""
import math

from .face import face
from .materials import surface
from .outline import arc, circle, rectangle, soft, stroke
from .shapes import ball, box, cone, group, lathe, plate, ring, star, tube

RAINBOW = ("red", "orange", "yellow", "green", "blue", "violet")


def around(count, radius, start=0.0):
    """Points on a circle, as (x, y)."""
    return [(radius * math.cos(start + math.tau * i / count), radius * math.sin(start + math.tau * i / count)) for i in range(count)]


def palm(at=(0, 0, 0), size=1.0):
    leaves = [tube("green", [(0.2, 0, 0.9), (0.2 + x * 0.55, y * 0.55, 1.0), (0.2 + x, y, 0.8)], 0.075) for x, y in around(6, 0.48, 0.3)]
    nuts = [ball("brown", 0.065, (x, -0.1, 0.83)) for x in (0.13, 0.28)]
    return group(tube("#B9793F", [(0, 0, 0), (0.03, 0, 0.35), (0.12, 0, 0.68), (0.2, 0, 0.9)], 0.065), *leaves, *nuts, at=at, scale=size)


def rainbow(at=(0, 0, 0), size=1.0, colours=RAINBOW):
    bows = [tube(colour, [(x, 0, z) for x, z in arc(1 - i * 0.085, 0, 180, steps=14)], 0.052) for i, colour in enumerate(colours)]
    return group(*bows, at=at, scale=size)


def balloon(at=(0, 0, 0), size=1.0, colour="pink", lean=0):
    string = tube("white", [(0, 0, 0.5), (0.03, 0, 0.3), (-0.02, 0, 0.15), (0, 0, 0)], 0.006)
    knot = cone(colour, 0.04, 0.012, 0.05, (0, 0, 0.5), bevel=0.01)
    return group(ball(colour, 0.21, (0, 0, 0.76), squash=(1, 1, 1.17)), knot, string, at=at, scale=size, turn=(0, lean, 0))


def present(at=(0, 0, 0), size=1.0, colour="red", ribbon="yellow", turn=20):
    bands = [box(ribbon, sides, (0, 0, 0.41), bevel=0.04) for sides in ((0.18, 0.95, 0.83), (0.95, 0.18, 0.83))]
    loops = [ring(ribbon, 0.12, 0.055, (side * 0.15, 0, 0.92)) for side in (-1, 1)]
    return group(box(colour, (0.84, 0.84, 0.7), (0, 0, 0.35), bevel=0.08), box(colour, (0.92, 0.92, 0.2), (0, 0, 0.7), bevel=0.06), *bands, *loops,
                 at=at, scale=size, turn=(0, 0, turn))


def turret(at=(0, 0, 0), size=1.0, wall="cream", roof="pink"):
    flag = plate("yellow", soft([(0, 0.96), (0.17, 1.02), (0, 1.08)], 0.01), 0.025)
    return group(cone(wall, 0.18, 0.17, 0.6, (0, 0, 0.3), bevel=0.03), cone(roof, 0.25, 0.015, 0.36, (0, 0, 0.77), bevel=0.04),
                 tube("white", [(0, 0, 0.9), (0, 0, 1.08)], 0.012), flag, plate("ink", rectangle(0.08, 0.14, 0.04, z=0.42), 0.04, at=(0, -0.16, 0)), at=at,
                 scale=size)


def castle(at=(0, 0, 0), size=1.0, wall="cream", roofs=("pink", "blue"), gate="brown"):
    teeth = [box(wall, (0.1, 0.1, 0.12), (x, -0.14, 0.43), bevel=0.025) for x in (-0.17, 0, 0.17)]
    return group(box(wall, (0.8, 0.4, 0.4), (0, 0, 0.2), bevel=0.04), *teeth, plate(gate, rectangle(0.22, 0.3, 0.1, z=0.14), 0.05, at=(0, -0.2, 0)),
                 *(turret((x, -0.05, 0), 0.78, wall, roofs[0]) for x in (-0.42, 0.42)), turret((0, 0.15, 0.05), 1.0, wall, roofs[1]), at=at, scale=size)


def tent(at=(0, 0, 0), size=1.0, colours=("red", "cream")):
    canvas = lathe(colours[0], [(0, 0), (0.5, 0), (0.47, 0.4), (0.56, 0.41), (0.55, 0.46), (0.26, 0.62), (0.03, 0.86), (0, 0.86)], detail=72)
    canvas.data.materials.append(surface(colours[1]))
    for polygon in canvas.data.polygons:
        polygon.material_index = int((math.atan2(polygon.center.y, polygon.center.x) / math.tau + 0.5) * 12) % 2
    door = plate("ink", soft([(-0.17, 0), (0.17, 0), (0, 0.38)], 0.03), 0.1, at=(0, -0.46, 0))
    return group(canvas, door, *(ball("yellow", 0.035, (x, y, 0.42)) for x, y in around(18, 0.56)), star("yellow", 0.1, 0.05, (0, 0, 0.94)), at=at, scale=size)


def snowman(at=(0, 0, 0), size=1.0, scarf="red", hat="blue"):
    head = ball("white", 0.22, (0, 0, 0.64))
    return group(ball("white", 0.28, (0, 0, 0.26)), head, *face(head, (0, 0.68), 0.34), ring(scarf, 0.16, 0.05, (0, 0, 0.47), (90, 0, 0)),
                 cone(hat, 0.15, 0.14, 0.18, (0, 0, 0.92), bevel=0.04), cone(hat, 0.23, 0.23, 0.05, (0, 0, 0.83), bevel=0.02), at=at, scale=size)


def crescent(at=(0, 0, 0), size=1.0, colour="yellow"):
    return group(plate(colour, soft(circle(0.5, z=0.5) - circle(0.42, 0.22, 0.66), 0.04), 0.26, 0.1), at=at, scale=size)


def note(at=(0, 0, 0), size=1.0, colour="pink", lean=0):
    shape = circle(0.2, -0.1, 0.18, 0.8) | stroke([(0.05, 0.2), (0.05, 0.9), (0.32, 0.7)], 0.12)
    return group(plate(colour, soft(shape, 0.02), 0.16, 0.05), at=at, scale=size, turn=(0, lean, 0))
