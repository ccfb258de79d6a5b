"""A march through the toy forest to lunch: a bassoon that is always hungry, and small feet behind it."""
from band import Drums, Part, Tune

TUNE = Tune(
    tempo=130, form="A1 B A2 C", swing=0.58, echo=0.14,
    chords={"A": "F F Bb C7 F Dm Gm,C7 F", "B": "Bb Bb F F G7 G7 C7 C7", "C": "Dm A7 Dm G7 Gm C7 F,D7 Gm,C7"},
    parts=[
        Part("bassoon", {
            "A": """F3 - A3 F3 C4 - A3 - | F3 - A3 C4 F4 - . . | D4 - Bb3 - D4 F4 D4 - | E4 - C4 - G3 - . .
                  | F3 - A3 F3 C4 - A3 - | D4 - A3 - F3 - . . | G3 A3 Bb3 - C4 Bb3 A3 G3 | F3 - C3 - F3 - . .""",
        }, -1, short=0.75),
        Part("recorder", {
            "B": """D5 - F5 - Bb5 - F5 - | D5 F5 Bb5 - A5 - G5 - | F5 - A5 - C6 - A5 - | F5 A5 C6 - . . . .
                  | B5 - G5 - D5 - G5 - | B5 D6 B5 - G5 - F5 - | E5 - G5 - Bb5 - G5 - | C6 - Bb5 - G5 - E5 -""",
            "A2": """. . . . . . C6 A5 | . . . . . . A5 C6 | . . . . . . Bb5 D6 | . . . . G5 E5 C5 . | . . . . . . C6 A5 | . . . . . . F5 D5 | . . . . . . . . | . . C6 . F6 . . .""",
        }, -2, short=0.85),
        Part("marimba", {
            "A": ". a . b . c . b", "B": "a . c b . c b .",
            "C": """A5 - F5 - D5 - F5 - | G5 - E5 - C#5 - E5 - | F5 - D5 - A4 - D5 - | F5 - D5 - B4 - . .
                  | Bb5 - G5 - D5 - G5 - | E5 - G5 - C6 - Bb5 - | A5 - F5 - F#5 - A5 - | G5 - Bb5 - E5 - C5 -""",
        }, -4, "F4", 0.3),
        Part("pizzicato", {"A": ". x . x . x . x", "B": ". x . x . x . x", "C": ". x x . . x x ."}, -7, "C4", -0.35),
        Part("upright bass", {"A": "1 . . . 5 . . .", "B": "1 . 3 . 5 . 3 .", "C": "1 . . . 5 . . ."}, -3, "E2"),
        Drums(40, -9, kick="x...x...", stick="..x...x.", woodblock={"A": "x..x..x.", "C": "x.x...x."}, shaker="oxoxoxox", triangle={"B": "x.......|........"}),
    ])
