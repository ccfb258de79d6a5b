"""The rides that rise above all others: wheel, lift ring and drop tower."""
from clay import around, ball, box, lathe, melt, ring, rod, slab, star
from props import bowl, bright_star, canopy, circle, deck, flag, kind, lamps, line, seat, stand, view
from riders import rider
from tree import Part

CABINS = ["red", "yellow", "blue", "pink", "green", "orange"]


def riesenrad():
    """A wheel of 24 cabins that stay upright."""
    radius, middle = 8.5, 11.5

    def cabin(number):
        colour = CABINS[number % 6]
        return melt([bowl(colour, 0.74).placed((0, -1.75, 0)), canopy([colour, "cream"], 0.8, 0.42, 10, 0.12).placed((0, -0.4, 0)),
                     rod("cream", (0, -1.3, 0.62), (0, -0.35, 0.62), 0.04, sides=3, caps=False)])

    def arm(number):
        turn = number * 15
        with_baby = number == 12
        shape = cabin(number) if with_baby else cabin(number % 6) + rider(kind(number % 6 * 3), number % 6 + 1).placed((0, -1.72, 0))
        below = [seat((0, -1.72, 0), (0, 180, 0)), view((1.5, -0.35, 3.1), (0, -1.15, 0))] if with_baby else []
        return Part(f"rad_arm_{number + 1:02}", None, Part("gondel_color1", shape, *below, at=(0, radius, 0), turn=(0, 0, -turn)), turn=(0, 0, turn))

    spokes = []
    for side in (-1, 1):
        spokes.append(ring("white", radius, 0.11, (0, 0, side), (90, 0, 0), 24, 4))
        spokes.append(ring("blue", radius * 0.55, 0.08, (0, 0, side), (90, 0, 0), 24, 3))
        for x, _, y in circle(12, radius):
            spokes.append(rod("blue" if side > 0 else "white", (0, 0, side * 0.7), (x, y, side), 0.07, sides=3, caps=False))
    for x, _, y in circle(12, 1):
        spokes.append(lamps([(x * r, y * r, -1.12) for r in (2.6, 3.9, 5.6, 7.1)]))
    spokes.append(lamps([(x, y, -1.14) for x, _, y in circle(24, radius, start=7.5)], radius=0.14))
    hub = [bright_star("yellow", 2.0, (0, 0, -1.2), depth=0.5), bright_star("pink", 1.15, (0, 0, -1.42), (0, 0, 36), 0.4),
           rod("blue", (0, 0, -1.0), (0, 0, 1.2), 0.55, sides=10)]
    legs = [stand("pink", (4.6, 0.3, side * 2.9), (0, middle, side * 1.9), 0.34, 0.24) for side in (-1, 1)]
    legs += [rod("pink", (0, middle, -2.1), (0, middle, 2.1), 0.3, sides=8), ball("yellow", 0.5, (0, middle, -2.2), sides=8, rows=5)]
    legs += [rod("pink", (-2.35, 5.8, side * 2.4), (2.35, 5.8, side * 2.4), 0.14, sides=4, caps=False) for side in (-1, 1)]
    base = [box("sky", (11.5, 0.5, 7.4), (0, 0.2, 0)), box("cream", (5, 0.25, 3), (0, 0.5, 0)),
            *[box("violet", (2.4, 0.18 * step, 0.5), (0, 0.09 * step, -5.2 + 0.5 * step)) for step in (1, 2, 3)],
            lamps(line(17, (-5.4, 0.3, -3.74), (5.4, 0.3, -3.74)))]
    wheel = Part("rad_main", spokes + hub, *[arm(i) for i in range(24)], at=(0, middle, 0))
    return [Part("plattform", base, Part("staender", legs, wheel))]


def condor():
    """Four rings of birds that a lift carries up a mast."""
    up = 1 / 0.46    # from the world's units to the ride's own

    def bird(number, guest=True):
        colour, wing = [("red", "yellow"), ("blue", "mint"), ("orange", "cream"), ("violet", "rose")][number]
        parts = [ball(colour, 0.5, squash=(0.85, 0.72, 1.25), sides=9, rows=5), ball(colour, 0.3, (0, 0.28, -0.72), sides=8, rows=4),
                 lathe("orange", [(0.12, 0), (0, 0.3)], 5, (0, 0.24, -0.97), (-100, 0, 0)), lathe(wing, [(0.3, 0), (0.06, 0.6)], 4, (0, 0.05, 0.5), (75, 0, 0))]
        for side in (-1, 1):
            parts.append(slab(wing, [(0, -0.3), (0.75, -0.32), (0.95, 0.05), (0.6, 0.3), (0, 0.34)], 0.12, (side * 0.35, 0.12, 0.02), (90, 0, side * 12)).placed(size=1)
                         if side > 0 else slab(wing, [(0, -0.3), (-0.75, -0.32), (-0.95, 0.05), (-0.6, 0.3), (0, 0.34)], 0.12, (-0.35, 0.12, 0.02), (90, 0, -12)))
            parts.append(ball("#2A1A1E", 0.06, (side * 0.17, 0.36, -0.93), sides=5, rows=3))
        if guest:
            parts.append(rider(kind(number * 3 + 1), number + 2).placed((0, 0.28, 0.12)))
        return melt(parts).placed((0, -0.75, 0))

    def arm(number):
        hangers, below = [ring("white", 1.55, 0.08, sides=16, round=3)], []
        for i, (x, y, z) in enumerate(circle(4, 1.55)):
            empty = number == 0 and i == 0
            place = dict(at=(x, y, z), turn=(0, -90 - i * 90, 0))
            shape = bird(i, not empty)
            below.append(Part("bird", shape, *([seat((0, -0.47, 0.12)), view((-1.3, 0.5, -2.7), (0, -0.1, 0))] if empty else []), **place))
        hangers += [rod("white", (0, 0, 0), point, 0.06, sides=3, caps=False) for point in circle(4, 1.55)]
        hangers.append(ball("yellow", 0.3, sides=8, rows=4))
        return Part(f"arm{number + 1}", None, Part("ring", hangers, *below, at=(0, 0, -3.55)), turn=(0, number * 90, 0))

    arms = [around(4, lambda i, a: rod("green", (0, 0.1, -0.6), (0, 0.1, -3.55), 0.2, 0.13, 6, False)), ring("yellow", 0.95, 0.2, sides=12),
            lamps([point for angle in range(4) for point in circle(1, 1.6, 0.36, angle * 90).tolist() + circle(1, 2.3, 0.34, angle * 90).tolist()
                   + circle(1, 3, 0.3, angle * 90).tolist()])]
    holder = Part("arm_halter", arms, *[arm(i) for i in range(4)], at=(0, 0, 1.758529), size=round(up, 5))
    lift = Part("hubwerk", box("orange", (1.7, 0.7, 0.9), (0, -0.5, 0.35)).placed(size=up), holder, at=(0, 3.45, -1.758529))
    top = 18.6
    poles = [rod("white", (x, 0, z), (x * 0.8, top, z * 0.8), 0.13, 0.1, 5, False) for x in (-0.5, 0.5) for z in (-0.5, 0.5)]
    for i in range(9):
        y, w = 0.4 + i * 2.0, 0.5 - i * 0.01
        for a, b in (((-w, -w), (w, -w)), ((w, -w), (w, w)), ((w, w), (-w, w)), ((-w, w), (-w, -w))):
            poles.append(rod("green", (a[0], y, a[1]), (b[0], y + 2, b[1]), 0.06, sides=3, caps=False))
    poles += [lathe(["green", "cream"], [(0.9, top - 0.2), (0, top + 0.9)], 8), bright_star("yellow", 0.7, (0, top + 1.0, 0), depth=0.35)]
    poles.append(lamps([(side * 0.47, y, -0.6) for y in range(1, 18) for side in (-1, 1)], radius=0.12))
    mast = Part("mast", melt(poles).placed(size=up), lift)
    return [Part("plattform_typ_02a", deck(5.2, "mint", ["green", "cream"], bulbs=24).placed(size=up), mast)]


def freefall():
    """A ring of seats that drops down a tower."""
    up, seats = 2.0, 12
    colours = ["orange", "yellow", "red", "pink"]

    def chair(colour):
        return box(colour, (0.72, 0.24, 0.6), (0, -0.1, -0.05)) + box(colour, (0.72, 1.05, 0.2), (0, 0.42, 0.32))

    def place(number, _):
        shape = chair(colours[number % 4]).placed((0, 0, -1.62))
        return shape if number == 0 else shape + rider(kind(number * 3), number).placed((0, 0.02, -1.62))

    car = [around(seats, place), ring("violet", 1.1, 0.3, (0, 0.15, 0), sides=12), lamps(circle(12, 1.33, 1.06, 15), radius=0.09)]
    gondola = Part("gondel", car, seat((0, 0.02, -1.62)), view((1.3, 1.3, -4.6), (0, 0.6, -1.4)), size=up, at=(0, 14, 0))
    top = 17.0
    tower = [rod("white", (x, 0, z), (x, top, z), 0.14, sides=5, caps=False) for x in (-0.45, 0.45) for z in (-0.45, 0.45)]
    for i in range(11):
        y = 0.3 + i * 1.5
        tower.append(box("orange" if i % 2 else "red", (0.98, 0.2, 0.98), (0, y, 0), soft=0))
        tower.append(rod("orange", (-0.45, y, -0.45), (0.45, y + 1.5, -0.45), 0.05, sides=3, caps=False))
        tower.append(rod("orange", (0.45, y, 0.45), (-0.45, y + 1.5, 0.45), 0.05, sides=3, caps=False))
    tower += [lathe(["red", "cream"], [(1.3, top - 0.3), (1.35, top), (0, top + 1.1)], 12), bright_star("yellow", 0.75, (0, top + 1.3, 0), depth=0.35),
              lamps(circle(12, 1.37, top - 0.12)), lamps([(x, y, -0.62) for y in range(1, 17) for x in (-0.45, 0.45)], radius=0.11)]
    mast = Part("mast", melt(tower).placed(size=up), gondola, at=(0, 1.1, 0))
    return [Part("plattform", (deck(3.1, "peach", ["orange", "cream"], bulbs=16) + lathe("red", [(0.9, 0.35), (0.75, 0.62), (0, 0.62)], 10)).placed(size=up), mast)]


RIDES = ["riesenrad", "condor", "freefall"]
