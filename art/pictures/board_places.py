"""Where the two number games are played: content/pictures/2048/place and 2048_colour/place. The board hides the middle, a hero stands on the left."""
import math
import random
import sys
from pathlib import Path

sys.path.insert(0, str(Path(__file__).parents[1]))
from taptoys.relief import FLAT, WIDE, Place
from taptoys.scenery import *

Place.frame = WIDE  # most windows cut off its sides

PINK, BLUE, GREEN, YELLOW, ORANGE, VIOLET, RED = "#F79AB8", "#8CB9F5", "#8FDCA4", "#FFDA70", "#FFB36B", "#B9A0F0", "#F5858D"


def nest(egg):
    """Straw in a bowl, and what lies in it."""
    straws = [(stroke([(x - 0.5, 0.26 + 0.05 * math.sin(i * 2.1)), (x + 0.35, 0.3 + 0.06 * math.cos(i * 1.7))], 0.07), ("#E8B878", "#F2CC8F")[i % 2])
        for i, x in enumerate((-0.35, 0.0, 0.35, -0.2, 0.25))]
    eggs = [(moved(circle(0.2, squash=1.25), x, 0.46), colour) for x, colour in ((-0.3, egg), (0.3, "#FFE1EB"), (0, CREAM))]
    return [*eggs, (soft(circle(0.85, 0, 0.42, 0.55) & block(3, 0.42), 0.08), "#D9A566"), *straws]


@recipe
def farm():
    random.seed(1)
    p = Place("#9FD4E8", "#D9F2FA", "#FFF3DC")
    for x, z, size in ((-4.2, 9.6, 1.0), (-8.4, 5.0, 1.2), (5.3, 7.6, 0.9), (8.9, 6.9, 1.1), (-11.6, 8.4, 1.1), (11.7, 8.2, 1.0)):
        p.hang(cloud(), x, z, size, shadow=0)
    p.put(wavy(4.2, 0.45, 9.5, 2.0), "#CDEFC0", 1.0, 0)
    for thing, x, size in ((tree(), -9.0, 1.5), (tree("rose"), -5.2, 1.2), (tree(), 5.3, 1.4), (tree("rose"), -11.7, 1.4), (tree(), 11.2, 1.7)):
        p.stand(thing, x, 4.0 + 0.45 * math.sin(x / 9.5 * math.tau + 2.0), size)
    p.recede(0.28, 1.7)
    p.put(wavy(3.0, 0.3, 13, 4.4), "#B4E6A4", 1.0, 0.1)
    p.stand(house(RED, CREAM, "wood", 0.8), 7.9, 2.7, 2.3)
    p.stand(fence(6), 5.9, 2.5, 0.9)
    p.recede(0.08, 0.8)
    p.hang(sun(), 7.4, 9.0, 1.5, shadow=0)
    p.put(wavy(1.9, 0.2, 15, 1.5), "#98DB8E", 0.9, 0.1)
    for i, (x, z) in enumerate(scatter(30, 0.1, 1.5) + [(side * (9.9 + k * 0.6), 0.2 + k * 0.83 % 1.3) for side in (-1, 1) for k in range(5)]):
        p.put(circle(random.uniform(0.05, 0.1), x, z, 0.6), (SNOW, YELLOW, "rose")[i % 3], shadow=0.1)
    p.stand(nest("#BFE3FB"), 6.9, 0.75, 1.9)
    p.stand(flower(YELLOW, ORANGE), 9.0, 0.6, 1.3)
    p.stand(flower(PINK), 5.2, 0.4, 1.0)
    p.save("pictures/2048/place.webp")


@recipe
def playroom():
    random.seed(2)
    p = Place("#CDEDE4", "#CDEDE4")
    signs = (circle(0.13), rectangle(0.22, 0.22, 0.04), star_outline(0.17), soft([(-0.14, -0.1), (0.14, -0.1), (0, 0.15)], 0.03))
    for row in range(6):
        for i in range(-11, 12):
            p.put(moved(signs[(i + row * 2) % 4], i * 1.25 + row % 2 * 0.62, 4.2 + row * 1.2), "#DDF5EE", 0.03, 0.05)
    for i in range(-14, 14):
        p.put([(i * 1.05, 3.0), (i * 1.75, -0.3), ((i + 1) * 1.75, -0.3), ((i + 1) * 1.05, 3.0)], mix("#F0CDA0", "white", 0.09 * (i % 3)), 0.03, 0.05)
    p.put(block(32, 0.34, 0, 2.9), SNOW, 0.08)
    for i, colour in enumerate((YELLOW, CREAM, "#FFE9A9")):
        p.put(circle(2.3 - i * 0.35, -7.2, 0.75, 0.24), colour, 0.06, 0.1)
    p.stand(ring_tower(), 8.5, 1.3, 2.3)
    p.stand(cube(BLUE, star_outline(0.3)), 6.9, 1.0, 1.35)
    p.stand(toy_ball(PINK), 5.5, 0.7, 1.0)
    p.hang(cube(YELLOW, heart_outline(0.3)), 7.0, 2.27, 1.2)
    p.stand(toy_ball(GREEN), -11.6, 1.6, 1.2)
    p.stand(cube(RED, circle(0.25)), 11.6, 1.2, 1.3)
    p.save("pictures/2048_colour/place.webp")


run()
