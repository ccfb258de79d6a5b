"""For the pillow fight, seen from the side, with a pillow in the right hand."""
from motion import Clip, pose
from moves.timing import loop
from packs.runner import sprinting
from poses import *

SWUNG_BACK = pose(LAUGH, hand_R=(0.62, 1.62, -0.34), hand_L=(0.5, 1.0, 0.3), chest=(-6, 34, 0), tilt=(0, 12, 0), curl_R=0.9)
SWUNG = pose(LAUGH, hand_R=(-0.10, 0.92, 0.78), hand_L=(0.7, 1.1, -0.2), chest=(14, -46, 0), tilt=(4, -16, 0), curl_R=0.9, foot=(0.12, 0.16, 0.0))
TUCKED = pose(LAUGH, foot=(0.16, 0.34, 0.18), toe=(-16, 14), curl_R=0.9)
DIZZY = pose(WOW, chest=(-10, 0, 0), tilt=(0, 0, 0), foot=(0.10, 0.0, 0.04), curl_R=0.9)

CLIPS = {
    "pillow_run": loop(0.44, *[pose(sprinting(i), hand_R=(0.56, 1.16, -0.05), curl_R=0.9) for i in range(8)], snap=0.3, breath=0),
    "pillow_idle": loop(
        1.6,
        pose(SMILE, hand_R=(0.62, 0.98, 0.16), hand_L=(0.46, 0.7, 0.1), curl_R=0.9, head=(-2, 0, 6)),
        pose(GRIN, hand_R=(0.66, 1.10, 0.16), hand_L=(0.50, 0.74, 0.1), curl_R=0.9, hips=(0, -0.04, 0), head=(-2, 0, -6)),
        snap=0.4,
    ),
    # up: long and glad; then the legs are drawn in
    "pillow_jump": Clip(
        0.5,
        (0, pose(CROUCH, SMILE, hand=(0.5, 0.7, 0), squash=-0.08, curl_R=0.9)),
        (0.08, pose(LAUGH, hand=(0.72, 1.66, 0.0), squash=0.08, toe=(34, 0), curl_R=0.9), "fast"),
        (0.32, pose(TUCKED, hand=(0.84, 1.46, 0.0))),
        (0.50, pose(TUCKED, hand=(0.84, 1.40, 0.0), foot=(0.16, 0.26, 0.14))),
        snap=0.5,
        breath=0,
    ),
    # down, bottom first, like a cannonball
    "pillow_dive": Clip(
        0.3,
        (0, pose(TUCKED, hand=(0.7, 1.3, 0))),
        (0.1, pose(LAUGH, hips=(0, -0.2, -0.05), foot=(0.14, 0.36, 0.42), toe=(-40, 10), hand=(0.66, 1.86, 0.0), chest=(-12, 0, 0), squash=0.06, curl_R=0.9), "fast"),
        (0.3, pose(LAUGH, hips=(0, -0.2, -0.05), foot=(0.14, 0.40, 0.42), toe=(-40, 10), hand=(0.70, 1.90, 0.0), chest=(-12, 0, 0), squash=0.06, curl_R=0.9)),
        snap=0.5,
        breath=0,
    ),
    "pillow_swing": Clip(0.3, (0, SWUNG_BACK), (0.11, SWUNG, "fast"), (0.3, pose(SWUNG, hand_R=(-0.2, 0.8, 0.66))), snap=0.6, breath=0),
    "pillow_stunned": Clip(
        0.5,
        (0, pose(DIZZY, ARMS_UP, squash=-0.12, spin=(-16, 0, 0))),
        (0.18, pose(DIZZY, hand=(0.74, 1.3, 0.1), head=(0, 0, 16), spin=(-8, 0, 0)), "fast"),
        (0.34, pose(DIZZY, SHUT, hand=(0.66, 1.1, 0.1), head=(0, 0, -16))),
        (0.5, pose(SMILE, hand=(0.56, 0.9, 0), head=(0, 0, 8), curl_R=0.9)),
        snap=0.5,
        breath=0,
    ),
}
