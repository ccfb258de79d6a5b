"""The land of pillows: content/pictures/bounce."""
import math
import random
import sys
from pathlib import Path

sys.path.insert(0, str(Path(__file__).parents[1]))
import numpy as np
from PIL import Image
from taptoys.relief import FLAT, GLOWING, HEIGHT, WIDTH, Place
from taptoys.scenery import *
from toybox.flat import cutout, front, lettering
from toybox.places import CONTENT

SPAN = WIDTH / 100
QUILT = ("#FFD9E6", "#D9CFFB", "#CFE6FB", "#FFF0CF", "#D2F2DF", "#E6D4F7")


class Strip(Place):
    """Land that goes on for ever to both sides; above it nothing is painted."""

    def __init__(self, colour):
        super().__init__(colour, colour)
        self.alpha = np.zeros((HEIGHT, WIDTH), np.float32)

    def put(self, shape, colour, roundness=None, shadow=0.22, opacity=1.0):
        shape = outline(shape)
        for shift in (-SPAN, 0, SPAN) if shape.bounds[2] - shape.bounds[0] < SPAN else (0,):
            there = moved(shape, shift, 0)
            if there.bounds[2] > -SPAN / 2 and there.bounds[0] < SPAN / 2:
                super().put(there, colour, roundness, shadow, opacity)

    def _lay(self, corner, cover, colours):
        super()._lay(corner, cover, colours)
        target, inside = self._window_of(self.alpha, corner, cover)
        target += (1 - target) * np.clip(cover[inside], 0, 1)

    def _window_of(self, layer, corner, values):
        kept, self.pixels = self.pixels, layer
        found = self._window(corner, values)
        self.pixels = kept
        return found

    def save(self, path, low, high):
        """What lies between two heights."""
        rows = slice(HEIGHT - round(high * 100), HEIGHT - round(low * 100))
        alpha = self.alpha[..., None]
        save(to_image(np.concatenate([self.pixels * alpha, alpha], -1)[rows]), path)


def cushion(colour, cord, wide=1.0, high=1.0, lean=0.0):
    """Seen from the front, with a button in its middle."""
    x, z = wide / 2, high / 2
    edge = [(-x, -z), (0, -z * 0.84), (x, -z), (x * 0.86, 0), (x, z), (0, z * 0.84), (-x, z), (-x * 0.86, 0)]
    body = soft(edge, 0.08)
    return [(moved(turned(body.buffer(0.025), lean), 0, z), cord, 0.03), (moved(turned(body, lean), 0, z), colour, 0.34), (circle(0.045, 0, z), cord)]


def lamp(colour):
    return [(stroke([(0, 0), (0, 0.75)], 0.06), CREAM), (oval(0.2, 0.05, 0, 0.03), CREAM), (soft([(-0.3, 0.6), (0.3, 0.6), (0.18, 1.0), (-0.18, 1.0)], 0.04), colour, GLOWING)]


def wool(colour):
    ball_ = circle(0.5, 0, 0.5)
    threads = [(moved(turned(stroke([(-0.5, 0), (0, 0.12), (0.5, 0)], 0.03), a), 0, 0.5 + d) & ball_, mix(colour, "white", 0.3), FLAT) for a, d in ((20, 0.2), (20, 0.02), (20, -0.16), (-55, 0.05), (-55, -0.12))]
    return [(ball_, colour), *threads]


def patches(p, x, z, size, rows=2, columns=3):
    """Squares sewn on a slope."""
    for i in range(rows * columns):
        p.put(rectangle(size * 0.94, size * 0.94, size * 0.12, x + i % columns * size, z + i // columns * size), QUILT[(i * 5 + 2) % 6], 0.1, 0.06)


@recipe
def sky():
    """Evening, with a big friendly moon."""
    random.seed(4)
    p = Place("#8C83E0", "#B3A4F2", "#E4C3F5", "#FFD6DC", "#FFE3CF")
    for x, z in scatter(70, 4.6, 10.8):
        p.put(circle(random.uniform(0.012, 0.032), x, z), "#FFF6D8", FLAT, opacity=random.uniform(0.4, 0.9))
    for x, z in scatter(15, 5.6, 10.4):
        p.put(moved(star_outline(random.uniform(0.1, 0.19), 0.42, 4, 0.04), x, z), "#FFF1B8", GLOWING)
    p.mist(circle(1.5, 5.6, 8.0), "#FFF3C4", 0.35, 0.9)
    p.put(circle(1.0, 5.6, 8.0), "#FFEFB5", 0.5, 0)
    for r, x, z in ((0.17, -0.35, 0.3), (0.12, 0.3, 0.42), (0.2, 0.25, -0.35), (0.09, -0.3, -0.35)):
        p.put(circle(r, 5.6 + x, 8.0 + z), "#F7DC92", 0.05, 0)
    for x, z, size, colour in ((-7.2, 8.2, 1.5, "#F6E9FF"), (-3.0, 9.4, 0.9, "#EADFFF"), (0.9, 7.2, 1.1, "#FBEFFF"), (8.1, 6.0, 1.3, "#FFF1F6"), (-5.0, 6.0, 1.1, "#FFEFF6"), (3.2, 5.5, 0.9, "#FFF3F3")):
        p.hang(cloud(colour), x, z, size, shadow=0)
    p.save("pictures/bounce/sky.webp")


@recipe
def far():
    """Mountains of pillows."""
    random.seed(2)
    p = Strip("#C9B6F3")
    for z, swing, colour in ((3.4, 0.5, "#C6B4F2"), (2.6, 0.35, "#D3BFF4")):
        for i in range(9):
            x = -SPAN / 2 + (i + 0.5 * (z < 3)) * SPAN / 9
            high = z + swing * math.sin(i * 2.1 + z)
            for level in range(3):
                wide = 3.1 - level * 0.75
                tone = mix(colour, ("#F5C6E0", "#B9CDF7", "#F7DFC6", "#C9F0E0")[(i + level * 3) % 4], 0.45)
                p.hang(cushion(tone, mix(tone, "white", 0.5), wide, 1.25, (-7, 5, -3)[(i + level) % 3]), x + 0.2 * math.sin(i + level * 2), high - 2.3 + level * 0.95, 1.0, shadow=0.12)
    p.put(rectangle(SPAN * 1.2, 2.4, 0, 0, 0.2), "#DCCBF7", FLAT, 0)
    p.save("pictures/bounce/far.png", 0.2, 5.4)


@recipe
def near():
    """Blankets in soft waves, with lamps, wool and cushions on them."""
    random.seed(9)
    p = Strip("#F2C9DE")

    def ground(x, z, swing, waves, shift):
        return z + swing * math.sin(x / SPAN * math.tau * waves + shift)

    for z, swing, waves, shift, colour in ((2.3, 0.42, 2, 0.4, "#E7BEE8"), (1.35, 0.3, 3, 2.0, "#F6CBDD")):
        things = [(lamp("#FFE9A8"), 1.15), (cushion("#A9D4FA", "white", 1, 0.9, 12), 0.9), (wool("#FFB5C8"), 0.62), (cushion("#FFE08A", "white", 1, 0.9, -10), 1.0), (wool("#9FE0C2"), 0.5), (lamp("#FFD3E3"), 0.95), (cushion("#C7B2F7", "white", 1.1, 0.9, 7), 1.1)]
        for i, (thing, size) in enumerate(things):
            x = -SPAN / 2 + (i + (0.3 if z > 2 else 0.75)) * SPAN / len(things)
            p.hang(thing, x, ground(x, z, swing, waves, shift) - 0.08, size, shadow=0.13)
        line = [(SPAN * 1.5 - i * SPAN * 3 / 360, 0) for i in range(361)]
        p.put([(-SPAN * 1.5, -3), (SPAN * 1.5, -3), *((x, ground(x, z, swing, waves, shift)) for x, _ in line)], colour, 0.7, 0.12)
        p.put(stroke([(x, ground(x, z, swing, waves, shift) - 0.3) for x, _ in line], 0.035), "white", FLAT, 0, 0.55)
        for i in range(8):
            x = -SPAN / 2 + (i + 0.4 * (z > 2)) * SPAN / 8
            p.put(rectangle(0.62, 0.62, 0.1, x, ground(x, z, swing, waves, shift) - 0.85), QUILT[(i * 5) % 6], 0.12, 0.08)
    p.save("pictures/bounce/near.png", 0.2, 4.2)


@recipe
def quilt():
    """Four by four puffed patches, which repeat to all sides."""
    p = Place("#F3DCEB", "#F3DCEB")
    step = HEIGHT / 100 / 4
    for row in range(-1, 5):
        for column in range(-1, 5):
            colour = QUILT[(column % 4 * 2 + row % 4 * 3 + (row % 4 > 1)) % 6]
            x, z = (column + 0.5) * step - HEIGHT / 200, (row + 0.5) * step
            p.put(rectangle(step * 0.965, step * 0.965, step * 0.16, x, z), colour, step * 0.3, 0.10)
            p.put(rectangle(step * 0.74, step * 0.74, step * 0.1, x, z) - rectangle(step * 0.71, step * 0.71, step * 0.09, x, z), "white", FLAT, 0, 0.5)
            if (row + column) % 2:
                p.put(moved(star_outline(step * 0.17, 0.5, 5, 0.05), x, z), mix(colour, "white", 0.6), 0.06, 0.06)
    left = (WIDTH - HEIGHT) // 2
    square = to_image(np.concatenate([p.pixels, np.ones((HEIGHT, WIDTH, 1), np.float32)], -1)[:, left:left + HEIGHT])
    save(square.resize((1024, 1024), Image.LANCZOS), "pictures/bounce/quilt.webp")



# Small things, seen from the front

def feather():
    vane = soft([(0, 0.08), (0.2, 0.3), (0.22, 0.62), (0.02, 1.0), (-0.17, 0.66), (-0.18, 0.3)], 0.06)
    return [(vane - rectangle(0.16, 0.03, 0, 0.16, 0.42) - rectangle(0.14, 0.03, 0, -0.14, 0.62), "white"), (stroke([(0.01, -0.06), (0, 0.4), (0.02, 0.86)], 0.045), "#E9DFF5")]


def pot():
    body = soft([(-0.42, 0.1), (0.42, 0.1), (0.36, 0.62), (0.2, 0.72), (-0.2, 0.72), (-0.36, 0.62)], 0.08)
    handles = [(stroke(arc(0.11, 90, 270, s * 0.46, 0.34) if s < 0 else arc(0.11, -90, 90, s * 0.46, 0.34), 0.07), CREAM) for s in SIDES]
    return [*handles, (body, "red"), (block(0.96, 0.12, 0, 0.06, 0.05), CREAM)]


def crown():
    points = [(-0.36, 0.12), (0.36, 0.12), (0.46, 0.72), (0.2, 0.48), (0, 0.84), (-0.2, 0.48), (-0.46, 0.72)]
    return [(soft(points, 0.03), "yellow"), *((circle(0.075, x, z), "pink") for x, z in ((-0.46, 0.74), (0, 0.86), (0.46, 0.74))), (block(0.74, 0.13, 0, 0.1, 0.05), "#FFD96B")]


def drawn(size, *props):
    """Props with their places (x, z, size, lean) around the middle of a clear square that is two units wide."""
    p = Strip("#D9CFFB")
    p.pixels = np.repeat(np.repeat(np.array([[linear("#D9CFFB")]], np.float32), HEIGHT, 0), WIDTH, 1)
    for prop, x, z, scale, lean in props:
        p.hang(prop, x * 4, 5 + z * 4, scale * 4, lean, shadow=0.12)
    alpha = p.alpha[..., None]
    square = np.concatenate([p.pixels * alpha, alpha], -1)[HEIGHT - 900:HEIGHT - 100, WIDTH // 2 - 400:WIDTH // 2 + 400]
    return to_image(square).resize((size, size), Image.LANCZOS)


def poof():
    return [(balls((-0.5, 0.3, 0.26), (-0.3, 0.62, 0.3), (0.1, 0.78, 0.3), (0.45, 0.56, 0.28), (0.5, 0.26, 0.24), (0, 0.16, 0.28), (0, 0.45, 0.4)), "#FBF6FF"),
            *((moved(star_outline(0.13, 0.5, 5, 0.03), x, z), "yellow") for x, z in ((-0.62, 0.85), (0.62, 0.9), (0.0, 1.16)))]


ICONS = {
    "poof": (poof(), 0, -0.66, 1.3, 0),
    "feather": (feather(), 0, -0.84, 1.72, 24), "pot": (pot(), 0, -0.62, 1.5, 0), "crown": (crown(), 0, -0.8, 1.7, 0),
    "pillow": (cushion("#7FB4F7", "white", 1, 0.84), 0, -0.66, 1.5, -8),
}

for icon, prop in ICONS.items():
    recipe(lambda icon=icon, prop=prop: save(drawn(300 if icon == "poof" else 128, prop), f"pictures/bounce/{icon}.png"), name=icon)


def pressed(name, colour, *props):
    """A round button, and how it looks under a finger: smaller, darker, further down."""
    seat = Image.open(CONTENT / f"pictures/ui/round_{colour}.png").convert("RGBA").resize((300, 300), Image.LANCZOS)
    up = Image.alpha_composite(seat, drawn(300, *props))
    save(up, f"pictures/bounce/{name}.png")
    down = Image.new("RGBA", (300, 300))
    down.paste(up.resize((272, 272), Image.LANCZOS), (14, 22))
    dark = Image.eval(down.convert("RGB"), lambda v: round(v * 0.9))
    dark.putalpha(down.getchannel("A"))
    save(dark, f"pictures/bounce/{name}_down.png")


@recipe
def jump():
    """Up from a pillow."""
    arrow = soft([(0, 0.62), (0.46, 0.16), (0.17, 0.16), (0.17, -0.16), (-0.17, -0.16), (-0.17, 0.16), (-0.46, 0.16)], 0.05)
    pressed("jump", "green", (cushion("#FFD95E", "white", 1, 0.5), 0, -0.52, 0.8, 0), ([(arrow, "white")], 0, 0.1, 0.8, 0))


@recipe
def swing():
    """A pillow in full swing."""
    lines = [(stroke(arc(r, 150, 215, 0.1, 0), 0.085), "white") for r in (0.62, 0.82)]
    pressed("swing", "orange", (cushion("#FFD95E", "white", 0.84, 0.95), 0.14, -0.42, 0.86, 24), (lines, 0.02, 0.0, 0.72, 0))


@recipe
def title():
    lettering("Bounce!", ("pink", "orange", "green", "blue", "violet"), 2.6)
    front(8.6, 0.0, 0.25)
    cutout("pictures/bounce/title.png", 1000, 360, shadow=0.02)


if __name__ == "__main__":
    run()
