"""The sliding puzzle: its stones, and pictures with a clear thing in every tile. content/pictures/sliding."""
import math
import random
import sys
from pathlib import Path

import numpy as np
from PIL import Image

sys.path.insert(0, str(Path(__file__).parents[1]))
from toybox import *
from toybox.flat import cutout, front, lettering
from toybox.menagerie import toy
from baby.portrait import baby as whole_baby
from baby import poses

STONES = 24
ON_GOLD = {"orange": "#E85D04", "#F5B012": "#B86A00"}  # digits that would be too pale there
RAINBOW = ("red", "orange", "yellow", "green", "blue", "violet")


# The pictures: ten units square, seen from the front.

def picture(*sky):
    def keep(build):
        def make():
            random.seed(5)
            new_scene(strength=1.1, sky=1.25)
            build()
            front(10)
            shoot(f"pictures/sliding/{build.__name__}.webp", 900, samples=12, ground=sky, scale=1.1)
        return recipe(make, name=build.__name__)
    return keep


def put(name, x, z, size=1.0, y=-2, **looks):
    toy(name, (x, y, z), size, **looks)


def land(colour, top, y, swing=0.35, phase=0.0, waves=0.6):
    edge = [(x / 5, top + swing * math.sin(x / 5 * waves + phase)) for x in range(-30, 31)]
    plate(colour, [(-6, -7), *edge, (6, -7)], 0.8, 0.35, at=(0, y, 0))


def rainbow(x, z, radius, y=4):
    for i, colour in enumerate(RAINBOW):
        plate(colour, stroke(arc(radius - i * 0.3, -10, 190, x, z, 48), 0.32), 0.25, at=(0, y, 0))


def sprinkle(count, low, high, colours, size=0.16, y=5):
    for i in range(count):
        star(glow(colours[i % len(colours)]), size * random.uniform(0.7, 1.3), 0.05, (random.uniform(-4.8, 4.8), y, random.uniform(low, high)), (0, random.uniform(0, 70), 0))


@picture("#5FB8EC", "#D5F3FC", "#D5F3FC")
def farm():
    """The first picture that a child meets: on the smallest board no cut goes through a toy."""
    rainbow(0, -0.1, 4.8)
    land("#8EDC8A", 0.2, 2.5, 0.25)
    land("#5CC96E", -2.1, 1.2, phase=2.5)
    put("sun", -3.4, 3.4, 1.45, y=2)
    cloud((3.4, 2, 2.9), 1.6)
    put("butterfly", 3.9, 4.1, 0.65, y=1, lean=15)
    house((3.35, 1.4, -1.3), 2.7, "red", "brown", "cream")
    tree((-3.35, 1.4, -1.4), 2.8)
    for x, z in ((-3.85, 0.3), (-3.15, 0.8), (-2.85, 0.1)):
        ball("red", 0.17, (x, 0.4, z))
    put("bee", 0, 3.1, 1.2, lean=-12)
    put("cow", 0, 0, 1.6, y=0)
    put("pig", -3.4, -3.4, 1.4)
    put("duck", 0, -3.4, 1.35)
    put("sheep", 3.4, -3.4, 1.35)
    for x, colour in ((-1.75, "pink"), (1.75, "violet")):
        flower((x, -3, -5), 1.1, colour)


@picture("#FFE2A8", "#FFF9E8", "#FFF9E8", "#FFF9E8")
def sea():
    land("#8CE0F7", 2.9, 3, 0.16, waves=3.2)
    land("#62CDF0", 0.6, 2.4, 0.3, waves=1.1)
    land("#FFDF9E", -3.4, 1.4, phase=1)
    put("boat", -0.2, 3.8, 1.15, y=2, lean=-5)
    put("sun", 3.7, 3.9, 1.0, y=4)
    cloud((-3.5, 4, 3.6), 1.7, "rose")
    put("whale", -0.1, 0.2, 2.1, y=0)
    put("fish", -3.6, 1.6, 1.05, y=0, mirrored=True)
    put("fish", 3.6, 1.5, 1.0, y=0, coat="yellow", fins="green")
    put("octopus", -3.3, -2.2, 1.45, y=-0.5)
    put("crab", 0.2, -3.6, 1.3, y=-0.5)
    put("twinkle", -2.2, -4.3, 0.6, lean=-15, colour="orange")
    put("fish", 2.4, -1.9, 0.75, y=-0.5, coat="violet", fins="pink")
    for x, high in ((3.6, 2.6), (4.3, 3.8), (-4.6, 1.4)):
        tube("green", [(x + 0.2 * (-1) ** i, 0.4, -4.6 + high * i / 4) for i in range(5)], 0.2)
    put("twinkle", 2.6, -4.2, 0.55, lean=15, colour="pink")
    for x, z, size in ((-4.3, -0.1, 0.3), (-3.5, 0.1, 0.2), (2.0, 2.1, 0.28), (3.1, -0.3, 0.3), (-1.9, 2.2, 0.24), (-1.2, -2.1, 0.25)):
        put("bubble", x, z, size, y=0.5)


@picture("#2D2A80", "#6A4FD0", "#C079D8")
def space():
    sprinkle(45, -3, 4.9, ("#FFF3C4", "#BFE6F5"), 0.11)
    plate("#C9BDF5", circle(9, 0, -11.9), 1, 0.4, at=(0, 2, 0))
    for x, z, r in ((-1.6, -4.2, 0.5), (0.4, -3.6, 0.32), (1.2, -4.6, 0.4)):
        ring("#A794EC", r, 0.11, (x, 1.4, z))
    put("rocket", 0, 0.4, 2.7)
    planet = ball("pink", 1.05, (-3.2, 0, 3.3), detail=48)
    face(planet, (-3.2, 3.6), 1.3)
    ring("yellow", 1.55, 0.13, (-3.2, 0, 3.0), (76, -14, 0))
    plate("yellow", soft(circle(1.25, 3.5, 3.4) - circle(1.05, 2.8, 3.8), 0.1), 0.6)
    put("twinkle", -0.2, 4.0, 0.75, colour="mint")
    earth = ball("blue", 1.05, (3.6, 0, -0.1), detail=48)
    for x, z, r in ((3.2, 0.3, 0.42), (4.0, -0.4, 0.4), (3.4, 0.0, 0.3)):
        stick(ball("green", 1, (x, 0, z), squash=(r, 0.05, r)), earth)
    animal("frog", (-3.5, 0, 0.3), 1.2)
    ball("orange", 1, (-3.5, 0, -0.5), squash=(1.3, 1, 0.42))
    for x in (-0.7, 0, 0.7):
        ball(glow("#FFF3C4"), 0.13, (-3.5 + x, -1, -0.5))
    put("cat", -3.4, -3.4, 1.25)
    ring("white", 1.05, 0.09, (-3.4, -2.2, -3.05))
    tube("white", [(2.8, 0, -4.5), (2.8, 0, -1.9)], 0.07, soft=False)
    plate("red", rectangle(1.7, 1.2, 0.15, 3.65, -2.5), 0.2)
    heart("white", 0.4, 0.2, (3.65, -0.15, -2.5))


@picture("#FFD0E0", "#FFF1D6")
def birthday():
    land("#B79BF2", -3.3, 2, 0)
    bunting((-5.2, 2, 4.9), (5.2, 2, 4.9), 7, size=1.25, sag=0.5)
    whole_baby(poses.LAUGH, poses.ARMS_UP, at=(0, 0, -4.4), size=2.85)
    for x, z, colour in ((-3.9, 2.1, "red"), (-3.1, -0.9, "yellow"), (3.3, 2.2, "green"), (4.1, 0.3, "violet"), (-4.2, 0.2, "blue")):
        put("balloon", x, z, 1.25, y=1 + z / 4, colour=colour)
    for colour, r, z in (("white", 1.95, -4.7), ("pink", 1.65, -3.9), ("cream", 1.7, -3.15)):
        cone(colour, r, r, 1.4 if colour == "pink" else 0.4, (0, -3.5, z), bevel=0.13)
    for x, colour in ((-0.8, "green"), (0, "yellow"), (0.8, "red")):
        cone(colour, 0.12, 0.12, 0.75, (x, -4, -2.6))
        ball(glow("orange"), 0.15, (x, -4, -2.0), squash=(1, 1, 1.5))
        heart("cream", 0.28, 0.2, (x * 1.1, -5.2, -3.95))
    put("present", -3.5, -3.7, 1.25, colour="green", ribbon="red")
    put("dog", 3.4, -3.1, 1.65)


@picture("#6FC3EF", "#E4F8FC", "#E4F8FC")
def town():
    land("#8EDC8A", -0.4, 3, 0.15)
    plate("#8792B5", rectangle(12, 2.5, 0, 0, -3.0), 0.3, at=(0, 2, 0))
    for x in range(-4, 5, 2):
        pill("white", 1, 0.09, (x, 1.8, -3.0))
    for x, wall, roof, door in ((-3.5, "yellow", "red", "blue"), (-0.4, "rose", "violet", "green"), (2.5, "cream", "blue", "red")):
        house((x, 1.4, -1.4), 2.9 if x != -0.4 else 3.5, wall, roof, door)
    box("ink", (0.85, 0.5, 2.1), (4.35, 0, 0.5), bevel=0.25)
    tube("grey", [(4.35, 0.2, -1.6), (4.35, 0.2, 0)], 0.1, soft=False)
    for i, colour in enumerate(("red", "yellow", "green")):
        ball(colour, 0.27, (4.35, -0.2, 1.15 - i * 0.65))
    put("car", -2.7, -3.5, 1.7, driver="bear")
    put("car", 2.4, -3.7, 1.55, colour="green", driver="bunny")
    put("sun", 3.6, 3.6, 1.25, y=3)
    beach_ball((-3.4, 2, 2.7), 2.1, ("red", "cream", "orange", "cream", "violet", "cream"), (0, 0, 20))
    box("brown", (0.7, 0.6, 0.5), (-3.4, 2, 2.15))
    for side in (-1, 1):
        tube("cream", [(-3.4 + side * 0.28, 1.8, 2.3), (-3.4 + side * 0.55, 1.8, 3.0)], 0.035, soft=False)
    cloud((1.3, 4, 2.2), 1.5)
    put("bird", -0.6, 3.7, 0.9, coat="pink", lean=10)


@picture("#3F5FC0", "#9CC2F0", "#DDE9FB")
def winter():
    for i in range(40):
        ball(glow("white"), random.uniform(0.05, 0.1), (random.uniform(-5, 5), 4, random.uniform(0, 5)), detail=12)
    land("#CFE2FA", -0.3, 3)
    land("white", -2.5, 1.4, phase=2)
    ball("white", 1.7, (0, -1, -2.4), detail=48)
    head = ball("white", 1.3, (0, -1.2, 0.2), detail=48)
    face(head, (0, 0.5), 2.0)
    cone("orange", 0.16, 0.03, 0.7, (0.2, -2.7, 0.2), (70, 0, 50), bevel=0.02)
    ring("red", 1.0, 0.26, (0, -1.2, -0.95), (90, 0, 0))
    tube("red", [(0.7, -2.3, -1), (1.0, -2.5, -2.0)], 0.24)
    cone("violet", 1.2, 1.2, 0.22, (0, -1.2, 1.35))
    cone("violet", 0.75, 0.85, 1.2, (0, -1.2, 2.0), bevel=0.15)
    cone("yellow", 0.8, 0.82, 0.28, (0, -1.2, 1.6))
    for z in (-2.0, -2.7, -3.35):
        ball("blue", 0.18, (0, -1 - math.sqrt(1.7 ** 2 - (z + 2.4) ** 2), z))
    pine((-3.5, 1.8, -1.2), 3.8, "#2FA070", "white")
    house((3.4, 2, -0.7), 2.7, "orange", "red", "green")
    plate("yellow", soft(circle(1.15, -3.4, 3.6) - circle(0.95, -2.75, 3.95), 0.1), 0.5, at=(0, 2, 0))
    put("owl", 3.5, 2.9, 1.05, y=1.5)
    put("twinkle", 0.9, 3.9, 0.85, y=2, lean=12)
    put("twinkle", -1.3, 3.7, 0.5, y=2, lean=-12, colour="rose")
    put("penguin", -3.4, -3.3, 1.4)
    put("present", 3.4, -3.4, 1.2, colour="pink", ribbon="green")


@picture("#FFB35C", "#FFE9A8", "#FFF6E3")
def jungle():
    land("#B6DD72", 0, 3, phase=1)
    land("#6CC96A", -2.2, 1.6, phase=4)
    plate("#59C6EE", circle(2.0, 0.2, -4.6, 0.5), 0.3, at=(0, 1, 0))
    tube("brown", [(-4.2, 1, -2.5, 1.2), (-4.3, 1, 0.5), (-3.6, 1, 3.6, 0.8)], 0.32)
    for degrees in (-25, 15, 60, 120, 165, 205):
        a = math.radians(degrees)
        ball("green", 1, (-3.6 + 1.1 * math.cos(a), 0.6, 3.6 + 0.9 * math.sin(a)), (0, -degrees, 0), (1.2, 0.2, 0.4))
    for x in (-3.9, -3.35):
        ball("#9A6238", 0.32, (x, 0.2, 3.2))
    put("monkey", -3.2, 0.5, 1.25, y=-0.5, lean=8)
    put("elephant", 0.2, -0.2, 2.25, y=0)
    put("sun", 3.6, 3.6, 1.3, y=4)
    put("bird", 0.3, 3.5, 1.0, coat="red", lean=-8)
    put("butterfly", 3.8, 0.8, 0.95, lean=18)
    put("lion", 3.3, -3.0, 1.65)
    put("frog", -3.3, -3.5, 1.25)
    put("fish", 0, -4.0, 0.85, lean=20, coat="pink", fins="violet")


@picture("#A6E8C8", "#A6E8C8")
def bath():
    for column in range(5):
        for row in range(5):
            plate(("#C9F2E6", "#B3E6F5")[(row + column) % 2], rectangle(1.9, 1.9, 0.2, column * 2 - 4, row * 2 - 4), 0.2, at=(0, 3, 0))
    land("#FFD98A", -4.1, 2.4, 0)
    whole_baby(poses.SMILE, poses.ARMS_WIDE, at=(0, 0, -3.5), size=2.6, MouthOpen=0.4)
    plate("pink", soft([(-4.3, -1.8), (4.3, -1.8), (3.5, -4.4), (-3.5, -4.4)], 0.7), 2.4, 0.6, at=(0, -1, 0))
    pill("white", 9.2, 0.32, (0, -2.2, -1.9))
    for x in range(-7, 8):
        ball("white", random.uniform(0.4, 0.6), (x * 0.53, -1.5, -1.45 + random.uniform(-0.1, 0.15)))
    for x in range(-3, 4):
        ball("white", random.uniform(0.42, 0.55), (x * 0.55, -1.2, -0.85 + random.uniform(-0.1, 0.1)))
    for side in (-1, 1):
        ball("yellow", 0.42, (side * 2.8, -1.8, -4.5))
    put("twinkle", -2.4, -3.2, 0.7, y=-2.4)
    put("fish", 0, -3.2, 0.8, y=-2.4, coat="blue", fins="mint")
    heart("cream", 0.6, 0.3, (2.4, -2.3, -3.2))
    put("duck", 3.5, -0.1, 1.25)
    put("boat", -3.6, 0, 1.2, lean=6)
    window((-3.3, 2.4, 3.3), 2.5, "orange")
    shelf((3.4, 2.2, 2.3), 2.6, "violet")
    put("frog", 3.4, 3.45, 1.1, y=2)
    for x, z, size, colour in ((-1.1, 4.2, 0.5, "violet"), (0.3, 4.4, 0.3, "blue"), (1.4, 3.9, 0.45, "pink"), (-2.3, 1.5, 0.32, "blue"), (2.3, 1.6, 0.3, "orange")):
        put("bubble", x, z, size, y=1.5, colour=colour)


# The stones.

def rainbow_colour(number):
    """Neighbours in the count are neighbours in the rainbow."""
    colours = ("red", "orange", "#F5B012", "green", "#1FB8C4", "blue", "violet", "pink")
    return colours[(number - 1) % len(colours)]


def numbered(colour, number, digits="white"):
    return [plate(colour, rectangle(2, 2, 0.3), 0.4, 0.16), plate(digits, letters(str(number), 1.75, FONT).buffer(0.012), 0.24, 0.07, at=(0, -0.24, 0.24))]


def stone_picture(name, size=300):
    front(2.06)
    cutout(f"pictures/sliding/{name}.png", size, scale=1)


def stone(number):
    size = 300 if number <= 14 else 230  # the high numbers only lie on boards with small cells
    numbered(rainbow_colour(number), number)
    stone_picture(f"stone_{number:02}", size)
    new_scene()
    numbered("#FFD43B", number, ON_GOLD.get(rainbow_colour(number), rainbow_colour(number)))
    stone_picture(f"gold_{number:02}", size)


for number in range(1, STONES + 1):
    recipe(lambda number=number: stone(number), name=f"stone_{number:02}")


@recipe
def stone_face():
    body = box("white", (4, 1, 4), (0, 0.5, 0))
    face(body, (0, 0.1), 1.0, wide=1.25)
    body.hide_render = True
    front(1.4)
    cutout("pictures/sliding/stone_face.png", 168, 84, scale=2)


@recipe
def rim():
    """Lies on a slice of a picture and makes a vinyl tile of it: a thin cream edge, light from the upper left."""
    size, corner, edge = 300, 0.105, 0.03
    x, y = np.meshgrid(*[(np.arange(size) + 0.5) / size - 0.5] * 2)
    dx, dy = np.abs(x) - (0.492 - corner), np.abs(y) - (0.492 - corner)
    inside = corner - np.hypot(np.maximum(dx, 0), np.maximum(dy, 0)) - np.minimum(np.maximum(dx, dy), 0)
    slope_y, slope_x = np.gradient(inside, 1 / size)
    light = slope_x * 0.55 + slope_y * 0.8
    frame = np.clip((edge - inside) * size + 0.5, 0, 1)
    cream = np.array([255, 244, 222]) * (0.93 + 0.09 * light * np.clip(1 - 2 * inside / edge, -1, 1))[..., None]
    shade = np.clip(1 - (inside - edge) / 0.035, 0, 1) ** 2 * (0.14 + 0.12 * light)
    alpha = frame + (1 - frame) * shade
    colour = (cream * frame[..., None] + np.array([74, 44, 42]) * ((1 - frame) * shade)[..., None]) / np.maximum(alpha, 1e-4)[..., None]
    alpha *= np.clip(inside * size + 0.5, 0, 1)
    save(Image.fromarray(np.dstack([np.clip(colour, 0, 255), alpha * 255]).astype(np.uint8), "RGBA"), "pictures/sliding/rim.png", colours=0)


@recipe
def tray():
    """Its middle and its sides are stretched to the board's size."""
    plate("#E8A35C", rectangle(4, 4, 0.55) - rectangle(3.2, 3.2, 0.22), 0.4, 0.17)
    plate("#9C6238", rectangle(3.6, 3.6, 0.3), 0.1, at=(0, 0.1, 0))
    front(4.3)
    cutout("pictures/sliding/tray.png", 430, shadow=0.014, scale=1)


@recipe
def pad():
    """Nearly white, for buttons of any colour."""
    plate("white", rectangle(2, 2, 0.42), 0.5, 0.2)
    icon_camera(2.2, (0.02, 0, -0.04), lift=-0.16)
    cutout("pictures/sliding/pad.png", 300, shadow=0.016, scale=1.2)


@recipe
def bubble():
    """A soap bubble: clear in the middle, rainbow colours at its edge, and a glint."""
    size = 128
    x, y = np.meshgrid(*[(np.arange(size) + 0.5) / size * 2 - 1] * 2)
    away, angle = np.hypot(x, y) / 0.96, np.arctan2(y, x)
    glint = np.clip((0.2 - np.hypot(x + 0.4, y + 0.44)) * 14, 0, 1)
    sheen = np.dstack([228 + 27 * np.sin(2 * angle + shift) for shift in (0, 2.1, 4.2)])
    alpha = np.maximum(0.14 + 0.8 * away ** 7, glint) * np.clip((1 - away) * size / 2, 0, 1)
    colour = sheen + (255 - sheen) * glint[..., None]
    save(Image.fromarray(np.dstack([colour, alpha * 255]).astype(np.uint8), "RGBA"), "pictures/sliding/bubble.png", colours=0)


@recipe
def clock():
    disc("red", 0.85, 0.5, (0, 0, -0.1))
    disc("cream", 0.66, 0.12, (0, -0.24, -0.1))
    tube("ink", [(0, -0.34, 0.36), (0, -0.34, -0.1), (0.3, -0.34, -0.26)], 0.06, soft=False)
    for side in (-1, 1):
        ball("yellow", 0.3, (side * 0.55, 0, 0.68), (0, side * 35, 0), (1, 1, 0.7))
        ball("ink", 0.12, (side * 0.52, 0, -0.88))
    front(2.15)
    cutout("pictures/sliding/clock.png", 128, scale=2)


@recipe
def title():
    lettering("Sliding", ("pink", "orange", "green", "blue", "violet"), 2.2, x=-2.95)
    lettering("Puzzle", ("blue", "violet", "pink", "orange", "green"), 2.2, x=3.05)
    front(12.3)
    cutout("pictures/sliding/title.png", 1180, 250, shadow=0.03)


run()
