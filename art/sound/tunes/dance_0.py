"""Sunny ukulele pop with a whistled tune."""
from band import Drums, Part, Tune

TUNE = Tune(
    tempo=120, form="A1 A2 B",
    chords={"A": "C G Am F C G F G", "B": "F G C Am F G C G"},
    parts=[
        Part("whistle", {
            "A": """E5 - G5 G5 - E5 G5 - | D5 - D5 E5 D5 - B4 - | C5 - E5 E5 - C5 E5 - | A4 - C5 - A4 - . .
                  | E5 - G5 G5 - E5 G5 - | B5 - A5 G5 - D5 - . | A5 - G5 F5 - A5 - C6 | B5 - A5 - G5 - . .""",
            "B": """A5 - - G5 A5 - C6 - | B5 - - A5 G5 - . . | G5 - - E5 G5 - C6 - | A5 - - G5 E5 - . .
                  | F5 - A5 - C6 - A5 - | G5 - B5 - D6 - B5 - | C6 - - - G5 - E5 - | D5 - E5 D5 B4 - G4 -""",
        }, -2, short=0.9),
        Part("baby la", {"B": """. . . . . . . . | . . . . . . . . | G4 - - E4 G4 - C5 - | A4 - - G4 E4 - . . | F4 - A4 - C5 - A4 - | G4 - B4 - D5 - B4 - | C5 - - - . . . . | . . . . . . . ."""},
             -1, twice=True),
        Part("ukulele", {"A": "> . > < . < > <", "B": "> . > < > < > <"}, -4, "G4", twice=True),
        Part("glockenspiel", {
            "A2": ". . . . G5 - E5 - | . . . . . . . . | . . . . E5 - C5 - | . . . . C5 E5 F5 A5 | . . . . G5 - E5 - | . . . . . . . . | . . . . F5 - A5 - | G5 - B5 - D6 - . .",
            "B": """C6 - - - A5 - - - | B5 - - - G5 - - - | G5 - - - E5 - - - | E5 - - - C5 - - -
                  | A5 - - - C6 - - - | B5 - - - D6 - - - | E6 - - - C6 - - - | B5 - G5 - D5 - . .""",
        }, -6, side=0.5),
        Part("pizzicato", {"A2": ". . x . . . x .", "B": ". . x . . . x x"}, -7, "G4", 0.3, 0.5),
        Part("upright bass", {"A": "1 - . 1 5 - . 5 | 1 - . 1 5 - 3 -", "B": "1 - 1 . 5 - 5 3"}, -4, "E2"),
        Drums(0, -4,
              kick={"A": "x...x...", "B": "x..xx..."},
              clap={"A": "..x...x.", "B": "..x...x.|..x...x.|..x...x.|..x..xxx"},
              shaker="oxoxoxox",
              tambourine={"A2": "..o...o.", "B": "..x...x."}),
    ])
