"""A fairground booth, seen straight from the front without perspective: all faces look at the viewer, z leads away."""
from parts import *

RADIUS, WEDGES = 4.05, 16
RINGS = ((0.68, "red"), (0.47, "white"), (0.25, "yellow"))


def pie(colour, start, end, inner, outer, depth, z, bevel=0.04):
    """A piece of a ring between two angles, in degrees."""
    steps = 5
    arc = [math.radians(start + (end - start) * i / steps) for i in range(steps + 1)]
    points = [(outer * math.sin(a), outer * math.cos(a)) for a in arc] + [(inner * math.sin(a), inner * math.cos(a)) for a in reversed(arc)]
    return slab(colour, points, depth, (0, 0, z), bevel=bevel, back=False)


def plate(colour, radius, depth, z, sides=36, edge=0.06):
    """A round plate that looks at the viewer."""
    return lathe(colour, [(radius, 0), (radius, depth - edge), (radius - edge, depth), (0, depth)], sides=sides, crease=50).turn(-90, 0, 0).at(0, 0, z)


def hoop(colour, radius, thick, z, sides=8, steps=48):
    return rod(colour, [(radius * math.sin(a), radius * math.cos(a), z) for a in (math.tau * i / steps for i in range(steps))], thick, sides, closed=True)


def wedges(first):
    """Every second piece of the wheel."""
    step = 360 / WEDGES
    return [pie("white" if first else "#FFF3D6", step * (i - 0.5), step * (i + 0.5), 0.5, RADIUS - 0.1, 0.3, 0.1) for i in range(first, WEDGES, 2)]


def wheel():
    """What is white gets its colour in the game: another one for other levels."""
    parts = [*wedges(0), hoop("#FFC21A", RADIUS - 0.29, 0.1, -0.1, 6), plate("#FFC21A", 1.0, 0.12, -0.12)]
    # Stars between the targets tell how fast it turns.
    for i in range(8):
        a = math.radians(45 * i + 22.5)
        points = [(r * math.sin(math.pi * k / 5), r * math.cos(math.pi * k / 5)) for k, r in ((k, 0.26 if k % 2 == 0 else 0.13) for k in range(10))]
        parts.append(slab(("pink", "violet")[i % 2], soft(points, 0.025, 2), 0.12, bevel=0.04, back=False).turn(0, 0, -math.degrees(a)).at(3.32 * math.sin(a), 3.32 * math.cos(a), -0.08))
    return {"wheel": whole(*parts), "wheel_field": (whole(*wedges(1)), (0, 0, 0), "wheel"),
            "wheel_rim": (whole(hoop("white", RADIUS - 0.02, 0.46, 0.02), plate("white", 1.2, 0.2, 0.05)), (0, 0, 0), "wheel")}


def target():
    """Its back shows that it has been hit."""
    front = [plate(colour, radius, 0.1, -0.045 * i, 30, 0.04) for i, (radius, colour) in enumerate(RINGS)]
    points = [(r * math.sin(math.pi * k / 5), r * math.cos(math.pi * k / 5)) for k, r in ((k, 0.48 if k % 2 == 0 else 0.25) for k in range(10))]
    back = [plate("green", 0.68, 0.1, 0, 30, 0.04), slab("yellow", soft(points, 0.04, 2), 0.14, (0, 0.0, -0.14), bevel=0.05, back=False),
            *(ball("#1E1414", (0.07, 0.11, 0.05), (s * 0.1, 0.04, -0.22), sides=8).coat(GLOSS) for s in SIDES), smile(-0.06, -0.215, 0.08, 0.05, width=0.03)]
    return whole(*front, whole(*back).turn(0, 180, 0))


# The clown. His head sits on a joint, and each of his faces is a thing of its own.

SKIN, DOTS = "#FFDCC2", ("yellow", "pink", "sky", "mint")


def suit():
    """Suit, sleeves and hair are white: the game dyes them."""
    legs = [rod("white", [(s * 0.32, -1.2, 0), (s * 0.36, -1.5, 0)], 0.46, 9) for s in SIDES]
    return whole(legs, lathe("white", [(0, -1.35), (0.5, -1.32), (0.82, -0.95), (0.78, -0.4), (0.5, 0.02), (0.3, 0.16), (0, 0.18)], sides=18, crease=90).scale(1, 1, 0.6))


def trimmings():
    spots = [ball(DOTS[i % 4], (0.24, 0.24, 0.1), (x, y, -0.5 + abs(x) * 0.35), (0, -x * 40, 0), 9) for i, (x, y) in enumerate(((-0.48, -0.42), (0.5, -0.36), (-0.58, -0.92), (0.56, -0.94), (-0.22, -1.16), (0.24, -1.14)))]
    buttons = [ball("red", (0.2, 0.2, 0.16), (0, y, -0.52), sides=10) for y in (-0.24, -0.56, -0.86)]
    collar = [ball(("white", "yellow")[i % 2], (0.34, 0.2, 0.3), (0.5 * math.sin(a), 0.1, -0.34 * math.cos(a)), (0, -math.degrees(a), 0), 8) for i, a in enumerate(math.tau * k / 14 for k in range(14))]
    shoes = [whole(ball("red", (0.66, 0.3, 0.7), (s * 0.46, -1.72, -0.18), sides=12), ball("white", (0.2, 0.12, 0.2), (s * 0.6, -1.62, -0.42), sides=7)) for s in SIDES]
    return whole(spots, buttons, collar, shoes)


def sleeve(side):
    return rod("white", [(side * 0.52, -0.12, -0.05), (side * 0.92, -0.3, -0.1), (side * 1.14, -0.02, -0.2)], 0.32, 9)


def hand(side):
    return whole(ball("yellow", (0.38, 0.2, 0.34), (side * 1.14, 0.02, -0.2), sides=9), ball("white", (0.36, 0.36, 0.3), (side * 1.16, 0.22, -0.22), sides=10),
                 *(ball("white", (0.13, 0.24, 0.13), (side * (1.16 + d), 0.42, -0.22), (0, 0, -side * d * 140), 7) for d in (-0.11, 0.02, 0.14)))


def hair():
    return whole(*(ball("white", size, (s * x, y, z), sides=9) for s in SIDES for x, y, z, size in ((0.62, 0.72, 0.02, 0.46), (0.76, 0.5, 0.04, 0.44), (0.68, 0.28, 0.04, 0.38), (0.56, 0.94, 0.06, 0.36))))


def head():
    return whole(ball(SKIN, (1.24, 1.14, 0.9), (0, 0.62, 0), sides=20), ball("red", (0.34, 0.32, 0.34), (0, 0.56, -0.5), sides=14), *(ball("cheek", (0.26, 0.2, 0.08), (s * 0.42, 0.44, -0.38), (0, -s * 26, 0), 9) for s in SIDES))


def flower(x, y, z):
    return [ball("pink", 0.2, (x, y, z), sides=8), *(ball("white", 0.13, (x + 0.13 * math.cos(a), y + 0.13 * math.sin(a), z + 0.02), sides=6) for a in (math.tau * i / 5 for i in range(5)))]


HATS = {
    "hat_bowler": lambda: whole(lathe("green", [(0.3, 0), (0.3, 0.03), (0.26, 0.46), (0, 0.47)], (0.1, 1.16, -0.05), (0, 0, -10), 14), lathe("green", [(0.46, 0), (0.46, 0.06), (0, 0.06)], (0.1, 1.13, -0.05), (0, 0, -10), 16),
                                lathe("yellow", [(0.31, 0), (0.31, 0.1)], (0.11, 1.19, -0.05), (0, 0, -10), 14), flower(0.32, 1.38, -0.22)),
    "hat_cone": lambda: whole(lathe("pink", [(0.4, 0), (0.4, 0.03), (0.03, 0.86), (0, 0.87)], (-0.06, 1.1, -0.03), (0, 0, 7), 16), ball("yellow", 0.26, (-0.17, 1.96, -0.03), sides=10),
                              *(ball("white", (0.2, 0.2, 0.1), (x, y, -0.03 - 0.38 * (1 - (y - 1.1) / 0.87)), sides=8) for x, y in ((-0.08, 1.28), (-0.2, 1.5), (0.02, 1.56)))),
    "hat_sailor": lambda: whole(lathe("white", [(0.46, 0), (0.52, 0.2), (0.44, 0.22), (0.4, 0.1), (0.36, 0.3), (0, 0.36)], (0.05, 1.08, -0.03), (0, 0, -8), 18), lathe("blue", [(0.485, 0.05), (0.505, 0.14)], (0.05, 1.08, -0.03), (0, 0, -8), 18),
                                ball("red", 0.18, (0.1, 1.46, -0.03), sides=9)),
    "hat_crown": lambda: whole(lathe("yellow", [(0.4, 0), (0.44, 0.26), (0.38, 0.26), (0.34, 0)], (0, 1.1, -0.03), sides=16), *(ball("yellow", (0.17, 0.3, 0.17), (0.41 * math.sin(a), 1.4, -0.03 - 0.41 * math.cos(a)), sides=7) for a in (math.tau * i / 7 for i in range(7))),
                               *(ball(("pink", "sky", "green")[i % 3], 0.15, (0.43 * math.sin(a), 1.22, -0.03 - 0.43 * math.cos(a)), sides=7) for i, a in enumerate((-0.9, 0, 0.9)))),
}


def round_eye(side, size=0.3, look=(0.0, 0.0), white="white"):
    x, y = side * 0.24, 0.84
    return whole(ball("sky", (size * 1.5, size * 1.75, 0.08), (x, y, -0.385), (0, -side * 18, 0), 14), ball(white, (size, size * 1.14, 0.12), (x, y, -0.42), sides=14), ball("#1E1414", (size * 0.52, size * 0.62, 0.08), (x + look[0], y + look[1], -0.475), sides=11).coat(GLOSS),
                 ball("white", (size * 0.18, size * 0.2, 0.04), (x + look[0] + 0.035, y + look[1] + 0.05, -0.515), sides=6).coat(GLOW))


def line(points, width=0.06, colour="ink", z=-0.47):
    return rod(colour, [(x, y, z + 0.25 * x * x) for x, y in points], width, 6)


def mouth(wide, high, y=0.3, colour="#B23A4C", tongue=True, x=0.0):
    """White paint round an open mouth."""
    parts = [ball("white", (wide + 0.26, high + 0.2, 0.12), (x, y, -0.36), sides=16), ball(colour, (wide, high, 0.12), (x, y, -0.4), sides=14)]
    return whole(*parts, ball("#FF8FA0", (wide * 0.6, high * 0.4, 0.08), (x, y - high * 0.22, -0.45), sides=10) if tongue else nothing())


def grin(half=0.3, deep=0.14, y=0.34):
    return whole(ball("white", (2.5 * half, 0.34, 0.12), (0, y - 0.04, -0.36), sides=16), line([(half * t, y - deep * (1 - t * t)) for t in (-1, -0.6, -0.2, 0.2, 0.6, 1)], 0.07, "#B23A4C", -0.44))


def squeezed(side):
    """An eye shut tightly."""
    x, y = side * 0.24, 0.84
    return whole(ball("sky", (0.44, 0.5, 0.08), (x, y, -0.385), (0, -side * 18, 0), 14), line([(x + side * 0.13, y + 0.1), (x - side * 0.09, y), (x + side * 0.13, y - 0.1)], 0.065, z=-0.46))


FACES = {
    "face": lambda: whole(*(round_eye(s, look=(-s * 0.02, -0.01)) for s in SIDES), grin()),
    "face_squeezed": lambda: whole(*(squeezed(s) for s in SIDES), mouth(0.34, 0.2), ball("#FF6F86", (0.24, 0.36, 0.1), (0.06, 0.14, -0.47), (0, 0, -8), 10)),
    "face_shocked": lambda: whole(*(round_eye(s, 0.37, (0, 0.02)) for s in SIDES), mouth(0.24, 0.32, 0.27)),
    "face_dizzy": lambda: whole(round_eye(-1, 0.34, (0.08, -0.05)), round_eye(1, 0.26, (-0.07, 0.05)), ball("white", (0.8, 0.34, 0.12), (0, 0.29, -0.36), sides=16), line([(0.1 * i - 0.3, 0.29 + 0.05 * (-1) ** i) for i in range(7)], 0.06, "#B23A4C", -0.44)),
    "face_winking": lambda: whole(squeezed(1), round_eye(-1, 0.33, (0.03, 0.02)), mouth(0.4, 0.26, x=-0.06), ball("#FF6F86", (0.22, 0.3, 0.1), (-0.14, 0.14, -0.47), (0, 0, 10), 10)),
    "face_puffed": lambda: whole(*(round_eye(s, 0.31, (0, 0.07)) for s in SIDES), *(ball("#FFB9AE", (0.44, 0.42, 0.34), (s * 0.34, 0.36, -0.3), sides=12) for s in SIDES), mouth(0.12, 0.1, 0.26, tongue=False)),
}


def dart(colour, light):
    """A dart with a suction cup; its cup is at the origin, its tail towards the viewer."""
    cup = lathe("#F58BA8", [(0, 0.05), (0.2, 0), (0.21, 0.03), (0.08, 0.14), (0.06, 0.2), (0, 0.2)], sides=14, crease=60)
    shaft = lathe(colour, [(0.06, 0.16), (0.085, 0.22), (0.085, 0.74), (0, 0.76)], sides=10, crease=60)
    band = lathe(light, [(0.08, 0.36), (0.097, 0.36), (0.097, 0.46), (0.08, 0.46)], sides=10)
    fins = [slab(light, soft([(0.04, 0.56), (0.26, 0.76), (0.26, 1.0), (0.04, 0.86)], 0.03, 2), 0.06, bevel=0.025).turn(0, 120 * i, 0) for i in range(3)]
    return whole(cup, shaft, band, fins).turn(-90, 0, 0)


def custard(colour="#FFE08A", light="#FFF3C4"):
    shape = disc(0.3, corners=6)
    for a, r, size in ((0.2, 0.36, 0.11), (1.0, 0.42, 0.08), (1.9, 0.35, 0.13), (2.7, 0.43, 0.08), (3.5, 0.36, 0.12), (4.4, 0.42, 0.09), (5.3, 0.37, 0.12)):
        shape = shape.union(disc(size, r * math.cos(a), r * math.sin(a), 4)).union(LineString([(0, 0), (r * math.cos(a), r * math.sin(a))]).buffer(size * 0.65, 2))
    return whole(slab(colour, shape, 0.1, bevel=0.045, back=False), ball(light, (0.26, 0.18, 0.06), (-0.08, 0.1, -0.05), (0, 0, 20), 9))


def stand():
    """What holds the wheel, and the step on which the clown stands."""
    legs = [rod("#C98F55", [(s * 0.5, 0.2, 1.2), (s * 2.7, -5.2, 1.2)], 0.5, 8) for s in SIDES]
    return whole(legs, box("#E8B878", (6.4, 0.4, 1.0), (0, -4.5, 1.2), bevel=0.12))


def sight():
    """Where the next dart goes."""
    ring = [hoop("white", 0.56, 0.17, 0.02, 8, 32), hoop("red", 0.56, 0.1, -0.05, 8, 32)]
    ticks = [whole(rod("white", [(0, 0.3, 0.02), (0, 0.8, 0.02)], 0.15, 6), rod("red", [(0, 0.3, -0.05), (0, 0.8, -0.05)], 0.09, 6)).turn(0, 0, 90 * i) for i in range(4)]
    return whole(ring, ticks, ball("red", 0.13, (0, 0, -0.05), sides=8))


def make():
    clown = {"clown": trimmings(), "suit": (suit(), (0, 0, 0), "clown"), "head": (head(), (0, 0.1, 0), "clown"), "hair": (hair(), (0, 0.1, 0), "head")}
    for side, name in ((-1, "left"), (1, "right")):
        clown |= {"arm_" + name: (hand(side), (side * 0.52, -0.12, 0), "clown"), "sleeve_" + name: (sleeve(side), (side * 0.52, -0.12, 0), "arm_" + name)}
    clown |= {name: (build(), (0, 0.1, 0), "head") for name, build in (FACES | HATS).items()}
    write("models/darts/clown.glb", clown)
    write("models/darts/booth.glb", wheel() | {"target": target(), "stand": stand(),
                                               "dart_red": dart("red", "yellow"), "dart_blue": dart("blue", "white"), "dart_green": dart("green", "pink"), "dart_violet": dart("violet", "orange"),
                                               "sight": sight(), "custard": custard(), "drop": ball("#FFE08A", (0.2, 0.24, 0.2), sides=8)})
