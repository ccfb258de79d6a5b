"""Upright backgrounds, 1080 x 1920, with a quiet middle: content/pictures/backgrounds."""
import random
import sys
from pathlib import Path

sys.path.insert(0, str(Path(__file__).parents[1]))
from toybox import *


def shot(name, sky="sky"):
    page_camera()
    shoot(f"pictures/backgrounds/{name}.jpg", 1080, 1920, samples=16, ground=sky, scale=1)


@recipe
def map_space():
    random.seed(4)
    for i in range(70):
        x, z = random.uniform(-5.5, 5.5), random.uniform(-4, 12)
        ball(glow("#FFF3C4", 0.9), random.uniform(0.02, 0.06), (x, 8, z))
    ball("#F7A8C4", 1.3, (-2.9, 6, 8.4))
    ring("#FFD98A", 1.9, 0.16, (-2.9, 6, 8.4), (68, 18, 0))
    ball("#7FD0C8", 0.7, (3.0, 6, 6.3))
    hill("#8F7BE0", 14, 2.2, (0, 4, -1.2))
    hill("#A794EC", 10, 1.6, (-3, 0, -1.2))
    hill("#9C88E6", 10, 1.3, (3.5, -1, -1.2))
    rocket((2.9, 2.5, 0.4), 1.7, turn=(0, 12, 0))
    shot("map_space", ("#4B3F9E", "#8E7BE3"))


@recipe
def clouds():
    """Single clouds that drift over any sky."""
    for i, parts in enumerate(([(-0.5, 0, 0.22, 0.24), (-0.15, 0, 0.4, 0.36), (0.25, 0, 0.33, 0.32), (0.58, 0, 0.2, 0.2), (0, 0, 0.18, 0.26)],
                               [(-0.4, 0, 0.2, 0.26), (0.02, 0, 0.36, 0.34), (0.42, 0, 0.2, 0.24)])):
        body = blob("white", parts)
        camera((0, -10, 0.3), (0, 0, 0.3), width=1.9)
        shoot(f"pictures/backgrounds/cloud_{i}.png", 320, 192)
        body.hide_render = True


run()
