"""A walk from sign to sign, with hands in the pockets."""
from band import Drums, Part, Tune

TUNE = Tune(
    tempo=104, form="A1 B A2", swing=0.6, echo=0.16,
    chords={"A": "D G D A7 D G A7 D", "B": "Bm F#m G D Em A7 D A7"},
    parts=[
        Part("pizzicato", {
            "A": """F#5 . A5 . F#5 . D5 . | G5 . B5 . G5 . D5 . | F#5 . A5 . D6 . A5 . | G5 . E5 . C#5 . . .
                  | F#5 . A5 . F#5 . D5 . | G5 . B5 . D6 . B5 . | C#6 . A5 . G5 . E5 . | D5 . . . A5 . . .""",
            "B": "a . c . b . c . | a . c . b . . .",
        }, -1, "D5"),
        Part("clarinet", {
            "B": """D6 - - B5 F#5 - - - | C#6 - - A5 F#5 - - - | B5 - A5 - G5 - B5 - | A5 - - - F#5 - . .
                  | G5 - - B5 E5 - - - | C#6 - B5 - A5 - G5 - | F#5 - A5 - D6 - - - | C#6 - - - . . . .""",
        }, 0, short=0.9),
        Part("xylophone", {"A2": ". . . . . . D6 F#6 | . . . . . . B5 D6 | . . . . . . A5 D6 | . . . . . . G5 A5 | . . . . . . D6 F#6 | . . . . . . B5 D6 | . . . . . . E6 C#6 | D6 . A5 . D6 . . ."}, -7, side=0.4),
        Part("ukulele", ". . x . . . x .", -8, "D4", -0.3, 0.5),
        Part("upright bass", "1 . . . 5 . . .", -3, "E2"),
        Drums(40, -9, kick="x...x...", stick="..x...x.", shaker="o.x.o.x.", woodblock={"A2": "x..x..x."}),
    ])
