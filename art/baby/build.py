"""Makes content/models/baby.glb and the pictures that the game can put on it."""
import pathlib
import extras
import gltf
import hair
import head
import limbs
import motion
import paint
import wardrobe
from clips import CLIPS

CONTENT = pathlib.Path(__file__).resolve().parents[2] / "content" / "models"


def body():
    return [p.worn() for p in head.eyes() + head.face() + head.ears()] + limbs.hands_and_feet() + limbs.trunk() + limbs.coin()


def meshes():
    out = {"Baby": body(), "Hair": hair.hair(), "HairFlat": hair.flat()}
    out |= {f"Clothes{i}": make() for i, make in enumerate(wardrobe.CLOTHES)}
    out |= {f"Glasses{i + 1}": make() for i, make in enumerate(extras.GLASSES)}
    out |= {f"Hat{i + 1}": make() for i, make in enumerate(extras.HATS)}
    return out


def main():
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
