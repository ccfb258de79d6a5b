"""On board the rides of the island: the baby sits all the time."""
from motion import blink, pose, wobble
from moves.timing import loop
from poses import *

BAR = pose(SITTING, hand=(0.26, 0.72, 0.44), palm=(0, -1, 0.2), curl=0.7, thumb=0.5)   # both hands hold on in front
AIR = pose(SITTING, ARMS_UP)

CLIPS = {
    "ride_hold": loop(
        3,
        pose(BAR, SMILE, head=(0, 8, 5), chest=(2, 3, 3)),
        pose(BAR, WARM, head=(-4, -4, 0), chest=(-3, 0, 0)),
        pose(BAR, SMILE, head=(0, -10, -5), chest=(2, -3, -3)),
        pose(BAR, WARM, head=(-5, 3, 2), chest=(-3, 0, 0)),
        layers=[blink(1.7)],
    ),
    "ride_cheer": loop(
        1.2,
        pose(AIR, LAUGH, head=(-8, 0, 6), chest=(-4, 0, 4), hand_L=(0.86, 1.62, 0.16), hand_R=(0.64, 1.86, 0.0)),
        pose(AIR, LAUGH, head=(-8, 0, -6), chest=(-4, 0, -4), hand_L=(0.64, 1.86, 0.0), hand_R=(0.86, 1.62, 0.16)),
        layers=[wobble("hips", (0, 0.03, 0), 4)],
        snap=0.4,
        breath=0,
    ),
    "ride_wave": loop(
        2,
        pose(BAR, GRIN, WAVE_R, head=(0, -4, -8), chest=(0, 0, -4)),
        pose(BAR, GRIN, WAVE_R, head=(0, 4, -6), chest=(0, 0, -2)),
        layers=[wobble("hand_R", (0.13, 0, 0), 5)],
    ),
}
