"""The colours of every toy, page and button."""

COLOURS = {
    "sky": "#9FD4E8",
    "floor": "#D8F6FA",
    "cream": "#FFF6E3",
    "ink": "#4A2C2A",
    "blue": "#2F80ED",
    "pink": "#F2548B",
    "green": "#3DBB5E",
    "orange": "#FF8C1A",
    "yellow": "#FFC21A",
    "violet": "#7B4DDB",
    "white": "#F4F5F7",
    "red": "#EE3D4A",
    "brown": "#8A5430",
    "wood": "#E8B878",
    "skin": "#FFCFA8",
    "cheek": "#FF8E9A",
    "mouth": "#A3213F",
    "tongue": "#FF8090",
    "grey": "#B8C4CE",
    "mint": "#A6E8C8",
    "peach": "#FFC9A3",
    "lilac": "#CDB8F5",
    "rose": "#FFB8CF",
}


def linear(colour):
    """A palette name or "#RRGGBB" as (r, g, b) in linear light, the way Blender wants it."""
    if not isinstance(colour, str):
        return tuple(colour)
    digits = COLOURS.get(colour, colour).lstrip("#")
    srgb = [int(digits[i:i + 2], 16) / 255 for i in (0, 2, 4)]
    return tuple(c / 12.92 if c <= 0.04045 else ((c + 0.055) / 1.055) ** 2.4 for c in srgb)


def mix(a, b, part):
    """Between two colours: 0 is a, 1 is b."""
    return tuple(x + (y - x) * part for x, y in zip(linear(a), linear(b)))
