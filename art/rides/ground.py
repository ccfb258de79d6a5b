"""The rides that whirl near the ground."""
import numpy as np

from clay import around, ball, box, closely, dome, lathe, melt, patch, ring, rod, sheet, slab, tube
from props import booth, bowl, bright_star, canopy, circle, deck, flag, kind, lamps, line, seat, smile, view
from riders import rider
from tree import Part


def horse(colour, saddle):
    """Gallops ahead, 1.1 high at its back."""
    mane = "pink" if colour == "white" else "cream"
    belly = np.array([0.29, 0.31, 0.6])
    middle = np.array([0, 0.78, 0])

    def blanket(paint, length, round, above):
        """Lies on the back: so long, and so many degrees round to either side."""
        z, angle = np.linspace(-length, length, 5)[:, None], np.radians(np.linspace(-round, round, 11))[None]
        thick = np.sqrt(1 - (z / belly[2]) ** 2) + above
        flat = np.stack([np.sin(angle) * thick, np.cos(angle) * thick, z / belly[2] + 0 * angle], 2)
        return sheet(flat * belly + middle, flat / belly, paint)

    parts = [ball(colour, 1, middle, squash=belly, sides=12, rows=8), ball(colour, 0.25, (0, 0.9, -0.42), sides=10, rows=6),
             rod(colour, (0, 0.86, -0.4), (0, 1.44, -0.7), 0.23, 0.16, 10, False), ball(colour, 0.21, (0, 1.5, -0.76), (24, 0, 0), (0.95, 1, 1.15), 12, 7),
             ball("#FFE3D2", 0.165, (0, 1.41, -1.0), (24, 0, 0), (0.95, 0.88, 1.05), 10, 6), blanket(saddle, 0.27, 105, 0.05), blanket("yellow", 0.3, 100, 0.025),
             ball(saddle, 0.2, (0, 1.1, 0.24), squash=(0.9, 0.55, 0.4), sides=9, rows=5)]
    for x, z, step in ((-0.15, -0.38, -0.32), (0.15, -0.38, -0.1), (-0.15, 0.4, 0.32), (0.15, 0.4, 0.1)):
        parts += [rod(colour, (x, 0.66, z), (x * 1.15, 0.2, z + step), 0.12, 0.08, 6, False), ball(saddle, 0.1, (x * 1.15, 0.14, z + step * 1.1), squash=(1, 0.9, 1.1), sides=6, rows=3)]
    for side in (-1, 1):
        parts += [lathe(colour, [(0.075, 0), (0.05, 0.12), (0, 0.2)], 6, (side * 0.11, 1.64, -0.68), (0, 0, -side * 12)), ball("#2A1A1E", 0.052, (side * 0.165, 1.56, -0.88), squash=(0.7, 1.25, 1), sides=8, rows=5),
                  ball("white", 0.018, (side * 0.2, 1.59, -0.9), sides=4, rows=2), ball("cheek", 0.05, (side * 0.17, 1.43, -0.9), squash=(0.5, 0.8, 1), sides=6, rows=3)]
    parts += [ball(mane, size, (0, y, z), squash=(0.75, 1, 1), sides=6, rows=3) for y, z, size in ((1.72, -0.76, 0.1), (1.64, -0.6, 0.13), (1.48, -0.5, 0.14), (1.31, -0.42, 0.14), (1.15, -0.32, 0.13))]
    parts += [ball(mane, size, (0, y, z), squash=(0.85, 1.1, 1), sides=6, rows=3) for y, z, size in ((0.9, 0.62, 0.11), (0.82, 0.75, 0.13), (0.66, 0.82, 0.13), (0.5, 0.8, 0.09))]
    return melt(parts)


def dampfkarussell():
    """The steam carousel: horses under a striped tent, a chimney on top."""
    coats = [("white", "red"), ("brown", "yellow"), ("cream", "blue"), ("wood", "green"), ("rose", "violet")]

    def mount(number):
        x, _, z = circle(10, 3.15, start=number * 36)[0]
        lift = 0.1 + 0.28 * (number % 2)
        empty = number == 0
        shape = horse(*coats[number % 5]) + rod("yellow", (0, -lift, 0.28), (0, 3.9 - lift, 0.28), 0.05, sides=4, caps=False)
        if not empty:
            shape += rider(kind(number % 5 * 3), number % 5, number % 2 == 0).placed((0, 1.08, 0.02))
        below = [seat((0, 1.08, 0.02)), view((2.1, 1.75, -2.3), (0.1, 1.4, -0.1))] if empty else []
        return Part("pferd", shape, *below, at=(x, 0.1 + lift, z), turn=(0, 90 - number * 36, 0))

    middle = [lathe(["mint", "cream"], [(1.25, 0), (1.1, 0.5), (1.0, 3.9)], 10), *[patch("floor", 0.42, 1.9, tuple(p), (0, -a, 0), 10) for p, a in
              zip(circle(5, 1.05, 2.1, 18), range(18, 378, 72))]]
    roof = [canopy(["red", "cream"], 4.35, 1.75, 20, 0.45).placed((0, 4.25, 0)), lathe("cream", [(0, 4.0), (4.3, 4.0)], 20).placed(size=(1, 1, 1)),
            lamps(circle(30, 4.45, 4.02)), lamps(circle(20, 4.3, 4.36), ["#FFE08A"], 0.09)]
    chimney = [lathe("yellow", [(0.36, 5.85), (0.26, 6.05), (0.26, 6.9), (0.42, 7.15), (0.42, 7.3), (0.2, 7.3)], 10)]
    wheel = Part("drehteller", [deck(4.2, "wood", ["red", "yellow"], 0.25), *middle], Part("Roof", [*roof, *chimney]), *[closely(mount, i) if i in (9, 0, 1) else mount(i) for i in range(10)], at=(0, 0.25, 0))
    return [Part("plattform", deck(4.7, "cream", "violet", 0.25, bulbs=20)), wheel]


def octopus():
    """An octopus swings its guests round on four arms."""
    skin, spots = "violet", "lilac"

    def cross(number):
        parts = [ball("yellow", 0.3, sides=8, rows=4)]
        colour = ["pink", "yellow", "mint", "orange"][number]
        for i, (x, y, z) in enumerate(circle(4, 1.3)):
            parts.append(rod(skin, (0, 0, 0), (x * 0.6, -0.05, z * 0.6), 0.1, sides=4, caps=False))
            parts.append(bowl(colour, 0.62).placed((x, -0.35, z)))
            if number or i:
                parts.append(rider(kind(number * 4 + i * 3), i + number).placed((x, -0.33, z), (0, -i * 90, 0)))
        below = [seat((0, -0.33, -1.3))] if number == 0 else []
        return Part("kreuzcenter", parts, *below, at=(4.15, -0.55, 0))

    def arm(number):
        # High above the guests, so that it never comes between the baby and its camera.
        way = np.array([(0.6, 0.1, 0), (1.3, 0.95, 0), (2.3, 1.75, 0), (3.3, 2.0, 0), (4.15, 1.6, 0)])
        up = way[1:5] + [(-0.2, 0.22, 0), (-0.08, 0.29, 0), (0.06, 0.29, 0), (0.26, 0.16, 0)]
        shape = [tube(skin, way, 0.28, 8), ball(skin, 0.33, way[-1], sides=8, rows=5), rod("yellow", way[-1], (4.15, -0.5, 0), 0.045, caps=False), *[ball(spots, 0.13, way[i] - [0, 0.22, 0], squash=(1, 0.5, 1), sides=6, rows=3) for i in (2, 3)],
                 lamps([*up, *(up[:-1] + up[1:]) / 2 + [0, 0.05, 0]], radius=0.1)]
        return Part(f"arm{number + 1}", shape, closely(cross, number) if number == 0 else cross(number), at=(0, 1.55, 0), turn=(0, number * 90, 0))

    head = [lathe(skin, [(1.25, 0.1), (0.95, 0.9), (0.92, 1.7), (1.0, 2.2)], 12), ball(skin, 1.5, (0, 3.1, 0), squash=(1, 1.08, 1), sides=16, rows=9)]
    for back in (45, 225):  # between two arms
        face = [ball("white", 0.36, (side * 0.55, 3.25, -1.2), squash=(1, 1.2, 0.6), sides=14, rows=9) for side in (-1, 1)]
        face += [dome("#2A1A1E", 0.4, 0.52, 0.1, (side * 0.53, 3.22, -1.38), (0, side * 8, 0), 12) for side in (-1, 1)]
        face += [dome("white", 0.13, 0.15, 0.03, (side * 0.53 + 0.07, 3.34, -1.46), sides=8) for side in (-1, 1)]
        face += [patch("cheek", 0.36, 0.24, (side * 0.98, 2.75, -1.14), (0, -side * 40, 0), 8) for side in (-1, 1)]
        face += [patch("mouth", 0.6, 0.62, (0, 2.68, -1.48), (-14, 0, 0), 8, 180, 360)]
        head.append(melt(face).placed(turn=(0, back, 0)))
    head += [ball(spots, 0.24, (x, y, z), squash=(1, 1, 1), sides=6, rows=3) for x, y, z in ((1.35, 3.5, 0), (-1.4, 3.3, 0.1), (0.6, 4.45, 0.3), (-0.5, 4.5, -0.2), (1.3, 2.6, 0.2))]
    ground = deck(3.2, {1: "cream", 0.9: ["sky", "#7CC9EE"]}, ["blue", "sky"], bulbs=18) + booth("blue", (5.4, 0, -5.5), 4)
    # The baby turns in its round cup and always looks outwards, to a camera that goes round with the arms: so the island does not whirl past.
    return [Part("plattform", ground), Part("dreharm", head, *[arm(i) for i in range(4)], view((3.3, 2.25, 0.4), (0, 0.72, 0)), at=(0, 0.3, 0))]


def booster():
    """Hoops that roll over and over on four whirling crosses. They are as bright as the plate below: they fly past whoever rides there."""
    colours = ["yellow", "pink", "#5BA5EC", "orange"]

    def hoop(number, guest=True):
        colour = colours[number]
        parts = [ring(colour, 0.86, 0.11, (0, 0, side), (90, 0, 0), 18, 4) for side in (-0.26, 0.26)]
        parts += [box(colour, (0.8, 0.3, 0.62), (0, -0.72, 0)), box(colour, (0.7, 0.8, 0.14), (0, -0.25, 0.3))]
        parts += [lamps([(x, y, -0.37) for x, _, y in circle(6, 0.86)], radius=0.08)]
        if guest:
            parts.append(rider(kind(number * 3 + 2), number + 3).placed((0, -0.58, 0), size=0.95))
        return melt(parts).placed(turn=(0, 180, 0))

    def arm(number, of):
        empty = number == 0 and of == 0
        # All look inwards; the camera is over the middle of the baby's cross.
        below = [seat((0, -0.58, 0), (0, 180, 0))] if empty else []
        gondola = Part("gondel", hoop(number, not empty), *below)
        axle = Part("gondel_achse", None, gondola, at=(0, 1.35, -1.5))
        return Part(f"arm{number + 1}", None, axle, turn=(0, number * 90, 0))

    def cross(number):
        # Each hoop is held from behind.
        shape = [around(4, lambda i, a: tube("lilac", [(0, 0.12, -0.3), (0, 0.12, -1.8), (0, 0.3, -2.25), (0, 1.0, -2.32), (0, 1.35, -2.1), (0, 1.35, -1.8)], 0.1, 6)),
                 lathe("pink", [(0.55, 0), (0.4, 0.25), (0, 0.35)], 10)]
        x, _, z = circle(1, 3.35, start=45 + number * 90)[0]
        above = [view((0, 3.05, 1.0), (0, 1.2, -1.5))] if number == 0 else []
        return Part(f"kreuz{number + 1}", shape, *[arm(i, number) for i in range(4)], *above, at=(x, 0.12, z))

    top = [lathe(["#9C7BEC", "#AE92F2"], [(5.7, 0), (5.7, 0.1), (0, 0.12)], 20), lamps(circle(28, 5.6, 0.16), radius=0.1),
           lathe("pink", [(0.8, 0.1), (0.4, 0.8), (0.35, 1.4)], 12), *[bright_star("orange", 0.8, (0, 1.9, 0), (0, turn, 0), 0.35) for turn in (0, 90)]]
    plate = Part("teller_null", None, Part("teller", top, closely(cross, 0), *[cross(i) for i in range(1, 4)]), at=(0, 0.4, 0))
    return [Part("plattform_typ_01b", deck(6.1, "cream", ["violet", "yellow"], bulbs=28) + booth("pink", (5.5, 0, -5.5), 6), plate)]


def breakdancer():
    """Shells that spin wildly on a slanting plate, before a rising sun."""
    colours = ["pink", "orange", "green", "sky"]

    def shell(number, guest=True):
        colour = colours[number]
        parts = [bowl(colour, 0.78, "cream", 0.42), lamps([(x, 0.36, z) for x, _, z in circle(5, 0.8, start=-60)], radius=0.08)]
        if guest:  # the baby's own shell has no back: that would turn between its face and the viewer
            edge = [(-0.7, 0), (-0.82, 0.4), (-0.66, 0.72), (-0.36, 0.92), (0, 0.98), (0.36, 0.92), (0.66, 0.72), (0.82, 0.4), (0.7, 0)]
            parts += [slab(colour, edge, 0.24, (0, 0.1, 0.45), (-12, 0, 0)), bright_star("yellow", 0.3, (0, 0.6, 0.7), (-12, 0, 0), 0.12)]
            parts.append(rider(kind(number * 3 + 1), number + 1).placed((0, 0.02, -0.02)))
        return melt(parts)

    def cross(number):
        below = []
        for i, (x, _, z) in enumerate(circle(4, 1.42)):
            empty = number == 0 and i == 0
            below.append(Part(f"gondel{i + 1}", shell(i, not empty), *([seat((0, 0.02, -0.02))] if empty else []), at=(x, 0.3, z), turn=(0, -i * 90, 0)))
        shape = [around(4, lambda i, a: box("white", (0.4, 0.16, 1.4), (0, 0.1, -0.75), soft=0.05)), lathe("yellow", [(0.5, 0), (0.4, 0.5), (0, 0.7)], 10)]
        x, _, z = circle(1, 3.3, start=45 + number * 90)[0]
        return Part(f"kreuz_0{number + 1}", shape, *below, at=(x, 0.12, z))

    top = [lathe(["blue", "sky"], [(5.6, 0), (5.6, 0.12), (0, 0.14)], 20), lamps(circle(28, 5.5, 0.18), radius=0.1), lathe("pink", [(0.7, 0.1), (0.3, 1.0), (0, 1.1)], 12),
           ball("yellow", 0.28, (0, 1.15, 0), sides=10, rows=6)]
    plate = Part("teller_null", None, Part("teller", top, closely(cross, 0), *[cross(i) for i in range(1, 4)]), at=(0, 0.85, 0), turn=(-5, 0, 0))
    rays = []
    for i in range(9):
        a, b = np.radians(i * 20), np.radians(i * 20 + 20)
        edge = [(0, 0), (np.cos(a) * 5.6, np.sin(a) * 4.9), (np.cos((a + b) / 2) * 5.7, np.sin((a + b) / 2) * 5), (np.cos(b) * 5.6, np.sin(b) * 4.9)]
        rays.append(slab("orange" if i % 2 else "yellow", edge, 0.3, (0, 0.9, 5.95), soft=0.1))
    # The sun laughs to both sides.
    sun = slab("pink", [(np.cos(a) * 2.9, np.sin(a) * 2.8) for a in np.linspace(0, np.pi, 16)], 0.3, soft=0.2) + smile(2.1).placed((0, 1.5, -0.2))
    rays += [sun.placed((0, 0.9, 5.78)), sun.placed((0, 0.9, 6.12), (0, 180, 0)),
             lamps([(np.cos(a) * 5.5, 0.95 + np.sin(a) * 4.85, 5.7) for a in np.linspace(0.05, np.pi - 0.05, 22)], radius=0.14)]
    return [Part("plattform_typ_01a", [deck(6.1, "cream", ["blue", "pink"], 0.5, bulbs=24), booth("orange", (5.5, 0, -5.5), 1), *rays], plate), view((-0.5, 2.5, -2.7), (0, 0.5, 0))]


def autoscooter():
    """Bumper cars on a shining floor."""
    colours = ["red", "yellow", "blue", "green"]

    def car(number, guest=True):
        colour = colours[number]
        parts = [ball("#4A4658", 0.74, (0, 0.26, 0), squash=(0.92, 0.3, 1.2), sides=18, rows=4), ball(colour, 0.66, (0, 0.42, -0.06), squash=(0.9, 0.6, 1.2), sides=16, rows=8),
                 box(colour, (0.9, 0.62, 0.2), (0, 0.72, 0.62)), rod("white", (0, 0.6, 0.72), (0, 3.75, 0.72), 0.035, sides=3, caps=False),
                 *[ball("cream", 0.1, (side * 0.3, 0.5, -0.8), sides=12, rows=6) for side in (-1, 1)], bright_star("cream", 0.2, (0, 0.76, -0.5), (70, 0, 0), 0.08)]
        if guest:
            parts.append(rider(kind(number * 3), number + 2, number % 2 == 0).placed((0, 0.46, 0.14)))
        return melt(parts)

    cars = []
    for i in range(9):
        inner = i >= 6
        radius, angle = (1.35, i * 120 + 25) if inner else (3.35 + 0.3 * (i % 2), i * 60)
        x, _, z = circle(1, radius, start=angle)[0]
        below = [seat((0, 0.46, 0.14)), view((-1.5, 1.7, -2.7), (0, 0.95, 0))] if i == 0 else []
        cars.append(Part("wagen", car(i % 4) if i else closely(car, 0, False), *below, at=(x, 0, z), turn=(0, 90 - angle + (25, -30, 15, -12, 32)[i % 5], 0)))
    floor = [box("violet", (13.4, 0.4, 9.4), (0, 0.14, 0)), box("floor", (12.6, 0.1, 8.6), (0, 0.33, 0), soft=0.04)]
    for i in range(6):
        for k in range(4):
            if (i + k) % 2:
                floor.append(patch("sky", 2.8, 2.8, (-5.0 + i * 2, 0.385, -3.0 + k * 2), (90, 0, 0), 4).placed())
    posts = [(x, z) for x in (-6.2, 6.2) for z in (-4.2, 4.2)]
    frame = [rod("yellow", (x, 0.3, z), (x, 4.3, z), 0.16, sides=6, caps=False) for x, z in posts]
    frame += [box("red", (13.0, 0.6, 0.3), (0, 4.5, z), soft=0.1) for z in (-4.3, 4.3)] + [box("red", (0.3, 0.6, 8.4), (x, 4.5, 0), soft=0.1) for x in (-6.35, 6.35)]
    frame += [rod("cream", (x, 4.35, -4.2), (x, 4.35, 4.2), 0.035, sides=3, caps=False) for x in np.linspace(-5, 5, 7)]
    frame += [lamps(line(24, (-6.2, 4.5, -4.5), (6.2, 4.5, -4.5)), radius=0.14), lamps(line(15, (-6.55, 4.5, -4), (-6.55, 4.5, 4))), lamps(line(15, (6.55, 4.5, -4), (6.55, 4.5, 4)))]
    frame += [bright_star("yellow", 0.85, (0, 5.1, -4.35), depth=0.3), *[flag(colour, (x, 4.75, z), 0.7) for (x, z), colour in zip(posts, colours)]]
    return [Part("plattform", floor + frame), Part("wagen_center", None, *cars, at=(0, 0.38, 0))]


RIDES = ["dampfkarussell", "octopus", "booster", "breakdancer", "autoscooter"]
