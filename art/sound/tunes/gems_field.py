"""Tiptoeing between the treasures: celesta, kalimba and plucked strings."""
from band import Drums, Part, Tune

TUNE = Tune(
    tempo=108, form="A1 B A2", echo=0.26,
    chords={"A": "Am F C G Am F G C", "B": "F G Em Am Dm G C E7"},
    parts=[
        Part("celesta", {
            "A": """E5 . A5 . C6 B5 A5 . | C6 . . A5 . . F5 . | E5 . G5 . C6 D6 E6 . | D6 - - - B5 . . .
                  | E5 . A5 . C6 B5 A5 . | F6 . . C6 . . A5 . | B5 . D6 . G5 A5 B5 . | C6 - - - . . . .""",
        }),
        Part("vibraphone", {
            "B": """A5 - - - C6 - A5 - | B5 - - - D6 - B5 - | G5 - - E5 G5 - B5 - | A5 - - - - - . .
                  | F5 - A5 - D6 - C6 - | B5 - G5 - D5 - F5 - | E5 - G5 - C6 - - - | B5 - G#5 - E5 - . .""",
        }, -1),
        Part("kalimba", "a . c b . c a .", -6, "A4", 0.4),
        Part("glockenspiel", {"A2": ". . . . . . . . | . . . . . c b a"}, -10, "C6", -0.5),
        Part("pizzicato", "1 . . . 5 . 8 .", -3, "E2"),
        Part("warm pad", "x - - - - - - -", -13, "A3"),
        Drums(0, -12, shaker="..x...xo", triangle={"B": "x.......|........"}),
    ])
