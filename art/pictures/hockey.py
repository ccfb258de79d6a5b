"""Air hockey: the table from straight above, paddles with the heads of friends, pucks, digits and signs. content/pictures/hockey.

A unit is one of the game's own; `WIDE` and `HIGH` are where the ice ends.
"""
import math
import sys
from pathlib import Path

import numpy as np
from PIL import Image

sys.path.insert(0, str(Path(__file__).parents[1]))
from toybox import *
from toybox.flat import cutout, front, lettering
from taptoys.relief import FLAT, GLOWING, Place

WIDE, HIGH, CORNER = 10.92, 16.79, 1.6
MOUTH, POCKET = 7.0, 18.2
TABLE = (25.4, 38)
SCALE = 40  # pixels a unit

PADDLES = [("baby", "blue"), ("cat", "violet"), ("bunny", "green"), ("frog", "yellow"), ("panda", "pink"), ("chick", "red"), ("pig", "sky"), ("bear", "orange")]


def mallet(who, colour):
    """A wide foot, a bright rim, and on its knob a head that looks up."""
    disc(colour, 1, 0.5, bevel=0.2)
    ring(mix(colour, "white", 0.45), 0.83, 0.055, (0, -0.24, 0))
    disc(mix(colour, "ink", 0.12), 0.7, 0.2, (0, -0.22, 0), bevel=0.08)
    if who == "baby":
        baby((0, -0.95, -0.03), 1.34, "laugh")
    else:
        animal(who, (0, -0.9, -0.1 if who in ("bunny", "cat") else -0.03), 1.3 if who != "bunny" else 1.1, "smile")
    front(2.1)
    cutout(f"pictures/hockey/paddle_{PADDLES.index((who, colour)) + 1}.png", 220, shadow=0.012, scale=1.5)


for who, colour in PADDLES:
    recipe(lambda who=who, colour=colour: mallet(who, colour), name=f"paddle_{who}")


def on_ring(count, radius, start=90):
    angles = [math.radians(start + 360 * i / count) for i in range(count)]
    return [(radius * math.cos(a), radius * math.sin(a)) for a in angles]


def star_puck():
    disc("red", 1, 0.5, bevel=0.2)
    ring("white", 0.84, 0.05, (0, -0.24, 0))
    star("yellow", 0.72, 0.3, (0, -0.3, 0))


def laughing():
    head = disc("yellow", 1, 0.6, bevel=0.28)
    face(head, (0, 0.14), 1.5, "laugh")


def doughnut():
    plate("wood", circle(1) - circle(0.24), 0.5, 0.2)
    plate("pink", soft(circle(0.88) | outline([(x, z) for x, z in on_ring(11, 0.94)]), 0.1) - circle(0.33), 0.4, 0.16, at=(0, -0.16, 0))
    for i, (x, z) in enumerate(on_ring(9, 0.6)):
        pill(("yellow", "white", "sky")[i % 3], 0.2, 0.045, (x, -0.37, z), (0, i * 47, 0))


def cookie():
    disc("#E0A35A", 1, 0.5, bevel=0.22)
    for (x, z), r in zip([(0, 0.1), *on_ring(6, 0.62, 20)], (0.17, 0.15, 0.12, 0.16, 0.13, 0.15, 0.12)):
        ball("brown", r, (x, -0.25, z), squash=(1, 0.5, 1))


def melon():
    disc("green", 1, 0.5, bevel=0.2)
    disc("cream", 0.86, 0.3, (0, -0.14, 0), bevel=0.1)
    disc("red", 0.77, 0.3, (0, -0.18, 0), bevel=0.1)
    for i, (x, z) in enumerate(on_ring(8, 0.48)):
        ball("ink", 0.075, (x, -0.34, z), (0, -90 - 45 * i + 90, 0), squash=(0.65, 0.4, 1.1))


def blossom():
    disc("violet", 1, 0.5, bevel=0.2)
    for x, z in on_ring(6, 0.44):
        ball("white", 0.29, (x, -0.26, z), squash=(1, 0.5, 1))
    ball("yellow", 0.27, (0, -0.36, 0), squash=(1, 0.6, 1))


def heart_puck():
    disc("white", 1, 0.5, bevel=0.2)
    ring("pink", 0.84, 0.05, (0, -0.24, 0))
    heart("pink", 0.6, 0.34, (0, -0.3, -0.03))


def button():
    disc("blue", 1, 0.5, bevel=0.2)
    plate(mix("blue", "white", 0.25), circle(0.98) - circle(0.74), 0.3, 0.13, at=(0, -0.2, 0))
    for x, z in on_ring(4, 0.28, 45):
        disc("ink", 0.12, 0.1, (x, -0.24, z), bevel=0.03)


PUCKS = [laughing, star_puck, doughnut, cookie, melon, blossom, heart_puck, button]


def puck(make):
    make()
    front(2.1)
    cutout(f"pictures/hockey/puck_{PUCKS.index(make) + 1}.png", 150, shadow=0.012, scale=2)


for make in PUCKS:
    recipe(lambda make=make: puck(make), name=f"puck_{make.__name__}")


def table_camera(path, width, height):
    front(TABLE[0])
    cutout(path, width, height, shadow=0.006, scale=1)


@recipe
def table():
    """The rail round the ice, with a pocket at either end and the lines that lie on the ice. The ice itself is below, in a colour of the player's choice."""
    hole = rectangle(2 * WIDE, 2 * HIGH, CORNER)
    mouths = [rectangle(2 * MOUTH, 2 * POCKET, 0.9)]
    frame = rectangle(25, 37.6, 3.4) - hole - mouths[0]
    frame = frame.buffer(-0.3, 12).buffer(0.3, 12)
    plate("cream", frame, 1.6, 0.55, at=(0, -1, 0))
    casing = frame - rectangle(23.5, 36.1, 2.7)
    for side, colour in ((-1, "blue"), (1, "violet")):
        plate(colour, casing & rectangle(26, 19, 0, 0, side * 9.5), 1.7, 0.3, at=(0, -1.2, 0))
        well = rectangle(2 * MOUTH, 1.5, 0.5, 0, side * (HIGH + 0.72))
        plate(mix(colour, "white", 0.25), well, 0.1, 0.02, at=(0, 0.3, 0))
        net = stroke([(0, 0), (0, 0)], 0.1)
        for i in range(-9, 10):
            for lean in (-0.75, 0.75):
                net = net | stroke([(i * 0.8 - lean, side * HIGH), (i * 0.8 + lean, side * POCKET)], 0.1)
        plate(mix(colour, "white", 0.75), net & well, 0.06, 0.02, at=(0, 0.2, 0))
        rim = stroke([(-MOUTH - 0.1, side * (POCKET + 0.35)), (MOUTH + 0.1, side * (POCKET + 0.35))], 0.6)
        plate(colour, rim, 0.5, 0.2, at=(0, -1.9, 0))
        for x in (-1, 1):
            ball("red", 0.62, (x * (MOUTH + 0.25), -1.8, side * (HIGH + 0.5)), squash=(1, 0.6, 1))
            star("yellow", 0.72, 0.4, (x * 10.75, -1.9, side * 17.05), turn=(0, x * side * 20, 0))
            for i in range(7):
                ball(("white", "yellow", "pink")[i % 3], 0.34, (x * 11.33, -1.75, side * (1.15 + 2.1 * i)), squash=(1, 0.6, 1))
    table_camera("pictures/hockey/table.webp", 1080, 1616)


@recipe
def ice():
    """White, with the lines of the game: the colour comes in the game."""
    pale, line, red = "#FBFDFF", "#A9CBEC", "#F7A3BA"
    plate(pale, rectangle(26, 39), 0.2, at=(0, 0.4, 0))

    def lay(colour, shape, y=0.27):
        plate(colour, outline(shape) & rectangle(2 * WIDE + 0.2, 2 * HIGH + 0.2), 0.05, 0.01, at=(0, y, 0))
    lay(red, rectangle(2 * WIDE + 1, 0.5), 0.28)
    lay(line, circle(5), 0.27)
    lay("#E6F0FA", circle(4.58), 0.24)
    arm = stroke([(0, 0), (3.5, 0)], 0.5) | stroke([(2.9, 1), (1.9, 0), (2.9, -1)], 0.42)
    flake = arm
    for turn in range(60, 360, 60):
        flake = flake | turned(arm, turn)
    lay("white", flake, 0.21)
    for side in (-1, 1):
        lay("#E3EEF9", circle(7.2, 0, side * HIGH), 0.28)
        lay(red, circle(7.2, 0, side * HIGH) - circle(6.82, 0, side * HIGH))
        for x in (-6.6, 6.6):
            lay(line, circle(1.7, x, side * 6.6) - circle(1.38, x, side * 6.6))
            lay(line, moved(turned(star_outline(0.85), 90), x, side * 6.6))  # upright in a wide window
    front(2 * WIDE + 0.4)
    shoot("pictures/hockey/ice.webp", 920, round(920 * (2 * HIGH + 3.6) / (2 * WIDE + 0.4)), samples=8, ground="white", scale=1)


@recipe
def digits():
    """0 to 7 in a row, flat as the lines on the ice; white, for the game gives them a colour."""
    for i in range(8):
        plate(glow("white"), letters(str(i), 1.25, FONT), 0.02, 0.001, at=(i, 0, 0))
    front(8, 3.5)
    cutout("pictures/hockey/digits.webp", 8 * 260, 330, scale=1)


def round_sign(colour, name, *parts):
    disc(colour, 1, 0.5, bevel=0.2)
    group(*parts, at=(0, -0.4, 0))
    icon_camera(2.12, (0, 0, -0.04), lift=-0.2)
    shoot(f"pictures/hockey/{name}.png", 220, scale=2)


@recipe
def sparks():
    """The switch for effects."""
    round_sign("pink", "sparks", star("yellow", 0.46, 0.26, (-0.08, 0, -0.06)), star("white", 0.2, 0.14, (0.46, 0, 0.4)), star("white", 0.15, 0.12, (-0.5, 0, 0.46)), star("white", 0.15, 0.12, (0.46, 0, -0.42)))


@recipe
def shaking():
    """The switch for vibration: a bell that trembles."""
    bell = [lathe("yellow", [(0, 0.5), (0.13, 0.48), (0.25, 0.36), (0.29, 0.1), (0.33, -0.14), (0.44, -0.28), (0.42, -0.34), (0, -0.34)][::-1]), ball("orange", 0.12, (0, 0, -0.4)), ball("orange", 0.09, (0, 0, 0.54))]
    waves = [plate("white", stroke(arc(r, a - 26, a + 26), 0.09), 0.16, 0.05) for r in (0.58, 0.76) for a in (0, 180)]
    round_sign("green", "shaking", group(*bell, turn=(0, 14, 0)), *waves)


def pad(colour, name, *, size=400):
    plate(colour, rectangle(1.96, 1.96, 0.5), 0.5, 0.2)
    plate(mix(colour, "white", 0.22), rectangle(1.62, 1.62, 0.36), 0.1, at=(0, -0.22, 0))
    icon_camera(2.12, (0, 0, -0.04), lift=-0.2)
    shoot(f"pictures/hockey/{name}.png", size, scale=1.3)


def little_mallet(who, colour, at, size, mood="smile"):
    parts = [disc(colour, 1, 0.4, bevel=0.18), ring("white", 0.84, 0.06, (0, -0.2, 0))]
    parts.append(baby((0, -0.7, 0), 1.2, mood) if who == "baby" else animal(who, (0, -0.7, 0), 1.2, mood))
    return group(*parts, at=at, scale=size)


@recipe
def one():
    """One player: the baby, the puck, and a paddle that moves by itself."""
    little_mallet("baby", "blue", (-0.3, -0.8, -0.3), 0.5, "laugh")
    group(lathe("grey", [(0, -0.5), (0.46, -0.5), (0.55, -0.4), (0.55, 0.22), (0.42, 0.4), (0, 0.42)], detail=48), ball("red", 0.1, (0, 0, 0.66)), tube("grey", [(0, 0, 0.4), (0, 0, 0.62)], 0.04),
          *(ball("ink", 0.1, (s * 0.2, -0.5, 0.06), squash=(1, 0.4, 1.2)) for s in (-1, 1)), plate("white", stroke([(-0.17, -0.24), (0.17, -0.24)], 0.09), 0.1, at=(0, -0.54, 0)), at=(0.5, -0.5, 0.42), scale=0.52)
    pad("sky", "one")


@recipe
def two():
    """Two players, one at each end."""
    little_mallet("baby", "blue", (-0.32, -0.8, -0.3), 0.44, "laugh")
    little_mallet("cat", "violet", (0.32, -0.8, 0.26), 0.44, "laugh")
    pad("yellow", "two")


@recipe
def title():
    lettering("Air", ("blue", "sky", "violet"), 3.4, z=1.72)
    lettering("Hockey", ("pink", "orange", "yellow", "green", "blue", "violet"), 3.4, z=-1.5)
    front(12)
    cutout("pictures/hockey/title.png", 900, 560, shadow=0.018, scale=1.1)


@recipe
def goal():
    ground = lettering("Goal!", ("red", "orange", "yellow", "green", "blue"), 3.4)
    front(ground.bounds[2] - ground.bounds[0] + 0.6)
    cutout("pictures/hockey/goal.png", 720, 330, shadow=0.025, scale=1.1)


@recipe
def keys():
    """The arrows, for the second player of those who have one mouse."""
    for x, z, turn in ((0, 0.56, 0), (-1.1, -0.56, -90), (0, -0.56, 180), (1.1, -0.56, 90)):
        plate("cream", rectangle(1, 1, 0.24, x, z), 0.5, 0.2)
        arrow = soft([(-0.26, -0.02), (0, 0.28), (0.26, -0.02), (0.09, -0.02), (0.09, -0.27), (-0.09, -0.27), (-0.09, -0.02)], 0.03)
        plate("violet", moved(turned(arrow, -turn), x, z), 0.16, 0.06, at=(0, -0.26, 0))
    front(3.4)
    cutout("pictures/hockey/keys.png", 330, 230, shadow=0.03, scale=1.5)


@recipe
def cup():
    """For who has won."""
    body = [lathe("yellow", [(0, -0.5), (0.2, -0.44), (0.42, -0.2), (0.52, 0.16), (0.55, 0.5), (0.5, 0.53), (0.44, 0.46), (0, 0.3)], detail=64),
            cone("yellow", 0.14, 0.09, 0.3, (0, 0, -0.6)), cone("orange", 0.36, 0.3, 0.2, (0, 0, -0.82)), star("white", 0.25, 0.14, (0, -0.5, 0.14))]
    handles = [tube("yellow", [(s * 0.46, 0, 0.34), (s * 0.8, 0, 0.36), (s * 0.74, 0, -0.02), (s * 0.4, 0, -0.16)], 0.075) for s in (-1, 1)]
    group(*body, *handles)
    icon_camera(2.1, (0, 0, -0.15), lift=0.12)
    cutout("pictures/hockey/cup.png", 360, shadow=0.02, scale=1.3)


@recipe
def medal():
    """For who has not: silver, and just as friendly."""
    for s, colour in ((-1, "blue"), (1, "sky")):
        plate(colour, soft([(s * 0.08, -0.1), (s * 0.42, -0.02), (s * 0.62, 0.86), (s * 0.26, 0.86)], 0.03), 0.14, 0.05, at=(0, 0.1 + 0.05 * s, 0))
    coin = disc("grey", 0.56, 0.26, (0, -0.14, -0.34), bevel=0.1)
    ring("white", 0.45, 0.04, (0, -0.28, -0.34))
    face(coin, (0, -0.26), 0.78, "smile")
    icon_camera(2.1, (0, 0, 0), lift=0.12)
    cutout("pictures/hockey/medal.png", 320, shadow=0.02, scale=1.3)


@recipe
def strip():
    """The light on an edge that was hit; its ends are kept when it is stretched."""
    y, x = np.mgrid[-1:1:64j, -1:1:128j]
    outside = np.maximum(np.abs(x) * 2 - 1, 0)
    light = np.clip(1 - np.hypot(outside, y), 0, 1) ** 1.6
    core = np.clip(1 - np.hypot(outside * 2.5, y * 3.4), 0, 1) ** 0.5
    alpha = np.clip(light * 0.75 + core, 0, 1)
    picture = np.concatenate([np.full((64, 128, 3), 255), alpha[..., None] * 255], -1).astype(np.uint8)
    save(Image.fromarray(picture, "RGBA"), "pictures/hockey/strip.png", 0)


@recipe
def arena():
    """Three rows of soft benches behind the table; a unit is 3.52 of the game's."""
    p = Place("#8FBCEB", "#C4E3F7", "#E6F6FC")
    for x, lean in ((-8, 24), (-4.6, 13), (4.6, -13), (8, -24)):
        p.mist(moved(turned([(-0.3, 0), (0.3, 0), (2.2, -9), (-2.2, -9)], lean), x, 11.4), "#FFF8E0", 0.4, 0.35)
    flake = outline(circle(0.09))
    for a in range(0, 180, 60):
        arm = stroke([(-0.5, 0), (0.5, 0)], 0.09) | stroke([(0.24, 0), (0.4, 0.16)], 0.08) | stroke([(0.24, 0), (0.4, -0.16)], 0.08)
        arm = arm | turned(stroke([(0.24, 0), (0.4, 0.16)], 0.08) | stroke([(0.24, 0), (0.4, -0.16)], 0.08), 180)
        flake = flake | turned(arm, a)
    for i, (x, z, size) in enumerate(((-8.6, 7.9, 1.1), (-6.4, 9.2, 0.7), (-4.7, 7.7, 0.8), (4.8, 8.7, 0.9), (6.9, 7.8, 0.8), (8.7, 9.3, 1.1))):
        p.put(moved(turned(flake, i * 17), x, z, size), "#EAF7FF", 0.05, 0.1)
    line = [(x / 4, 10.15 + 0.018 * ((x / 4 + 9.6) % 4.8 - 2.4) ** 2 * 4) for x in range(-40, 41)]
    p.put(stroke(line, 0.06), "white", 0.03, 0.1)
    for i in range(1, 80, 3):
        (x, z), colour = line[i], ("#F79AB8", "#FFDA70", "#8CB9F5", "#8FDCA4", "#B9A0F0")[i // 3 % 5]
        p.put(soft([(x - 0.3, z), (x + 0.3, z), (x, z - 0.72)], 0.05), colour, 0.07, 0.15)
    for top, colour, light in ((6.5, "#A9C8F2", "#C6DCF8"), (4.3, "#B5B2F0", "#D0CFF8"), (2.1, "#F3B4CC", "#FAD2E0")):
        p.put(rectangle(22, 3, 0.1, 0, top - 1.7), colour, 0.2, 0.2)
        for i in range(-8, 9):
            p.put(rectangle(0.16, 1.2, 0.08, i * 1.2, top - 1.1), light, 0.05, 0.05)
        p.put(rectangle(22, 0.46, 0.2, 0, top), light, 0.2, 0.25)
    p.put(rectangle(24, 1.6, 0.1, 0, 0.05), "#DDF1FA", 0.25, 0.25)
    for i in range(-5, 6):
        p.put(circle(0.42, i * 1.9, 0.36, 0.3), "#EEF9FE", 0.05, 0)
    p.save("pictures/hockey/arena.webp")


run()
