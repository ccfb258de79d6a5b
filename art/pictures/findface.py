"""The find-the-face game: the fair where it is played, and the faces on its coins, from plainly different ones to near twins. content/pictures/findface."""
import math
import sys
from pathlib import Path

sys.path.insert(0, str(Path(__file__).parents[1]))
from toybox import *
from toybox.flat import front
from toybox.menagerie import toy
from taptoys.relief import FLAT, GLOWING, Place, in_both_shapes
from taptoys.scenery import SNOW, block, bush, cloud as painted_cloud, flower as painted_flower, wavy

SIDE, CELL = 5, 2  # faces in a row, and units that each has: a coin shows the circle in it
HEAD, LOW = 1.52, 0.2  # size of a head, and how far below the middle it sits, so that hats have room
TALL = {"bunny": 1.24, "lion": 1.3, "mouse": 1.4}
TOY = 0.84  # whole toys, whose wings and tails reach far
PAPERS = ("sky", "rose", "mint", "peach", "lilac")
MOODS = ("smile", "wink", "oh", "sleepy", "cheeky")


def party_hat():
    yield cone("pink", 0.2, 0.02, 0.3, (0, -0.1, 0.5), bevel=0.02)
    yield ball("yellow", 0.075, (0, -0.1, 0.66))
    for x, z in ((-0.06, 0.43), (0.07, 0.48), (-0.01, 0.56)):
        yield ball("white", 0.03, (x, -0.27 + (z - 0.43) * 0.5, z))


def glasses():
    for side in (-1, 1):
        yield ring("red", 0.18, 0.035, (side * 0.21, -0.56, 0.08))
    yield tube("red", [(-0.05, -0.56, 0.1), (0.05, -0.56, 0.1)], 0.03, soft=False)


def bow():
    for side in (-1, 1):
        yield ball("red", 0.14, (0.26 + side * 0.13, -0.38, 0.42 - side * 0.06), (0, side * 25 + 25, 0), (1.1, 0.6, 0.85))
    yield ball("yellow", 0.075, (0.26, -0.48, 0.42))


def crown():
    rays = soft([(-0.34, 0), (-0.42, 0.36), (-0.17, 0.2), (0, 0.46), (0.17, 0.2), (0.42, 0.36), (0.34, 0)], 0.04)
    yield plate("yellow", moved(rays, 0, 0.38, 0.8), 0.14, at=(0, -0.36, 0))
    for x, gem in ((-0.16, "pink"), (0, "blue"), (0.16, "green")):
        yield ball(gem, 0.045, (x, -0.46, 0.46))


DRESSES = (lambda: (), party_hat, glasses, bow, crown)


def head(kind, mood, dress, colour=None):
    return lambda at: group(animal(kind, mood=mood, colour=colour), *dress(), at=at, scale=TALL.get(kind, HEAD))


def sheet(name, faces, papers=PAPERS):
    """`faces` take the place where they come; each lies on a paper of its own colour."""
    @recipe(name=name)
    def _():
        for i, face_at in enumerate(faces):
            x, z = (i % SIDE - (SIDE - 1) / 2) * CELL, ((SIDE - 1) / 2 - i // SIDE) * CELL
            plate(glow(mix(papers[(i + i // SIDE) % len(papers)], "white", 0.35)), rectangle(CELL, CELL), 0.1, 0.001, at=(x, 0.75, z))
            face_at((x, 0, z - LOW))
        front(SIDE * CELL)
        shoot(f"pictures/findface/{name}.webp", 1400, scale=1.2)


def whole(name):
    return lambda at: toy(name, (at[0], at[1], at[2] + LOW), TOY)


KINDS = ("bear", "cat", "frog", "pig", "panda", "bunny", "monkey", "chick", "fox", "mouse", "lion")
PLAINLY = {"cat": "#6A5A86"}  # a fox is orange too
TOYS = ("dog", "cow", "sheep", "elephant", "bird", "owl", "penguin", "duck", "bee", "fish", "whale", "octopus", "crab")

sheet("friends", [lambda at: baby(at, 1.34), *(head(kind, "smile", DRESSES[0], PLAINLY.get(kind)) for kind in KINDS), *map(whole, TOYS)])
sheet("dressed", [head(kind, "smile", dress) for dress in DRESSES for kind in ("bear", "cat", "panda", "monkey", "pig")])
sheet("moody", [head(kind, mood, DRESSES[0]) for mood in MOODS for kind in ("bunny", "fox", "mouse", "lion", "bear")])

for kind, paper in (("cat", "sky"), ("pig", "mint"), ("monkey", "peach"), ("bear", "#BFDDFB"), ("mouse", "#FFE9A8")):
    sheet(kind, [head(kind, mood, dress) for mood in MOODS for dress in DRESSES], [paper])


def dressed_baby(mood, look):
    return lambda at: baby(at, 1.3, mood, **look)


sheet("baby", [dressed_baby(mood, look) for mood in ("smile", "laugh", "oh", "sleepy", "sad")
               for look in ({}, {"hat": 1}, {"glasses": 1}, {"hat": 3}, {"hat": 2})], ["lilac"])


def tent(colour, trim="#FFF6E3"):
    """A round tent of the fair with stripes, a scalloped edge and a flag."""
    parts = [(soft([(-0.42, 0), (0.42, 0), (0.46, 0.5), (-0.46, 0.5)], 0.02), trim, 0.1)]
    parts += [(soft([(x - 0.045, 0), (x + 0.045, 0), (x * 1.09 + 0.045, 0.5), (x * 1.09 - 0.045, 0.5)], 0.01), colour, 0.02) for x in (-0.36, -0.18, 0.18, 0.36)]
    parts.append((soft([(-0.1, 0), (0.1, 0), (0.03, 0.36), (-0.03, 0.36)], 0.02), "#C98BB0", 0.02))
    parts.append((soft([(-0.6, 0.5), (0.6, 0.5), (0, 1.0)], 0.03), colour, 0.12))
    parts += [(soft([(x * 1.0 - 0.07, 0.5), (x * 1.0 + 0.07, 0.5), (0, 0.97)], 0.005), trim, 0.03) for x in (-0.33, 0, 0.33)]
    parts += [(circle(0.075, x, 0.5), (colour, trim)[i % 2], 0.04) for i, x in enumerate(k * 0.133 - 0.53 for k in range(9))]
    return parts + [(stroke([(0, 0.97), (0, 1.2)], 0.02), SNOW), (soft([(0, 1.06), (0.18, 1.13), (0, 1.2)], 0.01), "#FFDA70", 0.02)]


def wheel(colours):
    """A Ferris wheel."""
    rim = circle(1) - circle(0.94)
    parts = [(stroke([(-0.5, -1.25), (0, 0), (0.5, -1.25)], 0.07), "#B9C9F0"), (rim, "#FFF6E3", 0.03), (circle(0.62) - circle(0.58), "#FFF6E3", 0.02)]
    for i in range(8):
        a = math.tau * i / 8
        parts.append((stroke([(0, 0), (math.cos(a), math.sin(a))], 0.03), "#FFF6E3", 0.015))
    for i in range(8):
        a = math.tau * (i + 0.5) / 8
        x, z = 0.97 * math.cos(a), 0.97 * math.sin(a) - 0.1
        parts += [(soft(circle(0.14, x, z) & block(1, 0.14, x, z - 0.14, 0), 0.02), colours[i % len(colours)]), (stroke([(x, z), (x, z + 0.1)], 0.02), SNOW)]
    return parts + [(circle(0.1), "#FFDA70")]


def fair():
    p = Place("#8FD0EE", "#C9EDF9", "#F3FBF6")
    for x, z, size in ((-7.9, 9.3, 1.3), (-3.2, 9.9, 1.0), (-0.9, 7.3, 0.8), (8.9, 8.8, 1.2)):
        p.hang(painted_cloud(), x, z, size, shadow=0)
    p.put(wavy(4.3, 0.5, 11, 1.2), "#BDE8C4", 1.0, 0)
    p.hang(wheel(("#F79AB8", "#FFDA70", "#8CB9F5", "#B9A0F0")), -8.2, 5.7, 1.75, shadow=0.1)
    for colour, x, size in (("#F79AB8", -5.4, 2.3), ("#8CB9F5", -2.3, 2.6), ("#FFB36B", 1.2, 2.2), ("#B9A0F0", 8.9, 2.5)):
        p.stand(tent(colour), x, 3.6, size)
    p.recede(0.42, 2.2)
    p.put(wavy(2.9, 0.25, 14, 3.4), "#A6E0AE", 1.0, 0.1)
    for x, size in ((-9.3, 1.0), (-1.9, 0.8), (9.3, 0.9)):
        p.stand(bush("#86D39A"), x, 2.5, size)
    if not p.frame.is_tall:
        p.put(circle(2.65, -6.75, 0.75, 0.23), "#FBE7BE", 0.25, 0.1)
    for i in range(26):
        x, z = -9.5 + i * 0.76, 0.25 + (i * 0.618 % 1) * 1.9
        if abs(x + 6.75) > 2.7 or z > 1.6:
            p.stand(painted_flower(("#F79AB8", "#FFDA70", "#FFFFFF")[i % 3]), x, z, 0.3 + 0.1 * (i % 3))
    def height(x):
        return 10.5 + p.frame.above - 1.0 * abs(math.cos(x / 6.4 * math.pi))
    p.put(stroke([(i / 10, height(i / 10)) for i in range(-134, 135)], 0.04), SNOW, shadow=0.1)
    for i in range(-18, 18):
        x = (i + 0.5) * 0.76
        slope = math.degrees(math.atan2(height(x + 0.1) - height(x - 0.1), 0.2))
        flag = turned(soft([(-0.3, 0), (0.3, 0), (0, -0.62)], 0.05), slope)
        p.put(moved(flag, x, height(x)), ("#F79AB8", "#FFDA70", "#8CB9F5", "#8FDCA4", "#FFB36B", "#B9A0F0")[i % 6], 0.06, 0.12)
    return p


recipe(lambda: in_both_shapes(fair, "findface/fair"), name="fair")


@recipe
def stall():
    """The board with a hollow for each coin, and the magnifying glass, as models."""
    board = plate("#86A5F5", rectangle(9.9, 9.9, 1.2), 0.5, 0.16)
    dish = [(1.14, 0), (1.1, 0.05), (1.04, 0.06), (0.92, 0.03), (0.6, 0.012), (0, 0.01)]
    dishes = [lathe("#6C8CE8", dish, ((i % 4 - 1.5) * 2.3, -0.25, (i // 4 - 1.5) * 2.3), (90, 0, 0), 36) for i in range(16)]
    export("models/findface/board.glb", [board, join(*dishes)])
    new_scene()
    rim = ring("yellow", 2.15, 0.32, detail=72)
    collar = tube("orange", [(1.62, 0.05, -1.62), (1.85, 0.05, -1.85)], 0.34, soft=False)
    handle = tube("brown", [(1.7, 0.05, -1.7), (3.0, 0.05, -3.0)], 0.29, soft=False)
    export("models/findface/glass.glb", [rim, collar, handle])


@recipe
def puff():
    """What is left where a coin was the wrong one."""
    cloud((0, 0, -0.3), 1.0, "#E9F1FF")
    front(1.75)
    shoot("pictures/findface/puff.png", 96, scale=2)


run()
