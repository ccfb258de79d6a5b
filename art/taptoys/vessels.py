"""What holds the pieces: open above, 7.5 high inside, its middle on the ground. Each function gives the parts and the inner wall.

The wall is a line of (x, z) from the right end of the floor up to the rim; the game builds its colliders from it.
"""
import math

import bpy

from toybox.shapes import _place
from .parts import *

HALF, RIM, BACK = 3.6, 7.5, 0.66
STRAIGHT = [(HALF, 0), (HALF, RIM)]


def hose(colours, path, radius, twist=0.0, y=0.0, sides=16):
    """A rope along (x, z) points; its colours wind around it, `twist` turns a unit."""
    points, faces, length = [], [], 0
    for i, (x, z) in enumerate(path):
        (ax, az), (bx, bz) = path[max(i - 1, 0)], path[min(i + 1, len(path) - 1)]
        way = math.atan2(bz - az, bx - ax)
        length += math.dist(path[max(i - 1, 0)], path[i])
        for k in range(sides):
            a = math.tau * (k / sides + twist * length)
            points.append((x - math.sin(way) * radius * math.cos(a), y + radius * math.sin(a), z + math.cos(way) * radius * math.cos(a)))
            if i:
                here, there = i * sides + k, i * sides + (k + 1) % sides
                faces.append((here - sides, here, there, there - sides))
    mesh = bpy.data.meshes.new("hose")
    mesh.from_pydata(points, [], faces)
    thing = _place(mesh, "hose", colours[0])
    for colour in colours[1:]:
        mesh.materials.append(surface(colour))
    for polygon in mesh.polygons:
        polygon.material_index = polygon.index % sides * len(colours) // sides
    return thing


def around(wall, out, step=0.06):
    """The line that runs `out` outside the wall, from the left rim round the floor to the right rim."""
    ring = inside(wall, above=2).buffer(out, 8).exterior
    points = [ring.interpolate(i * step).coords[0] for i in range(int(ring.length / step))]
    top = next(i for i, (_, z) in enumerate(points) if z > RIM + 1)
    points = [(x, z) for x, z in points[top:] + points[:top] if z <= RIM - 0.1]
    return points if points[0][0] < 0 else points[::-1]


def inside(wall, above=0):
    right = [*wall, (wall[-1][0], RIM + above)] if above else wall
    return outline([*right, *((-x, z) for x, z in reversed(right))])


def sheet(colour, shape, y=BACK):
    """Flat, with as few points as can be."""
    edge = outline(shape).simplify(0.01).exterior
    corners = list(edge.coords)[:-1]
    mesh = bpy.data.meshes.new("sheet")
    mesh.from_pydata([(x, y, z) for x, z in (corners if edge.is_ccw else corners[::-1])], [], [range(len(corners))])
    return _place(mesh, "sheet", colour)


def slat(colour, size, at, bevel=0.08):
    return box(colour, size, at, bevel=bevel, steps=2)


def oblong(colour, profile, deep=0.3):
    """A foot that is round from above but takes little depth."""
    return round_part(colour, rounded(rounded(profile)), (0, 0.2, 0), deep=deep, detail=48)


def knobs(colour, wall, radius=0.23):
    return [egg(colour, s * (wall[-1][0] + 0.17), RIM - 0.12, radius, radius, detail=16) for s in SIDES]


def crate():
    parts = knobs("orange", STRAIGHT)
    for i in range(8):
        high = (RIM - 0.16) / 8
        parts += [slat(("#D99A55", "wood")[i % 2], (0.34, 1.1, high), (s * (HALF + 0.17), 0.1, (i + 0.5) * high)) for s in SIDES]
        parts.append(slat(("#EFDDBE", "#F5E7CD")[i % 2], (2 * HALF + 0.2, 0.14, high), (0, BACK + 0.05, (i + 0.5) * high), 0.035))
    parts += [sheet("#D9BE94", inside([(HALF, 0), (HALF, RIM - 0.3)]), BACK + 0.1), slat("#D99A55", (2 * HALF + 0.9, 1.5, 0.42), (0, 0.1, -0.21), 0.14)]
    return parts + [slat("#B97A3C", (0.9, 1.2, 0.3), (s * (HALF - 0.45), 0.1, -0.52)) for s in SIDES], STRAIGHT


def candy():
    """Candy cane on a cake plate, with a striped paper back."""
    wall = [(HALF - 0.35, 0), (HALF - 0.1, 0.1), (HALF, 0.35), (HALF, RIM)]
    stripes = [sheet(("#FFEFF2", "#FBDDE6")[i % 2], rectangle(0.575, RIM - 0.5, 0, (i - 6) * 0.575, RIM / 2 - 0.25) | circle(0.2875, (i - 6) * 0.575, RIM - 0.5)) for i in range(13)]
    dish = oblong("cream", [(0, -0.62), (HALF, -0.62), (HALF + 0.6, -0.42), (HALF + 0.55, -0.3), (0, -0.32)])
    foot = oblong("rose", [(0, -0.9), (2.7, -0.9), (2.6, -0.7), (2.1, -0.5), (0, -0.5)], 0.42)
    return [hose(("pink", "white"), around(wall, 0.17), 0.18, 0.9), *knobs("pink", wall), *stripes, dish, foot], wall


def fluff():
    """A basket with a handle, lined with checked cloth."""
    wall = [(HALF - 0.45, 0), (HALF - 0.25, 0.2), (HALF - 0.15, 0.7), (HALF, RIM)]
    cloth = inside(wall).buffer(0.1) & rectangle(9, 2 * RIM - 0.6)
    checks = ("#FBF8EC", "#E0F1E4", "#C9E7D6")
    parts = [sheet(checks[row % 2 + column % 2], square) for row in range(12) for column in range(-6, 7)
             if (square := cloth & rectangle(0.62, 0.62, 0, column * 0.62, row * 0.62 + 0.3)).area > 0.01]
    rope = ("#C98A45", "wood", "#C98A45", "wood")
    parts += [hose(rope, around(wall, 0.17), 0.18, 0.6), hose(rope, around(wall, 0.22), 0.2, -0.6, 0.36), *knobs("rose", wall, 0.26)]
    for row in range(2):
        parts += [egg(("wood", "#D9A05B")[(i + row) % 2], (i + row / 2) * 0.62, -0.2 - row * 0.24, 0.38, 0.17, 0.14, y=-0.35) for i in range(-5, 6 - row)]
    parts.append(hose(rope, [((HALF + 0.15) * (i / 60 - 1), RIM - 0.3) for i in range(121)], 0.15, 0.6, BACK + 0.06))
    handle = [((HALF + 0.1) * math.cos(math.pi * i / 160), RIM - 0.3 + 0.95 * math.sin(math.pi * i / 160)) for i in range(161)]
    parts.append(hose(rope, handle, 0.13, 0.6, BACK + 0.2))
    return parts + [oblong("rose", [(0, -0.9), (HALF + 0.25, -0.9), (HALF + 0.55, -0.7), (HALF + 0.15, -0.55), (0, -0.55)], 0.36)], wall


def fish():
    """An aquarium."""
    parts = [sheet("#EAFBFF", rectangle(2 * HALF + 0.2, RIM - 0.2, 0, 0, RIM / 2 - 0.1), BACK + 0.1)]
    for i, colour in enumerate(("#B5ECF5", "#A6E5F2", "#98DDEF", "#8BD5EB")):
        top = RIM - 0.6 - i * 1.6
        waves = [((HALF + 0.1) * (k / 38 - 1), top + 0.1 * math.sin(k * 0.45 + i * 2)) for k in range(77)]
        parts.append(sheet(colour, [(HALF + 0.1, 0), (-HALF - 0.1, 0), *waves], BACK + 0.08 - i * 0.012))
    for x, high in ((-3.15, 3.3), (-2.7, 2.2), (2.6, 2.0), (3.1, 3.7)):
        parts.append(sheet("#76CFD0", stroke([(x + 0.13 * math.sin(k * 0.7 + x), high * k / 16) for k in range(17)], 0.24), BACK + 0.02))
    parts.append(sheet("#FFE9BC", [(HALF + 0.1, 0), (-HALF - 0.1, 0), *(((HALF + 0.1) * (k / 19 - 1), 0.5 + 0.14 * math.sin(k * 0.4)) for k in range(39))], BACK))
    for s in SIDES:
        parts.append(slat(glossy("#DFF8FF"), (0.26, 1.2, RIM - 0.1), (s * (HALF + 0.13), 0.12, RIM / 2 - 0.05), 0.1))
        parts.append(slat("#1FA5B5", (0.44, 1.3, 0.34), (s * (HALF + 0.17), 0.12, RIM - 0.15), 0.14))
        parts.append(egg("#14808F", s * (HALF - 0.35), -0.62, 0.45, 0.22, 0.5, detail=16))
    parts += [slat("#1FA5B5", (2 * HALF + 0.4, 0.2, 0.26), (0, BACK + 0.1, RIM - 0.15)), slat("#1FA5B5", (2 * HALF + 0.9, 1.5, 0.55), (0, 0.1, -0.275), 0.18)]
    return parts, STRAIGHT


def chatter():
    """A stage: pillars, curtains and footlights."""
    parts = [curtain("#3A1F4F", 2 * HALF + 0.3, RIM + 0.1, (0, BACK + 0.12, RIM), folds=8, depth=0.07)]
    for s in SIDES:
        parts += [rod("red", (s * (HALF + 0.12 + k * 0.17), 0.1), (s * (HALF + 0.12 + k * 0.1), RIM - 0.3), 0.15, 0.13, k * 0.1 - 0.1) for k in range(3)]
        parts.append(egg("yellow", s * (HALF + 0.26), 2.2, 0.33, 0.11, 0.4, detail=16))
    for i in range(9):
        x = (i - 4) * 0.84
        parts.append(egg("red", x, RIM - 0.2, 0.47, 0.45, 0.08, y=BACK - 0.04, detail=18))
    parts += [slat("yellow", (2 * HALF + 0.6, 0.2, 0.3), (0, BACK - 0.06, RIM + 0.05), 0.1), *knobs("yellow", STRAIGHT, 0.27)]
    parts.append(star("yellow", 0.42, 0.16, (0, BACK - 0.08, RIM + 0.42)))
    parts += [slat("wood", (2 * HALF + 1.1, 1.7, 0.2), (0, 0.05, -0.1)), slat("red", (2 * HALF + 0.9, 1.5, 0.55), (0, 0.05, -0.45), 0.14)]
    return parts + [egg(glow("#FFE9A0"), (i - 5) * 0.72, -0.45, 0.12, 0.12, y=-0.7) for i in range(11)], STRAIGHT


def saucer():
    """A dome of glass on a landed saucer, open at the top."""
    wall = [(3.6, 0), (3.78, 1.4), (3.82, 2.9), (3.74, 4.3), (3.53, 5.5), (3.24, 6.45), (2.94, 7.1), (2.65, RIM)]
    smooth = rounded(rounded(wall))
    glass_ = inside(smooth).buffer(0.08) & rectangle(9, 2 * RIM - 0.4)
    parts = [sheet("#17264F", glass_), sheet("#1E3262", glass_ & circle(3.9, -0.9, 4.4), BACK - 0.01)]
    parts += [sheet("#5F86C4", stroke(arc(3.3, start, end, 0, 2.7), 0.2), BACK - 0.02) for start, end in ((128, 160), (167, 172), (-35, -15))]
    for i in range(16):
        x, z = 2.8 * math.sin(i * 2.4) * (0.4 + i % 4 / 5), 0.8 + i * 0.37
        parts.append(sheet("#5F86C4", moved(star_outline(0.07 + i % 3 * 0.025, 0.4, 4, 0.02), x, z), BACK - 0.03))
    parts += [hose((glossy("#CFF3FF"),), around(smooth, 0.11), 0.12), *knobs("#3FC1C9", wall)]
    parts.append(hose(("#3FC1C9",), [(2.8 * math.cos(math.pi * i / 30), RIM - 0.2 + 0.16 * math.sin(math.pi * i / 30)) for i in range(31)],
        0.13, y=BACK - 0.05))
    parts.append(oblong("#DDE3F0", [(0, -0.85), (2.9, -0.85), (4.4, -0.45), (4.0, -0.03), (0, -0.03)], 0.32))
    angles = [math.radians((i - 4) * 17) for i in range(9)]
    parts += [egg(glow(("#FFE27A", "#FF9EC4")[i % 2]), 4.0 * math.sin(a), -0.42, 0.13, 0.11, y=0.2 - 1.05 * math.cos(a)) for i, a in enumerate(angles)]
    return parts, wall
