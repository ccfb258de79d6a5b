"""Block by block: hammers, a saw and a whistle on the way to work, and a rest in the shade."""
from band import Drums, Part, Tune

TUNE = Tune(
    tempo=120, form="A1 B A2 C", swing=0.56, echo=0.12,
    chords={"A": "C Am F G C Am Dm,G C", "B": "F G Em Am F D7 G G7", "C": "Am Em F C Dm G F,Em G7"},
    parts=[
        Part("marimba", {
            "A": """E5 . G5 E5 C5 . D5 E5 | C5 . A4 . . . C5 . | F5 . A5 F5 C5 . D5 F5 | D5 . B4 . . . G4 .
                  | E5 . G5 E5 C6 . B5 G5 | A5 . E5 . C5 . . . | D5 E5 F5 A5 G5 F5 D5 B4 | C5 . . . C5 . . .""",
            "B": "a . b . c . b . *7|a b c b a b c d",
            "C": ". . . . . . . . *4|a . . . b . . . *3|b . c . d . . .",
        }, 0),
        Part("vibraphone", {
            "B": """A5 - - G5 F5 - C5 - | B5 - - A5 G5 - D5 - | G5 - E5 - B4 - E5 - | C5 - - - A4 - . .
                  | A5 - - G5 F5 - A5 - | F#5 - - A5 C6 - A5 - | B5 - G5 - D5 - G5 - | F5 - D5 - B4 - . .""",
            "A2": "x - - - - - - -",
        }, -2, "E4", side=0.3),
        Part("clarinet", {
            "A2": """. . . . . . G5 - | E5 - . . . . . . | . . . . . . A5 - | G5 - . . . . . .
                   | . . . . . . E5 - | C5 - . . . . . . | . . . . . . . . | E5 - - - . . . .""",
            "C": """C5 - E5 - A5 - - E5 | G5 - - E5 B4 - . . | A5 - C6 - A5 - F5 - | G5 - - - E5 - . .
                  | F5 - A5 - D6 - - A5 | B5 - - G5 D5 - . . | C6 - A5 - B5 - G5 - | D5 - - - . . . .""",
        }, -5, side=-0.2, short=0.9),
        Part("xylophone", {"A2": """c . . c . . c . | . . . . a b c . | c . . c . . c . | . . . . a b c .
                                | c . . c . . c . | . . . . a b c . | b . a . b . d . | c . . . c . . .""", "C": ". . . . . . . . *7|G5 . B5 . D6 F6 D6 B5"}, -7, "C5", 0.35),
        Part("harp", {"C": "a b c d c b c b"}, -10, "C4", 0.4),
        Part("ukulele", {"A": "> . . x > . x .", "B": "x . > x . > x .", "C": "x - - - . . > ."}, -9, "E4", 0.45, 0.6),
        Part("accordion", {"B": "x - - - - - - ."}, -11, "G4", -0.3, soft=3000),
        Part("pizzicato", {"A": ". . x . . . x .", "B": ". . x . . . x .", "C": "x . . . . . . ."}, -6, "G4", -0.4),
        Part("upright bass", {"A": "1 . . . 5 . . . | 1 . . . 5 . 3 .", "B": "1 . . . 5 . . . | 1 . . . 5 . 3 .", "C": "1 - - - 5 - . ."}, -3, "E2"),
        Drums(0, -10, kick={"A": "x...x...", "B": "x...x...", "C": "x......."}, woodblock={"A": "..x...xx", "B": "..x...xx", "C": "........|......xx"},
              low_woodblock={"A": "x...x...", "B": "x...x..."}, shaker={"A": "oxoxoxox", "B": "oxoxoxox", "C": "..o...o."}, clap={"B": "..x...x."}, snare={"A2": "..o...o."},
              triangle={"C": "x.......|........"}),
    ])
