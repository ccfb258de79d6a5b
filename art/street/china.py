"""The Chinese town: swinging roofs in jade and gold, red columns, lanterns, blossom and bamboo."""
from parts import *

RED, GOLD, JADE, WALL, DEEP = "#E23B3B", "#FFC93A", "#2FA88A", "#FFE3C2", "#B92C36"


def roof(colour, wide, deep, high, lift=0.5, top=0.34, trim=GOLD, steps=6):
    """A tiled roof that swings up at its corners; its foot is at y 0, its middle at the origin."""
    def surface(x, z):
        out = max(abs(x), abs(z))
        return high * (1 - min(1, max(0, (out - top) / (1 - top))) ** 0.62) + lift * (abs(x) * abs(z)) ** 3
    shell = sheet(colour, surface, wide, deep, steps, 0.16)
    horns = [ball(trim, (0.42, 0.42, 0.42), (sx * wide / 2, lift + 0.06, sz * deep / 2), sides=6) for sx in SIDES for sz in SIDES]
    ribs = [rod(trim, [(sx * wide / 2 * t, surface(t, t) + 0.04, sz * deep / 2 * t) for t in (top, (1 + 2 * top) / 3, (2 + top) / 3, 1)], 0.2, 4) for sx in SIDES for sz in SIDES]
    return whole(shell, horns, ribs)


def lattice(x, y, wide, high, z=0.0, frame=RED, light="#FFF0B8"):
    """A window of wooden bars with light behind."""
    bars = [tile(frame, (0.09, high, 0.06), (x + wide * (i / 3 - 0.5) , y, z - 0.08)) for i in range(1, 3)] + [tile(frame, (wide, 0.09, 0.06), (x, y + high * (i / 3 - 0.5), z - 0.08)) for i in range(1, 3)]
    return whole(tile(frame, (wide + 0.26, high + 0.26, 0.1), (x, y, z)), tile(light, (wide, high, 0.03), (x, y, z - 0.09)), bars)


def lantern(size=1.0, colour=RED):
    """Hangs from its top at the origin."""
    profile = [(0, -1.2), (0.26, -1.18, GOLD), (0.3, -1.05, GOLD), (0.52, -0.85), (0.62, -0.6), (0.52, -0.34), (0.3, -0.15, GOLD), (0.26, 0, GOLD), (0, 0.02, GOLD)]
    return whole(lathe(colour, profile, sides=9, crease=70), rod(GOLD, [(0, -1.2, 0), (0, -1.75, 0, 0.2)], 0.08, 4)).scale(size)


def column(x, high, z=0.0, wide=0.5, colour=RED):
    return whole(post(colour, wide, high, (x, 0, z), sides=8), post("grey", wide * 1.5, 0.3, (x, 0, z), sides=8))


def tea_house():
    """Wide and low, with a veranda under two lanterns."""
    return whole(box("grey", (9.2, 0.7, 7.2), (0, 0.2, 2.9), bevel=0.12), body(WALL, 8, 4.0, 5, low=0.88).at(0, 0.5, 1.0), roof(JADE, 10.6, 8.6, 2.3, 0.7).at(0, 4.3, 3.0), [column(x, 4.2, -0.4) for x in (-3.9, -1.4, 1.4, 3.9)],
                 box(DEEP, (8.4, 0.42, 0.3), (0, 4.05, -0.4), bevel=0.08), lattice(-2.7, 2.4, 1.7, 1.7, 1.0), lattice(2.7, 2.4, 1.7, 1.7, 1.0), flat(RED, translate(rectangle(-0.95, 0.5, 0.95, 3.1), 0), 0.14, (0, 0, 1.0)), tile(GOLD, (0.08, 2.5, 0.05), (0, 1.8, 0.84)),
                 [ball(GOLD, 0.2, (s * 0.3, 1.75, 0.8), sides=6) for s in SIDES], lantern(0.9).at(-2.65, 4.0, -0.4), lantern(0.9).at(2.65, 4.0, -0.4), ball(GOLD, 0.9, (0, 6.9, 3.0), sides=8))


def pagoda(floors=4, colour=JADE, wall=RED):
    """A tower whose roofs get smaller and smaller."""
    parts, y = [box("grey", (5.8, 0.8, 5.8), (0, 0.2, 2.6), bevel=0.14)], 0.5
    for i in range(floors):
        size = 4.4 - 0.62 * i
        parts += [body(WALL if i % 2 else wall, size, 2.1, size, low=0.9).at(0, y, 2.6 - size / 2), roof(colour, size + 2.3, size + 2.3, 1.25, 0.5, (size - 0.9) / (size + 2.3), steps=5).at(0, y + 2.0, 2.6)]
        parts += [lattice(0, y + 1.15, size * 0.36, 1.05, 2.6 - size / 2, GOLD if not i % 2 else RED), lattice(0, y + 1.15, size * 0.36, 1.05, -size / 2, GOLD if not i % 2 else RED).turn(0, 90, 0).at(0, 0, 2.6), lattice(0, y + 1.15, size * 0.36, 1.05, -size / 2, GOLD if not i % 2 else RED).turn(0, -90, 0).at(0, 0, 2.6)]
        y += 2.95
    return whole(*parts, lathe(GOLD, [(0.5, 0), (0.2, 0.3), (0.42, 0.7), (0.16, 1.1), (0.3, 1.4), (0, 2.4)], (0, y + 0.2, 2.6), sides=8, crease=80))


def shop(colour, tiles, sign, ware):
    """Two floors, a hanging sign, and what it sells in front."""
    board = whole(rod(DEEP, [(3.0, 4.6, 0), (3.0, 4.6, -1.5)], 0.12, 4), box(sign, (0.1, 1.9, 1.0), (3.0, 3.5, -1.0), bevel=0.04), *(ball(GOLD, (0.1, 0.3, 0.42), (x, 4.0 - 0.5 * i, -1.0), sides=6) for x in (2.93, 3.07) for i in range(3)))
    return whole(body(colour, 6.8, 7.0, 5.4), plinth("grey", 6.8, 5.4), roof(tiles, 9.0, 2.8, 0.9, 0.35, 0.2, steps=5).at(0, 3.6, -0.2), roof(tiles, 9.0, 7.6, 2.1, 0.7).at(0, 7.2, 2.7), [column(x, 3.7, -0.5, 0.42) for x in (-3.2, 3.2)],
                 lattice(-1.9, 5.7, 1.5, 1.4), lattice(1.9, 5.7, 1.5, 1.4), lattice(0, 5.7, 1.2, 1.4), shop_window(-1.2, 1.8, 3.2, 1.9, DEEP, ware), door(2.0, 1.2, 2.5, DEEP, GOLD), board, lantern(0.75).at(-2.2, 3.5, -0.9), lantern(0.75).at(0.6, 3.5, -0.9))


def moon_gate():
    """A white garden wall with a round gate, blossom behind it."""
    wall = rectangle(-5.2, 0, 5.2, 3.4).difference(Point(0, 1.75).buffer(1.62, 5)).difference(rectangle(-0.9, -1, 0.9, 0.6))
    rim = [(1.62 * math.cos(a), 1.75 + 1.62 * math.sin(a), 0) for a in (math.radians(-43 + 266 * i / 14) for i in range(15))]
    cap = [box(JADE, (10.8, 0.28, 1.3), (0, 3.5, 0.3), bevel=0.1), box(JADE, (10.8, 0.26, 0.6), (0, 3.74, 0.3), bevel=0.1)]
    return whole(flat("#FFF6EC", wall, 0.5, (0, 0, 0.5), bevel=0.03), box("#FFF6EC", (3.5, 3.3, 0.1), (-3.5, 1.7, 0.6), bevel=0.02), box("#FFF6EC", (3.5, 3.3, 0.1), (3.5, 1.7, 0.6), bevel=0.02), rod(RED, rim, 0.34, 6), cap, blossom(1.15).at(-2.9, 0, 2.6), bamboo().at(3.2, 0, 2.4),
                 [flat(GOLD, disc(0.55, x, 1.9), 0.1, (0, 0, 0.0)) for x in (-3.6, 3.6)], [flat(JADE, disc(0.38, x, 1.9), 0.08, (0, 0, -0.08)) for x in (-3.6, 3.6)])


def drum_tower():
    """A thick red gate house with a great drum."""
    drum = whole(lathe(RED, [(0, 0), (1.1, 0, "cream"), (1.25, 0.1, GOLD), (1.4, 0.9), (1.25, 1.7, GOLD), (1.1, 1.8, "cream"), (0, 1.8, "cream")], sides=14), []).turn(90, 0, 0)
    return whole(body("#D97B5E", 8.2, 4.4, 6), plinth("grey", 8.2, 6, 0.7), flat("#8E3B34", arch(2.6, 3.4), 0.1, (0, 0, 0)), box("#F0A57F", (8.8, 0.5, 6.6), (0, 4.7, 3), bevel=0.14), [box("#F0A57F", (0.9, 0.7, 0.6), (-3.7 + 1.85 * i, 5.2, 0), bevel=0.1) for i in range(5)],
                 [column(x, 3.0, z, 0.4).at(0, 4.9, 0) for x in (-3.0, 3.0) for z in (0.8, 5.2)], drum.at(0, 6.6, 2.0), box(DEEP, (1.6, 0.5, 1.8), (0, 5.1, 2.8), bevel=0.1), roof(GOLD, 9.4, 8.0, 2.2, 0.7, trim=RED).at(0, 7.9, 3), ball(RED, 0.8, (0, 10.4, 3), sides=8))


def blossom(size=1.0, leaf="#FFB4CB", low="#FF8FB1"):
    trunk = rod("#7A4A3A", [(0, 0, 0, 0.6), (0.1, 1.1, 0, 0.44), (-0.15, 2.1, 0, 0.36), (0.35, 3.1, 0, 0.26)], 0.4, 6)
    crown = [ball(leaf if i % 2 else low, (w, w * 0.7, w), (x, y, z), (0, 40 * i, 0), 8) for i, (x, y, z, w) in enumerate(((0.3, 3.9, 0, 2.3), (-1.1, 3.1, 0.2, 1.8), (1.5, 3.2, -0.2, 1.7), (0, 3.0, -0.9, 1.6), (-0.5, 4.4, 0.3, 1.4)))]
    return whole(trunk, whole(*crown).shaded(0.8, 1.05)).scale(size)


def bamboo():
    stems = []
    for i, (x, z, high) in enumerate(((-0.7, 0.1, 5.2), (0, -0.3, 6.2), (0.6, 0.2, 4.6), (0.25, 0.6, 5.6), (-0.35, 0.5, 4.0))):
        lean = 0.25 * (-1) ** i
        stems.append(rod("#7CC35A" if i % 2 else "#5FB04E", [(x, 0, z), (x + lean * 0.3, high / 2, z), (x + lean, high, z)], 0.24, 5))
        stems += [ball("#4FA85A" if k % 2 else "#7CCB62", (1.3, 0.14, 0.4), (x + lean * t + 0.5 * (-1) ** k, high * t, z), (0, 60 * k, 22 * (-1) ** k), 5) for k, t in enumerate((0.55, 0.72, 0.86, 0.99))]
    return whole(*stems).shaded(0.8, 1)


def lion():
    """A round stone lion that laughs, on its pillar."""
    mane = [ball("#E9B872", 0.36, (0.62 * math.cos(a), 2.0 + 0.62 * math.sin(a), -0.1), sides=6) for a in (math.tau * i / 9 for i in range(9))]
    return whole(box(RED, (1.4, 0.9, 1.4), (0, 0.45, 0), bevel=0.12), box(GOLD, (1.5, 0.16, 1.5), (0, 0.9, 0), bevel=0.05), ball("#FFD79A", (1.1, 1.3, 1.1), (0, 1.4, 0.2), sides=9), mane, ball("#FFD79A", 1.1, (0, 2.0, -0.25), sides=9),
                 [ball("#FFD79A", (0.4, 0.3, 0.5), (s * 0.35, 1.05, -0.4), sides=6) for s in SIDES], eyes_small(0.24, 2.1, -0.74, 0.15), ball("ink", (0.2, 0.14, 0.1), (0, 1.93, -0.82), sides=6), smile(1.78, -0.76, 0.2, 0.1, width=0.06))


def eyes_small(apart, y, z, size=0.07):
    return whole(*(ball("#1E1414", size, (s * apart, y, z), sides=6).coat(GLOSS) for s in SIDES), *(ball("cheek", (size * 1.3, size * 0.8, size * 0.5), (s * apart * 1.9, y - size, z + 0.03), sides=6) for s in SIDES))


def panda_statue():
    """A panda that sits and chews bamboo."""
    return whole(ball("white", (1.9, 1.9, 1.7), (0, 0.95, 0), sides=10), ball("white", (1.6, 1.4, 1.4), (0, 2.3, -0.1), sides=10), [ball("ink", 0.55, (s * 0.6, 2.95, 0), sides=7) for s in SIDES], [ball("ink", (0.44, 0.54, 0.2), (s * 0.33, 2.35, -0.7), (0, 0, s * 24), 8) for s in SIDES],
                 eyes_small(0.31, 2.38, -0.84, 0.17), ball("ink", (0.24, 0.16, 0.14), (0, 2.12, -0.84), sides=6), [ball("ink", (0.6, 0.6, 0.9), (s * 0.72, 0.35, -0.7), sides=8) for s in SIDES], [rod("ink", [(s * 0.8, 1.5, -0.1), (s * 0.65, 1.2, -0.85)], 0.5, 6) for s in SIDES],
                 rod("#7CC35A", [(-0.9, 0.9, -1.05), (0.9, 1.75, -1.05)], 0.2, 5), ball("#4FA85A", (0.7, 0.1, 0.3), (0.95, 1.95, -1.05), (0, 0, 30), 5))


def lamp():
    return whole(post("grey", 0.8, 0.4, sides=8), rod(RED, [(0, 0.3, 0), (0, 4.9, 0)], 0.24, 6), rod(RED, [(0, 4.7, 0.3), (0, 4.9, -0.7), (0, 5.15, -1.3)], 0.16, 5), ball(GOLD, 0.36, (0, 5.0, 0), sides=6), lantern(1.15).at(0, 4.9, -1.1))


def lanterns():
    """Lanterns over the street."""
    return hung(DEEP, lambda i: lantern(0.95 if i % 2 else 1.3, RED if i % 2 else "#FF7A3C"), 7)


def pinwheel():
    """A paper windmill on a pole, as high as a house."""
    colours = (RED, GOLD, "pink", JADE, "#FF7A3C", "sky")
    hub = 10.5
    blades = [slab(colours[i], soft([(0, 0), (1.2, 3.9), (2.5, 2.6)], 0.12, 1), 0.2, (0, 0, -0.1 * (i % 2)), bevel=0.05).turn(0, 0, 60 * i).at(0, hub, -0.5) for i in range(6)]
    return {"pinwheel": whole(post("grey", 2.2, 0.7, sides=9), rod(DEEP, [(0, 0.4, 0), (0, hub, 0)], 0.5, 7)), "pinwheel_wheel": (whole(*blades, ball(GOLD, 1.1, (0, hub, -0.7), sides=9)), (0, hub, -0.5), "pinwheel")}


def gate():
    """A gate of honour with three roofs: here the town ends."""
    posts = [column(x, 12.2 if abs(x) < 7 else 9.6, 0, 0.95) for x in (-8.9, -6.1, 6.1, 8.9)]
    beams = [box(RED, (13.4, 0.8, 0.9), (0, 11.4, 0), bevel=0.15), box(JADE, (12.4, 1.1, 0.7), (0, 12.3, 0), bevel=0.12), *(box(RED, (3.6, 0.7, 0.8), (s * 7.5, 8.9, 0), bevel=0.12) for s in SIDES)]
    sign = [box(DEEP, (3.6, 1.6, 0.5), (0, 12.2, -0.4), bevel=0.12), *(flat(GOLD, disc(0.45, x, 12.2), 0.12, (0, 0, -0.62)) for x in (-1.1, 0, 1.1))]
    return whole(*posts, *beams, *sign, *(flat(GOLD, disc(0.32, x, 12.3), 0.1, (0, 0, -0.34)) for x in (-5.2, -4.1, -3.0, 3.0, 4.1, 5.2)), roof(JADE, 14.6, 3.6, 1.7, 0.8).at(0, 12.9, 0), *(roof(JADE, 5.2, 3.2, 1.3, 0.6).at(s * 8.1, 9.5, 0) for s in SIDES), *(lantern(1.1).at(s * 5.0, 11.0, 0) for s in SIDES), ball(GOLD, 1.0, (0, 15.0, 0), sides=8))


def arch_piece():
    """Part of a long covered way: red posts, a beam, a small roof and two lanterns."""
    return whole(*(column(s * 6.0, 11.2, 0, 0.5) for s in SIDES), box(RED, (13.2, 0.5, 0.5), (0, 11.3, 0), bevel=0.1), *(rod(GOLD, [(s * 6.0, 9.6, 0), (s * 4.6, 11.1, 0)], 0.24, 4) for s in SIDES), roof(JADE, 13.8, 4.2, 0.9, 0.4, steps=4).at(0, 11.6, 0), *(lantern(0.9).at(s * 5.0, 11.1, 0) for s in SIDES))


def medallion():
    """A flower of stone in the paving."""
    petals = [painted((RED, "#FF7A3C")[i % 2], soft([(0, 1.0), (0.85, 2.3), (0, 3.9), (-0.85, 2.3)], 0.2, 2), turn=36 * i, raised=0.03) for i in range(10)]
    return whole(painted(GOLD, disc(4.3, corners=6)), painted("#FFE9BE", disc(4.0, corners=6), raised=0.022), *petals, painted(GOLD, disc(1.1, corners=4), raised=0.04), painted(RED, disc(0.65, corners=4), raised=0.05))


def koi():
    """Two fish in the paving."""
    def fish(colour, spot):
        return whole(painted(colour, soft([(0, 2.0), (0.75, 0.9), (0.45, -1.0), (1.0, -2.1), (0, -1.6), (-1.0, -2.1), (-0.45, -1.0), (-0.75, 0.9)], 0.2, 2), raised=0.035), painted(spot, disc(0.42), (0.1, 0, 0.6), raised=0.045), painted(spot, disc(0.28), (-0.1, 0, -0.5), raised=0.045), *(painted("ink", disc(0.1), (s * 0.3, 0, 1.4), raised=0.05) for s in SIDES))
    return whole(painted("white", disc(3.9, corners=6)), painted("#7FD3E6", disc(3.6, corners=6), raised=0.022), fish("#FF7A3C", "white").turn(0, 30, 0).at(-1.5, 0, 0.2), fish("white", RED).turn(0, 210, 0).at(1.5, 0, -0.2))


def umbrellas():
    """A stall under three paper umbrellas."""
    spots = ((-1.2, 3.0, "pink", 2.4), (0.9, 3.4, GOLD, 2.6), (2.4, 2.6, "sky", 1.9))
    tops = [whole(lathe(c, [(w / 2, 0), (w / 4, 0.42), (0.12, 0.62), (0, 0.8, DEEP)], sides=10, crease=80), rod("wood", [(0, -y + 0.4, 0), (0, 0.6, 0)], 0.09, 4), *(ball("white", (0.3, 0.08, 0.3), (w * 0.3 * math.cos(a), 0.3, w * 0.3 * math.sin(a)), sides=5) for a in (0.6, 2.2, 3.8, 5.4))).at(x, y, 0.4) for x, y, c, w in spots]
    return whole(box(RED, (4.0, 1.0, 1.2), (0.4, 0.6, 0.2), bevel=0.12), box("wood", (4.3, 0.14, 1.5), (0.4, 1.15, 0.2), bevel=0.05), *tops, *(ball(c, 0.42, (-1.1 + 0.6 * i, 1.42, 0), sides=7) for i, c in enumerate(("orange", "red", "orange", "yellow", "red", "orange"))))


def dragon():
    """A dancing dragon that winds along the pavement on its sticks."""
    line = [(-4.6 + 0.66 * i, 2.5 + 0.6 * math.sin(i * 0.95), 0.25 * math.cos(i * 0.95)) for i in range(14)]
    length = [rod(RED, [(*p, 1.05 - 0.05 * abs(i - 6)) for i, p in enumerate(line)], 1.0, 8), *(ball(GOLD, (0.2, 0.5, 0.3), (p[0], p[1] + 0.56, p[2]), sides=5) for p in line[1:-1])]
    head = whole(ball(RED, (1.5, 1.3, 1.5), sides=10), ball(GOLD, (1.2, 0.7, 0.9), (0, -0.25, -0.8), sides=8), [whole(ball("white", (0.46, 0.52, 0.46), (s * 0.32, 0.38, -0.5), sides=10), ball("#1E1414", (0.26, 0.32, 0.2), (s * 0.32, 0.38, -0.66), sides=8).coat(GLOSS)) for s in SIDES], [rod(GOLD, [(s * 0.4, 0.5, 0.1, 0.22), (s * 0.7, 1.2, 0.4, 0.1)], 0.2, 5) for s in SIDES], [ball("cream", (0.7, 0.5, 0.3), (s * 0.75, -0.1, 0.1), sides=6) for s in SIDES], smile(-0.25, -1.2, 0.36, 0.12, "ink")).turn(0, 50, 0).at(5.0, 2.9, 0)
    sticks = [rod("wood", [(line[i][0], 0, line[i][2]), line[i]], 0.12, 4) for i in (1, 4, 7, 10, 13)]
    return whole(length, head, sticks, ball(GOLD, (1.0, 0.5, 0.3), (-4.9, 2.5, 0), (0, 0, 30), 6))


def stone_fence():
    return whole(*(post("#F6EDE4", 0.36, 1.1, (-2.4 + 1.6 * i, 0, 0), sides=6) for i in range(4)), *(ball(RED, 0.4, (-2.4 + 1.6 * i, 1.2, 0), sides=6) for i in range(4)), box("#F6EDE4", (4.8, 0.2, 0.18), (0, 0.85, 0), bevel=0.05), box("#F6EDE4", (4.8, 0.3, 0.14), (0, 0.35, 0), bevel=0.05))


def lotus_pond():
    pads = [whole(ball("#4FB477", (0.9, 0.08, 0.9), (x, 0.22, z), sides=8), *([ball("pink" if k else "rose", (0.2, 0.5, 0.14), (x + 0.16 * math.cos(a), 0.45, z + 0.16 * math.sin(a)), (20 * math.sin(a), 0, -20 * math.cos(a)), 5) for k, a in enumerate((0, 1.26, 2.5, 3.77, 5.0))] if i % 2 else [])) for i, (x, z) in enumerate(((-1.3, 0.1), (-0.3, -0.5), (0.8, 0.4), (1.6, -0.3)))]
    return whole(lathe("grey", [(1, 0), (1.02, 0.24), (0.92, 0.3), (0.9, 0.2, "#5CC3D8"), (0, 0.2, "#5CC3D8")], sides=14).scale(2.6, 1, 1.3), *pads)


THINGS = {
    "tea_house": tea_house, "pagoda": pagoda, "pagoda_gold": lambda: pagoda(3, "#F2A63B", "#C94B4B"), "shop_red": lambda: shop("#F08A6A", JADE, RED, ("cream", "wood", "cream", "green", "wood")), "shop_gold": lambda: shop("#FFD98A", "#3D7EC9", JADE, ("red", "yellow", "red", "pink", "orange")),
    "shop_jade": lambda: shop("#A9DCC3", "#E0574F", "#3D7EC9", ("sky", "white", "blue", "white", "sky")), "moon_gate": moon_gate, "drum_tower": drum_tower, "blossom": near_tree(blossom), "blossom_white": lambda: blossom(0.9, "#FFF1F4", "#FFD3DF"), "bamboo": bamboo, "lion": at_kerb(lion), "panda": panda_statue, "lamp": at_kerb(lamp), "gate": gate, "side_street": lambda: side_street("#DFC3A8", "#E8604A"), "hill": lambda: hill("#86CDA6", "pink"), "arch": arch_piece, "crossing": lambda: crossing("#FFE9BE"), "medallion": medallion, "koi": koi,
    "umbrellas": umbrellas, "dragon": dragon, "fence": at_kerb(stone_fence), "lotus": lambda: rounder(lotus_pond, big=1, sides=28), "flowers": at_kerb(flowers, ("red", GOLD, "pink"), 2.2, RED),
}


def make():
    write_both("models/runner/china.glb", lambda: {name: build() for name, build in THINGS.items()} | pinwheel() | {"lanterns": masts(RED, GOLD), "lanterns_line": (*lanterns(), "lanterns")})
