"""The baby's hair: flat, pointed locks that sweep from a parting over the brow, and a cowlick. Hats press it down."""
import numpy as np
import figure
from field import cast, smooth
from head import CENTRE, skull
from part import fan, from_points, rod, strip

head = figure.only("Head")


def over_head(around, up, out=0.0):
    """Points on the head: degrees round it from the front to the baby's left, and up from its middle."""
    around, up = np.radians(np.broadcast_arrays(np.asarray(around, float), np.asarray(up, float)))
    d = np.stack([np.sin(around) * np.cos(up), np.sin(up), np.cos(around) * np.cos(up)], -1)
    return CENTRE + (cast(skull(), CENTRE, d.reshape(-1, 3), 0.1, 1.3).reshape(d.shape[:-1]) + np.asarray(out))[..., None] * d


def dome(material, thick, rim, weights=head, around=36, rows=9):
    """Sits on the head from a rim (degrees up, for degrees round) to the crown."""
    a = np.arange(around) / around * 360
    low = rim(a) if callable(rim) else np.full(around, float(rim))
    steps = [(0, 0), (-0.012, 0.75), (0.03, 1)] + [(t, 1) for t in np.linspace(0.12, 0.93, rows)]
    grid = [over_head(a, low + (90 - low) * t, (thick(a, t) if callable(thick) else thick) * s) for t, s in steps]
    p = np.concatenate(grid + [over_head([0], [90], thick(np.zeros(1), 1) if callable(thick) else thick)])
    index = np.arange(len(p) - 1).reshape(-1, around)
    return from_points(material, p, np.concatenate([strip(index), fan(index[-1], len(p) - 1)]), weights=weights(p))


def hairline(around):
    """Degrees up where the hair begins: high over the brow, round the ears, low in the neck."""
    a = np.abs((around + 180) % 360 - 180)
    return 48 - 20 * smooth(40, 76, a) - 41 * smooth(86, 130, a)


PART = (-34, 74)
# Begin, bend and tip as (around, up), and half the width. What comes later lies on top.
LOCKS = [
    ((180, 80), (176, 25), (180, -33), 0.17),
    ((140, 80), (150, 25), (150, -31), 0.17),
    ((-140, 80), (-154, 25), (-150, -31), 0.17),
    ((100, 80), (120, 30), (122, -21), 0.16),
    ((-100, 80), (-122, 30), (-122, -21), 0.16),
    ((70, 78), (98, 45), (93, 3), 0.15),
    ((-80, 76), (-100, 45), (-93, 3), 0.15),
    (PART, (-70, 52), (-70, 13), 0.13),
    (PART, (-50, 58), (-47, 25), 0.12),
    ((30, 78), (72, 56), (73, 11), 0.14),
    (PART, (44, 66), (56, 22), 0.15),
    (PART, (20, 62), (30, 29), 0.14),
    (PART, (-10, 58), (2, 34), 0.12),
]


def lock(start, bend, tip, wide, lift, high):
    t = np.linspace(0, 1, 9)
    around, up = (np.outer((1 - t) ** 2, start) + np.outer(2 * t * (1 - t), bend) + np.outer(t * t, tip)).T
    width = wide * (0.62 + 0.38 * np.sin(np.pi * np.minimum(1, t * 1.25))) * (1 - t**3.2) ** 0.62 + 0.006
    return rod("Hair", {"Basis": over_head(around, up, lift)}, width, 8, CENTRE, head, flat=high / wide)


def cowlick():
    """Two curls that nothing holds down."""

    def weights(p):
        w = head(p)
        tip = smooth(2.40, 2.54, p[:, 1])
        w[:, figure.NAMES.index("HairTip")] = tip
        w[:, figure.NAMES.index("Head")] -= tip
        return w

    parts = []
    for line, wide in (
        ([(-0.05, 2.33, -0.10), (-0.05, 2.47, -0.06), (0.00, 2.58, 0.01), (0.09, 2.63, 0.09), (0.19, 2.60, 0.16), (0.25, 2.52, 0.19)], 0.105),
        ([(-0.10, 2.33, -0.12), (-0.14, 2.44, -0.12), (-0.20, 2.51, -0.08), (-0.28, 2.52, -0.02), (-0.33, 2.48, 0.03)], 0.085),
    ):
        line = np.array(line)
        t = np.linspace(0, 1, 11)
        fine = np.stack([np.interp(t, np.linspace(0, 1, len(line)), line[:, i]) for i in range(3)], -1)
        fine[1:-1] = (fine[:-2] + 2 * fine[1:-1] + fine[2:]) / 4
        parts.append(rod("Hair", {"Basis": fine}, wide * (1 - t**2.2) ** 0.7 + 0.006, 9, np.array([0, 2.2, 0.12]), weights, flat=0.62))
    return parts


def hair():
    locks = [lock(*l, lift=0.022 + 0.002 * i, high=0.062) for i, l in enumerate(LOCKS)]
    return [p.worn() for p in [dome("Hair", 0.045, hairline, around=40, rows=7), *locks, *cowlick()]]


def flat():
    """Nothing stands out further than a hat is thick."""
    locks = [lock(*l, lift=0.004 + 0.0008 * i, high=0.036) for i, l in enumerate(LOCKS)]
    return [p.worn() for p in [dome("Hair", 0.034, hairline, around=40, rows=7), *locks]]
