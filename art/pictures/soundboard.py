"""The pads of the sound boards and the songs: content/pictures/soundboard."""
import math
import sys
from pathlib import Path

sys.path.insert(0, str(Path(__file__).parents[1]))
from toybox import *

on_pad = pads("soundboard")


# The first board sounds.

@on_pad("sky")
def dog():
    head = ball("wood", 0.56, (0, FRONT, 0.02), squash=(1.06, 0.85, 0.95), detail=48)
    muzzle = stick(ball("cream", 1, (0, 0, -0.16), squash=(0.28, 0.09, 0.21)), head)
    for side in (-1, 1):
        ball("brown", 0.2, (side * 0.6, FRONT - 0.02, 0.0), (0, side * -14, 0), squash=(0.8, 0.6, 1.9))
    face([head, muzzle], (0, 0.12), 0.95, "laugh")
    stick(ball("ink", 1, (0, 0, 0.0), squash=(0.09, 0.06, 0.065)), [head, muzzle])


@on_pad("blue")
def duck():
    body = blob("yellow", [(-0.1, 0, -0.28, 0.4), (0.25, 0, -0.3, 0.36), (0.55, 0, -0.12, 0.14), (-0.18, 0, 0.3, 0.36)])
    wing = ball(mix("yellow", "orange", 0.4), 0.22, (0.2, -0.36, -0.26), (0, 12, 0), squash=(1.3, 0.5, 0.85))
    beak = ball("orange", 0.14, (-0.56, -0.05, 0.24), squash=(1.3, 1.2, 0.6))
    eye = ball(glossy(), 0.07, (-0.34, -0.3, 0.4), squash=(0.8, 0.5, 1.1))
    glint = ball(glow("white"), 0.025, (-0.32, -0.35, 0.43))
    at_front(body, wing, beak, eye, glint)


@on_pad("violet")
def monster():
    body = blob("mint", [(0, 0, 0.08, 0.5), (0, 0, -0.3, 0.5)])
    horns = [cone("yellow", 0.1, 0.02, 0.3, (side * 0.3, 0, 0.62), (0, side * 18, 0), bevel=0.03) for side in (-1, 1)]
    eye = [ball(c, r, (x, y, z), squash=(1, 0.35, 1)) for c, r, x, y, z in
           (("white", 0.3, 0, -0.46, 0.2), (glossy("#2F80ED"), 0.17, 0, -0.54, 0.19), (glossy(), 0.1, 0, -0.58, 0.19), (glow("white"), 0.045, 0.06, -0.62, 0.26))]
    mouth = stick(plate("mouth", soft([(-0.3, -0.2), (0.3, -0.2), (0.16, -0.42), (-0.16, -0.42)], 0.06), 0.03), body)
    teeth = [stick(plate("white", soft([(x - 0.07, -0.19), (x + 0.07, -0.19), (x, -0.33)], 0.02), 0.05), body, sink=-0.02) for x in (-0.14, 0.14)]
    at_front(body, *horns, *eye, mouth, *teeth)


@on_pad("yellow")
def beep():
    at_front(car((0, 0, -0.42), 1.24, "red"), turn=(0, 0, 0))


@on_pad("orange")
def rocket_start():
    at_front(rocket((0, 0, -0.52), 1.36), at=(0.02, FRONT, 0.02), turn=(0, 18, 0))
    for x, z, size, colour in ((-0.3, -0.62, 0.2, "yellow"), (-0.14, -0.74, 0.16, "red"), (-0.46, -0.5, 0.13, "red")):
        ball(colour, size, (x, FRONT + 0.1, z))


@on_pad("pink")
def bell():
    shape = [(0, 0.52), (0.12, 0.5), (0.28, 0.34), (0.34, 0.0), (0.44, -0.26), (0.56, -0.36), (0.54, -0.42), (0, -0.42)]
    at_front(lathe("yellow", shape[::-1], detail=64), ball("orange", 0.15, (0, 0, -0.46)), ring("orange", 0.1, 0.045, (0, 0, 0.58)), turn=(0, 14, 0))


@on_pad("green")
def whistle():
    body = plate("red", soft(circle(0.36, 0.12, -0.12) | rectangle(0.86, 0.28, 0.05, -0.28, 0.1), 0.03), 0.5, 0.12)
    hole = plate("ink", rectangle(0.16, 0.1, 0.03, -0.1, 0.22), 0.3, 0.02)
    at_front(body, hole, disc("yellow", 0.16, 0.1, (0.12, -0.26, -0.12)), ring("grey", 0.1, 0.035, (0.54, 0, 0.12)))
    for a in (60, 90, 120):
        x, z = math.cos(math.radians(a)), math.sin(math.radians(a))
        plate("white", stroke([(-0.1 + 0.24 * x, 0.28 + 0.24 * z), (-0.1 + 0.44 * x, 0.28 + 0.44 * z)], 0.08), 0.1, at=(0, FRONT, 0))


@on_pad("sky")
def photo():
    body = box("pink", (1.3, 0.5, 0.86), (0, 0, -0.06), bevel=0.16)
    top = box("pink", (0.5, 0.4, 0.24), (0, 0, 0.42), bevel=0.08)
    lens = [disc(c, r, d, (0, -0.26, -0.08)) for c, r, d in (("cream", 0.36, 0.16), ("ink", 0.28, 0.22), (glossy("#3C5A99"), 0.2, 0.28))]
    shine = ball(glow("white"), 0.05, (-0.07, -0.42, 0.0), squash=(1, 0.3, 1))
    at_front(body, top, *lens, shine, ball("yellow", 0.08, (0.46, -0.25, 0.2)), pill("red", 0.24, 0.07, (-0.42, 0, 0.38)))


@on_pad("lilac")
def splash():
    big = lathe("blue", [(0, -0.5), (0.2, -0.46), (0.36, -0.3), (0.4, -0.1), (0.32, 0.14), (0.16, 0.4), (0.03, 0.62), (0, 0.63)], (0.02, 0, 0.02), detail=64)
    parts = [big] + face(big, (0.02, -0.06), 0.72, "laugh")
    drops = [lathe("sky", [(0, -0.12), (0.09, -0.08), (0.1, 0), (0.04, 0.13), (0, 0.17)], (x, 0, z), (0, a, 0)) for x, z, a in ((-0.58, 0.12, -24), (0.6, 0.2, 24), (-0.52, -0.38, -50), (0.58, -0.32, 50))]
    at_front(*parts, *drops)


@on_pad("green")
def spring():
    coil = tube("grey", [(0.27 * math.cos(a), 0.27 * math.sin(a), -0.46 + 0.055 * a) for a in (i * 0.3 for i in range(45))], 0.055, soft=False)
    at_front(coil, box("blue", (0.9, 0.8, 0.34), (0, 0, -0.54), bevel=0.09), star("yellow", 0.16, 0.1, (0, -0.42, -0.54)), animal("frog", (0, 0, 0.42), 0.72, "laugh", colour="mint"), turn=(0, 8, 0))


@on_pad("violet")
def coin():
    at_front(disc("yellow", 0.66, 0.22, bevel=0.09), disc("orange", 0.52, 0.25, bevel=0.05), disc("yellow", 0.48, 0.27, bevel=0.05), star("#FFE9A0", 0.34, 0.16, (0, -0.14, 0)), turn=(0, 0, 14))


@on_pad("blue")
def magic():
    stick_ = tube("ink", [(-0.46, 0, -0.6), (0.12, 0, 0.02)], 0.075, soft=False)
    tip = tube("white", [(-0.46, 0, -0.6), (-0.36, 0, -0.49)], 0.085, soft=False)
    at_front(stick_, tip, star("yellow", 0.46, 0.26, (0.24, -0.1, 0.2), (0, 18, 0)))
    for x, z, size, colour in ((-0.48, 0.3, 0.14, "pink"), (-0.22, 0.62, 0.1, "white"), (0.56, -0.36, 0.12, "mint")):
        star(colour, size, 0.1, (x, FRONT, z))


@on_pad("pink")
def party():
    hat = cone("blue", 0.36, 0.03, 0.86, (0, 0, 0), bevel=0.02, detail=64)
    bands = [ring(c, r, 0.05, (0, 0, z), (90, 0, 0)) for c, r, z in (("yellow", 0.33, -0.36), ("yellow", 0.19, -0.02))]
    at_front(hat, *bands, at=(-0.2, FRONT, -0.24), turn=(0, 222, 0))
    for i, (x, z) in enumerate(((0.16, 0.3), (0.42, 0.14), (0.5, 0.5), (0.14, 0.62), (0.66, -0.08), (-0.16, 0.56), (0.7, 0.3))):
        ball(("yellow", "white", "mint", "orange", "violet", "sky", "yellow")[i], 0.085, (x, FRONT - 0.1, z))
    tube("white", [(0.16, FRONT, 0.1), (0.3, FRONT, 0.36), (0.36, FRONT, 0.24), (0.44, FRONT, 0.6)], 0.035)


@on_pad("orange")
def munch():
    apple = blob("red", [(-0.17, 0, 0.0, 0.42), (0.17, 0, 0.0, 0.42), (0, 0, -0.2, 0.36)])
    at_front(apple, *face(apple, (0, -0.02), 0.8, "laugh"), tube("brown", [(0, 0, 0.36), (0.05, 0, 0.62)], 0.045), ball("green", 0.17, (0.24, 0, 0.56), (0, -24, 0), squash=(1.3, 0.5, 0.6)))


@on_pad("yellow")
def clap():
    for side in (-1, 1):
        palm = ball("skin", 0.27, (0, 0, -0.08), squash=(0.9, 0.55, 1.05))
        fingers = [tube("skin", [(x * 0.15, 0, 0.1), (x * 0.19, 0, 0.42 - abs(x) * 0.05)], 0.085, soft=False) for x in (-1.15, -0.35, 0.45, 1.2)]
        thumb = tube("skin", [(side * 0.18, -0.06, -0.14), (side * 0.4, -0.06, 0.04)], 0.085, soft=False)
        cuff = pill("blue" if side < 0 else "pink", 0.52, 0.13, (0, 0, -0.38))
        group(palm, *fingers, thumb, cuff, at=(side * 0.36, FRONT, -0.06), turn=(0, side * -9, 0), scale=1.04)
    for a in (-32, 0, 32):
        x, z = math.sin(math.radians(a)), math.cos(math.radians(a))
        plate("white", stroke([(0.34 * x, 0.3 + 0.34 * z), (0.5 * x, 0.3 + 0.5 * z)], 0.08), 0.1, at=(0, FRONT, 0))


@on_pad("mint")
def bounce():
    at_front(beach_ball((0, 0, -0.6), 1.24))


# On the second board the baby performs.

@on_pad("orange")
def laugh():
    baby((0, FRONT, -0.06), 1.28, "laugh", turn=(0, 8, 0))


@on_pad("sky")
def sneeze():
    box("pink", (1.16, 0.6, 0.6), (0, FRONT, -0.32), bevel=0.14)
    plate("cream", rectangle(0.66, 0.14, 0.07, 0, -0.05), 0.5, at=(0, FRONT - 0.04, 0))
    plate("white", soft([(-0.3, -0.06), (-0.46, 0.42), (-0.16, 0.34), (0.02, 0.64), (0.2, 0.34), (0.46, 0.46), (0.3, -0.06)], 0.06), 0.14, at=(0, FRONT - 0.02, 0))
    heart("rose", 0.16, 0.08, (0, FRONT - 0.32, -0.34))


@on_pad("violet")
def coin_toss():
    at_front(animal("pig", (0, 0, -0.16), 1.06, "laugh"))
    group(disc("yellow", 0.25, 0.12), star("orange", 0.14, 0.08, (0, -0.05, 0)), at=(0, FRONT - 0.05, 0.62), turn=(0, 0, 24))


@on_pad("blue")
def yawn():
    plate("yellow", soft(circle(0.66) - circle(0.5, 0.34, 0.16), 0.06), 0.4, 0.17, at=(0, FRONT, 0))
    for x, z, size in ((0.36, 0.3, 0.2), (0.1, 0.02, 0.13), (0.46, -0.12, 0.11)):
        star("white", size, 0.12, (x, FRONT, z))


@on_pad("green")
def hop():
    at_front(animal("bunny", (0, 0, -0.16), 1.06, "laugh", colour="white"))


@on_pad("lilac")
def kiss():
    big = heart("pink", 0.72, 0.5, (0, FRONT, 0))
    face(big, (0, 0.14), 0.84, "wink", cheeks=False)
    for x, z, size, turn in ((0.66, 0.6, 0.2, 16), (-0.7, 0.46, 0.13, -18)):
        heart("red", size, 0.14, (x, FRONT - 0.1, z), (0, turn, 0))


@on_pad("pink")
def spin():
    top = lathe("blue", [(0, -0.62), (0.05, -0.56), (0.14, -0.4), (0.5, -0.1), (0.56, 0.02), (0.5, 0.12), (0.2, 0.22), (0, 0.24)], detail=64)
    bands = [ring(c, r, 0.055, (0, 0, z), (90, 0, 0)) for c, r, z in (("yellow", 0.53, 0.02), ("white", 0.33, -0.24))]
    at_front(top, *bands, cone("orange", 0.075, 0.06, 0.36, (0, 0, 0.38)), ball("orange", 0.11, (0, 0, 0.58)), turn=(0, 14, 0))


@on_pad("yellow")
def hide():
    box("blue", (1.2, 0.7, 0.62), (0, FRONT, -0.38), bevel=0.12)
    box("sky", (1.3, 0.8, 0.16), (0, FRONT, -0.06), bevel=0.06)
    baby((0, FRONT + 0.1, 0.26), 0.92, "smile")
    star("yellow", 0.2, 0.1, (0, FRONT - 0.36, -0.42))


@on_pad("sky")
def dizzy():
    spiral = [(0.052 * a * math.cos(a), 0, 0.052 * a * math.sin(a)) for a in (i * 0.22 for i in range(4, 56))]
    at_front(tube("pink", spiral, 0.085))
    for x, z, colour in ((-0.6, 0.6, "yellow"), (0.62, -0.6, "yellow")):
        star(colour, 0.2, 0.12, (x, FRONT, z))


@on_pad("violet")
def jig():
    heads = turned(circle(0.21, -0.33, -0.4, 0.82), 18, -0.33, -0.4) | turned(circle(0.21, 0.33, -0.3, 0.82), 18, 0.33, -0.3)
    shape = heads | stroke([(-0.18, -0.36), (-0.18, 0.42)], 0.14) | stroke([(0.48, -0.26), (0.48, 0.52)], 0.14) | stroke([(-0.15, 0.38), (0.45, 0.48)], 0.26)
    plate("yellow", soft(shape, 0.02), 0.36, 0.13, at=(0, FRONT, 0))


@on_pad("mint")
def surprise():
    at_front(box("red", (1.04, 0.8, 0.74), (0, 0, -0.26), bevel=0.1), box("red", (1.18, 0.92, 0.24), (0, 0, 0.2), bevel=0.07), box("yellow", (0.22, 0.96, 1.0), (0, 0, -0.14), bevel=0.05))
    for side in (-1, 1):
        ring("yellow", 0.16, 0.07, (side * 0.2, FRONT - 0.1, 0.46), (0, side * 26, 0))


@on_pad("orange")
def muscles():
    at_front(pill("grey", 1.0, 0.09), *(box("blue", (0.2, 0.6 if near else 0.42, 0.82 if near else 0.56), (side * (0.4 if near else 0.6), 0, 0), bevel=0.09) for side in (-1, 1) for near in (True, False)), turn=(0, -16, 0))


@on_pad("blue")
def aeroplane():
    body = blob("red", [(-0.4, 0, 0, 0.2), (-0.1, 0, 0.02, 0.26), (0.25, 0, 0.04, 0.28), (0.45, 0, 0.02, 0.24)])
    parts = [body, plate("yellow", soft([(-0.62, 0.08), (-0.36, 0.08), (-0.5, 0.46), (-0.68, 0.46)], 0.04), 0.12),
             plate("yellow", rectangle(0.34, 1.0, 0.16, 0, 0), 0.13, turn=(74, 0, 0), at=(0.08, -0.3, -0.06)), ball("cream", 0.12, (0.7, 0, 0.02)),
             pill("ink", 0.66, 0.05, (0.78, -0.02, 0.02), (0, 90, 0)), ball("sky", 0.15, (0.2, -0.05, 0.26), squash=(1.2, 1, 1))]
    at_front(*parts, turn=(0, -14, 0), scale=0.94)


@on_pad("green")
def bump():
    """A banana skin: whoever sits down with a bump has met one."""
    for x, y in ((-0.72, -0.1), (0.72, -0.1), (-0.26, -0.4), (0.32, -0.4)):
        tube("yellow", [(0, FRONT, 0.26, 0.9), (x * 0.5, FRONT + y * 0.6, 0.1, 1.2), (x * 0.86, FRONT + y, -0.3, 1.1), (x * 1.05, FRONT + y, -0.5 + abs(x) * 0.2, 0.55)], 0.15)
    ball("cream", 0.17, (0, FRONT - 0.12, 0.16), squash=(1, 1, 1.3))
    tube("yellow", [(0, FRONT, 0.28), (0.03, FRONT, 0.5)], 0.13)
    tube("brown", [(0.03, FRONT, 0.52), (0.06, FRONT, 0.64)], 0.07)


@on_pad("pink")
def nap():
    box("white", (1.34, 0.5, 0.66), (0, FRONT, -0.36), (0, -4, 0), bevel=0.24)
    baby((0, FRONT - 0.2, 0.0), 0.98, "sleepy", turn=(0, 16, 0))
    for x, z, size in ((0.5, 0.42, 0.24), (0.7, 0.7, 0.32)):
        text("blue", "z", size * 1.6, 0.1, (x, FRONT - 0.2, z))


@on_pad("yellow")
def tada():
    hat = lathe("violet", [(0, -0.42), (0.62, -0.42), (0.66, -0.37), (0.62, -0.32), (0.36, -0.3), (0.4, 0.3), (0.36, 0.33), (0, 0.33)], detail=64)
    at_front(hat, lathe("pink", [(0.375, -0.29), (0.4, -0.26), (0.41, -0.1), (0.385, -0.08)], detail=64), at=(0, FRONT, -0.2))
    at_front(animal("bunny", (0, 0, 0), 0.6, "laugh"), at=(0, FRONT + 0.02, 0.3))


# Songs, by the instrument that leads them.

def strings(x, low, high, colour="white"):
    return [tube(colour, [(x + dx, -0.14, low), (x + dx * 0.6, -0.14, high)], 0.011, soft=False) for dx in (-0.06, -0.02, 0.02, 0.06)]


@on_pad("green")
def ukulele():
    body = plate("orange", soft(circle(0.4, 0, -0.36) | circle(0.31, 0, 0.06), 0.05), 0.26, 0.1)
    at_front(body, disc("brown", 0.13, 0.28, (0, 0, -0.08)), box("brown", (0.34, 0.06, 0.07), (0, -0.14, -0.46), bevel=0.02),
             box("brown", (0.15, 0.16, 0.62), (0, -0.02, 0.5), bevel=0.04), box("ink", (0.24, 0.16, 0.22), (0, 0, 0.86), bevel=0.05), *strings(0, -0.46, 0.8),
             at=(0.12, FRONT, -0.08), turn=(0, 36, 0), scale=0.92)


@on_pad("yellow")
def maracas():
    for side, colour in ((-1, "pink"), (1, "green")):
        head = ball(colour, 0.3, (0, 0, 0.36), squash=(1, 1, 1.12))
        at_front(head, ring("white", 0.29, 0.04, (0, 0, 0.36), (90, 0, 0)), tube("wood", [(0, 0, 0.02), (0, 0, -0.6)], 0.075, soft=False), at=(side * 0.24, FRONT, 0.0), turn=(0, side * 26, 0))


@on_pad("blue")
def accordion():
    for i in range(5):
        box("cream" if i % 2 else "red", (0.14, 0.46, 0.84), ((i - 2) * 0.13, FRONT, 0), bevel=0.05)
    for side in (-1, 1):
        box("red", (0.34, 0.54, 1.0), (side * 0.5, FRONT, 0), bevel=0.12)
    for i in range(5):
        box("white", (0.2, 0.08, 0.13), (0.5, FRONT - 0.28, (i - 2) * 0.16), bevel=0.03)
        ball("yellow", 0.055, (-0.5, FRONT - 0.27, (i - 2) * 0.16), squash=(1, 0.5, 1))


@on_pad("violet")
def record():
    at_front(disc("ink", 0.68, 0.12), *(ring("#6B4A48", r, 0.012, (0, -0.065, 0)) for r in (0.58, 0.48, 0.38)), disc("pink", 0.27, 0.15), star("yellow", 0.17, 0.06, (0, -0.09, 0)))


@on_pad("pink")
def boombox():
    at_front(box("sky", (1.36, 0.5, 0.76), (0, 0, -0.1), bevel=0.14), tube("blue", [(-0.5, 0, 0.24), (-0.46, 0, 0.52), (0.46, 0, 0.52), (0.5, 0, 0.24)], 0.055),
             *(disc(c, r, d, (side * 0.42, -0.26, -0.12)) for side in (-1, 1) for c, r, d in (("blue", 0.24, 0.08), ("yellow", 0.13, 0.14))),
             box("cream", (0.3, 0.08, 0.2), (0, -0.26, -0.02), bevel=0.03), *(ball("pink", 0.045, (x, -0.26, -0.28)) for x in (-0.1, 0, 0.1)))


@on_pad("orange")
def guitar():
    shape = soft([(-0.5, -0.62), (0.5, -0.62), (0.4, -0.22), (0.56, 0.3), (0.26, 0.08), (-0.26, 0.08), (-0.56, 0.3), (-0.4, -0.22)], 0.12)
    body = plate("blue", moved(shape, 0, -0.1), 0.3, 0.12)
    at_front(body, plate("white", soft([(-0.26, -0.6), (0.26, -0.6), (0.18, -0.02), (-0.18, -0.02)], 0.08), 0.34, 0.03), *(box("ink", (0.3, 0.06, 0.08), (0, -0.18, z), bevel=0.02) for z in (-0.5, -0.3)),
             box("wood", (0.19, 0.18, 0.78), (0, -0.12, 0.3), bevel=0.05), plate("blue", soft([(-0.13, 0.66), (0.13, 0.66), (0.26, 0.98), (-0.16, 0.9)], 0.05), 0.2, at=(0, -0.08, 0)), *strings(0, -0.5, 0.8), at=(0.06, FRONT, -0.02), turn=(0, 36, 0))


@recipe
def notes():
    """What flies through the air while music plays: four signs in one picture."""
    head = turned(circle(0.2, -0.16, -0.4, 0.8), 18, -0.16, -0.4)
    single = head | stroke([(0, -0.36), (0, 0.5)], 0.13) | stroke([(0, 0.5), (0.3, 0.3), (0.34, 0.06)], 0.13)
    pair = moved(head, -0.16) | moved(head, 0.4, 0.08) | stroke([(-0.16, -0.36), (-0.16, 0.4)], 0.12) | stroke([(0.4, -0.28), (0.4, 0.48)], 0.12) | stroke([(-0.13, 0.38), (0.37, 0.46)], 0.22)
    for i, (shape, colour) in enumerate(((single, "pink"), (pair, "sky"), (single, "yellow"), (pair, "white"))):
        plate(colour, soft(shape, 0.02), 0.26, 0.1, at=((i % 2) * 1.4 - 0.8, 0, 0.7 - i // 2 * 1.4))
    camera((0, -20, 0), (0, 0, 0), width=2.8)
    shoot("pictures/soundboard/notes.png", 256)


run()
