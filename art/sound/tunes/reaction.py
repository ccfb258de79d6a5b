"""A picnic: a ukulele on the blanket, a whistling mouth that waits for the next bite."""
from band import Drums, Part, Tune

TUNE = Tune(
    tempo=124, form="A1 B A2", swing=0.56, echo=0.12,
    chords={"A": "C Am F G C Am F,G C", "B": "F Em Dm G F Em D7 G"},
    parts=[
        Part("recorder", {
            "A": """G5 - E5 - G5 E5 . . | A5 - E5 - C5 - . . | A5 - F5 - A5 F5 . . | B5 - G5 - D5 - . .
                  | G5 - E5 - G5 C6 . . | B5 A5 E5 - C5 - . . | A5 - C6 - B5 - G5 - | C6 - - - . . . .""",
            "B": """. C6 A5 C6 . C6 A5 - | . B5 G5 B5 . B5 G5 - | . A5 F5 A5 D5 - F5 - | G5 - A5 - B5 - . .
                  | . C6 A5 C6 . C6 A5 - | . B5 G5 B5 E5 - G5 - | F#5 - A5 - D6 - C6 - | B5 - - - G5 - . .""",
        }, 0, short=0.82),
        Part("ukulele", "x . > x . x > x", -5, "C4", 0.35),
        Part("xylophone", {"A2": ". . . . . . C6 E6 | . . . . . . E6 C6 | . . . . . . F6 A6 | . . . . . . G6 D6 | . . . . . . E6 G6 | . . . . . . E6 A5 | . . . . . . . . | . . C6 . G6 . C7 .", "B": "a . . b . . c ."}, -8, "C6", -0.4),
        Part("pizzicato", {"A": ". . x . . . x .", "B": ". x . x . x . x"}, -8, "E4", -0.25),
        Part("upright bass", "1 . . . 5 . . . | 1 . . . 5 . 3 .", -3, "E2"),
        Drums(40, -10, kick="x...x...", stick="..x...x.", shaker="oxoxoxox", woodblock={"B": "x..x..x."}, tambourine={"A2": "..x...x."}),
    ])
