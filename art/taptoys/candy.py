"""Sweets. Each function gives a body, and the middle and size of its face."""
import math

from .parts import *


def yellow():
    return flat("yellow", fitted(star_outline(0.5, inner=0.64, corner=0.2), 0.98, 0.95), 0.44, 0.19), (0, 0.03, 0.6)


def pink():
    half = [(0.2, 0, 0.15, 0.235), (0.15, 0, 0.02, 0.24), (0.09, 0, -0.12, 0.2)]
    balls = [*half, *((-x, y, z, r) for x, y, z, r in half), (0, 0, -0.27, 0.12), (0, 0, -0.33, 0.07)]
    return blob("pink", balls, fine=fine(0.075, 0.045), smooth=fine(3, 6)), (0, 0.06, 0.64)


def blue():
    steps = fine(9, 24)
    side = [(0.42 * math.cos(a) ** 0.62, 0.72 * math.sin(a) - 0.28) for a in (i * math.pi / 2 / steps for i in range(steps))]
    return lathe("blue", [(0, -0.4), (0.33, -0.4), (0.4, -0.37), (0.425, -0.31), *side, (0, 0.44)], detail=fine(24, 72)), (0, 0.0, 0.66)


def green():
    ears = [egg("green", s * 0.27, 0.28, 0.15, 0.15, 0.12, y=0.03, detail=12) for s in SIDES]
    inner = [egg("mint", s * 0.27, 0.28, 0.085, 0.085, 0.043, y=-0.07) for s in SIDES]
    return whole(egg("green", 0, -0.04, 0.42, 0.39, 0.31, detail=22), *ears, *inner), (0, -0.04, 0.7)


def orange():
    return flat("orange", fitted(soft([(-0.5, -0.4), (0.5, -0.4), (0, 0.48)], 0.13), 0.95, 0.86)), (0, -0.06, 0.6)


def violet():
    return box("violet", (0.76, 0.56, 0.76), bevel=0.17, steps=fine(3, 8)), (0, 0.06, 0.68)


def neutral():
    """A dark biscuit that somebody has bitten: no outline and no colour of the others."""
    bitten = circle(0.44) - circle(0.13, 0.24, 0.38) - circle(0.13, 0.4, 0.2)
    body = flat("#7A4A2E", soft(bitten, 0.035), 0.4, 0.17)
    chips = ((-0.22, 0.26, 0.05), (0.02, 0.3, 0.045), (0.02, -0.31, 0.05), (-0.32, -0.02, 0.035), (0.27, -0.21, 0.045), (-0.2, -0.24, 0.03))
    return whole(body, *(spot("#FFE9C8", body, x, z, r, r * 0.85) for x, z, r in chips)), (0, 0, 0.58)


def other(body, kind, face):
    return dotted(body, mix(kind, "white", 0.55), *face)


def stand():
    """What the heap of the title picture lies on: a cake plate."""
    cone("pink", 1.86, 1.94, 0.34, (0, 0, -0.2), bevel=0.14, detail=128)
    cone("cream", 1.8, 1.7, 0.16, (0, 0, -0.03), bevel=0.06, detail=128)
