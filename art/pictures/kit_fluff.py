"""The pages of the fluffy figures, a meadow of wool: content/pictures/kit/fluff."""
import math
import sys
from pathlib import Path

sys.path.insert(0, str(Path(__file__).parents[1]))
import taptoys.fluff
from taptoys.parts import standing
from toybox import *
from toybox.sights import *
from toybox.theme import Theme, plant


def pompom(colour, radius, at=(0, 0, 0), tufts=46):
    """A ball of tufts."""
    x, y, z = at
    parts = [ball(colour, radius, at)]
    for i in range(tufts):
        up = 1 - 2 * (i + 0.5) / tufts
        out, turn = math.sqrt(1 - up * up), i * 2.39996
        parts.append(ball(colour, radius * 0.27, (x + radius * 0.9 * out * math.cos(turn), y + radius * 0.9 * out * math.sin(turn),
                     z + radius * 0.9 * up), detail=12))
    return parts


def cushion(ground, rim):
    cone(ground, 0.86, 0.82, 0.3, (0, 0, -0.13), bevel=0.1, detail=96)
    for i, (x, y) in enumerate(around(19, 0.82)):
        ball(rim, 0.165 + i % 2 * 0.02, (x, y, -0.2))


def wool_tree(at, size, colour="rose"):
    return group(tube("wood", [(0, 0, 0), (0.03, 0, 0.3), (0, 0, 0.6)], 0.045), *pompom(colour, 0.28, (0, 0, 0.72)), at=at, scale=size)


def yarn(at, size, colour="blue"):
    threads = [ring(mix(colour, "white", 0.08 * k), math.sqrt(0.22 - (i * 0.085) ** 2), 0.045, (0, i * 0.085, 0), detail=32) for k in range(2)
               for i in range(-3 + k, 4 - k)]
    return group(group(ball(colour, 0.46), group(*threads[:7], turn=(0, 30, 80)), group(*threads[7:], turn=(60, 0, 20), scale=1.07), at=(0, 0, 0.5)), at=at,
                 scale=size)


def toadstool_house(at, size):
    door = plate("blue", rectangle(0.15, 0.24, 0.07, z=0.12), 0.06, at=(0, -0.25, 0))
    return group(mushroom(), cone("cream", 0.28, 0.22, 0.44, (0, 0, 0.22)), door, disc("yellow", 0.045, 0.04, (0.13, -0.21, 0.3)), at=at, scale=size)


def airship(at, size):
    ropes = [tube("cream", [(side * 0.12, 0, 0.14), (side * 0.2, 0, 0.5)], 0.01) for side in (-1, 1)]
    return group(beach_ball((0, 0, 0.4), 0.62, ("red", "cream", "yellow", "cream", "blue", "cream"), (0, 0, 30)),
                 cone("wood", 0.13, 0.17, 0.15, (0, 0, 0.08), bevel=0.03),
                 *ropes, at=at, scale=size)


fluffy = standing(taptoys.fluff)
theme = Theme("fluff", ("pink", "blue", "green", "violet"), cushion)


@theme.world(1, "#9FE0A0", "#6FCF85")
def _():
    flower((-0.42, 0.3, 0), 1.2, "pink")
    flower((0.3, 0.4, 0), 1.0, "white")
    flower((0.66, -0.05, 0), 0.62, "violet")
    fluffy((0, -0.3, 0), 0.66, "yellow", "laugh")


@theme.world(2, "#CDEBFA", "white")
def _():
    rainbow((0, 0.25, 0.18), 0.86)
    for side in (-1, 1):
        cloud((side * 0.6, 0.12, -0.02), 0.52)
    fluffy((0, -0.3, 0), 0.56, "pink")
    fluffy((0.1, 0.25, 1.04), 0.3, "green", "laugh", 10)


@theme.world(3, "#F2C078", "#E8943B")
def _():
    toadstool_house((0.15, 0.2, 0), 1.35)
    mushroom((0.62, -0.35, 0), 0.32, "orange")
    fluffy((-0.45, -0.35, 0), 0.52, "violet", "wink")


@theme.world(4, "white", "#BFDFF7")
def _():
    pine((-0.5, 0.3, 0), 1.15, "#3C9C7A", "white")
    snowman((0.56, 0.15, 0), 0.75)
    fluffy((0, -0.3, 0), 0.62, "blue", "laugh")
    cone("red", 0.13, 0.03, 0.24, (0, -0.34, 0.58))
    ring("white", 0.12, 0.04, (0, -0.34, 0.47), (90, 0, 0))
    pompom("white", 0.05, (0, -0.34, 0.72), 20)


@theme.world(5, "#FFE0EA", "rose")
def _():
    yarn((0.2, 0.25, 0), 0.95, "#2FB8C8")
    yarn((-0.52, 0.15, 0), 0.52, "orange")
    for lean in (-0.25, 0.4):
        tube("wood", [(0.2, 0.25, 0.5), (0.2 + lean, 0.25, 1.2)], 0.022, soft=False)
        ball("pink", 0.06, (0.2 + lean, 0.25, 1.22))
    tube("#2FB8C8", [(0.5, 0, 0.05), (0.66, -0.3, 0.04), (0.4, -0.55, 0.04), (0.15, -0.4, 0.04)], 0.03)
    fluffy((-0.2, -0.42, 0), 0.5, "green", "cheeky")


@theme.world(6, "#B9EBD2", "#FFE27A")
def _():
    airship((0.12, 0.1, 0.1), 1.25)
    fluffy((0.12, -0.04, 0.24), 0.36, "orange", "laugh")
    cloud((-0.56, 0.2, 0.7), 0.42)
    fluffy((-0.48, -0.35, 0), 0.54, "pink", "oh")
    flower((0.62, -0.25, 0), 0.42, "blue")


@theme.world(7, "#DDEB9A", "peach")
def _():
    wool_tree((0, 0.4, 0), 1.3, "orange")
    wool_tree((-0.58, 0.12, 0), 0.9, "red")
    wool_tree((0.58, 0.12, 0), 1.0, "yellow")
    fluffy((0, -0.42, 0), 0.58, "orange")


@theme.world(8, "#A794EC", "lilac")
def _():
    crescent((-0.08, 0.1, 0), 1.25)
    fluffy((0.14, -0.02, 0.3), 0.56, "blue", "sleepy", -14)
    cloud((0.42, -0.4, -0.02), 0.5)
    for x, z, size in ((0.66, 1.05, 0.13), (0.36, 1.24, 0.08), (-0.76, 1.14, 0.09)):
        star("yellow", size, size * 0.5, (x, 0.1, z))


@theme.page(("#BFE0FA", "#FFF6E6", "#FFF6E6"), fluffy)
def _():
    box("#A5E0A0", (60, 30, 0.2), (0, 0, -0.1), bevel=0.02)
    for x, y, wide, high, colour in ((-12, 14, 22, 4.4, "#D3F0C8"), (11, 14, 22, 5.0, "#CDEEC4"), (0, 11, 16, 2.4, "#C2EBBA"), (-10, 6.5, 13, 2.0, "#B3E6AD"),
        (10, 7, 13, 2.3, "#B3E6AD")):
        hill(colour, wide, high, (x, y, -0.2))
    plant((toadstool_house, -8.0, 4.8, 3.8), (wool_tree, -12, 6, 4.6, "lilac"), (wool_tree, -7.0, 13, 2.4, "peach"), (flower, -7.6, -1.2, 2.0),
          (flower, -6.3, -2.4, 1.4, "white"),
          (yarn, -4.4, -2.2, 1.1, "#7CC6E8"), (wool_tree, 7.2, 5.2, 4.4, "rose"), (wool_tree, 10.6, 5, 3.6, "#FFE27A"), (yarn, 7.0, -1.0, 1.8, "orange"),
          (flower, 5.0, -2.2, 1.5, "violet"), (mushroom, 3.9, -3.2, 0.7))
    rainbow((13, 19, 2.5), 8.5, [mix(colour, "white", 0.5) for colour in RAINBOW])
    airship((-9.6, 10, 8.0), 2.8)
    for x, z, size in ((-14, 9.6, 2.2), (-4.8, 10.2, 1.5), (4.8, 9.6, 1.6)):
        cloud((x, 12, z), size)


@theme.tiles
def _(colour):
    ball(colour, 0.86, squash=(1, 0.55, 1), detail=48)
    for radius, count, y in ((0.86, 17, 0.05), (0.72, 14, -0.16)):
        for x, z in around(count, radius, y):
            ball(colour, 0.19, (x, y, z))


run()
