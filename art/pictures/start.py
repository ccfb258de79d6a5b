"""The first scene, the letters of its title and its garden: content/pictures/start."""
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


@recipe
def garden():
    """Seen as the scene's camera sees the baby, who stands in the calm middle."""
    box("#9FDC9C", (60, 20, 1), (0, 2, -0.5), bevel=0.1)
    for colour, width, height, x, y in (("#8AD497", 15, 2.0, -8, 13), ("#9CDDB0", 16, 1.5, 1.5, 15), ("#80CF93", 13, 2.4, 10, 13)):
        hill(colour, width, height, (x, y, -0.1))
    rug((0, 0.35, 0), 1.85)
    house((-5.2, 5, 0), 3.6, roof="pink", turn=(0, 0, 20))
    for x, y, size, colour in ((-8.4, 7.5, 3.4, "green"), (4.4, 8.5, 3.0, "#6FCF7F"), (7.0, 4.5, 4.0, "green"), (-3.3, 10, 1.9, "#6FCF7F")):
        tree((x, y, ground_at(x, y)), size, colour)
    for side in (-1, 1):
        bunting(*sorted([(side * 2.5, 2, 7.3), (side * 7.4, 2, 6.2)]), 7, size=0.55, sag=0.55)
    for x, z, size in ((-6.6, 6.6, 2.4), (-3.9, 5.0, 1.3), (4.6, 5.6, 1.9), (9.2, 6.6, 1.6)):
        cloud((x, 14, z), size)
    plush("bear", (-3.35, 0.6, 0), 1.6, "laugh", turn=(0, 0, 22), arms=(-30, 60))
    plush("bunny", (3.3, 0.8, 0), 1.55, turn=(0, 0, -22), arms=(60, -30))
    car((4.95, 0, 0), 1.15, "yellow", turn=(0, 0, 200))
    beach_ball((-4.75, -0.3, 0), 0.75)
    mushroom((-5.8, 0.7, 0), 0.7)
    for x, y, colour in ((-2.6, -0.9, "violet"), (-5.45, -0.8, "orange"), (2.6, -0.8, "pink"), (2.2, 4, "blue"), (5.2, 3, "violet"), (2.9, 5, "orange")):
        flower((x, y, 0), 0.55, colour)
    camera((0, -15.8, 3.85), (0, 0, 3.02), lens=46.6)
    shoot("pictures/start/garden.webp", 1920, 1080, ground=("#7FC2EA", "#C9EBF5", "floor"), scale=1)


run()
