"""Fluffy animals. Each function gives a body, and the middle and size of its face."""
import math

from .parts import *


def lock(colour, start, end, bend, thick, y):
    """A lock of fur: full where it begins, with a tip that curls to one side."""
    length = math.dist(start, end)
    profile = [(0, -0.03), (thick, length * 0.4), (thick * 0.62, length * 0.85), (0, length)]
    part = round_part(colour, fine(profile, rounded(profile)), deep=0.7, detail=5)
    for vertex in part.data.vertices:
        vertex.co.x += bend * max(0, vertex.co.z / length) ** 2
    part.location = (start[0], y, start[1])
    part.rotation_euler.y = math.atan2(end[0] - start[0], end[1] - start[1])
    return part


def furry(colour, z, wide, high, locks=16, length=0.085):
    """A head in rounds of fur, combed down on both sides."""
    parts = [egg(colour, 0, z, wide, high, 0.28, detail=18)]
    for ring, (root, tip, y, tint) in enumerate(((0.78, 1.0, 0.03, 0.0), (0.72, 0.86, -0.1, 0.07), (0.66, 0.68, -0.18, 0.16))):
        for i in range(locks):
            a = math.tau * (i + ring / 2) / locks
            if ring == 2 and math.cos(a) < 0.5:
                continue
            x, up, out = math.sin(a), math.cos(a), length * (1 + 0.25 * math.sin(i * 5 + ring))
            ends = (wide * root * x, z + high * root * up), ((wide * tip + out) * x, z + (high * tip + out) * up)
            parts.append(lock(mix(colour, "white", tint) if tint else colour, *ends, math.copysign(0.035, x), 0.078, y))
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
    spines = [rod("#23934A", (0.26 * math.sin(a), 0.26 * math.cos(a) - 0.05), (0.45 * math.sin(a), 0.45 * math.cos(a) - 0.05), 0.11, 0.03, 0.04)
        for a in angles]
    return whole(*furry("green", -0.08, 0.3, 0.29, 14, 0.06), *spines), (0, -0.02, 0.58)


def orange():
    """A fox."""
    parts = furry("orange", -0.08, 0.35, 0.29)
    for s in SIDES:
        parts += [rod("orange", (s * 0.19, 0.14), (s * 0.33, 0.44), 0.15, 0.03), rod("cream", (s * 0.22, 0.22), (s * 0.31, 0.39), 0.06, 0.015, -0.08)]
        parts += [rod("cream", (s * 0.28, z), (s * 0.44, z - drop), 0.085, 0.03, -0.08) for z, drop in ((-0.13, 0), (-0.22, 0.07))]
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
    turns = [(a, out) for a in (0.5, 2.5, 4.2) for out in (0.24, 0.32)]
    threads = [egg("#C9D1D9", out * math.sin(a), out * math.cos(a), 1.08 * math.sqrt(0.152 - out * out),
        0.035, 0.85 * math.sqrt(0.152 - out * out), math.degrees(a), detail=14)
               for a, out in turns]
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
