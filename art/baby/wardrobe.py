"""Eight sets of clothes."""
import numpy as np
import figure
import limbs
from field import blend, common, egg, grow, limb, mirror, path, plane, ring, smooth
from part import rod
from tailor import band, circle, folds, frame, heart, lathe, patch, sewn, sheet, sleeve, star, trouser

NECKLINE = 1.16
WRISTBAND = 0.262


def trunk(thick, neckline=NECKLINE):
    body = blend(0.10, figure.torso, limb([0, 0.95, -0.01], [0, 1.25, -0.01], 0.17, 0.165))
    return common(0.035, grow(body, thick), plane([0, neckline, 0], [0, 1, -0.22]))


def suit(thick=0.030, arms=0.245, legs=0.125, arm_flare=0.0, leg_flare=0.0):
    """One piece with sleeves and trousers."""
    return folds(blend(0.07, trunk(thick), sleeve(thick, arms, arm_flare), trouser(thick, legs, leg_flare)))


def collar(material, radius=0.185, thick=0.032):
    """A soft roll round the neck."""
    a = np.arange(30) / 30 * 2 * np.pi
    line = np.stack([radius * np.sin(a), NECKLINE + 0.005 + 0.22 * radius * np.cos(a), radius * np.cos(a) - 0.005], -1)
    return rod(material, {"Basis": line}, thick, 8, np.array([0, NECKLINE, 0]), figure.weights, closed=True)


def wing_collar(cloth, material, thick=0.016):
    """Two round flaps under the chin."""
    return patch(cloth, material, circle(0.098, 1.095, 0.100, 0.72, 18, -14), thick).both()


def button(cloth, material, x, y, r=0.026):
    return patch(cloth, material, circle(x, y, r, 1, 10), r * 0.62)


def armband(cloth, material, at=WRISTBAND, width=0.036, thick=0.012):
    return band(cloth, material, figure.ELBOW + figure.HAND_AXIS * at, figure.HAND_AXIS, width, thick, 0.24, around=22, cuff=True).both()


def legband(cloth, material, at=0.146, width=0.034, thick=0.012):
    return band(cloth, material, [0.183, at, 0.008], [0, -1, 0], width, thick, 0.206, around=24, cuff=True).both()


def belt(cloth, material, at, width=0.032, thick=0.014, weights=None, far=0.62):
    return band(cloth, material, [0, at, 0], [0, 1, 0], width, thick, far, weights, 36)


def shoe(material, sole=None, high=0.17, thick=0.022):
    """Covers the whole foot up to a height."""
    foot = blend(
        0.10,
        egg([0.190, 0.070, 0.085], [0.105, 0.075, 0.160]),
        egg([0.185, 0.075, -0.015], [0.092, 0.085, 0.09]),
        *[egg(c, r) for c, r in limbs.toes],
    )
    shaft = common(0.02, limb([0.185, 0.05, 0], [0.183, 0.4, 0.01], 0.125), plane([0, high, 0], [0, 1, 0]))
    whole = common(0.03, blend(0.05, grow(foot, thick), shaft), plane([0, -0.004, 0], [0, -1, 0]))

    def weights(p):
        w = figure.weights(p)
        low = smooth(0.15, 0.10, p[:, 1])[:, None]
        return w * (1 - low) + figure.only("Foot_L")(p) * low

    parts = sewn(material, whole, 0.055, weights=weights).both()
    if sole:
        parts += band(whole, sole, [0.19, 0.030, 0.07], [0, 1, 0], 0.020, 0.012, 0.32, weights, 26).both()
    return parts


def bell(material, trim, waist, hem, top, bottom, waves=9, deep=0.018):
    """A skirt: soft folds that grow towards the hem, a trim, and cloth inside too."""
    t = np.linspace(0, 1, 9)
    outside = np.stack([waist + (hem - waist) * t, top + (bottom - top) * t**0.8], -1)
    inside = [(hem - 0.004, bottom - 0.022), (hem + 0.08, bottom - 0.07), (hem + 0.16, 0.12)]
    parts = [
        lathe(
            material,
            np.concatenate([outside, inside])[::-1],
            skirt_weights,
            45,
            0.92,
            (0, 0.01),
            waves,
            np.append(deep * t, [deep, deep * 0.6, 0])[::-1],
        )
    ]
    if trim:
        edge = np.array(
            [(hem + 0.062, -0.004), (hem + 0.056, 0.010), (hem + 0.03, 0.016), (hem - 0.004, 0.012), (hem - 0.010, -0.004), (hem - 0.006, -0.020)]
        )
        r = top + (bottom - top) * np.clip((waist - edge[:, 0]) / (waist - hem), 0, 1) ** 0.8 + edge[:, 1]
        parts.append(lathe(trim, np.stack([edge[:, 0], r], -1)[::-1], skirt_weights, 45, 0.92, (0, 0.01), waves, np.full(6, deep)))
    return parts


def skirt_weights(p):
    """Half with the hips, half with the legs; sleeves beside it stay with the arms."""
    w = figure.weights(p)
    free = np.zeros_like(w)
    low = smooth(0.74, 0.34, p[:, 1])
    left = smooth(-0.22, 0.22, p[:, 0])
    for name, share in (("Hips", 1 - 0.62 * low), ("Leg_L", 0.62 * low * left), ("Leg_R", 0.62 * low * (1 - left))):
        free[:, figure.NAMES.index(name)] = share
    arms = sum(w[:, figure.NAMES.index(f"{bone}_{side}")] for bone in ("Arm", "Forearm", "Hand") for side in "LR")
    below = (smooth(0.84, 0.72, p[:, 1]) * smooth(0.3, 0, arms))[:, None]
    return w * (1 - below) + free * below


def hanging(bone, carrier, start, end):
    """Weights that pass from a bone to one that swings below it."""

    def weights(p):
        w = np.zeros((len(p), len(figure.NAMES)))
        far = smooth(start, end, p[:, 1] if bone == "Cape" else -p[:, 2])
        w[:, figure.NAMES.index(bone)], w[:, figure.NAMES.index(carrier)] = far, 1 - far
        return w

    return weights


def romper():
    cloth = suit()
    return [
        sewn("Blue", cloth),
        collar("Cream"),
        *armband(cloth, "Cream"),
        *legband(cloth, "Cream"),
        patch(cloth, "Sky", frame(0, 0.975, 0.040, 0.155, 0.038), 0.010),
        patch(cloth, "Sky", frame(0, 0.665, 0.135, 0.085, 0.06), 0.014),
        *[button(grow(cloth, 0.010), "Yellow", 0, y) for y in (1.075, 0.985, 0.895)],
        patch(grow(cloth, 0.014), "Yellow", star(0, 0.660, 0.060), 0.010),
    ]


def dungarees():
    shirt = folds(blend(0.07, trunk(0.024), sleeve(0.032, 0.05, 0.02)))
    trousers = folds(blend(0.07, common(0.02, trunk(0.044), plane([0, 0.725, 0], [0, 1, 0])), trouser(0.046, 0.15, 0.012)))
    bib = grow(blend(0.05, shirt, trousers), 0.008)
    straps = [
        strap
        for way, end in ((1, 1.165), (-1, 1.15))
        for strap in patch(
            shirt,
            "Navy",
            frame(0.135, 0.5 * (0.93 + end) if way > 0 else 0.95, 0.034, 0.5 * (end - 0.93) if way > 0 else 0.20, 0.03),
            0.018,
            None,
            way,
        ).both()
    ]
    return [
        sewn("Yellow", shirt, over=trousers),
        sewn("Navy", trousers, over=shirt),
        patch(bib, "Navy", frame(0, 0.82, 0.175, 0.150, 0.06, 8), 0.016),
        *straps,
        collar("Cream", thick=0.026),
        *armband(shirt, "Cream", 0.040, 0.020),
        *legband(trousers, "Sky", 0.178),
        belt(trousers, "Navy", 0.722, 0.034, 0.016),
        *button(grow(bib, 0.016), "Cream", 0.135, 0.925, 0.030).both(),
        patch(grow(bib, 0.014), "Sky", frame(0, 0.825, 0.085, 0.062, 0.03), 0.011),
        patch(grow(bib, 0.024), "Red", heart(0, 0.825, 0.042), 0.010),
        *shoe("Red", "Cream", 0.11),
    ]


def dress():
    waist, hem, narrow, wide, waves, deep = cut = 0.80, 0.335, 0.315, 0.50, 9, 0.018

    def skirt(p):
        down = np.clip((waist - p[:, 1]) / (waist - hem), 0, 1)
        z = (p[:, 2] - 0.01) / 0.92
        radius = narrow + (wide - narrow) * down**0.8 + deep * down * np.sin(waves * np.arctan2(p[:, 0], z))
        return (np.hypot(p[:, 0], z) - radius) * 0.85

    top = folds(blend(0.06, common(0.02, trunk(0.026), plane([0, 0.775, 0], [0, -1, 0])), sleeve(0.030, -0.085, 0.05)))
    bloomers = common(0.02, blend(0.07, grow(figure.torso, 0.016), trouser(0.024, 0.30)), plane([0, 0.60, 0], [0, 1, 0]))
    dots = [(-0.30, 0.62), (-0.11, 0.60), (0.09, 0.58), (0.29, 0.63), (-0.21, 0.47), (0, 0.46), (0.20, 0.47)]
    bow = blend(0.02, mirror(egg([0.085, 0.80, 0.395], [0.075, 0.052, 0.030])), egg([0, 0.80, 0.405], 0.034))
    return [
        sewn("Pink", top),
        *bell("Pink", "Cream", *cut),
        sewn("Cream", bloomers, 0.060),
        *wing_collar(top, "Cream"),
        *[patch(skirt, "Cream", circle(x, y, 0.030, 1, 10), 0.008, skirt_weights) for x, y in dots],
        belt(top, "Rose", 0.80, 0.034, 0.016),
        sewn("Rose", bow, 0.034),
        *armband(top, "Cream", -0.085, 0.020),
        *shoe("Rose", None, 0.09),
    ]


def pyjamas():
    cloth = suit(0.034, 0.245, 0.10)
    return [
        sewn("Mint", cloth),
        *wing_collar(cloth, "Cream"),
        *armband(cloth, "Cream"),
        patch(cloth, "Yellow", circle(-0.15, 0.73, 0.075, n=20), 0.010),
        patch(cloth, "Mint", circle(-0.115, 0.745, 0.056, n=18), 0.0135),  # what is left of the circle is a moon
        *[
            patch(cloth, "Yellow", star(x, y, r, n=20), 0.010)
            for x, y, r in ((0.15, 0.80, 0.055), (0.10, 0.60, 0.042), (-0.17, 0.95, 0.042), (0.22, 0.66, 0.034))
        ],
        *[button(cloth, "Cream", 0, y, 0.024) for y in (1.0, 0.88, 0.76, 0.64)],
        *legband(cloth, "Cream", 0.165),
        *shoe("Mint", "Cream", 0.15, 0.026),
    ]


def raincoat():
    skirt = lambda p: (np.hypot(p[:, 0], (p[:, 2] - 0.01) * 1.08) - 0.335 - 0.105 * np.clip((0.86 - p[:, 1]) / 0.55, 0, 1)) * 0.9
    coat = blend(
        0.05,
        common(0.03, trunk(0.048), plane([0, 0.62, 0], [0, -1, 0])),
        sleeve(0.044, 0.235, 0.03),
        common(0.03, skirt, lambda p: p[:, 1] - 0.80, lambda p: 0.30 - p[:, 1]),
    )
    hood = blend(0.05, ring([0, 1.135, -0.03], [0, 1, -0.10], 0.225, 0.060), egg([0, 1.06, -0.30], [0.19, 0.13, 0.085]))
    return [
        sewn("Yellow", coat, 0.052, weights=skirt_weights),
        sewn("Yellow", hood, 0.046),
        patch(coat, "Orange", frame(0, 0.70, 0.045, 0.36, 0.03), 0.012, skirt_weights),
        *[patch(grow(coat, 0.012), "Cream", circle(0, y, 0.030, 1, 10), 0.02, skirt_weights) for y in (0.98, 0.82, 0.66, 0.50)],
        *patch(coat, "Orange", frame(0.205, 0.54, 0.085, 0.045, 0.03), 0.016, skirt_weights).both(),
        belt(coat, "Orange", 0.335, 0.024, 0.010, skirt_weights),
        sewn("Navy", trouser(0.026, 0.13), 0.055, coat),
        *armband(coat, "Orange", 0.215, 0.024),
        *shoe("Red", "Cream", 0.20, 0.030),
    ]


def hero():
    cloth = suit(0.024, 0.245, 0.125)
    down, across = np.meshgrid(np.linspace(0, 1, 10), np.linspace(-1, 1, 13), indexing="ij")
    wide = 0.23 + 0.21 * down
    cape = np.stack(
        [
            across * wide,
            1.10 - 0.86 * down,
            -0.285 - 0.10 * smooth(0, 0.4, down) - 0.13 * down + 0.13 * across**2 * (1 - 0.5 * down) + 0.022 * down * np.sin(across * 9),
        ],
        -1,
    )
    trunks = common(0.02, grow(cloth, 0.020), plane([0, 0.56, 0], [0, 1, 0]), plane([0, 0.37, 0], [0, -1, 0.0]), lambda p: np.abs(p[:, 0]) - 0.42)
    return [
        sewn("Violet", cloth),
        sheet("Orange", cape, 0.030, hanging("Cape", "Chest", 1.06, 0.80)),
        collar("Orange", 0.205, 0.040),
        sewn("Orange", trunks, 0.042, cloth),
        belt(cloth, "Yellow", 0.575, 0.034, 0.026),
        patch(cloth, "Cream", circle(0, 0.90, 0.125, 1, 24), 0.012),
        patch(grow(cloth, 0.012), "Yellow", star(0, 0.895, 0.098), 0.014),
        *armband(cloth, "Yellow", 0.225, 0.055, 0.016),
        *shoe("Yellow", None, 0.20, 0.024),
    ]


def dino():
    cloth = suit(0.040, 0.245, 0.11)
    t = np.linspace(0, 1, 7)
    tail = path(np.stack([0 * t, 0.52 - 0.30 * np.sin(t * 1.9) + 0.12 * t**3, -0.20 - 0.55 * t], -1), 0.20 * (1 - t) ** 0.8 + 0.035)
    spikes = [egg([0, y, z], [0.034, 0.080, 0.095]) for y, z in ((1.03, -0.25), (0.86, -0.30), (0.69, -0.335), (0.53, -0.36))]
    tail_spikes = [egg([0, y, z], [0.030, 0.065, 0.055]) for y, z in ((0.49, -0.46), (0.40, -0.58))]
    tail_weights = hanging("Tail", "Hips", 0.28, 0.50)
    claws = [egg([x, 0.035, z], [0.024, 0.026, 0.038]) for x, z in ((0.115, 0.292), (0.185, 0.310), (0.250, 0.288))]
    return [
        sewn("Green", cloth),
        sewn("Green", tail, 0.055, cloth, tail_weights),
        patch(cloth, "Yellow", circle(0, 0.74, 0.195, 1.42, 26), 0.013),
        *[
            patch(grow(cloth, 0.013), "Orange", frame(0, y, w, 0.014, 0.013, 3), 0.008)
            for y, w in ((0.58, 0.12), (0.69, 0.15), (0.80, 0.15), (0.91, 0.11))
        ],
        sewn("Orange", blend(0.01, *spikes), 0.036, cloth),
        sewn("Orange", blend(0.01, *tail_spikes), 0.034, tail, tail_weights),
        *armband(cloth, "Orange"),
        collar("Yellow"),
        *shoe("Green", None, 0.15, 0.030),
        *[p for claw in claws for p in sewn("Cream", claw, 0.022, weights=figure.only("Foot_L")).both()],
    ]


def bee():
    cloth = suit(0.040, 0.05, 0.20, 0.01, 0.01)
    wings = mirror(blend(0.02, egg([0.27, 1.04, -0.40], [0.235, 0.15, 0.030]), egg([0.22, 0.82, -0.38], [0.16, 0.105, 0.030])))
    sting = limb([0, 0.56, -0.30], [0, 0.53, -0.46], 0.055, 0.008)
    return [
        sewn("Yellow", cloth),
        *[belt(cloth, "Ink", y, 0.045, 0.012, far=0.36 if y > 0.8 else 0.44) for y in (0.90, 0.72, 0.54)],
        sewn("Cream", wings, 0.044, weights=figure.only("Chest")),
        sewn("Ink", sting, 0.036, cloth),
        collar("Ink"),
        *armband(cloth, "Ink", 0.040, 0.022),
        *legband(cloth, "Ink", 0.235, 0.022),
        *shoe("Ink", None, 0.10, 0.022),
    ]


CLOTHES = [romper, dungarees, dress, pyjamas, raincoat, hero, dino, bee]
