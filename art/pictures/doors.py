"""The doors that close between two scenes: content/pictures/doors."""
import math
import sys
from pathlib import Path

import bmesh
import bpy
import numpy
from PIL import Image, ImageDraw, ImageFilter

sys.path.insert(0, str(Path(__file__).parents[1]))
from toybox import *

SIDE = 640
LEAF, PANEL, STICKER = "#3D93EE", "#63B2F3", "#8CCBF8"
HEAD = 1.14  # the baby's head is larger than life
SEAMS = ((0.31, 0.608, 0.44, 0.646), (0.56, 0.608, 0.69, 0.646))  # left, top, right, bottom
# Blend shapes, and where the eyes look: degrees to the viewer's right, degrees down.
FACES = {
    "calm": ({"Smile": 0.85, "MouthOpen": 0.35}, (0, 0)),
    "half": ({"Smile": 0.85, "MouthOpen": 0.35, "Blink": 0.5}, (0, 0)),
    "blink": ({"Smile": 0.85, "MouthOpen": 0.35, "Blink": 1}, (0, 0)),
    "laugh": ({"Smile": 0.7, "MouthOpen": 0.8, "HappyEyes": 1}, (0, 0)),
    "left": ({"Smile": 0.85, "MouthOpen": 0.35}, (-14, 14)),
    "down": ({"Smile": 0.85, "MouthOpen": 0.35}, (0, 16)),
    "right": ({"Smile": 0.85, "MouthOpen": 0.35}, (14, 14)),
}


def painted(name, picture, rough):
    """Vinyl with the picture that the baby's model wears in the game."""
    nodes, links = bpy.data.materials[name].node_tree.nodes, bpy.data.materials[name].node_tree.links
    image = nodes.new("ShaderNodeTexImage")
    image.image = bpy.data.images.load(str(CONTENT / "models/baby" / picture))
    links.new(image.outputs["Color"], nodes["Principled BSDF"].inputs["Base Color"])
    nodes["Principled BSDF"].inputs["Roughness"].default_value = rough


def head(shapes, look):
    """The baby's head, cut off at the neck; its middle lies at the origin."""
    numpy.bool = bool  # the importer of this Blender asks for a name that numpy has dropped
    bpy.ops.import_scene.gltf(filepath=str(CONTENT / "models/baby.glb"))
    bones = next(o for o in bpy.context.scene.objects if o.type == "ARMATURE")
    skin = next(o for o in bones.children if o.type == "MESH" and o.data.shape_keys)
    for thing in list(bones.children):
        if thing is not skin and thing.name != "Hair":
            bpy.data.objects.remove(thing)
    for name, picture, rough in (("Skin", "skin0.png", 0.42), ("SkinParts", "skin0.png", 0.42), ("EyeGloss", "eyes0.png", 0.1)):
        painted(name, picture, rough)

    ours = {skin.vertex_groups[n].index for n in ("Head", "Eye_L", "Eye_R")}
    mesh = bmesh.new()
    mesh.from_mesh(skin.data)
    weights = mesh.verts.layers.deform.active
    bmesh.ops.delete(mesh, geom=[v for v in mesh.verts if sum(v[weights].get(g, 0) for g in ours) < 0.5], context="VERTS")
    mesh.to_mesh(skin.data)
    mesh.free()

    skin.data.shape_keys.animation_data_clear()
    bones.animation_data_clear()
    for bone in bones.pose.bones:  # the importer leaves it in its first clip, with the head to one side
        bone.matrix_basis.identity()
    for shape in skin.data.shape_keys.key_blocks:
        shape.value = 0
    for shape, share in shapes.items():
        skin.data.shape_keys.key_blocks[shape].value = share
    for side in "LR":
        eye = bones.pose.bones["Eye_" + side]
        eye.rotation_mode = "XYZ"
        eye.rotation_euler = (math.radians(look[1]), 0, math.radians(look[0]))
    bones.scale = (HEAD,) * 3
    bones.location = (0, 0, -1.8 * HEAD)
    bpy.context.view_layer.update()


def retouched(picture):
    """So large, the seams of the lids would show as lines on the cheeks."""
    cheeks = Image.new("L", picture.size)
    for seam in SEAMS:
        ImageDraw.Draw(cheeks).rectangle([part * SIDE for part in seam], fill=255)
    return Image.composite(picture.filter(ImageFilter.MedianFilter(9)), picture, cheeks.filter(ImageFilter.GaussianBlur(1.5)))


def medallion(name):
    head(*FACES[name])
    disc("#C4EEFA", 0.98, 0.2, at=(0, 0.45, 0))
    ring("yellow", 1.0, 0.13, at=(0, 0.4, 0), detail=96)
    camera((0, -10, 0), (0, 0, 0), width=2.32)
    path = f"pictures/doors/{name}.png"
    save(retouched(Image.open(shoot(path, SIDE, scale=1.5, colours=0)).convert("RGBA")), path)


def flat(name, width, height=None, across=2.12, **options):
    """Seen straight from the front, so that edges can keep their shape while the middle stretches."""
    camera((0, -10, 0), (0, 0, 0), width=across)
    shoot(f"pictures/doors/{name}.png", width, height, **options)


@recipe
def leaf():
    """One door, for both sides and every size: only its middle stretches."""
    box(LEAF, (2, 0.5, 2), bevel=0.16, steps=12)
    box(PANEL, (1.4, 0.3, 1.4), at=(0, -0.17, 0), bevel=0.14, steps=12)
    flat("leaf", 300, across=2.0, scale=1.5, colours=0)


@recipe
def star_sticker():
    star(STICKER, 1, 0.5)
    flat("star", 160)


@recipe
def heart_sticker():
    heart(STICKER, 1, 0.5)
    flat("heart", 160)


@recipe
def track():
    """The groove along which the car drives while a scene loads."""
    plate("cream", rectangle(2, 0.5, 0.25), 0.4, 0.12)
    plate(mix("cream", "wood", 0.45), rectangle(1.8, 0.3, 0.15), 0.2, 0.02, at=(0, -0.105, 0))
    flat("track", 320, 80, across=2.0)


@recipe
def trail():
    """What the car leaves behind on the track."""
    plate("green", rectangle(2, 0.16, 0.08), 0.1, 0.04)
    flat("trail", 320, 26, across=2.0)


@recipe
def car():
    """It drives to the right, and it likes it."""
    animal("bear", at=(-0.12, 0, 0.4), size=0.95, mood="laugh", turn=(0, 0, 28))
    body = soft([(-0.95, -0.32), (0.95, -0.32), (0.95, 0.12), (0.62, 0.2), (0.5, 0.3), (0.4, 0.12), (-0.62, 0.12), (-0.72, 0.3), (-0.95, 0.22)], 0.07)
    plate("pink", body, 1.1, 0.2)
    for x in (-0.5, 0.5):
        disc("ink", 0.28, 0.3, at=(x, -0.5, -0.36))
        disc("yellow", 0.15, 0.2, at=(x, -0.62, -0.36))
    ball("yellow", 0.11, (0.92, -0.25, 0.02), squash=(0.7, 1, 1))
    icon_camera(2.2, (0, 0, 0.18), lift=0.1)
    shoot("pictures/doors/car.png", 200)


@recipe
def goal():
    star("yellow", 0.95, 0.5)
    icon_camera(2.12, lift=0.1)
    shoot("pictures/doors/goal.png", 160)


for name in FACES:
    recipe(lambda name=name: medallion(name), name=name)


run()
