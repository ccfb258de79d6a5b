"""The picture that tells the ground's shader where paths, grass and soft shadows are."""
import numpy as np
from PIL import Image, ImageDraw
from scipy.ndimage import distance_transform_edt, gaussian_filter

import plan

SIZE, FINER, SPAN, REACH = 1024, 4, 136.0, 1.0  # pixels; units across; the distance from an edge that full colour stands for


def mask(shape, size=SIZE * FINER, span=SPAN):
    """Where a shape lies in a square picture of so many pixels and units across."""
    image = Image.new("L", (size, size), 0)
    draw = ImageDraw.Draw(image)
    to = lambda ring: [((x / span + 0.5) * size - 0.5, (0.5 - z / span) * size - 0.5) for x, z in ring.coords]  # noqa: E731
    for part in getattr(shape, "geoms", [shape]):
        draw.polygon(to(part.exterior), 255)
        for hole in part.interiors:
            draw.polygon(to(hole), 0)
    return np.asarray(image) > 127


def smaller(values):
    return values.reshape(SIZE, FINER, SIZE, FINER).mean((1, 3))


def distance(shape):
    """0.5 on the edge, more inside."""
    inside = mask(shape)
    away = (distance_transform_edt(inside) - distance_transform_edt(~inside)) * SPAN / SIZE / FINER
    return smaller(np.clip(gaussian_filter(away, 5) / REACH / 2 + 0.5, 0, 1))


def paint(target, standing):
    """standing: (x, z, radius) of all that darkens the ground around it."""
    shade = np.zeros((SIZE, SIZE))
    z, x = np.meshgrid((0.5 - (np.arange(SIZE) + 0.5) / SIZE) * SPAN, ((np.arange(SIZE) + 0.5) / SIZE - 0.5) * SPAN, indexing="ij")
    for cx, cz, radius in standing:
        near = (abs(x - cx) < radius * 2.2) & (abs(z - cz) < radius * 2.2)
        shade[near] = np.maximum(shade[near], np.clip(1.25 - np.hypot(x[near] - cx, z[near] - cz) / radius, 0, 1))
    for name in plan.PLACES.keys() - plan.OPEN:
        shade = np.maximum(shade, np.clip((smaller(gaussian_filter(mask(plan.footprint(name, 0.2)).astype(np.float32), 14))), 0, 1) * 0.9)
    channels = [distance(plan.paths()), distance(plan.coast(plan.GRASS, 0.6)), 1 - np.clip(shade, 0, 1)]
    target.parent.mkdir(parents=True, exist_ok=True)
    Image.fromarray(np.round(np.stack(channels, -1) * 255).astype(np.uint8)).save(target, optimize=True)
