"""A barrel organ on a bridge: the boats dance round the mills below it."""
from band import Drums, Part, Tune

TUNE = Tune(
    tempo=188, beats=3, form="A1 B A2 C A3 D", echo=0.14,
    chords={"A": "G G D7 D7 D7 D7 G G", "B": "C C G G A7 A7 D7 D7", "C": "Em Em B7 B7 Am D7 G G", "D": "C G Am Em C G D7 G"},
    parts=[
        Part("accordion", {
            "A": """D5 - G5 - B5 - | D6 - B5 - G5 - | A5 - F#5 - D5 - | C6 - - - A5 -
                  | F#5 - A5 - C6 - | E6 - D6 - C6 - | B5 - G5 - A5 - | G5 - - - D5 -""",
            "C": """B5 - E5 - G5 - | B5 - E6 - B5 - | A5 - F#5 - D#5 - | F#5 - A5 - B5 -
                  | C6 - A5 - E5 - | D6 - C6 - A5 - | B5 D6 G6 D6 B5 G5 | G5 - - . . .""",
            "D": """E5 - G5 - E6 - | D6 - - - B5 - | C6 - B5 - A5 - | B5 - - - G5 -
                  | G5 - E5 - G5 - | B5 - D6 - B5 - | A5 - C6 - F#5 - | G5 - - - . .""",
        }, 0, short=0.85),
        Part("clarinet", {
            "B": """E5 - G5 - C6 - | E6 - - - C6 - | D6 - B5 - G5 - | B5 - - - - .
                  | C#6 - A5 - E5 - | G5 - E5 - C#5 - | D5 F#5 A5 C6 D6 F#6 | D6 - - - - .""",
            "A3": """D5 - - - B4 - | B4 - - - - - | C5 - - - A4 - | F#4 - - - - -
                   | A4 - - - C5 - | C5 - - - F#4 - | G4 - - - D5 - | B4 - - - . .""",
            "D": """C5 - E5 - C6 - | B5 - - - G5 - | A5 - G5 - E5 - | G5 - - - E5 -
                  | E5 - C5 - E5 - | G5 - B5 - G5 - | F#5 - A5 - D5 - | B4 - - - . .""",
        }, 0, side=0.25, short=0.88),
        Part("glockenspiel", {"A2": ". . . . . . | . . G6 . B6 . | . . . . . . | . . F#6 . A6 .", "B": ". . c . b ."}, -8, side=-0.3),
        Part("piccolo", {"C": ". . . . . . | G6 - - - - . | . . . . . . | F#6 - - - - . | . . . . . . | F#6 - - - - . | . . . . . . | G6 - - . . ."}, -10, side=-0.2),
        Part("pizzicato", ". x x", -6, "G4", -0.3),
        Part("upright bass", "1 . . | 5 . .", -2, "E2"),
        Drums(0, -9, kick="x..", tambourine=".xx", woodblock={"A2": "x.xx.."}, triangle={"B": "x.....|......", "D": "x.....|......"}),
    ])
