"""The effects of the match-three board, written like those in effects.py."""
from studio import low, mix, room
from waves import air, bell, boing, crumbs, notes, pop, swell, thud, tone


def squish(pitch, seed):
    return mix(pop(pitch, pitch * 2.6), 0.5 * air((2200, 900), 1200, 0.12, bell(0.12), seed), (0.04, 0.5 * pop(pitch * 1.5, pitch * 3.4, 0.05)),
            (0.05, 0.25 * crumbs(0.14, 7, 1300, seed)))


def clink(note, seed):
    return mix(notes("celesta", note, tail=0.3), 0.3 * crumbs(0.16, 12, 4200, seed), 0.5 * pop(600, 1500, 0.04))


MATCH3 = {
    "match3_cross": (1, lambda: room(mix(0.5 * tone((300, 500, 1300), 0.3, (1, 0.3), swell(0.3, 0.9)), (0.3, thud(110, 0.25)),
            (0.3, air((3800, 1500, 500), 1500, 0.45, bell(0.45, 0.01, 4))),
                                         (0.3, 0.4 * tone((1900, 900, 400), 0.3, (1, 0.25), bell(0.3)))))),
    "match3_colour": (1, lambda: room(mix(0.7 * notes("celesta", "C5 E5 G5 C6 E6 G6", 0.05), (0.3, thud(90, 0.35)),
            (0.3, 0.6 * notes("glockenspiel", "C7 G6 E6 C6 G6 C7", 0.045)),
                                          (0.3, 0.4 * crumbs(0.4, 30, 2800))), 0.3)),
    "match3_new_bomb": (-2, lambda: mix(tone((200, 520, 440), 0.2, (1, 0.3), swell(0.2, 0.4)), (0.1, 0.6 * notes("marimba", "G4 C5", 0.07, tail=0.3)))),
    "match3_new_cross": (-2, lambda: mix(0.5 * air((900, 4000), 1500, 0.2, swell(0.2, 0.7)), notes("marimba", "C5 E5 G5", 0.06, tail=0.35))),
    "match3_new_colour": (-1, lambda: room(mix(notes("harp", "C5 E5 G5 C6 E6", 0.05), (0.2, 0.5 * notes("glockenspiel", "G6 C7", 0.07))))),
    "match3_back": (-6, lambda: mix(boing(240, 0.22, 14, 0.18), (0.12, boing(180, 0.26, 12, 0.2)))),
    "match3_block": (-3, lambda: mix(thud(210, 0.1), 0.7 * low(crumbs(0.2, 12, 1100), 3500), 0.5 * notes("woodblock", "G4 D4", 0.06, tail=0.1))),
    "match3_leaves": (-6, lambda: mix(air((3000, 1800), 2200, 0.22, bell(0.22, 0.01, 3)), 0.6 * crumbs(0.2, 16, 2000))),
}
for index, (pitch, note) in enumerate(((300, "E6"), (350, "G6"), (410, "C7")), 1):
    MATCH3[f"match3_fruit_crush_{index}"] = (-3, lambda pitch=pitch, index=index: squish(pitch, index))
    MATCH3[f"match3_gems_crush_{index}"] = (-5, lambda note=note, index=index: clink(note, index))
    MATCH3[f"match3_fruit_hit_{index}"] = (-15, lambda pitch=pitch: mix(thud(pitch * 0.7, 0.06), 0.4 * pop(pitch * 1.6, pitch, 0.03)))
    MATCH3[f"match3_gems_hit_{index}"] = (-18, lambda pitch=pitch: mix(tone((pitch * 6, pitch * 6), 0.06, (1, 0.3), bell(0.06)), 0.5 * thud(pitch, 0.04)))
