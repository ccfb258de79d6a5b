"""For the street run, seen from behind: big, clear poses. The game moves the baby; here it only acts."""
import math
from motion import Clip, blink, pose, swap, wobble
from moves.timing import loop
from poses import *


def sprinting(i):
    """Eight moments of two steps, with high knees and fists that pump."""
    a = i / 8 * 2 * math.pi
    s, c = math.sin(a), math.cos(a)
    return pose(
        foot_L=(-0.04, 0.02 + 0.24 * max(0, -s), 0.30 * c),
        foot_R=(-0.04, 0.02 + 0.24 * max(0, s), -0.30 * c),
        toe_L=(52 * max(0, -s) - 18 * max(0, c), 0),
        toe_R=(52 * max(0, s) - 18 * max(0, -c), 0),
        hand_L=(0.50, 0.90 - 0.20 * c, 0.08 - 0.38 * c),
        hand_R=(0.50, 0.90 + 0.20 * c, 0.08 + 0.38 * c),
        curl=0.95,
        palm=(-1, 0, 0),
        elbow=(0.7, -0.2, -1),
        hips=(0.03 * s, 0.09 * abs(s) - 0.03, 0),
        tilt=(4, -12 * c, -5 * s),
        chest=(12, 20 * c, 5 * s),
        head=(-12, -8 * c, -5 * s),
        Smile=0.9,
        MouthOpen=0.2,
    )


def carrying(i):
    """Two careful steps with knees that rise high, and both hands over the head."""
    a = i / 8 * 2 * math.pi
    s, c = math.sin(a), math.cos(a)
    return pose(
        GRIN,
        ARMS_UP,
        foot_L=(-0.02, 0.03 + 0.26 * max(0, -s), 0.22 * c),
        foot_R=(-0.02, 0.03 + 0.26 * max(0, s), -0.22 * c),
        toe_L=(34, 0),
        toe_R=(34, 0),
        hips=(0.03 * s, 0.05 * abs(s), 0),
        tilt=(6, 0, -3 * s),
        head=(4, 14 * s, 0),
    )


STRIDE = sprinting(0)
TUCKED = pose(WARM, foot=(0.10, 0.40, 0.10), toe=(20, 10), hips=(0, 0.04, 0))
ASTRIDE = pose(GRIN, hips=(0, 0.0, -0.05), foot=(0.22, 0.14, 0.16), toe=(-10, 24), chest=(16, 0, 0), head=(-14, 0, 0))
SWERVE = pose(
    GRIN,
    tilt=(0, 0, -12),
    chest=(8, 10, -12),
    head=(-6, -6, 16),
    hand_L=(0.86, 1.30, 0.0),
    hand_R=(0.74, 0.74, 0.16),
    foot_L=(0.16, 0.14, 0.05),
    foot_R=(0.10, 0.02, -0.06),
    toe_L=(20, 10),
)
SLIDE = pose(
    GRIN,
    hips=(0, -0.30, -0.10),
    tilt=(-16, 0, 0),
    chest=(-18, 0, 0),
    head=(24, 0, 0),
    foot_L=(0.05, 0.02, 0.50),
    foot_R=(0.05, 0.10, 0.40),
    toe=(-50, 14),
    hand_L=(0.80, 1.16, -0.20),
    hand_R=(0.62, 0.42, -0.34),
)
STAGGER = (
    pose(WOW, ARMS_UP, tilt=(0, 0, 20), chest=(16, 0, 16), head=(-10, 0, -20), foot_L=(0.2, 0.26, 0.0), squash=-0.08),
    pose(WOW, hand_L=(0.9, 1.0, 0.1), hand_R=(0.8, 1.7, 0.1), tilt=(0, 0, -12), chest=(20, 0, -10), foot_R=(0.16, 0.2, 0.1)),
)
SAT_DOWN = pose(SITTING, hand=(0.46, 0.30, -0.14), palm=(0, -1, 0), chest=(-10, 0, 0))

CLIPS = {
    "sprint": loop(0.52, *[sprinting(i) for i in range(8)], snap=0.3, breath=0),
    "swerve_right": Clip(0.34, (0, STRIDE), (0.12, SWERVE, "fast"), (0.34, STRIDE), snap=0.5, breath=0),
    "swerve_left": Clip(0.34, (0, STRIDE), (0.12, swap(SWERVE), "fast"), (0.34, STRIDE), snap=0.5, breath=0),
    # over a hurdle with a tuck
    "leap_0": Clip(
        0.74,
        (0, pose(CROUCH, SMILE, hand=(0.5, 0.55, -0.2))),
        (0.10, pose(ARMS_UP, LAUGH, squash=0.06, toe=(34, 0), foot_L=(0.02, 0.10, 0.20), foot_R=(0.02, 0.06, -0.24)), "fast"),
        (0.34, pose(TUCKED, ARMS_WIDE, LAUGH)),
        (0.60, pose(ARMS_WIDE, SMILE, hand=(0.84, 1.40, 0.05), foot=(0.04, 0.08, 0.08), toe=(12, 0))),
        (0.74, pose(CROUCH, SMILE, hand=(0.62, 0.80, 0.1), squash=-0.05)),
        snap=0.5,
        breath=0,
    ),
    # a pirouette in the air
    "leap_1": Clip(
        0.74,
        (0, pose(CROUCH, SMILE, hand=(0.5, 0.55, -0.2), spin=(0, 0, 0))),
        (0.12, pose(FISTS_UP, LAUGH, squash=0.06, toe=(34, 0), spin=(0, 40, 0)), "fast"),
        (0.36, pose(ARMS_WIDE, LAUGH, foot_L=(0.05, 0.30, 0.10), toe=(20, 0), spin=(0, 200, 0))),
        (0.60, pose(ARMS_WIDE, SMILE, foot=(0.04, 0.08, 0.06), toe=(12, 0), spin=(0, 345, 0))),
        (0.74, pose(CROUCH, SMILE, hand=(0.62, 0.80, 0.1), squash=-0.05, spin=(0, 360, 0))),
        snap=0.4,
        breath=0,
    ),
    # with springs under the feet: a star in the sky
    "leap_star": Clip(
        1.1,
        (0, pose(CROUCH, SMILE, hand=(0.5, 0.50, -0.2), squash=-0.1)),
        (0.10, pose(ARMS_UP, LAUGH, squash=0.12, toe=(36, 0)), "fast"),
        (0.45, pose(ARMS_UP, LAUGH, hand=(0.92, 1.52, 0.05), foot=(0.30, 0.06, 0), toe=(20, 20))),
        (0.80, pose(ARMS_UP, LAUGH, hand=(0.92, 1.42, 0.05), foot=(0.24, 0.06, 0), toe=(20, 20))),
        (1.10, pose(CROUCH, SMILE, hand=(0.62, 0.80, 0.1), squash=-0.05)),
        snap=0.5,
        breath=0,
    ),
    "slide": loop(0.5, SLIDE, pose(SLIDE, hand_L=(0.76, 1.30, -0.10), head=(22, 0, 8)), snap=0.4, breath=0),
    "stumble_left": Clip(0.6, (0, STRIDE), (0.10, STAGGER[0], "fast"), (0.32, STAGGER[1]), (0.6, STRIDE), snap=0.6, breath=0),
    "stumble_right": Clip(0.6, (0, STRIDE), (0.10, swap(STAGGER[0]), "fast"), (0.32, swap(STAGGER[1])), (0.6, STRIDE), snap=0.6, breath=0),
    # bounces off, sits down, sees stars
    "crash": Clip(
        1.8,
        (0, pose(WOW, ARMS_UP, chest=(-10, 0, 0))),
        (0.12, pose(WOW, ARMS_UP, root=(0, 0.42, 0), spin=(-24, 0, 0), foot=(0.16, 0.22, 0.34), toe=(-20, 20), squash=0.05), "fast"),
        (0.34, pose(SAT_DOWN, WOW, squash=-0.12, foot=(0.16, 0.10, 0.36)), "fall"),
        (0.52, pose(SAT_DOWN, SHUT, root=(0, 0.08, 0))),
        (0.66, pose(SAT_DOWN, SHUT, squash=-0.05), "fall"),
        (0.95, pose(SAT_DOWN, Surprised=0.6, head=(4, 0, 14), chest=(-10, 0, 6))),
        (1.25, pose(SAT_DOWN, Surprised=0.4, head=(4, 0, -14), chest=(-10, 0, -6))),
        (1.6, pose(SAT_DOWN, SMILE, head=(-8, 0, 5))),
        snap=0.6,
        breath=0,
    ),
    "get_up": Clip(0.6, (0, SAT_DOWN), (0.25, pose(CROUCH, GRIN, FISTS_UP), "fast"), (0.45, pose(ARMS_UP, LAUGH, squash=0.05)), (0.6, STRIDE), snap=0.5, breath=0),
    # on tiptoe, with something large on its hands
    "carry": loop(1.0, *[carrying(i) for i in range(8)], snap=0.3, breath=0),
    # on the missile, the motorcycle, in the kart
    "ride_missile": loop(
        1.2,
        pose(ASTRIDE, LAUGH, hand_L=(0.30, 0.74, 0.52), hand_R=(0.86, 1.70, 0.1), curl_L=0.9, palm_L=(0, -1, 0)),
        pose(ASTRIDE, LAUGH, hand_L=(0.30, 0.74, 0.52), hand_R=(0.70, 1.86, 0.0), curl_L=0.9, palm_L=(0, -1, 0), head=(-16, 0, 8)),
        snap=0.5,
        breath=0.5,
    ),
    "ride_bike": loop(
        0.8,
        pose(ASTRIDE, hand=(0.46, 0.98, 0.50), curl=0.9, palm=(0, -1, 0), elbow=(1, 0.2, -0.3)),
        pose(ASTRIDE, hand=(0.46, 1.00, 0.50), curl=0.9, palm=(0, -1, 0), elbow=(1, 0.2, -0.3), hips=(0, 0.03, -0.05), head=(-12, 0, 4)),
        snap=0.4,
        breath=0,
    ),
    "ride_kart": loop(
        0.8,
        pose(SITTING, GRIN, hand_L=(0.30, 0.98, 0.46), hand_R=(0.30, 0.86, 0.46), curl=0.9, palm=(-0.4, 0, -1), chest=(8, 4, 0)),
        pose(SITTING, GRIN, hand_L=(0.30, 0.86, 0.46), hand_R=(0.30, 0.98, 0.46), curl=0.9, palm=(-0.4, 0, -1), chest=(8, -4, 0)),
        snap=0.4,
        breath=0,
    ),
    # runs backwards on top of a ball that rolls forwards
    "ride_ball": loop(
        0.5,
        *[
            pose(ARMS_WIDE, GRIN, foot_L=(-0.06, 0.10 * (i == 1), 0.10 * (i - 1) ** 2 - 0.05), foot_R=(-0.06, 0.10 * (i == 3), 0.05 * (i % 2)),
                 hand_L=(0.9, 1.26 + 0.1 * (i % 2), 0), hand_R=(0.9, 1.36 - 0.1 * (i % 2), 0), tilt=(0, 0, 4 * (i - 1.5)), chest=(6, 0, -4 * (i - 1.5)))
            for i in range(4)
        ],
        snap=0.4,
        breath=0,
    ),
    "ride_jet": loop(
        1,
        pose(HIPS_HANDS, GRIN, foot_L=(0.06, 0.05, 0.14), foot_R=(0.06, 0.09, -0.14), toe=(34, 0), chest=(10, 0, 0), head=(-10, 0, 0)),
        pose(HIPS_HANDS, GRIN, foot_L=(0.06, 0.09, -0.14), foot_R=(0.06, 0.05, 0.14), toe=(34, 0), chest=(10, 0, 0), head=(-10, 0, 6)),
        snap=0.5,
        breath=0.5,
    ),
}
