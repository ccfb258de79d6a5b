"""The picnic game: what the baby eats and what it does not, and five places to spread the blanket. content/pictures/reaction."""
import math
import random
import sys
from pathlib import Path

sys.path.insert(0, str(Path(__file__).parents[1]))
from match3.pieces import banana, pear, strawberry
from PIL import Image
from toybox import *
from toybox import props
from toybox.flat import front
from taptoys.relief import FLAT, GLOWING, Place, in_both_shapes
from taptoys.scenery import *

COLUMNS, CELL, SIZE = 4, 2.3, 240

def fruit(make, size=1.75):
    body, parts, _ = make()
    return group(body, *parts, scale=size)


def apple():
    yield blob("red", [(-0.24, 0, -0.06, 0.6), (0.24, 0, -0.06, 0.6), (0, 0, -0.34, 0.54)], fine=0.04)
    yield tube("brown", [(0, 0, 0.42), (0.08, 0, 0.86)], 0.06)
    yield ball("green", 0.24, (0.36, -0.05, 0.74), (0, -24, 0), (1.35, 0.5, 0.62))


def carrot():
    yield blob("orange", [(0, 0, 0.34 - 0.2 * i, 0.4 - 0.052 * i) for i in range(7)], (0.06, 0, -0.2), (0, 18, 0), fine=0.035)
    for x, z, lean in ((-0.16, 0.62, -10), (0.04, 0.7, 18), (0.26, 0.6, 46)):
        yield ball("green", 0.2, (x + 0.12, 0, z), (0, lean, 0), (0.6, 0.6, 1.7))


def cheese():
    wedge = soft([(-0.95, -0.5), (0.95, -0.5), (0.95, 0.12), (-0.3, 0.62), (-0.95, 0.3)], 0.1)
    holes = circle(0.17, -0.45, -0.08) | circle(0.12, 0.15, 0.12) | circle(0.15, 0.55, -0.2) | circle(0.1, 0.0, -0.3)
    yield plate("yellow", wedge - holes, 0.7, 0.1)
    yield plate(mix("yellow", "orange", 0.6), wedge.buffer(-0.1), 0.3, 0.02, at=(0, 0.1, 0))


def cookie():
    yield disc("#D9974F", 0.88, 0.42, bevel=0.2)
    for x, z, r in ((-0.4, 0.3, 0.15), (0.2, 0.46, 0.13), (0.46, -0.08, 0.16), (-0.08, -0.05, 0.14), (-0.46, -0.32, 0.13), (0.14, -0.5, 0.15)):
        yield ball("#6B3B22", r, (x, -0.2, z), squash=(1, 0.7, 1))


def doughnut_toy():
    yield ring("#E0A25E", 0.58, 0.33)
    yield ring("pink", 0.58, 0.3, (0, -0.08, 0))
    for i in range(11):
        a = i * 0.571
        r = 0.5 + 0.16 * (i % 2)
        yield pill(("white", "yellow", "sky", "mint")[i % 4], 0.17, 0.038, (r * math.cos(a), -0.39, r * math.sin(a)), (0, 67 * i, 0))


def ice():
    yield group(cone("#E8B067", 0.05, 0.42, 1.05, (0, 0, -0.5), bevel=0.04), ball("rose", 0.5, (0, 0, 0.16)), ball("cream", 0.4, (0.02, -0.02, 0.62)),
                ball("red", 0.13, (0.05, -0.05, 1.02)), at=(0, 0, -0.06), scale=0.94)


def muffin():
    yield cone("sky", 0.42, 0.62, 0.62, (0, 0, -0.52), bevel=0.07)
    for r, z in ((0.72, -0.08), (0.56, 0.24), (0.36, 0.52)):
        yield ball("rose", r, (0, 0, z), squash=(1, 1, 0.42))
    yield ball("red", 0.17, (0, 0, 0.8))


def melon():
    slice_of = soft(circle(1.0, 0, 0.42) & rectangle(3, 2, 0, 0, -0.6), 0.08)
    yield plate("green", slice_of, 0.42, 0.1)
    yield plate("cream", moved(slice_of, 0, 0.05, 0.9), 0.44, 0.05, at=(0, -0.03, 0))
    yield plate("#F5505F", moved(slice_of, 0, 0.08, 0.8), 0.46, 0.06, at=(0, -0.06, 0))
    for x, z in ((-0.45, 0.14), (0, 0.16), (0.45, 0.14), (-0.22, -0.14), (0.22, -0.14)):
        yield ball("ink", 0.055, (x, -0.29, z), squash=(0.8, 0.5, 1.4))


def bread():
    yield plate("#C98544", soft(rectangle(1.5, 1.2, 0.1, 0, -0.2) | circle(0.46, -0.36, 0.4) | circle(0.46, 0.36, 0.4), 0.06), 0.5, 0.14)
    yield plate("#FBE3B4", soft(rectangle(1.26, 1.0, 0.1, 0, -0.2) | circle(0.35, -0.34, 0.38) | circle(0.35, 0.34, 0.38), 0.06), 0.52, 0.06, at=(0, -0.04, 0))
    yield plate("yellow", soft(rectangle(0.66, 0.56, 0.1), 0.05), 0.2, 0.08, at=(0.02, -0.32, -0.08), turn=(0, 12, 0))


# What nobody eats.

def boot():
    yield cone("blue", 0.42, 0.4, 1.3, (-0.2, 0, 0.12), bevel=0.05)
    yield blob("blue", [(-0.2 + 0.1 * i, 0, -0.36 - 0.012 * i, 0.42 - 0.01 * i) for i in range(8)], fine=0.04)
    yield box("ink", (1.4, 0.62, 0.2), (0.14, 0, -0.78), bevel=0.09)
    yield cone("white", 0.42, 0.42, 0.24, (-0.2, 0, 0.86), bevel=0.1)


def sock():
    leg = soft(rectangle(0.62, 1.2, 0.1, -0.2, 0.3) | turned(rectangle(1.25, 0.62, 0.28, 0.16, -0.5), 12, 0, -0.5), 0.08)
    yield plate("violet", leg, 0.42, 0.18)
    yield plate("yellow", rectangle(0.7, 0.26, 0.08, -0.2, 0.82), 0.48, 0.14)
    for z in (0.42, 0.08):
        yield plate("mint", rectangle(0.63, 0.14, 0, -0.2, z), 0.44, 0.04)


def car():
    yield props.car((0, 0, -0.66), 1.55, "green", (0, 0, -10))


def umbrella():
    yield tube("wood", [(0, 0, 0.4), (0, 0, -0.72), (0.14, 0, -0.9), (0.3, 0, -0.74)], 0.06)
    top = circle(0.95, 0, -0.05) & rectangle(3, 2, 0, 0, 0.98)
    for x in (-0.63, 0, 0.63):
        top = top - circle(0.33, x, -0.12, 0.6)
    yield plate("red", soft(top, 0.03), 0.5, 0.2)
    yield plate("white", soft((circle(0.36, 0, -0.05, 2.5) & top), 0.02), 0.53, 0.2)
    yield ball("yellow", 0.09, (0, 0, 0.96))


def key():
    yield group(plate("yellow", circle(0.46, 0, 0.48) - circle(0.2, 0, 0.54), 0.3, 0.12), plate("yellow", soft(rectangle(0.2, 1.2, 0.06, 0, -0.4) | rectangle(0.42, 0.17, 0.05, 0.2, -0.58) | rectangle(0.42, 0.17, 0.05, 0.2, -0.86), 0.02), 0.28, 0.1), turn=(0, 24, 0))


def clock():
    yield disc("pink", 0.78, 0.5, (0, 0, -0.06))
    yield disc("cream", 0.6, 0.12, (0, -0.24, -0.06))
    yield tube("ink", [(0, -0.34, 0.34), (0, -0.34, -0.06), (0.26, -0.34, -0.2)], 0.055, soft=False)
    for side in SIDES:
        yield ball("yellow", 0.27, (side * 0.52, 0, 0.68), (0, side * 35, 0), (1, 1, 0.7))
        yield ball("ink", 0.11, (side * 0.48, 0, -0.82))


def cactus():
    yield cone("#D9774A", 0.38, 0.52, 0.56, (0, 0, -0.7), bevel=0.07)
    yield pill("green", 1.25, 0.32, (0, 0, 0.16), (0, 90, 0))
    for side, z in ((-1, 0.0), (1, 0.22)):
        yield tube("green", [(side * 0.2, 0, z), (side * 0.6, 0, z), (side * 0.62, 0, z + 0.36)], 0.15)
    for x, z in ((-0.12, 0.5), (0.12, 0.28), (-0.1, 0.05), (0.14, -0.12)):
        yield ball("cream", 0.04, (x, -0.31, z))
    yield ball("pink", 0.15, (0, 0, 0.82), squash=(1.2, 1, 0.8))


def toothbrush():
    yield group(pill("blue", 1.9, 0.13), box("white", (0.6, 0.2, 0.3), (0.58, 0, 0.22), bevel=0.05), box("mint", (0.3, 0.21, 0.3), (0.58, -0.01, 0.23), bevel=0.05), turn=(0, -38, 0))


def brick():
    yield box("red", (1.5, 0.8, 0.8), (0, 0, -0.18), (0, 0, -14), 0.1)
    for x in (-0.36, 0.36):
        yield cone("red", 0.25, 0.25, 0.26, (x, -x * 0.2, 0.32), bevel=0.07)


def pencil():
    yield group(box("yellow", (1.15, 0.34, 0.34), bevel=0.09), cone("#F3D2A6", 0.18, 0.06, 0.34, (0.74, 0, 0), (0, 90, 0), 0.02), cone("ink", 0.07, 0.02, 0.14, (0.96, 0, 0), (0, 90, 0), 0.01),
                cone("grey", 0.19, 0.19, 0.16, (-0.64, 0, 0), (0, 90, 0), 0.03), ball("rose", 0.19, (-0.78, 0, 0)), turn=(0, -42, 0), scale=1.08)


def spade():
    yield tube("wood", [(0, 0, 0.62), (0, 0, -0.1)], 0.09, soft=False)
    yield pill("red", 0.56, 0.11, (0, 0, 0.78))
    yield plate("sky", soft([(-0.44, 0.04), (0.44, 0.04), (0.4, -0.6), (0, -0.96), (-0.4, -0.6)], 0.1), 0.24, 0.1)


def drum_toy():
    yield group(props.drum((0, 0, -0.62), 1.5, "violet"), turn=(16, 0, 0))


RIGHT = (apple, lambda: [fruit(banana)], lambda: [fruit(strawberry)], carrot, cheese, cookie, doughnut_toy, ice, muffin, melon, lambda: [fruit(pear)], bread)
WRONG = (boot, sock, car, umbrella, key, clock, cactus, toothbrush, brick, pencil, spade, drum_toy)


def sheet(name, things):
    """All at once, then cut into single pictures."""
    @recipe(name=name)
    def _():
        rows = len(things) // COLUMNS
        for i, make in enumerate(things):
            group(*make(), at=((i % COLUMNS - (COLUMNS - 1) / 2) * CELL, 0, ((rows - 1) / 2 - i // COLUMNS) * CELL))
        front(COLUMNS * CELL)
        whole = CONTENT / f"pictures/reaction/{name}.png"
        shoot(f"pictures/reaction/{name}.png", COLUMNS * SIZE, rows * SIZE, scale=1.15, colours=0)
        picture = Image.open(whole)
        for i in range(len(things)):
            x, y = i % COLUMNS * SIZE, i // COLUMNS * SIZE
            save(picture.crop((x, y, x + SIZE, y + SIZE)), f"pictures/reaction/{name}_{i}.png")
        whole.unlink()


sheet("right", RIGHT)
sheet("wrong", WRONG)


# The blanket covers the right of each place, or the lower half of an upright one; the game's eight plates lie on it.

PLATES = [(x, z) for z in (6.1, 2.5) for x in (-1.4, 1.55, 4.5, 7.45)]
TALL_PLATES = [(x, 4.1) for x in (-3.25, 0, 3.25)] + [(x, 1.0) for x in (-1.7, 1.7)] + [(x, -2.1) for x in (-3.25, 0, 3.25)]
RISE = 2.6  # of the land behind the blanket, in an upright picture


def blanket(p, colour, light):
    x, z, width, height = (0, 1.0, 10.1, 9.7) if p.frame.is_tall else (3.02, 4.3, 12.3, 7.05)
    cloth = rectangle(width, height, 0.7, x, z)
    p.put(cloth, light, 0.14, 0.34)
    for i in range(-4, 5):
        p.put(outline(rectangle(0.77, 12, 0, x + 0.77 + i * 1.535, z)) & cloth.buffer(-0.12), colour, FLAT, opacity=0.32)
        p.put(outline(rectangle(14, 0.77, 0, x, z - 0.28 + i * 1.535)) & cloth.buffer(-0.12), colour, FLAT, opacity=0.32)
    for x, z in TALL_PLATES if p.frame.is_tall else PLATES:
        p.put(circle(1.36, x, z), colour, 0.2, 0.3)
        p.put(circle(1.2, x, z), SNOW, 0.1, 0.0)
        p.put(circle(0.98, x, z), "#F1F5FA", 0.1, 0.06)


def place(paint):
    recipe(lambda: in_both_shapes(paint, f"reaction/{paint.__name__}"), name=paint.__name__)


def seat(p, colour):
    """Where the baby stands."""
    p.put(circle(2.5, 0, 6.45, 0.25) if p.frame.is_tall else circle(2.5, -6.35, 0.75, 0.3), colour, 0.3, 0.12)


def clouds(p, colour=SNOW):
    for x, z, size in ((-8.2, 8.4, 1.3), (-4.9, 9.3, 1.0), (-1.6, 8.9, 0.9), (2.2, 9.4, 1.0), (5.4, 9.0, 0.9), (8.4, 9.5, 1.2)):
        p.hang(cloud(colour), x, z, size, shadow=0)


def meadow(p, far, near, specks, props_far=(), props_near=()):
    up = RISE if p.frame.is_tall else 0
    p.put(wavy(6.4 + up, 0.5, 10, 1.4), far, 1.0, 0)
    for prop, x, size in props_far:
        p.stand(prop, x, 6.3 + up, size)
    p.recede(0.32, 2.0)
    p.put(wavy(4.9 + up, 0.3, 14, 3.2), near, 1.0, 0.1)
    for prop, x, z, size in props_near:
        p.stand(prop, x, z + up, size)
    for i, (x, z) in enumerate(scatter(40, 0.1, 4.4)):
        p.put(circle(random.uniform(0.05, 0.1), x, z, 0.6), specks[i % len(specks)], shadow=0.1)
    seat(p, mix(near, "white", 0.35))


@place
def garden():
    p = Place("#8FD0EE", "#D8F3FB", "#EAFBF6")
    clouds(p)
    meadow(p, "#BDE8C4", "#9FDDA6", (SNOW, "#FFDA70"), ((tree(), -8.6, 2.0), (tree("#8FDCA4"), -5.7, 1.7), (bush(), 0, 0.8), (tree(), 3.4, 1.8), (tree("#8FDCA4"), 8.8, 2.0)),
           ((tree(fruit="#F5858D"), -8.5, 4.2, 3.4), (bush("#86D39A"), -4.6, 4.5, 0.8), (flower("#F79AB8"), -8.9, 1.0, 1.0), (flower("#FFDA70"), -3.85, 0.6, 0.9)))
    blanket(p, "#F5707D", "#FFF6EE")
    return p


@place
def beach():
    p = Place("#7FCBEC", "#CFF1FB", "#F1FCFF")
    clouds(p)
    up = RISE if p.frame.is_tall else 0
    for i, colour in enumerate(("#A9DFF3", "#93D5F0", "#7ECBEC", SNOW)):
        p.put(wavy(7.3 + up - i * 0.5, 0.07, 1.6 + i * 0.5, i * 2), colour, 0.3, 0.06)
        if i == 0:
            p.stand(boat(), -3.9, 6.7 + up, 1.2)
    p.put(wavy(5.6 + up, 0.15, 7), "#FFE7B5", 0.5, 0.08)
    for i, (x, z) in enumerate(scatter(36, 0.1, 5)):
        p.put(circle(random.uniform(0.04, 0.08), x, z, 0.6), ("#F3D08F", SNOW)[i % 2], shadow=0.1)
    p.stand(parasol("#8CB9F5"), -8.1, 4.0 + up, 4.0, 6)
    p.stand(castle("#F5D193", "#FFB36B"), -4.5, 4.4 + up, 1.4)
    p.stand(starfish("#F79AB8"), -8.9, 0.5, 0.8, 15)
    seat(p, "#FFF3D6")
    blanket(p, "#2FA7D8", "#F4FCFF")
    return p


@place
def snow():
    p = Place("#9CC2F0", "#E3EEFF", "#F4F8FF")
    for x, z in scatter(60, 4.5, 10.8):
        p.put(circle(random.uniform(0.04, 0.09), x, z), SNOW, FLAT, opacity=0.8)
    meadow(p, "#E3EDFC", "#F6FAFF", ("#D6E4FA", SNOW), ((fir("#8CD3B4", SNOW), -5.4, 1.9), (fir("#8CD3B4", SNOW), 0.6, 1.6), (fir("#8CD3B4", SNOW), 4.6, 1.9), (fir("#8CD3B4", SNOW), 8.9, 2.1)),
           ((house("#FFE2C2", "#F5858D", "#8CB9F5"), -8.0, 4.5, 2.2), (fir("#6CBFA2", SNOW), -5.0, 4.5, 1.9)))
    blanket(p, "#7B4DDB", "#FAF7FF")
    return p


@place
def sweets():
    p = Place("#C9B6F5", "#FFD9E8", "#FFF1E3")
    p.hang(rainbow(), -6.2, 5.0, 4.2, shadow=0)
    clouds(p, "#FFF0F6")
    meadow(p, "#F3D3F3", "#FFC9DD", (SNOW, "#FFDA70", "#8CB9F5"), ((lolly("#B9A0F0"), -5.2, 1.7), (gum("#FFDA70"), 0.4, 0.9), (lolly("#8FDCA4"), 4.2, 1.7), (lolly("#FFB36B"), 8.8, 1.8)),
           ((lolly("#FFB36B"), -8.7, 4.1, 3.3), (cane("#F5858D"), -4.4, 4.5, 1.6), (gum("#8FDCA4"), -8.9, 0.8, 0.9)))
    blanket(p, "#FF8C1A", "#FFFAF0")
    return p


@place
def night():
    p = Place("#3E4A9C", "#7B78CF", "#B9A9E8")
    for x, z in scatter(60, 6, 10.8):
        p.put(circle(random.uniform(0.015, 0.04), x, z), "#FFF6D8", FLAT, opacity=random.uniform(0.4, 0.9))
    for x, z in scatter(12, 7, 10.4):
        p.put(moved(star_outline(random.uniform(0.1, 0.2), 0.42, 4, 0.04), x, z), "#FFF1B8", GLOWING)
    p.hang(moon(), -6.4, 9.1, 1.6, shadow=0)
    meadow(p, "#6E7FC4", "#5C9C9E", ("#FFE9A0", "#9FE0C8"), ((tree("#6FA8A8"), -5.2, 1.9), (tree("#6FA8A8"), 1.0, 1.6), (tree("#6FA8A8"), 8.8, 2.0)),
           ((tent("#FFB36B"), -8.0, 4.3, 2.5), (mushroom("#F5858D"), -4.5, 4.3, 1.1)))
    for x, z in scatter(14, 0.6, 8):
        p.put(circle(0.05, x, z), "#FFF1A0", GLOWING)
    blanket(p, "#3DBB5E", "#F3FFF6")
    return p


run()
