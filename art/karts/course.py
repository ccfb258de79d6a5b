"""The way of a race, as the game reads it from content/levels/karts: straights and bends."""
import json
import math
from pathlib import Path

import numpy as np
from shapely.geometry import LinearRing

CONTENT = Path(__file__).resolve().parent.parent.parent / "content"


class Course:
    def __init__(self, name):
        plan = json.loads((CONTENT / "levels" / "karts" / f"{name}.json").read_text())
        self.width = plan["width"]
        corners = [(np.array((c["x"], c["z"]), float), c["radius"]) for c in plan["corners"]]
        self.ring = LinearRing([point for i in range(-1, len(corners) - 1) for point in bend(corners[i - 1][0], *corners[i], corners[i + 1][0])])

    def at(self, along, aside=0.0):
        """x, z, and the turn of who drives there."""
        here, ahead = (np.array(self.ring.interpolate(a % self.ring.length).coords[0]) for a in (along, along + 0.5))
        way = (ahead - here) / np.linalg.norm(ahead - here)
        x, z = here + np.array((way[1], -way[0])) * aside
        return x, z, math.degrees(math.atan2(way[0], way[1]))


def bend(before, here, radius, after):
    """An arc that touches both straights of a corner."""
    way, onward = ((b - a) / np.linalg.norm(b - a) for a, b in ((before, here), (here, after)))
    turn = math.atan2(way[0] * onward[1] - way[1] * onward[0], way @ onward)
    start = here - way * radius * math.tan(abs(turn) / 2)
    inwards = np.array((-way[1], way[0])) * math.copysign(1, turn)
    pieces = math.ceil(abs(turn) * radius / 4)
    for i in range(pieces + 1):
        angle = abs(turn) * i / max(pieces, 1)
        yield tuple(start + way * radius * math.sin(angle) + inwards * radius * (1 - math.cos(angle)))
