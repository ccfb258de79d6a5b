"""The painting page: a table seen from above, pots of paint with faces, and tools. content/pictures/painting."""
import math
import random
import sys
from pathlib import Path

sys.path.insert(0, str(Path(__file__).parents[1]))
from toybox import *
from toybox.flat import SCREENS, cutout, front

DARK = "#4E4A5C"

# In the order of the game's palette.
PAINTS = ("red", "orange", "#FFD52E", "green", "#5CCBF5", "blue", "violet", "#FF7EB3", "skin", "#9A6238", DARK, "#FFFFFF")


def pot(number, mood, name):
    """A chubby pot that is full to the brim."""
    colour = PAINTS[number]
    body = box(colour, (1.66, 1.2, 1.34), (0, 0, -0.2), bevel=0.5, steps=12)
    ring("cream" if colour != "#FFFFFF" else "grey", 0.6, 0.11, (0, 0, 0.5), (90, 0, 0))
    ball(glossy(colour), 0.56, (0, 0, 0.56), squash=(1, 1, 0.42))
    tube(colour, [(0.3, -0.45, 0.62, 1.2), (0.36, -0.66, 0.52, 1), (0.37, -0.68, 0.34, 1.1)], 0.085)
    for part in face(body, (0, -0.12), 1.2, mood):
        if colour == DARK and part.data.materials[0] == vinyl("ink"):
            part.data.materials[0] = vinyl("white")
    icon_camera(2.1, (0, 0, -0.06), lift=0.2)
    cutout(f"pictures/painting/{name}.png", 190, shadow=0.022, scale=1.5)


for number in range(len(PAINTS)):
    recipe(lambda number=number: pot(number, "calm", f"paint_{number}"), name=f"paint_{number}")
    recipe(lambda number=number: pot(number, "laugh", f"chosen_{number}"), name=f"chosen_{number}")


def seat(colour, dish=None):
    return [disc(colour, 1, 0.5, bevel=0.2), plate(dish or mix(colour, "white", 0.05), circle(0.84), 0.1, at=(0, -0.22, 0))]


def seen(name):
    icon_camera(2.12, (0, 0, -0.04), lift=-0.2)
    cutout(f"pictures/painting/{name}.png", 196, scale=2)


def tool(name, dry, wet=()):
    """The wet parts get a white picture of their own, which the game colours with the chosen paint."""
    dry = [*seat("#59B7E8", "#DCEFFA"), *dry]
    seen(name)
    if not wet:
        return
    for part in dry:
        part.is_holdout = True
    seen(name + "_wet")


def brush(name, thick, colour):
    """A chubby brush at the end of the line that it paints."""
    handle = tube(colour, [(0, 0, 0.14, 1), (0, 0, 0.42, 1.2), (0, 0, 0.72, 0.85)], 0.08 + thick * 0.3)
    ferrule = cone("#B9C4D6", thick * 0.85, 0.1 + thick * 0.35, 0.22, (0, 0, 0.06), bevel=0.03)
    hair = lathe("#FFFFFF", [(thick * math.sin(math.pi * (i / 14) ** 1.3 * 0.74), -0.34 - thick + (0.3 + thick) * i / 14) for i in range(15)])
    group(handle, ferrule, hair, at=(0.1, -0.75, 0.0), turn=(0, 32, 0), scale=1.05)
    line = [(-0.5 + i * 0.08, -0.36 + 0.09 * math.sin(i * 0.55 + 2.2)) for i in range(12)]
    trail = plate("#FFFFFF", stroke(line, thick * 1.5 - 0.08), 0.06, at=(0, -0.3, -0.04))
    tool(name, [handle, ferrule], [hair, trail])


for name, thick, colour in (("thin", 0.11, "green"), ("medium", 0.2, "orange"), ("thick", 0.31, "violet")):
    recipe(lambda name=name, thick=thick, colour=colour: brush(name, thick, colour), name=name)


@recipe
def bucket():
    pail = [cone("#8FA3BF", 0.33, 0.44, 0.72), ring("#DDE6F0", 0.44, 0.06, (0, 0, 0.36), (90, 0, 0))]
    wet = [ball("#FFFFFF", 0.4, (0, 0, 0.37), squash=(1, 1, 0.2)), cone("#FFFFFF", 0.375, 0.42, 0.28, (0, 0, -0.03), bevel=0.02)]
    group(*pail, *wet, at=(0.2, -0.8, 0.0), turn=(22, -58, 0))
    wet += [tube("#FFFFFF", [(-0.2, -1, 0.02), (-0.42, -1, -0.14), (-0.44, -0.9, -0.45)], 0.1), plate("#FFFFFF", circle(0.42, -0.25, -0.52, 0.4), 0.14, at=(0, -0.4, 0))]
    tool("bucket", pail, wet)


@recipe
def eraser():
    parts = [box("pink", (0.7, 0.36, 0.6), (-0.3, 0, 0), bevel=0.14), box("blue", (0.75, 0.42, 0.66), (0.25, 0, 0), bevel=0.08), star("white", 0.2, 0.08, (0.25, -0.22, 0))]
    group(*parts, at=(0.05, -0.5, 0.1), turn=(0, -35, 0))
    tool("eraser", parts + [ball("rose", r, (x, -0.32, z)) for x, z, r in ((-0.1, -0.6, 0.07), (0.15, -0.52, 0.05), (0.3, -0.6, 0.06))])


@recipe
def undo():
    seat("orange")
    way = stroke([(-0.25, 0.24), *arc(0.31, 90, -90, 0.14, -0.07), (-0.15, -0.38)], 0.21) | soft([(-0.14, 0.62), (-0.66, 0.24), (-0.14, -0.12)], 0.05)
    plate("white", soft(way, 0.02), 0.3, 0.1, at=(0, -0.36, -0.03))
    seen("undo")


@recipe
def fresh():
    seat("green")
    plate("white", soft([(-0.42, -0.55), (0.42, -0.55), (0.42, 0.25), (0.12, 0.55), (-0.42, 0.55)], 0.06), 0.2, 0.06, at=(-0.04, -0.36, 0), turn=(0, -8, 0))
    plate("yellow", star_outline(0.42, 0.4, 4, 0.07), 0.2, at=(0.36, -0.55, 0.32))
    seen("fresh")


@recipe
def sheets():
    seat("violet")
    for i, colour in enumerate(("yellow", "sky", "white")):
        plate(colour, rectangle(1.0, 0.86, 0.1), 0.08, at=(0.1 - i * 0.08, -0.3 - i * 0.1, 0.12 - i * 0.1), turn=(0, 22 - i * 14, 0))
    animal("bear", (-0.06, -0.6, -0.14), 0.62)
    seen("sheets")


@recipe
def board():
    """What the paper lies on; its middle and its sides are stretched."""
    plate("#59B7E8", rectangle(4, 4, 0.42), 0.3, 0.14)
    front(4.3)
    cutout("pictures/painting/board.png", 430, shadow=0.014, scale=1)


@recipe
def splash():
    """Behind the chosen paint and the chosen tool."""
    shape = circle(0.76)
    for i in range(10):
        shape |= turned(circle(0.21, 0, 0.77), i * 36)
    plate("#FFFFFF", soft(shape, 0.04), 0.14)
    front(2.1)
    cutout("pictures/painting/splash.png", 220, shadow=0.012)


def table(screen):
    random.seed(8)
    width, height = SCREENS[screen]
    for i in range(-7, 8):
        box(("#F6D9A9", "#F2D19C", "#F8DFB4")[i % 3], (22, 0.4, 1.5), (0, 0.2, i * 1.5), bevel=0.04)
    for i in range(46):
        shape = circle(0.13)
        for k in range(5):
            shape |= turned(circle(random.uniform(0.04, 0.08), 0, random.uniform(0.12, 0.2)), k * 72 + random.uniform(0, 30))
        at = (random.uniform(-1, 1) * width / 200, 0, random.uniform(-1, 1) * height / 200)
        plate(mix(("rose", "sky", "mint", "lilac")[i % 4], "#F6D9A9", 0.3), moved(soft(shape, 0.01), size=random.uniform(0.6, 1.3)), 0.03, at=at)
    if screen == "tall":
        for i, colour in enumerate(("rose", "sky", "mint", "lilac", "#FFE08A", "peach")):
            crayon = (cone(colour, 0.2, 0.2, 1.8), cone(colour, 0.17, 0.05, 0.4, (0, 0, 1.08), bevel=0.04), cone("cream", 0.21, 0.21, 0.5, (0, 0, 0.35), bevel=0.01))
            group(*crayon, at=(-4.4 + i * 1.76, -0.2, -9.75 + i % 2 * 0.2), turn=(0, random.uniform(-25, 25), 0))
    front(width / 100)
    shoot(f"pictures/painting/{screen}.webp", width, height, samples=5, ground="wood", scale=1)


for screen in SCREENS:
    recipe(lambda screen=screen: table(screen), name=screen)

run()
