"""The letters of the title in the first scene: content/pictures/start."""
import sys
from pathlib import Path

sys.path.insert(0, str(Path(__file__).parents[1]))
from toybox import *

TITLE = "Playhouse"
COLOURS_IN_TURN = ("pink", "yellow", "blue")


def letter(sign, colour):
    plate(colour, letters(sign, 3, FONT).buffer(0.065, 12).buffer(-0.035, 12), 0.7, 0.1)
    icon_camera(2.4, lift=-0.12)
    shoot(f"pictures/start/{sign}.png", 240)


for place, sign in enumerate(TITLE):
    recipe(lambda sign=sign, colour=COLOURS_IN_TURN[place % 3]: letter(sign, colour), name=sign)


run()
