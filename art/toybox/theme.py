"""The pictures that a game brings for the pages around its levels: content/pictures/kit/<theme>.

    theme = Theme("fish", colours=(four colours of won levels), base=seabed)

    @theme.world(1, "sand colour", "rim colour")    a little world; also makes its grey twin
    @theme.page(sky, guest)                         the wide landscape; also makes its upright twin, "bare", "won" and "lost"
    @theme.tiles                                    a level's block in any colour
"""
import random

import bpy
from PIL import Image, ImageChops, ImageEnhance, ImageFilter, ImageOps

from .outline import circle, soft
from .picture import ONLY_OUTLINES, outlined, recipe, save, shoot, stored, things_seen
from .props import bunting
from .shapes import plate, star
from .sights import RAINBOW, balloon
from .stage import camera, ground_at, icon_camera, new_scene, page_camera

WIDTH, HEIGHT = 1920, 1080


def wide_camera():
    """19 units wide at y = 0; the upright picture is the middle six."""
    camera((0, -14, 4.2), (0, 0, 3.2), lens=36 * 14 / 18.96)


def plant(*things):
    """Puts (function, x, y, size, ...) on the land."""
    heights = [ground_at(x, y) for _, x, y, *_ in things]
    for (make, x, y, size, *rest), z in zip(things, heights):
        make((x, y, z - 0.04), size, *rest)["planted"] = True


def _side_toys():
    return [thing for thing in bpy.context.scene.objects if thing.type == "EMPTY" and not thing.parent and abs(thing.location.x) > 3.5]


def _close_ranks():
    """Brings the toys at the sides of the wide landscape to the edges of the upright picture, smaller."""
    toys = _side_toys()
    for toy in toys:
        toy.location.x *= 0.36
        toy.scale *= 0.5
        toy.location.z -= 100  # out of the way of the search for the ground
    heights = [ground_at(*toy.location[:2]) - 0.04 if "planted" in toy else toy.location.z + 100 for toy in toys]
    for toy, height in zip(toys, heights):
        toy.location.z = height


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
                picture = Image.open(shoot(f"{self.folder}/world_{number}.webp", 720, samples=32, scale=1)).convert("RGBA")
                save(_asleep(picture), f"{self.folder}/world_{number}_locked.webp")
        return keep

    def page(self, sky, guest):
        """`guest(at, size, colour, mood, lean)` makes one of the game's figures, for the party."""
        def keep(build):
            @recipe(name="page")
            def _():
                random.seed(3)
                build()
                wide_camera()
                file = shoot(f"{self.folder}/page.webp", WIDTH, HEIGHT, samples=10, ground=sky, scale=1)
                save(_at_dusk(Image.open(file)), f"{self.folder}/lost.webp")

            @recipe(name="page_upright")
            def _():
                random.seed(3)
                build()
                _close_ranks()
                page_camera()
                shoot(f"{self.folder}/page_upright.webp", 810, 1440, samples=10, ground=sky, scale=1)

            @recipe(name="bare")
            def _():
                random.seed(3)
                build()
                for toy in _side_toys():
                    if toy.location.z < 8.2 and toy.location.y < 15:
                        toy.location.z -= 100
                wide_camera()
                shoot(f"{self.folder}/bare.webp", WIDTH, HEIGHT, samples=10, ground=sky, scale=1)

            @recipe(name="won")
            def _():
                _party(guest)
                wide_camera()
                place = _in_sunshine(stored(f"{self.folder}/bare.webp").resize((WIDTH, HEIGHT), Image.BICUBIC))
                if ONLY_OUTLINES:
                    things = things_seen(WIDTH, HEIGHT)
                    place.paste(stored(f"{self.folder}/won.webp").convert("RGBA"), mask=Image.fromarray(things.any(-1)))
                    save(outlined(place, things), f"{self.folder}/won.webp")
                    return
                file = shoot(f"{self.folder}/party.png", WIDTH, HEIGHT, samples=10, scale=1, colours=0)
                save(Image.alpha_composite(place, Image.open(file).convert("RGBA")), f"{self.folder}/won.webp")
                file.unlink()
        return keep

    def tiles(self, build):
        """`build(colour)` makes a block two units across whose front is free for a number, half a unit before y = 0 at most."""
        @recipe(name="tiles")
        def _():
            for name, colour in (*enumerate(self.colours, 1), ("next", "yellow"), ("locked", "#E4E2EE")):
                new_scene()
                build(colour)
                if name == "locked":
                    plate("#B4B0C8", soft(circle(0.22, z=0.2) | soft([(-0.11, 0.1), (0.11, 0.1), (0.21, -0.34), (-0.21, -0.34)], 0.04), 0.02), 0.1, 0.03,
                          at=(0, -0.5, 0))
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
    calm = ImageEnhance.Color(page.reduce(2).filter(ImageFilter.GaussianBlur(2))).enhance(0.75)
    return ImageChops.multiply(calm, Image.new("RGB", calm.size, "#BDB8F2"))


def _in_sunshine(page):
    """Warm in the middle."""
    glow = ImageOps.invert(Image.radial_gradient("L")).resize(page.size, Image.BICUBIC).point(lambda value: int((value / 255) ** 2.2 * 150))
    return Image.composite(Image.new("RGB", page.size, "#FFF2C0"), page, glow).convert("RGBA")


def _party(guest):
    """Flags, balloons and figures that leap for joy, left and right of the upright picture."""
    for start, end in ((-10.2, -3.2), (-3.2, 3.2), (3.2, 10.2)):
        bunting((start, 0, 8.6), (end, 0, 8.6), 9, size=0.62, sag=0.55)
    for side, colours in ((-1, ("pink", "green", "blue")), (1, ("orange", "violet", "yellow"))):
        for (x, z, size, lean, mood), colour in zip(((5.1, 2.7, 1.9, 12, "laugh"), (7.2, 0.5, 1.7, -10, "smile"), (4.8, -0.7, 1.4, -8, "wink")), colours):
            guest((side * x, -1, z), size, colour, mood, side * lean)
        for i, (x, z, size, lean) in enumerate(((8.0, 3.0, 3.2, 5), (7.3, 4.5, 3.0, -6), (4.5, 5.1, 2.4, -8))):
            balloon((side * x, 0.4 * i, z), size, RAINBOW[(2 * i + side) % 6], side * lean)
        for x, z, size in ((5.6, 6.3, 0.42), (4.2, 1.7, 0.3), (8.4, 2.8, 0.3), (6.8, -0.9, 0.34), (7.0, 3.5, 0.22)):
            star("yellow", size, size * 0.5, (side * x, -0.5, z), (0, x * 40, 0))
