"""A garden in which everything comes twice: the ocarina asks, the glockenspiel finds the same."""
from band import Drums, Part, Tune

TUNE = Tune(
    tempo=98, form="A1 B A2", swing=0.56, echo=0.18,
    chords={"A": "G G C C Am Am D D7", "B": "C D Bm Em C G Am D7"},
    parts=[
        Part("ocarina", {
            "A": """D5 - B4 D5 G5 - . . | . . . . . . . . | E5 - C5 E5 G5 - . . | . . . . . . . .
                  | A5 - G5 E5 C5 - . . | . . . . . . . . | D5 E5 F#5 G5 A5 - - - | F#5 - - - D5 - . .""",
            "B": """E5 - - G5 E5 - C5 - | F#5 - - A5 F#5 - D5 - | D5 - F#5 - B5 - A5 - | G5 - - - E5 - . .
                  | E5 - G5 - C6 - B5 A5 | B5 - - G5 D5 - . . | C5 - E5 - A5 - G5 - | F#5 - - - . . . .""",
        }, short=0.85, side=-0.2),
        Part("glockenspiel", {
            "A": """. . . . . . . . | D6 - B5 D6 G6 - . . | . . . . . . . . | E6 - C6 E6 G6 - . .
                  | . . . . . . . . | A6 - G6 E6 C6 - . . | . . . . . . . . | . . . . . . . .""",
        }, -5, side=0.35, soft=6000),
        Part("ukulele", "> - . < > - . <", -5, "G3", twice=True),
        Part("pizzicato", {"A2": ". . x . . . x .", "B": "a . b . c . b ."}, -7, "G4", 0.4),
        Part("upright bass", "1 - . . 5 - . .", -4, "E2"),
        Drums(40, -10, shaker="..x...xo", woodblock={"B": "......x.|........"}),
    ])
