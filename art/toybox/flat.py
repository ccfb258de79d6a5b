"""For pictures of flat games: a camera that counts in the game's own units, lettering, and soft shadows below cut-outs."""
from pathlib import Path

from PIL import Image, ImageFilter

from .outline import letters, moved
from .picture import ONLY_OUTLINES, save, shoot
from .places import FONT
from .shapes import plate
from .stage import camera

SCREENS = {"wide": (1920, 1080), "tall": (1080, 1920)}


def front(width, x=0.0, z=0.0):
    """Straight from the front, without perspective."""
    camera((x, -40, z), (x, 0, z), width=width)


def cutout(path, width, height=None, shadow=0.0, scale=1.5):
    """Takes a picture without a ground; `shadow` is how far, in parts of its height, a soft one falls to the lower right."""
    if not shadow or ONLY_OUTLINES:
        shoot(path, width, height, scale=scale)
        return
    picture = Image.open(shoot(str(Path(path).with_suffix(".png")), width, height, scale=scale, colours=0)).convert("RGBA")
    way = shadow * picture.height
    shade = Image.new("L", picture.size)
    shade.paste(picture.getchannel("A").point(lambda a: a * 0.3), (round(way / 2), round(way)))
    below = Image.new("RGBA", picture.size, "#4A2C2A")
    below.putalpha(shade.filter(ImageFilter.GaussianBlur(way * 0.7)))
    save(Image.alpha_composite(below, picture), path)


def lettering(word, colours, size, x=0.0, z=0.0):
    """A word of chubby letters that hop, on a cream ground of its own outline, which it returns."""
    signs = [letters(sign + "    Hy", size, FONT) for sign in word]  # what follows gives every letter the same base line
    signs = [sign.intersection(moved([(0, -9), (size * 0.8, -9), (size * 0.8, 9), (0, 9)], sign.bounds[0] - 0.01)) for sign in signs]
    gap = size * 0.025
    left = x - (sum(sign.bounds[2] - sign.bounds[0] + gap for sign in signs) - gap) / 2
    ground = None
    for i, sign in enumerate(signs):
        shape = moved(sign, left - sign.bounds[0], z + size * 0.018 * (-1) ** i)
        plate(colours[i % len(colours)], shape, size * 0.2, size * 0.04, at=(0, -size * 0.08, 0))
        ground = shape if ground is None else ground | shape
        left += sign.bounds[2] - sign.bounds[0] + gap
    ground = ground.buffer(size * 0.16).buffer(-size * 0.085)
    plate("cream", ground, size * 0.12)
    return ground
