"""Paints the skies in which the toys float: soft clouds of sugar, brighter towards the middle, and blurred planets far behind."""
import numpy as np
from PIL import Image, ImageFilter

SIZE = (1536, 1024)

# Of each level: the edge, the middle, and three veils.
SKIES = [("#34348A", "#4A60C4", "#845CD6", "#68C4E0", "#EE8EC4"), ("#5E3480", "#B8608E", "#E07F86", "#F0A67E", "#8A58C0"), ("#1E4C7C", "#2E8A9E", "#5AC8A4", "#5A7ED8", "#A8E6B0")]


def rgb(colour):
    return np.array([int(colour[i:i + 2], 16) for i in (1, 3, 5)]) / 255.0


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
    folder.mkdir(parents=True, exist_ok=True)
    for number, colours in enumerate(SKIES, 1):
        sky(folder / f"sky_{number}.webp", *map(rgb, colours))
    planet(folder, "rings", ["#F7B7CE", "#FBD3DF", "#F3A2C0"], "#FFE8B8")
    planet(folder, "stripes", ["#FFFFFF", "#E4E4F0", "#FFFFFF", "#D4D6EA"])
    crescent(folder)


def sky(file, edge, middle, *veils):
    width, height = SIZE
    y, x = np.mgrid[0:height, 0:width]
    away = np.hypot((x / width - 0.5) * 1.3, y / height - 0.5)
    picture = edge + (middle - edge) * np.clip(1.15 - 1.5 * away, 0, 1)[..., None]
    for colour, (seed, least, share) in zip(veils, ((2, 0.36, 1.0), (9, 0.46, 0.95), (5, 0.46, 1.0))):
        veil = np.clip((clouds((height, width), seed, 2) - least) / (1 - least), 0, 1) ** 1.1
        picture += (colour - picture) * (veil * share)[..., None]
    grain = np.random.default_rng(1).uniform(-0.5, 0.5, (height, width, 1)) / 255
    Image.fromarray((np.clip(picture + grain, 0, 1) * 255 + 0.5).astype(np.uint8)).save(file, quality=90, method=6)


def square(side):
    """x to the right and y upwards, -1 to 1."""
    y, x = (np.mgrid[0:side, 0:side] + 0.5) / side * 2 - 1
    return x, -y


def blurred(folder, name, picture, alpha, size=256):
    """Far away nothing has an edge: so nobody takes it for something to hit."""
    colours = np.concatenate([picture * alpha[..., None], alpha[..., None]], 2)
    bands = [Image.fromarray(colours[..., i].astype(np.float32)).resize((size, size), Image.BOX) for i in range(4)]
    soft = np.stack([np.asarray(Image.fromarray((np.clip(np.asarray(band), 0, 1) * 255).astype(np.uint8)).filter(ImageFilter.GaussianBlur(size / 64))) for band in bands], 2) / 255.0
    soft[..., :3] /= np.maximum(soft[..., 3:], 1 / 255)
    Image.fromarray((np.clip(soft, 0, 1) * 255 + 0.5).astype(np.uint8)).save(folder / f"{name}.png", optimize=True)


def planet(folder, name, colours, hoop=None, side=768):
    x, y = square(side)
    radius = 0.52 if hoop else 0.86
    lean = np.radians(18)
    along, up = (x * np.cos(lean) + y * np.sin(lean)) / radius, (y * np.cos(lean) - x * np.sin(lean)) / radius
    away = np.hypot(along, up)
    stripes = np.array([rgb(colour) for colour in colours])
    picture = stripes[(np.clip((np.arcsin(np.clip(up, -1, 1)) / np.pi + 0.5) * 7, 0, 6.99)).astype(int) % len(colours)]
    picture = picture * np.clip(1.08 - 0.3 * np.hypot(x / radius + 0.4, y / radius - 0.4) ** 1.5, 0.5, 1.1)[..., None]
    alpha = (away < 1).astype(float)
    if hoop:
        reach = np.hypot(along, up / 0.34)
        front = (reach > 1.35) & (reach < 1.8) & ((away > 1) | (up < 0))
        picture[front], alpha[front] = rgb(hoop), 1
    blurred(folder, name, picture, alpha)


def crescent(folder, side=768):
    x, y = square(side)
    alpha = ((np.hypot(x, y) < 0.84) & (np.hypot(x - 0.42, y - 0.18) > 0.7)).astype(float)
    blurred(folder, "moon", np.broadcast_to(rgb("#FFEBB8"), (side, side, 3)) * (1.02 - 0.1 * np.hypot(x + 0.6, y - 0.5))[..., None], alpha)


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
