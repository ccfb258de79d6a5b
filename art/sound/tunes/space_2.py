"""Round the planets in curves: it swings from side to side."""
from band import Drums, Part, Tune

TUNE = Tune(
    tempo=138, form="A1 A2 B", swing=0.58, echo=0.16,
    chords={"A": "Dm Dm Gm Gm Bb C Dm A7", "B": "F C Gm Dm Bb F C A7"},
    parts=[
        Part("clarinet", {
            "A1": """D5 . F5 A5 . D6 . A5 | F5 . A5 . D5 . . . | G5 . Bb5 D6 . G6 . D6 | Bb5 . D6 . G5 . . .
                   | F5 . Bb5 D6 . F6 . D6 | E5 . G5 C6 . E6 . C6 | D6 - A5 - F5 - D5 - | C#5 E5 A5 - . . . .""",
            "B": """C6 - A5 - F5 - A5 - | G5 - E5 - C5 - . . | D6 - Bb5 - G5 - Bb5 - | A5 - F5 - D5 - . .
                  | F5 - Bb5 - D6 - F6 - | C6 - A5 - F5 - A5 - | G5 - C6 - E6 - G6 - | E6 - C#6 - A5 - . .""",
        }, 0, short=0.75),
        Part("xylophone", {
            "A2": """D5 . F5 A5 . D6 . A5 | F5 . A5 . D5 . . . | G5 . Bb5 D6 . G6 . D6 | Bb5 . D6 . G5 . . .
                   | F5 . Bb5 D6 . F6 . D6 | E5 . G5 C6 . E6 . C6 | D6 - A5 - F5 - D5 - | C#5 E5 A5 - . . . .""",
            "B": ". . c . . . b .",
        }, -1, "C5", 0.25),
        Part("ukulele", ". . x . . . x >", -6, "D4", -0.35),
        Part("pizzicato", {"A": "a . b . c . b ."}, -7, "D4", 0.35),
        Part("tuba", "1 . . . 5 . . . | 1 . 3 . 5 . . .", -4, "E2", short=0.6),
        Drums(40, -8, kick="x..x....", stick="..x...x.", shaker="oxoxoxox", bongo={"A2": "x..x..x.", "B": "..x..x.x"}),
    ])
