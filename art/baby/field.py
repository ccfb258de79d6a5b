"""Soft solids: distance fields, and the mesher that gives them an even, smooth skin.

A field is a function from points (n, 3) to signed distances (n,), negative inside.
"""
import numpy as np

FINENESS = 1.0          # below 1 for pictures: smaller cells, smoother outlines


def smooth(a, b, x):
    """0 at a, 1 at b, soft on both ends."""
    t = np.clip((x - a) / (b - a), 0, 1)
    return t * t * (3 - 2 * t)


def turn(degrees_x=0, degrees_y=0, degrees_z=0):
    """Rotation matrix: z first, then x, then y."""
    x, y, z = np.radians([degrees_x, degrees_y, degrees_z])
    cx, sx, cy, sy, cz, sz = np.cos(x), np.sin(x), np.cos(y), np.sin(y), np.cos(z), np.sin(z)
    rx = np.array([[1, 0, 0], [0, cx, -sx], [0, sx, cx]])
    ry = np.array([[cy, 0, sy], [0, 1, 0], [-sy, 0, cy]])
    rz = np.array([[cz, -sz, 0], [sz, cz, 0], [0, 0, 1]])
    return ry @ rx @ rz


def egg(centre, radii, rotation=None):
    centre, radii = np.array(centre, float), np.array(radii, float) * np.ones(3)

    def field(p):
        q = p - centre
        if rotation is not None:
            q = q @ rotation
        k0 = np.linalg.norm(q / radii, axis=-1)
        k1 = np.linalg.norm(q / radii ** 2, axis=-1)
        return np.where(k1 > 1e-9, k0 * (k0 - 1) / np.maximum(k1, 1e-9), -radii.min())
    return field


def limb(a, b, ra, rb=None):
    """A rounded cone from a to b."""
    a, b, rb = np.array(a, float), np.array(b, float), ra if rb is None else rb

    def field(p):
        t = np.clip((p - a) @ (b - a) / ((b - a) @ (b - a)), 0, 1)
        return np.linalg.norm(p - a - t[:, None] * (b - a), axis=-1) - (ra + (rb - ra) * t)
    return field


def path(points, radii):
    """A rounded tube through points; one radius, or one for each point."""
    radii = np.ones(len(points)) * radii
    parts = [limb(points[i], points[i + 1], radii[i], radii[i + 1]) for i in range(len(points) - 1)]
    return blend(0.3 * float(np.min(radii)), *parts)


def box(centre, half, radius, rotation=None):
    centre, half = np.array(centre, float), np.array(half, float) - radius

    def field(p):
        q = p - centre
        if rotation is not None:
            q = q @ rotation
        q = np.abs(q) - half
        return np.linalg.norm(np.maximum(q, 0), axis=-1) + np.minimum(q.max(-1), 0) - radius
    return field


def ring(centre, axis, radius, thick, squash=1.0):
    """A torus round an axis; squash below 1 makes the band flat along the radius."""
    centre, axis = np.array(centre, float), np.array(axis, float) / np.linalg.norm(axis)

    def field(p):
        q = p - centre
        h = q @ axis
        r = np.linalg.norm(q - h[:, None] * axis, axis=-1)
        return np.hypot((r - radius) / squash, h) * min(squash, 1) - thick * min(squash, 1)
    return field


def plane(point, normal):
    """Everything behind the plane."""
    point, normal = np.array(point, float), np.array(normal, float) / np.linalg.norm(normal)
    return lambda p: (p - point) @ normal


def mirror(field):
    """The field and its copy on the other side of x = 0."""
    return lambda p: field(np.abs(p) * [1, 0, 0] + p * [0, 1, 1])


def grow(field, by):
    """by is a length, or a function of the points."""
    return lambda p: field(p) - (by(p) if callable(by) else by)


def _soft_min(a, b, k):
    h = np.maximum(k - np.abs(a - b), 0) / k
    return np.minimum(a, b) - h * h * k / 4


def blend(k, *fields):
    """Union whose joints are filled like soft clay over the width k."""
    def field(p):
        d = fields[0](p)
        for f in fields[1:]:
            d = _soft_min(d, f(p), k)
        return d
    return field


def common(k, *fields):
    """What lies in all fields, with edges rounded over k."""
    def field(p):
        d = -fields[0](p)
        for f in fields[1:]:
            d = _soft_min(d, -f(p), k)
        return -d
    return field


def carve(k, field, *holes):
    return common(k, field, *[(lambda p, h=h: -h(p)) for h in holes])


def cast(field, origin, direction, near, far):
    """Where rays leave the field."""
    low, high = np.full(len(direction), near), np.full(len(direction), far)
    for _ in range(28):
        middle = (low + high) / 2
        inside = field(origin + middle[:, None] * direction) < 0
        low, high = np.where(inside, middle, low), np.where(inside, high, middle)
    return low


def gradient(field, p, step=1e-3):
    g = np.zeros_like(p)
    for s in ((1, 1, 1), (1, -1, -1), (-1, 1, -1), (-1, -1, 1)):
        s = np.array(s, float)
        g += s * field(p + s * step)[:, None]
    return g / (4 * step)


def mesh(field, low, high, cell, relax=12, normal_step=None):
    """Points, normals and triangles of the surface of a field: dual cells, evened out on the surface."""
    low, high, cell = np.array(low, float), np.array(high, float), cell * FINENESS
    n = np.ceil((high - low) / cell).astype(int) + 1
    axes = [low[i] + cell * np.arange(n[i]) for i in range(3)]
    grid = np.stack(np.meshgrid(*axes, indexing="ij"), -1)
    value = np.concatenate([field(part) for part in np.array_split(grid.reshape(-1, 3), 8)]).reshape(n)
    inside = value < 0
    m = n - 1
    total, count, quads = np.zeros((m.prod(), 3)), np.zeros(m.prod()), []
    for axis in range(3):
        u, v = (axis + 1) % 3, (axis + 2) % 3
        first = [slice(None)] * 3
        second = [slice(None)] * 3
        first[axis], second[axis] = slice(0, -1), slice(1, None)
        a, b = inside[tuple(first)], inside[tuple(second)]
        at = np.argwhere(a != b)
        at = at[(at[:, u] > 0) & (at[:, v] > 0) & (at[:, u] < m[u]) & (at[:, v] < m[v])]
        to = at.copy()
        to[:, axis] += 1
        v0, v1 = value[tuple(at.T)], value[tuple(to.T)]
        cross = grid[tuple(at.T)] + (v0 / (v0 - v1))[:, None] * (grid[tuple(to.T)] - grid[tuple(at.T)])
        corners = []
        for du, dv in ((-1, -1), (0, -1), (0, 0), (-1, 0)):
            c = at.copy()
            c[:, u] += du
            c[:, v] += dv
            index = np.ravel_multi_index(c.T, m)
            np.add.at(total, index, cross)
            np.add.at(count, index, 1)
            corners.append(index)
        quad = np.stack(corners, -1)
        quads.append(np.where((v0 < 0)[:, None], quad, quad[:, ::-1]))
    quads = np.concatenate(quads)
    used, quads = np.unique(quads, return_inverse=True)
    quads = quads.reshape(-1, 4)
    p = total[used] / count[used][:, None]

    edges = np.concatenate([quads[:, [i, (i + 1) % 4]] for i in range(4)])
    degree = np.bincount(edges.ravel(), minlength=len(p))[:, None]
    for _ in range(relax):
        middle = np.zeros_like(p)
        np.add.at(middle, edges[:, 0], p[edges[:, 1]])
        np.add.at(middle, edges[:, 1], p[edges[:, 0]])
        p = 0.4 * p + 0.6 * middle / degree
        p = settle(field, p, cell)
    p = settle(field, p, cell)
    g = gradient(field, p, normal_step or cell * 0.4)
    normals = g / np.maximum(np.linalg.norm(g, axis=-1, keepdims=True), 1e-9)
    short = np.linalg.norm(p[quads[:, 0]] - p[quads[:, 2]], axis=-1) < np.linalg.norm(p[quads[:, 1]] - p[quads[:, 3]], axis=-1)
    q = np.where(short[:, None], quads, np.roll(quads, -1, axis=1))
    return p, normals, np.concatenate([q[:, [0, 1, 2]], q[:, [0, 2, 3]]])


def settle(field, p, limit):
    """Puts points that lie near the surface onto it."""
    g = gradient(field, p)
    move = field(p)[:, None] * g / np.maximum((g * g).sum(-1, keepdims=True), 0.2)
    size = np.linalg.norm(move, axis=-1, keepdims=True)
    return p - move * np.minimum(1, limit / np.maximum(size, 1e-9))
