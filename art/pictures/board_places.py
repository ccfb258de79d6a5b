"""Where board games are played: content/pictures/2048/place, 2048_colour/place, sliding and pairs. The board hides the middle, a hero stands on the left."""
import math
import random
import sys
from pathlib import Path

sys.path.insert(0, str(Path(__file__).parents[1]))
from taptoys.relief import FLAT, WIDE, Frame, Place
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


# The two puzzles have an upright picture, too, where the baby stands lower on the left.
UPRIGHT = Frame(1080, 1920)


def two_shapes(name, paint):
    def make(frame):
        random.seed(name)
        Place.frame = frame
        paint(frame.width / 200, frame.is_tall).save(f"pictures/{name}/{'tall' if frame.is_tall else 'wide'}.webp")
        Place.frame = WIDE
    recipe(lambda: make(WIDE), name=name + "_wide")
    recipe(lambda: make(UPRIGHT), name=name + "_tall")


def bedroom(half, is_tall):
    """`half` is half the picture's width."""
    floor, wall = (2.6, "#CFC0F3") if is_tall else (2.1, "#CFC0F3")
    p = Place(wall, wall)
    columns = range(-round(half / 1.2) - 1, round(half / 1.2) + 2)
    for i in columns:
        p.put(block(0.6, 20, i * 1.2, floor, 0), "#D9CCF7", FLAT)
        for row in range(12):
            if (row + i) % 2:
                p.put(moved(star_outline(0.17), i * 1.2, floor + 2.9 + row * 1.4), "#E9E0FC", 0.03, 0.06)
    p.put(block(30, 2, 0, floor, 0), "#FFF3DC", 0.04, 0.1)
    for i in columns:
        p.put(block(0.9, 1.15, i * 1.2 + 0.6, floor + 0.62, 0.12), "#FFEBCB", 0.06, 0.08)
    p.put(block(30, 0.2, 0, floor + 1.95, 0.08), SNOW, 0.08, 0.12)
    for i in range(-16, 16):
        p.put([(i * 1.05, floor), (i * 1.7, -0.3), ((i + 1) * 1.7, -0.3), ((i + 1) * 1.05, floor)], mix("#F0CDA0", "white", 0.1 * (i % 3)), 0.03, 0.05)
    p.put(block(30, 0.36, 0, floor - 0.08), SNOW, 0.09)
    baby = -2.95 if is_tall else -6.95
    for i, colour in enumerate(("#A9DCEB", CREAM, "#A9DCEB")):
        p.put(circle(2.25 - i * 0.5, baby, 0.8, 0.25), colour, 0.06, 0.1)
    if not is_tall:
        meadow = [(oval(0.6, 0.34, -0.25, -0.42), "#A9E3AE"), (oval(0.6, 0.36, 0.3, -0.48), "#8BD79A"), (circle(0.09, 0.2, 0.2), "#FFD95E"),
            (balls((-0.26, 0.12, 0.06), (-0.17, 0.16, 0.08), (-0.08, 0.12, 0.06), melt=0.01), SNOW)]
        p.hang(window("#BFE6F5", *meadow), -6.95, 7.4, 2.35)
        for side in (-1, 1):
            p.put(block(2.6, 0.2, side * 11.5, 6.0, 0.08), SNOW, 0.08)
        p.stand(books(), -11.9, 6.2, 0.95)
        p.stand(ring_tower(), -10.9, 6.2, 0.95)
        p.stand(cube(PINK, heart_outline(0.3)), 11.1, 6.2, 0.8)
        p.stand(toy_ball(BLUE), 12.1, 6.2, 0.75)
        p.stand(present(GREEN), -11.2, 1.3, 1.3)
        p.stand(toy_drum(RED), 11.6, 1.2, 1.3)
    right = half - 1.1 if is_tall else 8.6
    p.stand(ring_tower(), right, 1.35, 1.35 if is_tall else 1.7)
    p.stand(cube("#9BE0CB", star_outline(0.3)), right - (1.3 if is_tall else 1.7), 0.95, 1.0 if is_tall else 1.2)
    if not is_tall:
        p.stand(toy_ball(PINK), 5.6, 0.55, 0.85)
    return p


def garden(half, is_tall):
    lawn = 4.0 if is_tall else 2.8
    p = Place("#8FCFEA", "#E4F8FC", "#E4F8FC")
    for x, z, size in ((-3.9, 9.5, 1.0), (-2.2, 7.6, 0.7), (8.2, 9.7, 1.1), (8.9, 7.4, 0.8), (-9.4, 8.0, 1.1), (11.9, 8.9, 1.1)):
        p.hang(cloud(), x * (0.5 if is_tall else 1), z + (6 if is_tall else 0), size, shadow=0)
    p.put(wavy(lawn + 2.3, 0.5, 11, 1.0), "#C9F0D2", 1.0, 0)
    for x, size, colour in ((-10.8, 1.5, LEAF), (-3.6, 1.5, LEAF), (1.2, 1.2, "rose"), (4.6, 1.6, LEAF), (10.4, 1.4, "rose")):
        p.stand(tree(colour), x, lawn + 2.1 + 0.5 * math.sin(x / 11 * math.tau + 1), size)
    p.recede(0.25, 1.5)
    p.put(wavy(lawn + 1.0, 0.4, 14, 3.6), "#B0E8B8", 1.0, 0.1)
    p.stand(house("#FFF0DC", "#F58B93", "#7FB2F5", 0.7), 0.4 if is_tall else -3.9, lawn + 1.2, 1.5)
    for x, size in ((-8.6, 2.6), (8.8, 2.9), (-12.4, 2.3), (12.4, 2.4)) if not is_tall else ((-4.4, 2.3), (4.3, 2.6)):
        p.stand(tree(), x, lawn + 0.75, size)
    p.recede(0.06, 0.7)
    p.hang(fence(62, SNOW), 0, lawn - 0.25, 1.35)
    p.put(wavy(lawn - 0.1, 0.06, 9), "#98DFA0", 0.6, 0.12)
    for x in (-half + 0.4, -half * 0.42, half * 0.38, half - 0.6):
        p.stand(bush("#79D08C"), x, lawn - 0.35, 1.25)
    for x, z in ((i * 0.83 - half, 0.25 + (i * 0.618 % 1) * (lawn - 0.9)) for i in range(round(half * 2.4))):
        p.put(stroke([(x - 0.09, z + 0.17), (x, z), (x + 0.09, z + 0.17)], 0.06) | stroke([(x, z), (x, z + 0.22)], 0.06), "#7ED291", 0.02, 0.05)
    for i, part in enumerate((-0.96, -0.86, -0.74, -0.36, -0.18, 0.08, 0.3, 0.55, 0.76, 0.93)):
        p.stand(flower((SNOW, "#FFB7CF", "lilac", "#FFE08A")[i % 4], ORANGE if i % 4 == 3 else "#FFD45E"), part * half, 0.3 + i % 3 * 0.3, 0.95 + i % 2 * 0.25)
    p.stand(mushroom("#F5858D"), half * 0.66, 0.6, 0.8)
    return p


two_shapes("sliding", bedroom)
two_shapes("pairs", garden)

run()
