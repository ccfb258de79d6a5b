"""Dials, signs and speeds of the boat race and the car race: content/pictures/karts."""
import math
import sys
from pathlib import Path

import numpy as np

sys.path.insert(0, str(Path(__file__).parents[1]))
from toybox import *
from toybox.menagerie import toy

on_pad = pads("karts", 320)
HUB = (-0.16, -0.56)  # where the dial's needle turns
SMALL = 0.7  # the game gives the dial more room than it needs


def stars(count):
    for i in range(3):
        star("yellow" if i < count else "#CFE4EF", 0.25, 0.2, ((i - 1) * 0.52, FRONT - 0.35, -0.74))


@on_pad("green")
def easy():
    toy("duck", (0, FRONT, 0.1), 0.72)
    stars(1)


@on_pad("sky")
def medium():
    toy("dog", (0, FRONT, 0.06), 0.74)
    stars(2)


@on_pad("orange")
def hard():
    toy("rocket", (0, FRONT, 0.14), 0.72, 24)
    stars(3)


@recipe
def brake():
    """An anchor, on a round button."""
    disc("red", 1, 0.5, bevel=0.2)
    shaft = stroke([(0, 0.42), (0, -0.44)], 0.17) | stroke([(-0.26, 0.2), (0.26, 0.2)], 0.15) | stroke(arc(0.46, 205, 335), 0.17)
    plate("white", soft(shaft | (circle(0.19, 0, 0.5) - circle(0.08, 0, 0.5)), 0.02), 0.3, 0.11, at=(0, -0.36, 0))
    icon_camera(2.12, (0, 0, -0.04), lift=-0.2)
    shoot("pictures/karts/brake.png", 256)


@recipe
def stop():
    """The car's brake: no way through."""
    disc("red", 1, 0.5, bevel=0.2)
    plate("white", rectangle(1.16, 0.36, 0.12), 0.3, 0.11, at=(0, -0.36, 0))
    icon_camera(2.12, (0, 0, -0.04), lift=-0.2)
    shoot("pictures/karts/stop.png", 256)


@recipe
def speedometer():
    ground = circle(1.06 * SMALL, *HUB) & rectangle(2.3, 1.17 * SMALL, 0.03, HUB[0], HUB[1] + 0.51 * SMALL)
    plate("cream", ground.buffer(-0.02).buffer(0.02), 0.2, 0.08)
    for colour, start, end in (("green", 100, 166), ("yellow", 56, 94), ("pink", 14, 50)):
        plate(colour, stroke(arc(0.84 * SMALL, start, end, *HUB), 0.16 * SMALL), 0.12, 0.035, at=(0, -0.11, 0))
    icon_camera(2.56, lift=0)
    shoot("pictures/karts/speedometer.png", 512, 256)


@recipe
def needle():
    hand = soft([(-0.075, -0.04), (0.075, -0.04), (0.02, 0.78), (-0.02, 0.78)], 0.02)
    plate("red", moved(hand, 0, -0.32, SMALL), 0.1, 0.03)
    ball("ink", 0.14 * SMALL, (0, -0.08, -0.32))
    icon_camera(1.28, lift=0)
    shoot("pictures/karts/needle.png", 256)


@recipe
def drop():
    """A streak of rain."""
    side = 64
    y, x = np.mgrid[0:side, 0:side] * 2 / (side - 1) - 1
    streak = np.clip(1 - np.abs(x) * 16, 0, 1) * np.clip(1 - np.abs(y), 0, 1) ** 0.6
    save(to_image(np.repeat(streak[..., None], 4, -1)), "pictures/karts/drop.png", colours=0)


run()
