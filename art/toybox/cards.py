"""The cards of the pairs game, two units across."""
from .menagerie import toy
from .outline import circle, rectangle
from .shapes import disc, group, plate, star


def card(rim, inside):
    return [plate(rim, rectangle(2, 2, 0.36), 0.3, 0.13), plate(inside, rectangle(1.7, 1.7, 0.24), 0.1, 0.04, at=(0, -0.13, 0))]


def card_back():
    dots = [disc("#6FB0FA", 0.065, 0.06, (0.62 * x, -0.18, 0.62 * z)) for x in (-1, 0, 1) for z in (-1, 0, 1) if x and z]
    return [*card("cream", "blue"), plate("#4F97F5", circle(0.62), 0.06, at=(0, -0.18, 0)), star("yellow", 0.5, 0.24, (0, -0.24, -0.02)), *dots]


def open_card(colour, name, **place):
    return group(*card("white", colour), toy(name, (0, -0.55, 0), 0.76), **place)
