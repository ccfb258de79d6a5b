"""The Italian town: ochre and rose fronts with green shutters, arches, a leaning tower, cypresses, washing over the street."""
from parts import *

TILE, STONE, LEAF, OCHRE = "#E2703F", "#FFF0DA", "#3E9B63", "#F7BE5E"


def palazzo(wall, shutters, floors=2, wide=7.4, shop=True, arches=2):
    """Round doorways below, shutters above, a flat roof of red tiles."""
    high = 3.3 + 2.6 * floors
    parts = [body(wall, wide, high, low=0.84), plinth(STONE, wide, high=0.4), box(STONE, (wide + 0.3, 0.26, 6.3), (0, 3.5, 3), bevel=0.09), ridge(TILE, wide, 1.6, 6, (0, high + 0.12, 0), 0.6),
             windows(3, floors, wide, 5.0, 2.6, wide=0.95, high=1.45, frame=STONE, glass="#A9DDF2", sill=STONE, shutters=shutters)]
    step = wide / (arches + 1)
    for i in range(arches + 1):
        x = (i - arches / 2) * step
        if i == arches // 2 and shop:
            parts += [flat(STONE, translate(arch(step * 0.86, 3.05), x), 0.14, (0, 0, 0)), flat(shutters, translate(arch(step * 0.66, 2.8), x), 0.1, (0, 0, -0.12)), ball(OCHRE, 0.14, (x + 0.4, 1.2, -0.26), sides=5)]
        else:
            parts += [flat(STONE, translate(arch(step * 0.86, 3.05), x), 0.14, (0, 0, 0)), flat("#FFE2A6", translate(arch(step * 0.66, 2.8), x), 0.1, (0, 0, -0.12)), box("wood", (step * 0.8, 0.8, 0.6), (x, 0.55, -0.36), bevel=0.08),
                      *(ball(c, 0.4, (x + (k - 1) * 0.5, 1.1, -0.4), sides=10) for k, c in enumerate((("yellow", "red", "green"), ("orange", "yellow", "red"))[i % 2]))]
    parts.append(flowers(("red", "pink", "white"), 1.6, TILE).scale(0.85, 0.7, 0.6).at(0, 3.95, -0.25))
    return whole(*parts)


def leaning_tower():
    """White arcades on each other, and all of it leans."""
    parts = [lathe(STONE, [(2.6, 0, "#E7D3B8"), (2.6, 0.4, "#E7D3B8"), (2.3, 0.45), (2.3, 3.4), (2.55, 3.45, "white"), (2.55, 3.7, "white"), (1.8, 3.7, "white")], sides=16)]
    for i in range(8):
        parts.append(flat("#D9B48A", translate(arch(0.9, 2.2), 0), 0.08, (0, 0.6, -2.24)).turn(0, 45 * i + 22, 0))
    y = 3.7
    for floor in range(4):
        parts += [lathe("#F5DFC0", [(1.85, 0), (1.85, 1.75)], (0, y, 0), sides=14), lathe("white", [(1.8, 0, "white"), (2.4, 0, "white"), (2.5, 0.06, "white"), (2.5, 0.26, "white"), (1.5, 0.3, "white")], (0, y + 1.7, 0), sides=16)]
        parts += [post(STONE, 0.26, 1.72, (2.26 * math.cos(a), y, 2.26 * math.sin(a)), sides=5) for a in (math.tau * k / 12 for k in range(12))]
        y += 2.0
    parts += [lathe(STONE, [(1.6, 0), (1.6, 1.7), (1.8, 1.75, "white"), (1.8, 1.95, "white"), (0.3, 2.15, "white"), (0, 2.15)], (0, y, 0), sides=14), *(flat("#D9B48A", arch(0.6, 1.2), 0.08, (0, y + 0.2, -1.58)).turn(0, 60 * k, 0) for k in range(6)),
              rod("white", [(0, y + 2.1, 0), (0, y + 3.6, 0)], 0.1, 4), box("red", (0.36, 0.7, 0.05), (0.9, y + 3.2, 0), bevel=0.01), box("white", (0.36, 0.7, 0.05), (0.54, y + 3.2, 0), bevel=0.01), box("green", (0.36, 0.7, 0.05), (0.18, y + 3.2, 0), bevel=0.01)]
    return whole(*parts).shaded(0.86, 1).turn(0, 0, -7).at(0, 0, 3)


def bell_tower():
    """Square and high, a bell in its arches."""
    openings = [flat("#7A4A3A", arch(1.5, 2.4), 0.08, (0, 10.2, -1.75)).turn(0, 90 * k, 0).at(0, 0, 2) for k in range(4)]
    bell = lathe(OCHRE, [(0, 0), (0.7, 0), (0.7, 0.1), (0.42, 0.5), (0.3, 1.1), (0, 1.2)], (0, 10.9, 0.1), sides=10)
    return whole(body("#E58A63", 3.6, 13.2, 3.6).at(0, 0, 0.2), plinth(STONE, 3.6, 3.6).at(0, 0, 0.2), [box(STONE, (4.0, 0.3, 4.0), (0, y, 2), bevel=0.1) for y in (4.6, 9.4, 13.3)], openings, bell, hip(TILE, 3.6, 3.4, 3.6, (0, 13.5, 0.2)), ball(OCHRE, 0.5, (0, 17.1, 2), sides=6),
                 window(0, 2.6, 0.9, 1.6, STONE, z=0.2), window(0, 7.0, 0.9, 1.6, STONE, z=0.2))


def dome():
    """A church with a big pink dome."""
    shell = lathe("#F08A7A", [(3.0, 0), (2.9, 1.0), (2.4, 2.0), (1.5, 2.8), (0.6, 3.1)], (0, 8.2, 3.6), sides=16, crease=80)
    ribs = [rod("white", [(r * math.sin(a) * 1.01, 8.2 + h, 3.6 + r * math.cos(a) * 1.01) for r, h in ((3.0, 0), (2.9, 1.0), (2.4, 2.0), (1.5, 2.8), (0.6, 3.1))], 0.2, 4) for a in (math.tau * k / 8 for k in range(8))]
    top = lathe("white", [(0.6, 0), (0.6, 1.0), (0.75, 1.05), (0, 1.8, "#F08A7A")], (0, 11.2, 3.6), sides=8)
    front = slab(STONE, soft([(-3.9, 0), (3.9, 0), (3.9, 5.2), (0, 7.6), (-3.9, 5.2)], 0.08, 1), 0.5, (0, 0, 0.05))  # its gable is seen from behind
    return whole(body(STONE, 7.6, 5.3, 7), front, lathe("#FFF7EA", [(3.1, 0), (3.1, 2.6), (3.3, 2.7, "white"), (3.3, 2.95, "white"), (2.8, 3.0, "white")], (0, 5.3, 3.6), sides=16), shell, ribs, top, door(0, 1.8, 3.2, LEAF, OCHRE, -0.2),
                 flat(OCHRE, disc(0.95, 0, 5.1, 4), 0.14, (0, 0, -0.2)), flat("#8FD3EE", disc(0.7, 0, 5.1, 4), 0.1, (0, 0, -0.32)), [window(x, 2.4, 0.8, 1.7, "white", "#8FD3EE", -0.2) for x in (-2.5, 2.5)], [post("white", 0.5, 4.9, (x, 0, -0.3), sides=7) for x in (-3.6, -1.45, 1.45, 3.6)])


def arena():
    """A round piece of an old arena: two rows of arches."""
    parts = []
    for row in range(2):
        for i in range(7):
            a = -66 + 22 * i
            pier = rectangle(-1.15, 0, 1.15, 3.0).difference(translate(arch(1.25, 2.35), 0))
            parts.append(slab("#F3C795" if row else "#EDB981", pier, 0.9, (0, 0, -5.4), bevel=0.05).turn(0, a, 0).at(0, 3.3 * row, 6.6))
            if not (row == 1 and i in (0, 6)):
                parts.append(box(STONE, (2.35, 0.34, 1.15), (0, 3.12, -5.4), bevel=0.08).turn(0, a, 0).at(0, 3.3 * row, 6.6))
    return whole(*parts, lathe("#DDA56E", [(4.4, 0), (4.4, 5.6), (3.8, 5.7), (3.7, 5.0), (0, 5.0, "#F6DDA6")], (0, 0, 6.6), sides=18)).shaded(0.85, 1)


def gelato():
    """A small pink house with a cone as high as itself."""
    cone = whole(lathe("wood", [(0.1, 0), (1.0, 2.4), (0.9, 2.5)], sides=10), ball("#FFE08A", 2.1, (0, 3.0, 0), sides=10), ball("#B8E8C0", 1.7, (0.3, 4.1, 0.1), sides=9), rod("#7A4A3A", [(-0.5, 3.6, 0.2), (-1.2, 5.0, 0.4)], 0.26, 5))
    return whole(body("#FFB9C4", 5.8, 4.0), plinth(STONE, 5.8), ridge(TILE, 5.8, 1.5, 6, (0, 4.1, 0), 0.5), cone.at(1.4, 4.6, 1.6), shop_window(-1.0, 1.75, 2.9, 1.7, "white", ("yellow", "mint", "rose", "peach")), awning(-1.0, 3.35, 3.3, (LEAF, "cream", "red")), door(1.9, 1.1, 2.3, LEAF))


def cypress(size=1.0):
    return whole(post("brown", 0.3, 0.7, sides=6), lathe("#2F8F5B", [(0, 0.4), (0.66, 0.8), (0.82, 1.9), (0.66, 3.8), (0.32, 5.6), (0, 6.6)], sides=9, crease=90).shaded(0.7, 1.1)).scale(size)


def pine(size=1.0):
    """An umbrella of a tree."""
    return whole(rod("#A8653C", [(0, 0, 0, 0.6), (0.25, 1.8, 0, 0.42), (0.1, 3.6, 0, 0.3)], 0.4, 6), rod("#A8653C", [(0.2, 2.4, 0), (1.2, 3.7, 0.1)], 0.2, 5), rod("#A8653C", [(0.2, 2.6, 0), (-0.9, 3.8, 0)], 0.2, 5),
                 whole(*(ball("#4FAF5F", (w, w * 0.48, w), (x, y, z), sides=9) for x, y, z, w in ((0, 4.5, 0, 3.3), (1.3, 4.15, 0.3, 2.2), (-1.3, 4.2, -0.2, 2.2), (0.2, 4.2, -1.1, 2.0)))).shaded(0.72, 1.05)).scale(size)


def lemon_tree():
    """In a pot of clay."""
    return whole(lathe(TILE, [(0, 0), (0.42, 0), (0.62, 0.8), (0.72, 0.82), (0.72, 1.0), (0, 0.95, "brown")], sides=9), post("brown", 0.2, 1.3, (0, 0.9, 0), sides=5), ball("#4FB464", 1.7, (0, 2.6, 0), sides=9).shaded(0.78, 1.05), *(ball("yellow", (0.3, 0.38, 0.3), p, sides=10) for p in ((-0.5, 2.4, -0.65), (0.3, 2.9, -0.7), (0.55, 2.25, -0.6), (-0.1, 2.05, -0.75), (-0.65, 3.0, -0.35))))


def fountain():
    """Three bowls and a fish that spouts."""
    water = "#7FD3EA"
    return whole(lathe("white", [(2.0, 0), (2.1, 0.1), (2.1, 0.7), (1.85, 0.75), (1.8, 0.55, water), (0, 0.55, water)], sides=14), post("white", 0.7, 1.6, (0, 0.4, 0), sides=8), lathe("white", [(0.3, 1.7), (1.1, 2.0), (1.15, 2.15), (0.95, 2.15), (0.9, 2.08, water), (0, 2.08, water)], sides=12),
                 ball(OCHRE, (0.5, 0.9, 0.6), (0, 2.7, 0), (0, 0, 12), 8), [ball(OCHRE, (0.4, 0.3, 0.14), (0.2 * s - 0.05, 3.25, 0), (0, 0, 40 * s), 6) for s in SIDES], [rod("#D7F4FC", [(0, 2.35, 0), (s * 0.55, 2.75, z), (s * 0.95, 2.1, 1.6 * z)], 0.12, 4) for s, z in ((1, 0.2), (-1, 0.2), (1, -0.4), (-1, -0.4))])


def cafe():
    """Two tables under a parasol."""
    tables = [whole(post("white", 1.2, 0.1, (x, 0.95, z), sides=10), rod("grey", [(x, 0, z), (x, 0.95, z)], 0.12, 4), *(whole(box(c, (0.6, 0.12, 0.6), (x + s * 1.0, 0.6, z), bevel=0.04), box(c, (0.1, 0.7, 0.6), (x + s * 1.3, 0.95, z), bevel=0.04), box("grey", (0.12, 0.55, 0.12), (x + s * 1.0, 0.28, z), bevel=0.03)) for s in SIDES), ball("wood", (0.5, 0.1, 0.5), (x, 1.1, z), sides=7), ball("red", (0.4, 0.1, 0.4), (x, 1.13, z), sides=7)) for x, z, c in ((-1.5, 0, "red"), (1.8, 0.3, LEAF))]
    shade = lathe("cream", [(2.0, 0), (1.95, 0.12), (0.1, 0.95), (0, 0.95)], (0, 2.9, 0.1), sides=12, crease=20)
    around = np.floor((np.arctan2(shade.points[:, 0], shade.points[:, 2]) / math.tau + 0.5) * 6 + 0.01).astype(int) % 2
    shade.colours[around == 1] = rgb("red")
    return whole(*tables, shade, rod("white", [(0, 0, 0.1), (0, 3.9, 0.1)], 0.12, 5))


def scooter(colour="mint"):
    """Parked at the kerb."""
    wheel = lathe("ink", [(0, -0.1), (0.26, -0.1), (0.34, 0), (0.26, 0.1), (0, 0.1)], sides=10).turn(90, 0, 0)
    return whole(wheel.copy().at(-0.85, 0.34, 0), wheel.at(0.85, 0.34, 0), ball(colour, (1.3, 0.8, 0.6), (0.6, 0.7, 0), sides=9), box(colour, (1.1, 0.14, 0.5), (-0.25, 0.4, 0), bevel=0.05), box(colour, (0.16, 1.0, 0.62), (-0.75, 0.85, 0), (0, 0, 14), 0.07), box("brown", (1.0, 0.2, 0.46), (0.55, 1.14, 0), bevel=0.08),
                 rod("grey", [(-0.85, 1.35, -0.42), (-0.85, 1.4, 0.42)], 0.1, 4), ball("#FFF0B0", 0.28, (-1.0, 1.2, 0), sides=7).coat(GLOW))


def lamp():
    return whole(post("#3F5E52", 0.5, 0.4, sides=8), rod("#3F5E52", [(0, 0.3, 0), (0, 4.4, 0)], 0.18, 6), *(whole(rod("#3F5E52", [(0, 3.9, 0), (s * 0.4, 3.75, 0), (s * 0.75, 4.2, 0)], 0.1, 4), ball("#FFF0B0", 0.5, (s * 0.75, 4.5, 0), sides=12)) for s in SIDES), ball("#FFF0B0", 0.6, (0, 4.8, 0), sides=12))


def shirt(colour):
    return slab(colour, soft([(-0.42, -1.3), (0.42, -1.3), (0.42, -0.5), (0.78, -0.72), (0.92, -0.36), (0.42, 0), (-0.42, 0), (-0.92, -0.36), (-0.78, -0.72), (-0.42, -0.5)], 0.05, 1), 0.1, bevel=0.03)


def washing():
    """Washing on a line over the street."""
    wares = (lambda: shirt("sky"), lambda: slab("white", soft([(-0.8, -1.5), (0.8, -1.5), (0.8, 0), (-0.8, 0)], 0.08, 1), 0.08, bevel=0.02), lambda: shirt("pink"), lambda: slab("yellow", soft([(-0.55, -1.5), (-0.1, -1.5), (0, -0.6), (0.1, -1.5), (0.55, -1.5), (0.5, 0), (-0.5, 0)], 0.04, 1), 0.1, bevel=0.03))
    return hung("white", lambda i: wares[i % 4]().turn(0, 0, 5 * (-1) ** i), 6)


def windmill():
    """White, with four sails."""
    hub = 9.0
    sails = [whole(box("wood", (0.3, 5.6, 0.2), (0, 2.9, 0), bevel=0.06), box("cream", (1.5, 4.2, 0.1), (0.75, 3.5, 0), bevel=0.04), *(box("wood", (1.5, 0.12, 0.14), (0.75, y, 0), bevel=0.03) for y in (1.6, 3.5, 5.4))).turn(0, 0, 90 * i).at(0, hub, -2.4) for i in range(4)]
    tower = lathe("#FFF7EA", [(2.9, 0, STONE), (2.9, 0.5, STONE), (2.7, 0.5), (1.9, 8.4), (2.2, 8.5, TILE), (2.1, 9.0, TILE), (0.2, 11.6, TILE), (0, 11.7, TILE)], sides=14)
    return {"windmill": whole(tower, door(0, 1.3, 2.5, "blue", z=-2.4), window(0, 5.2, 0.9, 1.2, STONE, z=-2.15)), "windmill_wheel": (whole(*sails, ball("red", 0.9, (0, hub, -2.6), sides=8)), (0, hub, -2.4), "windmill")}


def gate():
    """An arch of triumph: here the town ends."""
    opening = arch(11.6, 12.2, 7)
    wall = rectangle(-9.2, 0, 9.2, 13.6).difference(opening)
    flags = [box(c, (0.8, 1.5, 0.08), (x, 17.0, 0), bevel=0.02) for x, c in ((-0.8, LEAF), (0, "white"), (0.8, "red"))]
    return whole(slab(STONE, wall, 2.6, bevel=0.12), box("white", (19.2, 0.6, 3.4), (0, 13.8, 0), bevel=0.2), box(STONE, (13.0, 1.9, 2.4), (0, 15.0, 0), bevel=0.2), box("white", (13.8, 0.4, 2.9), (0, 16.0, 0), bevel=0.14), *(post("white", 0.9, 11.6, (s * 7.5, 0.2, -1.5), sides=8) for s in SIDES), *(flat(OCHRE, disc(0.9, s * 7.4, 12.4, 4), 0.2, (0, 0, -1.3)) for s in SIDES),
                 *(flat(TILE, disc(0.5, x, 15.0), 0.14, (0, 0, -1.2)) for x in (-5, -3, -1, 1, 3, 5)), *flags, *(ball("#4FAF5F", (1.5, 1.2, 1.0), (s * 8.0, 16.9 - 2.6, -1.0), sides=7) for s in SIDES))


def arch_piece():
    """Part of a green tunnel: a white arch with leaves, lemons and grapes."""
    bow = [(-5.9, 0.1, 0), *((-5.9 * math.cos(a), 8.0 + 5.9 * math.sin(a), 0) for a in (math.pi * k / 10 for k in range(11))), (5.9, 0.1, 0)]
    leaves = [ball(("#5CB65F", "#7CCB62", "#4FAF5F")[k % 3], (2.5, 1.5, 3.4), (-6.5 * math.cos(a), 8.1 + 6.5 * math.sin(a), 0.5 * (-1) ** k), (0, 0, 90 - math.degrees(a)), 7) for k, a in enumerate(math.pi * (k + 0.5) / 9 for k in range(9))]
    fruit = [ball(("yellow", "violet")[k % 2], (0.55, 0.75, 0.55), (-5.5 * math.cos(a), 7.8 + 5.5 * math.sin(a), -0.9), sides=6) for k, a in enumerate(math.pi * (k + 0.7) / 7 for k in range(6))]
    return whole(rod("white", bow, 0.5, 5), *leaves, *fruit, *(post(TILE, 1.2, 0.9, (s * 6.0, 0, 0), top=1.5, sides=8) for s in SIDES))


def mosaic():
    """A star of little stones."""
    points = [((4.0 if i % 4 == 0 else 2.9 if i % 4 == 2 else 1.3) * math.sin(math.tau * i / 16), (4.0 if i % 4 == 0 else 2.9 if i % 4 == 2 else 1.3) * math.cos(math.tau * i / 16)) for i in range(16)]
    return whole(painted("white", disc(4.5, corners=6)), painted("#8FC7E8", disc(4.2, corners=6), raised=0.022), painted(OCHRE, Polygon(points), raised=0.034), painted(TILE, stretched(Polygon(points), 0.6, 0.6), raised=0.045), painted("white", disc(0.7), raised=0.055))


def mosaic_fish():
    scales = [painted(("#3D7EC9", "#6FB7E6")[(i + j) % 2], disc(0.42), (-0.9 + 0.75 * i, 0, -0.75 + 0.75 * j), raised=0.045) for i in range(3) for j in range(3) if (i, j) not in ((0, 0), (0, 2))]
    return whole(painted("white", soft(rectangle(-4.2, -2.5, 4.2, 2.5), 0.5, 2)), painted("#FFD98A", soft(rectangle(-3.9, -2.2, 3.9, 2.2), 0.4, 2), raised=0.022), painted("#4F95DB", soft([(-3.2, -1.4), (-1.9, 0), (-3.2, 1.4), (-1.6, 0.8), (0.4, 1.7), (2.4, 1.0), (3.3, 0), (2.4, -1.0), (0.4, -1.7), (-1.6, -0.8)], 0.2, 2), raised=0.034), *scales, painted("white", disc(0.45), (2.1, 0, 0.35), raised=0.045), painted("ink", disc(0.22), (2.2, 0, 0.35), raised=0.055))


def balustrade():
    return whole(*(lathe("white", [(0.18, 0), (0.22, 0.2), (0.1, 0.45), (0.18, 0.7), (0.14, 0.8)], (-2.2 + 0.63 * i, 0.1, 0), sides=6, crease=90) for i in range(8)), box("white", (5.0, 0.18, 0.4), (0, 0.98, 0), bevel=0.06), box("white", (5.0, 0.14, 0.4), (0, 0.07, 0), bevel=0.05))


def vine():
    """A roof of leaves and grapes on white posts."""
    posts = [post("white", 0.4, 3.2, (x, 0, z), sides=7) for x in (-2.2, 2.2) for z in (0, 2.2)]
    bars = [box("wood", (5.4, 0.16, 0.2), (0, 3.3, z), bevel=0.05) for z in (0, 1.1, 2.2)]
    leaves = [ball("#5CB65F" if i % 2 else "#7CCB62", (1.3, 0.5, 1.1), (-2.3 + 0.93 * (i % 6), 3.6, 0.5 + 1.2 * (i // 6)), (0, 50 * i, 0), 6) for i in range(12)]
    grapes = [lathe("violet", [(0, 0), (0.2, 0.25), (0.32, 0.6), (0, 0.75)], (x, 2.4, 0.2 + 0.5 * (i % 3)), sides=7, crease=90) for i, x in enumerate((-1.6, -0.7, 0.4, 1.5))]
    return whole(*posts, *bars, *leaves, *grapes)


THINGS = {
    "palazzo_ochre": lambda: palazzo(OCHRE, LEAF), "palazzo_rose": lambda: palazzo("#F5A08C", "#3D7EC9", 2, 6.8), "palazzo_sun": lambda: palazzo("#FFE08A", "#E2703F", 3, 6.0), "palazzo_sea": lambda: palazzo("#BFE3DC", "#D9534F", 1, 8.2, arches=3), "leaning_tower": leaning_tower, "bell_tower": bell_tower, "dome": dome, "arena": arena, "gelato": gelato,
    "cypress": near_tree(cypress), "pine": near_tree(pine), "lemon_tree": near_tree(lemon_tree), "fountain": fountain, "cafe": cafe, "scooter": scooter, "lamp": at_kerb(lamp), "gate": gate, "side_street": lambda: side_street("#E9C9B0", "white"), "hill": lambda: hill("#B9D27A", "#E2703F"), "arch": arch_piece, "crossing": lambda: crossing("white"), "mosaic": mosaic, "mosaic_fish": mosaic_fish, "fence": at_kerb(balustrade), "vine": vine, "flowers": at_kerb(flowers, ("red", "pink", "white"), 2.2, TILE),
}


def make():
    write_both("models/runner/italy.glb", lambda: {name: build() for name, build in THINGS.items()} | windmill() | {"washing": masts(OCHRE, TILE), "washing_line": (*washing(), "washing")})
