"""Toy cars round the meadow: a banjo that cannot wait for the next bend."""
from band import Drums, Part, Tune

TUNE = Tune(
    tempo=160, form="A1 B A2 C", swing=0.5, echo=0.1,
    chords={"A": "G G C G G Em A7,D7 G", "B": "C C G G D7 D7 G G7", "C": "Em Em C G Em Em A7 D7"},
    parts=[
        Part("banjo", {
            "A": """G5 B5 D6 B5 G5 B5 D6 - | G5 B5 D6 B5 E6 D6 B5 - | C6 E6 G5 E6 C6 E6 G5 - | B5 D6 G5 D6 B5 G5 D5 -
                  | G5 B5 D6 B5 G5 B5 D6 - | E5 G5 B5 G5 E6 B5 G5 - | A5 C#6 E6 C#6 D6 A5 F#5 A5 | G5 - . D5 G5 - . .""",
            "C": """E5 G5 B5 E6 - B5 G5 B5 | E5 G5 B5 E6 - D6 B5 - | C6 - G5 E5 C5 E5 G5 - | B5 - G5 D5 B4 D5 G5 -
                  | E5 G5 B5 E6 - B5 G5 B5 | E6 - D6 B5 - G5 E5 - | A5 C#6 E6 - A5 C#6 E6 - | F#5 A5 C6 - D6 - C6 A5""",
        }, 0, short=0.8),
        Part("clarinet", {
            "B": """E5 - G5 - C6 - - G5 | E5 - G5 - E6 - C6 - | D6 - B5 - G5 - - B5 | D6 - - - . . . .
                  | F#5 - A5 - C6 - - A5 | F#5 - A5 - D6 - C6 - | B5 - G5 - D5 - G5 - | B5 - A5 - G5 - F5 -""",
            "A2": ". . . . . . a b",
        }, -2, side=0.25, short=0.85),
        Part("pizzicato", {"A": ". x . x . x . x", "B": ". x . x . x . x", "C": "a . b . c . b ."}, -7, "G4", -0.35),
        Part("upright bass", "1 . . . 5 . . .", -2, "E2"),
        Drums(40, -8, kick="x...x...", snare="..x...x.", woodblock={"A": "x.xx.x..", "C": "x..x..x."}, shaker="oxoxoxox"),
    ])
