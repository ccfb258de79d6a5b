"""The chaser and his dog, in parts that swing by themselves. Both look away from the viewer, and stand on y = 0."""
from scipy.interpolate import CubicSpline

from pickups import *
from treats import lollipop

CLOTH, DARK = "#3F63B8", "#2E4A8F"
SIDES = (-1, 1)


def ring(colour, width, deep, y, thick, x=0.0, z=0.0):
    return rod(colour, [(x + math.sin(a) * width / 2, y, z - math.cos(a) * deep / 2) for a in (math.tau * i / 24 for i in range(24))], thick, 6, closed=True)


def soft_line(*points, steps=2):
    """More points on a soft curve through the same ones."""
    across, up = (CubicSpline(range(len(points)), line)(np.linspace(0, len(points) - 1, (len(points) - 1) * steps + 1)) for line in zip(*points))
    return list(zip(across.clip(0), up))


def trunk():
    """A round belly, held by a belt."""
    belly = lathe(CLOTH, soft_line((0, 0), (0.42, 0.04), (0.66, 0.34), (0.68, 0.6), (0.52, 1.0), (0.3, 1.2), (0, 1.24)), (0, 0.42, 0), crease=80).scale(1, 1, 0.9)
    buttons = [ball("yellow", 0.11, (0, y, z)) for y, z in ((1.22, 0.56), (1.02, 0.63), (0.62, 0.57))]
    strap = rod("yellow", [(-0.55, 1.42, 0.0), (-0.48, 1.32, -0.3), (-0.22, 1.2, -0.54), (0.18, 1.08, -0.6), (0.54, 0.97, -0.41), (0.7, 0.88, -0.05)], 0.1, 8)
    return whole(belly, ring("brown", 1.34, 1.2, 0.82, 0.17), box("yellow", (0.28, 0.24, 0.08), (0, 0.82, 0.68), bevel=0.03), *buttons, strap,
                 *(box(DARK, (0.34, 0.26, 0.06), (s * 0.28, 0.62, -0.57), (0, -s * 18, 0), 0.03) for s in SIDES))


def head():
    skull = ball("skin", (0.98, 0.88, 0.9), (0, 2.0, 0))
    ears = [ball("skin", (0.16, 0.24, 0.2), (s * 0.5, 1.97, 0)) for s in SIDES]
    hair = ball("brown", (1.0, 0.84, 0.62), (0, 2.02, -0.18))
    nose = ball("cheek", (0.26, 0.22, 0.26), (0, 1.98, 0.46))
    whiskers = [ball("brown", (0.42, 0.17, 0.2), (s * 0.19, 1.82, 0.42), (0, s * 20, -s * 16)) for s in SIDES]
    eyes = [whole(ball("white", (0.24, 0.3, 0.12), (s * 0.2, 2.14, 0.38)), ball("#1E1414", (0.14, 0.19, 0.08), (s * 0.19, 2.13, 0.44)).coat(GLOSS)) for s in SIDES]
    cap = [lathe(DARK, [(0.46, 0), (0.49, 0.04), (0.5, 0.17, DARK), (0.5, 0.17, CLOTH), *soft_line((0.52, 0.18), (0.67, 0.3), (0.66, 0.42), (0.4, 0.52), (0, 0.54))], (0, 2.3, 0), (-4, 0, 0), crease=70),
           ball("ink", (0.78, 0.08, 0.44), (0, 2.33, 0.36), (4, 0, 0)), slab("yellow", star(0.19), 0.1, (0, 2.56, 0.6), (0, 180, 0), 0.02)]
    return whole(skull, *ears, hair, nose, *whiskers, *eyes, *cap)


def arm(side):
    x = side * 0.56
    sleeve = [(x, 1.42, 0), (x + side * 0.09, 1.3, 0), (x + side * 0.15, 1.17, 0.03), (x + side * 0.17, 1.06, 0.11), (x + side * 0.16, 0.98, 0.22)]
    parts = [rod(CLOTH, sleeve, 0.28, 14), ball(CLOTH, 0.28, sleeve[0], sides=14), ball("white", (0.3, 0.3, 0.32), (x + side * 0.16, 0.96, 0.32), sides=14)]
    if side > 0:
        parts.append(lollipop().scale(0.42).at(x + 0.16, 0.86, 0.4))
    return whole(*parts)


def leg(side):
    x = side * 0.27
    return whole(rod(DARK, [(x, 0.56, 0), (x, 0.2, 0)], 0.34, 14), ball("ink", (0.34, 0.24, 0.54), (x, 0.12, 0.08)))


def dog():
    """Short legs, long ears, and a tail like a drumstick."""
    body = rod("wood", [(0, 0.56, -0.52, 0.42), (0, 0.58, -0.3, 0.54), (0, 0.6, 0.2, 0.56), (0, 0.64, 0.42, 0.4)], 0.5, 18)
    ends = [ball("wood", (0.42, 0.42, 0.4), (0, 0.56, -0.5)), ball("wood", (0.4, 0.4, 0.4), (0, 0.64, 0.4))]
    patch = ball("brown", (0.5, 0.3, 0.5), (0.04, 0.74, -0.2))
    skull = whole(ball("wood", (0.62, 0.56, 0.58), (0, 1.0, 0.6)), ball("cream", (0.36, 0.3, 0.42), (0, 0.9, 0.92)), ball("ink", (0.17, 0.13, 0.12), (0, 0.99, 1.13)).coat(GLOSS),
                  *(ball("#1E1414", (0.1, 0.15, 0.07), (s * 0.15, 1.1, 0.86)).coat(GLOSS) for s in SIDES), ring("red", 0.46, 0.42, 0.8, 0.1, z=0.46))
    made = {"dog": whole(body, *ends, patch), "dog_head": (skull, (0, 0.74, 0.42), "dog"), "dog_tail": (rod("brown", [(0, 0.6, -0.44), (0, 0.9, -0.72), (0, 1.12, -0.74, 0.16)], 0.12, 10), (0, 0.6, -0.44), "dog")}
    for s, side in ((-1, "L"), (1, "R")):
        made[f"dog_ear_{side}"] = (ball("brown", (0.14, 0.46, 0.26), (s * 0.32, 0.94, 0.56), (0, 0, s * 14)), (s * 0.26, 1.16, 0.56), "dog_head")
        for end, z in (("front", 0.3), ("back", -0.42)):
            made[f"dog_{end}_{side}"] = (whole(rod("wood", [(s * 0.17, 0.5, z), (s * 0.17, 0.14, z)], 0.18, 12), ball("cream", (0.2, 0.14, 0.26), (s * 0.17, 0.07, z + 0.04))), (s * 0.17, 0.46, z), "dog")
    return made


def lids():
    """Over his eyes while he sleeps."""
    parts = []
    for s in SIDES:
        parts.append(ball("skin", (0.29, 0.35, 0.2), (s * 0.2, 2.13, 0.41)))
        parts.append(rod("brown", [(s * 0.2 + x, 2.06 - 0.05 * math.cos(x * 14), 0.515 - abs(x) * 0.35) for x in (-0.12, -0.06, 0, 0.06, 0.12)], 0.035, 6))
    return whole(*parts)


def figures():
    things = {"chaser": trunk(), "chaser_head": (head(), (0, 1.62, 0), "chaser")}
    for s, side in ((-1, "L"), (1, "R")):
        things[f"chaser_arm_{side}"] = (arm(s), (s * 0.52, 1.4, 0), "chaser")
        things[f"chaser_leg_{side}"] = (leg(s), (s * 0.27, 0.56, 0), "chaser")
    return things | dog() | {"lids": (lids(), (0, 1.62, 0), None)}


def make():
    write("models/runner/chaser.glb", rounder(figures, big=0.35, sides=20))  # he lands on the glass, right before the viewer
