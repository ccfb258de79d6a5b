"""Toy passengers, about 1.15 high. They sit at (0, 0, 0), look ahead and throw up their arms, or hold on."""
import math

import clay
from clay import ball, dome, lathe, melt, patch, rod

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


def spot(colour, x, y, width, height, above=0.012, sides=7, depth=0.0):
    """Lies on the head; with a depth it stands out from it."""
    at, turn = on_head(x, y, above)
    return dome(colour, width, height, depth, at, turn, sides) if depth else patch(colour, width, height, at, turn, sides)


def ears(kind, colour):
    inner = "cheek"
    for side in (-1, 1):
        if kind in ("bear", "panda"):
            yield ball("#3A3038" if kind == "panda" else colour, 0.13, (side * 0.25, NECK + 0.27, 0), sides=6, rows=3)
            if kind == "bear":
                yield dome("#E8B98C", 0.15, 0.15, 0.03, (side * 0.255, NECK + 0.28, -0.108), sides=6)
        elif kind == "bunny":
            yield ball(colour, 0.1, (side * 0.14, NECK + 0.5, 0), (0, 0, -side * 10), (0.9, 2.6, 0.7), 6, 5)
            yield dome(inner, 0.09, 0.34, 0.02, (side * 0.142, NECK + 0.51, -0.062), (0, 0, -side * 10), 6)
        elif kind == "mouse":
            yield ball(colour, 0.18, (side * 0.3, NECK + 0.25, 0), squash=(1, 1, 0.5), sides=7, rows=4)
            yield dome(inner, 0.22, 0.22, 0.03, (side * 0.3, NECK + 0.25, -0.077), sides=7)
        elif kind in ("cat", "pig"):
            yield lathe(colour, [(0.13, 0), (0.075, 0.14), (0.03, 0.22), (0, 0.235)], 6, (side * 0.22, NECK + 0.24, 0), (0, 0, -side * 22))
        elif kind == "frog":
            yield ball(colour, 0.14, (side * 0.19, NECK + 0.3, -0.06), sides=7, rows=4)
            yield dome("white", 0.2, 0.2, 0.05, (side * 0.19, NECK + 0.31, -0.165), sides=7)
            yield dome(DARK, 0.12, 0.135, 0.02, (side * 0.185, NECK + 0.31, -0.208), sides=7)
            if not clay.far:
                yield dome("white", 0.045, 0.05, 0.01, (side * 0.185 + 0.025, NECK + 0.34, -0.224), sides=4)


def look(kind):
    if kind != "frog":
        for side in (-1, 1):
            if kind == "panda":
                yield spot("#3A3038", side * 0.145, 0.03, 0.19, 0.22, 0.006, depth=0.012)
            yield spot(DARK, side * 0.14, 0.045, 0.115, 0.155, 0.013, depth=0.025)
            if not clay.far:
                yield spot("white", side * 0.14 + 0.022, 0.085, 0.046, 0.052, 0.039, 10)
                yield spot("white", side * 0.14 - 0.02, 0.012, 0.022, 0.024, 0.037, 8)
    for side in () if clay.far else (-1, 1):
        yield spot("cheek", side * 0.235, -0.08, 0.11, 0.08, 0.008, 6, depth=0.01)
    if kind == "chick":
        yield lathe("orange", [(0.085, 0), (0.06, 0.07), (0, 0.125)], 6, (0, NECK - 0.04, -HEAD + 0.02), (-90, 0, 0))
        return
    muzzle = {"pig": ("cheek", 0.2, 0.15, -0.045), "panda": ("white", 0.22, 0.15, -0.07), "frog": None}.get(kind, ("cream", 0.24, 0.17, -0.075))
    if muzzle:
        colour, width, height, y = muzzle
        yield spot(colour, 0, y, width, height, -0.01, 9, depth=0.09)
        if kind == "pig":
            for side in () if clay.far else (-1, 1):
                yield patch("#B84A66", 0.035, 0.055, (side * 0.042, NECK + y, -HEAD - 0.078), sides=6)
        else:
            yield dome(DARK if kind != "bunny" else "pink", 0.08, 0.055, 0.03, (0, NECK + y + 0.035, -HEAD - 0.068), sides=6)
    # Open mouths, as all of them have a good time.
    at, turn = on_head(0, -0.155 if muzzle else -0.05, 0.004 if muzzle else 0.012)
    wide = 0.15 if muzzle else 0.26
    yield patch("mouth", wide, wide * 1.1, at, turn, 6, 180, 360)
    if not clay.far:
        at, turn = on_head(0, (-0.155 if muzzle else -0.05) - wide * 0.33, 0.012 if muzzle else 0.02)
        yield patch("tongue", wide * 0.55, wide * 0.34, at, turn, 6)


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
