"""The dart wheel: the inside of its tent, a dart for the counter, and a bulb. content/pictures/darts."""
import random
import sys
from pathlib import Path

sys.path.insert(0, str(Path(__file__).parents[1]))
from taptoys.relief import FLAT, GLOWING, Place
from toybox import *


@recipe
def tent():
    """Striped cloth that falls in folds, a valance, and boards to stand on. The middle is calm: the wheel hangs there."""
    random.seed(4)
    p = Place("#F7C2B4", "#F3A9A6", "#DB8592")
    for i in range(-9, 10):
        x = i * 1.2
        p.put([(x - 0.62, 1.2), (x + 0.62, 1.2), (x * 0.86 + 0.5, 11.2), (x * 0.86 - 0.5, 11.2)], ("#F8D9C6", "#EE8F97")[i % 2], 0.34, shadow=0.1)
    p.recede(0.14, 1.4)
    p.mist(circle(4.6, 0, 5.5), "#FFF1D6", 0.5, 1.5)
    for i in range(-9, 10):
        p.put(circle(0.66, i * 1.12, 10.2, 1.1), ("#7B4DDB", "#FFC21A")[i % 2], 0.2, shadow=0.2)
    p.put(rectangle(24, 0.9, 0, 0, 10.75), "#5F39B8", 0.18)
    for i in range(-9, 10):
        p.put(circle(0.13, i * 1.12 + 0.56, 10.42), "#FFF1B8", GLOWING)
    p.put(rectangle(24, 1.7, 0, 0, 0.6), "#C98A5B", 0.08)
    for i in range(-8, 9):
        p.put([(i * 1.3 - 0.6, 1.4), (i * 1.3 + 0.6, 1.4), (i * 1.5 + 0.7, -0.3), (i * 1.5 - 0.7, -0.3)], ("#D69A68", "#CF905E", "#DCA373")[i % 3], 0.08, shadow=0.1)
    p.save("pictures/darts/tent.jpg")


@recipe
def dart():
    cup = lathe("#F58BA8", [(0, -0.95), (0.4, -1.0), (0.42, -0.94), (0.17, -0.72), (0.12, -0.58), (0, -0.58)])
    parts = [cup, tube("red", [(0, 0, -0.56), (0, 0, 0.6)], 0.15, soft=False), tube("yellow", [(0, 0, -0.16), (0, 0, 0.06)], 0.17, soft=False)]
    parts += [plate("yellow", soft([(s * 0.08, 0.2), (s * 0.5, 0.56), (s * 0.5, 1.06), (s * 0.08, 0.8)], 0.05), 0.14) for s in (-1, 1)] + [plate("orange", rectangle(0.14, 0.6, 0.05, 0, 0.68), 0.4)]
    group(*parts, turn=(0, 32, 0))
    icon_camera(width=2.35)
    shoot("pictures/darts/dart.png", 192)


@recipe
def bulb():
    ball(glossy("white"), 1.0)
    icon_camera(width=2.1)
    shoot("pictures/darts/bulb.png", 64)


run()
