"""Nine places in a land that is built of blocks: content/pictures/colourblocks/place_*.webp. The well covers their middle."""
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


def ridge(p, colour, unit, low, high, shift=0.0, cap=None, spare=0.35):
    """A range of hills, block upon block; `cap` covers their tops."""
    for i in range(-int(10.4 / unit), int(10.4 / unit) + 1):
        x = i * unit
        wave = 0.5 + 0.3 * math.sin(x * 0.55 + shift) + 0.2 * math.sin(x * 1.3 + 2.1 * shift)
        top = round((low + (high - low) * wave * (spare + (1 - spare) * min(1, abs(x) / 6))) / unit)
        for j in range(top + 1):
            tone = mix(colour, "white", 0.04 + 0.05 * ((i * 7 + j * 3) % 4)) if cap is None or j < top else cap
            p.put(rectangle(unit * 0.985, unit * 0.985, unit * 0.17, x, (j + 0.5) * unit - 0.2), tone, unit * 0.16, 0.08)


def block_tree(colour=LEAF, trunk=BARK):
    crown = [(block(0.62, 0.34, 0, 0.36, 0.09), colour, 0.1), (block(0.42, 0.26, 0, 0.7, 0.08), mix(colour, "white", 0.14), 0.09)]
    return [(block(0.14, 0.45), trunk, 0.05), *crown]


def tower(colours, sign):
    parts = [(block(0.34, 0.25, 0, i * 0.25, 0.05), colour, 0.06) for i, colour in enumerate(colours)]
    return parts + [(moved(sign, 0, 0.12 + 0.25 * (len(colours) - 1), 0.26), CREAM, 0.02)]


def cloud_of_blocks(colour=SNOW):
    return [(block(0.3, 0.3, x, z, 0.09), colour, 0.09) for x, z in ((-0.45, 0), (-0.15, 0), (0.15, 0), (0.45, 0), (-0.15, 0.28), (0.15, 0.28))]


def clouds(p, colour=SNOW):
    for x, z, size in ((-7.6, 7.4, 1.6), (-4.4, 9.3, 1.1), (4.2, 8.9, 1.2), (7.6, 7.2, 1.7)):
        p.hang(cloud_of_blocks(colour), x, z, size, shadow=0.05)


def land(p, colours, *things, cap=None, unit=0.62):
    """Three ranges, the nearer the warmer, and what stands on the last."""
    ridge(p, colours[0], unit * 0.7, 3.0, 6.6, 1.0, cap)
    p.recede(0.42, 2.2)
    ridge(p, colours[1], unit * 0.85, 1.8, 4.6, 3.4, cap)
    p.recede(0.18, 1.3)
    ridge(p, colours[2], unit, 0.9, 2.3, 5.2, cap)
    for thing in things:
        p.stand(*thing)
    p.recede(0.05, 0.7)
    return p


@place
def place_0():
    p = Place("#9FD4E8", "#DDF4FA", "#EAF9F4")
    p.hang(sun(), 6.9, 9.2, 1.3)
    clouds(p)
    return land(p, ("#A9DCC0", "#A5E0AE", "#8FD89B"),
        (block_tree(), -7.9, 1.9, 3.3), (tower((BLUE, YELLOW, RED), star_outline(0.5)), -5.3, 1.5, 2.6),
        (block_tree("#7FD3A8"), 7.9, 1.9, 3.0), (flower(PINK), 5.3, 1.3, 1.5))


@place
def place_1():
    p = Place("#8FCFEA", "#DDF6FD", "#FFF3D6")
    clouds(p)
    return land(p, ("#A8DDF0", "#8FD3EE", "#FFE3A8"),
        (parasol(RED), -7.4, 1.8, 3.6, 8), (toy_ball(BLUE), -5.2, 1.4, 1.2), (tower((ORANGE, BLUE), circle(0.3)), 5.4, 1.5, 2.2),
        (boat(), 7.8, 1.6, 2.0))


@place
def place_2():
    p = Place("#FFD9A8", "#FFF0D9", "#FFF6E6")
    clouds(p, "#FFF6E8")
    return land(p, ("#F2C79A", "#F0B07E", "#E59A6B"),
        (block_tree("#F2955E"), -7.6, 1.9, 3.5), (block_tree("#FFC95E"), -5.1, 1.4, 2.0),
        (tower((RED, YELLOW, GREEN), heart_outline(0.5)), 5.4, 1.5, 2.7), (block_tree("#EE7F6B"), 8.0, 1.9, 3.0))


@place
def place_3():
    p = Place("#9CC2F0", "#E3EEFF", "#F4F8FF")
    for i in range(60):
        p.put(circle(random.uniform(0.04, 0.09), -9.6 + 19.2 * (i * 0.618 % 1), 3.5 + 7 * random.random()), SNOW, FLAT, opacity=0.8)
    return land(p, ("#C4D8F5", "#B5D2F5", "#A9CCF5"),
        (fir("#7FC4B0", SNOW), -7.8, 1.9, 3.6), (fir("#8FD0BC", SNOW), -5.4, 1.5, 2.2),
        (house(CREAM, RED, BLUE, icing=SNOW), 7.6, 1.9, 2.7), cap="#FBFDFF")


@place
def place_4():
    p = Place("#4A4A9E", "#7C6FC4", "#B9A0E6")
    for i in range(70):
        star = circle(random.uniform(0.015, 0.045), -9.6 + 19.2 * (i * 0.618 % 1), 4.5 + 6.2 * random.random())
        p.put(star, "#FFF6D8", FLAT, opacity=random.uniform(0.5, 0.95))
    p.hang(moon(), -6.9, 8.8, 1.5)
    return land(p, ("#7C72C4", "#6E68BE", "#5F5CB2"),
        (tower((PINK, BLUE, YELLOW, VIOLET), star_outline(0.5)), -7.4, 1.8, 3.0), (block_tree("#7F8FE0", "#5A4A8A"), -5.2, 1.5, 1.9),
        (tent(PINK), 7.3, 1.8, 2.8))


@place
def place_5():
    p = Place("#FFC4D6", "#FFE6EC", "#FFF3EC")
    p.hang(rainbow(), 0, 2.6, 7.0, shadow=0)
    clouds(p, "#FFF6FA")
    return land(p, ("#F5C6DE", "#F0B5D6", "#E8A4CE"),
        (lolly(VIOLET), -7.8, 1.8, 3.6, -5), (tower((YELLOW, GREEN), heart_outline(0.5)), -5.4, 1.5, 2.2),
        (cupcake(BLUE, SNOW), 7.4, 1.8, 2.3), (lolly(GREEN), 5.2, 1.3, 1.9))


@place
def place_6():
    p = Place("#A8E6D8", "#DDF7EE", "#EFFBEF")
    p.hang(sun("#FFF0A8"), -7.0, 9.0, 1.2)
    return land(p, ("#9FDCC6", "#86D2A8", "#6CC48F"),
        (block_tree("#4FB58A"), -8.0, 1.9, 4.0), (mushroom(RED), -5.4, 1.5, 1.5),
        (tower((GREEN, ORANGE, BLUE), circle(0.3)), 5.5, 1.5, 2.6), (block_tree("#5FC48F"), 8.1, 1.9, 3.7))


@place
def place_7():
    p = Place("#9CC8F2", "#E6F1FD", "#FFF3E0")
    clouds(p)
    return land(p, ("#C4CBE8", "#B5BFE6", "#A3B0E0"),
        (house(PINK, BLUE, CREAM, 0.9), -7.9, 1.9, 3.0), (house(YELLOW, RED, BLUE), -5.3, 1.5, 2.0),
        (house(GREEN, VIOLET, CREAM, 0.9), 7.7, 1.9, 2.9), (block_tree(), 5.4, 1.4, 1.9))


@place
def place_8():
    p = Place("#C9B6F5", "#EEE3FF", "#FFF0F6")
    clouds(p, "#FFF6FF")
    return land(p, ("#D3C4F7", "#C4B2F2", "#B5A0EC"),
        (castle("#FFF0F6", PINK), -7.2, 1.8, 3.4), (balloon(YELLOW), -5.0, 4.4, 1.6), (toy_rocket(RED), 7.5, 1.8, 3.0),
        (balloon(BLUE), 5.2, 4.6, 1.5))


run()
