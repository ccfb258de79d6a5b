"""From one note to the next along a line: a music box draws, a soft guitar holds the paper."""
from band import Drums, Part, Tune

TUNE = Tune(
    tempo=97, form="A1 B A2", swing=0.54, echo=0.22,
    chords={"A": "D Bm G A D Bm Em A7", "B": "G A F#m Bm G A D A7"},
    parts=[
        Part("celesta", {
            "A": """D5 - E5 - F#5 - A5 - | B5 - - - F#5 - . . | G5 - F#5 - E5 - D5 - | E5 - - - . . . .
                  | D5 - E5 - F#5 - A5 - | D6 - - - B5 - . . | G5 - B5 - E5 - G5 - | C#5 - - - . . . .""",
            "B": """B5 - . D6 B5 - G5 - | C#6 - . E6 C#6 - A5 - | A5 - . C#6 A5 - F#5 - | F#5 - - - D5 - . .
                  | B5 - . D6 B5 - G5 - | A5 - . C#6 A5 - E5 - | F#5 - E5 - D5 - - - | E5 - - - . . . .""",
        }, -1, side=-0.15),
        Part("glockenspiel", {"A2": ". . . . . . c . | . . . . . . b ."}, -8, side=0.35, soft=6000),
        Part("ukulele", "x . . x . . x .", -7, "A3", twice=True),
        Part("pizzicato", {"B": "a . b . c . b ."}, -8, "D4", 0.4),
        Part("upright bass", "1 - . . 5 - . .", -4, "D2"),
        Drums(40, -13, shaker="x.o.x.o."),
    ])
