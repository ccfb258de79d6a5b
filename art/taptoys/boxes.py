"""The six boxes of the box game."""
from toybox import *

SIDE, DEPTH = 0.82, 0.66

# As far apart as six friendly colours can be for eyes that see no red, no green or no blue.
VINYL = {"yellow": "#FFC645", "pink": "#C84472", "blue": "#6394EF", "green": "#86CB92", "orange": "#E77E16", "violet": "#7B4DDB"}


def slabbed(colour, shape, depth=DEPTH, bevel=0.13):
    return plate(VINYL.get(colour, colour), outline_of(shape), depth, bevel, rough=0.0015)


def outline_of(shape):
    return shape.simplify(0.008)


# Outlines of the six boxes. Each looks the same after a quarter turn, because boxes tumble, and is told from the others without colour.

def cube():
    return rectangle(SIDE, SIDE, 0.15)


def clover():
    d, r = 0.215, 0.2
    return soft(circle(r, d, d) | circle(r, -d, d) | circle(r, d, -d) | circle(r, -d, -d) | rectangle(0.5, 0.5), 0.13)


def sun():
    return star_outline(0.48, inner=0.74, rays=8, corner=0.09)


def cushion():
    a, dent = 0.46, 0.14
    points = []
    for side in range(4):
        for i in range(8):
            t = i / 4 - 1
            x, z = a * t, a - dent * (1 - t * t)
            for _ in range(side):
                x, z = z, -x
            points.append((x, z))
    return soft(points, 0.07)


def cross():
    return soft(rectangle(SIDE + 0.06, 0.42, 0.1) | rectangle(0.42, SIDE + 0.06, 0.1), 0.1)


def drum():
    return circle(0.42)


SHAPES = {"yellow": cross, "pink": clover, "blue": cube, "green": sun, "orange": cushion, "violet": drum}


def small(kind, at, size=1.0, mood="smile", turn=0):
    body = slabbed(kind, SHAPES[kind](), 0.6, 0.14)
    return group(body, *face(body, (0, 0.08), 0.62, mood), at=at, scale=size, turn=(0, turn, 0))
