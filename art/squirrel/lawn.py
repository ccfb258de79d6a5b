"""The burrow in which every run begins: a lawn that is rolled up, with a picnic. What lies in its lanes is so flat that one runs over it."""
import math

import numpy as np

from clay import Clay, ball, lathe, linear, melt, patch, ring, sheet, tube
from forest import on_ground, rolled
from plants import seen
from tree import Part

BURROW, BEGINS, ENDS = 3.95, -1.0, 15.0  # radius; along the way
LANE = 45  # degrees of a hop
LOW = 3.4  # from the ground to the camera, at least
GREENS = "#76C35A", "#86CF67", "#98DD77"


def laid(thing, degrees, z):
    """Bent as the ground is."""
    angle = math.radians(degrees) + thing.points[:, 0] / BURROW
    sin, cos, up = np.sin(angle), np.cos(angle), BURROW - thing.points[:, 1]
    x, y, ahead = thing.normals.T
    points, normals = np.stack([sin * up, -cos * up, thing.points[:, 2] + z], 1), np.stack([x * cos - y * sin, x * sin + y * cos, ahead], 1)
    return Clay(points, normals, thing.colours, thing.lamps, thing.triangles)


def leaves(colour, count, size=1.0, heart=None):
    """Flat on the ground: a clover, or with a heart a daisy."""
    around = [patch(colour, 0.5, 0.62, (0, 0.34, 0), sides=8).placed(turn=(0, 0, i * 360 / count)) for i in range(count)]
    middle = [patch(heart, 0.42, 0.42, (0, 0, -0.02), sides=8)] if heart else []
    return melt([*around, *middle]).placed((0, 0.02, 0), (90, 0, 0), size)


def meadow():
    """Clover and daisies in small groups."""
    dice = np.random.default_rng(5)
    daisy = lambda: leaves("white", 6, dice.uniform(0.13, 0.18), "yellow")  # noqa: E731
    clover = lambda colour: leaves(colour, 3, dice.uniform(0.22, 0.36))  # noqa: E731
    made = []
    for i in range(44):
        lane, z = i * 360 * 0.7549, BEGINS + 2 + (ENDS - BEGINS - 3) * (i * 0.5698 % 1)
        for _ in range(dice.integers(3, 6)):
            plant = daisy() if i % 3 == 0 else clover("#ACE78C" if i % 3 == 1 else "#69B84F")
            made.append(laid(plant.placed(turn=(0, dice.uniform(0, 360), 0)), lane + dice.uniform(-11, 11), z + dice.uniform(-0.7, 0.7)))
    return made


def cloth(squares=9, wide=0.2):
    """A chequered blanket with a scalloped edge."""
    line = (np.arange(squares + 1) - squares / 2) * wide
    points = np.stack([*np.meshgrid(line, [0.03], line)], -1)[0].transpose(1, 0, 2)
    made = sheet(points, np.broadcast_to([0, 1.0, 0], points.shape), "white")
    tones = [linear(("#FFF8F0", "#FFC4D0", "#FF9BB0")[i % 2 + j % 2]) for i in range(squares) for j in range(squares)]
    made.colours = np.repeat(tones, 4, 0)
    scallops = melt([patch("#FFF8F0", wide, wide, (line[0], 0.02, at + wide / 2), (90, 0, 0), 12) for at in line[:-1]])
    edge = [scallops.placed(turn=(0, side, 0)) for side in (0, 90, 180, 270)]
    return melt([*edge, made])


def picnic():
    """Nuts on a plate, and a basket between the lanes."""
    plate = lathe("#BFE6FA", [(0.24, 0.03), (0.36, 0.08), (0.27, 0.06), (0, 0.06)], 28)
    nut = melt([ball("#E8AE68", 0.1, squash=(0.85, 0.6, 1.15), sides=14, rows=8), ball("#96603A", 0.1, (0, 0, 0.06), squash=(1, 0.7, 0.75), sides=14, rows=8)])
    nuts = [nut.placed((x, 0.1, z), (0, turn, 0)) for x, z, turn in ((-0.12, -0.06, 30), (0.12, -0.08, -50), (0.01, 0.13, 100))]
    weave = [ring("#B9824F" if i % 2 else "#D6A672", 0.3 + 0.022 * i, 0.05, (0, 0.05 + 0.07 * i, 0), sides=28, round=7) for i in range(6)]
    handle = tube("#E3BB8A", [(math.cos(a) * 0.4, 0.4 + math.sin(a) * 0.3, 0) for a in np.linspace(0, math.pi, 15)], 0.045, 10)
    basket = melt([*weave, ball("#FFB3C4", 0.36, (0, 0.38, 0), squash=(1, 0.45, 1), sides=24, rows=10), handle])
    blanket = melt([cloth(), melt([plate, *nuts]).placed((0.2, 0.01, 0.1))])
    return [laid(blanket.placed(turn=(0, 8, 0)), LANE, 4.4), on_ground(seen(basket.placed(turn=(0, 70, 0)), LOW), BURROW, 1.5 * LANE, 4.2)]


def mole():
    """It looks out of its hill."""
    hill = lathe("#B58A64", [(0.62, -0.02), (0.5, 0.08), (0.38, 0.22), (0.26, 0.3), (0, 0.3)], 28)
    eyes = [ball(colour, size, (side * 0.09 + x, 0.07 + y, z), sides=10, rows=6)
            for side in (-1, 1) for colour, size, x, y, z in (("#2A1A1E", 0.036, 0, 0, -0.215), ("white", 0.013, 0.01, 0.014, -0.245))]
    head = melt([ball("#8D81A6", 0.25, squash=(1, 1.05, 0.95), sides=24, rows=14),
                 ball("#C9BED8", 0.13, (0, -0.03, -0.18), squash=(1.1, 0.8, 1), sides=18, rows=10),
                 ball("#FF8FA8", 0.05, (0, 0.01, -0.31), sides=12, rows=8), *eyes])
    paws = [ball("#FFB8C2", 0.08, (side * 0.24, 0.32, -0.2), squash=(1.1, 0.7, 1), sides=14, rows=8) for side in (-1, 1)]
    crumbs = [ball("#A67C58", size, (math.sin(a) * away, 0.02, math.cos(a) * away), squash=(1, 0.7, 1), sides=12, rows=7)
              for a, away, size in ((2.2, 0.66, 0.09), (3.4, 0.72, 0.07), (4.1, 0.64, 0.1), (5.3, 0.7, 0.06), (0.9, 0.7, 0.08))]
    return melt([hill, *crumbs, head.placed((0, 0.45, -0.02), (28, 0, 0)), *paws])


def tuft(size=1.0):
    """Three blades of grass, a little darker than the lawn."""
    return melt([lathe("#5FAF52", [(0.1, 0), (0.07, 0.22), (0, 0.46)], 4, (x, 0, z), (lean, 0, side))
                 for x, z, lean, side in ((0, 0, -8, 4), (0.13, 0.05, 10, -26), (-0.13, 0.03, 6, 28))]).placed(size=size)


def burrow():
    """From inside: a lawn on which one can hop about in all directions, mown in checks as wide as a hop. What stands high grows between them."""
    ground = rolled("white", BURROW, BEGINS, ENDS, 64, 15)
    column, row = np.arange(64 * 15) % 64, np.arange(64 * 15) // 64
    mown = ((column + 4) // 8 + 1) % 2 + row // 3 % 2
    ground.colours = np.repeat([linear(GREENS[tone]) for tone in mown], 4, 0)
    rim = np.linspace(0, math.tau, 41)
    around = np.stack([np.sin(rim), -np.cos(rim), np.zeros(41)], 1)
    bend = np.radians(np.linspace(0, 100, 5))
    points = np.stack([around * (BURROW + 0.5 * (1 - math.cos(b))) + [0, 0, ENDS + 0.5 * math.sin(b)] for b in bend])
    normals = np.stack([-around * math.cos(b) + [0, 0, math.sin(b)] for b in bend])
    dice = np.random.default_rng(3)
    tufts = [on_ground(tuft(dice.uniform(0.5, 0.8)), BURROW, (i + 0.5) * LANE + dice.uniform(-5, 5), dice.uniform(BEGINS, ENDS)) for i in range(64)]
    return melt([ground, sheet(points, normals, "#6FB758"), *tufts, *meadow(), *picnic(), on_ground(seen(mole(), LOW), BURROW, -1.5 * LANE, 5.7)])


def wreath():
    """A hedge in flower around the way out of the burrow: what lies behind it doesn't carry."""
    bushes, blossoms = 40, (("#FF8DBA", "#FFF3C4"), ("white", "yellow"), ("#FFD23F", "orange"))
    low = lambda angle: 0.3 + 0.2 * math.cos(math.radians(angle) * 360 / LANE)  # noqa: E731  where slats lie
    bush = [seen(ball(colour, 0.4, squash=(1.05, 0.95, 1), sides=14, rows=7), LOW) for colour in ("#68C873", "#4FB362")]
    hedge = [on_ground(bush[i % 2], BURROW + low(i * 360 / bushes), i * 360 / bushes, ENDS + 0.3) for i in range(bushes)]
    petals = [(0.1 * math.sin(a), 0.1 * math.cos(a), 0) for a in np.arange(5) * math.tau / 5]
    flowers = [seen(melt([*(ball(colour, 0.085, at, sides=7, rows=3) for at in petals), ball(heart, 0.07, (0, 0, -0.06), sides=7, rows=3)]), LOW)
               for colour, heart in blossoms]
    grown = [on_ground(flower, BURROW - 0.08 + 0.1 * (i % 2), (lane + 0.5) * LANE + 4.5 * (i - 1), ENDS - 0.1)
             for lane in range(8) for i, flower in enumerate(flowers)]
    return melt([*hedge, *grown])


def parts():
    return [Part("burrow", burrow()), Part("wreath", wreath())]
