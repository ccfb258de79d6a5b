#!/usr/bin/python3
"""Draws what lies in a tap game's vessel when a level begins: content/levels/taps.txt, a heap for each level, and boxes.txt.

    art/taptoys/heaps.py                 both
    art/taptoys/heaps.py boxes.txt       one

A heap is coloured in small groups, played to its end, and coloured a little differently, again and again: the more taps pay in it, the
better it is. From level to level fewer groups are whole at the beginning: their parts meet when what lies between them bursts. Every fifth
heap holds a picture in two kinds.
"""
import random
import sys
from concurrent.futures import ProcessPoolExecutor
from pathlib import Path

WIDE, LEVELS = 9, 200
TRIES, STEPS, PLAYS = 8, 100, 6
PROCESSES = 3
FOLDER = Path(__file__).parents[2] / "content/levels"

# Boxes are drawn from this level on, a heap and a pyramid for every two levels.
FIRST_BOXES = 9

# How many toys a group has: as few as pay, so that there are many, or more, where points are dear or players new.
SMALL, LARGE, HUGE = (3, 3, 3, 4), (4, 5, 5, 6), (5, 6, 6, 8)

PICTURES = """
.##.##.
#######
#######
.#####.
..###..
...#...

...#...
..###..
.#####.
#######

#......
##.....
###....
####...
#####..
######.

..####..
.######.
##....##
##....##
.######.
..####..

##...##
##...##
#######
#######
##...##
##...##

.......##
.....####
...####..
.####....
##.......

##..##..
##..##..
##..##..
##..##..
##..##..
##..##..
""".strip().split("\n\n")


def rows_of(level):
    """With eleven the vessel is full to the brim."""
    return 10 if level < 120 else 11


def kinds_of(level):
    return 4 if level < 10 else 5 if level < 50 else 6


def torn_part(level):
    return 0 if level < 10 else level / 200


class Balls:
    """Rows of nine and of eight lie in each other's gaps; x counts halves."""

    def around(self, cell):
        row, x = cell
        return (row, x - 2), (row, x + 2), (row - 1, x - 1), (row - 1, x + 1), (row + 1, x - 1), (row + 1, x + 1)

    def settle(self, heap):
        """Each rests only on two others, or on the ground. The lowest fall first."""
        for cell in sorted(heap):
            kind, (row, x) = heap.pop(cell), cell
            while row:
                left, right = x > 0 and (row - 1, x - 1) not in heap, x < 2 * WIDE - 2 and (row - 1, x + 1) not in heap
                if not left and not right:
                    break
                row, x = row - 1, x - 1 if left and (not right or (row + x) % 4 < 2) else x + 1
            heap[row, x] = kind


class Boxes:
    """They stand in columns, and touch at their corners, too."""

    def around(self, cell):
        row, x = cell
        return [(row + up, x + right) for up in (-1, 0, 1) for right in (-1, 0, 1) if up or right]

    def settle(self, heap):
        for cell in sorted(heap):
            kind, (row, x) = heap.pop(cell), cell
            while row and (row - 1, x) not in heap:
                row -= 1
            heap[row, x] = kind


def groups_of(shape, cells, sizes, torn, chance):
    """Covers the cells with groups that lie close; some are torn."""
    free, groups = set(cells), []
    while free:
        group = [min(free, key=lambda cell: (sum(there in free for there in shape.around(cell)), chance.random()))]
        size = chance.choice((1, 2, 2)) if chance.random() < torn else chance.choice(sizes)
        free.remove(group[0])
        while len(group) < size and (near := {cell for own in group for cell in shape.around(own) if cell in free}):
            group.append(max(near, key=lambda cell: (sum(there in group for there in shape.around(cell)), chance.random())))
            free.remove(group[-1])
        groups.append(group)
    return groups


def colour(shape, group, heap, kinds, chance):
    """Gives a group a kind that none beside it has, if one is left."""
    taken = [heap[there] for cell in group for there in shape.around(cell) if there in heap and there not in group]
    least = min(map(taken.count, kinds))
    heap.update(dict.fromkeys(group, chance.choice([kind for kind in kinds if taken.count(kind) == least])))


def paying(shape, heap):
    return [cell for cell, kind in heap.items() if sum(heap.get(there) == kind for there in shape.around(cell)) >= 2]


def taps_in(shape, heap, seed):
    """How many taps pay until none does any more, for one who takes what he sees."""
    heap, taps, chance = dict(heap), 0, random.Random(seed)
    while pays := paying(shape, heap):
        burst = [chance.choice(sorted(pays))]
        kind = heap[burst[0]]
        for cell in burst:
            burst += [there for there in shape.around(cell) if heap.get(there) == kind and there not in burst]
        for cell in burst:
            del heap[cell]
        shape.settle(heap)
        taps += 1
    return taps


def inside_of(picture, rows):
    picture = picture.split("\n")
    low, left = max(0, (rows - len(picture)) // 2), (WIDE - len(picture[0])) // 2
    return {(low + up, 2 * (left + i) + (low + up) % 2) for up, line in enumerate(reversed(picture)) for i, mark in enumerate(line) if mark == "#"}


def best_of(shape, parts, sizes, torn, chance):
    """Colours parts of a heap, each with kinds of its own, so that as many taps as possible pay."""
    def worth(heap):
        return sum(taps_in(shape, heap, seed) for seed in range(PLAYS))

    def draw():
        groups, heap = [(group, kinds) for part, kinds in parts for group in groups_of(shape, part, sizes, torn, chance)], {}
        for group, kinds in groups:
            colour(shape, group, heap, kinds, chance)
        return worth(heap), groups, heap

    best, groups, heap = max((draw() for _ in range(TRIES)), key=lambda drawn: drawn[0])
    for _ in range(STEPS):
        other = dict(heap)
        for group, kinds in chance.sample(groups, 2):
            colour(shape, group, other, kinds, chance)
        if (now := worth(other)) >= best:
            best, heap = now, other
    return heap


def facts(shape, heap):
    return sum(taps_in(shape, heap, seed) for seed in range(100, 109)) / 9, len(paying(shape, heap)) / len(heap)


def heap_of(level):
    shape, chance = Balls(), random.Random(level)
    rows, kinds = rows_of(level), kinds_of(level)
    cells = {(row, 2 * i + row % 2) for row in range(rows) for i in range(WIDE - row % 2)}
    inside = cells & inside_of(PICTURES[level // 5 % len(PICTURES)], rows) if level % 5 == 0 and level >= 10 else set()
    parts = [(part, kinds_in) for part, kinds_in in ((inside, range(2)), (cells - inside, range(1 if inside else 0, kinds))) if part]
    heap = best_of(shape, parts, LARGE if level < 10 else SMALL, torn_part(level), chance)
    text = ["".join(str(heap[row, 2 * i + row % 2]) for i in range(WIDE - row % 2)) for row in reversed(range(rows))]
    return "\n".join(text), *facts(shape, heap)


def boxes_of(number):
    """For odd levels a heap with room for the bomb, for even ones a pyramid."""
    shape, chance, level = Boxes(), random.Random(number), FIRST_BOXES + number
    is_odd = number % 2 == 0
    rows = [8] * 6 if is_odd else [8] * 5 + [6, 4]  # lower than the rim: a present pours out two rows more
    cells = {(row, x) for row, wide in enumerate(rows) for x in range(4 - wide // 2, 4 + wide // 2)} - ({(3, 3), (3, 4)} if is_odd else set())
    # From 61 on a level lasts a minute, and from 120 on much falls by itself.
    sizes, torn = (SMALL, 0) if level <= 60 else (HUGE, level / 400) if level < 120 else (LARGE, 0.25 + level / 400)
    heap = best_of(shape, [(cells, "pbgyov"[:kinds_of(level)])], sizes, torn, chance)
    return "\n".join("".join(heap.get((row, x), " ") for x in range(8)).strip() for row in reversed(range(len(rows)))), *facts(shape, heap)


def write(name, made, count):
    with ProcessPoolExecutor(PROCESSES) as pool:
        heaps = list(pool.map(made, range(count), chunksize=5))
    (FOLDER / name).write_text("\n\n".join(text for text, _, _ in heaps) + "\n")
    for first in range(0, count, 10):
        ten = heaps[first:first + 10]
        print(f"{name} {first}: {sum(taps for _, taps, _ in ten) / len(ten):.1f} taps, {sum(part for _, _, part in ten) / len(ten):.0%} pay at once")


if __name__ == "__main__":
    for name, made, count in ("taps.txt", heap_of, LEVELS), ("boxes.txt", boxes_of, LEVELS - FIRST_BOXES + 1):
        if name in (sys.argv[1:] or name):
            write(name, made, count)
