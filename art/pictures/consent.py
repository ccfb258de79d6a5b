"""The pages for parents and the small menus: content/pictures/consent."""
import math
import sys
from pathlib import Path

import numpy as np

sys.path.insert(0, str(Path(__file__).parents[1]))
from toybox import *
from baby.portrait import baby as whole_baby
from baby.poses import *


# A birthday in the garden stands behind every page.

def balloon(colour, x, y, z, tied, size=1.0):
    ball(colour, 0.5 * size, (x, y, z), squash=(1, 1, 1.18))
    cone(colour, 0.09 * size, 0.03 * size, 0.14 * size, (x, y, z - 0.63 * size), bevel=0.02)
    tube("white", [(x, y, z - 0.65 * size), ((x + tied[0] * 2) / 3, y, (z + tied[2]) / 2), tied], 0.014)


def cake(x, y, size):
    parts = [cone("white", 1.0, 1.0, 0.1, (0, 0, 0.05), bevel=0.04)]
    for radius, z, colour in ((0.82, 0.38, "pink"), (0.56, 0.9, "yellow")):
        parts.append(cone(colour, radius, radius, 0.54, (0, 0, z), bevel=0.1))
        parts.append(cone("cream", radius + 0.02, radius + 0.02, 0.14, (0, 0, z + 0.23), bevel=0.06))
        drops = round(radius * 24)
        for i in range(drops):
            a = math.tau * i / drops
            parts.append(ball("cream", 0.11, (math.cos(a) * (radius - 0.04), math.sin(a) * (radius - 0.04), z + 0.16), squash=(1, 1, 1.1 + 0.4 * (i % 2))))
    for i, colour in enumerate(("blue", "green", "violet")):
        parts.append(cone(colour, 0.06, 0.06, 0.42, ((i - 1) * 0.27, 0, 1.38), bevel=0.02))
        parts.append(ball(glow("#FFB23E", 1.2), 0.075, ((i - 1) * 0.27, 0, 1.7), squash=(1, 1, 1.5)))
    group(*parts, at=(x, y, 0), scale=size)


def present(colour, ribbon, x, y, size, turn):
    parts = [box(colour, (1, 1, 0.9), (0, 0, 0.45)),
             box(ribbon, (0.2, 1.04, 0.94), (0, 0, 0.45), bevel=0.09), box(ribbon, (1.04, 0.2, 0.94), (0, 0, 0.45), bevel=0.09)]
    parts += [ring(ribbon, 0.16, 0.07, (side * 0.19, 0, 1.05)) for side in (-1, 1)]
    group(*parts, at=(x, y, 0), turn=(0, 0, turn), scale=size)


def garden(*clouds):
    floor("#86D796", 34)
    for colour, width, height, x, y in (("#BCEBC8", 17, 4.6, -9, 14), ("#C4EECE", 19, 5.4, 6, 15), ("#A3E2AF", 13, 2.6, -2, 10), ("#9ADFA8", 13, 3.0, 10, 9),
                                        ("#9ADFA8", 9, 2.4, -12, 8)):
        hill(colour, width, height, (x, y, -0.2))
    for make, x, y, size in ((house, -2.3, 9.4, 1.5), (tree, -0.6, 9.8, 1.4), (pine, 4.4, 13, 1.6), (tree, 7.6, 8, 2.0)):
        make((x, y, ground_at(x, y) - 0.05), size)
    for x, z, size in clouds:
        cloud((x, 15, z), size)


def shot(name, width, height):
    shoot(f"pictures/consent/{name}.webp", width, height, samples=12, ground=("#86CBEA", "#C9EDF8", "#EDFBFD"), scale=1.35)


@recipe
def party_wide():
    garden((5, 8.0, 1.7), (10.4, 7.4, 1.3))
    rug((-3.85, -0.2, 0), 2.0)
    cake(-6.3, 0.2, 0.95)
    present("blue", "yellow", -1.4, 0.6, 1.0, -20)
    present("orange", "white", -0.75, -0.5, 0.62, 18)
    plush("bunny", (-1.4, 0.5, 0.88), 1.15, turn=(0, 0, -16))
    for colour, x, y, z in (("rose", -7.7, 1.6, 3.1), ("yellow", -6.8, 1.9, 3.7), ("lilac", -7.9, 2.2, 4.2)):
        balloon(colour, x, y, z, (-7.3, 1.6, 0))
    for x, y, size, colour in ((-6.7, -1.7, 0.55, "white"), (-5.6, -2.1, 0.42, "yellow"), (-1.7, -2.0, 0.5, "pink"),
                               (4.6, -1.9, 0.5, "white"), (5.5, -1.5, 0.42, "yellow")):
        flower((x, y, 0), size, colour, "orange")
    camera((0, -22, 5.6), (0, 0, 3.55), lens=36 * 22 / 16)
    shot("party_wide", 1920, 1080)


@recipe
def party_tall():
    garden((-6.4, 10.6, 1.7), (6.2, 11.0, 1.5))
    for side, colours in ((-1, ("rose", "yellow", "lilac")), (1, ("yellow", "mint", "rose"))):
        for colour, x, z in zip(colours, (3.7, 2.7, 3.5), (7.4, 8.2, 9.0)):
            balloon(colour, side * x, 1 + z * 0.2, z, (side * 2.9, -1, 0.8), 1.15)
        present("blue" if side < 0 else "orange", "yellow", side * 2.9, -1, 1.1, side * -20)
        flower((side * 1.7, -2.5, 0), 0.6, "white", "orange")
    cake(0, -1, 1.0)
    camera((0, -22, 8), (0, 0, 6.2), lens=36 * 22 / 9)
    shot("party_tall", 810, 1440)


# The baby as it asks, listens and begs. It stands on the lower edge of its picture.

BEG = pose(CLASPED, Sad=.3, Smile=1, MouthOpen=.2, head=(-4, 0, 10))
PORTRAITS = {
    "hello": ((SMILE, WAVE_R, lean(-1, .5)), dict(MouthOpen=.45, head=(-2, 0, -7))),
    "begs": ((BEG,), {}),
    "listens": ((SMILE, TO_EAR_L, lean(1, .6)), dict(head=(0, 0, 8))),
    "wonders": ((OPEN_HANDS,), dict(Sad=.5, MouthO=.4, head=(0, 0, -9))),
    "again_0": ((BEG,), dict(clothes=2, hat=2)),
    "again_1": ((LAUGH, ARMS_UP), dict(clothes=4)),
    "again_2": ((GRIN, ON_CHEEKS), dict(clothes=3, head=(0, 0, -8))),
}

for name, (poses, changes) in PORTRAITS.items():
    @recipe(name=name)
    def _(name=name, poses=poses, changes=changes):
        whole_baby(*poses, **changes)
        if name in ("begs", "again_1"):
            for x, z, size, turn in ((-1.12, 2.3, 0.24, -14), (1.12, 2.42, 0.19, 12), (1.1, 0.95, 0.15, -20), (-1.05, 0.8, 0.13, 16)):
                star("yellow", size, size * 0.6, (x, -0.2, z), (0, turn, 0))
        icon_camera(3.1, (0, 0, 1.44), lift=0.06)
        shoot(f"pictures/consent/{name}.png", 700, scale=1.3)


@recipe
def year():
    """A key of the year list. White, so that the game can colour it."""
    plate("white", rectangle(2.16, 1.08, 0.4), 0.44, 0.17)
    camera((0, -10, -2), (0, 0, 0), width=2.18)
    shoot("pictures/consent/year.png", 218, 116)


@recipe
def shadow():
    """What the baby stands on."""
    y, x = np.mgrid[0:128, 0:128] / 63.5 - 1
    dark = np.clip(1 - np.hypot(x, y) ** 2, 0, 1) ** 2 * 0.42
    save(to_image(dark[..., None] * np.array([0.07, 0.03, 0.04, 1])), "pictures/consent/shadow.png", colours=0)


# The menus' pictures have 512 x 264 units; the game lays the buttons on them.

def board(colour):
    plate(colour, rectangle(5.06, 2.58, 0.4), 0.3, 0.12, at=(0, 0.1, 0))


def menu(name):
    camera((0, -30, 0), (0, 0, 0), width=5.12)
    shoot(f"pictures/consent/{name}.png", 1024, 528, scale=1.3, colours=0)


def peeping(width, low, edge, poses, sky):
    """The baby and its friends look over the edge of a tray that holds the buttons."""
    plate("cream", rectangle(width, edge - low, 0.32, z=(low + edge) / 2), 0.3, 0.1, at=(0, -0.95, 0))
    whole_baby(*poses, at=(0, -0.42, edge - 0.66), size=(1.24 - edge + 0.66) / 2.62)
    for kind, x in (("bear", -1.35), ("bunny", 1.35)):
        plush(kind, (x, -0.42, edge - 0.26), 1.05 * (1.2 - edge) / 1.2, turn=(0, 0, -x * 8), arms=(50, -35) if x < 0 else (-35, 50))
    for x, z, size in ((-2.15, 0.9, 0.13), (-1.95, 0.42, 0.08), (-0.8, 1.05, 0.08), (0.82, 0.98, 0.1), (2.2, 0.45, 0.1), (2.05, 0.98, 0.08)):
        star(sky, size, 0.08, (x, -0.08, z), (0, x * 9, 0))


@recipe
def quit_menu():
    board("violet")
    peeping(4.86, -1.19, 0.01, (SMILE, WAVE_R, pose(MouthOpen=.35, head=(0, 0, -7))), "yellow")
    menu("quit_menu")


@recipe
def resume_screen():
    board("blue")
    peeping(3.7, -0.95, 0.3, (LAUGH, ARMS_UP), "cream")
    menu("resume_screen")


@recipe
def social_menu():
    board("pink")
    shape = rectangle(4.86, 2.38, 0.32) - rectangle(2.4, 2.0, 0.3, 2.04, 1.0)
    plate("cream", soft(shape, 0.16), 0.3, 0.1, at=(0, -0.95, 0))
    whole_baby(GRIN, THUMB_UP_R, at=(1.66, -0.42, -0.66), size=0.72, head=(0, 0, 6))
    for x, z, size in ((1.02, 1.02, 0.11), (2.27, 0.95, 0.1)):
        heart("rose", size, 0.08, (x, -0.08, z))
    menu("social_menu")


# Round buttons, like those of content/pictures/ui.

def shield():
    return soft([(0, 0.62), (0.5, 0.44), (0.5, -0.05), (0.3, -0.42), (0, -0.64), (-0.3, -0.42), (-0.5, -0.05), (-0.5, 0.44)], 0.1)


def keyhole():
    return circle(0.14, z=0.12) | soft([(-0.07, 0.1), (0.07, 0.1), (0.12, -0.26), (-0.12, -0.26)], 0.03)


def people():
    def person(x, size):
        return moved(circle(0.2, z=0.28) | rectangle(0.6, 0.46, 0.2, z=-0.22), x, 0, size)
    return person(-0.24, 1.05) | (person(0.38, 0.85) - person(-0.24, 1.05).buffer(0.1))


def message():
    bubble = rectangle(1.14, 0.8, 0.3, z=0.08) | soft([(-0.34, -0.2), (-0.38, -0.58), (0.06, -0.2)], 0.03)
    return bubble - circle(0.08, -0.27, 0.08) - circle(0.08, 0, 0.08) - circle(0.08, 0.27, 0.08)


def television():
    aerial = stroke([(-0.24, 0.56), (0, 0.32), (0.24, 0.56)], 0.1)
    return (rectangle(1.1, 0.82, 0.18, z=-0.08) | aerial) - soft([(-0.13, 0.14), (0.22, -0.08), (-0.13, -0.3)], 0.03)


def apps():
    plus = stroke([(0.13, -0.28), (0.43, -0.28)], 0.15) | stroke([(0.28, -0.13), (0.28, -0.43)], 0.15)
    return rectangle(0.46, 0.46, 0.12, -0.28, 0.28) | rectangle(0.46, 0.46, 0.12, 0.28, 0.28) | rectangle(0.46, 0.46, 0.12, -0.28, -0.28) | plus


def linked():
    points = [(0.3, 0.36), (-0.36, 0), (0.3, -0.36)]
    return stroke(points, 0.12) | circle(0.21, *points[0]) | circle(0.21, *points[1]) | circle(0.21, *points[2])


SIGNS = {
    "privacy": ("violet", lambda: shield() - keyhole()), "people": ("blue", people), "messages": ("#3BB8E8", message), "videos": ("orange", television),
    "more_apps": ("yellow", apps), "social": ("pink", linked), "rate": ("yellow", lambda: star_outline(0.66)),
}

for name, (colour, shape) in SIGNS.items():
    @recipe(name=name)
    def _(name=name, colour=colour, shape=shape):
        disc(colour, 1, 0.5, bevel=0.2)
        plate(mix(colour, "white", 0.05), circle(0.84), 0.1, at=(0, -0.22, 0))
        plate("white", soft(shape(), 0.02), 0.3, 0.09, at=(0, -0.36, 0))
        icon_camera(2.12, (0, 0, -0.04), lift=-0.2)
        shoot(f"pictures/consent/{name}.png", 256)


run()
