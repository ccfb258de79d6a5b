"""What lies on the match-three board, and what flies over it: content/pictures/match3."""
import math
import sys
from pathlib import Path

import numpy as np
from PIL import Image, ImageColor, ImageFilter

sys.path.insert(0, str(Path(__file__).parents[1]))
from match3.pieces import COLOUR_NAMES, FRUIT, GEMS, corners_on_circle, leaf, piece
from toybox import *
from toybox.flat import cutout, front, lettering

SIZE = 160
MOODS = {"": "smile", "_blink": "sleepy", "_glad": "laugh"}
RAINBOW = ("red", "orange", "yellow", "green", "blue", "violet")


def shot(name, width=1.14, size=SIZE, shadow=0.3):
    """From the front, with a soft shadow that lifts it off the board."""
    camera((0, -10, 0), (0, 0, 0), width)
    path = f"pictures/match3/{name}.png"
    picture = Image.open(shoot(path, size, colours=0)).convert("RGBA")
    below = Image.new("RGBA", picture.size, "#3A1F2A")
    outline_below = picture.getchannel("A").transform(picture.size, Image.AFFINE, (1, 0, -1, 0, 1, -size / 45))
    below.putalpha(outline_below.filter(ImageFilter.GaussianBlur(size / 64)).point(lambda v: int(v * shadow)))
    save(Image.alpha_composite(below, picture), path)


def chips(skin, makers):
    for colour, make in zip(COLOUR_NAMES, makers):
        for ending, mood in MOODS.items():
            new_scene()
            piece(make, mood)
            shot(f"{skin}/{colour}{ending}")


@recipe
def fruit():
    chips("fruit", FRUIT)


@recipe
def gems():
    chips("gems", GEMS)


@recipe
def crates():
    """More layers are darker and better nailed."""
    for layers, (plank, frame) in enumerate((("#F2C98C", "#E5B070"), ("#D9964F", "#BF7A38"), ("#96582E", "#7A4424")), 1):
        new_scene()
        plate("#5A3420", rectangle(0.9, 0.9, 0.1), 0.1, at=(0, 0.1, 0))
        for z in (-0.28, 0, 0.28):
            box(plank, (0.9, 0.14, 0.265), (0, 0, z), bevel=0.03)
        plate(frame, rectangle(1, 1, 0.13) - rectangle(0.72, 0.72, 0.04), 0.16, at=(0, -0.1, 0))
        for lean in (45, -45)[:layers - 1]:
            box(frame, (1.06, 0.1, 0.16), (0, -0.1 + lean / 4000, 0), (0, lean, 0), bevel=0.035)
        for x, z in corners_on_circle(4, 0.56, 45):
            if layers == 3:
                plate("grey", rectangle(0.26, 0.26, 0.08, x * 0.95, z * 0.95), 0.1, at=(0, -0.17, 0))
            ball("cream", 0.035, (x, -0.2, z))
        shot(f"fruit/block_{layers}", 1.06)


@recipe
def ice():
    """More layers are deeper blue, with one more snow star."""
    for layers, colour in enumerate(("#CFF2FF", "#86CFF5", "#4A8FE0"), 1):
        new_scene()
        box(vinyl(colour, 0.2), (1, 0.5, 1), bevel=0.14)
        plate(mix(colour, "white", 0.3), rectangle(0.74, 0.74, 0.1), 0.06, at=(0, -0.25, 0))
        plate("white", stroke([(-0.38, 0.2), (-0.38, 0.32), (-0.32, 0.38), (-0.16, 0.38)], 0.05), 0.03, at=(0, -0.3, 0))
        reach = (0.24, 0.16, 0.14)[layers - 1]
        for x, z in [(0, 0)] if layers == 1 else corners_on_circle(layers, 0.2, 45 if layers == 2 else 90):
            for lean in (0, 60, 120):
                plate("white", turned(stroke([(x, z - reach), (x, z + reach)], reach * 0.36), lean, x, z), 0.05, at=(0, -0.3 - lean / 20000, 0))
        shot(f"gems/block_{layers}", 1.06)


@recipe
def branch():
    for phase, colour in ((0, "brown"), (math.pi, "#B57A45")):
        angles = [math.tau * i / 72 for i in range(72)]
        tube(colour, [((0.44 + 0.03 * math.sin(6 * a + phase)) * math.cos(a), 0.04 * math.cos(6 * a + phase),
                (0.44 + 0.03 * math.sin(6 * a + phase)) * math.sin(a)) for a in angles], 0.04, closed=True)
    for lean in (0, 90):
        tube("brown", [(-0.44, 0, 0), (-0.15, -0.08, 0.03), (0.15, -0.08, -0.03), (0.44, 0, 0)], 0.028, turn=(0, lean, 0))
    for i, (x, z) in enumerate(corners_on_circle(4, 0.45, 45)):
        leaf((x, -0.1, z), 20 - 90 * i, 0.1)
    shot("fruit/branch")


@recipe
def chain():
    for lean in (0, 90):
        links = []
        for i in range(-3, 4):
            shape = stroke([(-0.04, 0), (0.04, 0)], 0.13) - stroke([(-0.04, 0), (0.04, 0)], 0.045) if i % 2 else stroke([(-0.07, 0), (0.07, 0)], 0.05)
            links.append(plate(vinyl("#E4E9F5", 0.2), shape, 0.05, at=(i * 0.135, -0.03 * (1 - i % 2), 0)))
        group(*links, turn=(0, lean, 0))
    ring(vinyl("#C9D2EA", 0.2), 0.48, 0.04)
    shot("gems/branch")


@recipe
def weeds():
    """Round, because the game turns it any way."""
    for skin, colours, heart_colour in (("fruit", ("#1D6B45", "#2A8A50", "#58A84A"), "#E7A8F0"), ("gems", ("#0E7C86", "#17A8A0", "#5FDCC0"), "#FFF3B0")):
        new_scene()
        for layer, (colour, count, reach) in enumerate(zip(colours, (11, 8, 6), (0.54, 0.42, 0.28))):
            blade = soft([(0, -0.04), (reach * 0.55, -0.13), (reach * 1.1, 0), (reach * 0.55, 0.13), (0, 0.04)], 0.025)
            for i in range(count):
                plate(colour, turned(blade, 360 * i / count + layer * 17), 0.09, at=(0, -0.1 * layer - 0.012 * (i % 3), 0))
        for x, z in corners_on_circle(5, 0.06):
            ball(heart_colour, 0.055, (x, -0.3, z))
        shot(f"{skin}/weed")


@recipe
def walls():
    for skin, colour, knob in (("fruit", "#A8642F", "#7A4424"), ("gems", "yellow", "orange")):
        new_scene()
        pill(colour, 1.0, 0.065, turn=(0, 90, 0))
        for z in (-0.47, 0.47):
            ball(knob, 0.085, (0, -0.03, z))
        shot(f"{skin}/wall", 1.2)


@recipe
def stone():
    body = blob("#98A2B3", [(-0.14, 0, -0.1, 0.3), (0.15, 0, -0.12, 0.28), (0.02, 0, 0.1, 0.29)], fine=0.03)
    for x, z, r in ((-0.12, 0.27, 0.05), (0.2, 0.2, 0.035), (0.24, -0.28, 0.04)):
        stick(ball("#7C8698", r, (x, 0, z), squash=(1.2, 0.2, 1)), body)
    face(body, (0, -0.02), 0.6, "sleepy")
    shot("stone")


@recipe
def sugar():
    body = box("#FFFFFF", (0.76, 0.7, 0.76), bevel=0.1)
    group(body, *face(body, (0, 0.06), 0.64, "smile"), turn=(16, 0, -16))
    for x, z, size in ((-0.42, 0.42, 0.12), (0.44, -0.36, 0.09)):
        plate("#5CC8FF", star_outline(size, 0.4, 4, 0.06), 0.04, at=(x, -0.7, z))
    shot("sugar", shadow=0.55)


@recipe
def cup():
    bowl = lathe("pink", [(0, -0.24), (0.2, -0.24), (0.3, -0.14), (0.37, 0.05), (0.38, 0.2), (0.35, 0.22), (0.33, 0.14), (0, 0.14)], detail=64)
    arrow = stick(plate("white", stroke([(-0.11, 0.04), (0, -0.08), (0.11, 0.04)], 0.08), 0.03), bowl)
    group(bowl, arrow, cone("#B8683A", 0.33, 0.33, 0.02, (0, 0, 0.16)), ring("pink", 0.12, 0.04, (0.41, 0, 0.02)),
          cone("white", 0.3, 0.5, 0.08, (0, 0, -0.26), bevel=0.03), turn=(20, 0, 0))
    shot("cup")


@recipe
def jellies():
    for layers, colour in enumerate(("#FF9CCB", "#E8399A"), 1):
        new_scene()
        plate(vinyl(colour, 0.15), rectangle(1, 1, 0.2), 0.3, 0.12)
        plate(glow("white"), stroke(arc(0.14, 90, 180, -0.27, 0.27), 0.04) | circle(0.025, -0.17, 0.41) | circle(0.028, 0.38, -0.38), 0.02, at=(0, -0.16, 0))
        shot(f"jelly_{layers}", 1.03, shadow=0)


def toy_rocket(**place):
    """One unit long, nose up."""
    hull = lathe(vinyl("#7B5CF0", 0.25), [(0, -0.42), (0.16, -0.42), (0.24, -0.22), (0.27, 0), (0.255, 0.12), (0, 0.12)])
    nose = lathe(vinyl("yellow", 0.25), [(0, 0.1), (0.29, 0.1), (0.295, 0.16), (0.22, 0.32), (0.11, 0.45), (0.04, 0.5), (0, 0.51)])
    fins = [plate("#FF6A1A", soft([(side * 0.15, 0.02), (side * 0.46, -0.26), (side * 0.46, -0.5), (side * 0.12, -0.34)], 0.04), 0.1) for side in (-1, 1)]
    return group(hull, nose, *fins, ring("white", 0.085, 0.028, (0, -0.255, -0.1)), disc("#9FD4E8", 0.085, 0.03, (0, -0.255, -0.1)), **place)


@recipe
def bomb_signs():
    """What a chip wears when it is a bomb: a round bomb around it, four rockets, a rainbow."""
    plate("#FF6A1A", star_outline(0.64, 0.72, 12, 0.025), 0.06, at=(0, 0.2, 0))
    plate(glow("#FFE23A"), star_outline(0.57, 0.76, 12, 0.025), 0.06, at=(0, 0.12, 0))
    ball(vinyl("#3B3358", 0.25), 0.41, squash=(1, 0.5, 1), detail=64)
    cone("#3B3358", 0.12, 0.12, 0.2, (0.31, -0.1, 0.31), (0, 45, 0), bevel=0.03)
    tube("cream", [(0.36, -0.12, 0.36), (0.44, -0.12, 0.42), (0.47, -0.12, 0.5)], 0.035)
    shot("bomb", 1.3)
    new_scene()
    for i in range(4):
        group(toy_rocket(at=(0, 0.07 * (i % 2), 0.33), scale=0.6), turn=(0, 90 * i, 0))
    disc(glow("white", 0.95), 0.33, 0.06, (0, -0.22, 0))
    ring("#7B5CF0", 0.335, 0.035, (0, -0.25, 0))
    shot("cross", 1.34)
    new_scene()
    for i, (x, z) in enumerate(corners_on_circle(12, 0.42)):
        ball(RAINBOW[i % 6], 0.125, (x, 0, z))
    disc("white", 0.4, 0.1, (0, 0.05, 0))
    shot("rainbow")


@recipe
def blasts():
    """What bombs set off: a rocket that flies to the right, a bang, and a puff of smoke."""
    flames = [ball(glow(colour), size, (0, y, -0.5), squash=(1, 0.3, 2)) for colour, size, y in (("#FF6A1A", 0.17, 0.1), ("#FFE23A", 0.11, 0))]
    group(toy_rocket(), *flames, at=(0.16, 0, 0), turn=(0, 90, 0))
    shot("rocket", 1.45, 224)
    new_scene()
    for layer, (colour, radius) in enumerate((("#FF5A3C", 0.62), ("#FF9A1A", 0.52), ("#FFE23A", 0.4), ("#FFFBE0", 0.24))):
        plate(vinyl(colour) if layer < 2 else glow(colour), turned(star_outline(radius, 0.64, 9, 0.045), 20 * layer), 0.1, at=(0, -0.06 * layer, 0))
    shot("bang", 1.3, 320, shadow=0)
    new_scene()
    blob("white", [(0, -0.08, 0, 0.27)] + [(x, 0, z, 0.17 + 0.03 * (i % 2)) for i, (x, z) in enumerate(corners_on_circle(6, 0.27))], fine=0.025)
    shot("puff", 1.14, 128, shadow=0.2)


@recipe
def cheers():
    """What the baby shouts."""
    for word in ("Wow", "Super", "Yay", "Bravo", "Hooray"):
        new_scene()
        ground = lettering(word + "!", ("pink", "orange", "green", "blue", "violet"), 2)
        plate("violet", ground.buffer(0.4).buffer(-0.24), 0.24, at=(0, 0.15, 0))
        front(6.8)
        cutout(f"pictures/match3/{word.lower()}.png", 760, 300, shadow=0.03)


@recipe
def signs():
    """For the counters: a clock, and two arrows that change places."""
    disc("blue", 0.44, 0.24, (0, 0, -0.04))
    disc("white", 0.35, 0.06, (0, -0.12, -0.04))
    plate("ink", stroke([(0, 0.2), (0, -0.04), (0.16, -0.12)], 0.06), 0.04, at=(0, -0.17, 0))
    for side in (-1, 1):
        ball("yellow", 0.16, (side * 0.3, 0, 0.34), (0, side * 40, 0), squash=(1, 0.8, 0.65))
    shot("clock")
    new_scene()
    arrow = stroke([(-0.3, 0.23), (0.2, 0.23)], 0.19) | soft([(0.1, 0.5), (0.5, 0.23), (0.1, -0.04)], 0.04)
    plate("orange", arrow, 0.2)
    plate("blue", turned(arrow, 180), 0.2)
    shot("swap")


# Drawn by rule, and white where the game gives the colour.

def drawn(name, size, opacity):
    """`opacity` gets x and y, both from -1 to 1."""
    x, y = np.meshgrid(*[(np.arange(size) + 0.5) / size * 2 - 1] * 2)
    picture = Image.new("RGBA", (size, size), "white")
    picture.putalpha(Image.fromarray((np.clip(opacity(x, y), 0, 1) * 255).astype(np.uint8)))
    save(picture, f"pictures/match3/{name}.png", colours=0)


def round_square(x, y, corner):
    return (corner - np.hypot(np.maximum(abs(x) - 0.98 + corner, 0), np.maximum(abs(y) - 0.98 + corner, 0))) * 64 + 0.5


@recipe
def lights():
    drawn("tile", 128, lambda x, y: round_square(x, y, 0.26))
    drawn("glow", 96, lambda x, y: np.maximum(1 - np.hypot(x, y), 0) ** 1.4 * 1.5)
    drawn("ring", 256, lambda x, y: np.clip((0.98 - np.hypot(x, y)) * 60, 0, 1) * (np.hypot(x, y) / 0.93) ** 7)
    drawn("beam", 128, lambda x, y: np.clip((1 - abs(x)) * 8, 0, 1) * (1 - abs(y)) ** 1.6 * 2.2)
    drawn("sparkle", 96, lambda x, y: (1 - abs(x) ** 0.55 - abs(y) ** 0.55) * 14)
    drawn("fade", 64, lambda x, y: (1 - y) / 2 + 0 * x)
    drawn("swirl", 128, lambda x, y: np.clip((0.97 - np.hypot(x, y)) * 40, 0, 1)
          * (0.75 + 2 * np.sin(3 * np.arctan2(y, x) + 9 * np.hypot(x, y))).clip(0.35, 1))


@recipe
def halo():
    """A rainbow bent into a ring."""
    x, y = np.meshgrid(*[(np.arange(384) + 0.5) / 192 - 1] * 2)
    across = (0.98 - np.hypot(x, y)) / 0.2
    bands = np.array([ImageColor.getrgb(colour) for colour in ("#FF4256", "#FF8C1A", "#FFD21F", "#4FD13F", "#3D96FF", "#B05CF5")])
    colours = [np.interp(across * 6, np.repeat(np.arange(6), 2) + np.tile((0.15, 0.85), 6), np.repeat(bands[:, part], 2)) for part in range(3)]
    opacity = np.clip(np.minimum(across, 1 - across) * 30, 0, 1) * 255
    save(Image.fromarray(np.dstack(colours + [opacity]).astype(np.uint8)), "pictures/match3/halo.png")


@recipe
def earned_stars():
    """One to three stars in a bow, for the buttons of the map."""
    for count in (1, 2, 3):
        new_scene()
        for place in (-1, 0, 1):
            at, lean = (place * 0.82, abs(place) * 0.3, abs(place) * 0.16 - 0.1), (0, place * -14, 0)
            earned = place + 1 < count
            star("yellow" if earned else "#C9D6E2", 0.5, 0.3, at, lean)
            plate("#B8620E" if earned else "#7F93A8", star_outline(0.5).buffer(0.05), 0.06, at=(at[0], at[1] + 0.12, at[2]), turn=lean)
        camera((0, -10, 0), (0, 0, 0), 2.8)
        shoot(f"pictures/match3/stars_{count}.png", 240, 120)


@recipe
def shard():
    plate("white", soft([(-0.45, -0.2), (0.1, -0.4), (0.48, 0.1), (-0.1, 0.4)], 0.06), 0.3)
    shot("shard", 1.05, 64, shadow=0)


@recipe
def drop():
    ball(vinyl("white", 0.15), 0.5)
    shot("drop", 1.05, 48, shadow=0)


run()
