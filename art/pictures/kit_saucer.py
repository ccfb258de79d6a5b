"""The pages of the flying saucers, out among the stars: content/pictures/kit/saucer."""
import random
import sys
from pathlib import Path

sys.path.insert(0, str(Path(__file__).parents[1]))
import taptoys.saucer
from taptoys.parts import standing
from toybox import *
from toybox.sights import *
from toybox.theme import Theme, plant


def planetoid(ground, rim):
    lathe(rim, [(0, -0.56), (0.3, -0.53), (0.6, -0.42), (0.82, -0.26), (0.92, -0.08), (0, -0.08)], detail=96)
    cone(ground, 0.95, 0.88, 0.16, (0, 0, -0.06), bevel=0.075, detail=96)
    for x, y, z, radius in ((-0.45, -0.68, -0.26, 0.07), (0.1, -0.74, -0.33, 0.09), (0.56, -0.63, -0.24, 0.06)):
        ball(mix(rim, "white", 0.3), radius, (x, y, z))


def ringed(at, size, colour="rose", band="#FFD98A"):
    return group(ball(colour, 0.4, (0, 0, 0.5), detail=64), ring(band, 0.6, 0.05, (0, 0, 0.5), (78, 16, 0)), at=at, scale=size)


def crystals(at, size, colour="sky"):
    spikes = [group(lathe(mix(colour, "white", i * 0.14), [(0, 0), (0.1, 0), (0.15, high - 0.2), (0.14, high - 0.17), (0, high)], detail=24), at=(x, 0, 0),
              turn=(0, x * 130, 0))
              for i, (x, high) in enumerate(((0, 1), (-0.16, 0.68), (0.17, 0.56)))]
    return group(*spikes, at=at, scale=size)


def crater(at, size, colour):
    return group(ring(colour, 0.4, 0.11, (0, 0, 0.05), (90, 0, 0)), cone(mix(colour, "ink", 0.18), 0.38, 0.38, 0.06, (0, 0, 0.05), bevel=0.02), at=at,
                 scale=size)


def lamp_plant(at, size, colour="pink"):
    return group(tube("#22B8A0", [(0, 0, 0), (0.08, 0, 0.3), (-0.05, 0, 0.55), (0, 0, 0.75)], 0.035), ball(colour, 0.17, (0, 0, 0.82)),
                 *(ball("yellow", 0.04, (x, 0, 0.82 + z)) for x, z in around(8, 0.2)), at=at, scale=size)


def observatory(at, size):
    glass_tube = [cone("blue", 0.09, 0.13, 0.56, (0, 0, 0.42), bevel=0.02), ring("yellow", 0.125, 0.035, (0, 0, 0.7), (90, 0, 0))]
    return group(cone("cream", 0.42, 0.4, 0.4, (0, 0, 0.2)), ball("pink", 0.39, (0, 0, 0.42)), ring("yellow", 0.4, 0.035, (0, 0, 0.4), (90, 0, 0)),
                 plate("violet", rectangle(0.18, 0.28, 0.08, z=0.14), 0.08, at=(0, -0.39, 0)), group(*glass_tube, at=(0, 0, 0.45), turn=(0, 42, 0)), at=at,
                 scale=size)


def twinkles(*places):
    for x, z, size in places:
        star("yellow", size, size * 0.5, (x, 0.2, z), (0, x * 30, 0))


saucer = standing(taptoys.saucer)
theme = Theme("saucer", ("pink", "#22B8A0", "orange", "blue"), planetoid)


@theme.world(1, "#8EDB97", "blue")
def _():
    rocket((-0.3, 0.25, 0), 1.3, "cream", "red")
    saucer((0.42, -0.2, 0.2), 0.66, "pink", "laugh", 10)
    flower((-0.52, -0.42, 0), 0.38, "white")


@theme.world(2, "#E6E8F5", "#9AA0C8")
def _():
    crater((-0.42, -0.38, 0), 0.42, "#CDD1EA")
    crater((0.55, -0.3, 0), 0.3, "#CDD1EA")
    tube("white", [(0.45, 0.3, 0), (0.45, 0.3, 1.1)], 0.022)
    plate("pink", soft([(0.46, 0.76), (0.9, 0.93), (0.46, 1.1)], 0.03), 0.05, at=(0, 0.3, 0))
    saucer((-0.15, 0.1, 0.2), 0.86, "yellow", "wink", -8)


@theme.world(3, "#FFB27A", "#D8603B")
def _():
    ringed((0.08, 0.3, 0.22), 1.2, "violet")
    saucer((-0.42, -0.38, 0), 0.54, "green", "oh")
    crater((0.42, -0.42, 0), 0.4, "#F2955E")


@theme.world(4, "white", "#6FB7E8")
def _():
    crystals((-0.28, 0.3, 0), 1.28, "#6FC8F5")
    crystals((0.58, 0.15, 0), 0.66, "lilac")
    saucer((0.12, -0.42, 0), 0.58, "orange", "laugh")


@theme.world(5, "#C9A8F5", "violet")
def _():
    lamp_plant((-0.1, 0.4, 0), 1.25)
    lamp_plant((-0.6, 0.1, 0), 0.85, "orange")
    lamp_plant((0.56, 0.2, 0), 1.0, "sky")
    saucer((-0.24, -0.42, 0), 0.56, "green", "laugh")
    saucer((0.36, -0.45, 0), 0.42, "pink", "wink")


@theme.world(6, "#B9EB8A", "#22B8A0")
def _():
    cone(glow("#FFF3B0", 0.9), 0.5, 0.5, 0.04, (0, 0, 0.03), bevel=0.015)
    plush("pig", (0, -0.05, 0.08), 0.52, "laugh", (0, 14, 0), arms=(55, 55))
    for side in (-1, 1):
        tube(glow("#FFE27A", 1), [(side * 0.46, 0, 0.14), (side * 0.3, 0, 0.56)], 0.022, soft=False)
    saucer((0, 0, 0.56), 0.78, "yellow", "cheeky")
    tree((-0.68, 0.2, 0), 0.55)


@theme.world(7, "#8FDDD3", "#3F5FC8")
def _():
    observatory((-0.08, 0.18, 0), 1.2)
    saucer((0.5, -0.4, 0), 0.5, "blue")
    twinkles((0.78, 1.24, 0.11), (-0.62, 1.1, 0.14))


@theme.world(8, "#FFE27A", "orange")
def _():
    sun = ball("yellow", 0.4, (-0.1, 0.3, 0.72), detail=48)
    face(sun, (-0.1, 0.8), 0.6, "laugh")
    for i, (x, z) in enumerate(around(12, 0.53)):
        pill("orange", 0.2, 0.055, (x - 0.1, 0.3, z + 0.72), (0, -i * 30, 0))
    saucer((0.42, -0.4, 0.04), 0.58, "violet", "smile", 8)


@theme.page(("#4B3F9E", "#9C88E6", "#C9A8F5"), saucer)
def _():
    box("#A794EC", (60, 20, 0.2), (0, -1, -0.1), bevel=0.02)
    for x, y, wide, high, colour in ((-11, 10, 18, 3.0, "#9482E0"), (11, 10, 18, 3.4, "#9482E0"), (0, 9, 15, 1.5, "#9E8BE6")):
        hill(colour, wide, high, (x, y, -0.2))
    plant((rocket, -7.6, 2, 5.0, "cream", "pink"), (crystals, -6.8, -2.2, 1.9, "#7FD0F0"), (lamp_plant, -4.6, -1.6, 1.7), (crater, -2.6, -3.2, 1.0, "#B5A5F2"),
          (crater, -4.6, 3, 1.7, "#B5A5F2"), (observatory, 8.2, 3.5, 3.8), (crystals, 7.2, -1.8, 2.2, "rose"), (lamp_plant, 5.2, -2.2, 1.4, "orange"),
          (crater, 3.4, -1.2, 1.4, "#B5A5F2"), (crystals, 6.4, 9, 1.8, "lilac"))
    ringed((10.4, 12, 6.4), 5.0)
    ball("#7FD0C8", 1.1, (-12.6, 12, 9.4), detail=64)
    crescent((-7.6, 12, 8.4), 2.2, "#FFE9A0")
    for _ in range(150):
        ball(glow("#FFF3C4", 0.9), random.uniform(0.03, 0.08), (random.uniform(-22, 22), 16, random.uniform(3, 14)), detail=8)
    for x, z in ((-15, 6.4), (-4.6, 11), (5.4, 9.2), (15.4, 11.2), (-10.2, 11.2)):
        star(glow("#FFE9A0", 0.9), 0.3, 0.1, (x, 14, z))


@theme.tiles
def _(colour):
    ball(colour, 0.84, squash=(1, 0.56, 1), detail=64)
    group(ring(mix(colour, "violet", 0.75), 0.96, 0.11, (0, 0.12, 0)), *(ball(glow("#FFF3C4", 1), 0.07, (x, 0.02, z)) for x, z in around(10, 0.96)))


run()
