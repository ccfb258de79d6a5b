"""Pictures of the baby alone: content/pictures/baby."""
import sys
from pathlib import Path

sys.path.insert(0, str(Path(__file__).parent))
sys.path.insert(0, str(Path(__file__).parents[1]))
from toybox import *
from portrait import baby
from poses import *


@recipe
def hero():
    baby(SMILE, WAVE_R, lean(-1, .5), MouthOpen=.45, head=(-2, 0, -7), hand_R=(.86, 1.50, .26))
    camera((0, -9, 1.9), (-.09, 0, 1.33), lens=131)
    shoot("pictures/baby/hero.png", 560, 640, samples=48, scale=1.5)


run()
