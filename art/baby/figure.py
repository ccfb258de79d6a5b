"""Where the baby's joints are, what its soft parts look like, and which bone moves what.

Units: the baby is 2.6 high, y up, facing +z; its left side is +x.
"""
import numpy as np
from field import blend, egg, limb, mirror, smooth

SHOULDER, ELBOW, WRIST = np.array([.24, 1.065, .0]), np.array([.515, .925, .012]), np.array([.765, .79, .04])
HAND_AXIS = (WRIST - ELBOW) / np.linalg.norm(WRIST - ELBOW)
PALM_THUMB = np.array([0, 0, 1.]) - HAND_AXIS * HAND_AXIS[2]       # from the little finger to the thumb
PALM_THUMB /= np.linalg.norm(PALM_THUMB)
PALM_BACK = np.cross(PALM_THUMB, HAND_AXIS)                       # out of the back of the hand
PALM_BACK *= np.sign(PALM_BACK[0])
HIP, KNEE, ANKLE = np.array([.165, .44, .0]), np.array([.18, .27, .015]), np.array([.185, .105, .0])
HEAD = np.array([0, 1.74, 0.])        # the middle of the skull
HEAD_JOINT = np.array([0, 1.24, -.02])

# The head and all that sits on it is modelled a little bigger than it is worn.
HEAD_SIZE, HEAD_FOOT = .935, np.array([0, 1.25, 0])


def worn(p):
    return HEAD_FOOT + (np.asarray(p, float) - HEAD_FOOT) * HEAD_SIZE


# name: (parent, joint)
BONES = {
    "Root": (None, [0, 0, 0]),
    "Hips": ("Root", [0, .50, 0]),
    "Spine": ("Hips", [0, .68, 0]),
    "Chest": ("Spine", [0, .89, 0]),
    "Neck": ("Chest", [0, 1.15, -.01]),
    "Head": ("Neck", HEAD_JOINT),
    "Cape": ("Chest", [0, 1.04, -.24]),
    "Tail": ("Hips", [0, .50, -.26]),
    "Coin": ("Spine", [0, .74, .02]),           # hidden in the trunk until it is tossed
    "HairTip": ("Head", worn([0, 2.36, .05])),
    "HatTip": ("Head", worn([0, 2.44, 0])),
}
for side, sign in (("L", 1), ("R", -1)):
    flip = np.array([sign, 1, 1])
    BONES |= {
        f"Eye_{side}": ("Head", None),                # set when the face is made
        f"Shoulder_{side}": ("Chest", flip * [.08, 1.075, 0]),
        f"Arm_{side}": (f"Shoulder_{side}", flip * SHOULDER),
        f"Forearm_{side}": (f"Arm_{side}", flip * ELBOW),
        f"Hand_{side}": (f"Forearm_{side}", flip * WRIST),
        f"Fingers_{side}": (f"Hand_{side}", flip * (WRIST + .155 * HAND_AXIS)),
        f"Thumb_{side}": (f"Hand_{side}", flip * (WRIST + .060 * HAND_AXIS + [-.01, .0, .07])),
        f"Prop_{side}": (f"Hand_{side}", flip * (WRIST + .15 * HAND_AXIS + [-.05, -.05, .0])),
        f"Leg_{side}": ("Hips", flip * HIP),
        f"Shin_{side}": (f"Leg_{side}", flip * KNEE),
        f"Foot_{side}": (f"Shin_{side}", flip * ANKLE),
    }
NAMES = list(BONES)

torso = blend(.16,
              egg([0, .715, .035], [.335, .34, .295]),
              egg([0, .98, .0], [.265, .225, .205]),
              egg([0, .56, -.03], [.31, .20, .26]))
neck = limb([0, 1.04, -.01], [0, 1.30, -.01], .15)
arm = blend(.05, limb(SHOULDER - [0, .040, 0], ELBOW, .108, .106), limb(ELBOW, WRIST, .106, .088))
leg = blend(.05, limb(HIP, KNEE, .165, .135), limb(KNEE, ANKLE, .135, .112))
body = blend(.09, torso, neck, mirror(arm), mirror(leg))


def weights(p):
    """Bone weights (n, bones) by place alone, so whatever lies near moves alike."""
    w = {name: np.zeros(len(p)) for name in NAMES}
    x, y = np.abs(p[:, 0]), p[:, 1]
    side = p * [0, 1, 1] + np.abs(p) * [1, 0, 0]
    trunk = torso(p)

    # Along the trunk, from below.
    up = [smooth(.51, .76, y), smooth(.76, 1.01, y), smooth(1.11, 1.20, y), smooth(1.22, 1.30, y)]
    trunk_chain = ["Hips", "Spine", "Chest", "Neck", "Head"]
    rest = np.ones(len(p))
    trunk_share = {}
    for name, above in zip(trunk_chain, up + [np.zeros(len(p))]):
        trunk_share[name] = rest * (1 - above)
        rest = rest * above

    in_arm = smooth(-.075, .085, trunk - arm(side)) * smooth(.10, .30, x) * smooth(1.30, 1.2, y)
    in_leg = smooth(-.10, .10, trunk - leg(side)) * smooth(.60, .42, y) * (1 - in_arm)
    for name, share in trunk_share.items():
        w[name] += share * (1 - in_arm) * (1 - in_leg)

    # Shoulders lift the part of the chest beside them.
    shrug = w["Chest"] * smooth(.08, .28, x) * smooth(.86, 1.0, y) * .8
    w["Chest"] -= shrug

    s = (side - ELBOW) @ HAND_AXIS
    bend, end = smooth(-.11, .11, s), smooth(.005, .05, (side - WRIST) @ HAND_AXIS)
    knee, ankle = smooth(KNEE[1] + .10, KNEE[1] - .09, y), smooth(ANKLE[1] + .075, ANKLE[1] + .015, y)
    left = smooth(-.05, .05, p[:, 0])
    for name, here in (("L", left), ("R", 1 - left)):
        w[f"Shoulder_{name}"] += shrug * here
        w[f"Arm_{name}"] += in_arm * here * (1 - bend)
        w[f"Forearm_{name}"] += in_arm * here * bend * (1 - end)
        w[f"Hand_{name}"] += in_arm * here * bend * end
        w[f"Leg_{name}"] += in_leg * here * (1 - knee)
        w[f"Shin_{name}"] += in_leg * here * knee * (1 - ankle)
        w[f"Foot_{name}"] += in_leg * here * knee * ankle
    return np.stack([w[name] for name in NAMES], -1)


def only(name):
    """Weights for parts that one bone carries."""
    def all_of_it(p):
        w = np.zeros((len(p), len(NAMES)))
        w[:, NAMES.index(name)] = 1
        return w
    return all_of_it
