"""Fish and their friends. Each function gives a body, and the middle and size of its face."""
import math

from .parts import *


def tail(colour, x, z, size=1.0, lean=90):
    """Two lobes that begin at a place and point the way of `lean`."""
    angles = [math.radians(lean + s * 38) for s in SIDES]
    return [egg(colour, x + 0.13 * size * math.sin(a), z + 0.13 * size * math.cos(a), 0.085 * size, 0.17 * size, 0.05, math.degrees(a)) for a in angles]


def yellow():
    """A puffer."""
    angles = [math.radians(a) for a in (-150, -120, -90, -60, -30, 0, 30, 55, 125, 150, 180)]
    spikes = [rod("#F5A300", (0.3 * math.sin(a) - 0.06, 0.3 * math.cos(a)), (0.41 * math.sin(a) - 0.06, 0.41 * math.cos(a)), 0.06, 0.02) for a in angles]
    belly = egg("cream", -0.06, -0.14, 0.315, 0.23, 0.265, y=-0.01, detail=18)
    return whole(egg("yellow", -0.06, 0, 0.36, 0.36, 0.31, detail=20), belly, *spikes, *tail("#F5A300", 0.27, 0, 0.9)), (-0.07, 0.08, 0.62)


def pink():
    """An octopus."""
    arms = [rod("pink", (x * 0.5, -0.12), (x, z), 0.085, 0.07, y) for x, z,
        y in ((-0.4, -0.26, 0), (-0.22, -0.38, -0.1), (0, -0.39, -0.15), (0.22, -0.38, -0.1), (0.4, -0.26, 0))]
    return whole(egg("pink", 0, 0.12, 0.34, 0.33, 0.3, detail=20), *arms), (0, 0.14, 0.6)


def blue():
    """A whale."""
    belly = egg("#CFE6FF", -0.06, -0.2, 0.345, 0.215, 0.25, y=-0.01, detail=18)
    spout = [rod("#BFEFFF", (-0.1, 0.22), (-0.1 + s * 0.12, 0.42 - abs(s) * 0.04), 0.02, 0.05) for s in (-1, 0, 1)]
    end = rod("blue", (0.2, -0.14), (0.38, 0.14), 0.17, 0.055)
    return whole(egg("blue", -0.06, -0.09, 0.4, 0.32, 0.3, detail=20), belly, end, *tail("blue", 0.37, 0.15, 0.85, 5), *spout), (-0.08, -0.02, 0.6)


def green():
    """A turtle."""
    shell = egg("#1F8A4C", 0, 0.02, 0.4, 0.38, 0.2, y=0.1, detail=18)
    plates = [spot("#8FE0A0", shell, 0.3 * math.sin(a), 0.02 + 0.28 * math.cos(a), 0.06, 0.055) for a in (-1.1, -0.55, 0, 0.55, 1.1)]
    flippers = [egg("green", s * x, z, 0.085, 0.16, 0.06, s * lean) for s in SIDES for x, z, lean in ((0.38, -0.1, 105), (0.24, -0.35, 145))]
    return whole(egg("green", 0, -0.09, 0.3, 0.27, 0.24, y=-0.08, detail=18), shell, *plates, *flippers), (0, -0.04, 0.54)


def orange():
    """A clownfish."""
    stripe = egg("white", 0.17, 0, 0.075, 0.262, 0.232, detail=18)
    fins = [egg("#E8600F", 0, 0.3, 0.2, 0.1, 0.05, 15), egg("#E8600F", 0.02, -0.3, 0.13, 0.08, 0.05, -30)]
    return whole(egg("orange", -0.09, 0, 0.4, 0.31, 0.27, detail=20), stripe, *fins, *tail("#E8600F", 0.27, 0, 1.1)), (-0.16, 0.06, 0.54)


def violet():
    """An angelfish."""
    sails = [rod("#A98BF0", (0.02, s * 0.12), (-0.2, s * 0.48), 0.19, 0.035, 0.05) for s in SIDES]
    lips = egg("rose", 0.41, -0.04, 0.055, 0.06)
    return whole(egg("violet", 0.06, 0, 0.35, 0.3, 0.26, detail=20), *sails, lips, *tail("#A98BF0", -0.26, 0, 0.8, -90)), (0.08, 0.06, 0.54)


def neutral():
    """A shell."""
    angles = [math.radians(a) for a in (-48, -24, 0, 24, 48)]
    ribs = [rod("#B4BDC7", (0, -0.28), (0.44 * math.sin(a), 0.5 * math.cos(a) - 0.24), 0.08, 0.135) for a in angles]
    return whole(egg("#A3ADB8", 0, -0.04, 0.32, 0.29, 0.22, detail=16), *ribs, egg("#A3ADB8", 0, -0.33, 0.22, 0.08, 0.14)), (0, 0.0, 0.52)


def other(body, kind, face):
    x, z, _ = face
    pearls = [spot("white", body, x + dx, z + dz, r, r) for dx, dz, r in ((-0.11, 0.18, 0.03), (0, 0.2, 0.04), (0.11, 0.18, 0.03))]
    return whole(twin(body), *pearls)


def stand():
    """Sand, weed and bubbles."""
    egg("#FFE2A8", 0, -0.22, 1.95, 0.3, 1.1)
    for x, high in ((-1.72, 2.0), (-1.45, 2.7), (1.5, 2.5), (1.78, 1.7)):
        tube("#3FC1A0", [(x + 0.12 * math.sin(i * 1.6), 0.6, high * i / 5 - 0.1, 1.2 - i / 7) for i in range(6)], 0.11)
    for x, z, r in ((-1.0, 2.3, 0.14), (-0.85, 2.68, 0.09), (0.95, 2.55, 0.16), (1.25, 2.8, 0.08)):
        egg("#BFEFFF", x, z, r, r)
