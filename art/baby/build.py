"""Makes content/models/baby.glb, the pictures that the game can put on it, and the packs of clips: build.py [pack ...]"""
import pathlib
import sys
import numpy as np
import extras
import figure
import gltf
import hair
import head
import limbs
import motion
import paint
import wardrobe
from clips import CLIPS, PACKS
from part import Part

CONTENT = pathlib.Path(__file__).resolve().parents[2] / "content" / "models"


def body():
    return [p.worn() for p in head.eyes() + head.face() + head.ears()] + limbs.hands_and_feet() + limbs.trunk() + limbs.coin()


def meshes():
    out = {"Baby": body(), "Hair": hair.hair(), "HairFlat": hair.flat()}
    out |= {f"Clothes{i}": make() for i, make in enumerate(wardrobe.CLOTHES)}
    out |= {f"Glasses{i + 1}": make() for i, make in enumerate(extras.GLASSES)}
    out |= {f"Hat{i + 1}": make() for i, make in enumerate(extras.HATS)}
    return out


def pack(name):
    """The skeleton and its clips; a triangle without size stands for the body, whose shapes the clips move."""
    point, up = np.zeros((3, 3)), np.tile([0.0, 1, 0], (3, 1))
    speck = Part("Brow", point, up, np.array([[0, 1, 2]]), np.zeros((3, 2)), np.eye(len(figure.NAMES))[[0, 0, 0]])
    speck.shapes = {shape: (point, up) for shape in motion.SHAPES}
    clips = {clip: motion.Skeleton(c.frames()) for clip, c in PACKS[name].items()}
    size = gltf.write(CONTENT / "baby" / f"{name}.glb", {"Baby": [speck]}, clips, {})
    print(f"baby/{name}: {len(clips)} clips, {size / 1e6:.2f} MB")


def main():
    head.eyes()                                         # finds the joints of the eyes
    for name in sys.argv[1:] or PACKS:
        pack(name)
    if len(sys.argv) == 1:
        baby()


def baby():
    pictures = CONTENT / "baby"
    paint.paint(pictures)
    parts = meshes()
    clips = {name: motion.Skeleton(clip.frames()) for name, clip in CLIPS.items()}
    skin, eyes = pictures / "skin0.png", pictures / "eyes0.png"
    size = gltf.write(CONTENT / "baby.glb", parts, clips, {"Skin": skin, "SkinParts": skin, "EyeGloss": eyes})
    for name, group in parts.items():
        print(f"{name:10} {sum(len(p.triangles) for p in group):6} triangles")
    print(f"{len(clips)} clips, {size / 1e6:.2f} MB")


if __name__ == "__main__":
    main()
