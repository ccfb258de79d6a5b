"""Sleigh bells over a frozen sea: penguins slide past on their bellies."""
from band import Drums, Part, Tune

TUNE = Tune(
    tempo=166, form="A1 B A2 C", echo=0.22,
    chords={"A": "C C F C Am Dm G7 C", "B": "F F C C D7 D7 G G7", "C": "Am E7 Am C F C G7 G7"},
    parts=[
        Part("celesta", {
            "A": """E5 . G5 . C6 . G5 . | E6 - D6 C6 G5 - . . | A5 . C6 . F6 . C6 . | E6 - C6 - G5 - . .
                  | A5 C6 E6 C6 A5 C6 E6 - | D6 F6 A6 F6 D6 - A5 - | B5 D6 F6 D6 B5 G5 A5 B5 | C6 - G5 - C6 - . .""",
        }, 1),
        Part("flute", {
            "B": """C6 - - A5 F5 - A5 C6 | D6 - C6 - A5 - . . | G5 - - E5 C5 - E5 G5 | C6 - B5 - G5 - . .
                  | F#5 - A5 - D6 - A5 F#5 | E6 - D6 - C6 - A5 - | B5 - D6 - G6 - D6 - | F6 - D6 - B5 - G5 -""",
        }, 0, side=0.2, short=0.9),
        Part("xylophone", {
            "C": """A5 . E5 . C6 . A5 . | B5 . G#5 . E6 - B5 . | C6 . A5 . E6 . C6 . | G5 . C6 . E6 - . .
                  | F5 A5 C6 F6 - C6 A5 - | E5 G5 C6 E6 - C6 G5 - | D6 - B5 - G5 - B5 - | D6 F6 D6 B5 G5 - - -""",
            "A2": ". . a . . . c . | . . b . . . a .",
        }, -1, side=-0.25),
        Part("strings", {"B": "x - - - - - - -", "C": "x - - - - - - -"}, -10, "C4", 0.1, soft=3000),
        Part("pizzicato", ". x . x . x . x", -7, "G4", -0.35),
        Part("upright bass", "1 . . . 5 . . .", -2, "E2"),
        Drums(0, -8, kick="x...x...", tambourine="XoxoXoxo", woodblock={"A": "..x...x.", "C": "x..x..x."}, triangle={"A2": "x.......", "B": "....x..."}),
    ])
