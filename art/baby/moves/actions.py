"""What it does of itself, and when it is touched. Everything begins and ends standing at ease."""
import numpy as np
from motion import blink, pose, swap, wobble
from moves.timing import act, hold, shake
from poses import *

SNEEZE = pose(
    Blink=1,
    MouthOpen=0.25,
    MouthO=0.7,
    chest=(26, 0, 0),
    head=(14, 0, 0),
    hips=(0, -0.07, -0.05),
    hand=(0.74, 0.80, -0.22),
    palm=(0, 0, 1),
    curl=0,
    toe=(10, 0),
)
COIN = np.array([-0.30, 1.02, 0.60])
COIN_HAND = pose(hand_R=(0.30, 0.92, 0.58), palm_R=(-0.1, 1, 0), curl_R=0.1, elbow_R=(1, -0.4, -0.2))

ACTIONS = {
    # laugh
    0: act(
        3,
        hold(0.45, 1.4, LAUGH, BELLY_HANDS, chest=(-9, 0, 0), head=(-13, 0, 5)),
        hold(1.7, 2.4, LAUGH, BELLY_HANDS, chest=(10, 0, 0), head=(-4, 0, -6)),
        layers=shake(0.35, 2.5),
    ),
    # sneeze
    1: act(
        3,
        hold(0.6, 0.8, pose(Blink=0.6, MouthO=0.5), chest=(-8, 0, 0), head=(-14, 0, 0), hand=(0.42, 0.95, 0.40)),
        (1.25, pose(Blink=0.9, MouthOpen=0.6, chest=(-16, 0, 0), head=(-24, 0, 0), hand=(0.36, 1.08, 0.42), shrug=(20, 0))),
        (1.38, pose(SNEEZE), "fall"),
        (1.62, pose(SNEEZE, hips=(0, -0.09, -0.07))),
        hold(1.9, 2.1, WOW, chest=(4, 0, 0), MouthO=0.3),
        hold(2.35, 2.6, SMILE, head=(0, 0, 8)),
        layers=[blink(2.0)],
    ),
    # peek-a-boo
    2: act(
        3.6,
        hold(0.45, 1.5, OVER_EYES, Smile=0.5, head=(6, 0, 0)),
        hold(1.68, 2.0, LAUGH, ARMS_WIDE, hand=(0.80, 1.50, 0.32), HappyEyes=0, Surprised=0.8, head=(-6, 0, 0), chest=(6, 0, 0), ease="fast"),
        hold(2.2, 3.1, LAUGH, ARMS_WIDE, hand=(0.76, 1.42, 0.32), head=(-6, 0, 6)),
        layers=[wobble("head", (0, 0, 5), 1.5, 0.5, 1.5), wobble("hips", (0, 0.02, 0), 4, 2.1, 3.1)],
    ),
    # coin toss
    3: act(
        3.4,
        (0.42, pose(COIN_HAND, curl_R=0.8)),
        (0.45, pose(COIN_HAND, curl_R=0.8, coin_out=1, coin=COIN)),
        (0.62, pose(COIN_HAND, hand_R=(0.30, 0.84, 0.60), hips=(0, -0.05, 0), coin_out=1, coin=COIN - [0, 0.08, 0])),
        (
            0.80,
            pose(
                COIN_HAND, hand_R=(0.30, 1.14, 0.58), thumb_R=-1, head=(-10, 0, 0), eyes=(-4, 10), coin_out=1, coin=COIN + [0, 0.22, 0], coin_flip=120
            ),
            "fast",
        ),
        (1.22, pose(WOW, COIN_HAND, MouthO=0.5, head=(-20, 0, 0), eyes=(-4, 16), coin_out=1, coin=COIN + [0.02, 1.28, 0.06], coin_flip=900), "rise"),
        (
            1.62,
            pose(SMILE, COIN_HAND, hand_R=(0.30, 1.00, 0.60), head=(2, -4, 0), eyes=(-6, -8), coin_out=1, coin=COIN + [0, 0.08, 0], coin_flip=1710),
            "fall",
        ),
        (
            1.72,
            pose(
                SMILE,
                COIN_HAND,
                hand_R=(0.30, 0.84, 0.58),
                curl_R=0.9,
                hips=(0, -0.04, 0),
                head=(10, -4, 0),
                eyes=(-6, -12),
                coin_out=1,
                coin=COIN - [0, 0.08, 0],
                coin_flip=1710,
            ),
        ),
        (1.95, pose(SMILE, COIN_HAND, curl_R=0.9, coin_out=1, coin=COIN, coin_flip=1710)),
        (1.98, pose(SMILE, COIN_HAND, curl_R=0.9, coin_flip=1710)),
        hold(2.25, 2.85, GRIN, hand_R=(0.62, 1.34, 0.42), palm_R=(0, 0, -1), curl_R=1, head=(-4, 0, -8), coin_flip=1710),
    ),
    # yawn
    4: act(
        3.8,
        hold(0.5, 0.7, SHUT, head=(6, 0, 5)),
        hold(
            1.3,
            2.1,
            pose(Blink=1, MouthOpen=1, MouthO=0.3),
            TO_MOUTH_R,
            hand_R=(0.14, 1.36, 0.78),
            hand_L=(0.62, 1.58, 0.10),
            palm_L=(0, 0, 1),
            curl_L=0.8,
            shrug_L=(18, 0),
            elbow_L=(1, 0, 0),
            chest=(-10, 0, 4),
            head=(-16, 0, 4),
        ),
        hold(2.6, 3.0, SHUT, chest=(8, 0, 0), head=(12, 0, -4)),
        hold(3.2, 3.35, SMILE),
        layers=[blink(3.15)],
    ),
    # clap
    5: act(
        2.8,
        hold(0.4, 2.3, LAUGH, CLASPED, MouthOpen=0.4, hand=(0.16, 1.04, 0.52)),
        layers=[
            wobble("hand_L", (0.12, 0, 0), 3.5, 0.4, 2.4, 0.25),
            wobble("hand_R", (0.12, 0, 0), 3.5, 0.4, 2.4, 0.25),
            wobble("hips", (0, 0.02, 0), 3.5, 0.4, 2.4),
            wobble("head", (0, 0, 6), 1.75, 0.4, 2.4),
        ],
    ),
    # hop
    6: act(
        2.4,
        (0.35, pose(CROUCH, SMILE, hand=(0.45, 0.55, -0.15))),
        (0.62, pose(LAUGH, ARMS_UP, HappyEyes=0, root=(0, 0.42, 0), squash=0.08, foot=(0, 0.06, 0), toe=(30, 0)), "rise"),
        (0.90, pose(SMILE, hand=(0.7, 1.1, 0.1), squash=0.05), "fall"),
        (1.0, pose(CROUCH, SMILE, squash=-0.10)),
        (1.15, pose(CROUCH, SMILE)),
        (1.42, pose(LAUGH, ARMS_UP, root=(0, 0.42, 0), squash=0.08, foot=(0, 0.06, 0), toe=(30, 0)), "rise"),
        (1.70, pose(GRIN, hand=(0.7, 1.1, 0.1), squash=0.05), "fall"),
        (1.8, pose(CROUCH, GRIN, squash=-0.10)),
        (2.05, GRIN),
    ),
    # blow a kiss
    7: act(
        3,
        hold(0.5, 1.1, TO_MOUTH_R, pose(Blink=1, MouthO=0.45), head=(4, 0, 0)),
        (1.35, pose(MouthO=0.6, Blink=0.2, hand_R=(0.28, 1.28, 0.86), palm_R=(0, 1, 0.3), curl_R=0, chest=(8, 0, 0), head=(-4, 0, 0))),
        hold(1.8, 2.5, GRIN, hand_R=(0.66, 1.30, 0.55), palm_R=(0, 1, 0.4), curl_R=0, head=(-2, 0, 9), chest=(0, 0, 4)),
    ),
    # wave
    8: act(
        2.8,
        hold(0.4, 2.3, SMILE, WAVE_R, chest=(0, 0, 5), head=(0, 0, -9)),
        layers=[
            wobble("hand_R", (0.13, -0.03, 0), 2.5, 0.4, 2.3),
            wobble("bend_R", (0, 18), 2.5, 0.4, 2.3, -0.1),
            wobble("head", (0, 0, 3), 2.5, 0.4, 2.3),
        ],
    ),
    # spin
    9: act(
        3,
        (0.35, pose(SMILE, chest=(0, -25, 0), hand_L=(0.3, 0.9, 0.5), hand_R=(0.7, 0.9, -0.1), hips=(0, -0.06, 0))),
        (1.15, pose(LAUGH, ARMS_WIDE, TIPTOE, spin=(0, 360, 0))),
        (1.3, pose(LAUGH, ARMS_WIDE, TIPTOE, spin=(0, 360, 0))),
        (1.6, pose(GRIN, ARMS_UP, lean(1), spin=(0, 360, 0))),
        (2.3, pose(GRIN, ARMS_UP, lean(1), spin=(0, 360, 0))),
        (2.78, pose(spin=(0, 360, 0))),
    ),
    # tickles itself
    10: act(
        2.8,
        hold(0.4, 2.2, LAUGH, BELLY_HANDS, hand=(0.26, 0.76, 0.42), head=(6, 0, 0), chest=(8, 0, 0)),
        layers=[
            *shake(0.4, 2.3),
            wobble("hand_L", (0.05, 0.04, 0), 5, 0.4, 2.2),
            wobble("hand_R", (0.05, -0.04, 0), 5, 0.4, 2.2),
            wobble("tilt", (0, 0, 6), 2.5, 0.4, 2.2),
        ],
    ),
    # hides
    11: act(
        3.7,
        hold(0.5, 1.5, CROUCH, ON_HEAD, SHUT, hips=(0, -0.19, -0.05), chest=(24, 0, 0), head=(12, 0, 0)),
        hold(1.9, 2.2, CROUCH, ON_HEAD, pose(Surprised=0.5), chest=(18, 0, 0), head=(-12, -14, 0), eyes=(-14, 4)),
        hold(2.45, 2.7, CROUCH, ON_HEAD, pose(Surprised=0.5), chest=(18, 0, 0), head=(-12, 14, 0), eyes=(14, 4)),
        (3.3, SMILE),
        layers=[wobble("hips", (0.008, 0, 0), 8, 0.6, 1.5), blink(2.32)],
    ),
    # dizzy
    12: act(
        3.9,
        (0.4, pose(lean(-1), Surprised=0.4, head=(0, 0, 14))),
        (0.9, pose(lean(1, 1.6), MouthO=0.5, Surprised=0.4, head=(6, 0, -16), hand=(0.66, 0.95, 0.1))),
        (1.4, pose(lean(-1, 1.6), MouthO=0.5, Blink=0.4, head=(-6, 0, 18), hand=(0.70, 1.0, 0.1))),
        (1.9, pose(lean(1, 1.4), MouthO=0.5, Blink=0.4, head=(6, 0, -16), hand=(0.66, 0.95, 0.1))),
        (2.4, pose(lean(-1, 0.8), Blink=0.3, head=(0, 0, 10))),
        hold(2.8, 3.1, ON_HEAD, SMILE),
        layers=[wobble("eyes", (14, 0), 1.6, 0.4, 2.6), wobble("eyes", (0, 14), 1.6, 0.4, 2.6, 0.25)],
    ),
    # stretches
    13: act(
        3.2,
        (0.4, pose(CROUCH, SHUT, hand=(0.3, 0.8, 0.4), curl=1)),
        hold(1.1, 2.0, ARMS_UP, TIPTOE, SHUT, hand=(0.84, 1.86, 0.0), curl=1, squash=0.05, chest=(-12, 0, 0), head=(-16, 0, 0), MouthO=0.4),
        (2.5, pose(GRIN, chest=(6, 0, 0), hips=(0, -0.04, 0))),
        layers=[wobble("hand_L", (0.015, 0.01, 0), 9, 1.1, 2.0), wobble("hand_R", (0.015, 0.01, 0), 9, 1.1, 2.0)],
    ),
    # laughs out loud after repeating what it heard
    14: act(
        3.2,
        hold(0.3, 0.5, WOW, ON_CHEEKS),
        hold(0.8, 1.7, LAUGH, BELLY_HANDS, MouthOpen=1, chest=(-10, 0, 0), head=(-14, 0, 0)),
        hold(
            2.0,
            2.6,
            LAUGH,
            hand_L=(0.2, 0.74, 0.44),
            palm_L=(0, 0, -1),
            hand_R=(0.42, 1.05, 0.62),
            palm_R=(-0.6, 0, 0.6),
            curl_R=0.5,
            chest=(10, 0, 0),
            head=(-6, 0, 8),
        ),
        layers=shake(0.7, 2.7, 0.025, 5),
    ),
    # a little jig
    15: act(
        3,
        (0.3, pose(HIPS_HANDS, SMILE, hips=(0, -0.05, 0))),
        *[
            (
                0.3 + 0.25 * (i + 1),
                pose(
                    HIPS_HANDS,
                    LAUGH,
                    lean(1 if i % 2 else -1),
                    step(-1 if i % 2 else 1, 0.20, 0.10, 0.16),
                    hips=((0.08 if i % 2 else -0.08), 0.04, 0),
                    head=(0, 0, -10 if i % 2 else 10),
                    MouthOpen=0.4,
                ),
            )
            for i in range(8)
        ]
    ),
    # surprise
    16: act(
        2.6,
        (0.3, pose(hips=(0, -0.05, 0), Blink=0.5)),
        hold(
            0.5,
            1.3,
            WOW,
            hand=(0.62, 1.20, 0.34),
            palm=(0, 0, 1),
            curl=0,
            thumb=-0.6,
            chest=(-10, 0, 0),
            head=(-8, 0, 0),
            squash=0.05,
            shrug=(16, 0),
            ease="fast",
        ),
        hold(1.6, 2.1, ON_CHEEKS, GRIN, head=(2, 0, 8)),
        layers=[blink(0.95)],
    ),
    # looks down at itself
    17: act(
        3.2,
        hold(0.5, 1.1, hand=(0.52, 0.82, 0.34), palm=(-0.4, 1, 0.2), curl=0, chest=(10, 0, 0), head=(26, 0, 0), eyes=(0, -14), Surprised=0.3),
        hold(
            1.4, 2.0, lean(1), hand=(0.46, 0.80, 0.36), palm=(-0.4, 1, 0.2), curl=0, chest=(12, 18, 0), head=(24, 12, 0), eyes=(8, -14), Surprised=0.3
        ),
        hold(2.3, 2.8, GRIN, CLASPED, head=(-4, 0, 8)),
    ),
    # turns round proudly
    18: act(
        3.6,
        (0.35, pose(HIPS_HANDS, SMILE, chest=(0, -14, 0))),
        (1.0, pose(HIPS_HANDS, SMILE, spin=(0, 150, 0), chest=(-5, 20, 0), head=(-6, 40, 0))),
        (1.5, pose(HIPS_HANDS, SMILE, spin=(0, 185, 0), chest=(-5, 20, 0), head=(-6, 55, 0))),
        (2.2, pose(HIPS_HANDS, GRIN, spin=(0, 360, 0), chest=(-6, 0, 0), head=(-8, 0, 0))),
        (2.9, pose(HIPS_HANDS, GRIN, spin=(0, 360, 0), chest=(-8, 0, 4), head=(-8, 0, -6))),
        (3.38, pose(spin=(0, 360, 0))),
    ),
    # thumbs up
    19: act(
        2.6,
        (0.3, pose(hand_R=(0.36, 0.84, 0.40), curl_R=1, palm_R=(-1, 0, 0), hips=(0, -0.03, 0))),
        hold(0.55, 2.1, THUMB_UP_R, SMILE, head=(-2, 0, -8), chest=(0, 8, 0)),
        layers=[wobble("hand_R", (0, 0.025, 0), 3, 0.6, 1.4), blink(1.3)],
    ),
    # admires its sleeves
    20: act(
        3.4,
        hold(0.5, 1.2, hand_L=(0.60, 1.12, 0.46), palm_L=(0, -1, 0), curl_L=0, head=(10, 26, -6), eyes=(12, -8), Smile=0.6),
        hold(1.6, 2.3, hand_R=(0.60, 1.12, 0.46), palm_R=(0, -1, 0), curl_R=0, head=(10, -26, 6), eyes=(-12, -8), Smile=0.6),
        hold(2.6, 3.0, GRIN, hand=(0.50, 1.10, 0.52), palm=(0, -1, 0), curl=0, head=(0, 0, 6)),
    ),
    # giggles behind its hands
    21: act(
        2.8,
        hold(0.4, 2.2, GRIN, pose(TO_MOUTH_R, swap(TO_MOUTH_R), hand=(0.10, 1.40, 0.72)), head=(8, 0, 8), chest=(6, 0, 0)),
        layers=[
            wobble("hips", (0, 0.014, 0), 5, 0.4, 2.3),
            wobble("shrug_L", (8, 0), 5, 0.4, 2.3),
            wobble("shrug_R", (8, 0), 5, 0.4, 2.3),
            wobble("head", (0, 0, 4), 2.5, 0.4, 2.3),
        ],
    ),
    # jumps for joy
    22: act(
        2.4,
        *[
            k
            for i in range(3)
            for k in (
                (0.25 + 0.55 * i, pose(CROUCH, SMILE, FISTS_UP, squash=-0.06)),
                (0.50 + 0.55 * i, pose(LAUGH, ARMS_UP, root=(0, 0.28, 0), squash=0.06, toe=(28, 0)), "rise"),
            )
        ],
        (1.85, pose(CROUCH, GRIN, squash=-0.07)),
        (2.0, GRIN)
    ),
    # strikes a pose
    23: act(
        3,
        hold(
            0.5, 1.2, HIPS_HANDS, SMILE, lean(1), pose(hand_R=(0.72, 1.62, 0.06), palm_R=(0, 0, 1), curl_R=0.1, elbow_R=(1, 0, 0)), head=(-6, 0, 10)
        ),
        hold(
            1.6, 2.4, HIPS_HANDS, GRIN, lean(-1), pose(hand_L=(0.72, 1.62, 0.06), palm_L=(0, 0, 1), curl_L=0.1, elbow_L=(1, 0, 0)), head=(-6, 0, -10)
        ),
    ),
    # ta-da and a bow
    24: act(
        3.2,
        hold(0.45, 1.2, LAUGH, ARMS_UP, HappyEyes=0, hand=(0.80, 1.36, 0.28), chest=(-8, 0, 0), head=(-6, 0, 0), MouthOpen=0.6),
        hold(
            1.65,
            2.1,
            SHUT,
            SMILE,
            hand_R=(0.10, 0.80, 0.42),
            palm_R=(0, 0, -1),
            hand_L=(0.80, 1.0, -0.05),
            palm_L=(0, 1, 0),
            chest=(32, 0, 0),
            head=(-6, 0, 0),
            hips=(0, -0.04, -0.08),
        ),
        hold(2.5, 2.75, SMILE),
    ),
    # shows its muscles
    25: act(
        3,
        hold(0.5, 1.3, FISTS_UP, SMILE, hand=(0.76, 1.36, 0.16), chest=(-6, 0, 0), head=(-4, -14, 6), eyes=(-12, 0)),
        hold(1.6, 2.4, FISTS_UP, GRIN, hand=(0.76, 1.40, 0.16), chest=(-8, 0, 0), head=(-6, 10, -6)),
        layers=[wobble("hand_L", (0.012, 0.012, 0), 9, 0.5, 2.4), wobble("hand_R", (0.012, 0.012, 0), 9, 0.5, 2.4)],
    ),
    # flies like a plane
    26: act(
        3.6,
        hold(0.5, 0.7, ARMS_WIDE, LAUGH, HappyEyes=0, chest=(24, 0, 0), head=(-22, 0, 0), MouthOpen=0.4),
        (1.2, pose(ARMS_WIDE, SMILE, step(1, 0.16, 0, -0.22), spin=(0, 30, 0), tilt=(0, 0, 14), chest=(26, 0, 8), head=(-24, 0, -6))),
        (1.9, pose(ARMS_WIDE, LAUGH, step(-1, 0.16, 0, -0.22), spin=(0, -30, 0), tilt=(0, 0, -14), chest=(26, 0, -8), head=(-24, 0, 6), HappyEyes=0)),
        (2.6, pose(ARMS_WIDE, SMILE, step(1, 0.16, 0, -0.22), spin=(0, 25, 0), tilt=(0, 0, 12), chest=(26, 0, 8), head=(-24, 0, -6))),
        (3.1, pose(ARMS_WIDE, GRIN)),
    ),
    # sits down with a bump
    27: act(
        3.8,
        (0.35, pose(Surprised=0.7, chest=(-8, 0, 0), hand=(0.75, 1.1, 0.1), hips=(0, -0.03, -0.05))),
        (0.60, pose(SITTING, WOW, hand=(0.80, 1.0, 0.2), squash=-0.08), "fall"),
        hold(0.8, 1.3, SITTING, WOW, hand=(0.48, 0.40, 0.12), head=(0, 0, 0)),
        hold(1.6, 2.7, SITTING, LAUGH, hand=(0.34, 0.74, 0.46), head=(-6, 0, 8)),
        (3.15, pose(CROUCH, SMILE, hand=(0.3, 0.45, 0.3))),
        layers=[blink(1.0), *shake(1.6, 2.7, 0, 4)],
    ),
    # scratches its head
    28: act(
        3,
        hold(
            0.5,
            2.1,
            pose(hand_R=(0.66, 2.08, 0.22), with_head_R=1, palm_R=(-1, -0.6, -0.2), curl_R=0.45, elbow_R=(1, 0, 0.1), shrug_R=(16, 0)),
            head=(4, 6, 10),
            eyes=(10, 14),
            MouthO=0.25,
        ),
        (2.7, pose(SMILE, head=(-4, 0, -4))),
        layers=[wobble("hand_R", (0.06, 0, 0.02), 4.5, 0.6, 2.1), blink(1.4)],
    ),
    # nods off and wakes
    29: act(
        4,
        hold(0.6, 0.8, pose(Blink=0.5), head=(8, 0, 4)),
        hold(1.4, 2.1, SHUT, head=(26, 0, 10), chest=(10, 0, 4), hand=(0.40, 0.48, 0.10)),
        hold(2.3, 2.7, pose(Surprised=1, MouthO=0.4), head=(-8, 0, 0), hand=(0.58, 0.85, 0.2), shrug=(10, 0), ease="fast"),
        hold(3.05, 3.4, SMILE, head=(0, 0, 7)),
        layers=[blink(2.85)],
    ),
}

TOUCH = {
    "face_0": act(
        2, hold(0.3, 1.4, GRIN, ON_HEAD, chest=(4, 0, 0), head=(10, 0, 8), hips=(0, -0.05, 0)), layers=[wobble("head", (0, 0, 5), 3, 0.3, 1.5)]
    ),
    "face_1": act(2, hold(0.22, 0.7, WOW, head=(-14, 0, 0), eyes=(0, 16), ease="fast"), hold(0.95, 1.5, GRIN, ON_CHEEKS, head=(4, 0, -9))),
    "face_2": act(
        2.2,
        hold(0.3, 1.5, pose(Blink=1, MouthO=0.5), head=(8, 0, 0), shrug=(18, 0), hand=(0.40, 0.85, 0.38)),
        (1.8, GRIN),
        layers=[wobble("head", (0, 16, 0), 4, 0.35, 1.5)],
    ),
    "body_0": act(
        2.2, hold(0.25, 1.7, LAUGH, BELLY_HANDS, chest=(20, 0, 0), head=(-14, 0, 6), hips=(0, -0.07, -0.06)), layers=shake(0.25, 1.7, 0.025)
    ),
    "body_1": act(
        2.4,
        (0.3, pose(LAUGH, BELLY_HANDS, hips=(0, 0.03, -0.12), root=(0, 0.12, 0), chest=(16, 0, 0), head=(-10, 0, 0)), "fast"),
        hold(0.6, 1.8, LAUGH, BELLY_HANDS, chest=(6, 0, 0), head=(-8, 0, -6)),
        layers=[wobble("tilt", (0, 0, 9), 3, 0.4, 1.9), wobble("chest", (0, 0, -12), 3, 0.4, 1.9)],
    ),
    "body_2": act(
        2.4,
        hold(0.35, 0.9, LAUGH, BELLY_HANDS, step(1, 0.18, 0.02, 0.12), lean(-1), head=(-10, 0, 12)),
        hold(1.2, 1.8, LAUGH, BELLY_HANDS, step(-1, 0.18, 0.02, 0.12), lean(1), head=(-10, 0, -12)),
        layers=shake(0.3, 1.9),
    ),
}
