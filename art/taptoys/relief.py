"""Paints flat outlines as if they were soft vinyl in the toybox's light: a wide place in seconds, where a rendering takes minutes.

A picture is 19.2 x 10.8 units; x is 0 in its middle, z is 0 at its lower edge. What is painted later lies in front.
`in_both_shapes` paints a place once for the widest windows and once for upright ones.
"""
import random
from dataclasses import dataclass

import numpy as np
from PIL import Image, ImageDraw
from scipy.ndimage import distance_transform_edt, gaussian_filter

from toybox import *

WIDTH, HEIGHT, UNIT = 1920, 1080, 100
FINER = 3  # outlines are drawn so much larger, for smooth edges
KEY = np.array((-0.45, 0.62, 0.64), np.float32)
GLANCE = np.array((-0.25, 0.34, 0.907), np.float32)
FLAT, GLOWING = 0, -1  # in place of the roundness of a part


def _resized(values, size):
    return np.asarray(Image.fromarray(values.astype(np.float32)).resize(size, Image.BICUBIC))


def _blurred(values, sigma):
    """Wide blurs are made small and enlarged."""
    step = max(1, int(sigma / 3))
    if step == 1:
        return gaussian_filter(values, sigma)
    height, width = values.shape
    return _resized(gaussian_filter(_resized(values, (max(2, width // step), max(2, height // step))), sigma / step), (width, height))


@dataclass(frozen=True)
class Frame:
    """What a picture shows. In an upright one the ground begins lower and the sky ends higher; what stands at the sides moves together."""
    width: int = WIDTH
    height: int = HEIGHT
    below: float = 0.0
    above: float = 0.0
    together: float = 1.0

    @property
    def is_tall(self):
        return self.height > self.width


USUAL, WIDE, TALL = Frame(), Frame(2560), Frame(1080, 1920, below=4.4, above=4.0, together=0.54)


def in_both_shapes(paint, path):
    """Adds "_tall" to the name of the upright picture."""
    for frame, ending in ((WIDE, ""), (TALL, "_tall")):
        Place.frame = frame
        random.seed(path)
        paint().save(f"pictures/{path}{ending}.webp")
    Place.frame = USUAL


class Place:
    frame = USUAL

    def __init__(self, *sky):
        """Begins with colours that blend from the top down."""
        stops = np.array([linear(colour) for colour in sky], np.float32)
        rows = np.linspace(0, len(stops) - 1, self.frame.height)
        column = np.stack([np.interp(rows, range(len(stops)), stops[:, i]) for i in range(3)], -1).astype(np.float32)
        self.sky = column[:, None]
        self.pixels = np.repeat(self.sky, self.frame.width, 1)

    def put(self, shape, colour, roundness=None, shadow=0.22, opacity=1.0):
        """A part whose edges are round by so many units; as round as it can be unless told."""
        shape = outline(shape) & self._seen()
        if shape.is_empty:
            return
        mask, corner = self._mask(shape, 110 if roundness == GLOWING else 60)
        colour = np.array(linear(colour), np.float32)
        if roundness == GLOWING:
            self._lay(corner, _blurred(mask, min(32, 4 + 22 * shape.area ** 0.5)) * 0.7, colour)
        if roundness in (FLAT, GLOWING):
            self._lay(corner, mask * opacity, colour)
            return
        if shadow:
            reach = min(14, 2 + 12 * shape.area ** 0.5)
            self._shade(corner, _blurred(np.roll(mask, (round(reach * 0.7), round(reach * 0.5)), (0, 1)), reach) * shadow)
        self._lay(corner, mask * opacity, self._lit(mask, colour, roundness))

    def mist(self, shape, colour, opacity, blur):
        """Light without an edge: rays, spotlights, the glow of a sky."""
        mask, corner = self._mask(outline(shape), round(blur * UNIT * 3))
        self._lay(corner, _blurred(mask, blur * UNIT) * opacity, np.array(linear(colour), np.float32))

    def hang(self, prop, x, z, size=1.0, lean=0, shadow=0.2):
        """A prop is a list of (outline, colour) or (outline, colour, roundness), about a unit high."""
        self._hang(prop, x * self.frame.together, z + self.frame.above * min(max((z - 6) / 4, 0), 1), size, lean, shadow)

    def _hang(self, prop, x, z, size, lean, shadow):
        for shape, colour, *rest in prop:
            roundness = rest[0] * size if rest and rest[0] > 0 else rest[0] if rest else None
            self.put(moved(turned(shape, -lean), x, z, size), colour, roundness, shadow)

    def stand(self, prop, x, z, size=1.0, lean=0):
        """The same on the ground, with its shadow."""
        x *= self.frame.together
        half = max(shape.bounds[2] - shape.bounds[0] for shape, *_ in prop) * size * 0.42
        mask, corner = self._mask(circle(half, x + half * 0.2, z, 0.2), 60)
        self._shade(corner, _blurred(mask, 5 + half * 9) * 0.45)
        self._hang(prop, x, z - 0.03 * size, size, lean, shadow=0.13)

    def recede(self, haze=0.3, blur=1.5):
        """All that is painted so far moves into the distance."""
        self.pixels = gaussian_filter(self.pixels + (self.sky - self.pixels) * haze, (blur, blur, 0))

    def save(self, path):
        save(to_image(np.concatenate([self.pixels, np.ones((self.frame.height, self.frame.width, 1), np.float32)], -1)), path)

    def _seen(self):
        """With a margin."""
        width, height = self.frame.width / UNIT, self.frame.height / UNIT
        return rectangle(width + 4.8, height + 4.2, 0, 0, height / 2 - self.frame.below)

    def _mask(self, shape, margin):
        middle, floor = self.frame.width // 2, self.frame.height - round(self.frame.below * UNIT)
        left, low, right, high = shape.bounds
        x, y = int(left * UNIT) + middle - margin, floor - int(high * UNIT) - margin
        size = (int((right - left) * UNIT) + 2 * margin, int((high - low) * UNIT) + 2 * margin)
        image = Image.new("L", (size[0] * FINER, size[1] * FINER))
        pen = ImageDraw.Draw(image)
        for polygon in getattr(shape, "geoms", [shape]):
            if polygon.area > 0:
                for ring, ink in ((polygon.exterior, 255), *((hole, 0) for hole in polygon.interiors)):
                    pen.polygon([((px * UNIT + middle - x) * FINER, (floor - pz * UNIT - y) * FINER) for px, pz in ring.coords], ink)
        return np.asarray(image.reduce(FINER), np.float32) / 255, (x, y)

    @staticmethod
    def _lit(mask, colour, roundness):
        height, width = mask.shape
        step = 1 + int((mask.sum() ** 0.5) / 260)
        small = _resized(mask, (width // step, height // step)) > 0.5
        inward = (distance_transform_edt(small) - distance_transform_edt(~small)) * step
        radius = max(1.5, min(inward.max(), roundness * UNIT if roundness else 1e9))
        down, right = np.gradient(gaussian_filter(inward, max(1.2, radius / step * 0.22)), step)
        slope = np.clip(1 - gaussian_filter(inward, 1.2) / radius, 0, 1) * 0.97
        x, z = -right * slope, down * slope
        front = np.sqrt(np.clip(1 - x * x - z * z, 0, 1))
        wrapped = np.clip((x * KEY[0] + z * KEY[1] + front * KEY[2] + 0.45) / 1.45, 0, 1)
        light = _resized(0.5 + 0.62 * wrapped + 0.1 * np.clip(x, 0, 1) ** 3, (width, height))[..., None]
        shine = _resized(0.1 * np.clip(x * GLANCE[0] + z * GLANCE[1] + front * GLANCE[2], 0, 1) ** 26, (width, height))[..., None]
        # The shade of vinyl is richer, never grey; that of white things is light and takes the sky's colour.
        pale = colour.min() ** 2
        own = colour / max(colour.max(), 0.02) * (1 - pale * np.array((0.45, 0.3, 0), np.float32))
        shade = np.clip(1 - light, 0, 1)
        return colour * (light + shade * 0.45 * pale) * (1 + (own - 1) * 0.8 * shade) + shine

    def _window(self, corner, values):
        """The part of the picture that something at a corner covers, and the part of that thing which is inside."""
        x, y = corner
        height, width = values.shape[:2]
        left, top, right, low = max(x, 0), max(y, 0), min(x + width, self.frame.width), min(y + height, self.frame.height)
        right, low = max(left, right), max(top, low)
        return self.pixels[top:low, left:right], (slice(top - y, low - y), slice(left - x, right - x))

    def _lay(self, corner, cover, colours):
        target, inside = self._window(corner, cover)
        if target.size:
            target += ((colours[inside] if colours.ndim == 3 else colours) - target) * np.clip(cover[inside], 0, 1)[..., None]

    def _shade(self, corner, amount):
        target, inside = self._window(corner, amount)
        if target.size:
            own = target / np.maximum(target.max(-1, keepdims=True), 0.02)
            target *= 1 - np.clip(amount[inside], 0, 1)[..., None] * (1.5 - 0.6 * own)
