"""Paints the evening sky in which the toys float: soft clouds of sugar, brighter towards the middle."""
import numpy as np
from PIL import Image

SIZE = (1536, 1024)
DEEP, BLUE, VIOLET, ROSE, TEAL = (np.array(c) / 255.0 for c in ((52, 52, 138), (74, 96, 196), (132, 92, 214), (238, 142, 196), (104, 196, 224)))


def clouds(shape, seed, wide):
    """Smooth noise from 0 to 1, in layers; it goes on over every edge."""
    dice = np.random.default_rng(seed)
    total, strength = np.zeros(shape), 1.0
    for layer in range(5):
        cells = (max(2, wide << layer), max(2, (wide * 3 // 2) << layer))
        grid = np.fft.fft2(dice.uniform(-1, 1, cells))
        big = np.zeros(shape, complex)
        h, w = cells[0] // 2, cells[1] // 2
        for rows, target in ((slice(0, h), slice(0, h)), (slice(-h, None), slice(-h, None))):
            for columns, goal in ((slice(0, w), slice(0, w)), (slice(-w, None), slice(-w, None))):
                big[target, goal] = grid[rows, columns]
        smooth = np.fft.ifft2(big).real
        total += smooth / smooth.std() * strength
        strength *= 0.5
    total = (total - total.min()) / (total.max() - total.min())
    return total


def paint(folder):
    width, height = SIZE
    y, x = np.mgrid[0:height, 0:width]
    away = np.hypot((x / width - 0.5) * 1.3, y / height - 0.5)
    picture = DEEP + (BLUE - DEEP) * np.clip(1.15 - 1.5 * away, 0, 1)[..., None]
    for colour, seed, wide, least, share in ((VIOLET, 2, 2, 0.36, 1.0), (TEAL, 9, 2, 0.46, 0.95), (ROSE, 5, 2, 0.46, 1.0)):
        veil = np.clip((clouds((height, width), seed, wide) - least) / (1 - least), 0, 1) ** 1.1
        picture += (colour - picture) * (veil * share)[..., None]
    grain = np.random.default_rng(1).uniform(-0.5, 0.5, (height, width, 1)) / 255
    folder.mkdir(parents=True, exist_ok=True)
    Image.fromarray((np.clip(picture + grain, 0, 1) * 255 + 0.5).astype(np.uint8)).save(folder / "sky.jpg", quality=88)
    print(f"made the sky: {(folder / 'sky.jpg').stat().st_size // 1000} kB")


def bubble(folder, name="bubble", middle=0.74, size=128, scale=4):
    """White and clear, for the game to colour: a bright rim, a soft middle, two shines."""
    side = size * scale
    y, x = (np.mgrid[0:side, 0:side] + 0.5) / side * 2 - 1
    away = np.hypot(x, y)
    inside = np.clip((0.96 - away) * side / 2, 0, 1)
    strength = middle + (0.95 - middle) * np.clip(away, 0, 1) ** (4 if middle > 0.5 else 9)
    white = np.zeros_like(x)
    for px, py, wide, high, power in ((-0.38, -0.42, 0.26, 0.18, 1.0), (0.42, 0.46, 0.12, 0.09, 0.7)):
        turned_x, turned_y = (x - px) * 0.8 - (y - py) * 0.6, (x - px) * 0.6 + (y - py) * 0.8
        white = np.maximum(white, power * np.clip(1.5 - 1.5 * np.hypot(turned_x / wide, turned_y / high), 0, 1))
    alpha = np.clip(strength + white, 0, 1) * inside
    shade = np.clip(1.06 - 0.16 * np.hypot(x + 0.35, y + 0.35) ** 1.5 + white * 0.2, 0, 1)
    picture = np.stack([shade, shade, shade, alpha], 2)
    image = Image.fromarray((picture * 255 + 0.5).astype(np.uint8)).resize((size, size), Image.LANCZOS)
    image.save(folder / f"{name}.png", optimize=True)
