"""What the characters of the run wear over the baby's clothes. Built where it sits on the baby, which looks at the viewer; each hangs on a bone."""
from pickups import *

SIDES = (-1, 1)
JOINTS = {"Head": (0, 1.24, 0.02), "Tail": (0, 0.5, 0.26), "Chest": (0, 0.89, 0)}
SKULL = (0, 1.78, 0.03)  # its middle; about 0.6 to each side


def on_head(aside, up, out=1.0):
    """The point of the skull at two angles from its top: to the side and to the front."""
    a, b = math.radians(aside), math.radians(up)
    return (SKULL[0] + 0.6 * out * math.sin(a), SKULL[1] + 0.545 * out * math.cos(a) * math.cos(b), SKULL[2] - 0.56 * out * math.cos(a) * math.sin(b))


def ear(colour, inner, shape, aside, lean, depth=0.14, size=1.0):
    x, y, z = on_head(aside, 6, 0.94)
    outer = slab(colour, shape, depth, bevel=0.06)
    inside = slab(inner, shape.buffer(-0.055), 0.05, (0, 0, -depth / 2), bevel=0.02, back=False)
    return whole(outer, inside).scale(size).turn(-6, 0, lean).at(x, y, z)


def kitten_ears():
    shape = soft([(-0.2, -0.06), (0.2, -0.06), (0.02, 0.36), (-0.02, 0.36)], 0.06)
    whiskers = [rod("ink", [(s * 0.3, 1.53 + up, -0.53), (s * 0.46, 1.545 + 1.7 * up, -0.54), (s * 0.62, 1.54 + 2.6 * up, -0.46)], 0.026, 4) for s in SIDES for up in (-0.045, 0.03)]
    return whole(*(ear("#FF9D42", "pink", shape, s * 38, -s * 24) for s in SIDES), *whiskers)


def tail(colour, tip, points, width=0.14):
    return whole(rod(colour, points, width, 8), ball(tip, width * 1.35, points[-1][:3], sides=10))


def kitten_tail():
    return tail("#FF9D42", "cream", [(0, 0.5, 0.24), (0.02, 0.46, 0.44), (0.1, 0.52, 0.6), (0.18, 0.7, 0.66), (0.2, 0.9, 0.6), (0.14, 1.02, 0.54)])


def bunny_tail():
    return whole(ball("white", 0.3, (0, 0.52, 0.34), sides=12), *(ball("white", 0.15, (0.1 * math.sin(a), 0.52 + 0.1 * math.cos(a), 0.42), sides=8) for a in (0, 1.57, 3.14, 4.71)))


def pirate_hat():
    """Turned up in front, with a star where others wear a skull."""
    crown = ball("ink", (1.16, 0.8, 1.1), (0, 2.1, 0.05), sides=16)
    front = slab("ink", soft([(-0.62, 1.98), (0.62, 1.98), (0.84, 2.2), (0.5, 2.44), (0, 2.62), (-0.5, 2.44), (-0.84, 2.2)], 0.1), 0.16, (0, 0, -0.52), (0, 0, 0), 0.07)
    hem = rod("yellow", [(-0.82, 2.2, -0.6), (-0.5, 2.41, -0.6), (0, 2.58, -0.6), (0.5, 2.41, -0.6), (0.82, 2.2, -0.6)], 0.07, 6)
    back = slab("ink", soft([(-0.84, 2.02), (0.84, 2.02), (0.6, 2.3), (0, 2.44), (-0.6, 2.3)], 0.1), 0.14, (0, 0, 0.56), (0, 0, 0), 0.06)
    return whole(crown, front, back, hem, slab("white", star(0.19), 0.09, (0, 2.27, -0.62), bevel=0.03))


def pirate_patch():
    """Over one eye, with its band round the head."""
    band = [(math.sin(a) * 0.615, 1.84 + 0.1 * math.sin(a + 0.4), 0.03 - math.cos(a) * 0.585) for a in (math.tau * i / 20 for i in range(20))]
    return whole(ball("ink", (0.4, 0.44, 0.2), (0.235, 1.725, -0.55), (0, -20, 0), 14), rod("ink", band, 0.045, 5, closed=True))


def panda_ears():
    return whole(*(ball("ink", (0.42, 0.42, 0.24), on_head(s * 44, 4, 1.06), (0, 0, -s * 20), 12) for s in SIDES))


def star_helmet():
    """A collar to breathe in, two lamps and an aerial; the face stays free."""
    ring = rod("white", [(math.sin(a) * 0.42, 1.2 + 0.03 * math.cos(a), 0.02 - math.cos(a) * 0.4) for a in (math.tau * i / 18 for i in range(18))], 0.17, 8, closed=True)
    rim = [(0.66 * math.sin(a), 1.78 + 0.62 * math.cos(a), 0.06) for a in (math.radians(d) for d in range(-104, 105, 13))]
    cups = [whole(lathe("blue", [(0, 0), (0.2, 0), (0.2, 0.1), (0.12, 0.15), (0, 0.16)], (s * 0.6, 1.7, 0.04), (0, 0, -s * 90), 12), ball("yellow", 0.12, (s * 0.77, 1.7, 0.04), sides=8)) for s in SIDES]
    aerial = [rod("grey", [(0.5, 2.08, 0.08), (0.6, 2.42, 0.08)], 0.05, 5), ball("red", 0.15, (0.61, 2.46, 0.08), sides=9).coat(GLOSS)]
    return whole(ring, rod("white", rim, 0.17, 8), *cups, *aerial)


def star_pack():
    tanks = [lathe("white", [(0, -0.28), (0.12, -0.26), (0.15, -0.18), (0.15, 0.16), (0.09, 0.27), (0, 0.29)], (s * 0.16, 0.92, 0.42), sides=12, crease=60) for s in SIDES]
    flames = [lathe("orange", [(0, -0.22, "red"), (0.08, -0.08, "yellow"), (0.06, 0), (0, 0)], (s * 0.16, 0.66, 0.42), sides=8).coat(GLOW) for s in SIDES]
    return whole(*tanks, *flames, box("blue", (0.42, 0.34, 0.14), (0, 0.92, 0.32), bevel=0.05), slab("yellow", star(0.13), 0.06, (0, 0.96, 0.58), (0, 180, 0), bevel=0.02))


def dragon_horns():
    horns = [rod("yellow", [(*on_head(s * 30, 8, 0.92), 0.2), (*[a + b for a, b in zip(on_head(s * 32, 8, 1.1), (0, 0.06, 0.02))], 0.16), (*[a + b for a, b in zip(on_head(s * 30, 2, 1.3), (0, 0.1, 0.06))], 0.06)], 0.2, 8) for s in SIDES]
    ridge = [lathe("yellow", [(0.12, 0), (0.08, 0.1), (0, 0.24)], on_head(0, up, 0.97), (up, 0, 0), 7) for up in (-10, -42, -74)]
    ears = [slab("violet", soft([(0, -0.1), (s * 0.4, 0.14), (s * 0.3, -0.1), (s * 0.2, -0.16)], 0.04), 0.09, (s * 0.56, 1.86, 0.06), (0, s * 20, 0), 0.04) for s in SIDES]
    return whole(*horns, *ridge, *ears)


def dragon_wings():
    shape = [(0, 0), (0.74, 0.5), (0.82, 0.12), (0.62, 0.16), (0.56, -0.16), (0.36, -0.06), (0.26, -0.3), (0.06, -0.2)]
    return whole(*(slab("#CDB8F5", soft([(s * x, y) for x, y in shape], 0.03), 0.09, (s * 0.12, 0.98, 0.34), (0, -s * 24, 0), 0.04) for s in SIDES),
                 *(rod("violet", [(s * 0.12, 0.98, 0.33), (s * 0.78, 1.46, 0.6)], 0.09, 6) for s in SIDES))


def unicorn_horn():
    x, y, z = on_head(0, 26, 0.94)
    horn = lathe("yellow", [(0.13, 0), (0.11, 0.16), (0.07, 0.36), (0, 0.58)], (x, y, z), (-22, 0, 0), 12)
    wound = rod("orange", [(0.125 * (1 - i / 22) * math.sin(i * 0.9), i * 0.023, -0.125 * (1 - i / 22) * math.cos(i * 0.9)) for i in range(21)], 0.035, 5, (x, y, z), (-22, 0, 0))
    ears = whole(*(ear("white", "rose", soft([(-0.13, -0.05), (0.13, -0.05), (0.02, 0.3), (-0.02, 0.3)], 0.05), s * 36, -s * 18) for s in SIDES))
    mane = [ball(c, (0.36, 0.34, 0.3), on_head(0, up, 1.02), sides=10) for c, up in (("pink", -12), ("yellow", -36), ("green", -60), ("blue", -84), ("violet", -108))]
    return whole(horn, wound, ears, *mane)


def unicorn_tail():
    lines = [rod(c, [(x * 0.4, 0.56, 0.24, 0.1), (x, 0.62, 0.46, 0.16), (x * 1.4, 0.46, 0.62, 0.17), (x * 1.5, 0.24, 0.66, 0.06)], 0.14, 7) for c, x in (("pink", -0.14), ("yellow", -0.05), ("green", 0.05), ("blue", 0.14))]
    return whole(*lines)


def robot_aerial():
    plates = [whole(lathe("#B8C4CE", [(0, 0), (0.17, 0), (0.17, 0.1), (0.1, 0.14), (0, 0.15)], (s * 0.6, 1.76, 0.04), (0, 0, -s * 90), 10), ball("red", 0.13, (s * 0.77, 1.76, 0.04), sides=8).coat(GLOSS)) for s in SIDES]
    band = rod("#B8C4CE", [(0.63 * math.sin(a), 1.78 + 0.6 * math.cos(a), 0.05) for a in (math.radians(d) for d in range(-90, 91, 15))], 0.13, 7)
    spring = rod("grey", [(0.07 * math.sin(i * 1.1), 2.4 + i * 0.015, 0.05 + 0.07 * math.cos(i * 1.1)) for i in range(20)], 0.045, 5)
    return whole(*plates, band, spring, ball("yellow", 0.2, (0, 2.76, 0.05), sides=10).coat(GLOW))


def robot_key():
    """Somebody has to wind it up."""
    ring = [rod("yellow", [(s * 0.17 + 0.12 * math.cos(a), 0.95 + 0.12 * math.sin(a), 0.62) for a in (math.tau * i / 12 for i in range(12))], 0.065, 6, closed=True) for s in SIDES]
    return whole(rod("yellow", [(0, 0.95, 0.26), (0, 0.95, 0.64)], 0.1, 7), *ring, ball("yellow", 0.14, (0, 0.95, 0.62), sides=8))


def lion_mane():
    tufts = []
    for i in range(15):
        a = math.radians(-140 + 20 * i)
        x, y = 0.64 * math.sin(a), 1.76 + 0.6 * math.cos(a)
        tufts.append(ball(("#E8762A", "orange")[i % 2], (0.34, 0.34, 0.3), (x, y, 0.1), sides=10))
    back = ball("orange", (1.24, 1.16, 0.8), (0, 1.78, 0.3), sides=16)
    ears = [whole(ball("yellow", (0.26, 0.26, 0.16), (s * 0.5, 2.26, -0.04), sides=10), ball("peach", (0.15, 0.15, 0.06), (s * 0.5, 2.26, -0.12), sides=8)) for s in SIDES]
    return whole(back, *tufts, *ears)


def lion_tail():
    return tail("yellow", "orange", [(0, 0.5, 0.24), (0, 0.44, 0.44), (-0.08, 0.5, 0.62), (-0.16, 0.7, 0.7), (-0.16, 0.92, 0.68)], 0.11)


WORN = {"Head": (kitten_ears, pirate_hat, pirate_patch, panda_ears, star_helmet, dragon_horns, unicorn_horn, robot_aerial, lion_mane),
        "Tail": (kitten_tail, bunny_tail, unicorn_tail, lion_tail), "Chest": (star_pack, dragon_wings, robot_key)}


def make():
    write("models/runner/costumes.glb", {part.__name__: part().at(*(-v for v in JOINTS[bone])) for bone, parts in WORN.items() for part in parts})
