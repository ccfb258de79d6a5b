"""The basketball of the round's numbers: content/pictures/basketball."""
import sys
from pathlib import Path

sys.path.insert(0, str(Path(__file__).parents[1]))
from toybox import *


@recipe
def ball_picture():
    body = ball("#FF8A2A", 0.9, detail=64)
    for line in ([(0, i / 5) for i in range(-4, 5)], [(i / 5, 0) for i in range(-4, 5)], [(0.34 + 0.16 * (i / 4) ** 2, i / 5.8) for i in range(-4, 5)], [(-0.34 - 0.16 * (i / 4) ** 2, i / 5.8) for i in range(-4, 5)]):
        stick(tube("ink", [(x, 0, z) for x, z in line], 0.035), body)
    group(body, turn=(0, 18, 0))
    icon_camera(2, lift=0.1)
    shoot("pictures/basketball/ball.png", 240, scale=2)


run()
