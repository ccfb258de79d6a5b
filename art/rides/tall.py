"""The rides that rise above all others: wheel, lift ring and drop tower."""
import math

import numpy as np

from clay import around, ball, box, closely, lathe, melt, patch, ring, rod, slab
from props import booth, bowl, bright_star, canopy, circle, deck, kind, lamps, leaf, line, seat, stand, tiles, view
from riders import rider
from tree import Part

CABINS = ["red", "yellow", "blue", "pink", "green", "orange"]


def riesenrad():
    """A wheel of 24 cabins that stay upright."""
    radius, middle = 8.5, 11.5

    def cabin(number):
        colour = CABINS[number % 6]
        return bowl(colour, 0.74).placed((0, -1.75, 0)) + rod("cream", (0, -1.3, 0.62), (0, -0.35, 0.62), 0.04, sides=3, caps=False)

    def shade(number):
        return canopy([CABINS[number % 6], "cream"], 0.8, 0.42, 10, 0.12).placed((0, -0.4, 0))

    def arm(number):
        turn = number * 15
        with_baby = number == 12
        shape = cabin(number).placed(turn=(0, 180, 0)) if with_baby else cabin(number % 6) + shade(number % 6) + rider(kind(number % 6 * 3), number % 6 + 1).placed((0, -1.72, 0))
        below = [Part("Roof", shade(number)), seat((0, -1.72, 0), (0, 180, 0)), view((1.1, -0.65, 2.3), (0, -0.95, 0))] if with_baby else []
        return Part(f"rad_arm_{number + 1:02}", None, Part("gondel_color1", shape, *below, at=(0, radius, 0), turn=(0, 0, -turn)), turn=(0, 0, turn))

    spokes = []
    # Nothing but the axle's stays behind the cabins, so that the view from there is free.
    spokes += [ring("white", radius, 0.15, (0, 0, -1), (90, 0, 0), 48, 5), ring("blue", radius * 0.55, 0.1, (0, 0, -1), (90, 0, 0), 32, 4), ring("blue", radius * 0.55, 0.1, (0, 0, 0.9), (90, 0, 0), 32, 4)]
    for x, _, y in circle(12, radius, start=7.5):
        spokes.append(rod("white", (0, 0, -0.7), (x, y, -1), 0.09, sides=4, caps=False))
        spokes.append(rod("blue", (0, 0, 0.9), (x * 0.55, y * 0.55, 0.9), 0.07, sides=3, caps=False))
        spokes.append(rod("blue", (x * 0.55, y * 0.55, 0.9), (x * 0.97, y * 0.97, -1), 0.05, sides=3, caps=False))
    for x, _, y in circle(24, radius):
        spokes.append(rod("white", (x, y, -1), (x, y, 0.2), 0.07, sides=4, caps=False))
    for x, _, y in circle(12, 1, start=7.5):
        spokes.append(lamps([(x * r, y * r, -1.12) for r in (2.6, 3.9, 5.6, 7.1)]))
    spokes.append(lamps([(x, y, -1.14) for x, _, y in circle(24, radius, start=7.5)], radius=0.14))
    hub = [bright_star("yellow", 2.0, (0, 0, -1.2), depth=0.5), bright_star("pink", 1.15, (0, 0, -1.42), (0, 0, 36), 0.4),
           rod("blue", (0, 0, -1.0), (0, 0, 1.2), 0.55, sides=10)]
    # Behind the wheel there is room for a camera.
    legs = [stand("pink", (4.6, 0.3, foot), (0, middle, top), 0.34, 0.24) for foot, top in ((-2.9, -1.9), (3.35, 2.75))]
    legs += [rod("pink", (0, middle, -2.1), (0, middle, 2.9), 0.3, sides=8), ball("yellow", 0.5, (0, middle, -2.2), sides=8, rows=5)]
    legs += [rod("pink", (-2.35, 5.8, z), (2.35, 5.8, z), 0.14, sides=4, caps=False) for z in (-2.4, 3.05)]
    base = [box("sky", (11.5, 0.5, 7.4), (0, 0.2, 0)), tiles(["floor", None], 9, 6, 10.6, 6.6, 0.46), box("cream", (5, 0.25, 3), (0, 0.5, 0)), booth("pink", (7.3, 0, -3.2), 5),
            *[box("violet", (2.4, 0.18 * step, 0.5), (0, 0.09 * step, -5.2 + 0.5 * step)) for step in (1, 2, 3)],
            lamps(line(17, (-5.4, 0.3, -3.74), (5.4, 0.3, -3.74)))]
    wheel = Part("rad_main", spokes + hub, *[closely(arm, i) if i in (11, 12, 13) else arm(i) for i in range(24)], at=(0, middle, 0))
    return [Part("plattform", base, Part("staender", legs, wheel))]


def condor():
    """Four rings of birds that a lift carries up a mast."""
    up = 1 / 0.46    # from the world's units to the ride's own
    roof = 1.5

    def bird(number, guest=True):
        colour, wing = [("red", "yellow"), ("blue", "mint"), ("orange", "cream"), ("violet", "rose")][number]
        parts = [ball(colour, 0.5, squash=(0.85, 0.72, 1.25), sides=9, rows=5), ball(colour, 0.3, (0, 0.28, -0.72), sides=8, rows=4),
                 lathe("orange", [(0.12, 0), (0, 0.3)], 5, (0, 0.24, -0.97), (-100, 0, 0)), lathe(wing, [(0.3, 0), (0.24, 0.26), (0.13, 0.48), (0, 0.58)], 12, (0, 0.05, 0.5), (75, 0, 0))]
        for side in (-1, 1):
            parts.append(slab(wing, [(0, -0.3), (0.75, -0.32), (0.95, 0.05), (0.6, 0.3), (0, 0.34)], 0.12, (side * 0.35, 0.12, 0.02), (90, 0, side * 12)).placed(size=1)
                         if side > 0 else slab(wing, [(0, -0.3), (-0.75, -0.32), (-0.95, 0.05), (-0.6, 0.3), (0, 0.34)], 0.12, (-0.35, 0.12, 0.02), (90, 0, -12)))
            parts.append(ball("#2A1A1E", 0.06, (side * 0.17, 0.36, -0.93), sides=10, rows=5))
        if guest:
            parts.append(rider(kind(number * 3 + 1), number + 2).placed((0, 0.28, 0.12)))
        return melt(parts).placed((0, -0.75, 0))

    def arm(number):
        # The ring is above the guests' heads; each bird hangs behind its guest.
        hangers, below = [ring("white", 1.55, 0.08, (0, roof, 0), sides=16, round=3)], []
        for i, (x, y, z) in enumerate(circle(4, 1.55)):
            empty = number == 0 and i == 0
            place = dict(at=(x, y, z), turn=(0, -90 - i * 90, 0))
            shape = bird(i, not empty)
            below.append(Part("bird", shape, *([seat((0, -0.47, 0.12))] if empty else []), **place))
        hangers += [rod("white", (0, roof, 0), point, 0.06, sides=3, caps=False) for point in circle(4, 1.55, roof)]
        hangers += [around(4, lambda i, a: rod("white", (-0.7, -0.7, -1.55), (-0.62, roof, -1.42), 0.05, sides=3, caps=False))]
        hangers += [rod("white", (0, 0, 0), (0, roof, 0), 0.12, sides=6, caps=False), ball("yellow", 0.3, sides=8, rows=4), ball("yellow", 0.24, (0, roof, 0), sides=8, rows=4)]
        if number == 0:
            below.append(view((2.7, 0.85, -2.3), (0, 0.25, -1.5)))
        return Part(f"arm{number + 1}", None, Part("ring", hangers, *below, at=(0, 0, -3.55)), turn=(0, number * 90, 0))

    arms = [around(4, lambda i, a: rod("green", (0, 0.1, -0.6), (0, 0.1, -3.55), 0.2, 0.13, 6, False)), ring("yellow", 0.95, 0.2, sides=12),
            lamps([point for angle in range(4) for point in circle(1, 1.6, 0.36, angle * 90).tolist() + circle(1, 2.3, 0.34, angle * 90).tolist()
                   + circle(1, 3, 0.3, angle * 90).tolist()])]
    holder = Part("arm_halter", arms, closely(arm, 0), *[arm(i) for i in range(1, 4)], at=(0, 0, 1.758529), size=round(up, 5))
    lift = Part("hubwerk", box("orange", (1.7, 0.7, 0.9), (0, -0.5, 0.35)).placed(size=up), holder, at=(0, 3.45, -1.758529))
    top, bark = 20.4, ["#A9683C", "#8A5430"]
    palm = [lathe(bark[i % 2], [(0.5, 0), (0.62, 0.92)], 9, (0, 0.3 + i * 0.9, 0)) for i in range(22)]
    palm += [leaf("green" if i % 2 else "#59CE74", (0, top, 0), i * 40) for i in range(9)]
    palm += [ball("brown", 0.34, (x, top - 0.1, z), sides=7, rows=4) for x, _, z in circle(3, 0.42)]
    palm.append(lamps([(math.sin(a) * 0.72, 0.9 + a * 0.72, -math.cos(a) * 0.72) for a in np.arange(0.4, 26.4, 0.42)], radius=0.14))
    mast = Part("mast", melt(palm).placed(size=up), lift)
    return [Part("plattform_typ_02a", (deck(5.2, {1: "cream", 0.9: ["mint", "#8CDDB6"], 0.3: "wood"}, ["green", "cream"], bulbs=24) + booth("green", (5.3, 0, -5.4), 3)).placed(size=up), mast)]


def freefall():
    """A ring of seats that drops down a tower."""
    up, seats = 2.0, 12
    colours = ["orange", "yellow", "red", "pink"]

    def chair(colour):
        return box(colour, (0.72, 0.24, 0.6), (0, -0.1, -0.05)) + box(colour, (0.72, 1.05, 0.2), (0, 0.42, 0.32))

    def place(number, _):
        shape = chair(colours[number % 4]).placed((0, 0, -1.62))
        return shape if number == 0 else shape + rider(kind(number * 3), number).placed((0, 0.02, -1.62))

    car = [closely(around, seats, place), ring("violet", 1.1, 0.3, (0, 0.15, 0), sides=12), lamps(circle(12, 1.33, 1.06, 15), radius=0.09)]
    gondola = Part("gondel", car, seat((0, 0.02, -1.62)), view((1.3, 1.3, -4.6), (0, 0.6, -1.4)), size=up, at=(0, 14, 0))
    top, coat, patches = 16.6, "yellow", "#C97A2B"
    neck = [lathe(coat, [(0.95, 0), (0.66, 1.2), *[(0.66 - 0.1 * i / 5, 1.2 + (top - 1.2) * i / 5) for i in range(1, 6)]], 14), rod(patches, (0, 0.5, 0.56), (0, top + 0.4, 0.62), 0.2, sides=5)]
    for i in range(26):
        angle, y = i * 137.5, 1.1 + i * 0.58
        width = 0.66 - (y - 1.2) * 0.0065
        x, _, z = circle(1, width - 0.02, start=angle)[0]
        neck.append(ball(patches, 0.36, (x, y, z), (0, -angle, 0), (0.85, 1, 0.14), 7, 4))
    head = [ball(coat, 0.95, (0, 0, 0), squash=(1, 0.95, 1), sides=14, rows=8), ball("#FFE2A0", 0.62, (0, -0.28, -0.72), squash=(1.1, 0.78, 1), sides=12, rows=7)]
    for side in (-1, 1):
        head += [rod(coat, (side * 0.34, 0.75, 0), (side * 0.4, 1.3, 0), 0.1, sides=6, caps=False), ball(patches, 0.17, (side * 0.41, 1.36, 0), sides=7, rows=4),
                 ball(coat, 0.34, (side * 1.08, 0.42, 0.05), (0, 0, side * 28), (1.25, 0.6, 0.4), 8, 5), ball("white", 0.25, (side * 0.42, 0.3, -0.76), squash=(0.9, 1.15, 0.6), sides=9, rows=5),
                 ball("#2A1A1E", 0.16, (side * 0.4, 0.3, -0.89), squash=(0.9, 1.2, 0.5), sides=8, rows=4), ball("white", 0.05, (side * 0.36, 0.4, -0.98), sides=5, rows=3),
                 ball(patches, 0.07, (side * 0.2, -0.08, -1.28), sides=5, rows=3), ball("cheek", 0.17, (side * 0.72, -0.22, -0.66), squash=(1, 0.8, 0.5), sides=7, rows=4)]
    head.append(patch("mouth", 0.5, 0.42, (0, -0.32, -1.36), (-12, 0, 0), 8, 180, 360))
    tower = [*neck, melt(head).placed((0, top + 0.55, 0)), lamps(circle(16, 1.0, 0.42), radius=0.13)]
    mast = Part("mast", melt(tower).placed(size=up), gondola, at=(0, 1.1, 0))
    return [Part("plattform", (deck(3.1, {1: "cream", 0.88: ["#9BDB7A", "#86CF66"]}, ["orange", "cream"], bulbs=16) + booth("orange", (2.8, 0, -2.85), 7)).placed(size=up), mast)]


RIDES = ["riesenrad", "condor", "freefall"]
