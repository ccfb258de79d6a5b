"""Small cars, big race."""
from band import Drums, Part, Tune

TUNE = Tune(
    tempo=144, form="A1 B A2",
    chords={"A": "A D A E A D E A", "B": "F#m D A E F#m D E E7"},
    parts=[
        Part("clean guitar", {
            "A": """A5 - E5 C#5 E5 - A5 - | B5 A5 F#5 D5 F#5 - A5 - | C#6 - A5 E5 A5 - C#6 - | B5 - - - E5 - . .
                  | A5 - E5 C#5 E5 - A5 - | B5 A5 F#5 D5 F#5 - A5 B5 | B5 - G#5 - E5 - B5 - | A5 - - - . . . .""",
        }, 0, short=0.9, soft=4000),
        Part("xylophone", {"A2": """A5 . E5 C#5 E5 . A5 . | B5 A5 F#5 D5 F#5 . A5 . | C#6 . A5 E5 A5 . C#6 . | B5 . . . E5 . . .
                  | A5 . E5 C#5 E5 . A5 . | B5 A5 F#5 D5 F#5 . A5 B5 | B5 . G#5 . E5 . B5 . | A5 . . . A5 . A5 .""", "B": ". . c . . . c . | . . . . a b c d"}, -4, "A4", 0.3, up=0),
        Part("trumpet", {
            "B": """C#6 - C#6 - A5 - F#5 - | D6 - D6 - A5 - F#5 - | C#6 - C#6 - A5 - E5 - | B5 - - - G#5 - E5 -
                  | A5 - B5 - C#6 - F#5 - | D6 - C#6 - B5 - A5 - | G#5 - B5 - E6 - D6 - | B5 - G#5 - E5 - . .""",
        }, -1, up=-12, short=0.8, soft=3500),
        Part("organ", ". x . x . x . x", -5, "A4", -0.4, 0.4, soft=3000),
        Part("steel guitar", "> . < > . < > <", -6, "E4", twice=True),
        Part("finger bass", "1 1 . 1 5 . 5 3 | 1 1 . 1 5 5 3 5", -3, "E2"),
        Drums(0, -3, kick="x..xx...", snare={"A": "..X...X. *7|..X.xxXX", "B": "..X...X. *7|XxXxXXXX"}, hat="xoxoxoxo", crash="x.......|........ *7", tambourine={"B": "..x...x."}),
    ])
