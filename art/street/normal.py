"""The toy town: houses like a shelf of building blocks, round trees, flags over the street."""
from parts import *


def toy_shop():
    """Pink, with a ring stacker on its roof."""
    rings = [lathe(c, [(0.2, 0), (r, 0.1), (r + 0.1, 0.36), (r, 0.62), (0.2, 0.72)], (0, 6.6 + 0.66 * i, 2.6), sides=12, crease=80) for i, (c, r) in enumerate((("blue", 1.5), ("green", 1.25), ("yellow", 1.0), ("orange", 0.75)))]
    return whole(body("rose", 8, 6.2), plinth("pink", 8), box("pink", (8.4, 0.5, 6.4), (0, 6.3, 3), bevel=0.18), rings, ball("red", 0.9, (0, 9.5, 2.6), sides=8),
                 shop_window(-1.7, 1.65, 3.4, 1.9, "cream", ("blue", "yellow", "green", "red", "violet")), door(2.3, colour="pink"), awning(-1.7, 3.45, 4.0, ("pink", "cream")),
                 flat("yellow", star(0.72), 0.24, (2.3, 4.4, 0)), windows(2, 1, 4.2, 4.95, 0, wide=1.1, high=1.1)[0].at(-0.6), window(-0.7, 4.95, 1.1, 1.1))


def star(radius, rays=5, inner=0.55):
    points = [((radius if i % 2 == 0 else radius * inner) * math.sin(math.pi * i / rays), (radius if i % 2 == 0 else radius * inner) * math.cos(math.pi * i / rays)) for i in range(rays * 2)]
    return soft(points, radius * 0.1, 1)


def bakery():
    """Cream, under a huge doughnut."""
    ring = [(1.45 * math.cos(a), 1.45 * math.sin(a), 0) for a in (math.tau * i / 14 for i in range(14))]
    dough = rod("#E0A25E", ring, 1.3, 8, (0, 8.1, 1.6), closed=True)
    icing = rod("pink", ring, 1.16, 8, (0, 8.1, 1.42), closed=True)
    sprinkles = [rod(("yellow", "white", "mint", "sky")[i % 4], [(-0.14, 0, 0), (0.14, 0, 0)], 0.13, 4).turn(0, 0, 67 * i).at(1.45 * math.cos(0.63 * i), 8.1 + 1.45 * math.sin(0.63 * i), 0.84) for i in range(10)]
    return whole(body("cream", 7.5, 5.6), plinth("wood", 7.5), box("wood", (7.9, 0.45, 6.4), (0, 5.75, 3), bevel=0.16), dough, icing, sprinkles,
                 shop_window(1.3, 1.7, 3.6, 1.9, "brown", ("wood", "#D9924A", "cream", "#E0A25E", "rose")), door(-2.3, colour="brown"), awning(1.3, 3.5, 4.1, ("sky", "cream")), window(-2.3, 4.3, 1.1, 1.1, "wood"), window(0, 4.75, 1.1, 0.9, "wood"), window(2.1, 4.75, 1.1, 0.9, "wood"))


def town_house(wall, roof, trim, door_colour, floors=2, wide=6.0):
    """Narrow and high, with a pointed front."""
    high = 3.0 + 2.5 * floors
    front = flat(wall, [(-wide / 2 + 0.1, high - 0.1), (0, high + 2.4), (wide / 2 - 0.1, high - 0.1)], 0.4, (0, 0, 0.4))
    return whole(body(wall, wide, high), plinth(trim, wide), front, gable(roof, wide, 2.6, 5.8, (0, high, 0.1)), door(-wide / 4, colour=door_colour), window(wide / 5, 1.9, 1.5, 1.5, trim),
                 windows(2, floors, wide - 0.6, 4.6, 2.5, wide=1.15, high=1.45, frame=trim, sill=roof), flat("cream", disc(0.62, 0, high + 0.75), 0.12, (0, 0, 0.02)), flat(GLASS, disc(0.44, 0, high + 0.75), 0.08, (0, 0, -0.08)),
                 box(roof, (0.8, 1.5, 0.8), (wide / 4, high + 1.9, 4), bevel=0.12), box("cream", (1.0, 0.25, 1.0), (wide / 4, high + 2.7, 4), bevel=0.08),
                 flowers(("red", "yellow", "rose"), 1.7, "wood").scale(1, 0.8, 0.7).at(wide / 5, 0.55, -0.35))


def blocks_tower():
    """Building blocks on each other, each with its sign."""
    signs = (("red", star(0.95)), ("blue", disc(0.85)), ("green", [(-0.9, -0.75), (0, 0.85), (0.9, -0.75)]), ("yellow", soft([(-0.7, -0.7), (0.7, -0.7), (0.7, 0.7), (-0.7, 0.7)], 0.12, 1)))
    parts, y = [], 0
    for i, (colour, sign) in enumerate(signs):
        size = 4.2 - 0.5 * i
        lean = (-5, 7, -9, 12)[i]
        block = whole(box(colour, (size, size, size), bevel=0.34), flat("cream", stretched(Polygon(sign) if isinstance(sign, list) else sign, size / 3.4, size / 3.4, origin=(0, 0)), 0.2, (0, 0, -size / 2 + 0.04)),
                      flat("cream", stretched(Polygon(sign) if isinstance(sign, list) else sign, size / 3.4, size / 3.4, origin=(0, 0)), 0.2, (0, 0, -size / 2 + 0.04)).turn(0, 90, 0), flat("cream", stretched(Polygon(sign) if isinstance(sign, list) else sign, size / 3.4, size / 3.4, origin=(0, 0)), 0.2, (0, 0, -size / 2 + 0.04)).turn(0, -90, 0))
        parts.append(block.turn(0, lean, 0).at(0, y + size / 2, 2.6))
        y += size
    flag = [rod("white", [(0, y, 2.6), (0, y + 2.6, 2.6)], 0.16, 5), box("pink", (1.5, 0.9, 0.08), (0.78, y + 2.1, 2.6), (0, 12, 0), 0.03)]
    return whole(*parts, flag)


def clock_tower():
    """Lilac, with a big friendly clock."""
    hands = [rod("ink", [(0, 0, 0), (0.1, 0.75, 0)], 0.15, 5, (0, 9.2, -0.42)), rod("ink", [(0, 0, 0), (0.52, -0.2, 0)], 0.17, 5, (0, 9.2, -0.42))]
    ticks = [ball("violet", 0.2, (1.1 * math.sin(a), 9.2 + 1.1 * math.cos(a), -0.32), sides=5) for a in (math.tau * i / 8 for i in range(8))]
    return whole(body("lilac", 4.4, 7.2, 4.4), plinth("violet", 4.4, 4.4), box("violet", (4.8, 0.45, 4.8), (0, 7.25, 2.2), bevel=0.16), body("lilac", 3.9, 3.6, 3.9, low=0.95).at(0, 7.3, 0.25),
                 flat("yellow", disc(1.62, 0, 9.2, 5), 0.3, (0, 0, 0.25)), flat("cream", disc(1.38, 0, 9.2, 5), 0.16, (0, 0, -0.06)), ticks, hands, hip("violet", 3.9, 3.0, 3.9, (0, 11.1, 0.25)), ball("yellow", 0.7, (0, 14.2, 2.2), sides=8),
                 door(0, 1.5, 2.6, "violet"), window(0, 4.9, 1.2, 1.7, "cream", sill="violet"))


def fire_house():
    """Red, with two big gates and a bell."""
    gates = [whole(flat("cream", translate(arch(2.5, 3.2), x), 0.14, (0, 0, 0)), flat("#D94F4F", translate(arch(2.2, 3.0), x), 0.1, (0, 0, -0.12)), *(tile("cream", (1.9, 0.1, 0.04), (x, 0.5 + 0.55 * j, -0.2)) for j in range(4))) for x in (-1.75, 1.75)]
    return whole(body("red", 8.4, 5.4), plinth("cream", 8.4), gates, windows(3, 1, 7.2, 4.3, 0, wide=1.1, high=0.9), box("cream", (8.8, 0.45, 6.4), (0, 5.6, 3), bevel=0.16),
                 body("red", 2.6, 2.4, 2.6, low=1).at(2.2, 5.7, 1.2), hip("cream", 2.6, 1.6, 2.6, (2.2, 8.3, 1.2)), lathe("yellow", [(0, 0), (0.56, 0), (0.34, 0.2), (0.25, 0.65), (0, 0.7)], (2.2, 6.9, 1.0), sides=10), flat("yellow", star(0.75), 0.2, (-1.75, 6.2, 2.4)), box("cream", (2.4, 1.2, 0.4), (-1.75, 6.2, 2.7), bevel=0.12))


def ice_parlour():
    """Mint and round, under a cone of ice."""
    cone = whole(lathe("wood", [(0.08, 0), (1.3, 3.0), (1.15, 3.1)], sides=12), ball("rose", 2.9, (0, 3.7, 0), sides=12), ball("cream", 2.2, (0.15, 5.1, 0), sides=10), ball("red", 0.7, (0.2, 6.3, 0), sides=8))
    wall = lathe("mint", [(3.4, 0, "#7FCBA5"), (3.4, 0.5, "#7FCBA5"), (3.3, 0.5), (3.3, 4.2), (3.7, 4.3, "cream"), (3.7, 4.8, "cream"), (2.4, 5.2, "cream"), (0, 5.3, "cream")], (0, 0, 3.3), sides=16)
    return whole(wall, cone.at(0, 4.9, 3.3), shop_window(0, 1.9, 3.0, 1.7, "white", ("rose", "yellow", "mint", "orange"), z=0.2), awning(0, 3.6, 3.8, ("rose", "cream"), z=0.25),
                 whole(window(0, 2.3, 1.1, 1.5, "white")).at(0, 0, -3.32).turn(0, 55, 0).at(0, 0, 3.3), whole(window(0, 2.3, 1.1, 1.5, "white")).at(0, 0, -3.32).turn(0, -55, 0).at(0, 0, 3.3))


def lamp():
    return whole(post("blue", 0.5, 0.4, sides=8), rod("blue", [(0, 0.3, 0), (0, 4.3, 0), (0, 4.9, -0.35), (0, 4.95, -1.0)], 0.16, 6), lathe("blue", [(0, 0.02), (0.55, 0), (0.5, 0.12), (0, 0.5)], (0, 4.6, -1.1), sides=8), ball("#FFF0B0", 0.62, (0, 4.55, -1.1), sides=12))


def hydrant():
    return whole(post("red", 0.6, 0.75, sides=8), ball("red", 0.62, (0, 0.8, 0), sides=8), ball("yellow", 0.2, (0, 1.15, 0), sides=6), post("yellow", 0.28, 0.9, (0.45, 0.55, 0), (0, 0, 90), sides=6))


def letter_box():
    return whole(post("ink", 0.2, 0.7, sides=6), slab("blue", soft([(-0.45, 0.65), (0.45, 0.65), (0.45, 1.3), (0.3, 1.6), (-0.3, 1.6), (-0.45, 1.3)], 0.1, 2), 0.8), tile("cream", (0.5, 0.08, 0.03), (0, 1.3, -0.4)))


def signal():
    lights = [ball(c, 0.34, (0, 3.95 - 0.42 * i, -0.26), sides=8).coat(GLOW) for i, c in enumerate(("red", "yellow", "green"))]
    return whole(post("ink", 0.4, 0.3), rod("ink", [(0, 0, 0), (0, 3.4, 0)], 0.16, 6), box("yellow", (0.62, 1.5, 0.5), (0, 3.55, 0), bevel=0.14), lights)


def slide():
    """A playground slide with a ladder."""
    chute = [box("orange", (1.2, 0.12, 4.0), (0, 1.45, 0.3), (-38, 0, 0), 0.05), *(box("yellow", (0.14, 0.4, 4.1), (s * 0.62, 1.6, 0.3), (-38, 0, 0), 0.06) for s in SIDES)]
    ladder = [*(rod("blue", [(s * 0.5, 0, 2.7), (s * 0.5, 3.4, 1.9)], 0.14, 5) for s in SIDES), *(rod("cream", [(-0.5, 0.5 * i, 2.7 - 0.12 * i), (0.5, 0.5 * i, 2.7 - 0.12 * i)], 0.12, 4) for i in range(1, 6))]
    return whole(*chute, *ladder, box("blue", (1.4, 0.14, 0.8), (0, 2.7, 1.9), bevel=0.05))


def swing():
    frame = [rod("red", [(s * 1.8, 0, -0.9), (s * 1.6, 3.2, 0), (s * 1.8, 0, 0.9)], 0.18, 5) for s in SIDES]
    seats = [whole(*(rod("cream", [(x + d, 3.2, 0), (x + d, 0.9, z)], 0.05, 3) for d in (-0.3, 0.3)), box(c, (0.8, 0.12, 0.4), (x, 0.9, z), bevel=0.05)) for x, z, c in ((-0.75, -0.5, "yellow"), (0.75, 0.4, "blue"))]
    return whole(*frame, rod("red", [(-1.65, 3.2, 0), (1.65, 3.2, 0)], 0.2, 6), *seats)


def balloons():
    """A bunch on a string, tied to a gift."""
    spots = ((-0.7, 4.4, "red"), (0.6, 4.7, "blue"), (0, 5.5, "yellow"), (-0.4, 3.7, "green"), (0.9, 3.8, "violet"))
    return whole(box("pink", (1.0, 0.8, 1.0), (0, 0.4, 0), bevel=0.1), box("cream", (1.04, 0.84, 0.22), (0, 0.4, 0), bevel=0.04), *(ball(c, (0.95, 1.15, 0.95), (x, y, 0.3 * (-1) ** i), sides=9) for i, (x, y, c) in enumerate(spots)),
                 *(rod("white", [(0, 0.8, 0), (x * 0.7, y - 0.8, 0.2 * (-1) ** i)], 0.04, 3) for i, (x, y, _) in enumerate(spots)))


def bunting():
    """Flags over the street."""
    colours = ("pink", "yellow", "blue", "green", "orange", "violet")
    return hung("white", lambda i: slab(colours[i % 6], soft([(-0.56, 0), (0.56, 0), (0, -1.2)], 0.08, 1), 0.08, bevel=0.02), 10)


def big_wheel():
    """A ferris wheel and its stand; the wheel turns about its hub."""
    colours = ("red", "yellow", "blue", "green", "orange", "violet", "pink", "sky")
    hub, radius = 9.5, 7.0
    stand = whole(*(rod("cream", [(s * 3.4, 0, z), (0, hub, z)], 0.5, 6) for s in SIDES for z in (-1.1, 1.1)), post("pink", 9.0, 0.6, (0, 0, 0), sides=14))
    rim = [(radius * math.cos(a), hub + radius * math.sin(a), 0) for a in (math.tau * i / 24 for i in range(24))]
    turning = [rod(c, [(x, y, z) for x, y, _ in rim], 0.3, 5, closed=True) for c, z in (("pink", -0.7), ("pink", 0.7))]
    cabins = {}
    for i in range(8):
        a = math.tau * i / 8
        x, y = radius * math.cos(a), hub + radius * math.sin(a)
        turning.append(rod("white", [(0, hub, 0), (x, y, 0)], 0.22, 4))
        cabins[f"big_wheel_cabin_{i}"] = (whole(ball(colours[i], (1.9, 1.7, 1.5), (x, y - 0.5, 0), sides=9), ball("cream", (1.96, 0.6, 1.56), (x, y - 0.3, 0), sides=8), rod("white", [(x, y + 0.5, 0), (x, y, 0)], 0.3, 4)), (x, y, 0), "big_wheel_wheel")
    return {"big_wheel": stand, "big_wheel_wheel": (whole(*turning, post("yellow", 1.6, 1.8, (0, hub, 0.9), (90, 0, 0), sides=10).at(0, 0, -1.8)), (0, hub, 0), "big_wheel")} | cabins


def gate():
    """Building blocks on each other, under a beam with a star: here the town ends."""
    pillars = []
    for s in SIDES:
        for i, colour in enumerate(("red", "yellow", "blue", "green")):
            pillars += [box(colour if s < 0 else ("blue", "green", "red", "yellow")[i], (2.7, 2.9, 2.7), (s * 7.1, 1.55 + 2.9 * i, 0), (0, (4, -6, 5, -3)[i] * s, 0), 0.3), flat("cream", (star(0.85), disc(0.75), stretched(disc(0.8), 1, 0.7), soft([(-0.7, -0.7), (0.7, -0.7), (0.7, 0.7), (-0.7, 0.7)], 0.1, 1))[i], 0.16, (s * 7.1, 1.55 + 2.9 * i, -1.33))]
    return whole(*pillars, box("violet", (17.4, 1.7, 2.9), (0, 12.7, 0), bevel=0.35), flat("yellow", star(1.9), 0.4, (0, 13.2, -1.45)), *(ball(c, 1.5, (x, 14.2, 0), sides=9) for x, c in ((-7.1, "pink"), (-4.2, "orange"), (4.2, "sky"), (7.1, "pink"))), *(flat("cream", disc(0.45, x, 12.7), 0.12, (0, 0, -1.45)) for x in (-6.6, -4.9, -3.2, 3.2, 4.9, 6.6)))


def arch_piece():
    """A rainbow over the street."""
    parts = []
    for i, colour in enumerate(("violet", "sky", "green", "yellow", "red")):
        r = 5.75 + 0.46 * i
        parts.append(rod(colour, [(-r, 0.1, 0), *((-r * math.cos(a), 8.0 + r * math.sin(a), 0) for a in (math.pi * k / 16 for k in range(17))), (r, 0.1, 0)], 0.5, 6))
    return whole(*parts, *(ball("white", (w, w * 0.7, 1.3), (s * x, 0.5, 0), sides=7) for s in SIDES for x, w in ((6.2, 1.6), (7.4, 1.9))))


def hopscotch():
    boxes = [(0, 0, "pink"), (0, 1, "yellow"), (-0.5, 2, "sky"), (0.5, 2, "mint"), (0, 3, "orange"), (-0.5, 4, "rose"), (0.5, 4, "lilac"), (0, 5, "yellow")]
    return whole(*(painted("cream", soft(rectangle(-0.6, -0.6, 0.6, 0.6), 0.1, 1), (1.26 * x, 0, 1.26 * z)) for x, z, _ in boxes), *(painted(c, soft(rectangle(-0.5, -0.5, 0.5, 0.5), 0.1, 1), (1.26 * x, 0, 1.26 * z), raised=0.03) for x, z, c in boxes)).at(1.3, 0, -3)


def chalk_sun():
    """A sun that somebody has painted on the road."""
    rays = [painted("yellow", soft(rectangle(-0.2, 2.5, 0.2, 3.9), 0.1, 1), turn=30 * i) for i in range(12)]
    return whole(*rays, painted("yellow", disc(2.1, corners=5)), painted("#FFE27A", disc(1.75, corners=5), raised=0.03), *(painted("ink", disc(0.24), (s * 0.7, 0, 0.5), raised=0.045) for s in SIDES), *(painted("cheek", disc(0.3), (s * 1.1, 0, -0.15), raised=0.045) for s in SIDES),
                 painted("ink", LineString([(-0.7, -0.5), (-0.35, -0.85), (0.35, -0.85), (0.7, -0.5)]).buffer(0.1, 2), raised=0.045))


def hedge():
    return whole(box("#46B35C", (5.0, 1.1, 0.9), (0, 0.55, 0), bevel=0.3), *(ball("#58C46C", 0.8, (-2 + 1.0 * i, 1.05, 0), sides=6) for i in range(5))).shaded(0.75, 1.03)


def fence():
    return whole(*(slab("white", [(-0.17, 0), (-0.17, 0.95), (0, 1.2), (0.17, 0.95), (0.17, 0)], 0.1, (-2.2 + 0.55 * i, 0, 0), bevel=0.03) for i in range(9)), *(tile("white", (4.9, 0.14, 0.06), (0, y, 0.12)) for y in (0.35, 0.8)))


THINGS = {
    "toy_shop": toy_shop, "bakery": bakery, "house_blue": lambda: town_house("#8CC8F2", "red", "cream", "red"), "house_yellow": lambda: town_house("#FFDD7A", "green", "white", "green", 3, 5.4),
    "house_peach": lambda: town_house("peach", "blue", "white", "blue", 1, 6.6), "house_violet": lambda: town_house("#C9B2F5", "pink", "cream", "violet", 2, 5.2),
    "house_mint": lambda: town_house("#A6E8C8", "orange", "white", "pink", 2, 6.2), "house_rose": lambda: town_house("#FFB8CF", "violet", "white", "blue", 1, 6.0), "house_cream": lambda: town_house("#FFF0D0", "#E8604A", "wood", "green", 3, 5.6), "blocks_tower": blocks_tower, "clock_tower": clock_tower, "fire_house": fire_house, "ice_parlour": ice_parlour,
    "tree": near_tree(tree), "apple_tree": near_tree(tree, "#5CC66A", "brown", 1.0, "red"), "lamp": lamp, "hydrant": hydrant, "letter_box": letter_box, "signal": signal, "bench": bench, "slide": slide, "swing": swing, "balloons": balloons, "gate": gate, "side_street": lambda: side_street("#9FB4D6", "cream"), "hill": lambda: hill("#8ED37A", "yellow"), "arch": arch_piece, "crossing": crossing, "hopscotch": hopscotch, "chalk_sun": chalk_sun,
    "hedge": hedge, "fence": fence, "flowers": lambda: flowers(("pink", "yellow", "white", "violet"), 3.0), "planter": lambda: flowers(("red", "yellow", "rose"), 2.0, "wood"),
}


def make():
    write_both("models/runner/normal.glb", lambda: {name: build() for name, build in THINGS.items()} | big_wheel() | {"bunting": masts("sky", "yellow"), "bunting_line": (*bunting(), "bunting")})
