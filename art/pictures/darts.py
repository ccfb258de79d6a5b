"""The dart wheel: the tents in which it hangs, a dart for the counter, and a bulb. content/pictures/darts."""
import random
import sys
from pathlib import Path

sys.path.insert(0, str(Path(__file__).parents[1]))
from taptoys.relief import FLAT, GLOWING, Place
from toybox import *


def cloth(name, sky, stripes, top, fringe, boards, motif=None):
    """Striped cloth that falls in folds, a valance, and boards to stand on. The middle is calm: the wheel hangs there."""
    random.seed(4)
    p = Place(*sky)
    for i in range(-9, 10):
        x = i * 1.2
        p.put([(x - 0.62, 1.2), (x + 0.62, 1.2), (x * 0.86 + 0.5, 11.2), (x * 0.86 - 0.5, 11.2)], stripes[i % 2], 0.34, shadow=0.1)
    p.recede(0.14, 1.4)
    for i in range(8 if motif else 0):
        for side in (-1, 1):
            shape, colour = motif
            p.put(moved(turned(shape, 24 * side * (i % 3 - 1)), side * (5.3 + 1.15 * (i % 4)), 2.6 + 0.95 * i, 0.85 + 0.3 * (i % 2)), colour, 0.12, shadow=0.12)
    p.mist(circle(4.6, 0, 5.5), "#FFF1D6", 0.5, 1.5)
    for i in range(-9, 10):
        p.put(moved(fringe[2], i * 1.12, 10.2), fringe[i % 2], 0.2, shadow=0.2)
    p.put(rectangle(24, 0.9, 0, 0, 10.75), top, 0.18)
    for i in range(-9, 10):
        p.put(circle(0.13, i * 1.12 + 0.56, 10.42), "#FFF1B8", GLOWING)
    p.put(rectangle(24, 1.7, 0, 0, 0.6), boards[3], 0.08)
    for i in range(-8, 9):
        p.put([(i * 1.3 - 0.6, 1.4), (i * 1.3 + 0.6, 1.4), (i * 1.5 + 0.7, -0.3), (i * 1.5 - 0.7, -0.3)], boards[i % 3], 0.08, shadow=0.1)
    p.save(f"pictures/darts/{name}.webp")


SCALLOP, PENNANT, WAVE = circle(0.66, squash=1.1), soft([(-0.56, 0.3), (0.56, 0.3), (0, -0.85)], 0.1), circle(0.6, -0.2, -0.05) | circle(0.36, 0.42, 0.12)
WOOD, SAND, PLUM = ("#D69A68", "#CF905E", "#DCA373", "#C98A5B"), ("#EFD3A2", "#E8C992", "#F4DCB2", "#DDBB82"), ("#9C87C4", "#927CBC", "#A793CD", "#836CAE")


@recipe
def tent():
    cloth("tent", ("#F7C2B4", "#F3A9A6", "#DB8592"), ("#F8D9C6", "#EE8F97"), "#5F39B8", ("#7B4DDB", "#FFC21A", SCALLOP), WOOD)


@recipe
def sea():
    cloth("sea", ("#BFE9EC", "#9BDCE0", "#74C3CC"), ("#EAF7EE", "#8FD6DC"), "#1F6FB8", ("#2F80ED", "#FFFFFF", WAVE), SAND, (star_outline(0.42, 0.5), "#F9B48A"))


@recipe
def night():
    cloth("night", ("#8E86C9", "#7D74BC", "#6A62A8"), ("#A79FDB", "#8078BF"), "#3E3A7E", ("#F2A7C8", "#FFD86B", PENNANT), PLUM, (star_outline(0.36, 0.56), "#FFE9A6"))


@recipe
def wood():
    cloth("wood", ("#D5EDB9", "#BBDF9F", "#93C682"), ("#F3F6D8", "#A9D78E"), "#7A5230", ("#E8505B", "#FFF0D9", SCALLOP), WOOD, (soft(circle(0.4, 0.2) & circle(0.4, -0.2), 0.04), "#6FBF73"))


@recipe
def sweets():
    cloth("sweets", ("#FBE3EE", "#F5C9DF", "#E3A6C6"), ("#FFF3F6", "#C5EBDD"), "#D6457F", ("#F2548B", "#8BE0C4", PENNANT), PLUM, (heart_outline(0.34), "#F7A6C4"))


@recipe
def dart():
    cup = lathe("#F58BA8", [(0, -0.95), (0.4, -1.0), (0.42, -0.94), (0.17, -0.72), (0.12, -0.58), (0, -0.58)])
    parts = [cup, tube("red", [(0, 0, -0.56), (0, 0, 0.6)], 0.15, soft=False), tube("yellow", [(0, 0, -0.16), (0, 0, 0.06)], 0.17, soft=False)]
    parts += [plate("yellow", soft([(s * 0.08, 0.2), (s * 0.5, 0.56), (s * 0.5, 1.06), (s * 0.08, 0.8)], 0.05), 0.14) for s in (-1, 1)] + [plate("orange", rectangle(0.14, 0.6, 0.05, 0, 0.68), 0.4)]
    group(*parts, turn=(0, 212, 0))
    icon_camera(width=2.35)
    shoot("pictures/darts/dart.png", 384)


@recipe
def bulb():
    ball(glossy("white"), 1.0)
    icon_camera(width=2.1)
    shoot("pictures/darts/bulb.png", 64)


run()
