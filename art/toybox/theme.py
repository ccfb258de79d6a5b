"""The pictures that a game brings for the pages around its levels: content/pictures/kit/<theme>.

    theme = Theme("fish", colours=(four colours of won levels), base=seabed)

    @theme.world(1, "sand colour", "rim colour")    a little world; also makes its grey twin
    @theme.page(sky, guest)                         the wide landscape; also makes the level ends "won" and "lost"
    @theme.tiles                                    a level's block in any colour
"""
import random

from PIL import Image, ImageChops, ImageEnhance, ImageFilter, ImageOps

from .outline import circle, soft
from .picture import recipe, save, shoot
from .places import CONTENT
from .props import bunting
from .shapes import plate, star
from .sights import RAINBOW, balloon
from .stage import camera, ground_at, icon_camera, new_scene

WIDTH, HEIGHT = 1920, 1080


def wide_camera():
    """19 units wide at y = 0; the upright picture is the middle six."""
    camera((0, -14, 4.2), (0, 0, 3.2), lens=36 * 14 / 18.96)


def plant(*things):
    """Puts (function, x, y, size, ...) on the land."""
    heights = [ground_at(x, y) for _, x, y, *_ in things]
    for (make, x, y, size, *rest), z in zip(things, heights):
        make((x, y, z - 0.04), size, *rest)


class Theme:
    def __init__(self, name, colours, base):
        self.folder, self.colours, self.base = f"pictures/kit/{name}", colours, base

    def world(self, number, ground, rim):
        """Things stand on z = 0, within 0.85 of the middle, and are at most 1.35 high."""
        def keep(build):
            @recipe(name=f"world_{number}")
            def _():
                self.base(ground, rim)
                build()
                icon_camera(2.25, (0, 0, 0.42), lift=0.28)
                file = shoot(f"{self.folder}/world_{number}.png", 560, scale=1.4, colours=0)
                picture = Image.open(file).convert("RGBA")
                save(picture, f"{self.folder}/world_{number}.png")
                save(_asleep(picture), f"{self.folder}/world_{number}_locked.png")
        return keep

    def page(self, sky, guest):
        """`guest(at, size, colour, mood, lean)` makes one of the game's figures, for the party."""
        def keep(build):
            @recipe(name="page")
            def _():
                random.seed(3)
                build()
                wide_camera()
                file = shoot(f"{self.folder}/page.jpg", WIDTH, HEIGHT, samples=10, ground=sky, scale=1)
                save(_at_dusk(Image.open(file)), f"{self.folder}/lost.jpg")

            @recipe(name="won")
            def _():
                _party(guest)
                wide_camera()
                file = shoot(f"{self.folder}/party.png", WIDTH, HEIGHT, samples=10, scale=1, colours=0)
                party, page = Image.open(file).convert("RGBA"), Image.open(CONTENT / self.folder / "page.jpg")
                file.unlink()
                save(Image.alpha_composite(_in_sunshine(page), party), f"{self.folder}/won.jpg")
        return keep

    def tiles(self, build):
        """`build(colour)` makes a block two units across whose front is free for a number, half a unit before y = 0 at most."""
        @recipe(name="tiles")
        def _():
            for name, colour in (*enumerate(self.colours, 1), ("next", "yellow"), ("locked", "#E4E2EE")):
                new_scene()
                build(colour)
                if name == "locked":
                    plate("#B4B0C8", soft(circle(0.22, z=0.2) | soft([(-0.11, 0.1), (0.11, 0.1), (0.21, -0.34), (-0.21, -0.34)], 0.04), 0.02), 0.1, 0.03, at=(0, -0.5, 0))
                icon_camera(2.2, (0, 0, 0), lift=0.04)
                shoot(f"{self.folder}/tile_{name}.png", 200)


def _asleep(picture):
    """Grey, with a breath of its colours left."""
    alpha = picture.getchannel("A")
    grey = ImageOps.colorize(picture.convert("L"), "#565472", "#F4F3FA").convert("RGBA")
    grey = Image.blend(grey, picture, 0.16)
    grey.putalpha(alpha)
    return grey.resize((440, 440), Image.LANCZOS)


def _at_dusk(page):
    calm = ImageEnhance.Color(page.filter(ImageFilter.GaussianBlur(3))).enhance(0.7)
    return ImageChops.multiply(calm, Image.new("RGB", page.size, "#B4B0EE"))


def _in_sunshine(page):
    """Out of focus, and warm in the middle."""
    glow = ImageOps.invert(Image.radial_gradient("L")).resize(page.size, Image.BICUBIC).point(lambda value: int((value / 255) ** 2.2 * 150))
    return Image.composite(Image.new("RGB", page.size, "#FFF2C0"), page.filter(ImageFilter.GaussianBlur(5)), glow).convert("RGBA")


def _party(guest):
    """Flags, balloons and figures that leap for joy, left and right of the upright picture."""
    for start, end in ((-10.2, -3.2), (-3.2, 3.2), (3.2, 10.2)):
        bunting((start, 0, 8.6), (end, 0, 8.6), 9, size=0.62, sag=0.55)
    for side, colours in ((-1, ("pink", "green", "blue")), (1, ("orange", "violet", "pink"))):
        for (x, z, size, lean, mood), colour in zip(((5.4, 2.4, 2.3, 14, "laugh"), (7.9, 0.4, 2.0, -12, "smile"), (4.9, -0.9, 1.5, -8, "wink")), colours):
            guest((side * x, -1, z), size, colour, mood, side * lean)
        for i, (x, z, size, lean) in enumerate(((8.5, 3.6, 3.2, 8), (7.6, 4.3, 3.0, -6), (4.3, 5.0, 2.4, -8))):
            balloon((side * x, 0.4 * i, z), size, RAINBOW[(2 * i + side) % 6], side * lean)
        for x, z, size in ((6.0, 6.4, 0.42), (4.0, 1.5, 0.3), (9.0, 3.0, 0.3), (6.6, -1.2, 0.34), (7.0, 3.4, 0.22)):
            star("yellow", size, size * 0.5, (side * x, -0.5, z), (0, x * 40, 0))
