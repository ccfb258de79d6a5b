"""In a toy ship, seen from behind: the baby steers with its whole body."""
from motion import blink, pose, swap, wobble
from moves.timing import loop
from poses import *

WHEEL = pose(SITTING, GRIN, hand=(0.30, 0.98, 0.46), palm=(-0.4, 0, -1), curl=0.9, chest=(10, 0, 0), head=(-8, 0, 0))
CURVE = pose(WHEEL, LAUGH, chest=(8, -16, 16), head=(-6, -34, 10), hand_L=(0.34, 1.16, 0.42), hand_R=(0.26, 0.82, 0.46))
CHEER = pose(SITTING, LAUGH, ARMS_UP, head=(-10, 0, 0))

CLIPS = {
    "fly": loop(1.2, pose(WHEEL, head=(-8, 6, 5)), pose(WHEEL, hips=(0, -0.25, -0.06)), pose(WHEEL, head=(-8, -6, -5)), pose(WHEEL, hips=(0, -0.25, -0.06)), snap=0.4, breath=0),
    "fly_right": loop(0.6, CURVE, pose(CURVE, head=(-6, -38, 6)), snap=0.4, breath=0),
    "fly_left": loop(0.6, swap(CURVE), pose(swap(CURVE), head=(-6, 38, -6)), snap=0.4, breath=0),
    "fly_cheer": loop(0.5, pose(CHEER, hand_L=(0.86, 1.62, 0.16)), pose(CHEER, hand_R=(0.86, 1.62, 0.16)), snap=0.5, breath=0),
    # waits for the start and looks at the viewer
    "fly_wave": loop(
        2,
        pose(SITTING, GRIN, WAVE_R, hand_L=(0.42, 0.92, 0.40), palm_L=(0, -1, 0), head=(0, -4, -8), chest=(0, 0, -4)),
        pose(SITTING, LAUGH, WAVE_R, hand_L=(0.42, 0.92, 0.40), palm_L=(0, -1, 0), head=(0, 4, -6), chest=(0, 0, -2)),
        layers=[wobble("hand_R", (0.15, 0, 0), 5), blink(1.3)],
    ),
    # in a soap bubble, after a crash: what fun
    "float": loop(
        1.4,
        pose(ARMS_WIDE, LAUGH, foot_L=(0.22, 0.20, 0.16), foot_R=(0.22, 0.10, -0.10), toe=(24, 14), head=(-6, 0, 10), chest=(-6, 0, 6)),
        pose(ARMS_WIDE, LAUGH, foot_L=(0.22, 0.10, -0.10), foot_R=(0.22, 0.20, 0.16), toe=(24, 14), head=(-6, 0, -10), chest=(-6, 0, -6)),
        snap=0.4,
        breath=0,
    ),
}
