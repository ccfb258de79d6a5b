"""The tent at the fair: an accordion that goes round and round with the wheel, and a tuba that never gets dizzy."""
from band import Drums, Part, Tune

TUNE = Tune(
    tempo=132, form="A1 A2 B C", swing=0.5, echo=0.12,
    chords={"A": "C C G7 G7 G7 G7 C C", "B": "F F C C D7 D7 G7 G7", "C": "Am E7 Am F C A7 Dm,G7 C"},
    parts=[
        Part("accordion", {
            "A": """G5 - E5 G5 C6 - G5 - | E5 G5 E5 C5 G4 - . . | F5 - D5 F5 B5 - F5 - | D5 F5 D5 B4 G4 - . .
                  | G5 - F#5 G5 A5 - G5 - | F5 G5 F5 D5 B4 - . . | C5 D5 E5 F5 G5 A5 B5 D6 | C6 - G5 - C6 - . .""",
            "B": """A5 - C6 A5 F5 - A5 - | C6 A5 F5 - . . . . | G5 - C6 G5 E5 - G5 - | C6 G5 E5 - . . . .
                  | F#5 - A5 F#5 D5 - F#5 - | A5 C6 A5 F#5 D5 - . . | G5 - B5 - D6 - B5 - | G5 - F5 - D5 - B4 -""",
            "C": """E5 - A5 E5 C5 - E5 - | D5 E5 G#5 - E5 - . . | C5 - E5 A5 C6 - A5 - | A5 - F5 - C5 - . .
                  | G5 - E5 G5 C6 - G5 - | G5 - E5 - C#5 - E5 - | F5 - A5 - G5 - B5 - | C6 - - - . . . .""",
        }, -1, short=0.85),
        Part("xylophone", {"A2": ". . . . . . C6 E6 | . . . . . . G6 E6 | . . . . . . B5 D6 | . . . . . . F6 D6 *3 | . . . . . . . . | . . G6 . C7 . . .", "C": "a . c . b . c ."}, -7, "C6", -0.4),
        Part("pizzicato", ". x . x . x . x", -6, "G4", 0.35),
        Part("tuba", {"A": "1 . . . 5 . . .", "B": "1 . . . 5 . . .", "C": "1 . . . 5 . 3 ."}, -3, "C2", 0, 0.7),
        Drums(0, -8, kick="x...x...", snare={"A": "..o...o.", "B": "..o...oo", "C": "..o...o."}, pedal="..x...x.", splash={"B": "x.......|........ *7", "C": "x.......|........ *7"}),
    ])
