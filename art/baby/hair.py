"""The baby's hair: a soft cap with a fringe, and a curl on top that hats press flat."""
import numpy as np
import figure
from field import blend, common, egg, grow, limb, path, smooth
from head import skull
from tailor import sewn


def cap(thick=.035):
    """Hair close to the head, ending in soft locks along the brow and round the ears."""
    def line(p):
        angle = np.arctan2(p[:, 0], p[:, 2])
        front = 2.07 + .02 * np.cos(angle * 2)
        lowest = front - .62 * smooth(.75, 2.2, np.abs(angle))
        lock = .045 * np.abs(np.sin(angle * 4.5 + .5))
        return lowest - lock - p[:, 1] + .25 * np.maximum(0, p[:, 2] - .4) * 0
    comb = lambda p: thick + .007 * np.sin(np.arctan2(p[:, 0], p[:, 2] - .1) * 18) * smooth(2.42, 2.2, p[:, 1])
    return common(.05, grow(skull(), comb), line)


def curl():
    """One big swirl."""
    t = np.linspace(0, 1, 12)
    turn = 4.6 * t
    r = .15 * (1 - .62 * t)
    return path(np.stack([.02 - r * np.sin(turn) * .9 + .02, 2.40 + .10 * np.sin(t * 3.1) + r * .55 * (1 - np.cos(turn)), .10 + .12 * t + .03 * np.cos(turn)], -1),
                .065 * (1 - t) ** .55 + .016)


def tip_weights(p):
    w = figure.only("Head")(p)
    tip = smooth(2.40, 2.56, p[:, 1])
    w[:, figure.NAMES.index("HairTip")] = tip
    w[:, figure.NAMES.index("Head")] -= tip
    return w


def hair():
    return [sewn("Hair", blend(.05, cap(), curl()), .036, skull(), tip_weights)]


def flat():
    return [sewn("Hair", cap(.024), .045, skull(), figure.only("Head"))]
