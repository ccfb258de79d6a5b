"""Upright backgrounds, 1080 x 1920, with a quiet middle: content/pictures/backgrounds."""
import math
import random
import sys
from pathlib import Path

sys.path.insert(0, str(Path(__file__).parents[1]))
from toybox import *

BACK = 5.0  # where the wall stands


def shot(name, sky="sky"):
    page_camera()
    shoot(f"pictures/backgrounds/{name}.jpg", 1080, 1920, samples=16, ground=sky, scale=1)


def land(colours):
    """Soft hills, one behind the other, each further one paler."""
    for i, colour in enumerate(colours):
        y, side = 10 - i * 3.2, 1 if i % 2 else -1
        hill(colour, 9.5, 3.9 - i * 1.0, (side * 3.0, y, -0.2))
        hill(mix(colour, "white", 0.06), 8.5, 3.1 - i * 0.85, (side * -3.2, y + 0.7, -0.2))


def plant(things):
    """Puts (function, x, y, size, ...) on the land."""
    for make, x, y, size, *rest in things:
        make((x, y, ground_at(x, y) - 0.04), size, *rest)


@recipe
def puzzle():
    """A table top seen from above; toys lie at its edge."""
    floor("#9FD4E8")
    cloth = plate("#D6F1F8", rectangle(5.1, 9.3, 0.5), 0.1)
    cloth.rotation_euler.x = -math.pi / 2
    pieces = (("pink", -2.15, 4.3), ("yellow", 2.1, 4.35), ("green", -2.1, -4.35), ("violet", 2.15, -4.3))
    for i, (colour, x, y) in enumerate(pieces):
        shape = soft((rectangle(1.0, 1.0, 0.08) | circle(0.2, 0, 0.62) | circle(0.2, 0.62, 0)) - circle(0.2, -0.4, 0) - circle(0.2, 0, -0.4), 0.02)
        plate(colour, shape, 0.3, 0.06, (x, y, 0.2), (-90, 0, 20 + i * 80))
    for i, (colour, x, y, a) in enumerate((("blue", 0.55, 4.75, 80), ("red", -0.4, -4.75, 95), ("orange", -0.55, 4.85, 100))):
        group(cone(colour, 0.14, 0.14, 1.2), cone(colour, 0.13, 0.05, 0.26, (0, 0, 0.7), bevel=0.03), cone("ink", 0.145, 0.145, 0.1, (0, 0, 0.42), bevel=0.01), at=(x, y, 0.16), turn=(90, 0, a))
    camera((0, -0.01, 16), (0, 0, 0), lens=36 * 16 / 6)
    shoot("pictures/backgrounds/puzzle.jpg", 1080, 1920, samples=16, ground="#BFE6F1", scale=1)


@recipe
def map_space():
    random.seed(4)
    for i in range(70):
        x, z = random.uniform(-5.5, 5.5), random.uniform(-4, 12)
        ball(glow("#FFF3C4", 0.9), random.uniform(0.02, 0.06), (x, 8, z))
    ball("#F7A8C4", 1.3, (-2.9, 6, 8.4))
    ring("#FFD98A", 1.9, 0.16, (-2.9, 6, 8.4), (68, 18, 0))
    ball("#7FD0C8", 0.7, (3.0, 6, 6.3))
    hill("#8F7BE0", 14, 2.2, (0, 4, -1.2))
    hill("#A794EC", 10, 1.6, (-3, 0, -1.2))
    hill("#9C88E6", 10, 1.3, (3.5, -1, -1.2))
    rocket((2.9, 2.5, 0.4), 1.7, turn=(0, 12, 0))
    shot("map_space", ("#4B3F9E", "#8E7BE3"))


@recipe
def map_snow():
    floor("#CFE6F2", 23)
    land(("#C3DFEE", "#CCE5F1", "#D4EAF4"))
    plant([(pine, x, y, s, "#4DB58A", "white") for x, y, s in ((-3.4, 8.4, 2.0), (3.5, 8.8, 2.1), (-2.3, 9.2, 1.4), (3.0, 3.8, 1.7))])
    group(ball("white", 0.5, (0, 0, 0.45)), ball("white", 0.35, (0, 0, 1.15)), cone("orange", 0.06, 0.01, 0.3, (0, -0.42, 1.15), (90, 0, 0), bevel=0.01),
          ring("red", 0.27, 0.08, (0, 0, 0.86), (90, 0, 0)), *(ball("ink", 0.045, (s * 0.13, -0.32, 1.25)) for s in (-1, 1)), at=(-2.3, 0.2, ground_at(-2.3, 0.2)), scale=0.9)
    shot("map_snow", ("#9FD4E8", "#E9F7FD"))


@recipe
def clouds():
    """Single clouds that drift over any sky."""
    for i, parts in enumerate(([(-0.5, 0, 0.22, 0.24), (-0.15, 0, 0.4, 0.36), (0.25, 0, 0.33, 0.32), (0.58, 0, 0.2, 0.2), (0, 0, 0.18, 0.26)],
                               [(-0.4, 0, 0.2, 0.26), (0.02, 0, 0.36, 0.34), (0.42, 0, 0.2, 0.24)])):
        body = blob("white", parts)
        camera((0, -10, 0.3), (0, 0, 0.3), width=1.9)
        shoot(f"pictures/backgrounds/cloud_{i}.png", 320, 192)
        body.hide_render = True


@recipe
def sides():
    """The wall beside the upright picture in a wide window. Its right edge touches the picture; the other side shows it mirrored."""
    shapes = (star_outline(0.3), circle(0.22), heart_outline(0.28), soft(rectangle(0.44, 0.44, 0.1), 0.02))
    box("#8CCBE3", (12, 0.4, 16), (0, 0.2, 0), bevel=0.01)
    for row in range(-5, 6):
        for column in range(-5, 6):
            shape = turned(shapes[column % 2 + row % 2 * 2], 12 if column % 2 else -12)
            plate("#9FD6EA", shape, 0.08, 0.035, (column * 1.25 + row % 2 * 0.625, 0, row * 1.25))
    cone("cream", 0.2, 0.2, 20, (3.24, -0.2, 0), detail=64)
    camera((0, -10, 0), (0, 0, 0), width=6.67)
    shoot("pictures/backgrounds/sides.jpg", 960, 1080, ground="sky", scale=1)


run()
