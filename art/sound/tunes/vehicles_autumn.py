"""Harvest home: banjo, clarinet and a tuba that is late for supper."""
from band import Drums, Part, Tune

TUNE = Tune(
    tempo=112, form="A1 B A2", swing=0.54,
    chords={"A": "F C7 F C7 F Bb C7 F", "B": "Bb F C7 F Bb F G7 C7"},
    parts=[
        Part("clarinet", {
            "A": """C5 . F5 A5 G5 . F5 . | E5 . G5 . Bb5 - . . | A5 . F5 A5 C6 . A5 . | G5 - E5 - C5 . . .
                  | C5 . F5 A5 C6 . A5 . | D6 . Bb5 . F5 - . . | E5 . G5 Bb5 A5 . G5 . | F5 - - - . . . .""",
            "B": ". . . . . . . .",
        }, -1, side=-0.2),
        Part("accordion", {
            "A": ". . x . . . x .",
            "B": """D5+F5 - - . F5 . G5 . | A5 - F5 - C5 - . . | E5+G5 - - . G5 . A5 . | F5 - - - . . . .
                  | D5+F5 - - . Bb5 . A5 . | C6 - A5 - F5 - . . | B4+D5 . D5 . F5 . D5 . | E5 - G5 - Bb5 - . .""",
        }, -4, "C4", 0.25),
        Part("banjo", "a c b c a c b c", -8, "F4", 0.45, 0.6),
        Part("tuba", "1 . . . 5 . . .", -4, "F2", 0, 0.6),
        Drums(0, -9, kick="x...x...", snare="..o...o.", woodblock={"B": "x.x.x.xx"}, tambourine="....x..."),
    ])
