"""What the baby carries off before a run: one treat for each city, so large that it is held up with both hands. And the neighbours
who cheer at the end of a stage. All stand on y = 0."""
from parts import eye, smile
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
    """Waves a star."""
    fur, light = "orange", "cream"
    body = [ball(fur, (0.98, 1.1, 0.84), (0, 0.5, 0), sides=20), ball(light, (0.6, 0.8, 0.34), (0, 0.46, -0.3), sides=16)]
    body += [ball(fur, (0.36, 0.24, 0.5), (s * 0.26, 0.1, -0.3), sides=12) for s in (-1, 1)] + [rod(fur, [(0.1, 0.2, 0.4), (0.5, 0.3, 0.6), (0.72, 0.7, 0.55), (0.6, 1.0, 0.5)], 0.16, 10)]
    head = ball(fur, (1.24, 1.0, 0.98), (0, 1.42, 0), sides=24)
    ears = [lathe(c, [(0.22 * k, 0), (0.2 * k, 0.14), (0.12 * k, 0.3), (0.05 * k, 0.37), (0, 0.39)], (s * 0.38, 1.74, z), (0, 0, -s * 20), 14, crease=90) for s in (-1, 1) for c, k, z in ((fur, 1, 0), ("rose", 0.66, -0.08))]
    face = [*eye(-0.26, 1.48, -0.41, 0.34), *eye(0.26, 1.48, -0.41, 0.34), ball(light, (0.42, 0.26, 0.22), (0, 1.24, -0.42), sides=14), ball("cheek", (0.13, 0.1, 0.08), (0, 1.33, -0.53), sides=10)]
    face += [ball("cheek", (0.2, 0.13, 0.07), (s * 0.48, 1.26, -0.34), (0, s * 30, 0), 10) for s in (-1, 1)] + [smile(1.24, -0.53, 0.12, 0.07, "#8A3B1E", 0.04)]
    arms = [rod(fur, [(s * 0.4, 0.78, -0.1), (s * 0.6, 0.95, -0.18), (s * 0.68, 1.2, -0.2), (s * 0.7, 1.5, -0.2)], 0.22, 12) for s in (-1, 1)]
    prize = [rod("wood", [(0.7, 1.4, -0.24), (0.7, 2.1, -0.24)], 0.07, 8), slab("yellow", star(0.38), 0.16, (0.7, 2.3, -0.24), bevel=0.05)]
    return whole(*body, head, *ears, *face, *arms, *prize)


def granny():
    """Throws up her arms."""
    dress = [lathe("rose", [(0, 0.3), (0.74, 0.3), (0.8, 0.42), (0.52, 1.1), (0.42, 1.6), (0.2, 1.8), (0, 1.82)], sides=20, crease=80), ball("cream", (0.7, 0.9, 0.2), (0, 0.92, -0.5), (-16, 0, 0), 14)]
    dress += [ball("violet", (0.34, 0.24, 0.46), (s * 0.26, 0.14, -0.08), sides=12) for s in (-1, 1)]
    head = [ball("skin", (1.12, 1.04, 1.0), (0, 2.28, 0), sides=20), ball("white", (1.24, 0.86, 1.08), (0, 2.56, 0.14), sides=18), ball("white", 0.54, (0, 3.1, 0.14), sides=14), ball("violet", (0.4, 0.14, 0.4), (0, 2.92, 0.14), sides=12)]
    head += [*eye(-0.24, 2.34, -0.44, 0.28), *eye(0.24, 2.34, -0.44, 0.28), ball("skin", 0.15, (0, 2.18, -0.54), sides=10), ball("#A3213F", (0.3, 0.2, 0.12), (0, 1.99, -0.46), sides=12)]
    head += [ball("cheek", (0.22, 0.15, 0.08), (s * 0.43, 2.1, -0.38), (0, s * 25, 0), 10) for s in (-1, 1)]
    arms = [whole(rod("rose", [(s * 0.38, 1.55, 0), (s * 0.74, 1.75, -0.08), (s * 0.9, 2.2, -0.1)], 0.26, 10), ball("skin", 0.28, (s * 0.94, 2.42, -0.1), sides=12)) for s in (-1, 1)]
    return whole(*dress, *head, *arms)


def make():
    write("models/runner/treats.glb", {"lollipop": lollipop(), "dumplings": dumplings(), "pizza": pizza(), "cat": cat(), "granny": granny()})
