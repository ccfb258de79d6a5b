"""Nine places in a land that is built of blocks: content/pictures/colourblocks/place_*.webp.

The well covers their middle: sideways, a strip of 4.7 units is left of them on each side. Buttons lie on the lowest two units, friends stand
beside the well on the left, and the score is told above on the right.
"""
import math
import random
import sys
from pathlib import Path

sys.path.insert(0, str(Path(__file__).parents[1]))
from PIL import Image

from taptoys.relief import FLAT, GLOWING, Place
from taptoys.scenery import *
from toybox.picture import save
from toybox.places import CONTENT

PINK, BLUE, GREEN, YELLOW, ORANGE, VIOLET, RED = "#F79AB8", "#8CB9F5", "#8FDCA4", "#FFDA70", "#FFB36B", "#B9A0F0", "#F5858D"
SIZE = (1280, 720)


def place(paint):
    def make():
        random.seed(paint.__name__)
        path = f"pictures/colourblocks/{paint.__name__}.webp"
        paint().save(path)
        save(Image.open(CONTENT / path).resize(SIZE, Image.LANCZOS), path)
    return recipe(make, name=paint.__name__)


def ridge(p, colour, unit, low, high, shift=0.0, cap=None, spare=0.35, calm=1.0):
    """A range of hills, block upon block; `cap` covers their tops. What buttons lie on is `calm`: less than 1."""
    for i in range(-int(10.4 / unit), int(10.4 / unit) + 1):
        x = i * unit
        wave = 0.5 + 0.3 * math.sin(x * 0.55 + shift) + 0.2 * math.sin(x * 1.3 + 2.1 * shift)
        top = round((low + (high - low) * wave * (spare + (1 - spare) * min(1, abs(x) / 6))) / unit)
        for j in range(top + 1):
            tone = mix(colour, "white", 0.04 + 0.05 * calm * ((i * 7 + j * 3) % 4)) if cap is None or j < top else cap
            p.put(rectangle(unit * 0.985, unit * 0.985, unit * 0.17, x, (j + 0.5) * unit - 0.2), tone, unit * 0.16 * calm, 0.08)


def block_tree(colour=LEAF, trunk=BARK):
    crown = [(block(0.62, 0.34, 0, 0.36, 0.09), colour, 0.1), (block(0.42, 0.26, 0, 0.7, 0.08), mix(colour, "white", 0.14), 0.09)]
    return [(block(0.14, 0.45), trunk, 0.05), *crown]


def tower(colours, sign):
    parts = [(block(0.34, 0.25, 0, i * 0.25, 0.05), colour, 0.06) for i, colour in enumerate(colours)]
    return parts + [(moved(sign, 0, 0.12 + 0.25 * (len(colours) - 1), 0.26), CREAM, 0.02)]


def cloud_of_blocks(colour=SNOW):
    return [(block(0.3, 0.3, x, z, 0.09), colour, 0.09) for x, z in ((-0.45, 0), (-0.15, 0), (0.15, 0), (0.45, 0), (-0.15, 0.28), (0.15, 0.28))]


def clouds(p, colour=SNOW):
    for x, z, size in ((-6.1, 9.5, 1.3), (-8.6, 6.9, 1.4), (5.6, 7.0, 1.2), (9.0, 9.7, 1.3)):
        p.hang(cloud_of_blocks(colour), x, z, size, shadow=0.05)


def land(p, colours, left, inner, outer, cap=None, unit=0.62):
    """Three ranges, the nearer the warmer, and on the last what stands on the left and on the right: a prop, its size, and how it leans."""
    ridge(p, colours[0], unit * 0.7, 4.6, 7.4, 1.0, cap)
    p.recede(0.3, 1.8)
    ridge(p, colours[1], unit * 0.85, 3.2, 5.4, 3.4, cap)
    p.recede(0.1, 1.0)
    prop, size, *lean = left
    p.stand(prop, -8.85, 4.3, 0.66 * size, *lean)  # friends stand before it
    ridge(p, colours[2], unit, 2.3, 2.9, 5.2, cap, spare=1, calm=0.5)
    for x, (prop, *how) in ((6.1, inner), (8.3, outer)):
        p.stand(prop, x, 2.42, *how)
    return p


@place
def place_0():
    p = Place("#7CC7EE", "#C4ECFA", "#E6F9F4")
    clouds(p)
    return land(p, ("#9ADDB4", "#86D892", "#6CCB78"),
        (block_tree(), 3.2), (tower((BLUE, YELLOW, RED), star_outline(0.5)), 2.5), (block_tree("#5FC79A"), 2.9))


@place
def place_1():
    p = Place("#6CC0EA", "#C8EFFC", "#FFF3D6")
    clouds(p)
    return land(p, ("#9AD8F0", "#74C8EC", "#FFDC8A"), (parasol(RED), 3.1, 8), (toy_ball(BLUE), 1.3), (boat(), 1.9))


@place
def place_2():
    p = Place("#FFC27E", "#FFE6BE", "#FFF6E6")
    clouds(p, "#FFF6E8")
    return land(p, ("#F5BC88", "#F2A066", "#E5874F"),
        (block_tree("#F2855A"), 3.3), (tower((RED, YELLOW, GREEN), heart_outline(0.5)), 2.5), (block_tree("#FFC04A"), 2.9))


@place
def place_3():
    p = Place("#7FB2EE", "#D3E6FF", "#F4F8FF")
    for i in range(60):
        p.put(circle(random.uniform(0.04, 0.09), -9.6 + 19.2 * (i * 0.618 % 1), 3.5 + 7 * random.random()), SNOW, FLAT, opacity=0.8)
    return land(p, ("#B4D0F5", "#9CC4F5", "#8CBBF5"),
        (fir("#5FB8A0", SNOW), 3.3), (fir("#7FCCB4", SNOW), 2.1), (house(CREAM, RED, BLUE, icing=SNOW), 2.3), cap="#FBFDFF")


@place
def place_4():
    p = Place("#3E3E98", "#6E60C0", "#B096E6")
    for i in range(70):
        star = circle(random.uniform(0.015, 0.045), -9.6 + 19.2 * (i * 0.618 % 1), 4.5 + 6.2 * random.random())
        p.put(star, "#FFF6D8", FLAT, opacity=random.uniform(0.5, 0.95))
    return land(p, ("#756AC6", "#6459BE", "#5247AE"),
        (tower((PINK, BLUE, YELLOW, VIOLET), star_outline(0.5)), 2.8), (block_tree("#8A9AF0", "#5A4A8A"), 2.1), (tent(PINK), 2.2))


@place
def place_5():
    p = Place("#FFA8C4", "#FFD9E4", "#FFF3EC")
    clouds(p, "#FFF6FA")
    return land(p, ("#F5B4D4", "#F09CC8", "#E888BE"), (lolly(VIOLET), 3.3, -5), (lolly(GREEN), 2.1, 4), (cupcake(BLUE, SNOW), 2.3))


@place
def place_6():
    p = Place("#84DCC8", "#CDF3E6", "#EFFBEF")
    clouds(p)
    return land(p, ("#8AD6B8", "#6CCB94", "#4DB878"), (block_tree("#3FA87C"), 3.3), (mushroom(RED), 1.6), (tower((GREEN, ORANGE, BLUE), circle(0.3)), 2.5))


@place
def place_7():
    p = Place("#7FB8F0", "#D3E8FD", "#FFF3E0")
    clouds(p)
    return land(p, ("#B4C4F0", "#9AB4EE", "#86CC92"),
        (house(PINK, BLUE, CREAM, 0.9), 2.4), (house(YELLOW, RED, BLUE), 1.7), (house(GREEN, VIOLET, CREAM, 0.9), 2.2))


@place
def place_8():
    p = Place("#B49AF2", "#E2D3FF", "#FFF0F6")
    clouds(p, "#FFF6FF")
    return land(p, ("#C6B2F7", "#B09AF0", "#9C84E8"), (castle("#FFF0F6", PINK), 2.4), (balloon(YELLOW), 1.9), (toy_rocket(RED), 2.7))


run()
