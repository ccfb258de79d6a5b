"""A model as a tree of named parts, written as a GLB file. Equal parts are stored once and drawn at once."""
import json
import struct

import numpy as np

from clay import VINYL, melt, turned
from smaller import smaller  # clay knows the way to the toybox

MATERIALS = [{"name": "Vinyl", "pbrMetallicRoughness": {"metallicFactor": 0, "roughnessFactor": 0.55}}]
LAMPS = 8  # numbers of lamps: each is a column in the left half of the lamps' picture; all else lies in the white half


class Part:
    """A named place with what stands there. `shape` may be one `Clay` or a list of them."""

    def __init__(self, name, shape=None, *below, at=(0, 0, 0), turn=(0, 0, 0), size=1.0):
        self.name, self.at, self.turn, self.size, self.below = name, at, turn, size, list(below)
        self.shape = melt(shape) if isinstance(shape, list) else shape


def quaternion(matrix):
    from_trace = np.array([1 + s @ np.diag(matrix) for s in ([1, -1, -1], [-1, 1, -1], [-1, -1, 1], [1, 1, 1])])
    best = from_trace.argmax()
    m, q = matrix, np.zeros(4)
    if best == 3:
        q[:] = m[2, 1] - m[1, 2], m[0, 2] - m[2, 0], m[1, 0] - m[0, 1], from_trace[3]
    else:
        i, j, k = best, (best + 1) % 3, (best + 2) % 3
        q[i], q[j], q[k], q[3] = from_trace[i], m[j, i] + m[i, j], m[k, i] + m[i, k], m[k, j] - m[j, k]
    return q / np.linalg.norm(q)


class File:
    def __init__(self):
        self.data, self.views, self.accessors, self.meshes, self.known = bytearray(), [], [], [], {}

    def add(self, values, kind, code, bounds=False):
        values = np.ascontiguousarray(values)
        self.data += b"\0" * (-len(self.data) % 4)
        self.views.append({"buffer": 0, "byteOffset": len(self.data), "byteLength": values.nbytes})
        self.data += values.tobytes()
        entry = {"bufferView": len(self.views) - 1, "componentType": code, "count": len(values), "type": kind}
        if bounds:
            flat = values.reshape(len(values), -1)
            entry |= {"min": flat.min(0).tolist(), "max": flat.max(0).tolist()}
        self.accessors.append(entry)
        return len(self.accessors) - 1

    def add_bytes(self, count, **attributes):
        """Fractions of one byte each, side by side. The first may be negative."""
        kinds = [5120] + [5121] * (len(attributes) - 1)
        rows = np.concatenate([values.astype("i2").astype("u1") for values in attributes.values()], 1)
        self.data += b"\0" * (-len(self.data) % 4)
        self.views.append({"buffer": 0, "byteOffset": len(self.data), "byteLength": rows.size, "byteStride": rows.shape[1]})
        self.data += rows.tobytes()
        numbers, offset = {}, 0
        for (name, values), code in zip(attributes.items(), kinds):
            width = values.shape[1]
            self.accessors.append({"bufferView": len(self.views) - 1, "byteOffset": offset, "componentType": code, "count": count, "type": f"VEC{width}", "normalized": True})
            numbers[name], offset = len(self.accessors) - 1, offset + width
        return numbers

    def mesh(self, shape):
        """Written once, however many parts look like it."""
        key = b"".join(np.round(a, 4).tobytes() for a in (shape.points, shape.colours, shape.triangles))
        if key not in self.known:
            self.known[key] = len(self.meshes)
            self.meshes.append({"primitives": [self.surface(shape)]})
        return self.known[key]

    def surface(self, shape):
        """Corners that agree in everything become one."""
        corners = shape.triangles[:, ::-1].reshape(-1)
        flip = [1, 1, -1]
        places = np.round(shape.points[corners] * flip, 3)
        normals = np.round(shape.normals[corners] * flip * 127)
        colours = np.round(shape.colours[corners] * 255)
        lamps = shape.lamps[corners]
        columns = np.where(lamps == VINYL, 0.75, (lamps + 0.5) / (2 * LAMPS)) * 255 + 0.5
        _, first, order = np.unique(np.concatenate([places, normals, colours, lamps[:, None]], 1), axis=0, return_index=True, return_inverse=True)
        attributes = {"POSITION": self.add(places[first].astype("<f4"), "VEC3", 5126, bounds=True)}
        attributes |= self.add_bytes(len(first), NORMAL=normals[first], COLOR_0=colours[first], TEXCOORD_0=np.stack([columns[first]] * 2, 1))
        kind, code = ("<u2", 5123) if len(first) < 65536 else ("<u4", 5125)
        return {"attributes": attributes, "indices": self.add(order.reshape(-1).astype(kind), "SCALAR", code), "material": 0}


def write(path, parts, clips=()):
    """clips: name: (node name, seconds between two keys, places, matrices of turns)."""
    out, nodes = File(), []

    def add(part):
        node = {"name": part.name}
        nodes.append(node)
        number = len(nodes) - 1
        if any(part.at):
            node["translation"] = [round(float(v), 6) for v in np.multiply(part.at, [1, 1, -1])]
        if any(part.turn):
            node["rotation"] = turn_of(turned(part.turn))
        if np.any(np.not_equal(part.size, 1)):
            node["scale"] = [float(v) for v in np.broadcast_to(part.size, 3)]
        if part.shape is not None:
            node["mesh"] = out.mesh(part.shape)
        if part.below:
            node["children"] = [add(child) for child in part.below]
        return number

    def turn_of(matrix):
        x, y, z, w = quaternion(matrix)
        return [round(float(v), 7) for v in (-x, -y, z, w)]

    tops = [add(part) for part in parts]
    animations = []
    for name, (node, step, places, turns) in dict(clips).items():
        target = next(i for i, n in enumerate(nodes) if n["name"] == node)
        when = out.add((np.arange(len(places)) * step).astype("<f4"), "SCALAR", 5126, bounds=True)
        ways = {"translation": out.add((np.asarray(places) * [1, 1, -1]).astype("<f4"), "VEC3", 5126),
                "rotation": out.add(np.array([turn_of(m) for m in turns], "<f4"), "VEC4", 5126)}
        animations.append({"name": name, "samplers": [{"input": when, "output": values, "interpolation": "LINEAR"} for values in ways.values()],
                           "channels": [{"sampler": i, "target": {"node": target, "path": way}} for i, way in enumerate(ways)]})
    document = {"asset": {"version": "2.0", "generator": "art/rides"}, "scene": 0, "scenes": [{"nodes": tops}], "nodes": nodes, "meshes": out.meshes,
                "materials": MATERIALS, "accessors": out.accessors, "bufferViews": out.views, "buffers": [{"byteLength": len(out.data)}]}
    if animations:
        document["animations"] = animations
    text = json.dumps(document, separators=(",", ":")).encode()
    text += b" " * (-len(text) % 4)
    out.data += b"\0" * (-len(out.data) % 4)
    path.parent.mkdir(parents=True, exist_ok=True)
    path.write_bytes(smaller(struct.pack("<4sII", b"glTF", 2, 28 + len(text) + len(out.data)) + struct.pack("<I4s", len(text), b"JSON") + text
                             + struct.pack("<I4s", len(out.data), b"BIN\0") + bytes(out.data)))


def triangles(parts):
    """How many are drawn, shared ones counted each time."""
    return sum((len(part.shape.triangles) if part.shape is not None else 0) + triangles(part.below) for part in parts)
