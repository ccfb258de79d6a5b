"""For the flight through the doll's house, seen from the side: it leans into the wind. The game moves the baby; here it only acts."""
from motion import blink, pose, wobble
from moves.timing import loop
from poses import *

DANGLING = pose(foot_L=(0.02, 0.10, 0.10), foot_R=(0.02, 0.16, -0.06), toe=(30, 6))
LEANING = pose(spin=(34, 0, 0), head=(-30, 0, 0), chest=(-6, 0, 0), foot_L=(0.0, 0.12, -0.16), foot_R=(0.0, 0.20, -0.26), toe=(44, 4))
AHEAD = pose(hand_R=(0.34, 1.50, 0.62), palm_R=(0, -1, 0.2), curl_R=1, thumb_R=0.9, elbow_R=(1, -0.4, 0), hand_L=(0.62, 0.62, -0.16), palm_L=(0, 0, -1), curl_L=0.3)
WINGS = pose(hand=(0.90, 1.16, -0.02), palm=(0, -1, 0), curl=0, thumb=-0.3)
WHEEL = pose(SITTING, hand=(0.26, 0.86, 0.50), palm=(0, -0.4, -1), curl=0.9, thumb=0.6)

CLIPS = {
    # waits in the air
    "hover": loop(
        2,
        pose(DANGLING, WARM, hand=(0.66, 0.86, 0.16), palm=(0, -1, 0.2), head=(-2, 6, 5), hips=(0, 0.02, 0)),
        pose(DANGLING, SMILE, hand=(0.70, 0.98, 0.12), palm=(0, -1, 0.2), head=(-4, -4, -3), hips=(0, -0.02, 0), foot_L=(0.02, 0.17, -0.06), foot_R=(0.02, 0.10, 0.10)),
        layers=[blink(1.3)],
    ),
    # full thrust, a fist ahead
    "fly": loop(
        0.6,
        pose(LEANING, AHEAD, GRIN, MouthOpen=0.5),
        pose(LEANING, AHEAD, GRIN, MouthOpen=0.35, foot_L=(0.0, 0.22, -0.28), foot_R=(0.0, 0.12, -0.14)),
        layers=[wobble("hips", (0, 0.015, 0), 5)],
        snap=0.4,
        breath=0,
    ),
    # sinks like a glider
    "glide": loop(
        1.2,
        pose(LEANING, WINGS, WARM, spin=(22, 0, 6), head=(-20, 0, 4)),
        pose(LEANING, WINGS, WARM, spin=(22, 0, -6), head=(-20, 0, -4), hand_L=(0.88, 1.26, -0.02), hand_R=(0.90, 1.04, -0.02)),
        layers=[blink(0.7)],
        snap=0.4,
        breath=0,
    ),
    # sits in a car that is seen from above, steers, and looks up at the player
    "drive": loop(
        1.6,
        pose(WHEEL, SMILE, head=(-24, -46, -6), chest=(2, -14, -3), MouthOpen=0.3),
        pose(WHEEL, GRIN, hand_L=(0.26, 0.92, 0.50), hand_R=(0.26, 0.80, 0.50), head=(-26, -36, 2), chest=(2, -6, 3), MouthOpen=0.5),
        layers=[blink(0.9)],
        snap=0.5,
    ),
}
