"""Turns a few poses into movement: keys in, frames of bone turns out.

A pose says only what differs from standing at ease. Hands and feet are places, not angles, so a hand
finds the ear wherever the body leans. Between keys everything eases; then each curve gets a little
anticipation before and overshoot after every change, and parts far from the hips follow later.
"""
import numpy as np
import figure
from field import smooth

FPS = 30
FINE = 4                                   # inner steps in one frame
SHAPES = ["MouthOpen", "Smile", "MouthO", "Blink", "HappyEyes", "Surprised", "Sad"]

# name: (value at ease, seconds behind the hips, how springy)
CONTROLS = {
    "root": ((0, 0, 0), 0, 0),             # place of the whole baby
    "spin": ((0, 0, 0), 0, .3),            # turn of the whole baby: pitch, yaw, roll
    "squash": ((0,), 0, .8),               # below 0 flatter, above 0 longer
    "hips": ((0, 0, 0), 0, .6),
    "tilt": ((0, 0, 0), 0, .7),            # turn of the hips
    "chest": ((0, 0, 0), .03, .9),
    "head": ((0, 0, 0), .06, 1),
    "eyes": ((0, 0), -.05, 0),             # look: right of the picture, up, in degrees
    "foot_L": ((0, 0, 0), .0, 0), "foot_R": ((0, 0, 0), .0, 0),
    "toe_L": ((0, 0), .0, .4), "toe_R": ((0, 0), .0, .4),               # pitch, yaw
    "shrug_L": ((0, 0), .03, .6), "shrug_R": ((0, 0), .03, .6),           # up, forward
    "hand_L": ((.455, .515, .12), .05, 1), "hand_R": ((.455, .515, .12), .05, 1),
    "palm_L": ((-.8, -.1, -.6), .05, 0), "palm_R": ((-.8, -.1, -.6), .05, 0),  # where the palm looks
    "elbow_L": ((.55, -.3, -.8), .03, 0), "elbow_R": ((.55, -.3, -.8), .03, 0),
    "bend_L": ((0, 0), .09, 1), "bend_R": ((0, 0), .09, 1),               # wrist: towards the palm, towards the thumb
    "curl_L": ((.25,), .08, .3), "curl_R": ((.25,), .08, .3),             # 0 flat, 1 fist
    "thumb_L": ((.1,), .08, .3), "thumb_R": ((.1,), .08, .3),             # -1 up and away, 1 folded in
    "with_head_L": ((0,), 0, 0), "with_head_R": ((0,), 0, 0),             # the hand's place moves with the head
    "coin": ((0, .74, .02), 0, 0), "coin_out": ((0,), 0, 0), "coin_flip": ((0,), 0, 0),
} | {shape: ((0,), -.03, 0) for shape in SHAPES}
PAIRED = {name[:-2] for name in CONTROLS if name.endswith("_L")}


def pose(*others, **changes):
    """A pose from others and changes; later wins. A paired name without its side sets both sides."""
    out = {}
    for source in (*others, changes):
        for name, value in source.items():
            value = tuple(np.atleast_1d(np.asarray(value, float)))
            for full in ((name + "_L", name + "_R") if name in PAIRED else (name,)):
                if full not in CONTROLS or len(value) != len(CONTROLS[full][0]):
                    raise ValueError(f"No control {name} with {len(value)} numbers")
                out[full] = value
    return out


def swap(p):
    """The pose seen in a mirror."""
    out = {}
    for name, v in p.items():
        if name.endswith(("_L", "_R")):
            name = name[:-1] + "LR"[name[-1] == "L"]
        elif name in ("spin", "tilt", "chest", "head"):
            v = (v[0], -v[1], -v[2])
        elif name in ("root", "hips", "eyes"):
            v = (-v[0], *v[1:])
        out[name] = v
    return out


class Clip:
    """Keys are (seconds, pose) or (seconds, pose, ease); loops repeat without a seam."""

    def __init__(self, length, *keys, loop=False, layers=(), snap=1.0, breath=1.0):
        self.length, self.loop, self.layers, self.snap, self.breath = length, loop, layers, snap, breath
        self.keys = [(k[0], k[1], k[2] if len(k) > 2 else "soft") for k in keys]

    def frames(self):
        """Control curves, one row for each frame; a loop's last frame is its first."""
        count = round(self.length * FPS)
        step = 1 / (FPS * FINE)
        margin = 0 if self.loop else FPS * FINE
        t = (np.arange(count * FINE + 2 * margin + (not self.loop)) - margin) * step
        out = {}
        for name, (rest, late, spring) in CONTROLS.items():
            curve = self._curve(t - late, name, np.array(rest, float))
            for layer in self.layers:
                curve = curve + layer(t - late, name, self)
            if spring:
                curve = liven(curve, spring * self.snap, self.loop)
            if not self.loop:
                # Whatever still swings dies out, so that every clip begins and ends at ease.
                quiet = (smooth(0, .12, t) * smooth(self.length, self.length - .15, t))[:, None]
                first = self._curve(np.array([0.]), name, np.array(rest, float))
                last = self._curve(np.array([self.length]), name, np.array(rest, float))
                curve = curve * quiet + (1 - quiet) * np.where(t[:, None] < self.length / 2, first, last)
            curve = curve[margin:margin + count * FINE + 1:FINE]
            if self.loop:
                curve = np.concatenate([curve[:count], curve[:1]])
            if name in SHAPES:
                curve = np.clip(curve, 0, 1)
            out[name] = curve
        return out

    def _curve(self, t, name, rest):
        keys = [(at, np.array(p.get(name, rest), float), ease) for at, p, ease in self.keys] or [(0, rest, "soft")]
        if self.loop:
            t = t % self.length
            keys = [(keys[-1][0] - self.length, *keys[-1][1:])] + keys + [(keys[0][0] + self.length, *keys[0][1:])]
        times = np.array([k[0] for k in keys])
        i = np.clip(np.searchsorted(times, t, "right") - 1, 0, len(keys) - 1)
        j = np.minimum(i + 1, len(keys) - 1)
        u = np.clip((t - times[i]) / np.maximum(times[j] - times[i], 1e-6), 0, 1)
        eases = {"soft": u * u * (3 - 2 * u), "fast": 1 - (1 - u) ** 3, "fall": u ** 2, "rise": 1 - (1 - u) ** 2, "even": u}
        kind = np.array([k[2] for k in keys])[j]
        u = np.select([kind == k for k in eases], list(eases.values()))[:, None]
        values = np.array([k[1] for k in keys])
        curve = values[i] * (1 - u) + values[j] * u
        if name.startswith("hand_"):
            # Hands swing round the shoulder instead of cutting through it.
            reach = np.linalg.norm(values - figure.SHOULDER, axis=-1)[:, None]
            curve = figure.SHOULDER + unit(curve - figure.SHOULDER) * (reach[i] * (1 - u) + reach[j] * u)
        return curve


def liven(curve, amount, loop):
    """Swings a little back before a change and a little past it after."""
    width = .075 * FPS * FINE
    reach = int(width * 4)
    s = np.arange(-reach, reach + 1) / width
    bell = np.exp(-s * s / 2)
    kernel = (s * s - 1) * bell
    kernel = -(kernel - kernel.mean()) / (bell.sum())
    padded = np.pad(curve, ((reach, reach), (0, 0)), "wrap" if loop else "edge")
    return curve + .55 * amount * np.stack([np.convolve(padded[:, i], kernel, "valid") for i in range(curve.shape[1])], -1)


# ---- layers: small movement on top of the keys

def wobble(name, values, beats, start=None, end=None, phase=0.0):
    """Swings a control so many times a second, between two moments or all the time."""
    values = np.atleast_1d(np.array(values, float))

    def layer(t, control, clip):
        if control != name:
            return 0
        share = 1 if start is None else smooth(start, start + .12, t) * smooth(end, end - .12, t)
        return np.outer(share * np.sin(2 * np.pi * (beats * t + phase)), values)
    return layer


def breath(t, control, clip):
    """Always there, quietly: a whole number of breaths in every clip."""
    cycles = max(1, round(clip.length / 2))
    s = np.sin(2 * np.pi * t / clip.length * cycles) * clip.breath
    late = np.sin(2 * np.pi * (t - .25) / clip.length * cycles) * clip.breath + np.sin(2 * np.pi * .25 / clip.length * cycles) * clip.breath
    if control == "squash":
        return np.outer(s, [.006])
    if control == "chest":
        return np.outer(s, [-1.0, 0, 0])
    if control == "head":
        return np.outer(late, [.8, 0, 0])
    if control in ("hand_L", "hand_R"):
        return np.outer(late, [.010, .006, 0])
    if control in ("shrug_L", "shrug_R"):
        return np.outer(s, [1.5, 0])
    return 0


def blink(*moments):
    def layer(t, control, clip):
        if control != "Blink":
            return 0
        u = np.stack([t - m for m in moments])
        return np.max(smooth(-.07, 0, u) * smooth(.13, .03, u), 0)[:, None]
    return layer


# ---- from controls to bones

def euler(degrees):
    """Turn about z, then x, then y, for every frame."""
    x, y, z = np.radians(degrees).T
    cx, sx, cy, sy, cz, sz = np.cos(x), np.sin(x), np.cos(y), np.sin(y), np.cos(z), np.sin(z)
    o, i = np.zeros_like(x), np.ones_like(x)
    m = lambda *rows: np.stack([np.stack(r, -1) for r in rows], -2)
    return m([cy, o, sy], [o, i, o], [-sy, o, cy]) @ m([i, o, o], [o, cx, -sx], [o, sx, cx]) @ m([cz, -sz, o], [sz, cz, o], [o, o, i])


def axis_turn(axis, angle):
    axis = axis / np.linalg.norm(axis, axis=-1, keepdims=True)
    k = np.zeros((len(angle), 3, 3))
    k[:, 0, 1], k[:, 0, 2], k[:, 1, 2] = -axis[:, 2], axis[:, 1], -axis[:, 0]
    k = k - k.transpose(0, 2, 1)
    a = angle[:, None, None]
    return np.eye(3) + np.sin(a) * k + (1 - np.cos(a)) * (k @ k)


def swing(a, b):
    """The shortest turn from direction a to b."""
    a, b = unit(a), unit(b)
    axis = np.cross(a, b)
    size = np.linalg.norm(axis, axis=-1)
    axis = np.where(size[:, None] > 1e-7, axis, [1, 0, 0])
    return axis_turn(axis, np.arctan2(size, (a * b).sum(-1)))


def unit(v):
    return v / np.maximum(np.linalg.norm(v, axis=-1, keepdims=True), 1e-9)


def mul(m, v):
    return np.einsum("fij,fj->fi", m, np.broadcast_to(v, (len(m), 3)))


def calm(angle):
    """Turns without jumps, spread over some frames."""
    if len(angle) < 8:
        return angle
    angle = np.unwrap(angle)
    bell = np.exp(-np.linspace(-2, 2, 9) ** 2 / 2)
    turns = angle[-1] - angle[0]
    closed = abs((turns + np.pi) % (2 * np.pi) - np.pi) < 1e-3
    before, after = (angle[-5:-1] - turns, angle[1:5] + turns) if closed else (np.full(4, angle[0]), np.full(4, angle[-1]))
    return np.convolve(np.concatenate([before, angle, after]), bell / bell.sum(), "valid")


class Skeleton:
    """World turn and place of every bone, for all frames at once."""

    def __init__(self, controls):
        self.c = controls
        self.n = len(controls["root"])
        self.rest = {name: np.array(joint, float) for name, (_, joint) in figure.BONES.items()}
        self.turn, self.place = {}, {}
        s = self.c["squash"][:, 0]
        self.scale = np.stack([(1 + s) ** -.5, 1 + s, (1 + s) ** -.5], -1)
        still = np.tile(np.eye(3), (self.n, 1, 1))
        self.turn["Root"], self.place["Root"] = still, np.zeros((self.n, 3))
        self.set("Hips", euler(self.c["tilt"]), self.c["hips"])
        self.set("Spine", euler(self.c["chest"] * .5))
        self.set("Chest", euler(self.c["chest"] * .5))
        self.set("Neck", euler(self.c["head"] * .35))
        self.set("Head", euler(self.c["head"] * .65))
        look = self.c["eyes"]
        for side in "LR":
            self.set(f"Eye_{side}", euler(np.stack([-look[:, 1], look[:, 0], 0 * look[:, 0]], -1)))
        coin, out = self.moved("Spine", self.rest["Coin"]), self.c["coin_out"]
        self.put("Coin", euler(np.repeat(self.c["coin_flip"], 3, 1) * [1, 0, 0]), coin * (1 - out) + self.c["coin"] * out)
        self.follow("HairTip", 1.0, [0, .15, 0])
        self.follow("HatTip", 1.5, [0, .15, 0])
        self.follow("Cape", 1.6, [0, -.5, 0])
        self.follow("Tail", .8, [0, 0, -.3])
        for side, sign in (("L", 1), ("R", -1)):
            self.arm(side, np.array([sign, 1, 1]))
            self.leg(side, np.array([sign, 1, 1]))

    def set(self, name, local, shift=0):
        parent = figure.BONES[name][0]
        self.place[name] = self.place[parent] + mul(self.turn[parent], self.rest[name] - self.rest[parent] + np.zeros((self.n, 3)) + shift)
        self.turn[name] = self.turn[parent] @ local

    def put(self, name, turn, place):
        self.turn[name], self.place[name] = turn, place

    def moved(self, name, p):
        """Where a point of the resting baby goes when it is fixed to a bone."""
        return self.place[name] + mul(self.turn[name], p - self.rest[name])

    def follow(self, name, loose, way):
        """Hair, bobbles, capes and tails trail behind what carries them."""
        way, carrier = np.array(way, float), figure.BONES[name][0]
        tip = mul(euler(self.c["spin"]), self.moved(carrier, self.rest[name] + way)) + self.c["root"]
        speed = np.gradient(tip, axis=0) * FPS if self.n > 2 else tip * 0
        v, x, out = np.zeros(3), np.zeros(3), np.zeros((self.n, 3))
        for _ in range(3):                                     # a loop needs some rounds to close
            for i in range(self.n):
                for _ in range(FINE):
                    v += (-speed[i] * 14 * loose - 260 * x - 11 * v) / (FPS * FINE)
                    x = x + v / (FPS * FINE)
                out[i] = x
        lean = mul((euler(self.c["spin"]) @ self.turn[carrier]).transpose(0, 2, 1), out)
        axis = np.cross(way / np.linalg.norm(way), lean)
        size = np.linalg.norm(axis, axis=-1)
        self.set(name, axis_turn(np.where(size[:, None] > 1e-6, axis, [1, 0, 0]), .7 * np.tanh(size / .7)))

    def reach(self, start, target, a, b, towards, most):
        """The middle joint between start and target; stretches a little when they are too far apart."""
        line = target - start
        far = np.maximum(np.linalg.norm(line, axis=-1), 1e-4)
        stretch = np.clip(far / ((a + b) * .985), 1, most)
        a, b = a * stretch, b * stretch
        d = np.clip(far, np.minimum(.36, (a + b) * .5), (a + b) * .9999)
        u = line / far[:, None]
        out = unit(towards - (towards * u).sum(-1, keepdims=True) * u)
        along = (a * a + d * d - b * b) / (2 * d)
        up = np.sqrt(np.maximum(a * a - along * along, 0))
        return start + along[:, None] * u + up[:, None] * out, start + d[:, None] * u

    def arm(self, side, flip):
        c, (arm, forearm, hand) = self.c, (f"{k}_{side}" for k in ("Arm", "Forearm", "Hand"))
        # A shoulder hangs as its hand hangs: that makes it round.
        shrug = c[f"shrug_{side}"] + np.outer(smooth(1.35, .8, c[f"hand_{side}"][:, 1]), [-17, 5])
        self.set(f"Shoulder_{side}", euler(np.stack([0 * shrug[:, 0], -flip[0] * shrug[:, 1], flip[0] * shrug[:, 0]], -1)))
        self.set(arm, np.tile(np.eye(3), (self.n, 1, 1)))
        start = self.place[arm]
        goal = c[f"hand_{side}"] * flip
        share = c[f"with_head_{side}"]
        goal = self.moved("Chest", goal) * (1 - share) + self.moved("Head", figure.worn(goal)) * share
        body = self.turn["Chest"]
        grip = .105
        upper, lower = self.rest[forearm] - self.rest[arm], self.rest[hand] - self.rest[forearm]
        middle, end = self.reach(start, goal, np.linalg.norm(upper), np.linalg.norm(lower) + grip, mul(body, c[f"elbow_{side}"] * flip), 1.5)
        base = self.turn[f"Shoulder_{side}"]
        first = swing(mul(base, upper), middle - start) @ base
        second = swing(mul(first, lower), end - middle) @ first
        # Turn the forearm and the wrist, half each, until the palm looks where it should.
        axis = unit(end - middle)
        back = figure.PALM_BACK * flip
        now = mul(second, -back)
        want = mul(body, c[f"palm_{side}"] * flip)
        want = want - (want * axis).sum(-1, keepdims=True) * axis
        now = now - (now * axis).sum(-1, keepdims=True) * axis
        angle = np.arctan2((np.cross(now, want) * axis).sum(-1), (now * want).sum(-1))
        angle = calm(angle)
        self.put(arm, first, start)
        self.put(forearm, axis_turn(axis, angle * .5) @ second, middle)
        wrist = middle + (end - middle) * (np.linalg.norm(lower) / (np.linalg.norm(lower) + grip))
        thumb_way, along = figure.PALM_THUMB * flip, figure.HAND_AXIS * flip
        flex, lean = np.radians(c[f"bend_{side}"]).T
        local = axis_turn(np.tile(thumb_way, (self.n, 1)), -flex * flip[0]) @ axis_turn(np.tile(back, (self.n, 1)), lean * flip[0])
        self.put(hand, axis_turn(axis, angle) @ second @ local, wrist)
        curl, thumb = c[f"curl_{side}"][:, 0], c[f"thumb_{side}"][:, 0]
        self.set(f"Fingers_{side}", axis_turn(np.tile(thumb_way, (self.n, 1)), -np.radians(100) * curl * flip[0]))
        self.set(f"Thumb_{side}", axis_turn(np.tile(back, (self.n, 1)), np.radians(-38) * thumb * flip[0])
                 @ axis_turn(np.tile(along, (self.n, 1)), np.radians(25) * np.maximum(thumb, 0) * flip[0]))
        self.set(f"Prop_{side}", np.tile(np.eye(3), (self.n, 1, 1)))

    def leg(self, side, flip):
        c, (leg, shin, foot) = self.c, (f"{k}_{side}" for k in ("Leg", "Shin", "Foot"))
        self.set(leg, np.tile(np.eye(3), (self.n, 1, 1)))
        start = self.place[leg]
        goal = self.rest[foot] + c[f"foot_{side}"] * flip
        upper, lower = self.rest[shin] - self.rest[leg], self.rest[foot] - self.rest[shin]
        pitch, yaw = c[f"toe_{side}"].T
        ankle = euler(np.stack([pitch, yaw * flip[0], 0 * yaw], -1))
        front = mul(ankle, np.array([.25, .1, 1.]) * flip) + mul(self.turn["Hips"], [0, .35, 0])
        middle, end = self.reach(start, goal, np.linalg.norm(upper), np.linalg.norm(lower), front, 1.25)
        first = swing(mul(self.turn["Hips"], upper), middle - start) @ self.turn["Hips"]
        self.put(leg, first, start)
        self.put(shin, swing(mul(first, lower), end - middle) @ first, middle)
        self.put(foot, ankle, end)

    def local(self):
        """For every bone: turn and place relative to its parent."""
        out = {}
        for name, (parent, _) in figure.BONES.items():
            if parent is None:
                out[name] = (euler(self.c["spin"]), self.c["root"])
                continue
            back = self.turn[parent].transpose(0, 2, 1)
            out[name] = (back @ self.turn[name], mul(back, self.place[name] - self.place[parent]))
        return out

    def skin(self, frame, points, normals, weights):
        """The surface in one frame, as the game will bend it."""
        root = euler(self.c["spin"][frame:frame + 1])[0] @ np.diag(self.scale[frame])
        p, n = np.zeros_like(points), np.zeros_like(normals)
        for i, name in enumerate(figure.NAMES):
            w = weights[:, i:i + 1]
            hit = w[:, 0] > 0
            if hit.any():
                m = self.turn[name][frame]
                p[hit] += w[hit] * ((points[hit] - self.rest[name]) @ m.T + self.place[name][frame])
                n[hit] += w[hit] * (normals[hit] @ m.T)
        return p @ root.T + self.c["root"][frame], unit(n @ root.T)


def still(p):
    """A skeleton in one pose."""
    return Skeleton({name: np.array([p.get(name, rest)], float) for name, (rest, _, _) in CONTROLS.items()})


def posed(parts, skeleton, frame=0):
    """Parts as they look in a frame: (material, points, normals, uv, triangles)."""
    out = []
    for p in parts:
        points, normals = p.points.copy(), p.normals.copy()
        for name in SHAPES:
            share = skeleton.c[name][frame, 0]
            if share and name in p.shapes:
                points += share * (p.shapes[name][0] - p.points)
                normals += share * (p.shapes[name][1] - p.normals)
        out.append((p.material, *skeleton.skin(frame, points, normals, p.weights), p.uv, p.triangles))
    return out
