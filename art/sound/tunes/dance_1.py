"""A samba for marimba and steel drums."""
from band import Drums, Part, Tune

TUNE = Tune(
    tempo=120, form="A1 A2 B A3",
    chords={"A1": "F F Gm C7", "A": "F F Gm C7 F D7 Gm,C7 F", "B": "Bb C Am Dm Gm C7 F F7"},
    parts=[
        Part("marimba", {
            "A": """A5 . F5 A5 . C6 . A5 | . A5 . F5 G5 . C5 . | Bb5 . G5 Bb5 . D6 . Bb5 | . Bb5 . G5 A5 . E5 .
                  | A5 . F5 A5 . C6 . A5 | . F#5 . A5 C6 . D6 . | Bb5 . A5 G5 . E5 . G5 | F5 . F5 F5 . . C5 .""",
            "A3": """A5 C6 F5 A5 . C6 . A5 | F5 A5 . F5 G5 . C5 . | Bb5 D6 G5 Bb5 . D6 . Bb5 | G5 Bb5 . G5 A5 . E5 .
                  | A5 C6 F5 A5 . C6 . A5 | . F#5 . A5 C6 . D6 . | Bb5 . A5 G5 . E5 . G5 | F5 . F5 F5 . . C5 .""",
            "B": "a c b c a c b c",
        }, 0),
        Part("steel drums", {
            "A2": ". . . . . . . . | . . . . C5 . E5 F5 | . . . . . . . . | . . . . C5 . D5 E5",
            "A3": "F5+A5 . . F5+A5 . . . . | . . . . . . . . | G5+Bb5 . . G5+Bb5 . . . .  | . . . . . . . .",
            "B": """D6 - - C6 - - Bb5 - | C6 - - Bb5 - - G5 - | A5 - - C6 - - E5 - | F5 - - - A5 - F5 -
                  | G5 - - A5 - - Bb5 - | C6 - - D6 - - E6 - | F6 - - C6 - - A5 - | F5 - F5 F5 . . . .""",
        }, -1, side=0.3),
        Part("ukulele", "x . x . . x . x | . x . x x . x .", -6, "F4", short=0.5, twice=True),
        Part("finger bass", "1 - - 5 5 - - 1", -4, "E2"),
        Part("baby la", {"A2": ". . . . . . . . | . . . . C4 E4 F4 . | . . . . . . . . | . . . . C4 D4 E4 . | . . . . . . . . *3 | F4 . F4 F4 . . . .",
                         "A3": ". . . . . . . . | . . . . C4 E4 F4 . | . . . . . . . . | . . . . C4 D4 E4 . | . . . . . . . . *3 | F4 . F4 F4 . . . ."}, -3, twice=True),
        Part("flute", {"A2": ". . . . . . . . | . . . . . . . . | D6 - - - - - - . | C6 - - - Bb5 - - . | C6 - - - - - - . | A5 - - - F#5 - - . | G5 - - - . . . . | A5 - - - C6 - - .",
                       "A3": "C6 - - - - - - . | A5 - - - - - - . | Bb5 - - - - - - . | G5 - - - - - - . | C6 - - - - - - . | C6 - - - - - - . | D6 - - - C6 - - . | A5 - - - - - - ."}, -6, side=-0.3),
        Drums(0, -3,
              low_tom="....x.......X...",
              kick="x..xx..xx..xx..x",
              shaker="xoxxxoxxxoxxxoxx",
              agogo={"A": "x...x.....x.x...", "B": "x.x...x.x...x..."}, low_agogo={"A": "......x.x.......", "B": "....x.....x....."},
              tambourine={"A2": "o.ooX.oo" * 2, "B": "o.ooX.oo" * 2, "A3": "o.ooX.oo" * 2},
              stick="x..x..x...x..x..",
              timbale={"A": "................ *7|........x.xxx.xx", "B": "................ *7|....x.x.xxxxx.x."}),
    ])
