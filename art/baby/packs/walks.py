"""For games in which the baby goes about by itself."""
import math
from motion import Clip, blink, pose
from moves.timing import loop
from poses import *


def walking(i):
    """Eight moments of two steps: a toddler's waddle, with arms that swing."""
    a = i / 8 * 2 * math.pi
    s, c = math.sin(a), math.cos(a)
    return pose(
        foot_L=(-0.02, 0.01 + 0.10 * max(0, -s), 0.17 * c),
        foot_R=(-0.02, 0.01 + 0.10 * max(0, s), -0.17 * c),
        toe_L=(18 * max(0, -s) - 14 * max(0, c), 4),
        toe_R=(18 * max(0, s) - 14 * max(0, -c), 4),
        hand_L=(0.50, 0.60 + 0.05 * abs(c), 0.06 - 0.22 * c),
        hand_R=(0.50, 0.60 + 0.05 * abs(c), 0.06 + 0.22 * c),
        curl=0.4,
        hips=(0.035 * s, 0.02 * abs(s) - 0.02, 0),
        tilt=(0, -7 * c, -3 * s),
        chest=(4, 9 * c, 4 * s),
        head=(-3, -4 * c, -4 * s),
        Smile=0.8,
    )


FALLING = pose(WOW, ARMS_UP, foot=(0.10, 0.12, 0.08), toe=(24, 8), chest=(-8, 0, 0))
TUMBLED = pose(SITTING, hand=(0.42, 0.30, -0.10), palm=(0, -1, 0), chest=(-6, 0, 0))

CLIPS = {
    "walk": loop(0.8, *[walking(i) for i in range(8)], snap=0.3, breath=0),
    "fall": loop(
        0.6,
        pose(FALLING, hand_L=(0.80, 1.60, 0.20), hand_R=(0.72, 1.86, 0.0), foot_L=(0.12, 0.16, 0.16)),
        pose(FALLING, hand_L=(0.72, 1.86, 0.0), hand_R=(0.80, 1.60, 0.20), foot_R=(0.12, 0.16, 0.16)),
        snap=0.5,
        breath=0,
    ),
    # sits down hard, shakes its head, laughs and gets up
    "tumble": Clip(
        3.2,
        (0, FALLING),
        (0.16, pose(TUMBLED, WOW, squash=-0.10), "fall"),
        (0.5, pose(TUMBLED, SHUT, head=(6, 0, 10))),
        (0.75, pose(TUMBLED, SHUT, head=(6, 0, -10))),
        (1.0, pose(TUMBLED, Surprised=0.5, head=(0, 0, 6))),
        (1.4, pose(TUMBLED, LAUGH, head=(-10, 0, 0))),
        (2.1, pose(TUMBLED, LAUGH, head=(-6, 0, 8))),
        (2.6, pose(CROUCH, SMILE)),
        (3.1, EASE),
        layers=[blink(2.8)],
    ),
    "land": Clip(0.4, (0, FALLING), (0.1, pose(CROUCH, SMILE, hand=(0.62, 0.80, 0.1), squash=-0.08), "fall"), (0.38, EASE), snap=0.6, breath=0),
}
