"""The rides that swing and tumble high on their stands."""
import numpy as np

from clay import around, ball, box, closely, faces, lathe, linear, melt, patch, ring, rod, slab, tube
from props import booth, bright_star, circle, deck, kind, lamps, line, seat, smile, softened, stand, tiles, view
from riders import rider
from tree import Part


def hull(colour, stripe, half=3.5, wide=1.15):
    """A boat along x, open on top; its rim is at height 0 in the middle."""
    rows = []
    for t in np.linspace(-1, 1, 13):
        width, lift = wide * (1 - abs(t) ** 3.2) + 0.04, 1.15 * t * t
        rows.append([(t * half * s, y + lift, z * width) for s, y, z in ((1, 0, -1), (0.97, -0.5, -0.93), (0.88, -1.05, -0.62), (0.82, -1.25, 0), (0.88, -1.05, 0.62), (0.97, -0.5, 0.93), (1, 0, 1))])
    rows = np.array(rows)
    squares = np.stack([rows[:-1, :-1], rows[:-1, 1:], rows[1:, 1:], rows[1:, :-1]], 2)
    out = np.broadcast_to([[0, 0.2, -1], [0, -0.5, -1], [0, -1, -0.3], [0, -1, 0.3], [0, -0.5, 1], [0, 0.2, 1]], (12, 6, 3))[:, :, None]
    colours = [linear(c) for c in (stripe, colour, colour, colour, colour, stripe)]
    outside = faces(squares.reshape(-1, 4, 3), np.broadcast_to(out, (12, 6, 4, 3)).reshape(-1, 4, 3), np.tile(colours, (12, 1)))
    inner = rows[:, [0, 6]]
    sunk = np.stack([inner[:, 0] * [0.96, 1, 0.85] - [0, 0.5, 0], inner[:, 1] * [0.96, 1, 0.85] - [0, 0.5, 0]], 1)
    decks = np.stack([sunk[:-1, 0], sunk[:-1, 1], sunk[1:, 1], sunk[1:, 0]], 1)
    walls = [np.stack([inner[:-1, i], inner[1:, i], sunk[1:, i], sunk[:-1, i]], 1) for i in (0, 1)]
    inside = faces(decks, np.broadcast_to([0, 1, 0], decks.shape), linear("wood"))
    for wall, side in zip(walls, (1, -1)):
        inside += faces(wall, np.broadcast_to([0, 0.3, side], wall.shape), linear("wood"))
    rims = [tube("yellow", rows[:, i], 0.08, 4) for i in (0, 6)]
    return melt([softened(outside), inside, *rims])


def schiffschaukel():
    """A dragon boat on a swing."""
    high, hang = 8.9, 6.2
    dragon = [tube("green", [(0, 0, 0), (0.35, 0.7, 0), (0.3, 1.45, 0), (-0.05, 1.95, 0)], 0.34, 7), ball("green", 0.52, (0.12, 2.2, 0), squash=(1.15, 0.9, 0.95), sides=10, rows=6),
              ball("mint", 0.36, (0.6, 2.05, 0), squash=(1.1, 0.75, 1.05), sides=9, rows=5)]
    for side in (-1, 1):
        dragon += [ball("white", 0.17, (0.32, 2.5, side * 0.26), sides=8, rows=4), ball("#2A1A1E", 0.1, (0.43, 2.53, side * 0.32), sides=7, rows=4),
                   ball("#2A1A1E", 0.04, (0.95, 2.16, side * 0.13), sides=4, rows=2), lathe("yellow", [(0.1, 0), (0, 0.32)], 5, (0.0, 2.55, side * 0.22), (0, 0, 20)),
                   ball("cheek", 0.1, (0.5, 2.08, side * 0.38), sides=6, rows=3)]
    dragon += [lathe("orange", [(0.16, 0), (0, 0.34)], 4, (x, y, 0), (0, 0, turn)) for x, y, turn in ((0.02, 0.65, 70), (0.0, 1.2, 80), (-0.3, 1.75, 60), (-0.28, 2.3, 45))]
    tail = tube("green", [(0, 0, 0), (-0.4, 0.6, 0), (-0.3, 1.25, 0), (0.1, 1.6, 0)], 0.22, 6) + slab("orange", [(0, -0.3), (0.45, 0.1), (0, 0.45), (-0.3, 0.1)], 0.16, (0.2, 1.75, 0))
    ship = [hull("red", "cream"), melt(dragon).placed((3.15, 0.85, 0)), tail.placed((-3.15, 0.9, 0))]
    for side in (-1, 1):
        ship += [bright_star("yellow", 0.42, (x, -0.42, side * 1.16), (0, 0, 0), 0.12) for x in (-1.6, 0, 1.6)]
    guests, empty = [], (-0.55, 1)
    for column, x in enumerate((-2.2, -1.35, -0.55, 0.55, 1.35, 2.2)):
        for side in (-1, 1):
            y = -0.42 + 1.15 * (x / 3.5) ** 2
            guests.append(box("wood", (0.3, 0.55, 1.5), (x + (0.36 if x > 0 else -0.36), y + 0.15, 0)) if side > 0 else None)
            if (x, side) != empty:
                number = column * 2 + (side > 0)
                guests.append(closely(rider, kind(number * 3), number, number % 3 != 0).placed((x, y, side * 0.42), (0, 90 if x > 0 else -90, 0), 0.9))
    ship = melt([*ship, *guests]).placed((0, -hang, 0))
    bars = [rod("yellow", (0, 0, side * 1.1), (x, -hang + 0.25, side * 1.08), 0.12, sides=5, caps=False) for side in (-1, 1) for x in (-2.3, 2.3)]
    bars += [lamps([(x * t, -(hang - 0.3) * t, -1.26) for t in np.linspace(0.15, 0.9, 7)]) for x in (-2.3, 2.3)]
    swing = Part("gondel_arm", [ship, *bars, rod("blue", (0, 0, -1.25), (0, 0, 1.25), 0.35, sides=8)], seat((-0.55, -hang - 0.39, 0.42), (0, -90, 0)),
                 view((2.7, -hang + 2.3, -0.2), (-0.5, -hang + 0.05, 0.25)), at=(0, high, 0))
    legs = [stand("blue", (3.6, 0.3, side * 2.5), (0, high, side * 1.75), 0.3, 0.22) for side in (-1, 1)] + [rod("blue", (0, high, -1.9), (0, high, 1.9), 0.24, sides=8)]
    legs += [bright_star("yellow", 0.95, (0, high, -2.05), depth=0.35), lamps([(side * 3.6 * (1 - t), 0.3 + (high - 0.3) * t, -2.78 + 0.75 * t) for t in np.linspace(0.1, 0.88, 9) for side in (-1, 1)])]
    sea = [box("#4FB4EA", (12.2, 0.5, 6.2), (0, 0.15, 0)), tiles(["#7CCBF2", None], 12, 5, 11.6, 5.6, 0.41), booth("red", (5.3, 0.2, -2.3), 0)]
    for z, count in ((-3.05, 11), (3.05, 11)):
        sea += [ball("floor" if i % 2 else "white", 0.5, (x, 0.28, z), squash=(1.15, 0.85, 0.5), sides=9, rows=5) for i, x in enumerate(np.linspace(-5.6, 5.6, count))]
    sea += [slab("#7CCBF2", [(-0.8, 0), (-0.45, 0.35), (0.1, 0.6), (0.55, 0.45), (0.5, 0.2), (0.75, 0)], 0.3, (x, 0.35, z)) for x, z in ((-2.4, -1.9), (0.2, -2.2), (2.3, 1.9), (-0.6, 2.2))]
    return [Part("plattform", sea,
                 Part("staender", legs, swing))]


def frisbee():
    """A turning disc at the end of a great pendulum."""
    high, hang = 8.0, 5.2

    def place(number, _):
        chair = box(["red", "orange", "pink"][number % 3], (0.8, 0.95, 0.18), (0, 0.42, 0.32)) + box("cream", (0.8, 0.2, 0.6), (0, -0.08, 0))
        if number:
            chair += rider(kind(number * 3), number).placed((0, 0.02, -0.02), size=0.95)
        return chair.placed((0, 0.1, -2.0))

    disc = [lathe(["green", "yellow"], [(0, -0.55), (1.6, -0.42), (2.45, -0.1)], 24), lathe("yellow", [(2.45, -0.1), (2.5, 0.02), (2.35, 0.06), (1.5, 0.05), (0.6, 0.35), (0, 0.4)], 24),
            closely(around, 12, place), lamps(circle(24, 2.5, -0.05), radius=0.12), bright_star("pink", 1.1, (0, -0.55, 0), (90, 0, 0), 0.2)]
    gondola = Part("gondel", disc, seat((0, 0.12, -2.02)), view((0.7, 1.9, -5.1), (0, 0.45, -1.2)), at=(0, -hang, 0))
    pole = [lathe(["cream", "green"], [(0.32, -hang + 0.3), (0.24, 0)], 8), rod("orange", (-0.45, 0, 0), (0.45, 0, 0), 0.55, sides=10)]
    pole += [lamps([(x, -y, z) for y in np.linspace(0.9, 4.4, 8) for x, z in ((0.33, 0), (-0.33, 0))])]
    arm = Part("arm", pole, gondola, at=(0, high, 0), turn=(0, 90, 0))
    legs = [stand("orange", (3.3, 0.3, side * 4.1), (0, high, side * 3.2), 0.32, 0.24) for side in (-1, 1)] + [rod("orange", (0, high, -3.3), (0, high, 3.3), 0.26, sides=8)]
    legs += [bright_star("yellow", 1.0, (0, high, -3.45), depth=0.35), lamps([(side * 3.3 * (1 - t), 0.3 + (high - 0.3) * t, -4.4 + 0.85 * t) for t in np.linspace(0.1, 0.86, 9) for side in (-1, 1)])]
    meadow = [box("mint", (10.6, 0.45, 9.8), (0, 0.15, 0)), tiles(["#8CDDB6", None], 8, 7, 10, 9.2, 0.385), lathe("green", [(2.9, 0.35), (2.6, 0.6), (1.9, 0.6)], 24), lathe("yellow", [(1.9, 0.6), (0, 0.62)], 24),
              booth("green", (4.6, 0.3, -4.1), 2)]
    return [Part("plattform", meadow, Part("staender", legs, arm))]


def clown():
    """The counterweight that laughs at whoever comes down on the other side."""
    face = [ball("skin", 1.0, sides=16, rows=9), ball("red", 0.24, (0, 0.02, -1.06), sides=9, rows=6), smile(1.25, 1.0), lathe(["yellow", "violet"], [(0.62, 0.72), (0.3, 1.3), (0, 1.75)], 12),
            ball("pink", 0.2, (0, 1.8, 0), sides=7, rows=4)]
    face += [ball("orange", r, (side * x, y, 0.1), sides=8, rows=5) for side in (-1, 1) for x, y, r in ((0.98, 0.3, 0.36), (1.12, -0.08, 0.34), (0.85, 0.66, 0.3))]
    return melt(face).placed((0, 2.2, -0.1))


def flyingcircus():
    """A round cage tumbles at the end of two arms that turn against each other."""
    high = 6.3
    stripes = ["red", "cream"]

    def place(number, _):
        chair = box("yellow", (0.85, 0.9, 0.18), (0, 0.42, 0.3)) + box("red", (0.85, 0.2, 0.6), (0, -0.08, 0))
        return (chair if number == 0 else chair + rider(kind(number * 3 + 1), number).placed((0, 0.02, 0), size=0.95)).placed((0, -0.3, -1.1))

    cage = [closely(around, 6, place), lathe("violet", [(1.55, -0.62), (1.6, -0.5), (0, -0.45)], 16), lathe(stripes, [(0, -1.0), (1.55, -0.62)], 12), lathe(stripes, [(0.75, 0.72), (0, 1.1)], 10),
            lamps(circle(12, 1.66, -0.56), radius=0.1)]
    gondola = Part("gondel", cage, seat((0, -0.28, -1.1)), view((0.5, 0.9, -3.9), (0, 0.1, -1.1)), at=(0, -2.0, 0))
    second = [box("blue", (0.5, 1.9, 0.4), (0, -0.5, 0)), rod("yellow", (0, 0, -0.4), (0, 0, 0.5), 0.45, sides=10), lamps([(0.3 * side, y, 0) for y in (-0.9, -0.4, 0.3) for side in (-1, 1)])]
    first = [slab("red", [(-0.5, 1.6), (0.5, 1.6), (0.34, -2.9), (-0.34, -2.9)], 0.5), clown(),
             *[box("cream", (0.82, 0.4, 0.54), (0, y, 0), soft=0.06) for y in (-2.0, -1.1, -0.2, 0.7)], lamps([(0.48 * side, y, -0.2) for y in (-2.4, -1.55, -0.65, 0.25, 1.1) for side in (-1, 1)])]
    arm = Part("arm1", first, Part("arm2", second, gondola, at=(0, -2.7, -0.75)), at=(0, high, 0.3))
    legs = [stand("yellow", (3.4, 0.3, 2.6), (0, high, 1.9), 0.4, 0.3), rod("yellow", (0, 0.3, 4.3), (0, high, 2.0), 0.35, 0.25, 6, False), rod("yellow", (0, high, 0.4), (0, high, 2.4), 0.5, sides=10),
            lamps([(side * 3.4 * (1 - t), 0.3 + (high - 0.3) * t, 2.15 - 0.6 * t) for t in np.linspace(0.08, 0.85, 8) for side in (-1, 1)]), bright_star("pink", 0.7, (0, high, -0.06), depth=0.3)]
    ring_of_sand = deck(5.2, {1: "red", 0.9: "wood", 0.45: ["cream", "peach"]}, ["red", "cream"], bulbs=24) + booth("yellow", (4.7, 0, -4.75), 6)
    return [Part("plattform", ring_of_sand, Part("staender", legs, arm))]


def topspin():
    """A long bench between two turning arms."""
    high, reach, wide = 5.7, 3.3, 4.55
    bench = [box("pink", (8.3, 0.4, 2.5), (0, -0.25, 0.25)), box("yellow", (8.3, 1.35, 0.25), (0, 0.5, 1.42)), box("yellow", (8.3, 0.95, 0.22), (0, 0.35, 0.42)), box("violet", (8.6, 0.34, 0.2), (0, -0.22, -1.05))]
    for row, z in enumerate((-0.05, 0.98)):
        for i, x in enumerate(np.linspace(-3.3, 3.3, 6)):
            if (row, i) != (0, 2):
                bench.append(closely(rider, kind(row * 3 + i * 3), row + i * 2, (row + i) % 3 != 1).placed((x, -0.02 + row * 0.22, z), size=0.95))
    bench += [lamps(line(17, (-4.1, -0.22, -1.2), (4.1, -0.22, -1.2)), radius=0.13), *[rod("violet", (side * 4.0, 0.2, 0.2), (side * 4.35, 0.2, 0.2), 0.5, sides=8) for side in (-1, 1)]]
    gondola = Part("gondel", melt(bench).placed((0, -0.2, 0)), seat((-0.66, -0.22, -0.05)), at=(0, -reach, 0))
    arms = []
    for side in (-1, 1):
        arms += [slab("red", [(-0.55, 1.7), (0.55, 1.7), (0.36, -reach - 0.4), (-0.36, -reach - 0.4)], 0.4, (side * wide, 0, 0), (0, 90, 0)), ball("yellow", 0.8, (side * wide, 2.0, 0), squash=(0.6, 1, 1), sides=9, rows=5),
                 lamps([(side * (wide + 0.24), y, 0) for y in np.linspace(-reach, 1.4, 7)], radius=0.13)]
    turning = Part("rotationsarm_achse", arms, gondola, at=(0, high, 0))
    towers = [box("lilac", (11.4, 0.45, 7.6), (0, 0.15, 0)), tiles(["#B79BF0", None], 9, 6, 10.8, 7, 0.385), booth("violet", (5.3, 0.3, -3.25), 4)]
    for side in (-1, 1):
        x = side * (wide + 0.75)
        towers += [slab("blue", [(-2.0, 0.3), (2.0, 0.3), (0.55, high + 0.5), (-0.55, high + 0.5)], 0.5, (x, 0, 0), (0, 90, 0)), rod("yellow", (x - side * 0.8, high, 0), (x + side * 0.4, high, 0), 0.42, sides=9),
                   bright_star("yellow", 0.6, (x, high + 1.0, 0), depth=0.3), lamps([(x, 0.5 + (high - 0.4) * t, -1.95 + 1.4 * t) for t in np.linspace(0.05, 0.95, 8)], radius=0.13)]
    return [Part("plattform", towers), turning, view((0.8, 1.5, -4.1), (0.15, 0.4, 0))]


def topscan():
    """Six little benches roll about the arms of a star that wheels through the air."""
    colours = ["pink", "yellow", "sky", "orange", "mint", "red"]

    def gondola(number):
        empty = number == 0
        shape = [rod("white", (0, 0, -0.35), (0, 0, -2.35), 0.13, sides=5, caps=False), slab(colours[number], [(-0.95, 0.35), (0, 0.6), (0.95, 0.35), (0.9, -1.05), (-0.9, -1.05)], 0.2, (0, -0.05, -2.3)),
                 box(colours[number], (1.85, 0.25, 0.8), (0, -1.0, -2.65)), lamps([(x, 0.1 + 0.25 - abs(x) * 0.2, -2.44) for x in (-0.75, -0.25, 0.25, 0.75)], radius=0.09)]
        shape += [rider(kind(number * 2 + i * 3), number + i).placed((x, -0.88, -2.72), size=0.95) for i, x in enumerate((-0.46, 0.46)) if not (empty and i == 0)]
        return Part(f"gondel{number + 1}", shape, *([seat((-0.46, -0.88, -2.72))] if empty else []), turn=(0, number * 60, 0))

    star = Part("drehkreuz", [lathe("violet", [(0, -0.5), (0.6, -0.25), (0.6, 0.25), (0, 0.5)], 10), *[bright_star("yellow", 0.6, (0, 0.9, 0), (0, turn, 0), 0.25) for turn in (0, 90)]], closely(gondola, 0), *[gondola(i) for i in range(1, 6)], view((0.2, 0.9, -6.0), (-0.1, -0.35, -2.6)))
    boom = [tube("green", [(-2.4, 0.3, 0), (-0.8, 0.1, 0), (1.0, 0.1, 0), (2.5, 0.5, 0)], 0.38, 7), ball("yellow", 0.95, (-2.7, 0.3, 0), sides=16, rows=9), rod("green", (2.7, 0.1, 0), (2.7, 1.1, 0), 0.35, sides=8),
            lamps([(x, 0.52 + abs(x) * 0.03, 0) for x in np.linspace(-1.8, 2.2, 8)], radius=0.12), lathe("yellow", [(0.7, -0.5), (0.7, 0.1), (0, 0.4)], 10)]
    arm = Part("arm2", boom, Part("drehkreuz_null", None, star, at=(2.7, 1.3, 0), turn=(0, 0, -12)))
    column = [lathe(["green", "mint"], [(1.5, 0), (0.85, 1.2), (0.6, 5.0)], 10), lamps([(x * r, y, z * r) for y, r in ((1.4, 0.9), (2.3, 0.83), (3.2, 0.78), (4.1, 0.72)) for x, _, z in circle(5, 1)], radius=0.12)]
    return [Part("plattform", deck(5.6, {1: "cream", 0.9: ["yellow", "#FFD45A"], 0.5: "green"}, ["green", "yellow"], bulbs=24) + booth("blue", (5.2, 0, -5.3), 5)),
            Part("arm1", column, Part("arm2_null", None, arm, at=(0, 5.4, 0), turn=(0, 0, 12)), at=(0, 0.3, 0))]


RIDES = ["schiffschaukel", "frisbee", "flyingcircus", "topspin", "topscan"]
