"""The coaster: seven mice race over a cheese."""
import numpy as np

from clay import ball, box, closely, lathe, melt, patch, rod, slab, tube, unit
from props import booth, flag, kind, lamps, line, seat, tiles, view
from riders import rider
from tree import Part

CARS, SLOWEST, PULL = 7, 2.6, 5.2    # units a second; how much a fall speeds them up
STEP = 1 / 15                        # seconds between two keys

# (x, height, z): up a chain, to and fro along the top, then down in waves.
WAY = [(-7.5, 1.0, -5.2), (-4, 1.0, -5.3), (0, 1.2, -5.3), (4, 2.6, -5.3), (7.6, 4.6, -5.0), (9.4, 5.9, -3.2), (9.2, 6.9, -1.0), (7.0, 7.5, -0.1),
       (3, 7.6, -0.2), (-1, 7.6, -0.2), (-5.2, 7.6, -0.2), (-7.4, 7.55, 0.7), (-7.2, 7.4, 2.3), (-5, 7.2, 2.9), (-1, 6.0, 2.9), (2.2, 4.2, 2.9), (4.4, 4.8, 2.9),
       (6.6, 5.4, 3.2), (7.9, 5.3, 4.3), (6.6, 5.0, 5.3), (4, 3.8, 5.4), (1.2, 1.9, 5.4), (-1.4, 2.9, 5.4), (-3.8, 3.3, 5.4), (-6.6, 2.4, 5.3), (-9.0, 1.7, 3.8),
       (-9.5, 1.3, 1.0), (-9.5, 1.1, -2.4), (-9.0, 1.0, -4.4)]


def smooth_way(steps=24):
    """A closed curve through the points."""
    p = np.array(WAY, float)
    before, after, next_but_one = np.roll(p, 1, 0), np.roll(p, -1, 0), np.roll(p, -2, 0)
    t = (np.arange(steps) / steps)[:, None, None]
    curve = 0.5 * (2 * p + (after - before) * t + (2 * before - 5 * p + 4 * after - next_but_one) * t ** 2 + (3 * p - before - 3 * after + next_but_one) * t ** 3)
    return curve.transpose(1, 0, 2).reshape(-1, 3)


def run(curve):
    """Places of a car at steady moments, and how it is turned there."""
    along = np.roll(curve, -1, 0) - curve
    lengths = np.linalg.norm(along, axis=1)
    top = curve[:, 1].max()
    speed = np.sqrt(SLOWEST ** 2 + PULL * np.maximum(top - curve[:, 1], 0))
    climbs = (along[:, 1] > 0.01 * lengths) & (curve[:, 2] < 0)      # the chain pulls steadily
    speed[climbs | (curve[:, 2] < -4)] = SLOWEST + 0.9
    for _ in range(40):
        speed = (np.roll(speed, 1) + speed + np.roll(speed, -1)) / 3
    moments = np.concatenate([[0], np.cumsum(lengths / speed)])
    count = int(round(moments[-1] / STEP / CARS)) * CARS
    when = np.linspace(0, moments[-1], count + 1)
    closed = np.concatenate([curve, curve[:1]])
    places = np.stack([np.interp(when, moments, closed[:, i]) for i in range(3)], 1)
    ahead = unit(np.roll(places[:-1], -2, 0) - np.roll(places[:-1], 2, 0))
    ahead = np.concatenate([ahead, ahead[:1]])
    back, right = -ahead, unit(np.cross([0, 1, 0], -ahead))
    turns = np.stack([right, np.cross(back, right), back], 2)
    return places, turns, moments[-1] / count


def mouse(number, guest=True):
    colour = ["grey", "rose", "lilac", "peach"][number % 4]
    parts = [ball(colour, 0.62, (0, 0.42, -0.1), squash=(0.88, 0.72, 1.45), sides=16, rows=9), ball("cheek", 0.13, (0, 0.42, -1.02), sides=6, rows=4), box("#4A4658", (0.95, 0.2, 1.3), (0, 0.1, 0)),
             tube("cheek", [(0, 0.4, 0.7), (0, 0.6, 1.05), (0, 1.0, 1.15), (0, 1.15, 0.95)], 0.05, 4)]
    for side in (-1, 1):
        parts += [ball(colour, 0.3, (side * 0.42, 0.92, -0.42), (0, side * 20, 0), (1, 1, 0.4), 12, 6), patch("cheek", 0.36, 0.36, (side * 0.43, 0.92, -0.555), (0, side * 20, 0), 8),
                  ball("#2A1A1E", 0.08, (side * 0.24, 0.62, -0.84), sides=12, rows=6)]
    if guest:
        parts.append(rider(kind(number * 3 + 1 if number % 4 else 3), number + 1).placed((0, 0.55, 0.12), size=0.95))
    return melt(parts)


def wildemaus():
    curve = smooth_way()
    places, turns, step = run(curve)
    closed = np.concatenate([curve, curve[:1]])[::3]
    aside = unit(np.cross([0, 1, 0], np.gradient(closed, axis=0)))
    aside[0] = aside[-1] = unit(np.cross([0, 1, 0], closed[1] - closed[-2]))
    rails = [tube("red", closed + aside * side * 0.42 - [0, 0.06, 0], 0.075, 4) for side in (-1, 1)]
    ties = [box("cream", (1.1, 0.07, 0.16), closed[i] - [0, 0.16, 0], (0, np.degrees(np.arctan2(-aside[i, 2], aside[i, 0])), 0), 0) for i in range(0, len(closed) - 1, 2)]
    posts = []
    for i in range(0, len(closed) - 1, 7):
        x, y, z = closed[i]
        below = [q for q in curve if abs(q[0] - x) + abs(q[2] - z) < 1.0 and q[1] < y - 1]
        if y > 1.2 and not below:
            posts.append(rod("white", (x, 0.2, z), (x, y - 0.15, z), 0.13, 0.1, 5, False))
    cheese = [slab("yellow", [(-3.6, 0), (3.8, 0), (3.8, 3.5), (3.0, 3.75)], 2.3, (-1.4, 0.3, 1.25), soft=0.12)]
    for x, y, size in ((1.2, 0.9, 0.75), (2.2, 2.3, 0.95), (0.1, 1.5, 0.6), (-1.5, 0.7, 0.55), (2.4, 0.75, 0.5)):
        cheese += [ball("orange", size / 2, (-1.4 + x * 0.9, 0.3 + y, 0.1), squash=(1, 1, 0.25), sides=10, rows=4)]
    ground = [box("cream", (21.2, 0.4, 13.2), (0, 0.12, 0)), tiles(["#F7A3A9", None], 17, 11, 20.4, 12.4, 0.33), booth("blue", (4.6, 0.3, -2.6), 3), box("violet", (7, 0.35, 1.3), (-3.5, 0.45, -3.95)), lamps(line(30, (-10.2, 0.35, -6.62), (10.2, 0.35, -6.62)), radius=0.13)]
    ground += [lamps([tuple(p + a * 0.62 - [0, 0.1, 0]) for p, a in zip(closed[::3], aside[::3])], radius=0.11)]
    ground += [flag(colour, (x, 0.3, z), 1.6) for colour, x, z in (("pink", -10, -6), ("blue", 10, -6), ("green", -10, 6), ("violet", 10, 6))]

    def clip(first):
        return "wilde_maus_wagen1", step, places[first:], turns[first:]

    count = len(places) - 1
    starts = [count * car // CARS for car in range(CARS)]
    clips = {f"fahren_init{car + 1}": clip(start) for car, start in enumerate(starts)} | {"fahren_loop": clip(0)}
    cars = []
    for car, start in enumerate(starts):
        below = [seat((0, 0.55, 0.12)), view((-1.6, 1.9, -2.7), (0, 1.0, 0))] if car == 0 else []
        cars.append(Part(f"wilde_maus_wagen{car + 1}", mouse(car) if car else closely(mouse, 0, False), *below, at=places[start]))
    return [Part("bahn", ground + rails + ties + posts + cheese), *cars], clips


RIDES = ["wildemaus"]
