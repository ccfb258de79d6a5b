"""The skies of the space shooter, the planets that hang in them, and the bubbles: content/pictures/shooter."""
import random
import sys
from pathlib import Path

import numpy as np
from PIL import Image

sys.path.insert(0, str(Path(__file__).parents[1]))
from taptoys.relief import FLAT, WIDE, Frame, Place
from taptoys.scenery import *

# Of each level: the sky from the top down, its clouds from the farthest to the nearest, and the veil that crosses it.
SKIES = {
    "sky_1": (("#3A43A2", "#5068CC", "#7A96E6"), ("#7586E0", "#9B98EC", "#C9B2F4"), "#F0B6E6"),
    "sky_2": (("#46328C", "#6C4AB2", "#9468C8"), ("#8562C6", "#A283DA", "#C6B2F0"), "#FFC0B8"),
    "sky_3": (("#1B5086", "#2C7FA2", "#58AFB0"), ("#4FA5B4", "#74C0BC", "#A9DDC6"), "#A8F0E0"),
}


def bank(low, size):
    """A long bank of clouds that is higher at both ends."""
    puffs, x = [], -13.6
    while x < 13.6:
        r = size * random.uniform(0.6, 1.25)
        puffs.append((x, low + 2.2 * (x / 13) ** 2 + random.uniform(-0.2, 0.2), r))
        x += r * 1.1
    return balls(*puffs, melt=0.05) | outline([(-14, -3), (14, -3), *((x / 2, low + 2.2 * (x / 26) ** 2) for x in range(28, -29, -1))])


def sky(name, colours, clouds, veil):
    random.seed(name)
    Place.frame = WIDE
    p = Place(*colours)
    p.mist(oval(9, 1.5, -1, 6.4, -16), veil, 0.15, 1.1)
    for x, z in scatter(120, 0.6, 10.7):
        p.put(circle(random.uniform(0.012, 0.035), x * 1.35, z), "#FFF6D8", FLAT, opacity=random.uniform(0.35, 0.85))
    for x, z, size in ((-11.2, 7.3, 1.6), (11.2, 7.6, 1.6), (-6.2, 7.4, 1.3), (7.4, 5.1, 1.5), (-1.2, 9.3, 1.1)):
        p.hang(cloud(clouds[0]), x, z, size, shadow=0)
    p.put(bank(0.9, 1.0), clouds[0], 0.8, 0)
    p.recede(0.2, 2)
    p.put(bank(0.15, 0.9), clouds[1], 0.7, 0.1)
    p.recede(0.08, 1.2)
    p.put(bank(-0.65, 0.8), clouds[2], 0.6, 0.12)
    p.save(f"pictures/shooter/{name}.webp")


for name, look in SKIES.items():
    recipe(lambda name=name, look=look: sky(name, *look), name=name)


def alone(prop, name, size, height):
    """A prop without a sky, so many units high: painted on black and on white, which tells what is clear."""
    Place.frame = Frame(size, size, below=size / 200)
    black, white = Place("#000000"), Place("#FFFFFF")
    for ground in black, white:
        ground.hang(prop, 0, 0, size / 100 / height, shadow=0)
    clear = (white.pixels - black.pixels).mean(-1, keepdims=True)
    save(to_image(np.concatenate([black.pixels, 1 - clear], -1)), f"pictures/shooter/{name}.webp")


@recipe
def stripes():
    """White, for the game to colour."""
    alone(planet("#E6E6F2", "#FFFFFF"), "stripes", 512, 1.04)


@recipe
def crescent():
    alone([(soft(circle(0.5) - circle(0.42, 0.24, 0.14), 0.03), "#FFE9B4")], "moon", 384, 1.04)


@recipe
def raspberry():
    """What visitors blow."""
    berries = [(circle(0.14, x, z), "#F0366F") for z, row in ((-0.33, (0,)), (-0.18, (-0.15, 0.15)), (-0.01, (-0.26, 0, 0.26)), (0.14, (-0.16, 0.16))) for x in row]
    leaves = [(moved(turned(oval(0.07, 0.16, 0, 0.14), lean), 0, 0.2), "#63D07E") for lean in (-65, 65, 0)]
    alone([(circle(0.48), "#FFE3EE", FLAT), (circle(0.38, 0, -0.06), "#D92A60"), *berries, *leaves], "raspberry", 128, 1)


def bubble(name, size, middle, power):
    """White and clear, for the game to colour: a bright rim and two shines."""
    side = size * 4
    y, x = (np.mgrid[0:side, 0:side] + 0.5) / side * 2 - 1
    away = np.hypot(x, y)
    shine = np.zeros_like(x)
    for px, py, wide, high, strength in ((-0.38, -0.42, 0.26, 0.18, 1.0), (0.42, 0.46, 0.12, 0.09, 0.7)):
        along, across = (x - px) * 0.8 - (y - py) * 0.6, (x - px) * 0.6 + (y - py) * 0.8
        shine = np.maximum(shine, strength * np.clip(1.5 - 1.5 * np.hypot(along / wide, across / high), 0, 1))
    alpha = np.clip(middle + (0.95 - middle) * np.clip(away, 0, 1) ** power + shine, 0, 1) * np.clip((0.96 - away) * side / 2, 0, 1)
    picture = np.stack([np.ones_like(x)] * 3 + [alpha], 2)
    save(Image.fromarray((picture * 255 + 0.5).astype(np.uint8)).resize((size, size), Image.LANCZOS), f"pictures/shooter/{name}.webp")


@recipe
def shot():
    """What fills a bubble of the rocket, for the game to colour: full, and a little darker at its lower right."""
    side = 512
    y, x = (np.mgrid[0:side, 0:side] + 0.5) / side * 2 - 1
    light = np.clip(1.08 - 0.3 * np.hypot(x + 0.35, y + 0.4) ** 1.5, 0, 1)
    picture = np.stack([light] * 3 + [np.clip((0.93 - np.hypot(x, y)) * side / 2, 0, 1)], 2)
    save(Image.fromarray((picture * 255 + 0.5).astype(np.uint8)).resize((128, 128), Image.LANCZOS), "pictures/shooter/shot.webp")


recipe(lambda: bubble("bubble", 128, 0.2, 5), name="bubble")
recipe(lambda: bubble("shield", 256, 0.12, 9), name="shield")

run()
