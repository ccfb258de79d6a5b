"""A square of the blanket: puffed up, sewn on at its edges, with a star stitched into it. The game dyes it."""
from pathlib import Path

import numpy as np
from PIL import Image, ImageDraw, ImageFilter

SIZE, FINE = 256, 4
TARGET = Path(__file__).resolve().parents[2] / "content/pictures/space/cloth.png"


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
    TARGET.parent.mkdir(parents=True, exist_ok=True)
    cloth.save(TARGET, optimize=True)
    print("made", TARGET.name)
