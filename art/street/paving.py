"""Three ways to pave a road: light grey patterns that repeat every five metres and take the colour of the town."""
import numpy as np
from PIL import Image

from solid import CONTENT

SIDE = 512


def save(name, shade):
    path = CONTENT / f"pictures/runner/{name}.png"
    path.parent.mkdir(parents=True, exist_ok=True)
    Image.fromarray(np.clip(shade * 255, 0, 255).astype(np.uint8)).convert("P", palette=Image.ADAPTIVE, colors=24).save(path, optimize=True)
    print("made", path.name, path.stat().st_size, "bytes")


def joints(distance, width):
    """1 on a stone, 0.9 in the joint, with a soft edge; `distance` counts from the stone's rim in metres."""
    return 0.9 + 0.1 * np.clip((distance - width / 2) / 0.03, 0, 1)


def stones(rows, columns, shift, round_by):
    """Rows of stones with round corners, every second row moved aside."""
    y, x = np.mgrid[0:SIDE, 0:SIDE] / SIDE
    row = np.floor(y * rows).astype(int)
    along = (x + (row % 2) * shift / columns) % 1 * columns
    column = np.floor(along).astype(int)
    size = np.array((5 / columns, 5 / rows))
    at = np.abs(np.stack([along % 1 - 0.5, y * rows % 1 - 0.5], -1)) * size
    corner = np.maximum(at - (size / 2 - round_by), 0)
    distance = round_by - np.hypot(corner[..., 0], corner[..., 1]) + np.minimum(np.max(at - (size / 2 - round_by), -1), 0) * -1
    tone = np.random.default_rng(5).uniform(0.965, 1, (rows, columns))[row, column % columns]
    return joints(distance, 0.05) * tone


def scales():
    """Fans, as fish have them."""
    y, x = np.mgrid[0:SIDE, 0:SIDE] / SIDE * 4
    shade = np.ones((SIDE, SIDE))
    for row in range(10, -3, -1):
        for column in range(-1, 6):
            away = np.hypot(x - column - (row % 2) / 2, y - row / 2)
            inside = away < 0.56
            rings = 0.985 - 0.02 * (np.floor(away * 7.2) % 2)
            shade = np.where(inside, np.where(away > 0.53, 0.9, rings), shade)
    return shade


def make():
    save("paving_slabs", stones(4, 4, 0.5, 0.06))
    save("paving_cobbles", stones(10, 8, 0.5, 0.16))
    save("paving_fans", scales())
