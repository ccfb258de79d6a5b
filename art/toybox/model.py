"""Models for the running game, and from it."""
import bpy
import numpy

from .places import CONTENT
from .smaller import smaller


def export(path, things=None, animations=False):
    """Writes objects (all meshes when none are named) with their children to content/`path`, a .glb file."""
    target = CONTENT / path
    target.parent.mkdir(parents=True, exist_ok=True)
    bpy.ops.object.select_all(action="DESELECT")
    chosen = list(things) if things else [o for o in bpy.context.scene.objects if o.type in ("MESH", "EMPTY", "ARMATURE")]
    for thing in chosen:
        for part in (thing, *thing.children_recursive):
            part.select_set(True)
    bpy.ops.export_scene.gltf(filepath=str(target), export_format="GLB", use_selection=True, export_apply=not animations,
                              export_animations=animations, export_yup=True, export_draco_mesh_compression_enable=False)
    target.write_bytes(smaller(target.read_bytes()))
    return target


def triangles(things=None):
    """How many triangles the objects have; a toy should stay below a few thousand."""
    things = things or [o for o in bpy.context.scene.objects if o.type == "MESH"]
    return sum(len(p.vertices) - 2 for thing in things for p in thing.data.polygons)


def game_thing(path, name):
    """One thing of a model below content/ whose colours lie in its corners, with all that hangs on it."""
    numpy.bool = bool  # the importer of this Blender asks for a name that numpy has dropped
    before, known = set(bpy.data.objects), set(bpy.data.materials)
    bpy.ops.import_scene.gltf(filepath=str(CONTENT / path))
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
            _paint(material)
    return chosen


def _paint(material):
    """From the colours of the corners."""
    nodes, links = material.node_tree.nodes, material.node_tree.links
    shader = nodes["Principled BSDF"]
    corner = nodes.new("ShaderNodeVertexColor")
    shader.inputs["Specular"].default_value = 0.4
    links.new(corner.outputs["Color"], shader.inputs["Base Color"])
    if shader.inputs["Emission Strength"].default_value > 0 and material.name.startswith("Glow"):
        links.new(corner.outputs["Color"], shader.inputs["Emission"])
