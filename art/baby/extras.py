"""Glasses and hats, made on the head as it is modelled."""
import numpy as np
import figure
from field import blend, egg, grow, path, smooth
from hair import dome, over_head
from head import CENTRE, Eye, skull
from part import fan, from_points, rod, strip
from tailor import lathe, sewn, sheet

head = figure.only("Head")


# ---- glasses


def outline(shape, size):
    """A closed line round an eye, in the plane of the glasses."""
    n = {"star": 40, "heart": 32}.get(shape, 26)
    a = np.arange(n) / n * 2 * np.pi
    x, y = np.cos(a), np.sin(a)
    if shape == "square":
        r = 1 / (np.abs(x) ** 5 + np.abs(y) ** 5) ** 0.2
        x, y = x * r * 0.95, y * r * 0.86
    if shape == "star":
        r = 1.20 - 0.36 * np.abs((((a - np.pi / 2) * 5 / 2 / np.pi + 0.5) % 1) - 0.5) * 2
        x, y = x * r, y * r
    if shape == "heart":
        x, y = np.sin(a) ** 3 * 1.08, (13 * np.cos(a) - 5 * np.cos(2 * a) - 2 * np.cos(3 * a) - np.cos(4 * a)) / 15.5 + 0.08
    if shape == "cat":
        x, y = x * 1.04, y * 0.84 + 0.24 * np.clip(x, 0, 1) ** 2 * smooth(-0.5, 0.2, y)
    return np.stack([x, y], -1) * size


def glasses(material, shape="round", size=0.205, thick=0.022, lens=None, out=0.095):
    eye = Eye()
    forward = eye.normal + [-0.06, 0, 0.25]  # flatter than the face
    forward /= np.linalg.norm(forward)
    right = np.cross([0, 1, 0], forward)
    right /= np.linalg.norm(right)
    up = np.cross(forward, right)
    middle = eye.point + forward * out
    line = middle + outline(shape, size) @ np.stack([right, up])
    inner = line[np.argmin(line[:, 0] + 0.3 * np.abs(line[:, 1] - middle[1]))]
    outer = line[np.argmax(line[:, 0] - 0.3 * np.abs(line[:, 1] - middle[1] - 0.03))]
    arm = np.array([outer, outer + [0.02, 0, -0.06], [0.685, 1.80, 0.25], [0.715, 1.775, -0.02], [0.705, 1.71, -0.12]])
    bridge = np.array([inner, inner * [0.4, 1, 1] + [0, 0.030, 0.012], inner * [-0.4, 1, 1] + [0, 0.030, 0.012], inner * [-1, 1, 1]])
    parts = [
        *rod(material, {"Basis": line}, thick, 7, middle, head, closed=True).both(),
        *rod(material, {"Basis": arm}, thick * 0.9, 6, CENTRE, head).both(),
        rod(material, {"Basis": bridge}, thick * 0.9, 6, CENTRE, head),
    ]
    if lens:
        # A soft dome inside the rim, seen from both sides.
        rows = np.concatenate(
            [middle + (line - middle) * s + forward * d for s, d in ((1, 0), (0.75, 0.022), (0.4, 0.036))] + [[middle + forward * 0.042]]
        )
        index = np.arange(3 * len(line)).reshape(3, -1)
        t = np.concatenate([strip(index), fan(index[-1], len(rows) - 1)])
        parts += from_points(lens, rows, t, weights=head(rows)).both()
    return [p.worn() for p in parts]


def goggles():
    """For diving: one soft frame and a strap."""
    line = over_head(np.arange(24) / 24 * 360, np.full(24, 3.0), 0.055)
    line = line[(line[:, 2] < 0.40)]
    line = line[np.argsort(np.arctan2(line[:, 0], -line[:, 2]))]
    return glasses("Orange", "square", 0.215, 0.040, "SeaGloss", 0.085) + [rod("Ink", {"Basis": line}, 0.032, 6, CENTRE, head).worn()]


GLASSES = [
    lambda: glasses("Red"),
    lambda: glasses("Ink", "cat", 0.215, 0.024, "LensGloss", 0.10),
    lambda: glasses("Pink", "heart", 0.230, 0.024),
    lambda: glasses("Yellow", "star", 0.225, 0.023),
    lambda: glasses("Green", "square", 0.210, 0.026),
    goggles,
]


# ---- hats


def swinging(start, end):
    def weights(p):
        w = head(p)
        far = smooth(start, end, p[:, 1])
        w[:, figure.NAMES.index("HatTip")] = far
        w[:, figure.NAMES.index("Head")] -= far
        return w

    return weights


def strap(material, thick, height, width, weights=head, around=36):
    """A band round the head; height in degrees up, for degrees round."""
    a = np.arange(around) / around * 360
    middle = height(a) if callable(height) else np.full(around, float(height))
    grid = [
        over_head(a, middle + width * h, (thick(a) if callable(thick) else thick) * s)
        for h, s in ((-1, 0), (-1, 0.6), (-0.7, 0.95), (0, 1.05), (0.7, 0.95), (1, 0.6), (1, 0))
    ]
    p = np.concatenate(grid)
    return from_points(material, p, strip(np.arange(len(p)).reshape(-1, around)), weights=weights(p))


def level(front, back):
    """A rim that is higher in front than behind."""
    return lambda a: back + (front - back) * (0.5 + 0.5 * np.cos(np.radians(a)))


def baseball_cap():
    rim = level(35, 12)
    a = np.linspace(-58, 58, 17)
    root = over_head(a, rim(a) + 1.5, 0.052)
    t = np.linspace(0, 1, 6)[:, None]
    out = np.stack([np.sin(np.radians(a)) * 0.16, np.full(17, -0.015), 0.36 * np.cos(np.radians(a * 1.45)).clip(0.02)], -1)
    visor = root[None] + out[None] * t[..., None] + np.array([0, 0.03, 0]) * np.sin(t * 2.6)[..., None]
    seams = [
        rod("Yellow", {"Basis": over_head(np.full(9, b), np.linspace(rim(np.array([b]))[0] + 3, 86, 9), 0.062)}, 0.010, 5, CENTRE, head)
        for b in range(30, 360, 60)
    ]
    return [
        dome("Red", 0.062, rim),
        sheet("Yellow", visor, 0.040, head),
        *seams,
        sewn("Yellow", egg([0, 2.47, -0.03], [0.055, 0.032, 0.055]), 0.030, None, head),
    ]


def crown():
    around = 56
    a = np.arange(around) / around * 2 * np.pi
    tooth = np.abs(((a / (2 * np.pi) * 7 + 0.5) % 1) - 0.5) * 2
    top = 2.555 - 0.17 * smooth(0.05, 0.95, tooth)
    ring = lambda y, r: np.stack([r * np.sin(a), y * np.ones(around), r * np.cos(a) - 0.03], -1)
    wide = lambda y: 0.445 + 0.13 * (y - 2.2)
    half = (top + 2.2) / 2
    rows = [
        ring(2.20, wide(2.2) - 0.03),
        ring(2.20, wide(2.2)),
        ring(half, wide(half)),
        ring(top - 0.01, wide(top)),
        ring(top, wide(top) - 0.020),
        ring(top - 0.01, wide(top) - 0.040),
        ring(half, wide(half) - 0.042),
        ring(2.2, wide(2.2) - 0.042),
    ]
    p = np.concatenate(rows)
    wall = from_points("GoldGloss", p, strip(np.arange(len(p)).reshape(-1, around)), weights=head(p))
    spots = np.arange(7) / 7 * 2 * np.pi
    at = lambda b, y, r: [r * np.sin(b), y, r * np.cos(b) - 0.03]
    parts = [wall, rod("GoldGloss", {"Basis": ring(2.235, 0.480)[::2]}, 0.046, 7, np.array([0, 2.225, -0.03]), head, closed=True)]
    parts += [sewn("Cream", egg(at(b, 2.585, 0.470), 0.040), 0.032, None, head) for b in spots]
    return parts + [
        sewn("RubyGloss" if i % 2 else "SeaGloss", egg(at(b, 2.33, 0.470), 0.044), 0.020, None, head) for i, b in enumerate(spots + np.pi / 7 * 0)
    ]


def party_hat():
    weights = swinging(2.55, 2.95)
    cone = np.array([(2.27, 0.30), (2.28, 0.335), (2.36, 0.318), (2.48, 0.250), (2.60, 0.182), (2.72, 0.115), (2.84, 0.048), (2.88, 0.004)])
    t = np.linspace(0, 1, 44)
    y, a = 2.33 + 0.50 * t, t * 2 * np.pi * 3
    r = np.interp(y, cone[1:, 0], cone[1:, 1]) - 0.004
    swirl = np.stack([r * np.sin(a), y, r * np.cos(a) - 0.03], -1)
    return [
        lathe("Violet", cone, weights, 28, centre=(0, -0.03)),
        rod("Yellow", {"Basis": swirl}, 0.026, 6, np.array([0, 2.5, -0.03]), weights),
        sewn("Pink", pompom([0, 2.90, -0.03], 0.095), 0.034, None, weights),
        pompom_rim("Pink", 2.29, 0.335),
    ]


def pompom(centre, r):
    return (
        lambda p: np.linalg.norm(p - centre, axis=-1)
        - r
        - r * 0.09 * np.sin(3.6 / r * p[:, 0]) * np.sin(3.6 / r * p[:, 1]) * np.sin(3.6 / r * p[:, 2])
    )


def pompom_rim(material, y, r):
    a = np.arange(28) / 28 * 2 * np.pi
    return rod(
        material, {"Basis": np.stack([r * np.sin(a), np.full(28, y), r * np.cos(a) - 0.03], -1)}, 0.038, 7, np.array([0, y, -0.03]), head, closed=True
    )


def woolly_hat():
    rim = level(34, 14)
    knit = lambda a, t: 0.078 + 0.012 * np.cos(np.radians(a * 18)) * (1 - t)
    rib = lambda a: 0.108 + 0.014 * np.cos(np.radians(a * 18))
    return [
        dome("Orange", knit, rim, around=72, rows=6),
        strap("Cream", rib, lambda a: rim(a) + 4, 7.5, around=72),
        sewn("Cream", pompom([0, 2.60, -0.03], 0.145), 0.042, None, swinging(2.50, 2.60)),
    ]


def flower_band():
    height = lambda a: 44 - 16 * (0.5 - 0.5 * np.cos(np.radians(a)))
    parts = [strap("Green", 0.066, height, 2.6)]
    for around, colour, big in ((0, "Pink", 1.2), (-31, "Yellow", 0.95), (31, "Violet", 0.95), (-60, "Cream", 0.9), (60, "Orange", 0.9)):
        p = over_head([around], [height(np.array([around]))[0]], 0.075)[0]
        out = (p - CENTRE) / np.linalg.norm(p - CENTRE)
        side = np.cross([0, 1, 0], out)
        side /= np.linalg.norm(side)
        up = np.cross(out, side)
        a = np.arange(5) / 5 * 2 * np.pi
        petals = [
            egg(p + 0.064 * big * (np.cos(t) * up + np.sin(t) * side), np.array([0.048, 0.048, 0.030]) * big, np.stack([side, up, out], -1))
            for t in a
        ]
        parts += [
            sewn(colour, blend(0.008, *petals), 0.030, grow(skull(), 0.03), head),
            sewn("Orange" if colour == "Yellow" else "Yellow", egg(p + out * 0.020, 0.036 * big), 0.028, None, head),
        ]
    return parts


def bunny_ears():
    t = np.linspace(0, 1, 8)
    line = np.stack([0.17 + 0.13 * t**1.5, 2.30 + 0.62 * t, -0.02 - 0.05 * t], -1)
    ear = path(line, 0.062 + 0.055 * np.sin(np.pi * np.clip(t * 0.92 + 0.05, 0, 1)))
    inside = path(line[1:-1] + [0, 0, 0.068], (0.030 + 0.036 * np.sin(np.pi * t))[1:-1])
    weights = swinging(2.42, 2.85)
    arch = over_head(np.r_[np.full(8, 90.0), np.full(8, -90.0)], np.r_[np.linspace(5, 85, 8), np.linspace(85, 5, 8)], 0.050)
    return [
        *sewn("Cream", ear, 0.046, skull(), weights).both(),
        *sewn("Rose", inside, 0.036, ear, weights).both(),
        rod("Pink", {"Basis": arch}, 0.034, 7, CENTRE, head),
    ]


def chef_hat():
    a = np.arange(7) / 7 * 2 * np.pi
    puff = blend(
        0.05, egg([0, 2.62, -0.03], [0.40, 0.20, 0.40]), *[egg([0.34 * np.sin(t), 2.58, 0.34 * np.cos(t) - 0.03], [0.20, 0.165, 0.20]) for t in a]
    )
    wall = np.array([(2.17, 0.43), (2.17, 0.475), (2.20, 0.490), (2.34, 0.478), (2.50, 0.470), (2.52, 0.40)])
    return [lathe("Cream", wall, head, 36, centre=(0, -0.03)), sewn("Cream", puff, 0.062, None, swinging(2.45, 2.72)), pompom_rim("Red", 2.22, 0.480)]


def worn(make):
    return lambda: [p.worn() for p in make()]


HATS = [worn(make) for make in (baseball_cap, crown, party_hat, woolly_hat, flower_band, bunny_ears, chef_hat)]
