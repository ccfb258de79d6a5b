"""Vinyl pads, square or round: pictures that play or start something."""
from .outline import rectangle
from .palette import mix
from .picture import recipe, shoot
from .shapes import group, plate
from .stage import icon_camera

FRONT = -0.5  # where toys stand before their pads


def at_front(*things, **place):
    """Brings things that were built around the origin before their pad."""
    return group(*things, **{"at": (0, FRONT, 0), **place})


def pads(folder, size=256, corners=0.5, pale=0.22):
    """For pictures that lie in one folder: `on_pad = pads("soundboard")`, then `@on_pad("blue")` before the function that builds the toy."""
    def on_pad(colour):
        def keep(toy):
            def make():
                plate(colour, rectangle(1.96, 1.96, corners), 0.5, 0.2)
                plate(mix(colour, "white", pale), rectangle(1.62, 1.62, corners - 0.14), 0.1, at=(0, -0.22, 0))
                toy()
                icon_camera(2.12, (0, 0, -0.04), lift=-0.2)
                shoot(f"pictures/{folder}/{toy.__name__}.png", size, scale=560 / size)
            return recipe(make, name=toy.__name__)
        return keep
    return on_pad
