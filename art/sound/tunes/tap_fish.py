"""A calypso from under the waves."""
from band import Drums, Part, Tune

TUNE = Tune(
    tempo=116, form="A1 B A2",
    chords={"A": "C F G C Am F G C", "B": "F C G C F Am Dm G7"},
    parts=[
        Part("steel drums", {
            "A": """G4 . C5 E5 . D5 C5 . | A4 . C5 F5 . . . . | B4 . D5 G5 . F5 D5 . | E5 . . C5 . . . .
                  | E5 . A5 G5 . E5 C5 . | F5 . A5 F5 . . C5 . | D5 . G5 D5 . B4 D5 . | C5 . . C5 . . . .""",
            "B": """A5 . . A5 . G5 F5 . | G5 . . E5 . . . . | F5 . . F5 . E5 D5 . | E5 . G5 C5 . . . .
                  | A5 . . A5 . C6 A5 . | E5 . . A5 . . . . | F5 . A5 F5 . D5 F5 . | G5 . . B4 . D5 . .""",
        }, 0),
        Part("kalimba", {"A2": ". . a b . c . d", "B": "a . b c . b . d"}, -6, "C5", -0.4),
        Part("marimba", ". x . x . . x .", -6, "E4", 0.4, 0.5),
        Part("warm pad", "x", -11, "G3"),
        Part("fretless bass", "1 . . 3 . . 5 .", -3, "E2"),
        Drums(0, -7, kick="x...x...", conga="..o...xo", low_conga="...x....", maracas="xoxoxoxo", claves={"B": "x..x..x."}),
    ])
