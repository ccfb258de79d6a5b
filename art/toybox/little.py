"""Faces for crowds: flat patches that a model may carry a hundred times. `stick` bends them onto a body."""
import math

import bpy

from .materials import glossy, glow
from .shapes import _place


def patch(colour, edge, thick=0.02, rings=2):
    """A soft flat spot with an outline of (x, z) points, counted against the clock, highest in its middle."""
    n = len(edge)
    mx, mz = sum(p[0] for p in edge) / n, sum(p[1] for p in edge) / n
    points, faces = [(mx, -thick, mz)], []
    for ring in range(1, rings + 1):
        part = ring / rings
        points += [(mx + (x - mx) * part, -thick * math.sqrt(max(0, 1 - part * part)), mz + (z - mz) * part) for x, z in edge]
    for i in range(n):
        j = (i + 1) % n
        faces.append((0, 1 + i, 1 + j))
        for ring in range(rings - 1):
            a, b = 1 + ring * n, 1 + (ring + 1) * n
            faces.append((a + i, b + i, b + j, a + j))
    mesh = bpy.data.meshes.new("patch")
    mesh.from_pydata(points, [], faces)
    return _place(mesh, "patch", colour)


def oval(colour, x, z, w, h, thick=0.02, sides=14):
    return patch(colour, [(x + w * math.cos(math.tau * i / sides), z + h * math.sin(math.tau * i / sides)) for i in range(sides)], thick)


def brow(colour, x, z, half, rise, width, steps=7):
    """A bent line."""
    points, faces = [], []
    for i in range(steps + 1):
        t = i / steps * 2 - 1
        px, pz, slope = x + half * t, z + rise * (0.5 - t * t), -2 * rise * t / half
        length = math.hypot(1, slope)
        nx, nz = -slope / length, 1 / length
        thin = width * (1 - 0.45 * t ** 4)
        points += [(px + nx * thin, 0, pz + nz * thin), (px, -0.016, pz), (px - nx * thin, 0, pz - nz * thin)]
        if i:
            a, b = 3 * (i - 1), 3 * i
            faces += [(a + 1, b + 1, b, a), (a + 2, b + 2, b + 1, a + 1)]
    mesh = bpy.data.meshes.new("brow")
    mesh.from_pydata(points, [], faces)
    return _place(mesh, "brow", colour)


def grin(colour, x, z, half, deep, steps=8):
    """An open mouth, full below."""
    bowl = [(x - half * math.cos(math.pi * i / steps), z - deep * math.sin(math.pi * i / steps) ** 0.8) for i in range(steps + 1)]
    top = [(x + half * math.cos(math.pi * i / 4), z + deep * 0.12 * math.sin(math.pi * i / 4)) for i in range(1, 4)]
    return patch(colour, bowl + top, 0.012)


def little_eye(x, z, size, mood):
    """Open, or a bow while it blinks or laughs."""
    if mood in ("blink", "laugh", "asleep"):
        return [brow("ink", x, z, 0.12 * size, (0.12 if mood == "laugh" else -0.09) * size, 0.03 * size)]
    look = 0.035 * size if mood == "cheeky" else 0
    low = -0.03 * size if mood == "sad" else 0
    return [oval("white", x, z, 0.15 * size, 0.185 * size, 0.02 * size),
            oval(glossy(), x + look, z - 0.012 * size + low, 0.1 * size, 0.132 * size, 0.045 * size),
            oval(glow("white"), x + look + 0.035 * size, z + 0.05 * size + low, 0.036 * size, 0.042 * size, 0.062 * size, 8),
            oval(glow("white"), x + look - 0.04 * size, z - 0.062 * size + low, 0.017 * size, 0.02 * size, 0.058 * size, 6)]


def little_mouth(x, z, size, mood):
    if mood == "laugh":
        return [grin("mouth", x, z + 0.02 * size, 0.16 * size, 0.21 * size), oval("tongue", x, z - 0.11 * size, 0.085 * size, 0.055 * size, 0.024 * size, 8)]
    if mood in ("oh", "asleep"):
        return [oval("mouth", x, z - 0.05 * size, 0.062 * size, 0.082 * size, 0.012 * size, 10)]
    if mood == "sad":
        return [brow("mouth", x, z - 0.07 * size, 0.1 * size, 0.08 * size, 0.024 * size)]
    if mood == "cheeky":
        return [brow("mouth", x, z, 0.12 * size, -0.09 * size, 0.024 * size), oval("tongue", x + 0.05 * size, z - 0.075 * size, 0.05 * size, 0.062 * size, 0.03 * size, 8)]
    return [grin("mouth", x, z, 0.115 * size, 0.135 * size), oval("tongue", x, z - 0.085 * size, 0.06 * size, 0.036 * size, 0.024 * size, 8)]


def little_face(x, z, size, mood, wide=1.0, eye=1.0, eyes=(-1, 1)):
    """Big eyes, pink cheeks and a mouth; `wide` moves the eyes apart, `eye` is their size, `eyes` which there are (0: one in the middle)."""
    parts = []
    for side in eyes:
        parts += little_eye(x + side * 0.235 * size * wide, z, size * eye, mood)
    for side in (-1, 1):
        parts.append(oval("cheek", x + side * 0.43 * size * wide, z - 0.21 * size, 0.08 * size, 0.056 * size, 0.016 * size, 10))
    return parts + little_mouth(x, z - 0.23 * size - 0.07 * size * (eye - 1) * 2, size, mood)
