"""What grows and stands along the way: four large things and six small ones for each place. Their feet are at the origin, they look towards -z."""
import math

import numpy as np

from clay import ball, box, lathe, melt, patch, ring, rod, sided, slab, star

WOOD, PALE_WOOD = "#A8714A", "#C99468"
SNOW, ICE = "#FFFFFF", "#CFEBFF"
AXIS, HOOP, SPAN = 11.5, 7.4, 72  # from the ground to the middle of the way; radius and sides of what spans it


def seen(thing, low=6.5):
    """Without what always turns its back to the camera. That comes along the axis: `low` is its least height above a foot, in the thing's own size."""
    a, b, c = (thing.points[thing.triangles[:, i]] for i in range(3))
    out = np.cross(b - a, c - a)
    eyes = np.array(np.meshgrid((-0.6, 0.6), (low, 1e4), (-0.2, -1e4))).T.reshape(-1, 3)
    thing.triangles = thing.triangles[np.max([((eye - a) * out).sum(1) for eye in eyes], axis=0) > 0]
    return thing


def dome(colour, wide, high, at=(0, 0, 0), sides=24, under=0.12):
    """A soft cap: a hat of a toadstool, a layer of a fir, a heap of snow."""
    angles = np.linspace(0, np.pi / 2, (sided(sides, wide) + 3) // 4 + 1)
    line = [(wide * 0.35, under), (wide * 0.92, 0), *((wide * math.cos(a), under + (high - under) * math.sin(a)) for a in angles)]
    return lathe(colour, line, sides, at)


def trunk(high, thick=0.3, colour=WOOD):
    return lathe(colour, [(thick * 1.7, 0), (thick * 1.1, 0.35), (thick * 0.8, high * 0.6), (thick * 0.7, high)], 10)


def isle(thing, colour, wide):
    """Something with the ground on which it stands, in the rolled-up water."""
    shore = lathe("#FFF0C4", [(wide * 1.03, -0.04), (wide * 0.9, 0.12)], 32)
    foam = lathe("white", [(wide * 1.16, 0.02), (wide * 0.94, 0.05)], 32)
    top = lathe(colour, [(wide * 0.92, 0.09), (wide * 0.8, 0.24), (0, 0.3)], 32)
    ground = melt([foam, shore, top])
    ground.points[:, 1] += ground.points[:, 0] ** 2 / (2 * AXIS)
    return melt([ground, thing.placed((0, 0.26, 0))])


def tree(dark, light, fruit=None, high=4.4, wood=WOOD):
    """A crown of three balls, lighter on top."""
    fruits = [ball(fruit, 0.17, at, sides=12, rows=7) for at in ((0.5, high * 0.72, -1.2), (-0.62, high * 0.62, -1.12), (0.05, high * 0.86, -1.2), (-0.95, high * 0.78, -0.7), (1.05, high * 0.58, -0.75))] if fruit else []
    return melt([trunk(high * 0.6, colour=wood), ball(dark, 1.3, (0, high * 0.66, 0), squash=(1.08, 0.9, 1), sides=26, rows=13), ball(dark, 0.82, (-0.95, high * 0.54, -0.1), sides=20, rows=10),
                 ball(dark, 0.8, (0.98, high * 0.52, 0.1), sides=20, rows=10), ball(light, 0.98, (0.12, high * 0.84, -0.12), squash=(1.1, 0.8, 1), sides=24, rows=12), *fruits])


def tower(dark, light, high=5.2, wood=WOOD):
    """Three balls, one on the other."""
    return melt([trunk(high * 0.3, 0.24, wood), ball(dark, 1.08, (0, high * 0.38, 0), squash=(1, 0.9, 1), sides=26, rows=13), ball(light, 0.82, (0, high * 0.64, 0), squash=(1, 0.9, 1), sides=24, rows=12), ball(dark, 0.54, (0, high * 0.83, 0), sides=18, rows=10)])


def fir(colours, snow=None, high=4.8):
    """Three soft layers."""
    parts = [trunk(high * 0.25, 0.26)]
    for colour, at, wide in zip(colours, (0.16, 0.4, 0.62), (1.5, 1.18, 0.8)):
        parts.append(dome(colour, wide, high * 0.36, (0, high * at, 0)))
        if snow:
            parts.append(dome(snow, wide * 0.62, high * 0.17, (0, high * (at + 0.2), 0), 20))
    return melt(parts)


def toadstool(cap, dots="white", size=1.0, stem="#FFF3DC"):
    spots = [ball(dots, 0.17 * part, (0.98 * math.sin(a) * r, 1.16 + 0.84 * math.sqrt(1 - r * r), -0.98 * math.cos(a) * r), squash=(1, 0.55, 1), sides=12, rows=5)
             for a, r, part in ((0.1, 0.72, 1.1), (1.35, 0.74, 1), (-1.25, 0.76, 1), (2.7, 0.7, 1), (0.7, 0.24, 1.2), (-2.2, 0.6, 0.8))]
    return melt([lathe(stem, [(0.42, 0), (0.34, 0.3), (0.32, 0.8), (0.4, 1.2)], 12), dome(cap, 1.02, 0.98, (0, 1.02, 0), 26, 0.16), *spots]).placed(size=size)


def house(cap, dots, door, glass="#FFE59A"):
    """Somebody lives in this one."""
    windows = [melt([patch(glass, 0.4, 0.4, (x, 1.3, -0.72), sides=14), ring(door, 0.21, 0.05, (x, 1.3, -0.7), (-90, 0, 0), 16, 5)]) for x in (-0.34, 0.34)]
    return melt([toadstool(cap, dots, 1.95), box(door, (0.56, 0.9, 0.16), (0, 0.45, -0.72), soft=0.07), ball("yellow", 0.06, (0.17, 0.45, -0.83), sides=7, rows=4), *windows,
                 lathe(door, [(0.17, 0), (0.17, 0.7), (0.22, 0.72), (0.22, 0.84), (0, 0.84)], 9, (0.85, 3.2, 0.1))])


def bush(dark, light, berry=None):
    berries = [ball(berry, 0.1, at, sides=10, rows=6) for at in ((0.1, 0.72, -0.62), (-0.34, 0.5, -0.58), (0.5, 0.46, -0.6), (-0.66, 0.6, -0.36), (0.74, 0.66, -0.3))] if berry else []
    return melt([ball(dark, 0.7, (0, 0.36, 0), sides=20, rows=10), ball(light, 0.5, (0.58, 0.3, -0.1), sides=18, rows=9), ball(light, 0.48, (-0.58, 0.28, 0), sides=12, rows=6), *berries])


def flower(colour, high=1.3, heart="yellow", petals=6, stem="#4FB35F"):
    """It opens towards the one who comes along."""
    blades = [ball(colour, 0.27, (math.sin(a) * 0.36, high + math.cos(a) * 0.36, -0.02), squash=(1, 1, 0.45), sides=12, rows=6) for a in np.arange(petals) * math.tau / petals]
    leaves = [ball(stem, 0.26, (side * 0.24, 0.32, 0), (0, 0, side * -50), (0.45, 1.1, 0.3), 8, 4) for side in (-1, 1)]
    return melt([rod(stem, (0, 0, 0), (0, high, 0.04), 0.07, sides=6), *blades, *leaves, ball(heart, 0.25, (0, high, -0.1), squash=(1, 1, 0.6), sides=11, rows=6)])


def tulip(colour, stem="#4FB35F"):
    return melt([rod(stem, (0, 0, 0), (0, 0.9, 0), 0.07, sides=6), lathe(colour, [(0.06, 0.8), (0.19, 0.85), (0.29, 0.98), (0.32, 1.15), (0.3, 1.31), (0.24, 1.42), (0, 1.25)], 14),
                 *(ball(stem, 0.3, (side * 0.2, 0.36, 0), (0, 0, side * -28), (0.35, 1.3, 0.3), 8, 4) for side in (-1, 1))])


def stone(colour="#C9CDDD", light="#DEE1EC"):
    return melt([ball(colour, 0.6, (0, 0.3, 0), squash=(1.2, 0.85, 1), sides=13, rows=7), ball(light, 0.38, (0.72, 0.18, -0.2), squash=(1.1, 0.8, 1), sides=11, rows=6)])


def stump(wood=WOOD, top="#F0CF9C", snow=None):
    rings = [ring(wood, r, 0.03, (0, 0.74, 0), sides=16, round=4) for r in (0.2, 0.38)]
    return melt([lathe(wood, [(0.86, 0), (0.64, 0.2), (0.6, 0.66), (0.56, 0.72)], 20), *([dome(snow, 0.64, 0.26, (0, 0.66, 0), 20)] if snow else [lathe(top, [(0.56, 0.72), (0, 0.74)], 20), *rings])])


def acorn():
    return melt([lathe("#E8AE68", [(0, 0), (0.16, 0.04), (0.42, 0.3), (0.52, 0.62), (0.5, 0.9)], 14), dome("#96603A", 0.6, 0.5, (0, 0.82, 0), 14), rod("#96603A", (0, 1.25, 0), (0.06, 1.5, 0), 0.06, sides=6)])


def pumpkin():
    ribs = [ball("#FF9A3C" if i % 2 else "#FFAE58", 0.42, (math.sin(a) * 0.34, 0.44, -math.cos(a) * 0.34), squash=(1, 1.08, 1), sides=10, rows=7) for i, a in enumerate(np.arange(8) * math.tau / 8)]
    return melt([*ribs, rod("#5E9E4A", (0, 0.8, 0), (0.1, 1.12, 0), 0.09, 0.07, 7)])


def hay():
    return melt([lathe(["#F5CE6B", "#EDBE55"] * 8, [(0.95, 0), (0.98, 0.5), (0.75, 1.1), (0.35, 1.6), (0, 1.75)], 16), ring("#D98A4A", 0.87, 0.07, (0, 0.8, 0), sides=18, round=5)])


def snowman():
    eyes = [ball("#3A2A3A", 0.06, (x, 1.72, -0.42), sides=7, rows=4) for x in (-0.16, 0.16)]
    knobs = [ball("#3A2A3A", 0.06, (0, y, z), sides=7, rows=4) for y, z in ((1.1, -0.54), (0.82, -0.62))]
    return melt([ball(SNOW, 0.78, (0, 0.6, 0), squash=(1, 0.9, 1), sides=26, rows=13), ball(SNOW, 0.56, (0, 1.12, 0), sides=24, rows=12), ball(SNOW, 0.46, (0, 1.66, 0), sides=24, rows=12), *eyes, *knobs,
                 lathe("orange", [(0.09, 0), (0.06, 0.2), (0, 0.36)], 8, (0, 1.6, -0.42), (-90, 0, 0)), ring("#EE5A6A", 0.37, 0.1, (0, 1.36, 0), sides=18, round=6),
                 ball("#EE5A6A", 0.12, (0.2, 1.12, -0.5), squash=(0.9, 2, 0.6), sides=8, rows=5), lathe("#5A7BD8", [(0.56, 0), (0.56, 0.07), (0.34, 0.09), (0.32, 0.5), (0, 0.54)], 14, (0, 1.98, 0))])


def crystal(colour=ICE, light="#F2FBFF"):
    return melt([lathe(c, [(r, -0.12), (r * 1.15, h * 0.62), (0, h)], 6, (x, 0, z), (lean, 0, side)) for c, r, h, x, z, lean, side in
                 ((colour, 0.3, 1.7, 0, 0, 0, 0), (light, 0.24, 1.15, 0.36, -0.1, 0, -20), (light, 0.22, 1.0, -0.34, 0, 0, 24))])


def present(colour, band):
    return melt([box(colour, (0.9, 0.7, 0.9), (0, 0.35, 0), soft=0.12), box(band, (0.2, 0.74, 0.94), (0, 0.36, 0), soft=0.04), box(band, (0.94, 0.74, 0.2), (0, 0.36, 0), soft=0.04),
                 *(ball(band, 0.2, (side * 0.2, 0.86, 0), (0, 0, side * 35), (1.2, 0.7, 0.6), 9, 5) for side in (-1, 1))])


def lantern(light="#FFE27A", post="#7C6AC8"):
    return melt([rod(post, (0, 0, 0), (0, 2.5, 0), 0.11, 0.08, 8), lathe(post, [(0.36, 0), (0.14, 0.14)], 10), ball(light, 0.42, (0, 2.86, 0), sides=20, rows=10), dome(post, 0.42, 0.3, (0, 3.1, 0), 12, 0.06)])


def starlet(colour="#FFE27A", stem="#6FB0B8"):
    """A star that grows."""
    return melt([rod(stem, (0, 0, 0), (0, 1.0, 0), 0.07, sides=6), slab(colour, star(0.52, 0.52), 0.26, (0, 1.36, 0))])


def lollipop(a, b, high=2.6):
    turns = [ring(b, r, 0.075, (0, high, -0.2), (-90, 0, 0), 30, 5) for r in (0.28, 0.66)]
    return melt([rod("white", (0, 0, 0), (0, high, 0), 0.12, sides=8), lathe(a, [(0, -0.2), (0.78, -0.2), (0.94, -0.08), (0.94, 0.08), (0.78, 0.2), (0, 0.2)], 30, (0, high, 0), (-90, 0, 0)), *turns])


def cane():
    """Its stripes are rings of two colours."""
    way = np.array([(0, 0), (0, 0.5), (0, 1.0), (0, 1.5), (0, 2.0), (0.12, 2.45), (0.5, 2.7), (0.9, 2.5), (1.0, 2.1)])
    return melt([rod("#FF6F8E" if i % 2 else "white", (*way[i], 0), (*way[i + 1], 0), 0.2, sides=10, caps=False) for i in range(len(way) - 1)]
                + [ball("white" if i % 2 else "#FF6F8E", 0.2, (*way[i], 0), sides=10, rows=6) for i in range(1, len(way))])


def gumdrop(colour):
    return melt([lathe(colour, [(0.5, 0), (0.56, 0.12), (0.48, 0.5), (0.3, 0.78), (0, 0.88)], 14)])


def cupcake(cream="#FFC3DA", cup="#8FC9FF"):
    return melt([lathe([cup, "white"] * 8, [(0.5, 0), (0.7, 0.62)], 16), dome(cream, 0.86, 0.5, (0, 0.56, 0)), dome(cream, 0.6, 0.45, (0, 0.9, 0), 14), ball("#F2546B", 0.2, (0, 1.42, 0), sides=11, rows=6)])


def cone(cream="#FFF0C8"):
    """An ice-cream cone that was planted."""
    return melt([lathe("#E8B070", [(0.1, 0), (0.78, 2.2), (0.8, 2.3)], 14), ball(cream, 0.95, (0, 2.7, 0), squash=(1, 0.9, 1), sides=26, rows=13), ball("#FFA9C6", 0.72, (0.08, 3.5, 0), sides=24, rows=12), ball("#F2546B", 0.22, (0.1, 4.25, 0), sides=10, rows=6)])


def hoop(*things):
    """Goes all around the way; its foot is in the ground."""
    return melt(things).placed((0, AXIS, 0))


def chain(make, count):
    """Things in a circle, each as `make(number)` answers it, turned towards the middle."""
    return melt([make(i).placed((0, -HOOP, 0)).placed(turn=(0, 0, i * 360 / count)) for i in range(count)])


def rainbow():
    colours = "#FF9AA8", "#FFC48A", "#FFE88F", "#A5E3A4", "#9FD3FF"
    return hoop(*(ring(colour, HOOP + 0.76 - i * 0.38, 0.21, turn=(90, 0, 0), sides=SPAN, round=8) for i, colour in enumerate(colours)))


def garland(line, colours, wide, high, count=40):
    """Leaves or balls on a line."""
    return hoop(ring(line, HOOP, 0.12, turn=(90, 0, 0), sides=SPAN, round=6), chain(lambda i: ball(colours[i % len(colours)], 1, (0, 0.3 * (i % 2 * 2 - 1), -0.05), (0, 0, 40 * (i % 2 * 2 - 1)), (wide, high, wide * 0.7), 12, 7), count))


def starry():
    return hoop(ring("#8C7CE0", HOOP, 0.14, turn=(90, 0, 0), sides=SPAN, round=7), chain(lambda i: slab("#FFE27A", star(0.72 if i % 2 else 0.5, 0.52), 0.3), 22))


def candy():
    return hoop(chain(lambda i: rod("#FF8FB0" if i % 2 else "white", (-HOOP * math.pi / 32, 0, 0), (HOOP * math.pi / 32, 0, 0), 0.36, sides=12, caps=False), 32))


def hoops():
    """Here and there one of them spans the way."""
    return {
        "summer": rainbow(),
        "autumn": garland("#B9744A", ("#FF9A3C", "#E8594A", "#FFC84A"), 0.3, 0.62),
        "winter": garland("#4A9C96", ("#F2647E", "#FFE27A", "#6FA8F5", SNOW), 0.34, 0.34),
        "night": starry(),
        "sweets": candy(),
    }


def places():
    """What each place has, on isles: (large things, small ones)."""
    grounds = {"summer": "#8FD46E", "autumn": "#D9C765", "winter": SNOW, "night": "#5FA5A8", "sweets": "#FFD9E8"}
    return {place: ([isle(thing, grounds[place], 1.6) for thing in large], [isle(thing, grounds[place], 1.05) for thing in small]) for place, (large, small) in growth().items()}


def growth():
    return {
        "summer": ([tree("#56B86A", "#7FD67C", "#FF6070"), fir(("#3FA777", "#52B985", "#69CB94")), tower("#6BC46A", "#93DC7A"), house("#FF7A5C", "#FFF3DC", "#B9744A")],
                   [toadstool("#F2545F", size=0.8), bush("#4FB060", "#6CC673", "#FF6070"), flower("#FF8DBA"), flower("white", 1.05), acorn(), tulip("#FFC02E")]),
        "autumn": ([tree("#F08A3C", "#FFB056", "#E84F4F"), tower("#F2B632", "#FFD35E"), tree("#D95C4A", "#F0805A", high=4.0), house("#C9684A", "#FFE9C8", "#8A5430")],
                   [pumpkin(), toadstool("#B9744A", "#FFE9C8", 0.75), bush("#E8793A", "#F59A4C"), flower("#FFB32E", 1.6, "#8A5430", 8), hay(), acorn()]),
        "winter": ([fir(("#4A9C96", "#58AAA2", "#69B8AE"), SNOW), tree("#BFE0F5", SNOW, high=4.2), fir(("#5FA6C2", "#6FB5CE", "#82C4DA"), SNOW, 5.3), house("#E86A7A", SNOW, "#A8714A")],
                   [snowman(), crystal(), bush("#D5ECFA", SNOW, "#F2546B"), present("#F2647E", "#FFE27A"), stump(snow=SNOW), present("#6FA8F5", SNOW)]),
        "night": ([tree("#3F7FA8", "#5AA0C4", "#FFE27A", wood="#6E5A8A"), fir(("#3E6FA6", "#4C80B6", "#5F95C8")), tree("#8064C2", "#A084DC", "#FFE27A", 4.0, "#6E5A8A"), house("#9A6FE0", "#FFE27A", "#6E5A8A", "#FFF0A0")],
                  [toadstool("#4FD8D0", "#F2FFF0", 0.85, "#C8F2F0"), lantern(), starlet(), toadstool("#FF8FCB", "#FFF0FA", 0.7, "#F2D8FA"), bush("#4A78B0", "#5F8FC4", "#FFE27A"), flower("#B9A0FF", 1.3, "#FFE27A")]),
        "sweets": ([lollipop("#FF8FB4", "white", 3.4), cone(), tree("#FFB3D2", "#FFD0E4", "#FFF3A8", wood="#E8B070"), cane().placed(size=1.6)],
                   [cupcake(), gumdrop("#8FD8A8"), lollipop("#8FC4FF", "white", 1.5).placed(size=0.9), gumdrop("#FFC95A"), cupcake("#FFF0C8", "#FFA0C0"), gumdrop("#C3A0FF")]),
    }
