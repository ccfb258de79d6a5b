"""A music box that has heard hip-hop."""
from band import Drums, Part, Tune

TUNE = Tune(
    tempo=120, form="A1 A2 B A3", swing=0.58, swing_step=0.25,
    chords={"A1": "G D Em C", "A": "G D Em C G D C D", "B": "Em C G D Em C Am D"},
    parts=[
        Part("music box", {
            "A": """B5 . D6 . G6 - D6 . | A5 . D6 . F#6 - D6 . | G5 . B5 . E6 - B5 . | E6 - D6 . B5 . G5 .
                  | B5 . D6 . G6 - D6 . | A5 . D6 . F#6 - A6 . | G6 - E6 . D6 . B5 . | A5 - B5 . A5 . . .""",
            "A3": """B5 D6 G6 D6 B5 D6 G6 . | A5 D6 F#6 D6 A5 D6 F#6 . | G5 B5 E6 B5 G5 B5 E6 . | E6 - D6 . B5 . G5 .
                  | B5 D6 G6 D6 B5 D6 G6 . | A5 D6 F#6 D6 A5 D6 A6 . | G6 - E6 . D6 . B5 . | F#5 - A5 . D5 . . .""",
            "B": "E6 . . B5 . . G5 . | . . . . G5 A5 B5 . | D6 . . B5 . . G5 . | . . . . F#5 A5 D6 .",
        }, 0),
        Part("ocarina", {
            "B": """G5 - G5 G5 - A5 B5 - | G5 - E5 - . . . . | B5 - B5 B5 - D6 B5 - | A5 - F#5 - . . . .
                  | G5 - G5 G5 - A5 B5 - | C6 - B5 - G5 - . . | A5 - A5 B5 - C6 A5 - | F#5 - A5 - D5 - . .""",
            "A3": ". . . . . . . . *3 | . . . . C5 D5 E5 . ",
        }, -1, side=-0.2, short=0.85),
        Part("baby na", {"A2": ". . . . . . . . | . . . . F#4 . A4 . | . . . . . . . . | . . . . E4 . G4 G4 | . . . . . . . . | . . . . F#4 . A4 . | . . . . . . . . | A4 . . . D4 . . ."}, -2, twice=True),
        Part("pizzicato", {"A2": ". . x . . . x . | . . x . . x x .", "B": "a . c . b . c .", "A3": ". . x . . . x . | . . x . . x x ."}, -5, "G4", 0.5, 0.5),
        Part("muted guitar", {"B": ". x . x . x . x", "A3": ". x . x . x . x"}, -8, "D4", -0.6, 0.3),
        Part("synth bass", {"A": "1 - - - - . 1 . . . 1 - 5 - - .", "B": "1 - - . . . 1 1 - . . . 5 - 3 -"}, -2, "E1", up=12, short=0.9),
        Drums(25, -1,
              kick="X.....x...x.....|X.....x..xx.....", snare="....X.......X... *3|....X.......X.oo", hat="x.xox.x.x.xox.xx",
              clap={"A2": "....x.......x...", "B": "....x.......x...", "A3": "....x.......x..."}, cowbell={"B": "..x...x...x....."}),
    ])
