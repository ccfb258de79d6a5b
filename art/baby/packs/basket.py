"""Beside the basketball court: how it feels with whoever throws."""
from motion import blink, pose, wobble
from moves.timing import act, hold
from poses import *

CLIPS = {
    # so near! both hands on its cheeks, and the head cannot believe it
    "ball_fail": act(
        1.9,
        hold(0.3, 0.5, WOW, ON_CHEEKS, head=(-6, 0, 0)),
        hold(0.75, 1.5, SAD, ON_CHEEKS, head=(12, 0, 0), chest=(8, 0, 0), hips=(0, -0.05, 0)),
        layers=[wobble("head", (0, 12, 0), 3, 0.7, 1.5), blink(1.2)],
    ),
    # puts an unseen ball into an unseen basket
    "slam": act(
        1.8,
        hold(0.28, 0.34, GRIN, CROUCH, hand=(0.30, 0.60, 0.40), squash=-0.06),
        hold(0.56, 0.74, LAUGH, ARMS_UP, root=(0, 0.55, 0), toe=(28, 0), foot=(0.06, 0.1, -0.1), squash=0.05),
        hold(0.95, 1.02, GRIN, CROUCH, hand=(0.34, 0.92, 0.56), squash=-0.05),
        hold(1.2, 1.5, LAUGH, FISTS_UP, head=(-8, 0, 0)),
    ),
}
