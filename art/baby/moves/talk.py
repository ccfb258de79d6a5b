"""Gestures while it speaks. The game moves the mouth, so MouthOpen stays out of here."""
from motion import blink, pose, wobble
from moves.timing import loop
from poses import *

TALK = {
    "talk_0": loop(
        2,
        pose(OPEN_HANDS, head=(0, 6, 5)),
        pose(PALMS_UP, hand_L=(0.64, 1.12, 0.40), hand_R=(0.46, 0.84, 0.40), head=(-3, 4, 7)),
        pose(OPEN_HANDS, head=(0, -6, -5)),
        pose(PALMS_UP, hand_R=(0.64, 1.12, 0.40), hand_L=(0.46, 0.84, 0.40), head=(-3, -4, -7)),
        layers=[blink(1.1)],
    ),
    "talk_1": loop(
        2,
        pose(HIPS_HANDS, hand_R=(0.50, 1.24, 0.52), palm_R=(-0.6, 0, 0.8), curl_R=0.35, head=(-2, 0, -4)),
        pose(HIPS_HANDS, hand_R=(0.44, 1.00, 0.62), palm_R=(-0.6, 0, 0.8), curl_R=0.35, head=(7, 0, 2)),
        pose(HIPS_HANDS, hand_R=(0.50, 1.24, 0.52), palm_R=(-0.6, 0, 0.8), curl_R=0.35, head=(-2, 0, 4)),
        pose(HIPS_HANDS, hand_R=(0.44, 1.00, 0.62), palm_R=(-0.6, 0, 0.8), curl_R=0.35, head=(7, 0, -2)),
        layers=[blink(0.6)],
    ),
    "talk_2": loop(
        2,
        pose(ARMS_WIDE, hand=(0.74, 1.05, 0.36), palm=(-0.4, 0.3, 1), chest=(-5, 0, 0), head=(-6, 0, 0), Surprised=0.4),
        pose(CLASPED, head=(4, 0, 0), chest=(4, 0, 0)),
        layers=[blink(1.4)],
    ),
    "talk_3": loop(
        2,
        pose(hand_L=(0.58, 1.15, 0.46), palm_L=(-0.2, 1, 0.2), curl_L=0, head=(0, 10, -6), chest=(0, 6, 0)),
        pose(hand_L=(0.46, 0.95, 0.50), palm_L=(-0.2, 1, 0.2), curl_L=0, head=(4, 6, -2), chest=(0, 6, 0)),
        pose(hand_R=(0.58, 1.15, 0.46), palm_R=(-0.2, 1, 0.2), curl_R=0, head=(0, -10, 6), chest=(0, -6, 0)),
        pose(hand_R=(0.46, 0.95, 0.50), palm_R=(-0.2, 1, 0.2), curl_R=0, head=(4, -6, 2), chest=(0, -6, 0)),
        layers=[blink(0.5)],
    ),
    "talk_4": loop(
        2,
        pose(FISTS_UP, hand=(0.48, 1.12, 0.42), head=(-4, 0, 0), Smile=0.5),
        pose(FISTS_UP, hand=(0.44, 0.94, 0.46), head=(6, 0, 0), chest=(4, 0, 0), Smile=0.5),
        pose(FISTS_UP, hand=(0.48, 1.12, 0.42), head=(-4, 0, 6), Smile=0.5),
        pose(FISTS_UP, hand=(0.44, 0.94, 0.46), head=(6, 0, -6), chest=(4, 0, 0), Smile=0.5),
        layers=[blink(1.2)],
    ),
    "talk_5": loop(
        2,
        pose(PALMS_UP, hand=(0.62, 1.12, 0.30), shrug=(20, 0), head=(0, 0, 10)),
        pose(PALMS_UP, hand=(0.52, 0.92, 0.36), head=(3, 0, 4)),
        pose(PALMS_UP, hand=(0.62, 1.12, 0.30), shrug=(20, 0), head=(0, 0, -10)),
        pose(PALMS_UP, hand=(0.52, 0.92, 0.36), head=(3, 0, -4)),
        layers=[blink(0.8)],
    ),
    "talk_6": loop(
        2,
        pose(hand_R=(0.62, 1.40, 0.40), palm_R=(-0.3, 0, 1), curl_R=0.1, hand_L=(0.36, 0.86, 0.42), palm_L=(0, 0.5, -0.8), head=(-4, -6, 4)),
        pose(hand_R=(0.82, 1.30, 0.32), palm_R=(-0.3, 0, 1), curl_R=0, hand_L=(0.36, 0.86, 0.42), palm_L=(0, 0.5, -0.8), head=(-2, -8, -6)),
        layers=[blink(1.3), wobble("head", (3, 0, 0), 2)],
    ),
    "talk_7": loop(
        2,
        pose(BELLY_HANDS, head=(-4, 0, 6)),
        pose(OPEN_HANDS, chest=(-3, 0, 0), head=(2, 0, -2)),
        pose(BELLY_HANDS, head=(-4, 0, -6)),
        pose(OPEN_HANDS, chest=(-3, 0, 0), head=(2, 0, 2)),
        layers=[blink(0.9)],
    ),
    "talk_8": loop(
        2,
        pose(lean(1), hand_L=(0.75, 1.25, 0.25), palm_L=(0, 0.6, 0.8), curl_L=0, head=(-2, 8, -8), Smile=0.4),
        pose(EASE, head=(4, 0, 0), hand=(0.40, 0.85, 0.44)),
        pose(lean(-1), hand_R=(0.75, 1.25, 0.25), palm_R=(0, 0.6, 0.8), curl_R=0, head=(-2, -8, 8), Smile=0.4),
        pose(EASE, head=(4, 0, 0), hand=(0.40, 0.85, 0.44)),
        layers=[blink(1.5)],
    ),
    "talk_9": loop(
        2,
        pose(hand=(0.34, 1.02, 0.56), palm=(-0.3, 0, 1), curl=0.1, chest=(8, 0, 0), head=(-6, 0, 5), Surprised=0.5),
        pose(hand=(0.50, 1.14, 0.50), palm=(-0.3, 0, 1), curl=0, chest=(4, 0, 0), head=(-2, 0, 0), Surprised=0.5),
        pose(hand=(0.34, 1.02, 0.56), palm=(-0.3, 0, 1), curl=0.1, chest=(8, 0, 0), head=(-6, 0, -5), Surprised=0.5),
        pose(hand=(0.50, 1.14, 0.50), palm=(-0.3, 0, 1), curl=0, chest=(4, 0, 0), head=(-2, 0, 0), Surprised=0.5),
        layers=[blink(0.7)],
    ),
}
