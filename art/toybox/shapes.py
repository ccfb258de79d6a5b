"""Parts to build toys from. x is right, z is up, and toys look towards -y.

Every function returns a mesh object. `at` is its middle, `turn` its rotation in degrees.
Flat parts (disc, star, heart, plate, text) stand upright and show their face to the viewer.
"""
import math

import bpy
from mathutils import Matrix, Vector
from mathutils.bvhtree import BVHTree

from .materials import surface
from .outline import circle, heart_outline, letters, slab, star_outline
from .places import FONT


def _place(mesh, name, colour, at=(0, 0, 0), turn=(0, 0, 0), smooth=True):
    mesh.materials.clear()
    mesh.materials.append(surface(colour))
    if smooth:
        mesh.polygons.foreach_set("use_smooth", [True] * len(mesh.polygons))
    thing = bpy.data.objects.new(name, mesh)
    thing.location = at
    thing.rotation_euler = [math.radians(a) for a in turn]
    bpy.context.scene.collection.objects.link(thing)
    bpy.context.view_layer.update()
    return thing


def _to_mesh(thing):
    """The finished mesh of an object with curves or modifiers; the object itself goes."""
    bpy.context.scene.collection.objects.link(thing)
    graph = bpy.context.evaluated_depsgraph_get()
    mesh = bpy.data.meshes.new_from_object(thing.evaluated_get(graph))
    data = thing.data
    bpy.data.objects.remove(thing)
    if isinstance(data, bpy.types.Curve):
        bpy.data.curves.remove(data)
    return mesh


def _in_order(mesh):
    """The same surface with its points in a fixed order: Blender lists those of balls differently every time."""
    points = [tuple(round(c, 5) for c in vertex.co) for vertex in mesh.vertices]
    order = sorted(range(len(points)), key=points.__getitem__)
    place = {old: new for new, old in enumerate(order)}
    faces = []
    for polygon in mesh.polygons:
        corners = [place[v] for v in polygon.vertices]
        first = corners.index(min(corners))
        faces.append(corners[first:] + corners[:first])
    ordered = bpy.data.meshes.new("ordered")
    ordered.from_pydata([points[i] for i in order], [], sorted(faces))
    return ordered


def _upright(mesh):
    mesh.transform(Matrix.Rotation(math.radians(90), 4, "X"))
    return mesh


def box(colour, size=(1, 1, 1), at=(0, 0, 0), turn=(0, 0, 0), bevel=None, steps=6):
    """A block with round edges; the bevel is a sixth of the smallest side unless told."""
    w, d, h = size
    mesh = bpy.data.meshes.new("box")
    corners = [(x * w / 2, y * d / 2, z * h / 2) for x in (-1, 1) for y in (-1, 1) for z in (-1, 1)]
    mesh.from_pydata(corners, [], [(0, 1, 3, 2), (4, 6, 7, 5), (0, 4, 5, 1), (2, 3, 7, 6), (0, 2, 6, 4), (1, 5, 7, 3)])
    rough = bpy.data.objects.new("rough", mesh)
    modifier = rough.modifiers.new("bevel", "BEVEL")
    modifier.width = min(size) / 6 if bevel is None else min(bevel, min(size) * 0.499)
    modifier.segments = steps
    modifier.limit_method = "NONE"
    thing = _place(_to_mesh(rough), "box", colour, at, turn)
    _flat_faces(thing.data)
    return thing


def _flat_faces(mesh):
    """Keeps big flat sides flat while their bevels shade round."""
    mesh.use_auto_smooth = True
    mesh.auto_smooth_angle = math.radians(35)


def ball(colour, radius=0.5, at=(0, 0, 0), turn=(0, 0, 0), squash=(1, 1, 1), detail=32):
    """A ball, or an egg when `squash` scales its sides."""
    import bmesh
    shape = bmesh.new()
    bmesh.ops.create_uvsphere(shape, u_segments=detail, v_segments=detail // 2, radius=radius)
    bmesh.ops.scale(shape, vec=squash, verts=shape.verts)
    mesh = bpy.data.meshes.new("ball")
    shape.to_mesh(mesh)
    shape.free()
    return _place(_in_order(mesh), "ball", colour, at, turn)


def cone(colour, low=0.5, high=0.0, height=1.0, at=(0, 0, 0), turn=(0, 0, 0), bevel=0.06, detail=40):
    """A standing cone, cylinder (low = high) or cup with round rims."""
    profile = [(0, -height / 2), (low, -height / 2), (high, height / 2), (0, height / 2)]
    return lathe(colour, _round_profile(profile, bevel), at, turn, detail)


def lathe(colour, profile, at=(0, 0, 0), turn=(0, 0, 0), detail=40):
    """Turns a profile of (radius, height) points, from the bottom up, around the z axis."""
    points, faces, n = [], [], len(profile)
    for i in range(detail):
        a = math.tau * i / detail
        points += [(max(r, 0.0001) * math.cos(a), max(r, 0.0001) * math.sin(a), z) for r, z in profile]
        j = (i + 1) % detail
        faces += [(i * n + k, j * n + k, j * n + k + 1, i * n + k + 1) for k in range(n - 1)]
    mesh = bpy.data.meshes.new("lathe")
    mesh.from_pydata(points, [], faces)
    mesh.validate()
    thing = _place(mesh, "lathe", colour, at, turn)
    _flat_faces(mesh)
    return thing


def ring(colour, radius=0.5, thick=0.12, at=(0, 0, 0), turn=(0, 0, 0), detail=48):
    """A ring that faces the viewer."""
    points = [(radius * math.cos(math.tau * i / detail), 0, radius * math.sin(math.tau * i / detail)) for i in range(detail)]
    return tube(colour, points, thick, at, turn, closed=True)


def tube(colour, points, radius=0.1, at=(0, 0, 0), turn=(0, 0, 0), closed=False, soft=True):
    """A round-ended rope through 3D points; a point may carry its own thickness as a fourth number."""
    curve = bpy.data.curves.new("tube", "CURVE")
    curve.dimensions = "3D"
    curve.bevel_depth = radius
    curve.bevel_resolution = 6
    curve.use_fill_caps = True
    curve.resolution_u = 10
    if closed or not soft:
        line = curve.splines.new("POLY")
        line.points.add(len(points) - 1)
        for target, p in zip(line.points, points):
            target.co = (*p[:3], 1)
            target.radius = p[3] if len(p) > 3 else 1
    else:
        line = curve.splines.new("BEZIER")
        line.bezier_points.add(len(points) - 1)
        for target, p in zip(line.bezier_points, points):
            target.co = p[:3]
            target.radius = p[3] if len(p) > 3 else 1
            target.handle_left_type = target.handle_right_type = "AUTO"
    line.use_cyclic_u = closed
    thing = _place(_to_mesh(bpy.data.objects.new("tube", curve)), "tube", colour, at, turn)
    if not closed:
        for p in (points[0], points[-1]):
            cap = ball(colour, radius * (p[3] if len(p) > 3 else 1), detail=24)
            cap.matrix_world = thing.matrix_world @ Matrix.Translation(p[:3])
            join(thing, cap)
    return thing


def pill(colour, length=1.0, radius=0.2, at=(0, 0, 0), turn=(0, 0, 0)):
    """A capsule that lies along x; `length` counts its round ends."""
    half = length / 2 - radius
    return tube(colour, [(-half, 0, 0), (half, 0, 0)], radius, at, turn, soft=False)


def _round_profile(points, radius, steps=6):
    """The open line with its inner corners turned into arcs."""
    result = [points[0]]
    for before, here, after in zip(points, points[1:], points[2:]):
        before, here, after = Vector(before), Vector(here), Vector(after)
        a, b = before - here, after - here
        reach = min(radius / math.tan(a.angle(b) / 2), a.length * 0.49, b.length * 0.49)
        a, b = here + a.normalized() * reach, here + b.normalized() * reach
        result += [tuple(a * (1 - t) ** 2 + here * 2 * t * (1 - t) + b * t ** 2) for t in (s / steps for s in range(steps + 1))]
    return result + [points[-1]]


def plate(colour, shape, depth=0.2, bevel=None, at=(0, 0, 0), turn=(0, 0, 0), rough=0.0):
    """Any flat outline (see outline.py) as a thick, soft-edged slab."""
    return _place(_upright(slab(shape, depth, depth * 0.45 if bevel is None else bevel, rough)), "plate", colour, at, turn, smooth=False)


def disc(colour, radius=0.5, depth=0.2, at=(0, 0, 0), turn=(0, 0, 0), bevel=None):
    """A round slab like a draughtsman that faces the viewer."""
    return plate(colour, circle(radius), depth, bevel, at, turn)


def star(colour, radius=0.5, depth=0.25, at=(0, 0, 0), turn=(0, 0, 0), rays=5):
    """A chubby star."""
    return plate(colour, star_outline(radius, rays=rays), depth, None, at, turn)


def heart(colour, radius=0.5, depth=0.25, at=(0, 0, 0), turn=(0, 0, 0)):
    """A chubby heart."""
    return plate(colour, heart_outline(radius), depth, None, at, turn)


def text(colour, words, size=1.0, depth=0.25, at=(0, 0, 0), turn=(0, 0, 0), bevel=None, font=FONT):
    """Thick letters, centred on `at`."""
    return plate(colour, letters(words, size, font), depth, size * 0.045 if bevel is None else bevel, at, turn)


def blob(colour, balls, at=(0, 0, 0), turn=(0, 0, 0), fine=0.06, smooth=6):
    """One soft body that flows around balls given as (x, y, z, radius)."""
    meta = bpy.data.metaballs.new("blob")
    meta.resolution = meta.render_resolution = fine
    meta.threshold = 0.1
    for x, y, z, radius in balls:
        element = meta.elements.new(type="BALL")
        element.co = (x, y, z)
        # The surface of a lone ball lies well inside its field.
        element.radius = radius * 1.37
    rough = bpy.data.objects.new("blob", _in_order(_to_mesh(bpy.data.objects.new("meta", meta))))
    modifier = rough.modifiers.new("smooth", "SMOOTH")
    modifier.iterations = smooth
    return _place(_to_mesh(rough), "blob", colour, at, turn)


def join(first, *others):
    """Melts objects into the first one; they keep their colours."""
    with bpy.context.temp_override(active_object=first, selected_editable_objects=[first, *others]):
        bpy.ops.object.join()
    return first


def stick(part, onto, sink=0.0):
    """Bends a flat part onto the front of another object, like a sticker; returns the part.

    Seen from the front it keeps its place; each point moves back until it meets the surface.
    """
    if not isinstance(onto, (list, tuple)):
        onto = [onto]
    trees = []
    for body in onto:
        body_points = [body.matrix_world @ v.co for v in body.data.vertices]
        trees.append(BVHTree.FromPolygons(body_points, [tuple(p.vertices) for p in body.data.polygons]))
    world, back = part.matrix_world.copy(), part.matrix_world.inverted()
    middle = world.translation.y
    for vertex in part.data.vertices:
        p = world @ vertex.co
        hits = [hit for tree in trees if (hit := tree.ray_cast(Vector((p.x, -1000, p.z)), Vector((0, 1, 0)))[0])]
        if hits:
            vertex.co = back @ Vector((p.x, min(h.y for h in hits) + p.y - middle + sink, p.z))
    return part


def group(*things, at=(0, 0, 0), turn=(0, 0, 0), scale=1.0):
    """Hangs objects on one empty, to move, turn or scale a whole toy."""
    holder = bpy.data.objects.new("group", None)
    bpy.context.scene.collection.objects.link(holder)
    for thing in things:
        if thing.parent is None:
            thing.parent = holder
    holder.location = at
    holder.rotation_euler = [math.radians(a) for a in turn]
    holder.scale = (scale,) * 3 if isinstance(scale, (int, float)) else scale
    bpy.context.view_layer.update()
    return holder
