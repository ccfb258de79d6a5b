"""All movements of the baby: name: Clip. Unless said otherwise a clip begins and ends standing at ease."""
import numpy as np
from motion import Clip, blink, breath, pose, swap, wobble
from poses import *


def act(length, *keys, layers=(), **more):
    """From ease to ease over some poses. hold(...) gives two keys; back at ease a moment before the end."""
    flat = [k for key in keys for k in (key if isinstance(key, list) else [key])]
    return Clip(length, (0, EASE), (.06, EASE), *flat, (length - .22, EASE), layers=[breath, *layers], **more)


def hold(start, end, *poses, ease="soft", **changes):
    """Arrives at start, stays until end."""
    p = pose(*poses, **changes)
    return [(start, p, ease), (end, p)]


def loop(length, *keys, layers=(), **more):
    """Poses at even distances, round and round."""
    keys = [(i * length / len(keys), k) for i, k in enumerate(keys)]
    return Clip(length, *keys, loop=True, layers=[breath, *layers], **more)


def beat(*poses, layers=(), length=2, **more):
    """A dance step; the poses are reached on the beat or between two."""
    return loop(length, *[pose(SMILE, p) for p in poses], layers=layers, **more)


def bounce(deep=.05, times=2):
    """Knees that give on every beat."""
    return wobble("hips", (0, -deep, 0), times, phase=.25)


IDLE = {
    "idle_0": loop(4, EASE, layers=[blink(1.4, 3.3)]),
    "idle_1": Clip(4, (0, EASE), (.5, pose(head=(-2, -22, -4), eyes=(-14, 2), chest=(0, -5, 0))), (1.5, pose(head=(-2, -24, -4), eyes=(-14, 4), chest=(0, -5, 0))),
                   (2.1, pose(head=(-4, 20, 4), eyes=(14, 6), chest=(0, 5, 0))), (3.1, pose(head=(-4, 22, 5), eyes=(12, 6), chest=(0, 5, 0))), (3.7, EASE),
                   loop=True, layers=[breath, blink(.35, 1.85, 3.5)]),
    "idle_2": Clip(4, (0, EASE), (1, pose(lean(1), head=(0, 0, -6), eyes=(4, 0))), (1.6, pose(lean(1), head=(0, 4, -7))), (2.6, pose(lean(-1), head=(0, 0, 6))),
                   (3.2, pose(lean(-1), head=(0, -4, 7))), (3.95, EASE), loop=True, layers=[breath, blink(.9, 2.9)]),
    "idle_3": Clip(4, (0, EASE), (.7, pose(BEHIND)), (1.2, pose(BEHIND, TIPTOE, SMILE, head=(-5, 0, 5))), (1.6, pose(BEHIND, SMILE)),
                   (2.1, pose(BEHIND, TIPTOE, SMILE, head=(-5, 0, -5))), (2.5, pose(BEHIND, SMILE)), (3.2, pose(BEHIND)), (3.9, EASE), loop=True, layers=[breath, blink(.5, 2.7)]),
}

ATTENTIVE = pose(Surprised=.30)
LISTEN = {
    "listen_0": loop(3, pose(ATTENTIVE, TO_EAR_L, head=(5, -8, -13), chest=(6, -4, -5)), pose(ATTENTIVE, TO_EAR_L, head=(7, -8, -15), chest=(9, -4, -6)), layers=[blink(2.1)]),
    "listen_1": loop(3, pose(ATTENTIVE, TO_EAR_R, head=(5, 8, 13), chest=(6, 4, 5)), pose(ATTENTIVE, TO_EAR_R, head=(7, 8, 15), chest=(9, 4, 6)), layers=[blink(1.2)]),
    "listen_2": loop(3, pose(ATTENTIVE, TO_EAR_L, TO_EAR_R, chest=(8, 0, 0), head=(2, 0, 4)), pose(ATTENTIVE, TO_EAR_L, TO_EAR_R, chest=(12, 0, 0), head=(0, 0, -4)), layers=[blink(1.6)]),
    "listen_3": loop(4, pose(head=(-2, 0, 14), eyes=(0, 4), Surprised=.2), pose(head=(-2, 0, 15), eyes=(0, 4), Surprised=.2),
                     pose(head=(-2, 0, -14), eyes=(0, 4), Surprised=.2), pose(head=(-2, 0, -15), eyes=(0, 4), Surprised=.2), layers=[blink(.9, 2.9)]),
    "listen_4": loop(3, pose(CROUCH, ATTENTIVE, hand=(.30, .50, .30), palm=(0, -1, -.4), elbow=(1, 0, 0), head=(-20, 0, 5)),
                     pose(CROUCH, ATTENTIVE, hand=(.30, .50, .30), palm=(0, -1, -.4), elbow=(1, 0, 0), head=(-22, 0, -5)), layers=[blink(2.2)]),
    "listen_5": loop(4, pose(TO_MOUTH_R, hand_R=(.13, 1.32, .60), curl_R=.7, head=(2, 10, 8), eyes=(8, 12)),
                     pose(TO_MOUTH_R, hand_R=(.13, 1.32, .60), curl_R=.7, head=(0, -8, -6), eyes=(-8, 12)), layers=[blink(.4, 2.4)]),
    "listen_6": loop(3, pose(CLASPED, SMILE, head=(0, 0, 9), chest=(0, 0, 3)), pose(CLASPED, SMILE, head=(-3, 0, -9), chest=(0, 0, -3)), layers=[blink(1.4)]),
    "listen_7": loop(2, pose(HIPS_HANDS, head=(-4, 0, 0), Smile=.4), pose(HIPS_HANDS, head=(12, 0, 0), Smile=.4), pose(HIPS_HANDS, head=(-4, 0, 0), Smile=.4),
                     pose(HIPS_HANDS, head=(12, 0, 0), Smile=.4), layers=[blink(.7)]),
    "listen_8": loop(4, pose(BEHIND, lean(1), ATTENTIVE, head=(4, 8, -8)), pose(BEHIND, TIPTOE, ATTENTIVE, head=(4, 0, 0), chest=(8, 0, 0)),
                     pose(BEHIND, lean(-1), ATTENTIVE, head=(4, -8, 8)), pose(BEHIND, TIPTOE, ATTENTIVE, head=(4, 0, 0), chest=(8, 0, 0)), layers=[blink(1.1, 3.1)]),
    "listen_9": loop(3, pose(ON_CHEEKS, ATTENTIVE, head=(2, 0, 8)), pose(ON_CHEEKS, ATTENTIVE, Smile=.5, head=(4, 0, -8)), layers=[blink(1.9)]),
}

TALK = {
    "talk_0": loop(2, pose(OPEN_HANDS, head=(0, 6, 5)), pose(PALMS_UP, hand_L=(.64, 1.12, .40), hand_R=(.46, .84, .40), head=(-3, 4, 7)),
                   pose(OPEN_HANDS, head=(0, -6, -5)), pose(PALMS_UP, hand_R=(.64, 1.12, .40), hand_L=(.46, .84, .40), head=(-3, -4, -7)), layers=[blink(1.1)]),
    "talk_1": loop(2, pose(HIPS_HANDS, hand_R=(.50, 1.24, .52), palm_R=(-.6, 0, .8), curl_R=.35, head=(-2, 0, -4)), pose(HIPS_HANDS, hand_R=(.44, 1.00, .62), palm_R=(-.6, 0, .8), curl_R=.35, head=(7, 0, 2)),
                   pose(HIPS_HANDS, hand_R=(.50, 1.24, .52), palm_R=(-.6, 0, .8), curl_R=.35, head=(-2, 0, 4)), pose(HIPS_HANDS, hand_R=(.44, 1.00, .62), palm_R=(-.6, 0, .8), curl_R=.35, head=(7, 0, -2)), layers=[blink(.6)]),
    "talk_2": loop(2, pose(ARMS_WIDE, hand=(.74, 1.05, .36), palm=(-.4, .3, 1), chest=(-5, 0, 0), head=(-6, 0, 0), Surprised=.4), pose(CLASPED, head=(4, 0, 0), chest=(4, 0, 0)), layers=[blink(1.4)]),
    "talk_3": loop(2, pose(hand_L=(.58, 1.15, .46), palm_L=(-.2, 1, .2), curl_L=0, head=(0, 10, -6), chest=(0, 6, 0)), pose(hand_L=(.46, .95, .50), palm_L=(-.2, 1, .2), curl_L=0, head=(4, 6, -2), chest=(0, 6, 0)),
                   pose(hand_R=(.58, 1.15, .46), palm_R=(-.2, 1, .2), curl_R=0, head=(0, -10, 6), chest=(0, -6, 0)), pose(hand_R=(.46, .95, .50), palm_R=(-.2, 1, .2), curl_R=0, head=(4, -6, 2), chest=(0, -6, 0)), layers=[blink(.5)]),
    "talk_4": loop(2, pose(FISTS_UP, hand=(.48, 1.12, .42), head=(-4, 0, 0), Smile=.5), pose(FISTS_UP, hand=(.44, .94, .46), head=(6, 0, 0), chest=(4, 0, 0), Smile=.5),
                   pose(FISTS_UP, hand=(.48, 1.12, .42), head=(-4, 0, 6), Smile=.5), pose(FISTS_UP, hand=(.44, .94, .46), head=(6, 0, -6), chest=(4, 0, 0), Smile=.5), layers=[blink(1.2)]),
    "talk_5": loop(2, pose(PALMS_UP, hand=(.62, 1.12, .30), shrug=(20, 0), head=(0, 0, 10)), pose(PALMS_UP, hand=(.52, .92, .36), head=(3, 0, 4)),
                   pose(PALMS_UP, hand=(.62, 1.12, .30), shrug=(20, 0), head=(0, 0, -10)), pose(PALMS_UP, hand=(.52, .92, .36), head=(3, 0, -4)), layers=[blink(.8)]),
    "talk_6": loop(2, pose(hand_R=(.62, 1.40, .40), palm_R=(-.3, 0, 1), curl_R=.1, hand_L=(.36, .86, .42), palm_L=(0, .5, -.8), head=(-4, -6, 4)),
                   pose(hand_R=(.82, 1.30, .32), palm_R=(-.3, 0, 1), curl_R=0, hand_L=(.36, .86, .42), palm_L=(0, .5, -.8), head=(-2, -8, -6)), layers=[blink(1.3), wobble("head", (3, 0, 0), 2)]),
    "talk_7": loop(2, pose(BELLY_HANDS, head=(-4, 0, 6)), pose(OPEN_HANDS, chest=(-3, 0, 0), head=(2, 0, -2)), pose(BELLY_HANDS, head=(-4, 0, -6)), pose(OPEN_HANDS, chest=(-3, 0, 0), head=(2, 0, 2)), layers=[blink(.9)]),
    "talk_8": loop(2, pose(lean(1), hand_L=(.75, 1.25, .25), palm_L=(0, .6, .8), curl_L=0, head=(-2, 8, -8), Smile=.4), pose(EASE, head=(4, 0, 0), hand=(.40, .85, .44)),
                   pose(lean(-1), hand_R=(.75, 1.25, .25), palm_R=(0, .6, .8), curl_R=0, head=(-2, -8, 8), Smile=.4), pose(EASE, head=(4, 0, 0), hand=(.40, .85, .44)), layers=[blink(1.5)]),
    "talk_9": loop(2, pose(hand=(.34, 1.02, .56), palm=(-.3, 0, 1), curl=.1, chest=(8, 0, 0), head=(-6, 0, 5), Surprised=.5), pose(hand=(.50, 1.14, .50), palm=(-.3, 0, 1), curl=0, chest=(4, 0, 0), head=(-2, 0, 0), Surprised=.5),
                   pose(hand=(.34, 1.02, .56), palm=(-.3, 0, 1), curl=.1, chest=(8, 0, 0), head=(-6, 0, -5), Surprised=.5), pose(hand=(.50, 1.14, .50), palm=(-.3, 0, 1), curl=0, chest=(4, 0, 0), head=(-2, 0, 0), Surprised=.5), layers=[blink(.7)]),
}


def shake(start, end, up=.02, lean=4):
    """The whole trunk shakes with laughing."""
    return [wobble("hips", (0, up, 0), 5, start, end), wobble("chest", (lean, 0, 0), 5, start, end), wobble("head", (lean, 0, 0), 5, start, end, .2)]


SNEEZE = pose(Blink=1, MouthOpen=.25, MouthO=.7, chest=(26, 0, 0), head=(14, 0, 0), hips=(0, -.07, -.05), hand=(.74, .80, -.22), palm=(0, 0, 1), curl=0, toe=(10, 0))
COIN = np.array([-.30, 1.02, .60])
COIN_HAND = pose(hand_R=(.30, .92, .58), palm_R=(-.1, 1, 0), curl_R=.1, elbow_R=(1, -.4, -.2))

ACTIONS = {
    # laugh
    0: act(3, hold(.45, 1.4, LAUGH, BELLY_HANDS, chest=(-9, 0, 0), head=(-13, 0, 5)), hold(1.7, 2.4, LAUGH, BELLY_HANDS, chest=(10, 0, 0), head=(-4, 0, -6)), layers=shake(.35, 2.5)),
    # sneeze
    1: act(3, hold(.6, .8, pose(Blink=.6, MouthO=.5), chest=(-8, 0, 0), head=(-14, 0, 0), hand=(.42, .95, .40)), (1.25, pose(Blink=.9, MouthOpen=.6, chest=(-16, 0, 0), head=(-24, 0, 0), hand=(.36, 1.08, .42), shrug=(20, 0))),
           (1.38, pose(SNEEZE), "fall"), (1.62, pose(SNEEZE, hips=(0, -.09, -.07))),
           hold(1.9, 2.1, WOW, chest=(4, 0, 0), MouthO=.3), hold(2.35, 2.6, SMILE, head=(0, 0, 8)), layers=[blink(2.0)]),
    # peek-a-boo
    2: act(3.6, hold(.45, 1.5, OVER_EYES, Smile=.5, head=(6, 0, 0)), hold(1.68, 2.0, LAUGH, ARMS_WIDE, hand=(.80, 1.50, .32), HappyEyes=0, Surprised=.8, head=(-6, 0, 0), chest=(6, 0, 0), ease="fast"),
           hold(2.2, 3.1, LAUGH, ARMS_WIDE, hand=(.76, 1.42, .32), head=(-6, 0, 6)), layers=[wobble("head", (0, 0, 5), 1.5, .5, 1.5), wobble("hips", (0, .02, 0), 4, 2.1, 3.1)]),
    # coin toss
    3: act(3.4, (.42, pose(COIN_HAND, curl_R=.8)), (.45, pose(COIN_HAND, curl_R=.8, coin_out=1, coin=COIN)), (.62, pose(COIN_HAND, hand_R=(.30, .84, .60), hips=(0, -.05, 0), coin_out=1, coin=COIN - [0, .08, 0])),
           (.80, pose(COIN_HAND, hand_R=(.30, 1.14, .58), thumb_R=-1, head=(-10, 0, 0), eyes=(-4, 10), coin_out=1, coin=COIN + [0, .22, 0], coin_flip=120), "fast"),
           (1.22, pose(WOW, COIN_HAND, MouthO=.5, head=(-20, 0, 0), eyes=(-4, 16), coin_out=1, coin=COIN + [.02, 1.28, .06], coin_flip=900), "rise"),
           (1.62, pose(SMILE, COIN_HAND, hand_R=(.30, 1.00, .60), head=(2, -4, 0), eyes=(-6, -8), coin_out=1, coin=COIN + [0, .08, 0], coin_flip=1710), "fall"),
           (1.72, pose(SMILE, COIN_HAND, hand_R=(.30, .84, .58), curl_R=.9, hips=(0, -.04, 0), head=(10, -4, 0), eyes=(-6, -12), coin_out=1, coin=COIN - [0, .08, 0], coin_flip=1710)),
           (1.95, pose(SMILE, COIN_HAND, curl_R=.9, coin_out=1, coin=COIN, coin_flip=1710)), (1.98, pose(SMILE, COIN_HAND, curl_R=.9, coin_flip=1710)),
           hold(2.25, 2.85, GRIN, hand_R=(.62, 1.34, .42), palm_R=(0, 0, -1), curl_R=1, head=(-4, 0, -8), coin_flip=1710)),
    # yawn
    4: act(3.8, hold(.5, .7, pose(Blink=.5), head=(6, 0, 5)), hold(1.3, 2.1, pose(Blink=1, MouthOpen=1, MouthO=.3), TO_MOUTH_R, hand_R=(.14, 1.36, .78), hand_L=(.62, 1.58, .10), palm_L=(0, 0, 1), curl_L=.8, shrug_L=(18, 0), elbow_L=(1, 0, 0), chest=(-10, 0, 4), head=(-16, 0, 4)),
           hold(2.6, 3.0, pose(Blink=.6), chest=(8, 0, 0), head=(12, 0, -4)), hold(3.2, 3.35, SMILE), layers=[blink(3.15)]),
    # clap
    5: act(2.8, hold(.4, 2.3, LAUGH, CLASPED, MouthOpen=.4, hand=(.16, 1.04, .52)), layers=[wobble("hand_L", (.12, 0, 0), 3.5, .4, 2.4, .25), wobble("hand_R", (.12, 0, 0), 3.5, .4, 2.4, .25), wobble("hips", (0, .02, 0), 3.5, .4, 2.4), wobble("head", (0, 0, 6), 1.75, .4, 2.4)]),
    # hop
    6: act(2.4, (.35, pose(CROUCH, SMILE, hand=(.45, .55, -.15))), (.62, pose(LAUGH, ARMS_UP, HappyEyes=0, root=(0, .42, 0), squash=.08, foot=(0, .06, 0), toe=(30, 0)), "rise"), (.90, pose(SMILE, hand=(.7, 1.1, .1), squash=.05), "fall"),
           (1.0, pose(CROUCH, SMILE, squash=-.10)), (1.15, pose(CROUCH, SMILE)), (1.42, pose(LAUGH, ARMS_UP, root=(0, .42, 0), squash=.08, foot=(0, .06, 0), toe=(30, 0)), "rise"), (1.70, pose(GRIN, hand=(.7, 1.1, .1), squash=.05), "fall"), (1.8, pose(CROUCH, GRIN, squash=-.10)), (2.05, GRIN)),
    # blow a kiss
    7: act(3, hold(.5, 1.1, TO_MOUTH_R, pose(Blink=1, MouthO=.45), head=(4, 0, 0)), (1.35, pose(MouthO=.6, Blink=.2, hand_R=(.28, 1.28, .86), palm_R=(0, 1, .3), curl_R=0, chest=(8, 0, 0), head=(-4, 0, 0))),
           hold(1.8, 2.5, GRIN, hand_R=(.66, 1.30, .55), palm_R=(0, 1, .4), curl_R=0, head=(-2, 0, 9), chest=(0, 0, 4))),
    # wave
    8: act(2.8, hold(.4, 2.3, SMILE, WAVE_R, chest=(0, 0, 5), head=(0, 0, -9)), layers=[wobble("hand_R", (.13, -.03, 0), 2.5, .4, 2.3), wobble("bend_R", (0, 18), 2.5, .4, 2.3, -.1), wobble("head", (0, 0, 3), 2.5, .4, 2.3)]),
    # spin
    9: act(2.8, (.35, pose(SMILE, chest=(0, -25, 0), hand_L=(.3, .9, .5), hand_R=(.7, .9, -.1), hips=(0, -.06, 0))), (1.15, pose(LAUGH, ARMS_WIDE, TIPTOE, spin=(0, 360, 0))), (1.3, pose(LAUGH, ARMS_WIDE, TIPTOE, spin=(0, 360, 0))), (1.6, pose(GRIN, ARMS_UP, lean(1), spin=(0, 360, 0))), (2.3, pose(GRIN, ARMS_UP, lean(1), spin=(0, 360, 0))), (2.58, pose(spin=(0, 360, 0)))),
    # tickles itself
    10: act(2.8, hold(.4, 2.2, LAUGH, BELLY_HANDS, hand=(.26, .76, .42), head=(6, 0, 0), chest=(8, 0, 0)), layers=[*shake(.4, 2.3), wobble("hand_L", (.05, .04, 0), 5, .4, 2.2), wobble("hand_R", (.05, -.04, 0), 5, .4, 2.2), wobble("tilt", (0, 0, 6), 2.5, .4, 2.2)]),
    # hides
    11: act(3.4, hold(.5, 1.5, CROUCH, ON_HEAD, SHUT, hips=(0, -.19, -.05), chest=(24, 0, 0), head=(12, 0, 0)), hold(1.9, 2.2, CROUCH, ON_HEAD, pose(Surprised=.5), chest=(18, 0, 0), head=(-12, -14, 0), eyes=(-14, 4)), hold(2.45, 2.7, CROUCH, ON_HEAD, pose(Surprised=.5), chest=(18, 0, 0), head=(-12, 14, 0), eyes=(14, 4)), (3.0, SMILE), layers=[wobble("hips", (.008, 0, 0), 8, .6, 1.5), blink(2.32)]),
    # dizzy
    12: act(3.6, (.4, pose(lean(-1), Surprised=.4, head=(0, 0, 14))), (.9, pose(lean(1, 1.6), MouthO=.5, Surprised=.4, head=(6, 0, -16), hand=(.66, .95, .1))), (1.4, pose(lean(-1, 1.6), MouthO=.5, Blink=.4, head=(-6, 0, 18), hand=(.70, 1.0, .1))), (1.9, pose(lean(1, 1.4), MouthO=.5, Blink=.4, head=(6, 0, -16), hand=(.66, .95, .1))), (2.4, pose(lean(-1, .8), Blink=.3, head=(0, 0, 10))), hold(2.8, 3.1, ON_HEAD, SMILE),
             layers=[wobble("eyes", (14, 0), 1.6, .4, 2.6), wobble("eyes", (0, 14), 1.6, .4, 2.6, .25)]),
    # stretches
    13: act(3.2, (.4, pose(CROUCH, SHUT, hand=(.3, .8, .4), curl=1)), hold(1.1, 2.0, ARMS_UP, TIPTOE, SHUT, hand=(.84, 1.86, .0), curl=1, squash=.05, chest=(-12, 0, 0), head=(-16, 0, 0), MouthO=.4), (2.5, pose(GRIN, chest=(6, 0, 0), hips=(0, -.04, 0))), layers=[wobble("hand_L", (.015, .01, 0), 9, 1.1, 2.0), wobble("hand_R", (.015, .01, 0), 9, 1.1, 2.0)]),
    # laughs out loud after repeating what it heard
    14: act(3.2, hold(.3, .5, WOW, ON_CHEEKS), hold(.8, 1.7, LAUGH, BELLY_HANDS, MouthOpen=1, chest=(-10, 0, 0), head=(-14, 0, 0)), hold(2.0, 2.6, LAUGH, hand_L=(.2, .74, .44), palm_L=(0, 0, -1), hand_R=(.42, 1.05, .62), palm_R=(-.6, 0, .6), curl_R=.5, chest=(10, 0, 0), head=(-6, 0, 8)), layers=shake(.7, 2.7, .025, 5)),
    # a little jig
    15: act(3, (.3, pose(HIPS_HANDS, SMILE, hips=(0, -.05, 0))), *[(.3 + .25 * (i + 1), pose(HIPS_HANDS, LAUGH, lean(1 if i % 2 else -1), step(-1 if i % 2 else 1, .20, .10, .16), hips=((.08 if i % 2 else -.08), .04, 0), head=(0, 0, -10 if i % 2 else 10), MouthOpen=.4)) for i in range(8)]),
    # surprise
    16: act(2.6, (.3, pose(hips=(0, -.05, 0), Blink=.5)), hold(.5, 1.3, WOW, hand=(.62, 1.20, .34), palm=(0, 0, 1), curl=0, thumb=-.6, chest=(-10, 0, 0), head=(-8, 0, 0), squash=.05, shrug=(16, 0), ease="fast"), hold(1.6, 2.1, ON_CHEEKS, GRIN, head=(2, 0, 8)), layers=[blink(.95)]),
    # looks down at itself
    17: act(3.2, hold(.5, 1.1, hand=(.52, .82, .34), palm=(-.4, 1, .2), curl=0, chest=(10, 0, 0), head=(26, 0, 0), eyes=(0, -14), Surprised=.3), 
             hold(1.4, 2.0, lean(1), hand=(.46, .80, .36), palm=(-.4, 1, .2), curl=0, chest=(12, 18, 0), head=(24, 12, 0), eyes=(8, -14), Surprised=.3), hold(2.3, 2.8, GRIN, CLASPED, head=(-4, 0, 8))),
    # turns round proudly
    18: act(3.6, (.35, pose(HIPS_HANDS, SMILE, chest=(0, -14, 0))), (1.0, pose(HIPS_HANDS, SMILE, spin=(0, 150, 0), chest=(-5, 20, 0), head=(-6, 40, 0))), (1.5, pose(HIPS_HANDS, SMILE, spin=(0, 185, 0), chest=(-5, 20, 0), head=(-6, 55, 0))), (2.2, pose(HIPS_HANDS, GRIN, spin=(0, 360, 0), chest=(-6, 0, 0), head=(-8, 0, 0))), (2.9, pose(HIPS_HANDS, GRIN, spin=(0, 360, 0), chest=(-8, 0, 4), head=(-8, 0, -6))), (3.38, pose(spin=(0, 360, 0)))),
    # thumbs up
    19: act(2.6, (.3, pose(hand_R=(.36, .84, .40), curl_R=1, palm_R=(-1, 0, 0), hips=(0, -.03, 0))), hold(.55, 2.1, THUMB_UP_R, SMILE, head=(-2, 0, -8), chest=(0, 8, 0)), layers=[wobble("hand_R", (0, .025, 0), 3, .6, 1.4), blink(1.3)]),
    # admires its sleeves
    20: act(3.4, hold(.5, 1.2, hand_L=(.60, 1.12, .46), palm_L=(0, -1, 0), curl_L=0, head=(10, 26, -6), eyes=(12, -8), Smile=.6), hold(1.6, 2.3, hand_R=(.60, 1.12, .46), palm_R=(0, -1, 0), curl_R=0, head=(10, -26, 6), eyes=(-12, -8), Smile=.6), hold(2.6, 3.0, GRIN, hand=(.50, 1.10, .52), palm=(0, -1, 0), curl=0, head=(0, 0, 6))),
    # giggles behind its hands
    21: act(2.8, hold(.4, 2.2, GRIN, pose(TO_MOUTH_R, swap(TO_MOUTH_R), hand=(.10, 1.40, .72)), head=(8, 0, 8), chest=(6, 0, 0)), layers=[wobble("hips", (0, .014, 0), 5, .4, 2.3), wobble("shrug_L", (8, 0), 5, .4, 2.3), wobble("shrug_R", (8, 0), 5, .4, 2.3), wobble("head", (0, 0, 4), 2.5, .4, 2.3)]),
    # jumps for joy
    22: act(2.4, *[k for i in range(3) for k in ((.25 + .55 * i, pose(CROUCH, SMILE, FISTS_UP, squash=-.06)), (.50 + .55 * i, pose(LAUGH, ARMS_UP, root=(0, .28, 0), squash=.06, toe=(28, 0)), "rise"))], (1.85, pose(CROUCH, GRIN, squash=-.07)), (2.0, GRIN)),
    # strikes a pose
    23: act(3, hold(.5, 1.2, HIPS_HANDS, SMILE, lean(1), pose(hand_R=(.72, 1.62, .06), palm_R=(0, 0, 1), curl_R=.1, elbow_R=(1, 0, 0)), head=(-6, 0, 10)), hold(1.6, 2.4, HIPS_HANDS, GRIN, lean(-1), pose(hand_L=(.72, 1.62, .06), palm_L=(0, 0, 1), curl_L=.1, elbow_L=(1, 0, 0)), head=(-6, 0, -10))),
    # ta-da and a bow
    24: act(3.2, hold(.45, 1.2, LAUGH, ARMS_UP, HappyEyes=0, hand=(.80, 1.36, .28), chest=(-8, 0, 0), head=(-6, 0, 0), MouthOpen=.6), hold(1.65, 2.1, SHUT, SMILE, hand_R=(.10, .80, .42), palm_R=(0, 0, -1), hand_L=(.80, 1.0, -.05), palm_L=(0, 1, 0), chest=(32, 0, 0), head=(-6, 0, 0), hips=(0, -.04, -.08)), hold(2.5, 2.75, SMILE)),
    # shows its muscles
    25: act(3, hold(.5, 1.3, FISTS_UP, SMILE, hand=(.76, 1.36, .16), chest=(-6, 0, 0), head=(-4, -14, 6), eyes=(-12, 0)), hold(1.6, 2.4, FISTS_UP, GRIN, hand=(.76, 1.40, .16), chest=(-8, 0, 0), head=(-6, 10, -6)), layers=[wobble("hand_L", (.012, .012, 0), 9, .5, 2.4), wobble("hand_R", (.012, .012, 0), 9, .5, 2.4)]),
    # flies like a plane
    26: act(3.6, hold(.5, .7, ARMS_WIDE, LAUGH, HappyEyes=0, chest=(24, 0, 0), head=(-22, 0, 0), MouthOpen=.4), (1.2, pose(ARMS_WIDE, SMILE, step(1, .16, 0, -.22), spin=(0, 30, 0), tilt=(0, 0, 14), chest=(26, 0, 8), head=(-24, 0, -6))), (1.9, pose(ARMS_WIDE, LAUGH, step(-1, .16, 0, -.22), spin=(0, -30, 0), tilt=(0, 0, -14), chest=(26, 0, -8), head=(-24, 0, 6), HappyEyes=0)), (2.6, pose(ARMS_WIDE, SMILE, step(1, .16, 0, -.22), spin=(0, 25, 0), tilt=(0, 0, 12), chest=(26, 0, 8), head=(-24, 0, -6))), (3.1, pose(ARMS_WIDE, GRIN))),
    # sits down with a bump
    27: act(3.8, (.35, pose(Surprised=.7, chest=(-8, 0, 0), hand=(.75, 1.1, .1), hips=(0, -.03, -.05))), (.60, pose(SITTING, WOW, hand=(.80, 1.0, .2), squash=-.08), "fall"), hold(.8, 1.3, SITTING, WOW, hand=(.48, .40, .12), head=(0, 0, 0)), hold(1.6, 2.7, SITTING, LAUGH, hand=(.34, .74, .46), head=(-6, 0, 8)), (3.15, pose(CROUCH, SMILE, hand=(.3, .45, .3))), layers=[blink(1.0), *shake(1.6, 2.7, 0, 4)]),
    # scratches its head
    28: act(3, hold(.5, 2.1, pose(hand_R=(.66, 2.08, .22), with_head_R=1, palm_R=(-1, -.6, -.2), curl_R=.45, elbow_R=(1, 0, .1), shrug_R=(16, 0)), head=(4, 6, 10), eyes=(10, 14), MouthO=.25), (2.5, pose(SMILE, head=(-4, 0, -4))), layers=[wobble("hand_R", (.06, 0, .02), 4.5, .6, 2.1), blink(1.4)]),
    # nods off and wakes
    29: act(4, hold(.6, .8, pose(Blink=.5), head=(8, 0, 4)), hold(1.4, 2.1, SHUT, head=(26, 0, 10), chest=(10, 0, 4), hand=(.40, .48, .10)), hold(2.3, 2.7, pose(Surprised=1, MouthO=.4), head=(-8, 0, 0), hand=(.58, .85, .2), shrug=(10, 0), ease="fast"), hold(3.05, 3.4, SMILE, head=(0, 0, 7)), layers=[blink(2.85)]),
}

TOUCH = {
    "face_0": act(2, hold(.3, 1.4, GRIN, ON_HEAD, chest=(4, 0, 0), head=(10, 0, 8), hips=(0, -.05, 0)), layers=[wobble("head", (0, 0, 5), 3, .3, 1.5)]),
    "face_1": act(2, hold(.22, .7, WOW, head=(-14, 0, 0), eyes=(0, 16), ease="fast"), hold(.95, 1.5, GRIN, ON_CHEEKS, head=(4, 0, -9))),
    "face_2": act(2.2, hold(.3, 1.5, pose(Blink=1, MouthO=.5), head=(8, 0, 0), shrug=(18, 0), hand=(.40, .85, .38)), (1.8, GRIN), layers=[wobble("head", (0, 16, 0), 4, .35, 1.5)]),
    "body_0": act(2.2, hold(.25, 1.7, LAUGH, BELLY_HANDS, chest=(20, 0, 0), head=(-14, 0, 6), hips=(0, -.07, -.06)), layers=shake(.25, 1.7, .025)),
    "body_1": act(2.4, (.3, pose(LAUGH, BELLY_HANDS, hips=(0, .03, -.12), root=(0, .12, 0), chest=(16, 0, 0), head=(-10, 0, 0)), "fast"), hold(.6, 1.8, LAUGH, BELLY_HANDS, chest=(6, 0, 0), head=(-8, 0, -6)), layers=[wobble("tilt", (0, 0, 9), 3, .4, 1.9), wobble("chest", (0, 0, -12), 3, .4, 1.9)]),
    "body_2": act(2.4, hold(.35, .9, LAUGH, BELLY_HANDS, step(1, .18, .02, .12), lean(-1), head=(-10, 0, 12)), hold(1.2, 1.8, LAUGH, BELLY_HANDS, step(-1, .18, .02, .12), lean(1), head=(-10, 0, -12)), layers=shake(.3, 1.9)),
}

L, R = 1, -1
DANCE = {
    # side to side, arms swinging
    "dance_0": beat(pose(lean(L, 1.5), hand_L=(.72, 1.30, .25), hand_R=(.42, .80, .36), head=(0, 0, -9)), pose(lean(R, 1.5), hand_R=(.72, 1.30, .25), hand_L=(.42, .80, .36), head=(0, 0, 9)),
                    pose(lean(L, 1.5), hand_L=(.72, 1.30, .25), hand_R=(.42, .80, .36), head=(0, 0, -9)), pose(lean(R, 1.5), hand_R=(.72, 1.30, .25), hand_L=(.42, .80, .36), head=(0, 0, 9)), layers=[bounce()]),
    # hands in the air
    "dance_1": beat(pose(ARMS_UP, lean(L), head=(-4, 0, -8)), pose(ARMS_UP, hand=(.74, 1.42, .2), hips=(0, -.07, 0)), pose(ARMS_UP, lean(R), head=(-4, 0, 8)), pose(ARMS_UP, hand=(.74, 1.42, .2), hips=(0, -.07, 0)), layers=[blink(1.2)]),
    # twist
    "dance_2": beat(*[pose(hand_L=(.42, .95, .50) if s > 0 else (.62, .95, -.05), hand_R=(.62, .95, -.05) if s > 0 else (.42, .95, .50), curl=1, tilt=(0, 26 * s, 0), chest=(6, -44 * s, 0), head=(0, 20 * s, 0), hips=(0, -.08, 0), toe_L=(0, 24 * s), toe_R=(0, -24 * s)) for s in (L, R, L, R)]),
    # clap on two and four
    "dance_3": beat(pose(ARMS_WIDE, lean(L), hand=(.62, 1.05, .36)), pose(CLASPED, LAUGH, MouthOpen=.3, head=(0, 0, -7)), pose(ARMS_WIDE, lean(R), hand=(.62, 1.05, .36)), pose(CLASPED, LAUGH, MouthOpen=.3, head=(0, 0, 7)), layers=[bounce()]),
    # marching
    "dance_4": beat(*[pose(step(s, .19, 0, .12), hand_R=(.42, 1.12, .44) if s > 0 else (.46, .60, -.16), hand_L=(.46, .60, -.16) if s > 0 else (.42, 1.12, .44), curl=1, head=(-4, 0, 5 * s), hips=(-.04 * s, .02, 0)) for s in (L, R, L, R)], layers=[wobble("hips", (0, -.03, 0), 2, phase=.5)]),
    # points up and down across
    "dance_5": beat(pose(lean(R), hand_R=(.74, 1.62, .1), palm_R=(0, 0, 1), curl_R=.4, hand_L=(.43, .70, .05), curl_L=.5, elbow_L=(1, .1, -.5), head=(-6, -14, 4)), pose(chest=(10, 12, 0), hand_R=(-.20, .66, .46), curl_R=.4, hand_L=(.43, .70, .05), curl_L=.5, elbow_L=(1, .1, -.5), head=(8, 12, -4), hips=(0, -.06, 0)),
                    pose(lean(R), hand_R=(.74, 1.62, .1), palm_R=(0, 0, 1), curl_R=.4, hand_L=(.43, .70, .05), curl_L=.5, elbow_L=(1, .1, -.5), head=(-6, -14, 4)), pose(chest=(10, 12, 0), hand_R=(-.20, .66, .46), curl_R=.4, hand_L=(.43, .70, .05), curl_L=.5, elbow_L=(1, .1, -.5), head=(8, 12, -4), hips=(0, -.06, 0))),
    # chicken wings
    "dance_6": beat(*[pose(hand=(.33, 1.00, .10) if i % 2 else (.30, .98, .16), elbow=(1, 1.2, 0) if i % 2 else (1, -1, -.2), curl=.9, palm=(-1, 0, 0), hips=(0, -.10 if i % 2 else -.03, 0), chest=(8, 0, 0), head=(-14 if i % 2 else 6, 0, 0)) for i in range(8)]),
    # hops with both knees
    "dance_7": beat(*[pose(GRIN if i % 4 == 3 else SMILE, FISTS_UP, hand=(.52, 1.10 + .1 * (i % 2), .36), root=(0, .13 * (i % 2), 0), hips=(0, -.07 * (1 - i % 2), 0), toe=(26 * (i % 2), 0), head=(0, 0, (8, 4, -8, -4)[i // 2 % 2 * 2])) for i in range(8)]),
    # rolling hands
    "dance_8": beat(*[pose(lean(s), hand=(.10, 1.00, .50), palm=(0, 0, -1), curl=.8, elbow=(1, -.2, 0), head=(0, 0, -7 * s)) for s in (L, R)],
                    layers=[wobble("hand_L", (0, .12, 0), 2), wobble("hand_L", (0, 0, .10), 2, phase=.25), wobble("hand_R", (0, .12, 0), 2, phase=.5), wobble("hand_R", (0, 0, .10), 2, phase=.75), bounce()]),
    # once round, then a pose
    "dance_9": Clip(4, *[(i * .5, pose(SMILE, lean(L if i % 2 else R), hand=(.60, .95 + .2 * (i % 2), .3), head=(0, 0, -8 if i % 2 else 8))) for i in range(4)],
                    (2.0, pose(LAUGH, ARMS_WIDE, hips=(0, -.05, 0))), (3.0, pose(LAUGH, ARMS_UP, TIPTOE, spin=(0, 360, 0))), (3.25, pose(GRIN, ARMS_UP, lean(L), spin=(0, 360, 0))), (3.5, pose(GRIN, ARMS_UP, lean(L), spin=(0, 360, 0))), (3.999, pose(SMILE, lean(R), hand=(.60, .95, .3), head=(0, 0, 8), spin=(0, 360, 0))), loop=True, layers=[bounce()]),
}

# The keys lie from x = -.6 (left in the picture) to .6, at the height of the belly.
PIANO = pose(hand=(.30, 1.02, .54), palm=(0, -1, 0), curl=.3, elbow=(1, -.3, -.2), chest=(6, 0, 0), head=(8, 0, 0), eyes=(0, -6), Smile=.4)


def note(key):
    x = -.6 + .1 * key
    side = "R" if key < 6 else "L"
    out = -x if side == "R" else x
    hit = {f"hand_{side}": (out, .90, .58), f"curl_{side}": .15}
    over = {f"hand_{side}": (out, 1.08, .56), f"curl_{side}": .1}
    look = dict(head=(10, 22 * x, -8 * x), eyes=(16 * x, -8), chest=(8, 14 * x, 0), Smile=.8)
    return Clip(.4, (0, PIANO), (.07, pose(PIANO, **over, **look), "fast"), (.14, pose(PIANO, **hit, **look), "fall"), (.22, pose(PIANO, **hit, **look)), (.4, PIANO), snap=.4, breath=0)


def running(i):
    """Eight moments of two steps."""
    import math
    a = i / 8 * 2 * math.pi
    s, c = math.sin(a), math.cos(a)
    return pose(foot_L=(-.05, .03 + .17 * max(0, -s), .24 * c), foot_R=(-.05, .03 + .17 * max(0, s), -.24 * c), toe_L=(40 * max(0, -s) - 15 * max(0, c), 0), toe_R=(40 * max(0, s) - 15 * max(0, -c), 0),
                hand_L=(.46, .84 - .12 * c, .10 - .34 * c), hand_R=(.46, .84 + .12 * c, .10 + .34 * c), curl=.9, palm=(-1, 0, 0), elbow=(.6, -.2, -1),
                hips=(0, .04 * abs(s) - .02, 0), tilt=(0, -10 * c, 0), chest=(14, 18 * c, 3 * s), head=(-10, -6 * c, 0), Smile=.8, MouthOpen=.15)


GAME = {
    "piano_idle": loop(2, PIANO, pose(PIANO, head=(6, 0, 5), chest=(4, 0, 2)), layers=[blink(1.1)]),
    **{f"note_{i}": note(i) for i in range(13)},
    "run": loop(.6, *[running(i) for i in range(8)], snap=.3, breath=0),
    # the game lifts the baby; here it only tucks and spreads
    "jump": Clip(.8, (0, EASE), (.10, pose(CROUCH, SMILE, hand=(.45, .55, -.1), squash=-.06)), (.26, pose(ARMS_UP, SMILE, MouthOpen=.5, squash=.06, foot=(0, .05, 0), toe=(32, 0)), "fast"),
                 (.48, pose(ARMS_WIDE, SMILE, MouthOpen=.4, foot=(.03, .14, .04), toe=(14, 0))), (.66, pose(CROUCH, SMILE, hand=(.62, .85, .1), squash=-.06)), (.78, EASE), snap=.6, breath=0),
    "sit": loop(3, pose(SITTING, hand=(.40, .46, .30), palm=(0, -1, 0), Smile=.4), pose(SITTING, hand=(.40, .46, .30), palm=(0, -1, 0), Smile=.4, head=(0, 0, 5)), layers=[blink(1.7)]),
    "hold": loop(2, pose(hand_R=(.34, .98, .50), palm_R=(-1, 0, .2), curl_R=.75, thumb_R=.6, Smile=.4), layers=[blink(1.2)]),
    "cheer": loop(1, pose(CROUCH, GRIN, FISTS_UP, hips=(0, -.09, 0), chest=(6, 0, 0)), pose(LAUGH, ARMS_UP, root=(0, .20, 0), squash=.05, toe=(28, 0)), snap=.6),
    "sad": loop(4, pose(Sad=1, chest=(13, 0, 0), head=(9, -6, 5), eyes=(0, -6), hand=(.40, .50, .16), shrug=(-6, 10), hips=(0, -.03, 0)),
                pose(Sad=1, chest=(15, 0, 0), head=(12, 6, -5), eyes=(0, -8), hand=(.40, .50, .16), shrug=(-8, 10), hips=(0, -.03, 0)), layers=[blink(1.5)]),
}

CLIPS = IDLE | LISTEN | TALK | {f"action_{i}": clip for i, clip in ACTIONS.items()} | TOUCH | DANCE | GAME
