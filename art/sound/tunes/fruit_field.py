"""Fruit salad: steel drums in the sun, light enough to think by."""
from band import Drums, Part, Tune

TUNE = Tune(
    tempo=112, form="A1 B A2",
    chords={"A": "C F G C C F G C", "B": "F C G Am F C Dm G7"},
    parts=[
        Part("steel drums", {
            "A": """E5 . . G5 . . E5 . | F5 . A5 . . . . . | D5 . . G5 . . F5 . | E5 . C5 . . . . .
                  | E5 . . G5 . . C6 . | A5 . F5 . A5 . . . | G5 . . F5 . . D5 . | C5 . . . . . . .""",
        }, -1),
        Part("marimba", {
            "A2": ". . . . . . . . | . . . . c b a . | . . . . . . . . | . . . . a b c .",
            "B": """A5 . A5 C6 . A5 F5 . | G5 . . E5 . . . . | G5 . G5 B5 . G5 D5 . | E5 . . C5 . . . .
                  | A5 . A5 C6 . D6 C6 . | G5 . . E5 . G5 . . | F5 . E5 . D5 . F5 . | G5 . . . B4 . D5 .""",
        }, -1, "C5", -0.3),
        Part("ukulele", ". . > . . > . <", -5, "G4", twice=True),
        Part("upright bass", "1 - . 3 - . 5 .", -3, "E2"),
        Drums(0, -8, maracas="xoxoxoxo", conga="...x..x.", low_conga="x.......", claves={"B": "x..x..x.|..x.x..."}),
    ])
