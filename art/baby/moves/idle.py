"""Standing about, sleeping, and listening."""
from motion import Clip, blink, breath, pose, wobble
from moves.timing import act, hold, loop
from poses import *

LEFT, RIGHT = resting(1), resting(-1)
IDLE = {
    "idle_0": loop(4, LEFT, pose(LEFT, head=(1, -2, -4), Smile=1, MouthOpen=.28), layers=[blink(1.4, 3.3)]),
    "idle_1": Clip(
        4,
        (0, LEFT),
        (0.5, pose(LEFT, head=(-2, -22, -6), eyes=(-14, 2), chest=(0, -5, 5))),
        (1.5, pose(LEFT, head=(-2, -24, -6), eyes=(-14, 4), chest=(0, -5, 5))),
        (2.1, pose(LEFT, head=(-4, 20, 2), eyes=(14, 6), chest=(0, 5, 5))),
        (3.1, pose(LEFT, head=(-4, 22, 3), eyes=(12, 6), chest=(0, 5, 5))),
        (3.7, LEFT),
        loop=True,
        layers=[breath, blink(0.35, 1.85, 3.5)],
    ),
    "idle_2": loop(4, LEFT, pose(LEFT, head=(0, 4, -9)), RIGHT, pose(RIGHT, head=(0, -4, 9)), layers=[blink(0.9, 2.9)]),
    "idle_3": Clip(
        4,
        (0, pose(BELLY_HANDS, WARM, head=(0, 0, -5))),
        (0.7, pose(BELLY_HANDS, WARM)),
        (1.2, pose(BELLY_HANDS, TIPTOE, WARM, head=(-5, 0, 6))),
        (1.6, pose(BELLY_HANDS, WARM)),
        (2.1, pose(BELLY_HANDS, TIPTOE, WARM, head=(-5, 0, -6))),
        (2.5, pose(BELLY_HANDS, WARM)),
        (3.2, pose(BELLY_HANDS, WARM, lean(-1, .6), head=(0, 0, 6))),
        loop=True,
        layers=[breath, blink(0.5, 2.7)],
    ),
}

# Sits down, rubs its eyes, sleeps, and wakes up fresh.
ASLEEP = pose(SITTING, BELLY_HANDS, SHUT, Smile=.6, head=(12, 4, 15), chest=(7, 0, 4))
IDLE["sleep"] = act(
    10,
    hold(0.8, 1.0, SITTING, Smile=.5),
    hold(1.5, 2.3, SITTING, OVER_EYES, curl=.9, Smile=.4),
    *[(3 + i * 0.95, pose(ASLEEP, MouthO=.35, head=(7, 4, 13), chest=(2, 0, 4), squash=.025) if i % 2 else ASLEEP) for i in range(6)],
    hold(8.3, 8.6, SITTING, WOW, BELLY_HANDS),
    hold(8.9, 9.1, SITTING, GRIN),
    layers=[wobble("hand_L", (.03, 0, 0), 3, 1.5, 2.3), wobble("hand_R", (.03, 0, 0), 3, 1.5, 2.3)],
)

ATTENTIVE = pose(Surprised=0.30)
LISTEN = {
    "listen_0": loop(
        3,
        pose(ATTENTIVE, TO_EAR_L, head=(3, -20, 14), chest=(6, 4, 5)),
        pose(ATTENTIVE, TO_EAR_L, head=(3, -22, 16), chest=(9, 4, 6)),
        layers=[blink(2.1)],
    ),
    "listen_1": loop(
        3,
        pose(ATTENTIVE, TO_EAR_R, head=(3, 20, -14), chest=(6, -4, -5)),
        pose(ATTENTIVE, TO_EAR_R, head=(3, 22, -16), chest=(9, -4, -6)),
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
