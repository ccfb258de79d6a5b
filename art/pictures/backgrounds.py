"""What drifts over any sky: content/pictures/backgrounds."""
import sys
from pathlib import Path

sys.path.insert(0, str(Path(__file__).parents[1]))
from toybox import *


@recipe
def clouds():
    """Single clouds that drift over any sky."""
    for i, parts in enumerate(([(-0.5, 0, 0.22, 0.24), (-0.15, 0, 0.4, 0.36), (0.25, 0, 0.33, 0.32), (0.58, 0, 0.2, 0.2), (0, 0, 0.18, 0.26)],
                               [(-0.4, 0, 0.2, 0.26), (0.02, 0, 0.36, 0.34), (0.42, 0, 0.2, 0.24)])):
        body = blob("white", parts)
        camera((0, -10, 0.3), (0, 0, 0.3), width=1.9)
        shoot(f"pictures/backgrounds/cloud_{i}.png", 320, 192)
        body.hide_render = True


run()
