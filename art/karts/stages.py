"""Which obstacles each stage has: content/levels/karts/*_stages.txt."""
import json
import random

from course import CONTENT

STAGES = 30
COURSES = {"boats": ("bay", "polder", "ice"), "cars": ("meadow", "farm", "snow")}  # which one a stage has: see `course_of`


def course_of(stage, courses):
    return min(stage // 10, len(courses) - 1)


def write_stages():
    """Every few stages a further obstacle is met; it stays for some stages, and which of the older ones are there changes. The fields count the obstacles of its course."""
    folder = CONTENT / "levels" / "karts"
    for race, courses in COURSES.items():
        counts = [len(json.loads((folder / f"{course}.json").read_text())["obstacles"]) for course in courses]
        lines = []
        for stage in range(1, STAGES + 1):
            rng, count = random.Random(stage), counts[course_of(stage, courses)]
            known = min(count, 1 + (stage - 1) * 2 // 3)
            wanted = min(known, 1 + stage * (count - 1) // STAGES)
            chosen = {known - 1, *rng.sample(range(known - 1), wanted - 1)}
            lines.append(",".join([str(stage), *("1" if i in chosen else "0" for i in range(count))]))
        (folder / f"{race}_stages.txt").write_text("\n".join(lines))
