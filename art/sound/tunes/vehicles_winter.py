"""A waltz on the ice, with sleigh bells far away."""
from band import Drums, Part, Tune

TUNE = Tune(
    tempo=138, form="A1 B A2 B2", beats=3, echo=0.28,
    chords={"A": "D A7 D G D Bm Em,A7 D", "B": "G D A7 D G D E7 A7"},
    parts=[
        Part("celesta", {
            "A": "F#5 - A5 . D6 - | C#6 - A5 - . . | F#5 - A5 . D6 - | B5 - - - . . | A5 - F#5 . D5 - | F#5 - B5 - . . | G5 - E5 - C#5 - | D5 - - - . .",
            "B": "B5 - D6 . B5 - | A5 - F#5 - . . | E5 - A5 . C#6 - | D6 - - - . . | B5 - G5 . B5 - | A5 - F#5 - D5 - | G#5 - B5 . E5 - | A5 - - - . .",
        }, 1),
        Part("soft strings", {"A2": "x - - - - -", "B": "x - - - - -", "B2": "x - - - - -"}, -11, "D4"),
        Part("harp", "a . b . c .", -7, "D4", -0.35),
        Part("pizzicato", "1 . . . . .", -4, "D3", 0.2),
        Part("pizzicato", ". . x . x .", -9, "A3", 0.35),
        Part("glockenspiel", {"A2": ". . c . . .", "B2": "c . . . b ."}, -8, "D6", 0.4),
        Drums(0, -13, triangle="x.....", shaker="x.o.o.", cabasa="x.x.x."),
    ])
