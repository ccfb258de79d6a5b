"""The pillows that walk at the baby. They look towards -z and stand on y = 0; a metre is a unit of the game.

Feet, wings and helmet are parts of their own, which the game moves.
"""
import numpy as np
from shapely.geometry import Point
from solid import *

PINS = ("yellow", "blue", "white", "green", "orange", "violet")


def cushion(colour, width, height, thick, piping, steps=12, pinch=0.14, at=(0, 0, 0)):
    """Two puffed sheets of cloth with a cord round their seam; the corners stick out a little."""
    line = np.sin(np.linspace(-1, 1, steps + 1) * math.pi / 2)
    u, v = np.meshgrid(line, line)
    x, y = u * (1 - pinch * (1 - v * v)) * width / 2, v * (1 - pinch * (1 - u * u)) * height / 2
    puff = (np.clip((1 - u ** 2) * (1 - v ** 2), 0, 1) ** 0.42) * thick / 2
    sides = []
    for side in (-1, 1):
        grid = np.stack([x, y, side * puff], -1)
        normals = np.cross(np.gradient(grid, axis=0), np.gradient(grid, axis=1))
        normals *= np.where(normals[..., 2:] * side < 0, -1, 1)
        normals[puff < 1e-6] += (0, 0, side * 1e-4)
        n = steps + 1
        quads = [(i * n + j, (i + 1) * n + j, (i + 1) * n + j + 1, i * n + j + 1) for i in range(steps) for j in range(steps)]
        sides.append(outwards(Solid(grid, normals, [t for a, b, c, d in quads for t in ((a, b, c), (a, c, d))], colour)))
    rim = [*[(x[0, j], y[0, j], 0) for j in range(steps)], *[(x[i, -1], y[i, -1], 0) for i in range(steps)],
           *[(x[-1, j], y[-1, j], 0) for j in range(steps, 0, -1)], *[(x[i, 0], y[i, 0], 0) for i in range(steps, 0, -1)]]
    tassels = [ball(piping, 0.1, (s * width / 2, t * height / 2, 0), sides=7) for s in (-1, 1) for t in (-1, 1)]
    return whole(*sides, rod(piping, rim, 0.055, 5, closed=True), *tassels).at(*at)


def face(y, z, size=1.0, mood="smile", apart=0.15):
    """Big eyes with a glint, pink cheeks and a mouth."""
    parts = []
    for s in (-1, 1):
        eye = [ball("white", (0.2, 0.23, 0.09), sides=20), ball("#1E1414", (0.13, 0.165, 0.07), (s * -0.012, -0.005, -0.03), sides=20).coat(GLOSS),
               ball("white", (0.045, 0.05, 0.03), (0.022, 0.04, -0.066), sides=10).coat(GLOW)]
        if mood == "cross":
            eye.append(box("ink", (0.22, 0.045, 0.05), (0, 0.13, -0.03), (0, 0, s * -20)))
        parts.append(whole(*eye).at(s * apart, 0, 0))
        parts.append(ball("cheek", (0.1, 0.06, 0.04), (s * (apart + 0.12), -0.11, 0.012), sides=8))
    bend = 0.05 if mood == "smile" else -0.04
    parts.append(rod("ink", [(0.075 * i / 3, -0.13 - bend * (1 - (i / 3) ** 2), -0.022) for i in range(-3, 4)], 0.032, 5))
    return whole(*parts).scale(size).at(0, y, z)


def foot(colour, side, apart=0.17, length=0.1):
    leg = whole(rod(colour, [(0, 0, 0), (0, -length, 0)], 0.09, 10), ball(colour, (0.19, 0.13, 0.27), (0, -length - 0.03, -0.05), sides=14))
    return leg.at(side * apart, length + 0.09, 0), (side * apart, length + 0.09, 0), "Body"


def feet(colour, **more):
    return {"FootL": foot(colour, -1, **more), "FootR": foot(colour, 1, **more)}


def body(solid):
    return {"Body": solid}


def square():
    cloth = cushion("blue", 0.84, 0.76, 0.46, "cream", at=(0, 0.52, 0))
    return body(whole(cloth, face(0.55, -0.215))) | feet("cream")


def heart():
    """A heart, puffed like a cushion."""
    t = np.linspace(0, math.tau, 60, endpoint=False)
    x, y = np.sin(t) ** 3 * 0.46, (13 * np.cos(t) - 5 * np.cos(2 * t) - 2 * np.cos(3 * t) - np.cos(4 * t)) / 16 * 0.42 + 0.03
    rings = [(math.cos(a), math.sin(a) * 0.22) for a in np.linspace(0, math.pi / 2, 6)]
    sides = []
    for side in (-1, 1):
        grid = np.array([[(px * r, 0.03 + (py - 0.03) * r, side * z) for px, py in zip([*x, x[0]], [*y, y[0]])] for r, z in rings])
        normals = np.cross(np.gradient(grid, axis=0), np.gradient(grid, axis=1))
        normals *= np.where(normals[..., 2:] * side < 0, -1, 1)
        normals[-1] = (0, 0, side)
        n = grid.shape[1]
        quads = [(i * n + j, (i + 1) * n + j, (i + 1) * n + j + 1, i * n + j + 1) for i in range(len(rings) - 1) for j in range(n - 1)]
        sides.append(outwards(Solid(grid, normals, [k for a, b, c, d in quads for k in ((a, b, c), (a, c, d))], "pink")))
    cloth = whole(*sides, rod("cream", [(px, py, 0) for px, py in zip(x, y)], 0.05, 5, closed=True))
    return body(whole(cloth.at(0, 0.56, 0), face(0.6, -0.2, apart=0.14))) | feet("cream", apart=0.12, length=0.12)


def king():
    """A round velvet cushion with a crown."""
    cloth = whole(ball("violet", (0.86, 0.7, 0.56), (0, 0.5, 0), sides=16), rod("yellow", [(0.43 * math.cos(a), 0.5 + 0.35 * math.sin(a), 0) for a in np.arange(20) * math.tau / 20], 0.06, 5, closed=True))
    points = [(-0.2, 0), (0.2, 0), (0.25, 0.24), (0.11, 0.13), (0, 0.28), (-0.11, 0.13), (-0.25, 0.24)]
    crown = whole(slab("yellow", points, 0.16, (0, 0.82, 0), bevel=0.03), *(ball("red", 0.07, (px, 0.82 + py + 0.02, 0), sides=7) for px, py in ((-0.25, 0.24), (0, 0.28), (0.25, 0.24))))
    return body(whole(cloth, crown, face(0.53, -0.265))) | feet("yellow")


def wing(side):
    """Three long feathers."""
    feathers = [ball("white", (0.46 - 0.09 * i, 0.13, 0.07), (side * (0.2 - 0.04 * i), 0.05 - 0.1 * i, 0), (0, 0, side * (24 - 22 * i)), 9) for i in range(3)]
    hinge = (side * 0.36, 0.64, 0.06)
    return whole(*feathers).at(*hinge), hinge, "Body"


def flapping():
    cloth = cushion("mint", 0.78, 0.66, 0.44, "white", at=(0, 0.55, 0))
    return body(whole(cloth, face(0.58, -0.205))) | {"WingL": wing(-1), "WingR": wing(1)} | feet("orange", apart=0.14, length=0.05)


def helmet():
    """A cooking pot with two handles, worn upside down."""
    pot = lathe("red", [(0.46, 0), (0.48, 0.03), (0.42, 0.06), (0.40, 0.26), (0.33, 0.34), (0, 0.36)], sides=16, crease=60)
    rim = rod("cream", [(0.45 * math.cos(a), 0.03, 0.45 * math.sin(a)) for a in np.arange(18) * math.tau / 18], 0.07, 5, closed=True)
    handles = [rod("cream", [(s * 0.4, 0.1, -0.1), (s * 0.55, 0.12, -0.06), (s * 0.55, 0.12, 0.06), (s * 0.4, 0.1, 0.1)], 0.07, 6) for s in (-1, 1)]
    return whole(pot, rim, *handles)


def potted():
    cloth = cushion("orange", 0.84, 0.74, 0.46, "cream", at=(0, 0.5, 0))
    hinge = (0, 0.74, 0)
    return body(whole(cloth, face(0.47, -0.22))) | {"Helmet": (helmet().at(*hinge), hinge, "Body")} | feet("cream")


def pincushion():
    """A fat tomato full of pins. Nobody wants to touch that."""
    cloth = ball("red", (0.88, 0.72, 0.8), (0, 0.48, 0), sides=18)
    leaf = slab("green", [(0.3 * (1 if i % 2 == 0 else 0.4) * math.cos(i * math.pi / 5), 0.3 * (1 if i % 2 == 0 else 0.4) * math.sin(i * math.pi / 5)) for i in range(10)], 0.05, (0, 0.845, 0), (90, 0, 0), bevel=0.02)
    pins, number = [], 0
    for tilt, count, start in ((16, 3, 0.4), (44, 8, 0.0), (72, 10, 0.3), (98, 10, 0.0)):
        for i in range(count):
            around = start + math.tau * i / count
            way = np.array((math.sin(math.radians(tilt)) * math.cos(around), math.cos(math.radians(tilt)), math.sin(math.radians(tilt)) * math.sin(around)))
            if way[2] < -0.5 and tilt > 60:
                continue  # its face
            root = way * (0.42, 0.34, 0.38) + (0, 0.48, 0)
            tip = root + way * 0.24
            pins += [rod("grey", [root, tip], 0.03, 4), ball(PINS[number % len(PINS)], 0.11, tip, sides=7)]
            number += 1
    return body(whole(cloth, leaf, *pins, face(0.47, -0.385, mood="cross"))) | feet("green")


def weapon():
    """What the baby swings: a long pillow held at one end."""
    return {"Weapon": cushion("yellow", 0.5, 0.86, 0.26, "white", steps=10, at=(0, 0.4, 0))}


def make():
    for name, thing in {"square": square, "heart": heart, "king": king, "flapping": flapping, "potted": potted, "pincushion": pincushion, "weapon": weapon}.items():
        write(f"models/bounce/{name}.glb", thing())
