"""Eight sets of clothes."""
import numpy as np
import figure
from field import blend, common, egg, gradient, grow, limb, mirror, plane, ring, smooth
from tailor import (along_arm, band, disc, facing, flat_limb, folds, frame, heart, patch, sewn, sides, sleeve, star, trouser)

NECKLINE = 1.16


def trunk(thick, neckline=NECKLINE):
    body = blend(.10, figure.torso, limb([0, .95, -.01], [0, 1.25, -.01], .17, .165))
    return common(.035, grow(body, thick), plane([0, neckline, 0], [0, 1, -.22]))


def collar(material, height=NECKLINE, radius=.185, thick=.032):
    return sewn(material, ring([0, height + .005, -.005], [0, 1, -.22], radius, thick), .030)


def button(cloth, material, x, y, r=.026):
    p, n = facing(cloth, x, y)
    return sewn(material, egg(p, [r, r, r * .62], turned_to(n)), .014, cloth)


def turned_to(n):
    right = np.cross([0, 1, 0], n)
    right /= np.linalg.norm(right)
    return np.stack([right, np.cross(n, right), n], -1)


def cuffs(cloth, material, arm=.215, leg=.135, width=.032, thick=.012):
    """Ribbed ends of sleeves and trousers."""
    parts = []
    if arm:
        only_arm = lambda p: np.maximum(np.abs(along_arm(p) - arm) - width, .06 - (figure.torso(p) - figure.arm(sides(p))))
        parts.append(sewn(material, common(.018, grow(cloth, thick), only_arm), .030, cloth))
    if leg:
        parts.append(sewn(material, common(.018, grow(cloth, thick), lambda p: np.abs(p[:, 1] - leg) - width), .030, cloth))
    return parts


def romper():
    cloth = folds(blend(.07, trunk(.030), sleeve(.026, .225), trouser(.030, .125)))
    placket = patch(cloth, frame(0, .94, .036, .17, .03), .010)
    pocket = patch(cloth, frame(0, .66, .135, .085, .06), .013)
    return [sewn("Blue", cloth, .040), collar("Cream"), *cuffs(cloth, "Cream", .215, .135),
            sewn("Sky", placket, .022, cloth), sewn("Sky", pocket, .026, cloth),
            *[button(grow(cloth, .010), "Yellow", 0, y) for y in (1.045, .955, .865)],
            sewn("Yellow", patch(grow(cloth, .013), star(0, .655, .055), .010), .013, grow(cloth, .013))]


CLOTHES = [romper]
