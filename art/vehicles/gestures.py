"""How the small figures move: each movement is worked out for any moment, so that it flows, and kept thirty times a second.

A movement answers for a moment `t` (seconds) and its part of the whole `u` (0 to 1) what differs from rest, by node:
turns in degrees ("ArmL": (x, y, z)), "rise" (the whole figure's height), "squash", "blink" and "talk" (0 to 1).
"""
import math

import numpy as np
from solid import CONTENT, File, _save, turning
from gltf import quaternion

FPS = 30
NODES = {"Body": None, "ArmL": "Body", "ArmR": "Body", "LegL": "Body", "LegR": "Body", "Head": "Body", "Eyes": "Head", "Mouth": "Head"}


def wave(t, seconds, phase=0.0):
    return math.sin(math.tau * (t / seconds + phase))


def hump(u, start=0.0, end=1.0):
    """Rises and falls softly between two moments."""
    return math.sin(math.pi * min(max((u - start) / (end - start), 0), 1)) ** 2 if start < u < end else 0


def held(u, start, end, soft=0.12):
    """Soft at both ends, 1 between them."""
    ease = lambda x: (lambda c: c * c * (3 - 2 * c))(min(max(x, 0), 1))
    return ease((u - start) / soft) * ease((end - u) / soft)


def arms(left, right=None, forward=0):
    """Degrees that the arms are lifted to the side."""
    right = left if right is None else right
    return {"ArmL": (forward, 0, -left), "ArmR": (forward, 0, right)}


def hop(t, seconds):
    """A ball's way: up, down, and squashed on the ground."""
    part = t / seconds % 1
    high = 4 * part * (1 - part)
    return high, -0.14 * max(0, 1 - 6 * min(part, 1 - part))


MOVES = {}


def move(seconds):
    def keep(function):
        MOVES[function.__name__] = (seconds, function)
        return function
    return keep


# While nothing happens.

@move(2.4)
def idle_0(t, u):
    return {**arms(14 + 5 * wave(t, 2.4)), "Head": (3 * wave(t, 2.4), 0, 0), "squash": 0.02 * wave(t, 1.2), "blink": hump(u, 0.45, 0.52)}


@move(3.6)
def idle_1(t, u):
    look = held(u, 0.08, 0.42) - held(u, 0.52, 0.88)
    return {**arms(12), "Head": (0, 26 * look, -4 * look), "Body": (0, 5 * look, 0), "squash": 0.02 * wave(t, 1.2), "blink": hump(u, 0.46, 0.52)}


@move(2.4)
def idle_2(t, u):
    sway = wave(t, 1.2)
    return {**arms(26 + 10 * sway, 26 - 10 * sway), "Head": (0, 0, 9 * sway), "Body": (0, 0, -5 * sway), "talk": 0.5 * max(0, wave(t, 0.6))}


@move(3.0)
def idle_3(t, u):
    up = held(u, 0.1, 0.75)
    return {**arms(14 + 30 * up, 14), "Head": (-12 * up, 0, 12 * up), "blink": max(hump(u, 0.3, 0.36), hump(u, 0.4, 0.46)), "squash": 0.02 * wave(t, 1.5)}


# While the vehicle is pushed.

@move(1.2)
def drive_0(t, u):
    turn = wave(t, 0.6)
    return {**arms(42 + 16 * turn, 42 - 16 * turn, -30), "Body": (0, 0, 6 * turn), "Head": (0, 0, -8 * turn), "talk": 0.6, "squash": 0.04 * wave(t, 0.3)}


@move(1.2)
def drive_1(t, u):
    high, squash = hop(t, 0.4)
    return {**arms(110 + 12 * wave(t, 0.4)), "rise": 0.12 * high, "squash": squash, "talk": 0.9, "Head": (-6, 0, 5 * wave(t, 0.8))}


@move(0.9)
def front(t, u):
    lean = held(u, 0, 1, 0.22)
    return {**arms(20 + 40 * lean, None, -40 * lean), "Body": (-13 * lean, 0, 0), "Head": (8 * lean, 0, 4 * wave(t, 0.3) * lean), "talk": 0.5 * lean}


@move(0.9)
def back(t, u):
    lean = held(u, 0, 1, 0.22)
    return {**arms(20 + 100 * lean), "Body": (12 * lean, 0, 0), "Head": (-6 * lean, 0, 5 * wave(t, 0.3) * lean), "talk": lean}


# Among themselves.

@move(1.7)
def wave_(t, u):
    up = held(u, 0, 1, 0.2)
    return {**arms(14, 14 + (120 + 24 * wave(t, 0.34)) * up), "Head": (0, -8 * up, -10 * up), "Body": (0, 0, 4 * up), "talk": up * (0.5 + 0.5 * wave(t, 0.4))}


@move(1.8)
def paddle(t, u):
    on = held(u, 0.08, 0.92, 0.12)
    return {**arms(14 + (46 + 34 * wave(t, 0.36)) * on, 14 + (46 - 34 * wave(t, 0.36)) * on), "Body": (0, 0, 7 * wave(t, 0.36) * on), "talk": on, "squash": 0.04 * wave(t, 0.18) * on}


@move(1.4)
def reply_0(t, u):
    nod = held(u, 0.05, 0.95, 0.15)
    return {**arms(14 + 20 * nod), "Head": (9 * wave(t, 0.46) * nod, 0, 0), "talk": nod * (0.5 + 0.5 * wave(t, 0.3))}


@move(1.5)
def reply_1(t, u):
    clap = held(u, 0.05, 0.95, 0.15)
    wide = 26 + 18 * wave(t, 0.25)
    return {**arms(14 + wide * clap, None, -72 * clap), "Head": (0, 0, 8 * wave(t, 0.5) * clap), "squash": 0.03 * wave(t, 0.25) * clap, "talk": clap}


# It is out!

@move(2.6)
def cheer_0(t, u):
    on, (high, squash) = held(u, 0, 1, 0.1), hop(t, 0.43)
    return {**arms(14 + (126 + 16 * wave(t, 0.43)) * on), "rise": 0.36 * high * on, "squash": squash * on, "talk": on, "Head": (-6 * on, 0, 7 * wave(t, 0.86) * on)}


@move(2.8)
def cheer_1(t, u):
    on, spin = held(u, 0, 1, 0.1), min(max((u - 0.15) / 0.5, 0), 1)
    spin = spin * spin * (3 - 2 * spin)
    return {**arms(14 + 96 * on), "Body": (0, 720 * spin, 0), "rise": 0.24 * hump(u, 0.15, 0.65), "talk": on, "Head": (0, 0, 10 * wave(t, 0.5) * held(u, 0.66, 1, 0.1))}


@move(3.0)
def cheer_2(t, u):
    clap, jump = held(u, 0, 0.62, 0.1), held(u, 0.6, 1, 0.1)
    high, squash = hop(max(0, u - 0.62) * 3.0, 0.36)
    return {**arms(14 + (26 + 20 * wave(t, 0.26)) * clap + 130 * jump, None, -70 * clap), "rise": 0.4 * high * jump, "squash": squash * jump + 0.03 * wave(t, 0.26) * clap,
            "talk": max(clap, jump), "Head": (0, 0, 9 * wave(t, 0.52) * clap)}


# What surprises dance.

@move(2.0)
def dance_twist(t, u):
    side = wave(t, 1.0)
    return {**arms(60 + 40 * side, 60 - 40 * side), "Body": (0, 30 * side, 5 * side), "Head": (0, -22 * side, 0), "LegL": (18 * side, 0, 0), "LegR": (-18 * side, 0, 0),
            "squash": 0.06 * wave(t, 0.5), "talk": 0.5 + 0.5 * wave(t, 1)}


@move(2.4)
def dance_jump(t, u):
    high, squash = hop(t, 0.6)
    side = 1 if t % 1.2 < 0.6 else -1
    return {**arms(30 + 110 * high), "rise": 0.55 * high, "squash": squash, "LegL": (0, 0, -24 * high), "LegR": (0, 0, 24 * high), "Head": (0, 0, 9 * side * high), "talk": high}


@move(3.2)
def dance_robot(t, u):
    step = math.floor(t / 0.4)
    ease = min(1, (t % 0.4) / 0.12)
    at = lambda n: ((80, 10), (10, 80), (120, 120), (40, 90), (90, 40), (10, 10), (120, 30), (30, 120))[n % 8]
    now = [a + (b - a) * ease for a, b in zip(at(step - 1), at(step))]
    turn = lambda n: (-24, 24, 0, -14, 14, 0, 24, -24)[n % 8]
    return {**arms(*now), "Head": (0, turn(step - 1) + (turn(step) - turn(step - 1)) * ease, 0), "Body": (0, -0.4 * turn(step), 0), "squash": -0.05 * hump(t % 0.4 / 0.4), "blink": hump(u, 0.5, 0.55)}


@move(2.4)
def dance_spin(t, u):
    return {**arms(88 + 10 * wave(t, 0.6)), "Body": (0, 360 * u, 0), "rise": 0.08 * (1 + wave(t, 0.3)), "LegL": (24 * wave(t, 0.6), 0, 0), "LegR": (-24 * wave(t, 0.6), 0, 0), "talk": 0.7}


@move(2.0)
def dance_sway(t, u):
    side = wave(t, 2.0)
    return {**arms(130 + 26 * side, 130 - 26 * side), "Body": (0, 0, -12 * side), "Head": (0, 0, 18 * side), "rise": 0.04 * (1 + wave(t, 1)), "LegL": (0, 0, 8 * side), "LegR": (0, 0, 8 * side), "talk": 0.4 + 0.4 * wave(t, 0.5)}


@move(1.6)
def dance_kick(t, u):
    left, right = max(0, wave(t, 0.8)), max(0, -wave(t, 0.8))
    return {**arms(40 + 50 * right, 40 + 50 * left), "LegL": (-62 * left, 0, 0), "LegR": (-62 * right, 0, 0), "Body": (5 * (left + right), 0, 6 * (left - right)),
            "rise": 0.1 * (left + right), "Head": (0, 0, -8 * (left - right)), "talk": left}


def _tracks(seconds, function):
    """By node and path: the values of every moment. Dancers have large heads and laugh all the time."""
    dances = function.__name__.startswith("dance_")
    reach = 0.72 if dances else 1
    count = round(seconds * FPS) + 1
    turns = {name: np.tile(np.eye(3), (count, 1, 1)) for name in NODES}
    sizes = {name: np.ones((count, 3)) for name in ("Body", "Eyes", "Mouth")}
    rise = np.zeros((count, 3))
    for i in range(count):
        t = min(i / FPS, seconds)
        now = function(t, t / seconds)
        for name, degrees in now.items():
            if name in ("ArmL", "ArmR"):
                degrees = (*degrees[:2], degrees[2] * reach)
            if name in turns:
                turns[name][i] = turning(*degrees)
        rise[i, 1] = now.get("rise", 0)
        squash = now.get("squash", 0)
        sizes["Body"][i] = (1 - squash / 2, 1 + squash, 1 - squash / 2)
        sizes["Eyes"][i, 1] = 1 - 0.9 * min(1, max(0, now.get("blink", 0)))
        talk = min(1, max(0, now.get("talk", 0)))
        sizes["Mouth"][i] = (0.84 + 0.16 * talk, 1, 1) if dances else (1, max(0.02, talk), 1)
    return turns, sizes, rise


def make():
    out = File()
    names = list(NODES)
    nodes = [{"name": name} for name in names]
    for name, above in NODES.items():
        if above:
            nodes[names.index(above)].setdefault("children", []).append(names.index(name))
    animations = []
    for name, (seconds, function) in MOVES.items():
        turns, sizes, rise = _tracks(seconds, function)
        times = out.add(np.arange(len(rise)) / FPS, "SCALAR", bounds=True)
        samplers, channels = [], []

        def channel(node, path, values, kind, number="f4"):
            samplers.append({"input": times, "output": out.add(values, kind, number), "interpolation": "LINEAR"})
            channels.append({"sampler": len(samplers) - 1, "target": {"node": names.index(node), "path": path}})

        for node, matrices in turns.items():
            if np.abs(matrices - np.eye(3)).max() > 1e-4:
                mirrored = quaternion(matrices) * (-1, -1, 1, 1)  # the file's world has z towards the viewer
                channel(node, "rotation", np.round(mirrored * 32767), "VEC4", "i2")
        for node, values in sizes.items():
            channel(node, "scale", values, "VEC3")
        channel("Body", "translation", rise, "VEC3")
        animations.append({"name": name.rstrip("_"), "samplers": samplers, "channels": channels})
    _save(CONTENT / "models/vehicles/moves.glb", out, {"asset": {"version": "2.0", "generator": "art/vehicles"}, "scene": 0, "scenes": [{"nodes": [0]}], "nodes": nodes, "animations": animations})
    print("made", len(animations), "movements,", len(out.data) // 1024, "KB")
