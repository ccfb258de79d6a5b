"""Bedtime, but nobody is tired: a music box that wants to be a swing band."""
from band import Drums, Part, Tune

TUNE = Tune(
    tempo=138, form="A1 A2 B A2", swing=0.62, echo=0.14,
    chords={"A": "F F Dm Dm Gm C7 F C7", "B": "Bb C7 Am Dm Gm C7 F C7"},
    parts=[
        Part("music box", {
            "A": """C6 - A5 - F5 - A5 C6 | . . D6 - C6 - A5 - | F5 - A5 - D6 - C6 A5 | . . F5 - - - . .
                  | Bb5 - G5 - D5 - G5 Bb5 | . . C6 - Bb5 - G5 - | A5 - C6 - F6 - - - | E6 - D6 - C6 - . .""",
            "B": """D6 - . D6 C6 - Bb5 - | E6 - . C6 Bb5 - G5 - | C6 - . C6 A5 - E5 - | F5 - A5 - D6 - - -
                  | Bb5 . Bb5 . A5 . G5 . | C6 . C6 . Bb5 . G5 . | F5 - A5 - C6 - F6 - | - - E6 - C6 - . .""",
        }, 0),
        Part("clarinet", {"A2": ". . . . . . . . | F4 - A4 - - - . . | . . . . . . . . | D4 - F4 - A4 - . . | . . . . . . . . | E4 - G4 - Bb4 - . . | . . . . . . . . | G4 - - - . . . .", "B": "F4 - - - - - - - | G4 - - - - - - - | E4 - - - - - - - | F4 - - - - - - - | G4 - - - - - - - | E4 - - - - - - - | F4 - - - A4 - - - | G4 - - - . . . ."}, -9, side=-0.3),
        Part("pizzicato", {"A": ". . x . . . x .", "B": ". x . x . x . x"}, -8, "E4", 0.3),
        Part("upright bass", "1 . 3 . 5 . 6 . | 1 . 5 . 3 . 5 .", -3, "F2"),
        Drums(40, -10, kick="x...x...", stick="..x...x.", shaker="..o...o.", woodblock={"B": "x..x..x."}),
    ])
