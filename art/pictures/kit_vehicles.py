"""The pages around the levels of the sliding-vehicle puzzle, a world for each season: content/pictures/kit/vehicles."""
import sys
from pathlib import Path

sys.path.insert(0, str(Path(__file__).parents[1]))
sys.path.insert(0, str(Path(__file__).parents[1] / "vehicles"))
from toybox import *
from toybox.sights import *
from toybox.theme import Theme
from standing import animal, ride, stand, surprise
import fleet
import lands

GUESTS = {"pink": "clown", "green": "frog", "blue": "robot", "orange": "cat", "violet": "dino", "yellow": "teddy"}


def island(ground, rim):
    cone(rim, 0.8, 0.96, 0.34, (0, 0, -0.23), bevel=0.14, detail=96)
    cone(ground, 0.9, 0.8, 0.18, (0, 0, -0.06), bevel=0.08, detail=96)


def guest(at, size, colour, mood, lean=0):
    surprise(GUESTS[colour], at, size * 0.36, -lean)


theme = Theme("vehicles", ("#2FA8E0", "orange", "#5AB4E8", "green"), island)


@theme.world(1, "#7FD6F2", "#FFF6E3")
def _():
    animal("duck", 0, (-0.02, -0.12, -0.03), 0.38, -26)
    stand(lands.parasol("#F2548B", "white", (0, 0, 0)), (0.42, 0.42, 0), 0.25)
    stand(lands.beach_ball((0, 0)), (-0.62, 0.36, 0.02), 0.26)


@theme.world(2, "#E9C17A", "#B9743A")
def _():
    animal("ladybird", 1, (-0.02, -0.14, 0.03), 0.38, -26)
    stand(lands.round_tree(("#F5A623", "#E8671E"), (0, 0, 0)), (0.5, 0.42, 0), 0.27)
    stand(lands.gourd((0, 0, 0)), (-0.62, 0.3, 0.02), 0.3)


@theme.world(3, "#E9F6FE", "#7FC4EC")
def _():
    animal("penguin", 4, (-0.02, -0.14, 0.03), 0.38, -26)
    stand(lands.pine((0, 0, 0)), (0.52, 0.42, 0.02), 0.27)
    stand(lands.snow_friend((0, 0, 0)), (-0.58, 0.4, 0.02), 0.22)


@theme.world(4, "#98D77F", "#4FA84A")
def _():
    animal("bunny", 5, (-0.02, -0.14, 0.03), 0.38, -4)
    stand(lands.round_tree(("#FFB3CF", "#FF9EC0"), (0, 0, 0)), (0.52, 0.42, 0), 0.27)
    for x, y, colour in ((-0.6, 0.3, "red"), (-0.42, 0.5, "yellow"), (0.6, -0.42, "violet")):
        stand(fleet.flower(colour, (0, 0, 0), 0.3), (x, y, 0.05))


@theme.page(("#8ED3F2", "#CDEFF8", "#EAF8FA"), guest)
def _():
    floor("#98D77F")
    for x, y, wide, high, colour in ((-16, 30, 26, 6, "#A9DFC0"), (15, 32, 28, 6.6, "#A9DFC0"), (0, 36, 34, 4.4, "#BDE7D2"), (-12, 14, 16, 2, "#A6DE8C"), (12, 14, 16, 2.2, "#A6DE8C")):
        hill(colour, wide, high, (x, y, -0.2))
    box("#F3DDB2", (90, 4.4, 0.1), (0, 0.2, 0.02), bevel=0.02)
    for x in range(-12, 13):
        box("white", (0.9, 0.22, 0.06), (x * 1.9, 0.2, 0.08), bevel=0.02)
    for made, x, y, size in ((animal("duck", 0, turn=-50), -6.6, -0.6, 0.74), (ride(fleet.sleigh(), 4, turn=-56), -9.4, 2.2, 0.7),
                             (animal("ladybird", 5, turn=46), 6.4, -0.4, 0.74), (ride(fleet.garden_train(), 1, turn=54), 9.2, 2.4, 0.7)):
        group(made, at=(x, y, 0), scale=size)
    for make, x, y, size in ((lands.palm((0, 0, 0)), -9.6, 6.2, 1.0), (lands.pine((0, 0, 0)), -6.2, 7.6, 0.9), (lands.round_tree(("#F5A623", "#E8671E"), (0, 0, 0)), 6.4, 7.4, 0.9),
                             (lands.round_tree(("#FFB3CF", "#FF9EC0"), (0, 0, 0)), 9.8, 6.4, 1.05), (lands.snow_friend((0, 0, 0)), -4.6, 4.6, 0.6), (lands.bed((0, 0, 0), 2.6, 1.6, 3), 4.8, 4.2, 0.8)):
        group(stand(make), at=(x, y, 0), scale=size)


@theme.tiles
def _(colour):
    """A wheel with a broad hub."""
    cone("ink", 1.0, 1.0, 0.5, (0, 0.04, 0), (90, 0, 0), bevel=0.16, detail=64)
    cone(colour, 0.82, 0.82, 0.6, (0, -0.1, 0), (90, 0, 0), bevel=0.12, detail=64)


run()
