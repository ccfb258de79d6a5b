"""The tent in which prizes are won: its ring, the stand of the wheel, the egg in its nest, a bag of coins, and the ribbons of the gift box."""
import numpy as np
from PIL import Image

from parts import *
from pickups import GOLD, badge, coin, gift, robot, star
from props import beach_ball
from treats import lollipop

# The wheel's middle and its radius, as the game has them.
MIDDLE, RADIUS = 3.95, 3.0


def tent():
    """Striped cloth all round, a valance with lamps, and toys that nobody has won yet."""
    far, high, panels = 14.0, 20.0, 26
    cloth, valance = [], []
    for i in range(panels):
        a = math.radians(-105 + 210 * (i + 0.5) / panels)
        wide = far * math.radians(210 / panels) * 1.04
        cloth.append(box("#FFD9E4" if i % 2 else "#FFF6E3", (wide, high, 0.5), (math.sin(a) * far, high / 2, math.cos(a) * far - 6), (0, math.degrees(a), 0), 0.24))
        flap = soft(Point(0, 0).buffer(wide * 0.52, 5).intersection(rectangle(-3, -3, 3, 0.1)).union(rectangle(-wide / 2, 0, wide / 2, 1.1)), 0.05, 2)
        valance.append(slab(("#FFB3CB", "#FFE29A")[i % 2], flap, 0.2, (math.sin(a) * (far - 0.5), 10.7, math.cos(a) * (far - 0.5) - 6), (0, math.degrees(a), 0), back=False))
        joint = a + math.radians(105 / panels)
        valance.append(ball(("yellow", "white", "sky", "rose")[i % 4], 0.46, (math.sin(joint) * (far - 0.7), 10.75, math.cos(joint) * (far - 0.7) - 6), sides=12).coat(GLOW))
    floor = [lathe("#BFE6F2", [(24, -0.02), (0, 0)], sides=40)]
    for i in range(12):
        a = math.tau * i / 12
        rays = [(math.sin(a) * 4, math.cos(a) * 4), (math.sin(a) * 19, math.cos(a) * 19), (math.sin(a + math.tau / 24) * 19, math.cos(a + math.tau / 24) * 19), (math.sin(a + math.tau / 24) * 4, math.cos(a + math.tau / 24) * 4)]
        floor.append(painted("#D6F1F8", rays))
    return whole(*cloth, *floor, *toys()), whole(*valance)


def toys():
    """To the left and to the right, behind the ring."""
    def balloons(x, z, colours):
        made = []
        for i, c in enumerate(colours):
            top = (x + (i - 1) * 0.9, 5.2 + (i % 2) * 0.9, z + (i % 2) * 0.5)
            made += [ball(c, (1.15, 1.35, 1.15), top, sides=22), rod("cream", [(x, 0.4, z), (x + (i - 1) * 0.3, 2.6, z), (top[0], top[1] - 0.66, top[2])], 0.04, 3)]
        return whole(*made, box("violet", (0.7, 0.5, 0.7), (x, 0.25, z), bevel=0.1))

    def block(colour, x, y, z, turn, size=1.5):
        return whole(box(colour, (size,) * 3, bevel=0.16), flat("cream", star(size * 0.32), 0.08, (0, 0, -size / 2))).turn(0, turn, 0).at(x, y + size / 2, z)

    left = [balloons(-8.6, 3.6, ("red", "yellow", "blue")), block("blue", -6.9, 0, 3.4, 14), block("green", -6.6, 1.5, 3.5, -12, 1.2), gift().scale(1.7).turn(0, 24, 0).at(-9.6, 0, 1.4), lollipop().scale(1.25).turn(0, 0, 8).at(-5.4, 0.3, 3.9)]
    right = [balloons(8.8, 3.4, ("green", "pink", "orange")), robot().scale(1.7).turn(0, -14, 0).at(6.9, 0, 3.2), beach_ball().scale(0.85).at(9.2, 0, 1.2), block("orange", 5.3, 0, 4.4, -18, 1.3)]
    return [*left, *right]


def ring():
    """The round stage."""
    side = lathe("pink", [(4.7, 0), (4.75, 0.06), (4.75, 0.34), (4.6, 0.42, "cream"), (4.2, 0.42, "cream"), (4.15, 0.42, "#FFE9B8"), (0, 0.42, "#FFE9B8")], sides=44, crease=50)
    studs = [ball("yellow", (0.3, 0.2, 0.16), (math.sin(a) * 4.76, 0.2, -math.cos(a) * 4.76), (0, -math.degrees(a), 0), 8).coat(GLOW) for a in (math.tau * i / 28 for i in range(28))]
    return whole(side, *studs, painted("#FFDD8F", star(3.4, 0.6), (0, 0.42, 0)))


def stand():
    """Carries the wheel and points at the sector that has won."""
    legs = [rod("blue", [(s * 2.5, 0.2, 0.9), (s * 1.2, 2.2, 0.6), (0, MIDDLE, 0.55)], 0.46, 8) for s in SIDES] + [post("blue", 1.1, 0.4, (s * 2.5, 0, 0.9)) for s in SIDES]
    frame = lathe("orange", [(RADIUS + 0.02, 0.3), (RADIUS + 0.02, -0.24), (RADIUS + 0.12, -0.34), (RADIUS + 0.44, -0.34), (RADIUS + 0.56, -0.22), (RADIUS + 0.56, 0.2), (RADIUS + 0.44, 0.32), (RADIUS + 0.02, 0.3)], sides=56, crease=60).turn(90, 0, 0)
    bulbs = [ball("#FFF3C4" if i % 2 else "yellow", 0.27, (math.sin(a) * (RADIUS + 0.28), math.cos(a) * (RADIUS + 0.28), -0.38), sides=12).coat(GLOW) for i, a in ((i, math.tau * (i + 0.5) / 24) for i in range(24))]
    return whole(*legs, whole(frame, *bulbs).at(0, MIDDLE, 0))


def pointer():
    """Hangs on its upper end and gives way to the wheel's pegs."""
    drop = soft([(-0.46, 0.15), (0.46, 0.15), (0.34, -0.35), (0, -1.05), (-0.34, -0.35)], 0.1, 3)
    return whole(slab("red", drop, 0.34, (0, 0, -0.62), bevel=0.12), ball("yellow", (0.36, 0.36, 0.2), (0, -0.1, -0.8), sides=10))


def hub():
    cap = lathe("yellow", [(0.66, -0.3), (0.66, 0.32), (0.52, 0.46), (0, 0.5)], sides=28, crease=50)
    return whole(cap.turn(-90, 0, 0), slab("cream", star(0.36), 0.12, (0, 0, -0.52), bevel=0.04, back=False))


EGG, TALL, SIDES_OF_EGG = 1.25, 3.1, 40


def shell(low, high, zigzag_low, zigzag_high):
    """A part of the egg between two heights, 0 to 1; its torn edges run up and down."""
    def at(bow, angle):
        part = (1 - math.cos(bow)) / 2
        wide = EGG * math.sin(bow) * (1.1 - 0.28 * part)
        return math.sin(angle) * wide, part * TALL, -math.cos(angle) * wide
    rows, count = 9, SIDES_OF_EGG
    points = []
    for r in range(rows + 1):
        for s in range(count):
            torn = 0.045 if s % 2 else -0.045
            start, end = (math.acos(1 - 2 * height) for height in (low + zigzag_low * torn, high + zigzag_high * torn))
            points.append(at(start + (end - start) * r / rows, math.tau * s / count))
    points = np.array(points)
    normals = points * (1, 0.45, 1) - (0, TALL * 0.2, 0)
    faces = []
    for r in range(rows):
        for s in range(count):
            a, b = r * count + s, r * count + (s + 1) % count
            faces += [(a, a + count, b), (b, a + count, b + count)]
    skin = outwards(Solid(points, normals, faces, "cream"))
    inside = Solid(points * (0.94, 1, 0.94), -skin.normals, skin.faces[:, ::-1], "#FFE0A8")
    torn = slice(rows * count, None) if zigzag_high else slice(0, count)
    edge = [(s, (s + 1) % count, count + s) for s in range(count)] + [((s + 1) % count, count + (s + 1) % count, count + s) for s in range(count)]
    brink = Solid(np.vstack([skin.points[torn], inside.points[torn]]), [(0, 1 if zigzag_high else -1, 0)] * 2 * count, edge, "cream")
    return whole(skin, inside, outwards(brink))


def dots(places):
    made = []
    for colour, part, angle, size in places:
        a = math.radians(angle)
        wide = EGG * math.sqrt(1 - (2 * part - 1) ** 2) * (1.1 - 0.28 * part)
        made.append(dome(colour, (size, size, 0.14), (math.sin(a) * wide, part * TALL, -math.cos(a) * wide), ((part - 0.42) * 80, -angle, 0), 20))
    return made


def egg():
    low = whole(shell(0, 0.52, 0, 1), *dots([("pink", 0.3, 0, 0.62), ("sky", 0.36, 48, 0.5), ("yellow", 0.34, -46, 0.55), ("green", 0.2, 26, 0.4), ("orange", 0.17, -30, 0.4), ("violet", 0.34, 82, 0.46), ("violet", 0.36, -82, 0.46)]))
    top = whole(shell(0.52, 1, 1, 0), *dots([("blue", 0.69, 14, 0.56), ("pink", 0.67, -42, 0.46), ("yellow", 0.86, -12, 0.34), ("orange", 0.7, 66, 0.44)]))
    return low, top


def nest():
    draw = np.random.default_rng(3)
    straws = [lathe("#E8B04A", [(1.0, 0.3), (1.15, 0.02), (1.7, 0), (2.05, 0.3), (1.85, 0.72), (1.45, 0.74), (1.0, 0.3)], sides=26, crease=180)]
    for i in range(54):
        a, reach, up = draw.uniform(0, math.tau), draw.uniform(1.35, 1.95), draw.uniform(0.25, 0.75)
        tilt = draw.uniform(-0.3, 0.3)
        ends = [(math.sin(a + s * 0.36) * (reach + s * tilt), up + s * draw.uniform(-0.12, 0.22), -math.cos(a + s * 0.36) * (reach + s * tilt)) for s in (-1, 0, 1)]
        straws.append(rod(("#F6CE6E", "#D9983A", "#FFDD8F")[i % 3], ends, 0.1, 4))
    return whole(*straws)


def bag():
    """Full of coins; some have fallen out."""
    cloth = lathe("#D9822B", [(0, 0.02), (0.62, 0.02), (0.95, 0.3), (1.0, 0.7), (0.74, 1.2), (0.4, 1.46), (0.38, 1.56), (0.62, 1.86), (0.5, 1.84), (0.3, 1.6), (0, 1.56)], sides=18, crease=180).scale(1, 1, 0.84)
    tie = [rod("red", [(math.sin(a) * 0.43, 1.5, -math.cos(a) * 0.38) for a in (math.tau * i / 12 for i in range(12))], 0.15, 6, closed=True)]
    mark = [slab(GOLD, Point(0, 0).buffer(0.42, 7), 0.16, (0, 0.72, -0.82), (8, 0, 0), 0.06), slab("#F39A10", star(0.27), 0.08, (0, 0.72, -0.93), (8, 0, 0), 0.03)]
    fallen = [coin(26).scale(0.9).turn(*turn).at(*at) for turn, at in (((70, 20, 0), (-0.95, 0.1, -0.9)), ((84, 0, 0), (0.95, 0.06, -1.05)), ((12, 30, 18), (1.1, -0.02, -0.35)), ((0, -24, -14), (-1.2, -0.02, -0.2)))]
    peeping = [coin(26).scale(0.62).turn(0, t, z).at(x, 1.42, 0) for x, t, z in ((-0.16, 20, 14), (0.2, -24, -16), (0.02, 0, 0))]
    return whole(cloth, *tie, *mark, *fallen, *peeping)


def bands():
    """Round the gift box, whose middle is the origin; its sides are 0.9, it is 0.7 high."""
    return whole(box("yellow", (0.22, 0.72, 0.95), bevel=0.03), box("yellow", (0.95, 0.72, 0.22), bevel=0.03))


def bow():
    """On its lid."""
    loops = []
    for side in SIDES:
        # A drop that begins and ends in the knot.
        way = [(side * 0.5 * math.sin(math.pi * t) ** 0.8, 0.2 + 0.2 * math.sin(math.tau * t) + 0.16 * math.sin(math.pi * t), 0) for t in (i / 14 for i in range(15))]
        loops.append(rod("yellow", way, 0.13, 8).scale(1, 1, 1.7))
    return whole(box("yellow", (0.22, 0.27, 1.05), bevel=0.03), box("yellow", (1.05, 0.27, 0.22), bevel=0.03), *loops, ball("orange", 0.24, (0, 0.2, 0), sides=10))


SIDE = 256


def wrap(name, ground, figure, shapes):
    """Wrapping paper that repeats."""
    large = SIDE * 4
    from PIL import ImageDraw
    paper = Image.new("RGB", (large, large), ground)
    draw = ImageDraw.Draw(paper)
    for shape in shapes:
        for dx in (-1, 0, 1):
            for dy in (-1, 0, 1):
                draw.polygon([((x + dx) * large, (y + dy) * large) for x, y in shape], fill=figure)
    path = CONTENT / f"pictures/runner/{name}.png"
    paper.resize((SIDE, SIDE), Image.LANCZOS).convert("P", palette=Image.ADAPTIVE, colors=24).save(path, optimize=True)
    print("made", path.name, path.stat().st_size, "bytes")


def papers():
    places = [(x / 4 + (y % 2) / 8, y / 4) for x in range(4) for y in range(4)]
    stars = [[(x + px * 0.09, y - py * 0.09) for px, py in star(1.0).exterior.coords] for x, y in places[::1]]
    rounds = [[(x + px, y + py) for px, py in Point(0, 0).buffer(0.06, 8).exterior.coords] for x, y in places]
    stripes = [[(i / 4, 0), (i / 4 + 0.125, 0), (i / 4 + 0.125 + 1, 1), (i / 4 + 1, 1)] for i in range(-4, 4)]
    wrap("wrap_stars", "#7B4DDB", "#A985F2", stars)
    wrap("wrap_dots", "#2F80ED", "#BFE0FF", rounds)
    wrap("wrap_stripes", "#F2548B", "#FF9CBF", stripes)


def whirl():
    """What the eye sees of a wheel that spins too fast for it: soft rays in all its colours, with a hole for the hub."""
    size = 768
    y, x = (np.mgrid[0:size, 0:size] + 0.5) / size * 2 - 1
    away, angle = np.hypot(x, y), np.arctan2(x, -y)
    hues = np.array([[int(c[i:i + 2], 16) for i in (1, 3, 5)] for c in ("#FFC21A", "#FF8FB1", "#8FB8FF", "#9BE3AE", "#FFB066", "#C9A6FF")], float)
    turn = (angle / math.tau * 12 + away * 1.6) % 6
    first = np.floor(turn).astype(int) % 6
    part = (turn % 1)[..., None]
    part = part * part * (3 - 2 * part)
    colour = hues[first] * (1 - part) + hues[(first + 1) % 6] * part
    colour = colour * (1 - 0.16 * np.sin(away * 28)[..., None] ** 2)
    seen = np.clip((1 - away) * 60, 0, 1) * np.clip((away - 0.2) * 60, 0, 1)
    picture = np.concatenate([colour, 255 * seen[..., None]], -1)
    path = CONTENT / "pictures/runner/whirl.webp"
    Image.fromarray(picture.astype(np.uint8), "RGBA").resize((384, 384), Image.LANCZOS).save(path, quality=90, method=6)
    print("made", path.name, path.stat().st_size, "bytes")


def make():
    def things():
        low, top = egg()
        cloth, valance = tent()
        return {"tent": cloth, "valance": (valance, (0, 0, 0), "tent"), "ring": ring(), "stand": stand(), "pointer": pointer(), "hub": hub(), "egg": low, "egg_top": (top, (0, TALL * 0.52, 0), "egg"), "nest": nest(), "bag": bag(), "coin": coin(26),
                "bands": bands(), "bow": bow()}
    write_both("models/runner/prizes.glb", things)
    papers()
    whirl()
