"""A chase over the ice on quick little skates."""
from band import Drums, Part, Tune

TUNE = Tune(
    tempo=148, form="A1 B A2 B", swing=0.54, echo=0.14,
    chords={"A": "F F Bb C F Dm Gm,C F", "B": "Bb F C Dm Bb F G7 C"},
    parts=[
        Part("marimba", {
            "A": """F5 A5 C6 A5 F5 A5 C6 - | A5 F5 C5 F5 A5 - . . | Bb5 D6 Bb5 F5 D5 F5 Bb5 - | G5 E5 C5 E5 G5 - . .
                  | F5 A5 C6 A5 F5 A5 C6 - | D6 A5 F5 A5 D6 - . . | Bb5 G5 D5 G5 E5 G5 C6 - | F6 - C6 - F5 - . .""",
            "B": """D6 - Bb5 - F5 - Bb5 - | C6 - A5 - F5 - . . | E5 G5 C6 - Bb5 - G5 - | A5 - F5 - D5 - . .
                  | D6 - Bb5 - F5 - Bb5 - | C6 - A5 - F5 - A5 - | B5 - G5 - D5 - G5 - | C6 - - - E5 G5 Bb5 .""",
        }, -1, short=0.9),
        Part("glockenspiel", {"A2": ". . . . . . F6 - | . . . . C6 F6 A6 . | . . . . . . Bb6 - | . . . . G6 E6 C6 . | . . . . . . F6 - | . . . . D6 F6 A6 . | . . . . . . . . | . . . . F6 A6 F6 .", "B": "a . . . c . . ."}, -9, "F5", 0.3, soft=6000),
        Part("ukulele", "x . > x . x > x", -6, "F4", -0.35),
        Part("upright bass", "1 . . 1 5 . . .", -3, "F2"),
        Drums(40, -10, kick="x..x..x.x...x...", stick="....x.......x...", shaker="oxoxoxoxoxoxoxox"),
    ])
