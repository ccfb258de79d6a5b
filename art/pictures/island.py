"""What the island offers, as pads: content/pictures/island. The figures are the models of the game."""
import math
import sys
from pathlib import Path

sys.path.insert(0, str(Path(__file__).parents[1]))
import bpy
import numpy as np
from mathutils import Matrix, Vector
from PIL import Image, ImageDraw
from shapely import affinity
from taptoys.relief import FLAT, Place
from toybox import *
from toybox.places import CONTENT

sys.path.append(str(Path(__file__).parents[1] / "island"))
import plan

np.bool = bool  # what reads models into Blender 3.4 still asks for it
on_pad = pads("island")

THINGS = {
    "talk": ("pink", "Microphone"), "gym": ("sky", "Wobbler"), "toys": ("green", "Toy 4"),
    "gym_0": ("yellow", "Dumbbell"), "gym_1": ("sky", "Rope"), "gym_2": ("mint", "Hoop"), "gym_3": ("pink", "Trampoline", "Cloth"), "gym_4": ("green", "Barbell"),
    "gym_5": ("orange", "Treadmill", "Belt"), "gym_6": ("blue", "Hopper"), "gym_7": ("violet", "Wobbler"),
    "show_0": ("violet", "Rocket"), "show_1": ("sky", "Present", "Lid"), "show_2": ("orange", "Drum"), "show_3": ("green", "Whale"),
}
LEANS = {"Trampoline": 48, "Treadmill": 40}  # degrees towards the viewer
TURNS = {"dumbbell": (0, 30, 10), "rope": (0, 0, 0), "hoop": (55, 0, 0), "barbell": (0, 14, 16)}


def painted_vinyl():
    """The colours lie in the corners of the models."""
    material = vinyl("white").copy()
    nodes = material.node_tree.nodes
    colour = nodes.new("ShaderNodeVertexColor")
    colour.layer_name = "Col"
    material.node_tree.links.new(colour.outputs["Color"], nodes["Principled BSDF"].inputs["Base Color"])
    return material


def bring(model, *names):
    """Parts of a model, or all of it, as one object of size 1 around the middle."""
    bpy.ops.import_scene.gltf(filepath=str(CONTENT / "models" / "island" / f"{model}.glb"))
    brought = list(bpy.context.selected_objects)
    material = painted_vinyl()
    chosen = [o for o in brought if o.type == "MESH" and (not names or o.name in names)]
    for thing in chosen:
        if names and thing.name == "Lid":
            thing.location.z += 1.68
        if names and thing.name == "Cloth":
            thing.location.z += 0.5
    bpy.context.view_layer.update()
    for thing in chosen:
        world = thing.matrix_world.copy()
        thing.parent = None
        thing.data = thing.data.copy()
        thing.data.transform(world)
        thing.matrix_world = Matrix.Identity(4)
        thing.data.materials.clear()
        thing.data.materials.append(material)
    for other in brought:
        if other not in chosen:
            bpy.data.objects.remove(other)
    whole = join(chosen[0], *chosen[1:]) if len(chosen) > 1 else chosen[0]
    turn = TURNS.get(names[0].lower(), (0, 0, 0)) if names else (0, 0, 0)
    whole.data.transform(Matrix.Rotation(math.radians(LEANS.get(names[0] if names else model, 24)), 4, "X") @ Matrix.Rotation(math.radians(-24), 4, "Z") @ Matrix.Rotation(math.radians(turn[1]), 4, "Y") @ Matrix.Rotation(math.radians(turn[0]), 4, "X"))
    points = [v.co for v in whole.data.vertices]
    low, high = (Vector([f(p[i] for p in points) for i in range(3)]) for f in (min, max))
    size = max(high.x - low.x, high.z - low.z)
    whole.data.transform(Matrix.Scale(1 / size, 4) @ Matrix.Translation(-(low + high) / 2))
    return whole


def picture(name, colour, size, *what):
    def make():
        thing = bring(*what)
        thing.scale, thing.location = (size,) * 3, (0, -0.9, 0)
    make.__name__ = name
    on_pad(colour)(make)


for name, (colour, *parts) in THINGS.items():
    picture(name, colour, 1.34, "land" if name == "talk" else "playground", *parts)


@on_pad("sky")
def map():
    plate("#F8DDA4", soft([(-0.72, 0.1), (-0.3, 0.62), (0.4, 0.55), (0.74, 0), (0.3, -0.62), (-0.45, -0.5)], 0.2), 0.16, 0.06, at=(0, -0.42, 0))
    plate("green", soft([(-0.58, 0.1), (-0.24, 0.48), (0.34, 0.42), (0.58, 0), (0.22, -0.48), (-0.36, -0.38)], 0.18), 0.14, 0.06, at=(0, -0.52, 0))
    for x, z, colour, size in ((-0.18, 0.06, "red", 0.34), (0.24, 0.26, "yellow", 0.24)):
        ball(colour, size * 0.5, (x, -0.78, z + size * 0.7))
        cone(colour, size * 0.42, 0.02, size * 0.8, (x, -0.78, z + size * 0.12), (180, 0, 0))
        ball("white", size * 0.2, (x, -0.78 - size * 0.42, z + size * 0.7))


def sign(shape, y=-0.38):
    plate("white", soft(shape, 0.02), 0.3, 0.11, at=(0, y, 0))


@on_pad("green")
def jump():
    sign(soft([(0, 0.66), (0.52, 0.12), (0.22, 0.12), (0.22, -0.18), (-0.22, -0.18), (-0.22, 0.12), (-0.52, 0.12)], 0.05) | stroke([(-0.32, -0.46), (0.32, -0.46)], 0.18))


@on_pad("yellow")
def show_any():
    """A die, for any of the shows."""
    sign(turned(rectangle(1.08, 1.08, 0.26), 12))
    for x, z in ((-0.22, 0.33), (0.33, 0.22), (0, 0), (-0.33, -0.22), (0.22, -0.33)):
        disc("violet", 0.115, 0.2, at=(x, -0.6, z))


@on_pad("violet")
def camera():
    sign(rectangle(1.16, 0.8, 0.18, z=-0.08) | rectangle(0.44, 0.24, 0.08, -0.16, 0.36))
    disc("violet", 0.28, 0.2, at=(0, -0.62, -0.08))
    disc("#BFE9FF", 0.18, 0.2, at=(0, -0.7, -0.08))


@recipe
def chart():
    """The island from above, on a sheet with round corners. It is drawn wide, so that its pictures have room; the game's map knows the scales."""
    width, height, across, scale = 18.6, 10.3, 0.1232, 0.077
    sea = Place("#8FE0F5", "#5CC3EE", "#3FA9E4")
    on_map = lambda shape: affinity.translate(affinity.scale(shape, across, scale, origin=(0, 0)), 0, 5.4)  # noqa: E731
    for grow, colour, opacity in ((9, "#A5EAF5", 0.4), (5, "#C4F3F5", 0.5), (2, "#E8FCFA", 0.75)):
        sea.put(on_map(plan.coast(plan.SHORE + grow)), colour, FLAT, 0, opacity)
    sea.put(on_map(plan.coast(plan.SHORE - 1)), "#FFE2A8", 0.16)
    sea.put(on_map(plan.coast(plan.GRASS)), "#7FD97C", 0.1, 0.1)
    sea.put(on_map(plan.paths() & plan.coast(plan.SHORE - 3)), "#FFF0D0", 0.05, 0.12)
    sea.put(on_map(plan.Point(0, 0).buffer(8.5)), "#F9C6D6", 0.05, 0.1)
    sea.put(on_map(plan.Point(0, 0).buffer(4.2)), "#6FD0F2", 0.1, 0.2)
    for i, angle in enumerate(range(0, 360, 12)):
        x, z = plan.spot(angle + (i % 3) * 4, 35.5 + 17 * (i % 2) + (i * 7 % 5) * 0.5)
        tree = plan.Point(x, z).buffer(1.7)
        if plan.paths().distance(tree) > 0.3 and all(plan.footprint(name, 4).distance(tree) > 0 for name in plan.PLACES):
            sea.put(on_map(tree), "#3DBB5E", None, 0.3)
    for x, z, colour in ((-8.1, 1.2, "red"), (8.2, 9.1, "yellow"), (8.0, 1.1, "pink")):
        sea.put(moved(soft([(-0.42, 0), (0.42, 0), (0.26, -0.24), (-0.26, -0.24)], 0.06), x, z), colour, 0.08)
        sea.put(moved(soft([(0.02, 0.06), (0.02, 0.75), (0.4, 0.08)], 0.03), x, z), "white", 0.05)
        sea.put(moved(soft([(-0.05, 0.06), (-0.05, 0.6), (-0.32, 0.08)], 0.03), x, z), "cream", 0.05)
    sheet = rectangle(width, height, 0.7, 0, 5.4)
    sea.put(sheet - rectangle(width - 0.36, height - 0.36, 0.55, 0, 5.4), "#FFF6E3", 0.09, 0.25)
    image = to_image(np.concatenate([sea.pixels, np.ones((*sea.pixels.shape[:2], 1), np.float32)], -1))
    mask = Image.new("L", (image.width * 2, image.height * 2), 0)
    ImageDraw.Draw(mask).polygon([((9.6 + x) * 200, (10.8 - z) * 200) for x, z in sheet.exterior.coords], 255)
    image.putalpha(mask.resize(image.size, Image.LANCZOS))
    left, top = round((9.6 - width / 2) * 100), round((5.4 - height / 2) * 100)
    save(image.crop((left, top, left + round(width * 100), top + round(height * 100))), "pictures/island/chart.png")


run()
