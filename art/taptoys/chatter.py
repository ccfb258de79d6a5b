"""Things that talk. Each function gives a body, and the middle and size of its face."""
import math

from .parts import *


def yellow():
    """A speech bubble."""
    shape = soft(rectangle(0.9, 0.64, 0.28, 0, 0.1) | outline([(-0.26, -0.1), (0.1, -0.1), (-0.36, -0.52)]), 0.04)
    return flat("yellow", shape, 0.4, 0.15), (0, 0.17, 0.64)


def pink():
    """A telephone."""
    body = round_part("pink", rounded([(0, -0.4), (0.43, -0.4), (0.41, -0.2), (0.24, 0.22), (0, 0.22)]), deep=0.66)
    cups = [egg("#FFD3E4", s * 0.32, 0.22, 0.15, 0.13, 0.14, s * 25, -0.1, detail=12) for s in SIDES]
    receiver = [rod("#FFD3E4", (-0.28, 0.33), (0.28, 0.33), 0.08, y=-0.1), *cups]
    return whole(body, *receiver), (0, -0.04, 0.58)


def blue():
    """A microphone."""
    handle = rod("#CFE6FF", (0, -0.15), (0, -0.42), 0.15, 0.09)
    collar = egg("white", 0, -0.2, 0.22, 0.06, 0.2, detail=14)
    return whole(egg("blue", 0, 0.14, 0.36, 0.35, 0.3, detail=20), handle, collar, egg("#CFE6FF", 0, -0.43, 0.22, 0.05, 0.16, detail=12)), (0, 0.2, 0.62)


def green():
    """A parrot."""
    crest = [egg(colour, s * 0.1, 0.4 - abs(s) * 0.03, 0.06, 0.15, lean=s * 35) for s, colour in ((-1, "#B5F06B"), (0, "red"), (1, "#B5F06B"))]
    wings = [egg("#B5F06B", s * x, z, 0.07, 0.17, 0.06, s * lean) for s in SIDES for x, z, lean in ((0.35, -0.02, 55), (0.36, -0.14, 85), (0.31, -0.25, 115))]
    beak = rod("yellow", (0, 0.0), (0, -0.06), 0.055, 0.025, -0.28)
    return whole(egg("green", 0, -0.05, 0.31, 0.37, 0.28, detail=20), *crest, *wings, beak), (0, 0.06, 0.58)


def orange():
    """A bell."""
    profile = rounded([(0, -0.3), (0.48, -0.33), (0.45, -0.22), (0.32, -0.1), (0.28, 0.2), (0.16, 0.36), (0, 0.36)])
    return whole(round_part("orange", profile, deep=0.75), egg("cream", 0, 0.41, 0.08, 0.08), egg("cream", 0, -0.36, 0.1, 0.1)), (0, 0.07, 0.54)


def violet():
    """A wireless."""
    body = box("violet", (0.84, 0.5, 0.6), (0, 0, -0.1), bevel=0.13, steps=fine(3, 8))
    aerials = [part for s in SIDES for part in (rod("#E9DCFF", (s * 0.05, 0.2), (s * 0.22, 0.42), 0.024), egg("#E9DCFF", s * 0.23, 0.43, 0.06, 0.06))]
    knobs = [egg("#E9DCFF", s * 0.43, -0.1, 0.05, 0.14, 0.14) for s in SIDES]
    return whole(body, *aerials, *knobs), (0, -0.02, 0.64)


def neutral():
    """A pillow: the only one that is quiet."""
    corners = [rod("#A3ADB8", (sx * 0.2, sz * 0.17), (sx * 0.37, sz * 0.33), 0.17, 0.045) for sx in SIDES for sz in SIDES]
    return whole(box("#A3ADB8", (0.72, 0.46, 0.64), bevel=0.21, steps=fine(3, 8)), *corners), (0, 0.05, 0.58)


def other(body, kind, face):
    x, z, size = face
    return with_bow(body, "white", x, z - 0.5 * size - 0.06)


def stand():
    """A little stage between curtains."""
    cone("red", 1.9, 1.9, 0.36, (0, 0, -0.2), bevel=0.12, detail=128)
    cone("wood", 1.82, 1.82, 0.12, (0, 0, -0.02), bevel=0.05, detail=128)
    for i in range(20):
        ball(glow("#FFE9A0", 1.1), 0.075, (1.9 * math.cos(math.tau * i / 20), 1.9 * math.sin(math.tau * i / 20), -0.2))
    for s in SIDES:
        note = circle(0.15, squash=0.8) | stroke([(0.11, 0), (0.11, 0.52), (0.3, 0.4)], 0.08)
        plate(("blue", "pink")[s > 0], soft(note, 0.02), 0.12, at=(s * 1.5 - 0.1, 0, 1.85), turn=(0, s * 14, 0))
