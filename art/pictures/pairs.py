"""Pairs: cards on a cloth that hangs on the washing line of a garden. content/pictures/pairs."""
import sys
from pathlib import Path

from PIL import Image

sys.path.insert(0, str(Path(__file__).parents[1]))
from toybox import *
from toybox.cards import card, card_back, open_card
from toybox.flat import cutout, front, lettering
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
    cutout("pictures/pairs/title.png", 1040, 330, shadow=0.025)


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


run()
