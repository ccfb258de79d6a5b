"""The turning flower: content/pictures/rotator. Nearly white parts get their colour in the game."""
import math
import random
import sys
from pathlib import Path

sys.path.insert(0, str(Path(__file__).parents[1]))
import numpy as np
from PIL import Image
from taptoys.relief import FLAT, GLOWING, HEIGHT, USUAL, WIDTH, Frame, Place
from taptoys.scenery import *
from toybox.flat import cutout, front

def petal(wide, long, out=0.58):
    return moved(circle(wide, squash=long / wide), 0, out)


def leaf(wide, long, out=0.57, lean=0):
    """Like a petal, but pointed."""
    radius = (long * long + wide * wide) / (2 * wide)
    shape = soft(circle(radius, radius - wide, 0) & circle(radius, wide - radius, 0), 0.02)
    return moved(turned(shape, lean), 0, out)


# Wheels of petals, from the back to the front: how many, by which part of a step they are turned, of which shape, in which colours.
FLOWERS = [
    [(6, 0.5, petal(0.2, 0.344), ("#FFD9E6",)), (6, 0, petal(0.2, 0.344), ("#FFF3C4",))],
    [(12, 0.5, leaf(0.13, 0.38), ("#FFC98A",)), (12, 0, leaf(0.13, 0.35), ("#FFE27A",))],
    [(6, 0.5, leaf(0.13, 0.36), ("#B8EBC0",)), (6, 0, moved(heart_outline(0.45), 0, 0.55), ("#FFC2D6", "#FFE1EB"))],
    [(8, 0.5, leaf(0.17, 0.38), ("#A9CDF7",)), (8, 0, leaf(0.18, 0.36), ("#E3EFFF",))],
    [(9, 0, petal(0.225, 0.35), ("#FFC4D4", "#FFE9A9", "#BFEBC9", "#BBD9FA", "#DCCBFA", "#FFD2AD", "#C4F0EA", "#FFD9E6", "#F3F0C0"))],
    [(10, 0, leaf(0.2, 0.4, 0.56, 32), ("#CDB8F5", "#FFF6E3"))],
]


@recipe
def middle():
    ball("white", 1, squash=(1, 0.5, 1), detail=64)
    front(2.2)
    cutout("pictures/rotator/middle.png", 300, shadow=0.02)


def expression(name, mood):
    """The flower's face alone, to lie on its middle."""
    body = ball("white", 1, squash=(1, 0.5, 1), detail=64)
    face(body, at=(0, 0.22), size=1.5, mood=mood)
    body.is_holdout = True
    front(2.2)
    cutout(f"pictures/rotator/{name}.png", 300)


@recipe
def smile():
    expression("smile", "smile")


@recipe
def oops():
    expression("oops", "oh")


@recipe
def laugh():
    expression("laugh", "laugh")


@recipe(name="lolly")
def sweet():
    """With a swirl, which the number leaves to be seen, and a darker edge that tells neighbours apart."""
    ball("white", 1, squash=(1, 0.6, 1), detail=48)
    ring("#A9A9A9", 0.93, 0.075, detail=64)
    for turn in range(5):
        swirl = [(0.16 + 0.7 * t, math.tau * (turn / 5 + 0.3 * t)) for t in (i / 12 for i in range(13))]
        tube("#D8D8D8", [(r * math.cos(a), -0.6 * math.sqrt(1 - r * r) + 0.04, r * math.sin(a), 0.3 + r) for r, a in swirl], 0.07, soft=False)
    front(2.2)
    cutout("pictures/rotator/lolly.png", 160, shadow=0.03)


@recipe
def stick():
    """Lies along x; as wide as a pixel is high, it is stretched to its length."""
    shade = 0.78 + 0.22 * np.sin(np.linspace(0.5, 2.8, 16))
    image = np.repeat(np.stack([shade, shade, shade, np.ones(16)], -1)[:, None], 16, 1)
    save(Image.fromarray((image * 255).astype(np.uint8), "RGBA"), "pictures/rotator/stick.png")


@recipe
def rim():
    """Lies behind a sweet and parts it from petals and neighbours. Round it the shade that it throws."""
    size = 192
    y, x = np.mgrid[0:size, 0:size] + 0.5 - size / 2
    far = np.hypot(x, y) / (size / 2.2)
    rim, shade = np.clip((1 - far) * size / 2.2 + 0.5, 0, 1), 0.34 * np.clip((1.1 - far) / 0.1, 0, 1) ** 1.5
    cover = rim + shade * (1 - rim)
    colours = (np.array((255, 253, 246)) * rim[..., None] + np.array((70, 40, 90)) * (shade * (1 - rim))[..., None]) / np.maximum(cover, 0.001)[..., None]
    save(to_image(np.dstack([colours / 255, cover])), "pictures/rotator/rim.png")


@recipe
def plaster():
    """Pops up after a miss: a heart that smiles again."""
    disc("rose", 1, 0.5, bevel=0.2)
    body = heart("red", 0.72, 0.4, (0, -0.3, -0.02))
    face(body, at=(0, -0.02), size=0.72, mood="smile")
    plate("peach", soft(moved(turned(rectangle(0.56, 0.2, 0.1), 38), 0.36, 0.3), 0.02), 0.12, 0.05, at=(0, -0.52, 0.02))
    icon_camera(2.12, (0, 0, -0.04), lift=-0.2)
    cutout("pictures/rotator/plaster.png", 200, scale=2)


@recipe
def bowl():
    """For the lollipops that don't wait in sight."""
    lathe("#FFE08A", [(0.001, -0.46), (0.46, -0.46), (0.5, -0.4), (0.86, -0.12), (1.0, 0.3), (1.04, 0.38), (0.98, 0.42), (0.9, 0.34), (0.001, 0.3)], detail=64)
    for i in range(5):
        a = math.radians(-56 + 28 * i)
        ball(("pink", "blue", "yellow", "green", "violet")[i], 0.11, (0.93 * math.sin(a), -0.93 * math.cos(a), 0.06), squash=(1, 0.5, 1))
    front(2.2)
    cutout("pictures/rotator/bowl.png", 260, 130, shadow=0.04)


# Eight places. The ring hides their middle, and upright windows show little more than that.

PINK, BLUE, GREEN, YELLOW, ORANGE, VIOLET, RED = "#F79AB8", "#8CB9F5", "#8FDCA4", "#FFDA70", "#FFB36B", "#B9A0F0", "#F5858D"
PASTELS = (PINK, YELLOW, BLUE, GREEN, ORANGE, VIOLET)


def clouds(p, colour=SNOW):
    for x, z, size in ((-8.2, 7.6, 1.5), (-5.0, 9.3, 1.0), (-2.6, 10.0, 0.7), (5.4, 7.4, 1.2), (8.7, 8.9, 1.1)):
        p.hang(cloud(colour), x, z, size, shadow=0)


def stars(p):
    for x, z in scatter(50, 4.5, 10.6):
        p.put(circle(random.uniform(0.02, 0.05), x, z), "#FFF6D8", FLAT, opacity=0.8)
    for x, z in scatter(14, 5, 10.4):
        p.put(moved(star_outline(random.uniform(0.12, 0.22), 0.42, 4, 0.04), x, z), "#FFF1B8", GLOWING)


def land(p, colours, far, near, specks=PASTELS):
    """Three planes of hills, things on the two farther ones, and bits of colour on the nearest."""
    p.put(wavy(3.4, 0.5, 9.5, 2.2), colours[0], 1.0, 0)
    for thing, x, size in far:
        p.stand(thing, x, 3.2 + 0.4 * math.sin(x / 9.5 * math.tau + 2.2), size)
    p.recede(0.22, 1.5)
    p.put(wavy(2.2, 0.3, 13, 4.4), colours[1], 1.0, 0.1)
    for thing, x, size in near:
        p.stand(thing, x, 1.8 + 0.3 * math.sin(x / 13 * math.tau + 4.4), size)
    p.recede(0.06, 0.7)
    p.put(wavy(1.1, 0.18, 15, 1.5), colours[2], 0.9, 0.1)
    for i, (x, z) in enumerate(scatter(30, 0.1, 0.9)):
        p.put(circle(random.uniform(0.05, 0.1), x, z, 0.6), specks[i % len(specks)], shadow=0.1)


def meadow(p):
    clouds(p)
    land(p, ("#C9EFC4", "#A5E3A4", "#86D68C"), ((tree("#93DDA5"), -5.2, 1.5), (tree("rose"), 4.6, 1.3), (tree("#93DDA5"), 8.9, 1.8)),
        ((tree(fruit=RED), 7.6, 3.3), (fence(), 5.2, 0.9), (bush(), -8.6, 1.2), (flower(PINK), -3.9, 1.5), (flower(YELLOW, ORANGE), 3.9, 1.3)))


def shore(p):
    clouds(p)
    for i, colour in enumerate(("#A9DFF3", "#93D5F0", "#7ECBEC", SNOW)):
        p.put(wavy(4.0 - i * 0.6, 0.08, 1.6 + i * 0.5, i * 2), colour, 0.3, 0.06)
        if i == 0:
            p.hang(boat(), 5.2, 3.3, 1.4)
    p.put(wavy(2.0, 0.12, 7), "#FFE7B5", 0.5, 0.08)
    for thing in ((parasol(RED), 8.0, 1.6, 3.4, 6), (castle("#F5D193", ORANGE), 5.4, 1.5, 1.6), (toy_ball(BLUE), -4.4, 1.2, 0.9), (starfish(PINK), -8.4, 0.5, 0.8, 15),
        (starfish(ORANGE), 3.2, 0.6, 0.5)):
        p.stand(*thing)


def sweets(p):
    clouds(p, "#FFEAF3")
    land(p, ("#FFD6E4", "#FFC4D9", "#FDB1CC"), ((lolly(VIOLET), -5.0, 1.7), (lolly(GREEN), 4.5, 1.6), (gum(YELLOW), 8.9, 1.0)),
        ((cupcake(BLUE, SNOW), 7.7, 2.4), (cane(RED), 5.4, 2.2), (gum("mint"), -3.9, 0.9), (gum(ORANGE), 3.8, 0.7)), (SNOW, YELLOW, BLUE, GREEN))


def winter(p):
    for x, z in scatter(60, 3.5, 10.8):
        p.put(circle(random.uniform(0.04, 0.1), x, z), SNOW, FLAT, opacity=0.85)
    land(p, ("#F4F8FF", "#E9F3FD", "#DDEDFA"), ((fir(snow=SNOW), -5.0, 1.7), (fir(snow=SNOW), 4.5, 1.5), (fir(snow=SNOW), 9.1, 1.9)),
        ((house(RED, BARK, CREAM, icing=SNOW), 7.3, 2.6), (fir(snow=SNOW), 5.0, 2.4), (bush(SNOW), -3.9, 0.7)), (SNOW, "#C9DDF5"))


def autumn(p):
    clouds(p)
    land(p, ("#F5DFA6", "#EACB8C", "#DDB878"), ((tree(ORANGE), -5.0, 1.7), (tree(YELLOW), 4.6, 1.6), (fir(), 5.8, 1.5), (tree(RED), 9.0, 1.8)),
        ((tree(ORANGE, RED), 7.8, 3.4), (mushroom(RED), 5.2, 1.5), (mushroom(ORANGE), -3.9, 1.0)), (ORANGE, RED, YELLOW))


def night(p):
    stars(p)
    p.hang(moon(), 7.2, 8.2, 1.4)
    land(p, ("#7C86C9", "#6B78BE", "#5C6AB2"), ((house(VIOLET, BLUE, CREAM, 0.9), -5.0, 1.5), (house(BLUE, PINK, CREAM), 4.6, 1.5), (tree("#7FA8C9"), 8.9, 1.8)),
        ((tent(PINK), 7.2, 2.6), (bush("#7FA8C9"), 4.8, 0.9), (bush("#7FA8C9"), -3.9, 0.8)), ("#FFF1B8",))


def heights(p):
    """High above the clouds."""
    p.hang(rainbow(), 0, 1.4, 8.4, shadow=0)
    for colour, x, z, size in ((YELLOW, 8.3, 4.2, 3.4), (PINK, 6.2, 3.0, 3.0), (GREEN, -8.9, 6.6, 2.0)):
        p.hang(balloon(colour), x, z, size, shadow=0.06)
    for row, colour in enumerate(("#EADFFF", "#FFE4F0", "#FFF6FA")):
        p.recede(0.12, 0.8)
        puffs = [(x * 1.7 + row * 0.6, 2.2 - row * 0.95 + 0.2 * math.sin(x * 2.1 + row), random.uniform(0.85, 1.15)) for x in range(-7, 8)]
        p.put(balls(*puffs) | block(24, 5, 0, -2.9 - row), colour, 0.9, 0.14)


def fair(p):
    clouds(p)
    land(p, ("#CDEBD9", "#B5E3CB", "#F7E3B8"), ((tent(BLUE), -5.2, 1.5), (tree(), 4.5, 1.4), (tent(YELLOW), 8.9, 1.4)),
        ((tent(RED), 7.0, 2.9), (toy_drum(BLUE), 4.7, 1.0), (toy_ball(VIOLET), -3.9, 0.8)))


def painted(place, sky):
    random.seed(place.__name__)
    p = Place(sky, sky)
    place(p)
    return p.pixels


def scene(name, place, frame=USUAL):
    """The sky stays clear, so that the game can colour it; seen before white and before black, every part tells how much it covers."""
    def make():
        Place.frame = frame
        light, dark = painted(place, "#FFFFFF"), painted(place, "#000000")
        cover = np.clip(1 - (light - dark).mean(-1, keepdims=True), 0, 1)
        save(to_image(np.concatenate([dark, cover], -1)), f"pictures/rotator/{name}.webp")
    return recipe(make, name=name)


for number, place in enumerate((meadow, shore, sweets, winter, autumn, night, heights, fair)):
    scene(f"place_{number}", place)


def wheel(rows):
    """With a sugar ring around it, 4.9 units from its middle."""
    def flower(p):
        for count, shift, shape, colours in rows:
            for i in range(count):
                p.put(moved(turned(shape, 360 / count * (i + shift)), 0, 0, 4.9), colours[i % len(colours)], 0.45, 0.2)
        p.put(circle(5.07) - circle(4.73), "#FFFDF6", 0.17, 0.2)
    return flower


for number, rows in enumerate(FLOWERS):
    scene(f"petals_{number}", wheel(rows), Frame(1080, 1080, below=5.4))


@recipe
def sky():
    """Rays around the flower in all but white, which takes any colour."""
    y, x = np.mgrid[0:HEIGHT / 2, 0:WIDTH / 2] * 2 + 1
    across, up = x - WIDTH / 2, HEIGHT * 0.55 - y
    rays = 0.5 + 0.5 * np.tanh(np.cos(np.arctan2(up, across) * 14) * 4)
    far = np.clip(np.hypot(across, up) / 900, 0, 1)
    shade = 0.93 + 0.07 * rays * (1 - far * 0.6) - 0.05 * y / HEIGHT * 0
    image = Image.fromarray((np.repeat(shade[..., None], 3, -1) * 255 + 0.5).astype(np.uint8))
    save(image, "pictures/rotator/sky.webp")


run()
