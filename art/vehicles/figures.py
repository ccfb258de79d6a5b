"""The babies that drive, and the dancing surprises: a few stiff parts each, all moved by the same movements (gestures.py)."""
import gestures
from shapes import *

SKIN, HAIR = "skin", "#7A4A2B"


def figure(body, arm, leg, head, eyes_, mouth, shoulder, hip, neck, face, more=None):
    """Parts by their names, in the order of the movements' nodes; arms and legs are made once, for the left. `face`: middles of eyes and mouth."""
    mirrored = lambda part: part.copy().scale(-1, 1, 1)
    (sx, sy), (hx, hy) = shoulder, hip
    return {
        "Body": body,
        "ArmL": (arm.copy().at(-sx, sy, 0), (-sx, sy, 0), "Body"), "ArmR": (mirrored(arm).at(sx, sy, 0), (sx, sy, 0), "Body"),
        "LegL": (leg.copy().at(-hx, hy, 0), (-hx, hy, 0), "Body"), "LegR": (mirrored(leg).at(hx, hy, 0), (hx, hy, 0), "Body"),
        "Head": (head, (0, neck, 0), "Body"), "Eyes": (eyes_, face[0], "Head"), "Mouth": (mouth, face[1], "Head"),
        **{name: (part, (0, neck, 0), "Head") for name, part in (more or {}).items()},
    }


def open_mouth(at, size=0.3, up=0):
    """A laugh: straight above, round below."""
    half, count = size / 2, 5 * DETAIL[0]
    bowl = [(half * math.cos(a), 0.5 * half - 1.5 * half * math.sin(a)) for a in np.linspace(0, math.pi, count + 1)]
    return whole(slab("#8E2F3C", bowl, size * 0.2, bevel=size * 0.06, back=False), ball("#FF8E9A", (size * 0.62, size * 0.42, size * 0.16), (0, -size * 0.28, -size * 0.1), sides=8)).turn(up, 0, 0).at(*at)


def smile_line(at, half=0.15, up=0):
    return rod("#8E4A3C", [(half * t, 0.06 * (t * t - 1), 0.04 * t * t) for t in (-1, -0.6, -0.2, 0.2, 0.6, 1)], 0.055, 5).turn(up, 0, 0).at(*at)


# The babies: a big head that looks up to the player.

def driver():
    up, neck, size = 38, 0.5, 1.3

    def on_head(part, x=0, y=0):
        """Puts something onto the face: x to the side, y above its middle, in degrees."""
        return part.at(0, 0, -size / 2).turn(y, -x, 0).turn(up, 0, 0).at(0, neck + size * 0.46, 0)

    skull = ball(SKIN, (size * 1.06, size * 0.98, size), (0, neck + size * 0.46, 0), sides=18)
    ears = [ball(SKIN, (0.2, 0.34, 0.28), (s * 0.68, neck + size * 0.42, 0.04), sides=8) for s in (-1, 1)]
    nose = on_head(ball("#F7B78C", (0.17, 0.14, 0.14), sides=8), 0, -8)
    pink = [on_head(ball("cheek", (0.24, 0.16, 0.08), (0, 0, 0.02), sides=8), s * 34, -12) for s in (-1, 1)]
    brows = [on_head(rod(HAIR, [(-0.1, 0, 0), (0, 0.035, -0.01), (0.1, 0, 0)], 0.05, 5), s * 23, 25) for s in (-1, 1)]
    eye = lambda s: whole(ball("white", (0.32, 0.37, 0.12), sides=12), ball("#1E1414", (0.23, 0.28, 0.1), (0, 0, -0.04), sides=10).coat(GLOSS),
                          ball("white", (0.09, 0.1, 0.05), (0.05, 0.07, -0.085), sides=6).coat(GLOW))
    both = whole(*(on_head(eye(s), s * 23, 8) for s in (-1, 1)))
    mouth = on_head(open_mouth((0, 0, 0.02), 0.3), 0, -26)
    body = whole(lathe("white", [(0, -0.1), (0.34, -0.1), (0.42, 0.1), (0.36, 0.42), (0.18, 0.56), (0, 0.56)], sides=14), ball("yellow", 0.13, (0, 0.26, -0.4), sides=6))
    arm = whole(rod("white", [(0, 0, 0), (-0.1, -0.18, -0.02), (-0.13, -0.34, -0.04)], 0.21, 7), ball(SKIN, 0.23, (-0.14, -0.42, -0.05), sides=8))
    foot = ball(SKIN, (0.2, 0.2, 0.2), (0, 0, 0), sides=6)
    top = neck + size * 0.46

    def cap(colour, peak):
        crown = ball(colour, (size * 1.12, size * 0.8, size * 1.08), (0, 0.2, 0.16), (up - 12, 0, 0), 16)
        return whole(crown, ball(peak, 0.2, (0, 0.56, 0.3), sides=6)).at(0, top, 0)

    def locks(colour):
        """Hair that leaves the face free."""
        shell = ball(colour, (size * 1.1, size * 0.96, size * 1.0), (0, 0.05, 0.13), sides=16)
        return shell.at(0, top, 0)

    tuft = whole(locks(HAIR), *(ball(HAIR, (0.2, 0.2, 0.62), (x, top + 0.66, 0.02 + z), (-52, y, 0), 8) for x, y, z in ((-0.13, -24, 0.02), (0, 0, -0.06), (0.13, 24, 0.02))))
    curls = whole(*(ball("#E9A84A", 0.46, (0.56 * math.sin(a) * r, top + 0.26 + 0.36 * (1 - r), 0.2 + 0.36 * math.cos(a) * r), sides=8) for r, n in ((1, 9), (0.5, 5)) for a in (math.tau * i / n + r for i in range(n))))
    tails = whole(locks("#3C2A25"), *(ball("#3C2A25", (0.4, 0.56, 0.4), (s * 0.78, top + 0.24, 0.26), (0, 0, -s * 24), 10) for s in (-1, 1)), *(ball("pink", 0.2, (s * 0.64, top + 0.38, 0.2), sides=6) for s in (-1, 1)))
    bow = whole(locks("#D8793A"), *(ball("red", (0.42, 0.3, 0.2), (s * 0.22, top + 0.7, 0.12), (0, 0, s * 20), 8) for s in (-1, 1)), ball("red", 0.17, (0, top + 0.68, 0.08), sides=6))
    bonnet, knit = whole(cap("blue", "white")), whole(cap("green", "yellow"))
    helmet = whole(ball("orange", (size * 1.16, size * 0.96, size * 1.08), (0, top + 0.1, 0.15), sides=16), ball("white", (0.3, size * 0.98, size * 1.1), (0, top + 0.11, 0.15), sides=12))
    return figure(body, arm, foot, whole(skull, *ears, nose, *pink, *brows, on_head(smile_line((0, 0, 0), 0.13), 0, -25)), both, mouth, (0.32, 0.36), (0.16, 0.0), neck,
                  (tuple(both.points.mean(0)), tuple(mouth.points.mean(0) + (0, 0.1, 0))),
                  {"tuft": tuft, "curls": curls, "tails": tails, "bow": bow, "bonnet": bonnet, "knit": knit, "helmet": helmet})


# The surprises, about three metres high.

def plush(colour, belly, ears, mood_eye=0.3, extras=(), muzzle=True, paw=None, nose="ink"):
    """A round toy animal that looks ahead."""
    paw = paw or colour
    body = whole(ball(colour, (1.3, 1.5, 1.1), (0, 1.15, 0), sides=16), ball(belly, (0.9, 1.1, 0.5), (0, 1.1, -0.36), sides=12))
    arm = whole(ball(colour, 0.4, sides=8), rod(colour, [(0, 0, 0), (-0.3, -0.36, -0.04), (-0.42, -0.62, -0.08)], 0.38, 8), ball(paw, 0.44, (-0.44, -0.68, -0.1), sides=10))
    leg = whole(ball(colour, 0.48, sides=8), rod(colour, [(0, 0, 0), (-0.04, -0.3, 0)], 0.46, 8), ball(paw, (0.52, 0.4, 0.7), (-0.05, -0.36, -0.12), sides=10))
    head = [ball(colour, (1.6, 1.44, 1.36), (0, 2.45, 0), sides=18), *ears, *cheeks(0.52, 2.26, -0.56, 0.24, 6)]
    if muzzle:
        head += [ball(belly, (0.66, 0.48, 0.36), (0, 2.2, -0.6), sides=12), ball(nose, (0.2, 0.15, 0.14), (0, 2.34, -0.78), sides=8)]
    both = whole(*eyes(0.31, 2.58, -0.6, mood_eye, 5))
    mouth = open_mouth((0, 2.08, -0.76 if muzzle else -0.66), 0.28)
    return figure(body, arm, leg, whole(*head, smile_line((0, 2.14, -0.78 if muzzle else -0.68), 0.13), *extras), both, mouth, (0.52, 1.62), (0.32, 0.55), 1.8,
                  ((0, 2.58, -0.6), (0, 2.16, -0.72)))


def round_ears(colour, inner, x=0.62, y=3.08, size=0.52):
    return [part for s in (-1, 1) for part in (ball(colour, (size, size, size * 0.5), (s * x, y, 0), sides=10), ball(inner, (size * 0.6, size * 0.6, size * 0.3), (s * x, y, -0.13), sides=8))]


def frog():
    crown = [whole(ball("green", 0.6, (s * 0.42, 3.1, -0.06), sides=10), ball("white", (0.42, 0.46, 0.26), (s * 0.42, 3.14, -0.26), sides=10)) for s in (-1, 1)]
    made = plush("green", "#DDF2A8", crown, 0.01, muzzle=False)
    pupils = whole(*(whole(ball("#1E1414", (0.24, 0.3, 0.14), (s * 0.42, 3.14, -0.37), sides=8).coat(GLOSS), ball("white", (0.08, 0.09, 0.05), (s * 0.42 + 0.05, 3.21, -0.44), sides=6).coat(GLOW)) for s in (-1, 1)))
    made["Eyes"] = (pupils, (0, 3.14, -0.4), "Head")
    return made


def robot():
    metal, accent = "#9FC3DD", "orange"
    body = whole(box(metal, (1.3, 1.3, 0.96), (0, 1.2, 0), bevel=0.2), box("cream", (0.84, 0.56, 0.1), (0, 1.3, -0.5), bevel=0.04), *(ball(c, 0.17, (x, 1.3, -0.56), sides=6) for c, x in (("red", -0.24), ("yellow", 0), ("green", 0.24))))
    arm = whole(ball(accent, 0.36, sides=8), rod("#6F93AE", [(0, 0, 0), (-0.3, -0.4, 0), (-0.36, -0.66, -0.06)], 0.24, 7), ball(accent, 0.42, (-0.38, -0.74, -0.08), sides=8))
    leg = whole(rod("#6F93AE", [(0, 0, 0), (0, -0.3, 0)], 0.3, 7), box(accent, (0.52, 0.3, 0.74), (0, -0.4, -0.1), bevel=0.1))
    head = whole(box(metal, (1.5, 1.16, 1.06), (0, 2.46, 0), bevel=0.26), box("#FFF6E3", (1.2, 0.86, 0.1), (0, 2.46, -0.52), bevel=0.05), rod("ink", [(0, 3.0, 0), (0, 3.36, 0)], 0.09, 5), ball("red", 0.28, (0, 3.44, 0), sides=8),
                 *(post(accent, 0.42, 0.2, (s * 0.72, 2.46, 0), (0, 0, -s * 90)) for s in (-1, 1)), smile_line((0, 2.24, -0.6), 0.2), *cheeks(0.44, 2.26, -0.57, 0.18, 0))
    both = whole(*eyes(0.29, 2.6, -0.56, 0.32, 0))
    return figure(body, arm, leg, head, both, open_mouth((0, 2.16, -0.58), 0.26), (0.74, 1.66), (0.34, 0.6), 1.84, ((0, 2.6, -0.56), (0, 2.24, -0.58)))


def dino():
    spikes = [ball("orange", (0.2, 0.44, 0.44), (0, y, z), sides=8) for y, z in ((3.2, 0.2), (2.86, 0.58), (2.4, 0.74), (1.7, 0.62), (1.2, 0.66))]
    tail = rod("#37B7A5", [(0, 0.9, 0.3, 0.7), (0.1, 0.6, 0.9, 0.5), (0.3, 0.6, 1.4, 0.24)], 0.5, 8)
    made = plush("#37B7A5", "#FFE9A8", [], 0.32, spikes[:3], nose="#2A8C7E")
    made["Body"] = whole(made["Body"], tail, *spikes[3:])
    return made


def clown():
    hair = [ball(c, 0.62, (s * 0.82, 2.6 + 0.2 * i, 0.1), sides=8) for s, c in ((-1, "orange"), (1, "orange")) for i in (-1, 1)]
    hat = whole(post("blue", 0.74, 0.8, (0, 3.06, 0), top=0.16, sides=12), ball("yellow", 0.26, (0, 3.9, 0), sides=8), *(ball("yellow", 0.16, (x, y, -0.26 + 0.1 * i), sides=6) for i, (x, y) in enumerate(((-0.1, 3.3), (0.1, 3.5)))))
    made = plush("#FFE2C8", "#FFE2C8", [*hair, hat], 0.32, [ball("red", 0.34, (0, 2.36, -0.72), sides=10)], muzzle=False, paw="white")
    ruff = striped(hoop("white", 1.0, 0.9, 0.3, 1.78), ("red", "white"), 12)
    made["Body"] = whole(ball("violet", (1.36, 1.5, 1.14), (0, 1.15, 0), sides=16), ruff, *(ball(c, 0.26, (0, y, -0.56), sides=8) for c, y in (("yellow", 1.44), ("green", 1.08), ("red", 0.74))))
    return made


def princess():
    gown = whole(lathe("pink", [(0, 0.0), (1.0, 0.02), (1.04, 0.14), (0.72, 0.8), (0.4, 1.3), (0.46, 1.66), (0.24, 1.82), (0, 1.82)], sides=20, crease=80),
                 striped(hoop("white", 2.0, 2.0, 0.2, 0.1, count=30), ("white", "#FFD9E6"), 14), hoop("yellow", 0.82, 0.8, 0.12, 1.3), *(ball("white", 0.14, (0.62 * math.sin(a), 0.72, -0.62 * math.cos(a)), sides=6) for a in np.linspace(-1.2, 1.2, 5)))
    arm = whole(ball("pink", 0.42, sides=8), rod(SKIN, [(0, 0, 0), (-0.28, -0.36, -0.04), (-0.36, -0.6, -0.08)], 0.22, 7), ball(SKIN, 0.28, (-0.37, -0.66, -0.1), sides=8))
    shoe = ball("violet", (0.34, 0.26, 0.5), (0, -0.4, -0.2), sides=8)
    hair = [ball("#F2B640", (1.56, 1.5, 1.3), (0, 2.56, 0.14), sides=16), *(ball("#F2B640", (0.46, 1.2, 0.5), (s * 0.7, 2.1, 0.24), (0, 0, s * 10), 10) for s in (-1, 1))]
    crown = [hoop("yellow", 0.74, 0.74, 0.16, 3.3), *(ball(c, (0.16, 0.4, 0.16), (0.36 * math.sin(a), 3.44, -0.36 * math.cos(a)), sides=6) for a, c in zip(np.linspace(0, math.tau, 7)[:-1], ("red", "yellow") * 3))]
    head = whole(ball(SKIN, (1.42, 1.32, 1.26), (0, 2.46, -0.04), sides=18), *hair, *crown, *cheeks(0.46, 2.24, -0.58, 0.22, 4), smile_line((0, 2.16, -0.66), 0.13), ball("#F7B78C", 0.13, (0, 2.34, -0.68), sides=6))
    both = whole(*eyes(0.28, 2.5, -0.62, 0.32, 3))
    return figure(gown, arm, shoe, head, both, open_mouth((0, 2.08, -0.64), 0.24), (0.42, 1.6), (0.3, 0.5), 1.82, ((0, 2.5, -0.62), (0, 2.16, -0.64)))


def snowman():
    coal = [ball("ink", 0.16, (0, y, -0.6), sides=6) for y in (1.5, 1.16, 0.8)]
    hat = whole(post("ink", 1.16, 0.14, (0, 3.0, 0), sides=14), post("ink", 0.74, 0.62, (0, 3.08, 0), sides=12), hoop("red", 0.78, 0.78, 0.14, 3.2))
    carrot = post("orange", 0.24, 0.56, (0, 2.36, -0.66), (-94, 0, 0), top=0.06, sides=8)
    made = plush("#F4FAFF", "#F4FAFF", [hat], 0.28, [carrot], muzzle=False, paw="red")
    made["Body"] = whole(made["Body"], *coal, hoop("green", 1.04, 0.94, 0.3, 1.78), ball("green", (0.3, 0.8, 0.18), (0.42, 1.4, -0.5), (0, 0, 12), 8))
    return made


SURPRISES = {
    "teddy": lambda: plush("#B9783F", "#F0CFA0", round_ears("#B9783F", "#F0CFA0")),
    "panda": lambda: plush("#F7F4EE", "#F7F4EE", [*round_ears("ink", "ink"), *(ball("ink", (0.46, 0.54, 0.2), (s * 0.32, 2.54, -0.52), (0, 0, s * 24), 8) for s in (-1, 1))], 0.26, paw="ink"),
    "cat": lambda: plush("orange", "#FFE3C2", [whole(post("orange", 0.56, 0.6, (s * 0.5, 2.94, 0), (0, 0, -s * 18), top=0.1, sides=6), post("rose", 0.34, 0.4, (s * 0.5, 2.98, -0.1), (0, 0, -s * 18), top=0.06, sides=6)) for s in (-1, 1)], nose="pink"),
    "frog": frog, "robot": robot, "dino": dino, "clown": clown, "princess": princess, "snowman": snowman,
}


def make():
    write("models/vehicles/driver.glb", driver())
    write("models/vehicles/visitor.glb", princess())  # she looks on from beside the board
    DETAIL[0] = 2  # they stand alone before the camera, as high as the picture
    for name, build in SURPRISES.items():
        write(f"models/vehicles/{name}.glb", build())
    DETAIL[0] = 1
    gestures.make()
