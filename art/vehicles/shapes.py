"""What the toys of this game have in common. They look towards the viewer (-z) and stand on y = 0."""
import inspect
import math

import solid
from cars import soft, wheels  # noqa: F401
from solid import *

solid.BIG = math.inf  # seen from above, and many at once: each shape says itself how many sides it needs

# How much rounder than in the running game things are made; pictures set it.
DETAIL = [1]


def _round(make):
    shape = inspect.signature(make)

    def made(*args, **named):
        call = shape.bind(*args, **named)
        call.apply_defaults()
        call.arguments["sides"] = round(call.arguments["sides"] * DETAIL[0])
        return make(*call.args, **call.kwargs)
    return made


ball, lathe, post, rod = map(_round, (ball, lathe, post, rod))


def lying(colour, shape, thick, y=0.0, bevel=0.14, bend=40):
    """An outline of (x, z) points as a soft board that lies on the ground; its front is where z is below 0."""
    return slab(colour, shape, thick, (0, y + thick / 2, 0), (90, 0, 0), bevel, back=False, bend=bend)


def oblong(width, length, corner=0.5, z=0.0):
    """A rectangle with round corners."""
    x, half = width / 2, length / 2
    return soft([(-x, z - half), (x, z - half), (x, z + half), (-x, z + half)], min(corner, x * 0.98), 5)


def prow(width, length, nose=1.3, corner=0.3):
    """A hull with a round nose."""
    x, half = width / 2, length / 2
    side = [(x * math.cos(a), -half + nose - nose * math.sin(a)) for a in (i * math.pi / 16 for i in range(17))]
    return soft([*side[::-1], (x * 0.92, half), (-x * 0.92, half)][::-1], corner, 4)


def hoop(colour, width, length, thick, y, z=0.0, sides=8, count=22):
    """A soft ring, round or long."""
    count *= DETAIL[0]
    return rod(colour, [(width / 2 * math.cos(math.tau * i / count), y, z + length / 2 * math.sin(math.tau * i / count)) for i in range(count)], thick, sides, closed=True)


def cockpit(rim, y=0.62, size=1.16, seat="#5A3B4A", z=0.0):
    """Where the baby sits."""
    return [post(seat, size, 0.08, (0, y - 0.06, z), sides=16), hoop(rim, size, size, 0.24, y, z)]


def striped(solid, colours, count):
    """Paints a ring by turns about its middle."""
    angle = (np.arctan2(solid.points[:, 2], solid.points[:, 0]) / math.tau * count + 0.5).astype(int) % len(colours)
    solid.colours = np.array([rgb(c) for c in colours])[angle]
    return solid


def eyes(apart, y, z, size=0.34, up=35):
    """Big eyes with a glint, which look up to the player."""
    parts = []
    for side in (-1, 1):
        one = whole(ball("white", (size, size * 1.15, size * 0.5), sides=10),
                    ball("#1E1414", (size * 0.62, size * 0.75, size * 0.34), (-side * size * 0.05, size * 0.03, -size * 0.15), sides=8).coat(GLOSS),
                    ball("white", (size * 0.22, size * 0.24, size * 0.12), (size * 0.1, size * 0.2, -size * 0.31), sides=6).coat(GLOW))
        parts.append(one.turn(up, side * -8, 0).at(side * apart, y, z))
    return parts


def cheeks(apart, y, z, size=0.2, up=35):
    return [ball("cheek", (size * 1.2, size * 0.8, size * 0.4), sides=8).turn(up, -side * 20, 0).at(side * apart, y, z) for side in (-1, 1)]


def flower(colour, at, size=0.3, heart="yellow"):
    """Five petals that look up."""
    petals = [ball(colour, (size * 0.62, size * 0.3, size * 0.62), (size * 0.42 * math.cos(math.tau * i / 5), 0, size * 0.42 * math.sin(math.tau * i / 5)), sides=6) for i in range(5)]
    return whole(*petals, ball(heart, (size * 0.5, size * 0.4, size * 0.5), (0, size * 0.06, 0), sides=6)).at(*at)


def star_shape(outer, inner, points=5):
    return [((outer if i % 2 == 0 else inner) * math.sin(math.pi * i / points), (outer if i % 2 == 0 else inner) * math.cos(math.pi * i / points)) for i in range(2 * points)]


def figure(body, arm, leg, head, eyes_, mouth, shoulder, hip, neck, face, more=None):
    """Parts by their names, in the order of the movements' nodes; arms and legs are made once, for the left. `face`: middles of eyes and mouth."""
    mirrored = lambda part: part.copy().scale(-1, 1, 1)
    (sx, sy), (hx, hy) = shoulder, hip
    return {
        "Body": body,
        "ArmL": (arm.copy().at(-sx, sy, 0), (-sx, sy, 0), "Body"), "ArmR": (mirrored(arm).at(sx, sy, 0), (sx, sy, 0), "Body"),
        "LegL": (leg.copy().at(-hx, hy, 0), (-hx, hy, 0), "Body"), "LegR": (mirrored(leg).at(hx, hy, 0), (hx, hy, 0), "Body"),
        "Head": (head, (0, neck, 0), "Body"), "Eyes": (eyes_, face[0], "Head"), "Mouth": (mouth, face[1], "Head"),
        **{name: (part, (0, neck, 0), "Head") for name, part in (more or {}).items()},
    }
