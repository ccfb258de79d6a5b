"""Two whirling plates that an arm lifts and tilts towards the visitors."""
import numpy as np

from clay import around, ball, box, closely, lathe, melt, ring, rod, slab, tube
from props import booth, circle, deck, kind, lamps, seat, smile, view
from riders import rider
from tree import Part


def base(colours, skirt, pivot, height):
    """The platform, with the joint that carries the arm. It looks away from the viewer, so that the lifted plate shows its top."""
    return [deck(5.6, colours, skirt, bulbs=28), *[slab("white", [(-0.9, 0), (0.9, 0), (0.4, height), (-0.4, height)], 0.4, (side * 0.95, 0.3, pivot), (0, 90, 0)) for side in (-1, 1)],
            rod("yellow", (-1.25, height + 0.1, pivot), (1.25, height + 0.1, pivot), 0.34, sides=9)]


def flyaway():
    """Eighteen little aeroplanes."""
    colours, reach, out = ["red", "yellow", "sky"], 4.55, 4.7

    def plane(number, guest=True):
        colour, high = colours[number], 0.75 if guest else 0.92  # over the baby's toes
        parts = [ball(colour, 0.4, (0, 0.12, 0), squash=(0.85, high, 1.75), sides=8, rows=5), box("cream", (1.35, 0.09, 0.42), (0, 0.1, -0.05), soft=0.04), slab("cream", [(-0.05, 0), (0.3, 0), (0.3, 0.42), (0.12, 0.42)], 0.09, (0, 0.2, 0.4), (0, -90, 0)),
                 ball("white", 0.1, (0, 0.12, -0.7), sides=5, rows=3), box("#4A4658", (0.62, 0.1, 0.05), (0, 0.12, -0.76), (0, 0, number * 50), 0.02)]
        if guest:
            parts.append(rider(kind(number * 3 + 1), number, number != 1).placed((0, 0.2, 0.02), size=0.82))
        return melt(parts).placed(turn=(0, 80, 0))

    def arm(number):
        empty = number == 0
        below = [seat((0, 0.2, 0.02), (0, 80, 0)), view((-2.4, 1.1, -1.9), (0, 0.65, 0))] if empty else []
        return Part(f"teller_arm_{number + 1:02}", None, Part("gondel", plane(number % 3, not empty), *below, at=(0, 0.62, -out)), turn=(0, number * 20, 0))

    top = [lathe(["blue", "sky"], [(0, -0.25), (3.9, -0.1), (4.0, 0.05)], 18), lathe(["sky", "cream"], [(4.0, 0.05), (1.0, 0.2), (0, 0.2)], 18),
           around(18, lambda i, a: rod("white", (0, 0.0, -3.7), (0, 0.35, -out), 0.07, sides=3, caps=False)), lamps(circle(18, 3.5, 0.16, 10), radius=0.13), lamps(circle(9, 2.0, 0.24), radius=0.13)]
    top += [lathe("white", [(0.5, 0.1), (0.3, 1.0)], 8), ball("yellow", 0.75, (0, 1.5, 0), sides=12, rows=7), *[rod("orange", (x * 0.7, y + 1.5, 0), (x * 1.15, y * 1.64 + 1.5, 0), 0.16, 0.03, 5, False) for x, _, y in circle(8, 1) * [1, 1, 0.7]]]
    plate = Part("teller", top, *[closely(arm, i) if i in (17, 0, 1) else arm(i) for i in range(18)], at=(0, 0.3, -reach))
    beam = [box("orange", (1.2, 0.6, reach + 0.6), (0, -0.2, -reach / 2 + 0.2)), ball("orange", 0.8, (0, -0.2, 0.9), sides=8, rows=5)]
    cloud = [ball("white", r, (x, y, 0), squash=(1, 0.95, 0.6), sides=14, rows=8) for x, y, r in ((0, 1.0, 1.15), (-1.15, 0.7, 0.8), (1.15, 0.72, 0.85), (-0.5, 1.55, 0.7), (0.62, 1.5, 0.72))]
    cloud.append(smile(0.95).placed((0, 1.05, -0.76)))
    ground = melt(cloud).placed((-4.9, 0.05, -5.2), size=0.85) + booth("sky", (5.4, 0, -5.4), 1)
    return [Part("plattform", base({1: "cream", 0.92: "sky", 0.6: "#BCE6F5", 0.3: "white"}, ["blue", "cream"], reach, 2.0), Part("arm", beam, plate, at=(0, 2.4, reach)), turn=(0, 180, 0)),
            Part("vorn", ground)]


def takeoff():
    """Four saucers round a rocket that wants to take off."""
    colours, reach = ["pink", "yellow", "green", "sky"], 3.9

    def saucer(number):
        def place(i, _):
            return None if (number, i) == (1, 0) else rider(kind(number + i * 3), number + i).placed((0, 0.12, -0.92), size=0.9)
        colour = colours[number]
        parts = [lathe([colour, "cream"], [(0, -0.25), (1.0, -0.12), (1.5, 0.15)], 12), lathe(colour, [(1.5, 0.15), (1.5, 0.35), (1.3, 0.35), (1.2, 0.1), (0, 0.1)], 12), box("cream", (0.8, 0.5, 0.8), (0, 0.25, 0), (0, 45, 0)),
                 ball(colour, 0.34, (0, 0.58, 0), sides=10, rows=5), lamps(circle(10, 1.52, 0.25), radius=0.09)]
        parts += [place(i, 0).placed(turn=(0, i * 90, 0)) for i in range(4) if (number, i) != (1, 0)]
        x, _, z = circle(1, 2.75, start=-number * 90)[0]
        return Part(f"gondel{number + 1}", parts, *([seat((0, 0.12, -0.92), (0, 180, 0)), view((0.3, 2.3, 1.9), (0, 0.5, -0.95))] if number == 1 else []), at=(x, 0.45, z))

    rocket = [lathe("white", [(0.35, 0.3), (0.62, 0.9), (0.66, 1.9), (0.5, 2.7)], 12), lathe("red", [(0.5, 2.7), (0.28, 3.25), (0, 3.55)], 12), lathe("orange", [(0, 0), (0.32, 0.3)], 8),
              *[slab("red", [(0, 0.1), (0.65, -0.15), (0.6, 0.35), (0, 1.1)], 0.16, turn=(0, turn, 0)).placed(np.array([np.cos(np.radians(turn)), 0, -np.sin(np.radians(turn))]) * 0.5 + [0, 0.55, 0]) for turn in (0, 90, 180, 270)],
              *[ball("sky", 0.27, (0, 1.85, z), squash=(1, 1, 0.35), sides=10, rows=4) for z in (-0.62, 0.62)], *[ring("yellow", 0.3, 0.06, (0, 1.85, z), (90, 0, 0), 10, 3) for z in (-0.64, 0.64)]]
    top = [lathe(["violet", "lilac"], [(0, -0.2), (1.3, -0.1), (1.35, 0.1)], 12), lathe("violet", [(1.35, 0.1), (0, 0.15)], 12), around(4, lambda i, a: box("white", (0.45, 0.25, 2.6), (0, 0.02, -1.7))), *rocket,
           lamps([(x, 0.2, z) for r in (1.15, 1.5) for x, _, z in circle(4, r, start=45)], radius=0.1)]
    plate = Part("teller", top, *[closely(saucer, i) if i == 1 else saucer(i) for i in range(4)], at=(0, 0.35, -reach))
    beam = [box("yellow", (1.2, 0.6, reach + 0.6), (0, -0.2, -reach / 2 + 0.2)), ball("yellow", 0.8, (0, -0.2, 0.9), sides=8, rows=5)]
    planet = [ball("orange", 1.15, sides=18, rows=10), smile(1.25, 1.15).placed(turn=(12, 0, 0)), ring("yellow", 1.75, 0.17, turn=(-26, 0, -12), sides=24, round=4), *[ball("#FFA94D", 0.2, p, sides=7, rows=3) for p in ((0.7, 0.75, -0.5), (-0.85, 0.6, -0.45), (0.3, 1.0, -0.35))]]
    ground = melt(planet).placed((0, 1.25, -5.7)) + booth("violet", (5.4, 0, -5.4), 7)
    return [Part("plattform", base({1: "cream", 0.92: "violet", 0.62: "#8F66E6", 0.34: "#A583F0"}, ["violet", "pink"], reach, 0.9), Part("arm", beam, plate, at=(0, 1.3, reach), turn=(6.59, 0, 0)), turn=(0, 180, 0)),
            Part("vorn", ground)]


RIDES = ["flyaway", "takeoff"]
