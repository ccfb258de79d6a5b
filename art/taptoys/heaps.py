#!/usr/bin/python3
"""Draws what lies in the crate of the box game when a level begins: content/levels/boxes.txt, a heap and a pyramid for every two levels.

A heap is coloured in small groups, played to its end, and coloured a little differently, again and again: the more taps pay in it, the
better it is. From level to level fewer groups are whole at the beginning: their parts meet when what lies between them bursts. The heaps
of the other tap games come from `stage -- --heaps`.
"""
import random
from concurrent.futures import ProcessPoolExecutor
from pathlib import Path

FIRST, LAST = 9, 200  # levels
TRIES, STEPS, PLAYS = 8, 100, 6
PROCESSES = 3
FILE = Path(__file__).parents[2] / "content/levels/boxes.txt"

# How many boxes a group has: as few as pay, so that there are many, or more, where points are dear.
SMALL, LARGE, HUGE = (3, 3, 3, 4), (4, 5, 5, 6), (5, 6, 6, 8)


def around(cell):
    """Boxes touch at their corners, too."""
    row, x = cell
    return [(row + up, x + right) for up in (-1, 0, 1) for right in (-1, 0, 1) if up or right]


def settle(heap):
    """The lowest fall first."""
    for cell in sorted(heap):
        kind, (row, x) = heap.pop(cell), cell
        while row and (row - 1, x) not in heap:
            row -= 1
        heap[row, x] = kind


def groups_of(cells, sizes, torn, chance):
    """Covers the cells with groups that lie close; some are torn."""
    free, groups = set(cells), []
    while free:
        group = [min(free, key=lambda cell: (sum(there in free for there in around(cell)), chance.random()))]
        size = chance.choice((1, 2, 2)) if chance.random() < torn else chance.choice(sizes)
        free.remove(group[0])
        while len(group) < size and (near := {cell for own in group for cell in around(own) if cell in free}):
            group.append(max(near, key=lambda cell: (sum(there in group for there in around(cell)), chance.random())))
            free.remove(group[-1])
        groups.append(group)
    return groups


def colour(group, heap, kinds, chance):
    """Gives a group a kind that none beside it has, if one is left."""
    taken = [heap[there] for cell in group for there in around(cell) if there in heap and there not in group]
    least = min(map(taken.count, kinds))
    heap.update(dict.fromkeys(group, chance.choice([kind for kind in kinds if taken.count(kind) == least])))


def paying(heap):
    return [cell for cell, kind in heap.items() if sum(heap.get(there) == kind for there in around(cell)) >= 2]


def taps_in(heap, seed):
    """How many taps pay until none does any more, for one who takes what he sees."""
    heap, taps, chance = dict(heap), 0, random.Random(seed)
    while pays := paying(heap):
        burst = [chance.choice(sorted(pays))]
        kind = heap[burst[0]]
        for cell in burst:
            burst += [there for there in around(cell) if heap.get(there) == kind and there not in burst]
        for cell in burst:
            del heap[cell]
        settle(heap)
        taps += 1
    return taps


def best_of(cells, kinds, sizes, torn, chance):
    """Colours a heap so that as many taps as possible pay."""
    def worth(heap):
        return sum(taps_in(heap, seed) for seed in range(PLAYS))

    def draw():
        groups, heap = groups_of(cells, sizes, torn, chance), {}
        for group in groups:
            colour(group, heap, kinds, chance)
        return worth(heap), groups, heap

    best, groups, heap = max((draw() for _ in range(TRIES)), key=lambda drawn: drawn[0])
    for _ in range(STEPS):
        other = dict(heap)
        for group in chance.sample(groups, 2):
            colour(group, other, kinds, chance)
        if (now := worth(other)) >= best:
            best, heap = now, other
    return heap


def heap_of(level):
    """For odd levels a heap with room for the bomb, for even ones a pyramid."""
    chance, is_odd = random.Random(level - FIRST), level % 2 == 1
    rows = [8] * 6 if is_odd else [8] * 5 + [6, 4]  # lower than the rim: a present pours out two rows more
    cells = {(row, x) for row, wide in enumerate(rows) for x in range(4 - wide // 2, 4 + wide // 2)} - ({(3, 3), (3, 4)} if is_odd else set())
    kinds = "pbgyov"[:4 if level < 10 else 5 if level < 50 else 6]
    # From 61 on a level lasts a minute, and from 120 on much falls by itself.
    sizes, torn = (SMALL, 0) if level <= 60 else (HUGE, level / 400) if level < 120 else (LARGE, 0.25 + level / 400)
    heap = best_of(cells, kinds, sizes, torn, chance)
    text = "\n".join("".join(heap.get((row, x), " ") for x in range(8)).strip() for row in reversed(range(len(rows))))
    return text, sum(taps_in(heap, seed) for seed in range(100, 109)) / 9, len(paying(heap)) / len(heap)


if __name__ == "__main__":
    with ProcessPoolExecutor(PROCESSES) as pool:
        heaps = list(pool.map(heap_of, range(FIRST, LAST + 1), chunksize=5))
    FILE.write_text("\n\n".join(text for text, _, _ in heaps) + "\n")
    for first in range(0, len(heaps), 10):
        ten = heaps[first:first + 10]
        print(f"{FIRST + first}: {sum(taps for _, taps, _ in ten) / len(ten):.1f} taps, {sum(part for _, _, part in ten) / len(ten):.0%} pay at once")
