"""The tap games: pieces, vessels and passers-by for the running game (content/models/tapgame), and pictures for their pages."""
import sys
from pathlib import Path

import numpy as np
from PIL import Image

sys.path.insert(0, str(Path(__file__).parents[1]))
from taptoys import candy, chatter, fish, fluff, passers, saucer, vessels
from taptoys.parts import *
from toybox.little import little_face

MOODS = ("smile", "blink", "laugh", "oh", "cheeky", "sad")
KINDS = ("yellow", "pink", "blue", "green", "orange", "violet")
THEMES = {"candy": candy, "fluff": fluff, "fish": fish, "chatter": chatter, "saucer": saucer}

# The title's heap: kind, mood, place, size, lean.
HEAP = (("blue", "smile", (-1.18, 0.1, 0.58), 1.3, 0), ("pink", "smile", (0, -0.45, 0.6), 1.4, -4), ("yellow", "smile", (1.18, 0.1, 0.6), 1.25, 7),
        ("orange", "wink", (-0.64, 0.2, 1.52), 1.2, -8), ("green", "smile", (0.64, 0.2, 1.54), 1.25, 6), ("violet", "smile", (0, 0.25, 2.36), 1.1, -6))


def pieces(name, theme):
    """For each kind its body, the body in another dress, and a face for each mood, which the game puts on."""
    things = []
    for kind in (*KINDS, "neutral"):
        body, place = getattr(theme, kind)()
        body.name = kind
        things.append(body)
        if kind in KINDS:
            things.append(theme.other(body, kind, place))
            things[-1].name = f"{kind} other"
        for mood, shown in zip(MOODS, MOODS) if kind in KINDS else (("smile", "asleep"),):
            things.append(whole(*(stick(part, body, -0.004) for part in little_face(*place, shown))))
            things[-1].name = f"{kind} {mood}"
        print("made", kind, triangles([body]), "triangles")
    export(f"models/tapgame/{name}.glb", things)


def vessel(name):
    """The vessel, the points of its wall, and who passes by."""
    parts, wall = getattr(vessels, name)()
    things = [whole(*parts), whole(*getattr(passers, name)())]
    things[0].name, things[1].name = "vessel", "passer"
    print("made vessel", triangles(things[:1]), "triangles")
    for i, (x, z) in enumerate(wall):
        things.append(group(at=(x, 0, z)))
        things[-1].name = f"wall {i}"
    export(f"models/tapgame/{name}_vessel.glb", things)


def title(name, theme):
    theme.stand()
    for place in HEAP:
        toy(theme, *place)
    icon_camera(4.6, (0, 0, 1.15), lift=0.08)
    shoot(f"pictures/tapgame/{name}_title.png", 800, 640, scale=1.25)


def portrait(name, theme, kind):
    toy(theme, kind)
    icon_camera(1.14, (0, 0, 0.04), lift=0.08)
    shoot(f"pictures/tapgame/{name}_{kind}.png", 240)


def add(name, edges, make, *what):
    @recipe(name=name)
    def _():
        EDGES.STEPS = edges
        make(*what)


for word, module in THEMES.items():
    add(word, ROUGH, pieces, word, module)
    add(f"{word}_title", SMOOTH, title, word, module)
    for shown in ("pink", "blue"):
        add(f"{word}_{shown}", SMOOTH, portrait, word, module, shown)
for word in (*THEMES, "crate"):
    add(f"{word}_vessel", ROUGH, vessel, word)


@recipe
def crumb():
    """White, so that the game can give it any colour."""
    ball("white", 0.5, detail=64)
    icon_camera(1.04, (0, 0, 0))
    shoot("pictures/tapgame/crumb.png", 64)


@recipe
def light():
    """Fades from its middle: lamps, flashes, and the shadow under a vessel."""
    far = np.hypot(*np.meshgrid(*[np.linspace(-1, 1, 96)] * 2))
    image = Image.new("RGBA", (96, 96), "white")
    image.putalpha(Image.fromarray((np.clip(1 - far ** 2, 0, 1) ** 2 * 255).astype(np.uint8)))
    save(image, "pictures/tapgame/light.png", colours=0)


def sign(name, size, build):
    @recipe(name=name)
    def _():
        EDGES.STEPS = SMOOTH
        build()
        icon_camera(1.08, (0, 0, 0), lift=0.05)
        shoot(f"pictures/tapgame/{name}.png", size)


def smiley(colour, mood):
    face(egg(colour, 0, 0, 0.5, 0.5, 0.3), (0, 0.08), 0.85, mood)


def bubble():
    ring("white", 0.44, 0.05)
    egg("white", -0.17, 0.19, 0.07, 0.12, lean=45)


# What flies when a piece bursts is white, for any colour.
sign("tuft", 64, lambda: blob("white", [(0.22 * math.sin(i * 1.257), 0, 0.22 * math.cos(i * 1.257), 0.2) for i in range(5)], fine=0.04))
sign("bubble", 64, bubble)
sign("note", 64, lambda: plate("white", soft(circle(0.24, -0.14, -0.27, 0.8) | stroke([(0.03, -0.25), (0.03, 0.42), (0.33, 0.24)], 0.14), 0.03), 0.2))
sign("spark", 64, lambda: plate("white", star_outline(0.58, 0.4, 4, 0.06), 0.2))
sign("cross", 128, lambda: plate("red", soft(stroke([(-0.34, -0.34), (0.34, 0.34)], 0.26) | stroke([(-0.34, 0.34), (0.34, -0.34)], 0.26), 0.05), 0.24))
sign("happy", 128, lambda: smiley("#FFD84D", "laugh"))
sign("sad", 128, lambda: smiley("sky", "sad"))

run()
