"""The small pictures on the baby: six skins and six pairs of eyes, and the plain colours of its other parts."""
import numpy as np
from PIL import Image
from field import smooth
from head import SKIN_PLAIN

SKINS = [("#FCD2B6", "#F58A84"), ("#F2BE95", "#EA7C6C"), ("#D99F72", "#CF6A52"), ("#A86E48", "#B04A3A"),
         ("#75472E", "#98392C"), ("#A9E08A", "#F9A04B")]
IRISES = ["#5B3420", "#2F80ED", "#2FA35A", "#7B4DDB", "#E07B1F", "#F2548B"]
INK = "#2B1714"


def rgb(text):
    return np.array([int(text[i:i + 2], 16) for i in (1, 3, 5)], float)


def over(picture, colour, share):
    return picture + (rgb(colour) - picture) * np.clip(share, 0, 1)[..., None]


def canvas(size):
    x, y = np.meshgrid((np.arange(size) + .5) / size, (np.arange(size) + .5) / size)
    return x, y


def save(picture, path):
    Image.fromarray(np.clip(picture + .5, 0, 255).astype(np.uint8)).save(path, optimize=True)


def skin(plain, rosy, size=256):
    x, y = canvas(size)
    picture = np.ones((size, size, 3)) * rgb(plain)
    reach = .375 / 1.948                                # picture units in one unit of length, see head_uv
    u, v = (x - .39) / reach, -(y - .39) / reach
    for side in (-1, 1):
        far = np.hypot((u - side * .385) / .135, (v - .075) / .105)
        picture = over(picture, rosy, .62 * smooth(1.15, .25, far))
    picture = over(picture, rosy, .22 * smooth(.10, .03, np.hypot(u, v - .16)))     # nose tip
    picture = over(picture, rosy, smooth(SKIN_PLAIN[1], .80, y) * (x > .80))
    return picture


def eye(iris, size=256):
    x, y = canvas(size * 3)
    u, v = (x - .5) * 2, (.5 - y) * 2                   # v up
    r = np.hypot(u, v)
    edge = 3 / size
    disc = lambda cx, cy, radius, tall=1.0: smooth(radius + edge, radius - edge, np.hypot(u - cx, (v - cy) / tall))
    picture = np.ones((*r.shape, 3)) * rgb("#FFFFFF")
    picture = over(picture, "#DCE6F2", .5 * smooth(.15, .62, v))         # the lid's shade
    picture = over(picture, INK, disc(0, 0, .435))
    picture = over(picture, iris, disc(0, 0, .400))
    light = np.clip(rgb(iris) * .75 + 90, 0, 255)
    glow = disc(0, 0, .385) * smooth(.12, -.33, v) * .85
    picture = picture + (light - picture) * glow[..., None]
    picture = over(picture, INK, disc(0, .01, .315))
    picture = over(picture, "#FFFFFF", disc(-.125, .165, .115))
    picture = over(picture, "#FFFFFF", .92 * disc(.13, -.15, .058))
    return picture.reshape(size, 3, size, 3, 3).mean((1, 3))


def paint(folder):
    folder.mkdir(parents=True, exist_ok=True)
    for i, (plain, blush) in enumerate(SKINS):
        save(skin(plain, blush), folder / f"skin{i}.png")
    for i, iris in enumerate(IRISES):
        save(eye(iris), folder / f"eyes{i}.png")


COLOURS = {
    "Mouth": "#8E2038", "Tongue": "#F47C8C", "Brow": "#5A3423", "Hair": "#74421F",
    "Cream": "#FFF6E3", "Blue": "#2F80ED", "Navy": "#1F4FA8", "Sky": "#8FD0F5", "Pink": "#F2548B", "Rose": "#FFB3CC",
    "Green": "#3DBB5E", "Orange": "#FF8C1A", "Yellow": "#FFC21A", "Violet": "#7B4DDB", "Lilac": "#C9B3F5", "Ink": "#4A2C2A",
    "Red": "#E8413C", "Mint": "#A8E6CF", "GoldGloss": "#FFC93A", "LensGloss": "#33405E", "SeaGloss": "#39A7E0", "RubyGloss": "#E23B5A",
}
