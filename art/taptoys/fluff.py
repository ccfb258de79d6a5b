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


def fur(colour, z, wide, high, angles, length=0.1, thick=0.1, y=0.0):
    """A few big locks on both sides of a head, at angles from its top. Many small ones would make all outlines alike."""
    locks = []
    for degrees in angles:
        for s in SIDES if degrees % 180 else (1,):
            x, up = s * math.sin(math.radians(degrees)), math.cos(math.radians(degrees))
            start, end = (0.62 * wide * x, z + 0.62 * high * up), ((wide + length) * x, z + (high + length) * up)
            locks.append(lock(colour, start, end, s * 0.04, thick, y))
    return locks


def yellow():
    """A chick: a drop with a curl on top."""
    body = round_part("yellow", rounded([(0, -0.4), (0.33, -0.38), (0.43, -0.12), (0.3, 0.17), (0.1, 0.34), (0, 0.36)]), deep=0.72, detail=18)
    comb = [lock("yellow", (0, 0.24), (x, z), bend, 0.06, -0.03) for x, z, bend in ((-0.12, 0.45, -0.05), (0, 0.5, 0.04), (0.13, 0.44, 0.05))]
    wings = fur("#FFE27A", -0.13, 0.36, 0.28, (92, 116), 0.09, 0.085, -0.1)
    feet = [egg("orange", s * 0.14, -0.4, 0.1, 0.045, y=-0.14, detail=8) for s in SIDES]
    beak = egg("orange", 0, -0.1, 0.075, 0.045, 0.07, y=-0.3)
    return whole(body, *comb, *wings, *feet, beak), (0, 0.0, 0.58)


def pink():
    """A bunny: half of it is ears."""
    ears = [egg("pink", s * 0.17, 0.23, 0.135, 0.3, 0.1, s * 9, -0.12, detail=12) for s in SIDES]
    inner = [egg("#FFE6EE", s * 0.18, 0.28, 0.072, 0.2, 0.05, s * 9, -0.19) for s in SIDES]
    cheeks = fur("pink", -0.17, 0.33, 0.25, (88, 112, 138), 0.085)
    return whole(egg("pink", 0, -0.17, 0.35, 0.26, 0.28, detail=18), *ears, *inner, *cheeks), (0, -0.11, 0.56)


def blue():
    """A koala: two big round ears with white down."""
    parts = [egg("blue", 0, -0.1, 0.35, 0.32, 0.26, detail=18), egg("#23407A", 0, -0.11, 0.05, 0.065, 0.05, y=-0.26)]
    for s in SIDES:
        parts += [egg("blue", s * 0.27, 0.22, 0.2, 0.2, 0.1, y=-0.12, detail=14), egg("#E4F1FF", s * 0.29, 0.24, 0.125, 0.125, 0.05, y=-0.2, detail=12)]
    return whole(*parts, *fur("#6FABF7", -0.1, 0.35, 0.3, (0, 152, 180), 0.05, 0.08, -0.1)), (0, -0.04, 0.58)


def green():
    """A hedgehog: a pale face in a dark star of spines."""
    angles = [math.radians(28 * i) for i in range(-4, 5)]
    spines = [rod("#1B8743", (0.22 * math.sin(a), 0.22 * math.cos(a) - 0.06), (0.47 * math.sin(a), 0.5 * math.cos(a) - 0.06), 0.135, 0.022) for a in angles]
    spines += fur("#2FA356", -0.1, 0.27, 0.27, (14, 42, 70), 0.07, 0.07, -0.17)
    feet = [egg("#1B8743", s * 0.14, -0.39, 0.09, 0.05, y=-0.14, detail=8) for s in SIDES]
    return whole(egg("#6ADB7F", 0, -0.11, 0.29, 0.28, 0.27, y=-0.04, detail=18), *spines, *feet), (0, -0.04, 0.54)


def orange():
    """A fox: a triangle on its tip, white below."""
    head = flat("orange", fitted(soft([(-0.5, 0.1), (-0.25, 0.36), (0.25, 0.36), (0.5, 0.1), (0, -0.42)], 0.1), 0.86, 0.68), 0.5, 0.2)
    head.location.z = -0.09
    parts = [head]
    for s in SIDES:
        parts += [rod("orange", (s * 0.21, 0.14), (s * 0.32, 0.42), 0.15, 0.03, -0.08), rod("#7A3410", (s * 0.27, 0.3), (s * 0.32, 0.42), 0.07, 0.03, -0.13)]
        parts.append(lock("orange", (s * 0.25, 0.02), (s * 0.47, -0.06), s * 0.03, 0.08, -0.05))
    bib = flat("cream", soft([(-0.37, -0.07), (0, -0.14), (0.37, -0.07), (0, -0.46)], 0.06), 0.3, 0.12, -0.12)
    return whole(*parts, bib), (0, 0.0, 0.58)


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
    return with_bow(body, "#FFE27A" if kind == "violet" else "white", 0, face[1] + 0.2)


def stand():
    """A basket."""
    for row in range(4):
        radius = 1.62 + row * 0.08
        wave = [(radius + 0.05 * math.sin(i * math.tau / 6 + row * math.pi), math.tau * i / 96) for i in range(96)]
        tube(("wood", "#D9A05B")[row % 2], [(r * math.cos(a), r * math.sin(a) * 0.6, row * 0.17 - 0.42) for r, a in wave], 0.11, closed=True)
    egg("rose", 0, -0.05, 1.7, 0.25, 1.0)
