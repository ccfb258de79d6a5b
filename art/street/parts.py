"""What all three cities are built from. Houses show their fronts to the viewer: x along the street, the front at z 0, y 0 the pavement."""
from shapely.affinity import scale as stretched, translate
from shapely.geometry import LineString, Point, Polygon, box as rectangle

from solid import *

SIDES = (-1, 1)
GLASS = "#BDE9FA"


def soft(shape, radius, steps=3):
    """An outline with its corners rounded."""
    shape = Polygon(shape) if isinstance(shape, (list, tuple)) else shape
    return shape.buffer(-radius, steps).buffer(2 * radius, steps).buffer(-radius, steps)


def disc(radius, x=0.0, y=0.0, corners=4):
    return Point(x, y).buffer(radius, corners)


def arch(width, height, corners=4):
    """A doorway with a round top, its foot at the origin."""
    w = width / 2
    return rectangle(-w, 0, w, height - w).union(Point(0, height - w).buffer(w, corners)).buffer(0)


def tile(colour, size, at=(0, 0, 0), turn=(0, 0, 0)):
    """A plain board on a wall, without its back: 10 triangles. `at` is the middle of its back."""
    if is_small(size[0], size[1]):
        return nothing()
    w, h, d = size[0] / 2, size[1] / 2, size[2]
    points, normals, faces = [], [], []

    def face(normal, *corners):
        first = len(points)
        points.extend(corners)
        normals.extend([normal] * 4)
        faces.extend([(first, first + 1, first + 2), (first, first + 2, first + 3)])

    face((0, 0, -1), (-w, -h, -d), (-w, h, -d), (w, h, -d), (w, -h, -d))
    if rough():
        return outwards(Solid(points, normals, faces, colour)).turn(*turn).at(*at)
    face((0, 1, -0.3), (-w, h, -d), (-w, h, 0), (w, h, 0), (w, h, -d))
    face((0, -1, -0.3), (-w, -h, 0), (-w, -h, -d), (w, -h, -d), (w, -h, 0))
    face((-1, 0, -0.3), (-w, -h, 0), (-w, h, 0), (-w, h, -d), (-w, -h, -d))
    face((1, 0, -0.3), (w, -h, -d), (w, h, -d), (w, h, 0), (w, -h, 0))
    return outwards(Solid(points, normals, faces, colour)).turn(*turn).at(*at)


def flat(colour, shape, depth, at=(0, 0, 0), turn=(0, 0, 0), bevel=0.05):
    """An outline on a wall, without its back."""
    return slab(colour, shape, depth, (at[0], at[1], at[2] - depth / 2), turn, bevel, back=False)


def window(x, y, wide=1.0, high=1.3, frame="cream", glass=GLASS, z=0.0, sill=None, shutters=None):
    parts = [tile(frame, (wide + 0.24, high + 0.24, 0.1), (x, y, z)), tile(glass, (wide, high, 0.04), (x, y, z - 0.1)), tile(frame, (0.08, high, 0.07), (x, y, z - 0.1)),
             tile("white", (wide * 0.25, 0.08, 0.02), (x - wide * 0.27, y + high * 0.25, z - 0.14), (0, 0, 38))]
    if sill:
        parts.append(box(sill, (wide + 0.5, 0.2, 0.36), (x, y - high / 2 - 0.16, z - 0.16), bevel=0.06))
    if shutters:
        parts += [tile(shutters, (wide * 0.5, high + 0.2, 0.12), (x + s * (wide * 0.75 + 0.14), y, z)) for s in SIDES]
    return whole(*parts)


def windows(columns, rows, width, low, floor, **look):
    """A grid of equal windows over a front."""
    return [window((i - (columns - 1) / 2) * width / columns, low + floor * j, **look) for j in range(rows) for i in range(columns)]


def door(x, wide=1.2, high=2.3, colour="blue", frame="cream", z=0.0, step=True):
    parts = [flat(frame, translate(arch(wide + 0.34, high + 0.2), x), 0.12, (0, 0, z)), flat(colour, translate(arch(wide, high), x), 0.1, (0, 0, z - 0.1)),
             ball("yellow", 0.15, (x + wide * 0.3, high * 0.42, z - 0.24), sides=6)]
    if step:
        parts.append(box("grey", (wide + 0.7, 0.2, 0.7), (x, 0.1, z - 0.3), bevel=0.07))
    return whole(*parts)


def awning(x, y, wide, colours=("pink", "cream"), out=1.1, z=0.0, stripes=7):
    """A striped cloth over a shop window, with a scalloped hem."""
    step, parts = wide / stripes, []
    for i in range(stripes):
        at = x - wide / 2 + step * (i + 0.5)
        colour = colours[i % len(colours)]
        parts.append(box(colour, (step, 0.1, math.hypot(out, 0.6)), (at, y - 0.28, z - out / 2), (-math.degrees(math.atan2(0.6, out)), 0, 0), 0.03))
        parts.append(ball(colour, (step, 0.44, 0.1), (at, y - 0.6, z - out), sides=6))
    return whole(*parts)


def shop_window(x, y, wide, high, frame="cream", goods=(), z=0.0):
    """A wide pane with wares behind it: colours of the toys that stand there."""
    parts = [box(frame, (wide + 0.3, high + 0.3, 0.2), (x, y, z - 0.02), bevel=0.08), tile("#FFE9B8", (wide, high, 0.05), (x, y, z - 0.12))]
    for i, colour in enumerate(goods):
        at = x + ((i + 0.5) / len(goods) - 0.5) * wide * 0.92
        size = 0.5 + 0.16 * (i * 7 % 3)
        parts.append((ball(colour, size, (at, y - high / 2 + size / 2 + 0.06, z - 0.2), sides=7) if i % 2 else box(colour, (size, size, 0.3), (at, y - high / 2 + size / 2 + 0.06, z - 0.2), bevel=0.08)))
    return whole(*parts)


def gable(colour, wide, high, deep, at=(0, 0, 0), over=0.4, thick=0.3):
    """A pitched roof whose ridge runs back from the street: `at` is the middle of its front foot."""
    w = wide / 2 + over
    outline = soft([(-w, -high * 2 * over / wide), (0, high + 0.05), (w, -high * 2 * over / wide), (w - 0.1, -high * 2 * over / wide - thick), (0, high - thick * 1.3), (-w + 0.1, -high * 2 * over / wide - thick)], 0.05, 1)
    return slab(colour, outline, deep + 2 * over, (at[0], at[1], at[2] + deep / 2), bevel=0.1)


def ridge(colour, wide, high, deep, at=(0, 0, 0), over=0.35):
    """A pitched roof whose ridge runs along the street, with its sides closed in the wall's colour by the house below."""
    d = deep / 2 + over
    outline = [(-d, 0), (0, high), (d, 0), (d - 0.15, -0.22), (-d + 0.15, -0.22)]
    return slab(colour, soft(outline, 0.07, 1), wide + 2 * over, (at[0], at[1], at[2] + deep / 2), (0, 90, 0), 0.12)


def hip(colour, wide, high, deep, at=(0, 0, 0), top=0.0, over=0.35):
    """A roof that slopes to all four sides; `top` is the part of it that stays flat."""
    w, d = wide / 2 + over, deep / 2 + over
    a, b = w * top, d * top
    low, up = [(-w, 0, -d), (w, 0, -d), (w, 0, d), (-w, 0, d)], [(-a, high, -b), (a, high, -b), (a, high, b), (-a, high, b)]
    points, normals, faces = [], [], []
    for i in range(4):
        j = (i + 1) % 4
        normal = np.cross(np.subtract(low[j], low[i]), np.subtract(up[i], low[i])) if top else np.cross(np.subtract(low[j], low[i]), (-low[i][0], high, -low[i][2]))
        middle = np.add(low[i], low[j])
        normal = normal if np.dot(normal, middle * np.array((1, 0, 1))) > 0 else -normal
        first = len(points)
        points += [low[i], low[j], up[j], up[i]]
        normals += [normal] * 4
        faces += [(first, first + 1, first + 2), (first, first + 2, first + 3)]
    cap = [tile(colour, (2 * a, 2 * b, 0.05), (0, high, 0), (90, 0, 0))] if top else []
    rim = box(colour, (2 * w, 0.24, 2 * d), (0, -0.06, 0), bevel=0.1)
    return whole(outwards(Solid(points, normals, faces, colour)), rim, *cap).at(at[0], at[1], at[2] + deep / 2)


def body(colour, wide, high, deep=6.0, bevel=0.22, low=0.78):
    """The walls of a house."""
    return box(colour, (wide, high + bevel, deep), (0, (high - bevel) / 2, deep / 2), bevel=bevel).shaded(low, 1, 2.6)


def plinth(colour, wide, deep=6.0, high=0.5):
    return box(colour, (wide + 0.16, high * 2, deep + 0.16), (0, 0, deep / 2), bevel=0.08)


def lump(colour, balls, low=0.72, sides=8):
    """A crown of leaves: (x, y, z, width)."""
    return whole(*(ball(colour, (w, w * 0.92, w), (x, y, z), (0, 31 * i, 0), sides) for i, (x, y, z, w) in enumerate(balls))).shaded(low, 1.04)


def outward(spot, middle):
    """How something is turned that looks away from a middle."""
    x, y, z = np.subtract(spot, middle) / math.dist(spot, middle)
    return math.degrees(math.asin(y)), math.degrees(math.atan2(-x, -z)), 0


def near_tree(make, *given):
    """A tree beside the road, which fills much of the picture in passing."""
    return lambda: rounder(make, *given, big=1.2, sides=20)


def at_kerb(make, *given):
    """A small thing between road and houses, which the viewer passes closely."""
    return lambda: rounder(make, *given, big=0.3, sides=12)


def tree(leaf="green", trunk="brown", size=1.0, fruit=None):
    crown = lump(leaf, [(0, 3.3, 0, 2.5), (-0.85, 2.6, 0.2, 1.7), (0.85, 2.7, -0.1, 1.8), (0.1, 2.5, -0.8, 1.6)])
    dots = [dome(fruit, 0.3, p, outward(p, (0, 3, 0))) for p in ((-0.9, 3.2, -0.7), (0.5, 3.9, -0.95), (1.2, 2.9, -0.8), (-0.2, 2.6, -1.45), (-1.5, 2.5, -0.2), (0.2, 4.3, 0.4))] if fruit else []
    return whole(post(trunk, 0.5, 2.2, top=0.34, sides=7), crown, dots).scale(size)


def hill(colour, dots="white"):
    """Rises far behind the houses."""
    top = whole(ball(colour, (22, 15, 13), (0, 0, 0), sides=12), ball(mix(colour, "white", 0.12), (15, 10, 10), (9, 0, 1), sides=10))
    top.points[:, 1] = np.maximum(top.points[:, 1], -0.2)
    return whole(top.shaded(0.85, 1.06), *(ball(dots, 0.5, (x, y, z), sides=5) for x, y, z in ((-4, 6.0, -3.4), (1.5, 7.0, -2.2), (5, 5.0, -4.0), (-7.5, 4.6, -2.6), (11, 4.3, -2.4))))


def flowers(colours, wide=2.0, pot=None, seed=0):
    """A row of round flowers, in the ground or in a box."""
    parts = [box(pot, (wide, 0.5, 0.7), (0, 0.25, 0), bevel=0.1)] if pot else []
    base, count = (0.5 if pot else 0), max(3, round(wide * 1.8))
    parts.append(ball("#46B35C", (wide * 0.96, 0.5, 0.6), (0, base + 0.08, 0), sides=7))
    for i in range(count):
        x = ((i + 0.5) / count - 0.5) * wide * 0.9
        parts.append(ball(colours[(i + seed) % len(colours)], (0.34, 0.26, 0.34), (x, base + 0.36 + 0.1 * (i % 2), 0.14 * (-1) ** i), sides=6))
    return whole(*parts)


def bench(seat="wood", legs="ink"):
    return whole(*(box(seat, (2.0, 0.1, 0.2), (0, 0.55, -0.25 + 0.25 * i), bevel=0.04) for i in range(3)), *(box(seat, (2.0, 0.2, 0.09), (0, 0.85 + 0.27 * i, 0.36), (8, 0, 0), 0.04) for i in range(2)),
                 *(box(legs, (0.12, 0.55, 0.6), (s * 0.8, 0.28, 0), bevel=0.04) for s in SIDES))


def string(start, end, sag=0.8, steps=8):
    """Points of a hanging line."""
    made = []
    for i in range(steps + 1):
        t = i / steps
        made.append(tuple(a + (b - a) * t - (sag * 4 * t * (1 - t) if k == 1 else 0) for k, (a, b) in enumerate(zip(start, end))))
    return made


def swarm(make, line, first=0.06, last=0.94, count=9):
    """Something hung along a line of points: `make` gets the number."""
    parts = []
    for i in range(count):
        t = (first + (last - first) * i / (count - 1)) * (len(line) - 1)
        k = min(int(t), len(line) - 2)
        parts.append(make(i).at(*(np.array(line[k]) + (np.array(line[k + 1]) - np.array(line[k])) * (t - k))))
    return parts


def painted(colour, shape, at=(0, 0, 0), turn=0, raised=0.015, slack=0.01):
    """Paint on the road: an outline of (x, ahead) points that looks up. `slack` is how far it may cut corners."""
    parts = []
    shape = Polygon(shape) if isinstance(shape, (list, tuple)) else shape
    for piece in getattr(shape, "geoms", [shape]):
        rim = np.array(orient(piece.simplify(slack)).exterior.coords)[:-1]
        faces = cover(rim)
        parts.append(outwards(Solid(np.stack([rim[:, 0], np.full(len(rim), raised), rim[:, 1]], 1), np.tile((0, 1, 0), (len(rim), 1)), faces, colour)))
    return whole(*parts).turn(0, turn, 0).at(*at)


def crossing(colour="cream", long=4.0):
    """Stripes for those on foot, from kerb to kerb."""
    return whole(*(painted(colour, soft(rectangle(-0.4, -long / 2, 0.4, long / 2), 0.12, 1), (-4.55 + 1.3 * i, 0, 0)) for i in range(8)))


def side_street(road, kerb):
    """A street that leads away between two houses; it lies on the walk and on the land behind."""
    return whole(painted(kerb, rectangle(-4.0, -4.05, 4.0, 30), raised=0.02), painted(road, rectangle(-3.7, -4.4, 3.7, 30), raised=0.035), *(painted("cream", soft(rectangle(-0.1, z, 0.1, z + 2.2), 0.05, 1), raised=0.05) for z in range(1, 28, 5)))


def masts(post_colour, top_colour, high=11.6, out=6.3):
    """Two poles on the walks, between which a line hangs."""
    return whole(*(whole(post("grey", 0.7, 0.5, (s * out, 0.2, 0), sides=7), rod(post_colour, [(s * out, 0.2, 0), (s * out, high, 0)], 0.24, 6), ball(top_colour, 0.55, (s * out, high + 0.2, 0), sides=7)) for s in SIDES))


def hung(line_colour, make, count, high=11.5, out=6.3, sag=1.3):
    """The line between masts, with things on it; it turns about its ends."""
    line = string((-out, high, 0), (out, high, 0), sag)
    return whole(rod(line_colour, line, 0.07, 4), *swarm(make, line, count=count)), (0, high, 0)


def eye(x, y, z, size, look=0.0):
    """A big eye that looks ahead."""
    return [dome("white", (size, size * 1.1, size * 0.5), (x, y, z), sides=18),
            dome("#1E1414", (size * 0.62, size * 0.7, size * 0.3), (x + look, y - size * 0.04, z - size * 0.17), sides=16).coat(GLOSS),
            dome("white", (size * 0.2, size * 0.22, size * 0.1), (x + look + size * 0.12, y + size * 0.14, z - size * 0.31), sides=8, rows=1).coat(GLOW)]


def smile(y, z, half, deep, colour="ink", width=0.07, bend=0.0):
    line = [(half * t, y - deep * (1 - t * t), z + bend * t * t) for t in (-1, -0.6, -0.2, 0.2, 0.6, 1)]
    return rod(colour, line, width, 5)


def front(y, z, apart=0.56, size=0.5, mouth=0.3, cheeks=True):
    """Two lamps, a smile and pink cheeks."""
    parts = [eye(s * apart, y, z, size, -s * size * 0.06) for s in SIDES] + [smile(y - size * 0.55, z - 0.03, mouth, 0.12)]
    if cheeks:
        parts += [ball("cheek", (0.24, 0.15, 0.08), (s * (apart + 0.18), y - size * 0.72, z), sides=8) for s in SIDES]
    return parts


def strips(name, parts, places, wide=9):
    """Side by side, so that only what is in view is drawn. `places` keeps where the fine parts lie: their rough forms go to the same strips."""
    parts = [part if isinstance(part, Solid) else whole(part) for part in parts]
    found = {}
    for place, part in zip(places.setdefault(name, [round(part.points[:, 0].mean() / wide) if len(part.points) else 0 for part in parts]), parts):
        found.setdefault(place, []).append(part)
    return {f"{name}_{place}": whole(*found[place]) for place in sorted(found)}
