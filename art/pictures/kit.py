"""Pictures of the pages around a mini-game's levels: content/pictures/kit."""
import math
import sys
from pathlib import Path

import numpy as np

sys.path.insert(0, str(Path(__file__).parents[1]))
from toybox import *
from baby.portrait import baby
from baby.poses import *


@recipe
def link():
    """The way to a web page: a globe on a round button."""
    disc("blue", 1, 0.5, bevel=0.2)
    plate(mix("blue", "white", 0.13), circle(0.84), 0.1, at=(0, -0.22, 0))
    for width in (0.55, 0.24):
        tube("white", [(width * math.cos(a), -0.36, 0.55 * math.sin(a)) for a in (math.tau * i / 16 for i in range(16))], 0.06, closed=True)
    tube("white", [(-0.55, -0.36, 0), (0.55, -0.36, 0)], 0.06, soft=False)
    icon_camera(2.12, (0, 0, -0.04), lift=-0.2)
    shoot("pictures/kit/link.png", 200)


@recipe
def test_banner():
    plate("orange", rectangle(6.4, 1, 0.3), 0.2)
    text("cream", "Test banner", 0.7, 0.12, (0, -0.12, 0))
    camera((0, -10, 0), (0, 0, 0), width=6.4)
    shoot("pictures/kit/test_banner.png", 640, 100)


@recipe
def record():
    """A crown for a score as never before."""
    rays = soft([(-0.62, -0.42), (-0.8, 0.36), (-0.36, 0.04), (0, 0.62), (0.36, 0.04), (0.8, 0.36), (0.62, -0.42)], 0.07)
    plate("yellow", rays, 0.34, 0.12)
    plate("orange", rectangle(1.3, 0.26, 0.12, z=-0.42), 0.44, 0.1)
    for x, z, gem, r in ((-0.72, 0.3, "pink", 0.14), (0, 0.56, "blue", 0.16), (0.72, 0.3, "pink", 0.14), (-0.36, -0.42, "sky", 0.08), (0, -0.42, "red", 0.1),
                         (0.36, -0.42, "sky", 0.08)):
        ball(gem, r, (x, -0.16 if z < 0 else 0, z))
    icon_camera(2.1, (0, 0, 0.08), lift=0.1)
    shoot("pictures/kit/record.png", 220)


def podium(radius, rim):
    cone(rim, radius * 0.96, radius, 0.34, (0, 0, -0.2), bevel=0.14, detail=128)
    cone("cream", radius * 0.93, radius * 0.88, 0.16, (0, 0, -0.03), bevel=0.06, detail=128)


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
           cone("yellow", 0.14, 0.13, 0.56, (0, 0, 0.58), bevel=0.04), ring("yellow", 0.15, 0.06, (0, 0, 0.6)),
           cone("blue", 0.46, 0.4, 0.36, (0, 0, 0.18), bevel=0.08, detail=64),
           *(tube("yellow", [(s * 0.56, 0, 1.56), (s * 0.88, 0, 1.5), (s * 0.8, 0, 1.14), (s * 0.44, 0, 1.02)], 0.07) for s in (-1, 1)),
           star("pink", 0.26, 0.14, (0, -0.58, 1.36), (8, 0, 0))]
    group(*cup, at=(1.06, -0.3, 0), scale=1.05)
    icon_camera(4.2, (0.05, 0, 1.24), lift=0.14)
    shoot("pictures/kit/champion.png", 800, 760)


run()
