"""What clothes, hats and glasses are made with."""
import numpy as np
import figure
from field import common, gradient, grow, mesh, plane, smooth
from part import Part


def sewn(material, field, cell=.04, over=None, weights=None, crisp=.4):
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
    """The arm grown by thick, cut at a length from the elbow (.245 is the wrist)."""
    cut = lambda p: along_arm(p) - until
    wide = lambda p: thick + flare * smooth(until - .2, until, along_arm(p))
    return common(.03, grow(lambda p: figure.arm(sides(p)), wide), cut)


def trouser(thick, until, flare=0.0):
    wide = lambda p: thick + flare * smooth(until + .2, until, p[:, 1])
    return common(.03, grow(lambda p: figure.leg(sides(p)), wide), plane([0, until, 0], [0, -1, 0]))


def band(field, distance, width, thick):
    """A raised band on a field, where distance (a function of the points) is near 0."""
    return common(.018, grow(field, thick), lambda p: np.abs(distance(p)) - width)


def patch(field, outline, thick=.014, front=True):
    """A piece sewn onto a field, with an outline in x and y seen from the front (or the back)."""
    return common(.014, grow(field, thick), outline, lambda p: (-p[:, 2] if front else p[:, 2]) + .05)


def flat_limb(a, b, ra, rb=None):
    a, b, rb = np.array(a, float), np.array(b, float), ra if rb is None else rb

    def outline(p):
        q = p[:, :2]
        t = np.clip((q - a) @ (b - a) / max((b - a) @ (b - a), 1e-9), 0, 1)
        return np.linalg.norm(q - a - t[:, None] * (b - a), axis=-1) - (ra + (rb - ra) * t)
    return outline


def disc(x, y, r):
    return lambda p: np.hypot(p[:, 0] - x, p[:, 1] - y) - r


def star(x, y, r, points=5, depth=.45):
    def outline(p):
        dx, dy = p[:, 0] - x, p[:, 1] - y
        a = np.arctan2(dx, dy) * points / 2 / np.pi
        a = np.abs(a - np.round(a)) * 2                     # 0 on a tip, 1 between two
        return np.hypot(dx, dy) - r * (1 - depth * smooth(0, 1, a) ** .8)
    return outline


def heart(x, y, r):
    def outline(p):
        dx, dy = np.abs(p[:, 0] - x) / r, (p[:, 1] - y) / r
        dy = dy - .75 * np.sqrt(dx + .04) + .25
        return (np.hypot(dx, dy) - .8) * r * .7
    return outline


def frame(x, y, w, h, r):
    """A rounded rectangle."""
    def outline(p):
        q = np.abs(p[:, :2] - [x, y]) - [w - r, h - r]
        return np.linalg.norm(np.maximum(q, 0), axis=-1) + np.minimum(q.max(-1), 0) - r
    return outline


def folds(field, size=.007):
    """Soft creases where cloth bunches: at elbows, knees, waist and hems."""
    def creased(p):
        s = along_arm(p)
        arm = smooth(-.04, .05, figure.torso(p) - figure.arm(sides(p)))
        wave = np.sin(62 * s + 9 * p[:, 2] + 5 * np.sin(9 * p[:, 0])) * (smooth(.13, .02, np.abs(s)) + smooth(.10, .17, s)) * arm
        knee = np.sin(66 * p[:, 1] + 8 * p[:, 0] + 3 * np.sin(11 * p[:, 2])) * smooth(.40, .30, p[:, 1])
        return field(p) - size * (wave + knee * (1 - arm))
    return creased


def facing(field, x, y):
    """The point of a field's front at (x, y) and its normal."""
    z = np.linspace(1.2, 0, 400)
    p = np.stack([np.full(400, x), np.full(400, y), z], -1)
    hit = p[np.argmax(field(p) < 0)]
    n = gradient(field, hit[None])[0]
    return hit, n / np.linalg.norm(n)
