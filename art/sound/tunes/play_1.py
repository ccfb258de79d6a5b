"""An adventure with a paper hat and a wooden sword."""
from band import Drums, Part, Tune

TUNE = Tune(
    tempo=132, form="A1 B A2",
    chords={"A": "D A Bm G D A G A", "B": "Bm G D A Em G A A7"},
    parts=[
        Part("recorder", {
            "A": """D5 - - A4 D5 - F#5 - | E5 - - C#5 A4 - . . | D5 - - F#5 B5 - A5 - | G5 - - F#5 D5 - . .
                  | D5 - - A4 D5 - F#5 - | A5 - - G5 E5 - C#5 - | B5 - A5 - G5 - F#5 - | E5 - - - - - . .""",
            "B": """F#5 - F#5 F#5 B5 - F#5 - | G5 - - A5 B5 - D6 - | A5 - - F#5 D5 - F#5 - | E5 - - - C#5 - . .
                  | G5 - G5 G5 B5 - E5 - | D5 - G5 - B5 - D6 - | C#6 - - - A5 - - - | G5 - E5 - C#5 - . .""",
        }, 0, up=0, short=0.85),
        Part("xylophone", {"A": "a c b c a c b c", "B": "a b c d c b a b"}, -4, "D5", 0.4),
        Part("horns", {"A2": "x - - - - - - -", "B": "x - - x - - - -"}, -6, "F#3", -0.4),
        Part("strings", "x . x x x . x x", -6, "A3", 0.2, 0.4),
        Part("pizzicato", {"A2": "A5 . . . F#5 . . . | . . . . E5 . C#5 . | B5 . . . F#5 . . . | . . . . D5 . B4 . | A5 . . . F#5 . . . | . . . . E5 . C#5 . | B5 . . . D5 . . . | . . . . E5 . C#5 ."}, -6, side=-0.5),
        Part("upright bass", "1 . 1 . 5 . 1 . | 1 . 1 . 5 . 3 .", -3, "E2"),
        Drums(0, -4, kick="x..xx...", snare={"A": "..x...x. *7|..x.xxxx", "B": "..x...xo *7|x.x.xxxx"}, low_tom={"B": "x...x..."}, tambourine="oxoxoxox", splash="x.......|........ *7"),
    ])
