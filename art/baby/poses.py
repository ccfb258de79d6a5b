"""Poses that many clips share. Places are those of the baby at rest; x counts outwards on either side."""
from motion import pose, swap

EASE = pose(Smile=.7)

# Faces
SMILE = pose(Smile=1)
WARM = pose(Smile=.85, MouthOpen=.42)
GRIN = pose(Smile=1, HappyEyes=1)
LAUGH = pose(HappyEyes=1, Smile=.7, MouthOpen=.8)
WOW = pose(Surprised=1, MouthO=.9)
SHUT = pose(Blink=1)
SAD = pose(Sad=1)

# Hands
PALMS_UP = pose(palm=(-.1, 1, .2), curl=.05)
OPEN_HANDS = pose(PALMS_UP, hand=(.55, .95, .40))
BELLY_HANDS = pose(hand=(.16, .74, .44), palm=(0, -.1, -1), curl=.2, elbow=(.9, -.1, -.2))
HIPS_HANDS = pose(hand=(.43, .70, .05), palm=(-1, 0, .3), curl=.5, elbow=(1, .1, -.5))
BEHIND = pose(hand=(.16, .66, -.36), palm=(0, 0, -1), elbow=(1, 0, -.4))
OVER_EYES = pose(Blink=1, hand=(.225, 1.76, .72), with_head=1, palm=(0, 0, -1), curl=.12, elbow=(1, -.2, .2), shrug=(14, 8))
ON_HEAD = pose(hand=(.70, 2.02, .16), with_head=1, palm=(-1, -.5, 0), curl=.15, elbow=(1, -.1, 0), shrug=(16, 0))
ON_CHEEKS = pose(hand=(.47, 1.47, .56), with_head=1, palm=(-.7, .2, -.8), curl=.25, elbow=(1, -.5, .2), shrug=(8, 6))
TO_MOUTH_R = pose(hand_R=(.08, 1.43, .70), with_head_R=1, palm_R=(0, .1, -1), curl_R=.1, elbow_R=(1, -.4, .2), shrug_R=(6, 8))
TO_EAR_L = pose(hand_L=(.79, 1.68, .10), with_head_L=1, palm_L=(-.5, 0, .9), curl_L=.2, elbow_L=(1, -.5, 0), shrug_L=(10, 0))
TO_EAR_R = swap(TO_EAR_L)
WAVE_R = pose(hand_R=(.88, 1.44, .26), palm_R=(0, 0, 1), curl_R=0, thumb_R=-.4, elbow_R=(.6, -1, -.2))
CLASPED = pose(hand=(.075, 1.00, .50), palm=(-1, 0, 0), curl=.15, thumb=.2, elbow=(1, -.3, 0))
ARMS_WIDE = pose(hand=(.88, 1.18, .05), palm=(0, -.4, 1), curl=0)
ARMS_UP = pose(hand=(.76, 1.74, .10), palm=(-.3, 0, 1), curl=0, thumb=-.5, elbow=(1, -.3, 0), shrug=(18, 0))
FISTS_UP = pose(hand=(.60, 1.36, .22), palm=(-.6, 0, -.8), curl=1, thumb=.9, elbow=(1, -.6, 0))
THUMB_UP_R = pose(hand_R=(.52, 1.16, .50), palm_R=(-1, 0, .15), curl_R=1, thumb_R=-1, elbow_R=(1, -.6, -.1))

# Bodies
CROUCH = pose(hips=(0, -.15, -.03), chest=(18, 0, 0), head=(-10, 0, 0))
SITTING = pose(hips=(0, -.285, -.06), foot=(.03, -.01, .34), toe=(-52, 12))
TIPTOE = pose(hips=(0, .05, .02), foot=(0, .045, 0), toe=(22, 0))


def lean(side, by=1.0):
    """Weight on one foot: -1 is the baby's right (left in the picture)."""
    return pose(hips=(.06 * side * by, -.015, 0), tilt=(0, 0, -4 * side * by), chest=(0, 0, 7 * side * by))


def resting(side):
    """Content, with the weight on one leg, the other foot turned out and the head to one side; one hand finds the belly."""
    free, near = ("R", "L") if side > 0 else ("L", "R")
    return pose(WARM, lean(side, .85), head=(-1, 2 * side, -8 * side), curl=.4,
                **{f"foot_{free}": (.03, .008, .05), f"toe_{free}": (4, 20), f"hand_{free}": (.25, .69, .40), f"palm_{free}": (-.4, -.1, -1),
                   f"elbow_{free}": (.9, -.2, -.3), f"hand_{near}": (.45, .50, .12), f"elbow_{near}": (.3, -.3, -.8)})


def step(side, up=.10, out=0.0, forward=0.0):
    """One foot off the floor."""
    return pose(**{f"foot_{'L' if side > 0 else 'R'}": (out, up, forward), f"toe_{'L' if side > 0 else 'R'}": (18, 0)})
