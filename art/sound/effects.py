"""The shared effects: name, loudness in dB beside an ordinary one, and how it is made (see waves.py)."""
import numpy as np

from blocks import BLOCKS
from lines import shiver
from speech import sing
from endless import ENDLESS
from match3 import MATCH3
from karts import KARTS
from playground import PLAYGROUND
from rides import RIDES
from runner import RUNNER
from shooter import SHOOTER
from squirrel import SQUIRREL
from studio import high, low, mix, room
from waves import again, air, bell, boing, crumbs, drum, notes, path, pop, swell, thud, tone

SCALE = "C D E F G A B".split()
LADDER = "C D E G A".split()  # every two of these sound well together


def step(scale, index, octave):
    return scale[index % len(scale)] + str(octave + index // len(scale))


def toy_piano(note, tail=0.9):
    return mix(0.8 * notes("celesta", note, 0.3, 0.5, tail), high(notes("piano", note, 0.3, 0.25, tail), 500), 0.05 * air(3500, 2500, 0.012))


def chime(tune, gap=0.07, length=0.4, tail=0.5):
    """A glockenspiel with a soft hat on."""
    return mix(low(notes("glockenspiel", tune, gap, length, tail), 7000), 0.6 * notes("celesta", tune, gap, length, tail))


def animal(words, tune, pitch, throat):
    """A throat above 1 is smaller than ours, below 1 bigger."""
    voice = sing(words, tune, pitch, throat)
    return voice * 0.25 / voice.std()


def prompt(voice):
    """A tapped animal answers at once: without the breath before its voice."""
    return voice[np.flatnonzero(np.abs(voice) > 0.09 * np.abs(voice).max())[0]:]


def crowd(*voices):
    """Many small voices, none quite like the other."""
    return mix(*((0.045 * index, sing(words, tune, 300 + 37 * index, 1.2 + 0.04 * index)) for index, (words, tune) in enumerate(voices)))


def squeak(*pitches, seconds=0.16):
    """A rubber duck."""
    return tone(pitches, seconds, (1, 0.5, 0.35, 0.2, 0.12), swell(seconds, 0.3)) + 0.12 * air([2 * pitch for pitch in pitches], 900, seconds, swell(seconds, 0.3))


def motor(pitch, seconds=1.0):
    """A toy engine that runs on without a seam: whole turns only."""
    wave = sum(strength * tone(pitch * part, seconds, shape=1) for part, strength in ((1, 1), (2, 0.6), (3, 0.35), (4, 0.2), (6, 0.1), (8, 0.04)))
    return wave * (1 + 0.35 * tone(pitch / 4, seconds, shape=1))


def endless(sound, overlap=0.5):
    """The end flows into the start."""
    count = round(overlap * 48000)
    ramp = path((0, 1), overlap) ** 0.5
    result = sound[count:].copy()
    result[-count:] = result[-count:] * ramp[::-1] + sound[:count] * ramp
    return result


EFFECTS = {
    # Fingers and buttons.
    "tap": (-4, lambda: mix(pop(520, 780, 0.05), 0.4 * notes("marimba", "G5", tail=0.12), 0.25 * notes("woodblock", "C5", tail=0.05))),
    "tap_soft": (-9, lambda: low(pop(380, 520, 0.05), 1800)),
    "tap_high": (-5, lambda: mix(pop(800, 1200, 0.045), 0.4 * notes("marimba", "E6", tail=0.15))),
    "press": (-7, lambda: pop(620, 400, 0.05)),
    "release": (-7, lambda: pop(430, 760, 0.05)),
    "ui_on": (-5, lambda: notes("marimba", "G4 C5 E5", 0.06, tail=0.35)),
    "ui_off": (-6, lambda: notes("marimba", "E5 C5 G4", 0.06, tail=0.35)),
    "page": (-6, lambda: mix(air((900, 3200, 1600), 1500, 0.2, swell(0.2, 0.35)), (0.15, 0.4 * thud(240, 0.08)))),
    "lock": (-5, lambda: mix(thud(300, 0.08), (0.07, 0.6 * crumbs(0.04, 4, 1800)), (0.13, thud(220, 0.1)))),
    "unlock": (0, lambda: room(mix(crumbs(0.05, 5, 2200), (0.08, pop(300, 700)), (0.14, notes("glockenspiel", "C5 E5 G5 C6", 0.07))))),
    "wheel_tick": (-9, lambda: mix(0.6 * tone((1500, 900), 0.025), air(2600, 1800, 0.012))),
    "count_tick": (-4, lambda: notes("woodblock", "C5", tail=0.2)),
    "count_go": (0, lambda: room(notes("marimba", "C5+G5+C6", 0.1, 0.4))),
    "timer_low": (-4, lambda: again(notes("marimba", "A5 E5", 0.12, tail=0.25), 2, 0.3)),
    "camera": (-5, lambda: mix(crumbs(0.02, 4, 2600), (0.07, crumbs(0.03, 5, 1900)), (0.08, 0.5 * thud(260, 0.06)))),

    # Air and movement.
    "whoosh_1": (-4, lambda: air((400, 1500, 600), 700, 0.35, swell(0.35))),
    "whoosh_2": (-4, lambda: air((700, 2400, 900), 1100, 0.26, swell(0.26))),
    "whoosh_3": (-4, lambda: air((300, 900, 2200), 800, 0.45, swell(0.45, 0.65))),
    "swish": (-7, lambda: air((1500, 4200, 2600), 1800, 0.16, swell(0.16))),
    "slide": (-6, lambda: mix(air((700, 1100, 900), 400, 0.24, swell(0.24, 0.3)), 0.3 * tone((240, 330), 0.24, (1, 0.3), swell(0.24)))),
    "jump": (-4, lambda: tone((300, 520, 860), 0.18, (1, 0.25, 0.1), swell(0.18, 0.25))),
    "land": (-4, lambda: thud(130, 0.18)),
    "step_1": (-10, lambda: thud(190, 0.08, 900)),
    "step_2": (-10, lambda: thud(160, 0.08, 800)),
    "skid": (-6, lambda: again(squeak(1150, 980, 1050, seconds=0.3), 1, 0.1)),
    "rocket": (-2, lambda: mix(air((250, 500, 1400), 700, 1.0, swell(1.0, 0.6)), 0.4 * tone((150, 300, 900), 1.0, (1, 0.4, 0.2), swell(1.0, 0.6)))),
    "motor_loop": (-8, lambda: motor(72)),
    "motor_fast_loop": (-8, lambda: motor(112)),
    "wind_loop": (-10, lambda: endless(air((420, 640, 380, 700, 480, 420), 380, 4.5, 1))),
    "water_loop": (-10, lambda: endless(mix(air((500, 700, 550, 500), 700, 4.5, 1), 0.8 * crumbs(4.4, 150, 800, 3)))),

    # Pops, drops and things that bounce.
    "pop_1": (-2, lambda: pop(320, 900)),
    "pop_2": (-2, lambda: pop(380, 1060)),
    "pop_3": (-2, lambda: pop(450, 1250)),
    "pop_4": (-2, lambda: pop(520, 1480)),
    "pop_5": (-2, lambda: pop(600, 1700)),
    "pop_small": (-7, lambda: pop(900, 1900, 0.04)),
    "bubble": (-4, lambda: mix(tone((380, 480, 1050), 0.12, shape=swell(0.12, 0.6)), (0.09, 0.6 * tone((700, 1500), 0.07, shape=swell(0.07))))),
    "spawn": (-4, lambda: mix(tone((260, 700, 620), 0.2, (1, 0.2), swell(0.2, 0.3)), (0.12, 0.4 * notes("glockenspiel", "G5", tail=0.4)))),
    "drop": (-4, lambda: mix(tone((1100, 500, 380), 0.14, shape=swell(0.14, 0.3)), (0.13, 0.8 * thud(170, 0.12)))),
    "bounce": (-3, lambda: mix(thud(200, 0.1), tone((260, 480), 0.14, (1, 0.3), bell(0.14)))),
    "ball": (-3, lambda: mix(thud(150, 0.14), 0.4 * tone((620, 560), 0.12, (1, 0.3)))),
    "spring": (-3, lambda: boing(260, 0.6, 18, 0.3)),
    "bounce_pillow": (-2, lambda: mix(thud(150, 0.12), 0.5 * air(900, 500, 0.16), 0.5 * tone((300, 620), 0.12, (1, 0.3), bell(0.12)))),
    "bounce_hard": (0, lambda: mix(thud(95, 0.22, 500), 0.7 * air(1100, 350, 0.25), (0.02, 0.6 * tone((240, 700), 0.2, (1, 0.3), bell(0.2))))),
    "bounce_pot": (-2, lambda: mix(tone((880,), 0.4, (1, 0.6, 0.5, 0.4, 0.3), bell(0.4, 0.002, 7)), 0.5 * tone((1370,), 0.4, shape=bell(0.4, 0.002, 9)), 0.5 * thud(300, 0.08))),
    "thud_soft": (-4, lambda: thud(95, 0.25, 350)),
    "hit_soft": (-3, lambda: mix(thud(180, 0.12, 900), 0.4 * pop(500, 300, 0.05))),
    "crash_soft": (0, lambda: room(mix(thud(120, 0.3), (0.03, 0.6 * crumbs(0.35, 14, 900)), (0.12, 0.5 * notes("woodblock", "C4 G3", 0.09, tail=0.2))))),
    "kick": (-2, lambda: mix(thud(140, 0.16, 700), 0.5 * air(1800, 1500, 0.03))),
    "net": (-6, lambda: air((2600, 1700, 1200), 1500, 0.28, swell(0.28, 0.2))),
    "splash": (-2, lambda: mix(air((900, 2400, 1300), 1800, 0.5, bell(0.5, 0.02, 5)), 0.4 * thud(180, 0.15), (0.12, 0.5 * crumbs(0.45, 16, 1100)))),
    "munch": (-4, lambda: again(mix(low(crumbs(0.09, 18, 1300), 3500), 0.5 * thud(260, 0.07)), 3, 0.17, 0.9)),
    "squeak_1": (-5, lambda: squeak(900, 1250, 1000)),
    "squeak_2": (-5, lambda: mix(squeak(800, 1150, seconds=0.1), (0.13, squeak(1100, 820, seconds=0.14)))),
    "squeak_3": (-5, lambda: squeak(1000, 1500, 1350, 1600, seconds=0.24)),
    "giggle_toy": (-3, lambda: again(squeak(1000, 1350, 1050, seconds=0.09), 5, 0.12, 0.92, 0.95)),

    # Fire and magic, for the small and the brave.
    "fuse": (-8, lambda: mix(air((4200, 5200, 4600), 3000, 1.2, path((0.5, 0.8, 0.6, 1, 0), 1.2)), 0.5 * crumbs(1.1, 60, 2600))),
    "explosion_soft": (-3, lambda: room(mix(thud(70, 0.6, 260), 0.9 * low(air((900, 300, 150), 700, 0.7, bell(0.7, 0.004, 5)), 1500), (0.05, 0.4 * pop(300, 700)), (0.16, 0.3 * crumbs(0.4, 12, 700))))),
    "zap_soft": (-4, lambda: tone((1500, 700, 1100, 380), 0.22, (1, 0.3, 0.2), bell(0.22, 0.004, 3))),
    "laser": (-6, lambda: tone((1900, 900, 520), 0.16, (1, 0.25, 0.1), bell(0.16, 0.003, 3))),
    "magic": (0, lambda: room(mix(0.8 * notes("celesta", "C5 E5 G5 B5 D6 G6", 0.055), (0.1, 0.35 * notes("glockenspiel", "C6 G6 E6 C7", 0.07)), 0.15 * air((1500, 6000), 2500, 0.6, swell(0.6))), 0.3)),
    "coin": (-3, lambda: chime("B5 E6")),
    "gem": (-3, lambda: notes("celesta", "E6 B6", 0.06, 0.4, 0.5)),
    "key": (-2, lambda: room(mix(crumbs(0.15, 9, 3200), (0.1, notes("glockenspiel", "G5 D6 G6", 0.07))))),

    # Winning, and not quite.
    "star_1": (0, lambda: room(chime("C5 G5"))),
    "star_2": (0, lambda: room(chime("E5 B5"))),
    "star_3": (1, lambda: room(mix(chime("G5 D6 G6"), (0.14, 0.4 * notes("celesta", "B5+D6", 0.3))))),
    "star_sparkle": (-5, lambda: room(notes("celesta", "G6 D7 B6 E7", 0.05, 0.2), 0.3)),
    "level_start": (0, lambda: room(mix(notes("marimba", "G4 C5 E5 . G5", 0.11, 0.2), (0.44, 0.5 * notes("glockenspiel", "G5+C6", 0.3))))),
    "win": (1, lambda: room(mix(notes("marimba", "C5 E5 G5 . E5 G5+C6", 0.11, 0.25), 0.5 * notes("pizzicato", "C4 . G4 . . C4+E4+G4", 0.11), (0.55, 0.5 * notes("glockenspiel", "C6+E6", 0.3))))),
    "win_big": (3, lambda: room(mix(
        notes("marimba", "G4 C5 E5 G5 . E5 G5 . A5 B5 C6", 0.11, 0.3, 1), 0.6 * notes("brass", "C4+E4+G4 . . . . . . . F4+A4+C5 G4+B4+D5 C5+E5+G5+C6", 0.11, 0.12, 0.7),
        0.8 * notes("pizzicato", "C3 . G3 . C3 . G3 . F3 G3 C3", 0.11), (1.1, 0.6 * notes("glockenspiel", "C6 E6 G6 C7", 0.08)), (1.1, 0.15 * air((5000, 7500), 4000, 0.9, bell(0.9)))))),
    "record": (2, lambda: room(mix(notes("brass", "G4 G4 C5+E5 . G4+C5 C5+E5+G5", 0.12, 0.2, 0.7), notes("glockenspiel", "G5 G5 C6 . G5 C6+E6", 0.12, 0.3)))),
    "fail_soft": (-2, lambda: room(mix(notes("clarinet", "E4 Eb4 D4", 0.2, 0.18, 0.2, 0.7), (0.6, tone((290, 260, 150), 0.5, (1, 0.4, 0.25, 0.1), swell(0.5, 0.3)))))),
    "wrong": (-3, lambda: mix(boing(170, 0.42, 11, 0.22), 0.6 * notes("woodblock", "G4 D4", 0.1, tail=0.15))),
    "party": (1, lambda: room(mix(
        notes("xylophone", "C5 C5 E5 G5 . E5 G5", 0.11, 0.12), 0.6 * notes("tuba", "C3 . G2 . C3 . C3", 0.11, 0.1), 0.5 * notes("accordion", ". E4+G4 . E4+G4 . E4+G4 E4+G4+C5", 0.11, 0.1), (0.66, pop(400, 1200))))),
    "party_big": (3, lambda: room(mix(
        notes("xylophone", "G4 G4 C5 C5 E5 E5 G5 . A5 F5 D5 B5 C6 . C6", 0.11, 0.12), 0.7 * notes("tuba", "C3 . G2 . C3 . G2 . F2 . G2 . C3 . C3", 0.11, 0.1),
        0.5 * notes("accordion", ". E4+G4 . E4+G4 . E4+G4 . E4+G4 . A4+C5 . B4+D5 E4+G4+C5 . E4+G4+C5", 0.11, 0.1),
        (1.54, 0.5 * notes("glockenspiel", "C6 E6 G6 C7", 0.07)), *((1.5 + 0.13 * index, 0.5 * pop(300 + 90 * index, 1100 + 150 * index)) for index in range(5))))),
    "cheer": (2, lambda: room(mix(
        2 * crowd(("{y ey}!", "4>9>7*3"), ("Hooray!", "4 9>7*2.4"), ("{y ey}!", "2>11>9*3"), ("{w uw}!", "4>12>9*3.5"), ("{y ih, p iy}!", "5 11>9*2.5"), ("{y ey}!", "0>7>5*3")),
        *((0.3 + 0.083 * index, 0.12 * drum(39, tail=0.1)) for index in range(14))))),
    "clap": (-3, lambda: room(again(mix(drum(39, tail=0.15), (0.006, 0.6 * air(1500, 1500, 0.05))), 3, 0.24))),

    # Doors and other things.
    "door_close": (0, lambda: room(mix(0.4 * air((500, 300), 300, 0.14, swell(0.14, 0.8)), (0.12, thud(85, 0.35, 400)), (0.13, 0.3 * notes("woodblock", "C3", tail=0.2))), 0.25)),
    "door_open": (-2, lambda: room(mix(0.6 * thud(150, 0.12), (0.04, air((350, 900, 1500), 600, 0.4, swell(0.4))), (0.2, 0.4 * notes("marimba", "C5 G5", 0.08))))),
    "doorbell": (0, lambda: room(notes("vibraphone", "E5 C5", 0.35, 0.6, 0.8))),
    "horn": (-2, lambda: again(mix(notes("harmonica", "F4+A4", 0.14, tail=0.08), 0.4 * notes("trumpet", "F4+A4", 0.14, tail=0.08)), 2, 0.19)),
    "whistle": (-4, lambda: mix(drum(72, tail=0.5), 0.15 * air((2300, 2500), 900, 0.45, swell(0.45, 0.3)))),
    "dog": (-1, lambda: again(prompt(animal("{w ah}!", "0>8>0*0.9", 260, 1.1)), 2, 0.36)),
    "cat": (-2, lambda: prompt(animal("{m iy, aw}.", "2>7 7>0*1.8", 420, 1.45))),
    "cow": (-1, lambda: animal("{m uw}.", "0>3>-2*3.5", 125, 0.8)),
    "duck": (-2, lambda: again(animal("{w ae k}!", "4>2*0.9", 300, 1.5), 2, 0.3)),
    "sheep": (-2, lambda: shiver(prompt(animal("{b ae}!", "2>0*3.5", 300, 1.15)), 11, 0.6)),
    "frog": (-2, lambda: shiver(animal("{r ih, b ih t}!", "0 5", 170, 1.0), 38, 0.7)),
    "bird": (-4, lambda: mix(*((start, tone((2600, 3600, 3100), 0.09, (1, 0.1), swell(0.09))) for start in (0, 0.13, 0.26)), (0.42, tone((3300, 2700, 3500, 2900), 0.22, (1, 0.1), swell(0.22))))),
    "monster": (0, lambda: room(shiver(prompt(animal("{r ao, aa r}!", "0>4 4>-5*2.5", 105, 0.75)), 24, 0.5))),
}

# Pairs, the sliding puzzle, find the face and the painting page.
EFFECTS |= {
    "menu_select": (-6, lambda: mix(pop(430, 820, 0.05), 0.4 * notes("kalimba", "C6", tail=0.15))),
    "menu_cancel": (-8, lambda: mix(pop(560, 330, 0.07), 0.3 * notes("kalimba", "G4", tail=0.15))),
    "inapp_memory_flip": (-9, lambda: mix(air((1200, 3400), 1500, 0.07, swell(0.07, 0.6)), (0.05, 0.6 * pop(500, 760, 0.03)))),
    "inapp_memory_flipback": (-9, lambda: mix(air((2600, 900), 1200, 0.16, swell(0.16)), (0.15, 0.5 * thud(230, 0.08)))),
    "inapp_memory_correct": (-3, lambda: chime("E5 G5 C6", 0.06, 0.25, 0.3)),
    "inapp_memory_won": (-1, lambda: room(mix(notes("kalimba", "C5 E5 G5 C6 . G5 C6+E6", 0.08, 0.25), (0.48, 0.4 * notes("glockenspiel", "G6", 0.3))))),
    "hand_slap_belly": (-5, lambda: mix(thud(210, 0.09, 1100), 0.45 * air(1500, 1300, 0.025), 0.3 * notes("woodblock", "G4", tail=0.06))),
    "Game_WIN": (2, lambda: room(mix(
        notes("marimba", "C5 D5 E5 G5 . E5 G5 . C6", 0.11, 0.3, 0.8), 0.5 * notes("horns", "C4+E4 . . D4+G4 . . . . E4+G4+C5", 0.11, 0.3, 0.6),
        0.7 * notes("pizzicato", "C3 . . G3 . . G2 . C3", 0.11), (0.88, 0.5 * notes("glockenspiel", "C6 E6 G6 C7", 0.07))))),
    "pig": (-2, lambda: again(shiver(animal("{oy ng k}!", "0>6*0.9", 210, 1.1), 45, 0.6), 2, 0.36)),
    "owl": (-3, lambda: mix(tone((400, 430, 390), 0.2, (1, 0.08), swell(0.2)), (0.3, tone((390, 440, 400, 350), 0.5, (1, 0.08), swell(0.5, 0.25))))),
    "bee": (-6, lambda: shiver(tone((190, 240, 200, 260, 210), 0.8, (1, 0.8, 0.7, 0.5, 0.4, 0.3, 0.2, 0.15), swell(0.8, 0.15)), 30, 0.3)),
    "elephant": (-2, lambda: room(shiver(tone((330, 560, 600, 590, 480), 0.75, (0.6, 1, 0.8, 0.6, 0.4, 0.25, 0.1), swell(0.75, 0.25)), 34, 0.4))),
    "train": (-3, lambda: mix(notes("flute", "E5+G5+B5", 0.16, tail=0.1), (0.26, notes("flute", "E5+G5+B5", 0.45, tail=0.2)), 0.1 * again(air(1400, 1500, 0.09), 6, 0.14))),
    "drum": (-2, lambda: mix(drum(38, 4, 0.08, 0.6), (0.32, drum(47)), (0.48, drum(45)), (0.48, 0.3 * drum(55, tail=0.6)))),
    "pour": (-4, lambda: mix(*((0.06 * index, tone((260 + 70 * index, 620 + 120 * index), 0.08, shape=swell(0.08))) for index in range(5)), 0.3 * air((600, 1500), 900, 0.36, swell(0.36)))),
    "coins_turn": (-6, lambda: mix(*((0.035 * index, 0.5 * pop(420 + 60 * index, 800 + 90 * index, 0.035)) for index in range(7)), (0.2, 0.4 * notes("kalimba", "E5+B5", tail=0.3)))),
    "brush_loop": (-14, lambda: endless(air((1500, 1900, 1400, 1800, 1500), 1400, 2.0, 1))),
}
EFFECTS |= {f"paint_{index}": (-3, lambda index=index: mix(notes("kalimba", step(SCALE, index, 4), 0.2, 0.4), 0.5 * notes("celesta", step(SCALE, index, 5), 0.2, 0.4)))
            for index in range(12)}

# Ladders: each next one is a step higher.
EFFECTS |= {f"merge_{index + 1}": (-1, lambda index=index: mix(notes("marimba", step(LADDER, index, 4), 0.12, 0.3), 0.3 * pop(300 + 50 * index, 700 + 90 * index, 0.05))) for index in range(16)}
EFFECTS |= {f"combo_{index + 1}": (-1, lambda index=index: chime(step(LADDER, index, 4) + " " + step(LADDER, index + 2, 4), 0.06, 0.3)) for index in range(12)}
EFFECTS |= {f"piano_{index}": (0, lambda index=index: toy_piano(step(SCALE, index, 4))) for index in range(13)}

# Babies in little vehicles, on water, wheels and ice.
EFFECTS |= {
    "vehicle_boat": (-6, lambda: mix(air((500, 1500, 900), 900, 0.4, swell(0.4, 0.3)), 0.5 * tone((90, 130, 150), 0.4, (1, 0.5, 0.3, 0.2), swell(0.4)), (0.1, 0.4 * crumbs(0.3, 12, 900)))),
    "vehicle_wash": (-8, lambda: mix(air((1400, 700), 1100, 0.45, bell(0.45, 0.03, 4)), (0.08, 0.4 * crumbs(0.3, 14, 900)))),
    "vehicle_motor": (-6, lambda: mix(motor(72, 0.5) * swell(0.5, 0.25), (0.02, 0.5 * again(thud(110, 0.08, 600), 4, 0.09)))),
    "vehicle_sledge": (-7, lambda: mix(air((1800, 3200, 2400), 1800, 0.4, swell(0.4, 0.4)), 0.25 * notes("glockenspiel", "G6 . G6", 0.1, tail=0.2))),
    "vehicle_ice_loop": (-13, lambda: endless(air((2300, 2900, 2200, 2700, 2300), 1500, 2.0, 1))),
    "vehicle_snow": (-5, lambda: mix(low(thud(130, 0.18, 700), 1200), 0.6 * low(crumbs(0.22, 40, 1500), 3000))),
    "vehicle_horn_1": (-3, lambda: mix(notes("harmonica", "C5+E5", 0.22, tail=0.08), 0.3 * notes("trumpet", "C5+E5", 0.22, tail=0.08))),
    "vehicle_horn_2": (-3, lambda: again(squeak(520, 700, 560, seconds=0.12), 2, 0.17)),
    "vehicle_horn_3": (-3, lambda: mix(notes("tuba", "F3 . C4", 0.1, 0.12, 0.1), 0.5 * notes("trumpet", "F4 . C5", 0.1, 0.12, 0.1))),
}

# The forest's monkey.
EFFECTS["forest_monkey"] = (-3, lambda: mix(animal("{uw}! {uw}! {aa, aa}!", "0>5 2>7 9>5 9>4", 420, 1.35)))

EFFECTS |= MATCH3 | PLAYGROUND | RIDES | BLOCKS | RUNNER | ENDLESS | SHOOTER | SQUIRREL | KARTS

# Air hockey: light vinyl on ice. Puck and paddle are heard together, so the puck only adds a click.
EFFECTS |= {
    "game_start": (0, lambda: room(mix(notes("accordion", "C5 C5 E5 G5 . E5 G5+C6", 0.1, 0.2, 0.5), 0.5 * notes("xylophone", "C6 . . . . . C7", 0.1, 0.2)))),
    "goal": (2, lambda: room(mix(notes("brass", "G4+C5 . G4+C5 C5+E5+G5", 0.12, 0.3, 0.7), 0.6 * notes("glockenspiel", "C6 E6 G6 C7", 0.07), crowd(("{y ey}!", "4>9>7*2.5"), ("{y ey}!", "2>7>5*2.5"))))),
    "placing_puck": (-3, lambda: mix(tone((900, 420, 300), 0.24, (1, 0.25), swell(0.24, 0.3)), (0.24, 0.9 * thud(190, 0.12, 900)), (0.24, 0.3 * notes("woodblock", "G4", tail=0.08)))),
    "puck_hit": (-12, lambda: mix(pop(1300, 1800, 0.02), 0.4 * notes("woodblock", "E5", tail=0.05))),
    "paddle_hit": (-4, lambda: mix(thud(260, 0.08, 1400), 0.6 * notes("woodblock", "C5", tail=0.08), 0.4 * notes("marimba", "C5", tail=0.12))),
    "border_hit": (-8, lambda: mix(0.7 * notes("marimba", "G5", tail=0.14), 0.7 * pop(700, 980, 0.035))),
}

# Basketball.
EFFECTS |= {f"basket_bounce_{index + 1}": (-2, lambda index=index: mix(thud(118 + 14 * index, 0.17, 700), 0.45 * tone((430 + 40 * index, 390), 0.12, (1, 0.4, 0.15)), 0.15 * air(1700, 1500, 0.02)))
            for index in range(3)}
EFFECTS |= {
    "basket_ring": (-4, lambda: mix(0.8 * notes("vibraphone", "E4", tail=0.25), 0.5 * drum(56, tail=0.25), thud(210, 0.08, 1200))),
    "basket_score": (0, lambda: room(mix(air((2800, 1700, 1200), 1500, 0.25, swell(0.25, 0.2)), (0.08, chime("C6 E6 G6", 0.06, 0.3, 0.4))))),
    "basket_over": (0, lambda: room(mix(again(notes("brass", "F4+A4", 0.3, tail=0.15), 2, 0.4), (0.8, notes("brass", "C5+F5", 0.6, tail=0.4))))),
}

# What is painted in the baby's rooms answers to a finger.
EFFECTS |= {
    "room_horse": (-4, lambda: mix(*((index * 0.17, (0.7, 0.45)[index % 2] * notes("woodblock", ("C5", "G4")[index % 2], tail=0.12)) for index in range(4)),
                                   (0.55, 0.5 * shiver(animal("{n iy}!", "9>12>2*2.4", 330, 1.3), 13, 0.7)))),
    "room_cat": (-6, lambda: mix(low(shiver(prompt(animal("{m er}.", "0>2>0*5", 170, 1.1)), 23, 0.8), 1500), (0.75, 0.5 * animal("{m iy}.", "7>9*1.1", 430, 1.5)))),
    "room_bear": (-4, lambda: prompt(animal("{hh ow}, {hh ow}!", "0>-1 2>-2*1.4", 150, 0.85))),
    "room_panda": (-4, lambda: animal("{b ao}! {b uw}.", "2>5 4>0*1.4", 210, 0.95)),
    "room_rabbit": (-5, lambda: again(animal("{iy p}!", "7>12*0.7", 480, 1.6), 2, 0.2)),
    "room_blocks": (-5, lambda: mix(thud(320, 0.09), (0.11, 0.8 * thud(260, 0.09)), (0.2, 0.5 * notes("marimba", "C5 G5", 0.08, tail=0.25)))),
    "room_mobile": (-6, lambda: room(notes("music box", "G5 E5 C5 E5 G5 C6", 0.17, 0.4, 0.9))),
    "room_balloon": (-7, lambda: tone((700, 1150, 820, 1300), 0.28, (1, 0.4, 0.3, 0.15), swell(0.28)) * (1 + 0.5 * tone(48, 0.28))),
    "room_drums": (-3, lambda: mix(0.8 * drum(38, 3, 0.09, 0.6), (0.3, drum(36)), (0.46, 0.8 * drum(38)), (0.62, drum(36)), (0.62, 0.35 * drum(51, tail=0.8)))),
    "room_xylophone": (-4, lambda: notes("xylophone", "C5 D5 E5 G5 A5 C6 . G5 C6", 0.075, 0.2, 0.5)),
    "room_guitar": (-4, lambda: mix(notes("ukulele", "G4 C5 E5 A5", 0.025, 0.5, 0.5), (0.42, notes("ukulele", "A5 F5 C5 A4", 0.025, 0.4, 0.4)), (0.72, notes("ukulele", "G4 C5 E5 G5", 0.025, 0.7, 0.7)))),
    "room_speaker": (-4, lambda: mix(*((start, mix(thud(95, 0.22), 0.3 * notes("finger bass", note, 0.2, tail=0.15))) for start, note in ((0, "C3"), (0.3, "C3"), (0.45, "G2"))))),
}
