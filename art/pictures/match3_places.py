"""Where match-three is played: the two level maps, the lands behind the board, and what hangs in the sky above them."""
import math
import random
import sys
from collections import namedtuple
from pathlib import Path

from PIL import Image
from shapely.geometry import LineString, Point

sys.path.insert(0, str(Path(__file__).parents[1]))
from match3.pieces import FRUIT, GEMS, piece
from match3.scenery import *
from toybox import *
from toybox.picture import ONLY_OUTLINES, gradient, save
from toybox.places import CONTENT

# rows: of the map; tall, middle and small: what stands there; sights: one of each, in turn.
Land = namedtuple("Land", "rows ground road edge tall middle small sights")
FLOWERS = [(bloom, "pink"), (bloom, "white"), (bloom, "yellow")]
LANDS = {
    "fruit": [
        Land(4, "#8ADB78", "#FFEFC4", "#EBC98A", [(fruit_tree, "red"), (fruit_tree, "orange"), (fruit_tree, "white", "#FFB3CE"),
                (fruit_tree, "yellow", "#6CCF55")],
             [(bush, "red"), (bush, "blue"), (fence,)], FLOWERS + [(tuft, "#5CC45E")] * 3,
             [(cottage, "red"), (friend, "bunny"), (windmill,), (friend, "pig"), (cottage, "blue"), (friend, "chick"), (windmill,), (friend, "bear")]),
        Land(3, "#FBDF9C", "#FFF9EC", "#E8B878", [(palm,), (palm,), (palm,), (parasol, "pink"), (parasol, "blue")],
             [(bush, "yellow", "#58C66A"), (beach_ball,), (rock, "#E8CFB0")], [(starfish, "orange"), (starfish, "pink"), (tuft, "#9ACF62")],
             [(friend, "monkey"), (castle, "#F2C572", "#E8A94E"), (treasure,), (friend, "lion"), (cottage, "orange"), (friend, "frog")]),
        Land(3, "#CFD968", "#FFEFC4", "#DDA968", [(fruit_tree, "violet", "#FFB52E"), (fruit_tree, "yellow", "#F5772E"), (fruit_tree, "red", "#FFCF3A"),
                (fir, "#3FA060")],
             [(pumpkin,), (toadstool, "red"), (bush, "violet", "#E8913A")], [(toadstool, "orange"), (tuft, "#B0B840"), (tuft, "#E8A83A")],
             [(friend, "fox"), (cottage, "violet"), (windmill,), (friend, "mouse"), (friend, "cat"), (cottage, "red")]),
    ],
    "gems": [
        Land(3, "#7660CC", "#DCCFFF", "#A58CF0", [(crystals, "#FF7AC0"), (crystals, "#58D0FF"), (crystals, "#C590FF"), (toadstool, "#35C8C0"), (lantern,)],
             [(crystals, "#FFD24A"), (rock, "#5F4BB0"), (toadstool, "pink")], [(crystals, "#8CF0D0"), (tuft, "#9580E8"), (rock, "#8C78DC")],
             [(treasure,), (friend, "mouse"), (cottage, "violet"), (friend, "cat"), (treasure,), (friend, "frog")]),
        Land(2, "#B4C8F8", "#F4F8FF", "#8FA8EC", [(fir, "#3C8CB0", "white"), (fir, "#5A78D0", "white"), (crystals, "#7AE0FF"), (crystals, "#D0A0FF"),
                (lantern,)],
             [(crystals, "#FF9AD0"), (rock, "white"), (snowman,)], [(crystals, "#A0F0FF"), (rock, "#DCE6FF")],
             [(friend, "panda"), (treasure,), (cottage, "blue"), (friend, "bunny")]),
    ],
}
SKIES = {"fruit": ("#8FD3F4", "#8FD3F4", "#D8F3FA", "#FFF6E3", "#FFF6E3"), "gems": ("#3A2C86", "#3A2C86", "#7A54BE", "#F0A0C8", "#F0A0C8")}
WATER = {"fruit": "#5CC8F2", "gems": "#3ED8E0"}
CASTLES = {"fruit": (castle, "cream", "pink"), "gems": (castle, "#E4D8FF", "violet")}

# The map is measured as it is seen: 19.2 wide, a unit for a hundred of the canvas, from the bottom up.
PER_ROW, APART, ROW, FIRST_ROW, ABOVE = 6, 2.45, 4.2, 2.4, 5.6
REACH, BEND = APART * (PER_ROW - 1) / 2, 2.1
SLANT = math.sin(math.radians(42))
STRIP, STRIP_PIXELS = 9.6, (1600, 800)


def on_ground(x, up, z=0.0):
    return x, up / SLANT, z


def flat(colour, shape, top, depth=0.3):
    """An outline of the map, lying on the ground. Corners that nearly meet would leave black slivers."""
    from shapely.affinity import scale
    plate(colour, scale(shape.simplify(0.012), 1, 1 / SLANT, origin=(0, 0)), depth, at=(0, 0, top - depth / 2), turn=(-90, 0, 0))


def row_point(row, x):
    return x, FIRST_ROW + row * ROW + 0.36 * math.sin(x * 0.62 + row * 2.1)


def road_and_stops(rows):
    """The road winds from side to side; a level stands on each stop."""
    road, stops = [row_point(0, x) for x in (-11, -9.5, -8, -7)], []
    for row in range(rows):
        side = -1 if row % 2 else 1
        stops += [row_point(row, side * (APART * i - REACH)) for i in range(PER_ROW)]
        road += [row_point(row, side * REACH * (i / 15 - 1)) for i in range(31)]
        low, high = road[-1][1], row_point(row + 1, side * REACH)[1]
        bend = [(side * (REACH + BEND * math.sin(a)), (low + high) / 2 - (high - low) / 2 * math.cos(a)) for a in (math.pi * i / 20 for i in range(1, 20))]
        road += bend if row < rows - 1 else bend[:7]
    return LineString(road), stops


def river(up):
    return [(x / 2, up + 0.3 * math.sin(x * 0.31 + 1)) for x in range(-24, 25)]


def level_map(skin):
    lands, dice, stamps = LANDS[skin], random.Random(3), Stamps()
    rows = sum(land.rows for land in lands)
    height = FIRST_ROW + (rows - 1) * ROW + ABOVE
    road, stops = road_and_stops(rows)
    (CONTENT / "levels/match3").mkdir(parents=True, exist_ok=True)
    (CONTENT / f"levels/match3/{skin}_map.txt").write_text(
        f"# Made by the workshop: the map's height, then each level's place from its bottom left.\n{height * 100:.0f}\n"
        + "".join(f"{(x + 9.6) * 100:.0f} {up * 100:.0f}\n" for x, up in stops))
    floor(vinyl(WATER[skin], 0.3), 400, (0, 0, -0.25))
    end_x, end_up = road.coords[-1]
    stamps.put(CASTLES[skin], on_ground(end_x * 0.96, end_up + 0.5), 3.6)
    taken, first_row = [(end_x * 0.96, end_up + 1, 2.3)], 0

    def plant(kind, x, up, size, ground):
        """Only where it hides neither the road nor a neighbour."""
        body = LineString([(x, up), (x, up + size * 0.55)])
        crowded = any(math.hypot(x - other_x, (up - other_up) * 1.2) < room + size * 0.36 for other_x, other_up, room in taken)
        if crowded or road.distance(body) < 0.95 + size * 0.12 or not ground.buffer(-0.2).contains(Point(x, up)):
            return False
        taken.append((x, up, size * 0.36))
        stamps.put(kind, on_ground(x, up), size, dice.uniform(-14, 14))
        return True

    for land in lands:
        low = FIRST_ROW + (first_row - 0.5) * ROW if first_row else -4
        first_row += land.rows
        high = FIRST_ROW + (first_row - 0.5) * ROW if first_row < rows else height + 8
        ground = outline(river(low + 0.6) + river(high - 0.6)[::-1])
        flat(land.ground, ground, 0, 0.7)
        for _ in range(land.rows * 5):
            flat(mix(land.ground, "white", 0.09), circle(dice.uniform(0.8, 1.7), dice.uniform(-10, 10), dice.uniform(low + 2.2, high - 2.2), 0.55),
                 dice.uniform(0.004, 0.02), 0.04)
        flat(land.edge, road.buffer(0.62) & ground, 0.07, 0.2)
        flat(land.road, road.buffer(0.5) & ground, 0.11, 0.14)
        if first_row < rows:
            bridge(high, 1 if first_row % 2 else -1)
            for x in (-4.5, 0.5, 4):
                flat("white", stroke([(x, river(high)[int(x * 2) + 24][1]), (x + 0.7, river(high)[int(x * 2) + 25][1])], 0.08), -0.22, 0.04)
        for kind in land.sights:
            size = 1.9 if kind[0] in (friend, treasure) else 2.4
            any(plant(kind, dice.uniform(-7, 7), dice.uniform(max(low, 0), min(high, height - 2)), size, ground) for _ in range(200))
        for kinds, tries, least, most in ((land.tall, 70, 1.9, 2.8), (land.middle, 30, 0.9, 1.2), (land.small, 70, 0.45, 0.7)):
            for _ in range(tries * land.rows):
                plant(dice.choice(kinds), dice.uniform(-9.8, 9.8), dice.uniform(max(low, -1), min(high, height)), dice.uniform(least, most), ground)

    for strip in range(math.ceil(height / STRIP)):
        _, y, _ = look = on_ground(0, (strip + 0.5) * STRIP)
        camera((0, y - 40 * math.sqrt(1 - SLANT ** 2), 40 * SLANT), look, 19.2)
        scenery(f"{skin}/map_{strip}", *STRIP_PIXELS, ground="sky")


def bridge(up, side):
    x = side * (REACH + BEND - 0.1)
    up += 0.3 * math.sin(x * 0.62 + 1)
    for i in range(-3, 4):
        box("wood" if i % 2 else "#D9A05B", (1.5, 0.48, 0.16), on_ground(x, up + i * 0.33, 0.24 - 0.012 * i * i), bevel=0.05)
    for edge in (-0.75, 0.75):
        tube("red", [on_ground(x + edge, up + along, z) for along, z in ((-1.1, 0.1), (-0.8, 0.5), (0, 0.65), (0.8, 0.5), (1.1, 0.1))], 0.08)


def scenery(name, width, height, ground, haze=0.0):
    """Scenery is calm, and bears a smaller file."""
    picture = Image.open(shoot(f"pictures/match3/{name}.webp", width, height, samples=8, ground=ground, scale=1)).convert("RGB")
    if haze and not ONLY_OUTLINES:
        picture = Image.blend(picture, gradient(width, height, ground).convert("RGB"), haze)
    save(picture, f"pictures/match3/{name}.webp")


def behind_board(skin, number):
    """Hills under a sky that ends, at the top, in the colour in which the game goes on with it."""
    land, dice, stamps = LANDS[skin][number], random.Random(number + 5), Stamps()
    haze = SKIES[skin][2]
    floor(land.ground, 60, (0, -12, 0))
    by_the_sea = (palm,) in land.tall
    if by_the_sea:
        box(vinyl(WATER[skin], 0.6), (90, 30, 0.1), (0, 22, 0), bevel=0.02)
    hills = ((-11, 17, 18, 4.6, 0.5), (2, 19, 20, 3.2, 0.55), (13, 16, 16, 5, 0.5), (-9, 10, 13, 2.4, 0.2), (10, 9.5, 13, 2.2, 0.2), (0, 11, 14, 1.3, 0.3))
    for x, y, wide, high, pale in hills[3:5] if by_the_sea else hills:
        hill(mix(land.ground, haze, pale), wide, high * (0.5 if by_the_sea else 1), (x, y, -0.2))
    places = [(land.tall, side * x, y, size) for side in (-1, 1)
              for x, y, size in ((9.3, 2.5, 5.2), (6.9, 6.5, 3), (11, 9, 3), (4.2, 9.5, 2.2), (8.8, 9.8, 2), (1.4, 10, 1.8))]
    places = [place for place in places if not by_the_sea or abs(place[1]) > 5]
    places += [(land.middle, x, y, 1.15) for x, y in ((-7.6, -1.5), (-5.6, 1), (8, -0.5), (5, 2.5), (-2.5, 4), (2, 5), (-6.2, -4.4))]
    places += [(land.small, dice.uniform(-9, 9), dice.uniform(-6, 5), dice.uniform(0.3, 0.55)) for _ in range(46)]
    places = [(kinds[i % len(kinds)], (x, y, ground_at(x, y) - 0.04), size) for i, (kinds, x, y, size) in enumerate(places)]
    for kind, at, size in places:
        stamps.put(kind, at, size, dice.uniform(-15, 15))
    for x, z, size in ((-13.5, 7.4, 3), (12.5, 7.6, 2.8), (-3, 7, 2), (5, 6.4, 1.6)) if skin == "fruit" else ():
        cloud((x, 22, z), size)
    for _ in range(46 if skin == "gems" else 0):
        star(glow("#FFF0B8"), dice.uniform(0.07, 0.22), 0.03, (dice.uniform(-17, 17), 26, dice.uniform(4, 10.5)), (0, dice.uniform(0, 70), 0))
    camera((0, -24, 6.5), (0, 0, 3.2), lens=46)
    scenery(f"{skin}/land_{number}", 1920, 1080, SKIES[skin], haze=0.2)


def in_the_sky(name, width, middle, size, height=None):
    icon_camera(width, (0, 0, middle), lift=0.05)
    shoot(f"pictures/match3/{name}.png", size, height, scale=1.3)


for skin in LANDS:
    recipe(lambda skin=skin: level_map(skin), name=f"{skin}_map")
    for number in range(len(LANDS[skin])):
        recipe(lambda skin=skin, number=number: behind_board(skin, number), name=f"{skin}_land_{number}")


@recipe
def sky():
    cloud()
    in_the_sky("cloud", 1.7, 0.36, 640, 340)
    new_scene()
    balloon("pink")
    in_the_sky("fruit/flier", 1.12, 0.53, 320)
    new_scene()
    for i, colour in enumerate(("#FF8A9A", "#FFB870", "#FFE070", "#90E098", "#80BEFF", "#B89AF5")):
        tube(colour, [(x, 0, z) for x, z in arc(1 - i * 0.07, 0, 180, steps=64)], 0.042, soft=False)
    in_the_sky("fruit/arch", 2.14, 0.5, 1280, 680)
    new_scene()
    body = ball("yellow", 0.33, squash=(1, 0.5, 1), detail=48)
    plate("#FFA82E", star_outline(0.54, 0.7, 12, 0.05), 0.1, at=(0, 0.08, 0))
    face(body, (0, 0.04), 0.5, "laugh")
    in_the_sky("fruit/light", 1.1, 0, 320)
    new_scene()
    body = plate("#FFE58A", soft(circle(0.5) - circle(0.4, 0.3, 0.18), 0.03), 0.24)
    face(body, (-0.24, -0.1), 0.34, "sleepy")
    in_the_sky("gems/light", 1.1, 0, 320)
    new_scene()
    lathe("#5F4BB0", [(0, 0), (0.1, 0.04), (0.3, 0.24), (0.42, 0.34), (0, 0.36)], detail=9)
    cone("#A58CF0", 0.45, 0.43, 0.1, (0, 0, 0.37), bevel=0.04)
    Stamps().put((crystals, "#FF7AC0"), (0, 0, 0.42), 0.62)
    in_the_sky("gems/flier", 1.12, 0.53, 320)
    new_scene()
    for i, (x, z) in enumerate(arc(0.95, 0, 180, steps=22)):
        star(("#FFE27A", "#FFB3DC", "#A0E8FF")[i % 3], 0.07 if i % 2 else 0.045, 0.04, (x, 0, z), (0, i * 23, 0))
    in_the_sky("gems/arch", 2.14, 0.5, 1280, 680)


@recipe
def crowns():
    """The friends that look over the edge of every pop-up."""
    for skin, makers in (("fruit", FRUIT), ("gems", GEMS)):
        new_scene()
        for place, (index, mood) in enumerate(((4, "smile"), (1, "wink"), (0, "laugh"), (3, "smile"), (2, "laugh"), (5, "smile"))):
            x = place - 2.5
            piece(makers[index], mood, at=(x * 0.86, 0.3 * abs(x), -0.045 * x * x), turn=(0, x * 6, 0))
        in_the_sky(f"{skin}/crown", 5.5, -0.12, 900, 240)


run()
