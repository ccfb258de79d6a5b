"""The real baby of the game, posed as a statue for pictures."""
import tempfile
from pathlib import Path

import bpy
import numpy

from .places import CONTENT
from .shapes import group

MODEL = CONTENT / "models" / "baby.glb"


def hero(clip="idle_0", second=0.0, at=(0, 0, 0), size=1.0, turn=(0, 0, 0), clothes=0, hat=0, glasses=0):
    """The baby as it stands `second` seconds into a clip; 2.9 units high at size 1."""
    wear = {"Baby", "HairFlat" if hat else "Hair", f"Clothes{clothes}", f"Glasses{glasses}", f"Hat{hat}"}
    armature, meshes = _load()
    _play(armature, f"{clip}_Armature")
    for mesh in meshes:
        if mesh.data.shape_keys:
            _play(mesh.data.shape_keys, f"{clip}_{mesh.name}")
    scene = bpy.context.scene
    scene.frame_set(round(second * scene.render.fps))
    graph = bpy.context.evaluated_depsgraph_get()
    parts = []
    for mesh in meshes:
        if mesh.name.split(".")[0] in wear:
            still = bpy.data.meshes.new_from_object(mesh.evaluated_get(graph), preserve_all_data_layers=True, depsgraph=graph)
            still.transform(mesh.matrix_world)
            parts.append(bpy.data.objects.new(mesh.name, still))
            scene.collection.objects.link(parts[-1])
    for thing in (*meshes, armature):
        bpy.data.objects.remove(thing)
    return group(*parts, at=at, turn=turn, scale=size)


def _play(owner, name):
    owner.animation_data_create()
    for track in owner.animation_data.nla_tracks:
        track.mute = True
    owner.animation_data.action = bpy.data.actions.get(name)


def _load():
    """Reading the model takes long, so a copy in Blender's own form is kept beside the temporary files."""
    copy = Path(tempfile.gettempdir()) / f"toybox-baby-{MODEL.stat().st_mtime_ns}.blend"
    if not copy.exists():
        numpy.bool = bool  # the importer still asks for this old name
        before = set(bpy.data.objects)
        bpy.ops.import_scene.gltf(filepath=str(MODEL))
        fresh = set(bpy.data.objects) - before
        for image in bpy.data.images:
            if image.size[0]:
                image.pack()
        bpy.data.libraries.write(str(copy), fresh | set(bpy.data.actions), fake_user=True)
        for thing in fresh:
            bpy.data.objects.remove(thing)
    with bpy.data.libraries.load(str(copy)) as (source, target):
        target.objects = source.objects
        target.actions = [a for a in source.actions]
    things = [t for t in target.objects if t]
    for thing in things:
        bpy.context.scene.collection.objects.link(thing)
    return next(t for t in things if t.type == "ARMATURE"), [t for t in things if t.type == "MESH"]
