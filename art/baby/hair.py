"""The baby's hair: thick locks that sweep from the crown over the brow, and a cowlick. Hats press it flat."""
import numpy as np
import figure
from field import blend, cast, common, grow, path, smooth
from head import CENTRE, skull
from tailor import sewn


def over_head(around, up, out=0.0):
    """Points on the head: degrees round it from the front to the baby's left, and up from its middle."""
    around, up = np.radians(np.broadcast_arrays(np.asarray(around, float), np.asarray(up, float)))
    d = np.stack([np.sin(around) * np.cos(up), np.sin(up), np.cos(around) * np.cos(up)], -1)
    return CENTRE + (cast(skull(), CENTRE, d.reshape(-1, 3), .1, 1.3).reshape(d.shape[:-1]) + np.asarray(out))[..., None] * d


def cap(thick):
    """Close to the head, high over the brow, low in the neck."""
    def edge(p):
        q = p - CENTRE
        around = np.degrees(np.abs(np.arctan2(q[:, 0], q[:, 2])))
        up = np.degrees(np.arctan2(q[:, 1], np.hypot(q[:, 0], q[:, 2])))
        lowest = 44 - 25 * smooth(35, 75, around) - 38 * smooth(80, 125, around)
        return (lowest - up) * .012
    return common(.045, grow(skull(), thick), edge)


def lock(start, end, thick):
    """From (around, up) to (around, up), thick on its way, round at its end."""
    t = np.linspace(0, 1, 8)
    around = start[0] + (end[0] - start[0]) * t
    up = start[1] + (end[1] - start[1]) * t ** 1.1
    radius = thick * (1 - .66 * t ** 2.5)
    return path(over_head(around, up, .045 - radius * .62), radius)


# One big sweep over the brow to the baby's left, and locks that fall into the neck.
LOCKS = [((-95, 66), (-66, 23), .13), ((-80, 74), (-40, 31), .15), ((-50, 78), (-8, 34), .16), ((0, 78), (27, 33), .15), ((60, 74), (56, 26), .14),
         ((110, 60), (118, -14), .15), ((150, 60), (152, -24), .16), ((180, 60), (184, -27), .15), ((-150, 60), (-146, -24), .16), ((-110, 60), (-114, -14), .15)]


def cowlick():
    tufts = []
    for x, z, high, bow, thick in ((-.02, .00, .26, .25, .100), (-.12, -.02, .15, .02, .08)):
        t = np.linspace(0, 1, 9)
        tufts.append(path(np.stack([x + bow * t ** 1.8, 2.33 + high * np.sin(t * 2.25), z + .17 * t ** 2], -1), thick * (1 - t ** 1.6) ** .7 + .014))
    return blend(.02, *tufts)


def tip_weights(p):
    w = figure.only("Head")(p)
    tip = smooth(2.40, 2.54, p[:, 1])
    w[:, figure.NAMES.index("HairTip")] = tip
    w[:, figure.NAMES.index("Head")] -= tip
    return w


def hair():
    locks = blend(.03, *[lock(*l) for l in LOCKS])
    return [sewn("Hair", blend(.05, cap(.038), locks, cowlick()), .052, skull(), tip_weights).worn()]


def flat():
    """Nothing stands out further than a hat is thick."""
    locks = blend(.03, *[lock(*l) for l in LOCKS])
    return [sewn("Hair", common(.02, blend(.05, cap(.030), locks), grow(skull(), .050)), .056, skull(), figure.only("Head")).worn()]
