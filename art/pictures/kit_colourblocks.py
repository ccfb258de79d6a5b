"""The pages of the colour blocks, in a land that is built of them: content/pictures/kit/colourblocks."""
import math
import sys
from pathlib import Path

sys.path.insert(0, str(Path(__file__).parents[1]))
from toybox import *
from toybox.sights import *
from toybox.theme import Theme, plant

from colourblocks.toys import COLOURS, figure, pile, solid

MEADOW = "#9FE0A0"


def baseplate(ground, rim):
    """A building plate with knobs along its edge."""
    box(rim, (1.76, 1.5, 0.36), (0, 0, -0.26), bevel=0.12)
    box(ground, (1.64, 1.38, 0.16), (0, 0, -0.07), bevel=0.06)
    for i in range(8):
        cone(mix(ground, "white", 0.25), 0.07, 0.065, 0.07, ((i - 3.5) * 0.2, -0.6, 0.03), bevel=0.02, detail=24)


def box_tree(at, size, colour="green"):
    return group(box("#B9793F", (0.16, 0.16, 0.5), (0, 0, 0.24), bevel=0.05), box(colour, (0.62, 0.6, 0.46), (0, 0, 0.6), bevel=0.14),
                 box(mix(colour, "white", 0.2), (0.42, 0.42, 0.34), (0, 0, 0.9), bevel=0.12), at=at, scale=size)


def step(colour, width, height, at, deep=4.0):
    """A terrace of the land."""
    x, y, z = at
    return box(colour, (width, deep, height), (x, y, z + height / 2), bevel=0.3)


def roof(colour, width, z, y=0.0, x=0.0):
    return plate(colour, soft([(x - width / 2, z), (x + width / 2, z), (x, z + width * 0.48)], 0.04), 0.42, 0.08, at=(0, y, 0))


theme = Theme("colourblocks", ("#3A7BEA", "#35B558", "orange", "#B85BE0"), baseplate)


@theme.world(1, MEADOW, "#35B558")
def _():
    pile((-0.16, 0.2, 0), 0.33, "ygy", "rlr")
    roof("orange", 1.2, 0.66, 0.2, -0.16)
    box_tree((0.62, 0.25, 0), 0.74)
    figure((0.4, -0.4, 0), 0.38, "blue", "laugh")
    flower((-0.62, -0.42, 0), 0.34, "white")


@theme.world(2, "#FFE3A8", "orange")
def _():
    for x in (-0.62, -0.26, 0.14, 0.5):
        disc("ink", 0.13, 0.5, (x, 0, 0.13), bevel=0.05)
        disc("yellow", 0.06, 0.54, (x, 0, 0.13), bevel=0.02)
    box("#3A7BEA", (0.66, 0.44, 0.16), (0.32, 0, 0.22), bevel=0.06)
    box("red", (0.62, 0.44, 0.16), (-0.44, 0, 0.22), bevel=0.06)
    pile((-0.44, 0, 0.28), 0.27, "gy", "m")
    solid("blue", (0.18, 0, 0.28), 0.42)
    cone("red", 0.17, 0.17, 0.34, (0.5, 0, 0.42), (0, 90, 0), bevel=0.05)
    cone("yellow", 0.05, 0.09, 0.26, (0.54, 0, 0.7), bevel=0.02)
    for x, z, r in ((0.56, 0.96, 0.09), (0.44, 1.12, 0.12), (0.24, 1.22, 0.09)):
        ball("white", r, (x, 0, z))
    figure((-0.5, -0.48, 0), 0.3, "green", "wink")


@theme.world(3, "#7FCFF2", "#3A7BEA")
def _():
    pile((-0.58, 0.2, 0), 0.28, "m", "y", "r")
    pile((0.58, 0.2, 0), 0.28, "g", "o", "l")
    plate("orange", stroke(arc(0.62, 20, 160, 0, 0.36), 0.15), 0.34, 0.06, at=(0, 0.2, 0))
    for x in (-0.58, 0.58):
        roof("red", 0.36, 0.84, 0.2, x)
    group(plate("cream", soft([(-0.4, 0.24), (0.4, 0.24), (0.26, 0), (-0.26, 0)], 0.05), 0.26, 0.08), at=(0, -0.38, 0.02))
    figure((0, -0.38, 0.12), 0.36, "yellow", "laugh")


@theme.world(4, "white", "#6FB7E8")
def _():
    pile((0, 0.26, 0), 0.28, "l b l", "lllll", " lbl ")
    for x in (-0.56, 0, 0.56):
        box("white", (0.3, 0.34, 0.1), (x, 0.26, 0.87 if x == 0 else 0.59), bevel=0.05)
    pine((0.66, -0.2, 0), 0.6, "#3FAF8A", "white")
    snowman((-0.3, -0.42, 0), 0.52, "red", "violet")
    figure((0.26, -0.46, 0), 0.28, "orange", "smile")


@theme.world(5, "#D9D2F7", "violet")
def _():
    pile((-0.3, 0.2, 0), 0.3, "bmb", "gyg")
    rocket((-0.3, 0.2, 0.58), 0.82, "cream", "red")
    ring("yellow", 0.2, 0.045, (0.5, 0.1, 1.05), (74, 18, 0))
    ball("rose", 0.14, (0.5, 0.1, 1.05))
    figure((0.42, -0.36, 0), 0.42, "green", "oh")


@theme.world(6, "#8EDB97", "#2E9E62")
def _():
    palm((-0.3, 0.3, 0), 1.15)
    pile((0.42, 0.25, 0), 0.28, "oy", "ro", "y")
    figure((0.56, 0.2, 0.56), 0.32, "pink", "laugh")
    plush("monkey", (-0.1, -0.42, 0), 0.5, "cheeky")


@theme.world(7, "#FFD0DE", "pink")
def _():
    for x in (-0.2, 0.2):
        solid("blue", (x, 0, 0), 0.27)
    solid("yellow", (-0.17, 0, 0.27), 0.34)
    solid("yellow", (0.17, 0, 0.27), 0.34)
    for side, name in ((-1, "red"), (1, "green")):
        solid(name, (side * 0.5, 0, 0.34 if side < 0 else 0.5), 0.25)
    figure((0, 0, 0.53), 0.6, "#5CCBF4", "laugh")
    tube("grey", [(0, 0, 1.1), (0, 0, 1.26)], 0.025)
    ball("red", 0.07, (0, 0, 1.29))
    star("yellow", 0.16, 0.1, (-0.66, -0.42, 0.16), (-30, 0, 0))


@theme.world(8, "#FFE27A", "#F2B21A")
def _():
    pile((0, 0.25, 0), 0.26, "rbmyr", "ygbgy", "b m b", "r   r")
    for x in (-0.52, 0.52):
        roof("violet", 0.36, 1.04, 0.25, x)
    solid("yellow", (0, 0.25, 0.78), 0.26)
    tube("white", [(0, 0.25, 1.0), (0, 0.25, 1.34)], 0.02)
    plate("pink", soft([(0.01, 1.14), (0.3, 1.24), (0.01, 1.34)], 0.02), 0.05, at=(0, 0.25, 0))
    figure((-0.26, -0.4, 0), 0.36, "blue", "laugh")
    figure((0.3, -0.44, 0), 0.3, "orange", "wink")


@theme.page(("#8FD0EE", "#D9F3FA", "#D9F3FA"), figure)
def _():
    box("#9ADF9C", (60, 20, 0.2), (0, -1, -0.1), bevel=0.02)
    for y, size, colour, heights in ((15, 2.3, "#B4E0F2", (3, 2, 3, 2, 1, 2, 1, 1, 0, 1, 1, 2, 1, 2, 3, 2, 3)),
                                     (10, 1.9, "#A9E4BC", (3, 2, 2, 1, 2, 1, 1, 0, 0, 0, 1, 1, 2, 1, 2, 2, 3)),
                                     (5.5, 1.6, "#9CE0A4", (1, 1, 1, 1, 1, 0, 0, 0, 0, 0, 0, 0, 1, 1, 1, 1, 1))):
        for i, high in enumerate(heights):
            for j in range(high):
                step(mix(colour, "white", 0.07 * ((i + j) % 3)), size * 0.99, size * 0.99, ((i - 8) * size, y, j * size * 0.99 - 0.1), size)
    plant((box_tree, -9.6, 4, 3.2), (box_tree, -6.4, 8, 2.2, "#6CCB8B"), (pile, -7.6, 1.0, 1.02, "rygb", "mol", "yb"), (flower, -4.7, -1.6, 1.2),
          (box_tree, 10.0, 4, 3.0), (castle, 7.6, 10, 2.7, "cream", ("#F58DAE", "#6FA8F0"), "#C99873"), (pile, 7.4, 0.6, 1.02, "ogmr", "bly", " g"),
          (flower, 4.8, -1.4, 1.2, "yellow", "orange"), (box_tree, 5.2, 4.6, 1.7, "#6CCB8B"))
    for x, z, size in ((-8.6, 8.6, 2.2), (-3.4, 9.6, 1.5), (3.8, 9.0, 1.6), (9.4, 9.4, 2.4)):
        cloud((x, 12, z), size)


@theme.tiles
def _(colour):
    box(colour, (1.86, 0.9, 1.86), bevel=0.3)
    plate(mix(colour, "white", 0.14), rectangle(1.42, 1.42, 0.36), 0.08, at=(0, -0.45, 0))
    for x in (-0.42, 0.42):
        cone(mix(colour, "white", 0.1), 0.24, 0.22, 0.2, (x, 0, 0.98), bevel=0.05)


run()
