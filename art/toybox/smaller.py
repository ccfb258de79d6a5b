"""A finished model in fewer bytes: what the game reads stays the same, and the download packs it better."""
import json
import struct

import numpy as np

TYPES = {5120: np.int8, 5121: np.uint8, 5122: np.int16, 5123: np.uint16, 5125: np.uint32, 5126: np.float32}
WIDTHS = {"SCALAR": 1, "VEC2": 2, "VEC3": 3, "VEC4": 4, "MAT4": 16}
FINEST = 1 / 1024  # no place moves by more than half a millimetre


def smaller(model):
    """The bytes of a .glb file with normals of one byte, corners in the order in which triangles use them, and places without digits that nobody sees."""
    size, = struct.unpack_from("<I", model, 12)
    about, numbers = json.loads(model[20:20 + size]), model[28 + size:]
    accessors, views = about["accessors"], about["bufferViews"]
    parts = [part for mesh in about.get("meshes", []) for part in mesh["primitives"]]
    users = [used for part in parts for used in {*part["attributes"].values(), part.get("indices")}]
    changed = {}

    def read(number):
        accessor = accessors[number]
        view, number_type, width = views[accessor["bufferView"]], np.dtype(TYPES[accessor["componentType"]]), WIDTHS[accessor["type"]]
        start, step = view.get("byteOffset", 0) + accessor.get("byteOffset", 0), width * number_type.itemsize
        return np.ndarray((accessor["count"], width), number_type, numbers, start, (view.get("byteStride", step), number_type.itemsize)).copy()

    for part in parts:
        attributes = part["attributes"]
        if any("sparse" in accessors[number] or "bufferView" not in accessors[number] for number in attributes.values()):
            continue
        order = None
        if "indices" in part and "targets" not in part and all(users.count(number) == 1 for number in (*attributes.values(), part["indices"])):
            corners = read(part["indices"])
            used, first = np.unique(corners, return_index=True)
            order = used[np.argsort(first)]
            turn = np.zeros(order.max() + 1, corners.dtype)
            turn[order] = np.arange(len(order))
            changed[part["indices"]] = turn[corners]
        for name, number in attributes.items():
            if number in changed:
                continue
            values, accessor = read(number), accessors[number]
            values = values if order is None else values[order]
            if name == "NORMAL" and values.dtype == np.float32:
                values = np.pad(np.round(values * 127).astype(np.int8), ((0, 0), (0, 1)))
                accessor |= {"componentType": 5120, "normalized": True}
                accessor.pop("min", None), accessor.pop("max", None)
            elif name == "POSITION":
                step = min(2.0 ** np.floor(np.log2(max(np.abs(values).max(), 1e-6) / 2 ** 14)), FINEST)
                values = (np.round(values / step) * step).astype(np.float32)
                accessor |= {"min": values.min(0).tolist(), "max": values.max(0).tolist()}
            accessor["count"], changed[number] = len(values), values
    return packed(about, numbers, changed)


def packed(about, numbers, changed):
    """Writes the file anew: changed lists get places of their own, the others keep theirs side by side."""
    data, new, kept = bytearray(), [], {}

    def put(raw, **how):
        data.extend(b"\0" * (-len(data) % 4))
        new.append({"buffer": 0, "byteOffset": len(data), "byteLength": len(raw)} | how)
        data.extend(raw)
        return len(new) - 1

    def keep(holder):
        number = holder["bufferView"]
        if number not in kept:
            view = about["bufferViews"][number]
            start = view.get("byteOffset", 0)
            kept[number] = put(numbers[start:start + view["byteLength"]], **{key: value for key, value in view.items() if key in ("byteStride", "target")})
        holder["bufferView"] = kept[number]

    for number, accessor in enumerate(about["accessors"]):
        if number in changed:
            values = changed[number]
            accessor.pop("byteOffset", None)
            accessor["bufferView"] = put(values.tobytes(), **({"byteStride": values.strides[0]} if values.shape[1] != WIDTHS[accessor["type"]] else {}))
        elif "bufferView" in accessor:
            keep(accessor)
        if "sparse" in accessor:
            keep(accessor["sparse"]["indices"]), keep(accessor["sparse"]["values"])
    for image in about.get("images", []):
        keep(image)
    data.extend(b"\0" * (-len(data) % 4))
    about["bufferViews"], about["buffers"] = new, [{"byteLength": len(data)}]
    text = json.dumps(about, separators=(",", ":"), ensure_ascii=False).encode()
    text += b" " * (-len(text) % 4)
    return struct.pack("<4sII", b"glTF", 2, 28 + len(text) + len(data)) + struct.pack("<I4s", len(text), b"JSON") + text + struct.pack("<I4s", len(data), b"BIN\0") + bytes(data)
