"""Things that stand around in pictures. Each stands on its `at` and is about one unit high at size 1."""
import math

import bpy

from .face import face
from .friends import animal
from .materials import glow, surface
from .outline import circle, moved, rectangle, soft
from .shapes import _place, ball, blob, box, cone, disc, group, lathe, plate, ring, stick, tube

CANDY = ("pink", "yellow", "sky", "mint", "orange", "lilac")


def cloud(at=(0, 0, 0), size=1.0, colour="white", turn=(0, 0, 0)):
    return group(blob(colour, [(-0.5, 0, 0.22, 0.24), (-0.15, 0, 0.4, 0.36), (0.25, 0, 0.33, 0.32), (0.58, 0, 0.2, 0.2), (0, 0, 0.18, 0.26)]),
                 at=at, scale=size, turn=turn)


def tree(at=(0, 0, 0), size=1.0, colour="green", turn=(0, 0, 0)):
    return group(cone("brown", 0.09, 0.07, 0.5, (0, 0, 0.22)),
                 blob(colour, [(0, 0, 0.7, 0.32), (-0.2, 0, 0.55, 0.22), (0.21, 0, 0.56, 0.23)]), at=at, scale=size, turn=turn)


def pine(at=(0, 0, 0), size=1.0, colour="green", snow=None):
    parts = [cone("brown", 0.08, 0.08, 0.25, (0, 0, 0.1))]
    for i, (r, z) in enumerate(((0.36, 0.34), (0.29, 0.58), (0.2, 0.8))):
        parts.append(cone(colour, r, 0.03, 0.36, (0, 0, z), bevel=0.07))
        if snow:
            parts.append(cone(snow, r * 0.62, 0.03, 0.2, (0, 0, z + 0.1), bevel=0.05))
    return group(*parts, at=at, scale=size)


def hill(colour, width, height, at=(0, 0, 0), deep=None):
    return ball(colour, 1, at, squash=(width / 2, deep or width / 3.5, height), detail=96)


def flower(at=(0, 0, 0), size=1.0, colour="pink", middle="yellow"):
    petals = [ball(colour, 0.16, (0.19 * math.cos(a), 0, 0.72 + 0.19 * math.sin(a)), squash=(1, 0.6, 1)) for a in (math.tau * i / 5 + 0.3 for i in range(5))]
    return group(tube("green", [(0, 0.03, 0), (0.03, 0.03, 0.35), (0, 0.03, 0.7)], 0.035), ball(middle, 0.13, (0, -0.06, 0.72), squash=(1, 0.7, 1)),
                 ball("green", 0.13, (0.13, 0, 0.2), (0, -35, 0), squash=(1, 0.4, 0.4)), *petals, at=at, scale=size)


def mushroom(at=(0, 0, 0), size=1.0, colour="red"):
    cap = lathe(colour, [(0, 0.42), (0.4, 0.4), (0.47, 0.46), (0.42, 0.66), (0.28, 0.84), (0.12, 0.93), (0, 0.94)])
    dots = [stick(ball("white", r, (x, -0.1, z), squash=(1, 0.25, 1)), cap) for x, z, r in ((0, 0.7, 0.09), (-0.25, 0.58, 0.065), (0.26, 0.6, 0.07))]
    return group(cone("cream", 0.2, 0.15, 0.5, (0, 0, 0.24)), cap, *dots, at=at, scale=size)


def block(colour, at=(0, 0, 0), size=1.0, mood=None, turn=(0, 0, 0), badge=None):
    """A building block with a face, or with a sign (an outline) on it."""
    body = box(colour, at=(0, 0, 0.5))
    parts = [body]
    if mood:
        parts += face(body, (0, 0.6), 0.86, mood)
    elif badge is not None:
        parts.append(plate("cream", moved(badge, 0, 0.5), 0.1, at=(0, -0.5, 0)))
    return group(*parts, at=at, scale=size, turn=turn)


def rings(at=(0, 0, 0), size=1.0, colours=("blue", "green", "yellow", "orange", "pink")):
    parts = [ring(c, 0.3 - i * 0.045, 0.1, (0, 0, 0.1 + i * 0.17), (90, 0, 0)) for i, c in enumerate(colours)]
    return group(*parts, cone("cream", 0.1, 0.07, 0.9, (0, 0, 0.45)), ball("red", 0.11, (0, 0, 0.98)), at=at, scale=size)


def beach_ball(at=(0, 0, 0), size=1.0, colours=("pink", "cream", "blue", "cream", "yellow", "cream"), turn=(20, 25, 0)):
    """A ball of six coloured slices."""
    body = ball(colours[0], 0.5, detail=48)
    for colour in colours[1:]:
        body.data.materials.append(surface(colour))
    for polygon in body.data.polygons:
        polygon.material_index = int((math.atan2(polygon.center.y, polygon.center.x) / math.tau + 0.5) * 5.9999)
    x, y, z = at
    return group(body, *(ball("white", 0.1, (0, 0, s * 0.48), squash=(1, 1, 0.3)) for s in (-1, 1)), at=(x, y, z + 0.5 * size), scale=size, turn=turn)


def rocket(at=(0, 0, 0), size=1.0, colour="cream", fins="red", turn=(0, 0, 0)):
    hull = [(0.26 * math.cos(a) ** 0.9, 0.44 + 0.56 * math.sin(a)) for a in (math.pi / 2 * i / 14 for i in range(-6, 15))]
    body = lathe(colour, [(0, hull[0][1]), *hull[:11]], detail=48)
    nose = lathe(fins, [(r * 1.02, z) for r, z in hull[10:]], detail=48)
    wings = [plate(fins, soft([(s * 0.2, 0.42), (s * 0.42, 0.18), (s * 0.42, -0.02), (s * 0.16, 0.14)], 0.03), 0.09) for s in (-1, 1)]
    return group(body, nose, *wings, cone("grey", 0.13, 0.1, 0.12, (0, 0, 0.08), bevel=0.03), ring("yellow", 0.105, 0.035, (0, -0.245, 0.5)),
                 disc("sky", 0.1, 0.04, (0, -0.245, 0.5)), at=at, scale=size, turn=turn)


def lollipop(at=(0, 0, 0), size=1.0, colour="pink", swirl="white", turn=(0, 0, 0)):
    spiral = [(0.035 * a * math.cos(a), -0.09, 0.72 + 0.035 * a * math.sin(a)) for a in (i * 0.25 for i in range(2, 32))]
    return group(cone("white", 0.035, 0.035, 0.6, (0, 0, 0.25), bevel=0.01), disc(colour, 0.3, 0.18, (0, 0, 0.72)), tube(swirl, spiral, 0.03),
                 at=at, scale=size, turn=turn)


def candy_cane(at=(0, 0, 0), size=1.0, colours=("red", "white"), turn=(0, 0, 0)):
    path = [(0, 0, i * 0.07) for i in range(11)] + [(0.2 - 0.2 * math.cos(a), 0, 0.7 + 0.2 * math.sin(a)) for a in (math.pi * i / 9 for i in range(1, 10))]
    stripes = [tube(colours[0], path[i:i + 2], 0.083) for i in range(0, len(path), 4)]
    return group(tube(colours[1], path, 0.072), *stripes, at=at, scale=size, turn=turn)


def gumdrop(at=(0, 0, 0), size=1.0, colour="pink"):
    dome = [(0.42 * (1 - (i / 14) ** 2.6) ** 0.55, 0.06 + 0.68 * i / 14) for i in range(15)]
    return group(lathe(colour, [(0, 0), (0.36, 0), (0.4, 0.02), *dome], detail=64), at=at, scale=size)


def plush(kind, at=(0, 0, 0), size=1.0, mood="smile", turn=(0, 0, 0), shirt=None, arms=(-35, -35), colour=None):
    """An animal friend that sits. `arms` lift left and right: -90 hangs, 60 cheers."""
    head = animal(kind, (0, -0.02, 0.67), 0.62, mood, colour=colour)
    coat = next(o for o in head.children if o.name.startswith("ball")).data.materials[0]
    parts = [head, blob(shirt or coat, [(0, 0, 0.22, 0.2), (0, 0, 0.34, 0.15)], fine=0.03)]
    for i, side in enumerate((-1, 1)):
        a = math.radians(arms[i])
        parts.append(tube(shirt or coat, [(side * 0.13, -0.03, 0.33), (side * (0.13 + 0.19 * math.cos(a)), -0.1, 0.33 + 0.19 * math.sin(a))], 0.065, soft=False))
        parts.append(ball(coat, 0.075, (side * (0.13 + 0.2 * math.cos(a)), -0.1, 0.33 + 0.2 * math.sin(a))))
        parts.append(tube(coat, [(side * 0.12, -0.05, 0.1), (side * 0.2, -0.28, 0.09)], 0.085, soft=False))
        parts.append(ball("cream", 0.06, (side * 0.205, -0.36, 0.09), squash=(1, 0.4, 1)))
    return group(*parts, at=at, scale=size, turn=turn)


def drum(at=(0, 0, 0), size=1.0, colour="red"):
    zigzag = [(0.41 * math.cos(a), 0.41 * math.sin(a), 0.18 + 0.24 * (i % 2)) for i, a in enumerate(math.tau * i / 14 for i in range(14))]
    return group(cone(colour, 0.4, 0.4, 0.5, (0, 0, 0.3), bevel=0.04), ring("yellow", 0.4, 0.05, (0, 0, 0.1), (90, 0, 0)), ring("yellow", 0.4, 0.05, (0, 0, 0.53), (90, 0, 0)),
                 cone("cream", 0.37, 0.37, 0.06, (0, 0, 0.55), bevel=0.02), tube("cream", zigzag, 0.018, closed=True), at=at, scale=size)


def car(at=(0, 0, 0), size=1.0, colour="red", turn=(0, 0, 0), driver=None):
    """A little car that drives to the right."""
    body = plate(colour, soft(rectangle(1.24, 0.34, 0.15, 0, 0.3) | soft([(-0.42, 0.4), (-0.3, 0.76), (0.2, 0.76), (0.36, 0.4)], 0.08), 0.05), 0.62, 0.14)
    parts = [body, plate("#CFEFFF", soft([(-0.28, 0.47), (-0.21, 0.68), (-0.06, 0.68), (-0.06, 0.47)], 0.03) | soft([(0.01, 0.47), (0.01, 0.68), (0.16, 0.68), (0.26, 0.47)], 0.03), 0.66, 0.02)]
    for x in (-0.36, 0.36):
        parts += [disc("ink", 0.17, 0.74, (x, 0, 0.16), bevel=0.05), disc("yellow", 0.08, 0.8, (x, 0, 0.16), bevel=0.03)]
    parts.append(ball("yellow", 0.06, (0.6, -0.16, 0.36), squash=(0.6, 1, 1)))
    if driver:
        parts.append(animal(driver, (-0.06, 0, 0.98), 0.56))
    return group(*parts, at=at, scale=size, turn=turn)


def house(at=(0, 0, 0), size=1.0, wall="cream", roof="red", door="blue", turn=(0, 0, 0)):
    return group(box(wall, (0.8, 0.6, 0.6), (0, 0, 0.3), bevel=0.06), plate(roof, soft([(-0.56, 0.54), (0, 1.0), (0.56, 0.54)], 0.05), 0.78, 0.08),
                 plate(door, rectangle(0.2, 0.34, 0.08, -0.16, 0.19), 0.06, at=(0, -0.3, 0)), plate("#BFE9FF", rectangle(0.2, 0.18, 0.04, 0.18, 0.34), 0.05, at=(0, -0.3, 0)),
                 at=at, scale=size, turn=turn)


def bunting(start, end, count=9, colours=("pink", "yellow", "blue", "green", "orange", "violet"), size=0.5, sag=0.6):
    """A string of flags between two points."""
    def along(t):
        return [a + (b - a) * t for a, b in zip(start, end)][:2] + [start[2] + (end[2] - start[2]) * t - sag * 4 * t * (1 - t)]
    parts = [tube("white", [along(i / 12) for i in range(13)], 0.025)]
    for i in range(count):
        x, y, z = along((i + 0.5) / count)
        slope = math.degrees(math.atan2(-sag * 4 * (1 - 2 * (i + 0.5) / count) + end[2] - start[2], end[0] - start[0]))
        flag = soft([(-0.5 * size, 0), (0.5 * size, 0), (0, -0.95 * size)], 0.08 * size)
        parts.append(plate(colours[i % len(colours)], flag, 0.07, at=(x, y - 0.02, z), turn=(0, -slope, 0)))
    return group(*parts)


def window(at=(0, 0, 0), size=1.0, frame="white", view="#BFE6F5"):
    """A round window with a sunny hill behind."""
    pane = circle(0.44, squash=1)
    return group(ring(frame, 0.5, 0.07), plate(glow(view, 1), pane, 0.02, at=(0, 0.06, 0)),
                 plate("#8ED69B", pane & circle(0.5, -0.15, -0.55), 0.05, at=(0, 0.03, 0)), plate("#6CC983", pane & circle(0.45, 0.3, -0.58), 0.05, at=(0, 0.0, 0)),
                 plate("yellow", circle(0.09, 0.18, 0.2), 0.05, at=(0, 0.03, 0)), cloud((-0.14, 0.02, 0.06), 0.22),
                 tube(frame, [(0, 0, -0.48), (0, 0, 0.48)], 0.03), tube(frame, [(-0.48, 0, 0), (0.48, 0, 0)], 0.03), at=at, scale=size)


def curtain(colour, width, height, at=(0, 0, 0), folds=5, depth=0.16, gather=0.0):
    """A hanging cloth in soft folds; `gather` -1 to 1 ties it to the left or right at half height. `at` is its upper middle."""
    columns, rows = folds * 12, 40
    points, faces = [], []
    for j in range(rows + 1):
        t = j / rows
        tight = 1 - 0.55 * abs(gather) * math.exp(-((t - 0.62) / 0.2) ** 2) - 0.2 * abs(gather) * min(1, t / 0.62) ** 2
        for i in range(columns + 1):
            s = i / columns
            x = (s - 0.5) * width * tight + gather * width * (1 - tight) / 2
            points.append((x, depth * math.cos(s * folds * math.tau) * (0.6 + 0.4 * t), -t * height - 0.03 * math.cos(s * folds * math.tau)))
    for j in range(rows):
        for i in range(columns):
            a = j * (columns + 1) + i
            faces.append((a, a + columns + 1, a + columns + 2, a + 1))
    mesh = bpy.data.meshes.new("curtain")
    mesh.from_pydata(points, [], faces)
    return _place(mesh, "curtain", colour, at)


def shelf(at=(0, 0, 0), width=2.0, colour="cream"):
    """A board on the wall; things stand on `at`."""
    x, y, z = at
    return box(colour, (width, 0.55, 0.14), (x, y, z - 0.07), bevel=0.05)


def rug(at=(0, 0, 0), radius=2.0, colours=("rose", "cream", "rose")):
    """A round rug that lies on the floor."""
    return group(*(cone(c, radius * (1 - i * 0.24), radius * (1 - i * 0.24), 0.06 + i * 0.012, (0, 0, 0.03), bevel=0.025, detail=96) for i, c in enumerate(colours)), at=at)
