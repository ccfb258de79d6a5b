"""The basketball court in a garden of the toy town, and its ball. The middle of the ring is at RING, the ball is thrown from the origin."""
import crossing as toys
import normal
import props
from parts import *

RING = (0.0, 2.25, 3.0)
BOARD = 4.32  # where its face is
SPAN = 1.046  # of the ring, as the game makes it solid
EYE = (0, 3, -5.5)
LEAVES = ("#5EC068", "#49B05A", "#7CCB6B")


def ball_model():
    """Orange, with dark seams."""
    skin = ball("#FF8A2A", 0.9, sides=22)
    ring = [(0.449 * math.cos(a), 0.449 * math.sin(a), 0) for a in (math.tau * i / 26 for i in range(26))]
    bow = [(0.449 * math.cos(a) * 0.8, 0.449 * math.sin(a), 0.449 * 0.6 * math.cos(a)) for a in (math.pi * (i / 12 - 0.5) for i in range(13))]
    seams = [rod("#7A3B22", ring, 0.035, 4, turn=turn, closed=True) for turn in ((0, 0, 0), (90, 0, 0))]
    return whole(skin, *seams, *(rod("#7A3B22", bow, 0.035, 4, turn=(0, 90 * i - 37, 0)) for i in (0, 2)), *(rod("#7A3B22", bow, 0.035, 4, turn=(0, 90 * i + 53 - 16, 0)) for i in (0, 2))).coat(VINYL)


def frame(colour, shape, width, y):
    """A line round an outline on the board."""
    return rod(colour, [(px, py + y, BOARD) for px, py in list(shape.exterior.coords)[:-1]], width, 4, closed=True)


def hoop():
    """Everything of it that stands still."""
    x, y, _ = RING
    face = soft(rectangle(-2.15, 0, 2.15, 3.05), 0.35, 3)
    board = [slab("white", face, 0.26, (x, y - 0.25, BOARD + 0.13), bevel=0.08), frame("blue", face.buffer(-0.14), 0.2, y - 0.25), frame("red", soft(rectangle(-0.8, 0.45, 0.8, 1.5), 0.14, 2), 0.14, y - 0.25),
             flat("yellow", normal.star(0.4), 0.1, (x, y + 2.05, BOARD - 0.02), bevel=0.03)]
    pole = [post("blue", 0.5, y + 0.9, (x, 0, BOARD + 1.5), top=0.4, sides=10), rod("blue", [(x, y + 0.7, BOARD + 1.5), (x, y + 1.2, BOARD + 1.1), (x, y + 1.2, BOARD + 0.2)], 0.3, 8), post("red", 1.5, 0.5, (x, 0, BOARD + 1.5), sides=14),
            post("yellow", 0.74, 1.2, (x, 0.4, BOARD + 1.5), sides=12, edge=0.12)]
    arm = box("red", (0.5, 0.3, BOARD - RING[2] - SPAN + 0.1), (x, y, (BOARD + RING[2] + SPAN) / 2), bevel=0.06)
    return whole(*board, *pole, arm)


def ring():
    return rod("#FF5A3C", [(SPAN * math.sin(a), 0, SPAN * math.cos(a)) for a in (math.tau * i / 24 for i in range(24))], 0.13, 7, closed=True)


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
    court = soft(rectangle(-7.4, -5.5, 7.4, 6.6), 0.9, 4)
    lane = rectangle(-1.9, -0.2, 1.9, 6.2)
    around = [(5.2 * math.sin(a), 5.2 - 5.2 * math.cos(a)) for a in (math.pi * (i / 16 - 0.5) for i in range(17))]
    ahead = [(1.9 * math.cos(a), -0.2 - 1.9 * math.sin(a)) for a in (math.pi * i / 10 for i in range(11))]
    lines = [LineString(line).buffer(0.075, 2) for line in (around, ahead, [(-1.9, 6.2), (-1.9, -0.2), (1.9, -0.2), (1.9, 6.2)])]
    lawn = [painted(c, rectangle(-60, low, 60, high), raised=-0.06) for c, low, high in (("#93D97F", -12, 60),)] + [painted("#A3E08D", rectangle(-60, low, 60, low + 3), raised=-0.05) for low in range(-9, 45, 6)]
    planks = [painted("#F3B27E", court.intersection(rectangle(-8, low, 8, low + 1.1)), raised=0.005) for low in np.arange(-5.5, 6.6, 2.2)]
    spot = [painted("yellow", Polygon([(px, py) for px, py in np.array(normal.star(0.95).exterior.coords)]), raised=0.03), painted("#FFE08A", disc(0.5, corners=6), raised=0.04)]
    layers = [*lawn, painted("cream", court.buffer(0.3), raised=-0.02), painted("#F0A76F", court, raised=0.0), *planks, painted("#7CC4F2", lane, raised=0.01), *(painted("white", line, raised=0.02) for line in lines), *spot]
    return whole(*layers[::-1])  # what is covered is drawn last, and so not at all


def nearest_first(solid):
    """The camera never moves: what stands in front hides the rest before that is painted."""
    order = np.argsort(np.linalg.norm(solid.points[solid.faces].mean(1) - EYE, axis=1), kind="stable")
    solid.faces, solid.coats = solid.faces[order], solid.coats[order]
    return solid


def garden():
    """What stands behind the court, near and far."""
    fences = [normal.fence().at(-16.5 + 5 * i, 0, 9.2) for i in range(8)]
    hedges = [normal.hedge().at(s * x, 0, 10.6) for s in SIDES for x in (5.5, 11)]
    trees = [tree(LEAVES[i % 3], size=size, fruit=fruit).at(x, 0, z) for i, (x, z, size, fruit) in enumerate(((-9.2, 9.9, 1.35, "red"), (9.8, 10.4, 1.45, None), (-14, 14, 1.7, None), (15, 13, 1.5, "orange"), (-4.6, 16, 1.5, None), (5.4, 17, 1.6, "red")))]
    play = [normal.slide().turn(0, 28, 0).at(-10.4, 0, 4.6), normal.swing().turn(0, -30, 0).at(11.2, 0, 5.6), normal.balloons().scale(0.72).at(7.1, 0, 6.9)]
    seats = [bench("#FFD36B", "blue").turn(0, -62, 0).scale(1.25).at(-5.8, 0, 3.9), toys.bear().scale(1.05).turn(0, -58, 0).at(-5.6, 0.75, 4.5), toys.duck().scale(0.9).turn(0, -66, 0).at(-6.1, 0.78, 3.2)]
    beds = [flowers(("pink", "yellow", "white", "violet"), 3.0, seed=i).at(x, 0, 8.5) for i, x in enumerate((-5, 4.6, -12.4, 12.6))]
    return whole(*fences, *hedges, *trees, *play, *seats, *beds)


def street():
    """Houses and hills, which only a far camera sees."""
    houses = [("house_mint", -17, 24), ("bakery", -9.2, 26), ("house_violet", -2.2, 27), ("house_rose", 6.2, 26), ("house_yellow", 13.6, 25), ("fire_house", 21.5, 24), ("clock_tower", -24, 25)]
    return whole(*(normal.THINGS[name]().at(x, 0, z) for name, x, z in houses), *(ball(c, (44, 22, 16), (x, 0, 50), sides=18) for c, x in (("#8ED37A", -26), ("#A0DB86", 6), ("#83CB74", 36))))


def still():
    """All that stands still, in one piece; the ground, which it covers, comes last."""
    return whole(hoop(), garden()) if rough() else whole(nearest_first(whole(hoop(), garden(), street())), ground())


def make():
    write_both("models/basketball/court.glb", lambda: {
        "still": still(), "ring": (ring(), (0, 0, 0), None), "net": (net(), (0, 0, 0), None),
        "cloud": nothing() if rough() else props.THINGS["cloud"](), "cloud_2": nothing() if rough() else props.THINGS["cloud_2"](), "air_balloon": nothing() if rough() else props.air_balloon()})
    write("models/basketball/ball.glb", {"ball": ball_model()})
