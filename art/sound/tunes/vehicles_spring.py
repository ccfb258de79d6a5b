"""Everything grows: plucked strings, a recorder, and a bee that hums along."""
from band import Drums, Part, Tune

TUNE = Tune(
    tempo=106, form="A1 B A2", swing=0.58,
    chords={"A": "Bb Gm Eb F7 Bb Gm Cm,F7 Bb", "B": "Eb Bb F7 Bb Eb Dm Cm F7"},
    parts=[
        Part("pizzicato", {
            "A": """F4 . Bb4 . D5 . F5 D5 | G5 . D5 . Bb4 . . . | G4 . Bb4 . Eb5 . G5 Eb5 | F5 . C5 . A4 . . .
                  | F4 . Bb4 . D5 . F5 G5 | Bb5 . G5 . D5 . . . | Eb5 . C5 . F5 . A4 . | Bb4 . F4 . Bb4 . . .""",
            "B": ". a . b . c . b",
        }, 1, side=-0.2),
        Part("recorder", {
            "A2": ". . . . . . . . | . . . . D6 - Bb5 - | . . . . . . . . | . . . . C6 - A5 -",
            "B": """G5 - - Bb5 G5 - F5 - | D5 - F5 - . . . . | C5 - - Eb5 A5 - G5 - | F5 - - - . . . .
                  | G5 - - Bb5 Eb6 - D6 - | A5 - F5 - D5 - . . | Eb5 - G5 - C6 - Bb5 - | A5 - C6 - F5 - . .""",
        }, -4, side=0.2),
        Part("kalimba", {"A1": ". . a . . . c .", "A2": ". a . b . c . b"}, -7, "F5", 0.4),
        Part("bassoon", "1 . . . 5 . 3 . | 1 . . . 5 . . .", -5, "F2", 0, 0.55),
        Drums(0, -11, shaker="xoxoxoxo", woodblock="x...x.x.", triangle={"B": "x......."}),
    ])
