"""The fourteen blocks. Each is a unit wide and stands around y = 0; its front is at y = -0.25."""
import math

import bpy

from toybox import *

FRONT = -0.25
COLOURS = {
    "blue": "#2458D8", "green": "#35B558", "lblue": "#5CCBF4", "magenta": "#C653E8", "orange": "#FF8C1A", "red": "#EE3D4A", "yellow": "#FFC81E",
}


def moon():
    """Full enough for a face."""
    return soft(circle(0.46) - circle(0.255, 0.335, 0.285), 0.035)


def clover():
    shape = stroke([(0, 0), (0.03, -0.41)], 0.13) | circle(0.2, 0, 0.05)
    for i in range(4):
        a = i * math.tau / 4 + math.pi / 4
        shape = shape | circle(0.22, 0.235 * math.sin(a), 0.235 * math.cos(a) + 0.05)
    return soft(shape, 0.01)


def drop():
    return soft(circle(0.355, 0, -0.105) | outline([(-0.325, 0.03), (0.325, 0.03), (0, 0.51)]), 0.06)


def flower():
    shape = circle(0.3)
    for i in range(6):
        shape = shape | circle(0.17, 0.295 * math.sin(i * math.tau / 6), 0.295 * math.cos(i * math.tau / 6))
    return soft(shape, 0.012)


SIGNS = {
    "blue": moon, "green": clover, "lblue": drop, "magenta": lambda: moved(heart_outline(0.465), 0, -0.02), "orange": flower,
    "red": lambda: soft([(-0.485, 0), (0, 0.495), (0.485, 0), (0, -0.495)], 0.09), "yellow": lambda: moved(star_outline(0.5, 0.66, 5, 0.2), 0, -0.025),
}


def cube(colour, bevel=0.17):
    return box(colour, (0.97, 0.5, 0.97), bevel=bevel)


# The middle between the eyes of each sign, and how large its face is.
FACES = {
    "blue": (-0.1, -0.03, 0.76), "green": (0, 0.12, 0.82), "lblue": (0, -0.05, 0.75), "magenta": (0, 0.09, 0.86), "orange": (0, 0.07, 0.82),
    "red": (0, 0.07, 0.74), "yellow": (0, 0.035, 0.76),
}


def pale(name):
    """Of the cube that carries a sign: stands out from the well, and the sign from it."""
    return mix(COLOURS[name], "white", 0.68 if name == "blue" else 0.5)


def sign(name, mood="smile", front=FRONT):
    """The toy that looks at the player, on something whose front is there."""
    middle = plate(COLOURS[name], SIGNS[name](), 0.16, 0.05, at=(0, front - 0.06, 0))
    x, z, size = FACES[name]
    if mood != "oh":
        return [middle, *face(middle, (x, z), size, mood, wide=0.94)]
    cry = stick(ball("mouth", 1, (x, 0, z - 0.3 * size), squash=(0.11 * size, 0.018 * size, 0.13 * size)), middle)  # seen from afar
    return [middle, cry, *face(middle, (x, z + 0.03), size, "silent", look=(0, 1), wide=0.94)]


def plain(name, mood="smile"):
    cube(pale(name), 0.13)
    sign(name, mood)


def tnt():
    """Three sticks with a band around them, and a spark."""
    for i, x in enumerate((-0.3, 0, 0.3)):
        tube("red" if i % 2 else "#F4606A", [(x, 0.02 * (i % 2) - 0.04, -0.31), (x, 0.02 * (i % 2) - 0.04, 0.2)], 0.165, soft=False)
    box("cream", (0.98, 0.42, 0.36), (0, -0.02, -0.07), bevel=0.1)
    star("orange", 0.17, 0.1, (0, FRONT - 0.02, -0.07), rays=8)
    tube("brown", [(0, 0, 0.34), (0.03, -0.04, 0.4), (0.12, -0.08, 0.42)], 0.035)
    star("yellow", 0.13, 0.1, (0.2, FRONT, 0.37), rays=7)


def tnt_timer():
    """A round bomb whose dial is left free for a number."""
    ball("#4B4670", 0.44, (0, 0, -0.05), squash=(1.06, 0.6, 0.98), detail=64)
    ring("red", 0.29, 0.045, (0, FRONT - 0.03, -0.125))
    disc("#6A638F", 0.28, 0.08, (0, FRONT, -0.125))
    cone("#6A638F", 0.13, 0.13, 0.13, (0, 0, 0.38), bevel=0.03)
    tube("wood", [(0, 0, 0.43), (0.08, -0.06, 0.45), (0.2, -0.12, 0.4)], 0.035)
    star("yellow", 0.13, 0.1, (0.27, FRONT, 0.37), rays=7)


def brick():
    """Heavy: three rows of clay."""
    box("#9C4A38", (0.97, 0.44, 0.97), bevel=0.1)
    for row in range(3):
        z = (row - 1) * 0.3
        for x, width in ((-0.235, 0.44), (0.235, 0.44)) if row % 2 else ((-0.34, 0.23), (0, 0.42), (0.34, 0.23)):
            box(("#E07A55", "#D66B48", "#E88A62")[(row + int(x * 9)) % 3], (width, 0.2, 0.265), (x, FRONT + 0.06, z), bevel=0.055)


def electric():
    cube("#5A35C8")
    plate("#7B5AE6", circle(0.37), 0.05, at=(0, FRONT - 0.01, 0))
    bolt = soft([(0.1, 0.4), (-0.24, -0.04), (-0.03, -0.04), (-0.12, -0.4), (0.24, 0.08), (0.03, 0.08)], 0.022)
    plate("#FFE14A", bolt, 0.13, at=(0, FRONT - 0.06, 0))


def ice():
    cube("#BFEBFA", 0.12)
    plate("#E4F8FF", rectangle(0.74, 0.74, 0.14), 0.05, at=(0, FRONT - 0.01, 0))
    for i in range(3):
        (sin, cos) = (math.sin(i * math.pi / 3), math.cos(i * math.pi / 3))
        tube("#4FAEE0", [(-0.31 * sin, FRONT - 0.05, -0.31 * cos), (0.31 * sin, FRONT - 0.05, 0.31 * cos)], 0.036)
        for side in (-1, 1):
            for lean in (-0.75, 0.75):
                a = i * math.pi / 3 + lean
                tip = (side * 0.17 * sin, side * 0.17 * cos)
                tube("#4FAEE0", [(tip[0], FRONT - 0.05, tip[1]), (tip[0] + side * 0.12 * math.sin(a), FRONT - 0.05, tip[1] + side * 0.12 * math.cos(a))], 0.03)


def random_colour():
    """All colours around a middle."""
    cube("white")
    wheel = ("red", "orange", "yellow", "green", "lblue", "blue", "magenta")
    for i, name in enumerate(wheel):
        start, end = 90 - 360 * i / 7, 90 - 360 * (i + 1) / 7
        plate(COLOURS[name], [(0, 0), *arc(0.4, start, end, steps=10)], 0.1, 0.02, at=(0, FRONT - 0.03, 0))
    star("white", 0.19, 0.12, (0, FRONT - 0.1, 0))


def obstacle():
    """Part of the wall: it neither falls nor goes."""
    box("#8C87A8", (0.995, 0.46, 0.995), bevel=0.07)
    plate("#A9A4C4", rectangle(0.78, 0.78, 0.1), 0.07, at=(0, FRONT + 0.02, 0))
    for x in (-0.27, 0.27):
        for z in (-0.27, 0.27):
            ball("#D5D1E6", 0.065, (x, FRONT - 0.03, z), squash=(1, 0.6, 1))


SPECIALS = {
    "tnt": tnt, "brick": brick, "tnt_timer": tnt_timer, "electric": electric, "random_colour": random_colour, "ice": ice, "obstacle": obstacle,
}


def block(name, mood="smile"):
    """Any block by its name."""
    SPECIALS[name]() if name in SPECIALS else plain(name, mood)


def solid(name, at=(0, 0, 0), size=1.0):
    """A plain block as a cube that stands on its place."""
    return group(box(pale(name), at=(0, 0, 0)), *sign(name, front=-0.5), at=(at[0], at[1], at[2] + size / 2), scale=size)


def pile(at, size, *rows):
    """Cubes in rows from the ground up, by their first letters; a space leaves a gap."""
    names = {name[0]: name for name in COLOURS}
    parts = [solid(names[letter], (x - (len(row) - 1) / 2, 0, z), 0.99) for z, row in enumerate(rows) for x, letter in enumerate(row) if letter != " "]
    return group(*parts, at=at, scale=size)


def figure(at, size, colour="yellow", mood="smile", lean=0, look=(0, 0)):
    """A block that is somebody, with feet and hands."""
    body = box(colour, (1, 0.86, 0.94), (0, 0, 0.6), bevel=0.2)
    feet = [ball(mix(colour, "ink", 0.12), 0.17, (side * 0.26, -0.1, 0.1), squash=(1, 1.2, 0.7)) for side in (-1, 1)]
    hands = [ball(mix(colour, "white", 0.12), 0.13, (side * 0.58, -0.12, 0.78 if mood == "laugh" else 0.52), squash=(1, 1, 1.2)) for side in (-1, 1)]
    return group(body, *face(body, (0, 0.72), 0.86, mood, look=look), *feet, *hands, at=at, scale=size, turn=(0, lean, 0))


def placed(name, x, z, size=1.0):
    """A block as it is played with, somewhere else."""
    before = set(bpy.context.scene.objects)
    block(name)
    return group(*(thing for thing in bpy.context.scene.objects if thing not in before), at=(x, 0, z), scale=size)
