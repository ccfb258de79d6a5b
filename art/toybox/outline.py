"""Flat outlines, and how they become thick vinyl with round edges.

An outline is a shapely shape: join them with |, cut with -, or list plain (x, z) points.
"""
import math

import bpy
import numpy as np
from mathutils.geometry import tessellate_polygon
from shapely.affinity import rotate, scale, translate
from shapely.geometry import LineString, Point, Polygon
from shapely.geometry.polygon import orient
from shapely.ops import nearest_points

# Rings of points around a soft edge. Fewer show as stripes in the shade.
STEPS = 8


def outline(shape):
    """Points become a shape; shapes stay as they are."""
    return Polygon(shape).buffer(0) if isinstance(shape, (list, tuple)) else shape


def circle(radius=0.5, x=0.0, z=0.0, squash=1.0):
    return translate(scale(Point(0, 0).buffer(radius, 24), 1, squash), x, z)


def rectangle(width, height, corner=0.0, x=0.0, z=0.0):
    corner = min(corner, width * 0.4999, height * 0.4999)
    w, h = width / 2 - corner, height / 2 - corner
    shape = Polygon([(-w, -h), (w, -h), (w, h), (-w, h)])
    return translate(shape.buffer(corner, 14) if corner else shape, x, z)


def stroke(points, width):
    """A round-ended line of some width through the points."""
    return LineString(points).buffer(width / 2, 14)


def arc(radius, start, end, x=0.0, z=0.0, steps=32):
    """Points on a circle from one angle to another, in degrees, for `stroke`."""
    angles = [math.radians(start + (end - start) * i / steps) for i in range(steps + 1)]
    return [(x + radius * math.cos(a), z + radius * math.sin(a)) for a in angles]


def turned(shape, degrees, x=0.0, z=0.0):
    return rotate(outline(shape), degrees, origin=(x, z))


def moved(shape, x=0.0, z=0.0, size=1.0):
    return translate(scale(outline(shape), size, size, origin=(0, 0)), x, z)


def soft(shape, radius):
    """Rounds every corner, inner ones too."""
    shape = outline(shape)
    return shape.buffer(-radius, 12).buffer(2 * radius, 12).buffer(-radius, 12)


def star_outline(radius=0.5, inner=0.56, rays=5, corner=0.14):
    points = [((radius if i % 2 == 0 else radius * inner) * math.cos(math.pi / 2 + math.pi * i / rays),
               (radius if i % 2 == 0 else radius * inner) * math.sin(math.pi / 2 + math.pi * i / rays)) for i in range(rays * 2)]
    return soft(points, radius * corner)


def heart_outline(radius=0.5):
    points = []
    for i in range(90):
        a = math.tau * i / 90
        points.append((16 * math.sin(a) ** 3 / 16.5 * radius,
                       (13 * math.cos(a) - 5 * math.cos(2 * a) - 2 * math.cos(3 * a) - math.cos(4 * a) + 2.5) / 16.5 * radius))
    return soft(points, radius * 0.12)


def letters(words, size, font):
    """The outline of a line of text, centred."""
    curve = bpy.data.curves.new("letters", "FONT")
    curve.body, curve.size, curve.resolution_u, curve.fill_mode = words, size, 6, "NONE"
    curve.font = bpy.data.fonts.load(str(font), check_existing=True)
    thing = bpy.data.objects.new("letters", curve)
    bpy.context.scene.collection.objects.link(thing)
    mesh = bpy.data.meshes.new_from_object(thing.evaluated_get(bpy.context.evaluated_depsgraph_get()))
    follow = {}
    for a, b in (e.vertices for e in mesh.edges):
        follow.setdefault(a, []).append(b)
        follow.setdefault(b, []).append(a)
    loops, seen = [], set()
    for start in follow:
        loop, here = [], start
        while here is not None and here not in seen:
            seen.add(here)
            loop.append(here)
            here = next((n for n in follow[here] if n not in seen), None)
        if len(loop) > 2:
            loops.append(Polygon([mesh.vertices[i].co.xy[:] for i in sorted(loop)]))
    # The strokes of a letter may overlap: only a loop that runs the other way round is a hole.
    loops.sort(key=lambda loop: -loop.area)
    shape = Polygon()
    for loop in loops:
        shape = shape | loop.buffer(0) if loop.exterior.is_ccw == loops[0].exterior.is_ccw else shape - loop.buffer(0)
    bpy.data.objects.remove(thing)
    left, low, right, high = shape.bounds
    return translate(shape, -(left + right) / 2, -(low + high) / 2)


def slab(shape, depth, bevel, rough=0.0):
    """A mesh of the outline, `depth` thick, whose edges are quarter circles of radius `bevel`. Points that lie closer than `rough` to the line without them are left out."""
    shape = outline(shape).simplify(0.0008)
    bevel = min(bevel, depth / 2)
    # Thin shapes get a smaller edge, so that a core remains to carry it.
    while shape.buffer(-bevel * 1.2).buffer(bevel * 1.25).intersection(shape).area < shape.area * 0.94:
        bevel *= 0.85
    # Inner corners need a curve that the edge can follow.
    core = shape.buffer(bevel * 0.35, 12).buffer(-bevel * 1.35, 12)
    heights = [max(depth / 2 - bevel, 1e-4) + bevel * math.sin(math.pi / 2 * k / STEPS) for k in range(STEPS + 1)]
    points, normals, faces = [], [], []

    # The sides: every point of the outline runs along a quarter circle to the nearest point of the core, on both faces.
    for polygon in _parts(core.buffer(bevel, 12).simplify(rough)):
        polygon = orient(polygon)
        for ring in (polygon.exterior, *polygon.interiors):
            start, count = len(points), len(ring.coords) - 1
            edge = np.array(ring.coords)
            along = np.diff(edge, axis=0)
            along /= np.linalg.norm(along, axis=1)[:, None]
            along += np.roll(along, 1, axis=0)
            for xy, (dx, dy) in zip(edge[:-1], along):
                inner = np.array(nearest_points(core, Point(xy))[0].coords[0])
                reach = np.array(xy) - inner
                out = np.array((dy, -dx)) / max(math.hypot(dx, dy), 1e-9)
                for side in (-1, 1):
                    for k in range(STEPS + 1)[::side]:
                        a = math.pi / 2 * k / STEPS
                        points.append((*(inner + reach * math.cos(a)), heights[k] * side))
                        normals.append((*(out * math.cos(a)), math.sin(a) * side))
            rows = 2 * STEPS + 2
            for i in range(count):
                here, there = start + i * rows, start + (i + 1) % count * rows
                faces += [(here + k, there + k, there + k + 1, here + k + 1) for k in range(rows - 1)]

    # The two flat faces; they reach a little over the sides, so that no gap shows.
    for polygon in _parts(core.buffer(bevel * 0.04).simplify(rough / 2)):
        rings = [list(r.coords)[:-1] for r in (polygon.exterior, *polygon.interiors)]
        flat = [xy for ring in rings for xy in ring]
        for side in (-1, 1):
            start = len(points)
            points += [(*xy, depth / 2 * side) for xy in flat]
            normals += [(0, 0, side)] * len(flat)
            for a, b, c in tessellate_polygon([[(*xy, 0) for xy in ring] for ring in rings]):
                (ax, ay), (bx, by), (cx, cy) = flat[a], flat[b], flat[c]
                ahead = (bx - ax) * (cy - ay) > (by - ay) * (cx - ax)
                faces.append((start + a, start + b, start + c) if ahead == (side == 1) else (start + a, start + c, start + b))

    mesh = bpy.data.meshes.new("slab")
    mesh.from_pydata(points, [], faces)
    mesh.polygons.foreach_set("use_smooth", [True] * len(mesh.polygons))
    mesh.use_auto_smooth = True
    mesh.auto_smooth_angle = math.pi
    mesh.normals_split_custom_set_from_vertices(normals)
    return mesh


def _parts(shape):
    if isinstance(shape, Polygon):
        return [shape] if shape.area > 1e-9 else []
    return [p for p in getattr(shape, "geoms", ()) if isinstance(p, Polygon) and p.area > 1e-9]
