"""What the colour-block puzzle is played with: content/pictures/colourblocks."""
import math
import sys
from pathlib import Path

from PIL import Image, ImageDraw, ImageFilter

sys.path.insert(0, str(Path(__file__).parents[1]))
from toybox import *
from toybox.flat import front

from colourblocks.toys import COLOURS, SPECIALS, block, figure, pile

FOLDER = "pictures/colourblocks"


def one(name, mood="smile", ending=""):
    def make():
        block(name, mood)
        front(1)
        shoot(f"{FOLDER}/{name}{ending}.png", 160)
    return recipe(make, name=name + ending)


for kind in (*COLOURS, *SPECIALS):
    one(kind)
for kind in COLOURS:
    one(kind, "laugh", "_laugh")
    one(kind, "oh", "_oh")


# Buttons: a picture of what happens to the piece.

on_pad = pads("colourblocks", corners=0.98, pale=0.04)


def arrow(angle):
    shape = stroke([(0.44, 0), (-0.3, 0)], 0.42) | soft([(-0.06, 0.62), (-0.72, 0), (-0.06, -0.62)], 0.12)
    plate("white", turned(soft(shape, 0.04), angle), 0.3, 0.13, at=(0, FRONT + 0.14, 0))


@on_pad("blue")
def left():
    arrow(0)


@on_pad("blue")
def right():
    arrow(180)


@on_pad("blue")
def down():
    arrow(90)


@on_pad("green")
def rotate():
    """The piece in the middle of an arrow that goes round."""
    for z in (-0.31, 0, 0.31):
        box("white", (0.29, 0.2, 0.29), (0, FRONT + 0.1, z), bevel=0.07)
    for start in (20, 200):
        ring_part = stroke(arc(0.62, start + 115, start), 0.2)
        x, z = 0.62 * math.cos(math.radians(start)), 0.62 * math.sin(math.radians(start))
        head = turned(moved(soft([(-0.27, 0.06), (0.27, 0.06), (0, -0.3)], 0.04), x, z), start, x, z)
        plate("white", soft(ring_part | head, 0.02), 0.2, 0.07, at=(0, FRONT + 0.14, 0))


@on_pad("violet")
def colours():
    """Three colours that go one place along."""
    for i, name in enumerate(("red", "yellow", "blue")):
        box(COLOURS[name], (0.5, 0.3, 0.5), ((i - 1) * 0.53, FRONT + 0.06, -0.2), bevel=0.12)
    for x in (-0.29, 0.25):
        bow = stroke(arc(0.21, 165, 10, x, 0.26, steps=14), 0.13) | soft([(x + 0.03, 0.33), (x + 0.41, 0.33), (x + 0.22, 0.1)], 0.02)
        plate("white", soft(bow, 0.01), 0.16, 0.05, at=(0, FRONT + 0.12, 0))


# The well: a frame that keeps its corners however high it stands, and one of the hollows of its back, which the game repeats and colours.

EDGE = 0.5  # cells, from the frame's outside to its inside


def corners_of(picture, size):
    """Moves them together: the game stretches what is between them."""
    small, far = Image.new("RGBA", (2 * size, 2 * size)), picture.width - size
    for x in (0, 1):
        for z in (0, 1):
            small.paste(picture.crop((x * far, z * far, x * far + size, z * far + size)), (x * size, z * size))
    return small


@recipe
def well():
    """Six cells large, with half a cell for its shadow around; the frame throws one into the well, too."""
    outside, inside = rectangle(6, 6, 0.85), rectangle(6 - 2 * EDGE, 6 - 2 * EDGE, 0.3)
    plate("cream", outside - inside.buffer(0.1), 0.7, 0.17)
    plate("#FF9A62", inside.buffer(0.17) - inside, 0.5, 0.06, at=(0, -0.16, 0))
    for i, (x, z) in enumerate(((-1, 1), (1, 1), (1, -1), (-1, -1))):
        ball(("pink", "yellow", "green", "blue")[i], 0.19, (x * 2.6, -0.36, z * 2.6), squash=(1, 0.6, 1))
    front(7)
    file = shoot(f"{FOLDER}/well.png", 560, colours=0)
    picture = Image.open(file).convert("RGBA")
    shade = Image.new("L", picture.size)
    shade.paste(picture.getchannel("A").point(lambda a: a * 0.42), (6, 14))
    below = Image.new("RGBA", picture.size, "#2A1A4A")
    below.putalpha(shade.filter(ImageFilter.GaussianBlur(11)))
    save(corners_of(Image.alpha_composite(below, picture), 128), f"{FOLDER}/well.webp")


@recipe
def hollow():
    holes = rectangle(5, 5)
    for x in range(-2, 3):
        for z in range(-2, 3):
            holes = holes - rectangle(0.9, 0.9, 0.2, x, z)
    plate("#F4F4FA", holes, 0.08, 0.035)
    box("#E8E8F2", (6, 0.1, 6), (0, 0.08, 0))
    front(1)
    shoot(f"{FOLDER}/hollow.webp", 128, ground="#E8E8F2")


@recipe
def gate():
    """Where the pieces come in: a niche in the frame, three cells wide and open below. Its lower edge is the frame's inner one."""
    hole = outline([(-1.53, -0.1), (1.53, -0.1), (1.53, 1.1), (-1.53, 1.1)])
    plate("#4B3BA8", hole.buffer(0.05), 0.1, at=(0, 0.3, 0))
    plate("yellow", rectangle(4.9, 1.45, 0.5, 0, 0.725) - hole.buffer(0.02), 0.6, 0.15)
    front(5.2, 0, 0.8)
    shoot(f"{FOLDER}/gate.webp", 416, 128)


@recipe
def awning():
    """Hangs before the gate: the pieces come out from under it."""
    for x in range(-2, 3):
        flap = rectangle(0.68, 0.72, 0.3, 0.68 * x, 0) | rectangle(0.68, 0.4, 0.1, 0.68 * x, 0.16)
        plate("white" if x % 2 else "pink", flap, 0.3, 0.1)
    front(3.6)
    shoot(f"{FOLDER}/awning.webp", 288, 64)


for mood, colour in (("smile", "green"), ("oh", "#FF6A3D")):
    @recipe(name=f"lamp_{mood}")
    def _(mood=mood, colour=colour):
        """One stands on each side of the way in, and sees the blocks come near."""
        ring("cream", 0.46, 0.09, (0, 0.1, 0))
        lamp = ball(colour, 0.44, squash=(1, 0.5, 1))
        face(lamp, (0, 0.06), 0.78, mood, look=(0, -0.5))
        front(1.12)
        shoot(f"{FOLDER}/lamp_{mood}.webp", 112)


@recipe
def cloud():
    for x, z in ((-1.5, 0), (-0.5, 0), (0.5, 0), (1.5, 0), (-0.5, 1), (0.5, 1)):
        box("white", (0.98, 0.7, 0.98), (x, 0, z - 0.5), bevel=0.26)
    front(4.1)
    shoot(f"{FOLDER}/cloud.webp", 328, 168)


# What flies through the sky of the places: without faces, for these are in the well.

def butterfly():
    wings = [ball(colour, radius, (side * x, 0, z), squash=(1, 0.3, 1)) for side in (-1, 1)
             for colour, radius, x, z in (("pink", 0.2, 0.2, 0.1), ("orange", 0.14, 0.16, -0.16))]
    spots = [ball("cream", 0.07, (side * 0.22, -0.07, 0.11), squash=(1, 0.3, 1)) for side in (-1, 1)]
    return group(*wings, *spots, pill("violet", 0.46, 0.055, (0, -0.05, 0), (0, 90, 0)))


def gull():
    wings = stroke(arc(0.25, 165, 25, -0.21, -0.1), 0.12) | stroke(arc(0.25, 155, 15, 0.21, -0.1), 0.12)
    return group(plate("white", soft(wings, 0.02), 0.12, 0.05), ball("white", 0.12, (0, -0.03, -0.02), squash=(1, 0.8, 0.8)),
                 cone("orange", 0.045, 0.015, 0.12, (0.15, -0.05, -0.03), (0, 90, 0), bevel=0.01))


def kite():
    fields = ((-0.27, 0.33, "red"), (0.27, 0.33, "yellow"), (-0.27, -0.33, "blue"), (0.27, -0.33, "green"))
    tail = [ball(("pink", "yellow", "blue")[i], 0.04, (0.03 * (-1) ** i, 0, -0.24 - 0.07 * i)) for i in range(3)]
    return group(*(plate(colour, [(0, 0.12), (x, 0.12), (0, 0.12 + z)], 0.06, 0.01) for x, z, colour in fields), *tail)


def airship():
    stripes = [ball(colour, 0.3, (0, -0.02 * i, 0.12), squash=(wide, 1, 1.08)) for i, (colour, wide) in enumerate((("pink", 1), ("cream", 0.7), ("pink", 0.36)))]
    ropes = [tube("wood", [(x, 0, -0.14), (0.6 * x, 0, -0.32)], 0.012) for x in (-0.14, 0.14)]
    return group(*stripes, *ropes, box("wood", (0.2, 0.2, 0.13), (0, 0, -0.37), bevel=0.04))


def comet():
    tail = [tube(mix("yellow", "white", 0.5), [(-0.05, 0.05, z), (-0.45 + abs(z), 0.05, z)], 0.035) for z in (-0.13, 0, 0.13)]
    return group(*tail, star("yellow", 0.27, 0.14, (0.14, 0, 0), (0, 12, 0)))


def aeroplane():
    body = ball("red", 0.2, (0, 0, 0), squash=(2, 0.9, 0.9))
    return group(body, ball("#BFE6F5", 0.11, (0.08, -0.02, 0.14)), plate("yellow", rectangle(0.2, 0.3, 0.08, -0.02, -0.08), 0.5, 0.05, at=(0, -0.2, 0)),
                 plate("yellow", rectangle(0.13, 0.24, 0.05, -0.36, 0.14), 0.08, 0.03), box("cream", (0.05, 0.06, 0.42), (0.42, -0.02, 0), bevel=0.02))


@recipe
def flyers():
    for i, build in enumerate((butterfly, gull, kite, airship, comet, aeroplane)):
        group(build(), at=(i - 2.5, 0, 0), scale=0.96)
    front(6)
    shoot(f"{FOLDER}/flyers.webp", 600, 100)


@recipe
def shade():
    """Of a block, on the well's back."""
    picture = Image.new("L", (64, 64))
    ImageDraw.Draw(picture).rounded_rectangle((13, 13, 50, 50), 8, fill=190)
    below = Image.new("RGBA", picture.size, "#1E1240")
    below.putalpha(picture.filter(ImageFilter.GaussianBlur(5)))
    save(below, f"{FOLDER}/shade.png")


# Somebody who watches, and three who join and cheer.

for mood in ("smile", "laugh", "oh", "sleepy"):
    @recipe(name=f"friend_{mood}")
    def _(mood=mood):
        figure((0, 0, -0.55), 1, "#5CCBF4", mood, look=(0.9, -0.3))  # at the well
        icon_camera(1.5, (0, 0, 0.02), lift=0.1)
        shoot(f"{FOLDER}/friend_{mood}.png", 300)


for colour in ("pink", "orange", "yellow"):
    @recipe(name=f"cheer_{colour}")
    def _(colour=colour):
        figure((0, 0, -0.55), 1, colour, "laugh")
        icon_camera(1.5, (0, 0, 0.02), lift=0.1)
        shoot(f"{FOLDER}/cheer_{colour}.png", 240)


@recipe
def stand():
    """They have a stage of their own."""
    cone("lilac", 2.3, 2.3, 0.6, (0, 0, 0.3), bevel=0.14, detail=96)
    cone("#E4D0B4", 2.05, 2.05, 0.1, (0, 0, 0.62), bevel=0.04, detail=96)
    for i in range(20):
        a = math.tau * i / 20
        ball(("pink", "yellow", "green", "blue")[i % 4], 0.15, (2.28 * math.sin(a), -2.28 * math.cos(a), 0.28))
    icon_camera(5.05, (0, 0, 0.26), lift=0.24)
    picture = Image.open(shoot(f"{FOLDER}/stand.webp", 480, 160)).convert("RGBA")
    below, above = (Image.new("RGBA", (480, 190), "#2A1A4A") for _ in range(2))
    for shade, place, dark in ((below, (22, 70, 458, 178), 90), (above, (160, 22, 320, 72), 70)):  # on the ground, and of who stands there
        mask = Image.new("L", shade.size)
        ImageDraw.Draw(mask).ellipse(place, fill=dark)
        shade.putalpha(mask.filter(ImageFilter.GaussianBlur(8)))
    below.alpha_composite(picture)
    save(Image.alpha_composite(below, above), f"{FOLDER}/stand.webp")


@recipe
def title():
    pile((0, 0.3, 0), 0.78, "rybgm", "lorb ", "ymg  ", "b r  ")
    figure((0.95, 0.2, 1.56), 1.0, "pink", "laugh", 6)
    figure((-1.95, -0.75, 0), 0.86, "yellow", "smile", -4)
    figure((1.75, -0.8, 0), 0.8, "green", "wink", 5)
    icon_camera(5.3, (0, 0, 1.5), lift=0.1)
    shoot(f"{FOLDER}/title.png", 800, 640, scale=1.25)


# What flies up where a block goes. The game tints it.

@recipe
def bit():
    box("white", (0.8, 0.8, 0.8), turn=(20, 15, 20), bevel=0.2)
    icon_camera(1.2)
    shoot(f"{FOLDER}/bit.png", 64)


@recipe
def bolt():
    plate("white", soft([(0.12, 0.5), (-0.3, -0.05), (-0.04, -0.05), (-0.15, -0.5), (0.3, 0.1), (0.04, 0.1)], 0.03), 0.2)
    icon_camera(1.1)
    shoot(f"{FOLDER}/bolt.png", 64)


@recipe
def puff():
    blob("white", [(0, 0, 0, 0.34), (-0.24, 0, -0.06, 0.22), (0.24, 0, -0.04, 0.24), (0.04, 0, 0.22, 0.22)])
    icon_camera(1.1)
    shoot(f"{FOLDER}/puff.png", 96)


@recipe
def flake():
    for lean in (0, 60, 120):
        pill("white", 0.96, 0.075, turn=(0, lean, 0))
        for side in (-1, 1):
            a = math.radians(lean)
            ball("white", 0.09, (side * 0.3 * math.cos(a), -0.04, -side * 0.3 * math.sin(a)))
    icon_camera(1.1)
    shoot(f"{FOLDER}/flake.png", 64)


@recipe
def digits():
    """For numbers that are put together from pictures."""
    for i in range(10):
        text("yellow", str(i), 1.0, 0.3, at=(i - 4.5, 0, 0))
    front(10)
    shoot(f"{FOLDER}/digits.png", 640, 64)


run()
