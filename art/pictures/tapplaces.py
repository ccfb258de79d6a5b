"""Five wide places for each tap game: content/pictures/tapgame. A vessel covers their middle, and an upright window shows no more than that."""
import math
import random
import sys
from pathlib import Path

sys.path.insert(0, str(Path(__file__).parents[1]))
from taptoys.relief import FLAT, GLOWING, Place
from taptoys.scenery import *

PINK, BLUE, GREEN, YELLOW, ORANGE, VIOLET, RED = "#F79AB8", "#8CB9F5", "#8FDCA4", "#FFDA70", "#FFB36B", "#B9A0F0", "#F5858D"
PASTELS = (PINK, YELLOW, BLUE, GREEN, ORANGE, VIOLET)


def place(paint):
    """fluff_2 becomes fluff_place_2.webp."""
    def make():
        random.seed(paint.__name__)
        paint().save(f"pictures/tapgame/{paint.__name__.replace('_', '_place_')}.webp")
    return recipe(make, name=paint.__name__)


def stand(p, *things):
    for thing in things:
        p.stand(*thing)


def clouds(p, colour=SNOW):
    for x, z, size in ((-7.4, 6.3, 1.5), (-4.6, 8.6, 1.0), (-1.7, 8.2, 1.1), (2.0, 8.9, 0.85), (5.2, 6.5, 1.0), (8.3, 7.0, 1.4)):
        p.hang(cloud(colour), x, z, size, shadow=0)


def stars(p, low=4.0):
    for x, z in scatter(60, low, 10.8):
        p.put(circle(random.uniform(0.015, 0.04), x, z), "#FFF6D8", FLAT, opacity=random.uniform(0.4, 0.9))
    for x, z in scatter(13, low + 1, 10.4):
        p.put(moved(star_outline(random.uniform(0.1, 0.2), 0.42, 4, 0.04), x, z), "#FFF1B8", GLOWING)


def land(p, colours, far=(), middle=(), specks=None):
    """Three planes of hills, and what stands on the farther two."""
    shift = random.uniform(-0.5, 0.5)
    p.put(wavy(4.6, 0.6, 9.5, 2.2 + shift), colours[0], 1.0, 0)
    for prop, x, size in far:
        p.stand(prop, x, 4.35 + 0.6 * math.sin(x / 9.5 * math.tau + 2.2 + shift), size)
    p.recede(0.3, 1.8)
    p.put(wavy(3.5, 0.4, 13, 4.4 + shift), colours[1], 1.0, 0.1)
    for prop, x, size in middle:
        p.stand(prop, x, 3.0 + 0.4 * math.sin(x / 13 * math.tau + 4.4 + shift), size)
    p.recede(0.1, 0.9)
    p.put(wavy(2.2, 0.22, 15, 1.5), colours[2], 0.9, 0.1)
    for i, (x, z) in enumerate(scatter(34, 0.1, 1.7) if specks else ()):
        p.put(circle(random.uniform(0.05, 0.1), x, z, 0.6), specks[i % len(specks)], shadow=0.1)


def room(wall, pattern, sign, dado, boards):
    p = Place(wall, wall)
    for row in range(6):
        for i in range(-8, 9):
            p.put(moved(sign, i * 1.25 + row % 2 * 0.62, 4.9 + row * 1.1), pattern, 0.03, 0.05)
    p.put(block(24, 2, 0, 2.2), dado, FLAT)
    p.put(block(24, 0.18, 0, 4.1), SNOW)
    planks(p, boards)
    p.put(block(24, 0.34, 0, 2.25), SNOW, 0.08)
    return p


def planks(p, colour, high=2.35):
    for i in range(-13, 13):
        p.put([(i * 1.05, high), (i * 1.75, -0.3), ((i + 1) * 1.75, -0.3), ((i + 1) * 1.05, high)], mix(colour, "white", 0.09 * (i % 3)), 0.03, 0.05)


def carpet(p, *colours):
    for i, colour in enumerate(colours):
        p.put(circle(5.6 - i * 0.55, 0, 0.75, 0.2), colour, 0.07, 0.1)


def garland(p, z, sag, lamps=False):
    def height(x):
        return z - sag * abs(math.cos(x / 6.4 * math.pi))
    p.put(stroke([(i / 10, height(i / 10)) for i in range(-100, 101)], 0.04), SNOW, shadow=0.1)
    for i in range(-12, 12):
        x, colour = (i + 0.5) * 0.8, PASTELS[i % 6]
        if lamps:
            p.put(circle(0.13, x, height(x) - 0.13), mix(colour, "white", 0.4), GLOWING)
        else:
            slope = math.degrees(math.atan2(height(x + 0.1) - height(x - 0.1), 0.2))
            p.put(moved(turned(soft([(-0.33, 0), (0.33, 0), (0, -0.72)], 0.05), slope), x, height(x)), colour, 0.06, 0.12)


def board(p, x, z, *things):
    for prop, dx, size in things:
        p.hang(prop, x + dx, z, size)
    p.put(block(3.2, 0.2, x, z - 0.18, 0.09), SNOW)


def rays(p, colour, opacity, starts=(-8, -4.5, -1, 2.5, 6)):
    for x in starts:
        p.mist([(x, 11.5), (x + 0.8, 11.5), (x + 3.6, 2), (x + 1.6, 2)], colour, opacity, 0.3)


def sea(*water):
    p = Place(*water)
    rays(p, "white", 0.16)
    for x, z in scatter(26, 3, 10.5):
        r = random.uniform(0.07, 0.2)
        p.put(circle(r, x, z) - circle(r * 0.85, x + r * 0.06, z - r * 0.06), "white", FLAT, opacity=0.55)
    return p


# The box game: at home and outside.

@place
def crate_0():
    p = room("#B7E6D0", "#CBF0DE", circle(0.12), "#FFF1D6", "#EDC596")
    garland(p, 9.6, 0.9)
    p.hang(window("#BFE6F5", (circle(0.5, -0.15, -0.58), "#A5E0AE"), (circle(0.45, 0.3, -0.62), GREEN), (circle(0.09, 0.2, 0.22), YELLOW)), -6.6, 5.7, 2.5)
    board(p, 6.7, 5.0, (books(), -0.7, 1.2), (ring_tower(), 0.85, 1.3))
    carpet(p, "rose", CREAM, "rose")
    stand(p, (cube(BLUE, star_outline(0.3)), -8.1, 1.3, 1.5), (cube(PINK, heart_outline(0.3)), -6.5, 1.2, 1.5),
        (toy_ball(ORANGE), -4.8, 0.8, 1.2), (engine(), 6.7, 1.0, 2.4))
    p.hang(cube(YELLOW, circle(0.24)), -7.3, 2.7, 1.35)
    return p


@place
def crate_1():
    p = room("#FFDDBE", "#FFE9D3", star_outline(0.17), "#CDEBF5", "#E5B98A")
    garland(p, 9.6, 0.9)
    p.hang(window("#BFE6F5", (balls((-0.2, 0.15, 0.1), (-0.06, 0.2, 0.13), (0.08, 0.14, 0.09)), SNOW), (circle(0.6, 0, -0.72), GREEN)), 6.6, 5.7, 2.5)
    board(p, -6.7, 5.0, (toy_drum(RED), -0.8, 1.1), (toy_rocket(BLUE), 0.8, 1.7))
    carpet(p, BLUE, CREAM, "#BFDDFB")
    stand(p, (castle(CREAM, VIOLET), -7.0, 1.1, 3.1), (ring_tower(), 5.2, 0.9, 1.7), (toy_ball(GREEN), 7.9, 0.8, 1.8))
    return p


@place
def crate_2():
    p = Place("#9FD4E8", "#E4F8FC", "#E4F8FC")
    clouds(p)
    land(p, ("#B5E9BC", "#A3E2AC", "#93DB9F"), ((house(CREAM, RED, BLUE), 6.2, 1.5), (tree(), 8.2, 1.8), (fir(), -5.0, 1.4)),
        ((fence(7), -7.2, 1.5), (fence(7), 7.2, 1.5)), (SNOW, YELLOW))
    stand(p, (tree(fruit=RED), -8.0, 1.4, 5.2), (toy_ball(PINK), -5.2, 0.8, 1.3), (flower(PINK), 5.0, 0.7, 1.6),
        (bush(), 8.4, 0.9, 1.8), (flower(SNOW), 6.2, 0.5, 1.2))
    return p


@place
def crate_3():
    p = Place("#8FCFEA", "#EAFBFF", "#EAFBFF")
    clouds(p)
    for i, colour in enumerate(("#A9DFF3", "#93D5F0", "#7ECBEC", SNOW)):
        p.put(wavy(4.9 - i * 0.7, 0.08, 1.6 + i * 0.5, i * 2), colour, 0.3, 0.06)
        if i == 0:
            p.hang(boat(), 6.0, 4.15, 1.5)
    p.put(wavy(2.55, 0.15, 7), "#FFE7B5", 0.5, 0.08)
    stand(p, (parasol(RED), -7.2, 1.3, 4.4, 8), (toy_ball(BLUE), -5.4, 0.8, 1.3),
        (castle("#F5D193", ORANGE), 7.1, 0.9, 2.6), (starfish(PINK), -8.4, 0.4, 0.8, 15))
    return p


@place
def crate_4():
    p = room("#A9A0E3", "#BDB5EE", star_outline(0.15), "#D9D2F7", "#C9A58F")
    garland(p, 9.5, 0.9, lamps=True)
    p.hang(window("#4B4A9E", (circle(0.16, 0.2, 0.2) - circle(0.14, 0.28, 0.25), "#FFF1B8", FLAT), (circle(0.6, 0, -0.75), "#6B6BC0")), -6.6, 5.7, 2.5)
    carpet(p, "#8FD3D0", CREAM, "#B5E5E2")
    stand(p, (tent(PINK), 6.9, 1.2, 3.7), (books(), -8.0, 1.1, 1.7), (toy_rocket(RED), -5.6, 0.9, 2.5))
    return p


# The land of sweets.

SPRINKLES = (SNOW, YELLOW, BLUE, GREEN)


@place
def candy_0():
    p = Place("#BFE6F7", "#FFF1F7", "#FFF1F7")
    clouds(p, "#FFE9F2")
    land(p, ("#FFD0E0", "#FFC0D6", "#FDB1CC"), ((lolly(VIOLET), -5.0, 1.6), (lolly(GREEN), 4.9, 1.4), (lolly(YELLOW), 8.8, 1.7)),
        ((cane(GREEN), -6.2, 2.0), (gum(YELLOW), 5.4, 1.0)), SPRINKLES)
    stand(p, (lolly(ORANGE), -8.0, 1.3, 4.8, -5), (lolly(BLUE), 7.3, 1.4, 4.3, 5), (gum(VIOLET), -6.0, 0.8, 1.4),
        (gum("mint"), -4.8, 0.5, 0.9), (cane(RED), 5.0, 0.7, 2.0), (gum(ORANGE), 8.6, 0.6, 1.2))
    return p


@place
def candy_1():
    p = Place("#A8E0F5", "#FFF9E0", "#FFF9E0")
    clouds(p)
    land(p, ("#C9F2E6", "#B0EADF", "#9DE3D8"), ((ice_cream(PINK, CREAM), -5.2, 1.8), (ice_cream(YELLOW, VIOLET), 5.0, 1.6)),
        ((ice_cream(BLUE, CREAM), 8.8, 2.8), (gum(PINK), -6.0, 0.9)), (SNOW, PINK, YELLOW))
    stand(p, (ice_cream("#C99873", PINK), -7.9, 1.2, 5.2, -5), (ice_cream(ORANGE, CREAM), 6.7, 1.2, 4.4, 5),
        (cupcake(YELLOW, SNOW), -5.4, 0.6, 1.6), (gum(VIOLET), 8.4, 0.6, 1.1))
    return p


@place
def candy_2():
    p = Place("#FFDDB0", "#FFF3DC", "#FFF3DC")
    clouds(p)
    land(p, ("#F2D3A6", "#E3B98A", "#CF9F72"), ((doughnut(PINK), 5.4, 1.5), (cupcake(BLUE, SNOW), -8.4, 1.4)),
        ((doughnut("#A5744C"), -5.3, 1.8), (cupcake(GREEN, PINK), 8.6, 1.8)), SPRINKLES)
    stand(p, (cupcake(VIOLET, "#FFE9F2"), -7.6, 0.9, 3.5), (doughnut(PINK), 6.4, 0.8, 3.0), (gum(GREEN), -4.9, 0.5, 1.0), (gum(YELLOW), 8.7, 0.5, 1.0))
    return p


@place
def candy_3():
    p = Place("#9CC2F0", "#E8F1FF", "#E8F1FF")
    for x, z in scatter(50, 4, 10.8):
        p.put(circle(random.uniform(0.04, 0.09), x, z), SNOW, FLAT, opacity=0.8)
    land(p, ("#F4F8FF", "#E9F1FD", "#DDE9FB"), ((fir("mint", SNOW), -5.0, 1.7), (fir("mint", SNOW), 8.6, 2.0), (fir(PINK, SNOW), 5.0, 1.4)),
        ((cane(GREEN), 8.2, 2.4),), (PINK, BLUE, SNOW))
    stand(p, (house("#D9A56E", PINK, RED, icing=SNOW), -7.1, 1.2, 3.9), (cane(RED), 6.0, 1.0, 4.2), (gum(BLUE), 8.2, 0.6, 1.3), (gum(RED), -4.7, 0.5, 0.9))
    return p


@place
def candy_4():
    p = Place("#C9B6F5", "#FFD9E8", "#FFE9D3")
    p.hang(rainbow(), 0, 2.4, 7.4, shadow=0)
    clouds(p, "#FFF0F6")
    land(p, ("#E6D6FB", "#D9C4F7", "#CDB3F2"), ((castle("#FFE9F2", PINK), 7.2, 2.4),), ((tree("#FFC4DC"), -5.3, 2.4), (tree("#BFE3FB"), 5.0, 2.0)), SPRINKLES)
    stand(p, (tree("#FFD3E4", SNOW), -8.0, 1.2, 4.6), (cupcake(BLUE, CREAM), 8.0, 0.7, 2.1), (lolly(GREEN), 5.6, 0.7, 2.3), (gum(YELLOW), -5.4, 0.6, 1.1))
    return p


# Where fluffy animals live.

@place
def fluff_0():
    p = Place("#9FD4E8", "#E4F8FC", "#E4F8FC")
    clouds(p)
    land(p, ("#BDEBB9", "#A9E3A6", "#98DB98"), ((tree(), -5.2, 1.5), (tree("rose"), 5.2, 1.5), (tree(), 8.9, 1.7)),
        ((bush(), -5.6, 1.0), (fence(), 5.6, 1.0)), (SNOW, YELLOW, "rose"))
    stand(p, (tree("#FFC9DC", SNOW), -8.0, 1.5, 5.0), (flower(PINK), 8.2, 0.9, 3.6), (flower(SNOW), 6.5, 0.7, 2.5), (flower(VIOLET), 5.0, 0.5, 1.5),
        (flower(YELLOW, ORANGE), -5.2, 0.6, 1.8), (flower(BLUE), -6.5, 0.4, 1.2))
    return p


@place
def fluff_1():
    p = Place("#FFDDB0", "#FFF6E3", "#FFF6E3")
    clouds(p)
    land(p, ("#F2DDA0", "#E6CF88", "#D6C578"), ((tree(ORANGE), -5.0, 1.8), (tree(RED), 4.9, 1.6), (fir(), 6.3, 1.7), (tree(YELLOW), -8.6, 1.9)),
        ((tree(YELLOW), -6.0, 2.8),), (ORANGE, RED))
    stand(p, (tree(ORANGE, RED), 8.0, 1.4, 5.2), (mushroom(RED), -7.9, 0.9, 2.8), (mushroom(ORANGE), -5.5, 0.6, 1.4), (mushroom(RED), 5.3, 0.6, 1.3))
    return p


@place
def fluff_2():
    p = Place("#A9D3F0", "#E9F7FD", "#E9F7FD")
    for x, z in scatter(60, 4, 10.8):
        p.put(circle(random.uniform(0.04, 0.1), x, z), SNOW, FLAT, opacity=0.85)
    land(p, ("#F4F8FF", "#E9F3FD", "#DDEDFA"), ((fir(snow=SNOW), -5.0, 1.6), (fir(snow=SNOW), -6.2, 1.3), (fir(snow=SNOW), 9.0, 1.8)),
        ((house(RED, BARK, CREAM, icing=SNOW), 6.0, 2.2),), (SNOW,))
    stand(p, (fir(snow=SNOW), -7.9, 1.1, 5.2), (fir(snow=SNOW), 8.5, 0.7, 3.2), (bush(SNOW), -5.1, 0.6, 1.1), (fence(4, "wood"), 5.7, 0.7, 1.1))
    return p


@place
def fluff_3():
    p = Place("#A9D9F7", "#FFEFF6", "#FFEFF6")
    p.hang(rainbow(), 0, 1.8, 8.0, shadow=0)
    clouds(p)
    p.stand(castle(SNOW, BLUE), -6.6, 3.4, 2.4)
    for row, colour in enumerate(("#F1E6FF", "#FFE9F2", "#FFF8FB")):
        p.recede(0.15, 1.0)
        puffs = [(x * 1.7 + row * 0.6, 2.9 - row * 1.2 + 0.25 * math.sin(x * 2.1 + row), random.uniform(0.95, 1.25)) for x in range(-7, 8)]
        p.put(balls(*puffs) | block(24, 5, 0, -2.2 - row * 1.2), colour, 0.9, 0.14)
    for colour, x, z, size in ((YELLOW, 7.9, 1.4, 4.6), (PINK, 6.6, 1.2, 3.8), (GREEN, -8.6, 1.0, 2.8)):
        p.hang(balloon(colour), x, z, size, shadow=0.06)
    return p


@place
def fluff_4():
    p = Place("#8E8FDB", "#F5BFD0", "#FFDDB0")
    stars(p, 7)
    p.hang(moon(), 1.9, 8.7, 1.2)
    land(p, ("#A9C9B5", "#92C4A0", "#80BD90"), ((tree("#7DB5A0"), 5.0, 1.7), (tree("#7DB5A0"), -4.8, 1.4)),
        ((house(RED, CREAM, CREAM), -7.2, 3.0), (fence(7), 7.0, 1.1)), (YELLOW,))
    stand(p, (flower(YELLOW, BARK, 9), 8.2, 0.8, 4.4), (flower(YELLOW, BARK, 9), 6.2, 0.6, 3.0),
        (bush("#6FB585"), -8.4, 0.6, 1.6), (mushroom(PINK), -5.4, 0.6, 1.2))
    for x, z in scatter(16, 2, 6):
        p.put(circle(0.045, x, z), "#FFF6B0", GLOWING)
    return p


# Under the sea.

SAND = ("#BFE3DA", "#EBE3BE", "#FBE6B5")
TEAL = "#63CDB0"


@place
def fish_0():
    p = sea("#7FD6F0", "#58BCE3", "#7FD6E8")
    land(p, SAND, ((coral(PINK), -5.2, 1.6), (weed(TEAL), 5.0, 2.0), (coral(VIOLET), 8.6, 1.7)),
        ((sponges(YELLOW), -5.6, 1.5), (weed(TEAL, 2), 8.8, 3.4)), (CREAM, "rose"))
    stand(p, (weed(TEAL, 1), -8.7, 1.3, 5.4), (coral(PINK), -7.2, 0.9, 3.2), (coral(ORANGE), 6.8, 1.0, 3.4), (sponges(VIOLET), 8.6, 0.6, 1.8),
        (starfish(RED), -5.0, 0.5, 1.0, 15), (clam("rose"), 4.9, 0.5, 1.0))
    return p


@place
def fish_1():
    p = sea("#9BE8DA", "#5CC7C4", "#86D9C8")
    for x in (-9, -7, -5, -2, 2.2, 5, 7, 9):
        p.hang(weed("#63C9A8", x), x, 3, random.uniform(5, 6.5), shadow=0)
    p.recede(0.45, 3)
    land(p, ("#A9DCC4", "#D3E3B9", "#EDE6B8"), (), ((rock("#A9BDD0"), -5.4, 1.4), (rock("#A9BDD0"), 7.4, 1.7)), (CREAM, "mint"))
    stand(p, (weed("#58BF8A"), -7.9, 1.0, 6.0), (weed("#7BD38F", 2), 8.2, 0.9, 5.2), (rock("#B5C4D6"), -6.2, 0.6, 1.5),
        (sponges(ORANGE), 5.6, 0.7, 2.0), (starfish(YELLOW), -4.7, 0.4, 0.8))
    return p


@place
def fish_2():
    p = sea("#74C8F0", "#4FA6DE", "#74C3E6")
    land(p, SAND, ((weed(TEAL), -4.9, 2.0), (weed(TEAL, 1), 8.8, 2.4)), ((boat(), -7.0, 3.0), (coral(PINK), 5.0, 1.5)), (YELLOW, CREAM))
    stand(p, (anchor("#9FB3CC"), 8.2, 1.2, 3.6, 14), (chest(), 6.0, 0.7, 2.1), (weed(TEAL, 3), -8.9, 0.6, 2.8),
        (sponges(PINK), -5.4, 0.6, 1.4), (starfish(ORANGE), -7.2, 0.4, 0.9, -12))
    return p


@place
def fish_3():
    p = sea("#A9D9FA", "#86B4F0", "#B5C6F5")
    land(p, ("#CBCDF2", "#EBD9EB", "#FDE3DA"), ((castle("#F1E6FF", VIOLET), -5.6, 1.9),), ((castle("#FFE9F2", PINK), 6.9, 3.5),), (SNOW, "lilac"))
    stand(p, (weed("#7FD6C4"), -8.8, 1.0, 5.0), (clam(VIOLET), -6.6, 0.7, 2.4), (coral(PINK), 8.7, 0.5, 1.8), (starfish(YELLOW), 5.2, 0.5, 1.0, 20))
    return p


@place
def fish_4():
    p = sea("#4F86D1", "#3B5BB0", "#4F6BC0")
    land(p, ("#5A74C4", "#6B80CE", "#8392DB"), ((coral("#8FB0F5"), -5.2, 1.9), (coral("#8FB0F5"), 5.4, 1.6)),
        ((weed("#5FD0C8"), -6.4, 3.2), (sponges(VIOLET), 8.6, 1.9)), ("#BFF5EE",))
    stand(p, (coral("#FF9ED0"), -8.0, 0.9, 3.6), (weed("#6FE3D0", 2), 7.0, 1.0, 5.2), (clam(BLUE), 5.2, 0.5, 1.3), (sponges("#7FE3F0"), -5.3, 0.6, 1.5))
    for x, z in scatter(22, 1.5, 9.5):
        p.put(circle(random.uniform(0.03, 0.06), x, z), "#C8FFF2", GLOWING)
    return p


# Where there is much to say.

def burst(p, colour):
    for i in range(14):
        a, b = math.tau * i / 14, math.tau * (i + 0.5) / 14
        p.put([(0, 4.5), (14 * math.cos(a), 4.5 + 14 * math.sin(a)), (14 * math.cos(b), 4.5 + 14 * math.sin(b))], colour, FLAT, opacity=0.5)


def talk(p, *colours):
    for (x, z, size, lean), colour in zip(((-5.5, 5.4, 1.3, -8), (5.6, 5.6, 1.2, 8), (-1.9, 8.3, 0.8, -6)), colours):
        p.hang(speech(colour), x, z, size, lean, 0.1)


@place
def chatter_0():
    p = Place("#C3AEF5", "#D9C9FB")
    burst(p, "#E3D6FD")
    planks(p, "#EDC596")
    for s in SIDES:
        p.mist([(s * 6.6, 11.5), (s * 7.4, 11.5), (s * 3, 1), (s * -1, 1)], "#FFF6D8", 0.3, 0.25)
        for i in range(4):
            p.put(stroke([(s * (7.2 + i * 0.75), 11.5), (s * (7.7 + i * 0.6), 7), (s * (8.6 + i * 0.35), 4.2), (s * (8.2 + i * 0.5), 1.9)], 0.85), PINK)
        p.put(block(1.8, 0.3, s * 9.0, 4.05, 0.14), YELLOW)
    for i in range(-6, 7):
        p.put(circle(0.95, i * 1.6, 10.8), PINK, 0.5)
    talk(p, PINK, BLUE, GREEN)
    stand(p, (speaker(BLUE), -6.2, 0.9, 2.7), (speaker(BLUE), 6.2, 0.9, 2.7))
    return p


@place
def chatter_1():
    p = Place("#9FD4E8", "#FFF6E3", "#FFF6E3")
    clouds(p)
    garland(p, 9.7, 0.9)
    land(p, ("#C4EBB9", "#B0E3A6", "#F7E0AE"), ((tent(BLUE), 5.2, 1.4), (tree(), 8.8, 1.6)), ((tent(RED), -7.0, 3.3),), PASTELS)
    stand(p, (balloon(YELLOW), 8.3, 1.0, 5.2, 6), (balloon(PINK), 8.0, 1.0, 4.4, -14), (toy_drum(BLUE), 5.9, 0.7, 1.8), (toy_ball(ORANGE), -5.2, 0.6, 1.3))
    return p


@place
def chatter_2():
    p = Place("#A8DDF5", "#F4FBFF", "#F4FBFF")
    clouds(p)
    for i, x in enumerate((-9.0, -6.9, -4.8, -2.4, 2.4, 4.8, 6.9, 9.0)):
        p.hang(house(mix(PASTELS[i % 6], "white", 0.35), PASTELS[(i + 2) % 6], CREAM, 0.9 + i % 2 * 0.3), x, 2.3, 2.5)
    p.recede(0.2, 1.0)
    p.put(block(24, 5, 0, -2.5), "#F0E3D3", 0.15)
    for row in range(4):
        for i in range(-8, 9):
            p.put(block(1.15, 0.42, i * 1.3 + row % 2 * 0.65, row * 0.56, 0.18), "#F7ECDF", 0.08, 0.08)
    stand(p, (tree(), -8.3, 0.8, 3.2), (bush(), 8.4, 0.6, 1.4), (flower(PINK), 6.4, 0.6, 1.4), (flower(YELLOW, ORANGE), -5.6, 0.6, 1.4))
    talk(p, ORANGE, VIOLET, PINK)
    return p


@place
def chatter_3():
    p = Place("#8FDDD8", "#C4F0EA")
    burst(p, "#D3F5F0")
    planks(p, "#C9B8F0")
    for i, (x, z) in enumerate(scatter(13, 4.6, 9.4)):
        p.hang(note(PASTELS[i % 6]), x, z, random.uniform(0.8, 1.2), random.uniform(-20, 20), 0.1)
    stand(p, (speaker(ORANGE), -7.8, 1.0, 3.9), (speaker(PINK), -5.4, 0.7, 2.1), (toy_drum(RED), 7.6, 0.8, 2.5), (speaker(YELLOW), 5.1, 0.7, 1.7))
    return p


@place
def chatter_4():
    p = room("#FFE9A9", "#FFF3CB", heart_outline(0.15), "#FFD3E0", "#EDC596")
    garland(p, 9.6, 0.9, lamps=True)
    carpet(p, VIOLET, CREAM, "lilac")
    for colour, x, size, lean in ((BLUE, -7.8, 5.4, -10), (PINK, -7.6, 4.8, 12), (GREEN, 7.8, 5.2, 8), (ORANGE, 7.6, 4.5, -14)):
        p.hang(balloon(colour), x, 1.8, size, lean)
    stand(p, (present(VIOLET), -7.7, 0.9, 1.9), (present(GREEN), -5.6, 0.6, 1.2), (cupcake(BLUE, SNOW), 5.5, 0.7, 1.6), (present(RED), 7.8, 0.8, 1.8))
    return p


# Far away.

def space(*sky):
    p = Place(*sky)
    p.mist(oval(7, 1.1, 0, 7.5, -14), "#E9B8F0", 0.16, 0.6)
    stars(p)
    return p


@place
def saucer_0():
    p = space("#4B4BA8", "#7C74D6", "#A99BEB")
    p.hang(earth(), -6.4, 6.2, 2.3, shadow=0)
    p.hang(planet(PINK, "rose"), 1.9, 8.6, 0.8, shadow=0)
    land(p, ("#B5ABE8", "#C6BEF0", "#D6D0F7"), ((dish(), 5.2, 1.3),), ((base(), 7.4, 2.0), (crater("#D6D0F7"), -5.4, 1.2)), ("#BDB3EB",))
    stand(p, (toy_rocket(RED), -8.0, 1.0, 3.8), (crater("#E3DEFB"), -5.4, 0.6, 1.6), (crater("#E3DEFB"), 7.6, 0.7, 2.2), (rock("#BDB3EB"), 5.0, 0.6, 0.8))
    return p


@place
def saucer_1():
    p = space("#7A55B0", "#E08FB0", "#FFC9A3")
    p.hang(planet(YELLOW, ORANGE, CREAM), 6.4, 6.3, 2.1, shadow=0)
    p.hang(planet("mint", GREEN), -1.9, 8.6, 0.8, shadow=0)
    land(p, ("#F0A58F", "#F5B08A", "#FABE8F"), ((rock("#E8977F"), -8.2, 1.9), (rock("#E8977F"), 4.9, 1.1)),
        ((base(), -5.9, 1.7), (crater("#FABE8F"), 8.2, 1.4)), ("#EB9F78",))
    stand(p, (dish(), -8.1, 0.9, 3.4), (rock("#EB9F78"), 8.0, 0.7, 1.9), (crater("#FFD0A6"), 5.4, 0.6, 1.7), (rock("#EB9F78"), -5.2, 0.5, 0.8))
    return p


@place
def saucer_2():
    p = space("#35539E", "#4F93C9", "#9BE0E8")
    p.hang(planet(VIOLET, "lilac", "rose"), -6.3, 6.4, 1.8, shadow=0)
    p.hang(moon(), 1.9, 8.7, 1.0)
    land(p, ("#9BD3EB", "#B0E0F2", "#C6EBF7"), ((crystals("lilac"), -4.9, 1.4), (crystals(SNOW), 5.0, 1.6)),
        ((crystals(BLUE), -8.6, 2.4), (crystals(GREEN), 8.9, 2.0)), (SNOW, "lilac"))
    stand(p, (crystals(PINK), 7.0, 1.0, 4.8), (crystals(VIOLET), -6.9, 0.7, 3.2), (crystals(YELLOW), 4.9, 0.5, 1.2), (crater("#D9F3FB"), -4.9, 0.5, 1.1))
    return p


@place
def saucer_3():
    p = space("#3B4494", "#6B74C9", "#E8B5D3")
    p.hang(moon(), -1.9, 8.6, 1.2)
    p.hang(planet(ORANGE, YELLOW), -5.6, 6.6, 1.0, shadow=0)
    land(p, ("#7D9FC4", "#76B0B5", "#7DBFA9"), ((fir("#5F94A8"), -4.9, 1.5), (fir("#5F94A8"), 5.0, 1.3), (fir("#5F94A8"), -8.9, 1.6)),
        ((base(), -7.0, 1.9),), ("#A6DCC0",))
    stand(p, (toy_rocket(BLUE), 7.2, 1.0, 5.6), (dish(), -5.6, 0.6, 2.2), (bush("#63AD96"), -8.6, 0.5, 1.4))
    return p


@place
def saucer_4():
    p = space("#5A3F9E", "#9B6BD1", "#E0A9E8")
    p.hang(planet(BLUE, "sky", YELLOW), 5.8, 6.7, 1.5, shadow=0)
    p.hang(planet(ORANGE, YELLOW), -1.9, 8.6, 0.8, shadow=0)
    land(p, ("#A99BE3", "#9BBFDE", "#93D9CB"), ((mushroom("lilac"), -5.0, 1.5), (mushroom("sky"), 8.8, 1.7)),
        ((weed(PINK), -5.6, 2.2), (sponges(VIOLET), 5.1, 1.4)), ("#D9FFF0", PINK))
    stand(p, (mushroom("#5FC9D6", "#FFF6B0", GLOWING), -7.7, 1.0, 4.3),
        (mushroom(PINK, "#FFF6B0", GLOWING), 7.5, 0.8, 3.0), (crystals(YELLOW), -4.9, 0.5, 1.2))
    return p


run()
