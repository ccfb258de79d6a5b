"""Trunk, arms and legs; hands with four stubby fingers and a thumb; feet with toes."""
import numpy as np
import figure
from field import blend, common, egg, limb, mesh, plane, smooth
from head import SKIN_PLAIN, SKIN_ROSY
from part import Part, from_points, strip

ALONG, THUMB, BACK = figure.HAND_AXIS, figure.PALM_THUMB, figure.PALM_BACK


SIZE = 1.24                                # big hands read from afar


def hand_point(along, thumb, back):
    return figure.WRIST + SIZE * (along * ALONG + thumb * THUMB + back * BACK)


FRAME = np.stack([ALONG, THUMB, BACK], -1)
FINGERS = [(.062, .205, .030), (.022, .222, .031), (-.020, .216, .030), (-.058, .190, .027)]


def finger_lines():
    return [(hand_point(.10, .85 * side, .004), hand_point(length, side * 1.05, -.022), r) for side, length, r in FINGERS]


thumb = limb(hand_point(.035, .050, -.012), hand_point(.105, .118, -.030), .034 * SIZE, .031 * SIZE)
palm = blend(.05, egg(hand_point(.075, .002, 0), np.array([.080, .086, .052]) * SIZE, FRAME),
             egg(hand_point(-.004, 0, 0), [.070, .088, .086], FRAME))
fingers = [limb(a, b, r * SIZE, r * SIZE * .97) for a, b, r in finger_lines()]
hand = blend(.022, palm, blend(.008, *fingers), thumb)


def hand_weights(p):
    w = np.zeros((len(p), len(figure.NAMES)))
    along = (p - figure.WRIST) @ ALONG
    in_thumb = smooth(-.026, .026, np.min([f(p) for f in fingers], 0) - thumb(p)) * smooth(.04, .085, (p - figure.WRIST) @ THUMB)
    curl = smooth(.105, .205, along) * (1 - in_thumb)
    for name, share in (("Thumb_L", in_thumb), ("Fingers_L", curl), ("Hand_L", 1 - in_thumb - curl)):
        w[:, figure.NAMES.index(name)] = share
    return w


toes = [([.128, .050, .215], .043), ([.176, .042, .225], .034), ([.215, .040, .213], .031), ([.249, .037, .192], .028), ([.277, .035, .164], .025)]
foot = common(.03, blend(.018, blend(.06, egg([.190, .070, .095], [.098, .070, .145]), egg([.185, .075, -.015], [.088, .085, .09])),
                         *[egg(c, [r, r, r * 1.15]) for c, r in toes]), plane([0, 0, 0], [0, -1, 0]))


def rosy(tint):
    return np.array(SKIN_PLAIN) + (np.array(SKIN_ROSY) - SKIN_PLAIN) * tint[:, None]


def hands_and_feet():
    low = np.minimum(figure.WRIST, hand_point(.3, 0, 0)) - .19
    high = np.maximum(figure.WRIST, hand_point(.3, 0, 0)) + .19
    p, n, t = mesh(hand, low, high, .0235, normal_step=.004)
    tips = np.max([smooth(.055, .025, np.linalg.norm(p - b, axis=-1)) for _, b, _ in finger_lines()], 0)
    parts = Part("SkinParts", p, n, t, rosy(.45 * tips), hand_weights(p)).both()
    p, n, t = mesh(foot, [.05, -.05, -.15], [.35, .20, .32], .028, normal_step=.005)
    tips = np.max([smooth(.05, .02, np.linalg.norm(p - c, axis=-1)) for c, _ in toes], 0)
    return parts + Part("SkinParts", p, n, t, rosy(.45 * tips), figure.only("Foot_L")(p)).both()


def coin():
    """A gold coin with a thick rim, for tossing."""
    middle = np.array(figure.BONES["Coin"][1])
    line = [(-.016, 0.001), (-.016, .058), (-.026, .068), (-.026, .084), (0, .092), (.026, .084), (.026, .068), (.016, .058), (.016, .001)]
    a = np.arange(20) / 20 * 2 * np.pi
    p = np.concatenate([middle + np.stack([r * np.cos(a), r * np.sin(a), np.full(20, z)], -1) for z, r in line])
    return [from_points("GoldGloss", p, strip(np.arange(len(p)).reshape(-1, 20)), weights=figure.only("Coin")(p))]


def trunk():
    """Slimmer where every set of clothes covers it, and open where none shows it."""
    slim = lambda p: -.035 * smooth(.30, .40, p[:, 1]) * smooth(1.12, .98, p[:, 1]) * smooth(.42, .28, np.abs(p[:, 0]))
    p, n, t = mesh(lambda p: figure.body(p) - slim(p), [-.95, .02, -.45], [.95, 1.40, .45], .058)
    hidden = (p[:, 1] > .47) & (p[:, 1] < 1.0) & (np.abs(p[:, 0]) < .30)
    t = t[~hidden[t].all(1)]
    return [Part("Skin", p, n, t, np.tile(SKIN_PLAIN, (len(p), 1)))]
