"""The pages of the fish game, at the bottom of the sea: content/pictures/kit/fish."""
import math
import sys
from pathlib import Path

sys.path.insert(0, str(Path(__file__).parents[1]))
import taptoys.fish
from taptoys.parts import standing
from toybox import *
from toybox.sights import *
from toybox.theme import Theme, plant

SAND = "#FFE3A8"


def seabed(ground, rim):
    cone(rim, 0.8, 0.96, 0.34, (0, 0, -0.23), bevel=0.14, detail=96)
    cone(ground, 0.9, 0.8, 0.18, (0, 0, -0.06), bevel=0.08, detail=96)
    for i, (x, y) in enumerate(around(17, 0.88)):
        ball(mix(rim, "white", 0.35 + i % 3 * 0.15), 0.07 + i % 2 * 0.025, (x, y, -0.06), squash=(1.2, 1.2, 0.8))


def weed(at, size, colour="green"):
    blades = [tube(colour, [(x * (0.5 + k * 0.2) + 0.045 * math.sin(k * 1.7 + x * 20), 0, high * k / 6, 1.1 - k * 0.07) for k in range(7)], 0.055)
              for x, high in ((-0.13, 0.72), (0, 1), (0.13, 0.6))]
    return group(*blades, at=at, scale=size)


def coral(at, size, colour="pink"):
    arms = (((0, 0), (0, 0.5), (0.03, 0.92)), ((0, 0.2), (-0.26, 0.36), (-0.32, 0.72)), ((0, 0.32), (0.25, 0.46), (0.31, 0.78)),
            ((-0.26, 0.38), (-0.42, 0.4), (-0.5, 0.52)),
            ((0.01, 0.62), (-0.12, 0.74), (-0.14, 0.88)))
    return group(*(tube(colour, [(x, 0, z) for x, z in arm], 0.07) for arm in arms), at=at, scale=size)


def bubbles(at, size):
    return group(*(ball("#E4F7FF", radius, (x, 0, z)) for x, z, radius in ((0, 0, 0.1), (0.16, 0.34, 0.14), (-0.04, 0.76, 0.19))), at=at, scale=size)


def starfish(at, size, colour="orange"):
    return group(star(colour, 0.5, 0.26, (0, 0, 0.25), (-50, 12, 0)), at=at, scale=size)


def chest(at, size):
    lid = [cone("#A8622F", 0.3, 0.3, 0.9, (0, 0, 0), (0, 90, 0)), *(ring("yellow", 0.29, 0.04, (x, 0, 0), (0, 0, 90)) for x in (-0.3, 0.3))]
    coins = [ball("yellow", 0.1, (x * 0.14, y, 0.48 + 0.03 * (x % 2)), squash=(1, 1, 0.7)) for x in range(-2, 3) for y in (-0.17, -0.02)]
    return group(box("#B9743A", (0.9, 0.6, 0.46), (0, 0, 0.23), bevel=0.06),
                 *(box("yellow", (0.09, 0.64, 0.47), (x, 0, 0.23), bevel=0.03) for x in (-0.3, 0.3)), *coins,
                 group(*lid, at=(0, 0.34, 0.72)), heart("red", 0.1, 0.08, (0.1, -0.16, 0.64)), disc("yellow", 0.08, 0.06, (0, -0.31, 0.3)), at=at, scale=size,
                 turn=(0, 0, -12))


def clam(at, size):
    ribs = [tube("rose", [(0, 0.2, 0.1, 0.5), (x * 0.6, 0.3, 0.1 + z * 0.6, 0.9), (x, 0.24, 0.1 + z, 1.15)], 0.105) for x, z in arc(0.72, 32, 148, steps=7)]
    return group(*ribs, ball("#F79BBA", 0.52, (0, -0.06, 0.08), squash=(1, 0.8, 0.26)), ball(glossy("#FFF8FC"), 0.2, (0, -0.12, 0.36)), at=at, scale=size)


def submarine(at, size):
    windows = [part for x in (-0.24, 0.06) for part in (ring("orange", 0.09, 0.03, (x, -0.27, 0.3)), disc("sky", 0.09, 0.05, (x, -0.26, 0.3)))]
    screw = [ball("red", 0.06, (0.66, 0, 0.3 + side * 0.11), squash=(0.6, 1, 1.9)) for side in (-1, 1)]
    return group(ball("yellow", 0.3, (0, 0, 0.3), squash=(2.1, 0.95, 1), detail=48), cone("orange", 0.17, 0.14, 0.22, (-0.04, 0, 0.64)), *windows, *screw,
                 tube("red", [(-0.04, 0, 0.7), (-0.04, 0, 0.9), (-0.08, 0, 0.95), (-0.2, 0, 0.95)], 0.04), at=at, scale=size, turn=(0, 6, 0))


fishy = standing(taptoys.fish)
theme = Theme("fish", ("#2FA8E0", "pink", "#22B8A0", "violet"), seabed)


@theme.world(1, SAND, "#2FA8E0")
def _():
    weed((-0.52, 0.2, 0), 1.25)
    weed((0.56, 0.3, 0), 0.95, "#22B8A0")
    fishy((0, -0.2, 0.2), 0.72, "orange", "laugh")
    starfish((0.4, -0.55, 0), 0.28, "pink")
    bubbles((0.02, 0, 0.98), 0.36)


@theme.world(2, "#FFD9B8", "#F2708B")
def _():
    coral((-0.15, 0.35, 0), 1.3)
    coral((0.55, 0.15, 0), 0.75, "orange")
    coral((-0.55, -0.2, 0), 0.5, "violet")
    fishy((0.08, -0.45, 0.08), 0.54, "blue")


@theme.world(3, SAND, "#22B8A0")
def _():
    chest((-0.05, 0, 0), 1.05)
    weed((-0.7, 0.2, 0), 0.85)
    fishy((0.52, -0.2, 0.72), 0.46, "green", "oh", -12)
    starfish((0.52, -0.5, 0), 0.28)


@theme.world(4, "#8FD8F5", "#DDF1FF")
def _():
    fishy((0.04, 0, -0.1), 1.25, "blue", "laugh")
    for x, y, size in ((-0.62, -0.38, 0.22), (0.4, -0.52, 0.26), (-0.66, 0.3, 0.34)):
        box("white", (size, size, size), (x, y, size * 0.3), (12, 8, 30))


@theme.world(5, "#EBDDFB", "violet")
def _():
    clam((0, 0.1, 0), 1.25)
    fishy((-0.5, -0.5, 0.04), 0.4, "yellow", "wink")
    bubbles((0.74, 0, 0.7), 0.5)


@theme.world(6, "#C9F0E4", "blue")
def _():
    submarine((0, 0.05, 0.28), 1.12)
    weed((-0.6, -0.2, 0), 0.42, "#22B8A0")
    fishy((0.35, -0.55, 0), 0.42, "violet")
    bubbles((0.66, 0.1, 0.88), 0.42)


@theme.world(7, SAND, "orange")
def _():
    fishy((0, 0.05, 0.04), 1.1, "pink")
    starfish((0.6, -0.4, 0), 0.3)
    weed((-0.7, 0.15, 0), 0.7, "#22B8A0")
    cone("white", 0.2, 0.24, 0.13, (0, 0.05, 1.14), bevel=0.04)
    ball("red", 0.05, (0, 0.05, 1.23))


@theme.world(8, "#BFE0FA", "#3F5FC8")
def _():
    castle((0, 0.2, 0), 1.2, "#FFD98A", ("#22B8A0", "pink"), "blue")
    fishy((-0.42, -0.48, 0.04), 0.48, "orange", "laugh")
    coral((0.56, -0.4, 0), 0.42)


@theme.page(("#B8F0F5", "#6CC8EE", "#6CC8EE"), fishy)
def _():
    box("#F7E2B4", (60, 24, 0.2), (0, 0, -0.1), bevel=0.02)
    for x, y, wide, high, colour in ((-13, 15, 18, 5.6, "#74C6EA"), (12, 15, 20, 4.8, "#74C6EA"), (0, 13, 17, 2.6, "#8FD3E8"), (-10, 8, 14, 1.9, "#C4E2D4"),
        (10, 8, 14, 2.2, "#C4E2D4"),
                                     (0, 7, 14, 0.9, "#E6E4C2")):
        hill(colour, wide, high, (x, y, -0.2))
    plant((weed, -9.6, 1, 6.0, "#3FBF8A"), (coral, -7.4, 4, 4.2, "#FF8FB0"), (weed, -6.8, 12, 3.4, "#5FC4C0"), (chest, -5.8, -1.6, 2.0),
          (starfish, -3.8, -3.2, 0.8),
          (weed, 9.8, 1.5, 5.4, "#3FBF8A"), (castle, 8.4, 7, 3.6, "#FFE3A8", ("#5FC4C0", "rose"), "#4C8FE8"), (coral, 7.4, -1.2, 2.4, "orange"),
          (clam, 4.9, -2.0, 1.5),
          (weed, 5.6, 12, 2.6, "#5FC4C0"))
    submarine((-8.6, 9, 7.4), 2.8)
    for x, z, size in ((-4.6, 6.4, 1.3), (5.4, 7.6, 1.5), (11.5, 8.4, 1.8), (-12.5, 9.0, 1.4)):
        bubbles((x, 7, z), size)
    for x, z in ((8.4, 9.6), (9.8, 10.3), (10.2, 9.0), (11.6, 9.7)):
        plate("#7FCDEE", soft(circle(0.42, x, z, 0.62) | outline([(x + 0.3, z), (x + 0.75, z + 0.3), (x + 0.75, z - 0.3)]), 0.04), 0.16, at=(0, 13, 0))


@theme.tiles
def _(colour):
    for x, z in arc(1.42, 58, 122, z=-0.74, steps=4):
        tube(colour, [(0, 0, -0.66, 0.7), (x * 0.6, -0.08, -0.66 + (z + 0.66) * 0.55, 1.05), (x * 0.96, 0, z, 1)], 0.3)
    ball(colour, 0.8, (0, -0.06, 0.02), squash=(1.1, 0.52, 0.92), detail=48)
    pill(mix(colour, "white", 0.3), 1.1, 0.17, (0, 0, -0.84))


run()
