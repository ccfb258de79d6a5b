"""How clips are put together from poses."""
from motion import Clip, breath, pose, wobble
from poses import EASE, SMILE


SINGING = pose(SMILE, MouthOpen=0.25)


def act(length, *keys, layers=(), **more):
    """From ease to ease over some poses. hold(...) gives two keys; back at ease a moment before the end."""
    flat = [k for key in keys for k in (key if isinstance(key, list) else [key])]
    return Clip(length, (0, EASE), (0.06, EASE), *flat, (length - 0.22, EASE), layers=[breath, *layers], **more)


def hold(start, end, *poses, ease="soft", **changes):
    """Arrives at start, stays until end."""
    p = pose(*poses, **changes)
    return [(start, p, ease), (end, p)]


def loop(length, *keys, layers=(), **more):
    """Poses at even distances, round and round."""
    keys = [(i * length / len(keys), k) for i, k in enumerate(keys)]
    return Clip(length, *keys, loop=True, layers=[breath, *layers], **more)


def beat(*poses, layers=(), length=2, **more):
    """A dance step; the poses are reached on the beat or between two."""
    return loop(length, *[pose(SINGING, p) for p in poses], layers=layers, **more)


def bounce(deep=0.05, times=2):
    """Knees that give on every beat."""
    return wobble("hips", (0, -deep, 0), times, phase=0.25)


def shake(start, end, up=0.02, lean=4):
    """The whole trunk shakes with laughing."""
    return [wobble("hips", (0, up, 0), 5, start, end), wobble("chest", (lean, 0, 0), 5, start, end), wobble("head", (lean, 0, 0), 5, start, end, 0.2)]
