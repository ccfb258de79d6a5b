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


def room(wall, ground, skirting="white", low=None):
    floor(ground)
    box(wall, (30, 0.4, 30), (0, BACK + 0.2, 10), bevel=0.02)
    if low:
        box(low, (30, 0.16, 2.3), (0, BACK, 1.1), bevel=0.04)
        box("white", (30, 0.3, 0.16), (0, BACK, 2.3), bevel=0.06)
    box(skirting, (30, 0.3, 0.42), (0, BACK, 0.2), bevel=0.08)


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
def candy():
    floor("#F9A3C4", 23)
    land(("#FFD0E0", "#FFC0D6", "#FDB1CC"))
    plant(((lollipop, -3.4, 8.4, 2.6, "orange"), (lollipop, 3.4, 8.8, 2.9, "blue"), (lollipop, 2.3, 9.2, 1.9, "green"), (lollipop, -2.3, 9.4, 1.8, "violet"),
           (candy_cane, 2.7, 3.4, 1.7), (candy_cane, -3.0, 3.6, 1.5, ("green", "white")), (gumdrop, -2.1, -1.2, 0.8, "yellow"), (gumdrop, 2.1, -1.4, 0.9, "mint"),
           (gumdrop, -2.75, 0.2, 0.9, "violet"), (gumdrop, 2.75, 0.0, 0.6, "orange")))
    for x, z, s in ((-2.4, 9.4, 1.4), (2.6, 8.6, 1.2)):
        cloud((x, 9, z), s, "#FFF3F8")
    shot("candy", ("#BFE6F7", "#FFF1F7"))


# The other seasons of the land of sweets: lemon ice by the sea of syrup, chocolate and caramel, sugar snow.

def sweet_season(name, ground, hills, sky, plants):
    @recipe(name=name)
    def _():
        floor(ground, 23)
        land(hills)
        plant(plants)
        for x, z, s in ((-2.5, 7.6, 1.2), (2.5, 8.3, 1.4)):
            cloud((x, 9, z), s, "#FFFDF6")
        shot(name, sky)


sweet_season("candy_summer", "#8FDDD3", ("#C9F2E6", "#B0EADF", "#9DE3D8"), ("#A8E0F5", "#FFF9E0"), (
    (lollipop, -3.0, 8.2, 2.0, "yellow"), (lollipop, 3.3, 7.6, 2.2, "orange"), (candy_cane, 2.8, 3.2, 1.6, ("orange", "white")), (candy_cane, -2.9, 3.4, 1.5, ("blue", "white")),
    (gumdrop, -2.2, -1.2, 0.85, "yellow"), (gumdrop, 2.15, -1.3, 0.8, "orange"), (gumdrop, 2.8, 0.1, 0.65, "pink"), (gumdrop, -2.8, 0.1, 0.6, "blue")))
sweet_season("candy_autumn", "#D99A5B", ("#F7D9A8", "#EFC48A", "#E4AF72"), ("#FFE0B8", "#FFF3DC"), (
    (lollipop, -3.1, 8.2, 2.1, "red"), (lollipop, 3.2, 7.8, 2.0, "violet"), (candy_cane, 2.8, 3.3, 1.6, ("brown", "cream")), (mushroom, -2.8, 3.2, 1.2, "orange"),
    (gumdrop, -2.2, -1.2, 0.85, "brown"), (gumdrop, 2.15, -1.3, 0.8, "red"), (gumdrop, 2.8, 0.1, 0.65, "yellow"), (mushroom, -2.8, 0.2, 0.75)))
sweet_season("candy_winter", "#C9DDF7", ("#FFFFFF", "#F0F6FF", "#DDE9FB"), ("#9CC2F0", "#E8F1FF"), (
    (pine, -3.0, 8.2, 2.0, "#4FA38A", "white"), (pine, 3.2, 7.6, 2.3, "#4FA38A", "white"), (candy_cane, 2.8, 3.2, 1.7), (candy_cane, -2.9, 3.4, 1.5, ("green", "white")),
    (gumdrop, -2.2, -1.2, 0.85, "blue"), (gumdrop, 2.15, -1.3, 0.8, "red"), (gumdrop, 2.8, 0.1, 0.65, "violet"), (gumdrop, -2.8, 0.1, 0.6, "white")))


@recipe
def toybox():
    room("#AFE3CB", "#EFC08C", low="#FFF1D6")
    for row in range(7):
        for i in range(-4, 5):
            disc("#C4EEDA", 0.12, 0.05, (i * 1.15 + row % 2 * 0.57, BACK, 3.4 + row * 1.15))
    for x, c in ((-1.9, "blue"), (1.9, "blue")):
        box(c, (0.35, 2.0, 2.0), (x * 1.3, 3.4, 1.0), bevel=0.12)
    box("blue", (5.2, 0.3, 2.0), (0, 2.5, 1.0), bevel=0.12)
    box("yellow", (5.4, 0.42, 0.3), (0, 2.5, 2.0), bevel=0.12)
    star("yellow", 0.5, 0.2, (0, 2.3, 1.0))
    plush("panda", (-1.7, 3.4, 1.3), 2.0, arms=(50, 40))
    plush("lion", (1.6, 3.5, 1.25), 2.1, arms=(40, 60))
    rocket((0.55, 3.7, 1.7), 1.7, turn=(0, 14, 0))
    beach_ball((-0.45, 3.5, 1.45), 1.2)
    bunting((-4.4, BACK - 0.2, 9.7), (4.4, BACK - 0.2, 9.7), 9, size=0.8, sag=0.9)
    shot("toybox")


@recipe
def playroom():
    """The same wall with its middle free, for pages that are full of things themselves."""
    room("#AFE3CB", "#EFC08C", low="#FFF1D6")
    for row in range(7):
        for i in range(-4, 5):
            disc("#C4EEDA", 0.12, 0.05, (i * 1.15 + row % 2 * 0.57, BACK, 3.4 + row * 1.15))
    rug((0, 0.2, 0), 2.7)
    block("violet", (-3.0, 2.9, 0), 1.0, "smile", turn=(0, 0, 14))
    block("yellow", (-2.95, 3.0, 1.0), 0.8, badge=star_outline(0.3), turn=(0, 0, -8))
    beach_ball((3.0, 2.6, 0), 1.1)
    bunting((-4.4, BACK - 0.2, 9.7), (4.4, BACK - 0.2, 9.7), 9, size=0.8, sag=0.9)
    shot("playroom")


@recipe
def map_meadow():
    floor("#86D693", 23)
    land(("#B5E9BC", "#A3E2AC", "#93DB9F"))
    plant(((tree, -3.3, 8.4, 1.5), (tree, 3.5, 8.8, 1.3), (tree, 3.3, 4.6, 1.6), (flower, -2.35, -1.0, 0.8), (mushroom, 2.2, -1.5, 0.8)))
    cloud((-2.3, 9, 9.2), 1.2)
    cloud((2.5, 9, 8.0), 1.0)
    shot("map_meadow", ("#9FD4E8", "#E4F8FC"))


@recipe
def map_sea():
    floor("#8AD0EC", 22)
    for i in range(10):
        y = 11 - i * 2.0
        for k in range(-4, 5):
            ball(mix("#A9DFF3", "#7CC6E8", i / 10), 1, (k * 1.7 + i % 2 * 0.85, y, -0.2), squash=(1.0, 0.5, 0.55 - i * 0.015))
    hill("#FFE7B5", 3.4, 0.9, (3.2, 7.5, 0.1))
    group(tube("brown", [(0, 0, 0), (0.12, 0, 0.8), (0.02, 0, 1.5)], 0.09), *(tube("green", [(0.02, 0, 1.5), (0.5 * math.cos(a), 0.2 * math.sin(a), 1.75), (0.95 * math.cos(a), 0.4 * math.sin(a), 1.3)], 0.1) for a in (0.2, 1.3, 2.6, 3.8, 5.2)), at=(2.7, 7.3, 0.9), scale=1.3)
    cloud((-2.3, 9, 9.2), 1.3)
    cloud((1.8, 9, 8.4), 0.9)
    shot("map_sea", ("#8FCFEA", "#EAFBFF"))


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
