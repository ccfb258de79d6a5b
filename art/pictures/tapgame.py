"""The tap games: pieces with faces for the running game (content/models/tapgame) and pictures for their pages."""
import math
import sys
from pathlib import Path

import bpy
from PIL import Image, ImageDraw, ImageFilter

sys.path.insert(0, str(Path(__file__).parents[1]))
from toybox import *
from toybox.little import little_face, oval

EDGES = sys.modules["toybox.outline"]


def fine(few, many):
    """Rough for the game, where a hundred and fifty pieces lie in a heap, smooth for pictures."""
    return few if EDGES.STEPS == 4 else many


MOODS = ("smile", "blink", "laugh", "oh", "cheeky", "sad")
WIDTH = 0.82


def flat(colour, shape, depth=0.46, bevel=0.2):
    return plate(colour, shape.simplify(fine(0.01, 0.001)), depth, bevel)


def fitted(shape, width, height=None):
    """An outline, moved and scaled about its middle to a width and height."""
    from shapely.affinity import scale, translate
    left, low, right, high = shape.bounds
    shape = translate(shape, -(left + right) / 2, -(low + high) / 2)
    return scale(shape, width / (right - left), (height or width * (high - low) / (right - left)) / (high - low), origin=(0, 0))


# Bodies of the candy game: each is told apart by its outline alone. A face has a middle and a size.

def sweet_yellow():
    return flat("yellow", fitted(star_outline(0.5, inner=0.64, corner=0.2), 0.98, 0.95), 0.44, 0.19), (0, 0.03, 0.6)


def sweet_pink():
    half = [(0.2, 0, 0.15, 0.235), (0.15, 0, 0.02, 0.24), (0.09, 0, -0.12, 0.2)]
    return blob("pink", [*half, *((-x, y, z, r) for x, y, z, r in half), (0, 0, -0.27, 0.12), (0, 0, -0.33, 0.07)], fine=fine(0.075, 0.045), smooth=fine(3, 6)), (0, 0.06, 0.64)


def sweet_blue():
    side = [(0.42 * math.cos(a) ** 0.62, 0.72 * math.sin(a) - 0.28) for a in (i * math.pi / 2 / fine(9, 24) for i in range(fine(9, 24)))]
    return lathe("blue", [(0, -0.4), (0.33, -0.4), (0.4, -0.37), (0.425, -0.31), *side, (0, 0.44)], detail=fine(24, 72)), (0, 0.0, 0.66)


def sweet_green():
    body = ball("green", 0.5, squash=(0.84, 0.62, 0.78), detail=fine(22, 64), at=(0, 0, -0.04))
    ears = [ball("green", 0.15, (side * 0.27, 0.03, 0.28), squash=(1, 0.8, 1), detail=fine(12, 40)) for side in (-1, 1)]
    inner = [ball("mint", 0.085, (side * 0.27, -0.07, 0.28), squash=(1, 0.5, 1), detail=fine(10, 32)) for side in (-1, 1)]
    return join(body, *ears, *inner), (0, 0.0, 0.7)


def sweet_orange():
    return flat("orange", fitted(soft([(-0.5, -0.4), (0.5, -0.4), (0, 0.48)], 0.13), 0.95, 0.86), 0.46, 0.2), (0, -0.06, 0.6)


def sweet_violet():
    return box("violet", (0.76, 0.56, 0.76), bevel=0.17, steps=fine(3, 8)), (0, 0.06, 0.68)


def cookie():
    """Nobody can tap it: it sleeps in the way."""
    body = flat("#D9A05B", circle(0.42), 0.4, 0.17)
    chips = [oval("#6B4226", x, z, r, r * 0.85, 0.03, 8) for x, z, r in ((-0.22, 0.24, 0.055), (0.1, 0.29, 0.045), (0.28, 0.14, 0.05), (0.02, -0.3, 0.05), (-0.3, -0.02, 0.035), (0.26, -0.2, 0.045))]
    return join(body, *(stick(chip, body, -0.002) for chip in chips)), (0, 0.02, 0.6)


def cloud_friend():
    """Candy floss that drifts past."""
    return blob("rose", [(-0.52, 0, -0.08, 0.28), (-0.22, 0, 0.14, 0.4), (0.24, 0, 0.1, 0.37), (0.58, 0, -0.08, 0.24), (0, 0, -0.14, 0.32)], fine=0.09, smooth=3), (0.0, 0.06, 0.72)


def sprinkled(body, colour, x, z, size):
    """The same sweet with sugar dots around its face."""
    other = body.copy()
    other.data = body.data.copy()
    bpy.context.scene.collection.objects.link(other)
    bpy.context.view_layer.update()
    dots = []
    for i in range(16):
        a, r = i * 2.4, 0.29 + 0.03 * (i % 3)
        dx, dz = r * math.cos(a), r * 0.95 * math.sin(a)
        on_face = ((dx - x) / (0.56 * size)) ** 2 + ((dz - z + 0.1 * size) / (0.45 * size)) ** 2 < 1
        inside = all(body.ray_cast((dx + ox, -5, dz + oz), (0, 1, 0))[0] for ox in (-0.05, 0.05) for oz in (-0.05, 0.05))
        if inside and not on_face:
            dots.append(stick(oval(colour, dx, dz, 0.032, 0.032, 0.02, 7), body, -0.002))
    return join(other, *dots) if dots else other


def toys(model, kinds):
    """A model of pieces: for each kind its body, the body in another dress, and a face for each mood, which the game puts on."""
    EDGES.STEPS = 4
    things = []
    for kind, make in kinds.items():
        body, (x, z, size) = make()
        body.name = kind
        other = sprinkled(body, mix(kind, "white", 0.55) if kind in COLOURS else "#6B4226", x, z, size)
        other.name = f"{kind} other"
        things += [body, other]
        for mood in MOODS:
            shown = "asleep" if make is cookie and mood in ("smile", "blink") else mood
            first, *others = [stick(part, body, -0.004) for part in little_face(x, z, size, shown)]
            join(first, *others).name = f"{kind} {mood}"
            things.append(first)
        print("made", kind, triangles([body]), "triangles")
    export(f"models/tapgame/{model}.glb", things)


@recipe
def candy():
    toys("candy", {"yellow": sweet_yellow, "pink": sweet_pink, "blue": sweet_blue, "green": sweet_green, "orange": sweet_orange, "violet": sweet_violet, "cookie": cookie, "cloud": cloud_friend})


@recipe
def crumb():
    """White, so that the game can give it any colour."""
    ball("white", 0.5, detail=64)
    icon_camera(1.04, (0, 0, 0))
    shoot("pictures/tapgame/crumb.png", 64)


@recipe
def halo():
    """A white ring in golden light, around a piece that is worth a tap."""
    ring = Image.new("L", (512, 512))
    ImageDraw.Draw(ring).ellipse((66, 66, 446, 446), None, 255, 20)
    light = Image.new("RGBA", ring.size, COLOURS["yellow"])
    light.putalpha(ring.filter(ImageFilter.GaussianBlur(26)).point(lambda v: min(255, v * 2)))
    white = Image.new("RGBA", ring.size, "white")
    white.putalpha(ring)
    save(Image.alpha_composite(light, white).resize((192, 192), Image.LANCZOS), "pictures/tapgame/halo.png")


# The same sweets for the pages around the game.

def sweet(make, mood="smile", at=(0, 0, 0), size=1.0, lean=0):
    body, (x, z, width) = make()
    return group(body, *face(body, (x, z), width, mood), at=at, scale=size, turn=(0, lean, 0))


@recipe
def title():
    """A heap on a cake plate."""
    cone("pink", 1.86, 1.94, 0.34, (0, 0, -0.2), bevel=0.14, detail=128)
    cone("cream", 1.8, 1.7, 0.16, (0, 0, -0.03), bevel=0.06, detail=128)
    for make, mood, x, y, z, size, lean in (
            (sweet_blue, "smile", -1.18, 0.1, 0.55, 1.3, 0), (sweet_pink, "laugh", 0, -0.35, 0.6, 1.4, -4), (sweet_yellow, "smile", 1.18, 0.1, 0.6, 1.25, 7),
            (sweet_orange, "wink", -0.62, 0.2, 1.46, 1.2, 10), (sweet_green, "smile", 0.62, 0.2, 1.5, 1.25, -6), (sweet_violet, "laugh", 0.0, 0.25, 2.34, 1.1, -8)):
        sweet(make, mood, (x, y, z), size, lean)
    icon_camera(4.45, (0, 0, 1.12), lift=0.08)
    shoot("pictures/tapgame/candy_title.png", 800, 640)


for name, make in (("pink", sweet_pink), ("blue", sweet_blue)):
    @recipe(name=f"candy_{name}")
    def _(name=name, make=make):
        sweet(make)
        icon_camera(1.04, (0, 0, 0), lift=0.08)
        shoot(f"pictures/tapgame/candy_{name}.png", 240)


run()
