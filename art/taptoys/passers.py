"""Who passes by behind the vessels, to the right, about a unit long. None has a face: faces are for what can be tapped."""
from .parts import *


def crate():
    """A toy aeroplane."""
    body = rod("red", (0.35, 0), (-0.5, 0.06), 0.2, 0.07)
    wings = [egg("cream", 0.15, z, 0.22, 0.04, 0.6) for z in (-0.12, 0.34)]
    struts = [rod("yellow", (x, -0.12), (x, 0.34), 0.018, y=-0.35) for x in (0.06, 0.24)]
    screw = [egg("yellow", 0.58, 0, 0.03, 0.3, 0.06), egg("cream", 0.58, 0, 0.07, 0.07)]
    return [body, *wings, *struts, *screw, egg("yellow", -0.52, 0.2, 0.09, 0.17, 0.03, -20), egg("ink", 0.25, -0.3, 0.09, 0.09, 0.05, y=-0.15)]


def candy():
    """A cupcake under a balloon."""
    skin = egg("rose", 0, 0.3, 0.42, 0.44, detail=24)
    skin.data.materials.append(surface("cream"))
    for polygon in skin.data.polygons:
        polygon.material_index = int((math.atan2(polygon.center.y, polygon.center.x) / math.tau + 0.5) * 11.999) % 2
    ropes = [rod("cream", (s * 0.27, 0), (s * 0.15, -0.4), 0.014) for s in SIDES]
    cup = round_part("#8FDDD3", rounded([(0, -0.62), (0.13, -0.62), (0.19, -0.4), (0, -0.4)]))
    return [skin, *ropes, cup, egg("white", 0, -0.37, 0.17, 0.09), egg("red", 0, -0.26, 0.05, 0.05)]


def fluff():
    """A butterfly."""
    parts = [rod("#8A5F9E", (0, -0.22), (0, 0.18), 0.045, 0.065, -0.06)]
    for s in SIDES:
        parts += [egg("#FFB36B", s * 0.27, 0.17, 0.2, 0.3, 0.04, s * 50, detail=16), egg("rose", s * 0.2, -0.17, 0.14, 0.21, 0.04, s * 135, detail=16)]
        parts += [egg("cream", s * 0.33, 0.22, 0.09, 0.09, 0.03, y=-0.03), rod("#8A5F9E", (0, 0.2), (s * 0.1, 0.42), 0.01, 0.022, -0.06)]
    return parts


def fish():
    """A submarine."""
    hull = egg("#FFD45E", 0, 0, 0.56, 0.28, detail=20)
    windows = [part for x in (-0.24, 0.02, 0.28) for part in (spot("cream", hull, x, 0.01, 0.1, 0.1),
        egg("sky", x, 0.01, 0.068, 0.068, 0.04, y=abs(x) * 0.11 - 0.28))]
    tower = [rod("orange", (0, 0.2), (0, 0.3), 0.14), rod("cream", (0, 0.4), (0, 0.58), 0.03), rod("cream", (0, 0.58), (0.14, 0.58), 0.03, 0.045)]
    return [hull, *windows, *tower, *(egg("orange", -0.6, s * 0.11, 0.06, 0.13, 0.04, s * -20) for s in SIDES)]


def chatter():
    """Two notes with wings."""
    heads = [egg("#3FC1C9", x, z, 0.15, 0.11, 0.09, -20, detail=14) for x, z in ((-0.22, -0.3), (0.16, -0.22))]
    stems = [rod("#3FC1C9", (x, z), (x, z + 0.55), 0.035) for x, z in ((-0.11, -0.28), (0.27, -0.2))]
    wings = [egg("white", x + s * 0.2, z + k * 0.09, 0.05, 0.18 - abs(k) * 0.03, 0.03, s * (70 - k * 28))
        for s, x, z in ((-1, -0.11, 0.2), (1, 0.27, 0.28)) for k in (-1, 0, 1)]
    return [*heads, *stems, rod("#3FC1C9", (-0.11, 0.25), (0.27, 0.33), 0.065), *wings]


def saucer():
    """A shooting star."""
    streaks = [rod(colour, (0.25, z * 0.5), (end, z), 0.09, 0.025, 0.1) for colour, z, end in (("rose", 0.2, -0.5), ("cream", 0, -0.75), ("sky", -0.2, -0.5))]
    return [star("#FFE27A", 0.36, 0.2, (0.3, 0, 0)), *streaks]
