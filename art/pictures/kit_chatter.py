"""The pages of the talking figures, a town where everybody has something to say: content/pictures/kit/chatter."""
import sys
from pathlib import Path

sys.path.insert(0, str(Path(__file__).parents[1]))
import taptoys.chatter
from taptoys.parts import standing
from toybox import *
from toybox.sights import *
from toybox.theme import Theme, plant


def platform(ground, rim):
    cone(rim, 0.93, 0.96, 0.32, (0, 0, -0.22), bevel=0.1, detail=96)
    cone(ground, 0.89, 0.84, 0.16, (0, 0, -0.06), bevel=0.06, detail=96)
    for x, y in around(20, 0.95):
        ball(glow("#FFF0B8", 1), 0.045, (x, y, -0.23))


def speech():
    return soft(circle(0.5, 0, 0.58, 0.82) | outline([(-0.3, 0.34), (-0.4, -0.04), (0.04, 0.22)]), 0.04)


def says(at, size, sign="dots", colour="pink"):
    signs = {"dots": circle(0.07, -0.22) | circle(0.07) | circle(0.07, 0.22), "heart": heart_outline(0.27), "star": star_outline(0.28)}
    return group(plate("white", speech(), 0.2, 0.08), plate(colour, moved(signs[sign], 0, 0.58), 0.08, at=(0, -0.11, 0)), at=at, scale=size)


def telephone(at, size):
    holes = [disc(RAINBOW[i % 6], 0.036, 0.03, (x, -0.33, 0.28 + z)) for i, (x, z) in enumerate(around(8, 0.135))]
    receiver = [tube("red", [(-0.38, 0, 0.68), (-0.2, 0, 0.78), (0.2, 0, 0.78), (0.38, 0, 0.68)], 0.075),
                *(cone("red", 0.17, 0.09, 0.17, (x, 0, 0.62)) for x in (-0.4, 0.4))]
    return group(plate("red", soft([(-0.44, 0), (0.44, 0), (0.26, 0.58), (-0.26, 0.58)], 0.08), 0.56, 0.12), disc("cream", 0.2, 0.08, (0, -0.29, 0.28)),
                 *holes, *receiver,
                 *(box("yellow", (0.06, 0.1, 0.18), (x, 0, 0.63)) for x in (-0.14, 0.14)), at=at, scale=size)


def microphone(at, size):
    return group(cone("violet", 0.16, 0.12, 0.06, (0, 0, 0.03), bevel=0.025), tube("grey", [(0, 0, 0), (0, 0, 0.55)], 0.02),
                 cone("blue", 0.04, 0.07, 0.26, (0, 0, 0.64), bevel=0.02),
                 ball("#DDE3EA", 0.13, (0, 0, 0.86)), ring("yellow", 0.125, 0.02, (0, 0, 0.84), (90, 0, 0)), at=at, scale=size)


def speaker(at, size):
    rounds = [disc(colour, radius * part, depth, (0, -0.24, z)) for z, radius in ((0.32, 0.21), (0.76, 0.13)) for colour, part,
              depth in (("cream", 1, 0.06), ("pink", 0.55, 0.12))]
    return group(box("violet", (0.6, 0.48, 1), (0, 0, 0.5), bevel=0.09), *rounds, at=at, scale=size)


talker = standing(taptoys.chatter)
theme = Theme("chatter", ("blue", "pink", "green", "orange"), platform)


@theme.world(1, "#9FE0A0", "red")
def _():
    house((-0.28, 0.35, 0), 1.1, "red", "cream", "brown")
    talker((0.36, -0.2, 0), 0.68, "orange", "laugh")
    talker((-0.36, -0.48, 0), 0.42, "yellow", "laugh")
    says((0.6, 0, 0.78), 0.5)


@theme.world(2, "#C9E88A", "green")
def _():
    palm((-0.58, 0.25, 0), 1.25)
    talker((-0.2, -0.3, 0), 0.7, "green", "laugh")
    talker((0.52, -0.05, 0), 0.56, "violet", "oh")
    says((0.56, 0.1, 0.82), 0.48, "star", "orange")


@theme.world(3, "#F2C078", "orange")
def _():
    talker((0.2, 0.18, 0), 1.0, "pink")
    talker((-0.48, -0.35, 0), 0.5, "yellow", "laugh")
    says((-0.56, 0.1, 0.8), 0.46, "dots", "blue")


@theme.world(4, "white", "#6FB7E8")
def _():
    pine((-0.5, 0.35, 0), 1.15, "#3C9C7A", "white")
    snowman((0.4, 0.1, 0), 0.85)
    talker((-0.2, -0.38, 0), 0.62, "orange")
    says((0.16, 0.2, 0.88), 0.46, "heart")


@theme.world(5, "#E3D5FA", "violet")
def _():
    for side in (-1, 1):
        speaker((side * 0.58, 0.25, 0), 0.72)
    talker((0, -0.2, 0.06), 0.88, "blue", "laugh")
    note((-0.5, 0.1, 0.85), 0.4, "green", -12)
    note((0.52, 0.1, 0.92), 0.36, "pink", 12)


@theme.world(6, "#7FD0F0", "#22B8A0")
def _():
    for x, y, size, kind, mood in ((-0.38, -0.22, 0.6, "pink", "smile"), (0.38, -0.08, 0.7, "yellow", "laugh")):
        cone("#7FD591", size * 0.5, size * 0.5, 0.05, (x, y - 0.05, 0.04), bevel=0.02)
        talker((x, y, 0.05), size, kind, mood)
    for x, high in ((-0.62, 0.95), (-0.46, 1.15)):
        tube("green", [(x, 0.4, 0), (x, 0.4, high)], 0.02)
        pill("brown", 0.26, 0.055, (x, 0.4, high), (0, 90, 0))
    says((0.06, 0.2, 0.85), 0.48, "dots", "green")


@theme.world(7, "#FFE9B8", "blue")
def _():
    for side in (-1, 1):
        lines = [pill("grey", 0.36, 0.018, (side * 0.33, -0.09, z)) for z in (0.56, 0.68, 0.8)]
        group(box("green", (0.68, 0.06, 0.98), (side * 0.34, 0.04, 0.49), bevel=0.025),
              box("cream", (0.6, 0.12, 0.88), (side * 0.31, -0.03, 0.49), bevel=0.04), *lines,
              at=(0, 0.42, 0), turn=(0, 0, side * -16))
    talker((-0.3, -0.32, 0), 0.64, "violet", "laugh")
    talker((0.38, -0.4, 0), 0.5, "pink", "oh")
    says((0.62, 0, 0.88), 0.42, "star", "yellow")


@theme.world(8, "#FFD3E4", "pink")
def _():
    box("#4B3F9E", (1.2, 0.1, 1.05), (0, 0.4, 0.52), bevel=0.04)
    for side in (-1, 1):
        curtain("red", 0.42, 1.02, (side * 0.47, 0.26, 1.04), folds=3, depth=0.04, gather=side * 0.7)
    plate("yellow", soft([(-0.74, 0.96), (0.74, 0.96), (0.74, 1.1), (0, 1.32), (-0.74, 1.1)], 0.04), 0.3, 0.06, at=(0, 0.3, 0))
    star("pink", 0.11, 0.06, (0, 0.13, 1.13))
    talker((0, -0.1, 0), 0.76, "green", "laugh")
    talker((0.54, -0.42, 0.02), 0.4, "blue")


@theme.page(("#A9DCF5", "#FFF6DC", "#FFF6DC"), talker)
def _():
    box("#A5E0A0", (60, 30, 0.2), (0, 0, -0.1), bevel=0.02)
    for x, y, wide, high, colour in ((-11, 16, 22, 4.4, "#CDEEC4"), (12, 16, 22, 4.0, "#D3F0C8"), (0, 14, 16, 2.6, "#C2EBBA")):
        hill(colour, wide, high, (x, y, -0.2))
    cone("#FFEBC4", 5.2, 5.2, 0.06, (0, 0, 0), bevel=0.025, detail=128)
    cone("#FFF4DA", 3.6, 3.6, 0.08, (0, 0, 0), bevel=0.025, detail=128)
    plant((house, -10.6, 4, 4.8, "peach", "red"), (house, -7.0, 6, 3.8, "cream", "blue", "orange"), (tree, -5.8, 11, 2.8, "#7FD591"),
          (house, 7.2, 6, 4.0, "#FFE9A0", "violet", "green"),
          (house, 11, 4, 4.6, "#D5EEFA", "pink"), (tree, 5.6, 12, 2.6, "#7FD591"), (telephone, -6.4, -1.4, 2.3), (flower, -4.4, -3, 1.0),
          (speaker, 7.4, -1.0, 2.1),
          (microphone, 5.4, -1.8, 2.4), (flower, 4.0, -3.2, 0.8, "yellow", "orange"))
    says((-9.4, 4, 5.2), 2.2, "heart")
    says((-5.9, 6, 4.6), 1.5, "dots", "blue")
    says((8.2, 6, 4.8), 2.0, "star", "yellow")
    for x, z, colour in ((11.4, 6.4, "pink"), (10.2, 8.0, "green"), (-11.6, 8.0, "violet")):
        note((x, 5, z), 1.3, colour, x)
    for x, z, size in ((-7.4, 10.2, 2.0), (5.2, 10.0, 1.7)):
        cloud((x, 12, z), size)


@theme.tiles
def _(colour):
    plate(colour, soft(rectangle(2.0, 1.62, 0.66, z=0.12) | outline([(-0.7, -0.4), (-0.92, -1.06), (-0.1, -0.6)]), 0.07), 0.86, 0.3)


run()
