"""Toy passengers of 250 triangles, about 1.15 high. They sit at (0, 0, 0), look ahead and throw up their arms, or hold on."""
import math

import clay
from clay import ball, lathe, melt, patch, rod

HEAD = 0.36
NECK = 0.72     # height of the head's middle
DARK = "#2A1A1E"

KINDS = {
    "bear": "brown", "bunny": "rose", "cat": "orange", "chick": "yellow", "frog": "green", "pig": "pink", "panda": "white", "mouse": "grey",
}
SHIRTS = ["blue", "yellow", "pink", "green", "violet", "red", "orange", "mint"]


def on_head(x, y, above=0.012):
    """Where a flat spot lies on the head, and how it is turned."""
    z = math.sqrt(max(0.02, HEAD * HEAD - x * x - y * y))
    return (x, NECK + y, -z - above), (math.degrees(math.asin(y / HEAD)), -math.degrees(math.asin(x / HEAD)), 0)


def spot(colour, x, y, width, height, above=0.012, sides=7):
    at, turn = on_head(x, y, above)
    return patch(colour, width, height, at, turn, sides)


def ears(kind, colour):
    inner = "cheek"
    for side in (-1, 1):
        if kind in ("bear", "panda"):
            yield ball("#3A3038" if kind == "panda" else colour, 0.13, (side * 0.25, NECK + 0.27, 0), sides=6, rows=3)
        elif kind == "bunny":
            yield ball(colour, 0.1, (side * 0.14, NECK + 0.5, 0), (0, 0, -side * 10), (0.9, 2.6, 0.7), 6, 4)
        elif kind == "mouse":
            yield ball(colour, 0.18, (side * 0.3, NECK + 0.25, 0), squash=(1, 1, 0.5), sides=7, rows=4)
            yield patch(inner, 0.2, 0.2, (side * 0.3, NECK + 0.25, -0.1), sides=6)
        elif kind in ("cat", "pig"):
            yield lathe(colour, [(0.13, 0), (0, 0.24)], 5, (side * 0.22, NECK + 0.24, 0), (0, 0, -side * 22))
        elif kind == "frog":
            yield ball(colour, 0.13, (side * 0.19, NECK + 0.3, -0.06), sides=7, rows=4)
            yield patch("white", 0.17, 0.17, (side * 0.19, NECK + 0.31, -0.185), sides=7)
            yield patch(DARK, 0.1, 0.11, (side * 0.19, NECK + 0.31, -0.195), sides=6)


def look(kind):
    if kind != "frog":
        for side in (-1, 1):
            if kind == "panda":
                yield spot("#3A3038", side * 0.145, 0.03, 0.17, 0.2, 0.006)
            yield spot(DARK, side * 0.14, 0.04, 0.1, 0.135)
            if not clay.far:
                yield spot("white", side * 0.14 + 0.022, 0.07, 0.042, 0.048, 0.02, 4)
    for side in () if clay.far else (-1, 1):
        yield spot("cheek", side * 0.225, -0.08, 0.1, 0.07, sides=6)
    if kind == "chick":
        yield lathe("orange", [(0.07, 0), (0, 0.13)], 5, (0, NECK - 0.04, -HEAD + 0.02), (-90, 0, 0))
        return
    if kind == "pig":
        yield spot("cheek", 0, -0.04, 0.19, 0.13, 0.03)
    elif kind != "frog":
        yield spot("cream" if kind != "panda" else "white", 0, -0.1, 0.22, 0.16, 0.008)
        yield spot(DARK, 0, -0.05, 0.07, 0.045, 0.02, 5)
    at, turn = on_head(0, -0.12 if kind != "frog" else -0.06, 0.02)
    wide = 0.24 if kind == "frog" else 0.13
    yield patch("mouth", wide, wide * 1.05, at, turn, 5, 180, 360)


def rider(kind, shirt=0, cheers=True):
    """One passenger. `shirt` is a number or a colour."""
    colour, shirt = KINDS[kind], shirt if isinstance(shirt, str) else SHIRTS[shirt % len(SHIRTS)]
    arms = [rod(shirt, (side * 0.17, 0.34, 0), (side * 0.42, 0.74, -0.1) if cheers else (side * 0.2, 0.3, -0.38), 0.07, 0.06, 4, False) for side in (-1, 1)]
    paws = [ball(colour, 0.085, (side * 0.43, 0.77, -0.1) if cheers else (side * 0.2, 0.3, -0.4), sides=5, rows=3) for side in (-1, 1) if not clay.far]
    return melt([ball(shirt, 0.3, (0, 0.24, 0), squash=(0.88, 1, 0.78), sides=8, rows=4),
                 ball(colour, HEAD, (0, NECK, 0), squash=(1.04, 0.97, 1), sides=13, rows=7),
                 *ears(kind, colour), *look(kind), *arms, *paws])


def riders(count, start=0):
    """Different ones in turn, cheering and holding on."""
    kinds = list(KINDS)
    return [rider(kinds[(start + i * 3) % 8], start + i, (start + i) % 3 != 1) for i in range(count)]
