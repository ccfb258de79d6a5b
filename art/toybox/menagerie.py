"""Whole animals and toys for cards and picture puzzles. Each is built around the origin, about two units across.

    from toybox.menagerie import toy
    toy("cow", (2, 0, 1), size=1.5)
"""
import math

from . import props
from .face import face
from .friends import animal
from .materials import glossy, glow
from .outline import circle, rectangle, soft, stroke
from .palette import mix
from .shapes import ball, blob, box, cone, disc, group, plate, ring, star, stick, tube

SIDES = (-1, 1)
TOYS = {}


def toy(name, at=(0, 0, 0), size=1.0, lean=0, mirrored=False, **looks):
    """`lean` is in degrees, clockwise."""
    return group(*TOYS[name](**looks), at=at, turn=(0, lean, 0), scale=(-size if mirrored else size, size, size))


def known(build):
    TOYS[build.__name__] = build
    return build


def _head(coat, z=0.3):
    return ball(coat, 0.6, (0, -0.1, z), squash=(1.1, 0.9, 0.95), detail=48)


def _sitting(coat, paws=None, belly="cream"):
    """A small body below a big head."""
    body = ball(coat, 0.42, (0, 0, -0.52), squash=(1.05, 0.9, 1))
    parts = [body, stick(ball(belly, 1, (0, 0, -0.56), squash=(0.22, 0.04, 0.24)), body)]
    for side in SIDES:
        parts.append(tube(coat, [(side * 0.3, -0.1, -0.32), (side * 0.54, -0.22, -0.46)], 0.12, soft=False))
        parts.append(ball(paws or coat, 0.19, (side * 0.35, -0.36, -0.8), squash=(1, 1.1, 0.9)))
    return parts


def _friend(kind, coat, paws=None, colour=None):
    return [animal(kind, (0, -0.1, 0.24), 1.24, colour=colour), *_sitting(coat, paws)]


@known
def cat():
    whiskers = [tube("cream", [(s * 0.46, -0.52, 0.16 + z), (s * 0.8, -0.48, 0.16 + z * 2.2)], 0.014, soft=False) for s in SIDES for z in (-0.05, 0.04)]
    return [*_friend("cat", "orange", "cream"), tube("orange", [(0.3, 0.2, -0.8), (0.75, 0.2, -0.7), (0.85, 0.2, -0.25)], 0.09), *whiskers]


@known
def pig():
    curl = [(0.45 + a * 0.035 + 0.09 * math.cos(a), 0.1, -0.68 + 0.09 * math.sin(a)) for a in (i * 0.6 for i in range(14))]
    return [*_friend("pig", "rose", "#F58BA8"), tube("#F58BA8", curl, 0.035)]


@known
def lion():
    return [*_friend("lion", "yellow"), tube("yellow", [(0.3, 0.2, -0.8), (0.7, 0.2, -0.8), (0.85, 0.2, -0.5)], 0.05), ball("orange", 0.12, (0.86, 0.2, -0.44))]


@known
def frog():
    feet = [ball("green", 0.22, (s * 0.52, 0, -0.68), (0, s * 25, 0), squash=(1, 1, 1.3)) for s in SIDES]
    return [animal("frog", (0, -0.1, 0.16), 1.36), *_sitting("green", belly="#D8F5A8"), *feet]


@known
def monkey():
    return [*_friend("monkey", "#9A6238", "peach"), tube("#9A6238", [(0.3, 0.2, -0.8), (0.85, 0.2, -0.7), (0.95, 0.2, -0.3), (0.75, 0.2, -0.25)], 0.06)]


@known
def dog():
    head = _head("wood")
    muzzle = stick(ball("cream", 1, (0, 0, 0.08), squash=(0.3, 0.09, 0.22)), head)
    patch = stick(ball("#C98A4B", 1, (0.26, 0, 0.44), squash=(0.22, 0.015, 0.25)), head)
    ears = [ball("brown", 0.21, (s * 0.68, -0.14, 0.3), (0, s * -16, 0), squash=(0.85, 0.6, 1.9)) for s in SIDES]
    nose = stick(ball("ink", 1, (0, 0, 0.23), squash=(0.09, 0.06, 0.065)), [head, muzzle])
    collar = [ring("red", 0.32, 0.06, (0, -0.06, -0.27), (90, 0, 0)), disc("yellow", 0.09, 0.06, (0, -0.44, -0.36))]
    return [head, muzzle, patch, *ears, nose, *face([head, muzzle], (0, 0.39), 1.05), *collar, *_sitting("wood", "cream")]


@known
def cow():
    head = _head("white")
    spot = stick(ball("#6B4A48", 1, (-0.27, 0, 0.48), (0, 30, 0), squash=(0.22, 0.02, 0.22)), head)
    parts = [head, spot, ball("rose", 1, (0, -0.48, 0.02), squash=(0.42, 0.28, 0.25)), *face(head, (0, 0.44), 1.0, "silent", cheeks=False)]
    for side in SIDES:
        parts += [ball("#C8506E", 0.045, (side * 0.14, -0.73, 0.08), squash=(1, 0.5, 1.3)), ball("#6B4A48", 0.2, (side * 0.74, 0, 0.48), (0, side * -15, 0), (1.1, 0.5, 0.6)),
                  tube("yellow", [(side * 0.3, 0, 0.74, 1), (side * 0.42, 0, 0.86, 0.85), (side * 0.4, 0, 0.98, 0.5)], 0.09)]
    return [*parts, tube("mouth", [(-0.12, -0.73, -0.05), (0, -0.74, -0.1), (0.12, -0.73, -0.05)], 0.02), *_sitting("white", "#6B4A48", "rose")]


@known
def sheep():
    wool = [ball("white", 0.29, (0.62 * math.cos(a), 0.1, 0.1 + 0.54 * math.sin(a))) for a in (math.tau * i / 11 for i in range(11))]
    head = ball("#E3B68F", 0.46, (0, -0.4, 0.05), squash=(1.05, 0.85, 1), detail=48)
    tuft = [ball("white", 0.17, (x, -0.55, 0.5 - abs(x) * 0.3)) for x in (-0.22, 0, 0.22)]
    ears = [ball("#E3B68F", 0.18, (s * 0.58, -0.45, 0.14), (0, s * 25, 0), (1.2, 0.5, 0.55)) for s in SIDES]
    legs = [tube("#6B4A48", [(s * 0.28, 0, -0.5), (s * 0.28, 0, -0.85)], 0.12, soft=False) for s in SIDES]
    return [ball("white", 0.65, (0, 0.1, 0.1)), *wool, head, *tuft, *ears, *legs, *face(head, (0, 0.1), 0.8)]


@known
def elephant():
    coat = "#9DB4E0"
    head = _head(coat)
    ears = [ball(c, r, (s * 0.68, y, 0.36), squash=(0.85, 0.25, 1.1)) for s in SIDES for c, r, y in ((coat, 0.42, 0.05), ("rose", 0.29, -0.03))]
    trunk = tube(coat, [(0, -0.55, 0.22, 1.2), (0, -0.8, 0.0, 1), (0.12, -0.85, -0.18, 0.85), (0.34, -0.85, -0.1, 0.8)], 0.125)
    return [head, *ears, trunk, *face(head, (0, 0.44), 1.0, "silent"), *_sitting(coat, belly="#C9D7F2")]


def _bird(coat, belly, wings):
    body = ball(coat, 0.72, (0, 0, -0.05), squash=(1, 0.85, 1.08), detail=48)
    feet = [ball("orange", 0.16, (s * 0.25, -0.25, -0.84), squash=(1.2, 1.2, 0.55)) for s in SIDES]
    flaps = [ball(wings, 0.36, (s * 0.74, 0, -0.12), (0, s * 48, 0), (1.1, 0.5, 0.55)) for s in SIDES]
    return body, [body, stick(ball(belly, 1, (0, 0, -0.42), squash=(0.42, 0.04, 0.3)), body), *feet, *flaps]


def _beak(z, size=0.13):
    return ball("orange", size, (0, -0.64, z), squash=(1.1, 1, 0.85))


@known
def bird(coat="blue"):
    body, parts = _bird(coat, "cream", mix(coat, "white", 0.2))
    crest = [ball(coat, 0.1, (x, 0, 0.8), (0, x * 240, 0), (0.8, 0.8, 1.8)) for x in (-0.12, 0, 0.12)]
    return [*parts, *crest, _beak(0.02), *face(body, (0, 0.22), 1.1, "silent")]


@known
def owl():
    body, parts = _bird("violet", "lilac", "#5F39B8")
    rims = [stick(ball("cream", 1, (s * 0.29, 0, 0.22), squash=(0.3, 0.03, 0.31)), body) for s in SIDES]
    tufts = [plate("violet", soft([(s * 0.15, 0.6), (s * 0.6, 0.3), (s * 0.62, 0.95)], 0.06), 0.24) for s in SIDES]
    return [*parts, *rims, *tufts, _beak(-0.02, 0.11), *face([body, *rims], (0, 0.22), 1.2, "silent", cheeks=False)]


@known
def penguin():
    body, parts = _bird("#3D4A7A", "white", "#3D4A7A")
    mask = [stick(ball("white", 1, (s * 0.22, 0, 0.1), squash=(0.33, 0.03, 0.42)), body) for s in SIDES]
    hat = [ball("red", 0.4, (0, 0, 0.66), squash=(1, 1, 0.7)), ball("white", 0.13, (0, 0, 1.0))]
    return [*parts, *mask, *hat, _beak(0.0, 0.11), *face([body, *mask], (0, 0.2), 0.95, "silent")]


@known
def duck():
    body = blob("yellow", [(-0.05, 0, -0.42, 0.5), (0.35, 0, -0.42, 0.42), (0.76, 0, -0.16, 0.16)], fine=0.04)
    head = ball("yellow", 0.5, (-0.22, -0.12, 0.36), detail=48)
    beak = [ball("orange", 0.2, (-0.26, -0.58, z), squash=(w, 1, 0.4)) for z, w in ((0.24, 1.15), (0.16, 0.9))]
    wing = ball(mix("yellow", "orange", 0.4), 0.27, (0.28, -0.46, -0.38), (0, -15, 0), (1.3, 0.5, 0.8))
    return [body, head, *beak, wing, ball("yellow", 0.08, (-0.18, -0.1, 0.9), (0, 25, 0), (0.8, 0.8, 1.7)), *face(head, (-0.24, 0.47), 0.85, "silent")]


@known
def bee():
    head = ball("yellow", 0.5, (-0.4, -0.25, -0.08), detail=48)
    bands = [ball(("ink", "yellow")[i % 2], r, (x, 0, -0.2), squash=(0.62, 1, 1)) for i, (x, r) in enumerate(((0.05, 0.5), (0.24, 0.5), (0.44, 0.45), (0.62, 0.36), (0.8, 0.18)))]
    wings = [ball("#DDF3FF", 0.36, (x, y, 0.52), (0, a, 0), (0.7, 0.2, 1.1)) for x, y, a in ((0.18, 0.1, 0), (0.55, 0.2, 40))]
    feelers = [part for x in (-0.66, -0.26) for part in (tube("ink", [(-0.4 + (x + 0.4) / 2, -0.25, 0.35), (x, -0.25, 0.68)], 0.025, soft=False), ball("pink", 0.08, (x, -0.25, 0.7)))]
    return [head, *bands, *wings, *feelers, *face(head, (-0.4, 0), 0.88)]


@known
def fish(coat="orange", fins="red"):
    body = ball(coat, 0.64, (-0.2, 0, 0), squash=(1.15, 0.7, 0.95), detail=48)
    tail = plate(fins, soft([(0.35, 0), (1.02, 0.55), (0.86, 0), (1.02, -0.55)], 0.08), 0.2)
    back = plate(fins, soft([(-0.5, 0.45), (0.1, 0.92), (0.25, 0.35)], 0.1), 0.16)
    return [body, tail, back, ball(fins, 0.2, (0.14, -0.4, -0.3), (0, 35, 0), (1.2, 0.3, 0.7)), *face(body, (-0.34, 0.1), 0.9)]


@known
def whale():
    body = blob("blue", [(-0.25, 0, -0.1, 0.62), (0.3, 0, -0.28, 0.4), (0.7, 0, -0.1, 0.18), (0.8, 0, 0.12, 0.12)], fine=0.04)
    flukes = [ball("blue", 0.2, (0.8 + s * 0.16, 0, 0.3), (0, s * -35, 0), (1.2, 0.5, 0.65)) for s in SIDES]
    spout = [ball("white", 0.09, (-0.25 + x, 0, 0.82 - abs(x) * 0.5), (0, x * 250, 0), (0.8, 0.8, 1.7)) for x in (-0.2, 0, 0.2)]
    return [body, *flukes, *spout, ball("sky", 0.2, (0.3, -0.45, -0.42), (0, 35, 0), (1.2, 0.4, 0.6)), *face(body, (-0.28, 0), 0.9)]


@known
def octopus():
    head = ball("pink", 0.6, (0, -0.1, 0.25), detail=48)
    arms = [tube("pink", [(x * 0.35, 0, -0.1, 1.2), (x * 0.55, -0.1, -0.6 + abs(x) * 0.1, 1), (x * 0.9, -0.1, -0.75 + abs(x) * 0.3, 0.8), (x * 1.05, -0.1, -0.7 + abs(x) * 0.5, 0.55)], 0.13)
            for x in (-1, -0.6, -0.2, 0.2, 0.6, 1)]
    return [head, *arms, *face(head, (0, 0.28), 1.0, "laugh")]


@known
def crab():
    body = ball("red", 0.55, (0, 0, -0.15), squash=(1.2, 0.8, 0.85), detail=48)
    parts = [body, *face(body, (0, -0.05), 0.9)]
    for side in SIDES:
        claw = soft(circle(0.27, side * 0.8, 0.5) - stroke([(side * 0.8, 0.55), (side * 0.85, 0.9)], 0.14), 0.03)
        parts += [tube("red", [(side * 0.55, 0, -0.05), (side * 0.8, 0, 0.3)], 0.07), plate("red", claw, 0.25)]
        parts += [tube("red", [(side * 0.4, 0, -0.35), (side * (0.62 + i * 0.14), 0, -0.5 + i * 0.12), (side * (0.62 + i * 0.18), 0, -0.72 + i * 0.1)], 0.055) for i in range(3)]
    return parts


@known
def butterfly(wings="pink"):
    parts = [tube("violet", [(0, -0.15, -0.5), (0, -0.15, 0.2)], 0.13, soft=False), ball("violet", 0.2, (0, -0.15, 0.42))]
    for side in SIDES:
        parts += [plate(wings, soft(circle(0.45, side * 0.5, 0.3) | circle(0.33, side * 0.4, -0.35), 0.04), 0.14), disc("cream", 0.2, 0.2, (side * 0.55, 0, 0.33)),
                  disc("yellow", 0.13, 0.2, (side * 0.43, 0, -0.38))]
    return parts


@known
def car(colour="red", driver=None):
    return [props.car((0, 0, -0.62), 1.5, colour, (0, 0, -14), driver)]


@known
def rocket():
    flames = [ball(c, r, (0, y, z), squash=(1, 1, 1.6)) for c, r, y, z in (("orange", 0.2, 0, -0.8), ("yellow", 0.13, -0.12, -0.76))]
    return [group(props.rocket((0, 0, -0.7), 1.8, "white"), *flames, turn=(0, 28, 0))]


@known
def train():
    parts = [tube("green", [(-0.1, 0, -0.08), (0.55, 0, -0.08)], 0.36, soft=False), box("blue", (0.72, 0.8, 1.05), (-0.5, 0, 0.08)), box("red", (0.92, 0.95, 0.18), (-0.5, 0, 0.66), bevel=0.08),
             plate("#CFEFFF", rectangle(0.4, 0.34, 0.09, -0.5, 0.28), 0.86, 0.03), box("red", (1.85, 0.8, 0.2), (0.02, 0, -0.44), bevel=0.08),
             cone("yellow", 0.11, 0.2, 0.4, (0.5, 0, 0.42)), ball("yellow", 0.13, (0.1, 0, 0.3)), ball("yellow", 0.1, (0.92, 0, -0.05)),
             ball("white", 0.14, (0.42, 0, 0.78)), ball("white", 0.1, (0.2, 0, 0.92))]
    for x, r in ((-0.5, 0.33), (0.16, 0.21), (0.64, 0.21)):
        parts += [disc("ink", r, 0.94, (x, 0, r - 0.82), bevel=0.06), disc("yellow", r / 2, 1.02, (x, 0, r - 0.82), bevel=0.04)]
    return parts


@known
def boat():
    return [plate("red", soft([(-0.95, -0.35), (0.95, -0.35), (0.6, -0.85), (-0.6, -0.85)], 0.1), 0.6, 0.15), tube("brown", [(0, 0, -0.4), (0, 0, 0.92)], 0.045, soft=False),
            plate("white", soft([(0.08, -0.25), (0.85, -0.25), (0.08, 0.9)], 0.05), 0.14), plate("yellow", soft([(-0.08, -0.25), (-0.7, -0.25), (-0.08, 0.65)], 0.05), 0.14),
            *(disc("cream", 0.09, 0.66, (x, 0, -0.58)) for x in (-0.38, 0, 0.38))]


@known
def drum():
    sticks = [part for s in SIDES for part in (tube("wood", [(s * 0.8, -0.3, 0.85), (s * 0.2, -0.3, 0.42)], 0.045, soft=False), ball("blue", 0.12, (s * 0.2, -0.3, 0.42)))]
    return [group(props.drum((0, 0, -0.8), 1.75), turn=(14, 0, 0)), *sticks]


@known
def beach_ball():
    return [props.beach_ball((0, 0, -0.82), 1.64, ("pink", "cream", "blue", "cream", "yellow", "cream"), (55, 25, 0))]


@known
def apple():
    fruit = blob("red", [(-0.22, 0, -0.02, 0.56), (0.22, 0, -0.02, 0.56), (0, 0, -0.3, 0.5)], fine=0.04)
    return [fruit, *face(fruit, (0, -0.02), 1.1), tube("brown", [(0, 0, 0.5), (0.06, 0, 0.86)], 0.06), ball("green", 0.22, (0.32, 0, 0.78), (0, -24, 0), (1.3, 0.5, 0.6))]


@known
def twinkle(colour="yellow"):
    body = star(colour, 1.08, 0.55, (0, 0, -0.05))
    return [body, *face(body, (0, 0.06), 0.85)]


@known
def sun():
    body = ball("yellow", 0.62, squash=(1, 0.6, 1), detail=48)
    rays = [ball("orange", 0.13, (0.84 * math.sin(a), 0.1, 0.84 * math.cos(a)), (0, math.degrees(a), 0), (0.9, 0.7, 1.4)) for a in (math.tau * i / 12 for i in range(12))]
    return [body, *rays, *face(body, (0, 0.1), 0.95, "laugh")]


@known
def balloon(colour="red"):
    return [ball(glossy(colour), 0.6, (0, 0, 0.3), squash=(0.9, 0.8, 1.05)), cone(colour, 0.1, 0.04, 0.12, (0, 0, -0.37), bevel=0.02),
            tube("white", [(0, 0, -0.4), (0.08, 0, -0.8), (-0.06, 0, -1.2), (0.03, 0, -1.6)], 0.018)]


@known
def present(colour="blue", ribbon="yellow"):
    return [box(colour, (1.4, 1, 1.1), (0, 0, -0.35), bevel=0.12), box(colour, (1.6, 1.15, 0.34), (0, 0, 0.25), bevel=0.1), box(ribbon, (0.3, 1.22, 1.36), (0, 0, -0.22), bevel=0.06),
            *(ring(ribbon, 0.2, 0.09, (s * 0.26, -0.2, 0.66)) for s in SIDES)]


@known
def bubble(colour="#D6F3FF"):
    return [ring(colour, 0.88, 0.12), tube(glow("white"), [(-0.55, 0, 0.2), (-0.43, 0, 0.43), (-0.2, 0, 0.55)], 0.09)]
