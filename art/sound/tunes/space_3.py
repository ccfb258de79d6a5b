"""Nearly there: the whole toy shelf plays along."""
from band import Drums, Part, Tune

TUNE = Tune(
    tempo=156, form="A1 B A2", echo=0.12,
    chords={"A": "G D Em C G D C D", "B": "C D Bm Em C D G,Em D7"},
    parts=[
        Part("glockenspiel", {
            "A": """D6 . B5 . G5 . B5 D6 | F#6 . D6 . A5 . . . | G6 . E6 . B5 . E6 G6 | E6 . C6 . G5 . . .
                  | D6 . B5 . G5 . B5 D6 | F#6 . D6 . A5 . D6 . | C6 . E6 . G6 . E6 C6 | A5 . D6 . F#6 . . .""",
        }, -2),
        Part("marimba", {"A": "a b c b a b c b", "B": "a . c . b . c ."}, -4, "G4", -0.25),
        Part("recorder", {
            "B": """E6 - - D6 C6 - G5 - | F#6 - - E6 D6 - A5 - | D6 - - B5 F#5 - B5 - | G5 - B5 - E6 - . .
                  | E6 - - D6 C6 - E6 - | F#6 - - D6 A5 - D6 - | B5 - D6 - G6 - E6 - | D6 - F#6 - A6 - . .""",
            "A2": ". . . . . . . . | . . . . A5 D6 F#6 - | . . . . . . . . | . . . . G5 C6 E6 -",
        }, -2, short=0.85),
        Part("ukulele", "> . x x . x > x", -7, "D4", 0.3),
        Part("upright bass", "1 . 1 5 . 5 1 .", -3, "E2", short=0.7),
        Drums(0, -8, kick="x..x..x.", snare="..x...x.", shaker="oxoxoxox", tambourine={"B": "x.x.x.x."}, clap={"A2": "....x..."}),
    ])
