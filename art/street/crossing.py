"""The toy town of the road-crossing games and what moves in it: two roads run along x, the viewer stands at -z."""
import solid
from normal import *

LANES = ((-3.1, 4.7), (3.3, 4.7))  # middle and width of each road
WIDE = 76
ZEBRAS = (-8.8, 0, 8.8)
RIVER = (9.9, 2.9)
SHORE = 11.5
EYES = [(x, y, z) for x in (-12, 12) for y, z in ((20, -30), (24, -26), (32, -28))]  # where the camera may be


def ground(colour, z, deep, top=0.0):
    """Plain ground over the whole width, without sides."""
    x, a, b = WIDE / 2, z - deep / 2, z + deep / 2
    return outwards(Solid([(-x, top, a), (x, top, a), (x, top, b), (-x, top, b)], [(0, 1, 0)] * 4, [(0, 1, 2), (0, 2, 3)], colour))


def patch(colour, x, z, wide, deep, top=0.012, corners=0):
    """Paint on the ground: a rectangle, or an oval with some corners."""
    edge = [(math.cos(math.tau * i / corners) / 2, math.sin(math.tau * i / corners) / 2) for i in range(corners)] if corners else [(-0.5, -0.5), (0.5, -0.5), (0.5, 0.5), (-0.5, 0.5)]
    faces = [(0, i, i + 1) for i in range(1, len(edge) - 1)]
    return outwards(Solid([(x + dx * wide, top, z + dz * deep) for dx, dz in edge], [(0, 1, 0)] * len(edge), faces, colour))


def kerb(z, colour="cream"):
    return box(colour, (WIDE, 0.18, 0.28), (0, 0.0, z), bevel=0.06)


def road(middle, wide):
    parts = [ground("#9DA4C4", middle, wide, 0.0), patch("#AAB0CD", 0, middle, WIDE, wide * 0.42, 0.004)]
    parts += [kerb(middle + s * (wide / 2 + 0.13)) for s in SIDES]
    parts += [patch("cream", i * 2.2, middle, 1.15, 0.17) for i in range(-16, 17) if all(abs(i * 2.2 - x) > 1.7 for x in ZEBRAS)]
    parts += [patch("white", x, middle + (i - 2) * 0.88, 1.9, 0.46) for x in ZEBRAS for i in range(5)]
    return parts


def pavement(low, high, seed=0):
    """Big friendly tiles, some of them coloured."""
    parts = [ground("#FBE3C4", (low + high) / 2, high - low, 0.02)]
    tones = ("#F8DAB5", "#FDEBD2", "#F9DDBE", "#FFE9CB", "#F6D5B0")
    rows = 2
    deep = (high - low) / rows
    for row in range(rows):
        for i in range(-28, 29):
            parts.append(patch(tones[(i * 7 + row * 3 + seed) % 5], i * 1.3 + 0.65 * (row % 2), low + deep * (row + 0.5), 1.2, deep - 0.1, 0.026))
    return parts


def tuft(x, z, size=1.0, colour="#5EC068"):
    return [ball(colour, (0.5 * size, 0.44 * size, 0.5 * size), (x + dx * size, 0.12 * size, z + dz * size), sides=6) for dx, dz in ((0, 0), (0.28, 0.1), (-0.26, 0.06))]


def bloom(x, z, colour, size=1.0):
    """A flat little flower with five petals."""
    petals = Point(0, 0).buffer(0.08, 2)
    for i in range(5):
        petals = petals.union(Point(0.1 * math.cos(math.tau * i / 5 + z), 0.1 * math.sin(math.tau * i / 5 + z)).buffer(0.085, 2))
    head = slab(colour, petals, 0.07, bevel=0.034, back=False)
    # Only its face and the round edge: there are a hundred of them, and nobody sees the wall below.
    edge = head.points[head.faces][:, :, 2].min(1) < -0.03
    head.faces, head.coats = head.faces[edge], head.coats[edge]
    return [head.turn(90, 0, 0).scale(size * 1.15, size * 2.3, size * 1.15).at(x, 0.06 * size, z), ball("yellow", 0.11 * size, (x, 0.14 * size, z), sides=6)]


PETALS = ("white", "rose", "#FFE08A", "lilac", "pink")


def roads():
    parts = [ground("#9BD97F", 24, 26, -0.03), ground("#A6DF88", -14, 12.2, -0.02)]
    for middle, wide in LANES:
        parts += road(middle, wide)
    parts += pavement(-7.9, -5.72) + pavement(5.92, 8.35, 2)
    # Between the roads it blooms, low enough for small feet.
    parts.append(ground("#A6DF88", 0.1, 1.42, 0.006))
    parts += [patch("#94D477", i * 1.55, 0.1 + 0.3 * (-1) ** i, 1.0, 0.42, 0.012, 20) for i in range(-24, 25)]
    for i in range(-22, 23):
        parts += bloom(i * 1.6 + 0.3 * math.sin(i * 5), 0.1 + 0.42 * (-1) ** i, PETALS[i % 5], 0.8)
    return parts


def river():
    z, deep = RIVER
    parts = [ground("#6FC6EA", z, deep, -0.02), patch("#7FD0F0", 0, z, WIDE, deep * 0.5, -0.014)]
    parts += [box("#F3DDB0", (WIDE, 0.3, 0.4), (0, -0.02, z + s * (deep / 2 + 0.1)), bevel=0.1) for s in SIDES]
    parts += [patch("#BDEBFA", i * 2.3 + shift, z + dz, 0.95, 0.13, -0.006, 8) for i in range(-17, 18) for dz, shift in ((-0.8, 0.0), (0.0, 1.1), (0.8, 0.5))]
    return parts


def small_tree(size, leaf, fruit=None):
    """Built in its own size, so that it gets no more sides than that deserves: many of them stand on the far bank."""
    s = size
    crown = lump(leaf, [(x * s, y * s, z * s, w * s) for x, y, z, w in ((0, 3.3, 0, 2.6), (-0.9, 2.6, 0.1, 1.8), (0.9, 2.7, -0.1, 1.9), (0.1, 2.5, -0.8, 1.7))])
    dots = [ball(fruit, 0.3, sides=5).scale(s).at(x * s, y * s, z * s) for x, y, z in ((-0.9, 3.2, -0.8), (0.5, 3.9, -1.0), (1.2, 2.9, -0.9), (-0.2, 2.6, -1.5))] if fruit else []
    return whole(post("brown", 0.5 * s, 2.2 * s, top=0.34 * s, sides=6), crown, dots)


def on_shore(thing, x, z=SHORE + 1.6, size=0.46, turn=0):
    return thing.scale(size).turn(0, turn, 0).at(x, 0, z)


def far_bank(side):
    """Houses, trees and flags; `side` -1 is the left half."""
    parts, row = [], {
        -1: ((toy_shop, -3.2), (lambda: town_house("#8CC8F2", "red", "cream", "red", 1), -7.3), (ice_parlour, -11.2), (lambda: town_house("#FFDD7A", "green", "white", "green", 2, 5.4), -15.1), (lambda: town_house("peach", "blue", "white", "blue", 1, 6.6), -19), (bakery, -23.4)),
        1: ((bakery, 1.4), (lambda: town_house("#C9B2F5", "pink", "cream", "violet", 2, 5.2), 5.5), (fire_house, 9.7), (lambda: town_house("peach", "blue", "white", "blue", 1, 6.6), 14.2), (blocks_tower, 18.2), (lambda: town_house("#8CC8F2", "red", "cream", "red", 2), 22)),
    }[side]
    for build, x in row:
        parts.append(on_shore(build(), x))
    for i in range(7):
        x = side * (0.9 + 3.95 * i) - 1.2
        parts.append(on_shore(small_tree(0.42 + 0.05 * (i % 2), ("#5CC66A", "#7BD06E", "#4FBF7C")[i % 3], "red" if i % 3 == 1 else None), x, SHORE + 1.1, 1, 40 * i))
        parts.append(on_shore(small_tree(0.66, ("#7BD06E", "#4FBF7C", "#5CC66A")[i % 3]), side * (2.2 + 3.6 * i), SHORE + 5.6, 1))
    for i in range(5):
        parts.append(on_shore(lamp(), side * (2.9 + 7.4 * i), SHORE + 0.25, 0.42))
    parts.append(on_shore(bench(), side * 6.2 - 1, SHORE + 0.5, 0.5))
    parts.append(on_shore(balloons(), side * 13 + 0.8, SHORE + 0.6, 0.5))
    # Hills close the view of a high window.
    for i in range(0, 5) if side > 0 else range(-5, 0):
        parts.append(ball(("#8FD87A", "#7FCF73", "#9BDD83")[i % 3], (15, 9 + 2 * (i % 2), 9), (2.5 + 8.6 * i, 0, SHORE + 17 + 3 * (i % 2)), sides=18).shaded(0.86, 1.03))
        parts.append(on_shore(small_tree(0.85, ("#5CC66A", "#4FBF7C")[i % 2]), side * (4.6 + 6.1 * i), SHORE + 10.5, 1))
    return parts


# Below the pavement, for an upright window.

def fences():
    return [fence().scale(0.84, 0.62, 0.8).at(i * 4.1, 0, -8.3) for i in range(-4, 5)]


def bushes():
    return [lump(("#5CC66A", "#7BD06E", "#4FBF7C")[i % 3], [(0, 0.3, 0, 1.0), (0.45, 0.25, 0.05, 0.75), (-0.45, 0.22, 0, 0.8)], sides=10).at(i * 1.75, 0, -9.3 - 0.2 * (i % 2)) for i in range(-11, 12)]


def flower_beds():
    parts = [whole(bloom(i * 1.75 + 0.55 * k - 0.5, -10.4 - 0.95 * k - 0.3 * (i % 2), PETALS[(i + k) % 5], 1.5)) for i in range(-11, 12) for k in range(3)]
    return parts + [patch("#94D477", i * 2.6, -11.2 - (i % 2), 1.7, 0.8, -0.012, 20) for i in range(-7, 8)]


# Other places: the same roads in other colours.

GRASS, TILES = ("#9BD97F", "#A6DF88", "#94D477"), ("#FBE3C4", "#F8DAB5", "#FDEBD2", "#F9DDBE", "#FFE9CB", "#F6D5B0")


def recoloured(part, colours):
    """Old colours to new ones."""
    part = whole(part)
    before = part.colours.copy()
    for old, new in colours.items():
        part.colours[np.abs(before - rgb(old)).max(1) < 0.004] = rgb(new)
    return part


def snowed(part):
    """Snow lies on all that looks up."""
    part = whole(part)
    cover = np.clip((part.normals[:, 1] - 0.35) / 0.2, 0, 1)[:, None]
    part.colours = part.colours + (rgb("#F3F8FF") - part.colours) * cover
    return part


def fir(size=1.0):
    return whole(post("brown", 0.5, 1.0, sides=7), *(lathe("#3E9E78", [(r, 0), (r * 0.5, h * 0.55), (0, h)], (0, y, 0), sides=11, crease=90) for r, h, y in ((1.5, 1.9, 0.7), (1.2, 1.7, 1.7), (0.85, 1.6, 2.7)))).scale(size)


def snowman():
    return whole(ball("white", 1.7, (0, 0.75, 0), sides=14), ball("white", 1.25, (0, 1.95, 0), sides=14), ball("white", 0.95, (0, 2.85, 0), sides=14), lathe("orange", [(0.11, 0), (0, 0.6)], (0, 2.82, -0.42), (-90, 0, 0), 8),
                 *(ball("ink", w, (x, y, z), sides=8) for x, y, z, w in ((-0.2, 3.02, -0.4, 0.16), (0.2, 3.02, -0.4, 0.16), (0, 2.15, -0.6, 0.17), (0, 1.75, -0.62, 0.17))),
                 lathe("red", [(0.56, 0), (0.6, 0.1), (0.56, 0.24)], (0, 2.36, 0), sides=14), lathe("blue", [(0.5, 0), (0.42, 0.4), (0, 0.62)], (0, 3.1, 0), sides=14), ball("white", 0.3, (0, 3.76, 0), sides=8),
                 *(rod("brown", [(s * 0.55, 2.0, 0), (s * 1.25, 2.5, -0.1)], 0.1, 5) for s in SIDES))


def palm(size=1.0, lean=0.5):
    top = (lean, 4.2, 0)
    leaves = []
    for i in range(8):
        a = math.tau * i / 8 + lean
        ahead = (math.sin(a), math.cos(a))
        bow = [(top[0] + ahead[0] * r, top[1] + y, ahead[1] * r) for r, y in ((0, 0), (0.8, 0.4), (1.7, 0.25), (2.4, -0.5))]
        leaves += [ball(("#3FB56B", "#5CC66A")[i % 2], (0.95, 0.2, 1.5), tuple((p + q) / 2 for p, q in zip(bow[k], bow[k + 1])), (-math.degrees(math.atan2(bow[k + 1][1] - bow[k][1], 0.85)), math.degrees(a), 0), 8) for k in range(3)]
    return whole(rod("#B98250", [(0, 0, 0, 0.62), (lean * 0.35, 1.6, 0, 0.5), (lean * 0.8, 3.1, 0, 0.42), (*top, 0.36)], 0.6, 9), *leaves, *(ball("brown", 0.46, (top[0] + x, top[1] - 0.25, z), sides=8) for x, z in ((0.3, -0.25), (-0.28, -0.2), (0, 0.3)))).scale(size)


def parasol(colour):
    slices = lathe("white", [(2.1, 0), (2.0, 0.16), (1.3, 0.8), (0.5, 1.15), (0, 1.25)], (0, 2.5, 0), sides=16, crease=180)
    middles = slices.points[slices.faces].mean(1)
    odd = ((np.arctan2(middles[:, 0], middles[:, 2]) / math.tau * 8 + 8.01).astype(int) % 2).astype(bool)
    parts = []
    for coloured in (True, False):
        piece = slices.copy()
        piece.faces, piece.coats = slices.faces[odd == coloured], slices.coats[odd == coloured]
        piece.colours[:] = rgb(colour if coloured else "white")
        parts.append(piece)
    return whole(*parts, post("cream", 0.16, 3.8, sides=7), box(colour, (1.5, 0.1, 3.0), (1.9, 0.06, -0.6), (0, 12, 0), 0.04), box("white", (1.3, 0.12, 0.5), (1.65, 0.1, 0.5), (0, 12, 0), 0.05)).turn(0, 0, 0)


def beach_hut(colour, roof):
    """Striped boards under a gable."""
    boards = [box((colour, "white")[i % 2], (0.62, 3.4, 3.0), ((i - 3) * 0.6, 1.9, 1.6), bevel=0.08) for i in range(7)]
    return whole(*boards, gable(roof, 4.6, 1.7, 3.4, (0, 3.6, 0), 0.4, 0.3), flat(colour, [(-2.0, 3.5), (0, 5.1), (2.0, 3.5)], 0.3, (0, 0, 0.3)), box(roof, (1.4, 2.4, 0.2), (0, 1.4, 0.06), bevel=0.07), ball("yellow", 0.2, (0.45, 1.4, -0.08), sides=7), box("wood", (4.4, 0.3, 3.6), (0, 0.15, 1.4), bevel=0.08))


def sand_castle():
    sand, light = "#EFCB85", "#F7DCA0"
    towers = [whole(lathe(sand, [(0.62, 0), (0.5, h), (0.62, h), (0.62, h + 0.25), (0, h + 0.25)], (x, 0, z), sides=12, crease=40), lathe(light, [(0.6, 0), (0, 0.7)], (x, h + 0.25, z), sides=12)) for x, z, h in ((-1.3, 0, 1.2), (1.3, 0, 1.2), (0, 0.7, 1.9))]
    return whole(*towers, box(sand, (2.6, 1.0, 0.6), (0, 0.5, 0), bevel=0.1), flat("brown", arch(0.7, 0.75, 3), 0.1, (0, 0, -0.34)), rod("wood", [(0, 2.8, 0.7), (0, 3.7, 0.7)], 0.07, 5), flat("red", [(0, 3.15), (0.8, 3.4), (0, 3.65)], 0.06, (0, 0, 0.7)))


def lighthouse():
    return whole(lathe("white", [(1.5, 0), (1.36, 1.5), (1.36, 1.52, "red"), (1.24, 3.0, "red"), (1.24, 3.02, "white"), (1.12, 4.5, "white"), (1.12, 4.52, "red"), (1.0, 6.0, "red"), (1.3, 6.05, "white"), (1.3, 6.35, "white"), (0, 6.4, "white")], sides=16, crease=30),
                 post("#FFF0B0", 1.3, 1.1, (0, 6.4, 0), sides=12).coat(GLOW), lathe("red", [(1.05, 0), (0.5, 0.6), (0, 0.8)], (0, 7.5, 0), sides=14), ball("yellow", 0.3, (0, 8.4, 0), sides=8))


def winter_bank(side):
    parts = [snowed(part) for part in far_bank(side)]
    for i in range(6):
        parts.append(on_shore(snowed(fir(0.9 + 0.2 * (i % 3))), side * (1.3 + 3.9 * i), SHORE + 0.9, 0.5))
    return parts + [on_shore(snowman(), x, SHORE + 0.55, 0.42) for x in (side * 5.1, side * 14.6 + 0.5)]


def summer_bank(side):
    row = {
        -1: ((lambda: beach_hut("pink", "red"), -2.4), (ice_parlour, -6.2), (lambda: beach_hut("#FFC21A", "orange"), -10.0), (sand_castle, -12.6), (lambda: beach_hut("mint", "green"), -15.4), (lighthouse, -19)),
        1: ((sand_castle, 0.4), (lambda: beach_hut("#6FB4F2", "blue"), 3.2), (lighthouse, 6.8), (lambda: beach_hut("lilac", "violet"), 10.2), (toy_shop, 14.4), (lambda: beach_hut("pink", "red"), 18.4)),
    }[side]
    parts = [on_shore(build(), x, SHORE + 1.9, 0.5) for build, x in row]
    for i in range(6):
        parts.append(on_shore(palm(1 + 0.15 * (i % 2), (0.5, -0.5)[i % 2]), side * (0.6 + 3.7 * i), SHORE + 1.3 + 0.9 * (i % 2), 0.52))
        parts.append(on_shore(parasol(("red", "blue", "orange")[i % 3]), side * (2.3 + 3.7 * i), SHORE + 0.75, 0.4))
    for i in range(0, 5) if side > 0 else range(-5, 0):
        parts.append(ball(("#F3D899", "#8FD87A", "#EFCF8C")[i % 3], (13, 5 + 2 * (i % 2), 7), (2.5 + 8.6 * i, -0.6, SHORE + 19 + 3 * (i % 2)), sides=18).shaded(0.9, 1.03))
        parts.append(on_shore(palm(1.3), 4 + 8.6 * i, SHORE + 17, 0.8))
    return parts


def winter():
    snow = dict.fromkeys(GRASS, "#EDF4FC") | dict(zip(TILES, ("#DCE6F6", "#D3DFF3", "#E6EEFA", "#D9E4F5", "#EAF1FB", "#CEDBF1"))) | {"#9DA4C4": "#A3B0D2", "#AAB0CD": "#AFBBDA"}
    ice = {"#6FC6EA": "#BFE3F6", "#7FD0F0": "#CDEBFA", "#BDEBFA": "#F2FAFF", "#F3DDB0": "#F3F8FF"}
    return recoloured(whole(*reversed(roads())), snow), recoloured(whole(*reversed(river())), ice), winter_bank, lambda: [snowed(part) for part in fences()], lambda: [snowed(part) for part in bushes()], \
        lambda: [snowed(whole(fir(0.5).at(i * 3.5 + 1.7 * (k % 2), 0, -10.6 - 1.5 * k))) for i in range(-5, 6) for k in range(2)]


def summer():
    sand = dict.fromkeys(GRASS, "#EFD6BC") | dict(zip(TILES, ("#D9A56C", "#EFC592", "#E8BA84", "#F2CC9C", "#E3B47C", "#EBC08B"))) | {"#9DA4C4": "#8F9CC0", "#AAB0CD": "#9CA8C8"}
    sand |= {"white": "white", "rose": "#FF9E7A", "#FFE08A": "#FFC77A", "lilac": "#FF8E9A", "pink": "#FF7A5C"}
    sea = {"#6FC6EA": "#3FC4D6", "#7FD0F0": "#5AD3E0", "#BDEBFA": "#D8FAFA"}
    behind = ground("#55CFDD", SHORE + 15, 20, -0.01)
    return recoloured(whole(behind, *reversed(roads())), sand), recoloured(whole(*reversed(river())), sea), summer_bank, fences, \
        lambda: [whole(*tuft(i * 1.9, -9.4 - 0.3 * (i % 2), 1.9, ("#8CCB6A", "#A8D67A")[i % 2])) for i in range(-10, 11)], \
        lambda: [sand_castle().scale(0.42).at(i * 5.2 + 2.4, 0, -10.9) for i in range(-4, 4)]


# Toys to fetch. They stand on the ground and turn quickly, so each has a plain outline from all sides.

def duck(eye=eye):
    return whole(ball("yellow", (1.0, 0.78, 1.24), (0, 0.42, 0.1), sides=12), ball("yellow", 0.78, (0, 1.02, -0.26), sides=12), ball("yellow", (0.4, 0.3, 0.46), (0, 0.66, 0.66), (-30, 0, 0), 8),
                 ball("orange", (0.42, 0.14, 0.34), (0, 0.94, -0.66), sides=8), *(ball("#F2A900", (0.2, 0.42, 0.66), (s * 0.48, 0.48, 0.14), (-12, 0, 0), 8) for s in SIDES), *(eye(s * 0.19, 1.12, -0.57, 0.2) for s in SIDES))


def bear():
    fur = "#B4703F"
    return whole(ball(fur, (0.86, 0.86, 0.74), (0, 0.46, 0), sides=12), ball("#F3D2A6", (0.52, 0.54, 0.2), (0, 0.44, -0.3), sides=10), ball(fur, (0.92, 0.82, 0.8), (0, 1.12, 0), sides=12),
                 *(ball(fur, 0.34, (s * 0.36, 1.46, 0), sides=8) for s in SIDES), *(ball("#F3D2A6", (0.2, 0.2, 0.1), (s * 0.36, 1.46, -0.14), sides=6) for s in SIDES), ball("#F3D2A6", (0.42, 0.3, 0.26), (0, 1.0, -0.36), sides=10),
                 ball("ink", (0.15, 0.11, 0.1), (0, 1.08, -0.48), sides=6), *(ball(fur, (0.32, 0.5, 0.32), (s * 0.48, 0.56, -0.12), (0, 0, s * 40), 8) for s in SIDES), *(ball(fur, (0.36, 0.32, 0.5), (s * 0.3, 0.16, -0.26), sides=8) for s in SIDES),
                 *(eye(s * 0.2, 1.2, -0.36, 0.18) for s in SIDES), *(ball("red", (0.22, 0.2, 0.12), (s * 0.12, 0.78, -0.36), sides=6) for s in SIDES))


def beach_ball():
    """Six coloured slices."""
    made = ball("white", 1.2, sides=18)
    middles = made.points[made.faces].mean(1)
    slices = ((np.arctan2(middles[:, 0], -middles[:, 2]) % math.tau) / (math.tau / 6)).astype(int) % 6
    parts = []
    for i, colour in enumerate(("red", "cream", "blue", "cream", "yellow", "cream")):
        piece = made.copy()
        piece.faces, piece.coats = made.faces[slices == i], made.coats[slices == i]
        piece.colours[:] = rgb(colour)
        parts.append(piece)
    return whole(*parts, ball("cream", (0.34, 0.1, 0.34), (0, 0.58, 0), sides=8)).turn(18, 0, 14).at(0, 0.66, 0)


def rocket():
    hull = lathe("white", [(0, 0.22), (0.3, 0.22), (0.42, 0.5), (0.42, 0.95), (0.36, 1.15, "red"), (0.2, 1.5, "red"), (0, 1.7, "red")], sides=12, crease=60)
    fins = [slab("blue", soft([(0.3, 0.75), (0.72, 0.3), (0.72, 0.0), (0.3, 0.22)], 0.06, 2), 0.14, bevel=0.04).turn(0, 90 * i + 45, 0) for i in range(4)]
    return whole(hull, fins, ball("yellow", (0.4, 0.4, 0.14), (0, 0.88, -0.38), sides=10), ball("sky", (0.27, 0.27, 0.12), (0, 0.88, -0.43), sides=10).coat(GLOSS), ball("orange", (0.36, 0.4, 0.36), (0, 0.16, 0), sides=8))


def drum():
    skin = lathe("cream", [(0, 0), (0.6, 0), (0.64, 0.06, "yellow"), (0.64, 0.2, "yellow"), (0.58, 0.22, "red"), (0.58, 0.72, "red"), (0.64, 0.74, "yellow"), (0.64, 0.9, "yellow"), (0.56, 0.92), (0, 0.92)], sides=16)
    cords = [rod("white", [(0.6 * math.sin(a), 0.22, -0.6 * math.cos(a)), (0.6 * math.sin(a + 0.26), 0.72, -0.6 * math.cos(a + 0.26)), (0.6 * math.sin(a + 0.52), 0.22, -0.6 * math.cos(a + 0.52))], 0.05, 4) for a in (math.tau * i / 12 for i in range(12))]
    sticks = [whole(rod("wood", [(s * 0.1, 0.98, 0.1), (s * 0.5, 1.2, -0.5)], 0.09, 5), ball("blue", 0.22, (s * 0.1, 1.0, 0.1), sides=7)) for s in SIDES]
    return whole(skin, cords, sticks)


def rings():
    steps = [lathe(c, [(0.1, 0), (r, 0), (r + 0.1, 0.12), (r, 0.25), (0.1, 0.25)], (0, 0.1 + 0.26 * i, 0), sides=14, crease=90) for i, (c, r) in enumerate((("violet", 0.6), ("blue", 0.52), ("green", 0.43), ("yellow", 0.34), ("orange", 0.25)))]
    return whole(post("cream", 1.2, 0.14, sides=14), steps, ball("red", 0.36, (0, 1.52, 0), sides=10))


def toy_crate():
    """Where everything is brought: an open box with a smile, and a rug before it."""
    walls = [box("pink", (2.3, 0.95, 0.2), (0, 0.5, 0.62), bevel=0.07), box("pink", (2.3, 0.8, 0.2), (0, 0.42, -0.36), bevel=0.07), *(box("#E0447A", (0.2, 0.95, 1.1), (s * 1.08, 0.5, 0.13), bevel=0.07) for s in SIDES)]
    rims = [box("cream", (2.44, 0.14, 0.28), (0, y, z), bevel=0.05) for y, z in ((0.98, 0.62), (0.83, -0.36))]
    face = [*(eye(s * 0.36, 0.55, -0.49, 0.3) for s in SIDES), smile(0.4, -0.48, 0.2, 0.1, width=0.06), *(ball("cheek", (0.24, 0.14, 0.06), (s * 0.66, 0.4, -0.47), sides=8) for s in SIDES)]
    return whole(*walls, *rims, *face, box("#B83763", (2.1, 0.1, 0.9), (0, 0.12, 0.13), bevel=0.02))


def rug():
    """Round, with a star: step here."""
    points = star(0.72, inner=0.5)
    return whole(lathe("green", [(1.3, 0), (1.3, 0.05), (1.24, 0.08), (1.02, 0.08), (1.02, 0.08, "cream"), (0, 0.085, "cream")], sides=48, crease=30), slab("yellow", points, 0.06, bevel=0.02).turn(90, 0, 0).at(0, 0.1, 0))


def arrow():
    """Hops over the rug."""
    return whole(box("orange", (0.5, 0.62, 0.34), (0, 0.8, 0), bevel=0.09), slab("orange", soft([(-0.6, 0.6), (0.6, 0.6), (0, -0.05)], 0.08, 3), 0.34, bevel=0.1))


def bomb():
    """A party popper in disguise: it laughs."""
    shell = ball("violet", 1.0, sides=16).coat(VINYL)
    return whole(shell, post("yellow", 0.42, 0.2, (0, 0.44, 0), sides=10), rod("cream", [(0, 0.6, 0), (0.03, 0.74, 0), (0.12, 0.84, 0)], 0.09, 6),
                 *(eye(s * 0.17, 0.1, -0.44, 0.25) for s in SIDES), smile(-0.07, -0.49, 0.12, 0.09, "white", 0.05, 0.02), *(ball("cheek", (0.15, 0.09, 0.05), (s * 0.31, -0.08, -0.39), (0, s * 35, 0), 7) for s in SIDES),
                 *(ball(c, (0.2, 0.2, 0.08), (0.5 * math.sin(a) * 0.98, 0.12 * (-1) ** i, -0.5 * math.cos(a) * 0.98), (0, -math.degrees(a), 0), 7) for i, (c, a) in enumerate((("yellow", 1.5), ("pink", 2.3), ("mint", 3.2), ("orange", 4.0), ("sky", 4.8)))))


def sail_boat(hull="red", cloth="white"):
    return whole(slab(hull, soft([(-0.95, 0.42), (0.95, 0.42), (0.6, -0.1), (-0.6, -0.1)], 0.1), 0.7, bevel=0.12), rod("wood", [(0, 0.3, 0), (0, 2.0, 0)], 0.09, 5),
                 slab(cloth, soft([(0.1, 0.62), (0.82, 0.62), (0.1, 1.9)], 0.05, 2), 0.08, bevel=0.03), slab("yellow", soft([(-0.1, 0.62), (-0.64, 0.62), (-0.1, 1.6)], 0.05, 2), 0.08, bevel=0.03))


def lantern():
    """Shines in the evening."""
    return whole(post("violet", 0.16, 2.3, sides=9), lathe("violet", [(0.3, 0), (0.2, 0.14), (0, 0.16)], sides=12), post("violet", 0.42, 0.1, (0, 2.24, 0), sides=12), ball("#FFE9A8", 0.66, (0, 2.62, 0), sides=14).coat(GLOW), lathe("violet", [(0.3, 0), (0.1, 0.16), (0, 0.3)], (0, 2.88, 0), sides=12))


THINGS = {"lantern": lantern, "duck": duck, "bear": bear, "ball": beach_ball, "rocket": rocket, "drum": drum, "rings": rings, "crate": toy_crate, "rug": rug, "arrow": arrow, "bomb": bomb,
          "boat": sail_boat, "boat_blue": lambda: sail_boat("blue", "rose")}


def town(places, streets=None, water=None, bank=far_bank, low=fences, middle=bushes, near=flower_beds):
    # What lies on top comes first: the card then skips what it covers.
    high = strips("far", bank(-1) + bank(1), places) | strips("fence", low(), places) | strips("bushes", middle(), places, 4.5)
    # What is flat throws no shadow, and has no rough form.
    if solid.rough():
        return high
    high = {name: seen(part, *EYES) for name, part in high.items()}
    return {"roads": streets or whole(*reversed(roads())), "river": water or whole(*reversed(river()))} | high | strips("flowers", near(), places, 2)


def make():
    round_from, solid.BIG, places = solid.BIG, solid.BIG / 0.46, {}  # most of the town is built large and set up small
    write_both("models/crossing/town.glb", lambda: town(places))
    for name, look in (("snow", winter), ("beach", summer)):
        places = {}
        write_both(f"models/crossing/{name}.glb", lambda: town(places, *look()))
    solid.BIG = round_from
    write("models/crossing/things.glb", {name: build() for name, build in THINGS.items()})
