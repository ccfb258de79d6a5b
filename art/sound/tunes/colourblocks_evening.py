"""The blocks go home: a music box in the snow, a slow hop and a last look at the stars."""
from band import Drums, Part, Tune

TUNE = Tune(
    tempo=132, beats=3, form="A1 A2 B A2 C", echo=0.2,
    chords={"A1": "C G/B Am Em F C/E Dm G7", "A2": "C G/B Am Em F C/E G7 C", "B": "Am Em F C Dm Am D7 G7", "C": "F G Em Am F G C G7"},
    parts=[
        Part("music box", {
            "A1": """E5 - G5 - C6 - | B5 - - - G5 - | A5 - C6 - E6 - | B5 - - - . . | A5 - C6 - A5 - | G5 - - - E5 - | F5 - A5 - F5 - | D5 - - - G5 -""",
            "A2": """E5 - G5 - C6 - | B5 - - - G5 - | A5 - C6 - E6 - | B5 - - - . . | A5 - C6 - A5 - | G5 - - - E5 - | F5 - D5 - B4 - | C5 - - - . .""",
            "C": """A5 C6 A5 . F5 . | B5 D6 B5 . G5 . | G5 B5 G5 . E5 . | A5 C6 A5 . E5 . | A5 . C6 . F6 . | D6 . B5 . G5 . | E6 - - D6 C6 - | B5 - - - G5 -""",
        }, 0),
        Part("ocarina", {
            "B": """C6 - - B5 A5 - | G5 - - - E5 - | A5 - - G5 F5 - | E5 - - - G5 - | F5 - - G5 A5 - | E5 - - - A5 - | F#5 - A5 - C6 - | B5 - - - . .""",
            "C": """. . . . . . *3|. . . . C6 - | A5 - - - - - | B5 - - - - - | C6 - - - - - | . . . . . .""",
        }, -2, side=-0.2, short=0.9),
        Part("harp", {"A1": "a . b . c .", "A2": "a b c d c b", "B": "a b c d c b", "C": "a . c . b ."}, -6, "C4", 0.35),
        Part("pizzicato", {"A2": ". . x . x .", "C": ". . x . x ."}, -7, "G4", -0.35),
        Part("soft strings", {"A2": "x - -", "B": "x - -"}, -9, "E4", -0.2, soft=3000),
        Part("upright bass", {"A1": "1 - .", "A": "1 . . | 1 . 5", "B": "1 - .", "C": "1 . . | 5 . ."}, -4, "E2"),
        Drums(40, -13, triangle={"A": "x..|... *3", "C": "x..|..."}, shaker={"A2": ".oo", "C": ".xx"}, woodblock={"C": "x.....|....x."}),
    ])
