"""Ten steps at 120 beats a minute. Poses are reached on the beat, or half way to the next."""
from motion import Clip, blink, pose, wobble
from moves.timing import beat, bounce
from poses import *

L, R = 1, -1
DANCE = {
    # side to side, arms swinging
    "dance_0": beat(
        pose(lean(L, 1.5), hand_L=(0.72, 1.30, 0.25), hand_R=(0.42, 0.80, 0.36), head=(0, 0, -9)),
        pose(lean(R, 1.5), hand_R=(0.72, 1.30, 0.25), hand_L=(0.42, 0.80, 0.36), head=(0, 0, 9)),
        pose(lean(L, 1.5), hand_L=(0.72, 1.30, 0.25), hand_R=(0.42, 0.80, 0.36), head=(0, 0, -9)),
        pose(lean(R, 1.5), hand_R=(0.72, 1.30, 0.25), hand_L=(0.42, 0.80, 0.36), head=(0, 0, 9)),
        layers=[bounce()],
    ),
    # hands in the air
    "dance_1": beat(
        pose(ARMS_UP, lean(L), head=(-4, 0, -8)),
        pose(ARMS_UP, hand=(0.74, 1.42, 0.2), hips=(0, -0.07, 0)),
        pose(ARMS_UP, lean(R), head=(-4, 0, 8)),
        pose(ARMS_UP, hand=(0.74, 1.42, 0.2), hips=(0, -0.07, 0)),
        layers=[blink(1.2)],
    ),
    # twist
    "dance_2": beat(
        *[
            pose(
                hand_L=(0.42, 0.95, 0.50) if s > 0 else (0.62, 0.95, -0.05),
                hand_R=(0.62, 0.95, -0.05) if s > 0 else (0.42, 0.95, 0.50),
                curl=1,
                tilt=(0, 26 * s, 0),
                chest=(6, -44 * s, 0),
                head=(0, 20 * s, 0),
                hips=(0, -0.08, 0),
                toe_L=(0, 24 * s),
                toe_R=(0, -24 * s),
            )
            for s in (L, R, L, R)
        ]
    ),
    # clap on two and four
    "dance_3": beat(
        pose(ARMS_WIDE, lean(L), hand=(0.62, 1.05, 0.36)),
        pose(CLASPED, LAUGH, MouthOpen=0.3, head=(0, 0, -7)),
        pose(ARMS_WIDE, lean(R), hand=(0.62, 1.05, 0.36)),
        pose(CLASPED, LAUGH, MouthOpen=0.3, head=(0, 0, 7)),
        layers=[bounce()],
    ),
    # marching
    "dance_4": beat(
        *[
            pose(
                step(s, 0.19, 0, 0.12),
                hand_R=(0.42, 1.12, 0.44) if s > 0 else (0.46, 0.60, -0.16),
                hand_L=(0.46, 0.60, -0.16) if s > 0 else (0.42, 1.12, 0.44),
                curl=1,
                head=(-4, 0, 5 * s),
                hips=(-0.04 * s, 0.02, 0),
            )
            for s in (L, R, L, R)
        ],
        layers=[wobble("hips", (0, -0.03, 0), 2, phase=0.5)]
    ),
    # points up and down across
    "dance_5": beat(
        *2 * (
            pose(
                lean(R),
                hand_R=(0.74, 1.62, 0.1),
                palm_R=(0, 0, 1),
                curl_R=0.4,
                hand_L=(0.43, 0.70, 0.05),
                curl_L=0.5,
                elbow_L=(1, 0.1, -0.5),
                head=(-6, -14, 4),
            ),
            pose(
                chest=(10, 12, 0),
                hand_R=(-0.20, 0.66, 0.46),
                curl_R=0.4,
                hand_L=(0.43, 0.70, 0.05),
                curl_L=0.5,
                elbow_L=(1, 0.1, -0.5),
                head=(8, 12, -4),
                hips=(0, -0.06, 0),
            ),
        )
    ),
    # chicken wings
    "dance_6": beat(
        *[
            pose(
                hand=(0.40, 0.98, 0.14) if i % 2 else (0.34, 0.86, 0.20),
                elbow=(1, 0.45, -0.1) if i % 2 else (0.8, -1, -0.3),
                shrug=(18 if i % 2 else -4, 0),
                curl=0.9,
                palm=(-1, 0, 0),
                hips=(0, -0.10 if i % 2 else -0.03, 0),
                chest=(8, 0, 0),
                head=(-14 if i % 2 else 6, 0, 0),
            )
            for i in range(8)
        ]
    ),
    # hops with both knees
    "dance_7": beat(
        *[
            pose(
                GRIN if i % 4 == 3 else SMILE,
                FISTS_UP,
                hand=(0.52, 1.10 + 0.1 * (i % 2), 0.36),
                root=(0, 0.13 * (i % 2), 0),
                hips=(0, -0.07 * (1 - i % 2), 0),
                toe=(26 * (i % 2), 0),
                head=(0, 0, (8, 4, -8, -4)[i // 2 % 2 * 2]),
            )
            for i in range(8)
        ]
    ),
    # rolling hands
    "dance_8": beat(
        *[pose(lean(s), hand=(0.10, 1.00, 0.50), palm=(0, 0, -1), curl=0.8, elbow=(1, -0.2, 0), head=(0, 0, -7 * s)) for s in (L, R)],
        layers=[
            wobble("hand_L", (0, 0.12, 0), 2),
            wobble("hand_L", (0, 0, 0.10), 2, phase=0.25),
            wobble("hand_R", (0, 0.12, 0), 2, phase=0.5),
            wobble("hand_R", (0, 0, 0.10), 2, phase=0.75),
            bounce(),
        ]
    ),
    # once round, then a pose
    "dance_9": Clip(
        4,
        *[(i * 0.5, pose(SMILE, lean(L if i % 2 else R), hand=(0.60, 0.95 + 0.2 * (i % 2), 0.3), head=(0, 0, -8 if i % 2 else 8))) for i in range(4)],
        (2.0, pose(LAUGH, ARMS_WIDE, hips=(0, -0.05, 0))),
        (3.0, pose(LAUGH, ARMS_UP, TIPTOE, spin=(0, 360, 0))),
        (3.25, pose(GRIN, ARMS_UP, lean(L), spin=(0, 360, 0))),
        (3.5, pose(GRIN, ARMS_UP, lean(L), spin=(0, 360, 0))),
        (3.999, pose(SMILE, lean(R), hand=(0.60, 0.95, 0.3), head=(0, 0, 8), spin=(0, 360, 0))),
        loop=True,
        layers=[bounce()]
    ),
}
