"""The pages of the box game, a playroom full of blocks: content/pictures/kit/boxes."""
import sys
from pathlib import Path

sys.path.insert(0, str(Path(__file__).parents[1]))
from taptoys.boxes import small
from toybox import *
from toybox.sights import *
from toybox.theme import Theme


def board(ground, rim):
    box(rim, (1.72, 1.5, 0.3), (0, 0, -0.2), (0, 0, 12), bevel=0.12)
    box(ground, (1.56, 1.34, 0.16), (0, 0, -0.06), (0, 0, 12), bevel=0.07)
    group(*(disc("cream", 0.055, 0.05, (x, -0.75, -0.21)) for x in (-0.54, -0.18, 0.18, 0.54)), turn=(0, 0, 12))


def boxy(at, size, colour, mood="smile", lean=0):
    return group(small(colour, (0, 0, 0.5), 1.22, mood), at=at, scale=size, turn=(0, lean, 0))


def brick(at, size, colour, sign=None, turn=0):
    return block(colour, at, size, turn=(0, 0, turn), badge=sign)


def train(at, size):
    engine = [box("red", (0.34, 0.36, 0.46), (0.12, 0, 0.36), bevel=0.06), box("yellow", (0.42, 0.44, 0.08), (0.12, 0, 0.61), bevel=0.035),
              plate("sky", rectangle(0.18, 0.16, 0.04, 0.12, 0.44), 0.38, 0.02), cone("blue", 0.16, 0.16, 0.44, (0.46, 0, 0.3), (0, 90, 0), bevel=0.06),
              cone("yellow", 0.05, 0.1, 0.2, (0.54, 0, 0.54), bevel=0.025), box("green", (0.56, 0.4, 0.16), (-0.42, 0, 0.2), bevel=0.05)]
    wheels = [disc(colour, radius, depth, (x, 0, 0.11)) for x in (-0.58, -0.28, 0.12, 0.48) for colour, radius,
              depth in (("ink", 0.11, 0.46), ("cream", 0.05, 0.5))]
    return group(*engine, *wheels, at=at, scale=size)


def robot(at, size):
    head = box("sky", (0.46, 0.36, 0.36), (0, 0, 0.76), bevel=0.08)
    parts = [head, *face(head, (0, 0.8), 0.4, "smile"), box("blue", (0.42, 0.32, 0.36), (0, 0, 0.38), bevel=0.07), heart("pink", 0.1, 0.06, (0, -0.17, 0.38)),
             tube("grey", [(0, 0, 0.9), (0, 0, 1.04)], 0.016), ball("red", 0.05, (0, 0, 1.06))]
    for side in (-1, 1):
        parts += [box("orange", (0.16, 0.24, 0.2), (side * 0.11, -0.02, 0.1), bevel=0.05), ball("yellow", 0.06, (side * 0.24, 0, 0.76)),
                  tube("grey", [(side * 0.2, 0, 0.46), (side * 0.34, 0, 0.46), (side * 0.41, 0, 0.48 + side * 0.14)], 0.04),
                  ball("orange", 0.07, (side * 0.41, 0, 0.48 + side * 0.16))]
    return group(*parts, at=at, scale=size)


theme = Theme("boxes", ("pink", "blue", "orange", "violet"), board)


@theme.world(1, "#9FE0B0", "green")
def _():
    boxy((-0.26, -0.08, 0), 0.5, "pink", "laugh")
    boxy((0.27, -0.08, 0), 0.5, "blue")
    boxy((0, -0.06, 0.5), 0.48, "yellow", "wink")
    plate("red", soft([(-0.3, 0.97), (0.3, 0.97), (0, 1.32)], 0.04), 0.44, 0.06, at=(0, -0.06, 0))
    flower((-0.66, -0.3, 0), 0.48, "violet")
    rings((0.66, 0.1, 0), 0.56)


@theme.world(2, "#FFE3A0", "blue")
def _():
    for x in range(-3, 4):
        box("wood", (0.1, 0.56, 0.04), (x * 0.21, -0.15, 0.03), bevel=0.015)
    train((0, -0.15, 0.04), 1.12)
    boxy((-0.47, -0.15, 0.35), 0.46, "orange", "laugh")
    for x, z, size in ((0.58, 0.82, 0.2), (0.36, 0.98, 0.32)):
        cloud((x, -0.15, z), size)
    palm((-0.4, 0.45, 0), 1.2)


@theme.world(3, "#F2C078", "orange")
def _():
    castle((0, 0.2, 0), 1.2, "#FFE9B8", ("red", "violet"))
    boxy((-0.42, -0.42, 0), 0.38, "green")
    boxy((0.5, -0.34, 0), 0.3, "violet", "laugh")


@theme.world(4, "white", "sky")
def _():
    pine((-0.1, 0.25, 0), 1.22, "#3C9C7A", "white")
    star("yellow", 0.14, 0.07, (-0.1, 0.25, 1.27))
    present((0.52, 0.05, 0), 0.56)
    present((-0.56, -0.25, 0), 0.38, "violet", "mint", -15)
    boxy((0.03, -0.42, 0), 0.4, "blue", "laugh")


@theme.world(5, "lilac", "violet")
def _():
    robot((0.05, 0.05, 0), 1.22)
    boxy((-0.52, -0.38, 0), 0.34, "yellow", "oh")
    brick((0.6, -0.28, 0), 0.26, "green", star_outline(0.3), 20)


@theme.world(6, "#7FD0F0", "yellow")
def _():
    hull = plate("red", soft([(-0.68, 0.34), (0.72, 0.34), (0.46, 0), (-0.5, 0)], 0.07), 0.54, 0.1)
    sails = [plate("cream", soft([(0.2, 0.46), (0.7, 0.46), (0.2, 1.18)], 0.04), 0.06),
             plate("yellow", soft([(0.1, 0.8), (-0.22, 0.8), (0.1, 1.18)], 0.03), 0.06)]
    group(hull, *sails, tube("wood", [(0.15, 0, 0.3), (0.15, 0, 1.26)], 0.03), boxy((-0.24, -0.03, 0.32), 0.42, "green", "laugh"),
          *(ring("white", 0.05, 0.022, (x, -0.27, 0.19)) for x in (-0.3, 0, 0.3)), turn=(0, -4, 0))
    for x in range(-3, 4):
        ball("#B5E6FA", 0.14, (x * 0.2, -0.4 + x * 0.03, 0), squash=(1, 0.7, 0.75))


@theme.world(7, "#FFE3A0", "red")
def _():
    tent((0.08, 0.14, 0), 1.22)
    drum((-0.52, -0.38, 0), 0.44, "blue")
    boxy((-0.52, -0.38, 0.25), 0.32, "orange", "wink")
    beach_ball((0.6, -0.4, 0), 0.3)


@theme.world(8, "#8E7BE3", "#4B3F9E")
def _():
    rocket((0.2, 0.15, 0), 1.36, "cream", "orange", (0, 6, 0))
    boxy((-0.42, -0.3, 0), 0.46, "pink", "laugh")
    for x, z, size in ((-0.46, 0.9, 0.17), (0.74, 0.96, 0.11), (-0.18, 1.22, 0.08)):
        star("yellow", size, size * 0.5, (x, 0.1, z))


@theme.page("sky", boxy)
def _():
    back = 6
    floor("#F1CB9A")
    box("#B7E6D2", (44, 0.4, 30), (0, back + 0.2, 10), bevel=0.02)
    box("#FFF1D6", (44, 0.16, 2.3), (0, back, 1.1), bevel=0.04)
    for z, high in ((2.3, 0.16), (0.2, 0.42)):
        box("white", (44, 0.3, high), (0, back, z), bevel=0.06)
    for row in range(7):
        for i in range(-12, 13):
            disc("#CBF0DF", 0.13, 0.05, (i * 1.2 + row % 2 * 0.6, back, 3.3 + row * 1.2))
    for i in range(-10, 11):
        box("#E9BF8A", (0.05, 14, 0.02), (i * 1.5, -1, 0), bevel=0.008)
    rug((0, 0.4, 0), 3.3, ("#FFDDE6", "cream", "#FFDDE6"))
    window((-8.6, back - 0.05, 6.8), 3.6)
    group(shelf((0, 0.1, 0), 5.2), plush("bear", (-1.6, 0, 0), 1.8), rocket((0.1, 0, 0), 1.9), car((1.5, 0, 0), 1.2, "blue"), at=(8.6, back - 0.4, 6.2))
    signs = (star_outline(0.3), heart_outline(0.3), circle(0.24))
    bricks = [brick((x, 0, z), 1.5, colour, signs[i], 12 - 9 * i) for i,
              (x, z, colour) in enumerate(((-0.8, 0, "blue"), (0.8, 0, "pink"), (0, 1.5, "yellow")))]
    group(*bricks, plate("red", soft([(-0.9, 3), (0.9, 3), (0, 4.1)], 0.12), 1.3, 0.16), at=(-7.6, 1.6, 0))
    train((-5.4, -2.4, 0), 2.2)
    castle((7.4, 2.2, 0), 3.6, "#FFE9B8", ("violet", "red"))
    group(beach_ball(size=1.3), at=(4.8, -0.9, 0))
    rings((6.8, -1.6, 0), 1.7)


@theme.tiles
def _(colour):
    box(colour, (1.9, 0.8, 1.9), bevel=0.3)
    plate(mix(colour, "white", 0.22), rectangle(1.4, 1.4, 0.2), 0.1, at=(0, -0.4, 0))
    for x in (-0.76, 0.76):
        for z in (-0.76, 0.76):
            ball("cream", 0.085, (x, -0.33, z))


run()
