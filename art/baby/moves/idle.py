"""Standing about, and listening."""
from motion import Clip, blink, breath, pose
from moves.timing import loop
from poses import *

IDLE = {
    "idle_0": loop(4, EASE, layers=[blink(1.4, 3.3)]),
    "idle_1": Clip(
        4,
        (0, EASE),
        (0.5, pose(head=(-2, -22, -4), eyes=(-14, 2), chest=(0, -5, 0))),
        (1.5, pose(head=(-2, -24, -4), eyes=(-14, 4), chest=(0, -5, 0))),
        (2.1, pose(head=(-4, 20, 4), eyes=(14, 6), chest=(0, 5, 0))),
        (3.1, pose(head=(-4, 22, 5), eyes=(12, 6), chest=(0, 5, 0))),
        (3.7, EASE),
        loop=True,
        layers=[breath, blink(0.35, 1.85, 3.5)],
    ),
    "idle_2": Clip(
        4,
        (0, EASE),
        (1, pose(lean(1), head=(0, 0, -6), eyes=(4, 0))),
        (1.6, pose(lean(1), head=(0, 4, -7))),
        (2.6, pose(lean(-1), head=(0, 0, 6))),
        (3.2, pose(lean(-1), head=(0, -4, 7))),
        (3.95, EASE),
        loop=True,
        layers=[breath, blink(0.9, 2.9)],
    ),
    "idle_3": Clip(
        4,
        (0, EASE),
        (0.7, pose(BEHIND)),
        (1.2, pose(BEHIND, TIPTOE, SMILE, head=(-5, 0, 5))),
        (1.6, pose(BEHIND, SMILE)),
        (2.1, pose(BEHIND, TIPTOE, SMILE, head=(-5, 0, -5))),
        (2.5, pose(BEHIND, SMILE)),
        (3.2, pose(BEHIND)),
        (3.9, EASE),
        loop=True,
        layers=[breath, blink(0.5, 2.7)],
    ),
}

ATTENTIVE = pose(Surprised=0.30)
LISTEN = {
    "listen_0": loop(
        3,
        pose(ATTENTIVE, TO_EAR_L, head=(5, -8, -13), chest=(6, -4, -5)),
        pose(ATTENTIVE, TO_EAR_L, head=(7, -8, -15), chest=(9, -4, -6)),
        layers=[blink(2.1)],
    ),
    "listen_1": loop(
        3,
        pose(ATTENTIVE, TO_EAR_R, head=(5, 8, 13), chest=(6, 4, 5)),
        pose(ATTENTIVE, TO_EAR_R, head=(7, 8, 15), chest=(9, 4, 6)),
        layers=[blink(1.2)],
    ),
    "listen_2": loop(
        3,
        pose(ATTENTIVE, TO_EAR_L, TO_EAR_R, chest=(8, 0, 0), head=(2, 0, 4)),
        pose(ATTENTIVE, TO_EAR_L, TO_EAR_R, chest=(12, 0, 0), head=(0, 0, -4)),
        layers=[blink(1.6)],
    ),
    "listen_3": loop(
        4,
        pose(head=(-2, 0, 14), eyes=(0, 4), Surprised=0.2),
        pose(head=(-2, 0, 15), eyes=(0, 4), Surprised=0.2),
        pose(head=(-2, 0, -14), eyes=(0, 4), Surprised=0.2),
        pose(head=(-2, 0, -15), eyes=(0, 4), Surprised=0.2),
        layers=[blink(0.9, 2.9)],
    ),
    "listen_4": loop(
        3,
        pose(CROUCH, ATTENTIVE, hand=(0.30, 0.50, 0.30), palm=(0, -1, -0.4), elbow=(1, 0, 0), head=(-20, 0, 5)),
        pose(CROUCH, ATTENTIVE, hand=(0.30, 0.50, 0.30), palm=(0, -1, -0.4), elbow=(1, 0, 0), head=(-22, 0, -5)),
        layers=[blink(2.2)],
    ),
    "listen_5": loop(
        4,
        pose(TO_MOUTH_R, hand_R=(0.13, 1.32, 0.60), curl_R=0.7, head=(2, 10, 8), eyes=(8, 12)),
        pose(TO_MOUTH_R, hand_R=(0.13, 1.32, 0.60), curl_R=0.7, head=(0, -8, -6), eyes=(-8, 12)),
        layers=[blink(0.4, 2.4)],
    ),
    "listen_6": loop(
        3, pose(CLASPED, SMILE, head=(0, 0, 9), chest=(0, 0, 3)), pose(CLASPED, SMILE, head=(-3, 0, -9), chest=(0, 0, -3)), layers=[blink(1.4)]
    ),
    "listen_7": loop(
        2,
        pose(HIPS_HANDS, head=(-4, 0, 0), Smile=0.4),
        pose(HIPS_HANDS, head=(12, 0, 0), Smile=0.4),
        pose(HIPS_HANDS, head=(-4, 0, 0), Smile=0.4),
        pose(HIPS_HANDS, head=(12, 0, 0), Smile=0.4),
        layers=[blink(0.7)],
    ),
    "listen_8": loop(
        4,
        pose(BEHIND, lean(1), ATTENTIVE, head=(4, 8, -8)),
        pose(BEHIND, TIPTOE, ATTENTIVE, head=(4, 0, 0), chest=(8, 0, 0)),
        pose(BEHIND, lean(-1), ATTENTIVE, head=(4, -8, 8)),
        pose(BEHIND, TIPTOE, ATTENTIVE, head=(4, 0, 0), chest=(8, 0, 0)),
        layers=[blink(1.1, 3.1)],
    ),
    "listen_9": loop(3, pose(ON_CHEEKS, ATTENTIVE, head=(2, 0, 8)), pose(ON_CHEEKS, ATTENTIVE, Smile=0.5, head=(4, 0, -8)), layers=[blink(1.9)]),
}
