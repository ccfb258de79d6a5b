"""Eight sets of clothes."""
import numpy as np
import figure
import limbs
from field import blend, common, egg, grow, limb, mirror, path, plane, ring, smooth
from part import rod
from tailor import band, circle, folds, frame, heart, lathe, patch, sewn, sheet, sleeve, star, trouser

NECKLINE = 1.16
WRISTBAND = .262


def trunk(thick, neckline=NECKLINE):
    body = blend(.10, figure.torso, limb([0, .95, -.01], [0, 1.25, -.01], .17, .165))
    return common(.035, grow(body, thick), plane([0, neckline, 0], [0, 1, -.22]))


def suit(thick=.030, arms=.245, legs=.125, arm_flare=0.0, leg_flare=0.0):
    """One piece with sleeves and trousers."""
    return folds(blend(.07, trunk(thick), sleeve(thick, arms, arm_flare), trouser(thick, legs, leg_flare)))


def collar(material, radius=.185, thick=.032):
    """A soft roll round the neck."""
    a = np.arange(30) / 30 * 2 * np.pi
    line = np.stack([radius * np.sin(a), NECKLINE + .005 + .22 * radius * np.cos(a), radius * np.cos(a) - .005], -1)
    return rod(material, {"Basis": line}, thick, 8, np.array([0, NECKLINE, 0]), figure.weights, closed=True)


def wing_collar(cloth, material, thick=.016):
    """Two round flaps under the chin."""
    return patch(cloth, material, circle(.098, 1.095, .100, .72, 18, -14), thick).both()


def button(cloth, material, x, y, r=.026):
    return patch(cloth, material, circle(x, y, r, 1, 10), r * .62)


def armband(cloth, material, at=WRISTBAND, width=.036, thick=.012):
    return band(cloth, material, figure.ELBOW + figure.HAND_AXIS * at, figure.HAND_AXIS, width, thick, .24, around=22, cuff=True).both()


def legband(cloth, material, at=.146, width=.034, thick=.012):
    return band(cloth, material, [.183, at, .008], [0, -1, 0], width, thick, .23, around=24, cuff=True).both()


def belt(cloth, material, at, width=.032, thick=.014, weights=None, far=.62):
    return band(cloth, material, [0, at, 0], [0, 1, 0], width, thick, far, weights, 36)


def shoe(material, sole=None, high=.17, thick=.022):
    """Covers the whole foot up to a height."""
    foot = blend(.10, egg([.190, .070, .085], [.105, .075, .160]), egg([.185, .075, -.015], [.092, .085, .09]), *[egg(c, r) for c, r in limbs.toes])
    shaft = common(.02, limb([.185, .05, 0], [.183, .4, .01], .125), plane([0, high, 0], [0, 1, 0]))
    whole = common(.03, blend(.05, grow(foot, thick), shaft), plane([0, -.004, 0], [0, -1, 0]))

    def weights(p):
        w = figure.weights(p)
        low = smooth(.15, .10, p[:, 1])[:, None]
        return w * (1 - low) + figure.only("Foot_L")(p) * low
    parts = sewn(material, whole, .055, weights=weights).both()
    if sole:
        parts += band(whole, sole, [.19, .030, .07], [0, 1, 0], .020, .012, .32, weights, 26).both()
    return parts


def bell(material, trim, waist, hem, top, bottom, waves=9, deep=.018):
    """A skirt: soft folds that grow towards the hem, a trim, and cloth inside too."""
    t = np.linspace(0, 1, 9)
    outside = np.stack([waist + (hem - waist) * t, top + (bottom - top) * t ** .8], -1)
    inside = [(hem - .004, bottom - .022), (hem + .08, bottom - .07), (hem + .16, .12)]
    parts = [lathe(material, np.concatenate([outside, inside])[::-1], skirt_weights, 45, .92, (0, .01), waves, np.append(deep * t, [deep, deep * .6, 0])[::-1])]
    if trim:
        edge = np.array([(hem + .062, -.004), (hem + .056, .010), (hem + .03, .016), (hem - .004, .012), (hem - .010, -.004), (hem - .006, -.020)])
        r = top + (bottom - top) * np.clip((waist - edge[:, 0]) / (waist - hem), 0, 1) ** .8 + edge[:, 1]
        parts.append(lathe(trim, np.stack([edge[:, 0], r], -1)[::-1], skirt_weights, 45, .92, (0, .01), waves, np.full(6, deep)))
    return parts


def skirt_weights(p):
    """Half with the hips, half with the legs; sleeves beside it stay with the arms."""
    w = figure.weights(p)
    free = np.zeros_like(w)
    low = smooth(.74, .34, p[:, 1])
    left = smooth(-.22, .22, p[:, 0])
    for name, share in (("Hips", 1 - .62 * low), ("Leg_L", .62 * low * left), ("Leg_R", .62 * low * (1 - left))):
        free[:, figure.NAMES.index(name)] = share
    arms = sum(w[:, figure.NAMES.index(f"{bone}_{side}")] for bone in ("Arm", "Forearm", "Hand") for side in "LR")
    below = (smooth(.84, .72, p[:, 1]) * smooth(.3, 0, arms))[:, None]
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
    return [sewn("Blue", cloth), collar("Cream"), *armband(cloth, "Cream"), *legband(cloth, "Cream"),
            patch(cloth, "Sky", frame(0, .975, .040, .155, .038), .010), patch(cloth, "Sky", frame(0, .665, .135, .085, .06), .014),
            *[button(grow(cloth, .010), "Yellow", 0, y) for y in (1.075, .985, .895)], patch(grow(cloth, .014), "Yellow", star(0, .660, .060), .010)]


def dungarees():
    shirt = folds(blend(.07, trunk(.024), sleeve(.032, .05, .02)))
    trousers = folds(blend(.07, common(.02, trunk(.044), plane([0, .725, 0], [0, 1, 0])), trouser(.046, .15, .012)))
    bib = grow(blend(.05, shirt, trousers), .008)
    straps = [strap for way, end in ((1, 1.165), (-1, 1.15)) for strap in patch(shirt, "Navy", frame(.135, .5 * (.93 + end) if way > 0 else .95, .034, .5 * (end - .93) if way > 0 else .20, .03), .018, None, way).both()]
    return [sewn("Yellow", shirt, over=trousers), sewn("Navy", trousers, over=shirt), patch(bib, "Navy", frame(0, .82, .175, .150, .06, 8), .016), *straps, collar("Cream", thick=.026),
            *armband(shirt, "Cream", .040, .020), *legband(trousers, "Sky", .178), belt(trousers, "Navy", .722, .034, .016),
            *button(grow(bib, .016), "Cream", .135, .925, .030).both(), patch(grow(bib, .014), "Sky", frame(0, .825, .085, .062, .03), .011),
            patch(grow(bib, .024), "Red", heart(0, .825, .042), .010), *shoe("Red", "Cream", .11)]


def dress():
    top = folds(blend(.06, common(.02, trunk(.026), plane([0, .775, 0], [0, -1, 0])), sleeve(.030, -.085, .05)))
    skirt = lambda p: (np.hypot(p[:, 0], (p[:, 2] - .01) / .92) - .315 - .185 * np.clip((.80 - p[:, 1]) / .465, 0, 1) ** .8 - .018 * np.clip((.80 - p[:, 1]) / .465, 0, 1) * np.sin(9 * np.arctan2(p[:, 0], (p[:, 2] - .01) / .92))) * .85
    dots = [(-.30, .62), (-.11, .60), (.09, .58), (.29, .63), (-.21, .47), (0, .46), (.20, .47)]
    bow = blend(.02, egg([.075, .80, .365], [.070, .048, .028]), egg([-.075, .80, .365], [.070, .048, .028]), egg([0, .80, .375], .030))
    return [sewn("Pink", top), *bell("Pink", "Cream", .80, .335, .315, .50), *wing_collar(top, "Cream"), *[patch(skirt, "Cream", circle(x, y, .030, 1, 10), .008, skirt_weights) for x, y in dots],
            belt(top, "Rose", .80, .034, .016), sewn("Rose", bow, .030), *armband(top, "Cream", -.085, .020), *shoe("Rose", None, .09)]


def pyjamas():
    cloth = suit(.034, .245, .10)
    a = np.linspace(.5, 5.3, 12)
    moon = np.concatenate([np.stack([np.cos(a), np.sin(a)], -1) * .075, np.stack([np.cos(a[::-1]) * .52 + .30, np.sin(a[::-1]) * .80], -1) * .075]) + [-.15, .73]
    return [sewn("Mint", cloth), *wing_collar(cloth, "Cream"), *armband(cloth, "Cream"), patch(cloth, "Yellow", moon, .010), *[patch(cloth, "Yellow", star(x, y, r, n=20), .010) for x, y, r in ((.15, .80, .055), (.10, .60, .042), (-.17, .95, .042), (.22, .66, .034))],
            *[button(cloth, "Cream", 0, y, .024) for y in (1.0, .88, .76, .64)], *legband(cloth, "Cream", .165), *shoe("Mint", "Cream", .15, .026)]


def raincoat():
    skirt = lambda p: (np.hypot(p[:, 0], (p[:, 2] - .01) * 1.08) - .335 - .105 * np.clip((.86 - p[:, 1]) / .55, 0, 1)) * .9
    coat = blend(.05, common(.03, trunk(.048), plane([0, .62, 0], [0, -1, 0])), sleeve(.044, .235, .03), common(.03, skirt, lambda p: p[:, 1] - .80, lambda p: .30 - p[:, 1]))
    hood = blend(.05, ring([0, 1.135, -.03], [0, 1, -.10], .225, .060), egg([0, 1.06, -.30], [.19, .13, .085]))
    return [sewn("Yellow", coat, .052, weights=skirt_weights), sewn("Yellow", hood, .046), patch(coat, "Orange", frame(0, .70, .045, .36, .03), .012, skirt_weights),
            *[patch(grow(coat, .012), "Cream", circle(0, y, .030, 1, 10), .02, skirt_weights) for y in (.98, .82, .66, .50)],
            *patch(coat, "Orange", frame(.205, .54, .085, .045, .03), .016, skirt_weights).both(), belt(coat, "Orange", .335, .024, .010, skirt_weights),
            sewn("Navy", trouser(.026, .13), .055, coat), *armband(coat, "Orange", .215, .024), *shoe("Red", "Cream", .20, .030)]


def hero():
    cloth = suit(.024, .245, .125)
    down, across = np.meshgrid(np.linspace(0, 1, 10), np.linspace(-1, 1, 13), indexing="ij")
    wide = .23 + .21 * down
    cape = np.stack([across * wide, 1.10 - .86 * down, -.285 - .10 * smooth(0, .4, down) - .13 * down + .13 * across ** 2 * (1 - .5 * down) + .022 * down * np.sin(across * 9)], -1)
    trunks = common(.02, grow(cloth, .020), plane([0, .56, 0], [0, 1, 0]), plane([0, .37, 0], [0, -1, .0]), lambda p: np.abs(p[:, 0]) - .42)
    return [sewn("Violet", cloth), sheet("Orange", cape, .030, hanging("Cape", "Chest", 1.06, .80)), collar("Orange", .205, .040), sewn("Orange", trunks, .042, cloth),
            belt(cloth, "Yellow", .575, .034, .026), patch(cloth, "Cream", circle(0, .90, .125, 1, 24), .012), patch(grow(cloth, .012), "Yellow", star(0, .895, .098), .014),
            *armband(cloth, "Yellow", .225, .055, .016), *shoe("Yellow", None, .20, .024)]


def dino():
    cloth = suit(.040, .245, .11)
    t = np.linspace(0, 1, 7)
    tail = path(np.stack([0 * t, .52 - .30 * np.sin(t * 1.9) + .12 * t ** 3, -.20 - .55 * t], -1), .20 * (1 - t) ** .8 + .035)
    spikes = [egg([0, y, z], [.034, .080, .095]) for y, z in ((1.03, -.25), (.86, -.30), (.69, -.335), (.53, -.36))]
    tail_spikes = [egg([0, y, z], [.030, .065, .055]) for y, z in ((.49, -.46), (.40, -.58))]
    tail_weights = hanging("Tail", "Hips", .28, .50)
    claws = [egg([x, .035, z], [.024, .026, .038]) for x, z in ((.115, .292), (.185, .310), (.250, .288))]
    return [sewn("Green", cloth), sewn("Green", tail, .055, cloth, tail_weights), patch(cloth, "Yellow", circle(0, .74, .195, 1.42, 26), .013),
            *[patch(grow(cloth, .013), "Orange", frame(0, y, w, .014, .013, 3), .008) for y, w in ((.58, .12), (.69, .15), (.80, .15), (.91, .11))],
            sewn("Orange", blend(.01, *spikes), .036, cloth), sewn("Orange", blend(.01, *tail_spikes), .034, tail, tail_weights), *armband(cloth, "Orange"), collar("Yellow"),
            *shoe("Green", None, .15, .030), *[p for claw in claws for p in sewn("Cream", claw, .022, weights=figure.only("Foot_L")).both()]]


def bee():
    cloth = suit(.040, .05, .20, .01, .01)
    wings = mirror(blend(.02, egg([.27, 1.04, -.40], [.235, .15, .030]), egg([.22, .82, -.38], [.16, .105, .030])))
    sting = limb([0, .56, -.30], [0, .53, -.46], .055, .008)
    return [sewn("Yellow", cloth), *[belt(cloth, "Ink", y, .045, .012, far=.36 if y > .8 else .44) for y in (.90, .72, .54)], sewn("Cream", wings, .044, weights=figure.only("Chest")), sewn("Ink", sting, .036, cloth),
            collar("Ink"), *armband(cloth, "Ink", .040, .022), *legband(cloth, "Ink", .235, .022), *shoe("Ink", None, .10, .022)]


CLOTHES = [romper, dungarees, dress, pyjamas, raincoat, hero, dino, bee]
