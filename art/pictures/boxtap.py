"""The box game: boxes and all that falls between them (content/models/boxtap), and its buttons (content/pictures/boxtap)."""
import math
import sys
from pathlib import Path

import bpy

sys.path.insert(0, str(Path(__file__).parents[1]))
from taptoys.boxes import SHAPES, VINYL, outline_of, slabbed, small
from toybox import *
from toybox.little import brow, little_eye, little_face, oval, patch

# Boxes come in crowds: a hundred and fifty of them must stay light.
sys.modules["toybox.outline"].STEPS = 4

MOODS = ("smile", "blink", "laugh", "oh", "cheeky", "sad")


# What makes each face somebody.

def teeth(x, z, size, mood):
    return [patch("white", [(x - 0.05 * size, z - 0.23 * size), (x - 0.045 * size, z - 0.31 * size), (x + 0.045 * size, z - 0.31 * size), (x + 0.05 * size, z - 0.23 * size)], 0.03 * size)] if mood in ("smile", "blink", "laugh") else []


def lashes(x, z, size, mood):
    return [turned_brow("ink", x + s * (0.235 + dx) * size, z + dz * size, 0.05 * size, s * lean, 0.017 * size) for s in (-1, 1) for dx, dz, lean in ((0.15, 0.13, 35), (0.175, 0.06, 12))]


def brows(x, z, size, mood):
    lean = {"sad": -22, "cheeky": 18}.get(mood, 0)
    return [turned_brow("ink", x + s * 0.235 * size, z + 0.27 * size, 0.09 * size, -s * lean, 0.026 * size, 0.04 * size) for s in (-1, 1)]


def whiskers(x, z, size, mood):
    return [turned_brow("white", x + s * 0.5 * size, z - dz * size, 0.085 * size, s * lean, 0.013 * size) for s in (-1, 1) for dz, lean in ((0.13, 12), (0.25, -10))]


def turned_brow(colour, x, z, half, degrees, width, rise=0.0):
    line = brow(colour, 0, 0, half, rise, width, 4)
    a = math.radians(degrees)
    for v in line.data.vertices:
        px, pz = v.co.x, v.co.z
        v.co.x, v.co.z = x + px * math.cos(a) - pz * math.sin(a), z + px * math.sin(a) + pz * math.cos(a)
    return line


BOXES = {
    # kind: face (x, z, size), its eyes, what is its own
    "yellow": ((0, 0.05, 0.66), dict(wide=0.86, eye=0.95), teeth),
    "pink": ((0, 0.05, 0.64), dict(wide=1.0), lashes),
    "blue": ((0, 0.03, 0.72), dict(wide=1.02, eye=0.95), brows),
    "green": ((0, 0.1, 0.7), dict(wide=1.16, eye=1.08), None),
    "orange": ((0, 0.05, 0.66), dict(wide=0.95), whiskers),
    "violet": ((0, 0.07, 0.66), dict(eye=1.5, eyes=(0,)), None),
}


def settled(thing):
    """Puts the object's own middle at the origin: the game reads only its form."""
    thing.data.transform(thing.matrix_world)
    thing.matrix_world.identity()
    return thing


def moods(body, kind, make, all_moods=MOODS):
    """A face for each mood, an object each that the game puts on."""
    things = []
    for mood in all_moods:
        first, *others = [stick(part, body, -0.004) for part in make(mood)]
        join(first, *others).name = f"{kind} {mood}"
        things.append(first)
    return things


@recipe
def boxes():
    """The six boxes, plain and with dots."""
    things = []
    for kind, ((x, z, size), eyes, own) in BOXES.items():
        shape = SHAPES[kind]
        body = slabbed(kind, shape())
        body.name = kind
        things += [body, *moods(body, kind, lambda mood: little_face(x, z, size, mood, **eyes) + (own(x, z, size, mood) if own else []))]
        other = slabbed(kind, shape())
        dots = [stick(oval(mix(VINYL[kind], "white", 0.35), dx * 0.27, dz * 0.27, 0.05, 0.05, 0.012, 10), other, -0.003) for dx in (-1, 1) for dz in (-1, 1)]
        join(other, *dots).name = f"{kind} other"
        things.append(other)
        print("made", kind, triangles([body]), triangles([things[1]]))
    export("models/boxtap/boxes.glb", things)


def bomb():
    body = ball("#3A4A78", 0.4, detail=24)
    neck = cone("#5A6BA0", 0.15, 0.13, 0.12, (0, 0, 0.4), bevel=0.03, detail=16)
    fuse = tube("cream", [(0, 0, 0.44), (0.05, 0, 0.53), (0.16, 0, 0.56)], 0.035)
    spark = [ball(glow("#FFB020"), 0.075, (0.2, 0, 0.57), detail=10), ball(glow("#FFF2B0"), 0.045, (0.2, -0.05, 0.58), detail=8)]
    return body, [neck, fuse, *spark], lambda mood: little_face(0, 0.02, 0.7, mood)


def dynamite():
    sticks = [cone("red", 0.145, 0.145, 0.8, (x, y, 0), bevel=0.04, detail=12) for x, y in ((-0.27, 0), (0.27, 0), (0, 0.06))]
    front = cone("red", 0.2, 0.2, 0.84, (0, -0.05, 0), bevel=0.04, detail=20)
    caps = [cone("cream", radius, radius, 0.07, (x, y, z), bevel=0.01, detail=16) for x, y, radius in ((-0.27, 0, 0.154), (0.27, 0, 0.154), (0, -0.05, 0.21)) for z in (-0.38, 0.38)]
    belt = plate("#3A4A78", rectangle(0.86, 0.3, 0.08), 0.3, 0.06, at=(0, -0.12, -0.2))
    fuse = tube("cream", [(0, 0, 0.42), (0.04, 0, 0.52), (0.14, 0, 0.55)], 0.03)
    spark = ball(glow("#FFB020"), 0.07, (0.17, 0, 0.56), detail=10)
    return join(front, *sticks, belt), [*caps, fuse, spark], lambda mood: little_face(0, 0.16, 0.44, mood)


def eater(colour):
    """All mouth: what comes near it is not safe."""
    def make():
        body = ball(colour, 0.47, squash=(1.04, 0.8, 0.96), detail=26)
        horns = [ball("cream", 0.1, (s * 0.3, 0, 0.41), squash=(1, 1, 1.15), detail=12) for s in (-1, 1)]
        feet = [ball(colour, 0.12, (s * 0.2, -0.05, -0.42), squash=(1.2, 1, 0.7), detail=12) for s in (-1, 1)]

        def faces(mood):
            shut = mood in ("blink", "sad")
            high, half = (0.05, 0.24) if shut else (0.17, 0.29)
            parts = [part for s in (-1, 1) for part in little_eye(s * 0.17, 0.17, 0.78, "smile" if mood == "laugh" else mood)]
            parts += [turned_brow("ink", s * 0.19, 0.37, 0.08, -s * 14, 0.026, 0.04) for s in (-1, 1)]
            parts.append(patch("mouth", [(half * math.cos(math.tau * i / 24), -0.14 + high * math.sin(math.tau * i / 24)) for i in range(24)], 0.016, 5))
            if not shut:
                parts += [oval("white", s * 0.075, high - 0.2, 0.072, 0.075, 0.035, 12) for s in (-1, 1)]
                parts.append(oval("#FF7F8E", 0, -0.06 - high, 0.14, 0.055, 0.03, 12))
            return parts
        return body, [*horns, *feet], faces
    return make


def present():
    body = box("#3FC1C9", (0.78, 0.66, 0.62), (0, 0, -0.1), bevel=0.09, steps=3)
    lid = box("#5FD6DC", (0.88, 0.74, 0.18), (0, 0, 0.22), bevel=0.06, steps=3)
    ribbon = [box("cream", (0.14, 0.7, 0.64), (s * 0.27, 0, -0.1), bevel=0.03, steps=2) for s in (-1, 1)]
    bow = [ring("red", 0.1, 0.045, (s * 0.13, 0, 0.38), (0, s * -35, 0), detail=14) for s in (-1, 1)]
    return join(body, lid), [*ribbon, *bow, ball("red", 0.06, (0, -0.02, 0.34), detail=10)], lambda mood: little_face(0, -0.03, 0.6, mood)


def balloon():
    body = ball("#FFA99E", 0.45, squash=(0.96, 0.9, 1.1), detail=26)
    knot = cone("#F2685A", 0.1, 0.03, 0.12, (0, 0, -0.52), bevel=0.02, detail=12)
    string = tube("cream", [(0, 0, -0.56), (0.06, 0, -0.8), (-0.05, 0, -1.05), (0.04, 0, -1.3)], 0.016)
    return body, [knot, string], None


def stone(kind):
    """The outline of its kind in a cut, shining gem."""
    def make():
        shape = SHAPES[kind]()
        body = plate(glossy_gem(kind), outline_of(moved(shape, size=1.06)), 0.5, 0.2, rough=0.003)
        top = plate(glossy_gem(kind, 0.3), outline_of(moved(shape, size=0.7)), 0.16, 0.05, at=(0, -0.24, 0), rough=0.003)
        shine = plate(glow("white"), star_outline(0.1, rays=4), 0.03, at=(-0.25, -0.27, 0.26), rough=0.002)
        return join(body, top), [shine], lambda mood: little_face(0, 0.04, 0.56, mood)
    return make


def glossy_gem(kind, pale=0.04):
    return glossy(hexed(mix(VINYL[kind], "white", pale)))


def hexed(colour):
    return "#" + "".join(f"{round(255 * (c * 12.92 if c <= 0.0031308 else 1.055 * c ** (1 / 2.4) - 0.055)):02X}" for c in colour)


def sleeper(colour, shape, cap):
    """Grey and asleep: not to be woken by any tap."""
    def make():
        body = slabbed(colour, shape)
        return body, [], lambda mood: ([brow("ink", s * 0.16, 0.03, 0.08, -0.07, 0.022) for s in (-1, 1)]
                                       + [oval("cheek", s * 0.28, -0.09, 0.05, 0.035, 0.012, 10) for s in (-1, 1)]
                                       + [oval("mouth", 0, -0.12, 0.035, 0.045 if mood == "oh" else 0.03, 0.012, 10)]
                                       + [oval(cap, 0.3, 0.17, 0.05, 0.05, 0.02, 10)])
    return make


SPECIALS = {
    "bomb": bomb, "dynamite": dynamite, "eater": eater("#E8607C"), "monster": eater("#F2B21A"), "present": present,
    "balloon": balloon,
    **{f"{kind} stone": stone(kind) for kind in BOXES},
    "sleeper": sleeper("#9AA8B4", rectangle(0.8, 0.74, 0.22), "#C8D2DA"),
    "log": sleeper("#A9988A", rectangle(1.3, 0.52, 0.24), "#CFC2B6"),
    "rock": sleeper("#8C97A8", soft([(-0.5, -0.36), (0.5, -0.36), (0.4, 0.2), (0.05, 0.42), (-0.38, 0.24)], 0.13), "#BCC5D2"),
}


@recipe
def specials():
    """All that is no box."""
    things = []
    for kind, make in SPECIALS.items():
        body, more, faces = make()
        face_moods = ("smile", "oh") if kind in ("sleeper", "log", "rock") else ("smile", "blink", "laugh", "oh") if "stone" in kind else MOODS
        things += moods(body, kind, faces, face_moods) if faces else []
        settled(join(body, *more) if more else body).name = kind
        things.append(body)
        print("made", kind, triangles([body]), triangles([things[-2]]))
    export("models/boxtap/specials.glb", things)


# The power-ups.

def arrow(colour, at, degrees, size=1.0):
    shape = soft([(-0.11, -0.3), (0.11, -0.3), (0.11, 0.0), (0.27, 0.0), (0, 0.3), (-0.27, 0.0), (-0.11, 0.0)], 0.035)
    return plate(colour, moved(turned(shape, degrees), size=size), 0.16, at=at)


def minimize():
    small("blue", (0, 0, 0), 0.86, "laugh")
    for x, z in ((1, 1), (-1, 1), (1, -1), (-1, -1)):
        arrow("white", (x * 0.56, -0.1, z * 0.56), {(1, 1): 135, (-1, 1): -135, (1, -1): 45, (-1, -1): -45}[x, z], 0.62)


def identical():
    """A wand that makes them all one."""
    for kind, x, z, turn in (("yellow", -0.42, -0.3, -8), ("pink", 0.42, -0.3, 8), ("green", 0, 0.28, 0)):
        small(kind, (x, 0.1 if z > 0 else 0, z), 0.78, "oh" if kind == "green" else "smile", turn)
    group(pill("cream", 0.72, 0.06, (0.02, 0, -0.36), (0, 90, 0)), star("yellow", 0.3, 0.2, (0, 0, 0.1)), at=(0.52, -0.55, 0.42), turn=(0, 38, 0))


def reorganize():
    small("yellow", (-0.3, 0, 0.3), 0.66, "laugh")
    small("blue", (0.3, 0, -0.3), 0.66, "smile")
    for i in range(2):
        bend = arc(0.66, 10 + i * 180, 74 + i * 180)
        end = bend[-1]
        tip = turned(soft([(-0.22, -0.04), (0.22, -0.04), (0, 0.28)], 0.03), 84 + i * 180)
        plate("white", soft(stroke(bend, 0.17) | moved(tip, *end), 0.06), 0.16, at=(0, -0.1, 0))


def delete_same():
    """A broom sweeps bombs away."""
    body, more, _ = bomb()
    group(body, *more, *face(body, (0, 0.1), 0.6, "oh"), at=(-0.34, 0, -0.3), scale=0.86)
    handle = pill("wood", 1.15, 0.065, (0, 0, 0.52), (0, 90, 0))
    head = plate("red", rectangle(0.56, 0.2, 0.08), 0.24, at=(0, 0, -0.06))
    hair = plate("yellow", soft([(-0.26, -0.08), (0.26, -0.08), (0.36, -0.5), (-0.36, -0.5)], 0.05), 0.2)
    group(handle, head, hair, at=(0.36, -0.3, -0.04), turn=(0, 30, 0), scale=0.86)


def super_stone():
    body, more, _ = stone("pink")()
    group(body, *more, *face(body, (0, 0.1), 0.62, "laugh"), scale=1.36)
    for x, z, r in ((-0.68, 0.5, 0.17), (0.68, 0.56, 0.12), (0.7, -0.5, 0.16), (-0.66, -0.52, 0.1)):
        star("yellow", r, 0.1, (x, -0.3, z), rays=4)


# For the pages around the game.

def portrait(name, kind, mood):
    @recipe(name=name)
    def _():
        small(kind, (0, 0, 0), 1, mood)
        icon_camera(1.0, (0, 0, 0), lift=0.1)
        shoot(f"pictures/boxtap/{name}.png", 240)


portrait("toy_a", "pink", "smile")
portrait("toy_b", "blue", "smile")


@recipe
def title():
    """All six have climbed onto each other."""
    cone("orange", 1.5, 1.56, 0.3, (0, 0, -0.66), bevel=0.13, detail=96)
    cone("cream", 1.44, 1.36, 0.14, (0, 0, -0.49), bevel=0.06, detail=96)
    for kind, x, z, size, turn, mood in (("blue", -0.9, 0, 1, 0, "smile"), ("pink", 0, 0, 1, 0, "laugh"), ("green", 0.9, 0, 1, 0, "smile"),
                                         ("orange", -0.46, 0.84, 1, 5, "wink"), ("yellow", 0.46, 0.84, 1, -4, "smile"), ("violet", 0.02, 1.66, 0.96, 8, "laugh")):
        small(kind, (x, 0, z), size, mood, turn)
    icon_camera(3.95, (0, 0, 0.53), lift=0.14)
    shoot("pictures/boxtap/title.png", 800, 680)


POWERS = {"minimize": ("blue", minimize), "identical": ("violet", identical), "reorganize": ("green", reorganize),
          "delete_same": ("orange", delete_same), "super_stone": ("pink", super_stone)}

for power, (colour, toy) in POWERS.items():
    @recipe(name=power)
    def _(power=power, colour=colour, toy=toy):
        disc(mix(colour, "white", 0.1), 1.04, 0.5, at=(0, 0.7, 0), bevel=0.2)
        disc(mix(colour, "white", 0.45), 0.88, 0.1, at=(0, 0.46, 0))
        toy()
        icon_camera(2.2, (0, 0, 0), lift=-0.06)
        target = shoot(f"pictures/boxtap/{power}.png", 256)
        waiting(target)


def waiting(target):
    """The same button with little colour, until its turn comes."""
    from PIL import Image, ImageEnhance
    image = Image.open(target).convert("RGBA")
    dull = ImageEnhance.Contrast(ImageEnhance.Color(image.convert("RGB")).enhance(0.3)).enhance(1.05)
    dull.putalpha(image.getchannel("A"))
    save(dull, f"pictures/boxtap/{target.stem}_inactive.png")


run()
