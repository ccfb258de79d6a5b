"""The signs of the road-crossing games: content/pictures/crossing. Their town is made in art/street."""
import sys
from pathlib import Path

sys.path.insert(0, str(Path(__file__).parents[1]))
from toybox import *
from toybox.menagerie import toy


@recipe
def toys():
    toy("duck")
    icon_camera(width=2.1)
    shoot("pictures/crossing/toys.png", 128)


@recipe
def coin():
    disc("yellow", 0.94, 0.36, bevel=0.12)
    disc(mix("yellow", "orange", 0.35), 0.74, 0.1, at=(0, -0.17, 0), bevel=0.04)
    star("yellow", 0.56, 0.16, at=(0, -0.24, 0))
    icon_camera(width=2.1)
    shoot("pictures/crossing/coin.png", 128)


run()
