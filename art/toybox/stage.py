"""The table the toys stand on: an empty scene, morning light, and a camera."""
import math

import bpy
from mathutils import Vector

# Direction the light comes from, colour, strength, and width in degrees (wide light has soft edges).
LIGHTS = {
    "key": ((-0.55, -0.95, 0.8), (1.0, 0.95, 0.87), 2.3, 40),
    "fill": ((1.0, -0.45, 0.25), (0.78, 0.9, 1.0), 0.55, 60),
    "rim": ((0.25, 0.9, 0.7), (1.0, 0.98, 0.95), 0.75, 40),
}
SKY = (0.62, 0.74, 0.86)
GROUND = (0.62, 0.62, 0.62)


def new_scene(strength=1.0, sky=1.0):
    """Clears everything and lights the table: a warm key from the upper left, a cool fill, a rim."""
    bpy.ops.wm.read_factory_settings(use_empty=True)
    for name, (where, colour, power, width) in LIGHTS.items():
        lamp = bpy.data.lights.new(name, "SUN")
        lamp.color, lamp.energy, lamp.angle = colour, power * strength, math.radians(width)
        light = bpy.data.objects.new(name, lamp)
        light.rotation_euler = Vector(where).to_track_quat("Z", "Y").to_euler()
        bpy.context.scene.collection.objects.link(light)
    _world(sky)


def _world(strength):
    """Sky colour from above that blends to a pale ground colour from below."""
    world = bpy.data.worlds.new("world")
    world.use_nodes = True
    nodes, links = world.node_tree.nodes, world.node_tree.links
    where, split, ramp = nodes.new("ShaderNodeTexCoord"), nodes.new("ShaderNodeSeparateXYZ"), nodes.new("ShaderNodeMapRange")
    blend = nodes.new("ShaderNodeMixRGB")
    ramp.inputs["From Min"].default_value = -1
    blend.inputs[1].default_value, blend.inputs[2].default_value = (*GROUND, 1), (*SKY, 1)
    links.new(where.outputs["Generated"], split.inputs[0])
    links.new(split.outputs["Z"], ramp.inputs["Value"])
    links.new(ramp.outputs["Result"], blend.inputs[0])
    links.new(blend.outputs[0], nodes["Background"].inputs["Color"])
    nodes["Background"].inputs["Strength"].default_value = 0.7 * strength
    bpy.context.scene.world = world


def camera(at=(0, -10, 1.2), look=(0, 0, 0), width=None, lens=50.0):
    """A free camera. With `width` it is flat (no perspective) and that many units wide."""
    eye = bpy.data.cameras.new("camera")
    if width:
        eye.type, eye.ortho_scale = "ORTHO", width
    eye.lens = lens
    eye.sensor_fit = "HORIZONTAL"
    holder = bpy.data.objects.new("camera", eye)
    holder.location = at
    holder.rotation_euler = (Vector(at) - Vector(look)).to_track_quat("Z", "Y").to_euler()
    bpy.context.scene.collection.objects.link(holder)
    bpy.context.scene.camera = holder
    return holder


def icon_camera(width=2.2, middle=(0, 0, 0), lift=0.22):
    """For square icons and single toys: a long lens, slightly from above, `width` units across."""
    x, y, z = middle
    return camera((x, y - width * 5, z + width * 5 * lift), middle, lens=36 * 5 * math.hypot(1, lift))


def page_camera():
    """For upright pages, 9:16: 6 units wide where the hero stands (y = 0), from a little above."""
    return camera((0, -14, 4.2), (0, 0, 3.2), lens=36 * 14 / 6)


def floor(colour="floor", size=200.0, at=(0, 0, 0)):
    """A wide plain ground."""
    from .shapes import _place
    mesh = bpy.data.meshes.new("floor")
    s = size / 2
    mesh.from_pydata([(-s, -s, 0), (s, -s, 0), (s, s, 0), (-s, s, 0)], [], [(0, 1, 2, 3)])
    return _place(mesh, "floor", colour, at)


def ground_at(x, y):
    """How high the land is at a place, for things that stand on hills."""
    hit, where, *_ = bpy.context.scene.ray_cast(bpy.context.evaluated_depsgraph_get(), (x, y, 100), (0, 0, -1))
    return where.z if hit else 0.0
