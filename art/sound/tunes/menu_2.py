"""On tiptoe past the sleeping bear."""
from band import Drums, Part, Tune

TUNE = Tune(
    tempo=100, form="A1 B A2", echo=0.16,
    chords={"A": "G G C D G Em C D", "B": "Em Bm C G Am C D D7"},
    parts=[
        Part("pizzicato", {
            "A": """D5 . G5 . B5 . G5 . | A5 . G5 . D5 . . . | E5 . G5 . C6 . G5 . | A5 . F#5 . D5 . . .
                  | D5 . G5 . B5 . D6 . | E6 . B5 . G5 . . . | C6 . B5 . A5 . G5 . | F#5 . A5 . D5 . . .""",
            "B": ". . x . . . x .",
        }, 0, "G4"),
        Part("kalimba", {
            "A1": ". . . . . . . . | . . . . . . D6 B5 | . . . . . . . . | . . . . . . C6 A5",
            "A2": "D5 B5 G5 B5 D5 B5 G5 B5 | D5 B5 G5 B5 D5 A5 G5 D6 | E5 C6 G5 C6 E5 C6 G5 C6 | D5 A5 F#5 A5 D5 . C6 A5",
            "B": """G5 - B5 - E6 - D6 - | B5 - - F#5 D5 - - - | E5 - G5 - C6 - B5 - | G5 - - - D5 - - -
                  | C6 - B5 - A5 - E5 - | G5 - - - E5 - G5 - | F#5 - A5 - D6 - - - | C6 - A5 - F#5 - . .""",
        }, -2, side=0.3),
        Part("bassoon", {"A": "1 . . . 5 . . . | 1 . . . 5 . 3 .", "B": "1 - - . 5 - . ."}, -4, "E2", -0.3, 0.45),
        Part("clarinet", {"B": """B4 - - - - - - . | F#4 - - - - - - . | G4 - - - - - - . | D5 - - - - - - .
                  | C5 - - - - - - . | E5 - - - - - - . | D5 - - - - - - . | C5 - - - F#4 - - .""", "A2": ". . . . . . . . | . . . . . . G4 A4 | C5 - . . . . . . | . . . . . . F#4 A4"}, -6, side=-0.4),
        Drums(40, -9, woodblock="x...x..." , low_woodblock="..x...x.", triangle={"B": "x......."}),
    ])
