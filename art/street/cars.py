"""The cars of the three cities. They drive towards the viewer, on wheels that stand on the ground, and look ahead with their lamps."""
from parts import *

WIDE = 2.0


def side_on(colour, shape, wide, x=0.0, bevel=0.14):
    """A board seen from the side: (ahead, up) points, spread across the car."""
    return slab(colour, shape, wide, (x, 0, 0), (0, 90, 0), bevel)


def wheels(places, radius=0.42, hub="cream", x=0.86):
    one = lathe("ink", [(0, -0.15), (radius * 0.82, -0.15), (radius, -0.07), (radius, 0.07), (radius * 0.82, 0.15), (radius * 0.5, 0.15), (radius * 0.42, 0.2, hub), (0, 0.22, hub)], sides=12)
    return [one.copy().turn(0, 0, -90 * side).at(side * x, radius, -z) for z in places for side in (-1, 1)]


def panes(shape, wide):
    """Windows on both sides."""
    return [side_on(GLASS, shape, 0.06, s * wide / 2, 0.02) for s in (-1, 1)]


def windscreen(lower, upper, wide, colour=GLASS):
    """A pane between two (ahead, up) points."""
    (a, b), (c, d) = lower, upper
    lean = math.degrees(math.atan2(a - c, d - b))
    return box(colour, (wide, math.dist(lower, upper), 0.07), (0, (b + d) / 2, -(a + c) / 2), (lean, 0, 0), 0.03)


def sedan(colour="blue", roof=None):
    low = soft([(-1.9, 0.32), (1.95, 0.32), (1.95, 0.85), (1.75, 1.12), (-1.75, 1.12), (-1.95, 0.9)], 0.16)
    top = soft([(-1.35, 1.0), (-1.05, 1.82), (0.4, 1.82), (0.95, 1.0)], 0.14)
    return whole(side_on(colour, low, WIDE), side_on(roof or colour, top, WIDE * 0.82), *wheels((1.18, -1.18)),
                 windscreen((0.86, 1.17), (0.48, 1.7), 1.4), windscreen((-1.3, 1.2), (-1.12, 1.68), 1.4),
                 *panes(soft([(-1.0, 1.16), (-0.86, 1.66), (-0.34, 1.66), (-0.34, 1.16)], 0.05, 2), 1.66), *panes(soft([(-0.2, 1.16), (-0.2, 1.66), (0.26, 1.66), (0.58, 1.16)], 0.05, 2), 1.66),
                 box("cream", (1.7, 0.14, 0.16), (0, 0.36, -1.95), bevel=0.06), *front(0.9, -1.96)).scale(1, 1.14, 0.88)


def taxi():
    sign = whole(box("cream", (0.9, 0.32, 0.34), (0, 2.2, 0.3), bevel=0.08), *(box("ink", (0.14, 0.1, 0.03), (0.16 * i, 2.22 - 0.05 * (i % 2), 0.12), bevel=0.01) for i in range(-2, 3)))
    checks = [box("ink" if i % 2 else "cream", (0.05, 0.17, 0.27), (s * 1.0, 0.84 + 0.17 * row, -1.2 + 0.27 * (i + row)), bevel=0.01) for s in (-1, 1) for row in (0, 1) for i in range(0, 9, 2)]
    return whole(sedan("yellow"), sign, *checks)


def bus(colour="red", stripe="cream", roof="cream"):
    """Tall enough that nobody jumps over it."""
    body = soft(rectangle(-2.7, 0.36, 2.7, 2.85), 0.3)
    window = soft(rectangle(-0.42, 1.62, 0.42, 2.34), 0.1, 2)
    return whole(side_on(colour, body, 2.1, bevel=0.2), box(roof, (1.7, 0.2, 4.9), (0, 2.86, 0), bevel=0.09), *wheels((1.6, -1.6), 0.46, "yellow", 0.9),
                 *(p for x in (-1.95, -0.95, 0.05, 1.05) for p in panes(translate(window, x), 2.12)),
                 *(box(stripe, (0.05, 0.2, 4.7), (s * 1.05, 1.3, 0), bevel=0.02) for s in (-1, 1)),
                 box(GLASS, (1.7, 0.78, 0.06), (0, 2.05, -2.7), bevel=0.03), box(stripe, (1.1, 0.24, 0.08), (0, 2.63, -2.68), bevel=0.04), box("cream", (1.8, 0.2, 0.16), (0, 0.5, -2.72), bevel=0.07), *front(1.16, -2.7, 0.62, 0.54, 0.34))


def van(colour="pink", load=None, awning=("cream", "pink")):
    """A shop on wheels; its ware stands on the roof."""
    body = soft([(-2.2, 0.34), (2.1, 0.34), (2.2, 1.2), (1.72, 2.3), (-2.2, 2.3)], 0.22)
    stripes = [box(awning[i % 2], (0.34, 0.07, 0.36), (s * 1.2, 1.92, -0.85 + 0.36 * i), (0, 0, -s * 24), 0.03) for s in (-1, 1) for i in range(5)]
    hatch = [box("#8A5B6E", (0.05, 0.6, 1.7), (s * 1.04, 1.5, -0.13), bevel=0.02) for s in (-1, 1)]
    shelf = [box("cream", (0.3, 0.09, 1.8), (s * 1.1, 1.17, -0.13), bevel=0.04) for s in (-1, 1)]
    return whole(side_on(colour, body, WIDE, bevel=0.18), windscreen((2.1, 1.36), (1.8, 2.08), 1.6), *stripes, *hatch, *shelf, *wheels((1.35, -1.35), 0.44, "yellow"),
                 box("cream", (1.8, 0.16, 0.16), (0, 0.4, -2.12), bevel=0.07), *front(1.02, -2.15), load or [])


def cone_of_ice(colours=("rose", "mint"), y=2.3):
    return whole(lathe("wood", [(0.06, 0), (0.42, 0.85), (0.36, 0.9)], (0, y, 0.2), sides=10), ball(colours[0], 0.95, (0, y + 1.1, 0.2), sides=12),
                 ball(colours[1], 0.74, (0.05, y + 1.62, 0.2), sides=10), ball("red", 0.24, (0.08, y + 2.03, 0.2), sides=8))


def dumplings(y=2.3):
    """A steamer with three buns that smile."""
    basket = lathe("wood", [(0.86, 0), (0.92, 0.05), (0.92, 0.2), (0.85, 0.23, "brown"), (0.92, 0.27), (0.92, 0.46), (0.8, 0.5), (0.78, 0.36, "brown"), (0, 0.36, "brown")], (0, y, 0.1), sides=14)
    buns = [whole(lathe("cream", [(0, 0), (0.38, 0.05), (0.42, 0.2), (0.28, 0.4), (0.08, 0.5), (0, 0.5)], sides=10, crease=80), eyes_small(0.13, 0.24, -0.4)).at(x, y + 0.36, z) for x, z in ((-0.4, -0.1), (0.4, -0.1), (0, 0.5))]
    return whole(basket, *buns)


def eyes_small(apart, y, z, size=0.07):
    return whole(*(ball("#1E1414", size, (s * apart, y, z), sides=6).coat(GLOSS) for s in (-1, 1)), *(ball("cheek", (size * 1.3, size * 0.8, size * 0.5), (s * apart * 1.9, y - size, z + 0.03), sides=6) for s in (-1, 1)))


def rickshaw(colour="green", roof="yellow"):
    """Three wheels and a canopy with tassels."""
    low = soft([(-1.5, 0.3), (1.3, 0.3), (1.55, 0.6), (1.4, 1.15), (0.9, 1.2), (0.5, 0.7), (-0.3, 0.7), (-0.5, 1.3), (-1.6, 1.3)], 0.12)
    top = sheet(roof, lambda x, z: 2.42 - 0.34 * x * x - 0.1 * z * z + 0.1 * abs(x * z) ** 3, 2.3, 3.4, 6, 0.1)
    posts = [rod("red", [(s * 0.86, 0.9, z), (s * 0.86, 2.2, z)], 0.1, 5) for s in (-1, 1) for z in (-1.05, 1.3)]
    tassels = [ball("red", (0.13, 0.22, 0.13), (s * 1.12, 1.94, -1.5 + 0.6 * i), sides=6) for s in (-1, 1) for i in range(6)]
    seat = box("red", (1.5, 0.3, 0.7), (0, 0.95, 0.7), bevel=0.1)
    wheel = lathe("ink", [(0, -0.12), (0.32, -0.12), (0.4, 0), (0.32, 0.12), (0, 0.12)], sides=12).turn(0, 0, 90)
    return whole(side_on(colour, low, 1.8), top, *posts, *tassels, seat, *wheels((-0.95,), 0.42, "yellow", 0.88), wheel.at(0, 0.4, -1.0), box(GLASS, (1.5, 0.6, 0.06), (0, 1.55, -1.1), (-8, 0, 0), 0.03), *front(0.82, -1.5, 0.5, 0.46, 0.26))


def panda():
    """A little car with ears."""
    ears = [ball("ink", (0.5, 0.5, 0.3), (s * 0.66, 2.2, 0.1), sides=10) for s in (-1, 1)]
    patches = [ball("ink", (0.66, 0.8, 0.3), (s * 0.54, 1.03, -1.64), (0, 0, s * 25), sides=10) for s in (-1, 1)]
    return whole(sedan("white", "white"), *ears, *patches, ball("ink", (0.24, 0.16, 0.16), (0, 0.86, -1.76), sides=8))


def bubble(colour="mint", roof="cream"):
    """A round little car with a roof of cloth."""
    low = soft([(-1.45, 0.32), (1.5, 0.32), (1.55, 0.8), (1.2, 1.15), (-1.2, 1.2), (-1.55, 0.85)], 0.24, 4)
    top = soft([(-1.25, 1.0), (-0.85, 1.78), (0.2, 1.84), (0.85, 1.05)], 0.24, 4)
    return whole(side_on(colour, low, 1.86, bevel=0.24), side_on(colour, top, 1.6, bevel=0.2), box(roof, (1.2, 0.14, 1.0), (0, 1.82, 0.3), (3, 0, 0), 0.06), *wheels((0.95, -0.95), 0.38, "cream", 0.8),
                 windscreen((0.78, 1.2), (0.36, 1.68), 1.26), *panes(soft([(-0.8, 1.2), (-0.66, 1.62), (0.1, 1.64), (0.5, 1.2)], 0.08, 2), 1.62),
                 rod("cream", [(-0.75, 0.36, -1.5), (0.75, 0.36, -1.5)], 0.13), *front(0.88, -1.5, 0.52, 0.46, 0.24)).scale(1.04, 1.1, 1)


def lemon_cart(colour="sky"):
    """A small three-wheeler whose bed is full of lemons."""
    cab = soft([(0.1, 0.34), (1.7, 0.34), (1.72, 0.9), (1.3, 2.05), (0.1, 2.05)], 0.2)
    bed = whole(box(colour, (1.9, 0.5, 2.1), (0, 0.85, 1.05), bevel=0.1), box("wood", (1.7, 0.2, 1.9), (0, 1.1, 1.05), bevel=0.05))
    fruit = [ball("yellow" if i % 3 else "#FFDD55", (0.42, 0.42, 0.52), ((i % 4 - 1.5) * 0.42, 1.28 + 0.22 * (i // 12), 0.35 + (i // 4 % 3) * 0.55 + 0.2 * (i // 12)), (0, 40 * i, 0), 7) for i in range(16)]
    leaves = [ball("green", (0.34, 0.06, 0.16), (x, 1.6, z), (0, 50 * z, 20), 6) for x, z in ((-0.4, 0.6), (0.3, 1.1), (0.1, 0.5))]
    wheel = lathe("ink", [(0, -0.12), (0.32, -0.12), (0.38, 0), (0.32, 0.12), (0, 0.12)], sides=12).turn(0, 0, 90)
    return whole(side_on(colour, cab, 1.7, bevel=0.18), bed, *fruit, *leaves, *wheels((-1.2,), 0.4, "cream", 0.88), wheel.at(0, 0.38, -0.9), windscreen((1.64, 1.12), (1.36, 1.86), 1.35),
                 *front(0.88, -1.68, 0.48, 0.44, 0.24))


CARS = {
    # node: what it is
    "normal_blue": lambda: sedan("blue", "cream"),
    "normal_taxi": taxi,
    "normal_bus": bus,
    "normal_van": lambda: van("pink", cone_of_ice()),
    "china_panda": panda,
    "china_rickshaw": rickshaw,
    "china_bus": lambda: bus("green", "yellow", "red"),
    "china_van": lambda: van("red", dumplings(), ("yellow", "red")),
    "italy_bubble": bubble,
    "italy_lemons": lemon_cart,
    "italy_bus": lambda: bus("orange", "cream", "cream"),
    "italy_van": lambda: van("mint", cone_of_ice(("yellow", "rose")), ("cream", "green")),
}


def make():
    write_both("models/runner/cars.glb", lambda: {name: build().shaded(0.8, 1, 0.9) for name, build in CARS.items()})
