"""The forest game: what the animals eat, alone for the buttons and in a bubble as a wish, and the animals' heads for the tips. content/pictures/forest."""
import math
import sys
from pathlib import Path

sys.path.insert(0, str(Path(__file__).parents[1]))
from match3.pieces import banana as peeled
from toybox import *
from toybox.menagerie import toy

COATS = {"bunny": "#FFF3F0", "cat": "#8E97B8", "monkey": "#9A6238"}


def carrot():
    parts = [blob("#FF7A1A", [(0, 0, 0.34 - 0.2 * i, 0.4 - 0.052 * i) for i in range(7)], (0.06, 0, -0.2), (0, 18, 0), fine=0.035)]
    return parts + [ball("green", 0.2, (x + 0.12, 0, z), (0, lean, 0), (0.6, 0.6, 1.7)) for x, z, lean in ((-0.16, 0.62, -10), (0.04, 0.7, 18), (0.26, 0.6, 46))]


def fish():
    return [toy("fish", (0.06, 0, 0), 0.98, coat="#3D93F5", fins="#1F6FD6")]


def banana():
    body, parts, _ = peeled()
    return [group(body, *parts, scale=1.75)]


FOOD = {"carrot": carrot, "fish": fish, "banana": banana}


def picture(name, build):
    def make():
        build()
        icon_camera(width=2.35)
        shoot(f"pictures/forest/{name}.png", 224)
    recipe(make, name=name)


def wish(food):
    """A bubble with a tail: the animal below wants this."""
    shape = soft(circle(1.0, 0, 0.14, 0.94) | turned([(-0.24, -0.6), (0.24, -0.6), (0, -1.22)], 0), 0.06)
    plate("white", shape, 0.3, 0.14)
    group(*FOOD[food](), at=(0, -0.5, 0.14), scale=0.72)


def head(kind):
    low = kind == "bunny"  # room for the ears
    animal(kind, size={"bunny": 1.55, "monkey": 1.7}.get(kind, 1.9), mood="laugh", colour=COATS[kind], at=(0, 0, -0.36 if low else 0))


for food in FOOD:
    picture(food, FOOD[food])
    picture(f"wish_{food}", lambda food=food: wish(food))
for kind in COATS:
    picture(kind, lambda kind=kind: head(kind))

run()
