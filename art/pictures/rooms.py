"""The places of the hub's pages, 21:9. The upright page shows their middle; the rest goes on beside it in a wide window.

At the wall the page is 8 units wide, a screen of 16:9 shows 26 and the whole painting 34.
"""
import math
import sys
from pathlib import Path

sys.path.insert(0, str(Path(__file__).parents[1]))
from toybox import *

BACK = 5.0  # where the wall stands
WIDE = 40
WIDTH, HEIGHT = 2800, 1200
SIDES = (-1, 1)


def shot(name, sky="sky", detail=1.0):
    """With more `detail` for rooms that a wide page shows from nearer."""
    page_camera().data.lens *= (9 / 16) / (WIDTH / HEIGHT)
    shoot(f"pictures/backgrounds/{name}.webp", round(WIDTH * detail), round(HEIGHT * detail), samples=16, ground=sky, scale=1)


def again(thing, at):
    """The same mesh in another place: a wallpaper costs no more than one of its shapes."""
    twin = thing.copy()
    twin.location = at
    thing.users_collection[0].objects.link(twin)


def wallpaper(shape, step=1.15, low=3.4, keep=lambda x: True):
    for row in range(7):
        for i in range(-16, 17):
            x = (i + row % 2 / 2) * step
            if keep(x):
                again(shape, (x, BACK, low + row * step))
    shape.hide_render = True


def wall(colour, low=None):
    box(colour, (WIDE, 0.4, 30), (0, BACK + 0.2, 10), bevel=0.02)
    if low:
        box(low, (WIDE, 0.16, 2.3), (0, BACK, 1.1), bevel=0.04)
        box("white", (WIDE, 0.3, 0.16), (0, BACK, 2.3), bevel=0.06)
        box("white", (WIDE, 0.3, 0.42), (0, BACK, 0.2), bevel=0.08)


def boards(ground, seam):
    floor(ground)
    for i in range(-14, 15):
        box(seam, (0.045, 16, 0.012), (i * 1.3 + 0.65, -2, 0), bevel=0.004, steps=1)


def flags(sag=0.9, skip_middle=False):
    for i in (-2, -1, 0, 1, 2):
        if i or not skip_middle:
            bunting((i * 8.8 - 4.4, BACK - 0.2, 9.7), (i * 8.8 + 4.4, BACK - 0.2, 9.7), 9, size=0.8, sag=sag)


def balloons(at, colours, height, size=1.0):
    x, y, z = at
    for i, colour in enumerate(colours):
        spread = i - (len(colours) - 1) / 2
        top = (x + spread * 0.85 * size, y + 0.3 * (i % 2), z + height + (0.75 * (i % 2) - 0.15 * abs(spread)) * size)
        ball(colour, 0.55 * size, top, (0, spread * 10, 0), squash=(1, 1, 1.18))
        knot = (top[0] - spread * 0.1, top[1], top[2] - 0.68 * size)
        cone(colour, 0.1 * size, 0.03, 0.14, knot, bevel=0.02)
        tube("white", [knot, (x + spread * 0.25, y, z + height * 0.45), at], 0.016)
    ball(colours[0], 0.2, at)


def framed(at, size, frame, ground, thing):
    x, y, z = at
    plate(frame, rectangle(size, size, size * 0.18), 0.2, at=at)
    plate(ground, rectangle(size * 0.8, size * 0.8, size * 0.12), 0.1, at=(x, y - 0.08, z))
    thing((x, y - 0.2, z), size * 0.3)


def cot(at, turn):
    parts = [box("white", (4.2, 1.9, 0.3), (0, 0, 0.75), bevel=0.1), box("#FFD9E5", (3.9, 1.7, 0.45), (0, 0, 1.1), bevel=0.2),
             box("white", (1.0, 1.2, 0.35), (-1.35, 0, 1.45), (0, 12, 0), bevel=0.17), box("lilac", (2.3, 1.74, 0.3), (0.8, 0, 1.32), bevel=0.14),
             plush("cat", (-0.2, 0.2, 1.4), 1.9, "sleepy")]
    for side in SIDES:
        parts.append(pill("white", 4.3, 0.1, (0, side * 0.92, 2.2)))
        parts += [cone("white", 0.055, 0.055, 1.4, (i * 0.46, side * 0.92, 1.5), bevel=0.01, detail=12) for i in range(-4, 5)]
        parts.append(plate("white", rectangle(1.8, 1.7, 0.5, 0, 1.75), 0.16, at=(side * 2.1, 0, 0), turn=(0, 0, 90)))
        for end in SIDES:
            parts += [cone("white", 0.13, 0.13, 2.6, (end * 2.1, side * 0.92, 1.3)), ball("rose", 0.21, (end * 2.1, side * 0.92, 2.72))]
    group(*parts, at=at, turn=(0, 0, turn))


def mobile(at):
    x, y, z = at
    tube("white", [(x, y, z + 4), at], 0.02, soft=False)
    tube("wood", [(x - 1.3, y, z - 0.3), at, (x + 1.3, y, z - 0.3)], 0.06)
    for dx, drop in ((-1.3, 1.1), (0, 1.5), (1.3, 1.0)):
        tube("white", [(x + dx, y, z - 0.3 * abs(dx) / 1.3), (x + dx, y, z - drop)], 0.014, soft=False)
    star("yellow", 0.42, 0.22, (x - 1.3, y, z - 1.35))
    plate("#FFE38A", soft(circle(0.55) - circle(0.46, 0.28, 0.14), 0.04), 0.24, at=(x + 0.1, y, z - 1.95))
    cloud((x + 1.3, y, z - 1.55), 0.8)


def chest(at, colour, drawers):
    parts = [box(colour, (3.2, 1.3, 2.7), (0, 0, 1.6), bevel=0.16), box("white", (3.45, 1.5, 0.2), (0, 0, 3.0), bevel=0.09)]
    for i, front in enumerate(drawers):
        parts.append(box(front, (2.8, 0.2, 0.68), (0, -0.62, 0.8 + i * 0.8), bevel=0.09))
        parts += [ball("white", 0.12, (side * 0.7, -0.78, 0.8 + i * 0.8)) for side in SIDES]
    parts += [ball("white", 0.22, (side * 1.3, -0.4, 0.16)) for side in SIDES]
    group(*parts, at=at)


def lamp(at, size, shade):
    group(ball("white", 0.3, (0, 0, 0.28)), cone("white", 0.06, 0.06, 0.5, (0, 0, 0.7)), cone(shade, 0.58, 0.34, 0.7, (0, 0, 1.2)), at=at, scale=size)


def tent(at, size, turn):
    door = soft([(-0.42, 0.0), (0.42, 0.0), (0, 1.25)], 0.06)
    body = cone("cream", 1.0, 0.08, 2.0, (0, 0, 1.0), detail=64)
    parts = [body, plate("#E98AA8", door, 0.05, at=(0, -1.0, 0.02), turn=(-24.5, 0, 0)), cone("rose", 0.35, 0.09, 0.55, (0, 0, 1.73), bevel=0.02),
             ring("rose", 0.99, 0.05, (0, 0, 0.06), (90, 0, 0)), star("yellow", 0.13, 0.08, (0, -0.42, 1.45), (-24, 0, 0))]
    parts += [tube("wood", [(0, 0, 1.9), (0.22 * math.cos(a), 0.22 * math.sin(a), 2.45)], 0.04, soft=False) for a in (0.3, 2.8, 4.6)]
    group(*parts, at=at, scale=size, turn=(0, 0, turn))


def rocking_horse(at, size, turn):
    parts = [blob("white", [(-0.35, 0, 0.85, 0.3), (0.25, 0, 0.85, 0.3), (0, 0, 0.85, 0.29),
                            (0.45, 0, 1.15, 0.2), (0.55, 0, 1.45, 0.25), (0.82, 0, 1.36, 0.18)], fine=0.04),
             ball("pink", 0.3, (-0.05, 0, 1.03), squash=(1, 1.05, 0.5)), tube("orange", [(-0.62, 0, 0.95), (-0.82, 0, 0.9, 1.2), (-0.88, 0, 0.58, 0.7)], 0.09)]
    parts += [ball("orange", 0.12, (0.47 - 0.2 * math.sin(i * 0.5), 0, 1.72 - i * 0.14)) for i in range(5)]
    for side in SIDES:
        parts.append(tube("#79B8F3", [(x / 3, side * 0.3, 0.07 + 0.035 * x * x) for x in range(-3, 4)], 0.07))
        parts += [tube("white", [(end * 0.3, side * 0.15, 0.75), (end * 0.5, side * 0.3, 0.18)], 0.095, soft=False) for end in SIDES]
        parts += [ball(glossy(), 0.045, (0.64, side * 0.225, 1.5)), ball("white", 0.07, (0.5, side * 0.14, 1.73), squash=(0.8, 0.7, 1.6))]
    group(*parts, at=at, scale=size, turn=(0, 0, turn))


def train(at, size, turn):
    parts = [pill("#F4737D", 1.2, 0.28, (0.2, 0, 0.52)), box("#79B8F3", (0.55, 0.62, 0.8), (-0.35, 0, 0.66), bevel=0.1),
             box("yellow", (0.72, 0.74, 0.14), (-0.35, 0, 1.1), bevel=0.06), cone("yellow", 0.09, 0.16, 0.36, (0.5, 0, 0.94))]
    for x, colour, load in ((-1.4, "mint", "yellow"), (-2.6, "lilac", "rose")):
        parts += [box(colour, (1.0, 0.62, 0.42), (x, 0, 0.45), bevel=0.1), ball(load, 0.25, (x - 0.2, 0, 0.75)), ball("white", 0.2, (x + 0.22, 0, 0.72))]
    parts.append(pill("wood", 3.4, 0.05, (-1.3, 0, 0.28)))
    parts += [disc("cream", 0.19, 0.76, (x, 0, 0.19), bevel=0.06) for x in (0.42, -0.32, -1.15, -1.65, -2.35, -2.85)]
    group(*parts, at=at, scale=size, turn=(0, 0, turn))


def books(at, colours):
    x, y, z = at
    for i, colour in enumerate(colours):
        height = 0.95 - 0.14 * (i % 3)
        box(colour, (0.26, 0.5, height), (x + i * 0.28, y, z + height / 2), bevel=0.05)


def potted(at, size):
    leaves = [ball("#7FD591", 0.2, (0.42 * math.sin(a), 0.1 * math.cos(a * 3), 0.55 + 0.62 * math.cos(a)), (0, math.degrees(a), 0), squash=(0.9, 0.4, 2.2))
              for a in (-1.0, -0.5, 0, 0.5, 1.0)]
    group(cone("peach", 0.26, 0.36, 0.55, (0, 0, 0.28)), *leaves, at=at, scale=size)


def furnish_nursery():
    boards("#EFCB98", "#E2B983")
    wall("#A9DCEB", low="#FFF1D6")
    wallpaper(star("#BDE6F1", 0.13, 0.05))
    # A wide page sees less of the wall's top: there the flags hang lower.
    swag = ((-17.6, 9.4), (-8.8, 7.75), (-4.4, 9.7), (4.4, 9.7), (8.8, 7.75), (17.6, 9.4))
    for (x, z), (next_x, next_z), sag in zip(swag, swag[1:], (0.9, 0.35, 0.9, 0.35, 0.9)):
        bunting((x, BACK - 0.2, z), (next_x, BACK - 0.2, next_z), round((next_x - x) * 1.02), size=0.8, sag=sag)
    rug((0, 0.6, 0), 2.5)
    window((-2.15, BACK - 0.05, 6.2), 2.3)
    shelf((2.55, BACK - 0.3, 5.6), 2.4)
    plush("bunny", (2.0, BACK - 0.4, 5.6), 1.1)
    rings((3.0, BACK - 0.4, 5.6), 0.95)

    # Wall and floor are free where a wide page has its buttons, from 3.7 to 6.4 on both sides.
    cot((-9.1, 3.5, 0), 4)
    mobile((-8.2, 4.45, 6.4))
    framed((-12.3, BACK - 0.1, 5.7), 1.8, "white", "#FFF1D6", lambda at, size: heart("rose", size, 0.2, at))
    potted((-12.6, 3.6, 0), 2.2)
    rug((-5.6, -1.5, 0), 1.45, ("mint", "cream"))
    rocking_horse((-5.6, -1.5, 0.06), 1.15, -10)
    balloons((-15.6, 4.0, 0.2), ("rose", "yellow", "lilac"), 5.2, 1.3)
    plush("panda", (-12.0, 0.6, 0), 1.7, turn=(0, 0, 30))

    chest((8.6, 4.1, 0), "white", ("mint", "#FFE38A", "rose"))
    lamp((7.8, 4.1, 3.1), 1.15, "#FFE38A")
    books((8.9, 4.1, 3.1), ("#79B8F3", "rose", "mint", "peach"))
    framed((7.6, BACK - 0.1, 5.9), 1.5, "white", "lilac", lambda at, size: star("#FFE38A", size, 0.2, at))
    framed((9.6, BACK - 0.1, 5.5), 1.5, "white", "mint", lambda at, size: flower((at[0], at[1], at[2] - size), size * 2, "rose"))
    tent((12.2, 3.0, 0), 1.9, -32)
    train((5.9, -1.2, 0), 0.9, 168)
    window((15.4, BACK - 0.05, 6.2), 2.3)
    block("mint", (11.6, 0.2, 0), 1.0, badge=heart_outline(0.28), turn=(0, 0, -20))
    plush("frog", (14.9, 2.6, 0), 1.7, turn=(0, 0, -35))


@recipe
def nursery():
    furnish_nursery()
    block("violet", (-2.85, 2.6, 0), 1.0, "smile", turn=(0, 0, 14))
    block("yellow", (-2.78, 2.7, 1.0), 0.85, badge=star_outline(0.3), turn=(0, 0, -8))
    plush("bear", (2.7, 2.6, 0), 2.0, turn=(0, 0, -18))
    beach_ball((-2.2, 0.5, 0), 0.8)
    shot("nursery", detail=1.2)


@recipe
def bedroom():
    """The nursery without the toys in the middle, where the bed stands."""
    furnish_nursery()
    shot("bedroom", detail=1.2)


def podium(at, radius, height, colour):
    x, y, _ = at
    cone(colour, radius, radius * 0.97, height, (x, y, height / 2), bevel=0.12, detail=96)
    cone("#FFD3E4", radius * 0.87, radius * 0.87, 0.08, (x, y, height + 0.02), bevel=0.03, detail=96)
    count = round(radius * 9.5)
    for i in range(count):
        a = math.tau * i / count
        ball(glow("#FFE9A0", 1.1), 0.09, (x + radius * math.cos(a), y + radius * math.sin(a), height / 2), detail=12)


def note(colour, at, size, turn=0):
    shape = soft(circle(0.27, -0.2, -0.4) | rectangle(0.12, 1.0, 0.04, 0.01, 0.1) | soft([(0, 0.6), (0.45, 0.38), (0.42, 0.14), (0, 0.32)], 0.04), 0.02)
    return group(plate(colour, shape, 0.16), at=at, scale=size, turn=(0, turn, 0))


def guitar(at, size, colour, turn):
    body = soft(circle(0.42, 0, 0.42) | circle(0.31, 0, 0.92), 0.08)
    parts = [plate(colour, body, 0.26, 0.08), disc("brown", 0.13, 0.05, (0, -0.12, 0.72)), box("wood", (0.15, 0.1, 1.0), (0, -0.1, 1.42), bevel=0.03),
             box("cream", (0.26, 0.12, 0.32), (0, -0.1, 2.0), bevel=0.05), box("cream", (0.3, 0.08, 0.08), (0, -0.14, 0.32), bevel=0.03)]
    parts += [tube("white", [(x, -0.17, 0.32), (x, -0.17, 1.9)], 0.007, soft=False) for x in (-0.04, 0, 0.04)]
    group(*parts, at=at, scale=size, turn=turn)


def cymbal(at, height):
    x, y, z = at
    cone("grey", 0.04, 0.04, height, (x, y, z + height / 2), bevel=0.01)
    cone("grey", 0.3, 0.05, 0.15, (x, y, z + 0.08), bevel=0.02)
    cone("yellow", 0.6, 0.06, 0.16, (x, y, z + height), (14, 0, 0), bevel=0.02)


def bass_drum(at, size, colour, turn):
    group(disc(colour, 0.5, 0.6, (0, 0, 0.5), bevel=0.05), disc("cream", 0.44, 0.64, (0, 0, 0.5), bevel=0.02), ring("yellow", 0.48, 0.05, (0, -0.3, 0.5)),
          star(colour, 0.24, 0.08, (0, -0.33, 0.5)), at=at, scale=size, turn=(0, 0, turn))


def speaker(at, size, colour, turn):
    cones = [part for z, r in ((0.55, 0.33), (1.25, 0.2)) for part in (disc("blue", r, 0.12, (0, -0.38, z)), disc("sky", r * 0.55, 0.2, (0, -0.38, z)))]
    group(box(colour, (0.85, 0.7, 1.6), (0, 0, 0.8), bevel=0.14), *cones, at=at, scale=size, turn=(0, 0, turn))


@recipe
def stage():
    """A little theatre: the baby's stage between curtains, and the animals' band on both sides of it."""
    boards("#8E6BE0", "#8360D6")
    wall("#B79BF2")
    for middle, reach in ((0, 5.6), (-8.9, 4.4), (8.9, 4.4)):
        for i in range(12):
            ray = [(math.cos(part * math.tau / 12) * reach, math.sin(part * math.tau / 12) * reach) for part in (i, i + 0.5)]
            plate("#C5AEF7", [(0, 0), *ray], 0.06, at=(middle, BACK + abs(middle) / 900, 4.4))
    podium((0, 0.8, 0), 2.75, 0.5, "#FF9EC4")
    for side in SIDES:
        curtain("pink", 2.6, 10.4, (side * 3.15, 2.4, 10.2), folds=5, gather=side * 0.75)
        ring("yellow", 0.3, 0.09, (side * 3.75, 2.3, 3.75), (90, 0, 0))
        speaker((side * 2.36, -0.7, 0), 1, "ink", side * -12)
        for x in (4.45, 12.1):
            cone("cream", 0.32, 0.32, 10, (side * x, 2.3, 5))
            cone("yellow", 0.5, 0.42, 0.6, (side * x, 2.3, 0.3), bevel=0.14)
            ring("yellow", 0.34, 0.1, (side * x, 2.3, 7.8), (90, 0, 0))
        curtain("pink", 2.2, 10.4, (side * 11.0, 2.7, 10.2), folds=4, gather=side * 0.8)
        curtain("pink", 4.5, 10.4, (side * 14.4, 2.7, 10.2), folds=8)
        podium((side * 6.6, 1.6, 0), 2.2, 0.4, "#79B8F3")
        balloons((side * 11.4, 0, 0.2), ("yellow", "mint", "sky"), 3.4)
        for i in range(13):
            t = i / 12
            ball(glow("#FFE9A0", 1.2), 0.13, (side * (4.9 + 6.0 * t), 2.0, 8.2 - 3.6 * t * (1 - t)), detail=12)
        tube("white", [(side * (4.9 + 6.0 * i / 6), 2.0, 8.33 - 0.1 * i * (6 - i)) for i in range(7)], 0.02)
        for x, z, size, colour in ((7.0, 6.2, 0.9, "yellow"), (9.0, 5.4, 0.7, "mint"), (10.2, 6.7, 0.6, "rose")):
            note(colour, (side * x, BACK - 0.4, z), size, side * 12)
        for i in range(5):
            x = side * (4.3 + i * 1.7)
            cone("yellow", 0.3, 0.26, 0.16, (x, -2.3, 0.08), bevel=0.05)
            ball(glow("#FFF3C4", 1.1), 0.2, (x, -2.3, 0.2), detail=16)
    for i in range(-13, 14):
        plate("pink", soft(circle(0.72, i * 1.2, 0) | rectangle(1.5, 1.2, 0.1, i * 1.2, 0.7), 0.05), 0.3, at=(0, 1.8 + i % 2 * 0.04, 9.2))
        ball("yellow", 0.11, (i * 1.2 + 0.6, 1.6, 8.9), detail=16)
    for x, z, size, colour in ((-1.9, 7.6, 0.42, "yellow"), (1.8, 7.9, 0.34, "sky"), (2.0, 6.0, 0.25, "yellow"),
                               (-2.1, 5.6, 0.26, "mint"), (0, 8.3, 0.3, "rose")):
        star(colour, size, 0.2, (x, BACK - 0.4, z))

    cone("cream", 0.7, 0.7, 1.0, (-6.9, 2.3, 0.9))
    plush("lion", (-6.9, 2.3, 1.35), 2.5, "laugh", (0, 0, 24), arms=(50, 30))
    bass_drum((-6.3, 0.9, 0.45), 1.5, "red", 22)
    drum((-7.7, 0.9, 0.45), 1.1, "blue")
    cymbal((-5.1, 1.6, 0.45), 1.9)
    plush("fox", (5.85, 1.5, 0.45), 2.7, "laugh", (0, 0, -24), arms=(-20, 10))
    guitar((5.0, 0.75, 0.85), 1.0, "sky", (0, 62, -24))
    plush("frog", (7.55, 1.2, 0.45), 1.9, turn=(0, 0, -30), arms=(55, 55))
    shot("stage", detail=1.2)


def xylophone(at, size, turn):
    parts = [pill("wood", 2.7, 0.09, (0, side * 0.28, 0.3)) for side in SIDES]
    parts += [disc("cream", 0.2, 0.9, (x, 0, 0.2), bevel=0.06) for x in (-1.05, 1.05)]
    for i, colour in enumerate(("red", "orange", "yellow", "green", "sky", "blue", "violet")):
        parts.append(box(mix(colour, "white", 0.15), (0.3, 1.25 - i * 0.07, 0.12), ((i - 3) * 0.35, 0, 0.46), bevel=0.05))
    group(*parts, at=at, scale=size, turn=(14, 0, turn))


@recipe
def soundboard():
    """A music room with a peg board: the buttons hang in its middle."""
    boards("#F6DDB8", "#E9CBA0")
    wall("#B5E6CF", low="#FFF1D6")
    wallpaper(disc("#C9F0DD", 0.13, 0.05), keep=lambda x: abs(x) > 4.2)
    flags(skip_middle=True)
    box("#FFE3A3", (7.7, 0.4, 9.6), (0, BACK, 4.8), bevel=0.02)
    peg = disc("#F7D183", 0.07, 0.03)
    for row in range(17):
        for i in range(-6, 7):
            again(peg, (i * 0.55, BACK - 0.2, 0.5 + row * 0.55))
    peg.hide_render = True
    for side in SIDES:
        cone("orange", 0.24, 0.24, 9.7, (side * 3.85, BACK - 0.3, 4.85), bevel=0.05)
    box("orange", (8.4, 0.6, 0.5), (0, BACK - 0.3, 9.6), bevel=0.22)
    for i, colour in enumerate(("pink", "blue", "green", "violet")):
        horn = [(0.1, 0), (0.13, 0.3), (0.24, 0.5), (0.46, 0.62), (0.48, 0.66), (0.42, 0.66), (0.2, 0.5), (0, 0.45)]
        lathe(colour, horn, ((i - 1.5) * 1.75, BACK - 0.7, 9.35), (180, 0, 0))
    box("orange", (8.2, 1.8, 0.7), (0, 3.7, 0.35), bevel=0.2)
    drum((-2.6, 3.3, 0.7), 1.2)
    xylophone((2.4, 3.2, 0.7), 0.75, 0)
    rug((0, -2.4, 0), 1.5, ("mint", "cream"))

    window((-7.0, BACK - 0.05, 6.1), 2.6)
    shelf((-11.0, BACK - 0.3, 5.2), 3.2)
    plush("chick", (-11.8, BACK - 0.4, 5.2), 1.3)
    drum((-10.4, BACK - 0.5, 5.2), 1.0, "violet")
    rug((-7.2, 1.4, 0), 2.6, ("lilac", "cream", "lilac"))
    cone("cream", 0.7, 0.7, 1.0, (-7.6, 2.4, 0.5))
    plush("monkey", (-7.6, 2.4, 0.95), 2.6, "laugh", (0, 0, 24), arms=(50, 25))
    bass_drum((-7.0, 1.0, 0.08), 1.55, "#79B8F3", 22)
    drum((-8.6, 0.9, 0.08), 1.25, "pink")
    cymbal((-5.7, 1.6, 0.08), 2.0)
    potted((-11.4, 3.6, 0), 2.2)
    speaker((-14.0, 3.8, 0), 2.0, "lilac", 20)

    guitar((6.2, BACK - 0.25, 4.1), 1.7, "peach", (0, 14, 0))
    for x, z, size, colour in ((8.6, 6.6, 1.2, "#79B8F3"), (10.0, 5.3, 1.0, "rose"), (11.4, 6.9, 1.1, "#FFE38A"), (14.2, 5.8, 1.2, "lilac")):
        note(colour, (x, BACK - 0.2, z), size, 12 * math.sin(x))
    speaker((11.0, 3.8, 0), 2.0, "rose", -18)
    plush("panda", (7.2, 1.9, 0), 2.9, turn=(0, 0, -22), arms=(20, 35))
    xylophone((6.1, -0.5, 0.1), 1.25, -12)
    balloons((13.2, 2.4, 0.2), ("sky", "yellow", "rose"), 3.6, 1.1)
    shot("soundboard")


@recipe
def music_room():
    """The same for a wide page: the pads hang on two boards, from 2.7 to 7.2 on both sides of the baby; between them is a window."""
    boards("#F6DDB8", "#E9CBA0")
    wall("#B5E6CF", low="#FFF1D6")
    wallpaper(disc("#C9F0DD", 0.13, 0.05))
    flags()
    rug((0, 0.4, 0), 2.6, ("lilac", "cream", "lilac"))
    for x, z, size, colour in ((-1.9, 7.0, 0.8, "#79B8F3"), (1.75, 7.3, 0.7, "rose"), (-2.1, 5.0, 0.6, "#FFE38A"), (2.1, 5.3, 0.65, "lilac")):
        note(colour, (x, BACK - 0.2, z), size, 12 * math.sin(x))

    cone("cream", 0.7, 0.7, 1.0, (-7.4, 2.4, 0.5))
    plush("monkey", (-7.4, 2.4, 0.95), 2.6, "laugh", (0, 0, 24), arms=(50, 25))
    bass_drum((-6.7, 1.0, 0.08), 1.55, "#79B8F3", 22)
    drum((-8.2, 0.9, 0.08), 1.25, "pink")
    cymbal((-9.3, 2.2, 0.08), 2.0)
    window((-8.9, BACK - 0.05, 6.3), 2.0)
    shelf((-13.4, BACK - 0.3, 5.2), 3.2)
    plush("chick", (-14.2, BACK - 0.4, 5.2), 1.3)
    drum((-12.8, BACK - 0.5, 5.2), 1.0, "violet")
    potted((-12.6, 3.6, 0), 2.2)
    speaker((-15.4, 3.8, 0), 2.0, "lilac", 20)

    plush("panda", (7.4, 1.9, 0), 2.9, turn=(0, 0, -22), arms=(20, 35))
    xylophone((6.5, -0.1, 0.1), 1.15, -12)
    guitar((8.6, BACK - 0.25, 4.9), 1.5, "peach", (0, 14, 0))
    speaker((12.0, 3.8, 0), 2.0, "rose", -18)
    for x, z, size, colour in ((11.0, 6.9, 1.1, "#79B8F3"), (12.8, 5.9, 1.0, "#FFE38A"), (15.0, 6.6, 1.1, "rose")):
        note(colour, (x, BACK - 0.2, z), size, 12 * math.sin(x))
    balloons((15.2, 2.4, 0.2), ("sky", "yellow", "rose"), 3.6, 1.1)
    shot("music_room", detail=1.2)


def fence(first, last, y):
    picket = plate("white", rectangle(0.34, 1.25, 0.16, 0, 0.6), 0.12)
    for i in range(round((last - first) / 0.55) + 1):
        again(picket, (first + i * 0.55, y, 0))
    picket.hide_render = True
    for z in (0.35, 0.85):
        box("white", (last - first, 0.08, 0.14), ((first + last) / 2, y + 0.1, z), bevel=0.03)


def slide(at, size, turn):
    way = [(0, 2.0), (0.5, 1.8), (1.3, 0.8), (2.0, 0.25), (2.7, 0.18)]
    parts = [plate("yellow", stroke(way, 0.18), 0.8, 0.04), box("#79B8F3", (0.9, 0.95, 0.16), (-0.35, 0, 2.0), bevel=0.06),
             plate("red", soft([(-0.7, 0), (0.7, 0), (0, 0.7)], 0.06), 1.15, 0.08, (-0.35, 0, 3.1))]
    for side in SIDES:
        parts.append(tube("orange", [(x, side * 0.42, z + 0.12) for x, z in way], 0.08))
        parts += [cone("white", 0.07, 0.07, 3.15, (x, side * 0.42, 1.57), bevel=0.02) for x in (-0.75, 0.05)]
    parts += [pill("white", 0.9, 0.05, (-0.35, -0.42, z)) for z in (0.45, 0.95, 1.45)]
    group(*parts, at=at, scale=size, turn=(0, 0, turn))


def pond(at, size):
    x, y, _ = at
    ball("#8AD6F2", size, (x, y, 0), squash=(1, 0.7, 0.03), detail=64)
    for i in range(22):
        a = math.tau * i / 22
        ball("#E9EEF0", 0.22 + 0.05 * (i % 3), (x + size * math.cos(a), y + 0.7 * size * math.sin(a), 0.03), squash=(1.25, 1, 0.65), detail=16)
    for dx, dy, scale in ((-0.5, 0, 1.0), (0.75, -0.3, 0.6)):
        body = blob("yellow", [(0, 0, 0.2, 0.36), (0.3, 0, 0.32, 0.2), (-0.2, 0, 0.68, 0.27)], fine=0.04)
        eyes = [ball(glossy(), 0.04, (-0.3, side * 0.23, 0.75)) for side in SIDES]
        group(body, *eyes, ball("orange", 0.11, (-0.5, 0, 0.64), squash=(1.4, 1, 0.55)), at=(x + dx, y + dy, 0), scale=scale, turn=(0, 0, 10))


def fruit_tree(at, size, leaves, fruit):
    puffs = [ball(mix(leaves, "white", 0.04 * (i % 3)), 1.15, (1.5 * math.cos(a), 0.2, 4.7 + 1.2 * math.sin(a)))
             for i, a in enumerate(math.tau * k / 7 + 0.2 for k in range(7))]
    crown = [ball(leaves, 1.7, (0, -0.3, 4.7), squash=(1, 0.9, 0.9)), *puffs]
    fruits = [stick(ball(fruit, 0.22, (x, 0, z)), crown) for x, z in ((-1.6, 4.3), (0.2, 5.5), (1.7, 4.6), (0.6, 4.0), (-0.8, 5.0), (1.2, 5.9), (-0.7, 3.7))]
    group(cone("brown", 0.5, 0.34, 3.6, (0, 0, 1.8), bevel=0.15), *crown, *fruits, at=at, scale=size)


def cottage(at, turn):
    parts = [plate("cream", soft([(-2, 0), (2, 0), (2, 3), (0, 4.7), (-2, 3)], 0.15), 2.8, 0.15),
             plate("#F4737D", stroke([(-2.45, 2.8), (0, 4.95), (2.45, 2.8)], 0.55), 3.3, 0.22), box("peach", (0.6, 0.6, 1.3), (1.3, 0.2, 4.6)),
             plate("#79B8F3", rectangle(1.05, 2.2, 0.5, -0.85, 0.85), 0.2, at=(0, -1.4, 0)), ball("yellow", 0.1, (-0.55, -1.55, 0.95)),
             heart("rose", 0.42, 0.2, (0, -1.42, 3.4)), box("peach", (1.3, 0.4, 0.28), (0.9, -1.55, 0.95)),
             plate("white", rectangle(1.25, 1.2, 0.25, 0.9, 1.75), 0.14, at=(0, -1.4, 0))]
    parts += [plate("#A9DFF3", rectangle(0.44, 0.42, 0.1, 0.9 + x * 0.27, 1.75 + z * 0.26), 0.1, at=(0, -1.45, 0)) for x in SIDES for z in SIDES]
    parts += [ball(colour, 0.15, (0.45 + i * 0.3, -1.6, 1.16)) for i, colour in enumerate(("pink", "yellow", "lilac", "pink"))]
    group(*parts, at=at, turn=(0, 0, turn))


@recipe
def games():
    """The garden: a playground on the left, a house by a pond on the right."""
    floor("#5FC878", 60, (0, -18, 0))
    for i, colour in enumerate(("#9BE0A6", "#7FD591")):
        for k in range(-3, 4):
            hill(mix(colour, "white", 0.05 * (k % 2)), 11, (4.0 - i * 1.6) * (0.85 + 0.2 * math.sin(k * 2.1 + i)), (k * 6.4 + i * 3, 11.5 - i * 3.0, -0.2))
    for i, colour in enumerate(("rose", "peach", "#FFE38A", "mint", "#A9CDF7")):
        ring(glow(colour, 0.92), 7.2 - i * 0.42, 0.24, (-12.5, 16, 1.2), detail=96)
    ball(glow("#FFE07A", 1), 1.15, (11.4, 14, 9.2), squash=(1, 0.3, 1))
    for i in range(12):
        a = math.tau * i / 12
        pill(glow("#FFE9A0", 1), 0.65, 0.13, (11.4 + 1.75 * math.cos(a), 14, 9.2 + 1.75 * math.sin(a)), (0, -math.degrees(a), 0))
    for x, z, size in ((-2.6, 9.4, 1.5), (2.6, 8.6, 1.2), (-7.0, 8.6, 1.9), (-13.6, 9.2, 1.6),
                       (6.4, 7.2, 1.5), (15.0, 7.0, 2.0), (-18, 6.6, 1.8), (19, 9.3, 1.4)):
        cloud((x, 9, z), size)
    far = ((tree, -3.3, 8.6, 1.5), (pine, -2.3, 9.6, 1.2), (tree, 3.45, 8.2, 1.6), (pine, -6.4, 10.6, 1.5), (tree, -9.0, 8.4, 1.7), (pine, 6.2, 11, 1.5),
           (pine, 14.6, 10.8, 1.7), (tree, 17.5, 8.6, 2.0), (pine, -17, 8.4, 2.0))
    for make, x, y, size, ground in [(*thing, ground_at(*thing[1:3])) for thing in far]:
        make((x, y, ground - 0.04), size)
    fence(-17, -4.2, 4.8)
    fence(4.2, 17, 4.8)
    fruit_tree((-11.4, 3.4, 0), 1, "#55C46E", "red")
    slide((-7.7, 1.6, 0), 1.25, -14)
    plush("bunny", (-6.9, -1.3, 0), 1.6, "laugh", (0, 0, 24), arms=(50, 50))
    beach_ball((-5.2, -1.9, 0), 0.85)
    cottage((8.2, 3.4, 0), -14)
    fruit_tree((13.0, 3.2, 0), 0.9, "#F9B4CD", "white")
    pond((6.2, -1.0, 0), 1.8)
    mushroom((-8.7, -1.4, 0), 0.9)
    mushroom((11.4, 0.4, 0), 1.1)
    plush("frog", (8.6, -0.9, 0), 1.2, turn=(0, 0, -30))
    for i, (x, y) in enumerate(((-3.4, -1.6), (-3.9, -2.7), (-6.2, -3.0), (-9.8, -0.6), (-10.6, -1.8),
                                (3.5, -1.0), (3.7, -2.8), (7.4, -3.0), (5.0, 3.0), (10.3, -1.6), (-4.4, 3.4))):
        flower((x, y, 0), 0.75 + 0.12 * (i % 3), ("pink", "white", "yellow")[i % 3], "orange" if i % 3 == 2 else "yellow")
    shot("games", ("#8FCFEA", "#E4F8FC"))


run()
