"""The rooms of a large doll's house, seen from the side. All floors lie at the same height, and the hero flies before the furniture."""
import solid
from crossing import beach_ball, bear, drum, duck, rings, rocket
from normal import star
from parts import *

ROUND, ROUND_SIDES = 0.34, 24  # what is wider than this fills a good part of the picture, and has to look round

FLOOR, BACK, FRONT, TOP = -2.7, 2.6, -1.5, 9.0
HAZE = 0.2  # scenery is paler than what is played with


def star_cut(radius):
    return [((radius, radius * 0.5)[i % 2] * math.sin(math.pi * i / 5), (radius, radius * 0.5)[i % 2] * math.cos(math.pi * i / 5)) for i in range(10)]


def sheet_of(colour, left, low, right, high, z=BACK, above=0.012):
    """Paper on the wall: two triangles."""
    if rough():
        return nothing()
    z -= above
    return outwards(Solid([(left, low, z), (left, high, z), (right, high, z), (right, low, z)], [(0, 0, -1)] * 4, [(0, 1, 2), (0, 2, 3)], colour))


def paper(colour, shape, x=0.0, y=0.0, z=BACK - 0.02):
    """An outline cut out of paper."""
    if rough():
        return nothing()
    rim = np.array(orient(Polygon(shape) if isinstance(shape, list) else shape).exterior.coords)[:-1]
    return outwards(Solid([(x + a, y + b, z) for a, b in rim], [(0, 0, -1)] * len(rim), cover(rim), colour))


def spot(colour, x, y, radius, corners=8, z=BACK, above=0.02):
    if rough():
        return nothing()
    edge = [(x + radius * math.cos(math.tau * i / corners), y + radius * math.sin(math.tau * i / corners), z - above) for i in range(corners)]
    return outwards(Solid(edge, [(0, 0, -1)] * corners, [(0, i, i + 1) for i in range(1, corners - 1)], colour))


def board(colour, left, near, right, far, y=FLOOR, above=0.01):
    """Something flat on the floor."""
    if rough():
        return nothing()
    y += above
    return outwards(Solid([(left, y, near), (right, y, near), (right, y, far), (left, y, far)], [(0, 1, 0)] * 4, [(0, 1, 2), (0, 2, 3)], colour))


def wall(colour, wide, holes=(), low=0.0, high=0.0):
    """The wall behind; `holes` are (middle, width) of windows that all reach from `low` to `high`."""
    x, parts = wide / 2, []
    if not holes:
        return sheet_of(colour, -x, FLOOR, x, TOP, above=0)
    parts += [sheet_of(colour, -x, FLOOR, x, low, above=0), sheet_of(colour, -x, high, x, TOP, above=0)]
    at = -x
    for middle, width in holes:
        parts.append(sheet_of(colour, at, low, middle - width / 2, high, above=0))
        at = middle + width / 2
    return whole(*parts, sheet_of(colour, at, low, x, high, above=0))


def frame(middle, width, low, high, colour="white", bars=1):
    """A window's frame, its sill and its curtains' rod."""
    y, tall = (low + high) / 2, high - low
    parts = [box(colour, (width + 0.5, 0.26, 0.5), (middle, low - 0.02, BACK - 0.1), bevel=0.08), box(colour, (width + 0.4, 0.24, 0.34), (middle, high + 0.04, BACK), bevel=0.08),
             *(box(colour, (0.24, tall, 0.34), (middle + s * (width / 2 + 0.06), y, BACK), bevel=0.08) for s in SIDES),
             *(box(colour, (0.11, tall, 0.12), (middle + width * ((i + 1) / (bars + 1) - 0.5), y, BACK + 0.05), bevel=0.03) for i in range(bars)),
             box(colour, (width, 0.11, 0.12), (middle, y + tall * 0.16, BACK + 0.05), bevel=0.03)]
    return whole(*parts)


def curtains(middle, width, low, high, colour, second=None):
    folds = []
    for s in SIDES:
        for i in range(4):
            folds.append(rod(colour if i % 2 else second or mix(colour, "white", 0.2), [(middle + s * (width / 2 + 0.42 - 0.2 * i), high + 0.36, BACK - 0.24, 0.2), (middle + s * (width / 2 + 0.4 - 0.17 * i), (low + high) / 2, BACK - 0.26, 0.24),
                             (middle + s * (width / 2 + 0.62 - 0.16 * i), low - 0.5, BACK - 0.24, 0.3)], 0.24, 6))
    return whole(rod("wood", [(middle - width / 2 - 0.9, high + 0.42, BACK - 0.26), (middle + width / 2 + 0.9, high + 0.42, BACK - 0.26)], 0.12, 6), *folds,
                 *(ball("wood", 0.26, (middle + s * (width / 2 + 0.95), high + 0.42, BACK - 0.26), sides=8) for s in SIDES))


def ground(wide, planks, edge, panel, dots):
    """Boards that lead away, the floor's front edge, and the front of the storey below for high windows."""
    step, x, parts = wide / 8, -wide / 2, []
    for i in range(8):
        for k, (near, far) in enumerate(((FRONT, 0.4), (0.4, BACK))):
            parts.append(board(planks[(i + k) % len(planks)], x + i * step, near, x + (i + 1) * step, far, above=0))
    parts += [box(edge, (wide + 0.2, 0.4, 0.3), (0, FLOOR - 0.19, FRONT), bevel=0.1), sheet_of(panel, x, -TOP - 3, -x, FLOOR - 0.1, FRONT + 0.05, 0)]
    for row in range(5):
        parts += [spot(dots, x + (i + 0.5 + 0.5 * (row % 2)) * wide / 6, FLOOR - 1.3 - 1.4 * row, 0.3, 16, FRONT + 0.05) for i in range(6 - row % 2)]
    return whole(*parts)


def skirting(wide, colour="white", holes=()):
    return whole(box(colour, (wide, 0.42, 0.14), (0, FLOOR + 0.2, BACK - 0.05), bevel=0.05), box(colour, (wide, 0.2, 0.2), (0, 4.7, BACK - 0.05), bevel=0.07))


def pillar(wide, colour, trim="white"):
    """Where the next room begins."""
    return whole(box(colour, (0.56, 12, 0.5), (-wide / 2, FLOOR + 6, BACK - 0.2), bevel=0.14), box(trim, (0.86, 0.5, 0.8), (-wide / 2, FLOOR + 0.25, BACK - 0.24), bevel=0.12), box(trim, (0.8, 0.3, 0.7), (-wide / 2, 3.3, BACK - 0.24), bevel=0.1))


def standing(thing, x, z=1.7, size=1.0, turn=0, y=0.0):
    return thing.scale(size).turn(0, turn, 0).at(x, FLOOR + y, z)


def hanging(thing, x, y, z=BACK - 0.06):
    return thing.at(x, y, z)


def picture(colour, motif, wide=1.3, high=1.1, rim="white"):
    return whole(box(rim, (wide, high, 0.14), bevel=0.06), sheet_of(colour, -wide / 2 + 0.14, -high / 2 + 0.14, wide / 2 - 0.14, high / 2 - 0.14, -0.08), motif.at(0, 0, -0.12))


def rug(colour, second, wide, x=0.0, near=-1.1, far=1.2):
    shape = lambda w, d: [(x + w / 2 * math.cos(math.tau * i / 48), (near + far) / 2 + d / 2 * math.sin(math.tau * i / 48)) for i in range(48)]
    parts = []
    for k, (w, c) in enumerate(((1.0, colour), (0.8, second), (0.6, colour), (0.34, second))):
        parts.append(painted(c, shape(wide * w, (far - near) * w), (0, FLOOR, 0), raised=0.02 + 0.008 * k, slack=0.002))
    return whole(*parts)


def heart_shape(size=0.5):
    points = [(16 * math.sin(t) ** 3, 13 * math.cos(t) - 5 * math.cos(2 * t) - 2 * math.cos(3 * t) - math.cos(4 * t)) for t in (math.tau * i / 20 for i in range(20))]
    return [(x * size / 17, y * size / 17) for x, y in points]


def flags(x1, x2, y, colours=("pink", "yellow", "blue", "green", "orange", "violet"), sag=0.5, z=1.6, count=9):
    line = string((x1, y, z), (x2, y, z), sag)
    return whole(rod("white", line, 0.05, 4), *swarm(lambda i: slab(colours[i % len(colours)], soft([(-0.24, 0), (0.24, 0), (0, -0.52)], 0.03, 1), 0.05, bevel=0.02), line, count=count))


def lamp_above(colour, x, y=2.5, z=1.2):
    if rough():  # what hangs in the air would throw its shadow far beside itself
        return nothing()
    return whole(rod("white", [(x, y, z), (x, TOP, z)], 0.06, 4), lathe(colour, [(0, -0.02, "#FFF3C4"), (0.62, -0.1), (0.5, 0.24), (0.22, 0.5), (0, 0.56)], (x, y, z), sides=14, crease=60), ball("#FFF3C4", 0.42, (x, y - 0.06, z), sides=8).coat(GLOW))


def plant(pot="orange", leaf="green", high=1.0):
    leaves = [rod(leaf if i % 2 else mix(leaf, "white", 0.2), [(0, 0.7, 0), (0.3 * math.cos(a), 1.1 * high + 0.2 * (i % 2), 0.3 * math.sin(a), 0.4), (0.72 * math.cos(a), 1.35 * high + 0.4 * (i % 3) * 0.5, 0.6 * math.sin(a), 0.1)], 0.12, 6) for i, a in enumerate(math.tau * k / 8 for k in range(8))]
    return whole(post(pot, 0.66, 0.76, top=0.92, sides=12), ball("brown", (0.76, 0.2, 0.76), (0, 0.72, 0), sides=8), *leaves)


# The furniture. Each stands on y 0 and shows its front to the viewer.

def bed():
    frame_ = whole(box("white", (3.6, 0.46, 1.5), (0, 0.56, 0), bevel=0.16), *(post("white", 0.26, h, (s * 1.72, 0, z), sides=8) for s, h in ((-1, 1.9), (1, 1.2)) for z in (-0.6, 0.6)), box("white", (0.2, 1.0, 1.4), (-1.72, 1.2, 0), bevel=0.09))
    quilt = [box(c, (0.56, 0.44, 1.56), (-0.7 + 0.55 * i, 0.92, 0), bevel=0.16) for i, c in enumerate(("blue", "sky", "blue", "sky", "blue"))]
    return whole(frame_, *quilt, ball("white", (0.9, 0.46, 1.2), (-1.2, 1.02, 0), sides=10), rounder(bear).scale(0.62).turn(0, 30, 0).at(-0.96, 1.06, -0.3))


def toy_shelf():
    wide, parts = 3.0, []
    parts += [box("wood", (wide, 0.14, 0.9), (0, y, 0), bevel=0.05) for y in (0.1, 1.3, 2.5)] + [box("wood", (0.16, 2.6, 0.9), (s * wide / 2, 1.3, 0), bevel=0.05) for s in SIDES]
    toys = [box("pink", 0.6 * np.ones(3), (-0.9, 0.48, 0), (0, 14, 0), 0.09), rounder(drum).scale(0.6).at(0.1, 0.18, 0), rounder(rings).scale(0.56).at(0.98, 0.18, 0),
            rounder(rocket).scale(0.58).at(-1.0, 1.38, 0), rounder(beach_ball).scale(0.62).at(-0.1, 1.38, 0), rounder(bear).scale(0.6).at(0.9, 1.38, -0.1)]
    blocks = [box(c, 0.5 * np.ones(3), (x, 2.82, 0), (0, t, 0), 0.08) for c, x, t in (("red", -0.9, 10), ("yellow", -0.3, -14), ("green", 0.9, 20))]
    return whole(*parts, *toys, *blocks)


def cupboard(colour="mint", doors=3, high=1.5, knob="orange", top="wood"):
    wide = doors * 1.06
    parts = [box(colour, (wide, high, 1.0), (0, high / 2, 0), bevel=0.08), box(top, (wide + 0.16, 0.16, 1.12), (0, high + 0.06, 0), bevel=0.06)]
    for i in range(doors):
        x = (i - (doors - 1) / 2) * 1.06
        parts += [box(mix(colour, "white", 0.35), (0.86, high - 0.4, 0.1), (x, high / 2 - 0.02, -0.5), bevel=0.04), ball(knob, 0.16, (x + 0.26, high * 0.62, -0.6), sides=7)]
    return whole(*parts)


def stove():
    parts = [box("white", (1.5, 1.5, 1.0), (0, 0.75, 0), bevel=0.12), box("#7A8794", (1.1, 0.7, 0.08), (0, 0.56, -0.5), bevel=0.06), box("#FFD98A", (0.9, 0.5, 0.06), (0, 0.56, -0.53), bevel=0.05), rod("grey", [(-0.5, 1.06, -0.6), (0.5, 1.06, -0.6)], 0.09, 6)]
    parts += [ball(c, 0.16, (-0.5 + 0.33 * i, 1.28, -0.52), sides=7) for i, c in enumerate(("red", "orange", "red", "orange"))]
    pot = whole(post("red", 0.84, 0.6, (0, 1.52, 0), sides=20), lathe("#F58A93", [(0.4, -0.04), (0.38, 0.04), (0.24, 0.13), (0, 0.17)], (0, 2.12, 0), sides=20, crease=70), ball("yellow", 0.16, (0, 2.36, 0), sides=7), *(ball("yellow", (0.2, 0.12, 0.14), (s * 0.5, 1.94, 0), sides=6) for s in SIDES))
    return whole(*parts, pot)


def fridge(colour="#8CC8F2"):
    return whole(box(colour, (1.5, 3.3, 1.1), (0, 1.65, 0), bevel=0.24), box(mix(colour, "white", 0.3), (1.3, 1.86, 0.12), (0, 1.1, -0.52), bevel=0.05), box(mix(colour, "white", 0.3), (1.3, 0.94, 0.12), (0, 2.6, -0.52), bevel=0.05),
                 *(rod("white", [(-0.46, y, -0.68), (-0.46, y + 0.5, -0.68)], 0.1, 6) for y in (1.2, 2.4)), slab("red", heart_shape(0.24), 0.06, (0.2, 2.7, -0.6), bevel=0.02), slab("yellow", star(0.2), 0.06, (0.36, 1.56, -0.6), bevel=0.02))


def table(cloth="pink"):
    fruit = [ball(c, 0.34, (x, 1.62 + y, z), sides=8) for c, x, y, z in (("red", -0.24, 0.06, 0), ("orange", 0.2, 0.06, -0.1), ("green", 0, 0.28, 0))]
    cake = whole(post("cream", 0.9, 0.34, (0.95, 1.36, 0), sides=14), post("pink", 0.92, 0.16, (0.95, 1.66, 0), sides=14), *(ball("red", 0.15, (0.95 + 0.32 * math.cos(a), 1.88, 0.32 * math.sin(a)), sides=6) for a in (math.tau * i / 6 for i in range(6))))
    legs = [post("wood", 0.2, 1.2, (s * 1.4, 0, z), sides=6) for s in SIDES for z in (-0.3, 0.3)]
    return whole(*legs, box("wood", (3.3, 0.16, 1.2), (0, 1.24, 0), bevel=0.07), box(cloth, (2.5, 0.05, 1.26), (0, 1.33, 0), bevel=0.02), lathe("white", [(0.2, 1.36), (0.56, 1.5), (0.5, 1.52), (0, 1.44)], sides=12), *fruit, cake)


def bathtub():
    foam = [ball("white", s, (x, 1.26, z), sides=8) for x, z, s in ((-1.1, 0, 0.6), (-0.6, -0.2, 0.5), (0, 0.1, 0.62), (0.5, -0.2, 0.54), (1.0, 0, 0.6), (0.3, 0.3, 0.5), (-0.3, 0.3, 0.6))]
    shape = soft([(-1.6, 0.2), (1.6, 0.2), (1.9, 1.3), (-1.9, 1.3)], 0.3)
    feet = [ball("yellow", 0.34, (s * 1.2, 0.14, z), sides=7) for s in SIDES for z in (-0.4, 0.4)]
    tap = rod("yellow", [(1.6, 1.2, 0.1), (1.6, 1.9, 0.1), (1.42, 2.02, 0.1), (1.2, 1.9, 0.1)], 0.15, 6)
    return whole(slab("white", shape, 1.5, bevel=0.2), rod("pink", [(-1.95, 1.3, -0.7), (1.95, 1.3, -0.7)], 0.2, 7), *foam, *feet, tap, rounder(duck).scale(0.6).turn(0, -60, 0).at(-0.2, 1.3, -0.2))


def washer():
    return whole(box("white", (1.5, 1.8, 1.1), (0, 0.9, 0), bevel=0.16), lathe("grey", [(0, 0), (0.54, 0), (0.54, 0.1), (0.4, 0.14), (0.38, 0.06, "#7CC9E6"), (0, 0.02, "#7CC9E6")], (0, 0.8, -0.52), (-90, 0, 0), 16),
                 *(ball(c, 0.16, (-0.5 + 0.28 * i, 1.54, -0.54), sides=6) for i, c in enumerate(("blue", "pink", "yellow"))), box("rose", (0.8, 0.26, 0.7), (-0.2, 1.94, 0), bevel=0.1), box("mint", (0.76, 0.24, 0.66), (-0.16, 2.16, 0), bevel=0.1))


def basin():
    return whole(post("white", 0.46, 1.3, sides=10, top=0.36), lathe("white", [(0.2, 1.2), (0.66, 1.46), (0.74, 1.62), (0.62, 1.64), (0.5, 1.5, "#9FE0F5"), (0, 1.46, "#9FE0F5")], sides=16), rod("yellow", [(0, 1.6, 0.4), (0, 2.0, 0.4), (0, 2.04, 0.12), (0, 1.94, 0.02)], 0.13, 6))


def mirror():
    return whole(lathe("pink", [(0, 0), (0.76, 0), (0.8, 0.1), (0.66, 0.16), (0.62, 0.1, "#D8F6FA"), (0, 0.1, "#D8F6FA")], turn=(-90, 0, 0), sides=20), tile("white", (0.6, 0.1, 0.02), (-0.1, 0.2, -0.12), (0, 0, 38)))


def sofa(colour="violet", cushions=("yellow", "pink")):
    light = mix(colour, "white", 0.25)
    return whole(box(colour, (3.8, 0.7, 1.2), (0, 0.55, 0), bevel=0.2), box(colour, (3.7, 1.2, 0.5), (0, 1.24, 0.44), bevel=0.22), *(box(colour, (0.56, 1.0, 1.3), (s * 1.9, 0.76, 0), bevel=0.24) for s in SIDES),
                 *(box(light, (1.56, 0.34, 1.1), (s * 0.8, 0.98, -0.06), bevel=0.15) for s in SIDES), *(box(c, (0.72, 0.72, 0.3), (s * 1.2, 1.48, 0.06), (-14, 0, s * 12), 0.14) for s, c in zip(SIDES, cushions)), *(ball("wood", 0.24, (s * 1.6, 0.1, -0.4), sides=6) for s in SIDES))


def television():
    screen = whole(box("#43506B", (2.0, 1.4, 0.3), (0, 1.9, 0), bevel=0.14), box("#9FE0F5", (1.7, 1.1, 0.06), (0, 1.9, -0.15), bevel=0.03).coat(GLOW), ball("#FFD23F", (0.5, 0.5, 0.08), (-0.4, 2.1, -0.2), sides=10).coat(GLOW), slab("#7ED07E", soft([(-0.8, 1.4), (0.8, 1.4), (0.8, 1.7), (0.2, 1.9), (-0.8, 1.56)], 0.05, 1), 0.05, (0, 0, -0.2), bevel=0.01).coat(GLOW))
    return whole(cupboard("peach", 2, 0.9, "red"), box("#43506B", (0.5, 0.3, 0.3), (0, 1.1, 0), bevel=0.06), screen)


def clock(colour="orange"):
    marks = [ball("ink", 0.09, (0.5 * math.sin(a), 0.5 * math.cos(a), -0.14), sides=6) for a in (math.tau * i / 12 for i in range(0, 12, 3))]
    return whole(lathe(colour, [(0, 0), (0.7, 0), (0.74, 0.1), (0.64, 0.16), (0.6, 0.12, "white"), (0, 0.12, "white")], turn=(-90, 0, 0), sides=20), *marks, rod("ink", [(0, 0, -0.16), (0, 0.42, -0.16)], 0.07, 5), rod("red", [(0, 0, -0.18), (0.28, 0.12, -0.18)], 0.07, 5))


def piano():
    keys = [tile("white", (0.21, 0.5, 0.1), (-1.26 + 0.23 * i, 1.18, -0.72), (90, 0, 0)) for i in range(12)] + [tile("#4A3A55", (0.12, 0.3, 0.1), (-1.14 + 0.23 * i, 1.28, -0.6), (90, 0, 0)) for i in range(11) if i % 7 not in (2, 6)]
    return whole(box("violet", (3.0, 2.3, 0.7), (0, 1.2, 0.1), bevel=0.16), box("violet", (3.0, 0.3, 0.8), (0, 1.04, -0.56), bevel=0.1), *keys, *(post("violet", 0.24, 0.94, (s * 1.3, 0, -0.8), sides=8) for s in SIDES), *(slab("yellow", star(0.22), 0.06, (0.7 * i, 1.92, -0.28), bevel=0.02) for i in (-1, 0, 1)), rounder(rings).scale(0.4).at(1.0, 2.32, 0.1))


def globe_lamp(colour, high=1.6):
    return whole(post("wood", 0.8, 0.14, sides=12), rod("wood", [(0, 0, 0), (0, high, 0)], 0.12, 6), lathe(colour, [(0.56, 0), (0.34, 0.62), (0.3, 0.64)], (0, high, 0), sides=14), ball("#FFF3C4", 0.4, (0, high + 0.14, 0), sides=7).coat(GLOW))


def tent():
    """A play tent with stripes."""
    parts = [slab("orange" if i % 2 else "cream", soft([(x, 0), (x + 0.52, 0), ((x + 0.52) * 0.08, 2.9), (x * 0.08, 2.9)], 0.02, 1), 0.12, (0, 0, -0.1 * (1 - abs(x + 0.26) / 1.6)), bevel=0.03) for i, x in enumerate(np.arange(-1.56, 1.5, 0.52))]
    return whole(*parts, slab("#6B4A8A", soft([(-0.6, 0), (0.6, 0), (0, 1.9)], 0.06, 2), 0.1, (0, 0, -0.2), bevel=0.02), *(rod("wood", [(0, 2.6, 0), (s * 0.3, 3.3, 0)], 0.1, 5) for s in SIDES), slab("red", [(0, 0), (0.6, 0.18), (0, 0.4)], 0.05, (0.28, 3.1, 0), bevel=0.02))


def planet(colour, ring=None, size=0.9, x=0.0, y=2.2, z=1.2):
    if rough():
        return nothing()
    parts = [rod("white", [(x, y, z), (x, TOP, z)], 0.035, 4), ball(colour, size, (x, y, z), sides=14), ball(mix(colour, "white", 0.3), (size * 0.4, size * 0.3, 0.1), (x - size * 0.16, y + size * 0.12, z - size * 0.44), sides=8)]
    if ring:
        parts.append(rod(ring, [(x + size * 0.86 * math.cos(a), y + size * 0.2 * math.sin(a), z + size * 0.8 * math.sin(a)) for a in (math.tau * i / 20 for i in range(20))], 0.12, 6, closed=True))
    return whole(*parts)


def telescope():
    return whole(*(rod("wood", [(0, 1.4, 0), (0.7 * math.cos(a), 0, 0.5 * math.sin(a))], 0.12, 5) for a in (0.5, 2.6, 4.7)), rod("blue", [(-0.7, 1.2, 0, 0.36), (0.5, 1.9, 0, 0.46)], 0.4, 10), rod("yellow", [(0.46, 1.88, 0), (0.66, 2.0, 0)], 0.56, 10))


# The rooms: a name, the width, and what it holds.

def nursery():
    wide, low, high = 13.0, -0.7, 2.2
    hole = ((1.3, 3.0),)
    dots = [paper("white", star_cut(0.17), x, y) for i, x in enumerate(np.arange(-5.8, 6, 1.45)) for k, y in enumerate((-1.2, 0.3, 1.8, 3.4)) if not -0.7 < x < 3.4 or y < -1 or y > 3]
    return wide, [wall("#BFE4F5", wide, hole, low, high), *dots, frame(1.3, 3.0, low, high), curtains(1.3, 3.0, low, high, "pink"), ground(wide, ("#F3D3A4", "#EFCB98"), "white", "#8FD0EE", "#A9DDF4"), skirting(wide), pillar(wide, "#FFE3A8"),
                  standing(bed(), -3.5, 1.5), standing(toy_shelf(), 4.9, 1.9), flags(-6.2, 6.2, 3.3), rug("pink", "white", 4.6, 0.8), hanging(picture("yellow", ball("orange", 0.5, sides=10)), -4.4, 1.2), standing(rounder(beach_ball), 2.5, 1.2, 0.7), lamp_above("yellow", -2.2)]


def kitchen():
    wide, low, high = 13.0, 0.0, 2.2
    hole = ((-0.4, 2.8),)
    tiles = [sheet_of("white" if (i + k) % 2 else "#BFEFD9", -wide / 2 + i * 0.65, FLOOR + 1.7 + k * 0.5, -wide / 2 + (i + 1) * 0.65, FLOOR + 2.2 + k * 0.5) for i in range(20) for k in range(2)]
    pans = [whole(rod("wood", [(0, 0, 0), (0, -0.4, 0)], 0.08, 5), lathe(c, [(0, 0), (r, 0), (r, 0.12), (0, 0.14)], (0, -0.4 - r, 0), (-90, 0, 0), 12)).at(2.5 + 0.86 * i, 2.6, BACK - 0.3) for i, (c, r) in enumerate((("red", 0.34), ("orange", 0.28), ("blue", 0.32)))]
    return wide, [wall("#FFF0C9", wide, hole, low, high), *tiles, frame(-0.4, 2.8, low, high), ground(wide, ("#FFFFFF", "#F7B7A3"), "white", "#7FD3B4", "#98DFC5"), skirting(wide), pillar(wide, "#F7B7A3"),
                  standing(fridge(), -5.1, 1.8), standing(cupboard("#5CC7A5", 3), -2.4, 1.9), standing(stove(), 0.3, 1.9), standing(cupboard("#5CC7A5", 2), 2.4, 1.9), standing(table(), 4.6, 1.0, 0.92), rod("wood", [(2.0, 2.64, BACK - 0.3), (4.8, 2.64, BACK - 0.3)], 0.1, 5), *pans, hanging(clock(), -3.0, 2.0),
                  lamp_above("red", 4.6), standing(plant("yellow", "green", 0.6).scale(0.5), -2.9, 1.8, y=1.6), *(standing(post(c, 0.36, 0.5, sides=10), x, 1.9, y=1.62) for c, x in (("red", -1.9), ("yellow", -1.5), ("blue", 2.1)))]


def bathroom():
    wide, low, high = 12.0, 0.5, 2.4
    hole = ((4.25, 2.0),)
    tiles = [sheet_of(("#C9EDF8", "#DDF5FB", "#BCE7F5")[(i * 2 + k) % 3], -wide / 2 + i * 0.75, FLOOR + k * 0.75, -wide / 2 + (i + 1) * 0.75 - 0.05, FLOOR + (k + 1) * 0.75 - 0.05) for i in range(16) for k in range(4)]
    towels = [whole(rod("wood", [(-0.6, 0, 0), (0.6, 0, 0)], 0.09, 5), box(c, (0.9, 1.1, 0.12), (0, -0.5, -0.04), bevel=0.05), box("white", (0.92, 0.16, 0.14), (0, -0.82, -0.05), bevel=0.04)).at(x, 1.0, BACK - 0.16) for c, x in (("pink", -1.0), ("yellow", 0.4))]
    bubbles = [ball("white", s, (x, y, 1.3), sides=8) for x, y, s in ((-4.6, -0.2, 0.3), (-4.0, 0.5, 0.22), (-3.2, 0.1, 0.34), (-2.6, 0.9, 0.2), (-3.6, 1.3, 0.26))]
    return wide, [wall("#F6E6FF", wide, hole, low, high), *tiles, frame(4.25, 2.0, low, high), ground(wide, ("#E9D8FB", "#FFFFFF"), "white", "#B79BE8", "#C8B1EF"), skirting(wide), pillar(wide, "#C8B1EF"),
                  standing(bathtub(), -3.4, 1.6), *towels, standing(basin(), 2.0, 1.8), hanging(mirror(), 2.0, 0.9), standing(washer(), 4.7, 1.8), rug("yellow", "white", 3.4, 0.2), *bubbles, standing(plant("violet", "green", 0.8), -0.7, 2.0, 0.8), lamp_above("sky", -0.4)]


def parlour():
    wide, low, high = 14.0, -0.6, 2.3
    hole = ((-4.4, 2.6), (4.4, 2.6))
    stripes = [sheet_of("#FFD9BE", -wide / 2 + i * 1.0, FLOOR, -wide / 2 + i * 1.0 + 0.5, TOP) for i in range(14) if not any(abs(-wide / 2 + i + 0.25 - m) < w / 2 + 0.3 for m, w in hole)]
    return wide, [wall("#FFE8D2", wide, hole, low, high), *stripes, *(whole(frame(m, w, low, high), curtains(m, w, low, high, "#37B7A5")) for m, w in hole), ground(wide, ("#D9A26B", "#D29860"), "white", "#F2A07A", "#F6B393"), skirting(wide), pillar(wide, "#37B7A5"),
                  standing(sofa(), -0.2, 1.7), standing(globe_lamp("pink", 2.3), -2.9, 1.8), standing(television(), 4.5, 1.9), standing(plant("red"), 2.5, 2.0), rug("violet", "rose", 5.6, -0.2), hanging(picture("sky", slab("red", heart_shape(0.34), 0.05, bevel=0.02), 1.5), -0.9, 1.5), hanging(picture("mint", slab("yellow", star(0.36), 0.05, bevel=0.02)), 0.8, 1.7),
                  standing(cupboard("yellow", 2, 1.1, "red"), -5.0, 1.9), standing(rounder(rocket), -5.4, 1.8, 0.6, y=1.2), standing(rounder(drum), -4.5, 1.8, 0.5, y=1.2)]


def music_room():
    wide, low, high = 13.0, 0.0, 2.3
    hole = ((0.0, 2.2),)
    notes = [whole(ball(c, (0.3, 0.24, 0.06), (0, 0, 0), (0, 0, 20), 8), rod(c, [(0.13, 0, 0), (0.13, 0.66, 0), (0.34, 0.5, 0)], 0.06, 4)).at(x, y, BACK - 0.06) for c, x, y in (("white", -5.6, 2.2), ("white", -2.3, 2.9), ("white", 2.4, 2.6), ("white", 5.4, 1.4), ("white", -1.9, 0.6), ("white", 2.2, 0.4))]
    lights = [ball(c, 0.3, (x, 3.12 - 0.16 * (i % 2), 1.5), sides=16).coat(GLOW) for i, (c, x) in enumerate(zip(("#FFD23F", "#FF8FB0", "#9FE0F5", "#B6F09C") * 3, np.arange(-5.6, 5.8, 1.02)))]
    balloons = [] if rough() else [whole(ball(c, (0.8, 0.94, 0.8), (x, y, 1.5), sides=12), rod("white", [(x, y - 0.5, 1.5), (x + 0.1, y - 1.3, 1.5), (2.9, FLOOR + 1.0, 1.6)], 0.03, 3)) for c, x, y in (("red", 2.6, 0.6), ("yellow", 3.3, 1.1), ("blue", 3.0, -0.1))]
    return wide, [wall("#FFC9DA", wide, hole, low, high), *notes, frame(0.0, 2.2, low, high), curtains(0.0, 2.2, low, high, "yellow"), ground(wide, ("#E8B0C4", "#F0BFD0"), "white", "#F2779F", "#F58FB0"), skirting(wide), pillar(wide, "#FFC21A"),
                  standing(piano(), -3.7, 1.8), standing(rounder(drum, big=0.2, sides=24), 4.9, 1.5, 1.5), standing(rounder(drum), 3.5, 1.6, 0.9), *balloons, *lights, rod("white", string((-6.4, 3.5, 1.5), (6.4, 3.5, 1.5), 0.3), 0.05, 4), standing(rounder(bear, big=0.3), -1.3, 1.6, 0.9), rug("blue", "sky", 4.6, 0.6), standing(box("red", (0.9, 1.0, 0.9), (0, 0.5, 0), bevel=0.12), 2.9, 1.7)]


def attic():
    """Under the roof, where the moon shines in."""
    wide, low, high = 13.0, -0.3, 2.6
    hole = ((2.9, 3.2),)
    stars = [paper("#FFE38A", star_cut(r), x, y).coat(GLOW) for x, y, r in ((-5.6, 2.4, 0.2), (-4.3, 0.9, 0.14), (-3.0, 2.9, 0.16), (-1.4, 1.2, 0.2), (0.3, 2.6, 0.15), (5.6, 2.6, 0.2), (5.5, 0.2, 0.14), (-0.4, 0.1, 0.12), (-2.6, -0.3, 0.13))]
    return wide, [wall("#8E9BE0", wide, hole, low, high), *stars, frame(2.9, 3.2, low, high, "#FFE9C9", 2), ground(wide, ("#B98C62", "#C2966B"), "#FFE9C9", "#6674C9", "#7C89D6"), skirting(wide, "#FFE9C9"), pillar(wide, "#FFE9C9", "#FFC21A"),
                  standing(tent(), -4.3, 1.7), standing(telescope(), 2.8, 1.4, 1.1), planet("orange", "yellow", 1.0, -1.7, 2.0), planet("#5CC7E8", None, 0.7, -0.4, 2.7), planet("pink", None, 0.5, 0.8, 2.2), standing(rounder(rocket), 0.2, 1.8, 1.35), rug("blue", "#FFE38A", 4.2, -0.8), standing(cupboard("#FFB36B", 1, 1.0, "white"), 5.4, 1.9), standing(rounder(beach_ball), 5.4, 1.9, 0.7, y=1.1)]


def winter_garden():
    """Open to the land outside."""
    wide = 14.0
    posts = [whole(box("white", (0.3, 12, 0.3), (x, FLOOR + 6, BACK), bevel=0.08), box("white", (0.5, 0.4, 0.5), (x, FLOOR + 0.2, BACK), bevel=0.1)) for x in (-3.5, 0, 3.5)]
    rails = [box("white", (wide, 0.2, 0.26), (0, y, BACK), bevel=0.08) for y in (FLOOR + 1.15, 3.2)] + [box("white", (0.12, 1.1, 0.12), (x, FLOOR + 0.6, BACK), bevel=0.04) for x in np.arange(-6.7, 7, 0.5)]
    flower_pot = lambda pot, petals: whole(post(pot, 0.7, 0.6, top=0.9, sides=12), ball("#4FB56A", (1.1, 0.7, 0.9), (0, 0.76, 0), sides=10), *(ball(petals, 0.3, (0.42 * math.cos(a), 0.98 + 0.12 * math.sin(2 * a), -0.34 + 0.2 * math.sin(a)), sides=8) for a in (math.tau * i / 6 for i in range(6))))
    lanterns = [] if rough() else [whole(rod("white", [(x, 3.1, 1.9), (x, 2.7 - y, 1.9)], 0.04, 4), ball(c, (0.5, 0.56, 0.5), (x, 2.4 - y, 1.9), sides=12)) for x, y, c in ((-5.6, 0, "#FF8FB0"), (-4.6, 0.5, "#FFD23F"), (1.2, 0.3, "#7CC9E6"), (2.2, 0, "#FFB36B"), (5.2, 0.4, "#B9A0F0"))]
    swing_seat = whole(*(rod("wood", [(x, 3.2, 1.8), (x, -1.5, 1.7)], 0.06, 4) for x in (-2.5, -1.1)), box("yellow", (1.8, 0.16, 0.7), (-1.8, -1.5, 1.7), bevel=0.07), rounder(bear, big=0.5).scale(0.7).at(-1.8, -1.42, 1.7))
    return wide, [*posts, *rails, ground(wide, ("#E9C79A", "#DDB684"), "white", "#A6DFA0", "#BCE9B2"), pillar(wide, "#FFFFFF", "#A6DFA0"), *lanterns, swing_seat, *(standing(rounder(flower_pot, *c), x, z, 1.1) for c, x, z in ((("orange", "pink"), -5.2, 1.6), (("blue", "yellow"), -3.9, 1.9), (("pink", "white"), 0.9, 1.8), (("yellow", "red"), 5.9, 1.7))),
                  standing(plant("violet", "green", 1.3), 2.3, 1.7, 1.3), standing(rounder(duck), 4.0, 1.4, 0.9, 20), rug("green", "#D5F2C8", 4.6, 0.4)]


ROOMS = {"nursery": nursery, "kitchen": kitchen, "bathroom": bathroom, "parlour": parlour, "music": music_room, "attic": attic, "garden": winter_garden}


def far_land():
    """What the windows show: hills, trees, houses and clouds far away, which repeat."""
    wide = 60
    round_tree = lambda leaf: whole(post("brown", 0.5, 2.2, sides=7), ball(leaf, (2.8, 2.9, 2.4), (0, 3.4, 0), sides=14), ball(mix(leaf, "white", 0.16), (1.5, 1.4, 1.2), (-0.4, 4.2, -0.5), sides=10))
    hut = lambda wall_, roof: whole(box(wall_, (2.6, 2.2, 2), (0, 1.1, 0), bevel=0.2), gable(roof, 2.6, 1.5, 2, (0, 2.1, -1)), tile("#8A5430", (0.6, 1.2, 0.1), (-0.5, 0.6, -1)), tile(GLASS, (0.7, 0.7, 0.1), (0.6, 1.2, -1)))
    parts = [patch("#B5E5A6", wide)]
    parts += [ball(("#A6DF9C", "#96D68F", "#B5E5A6")[i % 3], (17, 8 + 3 * (i % 2), 6), (x, -4.6, 24 - 2 * (i % 2)), sides=18) for i, x in enumerate(np.arange(-wide / 2 + 5, wide / 2, 10))]
    parts += [round_tree(("#7CCB7C", "#8BD486", "#9ADB8A")[i % 3]).scale(0.8 + 0.2 * (i % 2)).at(x, -3.1, 15 - i % 2 * 2) for i, x in enumerate(np.arange(-wide / 2 + 2, wide / 2, 6.0))]
    parts += [hut(*c).scale(1.2).at(x, -3.1, 17) for c, x in ((("#FFF3D6", "#F2837A"), -21), (("#FFE0E8", "#6FB3E8"), 1.2), (("#FFF3D6", "#F2B04E"), 19.5))]
    parts += [whole(*(ball("white", (w, w * 0.72, w * 0.6), (x + dx, y + dy, 32), sides=12) for dx, dy, w in ((0, 0, 3.6), (1.9, -0.4, 2.6), (-1.9, -0.5, 2.4)))) for x, y in ((-24, 6.4), (-11, 3.2), (2, 7.6), (14, 4.0), (25, 7.4))]
    return whole(*parts)


def balloon(colour):
    """It carries a basket, far away."""
    stripes = [ball(c, (w, 3.0, d), (0, 3.0, 0), sides=11) for c, w, d in ((colour, 2.6, 2.6), ("white", 1.2, 2.7))]
    ropes = [rod("wood", [(x, 0.35, 0), (1.9 * x, 1.9, 0)], 0.05, 3) for x in (-0.36, 0.36)]
    return whole(*stripes, *ropes, box("#C98A52", (0.9, 0.6, 0.7), (0, 0.1, 0), bevel=0.12))


def patch(colour, wide):
    return outwards(Solid([(-wide / 2, -3.1, BACK + 0.4), (wide / 2, -3.1, BACK + 0.4), (wide / 2, -3.1, 26), (-wide / 2, -3.1, 26)], [(0, 1, 0)] * 4, [(0, 1, 2), (0, 2, 3)], colour))


def paled(solid, part=HAZE, colour="#F4FAFF"):
    solid.colours = solid.colours + (rgb(colour) - solid.colours) * part
    return solid


EYES = [(x, y, -15.5) for x in (-60, 60) for y in (0.3, 1.4)]  # the camera flies along the rooms


def both(path, build):
    """A model, and beside it the rough forms that throw its shadows."""
    write(path, build())
    solid.ROUGH = True
    write(path.replace(".glb", "_far.glb"), build())
    solid.ROUGH = False


def house():
    made = {}
    for name, build in ROOMS.items():
        wide, parts = build()
        made[f"{name} {wide:g}"] = paled(whole(*parts) if solid.rough() else seen(whole(*parts), *EYES))
    return made


def make():
    solid.BIG, solid.BIG_SIDES = ROUND, ROUND_SIDES
    solid.WIDE_EDGE = 0.07
    both("models/endless/rooms.glb", house)
    solid.WIDE_EDGE = math.inf
    write("models/endless/outside.glb", {"far": paled(seen(rounder(far_land, big=2, sides=22), *EYES), 0.3), **{f"{c} balloon": paled(balloon(c), 0.15) for c in ("pink", "blue")}})
