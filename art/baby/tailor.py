"""What clothes, hats and glasses are made with: soft solids for the cloth, clean strips and patches for what is sewn on."""
import numpy as np
import figure
from field import cast, common, gradient, grow, mesh, plane, smooth
from part import Part, fan, from_points, strip


# ---- soft solids

def sewn(material, field, cell=.041, over=None, weights=None, crisp=.4):
    """A part from a field. Triangles that lie inside the field `over` are left out: nobody sees them."""
    low, high = bounds(field, cell)
    p, n, t = mesh(field, low, high, cell, normal_step=cell * crisp)
    if over is not None:
        t = t[~(over(p) < -.012)[t].all(1)]
    return keep_used(Part(material, p, n, t, weights=(weights or figure.weights)(p)))


def keep_used(part):
    used, index = np.unique(part.triangles, return_inverse=True)
    return Part(part.material, part.points[used], part.normals[used], index.reshape(-1, 3), part.uv[used], part.weights[used],
                {k: (a[used], b[used]) for k, (a, b) in part.shapes.items()})


def bounds(field, cell):
    step = max(.03, min(.06, cell * 1.5))
    axes = [np.arange(-1.3, 1.3, step), np.arange(-.1, 3.3, step), np.arange(-1.0, 1.0, step)]
    grid = np.stack(np.meshgrid(*axes, indexing="ij"), -1).reshape(-1, 3)
    near = grid[field(grid) < step]
    return near.min(0) - cell * 2, near.max(0) + cell * 2


def sides(p):
    """Both halves of the baby laid on its left."""
    return np.abs(p) * [1, 0, 0] + p * [0, 1, 1]


def along_arm(p):
    return (sides(p) - figure.ELBOW) @ figure.HAND_AXIS


def sleeve(thick, until, flare=0.0):
    """The arm grown by thick, cut at a length from the elbow (the wrist is at .285)."""
    cut = lambda p: along_arm(p) - until
    wide = lambda p: thick + flare * smooth(until - .2, until, along_arm(p))
    return common(.03, grow(lambda p: figure.arm(sides(p)), wide), cut)


def trouser(thick, until, flare=0.0):
    wide = lambda p: thick + flare * smooth(until + .2, until, p[:, 1])
    return common(.03, grow(lambda p: figure.leg(sides(p)), wide), plane([0, until, 0], [0, -1, 0]))


def folds(field, size=.007):
    """Soft creases where cloth bunches: at elbows, knees, waist and hems."""
    def creased(p):
        s = along_arm(p)
        arm = smooth(-.04, .05, figure.torso(p) - figure.arm(sides(p)))
        wave = np.sin(62 * s + 9 * p[:, 2] + 5 * np.sin(9 * p[:, 0])) * (smooth(.13, .02, np.abs(s)) + smooth(.14, .21, s)) * arm
        knee = np.sin(66 * p[:, 1] + 8 * p[:, 0] + 3 * np.sin(11 * p[:, 2])) * smooth(.40, .30, p[:, 1])
        return field(p) - size * (wave + knee * (1 - arm))
    return creased


# ---- strips and patches that lie on a field

def across(axis):
    """Two directions at right angles to an axis."""
    axis = np.array(axis, float) / np.linalg.norm(axis)
    u = np.cross(axis, [0, 0, 1] if abs(axis[2]) < .9 else [0, 1, 0])
    u /= np.linalg.norm(u)
    return axis, u, np.cross(axis, u)


def band(field, material, centre, axis, width, thick, far=.26, weights=None, around=28, cuff=False):
    """A soft strip round a limb or the trunk; width is half of it. A cuff reaches over the end of its sleeve."""
    axis, u, v = across(axis)
    a = np.arange(around) / around * 2 * np.pi
    out = np.cos(a)[:, None] * u + np.sin(a)[:, None] * v
    rows = []
    for h, up in ((-1.02, -.9), (-1, .35), (-.72, .9), (0, 1.05), (.72, .9), (1, .35), (1.02, -.9), (1, -4)):
        start = np.array(centre, float) + axis * width * h
        reach = cast(field, np.array(centre, float) - axis * width if cuff else start, out, .02, far)
        reach = np.minimum(reach, np.median(reach) * 1.35)
        rows.append(start + (reach + thick * up)[:, None] * out)
    p = np.concatenate(rows)
    triangles = strip(np.arange(len(p)).reshape(len(rows), around))
    return from_points(material, p, triangles, weights=(weights or figure.weights)(p))


def patch(field, material, outline, thick=.013, weights=None, way=1):
    """A piece with an outline in x and y, on the field's front (way 1) or back (-1)."""
    outline = np.asarray(outline, float)
    middle, n = outline.mean(0), len(outline)
    seen = np.cross(outline - middle, np.roll(outline, -1, 0) - middle)
    if not ((seen > 0).all() or (seen < 0).all()):
        raise ValueError(f"The middle of a patch must see its whole outline; lay two patches over each other: {outline.round(3).tolist()}")
    flat, lift = [], []
    for size, up in ((1.0, -.6), (1.0, .5), (.90, .95), (.5, 1.1)):
        flat.append(middle + (outline - middle) * size)
        lift += [up * thick] * n
    flat, lift = np.concatenate(flat + [[middle]]), np.array(lift + [1.15 * thick])
    start = np.column_stack([flat, np.zeros(len(flat))])
    p = start + cast(field, start, np.tile([0, 0, float(way)], (len(flat), 1)), 0, 1.1)[:, None] * [0, 0, way]
    g = gradient(field, p, .02)
    p += lift[:, None] * g / np.linalg.norm(g, axis=-1, keepdims=True)
    rows = np.arange(4 * n).reshape(4, n)
    triangles = np.concatenate([strip(rows), fan(rows[-1], 4 * n)])
    spin = np.sum(outline[:, 0] * np.roll(outline[:, 1], -1) - np.roll(outline[:, 0], -1) * outline[:, 1])
    if spin * way < 0:
        triangles = triangles[:, ::-1]
    return from_points(material, p, triangles, weights=(weights or figure.weights)(p))


def circle(x, y, r, tall=1.0, n=14, tilt=0.0):
    a = np.arange(n) / n * 2 * np.pi
    c, s = np.cos(a) * r, np.sin(a) * r * tall
    t = np.radians(tilt)
    return np.stack([x + c * np.cos(t) - s * np.sin(t), y + c * np.sin(t) + s * np.cos(t)], -1)


def star(x, y, r, points=5, depth=.42, n=30):
    a = np.arange(n) / n * 2 * np.pi
    tip = np.abs(((a * points / 2 / np.pi + .5) % 1) - .5) * 2                # 0 on a tip
    size = r * (1 - depth * tip ** .9)
    return np.stack([x + size * np.sin(a), y + size * np.cos(a)], -1)


def heart(x, y, r, n=24):
    a = np.arange(n) / n * 2 * np.pi
    return np.stack([x + r * np.sin(a) ** 3, y + r * (13 * np.cos(a) - 5 * np.cos(2 * a) - 2 * np.cos(3 * a) - np.cos(4 * a)) / 16 + r * .1], -1)


def frame(x, y, w, h, r, n=6):
    """A rounded rectangle."""
    a = np.linspace(0, np.pi / 2, n)
    corner = np.stack([np.cos(a), np.sin(a)], -1) * r
    parts = []
    for i, (sx, sy) in enumerate(((1, 1), (-1, 1), (-1, -1), (1, -1))):
        c = corner[::-1] if i % 2 else corner
        parts.append(c * [sx, sy] + [sx * (w - r), sy * (h - r)])
    return np.concatenate(parts) + [x, y]


# ---- turned and flat things

def lathe(material, profile, weights, around=36, squash=1.0, centre=(0, 0), waves=0, deep=None):
    """A profile of (height, radius) turned round an upright axis. deep: how far its folds go, for each point of the profile."""
    a = np.arange(around) / around * 2 * np.pi
    deep = np.zeros(len(profile)) if deep is None else deep
    rows = []
    for (y, r), d in zip(profile, deep):
        r = r + d * np.sin(waves * a)
        rows.append(np.stack([centre[0] + r * np.sin(a), np.full(around, y), centre[1] + r * np.cos(a) * squash], -1))
    p = np.concatenate(rows)
    return from_points(material, p, strip(np.arange(len(p)).reshape(-1, around)), weights=weights(p))


def sheet(material, points, thick, weights):
    """A soft cloth from a grid of points (rows, columns, 3)."""
    rows, columns = points.shape[:2]
    flat = points.reshape(-1, 3)
    index = np.arange(rows * columns).reshape(rows, columns)
    one = strip(index, closed=False)
    n = from_points(material, flat, one, weights=weights(flat)).normals
    rim = np.ones((rows, columns))
    rim[0] = rim[-1] = rim[:, 0] = rim[:, -1] = .15
    move = n * thick / 2 * rim.reshape(-1, 1)
    p = np.concatenate([flat + move, flat - move])
    border = np.concatenate([index[0], index[1:, -1], index[-1, -2::-1], index[-2:0:-1, 0]])
    edge = strip(np.stack([border + rows * columns, border]))
    triangles = np.concatenate([one, one[:, ::-1] + rows * columns, edge])
    return from_points(material, p, triangles, weights=weights(p))
