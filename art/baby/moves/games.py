"""At the piano, and for the games that borrow the baby."""
import math
from motion import Clip, blink, pose
from moves.timing import loop
from poses import *

# The keys lie from x = -.6 (left in the picture) to .6, at the height of the belly.
PIANO = pose(hand=(0.30, 1.02, 0.54), palm=(0, -1, 0), curl=0.3, elbow=(1, -0.3, -0.2), chest=(6, 0, 0), head=(4, 0, -3), eyes=(0, -2), **WARM)


def note(key):
    x = -0.6 + 0.1 * key
    side = "R" if key < 6 else "L"
    out = -x if side == "R" else x
    hit = {f"hand_{side}": (out, 0.90, 0.58), f"curl_{side}": 0.15}
    over = {f"hand_{side}": (out, 1.08, 0.56), f"curl_{side}": 0.1}
    look = dict(head=(10, 22 * x, -8 * x), eyes=(16 * x, -8), chest=(8, 14 * x, 0), Smile=0.8)
    return Clip(
        0.4,
        (0, PIANO),
        (0.07, pose(PIANO, **over, **look), "fast"),
        (0.14, pose(PIANO, **hit, **look), "fall"),
        (0.22, pose(PIANO, **hit, **look)),
        (0.4, PIANO),
        snap=0.4,
        breath=0,
    )


def running(i):
    """Eight moments of two steps."""

    a = i / 8 * 2 * math.pi
    s, c = math.sin(a), math.cos(a)
    return pose(
        foot_L=(-0.05, 0.03 + 0.17 * max(0, -s), 0.24 * c),
        foot_R=(-0.05, 0.03 + 0.17 * max(0, s), -0.24 * c),
        toe_L=(40 * max(0, -s) - 15 * max(0, c), 0),
        toe_R=(40 * max(0, s) - 15 * max(0, -c), 0),
        hand_L=(0.46, 0.84 - 0.12 * c, 0.10 - 0.34 * c),
        hand_R=(0.46, 0.84 + 0.12 * c, 0.10 + 0.34 * c),
        curl=0.9,
        palm=(-1, 0, 0),
        elbow=(0.6, -0.2, -1),
        hips=(0, 0.04 * abs(s) - 0.02, 0),
        tilt=(0, -10 * c, 0),
        chest=(14, 18 * c, 3 * s),
        head=(-10, -6 * c, 0),
        Smile=0.8,
        MouthOpen=0.15,
    )


GAME = {
    "piano_idle": loop(2, PIANO, pose(PIANO, head=(3, 0, 6), chest=(4, 0, 2)), layers=[blink(1.1)]),
    **{f"note_{i}": note(i) for i in range(13)},
    "run": loop(0.6, *[running(i) for i in range(8)], snap=0.3, breath=0),
    # the game lifts the baby; here it only tucks and spreads
    "jump": Clip(
        0.8,
        (0, EASE),
        (0.10, pose(CROUCH, SMILE, hand=(0.45, 0.55, -0.1), squash=-0.06)),
        (0.26, pose(ARMS_UP, SMILE, MouthOpen=0.5, squash=0.06, foot=(0, 0.05, 0), toe=(32, 0)), "fast"),
        (0.48, pose(ARMS_WIDE, SMILE, MouthOpen=0.4, foot=(0.03, 0.14, 0.04), toe=(14, 0))),
        (0.66, pose(CROUCH, SMILE, hand=(0.62, 0.85, 0.1), squash=-0.06)),
        (0.78, EASE),
        snap=0.6,
        breath=0,
    ),
    "sit": loop(
        3,
        pose(SITTING, hand=(0.40, 0.46, 0.30), palm=(0, -1, 0), Smile=0.4),
        pose(SITTING, hand=(0.40, 0.46, 0.30), palm=(0, -1, 0), Smile=0.4, head=(0, 0, 5)),
        layers=[blink(1.7)],
    ),
    "hold": loop(2, pose(hand_R=(0.34, 0.98, 0.50), palm_R=(-1, 0, 0.2), curl_R=0.75, thumb_R=0.6, Smile=0.4), layers=[blink(1.2)]),
    "cheer": loop(
        1,
        pose(CROUCH, GRIN, FISTS_UP, hips=(0, -0.09, 0), chest=(6, 0, 0)),
        pose(LAUGH, ARMS_UP, root=(0, 0.20, 0), squash=0.05, toe=(28, 0)),
        snap=0.6,
    ),
    "sad": loop(
        4,
        pose(Sad=1, chest=(13, 0, 0), head=(9, -6, 5), eyes=(0, -6), hand=(0.40, 0.50, 0.16), shrug=(-6, 10), hips=(0, -0.03, 0)),
        pose(Sad=1, chest=(15, 0, 0), head=(12, 6, -5), eyes=(0, -8), hand=(0.40, 0.50, 0.16), shrug=(-8, 10), hips=(0, -0.03, 0)),
        layers=[blink(1.5)],
    ),
}
