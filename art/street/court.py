"""The basketball court in a garden of the toy town, and its ball. The middle of the ring is at RING, the ball is thrown from the origin."""
import crossing as toys
import normal
import props
import solid
from parts import *

RING = (0.0, 2.25, 3.0)
BOARD = 4.32  # where its face is
SPAN = 1.046  # of the ring, as the game makes it solid
EYE = (0, 3, -5.5)
FINE = 0.001  # lines lie right before the viewer
LEAVES = ("#5EC068", "#49B05A", "#7CCB6B")


def coloured(solid, pick):
    """Each triangle in the colour that its middle asks for, with sharp edges between them."""
    corners = solid.faces.reshape(-1)
    middles = solid.points[solid.faces].mean(1)
    made = Solid(solid.points[corners], solid.normals[corners], np.arange(len(corners)).reshape(-1, 3))
    made.colours = np.repeat([rgb(pick(*middle)) for middle in middles], 3, 0)
    return made


def beach_ball():
    """Six bright pieces and a white cap."""
    colours = ("blue", "white", "yellow", "white", "pink", "white")
    return coloured(ball("white", 0.9, sides=48), lambda x, y, z: "white" if abs(y) > 0.41 else colours[int((math.atan2(x, z) / math.tau + 1) * 6) % 6]).turn(-38, 0, 20)


def bauble():
    """Red, with frosted rings."""
    rings = [rod("#F4F9FF", [(r * math.cos(a), y, r * math.sin(a)) for a in (math.tau * i / 48 for i in range(48))], 0.06, 5, closed=True) for y in (-0.2, 0, 0.2) for r in ((0.2 - y * y) ** 0.5,)]
    return whole(ball("red", 0.9, sides=44), *rings).turn(-25, 0, 24)


def star_ball():
    """Its stars shine in the dark."""
    stars = [flat("#FFE27A", normal.star(0.17), 0.06, (0, 0, -0.425), bevel=0.02).turn(x, y, 0) for x, y in ((0, 0), (0, 90), (0, 180), (0, 270), (90, 0), (-90, 0), (42, 45), (42, 135), (42, 225), (42, 315), (-42, 45), (-42, 135), (-42, 225), (-42, 315))]
    return whole(ball("#8E6CF0", 0.9, sides=44), *(star.coat(GLOW) for star in stars))


def ball_model():
    """Orange, with dark seams."""
    skin = ball("#FF8A2A", 0.9, sides=44)
    ring = [(0.437 * math.cos(a), 0.437 * math.sin(a), 0) for a in (math.tau * i / 52 for i in range(52))]
    bow = [(0.437 * math.cos(a) * 0.8, 0.437 * math.sin(a), 0.437 * 0.6 * math.cos(a)) for a in (math.pi * (i / 24 - 0.5) for i in range(25))]
    seams = [rod("#7A3B22", ring, 0.045, 4, turn=turn, closed=True) for turn in ((0, 0, 0), (90, 0, 0))]
    return whole(skin, *seams, *(rod("#7A3B22", bow, 0.045, 4, turn=(0, 90 * i - 37, 0)) for i in (0, 2)), *(rod("#7A3B22", bow, 0.045, 4, turn=(0, 90 * i + 53 - 16, 0)) for i in (0, 2))).coat(VINYL).turn(-18, 40, 12)  # no seam runs round its edge


def frame(colour, shape, width, y):
    """A line round an outline on the board."""
    return rod(colour, [(px, py + y, BOARD) for px, py in list(shape.exterior.coords)[:-1]], width, 10, closed=True)


def hoop():
    """All of it but ring and net."""
    x, y, _ = RING
    face = soft(rectangle(-2.15, 0, 2.15, 3.05), 0.35, 12)
    board = [slab("white", face, 0.26, (x, y - 0.25, BOARD + 0.13), bevel=0.08), frame("blue", face.buffer(-0.14), 0.2, y - 0.25), frame("red", soft(rectangle(-0.8, 0.45, 0.8, 1.5), 0.14, 8), 0.14, y - 0.25),
             flat("yellow", normal.star(0.4), 0.1, (x, y + 2.05, BOARD - 0.02), bevel=0.03)]
    pole = [post("blue", 0.5, y + 0.9, (x, 0, BOARD + 1.5), top=0.4, sides=10), rod("blue", [(x, y + 0.7, BOARD + 1.5), (x, y + 1.2, BOARD + 1.1), (x, y + 1.2, BOARD + 0.2)], 0.3, 8), post("red", 1.5, 0.5, (x, 0, BOARD + 1.5), sides=14),
            post("yellow", 0.74, 1.2, (x, 0.4, BOARD + 1.5), sides=12, edge=0.12)]
    arm = box("red", (0.5, 0.3, BOARD - RING[2] - SPAN + 0.1), (x, y, (BOARD + RING[2] + SPAN) / 2), bevel=0.06)
    return whole(*board, *pole, arm)


def ring():
    return rod("#FF5A3C", [(SPAN * math.sin(a), 0, SPAN * math.cos(a)) for a in (math.tau * i / 56 for i in range(56))], 0.13, 10, closed=True)


def net():
    """Soft white strands that cross each other, narrower below."""
    levels = [(0.0, 1.0), (-0.4, 0.84), (-0.8, 0.7), (-1.2, 0.62), (-1.5, 0.66)]
    strands = []
    for way in (-1, 1):
        for i in range(10):
            line = [(r * math.sin(math.tau * (i + way * k / 2) / 10), y, r * math.cos(math.tau * (i + way * k / 2) / 10)) for k, (y, r) in enumerate(levels)]
            strands.append(rod("white", line, 0.07, 4))
    return whole(*strands)


def ground():
    """The lawn, and the court with what is painted on it."""
    x, _, z = RING
    court = soft(rectangle(-7.4, -5.5, 7.4, 6.6), 0.9, 16)
    lane = rectangle(-1.9, -0.2, 1.9, 6.2)
    around = [(5.2 * math.sin(a), 5.2 - 5.2 * math.cos(a)) for a in (math.pi * (i / 72 - 0.5) for i in range(73))]
    ahead = [(1.9 * math.cos(a), -0.2 - 1.9 * math.sin(a)) for a in (math.pi * i / 36 for i in range(37))]
    lines = [LineString(line).buffer(0.075, 8) for line in (around, ahead, [(-1.9, 6.2), (-1.9, -0.2), (1.9, -0.2), (1.9, 6.2)])]
    lawn = [painted(c, rectangle(-60, low, 60, high), raised=-0.06) for c, low, high in (("#93D97F", -12, 60),)] + [painted("#A3E08D", rectangle(-60, low, 60, low + 3), raised=-0.05) for low in range(-9, 45, 6)]
    planks = [painted("#F3B27E", court.intersection(rectangle(-8, low, 8, low + 1.1)), raised=0.005) for low in np.arange(-5.5, 6.6, 2.2)]
    spot = [painted("yellow", Polygon([(px, py) for px, py in np.array(normal.star(0.95).exterior.coords)]), raised=0.03), painted("#FFE08A", disc(0.5, corners=16), raised=0.04, slack=FINE)]
    layers = [*lawn, painted("cream", court.buffer(0.3), raised=-0.02, slack=FINE), painted("#F0A76F", court, raised=0.0, slack=FINE), *planks, painted("#7CC4F2", lane, raised=0.01), *(painted("white", line, raised=0.02, slack=FINE) for line in lines), *spot]
    return whole(*layers[::-1])  # what is covered is drawn last, and so not at all


def nearest_first(solid):
    """The camera never moves: what stands in front hides the rest before that is painted, and backs are left out."""
    solid = seen(solid, *(np.add(EYE, aside) for aside in ((-0.3, 0, 0), (0.3, 0, 0), (0, 0.3, 0), (0, -0.3, 0))))
    order = np.argsort(np.linalg.norm(solid.points[solid.faces].mean(1) - EYE, axis=1), kind="stable")
    solid.faces, solid.coats = solid.faces[order], solid.coats[order]
    return solid


def garden():
    """What stands behind the court, near and far."""
    fences = [normal.fence().at(-16.5 + 5 * i, 0, 9.2) for i in range(8)]
    hedges = [normal.hedge().at(s * x, 0, 10.6) for s in SIDES for x in (5.5, 11)]
    trees = [tree(LEAVES[i % 3], size=size, fruit=fruit).at(x, 0, z) for i, (x, z, size, fruit) in enumerate(((-9.2, 9.9, 1.35, "red"), (9.8, 10.4, 1.45, None), (-14, 14, 1.7, None), (15, 13, 1.5, "orange"), (-4.6, 16, 1.5, None), (5.4, 17, 1.6, "red")))]
    play = [normal.slide().turn(0, 28, 0).at(-10.4, 0, 4.6), normal.swing().turn(0, -30, 0).at(11.2, 0, 5.6), normal.balloons().scale(0.72).at(7.1, 0, 6.9)]
    beds = [flowers(("pink", "yellow", "white", "violet"), 3.0, seed=i).at(x, 0, 8.5) for i, x in enumerate((-5, 4.6, -12.4, 12.6))]
    return whole(*fences, *hedges, *trees, *play, *beds)


def seats():
    return whole(bench("#FFD36B", "blue").turn(0, -62, 0).scale(1.25).at(-5.8, 0, 3.9), toys.bear().scale(1.05).turn(0, -58, 0).at(-5.6, 0.75, 4.5), toys.duck().scale(0.9).turn(0, -66, 0).at(-6.1, 0.78, 3.2))


def street():
    """Houses and hills, which only a far camera sees."""
    houses = [("house_mint", -17, 24), ("bakery", -9.2, 26), ("house_violet", -2.2, 27), ("house_rose", 6.2, 26), ("house_yellow", 13.6, 25), ("fire_house", 21.5, 24), ("clock_tower", -24, 25)]
    return whole(*(normal.THINGS[name]().at(x, 0, z) for name, x, z in houses), *(ball(c, (44, 22, 16), (x, 0, 50), sides=18) for c, x in (("#8ED37A", -26), ("#A0DB86", 6), ("#83CB74", 36))))


def snowed(solid):
    """Snow lies on all that looks up."""
    part = np.clip((solid.normals[:, 1:2] - 0.2) / 0.35, 0, 1) * 0.94
    solid.colours = solid.colours * (1 - part) + rgb("#F3F8FF") * part
    return solid


def snowman(x, z, turn):
    face = [eye(s * 0.13, 1.62, -0.26, 0.13) for s in SIDES] + [lathe("orange", [(0.07, 0), (0, 0.34)], (0, 1.52, -0.28), (-90, 0, 0), 7), smile(1.4, -0.3, 0.1, 0.05, width=0.03)]
    made = whole(ball("white", (1.3, 1.1, 1.3), (0, 0.46, 0), sides=14), ball("white", (0.95, 0.86, 0.95), (0, 1.06, 0), sides=14), ball("white", 0.68, (0, 1.55, 0), sides=14), face,
                 rod("red", [(0.3 * math.sin(a), 1.28, 0.3 * math.cos(a)) for a in (math.tau * i / 12 for i in range(12))], 0.15, 6, closed=True), lathe("blue", [(0.36, 0), (0.36, 0.05), (0.24, 0.05), (0.22, 0.4), (0, 0.42)], (0, 1.8, 0), sides=12),
                 *(ball("ink", 0.1, (0, y, -0.46), sides=6) for y in (0.98, 1.16)))
    return made.turn(0, turn, 0).at(x, 0, z)


def lamps():
    """Strings of lights over the garden."""
    parts = []
    for i, (start, end) in enumerate((((-13, 5.6, 8.4), (-4.4, 5.2, 9.6)), ((-4.4, 5.2, 9.6), (4.4, 5.2, 9.6)), ((4.4, 5.2, 9.6), (13, 5.6, 8.4)))):
        line = string(start, end, 1.1, 14)
        parts.append(rod("#4A3A5A", line, 0.06, 4))
        parts += [ball(("#FFE27A", "#FFB3C7", "#A8E6FF")[(i + k) % 3], (0.34, 0.4, 0.34), (x, y - 0.24, z), sides=8).coat(GLOW) for k, (x, y, z) in enumerate(line[1:-1])]
    return whole(*parts, *(post("#6B4A7A", 0.26, 5.3, (x, 0, 9.6), top=0.2, sides=7) for x in (-4.4, 4.4)))


def still(snow=False):
    """All that stands still, in one piece; the ground, which it covers, comes last."""
    if rough():
        return whole(garden(), seats())
    sides, solid.BIG_SIDES = solid.BIG_SIDES, 24  # near and still, every corner shows
    scenery, lawn = whole(garden(), street()), ground()
    solid.BIG_SIDES = sides
    if snow:
        lawn.colours[lawn.points[:, 1] < -0.03] = rgb("#EEF5FD")
        scenery = whole(snowed(scenery), snowman(-3.9, 7.4, -16), snowman(6.6, 4.4, 24))
    return whole(nearest_first(whole(seats(), scenery)), lawn)


def make():
    write_both("models/basketball/court.glb", lambda: {
        "still": still(), "stand": hoop(), "ring": (ring(), (0, 0, 0), None), "net": (net(), (0, 0, 0), None),
        "cloud": nothing() if rough() else props.THINGS["cloud"](), "cloud_2": nothing() if rough() else props.THINGS["cloud_2"](), "air_balloon": nothing() if rough() else props.air_balloon()})
    write("models/basketball/moods.glb", {"snow": still(snow=True), "lamps": lamps()})
    write("models/basketball/ball.glb", {"ball": ball_model(), "beach_ball": beach_ball(), "bauble": bauble(), "star_ball": star_ball()})
