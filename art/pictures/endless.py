"""Signs of the two endless games, the flight and the race, and the beam that both shoot: content/pictures/endless."""
import sys
from pathlib import Path

import numpy as np

sys.path.insert(0, str(Path(__file__).parents[1]))
from baby.portrait import baby as whole_baby
from baby.poses import ARMS_WIDE, LAUGH
from toybox import *
from toybox.sights import rainbow as arch_of_colours

BANDS = ("#FF6B81", "#FFB03A", "#FFE14D", "#6FD98A", "#5DB8FF", "#B58CFF")


@recipe
def flag():
    tube("wood", [(-0.62, 0, -0.95), (-0.62, 0, 0.95)], 0.06)
    ball("yellow", 0.13, at=(-0.62, 0, 0.98))
    plate("orange", soft([(-0.56, 0.02), (0.86, 0.14), (0.56, 0.47), (0.86, 0.8), (-0.56, 0.92)], 0.06), depth=0.18)
    star("cream", 0.27, 0.1, at=(-0.04, -0.14, 0.47))
    icon_camera(width=2.35, middle=(0, 0, 0.04))
    shoot("pictures/endless/flag.png", 128)


@recipe
def rainbow():
    arch_of_colours(at=(0, 0, -0.5), size=1.0)
    cloud(at=(-0.72, -0.2, -0.5), size=0.42)
    cloud(at=(0.72, -0.2, -0.5), size=0.42)
    icon_camera(width=2.3)
    shoot("pictures/endless/rainbow.png", 224)


@recipe
def flying():
    """What happens while a finger stays down: the hand's lesson lets it rise."""
    whole_baby(LAUGH, ARMS_WIDE, turn=35)
    at_front(game_thing("models/endless/flight.glb", "propeller"), at=(0, 0, 2.62), scale=1.2, turn=(14, 0, 0))
    icon_camera(2.9, (0, 0, 1.4), lift=0.1)
    shoot("pictures/endless/flying.png", 256)


@recipe
def beam():
    """Six soft bands that are brightest in the middle and fade out at the end."""
    wide, high = 512, 96
    rows = np.linspace(0, len(BANDS), high, endpoint=False)
    colours = np.array([linear(c) for c in BANDS])[rows.astype(int)]
    across = np.clip(1.15 - np.abs(np.linspace(-1, 1, high)) ** 4 * 1.2, 0, 1)[:, None]
    along = np.clip(np.linspace(0, 12, wide), 0, 1) * np.clip(np.linspace(5, 0, wide), 0, 1)
    shine = 0.25 * np.exp(-(np.linspace(-1.6, 1.2, high) ** 2) * 6)[:, None]
    picture = np.zeros((high, wide, 4))
    picture[..., 3] = across * along * 0.92
    picture[..., :3] = np.clip(colours + shine, 0, 1)[:, None] * picture[..., 3:]
    save(to_image(picture), "pictures/endless/beam.png")


run()
