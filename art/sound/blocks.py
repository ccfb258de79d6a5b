"""The colour-block puzzle: each kind of block lands and goes with a sound of its own. The colours are the bars of a toy xylophone, high above the tune."""
from speech import sing
from studio import low, mix, room
from waves import air, bell, boing, crumbs, notes, pitch, pop, swell, thud, tone

COLOURS = {"blue": "C6", "green": "D6", "lblue": "E6", "magenta": "G6", "orange": "A6", "red": "C7", "yellow": "D7"}


def bar(note):
    overtone = 3 * 440 * 2 ** ((pitch(note) - 69) / 12)
    return mix(notes("marimba", note, 0.12, 0.25, 0.3), 0.1 * tone((overtone,), 0.12), 0.3 * notes("woodblock", "C6", tail=0.04), 0.3 * thud(260, 0.05))


def giggle(words, tune):
    voice = sing(words, tune, 430, 1.5)
    return voice * 0.25 / voice.std()


def hiss(seconds):
    return air((3000, 4600, 4000), 2600, seconds, swell(seconds, 0.3))


BLOCKS = {f"colourblocks_{name}": (-5, lambda note=note: bar(note)) for name, note in COLOURS.items()}

# Special blocks, as they land and as they begin to go.
BLOCKS |= {
    "colourblocks_tnt": (-3, lambda: mix(notes("woodblock", "C5", tail=0.08), 0.5 * thud(130, 0.12), (0.03, 0.5 * hiss(0.35)), (0.05, 0.3 * crumbs(0.3, 22, 2600)))),
    "colourblocks_tnt_timer": (-3, lambda: mix(notes("woodblock", "C6 G5 C6 G5", 0.085, tail=0.08), 0.4 * thud(130, 0.12), (0.03, 0.25 * hiss(0.35)))),
    "colourblocks_brick": (-3, lambda: mix(thud(130, 0.16), 0.8 * notes("woodblock", "G3 C4", 0.07, tail=0.1), 0.4 * low(crumbs(0.12, 8, 800), 2600))),
    "colourblocks_electric": (-4, lambda: mix(0.7 * tone((700, 1500, 900, 1900, 1200, 2300), 0.3, (1, 0.5, 0.35, 0.2), swell(0.3, 0.6)), 0.5 * crumbs(0.3, 30, 2600))),
    "colourblocks_ice": (-4, lambda: room(mix(notes("celesta", "G6 C7 E7", 0.045, 0.3, 0.3), 0.3 * crumbs(0.2, 10, 4300)), 0.3)),
    "colourblocks_random_colour": (-4, lambda: mix(notes("celesta", "C6 D6 E6 G6 A6 C7 D7", 0.04, 0.2, 0.3), 0.5 * notes("marimba", "C5 E5 G5 C6", 0.07))),
    "colourblocks_obstacle": (-8, lambda: mix(thud(110, 0.12), 0.3 * notes("woodblock", "C4", tail=0.05))),
    # The heap comes near the gate; a piece finds it taken.
    "colourblocks_worry": (-5, lambda: mix(giggle("{ah, ow}!", "8*0.8 3>1*1.1"), 0.25 * notes("marimba", "E5 C5", 0.2, 0.2, 0.3))),
    "colourblocks_bump": (0, lambda: mix(thud(130, 0.2), 0.5 * boing(190, 0.5, 12, 0.3), (0.06, 0.8 * giggle("{aw}!", "12>5*0.8")),
                                         (0.24, 0.5 * thud(150, 0.14)), (0.48, 0.25 * thud(170, 0.1)))),
}

# A run is found; then its blocks burst one after the other. Both climb the scale.
BLOCKS |= {
    "colourblocks_run": (1, lambda: room(mix(low(notes("glockenspiel", "C5 G5 C6", 0.065, 0.35, 0.5), 8000), 0.9 * notes("marimba", "C5 G5 C6", 0.065, 0.3, 0.4),
                                             0.5 * notes("harp", "C5 G5 C6", 0.065, 0.3, 0.4)), 0.2)),
    "colourblocks_pop": (-2, lambda: mix(pop(420, 1250, 0.06), (0.03, 0.35 * notes("celesta", "C6", tail=0.18)))),
    "colourblocks_boom": (2, lambda: room(mix(thud(78, 0.45, 400), low(air((2200, 300), 1400, 0.45, bell(0.45, 0.004, 5)), 2600), (0.02, 0.5 * pop(200, 520, 0.1)),
                                              (0.1, 0.25 * crumbs(0.35, 14, 900))))),
    "colourblocks_crumble": (-1, lambda: mix(thud(110, 0.2), 0.8 * low(crumbs(0.35, 22, 900), 3200), 0.5 * notes("woodblock", "E4 C4 G3", 0.07, tail=0.12))),
    "colourblocks_thunder": (0, lambda: room(mix(tone((2600, 900, 1500, 420), 0.25, (1, 0.4, 0.3, 0.15), bell(0.25, 0.003, 3)), 0.6 * crumbs(0.3, 34, 2400), (0.04, 0.7 * thud(90, 0.3))))),
    "colourblocks_shatter": (-1, lambda: room(mix(0.8 * crumbs(0.35, 34, 4000), notes("celesta", "E7 C7 G6 E6 C6", 0.04, 0.2, 0.3), 0.4 * thud(300, 0.08)), 0.25)),
    "colourblocks_giggle_1": (-5, lambda: giggle("{hh iy, hh iy}!", "4*0.7 9*0.8")),
    "colourblocks_giggle_2": (-5, lambda: giggle("{hh iy, hh iy, hh iy}!", "9*0.6 7*0.6 12*0.8")),
}

# What is done with the falling piece: it goes over the columns, drops, turns, and its three colours change places.
BLOCKS |= {
    "colourblocks_bar": (-5, lambda: mix(notes("kalimba", "C5", tail=0.25), 0.5 * notes("marimba", "C5", tail=0.2), 0.3 * notes("woodblock", "C6", tail=0.04))),
    "colourblocks_down": (-6, lambda: mix(tone((1100, 480), 0.1, (1, 0.25), bell(0.1, 0.004, 3)), 0.3 * air((1800, 700), 900, 0.1, swell(0.1, 0.3)))),
    "colourblocks_turn": (-5, lambda: mix(0.6 * tone((600, 1500, 1000), 0.14, (1, 0.2), swell(0.14, 0.35)), (0.02, 0.6 * notes("kalimba", "C6 G6", 0.06, tail=0.15)))),
    "colourblocks_colours": (-5, lambda: mix(notes("kalimba", "G6 C6 E6", 0.045, tail=0.18), 0.5 * notes("xylophone", "G6 C6 E6", 0.045, tail=0.1))),
    "colourblocks_drop": (-5, lambda: mix(thud(98, 0.2, 500), 0.5 * notes("marimba", "C3", tail=0.2), 0.6 * notes("woodblock", "C5", tail=0.08))),
}
