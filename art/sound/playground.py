"""What the island's playground sounds like. Its exercises find their rhythm after BEGINS seconds, as the baby's clips do."""
from rides import rounded, whee
from studio import low, mix
from speech import sing
from waves import again, air, boing, crumbs, drum, notes, pop, swell, thud, tone

BEGINS = 0.35
CYMBAL, SNARE, KICK = 49, 38, 36


def exercise(beat, count, melody, lead, bass, *, moves=(), pace=1):
    """A tune over as many beats, what is heard of the equipment at some of them, and a fanfare for the finish."""
    end = BEGINS + beat * count
    tune = (BEGINS, 0.7 * notes(lead, melody, beat / pace, beat / pace * 0.8, 0.4))
    low_notes = (BEGINS, 0.6 * notes(bass, " ".join((["C3", "G2", "A2", "E2", "F2", "C3", "G2", "G2"] * 8)[:max(1, round(count * beat / 0.7))]), 0.7, 0.4, 0.3))
    finish = (end + 0.1, mix(0.8 * notes("glockenspiel", "G5 C6 E6+C6", 0.12, 0.3, 0.7), 0.5 * notes("trumpet", ". . C5+E5+G5", 0.12, 0.45, 0.3)))
    return mix(0.4 * pop(420, 900), tune, low_notes, finish, *((BEGINS + when, sound) for when, sound in moves))


def every(start, step, count, sound):
    return [(start + index * step, sound) for index in range(count)]


def sea():
    """Waves come and go, and gulls cry far away."""
    waves = [(start, strength * air((300, 900, 500, 320), 900, 4.2, swell(4.2, 0.35), seed)) for start, strength, seed in ((0, 1, 1), (3.1, 0.8, 2), (6.0, 1.0, 3), (8.8, 0.75, 4))]
    cry = 0.05 * low(mix(tone((1500, 1900, 1250), 0.3, (1, 0.5, 0.25), swell(0.3)), (0.36, tone((1450, 1750, 1200), 0.26, (1, 0.5, 0.25), swell(0.26)))), 4000)
    return rounded(12, *waves, (2.2, cry), (7.4, 0.7 * cry), (8.3, 0.5 * cry))


def band():
    """Eight bars for a drum and three friends; a beat is 0.4 s."""
    beat = 0.4
    beats = [(index * beat, 0.9 * thud(120 if index % 2 == 0 else 210, 0.2, 700)) for index in range(24)]
    rolls = [(index * beat + beat / 2, 0.35 * drum(SNARE, 1)) for index in range(24)]
    melody = "C5 E5 G5 E5 A5 . G5 . F5 A5 G5 F5 E5 . . . D5 F5 E5 D5 C5 . G4 . C5 E5 G5 C6 B5 . G5 . A5 G5 F5 D5 E5 . C5 . D5 E5 D5 B4 C5 . . ."
    chords = "C4+E4 . G4+E4 . F4+A4 . C4+E4 . F4+A4 . C4+G4 . G4+B4 . C4+E4 . C4+E4 . G4+E4 . F4+A4 . C4+E4 ."
    return rounded(24 * beat, *beats, *rolls, 0.7 * notes("recorder", melody, beat / 2, beat / 2 * 0.85, 0.3), 0.5 * notes("banjo", chords[:len(chords)], beat, beat * 0.5, 0.3),
                   0.6 * notes("tuba", "C3 G2 C3 G2 F2 C3 C3 G2 F2 C3 C3 G2 G2 D3 C3 G2 C3 G2 F2 C3 G2 G2 C3 G2", beat, beat * 0.6, 0.2))


PLAYGROUND = {
    "sea_loop": (-12, sea),
    # dumbbells, rope, hoop, trampoline, barbell, treadmill, bouncing ball, wobbly clown
    "gym_0": (-4, lambda: exercise(0.5, 10, "C5 E5 G5 E5 C5 E5 G5 E5 F5 A5 C6 A5 G5 E5 D5 G5 C5 E5 G5 C6", "marimba", "upright bass", pace=2, moves=every(0.5, 0.5, 10, 0.35 * notes("woodblock", "C5", tail=0.1)))),
    "gym_1": (-4, lambda: exercise(0.35, 14, "G5 . E5 . A5 . G5 . C6 . A5 . G5 E5 C5 E5 F5 . D5 . G5 . E5 .", "xylophone", "pizzicato", pace=2, moves=[*every(0, 0.7, 8, 0.5 * air((900, 2600, 900), 1300, 0.3, swell(0.3))), *every(0.35, 0.7, 7, 0.6 * thud(150, 0.12))])),
    "gym_2": (-4, lambda: exercise(0.2, 28, "E5 G5 B5 G5 . E5 G5 A5 . G5 E5 . D5 E5 G5 . E5 G5 B5 C6 . B5 G5 . A5 G5 E5 G5", "steel drums", "fretless bass", moves=every(0, 0.8, 7, 0.3 * crumbs(0.5, 18, 2600)))),
    "gym_3": (-4, lambda: exercise(0.5, 10, "C5 . . G5 . . . C6 . . . E6 . . . G5 . . . C6", "vibraphone", "upright bass", pace=2, moves=every(0.5, 1, 5, 0.9 * boing(210, 0.7, 14, 0.3)))),
    "gym_4": (-4, lambda: exercise(0.7, 8, "C4 . D4 . E4 . F4 . G4 . A4 . B4 . C5 G4", "bassoon", "tuba", pace=2, moves=every(0.7, 1.4, 4, 0.5 * tone((160, 260), 0.6, (1, 0.5, 0.3, 0.2), swell(0.6, 0.7))) + [(5.95, 1.1 * mix(thud(80, 0.35), 0.4 * notes("bells", "C3", tail=0.5)))])),
    "gym_5": (-4, lambda: exercise(0.3, 14, "C5 D5 E5 F5 G5 A5 B5 C6 B5 A5 G5 F5 E5 F5 G5 A5 B5 C6 D6 E6 D6 C6 B5 A5 G5 B5 C6 .", "banjo", "finger bass", pace=2, moves=every(0, 0.3, 14, 0.45 * thud(170, 0.08, 900)))),
    "gym_6": (-4, lambda: exercise(0.35, 14, "E5 . G5 . C6 . G5 . F5 . A5 . D6 . A5 . G5 . B5 . E6 . C6 .", "kalimba", "pizzicato", pace=2, moves=every(0.35, 0.7, 7, 0.9 * mix(boing(320, 0.4, 18, 0.25), thud(170, 0.12))))),
    "gym_7": (-4, lambda: exercise(0.4, 12, "G4 . . C5 . . G4 . . E5 . . G4 . . C5 . . E5 . G5 . C6 .", "clarinet", "upright bass", pace=2, moves=every(0.4, 0.8, 6, mix(thud(190, 0.12, 900), (0.05, 0.5 * boing(260, 0.6, 9, 0.3)))))),
    # rocket, present, band, whale
    "show_rocket": (-3, lambda: mix(*every(0, 0.42, 3, 0.6 * notes("woodblock", "C5", tail=0.2)), (0.2, 0.5 * low(crumbs(1.5, 60, 500), 1800)), (1.6, air((250, 500, 1400, 700), 700, 3.0, swell(3.0, 0.3))), (1.7, 0.3 * tone((150, 300, 900, 500), 2.4, (1, 0.4, 0.2), swell(2.4, 0.4))),
                                    whee(2.6, "2>12>9*5", 330, 1.3), (4.2, 0.7 * air((500, 1500, 600, 1400, 500), 600, 3.4, swell(3.4))), whee(5.3, "4>12>6*4", 350, 1.3), (7.2, 0.5 * tone((700, 240), 1.1, (1, 0.3), swell(1.1, 0.6))), (8.25, 1.1 * thud(100, 0.3)), (8.3, 0.8 * notes("glockenspiel", "C6 E6 G6", 0.08)))),
    "show_present": (-3, lambda: mix(0.4 * pop(420, 900), *every(0.1, 0.3, 2, 0.5 * thud(160, 0.12)), *every(1.0, 0.15, 5, 0.5 * thud(180, 0.1)), (0.5, 0.5 * notes("pizzicato", "C4 . Eb4 . Gb4 . A4 . C5", 0.16, 0.1, 0.2)), (2.1, pop(300, 1100, 0.1)), (2.12, boing(240, 0.8, 12, 0.3)),
                                     (2.2, 0.9 * notes("trumpet", "C5+E5 . C5+E5 C5+E5 G5+C6 . . . E5+G5 G5+C6", 0.16, 0.2, 0.5)), (2.2, 0.6 * notes("glockenspiel", "C6 E6 G6 E6 C7 . G6 E6 C6 E6 G6 C7", 0.16)), whee(2.5, "5>12*4", 320, 1.3), (4.3, 0.5 * notes("marimba", "C5 E5 G5 C6 G5 E5 C5 E5 G5 C6", 0.2)))),
    "show_band": (-4, band),
    "show_whale": (-3, lambda: mix(0.5 * air((500, 800, 550, 700, 500), 700, 9.2, swell(9.2)), 0.5 * notes("ocarina", "G4 . . C5 . E5 D5 . . C5 . . A4 . . C5 . . G4 . . . . . G4 . . C5 . E5 G5 . . E5 . . D5 . . C5", 0.24, 0.4, 0.4), 0.35 * notes("harp", "C3 G3 E4 " * 13, 0.24, 0.3, 0.4),
                                   *((when, 0.8 * mix(air((900, 2400, 1300), 1800, 0.5, swell(0.5, 0.2)), (0.1, 0.5 * crumbs(0.6, 24, 1200)))) for when in (1.0, 3.4, 5.8, 8.2)), (2.2, 0.25 * tone((180, 330, 210), 1.2, (1, 0.5, 0.2), swell(1.2))), whee(3.5, "4>11*4", 330, 1.3))),
}
