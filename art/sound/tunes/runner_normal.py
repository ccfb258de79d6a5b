"""Through the toy town, with the policeman behind."""
from band import Drums, Part, Tune

TUNE = Tune(
    tempo=154, form="A1 A2 B A3", swing=0.54,
    chords={"A": "C C F C Dm G7 C,Am G7", "B": "Am Em F C Am D7 G G7"},
    parts=[
        Part("marimba", {
            "A": """E5 . G5 . E5 . G5 A5 | G5 . E5 . C5 . . . | F5 . A5 . F5 . A5 C6 | G5 . E5 . C5 . . .
                  | D5 . F5 . D5 . F5 A5 | B5 . A5 . G5 . F5 . | E5 G5 C6 . B5 A5 G5 E5 | D5 . G5 . G5 . . .""",
            "B": "a . c b a . c b | a b c b a b c b",
        }, 0),
        Part("xylophone", {"A2": "c . . . c . . . | . . . . a b c .", "A3": "c . a . c . a . | c b a b c . . ."}, -8, "C6", 0.35),
        Part("clarinet", {
            "B": """C6 - B5 - A5 - E5 - | G5 - F#5 - G5 - B5 - | A5 - G5 - F5 - A5 - | G5 - - - E5 - . .
                  | C6 - B5 - A5 - C6 - | D6 - C6 - A5 - F#5 - | G5 - A5 - B5 - D6 - | F5 - A5 - B5 - . .""",
            "A3": """. . . . . . . . | . . . . E5 G5 C6 - | . . . . . . . . | . . . . G5 E5 C5 - | . . . . . . . . | . . . . B4 D5 F5 - | . . . . . . . . | . . . . B5 D6 G6 .""",
        }, -3, side=-0.25, short=0.85),
        Part("muted trumpet", {"A2": """. . . . . . . . | . . . . C5 E5 G5 . | . . . . . . . . | . . . . C5 E5 G5 . | . . . . . . . . | . . . . G5 B5 D6 . | . . . . . . . . | . . . . G5 F5 D5 ."""}, -6, side=0.3, short=0.6),
        Part("ukulele", ". . x . . . x .", -7, "E4", -0.3, 0.5),
        Part("tuba", "1 . . . 5 . . . | 1 . . . 5 . 3 .", -4, "E2", short=0.6),
        Drums(0, -8, kick="x...x...", snare={"A": "..o...o.", "B": "..x...xo"}, shaker="oxoxoxox", woodblock={"A2": "x..x..x.", "A3": "x..x..x."}, triangle={"B": "x......."}),
    ])
