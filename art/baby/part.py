"""A piece of surface on its way to the model: points with all that hangs on them."""
from dataclasses import dataclass, field as default
import numpy as np
import figure


def corner_normals(p, triangles):
    """Smooth normals, weighted by area; points in the same place share theirs."""
    a, b, c = (p[triangles[:, i]] for i in range(3))
    n = np.cross(b - a, c - a)
    _, same = np.unique(np.round(p, 5), axis=0, return_inverse=True)
    total = np.zeros((same.max() + 1, 3))
    for i in range(3):
        np.add.at(total, same[triangles[:, i]], n)
    out = total[same]
    return out / np.maximum(np.linalg.norm(out, axis=-1, keepdims=True), 1e-12)


@dataclass
class Part:
    material: str
    points: np.ndarray
    normals: np.ndarray
    triangles: np.ndarray
    uv: np.ndarray = None
    weights: np.ndarray = None
    # morph target name: (points, normals) of the changed shape
    shapes: dict = default(default_factory=dict)

    def __post_init__(self):
        if self.uv is None:
            self.uv = np.full((len(self.points), 2), .5)
        if self.weights is None:
            self.weights = figure.weights(self.points)

    def mirrored(self):
        """The same part on the baby's other side."""
        flip = np.array([-1, 1, 1])
        swap = [figure.NAMES.index(n[:-1] + "LR"[n[-1] == "L"] if n[-2:] in ("_L", "_R") else n) for n in figure.NAMES]
        return Part(self.material, self.points * flip, self.normals * flip, self.triangles[:, ::-1], self.uv.copy(),
                    self.weights[:, swap], {k: (a * flip, b * flip) for k, (a, b) in self.shapes.items()})

    def worn(self):
        """A part of the head, in its place."""
        self.points = figure.worn(self.points)
        self.shapes = {k: (figure.worn(p), n) for k, (p, n) in self.shapes.items()}
        return self

    def both(self):
        return [self, self.mirrored()]


def from_points(material, points, triangles, shapes=None, **more):
    """A part whose normals follow from its triangles, in every shape."""
    shapes = {k: (s, corner_normals(s, triangles)) for k, s in (shapes or {}).items()}
    return Part(material, points, corner_normals(points, triangles), triangles, shapes=shapes, **more)


def strip(rows, closed=True):
    """Triangles between rows of points that lie one after the other: (rows, columns) indices."""
    a, b = rows[:-1], rows[1:]
    if closed:
        a2, b2 = np.roll(a, -1, 1), np.roll(b, -1, 1)
    else:
        a, a2, b, b2 = a[:, :-1], a[:, 1:], b[:, :-1], b[:, 1:]
    return np.concatenate([np.stack([a, a2, b2], -1).reshape(-1, 3), np.stack([a, b2, b], -1).reshape(-1, 3)])


def fan(row, tip):
    return np.stack([row, np.roll(row, -1), np.full_like(row, tip)], -1)


def rod(material, lines, radii, sides, inside, weights, closed=False, flat=1.0):
    """A tapering tube along a line, in every shape; `inside` is a point that the line runs round.

    flat below 1 makes it a strap that lies on what is inside.
    """
    n = len(next(iter(lines.values())))
    radii = np.ones(n) * radii

    def skin(line):
        along = np.gradient(np.concatenate([line[-2:], line, line[:2]]), axis=0)[2:-2] if closed else np.gradient(line, axis=0)
        along /= np.linalg.norm(along, axis=-1, keepdims=True)
        out = line - inside
        out -= (out * along).sum(-1, keepdims=True) * along
        out /= np.linalg.norm(out, axis=-1, keepdims=True)
        side = np.cross(along, out)
        a = np.arange(sides) / sides * 2 * np.pi
        rows = line[:, None] + radii[:, None, None] * (np.cos(a)[:, None] * flat * out[:, None] + np.sin(a)[:, None] * side[:, None])
        return rows.reshape(-1, 3) if closed else np.concatenate([rows.reshape(-1, 3), line[:1], line[-1:]])
    rows = np.arange(n * sides).reshape(n, sides)
    if closed:
        triangles = strip(np.concatenate([rows, rows[:1]]))
    else:
        triangles = np.concatenate([strip(rows), fan(rows[0], n * sides)[:, ::-1], fan(rows[-1], n * sides + 1)])
    base = skin(lines["Basis"])
    return from_points(material, base, triangles, {k: skin(v) for k, v in lines.items() if k != "Basis"}, weights=weights(base))
