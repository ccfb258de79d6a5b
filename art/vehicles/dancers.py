"""The surprises that dance in the magic box, about three metres high: seen from near by, so their skins are fine and their faces are the best of all."""
from clay import *
from shapes import figure, hoop, star_shape  # noqa: F401

SKIN, ROSE, LIPS, TONGUE = "#FFD3B0", "#FF9AA5", "#8C2A3A", "#FF8C98"


def eye_pair(head, x=0.36, y=2.42, size=0.44, iris="#4A2A1E", white=True, lash=None, dreamy=1.12):
    """Large round eyes with two glints. They look a little towards each other."""
    parts = []
    for side in (-1, 1):
        cx = side * x
        if white:
            parts.append(head.patch("white", oval(cx, y, size, size * 1.16), 0.035))
        look = cx - side * size * 0.05
        parts += [head.patch(iris, oval(look, y - size * 0.01, size * 0.74 * dreamy, size * 0.88 * dreamy), 0.052, coat=GLOW),
                  head.patch("#140C0C", oval(look, y + size * 0.02, size * 0.54 * dreamy, size * 0.66 * dreamy), 0.06, coat=GLOW),
                  head.patch("white", oval(look + size * 0.13, y + size * 0.22, size * 0.25, size * 0.28), 0.072, rows=4, coat=GLOW),
                  head.patch("white", oval(look - size * 0.15, y - size * 0.22, size * 0.12, size * 0.13), 0.07, rows=4, coat=GLOW)]
        if lash:
            parts += [head.line(lash, [(cx + side * size * a, y + size * b), (cx + side * size * (a + 0.12), y + size * (b + 0.04)), (cx + side * size * (a + 0.22), y + size * (b + 0.16))], 0.05, lift=0.03)
                      for a, b in ((0.32, 0.42), (0.46, 0.24))]
    return whole(*parts)


def laugh(head, y, width=0.46, x=0.0, lift=0.045):
    """An open mouth: a soft bow above, round below, and a tongue."""
    half, curl, deep = width / 2, 0.1 * width, 0.56 * width
    top = [(x + half * t, y + curl * t * t) for t in np.linspace(-1, 1, 15)]
    bottom = [(x + half * math.copysign(abs(math.cos(a)) ** 0.72, math.cos(a)), y - deep * math.sin(a) ** 0.9 + curl * math.cos(a) ** 2) for a in np.linspace(0, math.pi, 34)[1:-1]]
    shape = Polygon([*top, *bottom]).buffer(-0.015).buffer(0.03)
    tongue = oval(x, y - deep * 1.02, width * 0.66, deep * 0.95).intersection(shape.buffer(-0.022))
    return whole(head.patch(LIPS, shape, lift), head.patch(TONGUE, tongue, lift + 0.018))


def smile(head, y, width=0.3, colour="#8C3A38", thick=0.045):
    """Only for who stands in the distance: dancers always laugh."""
    return [] if FINE[0] > 0.5 else head.line(colour, [(-width / 2, y + 0.05), (0, y - 0.035), (width / 2, y + 0.05)], thick, lift=0.012)


def cheeks(head, x=0.62, y=2.14, size=0.25, colour=ROSE):
    return [head.patch(colour, oval(s * x, y, size, size * 0.76), 0.014) for s in (-1, 1)]


def paws(colour, tip=None, wide=0.3):
    """An arm that hangs to the side, with a soft hand."""
    arm = limb(colour, [(0.06, 0.04, 0, wide * 1.1), (-0.16, -0.3, -0.03, wide * 0.96), (-0.28, -0.64, -0.08, wide * (0.9 if tip else 1)), (-0.31, -0.76, -0.1, wide * (0.8 if tip else 1.14))])
    return whole(arm, Skin(((wide * 1.42, wide * 1.36, wide * 1.36), (-0.33, -0.82, -0.11)), middle=(-0.33, -0.82, -0.11)).solid(tip, 16, 22)) if tip else arm


def feet(colour, tip=None, length=0.62):
    if not tip:
        return Skin(((0.5, 0.72, 0.5), (0, -0.1, 0)), ((0.5, 0.4, length), (-0.03, -0.36, -0.12)), soft=0.06, middle=(0, -0.26, 0)).solid(colour, 22, 28)
    return whole(limb(colour, [(0, 0.1, 0, 0.46), (0, -0.1, 0, 0.46), (-0.01, -0.3, -0.02, 0.42)]), Skin(((0.56, 0.44, length * 1.04), (-0.03, -0.345, -0.12)), middle=(-0.03, -0.345, -0.12)).solid(tip, 18, 26))


def dancer(head, more, eyes, mouth, mouth_y, torso, arm, leg, extras=(), shoulder=(0.5, 1.42), hip=(0.28, 0.55), neck=1.62, eye_y=2.42):
    z = float(head.front(0, mouth_y)[2])
    return figure(whole(torso, *extras), arm, leg, whole(*more), eyes, mouth, shoulder, hip, neck, ((0, eye_y, float(head.front(0.3, eye_y)[2])), (0, mouth_y, z)))


def torso_of(colour, belly=None, shape=(1.24, 1.36, 1.06)):
    body = Skin((shape, (0, 0.92, 0)), ((0.86, 0.9, 0.78), (0, 1.36, 0.02)), soft=0.1, middle=(0, 1.0, 0))
    return body, whole(body.solid(colour), body.patch(belly, oval(0, 0.92, 0.82, 0.96), 0.022) if belly else [])


def skull(*lumps, wide=1.92, high=1.66, deep=1.58, soft=0.09):
    """A big head, fuller at the cheeks."""
    return Skin(((wide * 0.94, high, deep), (0, 2.44, 0)), ((wide, high * 0.72, deep * 0.94), (0, 2.24, -0.02)), *lumps, soft=soft, middle=(0, 2.36, 0))


def animal(colour, belly, ears, muzzle=None, nose="#3A2222", paw=None, toe=None, marks=lambda head: [], eyes=None, snout=(0.9, 0.64, 0.52)):
    head = skull()
    muzzle = muzzle or belly
    face = Skin((snout, (0, 2.04, -0.66)), middle=(0, 2.04, -0.6))
    chin = head.joined(face)
    tip = face.front(0, 2.22)
    more = [head.solid(colour, 36, 52), *ears, *marks(head), *cheeks(head, 0.66, 2.12), face.solid(muzzle, 20, 30),
            Skin(((0.3, 0.21, 0.2), tuple(tip + (0, 0, 0.01))), middle=tuple(tip + (0, 0, 0.01))).solid(nose, 14, 20).coat(GLOSS), smile(face, 2.02, 0.34)]
    _, torso = torso_of(colour, belly)
    return dancer(chin, more, (eyes or eye_pair)(head), laugh(chin, 2.06, 0.42), 2.06, torso, paws(colour, paw), feet(colour, toe or paw))


def round_ear(colour, inner, x=0.7, y=3.06, size=0.62):
    parts = []
    for s in (-1, 1):
        ear = Skin(((size, size, size * 0.5), (s * x, y, 0.05)), middle=(s * x, y, 0.05))
        parts += [ear.solid(colour, 18, 26), ear.patch(inner, oval(s * x, y - 0.02, size * 0.6, size * 0.6), 0.015)]
    return parts


def teddy():
    return animal("#C08447", "#F7DDB4", round_ear("#C08447", "#F7DDB4"), paw="#F7DDB4")


def panda():
    def marks(head):
        return [head.patch("#3B3346", oval(s * 0.39, 2.4, 0.62, 0.74, s * 24), 0.02) for s in (-1, 1)]
    return animal("#FBF8F2", "#FFFFFF", round_ear("#3B3346", "#5A5068"), nose="#2A2330", paw="#3B3346", marks=marks, eyes=lambda head: eye_pair(head, size=0.38))


def cat():
    ears = []
    for s in (-1, 1):
        ear = Skin(((0.62, 0.5, 0.4), (s * 0.62, 2.96, 0.02)), ((0.34, 0.5, 0.26), (s * 0.72, 3.2, 0.02), (0, 0, -s * 16)), soft=0.06, middle=(s * 0.64, 3.04, 0.02))
        ears += [ear.solid("#FF9A33", 20, 26), ear.patch("#FFB8C4", [(s * 0.48, 2.98), (s * 0.8, 2.98), (s * 0.73, 3.3)], 0.014)]

    def marks(head):
        stripes = [head.line("#E0701A", [(x, 2.94 + abs(x) * -0.2), (x * 0.9, 3.04), (x * 0.8, 3.14)], 0.1, lift=0.0) for x in (-0.2, 0, 0.2)]
        whiskers = [limb("#FFF3E0", [(s * 0.72, 2.06 + dy, -0.56, 0.03), (s * 0.98, 2.08 + dy * 1.8, -0.6, 0.028), (s * 1.2, 2.06 + dy * 2.6, -0.56, 0.02)], 8) for s in (-1, 1) for dy in (0.05, -0.07)]
        return stripes + whiskers
    made = animal("#FF9A33", "#FFEBD0", ears, nose="#F2678B", paw="#FFEBD0", marks=marks, eyes=lambda head: eye_pair(head, iris="#3E8E4E"))
    tail = limb("#FF9A33", [(0, 0.5, 0.4, 0.24), (0.3, 0.44, 0.8, 0.24), (0.74, 0.8, 0.9, 0.24), (0.7, 1.24, 0.86, 0.26)])
    made["Body"] = whole(made["Body"], tail)
    return made


def frog():
    green, light = "#58C24A", "#E4F5A6"
    head = skull(((0.74, 0.76, 0.7), (-0.5, 3.04, -0.16)), ((0.74, 0.76, 0.7), (0.5, 3.04, -0.16)), wide=2.06, high=1.42, soft=0.07)
    eyes = eye_pair(head, 0.5, 3.1, 0.46)
    more = [head.solid(green, 44, 60), *cheeks(head, 0.74, 2.2, 0.28), *(head.patch("#3A7A35", oval(s * 0.09, 2.5, 0.06, 0.05), 0.012) for s in (-1, 1)), smile(head, 2.16, 0.9, "#2F6B33", 0.055)]
    _, torso = torso_of(green, light)
    return dancer(head, more, eyes, laugh(head, 2.2, 0.86), 2.18, torso, paws(green, "#8ADB6A"), feet(green, "#8ADB6A", 0.74), eye_y=3.1)


def dino():
    teal, light, spike = "#2FB9A6", "#FFF0B8", "#FF9A33"
    head = skull(((1.2, 0.72, 0.7), (0, 2.08, -0.6)), wide=1.84, soft=0.1)
    spikes = [Skin(((0.2, 0.5, 0.5), at, (turn, 0, 0)), middle=at).solid(spike, 14, 18) for at, turn in (((0, 3.26, 0.0), 0), ((0, 3.12, 0.48), 40), ((0, 2.72, 0.78), 70))]
    spots = [head.patch("#5FD6C2", oval(x, y, w, w * 0.8), 0.01) for x, y, w in ((0.28, 3.02, 0.2), (0.52, 2.86, 0.13), (-0.42, 2.98, 0.16))]
    more = [head.solid(teal, 40, 56), *spikes, *spots, *cheeks(head, 0.66, 2.14), *(head.patch("#1F7F73", oval(s * 0.16, 2.3, 0.07, 0.06), 0.012) for s in (-1, 1)), smile(head, 2.04, 0.5, "#1F6B63", 0.05)]
    _, torso = torso_of(teal, light)
    tail = limb(teal, [(0, 0.66, 0.3, 0.66), (0.1, 0.42, 0.8, 0.46), (0.36, 0.4, 1.2, 0.28), (0.6, 0.5, 1.36, 0.2)])
    back = [Skin(((0.18, 0.4, 0.4), at), middle=at).solid(spike, 12, 16) for at in ((0, 1.5, 0.5), (0, 1.02, 0.62))]
    return dancer(head, more, eye_pair(head, 0.38, 2.54, iris="#7A4A12"), laugh(head, 2.1, 0.62), 2.06, torso, paws(teal), feet(teal, "#5FD6C2"), [tail, *back], eye_y=2.54)


def robot():
    metal, dark, accent = "#8EC5EE", "#4F7FA8", "#FF9A33"
    head = Skin(((1.9, 1.4, 1.3), (0, 2.4, 0), (0, 0, 0), 5), middle=(0, 2.4, 0))
    body = Skin(((1.26, 1.24, 0.96), (0, 1.0, 0), (0, 0, 0), 5), middle=(0, 1.0, 0))
    screen = Polygon([(-0.72, 1.96), (0.72, 1.96), (0.72, 2.84), (-0.72, 2.84)]).buffer(-0.2).buffer(0.2)
    ears = [Skin(((0.3, 0.56, 0.56), (s * 0.98, 2.4, 0)), middle=(s * 0.98, 2.4, 0)).solid(accent, 16, 22) for s in (-1, 1)]
    aerial = [limb(dark, [(0, 3.0, 0, 0.09), (0, 3.2, 0, 0.08), (0, 3.38, 0, 0.08)], 10), Skin(((0.32,) * 3, (0, 3.46, 0)), middle=(0, 3.46, 0)).solid("#FF5A6A", 14, 20).coat(GLOSS)]
    more = [head.solid(metal, 40, 56), head.patch("#FFF8E6", screen, 0.03), *ears, *aerial, *cheeks(head, 0.54, 2.16, 0.22), smile(head, 2.14, 0.36)]
    panel = Polygon([(-0.4, 0.78), (0.4, 0.78), (0.4, 1.24), (-0.4, 1.24)]).buffer(-0.1).buffer(0.1)
    lamps = [body.patch(c, oval(x, 1.02, 0.19, 0.19), 0.06, coat=GLOSS) for c, x in (("#FF5A6A", -0.24), ("#FFC83A", 0), ("#4CC86A", 0.24))]
    neck = limb(dark, [(0, 1.5, 0, 0.44), (0, 1.66, 0, 0.44), (0, 1.82, 0, 0.44)])
    arm = whole(limb(dark, [(0, 0, 0, 0.2), (-0.18, -0.32, -0.03, 0.2), (-0.28, -0.66, -0.08, 0.2)]), Skin(((0.46,) * 3, (-0.31, -0.78, -0.1)), middle=(-0.31, -0.78, -0.1)).solid(accent, 16, 22), Skin(((0.36,) * 3,)).solid(accent, 14, 20))
    leg = whole(limb(dark, [(0, 0.06, 0, 0.24), (0, -0.1, 0, 0.24), (0, -0.3, 0, 0.24)]), Skin(((0.54, 0.36, 0.72), (0, -0.38, -0.1), (0, 0, 0), 4), middle=(0, -0.38, -0.1)).solid(accent, 18, 26))
    return dancer(head, more, eye_pair(head, 0.33, 2.5, 0.4, iris="#2A5FA8"), laugh(head, 2.2, 0.46, lift=0.06), 2.16, whole(body.solid(metal), neck, body.patch("#FFF8E6", panel, 0.03), *lamps), arm, leg, shoulder=(0.64, 1.36), eye_y=2.5)


def clown():
    head = skull(wide=1.84)
    curls = [Skin(((size,) * 3, at), middle=at).solid(c, 16, 22) for s in (-1, 1) for c, size, at in (
        ("#FF7A3A", 0.6, (s * 0.92, 2.62, 0.08)), ("#FF8C4A", 0.52, (s * 0.98, 2.24, 0.12)), ("#FF7A3A", 0.5, (s * 0.78, 2.94, 0.14)), ("#FF8C4A", 0.56, (s * 0.84, 2.44, 0.42)))]
    hat = Skin(((0.74, 0.4, 0.74), (0, 3.22, 0)), ((0.46, 0.6, 0.46), (0.03, 3.46, 0)), ((0.22, 0.5, 0.22), (0.07, 3.74, 0)), soft=0.05, middle=(0.02, 3.4, 0))
    dots = [hat.patch("#FFD34A", oval(x, y, 0.13, 0.13), 0.014) for x, y in ((-0.16, 3.3), (0.14, 3.42), (-0.04, 3.6))]
    more = [head.solid(SKIN, 36, 52), head.patch("#FFFFFF", oval(0, 2.02, 0.94, 0.56), 0.014), *curls, hat.solid("#3F8CF2", 26, 32), *dots, Skin(((0.3,) * 3, (0.09, 4.02, 0)), middle=(0.09, 4.02, 0)).solid("#FFD34A", 14, 20),
            *cheeks(head, 0.66, 2.16, 0.27), Skin(((0.36, 0.34, 0.34), (0, 2.26, -0.82)), middle=(0, 2.26, -0.82)).solid("#F23F4F", 18, 24).coat(GLOSS), smile(head, 1.98, 0.5, "#D8374A", 0.06),
            *(head.line("#E0672A", [(s * 0.24, 2.88), (s * 0.38, 2.92), (s * 0.54, 2.8)], 0.07, lift=0.01) for s in (-1, 1))]
    suit, torso = torso_of("#8A5CE6")
    buttons = [suit.patch(c, oval(0, y, 0.22, 0.22), 0.05) for c, y in (("#FFD34A", 1.16), ("#4CC86A", 0.84), ("#FF5A6A", 0.52))]
    ruff = [Skin(((0.42, 0.28, 0.42), at), middle=at).solid(("#FFFFFF", "#FF8FB0")[i % 2], 12, 18) for i in range(12) for at in [(0.6 * math.sin(math.tau * i / 12), 1.5, -0.56 * math.cos(math.tau * i / 12))]]
    return dancer(head, more, eye_pair(head, 0.36, 2.46, 0.42, iris="#2F6FC8"), laugh(head, 2.0, 0.56), 2.0, torso, paws("#8A5CE6", "#FFFFFF"), feet("#8A5CE6", "#F23F4F", 0.76), [*buttons, *ruff], eye_y=2.46)


def princess():
    gold, hair = "#FFC83A", "#F4B23E"
    head = skull(wide=1.78, high=1.58, deep=1.5)
    # Hair: one soft cap behind the face, a parting above the forehead, and two plaits with bows.
    cap = Skin(((1.98, 1.72, 1.62), (0, 2.56, 0.2)), ((1.66, 1.24, 1.1), (0, 2.18, 0.42)), soft=0.05, middle=(0, 2.46, 0.3)).solid(hair, 34, 48)
    fringe = [Skin(((0.98, 0.5, 0.44), (s * 0.42, 2.9, -0.56), (-26, -s * 26, -s * 27)), middle=(s * 0.42, 2.9, -0.56)).solid(hair, 20, 30) for s in (-1, 1)]
    tails = [part for s in (-1, 1) for part in (
        Skin(((0.44, 0.5, 0.44), (s * 1.0, 2.1, 0.2)), ((0.46, 0.5, 0.46), (s * 1.06, 1.76, 0.16)), ((0.34, 0.5, 0.34), (s * 1.04, 1.46, 0.12)), soft=0.03, middle=(s * 1.04, 1.8, 0.16)).solid(hair, 26, 24),
        *(Skin(((0.26, 0.2, 0.14), (s * 0.98 + k * 0.13, 2.34, -0.02), (0, 0, k * 20)), middle=(s * 0.98 + k * 0.13, 2.34, -0.02)).solid("#F2548B", 10, 16) for k in (-1, 1)))]
    crown = tiara(gold)
    more = [head.solid(SKIN, 36, 52), cap, *fringe, *tails, crown, *cheeks(head, 0.58, 2.12, 0.26), smile(head, 2.0, 0.28, "#C2455A", 0.05),
            Skin(((0.13, 0.1, 0.1), (0, 2.22, -0.76)), middle=(0, 2.22, -0.76)).solid("#FFBE98", 10, 14)]
    gown = Skin(((1.9, 0.9, 1.7), (0, 0.3, 0)), ((1.36, 1.0, 1.2), (0, 0.62, 0)), ((0.78, 0.9, 0.68), (0, 1.24, 0)), soft=0.08, middle=(0, 0.6, 0))
    skirt = gown.solid("#FF7FAE", 36, 52)
    skirt.points[:, 1] = np.maximum(skirt.points[:, 1], 0.06)
    frills = [Skin(((0.36, 0.24, 0.36), at), middle=at).solid("#FFFFFF", 14, 20) for i in range(20) for a in [math.tau * i / 20] for at in [(0.9 * math.sin(a), 0.12, -0.8 * math.cos(a))]]
    bow = [Skin((size, at, (0, 0, turn)), middle=at).solid(gold, 12, 18) for size, at, turn in (((0.36, 0.25, 0.18), (-0.17, 1.05, -0.45), -16), ((0.36, 0.25, 0.18), (0.17, 1.05, -0.45), 16), ((0.16, 0.17, 0.2), (0, 1.04, -0.5), 0))]
    hearts = [gown.patch("#FFD3E2", oval(x, y, 0.15, 0.15), 0.014) for x, y in ((-0.5, 0.46), (0, 0.56), (0.5, 0.46), (-0.26, 0.76), (0.26, 0.76))]
    arm = whole(limb(SKIN, [(0, 0, 0, 0.2), (-0.17, -0.3, -0.03, 0.2), (-0.28, -0.6, -0.08, 0.2), (-0.31, -0.72, -0.1, 0.27)]), Skin(((0.44, 0.4, 0.42), (-0.02, 0.0, 0)), middle=(-0.02, 0, 0)).solid("#FF9CC0", 16, 22))
    return dancer(head, more, eye_pair(head, 0.34, 2.38, 0.46, iris="#3F78C8", lash="#7A4A2B"), laugh(head, 2.04, 0.46), 2.04, whole(skirt, *frills, *hearts, *bow), arm, feet("#8A5CE6"), shoulder=(0.34, 1.4))


def tiara(gold):
    """A crown that sits on the hair, leaning back a little: a broad band with soft points, pearls and a jewel."""
    parts, radius, count = [], 0.5, 7
    parts.append(hoop(gold, 2 * radius, 2 * radius, 0.17, 0, sides=16, count=40))
    for i in range(count):
        a = math.tau * i / count
        x, z = radius * math.sin(a), -radius * math.cos(a)
        high = 0.44 if i == 0 else 0.34
        point = lathe(gold, [(0.15, -0.04), (0.125, 0.1), (0.08, high * 0.6), (0.045, high), (0, high)], sides=16, crease=180)
        parts.append(point.turn(-9, 0, 0).turn(0, -math.degrees(a), 0).at(x, 0, z))
        parts.append(ball("#FFF6E3", 0.14, (x * 1.11, high + 0.05, z * 1.11), sides=14).coat(GLOSS))
    jewel = (0, 0.1, -radius - 0.12)
    parts.append(Skin(((0.19, 0.22, 0.12), jewel), middle=jewel).solid("#F2548B", 12, 18).coat(GLOSS))
    return whole(*parts).turn(-4, 0, 0).at(0, 3.25, 0.16)


def snowman():
    white, shade = "#FBFDFF", "#FFFFFF"
    head = skull(wide=1.8)
    hat = whole(lathe("#4A4266", [(0, 0), (0.72, 0), (0.78, 0.05), (0.72, 0.1), (0.5, 0.12), (0.47, 0.2), (0.5, 0.6), (0.44, 0.68), (0, 0.68)], sides=40, crease=70), hoop("#F23F4F", 0.98, 0.98, 0.16, 0.2, sides=12, count=36)).turn(0, 0, -7).at(0.06, 3.16, 0)
    nose = limb("#FF8C2A", [(0, 2.24, -0.7, 0.22), (0, 2.22, -0.98, 0.16), (0, 2.2, -1.2, 0.07)])
    more = [head.solid(white, 36, 52), hat, nose, *cheeks(head, 0.62, 2.12, 0.27), smile(head, 2.0, 0.44, "#5A4A6A", 0.055)]
    body, torso = torso_of(shade)
    coal = [body.patch("#4A4266", oval(0, y, 0.17, 0.17), 0.06) for y in (1.2, 0.9, 0.6)]
    scarf = [hoop("#3DBB5E", 0.98, 0.9, 0.3, 1.6, sides=14, count=36), limb("#3DBB5E", [(0.34, 1.56, -0.44, 0.26), (0.42, 1.26, -0.56, 0.28), (0.44, 0.98, -0.58, 0.3)])]
    return dancer(head, more, eye_pair(head, 0.35, 2.48, 0.46, white=False), laugh(head, 2.05, 0.56), 2.02, torso, paws(white, "#F23F4F"), feet(white), [*coal, *scarf], eye_y=2.48)


SURPRISES = {made.__name__: made for made in (teddy, panda, cat, frog, robot, dino, clown, princess, snowman)}


def make():
    FINE[0] = 0.85
    for name, build in SURPRISES.items():
        write(f"models/vehicles/{name}.glb", build())
    FINE[0] = 0.4  # she looks on from beside the board
    write("models/vehicles/visitor.glb", princess())
