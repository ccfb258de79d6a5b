"""A square of the blanket: puffed up, sewn on at its edges, with a star stitched into it. The game dyes it."""
from pathlib import Path

import numpy as np
from PIL import Image, ImageDraw, ImageFilter

SIZE, FINE = 256, 4
TARGET = Path(__file__).resolve().parents[2] / "content/pictures/space"


def dashes(draw, points, long, gap, width, shade):
    """A line of stitches along a closed way."""
    points = np.array([*points, points[0]], float)
    steps = np.linalg.norm(np.diff(points, axis=0), axis=1)
    way = np.concatenate([[0], np.cumsum(steps)])
    count = round(way[-1] / (long + gap))
    for i in range(count):
        ends = [[np.interp((i + part) * way[-1] / count, way, points[:, k]) for k in (0, 1)] for part in (0, long / (long + gap))]
        draw.line([tuple(end) for end in ends], fill=shade, width=width)
        for x, y in ends:
            draw.ellipse([x - width / 2, y - width / 2, x + width / 2, y + width / 2], fill=shade)


def make():
    size = SIZE * FINE
    line = np.abs(np.linspace(-1, 1, size))
    puff = (1 - line[:, None] ** 6) * (1 - line[None] ** 6)
    light = 196 + 59 * np.clip(puff, 0, 1) ** 0.5
    cloth = Image.fromarray(light.astype(np.uint8))
    threads = Image.new("L", (size, size), 0)
    draw = ImageDraw.Draw(threads)
    inset = size * 0.085
    dashes(draw, [(inset, inset), (size - inset, inset), (size - inset, size - inset), (inset, size - inset)], size * 0.042, size * 0.03, round(size * 0.013), 120)
    angles = np.linspace(0, 2 * np.pi, 11)[:-1] - np.pi / 2
    reach = np.where(np.arange(10) % 2 == 0, 0.23, 0.125) * size
    star = [(size / 2 + r * np.cos(a), size / 2 + r * np.sin(a)) for a, r in zip(angles, reach)]
    dashes(draw, star, size * 0.03, size * 0.022, round(size * 0.011), 90)
    threads = threads.filter(ImageFilter.GaussianBlur(FINE * 0.6))
    cloth = Image.composite(Image.new("L", cloth.size, 150), cloth, threads)
    cloth = cloth.resize((SIZE, SIZE), Image.LANCZOS).convert("RGB")
    save(cloth, "cloth")
    river()


def river():
    """Milk and honey on a ribbon: it flows to the side, and goes on without a seam."""
    x, y = np.meshgrid(np.linspace(0, 2 * np.pi, SIZE, endpoint=False), np.linspace(-1, 1, SIZE))
    blue, foam, bank = (np.array(colour, float) for colour in ((126, 203, 245), (236, 250, 255), (255, 246, 227)))
    waves = sum(np.exp(-((y - at - 0.05 * np.sin(times * x + turn)) / 0.035) ** 2) * np.clip(np.sin(x * long + turn) + 0.4, 0, 1)
                for at, times, long, turn in ((-0.5, 2, 1, 0.4), (-0.2, 3, 2, 2.1), (0.08, 2, 1, 4.4), (0.34, 3, 2, 1.2), (0.58, 2, 1, 5.6)))
    shore = np.clip((np.abs(y + 0.02 * np.sin(3 * x)) - 0.84) / 0.03, 0, 1)[..., None]
    water = blue + (foam - blue) * np.clip(waves, 0, 1)[..., None]
    save(Image.fromarray((water + (bank - water) * shore).astype(np.uint8)), "river")


def save(picture, name):
    TARGET.mkdir(parents=True, exist_ok=True)
    picture.save(TARGET / f"{name}.png", optimize=True)
    print("made", name)
