"""Where everything stands on the island. Angles are degrees clockwise from north, lengths the game's; the middle is (0, 0)."""
import math

import numpy as np
from shapely.geometry import LineString, Point, Polygon
from shapely.ops import unary_union

# Attractions: angle, distance from the middle, then width, depth and height of their place.
PLACES = {
    "Riesenrad": (0, 43, 19, 11, 22), "WildeMaus": (32, 43, 22, 14, 10), "Freefall": (60, 43, 7, 7, 19), "Frisbee": (82, 43, 15, 12, 10),
    "Topspin": (104, 43, 12, 11, 12), "Flyaway": (126, 43, 14, 14, 10), "Autoscooter": (214, 43, 15, 12, 6), "FlyingCircus": (236, 43, 13, 13, 13),
    "Topscan": (259, 43, 14, 14, 11), "Takeoff": (282, 43, 14, 14, 10), "Schiffschaukel": (305, 43, 17, 7, 13), "Condor": (328, 43, 13, 13, 20),
    "Dampfkarussell": (30, 21, 10, 10, 8), "Breakdancer": (78, 21, 13, 13, 6), "Booster": (282, 21, 13, 13, 5), "Octopus": (330, 21, 13, 13, 6),
    "Toys": (126, 21, 12, 10, 4), "Gym": (234, 21, 12, 10, 4), "Talk": (197, 24.3, 4, 4, 4), "Map": (158, 22, 5, 3, 5),
}
OPEN = {"Toys", "Gym", "Talk", "Map"}  # nothing darkens their ground
ROUND = 2               # from this difference between width and depth on a place is no circle
START = (0, -31)
PLAZA, PROMENADE, WAY = 11.0, 31.5, 5.2
GRASS, SHORE = 53.0, 63.4
PIER = (-56.0, -72.0)


def spot(angle, distance):
    a = math.radians(angle)
    return distance * math.sin(a), distance * math.cos(a)


def coast(radius, share=1.0, count=240):
    """A round outline with bays; the water of the game knows the same ones."""
    a = np.arange(count) * math.tau / count
    r = radius + share * (1.6 * np.sin(3 * a + 0.3) + 0.96 * np.sin(5 * a + 1.3))
    return Polygon(np.stack([r * np.sin(a), r * np.cos(a)], 1))


def footprint(name, margin=0.0):
    angle, distance, width, depth, _ = PLACES[name]
    x, z = spot(angle, distance)
    if abs(width - depth) < ROUND:
        return Point(x, z).buffer(width / 2 + margin, 16)
    a, w, d = math.radians(angle), width / 2 + margin, depth / 2 + margin
    corners = [(x + u * math.cos(a) + v * math.sin(a), z - u * math.sin(a) + v * math.cos(a)) for u, v in ((-w, -d), (w, -d), (w, d), (-w, d))]
    return Polygon(corners).buffer(-0.8).buffer(0.8, 6)


def paths():
    ring = Point(0, 0).buffer(PROMENADE + WAY / 2, 48) - Point(0, 0).buffer(PROMENADE - WAY / 2, 48)
    ways = [ring, Point(0, 0).buffer(PLAZA, 32), LineString([(0, 0), (0, PIER[0] - 2)]).buffer(WAY / 2), LineString([(0, 0), (0, PROMENADE)]).buffer(WAY / 2)]
    ways += [LineString([spot(a, 8), spot(a, PROMENADE)]).buffer(1.7) for a in (54, 102, 258, 306)]
    for name, (angle, distance, width, depth, _) in PLACES.items():
        ways.append(LineString([spot(angle, distance), spot(angle, PROMENADE if distance > PROMENADE else distance + 9)]).buffer(1.8))
        ways.append(footprint(name, 0.9))
    return unary_union(ways).buffer(1.0, 8).buffer(-2.0, 8).buffer(1.0, 8)
