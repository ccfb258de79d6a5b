"""What the baby carries off before a run: one treat for each city, so large that it is held up with both hands. And the cat that cheers at
the end of a stage. All stand on y = 0."""
from pickups import *


def swirl(turns=2.4, radius=0.42, steps=44):
    return [(math.sin(math.tau * turns * i / steps) * radius * i / steps, math.cos(math.tau * turns * i / steps) * radius * i / steps, 0) for i in range(2, steps + 1)]


def lollipop():
    sweet = slab("pink", Point(0, 0).buffer(0.5, 7), 0.24, (0, 1.0, 0), bevel=0.09)
    lines = [rod("white", [(x, y + 1.0, s * 0.1) for x, y, _ in swirl()], 0.09, 5) for s in (-1, 1)]
    return whole(sweet, *lines, rod("cream", [(0, 0, 0), (0, 0.6, 0)], 0.1, 6), *(ball("yellow", (0.26, 0.18, 0.1), (s * 0.13, 0.5, -0.08), (0, 0, s * 20), 7) for s in (-1, 1)))


def dumplings():
    basket = whole(post("wood", 1.15, 0.36, (0, 0, 0), sides=14), *(rod("#C98F55", [(math.sin(a) * 0.58, y, math.cos(a) * 0.58) for a in (math.tau * i / 14 for i in range(14))], 0.07, 4, closed=True) for y in (0.06, 0.32)))

    def dumpling(x, z, turn):
        return whole(ball("cream", (0.44, 0.36, 0.4), (0, 0.5, 0), sides=10), *(ball("white", (0.12, 0.1, 0.12), (math.sin(a) * 0.08, 0.69, math.cos(a) * 0.08), sides=5) for a in (0, 1.6, 3.1, 4.7)),
                     *(ball("#1E1414", (0.05, 0.07, 0.04), (s * 0.08, 0.54, -0.19), sides=6).coat(GLOSS) for s in (-1, 1)), *(ball("cheek", (0.07, 0.04, 0.03), (s * 0.14, 0.48, -0.17), sides=5) for s in (-1, 1))).turn(0, turn, 0).at(x, 0, z)
    return whole(basket, dumpling(-0.24, -0.2, 10), dumpling(0.25, -0.18, -10), dumpling(0.02, 0.24, 0))


def pizza():
    disc = whole(post("#F0B35A", 1.5, 0.14, (0, 0.1, 0), sides=16), post("#FFE08A", 1.28, 0.06, (0, 0.2, 0), sides=16), rod("#E0954A", [(math.sin(a) * 0.7, 0.2, math.cos(a) * 0.7) for a in (math.tau * i / 16 for i in range(16))], 0.16, 5, closed=True))
    bits = [post("red", 0.28, 0.05, (math.sin(a) * r, 0.25, math.cos(a) * r), sides=8) for a, r in ((0.2, 0.4), (1.5, 0.36), (2.7, 0.42), (3.9, 0.38), (5.1, 0.42), (0.9, 0.05))]
    leaves = [ball("green", (0.2, 0.04, 0.11), (math.sin(a) * r, 0.27, math.cos(a) * r), (0, a * 50, 0), 6) for a, r in ((0.8, 0.42), (2.1, 0.24), (3.3, 0.2), (4.5, 0.44), (5.8, 0.24))]
    return whole(disc, *bits, *leaves).turn(-24, 0, 0).at(0, 0.2, 0)


def cat():
    """Fits through a chimney, and waves a star."""
    fur, light = "orange", "cream"
    body = [ball(fur, (0.95, 1.1, 0.8), (0, 0.5, 0), sides=12), ball(light, (0.56, 0.76, 0.3), (0, 0.46, -0.3), sides=10)]
    head = ball(fur, (1.1, 0.92, 0.9), (0, 1.38, 0), sides=14)
    ears = [lathe(fur, [(0.2, 0), (0.14, 0.2), (0, 0.42)], (s * 0.33, 1.68, 0), (0, 0, -s * 16), 8) for s in (-1, 1)]
    face = [ball("white", (0.3, 0.34, 0.12), (s * 0.23, 1.44, -0.4), sides=9) for s in (-1, 1)] + [ball("#1E1414", (0.18, 0.24, 0.09), (s * 0.21, 1.43, -0.45), sides=8).coat(GLOSS) for s in (-1, 1)]
    face += [ball(light, (0.4, 0.24, 0.2), (0, 1.2, -0.4), sides=9), ball("cheek", (0.12, 0.09, 0.08), (0, 1.27, -0.51), sides=6)] + [ball("cheek", (0.16, 0.1, 0.06), (s * 0.42, 1.22, -0.34), sides=6) for s in (-1, 1)]
    arms = [rod(fur, [(s * 0.4, 0.75, -0.1), (s * 0.62, 1.0, -0.2), (s * 0.66, 1.5, -0.2)], 0.2, 7) for s in (-1, 1)]
    prize = [rod("wood", [(0.66, 1.4, -0.24), (0.66, 2.1, -0.24)], 0.07, 5), slab("yellow", star(0.36), 0.16, (0.66, 2.3, -0.24), bevel=0.04)]
    return whole(*body, head, *ears, *face, *arms, *prize)


def make():
    write("models/runner/treats.glb", {"lollipop": lollipop(), "dumplings": dumplings(), "pizza": pizza(), "cat": cat()})
