"""Everybody grows up: a little tune that a larger animal takes over each time, from the piccolo down to the tuba."""
from band import Drums, Part, Tune

TUNE = Tune(
    tempo=130, form="A1 A2 B A3", swing=0.58, echo=0.16,
    chords={"A": "C F G C Am Dm G7 C", "B": "F C Dm Am F C D7 G7"},
    parts=[
        Part("piccolo", {
            "A1": """G5 - E5 G5 C6 - . . | A5 - F5 A5 C6 - . . | B5 - A5 G5 F5 - D5 - | E5 - - - . . . .
                   | C6 - A5 C6 E6 - . . | D6 - A5 D6 F6 - . . | D6 - B5 - G5 - B5 - | C6 - - - . . . .""",
        }, -4, short=0.7, side=0.2, soft=6000),
        Part("clarinet", {
            "A2": """G4 - E4 G4 C5 - . . | A4 - F4 A4 C5 - . . | B4 - A4 G4 F4 - D4 - | E4 - - - . . . .
                   | C5 - A4 C5 E5 - . . | D5 - A4 D5 F5 - . . | D5 - B4 - G4 - B4 - | C5 - - - . . . .""",
            "B": """A4 - - C5 F5 - C5 - | G4 - - C5 E5 - . . | F4 - - A4 D5 - A4 - | E4 - - A4 C5 - . .
                  | A4 - C5 - F5 - E5 - | E5 - C5 - G4 - . . | F#4 - A4 - D5 - C5 - | B4 - - - . . . .""",
        }, -1, short=0.8, side=-0.2),
        Part("tuba", {
            "A3": """G2 - E2 G2 C3 - . . | A2 - F2 A2 C3 - . . | B2 - A2 G2 F2 - D2 - | E2 - - - . . . .
                   | C3 - A2 C3 E3 - . . | D3 - A2 D3 F3 - . . | D3 - B2 - G2 - B2 - | C3 - - - . . . .""",
        }, 0, short=0.7),
        Part("xylophone", {"A3": ". . . . c . b . | . . . . a . c .", "A2": ". . . . . . c ."}, -9, "C6", 0.35, 0.5),
        Part("ukulele", ". . x . . . x .", -6, "G3", twice=True),
        Part("upright bass", {"A1": "1 - . . 5 - . .", "A2": "1 - . . 5 - . .", "B": "1 - . . 5 - 3 -"}, -4, "C2"),
        Drums(0, -10, shaker="x.xox.xo", woodblock={"A": "......x.|..x...x."}),
    ])
