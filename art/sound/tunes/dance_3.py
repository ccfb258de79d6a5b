"""Disco: a glitter ball made of vinyl."""
from band import Drums, Part, Tune

TUNE = Tune(
    tempo=120, form="A1 A2 B A3",
    chords={"A1": "Fmaj7 G Em7 Am7", "A": "Fmaj7 G Em7 Am7 Fmaj7 G C C", "B": "Dm7 Em7 F G Dm7 Em7 F G"},
    parts=[
        Part("strings", {
            "A": """A5 - - G5 - - A5 - | B5 - - A5 - - G5 - | G5 - - E5 - - G5 B5 | C6 - - - - - A5 -
                  | A5 - - G5 - - A5 - | B5 - - D6 - - B5 - | C6 - - G5 - - E5 - | G5 - - - - - . .""",
            "B": "F5+A5 - - - - - - - | G5+B5 - - - - - - - | A5+C6 - - - - - - - | B5+D6 - - - - - - -",
        }, -1, short=1.0, soft=5000),
        Part("xylophone", {
            "A2": ". . . . . . . . . . . . . . . . | . . . . . . . . G5 . B5 . D6 . . . | . . . . . . . . . . . . . . . . | . . . . . . . . C6 . A5 . E5 . . .",
            "A3": ". . . . . . . . C6 . A5 . F5 . . . | . . . . . . . . G5 . B5 . D6 . . . | . . . . . . . . B5 . G5 . E5 . . . | . . . . . . . . C6 . A5 . E5 . . .",
            "B": """D5 . F5 A5 . F5 A5 . C6 . A5 . F5 . A5 . | E5 . G5 B5 . G5 B5 . D6 . B5 . G5 . B5 .
                  | F5 . A5 C6 . A5 C6 . E6 . C6 . A5 . C6 . | G5 . B5 D6 . B5 D6 . G6 . F6 . E6 . D6 .""",
        }, -1, side=0.3),
        Part("baby doo", {"A3": ". . . . . . . . | . . G4 . B4 . . . | . . . . . . . . | . . E4 . A4 . . . | . . . . . . . . | . . G4 . B4 . . . | C5 - - - G4 - - - | E4 - - - . . . .",
                          "B": "D4 - - - F4 - - - | E4 - - - G4 - - - | F4 - - - A4 - - - | G4 - A4 - B4 - D5 -"}, -3, twice=True),
        Part("clean guitar", ". . x x . . x . . . x x . x x .", -6, "C4", -0.6, 0.4),
        Part("brass", {"A2": "x . . . . . . . | . . . x . . . . *3", "A3": "x . . x . . . . | . . . . . . x x", "B": ". . . . . . . . *3 | . . . . x . x x"}, -5, "G4", 0.4, 0.4, soft=4000),
        Part("piano", {"A": "x - - x - - x -", "B": "x . x . x . x ."}, -6, "E4", 0.2, 0.8),
        Part("finger bass", "1 8 1 8 1 8 1 8 | 1 8 1 8 1 8 5 8", -3, "E2", short=0.6),
        Drums(0, -2,
              kick="x.x.x.x.", clap={"A": "..x...x.", "B": "..x...x. *3|..x.x.xx"}, snare="..o...o.",
              open_hat=".x.x.x.x", hat="xoxxxoxxxoxxxoxx", conga={"A2": "..x..x...x..x.x.", "B": "..x..x...x..x.x.", "A3": "..x..x...x..x.x."},
              crash="x.......|........ *7", tambourine={"A3": "..x...x.", "B": "oxoxoxox"}),
    ])
