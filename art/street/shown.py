"""Models of the street's kind in a picture's scene."""
import sys
from pathlib import Path

import bpy
import numpy

sys.path.insert(0, str(Path(__file__).parents[1]))
from toybox.places import CONTENT  # noqa: E402


def painted(material):
    """The colours lie in the corners."""
    nodes, links = material.node_tree.nodes, material.node_tree.links
    shader = nodes["Principled BSDF"]
    corner = nodes.new("ShaderNodeVertexColor")
    shader.inputs["Specular"].default_value = 0.4
    links.new(corner.outputs["Color"], shader.inputs["Base Color"])
    if shader.inputs["Emission Strength"].default_value > 0 and material.name.startswith("Glow"):
        links.new(corner.outputs["Color"], shader.inputs["Emission"])


def thing(model, name, folder="runner"):
    """One thing of a model, with all that hangs on it."""
    numpy.bool = bool  # the importer of this Blender asks for a name that numpy has dropped
    before, known = set(bpy.data.objects), set(bpy.data.materials)
    bpy.ops.import_scene.gltf(filepath=str(CONTENT / f"models/{folder}/{model}.glb"))
    chosen = None
    for other in set(bpy.data.objects) - before:
        top = other
        while top.parent:
            top = top.parent
        if top.name.split(".")[0] == name:
            chosen = top
        elif other.type == "MESH":
            bpy.data.objects.remove(other)
    for material in set(bpy.data.materials) - known:
        if material.use_nodes and "Principled BSDF" in material.node_tree.nodes:
            painted(material)
    return chosen
