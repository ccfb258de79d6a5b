"""The space race: its ships with the baby on board, and what can be collected."""
import math
import sys
from pathlib import Path

sys.path.insert(0, str(Path(__file__).parents[1]))
from baby.portrait import baby as pilot
from baby.poses import *
from toybox import *
from toybox.flat import lettering

SEAT, RIDER = -0.4, 1.3  # as in the game
HOLDING = pose(SITTING, hand=(0.34, 0.96, 0.42), palm=(-0.4, 0, -1), curl=0.9)


def shown(file, name, turn):
    made = game_thing(f"models/space/{file}.glb", name)
    made.rotation_mode = "XYZ"
    made.rotation_euler = (made.rotation_euler.x, 0, math.radians(turn))


for name, mood in (("rocket", GRIN), ("duck", LAUGH), ("saucer", GRIN), ("banana", LAUGH), ("whale", GRIN)):
    def make(name=name, mood=mood):
        shown("ships", name, 215)
        pilot(mood, HOLDING, at=(0, 0, SEAT), size=RIDER, turn=-35)
        icon_camera(6.3, (0, 0, 0.5), lift=0.26)
        shoot(f"pictures/space/{name}.png", 256)
    recipe(make, name=name)


@recipe
def gifts():
    for name in ("snail", "flash"):
        new_scene()
        shown("things", name, 12)
        icon_camera(4.0)
        shoot(f"pictures/space/{name}.png", 160)


@recipe
def multipliers():
    """Coins that count more."""
    for name, word, colour, coins in (("double", "x2", "blue", 2), ("triple", "x3", "pink", 3)):
        new_scene()
        for i in range(coins):
            x, z = (i - (coins - 1) / 2) * 0.62, 0.32 - 0.16 * abs(i - (coins - 1) / 2)
            disc("yellow", 0.52, 0.2, (x, 0.1 * i, z), bevel=0.07)
            star("orange", 0.32, 0.1, (x, 0.1 * i - 0.14, z))
        lettering(word, (colour,), 1.5, z=-0.52)
        icon_camera(2.2 + 0.1 * coins)
        shoot(f"pictures/space/{name}.png", 256)


run()
