"""Props for painted places (see relief.py). Each stands on (0, 0) and is about a unit high. None has a face."""
import math
import random

from shapely.ops import unary_union

from toybox import *
from .relief import FLAT, GLOWING

SIDES = (-1, 1)
SNOW, CREAM, BARK, LEAF = "#FBFDFF", "cream", "#B98558", "#74CF8A"


def balls(*places, melt=0.03):
    return soft(unary_union([circle(r, x, z) for x, z, r in places]), melt)


def block(width, height, x=0.0, low=0.0, corner=0.04):
    return rectangle(width, height, corner, x, low + height / 2)


def dome(radius, x=0.0, z=0.0, squash=1.0):
    return soft(circle(radius, x, z, squash) & block(9, 9, 0, z, 0), radius * 0.1)


def peak(width, height, x=0.0, low=0.0, corner=0.04):
    return soft([(x - width / 2, low), (x + width / 2, low), (x, low + height)], corner)


def oval(wide, high, x, z, lean=0):
    return moved(turned(circle(wide, squash=high / wide), -lean), x, z)


def scatter(count, low, high):
    """Places all over the width that keep their distance."""
    return [(-9.6 + (i + random.random()) * 19.2 / count, low + (high - low) * ((i * 0.618 + random.random() * 0.2) % 1)) for i in range(count)]


def wavy(z, swing, length, shift=0.0):
    """Land below a wavy line."""
    return outline([(-16, -9), (16, -9), *((16 - i / 5, z + swing * math.sin((16 - i / 5) / length * math.tau + shift)) for i in range(161))])


# Outdoors

def cloud(colour=SNOW):
    return [(balls((-0.55, 0.22, 0.22), (-0.2, 0.42, 0.36), (0.25, 0.34, 0.3), (0.58, 0.2, 0.2), (0, 0.2, 0.2)) | block(1.1, 0.3, corner=0.1), colour)]


def sun(colour="#FFD95E"):
    """Hang it last: haze would make it grey."""
    rays = [(turned(stroke([(0, 0.72), (0, 0.9)], 0.08), i * 30), "#FFE9A0", FLAT) for i in range(12)]
    return [(circle(0.5), colour, GLOWING), *rays]


def moon():
    return [(soft(circle(0.5) - circle(0.42, 0.24, 0.14), 0.02), "#FFF1B8", GLOWING)]


def rainbow():
    colours = ("#FF9FB4", "#FFC98A", "#FFEE9C", "#A6E8C8", "#A9D4FA", "lilac")
    return [(stroke(arc(1 - i * 0.06, 0, 180), 0.064), colour) for i, colour in enumerate(colours)]


def tree(colour=LEAF, fruit=None):
    crown = balls((0, 0.74, 0.27), (-0.2, 0.56, 0.2), (0.2, 0.56, 0.21), (0, 0.52, 0.17))
    apples = [(circle(0.035, x, z), fruit) for x, z in ((-0.2, 0.56), (0.02, 0.82), (0.2, 0.6), (-0.02, 0.58))] if fruit else []
    return [(soft([(-0.08, 0), (0.08, 0), (0.045, 0.5), (-0.045, 0.5)], 0.02), BARK), (crown, colour), *apples]


def fir(colour="#6CBFA2", snow=None):
    parts = [(block(0.12, 0.2), BARK)]
    for width, low in ((0.72, 0.13), (0.58, 0.38), (0.42, 0.62)):
        parts.append((peak(width, 0.44, 0, low), colour))
        if snow:
            parts.append((soft(peak(width + 0.02, 0.45, 0, low) & circle(0.27, 0, low + 0.46), 0.02), snow))
    return parts


def bush(colour=LEAF):
    return [(balls((-0.45, 0.28, 0.3), (0, 0.45, 0.45), (0.45, 0.28, 0.3)) & block(3, 3), colour)]


def flower(colour, middle="#FFD45E", petals=5):
    angles = [math.tau * i / petals for i in range(petals)]
    leaves = [(oval(0.055, 0.13, s * 0.12, 0.22, s * 50), "#5FBF78") for s in SIDES]
    crown = [(circle(0.55 / petals + 0.005, 0.16 * math.sin(a), 0.74 + 0.16 * math.cos(a)), colour) for a in angles]
    return [(stroke([(0, 0.02), (0.02, 0.35), (0, 0.7)], 0.05), "#5FBF78"), *leaves, *crown, (circle(0.11, 0, 0.74), middle)]


def mushroom(colour, dots=CREAM, light=None):
    spots = [(circle(r, x, z, 0.85), dots, *([light] if light else [])) for x, z, r in ((0, 0.76, 0.08), (-0.26, 0.6, 0.06), (0.25, 0.62, 0.07))]
    return [(soft([(-0.17, 0), (0.17, 0), (0.11, 0.55), (-0.11, 0.55)], 0.07), CREAM), (dome(0.48, 0, 0.45), colour), *spots]


def fence(posts=5, colour=CREAM):
    rails = [(block(posts * 0.42, 0.11, 0, low), colour) for low in (0.2, 0.56)]
    return rails + [(soft(block(0.26, 0.8, x) | peak(0.26, 0.2, x, 0.77, 0.01), 0.05), colour) for x in ((i - (posts - 1) / 2) * 0.42 for i in range(posts))]


def house(wall, roof, door, high=0.6, icing=None):
    panes = [(block(0.17, 0.17, x, low), "#FFF3C4", 0.02) for low in (0.22 + 0.3 * i for i in range(round(high / 0.3) - 1))
        for x in (-0.19, 0.19) if x > 0 or low > 0.3]
    eaves = stroke([(-0.48, high - 0.02), (0, high + 0.4), (0.48, high - 0.02)], 0.13)
    return [(block(0.12, 0.3, 0.24, high + 0.1), roof), (block(0.8, high) | peak(0.8, 0.4, 0, high - 0.04), wall, 0.06), (eaves, icing or roof),
            (block(0.2, 0.36, -0.17, 0, 0.07), door, 0.03), (circle(0.07, 0, high + 0.1), "#FFF3C4", 0.02), *panes]


def rock(colour):
    return [(soft([(-0.7, 0), (0.7, 0), (0.55, 0.5), (0.05, 0.8), (-0.5, 0.55)], 0.2), colour)]


def castle(wall, roof):
    parts = [(block(0.8, 0.45), wall, 0.04), *((block(0.1, 0.12, x, 0.4, 0.02), wall, 0.03) for x in (-0.2, 0.2))]
    for x, high in ((0, 0.75), (-0.42, 0.55), (0.42, 0.55)):
        parts += [(block(0.25, high, x), wall), (peak(0.38, 0.32, x, high - 0.03, 0.025), roof), (block(0.07, 0.12, x, high - 0.2, 0.034), roof, 0.01)]
    return parts + [(block(0.16, 0.24, 0, 0, 0.07), roof, 0.02)]


def parasol(colour):
    top = dome(0.55, 0, 0.7, 0.55)
    return [(stroke([(0, 0), (0, 1.0)], 0.035), CREAM), (top, colour), (top & oval(0.2, 0.32, 0, 0.7), CREAM)]


# Toys and rooms

def cube(colour, sign):
    return [(block(1, 1, corner=0.16), colour, 0.16), (moved(sign, 0, 0.5), CREAM, 0.05)]


def toy_ball(colour):
    body = circle(0.5, 0, 0.5)
    return [(body, colour), (body & oval(0.19, 0.52, 0, 0.5, 25), CREAM, 0.12)]


def ring_tower():
    colours = ("#8CB9F5", "#8FDCA4", "#FFDA70", "#FFB36B", "#F79AB8")
    return [(circle(0.1, 0, 0.93), "#F5858D"), *((block(0.74 - i * 0.11, 0.19, 0, i * 0.165, 0.09), colour) for i, colour in enumerate(colours))]


def engine():
    wheels = [part for x, r in ((-0.35, 0.22), (0.12, 0.14), (0.45, 0.14)) for part in ((circle(r, x, r), "#F5858D"), (circle(r * 0.4, x, r), CREAM))]
    return [(soft([(0.3, 0.5), (0.46, 0.5), (0.53, 0.92), (0.23, 0.92)], 0.03), "#FFDA70"), (block(0.9, 0.42, 0.2, 0.2, 0.18), "#8CB9F5"),
            (block(0.52, 0.7, -0.35, 0.2), "#8FDCA4", 0.07), (block(0.28, 0.24, -0.35, 0.55), CREAM, 0.02),
            (block(0.68, 0.13, -0.35, 0.87, 0.06), "#F5858D"), *wheels]


def window(sky, *view):
    pane = circle(0.47)
    seen = [(shape & pane, *rest) for shape, *rest in view]
    return [(pane, sky, FLAT), *seen, (stroke([(-0.47, 0), (0.47, 0)], 0.04) | stroke([(0, -0.47), (0, 0.47)], 0.04), SNOW),
        (circle(0.55) - circle(0.45), SNOW)]


def books():
    spines = (("#F79AB8", -0.33, 0.9), ("#8CB9F5", -0.08, 1.0), ("#FFDA70", 0.17, 0.8), ("#8FDCA4", 0.42, 0.92))
    return [part for colour, x, high in spines for part in ((block(0.24, high, x), colour, 0.07), (block(0.16, 0.06, x, high - 0.25, 0.02), CREAM, FLAT))]


def tent(colour, stripes=CREAM):
    roof, wall = soft([(-0.68, 0.46), (0.68, 0.46), (0.2, 0.76), (0, 1.0), (-0.2, 0.76)], 0.02), block(1.14, 0.5)
    rays = [(roof & outline([(0, 1.02), (x - 0.12, 0.4), (x + 0.12, 0.4)]), stripes, 0.02) for x in (-0.48, 0, 0.48)]
    return [(wall, colour, 0.06), *((block(0.16, 0.5, x, corner=0), stripes, FLAT) for x in (-0.36, 0.36)),
        (peak(0.4, 0.55), "#8A5F9E", 0.02), (roof, colour, 0.08), *rays,
            *((circle(0.085, (i - 3.5) * 0.165, 0.46), "#FFDA70") for i in range(8)), (soft([(0, 0.98), (0, 1.16), (0.2, 1.08)], 0.01), "#FFDA70")]


def balloon(colour):
    return [(stroke([(0.03 * math.sin(i), i * 0.06) for i in range(11)], 0.012), CREAM, FLAT),
        (oval(0.18, 0.215, 0, 0.82) | peak(0.07, 0.06, 0, 0.57, 0.005), colour)]


def present(colour, ribbon=CREAM):
    bow = [(oval(0.11, 0.2, s * 0.17, 0.9, s * 60), ribbon) for s in SIDES]
    return [*bow, (block(0.9, 0.7, corner=0.08), colour, 0.1), (block(1.02, 0.22, 0, 0.6, 0.07), colour), (block(0.17, 0.83), ribbon, 0.04)]


def speaker(colour):
    cones = [part for z, r in ((0.32, 0.22), (0.76, 0.13))
        for part in ((circle(r, 0, z), CREAM, 0.04), (circle(r * 0.75, 0, z), "#7C6BB0", 0.02), (circle(r * 0.35, 0, z), CREAM))]
    return [(block(0.62, 1, corner=0.09), colour, 0.08), *cones]


def toy_drum(colour):
    zigzag = stroke([(-0.44 + i * 0.147, 0.14 + i % 2 * 0.36) for i in range(7)], 0.035)
    return [(block(1, 0.6), colour), (zigzag, CREAM), *((block(1.1, 0.13, 0, low, 0.06), "#FFDA70") for low in (0, 0.52))]


def note(colour):
    return [(soft(oval(0.2, 0.15, -0.12, 0.15, -20) | stroke([(0.03, 0.18), (0.03, 0.92), (0.3, 0.72)], 0.1), 0.025), colour)]


def speech(colour):
    shape = soft(block(1.2, 0.75, 0, 0.25, 0.33) | outline([(-0.35, 0.4), (0, 0.3), (-0.45, 0)]), 0.03)
    return [(shape, SNOW, 0.2), *((circle(0.08, x, 0.62), colour) for x in (-0.27, 0, 0.27))]


# Sweets

def lolly(colour):
    spiral = stroke([(0.0165 * a * math.cos(a), 0.73 + 0.0165 * a * math.sin(a)) for a in (i * 0.2 for i in range(3, 68))], 0.04)
    return [(stroke([(0, 0.02), (0, 0.6)], 0.05), SNOW), (circle(0.27, 0, 0.73), colour), (spiral, SNOW)]


def cane(colour):
    shape = stroke([(0, 0.06), *arc(0.18, 180, -15, 0.18, 0.75)], 0.14)
    return [(shape, SNOW), *((shape & turned(rectangle(2, 0.085, 0, 0, z), 28, 0, z), colour, 0.03) for z in (0.12 + i * 0.18 for i in range(5)))]


def gum(colour):
    return [(dome(0.5, 0, 0, 1.7), colour), *((circle(0.028, 0.3 * math.sin(i * 2.4), 0.15 + i * 0.055), SNOW, FLAT) for i in range(8))]


def scoop(x, z, r):
    return balls((x, z, r), *((x + (i - 2) * r * 0.42, z - r * 0.62, r * 0.3) for i in range(5)), melt=r * 0.05)


def ice_cream(low, high):
    wafer = soft([(-0.18, 0.5), (0, -0.06), (0.18, 0.5)], 0.025)
    grid = unary_union([turned(rectangle(1, 0.012, 0, 0, z), s * 40, 0, z) for s in SIDES for z in (0.12, 0.22, 0.32, 0.42)])
    return [(wafer, "#F0C78A"), (wafer & grid, "#D9A868", FLAT), (scoop(0, 0.6, 0.19), low),
        (scoop(0, 0.82, 0.16), high), (circle(0.045, 0.02, 1.0), "#F5707D")]


def cupcake(paper, icing):
    pleats = [(stroke([(x * 0.72, 0.07), (x, 0.42)], 0.17), paper) for x in (-0.32, 0.32, -0.16, 0.16, 0)]
    swirls = [(block(width, 0.24, 0, low, 0.12), icing) for width, low in ((0.94, 0.38), (0.7, 0.55), (0.42, 0.71))]
    return [*pleats, *swirls, (circle(0.09, 0, 0.99), "#F5707D")]


def doughnut(icing):
    hole = circle(0.14, 0, 0.5)
    coat = balls((0, 0.5, 0.39), *((0.33 * math.sin(i * 0.7), 0.5 + 0.33 * math.cos(i * 0.7), 0.11) for i in range(9))) - hole.buffer(0.04)
    sprinkles = [(oval(0.018, 0.05, 0.3 * math.sin(i * 0.7), 0.5 + 0.3 * math.cos(i * 0.7), i * 77), (SNOW, "#FFE27A", "sky")[i % 3]) for i in range(9)]
    return [(circle(0.5, 0, 0.5) - hole, "#F0C78A"), (coat, icing), *sprinkles]


# Under the sea

def weed(colour, shift=0.0):
    blades = [[(x * i / 12 + 0.045 * math.sin(i * 0.8 + shift + x * 9), high * i / 12) for i in range(13)] for x, high in ((-0.2, 0.7), (0.2, 0.8), (0, 1.0))]
    return [(soft(stroke(blade, 0.085), 0.03), colour) for blade in blades]


def coral(colour):
    twigs = (((0, 0.05), (0, 0.9)), ((0, 0.25), (-0.3, 0.42), (-0.36, 0.75)), ((0, 0.35), (0.27, 0.52), (0.3, 0.85)),
        ((-0.3, 0.42), (-0.52, 0.48)), ((0.27, 0.5), (0.5, 0.58)))
    return [(soft(unary_union([stroke(twig, 0.15) for twig in twigs]), 0.05), colour)]


def sponges(colour):
    pipes = ((-0.27, 0.62), (0.27, 0.75), (0, 1.0))
    return [part for x, high in pipes for part in ((block(0.3, high, x, corner=0.13), colour),
        (circle(0.09, x, high - 0.1, 0.5), mix(colour, "ink", 0.45), FLAT))]


def clam(colour):
    ribs = [(stroke([(0, 0.15), (0.5 * math.sin(a), 0.15 + 0.6 * math.cos(a))], 0.3), colour) for a in (-1.1, 1.1, -0.55, 0.55, 0)]
    return [*ribs, (circle(0.19, 0, 0.34), SNOW), (block(1.2, 0.24, corner=0.12), colour)]


def starfish(colour):
    return [(moved(star_outline(0.55, 0.45), 0, 0.42), colour)]


def chest():
    coins = [(circle(0.11, x, z), "#FFDA70") for x, z in ((-0.1, 0.68), (0.15, 0.7), (-0.35, 0.58), (0.38, 0.58), (0, 0.58))]
    bands = [(block(0.12, 0.56, x), "#FFDA70") for x in (-0.4, 0.4)]
    return [(block(1.1, 0.55, 0, 0.5, 0.22), "#A5744C", 0.1), *coins, (block(1.2, 0.56, corner=0.08), BARK, 0.09), *bands, (circle(0.09, 0, 0.4), "#FFDA70")]


def anchor(colour):
    shape = stroke([(0, 0.08), (0, 0.78)], 0.09) | stroke([(-0.18, 0.66), (0.18, 0.66)], 0.08) | stroke(arc(0.36, 195, 345, 0, 0.42), 0.1)
    return [(soft(shape | (circle(0.13, 0, 0.88) - circle(0.06, 0, 0.88)), 0.02), colour)]


def boat():
    hull = soft([(-0.75, 0.42), (0.8, 0.5), (0.5, 0), (-0.6, 0)], 0.06)
    return [(stroke([(0, 0.3), (0, 1.2)], 0.05), "#A5744C"), (soft([(0.05, 0.55), (0.55, 0.6), (0.05, 1.15)], 0.03), CREAM, 0.08), (hull, BARK, 0.14),
            *((circle(0.07, x, 0.26), "#BFEFFF", 0.02) for x in (-0.35, 0, 0.35))]


# Space

def planet(colour, bands, ring=None):
    body = circle(0.5)
    parts = [(body, colour), *((body.buffer(-0.01) & turned(rectangle(2, 0.09, 0, 0, z), 15), bands, 0.02) for z in (-0.22, 0.02, 0.25))]
    if ring:
        hoop = turned(circle(0.9, squash=0.26) - circle(0.68, 0, 0.02, 0.2), 15)
        parts.append((hoop - (body & turned(block(3, 2, corner=0), 15)), ring))
    return parts


def earth():
    lands = balls((-0.2, 0.18, 0.17), (-0.08, 0.02, 0.11), (-0.1, -0.18, 0.09), (0.28, 0.12, 0.13), (0.3, -0.1, 0.1), (0.12, 0.38, 0.08))
    return [(circle(0.5), "#7DB8F5"), (lands & circle(0.49), "#8FDCA4", 0.04)]


def crater(colour):
    return [(circle(0.6, 0, 0.1, 0.3), colour), (circle(0.44, 0, 0.14, 0.22), mix(colour, "#4B3F9E", 0.45), FLAT)]


def crystals(colour):
    shard = soft([(-0.1, 0), (0.1, 0), (0.15, 0.75), (0, 1), (-0.15, 0.75)], 0.02)
    return [(moved(turned(shard, lean), x, 0.02, size), colour, 0.1) for x, lean, size in ((-0.12, 26, 0.65), (0.12, -24, 0.75), (0, 0, 1))]


def toy_rocket(colour):
    body = soft(oval(0.22, 0.52, 0, 0.5) & block(1, 1, 0, 0.12), 0.03)
    fins = [(soft([(s * 0.15, 0.42), (s * 0.38, 0.16), (s * 0.38, -0.02), (s * 0.12, 0.16)], 0.025), colour) for s in SIDES]
    return [*fins, (body, CREAM), (body & block(1, 1, 0, 0.78), colour), (circle(0.11, 0, 0.55), "#FFDA70"), (circle(0.075, 0, 0.55), "sky")]


def dish():
    bowl = moved(turned(dome(0.45, squash=0.55), 140), 0.06, 0.72)
    return [(peak(0.5, 0.7), "#B8C4E0"), (stroke([(0.06, 0.7), (0.26, 0.95)], 0.03), "#B8C4E0"), (bowl, SNOW), (circle(0.055, 0.27, 0.96), "#FF9EC4", GLOWING)]


def base():
    return [(dome(0.8), "#DDE3F0"), (block(0.34, 0.42, corner=0.15), "#7DB8F5", 0.04),
        *((circle(0.085, x, z), "#FFE9A0", GLOWING) for x, z in ((-0.48, 0.3), (0.48, 0.3), (0, 0.6)))]
