"""What flies and hangs about in the doll's house, around (0, 0, 0): coins, swarms, beams, clouds, and what the hero wears."""
import solid
from crossing import beach_ball, rocket  # noqa: F401
from normal import star
from parts import *
from rooms import paper, star_cut


def small_eye(x, y, z, size):
    return [ball("white", (size, size * 1.1, size * 0.5), (x, y, z), sides=8), ball("#1E1414", (size * 0.6, size * 0.7, size * 0.34), (x, y - size * 0.04, z - size * 0.16), sides=7).coat(GLOSS)]


def coin():
    """Thick gold with a star on both sides; it turns."""
    rim = lathe("#FFB300", [(0, -0.07), (0.28, -0.07), (0.34, -0.02), (0.34, 0.02), (0.28, 0.07), (0, 0.07)], turn=(90, 0, 0), sides=22, crease=60)
    middle = [(0.24 * math.cos(math.tau * i / 16), 0.24 * math.sin(math.tau * i / 16)) for i in range(16)]
    return whole(rim, *(whole(paper("#FFD23F", middle, z=-0.074), paper("#FFF3B5", star_cut(0.19), z=-0.08)).turn(0, 90 - 90 * s, 0) for s in (1, -1)))


def bird():
    """Round and blue; flies to the left. Its wings are parts of their own."""
    body = whole(ball("#4C9BF0", (0.72, 0.62, 0.56), sides=14), ball("white", (0.44, 0.36, 0.44), (-0.06, -0.12, -0.06), sides=10), lathe("orange", [(0.1, 0), (0, 0.24)], (-0.33, -0.02, 0), (0, 0, 90), 7),
                 *(ball("#2F80ED", (0.34, 0.1, 0.14), (0.42, 0.06 + 0.08 * i, 0), (0, 0, 20 + 16 * i), 6) for i in (-1, 0, 1)), *(rod("#2F80ED", [(0.0, 0.28, 0), (0.04 + 0.06 * i, 0.46, 0)], 0.07, 5) for i in (-1, 0, 1)))
    face = [*eye(-0.17, 0.1, -0.22, 0.2), ball("cheek", (0.12, 0.08, 0.05), (-0.1, -0.06, -0.27), sides=6)]
    wing = ball("#2F80ED", (0.4, 0.1, 0.36), (0.06, 0.0, -0.17), (0, -16, 0), 8)
    return {"bird": whole(body, *face).shaded(0.85, 1.02), "bird wing": (wing.at(0.04, 0.06, -0.22), (0.04, 0.06, -0.22), "bird"), "bird far wing": (wing.copy().scale(1, 1, -1).at(0, 0, 0), (0.04, 0.06, 0.22), "bird")}


def bee():
    body = ball("#FFC21A", (0.7, 0.54, 0.52), sides=16)
    ring = (np.floor((body.points[:, 0] + 0.35) / 0.14).astype(int) % 2 == 1) & (body.points[:, 0] > -0.12)
    body.colours[ring] = rgb("#5A3B2A")
    wing = ball("#E8F8FF", (0.28, 0.44, 0.08), (0.04, 0.24, 0), (0, 0, -14), 8)
    feelers = [rod("#5A3B2A", [(-0.24, 0.18, z), (-0.36, 0.36, z * 1.6)], 0.04, 4) for z in (-0.08, 0.08)]
    return {"bee": whole(body, *eye(-0.22, 0.06, -0.18, 0.19), *feelers, *(ball("#5A3B2A", 0.08, (-0.36, 0.37, z * 1.6), sides=6) for z in (-0.08, 0.08)), ball("cheek", (0.11, 0.07, 0.05), (-0.16, -0.1, -0.22), sides=6), lathe("#5A3B2A", [(0.06, 0), (0, 0.14)], (0.32, 0, 0), (0, 0, -90), 6)),
            "bee wing": (wing.copy().at(0.06, 0.2, -0.08), (0.06, 0.2, -0.08), "bee"), "bee far wing": (wing.at(0.06, 0.2, 0.1), (0.06, 0.2, 0.1), "bee")}


def emitters(half):
    """Two grumpy caps between which a beam jumps."""
    one = whole(lathe("violet", [(0, -0.1), (0.24, -0.1), (0.34, 0.04), (0.3, 0.3), (0.16, 0.4), (0.1, 0.46, "yellow"), (0, 0.48, "yellow")], sides=14, crease=70), lathe("yellow", [(0.3, 0.0), (0.35, 0.0), (0.37, 0.05), (0.35, 0.1), (0.3, 0.1)], sides=14),
                *(small_eye(s * 0.11, 0.17, -0.3, 0.15) for s in SIDES), *(rod("ink", [(s * 0.04, 0.26, -0.33), (s * 0.19, 0.31, -0.29)], 0.045, 4) for s in SIDES))
    return whole(one.copy().turn(0, 0, 0).at(0, -half, 0), one.turn(0, 0, 180).at(0, half, 0))


def bolt(half, seed=0):
    """Glowing zigzag."""
    count = max(5, round(half * 5))
    line = [(0.13 * (-1) ** (i + seed) * (0 < i < count), -half + 0.42 + (2 * half - 0.84) * i / count, 0) for i in range(count + 1)]
    return whole(rod("#FFF6C9", line, 0.09, 5), rod("#FF5FA2", [(x * 0.9, y, 0.06) for x, y, _ in line], 0.24, 6)).coat(GLOW)


def sleeping(half):
    """Only dots while it rests."""
    count = max(3, round(half * 3))
    return whole(*(ball("#D9C8F2", 0.1, (0, -half + 0.6 + (2 * half - 1.2) * i / (count - 1), 0), sides=6) for i in range(count)))


def storm_cloud():
    """It pouts, and a bolt hangs from it."""
    body = whole(*(ball("#7D8BB8", (w, w * 0.86, 0.7), (x, y, 0), sides=20) for x, y, w in ((0, 0.1, 1.1), (-0.55, -0.06, 0.8), (0.55, -0.06, 0.84), (0.2, 0.34, 0.7)))).shaded(0.78, 1.1)
    face = [*(eye(s * 0.2, 0.12, -0.42, 0.24) for s in SIDES), *(rod("ink", [(s * 0.08, 0.28, -0.48), (s * 0.34, 0.37, -0.42)], 0.06, 5) for s in SIDES), rod("ink", [(-0.1, -0.14, -0.46), (0, -0.08, -0.48), (0.1, -0.14, -0.46)], 0.05, 5)]
    flash = slab("#FFC21A", soft([(-0.05, -0.3), (0.22, -0.3), (0.08, -0.62), (0.26, -0.62), (-0.12, -1.16), (-0.02, -0.78), (-0.2, -0.78)], 0.02, 1), 0.16, bevel=0.05)
    return whole(body, *face, flash, flash.copy().scale(0.7).at(-0.45, -0.1, 0))


def snail():
    line = [(0.3 * math.cos(a) * (1 - a / 16), 0.14 + 0.3 * math.sin(a) * (1 - a / 16), -0.1 - a * 0.008) for a in np.linspace(0, 11, 26)]
    return whole(ball("#FF8FB0", (0.66, 0.66, 0.4), (0.04, 0.14, 0), sides=14), rod("#F2548B", line, 0.09, 5), rod("#8BD48A", [(0.5, -0.2, 0, 0.1), (0.2, -0.22, 0, 0.26), (-0.3, -0.2, 0, 0.28), (-0.46, -0.02, 0, 0.28), (-0.48, 0.14, 0, 0.26)], 0.26, 8),
                 ball("#8BD48A", 0.36, (-0.48, 0.16, 0), sides=10), *(rod("#8BD48A", [(-0.5, 0.3, z), (-0.56, 0.5, z * 1.6)], 0.05, 4) for z in (-0.07, 0.07)), *(ball("#8BD48A", 0.1, (-0.57, 0.52, z * 1.6), sides=6) for z in (-0.07, 0.07)),
                 *eye(-0.52, 0.2, -0.13, 0.17))


def flash_rocket():
    return rocket().at(0, -0.85, 0).scale(0.56).turn(0, 0, -52)


def backpack():
    """Worn on the back, with two nozzles."""
    tanks = [whole(lathe("orange", [(0, -0.5), (0.1, -0.5), (0.16, -0.36, "grey"), (0.19, -0.3), (0.19, 0.26), (0.12, 0.38), (0, 0.42)], (s * 0.2, 0, 0), sides=12, crease=70), lathe("yellow", [(0.2, 0.0), (0.205, 0.05), (0.2, 0.1)], (s * 0.2, 0, 0), sides=12)) for s in SIDES]
    return whole(*tanks, box("red", (0.3, 0.5, 0.2), bevel=0.07))


def mast():
    """Carries the propeller over the baby's head."""
    return whole(rod("cream", [(0, 0.2, 0.02), (0, 0.9, 0.14), (0, 1.5, 0.1), (0, 1.92, 0)], 0.09, 6), ball("red", 0.2, (0, 1.94, 0), sides=8))


def propeller():
    blades = [slab(c, soft([(0.02, -0.05), (0.9, -0.15), (0.98, 0), (0.9, 0.15), (0.02, 0.05)], 0.04, 2), 0.05, bevel=0.02).turn(90, 0, 0).turn(10, 0, 0).turn(0, 120 * i, 0) for i, c in enumerate(("yellow", "pink", "sky"))]
    return whole(*blades, ball("red", (0.26, 0.2, 0.26), (0, 0.03, 0), sides=10))


def marker():
    """The record: a flag on a ball of cloud."""
    return whole(rod("white", [(0, -0.7, 0), (0, 1.3, 0)], 0.09, 6), ball("yellow", 0.2, (0, 1.34, 0), sides=8), slab("#FF8C1A", soft([(0.05, 0.4), (1.1, 0.5), (0.86, 0.82), (1.1, 1.14), (0.05, 1.22)], 0.04, 2), 0.08, bevel=0.03),
                 slab("#FFE38A", star(0.24), 0.04, (0.46, 0.82, -0.05), bevel=0.015), *(ball("white", (w, w * 0.7, w * 0.7), (x, -0.76, z), sides=10) for x, z, w in ((0, 0, 0.62), (-0.32, 0.02, 0.46), (0.32, 0.02, 0.46))))


def make():
    solid.BIG, solid.BIG_SIDES = 0.2, 22  # small, but close to the viewer
    write("models/endless/flight.glb", {
        "coin": coin(), **bird(), **bee(), "emitters": emitters(1.3), "bolt": bolt(1.3), "sleeping": sleeping(1.3), "long emitters": emitters(1.6), "long bolt": bolt(1.6, 1), "long sleeping": sleeping(1.6),
        "cloud": storm_cloud(), "snail": snail(), "rocket": flash_rocket(), "backpack": backpack(), "mast": mast(), "propeller": propeller(), "marker": marker(),
    })
