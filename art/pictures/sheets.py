"""The colouring sheets of the painting page: content/sheets, and small pictures of them in content/pictures/painting.

A sheet is eight units wide and six high. It is drawn from back to front: a shape covers what lies behind it and gets a line
around it. Its file holds one byte a pixel, how much ink lies there, row by row from the top, packed with gzip.
"""
import gzip
import math
import sys
from pathlib import Path

from PIL import Image, ImageDraw
from shapely.affinity import scale
from shapely.geometry import LineString

sys.path.insert(0, str(Path(__file__).parents[1]))
from toybox import CONTENT, arc, circle, heart_outline, moved, outline, recipe, rectangle, run, save, soft, star_outline, stroke, turned

WIDTH, HEIGHT, FINER, SMALLER = 1320, 990, 3, 4
UNIT = WIDTH / 8 * FINER
LINE = 0.056
SIDES = (-1, 1)

page = None


def _pixels(points):
    return [((x + 4) * UNIT, (3 - z) * UNIT) for x, z in points]


def _fill(shape, ink):
    for part in getattr(shape, "geoms", [shape]):
        if part.area > 0:
            mask = Image.new("1", page.size)
            ImageDraw.Draw(mask).polygon(_pixels(part.exterior.coords), 1)
            for hole in part.interiors:
                ImageDraw.Draw(mask).polygon(_pixels(hole.coords), 0)
            page.paste(ink, mask=mask)


def draw(*shapes):
    for shape in map(outline, shapes):
        _fill(shape.buffer(LINE / 2), 255)
        _fill(shape.buffer(-LINE / 2), 0)


def line(points):
    _fill(stroke(points, LINE), 255)


def solid(shape):
    _fill(shape, 255)


def sheet(build):
    def make():
        global page
        page = Image.new("L", (WIDTH * FINER, HEIGHT * FINER))
        build()
        target = CONTENT / "sheets" / f"{build.__name__}.gz"
        target.parent.mkdir(exist_ok=True)
        target.write_bytes(gzip.compress(page.reduce(FINER).tobytes(), mtime=0))
        small = Image.new("RGBA", (WIDTH // SMALLER, HEIGHT // SMALLER), "#4A2C2A")
        small.putalpha(page.resize(small.size, Image.LANCZOS))
        save(small, f"pictures/painting/sheet_{build.__name__}.png")
    return recipe(make, name=build.__name__)


def oval(x, z, wide, high, turn=0):
    return turned(circle(wide, x, z, high / wide), turn, x, z)


def curve(*points):
    """A smooth way from the first point to the last that leans towards those between."""
    points = list(points)
    for _ in range(4):
        cut = [tuple(a * t + b * (1 - t) for a, b in zip(p, q)) for p, q in zip(points, points[1:]) for t in (0.75, 0.25)]
        points = [points[0], *cut, points[-1]]
    return points


def both(shape, x=0.0):
    return shape, scale(outline(shape), -1, 1, origin=(x, 0))


def eye(x, z, size):
    solid(oval(x, z, 0.1 * size, 0.135 * size))
    _fill(circle(0.038 * size, x + 0.03 * size, z + 0.05 * size) | circle(0.018 * size, x - 0.035 * size, z - 0.06 * size), 0)


def face(x, z, size, mouth=True, cheeks=True):
    for side in SIDES:
        if cheeks:
            draw(oval(x + side * 0.42 * size, z - 0.24 * size, 0.1 * size, 0.075 * size))
        eye(x + side * 0.25 * size, z, size * 0.9)
    if mouth:
        draw(soft(oval(x, z - 0.22 * size, 0.16 * size, 0.19 * size) & rectangle(9, size, 0, x, z - 0.72 * size), 0.03 * size))


def ground(z, swing=0.15, waves=1.0, phase=0.0):
    draw([(-5, -4), *((x / 20, z + swing * math.sin(x / 20 * waves + phase)) for x in range(-100, 101)), (5, -4)])


def sun(x, z, size=0.55):
    draw(moved(star_outline(size * 1.65, 0.72, 11, 0.06), x, z), circle(size, x, z))
    face(x, z + 0.1 * size, size * 1.35, cheeks=False)


def cloud(x, z, size=1.0):
    draw(moved(soft(circle(0.3, -0.5, 0) | circle(0.42, -0.08, 0.2) | circle(0.33, 0.42, 0.04) | rectangle(1, 0.4, 0.1, -0.04, -0.1), 0.02), x, z, size))


def star(x, z, size, turn=0):
    draw(moved(turned(star_outline(size), turn), x, z))


def heart(x, z, size, turn=0):
    draw(moved(turned(heart_outline(size), turn), x, z))


def flower(x, z, size=1.0):
    draw(stroke([(x, z), (x, z - 1.2 * size)], 0.16 * size) | oval(x + 0.28 * size, z - 0.82 * size, 0.3 * size, 0.14 * size, 30))
    draw(*(circle(0.23 * size, x + 0.32 * size * math.sin(a), z + 0.32 * size * math.cos(a)) for a in (math.tau * i / 5 for i in range(5))), circle(0.2 * size, x, z))


def balloon(x, z, to, size=0.6):
    line(curve((x, z - size * 1.2), (x + 0.2, (z + to[1]) / 2 - size / 2), to))
    draw(soft([(x, z - size), (x - 0.2, z - size * 1.4), (x + 0.2, z - size * 1.4)], 0.03), oval(x, z, size, size * 1.15))


def wheel(x, z, radius):
    draw(circle(radius, x, z), circle(radius * 0.5, x, z))


def ball(x, z, radius):
    draw(circle(radius, x, z), oval(x, z, radius * 0.45, radius, -25), circle(radius * 0.22, x, z))


@sheet
def baby():
    ground(-2.0, 0)
    draw(oval(0, -2.45, 2.3, 0.42))
    balloon(2.75, 1.75, (1.55, -0.25), 0.7)
    draw(*both(oval(0.5, -2.4, 0.4, 0.24)), *both(circle(0.26, 1.52, -0.3)))
    suit = rectangle(1.6, 1.6, 0.55, 0, -1.05)
    for side in SIDES:
        suit |= stroke([(side * 0.5, -0.65), (side * 1.17, -0.46)], 0.52) | rectangle(0.72, 1, 0.18, side * 0.43, -1.8)
    draw(soft(suit, 0.06))
    star(0, -1.2, 0.46)
    draw(*both(circle(0.28, 1.32, 0.75)))
    head = oval(0, 0.9, 1.32, 1.2)
    draw(head)
    fringe = circle(0.55, -0.95, 1.85) | circle(0.5, -0.25, 1.95) | circle(0.55, 0.4, 2.0) | circle(0.6, 1.05, 1.85)
    draw(soft((fringe & oval(0, 0.95, 1.4, 1.3)) | stroke(curve((0, 2.1), (0, 2.6), (0.5, 2.6)), 0.26) | stroke(curve((-0.15, 2.1), (-0.25, 2.45), (-0.5, 2.45)), 0.2), 0.03))
    face(0, 0.85, 1.95)
    line(arc(0.1, 200, 340, 0, 0.68))
    draw(rectangle(1.1, 1.1, 0.18, -3.05, -1.95), rectangle(0.95, 0.95, 0.16, -2.95, -0.92))
    heart(-3.05, -1.95, 0.38)
    draw(circle(0.28, -2.95, -0.92))
    ball(3.05, -1.85, 0.68)
    sun(-2.85, 1.85)


@sheet
def teddy():
    ground(-1.9, 0)
    draw(*both(stroke([(0.7, -0.6), (1.6, -0.2)], 0.66)), oval(0, -1.25, 1.15, 1.25), oval(0, -1.4, 0.68, 0.75))
    draw(*both(oval(1.15, -2.1, 0.58, 0.64, -20)), *both(oval(1.17, -2.14, 0.3, 0.35, -20)))
    draw(*both(circle(0.52, 1.1, 2.0)), *both(circle(0.27, 1.15, 2.05)), oval(0, 1.0, 1.45, 1.25))
    face(0, 1.2, 2.2, mouth=False)
    draw(oval(0, 0.55, 0.55, 0.44))
    solid(oval(0, 0.74, 0.17, 0.12))
    for side in SIDES:
        line([(0, 0.7), *curve((0, 0.5), (side * 0.14, 0.32), (side * 0.3, 0.46))])
    draw(*both(soft([(0, -0.35), (0.75, 0.0), (0.75, -0.72)], 0.1)), circle(0.18, 0, -0.35))
    balloon(2.9, 1.7, (1.88, -0.05), 0.72)
    heart(-2.9, 1.8, 0.72, 15)
    heart(-3.1, 0.2, 0.45, -12)
    draw(rectangle(1.2, 1.1, 0.1, -3.0, -1.95), rectangle(1.4, 0.36, 0.1, -3.0, -1.35), rectangle(0.3, 1.33, 0.03, -3.0, -1.835), *both(oval(-2.7, -0.95, 0.32, 0.19, 30), -3.0))
    ball(3.0, -1.9, 0.65)


@sheet
def cat():
    ground(-1.7)
    draw(stroke(curve((0.8, -2.1), (2.3, -2.2), (1.7, -0.8), (2.3, -0.3)), 0.46), oval(0, -1.3, 1.15, 1.25), oval(0, -1.15, 0.58, 0.75), *both(oval(0.55, -2.35, 0.47, 0.32)))
    draw(*both(soft([(0.3, 1.7), (1.45, 1.0), (1.4, 2.75)], 0.14)), *both(soft([(0.7, 1.7), (1.22, 1.4), (1.2, 2.3)], 0.06)))
    head = oval(0, 0.8, 1.55, 1.22)
    draw(rectangle(1.5, 0.5, 0.2, 0, -0.42), circle(0.2, 0, -0.78), head, *(stroke([(x, 2.2), (x * 0.8, 1.62)], 0.22) & head for x in (-0.42, 0, 0.42)))
    face(0, 0.9, 2.2, mouth=False)
    draw(soft([(-0.22, 0.66), (0.22, 0.66), (0, 0.38)], 0.05))
    for side in SIDES:
        line(curve((0, 0.4), (side * 0.16, 0.08), (side * 0.42, 0.28)))
        line([(side * 1.3, 0.62), (side * 1.95, 0.78)])
        line([(side * 1.27, 0.4), (side * 1.9, 0.28)])
    ball(-2.6, -1.95, 0.7)
    flower(3.25, -1.2, 1.1)
    sun(-2.9, 1.9)
    cloud(2.9, 2.0, 1.1)


@sheet
def duck():
    sun(2.9, 1.95)
    cloud(-2.9, 2.15)
    ground(-0.9, 0.1, 4)
    for x, z in ((3.1, 0.0), (3.6, -0.35)):
        draw(stroke([(x, z), (x, -1.8)], 0.14), rectangle(0.36, 0.9, 0.18, x, z))
    draw(soft(oval(0.1, -1.0, 1.8, 1.15) | outline([(1, -0.3), (2.45, 0.3), (1.8, -1.3)]), 0.15))
    draw(soft(oval(0.3, -0.85, 0.85, 0.55) | outline([(0.4, -0.35), (1.45, -0.35), (1.0, -1.1)]), 0.08))
    draw(oval(-1.85, 0.5, 0.5, 0.19, 12), oval(-1.95, 0.78, 0.6, 0.23), soft(circle(1.05, -0.7, 0.95) | oval(-0.5, 2.05, 0.16, 0.32, -25), 0.04))
    eye(-1.1, 1.2, 1.9)
    draw(oval(-0.55, 0.6, 0.27, 0.2))
    ground(-1.95, 0.13, 4, 1.5)
    draw(circle(0.32, -3.2, 0.2), circle(0.22, -2.7, -0.4), circle(0.26, 0.9, 1.6))


@sheet
def fish():
    ground(-2.2, 0.18)
    for x, high in ((-3.4, 2.4), (3.4, 2.0)):
        draw(stroke(curve(*((x + 0.3 * (-1) ** i, -2.6 + high * i / 4) for i in range(5))), 0.36))
    draw(soft([(1.2, 0.3), (3.0, 1.7), (2.55, 0.3), (3.0, -1.1)], 0.2), soft([(-1.1, 1.4), (0.5, 2.6), (0.9, 1.0)], 0.25), soft([(-0.6, -0.8), (0.6, -1.8), (0.8, -0.5)], 0.2))
    body = oval(-0.3, 0.3, 2.05, 1.45)
    draw(body, *(body & circle(r, -2.6, 0.3) for r in (3.75, 3.2, 2.65, 2.05)), circle(0.42, -1.4, 0.7))
    eye(-1.45, 0.7, 2.0)
    line(curve((-2.05, -0.05), (-1.7, -0.42), (-1.3, -0.15)))
    draw(circle(0.3, -2.95, 1.1), circle(0.4, -3.2, 2.1), circle(0.24, -2.2, 2.3), circle(0.3, 2.1, 2.3))
    star(-1.7, -2.15, 0.68, 12)
    face(-1.7, -2.08, 0.62, cheeks=False)
    shell = circle(0.6, 1.9, -2.35) & rectangle(2, 1, 0, 1.9, -2.1)
    draw(soft(shell, 0.08), oval(1.9, -2.17, 0.22, 0.42))


@sheet
def car():
    sun(2.95, 1.95)
    cloud(-2.8, 2.1, 1.1)
    ground(-0.3, 0.3, 0.8)
    ground(-1.6, 0)
    draw(*(rectangle(1.1, 0.24, 0.12, x, -2.6) for x in (-3, -1, 1, 3)))
    draw(soft(rectangle(5.6, 1.5, 0.55, 0, -0.75) | outline([(-2.1, -0.2), (-1.5, 1.7), (0.9, 1.7), (1.7, -0.2)]), 0.3))
    draw(soft([(-1.65, 0.1), (-1.25, 1.35), (-0.45, 1.35), (-0.45, 0.1)], 0.14))
    pane = soft([(-0.2, 0.1), (-0.2, 1.35), (0.68, 1.35), (1.22, 0.1)], 0.14)
    draw(pane, *both(circle(0.17, 0.68, 0.92), 0.38), oval(0.38, 0.52, 0.48, 0.44) & pane)
    face(0.38, 0.6, 0.75, cheeks=False)
    draw(oval(2.55, -0.5, 0.25, 0.3), rectangle(0.7, 0.34, 0.17, 2.65, -1.3), rectangle(0.7, 0.34, 0.17, -2.65, -1.3))
    star(0, -0.72, 0.5)
    wheel(-1.55, -1.5, 0.72)
    wheel(1.55, -1.5, 0.72)


@sheet
def rocket():
    def flying(*shapes):
        draw(*(moved(turned(shape, -32), 0.1, 0.25) for shape in shapes))
    draw(circle(2.2, 3.0, -3.4), oval(2.3, -2.2, 0.4, 0.26, 20), oval(3.35, -1.9, 0.32, 0.22))
    body = oval(0, 0.2, 1.0, 2.6) & rectangle(4, 5, 0, 0, 1.2)
    flying(soft([(-0.75, -1.6), (0, -3.35), (0.75, -1.6)], 0.15), soft([(-0.4, -1.6), (0, -2.65), (0.4, -1.6)], 0.08), rectangle(1.3, 0.5, 0.12, 0, -1.45),
           *both(soft([(0.7, 0.1), (1.7, -0.8), (1.7, -2.0), (0.7, -1.1)], 0.14)), body, body & circle(1.5, 0, 3.1), body & rectangle(4, 0.42, 0, 0, -0.6),
           circle(0.64, 0, 0.65), circle(0.43, 0, 0.65))
    face(0.445, 0.87, 0.7, cheeks=False)
    draw(circle(0.72, -2.7, 1.8))
    draw(moved(turned(LineString([(x * 1.1, z * 0.33) for x, z in arc(1, 128, 412)]).buffer(0.1), 18), -2.7, 1.8))
    draw(soft(circle(0.8, 3.05, 1.75) - circle(0.65, 2.6, 2.05), 0.06))
    for x, z, size, turn in ((-3.2, -0.3, 0.52, 10), (-0.7, 2.3, 0.42, -10), (2.8, -0.1, 0.48, 20), (-3.1, -2.2, 0.42, 0), (-0.1, -2.5, 0.32, 15)):
        star(x, z, size, turn)


@sheet
def house():
    for radius in (3.7, 3.35, 3.0, 2.65):
        draw(circle(radius, 1.9, -0.9))
    sun(-2.95, 2.0)
    ground(-1.0, 0.15, 0.9, 1)
    draw(soft([(-0.05, -1.9), (0.75, -1.9), (1.2, -3.3), (-0.7, -3.3)], 0.02), rectangle(0.5, 1.1, 0.08, 1.85, 1.2), rectangle(3.2, 2.3, 0.1, 0.9, -0.85))
    draw(soft([(-1.3, 0.15), (0.9, 2.05), (3.1, 0.15)], 0.14), circle(0.36, 0.9, 0.9), rectangle(0.9, 1.9, 0.42, 0.3, -1.45) & rectangle(9, 2, 0, 0, -1.0))
    solid(circle(0.06, 0.55, -1.3))
    draw(*(rectangle(0.48, 0.48, 0.04, 1.4 + x * 0.48, -0.5 - z * 0.48) for x in (0, 1) for z in (0, 1)))
    draw(rectangle(0.5, 1.7, 0.14, -2.6, -1.35), soft(circle(0.75, -2.6, 0.25) | circle(0.58, -3.15, -0.35) | circle(0.58, -2.05, -0.35), 0.04))
    draw(circle(0.19, -2.7, 0.45), circle(0.19, -3.2, -0.35), circle(0.19, -2.15, -0.25))
    flower(3.25, -1.6, 0.95)
    flower(-1.5, -1.85, 0.8)


@sheet
def butterfly():
    ground(-2.3)
    for side in SIDES:
        line(curve((side * 0.15, 1.7), (side * 0.25, 2.4), (side * 0.6, 2.5)))
    draw(*both(circle(0.17, 0.68, 2.5)), *both(oval(1.15, -0.85, 1.1, 0.85, -40)), *both(oval(1.6, 0.95, 1.5, 1.1, 32)))
    draw(*both(oval(1.8, 1.1, 0.88, 0.66, 32)), *both(circle(0.3, 1.85, 1.12)))
    for side in SIDES:
        heart(side * 1.28, -1.0, 0.48, side * 25)
    body = rectangle(0.76, 2.9, 0.38, 0, -0.35)
    draw(body, *(body & circle(r, 0, 1.5) for r in (2.65, 2.05, 1.45)), circle(0.62, 0, 1.3))
    face(0, 1.4, 0.95, cheeks=False)
    flower(-3.2, -1.3, 1.2)
    flower(3.2, -1.3, 1.2)


@sheet
def train():
    sun(-2.95, 2.0)
    ground(-0.4, 0.3, 0.9, 2)
    draw(rectangle(9, 0.3, 0, 0, -2.25))
    cloud(1.3, 2.3, 0.85)
    cloud(3.1, 2.2, 0.6)
    draw(rectangle(1, 0.22, 0, -1.4, -1.3), *both(oval(-2.35, 0.65, 0.16, 0.45, -10), -2.6), oval(-2.6, -0.1, 0.62, 0.56))
    face(-2.6, 0.02, 0.95, cheeks=False)
    draw(rectangle(2.1, 1.1, 0.16, -2.6, -1.05))
    heart(-2.6, -0.92, 0.3)
    draw(soft([(1.75, 0.2), (1.5, 1.5), (2.7, 1.5), (2.45, 0.2)], 0.1), circle(0.35, 1.1, 0.45), circle(0.3, 3.1, -0.3), rectangle(2.9, 1.65, 0.55, 1.65, -0.4))
    draw(rectangle(0.36, 1.65, 0, 1.5, -0.4), rectangle(1.7, 2.5, 0.12, -0.25, 0), rectangle(2.2, 0.42, 0.2, -0.25, 1.35), rectangle(1.0, 0.85, 0.2, -0.25, 0.45))
    draw(soft([(2.8, -1.0), (3.7, -1.95), (2.8, -1.95)], 0.06), rectangle(4.3, 0.42, 0.14, 0.95, -1.25))
    for x, radius in ((-3.15, 0.42), (-2.05, 0.42), (-0.25, 0.8), (1.25, 0.47), (2.3, 0.47)):
        wheel(x, radius - 2.1, radius)


@sheet
def cake():
    ground(-1.9, 0)
    balloon(-3.05, 1.7, (-3.2, -1.9), 0.66)
    balloon(3.05, 1.7, (3.1, -1.9), 0.66)
    draw(oval(0, -2.25, 2.8, 0.5))
    for x in (-0.85, 0, 0.85):
        draw(rectangle(0.34, 1.1, 0.08, x, 1.3), soft(circle(0.23, x, 2.15) | outline([(x - 0.2, 2.25), (x, 2.75), (x + 0.2, 2.25)]), 0.03))
    for wide, high, z, drips in ((2.9, 1.5, 0.25, 5), (4.3, 1.9, -1.35, 7)):
        layer = rectangle(wide, high, 0.3, 0, z)
        icing = rectangle(wide, 0.4, 0, 0, z + high / 2 - 0.15)
        for i in range(drips):
            icing |= circle(wide / drips / 2 + 0.01, (i + 0.5) * wide / drips - wide / 2, z + high / 2 - 0.3)
        draw(layer, icing & layer)
    face(0, -1.45, 1.6)
    for side in SIDES:
        star(side * 1.55, -1.65, 0.4)
    draw(*(circle(0.18, x, -0.02) for x in (-0.9, 0, 0.9)))


@sheet
def elephant():
    sun(2.95, 2.0)
    ground(-1.7)
    line(curve((2.2, -0.4), (2.8, -0.5), (2.85, -1.1)))
    body = oval(0.7, -0.55, 1.7, 1.3)
    draw(oval(2.85, -1.25, 0.15, 0.24), soft(body | rectangle(0.9, 1.8, 0.25, -0.2, -1.6) | rectangle(0.9, 1.8, 0.25, 1.55, -1.6), 0.1), body & circle(1.15, 1.2, 0.55))
    star(1.3, 0.05, 0.42)
    draw(soft(circle(1.25, -1.0, 0.5) | stroke(curve((-1.6, 0.1), (-2.6, -0.5), (-3.2, 0.0), (-3.1, 0.9)), 0.6), 0.12))
    draw(oval(0.15, 0.75, 0.8, 1.1, -12), oval(0.2, 0.75, 0.48, 0.74, -12), oval(-1.15, 0.15, 0.26, 0.19))
    eye(-1.45, 0.8, 1.8)
    line(curve((-1.7, -0.2), (-1.45, -0.5), (-1.1, -0.35)))
    for x, z, turn in ((-3.45, 1.9, 25), (-2.9, 2.3, 0), (-2.35, 1.95, -28)):
        draw(oval(x, z, 0.19, 0.36, turn))
    flower(-2.6, -1.75, 0.85)


run()
