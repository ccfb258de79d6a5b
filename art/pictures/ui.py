"""Buttons, signs and the plain vinyl parts of the interface: content/pictures/ui."""
import math
import sys
from pathlib import Path

sys.path.insert(0, str(Path(__file__).parents[1]))
from shapely.ops import unary_union
from toybox import *

BUTTONS = ("blue", "pink", "green", "orange", "yellow", "violet", "red", "cream", "grey")


def button(colour):
    """The thick round seat of every icon: a rim around a shallow dish. Signs lie on y = -0.2."""
    disc(colour, 1, 0.5, bevel=0.2)
    plate(mix(colour, "white", 0.05), circle(0.84), 0.1, at=(0, -0.22, 0))


def sign(shape, colour="white", depth=0.3, y=-0.36):
    return plate(colour, soft(shape, 0.02), depth, 0.11, at=(0, y, 0))


# As wide as the largest place in which the game draws them.
LARGE = {"play": 448, "replay": 360, "next": 320}


def seen(name):
    """From a little below, so that the lower edge tells how thick the vinyl is."""
    icon_camera(2.12, (0, 0, -0.04), lift=-0.2)
    size = LARGE.get(name, 256)
    shoot(f"pictures/ui/{name}.{'webp' if size > 256 else 'png'}", size)


# Signs as outlines within a circle of radius 0.6.

def house():
    body = rectangle(0.7, 0.62, 0.08, z=-0.22)
    roof = soft([(-0.66, 0.02), (0, 0.62), (0.66, 0.02)], 0.06)
    return (body | roof | rectangle(0.2, 0.34, 0.06, 0.3, 0.32)) - rectangle(0.24, 0.4, 0.11, z=-0.36)


def chevron(side):
    return stroke([(-side * 0.17, 0.38), (side * 0.22, 0), (-side * 0.17, -0.38)], 0.27)


def arrow(side):
    return stroke([(side * 0.48, 0), (-side * 0.4, 0)], 0.26) | stroke([(-side * 0.06, 0.38), (-side * 0.45, 0), (-side * 0.06, -0.38)], 0.26)


def triangle():
    return soft([(-0.36, 0.54), (0.6, 0), (-0.36, -0.54)], 0.12)


def round_arrow():
    head = soft([(0.12, 0.74), (0.12, 0.14), (0.58, 0.42)], 0.05)
    return stroke(arc(0.42, 90, 385), 0.2) - rectangle(0.5, 0.5, x=0.35, z=0.48) | moved(head, -0.05, -0.02)


def speaker(x=0.0):
    return moved(rectangle(0.3, 0.36, 0.06, -0.42) | soft([(-0.5, 0.12), (-0.08, 0.5), (-0.08, -0.5), (-0.5, -0.12)], 0.05), x)


def waves():
    return stroke(arc(0.26, -48, 48, 0), 0.13) | stroke(arc(0.52, -48, 48, 0), 0.13)


def cross(x=0.0, reach=0.34, width=0.26):
    return stroke([(x - reach, reach), (x + reach, -reach)], width) | stroke([(x - reach, -reach), (x + reach, reach)], width)


def notes():
    heads = turned(circle(0.19, -0.33, -0.36, 0.82), 18, -0.33, -0.36) | turned(circle(0.19, 0.31, -0.26, 0.82), 18, 0.31, -0.26)
    return heads | stroke([(-0.2, -0.34), (-0.2, 0.4)], 0.12) | stroke([(0.44, -0.24), (0.44, 0.5)], 0.12) | stroke([(-0.17, 0.36), (0.41, 0.46)], 0.24)


def gear():
    teeth = circle(0.42)
    for i in range(8):
        teeth |= turned(rectangle(0.24, 0.32, 0.06, z=0.46), i * 45)
    return teeth - circle(0.19)


def tick():
    return stroke([(-0.42, -0.02), (-0.12, -0.34), (0.42, 0.34)], 0.28)


def door():
    return rectangle(0.66, 1.08, 0.12, -0.14) - rectangle(0.4, 0.84, 0.06, -0.14)


def moon():
    return soft(circle(0.56, -0.04, -0.02) - circle(0.46, 0.24, 0.16), 0.04) | moved(star_outline(0.2), 0.3, 0.2)


def levels():
    return unary_union([rectangle(0.42, 0.42, 0.11, x, z) for x in (-0.26, 0.26) for z in (-0.26, 0.26)])


SIGNS = {
    "bedtime": ("blue", moon), "levels": ("orange", levels),
    "home": ("blue", house), "back": ("orange", lambda: arrow(1)), "next": ("green", lambda: chevron(1)),
    "previous": ("green", lambda: chevron(-1)), "play": ("green", triangle),
    "pause": ("violet", lambda: stroke([(-0.23, 0.33), (-0.23, -0.33)], 0.27) | stroke([(0.23, 0.33), (0.23, -0.33)], 0.27)),
    "replay": ("orange", round_arrow), "sound": ("violet", lambda: speaker(-0.06) | moved(waves(), 0.08)),
    "sound_off": ("grey", lambda: speaker(-0.06) | cross(0.36, 0.19, 0.14)), "music": ("pink", notes), "music_off": ("grey", notes),
    "next_track": ("blue", lambda: moved(notes(), -0.17) | stroke([(0.33, 0.2), (0.5, 0), (0.33, -0.2)], 0.13)),
    "settings": ("blue", gear), "close": ("red", cross), "tick": ("green", tick),
}

for name, (colour, shape) in SIGNS.items():
    @recipe(name=name)
    def _(name=name, colour=colour, shape=shape):
        button(colour)
        sign(shape())
        if name == "music_off":
            plate("red", stroke([(-0.55, -0.5), (0.55, 0.5)], 0.17), 0.2, at=(0, -0.62, 0))
        seen(name)


# Signs that are little toys.

@recipe
def star_full():
    star("yellow", 1.0, 0.6)
    seen("star")


@recipe
def star_empty():
    shape = star_outline(1.0)
    tube("#A9C7DB", [(x, 0, z) for x, z in shape.buffer(-0.09).exterior.coords[:-1]], 0.09, closed=True)
    plate("#CFE4EF", shape.buffer(-0.09), 0.1)
    seen("star_empty")


@recipe
def lock():
    tube("grey", [(-0.38, 0, 0.1), (-0.38, 0, 0.42), (0, 0, 0.78), (0.38, 0, 0.42), (0.38, 0, 0.1)], 0.12)
    plate("yellow", rectangle(1.36, 1.06, 0.3, z=-0.34), 0.6, 0.22)
    plate("ink", soft(circle(0.15, z=-0.25) | soft([(-0.1, -0.25), (0.1, -0.25), (0.15, -0.62), (-0.15, -0.62)], 0.03), 0.01), 0.1, at=(0, -0.3, 0))
    seen("lock")


@recipe
def hand():
    """Points up to the left; its finger tip is the spot that it taps."""
    palm = blob("skin", [(0.02, 0, -0.22, 0.36), (0.24, 0, -0.2, 0.35), (0.13, 0, -0.42, 0.34)], fine=0.045)
    finger = tube("skin", [(-0.12, -0.05, -0.1), (-0.16, -0.1, 0.4), (-0.16, -0.1, 0.68)], 0.185)
    fists = [tube("skin", [(x, -0.12, 0.1 - i * 0.04), (x + 0.01, -0.37, -0.02 - i * 0.04), (x, -0.34, -0.2 - i * 0.04)], 0.15 - i * 0.008)
             for i, x in enumerate((0.17, 0.43, 0.64))]
    thumb = tube("skin", [(-0.24, -0.1, -0.42), (-0.42, -0.3, -0.16), (-0.2, -0.44, -0.04)], 0.145)
    sleeve = cone("blue", 0.4, 0.34, 0.3, (0.13, 0, -0.88), bevel=0.08)
    cuff = ring("white", 0.31, 0.12, (0.13, 0, -0.7), (90, 0, 0))
    group(palm, finger, *fists, thumb, sleeve, cuff, turn=(0, -16, 0), at=(0.02, 0, 0.06))
    seen("hand")


@recipe
def mouse():
    """Of a computer; the button to press is the coloured one."""
    body = circle(0.56, z=0.1) | rectangle(1.12, 0.46, z=-0.13) | circle(0.56, z=-0.36)
    gap = stroke([(0, 1), (0, 0.02)], 0.07) | stroke([(-1, 0.02), (1, 0.02)], 0.07)
    pressed = body & rectangle(2, 2, x=-1.035, z=1.055)
    plate("white", body, 0.34)
    plate("yellow", soft(pressed - gap, 0.05), 0.2, at=(0, -0.2, 0))
    plate("cream", soft((body - gap) & rectangle(2, 2, x=1.035, z=1.055), 0.05), 0.2, at=(0, -0.16, 0))
    pill("blue", 0.36, 0.1, (0, -0.32, 0.3), (0, 90, 0))
    tube("blue", [(0, 0.05, 0.6), (0.02, 0.05, 0.82), (0.22, 0.05, 0.9), (0.4, 0.05, 1.0)], 0.055)
    seen("mouse")


@recipe
def actions():
    button("orange")
    baby((0, -0.55, -0.03), 1.28, "laugh", turn=(0, 8, 0))
    seen("actions")


@recipe
def dance():
    button("violet")
    ball("grey", 0.5, (0, -0.55, 0.06))
    colours = ("pink", "yellow", "sky", "white", "mint", "orange")
    for row in range(-2, 3):
        up = math.radians(row * 30)
        count = (9, 8, 6)[abs(row)]
        for i in range(count):
            a = math.radians(-80 + 160 * (i + 0.5) / count)
            box(colours[(i * 2 + row) % 6], (0.19, 0.05, 0.2), (0.5 * math.sin(a) * math.cos(up), -0.55 - 0.5 * math.cos(a) * math.cos(up), 0.06 + 0.5 * math.sin(up)),
                (math.degrees(-up), 0, math.degrees(a)), bevel=0.02, steps=3)
    tube("white", [(0, -0.5, 0.5), (0, -0.5, 0.8)], 0.05)
    for x, z, size in ((-0.6, 0.35, 0.17), (0.62, 0.3, 0.13), (0.55, -0.45, 0.17)):
        star("yellow", size, 0.12, (x, -0.5, z))
    seen("dance")


def shirt(colour="yellow", y=-0.4, size=1.0):
    shape = soft([(-0.24, 0.46), (-0.62, 0.3), (-0.72, -0.02), (-0.48, -0.1), (-0.4, 0.02), (-0.42, -0.56), (0.42, -0.56),
                  (0.4, 0.02), (0.48, -0.1), (0.72, -0.02), (0.62, 0.3), (0.24, 0.46)], 0.05) - circle(0.2, 0, 0.5)
    return plate(colour, moved(shape, size=size), 0.32, 0.14, at=(0, y, 0))


@recipe
def dress():
    button("pink")
    body = shirt("cream")
    stick(heart("pink", 0.22, 0.08, (0, 0, -0.08)), body)
    seen("dress")


@recipe
def mirror():
    """To see the whole baby."""
    button("violet")
    plate("yellow", circle(0.66, 0, 0.02, 0.98), 0.2, 0.08, at=(0, -0.3, 0))
    plate("#CDEFFB", circle(0.55, 0, 0.02, 0.98), 0.1, at=(0, -0.42, 0))
    baby((0, -0.55, 0.14), 0.78, "laugh")
    plate("blue", soft(rectangle(0.36, 0.4, 0.14, 0, -0.33) | stroke([(-0.26, -0.3), (0, -0.2), (0.26, -0.3)], 0.13), 0.03), 0.2, 0.08, at=(0, -0.5, 0))
    plate("white", stroke([(-0.38, 0.08), (-0.26, 0.32)], 0.07), 0.03, at=(0, -0.5, 0))
    seen("mirror")


@recipe
def clothes():
    button("blue")
    body = shirt("yellow")
    stick(star("orange", 0.25, 0.1, (0, 0, -0.08)), body)
    seen("clothes")


@recipe
def games():
    button("green")
    pad = plate("cream", soft(rectangle(1.2, 0.62, 0.3, z=0.04) | circle(0.28, -0.42, -0.2) | circle(0.28, 0.42, -0.2), 0.08), 0.4, 0.18, at=(0, -0.42, 0))
    plate("ink", rectangle(0.34, 0.12, 0.04, -0.32, 0.06) | rectangle(0.12, 0.34, 0.04, -0.32, 0.06), 0.1, at=(0, -0.64, 0))
    for x, z, colour in ((0.32, 0.18, "pink"), (0.44, 0.06, "yellow"), (0.2, 0.06, "blue"), (0.32, -0.06, "green")):
        ball(colour, 0.075, (x, -0.64, z))
    seen("games")


@recipe
def soundboard():
    button("yellow")
    lathe("red", [(0.1, -0.5), (0.1, -0.1), (0.14, 0.12), (0.26, 0.32), (0.42, 0.42), (0.44, 0.46), (0.4, 0.47), (0.24, 0.36), (0, 0.3)], (-0.02, -0.5, -0.04), (0, 62, 0))
    ball("ink", 0.24, (-0.56, -0.5, -0.3), squash=(1.15, 1, 1), turn=(0, -28, 0))
    for radius in (0.2, 0.38):
        plate("white", stroke(arc(radius, -18, 74, 0.42, 0.2), 0.1), 0.14, at=(0, -0.5, 0))
    seen("soundboard")


@recipe
def piano():
    button("violet")
    box("ink", (1.24, 0.2, 0.9), (0, -0.3, 0), bevel=0.09)
    for i in range(4):
        box("white", (0.26, 0.2, 0.74), ((i - 1.5) * 0.28, -0.42, -0.02), bevel=0.05)
    for i in (0, 1, 2):
        box("ink", (0.15, 0.2, 0.42), ((i - 1) * 0.28, -0.54, 0.16), bevel=0.04)
    seen("piano")


@recipe
def glasses():
    button("green")
    for side in (-1, 1):
        ring("pink", 0.27, 0.075, (side * 0.36, -0.45, 0))
        disc("#BFE9FF", 0.26, 0.06, (side * 0.36, -0.42, 0))
        plate("white", stroke([(side * 0.36 - 0.1, 0.0), (side * 0.36 + 0.02, 0.12)], 0.05), 0.03, at=(0, -0.46, 0))
        tube("pink", [(side * 0.62, -0.42, 0.06), (side * 0.74, -0.2, 0.12)], 0.06)
    tube("pink", [(-0.12, -0.45, 0.05), (0, -0.47, 0.11), (0.12, -0.45, 0.05)], 0.06)
    seen("glasses")


@recipe
def hat():
    button("orange")
    dome = lathe("blue", [(0.5, -0.2), (0.53, -0.1), (0.5, 0.14), (0.38, 0.38), (0.2, 0.5), (0, 0.54)], detail=64)
    seams = [tube("sky", [(0.53 * math.cos(t) * math.sin(a), -0.53 * math.cos(t) * math.cos(a), -0.12 + 0.66 * math.sin(t)) for t in (i * 0.16 for i in range(10))], 0.018) for a in (-0.75, 0.75)]
    brim = plate("yellow", soft(circle(0.6, 0, 0, 0.82) - rectangle(1.4, 0.7, 0, 0, 0.42), 0.05), 0.1, 0.05, (0, -0.42, -0.2), (-62, 0, 0))
    badge = star("yellow", 0.16, 0.1, (0, -0.54, 0.1), (-14, 0, 0))
    group(dome, *seams, brim, badge, ball("yellow", 0.07, (0, 0, 0.54)), at=(0, -0.5, -0.06), turn=(0, -10, 0))
    seen("hat")


@recipe
def skin():
    button("cream")
    for x, z, colour in ((-0.34, 0.2, "#FFD9B8"), (0.34, 0.2, "#C98A5B"), (0, -0.3, "#7D4A2D")):
        head = ball(colour, 0.34, (x, -0.45, z), squash=(1, 0.6, 0.95))
        face(head, (x, z + 0.04), 0.52, "smile")
    seen("skin")


@recipe
def eyes():
    button("sky")
    for side in (-1, 1):
        ball("white", 0.33, (side * 0.35, -0.35, 0), squash=(1, 0.6, 1.25))
        colour = "green" if side < 0 else "blue"
        ball(glossy(colour), 0.21, (side * 0.33, -0.5, -0.02), squash=(1, 0.4, 1.15))
        ball(glossy(), 0.12, (side * 0.33, -0.565, -0.02), squash=(1, 0.3, 1.15))
        ball(glow("white"), 0.06, (side * 0.33 + 0.08, -0.6, 0.1), squash=(1, 0.3, 1.15))
    seen("eyes")


@recipe
def heart_sign():
    heart("pink", 0.96, 0.6)
    seen("heart")


@recipe
def microphone():
    button("pink")
    group(ball("grey", 0.3, (0, 0, 0.32)), ring("yellow", 0.27, 0.06, (0, 0, 0.16), (90, 0, 0)),
          cone("blue", 0.14, 0.22, 0.72, (0, 0, -0.26)), at=(0, -0.5, 0), turn=(0, 28, 0))
    seen("microphone")


@recipe
def leave():
    button("red")
    plate("cream", rectangle(0.72, 1.1, 0.1, -0.14), 0.16, at=(0, -0.3, 0))
    plate("brown", rectangle(0.54, 0.94, 0.05, -0.14), 0.12, at=(0, -0.34, 0))
    plate("orange", soft([(-0.4, 0.46), (-0.02, 0.34), (-0.02, -0.6), (-0.4, -0.48)], 0.03), 0.12, at=(0, -0.5, 0))
    ball("yellow", 0.05, (-0.1, -0.6, -0.08))
    plate("white", stroke([(0.1, 0), (0.66, 0)], 0.17) | stroke([(0.44, 0.22), (0.68, 0), (0.44, -0.22)], 0.17), 0.2, at=(0, -0.6, 0))
    seen("leave")


# Plain parts. Panels and pills stretch in their middle: cut them in nine, corners as wide as half the height.

def part(name, width, height, units):
    """A flat view whose picture is exactly `units` wide. Its outlines are drawn exactly, for the game stretches it."""
    camera((0, -10, -2), (0, 0, 0), width=units)
    shoot(f"pictures/ui/{name}.png", width, height, samples=24, scale=1.5)


for colour in BUTTONS:
    @recipe(name=f"round_{colour}")
    def _(colour=colour):
        button(colour)
        seen(f"round_{colour}")

    @recipe(name=f"pill_{colour}")
    def _(colour=colour):
        plate(colour, rectangle(2.9, 1.3, 0.62), 0.5, 0.2)
        plate(mix(colour, "white", 0.05), rectangle(2.6, 1.0, 0.5), 0.1, at=(0, -0.22, 0))
        part(f"pill_{colour}", 256, 128, 3)


@recipe
def panel():
    plate("cream", rectangle(3.8, 3.8, 0.6), 0.5, 0.2)
    part("panel", 256, 256, 4)


for colour, ground in (("blue", "cream"), ("orange", "#FFE3A3")):
    @recipe(name=f"panel_{colour}")
    def _(colour=colour, ground=ground):
        plate(colour, rectangle(3.8, 3.8, 0.6), 0.5, 0.2)
        plate(ground, rectangle(3.36, 3.36, 0.42), 0.12, at=(0, -0.24, 0))
        part(f"panel_{colour}", 256, 256, 4)


@recipe
def bar_frame():
    shape = rectangle(7.8, 1.1, 0.55)
    plate("cream", shape - shape.buffer(-0.2), 0.5, 0.1)
    plate("#8FB9CF", shape.buffer(-0.1), 0.2, at=(0, 0.1, 0))
    part("bar_frame", 512, 80, 8)


@recipe
def bar_fill():
    plate("yellow", rectangle(7.3, 0.64, 0.32), 0.4, 0.2)
    part("bar_fill", 480, 48, 7.5)


@recipe
def slider_track():
    plate("#8FB9CF", rectangle(7.8, 0.6, 0.3), 0.3, 0.1)
    part("slider_track", 512, 48, 8)


@recipe
def slider_knob():
    disc("pink", 1, 0.6, bevel=0.25)
    disc("white", 0.4, 0.2, (0, -0.3, 0))
    part("slider_knob", 150, 150, 2.2)


@recipe
def spinner():
    """Twelve beads that grow around the ring: turned by 30 degrees at a time it seems to run."""
    colours = ("pink", "orange", "yellow", "green", "blue", "violet")
    for i in range(12):
        a = math.radians(90 - i * 30)
        ball(colours[i // 2], 0.09 + 0.011 * i, (0.78 * math.cos(a), 0, 0.78 * math.sin(a)))
    part("spinner", 192, 192, 2.1)


run()
