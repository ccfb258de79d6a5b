"""The program's own picture, for window and desktop: content/pictures/icon.png."""
import sys
from pathlib import Path

sys.path.insert(0, str(Path(__file__).parents[1]))
from toybox import *


@recipe
def icon():
    plate("blue", rectangle(1.98, 1.98, 0.56), 0.5, 0.2)
    plate("#5FB4F5", rectangle(1.68, 1.68, 0.42), 0.1, at=(0, -0.22, 0))
    baby((0, -0.75, -0.1), 1.36, "smile", turn=(0, 6, 0))
    icon_camera(2.08, (0, 0, -0.03), lift=-0.16)
    shoot("pictures/icon.png", 256, samples=24)


run()
