"""The runner's menu and shops: tiles, cities, karts, and the baby in all costumes."""
import math
import sys
from pathlib import Path

sys.path.insert(0, str(Path(__file__).parents[1]))
import bpy
from PIL import Image, ImageChops, ImageDraw
from baby.portrait import baby as whole_baby
from baby.poses import LAUGH
from toybox import *
from toybox.menagerie import toy

on_pad = pads("runner", 288)

# How the characters of the game are dressed (Characters.cs): clothes, hat, other colours, and what hangs on which height.
HEAD, TAIL, CHEST = (0, 0.02, 1.24), (0, 0.26, 0.5), (0, 0, 0.89)
CHARACTERS = [
    (0, 0, {}, {}),
    (0, 0, {"Blue": "#FF9D42", "Sky": "#FFF6E3", "Yellow": "#F2548B"}, {"kitten_ears": HEAD, "kitten_tail": TAIL}),
    (3, 6, {"Mint": "#FFB8CF", "Yellow": "#F2548B"}, {"bunny_tail": TAIL}),
    (1, None, {"Yellow": "#EE3D4A", "Navy": "#4A2C2A", "Sky": "#FFC21A"}, {"pirate_hat": HEAD, "pirate_patch": HEAD}),
    (3, 0, {"Mint": "#F4F5F7", "Cream": "#4A2C2A", "Yellow": "#3DBB5E"}, {"panda_ears": HEAD}),
    (0, 0, {"Blue": "#F4F5F7", "Cream": "#2F80ED", "Sky": "#2F80ED"}, {"star_helmet": HEAD, "star_pack": CHEST}),
    (6, 0, {"Green": "#7B4DDB", "Orange": "#FFC21A", "Yellow": "#CDB8F5"}, {"dragon_horns": HEAD, "dragon_wings": CHEST}),
    (0, 0, {"Blue": "#F4F5F7", "Cream": "#FFB8CF", "Sky": "#FFB8CF"}, {"unicorn_horn": HEAD, "unicorn_tail": TAIL}),
    (0, 0, {"Blue": "#B8C4CE", "Cream": "#2F80ED", "Sky": "#FFC21A", "Yellow": "#EE3D4A"}, {"robot_aerial": HEAD, "robot_key": CHEST}),
    (5, 2, {"Violet": "#EE3D4A", "Orange": "#7B4DDB"}, {}),
    (0, 0, {"Blue": "#FFC21A", "Sky": "#FFF6E3", "Yellow": "#FF8C1A"}, {"lion_mane": HEAD, "lion_tail": TAIL}),
]


def bust(path, low=282, rise=0.0024):
    """Ends the figure in a round line below its shoulders, and moves it to the middle."""
    picture = Image.open(path).convert("RGBA")
    width, height = picture.size
    finer = 4
    kept = Image.new("L", (width * finer, height * finer))
    line = [(x * finer, (low - rise * (x - width / 2) ** 2) * finer) for x in range(width + 1)]
    ImageDraw.Draw(kept).polygon([(0, 0), (width * finer, 0), *reversed(line)], fill=255)
    picture.putalpha(ImageChops.multiply(picture.getchannel("A"), kept.reduce(finer)))
    moved_down = Image.new("RGBA", picture.size)
    moved_down.paste(picture, (0, (height - low) // 2))
    save(moved_down, path.relative_to(CONTENT))


for number, look in enumerate(CHARACTERS):
    def character(number=number, look=look):
        clothes, hat, colours, props = look
        whole_baby(LAUGH, clothes=clothes, hat=0 if hat is None else hat)
        for name, colour in colours.items():
            if (material := bpy.data.materials.get(f"baby {name}")) is not None:
                material.node_tree.nodes["Principled BSDF"].inputs["Base Color"].default_value = (*linear(colour), 1)
        if hat is None:  # its headgear leaves no room for locks
            bpy.data.objects.remove(bpy.data.objects["baby Hair"])
        for prop, at in props.items():
            game_thing("models/runner/costumes.glb", prop).location = at
        icon_camera(2.3, (0, 0, 1.82), lift=0.0)
        bust(shoot(f"pictures/runner/character_{number}.png", 320))
    recipe(character, name=f"character_{number}")

for number in range(6):
    def kart(number=number):
        shown = game_thing("models/runner/rides.glb", f"kart{number}")
        shown.rotation_mode = "XYZ"
        shown.rotation_euler = (shown.rotation_euler.x, shown.rotation_euler.y, math.radians(208))
        icon_camera(3.5, (0, 0, 0.82))
        shoot(f"pictures/runner/kart_{number}.png", 320)
    recipe(kart, name=f"kart_{number}")


def sign(number, x, z, size, colour):
    """A stage's sign beside its path."""
    tube("cream", [(x, FRONT - 0.1, z - size * 1.7), (x, FRONT - 0.1, z)], 0.035)
    disc(colour, size, 0.14, (x, FRONT - 0.16, z), bevel=0.05)
    text("white", number, size * 1.25, 0.08, (x, FRONT - 0.28, z - 0.01))


@on_pad("green")
def menu_stages():
    """The path of the map with its numbered signs, and the house at its end."""
    plate("#FFDCB8", stroke([(-0.62, -0.74), (-0.1, -0.5), (0.34, -0.28), (0.1, -0.04), (-0.3, 0.1), (-0.16, 0.3), (0.16, 0.36)], 0.24), 0.1, at=(0, FRONT + 0.22, 0))
    at_front(house((0, 0, 0), 0.56, roof="red"), at=(0.36, FRONT, 0.2))
    sign("1", -0.5, -0.28, 0.21, "orange")
    sign("2", 0.58, -0.1, 0.19, "pink")
    sign("3", -0.56, 0.42, 0.17, "violet")


@on_pad("orange")
def menu_endless():
    """A road without an end."""
    loop = [(0.62 * math.sin(a) / (1 + math.cos(a) ** 2) * 1.25, -0.46 + 0.62 * math.sin(a) * math.cos(a) / (1 + math.cos(a) ** 2)) for a in (math.tau * i / 60 for i in range(60))]
    tube("#9FB4D6", [(x, FRONT - 0.06, z) for x, z in loop], 0.12, closed=True)
    for i in range(0, 60, 5):
        x, z = loop[i]
        ball("white", 0.03, (x, FRONT - 0.18, z))
    baby((0, FRONT - 0.02, 0.2), 0.92, "laugh")


@on_pad("violet")
def menu_eyes():
    """The street as the baby's own eyes see it."""
    plate("sky", rectangle(1.5, 1.24, 0.3), 0.1, at=(0, FRONT + 0.3, -0.02))
    plate("#9ADB7C", rectangle(1.5, 0.6, 0.2, z=-0.34), 0.1, at=(0, FRONT + 0.24, 0))
    plate("#9FB4D6", soft([(-0.66, -0.64), (0.66, -0.64), (0.1, 0.0), (-0.1, 0.0)], 0.03), 0.08, at=(0, FRONT + 0.18, 0))
    for z, size in ((-0.52, 0.11), (-0.3, 0.075), (-0.13, 0.05)):
        plate("white", rectangle(size * 0.5, size * 1.2, 0.01, z=z), 0.05, at=(0, FRONT + 0.12, 0))
    for side in (-1, 1):
        ring("ink", 0.38, 0.09, (side * 0.43, FRONT - 0.1, 0.16))
        ball("white", 0.37, (side * 0.43, FRONT - 0.02, 0.16), squash=(1, 0.35, 1))
        ball("#5B3420", 0.2, (side * 0.4, FRONT - 0.14, 0.12), squash=(1, 0.35, 1))
        ball("#1E1414", 0.13, (side * 0.4, FRONT - 0.2, 0.12), squash=(1, 0.35, 1))
        ball(glow("white", 1), 0.055, (side * 0.4 - 0.07, FRONT - 0.26, 0.2))


@on_pad("blue")
def menu_crossing():
    """A duckling on its way between two cars."""
    for i in range(5):
        box("white", (0.2, 0.08, 0.52), ((i - 2) * 0.32, FRONT + 0.24, -0.46), (0, 8, 0), bevel=0.03)
    at_front(car((0, 0, 0), 0.62, "red"), at=(-0.34, FRONT + 0.1, 0.28))
    toy("duck", (0.3, FRONT - 0.3, -0.3), 0.62)


@on_pad("pink")
def menu_egg():
    """What may be in it?"""
    egg = lathe("#FFE9A8", [(0.6 * math.sin(a) * (1 + 0.13 * math.cos(a)), -0.72 * math.cos(a)) for a in (math.pi * i / 24 for i in range(25))], (0, FRONT, -0.02), detail=64)
    for x, z, r, c in ((-0.26, 0.2, 0.11, "blue"), (0.2, 0.36, 0.09, "pink"), (0.3, -0.04, 0.13, "green"), (-0.04, -0.06, 0.1, "orange"), (-0.36, -0.18, 0.1, "violet"), (0.1, -0.42, 0.12, "blue"), (-0.22, -0.5, 0.08, "pink")):
        stick(ball(c, r, (x, FRONT - 0.7, z), squash=(1, 0.2, 1)), egg)
    for x, z, size in ((-0.7, 0.56, 0.16), (0.68, 0.62, 0.2), (0.72, -0.58, 0.13)):
        star("yellow", size, size * 0.7, (x, FRONT - 0.1, z), (0, 14, 0))


@on_pad("sky")
def menu_water():
    """The baby races in a boat."""
    for z, length in ((0.36, 0.26), (0.08, 0.36)):
        pill("white", length, 0.045, (-0.76, FRONT, z), (0, -10, 0))
    baby((0.02, FRONT + 0.02, 0.2), 0.74, "laugh")
    plate("red", soft([(-0.7, -0.14), (0.78, -0.08), (0.52, -0.56), (-0.54, -0.56)], 0.08), 0.6, 0.18, at=(0, FRONT - 0.1, 0))
    plate("white", stroke([(-0.58, -0.28), (0.58, -0.24)], 0.09), 0.1, 0.03, at=(0, FRONT - 0.42, 0))
    for i in range(5):
        ball("blue", 0.19, ((i - 2) * 0.32, FRONT - 0.36, -0.62 + 0.04 * (i % 2)), squash=(1.1, 0.7, 0.8))


@on_pad("yellow")
def menu_wheel():
    """The fortune wheel with its pointer."""
    colours = ("red", "orange", "#FFE27A", "green", "blue", "violet", "pink", "sky")
    for i, colour in enumerate(colours):
        slice_ = [(0, 0)] + [(0.68 * math.sin(a), 0.68 * math.cos(a)) for a in (math.tau * (i + j / 6) / 8 for j in range(7))]
        plate(colour, soft(slice_, 0.015), 0.16, 0.03, at=(0, FRONT, -0.06))
    ring("white", 0.71, 0.07, (0, FRONT - 0.02, -0.06))
    for i in range(8):
        a = math.tau * i / 8
        ball("yellow", 0.055, (0.71 * math.sin(a), FRONT - 0.1, -0.06 + 0.71 * math.cos(a)))
    star("white", 0.19, 0.14, (0, FRONT - 0.14, -0.06))
    plate("red", soft([(-0.16, 0.78), (0.16, 0.78), (0, 0.44)], 0.05), 0.2, at=(0, FRONT - 0.2, 0))


# What stands on the card of a city: thing, place to the right and backwards, size.
CITIES = {
    "normal": ("sky", "normal", [("toy_shop", -0.72, 0.5, 0.115), ("clock_tower", 0.12, 0.7, 0.115), ("blocks_tower", 0.9, 0.4, 0.115), ("apple_tree", -0.24, -0.1, 0.14), ("balloons", 0.48, -0.25, 0.16)]),
    "china": ("#FFD9C2", "china", [("pagoda", -0.68, 0.6, 0.12), ("tea_house", 0.38, 0.5, 0.12), ("blossom", 0.94, 0, 0.14), ("panda", -0.16, -0.4, 0.21), ("lamp", -1.08, -0.1, 0.13)]),
    "italy": ("#DDF3C6", "italy", [("leaning_tower", -0.78, 0.5, 0.112), ("palazzo_sun", 0.1, 0.6, 0.118), ("gelato", 0.8, 0.3, 0.118), ("lemon_tree", -0.24, -0.3, 0.16), ("cypress", 1.1, 0.1, 0.11)]),
}


def card(colour):
    plate(colour, rectangle(2.8, 2.2, 0.42), 0.5, 0.2)
    plate(mix(colour, "white", 0.4), rectangle(2.5, 1.9, 0.3), 0.1, at=(0, -0.22, 0))


def place(model, name, x, back, size, ground=-0.74):
    shown = game_thing(f"models/runner/{model}.glb", name)
    shown.location, shown.scale = (x, FRONT - 0.3 + back * 0.5, ground - back * 0.06), (size, size, size)


def card_done(name):
    icon_camera(2.96, (0, 0, -0.02), lift=0.04)
    shoot(f"pictures/runner/city_{name}.png", 560, 440)


for city, (colour, model, things) in CITIES.items():
    def town(city=city, colour=colour, model=model, things=things):
        card(colour)
        plate("#9ADB7C", soft(circle(1.5, 0, -1.9) & rectangle(2.4, 1.0, 0.2, z=-0.6), 0.05), 0.2, at=(0, FRONT + 0.2, 0))
        for name, x, back, size in things:
            place(model, name, x, back, size)
        card_done(city)
    recipe(town, name=f"city_{city}")


@recipe
def city_mixed():
    """Something of each, below a rainbow."""
    card("lilac")
    for i, colour in enumerate(("red", "orange", "yellow", "green", "blue")):
        tube(colour, [((1.06 - i * 0.11) * math.cos(a), FRONT + 0.2, -0.7 + (1.36 - i * 0.11) * math.sin(a)) for a in (math.pi * j / 24 for j in range(25))], 0.058)
    place("china", "pagoda", -0.72, 0.2, 0.108)
    place("italy", "leaning_tower", 0.72, 0.2, 0.102)
    place("normal", "toy_shop", 0, 0.0, 0.12)
    card_done("mixed")


run()
