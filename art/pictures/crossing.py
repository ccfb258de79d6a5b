"""The signs of the road-crossing games: content/pictures/crossing. Their town is made in art/street."""
import sys
from pathlib import Path

sys.path.insert(0, str(Path(__file__).parents[1]))
from toybox import *


@recipe
def toys():
    """The box into which they are brought."""
    crate = box("pink", (1.9, 1.0, 0.94), (0, 0, -0.3), bevel=0.12)
    box("cream", (2.04, 1.14, 0.2), (0, 0, 0.2), bevel=0.08)
    box("#B83763", (1.78, 0.88, 0.06), (0, 0, 0.29), bevel=0.02)
    ball("red", 0.42, (0.5, 0, 0.42))
    ball("#B4703F", 0.36, (-0.46, 0, 0.46))
    for x in (-0.74, -0.18):
        ball("#B4703F", 0.14, (x, 0, 0.76))
    face(crate, (0, -0.22), 0.95)
    icon_camera(width=2.3, lift=0.3)
    shoot("pictures/crossing/toys.png", 128)


@recipe
def coin():
    disc("yellow", 0.94, 0.36, bevel=0.12)
    disc(mix("yellow", "orange", 0.35), 0.74, 0.1, at=(0, -0.17, 0), bevel=0.04)
    star("yellow", 0.56, 0.16, at=(0, -0.24, 0))
    icon_camera(width=2.1)
    shoot("pictures/crossing/coin.png", 128)


run()
