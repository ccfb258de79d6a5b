"""Feeds animals in the forest, seen from behind: throws with a big swing, and sits down among them when they are all over it."""
from motion import Clip, blink, pose
from moves.timing import loop
from poses import *

READY = pose(GRIN, hand_L=(0.62, 0.78, 0.26), hand_R=(0.62, 0.78, 0.26), chest=(4, 0, 0), toe=(0, 8))
SAT_DOWN = pose(SITTING, hand=(0.5, 0.34, -0.1), palm=(0, -1, 0), chest=(-8, 0, 0))

CLIPS = {
    "wait": loop(
        1.4,
        pose(READY, hips=(0.04, -0.03, 0), tilt=(0, 0, -4), head=(-6, 8, 4)),
        pose(READY, hips=(-0.04, -0.03, 0), tilt=(0, 0, 4), head=(-6, -8, -4)),
        snap=0.4,
    ),
    "throw": Clip(
        0.46,
        (0, pose(READY, hand_R=(0.72, 1.66, -0.30), curl_R=0.8, chest=(-12, 26, -6), tilt=(0, 8, 0), foot_R=(0.04, 0.02, -0.14), squash=0.05)),
        (0.12, pose(LAUGH, hand_R=(0.30, 1.36, 0.72), hand_L=(0.66, 0.62, -0.24), chest=(20, -30, 6), tilt=(4, -12, 0), foot_L=(0.04, 0.0, 0.2), squash=-0.05), "fast"),
        (0.26, pose(LAUGH, hand_R=(0.22, 0.92, 0.62), hand_L=(0.66, 0.66, -0.16), chest=(16, -22, 4))),
        (0.46, READY),
        snap=0.6,
        breath=0,
    ),
    "topple": Clip(
        2.2,
        (0, pose(WOW, ARMS_UP, chest=(-10, 0, 0))),
        (0.14, pose(WOW, ARMS_UP, root=(0, 0.36, 0), spin=(-20, 0, 0), foot=(0.16, 0.22, 0.34), toe=(-20, 20), squash=0.05), "fast"),
        (0.38, pose(SAT_DOWN, WOW, squash=-0.12, foot=(0.16, 0.10, 0.36)), "fall"),
        (0.58, pose(SAT_DOWN, SHUT, root=(0, 0.07, 0))),
        (0.72, pose(SAT_DOWN, SHUT, squash=-0.05), "fall"),
        (1.1, pose(SAT_DOWN, Surprised=0.5, head=(4, 0, 12))),
        (1.5, pose(SAT_DOWN, LAUGH, head=(-8, 0, -8))),
        (2.2, pose(SAT_DOWN, LAUGH, head=(-8, 0, 8))),
        snap=0.6,
        breath=0,
    ),
    "sit_and_laugh": loop(
        0.9,
        pose(SAT_DOWN, LAUGH, head=(-8, 0, 8), squash=-0.03),
        pose(SAT_DOWN, LAUGH, head=(-4, 0, -8), hand_L=(0.7, 1.2, 0.1), squash=0.02),
        snap=0.5,
    ),
}
