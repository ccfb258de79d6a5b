"""What stands on the blanket over which the baby flies. Sizes are the game's: the ship is three wide, most toys are ten high."""
import solid
from crossing import beach_ball, drum, rings, rocket, star
from parts import *

LOLLY, CAKE = ("pink", "orange", "#5BC8F0"), "#FFB37A"


def curved(line, steps=3):
    """The points of a lathe's line, and more between them, so that a toy as large as a hill has a round outline."""
    if rough():
        return line
    points = [line[0], *line, line[-1]]
    made = []
    for a, b, c, d in zip(points, points[1:], points[2:], points[3:]):
        for t in (k / steps for k in range(steps)):
            made.append(tuple(max(0, 0.5 * (2 * q + (r - p) * t + (2 * p - 5 * q + 4 * r - s) * t * t + (3 * q - p - 3 * r + s) * t ** 3)) for p, q, r, s in zip(a, b, c, d)))
    return [*made, line[-1]]


def orb(colour, size, at):
    """A large ball that stays round from afar."""
    if not rough():
        return ball(colour, size, at, sides=18)
    line = [(math.sin(math.pi * i / 5) / 2, -math.cos(math.pi * i / 5) / 2) for i in range(6)]
    return lathe(colour, line, sides=20, crease=180).scale(*size).at(*at)


def dot(colour, wide, high, depth=0.16, sides=10, coat=solid.VINYL):
    """A flat button that looks towards the viewer."""
    sides = max(sides, 12) if max(wide, high) > 1.2 else sides
    made = lathe(colour, [(0.5, 0), (0.4, 0.7), (0, 1)], sides=sides, crease=180).scale(wide, depth, high).turn(-90, 0, 0).coat(coat)
    return made


def on_ball(thing, size, middle, x, y):
    """Lays a button on an egg of a size: x and y count from its middle."""
    a, b, c = (s / 2 for s in size)
    z = -c * math.sqrt(max(0.02, 1 - (x / a) ** 2 - (y / b) ** 2))
    n = np.array((x / a ** 2, y / b ** 2, z / c ** 2))
    n /= np.linalg.norm(n)
    pitch = math.asin(n[1])
    return thing.turn(math.degrees(pitch), 0, 0).turn(0, math.degrees(math.asin(np.clip(-n[0] / max(math.cos(pitch), 1e-6), -1, 1))), 0).at(middle[0] + x, middle[1] + y, middle[2] + z)


def face(size, put, mood="smile", ink="ink"):
    """Eyes, cheeks and a mouth; `put` lays a button at x and y. From afar nobody sees it."""
    if rough():
        return []
    s, parts = size, []
    for side in SIDES:
        if mood == "sleep":
            parts.append(put(dot(ink, 0.62 * s, 0.2 * s, 0.1 * s, 8), side * 0.62 * s, 0.1 * s))
        else:
            parts.append(put(dot("white", 0.86 * s, 0.98 * s, 0.14 * s, 12), side * 0.62 * s, 0.16 * s))
            parts.append(put(dot("#1E1414", 0.52 * s, 0.62 * s, 0.24 * s, 10, solid.GLOSS), side * 0.58 * s, 0.13 * s))
            parts.append(put(dot("white", 0.17 * s, 0.19 * s, 0.29 * s, 6, solid.GLOW), side * 0.58 * s + 0.1 * s, 0.28 * s))
        parts.append(put(dot("cheek", 0.5 * s, 0.32 * s, 0.08 * s, 8), side * 1.14 * s, -0.42 * s))
    parts.append(put(dot("#B3324A", 0.5 * s, (0.44 if mood == "laugh" else 0.26) * s, 0.1 * s, 10), 0, -0.5 * s))
    return parts


def on_front(middle):
    """For flat fronts."""
    return lambda thing, x, y: thing.at(middle[0] + x, middle[1] + y, middle[2])


def on_round(size, middle):
    return lambda thing, x, y: on_ball(thing, size, middle, x, y)


def sprinkles(count, radius, tube, middle, colours=("white", "yellow", "#5BC8F0", "mint"), size=0.7):
    """On the front of a standing ring."""
    if rough():
        return []
    parts = []
    for i in range(count):
        angle, out = math.tau * (i + 0.3 * (i % 2)) / count, radius + tube * 0.5 * (-1) ** i
        parts.append(dot(colours[i % len(colours)], size, size * 0.45, 0.3, 6).turn(0, 0, i * 67).at(middle[0] + out * math.sin(angle), middle[1] + out * math.cos(angle), middle[2] - tube * 0.86))
    return parts


def lollipop(colour="pink"):
    middle = (0, 8, 0)
    parts = [post("white", 0.8, 6, sides=7), slab(colour, disc(3.3, corners=9), 1.5, middle, bevel=0.5)]
    if not rough():
        swirl = [(0.25 * t * math.cos(t), 8 + 0.25 * t * math.sin(t), -0.78) for t in np.linspace(0.6, 11.4, 64)]
        parts.append(rod("white", swirl, 0.5, 6))
        parts.append(slab("yellow", [(0, 0), (1.3, 0.8), (1.3, -0.8)], 0.4, (0.1, 4.6, -0.3), bevel=0.12))
        parts.append(slab("yellow", [(0, 0), (-1.3, 0.8), (-1.3, -0.8)], 0.4, (-0.1, 4.6, -0.3), bevel=0.12))
    return whole(*parts)


def gumdrop(colour="green"):
    line = [(3.3, 0), (3.5, 0.7), (3.1, 3.4), (2.1, 5.2), (0.9, 6.0), (0, 6.1)]
    return whole(lathe(colour, curved(line), sides=14, crease=80).shaded(0.82, 1.08), *face(1.15, lambda t, x, y: t.turn(8, -x * 18, 0).at(x * 0.97, 2.6 + y, -3.2 + 0.13 * x * x + 0.12 * y)))


def cupcake(icing="#FF9CC4", cup="#5BC8F0"):
    walls = lathe(cup, [(2.3, 0), (3.3, 3.7), (2.8, 3.8)], sides=14, crease=40)
    swirl = [ball(icing, (w, h, w), (0, y, 0), sides=12) for w, h, y in ((7.4, 3, 4.5), (5.4, 2.6, 6.2), (3.2, 2.2, 7.7))]
    return whole(walls, swirl, ball("red", 1.5, (0, 9.2, 0), sides=8), *face(0.95, lambda t, x, y: t.turn(-13, -x * 18, 0).at(x, 2.0 + y, -2.9 + 0.14 * x * x - 0.25 * y)))


def donut(dough="#F2B36E", icing="pink"):
    """Stands in the ground; the ship flies through."""
    middle, around = (0, 5.5, 0), np.linspace(0, math.tau, 25 if rough() else 53)[:-1]  # a rough ring leaves out every second
    hoop = lambda colour, r, wide, z: rod(colour, [(r * math.sin(a), 5.5 + r * math.cos(a), z) for a in around], wide, 9 if rough() else 16, closed=True)  # noqa: E731
    return whole(hoop(dough, 9, 4.4, 0.25), hoop(icing, 9, 4.0, -0.5), sprinkles(17, 9, 2, (0, 5.5, -0.55)), *face(0.95, on_front((0, 14.4, -2.45))))


def planet(colour="orange", band="yellow", mood="smile"):
    size, middle = (9.4, 9.4, 9.4), (0, 5.4, 0)
    parts = [orb(colour, size, middle)]
    if not rough():
        ups = parts[0].points[:, 1] - 5.4
        parts[0].colours[(ups > 1.9) & (ups < 3.4)] = rgb(band)
        parts[0].colours[(ups < -2.3) & (ups > -3.6)] = rgb(band)
        parts += [on_ball(dot(band, 1.6, 1.5, 0.1, 8), size, middle, x, y) for x, y in ((-3.1, 1.0), (3.3, -1.3), (2.7, 2.6))]
    return whole(*parts, *face(1.6, on_round(size, middle), mood))


def saturn(colour="#8F7BF0", hoop="#FFD36B"):
    size, middle = (7.4, 7.4, 7.4), (0, 5.2, 0)
    loop = lathe(hoop, [(4.6, 0), (6.3, 0.16), (6.4, 0.36), (4.6, 0.5), (4.6, 0)], sides=24, crease=30).turn(0, 0, 16).at(0, 5.3, 0)
    return whole(orb(colour, size, middle), loop, *face(1.3, lambda t, x, y: on_ball(t, size, middle, x, y + 1.25)))


def moon(colour="#FFE08A"):
    """A crescent that sleeps standing."""
    shape = disc(4.6, corners=12).difference(disc(3.9, 2.4, 0.9, corners=12))
    return whole(slab(colour, shape, 2.4, (0.6, 5.0, 0), bevel=0.7), ball("#F7F3FF", (6, 1.8, 3.4), (0, 0.5, 0), sides=9), *face(0.72, on_front((-2.3, 4.4, -1.2)), "sleep"))


def popsicle(colour="#5BC8F0", top="pink"):
    shape = rectangle(-2.6, 0, 2.6, 5.4).union(disc(2.6, 0, 5.4, 10))
    lower = rectangle(-2.61, -0.1, 2.61, 3)
    parts = [post("wood", 1.2, 3, sides=7), slab(top, shape.difference(lower).buffer(0), 2.4, (0, 2.6, 0), bevel=0.6), slab(colour, shape.intersection(lower), 2.4, (0, 2.6, 0), bevel=0.5)]
    return whole(*parts, *face(0.95, on_front((0, 6.0, -1.25)), "laugh"))


def sundae():
    cup = lathe("#BFEAF7", [(1.9, 0), (2.1, 0.5), (0.6, 1.1), (0.6, 2.2), (3.2, 4.4), (3.5, 5.2), (2.9, 5.3), (2.7, 4.7), (0, 4.7)], sides=13, crease=50)
    scoops = [ball(c, 3.7, p, sides=10) for c, p in (("#FFE6A8", (-1.5, 6, 0.4)), ("#FF9CC4", (1.5, 6, 0.4)), ("#B98052", (0, 7.9, 0.3)))]
    return whole(cup, scoops, ball("red", 1.3, (0.2, 10.1, 0.2), sides=8), [] if rough() else box("wood", (0.7, 4.2, 0.7), (1.9, 9, 0.9), (0, 0, -20), 0.2))


def star_spring(colour="yellow"):
    """A star that nods on its spring."""
    coil = [(1.3 * math.cos(t), 0.3 + 0.17 * t, 1.3 * math.sin(t)) for t in np.linspace(0, 19, 40 if not rough() else 5)]
    return whole(post("violet", 4.4, 0.7, sides=12), rod("#C9CFE0", coil, 0.4, 4), slab(colour, soft(star(4.5, inner=0.56), 0.5, 3), 1.9, (0, 7.6, 0), bevel=0.6), *face(1.0, on_front((0, 7.4, -1.0)), "laugh"))


def cube(colour, sign, y, turn, size=5.0):
    parts = [box(colour, (size,) * 3, (0, 0, 0), bevel=0.7)]
    if not rough() and sign is not None:
        parts.append(slab("cream", sign, 0.5, (0, 0, -size / 2), bevel=0.12, back=False))
    return whole(*parts).turn(0, turn, 0).at(0, y, 0)


def tower():
    """Three blocks, none of them quite straight."""
    low = whole(cube("blue", None, 2.5, 0), *face(1.05, on_front((0, 2.6, -2.5))))
    return whole(low.turn(0, 6, 0), cube("yellow", soft(star(1.7, inner=0.56), 0.2, 2), 7.5, -9), cube("red", disc(1.4, corners=6), 12.1, 11, 4.2))


def gate():
    """Two towers with a roof between them: the ship flies through."""
    legs = [whole(cube(a, disc(1.3, corners=6), 2.5, 0), cube(b, soft(star(1.6, inner=0.56), 0.2, 2), 7.5, 0)).at(s * 11.5, 0, 0) for s, a, b in ((-1, "green", "orange"), (1, "violet", "pink"))]
    return whole(*legs, box("cream", (29, 2.6, 5), (0, 11.3, 0), bevel=0.7), slab("red", soft([(-6, 0), (6, 0), (0, 4.6)], 0.5, 2), 4, (0, 12.5, 0), bevel=0.7), *face(0.9, on_front((0, 14.0, -2.0))))


def rainbow():
    """Rests on two clouds."""
    parts, steps = [], 22 if rough() else 34
    for i, colour in enumerate(("#FF6B7F", "#FFB14A", "#FFE26B", "#6FD58A", "#6AB8F5")):
        r = 15.5 - 1.25 * i
        parts.append(rod(colour, [(r * math.cos(a), r * math.sin(a) * 0.98, 0) for a in np.linspace(0, math.pi, steps)], 1.45, 5 if rough() else 8))
    for s in SIDES:
        parts += [ball("#FDFBFF", w, (s * 13 + x, y, z), sides=9) for w, x, y, z in ((6.4, 0, 1.6, 0), (4.6, 3.2, 1.0, 0.6), (4.6, -3.0, 1.0, -0.4))]
    return whole(*parts)


def jelly(colour="#FF7A9E"):
    line = [(3.6, 0), (3.7, 0.6), (3.1, 2.9), (2.9, 4.6), (2.2, 5.6), (0, 5.9)]
    return whole(lathe("white", [(0, 0), (4.6, 0), (4.8, 0.5), (0, 0.5)], sides=14), lathe(colour, curved(line), (0, 0.5, 0), sides=12, crease=60).coat(solid.GLOSS), ball("white", (2.6, 1.6, 2.6), (0, 6.7, 0), sides=8),
                 ball("red", 1.1, (0, 7.8, 0), sides=7), *face(1.0, lambda t, x, y: t.turn(-9, -x * 16, 0).at(x, 3.3 + y, -3.05 + 0.12 * x * x)))


def mushroom(cap="red"):
    dots = [on_ball(dot("white", w, w, 0.2, 8), (9.6, 7, 9.6), (0, 5.4, 0), x, y) for x, y, w in ((0, 2.0, 2), (-2.9, 1.3, 1.7), (2.9, 1.3, 1.7), (-1.3, 0.4, 0))if w] if not rough() else []
    dome = lathe(cap, [(0, 0.3), (3.6, 0), (4.8, 0.5), (4.4, 2.2), (3.0, 3.7), (1.2, 4.4), (0, 4.5)], (0, 4.7, 0), sides=14, crease=70)
    return whole(lathe("cream", [(2.5, 0), (2.6, 0.5), (1.9, 3), (2.1, 5.2)], sides=12, crease=80), dome, dots, *face(0.85, lambda t, x, y: t.turn(5, -x * 22, 0).at(x, 2.9 + y, -2.1 + 0.22 * x * x)))


def cheese():
    """A wedge of moon."""
    wedge = slab("#FFCB3D", [(-4.4, 0), (4.4, 0), (4.4, 2.6), (-4.4, 6.8)], 5, (0, 0.2, 0), bevel=0.5)
    holes = [dot("#E89F1C", w, w, 0.1, 9).at(x, y, -2.5) for x, y, w in ((3.2, 1.4, 1.2), (-3.3, 5.2, 1.1), (1.6, 3.4, 0.8), (-3.6, 1.1, 0.9))] if not rough() else []
    return whole(wedge, holes, *face(0.95, on_front((-0.7, 2.6, -2.5))))


def cane(stripe="red"):
    """A candy stick with a hook."""
    line = [(0, y, 0) for y in np.linspace(0, 7.2, 7)] + [(1.7 - 1.7 * math.cos(a), 7.2 + 1.7 * math.sin(a), 0) for a in np.linspace(0, math.pi, 6)[1:]]
    made = rod(mix(stripe, "white", 0.5) if rough() else "white", line, 1.5, 8)
    if not rough():
        x, y, _ = made.points[made.faces].mean(1).T
        bend = np.arctan2(y - 7.2, 1.7 - x) % (2 * math.pi) / math.pi * 5  # pieces of the hook; six stand below it
        bands = np.where((y > 7.1) | (x > 1.7), 6 + np.minimum(bend, 4.9), y / 1.2).astype(int) % 2 == 1
        other = made.copy()
        made.faces, made.coats, other.faces, other.coats = made.faces[~bands], made.coats[~bands], other.faces[bands], other.coats[bands]
        other.colours[:] = rgb(stripe)
        made = whole(made, other)
    return made


def grown(build, size):
    """A toy from the nursery as large as a house, and as round as one."""
    big, small = solid.BIG, solid.SMALL
    solid.BIG, solid.SMALL = big / size, 1.6 / size
    made = build().scale(size)
    solid.BIG, solid.SMALL = big, small
    return made


# Flat things on the blanket, over which the ship flies.

def cookie():
    return whole(lathe("#E2A764", [(2.4, 0), (2.5, 0.3), (2.1, 0.6), (0, 0.7)], sides=18), *([] if rough() else [ball("#7A4A2E", (0.7, 0.4, 0.7), (x, 0.65, z), sides=5) for x, z in ((0.9, 0.5), (-1, 0.7), (0.1, -1.2), (-0.9, -0.8), (1.3, -0.7))]))


def pillow():
    """The game colours it."""
    return ball("white", (4.4, 1.4, 4.4), (0, 0.3, 0), sides=16)


def button(colour="#FFE08A"):
    return whole(lathe(colour, [(1.9, 0), (2.0, 0.3), (1.7, 0.6), (1.2, 0.45), (0, 0.45)], sides=18), *([] if rough() else [ball("#B98A3C", (0.5, 0.2, 0.5), (x, 0.48, z), sides=5) for x in (-0.4, 0.4) for z in (-0.4, 0.4)]))


def balloon(colour="pink"):
    """Rides high in the air: the ship flies below."""
    size, middle = (8, 9, 8), (0, 19, 0)
    body = orb(colour, size, middle)
    if not rough():
        body.colours[np.floor(np.arctan2(body.points[:, 0], body.points[:, 2]) / math.tau * 8 + 8.5).astype(int) % 2 == 1] = rgb("cream")
    ropes = [] if rough() else [rod("white", [(1.3 * x, 12.6, 1.3 * z), (2.7 * x, 16, 2.7 * z)], 0.14, 4) for x in SIDES for z in SIDES]
    return whole(body, ropes, box("wood", (2.9, 2.2, 2.9), (0, 11.6, 0), bevel=0.5), *face(1.0, on_round(size, middle), "laugh"))


TOYS = {
    "lollipop": lollipop, "lollipop_blue": lambda: lollipop("#4BB4F0"), "lollipop_orange": lambda: lollipop("orange"), "gumdrop": gumdrop, "gumdrop_pink": lambda: gumdrop("#F76FA0"),
    "gumdrop_blue": lambda: gumdrop("#4E9BF0"), "cupcake": cupcake, "cupcake_mint": lambda: cupcake("#9BE8C4", "orange"), "donut": donut, "donut_choco": lambda: donut("#F2B36E", "#8A5A3C"), "donut_mint": lambda: donut("#F2B36E", "#7CDDB8"),
    "planet": planet, "planet_blue": lambda: planet("#3F97EE", "#8FD0FA", "laugh"), "planet_pink": lambda: planet("#F2719F", "#FFC2D8", "sleep"), "saturn": saturn, "saturn_mint": lambda: saturn("#47C78E", "#FFB37A"), "moon": moon,
    "popsicle": popsicle, "popsicle_lime": lambda: popsicle("#8AD65A", "#FFE26B"), "sundae": sundae, "star": star_spring, "star_pink": lambda: star_spring("#FF7FA8"), "tower": tower, "gate": gate, "rainbow": rainbow,
    "jelly": jelly, "jelly_green": lambda: jelly("#6DCF5E"), "mushroom": mushroom, "mushroom_violet": lambda: mushroom("#8B5CF0"), "cheese": cheese, "cane": cane, "cane_green": lambda: cane("#35B36B"),
    "rocket": lambda: grown(rocket, 6.4), "drum": lambda: grown(drum, 5.4), "rings": lambda: grown(rings, 5.4), "ball": lambda: grown(beach_ball, 5.6),
    "balloon": balloon, "balloon_blue": lambda: balloon("#4BB4F0"), "balloon_yellow": lambda: balloon("yellow"),
    "cookie": cookie, "pillow": pillow, "button": button,
}
