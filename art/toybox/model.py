"""Models for the running game."""
import bpy

from .places import CONTENT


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
    return target


def triangles(things=None):
    """How many triangles the objects have; a toy should stay below a few thousand."""
    things = things or [o for o in bpy.context.scene.objects if o.type == "MESH"]
    return sum(len(p.vertices) - 2 for thing in things for p in thing.data.polygons)
