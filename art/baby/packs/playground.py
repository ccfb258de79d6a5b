"""For the island's playground and its rides. The exercises keep time with their equipment."""
import math

from motion import Clip, blink, pose
from moves.timing import loop
from poses import *

HOLDS = pose(curl=1, thumb=0.9)
ASIDE = (0, 50, 0)  # half towards what stands at its left
SWEATS = pose(SMILE, MouthOpen=0.3)


def exercise(beat, *round, times, start=EASE, layers=(), **more):
    """The same few poses again and again, each a beat long."""
    keys = [(0, start), (0.35, pose(round[-1]))]
    for i in range(times * len(round)):
        keys.append((0.35 + (i + 1) * beat, pose(round[i % len(round)])))
    end = keys[-1][0]
    proud = pose(LAUGH, FISTS_UP)
    return Clip(end + 1.5, *keys, (end + 0.4, proud), (end + 1.0, pose(proud, head=(0, 0, 8))), (end + 1.42, EASE), layers=[blink(1.3, end + 1.2), *layers], snap=0.7, **more)


def in_place(i):
    """Eight moments of two steps on the spot."""
    a = i / 8 * 2 * math.pi
    s, c = math.sin(a), math.cos(a)
    return pose(foot_L=(-0.03, 0.02 + 0.16 * max(0, -s), 0.2 * c), foot_R=(-0.03, 0.02 + 0.16 * max(0, s), -0.2 * c), toe_L=(34 * max(0, -s) - 12 * max(0, c), 0), toe_R=(34 * max(0, s) - 12 * max(0, -c), 0),
                hand_L=(0.46, 0.84 - 0.1 * c, 0.14 - 0.3 * c), hand_R=(0.46, 0.84 + 0.1 * c, 0.14 + 0.3 * c), curl=0.9, hips=(0, 0.04 * abs(s) - 0.02, 0), tilt=(0, -8 * c, 0), chest=(12, 14 * c, 0), head=(-8, -5 * c, 0),
                root=(0, 0.2, 0), spin=ASIDE, Smile=0.9, MouthOpen=0.25)


def treading():
    keys = [(0, EASE), (0.3, in_place(0))]
    keys += [(0.3 + i * 0.075, in_place(i % 8)) for i in range(1, 57)]
    end = keys[-1][0]
    return Clip(end + 1.5, *keys, (end + 0.35, pose(WOW, ARMS_WIDE, root=(0, 0.2, 0), spin=ASIDE)), (end + 0.9, pose(LAUGH, BELLY_HANDS, root=(0, 0.2, 0))), (end + 1.42, EASE), layers=[blink(2.1)], snap=0.3)


ROPE = pose(HOLDS, hand=(0.80, 1.22, 0.02), palm=(-0.4, 0.2, 1), elbow=(1, -0.6, 0))
SITS_ON_BALL = pose(SITTING, hand=(0.34, 1.02, 0.46), palm=(-0.6, -0.4, 0.2), foot=(0.2, 0.02, 0.3), HappyEyes=0.6, Smile=1, MouthOpen=0.4)
GUARD = pose(FISTS_UP, SMILE, spin=ASIDE, hand=(0.36, 1.16, 0.44))

CLIPS = {
    # dumbbells: one arm after the other
    "gym_0": exercise(0.5, pose(HOLDS, SWEATS, hand_L=(0.66, 1.42, 0.22), hand_R=(0.66, 0.70, 0.20), chest=(0, 0, -6), head=(0, 0, -6)),
                      pose(HOLDS, SWEATS, hand_R=(0.66, 1.42, 0.22), hand_L=(0.66, 0.70, 0.20), chest=(0, 0, 6), head=(0, 0, 6)), times=5),
    # the rope comes round every 0.7 s
    "gym_1": exercise(0.35, pose(ROPE, GRIN, CROUCH, hips=(0, -0.07, 0)), pose(ROPE, LAUGH, root=(0, 0.34, 0), toe=(26, 0), foot=(0, 0.06, 0)), times=7),
    # the hoop wants wide hips
    "gym_2": exercise(0.2, *[pose(SMILE, MouthOpen=0.3, hand=(0.82, 1.36, 0.1), palm=(0, -1, 0.2), hips=(0.13 * math.sin(a), -0.03, 0.1 * math.cos(a)), tilt=(6 * math.cos(a), 0, -9 * math.sin(a)), chest=(-5 * math.cos(a), 0, 9 * math.sin(a)))
                             for a in (0, math.pi / 2, math.pi, 3 * math.pi / 2)], times=7),
    # higher and higher
    "gym_3": exercise(0.5, pose(CROUCH, SMILE, root=(0, 0.42, 0), hand=(0.62, 0.8, 0.1), squash=-0.05), pose(LAUGH, ARMS_UP, root=(0, 1.5, 0), toe=(28, 0), foot=(0.08, 0.1, 0), squash=0.05), times=5),
    # the bar follows the hands: down, up
    "gym_4": exercise(0.7, pose(HOLDS, SHUT, hand=(0.50, 0.70, 0.46), palm=(0, 1, 0.2), hips=(0, -0.12, 0), chest=(12, 0, 0), Smile=0.3), pose(HOLDS, GRIN, hand=(0.50, 1.22, 0.46), palm=(0, 0.4, -1), chest=(-6, 0, 0), MouthOpen=0.5), times=4),
    "gym_5": treading(),
    # bounces on a ball, whose middle carries it
    "gym_6": exercise(0.35, pose(SITS_ON_BALL, root=(0, 0.80, 0), squash=-0.05), pose(SITS_ON_BALL, root=(0, 1.35, 0), squash=0.04, head=(-6, 0, 0)), times=7, start=pose(EASE)),
    # left, right, left: the clown stands up again
    "gym_7": exercise(0.4, pose(GUARD, MouthO=0.6, hand_L=(0.42, 1.2, 0.98), curl_L=1, chest=(8, -26, 0), hips=(0, -0.03, 0.06)), GUARD,
                      pose(GUARD, MouthO=0.6, hand_R=(0.42, 1.2, 0.98), curl_R=1, chest=(8, 26, 0), hips=(0, -0.03, 0.06)), GUARD, times=3),
    # drums on what stands before it
    "drum": loop(0.8, pose(SMILE, CROUCH, HOLDS, hips=(0, -0.06, 0), hand_L=(0.34, 0.86, 0.55), hand_R=(0.44, 1.24, 0.50), MouthOpen=0.5, head=(6, 0, 8)),
                 pose(GRIN, HOLDS, hand_R=(0.34, 0.86, 0.55), hand_L=(0.44, 1.24, 0.50), MouthOpen=0.3, head=(2, 0, -8)), snap=0.5, breath=0),
}
