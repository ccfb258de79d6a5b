"""A morning at the pool: a ukulele, a whistle, and everybody paddles."""
from band import Drums, Part, Tune

TUNE = Tune(
    tempo=122, form="A1 B A2", swing=0.56,
    chords={"A": "G Em C D7 G Em C,D7 G", "B": "C G D7 G C G A7 D7"},
    parts=[
        Part("whistle", {
            "A": """D5 . G5 . B5 - A5 G5 | E5 - . . . . . . | C5 . E5 . G5 - E5 G5 | A5 - F#5 - . . . .
                  | D5 . G5 . B5 - A5 B5 | D6 - B5 - G5 - . . | E5 G5 E5 C5 D5 . F#5 . | G5 - - - . . . .""",
            "B": ". . . . . . . .",
        }, -5),
        Part("marimba", {
            "A1": ". . a . . . b .",
            "B": """E5 . G5 . C6 - B5 A5 | B5 - G5 - D5 - . . | F#5 . A5 . C6 - B5 A5 | B5 - - - G5 . . .
                  | E5 . G5 . C6 - D6 C6 | B5 - G5 - B5 - . . | C#6 . A5 . E5 . A5 . | D6 - C6 - A5 - F#5 -""",
            "A2": ". a . b . c . b",
        }, -2, side=0.3),
        Part("ukulele", "x . > x . x > .", -7, "G4", -0.35),
        Part("upright bass", "1 . . 3 5 . . . | 1 . . . 5 . 3 .", -3, "E2"),
        Drums(0, -8, kick="x...x...", maracas="xoxoxoxo", claves={"B": "x..x..x."}, conga="..o...xo"),
    ])
