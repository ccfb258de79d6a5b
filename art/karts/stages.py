"""Which obstacles each stage has: content/levels/karts/*_stages.txt."""
import json
import random

from course import CONTENT

STAGES = 30


def write_stages():
    """Every few stages a further obstacle is met; it stays for some stages, and which of the older ones are there changes."""
    for course in ("bay", "meadow"):
        folder = CONTENT / "levels" / "karts"
        count = len(json.loads((folder / f"{course}.json").read_text())["obstacles"])
        lines = []
        for stage in range(1, STAGES + 1):
            rng = random.Random(stage)
            known = min(count, 1 + (stage - 1) * 2 // 3)
            wanted = min(known, 1 + stage * (count - 1) // STAGES)
            chosen = {known - 1, *rng.sample(range(known - 1), wanted - 1)}
            lines.append(",".join([str(stage), *("1" if i in chosen else "0" for i in range(count))]))
        (folder / f"{course}_stages.txt").write_text("\n".join(lines))
