"""The babies that drive: a few stiff parts, moved by the same movements as the dancers (gestures.py)."""
import gestures
from shapes import *

SKIN, HAIR = "skin", "#7A4A2B"


def open_mouth(at, size=0.3, up=0):
    """A laugh: straight above, round below."""
    half, count = size / 2, 5 * DETAIL[0]
    bowl = [(half * math.cos(a), 0.5 * half - 1.5 * half * math.sin(a)) for a in np.linspace(0, math.pi, count + 1)]
    return whole(slab("#8E2F3C", bowl, size * 0.2, bevel=size * 0.06, back=False), ball("#FF8E9A", (size * 0.62, size * 0.42, size * 0.16), (0, -size * 0.28, -size * 0.1), sides=8)).turn(up, 0, 0).at(*at)


def smile_line(at, half=0.15, up=0):
    return rod("#8E4A3C", [(half * t, 0.06 * (t * t - 1), 0.04 * t * t) for t in (-1, -0.6, -0.2, 0.2, 0.6, 1)], 0.055, 5).turn(up, 0, 0).at(*at)


# The babies: a big head that looks up to the player.

def driver():
    up, neck, size = 38, 0.5, 1.3

    def on_head(part, x=0, y=0):
        """Puts something onto the face: x to the side, y above its middle, in degrees."""
        return part.at(0, 0, -size / 2).turn(y, -x, 0).turn(up, 0, 0).at(0, neck + size * 0.46, 0)

    skull = ball(SKIN, (size * 1.06, size * 0.98, size), (0, neck + size * 0.46, 0), sides=18)
    ears = [ball(SKIN, (0.2, 0.34, 0.28), (s * 0.68, neck + size * 0.42, 0.04), sides=8) for s in (-1, 1)]
    nose = on_head(ball("#F7B78C", (0.17, 0.14, 0.14), sides=8), 0, -8)
    pink = [on_head(ball("cheek", (0.24, 0.16, 0.08), (0, 0, 0.02), sides=8), s * 34, -12) for s in (-1, 1)]
    brows = [on_head(rod(HAIR, [(-0.1, 0, 0), (0, 0.035, -0.01), (0.1, 0, 0)], 0.05, 5), s * 23, 25) for s in (-1, 1)]
    eye = lambda s: whole(ball("white", (0.32, 0.37, 0.12), sides=12), ball("#1E1414", (0.23, 0.28, 0.1), (0, 0, -0.04), sides=10).coat(GLOSS),
                          ball("white", (0.09, 0.1, 0.05), (0.05, 0.07, -0.085), sides=6).coat(GLOW))
    both = whole(*(on_head(eye(s), s * 23, 8) for s in (-1, 1)))
    mouth = on_head(open_mouth((0, 0, 0.02), 0.3), 0, -26)
    body = whole(lathe("white", [(0, -0.1), (0.34, -0.1), (0.42, 0.1), (0.36, 0.42), (0.18, 0.56), (0, 0.56)], sides=14), ball("yellow", 0.13, (0, 0.26, -0.4), sides=6))
    arm = whole(rod("white", [(0, 0, 0), (-0.1, -0.18, -0.02), (-0.13, -0.34, -0.04)], 0.21, 7), ball(SKIN, 0.23, (-0.14, -0.42, -0.05), sides=8))
    foot = ball(SKIN, (0.2, 0.2, 0.2), (0, 0, 0), sides=6)
    top = neck + size * 0.46

    def hat(colour, rim, *more):
        """A soft crown with a thick rim, over some hair; `more` is built around the crown's middle."""
        crown = dome(colour, (size * 1.12, size * 1.08, size * 0.88), turn=(90, 0, 0), sides=18, rows=5)
        return whole(crown, ball(HAIR, (size * 1.08, size * 0.8, size * 1.04), sides=12), hoop(rim, size * 1.12, size * 1.08, 0.17, 0, sides=7), *more).turn(up + 8, 0, 0).at(0, top + 0.17, 0.2)

    def locks(colour):
        """Hair that leaves the face free, with a fringe."""
        shell = ball(colour, (size * 1.1, size * 0.96, size * 1.0), (0, 0.05, 0.13), sides=16)
        fringe = (on_head(ball(colour, (0.3, 0.34, 0.14), (0, 0, 0.03), (0, 0, x / 3), 8), x, 41 - abs(x) / 5) for x in (-50, -30, -10, 10, 30, 50))
        return whole(shell.at(0, top, 0), *fringe)

    curl = (rod(HAIR, [(0, -0.1, 0, 0.34), (s * 0.06, 0.14, -0.04, 0.3), (s * 0.2, 0.26, -0.1, 0.22), (s * 0.36, 0.22, -0.14, 0.08)], 0.3, 7) for s in (-1, 1))
    tuft = whole(locks(HAIR), *(lock.scale(size, size, size).at(x, top + 0.52, 0.12) for lock, x in zip(curl, (0.04, 0.1))))
    curls = whole(*(ball("#E9A84A", 0.46, (0.56 * math.sin(a) * r, top + 0.26 + 0.36 * (1 - r), 0.2 + 0.36 * math.cos(a) * r), sides=11) for r, n in ((1, 9), (0.5, 5)) for a in (math.tau * i / n + r for i in range(n))))
    tails = whole(locks("#3C2A25"), *(ball("#3C2A25", (0.4, 0.56, 0.4), (s * 0.78, top + 0.24, 0.26), (0, 0, -s * 24), 10) for s in (-1, 1)), *(ball("pink", 0.2, (s * 0.64, top + 0.38, 0.2), sides=6) for s in (-1, 1)))
    bow = whole(locks("#D8793A"), *(ball("red", (0.42, 0.3, 0.2), (s * 0.22, top + 0.7, 0.12), (0, 0, s * 20), 8) for s in (-1, 1)), ball("red", 0.17, (0, top + 0.68, 0.08), sides=6))
    bonnet = hat("blue", "yellow", ball("yellow", 0.17, (0, size * 0.42, 0), sides=6), ball("yellow", (0.96, 0.12, 0.7), (0, 0.06, -size * 0.5), (-14, 0, 0), 10))
    knit = hat("green", "white", ball("white", 0.36, (0, size * 0.46, 0), sides=9))
    helmet = whole(hoop("white", size * 1.15, size * 1.07, 0.12, 0, sides=6).turn(up + 4, 0, 0).at(0, top + 0.13, 0.19), ball("orange", (size * 1.16, size * 0.96, size * 1.08), (0, top + 0.1, 0.15), sides=16), ball("white", (0.3, size * 0.98, size * 1.1), (0, top + 0.11, 0.15), sides=12))
    return figure(body, arm, foot, whole(skull, *ears, nose, *pink, *brows, on_head(smile_line((0, 0, 0), 0.13), 0, -25)), both, mouth, (0.32, 0.36), (0.16, 0.0), neck,
                  (tuple(both.points.mean(0)), tuple(mouth.points.mean(0) + (0, 0.1, 0))),
                  {"tuft": tuft, "curls": curls, "tails": tails, "bow": bow, "bonnet": bonnet, "knit": knit, "helmet": helmet})


def make():
    write("models/vehicles/driver.glb", driver())
    gestures.make()
