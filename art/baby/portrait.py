"""The baby itself in a toybox scene, in any pose and any clothes, finer than in the game.

    from baby.portrait import baby
    from baby.poses import *
    baby(GRIN, WAVE_R, hat=3)                  stands at the origin, 2.6 high
    baby(LAUGH, only="head", at=(0, 0, 0))     the head alone, its middle at the place, 1 high with size=1
"""
import sys
from pathlib import Path
import bpy
import numpy as np

HERE = Path(__file__).parent
sys.path[:0] = [str(HERE), str(HERE.parent)]
import build                                                  # noqa: E402
import extras                                                 # noqa: E402
import field                                                  # noqa: E402
import figure                                                 # noqa: E402
import hair                                                   # noqa: E402
import head                                                   # noqa: E402
import paint                                                  # noqa: E402
import wardrobe                                               # noqa: E402
from motion import pose, posed, still                         # noqa: E402
from toybox.palette import linear                             # noqa: E402


def baby(*poses, clothes=0, hat=0, glasses=0, skin=0, eyes=0, only=None, at=(0, 0, 0), size=1.0, turn=0.0, **changes):
    """`turn` is in degrees, to the picture's right; changes are controls of the pose, like head=(0, 10, 0)."""
    field.FINENESS = .62
    if only == "head":
        parts = [p.worn() for p in head.eyes() + head.face() + head.ears()]
    else:
        parts = build.body() + wardrobe.CLOTHES[clothes]()
    parts += hair.flat() if hat else hair.hair()
    parts += extras.HATS[hat - 1]() if hat else []
    parts += extras.GLASSES[glasses - 1]() if glasses else []
    p = pose(*poses, **changes)
    middle, scale = np.zeros(3), size
    if only == "head":
        middle, scale = figure.worn([0, 1.80, 0]), size / 1.25
    a = np.radians(turn)
    spin = np.array([[np.cos(a), 0, np.sin(a)], [0, 1, 0], [-np.sin(a), 0, np.cos(a)]])
    things = []
    for material, points, normals, uv, triangles in posed(parts, still(p)):
        points, normals = ((points - middle) * scale) @ spin.T, normals @ spin.T
        things.append(_solid(_surface(material, skin, eyes), points[:, [0, 2, 1]] * [1, -1, 1] + at, normals[:, [0, 2, 1]] * [1, -1, 1], uv, triangles))
    return things


def _solid(material, points, normals, uv, triangles):
    mesh = bpy.data.meshes.new(material.name)
    mesh.from_pydata(points.tolist(), [], triangles.tolist())
    layer = mesh.uv_layers.new()
    layer.data.foreach_set("uv", (uv[triangles.reshape(-1)] * [1, -1] + [0, 1]).ravel())
    mesh.materials.append(material)
    mesh.use_auto_smooth = True
    mesh.polygons.foreach_set("use_smooth", [True] * len(triangles))
    mesh.normals_split_custom_set_from_vertices(normals.tolist())
    thing = bpy.data.objects.new(material.name, mesh)
    bpy.context.scene.collection.objects.link(thing)
    return thing


def _surface(name, skin, eyes):
    picture = {"Skin": f"skin{skin}", "SkinParts": f"skin{skin}", "EyeGloss": f"eyes{eyes}"}.get(name)
    label = f"baby {picture or name}"
    if label in bpy.data.materials:
        return bpy.data.materials[label]
    material = bpy.data.materials.new(label)
    material.use_nodes = True
    shader = material.node_tree.nodes["Principled BSDF"]
    shader.inputs["Roughness"].default_value = .1 if name.endswith("Gloss") else .45
    shader.inputs["Specular"].default_value = .22 if name.endswith("Gloss") else .35
    if picture:
        image = material.node_tree.nodes.new("ShaderNodeTexImage")
        image.image = bpy.data.images.load(str(build.CONTENT / "baby" / f"{picture}.png"), check_existing=True)
        material.node_tree.links.new(image.outputs["Color"], shader.inputs["Base Color"])
        if name == "EyeGloss":                       # bright even under the lid's shade
            material.node_tree.links.new(image.outputs["Color"], shader.inputs["Emission"])
            shader.inputs["Emission Strength"].default_value = .25
    else:
        shader.inputs["Base Color"].default_value = (*linear(paint.COLOURS[name]), 1)
    return material
