"""What grows and stands in the orchard and in the crystal valley. Everything is about one unit high."""
import math

import bpy

from toybox import *
from .pieces import corners_on_circle


class Stamps:
    """Builds each thing once and sets copies of it, because a map holds hundreds."""

    def __init__(self):
        self.meshes = {}

    def put(self, kind, at, size, turn=0.0):
        """`kind` is a maker with its arguments, as (fruit_tree, "red")."""
        if kind not in self.meshes:
            self.meshes[kind] = self.build(kind)
        copy = bpy.data.objects.new("copy", self.meshes[kind])
        copy.location, copy.scale, copy.rotation_euler = at, (size,) * 3, (0, 0, math.radians(turn))
        bpy.context.scene.collection.objects.link(copy)

    @staticmethod
    def build(kind):
        make, *arguments = kind
        before = set(bpy.data.objects)
        make(*arguments)
        bpy.context.view_layer.update()
        parts = sorted((thing for thing in set(bpy.data.objects) - before if thing.type == "MESH"), key=lambda thing: thing.name)
        whole = ball("white", 0.001, detail=4)
        whole.data.use_auto_smooth = True
        whole.data.auto_smooth_angle = math.radians(50)
        mesh = join(whole, *parts).data
        bpy.data.objects.remove(whole)
        return mesh


def fruit_tree(fruit, crown="#4FC463"):
    cone("#A06A3C", 0.085, 0.06, 0.5, (0, 0, 0.22))
    blob(crown, [(0, 0, 0.76, 0.28), (-0.22, 0, 0.6, 0.21), (0.23, 0, 0.61, 0.22), (0, -0.1, 0.58, 0.2)], fine=0.035)
    for x, y, z in ((-0.27, -0.2, 0.62), (0.03, -0.3, 0.56), (0.29, -0.19, 0.66), (-0.1, -0.25, 0.83), (0.14, -0.2, 0.91)):
        ball(fruit, 0.06, (x, y, z), detail=16)


def bush(berries, colour="#3FB35A"):
    blob(colour, [(0, 0, 0.3, 0.36), (-0.36, 0, 0.2, 0.26), (0.36, 0, 0.2, 0.27)], fine=0.06)
    for x, y, z in ((-0.4, -0.24, 0.28), (-0.1, -0.33, 0.46), (0.18, -0.35, 0.28), (0.42, -0.19, 0.36), (0.1, -0.14, 0.65)):
        ball(berries, 0.08, (x, y, z), detail=16)


def bloom(colour):
    flower(colour=colour, middle="orange" if colour == "yellow" else "yellow")


def tuft(colour):
    for lean in (-30, 0, 30):
        ball(colour, 0.3, (lean / 130, 0, 0.25), (0, lean, 0), squash=(0.3, 0.3, 1.2), detail=12)


def fence():
    for x in (-0.6, -0.2, 0.2, 0.6):
        box("white", (0.2, 0.09, 0.7), (x, 0, 0.33), bevel=0.045)
    for z in (0.2, 0.46):
        box("white", (1.6, 0.06, 0.1), (0, 0.07, z))


def cottage(roof):
    house(roof=roof)


def toadstool(colour):
    mushroom(colour=colour)


def friend(kind):
    plush(kind, arms=(-35, 55), mood="laugh")


def windmill():
    cone("cream", 0.27, 0.17, 0.66, (0, 0, 0.32), bevel=0.03)
    cone("red", 0.23, 0.01, 0.24, (0, 0, 0.76), bevel=0.03)
    plate("blue", rectangle(0.13, 0.22, 0.06, 0, 0.11), 0.06, at=(0, -0.25, 0))
    for i in range(4):
        plate("yellow" if i % 2 else "sky", turned(rectangle(0.34, 0.13, 0.04, 0.24, 0.03), 25 + 90 * i), 0.035, at=(0, -0.29, 0.64))
    ball("red", 0.055, (0, -0.31, 0.64))


def palm():
    tube("#C08A50", [(0, 0, 0, 1.3), (0.07, 0, 0.4), (0.04, 0, 0.8, 0.8)], 0.055)
    for x, y in corners_on_circle(7, 1, 10):
        tube("#35B860", [(0.04, 0, 0.82, 0.4), (0.04 + x * 0.2, y * 0.2, 0.92, 1.2), (0.04 + x * 0.42, y * 0.42, 0.76, 0.35)], 0.06)
    for x in (-0.02, 0.1):
        ball("brown", 0.055, (x, -0.07, 0.75))


def parasol(colour):
    cone("white", 0.02, 0.02, 0.8, (0, 0, 0.4), bevel=0.005)
    roof = lathe(colour, [(0, 0.68), (0.5, 0.66), (0.42, 0.78), (0.24, 0.89), (0, 0.93)], detail=48)
    roof.data.materials.append(surface("white"))
    for polygon in roof.data.polygons:
        polygon.material_index = int((math.atan2(polygon.center.y, polygon.center.x) / math.tau + 0.5) * 11.999) % 2
    box("sky", (0.7, 0.4, 0.03), (0.2, -0.2, 0.02), (0, 0, 15))


def starfish(colour):
    star(colour, 0.5, 0.2, (0, 0, 0.08), (80, 0, 0))


def pumpkin():
    for x, y in corners_on_circle(8, 0.22):
        ball("orange", 0.3, (x, y, 0.32), squash=(0.9, 0.9, 1.1), detail=20)
    tube("green", [(0, 0, 0.6), (0.05, 0, 0.78)], 0.06)


def castle(wall, roof):
    box(wall, (0.8, 0.4, 0.42), (0, 0, 0.2), bevel=0.04)
    for x, y, high in ((-0.42, -0.1, 0.55), (0.42, -0.1, 0.55), (0, 0.1, 0.75)):
        cone(wall, 0.15, 0.14, high, (x, y, high / 2), bevel=0.03)
        cone(roof, 0.2, 0.01, 0.3, (x, y, high + 0.13), bevel=0.03)
        ball("yellow", 0.035, (x, y, high + 0.28))
        plate("yellow", rectangle(0.07, 0.11, 0.03, x, high - 0.13), 0.04, at=(0, y - 0.14, 0))
    plate(roof, rectangle(0.22, 0.32, 0.1, 0, 0.12), 0.06, at=(0, -0.2, 0))


def crystals(colour):
    shine = vinyl(colour, 0.2)
    inputs = shine.node_tree.nodes["Principled BSDF"].inputs
    inputs["Emission"].default_value, inputs["Emission Strength"].default_value = (*linear(colour), 1), 0.16
    for x, y, lean, high in ((0, 0, 3, 1), (-0.14, -0.04, -26, 0.68), (0.15, -0.03, 28, 0.74), (0.03, -0.18, 12, 0.4)):
        spike = lathe(shine, [(0, -0.05), (0.1, -0.05), (0.16 * high ** 0.5, high * 0.72), (0, high)], (x, y, 0), (0, lean, 15), detail=6)
        spike.data.polygons.foreach_set("use_smooth", [False] * len(spike.data.polygons))


def rock(colour):
    blob(colour, [(0, 0, 0.16, 0.34), (0.36, -0.08, 0.08, 0.2)], fine=0.08)


def lantern():
    tube("#4B3A8C", [(0, 0, 0), (0, 0, 0.75), (0.14, 0, 0.96), (0.3, 0, 0.86)], 0.03)
    star(glow("#FFE27A", 1.15), 0.19, 0.1, (0.3, 0, 0.68))


def fir(colour, snow=None):
    pine(colour=colour, snow=snow)


def snowman():
    ball("white", 0.3, (0, 0, 0.25))
    head = ball("white", 0.22, (0, 0, 0.66))
    face(head, (0, 0.7), 0.34, "sleepy")
    ring("pink", 0.17, 0.05, (0, 0, 0.5), (90, 0, 0))
    cone("blue", 0.17, 0.02, 0.24, (0, 0, 0.94))


def treasure():
    box("#A8642F", (0.9, 0.56, 0.42), (0, 0, 0.2), bevel=0.06)
    box("#A8642F", (0.9, 0.14, 0.5), (0, 0.33, 0.62), (-18, 0, 0), bevel=0.06)
    for x in (-0.3, 0.3):
        box("yellow", (0.1, 0.59, 0.44), (x, 0, 0.2), bevel=0.03)
    for i in range(12):
        ball(vinyl(("yellow", "pink", "yellow", "sky")[i % 4], 0.2), 0.11,
                (-0.3 + 0.2 * (i % 4) + 0.03 * (i // 4), -0.14 + 0.14 * (i // 4), 0.44 + 0.04 * (i % 3)), detail=12)


def balloon(colour):
    skin = lathe(colour, [(0.09, 0.27)] + [(0.36 * math.cos(a), 0.68 + 0.36 * math.sin(a)) for a in (math.radians(d) for d in range(-45, 91, 9))], detail=60)
    skin.data.materials.append(surface("cream"))
    for polygon in skin.data.polygons:
        polygon.material_index = int((math.atan2(polygon.center.y, polygon.center.x) / math.tau + 0.5) * 11.999) % 2
    cone("wood", 0.08, 0.1, 0.12, (0, 0, 0.08), bevel=0.025)
    for x in (-0.08, 0.08):
        tube("cream", [(x, 0, 0.13), (x, 0, 0.29)], 0.008)
