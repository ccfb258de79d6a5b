"""Forty sweets and the whole family of saucers: hold on to your hat."""
from band import Drums, Part, Tune

TUNE = Tune(
    tempo=142, echo=0.16, form="A1 B C",
    chords={"A": "G G C D Em C A7 D", "B": "C D Bm Em C D G G7", "C": "Eb F G G Eb F D D7"},
    parts=[
        Part("steel drums", {
            "A": """D6 - B5 G5 . G5 A5 B5 | D6 - B5 G5 - . . . | E6 - C6 G5 . G5 A5 C6 | B5 A5 F#5 A5 D5 - . .
                  | G5 - B5 E6 . D6 B5 G5 | E5 - G5 C6 - . . . | C#6 - A5 E5 . E5 G5 A5 | D6 - - - . . . .""",
            "C": """Bb5 - G5 Eb5 . G5 Bb5 - | C6 - A5 F5 . A5 C6 - | D6 - B5 G5 . B5 D6 - | G6 - - - D6 - . .
                  | Bb5 - G5 Eb5 . G5 Bb5 - | C6 - A5 F5 . A5 C6 - | D6 - C6 A5 F#5 - A5 - | D6 - D6 - D6 . . .""",
        }, 0),
        Part("trumpet", {"B": """E5 - - . G5 - C6 - | F#5 - - . A5 - D6 - | D6 - B5 - F#5 - . . | G5 - B5 - E6 - . .
                  | E6 - D6 C6 G5 - . . | F#6 - E6 D6 A5 - . . | B5 - D6 - G6 - - - | F6 - D6 - B5 . . ."""}, -2, up=-12, short=0.8, soft=3500),
        Part("xylophone", {"A2": ". . . . D6 . G6 . | . . . . . B6 G6 D6", "B": ". c . c . d . c"}, -7, "G5", 0.4),
        Part("clean guitar", "> . < > . < > <", -7, "D4", twice=True, soft=4000),
        Part("finger bass", {"A": "1 1 . 1 5 . 5 3", "B": "1 . 1 1 5 . 5 .", "C": "1 1 1 1 5 5 5 5"}, -3, "E2", short=0.7),
        Drums(0, -4, kick="x..xx..x", snare="..X...X.", hat="xoxoxoxo", tambourine={"B": "..x...x.", "C": "x.x.x.x."}, crash={"A": "x.......|........ *7", "C": "x.......|........ *7"}),
    ])
