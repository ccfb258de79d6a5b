"""The runner's icons: the very things that lie on its street, in the workshop's light."""
import math
import sys
from pathlib import Path

from PIL import Image, ImageDraw

sys.path.insert(0, str(Path(__file__).parents[1]))
from toybox import *
from toybox.flat import lettering
from toybox.menagerie import toy
from toybox.outline import heart_outline, star_outline


# name: model, thing, turn about the upright axis, width of the picture, its middle's height
ICONS = {
    "coin": ("prizes", "coin", 18, 1.05, 0.55),
    "shield": ("pickups", "shield", 16, 1.4, 0.7),
    "magnet": ("pickups", "magnet", 14, 1.3, 0.68),
    "rocket": ("pickups", "rocket", 10, 1.75, 0.82),
    "springs": ("pickups", "springs", 24, 1.35, 0.6),
    "gift": ("pickups", "gift", 28, 1.6, 0.62),
    "robot": ("pickups", "robot", 16, 1.75, 0.8),
    "potion": ("pickups", "potion", 0, 1.35, 0.62),
    "kart": ("rides", "kart0", 208, 3.1, 0.72),
    "bike": ("rides", "bike", 222, 2.2, 0.68),
    "ball": ("rides", "ball", 200, 2.15, 0.96),
    "jet_pack": ("rides", "jet", 12, 2.4, 0.62),
}

for icon, (model, name, turn, width, middle) in ICONS.items():
    def make(icon=icon, model=model, name=name, turn=turn, width=width, middle=middle):
        shown = game_thing(f"models/runner/{model}.glb", name)
        shown.rotation_mode = "XYZ"
        shown.rotation_euler = (shown.rotation_euler.x, shown.rotation_euler.y, math.radians(turn))
        icon_camera(width, (0, 0, middle))
        shoot(f"pictures/runner/{icon}.png", 192)
    recipe(make, name=icon)


@recipe
def metres():
    """Two little feet."""
    for side in (-1, 1):
        x, z = side * 0.3, side * 0.16
        plate("orange", circle(0.2, x, z + 0.08) | circle(0.15, x - side * 0.02, z - 0.22), 0.16, at=(0, 0, 0))
        for aside, up, size in ((-0.16, 0.35, 0.085), (-0.01, 0.38, 0.068), (0.11, 0.35, 0.058), (0.2, 0.28, 0.05)):
            ball("orange", size, (x + side * aside, 0, z + up))
    icon_camera(1.3, (0, 0, 0.03))
    shoot("pictures/runner/metres.png", 192)


@recipe
def bangs():
    """What the dog's tail sets off."""
    for word, colours, back in (("Bang!", ("red", "orange"), "red"), ("Pow!", ("violet", "pink"), "violet")):
        new_scene()
        plate(back, star_outline(2.3, 0.66, 11, 0.04), 0.3, at=(0, 0.3, 0))
        plate("white", star_outline(1.85, 0.7, 11, 0.04), 0.2, at=(0, 0.12, 0))
        lettering(word, colours, 1.7 if len(word) > 4 else 1.95, z=-0.62)
        icon_camera(4.8)
        shoot(f"pictures/runner/{word[:-1].lower()}.png", 320)


@recipe
def modes():
    """How wild a run shall be: the slower the toy, the easier."""
    for name, build in (("easy", "duck"), ("medium", "dog"), ("crazy", "lion"), ("super_hero", "rocket")):
        new_scene()
        toy(build)
        icon_camera(2.3, (0, 0, 0))
        shoot(f"pictures/runner/{name}.png", 224, scale=1.5)


@recipe
def bubble():
    """The shield about the baby."""
    toy("bubble")
    icon_camera(2.0, (0, 0, 0))
    shoot("pictures/runner/bubble.png", 320)


@recipe
def cheers():
    """The baby looks over the card at the end of a run."""
    baby(mood="laugh")
    icon_camera(1.3, (0, 0, 0.02), lift=0.04)
    shoot("pictures/runner/laughs.png", 360)


@recipe
def more():
    """A plus: what was won can grow."""
    plate("green", circle(0.5, 0, 0), 0.2)
    plate("white", soft([(-0.1, -0.3), (0.1, -0.3), (0.1, -0.1), (0.3, -0.1), (0.3, 0.1), (0.1, 0.1), (0.1, 0.3), (-0.1, 0.3), (-0.1, 0.1), (-0.3, 0.1), (-0.3, -0.1), (-0.1, -0.1)], 0.03), 0.14, at=(0, -0.14, 0))
    icon_camera(1.08)
    shoot("pictures/runner/more.png", 128)


@recipe
def hopes():
    """The baby has fallen and would like to get up again."""
    baby(mood="sad")
    icon_camera(1.3, (0, 0, 0.02), lift=0.04)
    shoot("pictures/runner/hopes.png", 360)


@recipe
def heart_empty():
    """No life is left."""
    tube("#A9C7DB", [(x, 0, z) for x, z in heart_outline(0.88).exterior.coords[:-1]], 0.09, closed=True)
    plate("#CFE4EF", heart_outline(0.88), 0.1)
    icon_camera(2.1)
    shoot("pictures/runner/heart_empty.png", 224)


@recipe
def spark():
    """White: the game gives the colour."""
    plate("white", star_outline(0.5, 0.56, 5, 0.1), 0.2)
    icon_camera(1.06)
    shoot("pictures/runner/spark.png", 96)


@recipe
def clock():
    """A ring that is filled as time goes by."""
    size = 768
    ring = Image.new("RGBA", (size, size), (255, 194, 26, 0))
    draw = ImageDraw.Draw(ring)
    draw.ellipse((8, 8, size - 8, size - 8), fill=(255, 194, 26, 255))
    draw.ellipse((92, 92, size - 92, size - 92), fill=(255, 194, 26, 0))
    save(ring.resize((192, 192), Image.LANCZOS), "pictures/runner/clock.png")


run()
