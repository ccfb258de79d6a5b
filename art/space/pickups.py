"""What the ship collects, each in a hoop that the game colours, and what hangs in the sky."""
import solid
from parts import *
from toys import dot, face, on_ball, on_front, planet, star


def hoop():
    around = np.linspace(0, math.tau, 49)[:-1]
    return rod("white", [(2.5 * math.sin(a), 2.5 * math.cos(a), 0) for a in around], 0.62, 12, closed=True)


def coin():
    return whole(slab("yellow", disc(1.6, corners=9), 0.7, bevel=0.22), slab("#FFE58A", soft(star(1.0, inner=0.55), 0.1, 2), 0.95, bevel=0.2))


def heart():
    angles = np.linspace(0, math.tau, 25)[:-1]
    shape = [(1.75 * math.sin(a) ** 3, (13 * math.cos(a) - 5 * math.cos(2 * a) - 2 * math.cos(3 * a) - math.cos(4 * a)) * 0.108 + 0.15) for a in angles]
    return whole(slab("#F2466E", shape, 1.1, bevel=0.4), *face(0.5, on_front((0, 0.2, -0.56))))


def snail():
    """Slow, and proud of it."""
    swirl = [(0.25 + 0.09 * t * math.cos(t), 0.25 + 0.09 * t * math.sin(t), -0.42) for t in np.linspace(1, 11, 20)]
    return whole(slab("#8F7BF0", disc(1.15, 0.25, 0.25, 5), 0.9, bevel=0.3), rod("#D8CCFF", swirl, 0.2, 4), rod("#FFD9A0", [(1.5, -1.0, 0, 0.3), (0.5, -1.0, 0, 0.7), (-0.9, -0.95, 0, 0.7), (-1.4, -0.2, 0, 0.75), (-1.45, 0.2, 0, 0.6)], 0.7, 8),
                 [rod("#FFD9A0", [(-1.45, 0.2, 0), (-1.45 + 0.3 * s, 0.95, 0)], 0.14, 5) for s in SIDES], [ball("#1E1414", 0.3, (-1.45 + 0.3 * s, 0.98, -0.05), sides=7) for s in SIDES])


def flash():
    shape = soft([(0.5, 1.9), (-1.1, -0.25), (-0.1, -0.25), (-0.5, -1.9), (1.2, 0.45), (0.2, 0.45), (0.95, 1.9)], 0.08, 2)
    return slab("#FF8C1A", shape, 0.9, bevel=0.25)


def flame():
    """Burns behind every ship; its tip points at the viewer."""
    return whole(lathe("#FF9A2E", [(0, -0.3), (0.42, 0), (0.5, 0.35), (0.3, 1.2), (0, 2.2)], sides=10, crease=90), lathe("#FFE27A", [(0, -0.32), (0.5, -0.02), (0.3, 0.15), (0, 0.2)], sides=8)).turn(-90, 0, 0).scale(0.8).coat(solid.GLOW)


def cloud():
    return whole(*(ball("#FFFDFF", (w, w * 0.72, w * 0.7), (x, y, 0.4 * (-1) ** i), sides=12) for i, (w, x, y) in enumerate(((7, 0, 0.6), (5, 4, 0), (5, -4, 0), (3.4, 7, -0.4), (3.2, -6.8, -0.5)))))


def giant():
    """A ringed planet that watches from the sky."""
    size = (20, 20, 20)
    body = ball("#FFA9C6", size, sides=26)
    ups = body.points[:, 1]
    body.colours[(ups > 3.5) & (ups < 6.5)] = rgb("#FFC9DC")
    body.colours[(ups < -5) & (ups > -7.5)] = rgb("#F791B5")
    loop = lathe("#FFD993", [(12.4, 0), (17.2, 0.2), (17.4, 0.6), (12.4, 0.8), (12.4, 0)], sides=40, crease=30).turn(0, 0, -12).turn(-46, 0, 0)
    loop = loop.coat(solid.GLOW)  # seen from below, it would lie in its own shade
    return whole(body, loop, *face(3.2, lambda t, x, y: on_ball(t, size, (0, 0, 0), x, y - 3.4)))


def dreamer(colour, band):
    return planet(colour, band, "sleep").at(0, -5.4, 0)


THINGS = {"hoop": hoop, "coin": coin, "heart": heart, "snail": snail, "flash": flash, "flame": flame, "cloud": cloud, "giant": giant,
          "dreamer": lambda: dreamer("#8FC8F7", "#BFE2FB"), "dreamer_mint": lambda: dreamer("#9FE3C6", "#C9F3E0")}
