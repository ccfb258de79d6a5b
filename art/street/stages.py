"""The runner's sixty stages, each in three towns: what they are built of, how fast they are and how full."""
import random

from solid import CONTENT

STAGES = 60

# The whole first stage; the others begin with one of these.
EASY = ["easy", "easy_2", "easy_3", "easy", "easy_2"]

# Blocks by the stage in which they are met first, for each town. The first one is the easy one that comes in between.
BLOCKS = {
    "normal": [(0, "street"), (0, "school"), (1, "buses"), (3, "traffic"), (5, "fair"), (8, "works"), (10, "junction"), (12, "surprise"), (14, "rainbow rainbow_2"), (18, "rush"), (22, "parade"), (27, "slalom")],
    "china": [(0, "street"), (0, "gardens"), (1, "dragon"), (3, "rickshaws"), (5, "pandas"), (8, "drums"), (10, "junction"), (12, "moles"), (14, "gallery gallery_2"), (18, "rush"), (22, "roofs"), (27, "stairs")],
    "italy": [(0, "street"), (0, "vineyard"), (1, "buses"), (3, "lemons"), (5, "picnic"), (8, "washing"), (10, "junction"), (12, "moles"), (14, "arbour arbour_2"), (18, "rush"), (22, "roofs"), (27, "scooters")],
}


def curve(stage):
    """Speed, and how many of a hundred points are filled: quick at first, then slowly; every tenth stage takes a breath."""
    part = (stage / (STAGES - 1)) ** 0.75
    breath = 0.85 if stage % 10 == 9 else 1
    return round(14 + 9 * part * breath, 1), round((14 + 46 * part) * breath)


def length(stage):
    return 5 + round(7 * (stage / (STAGES - 1)) ** 0.6)


def road(town, stage):
    draw = random.Random(f"{town} {stage}")
    easy, *others = BLOCKS[town]
    known = [names for first, names in others if first <= stage]
    new = [names for first, names in others if first == stage and stage]
    if stage == 0:
        return EASY
    made, last = [EASY[stage % 3]], None
    while len(made) < length(stage):
        # In the later stages the easy block comes less often.
        if last and last != easy[1] and draw.random() > stage / STAGES * 0.8:
            last = easy[1]
        else:
            choice = [names for names in known if names != last]
            # What is new is met at once, and the newer blocks come more often than the old ones.
            last = new.pop() if new else draw.choices(choice, [1 + known.index(names) for names in choice])[0]
        made += last.split()
    return made


def make():
    lines = ["# A line a stage: speed, how many of a hundred points are filled | the blocks in the first town | in China | in Italy"]
    for stage in range(STAGES):
        speed, filled = curve(stage)
        lines.append(" | ".join([f"{speed} {filled}", *(" ".join(road(town, stage)) for town in BLOCKS)]))
    path = CONTENT / "levels/runner/stages.txt"
    path.parent.mkdir(parents=True, exist_ok=True)
    path.write_text("\n".join(lines) + "\n")
    print("made", path.name, STAGES, "stages")
