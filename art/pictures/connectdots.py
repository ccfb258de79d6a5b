"""Connect-the-dots: its figures in colour, its three worlds, pegs and thread. content/pictures/connectdots."""
import sys
from pathlib import Path

import numpy as np
from PIL import Image, ImageDraw

sys.path.insert(0, str(Path(__file__).parents[1]))
from toybox import *
from toybox.flat import cutout, front
from connectdots.figures import WORLDS
from taptoys.relief import FLAT, GLOWING, HEIGHT, UNIT, WIDTH, Place, in_both_shapes
from taptoys.scenery import SNOW, bush, cloud as painted_cloud, fir, flower as painted_flower, house as painted_house, moon, parasol, sun, toy_ball, tree as painted_tree, wavy

HALF, SIZE = 4.7, 600  # half the width of what a figure's picture shows, in the figures' units, and its pixels
MIDDLE = 5.4  # of a painted place
INK = "#4A2C2A"


def eyes(x, z, size):
    for side in (-1, 1):
        at = x + side * 0.27 * size
        yield circle(0.2 * size, at, z, 1.15), "white", 0.06
        yield circle(0.13 * size, at + side * -0.012 * size, z - 0.01 * size, 1.15), INK, FLAT
        yield circle(0.05 * size, at - 0.045 * size, z + 0.07 * size), "white", FLAT
        yield circle(0.025 * size, at + 0.045 * size, z - 0.07 * size), "white", FLAT


def face(x, z, size):
    yield from eyes(x, z + 0.1 * size, size)
    for side in (-1, 1):
        yield circle(0.11 * size, x + side * 0.55 * size, z - 0.16 * size, 0.75), "#FF8E9A", FLAT
    yield stroke(arc(0.16 * size, 200, 340, x, z - 0.1 * size), 0.055 * size), INK, FLAT


def extra(kind, colour, *values):
    if kind == "circle":
        radius, x, z = values
        return circle(radius, x, z), colour
    if kind == "ellipse":
        width, height, x, z = values
        return circle(width, x, z, height / width), colour
    if kind == "box":
        width, height, x, z = values
        return rectangle(width, height, 0.2, x, z), colour, 0.12
    if kind == "ring":
        radius, width, x, z = values
        return circle(radius, x, z) - circle(radius - width, x, z), colour
    if kind == "area":
        return soft(values[0], 0.12), colour, 0.14
    if kind == "stroke":
        return stroke(*values), colour
    radius, x, z = values
    return moved(star_outline(radius) if kind == "star" else heart_outline(radius), x, z), colour


def painted(figure, paper):
    p = Place(paper)
    shapes = [(soft(outline([figure.dots[dot] for dot in area]).buffer(0.16), 0.2), colour, 0.5) for colour, area in figure.parts]
    for one in figure.extras:
        shapes += eyes(*one[1:]) if one[0] == "eyes" else [extra(*one)]
    if figure.face:
        shapes += face(*figure.face)
    for shape, colour, *roundness in shapes:
        p.put(moved(shape, 0, MIDDLE), colour, *roundness, shadow=0 if roundness == [FLAT] else 0.2)
    reach = int(HALF * UNIT)
    return p.pixels[HEIGHT // 2 - reach:HEIGHT // 2 + reach, WIDTH // 2 - reach:WIDTH // 2 + reach]


def cut_out(paint):
    """Painted on black and on white, so that the difference tells what shines through."""
    dark, light = paint("#000000"), paint("#FFFFFF")
    cover = 1 - np.clip((light - dark).mean(-1, keepdims=True), 0, 1)
    return to_image(np.concatenate([dark, cover], -1))


for figure in (figure for world in WORLDS.values() for figure in world):
    @recipe(name=figure.picture)
    def _(figure=figure):
        save(cut_out(lambda paper: painted(figure, paper)).resize((SIZE, SIZE), Image.LANCZOS), f"pictures/connectdots/{figure.picture}.png")


def seeds(count, low, high):
    """Places all over the width that keep their distance."""
    return [(-9.4 + 18.8 * (i + 0.5) / count, low + (high - low) * (i * 0.618 % 1)) for i in range(count)]


def place(paint):
    recipe(lambda: in_both_shapes(paint, f"connectdots/{paint.__name__}"), name=paint.__name__)


@place
def place_1():
    """A meadow in the morning. On the right, in all three, the game has its clock, stars and buttons: nothing stands there."""
    p = Place("#8FD3F2", "#CDEFFA", "#F6FBEF")
    for x, z, size in ((-5.4, 7.0, 0.9), (5.7, 9.9, 1.0), (9.3, 6.6, 0.9)):
        p.hang(painted_cloud(), x, z, size, shadow=0)
    p.put(wavy(4.4, 0.6, 10, 2.2), "#C2EBC6", 1.0, 0)
    for x, size in ((-9.0, 1.6), (-6.2, 1.3), (6.3, 1.5), (8.8, 1.8)):
        p.stand(painted_tree("#9ADBA4"), x, 4.1, size)
    p.recede(0.3, 1.8)
    p.hang(sun(), -5.95, 9.3, 1.25, shadow=0)
    p.put(wavy(3.1, 0.35, 13, 0.6), "#A9E2AE", 1.0, 0.1)
    p.stand(painted_house(SNOW, "#F79AB8", "#8CB9F5"), 5.7, 2.8, 1.35)
    p.stand(bush("#86D39A"), 9.4, 2.5, 1.0)
    p.stand(bush("#86D39A"), -9.3, 2.6, 1.2)
    for i, (x, z) in enumerate(seeds(26, 0.2, 2.1)):
        p.stand(painted_flower(("#F79AB8", "#FFDA70", "#FFFFFF")[i % 3]), x, z, 0.3 + 0.1 * (i % 3))
    return p


@place
def place_2():
    """A beach at noon."""
    p = Place("#7FCFF0", "#C4EDF9", "#EAF9FB")
    for x, z, size in ((-5.7, 9.6, 1.0), (5.7, 9.9, 0.9), (9.3, 6.9, 0.8)):
        p.hang(painted_cloud(), x, z, size, shadow=0)
    for level, (z, colour) in enumerate(((5.4, "#8BD8EE"), (4.7, "#76CDEA"), (4.0, "#63C1E4"))):
        p.put(wavy(z, 0.07, 2.3 + level * 0.5, level * 1.7), colour, 0.4, 0.05)
    for x, sail, size in ((-7.6, "#F79AB8", 1.3), (8.0, "#FFDA70", 1.1)):
        p.hang([(soft([(-0.6, 0.2), (0.6, 0.2), (0.4, -0.1), (-0.4, -0.1)], 0.05), "#FBFDFF"), (soft([(0.04, 0.28), (0.5, 0.28), (0.04, 1.2)], 0.04), sail)], x, 4.9, size)
    p.recede(0.22, 1.4)
    p.put(wavy(3.3, 0.22, 12, 1.4), "#FFFFFF", 0.3, 0.05)
    p.put(wavy(3.15, 0.22, 12, 1.4), "#FBE3AE", 1.2, 0.05)
    p.stand(parasol("#F79AB8"), 5.9, 0.7, 1.9)
    p.stand(toy_ball("#8CB9F5"), 9.0, 0.7, 0.8)
    for i, (x, z) in enumerate(seeds(22, 0.2, 2.5)):
        if i % 4 == 0:
            p.put(moved(star_outline(0.19), x, z), "#FF9F8C", shadow=0.15)
        else:
            p.put(circle(0.06 + 0.03 * (i % 3), x, z, 0.6), ("#F5CF8C", "#FFF3D6", "#EDB9A0")[i % 3], shadow=0.12)
    return p


@place
def place_3():
    """A clear night."""
    p = Place("#3A3F94", "#6C63BE", "#B49BE0")
    for i, (x, z) in enumerate(seeds(70, 4.6, 10.6)):
        p.put(circle(0.02 + 0.012 * (i % 3), x, z), "#FFF6D8", FLAT, opacity=0.8)
    for x, z, size in ((-8.6, 7.2, 0.2), (5.5, 9.8, 0.16), (6.2, 8.2, 0.18), (9.0, 6.6, 0.2), (-5.4, 6.3, 0.13), (7.7, 10.1, 0.14)):
        p.put(moved(star_outline(size, 0.45, 5, 0.05), x, z), "#FFF1B8", GLOWING)
    p.hang(moon(), -5.9, 9.5, 1.1, shadow=0)
    p.put(wavy(4.2, 0.6, 10, 0.6), "#7C70C6", 1.0, 0)
    for x, size in ((-9.1, 2.0), (-7.4, 1.5), (-5.7, 1.7), (6.0, 1.6), (7.5, 2.1), (9.2, 1.7)):
        p.stand(fir("#5F62B4"), x, 3.9, size)
    p.recede(0.25, 1.7)
    p.put(wavy(2.9, 0.3, 13, 3.0), "#6E78C9", 1.0, 0.1)
    for i, (x, z) in enumerate(seeds(24, 0.3, 2.1)):
        p.put(circle(0.05, x, z), "#FFF3A8", GLOWING)
    return p


def medal(number, *figures):
    """A round view of a world with some of its figures, for the pages where it is chosen."""
    rim = cut_out(lambda paper: disc_on(paper)).resize((560, 560), Image.LANCZOS)
    place = Image.open(CONTENT / f"pictures/connectdots/place_{number}.webp").convert("RGBA")
    left = 2240 - 830 if number != 2 else 2240 - 840
    view = place.crop((left, 190, left + 830, 1020)).resize((486, 486), Image.LANCZOS)
    mask = Image.new("L", (486 * 4, 486 * 4))
    ImageDraw.Draw(mask).ellipse((0, 0, 486 * 4 - 1, 486 * 4 - 1), 255)
    rim.paste(view, (37, 37), mask.resize((486, 486), Image.LANCZOS))
    for name, x, y, size in figures:
        toy = Image.open(CONTENT / f"pictures/connectdots/{name}.png").convert("RGBA").resize((size, size), Image.LANCZOS)
        rim.alpha_composite(toy, (x - size // 2, y - size // 2))
    save(rim, f"pictures/connectdots/world_{number}.png")


def disc_on(paper):
    p = Place(paper)
    p.put(circle(4.5, 0, MIDDLE), "#FFF6E3", 0.5, shadow=0.25)
    reach = int(HALF * UNIT)
    return p.pixels[HEIGHT // 2 - reach:HEIGHT // 2 + reach, WIDTH // 2 - reach:WIDTH // 2 + reach]


@recipe
def worlds():
    medal(1, ("house", 150, 330, 210), ("cat", 330, 380, 250))
    medal(2, ("duck", 210, 370, 250), ("whale", 380, 250, 200))
    medal(3, ("rocket", 330, 210, 210), ("unicorn", 220, 360, 270))


@recipe
def peg():
    """A dot: white letters stand on it."""
    disc("#FF8C1A", 0.5, 0.34, bevel=0.15)
    disc("#FFB04A", 0.36, 0.1, (0, -0.16, 0), bevel=0.045)
    front(1.12)
    cutout("pictures/connectdots/peg.png", 160, shadow=0.03, scale=2)


@recipe
def ladybird():
    """Pulls the thread. Seen from above, its head at the top."""
    body = ball("red", 0.5, (0, 0, -0.1), squash=(0.92, 0.5, 1.0), detail=48)
    for x, z, r in ((-0.24, 0.05, 0.09), (0.24, 0.05, 0.09), (-0.2, -0.32, 0.08), (0.2, -0.32, 0.08)):
        stick(ball("ink", 1, (x, 0, z), squash=(r, 0.03, r)), body)
    stick(tube("ink", [(0, 0, 0.3), (0, 0, -0.55)], 0.02, soft=False), body)
    head = ball("ink", 0.27, (0, -0.02, 0.42), squash=(1.15, 0.7, 0.8), detail=40)
    for side in (-1, 1):
        stick(ball("white", 1, (side * 0.13, 0, 0.47), squash=(0.09, 0.04, 0.1)), head)
        ball("ink", 0.045, (side * 0.13, -0.26, 0.49))
        tube("ink", [(side * 0.1, 0, 0.58), (side * 0.2, 0, 0.78)], 0.025, soft=False)
        ball("ink", 0.05, (side * 0.2, 0, 0.79))
    front(1.75, 0, 0.08)
    cutout("pictures/connectdots/ladybird.png", 192, shadow=0.03, scale=2)


@recipe
def light():
    """Below the dot where the path ends."""
    size = 192
    x, y = np.meshgrid(*[(np.arange(size) + 0.5) / size * 2 - 1] * 2)
    away = np.hypot(x, y)
    alpha = np.clip(1 - away, 0, 1) ** 1.4 * 0.95
    colour = np.broadcast_to(np.array([255, 205, 60]), (size, size, 3))
    save(Image.fromarray(np.dstack([colour, alpha * 255]).astype(np.uint8), "RGBA"), "pictures/connectdots/glow.png", colours=0)


run()
