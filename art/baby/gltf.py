"""Writes the model: one skeleton, one node for each mesh, one animation for each clip."""
import json
import struct
import numpy as np
import figure
from motion import FPS, SHAPES
from paint import COLOURS, rgb

ORDER = ["Skin", "EyeGloss", "SkinParts", "Mouth", "Tongue", "Brow"]      # the first material slots of the baby


class File:
    def __init__(self):
        self.data, self.views, self.accessors, self.known = bytearray(), [], [], {}

    def view(self, raw, target=None):
        self.data += b"\0" * (-len(self.data) % 4)
        self.views.append({"buffer": 0, "byteOffset": len(self.data), "byteLength": len(raw)} | ({"target": target} if target else {}))
        self.data += raw
        return len(self.views) - 1

    def add(self, values, kind, number="f4", target=None, bounds=False):
        values = np.ascontiguousarray(values, dtype="<" + number)
        key = (values.tobytes(), kind, number, target)
        if key not in self.known:
            code = {"f4": 5126, "u1": 5121, "u2": 5123, "i2": 5122}[number]
            entry = {"bufferView": self.view(values.tobytes(), target), "componentType": code, "count": len(values), "type": kind}
            if number == "i2" or (number == "u2" and kind == "VEC4"):
                entry["normalized"] = True
            if bounds:
                flat = values.reshape(len(values), -1)
                entry |= {"min": flat.min(0).tolist(), "max": flat.max(0).tolist()}
            self.accessors.append(entry)
            self.known[key] = len(self.accessors) - 1
        return self.known[key]


def quaternion(m):
    """Turns (n, 3, 3) to quaternions x y z w, without jumps between neighbours."""
    q = np.empty((len(m), 4))
    trace = m[:, 0, 0] + m[:, 1, 1] + m[:, 2, 2]
    options = np.stack([1 + 2 * m[:, 0, 0] - trace, 1 + 2 * m[:, 1, 1] - trace, 1 + 2 * m[:, 2, 2] - trace, 1 + trace], -1)
    best = options.argmax(1)
    for i in range(4):
        hit = best == i
        s = np.sqrt(np.maximum(options[hit, i], 1e-12)) * 2
        r = m[hit]
        if i == 3:
            q[hit] = np.stack([(r[:, 2, 1] - r[:, 1, 2]) / s, (r[:, 0, 2] - r[:, 2, 0]) / s, (r[:, 1, 0] - r[:, 0, 1]) / s, s / 4], -1)
        else:
            j, k = (i + 1) % 3, (i + 2) % 3
            part = np.empty((hit.sum(), 4))
            part[:, i], part[:, j] = s / 4, (r[:, i, j] + r[:, j, i]) / s
            part[:, k], part[:, 3] = (r[:, i, k] + r[:, k, i]) / s, (r[:, k, j] - r[:, j, k]) / s
            q[hit] = part
    flips = np.where((q[1:] * q[:-1]).sum(1) < 0, -1, 1)
    q[1:] *= np.cumprod(flips)[:, None]
    return q if q[0, 3] >= 0 else -q


def merge(parts):
    """Parts by material, in the order of the slots."""
    names = list(dict.fromkeys(p.material for p in parts))
    names.sort(key=lambda n: ORDER.index(n) if n in ORDER else len(ORDER))
    return {name: [p for p in parts if p.material == name] for name in names}


def write(path, meshes, clips, textures):
    """meshes: name: parts. clips: name: Skeleton. textures: material: picture file."""
    out = File()
    materials, images = [], {}

    def material(name):
        index = next((i for i, m in enumerate(materials) if m["name"] == name), None)
        if index is not None:
            return index
        shine = {"metallicFactor": 0, "roughnessFactor": .12 if name.endswith("Gloss") else .55}
        if name in textures:
            if textures[name] not in images:
                images[textures[name]] = out.view(textures[name].read_bytes())
            shine["baseColorTexture"] = {"index": list(images).index(textures[name])}
        else:
            linear = (rgb(COLOURS[name]) / 255) ** 2.2
            shine["baseColorFactor"] = [*np.round(linear, 4).tolist(), 1]
        materials.append({"name": name, "pbrMetallicRoughness": shine})
        return len(materials) - 1

    bones = figure.NAMES
    nodes = []
    for name in bones:
        parent, joint = figure.BONES[name]
        start = figure.BONES[parent][1] if parent else np.zeros(3)
        nodes.append({"name": name, "translation": (np.array(joint, float) - start).round(6).tolist()})
    for name in bones:
        parent = figure.BONES[name][0]
        if parent:
            nodes[bones.index(parent)].setdefault("children", []).append(bones.index(name))
    binds = np.tile(np.eye(4), (len(bones), 1, 1))
    binds[:, :3, 3] = [-np.array(figure.BONES[n][1], float) for n in bones]
    skin = {"inverseBindMatrices": out.add(binds.transpose(0, 2, 1).reshape(-1, 16), "MAT4"), "joints": list(range(len(bones))), "skeleton": 0}

    mesh_list, tops = [], [0]
    for mesh_name, parts in meshes.items():
        shapes = SHAPES if any(p.shapes for p in parts) else []
        primitives = []
        for name, group in merge(parts).items():
            points, normals = np.concatenate([p.points for p in group]), np.concatenate([p.normals for p in group])
            weights = np.concatenate([p.weights for p in group])
            strongest = np.argsort(-weights, axis=1, kind="stable")[:, :4]
            share = np.take_along_axis(weights, strongest, 1)
            share /= share.sum(1, keepdims=True)
            strongest[share < 1e-4] = 0
            offsets = np.cumsum([0] + [len(p.points) for p in group])
            triangles = np.concatenate([p.triangles + o for p, o in zip(group, offsets)])
            whole = np.round(share * 65535).astype(int)
            whole[:, 0] += 65535 - whole.sum(1)
            entry = {"attributes": {
                "POSITION": out.add(points, "VEC3", target=34962, bounds=True),
                "NORMAL": out.add(unit(normals), "VEC3", target=34962),
                "TEXCOORD_0": out.add(np.concatenate([p.uv for p in group]), "VEC2", target=34962),
                "JOINTS_0": out.add(strongest, "VEC4", "u1", 34962),
                "WEIGHTS_0": out.add(whole, "VEC4", "u2", 34962)},
                "indices": out.add(triangles.reshape(-1), "SCALAR", "u2", 34963), "material": material(name)}
            if shapes:
                entry["targets"] = []
                for shape in shapes:
                    there = [p.shapes.get(shape, (p.points, p.normals)) for p in group]
                    entry["targets"].append({
                        "POSITION": out.add(np.concatenate([t[0] for t in there]) - points, "VEC3", target=34962, bounds=True),
                        "NORMAL": out.add(unit(np.concatenate([t[1] for t in there])) - unit(normals), "VEC3", target=34962)})
            primitives.append(entry)
        mesh = {"name": mesh_name, "primitives": primitives}
        if shapes:
            mesh |= {"weights": [0] * len(shapes), "extras": {"targetNames": shapes}}
        mesh_list.append(mesh)
        tops.append(len(nodes))
        nodes.append({"name": mesh_name, "mesh": len(mesh_list) - 1, "skin": 0})
    baby = next(i for i, n in enumerate(nodes) if n["name"] == "Baby")

    animations = [animate(out, name, skeleton, nodes, baby) for name, skeleton in clips.items()]
    document = {
        "asset": {"version": "2.0", "generator": "art/baby"}, "scene": 0, "scenes": [{"name": "Scene", "nodes": tops}],
        "nodes": nodes, "meshes": mesh_list, "skins": [skin], "materials": materials,
        "textures": [{"source": i} for i in range(len(images))],
        "images": [{"name": f.stem, "mimeType": "image/png", "bufferView": v} for f, v in images.items()],
        "animations": animations, "accessors": out.accessors, "bufferViews": out.views, "buffers": [{"byteLength": len(out.data)}]}
    if not images:
        del document["textures"], document["images"]
    text = json.dumps(document, separators=(",", ":")).encode()
    text += b" " * (-len(text) % 4)
    out.data += b"\0" * (-len(out.data) % 4)
    whole = struct.pack("<4sII", b"glTF", 2, 28 + len(text) + len(out.data)) + struct.pack("<I4s", len(text), b"JSON") + text \
        + struct.pack("<I4s", len(out.data), b"BIN\0") + bytes(out.data)
    path.parent.mkdir(parents=True, exist_ok=True)
    new = path.with_suffix(".new")
    new.write_bytes(whole)
    new.replace(path)                                   # readers never see half a file
    return len(whole)


def unit(v):
    return v / np.maximum(np.linalg.norm(v, axis=-1, keepdims=True), 1e-9)


def animate(out, name, skeleton, nodes, baby):
    """Channels only for what moves; what stands still away from its rest has a single key."""
    times = np.arange(skeleton.n) / FPS
    samplers, channels = [], []

    def channel(node, path, kind, values, rest, close):
        values = values.reshape(len(times), -1)
        if np.abs(values - rest).max() < close:
            return
        still = np.abs(values - values[0]).max() < close
        shown, when = (values[:1], times[:1]) if still else (values, times)
        if path == "rotation":
            data = out.add(np.round(shown * 32767), kind, "i2")
        else:
            data = out.add(shown.reshape(-1) if path == "weights" else shown, kind)
        samplers.append({"input": out.add(when, "SCALAR", bounds=True), "output": data, "interpolation": "LINEAR"})
        channels.append({"sampler": len(samplers) - 1, "target": {"node": node, "path": path}})

    for i, (bone, (turn, place)) in enumerate(skeleton.local().items()):
        channel(i, "rotation", "VEC4", quaternion(turn), np.array([0, 0, 0, 1]), 2e-4)
        channel(i, "translation", "VEC3", place, np.array(nodes[i]["translation"]), 2e-4)
    channel(0, "scale", "VEC3", skeleton.scale, np.ones(3), 2e-4)
    channel(baby, "weights", "SCALAR", np.concatenate([skeleton.c[s] for s in SHAPES], 1), np.zeros(len(SHAPES)), 1e-3)
    return {"name": name, "samplers": samplers, "channels": channels}
