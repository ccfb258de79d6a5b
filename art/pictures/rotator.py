"""The turning flower: content/pictures/rotator. Nearly white parts get their colour in the game."""
import sys
from pathlib import Path

sys.path.insert(0, str(Path(__file__).parents[1]))
import numpy as np
from PIL import Image
from taptoys.relief import FLAT, HEIGHT, WIDTH, Place
from taptoys.scenery import *
from toybox.flat import cutout, front

PETALS = 12


@recipe
def petals():
    """A wheel of petals with a sugar ring around it, one unit from its middle."""
    for i in range(PETALS):
        petal = moved(circle(0.2, squash=1.72), 0, 0.58)
        plate(("#FFF3C4", "#FFD9E6")[i % 2], turned(petal, 360 / PETALS * i), 0.1, 0.05, at=(0, 0.06 * (i % 2), 0))
    ring("#FFFDF6", 1, 0.034, at=(0, -0.05, 0), detail=96)
    front(2.2)
    cutout("pictures/rotator/petals.png", 900, shadow=0.008, scale=1)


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


@recipe
def lolly():
    """With a swirl, which the number leaves to be seen at its edge."""
    ball("white", 1, squash=(1, 0.6, 1), detail=48)
    for turn in range(5):
        swirl = [(0.16 + 0.7 * t, math.tau * (turn / 5 + 0.3 * t)) for t in (i / 12 for i in range(13))]
        tube("#D8D8D8", [(r * math.cos(a), -0.6 * math.sqrt(1 - r * r) + 0.04, r * math.sin(a), 0.3 + r) for r, a in swirl], 0.07, soft=False)
    front(2.2)
    cutout("pictures/rotator/lolly.png", 110, shadow=0.03)


@recipe
def stick():
    """Lies along x; as wide as a pixel is high, it is stretched to its length."""
    shade = 0.78 + 0.22 * np.sin(np.linspace(0.5, 2.8, 16))
    image = np.repeat(np.stack([shade, shade, shade, np.ones(16)], -1)[:, None], 16, 1)
    save(Image.fromarray((image * 255).astype(np.uint8), "RGBA"), "pictures/rotator/stick.png")


@recipe
def plaster():
    """Pops up after a miss."""
    disc("rose", 1, 0.5, bevel=0.2)
    heart("red", 0.66, 0.4, (0, -0.3, -0.02))
    plate("peach", soft(turned(rectangle(0.84, 0.24, 0.12), 38) | turned(rectangle(0.84, 0.24, 0.12), -38), 0.02), 0.12, 0.05, at=(0, -0.52, 0.02))
    icon_camera(2.12, (0, 0, -0.04), lift=-0.2)
    cutout("pictures/rotator/plaster.png", 200, scale=2)


def meadow(sky):
    p = Place(sky, sky)
    for x, z, size in ((-8.2, 7.4, 1.6), (-4.9, 9.2, 1.1), (-2.3, 6.7, 0.8), (2.3, 8.3, 0.9), (5.4, 7.2, 1.3), (8.6, 9.0, 1.2)):
        p.hang(cloud(), x, z, size, shadow=0)
    p.put(wavy(3.2, 0.5, 9.5, 2.2), "#C9EFC4", 1.0, 0)
    for x, size in ((-8.4, 1.5), (-6.3, 1.1), (-3.6, 1.3), (3.7, 1.4), (6.0, 1.0), (8.5, 1.6)):
        p.stand(tree("#93DDA5"), x, 3.0 + 0.4 * math.sin(x / 9.5 * math.tau + 2.2), size)
    p.recede(0.25, 1.6)
    p.put(wavy(1.9, 0.3, 13, 4.4), "#A5E3A4", 1.0, 0.1)
    p.recede(0.08, 0.8)
    p.put(wavy(0.9, 0.18, 15, 1.5), "#86D68C", 0.9, 0.1)
    for i, (x, colour) in enumerate(((-9, "#F79AB8"), (-7.6, "#FFDA70"), (-5.8, "#B9A0F0"), (-4.2, "#FFB36B"), (-2.6, "#F79AB8"), (2.5, "#FFDA70"), (4.4, "#8CB9F5"), (5.9, "#F79AB8"), (7.7, "#FFB36B"), (9.1, "#B9A0F0"))):
        p.stand(flower(colour), x, 0.25 + 0.22 * (i % 3), 0.62 + 0.12 * (i % 2))
    return p.pixels


@recipe
def place():
    """The sky stays clear, so that the game can colour it; seen before white and before black, every part tells how much it covers."""
    light, dark = meadow("#FFFFFF"), meadow("#000000")
    cover = np.clip(1 - (light - dark).mean(-1, keepdims=True), 0, 1)
    save(to_image(np.concatenate([dark, cover], -1)), "pictures/rotator/meadow.png")


@recipe
def sky():
    """Rays around the flower in all but white, which takes any colour."""
    y, x = np.mgrid[0:HEIGHT / 2, 0:WIDTH / 2] * 2 + 1
    across, up = x - WIDTH / 2, HEIGHT * 0.55 - y
    rays = 0.5 + 0.5 * np.tanh(np.cos(np.arctan2(up, across) * 14) * 4)
    far = np.clip(np.hypot(across, up) / 900, 0, 1)
    shade = 0.93 + 0.07 * rays * (1 - far * 0.6) - 0.05 * y / HEIGHT * 0
    image = Image.fromarray((np.repeat(shade[..., None], 3, -1) * 255 + 0.5).astype(np.uint8))
    save(image, "pictures/rotator/sky.jpg")


run()
