"""The head: one skin with loops round the mouth, eyes with lids, brows, ears; and the six expressions."""
import numpy as np
import figure
from field import blend, carve, cast, egg, gradient, mesh, mirror, smooth
from part import Part, fan, from_points, rod, strip

SEGMENTS = 60
CENTRE = figure.HEAD
MOUTH = np.array([0, 1.475])
EYE = np.array([.245, 1.765])
EYE_OPENING = np.array([.144, .182])
EYE_RADIUS = .25
EYE_BULGE = .046         # how far the ball stands out of the face
NOSE = .572


def skull(chin=0.0, cheeks=0.0):
    """The head's field. The chin can drop and the cheeks can rise."""
    return blend(.045, blend(.22,
                 egg([0, 1.815, -.03], [.640, .585, .60]),
                 mirror(egg([.262, 1.53 + .03 * cheeks, .17 + .01 * cheeks], np.array([.335, .268, .34]) + .022 * cheeks)),
                 egg([0, 1.40 - .07 * chin, .22], [.23, .16, .27])),
                 egg([0, 1.622, NOSE], [.066, .054, .06]))


def front(x, y):
    """The point of the face at (x, y), and its normal."""
    origin = np.array([[x, y, 0.]])
    p = origin + cast(skull(), origin, np.array([[0, 0, 1.]]), 0, 1.2)[:, None] * [0, 0, 1]
    n = gradient(skull(), p)
    return p[0], n[0] / np.linalg.norm(n[0])


class Chart:
    """Flat coordinates, in lengths, on the head round the mouth."""

    def __init__(self):
        self.scale = .62
        pole = front(*MOUTH)[0] - CENTRE
        self.pole = pole / np.linalg.norm(pole)
        self.up = np.cross(self.pole, [1, 0, 0])
        self.up *= np.sign(self.up[1])

    def place(self, field, q):
        r = np.maximum(np.linalg.norm(q, axis=-1, keepdims=True), 1e-9)
        across = q[:, :1] / r * [1, 0, 0] + q[:, 1:] / r * self.up
        d = np.cos(r / self.scale) * self.pole + np.sin(r / self.scale) * across
        return CENTRE + cast(field, CENTRE, d, .15, 1.3)[:, None] * d

    def flat(self, p):
        d = p - CENTRE
        d /= np.linalg.norm(d, axis=-1, keepdims=True)
        across = np.stack([d[:, 0], d @ self.up], -1)
        size = np.maximum(np.linalg.norm(across, axis=-1, keepdims=True), 1e-9)
        return across / size * np.arccos(np.clip(d @ self.pole, -1, 1))[:, None] * self.scale


# width, lift of the corners, upper lip up, lower lip down, whole mouth up, chin drop, cheeks up
LIPS = {
    "Basis": (.130, .050, .004, .018, 0, 0, 0),
    "MouthOpen": (.150, .030, .034, .170, .005, 1, 0),
    "Smile": (.186, .070, .002, .034, -.008, 0, 1),
    "MouthO": (.060, .004, .050, .068, 0, .25, -.5),
    "Sad": (.098, -.045, .004, .013, .006, 0, -.4),
}


def lip_line(a, width, lift, upper, lower, up):
    x, s = np.cos(a), np.sin(a)
    s = np.sign(s) * np.abs(s) ** (1 - 2.2 * min(lower, .17))            # a wide mouth is open right into its corners
    return np.stack([width * x, up + lift * (x * x - .35) + np.where(s > 0, upper, lower) * s], -1)


def face():
    """Skin of the head and the mouth's inside."""
    chart = Chart()
    a = np.arange(SEGMENTS) / SEGMENTS * 2 * np.pi
    sizes = np.array([.0, .012, .026, .044, .066, .092, .122, .156, .194, .236, .282, .332, .386, .444, .506, .574, .65,
                      .735, .83, .935, 1.05, 1.17, 1.30, 1.43, 1.56, 1.69, 1.81, 1.90])
    rest = lip_line(a, *LIPS["Basis"][:5])
    width = LIPS["Basis"][0]
    # Loops: from the lips' slit over ovals to circles round the back of the head.
    loops = []
    for size in sizes:
        bend = np.exp(-(size / .10) ** 1.5)
        wide = np.sqrt(width ** 2 + size ** 2 + .5 * size * width)
        wide = wide + (size - wide) * smooth(.5, 1.6, size)
        loops.append(np.stack([wide * np.cos(a), size * np.sin(a) + rest[:, 1] * bend], -1))
    loops = np.array(loops)

    # No point of the skin lies under the rims of the eyes, so that it can drop steeply behind them.
    for side in (1, -1):
        middle = chart.flat(front(side * EYE[0], EYE[1])[0][None])
        away = loops - middle
        f = np.linalg.norm(away / EYE_OPENING, axis=-1, keepdims=True)
        loops = np.where((f > .98) & (f < 1.24), middle + away / f * 1.24, loops)

    def build(name):
        w, lift, upper, lower, up, chin, cheeks = LIPS[name]
        field = skull(chin, cheeks)
        shift = lip_line(a, w, lift, upper, lower, up) - rest
        # The chin gives way; the nose stays.
        reach = .44 - .25 * smooth(-.2, .5, np.sin(a))
        q = loops + shift * smooth(0, 1, 1 - sizes[:, None] / reach)[:, :, None]
        p = chart.place(field, q.reshape(-1, 2))
        n = gradient(field, p, .006)
        n /= np.linalg.norm(n, axis=-1, keepdims=True)
        size = np.repeat(sizes, SEGMENTS)
        # Soft lips, and room for the eyes.
        p += n * (.016 * np.exp(-((size - .022) / .022) ** 2))[:, None]
        return p, n

    sockets = [front(side * EYE[0], EYE[1]) for side in (1, -1)]
    base, normal = build("Basis")
    inward = np.zeros(len(base))
    for (s, n), side in zip(sockets, (1, -1)):
        right = np.cross([0, 1, 0], n)
        right /= np.linalg.norm(right)
        d = base - s
        f = np.hypot(d @ right / EYE_OPENING[0], d @ np.cross(n, right) / EYE_OPENING[1])
        inward += .10 * smooth(1.16, .98, f) * (d @ n > -.4)

    count = len(sizes) * SEGMENTS
    rows = np.arange(count).reshape(-1, SEGMENTS)
    skin = np.concatenate([strip(rows[::-1]), fan(rows[-1], count)[:, ::-1]])

    bag_depth = np.array([0, .022, .06, .12, .17, .19])
    bag_size = np.array([1, 1.0, 1.06, .95, .6, .2])
    bag_rows = np.arange(len(bag_depth) * SEGMENTS).reshape(-1, SEGMENTS)
    bag = np.concatenate([strip(bag_rows), fan(bag_rows[-1], bag_rows.size)])

    def finish(name):
        p, n = build(name)
        p = p - normal * inward[:, None]
        back = chart.place(skull(), np.array([[0, chart.scale * np.pi * .9999]]))
        lips, out = p[:SEGMENTS], n[:SEGMENTS].mean(0)
        out /= np.linalg.norm(out)
        middle = lips.mean(0)
        inside = [middle + (lips - middle) * s - out * d for s, d in zip(bag_size, bag_depth)]
        inside.append(inside[-1].mean(0, keepdims=True))
        return np.concatenate([p, back]), np.concatenate(inside), middle, out, np.concatenate([n, [[0, 0, -1]]])

    shapes = {name: finish(name) for name in LIPS}
    uv = np.concatenate([head_uv(loops.reshape(-1, 2), chart), [[.375, .999]]])
    uv[-1] = uv[:-1][-1]
    head = figure.only("Head")
    whole = shapes["Basis"][0]
    others = {k: v[0] for k, v in shapes.items() if k != "Basis"}
    parts = [from_points("Skin", whole, skin, others, uv=uv, weights=head(whole))]
    # Away from the lips the field knows the normals best.
    near = np.append(smooth(.14, .07, np.repeat(sizes, SEGMENTS)), 0)[:, None]
    parts[0].normals = near * parts[0].normals + (1 - near) * shapes["Basis"][4]
    parts[0].shapes = {k: (p, near * n + (1 - near) * shapes[k][4]) for k, (p, n) in parts[0].shapes.items()}
    mouth = shapes["Basis"][1]
    parts.append(from_points("Mouth", mouth, bag, {k: v[1] for k, v in shapes.items() if k != "Basis"}, weights=head(mouth)))
    parts.append(tongue({k: v[2:4] for k, v in shapes.items()}))
    return parts


def head_uv(q, chart):
    """The face lies as a disc, mouth in the middle, in the upper left of the skin picture."""
    reach = chart.scale * np.pi
    return np.stack([.39 + .375 * q[:, 0] / reach, .39 - .375 * q[:, 1] / reach], -1)


def tongue(mouths):
    """Lies deep behind the lips and comes forward as they part."""
    p, n, t = mesh(blend(.05, egg([-.032, 0, 0], [.062, .040, .085]), egg([.032, 0, 0], [.062, .040, .085])),
                   [-.15, -.1, -.15], [.15, .1, .15], .027)

    def put(name, size, down, depth):
        middle, out = mouths[name]
        return middle + (p * size) - out * depth + [0, down, 0]
    base = put("Basis", [.6, .05, .4], 0, .26)
    shapes = {"MouthOpen": put("MouthOpen", [1.45, 1.25, 1], -.088, .105), "Smile": put("Smile", [.6, .05, .4], 0, .26),
              "MouthO": put("MouthO", [.7, .8, .7], -.052, .13), "Sad": put("Sad", [.6, .05, .4], 0, .26)}
    return from_points("Tongue", base, t, shapes, weights=figure.only("Head")(base))


# ---- eyes

EYE_SHAPES = ("Blink", "HappyEyes", "Surprised", "Sad")


class Eye:
    """The left eye: a ball behind a lid that is a height field over the face."""

    def __init__(self):
        self.point, self.normal = front(*EYE)
        self.right = np.cross([0, 1, 0], self.normal)
        self.right /= np.linalg.norm(self.right)
        self.up = np.cross(self.normal, self.right)
        self.field = skull()
        self.ball = self.point + self.normal * (EYE_BULGE - EYE_RADIUS)

    def lift(self, q, above=0.0, near=1.0, field=None):
        """Puts flat points onto the face, or over the ball where that stands higher."""
        flat = self.point + q[:, :1] * self.right + q[:, 1:] * self.up
        start = flat - .35 * self.normal
        face = cast(field or self.field, start, np.tile(self.normal, (len(q), 1)), 0, .7) - .35
        ball = EYE_BULGE - EYE_RADIUS + np.sqrt(np.maximum(EYE_RADIUS ** 2 - (q * q).sum(-1), 0)) + .012
        k = .03
        h = np.maximum(k - np.abs(face - ball), 0) / k
        top = np.maximum(face, ball) + h * h * k / 4
        return flat + (face + near * (top - face) + above)[:, None] * self.normal


def eyes():
    eye = Eye()
    figure.BONES["Eye_L"] = ("Head", figure.worn(eye.ball))
    figure.BONES["Eye_R"] = ("Head", figure.worn(eye.ball * [-1, 1, 1]))
    return eyeballs(eye) + [p for part in lids(eye) for p in part.both()]


def eyeballs(eye):
    columns, rows = 26, 10
    a = np.arange(columns) / columns * 2 * np.pi
    away = np.linspace(0, np.radians(80), rows)[1:]
    flat = np.stack([np.cos(a), np.sin(a)], -1)
    local = np.concatenate([np.stack([np.sin(t) * flat[:, 0], np.sin(t) * flat[:, 1], np.full(columns, np.cos(t))], -1) for t in away]
                           + [[[0, 0, 1]]])
    uv = np.concatenate([.5 + .5 * flat * [1, -1] * t / away[-1] for t in away] + [[[.5, .5]]])
    index = np.arange(columns * (rows - 1)).reshape(-1, columns)
    triangles = np.concatenate([strip(index[::-1]), fan(index[0], columns * (rows - 1))])
    parts = []
    for side, name in ((1, "Eye_L"), (-1, "Eye_R")):
        normal, right = eye.normal * [side, 1, 1], eye.right * [1, 1, side]
        n = local[:, :1] * right + local[:, 1:2] * eye.up * [side, 1, 1] + local[:, 2:] * normal
        p = eye.ball * [side, 1, 1] + EYE_RADIUS * n
        # The ball makes room while the lid passes over it.
        back = (p - normal * .06, n)
        wide = (eye.ball * [side, 1, 1] + EYE_RADIUS * 1.015 * n, n)
        parts.append(Part("EyeGloss", p, n, triangles, uv, figure.only(name)(p),
                          {"Blink": back, "HappyEyes": back, "Surprised": wide}))
    return parts


def lids(eye):
    columns = 32
    a = np.arange(columns) / columns * 2 * np.pi
    circle = np.stack([np.cos(a), np.sin(a)], -1)
    edge = EYE_OPENING * np.sign(circle) * np.abs(circle) ** .92
    outer = circle * (EYE_OPENING + .050)
    x = edge[:, 0] / EYE_OPENING[0]
    inner = {
        "Basis": edge - np.stack([0 * x, .040 * smooth(0, 1, circle[:, 1]) - .040 * smooth(0, -1, circle[:, 1])], -1),  # lids at ease, no stare
        "Blink": np.stack([edge[:, 0] * 1.02, -.112 + .055 * x * x - .022 * x], -1),
        "HappyEyes": np.stack([edge[:, 0] * 1.04, .035 - .105 * x * x], -1),
        "Surprised": edge * 1.10 + [0, .008],
        "Sad": edge - np.stack([0 * x, smooth(-.2, 1, circle[:, 1]) * (.045 + .040 * x)], -1),
    }
    steps = np.array([0, .2, .42, .64, .82, .94, 1, 1])
    above = np.array([-.007, .0012, .0028, .0045, .0065, .006, -.004, -.045])
    soft = (.35 + .65 * smooth(-.5, .3, circle[:, 1]))               # no bags below the eyes

    def lid(name, field=None):
        return np.concatenate([eye.lift(outer + (inner[name] - outer) * t, h * (soft if h > 0 else 1), smooth(0, .35, t), field) for t, h in zip(steps, above)])

    rows = np.arange(len(steps) * columns).reshape(-1, columns)
    triangles = strip(rows)
    base = lid("Basis")
    head = figure.only("Head")
    cheeks = {k: lid("Basis", skull(*LIPS[k][5:])) for k in LIPS if k not in ("Basis", "Sad")}
    skin = from_points("Skin", base, triangles, {k: lid(k) for k in EYE_SHAPES} | cheeks,
                       weights=head(base), uv=head_uv(Chart().flat(lid("HappyEyes")), Chart()))
    # The outer rows melt into the face.
    melt = 2 * columns
    n = gradient(eye.field, base[:melt], .006)
    skin.normals[:melt] = n / np.linalg.norm(n, axis=-1, keepdims=True)
    for _, normals in skin.shapes.values():
        normals[:melt] = skin.normals[:melt]

    # The lash: a soft dark line on the upper lid's edge, with a little flick outside.
    def lash(name):
        upper = inner[name][:columns // 2 + 1]
        flick = np.zeros_like(upper)
        flick[:2] = [[.018, .010], [.007, .004]]
        return eye.lift(upper * 1.01 + flick, .008)
    thick = .0135 * np.array([.3, .8] + [1] * (columns // 2 - 4) + [.85, .65, .3])
    parts = [skin, rod("Brow", {k: lash(k) for k in inner}, thick, 6, CENTRE, head)]

    def brow(name):
        t = np.linspace(-1, 1, 9)
        up, arch = {"Basis": (.278, .042), "Blink": (.258, .026), "HappyEyes": (.295, .045), "Surprised": (.335, .055), "Sad": (.285, .012)}[name]
        q = np.stack([.01 + .088 * t, up - arch * t * t - (.052 if name == "Sad" else .008) * t], -1)
        return eye.lift(q, .003)
    parts.append(rod("Brow", {k: brow(k) for k in inner}, .026 * np.sqrt(1 - np.linspace(-.97, .97, 9) ** 2) ** .8, 7, CENTRE, head))
    return parts


# Plain skin, and the rosy skin of ears, fingers and toes, in the skin picture.
SKIN_PLAIN, SKIN_ROSY = [.90, .35], [.90, .80]


def ears():
    shell = egg([.665, 1.665, -.035], [.075, .135, .100])
    dish = egg([.735, 1.675, .005], [.045, .088, .062])
    lobe = blend(.03, carve(.03, shell, dish), egg([.69, 1.655, -.005], [.025, .045, .035]))
    p, n, t = mesh(lobe, [.55, 1.49, -.18], [.80, 1.84, .12], .030)
    keep = skull()(p[t].reshape(-1, 3)).reshape(-1, 3).min(1) > -.03
    rosy = .75 * smooth(.035, -.012, dish(p))[:, None]
    uv = np.array(SKIN_PLAIN) + (np.array(SKIN_ROSY) - SKIN_PLAIN) * rosy
    return Part("SkinParts", p, n, t[keep], uv, figure.only("Head")(p)).both()
