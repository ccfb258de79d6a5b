"""What flies when there is something to celebrate: content/pictures/party. White, so that the game can colour it."""
import sys
from pathlib import Path

sys.path.insert(0, str(Path(__file__).parents[1]))
from toybox import *


@recipe
def confetti():
    """Two rows of two: a paper square, a dot, a star and a curl."""
    plate("white", rectangle(0.62, 0.62, 0.12), 0.12, at=(-0.5, 0, 0.5), turn=(0, 12, 0))
    disc("white", 0.33, 0.12, at=(0.5, 0, 0.5))
    star("white", 0.42, 0.14, at=(-0.5, 0, -0.5))
    plate("white", stroke([(0.14, -0.5), (0.34, -0.32), (0.5, -0.5), (0.66, -0.68), (0.86, -0.5)], 0.15), 0.12)
    icon_camera(2)
    shoot("pictures/party/confetti.png", 128)


run()
