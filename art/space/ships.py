"""What the baby can fly: its seat is at the origin, the nose points away from the viewer. About three wide and six long."""
import solid
from parts import *
from toys import curved, face, on_ball, dot


def hull(colour, line, at=(0, 0, 0), sides=32):
    """A body turned about the way it flies: (radius, place ahead)."""
    return lathe(colour, line, sides=sides, crease=60).turn(90, 0, 0).at(*at)


def rim(colour, wide=1.15, y=0.5):
    """Round the seat."""
    around = np.linspace(0, math.tau, 33)[:-1]
    return rod(colour, [(wide * math.sin(a), y, wide * 0.95 * math.cos(a)) for a in around], 0.34, 12, closed=True)


def jet(at, colour="grey", wide=0.9):
    return lathe(colour, [(0, 0.3), (wide * 0.34, 0), (wide * 0.5, 0.2), (wide * 0.36, 0.8), (0, 0.8)], sides=12, crease=50).turn(90, 0, 0).at(*at)


def fin(colour, angle, at=(0, 0, 0), size=1.0):
    shape = soft([(0, -1.1), (1.5, -1.7), (1.7, -0.9), (0, 0.9)], 0.16, 3)
    return slab(colour, shape, 0.34, bevel=0.12).scale(size).turn(90, 0, 0).turn(0, 0, angle).at(*at)


def rocket():
    line = [(0, -2.4)] + curved([(0.7, -2.4), (1.15, -1.9), (1.42, -0.5), (1.36, 0.9), (1.0, 2.2), (0.62, 2.9), (0, 3.5)])
    body = hull("#F04452", [(*p, "cream") if p[1] > 1.4 else p for p in line], (0, -0.75, 0))
    return whole(body, [fin("yellow", a, (0, -0.75, -1.2)) for a in (-20, 200, 90)], rim("cream"), jet((0, -0.75, -3.0), "#8892A8", 1.3), [dot("#BDE9FA", 0.6, 0.6, 0.2, 12).turn(0, 90 * s, 0).at(-s * 1.4, -0.7, 0.3) for s in SIDES])


def duck():
    yellow, wing = "#FFCB2E", "#FFB100"
    return whole(ball(yellow, (3.3, 2.6, 4.8), (0, -0.7, 0), sides=18), ball(yellow, (1.5, 1.2, 1.6), (0, 0.0, -2.3), (-30, 0, 0), 12), ball(yellow, 2.0, (0, 0.55, 2.5), sides=14), ball("orange", (1.1, 0.4, 1.0), (0, 0.4, 3.5), sides=10),
                 [ball(wing, (0.5, 1.3, 2.4), (s * 1.62, -0.55, -0.2), (-14, 0, s * 14), 10) for s in SIDES], [ball("#1E1414", (0.2, 0.36, 0.36), (s * 0.86, 0.85, 2.9), sides=8).coat(solid.GLOSS) for s in SIDES], rim("white", 1.1, 0.42), jet((0, -1.0, -2.9), "orange", 1.1))


def saucer():
    disc_line = [(0.8, -1.3), (1.9, -1.05), (2.75, -0.5), (2.8, -0.3), (2.0, 0.2), (1.2, 0.45), (1.0, 0.3), (0.95, -0.8, "#2F8F6B"), (0, -0.8, "#2F8F6B")]
    lamps = [ball(("yellow", "pink", "#5BC8F0")[i % 3], 0.46, (2.66 * math.sin(a), -0.38, 2.66 * math.cos(a)), sides=8).coat(solid.GLOW) for i, a in enumerate(math.tau * i / 12 for i in range(12))]
    return whole(lathe("#47C78E", disc_line, sides=28, crease=30), lamps, rim("white", 1.2, 0.46), jet((0, -0.75, -2.9), "#8892A8", 1.2), ball("#BFF5DC", (1.4, 0.5, 1.4), (0, -1.3, 0), sides=10))


def banana():
    curve = [(0, -0.2 + 0.13 * z * z, z, w) for z, w in zip(np.linspace(-3.0, 3.3, 13), (0.6, 1.5, 2.1, 2.5, 2.75, 2.9, 2.9, 2.85, 2.6, 2.2, 1.7, 1.1, 0.5))]
    return whole(rod("#FFD93B", [(x, y - 0.75, z, w) for x, y, z, w in curve], 2, 24), rod("#7A5A2C", [(0, 0.5, 3.2), (0, 0.95, 3.9)], 0.5, 7), rim("#FFF1A8", 1.12, 0.46), [fin("#5DBB4F", a, (0, -0.4, -2.0), 0.8) for a in (-15, 195)], jet((0, 0.1, -3.3), "#8892A8", 0.9))


def whale():
    blue = "#3F8FF0"
    tail = [slab("#2F7ADB", soft([(0, 0), (1.7, 0.9), (1.9, 0.1), (0.6, -0.7), (0, -0.6)], 0.14, 3), 0.4, bevel=0.15).scale(s, 1, 1).turn(90, 0, 0).at(0, 0.35, -2.9) for s in SIDES]
    return whole(ball(blue, (3.5, 2.9, 5.0), (0, -0.75, 0.5), sides=18), ball("#D8EEFF", (3.0, 1.8, 4.4), (0, -1.35, 0.6), sides=14), rod(blue, [(0, -0.6, -1.4, 1.9), (0, -0.2, -2.2, 1.1), (0, 0.3, -2.8, 0.6)], 1, 10), tail,
                 [ball("#2F7ADB", (1.6, 0.35, 0.9), (s * 1.9, -1.1, 0.2), (0, s * 25, -s * 22), 8) for s in SIDES], [ball("white", (0.24, 0.62, 0.62), (s * 1.4, -0.5, 1.9), (0, -s * 24, 0), 10) for s in SIDES],
                 [ball("#1E1414", (0.24, 0.38, 0.38), (s * 1.47, -0.5, 1.97), (0, -s * 24, 0), 9).coat(solid.GLOSS) for s in SIDES], rim("white", 1.16, 0.48), jet((0, -1.0, -2.4), "#8892A8", 1.0))


SHIPS = {"rocket": rocket, "duck": duck, "saucer": saucer, "banana": banana, "whale": whale}
