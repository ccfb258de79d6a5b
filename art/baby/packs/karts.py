"""At the wheel of a boat or a car."""
from motion import blink, pose
from moves.timing import loop
from poses import *

WHEEL = pose(SITTING, curl=0.9, palm=(-0.4, 0, -1), chest=(6, 0, 0))

CLIPS = {
    "drive": loop(
        1.6,
        pose(WHEEL, SMILE, hand_L=(0.30, 1.00, 0.46), hand_R=(0.30, 0.88, 0.46), head=(-4, 4, 4)),
        pose(WHEEL, SMILE, hand_L=(0.30, 0.88, 0.46), hand_R=(0.30, 1.00, 0.46), head=(-4, -4, -4), MouthOpen=0.25),
        layers=[blink(1.1)],
        snap=0.3,
    ),
    "first": loop(
        0.7,
        pose(SITTING, LAUGH, ARMS_UP, hips=(0, -0.24, -0.06), foot=(0.03, -0.01, 0.34)),
        pose(SITTING, LAUGH, ARMS_UP, hips=(0, -0.30, -0.06), foot=(0.03, -0.01, 0.34), chest=(-6, 0, 0)),
        snap=0.4,
        breath=0,
    ),
}
