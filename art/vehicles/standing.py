"""The game's own toys in rendered pictures: `stand(duck(), at, size, turn)` puts one into a Blender scene, rounder than in the running game."""
import math
import sys
from pathlib import Path

import bpy
import numpy as np

sys.path[:0] = [str(Path(__file__).parent), str(Path(__file__).parents[1] / "street")]
import fleet  # noqa: E402
import shapes  # noqa: E402
from dancers import SURPRISES  # noqa: E402
from figures import driver  # noqa: E402
from toybox.friends import baby as baby_head  # noqa: E402
from toybox.shapes import group  # noqa: E402

shapes.DETAIL[0] = 3
joined = shapes.whole
SEAT = 0.3  # how far behind the middle of an animal its baby sits
COATS = ((0.42, 0), (0.08, 0), (1, 1))  # roughness and glow of vinyl, gloss and glow


def _coat(number):
    """One surface for all toys: its colour is that of the corners."""
    name = f"toy {number}"
    if name in bpy.data.materials:
        return bpy.data.materials[name]
    rough, shine = COATS[number]
    material = bpy.data.materials.new(name)
    material.use_nodes = True
    nodes, links = material.node_tree.nodes, material.node_tree.links
    shader, colour = nodes["Principled BSDF"], nodes.new("ShaderNodeVertexColor")
    colour.layer_name = "Paint"
    shader.inputs["Roughness"].default_value = rough
    shader.inputs["Specular"].default_value = 0.4
    if shine:
        shader.inputs["Base Color"].default_value = (0, 0, 0, 1)  # dark pupils shine dark
    links.new(colour.outputs["Color"], shader.inputs["Emission" if shine else "Base Color"])
    return material


def stand(solid, at=(0, 0, 0), size=1.0, turn=(0, 0, 0)):
    """x is right, z is up, and the toy looks towards -y."""
    points, normals = solid.points[:, [0, 2, 1]], solid.normals[:, [0, 2, 1]]
    mesh = bpy.data.meshes.new("toy")
    mesh.from_pydata(points.tolist(), [], solid.faces[:, ::-1].tolist())
    mesh.polygons.foreach_set("use_smooth", [True] * len(mesh.polygons))
    mesh.polygons.foreach_set("material_index", solid.coats.astype(np.int32))
    for number in range(len(COATS)):
        mesh.materials.append(_coat(number))
    paint = mesh.color_attributes.new("Paint", "FLOAT_COLOR", "POINT")
    paint.data.foreach_set("color", np.concatenate([solid.colours, np.ones((len(points), 1))], 1).ravel())
    mesh.use_auto_smooth = True
    mesh.normals_split_custom_set_from_vertices(normals.tolist())
    thing = bpy.data.objects.new("toy", mesh)
    thing.location, thing.scale, thing.rotation_euler = at, (size,) * 3, [math.radians(a) for a in turn]
    bpy.context.scene.collection.objects.link(thing)
    return thing


def driver_body():
    parts = {name: part[0] if isinstance(part, tuple) else part for name, part in driver().items()}
    return joined(*(parts[name] for name in ("Body", "ArmL", "ArmR")))


def ride(vehicle, hat=0, at=(0, 0, 0), size=1.0, turn=0, seat=0.0, mood="smile"):
    """A vehicle with the game's baby (hats as in baby/extras.py), which looks at the viewer whatever the vehicle does."""
    sits = seat * math.sin(math.radians(turn)), seat * math.cos(math.radians(turn))
    made = stand(joined(vehicle.turn(0, turn, 0), driver_body().at(sits[0], 0.72, sits[1])))
    head = baby_head((sits[0], sits[1] - 0.06, 1.86), 1.5, mood, (-8, 0, 0), hat=hat)
    return group(made, head, at=at, scale=size)


def animal(name, hat=0, at=(0, 0, 0), size=1.0, turn=0, **more):
    return ride(getattr(fleet, name)(), hat, at, size, turn, SEAT, **more)


def surprise(name, at=(0, 0, 0), size=1.0, turn=0, arms=100):
    """A dancing surprise with its arms up."""
    parts = {}
    for node, part in SURPRISES[name]().items():
        solid, hinge = (part[0], part[1]) if isinstance(part, tuple) else (part, (0, 0, 0))
        if node in ("ArmL", "ArmR"):
            side = -1 if node == "ArmL" else 1
            solid = solid.at(*(-c for c in hinge)).turn(0, 0, side * arms).at(*hinge)
        parts[node] = solid
    return stand(joined(*parts.values()).turn(0, turn, 0), at, size)
