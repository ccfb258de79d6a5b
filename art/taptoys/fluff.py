"""Fluffy animals. Each function gives a body, and the middle and size of its face."""
import math

from .parts import *


def furry(colour, z, wide, high, tufts=15, length=0.085, thick=0.075):
    """A head in two rounds of soft tufts."""
    parts = [egg(colour, 0, z, wide, high, 0.29, detail=18)]
    for ring, (reach, y, tint) in enumerate(((0.93, 0.02, 0.0), (0.83, -0.12, 0.1))):
        for i in range(tufts):
            a = math.tau * (i + ring / 2) / tufts
            if ring == 0 or abs(math.cos(a)) > 0.45:
                x, up = wide * reach * math.sin(a), high * reach * math.cos(a)
                swirl = math.degrees(a) + 22 * math.sin(i * 2.3)
                parts.append(egg(mix(colour, "white", tint) if tint else colour, x, z + up, thick, length * (1.15 + 0.2 * math.sin(i * 5)), 0.08, swirl, y, 8))
    return parts


def yellow():
    """A chick."""
    comb = [egg("yellow", s * 0.08, 0.42, 0.045, 0.12, lean=s * 35, detail=8) for s in (-1, 0, 1)]
    feet = [egg("orange", s * 0.14, -0.42, 0.1, 0.045, y=-0.1, detail=8) for s in SIDES]
    beak = egg("orange", 0, -0.06, 0.065, 0.04, 0.07, y=-0.3)
    return whole(*furry("yellow", -0.03, 0.33, 0.34), *comb, *feet, beak), (0, 0.04, 0.6)


def pink():
    """A bunny."""
    ears = [egg("pink", s * 0.17, 0.33, 0.1, 0.25, 0.07, s * 12, detail=12) for s in SIDES]
    inner = [egg("rose", s * 0.18, 0.36, 0.052, 0.16, 0.04, s * 12, -0.05) for s in SIDES]
    return whole(*furry("pink", -0.12, 0.34, 0.28), *ears, *inner), (0, -0.07, 0.58)


def blue():
    """A koala."""
    ears = [egg("blue", s * 0.31, 0.24, 0.19, 0.19, 0.09, y=0.03, detail=14) for s in SIDES]
    inner = [egg("#CFE6FF", s * 0.33, 0.26, 0.115, 0.115, 0.05, y=-0.04) for s in SIDES]
    nose = egg("#23407A", 0, -0.09, 0.045, 0.058, 0.05, y=-0.29)
    return whole(*furry("blue", -0.09, 0.32, 0.3), *ears, *inner, nose), (0, -0.02, 0.6)


def green():
    """A hedgehog."""
    angles = [math.radians(-112 + 28 * i) for i in range(9)]
    spines = [rod("#23934A", (0.26 * math.sin(a), 0.26 * math.cos(a) - 0.05), (0.5 * math.sin(a), 0.5 * math.cos(a) - 0.05), 0.11, 0.022, 0.04) for a in angles]
    return whole(*furry("green", -0.08, 0.3, 0.29, 13, 0.07), *spines), (0, -0.02, 0.58)


def orange():
    """A fox."""
    parts = furry("orange", -0.08, 0.35, 0.29)
    for s in SIDES:
        parts += [rod("orange", (s * 0.19, 0.14), (s * 0.33, 0.44), 0.15, 0.03), rod("cream", (s * 0.22, 0.22), (s * 0.31, 0.39), 0.06, 0.015, -0.08)]
        parts += [rod("cream", (s * 0.28, z), (s * 0.49, z - drop), 0.09, 0.02, -0.08) for z, drop in ((-0.13, 0), (-0.22, 0.07))]
    return whole(*parts), (0, -0.02, 0.6)


def violet():
    """A lamb: a square cloud of wool around a pale face."""
    curls = [(x, z) for x in (-0.28, -0.09, 0.09, 0.28) for z in (-0.27, 0.28)] + [(s * 0.31, z) for s in SIDES for z in (-0.09, 0.1)]
    wool = [egg("violet", x, z, 0.135, 0.135, 0.17) for x, z in curls]
    fringe = [egg(mix("violet", "white", 0.1), x, 0.22 - abs(x) / 4, 0.095, 0.085, y=-0.19) for x in (-0.13, 0, 0.13)]
    return whole(*wool, egg("#E9DCFF", 0, -0.03, 0.3, 0.28, 0.27, detail=18), *fringe), (0, 0.02, 0.54)


def neutral():
    """A ball of wool."""
    body = egg("#A3ADB8", 0, 0, 0.39, 0.39, 0.3, detail=18)
    threads = [egg("#BCC5CE", 0.2 * math.sin(a), 0.2 * math.cos(a), 0.36, 0.17, 0.2, math.degrees(a), detail=12) for a in (0.5, 2.1, 3.7, 5.3)]
    return whole(body, *threads, rod("#BCC5CE", (0.25, -0.3), (0.46, -0.38), 0.03)), (0, 0.03, 0.56)


def other(body, kind, face):
    return with_bow(body, "white", 0.19, face[1] + 0.26, 25)


def stand():
    """A basket."""
    for row in range(4):
        radius = 1.62 + row * 0.08
        wave = [(radius + 0.05 * math.sin(i * math.tau / 6 + row * math.pi), math.tau * i / 96) for i in range(96)]
        tube(("wood", "#D9A05B")[row % 2], [(r * math.cos(a), r * math.sin(a) * 0.6, row * 0.17 - 0.42) for r, a in wave], 0.11, closed=True)
    egg("rose", 0, -0.05, 1.7, 0.25, 1.0)
