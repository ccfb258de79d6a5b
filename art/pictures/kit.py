"""Pictures of the pages around a mini-game's levels: content/pictures/kit."""
import math
import sys
from pathlib import Path

import numpy as np

sys.path.insert(0, str(Path(__file__).parents[1]))
from toybox import *
from baby.portrait import baby
from baby.poses import *


def isle(colour, rim):
    """A round stage for a little world; things stand on z = 0."""
    cone(rim, 0.92, 0.98, 0.3, (0, 0, -0.2), bevel=0.12, detail=96)
    cone(colour, 0.88, 0.8, 0.16, (0, 0, -0.02), bevel=0.06, detail=96)


def seen(name, size=440):
    icon_camera(2.2, (0, 0, 0.42), lift=0.28)
    shoot(f"pictures/kit/{name}.png", size)


@recipe
def spring():
    isle("#8EDB97", "pink")
    tree((-0.12, 0.3, 0.02), 1.25, "#FF9EC4")
    for x, y, s, c in ((0.48, 0.1, 0.5, "yellow"), (0.64, -0.28, 0.42, "violet"), (-0.62, -0.2, 0.46, "white")):
        flower((x, y, 0.02), s, c, "orange" if c != "orange" else "yellow")
    animal("bunny", (0.14, -0.46, 0.24), 0.46)
    seen("spring")


@recipe
def summer():
    isle("#FFE3A0", "#2FA8E0")
    tube("#B9793F", [(-0.42, 0.25, 0), (-0.36, 0.25, 0.4), (-0.2, 0.25, 0.78), (-0.08, 0.25, 1.02)], 0.075)
    for i in range(6):
        a = math.tau * i / 6 + 0.3
        tube("green", [(-0.08, 0.25, 1.02), (-0.08 + 0.3 * math.cos(a), 0.25 + 0.3 * math.sin(a), 1.12), (-0.08 + 0.56 * math.cos(a), 0.25 + 0.56 * math.sin(a), 0.9)], 0.085)
    for x in (-0.16, 0.02):
        ball("brown", 0.075, (x, 0.14, 0.95))
    beach_ball((0.5, 0.0, 0.0), 0.44)
    animal("chick", (0.02, -0.48, 0.23), 0.46, "laugh")
    star("orange", 0.17, 0.08, (-0.56, -0.42, 0.08), (-65, 0, 20))
    seen("summer")


@recipe
def autumn():
    isle("#E8B45C", "#C8562B")
    tree((-0.36, 0.25, 0.02), 1.25, "orange")
    tree((0.42, 0.4, 0.02), 0.95, "red")
    mushroom((0.62, -0.2, 0.02), 0.44)
    mushroom((0.4, -0.5, 0.02), 0.26, "orange")
    animal("fox", (-0.1, -0.46, 0.24), 0.48, "cheeky")
    seen("autumn")


@recipe
def winter():
    isle("white", "#6FB7E8")
    pine((-0.5, 0.3, 0.02), 1.2, "#3C9C7A", "white")
    pine((0.62, 0.35, 0.02), 0.8, "#3C9C7A", "white")
    body = ball("white", 0.3, (0.12, 0, 0.28), squash=(1, 1, 0.95))
    head = ball("white", 0.225, (0.12, -0.02, 0.7))
    face(head, (0.12, 0.74), 0.34, "smile", cheeks=True)
    cone("orange", 0.035, 0.005, 0.14, (0.12, -0.29, 0.69), (90, 0, 0), bevel=0.005)
    ring("red", 0.16, 0.05, (0.12, -0.02, 0.52), (90, 0, 0))
    cone("blue", 0.17, 0.15, 0.2, (0.12, -0.02, 0.95), bevel=0.04)
    cone("blue", 0.25, 0.25, 0.05, (0.12, -0.02, 0.87), bevel=0.02)
    for z in (0.2, 0.34):
        stick(ball("ink", 1, (0.12, 0, z), squash=(0.03, 0.02, 0.03)), body)
    animal("mouse", (-0.32, -0.5, 0.18), 0.34)
    seen("winter")


# A level is a block in the tray of its page. Its number is written during play.

def tile(name, colour):
    @recipe(name=f"tile_{name}")
    def _():
        plate(colour, rectangle(1.96, 1.96, 0.52), 0.6, 0.22)
        plate(mix(colour, "white", 0.2), rectangle(1.56, 1.56, 0.4), 0.1, at=(0, -0.27, 0))
        if name == "locked":
            hole = soft(circle(0.24, z=0.16) | soft([(-0.13, 0.1), (0.13, 0.1), (0.24, -0.44), (-0.24, -0.44)], 0.04), 0.02)
            plate("#D6CBD2", hole, 0.06, 0.02, at=(0, -0.32, 0))
        icon_camera(2.12, (0, 0, -0.05), lift=-0.24)
        shoot(f"pictures/kit/tile_{name}.png", 200)


for name, colour in (("spring", "pink"), ("summer", "#2FA8E0"), ("autumn", "#E8742B"), ("winter", "#7B8BE8"), ("next", "yellow"), ("locked", "white")):
    tile(name, colour)


@recipe
def levels():
    """The way to all levels: four blocks on a round button."""
    disc("violet", 1, 0.5, bevel=0.2)
    plate(mix("violet", "white", 0.13), circle(0.84), 0.1, at=(0, -0.22, 0))
    for x, z, colour in ((-0.27, 0.27, "yellow"), (0.27, 0.27, "pink"), (-0.27, -0.27, "sky"), (0.27, -0.27, "mint")):
        plate(colour, rectangle(0.46, 0.46, 0.13, x, z), 0.34, 0.1, at=(0, -0.36, 0))
    icon_camera(2.12, (0, 0, -0.04), lift=-0.2)
    shoot("pictures/kit/levels.png", 256)


@recipe
def record():
    """A crown for a score as never before."""
    rays = soft([(-0.62, -0.42), (-0.8, 0.36), (-0.36, 0.04), (0, 0.62), (0.36, 0.04), (0.8, 0.36), (0.62, -0.42)], 0.07)
    plate("yellow", rays, 0.34, 0.12)
    plate("orange", rectangle(1.3, 0.26, 0.12, z=-0.42), 0.44, 0.1)
    for x, z, gem, r in ((-0.72, 0.3, "pink", 0.14), (0, 0.56, "blue", 0.16), (0.72, 0.3, "pink", 0.14), (-0.36, -0.42, "sky", 0.08), (0, -0.42, "red", 0.1), (0.36, -0.42, "sky", 0.08)):
        ball(gem, r, (x, -0.16 if z < 0 else 0, z))
    icon_camera(2.1, (0, 0, 0.08), lift=0.1)
    shoot("pictures/kit/record.png", 220)


# Pieces for the lesson that shows where to tap, and the heap of them that stands for a game.

def cube(colour, mood="smile", at=(0, 0, 0), size=1.0, turn=(0, 0, 0)):
    body = box(colour, (0.86, 0.86, 0.86))
    return group(body, *face(body, (0, 0.1), 0.76, mood), at=at, scale=size, turn=turn)


def drum_box(colour, mood="smile", at=(0, 0, 0), size=1.0, turn=(0, 0, 0)):
    """A block as round as a drum, to be told apart from a square one."""
    body = disc(colour, 0.47, 0.8, bevel=0.16)
    return group(body, *face(body, (0, 0.09), 0.7, mood), at=at, scale=size, turn=turn)


def podium(radius, rim):
    cone(rim, radius * 0.96, radius, 0.34, (0, 0, -0.2), bevel=0.14, detail=128)
    cone("cream", radius * 0.93, radius * 0.88, 0.16, (0, 0, -0.03), bevel=0.06, detail=128)


@recipe
def title_boxes():
    podium(1.94, "orange")
    for colour, mood, x, y, z, size, lean in (
            ("green", "smile", -1.12, 0, 0.52, 1.2, 0), ("pink", "laugh", 0, -0.2, 0.52, 1.2, 0), ("yellow", "smile", 1.12, 0, 0.52, 1.2, 0),
            ("blue", "wink", -0.58, 0, 1.5, 1.12, -4), ("orange", "smile", 0.55, 0, 1.5, 1.12, 5), ("violet", "laugh", 0, 0, 2.4, 0.98, -9)):
        cube(colour, mood, (x, y, z), size, (0, lean, 0))
    icon_camera(4.7, (0, 0, 1.12), lift=0.14)
    shoot("pictures/kit/title_boxes.png", 800, 640)


PIECES = {"box_a": (cube, "pink"), "box_b": (drum_box, "blue")}

for name, (make, colour) in PIECES.items():
    @recipe(name=name)
    def _(name=name, make=make, colour=colour):
        make(colour)
        icon_camera(1.04, (0, 0, 0), lift=0.08)
        shoot(f"pictures/kit/{name}.png", 240)


# The baby is glad about a level that was won, and never cross about one that was not.

def portrait(name, *poses):
    baby(*poses)
    icon_camera(2.5, (0, 0, 1.55), lift=0.06)
    shoot(f"pictures/kit/{name}.png", 560, 520)


@recipe
def glad():
    portrait("glad", LAUGH, ARMS_UP)


@recipe
def oops():
    portrait("oops", WOW, ON_CHEEKS)


@recipe
def rays():
    """Broad beams that turn behind somebody who has won. White, so that the game can colour them."""
    side, beams = 512, 10
    y, x = np.mgrid[0:side, 0:side] * 2 / (side - 1) - 1
    far, turn = np.hypot(x, y), np.arctan2(y, x)
    beam = np.clip(0.5 + np.sin(turn * beams) * far * 9, 0, 1)
    light = beam * np.clip(1 - far, 0, 1) ** 0.8
    save(to_image(np.repeat(light[..., None], 4, -1)), "pictures/kit/rays.png", colours=0)


@recipe
def champion():
    """All levels are done: the baby in a crown beside a cup as big as itself."""
    podium(1.9, "pink")
    baby(LAUGH, ARMS_UP, hat=2, at=(-0.62, 0, 0))
    bowl = [(0.1 + 0.52 * math.sin(a), 1.5 - 0.72 * math.cos(a)) for a in (i * math.pi / 24 for i in range(13))]
    cup = [lathe("yellow", [(0, 0.76), *bowl, (0.63, 1.72), (0.55, 1.72), (0.53, 1.5), (0.36, 1.1), (0, 0.95)], detail=72),
           cone("yellow", 0.14, 0.13, 0.56, (0, 0, 0.58), bevel=0.04), ring("yellow", 0.15, 0.06, (0, 0, 0.6)), cone("blue", 0.46, 0.4, 0.36, (0, 0, 0.18), bevel=0.08, detail=64),
           *(tube("yellow", [(s * 0.56, 0, 1.56), (s * 0.88, 0, 1.5), (s * 0.8, 0, 1.14), (s * 0.44, 0, 1.02)], 0.07) for s in (-1, 1)),
           star("pink", 0.26, 0.14, (0, -0.58, 1.36), (8, 0, 0))]
    group(*cup, at=(1.06, -0.3, 0), scale=1.05)
    icon_camera(4.2, (0.05, 0, 1.24), lift=0.14)
    shoot("pictures/kit/champion.png", 800, 760)


run()
