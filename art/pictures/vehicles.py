"""Pictures of the sliding-vehicle puzzle: its title, its buttons and signs, and the seasons behind a won level."""
import math
import sys
from pathlib import Path

sys.path.insert(0, str(Path(__file__).parents[1]))
sys.path.insert(0, str(Path(__file__).parents[1] / "vehicles"))
from toybox import *
from toybox.props import bunting
from toybox.sights import RAINBOW, balloon
from toybox.theme import wide_camera
from standing import animal, ride, stand, surprise
import fleet
import lands

@recipe
def title():
    animal("duck", 0, (0, -0.6, 0), 1.2, -24)
    ride(fleet.scooter("blue"), 5, (-2.6, 2.4, 0.3), 0.95, 28, mood="laugh")
    ride(fleet.buggy("pink"), 1, (2.7, 2.2, 0.3), 0.95, -34)
    camera((0, -15, 7.4), (0, 0.4, 1.3), lens=36 * 16.5 / 8.6)
    shoot("pictures/vehicles/title.png", 800, 640, scale=1.25)


@recipe
def toys():
    for name, make in (("toy_a", lambda: animal("duck", 0, turn=-20)), ("toy_b", lambda: ride(fleet.buggy("#4C8FE8"), 1, turn=24))):
        new_scene()
        make()
        camera((0, -12, 5.6), (0, 0, 0.95), lens=36 * 13.2 / 3.5)
        shoot(f"pictures/vehicles/{name}.png", 256)


def button(colour):
    """A thick vinyl button."""
    disc(colour, 1, 0.34)
    ring(mix(colour, "white", 0.25), 0.93, 0.07, (0, -0.14, 0))


def seen(name, size=256):
    icon_camera(2.14, (0, 0, 0), lift=0.04)
    shoot(f"pictures/vehicles/{name}.png", size)


@recipe
def hint():
    button("yellow")
    ball("#FFFBE8", 0.46, (0, -0.4, 0.2), squash=(1, 0.6, 1))
    cone("#FFFBE8", 0.24, 0.33, 0.3, (0, -0.36, -0.2))
    for z in (-0.38, -0.5):
        pill("orange", 0.42, 0.07, (0, -0.4, z))
    ball("orange", 0.1, (0, -0.4, -0.62))
    for a in (18, 54, 90, 126, 162):
        x, z = math.cos(math.radians(a)), math.sin(math.radians(a))
        tube("#FFFBE8", [(0.6 * x, -0.34, 0.2 + 0.56 * z), (0.76 * x, -0.34, 0.2 + 0.7 * z)], 0.05)
    seen("hint")


@recipe
def undo():
    button("violet")
    tube("white", [(0.5 * math.cos(math.radians(a)), -0.36, 0.5 * math.sin(math.radians(a)) - 0.1) for a in range(-50, 176, 15)], 0.115)
    plate("white", soft([(-0.86, 0.06), (-0.16, 0.06), (-0.5, -0.42)], 0.06), 0.22, 0.07, at=(0, -0.36, 0))
    seen("undo")


@recipe
def colours():
    button("white")
    for i, colour in enumerate(("red", "yellow", "blue", "green")):
        x, z = 0.34 * (i % 2 * 2 - 1), 0.34 * (1 - i // 2 * 2)
        box(colour, (0.56, 0.26, 0.56), (x, -0.3, z), bevel=0.09)
    seen("colours")


@recipe
def clock():
    disc("pink", 0.95, 0.3)
    disc("cream", 0.72, 0.2, (0, -0.16, 0))
    tube("ink", [(0, -0.34, 0), (0, -0.34, 0.44)], 0.07)
    tube("ink", [(0, -0.34, 0), (0.3, -0.34, -0.1)], 0.07)
    seen("clock", 128)


@recipe
def moves():
    disc("blue", 0.95, 0.3)
    tube("white", [(-0.5, -0.3, 0), (0.5, -0.3, 0)], 0.09)
    for side in (-1, 1):
        plate("white", soft([(side * 0.76, 0), (side * 0.34, 0.34), (side * 0.34, -0.34)][::side], 0.04), 0.2, 0.06, at=(0, -0.3, 0))
    seen("moves", 128)


@recipe
def twinkle():
    from toybox.materials import glow
    plate(glow("white"), soft([(0, 1), (0.13, 0.13), (1, 0), (0.13, -0.13), (0, -1), (-0.13, -0.13), (-1, 0), (-0.13, 0.13)][::-1], 0.02), 0.02, 0.005)
    seen("twinkle", 64)


LAND = {"summer": ("#F7E2B4", ("#8ED3F2", "#CDEFF8", "#EAF8FA"), "duck"), "autumn": ("#E3B95F", ("#9CC9E6", "#F6E3BC", "#FBEFD2"), "ladybird"),
        "winter": ("#E4F1FB", ("#9DBDE8", "#D6E6F8", "#F0F7FD"), "penguin"), "spring": ("#98D77F", ("#8ED3F2", "#CDEFF8", "#F2FBF4"), "bunny")}


def season(name):
    """The place of a season from the height of a baby, dressed for a party."""
    ground, sky, hero = LAND[name]
    floor(ground)
    if name == "summer":
        box("#48B7E8", (500, 120, 0.1), (0, 105, 0.02))
    else:
        for x, y, wide, high, part in ((-26, 46, 50, 7, 0.3), (24, 50, 56, 8, 0.4), (0, 60, 60, 6, 0.5)):
            hill(mix(ground, sky[0], part), wide, high, (x, y, -0.2))
    stand(lands.PLACES[name]["around"](), (0, 2, 0), 1.35)
    for start, end in ((-10.2, -3.2), (-3.2, 3.2), (3.2, 10.2)):
        bunting((start, 0, 8.6), (end, 0, 8.6), 9, size=0.62, sag=0.55)
    for side in (-1, 1):
        for i, (x, z, size, lean) in enumerate(((8.3, 4.4, 3.0, 5), (6.9, 5.4, 2.6, -6))):
            balloon((side * x, 0.4 * i, z), size, RAINBOW[(2 * i + side) % 6], side * lean)
    animal(hero, 0, (-6.0, -1.6, 0), 0.95, -12 if hero == "bunny" else -30, mood="laugh")  # its ears leave the face free
    surprise("teddy" if name in ("summer", "winter") else "panda", (6.2, -0.8, 0), 0.85, 10)
    wide_camera()
    shoot(f"pictures/vehicles/won_{name}.webp", 1920, 1080, samples=10, ground=sky, scale=1)


for _name in LAND:
    recipe(name=f"won_{_name}")(lambda name=_name: season(name))

if __name__ == "__main__":
    run()
