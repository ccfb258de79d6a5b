"""What lies, stands and runs about on the lanes: hurdles to jump over, bars to slide under, and comic folk. A lane is 2.6 wide."""
from china import GOLD, JADE, RED, lantern
from italy import LEAF, OCHRE, STONE, TILE
from normal import star
from parts import *


# To jump over: about one metre high.

def boards():
    """Striped boards of a building site."""
    stripes = [slab("cream" if i % 2 else "red", [(-0.28, -0.17), (0.0, -0.17), (0.28, 0.17), (0.0, 0.17)], 0.14, (-0.9 + 0.3 * i, y, -0.02), bevel=0.02) for y in (0.45, 0.9) for i in range(7)]
    return whole(*stripes, *(box("yellow", (0.16, 1.1, 0.5), (s * 0.95, 0.55, 0.05), bevel=0.05) for s in SIDES), *(ball("orange", 0.26, (s * 0.95, 1.2, 0), sides=7).coat(GLOW) for s in SIDES))


def toy_blocks():
    """A row of building blocks that somebody forgot."""
    parts = [box(c, (0.72, 0.72, 0.72), (x, 0.36, 0), (0, lean, 0), 0.1) for c, x, lean in (("blue", -0.72, 8), ("yellow", 0.04, -6), ("green", 0.78, 10))]
    return whole(*parts, box("pink", (0.5, 0.5, 0.5), (0.4, 0.96, 0), (0, 30, 0), 0.08), flat("cream", star(0.22), 0.08, (-0.72, 0.36, -0.36)), flat("cream", disc(0.2, 0.04, 0.36), 0.08, (0, 0, -0.36)))


def low_fence():
    """Red lacquer with golden knobs."""
    return whole(*(post(RED, 0.24, 0.95, (x, 0, 0), sides=7) for x in (-1.0, 0, 1.0)), *(ball(GOLD, 0.3, (x, 1.05, 0), sides=7) for x in (-1.0, 0, 1.0)), *(box(RED, (2.1, 0.14, 0.14), (0, y, 0), bevel=0.04) for y in (0.3, 0.8)),
                 *(box(JADE, (0.1, 0.44, 0.1), (x, 0.55, 0), bevel=0.02) for x in (-0.75, -0.5, -0.25, 0.25, 0.5, 0.75)))


def drums():
    """Three little drums."""
    one = lathe(RED, [(0, 0, "cream"), (0.3, 0, "cream"), (0.36, 0.08, GOLD), (0.42, 0.42), (0.36, 0.78, GOLD), (0.3, 0.86, "cream"), (0, 0.86, "cream")], sides=12)
    return whole(*(one.copy().at(x, 0, 0) for x in (-0.76, 0.0, 0.76)), rod("wood", [(-0.5, 0.93, -0.2), (0.35, 0.97, 0.1)], 0.08, 5), rod("wood", [(-0.2, 0.93, 0.2), (0.6, 0.97, -0.1)], 0.08, 5))


def crates():
    """Crates of oranges and lemons."""
    crate = [whole(box("wood", (1.0, 0.5, 0.8), (x, 0.25, 0), bevel=0.05), tile("#C98F55", (0.9, 0.08, 0.03), (x, 0.2, -0.4)), tile("#C98F55", (0.9, 0.08, 0.03), (x, 0.36, -0.4)), *(ball(c, 0.32, (x - 0.3 + 0.3 * (i % 3), 0.58, -0.18 + 0.36 * (i // 3)), sides=6) for i in range(6))) for x, c in ((-0.54, "orange"), (0.54, "yellow"))]
    return whole(*crate, ball(LEAF, (0.3, 0.06, 0.16), (-0.5, 0.78, 0), (0, 30, 15), 5))


def melons():
    """A heap of melons."""
    def melon(x, y, z, size):
        fruit = ball("#4FB464", (size * 1.2, size, size), (0, 0, 0), sides=10)
        around = np.floor((np.arctan2(fruit.points[:, 1], fruit.points[:, 2]) / math.tau + 0.5) * 10 + 0.01).astype(int) % 2
        fruit.colours[around == 1] = rgb("#2F8F5B")
        return fruit.at(x, y, z)
    half = whole(ball("#2F8F5B", (0.7, 0.7, 0.4), sides=9), ball("red", (0.6, 0.6, 0.2), (0, 0, -0.14), sides=9), *(ball("ink", 0.06, (x, y, -0.25), sides=4) for x, y in ((0.1, 0.12), (-0.13, 0.05), (0.04, -0.14)))).at(0.1, 0.98, -0.25)
    return whole(melon(-0.72, 0.34, 0, 0.68), melon(0.06, 0.34, -0.05, 0.68), melon(0.8, 0.34, 0.05, 0.66), half)


# To slide under: free up to 1.5, too high to jump.

def works_bar():
    """A beam on two poles, with an arrow that points down."""
    beam = [box("yellow", (2.24, 0.6, 0.4), (0, 1.95, 0))] if rough() else [slab("ink" if i % 2 else "yellow", [(-0.32, -0.3), (0.02, -0.3), (0.32, 0.3), (-0.02, 0.3)], 0.4, (-0.96 + 0.32 * i, 1.95, 0), bevel=0.03) for i in range(7)]
    arrow = soft([(0, -0.62), (0.62, 0.05), (0.26, 0.05), (0.26, 0.6), (-0.26, 0.6), (-0.26, 0.05), (-0.62, 0.05)], 0.06, 1)
    return whole(*beam, *(rod("blue", [(s * 1.15, 0, 0), (s * 1.15, 4.0, 0)], 0.18, 6) for s in SIDES), box("blue", (2.1, 1.6, 0.2), (0, 3.1, 0), bevel=0.08), flat("cream", arrow, 0.1, (0, 3.1, -0.1)), *(ball("orange", 0.3, (s * 1.15, 4.1, 0), sides=7).coat(GLOW) for s in SIDES))


def lantern_bar():
    """A little red gate with a curtain of silk and lanterns."""
    cloth = [box(GOLD if i % 2 else RED, (0.3, 1.4, 0.1), (-0.9 + 0.3 * i, 2.35, 0.03 * (-1) ** i), bevel=0.04) for i in range(7)]
    top = sheet(JADE, lambda x, z: 0.5 * (1 - abs(z)) + 0.35 * x ** 4, 3.0, 1.1, 4, 0.12).at(0, 3.35, 0)
    return whole(*(post(RED, 0.24, 3.4, (s * 1.14, 0, 0), sides=7) for s in SIDES), box(RED, (2.5, 0.24, 0.3), (0, 3.15, 0), bevel=0.07), *cloth, top, *(ball(GOLD, 0.16, (-0.9 + 0.3 * i, 1.6, 0), sides=5) for i in range(7)), lantern(0.62).at(-1.14, 3.0, -0.35), lantern(0.62).at(1.14, 3.0, -0.35))


def washing_bar():
    """Big sheets on a low line."""
    sheets = [slab(c, soft([(x - 0.5, 1.55), (x + 0.5, 1.58), (x + 0.5, 3.4), (x - 0.5, 3.4)], 0.06, 1), 0.1, (0, 0, 0.04 * (-1) ** i), bevel=0.03) for i, (x, c) in enumerate(((-0.52, "white"), (0.52, "rose")))]
    hearts = [tile("red", (1.0, 0.16, 0.02), (-0.52, y, -0.1)) for y in (1.9, 2.3, 2.7, 3.1)]
    return whole(*sheets, *hearts, *(post(OCHRE, 0.2, 3.7, (s * 1.14, 0, 0), sides=6) for s in SIDES), rod("white", [(-1.14, 3.45, 0), (1.14, 3.45, 0)], 0.07, 4), *(box("wood", (0.08, 0.26, 0.16), (x, 3.42, 0), bevel=0.02) for x in (-0.95, -0.1, 0.1, 0.95)))


def crayon_bar():
    """A giant crayon on two towers of blocks, under a banner."""
    towers = [box(c, (0.5, 0.5, 0.5), (s * 1.12, 0.25 + 0.5 * i, 0), (0, 9 * (-1) ** i, 0), 0.07) for s in SIDES for i, c in enumerate(("red", "yellow", "blue"))]
    crayon = whole(post("green", 0.62, 2.0, (-1.15, 1.9, 0), (0, 0, -90), sides=10), lathe("green", [(0.3, 0), (0.1, 0.42), (0, 0.45)], (0.84, 1.9, 0), (0, 0, -90), 10), post("cream", 0.64, 0.5, (-0.4, 1.9, 0), (0, 0, -90), sides=10))
    banner = [slab(c, soft([(-0.22, 0), (0.22, 0), (0.22, -0.9), (0, -1.15), (-0.22, -0.9)], 0.03, 1), 0.07, (-0.88 + 0.44 * i, 3.6, 0), bevel=0.02) for i, c in enumerate(("pink", "sky", "yellow", "mint", "violet"))]
    return whole(*towers, crayon, *banner, *(rod("white", [(s * 1.12, 1.5, 0), (s * 1.12, 4.0, 0)], 0.16, 6) for s in SIDES), rod("white", [(-1.12, 3.62, 0), (1.12, 3.62, 0)], 0.1, 5), *(ball("red", 0.36, (s * 1.12, 4.1, 0), sides=8) for s in SIDES))


def bamboo_bar():
    """Bamboo poles with a scroll."""
    poles = [rod("#7CC35A", [(s * 1.12, 0, 0), (s * 1.12, 4.2, 0)], 0.24, 7) for s in SIDES] + [rod("#5FB04E", [(-1.35, y, 0), (1.35, y, 0)], 0.2, 6) for y in (1.75, 3.8)]
    scroll = [box("cream", (1.7, 1.7, 0.08), (0, 2.78, 0), bevel=0.03), *(rod(RED, [(-1.0, y, 0), (1.0, y, 0)], 0.2, 6) for y in (1.95, 3.62)), flat(RED, disc(0.5, 0, 2.8), 0.06, (0, 0, -0.05)), flat(GOLD, star(0.32), 0.06, (0, 2.8, -0.1))]
    leaves = [ball("#4FA85A", (0.9, 0.12, 0.3), (s * 1.3, y, 0), (0, 0, s * 28), 6) for s in SIDES for y in (2.4, 3.1, 4.1)]
    return whole(*poles, *scroll, *leaves)


def arbour_bar():
    """Grapes hang from a low arbour."""
    leaves = [ball("#5CB65F" if i % 2 else "#7CCB62", (0.95, 0.55, 0.8), (-0.9 + 0.45 * i, 3.5 + 0.12 * (i % 2), 0), (0, 50 * i, 0), 8) for i in range(5)]
    grapes = [ball("violet" if i % 2 else "#A6D86A", 0.36, (-0.84 + 0.56 * i + x, 1.7 + y, z), sides=7) for i in range(4) for x, y, z in ((0, 0, 0), (-0.12, 0.32, -0.08), (0.13, 0.36, 0.05), (-0.17, 0.68, 0.04), (0.16, 0.74, -0.07), (0, 1.05, -0.05), (0.02, 1.38, 0))]
    if rough():
        grapes = [ball("violet" if i % 2 else "#A6D86A", (0.6, 1.7, 0.5), (-0.84 + 0.56 * i, 2.35, 0), sides=6) for i in range(4)]
    return whole(*leaves, *grapes, *(post("white", 0.24, 3.6, (s * 1.14, 0, 0), sides=7) for s in SIDES), box("wood", (2.6, 0.16, 0.3), (0, 3.3, 0), bevel=0.05))


def cans():
    """Tin cans that hang from a line at the origin."""
    def can(colour, x, length):
        tin = lathe(colour, [(0, 0, "#DCE6F0"), (0.24, 0, "#DCE6F0"), (0.29, 0.05, "#DCE6F0"), (0.27, 0.12), (0.27, 0.66), (0.29, 0.73, "#DCE6F0"), (0.24, 0.78, "#DCE6F0"), (0, 0.78, "#DCE6F0")], sides=10)
        label = tile("cream", (0.26, 0.26, 0.02), (0, 0.39, -0.27), (0, 0, 45))
        return whole(whole(tin, label).at(0, -length, 0), rod("white", [(0, 0, 0), (0, 0.8 - length, 0)], 0.07, 4)).at(x, 0, 0)
    return whole(*(can(c, -0.81 + 0.54 * i, 1.55 - 0.3 * (i % 2)) for i, c in enumerate(("red", "yellow", "blue", "orange"))))


def cans_line():
    return whole(*(post("violet", 0.24, 3.2, (s * 1.14, 0, 0), sides=7) for s in SIDES), *(ball("yellow", 0.4, (s * 1.14, 3.3, 0), sides=8) for s in SIDES), rod("white", [(-1.14, 3.05, 0), (1.14, 3.05, 0)], 0.12, 5))


# To go round: as wide as a lane, too high for any jump.

def block_wall():
    """A castle of building blocks with a flag."""
    bricks = [box(c, (1.0, 0.95, 1.3), (x, 0.48 + 0.95 * y, 0), (0, (3, -4)[(x > 0) ^ (y % 2)], 0), 0.1) for y, row in enumerate((("red", "blue"), ("yellow", "green"), ("violet", "orange"))) for x, c in zip((-0.52, 0.52), row)]
    return whole(*bricks, flat("cream", star(0.32), 0.08, (-0.52, 0.48, -0.65)), flat("cream", disc(0.28, 0.52, 1.43), 0.08, (0, 0, -0.65)), lathe("pink", [(0.62, 0), (0.1, 1.1), (0, 1.15)], (0, 2.86, 0), sides=12), rod("white", [(0, 3.9, 0), (0, 4.7, 0)], 0.08, 4), box("yellow", (0.6, 0.36, 0.05), (0.32, 4.5, 0), bevel=0.02), eye(-0.3, 2.4, -0.66, 0.34), eye(0.3, 2.4, -0.66, 0.34), smile(2.1, -0.68, 0.2, 0.08, width=0.06))


def teapot():
    """A teapot as high as a door, on its stove."""
    pot = whole(ball("#3D7EC9", (1.9, 1.7, 1.7), (0, 1.9, 0), sides=14), ball("#3D7EC9", (1.0, 0.5, 1.0), (0, 2.75, 0), sides=12), ball(GOLD, 0.36, (0, 3.1, 0), sides=8), rod("#3D7EC9", [(0.7, 1.6, 0, 0.5), (1.05, 2.0, 0, 0.34), (1.15, 2.5, 0, 0.26)], 0.3, 8), rod(GOLD, [(-0.6, 2.5, 0), (-0.7, 3.3, 0), (0, 3.75, 0), (0.7, 3.3, 0), (0.6, 2.5, 0)], 0.16, 6))
    return whole(box(RED, (1.9, 0.9, 1.5), (0, 0.45, 0), bevel=0.14), box(GOLD, (2.0, 0.16, 1.6), (0, 0.95, 0), bevel=0.05), pot, eye(-0.3, 2.1, -0.76, 0.36), eye(0.3, 2.1, -0.76, 0.36), smile(1.75, -0.82, 0.22, 0.09, width=0.06))


def barrels():
    """Three barrels on each other, and a cheese on top."""
    one = lathe("#C98547", [(0, 0), (0.42, 0), (0.52, 0.3, "#D9975A"), (0.54, 0.6), (0.42, 1.2), (0, 1.2, "#E8B878")], sides=14, crease=80)
    hoops = [lathe("#7A5A48", [(r, 0), (r + 0.03, 0.05), (r, 0.1)], (0, y, 0), sides=14) for r, y in ((0.49, 0.2), (0.49, 0.88))]
    barrel = whole(one, *hoops)
    cheese = whole(lathe("yellow", [(0, 0), (0.6, 0), (0.66, 0.1), (0.66, 0.42), (0.6, 0.5), (0, 0.5)], sides=14), ball("orange", 0.16, (0.2, 0.5, -0.3), sides=6), ball("orange", 0.12, (-0.25, 0.5, 0.1), sides=6))
    return whole(barrel.copy().at(-0.53, 0, 0), barrel.copy().at(0.53, 0, 0), barrel.copy().at(0, 1.2, 0), cheese.at(0, 2.42, 0), eye(-0.16, 1.95, -0.5, 0.26), eye(0.16, 1.95, -0.5, 0.26), smile(1.7, -0.54, 0.14, 0.06, width=0.05))


def ramp(colour="wood", stripe="yellow"):
    """Six long, up to the roof of a bus at 3.0; its foot lies at the near end."""
    rise = math.degrees(math.atan2(3.0, 6))
    length = math.hypot(3.0, 6)
    deck = [box(colour if i % 2 else mix(colour, "cream", 0.35), (2.1, 0.2, length / 9), (0, 0.09 + 3.0 * (i + 0.5) / 9 - 0.1, 6 * (i + 0.5) / 9), (-rise, 0, 0), 0.05) for i in range(9)]
    arrows = [slab(stripe, soft([(-0.5, -0.3), (0, 0.1), (0.5, -0.3), (0.5, 0.05), (0, 0.45), (-0.5, 0.05)], 0.03, 1), 0.05, (0, 3.0 * t + 0.1, 6 * t), (90 - rise, 0, 0), 0.02) for t in (0.25, 0.5, 0.75)]
    sides = [slab(mix(colour, "brown", 0.4), [(-0.15, 0), (-6, 0), (-6, 2.85), (-5.9, 2.85)], 0.1, (s * 0.95, 0, 0), (0, 90, 0), 0.02) for s in SIDES]
    return whole(*deck, *arrows, *sides)


# Comic folk. Parts that move are hinged.

def bin_parts():
    can = whole(lathe("green", [(0, 0), (0.48, 0), (0.54, 0.1), (0.62, 1.1), (0.66, 1.12), (0.66, 1.24), (0.5, 1.24, "ink"), (0, 1.1, "ink")], sides=12), *(box(mix("green", "ink", 0.25), (0.07, 0.8, 0.05), (0.6 * math.sin(a), 0.6, -0.6 * math.cos(a)), (0, -math.degrees(a), 0), 0.02) for a in (math.tau * i / 8 for i in range(8))), eye(-0.2, 0.8, -0.54, 0.28), eye(0.2, 0.8, -0.54, 0.28), smile(0.52, -0.57, 0.16, 0.07, width=0.05))
    lid = whole(lathe("#58C46C", [(0, 1.22), (0.72, 1.24), (0.74, 1.32), (0.4, 1.5), (0, 1.55)], sides=12), rod("ink", [(-0.16, 1.52, 0), (-0.1, 1.68, 0), (0.1, 1.68, 0), (0.16, 1.52, 0)], 0.08, 5))
    junk = whole(ball("yellow", (0.3, 0.5, 0.3), (-0.15, 1.3, 0.1), (0, 0, 25), 6), ball("red", 0.32, (0.2, 1.32, -0.05), sides=7), slab("cream", soft([(-0.08, -0.3), (0.08, -0.3), (0.08, 0.3), (-0.08, 0.3)], 0.02, 1), 0.05, (0.05, 1.5, 0.12), (0, 0, -20), 0.01))
    return {"bin": can, "bin_lid": (lid, (0, 1.24, 0.66), "bin"), "bin_junk": (junk, (0, 0, 0), "bin")}


def manhole_parts():
    hole = whole(lathe("grey", [(0.74, 0), (0.95, 0), (0.95, 0.05), (0.74, 0.07)], sides=14), lathe("ink", [(0.76, 0.02), (0, 0.021)], sides=14))
    cover = whole(lathe("#8FA0B8", [(0, 0.05), (0.74, 0.05), (0.76, 0.1), (0.7, 0.14), (0, 0.15)], sides=14), *(box("#6F819C", (0.9, 0.04, 0.1), (0, 0.155, z), bevel=0.01) for z in (-0.3, 0, 0.3)))
    mole = whole(ball("#8A6A5C", (0.95, 1.2, 0.9), (0, 0.35, 0), sides=10), ball("rose", (0.36, 0.28, 0.3), (0, 0.52, -0.46), sides=7), eye(-0.2, 0.72, -0.34, 0.26), eye(0.2, 0.72, -0.34, 0.26), *(ball("rose", (0.34, 0.14, 0.36), (s * 0.5, 0.1, -0.42), sides=6) for s in SIDES),
                 lathe("yellow", [(0.52, 0.78), (0.5, 0.95), (0.3, 1.14), (0, 1.2)], sides=10, crease=80), ball("white", 0.2, (0, 1.0, -0.44), sides=10).coat(GLOW), smile(0.3, -0.45, 0.12, 0.06, width=0.05))
    return {"manhole": hole, "manhole_cover": (cover, (0, 0.06, 0.76), "manhole"), "mole": (mole, (0, 0, 0), "manhole")}


def beach_ball():
    """Six coloured slices."""
    slices, paints = ball("white", 1.3, sides=24), ("pink", "cream", "blue", "cream", "yellow", "cream")
    middle = slices.points[slices.faces].mean(1)
    piece = np.floor((np.arctan2(middle[:, 0], middle[:, 2]) / math.tau + 0.5) * 6 - 1e-6).astype(int) % 6
    apart = Solid(slices.points[slices.faces].reshape(-1, 3), slices.normals[slices.faces].reshape(-1, 3), np.arange(len(slices.faces) * 3).reshape(-1, 3))
    apart.colours = np.repeat(np.array([rgb(paints[p]) for p in piece]), 3, 0)
    return whole(apart, *(ball("white", (0.34, 0.08, 0.34), (0, s * 0.63, 0), sides=8) for s in SIDES))


def chicken_parts():
    body = whole(ball("white", (0.9, 0.85, 1.05), (0, 0.72, 0), sides=10), *(ball("white", (0.3, 0.6, 0.34), (0.14 * k, 1.0, 0.55), (35, 0, -14 * k), 6) for k in (-1, 0, 1)), *(rod("orange", [(s * 0.2, 0.4, 0), (s * 0.2, 0.05, 0), (s * 0.2, 0.03, -0.22)], 0.08, 5) for s in SIDES))
    head = whole(ball("white", (0.62, 0.7, 0.62), (0, 1.35, -0.32), sides=9), *(ball("red", 0.22, (0, 1.72, -0.2 - 0.16 * k), sides=6) for k in range(3)), lathe("orange", [(0.13, 0), (0, 0.3)], (0, 1.3, -0.58), (-90, 0, 0), 6), ball("red", (0.12, 0.24, 0.1), (0, 1.12, -0.62), sides=6), eye(-0.2, 1.45, -0.54, 0.22), eye(0.2, 1.45, -0.54, 0.22))
    wings = {f"chicken_wing_{side}": (whole(ball("#FFF1DC", (0.18, 0.5, 0.7), (s * 0.5, 0.75, 0.05), (0, 0, s * 10), 7)), (s * 0.42, 0.95, 0), "chicken") for side, s in (("left", -1), ("right", 1))}
    return {"chicken": body, "chicken_head": (head, (0, 1.1, -0.2), "chicken"), **wings}


def cow_parts():
    patch = [ball("ink", (0.1, w, w * 1.2), (s * x, y, z), sides=7) for s, x, y, z, w in ((-1, 0.62, 1.45, 0.35, 0.6), (1, 0.63, 1.3, -0.1, 0.66), (1, 0.58, 1.55, 0.75, 0.4), (-1, 0.6, 1.2, -0.45, 0.45))]
    body = whole(ball("white", (1.35, 1.3, 2.2), (0, 1.35, 0.2), sides=12), patch, *(whole(post("white", 0.36, 0.9, (x, 0.05, z), sides=7), post("ink", 0.4, 0.2, (x, 0, z), sides=7)) for x in (-0.4, 0.4) for z in (-0.5, 0.85)), ball("rose", (0.5, 0.3, 0.5), (0, 0.78, 0.6), sides=8))
    head = whole(ball("white", (1.0, 0.95, 0.85), (0, 2.1, -1.0), sides=10), ball("rose", (0.85, 0.5, 0.5), (0, 1.85, -1.35), sides=9), *(ball("#C96A7C", (0.1, 0.14, 0.06), (s * 0.18, 1.9, -1.59), sides=5) for s in SIDES), *(rod("cream", [(s * 0.3, 2.5, -1.0), (s * 0.5, 2.78, -1.05, 0.08)], 0.16, 5) for s in SIDES),
                 *(ball("ink" if s > 0 else "white", (0.5, 0.24, 0.14), (s * 0.68, 2.3, -0.95), (0, 0, -s * 18), 7) for s in SIDES), eye(-0.24, 2.26, -1.36, 0.3), eye(0.24, 2.26, -1.36, 0.3), ball("yellow", 0.3, (0, 1.45, -1.15), sides=7))
    tail = whole(rod("white", [(0, 1.7, 1.25), (0, 1.5, 1.55), (0, 1.0, 1.6)], 0.12, 5), ball("ink", (0.2, 0.34, 0.2), (0, 0.9, 1.6), sides=6))
    return {"cow": body, "cow_head": (head, (0, 1.8, -0.7), "cow"), "cow_tail": (tail, (0, 1.7, 1.2), "cow")}


def woman_parts():
    """An aunt with a bun, who shakes her umbrella."""
    dress = whole(lathe("violet", [(0, 0.3), (0.72, 0.3), (0.78, 0.4), (0.5, 1.1), (0.42, 1.6), (0.2, 1.78), (0, 1.8)], sides=12, crease=80), *(ball("white", 0.14, (0.66 * math.sin(a), 0.62 + 0.3 * (i % 2), -0.66 * math.cos(a) * (0.94 - 0.14 * (i % 2))), sides=5) for i, a in enumerate(math.tau * k / 9 for k in range(9))), *(ball("red", (0.3, 0.22, 0.44), (s * 0.24, 0.14, -0.08), sides=7) for s in SIDES), *(rod("skin", [(s * 0.24, 0.2, 0), (s * 0.24, 0.4, 0)], 0.18, 5) for s in SIDES), box("cream", (0.5, 0.7, 0.1), (0, 0.95, -0.52), (-14, 0, 0), 0.04))
    head = whole(ball("skin", (1.05, 1.0, 0.95), (0, 2.25, 0), sides=11), ball("#D9D4DE", (1.15, 0.8, 1.05), (0, 2.5, 0.12), sides=10), ball("#D9D4DE", 0.5, (0, 3.0, 0.12), sides=8), eye(-0.23, 2.3, -0.42, 0.28), eye(0.23, 2.3, -0.42, 0.28), *(rod("#8C8696", [(s * 0.38, 2.6, -0.44), (s * 0.1, 2.5, -0.5)], 0.07, 4) for s in SIDES), ball("#A3213F", (0.26, 0.3, 0.12), (0, 1.98, -0.45), sides=8), *(ball("cheek", (0.2, 0.14, 0.08), (s * 0.42, 2.06, -0.36), sides=6) for s in SIDES), ball("skin", 0.16, (0, 2.16, -0.52), sides=6))
    arm = whole(rod("violet", [(0.36, 1.55, 0), (0.75, 1.7, -0.1)], 0.26, 6), ball("skin", 0.26, (0.86, 1.76, -0.12), sides=7), rod("wood", [(0.86, 1.3, -0.12), (0.86, 2.0, -0.12)], 0.09, 5), lathe("pink", [(0.05, 2.0), (0.24, 2.2), (0.14, 3.0), (0, 3.3)], (0.86, 0, -0.12), sides=8, crease=80))
    other = whole(rod("violet", [(-0.36, 1.55, 0), (-0.62, 1.1, -0.1)], 0.26, 6), ball("skin", 0.26, (-0.64, 1.0, -0.14), sides=7))
    return {"woman": dress, "woman_head": (head, (0, 1.78, 0), "woman"), "woman_arm": (arm, (0.34, 1.55, 0), "woman"), "woman_hand": (other, (-0.34, 1.55, 0), "woman")}


def doves():
    """Five white doves on the ground; each can fly off."""
    def dove(turned):
        return whole(ball("white", (0.42, 0.4, 0.7), (0, 0.3, 0), sides=9), ball("white", 0.32, (0, 0.58, -0.28), sides=8), lathe("orange", [(0.05, 0), (0, 0.14)], (0, 0.58, -0.42), (-90, 0, 0), 5), *(ball("#E4ECF2", (0.62, 0.07, 0.4), (s * 0.4, 0.42, 0.05), (0, 0, s * 16), 7) for s in SIDES), ball("#E4ECF2", (0.26, 0.07, 0.4), (0, 0.34, 0.44), (12, 0, 0), 6), *(ball("#1E1414", 0.06, (s * 0.13, 0.63, -0.36), sides=5) for s in SIDES)).turn(0, turned, 0)
    places = ((-0.8, 0, 0.3, 20), (0.2, 0, -0.7, -40), (0.9, 0, 0.5, 100), (-0.3, 0, 1.3, 200), (0.6, 0, 1.8, -90))
    return {"doves": nothing()} | {f"dove_{i}": (dove(turned).at(x, y, z), (x, y, z), "doves") for i, (x, y, z, turned) in enumerate(places)}


def jack_parts():
    """A clown's head on a spring, in a box."""
    cube = whole(box("blue", (1.2, 1.1, 1.2), (0, 0.55, 0), bevel=0.12), flat("yellow", star(0.42), 0.08, (0, 0.55, -0.6)), rod("cream", [(0.6, 0.6, 0), (0.8, 0.6, 0), (0.8, 0.3, 0)], 0.1, 5), ball("red", 0.2, (0.8, 0.26, 0), sides=7))
    spring = [(0.3 * math.cos(a * 1.3), 0.9 + 0.13 * a, 0.3 * math.sin(a * 1.3)) for a in range(13)]
    head = whole(rod("grey", spring, 0.1, 5), ball("skin", 1.0, (0, 2.9, 0), sides=12), ball("red", 0.26, (0, 2.86, -0.52), sides=8), eye(-0.2, 3.05, -0.42, 0.26), eye(0.2, 3.05, -0.42, 0.26), smile(2.62, -0.44, 0.24, 0.1, "#A3213F", 0.08), *(ball("orange", 0.44, (s * 0.52, 3.0, 0.05), sides=8) for s in SIDES), lathe("violet", [(0.42, 0), (0, 0.9)], (0, 3.25, 0), sides=12), ball("yellow", 0.26, (0, 4.15, 0), sides=7))
    lid = box("pink", (1.24, 0.14, 1.24), (0, 1.15, 0), bevel=0.05)
    return {"jack": cube, "jack_head": (head, (0, 0.9, 0), "jack"), "jack_lid": (lid, (0, 1.1, 0.6), "jack")}


def cloud(balls):
    return lump("white", balls, 0.9, 20)


def air_balloon():
    """Striped, with a basket."""
    skin = lathe("white", [(0.9, 2.2), (2.3, 4.2), (3.2, 6.4), (2.9, 8.4), (1.7, 9.9), (0, 10.5)], sides=16, crease=180)
    middle = skin.points[skin.faces].mean(1)
    stripe = np.floor((np.arctan2(middle[:, 0], middle[:, 2]) / math.tau + 0.5) * 8 + 1e-6).astype(int) % 2
    apart = Solid(skin.points[skin.faces].reshape(-1, 3), skin.normals[skin.faces].reshape(-1, 3), np.arange(len(skin.faces) * 3).reshape(-1, 3))
    apart.colours = np.repeat(np.array([rgb(("pink", "yellow")[s]) for s in stripe]), 3, 0)
    return whole(apart, box("wood", (1.6, 1.2, 1.6), (0, 0.6, 0), bevel=0.2), *(rod("cream", [(x * 0.7, 1.1, z * 0.7), (x * 0.9, 2.9, z * 0.9)], 0.08, 3) for x in SIDES for z in SIDES))


def home():
    """The finish: a house as wide as the road, with a double door that leads into warm light."""
    wall = rectangle(-7.5, 0, 7.5, 8.4).difference(arch(5.6, 6.4, 5))
    front = slab("#FFDD7A", wall, 0.8, (0, 0, 0.4), bevel=0.08)
    frame = slab("white", arch(6.6, 6.95, 5).difference(arch(5.6, 6.4, 5)), 0.5, (0, 0, 0), bevel=0.08)
    hall = [box("#FFE9B8", (14.6, 8.2, 0.4), (0, 4.1, 8.6), bevel=0.05).coat(GLOW), *(box("#F7C96B", (0.5, 8.4, 8), (s * 7.2, 4.2, 4.6), bevel=0.1) for s in SIDES), box("#E8B878", (14, 0.1, 8), (0, 0.05, 4.8), bevel=0.02)]
    top = [gable("red", 15.4, 5.0, 8.6, (0, 8.4, 0), 0.7, 0.5), flat("#FFDD7A", [(-7.3, 8.3), (0, 13.0), (7.3, 8.3)], 0.5, (0, 0, 0.5))]
    heart = soft([(0, -1.0), (1.05, 0.1), (0.95, 0.75), (0.5, 0.95), (0, 0.55), (-0.5, 0.95), (-0.95, 0.75), (-1.05, 0.1)], 0.12, 2)
    trim = [flat("white", disc(1.5, 0, 10.2, 5), 0.2, (0, 0, 0.0)), flat("pink", translate(heart, 0, 10.15), 0.2, (0, 0, -0.2)), window(-5.2, 3.2, 1.7, 2.2, "white", sill="red"), window(5.2, 3.2, 1.7, 2.2, "white", sill="red"), window(-5.2, 6.9, 1.3, 1.3, "white"), window(5.2, 6.9, 1.3, 1.3, "white"), box("red", (1.5, 3.0, 1.5), (4.6, 12.4, 4), bevel=0.2), box("white", (1.9, 0.5, 1.9), (4.6, 14.0, 4), bevel=0.15),
            *(flowers(("red", "pink", "white"), 2.4, "wood").at(s * 5.2, 0, -0.9) for s in SIDES)]
    leaf = arch(5.5, 6.35, 5)
    halves = {}
    for name, s in (("left", -1), ("right", 1)):
        half = leaf.intersection(rectangle(min(0, s * 3), 0, max(0, s * 3), 7))
        halves["home_door_" + name] = (whole(slab("#3D8DF0", half, 0.3, (0, 0, 0.3), bevel=0.06), flat("#6FAEF7", soft(rectangle(min(s * 0.5, s * 2.2), 0.6, max(s * 0.5, s * 2.2), 2.6), 0.12, 2), 0.1, (0, 0, 0.15)), flat("#6FAEF7", soft(rectangle(min(s * 0.5, s * 2.2), 3.1, max(s * 0.5, s * 2.2), 4.7), 0.12, 2), 0.1, (0, 0, 0.15)), ball("yellow", 0.45, (s * 0.45, 2.8, 0), sides=8)), (s * 2.75, 0, 0.3), "home")
    return {"home": whole(front, frame, *hall, *top, *trim)} | halves


THINGS = {
    "normal_hurdle": boards, "normal_hurdle_2": toy_blocks, "china_hurdle": low_fence, "china_hurdle_2": drums, "italy_hurdle": crates, "italy_hurdle_2": melons,
    "normal_bar_2": crayon_bar, "china_bar_2": bamboo_bar, "italy_bar_2": arbour_bar, "normal_wall": block_wall, "china_wall": teapot, "italy_wall": barrels,
    "normal_bar": works_bar, "china_bar": lantern_bar, "italy_bar": washing_bar, "cans": cans, "cans_line": cans_line,
    "normal_ramp": ramp, "china_ramp": lambda: ramp(RED, GOLD), "italy_ramp": lambda: ramp(TILE, STONE), "ball": beach_ball, "air_balloon": air_balloon,
    "cloud": lambda: cloud([(0, 1.5, 0, 5.5), (-3.2, 0.7, 0.4, 3.8), (3.2, 0.9, 0, 4.2), (1.0, 2.8, 0.4, 3.6), (5.4, 0.2, 0.2, 2.6)]), "cloud_2": lambda: cloud([(0, 1.0, 0, 4.2), (2.6, 0.5, 0.2, 3.2), (-2.5, 0.4, 0, 2.9)]),
}


def make():
    write_both("models/runner/props.glb", lambda: {name: build() for name, build in THINGS.items()} | bin_parts() | rounder(manhole_parts, big=0.6, sides=28) | chicken_parts() | cow_parts() | woman_parts() | home() | doves() | jack_parts())
