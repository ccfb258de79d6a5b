"""The pads of the games page, one for each game: content/pictures/games."""
import math
import sys
from pathlib import Path

sys.path.insert(0, str(Path(__file__).parents[1]))
import bpy
import taptoys.candy
import taptoys.chatter
import taptoys.fish
import taptoys.fluff
import taptoys.saucer
from baby.portrait import baby as whole_baby
from baby.poses import LAUGH, SITTING, WAVE_R
from colourblocks.toys import figure as builder, placed
from match3 import pieces
from taptoys.boxes import small
from taptoys.parts import toy
from toybox import *
from toybox.cards import card_back, open_card
from toybox.places import CONTENT
from vehicles import standing as vehicles

on_pad = pads("games", 400)


def on_circle(count, radius, start=90):
    angles = (math.radians(start + 360 * i / count) for i in range(count))
    return [(radius * math.cos(a), radius * math.sin(a)) for a in angles]


def sparkle(x, z, size=0.14, colour="white"):
    star(colour, size, size * 0.7, (x, FRONT, z), (0, 14, 0))


def trio(make, *figures):
    """Three of a game's own figures, a large one before two that peep over it; `make` takes a figure and its mood."""
    places = ((-0.42, 0.06, 0.34, 0.84, -14, "smile"), (0.43, 0.06, 0.34, 0.84, 14, "smile"), (0, -0.26, -0.36, 1.04, 0, "laugh"))
    for figure, (x, y, z, size, lean, mood) in zip(figures, places):
        at_front(make(figure, mood), at=(x, FRONT + y, z), scale=size, turn=(0, lean, 0))


def tap_toys(theme, *kinds):
    trio(lambda kind, mood: toy(theme, kind, mood), *kinds)


def printed(picture, middle, scale):
    """Vinyl that shows a part of a picture on its front: `middle` is the place in it, `scale` how much of it a unit covers."""
    material = vinyl("white").copy()
    nodes, link = material.node_tree.nodes, material.node_tree.links.new
    place, turn, image = (nodes.new(f"ShaderNode{kind}") for kind in ("TexCoord", "Mapping", "TexImage"))
    image.image = bpy.data.images.load(str(CONTENT / picture))
    turn.inputs["Location"].default_value = (*middle, 0)
    turn.inputs["Rotation"].default_value = (-math.pi / 2, 0, 0)
    turn.inputs["Scale"].default_value = (scale, scale, scale)
    link(place.outputs["Object"], turn.inputs["Vector"])
    link(turn.outputs["Vector"], image.inputs["Vector"])
    link(image.outputs["Color"], nodes["Principled BSDF"].inputs["Base Color"])
    return material


def iced(thing, colour):
    """What is white in the model gets its colour in the game."""
    for part in [thing, *thing.children_recursive]:
        if part.type != "MESH":
            continue
        material = part.active_material = part.active_material.copy()
        nodes, link = material.node_tree.nodes, material.node_tree.links.new
        corners = next(node for node in nodes if node.type == "VERTEX_COLOR")
        mix = nodes.new("ShaderNodeMixRGB")
        mix.blend_type, mix.inputs["Fac"].default_value, mix.inputs["Color2"].default_value = "MULTIPLY", 1, (*linear(colour), 1)
        link(corners.outputs["Color"], mix.inputs["Color1"])
        link(mix.outputs["Color"], nodes["Principled BSDF"].inputs["Base Color"])
    return thing


@on_pad("sky")
def boxes():
    at_front(small("pink", (-0.39, 0, -0.42), 0.92, "laugh"), small("green", (0.39, 0, -0.42), 0.92), small("yellow", (0, 0, 0.33), 0.92, "laugh", 4))


@on_pad("orange")
def runner():
    """The baby in full flight, and the coins that it runs after."""
    for z, length in ((0.42, 0.3), (0.12, 0.42), (-0.18, 0.3)):
        pill("white", length, 0.05, (-0.74, FRONT, z), (0, -10, 0))
    baby((0.04, FRONT - 0.02, 0.16), 0.9, "laugh")
    for x, z, size in ((-0.36, -0.6, 0.17), (0.02, -0.54, 0.21), (0.46, -0.44, 0.26)):
        disc("yellow", size, 0.14, (x, FRONT - 0.34, z), bevel=0.05)
        star("orange", size * 0.6, 0.08, (x, FRONT - 0.42, z))


@on_pad("lilac")
def painting():
    shape = soft((circle(0.66, 0, 0, 0.82) | circle(0.4, -0.3, -0.14)) - circle(0.13, 0.24, -0.24), 0.05)
    at_front(plate("wood", shape, 0.2, 0.08), *(ball(c, 0.13, (x, -0.12, z), squash=(1, 0.5, 1)) for c, x, z in (("red", -0.42, 0.14), ("yellow", -0.16, 0.34), ("green", 0.16, 0.36), ("blue", 0.44, 0.16), ("pink", -0.46, -0.16))), at=(-0.04, FRONT, 0))
    brush = [tube("blue", [(0, 0, -0.1), (0, 0, 0.72)], 0.055, soft=False), cone("grey", 0.075, 0.075, 0.16, (0, 0, -0.16), bevel=0.02), lathe("red", [(0, -0.56), (0.06, -0.46), (0.1, -0.32), (0.075, -0.2), (0, -0.2)])]
    at_front(*brush, at=(0.38, FRONT - 0.28, -0.1), turn=(0, 34, 0), scale=1.1)


@on_pad("green")
def fruit():
    trio(pieces.piece, pieces.grapes, pieces.orange, pieces.strawberry)


@on_pad("violet")
def pairs():
    at_front(*card_back(), at=(0, FRONT + 0.14, 0.36), scale=0.4)
    for side in (-1, 1):
        open_card("#FFE9A8", "cat", at=(side * 0.43, FRONT - 0.08, -0.26), turn=(0, side * 9, 0), scale=0.42)


@on_pad("sky")
def air_hockey():
    """The baby's paddle and the puck with the star."""
    at_front(disc("blue", 0.62, 0.34, bevel=0.14), ring("white", 0.52, 0.035, (0, -0.16, 0)), at=(-0.16, FRONT - 0.1, 0.08), scale=0.92)
    baby((-0.16, FRONT - 0.62, 0.06), 0.74, "laugh")
    at_front(disc("red", 0.34, 0.3, bevel=0.12), ring("white", 0.285, 0.022, (0, -0.14, 0)), star("yellow", 0.235, 0.16, (0, -0.18, 0)), at=(0.5, FRONT - 0.3, -0.5))
    for x, z in ((0.78, -0.02), (0.6, 0.06)):
        pill("white", 0.24, 0.04, (x, FRONT - 0.2, z), (0, -60, 0))


@on_pad("pink")
def candy():
    at_front(lollipop((0, 0, 0), 1.3, "yellow"), at=(-0.26, FRONT + 0.1, -0.56), turn=(0, -10, 0))
    toy(taptoys.candy, "green", "laugh", (0.3, FRONT - 0.16, -0.22), 1.08, 8)
    toy(taptoys.candy, "blue", "smile", (-0.42, FRONT - 0.26, -0.5), 0.68, -8)


@on_pad("yellow")
def number_friends():
    box("pink", (1.16, 0.56, 0.66), (0, FRONT, -0.44), bevel=0.17)
    text("white", "2", 0.56, 0.14, (0, FRONT - 0.32, -0.44))
    animal("chick", (0, FRONT, 0.28), 0.84, "laugh", colour="#FFE27A")


@on_pad("sky")
def boats():
    """The baby in its rubber boat."""
    baby((0, FRONT + 0.1, 0.2), 0.86, "laugh")
    for colour, low, wide in (("cream", -0.1, 1.02), ("red", 0, 1)):
        tube(colour, [(0.66 * wide * math.cos(a), FRONT + 0.02 - 0.4 * math.sin(a), -0.36 + low - 0.13 * math.sin(a)) for a in (math.tau * i / 24 for i in range(24))], 0.19, closed=True)
    star("yellow", 0.22, 0.14, (0, FRONT - 0.62, -0.47), (0, 0, 0))
    for i in range(6):
        ball("#9BE3FF" if i % 2 else "white", 0.15 + 0.03 * (i % 3), ((i - 2.5) * 0.26, FRONT - 0.5, -0.8 + 0.04 * (i % 2)), squash=(1.2, 0.7, 0.7))


@on_pad("violet")
def basketball():
    """The game's ring, net and ball."""
    board = plate("white", rectangle(1.4, 0.94, 0.14, 0, 0.32), 0.12, at=(0, 0.1, 0))
    rim, square = rectangle(1.3, 0.84, 0.1, 0, 0.32), rectangle(0.52, 0.4, 0.05, 0, 0.3)
    at_front(board, plate("blue", rim - rim.buffer(-0.07), 0.08, 0.02, at=(0, 0.02, 0)), plate("red", square - square.buffer(-0.06), 0.08, 0.02, at=(0, 0.0, 0)))
    hoop = [game_thing("models/basketball/court.glb", name) for name in ("ring", "net")]
    at_front(*hoop, at=(0, FRONT - 0.42, 0.14), turn=(8, 0, 0), scale=0.4)
    at_front(game_thing("models/basketball/ball.glb", "ball"), at=(0.36, FRONT - 0.7, -0.46), turn=(0, 20, 0), scale=0.8)


@on_pad("sky")
def fish():
    tap_toys(taptoys.fish, "blue", "orange", "pink")


@on_pad("sky")
def island():
    """The great wheel on its beach."""
    ball("blue", 1, (0, FRONT + 0.06, -0.68), squash=(0.84, 0.4, 0.18))
    ball("#FFE2A0", 1, (0, FRONT - 0.06, -0.58), squash=(0.64, 0.36, 0.2))
    for side in (-1, 1):
        tube("pink", [(side * 0.3, FRONT - 0.14, -0.52), (0, FRONT - 0.14, 0.16)], 0.06)
    for radius in (0.5, 0.26):
        ring("white", radius, 0.035, (0, FRONT, 0.16))
    colours = ("red", "orange", "yellow", "green", "blue", "violet", "pink", "green")
    for (x, z), colour in zip(on_circle(8, 0.5), colours):
        tube("white", [(0, FRONT, 0.16), (x, FRONT, z + 0.16)], 0.022, soft=False)
        ball(colour, 0.125, (x, FRONT - 0.08, z + 0.1), squash=(1, 0.8, 0.85))
    star("yellow", 0.17, 0.14, (0, FRONT - 0.2, 0.16))


@on_pad("yellow")
def parking():
    at_front(vehicles.animal("duck", 0, turn=-42), at=(-0.1, FRONT - 0.3, -0.6), scale=0.34, turn=(30, 0, 0))
    at_front(vehicles.ride(vehicles.fleet.scooter("blue"), 5, turn=36), at=(0.34, FRONT - 0.1, 0.14), scale=0.23, turn=(30, 0, 0))
    plate("white", stroke([(-0.72, 0.5), (-0.36, 0.5)], 0.1) | stroke([(-0.48, 0.66), (-0.32, 0.5), (-0.48, 0.34)], 0.1), 0.14, at=(0, FRONT, 0))


@on_pad("pink")
def jetpack():
    pack, propeller = game_thing("models/endless/flight.glb", "backpack"), game_thing("models/endless/flight.glb", "propeller")
    at_front(pack, at=(0, FRONT + 0.2, -0.42), scale=(1.75, 1, 1.0))
    at_front(propeller, at=(0, FRONT, 0.62), scale=0.8, turn=(30, 0, 20))
    for x, z, size in ((-0.36, -0.82, 0.17), (0.36, -0.82, 0.17), (-0.52, -0.68, 0.1), (0.52, -0.68, 0.1)):
        ball("white", size, (x, FRONT - 0.05, z))
    blob("blue", [(0, FRONT, -0.36, 0.3), (0, FRONT, -0.54, 0.24)])
    baby((0, FRONT - 0.16, 0.04), 0.86, "laugh")


@on_pad("green")
def find_face():
    at_front(disc("#DFF5FF", 0.52, 0.12), ring("yellow", 0.54, 0.1), tube("brown", [(0.44, 0, -0.44), (0.82, 0, -0.82)], 0.12, soft=False), at=(-0.1, FRONT, 0.12))
    animal("monkey", (-0.1, FRONT - 0.12, 0.12), 0.78, "cheeky")


@on_pad("green")
def forest():
    """Who is hungry, and what the bunny gets."""
    for kind, at, turn, size in (("cat", (-0.48, FRONT + 0.2, -0.6), 24, 0.56), ("monkey", (0.48, FRONT + 0.2, -0.6), -24, 0.56), ("bunny", (0, FRONT - 0.3, -0.86), 0, 0.54)):
        at_front(game_thing("models/forest/animals.glb", kind), at=at, turn=(0, 0, turn), scale=size)
    at_front(game_thing("models/forest/things.glb", "carrot"), at=(0.3, FRONT - 0.75, -0.44), turn=(0, 40, 0), scale=0.58)


@on_pad("mint")
def reaction():
    """A plate of the picnic, and what the baby likes best on it."""
    disc("red", 0.86, 0.2, (0, FRONT + 0.1, -0.04), bevel=0.08)
    disc("white", 0.74, 0.2, (0, FRONT + 0.03, -0.04), bevel=0.08)
    group(blob("red", [(-0.24, 0, -0.06, 0.6), (0.24, 0, -0.06, 0.6), (0, 0, -0.34, 0.54)], fine=0.04), tube("brown", [(0, 0, 0.42), (0.08, 0, 0.86)], 0.06),
          ball("green", 0.24, (0.36, -0.05, 0.74), (0, -24, 0), (1.35, 0.5, 0.62)), at=(0, FRONT - 0.2, -0.06), turn=(0, -10, 0), scale=0.66)
    for x, z in ((-0.7, 0.62), (0.72, 0.66)):
        sparkle(x, z, 0.15, "yellow")


@on_pad("lilac")
def traffic():
    for name, x, z, size, turn in (("strawberry", 0.2, 0.3, 0.5, -90), ("roadster", 0, -0.44, 0.72, 90)):
        at_front(group(game_thing("models/endless/cars.glb", name), turn=(0, 0, turn)), at=(x, FRONT - 0.1, z), scale=size, turn=(40, 0, 0))
    baby((-0.2, FRONT - 0.56, 0.06), 0.56, "laugh")


@on_pad("green")
def squirrel():
    """On a slat of its track."""
    at_front(iced(game_thing("models/squirrel/forest.glb", "slat"), "#FFD24A"), at=(0, FRONT + 0.1, -0.78), turn=(14, 0, 0), scale=0.42)
    at_front(game_thing("models/squirrel/squirrel.glb", "Body"), at=(-0.16, FRONT - 0.1, -0.74), turn=(0, 0, -30), scale=0.77)


@on_pad("blue")
def dots():
    corners = on_circle(5, 0.66)
    order = [corners[i] for i in (0, 2, 4, 1, 3)]
    for (x1, z1), (x2, z2) in zip(order, order[1:]):
        tube("white", [(x1, FRONT, z1 - 0.04), (x2, FRONT, z2 - 0.04)], 0.055, soft=False)
    for (x, z), colour in zip(corners, ("pink", "yellow", "green", "orange", "violet")):
        ball(colour, 0.18, (x, FRONT - 0.08, z - 0.04))


@on_pad("lilac")
def gems():
    trio(pieces.piece, pieces.sapphire, pieces.emerald, pieces.ruby)


@on_pad("mint")
def fluffies():
    tap_toys(taptoys.fluff, "blue", "pink", "yellow")


@on_pad("lilac")
def bounce():
    """The baby comes down on a pillow."""
    for name, x, z, size, turn in (("square", 0, -0.86, 0.84, -8), ("heart", -0.6, -0.7, 0.56, 24), ("king", 0.6, -0.7, 0.56, -24)):
        pillow = game_thing(f"models/bounce/{name}.glb", "Body")
        pillow.rotation_mode = "XYZ"
        pillow.rotation_euler = (pillow.rotation_euler.x, pillow.rotation_euler.y, math.radians(turn))
        pillow.scale = (size,) * 3
        pillow.location = (x, FRONT - (0.2 if size > 0.8 else 0), z)
    baby((0, FRONT - 0.06, 0.2), 0.84, "laugh")


@on_pad("sky")
def space_racer():
    """The baby in its toy ship."""
    ship = game_thing("models/space/ships.glb", "rocket")
    ship.rotation_mode = "XYZ"
    ship.rotation_euler = (ship.rotation_euler.x, 0, math.radians(232))
    pilot = whole_baby(LAUGH, SITTING, WAVE_R, at=(0, 0, -0.4), size=1.3, turn=-20)
    at_front(ship, *pilot, at=(-0.03, FRONT - 0.7, -0.1), scale=0.258, turn=(0, -14, 0))
    for x, z, size in ((-0.62, 0.52, 0.15), (0.62, 0.56, 0.11), (0.64, -0.56, 0.13)):
        sparkle(x, z, size, "yellow")


@on_pad("pink")
def colour_blocks():
    """Three in a row, and one who is glad about it."""
    for name, x, z in (("yellow", -0.55, -0.46), ("yellow", 0, -0.46), ("yellow", 0.55, -0.46), ("blue", 0.55, 0.09)):
        at_front(placed(name, 0, 0), at=(x, FRONT + 0.08, z), scale=0.55)
    at_front(builder((0, 0, 0), 0.74, "#5CCBF4", "laugh", -4), at=(-0.27, FRONT - 0.02, -0.2))


@on_pad("blue")
def road():
    for i in range(5):
        box("white", (0.2, 0.08, 0.52), ((i - 2) * 0.32, FRONT + 0.24, -0.5), (0, 8, 0), bevel=0.03)
    baby((-0.22, FRONT - 0.02, 0.17), 0.88, "smile")
    car((0.3, FRONT - 0.3, -0.76), 0.86, "yellow", (0, 0, -12))


@on_pad("green")
def colour_friends():
    big = star("yellow", 0.56, 0.4, (-0.24, FRONT, 0.24))
    face(big, (-0.24, 0.28), 0.5, "laugh", cheeks=False)
    other = heart("pink", 0.44, 0.36, (0.38, FRONT - 0.14, -0.34))
    face(other, (0.38, -0.26), 0.46, "smile", cheeks=False)
    third = plate("sky", rectangle(0.5, 0.5, 0.12), 0.32, 0.12, at=(-0.42, FRONT - 0.1, -0.5), turn=(0, -8, 0))
    face(third, (-0.42, -0.44), 0.38, "smile", cheeks=False)


@on_pad("orange")
def sliding_puzzle():
    """The middle of the game's first picture in eight tiles, one of them on its way into the gap."""
    step, shown = 0.51, 0.165  # a tile's size, and its part of the picture
    plate("#7A4526", rectangle(1.64, 1.64, 0.14), 0.1, at=(0, FRONT + 0.2, -0.05))
    for column in (-1, 0, 1):
        for row in (-1, 0, 1):
            if (column, row) == (1, -1):
                continue
            slid = 0.13 if (column, row) == (1, 0) else 0
            piece = printed("pictures/sliding/farm.webp", (0.5 + column * shown, 0.545 + row * shown), shown / step)
            box(piece, (step - 0.02, 0.16, step - 0.02), (column * step, FRONT + 0.1, row * step - 0.05 - slid), bevel=0.045)


@on_pad("violet")
def saucers():
    tap_toys(taptoys.saucer, "orange", "green", "yellow")


@on_pad("mint")
def darts():
    """The clown before his wheel, and a dart on its way to the target beside him."""
    disc("yellow", 0.78, 0.2, (0, FRONT + 0.2, 0.04))
    disc("sky", 0.68, 0.24, (0, FRONT + 0.2, 0.04))
    rim = on_circle(48, 0.67, start=90 - 22.5 / 2)
    for i in range(0, 48, 6):
        plate("cream", [(0, 0), *rim[i:i + 4]], 0.04, 0.005, at=(0, FRONT + 0.07, 0.04))
    at_front(game_thing("models/darts/booth.glb", "target"), at=(0.56, FRONT - 0.1, -0.5), scale=0.4)
    clown = game_thing("models/darts/clown.glb", "clown")
    worn = {"suit": "#7B4DDB", "sleeve_left": "#7B4DDB", "sleeve_right": "#7B4DDB", "hair": "#FF8C1A"}
    for part in clown.children_recursive:
        if part.name.startswith(("face_", "hat_")) and part.name != "hat_bowler":
            bpy.data.objects.remove(part)
        elif part.name in worn:
            iced(part, worn[part.name])
    at_front(clown, at=(-0.04, FRONT - 0.2, -0.12), scale=0.46)
    at_front(game_thing("models/darts/booth.glb", "dart_red"), at=(0.5, FRONT - 0.5, -0.36), turn=(-50, 0, 30), scale=0.72)


@on_pad("yellow")
def rotator():
    for i in range(10):
        plate(("peach", "white")[i % 2], turned(moved(circle(0.15, squash=1.6), 0, 0.5), 36 * i), 0.1, 0.05, at=(0, FRONT + 0.06 * (i % 2), 0))
    for x, z in on_circle(5, 0.66):
        tube("white", [(x * 0.3, FRONT - 0.06, z * 0.3), (x, FRONT - 0.06, z)], 0.03, soft=False)
        ball("pink", 0.15, (x, FRONT - 0.1, z))
    head = ball("pink", 0.35, (0, FRONT - 0.06, 0), squash=(1, 0.6, 1))
    face(head, at=(0, 0.05), size=0.52, mood="laugh")


@on_pad("yellow")
def chatter():
    tap_toys(taptoys.chatter, "blue", "green", "pink")


@on_pad("blue")
def space_shooter():
    """The baby's rocket, and a biscuit that has seen it."""
    toys = "models/shooter/toys.glb"
    for part in iced(game_thing(toys, "cookie"), "#F2BC7A"), game_thing(toys, "cookie_face"):
        at_front(part, at=(0.5, FRONT + 0.1, 0.48), turn=(0, -10, 0), scale=0.42)
    at_front(game_thing(toys, "rocket"), at=(-0.16, FRONT - 0.1, -0.16), turn=(0, 26, 0), scale=0.7)
    ring("yellow", 0.34, 0.07, (-0.15, FRONT - 0.5, -0.15))
    disc("sky", 0.34, 0.06, (-0.15, FRONT - 0.47, -0.15))
    baby((-0.15, FRONT - 0.6, -0.17), 0.48, "laugh")


@on_pad("pink")
def sound_board():
    horn = lathe("yellow", [(0.1, -0.5), (0.1, -0.1), (0.14, 0.12), (0.26, 0.32), (0.42, 0.42), (0.44, 0.46), (0.4, 0.47), (0.24, 0.36), (0, 0.3)], (0.08, FRONT, 0), (0, 62, 0))
    ball("ink", 0.24, (-0.5, FRONT, -0.26), squash=(1.15, 1, 1), turn=(0, -28, 0))
    for radius in (0.2, 0.38):
        plate("white", stroke(arc(radius, -14, 72, 0.42, 0.18), 0.1), 0.14, at=(0, FRONT, 0))


run()
