"""The colour-block puzzle: each kind of block lands and goes with a sound of its own. The colours are wooden notes that go well together."""
from studio import low, mix, room
from waves import air, bell, crumbs, notes, pop, swell, thud, tone

COLOURS = {"blue": "C5", "green": "D5", "lblue": "E5", "magenta": "G5", "orange": "A5", "red": "C6", "yellow": "D6"}


def wood(note):
    return mix(notes("marimba", note, 0.12, 0.25, 0.35), 0.45 * thud(240, 0.06), 0.2 * notes("woodblock", note, tail=0.05))


BLOCKS = {f"colourblocks_{name}": (-6, lambda note=note: wood(note)) for name, note in COLOURS.items()}
BLOCKS |= {
    "colourblocks_tnt": (1, lambda: room(mix(thud(80, 0.4), low(air((1800, 300), 1400, 0.45, bell(0.45, 0.004, 5)), 2200), 0.4 * pop(180, 420, 0.09)))),
    "colourblocks_tnt_timer": (1, lambda: room(mix(thud(96, 0.35), low(air((2200, 400), 1400, 0.4, bell(0.4, 0.004, 5)), 2600),
                                                  0.4 * notes("woodblock", "C5", tail=0.1)))),
    "colourblocks_brick": (-3, lambda: mix(thud(140, 0.14), 0.6 * low(crumbs(0.22, 14, 800), 2600), 0.5 * notes("woodblock", "C4", tail=0.1))),
    "colourblocks_electric": (-3, lambda: mix(0.7 * tone((1700, 600, 1900, 300), 0.28, (1, 0.35, 0.2), swell(0.28, 0.2)),
                                           0.5 * crumbs(0.3, 26, 2600), 0.4 * notes("vibraphone", "E5 B5", 0.05))),
    "colourblocks_ice": (-3, lambda: room(mix(notes("celesta", "G6 C7 E6", 0.045, 0.3, 0.4), 0.5 * crumbs(0.3, 22, 4300)), 0.3)),
    "colourblocks_random_colour": (-4, lambda: mix(notes("celesta", "C5 D5 E5 G5 A5 C6 D6", 0.04, 0.2, 0.3), 0.5 * notes("marimba", "C5 E5 G5 C6", 0.07))),
    "colourblocks_obstacle": (-8, lambda: mix(thud(110, 0.12), 0.3 * notes("woodblock", "C4", tail=0.05))),
}

# What is done with the falling piece: it slides, drops, turns, and its three colours change places.
BLOCKS |= {
    "colourblocks_left": (-5, lambda: mix(0.5 * air((1500, 800), 900, 0.07, swell(0.07, 0.3)), 0.7 * notes("kalimba", "E4", tail=0.12), 0.4 * notes("woodblock", "E4", tail=0.05))),
    "colourblocks_right": (-5, lambda: mix(0.5 * air((800, 1500), 900, 0.07, swell(0.07, 0.3)), 0.7 * notes("kalimba", "G4", tail=0.12), 0.4 * notes("woodblock", "G4", tail=0.05))),
    "colourblocks_down": (-6, lambda: mix(tone((760, 330), 0.1, (1, 0.25), bell(0.1, 0.004, 3)), 0.3 * air((1800, 700), 900, 0.1, swell(0.1, 0.3)))),
    "colourblocks_turn": (-4, lambda: mix(0.6 * tone((380, 900, 620), 0.14, (1, 0.2), swell(0.14, 0.35)), (0.02, 0.6 * notes("kalimba", "C5 G5", 0.06, tail=0.15)))),
    "colourblocks_colours": (-4, lambda: mix(notes("kalimba", "G5 C5 E5", 0.045, tail=0.18), 0.5 * notes("xylophone", "G5 C5 E5", 0.045, tail=0.1))),
    "colourblocks_drop": (-2, lambda: mix(thud(98, 0.22, 500), 0.5 * notes("marimba", "C3", tail=0.2), 0.4 * notes("woodblock", "C4", tail=0.08), (0.05, 0.2 * crumbs(0.12, 8, 900)))),
}
