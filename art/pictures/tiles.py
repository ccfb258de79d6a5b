"""The tiles of the two number games: content/pictures/2048 (creatures that grow up) and content/pictures/2048_colour (shapes)."""
import math
import sys
from pathlib import Path

import bpy
from PIL import Image

sys.path.insert(0, str(Path(__file__).parents[1]))
from toybox import *


VIEW = 2.16  # units across


def tile(colour, number):
    """A thick square that tells its number from a corner. Things stand on y = -0.3."""
    box(colour, (2, 0.5, 2), (0, 0.1, 0), bevel=0.24)
    plate(mix(colour, "white", 0.35), rectangle(1.66, 1.66, 0.3), 0.1, at=(0, -0.15, 0))
    digits = len(str(number))
    high = 0.48 if digits < 4 else 0.64 - 0.06 * digits
    width = (0.5 + 0.52 * digits) * high
    plate("white", rectangle(width, high, high / 2), 0.16, at=(0.94 - width / 2, -1.5, -0.6 + high / 2))
    text("ink", str(number), high, 0.06, at=(0.94 - width / 2, -1.6, -0.55 + high / 2))


def take(folder, step, colour, living=None):
    """First the creature alone, as it sits above the board, then on its tile, which it fills."""
    icon_camera(VIEW)
    hero = f"pictures/{folder}/hero_{step:02}.png"
    shoot(hero, 512, colours=0)
    if living:
        fill_tile(living, Image.open(CONTENT / hero))
    save(seated(Image.open(CONTENT / hero)), hero)
    tile(colour, 2 ** step)
    shoot(f"pictures/{folder}/{step:02}.png", 256)


def fill_tile(living, alone):
    left, top, right, bottom = (edge / alone.width * VIEW for edge in alone.getbbox())
    growth = min(1.74 / (right - left), 1.84 / (bottom - top))
    living.location = ((VIEW - left - right) / 2 * growth, 0.55 * (growth - 1), 0.05 - (VIEW - top - bottom) / 2 * growth)
    living.scale = [side * growth for side in living.scale]
    bpy.context.view_layer.update()


def seated(picture):
    """Moves what is seen down to the lower edge."""
    moved_down = Image.new("RGBA", picture.size)
    moved_down.paste(picture, (0, picture.height - picture.getbbox()[3]))
    return moved_down


def egg(size):
    shell = ball("cream", 0.5, (0, -0.5, -0.02), squash=(0.92 * size, 0.8 * size, 1.16 * size))
    face(shell, (0, 0.06), 0.66 * size, "calm")
    for x, z in ((-0.26, 0.34), (0.28, 0.24), (0.02, 0.47)):
        stick(ball("yellow", 1, (x * size, 0, z * size), squash=(0.07 * size, 0.015, 0.07 * size)), shell)


def crown(z, size, colour="yellow"):
    rays = soft([(-0.34, 0), (-0.42, 0.36), (-0.17, 0.2), (0, 0.46), (0.17, 0.2), (0.42, 0.36), (0.34, 0)], 0.04)
    plate(colour, moved(rays, 0, z, size), 0.14, at=(0, -0.72, 0))
    for x, gem in ((-0.18, "pink"), (0, "blue"), (0.18, "green")):
        ball(gem, 0.05 * size, (x * size, -0.8, z + 0.1 * size))


def bow(x, z, size, colour="pink"):
    for side in (-1, 1):
        ball(colour, 0.16 * size, (x + side * 0.15 * size, -0.8, z), (0, side * 25, 0), squash=(1.1, 0.5, 0.8))
    ball(mix(colour, "white", 0.3), 0.08 * size, (x, -0.86, z))


def scarf(colour, size):
    tube(colour, [(-0.36 * size, -0.5, -0.33 * size), (0, -0.82, -0.46 * size), (0.36 * size, -0.5, -0.33 * size)], 0.09 * size)


def dragon(size):
    head = animal("frog", (0, -0.5, -0.06), size, colour="mint")
    for side in (-1, 1):
        cone("cream", 0.07 * size, 0.01, 0.3 * size, (side * 0.14 * size, -0.5, 0.6 * size), (0, side * 14, 0), bevel=0.01)
        plate("orange", soft([(side * 0.42 * size, -0.1), (side * 0.86, 0.26), (side * 0.74, -0.02), (side * 0.82, -0.26)], 0.04), 0.1, at=(0, -0.3, 0))
    return head


def unicorn(size):
    animal("bunny", (0, -0.5, -0.14), size, colour="white")
    lathe("yellow", [(0.001, 0.5), (0.09, 0), (0.075, 0.1), (0.08, 0.13), (0.055, 0.22), (0.06, 0.25), (0.001, 0.5)][1:], (0, -0.72, 0.2 * size))
    for i, colour in enumerate(("pink", "violet", "blue")):
        ball(colour, 0.13, (0.16 + i * 0.16, -0.72, 0.26 - i * 0.13))


# From the egg to the king of all: colour of the tile, then who lives on it.
FAMILY = [
    ("sky", lambda: egg(1.12)),
    ("mint", lambda: animal("chick", (0, -0.5, 0), 1.0)),
    ("rose", lambda: animal("mouse", (0, -0.5, -0.08), 1.02)),
    ("lilac", lambda: animal("bunny", (0, -0.5, -0.24), 1.04)),
    ("peach", lambda: animal("frog", (0, -0.5, -0.04), 1.12)),
    ("blue", lambda: animal("cat", (0, -0.5, -0.1), 1.14, colour="#8F86C9")),
    ("green", lambda: animal("pig", (0, -0.5, 0), 1.2)),
    ("yellow", lambda: animal("fox", (0, -0.5, -0.1), 1.2, "cheeky")),
    ("pink", lambda: (animal("monkey", (0, -0.5, 0), 1.24, "laugh"), scarf("blue", 1.24))),
    ("violet", lambda: (animal("panda", (0, -0.5, -0.04), 1.3), bow(0.4, 0.5, 1.1))),
    ("red", lambda: (animal("lion", (0, -0.5, -0.1), 1.08), crown(0.46, 1.0))),
    ("orange", lambda: (animal("bear", (0, -0.5, -0.08), 1.24), scarf("red", 1.24), crown(0.44, 0.9, "sky"))),
    ("#0FA3A3", lambda: (dragon(1.2), crown(0.42, 0.7))),
    ("#5B3CC4", lambda: (unicorn(1.22), bow(-0.5, 0.3, 0.9, "yellow"))),
    ("#D81E6B", lambda: (baby((0, -0.5, 0), 1.1, "laugh"), crown(0.46, 1.1))),
    ("ink", lambda: (face(star("yellow", 0.98, 0.5, (0, -0.5, 0.02)), (0, 0.1), 0.8, "laugh"), crown(0.66, 0.7, "pink"))),
]


def flower():
    shape = circle(0.3)
    for i in range(6):
        a = math.tau * i / 6
        shape = shape | circle(0.27, 0.38 * math.cos(a), 0.38 * math.sin(a))
    return shape


def polygon(corners, radius=0.62, start=90):
    points = [(radius * math.cos(math.radians(start + 360 * i / corners)), radius * math.sin(math.radians(start + 360 * i / corners))) for i in range(corners)]
    return soft(points, 0.08)


def drop():
    return soft([(0, 0.68), (-0.3, 0.16), (0.3, 0.16)], 0.03) | circle(0.42, 0, -0.14)


def moon():
    return soft(circle(0.62) - circle(0.46, 0.44, 0.14), 0.05)


def cloud():
    return circle(0.3, -0.34, -0.1) | circle(0.4, 0, 0.1) | circle(0.3, 0.36, -0.08) | rectangle(0.8, 0.3, 0.14, 0, -0.24)


def cross():
    return rectangle(0.52, 1.16, 0.16) | rectangle(1.16, 0.52, 0.16)


def sun():
    shape = circle(0.46)
    for i in range(10):
        shape = shape | turned(rectangle(0.2, 0.3, 0.1, 0, 0.52), 36 * i)
    return shape


def butterfly():
    return circle(0.34, -0.34, 0.22) | circle(0.34, 0.34, 0.22) | circle(0.25, -0.26, -0.28) | circle(0.25, 0.26, -0.28) | rectangle(0.16, 0.9, 0.08)


def fish():
    return soft(circle(0.46, -0.12, 0, 0.8) | outline([(0.2, 0), (0.68, 0.36), (0.68, -0.36)]), 0.04)


# Every step has a shape and a colour of its own, so either tells it apart; then where its face is and how wide, on a shape that fills the tile.
SHAPES = [
    ("yellow", circle(0.54), (0, 0.16), 1.2), ("blue", rectangle(0.98, 0.98, 0.2), (0, 0.16), 1.2),
    ("pink", polygon(3, 0.74), (0, 0), 0.86), ("green", star_outline(0.68), (0, 0.1), 0.88),
    ("orange", heart_outline(0.64), (0, 0.2), 1.04), ("violet", polygon(4, 0.72), (0, 0.12), 0.98),
    ("red", flower(), (0, 0.12), 1.06), ("#0FA3A3", moon(), (-0.38, -0.08), 0.72),
    ("#6CCBF5", drop(), (0, -0.08), 0.92), ("#F58BC8", cloud(), (0, 0.06), 0.94),
    ("#6BBF2A", cross(), (0, 0.1), 0.94), ("#1B4F9C", polygon(6, 0.64), (0, 0.16), 1.16),
    ("#E8590C", sun(), (0, 0.1), 0.86), ("#9C36B5", butterfly(), (0, 0.14), 0.98),
    ("#12B5E5", fish(), (-0.2, 0.12), 0.82), ("ink", star_outline(0.74, rays=8), (0, 0.12), 0.9),
]


def creature(step):
    colour, live = FAMILY[step - 1]

    def make():
        live()
        group(*[part for part in bpy.data.objects if part.type in ("MESH", "CURVE", "FONT") and not part.parent], scale=1.17)
        take("2048", step, colour, group(*[part for part in bpy.data.objects if part.type != "LIGHT" and not part.parent]))
    return make


def shape(step):
    colour, form, middle, wide = SHAPES[step - 1]

    def make():
        left, low, right, high = form.bounds
        body = plate(colour, soft(moved(form, 0, 0, 1.76 / max(right - left, high - low)), 0.1), 0.5, 0.2, at=(0, -0.4, 0))
        parts = [body, *face(body, middle, wide, "smile" if step % 5 else "laugh")]
        take("2048_colour", step, mix(colour, "white", 0.55), group(*parts, scale=0.75))
    return make


for number in range(1, 17):
    recipe(creature(number), name=f"creature_{number:02}")
    recipe(shape(number), name=f"shape_{number:02}")

run()
