"""Visitors from space. Each function gives a body, and the middle and size of its face."""
import math

from .parts import *

LAMP = "#FFF6C8"


def lamps(z, radius, deep, count=5):
    angles = [math.radians(130 * (i / (count - 1) - 0.5)) for i in range(count)]
    return [egg(glow(LAMP), radius * math.sin(a), z, 0.036, 0.036, y=-deep * math.cos(a), detail=8) for a in angles]


def yellow():
    """The saucer that everybody knows."""
    rim = egg("#F5A300", 0, -0.2, 0.52, 0.125, 0.36, detail=20)
    return whole(egg("yellow", 0, 0.05, 0.32, 0.35, 0.27, detail=20), rim, egg("yellow", 0, -0.3, 0.24, 0.11, 0.2), *lamps(-0.2, 0.5, 0.35)), (0, 0.15, 0.54)


def pink():
    """A bell on three feet."""
    body = round_part("pink", rounded([(0, -0.24), (0.48, -0.26), (0.44, -0.14), (0.31, -0.06), (0.29, 0.3), (0.14, 0.42), (0, 0.42)]), deep=0.75)
    feet = [egg("white", x, -0.32, 0.105, 0.105, y=y) for x, y in ((-0.28, 0), (0, -0.15), (0.28, 0))]
    return whole(body, *feet, *lamps(-0.2, 0.46, 0.35)), (0, 0.16, 0.52)


def blue():
    """A ball in a slanting ring."""
    ring_ = egg("#CFE6FF", 0, -0.06, 0.55, 0.055, 0.37, detail=22)
    ring_.rotation_euler = (math.radians(28), math.radians(-20), 0)
    return whole(egg("blue", 0, 0, 0.37, 0.38, 0.3, detail=20), ring_), (-0.02, 0.13, 0.56)


def green():
    """Somebody with feelers in a bowl."""
    feelers = [part for s in SIDES for part in (rod("green", (s * 0.12, 0.2), (s * 0.27, 0.42), 0.03), egg("#B5F06B", s * 0.28, 0.43, 0.08, 0.08))]
    bowl = round_part("#1F8A4C", rounded([(0, -0.43), (0.26, -0.42), (0.45, -0.22), (0.4, -0.17), (0, -0.17)]), deep=0.75)
    return whole(egg("green", 0, 0.0, 0.34, 0.29, 0.27, detail=20), *feelers, bowl, *lamps(-0.26, 0.4, 0.3)), (0, 0.09, 0.56)


def orange():
    """A rocket."""
    body = round_part("orange", rounded([(0, -0.36), (0.24, -0.36), (0.35, -0.05), (0.27, 0.26), (0.1, 0.42), (0, 0.42)]), deep=0.85)
    fins = [rod("white", (s * 0.26, -0.17), (s * 0.41, -0.39), 0.11, 0.045) for s in SIDES]
    return whole(body, *fins, rod("white", (0, 0.3), (0, 0.49), 0.165, 0.03), egg(glow(LAMP), 0, -0.39, 0.12, 0.08)), (0, 0.02, 0.54)


def violet():
    """A spinning top with a lamp at each corner."""
    body = flat("violet", soft([(-0.53, 0), (0, -0.5), (0.53, 0), (0, 0.5)], 0.11), 0.46, 0.19)
    pods = [egg("#E9DCFF", x, z, 0.08, 0.08) for x, z in ((-0.45, 0), (0.45, 0), (0, 0.43), (0, -0.41))]
    return whole(body, *pods), (0, 0.06, 0.56)


def neutral():
    """A piece of the moon."""
    body = blob("#A3ADB8", [(0, 0, 0, 0.34), (-0.14, 0, 0.14, 0.24), (0.17, 0, -0.12, 0.24), (0.16, 0, 0.18, 0.17), (-0.17, 0, -0.17, 0.19)],
        fine=0.08, smooth=2)
    craters = [spot("#7F8B99", body, x, z, r, r) for x, z, r in ((-0.16, 0.25, 0.06), (0.17, 0.23, 0.04), (0.2, -0.24, 0.055), (-0.18, -0.23, 0.035))]
    return whole(body, *craters), (0, 0.03, 0.54)


def other(body, kind, face):
    x, z, size = face
    badge = star(glow(LAMP), 0.085, 0.02, (x, 0, z + 0.19 * size + 0.075))
    return whole(twin(body), stick(badge, body, -0.012))


def stand():
    """The top of a small moon, and stars."""
    moon = egg("lilac", 0, -0.24, 1.95, 0.34, 1.1)
    for x, z, r in ((-1.2, -0.25, 0.2), (0.1, -0.33, 0.26), (1.15, -0.22, 0.17)):
        spot("#A98BF0", moon, x, z, r, r * 0.3)
    for x, z, r in ((-1.55, 1.75, 0.24), (-0.95, 2.55, 0.15), (1.5, 1.95, 0.2), (1.0, 2.65, 0.13)):
        star("yellow", r, r * 0.6, (x, 0, z))
