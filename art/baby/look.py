"""Pictures to judge the work by: look.py clips [name ...] | faces | wardrobe [number ...]  ->  /tmp/baby-*.png"""
import sys
import numpy as np
import build
import motion
import paint
from clips import CLIPS, PACKS
from motion import Skeleton, pose, posed, still
from view import View, sheet

CLIPS = CLIPS | {f"{pack}/{name}": clip for pack, clips in PACKS.items() for name, clip in clips.items()}
PICTURES = build.CONTENT / "baby"


def view(width, height, skin=0, eyes=0):
    skin = PICTURES / f"skin{skin}.png"
    return View(width, height, {"Skin": skin, "SkinParts": skin, "EyeGloss": PICTURES / f"eyes{eyes}.png"})


def strip(parts, names, out, count=8):
    from PIL import ImageDraw

    lens, pictures = view(210, 270), []
    for name in names:
        skeleton = Skeleton(CLIPS[name].frames())
        last = skeleton.n - (2 if CLIPS[name].loop else 1)
        for i in range(count):
            frame = round(last * (i / count if CLIPS[name].loop else (i + 0.35) / count))
            picture = lens.draw(posed(parts, skeleton, frame), eye=(0, 1.7, 8.5), at=(0, 1.28, 0), degrees=23)
            if i == 0:
                ImageDraw.Draw(picture).text((4, 4), f"{name}  {CLIPS[name].length} s", fill=(40, 20, 20))
            pictures.append(picture)
    sheet(pictures, count).save(out)


def check():
    """Clips that jump, and clips that do not begin and end where they should."""
    from gltf import quaternion

    for name, clip in CLIPS.items():
        skeleton = Skeleton(clip.frames())
        for bone, (turn, place) in skeleton.local().items():
            q = quaternion(turn)
            angle = np.degrees(2 * np.arccos(np.clip(np.abs((q[1:] * q[:-1]).sum(1)), 0, 1)))
            jerk = np.abs(np.diff(angle))
            if len(jerk) and jerk.max() > 28 and bone not in ("Coin", "Root"):
                print(f"{name:10} {bone:10} turns {angle.max():.0f} degrees in a frame, at {np.argmax(jerk) / 30:.2f} s")
            if clip.loop and np.abs(place[0] - place[-1]).max() + np.abs(q[0] @ q[-1]) ** 2 < 0.999:
                print(name, bone, "does not close")


def holes(wanted):
    """Paints skin that clothes cover at rest in a loud colour, and tells in which clips it shows."""
    from scipy.spatial import cKDTree
    from part import Part

    paint.COLOURS["Bare"] = "#FF00FF"
    everything, lens = build.meshes(), view(160, 200)
    skeletons = {n: Skeleton(c.frames()) for n, c in CLIPS.items() if not n.startswith("note_")}
    for name in [n for n in everything if n.startswith("Clothes") and (not wanted or n in wanted)]:
        clothes = everything[name]
        points, normals = np.concatenate([p.points for p in clothes]), np.concatenate([p.normals for p in clothes])
        tree, parts, found = cKDTree(points), list(clothes), []
        for p in everything["Baby"]:
            if p.material not in ("Skin", "SkinParts"):
                continue
            _, near = tree.query(p.points, 6)
            inside = (((p.points[:, None] - points[near]) * normals[near]).sum(-1) < -0.004).all(1) & (p.points[:, 1] < 1.2)
            covered = inside[p.triangles].all(1)
            parts += [
                Part("Bare" if on else "Skin", p.points, p.normals, p.triangles[covered == on], p.uv, p.weights)
                for on in (True, False)
                if (covered == on).any()
            ]
        for clip, skeleton in skeletons.items():
            for frame in np.linspace(0, skeleton.n - 1, 6).astype(int)[1:-1]:
                picture = lens.draw(posed(parts, skeleton, frame), eye=(0, 1.4, 8), at=(0, 0.8, 0), degrees=17)
                pixels = np.asarray(picture).astype(int)
                loud = ((pixels[..., 0] > pixels[..., 1] + 90) & (pixels[..., 2] > pixels[..., 1] + 90)).sum()
                if loud > 12:
                    found.append((loud, f"{clip} at {frame / 30:.1f} s", picture))
        found.sort(key=lambda f: -f[0])
        print(name, len(found), "frames show covered skin:", [f"{n} {c}" for n, c, _ in found[:8]], flush=True)
        if found:
            sheet([f[2] for f in found[:16]], 8).save(f"/tmp/baby-holes-{name}.png")


if __name__ == "__main__":
    if sys.argv[1] == "holes":
        holes(sys.argv[2:])
        sys.exit()
    if sys.argv[1] == "check":
        check()
        sys.exit()
    kind, wanted = sys.argv[1], sys.argv[2:]
    everything = build.meshes()
    dressed = everything["Baby"] + everything["Hair"] + everything["Clothes0"]
    if kind == "clips":
        names = [n for n in CLIPS if not wanted or any(n == w or (w.endswith(("_", "/")) and n.startswith(w)) for w in wanted)]
        for i in range(0, len(names), 8):
            strip(dressed, names[i : i + 8], f"/tmp/baby-clips{i // 8}.png")
    if kind == "poses":
        import poses

        lens = view(300, 400)
        named = [(n, p) for n, p in vars(poses).items() if n.isupper() and isinstance(p, dict)]
        pictures = [lens.draw(posed(dressed, still(p), 0)) for n, p in named if not wanted or n in wanted]
        print([n for n, _ in named])
        sheet(pictures, 6).save("/tmp/baby-poses.png")
    if kind == "faces":
        lens = view(420, 420)
        shapes = (
            [pose()]
            + [pose(**{s: 1}) for s in motion.SHAPES]
            + [
                pose(Smile=0.7, MouthOpen=0.8, HappyEyes=1),
                pose(Blink=0.5),
                pose(MouthOpen=0.4),
                pose(Surprised=1, MouthO=1),
                pose(Smile=1, MouthOpen=1),
            ]
        )
        sheet([lens.draw(posed(dressed, still(p), 0), eye=(0, 1.8, 7.6), at=(0, 1.75, 0), degrees=11.5) for p in shapes], 4).save(
            "/tmp/baby-faces.png"
        )
    if kind == "wardrobe":
        names = [n for n in everything if n.startswith(("Clothes", "Hat", "Glasses")) and (not wanted or n in wanted)]
        lens = view(300, 400)
        poses = [
            pose(),
            pose(spin=(0, 60, 0)),
            pose(spin=(0, 180, 0)),
            pose(hand=(0.75, 1.55, 0.1), curl=0, head=(0, 0, 8), chest=(0, 0, 6)),
            pose(hips=(0, -0.285, -0.06), foot=(0.03, -0.01, 0.34), toe=(-52, 12), hand=(0.3, 0.8, 0.45)),
            pose(foot_L=(0, 0.15, 0.25), hand_R=(0.3, 0.9, 0.5), tilt=(0, 0, 8), chest=(15, 20, 0)),
        ]
        pictures = []
        for name in names:
            hair = "HairFlat" if name.startswith("Hat") else "Hair"
            clothes = [] if name.startswith("Clothes") else everything["Clothes0"]
            worn = everything["Baby"] + everything[hair] + clothes + everything[name]
            print(name, sum(len(p.triangles) for p in everything[name]), "triangles, all", sum(len(p.triangles) for p in worn))
            pictures += [lens.draw(posed(worn, still(p), 0)) for p in poses]
        for i in range(0, len(pictures), 24):
            sheet(pictures[i : i + 24], 6).save(f"/tmp/baby-wardrobe{i // 24}.png")
