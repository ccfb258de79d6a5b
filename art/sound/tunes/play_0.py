"""A walk with a hop in it."""
from band import Drums, Part, Tune

TUNE = Tune(
    tempo=112, form="A1 B A2", swing=0.6,
    chords={"A": "C C Dm G C Am Dm,G C", "B": "F C G C F C D7 G"},
    parts=[
        Part("clarinet", {
            "A": """G5 - E5 - G5 - E5 - | C5 D5 E5 F5 G5 - . . | A5 - F5 - A5 - F5 - | D5 E5 F5 G5 B5 - . .
                  | C6 - G5 - E5 - G5 - | A5 - E5 - C5 - . . | D5 F5 A5 F5 B4 D5 G5 F5 | E5 - C5 - . . . .""",
        }, 0, side=-0.15, short=0.7, soft=3000),
        Part("xylophone", {
            "A2": ". . . . . . . . | . . . . . . C6 E6 | . . . . . . . . | . . . . . . B5 D6 | . . . . . . . . | . . . . . . C6 E6 | . . . . . . . . | . . . . C6 G5 C6 .",
            "B": """A5 - - C6 A5 - F5 - | G5 - - C6 G5 - E5 - | D5 - G5 - B5 - G5 - | C6 - G5 - E5 - . .
                  | A5 - - C6 A5 - F5 - | G5 - - C6 G5 - E5 - | F#5 - A5 - D6 - C6 - | B5 - - - G5 - . .""",
        }, -1, side=0.3),
        Part("pizzicato", ". . x . . . x .", -4, "G4", 0.4),
        Part("ukulele", {"B": "> . < < > . < <", "A2": "> . < < > . < <"}, -6, "G4", twice=True),
        Part("tuba", "1 - . . 5 - . .", -4, "E2", short=0.6),
        Drums(40, -6, kick="x...x...", snare="..x...x.", woodblock={"A": "x..xx..x"}, shaker={"B": "xoxoxoxo"}),
    ])
