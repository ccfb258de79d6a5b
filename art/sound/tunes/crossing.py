"""Left foot, right foot, look both ways: a strut through the toy town, with a horn that has something to say."""
from band import Drums, Part, Tune

TUNE = Tune(
    tempo=130, form="A1 B A2 C", swing=0.6, echo=0.12,
    chords={"A": "G G Am D7 G E7 A7,D7 G", "B": "C Cm G E7 A7 A7 D7 D7", "C": "Em B7 Em A7 Am D7 G,E7 A7,D7"},
    parts=[
        Part("clarinet", {
            "A": """. D5 G5 - B5 - G5 - | . D5 G5 A5 B5 - . . | . E5 A5 - C6 - A5 - | F#5 - A5 - D5 - . .
                  | . D5 G5 - B5 - D6 - | C6 B5 G#5 - E5 - . . | A5 - C#6 - C6 - F#5 - | G5 - . D5 G5 - . .""",
            "B": """E5 - G5 - C6 - - - | D#5 - G5 - C6 - - - | B5 - G5 - D5 - G5 - | G#5 - B5 - E5 - . .
                  | A5 - . A5 C#6 - A5 - | G5 - . G5 E5 - C#5 - | D5 - E5 - F#5 - G5 - | A5 - . . D5 - . .""",
            "C": """B5 - . B5 G5 - E5 - | F#5 - . F#5 D#5 - B4 - | E5 - G5 - B5 - E6 - | C#6 - A5 - G5 - . .
                  | . E5 A5 - C6 - B5 - | . D5 F#5 - A5 - C6 - | B5 - G5 - G#5 - B5 - | A5 - F#5 - D5 - . .""",
        }, 0, up=0, short=0.8),
        Part("pizzicato", {"A": ". x . x . x . x", "B": ". x . x . x . x", "C": "a . c . b . c ."}, -5, "G4", 0.4),
        Part("xylophone", {"A2": ". . . . . . G6 D6 | . . . . . . D6 G6 | . . . . . . A6 E6 | . . . . A6 F#6 D6 . | . . . . . . G6 B6 | . . . . E6 G#6 B6 . | . . . . . . . . | . . . . G6 . G6 .",
                            "C": ". . . . . . . . *7 | D6 . E6 . F#6 . . ."}, -7, side=-0.4),
        Part("horns", {"B": ". . . . . . x x | . . . . . . x . *3", "A2": ". . . . . . . . *7 | . . . . x . x ."}, -7, "G3", -0.3, 0.5),
        Part("upright bass", {"A": "1 . . . 5 . . . *7 | 1 . 5 . 1 . . .", "B": "1 . . . 5 . . .", "C": "1 . 3 . 5 . 3 ."}, -3, "E2"),
        Drums(40, -8, kick="x...x...", stick="..x...x.", woodblock={"A": "x.x.....", "C": "x..x..x."}, shaker="oxoxoxox", splash={"B": "x.......|........ *7"}),
    ])
