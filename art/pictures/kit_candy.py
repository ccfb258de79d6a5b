"""The pages of the candy game, a land of sweets: content/pictures/kit/candy."""
import sys
from pathlib import Path

sys.path.insert(0, str(Path(__file__).parents[1]))
import taptoys.candy
from taptoys.parts import standing
from toybox import *
from toybox.sights import *
from toybox.theme import Theme, plant

CHOCOLATE, DOUGH = "#7A4526", "#EDB772"


def cake(ground, rim):
    cone(rim, 0.88, 0.92, 0.36, (0, 0, -0.24), bevel=0.1, detail=96)
    cone(ground, 0.95, 0.9, 0.16, (0, 0, -0.06), bevel=0.075, detail=96)
    for i, (x, y) in enumerate(around(22, 0.885)):
        ball(ground, 0.085, (x, y, -0.13), squash=(1.1, 1.1, 1.2 + i % 3 * 0.45))


def sprinkles(places):
    return [pill(CANDY[i % 6], 0.1, 0.02, at, (0, i * 67, 0)) for i, at in enumerate(places)]


def ice_cream(at, size, colours=("rose", "mint")):
    scoops = []
    for i, colour in enumerate(colours):
        z = 0.55 + i * 0.23
        scoops += [ball(colour, 0.19 - i * 0.02, (0, 0, z)), *(ball(colour, 0.06, (x, y, z - 0.09)) for x, y in around(9, 0.16 - i * 0.02))]
    return group(cone(DOUGH, 0.04, 0.18, 0.5, (0, 0, 0.23), bevel=0.02), *scoops, ball("red", 0.055, (0, 0, 0.52 + 0.23 * len(colours))), at=at, scale=size)


def cupcake(at, size, paper="blue", cream="rose"):
    pleats = [tube(paper, [(x * 0.75, y * 0.75, 0.04), (x, y, 0.38)], 0.055, soft=False) for x, y in around(18, 0.34)]
    swirl = [ring(cream, 0.29 - i * 0.085, 0.11 - i * 0.008, (0, 0, 0.48 + i * 0.14), (90, 0, 0)) for i in range(3)]
    return group(*pleats, *swirl, ball("red", 0.1, (0, 0, 0.92)), *sprinkles((x, y - 0.02, 0.53) for x, y in around(12, 0.37)), at=at, scale=size)


def doughnut(at, size, icing="pink", lean=0):
    bits = sprinkles((x * (1 + i % 2 * 0.22), -0.2, 0.5 + z * (1 + i % 2 * 0.22)) for i, (x, z) in enumerate(around(13, 0.28)))
    return group(ring(DOUGH, 0.32, 0.18, (0, 0, 0.5)), ring(icing, 0.32, 0.165, (0, -0.04, 0.5)), *bits, at=at, scale=size, turn=(0, 0, lean))


def gingerbread(at, size):
    drops = [ball(CANDY[i % 6], 0.05, (x, -0.42, 0.93 - abs(x) * 0.8)) for i, x in enumerate(k * 0.14 for k in range(-3, 4))]
    return group(house(wall="#B9743A", roof="#FFF3F8", door="pink"), *drops, heart("red", 0.09, 0.05, (0, -0.4, 0.69)), at=at, scale=size)


def chocolate(at, size, wrapper="red", lean=0):
    pieces = [box(CHOCOLATE, (0.21, 0.1, 0.17), (x, -0.06, z), bevel=0.04) for x in (-0.12, 0.12) for z in (0.68, 0.88)]
    return group(box(CHOCOLATE, (0.52, 0.12, 1), (0, 0, 0.5), bevel=0.04), *pieces, box("white", (0.55, 0.2, 0.14), (0, -0.01, 0.53), bevel=0.03),
                 box(wrapper, (0.57, 0.22, 0.5), (0, -0.01, 0.25), bevel=0.04), heart("cream", 0.13, 0.04, (0, -0.12, 0.26)), at=at, scale=size,
                 turn=(0, lean, 0))


sweetie = standing(taptoys.candy)
theme = Theme("candy", ("pink", "#2FB8C8", "orange", "violet"), cake)


@theme.world(1, "#FFC0D6", DOUGH)
def _():
    lollipop((-0.05, 0.35, 0), 1.3, "pink")
    lollipop((-0.58, 0.1, 0), 0.9, "green", turn=(0, -8, 0))
    lollipop((0.52, 0.12, 0), 1.0, "blue", turn=(0, 8, 0))
    sweetie((0, -0.4, 0), 0.52, "yellow", "laugh")


@theme.world(2, "#B0EADF", "#FFD98A")
def _():
    ice_cream((0.05, 0.3, 0), 1.08, ("#FFE27A", "rose", "mint"))
    ice_cream((-0.55, 0.05, 0), 0.95, ("lilac", "cream"))
    ice_cream((0.6, 0.1, 0), 0.85, (CHOCOLATE, "peach"))
    sweetie((0.08, -0.45, 0), 0.48, "blue", "wink")


@theme.world(3, "#F5C98A", CHOCOLATE)
def _():
    gingerbread((0.1, 0.22, 0), 1.25)
    lollipop((-0.68, 0.1, 0), 0.75, "orange")
    sweetie((-0.3, -0.52, 0), 0.42, "green")
    gumdrop((0.6, -0.42, 0), 0.24, "violet")


@theme.world(4, "white", "#8FC4F0")
def _():
    snowman((0.1, 0.05, 0), 1.22, "pink", CHOCOLATE)
    candy_cane((-0.7, 0.15, 0), 1.0)
    candy_cane((0.72, 0.2, 0), 0.8, ("green", "white"), (0, 0, 180))
    sweetie((-0.4, -0.5, 0), 0.38, "violet", "laugh")


@theme.world(5, "#E3D5FA", "pink")
def _():
    cupcake((-0.12, 0.22, 0), 1.28)
    cupcake((0.58, -0.1, 0), 0.66, "orange", "mint")
    sweetie((-0.42, -0.48, 0), 0.42, "pink", "laugh")


@theme.world(6, "#FFEFA8", "#2FB8C8")
def _():
    doughnut((0.12, 0.3, 0), 1.25)
    doughnut((-0.55, -0.1, 0), 0.62, "sky", 20)
    sweetie((0.32, -0.45, 0), 0.45, "orange", "oh")


@theme.world(7, "#9A6238", "cream")
def _():
    chocolate((-0.2, 0.25, 0), 1.25, "red", -7)
    chocolate((0.36, 0.3, 0), 0.95, "violet", 12)
    sweetie((0.14, -0.45, 0), 0.46, "yellow", "cheeky")
    for x, y, colour in ((-0.55, -0.35, "pink"), (0.62, -0.25, "mint"), (-0.3, -0.62, "sky")):
        ball(colour, 0.11, (x, y, 0.1))


@theme.world(8, "#FFF3F8", "violet")
def _():
    for radius, z, colour in ((0.58, 0.16, "pink"), (0.43, 0.47, "#FFE27A"), (0.28, 0.76, "sky")):
        cone(colour, radius, radius, 0.31, (0.05, 0.18, z), bevel=0.06, detail=64)
        for x, y in around(round(radius * 36), radius - 0.02):
            ball("white", 0.055, (0.05 + x, 0.18 + y, z + 0.14))
    for x, colour in ((-0.1, "red"), (0.05, "green"), (0.2, "violet")):
        cone(colour, 0.028, 0.028, 0.26, (x, 0.18, 1.02), bevel=0.01)
        ball(glow("#FFC640", 1.2), 0.04, (x, 0.18, 1.21), squash=(1, 1, 1.6))
    sweetie((-0.48, -0.48, 0), 0.4, "green", "laugh")


@theme.page(("#B5E2F7", "#FFF1F7", "#FFF1F7"), sweetie)
def _():
    box("#FBB4CF", (60, 30, 0.2), (0, 0, -0.1), bevel=0.02)
    for x, y, wide, high, colour in ((-11, 14, 20, 5.2, "#FFDCE8"), (10, 14, 22, 4.6, "#FFD6E4"), (0, 11, 15, 2.6, "#FFCCDE"), (-9.5, 7, 13, 2.4, "#FEC2D8"),
        (10, 6.5, 13, 2.1, "#FEC2D8")):
        hill(colour, wide, high, (x, y, -0.2))
    plant((gingerbread, -8.4, 5.5, 3.6), (lollipop, -12, 6.5, 2.5, "green"), (lollipop, -7.2, 13, 2.6, "violet"), (candy_cane, -8.7, 0.2, 3.0),
          (cupcake, -5.3, -1.6, 2.0),
          (gumdrop, -6.8, -3, 0.9, "mint"), (gumdrop, -3.7, -3.2, 0.6, "yellow"), (ice_cream, 7.4, 5.5, 4.4, ("mint", "#FFE27A", "rose")),
          (lollipop, 11, 6, 4.4, "blue"),
          (lollipop, 7.0, 13, 2.4, "green"), (doughnut, 7.5, -0.6, 2.6, "sky", -20), (gumdrop, 4.9, -2.2, 1.0, "violet"), (gumdrop, 3.8, -3.3, 0.6, "orange"))
    for x, z, size in ((-12, 10.4, 2.4), (-5.4, 9.8, 1.5), (4.6, 10.6, 1.6), (12.5, 9.8, 2.2)):
        cloud((x, 12, z), size, "#FFF3F8")


@theme.tiles
def _(colour):
    for x, z in around(12, 0.8):
        ball(mix(colour, "white", 0.45), 0.24, (x, 0, z))
    disc(colour, 0.8, 0.9, bevel=0.26)


run()
