"""Pairs: cards on a cloth that hangs on the washing line of a garden. content/pictures/pairs."""
import random
import sys
from pathlib import Path

from PIL import Image

sys.path.insert(0, str(Path(__file__).parents[1]))
from toybox import *
from toybox.cards import card, card_back, open_card
from toybox.flat import cutout, front, lettering, on_floor, scenery
from toybox.menagerie import toy

FACES = "cat dog duck cow frog sheep pig bird lion elephant owl bee fish car rocket train drum beach_ball apple twinkle".split()


def face_picture(name):
    toy(name)
    icon_camera(2.36, lift=0.1)
    cutout(f"pictures/pairs/{name}.png", 360, shadow=0.018, scale=1.3)


for name in FACES:
    recipe(lambda name=name: face_picture(name), name=name)


def card_picture(name, size=440):
    icon_camera(2.2, (0.02, 0, -0.04), lift=-0.12)
    cutout(f"pictures/pairs/{name}.png", size, shadow=0.016, scale=1.2)


@recipe
def back():
    card_back()
    card_picture("back")


@recipe
def side():
    """Nearly white: the game gives every toy's card a colour of its own."""
    card("white", "white")
    card_picture("side")


@recipe
def cloth():
    """Its middle and its hems are stretched to the board's size."""
    plate("#FF9DBA", rectangle(4, 4, 0.5), 0.3, 0.14)
    plate("#FCE0B4", rectangle(3.56, 3.56, 0.3), 0.12, 0.05, at=(0, -0.12, 0))
    front(4.3)
    cutout("pictures/pairs/cloth.png", 430, shadow=0.014, scale=1)


@recipe
def peg():
    for x in (-0.13, 0.13):
        plate("yellow", stroke([(x * 0.9, -0.5), (x, 0.1), (x * 1.5, 0.55)], 0.26), 0.3)
    pill("orange", 0.62, 0.075, (0, -0.14, 0.02))
    front(1)
    cutout("pictures/pairs/peg.png", 80, 128, shadow=0.025, scale=2)


@recipe
def title():
    lettering("Pairs", ("pink", "orange", "green", "blue", "violet"), 3.3, z=-0.1)
    for side in (-1, 1):
        open_card("#FFE9A8", "cat", at=(side * 4.0, 0.6, 0), turn=(0, side * 13, 0), scale=1.02)
    front(10.8)
    cutout("pictures/pairs/title.png", 1040, 330, shadow=0.025, scale=1.2)


@recipe
def title_back():
    """The title during play, where it leads back to the menu."""
    disc("orange", 1, 0.5, bevel=0.2)
    group(*card_back(), at=(0.42, -0.4, 0.25), turn=(0, 14, 0), scale=0.36)
    open_card("#FFE9A8", "cat", at=(-0.14, -0.55, 0.36), turn=(0, -10, 0), scale=0.36)
    plate("white", soft(stroke([(0.42, -0.42), (-0.4, -0.42)], 0.22) | stroke([(-0.16, -0.14), (-0.46, -0.42), (-0.16, -0.7)], 0.22), 0.02), 0.26, 0.1, at=(0, -0.8, -0.06))
    icon_camera(2.12, (0, 0, -0.04), lift=-0.2)
    cutout("pictures/pairs/title_back.png", 200, scale=2)


@recipe
def tries():
    group(*card_back(), at=(-0.36, 0.2, 0.05), turn=(0, -14, 0), scale=0.6)
    group(*card("white", "rose"), heart("pink", 0.6, 0.2, (0, -0.2, 0)), at=(0.36, -0.2, -0.05), turn=(0, 12, 0), scale=0.6)
    front(2.3)
    cutout("pictures/pairs/tries.png", 128, scale=2)


@recipe
def butterfly():
    toy("butterfly", wings="orange")
    front(2.1)
    cutout("pictures/pairs/butterfly.png", 96, scale=2)


@recipe
def shade():
    """Lies below the baby's feet."""
    spot = Image.new("RGBA", (128, 128), "#4A2C2A")
    spot.putalpha(Image.radial_gradient("L").resize(spot.size).point(lambda away: 110 * max(0, 1 - (away / 178) ** 2) ** 1.5))
    save(spot, "pictures/pairs/shade.png", colours=0)


def garden(screen, half, horizon, near):
    """`half` is half the picture's width, `near` how much lawn lies below the horizon."""
    random.seed(3)
    box("#8FDB96", (40, 60, 1), (0, -29, -0.5), bevel=0.02)
    for x, y, width, height, colour in ((-7, 9, 16, 1.7, "#C4EED0"), (6, 10, 18, 2.1, "#C4EED0"), (-1, 5, 13, 1.5, "#ABE6B5"), (10, 4, 11, 1.9, "#A3E2AC"), (-10, 4, 9, 1.7, "#A3E2AC")):
        hill(colour, width, height, (x, y, -0.3), deep=4.5)
    for x, y, size in ((-8.4, 4, 2.0), (-3.6, 8, 1.3), (4.2, 8, 1.4), (8.6, 3.5, 2.3)):
        tree((x, y, ground_at(x, y) - 0.05), size, "#74D088")
    house((1.4, 5.5, ground_at(1.4, 5.5) - 0.1), 1.5, roof="#F58B93", door="#7FB2F5")
    picket = soft([(-0.24, 0), (0.24, 0), (0.24, 1.15), (0, 1.45), (-0.24, 1.15)], 0.07)
    for i in range(-14, 15):
        if abs(i * 0.72) < half + 0.5:
            plate("white", picket, 0.14, at=(i * 0.72, 0, 0))
    for z in (0.35, 0.9):
        box("#E6EEF2", (24, 0.1, 0.16), (0, 0.12, z))
    for x in (-half + 0.3, -half * 0.45, half * 0.4, half - 0.5):
        blob("#6CCB80", [(-0.6, 0, 0.3, 0.5), (0, 0, 0.5, 0.65), (0.65, 0, 0.3, 0.48)], (x, -1, 0), fine=0.1)
    for i in range(round(half * near * 0.9)):
        x, y, _ = on_floor(random.uniform(-half, half), random.uniform(0.6, near))
        for lean in (-28, 0, 28):
            ball("#79D088", 0.06, (x + lean / 260, y, 0.1), (0, lean, 0), (1, 1, 3), detail=12)
    for i, x in enumerate((-0.95, -0.87, -0.42, -0.2, 0.12, 0.45, 0.8, 0.93)):
        flower(on_floor(x * half, near - 0.15 - i % 3 * 0.3), 0.8 + i % 2 * 0.25, ("white", "rose", "lilac", "#FFE08A")[i % 4], "orange" if i % 4 == 3 else "yellow")
    mushroom(on_floor(half * 0.64, near - 0.3), 0.8)
    scenery("pairs", screen, horizon, ("#8FCFEA", "#E4F8FC", "#E4F8FC"), scale=1.7)


recipe(lambda: garden("wide", 9.6, -2.6, 2.8), name="wide")
recipe(lambda: garden("tall", 5.4, -5.6, 4.0), name="tall")

run()
