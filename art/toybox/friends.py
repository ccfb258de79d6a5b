"""The faces that turn up everywhere: the baby's head and its animal friends."""
import math

from .face import face
from .outline import soft
from .shapes import ball, group, plate, stick, tube


def baby(at=(0, 0, 0), size=1.0, mood="smile", turn=(0, 0, 0), **looks):
    """The head of the game's baby, `size` units high. `looks` as in baby/portrait.py, which also has the whole baby."""
    from baby.portrait import baby as portrait
    pose = {"smile": {"Smile": 1, "MouthOpen": 0.35}, "laugh": {"HappyEyes": 1, "Smile": 0.7, "MouthOpen": 0.8}, "oh": {"Surprised": 1, "MouthO": 0.9},
            "sad": {"Sad": 1}, "sleepy": {"Blink": 1}, "cheeky": {"Smile": 1, "HappyEyes": 1}, "calm": {}}[mood]
    return group(*portrait(only="head", **pose, **looks), at=at, turn=turn, scale=size)


def animal(kind, at=(0, 0, 0), size=1.0, mood="smile", turn=(0, 0, 0), colour=None):
    """A round animal head: bear, cat, bunny, frog, chick, pig, fox, panda, mouse, lion or monkey."""
    coat = colour or {"bear": "#B5773F", "cat": "orange", "bunny": "#F7D9E3", "frog": "green", "chick": "yellow", "pig": "rose",
                      "fox": "#F2762E", "panda": "white", "mouse": "grey", "lion": "yellow", "monkey": "#9A6238"}[kind]
    head = ball(coat, 0.46, squash=(1.1, 0.95, 0.98), detail=48)
    parts = [head]

    def both(make):
        parts.extend(make(side) for side in (-1, 1))

    if kind in ("bear", "panda", "mouse", "lion", "monkey"):
        r = 0.22 if kind == "mouse" else 0.15
        x, z = (0.48, 0.03) if kind == "monkey" else (0.34, 0.36)
        both(lambda s: ball("ink" if kind == "panda" else coat, r, (s * x, 0.03, z), squash=(1, 0.6, 1)))
        if kind != "panda":
            both(lambda s: ball("peach" if kind != "mouse" else "rose", r * 0.62, (s * x, -0.05, z), squash=(1, 0.5, 1)))
    if kind in ("cat", "fox"):
        both(lambda s: plate(coat, soft([(s * 0.1, 0.3), (s * 0.46, 0.2), (s * 0.4, 0.68)], 0.05), 0.16))
        both(lambda s: plate("rose" if kind == "cat" else "cream", soft([(s * 0.2, 0.36), (s * 0.38, 0.3), (s * 0.355, 0.55)], 0.03), 0.08, at=(0, -0.07, 0)))
    if kind == "bunny":
        both(lambda s: ball(coat, 0.12, (s * 0.17, 0.02, 0.62), (0, s * 10, 0), squash=(1, 0.6, 2.3)))
        both(lambda s: ball("cheek", 0.065, (s * 0.175, -0.05, 0.62), (0, s * 10, 0), squash=(1, 0.5, 2.7)))
    if kind == "lion":
        for i in range(13):
            a = math.tau * i / 13
            parts.append(ball("orange", 0.17, (0.46 * math.cos(a), 0.14, 0.42 * math.sin(a))))
    if kind == "frog":
        both(lambda s: ball(coat, 0.17, (s * 0.23, 0, 0.36)))
    if kind == "panda":
        both(lambda s: stick(ball("ink", 1, (s * 0.205, 0, 0.07), (0, s * 25, 0), squash=(0.135, 0.025, 0.165)), head))
    if kind == "chick":
        both(lambda s: ball(coat, 0.07, (s * 0.05, -0.02, 0.47), (0, s * 35, 0), squash=(0.7, 0.7, 1.5)))
    if kind in ("fox", "monkey", "lion", "bear"):
        parts.append(stick(ball("cream" if kind != "monkey" else "peach", 1, (0, 0, -0.17), squash=(0.25, 0.06, 0.17)), head))
        muzzle = [head, parts[-1]]
    else:
        muzzle = [head]
    if kind == "frog":
        parts += face([head, *parts[1:3]], (0, 0.34), 0.92, "silent", cheeks=False)
        parts.append(stick(tube("ink", [(x / 10, 0, 0.014 * x * x - 0.13) for x in range(-2, 3)], 0.02), head))
        both(lambda s: stick(ball("cheek", 1, (s * 0.33, 0, 0.0), squash=(0.065, 0.015, 0.05)), head))
    else:
        parts += face(muzzle, (0, 0.08), 0.84, mood)
    if kind == "chick":
        parts.append(ball("orange", 0.075, (0, -0.44, -0.04), squash=(1.3, 1, 0.7)))
    elif kind == "pig":
        parts.append(stick(ball("#F58BA8", 1, (0, 0, -0.05), squash=(0.13, 0.1, 0.09)), head))
        both(lambda s: ball("#C8506E", 0.022, (s * 0.045, -0.535, -0.045), squash=(1, 0.5, 1.4)))
        both(lambda s: plate(coat, soft([(s * 0.14, 0.36), (s * 0.42, 0.22), (s * 0.4, 0.52)], 0.05), 0.12))
    elif kind != "frog":
        parts.append(stick(ball("ink" if kind != "bunny" else "cheek", 1, (0, 0, -0.055), squash=(0.05, 0.035, 0.034)), muzzle))
    return group(*parts, at=at, turn=turn, scale=size)
