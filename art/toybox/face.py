"""Faces for anything: big eyes with two glints, pink cheeks, a mouth for each mood."""
import math

import bmesh

from .materials import glossy, glow
from .outline import soft
from .shapes import ball, plate, stick, tube


def face(onto, at=(0, 0), size=1.0, mood="smile", cheeks=True, look=(0.0, 0.0), eyes="#1E1414", wide=1.0):
    """Puts a face on the front of an object (or list of objects).

    `at` is the middle between the eyes as (x, z); `size` is the width of the whole face, `wide`
    moves eyes and cheeks apart; `look` turns the pupils, -1 to 1. Returns the parts.
    Moods: smile, laugh, oh, sad, sleepy, wink, cheeky, calm, silent (without a mouth).
    """
    x, z = at
    parts = []

    def add(part, sink=0.0):
        parts.append(stick(part, onto, sink * size))

    for side in (-1, 1):
        eye = x + side * 0.24 * size * wide
        if mood == "sleepy" or (mood == "wink" and side == 1) or mood == "laugh":
            bow = -1 if mood == "sleepy" else 1
            add(tube("ink", _arc(eye, z, 0.12 * size, 0.08 * size * bow), 0.026 * size))
        else:
            _eye(add, eye, z, size, look, eyes)
        if cheeks:
            add(ball("cheek", 1, (x + side * 0.43 * size * wide, 0, z - 0.23 * size), squash=(0.085 * size, 0.018 * size, 0.065 * size)))
    _mouth(add, x, z - 0.27 * size, size, mood)
    return parts


def _eye(add, x, z, size, look, colour):
    add(ball("white", 1, (x, 0, z), squash=(0.135 * size, 0.035 * size, 0.165 * size)))
    px, pz = x + look[0] * 0.035 * size, z - 0.01 * size + look[1] * 0.04 * size
    add(ball(glossy(colour), 1, (px, 0, pz), squash=(0.092 * size, 0.032 * size, 0.122 * size)), -0.014)
    add(ball(glow("white"), 1, (px + 0.032 * size, 0, pz + 0.052 * size), squash=(0.03 * size, 0.012 * size, 0.036 * size)), -0.04)
    add(ball(glow("white"), 1, (px - 0.034 * size, 0, pz - 0.055 * size), squash=(0.014 * size, 0.01 * size, 0.017 * size)), -0.035)


def _arc(x, z, half, rise, steps=8):
    return [(x + half * t, 0, z + rise * (1 - t * t) - rise / 2) for t in (i / steps * 2 - 1 for i in range(steps + 1))]


def _grin(x, z, half, deep, steps=16):
    """Outline of an open, laughing mouth: a shallow top and a full bowl below."""
    top = [(x + half * math.cos(math.pi * i / steps), z - deep * 0.16 * math.sin(math.pi * i / steps)) for i in range(steps + 1)]
    bowl = [(x - half * math.cos(math.pi * i / steps), z - deep * math.sin(math.pi * i / steps) ** 0.8) for i in range(1, steps)]
    return top + bowl


def _supple(part, longest):
    """Gives a flat part points inside its outline: without them a round muzzle pokes through it and looks like teeth."""
    mesh = bmesh.new()
    mesh.from_mesh(part.data)
    for _ in range(2):
        bmesh.ops.triangulate(mesh, faces=mesh.faces)
        bmesh.ops.subdivide_edges(mesh, edges=[edge for edge in mesh.edges if edge.calc_length() > longest], cuts=1)
    bmesh.ops.triangulate(mesh, faces=mesh.faces)
    mesh.to_mesh(part.data)
    mesh.free()
    return part


def _mouth(add, x, z, size, mood):
    if mood in ("laugh", "smile", "wink"):
        half, deep = (0.15, 0.2) if mood == "laugh" else (0.115, 0.14)
        add(_supple(plate("mouth", soft(_grin(x, z + 0.03 * size, half * size, deep * size), 0.015 * size), 0.02 * size), 0.07 * size))
        add(ball("tongue", 1, (x, 0, z + 0.03 * size - deep * 0.72 * size), squash=(half * 0.5 * size, 0.022 * size, deep * 0.2 * size)))
    elif mood == "oh":
        add(ball("mouth", 1, (x, 0, z - 0.02 * size), squash=(0.055 * size, 0.018 * size, 0.07 * size)))
    elif mood == "cheeky":
        add(tube("ink", _arc(x, z, 0.11 * size, -0.08 * size), 0.022 * size))
        add(ball("tongue", 1, (x + 0.05 * size, 0, z - 0.06 * size), squash=(0.04 * size, 0.025 * size, 0.05 * size)))
    elif mood != "silent":
        bow = {"sad": 0.07, "sleepy": -0.05}.get(mood, -0.06)
        add(tube("ink", _arc(x, z - 0.01 * size, 0.085 * size, bow * size), 0.022 * size))
