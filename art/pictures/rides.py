"""The pads of the island's rides: content/pictures/island. They show the very models that stand there."""
import sys
from pathlib import Path

sys.path.insert(0, str(Path(__file__).parents[1]))
sys.path.insert(0, str(Path(__file__).parents[1] / "rides"))
import bpy
import ground
import numpy as np
import swinging
import tall
import tilting
import track
from clay import melt
from toybox import *

on_pad = pads("island")
SWAP = [0, 2, 1]    # from the game's axes to the workshop's

for room in ground, swinging, tall, tilting, track:
    room.booth = lambda *_: None    # too small to be seen


def whole(part, moved):
    """A part and all below it as one shape; `moved` names other turns (three numbers) or heights."""
    other = moved.get(part.name)
    at, turn = np.array(part.at, float), part.turn
    if isinstance(other, tuple):
        turn = other
    elif other is not None:
        at[1] = other
    below = [whole(child, moved) for child in part.below if child.name != "View"]
    shapes = [shape for shape in (part.shape, *below) if shape is not None]
    return melt(shapes).placed(at, turn, part.size) if shapes else None


def named(parts, name):
    for part in parts:
        if part.name == name:
            yield part
        yield from named(part.below, name)


def ride(module, name, width=None, middle=(0, 0), only=None, number=0, below=9.0, turn=(-30, 0, 0), **moved):
    """The ride before its pad: `width` of what is seen, and its middle (to the right and up). Or one car of it: `number` among the parts `only`, as far as it is lower than `below`."""
    made = getattr(module, name)()
    parts = made[0] if isinstance(made, tuple) else made
    if only:
        car = list(named(parts, only))[number]
        shape = whole(car, {only: (0, 0, 0)}).placed(np.multiply(car.at, -1))
        shape.triangles = shape.triangles[(shape.points[shape.triangles][:, :, 1] < below).all(1)]
        shape = shape.placed(turn=(0, turn[1], turn[2])).placed(turn=(turn[0], 0, 0))
        seen = shape.points[shape.triangles].reshape(-1, 3)
        low, high = seen.min(0), seen.max(0)
        width, middle = width or max(high[:2] - low[:2]), (low + high)[:2] / 2
    else:
        shape = melt([whole(part, moved) for part in parts]).placed((0, -middle[1], 0)).placed(turn=turn)
    shape = shape.placed((-middle[0], -middle[1] if only else 0, 0))
    inside = (np.abs(shape.points[shape.triangles][:, :, :2]) < width * 0.58).all((1, 2))
    size = 1.66 / width
    mesh = bpy.data.meshes.new(name)
    mesh.from_pydata((shape.points[:, SWAP] * (size, size * 0.5, size)).tolist(), [], shape.triangles[inside][:, ::-1].tolist())
    colours = mesh.color_attributes.new("Col", "FLOAT_COLOR", "POINT")
    colours.data.foreach_set("color", np.concatenate([shape.colours, np.ones((len(shape.colours), 1))], 1).ravel())
    for polygon in mesh.polygons:
        polygon.use_smooth = True
    mesh.use_auto_smooth = True
    mesh.normals_split_custom_set_from_vertices(shape.normals[:, SWAP].tolist())
    look = vinyl("white").copy()
    nodes = look.node_tree.nodes
    colour = nodes.new("ShaderNodeVertexColor")
    colour.layer_name = "Col"
    look.node_tree.links.new(colour.outputs["Color"], nodes["Principled BSDF"].inputs["Base Color"])
    mesh.materials.append(look)
    thing = bpy.data.objects.new(name, mesh)
    thing.location = (0, FRONT - 0.45, -0.22 if only else -0.1)
    bpy.context.scene.collection.objects.link(thing)


@on_pad("blue")
def riesenrad():
    ride(tall, "riesenrad", 21, (0, 10.9), turn=(-12, 0, 0))


@on_pad("yellow")
def wildemaus():
    ride(track, "wildemaus", only="wilde_maus_wagen4", turn=(-28, -42, 0))


@on_pad("violet")
def dampfkarussell():
    ride(ground, "dampfkarussell", 10, (0, 3.8))


@on_pad("green")
def freefall():
    ride(tall, "freefall", 15.6, (0, 30.4), turn=(-14, 0, 0), gondel=24.5)


@on_pad("blue")
def schiffschaukel():
    ride(swinging, "schiffschaukel", 12.2, (0, 4.6), turn=(-20, 0, 0), gondel_arm=(0, 0, 24))


@on_pad("sky")
def condor():
    ride(tall, "condor", only="bird", number=3, turn=(-30, 38, 0))


@on_pad("mint")
def octopus():
    ride(ground, "octopus", 11, (0, 2.2), dreharm=(0, 45, 0))


@on_pad("pink")
def breakdancer():
    ride(ground, "breakdancer", only="gondel2", turn=(-20, 25, 0))


@on_pad("orange")
def booster():
    ride(ground, "booster", only="gondel", number=2, turn=(-24, 30, 0))


@on_pad("green")
def frisbee():
    ride(swinging, "frisbee", 11.2, (0, 4.5), turn=(-20, 0, 0), arm=(40, 90, 0))


@on_pad("blue")
def takeoff():
    ride(tilting, "takeoff", 11.2, (0, 2.9), turn=(-14, 0, 0), arm=(25, 0, 0))


@on_pad("lilac")
def topspin():
    ride(swinging, "topspin", 12, (0, 3.9), turn=(-22, 0, 0))


@on_pad("sky")
def topscan():
    ride(swinging, "topscan", 11.6, (0, 4.4), turn=(-18, 0, 0))


@on_pad("violet")
def flyaway():
    ride(tilting, "flyaway", only="gondel", number=3, turn=(-28, -40, 0))


@on_pad("mint")
def flyingcircus():
    ride(swinging, "flyingcircus", 10.8, (0, 5.0), turn=(-20, 0, 0), arm1=(0, 0, 25), arm2=(0, 0, -25))


@on_pad("pink")
def autoscooter():
    ride(ground, "autoscooter", only="wagen", number=1, below=1.9, turn=(-28, 35, 0))


if __name__ == "__main__":
    run()
