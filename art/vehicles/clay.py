"""Soft skins for toys that stand close to the camera: several eggs melt into one, and eyes, cheeks and patches lie on it as thin vinyl."""
from shapely.geometry import Point, Polygon

from solid import *
from solid import _save  # noqa: F401

# How fine skins are; a figure in the distance needs less.
FINE = [1.0]


class Skin:
    """One skin round several lumps, which must all be seen from its middle. A lump is (width, height, depth), its place, turn and squareness."""

    def __init__(self, *lumps, soft=0.2, middle=(0, 0, 0)):
        self.lumps = []
        for lump in lumps:
            size, at, turn, square = (*lump, *((0, 0, 0), (0, 0, 0), 2)[len(lump) - 1:])
            self.lumps.append((np.array(size, float) / 2, np.array(at, float), turning(*turn), square))
        self.soft, self.middle = soft, np.array(middle, float)

    def joined(self, other, soft=0.03):
        """Both as one skin, for what is drawn across them."""
        made = Skin(soft=soft, middle=self.middle)
        made.lumps = self.lumps + other.lumps
        return made

    def away(self, points):
        """Roughly how far points are outside."""
        found = []
        for half, at, turned, square in self.lumps:
            inside = np.abs((points - at) @ turned / half)
            found.append(((inside ** square).sum(-1) ** (1 / square) - 1) * half.min())
        found = np.array(found)
        return found.min(0) if self.soft == 0 or len(found) == 1 else -self.soft * np.log(np.exp(-found / self.soft).sum(0)) + 0

    def out(self, points, step=1e-3):
        """The way outwards at points of the skin."""
        axes = np.eye(3) * step
        way = np.stack([self.away(points + a) - self.away(points - a) for a in axes], -1)
        return way / np.maximum(np.linalg.norm(way, axis=-1, keepdims=True), 1e-9)

    def hit(self, starts, ways, reach=4.0, steps=90):
        """Where rays that come from outside first meet the skin; the last place on their way when they miss."""
        along = np.linspace(0, reach, steps)
        outside = self.away(starts[:, None] + ways[:, None] * along[None, :, None]) > 0
        first = np.where(outside.all(1), steps - 1, np.argmin(outside, 1))
        low, high = along[np.maximum(first - 1, 0)], along[first]
        for _ in range(22):
            half = (low + high) / 2
            free = self.away(starts + ways * half[:, None]) > 0
            low, high = np.where(free, half, low), np.where(free, high, half)
        return starts + ways * high[:, None]

    def solid(self, colour, rings=30, sides=44):
        rings, sides = (max(8, round(n * FINE[0])) for n in (rings, sides))
        up, around = np.meshgrid(np.linspace(0, math.pi, rings + 1), np.linspace(0, math.tau, sides + 1), indexing="ij")
        ways = np.stack([np.sin(up) * np.sin(around), np.cos(up), -np.sin(up) * np.cos(around)], -1).reshape(-1, 3)
        points = self.hit(self.middle + ways * 4.0, -ways)
        n = sides + 1
        faces = [t for i in range(rings) for j in range(sides) for t in ((i * n + j, i * n + j + 1, (i + 1) * n + j), (i * n + j + 1, (i + 1) * n + j + 1, (i + 1) * n + j))]
        corners = points[np.array(faces)]
        area = np.linalg.norm(np.cross(corners[:, 1] - corners[:, 0], corners[:, 2] - corners[:, 0]), axis=1)
        return outwards(Solid(points, self.out(points), np.array(faces)[area > 1e-9], colour))

    def front(self, x, y):
        """The place of the skin that a viewer sees at x and y."""
        x, y = np.broadcast_arrays(np.asarray(x, float), np.asarray(y, float))
        starts = np.stack([x, y, np.full(x.shape, -2.0)], -1).reshape(-1, 3)
        return self.hit(starts, np.broadcast_to((0.0, 0.0, 1.0), starts.shape)).reshape(*x.shape, 3)

    def patch(self, colour, shape, lift=0.02, rows=6, coat=VINYL):
        """An outline, as the viewer sees it, laid on the skin with a soft edge."""
        shape = Polygon(shape) if isinstance(shape, (list, tuple, np.ndarray)) else shape
        count = max(16, round(52 * FINE[0]))
        rim = np.array([shape.exterior.interpolate(i / count, normalized=True).coords[0] for i in range(count)])
        middle = np.array(shape.representative_point().coords[0]) if not shape.contains(shape.centroid) else np.array(shape.centroid.coords[0])
        parts = np.array([*np.linspace(0, 0.9, rows - 1)[1:], 0.97, 1.0])
        heights = np.array([*[1.0] * (rows - 2), 0.75, -0.4])
        flat = np.vstack([middle[None], *(middle + (rim - middle) * part for part in parts)])
        high = np.array([1.0, *np.repeat(heights, count)])
        points = self.front(flat[:, 0], flat[:, 1])
        out = self.out(points)
        bent = np.repeat([*[0.0] * (rows - 2), 0.35, 0.9], count)
        aside = np.vstack([np.zeros((1, 3)), *(np.column_stack([rim - middle, np.zeros(count)]) for _ in parts)])
        aside /= np.maximum(np.linalg.norm(aside, axis=1, keepdims=True), 1e-9)
        normals = out + aside * np.array([0, *bent])[:, None]
        faces = [(0, 1 + i, 1 + (i + 1) % count) for i in range(count)]
        for row in range(len(parts) - 1):
            for i in range(count):
                a, b = 1 + row * count + i, 1 + row * count + (i + 1) % count
                faces += [(a, b, b + count), (a, b + count, a + count)]
        return outwards(Solid(points + out * (lift * high)[:, None], normals, faces, colour)).coat(coat)

    def line(self, colour, places, width=0.05, sides=10, lift=0.0):
        """A soft line over the skin through (x, y) places, thinner at its ends."""
        t = np.linspace(0, 1, max(7, round(18 * FINE[0])))
        places = np.array(places, float)
        way = np.stack([np.interp(t, np.linspace(0, 1, len(places)), places[:, i]) for i in (0, 1)], -1) if len(places) != 3 else (
            ((1 - t) ** 2)[:, None] * places[0] + (2 * t * (1 - t))[:, None] * (2 * places[1] - (places[0] + places[2]) / 2) + (t ** 2)[:, None] * places[2])
        points = self.front(way[:, 0], way[:, 1])
        points = points + self.out(points) * lift
        widths = width * np.sqrt(np.clip(1 - (2 * t - 1) ** 8, 0.05, 1))
        return rod(colour, [(*p, w) for p, w in zip(points, widths)], width, sides)


def oval(x, y, width, height, turn=0.0):
    a = np.linspace(0, math.tau, 48, endpoint=False)
    flat = np.stack([np.cos(a) * width / 2, np.sin(a) * height / 2], 1)
    c, s = math.cos(math.radians(turn)), math.sin(math.radians(turn))
    return Polygon(flat @ np.array([[c, s], [-s, c]]) + (x, y))


def limb(colour, places, sides=20):
    """A soft limb through (x, y, z, width) places, round at both ends."""
    sides = max(8, round(sides * FINE[0]))
    places = np.array(places, float)
    count = max(8, round(22 * FINE[0]))
    where = np.linspace(0, len(places) - 1, count)
    padded = np.vstack([2 * places[0] - places[1], places, 2 * places[-1] - places[-2]])
    line = []
    for w in where:
        i = min(int(w), len(places) - 2)
        t = w - i
        a, b, c, d = padded[i:i + 4]
        line.append(0.5 * (2 * b + (c - a) * t + (2 * a - 5 * b + 4 * c - d) * t * t + (3 * b - a - 3 * c + d) * t ** 3))
    line = np.array(line)
    caps = []
    for end, inner in ((line[0], line[1]), (line[-1], line[-2])):
        way = (end - inner)[:3] / np.linalg.norm((end - inner)[:3])
        caps.append([(*(end[:3] + way * math.sin(a) * end[3] / 2), max(end[3] * math.cos(a), 0.003)) for a in np.linspace(0.25, math.pi / 2, 6)])
    made = rod(colour, [*caps[0][::-1], *map(tuple, line), *caps[1]], 0.3, sides)
    # The caps are round, so the light there follows the shape.
    corners = made.points[made.faces]
    flat = -np.cross(corners[:, 1] - corners[:, 0], corners[:, 2] - corners[:, 0])
    normals = np.zeros_like(made.points)
    for i in range(3):
        np.add.at(normals, made.faces[:, i], flat)
    length = np.linalg.norm(normals, axis=1, keepdims=True)
    normals = np.where(length > 1e-12, normals / np.maximum(length, 1e-12), made.normals)
    made.normals = np.where((normals * made.normals).sum(1, keepdims=True) < -0.2, -normals, normals)
    return made
