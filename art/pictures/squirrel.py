"""The squirrel that looks over the edge of its panels: content/pictures/squirrel."""
import sys
from pathlib import Path

sys.path.insert(0, str(Path(__file__).parents[1]))
from toybox import *
from toybox.flat import cutout, front


@recipe
def peek():
    at_front(game_thing("models/squirrel/squirrel.glb", "Body"), at=(-0.14, 0, -0.92), turn=(0, 0, -14))
    front(2)
    cutout("pictures/squirrel/peek.png", 400)


run()
