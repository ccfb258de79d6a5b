"""What the runner rides. Everything looks away from the viewer, as it is seen during play, and stands on y = 0; wheels turn by themselves."""
from pickups import *

SEAT = 0.42  # height on which the rider sits
SIDES = (-1, 1)


def board(colour, shape, wide, x=0.0, bevel=0.1):
    """A thick outline seen from the side: (ahead, up) points, spread across."""
    return slab(colour, shape, wide, (x, 0, 0), (0, -90, 0), bevel)


def wheel(radius, wide, hub="cream", tyre="ink"):
    """Stands on its middle and rolls about x."""
    line = [(0, -wide / 2, hub), (radius * 0.45, -wide / 2, hub), (radius * 0.5, -wide * 0.42, tyre), (radius * 0.85, -wide / 2, tyre), (radius, -wide * 0.3, tyre),
            (radius, wide * 0.3, tyre), (radius * 0.85, wide / 2, tyre), (radius * 0.5, wide * 0.42, tyre), (radius * 0.45, wide / 2, hub), (0, wide / 2, hub)]
    nuts = [ball("orange", 0.09, (radius * 0.28 * math.sin(a), s * wide * 0.5, radius * 0.28 * math.cos(a)), sides=5) for a in (0, 2.1, 4.2) for s in SIDES]
    return whole(lathe(tyre, line, sides=14, crease=60), *nuts).turn(0, 0, 90)


def wheels(name, places, hub="cream", radius=0.36, wide=0.34):
    """Each turns about its own middle."""
    made = {}
    for i, (x, z, size) in enumerate(places):
        r = radius * size
        made[f"{name}_wheel{i}"] = (wheel(r, wide * size, hub).at(x, r, z), (x, r, z), name)
    return made


FOUR = ((-0.82, -0.78, 1.15), (0.82, -0.78, 1.15), (-0.74, 0.95, 0.9), (0.74, 0.95, 0.9))


def tub(colour, seat, line=None):
    """The body of a kart, with a seat to hold on to."""
    line = line or soft([(-1.15, 0.2), (1.45, 0.2), (1.5, 0.46), (0.55, 0.72), (-0.1, 0.5), (-0.62, 0.5), (-0.8, 0.92), (-1.18, 0.86)], 0.09)
    sides = [board(colour, soft([(-1.05, 0.2), (0.75, 0.2), (0.55, 0.62), (-0.75, 0.74), (-1.05, 0.66)], 0.09), 0.2, s * 0.56, 0.07) for s in SIDES]
    back = slab(seat, soft(rectangle(-0.42, 0.4, 0.42, 1.08), 0.16), 0.2, (0, 0, -0.72), (-10, 0, 0), 0.08)
    steering = [rod("ink", [(math.cos(a) * 0.24, math.sin(a) * 0.24, 0) for a in (math.tau * i / 10 for i in range(10))], 0.08, 5, (0, 0.98, 0.42), (-30, 0, 0), closed=True),
                rod("grey", [(0, 0.98, 0.42), (0, 0.6, 0.66)], 0.08, 5)]
    return whole(board(colour, line, 0.98, bevel=0.12), *sides, back, *steering)


def pipes(colour="grey"):
    return [whole(rod(colour, [(s * 0.3, 0.42, -0.9), (s * 0.34, 0.44, -1.3)], 0.2, 8), ball("ink", (0.15, 0.15, 0.05), (s * 0.34, 0.44, -1.31), sides=8)) for s in SIDES]


def lamps(z=-1.19, y=0.7):
    return [ball("red", (0.18, 0.14, 0.08), (s * 0.36, y, z), sides=8).coat(GLOSS) for s in SIDES]


def racer():
    wing = whole(box("yellow", (1.6, 0.1, 0.42), (0, 1.28, -1.1), (-8, 0, 0), 0.045), *(box("red", (0.09, 0.5, 0.3), (s * 0.5, 1.05, -1.08), bevel=0.03) for s in SIDES),
                 *(box("red", (0.08, 0.3, 0.5), (s * 0.8, 1.3, -1.1), bevel=0.03) for s in SIDES))
    return whole(tub("red", "cream"), wing, *pipes(), *lamps(), slab("yellow", star(0.2), 0.06, (0, 0.78, -0.86), back=False, bevel=0.02))


def duck():
    tail = lathe("yellow", [(0, 0), (0.3, 0.1), (0.2, 0.42), (0, 0.6)], (0, 0.75, -1.0), (-50, 0, 0), 10)
    wings = [ball("#FFB300", (0.18, 0.5, 0.95), (s * 0.72, 0.6, -0.1), (12, 0, s * 8), 10) for s in SIDES]
    head = [ball("yellow", 0.86, (0, 1.05, 1.1), sides=12), ball("orange", (0.5, 0.14, 0.36), (0, 0.98, 1.55), sides=10)] + [ball("#1E1414", (0.12, 0.17, 0.12), (s * 0.27, 1.18, 1.42), sides=8).coat(GLOSS) for s in SIDES]
    return whole(tub("yellow", "orange"), tail, *wings, *head)


def shark():
    fin = board("sky", soft([(-1.25, 0.8), (-0.72, 0.8), (-1.0, 1.7), (-1.22, 1.66)], 0.07), 0.16, 0, 0.06)
    tail = slab("blue", soft([(0, 0.2), (0.62, 0.62), (0.2, 0.5), (0, 0.56), (-0.2, 0.5), (-0.62, 0.62)], 0.05), 0.14, (0, 0.35, -1.28), bevel=0.05)
    teeth = [lathe("white", [(0, 0), (0.08, 0), (0, 0.2)], (x, 0.5, 1.42), (180, 0, 0), 5) for x in (-0.3, -0.1, 0.1, 0.3)]
    eyes = [whole(ball("white", 0.26, (s * 0.42, 0.78, 0.95), sides=8), ball("#1E1414", 0.15, (s * 0.5, 0.8, 1.03), sides=6).coat(GLOSS)) for s in SIDES]
    flippers = [slab("sky", soft([(0.55, 0), (1.25, -0.12), (1.1, 0.2), (0.55, 0.3)], 0.04), 0.1, (0, 0.5, 0.1), (90, 0, 0), 0.04) if s > 0
                else slab("sky", soft([(-0.55, 0), (-1.25, -0.12), (-1.1, 0.2), (-0.55, 0.3)], 0.04), 0.1, (0, 0.5, 0.1), (90, 0, 0), 0.04) for s in SIDES]
    return whole(tub("blue", "cream"), fin, tail, *teeth, *eyes, *flippers)


def dragon():
    spikes = [lathe("orange", [(0.14, 0), (0.1, 0.1), (0, 0.34)], (0, y, z), (-a, 0, 0), 6) for y, z, a in ((1.08, -0.82, 20), (0.86, -1.12, 50), (0.62, -1.4, 62), (0.46, -1.72, 70))]
    tail = rod("green", [(0, 0.55, -0.9, 0.6), (0, 0.45, -1.4, 0.4), (0.1, 0.4, -1.75, 0.24), (0.2, 0.5, -2.0, 0.08)], 0.4, 8)
    wings = [slab("mint", soft([(0, 0), (0.9, 0.5), (0.72, 0.1), (0.5, 0.16), (0.36, -0.1), (0.16, 0.0), (0, -0.2)] if s > 0 else [(0, 0), (-0.9, 0.5), (-0.72, 0.1), (-0.5, 0.16), (-0.36, -0.1), (-0.16, 0.0), (0, -0.2)], 0.03), 0.08, (s * 0.6, 0.95, -0.5), (0, s * 20, 0), 0.03) for s in SIDES]
    head = [ball("green", (0.8, 0.62, 0.8), (0, 0.9, 1.25), sides=12)] + [ball("white", 0.26, (s * 0.24, 1.2, 1.2), sides=8) for s in SIDES] + [ball("#1E1414", 0.15, (s * 0.25, 1.24, 1.3), sides=6).coat(GLOSS) for s in SIDES]
    return whole(tub("green", "yellow"), tail, *spikes, *wings, *head)


def cupcake():
    frosting = [lathe("rose", [(0.0, 0.0), (0.5, 0.0), (0.56, 0.14), (0.46, 0.28), (0.3, 0.28)], (0, 0.68, 1.0), sides=12), lathe("rose", [(0.36, 0), (0.4, 0.12), (0.22, 0.26), (0, 0.34)], (0, 0.92, 1.0), sides=12), ball("red", 0.26, (0, 1.32, 1.0), sides=10).coat(GLOSS)]
    sprinkles = [ball(c, (0.07, 0.07, 0.16), (0.5 * math.sin(a), 0.84, 1.0 + 0.5 * math.cos(a)), (0, math.degrees(a) + 40, 0), 5) for a, c in ((0.6, "blue"), (1.9, "yellow"), (3.1, "white"), (4.2, "green"), (5.4, "blue"))]
    wings = [slab("cream", heart(0.8), 0.14, (s * 0.62, 0.9, -1.0), (0, 0, -s * 16), 0.05) for s in SIDES]
    return whole(tub("pink", "cream"), *frosting, *sprinkles, *wings, *lamps())


def comet():
    tanks = [whole(lathe("cream", [(0, -0.6), (0.2, -0.56), (0.27, 0.1, "cream"), (0.24, 0.5, "yellow"), (0, 0.86, "yellow")], (s * 0.62, 0.95, -0.75), (90, 0, 0), 12),
                   lathe("orange", [(0, -0.5, "yellow"), (0.15, -0.1), (0.17, 0), (0, 0)], (s * 0.62, 0.95, -1.36), (90, 0, 0), 8).coat(GLOW)) for s in SIDES]
    nose = lathe("yellow", [(0, 0), (0.46, 0), (0.3, 0.4), (0, 0.62)], (0, 0.42, 1.4), (90, 0, 0), 12)
    fin = board("yellow", soft([(-1.2, 0.85), (-0.8, 0.85), (-1.25, 1.75), (-1.4, 1.7)], 0.05), 0.12, 0, 0.05)
    return whole(tub("violet", "cream"), *tanks, nose, fin, slab("yellow", star(0.2), 0.06, (0, 0.72, -0.87), back=False, bevel=0.02))


KARTS = (racer, duck, shark, dragon, cupcake, comet)


def missile():
    """A toy rocket to sit astride; its fire points at the viewer."""
    body = lathe("cream", [(0, -1.3), (0.3, -1.28), (0.42, -0.9), (0.46, 0.2, "cream"), (0.42, 0.7, "cream"), (0.42, 0.7, "red"), (0.25, 1.15, "red"), (0, 1.32, "red")], (0, 0.55, 0), (90, 0, 0), 14, 60)
    band = lathe("red", [(0.44, -0.12), (0.49, -0.08), (0.49, 0.08), (0.46, 0.12)], (0, 0.55, -0.55), (90, 0, 0), 14, 70)
    fins = [slab("red", soft([(0.3, -0.1), (0.95, -0.5), (0.95, 0.0), (0.35, 0.65)], 0.05, 2), 0.14, (0, 0.55, -0.9), (90, 0, a), 0.05) for a in (0, 90, 180, 270)]
    saddle = sheet("brown", lambda x, z: 0.18 * z * z - 0.1 * x * x, 0.6, 0.7, 4, 0.1).at(0, 1.02, 0)
    return whole(body, band, *fins, saddle, lathe("ink", [(0, -0.04), (0.26, -0.16), (0.34, -0.16), (0.28, 0)], (0, 0.55, -1.26), (90, 0, 0), 12))


def flame():
    return lathe("orange", [(0, -0.95, "red"), (0.16, -0.5, "orange"), (0.26, -0.12, "yellow"), (0.2, 0), (0, 0)], (0, 0.55, -1.4), (90, 0, 0), 10).coat(GLOW)


def bike():
    body = board("orange", soft([(-1.0, 0.55), (-0.5, 0.42), (0.5, 0.42), (0.78, 0.9), (0.5, 1.05), (0.05, 0.98), (-0.2, 0.72), (-0.72, 0.74), (-1.1, 0.9)], 0.08), 0.42, 0, 0.12)
    seat = box("ink", (0.46, 0.16, 0.85), (0, 0.78, -0.42), (-6, 0, 0), 0.07)
    bars = rod("grey", [(-0.6, 1.2, 0.28), (-0.25, 1.26, 0.5), (0.25, 1.26, 0.5), (0.6, 1.2, 0.28)], 0.09, 6)
    grips = [rod("ink", [(s * 0.5, 1.21, 0.34), (s * 0.66, 1.18, 0.24)], 0.14, 6) for s in SIDES]
    fork = [rod("grey", [(s * 0.17, 1.2, 0.55), (s * 0.17, 0.42, 0.98)], 0.09, 6) for s in SIDES]
    rear = [ball("red", (0.26, 0.16, 0.1), (0, 0.8, -1.08), sides=8).coat(GLOSS), box("cream", (0.4, 0.26, 0.06), (0, 0.56, -1.06), bevel=0.03)] + [rod("grey", [(s * 0.28, 0.4, -0.1), (s * 0.3, 0.5, -1.15)], 0.17, 7) for s in SIDES]
    lamp = [ball("cream", (0.34, 0.34, 0.2), (0, 1.05, 0.85), sides=10).coat(GLOSS), slab("yellow", star(0.16), 0.46, (0, 0.62, -0.02), (0, 90, 0), 0.03)]
    return whole(body, seat, bars, *grips, *fork, *rear, *lamp)


def jumper():
    """A ball to run on, with six colours and a star on either side."""
    made, sides = [], 18
    for i in range(6):
        colour = ("pink", "cream", "blue", "cream", "yellow", "cream")[i]
        ring = 6
        points, faces = [], []
        for a in range(4):
            for b in range(ring + 1):
                along, up = math.tau * (i + a / 3) / 6, math.pi * b / ring
                points.append((math.cos(up), math.sin(up) * math.sin(along), math.sin(up) * math.cos(along)))
        for a in range(3):
            for b in range(ring):
                k = a * (ring + 1) + b
                faces += [(k, k + 1, k + ring + 2), (k, k + ring + 2, k + ring + 1)]
        made.append(outwards(Solid(np.array(points) * 0.95, points, faces, colour)))
    caps = [lathe("orange", [(0, 0.0), (0.3, -0.02), (0.26, 0.05), (0, 0.07)], (s * 0.92, 0, 0), (0, 0, -s * 90), 12) for s in SIDES]
    return whole(*made, *caps).at(0, 0.95, 0)


def jet():
    """Two tanks on a harness, worn on the back; the straps go round the belly."""
    tanks = [whole(lathe("red", [(0, -0.46), (0.15, -0.44), (0.21, -0.34), (0.21, 0.3), (0.12, 0.46), (0, 0.5)], (s * 0.23, 0.95, -0.56), sides=12, crease=60),
                   lathe("yellow", [(0.212, -0.06), (0.225, -0.04), (0.225, 0.06), (0.212, 0.08)], (s * 0.23, 0.95, -0.56), sides=12, crease=70),
                   post("grey", 0.2, 0.16, (s * 0.23, 0.36, -0.56), top=0.28, sides=10)) for s in SIDES]
    wings = [slab("cream", soft([(0.3, 0), (1.0, 0.28), (0.92, 0.0), (0.3, -0.26)] if s > 0 else [(-0.3, 0), (-1.0, 0.28), (-0.92, 0.0), (-0.3, -0.26)], 0.05), 0.08, (0, 1.05, -0.54), bevel=0.03) for s in SIDES]
    return whole(*tanks, *wings, box("brown", (0.5, 0.5, 0.14), (0, 0.95, -0.42), bevel=0.06), slab("yellow", star(0.17), 0.08, (0, 1.0, -0.77), back=False, bevel=0.02))


def jet_fire():
    return whole(*(lathe("orange", [(0, -0.62, "red"), (0.1, -0.36, "orange"), (0.14, -0.08, "yellow"), (0.1, 0), (0, 0)], (s * 0.23, 0.36, -0.56), sides=8) for s in SIDES)).coat(GLOW)


def things():
    made = {"missile": missile(), "missile_fire": (flame(), (0, 0.55, -1.4), "missile"), "bike": bike()}
    made |= wheels("bike", ((0, -0.72, 1), (0, 1.0, 1)), "yellow", 0.42, 0.26)
    made |= {"ball": (jumper(), (0, 0.95, 0), None), "jet": jet(), "jet_fire": (jet_fire(), (0, 0.36, -0.56), "jet")}
    for i, kart in enumerate(KARTS):
        made[f"kart{i}"] = kart()
        made |= wheels(f"kart{i}", FOUR, ("yellow", "red", "cream", "orange", "rose", "yellow")[i])
    return made


def make():
    write("models/runner/rides.glb", rounder(things, big=0.35, sides=20))  # right before the viewer, with the baby in it
